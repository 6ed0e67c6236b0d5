/*
 * Fuses placed brackets into the jaw models and checks the resulting surfaces, the messages and
 * undo. Bond or PutBrackets prepares a document, Run starts the job, and ExpectFused compares the
 * jaws before, after and once undone. Slot corners are taken in world coordinates before the run,
 * because the separate teeth they are measured from are merged into two jaws by it. A successful
 * run can still leave text in the failure string, naming brackets that hold badly, so tests look
 * at both.
 */
#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/studies/study.h"
#include "tests/brackets/bracketcase.h"
#include "tests/support/fixtures/unmoved.h"
#include "tests/support/objects.h"

#include <QTemporaryDir>

#include <cfloat>

using namespace Kiru;
using namespace Kiru::Fixtures;

namespace
{

/// To the nearest vertex.
float GetDistance(const Math::Point& p, const Geometry::GeometryObject& object)
{
    // The point is brought into the object's own space once, instead of moving each vertex into
    // the world.
    Math::Matrix world;
    const Math::Point own = p * Inverse(object.GetWorldMatrix(world));
    float fLeast = FLT_MAX;
    for (const Geometry::Vertex& vertex : object.vecVertices) {
        // Comparing x first spares most distance calculations. A vertex nearer than 0.1 passes
        // this test too, so results below 0.1 are exact; with no vertex in the band the result is
        // FLT_MAX.
        if (const float dx = vertex.ptPosition.x - own.x; dx > -0.1f && dx < 0.1f)
            fLeast = std::min<float>(fLeast, Distance(vertex.ptPosition, own));
    }
    return fLeast;
}

class ThermalModels : public BracketCase
{
protected:
    bool Run() { return Brackets::ThermalBracketJob(document, failure); }
    Geometry::GeometryObject& GetJaw(bool bUpper)
    {
        // Type code 0 is the upper jaw and 0x10000 the lower one. The result is dereferenced
        // unchecked, so the jaw must exist.
        return *document.GetGeometryObjectOfType(bUpper ? 0 : 0x10000);
    }
    /// A corner of the floor of each slot, in the world.
    std::map<uint32_t, Math::Point> GetSlotCorners()
    {
        std::map<uint32_t, Math::Point> corners;
        for (const auto& [nSlot, pBracket] : brackets.mapBrackets) {
            // The corner goes from the bracket's frame to the tooth's own space and then to the
            // world. Unplaced brackets get no entry.
            Math::Matrix world;
            if (pBracket->IsBracketPlaced())
                corners[nSlot] = Math::Point(0, 0, 0.28f) * pBracket->GetCatalogPointFrame() *
                                 GetTooth(nSlot)->GetWorldMatrix(world);
        }
        return corners;
    }
    // Expects 28 placed brackets and leaves the document as it found it, so it can be called
    // again. bClosed tells whether the fused jaws should be solid; either way each must be a
    // single part.
    void ExpectFused(bool bClosed)
    {
        const auto before = document.vObjects;
        const auto corners = GetSlotCorners();
        ASSERT_EQ(corners.size(), 28u);
        ASSERT_TRUE(Run()) << failure;
        ASSERT_EQ(document.vObjects.size(), 2u);
        // Separate teeth lose what lies within their gum.
        for (size_t i = 0; before.size() == 2 && i < 2; ++i) {
            // Two objects before the run mean whole jaws. Whatever their old surface lost must lie
            // within 6 of a slot corner, which shows that the rest of the scan wasn't touched.
            for (const Math::Point& p :
                 FindLostPoints(GetSurface(*before[i]), GetSurface(GetJaw(before[i]->IsUpperJawObject())))) {
                const auto isNear = [&](const auto& corner) { return Distance(corner.second, p) < 6; };
                ASSERT_TRUE(std::ranges::any_of(corners, isNear));
            }
        }
        for (const bool bUpper : {true, false}) {
            const SurfaceFacts facts = Examine(GetSurface(GetJaw(bUpper)));
            EXPECT_TRUE(facts.nParts == 1 && facts.IsSolid() == bClosed) << facts;
        }
        // Each corner must survive as a vertex of its jaw, so a slot that was filled or shifted by
        // the fusion fails here.
        for (const auto& [nSlot, corner] : corners)
            EXPECT_LT(GetDistance(corner, GetJaw(nSlot < 16)), 0.001f) << nSlot;
        // This refused run must not add a history step, or the single Undo below would take back
        // that step instead of the fusion.
        EXPECT_FALSE(Run()) << "nothing is left to add";
        history.Undo();
        // Undo must bring back the same objects, but their order in the list is free.
        EXPECT_TRUE(std::ranges::is_permutation(document.vObjects, before));
        EXPECT_EQ(GetSlotCorners(), corners);
    }

