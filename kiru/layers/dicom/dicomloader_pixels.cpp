/*
 * Finds the frames in the pixel data and decodes them into samples of one common form.
 * ReadPixelData refuses kinds that can't be decoded and fills vFrameBytes_ with the byte ranges of
 * each frame. DecodeFrame then has DecodeStoredBits fetch and unpack these ranges, and maps the
 * stored bits to the value plus 32768. It changes no member, which lets threads share one loader,
 * but ReadPixelData must have finished before they start.
 */
#include "kiru/layers/dicom/dicomloader.h"
#include "kiru/layers/dicom/jpeglosslessdecoder.h"
#include "kiru/layers/dicom/rundecoder.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <cstring>

namespace Kiru::Layers
{

// The stored bits decide only when the allocated ones are missing or 0: 12 stored bits alone mean
// words.
bool DicomLoader::HasWords() const
{
    return (nBitsAllocated != 0 ? nBitsAllocated : nBitsStored) > 8;
}

// Without a declaration, words and runs count as signed and bytes as unsigned.
bool DicomLoader::IsSigned() const
{
    return pixelRepresentation ? *pixelRepresentation != 0 : HasWords() || pixels_ == Pixels::Runs;
}

// A file declared as lossy JPEG gets as far as decoding only when its depth speaks for lossless.
// If that fails, the declaration was probably right and is the more helpful reason.
DicomFailure DicomLoader::GetDecodeFailure() const
{
    return compression == Compression::JpegLossy ? DicomFailure::LossyJpeg : DicomFailure::Damaged;
}

bool DicomLoader::ReadPixelData(DicomSource& source)
{
    vFrameBytes_.clear();
    if (pixels_ == Pixels::None || GetSampleCount() == 0 || nNumberOfFrames == 0)
        return Refuse(DicomFailure::NoPixels);
    // Runs are known by their tag, so the declared compression has no say and this comes before
    // the switch.
    if (pixels_ == Pixels::Runs)
        return ReadRLECompressedPixelData();

    switch (compression) {
    case Compression::None:
        return pixels_ == Pixels::Native ? ReadRawPixelData() : Refuse(DicomFailure::OtherCompression);
    case Compression::Rle:
        return Refuse(DicomFailure::RleLossless);
    case Compression::Jpeg2000:
        return Refuse(DicomFailure::Jpeg2000);
    case Compression::JpegLossy:
        // Neither lossy process has another depth: such a file is lossless under a wrong name.
        if (nBitsStored <= 8 || nBitsStored == 12)
            return Refuse(DicomFailure::LossyJpeg);
        break;
    case Compression::JpegLossless:
        break;
    }
    if (nSamplesPerPixel != 1) {
        Utils::Log("DicomLoader::ReadPixelData unsupported samples per pixel (%d) and dicom type",
                   nSamplesPerPixel);
        return Refuse(DicomFailure::OtherPixels);
    }
    // Refuses a missing depth too, since nBitsStored is then 0.
    if (nBitsStored <= 8 || nBitsStored > 16)
        return Refuse(DicomFailure::OtherPixels);
    if (pixels_ != Pixels::Encapsulated || !ReadJPEGLosslessFirstOrderReadDataAsSequence(source))
        return Refuse(GetDecodeFailure());
    return true;
}

// Takes one channel of bytes or words, or three channels of bytes. Missing allocated bits pass, as
// 0 is a multiple of 8.
bool DicomLoader::ReadRawPixelData()
{
    if (nSamplesPerPixel != 1 && nSamplesPerPixel != 3) {
        Utils::Log("ReadRawPixelData - unsupported SamplesPerPixel (%d)", nSamplesPerPixel);
        return Refuse(DicomFailure::OtherPixels);
    }
    if (nBitsStored > (HasWords() ? 16 : 8) || nBitsAllocated > 16 || nBitsAllocated % 8 != 0 ||
        (nSamplesPerPixel == 3 && HasWords())) {
        Utils::Log("ReadRawPixelData - unsupported bit stored (%d) for SamplesPerPixel (%d)", nBitsStored,
                   nSamplesPerPixel);
        return Refuse(DicomFailure::OtherPixels);
    }
    // Counted in 64 bits, since 65535 × 65535 words are more than 4 GB. A slice of 512 × 512 words
    // takes 524288 bytes.
    const uint64_t nFrameSize = GetSampleCount() * nSamplesPerPixel * (HasWords() ? 2 : 1);
    if (nFrameSize * nNumberOfFrames > vPixelBytes_.front().nSize) {
        Utils::Log("ReadRawPixelData - read error (%d)", HasWords() ? 1 : 0);
        return Refuse(DicomFailure::Damaged);
    }
    // The cast loses nothing: there is at least one frame, so a frame is no larger than the value,
    // whose size has 32 bits.
    DivideBufferOnFrames(static_cast<uint32_t>(nFrameSize));
    return true;
}

void DicomLoader::DivideBufferOnFrames(uint32_t nFrameSize)
{
    // What is left over is padding.
    for (uint64_t nFrame = 0; nFrame < nNumberOfFrames; ++nFrame)
        vFrameBytes_.push_back({{vPixelBytes_.front().nOffset + nFrame * nFrameSize, nFrameSize}});
}

bool DicomLoader::ReadRLECompressedPixelData()
{
    // More samples than the bytes could yield at best are refused here, before anything is
    // decoded.
    if (nNumberOfFrames != 1 || GetSampleCount() > vPixelBytes_.front().nSize * MostSamplesOfRunByte) {
        Utils::Log("DicomLoader::ReadRLECompressedPixelData - read error (0)");
        return Refuse(DicomFailure::Damaged);
    }
    vFrameBytes_ = {vPixelBytes_};
    return true;
}

// FF D8 begins a JPEG picture. Of the fragments table, FF D8…, rest, FF D8…, the first is skipped
// as no frame has begun, the next two make one frame and the last another. False leaves the reason
// to the caller.
bool DicomLoader::ReadJPEGLosslessFirstOrderReadDataAsSequence(DicomSource& source)
{
    // A frame goes on until a fragment begins another picture. The table of offsets before them is optional.
    for (const ByteRange& fragment : vPixelBytes_) {
        const ByteSpan start = source.Get({fragment.nOffset, 2});
        if (start.size() == 2 && start[0] == 0xFF && start[1] == 0xD8)
            vFrameBytes_.emplace_back();
        if (!vFrameBytes_.empty())
            vFrameBytes_.back().push_back(fragment);
    }
    if (vFrameBytes_.size() != nNumberOfFrames) {
        Utils::Log("ReadJPEGLosslessFirstOrderReadDataAsSequence() - number of frames are not valid! ");
        return false;
    }
    for (const std::vector<ByteRange>& fragments : vFrameBytes_) {
        uint64_t nBits = 0;
        for (const ByteRange& fragment : fragments)
            nBits += uint64_t{fragment.nSize} * 8;
        // A Huffman code has at least one bit per sample, so fewer bits can't be a whole frame:
        // 512 × 512 samples need 32768 bytes or more.
        if (nBits < GetSampleCount()) {
            Utils::Log("ReadJPEGLosslessFirstOrderReadDataAsSequence() - read error (3)");
            return false;
        }
    }
    return true;
}

// Fills samples with the unpacked bits, which DecodeFrame has yet to shift, mask and offset.
bool DicomLoader::DecodeStoredBits(DicomSource& source, uint32_t nFrame, std::vector<uint16_t>& samples) const
{
    const std::vector<ByteRange>& ranges = vFrameBytes_[nFrame];
    std::vector<uint8_t> joined;
    ByteSpan bytes;
    for (const ByteRange& range : ranges) {
        bytes = source.Get(range);
        if (bytes.size() != range.nSize)
            return false;
        // What Get returns is valid until its next call, so several fragments must be copied
        // together. A single range is used in place.
        if (ranges.size() > 1) {
            joined.insert(joined.end(), bytes.begin(), bytes.end());
            // Set anew after each insert, which may have moved the buffer.
            bytes = joined;
        }
    }

    const size_t nCount = GetSampleCount();
    if (pixels_ == Pixels::Runs) {
        if (DecodeRuns(bytes, nCount, samples) && samples.size() == nCount)
            return true;
        Utils::Log("DicomLoader::ReadRLECompressedPixelData wrong data size. Should be %d and it is %d",
                   static_cast<int>(nCount), static_cast<int>(samples.size()));
        return false;
    }
    if (pixels_ == Pixels::Encapsulated) {
        JpegLosslessDecoder decoder;
        decoder.SetInput(bytes);
        decoder.SetSampleCount(nCount);
        // Its memory serves frame after frame.
        decoder.output = std::move(samples);
        const bool bDecoded = decoder.Decode();
        // Handed back after a failure too, so that the caller keeps the memory.
        samples = std::move(decoder.output);
        if (!bDecoded)
            Utils::Log("ReadJPEGLosslessFirstOrderReadDataAsSequence() - can`t decode any jpeg");
        return bDecoded;
    }

    samples.resize(nCount);
    if (HasWords()) {
        // Copies low bytes first, so it relies on a little-endian machine. ReadRawPixelData has
        // made sure that the range holds two bytes per sample.
        std::memcpy(samples.data(), bytes.data(), nCount * 2);
        return true;
    }
    // Of a colour, the first channel.
    const size_t nStep = planarConfiguration.value_or(0) == 1 ? 1 : nSamplesPerPixel;
    // With separate planes the first channel lies in one piece and the step is 1. With three
    // interleaved channels bytes 0, 3, 6 and so on are taken.
    for (size_t i = 0; i < nCount; ++i)
        samples[i] = bytes[i * nStep];
    return true;
}

bool DicomLoader::DecodeFrame(DicomSource& source, uint32_t nFrame, std::vector<uint16_t>& samples) const
{
    // Also refuses each frame while ReadPixelData hasn't filled vFrameBytes_.
    if (nFrame >= vFrameBytes_.size() || !DecodeStoredBits(source, nFrame, samples))
        return false;

    // The bits around the stored ones may hold anything.
    const int nWidth = pixels_ == Pixels::Native && !HasWords() ? 8 : 16;
    // A missing or impossible depth is taken as the full width.
    const int nBits = nBitsStored == 0 || nBitsStored > nWidth ? nWidth : nBitsStored;
    // With 12 stored bits a highBit of 15 gives a shift of 4, and one of 11 gives 0. A missing one
    // would give -11, which the clamp makes 0. Decoded JPEG and runs aren't shifted.
    const int nShift =
        pixels_ == Pixels::Native ? std::clamp(highBit.value_or(0) + 1 - nBits, 0, nWidth - nBits) : 0;
    const auto nMask = static_cast<uint16_t>((1 << nBits) - 1);
    const auto nSign = static_cast<uint16_t>(IsSigned() ? 1 << (nBits - 1) : 0);
    // Flipping the sign bit and adding the rest maps signed values in order. For 12 bits, -1 is
    // 0xFFF, the flip gives 2047, and 30720 more make 32767. Unsigned values just gain 32768 and
    // may wrap: 40000 becomes 7232, which GetStoredValue turns back.
    const auto nOffset = static_cast<uint16_t>(32768 - nSign);
    uint16_t* pSamples = samples.data();
    const size_t nCount = samples.size();
#pragma omp simd
    for (size_t i = 0; i < nCount; ++i)
        pSamples[i] = static_cast<uint16_t>((((pSamples[i] >> nShift) & nMask) ^ nSign) + nOffset);
    return true;
}

} // namespace Kiru::Layers
