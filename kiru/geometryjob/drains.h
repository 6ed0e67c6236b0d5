#pragma once

#include "kiru/surface/solidcolumns.h"

#include <vector>

namespace Kiru::Geometry
{

class GeometryObject;

/// Where drills that come out of the base of a model lead. It describes the model as it was when this was
/// made.
class DrainFinder
{
public:
    explicit DrainFinder(const GeometryObject& model);

    /// The place on the base that lies upright under this one, or over it.
    Math::Point GetBasePoint(const Math::Point& place) const
    {
        return columns_.GetBasePoint(place.x, place.y);
    }

    struct Drain {
        /// As wide as is asked, or so much narrower that whole walls stay beside it, where that helps.
        float fRadius;
        /// So deep that it is open to the cavity in its whole width, and no deeper than it may be.
        float fDepth;
        /// The cavity that it opens widest; SolidColumns::Outside for none.
        int nCavity;
        /// It would open another side of the model too.
        bool bPierces;
        /// Of its width, the part that opens that cavity.
        float fOpening = 0;
    };
    Drain Examine(const Math::Point& place, float fRadius, float fLongest) const;
    /// Some cavity is opened by slits only, at the rims of drills that would open it well elsewhere.
    bool HasSlitsOnly(const std::vector<Math::Point>& places, float fRadius, float fLongest) const;

    /// Three drains towards the back corners and the middle of the base, and one more for each cavity that
    /// they would leave closed. One that would open another side, come nearer to it than the wall is thick,
    /// or miss the cavity, stands at the nearest place where it doesn't. False when a cavity has no such
    /// place.
    bool FindPlaces(float fRadius, float fLongest, std::vector<Math::Point>& places) const;

private:
    /// What a drain needs to be worth its place.
    struct Demand {
        float fRadius;
        /// Of its width, the part that opens the cavity.
        float fOpening;
        /// So high is the cavity there, in millimetres: little flows out of a slit.
        float fRoom = 0;
        /// It may come out in a letter, or in the hole for a magnet.
        bool bInRecess = false;
    };
    bool IsSound(const Math::Point& place, float fLongest, const Demand& demand, int nCavity) const;
    /// A drill of just this width.
    Drain ExamineExactly(const Math::Point& place, float fRadius, float fLongest) const;
    /// Beside it and above it, to the other sides of the model.
    bool LeavesWalls(const Math::Point& place, const Drain& drain) const;

    SolidColumns columns_;
    Math::BoundingBox box_;
    /// In millimetres.
    float fWall_;
};

} // namespace Kiru::Geometry
