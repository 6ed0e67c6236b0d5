#pragma once

#include "kiru/math/meshrecords.h"

#include <optional>
#include <span>
#include <vector>

/// Whether the printed models of two jaws can close until their teeth meet.
namespace Kiru::Geometry
{

struct Cusp;
struct Relief;

/// The biting cusps without the edge of cheek or gum, which may be as sharp: it stands higher than the teeth,
/// and the scan ends there. The direction leads from the cusps to the roots.
std::vector<Cusp> FindTipsOfTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                                  const Relief& relief, const Math::Vector& toRoots);

struct ClosingModel {
    std::span<const Vertex> vertices;
    std::span<const Face> faces;
    /// Of the teeth, where the model stands.
    std::span<const Cusp> tips;
};
struct Obstacle {
    /// In millimetres, how far the teeth stay apart.
    float fApart;
    /// It stands out of the upper model, rather than of the lower one.
    bool bUpper;
};
/// What else than teeth meets first when two models are moved straight onto each other, however far apart
/// they stand. Nothing where the teeth do, or hardly later.
std::optional<Obstacle> FindObstacle(const ClosingModel& upper, const ClosingModel& lower);

} // namespace Kiru::Geometry
