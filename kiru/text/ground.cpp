/*
 * Finds the plane of a model's surface under a text by a vote of sampled points. The constructor
 * carries the faces into the text's frame, drops those wholly to one side of the reach, and puts
 * outward and inward ones into a grid each. FindGround looks up the outermost face at each corner
 * and, if a thickness is asked for, the nearest back face behind it. Then it tries the planes of
 * some of these hits and keeps the one that holds the most. Nothing changes after construction, so
 * several threads may ask at once.
 */
#include "kiru/text/ground.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numeric>
#include <utility>
#include <vector>

namespace Kiru::Text
{

namespace
{

using Math::Point;

/// What lies farthest out at the place of a corner.
struct Hit {
    float x;
    float y;
    float z = -FLT_MAX;
    /// Of the face there.
    float fSlopeX = 0;
    float fSlopeY = 0;
    /// Where the model ends behind it.
    float fBack = -FLT_MAX;
};

/// Clockwise seen from outside.
Math::Vector GetNormal(const std::array<Point, 3>& face)
{
    return (face[2] - face[0]).Cross(face[1] - face[0]);
}

float GetHeight(const std::array<Point, 3>& face, const Point& place)
{
    const Math::Vector normal = GetNormal(face);
    return face[0].z - (normal.x * (place.x - face[0].x) + normal.y * (place.y - face[0].y)) / normal.z;
}

// Corners run clockwise, so outside is to the left of an edge. With a (0, 0) and b (0, 1), the
// place (-1, 0) gives 0 * 0 - 1 * -1 = 1 and is outside. A place on the edge gives 0 and belongs
// to both faces there.
bool LiesOver(const std::array<Point, 3>& face, const Point& place)
{
    // In doubles nothing is rounded, and no place falls between two faces.
    const auto isOutside = [&](const Point& from, const Point& to) {
        const double x = place.x, y = place.y;
        return (to.x - double{from.x}) * (y - from.y) - (to.y - double{from.y}) * (x - from.x) > 0;
    };
    const auto& [a, b, c] = face;
    return !isOutside(a, b) && !isOutside(b, c) && !isOutside(c, a);
}

size_t CountInPlane(const std::vector<Hit>& hits, const Ground& ground, float fThickness)
{
    constexpr float Tolerance = 0.1f;
    return static_cast<size_t>(std::ranges::count_if(hits, [&](const Hit& hit) {
        // A hit without a back face keeps fBack at -FLT_MAX and so passes any thickness.
        return std::abs(hit.z - ground.GetHeight(hit.x, hit.y)) < Tolerance &&
               hit.z - hit.fBack >= fThickness;
    }));
}

} // namespace

Site::Site(const Geometry::GeometryObject& model, const Math::Matrix& toText, const Math::BoundingBox& reach)
{
    constexpr size_t BlockSize = 16384;
    // On which sides of the reach each vertex lies: most faces have all of theirs on the same one.
    std::vector<uint8_t> sides(model.vecVertices.size());
    Utils::ForBlocks(sides.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v) {
            const Point p = model.vecVertices[v].ptPosition * toText;
            // One bit for each side. Three vertices with 1 | 4, 1 and 1 | 8 share the bit 1, so
            // their face lies wholly beyond that side and is skipped.
            sides[v] = static_cast<uint8_t>((p.x < reach.ptMin.x) | (p.x > reach.ptMax.x) << 1 |
                                            (p.y < reach.ptMin.y) << 2 | (p.y > reach.ptMax.y) << 3);
        }
    });
    std::vector<std::array<std::vector<Corners>, 2>> parts((model.vecFaces.size() + BlockSize - 1) /
                                                           BlockSize);
    // Each block fills only the pair of its own index, so no lock is needed, and joining the pairs
    // in order keeps the order of the faces.
    Utils::ForBlocks(model.vecFaces.size(), BlockSize, [&](size_t begin, size_t end) {
        auto& [front, back] = parts[begin / BlockSize];
        for (size_t f = begin; f < end; ++f) {
            const auto& [a, b, c] = model.vecFaces[f].nVertices;
            if (sides[a] & sides[b] & sides[c])
                continue;
            const Corners corners{model.vecVertices[a].ptPosition * toText,
                                  model.vecVertices[b].ptPosition * toText,
                                  model.vecVertices[c].ptPosition * toText};
            // Upright faces are left out, or GetHeight would divide by zero. Swapping two corners
            // of a back face gives it a positive z too, so that LiesOver and GetHeight work on it
            // unchanged.
            if (const float fUp = GetNormal(corners).z; fUp > 0)
                front.push_back(corners);
            else if (fUp < 0)
                back.push_back({corners[0], corners[2], corners[1]});
        }
    });
    std::vector<Corners> allFront, allBack;
    for (const auto& [front, back] : parts) {
        allFront.insert(allFront.end(), front.begin(), front.end());
        allBack.insert(allBack.end(), back.begin(), back.end());
    }
    front_ = Cells(std::move(allFront), reach);
    back_ = Cells(std::move(allBack), reach);
}

