/*
 * Checks the ways to get new objects out of an existing mesh: by a value or a mask of its faces,
 * by splitting off the part at a face, and by copying, mirroring or duplicating it. The checks
 * follow what has to come along with the faces, such as renumbered vertices, colours, texture
 * coordinates, cut edges, type codes and groups. Splitting and duplicating only hand their results
 * to the caller, who adds them to the document.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

using namespace Kiru;
using Geometry::GeometryObject;
using Geometry::GeometryObjectRef;
using testing::ElementsAre;

namespace
{

using Corners = std::array<uint32_t, 3>;

std::vector<Corners> GetCorners(const GeometryObject& object)
{
    std::vector<Corners> corners;
    for (const Geometry::Face& face : object.vecFaces)
        corners.push_back(face.nVertices);
    return corners;
}

/// A strip of six vertices with a face for each three that follow each other.
std::vector<Geometry::FaceWithAdditionalFlags> MakeFaces(const std::vector<uint32_t>& values)
{
    std::vector<Geometry::FaceWithAdditionalFlags> faces(values.size());
    for (uint32_t f = 0; f < faces.size(); ++f) {
        // Face f starts at vertex f, so n values need n + 2 vertices.
        faces[f].face.nVertices = {f, f + 1, f + 2};
        faces[f].nValue = values[f];
    }
    return faces;
}

// Keeps the reported values in order, so that a test can see whether progress ever ran backwards.
class ProgressValues : public Utils::Progress
{
public:
    void SetRange(int, int nMaximum) override { nEnd = nMaximum; }
    void SetValue(int nValue) override { values.push_back(nValue); }

    int nEnd = 0;
    std::vector<int> values;
};

} // namespace

// Only face 1 has the value 10 and isn't deleted. Its corners 1, 2 and 3 become vertices 0, 1 and
// 2 of the new object, and the cut edge 2-3 becomes 1-2 by the same numbering. The edge 0-1 stays
// in the list although vertex 0 isn't taken over.
TEST(NewObjects, AreMadeOfTheFacesWithAValue)
{
    auto faces = MakeFaces({0, 10, 11, 10});
    faces[3].bDeleted = true;
    Geometry::GeometryObjectParameters parameters;
    parameters.name = L"Wafer";
    const std::list<Geometry::EdgeWithAdditionalFlags> edges = {{2, 3}, {0, 1}};

    std::vector<Geometry::PointWithFlags> points;
    std::vector<Geometry::VertexWithAdditionalFlags> vertices(6);
    for (int i = 0; i < 6; ++i) {
        // The points lie on a parabola in the plane z = 0, so no three are in line and each face
        // has a normal along z.
        points.emplace_back(Math::PointD(i, i * i, 0));
        vertices[i].vertex.ptPosition = Math::Point(points[i].ptPosition);
        vertices[i].vertex.colour = Geometry::Colour(0, 1, 0, 1);
    }
    const auto pFirst = GeometryObject::CreateObjectFromFaces(faces, points, 10, parameters, edges, nullptr);
    const auto pSecond =
        GeometryObject::CreateObjectFromFacesWithValue(faces, vertices, 10, parameters, edges, nullptr, true);
    for (const GeometryObjectRef& pObject : {pFirst, pSecond}) {
        ASSERT_TRUE(pObject);
        EXPECT_THAT(GetCorners(*pObject), ElementsAre(Corners{0, 1, 2}));
        ASSERT_EQ(pObject->GetVertexCount(), 3u);
        EXPECT_EQ(pObject->vecVertices[2].ptPosition, Math::Point(3, 9, 0));
        EXPECT_EQ(pObject->parameters.name, L"Wafer");
        EXPECT_EQ(std::abs(pObject->vecFaces[0].vNormal.z), 1);
        ASSERT_EQ(pObject->cutEdges.size(), 2u);
        EXPECT_EQ(pObject->cutEdges.front().a, 1u);
        EXPECT_EQ(pObject->cutEdges.front().b, 2u);
        // Its ends are gone, but for the first vertex.
        EXPECT_EQ(pObject->cutEdges.back().a, 0u);
    }
    // Points carry no colour, so the first object has the default one, while the second takes it
    // from the source vertices.
    EXPECT_EQ(pFirst->vecVertices[0].colour, Geometry::Colour());
    EXPECT_EQ(pSecond->vecVertices[0].colour, Geometry::Colour(0, 1, 0, 1));

    // The last argument decides about vertices that no chosen face uses: with false all six stay.
    const auto pAll =
        GeometryObject::CreateObjectFromFacesWithValue(faces, vertices, 10, parameters, {}, nullptr, false);
    EXPECT_EQ(pAll->GetVertexCount(), 6u);
    // No face has the value 5, and the result is then null instead of an empty object.
    EXPECT_FALSE(GeometryObject::CreateObjectFromFaces(faces, points, 5, parameters, edges, nullptr));
}

// The mask has one entry for each face, and the second argument says which entries are taken, so
// one mask yields both halves. The new objects have no type of their own, -1, but the box is
// checked to remember where it came from in sourceTypeCode.
TEST(NewObjects, AreMadeOfAMaskOfFaces)
{
    const auto pObject =
        MakeObject(Fixtures::Join(Fixtures::Box({0, 0, 0}, {1, 1, 1}), Fixtures::Sphere({9, 0, 0}, 1, 500)));
    pObject->SetType(0x700);
    pObject->CreateTextureCooridnates(pObject->GetFaceCount());
    // Face 12 is the first of the sphere, after the twelve of the box, so its coordinates must
    // turn up at index 0 there.
    pObject->vecTexCoords[12].uv[0] = 0.5f;
    std::vector<bool> mask(pObject->GetFaceCount());
    std::fill_n(mask.begin(), 12, true);

    const auto pBox = pObject->CreateObjectFromFaceMask(mask, true);
    EXPECT_TRUE(Fixtures::Examine(GetSurface(*pBox)).IsSolid());
    EXPECT_EQ(pBox->GetVertexCount(), 8u);
    EXPECT_EQ(pBox->sourceTypeCode, 0x700);
    EXPECT_EQ(pBox->typeCode, -1);
    const auto pSphere = pObject->CreateObjectFromFaceMask(mask, false);
    EXPECT_TRUE(Fixtures::Examine(GetSurface(*pSphere)).IsSolid());
    EXPECT_EQ(pSphere->vecTexCoords.size(), pSphere->GetFaceCount());
    EXPECT_EQ(pSphere->vecTexCoords[0].uv[0], 0.5f);

    // Unlike the search by value, a mask that picks nothing gives an empty object and not null.
    const auto pNothing = pObject->CreateObjectFromFaceMask(std::vector<bool>(mask.size()), true);
    ASSERT_TRUE(pNothing);
    EXPECT_EQ(pNothing->GetVertexCount(), 0u);
}

// The tetrahedra share vertex 0 but no edge. Face 6 is in the lower one, and all eight faces come
// out as the first object, so one common vertex is enough to hold a part together. The second
// object is the rest, which starts hidden.
TEST(SplitAtFace, PartsHangTogetherByVertices)
{
    // Two tetrahedra tip to tip, and a box.
    const Fixtures::Surface box = Fixtures::Box({5, 5, 5}, {6, 6, 6});
    Fixtures::Surface tips{
        {{0, 0, 0}, {1, 0, 1}, {0, 1, 1}, {1, 1, 1}, {1, 0, -1}, {0, 1, -1}, {1, 1, -1}},
        {{0, 1, 2}, {0, 2, 3}, {0, 3, 1}, {1, 3, 2}, {0, 5, 4}, {0, 6, 5}, {0, 4, 6}, {4, 5, 6}}};
    const auto pObject = MakeObject(Fixtures::Join(tips, box));
    pObject->SetType(0x10000);
    ProgressValues progress;
    pObject->SetJobRunner(&progress, L"Splitting object...");
    std::vector<GeometryObjectRef> objects;
    std::vector<Utils::Ref<Geometry::GeometryGroup>> groups;
    ASSERT_TRUE(pObject->SplitAtFace(6, objects, groups));
    ASSERT_EQ(objects.size(), 2u);
    EXPECT_EQ(objects[0]->GetFaceCount(), 8u);
    EXPECT_TRUE(objects[0]->parameters.visible);
    EXPECT_EQ(objects[1]->GetFaceCount(), 12u);
    EXPECT_FALSE(objects[1]->parameters.visible);
    EXPECT_FALSE(objects[1]->parameters.name.empty());
    EXPECT_EQ(objects[1]->sourceTypeCode, 0x10000);
    EXPECT_TRUE(groups.empty());
    EXPECT_EQ(progress.nEnd, 5);
    EXPECT_EQ(progress.values.back(), 5);
    EXPECT_TRUE(std::is_sorted(progress.values.begin(), progress.values.end()));

    // Without a second part, or with a face number past the end, nothing is split and the lists
    // stay as they were.
    EXPECT_FALSE(objects[1]->SplitAtFace(0, objects, groups));
    EXPECT_FALSE(pObject->SplitAtFace(pObject->GetFaceCount(), objects, groups));
    EXPECT_EQ(objects.size(), 2u);
}

// The rest gets a copy of the whole chain of groups above the object: 4 in 2 becomes 5 in 6, with
// ids that follow the highest one in use. The new groups are only returned, so the document still
// has two.
TEST(SplitAtFace, TheRestGetsGroupsOfItsOwn)
{
    Geometry::Geometry document(nullptr);
    const auto addGroup = [&document](uint32_t nId, int nParent) {
        auto pGroup = Utils::MakeRef<Geometry::GeometryGroup>(&document);
        pGroup->parameters.id = nId;
        pGroup->parameters.groupId = nParent;
        document.vGroups.push_back(pGroup);
    };
    // The child is added before its parent, so the chain has to be followed by id and not by
    // position.
    addGroup(4, 2);
    addGroup(2, -1);
    const auto pObject = MakeObject(
        Fixtures::Join(Fixtures::Box({0, 0, 0}, {1, 1, 1}), Fixtures::Box({5, 0, 0}, {6, 1, 1})), &document);
    pObject->GetGroupIdRef() = 4;
    std::vector<GeometryObjectRef> objects;
    std::vector<Utils::Ref<Geometry::GeometryGroup>> groups;
    ASSERT_TRUE(pObject->SplitAtFace(0, objects, groups));
    EXPECT_EQ(objects[0]->GetGroupId(), 4);
    EXPECT_EQ(objects[1]->GetGroupId(), 5);
    ASSERT_EQ(groups.size(), 2u);
    EXPECT_EQ(groups[0]->parameters.id, 5u);
    EXPECT_EQ(groups[0]->GetGroupId(), 6);
    EXPECT_EQ(groups[1]->parameters.id, 6u);
    EXPECT_EQ(groups[1]->GetGroupId(), -1);
    EXPECT_EQ(document.vGroups.size(), 2u);
}

// Mirroring changes the sign of x, which alone would turn the faces inside out. The corners are
// therefore reversed as well, and their pairs of texture coordinates with them: 0, 1, 2, 3, 4, 5
// becomes 4, 5, 2, 3, 0, 1.
TEST(Copies, CanBeMirrored)
{
    const auto pSource = MakeObject(Fixtures::OpenCone());
    pSource->CreateTextureCooridnates(pSource->GetFaceCount());
    pSource->vecTexCoords[3].uv = {0, 1, 2, 3, 4, 5};
    pSource->imgTexture = QImage(2, 2, QImage::Format_RGBA8888);
    const auto pCopy = Utils::MakeRef<GeometryObject>(nullptr);
    ASSERT_TRUE(pCopy->CopyGeometry(pSource, 0));
    EXPECT_EQ(GetCorners(*pCopy), GetCorners(*pSource));
    EXPECT_FALSE(pCopy->imgTexture.isNull());

    ASSERT_TRUE(pCopy->CopyGeometry(pSource, 1));
    const Corners& corners = pSource->vecFaces[3].nVertices;
    EXPECT_EQ(pCopy->vecFaces[3].nVertices, (Corners{corners[2], corners[1], corners[0]}));
    EXPECT_THAT(pCopy->vecTexCoords[3].uv, ElementsAre(4, 5, 2, 3, 0, 1));
    EXPECT_EQ(pCopy->vecVertices[1].ptPosition.x, -pSource->vecVertices[1].ptPosition.x);
    // Still the same side out.
    EXPECT_EQ(pCopy->vecFaces[3].vNormal.z, pSource->vecFaces[3].vNormal.z);
    // Without a source the copy keeps what it had.
    EXPECT_FALSE(pCopy->CopyGeometry(nullptr, 0));
    EXPECT_EQ(pCopy->GetFaceCount(), pSource->GetFaceCount());
}

TEST(Copies, ADuplicateCanBeUndone)
{
    History::HistoryStack& history = *History::HistoryStack::Instance();
    history.Clear();
    Geometry::Geometry document(nullptr);
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}), &document);
    pObject->SetType(0x10000);
    pObject->AssignName(L"Model");
    pObject->parameters.colour.a = 0.5f;
    document.AddObject(pObject);

    auto pSet = std::make_unique<History::HistorySet>();
    Geometry::DuplicateContext context;
    context.groupIdForCopies = 3;
    // The context only borrows the set; it goes to the history once Duplicate has written to it.
    context.set = pSet.get();
    ASSERT_TRUE(pObject->Duplicate(context));
    ASSERT_EQ(context.objects.size(), 1u);
    const GeometryObjectRef pCopy = context.objects[0];
    EXPECT_EQ(pCopy->parameters.name, L"Model Duplicate");
    EXPECT_EQ(pCopy->parameters.colour.a, 0.5f);
    EXPECT_EQ(pCopy->typeCode, -1);
    EXPECT_EQ(pCopy->sourceTypeCode, 0x10000);
    EXPECT_EQ(pCopy->GetGroupId(), 3);
    EXPECT_EQ(pCopy->GetFaceCount(), 12u);

    // The copy has to be in the document before Undo, which takes it out again.
    document.AddObject(pCopy);
    history.AddSet(std::move(pSet));
    history.Undo();
    EXPECT_EQ(document.vObjects.size(), 1u);
    history.Redo();
    EXPECT_EQ(document.vObjects.size(), 2u);
    // The stack is shared and outlives the document, so it is emptied before the document goes.
    history.Clear();
}
