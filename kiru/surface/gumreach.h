#pragma once

#include "kiru/math/points.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Mesh
{
class VertexCells;
}

namespace Kiru::Geometry
{

struct Cusp;

/// How far gum reaches beside the teeth of a whole arch. To the outside it goes down from them up to the end
/// of the scan, or to a fold a little before. A strip of cheek or lip that hangs there runs on and on,
/// however it leans.
class GumReach
{
public:
    /// The surface has a place in each square millimetre. The cusps are those that bite, the direction leads
    /// from them to the roots, and the back is at +y. Gum begins at the ridge, too, where that has lost its
    /// teeth.
    GumReach(std::span<const Math::Point> surface, std::span<const Cusp> cusps, std::span<const Cusp> ridge,
             const Math::Vector& toRoots);

    /// Nothing does in most scans.
    bool IsAnythingBeyond() const { return bAny_; }
    bool IsBeyond(const Math::Point& p) const;

private:
    /// Seen from the other jaw.
    struct Arch {
        std::vector<Math::Point> tips;
        Math::Point middle;
        bool bWhole = false;
    };
    /// From a square to where the surface rises to the nearest tooth, when that stands between it and the
    /// tongue.
    struct Way {
        float fLength = 0;
        /// Right beside the tooth, not behind it.
        bool bBeside = false;
    };

    std::vector<Math::Point> Flatten(std::span<const Cusp> cusps) const;
    Arch FindArch(std::span<const Cusp> cusps) const;
    Way FindWay(size_t nSquare, const Arch& arch, const Mesh::VertexCells& tips) const;
    /// What hangs together there.
    void MarkBeyond(std::span<const Way> ways);
    size_t Find(float u, float v) const;
    size_t Find(const Math::Point& p) const;

    const Math::Vector toRoots_, u_, v_;
    float left_ = 0, low_ = 0;
    int nColumns_ = 0, nRows_ = 0;
    /// Of each square, seen from the other jaw.
    std::vector<float> heights_;
    std::vector<uint8_t> isBeyond_;
    bool bAny_ = false;
};

} // namespace Kiru::Geometry
