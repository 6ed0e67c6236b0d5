/*
 * Times the subtraction of one jaw model from another, from two mesh objects to the finished
 * third. The job's work is called directly on this thread, without the history or the document
 * taking up the result. The operands are built once and held by references here, since the job is
 * given bare pointers to them.
 */
#include "bench/require.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjobboolean.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

#include <filesystem>

namespace Kiru::Geometry
{
namespace
{

GeometryObjectRef MakeModel(int64_t nTriangles, Geometry& document)
{
    const Fixtures::Surface model = Fixtures::JawModel(static_cast<int>(nTriangles), false);
    std::vector<Math::Point> corners;
    for (const auto& face : model.faces) {
        for (const int v : face)
            corners.push_back(model.points[v]);
    }
    auto pObject = Utils::MakeRef<GeometryObject>(&document);
    pObject->SetTriangles(corners);
    return pObject;
}

/// From mesh objects to a mesh object, ready to be drawn.
void SubtractObject(benchmark::State& state)
{
    Geometry document(nullptr);
    const GeometryObjectRef pFirst = MakeModel(state.range(0), document);
    const GeometryObjectRef pSecond = MakeModel(state.range(0), document);
    // Both models have the same shape. Moved and turned, the second one crosses the first instead
    // of lying on it face to face.
    pSecond->parameters.matrix.Translate(7, 3, 2);
    pSecond->parameters.matrix.RotateZ(17);
    // Set before the first job, so that whatever is logged goes to the folder for temporary files.
    Utils::LogFilePrefix = (std::filesystem::temp_directory_path() / "velmora_bench").wstring();
    for (auto _ : state) {
        GeometryJobBoolean job(&document, 1.1920928955078125e-7);
        job.SetOperands(pFirst.get(), pSecond.get(), Mesh::Subtract);
        job.DoThreadJob();
        Require(state, job.TakeResult() != nullptr, "No result");
    }
}

BENCHMARK(SubtractObject)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace
} // namespace Kiru::Geometry
