#pragma once

#include <cstddef>
#include <stdexcept>
#include <string_view>

namespace Kiru::Geometry::Importers
{

enum class Fault {
    CannotRead,
    NoMemory,
    OtherFormat,
    BadHeader,
    NumberExpected,
    UnexpectedText,
    NoSuchVertex,
    EndsEarly,
    CountBeyondFile,
    SizeDoesNotFit,
    NestedTooDeeply,
    TooLarge,
    NoFaces,
    NoFaceInReach,
    InOtherFile,
    OtherShapes,
};

/// Why a file is refused. It is thrown by the readers of the formats and caught by the importer; what() is
/// for the user, in UTF-8.
class FormatError : public std::runtime_error
{
public:
    explicit FormatError(Fault fault);
    /// Counting from 1.
    static FormatError AtLine(Fault fault, size_t nLine);
    /// Counting from 0.
    static FormatError AtByte(Fault fault, size_t nByte);
    /// Of something that the file names, in UTF-8.
    static FormatError About(Fault fault, std::string_view name);

private:
    using std::runtime_error::runtime_error;
};

} // namespace Kiru::Geometry::Importers
