#pragma once

#include "kiru/math/points.h"
#include "kiru/mesh/vertexcells.h"

#include <optional>
#include <vector>

namespace Kiru::Geometry
{

/// A place of a wall, with the unit normal there.
struct WallPlace {
    Math::Point place;
    Math::Vector outwards;
};

/// Follows the surface of a model up from its end, from one section to the next. Walls go straight up to an
/// edge, where the ledge around the gum begins, however low they are. Gum turns away slowly.
class WallClimb
{
public:
    /// In each section the places lie close to each other. The last is next to the floor.
    WallClimb(std::vector<std::vector<WallPlace>> sections, const Math::Vector& toFloor, float fSpacing);

    /// The section near the end from which most of the outline goes up to an edge, or just some of it, close
    /// to the end, where gum was cut away with the walls.
    std::optional<size_t> FindFoot(bool bSome) const;
    /// All that belongs to the wall above that place; nothing where there is none.
    std::vector<WallPlace> Climb(size_t nSection, const WallPlace& from) const;

    /// One place of a section in so many is enough.
    static constexpr size_t Few = 5;

private:
    struct Foot {
        size_t nSection;
        /// Nearly all its walls end there, as around no gum. 0 for none.
        size_t nStep;
    };
    struct Next {
        float fAway;
        const WallPlace* pPlace;
    };

    /// The best of the first that will do, on the way up.
    std::optional<Foot> FindFoot(size_t nFrom, size_t nTo, float fLeast) const;
    /// False where the surface turns away slowly.
    bool ClimbToEdge(size_t nSection, const WallPlace& from, std::vector<WallPlace>& way) const;
    Next FindNext(size_t nSection, const Math::Point& p) const;

    std::vector<std::vector<WallPlace>> sections_;
    std::vector<Mesh::VertexCells> cells_;
    Math::Vector toFloor_;
    float fSpacing_;
};

} // namespace Kiru::Geometry
