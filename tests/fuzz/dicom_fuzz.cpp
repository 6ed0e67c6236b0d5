/*
 * Hands the same bytes first to the lossless JPEG decoder by itself and then, as a file on disk,
 * to the loader that fills a volume from them. The seeds are therefore of two kinds, whole DICOM
 * files and bare JPEG streams. Both halves may refuse an input, but a result has to keep what
 * Require states.
 */
#include "kiru/layers/dicom/jpeglosslessdecoder.h"
#include "kiru/layers/dicom/layercontainerdicomloader.h"
#include "kiru/layers/layercontainer.h"
#include "tests/fuzz/fuzzing.h"
#include "tests/support/fixtures/dicomfiles.h"

namespace Kiru::Fuzzing
{

std::vector<std::string> MakeSeeds()
{
    Fixtures::CtScan scan;
    scan.density = [](const Math::PointD& p) { return static_cast<int>(300 * p.x + 20 * p.y - 1000 * p.z); };
    std::vector<std::string> seeds;
    for (const std::string& syntax :
         {Fixtures::ImplicitSyntax, Fixtures::ExplicitSyntax, Fixtures::LosslessSyntax}) {
        scan.syntax = syntax;
        for (const Fixtures::DicomSet& set :
             {scan.GetSlice(0), scan.GetMultiFrame(false), scan.GetMultiFrame(true)})
            seeds.push_back(Fixtures::EncodeDicomFile(set, syntax));
    }
    // Eight values, as many as TryInput asks the decoder for; the step from 0 to 65535 is the
    // widest that 16 bits allow.
    const std::vector<uint16_t> samples{0, 65535, 32768, 7, 900, 901, 12, 32767};
    for (int nPredictor = 1; nPredictor <= 7; ++nPredictor)
        seeds.push_back(Fixtures::EncodeLosslessJpeg(samples, 4, nPredictor));
    return seeds;
}

void TryInput(std::string_view input)
{
    Layers::JpegLosslessDecoder decoder;
    decoder.SetInput({reinterpret_cast<const uint8_t*>(input.data()), input.size()});
    decoder.SetSampleCount(8);
    Require(!decoder.Decode() || decoder.output.size() == 8, "a frame has the samples that were asked for");

    Layers::LayerContainerDICOMLoader loader;
    loader.wsPath = WriteInput(L"input.dcm", input);
    loader.bOneFile = true;
    Layers::LayerContainer volume;
    if (!loader.Execute(volume)) {
        Require(volume.IsEmpty() && loader.outcome.failure != Layers::DicomFailure::None,
                "a refusal has its reason");
        return;
    }
    Require(!volume.IsEmpty() && volume.IsNormalized() && IsFinite(volume.vVoxelSize), "a volume is whole");
    // What it hits isn't checked; the call itself has to get through an accepted volume.
    Math::VolumePoint hit;
    volume.PickVolumePoint({}, 0, 0, hit);
}

} // namespace Kiru::Fuzzing
