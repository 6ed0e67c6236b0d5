/*
 * Builds a volume of 16-bit layers from DICOM files and hands it to the container once every step
 * has worked. SeriesLoad runs the steps in a fixed order: it lists the files, reads the chosen one
 * as the reference, picks those that match it, orders their frames along the slice normal, creates
 * the layers, and then decodes and places the frames. Later steps rely on members that earlier
 * ones have set. Work on headers, layers and frames goes through ForBlocks, with atomics for
 * progress and failure. A step that fails leaves its reason in the outcome of the loader and ends
 * the run.
 */
#include "kiru/layers/dicom/layercontainerdicomloader.h"

#include "kiru/layers/dicom/dicomloader.h"
#include "kiru/layers/dicom/sliceplacement.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/progress.h"
#include "kiru/utils/stringutils.h"

#include <algorithm>
#include <atomic>
#include <list>
#include <thread>
#include <utility>

namespace Kiru::Layers
{

namespace
{

using StringUtils::ToUtf8;

// Pixel spacings below this are refused, and slice distances must exceed it to count as given.
constexpr float NoDistance = 1e-6f;
/// Of the progress.
constexpr int HeaderShare = 100;
constexpr int AllShares = 1000;

// Frames keep pointers to these, so files_ must not grow once ChooseFiles has begun to collect
// frames.
struct File {
    std::wstring path;
    DicomLoader record;
    bool bHeaderRead = false;
};

struct Frame {
    const File* pFile = nullptr;
    uint32_t nIndex = 0;
};

/// Counts for all threads; the one that made it tells the progress, which serves only one.
class SharedProgress
{
public:
    SharedProgress(Utils::Progress* pProgress, int nFrom, int nTo, size_t nItems)
        : pProgress_(pProgress), nFrom_(nFrom), nTo_(nTo), nItems_(nItems)
    {
    }
    // Each call gets its own count, whichever thread makes it. What the other threads have done
    // becomes visible when the owner next finishes an item.
    void Increase()
    {
        const size_t nDone = ++nDone_;
        // With shares from 100 to 1000 and 200 items, the 50th gives 100 + 50 * 900 / 200 = 325.
        if (pProgress_ && std::this_thread::get_id() == owner_)
            pProgress_->SetValue(nFrom_ + static_cast<int>(nDone * (nTo_ - nFrom_) / nItems_));
    }

private:
    Utils::Progress* pProgress_;
    int nFrom_;
    int nTo_;
    size_t nItems_;
    std::atomic<size_t> nDone_ = 0;
    std::thread::id owner_ = std::this_thread::get_id();
};

void ReadHeader(File& file)
{
    DicomSource source(file.path);
    file.bHeaderRead = source.IsOpen() ? file.record.ReadDicomFilePrefix(source, true)
                                       : file.record.ReadDicomFilePrefix(file.path, true);
    if (file.bHeaderRead)
        file.record.ReadPixelData(source);
}

/// To the value that the file means, plus 32768.
void Rescale(const DicomLoader& record, std::span<uint16_t> samples)
{
    // A slope close to 0 would flatten the whole picture to one value, so it counts as 1.
    const double dSlope = std::abs(record.fRescaleSlope) < 0.0001 ? 1.0 : record.fRescaleSlope;
    const double dShift = record.fRescaleIntercept + 32768.0;
    // Any slope other than 1 is worked out in double, and so is an intercept so large that it
    // might not fit an int. With slope 2 and intercept -1000, a stored 500 becomes 1000 + 31768 =
    // 32768, which stands for the value 0.
    if (dSlope != 1 || std::abs(dShift) > 1e6) {
        for (uint16_t& nSample : samples)
            nSample = static_cast<uint16_t>(
                std::clamp(record.GetStoredValue(nSample) * dSlope + dShift, 0.0, 65535.0));
        return;
    }
    const int nFlip = record.IsSigned() ? 0 : 0x8000;
    const int nShift = static_cast<int>(std::floor(dShift)) - (record.IsSigned() ? 32768 : 0);
    uint16_t* pSamples = samples.data();
    const size_t nCount = samples.size();
#pragma omp simd
    for (size_t i = 0; i < nCount; ++i) {
        const int nValue = (pSamples[i] ^ nFlip) + nShift;
        pSamples[i] = static_cast<uint16_t>(nValue < 0 ? 0 : nValue > 65535 ? 65535 : nValue);
    }
}

/// The digits in the places of the pattern's '#'; nothing when there are more or fewer.
std::string Punctuate(const std::string& digits, std::string pattern)
{
    // "20240131" in "####.##.##" becomes "2024.01.31". A time that has only four digits, or a
    // fraction behind its seconds, doesn't fit "##:##:##" and comes out empty.
    if (std::cmp_not_equal(std::ranges::count(pattern, '#'), digits.size()))
        return {};
    auto next = digits.begin();
    for (char& character : pattern)
        if (character == '#')
            character = *next++;
    return pattern;
}

void SetPatientData(LayerContainer& container, const DicomLoader& record)
{
    container.SetFirstName(record.GetFirstName());
    container.SetLastName(record.GetLastName());
    container.SetBirthDate(Punctuate(record.sBirthDate, "####.##.##"));
    container.sStudyTime = Punctuate(record.sStudyTime, "##:##:##");
    container.sStudyDate = Punctuate(record.sStudyDate, "####.##.##");
    container.sDose = record.sDose;
}

// Good for one Run, because ListFiles adds to files_ without clearing it first. Execute makes a
// new one each time.
class SeriesLoad
{
public:
    explicit SeriesLoad(LayerContainerDICOMLoader& loader) : loader_(loader) {}

