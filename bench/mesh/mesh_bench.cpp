/*
 * Times reading an STL file, building a mesh from its corners, and a few whole-mesh passes on
 * generated jaw scans. StlFile writes the scan to the temporary folder before timing starts.
 * LoadStl times reading and building together and BuildMesh the building alone, so their
 * difference shows what reading costs.
 */
#include "bench/require.h"
#include "kiru/mesh/mesh.h"
#include "kiru/mesh/stlreader.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

#include <cstdio>
#include <filesystem>

namespace Kiru::Mesh
{
namespace
{

// Needs a corner count divisible by three, as the loop reads three indices at a time without
// checking the end.
Mesh MakeMesh(const std::vector<Point>& corners)
{
    Mesh mesh;
    // A closed triangle mesh has about half as many vertices as faces, hence corners / 6 next to
    // corners / 3. With 600,000 corners that makes room for 101,000 vertices and 200,000 faces.
    mesh.Reserve(corners.size() / 6 + 1000, corners.size() / 3);
    const std::vector<int> indices = mesh.AddVertices(corners);
    for (size_t i = 0; i < indices.size(); i += 3)
        mesh.AddFace(indices[i], indices[i + 1], indices[i + 2], true);
    return mesh;
}

/// A scan in a file that lives as long as the benchmark.
class StlFile
{
public:
    // The count is part of the file name, so the two sizes don't share a file. Two objects of the
    // same size would, and the first to go would delete the file of the other.
    explicit StlFile(int64_t nTriangles)
        : pathFile(std::filesystem::temp_directory_path() /
                   ("velmora_bench_" + std::to_string(nTriangles) + ".stl"))
    {
        Fixtures::WriteStl(Fixtures::JawScan(static_cast<int>(nTriangles), false), pathFile.wstring());
    }
    ~StlFile() { std::filesystem::remove(pathFile); }
    std::wstring GetPath() const { return pathFile.wstring(); }

private:
    std::filesystem::path pathFile;
};

void LoadStl(benchmark::State& state)
{
    const StlFile file(state.range(0));
    // Kept outside the loop, so that its memory can be used again by later iterations.
    std::vector<Point> corners;
    for (auto _ : state) {
        Require(state, ReadStl(file.GetPath(), corners) == StlResult::Read, "Not read");
        benchmark::DoNotOptimize(MakeMesh(corners));
    }
}

void BuildMesh(benchmark::State& state)
{
    const StlFile file(state.range(0));
    std::vector<Point> corners;
    ReadStl(file.GetPath(), corners);
    for (auto _ : state)
        benchmark::DoNotOptimize(MakeMesh(corners));
}

void CalculateNormals(benchmark::State& state)
{
    Mesh mesh = Fixtures::ToMesh(Fixtures::JawScan(static_cast<int>(state.range(0)), false));
    for (auto _ : state)
        mesh.CalculateNormals();
}

void GetBorderEdges(benchmark::State& state)
{
    const Mesh mesh = Fixtures::ToMesh(Fixtures::JawScan(static_cast<int>(state.range(0)), false));
    for (auto _ : state)
        benchmark::DoNotOptimize(mesh.GetBorderEdges());
}

void Compact(benchmark::State& state)
{
    Mesh mesh = Fixtures::ToMesh(Fixtures::JawScan(static_cast<int>(state.range(0)), false));
    // Nothing is removed between the calls, so from the second iteration on this times a pass over
    // a mesh that is compact already.
    for (auto _ : state)
        mesh.Compact();
}

#define ON_SCANS(name)                                                                                       \
    BENCHMARK(name)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime()
ON_SCANS(LoadStl);
ON_SCANS(BuildMesh);
ON_SCANS(CalculateNormals);
ON_SCANS(GetBorderEdges);
ON_SCANS(Compact);

} // namespace
} // namespace Kiru::Mesh
