/*
 * Checks the overlap depth that the aligner code finds between neighbouring teeth against one
 * measured on points scattered over the scanned crowns. Each pair is taken once, and one tooth is
 * pushed, turned or tipped against the other by a matrix. The same matrix goes to GetOverlapDepth
 * and to the points, so both judge the same position. The differences are counted in the caller's
 * map, which goes on adding up over several calls.
 */
#include "tests/scans/contacts.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/overlapdepth.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/mesh/surfacedistance.h"
#include "tests/support/fixtures/outlines.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <cstdio>
#include <numbers>

namespace Kiru::Scans
{

namespace
{

using Geometry::GeometryObject;
using Math::Point;
using Math::Vector;

/// What a scanner has seen of a tooth, as points close together.
std::vector<Point> SampleScanned(const Fixtures::LabelledJaw& jaw, int nTooth)
{
    constexpr float Spacing = 0.07f;
    std::vector<Point> places;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != nTooth)
            continue;
        const auto& [a, b, c] = jaw.surface.faces[f];
        const Point p = jaw.surface.points[a];
        const Vector u = jaw.surface.points[b] - p, w = jaw.surface.points[c] - p;
        // The longest side sets the number of steps, so no step is longer than the spacing. A
        // longest side of 0.2 gives 2 + 1 = 3 steps of at most 0.067, and ten points.
        const int n = static_cast<int>(std::max({u.Length(), w.Length(), (u - w).Length()}) / Spacing) + 1;
        for (int i = 0; i <= n; ++i) {
            for (int j = 0; i + j <= n; ++j)
                places.push_back(p + u * (float(i) / float(n)) + w * (float(j) / float(n)));
        }
    }
    return places;
}

// Height is ignored. Dropping what lies far from the neighbour saves time, as GetLeastOverlap goes
// over the points 36 times.
std::vector<Point> TakeNear(std::vector<Point> places, const Math::BoundingBox& box)
{
    constexpr float Reach = 2.5f;
    std::erase_if(places, [&box](const Point& p) {
        return p.x < box.ptMin.x - Reach || p.x > box.ptMax.x + Reach || p.y < box.ptMin.y - Reach ||
               p.y > box.ptMax.y + Reach;
    });
    return places;
}

/// How far the first has to be moved along this way to be free of the second; negative for a gap.
float GetOverlap(const std::vector<Point>& first, const std::vector<Point>& second, const Vector& way)
{
    constexpr float Cell = 0.1f;
    constexpr int Size = 256;
    const Vector across(-way.y, way.x, 0);
    const Point middle = second[second.size() / 2];
    std::vector<float> farthest(size_t{Size} * Size, -FLT_MAX);
    const auto getCell = [&](const Point& p) {
        // Rounding down keeps the cells on both sides of the middle equally wide; a plain cast
        // would merge the two around zero.
        const int x = int(std::floor((p - middle).Dot(across) / Cell)) + Size / 2;
        const int y = int(std::floor((p.z - middle.z) / Cell)) + Size / 2;
        return x >= 0 && y >= 0 && x < Size && y < Size ? y * Size + x : -1;
    };
    for (const Point& p : second) {
        if (const int n = getCell(p); n >= 0)
            farthest[n] = std::max(farthest[n], p.Dot(way));
    }
    // Stays this low if the sets share no cell, and GetLeastOverlap then makes it zero.
    float fOverlap = -FLT_MAX;
    for (const Point& p : first) {
        if (const int n = getCell(p); n >= 0)
            fOverlap = std::max(fOverlap, farthest[n] - p.Dot(way));
    }
    return fOverlap;
}

/// On the shortest level way.
float GetLeastOverlap(const std::vector<Point>& first, const std::vector<Point>& second)
{
    // Tries 36 directions, 10 degrees apart, since crowns may be freed with less movement sideways
    // than along the line between their centres.
    float fLeast = FLT_MAX;
    for (int nAngle = 0; nAngle < 360; nAngle += 10) {
        const float f = float(nAngle) * std::numbers::pi_v<float> / 180;
        fLeast = std::min(fLeast, GetOverlap(first, second, {std::cos(f), std::sin(f), 0}));
    }
    return std::max(fLeast, 0.0f);
}

} // namespace

