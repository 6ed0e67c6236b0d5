/*
 * Turns the points drawn for a dental arch into a smooth curve and lays sixteen tooth slots along
 * it. WalkSpline hands out the curve as short straight steps. GetLength and UpdateScale both go
 * through these same steps, so a slot's position and the measured length agree. After a change of
 * points UpdateScale makes missing slots, fits their scale, has ResolveOverlaps push them in from
 * the ends, and only then computes their points and directions.
 */
#include "kiru/layers/panoramiccurve.h"

#include "kiru/layers/volumespace.h"

#include <algorithm>
#include <numeric>

namespace Kiru::Layers
{

namespace
{

using Math::PointD;

/// From the midline outward.
constexpr std::array<float, 8> HalfWidths[2] = {{3.9f, 3.9f, 3.9f, 3.9f, 3.9f, 5.2f, 5.2f, 5.2f},
                                                {2.8f, 3.0f, 3.4f, 4.0f, 4.0f, 5.6f, 5.6f, 5.6f}};
constexpr double SampleDistance = 5;
constexpr double FewestSamples = 10;
/// Five metres between two points: only a damaged file has more.
constexpr double MostSamples = 1000;

/// The handle at a point between two others, in the direction of travel.
Math::VectorD GetHandle(const PointD& before, const PointD& point, const PointD& after)
{
    const double dBefore = point.Distance(before);
    const double dAfter = point.Distance(after);
    // The sum of the two unit vectors halves the angle between the legs. The length stays below
    // 0.7 of the shorter leg: distances of 10 and 30 give 0.7 * 300 / 40 = 5.25.
    return Math::GetUnit(Math::GetUnit(point - before) + Math::GetUnit(after - point)) *
           (0.7 * dBefore * dAfter / (dBefore + dAfter));
}

} // namespace

void WalkSpline(std::span<const Math::Point> points, const CurveStep& step)
{
    // Equal neighbours would give GetHandle a distance of 0 and no direction.
    std::vector<PointD> p;
    for (const Math::Point& point : points)
        if (Math::IsFinite(point) && (p.empty() || !p.back().IsNear(point, 1e-6)))
            p.emplace_back(point);

    for (size_t i = 0; i + 1 < p.size(); ++i) {
        const PointD second = i == 0 ? p[i] : p[i] + GetHandle(p[i - 1], p[i], p[i + 1]);
        const PointD third = i + 2 == p.size() ? p[i + 1] : p[i + 1] - GetHandle(p[i], p[i + 1], p[i + 2]);
        // Both ends count as samples: points 100 apart get 20 samples and so 19 steps, points 20
        // apart are raised to 10 samples.
        const auto nSamples = static_cast<int>(
            std::clamp(p[i].Distance(p[i + 1]) / SampleDistance, FewestSamples, MostSamples));
        Math::Point from(p[i]);
        for (int k = 1; k < nSamples; ++k) {
            const double u = static_cast<double>(k) / (nSamples - 1);
            const double v = 1 - u;
            const Math::Point to(p[i] * (v * v * v) + second * (3 * u * v * v) + third * (3 * u * u * v) +
                                 p[i + 1] * (u * u * u));
            if (!step(from, to))
                return;
            from = to;
        }
    }
}

void PanoramicCurve::SetCurrentJaw(uint32_t nJaw)
{
    nCurrentJaw_ = nJaw == 0 ? 0 : 1;
    for (ArchToothSlot& slot : jaws[1 - nCurrentJaw_].vSlots)
        slot.bSelected = false;
}

void PanoramicCurve::AddPoint(const Math::Point& point)
{
    for (Jaw& jaw : jaws) {
        jaw.vPoints.push_back(point);
        // Without slots, the next UpdateScale lays out the default ones anew.
        jaw.vSlots.clear();
    }
}

float PanoramicCurve::GetLength() const
{
    double dLength = 0;
    ForEachCurvePoint([&](const Math::Point& from, const Math::Point& to) {
        dLength += from.Distance(to);
        return true;
    });
    return static_cast<float>(dLength);
}

void PanoramicCurve::CreateDefaultSlots(std::vector<ArchToothSlot>& toothSlots)
{
    const std::array<float, 8>& halfWidths = HalfWidths[nCurrentJaw_];
    GetJaw().fCentre = GetLength() / 2;
    // On a short curve the middle moves outward, so that the first slot still begins at 0. The
    // upper row needs 2 * 35.1 = 70.2 on each side.
    const float fMiddle =
        std::max(GetJaw().fCentre, 2 * std::accumulate(halfWidths.begin(), halfWidths.end(), 0.0f));
    const uint32_t nRightQuadrant = nCurrentJaw_ == 0 ? 10 : 40;
    const uint32_t nLeftQuadrant = nCurrentJaw_ == 0 ? 20 : 30;

    toothSlots.assign(SlotCount, {});
    float fInnerEdge = 0;
    for (uint32_t i = 0; i < 8; ++i) {
        const float fAway = fInnerEdge + halfWidths[i];
        // The midline lies between slots 7 and 8. In the upper jaw slot 7 is tooth 11, 3.9 before
        // the middle, and slot 6 is tooth 12, 7.8 + 3.9 = 11.7 before it.
        toothSlots[7 - i] = {{}, {}, nRightQuadrant + i + 1, halfWidths[i], fMiddle - fAway};
        toothSlots[8 + i] = {{}, {}, nLeftQuadrant + i + 1, halfWidths[i], fMiddle + fAway};
        fInnerEdge += 2 * halfWidths[i];
    }
}

void PanoramicCurve::ResolveOverlaps()
{
    Jaw& jaw = GetJaw();
    float fBound = 0;
    // Each walk stops at the first slot that clears the bound, so overlaps further in stay as they
    // are.
    for (ArchToothSlot& slot : jaw.vSlots) {
        const float fExtent = jaw.fScale * slot.fHalfWidth;
        if (!(fBound > slot.fPosition - fExtent))
            break;
        slot.fPosition = fBound + fExtent;
        fBound = slot.fPosition + fExtent;
    }
    fBound = GetLength();
    for (auto slot = jaw.vSlots.rbegin(); slot != jaw.vSlots.rend(); ++slot) {
        const float fExtent = jaw.fScale * slot->fHalfWidth;
        if (!(slot->fPosition + fExtent > fBound))
            break;
        slot->fPosition = fBound - fExtent;
        fBound = slot->fPosition - fExtent;
    }
}

void PanoramicCurve::UpdateScale()
{
    Jaw& jaw = GetJaw();
    if (jaw.vPoints.size() < 2)
        return;
    if (jaw.vSlots.size() != SlotCount)
        CreateDefaultSlots(jaw.vSlots);
    const float fHalfLength = GetLength() / 2;
    float fHalfWidths = 0;
    for (const ArchToothSlot& slot : jaw.vSlots)
        fHalfWidths += slot.fHalfWidth;
    // The half widths of all sixteen slots add up to half the row, 70.2 for the default upper one.
    // A curve of length 100 then gets the scale 50 / 70.2, about 0.71.
    const bool bRoomy = fHalfLength >= fHalfWidths;
    jaw.fScale = bRoomy ? 1 : fHalfLength / fHalfWidths;
    if (bRoomy)
        for (ArchToothSlot& slot : jaw.vSlots)
            slot.fPosition += fHalfLength - jaw.fCentre;
    // Replaced only after the shift, which needs the former middle to keep each slot's distance
    // from it.
    jaw.fCentre = fHalfLength;
    ResolveOverlaps();

    const Math::Vector vNormal =
        Math::GetUnit(SwitchSpace(jaw.frameVectors[2]).Cross(SwitchSpace(jaw.frameVectors[3])));
    float fWalked = 0;
    ForEachCurvePoint([&](const Math::Point& from, const Math::Point& to) {
        const float fEnd = fWalked + from.Distance(to);
        const Math::Vector vBack = Math::GetUnit(from - to);
        for (ArchToothSlot& slot : jaw.vSlots) {
            // The half-open range gives a slot on a joint to the later step, and gives none to a
            // step of length 0, which has no direction.
            if (slot.fPosition < fWalked || slot.fPosition >= fEnd)
                continue;
            slot.ptPoint = from - vBack * (slot.fPosition - fWalked);
            slot.vDirection = vNormal.Cross(vBack);
        }
        fWalked = fEnd;
        return true;
    });
}

} // namespace Kiru::Layers
