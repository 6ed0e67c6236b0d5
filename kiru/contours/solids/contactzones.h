#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/workmesh.h"

#include <optional>

/// Where neighbouring teeth meet. Right and left are the patient's.
namespace Kiru::Contours
{

/// By tooth index; null for a tooth that has no contour, which differs from one whose contour is empty.
using ContourTable = std::array<const Chain*, 32>;

struct Neighbours {
    /// Tooth indices, or -1.
    int nRightNeighbour = -1;
    int nLeftNeighbour = -1;
};

/// Across one missing tooth too, when its gap has closed; but not at the midline.
Neighbours SetNeighbors(const ContourTable& contours, uint32_t nTooth);

/// The two ends of the stretch along which a contour runs beside that of its right neighbour.
struct ContactPoints {
    PointD ptContactStart;
    PointD ptContactEnd;

    bool Exist() const { return ptContactStart.Distance(ptContactEnd) >= 0.2; }
};

ContactPoints FindContactPoints(const Chain& contour, const Chain& rightNeighbour);

/// What a tooth turns towards one of its neighbours.
struct ToothSide {
    /// The points of its border there, as the ring runs.
    std::vector<uint32_t> chain;
    std::optional<PlaneD> plane;
};

/// A side with fewer edges is left as it is.
inline constexpr size_t FewestSideEdges = 10;

/// The shorter way along the border between the two points.
std::vector<uint32_t> FindContactEdges(const WorkMesh& mesh, const Ring& border,
                                       const ContactPoints& contact);
/// Between the right side of a tooth and the left side of its right neighbour. The neighbour gets the plane
/// only where the two borders rise well above their ends.
void SetContactPlanes(const WorkMesh& mesh, ToothSide& right, const WorkMesh& neighbour, ToothSide& left,
                      const VectorD& towardsCrown);

} // namespace Kiru::Contours