    std::wstring failure;
};

TEST_F(ThermalModels, WholeJawsChangeAtTheirBracketsOnly)
{
    Bond();
    ExpectFused(false);
    std::wstring reason;
    // ExpectFused has undone its fusion, so the holder is built on the plain jaws. The scans fused
    // open before; with the holder the result must be solid.
    ASSERT_TRUE(document.GetHolder().BuildHolder(Geometry::HolderSteps::All(), reason)) << reason;
    ExpectFused(true);
    // That brackets cover the teeth of the scan is no fault.
    ASSERT_TRUE(Run()) << failure;
    for (const bool bUpper : {true, false})
        EXPECT_EQ(Geometry::DescribePrintFaults(GetJaw(bUpper)).join(' ').toStdString(), "");
}

TEST_F(ThermalModels, SeparateTeethAreUnitedWithTheirGumWhereTheyStand)
{
    Bond(TeethForm::SeparateTeeth);
    // One tooth and another object get different matrices, the second also turned by 10, so
    // joining them in their own coordinates instead of the world would miss the corners.
    Math::Matrix moved;
    moved.Translate(0, -1, 0);
    GetTooth(8)->SetMatrixDirect(moved);
    moved.RotateZ(10);
    document.GetGeometryObjectOfType(0x10700)->SetMatrixDirect(moved);
    ExpectFused(true);
}

TEST_F(ThermalModels, BracketsThatTheGumCoversAreNamed)
{
    Bond(TeethForm::SeparateTeeth);
    // The untouched case runs first and must give no message, which shows that the later one comes
    // from the sunk tooth alone.
    ASSERT_TRUE(Run()) << failure;
    EXPECT_TRUE(failure.empty()) << failure;
    history.Undo();
    Math::Matrix sunk;
    sunk.Translate(0, 1, -5);
    // Lower crowns point up, so -5 along z pushes slot 16, tooth 31, down into the gum.
    GetTooth(16)->SetMatrixDirect(sunk);
    ASSERT_TRUE(Run()) << failure;
    EXPECT_THAT(QString::fromStdWString(failure).toStdString(), testing::HasSubstr("hold them well: 31. "));
}

TEST_F(ThermalModels, BracketsThatStandHalfOffTheirTeethAreNamed)
{
    Bond();
    // One lies on the biting edge, and one hardly touches its tooth.
    GetBracket(0).data.SetEdgeArcLength(1);
    // The arc length is set first because placing works from it. The check below rules out that
    // the bracket was left unplaced.
    GetBracket(0).PlaceOnTooth(GetTooth(0), false);
    ASSERT_TRUE(GetBracket(0).data.placed);
    // The points are shifted directly, without placing again, so the bracket of tooth 17 stays off
    // its tooth.
    for (Math::GeometryObjectPoint& point : GetBracket(6).data.cataloguePoints)
        point.ptPosition.x += 0.9f;
    ASSERT_TRUE(Run()) << failure;
    EXPECT_THAT(QString::fromStdWString(failure).toStdString(),
                testing::HasSubstr("half off them: 11, 17. "));
}

TEST_F(ThermalModels, RealJaws)
{
    SKIP_WITHOUT_SAMPLES();
    for (const TeethForm form : {TeethForm::WholeJaws, TeethForm::SeparateTeeth}) {
        // Undo steps of the previous round go before the content they belong to.
        history.Clear();
        document.ClearContent();
        AddTeeth(document, RealTeeth(), form);
        PutBrackets(document);
        ExpectFused(form == TeethForm::SeparateTeeth);
    }
}

TEST_F(ThermalModels, UntidyScans)
{
    SKIP_WITHOUT_SAMPLES();
    for (int nPatient = 0; nPatient < ScannedPatients; ++nPatient) {
        history.Clear();
        document.ClearContent();
        AddTeeth(document, ScannedTeeth(nPatient), TeethForm::WholeJaws);
        PutBrackets(document);
        const auto corners = GetSlotCorners();
        // Scans may consist of several parts, so the count is taken before the run and just
        // mustn't grow. A single solid part is not demanded here.
        const int nParts =
            Examine(GetSurface(GetJaw(true))).nParts + Examine(GetSurface(GetJaw(false))).nParts;
        EXPECT_TRUE(Run()) << nPatient << ": " << failure;
        EXPECT_LE(Examine(GetSurface(GetJaw(true))).nParts + Examine(GetSurface(GetJaw(false))).nParts,
                  nParts)
            << nPatient;
        for (const auto& [nSlot, corner] : corners)
            EXPECT_LT(GetDistance(corner, GetJaw(nSlot < 16)), 0.001f) << nPatient << ", " << nSlot;
    }
}

TEST_F(ThermalModels, AJawWithoutPlacedBracketsStays)
{
    Bond();
    for (const auto& [nSlot, pBracket] : brackets.mapBrackets)
        pBracket->data.placed = nSlot < 16;
    // Comparing addresses shows that the lower jaw is the same object and not a rebuilt equal one.
    const Geometry::GeometryObjectRef pLower = &GetJaw(false);
    ASSERT_TRUE(Run());
    EXPECT_EQ(GetJaw(true).parameters.name, L"Upper brackets");
    EXPECT_EQ(&GetJaw(false), pLower.get());
}

TEST_F(ThermalModels, AWorkingCopyStillHasThemAsThermalModels)
{
    Studies::Study study(true);
    Geometry::Geometry& model = *study.GetCurrentGeometry();
    AddTeeth(model, GeneratedTeeth(), TeethForm::WholeJaws);
    PutBrackets(model);
    // Only the upper jaw gets fused, so the loaded file must tell a thermal model from a plain
    // jaw.
    for (const auto& [nSlot, pBracket] : model.GetBrackets().mapBrackets)
        pBracket->data.placed = nSlot < 16;
    Brackets::ToothBracket& onEdge = *model.GetBrackets().GetToothBracket(0);
    onEdge.data.SetEdgeArcLength(1);
    onEdge.PlaceOnTooth(model.GetToothObjectByIndex(0), false);
    ASSERT_TRUE(Brackets::ThermalBracketJob(model, failure)) << failure;
    const QTemporaryDir folder;
    study.SetModelFilePath(folder.filePath("copy.qz7").toStdWString(), nullptr, true);
    ASSERT_TRUE(study.Save());

    // A second study reads the file, so the mark, the name and the warning about tooth 11 must
    // come from what was saved.
    Studies::Study again(true);
    ASSERT_TRUE(again.LoadKIRUFile(folder.filePath("copy.qz7").toStdWString(), nullptr));
    const auto getJaw = [&again](int code) -> Geometry::GeometryObject& {
        return *again.GetCurrentGeometry()->GetGeometryObjectOfType(static_cast<uint32_t>(code));
    };
    EXPECT_TRUE(Geometry::GeometryJobThermalBrackets::IsThermalModel(getJaw(0)));
    EXPECT_EQ(getJaw(0).parameters.name, L"Upper brackets");
    EXPECT_THAT(Geometry::DescribePrintFaults(getJaw(0)).join(' ').toStdString(),
                testing::HasSubstr("half off them: 11. "))
        << "the upload asks about it";
    EXPECT_FALSE(Geometry::GeometryJobThermalBrackets::IsThermalModel(getJaw(0x10000)));
    EXPECT_NE(getJaw(0x10000).parameters.name, L"Lower brackets");
}

TEST_F(ThermalModels, AFailureNamesTheToothAndChangesNothing)
{
    Bond();
    const auto before = document.vObjects;
    Math::Matrix away;
    away.Translate(0, -20, 0);
    GetBracket(GetToothIndex(31)).data.Transform(away);
    EXPECT_FALSE(Run());
    EXPECT_TRUE(failure.ends_with(L"don't touch the model: 31.")) << failure;
    // Tooth 31 is still out of reach, yet the message now ends with 12: the unknown library is
    // reported ahead of it.
    GetBracket(GetToothIndex(12)).data.libraryId = 7;
    EXPECT_FALSE(Run());
    EXPECT_TRUE(failure.ends_with(L"unknown library: 12.")) << failure;
    // Plain equality includes the order of the list, which is stricter than the check after an
    // undo.
    EXPECT_TRUE(document.vObjects == before);
    EXPECT_TRUE(GetBracket(0).IsBracketPlaced());
    EXPECT_FALSE(history.CanUndo());
}

} // namespace
