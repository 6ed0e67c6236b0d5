/*
 * Times the upkeep of a mesh object on jaw scans: checking edges, finding and closing holes,
 * removing faces and the like. Operations that can be repeated run on one object for the whole
 * benchmark, with the last result emptied first where it would pile up. Those that change the mesh
 * go through RunOnCopies, which hands them a new copy in each round and stops the clock while it
 * makes and drops that copy.
 */
#include "bench/geometry/objects.h"
#include "bench/require.h"
#include "kiru/mesh/vertexrings.h"

#include <benchmark/benchmark.h>

#include <numeric>

namespace Kiru::Geometry
{
namespace
{

/// With a hole every thousand faces.
GeometryObjectRef MakeScanWithHoles(int64_t nTriangles)
{
    const auto pScan = MakeScan(nTriangles);
    std::vector<uint32_t> faces;
    // Takes out two neighbouring face numbers at each step: 0 and 1, 1000 and 1001, and so on. A
    // scan of 200,000 faces loses 200 pairs, 400 faces in all.
    for (uint32_t f = 0; f < pScan->GetFaceCount(); f += 1000)
        faces.insert(faces.end(), {f, f + 1});
    pScan->RemoveFaces(faces);
    return pScan;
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
        // Vertices and faces were assigned directly, so the object has to be told of them before
        // its holes are searched. The search is done here, off the clock, so that the operations
        // that fill holes start with them known.
        pCopy->GeometryChanged();
        pCopy->SearchHoles(true);
        state.ResumeTiming();
        operation(*pCopy);
        state.PauseTiming();
        // Dropped while the clock stands, or freeing a big mesh would count as part of the
        // operation.
        pCopy = {};
        state.ResumeTiming();
    }
}

void ObjectCheckMeshEdges(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    for (auto _ : state) {
        // The same object serves all rounds, so the edges found in the last one are emptied first.
        pObject->badEdges.clear();
        pObject->CheckMeshEdges(false);
    }
}

void ObjectSearchHoles(benchmark::State& state)
{
    const auto pObject = MakeScanWithHoles(state.range(0));
    for (auto _ : state)
        pObject->SearchHoles(true);
    // A scan without holes would give a time that says nothing about finding them.
    Require(state, !pObject->holes.empty(), "No holes");
}

void ObjectFillCurrentShownHole(benchmark::State& state)
{
    RunOnCopies(state, MakeScanWithHoles(state.range(0)),
                [](GeometryObject& object) { object.FillCurrentShownHole(); });
}

void ObjectFillAllHoles(benchmark::State& state)
{
    RunOnCopies(state, MakeScanWithHoles(state.range(0)),
                [](GeometryObject& object) { object.FillAllHoles(); });
}

void ObjectCloseHoles(benchmark::State& state)
{
    RunOnCopies(state, MakeScanWithHoles(state.range(0)),
                [](GeometryObject& object) { object.CloseHoles(true); });
}

void ObjectRemoveFaces(benchmark::State& state)
{
    const auto pScan = MakeScan(state.range(0));
    std::vector<uint32_t> faces(pScan->GetFaceCount() / 10);
    // A tenth of the faces in one run of numbers: of 200,000 faces, those from 1000 to 20,999.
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
    RunOnCopies(state, MakeScan(state.range(0)), [](GeometryObject& object) { object.EnsureBoundBoxes(); });
}

void MeshFindVerticesAboveOffset(benchmark::State& state)
{
    const Mesh::Mesh mesh = Fixtures::ToMesh(Fixtures::JawScan(static_cast<int>(state.range(0)), true));
    const std::vector<int> vertices = mesh.GetValidVertices();
    for (auto _ : state)
        Mesh::FindVerticesAboveOffset(mesh, 3, 0.1f, vertices);
}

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
