/*
 * Builds the tooth side of a wafer as a grid of heights and turns it into a solid. Create draws
 * the teeth and gum into jaw_; AddSlabs then sets, near each segment, the cells of teethSide_ to a
 * height that clears what jaw_ holds, with a Band deciding how far the plate spreads beside the
 * teeth. The slabs also collect fHighestTooth_ and fHighestPlate_, so GetFlatSide has its answer
 * only once all segments are in. PassOverFlaps and AddBars then change heights that need jaw_ for
 * their clearance. MakeSolid comes last, because it releases jaw_ and moves teethSide_ away.
 */
#include "kiru/wafer/waferimpression.h"

#include "kiru/surface/thinning/tiledthinning.h"
#include "kiru/utils/collectinblocks.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/wafer/waferplate.h"

#include <algorithm>
#include <numbers>

namespace Kiru::Wafer
{

namespace
{

using Math::Point;
using Math::Vector;

constexpr Vector Up(0, 0, 1);
constexpr float Far = 10000;
// Spacing has to be the reciprocal of this, since AddSlab multiplies cell numbers by it to get
// back to millimetres.
constexpr float CellsPerMillimetre = 20;
/// No part of a segment is farther from its centre.
constexpr float Reach = 14;
/// The clearance, in cells.
constexpr int Margin = 2;

bool IsEmpty(float fHeight)
{
    // A bound and no exact test for -Far: GetClearHeight adds the height of its ball even where
    // the jaw is empty, and so returns slightly more than -Far there.
    return fHeight <= 1 - Far;
}

Vector Level(Vector v)
{
    v.z = 0;
    return v;
}

/// A horseshoe in a plane, around what stands out of it: for each ray from the back of the outline, how near
/// and how far it reaches.
class Band
{
public:
    Band(const Ray& plate, const Ray& back) : normal_(plate.direction)
    {
        // Shifts a vector straight up or down until it lies in the plate: what is taken away makes
        // its product with the normal 0. The normal must not be level, or this divides by 0.
        const auto lift = [&](const Vector& v) { return v - Up * (normal_.Dot(v) / normal_.z); };
        origin_ = plate.point + lift(back.point - plate.point);
        across_ = GetUnit(lift(back.direction.Cross(Up)));
        ahead_ = normal_.Cross(across_);
        // An inner radius above the outer one marks a ray that has met nothing; Finish and
        // Contains test for it.
        inner_.fill(Far);
        outer_.fill(-Far);
    }

    /// For the rays that pass within this distance.
    void Add(const Point& p, float fWidth)
    {
        const auto [fRay, fRadius] = Locate(p);
        // Half the angle under which a disc of this width is seen from the origin, in rays. At a
        // radius of 40 and a width of 2 that is asin(0.05), or 5.7 rays, so a point on ray 180
        // counts for rays 174 to 186. A width of 0 still reaches the nearest ray.
        const float fSpread = std::asin(std::min(1.0f, fWidth / std::max(fRadius, 0.001f))) * RaysPerRadian;
        const int nLast = std::min(Rays - 1, static_cast<int>(std::floor(fRay + fSpread + 0.5f)));
        for (int i = std::max(0, static_cast<int>(std::ceil(fRay - fSpread - 0.5f))); i <= nLast; ++i) {
            inner_[i] = std::min(inner_[i], fRadius);
            outer_[i] = std::max(outer_[i], fRadius);
        }
    }

