/*
 * Checks the record that a model keeps of how it was made: a chain of works, newest first, each
 * with the mesh it was done on for as long as that is needed. The fixture makes a larger cube with
 * each step, so the size of a mesh tells which step it comes from. The tests follow the chain
 * through undo, movements, removal from the case, saving and loading, and through payloads that
 * are foreign or cut short.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/chunks/originchunk.h"
#include "kiru/studies/study.h"
#include "kiru/surface/crowns.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <QBuffer>
#include <QTemporaryDir>
#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

// Reaches from the origin to fSize, so boundBox.ptMax.x gives the size back. Grow and ListWorks
// depend on that.
GeometryObjectRef MakeCube(float fSize, Geometry& document)
{
    const auto pCube = MakeObject(Fixtures::Box({0, 0, 0}, {fSize, fSize, fSize}), &document);
    pCube->SetType(GeometryObjectTypes::UpperJawModel);
    return pCube;
}

/// Without a work, a cube that doesn't say how it was made.
void Grow(Geometry& document, const std::optional<ModelWork>& work)
{
    const GeometryObjectRef pOld = document.vObjects.front();
    const Geometry::Replacement replacement(pOld, MakeCube(pOld->boundBox.ptMax.x + 1, document));
    // The new cube takes over the chain with the other parameters. Without a work it is told
    // nothing more, and the replacement still has to appear in the chain, as a work of kind Other.
    replacement.second->parameters = pOld->parameters;
    if (work)
        SetOrigin(*replacement.second, *work, pOld);
    auto pSet = std::make_unique<History::HistorySet>();
    // The replacement is recorded in a set of its own, which makes each call exactly one undo
    // step.
    document.ReplaceObjects({&replacement, 1}, *pSet);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

/// The kind of each work, from the last to the first, and the size of the cube that it found; 0 for one whose
/// mesh nobody needs, or that has to be made again.
std::vector<std::pair<size_t, float>> ListWorks(const Geometry& document)
{
    std::vector<std::pair<size_t, float>> works;
    for (auto* p = document.vObjects.front()->parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        const GeometryObject* pBefore = p->pBefore;
        works.emplace_back(p->work.index(),
                           pBefore && pBefore->GetFaceCount() ? pBefore->boundBox.ptMax.x : 0);
    }
    return works;
}

// Has to keep the order of the alternatives in ModelWork, since these names are compared with
// work.index().
enum Kind : size_t { Other, Given, Base, Planes, Hollow, Drains, Label };

// Starts with a cube of 1 and ends with one of 6: the base is made on 1, the hollow on 2, two
// unexplained steps follow on 3 and 4, and the label is set on 5.
struct ModelOriginTest : testing::Test {
    ModelOriginTest()
    {
        document.AddObject(MakeCube(1, document));
        Grow(document, BaseWork{{{1, 2, 3}}, {}, L"A tooth is cut.", {{7, 8, 9}}});
        Grow(document, HollowWork{1.5f});
        Grow(document, {});
        Grow(document, {});
        Grow(document, LabelWork{L"Żuk", 5, 0.7f, {}, {4, 5, 6}, true});
    }
    // The stack is shared by the whole process, so steps left on it would still be there in the
    // next test.
    ~ModelOriginTest() override { History::HistoryStack::Instance()->Clear(); }

    Studies::Study study{true};
    // Refers into study, which therefore has to be declared first.
    Geometry& document = *study.GetGeometry(0);
};

TEST_F(ModelOriginTest, FollowsUndoAndTheModelsWay)
{
    const std::vector<std::pair<size_t, float>> works{
        {Label, 5}, {Other, 0}, {Other, 0}, {Hollow, 2}, {Base, 1}};
    EXPECT_EQ(ListWorks(document), works);
    EXPECT_EQ(FindWork<HollowWork>(*document.vObjects[0])->fWall, 1.5f);
    EXPECT_FALSE(FindWork<DrainWork>(*document.vObjects[0]));

    // A quarter turn about z, then 7 upwards. The way of the scan takes (1, 0, 0) through (0, 1,
    // 0) to (0, 1, 7), and the label goes from (4, 5, 6) through (-5, 4, 6) to (-5, 4, 13). The
    // mesh of the scan itself stays where it was, so its box still ends at 1.
    Math::Matrix turn, shift;
    turn.RotateZ(90);
    shift.Translate(0, 0, 7);
    document.ApplyTransform(true, true, turn);
    document.ApplyTransform(true, true, shift);
    const ModelScan scan = FindScan(*document.vObjects[0]);
    ASSERT_TRUE(scan.pScan);
    EXPECT_EQ(scan.pScan->boundBox.ptMax.x, 1);
    EXPECT_LT((Math::Point(1, 0, 0) * scan.way).Distance({0, 1, 7}), 0.001f);
    EXPECT_LT(FindWork<LabelWork>(*document.vObjects[0])->place.Distance({-5, 4, 13}), 0.001f);

    auto* pHistory = History::HistoryStack::Instance();
    // The two movements are the last steps, so they go first and leave the scan without a way. The
    // third undo takes back the label and with it the newest entry.
    pHistory->Undo();
    pHistory->Undo();
    EXPECT_TRUE(FindScan(*document.vObjects[0]).way.IsIdentity());
    pHistory->Undo();
    EXPECT_EQ(ListWorks(document), std::vector(works.begin() + 1, works.end()));
}

TEST_F(ModelOriginTest, WaitsPackedWhileItsModelIsOutOfTheCase)
{
    const GeometryObjectRef pLabelled = document.vObjects[0];
    const Geometry::Replacement replacement(pLabelled, MakeCube(9, document));
    // Made from the scan directly and without copying the parameters, so the chain of the new
    // model has this one work only.
    SetOrigin(*replacement.second, BaseWork(), FindScan(*pLabelled).pScan);
    auto pSet = std::make_unique<History::HistorySet>();
    document.ReplaceObjects({&replacement, 1}, *pSet);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    EXPECT_EQ(ListWorks(document), (std::vector<std::pair<size_t, float>>{{Base, 1}}));
    const ModelOrigin& origin = *pLabelled->parameters.origin;
    // The record still has its mesh object, but while the labelled model is out of the case that
    // object has no faces.
    EXPECT_EQ(origin.pBefore->GetFaceCount(), 0u);

    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(pLabelled->GetFaceCount(), 12u);
    // Asking for the mesh brings it back, and it has to have the points of the cube of 5 on which
    // the label was set.
    ASSERT_TRUE(FindMeshBefore(origin));
    EXPECT_EQ(GetSurface(*FindMeshBefore(origin)).points, GetSurface(*MakeCube(5, document)).points);
}

TEST_F(ModelOriginTest, IsKeptByWorkingCopies)
{
    const QTemporaryDir folder;
    const std::wstring path = folder.filePath("case.qz7").toStdWString();
    study.SetModelFilePath(path, nullptr, true);
    ASSERT_TRUE(study.Save());
    // The second round opens what the first one saved from a loaded study, so anything lost only
    // on the second saving shows as well.
    for (int i = 0; i < 2; ++i) {
        Studies::Study reopened(true);
        ASSERT_TRUE(reopened.LoadKIRUFile(path, nullptr));
        // The scan, and what came of the work that can't be done again.
        const std::vector<std::pair<size_t, float>> works{
            {Label, 5}, {Other, 0}, {Other, 0}, {Hollow, 0}, {Base, 1}};
        // The hollow was done on a cube of 2 and now shows 0: that mesh can be made again from the
        // scan and its base, so it isn't in the file.
        EXPECT_EQ(ListWorks(*reopened.GetGeometry(0)), works);
        const GeometryObject& model = *reopened.GetGeometry(0)->vObjects[0];
        const auto label = FindWork<LabelWork>(model);
        ASSERT_TRUE(label);
        EXPECT_EQ(label->text, L"Żuk");
        EXPECT_EQ(label->place, Math::Point(4, 5, 6));
        EXPECT_TRUE(label->bOpensWall);
        EXPECT_EQ(FindWork<BaseWork>(model)->points, std::vector{Math::Point(1, 2, 3)});
        EXPECT_EQ(FindWork<BaseWork>(model)->faults, L"A tooth is cut.");
        EXPECT_EQ(FindWork<BaseWork>(model)->plasterEdge, std::vector{Math::Point(7, 8, 9)});
        reopened.SetModelFilePath(path, nullptr, true);
        ASSERT_TRUE(reopened.Save());
    }
}

TEST_F(ModelOriginTest, WhatTheTeethOfTheScanLackIsKeptToo)
{
    const QTemporaryDir folder;
    const std::wstring path = folder.filePath("case.qz7").toStdWString();
    const GeometryObjectRef pScan = MakeObject(Fixtures::GeneratedTeeth(5000).upper.surface, &document);
    pScan->SetType(GeometryObjectTypes::UpperJawModel);
    pScan->AssignName(L"upper");
    // As it was before the border was smoothed.
    pScan->GetRelief().holesInTeeth[true].Get([] {
        // Get keeps what this function returns, so later questions about the teeth are answered
        // with these places and not from the mesh.
        return HolesInTeeth{{}, {{{20, 10, 1}, true}, {{-20, 10, 1}, false}}, false, {{-20, 0, 1}}};
    });
    pScan->GetRelief().SetOpened(true);
    const QStringList lines = DescribeHolesInTeeth(*pScan);
    ASSERT_EQ(lines.size(), 2);
    Math::Matrix shift;
    shift.Translate(0, 0, 7);
    pScan->TransformMesh(shift);
    // The places move with the mesh, from z = 1 to z = 8, but their description must not depend on
    // where the model lies.
    EXPECT_EQ(DescribeHolesInTeeth(*pScan), lines);
    EXPECT_EQ(GetHolesInTeeth(*pScan).halfTeeth[0].place.z, 8);
    document.ClearContent();
    document.AddObject(pScan);
    // At first the scan is the model itself, then it is the mesh before a base. ForgoRestOfTeeth
    // runs at the end of the first round, which is why the second expects no lines; that the
    // relief was opened has to be kept in both.
    for (const bool bBased : {false, true}) {
        if (bBased)
            Grow(document, BaseWork{{{1, 2, 3}}});
        study.SetModelFilePath(path, nullptr, true);
        ASSERT_TRUE(study.Save());
        Studies::Study reopened(true);
        ASSERT_TRUE(reopened.LoadKIRUFile(path, nullptr));
        const GeometryObjectRef pModel = reopened.GetGeometry(0)->vObjects[0];
        const GeometryObject& scan = bBased ? *FindScan(*pModel).pScan : *pModel;
        EXPECT_EQ(DescribeHolesInTeeth(scan), bBased ? QStringList() : lines);
        EXPECT_TRUE(scan.GetRelief().WasOpened()) << bBased;
        pScan->GetRelief().ForgoRestOfTeeth();
    }
}

TEST_F(ModelOriginTest, OfOtherVersionsIsReadAsFarAsItHolds)
{
    const GeometryObjectRef pModel = document.vObjects[0];
    QBuffer file;
    file.open(QIODevice::ReadWrite);
    ASSERT_TRUE(Studies::SaveModelOrigin(file, *pModel, pModel->typeCode));
    // Leaves out the number and the size of the chunk, 4 bytes each, since the chunk below is
    // built from a number and a bare payload.
    std::string payload = file.data().mid(8).toStdString();
    const auto read = [&] {
        // Cleared first, so that a chain found afterwards can only come from the payload.
        pModel->parameters.origin = nullptr;
        StudySection section(document);
        StudyChunk chunk({ModelOriginId, payload}, section);
        return Studies::LoadModelOrigin(chunk);
    };
    // Code, faces, works: the first work's kind is one that comes later.
    const size_t nKind = 3 * sizeof(uint32_t);
    // An unknown kind is read as Other and keeps its mesh of 5, and the four works behind it are
    // still found.
    payload[nKind] = 99;
    EXPECT_TRUE(read());
    EXPECT_EQ(ListWorks(document).at(0), std::pair(size_t{Other}, 5.0f));
    EXPECT_EQ(ListWorks(document).size(), 5u);

    // One byte short, cut in half, and cut just before the first kind. The sizes are worked out
    // once, before the first cut, and each round puts the whole payload back.
    for (const size_t nSize : {payload.size() - 1, payload.size() / 2, nKind}) {
        const std::string whole = payload;
        payload.resize(nSize);
        EXPECT_FALSE(read());
        payload = whole;
    }
    // A version that doesn't know it has carried it along, and cut the model.
    pModel->RemoveFaces({0});
    // The payload was saved for 12 faces and the model now has 11. That is no error, so reading
    // succeeds, but the chain is left out because it belongs to another mesh.
    EXPECT_TRUE(read());
    EXPECT_FALSE(pModel->parameters.origin);
}

} // namespace
} // namespace Kiru::Geometry
