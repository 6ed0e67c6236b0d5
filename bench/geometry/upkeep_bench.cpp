/*
 * Times the upkeep of a mesh object on scans of an upper jaw, from checking edges to building
 * bounding boxes. MakeScan builds the object from loose corners and can leave gaps in it for the
 * benchmarks about holes. Operations that leave the mesh usable for another round run on one
 * object; the others get a new copy in each round from RunOnCopies, which keeps the copying off
 * the clock.
 */
#include "kiru/geometry/geometryobject.h"
#include "kiru/mesh/vertexrings.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

#include <numeric>

namespace Kiru::Geometry
{
namespace
{

/// The scan of a jaw; with holes, every so many faces.
GeometryObjectRef MakeScan(int64_t nTriangles, size_t nFacesBetweenHoles = 0)
{
    const Fixtures::Surface scan = Fixtures::JawScan(static_cast<int>(nTriangles), true);
    std::vector<Math::Point> corners;
    corners.reserve(3 * scan.faces.size());
    for (size_t f = 0; f < scan.faces.size(); ++f) {
        // Leaves out two faces at the start of each stretch: with 2000 these are 0, 1, 2000, 2001
        // and so on, so 200,000 faces lose 100 pairs and 199,800 stay. Zero means no holes, and
        // testing it first also avoids a division by zero.
        if (nFacesBetweenHoles != 0 && f % nFacesBetweenHoles < 2)
            continue;
        for (int v : scan.faces[f])
            corners.push_back(scan.points[v]);
    }
    auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
    pObject->SetTriangles(corners);
    return pObject;
}

/// Times an operation that changes the object on a fresh copy each time.
template <typename Operation>
void RunOnCopies(benchmark::State& state, const GeometryObjectRef& pOriginal, Operation operation)
{
    for (auto _ : state) {
        state.PauseTiming();
        auto pCopy = Utils::MakeRef<GeometryObject>(nullptr);
        pCopy->vecVertices = pOriginal->vecVertices;
        pCopy->vecFaces = pOriginal->vecFaces;
        // Has to follow the two assignments, which go past the object's own methods, and come
        // before the search, which needs the new mesh.
        pCopy->GeometryChanged();
        pCopy->SearchHoles(true);
        state.ResumeTiming();
        operation(*pCopy);
        state.PauseTiming();
        // The copy is released before the clock starts again; otherwise its destructor would be
        // timed at the end of the round.
        pCopy = {};
        state.ResumeTiming();
    }
}

void ObjectCheckMeshEdges(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    for (auto _ : state) {
        // Results of the last round are emptied, so that each check starts from the same state.
        pObject->badEdges.clear();
        pObject->CheckMeshEdges(false);
    }
}

void ObjectSearchHoles(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0), 2000);
    for (auto _ : state)
        pObject->SearchHoles(true);
}

void ObjectFillCurrentShownHole(benchmark::State& state)
{
    RunOnCopies(state, MakeScan(state.range(0), 2000),
                [](GeometryObject& object) { object.FillCurrentShownHole(); });
}

void ObjectFillAllHoles(benchmark::State& state)
{
    RunOnCopies(state, MakeScan(state.range(0), 2000), [](GeometryObject& object) { object.FillAllHoles(); });
}

void ObjectCloseHoles(benchmark::State& state)
{
    RunOnCopies(state, MakeScan(state.range(0), 2000),
                [](GeometryObject& object) { object.CloseHoles(true); });
}

void ObjectRemoveFaces(benchmark::State& state)
{
    const auto pScan = MakeScan(state.range(0));
    std::vector<uint32_t> faces(pScan->GetFaceCount() / 10);
    // The numbers run on from 1000 without a gap. For 200,000 faces that makes 20,000 numbers, up
    // to 20,999.
    std::iota(faces.begin(), faces.end(), 1000u);
    RunOnCopies(state, pScan, [&faces](GeometryObject& object) { object.RemoveFaces(faces); });
}

void ObjectOptimizeTriangles(benchmark::State& state)
{
    RunOnCopies(state, MakeScan(state.range(0)),
                [](GeometryObject& object) { object.OptimizeTriangles(0.1f, 5, nullptr); });
}

void ObjectShowConcavity(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    for (auto _ : state) {
        pObject->concavity.clear();
        pObject->ShowConcavity();
    }
}

void ObjectEnsureBoundBoxes(benchmark::State& state)
{
    // Done on copies, so that no round can profit from boxes an earlier one has built.
    RunOnCopies(state, MakeScan(state.range(0)), [](GeometryObject& object) { object.EnsureBoundBoxes(); });
}

void MeshFindVerticesAboveOffset(benchmark::State& state)
{
    const Mesh::Mesh mesh = Fixtures::ToMesh(Fixtures::JawScan(static_cast<int>(state.range(0)), true));
    // Listed once before the loop, so that only the search around the vertices is timed.
    const std::vector<int> vertices = mesh.GetValidVertices();
    for (auto _ : state)
        Mesh::FindVerticesAboveOffset(mesh, 3, 0.1f, vertices);
}

// Each name is run at two sizes and timed by the wall clock, which is what counts for work that
// may be spread over threads.
#define ON_SCANS(name)                                                                                       \
    BENCHMARK(name)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime()
ON_SCANS(ObjectCheckMeshEdges);
ON_SCANS(ObjectSearchHoles);
ON_SCANS(ObjectFillCurrentShownHole);
ON_SCANS(ObjectFillAllHoles);
ON_SCANS(ObjectCloseHoles);
ON_SCANS(ObjectRemoveFaces);
ON_SCANS(ObjectOptimizeTriangles);
ON_SCANS(ObjectShowConcavity);
ON_SCANS(ObjectEnsureBoundBoxes);
ON_SCANS(MeshFindVerticesAboveOffset);

} // namespace
} // namespace Kiru::Geometry
