/*
 * Times mesh operations on generated jaw scans at the sizes 200,000 and 1,000,000. Operations that
 * change their mesh go through RunOnCopies, so every iteration starts from the same input. The
 * others build one mesh ahead of the timed loop and hand their result to DoNotOptimize, so that
 * the compiler can't drop the work. Points and vertices to search from are also prepared ahead of
 * the loop and don't count.
 */
#include "bench/mesh/runoncopies.h"
#include "kiru/mesh/cutbyplane.h"
#include "kiru/mesh/findnearestvertices.h"
#include "kiru/mesh/findshortestpath.h"
#include "kiru/mesh/groupfacesbelowplane.h"
#include "kiru/mesh/planesection.h"
#include "kiru/mesh/removesmallobjects.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

namespace Kiru::Mesh
{
namespace
{

/// Through the teeth of a lower jaw, a little tilted.
const Math::GenericPlane<float> ThroughTeeth({0, 0, -6}, {0.05f, 0.1f, 1});

Mesh MakeJaw(const benchmark::State& state)
{
    return Fixtures::ToMesh(Fixtures::JawScan(static_cast<int>(state.range(0)), false));
}

void CutOpenJaw(benchmark::State& state)
{
    RunOnCopies(state, MakeJaw(state), [](Mesh& mesh) { CutByPlane(mesh, ThroughTeeth); });
}

/// The model is closed again in the end.
void CutAndCapClosedJaw(benchmark::State& state)
{
    const Mesh model = Fixtures::ToMesh(Fixtures::JawModel(static_cast<int>(state.range(0)), false));
    RunOnCopies(state, model, [](Mesh& mesh) {
        // The count is taken before the cut, as holes are filled only if the cut has lowered it. A
        // plane that misses the jaw gives false here, and RunOnCopies then ends with an error
        // instead of timing a cut that did nothing.
        const int nFaces = mesh.GetLiveFaceCount();
        CutByPlane(mesh, ThroughTeeth);
        return mesh.GetLiveFaceCount() < nFaces && FillAllHoles(mesh);
    });
}

void PlaneSection(benchmark::State& state)
{
    Mesh mesh = MakeJaw(state);
    for (auto _ : state)
        benchmark::DoNotOptimize(CalculatePlaneSection(mesh, ThroughTeeth));
}

void GroupBelowPlane(benchmark::State& state)
{
    Mesh mesh = MakeJaw(state);
    for (auto _ : state)
        benchmark::DoNotOptimize(GroupFacesBelowPlane(mesh, ThroughTeeth));
}

void RemoveSmallParts(benchmark::State& state)
{
    // The jaw gets nine tenths and the sphere a ninth of that, so together they make up the
    // argument: 200,000 gives 180,000 and 20,000.
    const int jaw = static_cast<int>(state.range(0) * 9 / 10);
    const Mesh mesh = Fixtures::ToMesh(
        Fixtures::Join(Fixtures::JawScan(jaw, false), Fixtures::Sphere({0, 0, 50}, 5, jaw / 9)));
    RunOnCopies(state, mesh, [](Mesh& copy) { RemoveSmallObjects(copy, -1); });
}

/// Around one molar, clicked in eight places.
void PathAroundTooth(benchmark::State& state)
{
    const Mesh mesh = MakeJaw(state);
    std::vector<int> clicked;
    // The path search takes vertex indices, so the clicked points are turned into their nearest
    // vertices here, untimed and in the order of the clicks.
    for (const Point& p : {Point(-27, -8, -7), Point(-29, -12, -7), Point(-27, -17, -7), Point(-23, -18, -7),
                           Point(-19, -16, -7), Point(-18, -12, -7), Point(-19, -8, -7), Point(-23, -7, -7)})
        clicked.push_back(mesh.FindNearestVertex(p));
    for (auto _ : state)
        benchmark::DoNotOptimize(FindPathThroughVertices(mesh, clicked, true));
}

/// As many points as the contours of all teeth of a jaw have.
void NearestVertices(benchmark::State& state)
{
    const Mesh mesh = MakeJaw(state);
    std::vector<Point> points;
    // Steps of 37 spread the samples over the vertex list: the last one is 1999 * 37 = 73,963, and
    // the remainder keeps it in range on smaller meshes. The shift moves the points off the
    // vertices they came from.
    for (int i = 0; i < 2000; ++i)
        points.push_back(mesh.GetVertexPosition(i * 37 % mesh.GetVertexCount()) + Vector(0.1f, 0.2f, 0.3f));
    for (auto _ : state)
        benchmark::DoNotOptimize(FindNearestVertices(mesh, points));
}

/// From one end of the arch to the other.
void PathAcrossJaw(benchmark::State& state)
{
    const Mesh mesh = MakeJaw(state);
    const int from = mesh.FindNearestVertex(-24, 0, -10), to = mesh.FindNearestVertex(24, 0, -10);
    for (auto _ : state)
        benchmark::DoNotOptimize(FindShortestPath(mesh, from, to));
}

void ChangesCsv(benchmark::State& state)
{
    const Mesh mesh = MakeJaw(state);
    for (auto _ : state)
        benchmark::DoNotOptimize(mesh.GetChangesCsv());
}

// Wall time is measured, because the library's default CPU time covers only the main thread and
// would miss work done on others.
#define ON_SCANS(name)                                                                                       \
    BENCHMARK(name)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime()
ON_SCANS(CutOpenJaw);
ON_SCANS(CutAndCapClosedJaw);
ON_SCANS(PlaneSection);
ON_SCANS(GroupBelowPlane);
ON_SCANS(RemoveSmallParts);
ON_SCANS(NearestVertices);
ON_SCANS(PathAroundTooth);
ON_SCANS(PathAcrossJaw);
ON_SCANS(ChangesCsv);

} // namespace
} // namespace Kiru::Mesh
