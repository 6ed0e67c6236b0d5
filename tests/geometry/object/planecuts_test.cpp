/*
 * Cuts meshes with a plane and examines what comes out. Split gives back two parts in the object's
 * own coordinates, the one above the plane first; CreateObjectInsideBox gives only the upper one,
 * in the coordinates of the plane. Both take two matrices that act on top of the object's own.
 * Bounding boxes and Examine then show whether the cut lies where it should and was closed, and
 * further checks whether volume, face data, name and type came through.
 */
#include "kiru/mesh/clipplane.h"
#include "tests/support/objects.h"

#include <QDir>
#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <limits>

using namespace Kiru;
using Fixtures::Examine;
using Geometry::GeometryObjectRef;

namespace
{

const Math::Matrix NoMatrix;

/// Level, and what is higher lies above it.
Math::ClipPlane PlaneAt(float z)
{
    // The order of the three points decides which side is above; with two of them exchanged the
    // parts would change places.
    Math::ClipPlane clip;
    clip.SetPoints({0, 0, z}, {0, 1, z}, {1, 0, z});
    return clip;
}

std::vector<GeometryObjectRef> Split(const Geometry::GeometryObject& object, Math::ClipPlane clip)
{
    std::vector<GeometryObjectRef> parts;
    object.SplitByClipPlane(NoMatrix, NoMatrix, clip, parts);
    return parts;
}

} // namespace

TEST(PlaneCuts, BothPartsOfASolidAreClosed)
{
    // At z = 2 the plane crosses both boxes, so each part gets two separate caps.
    const struct {
        const char* what;
        Fixtures::Surface solid;
        float z;
    } cases[] = {
        {"sphere", Fixtures::Sphere({1, 2, 3}, 10, 5000), 5.3f},
        {"sphere through its vertices", Fixtures::Sphere({0, 0, 0}, 10, 5000), 0},
        {"two solids",
         Fixtures::Join(Fixtures::Box({0, 0, 0}, {4, 4, 4}), Fixtures::Box({9, 0, -5}, {12, 3, 9})), 2},
        {"jaw through the teeth", Fixtures::JawModel(20000, false), -3},
        {"jaw through the gum", Fixtures::JawModel(20000, false), -12},
    };
    for (const auto& c : cases) {
        const auto pObject = MakeObject(c.solid);
        pObject->SetType(0x10000);
        const auto parts = Split(*pObject, PlaneAt(c.z));
        ASSERT_EQ(parts.size(), 2u) << c.what;
        double fVolume = 0;
        for (const auto& pPart : parts) {
            const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pPart));
            EXPECT_TRUE(facts.IsSolid()) << c.what << ": " << facts;
            fVolume += facts.fVolume;
            EXPECT_EQ(pPart->typeCode, 0x10000) << c.what;
        }
        // The two volumes must add up to the whole, compared as a ratio so that one tolerance
        // serves small and large solids.
        EXPECT_NEAR(fVolume / Examine(c.solid).fVolume, 1, 1e-4) << c.what;
        EXPECT_NEAR(parts[0]->boundBox.ptMin.z, c.z, 1e-4) << c.what;
        EXPECT_NEAR(parts[1]->boundBox.ptMax.z, c.z, 1e-4) << c.what;
        EXPECT_EQ(pObject->GetFaceCount(), c.solid.faces.size()) << c.what;
    }
}

TEST(PlaneCuts, PartsStayInThePlaceOfTheObject)
{
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {2, 2, 2}));
    // The shift, called later, acts first, along the object's own z; the quarter turn then makes y
    // the height. World height is y + 100, so the plane at 100.5 meets the box at y = 0.5.
    pObject->parameters.matrix.RotateX(90);
    pObject->parameters.matrix.Translate(0, 0, -5);
    Math::Matrix first, second;
    first.Translate(0, 0, 100);
    second.RotateZ(30);
    // In the world the box reaches from 100 to 102, along its own y.
    Math::ClipPlane clip = PlaneAt(100.5f);
    std::vector<GeometryObjectRef> parts;
    pObject->SplitByClipPlane(first, second, clip, parts);
    ASSERT_EQ(parts.size(), 2u);
    EXPECT_NEAR(parts[0]->boundBox.ptMin.y, 0.5f, 1e-4);
    EXPECT_NEAR(parts[0]->boundBox.ptMax.Distance({2, 2, 2}), 0, 1e-5);
    EXPECT_NEAR(parts[1]->boundBox.ptMax.y, 0.5f, 1e-4);
    EXPECT_EQ(parts[1]->parameters.matrix, pObject->parameters.matrix);
}

TEST(PlaneCuts, APlaneThatMissesLeavesAnEmptyPart)
{
    const auto pObject = MakeObject(Fixtures::Sphere({0.1f, 0.2f, 0.3f}, 1, 500));
    pObject->AssignName(L"Wafer");
    const auto parts = Split(*pObject, PlaneAt(-7));
    ASSERT_EQ(parts.size(), 2u);
    // Equal face lists mean that the untouched part keeps its faces in their order and gets no
    // cap. The empty part is still returned, under the object's name.
    EXPECT_EQ(GetSurface(*parts[0]).faces, GetSurface(*pObject).faces);
    EXPECT_EQ(parts[0]->boundBox.ptMax.x, pObject->boundBox.ptMax.x);
    EXPECT_EQ(parts[1]->GetFaceCount(), 0u);
    EXPECT_EQ(parts[1]->parameters.name, L"Wafer");
}

