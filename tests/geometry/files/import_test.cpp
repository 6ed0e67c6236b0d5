/*
 * Checks how STL files enter a document: the coordinates they get, the names and codes of the new
 * objects, and what they replace. Most tests write a small binary file into a temporary folder,
 * load it, and compare the list of type codes before and after. Loading a jaw replaces the old jaw
 * with its teeth in one undo step, and a file that can't be used must change neither the document
 * nor the history. Objects added by the fixture record no steps, so the steps counted are those of
 * loading and editing.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/support/objects.h"

#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <cmath>
#include <cstring>

using namespace Kiru;
using Geometry::GeometryObject;

namespace
{

class ImportTest : public testing::Test
{
protected:
    // The history is shared by the whole process, so it is emptied before a test as well as after
    // it.
    ImportTest() { pHistory->Clear(); }
    ~ImportTest() override { pHistory->Clear(); }

    std::wstring GetPath(const char* name) const { return folder.filePath(name).toStdWString(); }

    // Writes a binary STL: 80 bytes of header, the count in 4 bytes, then 50 bytes for each
    // triangle. The count is given apart from the triangles, and spare bytes can follow, so a file
    // can contradict itself on purpose.
    std::wstring WriteFile(const char* name, const std::vector<std::array<float, 9>>& triangles,
                           uint32_t nClaimed, int nSpareBytes = 0) const
    {
        QByteArray data(80, '\0');
        data.append(reinterpret_cast<const char*>(&nClaimed), 4);
        for (const auto& triangle : triangles) {
            // The normal is left at zero. The 36 bytes after it are the three corners, and two
            // more bytes close the record.
            data.append(12, '\0');
            data.append(reinterpret_cast<const char*>(triangle.data()), 36);
            data.append(2, '\0');
        }
        data.append(nSpareBytes, '\0');
        // ASSERT_TRUE can't be used in a function that returns a value, so a failed write is only
        // noted here.
        EXPECT_TRUE(Fixtures::WriteFile(GetPath(name), data.toStdString()));
        return GetPath(name);
    }

    GeometryObject* Add(int code) { return AddObject(document, code); }

    QTemporaryDir folder;
    History::HistoryStack* pHistory = History::HistoryStack::Instance();
    Geometry::Geometry document{nullptr};
    Studies::ImportSettings settings;
};

TEST_F(ImportTest, TriangleComesInMirroredMovedAndTurned)
{
    const std::wstring path = WriteFile("one.stl", {{1, 2, 3, 4, 5, 6, 7, 8, 9}}, 1);
    settings.offset = {10, 0, 0};
    settings.reverseWinding = true;
    ASSERT_TRUE(document.LoadSTLFile(path, settings, nullptr));
    const GeometryObject& object = *document.vObjects.front();
    ASSERT_EQ(object.vecVertices.size(), 3u);
    // x is mirrored first and moved afterwards: 1 becomes -1 and then 9, and 7 becomes 3. Moving
    // first would give -11.
    EXPECT_EQ(object.vecVertices[0].ptPosition, Math::Point(9, 2, 3));
    EXPECT_EQ(object.vecVertices[2].ptPosition, Math::Point(3, 8, 9));
    EXPECT_EQ(object.vecFaces.front().nVertices, (std::array<uint32_t, 3>{2, 1, 0}));
    EXPECT_EQ(object.parameters.name, L"Maxilla");
}

TEST_F(ImportTest, ScanKeepsItsShapeAndWinding)
{
    const Fixtures::Surface model = Fixtures::JawModel(5000, false);
    ASSERT_TRUE(Fixtures::WriteStl(model, GetPath("Lower jaw.stl")));
    // The case is placed elsewhere; the scan stays where its file has it.
    document.parameters.documentMatrix.Translate(0, 0, 30);
    ASSERT_TRUE(document.LoadMandibleSTL(GetPath("Lower jaw.stl"), settings, nullptr));
    const GeometryObject& jaw = *document.vObjects.front();
    EXPECT_EQ(jaw.parameters.name, L"Lower jaw");
    EXPECT_TRUE(jaw.parameters.useMotionMatrix);
    Math::Matrix world;
    // The shift of the document doesn't reach the scan, whose world matrix stays the identity.
    EXPECT_TRUE(jaw.GetWorldMatrix(world).IsIdentity());

    Fixtures::Surface loaded;
    for (const Geometry::Vertex& vertex : jaw.vecVertices)
        loaded.points.push_back(vertex.ptPosition);
    for (const Geometry::Face& face : jaw.vecFaces)
        loaded.faces.push_back({static_cast<int>(face.nVertices[0]), static_cast<int>(face.nVertices[1]),
                                static_cast<int>(face.nVertices[2])});
    const Fixtures::SurfaceFacts facts = Fixtures::Examine(loaded);
    EXPECT_TRUE(facts.IsSolid()) << facts;
    // The volume has a sign, so a surface turned inside out would fail here even though its size
    // is right.
    EXPECT_NEAR(facts.fVolume, Fixtures::Examine(model).fVolume, 0.1);
    // STL repeats the corners for every triangle, so equal numbers mean that shared corners were
    // joined again.
    EXPECT_EQ(loaded.points.size(), model.points.size());
}

TEST_F(ImportTest, NewJawReplacesTheOldOneInOneUndoStep)
{
    ASSERT_TRUE(Fixtures::WriteStl(Fixtures::OpenCone(), GetPath("cone.stl")));
    // An upper jaw, the lower jaw with two codes of its own range, and a separate object. Loading
    // a lower jaw may remove only the middle three.
    for (const int code : {0, 0x10000, 0x11F00, 0x12000, 0x20101})
        Add(code);
    ASSERT_TRUE(document.LoadMandibleSTL(GetPath("cone.stl"), settings, nullptr));
    EXPECT_EQ(GetTypeCodes(document), (std::vector{0, 0x10000, 0x20101}));
    // Renaming is recorded as a second step on the new jaw. Undoing and redoing both has to end at
    // the same jaw with its new name.
    document.vObjects[1]->SetName(L"edited", true);

    pHistory->Undo();
    pHistory->Undo();
    EXPECT_EQ(GetTypeCodes(document), (std::vector{0, 0x10000, 0x11F00, 0x12000, 0x20101}));
    EXPECT_FALSE(pHistory->CanUndo());
    pHistory->Redo();
    pHistory->Redo();
    EXPECT_EQ(GetTypeCodes(document), (std::vector{0, 0x10000, 0x20101}));
    EXPECT_EQ(document.vObjects[1]->parameters.name, L"edited");
}

TEST_F(ImportTest, FailureChangesNothing)
{
    const float nan = std::nanf("");
    const std::array<float, 9> triangle{0, 0, 0, 1, 0, 0, 0, 1, 0};
    // Each file fails for another reason. The count of the huge one is chosen so that 85899346 *
    // 50 is 4294967300, which is 4 more than 32 bits can hold. Cut to 32 bits it would be 4, just
    // the number of bytes that follow, so the size has to be reckoned in 64 bits.
    const std::pair<const char*, std::wstring> files[] = {
        {"missing", GetPath("missing.stl")},
        {"empty", WriteFile("empty.stl", {}, 0)},
        {"one byte too long", WriteFile("long.stl", {triangle}, 1, 1)},
        {"cut off", WriteFile("short.stl", {triangle}, 2)},
        {"a size that fits in 32 bits only", WriteFile("huge.stl", {}, 85899346, 4)},
        {"no triangle has a place", WriteFile("nan.stl", {{nan, 0, 0, 1, 0, 0, 0, 1, 0}}, 1)},
    };
    // Gives a failed load something to lose: this object has to stay, and no step may appear.
    Add(0);
    for (const auto& [what, path] : files) {
        EXPECT_FALSE(document.LoadMaxillaSTL(path, settings, nullptr)) << what;
        EXPECT_EQ(GetTypeCodes(document), std::vector{0}) << what;
        EXPECT_FALSE(pHistory->CanUndo()) << what;
    }
    ASSERT_TRUE(document.LoadMaxillaSTL(WriteFile("half.stl", {{nan, 0, 0, 1, 0, 0, 0, 1, 0}, triangle}, 2),
                                        settings, nullptr));
    // One of the two triangles has a corner that is not a number. It is dropped, and the other is
    // kept.
    EXPECT_EQ(document.vObjects.front()->GetFaceCount(), 1u) << "the sound rest of a scan";
}

TEST_F(ImportTest, ModelReplacesItsJawOnlyWhenThereIsOne)
{
    Add(0x0);
    Add(0xB00);
    Add(0x10000);
    // Neither a file without triangles nor an unknown extension may cost the case its jaw or its
    // teeth.
    EXPECT_FALSE(document.LoadMaxilla(WriteFile("empty.stl", {}, 0), settings, nullptr));
    EXPECT_FALSE(document.LoadMaxilla(GetPath("jaw.unknown"), settings, nullptr));
    EXPECT_EQ(GetTypeCodes(document), (std::vector<int>{0x0, 0xB00, 0x10000}));
    EXPECT_FALSE(pHistory->CanUndo());

    ASSERT_TRUE(
        document.LoadMaxilla(WriteFile("Jaw.STL", {{1, 2, 3, 4, 5, 6, 7, 8, 9}}, 1), settings, nullptr));
    // The jaw and its tooth 0xB00 make way for the new jaw, and the lower jaw stays. The extension
    // is accepted in capitals, and the name is that of the file without it.
    EXPECT_EQ(GetTypeCodes(document), (std::vector<int>{0x0, 0x10000}));
    EXPECT_EQ(document.vObjects.front()->parameters.name, L"Jaw");
    pHistory->Undo();
    EXPECT_EQ(GetTypeCodes(document), (std::vector<int>{0x0, 0xB00, 0x10000}));
}

TEST_F(ImportTest, TeethModelsJoinTheCase)
{
    const std::wstring path = WriteFile("crown.stl", {{1, 2, 3, 4, 5, 6, 7, 8, 9}}, 1);
    // Taken before loading and kept as a reference, so the checks below see this same record
    // change and change back.
    const Brackets::ToothBracket& record = *document.GetBrackets().EnsureBracket(16);
    auto pSet = std::make_unique<History::HistorySet>();
    // 256 + 31 is 0x11F, and the object's code is 0x11F00, that number times 256. With NoObject
    // the models get codes in turn, 0x20001 and 0x20002. An empty name is replaced by that of the
    // file.
    ASSERT_TRUE(document.LoadTeethModel(path, settings, nullptr, 256 + 31, L"", pSet.get(), true));
    ASSERT_TRUE(
        document.LoadTeethModel(path, settings, nullptr, GeometryObject::NoObject, L"", pSet.get(), false));
    ASSERT_TRUE(document.LoadTeethModel(path, settings, nullptr, GeometryObject::NoObject, L"Mine",
                                        pSet.get(), false));
    EXPECT_EQ(GetTypeCodes(document), (std::vector<int>{0x11F00, 0x20001, 0x20002}));
    EXPECT_EQ(document.vObjects[0]->parameters.name, L"Tooth: 31 (Phantom)");
    EXPECT_TRUE(document.vObjects[0]->IsPhantom());
    EXPECT_TRUE(record.HasReferencePoints()) << "a phantom brings its anatomical points";
    EXPECT_EQ(document.vObjects[1]->parameters.name, L"crown");
    EXPECT_EQ(document.vObjects[2]->parameters.name, L"Mine");
    // All three loads wrote into one set, so a single undo removes the objects and the reference
    // points together.
    pHistory->AddSet(std::move(pSet));
    pHistory->Undo();
    EXPECT_TRUE(document.vObjects.empty());
    EXPECT_FALSE(record.HasReferencePoints());
}

} // namespace
