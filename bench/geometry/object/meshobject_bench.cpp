/*
 * Times the single steps that a scan goes through as an object: taking over triangles, merging
 * vertices, normals, the vertex buffer, the half-way mesh and back, finding holes and export. Each
 * benchmark has its own object, built before the loop except where the building is what is
 * measured. Steps that use up their input get it back inside the loop, either in paused time or as
 * part of the measured pair.
 */
#include "bench/geometry/objects.h"
#include "kiru/utils/log.h"

#include <benchmark/benchmark.h>

#include <filesystem>

namespace Kiru::Geometry
{
namespace
{

/// All that a scan needs between its file and the drawing: merging, normals, extent.
void ObjectSetTriangles(benchmark::State& state)
{
    const auto corners = GetCorners(Fixtures::JawScan(static_cast<int>(state.range(0)), true));
    for (auto _ : state) {
        // A new object each time, so that the triangles never replace older ones.
        const auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
        pObject->SetTriangles(corners);
    }
}

void ObjectMergeDuplicateVertices(benchmark::State& state)
{
    const auto corners = GetCorners(Fixtures::JawScan(static_cast<int>(state.range(0)), true));
    const auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
    for (auto _ : state) {
        state.PauseTiming();
        // Puts the unmerged corners back in paused time. After the first pass the object holds
        // merged vertices, and a second merge would have nothing left to do.
        pObject->vecVertices = {corners.begin(), corners.end()};
        // Three corners in a row make one face, so 600,000 corners give 200,000 faces.
        pObject->CreateFaces(static_cast<unsigned int>(corners.size() / 3));
        state.ResumeTiming();
        pObject->MergeDuplicateVertices();
    }
}

void ObjectCalculateNormals(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    for (auto _ : state)
        pObject->CalculateNormals();
}

/// Without the way to the graphics card.
void ObjectCreateVertexBuffer(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    for (auto _ : state)
        pObject->CreateVertexBuffer(true);
}

void ObjectBuildMesh(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    for (auto _ : state) {
        pObject->BuildMesh();
        // Belongs to the measured time, and lets the next pass build the mesh from the beginning.
        pObject->ReleaseMesh();
    }
}

void ObjectRebuildFromMesh(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    // Built once for the whole loop, so RebuildFromMesh has to leave the mesh in place for the
    // next pass.
    pObject->BuildMesh();
    for (auto _ : state)
        pObject->RebuildFromMesh();
}

void ObjectFindHoles(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    // Sends what the search may log to the temporary directory instead of the place set before.
    Utils::LogFilePrefix = (std::filesystem::temp_directory_path() / "velmora_bench").wstring();
    for (auto _ : state) {
        // Fresh for each pass, so that loops found earlier aren't carried along.
        std::list<std::list<uint32_t>> loops;
        pObject->FindHoles(loops);
    }
}

void ObjectExportToSTL(benchmark::State& state)
{
    const auto pObject = MakeScan(state.range(0));
    const auto path = std::filesystem::temp_directory_path() / "velmora_bench_export.stl";
    // Every pass writes to the same path, so the time includes the file system, and one file is
    // left to remove.
    for (auto _ : state)
        pObject->ExportToSTL(path.wstring());
    std::filesystem::remove(path);
}

#define ON_SCANS(name)                                                                                       \
    BENCHMARK(name)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime()
ON_SCANS(ObjectSetTriangles);
ON_SCANS(ObjectMergeDuplicateVertices);
ON_SCANS(ObjectCalculateNormals);
ON_SCANS(ObjectCreateVertexBuffer);
ON_SCANS(ObjectBuildMesh);
ON_SCANS(ObjectRebuildFromMesh);
ON_SCANS(ObjectFindHoles);
ON_SCANS(ObjectExportToSTL);

} // namespace
} // namespace Kiru::Geometry
