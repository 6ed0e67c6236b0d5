/*
 * Turns the reason for a refusal into one sentence for the user. GetText picks an English literal,
 * which QT_TRANSLATE_NOOP merely marks for the translation tools, and DescribeFailure looks up its
 * translation at the time of the call. Both steps share the context "Dicom": a literal marked
 * under another one would not be found and would appear in English.
 */
#include "kiru/layers/dicom/dicomfailure.h"

#include <QCoreApplication>

namespace Kiru::Layers
{

namespace
{

// Gives the untranslated literal. It lives as long as the program, so the bare pointer may be
// handed on.
const char* GetText(DicomFailure failure)
{
    // There is no default, so that a compiler can warn when a new DicomFailure has no case here.
    // Such a value would leave the switch as None does and get the text below it.
    switch (failure) {
    case DicomFailure::None:
        break;
    case DicomFailure::Unreadable:
        return QT_TRANSLATE_NOOP("Dicom", "The file can't be opened.");
    case DicomFailure::NotDicom:
        return QT_TRANSLATE_NOOP("Dicom", "The file is no scan, no case and no DICOM file.");
    case DicomFailure::Damaged:
        return QT_TRANSLATE_NOOP("Dicom", "The DICOM file is damaged or incomplete.");
    case DicomFailure::BigEndian:
        return QT_TRANSLATE_NOOP("Dicom", "The file is big endian. Export the series as little endian.");
    case DicomFailure::RleLossless:
        return QT_TRANSLATE_NOOP("Dicom", "The file is compressed with RLE. Export the series uncompressed.");
    case DicomFailure::LossyJpeg:
        return QT_TRANSLATE_NOOP("Dicom",
                                 "The file is compressed with lossy JPEG. Export the series uncompressed.");
    case DicomFailure::Jpeg2000:
        return QT_TRANSLATE_NOOP("Dicom",
                                 "The file is compressed with JPEG 2000. Export the series uncompressed.");
    case DicomFailure::OtherCompression:
        return QT_TRANSLATE_NOOP("Dicom", "The compression is unknown. Export the series uncompressed.");
    case DicomFailure::OtherPixels:
        return QT_TRANSLATE_NOOP("Dicom", "The pixels are of a kind that can't be read.");
    case DicomFailure::NoPixels:
        return QT_TRANSLATE_NOOP("Dicom", "The file holds no slice.");
    case DicomFailure::NoGeometry:
        return QT_TRANSLATE_NOOP("Dicom", "The file doesn't say how large its pixels are and how they lie.");
    case DicomFailure::MixedDirections:
        return QT_TRANSLATE_NOOP("Dicom", "The slices differ in direction or in the size of their pixels.");
    case DicomFailure::UnevenSteps:
        return QT_TRANSLATE_NOOP("Dicom", "The slices aren't evenly spaced: some are missing or doubled.");
    case DicomFailure::Memory:
        return QT_TRANSLATE_NOOP("Dicom", "There isn't enough memory for the volume.");
    }
    return "";
}

} // namespace

std::wstring DescribeFailure(DicomFailure failure)
{
    return QCoreApplication::translate("Dicom", GetText(failure)).toStdWString();
}

} // namespace Kiru::Layers