    bool Run(LayerContainer& volume)
    {
        ListFiles();
        if (!GetStudyInformation() || !ChooseFiles() || !OrderFrames())
            return false;
        // OrderFrames must have succeeded by now: it sets the calculated distance that is used
        // here and the size of the layout that CreateLayers asks for.
        SetVoxelSize(volume);
        if (!CreateLayers(volume) || !CopyFramesToLayers(volume))
            return false;

        // The first frame in the final order supplies these, which need not be from the file that
        // was chosen.
        SetPatientData(volume, frames_.front().pFile->record);
        const File* pLast = nullptr;
        // Frames of one file that follow each other add its path once, so a single file of 100
        // frames gives one source file.
        for (const Frame& frame : frames_)
            if (std::exchange(pLast, frame.pFile) != frame.pFile)
                volume.AddSourceFile(frame.pFile->path);
        // Counts unreadable files and those of another series or size, as well as single slices
        // that gave way to a file of several frames.
        loader_.outcome.nFilesPassedOver = static_cast<uint32_t>(files_.size() - volume.vSourceFiles.size());
        return true;
    }

private:
    // Returns false so that a step can note its failure and leave in one statement.
    bool Refuse(DicomFailure failure, const File* pFile = nullptr)
    {
        loader_.outcome.failure = failure;
        if (pFile)
            loader_.outcome.wsFailedFile = pFile->path;
        return false;
    }

    /// The one that was chosen comes first.
    void ListFiles()
    {
        files_.emplace_back().path = loader_.wsPath;
        if (loader_.bOneFile) {
            Utils::Log("Loading DICOM file: %s", ToUtf8(loader_.wsPath).c_str());
            return;
        }
        const std::wstring folder = Utils::GetDirectory(loader_.wsPath);
        std::list<std::wstring> names;
        Utils::ListDirectory(names, folder.empty() ? L"." : folder, L"*", true, false);
        Utils::Log("Loading DICOM files from path: %s [files: %d]", ToUtf8(folder).c_str(),
                   static_cast<int>(names.size()));
        // The chosen file heads the list already, so it is left out here and doesn't enter the
        // volume twice.
        for (const std::wstring& name : names)
            if (folder + name != loader_.wsPath)
                files_.emplace_back().path = folder + name;
    }

    const DicomLoader& GetReference() const { return files_.front().record; }