TEST(PlaneCuts, FacesTakeTheirDataAlong)
{
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {2, 2, 2}));
    for (Geometry::Face& face : pObject->vecFaces) {
        face.nFlags |= Geometry::FaceInRegion;
        face.nRegion = 7;
    }
    const auto parts = Split(*pObject, PlaneAt(1));
    for (const auto& pPart : parts) {
        uint32_t nMarked = 0;
        for (const Geometry::Face& face : pPart->vecFaces) {
            // The box has corners at z 0 and 2 only, so a first vertex at exactly 1 was made by
            // the cut; the normal tells the level cap from the upright sides.
            const bool bCap = face.vNormal.z != 0 && pPart->vecVertices[face.nVertices[0]].ptPosition.z == 1;
            nMarked += face.nRegion == 7;
            EXPECT_EQ(face.nRegion == 7 && face.nSmooth, !bCap);
        }
        EXPECT_GT(nMarked, 8u);
    }
}

TEST(PlaneCuts, AnEdgeAlmostInThePlaneIsCutWithinItsEnds)
{
    auto pObject = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    // The last two heights differ by 2e-15, so the place of the cut on their edge is a quotient of
    // tiny numbers. A fraction outside 0 to 1 would put the new point beyond the ends of the edge.
    constexpr float Hair = 1e-15f;
    for (const Math::Point& p : {Math::Point(0, 0, 0), Math::Point(5, 0, -Hair), Math::Point(0, 5, Hair)})
        pObject->vecVertices.emplace_back(p);
    pObject->vecFaces.emplace_back().nVertices = {0, 1, 2};
    pObject->GeometryChanged();
    for (const auto& pPart : Split(*pObject, PlaneAt(0))) {
        EXPECT_GE(pPart->boundBox.ptMin.x, 0);
        EXPECT_LE(pPart->boundBox.ptMax.x, 5);
    }
}

TEST(PlaneCuts, OnePartCanBeTakenInTheFrameOfThePlane)
{
    const auto pObject = MakeObject(Fixtures::Sphere({0, 0, 0}, 10, 5000));
    pObject->SetType(0x900);
    pObject->parameters.matrix.Translate(0, 0, 30);
    Math::Matrix second;
    second.Translate(0, 0, 3);
    Math::ClipPlane clip = PlaneAt(36);
    const auto pClosed = pObject->CreateObjectInsideBox(NoMatrix, second, clip, true);
    ASSERT_TRUE(pClosed);
    EXPECT_TRUE(Examine(GetSurface(*pClosed)).IsSolid());
    // The centre at 30 + 3 and the radius of 10 give a top of 43: unlike the parts from Split,
    // this one contains both shifts.
    EXPECT_NEAR(pClosed->boundBox.ptMin.z, 36, 1e-4);
    EXPECT_NEAR(pClosed->boundBox.ptMax.z, 43, 1e-4);
    EXPECT_EQ(pClosed->sourceTypeCode, 0x900);
    EXPECT_EQ(pClosed->typeCode, -1);

    // An open cut can be closed later, with what the clip plane remembers.
    const auto pOpen = pObject->CreateObjectInsideBox(NoMatrix, second, clip, false);
    ASSERT_TRUE(pOpen);
    EXPECT_GT(Examine(GetSurface(*pOpen)).nBorderEdges, 0);
    // The copies keep the order of the vertices, so the corner indices in the caps fit pOpen as
    // they are; closing it adds faces and no vertices.
    std::vector<Geometry::VertexWithAdditionalFlags> vertices(pOpen->GetVertexCount());
    for (size_t i = 0; i < vertices.size(); ++i)
        vertices[i].vertex = pOpen->vecVertices[i];
    std::vector<Geometry::FaceWithAdditionalFlags> caps;
    clip.BuildShapes(vertices);
    clip.MergeShapes(vertices);
    clip.FillShapes(vertices, caps);
    for (const auto& cap : caps)
        if (cap.nValue == 10)
            pOpen->vecFaces.push_back(cap.face);
    EXPECT_TRUE(Examine(GetSurface(*pOpen)).IsSolid());
}

TEST(PlaneCuts, WhatLeavesNothingLeavesNoFileEither)
{
    const QString before = QDir::currentPath();
    const QTemporaryDir folder;
    // A file written under a relative name would land in this empty folder and be found at the
    // end.
    QDir::setCurrent(folder.path());
    const auto pObject = MakeObject(Fixtures::Box({0, 0, 0}, {2, 2, 2}));
    pObject->AssignName(L"Wafer");
    Math::ClipPlane clip = PlaneAt(50);
    const auto pNothing = pObject->CreateObjectInsideBox(NoMatrix, NoMatrix, clip, true);
    // Goes back before the assertions, since ASSERT_TRUE leaves the test at once and the folder is
    // deleted with it.
    QDir::setCurrent(before);
    ASSERT_TRUE(pNothing);
    EXPECT_EQ(pNothing->GetFaceCount(), 0u);
    EXPECT_EQ(pNothing->parameters.name, L"Wafer");
    EXPECT_TRUE(QDir(folder.path()).isEmpty());
}

TEST(PlaneCuts, RealScan)
{
    const std::wstring path = Fixtures::FindSample("jaws/p26_jaw_lower.stl");
    if (path.empty())
        GTEST_SKIP() << "no sample scans here";
    const Fixtures::Surface scan = Fixtures::ReadStl(path);
    const auto pObject = MakeObject(scan);
    const float z = pObject->boundBox.GetCenter().z;
    // Half the height of the bounding box is sure to meet the scan. Only the way faces share edges
    // is judged, since a scan needn't be closed.
    for (const auto& pPart : Split(*pObject, PlaneAt(z))) {
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pPart));
        EXPECT_EQ(facts.nCrowdedEdges, 0) << facts;
        EXPECT_EQ(facts.nFlippedEdges, 0) << facts;
    }
}
