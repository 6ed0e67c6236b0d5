#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <string>
#include <vector>

namespace Kiru::Math
{
struct Matrix;
}

/// The section of the model file that holds the meshes of all jaws and teeth as one, compressed.
namespace Kiru::Geometry
{

/// An object, or what of several objects has one key: the part of the type code, and 256 for the lower jaw.
struct MeshSectionPart {
    uint32_t nKey = 0;
    std::vector<Vertex> vertices;
    std::vector<Face> faces;
    /// The number of each face among all of the section, ascending.
    std::vector<uint32_t> placesInFile;
};

/// How the face records lie in the section.
enum class MeshSectionLayout {
    FacesFirst,
    VerticesFirst,
    /// Of the oldest files: no part byte either.
    VerticesFirstWithoutPart,
};

/// Parts in ascending order of their keys; positions and smooth flags are all that the vertices and faces
/// have. False, with a line in the log, when the data is damaged.
bool ReadMeshSection(std::span<const char> payload, MeshSectionLayout layout,
                     std::vector<MeshSectionPart>& parts);

/// A mesh to be written. The placement is applied to the vertices, unless it is null.
struct MeshSectionSource {
    uint32_t nKey;
    std::span<const Vertex> vertices;
    std::span<const Face> faces;
    const Math::Matrix* pPlacement;
};

/// Faces first. False, with a line in the log, when there is too much for one section.
bool WriteMeshSection(std::span<const MeshSectionSource> sources, std::string& payload);

} // namespace Kiru::Geometry
