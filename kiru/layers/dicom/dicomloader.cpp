/*
 * Reads the header of a DICOM file into the fields of DicomLoader. WalkDicomElements hands the
 * elements to ReadTagData in the order of the file; it converts the values it knows and notes
 * where the pixel data lies. Then ReadDicomFilePrefix judges the walk and, for a whole read, goes
 * on to ReadPixelData and to DecodeFrame for each frame. The reason for a failure goes through
 * Refuse, which keeps the first one. Fields gather values and aren't reset, so one loader serves
 * one file.
 */
#include "kiru/layers/dicom/dicomloader.h"

#include "kiru/layers/dicom/dicomelements.h"
#include "kiru/layers/dicom/dicomtext.h"
#include "kiru/utils/log.h"
#include "kiru/utils/stringutils.h"

#include <QByteArray>
#include <QList>

#include <algorithm>
#include <cstdlib>
#include <utility>

namespace Kiru::Layers
{

namespace
{

// Unscoped, so that the tags can be case labels for the plain uint32_t of an element. The upper
// half is the group: 0x00280010 is element 0010 of group 0028.
enum Tag : uint32_t {
    TransferSyntaxTag = 0x00020010,
    CharacterSetTag = 0x00080005,
    StudyDateTag = 0x00080020,
    StudyTimeTag = 0x00080030,
    PatientNameTag = 0x00100010,
    BirthDateTag = 0x00100030,
    SliceThicknessTag = 0x00180050,
    SpacingBetweenSlicesTag = 0x00180088,
    DoseTag = 0x0018115E,
    SeriesUidTag = 0x0020000E,
    InstanceNumberTag = 0x00200013,
    ImagePositionTag = 0x00200032,
    ImageOrientationTag = 0x00200037,
    SamplesPerPixelTag = 0x00280002,
    PlanarConfigurationTag = 0x00280006,
    NumberOfFramesTag = 0x00280008,
    RowsTag = 0x00280010,
    ColumnsTag = 0x00280011,
    PixelSpacingTag = 0x00280030,
    BitsAllocatedTag = 0x00280100,
    BitsStoredTag = 0x00280101,
    HighBitTag = 0x00280102,
    PixelRepresentationTag = 0x00280103,
    RescaleInterceptTag = 0x00281052,
    RescaleSlopeTag = 0x00281053,
    RunPixelDataTag = 0x07A1100A,
};

/// None of the texts that are read may be nearly so long.
constexpr uint32_t LongestText = 1024;

// Reads at most LongestText bytes and ends before the first zero byte, which drops zero padding;
// padding with spaces stays. Empty when the bytes can't be had.
std::string ReadStringData(DicomSource& source, ByteRange value)
{
    const ByteSpan bytes = source.Get({value.nOffset, std::min(value.nSize, LongestText)});
    return {bytes.begin(), std::ranges::find(bytes, 0)};
}

// The low byte comes first: 0x00 0x02 gives 512. A value of fewer than two bytes gives 0, which
// for most fields means the same as a missing element.
uint16_t ReadIntegerData(DicomSource& source, ByteRange value)
{
    const ByteSpan bytes = source.Get({value.nOffset, std::min(value.nSize, 2u)});
    return bytes.size() < 2 ? 0 : static_cast<uint16_t>(bytes[0] | bytes[1] << 8);
}

// Spaces are trimmed since values may be padded with them. Text that is no single number gives 0,
// and so do infinity and NaN, so callers can calculate with the result.
float ToFloat(const std::string& text)
{
    const float fValue = QByteArray::fromStdString(text).trimmed().toFloat();
    return std::isfinite(fValue) ? fValue : 0;
}

} // namespace

bool IsSameDirection(const Math::Vector& a, const Math::Vector& b)
{
    return a.IsNear(b, 0.01);
}

// The source is closed on return. After a read of the header alone, DecodeFrame therefore needs
// another source for the same file.
bool DicomLoader::ReadDicomFilePrefix(const std::wstring& path, bool bHeaderOnly)
{
    DicomSource source(path);
    if (source.IsOpen())
        return ReadDicomFilePrefix(source, bHeaderOnly);
    Utils::Log("Can not open file '%s' for reading", StringUtils::ToUtf8(path).c_str());
    return Refuse(DicomFailure::Unreadable);
}

bool DicomLoader::ReadDicomFilePrefix(DicomSource& source, bool bHeaderOnly)
{
    const bool bWhole =
        WalkDicomElements(source, [&](const DicomElement& element) { return ReadTagData(source, element); });
    // This comes before the check of the walk: a file of another kind usually breaks the walk too,
    // and would otherwise be called damaged.
    if (!bElementFound_)
        return Refuse(DicomFailure::NotDicom);
    // The visitor may have stopped the walk with a better reason, such as BigEndian. Refuse then
    // keeps that one.
    if (!bWhole)
        return Refuse(DicomFailure::Damaged);
    if (bHeaderOnly)
        return true;

    if (!ReadPixelData(source))
        return false;
    // On failure, vFrames keeps the frames decoded so far and an entry for the failed one, so its
    // size says nothing about success.
    for (uint32_t nFrame = 0; nFrame < nNumberOfFrames; ++nFrame)
        if (!DecodeFrame(source, nFrame, vFrames.emplace_back()))
            return Refuse(GetDecodeFailure());
    return true;
}

// Later reasons are mostly consequences of the first, so they don't replace it. The result is
// false in each case, so that callers can refuse and return in one statement.
bool DicomLoader::Refuse(DicomFailure reason)
{
    if (failure == DicomFailure::None)
        failure = reason;
    return false;
}

// Stores the value of one element; false ends the walk. Elements without a case, and the character
// set, don't count as a sign that the file is DICOM.
bool DicomLoader::ReadTagData(DicomSource& source, const DicomElement& element)
{
    const auto text = [&] { return ReadStringData(source, element.value); };
    // The icon of a slice has these too, further on.
    const auto keepFirst = [&](auto& field) {
        // In a plain number 0 means "not read yet", so a later value may replace it. In an
        // optional field a 0 that was read counts: a pixelRepresentation of 0 stays, whatever an
        // icon says.
        if (!field)
            field = ReadIntegerData(source, element.value);
    };

    bool bSound = true;
    switch (element.nTag) {
    case TransferSyntaxTag:
        bSound = ReadTransferSyntax(text());
        break;
    case CharacterSetTag:
        // Items may have another one for their own texts.
        if (element.nDepth == 0)
            sCharacterSet_ = text();
        return true;
    case StudyDateTag:
        sStudyDate = text();
        break;
    case StudyTimeTag:
        sStudyTime = text();
        break;
    case PatientNameTag:
        // Uses the character set read so far, so that element must come first. It does where tags
        // ascend, as 0008,0005 lies before 0010,0010.
        sPatientName = StringUtils::ToLocal8Bit(DecodeDicomText(text(), sCharacterSet_));
        break;
    case BirthDateTag:
        sBirthDate = text();
        break;
    case SliceThicknessTag:
        fSliceThickness = ToFloat(text());
        break;
    case SpacingBetweenSlicesTag:
        fSpacingBetweenSlices = ToFloat(text());
        break;
    case DoseTag:
        sDose = text();
        break;
    case SeriesUidTag:
        sSeriesUid = text();
        break;
    case InstanceNumberTag:
        // Text without digits gives 0, while a file without the element keeps -1.
        nInstanceNumber = static_cast<int32_t>(std::strtol(text().c_str(), nullptr, 10));
        break;
    case ImagePositionTag:
        bSound = ReadImagePosition(text());
        break;
    case ImageOrientationTag:
        // An orientation nested deeper than one level in a multi-frame file counts as that of a
        // single frame. The number of frames must have been read by then.
        ReadImageOrientation(text(), element.nDepth > 1 && nNumberOfFrames > 1);
        break;
    case SamplesPerPixelTag:
        keepFirst(nSamplesPerPixel);
        break;
    case PlanarConfigurationTag:
        keepFirst(planarConfiguration);
        break;
    case NumberOfFramesTag:
        // Clamped before the cast, which would be undefined for a float out of range. A missing
        // element leaves 1, but unreadable text gives 0, which ReadPixelData refuses as NoPixels.
        nNumberOfFrames = static_cast<uint16_t>(std::clamp(ToFloat(text()), 0.0f, 65535.0f));
        break;
    case RowsTag:
        keepFirst(nRows);
        break;
    case ColumnsTag:
        keepFirst(nColumns);
        break;
    case PixelSpacingTag:
        bSound = ReadPixelSpacing(text());
        break;
    case BitsAllocatedTag:
        keepFirst(nBitsAllocated);
        break;
    case BitsStoredTag:
        keepFirst(nBitsStored);
        break;
    case HighBitTag:
        keepFirst(highBit);
        break;
    case PixelRepresentationTag:
        keepFirst(pixelRepresentation);
        break;
    case RescaleInterceptTag:
        fRescaleIntercept = ToFloat(text());
        break;
    case RescaleSlopeTag:
        fRescaleSlope = ToFloat(text());
        break;
    case PixelDataTag:
    case RunPixelDataTag:
        // Pixel data within a sequence, such as that of an icon, must not replace the image's own.
        if (element.nDepth > 0)
            break;
        if (element.bEncapsulated) {
            pixels_ = Pixels::Encapsulated;
            // The span merely refers to the fragments, so they are copied for use after the walk.
            vPixelBytes_.assign(element.fragments.begin(), element.fragments.end());
        } else {
            pixels_ = element.nTag == PixelDataTag ? Pixels::Native : Pixels::Runs;
            vPixelBytes_ = {element.value};
        }
        break;
    default:
        return true;
    }
    // Set for an unsound value too, so that the file is refused as damaged and not as NotDicom.
    bElementFound_ = true;
    return bSound;
}

// Judges by what follows the common stem: "1.2.840.10008.1.2.4.70" leaves ".4.70", which is
// JpegLossless. Compressions that can't be decoded are merely noted here and refused in
// ReadPixelData, so the header of such a file can still be read. Big endian is refused at once,
// since the walk reads little-endian files.
bool DicomLoader::ReadTransferSyntax(const std::string& uid)
{
    const std::string family = "1.2.840.10008.1.2";
    const std::string kind = uid.starts_with(family) ? uid.substr(family.size()) : "?";
    if (kind.empty() || kind == ".1") {
        encoding = kind.empty() ? Encoding::Implicit : Encoding::Explicit;
        compression = Compression::None;
    } else if (kind == ".2") {
        encoding = Encoding::BigEndian;
        Utils::Log("EXPLICIT_BIG_ENDIAN - found");
        return Refuse(DicomFailure::BigEndian);
    } else if (kind == ".4.50" || kind == ".4.51") {
        compression = Compression::JpegLossy;
    } else if (kind == ".4.57" || kind == ".4.70") {
        compression = Compression::JpegLossless;
    } else if (kind == ".4.90" || kind == ".4.91") {
        compression = Compression::Jpeg2000;
    } else if (kind == ".5") {
        compression = Compression::Rle;
    } else {
        // Compression stays None. If the pixel data then turns out to be encapsulated,
        // ReadPixelData refuses it as OtherCompression.
        Utils::Log("Not found endianism tag - set default endianism");
    }
    return true;
}

// Takes x before the first backslash, y between the first and the last, z after the last:
// "-120.5\-98\40" gives (-120.5, -98, 40).
bool DicomLoader::ReadImagePosition(const std::string& text)
{
    const size_t nFirst = text.find('\\');
    const size_t nLast = text.rfind('\\');
    // Equal with one backslash, and also with none, when both are npos. Fewer than three numbers
    // make the file count as damaged.
    if (nFirst == nLast) {
        Utils::Log("ReadImagePosition() - not found '' character");
        return false;
    }
    vImagePositions.emplace_back(ToFloat(text.substr(0, nFirst)),
                                 ToFloat(text.substr(nFirst + 1, nLast - nFirst - 1)),
                                 ToFloat(text.substr(nLast + 1)));
    return true;
}

bool DicomLoader::ReadPixelSpacing(const std::string& text)
{
    const size_t nMark = text.find('\\');
    if (nMark == std::string::npos) {
        Utils::Log("ReadPixelSpacing() - not found '' character");
        return false;
    }
    // With nothing behind the backslash the spacing stays as it was, and the file is still
    // accepted.
    if (nMark + 1 < text.size())
        pixelSpacing = {ToFloat(text.substr(0, nMark)), ToFloat(text.substr(nMark + 1))};
    return true;
}

// Text without exactly six values is ignored. "1\0\0\0\1\0" gives the row direction (1, 0, 0) and
// the column direction (0, 1, 0).
void DicomLoader::ReadImageOrientation(const std::string& text, bool bOfFrame)
{
    const QList<QByteArray> values = QByteArray::fromStdString(text).split('\\');
    if (values.size() != 6)
        return;
    const auto get = [&](int i) { return ToFloat(values[i].toStdString()); };
    const Math::Vector vRow(get(0), get(1), get(2));
    const Math::Vector vColumn(get(3), get(4), get(5));
    // The first frame has no other to be compared with; exchange notes it and skips the test.
    // Later frames are compared with the orientation read last, and one difference sets
    // bMixedDirections for good.
    if (bOfFrame && std::exchange(bFrameDirectionFound_, true))
        bMixedDirections |=
            !IsSameDirection(vRow, vRowDirection) || !IsSameDirection(vColumn, vColumnDirection);
    vRowDirection = vRow;
    vColumnDirection = vColumn;
}

Math::Point DicomLoader::GetImagePosition(uint32_t nIndex) const
{
    return nIndex < vImagePositions.size() ? vImagePositions[nIndex] : Math::Point();
}

// Without a comma, find gives npos and the whole name is returned; GetLastName is then empty.
// "A,B,C" is divided into "A" and "B,C".
std::string DicomLoader::GetFirstName() const
{
    return sPatientName.substr(0, sPatientName.find(','));
}

std::string DicomLoader::GetLastName() const
{
    const size_t nComma = sPatientName.find(',');
    return nComma == std::string::npos ? std::string() : sPatientName.substr(nComma + 1);
}

} // namespace Kiru::Layers