Site::Cells::Cells(std::vector<Corners> faces, const Math::BoundingBox& reach)
    : faces_(std::move(faces)), low_(reach.ptMin)
{
    const Point size = GetCell(reach.ptMax);
    nColumns_ = static_cast<int>(size.x) + 1;
    nRows_ = static_cast<int>(size.y) + 1;
    ends_.resize(static_cast<size_t>(nColumns_) * nRows_ + 1);
    // A counting sort. Cells with 2, 0 and 3 faces give 0, 2, 0, 3, and summed 0, 2, 2, 5, the
    // starts. Filling moves each start up to its end, 2, 2, 5, so a list begins where the one
    // before it ends. Both passes must visit the same cells.
    for (const Corners& face : faces_)
        VisitCells(face, [this](size_t nCell) { ++ends_[nCell + 1]; });
    std::partial_sum(ends_.begin(), ends_.end(), ends_.begin());
    lists_.resize(ends_.back());
    // Until now they say where the lists begin.
    for (uint32_t f = 0; f < faces_.size(); ++f)
        VisitCells(faces_[f], [this, f](size_t nCell) { lists_[ends_[nCell]++] = f; });
}

Point Site::Cells::GetCell(const Point& place) const
{
    constexpr float CellsPerMillimetre = 4;
    return (place - low_) * CellsPerMillimetre;
}

template <class Visit>
void Site::Cells::VisitCells(const Corners& face, const Visit& visit) const
{
    constexpr float Rounding = 0.001f;
    const auto visitRange = [](float from, float to, int nCells, const auto& visitOne) {
        const auto nEnd = static_cast<float>(nCells);
        // A range past the last cell visits nothing, nor does the empty one from FLT_MAX to
        // -FLT_MAX. One before the first still visits cell 0, where LiesOver turns the face down
        // later.
        const int nLast = static_cast<int>(std::clamp(to + Rounding, 0.0f, nEnd - 1));
        for (int i = static_cast<int>(std::clamp(from - Rounding, 0.0f, nEnd)); i <= nLast; ++i)
            visitOne(i);
    };
    const Corners corners{GetCell(face[0]), GetCell(face[1]), GetCell(face[2])};
    const auto [yLow, yHigh] = std::minmax({corners[0].y, corners[1].y, corners[2].y});
    visitRange(yLow, yHigh, nRows_, [&](int nRow) {
        // Long slivers lie over few cells of their box.
        const float yFrom = static_cast<float>(nRow) - Rounding, yTo = yFrom + 1 + 2 * Rounding;
        float xLow = FLT_MAX, xHigh = -FLT_MAX;
        // Clips each edge to the strip of this row. One from (0, 0) to (10, 10) spans about 3 to 4
        // in row 3, so it adds columns 2 to 4 and not all eleven.
        for (int i = 0; i < 3; ++i) {
            const Point &a = corners[i], &b = corners[(i + 1) % 3];
            if (std::max(a.y, b.y) < yFrom || std::min(a.y, b.y) > yTo)
                continue;
            for (const Point& end : {a, b}) {
                const float y = std::clamp(end.y, yFrom, yTo);
                // A level edge that wasn't skipped has both ends in the strip, so it never gets to
                // the division by b.y - a.y = 0.
                const float x = y == end.y ? end.x : a.x + (b.x - a.x) * ((y - a.y) / (b.y - a.y));
                xLow = std::min(xLow, x);
                xHigh = std::max(xHigh, x);
            }
        }
        visitRange(xLow, xHigh, nColumns_,
                   [&](int nColumn) { visit(static_cast<size_t>(nRow) * nColumns_ + nColumn); });
    });
}