    bool GetStudyInformation()
    {
        File& file = files_.front();
        ReadHeader(file);
        if (file.record.failure != DicomFailure::None) {
            Utils::Log("LayerContainerDICOMLoader::GetStudyInformation upsopported DICOM type");
            return Refuse(file.record.failure, &file);
        }
        // LiesLikeReference divides by these spacings, so a reference whose spacing is practically
        // 0 must not get past this point.
        if (std::ranges::min(file.record.pixelSpacing) < NoDistance ||
            !layout_.SetDirections(file.record.vRowDirection, file.record.vColumnDirection)) {
            Utils::Log("LayerContainerDICOMLoader::GetStudyInformation no voxel resolution");
            return Refuse(DicomFailure::NoGeometry, &file);
        }
        vNormal_ = file.record.vRowDirection.Cross(file.record.vColumnDirection);
        return true;
    }

    // When the reference has no series UID, equal numbers of columns and rows are enough.
    bool IsOfSeries(const DicomLoader& record) const
    {
        const DicomLoader& reference = GetReference();
        return (reference.sSeriesUid.empty() || record.sSeriesUid == reference.sSeriesUid) &&
               record.nColumns == reference.nColumns && record.nRows == reference.nRows;
    }

    void LogPassedOver(const File& file) const
    {
        if (!file.bHeaderRead) {
            Utils::Log("LayerContainerDICOMLoader::Execute Error during loading %s file",
                       ToUtf8(file.path).c_str());
            return;
        }
        const DicomLoader& reference = GetReference();
        Utils::Log("Can not add dicom [%s]", ToUtf8(file.path).c_str());
        Utils::Log("Required ID %s and it is: %s", reference.sSeriesUid.c_str(),
                   file.record.sSeriesUid.c_str());
        Utils::Log("Required columns %d and it is: %d", reference.nColumns, file.record.nColumns);
        Utils::Log("Required rows %d and it is: %d", reference.nRows, file.record.nRows);
    }

    // Spacings may differ by up to about 1 percent from the reference: 0.504 against 0.500 passes,
    // 0.510 doesn't. The directions must agree as well, since all frames are placed through one
    // layout.
    bool LiesLikeReference(const DicomLoader& record) const
    {
        const DicomLoader& reference = GetReference();
        for (size_t i = 0; i < 2; ++i)
            if (std::abs(record.pixelSpacing[i] / reference.pixelSpacing[i] - 1) > 0.01f)
                return false;
        return !record.bMixedDirections && IsSameDirection(record.vRowDirection, reference.vRowDirection) &&
               IsSameDirection(record.vColumnDirection, reference.vColumnDirection);
    }

    bool ChooseFiles()
    {
        // A reference with several frames makes the volume alone, so the other headers are read
        // only when it has one. The reference itself has been read already, hence files_[i + 1].
        if (GetReference().nNumberOfFrames == 1) {
            SharedProgress progress(loader_.pProgress, 0, HeaderShare, files_.size());
            Utils::ForBlocks(files_.size() - 1, 1, [&](size_t i, size_t) {
                ReadHeader(files_[i + 1]);
                progress.Increase();
            });
        }
        for (const File& file : files_) {
            // This test comes first on purpose: a file that doesn't match is merely passed over,
            // while a broken or differently turned file of the series ends the load instead of
            // leaving a gap in the volume.
            if (!IsOfSeries(file.record)) {
                LogPassedOver(file);
                continue;
            }
            if (file.record.failure != DicomFailure::None) {
                Utils::Log("LayerContainerDICOMLoader::Execute Error during loading %s file (2)",
                           ToUtf8(file.path).c_str());
                return Refuse(file.record.failure, &file);
            }
            if (!LiesLikeReference(file.record))
                return Refuse(DicomFailure::MixedDirections, &file);
            // A file of several frames is a volume by itself.
            const bool bVolume = file.record.nNumberOfFrames > 1;
            // Drops the slices collected so far, so that they aren't mixed with the frames of this
            // file.
            if (bVolume)
                frames_.clear();
            for (uint32_t nFrame = 0; nFrame < file.record.nNumberOfFrames; ++nFrame)
                frames_.push_back({&file, nFrame});
            if (bVolume)
                break;
        }
        return true;
    }

