#pragma once

#include "kiru/layers/dicom/dicomfailure.h"
#include "kiru/layers/dicom/dicomsource.h"
#include "kiru/math/points.h"

#include <array>
#include <optional>

namespace Kiru::Layers
{

struct DicomElement;

/// What one DICOM file says about its slices. A record is read once.
class DicomLoader
{
public:
    /// The header alone notes where the frames lie, for DecodeFrame; a whole read fills the frames too.
    bool ReadDicomFilePrefix(const std::wstring& path, bool bHeaderOnly);
    bool ReadDicomFilePrefix(DicomSource& source, bool bHeaderOnly);

    // dicomloader_pixels.cpp
    /// After the header: whether its frames are of a kind that can be decoded, and can lie in the file.
    bool ReadPixelData(DicomSource& source);
    /// After ReadPixelData. Rows × Columns samples; any number of threads may ask, each with its own source.
    bool DecodeFrame(DicomSource& source, uint32_t nFrame, std::vector<uint16_t>& samples) const;
    /// Of a frame that DecodeFrame refuses.
    DicomFailure GetDecodeFailure() const;
    /// A sample is the stored value plus 32768, modulo 65536.
    int GetStoredValue(uint16_t nSample) const { return IsSigned() ? nSample - 32768 : nSample ^ 0x8000; }
    bool IsSigned() const;

    uint32_t GetImagePositionCount() const { return static_cast<uint32_t>(vImagePositions.size()); }
    /// 0 for a position that isn't there.
    float GetImagePositionX(uint32_t nIndex) const { return GetImagePosition(nIndex).x; }
    float GetImagePositionY(uint32_t nIndex) const { return GetImagePosition(nIndex).y; }
    float GetImagePositionZ(uint32_t nIndex) const { return GetImagePosition(nIndex).z; }
    Math::Point GetImagePosition(uint32_t nIndex) const;
    /// The patient's name before and after its first comma.
    std::string GetFirstName() const;
    std::string GetLastName() const;

    enum class Encoding { Implicit, Explicit, BigEndian };
    enum class Compression { None, JpegLossless, JpegLossy, Jpeg2000, Rle };

    DicomFailure failure = DicomFailure::None;
    std::vector<std::vector<uint16_t>> vFrames;
    /// All that the file has, in its order. x to the patient's left, y to the back, z up.
    std::vector<Math::Point> vImagePositions;
    /// As case files hold texts.
    std::string sPatientName;
    std::string sBirthDate;
    float fSliceThickness = 0;
    float fSpacingBetweenSlices = 0;
    /// Between rows, then between columns.
    std::array<float, 2> pixelSpacing{};
    float fRescaleSlope = 1;
    float fRescaleIntercept = 0;
    uint16_t nRows = 0;
    uint16_t nColumns = 0;
    uint16_t nBitsAllocated = 0;
    uint16_t nBitsStored = 0;
    /// Where the stored bits end; without it, they begin at the lowest one.
    std::optional<uint16_t> highBit;
    uint16_t nNumberOfFrames = 1;
    uint16_t nSamplesPerPixel = 0;
    std::optional<uint16_t> pixelRepresentation;
    std::optional<uint16_t> planarConfiguration;
    int32_t nInstanceNumber = -1;
    Encoding encoding = Encoding::Explicit;
    Compression compression = Compression::None;
    std::string sSeriesUid;
    /// Along a row, and down a column.
    Math::Vector vRowDirection;
    Math::Vector vColumnDirection;
    /// The frames of the file differ in them.
    bool bMixedDirections = false;
    std::string sStudyTime;
    std::string sStudyDate;
    std::string sDose;

private:
    bool ReadTagData(DicomSource& source, const DicomElement& element);
    bool ReadTransferSyntax(const std::string& uid);
    bool ReadImagePosition(const std::string& text);
    bool ReadPixelSpacing(const std::string& text);
    void ReadImageOrientation(const std::string& text, bool bOfFrame);
    bool Refuse(DicomFailure reason);

    bool ReadRawPixelData();
    bool ReadRLECompressedPixelData();
    bool ReadJPEGLosslessFirstOrderReadDataAsSequence(DicomSource& source);
    void DivideBufferOnFrames(uint32_t nFrameSize);
    bool DecodeStoredBits(DicomSource& source, uint32_t nFrame, std::vector<uint16_t>& samples) const;
    bool HasWords() const;
    size_t GetSampleCount() const { return size_t{nRows} * nColumns; }

    enum class Pixels { None, Native, Encapsulated, Runs };

    std::string sCharacterSet_;
    bool bElementFound_ = false;
    bool bFrameDirectionFound_ = false;
    Pixels pixels_ = Pixels::None;
    /// The value of the pixel data, or its fragments.
    std::vector<ByteRange> vPixelBytes_;
    std::vector<std::vector<ByteRange>> vFrameBytes_;
};

/// Of the directions of two slices, as exactly as scanners write them.
bool IsSameDirection(const Math::Vector& a, const Math::Vector& b);

} // namespace Kiru::Layers
