/*
 * Takes part of one side off each tooth of a labelled scan and asks the search for holes whether
 * it notices. The whole jaw is searched first, and what is found there is printed as told without
 * cause. Then each tooth gets several kinds of cuts in three depths, and each cut starts from the
 * whole jaw, so that losses don't add up. Told and tried cuts are counted by kind in a map that
 * the caller keeps over many jaws. For an untold cut, the error of the mended surface is printed
 * as well.
 */
#include "tests/scans/sides.h"

#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/repair/mendsurface.h"
#include "tests/scans/measure.h"
#include "tests/scans/scan.h"
#include "tests/support/objects.h"

#include <QString>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <cstdio>

namespace Kiru::Scans
{

namespace
{

using Fixtures::LabelledJaw;
using Math::Point;
using Math::Vector;

// A strip to take away. It starts inside the tooth, runs outwards, and ends fBeside before or
// behind the tooth along the row. A negative fBeside makes it narrower than the tooth, so that a
// rim stays.
struct Cut {
    const char* name;
    Vector outwards;
    /// Level, and across that.
    Vector along;
    /// To either side of the tooth.
    float fBeside;
    /// From the middle of the tooth. What is farther was seen.
    float fFarthest = 40;
};

// The middle stands for the whole triangle in the tests below, so a cut follows the borders of
// triangles and splits none.
Point GetMiddle(const LabelledJaw& jaw, size_t f)
{
    const auto& c = jaw.surface.faces[f];
    return (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3.0f;
}

// For a number that no triangle has, the first value stays larger than the second.
std::pair<float, float> GetExtent(const LabelledJaw& jaw, int nTooth, const Vector& way)
{
    std::pair<float, float> extent{FLT_MAX, -FLT_MAX};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != nTooth)
            continue;
        const float fAt = way.Dot(GetMiddle(jaw, f));
        extent = {std::min(extent.first, fAt), std::max(extent.second, fAt)};
    }
    return extent;
}

/// Nothing of that side was seen, neither tooth nor gum.
LabelledJaw CutOff(LabelledJaw jaw, const Fixtures::ToothPoints& tooth, const Cut& cut, float fShare)
{
    constexpr float Farthest = 20;
    const auto [fNear, fFar] = GetExtent(jaw, tooth.nNumber, cut.outwards);
    const auto [fFrom, fTo] = GetExtent(jaw, tooth.nNumber, cut.along);
    // For a tooth from 10 to 18 and a share of 0.25, the cut starts at 16 and takes what lies up
    // to 20 mm beyond that.
    const float fEnd = fFar - fShare * (fFar - fNear);
    std::vector<bool> kept;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const Point p = GetMiddle(jaw, f);
        const float fOut = cut.outwards.Dot(p) - fEnd, fAlong = cut.along.Dot(p);
        // Each of these conditions alone keeps a triangle. Without the limit on fOut, a cut
        // inwards could go on into the other side of the arch.
        kept.push_back(fOut < 0 || fOut > Farthest || p.Distance(tooth.centre) > cut.fFarthest ||
                       fAlong < fFrom - cut.fBeside || fAlong > fTo + cut.fBeside);
    }
    KeepFaces(jaw, kept);
    return jaw;
}

std::vector<Point> Look(const LabelledJaw& jaw)
{
    const Geometry::GeometryObjectRef pScan = MakeObject(jaw.surface);
    pScan->SetType(jaw.bUpper ? 0 : 0x10000);
    const Geometry::HolesInTeeth found = Geometry::FindHolesInTeeth(*pScan);
    // The three kinds of findings are put into one list, and an empty one means that nobody is
    // told. Half teeth count only where they are needed.
    std::vector<Point> places = found.unseenSides;
    for (const Geometry::RoundHole& hole : found.holes)
        places.push_back(hole.middle);
    for (const Geometry::HalfTooth& tooth : found.halfTeeth) {
        if (tooth.bNeeded)
            places.push_back(tooth.place);
    }
    return places;
}

/// How far the lost surface of teeth lies from what closes the holes, in millimetres.
double GetError(const LabelledJaw& whole, const LabelledJaw& cut)
{
    constexpr double Farthest = 9;
    const Geometry::GeometryObjectRef pScan = MakeObject(cut.surface);
    Geometry::MendSurface(pScan->vecVertices, pScan->vecFaces);
    // Made after the mending, which changes the vertices and faces of the object in place.
    const DistanceTo getDistance(GetSurface(*pScan));
    double fError = 0;
    for (size_t f = 0; f < whole.labels.size(); ++f) {
        if (whole.labels[f] != 0)
            fError = std::max(fError, getDistance(GetMiddle(whole, f), Farthest));
    }
    return fError;
}

} // namespace

void TrySides(const LabelledJaw& jaw, const QString& title, ToldSides& told)
{
    // Beside the tooth, or so far that its neighbours lose their sides as well.
    constexpr float Alone = 0.5f, WithOthers = 10;
    // A hole with gum all around.
    constexpr float Within = -0.5f, NearTooth = 9;
    for (const Point& place : Look(jaw))
        std::printf("  %s TOLD, though whole: %.0f %.0f %.0f\n", qPrintable(title), place.x, place.y,
                    place.z);
    const std::vector<Fixtures::ToothPoints> teeth = GetToothPoints(jaw);
    constexpr int WisdomTooth = 8;
    for (const Fixtures::ToothPoints& tooth : teeth) {
        // Nobody needs the whole of one.
        if (tooth.nNumber % 10 == WisdomTooth)
            continue;
        // Both ends of the row count as last. Where a wisdom tooth ends it, that one was skipped
        // above, and the tooth before it isn't last.
        const bool bFirst = &tooth == &teeth.front(), bLast = bFirst || &tooth == &teeth.back();
        std::vector<Cut> cuts{{"outer", tooth.outward, tooth.along, Alone},
                              {"inner", -tooth.outward, tooth.along, Alone},
                              {"outer hole", tooth.outward, tooth.along, Within, NearTooth},
                              {"inner hole", -tooth.outward, tooth.along, Within, NearTooth},
                              {"outer row", tooth.outward, tooth.along, WithOthers},
                              {"inner row", -tooth.outward, tooth.along, WithOthers}};
        // The row runs along the teeth, so the free side of the first one lies against that
        // direction.
        if (bLast)
            cuts.push_back({"hind", bFirst ? -tooth.along : tooth.along, tooth.outward, WithOthers});
        for (const Cut& cut : cuts) {
            for (const int nPercent : {25, 33, 50}) {
                const LabelledJaw left = CutOff(jaw, tooth, cut, static_cast<float>(nPercent) / 100);
                const bool bTold = !Look(left).empty();
                const QString kind = QString("%1 of %2 tooth, %3 %")
                                         .arg(cut.name, bLast                    ? "a last"
                                                        : tooth.nNumber % 10 < 4 ? "a front"
                                                                                 : "a side")
                                         .arg(nPercent);
                // First those told, then all that were tried.
                told[kind].first += bTold;
                ++told[kind].second;
                if (!bTold)
                    std::printf("  %s_%d untold: %s, %d %%, wrong by %.1f mm\n", qPrintable(title),
                                tooth.nNumber, cut.name, nPercent, GetError(jaw, left));
            }
        }
    }
}

} // namespace Kiru::Scans