    /// Gives it its least width and its rim, and spans the rays that have met nothing.
    void Finish()
    {
        constexpr float LeastWidth = 5, Rim = 0.25f;
        int nBefore = -1;
        for (int i = 0; i < Rays; ++i) {
            if (outer_[i] < inner_[i])
                continue;
            // A band 3 wide gets (5 - 3) / 2 + 0.25 = 1.25 on each side and ends 5.5 wide; one
            // that is wider than 5 gets only the rim.
            const float fMore = std::max(0.0f, LeastWidth - (outer_[i] - inner_[i])) / 2 + Rim;
            inner_[i] -= fMore;
            outer_[i] += fMore;
            // The neighbours have their extra width already, so the rays between them need none of
            // their own. Rays before the first hit and after the last one stay empty, which ends
            // the horseshoe there.
            for (int k = nBefore + 1; nBefore >= 0 && k < i; ++k) {
                const float f = static_cast<float>(k - nBefore) / static_cast<float>(i - nBefore);
                inner_[k] = std::lerp(inner_[nBefore], inner_[i], f);
                outer_[k] = std::lerp(outer_[nBefore], outer_[i], f);
            }
            nBefore = i;
        }
    }

    bool Contains(const Point& p) const
    {
        const auto [fRay, fRadius] = Locate(p);
        // Ray i + 1 is read below, so the last ray itself is already outside.
        if (!(fRay >= 0 && fRay < Rays - 1))
            return false;
        const int i = static_cast<int>(fRay);
        const float f = fRay - static_cast<float>(i);
        // Both rays must be filled: a radius interpolated with the Far of an empty one would mean
        // nothing.
        return inner_[i] < outer_[i] && inner_[i + 1] < outer_[i + 1] &&
               fRadius >= std::lerp(inner_[i], inner_[i + 1], f) &&
               fRadius <= std::lerp(outer_[i], outer_[i + 1], f);
    }

private:
    // Half a circle in steps of half a degree.
    static constexpr int Rays = 361;
    static constexpr float RaysPerRadian = (Rays - 1) / std::numbers::pi_v<float>;

    std::pair<float, float> Locate(const Point& p) const
    {
        const float x = across_.Dot(p - origin_), y = ahead_.Dot(p - origin_);
        // Straight ahead is ray 180, the side of across_ is ray 0 and the opposite side ray 360.
        // Points behind the back get numbers outside that range. Any height over the plate drops
        // out, as both axes lie in it.
        return {std::atan2(-x, y) * RaysPerRadian + (Rays - 1) / 2.0f, std::sqrt(x * x + y * y)};
    }

