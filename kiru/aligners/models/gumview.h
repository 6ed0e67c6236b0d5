#pragma once

#include "kiru/aligners/models/gumaround.h"
#include "kiru/math/boundingbox.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Aligners
{

/// The gum as it is seen from the other jaw, square by square.
class GumView
{
public:
    /// The height where there is no gum.
    static constexpr float Nothing = -FLT_MAX;

    /// The teeth point upwards there. What lies below the floor goes anyway.
    GumView(const StagePart& gum, const Math::Matrix& toView, float fFloor);

    void AddTooth(const StagePart& tooth, const Math::Matrix& toView);
    bool HasTeeth() const { return !teeth_.empty(); }
    float GetFloor() const { return fFloor_; }
    /// Those that nobody has cut out, once all others are there. Returns what is certain of their crowns,
    /// numbered from here on.
    std::vector<Geometry::ScanPlace> AddUncutTeeth(size_t nFirst);
    /// All that is seen of them from above, also where they are worn, numbered from 1 on.
    std::vector<Geometry::ScanPlace> FindUncutTops() const;
    /// Where the user has put it, it needs ground.
    void AddLabel(const Geometry::Text3D& label, const Math::Matrix& toView);
    /// A fresh one may reach down to the floor, and leave a hole in the model. In the view it is filled, and
    /// what does so in the gum is returned.
    std::vector<Geometry::MeshArrays> FillSockets();
    /// For each square two heights above which nothing of the gum stays: the sides of the cut are steep, and
    /// meet what lies between them in an edge.
    struct Roof {
        std::vector<float> sides, tops;
        float Get(size_t n) const { return std::min(sides[n], tops[n]); }
    };
    Roof FindRoof() const;
    bool CutsAnything(const Roof& roof) const;
    /// Adds those beside which something stays that is higher than they are.
    void FindTeethBelowGum(const Roof& roof, TeethAtGum& teeth) const;
    /// The numbers of the last ones behind which something high stands that may be a tooth as well as gum.
    std::vector<uint32_t> FindTeethBeforeDoubt() const;
    Geometry::MeshArrays MakeSolidAbove(const Roof& roof) const;

private:
    /// In millimetres.
    static constexpr float Square = 0.4f, HalfRidge = 2.5f;
    /// Molars rise one above the other by nature, but not by more, and neither does one cusp above the next.
    static constexpr float Higher = 1.5f;
    /// What stays may rise so much above its limit.
    static constexpr float Uneven = 0.5f;
    /// The edge between gum and a wall is as sharp as a crown.
    static constexpr float BesideEnd = 2;
    /// Of a tooth, in its quadrant.
    static constexpr int FirstMolar = 6, LastPlace = 8;
    using Point = Math::Point;
    using Vector = Math::Vector;
    using Mask = std::vector<uint8_t>;

    struct Tooth {
        /// As seen from above.
        Point middle{};
        float fTip = 0;
        uint32_t nFdiNumber = 0;
        /// As if it were round.
        float fHalfLength = 0;
        /// Something that is no cusp was cut out with it, such as a thin piece of cheek.
        bool bHasSpike = false;
        /// Of one that nobody has cut out, and of whose crown the scan shows enough.
        std::optional<float> seenTip = {};
    };

    void Add(const Tooth& tooth);
    /// Where a tooth ends that has these heights, in any order.
    static float FindTip(std::vector<float> heights);
    size_t Find(int i, int j) const { return static_cast<size_t>(i) * grid_.nRows + j; }
    std::optional<size_t> Find(const Point& p) const
    {
        const auto i = static_cast<int>(std::lround((p.x - grid_.fLeft) / Square)),
                   j = static_cast<int>(std::lround((p.y - grid_.fFront) / Square));
        if (i < 0 || j < 0 || i >= grid_.nColumns || j >= grid_.nRows)
            return {};
        return Find(i, j);
    }
    Point GetMiddle(size_t n) const
    {
        return {grid_.GetX(static_cast<int>(n) / grid_.nRows), grid_.GetY(static_cast<int>(n) % grid_.nRows),
                0};
    }
    /// Calls visit with the number of each other square within reach, and the way there.
    template <typename Visitor>
    void VisitAround(size_t n, float fReach, const Visitor& visit) const
    {
        grid_.VisitAround(n, fReach, [&](size_t m, float fWay) {
            if (m != n)
                visit(m, fWay);
        });
    }
    /// The same for the eight around it.
    template <typename Visitor>
    void VisitNext(size_t n, const Visitor& visit) const
    {
        VisitAround(n, 1.5f * Square, visit);
    }

    /// A thin skin of it above the floor breaks off.
    bool HasGum(size_t n) const
    {
        constexpr float Thinnest = 1.5f;
        return heights_[n] > fFloor_ + Thinnest;
    }
    size_t FindNearest(const std::vector<Tooth>& teeth, size_t n) const
    {
        const auto getAway = [p = GetMiddle(n)](const Tooth& tooth) { return tooth.middle.Distance(p); };
        return static_cast<size_t>(std::ranges::min_element(teeth, {}, getAway) - teeth.begin());
    }
    const Tooth& FindNearestTooth(size_t n) const { return teeth_[FindNearest(teeth_, n)]; }
    bool IsBehindFrontTeeth(size_t n) const
    {
        const Tooth& nearest = FindNearestTooth(n);
        const Vector way = GetMiddle(n) - nearest.middle;
        return GetMiddle(n).y < middle_.y && way.Dot(middle_ - nearest.middle) > 0;
    }
    Mask Grow(const Mask& mask, float fReach) const;
    /// Upright, and a square wider than the part.
    Geometry::MeshArrays MakePlug(std::span<const size_t> part, float fBottom, float fTop) const;
    /// The squares that hang together.
    std::vector<std::vector<size_t>> FindParts(const Mask& mask) const;
    /// The way from one side of the arch to the other leads through the front, however near the last molars
    /// are to each other.
    bool CanBeNeighbours(const Tooth& a, const Tooth& b) const;
    /// Along an arc.
    std::vector<size_t> GetWay(const Tooth& from, const Tooth& to, float fRadius) const;
    /// Where many teeth are missing, the arc that runs highest.
    std::vector<size_t> FindWayOnRidge(const Tooth& from, const Tooth& to) const;
    /// Between neighbours, along the arch, however far apart they stand, and where a socket was filled.
    Mask FindCrest(float fHalfWidth) const;
    /// A base draws the gum out to its back, as straight as no gum is.
    void AddStraightGum();
    /// Whether a tooth that nobody has cut out may stand there: not beside one whose neighbours were cut out
    /// as well.
    bool HasPlaceForTooth(size_t n) const;
    /// A last molar may lie half in the gum there, where the scan ends: nothing tells them apart. So all
    /// stays that a molar may take up. Some gum more does no harm to a foil, but half a tooth does. The uncut
    /// teeth are those that are certain.
    bool IsBehindLastTooth(size_t n, std::span<const Tooth> uncut) const;
    /// There, where the row goes on: a worn or short molar shows no crown.
    bool IsNextInRow(size_t n) const;
    /// The edge of plaster passes for them.
    std::vector<Geometry::Cusp> DropPlasterEdge(std::span<const Geometry::Cusp> cusps,
                                                const Math::Matrix& toView) const;
    /// Of the tooth that nobody has cut out and that lies in this part.
    std::optional<float> FindSeenTip(std::span<const size_t> part, std::span<const float> inScan) const;
    /// Beside the teeth that were cut out, as the last look finds them in the whole scan: for each square how
    /// much of them is there.
    std::vector<float> FindCrownsInScan() const;
    /// The same in the gum. It has sharp rims where teeth were, so that pads and cheek beside them pass for
    /// crowns as well.
    std::vector<Geometry::ScanPlace> FindCrowns() const;
    /// The shortest ways to each square. getLength is told from where to where a step leads, and how long it
    /// is, and returns as how much it counts.
    template <typename Length>
    std::vector<float> Measure(const Mask& from, const Length& getLength) const;
    /// Without the steps of the squares.
    std::vector<float> Smooth(std::span<const float> ways) const;
    /// How far each square lies within the line around the rows along which a technician trims a model.
    std::vector<float> FindDepths(const Mask& rows) const;
    /// Close to a tooth all gum stays.
    Mask FindGumAtTeeth() const;
    /// What stays, without what hangs on the rest by a thread.
    Mask FindOutline(const Mask& rows, std::span<const float> depths, const Mask& atTeeth) const;
    /// How high the gum may be: on its way from the margins of the teeth it hardly rises, and not above them.
    /// Nothing for what doesn't stay.
    std::vector<float> FindLimits(const Mask& crest, const Mask& outline) const;
    /// Takes off what would stand out of the gum thinner than a millimetre, but for what is kept: a foil
    /// tears there. Where a fold crosses the outline, only its edge is left.
    void LowerFins(Roof& roof, const Mask& kept) const;

    const StagePart& gum_;
    const Math::Matrix gumToView_;
    const float fFloor_;
    Math::BoundingBox box_;
    Geometry::ColumnGrid grid_;
    /// Of the gum and of the teeth.
    std::vector<float> heights_, tops_;
    std::vector<Tooth> teeth_;
    /// Of the arch.
    Point middle_;
    /// Where a tooth is seen, and where it goes through the gum.
    Mask onTeeth_, rooted_;
    Mask onLabel_;
    /// That was filled.
    Mask onSocket_;
    /// On a tooth that nobody has cut out: its crown, and all that it may take up.
    Mask onUncut_, uncut_;
    std::vector<float> uncutTips_;
    /// A tooth that nobody has cut out, or gum: nobody knows.
    Mask mayBeMolar_;
    /// The scan has ended there, and a wall begins.
    Mask atEnd_;
    /// Beside the walls that plaster had before it got this base.
    Mask atPlasterEdge_;
};

} // namespace Kiru::Aligners
