#pragma once

#include <span>
#include <string>
#include <vector>

namespace Kiru::Geometry
{

/// A file that travels with a case model. Its name is text and nothing more: no file is ever opened or made
/// by it.
class AttachedFile
{
public:
    /// Zeros, so many. False, with no data and the old name, for a negative size or without memory.
    bool Allocate(int nSize, const std::wstring& newName);
    /// Both case formats hold the complement of each byte.
    void InvertBytes();
    /// From the bytes as a case file holds them.
    bool SetStoredBytes(std::span<const char> stored, const std::wstring& newName);

    std::wstring name;
    std::vector<char> data;
};

/// Two texts and bytes that only the study file knows, and holds as they are.
struct GeometryAttachementFile {
    std::wstring firstText;
    std::wstring secondText;
    std::string data;
};

} // namespace Kiru::Geometry
