/*
 * Turns a Fault into a sentence in the user's language and makes it the what() of a FormatError,
 * alone or behind a line, a byte or a name. The text is fixed when the error is made, so a later
 * change of language doesn't reach it. The constructor and the three factories share Describe, so
 * a fault reads the same wherever it is found.
 */
#include "kiru/geometry/files/importers/formaterror.h"

#include <QCoreApplication>

namespace Kiru::Geometry::Importers
{

namespace
{

QString Describe(Fault fault)
{
    // Without a default, a compiler that checks enums can point at a Fault that was added without
    // a text.
    switch (fault) {
    case Fault::CannotRead:
        return QCoreApplication::translate("Importer", "The file can't be read.");
    case Fault::NoMemory:
        return QCoreApplication::translate("Importer", "There is not enough memory for this model.");
    case Fault::OtherFormat:
        return QCoreApplication::translate("Importer", "The file is not of the format that its name says.");
    case Fault::BadHeader:
        return QCoreApplication::translate("Importer", "The header can't be understood.");
    case Fault::NumberExpected:
        return QCoreApplication::translate("Importer", "A number is missing or badly written.");
    case Fault::UnexpectedText:
        return QCoreApplication::translate("Importer", "This doesn't belong here.");
    case Fault::NoSuchVertex:
        return QCoreApplication::translate("Importer", "A face names a vertex that the file doesn't have.");
    case Fault::EndsEarly:
        return QCoreApplication::translate("Importer", "The file ends too early.");
    case Fault::CountBeyondFile:
        return QCoreApplication::translate("Importer", "The header promises more than the file holds.");
    case Fault::SizeDoesNotFit:
        return QCoreApplication::translate("Importer",
                                           "The number of triangles doesn't fit the size of the file.");
    case Fault::NestedTooDeeply:
        return QCoreApplication::translate("Importer", "The groups are nested too deeply.");
    case Fault::TooLarge:
        return QCoreApplication::translate("Importer", "The model has too many triangles.");
    case Fault::NoFaces:
        return QCoreApplication::translate("Importer", "The file holds no triangles.");
    case Fault::NoFaceInReach:
        return QCoreApplication::translate("Importer", "No triangle of the file has usable coordinates.");
    case Fault::InOtherFile:
        return QCoreApplication::translate("Importer", "The model, or a part of it, is in this other file.");
    case Fault::OtherShapes:
        return QCoreApplication::translate(
            "Importer", "Boxes, extrusions and the like are left out: only meshes are read.");
    }
    // Reached only by a value outside the cases above, whose description is then empty.
    return {};
}

} // namespace

FormatError::FormatError(Fault fault) : std::runtime_error(Describe(fault).toStdString()) {}

FormatError FormatError::AtLine(Fault fault, size_t nLine)
{
    return FormatError(
        QCoreApplication::translate("Importer", "Line %1: %2").arg(nLine).arg(Describe(fault)).toStdString());
}

FormatError FormatError::AtByte(Fault fault, size_t nByte)
{
    return FormatError(
        QCoreApplication::translate("Importer", "Byte %1: %2").arg(nByte).arg(Describe(fault)).toStdString());
}

FormatError FormatError::About(Fault fault, std::string_view name)
{
    // Joined as UTF-8 and not with arg(), so a marker such as %1 inside the name stays as it is.
    return FormatError(std::string(name) + ": " + Describe(fault).toStdString());
}

} // namespace Kiru::Geometry::Importers