void TryContacts(const Geometry::Geometry& document, const Fixtures::LabelledJaw& jaw, const QString& title,
                 std::map<QString, MeasuredContacts>& measured)
{
    constexpr double Allowed = 0.15;
    std::map<const GeometryObject*, std::pair<Aligners::MeasuredTooth, std::vector<Point>>> teeth;
    for (const GeometryObject* pTooth : document.GetAligners().GetTeeth()) {
        const auto nNumber = static_cast<int>(
            Geometry::GetFdiNumber(document.GetToothSlot(static_cast<uint32_t>(pTooth->typeCode))));
        teeth.emplace(std::piecewise_construct, std::forward_as_tuple(pTooth),
                      std::forward_as_tuple(Aligners::MeasuredTooth(*pTooth), SampleScanned(jaw, nNumber)));
    }
    struct Way {
        const char* name;
        double fTurn;
        double fTip;
    };
    for (const auto& [pTooth, own] : teeth) {
        for (const GeometryObject* pOther : document.GetAdjacentTeeth(pTooth->typeCode)) {
            const auto found = teeth.find(pOther);
            // Neighbours name each other, so the pair is left to the tooth with the lower code.
            if (found == teeth.end() || pOther->typeCode < pTooth->typeCode)
                continue;
            const auto& other = found->second;
            const Point centre = pOther->boundBox.GetCenter();
            // Points from the other tooth to this one, so a positive push drives the other into
            // it.
            Vector way = pTooth->boundBox.GetCenter() - centre;
            way.z = 0;
            way.Normalize();
            const std::vector<Point> here = TakeNear(own.second, pOther->boundBox),
                                     there = TakeNear(other.second, pTooth->boundBox);
            // Crowns may already overlap in the scan. This share is taken off below, which leaves
            // what the movement has added.
            const float fBefore = GetLeastOverlap(here, there);
            for (const auto& [name, fTurn, fTip] : {Way{"pushed", 0, 0},
                                                    {"turned 10", 10, 0},
                                                    {"turned -10", -10, 0},
                                                    {"tipped 5", 0, 5},
                                                    {"tipped -5", 0, -5}}) {
                for (const float fPush : {0.0f, 0.2f, 0.5f, 0.8f}) {
                    Math::Matrix place;
                    // Read from the last call to the first: the centre goes to the origin, the way
                    // is turned onto the x axis, the tooth is tipped about the level axis across
                    // it, then turned back and put in its pushed place. Without a tip the two
                    // turns about z leave just fTurn.
                    place.Translate(centre.x + fPush * way.x, centre.y + fPush * way.y, centre.z);
                    const auto fAngle = float(std::atan2(way.y, way.x) * 180 / std::numbers::pi);
                    place.RotateZ(float(fAngle));
                    place.RotateY(float(fTip));
                    place.RotateZ(float(fTurn) - fAngle);
                    place.Translate(-centre.x, -centre.y, -centre.z);
                    std::vector<Point> moved;
                    for (const Point& p : there)
                        moved.push_back(p * place);
                    const double fTrue = std::max(GetLeastOverlap(here, moved) - fBefore, 0.0f);
                    // The depth is negative where the teeth overlap, hence the sign.
                    const double fFound = -GetOverlapDepth(own.first, {}, other.first, place);
                    MeasuredContacts& sum = measured[QString("%1 by %2").arg(name).arg(fPush)];
                    ++sum.nAll;
                    // With 0.50 as the truth, 0.30 is too low and 0.70 too high. With 0.16 as the
                    // truth, 0.04 counts as none but not as too low, so the counts are
                    // independent.
                    sum.nTooLow += fFound < fTrue - Allowed;
                    sum.nTooHigh += fFound > fTrue + Allowed;
                    sum.nNone += fTrue > Allowed && fFound < 0.05;
                    if (std::abs(fFound - fTrue) > Allowed)
                        std::printf("  %s %x-%x %s by %g: %.2f instead of %.2f, before %.2f\n",
                                    qPrintable(title), pTooth->typeCode, pOther->typeCode, name, fPush,
                                    fFound, fTrue, fBefore);
                }
            }
        }
    }
}

} // namespace Kiru::Scans
