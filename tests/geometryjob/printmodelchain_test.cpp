/*
 * Takes two jaw scans through the steps that make print models of them: a base, three plane cuts,
 * hollowing and drilling. BaseJob does the first step from mesh functions, and the jobs of the
 * application do the others on the same document. After each step TestChain checks that both
 * models are solid, notes their volumes and takes a snapshot. At the end it compares the volumes
 * from step to step, then undoes the whole chain against the snapshots and redoes it. The order
 * matters, as the cut planes are placed by the based models and the drill points by the hollowed
 * ones.
 */
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometryjob/geometryjobholes.h"
#include "kiru/geometryjob/geometryjobhollow.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/cutbyplane.h"
#include "kiru/mesh/shaping/estimatebasescale.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "kiru/mesh/shaping/generatebase.h"
#include "kiru/mesh/shaping/smoothborderedges.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/picture.h"

#include <QTemporaryDir>

namespace Kiru::Geometry
{
namespace
{

/// Closes the scans by a flat back and a base.
struct BaseJob final : GeometryJob {
    using GeometryJob::GeometryJob;

    void DoThreadJob() override
    {
        for (GeometryObject* pObject : pGeometry->vObjects) {
            const bool bUpper = pObject->IsUpperJawObject();
            // The work is done on a copy, so the object in the document keeps its state until it
            // is exchanged, and its box can be used throughout.
            const GeometryObjectRef pCopy = MakeCopy(*pObject);
            const Math::BoundingBox& box = pObject->boundBox;
            pCopy->BuildMesh();
            Mesh::Mesh& mesh = *pCopy->GetMesh();
            // Nine tenths of the way from front to back: a scan from -30 to 20 in y is cut at 15,
            // which gives the model its flat back.
            const float fBack = box.ptMin.y + 0.9f * (box.ptMax.y - box.ptMin.y);
            Mesh::CutByPlane(mesh, Math::GenericPlane<float>({0, fBack, 0}, {0, -1, 0}));
            Mesh::SmoothBorderEdges(mesh, 10);
            // The base starts from the far end on the side of the roots, which is the greatest z
            // in an upper jaw and the least in a lower one.
            const Math::Point border(0, 0, bUpper ? box.ptMax.z : box.ptMin.z);
            Mesh::GenerateBase(mesh, bUpper, Mesh::EstimateBaseScale(mesh, bUpper),
                               Math::GenericPlane<float>(border, {0, 0, 1}));
            EXPECT_TRUE(Mesh::FillAllHoles(mesh));
            // The steps above changed the mesh. The object's own vertices and faces take that over
            // only here, so this has to come before the exchange.
            pCopy->RebuildFromMesh();
            ReplaceLater(pObject, pCopy);
        }
    }
};

struct PrintModelChain : JobTest {
    // These parameters are shared by the whole process, so values left by another test would move
    // the planes or change the walls.
    PrintModelChain()
    {
        *Tabs::GetCutPlanesParameters() = {};
        *Tabs::GetHollowParameters() = {};
    }