    // Gives OrderSlices a position and a number for the frame. The position comes from the best
    // source that the file has: one for each frame, else the step between the first two, else none
    // at all.
    SlicePlace GetPlace(const Frame& frame) const
    {
        const DicomLoader& record = frame.pFile->record;
        if (record.nNumberOfFrames == 1)
            return {record.GetImagePosition(0), record.nInstanceNumber};

        const auto nFrame = static_cast<int32_t>(frame.nIndex);
        // There may be more positions than frames: with 11 for 10 frames, frame 0 takes position 1
        // and frame 9 takes position 10.
        const uint32_t nPositions = record.GetImagePositionCount();
        // Those of the frames come after any that is meant for the whole file.
        if (nPositions >= record.nNumberOfFrames)
            return {record.GetImagePosition(nPositions - record.nNumberOfFrames + frame.nIndex), nFrame};
        // The first step is carried on for all frames: positions (0, 0, 0) and (0, 0, 2) put frame
        // 5 at (0, 0, 10). The place is measured from zero and not from the first position.
        if (nPositions >= 2)
            return {(record.GetImagePosition(1) - record.GetImagePosition(0)) * static_cast<float>(nFrame),
                    nFrame};
        if (nFrame == 0)
            Utils::Log("No image position information - reversing layers");
        // Such files mostly begin at the top of the head.
        const bool bAxial = layout_.GetVolumeAxis(StackLayout::AlongNormal) == 2;
        return {{}, bAxial && layout_.IsReversed(StackLayout::AlongNormal) ? -nFrame : nFrame};
    }

    bool OrderFrames()
    {
        std::vector<SlicePlace> places;
        for (const Frame& frame : frames_)
            places.push_back(GetPlace(frame));
        SliceOrder order;
        // The order refers to frames_ by index, so frames_ must stay unchanged until the ordered
        // copy below is complete.
        if (!OrderSlices(places, vNormal_, order)) {
            Utils::Log("LayerContainerDICOMLoader::Execute the slices are not evenly spaced");
            return Refuse(DicomFailure::UnevenSteps);
        }
        std::vector<Frame> ordered;
        for (const size_t i : order.vIndices)
            ordered.push_back(frames_[i]);
        frames_ = std::move(ordered);
        // The cap keeps the conversion to float within range however far apart the slices are.
        fCalculatedDistance_ = static_cast<float>(std::min(order.dDistance, 1e6));
        // A single frame has no order that could be guessed, so it doesn't raise the flag.
        loader_.outcome.bOrderGuessed = frames_.size() > 1 && order.dDistance == 0;
        layout_.SetSize(GetReference().nColumns, GetReference().nRows, static_cast<uint32_t>(frames_.size()));
        return true;
    }

    float GetSliceDistance() const
    {
        // The first usable distance wins. The one calculated from positions describes the slices
        // as they were really ordered, so the values written in the header serve only when it is
        // missing. The result is 0 when none is usable.
        const std::pair<float, const char*> distances[] = {
            {fCalculatedDistance_, "Used calculated distanse between slices"},
            {GetReference().fSliceThickness, "Used slice thickness"},
            {GetReference().fSpacingBetweenSlices, "Used space between slices"}};
        for (const auto& [fDistance, message] : distances) {
            if (fDistance > NoDistance) {
                Utils::Log("%s", message);
                return fDistance;
            }
        }
        return 0;
    }

    void SetVoxelSize(LayerContainer& volume) const
    {
        const DicomLoader& reference = GetReference();
        // The pixel spacing names the step between rows first and between columns second. Columns
        // follow each other along a row, so the second value belongs to the first axis.
        const auto [x, y, z] = layout_.ToVolume<float>(
            {reference.pixelSpacing[1], reference.pixelSpacing[0], GetSliceDistance()});
        volume.SetVoxelSize(x, y, z);

        char axis = 'X';
        for (const Math::Vector& v : {reference.vRowDirection, reference.vColumnDirection, vNormal_})
            Utils::Log("Orientation %c %.2f %.2f %.2f", axis++, v.x, v.y, v.z);
        Utils::Log("Slice thickness: %.2f, distanse between: %.2f, distance calculated %.2f",
                   reference.fSliceThickness, reference.fSpacingBetweenSlices, fCalculatedDistance_);
        Utils::Log("Voxel size %.2f x %.2f x %.2f", x, y, z);
    }

