/*
 * Times the reading of one jaw scan from six kinds of mesh file. The scan is encoded and written
 * once to a temporary folder, then each pass makes a new importer and reads the file into a fresh
 * list, so no pass can profit from objects of the one before.
 */
#include "kiru/geometry/files/importers/importer.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/object/geometryobject.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/meshformats.h"

#include <QTemporaryDir>
#include <benchmark/benchmark.h>

namespace Kiru::Geometry
{
namespace
{

using Fixtures::MeshFormat;

/// From the file to an object with merged vertices, normals and its box.
void Import(benchmark::State& state, MeshFormat format)
{
    const QTemporaryDir folder;
    // The importer is told no format, only this path, so the file needs the extension that belongs
    // to its content.
    const std::wstring path = folder.filePath("jaw").toStdWString() + GetExtension(format);
    Fixtures::WriteFile(path, Encode(Fixtures::JawScan(static_cast<int>(state.range(0)), true), format));
    for (auto _ : state) {
        // Lives for one pass, so the release of the objects is measured as well.
        std::vector<GeometryObjectRef> objects;
        if (!Importers::CreateImporter(path, nullptr, nullptr, {})->Import(objects))
            state.SkipWithError("not read");
    }
}

void OnJaws(benchmark::internal::Benchmark* pBenchmark)
{
    pBenchmark->Arg(200'000)
        ->Arg(1'000'000)
        ->Unit(benchmark::kMillisecond)
        ->MeasureProcessCPUTime()
        ->UseRealTime();
}

BENCHMARK_CAPTURE(Import, BinaryStl, MeshFormat::BinaryStl)->Apply(OnJaws);
BENCHMARK_CAPTURE(Import, TextStl, MeshFormat::TextStl)->Apply(OnJaws);
// Only the little-endian form of binary PLY is measured.
BENCHMARK_CAPTURE(Import, BinaryPly, MeshFormat::LittleEndianPly)->Apply(OnJaws);
BENCHMARK_CAPTURE(Import, TextPly, MeshFormat::TextPly)->Apply(OnJaws);
BENCHMARK_CAPTURE(Import, Obj, MeshFormat::Obj)->Apply(OnJaws);
BENCHMARK_CAPTURE(Import, Vrml, MeshFormat::Vrml2)->Apply(OnJaws);

} // namespace
} // namespace Kiru::Geometry
