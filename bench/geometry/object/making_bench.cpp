/*
 * Times the operations that make a new object or new data out of a mesh: splitting by a plane or
 * at a face, copying, committing an edited mesh, writing STL data and building a wafer from two
 * depth buffers. The inputs are built before the loops, and the results are local to a pass or
 * overwritten by the next. Most of these benchmarks take the number of triangles as their
 * argument; the wafer has a fixed size.
 */
#include "bench/geometry/objects.h"
#include "kiru/geometry/scene/geometrygroup.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/zbuffer.h"

#include <benchmark/benchmark.h>

#include <cmath>
#include <filesystem>

namespace Kiru::Geometry
{
namespace
{

/// Through the teeth of a closed model, with caps on both parts.
void ObjectSplitByClipPlane(benchmark::State& state)
{
    const auto pObject = MakeObject(Fixtures::JawModel(static_cast<int>(state.range(0)), true));
    // All three points of the plane have this height, so the cut is level and runs through the
    // middle of the box.
    const float z = pObject->boundBox.GetCenter().z;
    const Math::Matrix none;
    for (auto _ : state) {
        Math::ClipPlane clip;
        clip.SetPoints({0, 0, z}, {0, 1, z}, {1, 0, z});
        std::vector<GeometryObjectRef> parts;
        pObject->SplitByClipPlane(none, none, clip, parts);
    }
}

void ObjectSplitAtFace(benchmark::State& state)
{
    // Joins two separate pieces with half of the triangles each, so that the total matches the
    // argument: 200,000 become twice 100,000. The split starts at face 0 and has a second piece to
    // divide off.
    const auto pObject =
        MakeObject(Fixtures::Join(Fixtures::JawScan(static_cast<int>(state.range(0)) / 2, true),
                                  Fixtures::JawModel(static_cast<int>(state.range(0)) / 2, false)));
    for (auto _ : state) {
        std::vector<GeometryObjectRef> objects;
        std::vector<Utils::Ref<GeometryGroup>> groups;
        pObject->SplitAtFace(0, objects, groups);
    }
}

void ObjectCopyGeometry(benchmark::State& state)
{
    const auto pObject = MakeObject(Fixtures::JawScan(static_cast<int>(state.range(0)), true));
    for (auto _ : state) {
        // A new target for each pass, so that no memory of an earlier copy is used again. Its
        // release is measured too.
        const auto pCopy = Utils::MakeRef<GeometryObject>(nullptr);
        pCopy->CopyGeometry(pObject, 0);
    }
}

/// With the two files that it leaves.
void ObjectCommitMesh(benchmark::State& state)
{
    const auto pObject = MakeObject(Fixtures::JawScan(static_cast<int>(state.range(0)), true));
    const auto home = std::filesystem::temp_directory_path() / "velmora_bench_home";
    std::filesystem::create_directories(home / "Documents");
    // The files are written below the home directory, so this leads them to a temporary one. The
    // last argument replaces a value that is already set, and it has to happen before the first
    // commit.
    setenv("HOME", home.c_str(), 1);
    for (auto _ : state) {
        state.PauseTiming();
        // Builds a mesh for each commit in paused time, so that only the commit is measured.
        pObject->BuildMesh();
        state.ResumeTiming();
        pObject->CommitMesh();
    }
    std::filesystem::remove_all(home);
}

void ObjectGetStlData(benchmark::State& state)
{
    const auto pObject = MakeObject(Fixtures::JawScan(static_cast<int>(state.range(0)), true));
    // Stays outside the loop, so later passes can use the memory it already has.
    std::vector<unsigned char> container;
    for (auto _ : state)
        pObject->RequestStlData(container);
}

/// A wafer over a whole arch: 64 by 56 mm of cells, 2.5 mm thick, with the relief of teeth below.
void ObjectFromZBuffers(benchmark::State& state)
{
    constexpr int Columns = 1280, Rows = 1120;
    // Cells that the loop below leaves alone keep their starting depth, 10000 above and -10000
    // below, which stands for no surface.
    ZBuffer top{Rows, Columns, std::vector<float>(Columns * Rows, 10000), 10000, -10000};
    ZBuffer bottom{Rows, Columns, std::vector<float>(Columns * Rows, -10000), -10000, 10000};
    for (int i = 0; i < Columns * Rows; ++i) {
        // The cells are stored row by row and are 0.05 mm wide. x runs from -32 to just under 32
        // around the middle column, y from 0 to just under 56.
        const float x = static_cast<float>(i % Columns - Columns / 2) * 0.05f;
        const float y = static_cast<float>(i / Columns) * 0.05f;
        const float radius = std::hypot(x / 31, y / 55);
        // Keeps a band between two half ellipses, which is the shape of an arch. At y = 0, x = 25
        // gives 0.81 and is kept, while x = 10 gives 0.32 and stays empty.
        if (radius < 0.65f || radius > 1)
            continue;
        // The relief lies between -1.5 and 1.5, so under the flat top at 2.5 the wafer is from 1
        // to 4 mm thick and the surfaces never meet.
        bottom.vDepths[i] = std::sin(x) * std::cos(y) * 1.5f;
        top.vDepths[i] = 2.5f;
    }
    uint32_t nFaces = 0;
    for (auto _ : state)
        nFaces =
            GeometryObject::CreateObjectFromZTopAndBottomZBuffers(top, bottom, 0.05f, 0.05f, 0.05f, nullptr)
                ->GetFaceCount();
    state.counters["triangles"] = nFaces;
}
// Registered by itself because it reads no argument, whereas the macro below gives one to each
// benchmark.
BENCHMARK(ObjectFromZBuffers)->Unit(benchmark::kMillisecond)->UseRealTime();

#define ON_SCANS(name)                                                                                       \
    BENCHMARK(name)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime()
ON_SCANS(ObjectSplitByClipPlane);
ON_SCANS(ObjectSplitAtFace);
ON_SCANS(ObjectCopyGeometry);
ON_SCANS(ObjectCommitMesh);
ON_SCANS(ObjectGetStlData);

} // namespace
} // namespace Kiru::Geometry
