#pragma once

#include <string>

namespace Kiru::Layers
{

/// A text as it stands in a file with this Specific Character Set, such as "ISO_IR 144" or
/// "\ISO 2022 IR 87": the bytes may change the alphabet within the text. Without a set, or with one that
/// nobody knows, it is taken like the texts of the case files.
std::wstring DecodeDicomText(const std::string& bytes, const std::string& characterSet);

} // namespace Kiru::Layers