    bool CreateLayers(LayerContainer& volume)
    {
        // This is the size after the axes have been turned to those of the volume, so the number
        // of layers can differ from the number of frames.
        const std::array size = layout_.GetVolumeSize();
        for (uint32_t z = 0; z < size[2]; ++z)
            volume.AddLayer();
        std::atomic<bool> bFailed = false;
        // All layers have been added by now, so the blocks only resize layers of their own and
        // don't change the list.
        Utils::ForBlocks(size[2], 4, [&](size_t nBegin, size_t nEnd) {
            for (size_t z = nBegin; z < nEnd && !bFailed; ++z)
                if (!volume.GetLayer(static_cast<int>(z))->Resize(size[0], size[1], 16))
                    bFailed = true;
        });
        if (bFailed)
            Utils::Log("LayerContainerDICOMLoader::Execute Create layer data error");
        return !bFailed || Refuse(DicomFailure::Memory);
    }

    bool CopyFramesToLayers(LayerContainer& volume)
    {
        // Must follow CreateLayers, which gives the layers the memory that the frames are written
        // to.
        const std::vector<uint16_t*> slices = volume.GetSliceSamples();
        SharedProgress progress(loader_.pProgress, HeaderShare, AllShares, frames_.size());
        std::atomic<const File*> pFailed = nullptr;
        // Frames that stand side by side in x share their cache lines.
        const size_t nBlock = layout_.GetVolumeAxis(StackLayout::AlongNormal) == 0 ? 32 : 5;
        // In the x case, 32 neighbouring samples of two bytes fill 64 bytes, a common cache line,
        // which keeps threads from writing to the same line too often.
        Utils::ForBlocks(frames_.size(), nBlock, [&](size_t nBegin, size_t nEnd) {
            // One buffer serves all frames of a block, and no other block touches it.
            std::vector<uint16_t> samples;
            for (size_t nPlace = nBegin; nPlace < nEnd && !pFailed; ++nPlace) {
                const File& file = *frames_[nPlace].pFile;
                DicomSource source(file.path);
                if (!file.record.DecodeFrame(source, frames_[nPlace].nIndex, samples)) {
                    // The other blocks see this before their next frame and stop. If several fail
                    // at once, the last one stored is reported.
                    pFailed = &file;
                    return;
                }
                Rescale(file.record, samples);
                layout_.PlaceFrame(samples, static_cast<uint32_t>(nPlace), slices);
                progress.Increase();
            }
        });
        const File* pFile = pFailed;
        if (pFile)
            Utils::Log("LayerContainerDICOMLoader::Execute Error inside file %s",
                       ToUtf8(pFile->path).c_str());
        return !pFile || Refuse(pFile->record.GetDecodeFailure(), pFile);
    }

    LayerContainerDICOMLoader& loader_;
    std::vector<File> files_;
    /// In the end, along the normal.
    std::vector<Frame> frames_;
    StackLayout layout_;
    Math::Vector vNormal_;
    float fCalculatedDistance_ = 0;
};

} // namespace

bool LayerContainerDICOMLoader::Execute(LayerContainer& container)
{
    // The outcome of an earlier run must not show through, as a successful run doesn't set every
    // field.
    outcome = {};
    const Utils::ProgressGuard guard(pProgress, AllShares);
    if (pProgress)
        pProgress->SetRange(0, AllShares);
    try {
        LayerContainer volume;
        if (!SeriesLoad(*this).Run(volume))
            return false;
        // The only step that touches the container of the caller, taken when nothing in the load
        // can fail any more.
        container.TakeVolume(volume);
    } catch (const std::bad_alloc&) {
        // Memory can also run out outside CreateLayers, for instance in the lists of files and
        // frames, and is then reported with the same failure.
        Utils::Log("LayerContainerDICOMLoader::Execute Memory error");
        outcome.failure = DicomFailure::Memory;
        return false;
    }
    Utils::Log("Loading DICOM(s) finished");
    return true;
}

} // namespace Kiru::Layers