template <class Visit>
void Site::Cells::VisitAt(const Point& place, const Visit& visit) const
{
    const Point cell = GetCell(place);
    // Rounded down, not towards zero, or a place at -0.5 would land in cell 0.
    const int nColumn = static_cast<int>(std::floor(cell.x)), nRow = static_cast<int>(std::floor(cell.y));
    if (nColumn < 0 || nColumn >= nColumns_ || nRow < 0 || nRow >= nRows_)
        return;
    const size_t nCell = static_cast<size_t>(nRow) * nColumns_ + nColumn;
    for (uint32_t i = nCell > 0 ? ends_[nCell - 1] : 0; i < ends_[nCell]; ++i)
        visit(faces_[lists_[i]]);
}

std::optional<Ground> Site::FindGround(std::span<const Point> corners, float fThickness) const
{
    std::vector<Hit> hits;
    for (const Point& corner : corners) {
        Hit hit{corner.x, corner.y};
        front_.VisitAt(corner, [&](const Corners& face) {
            const float z = LiesOver(face, corner) ? GetHeight(face, corner) : -FLT_MAX;
            if (z <= hit.z)
                return;
            const Math::Vector normal = GetNormal(face);
            hit = {hit.x, hit.y, z, -normal.x / normal.z, -normal.y / normal.z};
        });
        // Such a corner still counts in corners.size(), so letters beside the base lower the
        // share.
        if (hit.z == -FLT_MAX)
            continue;
        if (fThickness > 0) {
            back_.VisitAt(corner, [&](const Corners& face) {
                const float z = LiesOver(face, corner) ? GetHeight(face, corner) : -FLT_MAX;
                // The nearest one behind, so a hollow model counts by its wall and not by its
                // whole height.
                if (z < hit.z)
                    hit.fBack = std::max(hit.fBack, z);
            });
        }
        hits.push_back(hit);
    }
    if (hits.empty())
        return {};

    // Enough to tell which plane it is.
    constexpr size_t Judges = 256;
    std::vector<Hit> some;
    // At most 256, spread over all: 1000 hits in steps of 1000 / 256 + 1 = 4 give 250.
    for (size_t i = 0; i < hits.size(); i += hits.size() / Judges + 1)
        some.push_back(hits[i]);
    // No base is steeper than the planes that cut it.
    constexpr float Steepest = 1.01f;
    constexpr size_t Trials = 64;
    std::optional<Ground> best;
    size_t nBest = 0;
    for (size_t i = 0; i < hits.size(); i += hits.size() / Trials + 1) {
        const Hit& hit = hits[i];
        Ground ground{hit.fSlopeX, hit.fSlopeY};
        if (std::hypot(hit.fSlopeX, hit.fSlopeY) > Steepest)
            ground = {};
        // The level is still 0 here, so GetHeight gives the part of the slope alone. With a slope
        // of 0.5, a hit at x = 4, y = 0 and z = 3 gives 3 - 2 = 1.
        ground.fLevel = hit.z - ground.GetHeight(hit.x, hit.y);
        // The first trial is taken even without votes, so best is set from here on. Among equals
        // the earlier stays.
        if (const size_t nInPlane = CountInPlane(some, ground, fThickness); !best || nInPlane > nBest) {
            best = ground;
            nBest = nInPlane;
        }
    }
    // Hits off the plane or too thin count here as well. Both limits start at 0, so fHighest is
    // never negative and fLowest never positive.
    for (const Hit& hit : hits) {
        const float fOff = hit.z - best->GetHeight(hit.x, hit.y);
        best->fHighest = std::max(best->fHighest, fOff);
        best->fLowest = std::min(best->fLowest, fOff);
    }
    best->fShare =
        static_cast<float>(CountInPlane(hits, *best, fThickness)) / static_cast<float>(corners.size());
    return best;
}

} // namespace Kiru::Text
