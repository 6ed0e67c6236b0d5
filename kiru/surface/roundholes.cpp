#include "kiru/surface/roundholes.h"

#include "kiru/surface/edgetable.h"
#include "kiru/surface/repair/mendsurface.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <numbers>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// Neighbours are often numbered one after the other, and differences of such numbers cancel each other out.
uint64_t Cube(uint64_t nVertex)
{
    return nVertex * nVertex * nVertex;
}

/// Faces run clockwise seen from outside.
std::vector<Mesh::BorderEdge> GetBorder(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // Where faces lie all around a vertex, each of its neighbours comes after one and before another.
    std::vector<uint64_t> open(vertices.size());
    for (const Face& face : faces) {
        const auto& corners = face.nVertices;
        for (size_t i = 0; i < 3; ++i)
            open[corners[i]] += Cube(corners[(i + 1) % 3]) - Cube(corners[(i + 2) % 3]);
    }
    std::vector<Face> around;
    std::ranges::copy_if(faces, std::back_inserter(around), [&](const Face& face) {
        return std::ranges::any_of(face.nVertices, [&](uint32_t v) { return open[v] != 0; });
    });
    std::vector<Mesh::BorderEdge> border;
    EdgeTable(around, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
            const uint32_t nFace = sides[0].GetFace(), nCorner = sides[0].GetCorner();
            const auto& corners = around[nFace].nVertices;
            if (open[a] != 0 && open[b] != 0)
                border.push_back({static_cast<int>(corners[nCorner]),
                                  static_cast<int>(corners[(nCorner + 1) % 3]), static_cast<int>(nFace),
                                  static_cast<int>(corners[(nCorner + 2) % 3])});
        });
    return border;
}

/// Taken to go on as round as it is at the rim. False where it is larger than a hole.
bool MeasureRelief(std::span<const Vertex> vertices, const Mesh::BorderLoop& loop, RoundHole& hole)
{
    const auto getPlace = [&](int v) { return vertices[v].ptPosition; };
    Vector across;
    double fArea = 0;
    for (const Mesh::BorderEdge& edge : loop) {
        const Vector part = (getPlace(edge.nTo) - hole.middle).Cross(getPlace(edge.nFrom) - hole.middle) / 2;
        across += part;
        fArea += part.Length();
    }
    if (fArea > LargestHole)
        return false;
    // A cap is as high as its radius times the tangent of half the angle at its rim, and half a ball at most.
    // Between two teeth the surface dives far more steeply than where they bite, and bends more narrowly.
    constexpr double SteepestBite = 0.28, NarrowestBite = 5;
    const double fRadius = std::sqrt(fArea / std::numbers::pi);
    const double fSteepest = std::min(SteepestBite, fRadius / (2 * NarrowestBite));
    hole.outwards = -Math::GetUnit(across);
    double fCosines = 0, fLength = 0, fRise = 0, fDive = 0;
    for (const Mesh::BorderEdge& edge : loop) {
        const Vector side = getPlace(edge.nTo) - getPlace(edge.nFrom);
        const Vector normal = side.Cross(getPlace(edge.nOpposite) - getPlace(edge.nFrom));
        const double fLengths = normal.Length() * across.Length();
        const double fCosine = fLengths > 0 ? normal.Dot(across) / fLengths : 1;
        const double fOfCap = std::clamp(fCosine, 0.0, 1.0);
        const Vector inwards = getPlace(edge.nOpposite) - getPlace(edge.nFrom);
        (hole.outwards.Dot(inwards) > 0 ? fDive : fRise) +=
            side.Length() * std::sqrt((1 - fOfCap) / (1 + fOfCap));
        fCosines += side.Length() * fCosine;
        fLength += side.Length();
    }
    hole.fFlatness = fCosines / fLength;
    hole.fFalling = fRise + fDive > 0 ? fRise / (fRise + fDive) : 0;
    // Among steep sides, only the edge of a tooth stands out by far more than they dive.
    const double fTangents = fRise + (fDive > fSteepest * fLength ? -fDive / 2 : fDive);
    hole.fRelief = fRadius * fTangents / fLength;
    return true;
}

} // namespace

Openings FindOpenings(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres.
    constexpr double LeastRelief = 0.65;
    Openings openings;
    for (const Mesh::BorderLoop& loop : Mesh::GetBorderLoops(GetBorder(vertices, faces))) {
        RoundHole hole;
        for (const Mesh::BorderEdge& edge : loop) {
            hole.rim.push_back(static_cast<uint32_t>(edge.nFrom));
            hole.middle += vertices[edge.nFrom].ptPosition / static_cast<float>(loop.size());
        }
        // What doesn't close is a part of a torn border, however small.
        if (loop.front().nFrom != loop.back().nTo || !MeasureRelief(vertices, loop, hole))
            openings.borders.push_back(loop);
        // A border has the surface within it, which then faces the other way.
        else if (hole.fFlatness > 0 && hole.fRelief > LeastRelief)
            openings.roundHoles.push_back(std::move(hole));
    }
    return openings;
}

} // namespace Kiru::Geometry
