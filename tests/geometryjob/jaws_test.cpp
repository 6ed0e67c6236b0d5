/*
 * Takes the scans of two jaws from STL files through the filling of holes, smoothing, occlusion
 * and the form, and then back and forth through the history. Load fills the document and stores
 * the first snapshot; Prepare runs the jobs in their order, checks the surfaces in between and
 * compares the document with the stored snapshots while it undoes them. This works only if each
 * job leaves exactly one step in the history.
 */
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/gj_fillsmallholles.h"
#include "kiru/geometryjob/gj_smoothedges.h"
#include "kiru/geometryjob/occlusionjob.h"
#include "kiru/mesh/borderloops.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/picture.h"

#include <QTemporaryDir>

#include <algorithm>

namespace Kiru::Geometry
{
namespace
{

/// What a technician does with the scans of two jaws before they are printed, from the files on.
struct JawsTest : JobTest {
    // In the order of the work: after loading, after filling and after smoothing. Prepare walks
    // through them backwards.
    std::vector<Snapshot> states;

    void Load(const std::wstring& upper, const std::wstring& lower)
    {
        ASSERT_TRUE(document.LoadMaxillaSTL(upper, {}, nullptr));
        ASSERT_TRUE(document.LoadMandibleSTL(lower, {}, nullptr));
        // Whatever loading left in the history is dropped, since Prepare expects nothing more to
        // undo once it is back at the first snapshot.
        History::HistoryStack::Instance()->Clear();
        states.emplace_back(document);
    }
    /// The job's own step, or the one that it leaves to its caller.
    template <typename Job>
    void Run(const std::string& name)
    {
        Job job(&document);
        job.Run(&progress, L"");
        EXPECT_TRUE(job.IsSucceeded()) << name;
        // A job with a member pHistorySet leaves it to its caller to add the step; without this,
        // Prepare would find too few steps to undo.
        if constexpr (requires { job.pHistorySet; })
            History::HistoryStack::Instance()->AddSet(std::move(job.pHistorySet));
        // Pictures are saved only if the environment variable names a folder. The type code is
        // written in base 16, so 17 becomes "11" in the file name.
        if (const char* folder = std::getenv("VELMORA_PICTURES")) {
            for (GeometryObject* pObject : document.vObjects)
                Fixtures::SavePicture(GetSurface(*pObject), QString("%1/%2_%3.png")
                                                                .arg(folder, name.c_str())
                                                                .arg(pObject->typeCode, 0, 16)
                                                                .toStdWString());
        }
    }
    void Prepare(const std::string& name);
};

void JawsTest::Prepare(const std::string& name)
{
    Run<GJ_FillSmallHolles>(name + "_filled");
    states.emplace_back(document);
    Run<GJ_SmoothEdges>(name + "_smoothed");
    states.emplace_back(document);
    for (GeometryObject* pObject : document.vObjects) {
        const Mesh::Mesh mesh = Fixtures::ToMesh(GetSurface(*pObject));
        EXPECT_TRUE(Fixtures::Examine(mesh).IsManifold()) << Fixtures::Examine(mesh);
        // One loop is the open rim of the scan; a second one would be a hole that wasn't filled.
        EXPECT_EQ(Mesh::GetBorderLoops(mesh.GetBorderEdges()).size(), 1u);
    }

    Run<OcclusionJob>(name + "_occlusion");
    for (const GeometryObject* pObject : document.vObjects) {
        const auto [nearest, farthest] =
            std::minmax_element(pObject->vecVertices.begin(), pObject->vecVertices.end(),
                                [](const Vertex& a, const Vertex& b) { return a.colour.a < b.colour.a; });
        // The smallest value may be slightly below zero, hence the absolute value. The largest has
        // to be exactly 10.
        EXPECT_LT(std::abs(nearest->colour.a), 0.3f);
        EXPECT_EQ(farthest->colour.a, 10);
    }

    // The form job works on these points, so they are picked for each object before it runs.
    for (GeometryObject* pObject : document.vObjects)
        PickFormPoints(*pObject);
    Run<GeometryJobForm>(name + "_form");
    for (const GeometryObject* pObject : document.vObjects) {
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pObject));
        EXPECT_TRUE(facts.IsSolid()) << facts;
    }

    const Snapshot last(document);
    auto* pHistory = History::HistoryStack::Instance();
    // This takes back the form, for whose start no snapshot was stored. The next step takes back
    // the occlusion and leads to the last stored state, the smoothed one.
    pHistory->Undo();
    // With three snapshots, i runs through 2, 1 and 0; the test before the decrement keeps the
    // unsigned index from wrapping around.
    for (size_t i = states.size(); i-- > 0;) {
        pHistory->Undo();
        EXPECT_TRUE(Snapshot(document) == states[i]) << i;
    }
    EXPECT_FALSE(pHistory->CanUndo());
    while (pHistory->CanRedo())
        pHistory->Redo();
    EXPECT_TRUE(Snapshot(document) == last);
}

TEST_F(JawsTest, GeneratedScansBecomeModels)
{
    QTemporaryDir folder;
    const std::wstring path = folder.path().toStdWString();
    ASSERT_TRUE(Fixtures::WriteStl(Fixtures::JawScan(20000, true), path + L"/upper.stl"));
    ASSERT_TRUE(Fixtures::WriteStl(Fixtures::JawScan(20000, false), path + L"/lower.stl"));
    Load(path + L"/upper.stl", path + L"/lower.stl");
    // Into their bite.
    document.GetGeometryObjectOfType(Lower)->parameters.matrix.Translate(0, 0, 2);
    // The snapshot from Load was taken before the lower jaw was moved. It is replaced, because
    // undoing the jobs leads back to the moved jaw.
    states = {Snapshot(document)};
    Prepare("generated");
}

TEST_F(JawsTest, APatientsScansBecomeModels)
{
    const std::wstring upper = Fixtures::FindSample("jaws/p26_jaw_upper.stl");
    const std::wstring lower = Fixtures::FindSample("jaws/p26_jaw_lower.stl");
    if (upper.empty() || lower.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    Load(upper, lower);
    Prepare("patient");
}

} // namespace
} // namespace Kiru::Geometry
