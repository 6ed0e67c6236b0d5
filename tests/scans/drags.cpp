/*
 * Tries out whether IsCrownDivided notices contours that cut through a crown, and keeps quiet
 * about good ones. Contours are traced from marks on a labelled jaw and judged first untouched,
 * then with the labels themselves as regions. After that one point at a time is dragged onto the
 * crown, the regions are selected anew, and the crown area lost by it decides which answer is
 * expected. Each contour is put back after its drag, so the drags don't add up.
 */
#include "tests/scans/drags.h"

#include "kiru/contours/toothcontour.h"
#include "kiru/contours/tracing/construction.h"
#include "kiru/contours/tracing/dividedcrowns.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/support/fixtures/outlines.h"

#include <algorithm>
#include <cstdio>
#include <optional>

namespace Kiru::Scans
{

namespace
{

using Contours::JawSurface;
using Contours::OutlinedTooth;
using Contours::Region;
using Fixtures::LabelledJaw;
using Math::Point;

/// In square millimetres, what lies in no region of the crown as it is labelled.
double GetLost(const LabelledJaw& jaw, const JawSurface& surface, const std::vector<Region>& regions,
               int nNumber)
{
    std::vector<bool> isTaken(jaw.labels.size());
    for (const Region& region : regions) {
        for (const uint32_t f : region)
            isTaken[f] = true;
    }
    double fLost = 0;
    for (uint32_t f = 0; f < jaw.labels.size(); ++f)
        fLost += jaw.labels[f] == nNumber && !isTaken[f] ? Contours::GetArea(surface.GetTriangle(f)) : 0;
    return fLost;
}

/// As the mouse does it.
Contours::Chain Drag(const JawSurface& jaw, const OutlinedTooth& tooth, const Point& from, const Point& to)
{
    constexpr double Farthest = 4;
    constexpr uint32_t Following = 3;
    Geometry::Geometry document{nullptr};
    const auto pContour = std::make_shared<Contours::ToothContour>(&document, tooth.nIndex);
    pContour->aPoints = tooth.contour;
    // The contour needn't run through the mark, so the point closest to it is the one that is
    // dragged.
    const auto nearest = std::ranges::min_element(
        tooth.contour, {}, [&from](const auto& point) { return point.ptPosition.Distance(from); });
    // With no surface within reach of the target, the contour comes back unchanged.
    if (const uint32_t f = jaw.FindNearestFace(to, Farthest); f != Contours::NoIndex) {
        const Contours::Triangle triangle = jaw.GetTriangle(f);
        // The point goes to the middle of the triangle found, which puts it on the surface even
        // where the target, such as half-way between two marks, lies off it.
        pContour->DragPoint(jaw, static_cast<int>(nearest - tooth.contour.begin()), Following,
                            {Point((triangle[0] + triangle[1] + triangle[2]) / 3.0), nearest->nObjectId, f});
    }
    return pContour->aPoints;
}

} // namespace

void TryDrags(const LabelledJaw& jaw, const QString& title, float fJitter, uint32_t nSeed, ToldDrags& told)
{
    const Geometry::MeshArrays arrays = Fixtures::ToArrays(jaw.surface);
    const JawSurface surface(arrays.vertices, arrays.faces);
    std::vector<OutlinedTooth> teeth = Fixtures::GetMarkedTeeth(jaw, fJitter, nSeed);
    // Must come before any selection of regions, which works on the contours of all teeth
    // together.
    for (OutlinedTooth& tooth : teeth)
        tooth.contour = Contours::TraceFromSeeds(surface, tooth.points);
    // Counts an answer under its kind, as told and as asked. It reads the teeth as they are at
    // that moment, so a dragged contour has to be in place when it is called.
    const auto look = [&](const QString& kind, const std::vector<Region>& regions, size_t nTooth,
                          std::optional<bool> expected) {
        const bool bTold = Contours::IsCrownDivided(surface, teeth, regions, nTooth);
        told[kind].first += bTold;
        ++told[kind].second;
        // Without an expectation the answer is compared with itself, so it is counted but never
        // printed.
        if (bTold != expected.value_or(bTold))
            std::printf("  %s_%d %s: %s\n", qPrintable(title),
                        static_cast<int>(Contours::GetFdiNumber(teeth[nTooth].nIndex)),
                        bTold ? "TOLD" : "untold", qPrintable(kind));
    };
    // The regions as someone would have corrected them: all triangles with the label of the tooth.
    std::vector<Region> labelled(teeth.size());
    for (size_t i = 0; i < teeth.size(); ++i) {
        for (uint32_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] == Contours::GetFdiNumber(teeth[i].nIndex))
                labelled[i].push_back(f);
        }
    }
    const std::vector<Region> proposed = Contours::SelectToothRegions(surface, teeth);
    for (size_t i = 0; i < teeth.size(); ++i) {
        look("as proposed", proposed, i, false);
        look("corrected", labelled, i, false);
        const auto nNumber = static_cast<int>(Contours::GetFdiNumber(teeth[i].nIndex));
        // What the proposal misses before any drag. If that is 1 mm² and 9 mm² are missing
        // afterwards, the drag has cost 8.
        const double fWithout = GetLost(jaw, surface, proposed, nNumber);
        const std::vector<Point>& marks = teeth[i].points.bracket;
        // The bracket runs from the outer side to the inner one, with the edges next to its two
        // ends.
        const Point outer = marks[1], inner = marks[marks.size() - 2], top(teeth[i].points.GetTop());
        const Contours::Chain contour = teeth[i].contour;
        for (const auto& [name, from, to] :
             {std::tuple{"outer side, half-way", marks[0], (marks[0] + outer) / 2},
              {"outer side, edge", marks[0], outer},
              {"outer side, top", marks[0], top},
              {"inner side, half-way", marks.back(), (marks.back() + inner) / 2},
              {"inner side, edge", marks.back(), inner},
              {"inner side, top", marks.back(), top},
              {"beside, top", (*teeth[i].points.measurement)[0].ptPosition, top}}) {
            teeth[i].contour = Drag(surface, teeth[i], from, to);
            const std::vector<Region> regions = Contours::SelectToothRegions(surface, teeth);
            // What closes no tooth off is told anyway.
            const double fLost = GetLost(jaw, surface, regions, nNumber) - fWithout;
            // Up to 5 mm² is too little to judge. From there to 12 either answer will do, and from
            // 12 on the division has to be told. A tooth left with no region at all is passed
            // over.
            if (!regions[i].empty() && fLost > 5)
                look(QString("%1, loses %2").arg(name, fLost < 12 ? "5 to 12 mm²" : "more"), regions, i,
                     fLost < 12 ? std::nullopt : std::optional(true));
            // The next drag and the other teeth must start from the traced contour.
            teeth[i].contour = contour;
        }
    }
}

} // namespace Kiru::Scans
