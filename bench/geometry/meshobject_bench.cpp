/*
 * Times two steps of mesh building on plain arrays, without an object: numbering the distinct
 * points among loose triangle corners, and calculating the normals. The input of both is prepared
 * before the loop.
 */
#include "kiru/geometry/distinctpoints.h"
#include "kiru/geometry/meshnormals.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

namespace Kiru::Geometry
{
namespace
{
// Writes out three corners per face, so a point is repeated for each face that uses it: 200,000
// faces give 600,000 corners. These repeats are what the merging has to find.
std::vector<Math::Point> GetCorners(const Fixtures::Surface& surface)
{
    std::vector<Math::Point> corners;
    corners.reserve(3 * surface.faces.size());
    for (const auto& face : surface.faces)
        for (int v : face)
            corners.push_back(surface.points[v]);
    return corners;
}
void MergeVertices(benchmark::State& state)
{
    const auto corners = GetCorners(Fixtures::JawScan(static_cast<int>(state.range(0)), true));
    // The result isn't used, and DoNotOptimize keeps the compiler from dropping the call because
    // of that.
    for (auto _ : state)
        benchmark::DoNotOptimize(NumberDistinctPoints(corners));
}
BENCHMARK(MergeVertices)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
void Normals(benchmark::State& state)
{
    const auto surface = Fixtures::JawScan(static_cast<int>(state.range(0)), true);
    std::vector<Vertex> v(surface.points.begin(), surface.points.end());
    std::vector<Face> f(surface.faces.size());
    // Copies the faces by index, so the vertices stay shared and a normal can gather the faces
    // around its vertex.
    for (size_t i = 0; i < f.size(); ++i) {
        f[i].nFlags = 1;
        for (int k = 0; k < 3; ++k)
            f[i].nVertices[k] = surface.faces[i][k];
    }
    for (auto _ : state)
        CalculateMeshNormals(v, f);
}
BENCHMARK(Normals)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
} // namespace
} // namespace Kiru::Geometry