    Vector normal_;
    Point origin_;
    Vector across_;
    Vector ahead_;
    std::array<float, Rays> inner_;
    std::array<float, Rays> outer_;
};

/// Through both gum lines, but no steeper than 30 degrees, and raised by three tenths of the crown.
Ray GetCrownPlate(const std::array<Point, 3>& references)
{
    const auto& [outer, edge, inner] = references;
    const Vector level = GetUnit(Level(outer - inner));
    // The rise from the inner to the outer gum line. Where the clamp takes effect, the plane goes
    // through the middle between the two lines but no longer through both.
    const float fSine = std::clamp(GetUnit(outer - inner).z, -0.5f, 0.5f);
    Ray plate{(outer + inner) * 0.5f, GetUnit(Up * std::sqrt(1 - fSine * fSine) - level * fSine)};
    // With the biting edge 10 above the plane, it rises by 3 along its normal.
    plate.point += plate.direction * (0.3f * plate.GetHeight(edge));
    return plate;
}

} // namespace

// A level direction across the slot, pointing from the tooth to the bracket, and a point that lies
// 1 deeper in the tooth than the innermost point of the base. Every point of the base thus has a
// height of at least 1 over it. AddSlabs parts the segment into its two slabs here.
Ray GetBracketLine(const Segment& segment)
{
    const Point origin = Point() * segment.frame;
    Ray line{origin, GetUnit((Point(0, 1, 0) * segment.frame - origin).Cross(Up))};
    // The frame's X leads into the tooth, so its tip must have a negative height.
    if (line.GetHeight(Point(1, 0, 0) * segment.frame) > 0)
        line.direction = -line.direction;
    float fInnermost = Far;
    for (const Point& p : segment.base)
        fInnermost = std::min(fInnermost, line.GetHeight(p));
    line.point += line.direction * (fInnermost - 1);
    return line;
}

// The base must have at least one point, as the maximum of an empty range is undefined.
float GetHeightOverBracket(const Segment& segment)
{
    constexpr float Room = 0.5f;
    return std::ranges::max(segment.base, {}, &Point::z).z + Room;
}

bool Impression::Create(const WaferPlan& plan)
{
    Point low(Far, Far, 0), high(-Far, -Far, 0);
    for (const Segment& segment : plan.segments) {
        // The pad of a leaning jig may reach beyond the slabs.
        constexpr float Room = Reach + 4;
        low = {std::min(low.x, segment.centre.x - Room), std::min(low.y, segment.centre.y - Room), 0};
        high = {std::max(high.x, segment.centre.x + Room), std::max(high.y, segment.centre.y + Room), 0};
    }
    constexpr float LargestJaw = 300;
    // Without segments, low and high keep their start values, whose distance is far above the
    // limit, so that case fails here too. The negated comparison also refuses a length that isn't
    // a number.
    if (!((high - low).Length() < LargestJaw))
        return false;
    // Its z is 0: taking it off a point shifts the point into the grid and leaves its height as it
    // is.
    corner_ = low;
    fHighestTooth_ = fHighestPlate_ = -Far;
    const auto nColumns = static_cast<int>((high.x - low.x) * CellsPerMillimetre);
    const auto nRows = static_cast<int>((high.y - low.y) * CellsPerMillimetre);
    // Both have the same grid, so one cell number serves for either.
    for (Geometry::ZBuffer* pBuffer : {&jaw_, &teethSide_}) {
        pBuffer->SetRange(-Far, Far);
        if (!pBuffer->Create(nColumns, nRows, false)) {
            Utils::Log("Memory error during creation of ZBuffer (%d x %d)", nColumns, nRows);
            return false;
        }
    }
    // Only the objects are drawn now; the cheek behind them waits for PassOverFlaps. There must be
    // at least one object.
    const auto [nPoints, nFaces] = plan.ends.back();
    Draw(plan, std::span(plan.points).first(nPoints), std::span(plan.faces).first(nFaces));
    // The search reads jaw_, so it has to follow the drawing.
    fHighestCusp_ = plan.highestCusp ? *plan.highestCusp : FindHighestCusp(plan);
    return true;
}

void Impression::Draw(const WaferPlan& plan, std::span<const Point> points,
                      std::span<const std::array<uint32_t, 3>> faces)
{
    // Each draws its share, and the highest counts.
    std::array<Geometry::ZBuffer, 4> shares;
    Utils::ForBlocks(shares.size(), 1, [&](size_t i, size_t) {
        // A copy for each task, so that no two write to the same cell. It starts from what jaw_
        // holds already, which lets a second call add to the first.
        Geometry::ZBuffer& share = shares[i] = jaw_;
        const auto getShare = [&](const auto& all) {
            // Ten items are split at 0, 2, 5, 7 and 10, so none is left out or drawn twice.
            const size_t nFirst = all.size() * i / shares.size();
            return all.subspan(nFirst, all.size() * (i + 1) / shares.size() - nFirst);
        };
        for (const auto& [a, b, c] : getShare(faces))
            share.DrawTriangleScaled(plan.points[a] - corner_, plan.points[b] - corner_,
                                     plan.points[c] - corner_, false, CellsPerMillimetre);
        // A row of a triangle ends at the last step of its edge, which may be short of a corner.
        for (const Point& p : getShare(points))
            share.DrawTriangleScaled(p - corner_, p - corner_, p - corner_, false, CellsPerMillimetre);
    });
    for (const Geometry::ZBuffer& share : shares)
        std::ranges::transform(jaw_.vDepths, share.vDepths, jaw_.vDepths.begin(), std::ranges::max);
}

float Impression::FindHighestCusp(const WaferPlan& plan) const
{
    // Of the width of a tooth, to either side of its middle. What is farther out may be gum beside it.
    constexpr float Within = 0.4f;
    float fHighest = -Far;
    for (const Segment& segment : plan.segments) {
        // A tooth 10 wide is searched within 4 of its centre, which is 80 cells.
        const float fRadius =
            Within * static_cast<float>(Level(segment.widthPoints[1] - segment.widthPoints[0]).Length());
        const Point middle = (segment.centre - corner_) * CellsPerMillimetre;
        const int nCells = static_cast<int>(fRadius * CellsPerMillimetre);
        for (int y = -nCells; y <= nCells; ++y) {
            for (int x = -nCells; x <= nCells; ++x) {
                const size_t nCell = static_cast<size_t>(static_cast<int>(middle.y) + y) * jaw_.nColumns +
                                     static_cast<size_t>(static_cast<int>(middle.x) + x);
                if (x * x + y * y <= nCells * nCells)
                    fHighest = std::max(fHighest, jaw_.vDepths[nCell]);
            }
        }
    }
    return fHighest;
}

float Impression::GetClearHeight(int nColumn, int nRow) const
{
    // The top of a ball at so many cells, squared, from its middle. The solid's smooth surface comes a little
    // nearer.
    static const std::array<float, 6> ball = [] {
        // The squares run from 0 to 5, where 5 is two cells by one. With a clearance of two cells
        // the radius is 2.25 cells, whose square of 5.06 leaves a root even for the last entry;
        // without the added quarter it would be negative.
        constexpr float Radius = Clearance + Spacing / 4;
        std::array<float, 6> heights{};
        for (size_t i = 0; i < heights.size(); ++i)
            heights[i] = std::sqrt(Radius * Radius - static_cast<float>(i) * Spacing * Spacing);
        return heights;
    }();
    // Rolls the ball over the jaw: the result is the least height at which this cell keeps its
    // distance from all cells around it.
    float fHeight = -Far;
    for (int y = std::max(nRow - Margin, 0); y <= std::min(nRow + Margin, jaw_.nRows - 1); ++y) {
        for (int x = std::max(nColumn - Margin, 0); x <= std::min(nColumn + Margin, jaw_.nColumns - 1); ++x) {
            const size_t nSquare = (x - nColumn) * (x - nColumn) + (y - nRow) * (y - nRow);
            // Two cells by two give 8, which is outside the ball.
            if (nSquare < ball.size())
                fHeight = std::max(fHeight,
                                   jaw_.vDepths[static_cast<size_t>(y) * jaw_.nColumns + x] + ball[nSquare]);
        }
    }
    return fHeight;
}

bool Impression::AddSlabs(const WaferPlan& plan, const Segment& segment)
{
    constexpr size_t BlockSize = 32768;
    // A face counts by its first corner alone and by its level distance. Cheek is left out, as it
    // lies behind the last object.
    const auto nearFaces = Utils::CollectInBlocks<uint32_t>(
        plan.ends.back().second, BlockSize, [&](size_t begin, size_t end, std::vector<uint32_t>& found) {
            for (size_t f = begin; f < end; ++f)
                if (Level(plan.points[plan.faces[f][0]] - segment.centre).LengthSquared() < Reach * Reach)
                    found.push_back(static_cast<uint32_t>(f));
        });

    const Ray line = GetBracketLine(segment);
    const float fOverBracket = GetHeightOverBracket(segment);
    float fDepth = 11;
    // The first plate is for the side of the tooth, the second for that of the bracket. Without
    // references both are level, the tooth's 2 lower.
    Ray plates[] = {{{0, 0, fOverBracket - 2}, Up}, {{0, 0, fOverBracket}, Up}};
    if (segment.references) {
        // Measured to the gum line on the side away from the bracket: the outer one for a lingual
        // bracket, otherwise the inner one.
        fDepth = std::abs(line.GetHeight((*segment.references)[segment.bLingual ? 0 : 2])) + 2;
        plates[0] = GetCrownPlate(*segment.references);
    }
    bool bAny = false;
    for (int nSide = 0; nSide < 2; ++nSide) {
        // Both slabs begin at the same line and lead away from it, so no gap is left between them.
        const Vector away = nSide == 0 ? -line.direction : line.direction;
        if (AddSlab(plan, segment, nearFaces, plates[nSide],
                    {{segment.bounds[0],
                      segment.bounds[1],
                      {line.point, away},
                      {line.point + away * fDepth, -away}}}))
            bAny = true;
        else
            Utils::Log("Nothing was cut [%d-%d]", static_cast<int>(segment.nSlot), nSide);
    }
    // One slab is enough; the segment fails only when neither side has met anything.
    return bAny;
}

bool Impression::AddSlab(const WaferPlan& plan, const Segment& segment,
                         const std::vector<uint32_t>& nearFaces, const Ray& plate,
                         const std::array<Ray, 4>& bounds)
{
    constexpr float RayWidth = 2;
    Band band(plate, plan.back);
    std::vector<bool> added(plan.points.size());
    bool bCut = false;
    for (const uint32_t f : nearFaces) {
        for (int i = 0; i < 3; ++i) {
            const uint32_t v = plan.faces[f][i];
            const Point &a = plan.points[v], &b = plan.points[plan.faces[f][(i + 1) % 3]];
            const float fA = plate.GetHeight(a), fB = plate.GetHeight(b);
            if (fA < 0)
                continue;
            // Only edges that lead down through the plate are taken; one that leads up is met the
            // other way round in the adjoining face. With heights of 3 and -1 the crossing lies
            // 3/4 of the way from a to b.
            if (fB < 0)
                band.Add(a + (b - a) * (fA / (fA - fB)), RayWidth);
            if (!added[v])
                band.Add(a, RayWidth);
            added[v] = true;
            bCut = bCut || (bounds[0].GetHeight(a) >= 0 && bounds[1].GetHeight(a) >= 0);
        }
    }
    if (!bCut)
        return false;
    // The nearby faces show only a piece of the arch. The width lines of all segments carry the
    // band along the rest, and Finish fills the rays between them.
    for (const Segment& other : plan.segments) {
        constexpr int Steps = 100;
        const auto& [a, b] = other.widthPoints;
        for (int i = 0; i <= Steps; ++i)
            band.Add(a + (b - a) * (static_cast<float>(i) / Steps), 0);
    }
    band.Finish();

    const Point middle = (segment.centre - corner_) * CellsPerMillimetre;
    constexpr int Cells = Reach * CellsPerMillimetre;
    // One entry for each row, so that the tasks share nothing; they are brought together after the
    // loop.
    std::array<std::array<float, 2>, 2 * Cells> highest;
    Utils::ForBlocks(highest.size(), 1, [&](size_t i, size_t) {
        highest[i].fill(-Far);
        const int nRow = static_cast<int>(middle.y) - Cells + static_cast<int>(i);
        // No check against the grid's border is needed: Create leaves 18 around each centre, and
        // this goes only 14 far.
        for (int nColumn = static_cast<int>(middle.x) - Cells; nColumn < static_cast<int>(middle.x) + Cells;
             ++nColumn) {
            Point p =
                corner_ +
                Vector(static_cast<float>(nColumn) + 0.5f, static_cast<float>(nRow) + 0.5f, 0) * Spacing;
            if (std::ranges::any_of(bounds, [&](const Ray& bound) { return bound.GetHeight(p) < 0; }))
                continue;
            // Straight up or down onto the plate, where Contains expects the point. The bounds
            // before it are upright, so the height of 0 didn't matter to them.
            p.z = -plate.GetHeight(p) / plate.direction.z;
            const size_t nCell = static_cast<size_t>(nRow) * jaw_.nColumns + nColumn;
            // Where the jaw stands out of the plate, the cell belongs to the slab even outside the
            // band.
            if (jaw_.vDepths[nCell] < p.z && !band.Contains(p))
                continue;
            const float fClear = GetClearHeight(nColumn, nRow);
            // A flap of gum or cheek behind the last molar passes beside the wafer, or it would become a
            // tower.
            constexpr float Excess = 0.5f;
            if (fClear > fHighestCusp_ + Excess)
                continue;
            float& fHeight = teethSide_.vDepths[nCell];
            // Slabs of neighbours overlap, and the highest demand wins, whatever the order of the
            // segments.
            fHeight = std::max({fHeight, p.z + Clearance, fClear});
            // Gum and a neighbour that stand higher don't make the wafer thicker over the cusps.
            const float fOwn = std::min(jaw_.vDepths[nCell], plan.highestCusp.value_or(Far));
            highest[i] = {std::max(highest[i][0], fOwn + Clearance),
                          std::max(highest[i][1], p.z + Clearance)};
        }
    });
    for (const auto& [fTooth, fPlate] : highest) {
        fHighestTooth_ = std::max(fHighestTooth_, fTooth);
        fHighestPlate_ = std::max(fHighestPlate_, fPlate);
    }
    return true;
}

// Must follow all calls of AddSlabs, which would otherwise take the cheek for something to clear
// and skip cells because of it. Only cells that have a height are raised, so the outline stays,
// and so do the heights that GetFlatSide uses.
void Impression::PassOverFlaps(const WaferPlan& plan)
{
    const auto [nPoints, nFaces] = plan.ends.back();
    if (nFaces == plan.faces.size())
        return;
    Draw(plan, std::span(plan.points).subspan(nPoints), std::span(plan.faces).subspan(nFaces));
    Utils::ForBlocks(teethSide_.nRows, 16, [&](size_t begin, size_t end) {
        for (auto nRow = static_cast<int>(begin); nRow < static_cast<int>(end); ++nRow) {
            for (int nColumn = 0; nColumn < teethSide_.nColumns; ++nColumn) {
                float& fHeight =
                    teethSide_.vDepths[static_cast<size_t>(nRow) * teethSide_.nColumns + nColumn];
                if (!IsEmpty(fHeight))
                    fHeight = std::max(fHeight, GetClearHeight(nColumn, nRow));
            }
        }
    });
}

float Impression::GetFlatSide(float fThickness) const
{
    constexpr float LeastOverBracket = 1.5f;
    // At a thickness of 3, with the teeth at 8 and the plate at 6, this is max(11, 7.5) = 11. With
    // the teeth at 4 and the plate at 9 it is max(7, 10.5) = 10.5.
    return std::max(fHighestTooth_ + fThickness, fHighestPlate_ + std::min(fThickness, LeastOverBracket));
}

void Impression::AddBars(const std::vector<std::array<Point, 4>>& bars)
{
    // Kept to tell which cells the bars have changed. The comparison below is exact, so flipping
    // the range twice has to give untouched cells the same value again.
    const std::vector<float> slabs = teethSide_.vDepths;
    teethSide_.FlipRange();
    for (const auto& [a, b, c, d] : bars) {
        teethSide_.DrawTriangleScaled(a - corner_, b - corner_, c - corner_, true, CellsPerMillimetre);
        teethSide_.DrawTriangleScaled(a - corner_, c - corner_, d - corner_, true, CellsPerMillimetre);
    }
    teethSide_.FlipRange();
    // A bar is drawn without regard to the jaw, so its cells are raised to where they clear it.
    size_t nCell = 0;
    for (int nRow = 0; nRow < teethSide_.nRows; ++nRow)
        for (int nColumn = 0; nColumn < teethSide_.nColumns; ++nColumn, ++nCell)
            if (float& fHeight = teethSide_.vDepths[nCell]; fHeight != slabs[nCell])
                fHeight = std::max(fHeight, GetClearHeight(nColumn, nRow));
}

// A low height is where the wafer reaches down. Along each way, dips shorter than the window are
// filled, and the lowest of the four results counts: a dip that is long in just one direction
// stays. Heights only rise, so this takes material away and never comes nearer to the jaw.
void Impression::DropNeedles()
{
    struct Way {
        int x;
        int y;
        /// In cells, to each side.
        int nHalf;
    };
    // What reaches as far as a millimetre and a half in one of them is a wall, and holds.
    constexpr Way Ways[] = {{1, 0, 15}, {1, 1, 10}, {0, 1, 15}, {1, -1, 10}};
    const int nColumns = teethSide_.nColumns, nRows = teethSide_.nRows;
    std::vector<float>& heights = teethSide_.vDepths;
    // Beside the plate, that ends as high as it can.
    std::vector<float> plate = heights;
    // Left at -Far, the surroundings would look like the deepest part of the wafer, and needles at
    // its border would pass for walls.
    std::ranges::replace_if(plate, IsEmpty, std::max(fHighestTooth_, fHighestPlate_));
    const auto spread = [&](const std::vector<float>& from, const Way& way, const auto& prefer) {
        std::vector<float> to = from;
        Utils::ForBlocks(nRows, 16, [&](size_t begin, size_t end) {
            for (int k = -way.nHalf; k <= way.nHalf; ++k) {
                // Keeps the column that is read inside the row: for k = -15 along x the first is
                // 15, for k = 15 the last 15 are left out.
                const int nFirst = std::max(0, -k * way.x), nLast = std::min(nColumns, nColumns - k * way.x);
                for (auto nRow = static_cast<int>(begin); nRow < static_cast<int>(end); ++nRow) {
                    if (nRow + k * way.y < 0 || nRow + k * way.y >= nRows)
                        continue;
                    float* pTo = to.data() + static_cast<ptrdiff_t>(nRow) * nColumns;
                    const float* pFrom =
                        from.data() + static_cast<ptrdiff_t>(nRow + k * way.y) * nColumns + k * way.x;
                    for (int i = nFirst; i < nLast; ++i)
                        pTo[i] = prefer(pTo[i], pFrom[i]);
                }
            }
        });
        return to;
    };
    std::vector<float> blunt(heights.size(), Far);
    for (const Way& way : Ways) {
        // The maximum first closes short dips, and the minimum brings longer ones back to their
        // old length. The other order would remove narrow ridges instead.
        const std::vector<float> along =
            spread(spread(plate, way, [](float a, float b) { return std::max(a, b); }), way,
                   [](float a, float b) { return std::min(a, b); });
        std::ranges::transform(blunt, along, blunt.begin(), std::ranges::min);
    }
    for (size_t i = 0; i < heights.size(); ++i) {
        // Empty cells must stay empty, since MakeSolid tells by them where there is no wafer.
        if (!IsEmpty(heights[i]))
            heights[i] = blunt[i];
    }
}

Geometry::MeshArrays Impression::MakeSolid(float fFlatSide)
{
    // Needs the empty cells, so it runs before they are filled below.
    DropNeedles();
    jaw_.Release();
    // Beside the wafer both sides now have the same height, which leaves no thickness there.
    std::ranges::replace_if(teethSide_.vDepths, IsEmpty, fFlatSide);

    constexpr float Shortest = 0.075f, FlatAngle = 5, TileSide = 4;
    Geometry::BareMesh solid =
        ThinOutInTiles(MakePlate(std::move(teethSide_), Spacing, fFlatSide), Shortest, FlatAngle, TileSide);
    // The grid starts at 0, so the points go back to the place of the jaw; their heights don't
    // change.
    for (Point& p : solid.points)
        p += corner_;
    return solid.ToArrays();
}

} // namespace Kiru::Wafer
