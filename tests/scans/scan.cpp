#include "tests/scans/scan.h"

#include "kiru/math/matrix.h"
#include "kiru/surface/edgetable.h"

#include <algorithm>
#include <cfloat>
#include <map>
#include <random>

namespace Kiru::Scans
{

using Fixtures::LabelledJaw;
using Math::Point;

namespace
{

Point GetMiddle(const LabelledJaw& jaw, size_t f)
{
    const auto& c = jaw.surface.faces[f];
    return (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3.0f;
}

template <typename Test>
void Drop(LabelledJaw& jaw, const Test& isDropped)
{
    std::vector<bool> kept;
    for (size_t f = 0; f < jaw.labels.size(); ++f)
        kept.push_back(!isDropped(GetMiddle(jaw, f), jaw.labels[f] != 0));
    KeepFaces(jaw, kept);
}

std::vector<Point> GetBorder(const LabelledJaw& jaw)
{
    std::vector<Geometry::Face> faces(jaw.surface.faces.size());
    for (size_t f = 0; f < faces.size(); ++f)
        std::ranges::copy(jaw.surface.faces[f], faces[f].nVertices.begin());
    std::vector<Point> border;
    Geometry::EdgeTable(faces, static_cast<uint32_t>(jaw.surface.points.size()))
        .VisitEdges([&](uint32_t a, uint32_t, std::span<const Geometry::FaceSide> sides) {
            if (sides.size() == 1)
                border.push_back(jaw.surface.points[a]);
        });
    return border;
}

void DropPalate(LabelledJaw& jaw)
{
    constexpr float BesideTeeth = 5;
    std::vector<Point> teeth;
    float yFront = FLT_MAX;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == 0)
            continue;
        teeth.push_back(GetMiddle(jaw, f));
        yFront = std::min(yFront, teeth.back().y);
    }
    Drop(jaw, [&](const Point& p, bool bTooth) {
        return !bTooth && std::abs(p.x) < 20 && p.y > yFront + 10 &&
               std::ranges::none_of(teeth, [&](const Point& t) { return t.Distance(p) < BesideTeeth; });
    });
}

/// Cheek or tongue that came into the picture.
void AddIsland(LabelledJaw& jaw, const Point& middle, float fRadius)
{
    for (size_t f = 0, nFaces = jaw.labels.size(); f < nFaces; ++f) {
        if (GetMiddle(jaw, f).Distance(middle) > fRadius)
            continue;
        std::array<int, 3> face = jaw.surface.faces[f];
        for (int& v : face) {
            jaw.surface.points.push_back(jaw.surface.points[v] + Math::Vector(middle.x > 0 ? 7 : -7, 3, 0));
            v = static_cast<int>(jaw.surface.points.size()) - 1;
        }
        jaw.surface.faces.push_back(face);
        jaw.labels.push_back(0);
    }
}

} // namespace

void Mirror(LabelledJaw& jaw)
{
    for (Point& p : jaw.surface.points)
        p.x = -p.x;
    for (auto& face : jaw.surface.faces)
        std::swap(face[1], face[2]);
    for (uint8_t& nLabel : jaw.labels) {
        if (nLabel != 0)
            nLabel = static_cast<uint8_t>(nLabel + (nLabel / 10 % 2 == 1 ? 10 : -10));
    }
}

void Refine(LabelledJaw& jaw)
{
    Fixtures::Surface& surface = jaw.surface;
    std::map<std::pair<int, int>, int> middles;
    const auto getMiddle = [&](int a, int b) {
        const auto [place, bNew] = middles.try_emplace(std::minmax(a, b), surface.points.size());
        if (bNew)
            surface.points.push_back((surface.points[a] + surface.points[b]) * 0.5f);
        return place->second;
    };
    for (size_t f = 0, nFaces = surface.faces.size(); f < nFaces; ++f) {
        const auto [a, b, c] = surface.faces[f];
        const int ab = getMiddle(a, b), bc = getMiddle(b, c), ca = getMiddle(c, a);
        surface.faces[f] = {ab, bc, ca};
        surface.faces.insert(surface.faces.end(), {{a, ab, ca}, {ab, b, bc}, {ca, bc, c}});
        jaw.labels.insert(jaw.labels.end(), 3, jaw.labels[f]);
    }
}

void KeepFaces(LabelledJaw& jaw, const std::vector<bool>& kept)
{
    size_t nKept = 0;
    for (size_t f = 0; f < kept.size(); ++f) {
        if (kept[f]) {
            jaw.surface.faces[nKept] = jaw.surface.faces[f];
            jaw.labels[nKept++] = jaw.labels[f];
        }
    }
    jaw.surface.faces.resize(nKept);
    jaw.labels.resize(nKept);
}

void Vary(LabelledJaw& jaw, unsigned nSeed)
{
    std::mt19937 place(nSeed), border(2 * nSeed + jaw.bUpper);
    const auto pick = [](std::mt19937& random, float fLow, float fHigh) {
        return fLow + (fHigh - fLow) * static_cast<float>(random() % 1000) / 1000;
    };
    if (place() % 2 == 0)
        Mirror(jaw);

    // Gum only, and of its outer border: a hole within would be filled.
    const std::vector<Point> edges = GetBorder(jaw);
    for (int i = 0; i < 6 && !edges.empty(); ++i) {
        const Point middle = edges[border() % edges.size()];
        const float fRadius = pick(border, 0.5f, 4);
        Drop(jaw, [&](const Point& p, bool bTooth) { return !bTooth && p.Distance(middle) < fRadius; });
    }
    if (border() % 2 == 0) {
        const float fSide = border() % 2 == 0 ? 1.0f : -1.0f;
        float yEnd = -FLT_MAX;
        for (const Point& p : jaw.surface.points) {
            if (p.x * fSide > 5)
                yEnd = std::max(yEnd, p.y);
        }
        yEnd -= pick(border, 0, 15);
        Drop(jaw, [&](const Point& p, bool) { return p.x * fSide > 5 && p.y > yEnd; });
    }
    if (border() % 3 == 0) {
        const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
        float zNeck = -FLT_MAX;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (jaw.labels[f] != 0)
                zNeck = std::max(zNeck, GetMiddle(jaw, f).z * fRoots);
        }
        zNeck += pick(border, 0.5f, 5);
        Drop(jaw, [&](const Point& p, bool) { return p.z * fRoots > zNeck; });
    }

    std::mt19937 flaws(3 * nSeed + jaw.bUpper);
    if (flaws() % 3 == 0 && jaw.bUpper)
        DropPalate(jaw);
    for (unsigned i = flaws() % 4; i > 0; --i) {
        const Point middle = GetMiddle(jaw, flaws() % jaw.labels.size());
        const float fRadius = pick(flaws, 0.3f, 2);
        Drop(jaw, [&](const Point& p, bool bTooth) { return !bTooth && p.Distance(middle) < fRadius; });
    }
    for (unsigned i = flaws() % 3; i > 0; --i)
        AddIsland(jaw, GetMiddle(jaw, flaws() % jaw.labels.size()), pick(flaws, 0.5f, 4));
    if (flaws() % 4 == 0)
        Refine(jaw);

    Math::Matrix turn;
    turn.RotateX(pick(place, -7, 7));
    turn.RotateY(pick(place, -7, 7));
    turn.RotateZ(pick(place, -5, 5));
    for (Point& p : jaw.surface.points)
        p = p * turn;
}

} // namespace Kiru::Scans
