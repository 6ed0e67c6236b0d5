/*
 * Times the life of a scanned volume: reading it from slices, drawing its pictures and tiles,
 * picking a point in it, and saving and opening it in a study. Series writes made-up slices to a
 * folder of its own and loads them. All but the reading benchmark share one volume from GetVolume,
 * so a change made to it by one is seen by those that run later.
 */
#include "bench/memory.h"
#include "kiru/images/volumepictures.h"
#include "kiru/layers/dicom/layercontainerdicomloader.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "tests/support/fixtures/dicomfiles.h"
#include "tests/support/fixtures/teethstudy.h"

#include <QTemporaryDir>
#include <QThreadPool>
#include <benchmark/benchmark.h>

namespace Kiru::Layers
{
namespace
{

/// 400 slices of 512 x 512: a ball of bone in soft tissue, with the noise of a real scan.
struct Series {
    explicit Series(const std::string& syntax)
    {
        Fixtures::CtScan scan;
        scan.nColumns = scan.nRows = 512;
        scan.nFrames = 400;
        scan.dColumnDistance = scan.dRowDistance = scan.dFrameDistance = 0.25;
        scan.syntax = syntax;
        scan.density = [](const Math::PointD& p) {
            // The step through a signed number matters, as turning a negative floating-point value
            // straight into an unsigned one is undefined. The product then wraps at 32 bits, which
            // scatters neighbouring points.
            const auto nNoise =
                static_cast<uint32_t>(static_cast<int64_t>(p.Dot({7919, 104729, 1299709}))) * 2654435761u;
            // The top six bits give noise from 0 to 63. Within 30 of the origin 1500 is added: the
            // point (1, 0, 0) gets noise 13 and so 1513, while points outside the ball stay below
            // 64.
            return (p.Dot(p) < 900 ? 1500 : 0) + static_cast<int>(nNoise >> 26);
        };
        path = scan.WriteSlices(folder.path().toStdWString()).front();
    }

    std::shared_ptr<LayerContainer> Load() const
    {
        LayerContainerDICOMLoader loader;
        loader.wsPath = path;
        auto pVolume = std::make_shared<LayerContainer>();
        // A volume of another size counts as not read, since the times would be of something else.
        if (!loader.Execute(*pVolume) || pVolume->GetSize() != std::array<uint32_t, 3>{512, 512, 400})
            return nullptr;
        constexpr uint16_t None = LayerContainer::NoWindow;
        pVolume->UpdateValueRange(None, None, None, None, false);
        return pVolume;
    }

    QTemporaryDir folder;
    std::wstring path;
};

const std::shared_ptr<LayerContainer>& GetVolume()
{
    // Loaded by the first caller and kept to the end of the process. The series is a temporary, so
    // its folder with the slices is gone once the volume is loaded.
    static const auto pVolume = Series(Fixtures::ExplicitSyntax).Load();
    return pVolume;
}

void VolumeFromFiles(benchmark::State& state)
{
    const Series series(state.range(0) ? Fixtures::LosslessSyntax : Fixtures::ExplicitSyntax);
    QThreadPool& pool = *QThreadPool::globalInstance();
    // The pool belongs to the whole process, so its size is kept here and put back after the loop.
    const int nThreads = pool.maxThreadCount();
    if (state.range(1))
        pool.setMaxThreadCount(1);
    const double dBefore = ForgetPeakMemory();
    for (auto _ : state) {
        if (!series.Load())
            state.SkipWithError("not read");
    }
    // Two bytes for each voxel make 200 megabytes. A peak of 500 above the start is therefore
    // reported as 2.5 volumes.
    constexpr double VolumeMegabytes = 512.0 * 512 * 400 * 2 / (1 << 20);
    state.counters["peak_per_volume"] = (TakePeakMegabytes() - dBefore) / VolumeMegabytes;
    pool.setMaxThreadCount(nThreads);
}

void VolumePictures(benchmark::State& state)
{
    const LayerContainer& volume = *GetVolume();
    for (auto _ : state)
        benchmark::DoNotOptimize(Images::MakeVolumePictures(volume));
}

void VolumeTiles(benchmark::State& state)
{
    LayerContainer& volume = *GetVolume();
    // The volume is shared and this function may be called several times, so the old curve goes
    // before the three points are added.
    volume.curve = {};
    for (const Math::Point& p : {Math::Point(25, 20, 0), {0, -20, 0}, {-25, 20, 0}})
        volume.curve.AddPoint(p);
    volume.curve.GetJaw().frameVectors = {{{1, 0, 0}, {0, 1, 0}}};
    volume.sectionSettings = {.fSlabThickness = 5, .nColumns = 4, .nRows = 4};
    LayerImage image(LayerImage::Colour);
    image.Resize(1024, 1024);
    for (auto _ : state) {
        std::vector<CrossSectionFrame> sections;
        volume.CreateCrossSections(&image, 0.25f, {}, sections, 0, false);
        // Four columns by four rows; the list is new in each round, so tiles of earlier rounds
        // aren't counted.
        if (sections.size() != 16)
            state.SkipWithError("not sixteen tiles");
    }
}

void VolumePick(benchmark::State& state)
{
    const LayerContainer& volume = *GetVolume();
    Math::Matrix view;
    view.Scale(0.01f, 0.01f, 0.005f);
    view.RotateX(50);
    Math::VolumePoint hit;
    for (auto _ : state) {
        if (!volume.PickVolumePoint(view, 0.1f, 0.1f, hit))
            state.SkipWithError("nothing picked");
    }
}

void VolumeInStudyFile(benchmark::State& state)
{
    const QTemporaryDir folder;
    const std::wstring path = folder.filePath("case.zev").toStdWString();
    Studies::Study study(true);
    study.GetData().pVolume = GetVolume();
    // Saved once off the clock, so that there is a file to open in the first round.
    Fixtures::SaveStudy(study, path);
    for (auto _ : state) {
        Studies::Study opened(false);
        if (!(state.range(0) ? Fixtures::OpenStudy(opened, path) : Fixtures::SaveStudy(study, path)))
            state.SkipWithError("failed");
    }
}

BENCHMARK(VolumeFromFiles)
    ->ArgNames({"jpeg", "one_core"})
    ->Args({0, 0})
    ->Args({1, 0})
    ->Args({1, 1})
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime()
    ->MeasureProcessCPUTime()
    ->Iterations(1);
BENCHMARK(VolumePictures)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(VolumeTiles)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(VolumePick)->Unit(benchmark::kMillisecond);
BENCHMARK(VolumeInStudyFile)->ArgName("open")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace
} // namespace Kiru::Layers
