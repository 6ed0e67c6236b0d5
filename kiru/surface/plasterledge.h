#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/surface/crowns.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The ledge that a plaster model has around its gum, where the impression of the vestibule ended, up to its
/// walls. It begins in one curve around the arch, where the gum turns into it.
class PlasterLedge
{
public:
    /// Of the whole model: only its walls tell their edge from a tooth.
    PlasterLedge(const Relief& relief, bool bUpper);

    /// Of what is left of that model without its walls.
    std::vector<uint32_t> FindFaces(std::span<const Vertex> vertices, std::span<const Face> faces) const;

private:
    /// For each place whether it lies outside the arch, at the foot of its gum or of a ridge without teeth.
    std::vector<uint8_t> FindPlacesBelowGum(std::span<const Math::Point> places,
                                            std::span<const Math::Vector> normals) const;

    const Math::Vector toRoots_;
    std::vector<Cusp> tips_;
    std::vector<Cusp> crowns_;
};

} // namespace Kiru::Geometry
