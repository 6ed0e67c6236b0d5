#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/wallclimb.h"

#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

class Outlines;
struct ModelFloor;

/// What a plaster model has beside the jaw: its walls, and whatever it stands on, be that a wider socle, the
/// plate of an articulator or pins.
class PlasterBlock
{
public:
    /// Nothing for the scan of a mouth. The model may lie in any direction and be open below.
    static std::optional<PlasterBlock> Find(std::span<const Vertex> vertices, std::span<const Face> faces);

    const Math::Vector& GetWayToFloor() const { return toFloor_; }
    /// Whether its walls end in an edge, unlike gum.
    bool HasEdge() const { return cells_.has_value(); }
    /// Whether gum reaches the floor in other places. Gum that was cut flat may pass for walls as well.
    bool HasOnlySomeWalls() const { return bSomeWalls_; }
    /// Whether a place of the surface belongs to it. What lies between the teeth never does.
    bool Contains(const Math::Point& p, const Math::Vector& outwards) const;
    /// Where the last of the walls begin, along a direction that leads from the cusps to the roots.
    float GetReach(const Math::Matrix& toFrame, const Math::Vector& toRoots) const;
    /// For each face. The vertices that are on crowns keep theirs: a last molar may have been trimmed with
    /// the wall.
    std::vector<uint8_t> FindFaces(std::span<const Vertex> vertices, std::span<const Face> faces,
                                   std::span<const uint8_t> onCrowns) const;

private:
    using Wall = WallPlace;

    PlasterBlock(const Math::Vector& toFloor, std::vector<Wall> walls);

    static std::optional<PlasterBlock> FindAbove(const ModelFloor& floor, std::span<const Vertex> vertices,
                                                 std::span<const Face> faces);
    /// Where the walls end in an edge above, however high they are and wherever that runs; else nothing.
    /// Where only some of them do, they must be low, unless any height will do.
    static std::optional<PlasterBlock> FindUpToEdge(std::span<const Vertex> vertices,
                                                    std::span<const Face> faces, const Outlines& outlines,
                                                    const ModelFloor& floor, bool bAnyHeight);

    /// Where a wall is ragged, its bits look to all sides.
    static void DropRags(std::vector<Wall>& walls);
    /// No hand trims a plane, and a blade leaves scratches. Takes each wall as it is on the whole, and
    /// returns how far the surface around is off that, in millimetres.
    static float Smooth(std::vector<Wall>& walls, std::span<const Wall> around, const Math::Vector& toFloor);
    /// The nearest, seen from above. It goes on as a plane.
    const Wall& FindWall(const Math::Point& p) const;
    Math::Point Project(const Math::Point& p) const { return p - toFloor_ * toFloor_.Dot(p); }

    Math::Vector toFloor_;
    /// From here on there are walls nearly all around.
    float fHeight_ = 0;
    /// A wall may be as far off its plane.
    float fRough_ = 0;
    /// Here the last of them has begun.
    float fRim_ = 0;
    /// A little farther.
    std::vector<Wall> walls_;
    /// The walls seen from above.
    Mesh::VertexCells outline_;
    /// Those that end in an edge are known place by place.
    std::vector<Wall> climbed_;
    std::optional<Mesh::VertexCells> cells_;
    bool bSomeWalls_ = false;
};

} // namespace Kiru::Geometry
