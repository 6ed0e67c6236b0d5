#pragma once

#include "kiru/utils/ref.h"

#include <memory>
#include <string>
#include <vector>

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Studies
{
struct ImportSettings;
}

namespace Kiru::Geometry
{

class Geometry;
class GeometryObject;

namespace Importers
{

/// Reads the meshes of one file of some format.
class Importer
{
public:
    virtual ~Importer() = default;

    /// Adds new objects with their arrays, normals and boxes. False, with the reason in the log and where the
    /// settings want it, when there is nothing to be had.
    virtual bool Import(std::vector<Utils::Ref<GeometryObject>>& objects) = 0;
};

/// By its extension: STL, binary or text, OBJ, PLY and VRML.
bool CanImport(const std::wstring& path);
/// The importer for the file's extension, or null for one that can't be read. All that a file holds becomes
/// one object.
std::unique_ptr<Importer> CreateImporter(const std::wstring& path, Utils::Progress* pHost,
                                         Geometry* pDocument, const Studies::ImportSettings& settings);

/// Reads binary STL, whatever the file is called.
std::unique_ptr<Importer> CreateStlImporter(const std::wstring& path, Utils::Progress* pHost,
                                            Geometry* pDocument, const Studies::ImportSettings& settings);

} // namespace Importers
} // namespace Kiru::Geometry
