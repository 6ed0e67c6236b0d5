/*
 * Cuts a model into levels along the way out of its floor and notes for each of 72 directions how
 * far the cut reaches from the middle. The constructor does this once; the other methods compare
 * reaches over several levels to tell straight walls from gum. FindWalls counts the wall sectors
 * of each level and picks the first level where they are many and stay so. Reaches alone don't
 * tell where a surface runs across the view from the middle, so leans and bends are scaled by
 * GetFacing.
 */
#include "kiru/surface/outlines.h"

#include "kiru/math/middle.h"
#include "kiru/surface/edgetable.h"
#include "kiru/utils/parallel.h"

#include <numbers>

namespace Kiru::Geometry
{

using Math::Point;
using Math::Vector;

Outlines::Outlines(std::span<const Vertex> vertices, std::span<const Face> faces, const ModelFloor& floor)
    : z_(floor.way), x_(Math::GetUnit(z_.Cross(std::abs(z_.x) < 0.7f ? Vector(1, 0, 0) : Vector(0, 1, 0)))),
      y_(z_.Cross(x_))
{
    float fHigh = -FLT_MAX;
    Point sum;
    float fArea = 0;
    fLow_ = FLT_MAX;
    for (const Face& face : faces) {
        // A face weighs by the length of its outwards vector, which grows with its area, so that
        // finely meshed regions don't pull the middle towards them. Each corner gets a third of
        // the weight.
        const float fOfFace = static_cast<float>(GetOutwards(vertices, face).Length());
        fArea += fOfFace;
        for (const uint32_t v : face.nVertices) {
            const float z = z_.Dot(vertices[v].ptPosition);
            fLow_ = std::min(fLow_, z);
            fHigh = std::max(fHigh, z);
            sum += (vertices[v].ptPosition - Point()) * (fOfFace / 3);
        }
    }
    middle_ = sum / std::max(fArea, FLT_MIN);
    // Beyond that it is no jaw.
    constexpr float Highest = 200;
    // A height of 20.3 mm gives 40 levels, 400 are the most. Without faces the difference is far
    // below 0 and no level is left. New levels hold 0, which means nothing there.
    levels_.resize(static_cast<size_t>(std::clamp((fHigh - fLow_) / Spacing, 0.0f, Highest / Spacing)));
    constexpr size_t Shares = 16;
    // Each share of the faces writes to levels of its own, so the blocks can run side by side. The
    // largest reach wins in the end, whichever share found it.
    std::array<std::vector<Level>, Shares> shares;
    Utils::ForBlocks(Shares, 1, [&](size_t i, size_t) {
        std::vector<Level>& levels = shares[i];
        levels.resize(levels_.size());
        const size_t begin = faces.size() * i / Shares, end = faces.size() * (i + 1) / Shares;
        VisitSections(vertices, faces.subspan(begin, end - begin),
                      [&](size_t nLevel, const Point& p, const Vector&) {
                          float& fReach = levels[nLevel][GetSector(p)];
                          fReach = std::max(fReach, GetReach(p));
                      });
    });
    for (const std::vector<Level>& levels : shares) {
        for (size_t i = 0; i < levels.size(); ++i)
            std::ranges::transform(levels[i], levels_[i], levels_[i].begin(),
                                   [](float a, float b) { return std::max(a, b); });
    }
    // Has to be known before the roughness is measured, as GetFacing depends on it. For a mouth
    // fRough_ stays at Smooth.
    bMouth_ = floor.fOpening > 0 && !EndsInPlane();
    if (!bMouth_)
        fRough_ = MeasureRoughness();
}

bool Outlines::IsOuter(size_t nLevel, const Point& p) const
{
    constexpr float Thin = 1;
    return GetReach(p) > levels_[nLevel][GetSector(p)] - Thin;
}

bool Outlines::IsWall(size_t nLevel, int nSector) const
{
    // Gum may lean as far as the walls of plaster do.
    constexpr float MostLean = 0.19f, MostInMouth = 0.12f;
    const float fFirst = levels_[nLevel][nSector], fLast = levels_[nLevel + WallLevels][nSector];
    // The lean is the change of reach per level. From 30 to 31.2 over six levels it is 0.2, too
    // much for a model at a facing of 1, but a facing of 0.9 makes it 0.18, which passes.
    return fFirst > 0 && fLast > 0 &&
           std::abs(fLast - fFirst) / WallLevels * GetFacing(nLevel, nSector) <
               (bMouth_ ? MostInMouth : MostLean) &&
           GetBend(nLevel, nSector) < fRough_;
}

std::optional<Outlines::Walls> Outlines::FindWalls() const
{
    // Gum may be as straight over two thirds of an arch. The walls of a horseshoe run to the middle at
    // its ends, so they have to be higher.
    constexpr int Enough = 66, OfHorseshoe = 50;
    constexpr size_t HeightOfHorseshoe = 16;
    constexpr float Most = 0.8f, NearlyAll = 0.93f;
    std::vector<int> counts;
    // IsWall looks WallLevels further down, so the last levels get no count.
    for (size_t nLevel = 0; nLevel + WallLevels < levels_.size(); ++nLevel) {
        int& nWalls = counts.emplace_back();
        for (int i = 0; i < Sectors; ++i)
            nWalls += IsWall(nLevel, i);
    }
    // What begins with walls has no jaw on it. A scan that is inside out is seen from its border.
    if (!counts.empty() && counts[0] > Sectors / 3)
        return {};
    int nMost = 0;
    for (const int nWalls : counts)
        nMost = std::max(nMost, nWalls);
    const float fMost = Most * static_cast<float>(nMost);
    for (size_t nLevel = 0; nLevel < counts.size(); ++nLevel) {
        size_t nAll = nLevel;
        // Only a larger count replaces the one found, so nAll is the first level with the most
        // walls among the next six.
        for (size_t i = nLevel; i < std::min(nLevel + WallLevels, counts.size()); ++i)
            nAll = counts[i] > counts[nAll] ? i : nAll;
        // Above a step all walls end at once. Where some do and others begin, they were gum.
        bool bGum = false;
        float fFewest = static_cast<float>(counts[nLevel]);
        // Follows the walls until two thirds of them are gone. Counts of 60, 58, 15 end at a step
        // and pass; 60, 50, 62 fall and recover, and as 50 is less than 0.93 * 62 the start is
        // taken for gum.
        for (size_t i = nLevel; i < counts.size() && counts[i] > counts[nLevel] / 3; ++i) {
            fFewest = std::min(fFewest, static_cast<float>(counts[i]));
            bGum |= counts[i] >= counts[nLevel] && fFewest < NearlyAll * static_cast<float>(counts[i]);
        }
        const bool bHigh = levels_.size() - nLevel >= HeightOfHorseshoe;
        const auto fWalls = static_cast<float>(counts[nLevel]);
        if (counts[nLevel] >= (bHigh ? OfHorseshoe : Enough) && fWalls >= fMost &&
            fWalls >= NearlyAll * static_cast<float>(counts[nAll]) && !bGum)
            return Walls{nLevel, nAll, counts[nAll] < Enough};
    }
    return {};
}

bool Outlines::IsCutStraight(std::span<const Vertex> vertices, std::span<const Face> faces) const
{
    // In millimetres, and of the border.
    constexpr float NearEnd = 0.5f;
    constexpr double NearlyAll = 0.8;
    const float fEnd = fLow_ + static_cast<float>(levels_.size()) * Spacing - NearEnd;
    double fBorder = 0, fAtEnd = 0;
    // An edge counts as lying at the end only with both of its vertices there. Without a border
    // both sums are 0 and the answer is no.
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
            const Point &p = vertices[a].ptPosition, &q = vertices[b].ptPosition;
            fBorder += p.Distance(q);
            fAtEnd += std::min(GetHeight(p), GetHeight(q)) > fEnd ? p.Distance(q) : 0;
        });
    return fAtEnd > NearlyAll * fBorder;
}

