#pragma once

#include "kiru/math/meshrecords.h"

#include <list>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// In square millimetres. A larger hole wants new vertices in its filling.
inline constexpr double LargestHole = 300;

/// Makes a clean surface of what a scanner delivers: every edge has one face or two opposed ones, and every
/// vertex one fan of them. Vertices at one place become one. Faces go that are there twice, lie at a crowded
/// edge or hang by a vertex where they can't be sewn on, and so do crumbs, which have less than a fiftieth of
/// the largest part's area, unless they are to stay. Then the holes are filled, as round as the surface is
/// beside them, but for those that are far larger than a tooth and, of an open scan, the longest border of
/// each part.
///
/// No vertex moves. Texture coordinates, where there are some, follow their faces; normals are left to the
/// caller. False when there was nothing to mend, and all is as it was.
bool MendSurface(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                 std::vector<FaceTexCoords>* pTexCoords = nullptr, bool bDropCrumbs = true);

enum class SolidState { Whole, Mended, Broken };

/// The same for what is meant to be closed, such as the result of a cut: no hole is left but a large one,
/// with which it is broken. Crumbs and bubbles go where that is asked for.
SolidState MendSolid(std::vector<Vertex>& vertices, std::vector<Face>& faces, bool bDropCrumbs,
                     std::vector<FaceTexCoords>* pTexCoords = nullptr, double fLargestHole = LargestHole);

/// Two opposed faces meet at every edge, and they run clockwise seen from outside. Vertices at one place
/// count as one, as they do for whoever reads the mesh from an STL file.
bool IsSolid(std::span<const Vertex> vertices, std::span<const Face> faces);
/// A solid in which MendSolid would find nothing but crumbs: each vertex has a place of its own, and one fan.
bool IsCleanSolid(std::span<const Vertex> vertices, std::span<const Face> faces);
/// Not far larger than a tooth, however long its border is. It has a vertex at least.
bool IsSmallHole(std::span<const Vertex> vertices, const std::list<uint32_t>& hole,
                 double fLargest = LargestHole);
/// It has parts that count as crumbs.
bool HasCrumbs(std::span<const Vertex> vertices, std::span<const Face> faces);
struct Extent {
    double area = 0;
    /// As GetVolume.
    double volume = 0;
    /// The sum of all normals, in square millimetres; none for a closed surface.
    Math::PointD opening;
};
Extent MeasureExtent(std::span<const Vertex> vertices, std::span<const Face> faces);
/// It encloses something, even if it touches itself or lacks a tiny face.
bool IsClosed(const Extent& extent);
/// A scan ends somewhere, and is open there. What a closed model lacks are holes, the longest border as well.
bool HasRim(const Extent& extent);
/// In millimetres, how far the inner side of a closed body lies behind the outer one, as in a plate: less
/// than zero where its faces look inwards. Nothing for an open one.
std::optional<double> MeasureThickness(std::span<const Vertex> vertices, std::span<const Face> faces,
                                       const Extent& extent);
/// As large as a jaw and closed, but only by an inner side that follows the outer one, so many millimetres
/// behind it at most. A jaw is several times as thick.
bool IsThinShell(std::span<const Vertex> vertices, std::span<const Face> faces, double fThickest = 2.2);
/// Of a closed surface; negative for a solid.
double GetVolume(std::span<const Vertex> vertices, std::span<const Face> faces);

/// Without crumbs and bubbles.
struct Bodies {
    /// Solids that don't hang together.
    size_t nSolids = 1;
    /// The closed spaces within them.
    size_t nCavities = 0;
};
Bodies CountBodies(std::span<const Vertex> vertices, std::span<const Face> faces);
/// The faces around all closed spaces, bubbles as well; empty when there is none.
std::vector<bool> FindCavityFaces(std::span<const Vertex> vertices, std::span<const Face> faces);

} // namespace Kiru::Geometry
