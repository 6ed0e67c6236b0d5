#include "kiru/surface/closing.h"

#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/roundholes.h"
#include "kiru/surface/scanbody.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <iterator>

namespace Kiru::Geometry
{

namespace
{

/// In millimetres.
constexpr float Spacing = 0.5f;

/// What a model shows to the other jaw.
struct Side {
    /// Towards the other jaw; -FLT_MAX beside the model.
    std::vector<float> heights;
    std::vector<uint8_t> isTooth;
    /// The mean height of its tips.
    float fBite = 0;
};

Side Look(const ClosingModel& model, const ColumnGrid& grid, float fUp)
{
    // In places, as far as a cusp is wide.
    constexpr int AroundTip = static_cast<int>(2 / Spacing);
    // In millimetres. What rises farther over a tip is no part of its tooth.
    constexpr float AboveTip = 1.5f;
    const size_t nPlaces = static_cast<size_t>(grid.nColumns) * grid.nRows;
    Side side{std::vector<float>(nPlaces, -FLT_MAX), std::vector<uint8_t>(nPlaces)};
    grid.VisitCrossings(model.vertices, model.faces, [&](int i, int j, float z, bool) {
        float& fHeight = side.heights[static_cast<size_t>(i) * grid.nRows + j];
        fHeight = std::max(fHeight, fUp * z);
    });
    for (const Cusp& cusp : model.tips) {
        const Math::Point& tip = cusp.place;
        side.fBite += fUp * tip.z / static_cast<float>(model.tips.size());
        const int i = static_cast<int>(std::lround((tip.x - grid.fLeft) / Spacing)),
                  j = static_cast<int>(std::lround((tip.y - grid.fFront) / Spacing));
        if (i >= 0 && i < grid.nColumns && j >= 0 && j < grid.nRows)
            grid.VisitSquare(static_cast<size_t>(i) * grid.nRows + j, AroundTip, [&](size_t n, int, int) {
                side.isTooth[n] |= side.heights[n] < fUp * tip.z + AboveTip;
            });
    }
    return side;
}

} // namespace

std::vector<Cusp> FindTipsOfTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                                  const Relief& relief, const Math::Vector& toRoots)
{
    // In millimetres. A last tooth may be a little higher than the others.
    constexpr float NearEnd = 5, Higher = 1.5f;
    // Small holes may lie anywhere in teeth.
    const std::vector<Mesh::BorderLoop> borders = FindOpenings(vertices, faces).borders;
    std::vector<Math::Point> end;
    if (!borders.empty()) {
        for (const Mesh::BorderEdge& edge : Mesh::GetLongestLoop(borders))
            end.push_back(vertices[edge.nFrom].ptPosition);
    }
    const Mesh::VertexCells cells(end);
    std::vector<Cusp> tips = FindBitingCusps(relief.cusps, toRoots), whole;
    const auto isAtEnd = [&](const Cusp& tip) {
        const int nNearest = cells.FindNearest(tip.place);
        return nNearest >= 0 && end[nNearest].Distance(tip.place) < NearEnd;
    };
    std::ranges::copy_if(tips, std::back_inserter(whole), [&](const Cusp& tip) { return !isAtEnd(tip); });
    if (whole.empty())
        return tips;
    const float fHighest = GetHighestTip(whole, toRoots) - Higher;
    std::erase_if(tips, [&](const Cusp& tip) { return toRoots.Dot(tip.place) < fHighest && isAtEnd(tip); });
    return tips;
}

std::optional<Obstacle> FindObstacle(const ClosingModel& upper, const ClosingModel& lower)
{
    // In millimetres. Jaws that aren't quite in their bite meet elsewhere than the patient's.
    constexpr float MostApart = 2;
    // In square millimetres. With fewer teeth above each other nobody knows how far the jaws close.
    constexpr float LeastOfTeeth = 20;
    const Math::BoundingBox above = GetBox(upper.vertices), below = GetBox(lower.vertices);
    const float fLeft = std::max(above.ptMin.x, below.ptMin.x),
                fFront = std::max(above.ptMin.y, below.ptMin.y),
                fWidth = std::min(above.ptMax.x, below.ptMax.x) - fLeft,
                fDepth = std::min(above.ptMax.y, below.ptMax.y) - fFront;
    if (!(fWidth > 0 && fDepth > 0) || upper.tips.empty() || lower.tips.empty())
        return {};
    const ColumnGrid grid{fLeft, fFront, Spacing, static_cast<int>(fWidth / Spacing) + 1,
                          static_cast<int>(fDepth / Spacing) + 1};
    std::array<Side, 2> sides;
    Utils::ForBlocks(
        2, 1, [&](size_t i, size_t) { sides[i] = i == 0 ? Look(upper, grid, -1) : Look(lower, grid, 1); });
    const size_t nPlaces = sides[0].heights.size();
    const auto getAboveBite = [&](const Side& side, size_t n) { return side.heights[n] - side.fBite; };
    for (;;) {
        float fFirst = FLT_MAX, fTeeth = FLT_MAX;
        size_t nFirst = 0, nOfTeeth = 0;
        for (size_t n = 0; n < nPlaces; ++n) {
            // A wall that is moved aside by a hair meets far earlier, but only along a line.
            float fGap = -FLT_MAX;
            grid.VisitSquare(n, 1, [&](size_t k, int, int) {
                fGap = std::max(fGap, -sides[0].heights[k] - sides[1].heights[k]);
            });
            if (fGap < fFirst) {
                fFirst = fGap;
                nFirst = n;
            }
            // Beside a model, nothing meets.
            if (sides[0].isTooth[n] && sides[1].isTooth[n] && fGap < FLT_MAX) {
                fTeeth = std::min(fTeeth, fGap);
                ++nOfTeeth;
            }
        }
        if (static_cast<float>(nOfTeeth) * Spacing * Spacing < LeastOfTeeth || fTeeth - fFirst < MostApart)
            return {};
        const bool bUpper = getAboveBite(sides[0], nFirst) > getAboveBite(sides[1], nFirst);
        const ClosingModel& model = bUpper ? upper : lower;
        std::vector<float>& heights = sides[!bUpper].heights;
        const auto getPlace = [&](size_t n) {
            return Math::Point(grid.GetX(static_cast<int>(n) / grid.nRows),
                               grid.GetY(static_cast<int>(n) % grid.nRows),
                               bUpper ? -heights[n] : heights[n]);
        };
        // It stands there on purpose.
        const auto body = FindScanBody(model.vertices, model.faces, getPlace(nFirst),
                                       Math::Vector(0, 0, bUpper ? 1.0f : -1.0f));
        if (!body)
            return Obstacle{fTeeth - fFirst, bUpper};
        for (size_t n = 0; n < nPlaces; ++n) {
            if (body->Covers(getPlace(n)))
                heights[n] = -FLT_MAX;
        }
    }
}

} // namespace Kiru::Geometry