    /// From scans to drilled models: each step leaves solids, and each is undone to the byte.
    void TestChain(const std::wstring& upperPath, const std::wstring& lowerPath, const Math::Matrix& turn,
                   const std::wstring& name)
    {
        ASSERT_TRUE(document.LoadMaxillaSTL(upperPath, {}, nullptr));
        ASSERT_TRUE(document.LoadMandibleSTL(lowerPath, {}, nullptr));
        for (GeometryObject* pObject : document.vObjects) {
            Math::Matrix place = turn;
            place.Multiply(pObject->parameters.matrix);
            pObject->parameters.matrix = place;
        }
        // Forgets what led up to here, so that the last undo ends at the loaded and placed scans,
        // which are the first snapshot.
        History::HistoryStack::Instance()->Clear();

        std::vector<Snapshot> snapshots{Snapshot(document)};
        std::vector<double> volumes;
        // The job is taken by reference to its base class, so the derived jobs aren't sliced and
        // their own work runs.
        const auto runStep = [&](GeometryJob&& job, const wchar_t* szStep) {
            SCOPED_TRACE(QString::fromWCharArray(szStep).toStdString());
            job.Run(&progress, szStep);
            EXPECT_TRUE(job.IsSucceeded());
            snapshots.emplace_back(document);
            for (const int nType : {Upper, Lower}) {
                const Fixtures::SurfaceFacts facts = ExamineObject(nType);
                EXPECT_TRUE(facts.IsSolid()) << nType << ' ' << facts;
                // The facts give these solids a negative volume. With the sign turned, a model
                // that loses material gets a smaller number. The upper jaw lands at even places,
                // the lower at odd ones.
                volumes.push_back(-facts.fVolume);
                const QString folder = qEnvironmentVariable("VELMORA_PICTURES");
                if (!folder.isEmpty())
                    Fixtures::SavePicture(GetSurface(*document.GetGeometryObjectOfType(nType)),
                                          folder.toStdWString() + L'/' + name + L'_' + szStep +
                                              (nType == Upper ? L"_upper.png" : L"_lower.png"));
            }
        };
        runStep(BaseJob(&document), L"1_base");

        // Each plane takes three millimetres.
        Math::BoundingBox upper = document.vObjects[0]->CalculateWorldBoundBox();
        Math::BoundingBox lower = document.vObjects[1]->CalculateWorldBoundBox();
        Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
        // Positions count in steps of 1/300 from an offset of 15 for red and 10 for the others.
        // With the nearer back at y of 20, the plane belongs at 17, which is (20 - 3 - 15) * 300 =
        // 600. The nearer of both backs is taken because this one plane cuts both jaws.
        planes.nRedPosition = static_cast<int>((std::min(upper.ptMax.y, lower.ptMax.y) - 3 - 15) * 300);
        planes.nBluePosition = static_cast<int>((upper.ptMax.z - 3 - 10) * 300);
        planes.nGreenPosition = static_cast<int>((lower.ptMin.z + 3 + 10) * 300);
        runStep(GeometryJobPlaneCut(&document, true, false, false), L"2_red");
        runStep(GeometryJobPlaneCut(&document, false, true, false), L"3_blue");
        runStep(GeometryJobPlaneCut(&document, false, false, true), L"4_green");
        runStep(GeometryJobHollow(&document), L"5_hollow");
        for (GeometryObject* pObject : document.vObjects) {
            const Math::BoundingBox& box = pObject->boundBox;
            // The drill points lie on the closed side of the base, which is the bottom of a lower
            // model and the top of an upper one.
            const float z = pObject->IsLowerJawObject() ? box.ptMin.z : box.ptMax.z;
            for (const float x : {-12.0f, 0.0f, 12.0f})
                pObject->parameters.secondPoints.push_back(
                    {{box.GetCenter().x + x, box.ptMin.y + 20, z}, static_cast<uint32_t>(pObject->typeCode)});
        }
        runStep(GeometryJobHoles(&document), L"6_holes");

        // The blue plane leaves the lower jaw alone, and so on.
        ASSERT_EQ(volumes.size(), 12u);
        // One row for each change from step to step, upper jaw first. At i of 3 this reads row 1,
        // column 1: from red to blue the lower jaw must keep its volume exactly, whereas the jaws
        // that are cut must lose more than 50.
        const std::array<std::array<bool, 2>, 5> bSmaller{
            {{true, true}, {true, false}, {false, true}, {true, true}, {true, true}}};
        for (size_t i = 0; i < volumes.size() - 2; ++i) {
            if (bSmaller[i / 2][i % 2])
                EXPECT_LT(volumes[i + 2], volumes[i] - 50);
            else
                EXPECT_EQ(volumes[i + 2], volumes[i]);
        }
        auto* pHistory = History::HistoryStack::Instance();
        // Seven snapshots were taken, one before and six after the steps, so i runs from 5 down to
        // 0 and each undo is compared with the state before its step.
        for (size_t i = snapshots.size() - 1; i-- > 0; pHistory->CanUndo()) {
            pHistory->Undo();
            EXPECT_TRUE(Snapshot(document) == snapshots[i]) << i;
        }
        EXPECT_FALSE(pHistory->CanUndo());
        while (pHistory->CanRedo())
            pHistory->Redo();
        EXPECT_TRUE(Snapshot(document) == snapshots.back());
    }
};

TEST_F(PrintModelChain, FromGeneratedScans)
{
    // The folder and its files vanish at the end of the test, so the chain has to read them within
    // this scope.
    const QTemporaryDir folder;
    const std::wstring upper = folder.filePath("upper.stl").toStdWString();
    const std::wstring lower = folder.filePath("lower.stl").toStdWString();
    ASSERT_TRUE(Fixtures::WriteStl(Fixtures::JawScan(20000, true), upper));
    ASSERT_TRUE(Fixtures::WriteStl(Fixtures::JawScan(20000, false), lower));
    TestChain(upper, lower, {}, L"generated");
}

/// Real teeth, where the samples are.
TEST_F(PrintModelChain, FromSampleScansInTurnedPositions)
{
    for (const auto& [szSize, nAngle] : {std::pair("_small", 0), {"_small", 5}, {"", -11}}) {
        SCOPED_TRACE(testing::Message() << nAngle << " degrees");
        const std::wstring upper = Fixtures::FindSample(std::string("jaws/p26_jaw_upper") + szSize + ".stl");
        const std::wstring lower = Fixtures::FindSample(std::string("jaws/p26_jaw_lower") + szSize + ".stl");
        if (upper.empty() || lower.empty())
            GTEST_SKIP() << "No samples";
        // The angle is used twice: -11 turns the scans by -11 about X and by -22 about Z.
        Math::Matrix turn;
        turn.RotateX(static_cast<float>(nAngle));
        turn.RotateZ(static_cast<float>(nAngle * 2));
        document.ClearContent();
        TestChain(upper, lower, turn, L"sample" + std::to_wstring(nAngle));
        // The next round loads other scans into the same document, and steps of this one must not
        // stay undoable there.
        History::HistoryStack::Instance()->Clear();
    }
}

} // namespace
} // namespace Kiru::Geometry