std::vector<std::vector<WallPlace>> Outlines::GetSections(std::span<const Vertex> vertices,
                                                          std::span<const Face> faces) const
{
    std::vector<std::vector<WallPlace>> sections(levels_.size());
    VisitSections(vertices, faces, [&](size_t nLevel, const Point& p, const Vector& outwards) {
        sections[nLevel].push_back({p, outwards});
    });
    return sections;
}

int Outlines::GetSector(const Point& p) const
{
    const Vector way = p - middle_;
    const float fTurn = std::atan2(y_.Dot(way), x_.Dot(way)) / std::numbers::pi_v<float>;
    // Each sector spans 5 degrees. A turn of exactly 1 would give sector 72, which the clamp puts
    // into 71.
    return std::clamp(static_cast<int>((fTurn + 1) / 2 * Sectors), 0, Sectors - 1);
}

bool Outlines::EndsInPlane() const
{
    constexpr size_t Ragged = 2;
    constexpr int Enough = 66;
    // Looks at the last level but one, as the very last may be cut through unevenly. At least 66
    // of the 72 sectors must have something there.
    return levels_.size() > Ragged &&
           Sectors - std::ranges::count(levels_[levels_.size() - Ragged], 0.0f) >= Enough;
}

float Outlines::GetBend(size_t nLevel, int nSector) const
{
    const float fFirst = levels_[nLevel][nSector];
    const float fLean = (levels_[nLevel + WallLevels][nSector] - fFirst) / WallLevels;
    float fMost = 0;
    // Measures the levels in between against the straight line from the first reach to the last,
    // and keeps the largest gap.
    for (int i = 1; i < WallLevels; ++i)
        fMost =
            std::max(fMost, std::abs(levels_[nLevel + i][nSector] - fFirst - static_cast<float>(i) * fLean));
    return fMost * GetFacing(nLevel, nSector);
}

float Outlines::MeasureRoughness() const
{
    constexpr float Roughest = 0.4f, AsRough = 4;
    std::vector<float> bends;
    for (size_t nLevel = levels_.size() / 2; nLevel + WallLevels < levels_.size(); ++nLevel) {
        for (int i = 0; i < Sectors; ++i)
            bends.push_back(GetBend(nLevel, i));
    }
    if (bends.empty())
        return Smooth;
    // The lower half of the levels sets the measure, and its middle value isn't moved by a few odd
    // places. A middle bend of 0.05 allows 0.2; one of 0.02 would allow 0.08 and is raised to
    // 0.15.
    return std::clamp(AsRough * Math::TakeMiddle(bends), Smooth, Roughest);
}

float Outlines::GetReach(const Point& p) const
{
    const Vector way = p - middle_;
    return std::hypot(x_.Dot(way), y_.Dot(way));
}

float Outlines::GetFacing(size_t nLevel, int nSector) const
{
    if (bMouth_)
        return 1;
    constexpr float Angle = 4 * std::numbers::pi_v<float> / Sectors;
    const Level& level = levels_[nLevel];
    const float fBefore = level[(nSector + Sectors - 1) % Sectors], fAfter = level[(nSector + 1) % Sectors];
    if (fBefore <= 0 || fAfter <= 0)
        return 1;
    // The neighbours are two sectors apart, about 0.175 radians. With a reach of 30 between 28 and
    // 32 the outline changes by 4 / 0.175, about 23 per radian, so the facing is 30 / hypot(30,
    // 23), about 0.79.
    return level[nSector] / std::hypot(level[nSector], (fAfter - fBefore) / Angle);
}

} // namespace Kiru::Geometry
