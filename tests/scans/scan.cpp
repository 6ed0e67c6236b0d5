/*
 * Turns a labelled jaw mesh into variants for tests: ChangeTeeth makes one change named by a word,
 * while Vary and Reshape damage, bend and turn a jaw by numbers drawn from a seed. They share a
 * LabelledJaw, whose labels run parallel to its faces, with 0 for gum, so code that adds or
 * removes faces has to keep both in step. Most helpers pick triangles by label or by the place of
 * their middle, then relabel them, drop them through KeepFaces, or append new ones at the end.
 * They assume an upright jaw with its midline near x = 0, the front at small y, and z times fRoots
 * growing from cusps to roots, so tilting it comes last.
 */
#include "tests/scans/scan.h"

#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/holefilling.h"
#include "kiru/surface/repair/holeloops.h"
#include "kiru/surface/tubemesh.h"
#include "tests/support/fixtures/outlines.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <cstdio>
#include <map>
#include <random>
#include <set>

namespace Kiru::Scans
{

using Fixtures::LabelledJaw;
using Math::Point;

namespace
{

// Drop and the searches for the nearest tooth judge a triangle by this mean of its corners alone,
// so a large triangle may reach past a radius that its middle meets.
Point GetMiddle(const LabelledJaw& jaw, size_t f)
{
    const auto& c = jaw.surface.faces[f];
    return (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3.0f;
}

/// Its edges, as their triangles run round.
std::set<std::pair<int, int>> FindBorder(const Fixtures::Surface& surface)
{
    std::set<std::pair<int, int>> edges;
    for (const auto& face : surface.faces) {
        for (int i = 0; i < 3; ++i) {
            const int a = face[i], b = face[(i + 1) % 3];
            // Two neighbours that are wound alike run along their common edge in opposite
            // directions, so the second one erases what the first one left. Faces 0,1,2 and 2,1,3
            // cancel 1-2 and leave 0-1, 2-0, 1-3 and 3-2.
            if (edges.erase({b, a}) == 0)
                edges.emplace(a, b);
        }
    }
    return edges;
}

// Calls the test with the middle of each triangle and whether it has a nonzero label. The whole
// answer is collected before KeepFaces moves anything, so the test may look at the jaw as it was.
template <typename Test>
void Drop(LabelledJaw& jaw, const Test& isDropped)
{
    std::vector<bool> kept;
    for (size_t f = 0; f < jaw.labels.size(); ++f)
        kept.push_back(!isDropped(GetMiddle(jaw, f), jaw.labels[f] != 0));
    KeepFaces(jaw, kept);
}

// Returns places and not vertex numbers, so the result stays usable after faces have been dropped
// or points moved elsewhere in the list.
std::vector<Point> GetBorder(const LabelledJaw& jaw)
{
    std::vector<Geometry::Face> faces(jaw.surface.faces.size());
    for (size_t f = 0; f < faces.size(); ++f)
        std::ranges::copy(jaw.surface.faces[f], faces[f].nVertices.begin());
    std::vector<Point> border;
    Geometry::EdgeTable(faces, static_cast<uint32_t>(jaw.surface.points.size()))
        .VisitEdges([&](uint32_t a, uint32_t, std::span<const Geometry::FaceSide> sides) {
            // An edge with one side lies on a border. Only its first end is taken, as the next
            // border edge usually brings the other.
            if (sides.size() == 1)
                border.push_back(jaw.surface.points[a]);
        });
    return border;
}

// Drops gum within 20 of the midline and more than 10 behind the foremost tooth, except for a seam
// of 5 around the teeth. It has to run before the jaw is turned, since it relies on x = 0. Without
// teeth yFront stays at FLT_MAX and nothing is dropped.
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
    // The number of faces is taken once, because the loop appends to the same lists and would
    // otherwise visit its own copies.
    for (size_t f = 0, nFaces = jaw.labels.size(); f < nFaces; ++f) {
        if (GetMiddle(jaw, f).Distance(middle) > fRadius)
            continue;
        // Each copied triangle gets three new points of its own, so the island shares no vertex
        // with the jaw, nor do its triangles with each other. It is moved 7 away from the midline
        // and 3 to the back.
        std::array<int, 3> face = jaw.surface.faces[f];
        for (int& v : face) {
            jaw.surface.points.push_back(jaw.surface.points[v] + Math::Vector(middle.x > 0 ? 7 : -7, 3, 0));
            v = static_cast<int>(jaw.surface.points.size()) - 1;
        }
        jaw.surface.faces.push_back(face);
        jaw.labels.push_back(0);
    }
}

/// Lets each vertex that isn't fixed find its place among its neighbours.
void Relax(std::vector<Point>& points, const std::vector<std::array<int, 3>>& faces,
           const std::vector<uint8_t>& isFixed)
{
    // Both lists are filled from the old places before any point moves, so the result doesn't
    // depend on the order of vertices. The fixed vertices hold the shape: the free ones settle
    // between them as a smooth film. isFixed needs an entry for each point.
    constexpr int Passes = 500;
    std::vector<Math::Vector> sums(points.size());
    std::vector<int> counts(points.size());
    for (int pass = 0; pass < Passes; ++pass) {
        std::ranges::fill(sums, Math::Vector());
        std::ranges::fill(counts, 0);
        for (const auto& face : faces) {
            for (int i = 0; i < 3; ++i) {
                // Each face gives a corner only its next corner, so around an inner vertex each
                // neighbour counts once and not twice.
                sums[face[i]] += points[face[(i + 1) % 3]] - points[face[i]];
                ++counts[face[i]];
            }
        }
        // Adding the mean way to the neighbours puts the vertex at their mean: at 1 between
        // neighbours at 0 and 4, the sum is -1 + 3 = 2, the mean 1, and it moves to 2. Vertices
        // outside the given faces have a count of 0 and stay.
        for (size_t v = 0; v < points.size(); ++v) {
            if (counts[v] > 0 && !isFixed[v])
                points[v] += sums[v] / static_cast<float>(counts[v]);
        }
    }
}

/// Teeth that the patient has lost: the gum has healed into a film between its neighbours.
void DropTeeth(LabelledJaw& jaw, const std::vector<int>& numbers, uint8_t nHealed = 0)
{
    // A vertex is held if any face that stays uses it, so the rim of the gap keeps its place and
    // only the inside of the crowns sinks. Adjacent lost teeth relax together, with nothing held
    // between them.
    std::vector<uint8_t> isFixed(jaw.surface.points.size());
    std::vector<std::array<int, 3>> film;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (std::ranges::count(numbers, jaw.labels[f]) > 0) {
            film.push_back(jaw.surface.faces[f]);
            // With the default of 0 the film becomes gum. ChangeTeeth passes Ridge instead, to
            // find the healed places again when it sets posts.
            jaw.labels[f] = nHealed;
        } else {
            for (const int v : jaw.surface.faces[f])
                isFixed[v] = true;
        }
    }
    Relax(jaw.surface.points, film, isFixed);
}

/// Upright on the ridge, as an implant carries it.
void PutPost(LabelledJaw& jaw, const Point& place, float fHeight, uint8_t nLabel)
{
    // Cuts a round hole into the ridge, then closes it with rings that have as many vertices as
    // its border, so that each new ring joins the last one vertex by vertex.
    constexpr float Radius = 2.4f, Step = 0.5f;
    std::vector<Point>& points = jaw.surface.points;
    std::set<std::pair<int, int>> edges;
    std::vector<bool> kept;
    float fGum = 0;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const auto& face = jaw.surface.faces[f];
        const Point middle = GetMiddle(jaw, f);
        // The limit in height spares surfaces that lie over or under the same spot, so the place
        // has to be within 5 of the ridge.
        kept.push_back(std::hypot(middle.x - place.x, middle.y - place.y) > Radius + 0.4f ||
                       std::abs(middle.z - place.z) > 5);
        if (kept.back())
            continue;
        // The last triangle that goes sets the height from which the post is measured.
        fGum = middle.z;
        for (int i = 0; i < 3; ++i) {
            const int a = face[i], b = face[(i + 1) % 3];
            if (edges.erase({b, a}) == 0)
                edges.emplace(a, b);
        }
    }
    // From each border vertex to the next, in the direction of the triangles that go. A vertex
    // where two borders touch keeps only one way out, which the check below notices.
    std::map<int, int> border(edges.begin(), edges.end());
    // Follows the border from its first vertex until it comes back or finds no way on. The limit
    // on the length ends a walk that runs into a loop without its start.
    std::vector<int> ring;
    for (int v = border.empty() ? -1 : border.begin()->first;
         border.contains(v) && ring.size() <= border.size(); v = border[v]) {
        if (!ring.empty() && v == ring.front())
            break;
        ring.push_back(v);
    }
    // Unless one closed ring uses up all the border edges, the hole has several borders or touches
    // itself. Then the jaw is left as it was, which is why KeepFaces is called only after this
    // check.
    if (ring.size() < 8 || ring.size() != edges.size()) {
        std::fprintf(stderr, "no post at %g %g\n", place.x, place.y);
        return;
    }
    KeepFaces(jaw, kept);
    const auto getTurn = [&](int v) { return std::atan2(points[v].y - place.y, points[v].x - place.x); };
    // Twice the signed area of the ring, seen along z. Its sign tells which way the ring runs, and
    // the new circles have to run the same way or the wall would twist.
    double fArea = 0;
    for (size_t i = 0; i < ring.size(); ++i) {
        const Point &a = points[ring[i]], &b = points[ring[(i + 1) % ring.size()]];
        fArea += (a.x - place.x) * (b.y - place.y) - (b.x - place.x) * (a.y - place.y);
    }
    const float fFirst = getTurn(ring[0]), fAll = fArea > 0 ? 6.2831853f : -6.2831853f;
    const float fUp = jaw.bUpper ? -1 : 1;
    // Puts a circle at this height and joins it to the current ring with two triangles per side,
    // then takes its place. The first vertex has the angle of the first border vertex, so the
    // columns rise without a twist.
    const auto addRing = [&](float fRadius, float z) {
        std::vector<int> next;
        for (size_t i = 0; i < ring.size(); ++i) {
            const float fTurn = fFirst + fAll * static_cast<float>(i) / static_cast<float>(ring.size());
            next.push_back(static_cast<int>(points.size()));
            points.push_back({place.x + fRadius * std::cos(fTurn), place.y + fRadius * std::sin(fTurn), z});
        }
        for (size_t i = 0; i < ring.size(); ++i) {
            const size_t j = (i + 1) % ring.size();
            // Both triangles keep the direction of the ones that were cut out, so the post faces
            // outwards like the surface around it. Two faces need two labels.
            jaw.surface.faces.insert(jaw.surface.faces.end(),
                                     {{ring[i], ring[j], next[j]}, {ring[i], next[j], next[i]}});
            jaw.labels.insert(jaw.labels.end(), 2, nLabel);
        }
        ring = next;
    };
    // The wall rises in steps of 0.5, which floats hold exactly, so a height of 9 ends after 18
    // rings at 9 itself.
    for (float z = Step; z <= fHeight; z += Step)
        addRing(Radius, fGum + fUp * z);
    // The flat top, by circles of 1.9, 1.4, 0.9 and 0.4. The next radius would be negative, so a
    // fan around one point closes the rest.
    for (float fRadius = Radius - Step; fRadius > Step / 2; fRadius -= Step)
        addRing(fRadius, fGum + fUp * fHeight);
    points.push_back({place.x, place.y, fGum + fUp * fHeight});
    for (size_t i = 0; i < ring.size(); ++i) {
        jaw.surface.faces.push_back(
            {ring[i], ring[(i + 1) % ring.size()], static_cast<int>(points.size()) - 1});
        jaw.labels.push_back(nLabel);
    }
}

/// The gum has gone back around these teeth.
void BareNecks(LabelledJaw& jaw, const std::vector<int>& numbers, float fLonger)
{
    // Moves the gum towards the roots and stretches the necks after it. The tips have to be known
    // for all these teeth before any vertex is judged, hence the two loops over the faces.
    constexpr float OfCrown = 3, Around = 8;
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
    std::vector<Point>& points = jaw.surface.points;
    std::map<int, float> tips;
    std::vector<Point> teeth;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (std::ranges::count(numbers, jaw.labels[f]) == 0)
            continue;
        const Point middle = GetMiddle(jaw, f);
        teeth.push_back(middle);
        // The least height along the roots' direction is the cusp, for either jaw. A tooth seen
        // for the first time starts at FLT_MAX, so its first triangle always sets it.
        float& fTip = tips.try_emplace(jaw.labels[f], FLT_MAX).first->second;
        fTip = std::min(fTip, middle.z * fRoots);
    }
    std::vector<uint8_t> isFixed(points.size()), isDone(points.size());
    // Holds shifts and not places. Relaxing these keeps the relief of the teeth, where relaxing
    // the points themselves would iron it out.
    std::vector<Point> moves(points.size());
    std::vector<std::array<int, 3>> necks;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const bool bTooth = std::ranges::count(numbers, jaw.labels[f]) > 0;
        if (bTooth)
            necks.push_back(jaw.surface.faces[f]);
        for (const int v : jaw.surface.faces[f]) {
            if (bTooth) {
                // The last 3 of the crown keep a shift of zero. Below that a tooth vertex is free,
                // unless a face outside these teeth uses it too.
                isFixed[v] |= points[v].z * fRoots < tips[jaw.labels[f]] + OfCrown;
                continue;
            }
            isFixed[v] = true;
            if (jaw.labels[f] != 0 || isDone[v])
                continue;
            // Several triangles share a gum vertex, and the search through all tooth triangles is
            // slow, so each is measured once.
            isDone[v] = true;
            float fNearest = FLT_MAX;
            for (const Point& tooth : teeth)
                fNearest = std::min(fNearest, tooth.Distance(points[v]));
            // Gum within 8 of a tooth moves by all of fLonger, at 12 by half of it (2 - 12 / 8 =
            // 0.5), and from 16 on not at all.
            moves[v].z = fRoots * fLonger * std::clamp(2 - fNearest / Around, 0.0f, 1.0f);
        }
    }
    // Fills in the shifts of the necks between zero at the crown and the full shift at the gum.
    Relax(moves, necks, isFixed);
    for (size_t v = 0; v < points.size(); ++v)
        points[v].z += moves[v].z;
}

void AddSolid(LabelledJaw& jaw, const Geometry::MeshArrays& solid)
{
    // The solid counts its vertices from 0, so its faces are shifted by the number of points that
    // were there before. It shares no vertex with the jaw and counts as gum.
    const auto nFirst = static_cast<int>(jaw.surface.points.size());
    for (const Geometry::Vertex& vertex : solid.vertices)
        jaw.surface.points.push_back(vertex.ptPosition);
    for (const Geometry::Face& face : solid.faces) {
        const auto& [a, b, c] = face.nVertices;
        jaw.surface.faces.push_back(
            {nFirst + static_cast<int>(a), nFirst + static_cast<int>(b), nFirst + static_cast<int>(c)});
        jaw.labels.push_back(0);
    }
}

/// A wire behind these teeth, so far from them.
void AddRetainer(LabelledJaw& jaw, const std::vector<int>& numbers, float fAway)
{
    // The wire runs through one place per tooth, in the order of the numbers, so these have to
    // follow the arch.
    constexpr float Radius = 0.8f, BelowTip = 4, Slice = 0.7f;
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
    std::vector<Point> way;
    for (const int n : numbers) {
        // Both starting values lose against any real triangle: the tip is at the far end on the
        // roots' side for either jaw, and the inner place is as far to the front as a float goes.
        Point tip(0, 0, fRoots * FLT_MAX), inner(0, -FLT_MAX, 0);
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (const Point p = GetMiddle(jaw, f); jaw.labels[f] == n && p.z * fRoots < tip.z * fRoots)
                tip = p;
        }
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const Point p = GetMiddle(jaw, f);
            // Among triangles about 4 from the tip towards the root, within 0.7, the one farthest
            // back is the inner side of a front tooth.
            if (jaw.labels[f] == n && std::abs(p.z - tip.z - BelowTip * fRoots) < Slice && p.y > inner.y)
                inner = p;
        }
        // The axis lies a radius farther back than the gap, so the wire's surface is fAway from
        // the tooth. At -0.4 the axis is 0.4 behind the tooth and the wire of 0.8 sinks into it by
        // 0.4.
        way.push_back(inner + Math::Vector(0, Radius + fAway, 0));
    }
    AddSolid(jaw, Geometry::MakeTube(way, Radius));
}

/// A screw that hangs below the palate, or above the tongue.
void AddExpander(LabelledJaw& jaw)
{
    constexpr float Radius = 3, HalfAWidth = 5, FromGum = 1;
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
    // Needs at least one tooth triangle, as it divides by their number. ChangeTeeth returns before
    // it calls this for a jaw without teeth.
    Math::Vector sum;
    float nTeeth = 0;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != 0) {
            sum += GetMiddle(jaw, f) - Point();
            ++nTeeth;
        }
    }
    Point middle = Point() + sum / nTeeth;
    // Looks in a square around the middle of the teeth for the point nearest to the bite, so that
    // the screw clears the gum there.
    float zGum = fRoots * FLT_MAX;
    for (const Point& p : jaw.surface.points) {
        if (std::abs(p.x - middle.x) < Radius && std::abs(p.y - middle.y) < Radius &&
            p.z * fRoots < zGum * fRoots)
            zGum = p.z;
    }
    // Leaves 1 between the gum and the tube of radius 3: with upper gum at z = 10 the axis lies at
    // 6 and the surface at 9. Where the square holds no point, such as over a missing palate, the
    // mean height of the teeth is used.
    middle.z = std::abs(zGum) < FLT_MAX ? zGum - fRoots * (FromGum + Radius) : middle.z;
    const Math::Vector across(HalfAWidth, 0, 0);
    AddSolid(jaw, Geometry::MakeTube(std::vector{middle - across, middle, middle + across}, Radius));
}

/// What else lay on the scanner's plate, beyond the patient's right side or below. False for any other word.
bool AddBeside(LabelledJaw& jaw, const std::string& what)
{
    // A copy, because addCopy appends to the jaw's own points while it reads these, and the limits
    // below have to be those of the jaw alone.
    const std::vector<Point> points = jaw.surface.points;
    const auto [left, right] = std::ranges::minmax(points, {}, &Point::x);
    const auto [front, back] = std::ranges::minmax(points, {}, &Point::y);
    const auto [low, high] = std::ranges::minmax(points, {}, &Point::z);
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f, zFloor = jaw.bUpper ? high.z : low.z;
    const Point beside(right.x + 8, (front.y + back.y) / 2, (low.z + high.z) / 2);
    // Appends all points but only the chosen faces, so that adding nFirst is enough to renumber
    // them. Points that no face uses stay in the list. The copy is labelled as gum, even where it
    // shows teeth.
    const auto addCopy = [&](const Math::Vector& way, const auto& isCopied) {
        const auto nFirst = static_cast<int>(jaw.surface.points.size());
        for (const Point& p : points)
            jaw.surface.points.push_back(p + way);
        for (size_t f = 0, nFaces = jaw.labels.size(); f < nFaces; ++f) {
            const auto [a, b, c] = jaw.surface.faces[f];
            if (isCopied(jaw.labels[f])) {
                jaw.surface.faces.push_back({nFirst + a, nFirst + b, nFirst + c});
                jaw.labels.push_back(0);
            }
        }
    };
    // The height may be negative, as it is measured towards the bite, so the two z are sorted
    // before the box is made. Resizing the labels fits only as long as Join puts the box's faces
    // after those of the jaw.
    const auto addBox = [&](const Point& from, const Math::Vector& size) {
        const Point to = from + size;
        Fixtures::Surface box =
            Fixtures::Box({from.x, from.y, std::min(from.z, to.z)}, {to.x, to.y, std::max(from.z, to.z)});
        jaw.surface = Fixtures::Join(std::move(jaw.surface), box);
        jaw.labels.resize(jaw.surface.faces.size());
    };
    // The shift by the jaw's width plus 8 leaves a copy 8 away from it. The table is 3 thick and
    // begins 2 beyond the jaw on the roots' side: for an upper jaw that ends at z = 20 it spans 22
    // to 25.
    if (what == "crown")
        addCopy({right.x - left.x + 8, 0, 0}, [](int n) { return n == 26 || n == 36; });
    else if (what == "twice")
        addCopy({right.x - left.x + 8, 0, 0}, [](int) { return true; });
    else if (what == "marker")
        addBox(beside, {4, 4, -4 * fRoots});
    else if (what == "piece")
        addBox(beside, {20, 45, -4 * fRoots});
    else if (what == "pin")
        AddSolid(jaw, Geometry::MakeTube(std::vector{beside, beside - Math::Vector(0, 0, 8 * fRoots)}, 1));
    else if (what == "table")
        addBox({left.x - 20, front.y - 20, zFloor + 5 * fRoots},
               {right.x - left.x + 40, back.y - front.y + 40, -3 * fRoots});
    else
        return false;
    return true;
}

/// The surface around a place once more, or only its gum, so far away.
void AddScrap(LabelledJaw& jaw, const Point& middle, float fRadius, const Math::Vector& way, bool bTeeth)
{
    // From a vertex to its copy. Unlike in AddIsland, triangles that share a vertex share its copy
    // too, so the scrap is one connected piece wherever the surface was.
    std::map<int, int> copies;
    for (size_t f = 0, nFaces = jaw.labels.size(); f < nFaces; ++f) {
        if ((jaw.labels[f] != 0 && !bTeeth) || GetMiddle(jaw, f).Distance(middle) > fRadius)
            continue;
        std::array<int, 3> face = jaw.surface.faces[f];
        for (int& v : face) {
            const auto [copy, bNew] = copies.try_emplace(v, static_cast<int>(jaw.surface.points.size()));
            if (bNew)
                jaw.surface.points.push_back(jaw.surface.points[v] + way);
            v = copy->second;
        }
        jaw.surface.faces.push_back(face);
        jaw.labels.push_back(jaw.labels[f]);
    }
}

/// As a scanner leaves a jaw that it has met so many times without knowing its place: each part ends half of
/// the gap before the next one.
void CutIntoPatches(LabelledJaw& jaw, int nPatches, float fGap)
{
    // The jaw is emptied first and built anew from these lists, one patch after the other.
    const std::vector<Point> points = std::exchange(jaw.surface.points, {});
    const std::vector<std::array<int, 3>> faces = std::exchange(jaw.surface.faces, {});
    const std::vector<uint8_t> labels = std::exchange(jaw.labels, {});
    // Each in the middle of what is farthest from the others.
    std::vector<Point> middles{points[points.size() / 3]};
    // Reads middles anew on each call, so every new middle counts when the next farthest point is
    // looked for.
    const auto getNearest = [&](const Point& p) {
        double fNearest = FLT_MAX;
        for (const Point& middle : middles)
            fNearest = std::min<double>(fNearest, middle.Distance(p));
        return fNearest;
    };
    while (static_cast<int>(middles.size()) < nPatches)
        middles.push_back(*std::ranges::max_element(points, {}, getNearest));
    for (const Point& middle : middles) {
        // Begins empty for each patch, so patches share no vertex, while triangles of one patch
        // find each other's corners by their exact coordinates. That works only because a cut edge
        // is always computed from its kept end to its lost end, whichever way the triangle runs:
        // the same floats come out twice.
        std::map<std::tuple<float, float, float>, int> numbers;
        for (size_t f = 0; f < faces.size(); ++f) {
            std::vector<Point> corners;
            for (const int v : faces[f])
                corners.push_back(points[v]);
            for (const Point& other : middles) {
                if (&other == &middle)
                    continue;
                const Math::Vector way = Math::GetUnit(other - middle);
                // How far a place lies past the plane halfway to the other middle, moved back by
                // half of the gap. With middles at 0 and 20 and a gap of 2, one patch ends at 9
                // and the other begins at 11. A negative gap lets them overlap.
                const auto getBeyond = [&](const Point& p) {
                    return static_cast<float>(way.Dot(p - (middle + other) / 2.0f)) + fGap / 2;
                };
                // Clips the polygon against one plane: kept corners pass in their order, and each
                // edge that crosses adds its crossing. If nothing remains, the later planes have
                // nothing to do.
                std::vector<Point> kept;
                for (size_t i = 0; i < corners.size(); ++i) {
                    const Point &a = corners[i], &b = corners[(i + 1) % corners.size()];
                    const float fA = getBeyond(a), fB = getBeyond(b);
                    if (fA <= 0)
                        kept.push_back(a);
                    // The same place from both triangles beside it.
                    if ((fA <= 0) != (fB <= 0))
                        kept.push_back(fA <= 0 ? a + (b - a) * (fA / (fA - fB))
                                               : b + (a - b) * (fB / (fB - fA)));
                }
                corners = std::move(kept);
            }
            std::vector<int> kept;
            for (const Point& p : corners) {
                const auto [number, bNew] = numbers.try_emplace({p.x, p.y, p.z}, jaw.surface.points.size());
                if (bNew)
                    jaw.surface.points.push_back(p);
                // A cut right through a corner yields the same place twice, which would make a
                // triangle without area.
                if (std::ranges::find(kept, number->second) == kept.end())
                    kept.push_back(number->second);
            }
            // A triangle clipped by planes stays convex, so a fan from its first corner covers it.
            // Fewer than three corners add no face.
            for (size_t i = 2; i < kept.size(); ++i) {
                jaw.surface.faces.push_back({kept[0], kept[i - 1], kept[i]});
                jaw.labels.push_back(labels[f]);
            }
        }
    }
}

/// As a plan is exported: each tooth by itself, with a root that is so long.
void AddRoots(LabelledJaw& jaw, float fLength)
{
    // Closes the open neck of each tooth with eight rows that taper to one tip, then puts the
    // teeth together without any gum.
    constexpr int Rings = 8;
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
    LabelledJaw teeth{{}, {}, jaw.bUpper};
    for (const int n : jaw.GetToothNumbers()) {
        Fixtures::Surface tooth = Fixtures::GetLabelledFaces(jaw, n);
        const std::set<std::pair<int, int>> border = FindBorder(tooth);
        Math::Vector sum;
        for (const auto& [a, b] : border)
            sum += tooth.points[a] - Point();
        // The mean of the border vertices. It is the centre of the neck, the start of the root's
        // axis and the place towards which the tooth is shrunk below.
        const Point middle = Point() + sum / static_cast<float>(border.size());
        const auto nTip = static_cast<int>(tooth.points.size());
        tooth.points.push_back(middle + Math::Vector(0, 0, fRoots * fLength));
        // For each border vertex the way down the root: itself, seven points between, and the
        // common tip as the ninth entry. All columns have to exist before the triangles are made,
        // as each joins two of them.
        std::map<int, std::vector<int>> columns;
        for (const auto& [a, b] : border) {
            std::vector<int>& column = columns[a];
            const Point foot = tooth.points[a];
            column.push_back(a);
            for (int i = 1; i < Rings; ++i) {
                const float fDeep = static_cast<float>(i) / Rings;
                column.push_back(static_cast<int>(tooth.points.size()));
                const Point onAxis = middle + Math::Vector(0, 0, fRoots * fLength * fDeep);
                // The way out from the axis shrinks as on an ellipse: half way down it is sqrt(1 -
                // 0.25) = 0.87 of that at the neck. Its z fades evenly, so that the waves of the
                // border level out towards the tip.
                Math::Vector out = foot - middle;
                out.z *= 1 - fDeep;
                tooth.points.push_back(onAxis + out * std::sqrt(1 - fDeep * fDeep));
            }
            column.push_back(nTip);
        }
        for (const auto& [a, b] : border) {
            const std::vector<int>&from = columns[a], &to = columns[b];
            // No border edge starts at b here, so it has no column to join.
            if (to.empty())
                continue;
            for (int i = 0; i < Rings; ++i) {
                // Runs from b to a, against the border edge, so the root faces the same way as the
                // crown. In the last row both columns end in the tip, and the second triangle
                // would have no area.
                tooth.faces.push_back({to[i], from[i], from[i + 1]});
                if (i + 1 < Rings)
                    tooth.faces.push_back({to[i], from[i + 1], to[i + 1]});
            }
        }
        // The corners that it had in common with its neighbours are its own now.
        constexpr float Narrower = 0.01f;
        for (Point& p : tooth.points)
            p = p + (middle - p) * Narrower;
        teeth.surface = Fixtures::Join(std::move(teeth.surface), tooth);
        // Fills only the new entries with this tooth's number, which relies on Join keeping the
        // earlier faces in front.
        teeth.labels.resize(teeth.surface.faces.size(), static_cast<uint8_t>(n));
    }
    jaw = std::move(teeth);
}

/// One side or the front, scanned by itself. The gum belongs to the nearest tooth.
void KeepPart(LabelledJaw& jaw, std::span<const int> numbers)
{
    // Gum farther than this from every tooth triangle belongs to no tooth and goes, whatever part
    // is kept.
    constexpr double MostOfGum = 8;
    std::vector<std::pair<Point, bool>> teeth;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != 0)
            teeth.emplace_back(GetMiddle(jaw, f), std::ranges::find(numbers, jaw.labels[f]) != numbers.end());
    }
    std::vector<bool> kept;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const Point middle = GetMiddle(jaw, f);
        double fNearest = MostOfGum;
        kept.push_back(false);
        for (const auto& [place, bOfPart] : teeth) {
            // A tooth triangle finds itself at distance 0, so teeth follow their own number and
            // gum follows the nearest one.
            if (const double fAway = place.Distance(middle); fAway < fNearest) {
                fNearest = fAway;
                kept.back() = bOfPart;
            }
        }
    }
    KeepFaces(jaw, kept);
}

/// To what is left of its faces, in their order.
void ReduceTo(LabelledJaw& jaw, const std::vector<std::array<int, 3>>& left)
{
    std::vector<bool> kept;
    for (size_t f = 0, nNext = 0; f < jaw.labels.size(); ++f) {
        // Walks both lists once and compares vertex numbers, so left has to be a part of the jaw's
        // faces in the same order and numbering. At a face that never turns up the match stops,
        // and everything after it is dropped.
        kept.push_back(nNext < left.size() && jaw.surface.faces[f] == left[nNext]);
        nNext += kept.back();
    }
    KeepFaces(jaw, kept);
}

/// What has grown to the border of the gum and stands so far above the teeth: cheek beside the molars of one
/// side, tongue between them, or lip in front. It may lean outwards, be folded back over a roll of cotton or
/// as thin as it is itself, or be ragged.
bool AddFlap(LabelledJaw& jaw, const std::string& kind)
{
    constexpr float Step = 1, HalfATongue = 14, HalfALip = 12;
    const bool bTongue = kind.starts_with("tongue"), bLip = kind.starts_with("lip");
    // Reads the number from the first digit that isn't 0, as the 10 in "cheek10roll". Without one
    // the search ends at the string's closing zero, and the height is 0.
    const float fAbove = std::strtof(&kind[std::min(kind.size(), kind.find_first_of("123456789"))], nullptr);
    const bool bRoll = kind.ends_with("roll");
    const float fFold = bRoll ? 9.0f : kind.ends_with("fold") ? 1.5f : 0.0f;
    const float fOutwards = kind.ends_with("lean") ? fAbove + 8 : 4;
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
    const Math::Vector outwards = bTongue ? Math::Vector(0, 1, 0)
                                  : bLip  ? Math::Vector(0, -1, 0)
                                          : Math::Vector(1, 0, 0);
    std::vector<Point>& points = jaw.surface.points;
    Math::BoundingBox teeth;
    float zTips = FLT_MAX;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const Point p = GetMiddle(jaw, f);
        // A lip looks at teeth whose last digit is 1 to 3, cheek and tongue at those from 5 on
        // with x at or above 0. Gum drops out both times, as its last digit is 0.
        if (bLip ? jaw.labels[f] % 10 == 0 || jaw.labels[f] % 10 > 3 : jaw.labels[f] % 10 < 5 || p.x < 0)
            continue;
        if (zTips == FLT_MAX)
            teeth.Set(p);
        teeth.Extend(p);
        zTips = std::min(zTips, p.z * fRoots);
    }
    std::set<std::pair<int, int>> edges = FindBorder(jaw.surface);
    // In a lower jaw it rises from the floor of the mouth, behind the front teeth.
    constexpr float BehindLip = 10;
    float yFloor = FLT_MAX;
    for (const Point& p : points)
        yFloor = std::min(yFloor, p.y + BehindLip);
    // Border vertices on which this kind of flap may stand: between the sides and behind for a
    // tongue, in front for a lip, and beyond the molars' centre within their length for a cheek.
    const auto isPart = [&](int v) {
        const Point& p = points[v];
        return bTongue ? std::abs(p.x) < HalfATongue && p.y > (jaw.bUpper ? teeth.GetCenter().y : yFloor)
               : bLip  ? std::abs(p.x) < HalfALip && p.y < teeth.GetCenter().y
                       : p.x > teeth.GetCenter().x && p.y > teeth.ptMin.y && p.y < teeth.ptMax.y;
    };
    // Both ends have to qualify, so the sheet ends at whole edges. Nothing has been changed yet
    // when no edge is left.
    std::erase_if(edges, [&](const auto& edge) { return !isPart(edge.first) || !isPart(edge.second); });
    if (edges.empty())
        return false;
    // A lip lies before the teeth, which may lean over its foot.
    float fFarthest = bLip ? -teeth.ptMin.y + fOutwards : -FLT_MAX;
    // The plane on which the whole upper edge of the flap ends, however ragged its foot is. A
    // tongue rises from the hindmost foot without any further distance.
    for (const auto& [a, b] : edges)
        fFarthest = std::max(fFarthest, outwards.Dot(points[a]) + (bTongue ? 0 : fOutwards));
    std::map<int, std::vector<int>> columns;
    // Runs parallel to points, so each new point needs its entry. Those of the jaw are fixed, and
    // relaxing the sheet can't pull the gum along.
    std::vector<uint8_t> isFixed(points.size(), 1);
    const auto nRows = static_cast<size_t>((fAbove + 10) / Step), nFirst = points.size();
    // Makes the points above one border vertex, from itself to the upper edge. Neighbouring edges
    // ask for the same vertex, and the second time the column is full and the loop adds nothing,
    // so they share their points.
    const auto getColumn = [&](int v) -> const std::vector<int>& {
        std::vector<int>& column = columns[v];
        const Point foot = points[v];
        Point top = foot + outwards * (fFarthest - outwards.Dot(foot));
        // The least z times fRoots is the tip, and less is beyond it: with lower cusps at z = 8
        // and a height of 10, the edge is at -(-8 - 10) = 18.
        top.z = fRoots * (zTips - fAbove);
        for (size_t i = column.size(); i <= nRows; ++i) {
            column.push_back(i == 0 ? v : static_cast<int>(points.size()));
            if (i == 0)
                continue;
            points.push_back(foot + (top - foot) * (static_cast<float>(i) / static_cast<float>(nRows)));
            // From a quarter of its height on, a lip is put upright in front of the teeth and held
            // there. Otherwise relaxing would draw it back into them.
            const bool bBeforeTeeth = bLip && i >= nRows / 4;
            if (bBeforeTeeth)
                points.back().y = top.y;
            isFixed.push_back(i == nRows || bBeforeTeeth);
        }
        return column;
    };
    std::vector<std::array<int, 3>> sheet;
    // Two triangles for each step between neighbouring columns, wound against the border edge so
    // that the sheet goes on from the gum with the same side out. Both columns need the same
    // length.
    const auto join = [&sheet](const std::vector<int>& from, const std::vector<int>& to) {
        for (size_t i = 0; i + 1 < from.size(); ++i)
            sheet.insert(sheet.end(), {{to[i], from[i], from[i + 1]}, {to[i], from[i + 1], to[i + 1]}});
    };
    for (const auto& [a, b] : edges) {
        const std::vector<int> from = getColumn(a);
        join(from, getColumn(b));
    }
    // Has to come before the fold, whose points have no entry in isFixed and are measured from the
    // settled sheet.
    Relax(points, sheet, isFixed);
    if (fFold > 0) {
        // Down again on the other side, by half of its height.
        std::map<int, std::vector<int>> backs;
        // Starts with the upper edge itself, so that front and back are joined there.
        for (const auto& [v, column] : columns) {
            std::vector<int>& back = backs[v];
            back.push_back(column.back());
            for (size_t i = 1; i <= nRows / 2; ++i) {
                // The distance between front and back grows with a square root, which rounds the
                // bend. For a roll of 9 it is 3 after one row, 6 after four and 9 from the ninth
                // on.
                const float fShare = std::min(1.0f, static_cast<float>(i) * Step / fFold);
                back.push_back(static_cast<int>(points.size()));
                points.push_back(points[column[nRows - i]] + outwards * (fFold * std::sqrt(fShare)));
            }
        }
        for (const auto& [a, b] : edges)
            join(backs[a], backs[b]);
    }
    if (kind.ends_with("ragged")) {
        // The seed is constant, so the same flap is torn in the same places each time. Holes begin
        // at points that were added here, with radii from 0.5 to 3, and take only faces of the
        // sheet.
        std::mt19937 random(1);
        for (int i = 0; i < 25; ++i) {
            const Point hole = points[nFirst + random() % (points.size() - nFirst)];
            const float fRadius = 0.5f + 0.5f * static_cast<float>(random() % 6);
            std::erase_if(sheet, [&](const auto& face) { return points[face[0]].Distance(hole) < fRadius; });
        }
    }
    jaw.surface.faces.insert(jaw.surface.faces.end(), sheet.begin(), sheet.end());
    // The new entries are 0, so the flap counts as gum.
    jaw.labels.resize(jaw.surface.faces.size());
    return true;
}

/// A strip of cheek or lip that hangs on the outer border of the gum beside a tooth: as "fin60,15,20,6", it
/// leans outwards by 60 degrees and is 15 mm long and 20 mm wide. It may be "ragged" as well, or hang by its
/// "half".
bool AddFin(LabelledJaw& jaw, const std::string& kind)
{
    float fLean = 0, fLength = 0, fWidth = 0;
    int nTooth = 0;
    if (std::sscanf(kind.c_str(), "fin%f,%f,%f,%d", &fLean, &fLength, &fWidth, &nTooth) != 4)
        return false;
    const std::vector<int> numbers = jaw.GetToothNumbers();
    // Makes a full number from the short one: 6 becomes 26 in an upper jaw and 46 in a lower one,
    // -6 becomes 16 and 36. If that tooth is missing, the nearest number that exists is taken.
    nTooth = std::abs(nTooth) + (jaw.bUpper ? 0 : 20) + (nTooth < 0 ? 10 : 20);
    const auto nearest = std::ranges::min_element(numbers, {}, [&](int n) { return std::abs(n - nTooth); });
    std::vector<Point>& points = jaw.surface.points;
    Math::BoundingBox arch;
    std::vector<Point> teeth;
    Math::Vector sum;
    float nFaces = 0;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == 0)
            continue;
        teeth.push_back(GetMiddle(jaw, f));
        if (teeth.size() == 1)
            arch.Set(teeth.back());
        arch.Extend(teeth.back());
        if (jaw.labels[f] == *nearest) {
            sum += teeth.back() - Point();
            ++nFaces;
        }
    }
    const Point middle = arch.GetCenter(), tooth = Point() + sum / nFaces;
    // Points away from the centre of the arch in the plane, but never to the back: behind the
    // centre the y part is cut to 0, and cheek leans straight to the side.
    const auto getOutwards = [&](const Point& p) {
        return Math::GetUnit(Math::Vector(p.x - middle.x, std::min(0.0f, p.y - middle.y), 0));
    };
    std::set<std::pair<int, int>> edges = FindBorder(jaw.surface);
    const Math::Vector outwards = getOutwards(tooth), along(-outwards.y, outwards.x, 0);
    const bool bHalf = kind.ends_with("half"), bRagged = kind.ends_with("ragged");
    // The foot has to lie on the outer side of the tooth and within half of the width to each
    // side, or a quarter if the strip hangs by its half.
    const auto isFoot = [&](int v) {
        const Math::Vector way = points[v] - tooth;
        return outwards.Dot(way) > 0 && std::abs(along.Dot(way)) < fWidth / (bHalf ? 4 : 2);
    };
    std::erase_if(edges, [&](const auto& edge) { return !isFoot(edge.first) || !isFoot(edge.second); });
    std::mt19937 random(1);
    // The lean is measured from the direction of the bite: 0 points straight at the other jaw and
    // 90 lies level. The example of 60 goes 0.87 outwards and 0.5 towards the bite per mm.
    const float fTurn = fLean * 3.14159265f / 180, fUp = jaw.bUpper ? -1.0f : 1.0f;
    const auto nRows = static_cast<size_t>(fLength);
    // The border is ragged, and cheek isn't.
    std::vector<Point> feet;
    for (const auto& edge : edges)
        feet.push_back(points[edge.first]);
    // The mean way from a foot to the feet within 6 along the strip, without its part along it. It
    // evens out the raggedness across the strip and leaves the spacing of the columns alone.
    const auto getWayToSheet = [&](const Point& foot) {
        constexpr float Smooth = 6;
        Math::Vector way;
        float n = 0;
        for (const Point& p : feet) {
            if (std::abs(along.Dot(p - foot)) < Smooth) {
                way += p - foot;
                ++n;
            }
        }
        way = way / n;
        return way - along * along.Dot(way);
    };
    std::map<int, std::vector<int>> columns;
    const auto getColumn = [&](int v) -> const std::vector<int>& {
        std::vector<int>& column = columns[v];
        // A vertex belongs to two edges, and both have to use the same points or the strip would
        // fall apart into single quads.
        if (!column.empty())
            return column;
        column.push_back(v);
        const Point foot = points[v];
        const Math::Vector toSheet = getWayToSheet(foot);
        const Math::Vector way = Math::GetUnit(outwards + getOutwards(foot)) * std::sin(fTurn) +
                                 Math::Vector(0, 0, fUp * std::cos(fTurn));
        for (size_t i = 1; i <= nRows; ++i) {
            column.push_back(static_cast<int>(points.size()));
            const auto f = static_cast<float>(i);
            // The shift to the smooth sheet grows over the first four rows, so the strip still
            // starts at the real border. With "half" the distance from the tooth is doubled on the
            // same way: a foot 5 aside ends 10 aside.
            const float fJoined = std::min(1.0f, f / 4);
            points.push_back(foot + way * f +
                             (toSheet + along * (bHalf ? along.Dot(foot - tooth) : 0)) * fJoined);
        }
        return column;
    };
    std::vector<std::array<int, 3>> sheet;
    for (const auto& [a, b] : edges) {
        const std::vector<int> from = getColumn(a), &to = getColumn(b);
        // A ragged strip loses up to almost half of its rows at each edge: of 15 rows, 8 to 15
        // remain. The seed is constant, so the tears repeat.
        const size_t nLast = bRagged ? from.size() - 1 - random() % (from.size() / 2) : from.size() - 1;
        for (size_t i = 0; i < nLast; ++i)
            sheet.insert(sheet.end(), {{to[i], from[i], from[i + 1]}, {to[i], from[i + 1], to[i + 1]}});
    }
    jaw.surface.faces.insert(jaw.surface.faces.end(), sheet.begin(), sheet.end());
    jaw.labels.resize(jaw.surface.faces.size());
    // Without a border edge at this tooth, or with a length below 1, no triangle is made and the
    // change counts as failed.
    return !sheet.empty();
}

/// Level, so far below its highest cusp.
void WearTooth(LabelledJaw& jaw, int nTooth, float fDepth)
{
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
    // A set, since neighbouring triangles share corners. The vertices on the neck are shared with
    // the gum, so they would move too if the depth reached them.
    std::set<int> corners;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == nTooth)
            corners.insert(jaw.surface.faces[f].begin(), jaw.surface.faces[f].end());
    }
    float fTip = FLT_MAX;
    for (const int v : corners)
        fTip = std::min(fTip, jaw.surface.points[v].z * fRoots);
    // Cuts off what is above the level and leaves the rest. With an upper cusp at z = -8 and a
    // depth of 2, a corner at -7 goes to -6 and one at -5 stays.
    for (const int v : corners)
        jaw.surface.points[v].z = fRoots * std::max(jaw.surface.points[v].z * fRoots, fTip + fDepth);
}

/// Front teeth that lean farther to the front, by so many degrees.
void LeanFrontTeeth(LabelledJaw& jaw, const std::vector<int>& numbers, float fDegrees)
{
    // A shear of the whole surface and not of single teeth, so nothing tears between them and
    // their neighbours.
    constexpr float Behind = 12;
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f, fSlope = std::tan(fDegrees * 3.14159265f / 180);
    float fNeck = -FLT_MAX, yFront = FLT_MAX;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (std::ranges::count(numbers, jaw.labels[f]) == 0)
            continue;
        const Point p = GetMiddle(jaw, f);
        fNeck = std::max(fNeck, p.z * fRoots);
        yFront = std::min(yFront, p.y);
    }
    for (Point& p : jaw.surface.points) {
        // Full up to 6 behind the foremost place, half at 9 and nothing from 12 on.
        const float fShare = std::clamp((yFront + Behind - p.y) / Behind * 2, 0.0f, 1.0f);
        // Grows from zero at the neck towards the tips: 10 degrees move a place 8 beyond the neck
        // by 0.18 * 8 = 1.4. Gum on the roots' side of the neck stays.
        p.y -= fSlope * fShare * std::max(0.0f, fNeck - p.z * fRoots);
    }
}

/// With the front teeth of the other one.
void KeepSide(LabelledJaw& jaw, float fSide)
{
    constexpr float Across = -5;
    // For each tooth the sum of its x towards the side that stays, and the number of its
    // triangles, for the mean below.
    std::map<int, std::pair<double, int>> places;
    std::vector<std::pair<Point, int>> teeth;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == 0)
            continue;
        teeth.emplace_back(GetMiddle(jaw, f), jaw.labels[f]);
        places[jaw.labels[f]].first += teeth.back().first.x * fSide;
        ++places[jaw.labels[f]].second;
    }
    // Each triangle follows its nearest tooth, so a tooth goes or stays whole with the gum around
    // it. Teeth go whose mean lies more than 5 across the midline, and the front ones near it
    // stay.
    Drop(jaw, [&](const Point& p, bool) {
        const auto nearest = std::ranges::min_element(teeth, {}, [&](const auto& tooth) {
            const Math::Vector way = tooth.first - p;
            return way.Dot(way);
        });
        const auto& [fSum, nFaces] = places[nearest->second];
        return fSum / nFaces < Across;
    });
}

/// As a program closes the scan of a mouth: flat, so far below its highest cusp.
void CutFlat(LabelledJaw& jaw, float fBelowCusps, bool bClose)
{
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
    float zFloor = FLT_MAX;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        // The highest cusp has the least value along the roots' direction, and the floor lies
        // fBelowCusps farther on.
        if (jaw.labels[f] != 0)
            zFloor = std::min(zFloor, fRoots * GetMiddle(jaw, f).z + fBelowCusps);
    }
    std::vector<bool> kept;
    // A triangle stays if even one corner is above the floor. Those that cross it are kept whole,
    // and their lower corners are then lifted onto it, which makes the edge flat without cutting
    // any triangle.
    for (const auto& face : jaw.surface.faces)
        kept.push_back(
            std::ranges::any_of(face, [&](int v) { return fRoots * jaw.surface.points[v].z < zFloor; }));
    KeepFaces(jaw, kept);
    for (Point& p : jaw.surface.points)
        p.z = fRoots * std::min(fRoots * p.z, zFloor);
    if (!bClose)
        return;
    Geometry::MeshArrays solid = Fixtures::ToArrays(jaw.surface);
    const std::list<std::list<uint32_t>> borders =
        Geometry::FindBorderLoops(solid.faces, static_cast<uint32_t>(solid.vertices.size()));
    // Closes every border loop that was found, so holes elsewhere in the scan are filled along
    // with the floor. The new faces are labelled as gum by the resize below, which relies on the
    // old ones staying in front.
    Geometry::FillHoles(solid.vertices, solid.faces, std::vector(borders.begin(), borders.end()));
    jaw.surface = Fixtures::ToSurface(solid);
    jaw.labels.resize(jaw.surface.faces.size());
}

} // namespace

// True if the scan has more than one part and at least one of them is closed. A single closed mesh
// doesn't count, since it is the scan itself.
bool HoldsSolids(const LabelledJaw& jaw)
{
    const Geometry::MeshArrays scan = Fixtures::ToArrays(jaw.surface);
    const auto nVertices = static_cast<uint32_t>(scan.vertices.size());
    const std::vector<uint32_t> parts = Geometry::NumberParts(scan.faces, nVertices);
    return !Geometry::IsOnePart(parts) &&
           std::ranges::count(Geometry::FindClosedParts(scan.faces, nVertices, parts), true) > 0;
}

void Mirror(LabelledJaw& jaw)
{
    for (Point& p : jaw.surface.points)
        p.x = -p.x;
    // Negating x alone would turn the surface inside out, so two corners of each face change
    // places to keep the same side out.
    for (auto& face : jaw.surface.faces)
        std::swap(face[1], face[2]);
    for (uint8_t& nLabel : jaw.labels) {
        // Swaps the sides by the tens digit: 16 becomes 26 and back, 36 becomes 46 and back. Gum
        // keeps its 0.
        if (nLabel != 0)
            nLabel = static_cast<uint8_t>(nLabel + (nLabel / 10 % 2 == 1 ? 10 : -10));
    }
}

// Packs the kept faces and their labels to the front, in their order. The points stay, even those
// that no face uses any more, so vertex numbers held elsewhere remain valid. There has to be one
// entry for each face.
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

// Damages the jaw first and tilts it last, because the cuts rely on the midline at x = 0 and on z
// as height.
void Vary(LabelledJaw& jaw, unsigned nSeed)
{
    // The first generator has the same seed for both jaws of a mouth, so they are mirrored and
    // turned alike, while the second one gives each its own damage. Another draw between these
    // would change all later results of the same seeds.
    std::mt19937 place(nSeed), border(2 * nSeed + jaw.bUpper);
    // Steps of a thousandth of the range: fLow can come up, fHigh never quite does.
    const auto pick = [](std::mt19937& random, float fLow, float fHigh) {
        return fLow + (fHigh - fLow) * static_cast<float>(random() % 1000) / 1000;
    };
    if (place() % 2 == 0)
        Mirror(jaw);

    // Gum only, and of its outer border: a hole within would be filled.
    const std::vector<Point> edges = GetBorder(jaw);
    // Up to six bites around places on the border. The list was made before the first bite, so a
    // later one may start from a place that is already gone.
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
        // Ends one side up to 15 before its hindmost point, teeth and gum alike, as if the scan
        // had stopped there.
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
        // Cuts the gum off level, 0.5 to 5 beyond the tooth triangle nearest to the roots, so
        // teeth are never cut here.
        zNeck += pick(border, 0.5f, 5);
        Drop(jaw, [&](const Point& p, bool) { return p.z * fRoots > zNeck; });
    }

    // A third generator, so the number of draws for the border has no influence on these flaws.
    // The draw comes before the test for the upper jaw, and both jaws use it up.
    std::mt19937 flaws(3 * nSeed + jaw.bUpper);
    if (flaws() % 3 == 0 && jaw.bUpper)
        DropPalate(jaw);
    for (unsigned i = flaws() % 4; i > 0; --i) {
        const Point middle = GetMiddle(jaw, flaws() % jaw.labels.size());
        const float fRadius = pick(flaws, 0.3f, 2);
        Drop(jaw, [&](const Point& p, bool bTooth) { return !bTooth && p.Distance(middle) < fRadius; });
    }
    // Repeats the draw for each island, which may be copied from any triangle, also from a tooth
    // or an earlier island.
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

// Applies the change named by the word, often with numbers written right behind it. Returns false
// for an unknown word, for a jaw without teeth, or where a helper finds no place for its change.
// An empty word succeeds and changes nothing.
bool ChangeTeeth(LabelledJaw& jaw, const std::string& change)
{
    if (change.empty())
        return true;
    const std::vector<int> numbers = jaw.GetToothNumbers();
    if (numbers.empty())
        return false;
    // Selects teeth by the last digit of their number. Without both sides only tens of 1 and 4
    // pass, as 1 % 4 and 4 % 4 are below 2.
    const auto pick = [&](int nFirst, int nLast, bool bBothSides = true) {
        std::vector<int> picked;
        std::ranges::copy_if(numbers, std::back_inserter(picked), [&](int n) {
            return n % 10 >= nFirst && n % 10 <= nLast && (bBothSides || n / 10 % 4 < 2);
        });
        return picked;
    };
    const std::vector<int> all = pick(1, 8), behind = pick(5, 8), last{numbers.front(), numbers.back()};
    std::vector<std::pair<Point, int>> places;
    // Has to be called before DropTeeth, which takes away the labels by which a tooth's middle is
    // found.
    const auto addPlaces = [&](const std::vector<int>& posts) {
        for (const int n : posts) {
            Math::Vector sum;
            int nFaces = 0;
            for (size_t f = 0; f < jaw.labels.size(); ++f) {
                if (jaw.labels[f] == n) {
                    sum += GetMiddle(jaw, f) - Point();
                    ++nFaces;
                }
            }
            places.emplace_back(Point() + sum / static_cast<float>(nFaces), n);
        }
    };
    float fHeight = 9;
    if (change == "fine") {
        Refine(jaw);
    } else if (change == "toothless") {
        DropTeeth(jaw, all, Ridge);
    } else if (change.starts_with("only")) {
        // Keeps the teeth that are named after the word: in "onlyr6l3" the pairs r6 and l3 are
        // found, so an upper jaw keeps 16 and 23 and a lower one 46 and 33.
        std::vector<int> gone;
        std::ranges::copy_if(all, std::back_inserter(gone), [&](int n) {
            return change.find({n / 10 % 4 < 2 ? 'r' : 'l', static_cast<char>('0' + n % 10)}, 4) ==
                   std::string::npos;
        });
        DropTeeth(jaw, gone, Ridge);
    } else if (change == "saddles") {
        DropTeeth(jaw, behind, Ridge);
    } else if (change == "molars") {
        DropTeeth(jaw, pick(6, 8), Ridge);
    } else if (change == "gap") {
        DropTeeth(jaw, pick(4, 6, false), Ridge);
    } else if (change == "posts" || change == "caps") {
        // Posts stand at the fifth and seventh teeth, while all from the fifth on are healed over.
        addPlaces(pick(5, 5));
        addPlaces(pick(7, 7));
        DropTeeth(jaw, behind, Ridge);
        fHeight = change == "caps" ? 3.0f : fHeight;
    } else if (change == "lastpost") {
        addPlaces(last);
        DropTeeth(jaw, last, Ridge);
    } else if (change == "postsonly") {
        addPlaces(pick(3, 3));
        addPlaces(pick(6, 6));
        DropTeeth(jaw, all, Ridge);
    } else if (change == "necks") {
        BareNecks(jaw, all, 4);
    } else if (change == "lastnecks") {
        BareNecks(jaw, last, 5);
    } else if (change == "retainer" || change == "bonded") {
        // The negative distance lets the bonded wire sink into the teeth, and the other one stays
        // clear of them.
        AddRetainer(jaw, pick(1, 3), change == "bonded" ? -0.4f : 0.2f);
    } else if (change == "expander") {
        AddExpander(jaw);
    } else if (change.starts_with("trim")) {
        TrimGum(jaw, std::strtof(&change[4], nullptr));
    } else if (change.starts_with("worn")) {
        for (const int n : last)
            WearTooth(jaw, n, std::strtof(&change[4], nullptr));
    } else if (change.starts_with("torque")) {
        LeanFrontTeeth(jaw, pick(1, 2), std::strtof(&change[6], nullptr));
    } else if (change.starts_with("cheek") || change.starts_with("tongue") || change.starts_with("lip")) {
        return AddFlap(jaw, change);
    } else if (change.starts_with("part")) {
        // As in "partr18", "partl14" and "partb13".
        const std::vector<int> ofBothSides = pick(change[5] - '0', change[6] - '0');
        std::vector<int> part;
        std::ranges::copy_if(ofBothSides, std::back_inserter(part), [&](int n) {
            return change[4] == 'b' || change[4] == (n / 10 % 4 < 2 ? 'r' : 'l');
        });
        KeepPart(jaw, part);
    } else if (change.starts_with("tips")) {
        ReduceTo(jaw, Fixtures::EndBelowTips(jaw, change[4] == 'r', std::strtof(&change[5], nullptr)).faces);
    } else if (change.starts_with("outer")) {
        ReduceTo(jaw,
                 Fixtures::HideOuterSides(jaw, change[5] == 'r', std::strtof(&change[6], nullptr)).faces);
    } else if (change.starts_with("half")) {
        // The first or last tooth of the list, then a percentage: "halfr50" passes 0.5.
        const int n = change[4] == 'r' ? numbers.front() : numbers.back();
        ReduceTo(jaw, Fixtures::EndAt(jaw, n, std::strtof(&change[5], nullptr) / 100).faces);
    } else if (change.starts_with("roots")) {
        AddRoots(jaw, std::strtof(&change[5], nullptr));
    } else if (change.starts_with("patches")) {
        // One digit for the number of patches and the rest for the gap: "patches31.5" makes three
        // patches that are 1.5 apart.
        CutIntoPatches(jaw, change[7] - '0', std::strtof(&change[8], nullptr));
    } else if (change.starts_with("fin") && change != "fine") {
        return AddFin(jaw, change);
    } else if (change.starts_with("loose")) {
        const int nPlace = change[5] - '0';
        for (const int n : pick(nPlace, nPlace, false))
            Fixtures::LoosenTooth(jaw, n, std::strtof(&change[6], nullptr));
    } else if (change.starts_with("scrap")) {
        // From in front of the teeth to where they bite.
        Point middle(0, FLT_MAX, 0);
        // Finds the foremost gum triangle. The scrap is then moved by its height, so that its
        // middle lies at z = 0.
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            if (const Point p = GetMiddle(jaw, f); jaw.labels[f] == 0 && p.y < middle.y)
                middle = p;
        }
        AddScrap(jaw, middle, std::strtof(&change[5], nullptr), {0, 0, -middle.z}, false);
    } else if (change.starts_with("layer")) {
        addPlaces(pick(6, 6, false));
        if (places.empty())
            return false;
        const Point middle = places.front().first;
        // The place was only needed as a middle. If it stayed in the list, the loop at the end
        // would put a post there.
        places.clear();
        const float fOut = std::strtof(&change[5], nullptr);
        // Moves the copy towards the other jaw, which is down for an upper one and up for a lower
        // one.
        AddScrap(jaw, middle, 6, {0, 0, jaw.bUpper ? -fOut : fOut}, true);
    } else if (change.starts_with("floor")) {
        // Unlike strtof, which gives 0, std::stof throws if no number follows the word.
        CutFlat(jaw, std::stof(change.substr(5)), true);
    } else if (change.starts_with("cut")) {
        CutFlat(jaw, std::stof(change.substr(3)), false);
    } else if (change == "shell") {
        jaw.surface = Fixtures::Thicken(std::move(jaw.surface), 1.5f);
        jaw.labels.resize(jaw.surface.faces.size());
    } else {
        return AddBeside(jaw, change);
    }
    for (auto& [place, n] : places) {
        // On the healed ridge.
        float fNearest = FLT_MAX, z = place.z;
        // The film lies lower than the middle of the lost crown, so the height comes from the
        // ridge triangle nearest in the plane. PutPost cuts only within 5 of that height. If there
        // is no ridge, the tooth's own height stays.
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const Point middle = GetMiddle(jaw, f);
            const float fAway = std::hypot(middle.x - place.x, middle.y - place.y);
            if (jaw.labels[f] == Ridge && fAway < fNearest) {
                fNearest = fAway;
                z = middle.z;
            }
        }
        place.z = z;
        // The post takes the number of the tooth that it replaces, so it counts as this tooth from
        // here on. If it can't be set, the change still succeeds.
        PutPost(jaw, place, fHeight, static_cast<uint8_t>(n));
    }
    return true;
}

void TrimGum(LabelledJaw& jaw, float fLeft)
{
    std::vector<Point> teeth;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != 0)
            teeth.push_back(GetMiddle(jaw, f));
    }
    // Teeth stay whole and gum needs a tooth triangle closer than fLeft. Without any tooth all of
    // the gum would go, so Reshape asks for teeth first.
    Drop(jaw, [&](const Point& p, bool bTooth) {
        return !bTooth && std::ranges::none_of(teeth, [&](const Point& t) { return t.Distance(p) < fLeft; });
    });
}

void TurnOver(LabelledJaw& jaw)
{
    // Half a turn about the y axis and no mirroring, so the faces keep their order of corners,
    // unlike in Mirror.
    for (Point& p : jaw.surface.points)
        p = {-p.x, p.y, -p.z};
    for (uint8_t& nLabel : jaw.labels) {
        // Exchanges upper and lower numbers: 16 becomes 36, and 46 becomes 26. It reads bUpper as
        // it was, so the flag may change only after this loop.
        if (nLabel != 0)
            nLabel = static_cast<uint8_t>(nLabel + (jaw.bUpper ? 20 : -20));
    }
    jaw.bUpper = !jaw.bUpper;
}

void Reshape(LabelledJaw& jaw, unsigned nSeed)
{
    // As in Vary, one generator is seeded alike for both jaws and decides how they lie, the other
    // one differs and gives each jaw its own shape.
    std::mt19937 place(nSeed), own(2 * nSeed + jaw.bUpper);
    const auto pick = [](std::mt19937& random, float fLow, float fHigh) {
        return fLow + (fHigh - fLow) * static_cast<float>(random() % 1000) / 1000;
    };
    const float fRoots = jaw.bUpper ? 1.0f : -1.0f;
    // Of some scans nobody knows where.
    const bool bHasTeeth = std::ranges::any_of(jaw.labels, [](uint8_t nLabel) { return nLabel != 0; });

    // As when somebody is in a hurry.
    if (own() % 4 == 0 && bHasTeeth)
        TrimGum(jaw, pick(own, 1.5f, 5));
    if (own() % 4 == 0) {
        // Teeth that follow each other in the list, from a random start and going round at its
        // end. If more are asked for than exist, numbers repeat, which does no harm in DropTeeth.
        const unsigned nCount = 1 + own() % 12, nFirst = own();
        const std::vector<int> numbers = jaw.GetToothNumbers();
        std::vector<int> lost;
        for (unsigned i = 0; i < nCount && !numbers.empty(); ++i)
            lost.push_back(numbers[(nFirst + i) % numbers.size()]);
        DropTeeth(jaw, lost);
    }
    // Where the necks are, the gum begins.
    float fLowest = bHasTeeth ? -FLT_MAX : FLT_MAX;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == 0)
            continue;
        const float fHeight = GetMiddle(jaw, f).z * fRoots;
        fLowest = std::max(fLowest, fHeight);
    }
    const float fWidth = pick(own, 0.88f, 1.12f), fDepth = pick(own, 0.88f, 1.12f);
    const float fGum = own() % 2 == 0 ? pick(own, 0.6f, 2.2f) : 1;
    const float fWave = pick(own, -1.5f, 1.5f), fPhase = pick(own, 0, 6);
    const float fSkew = pick(own, -0.06f, 0.06f);
    for (Point& p : jaw.surface.points) {
        // Only what lies beyond the necks is stretched or squeezed: with the necks at 4 and fGum
        // 2, a place at 7 is 3 beyond and goes to 10. A scan that came without teeth has its limit
        // at FLT_MAX, so this never applies to it.
        const float fBeyond = p.z * fRoots - fLowest;
        if (fBeyond > 0)
            p.z = fRoots * (fLowest + fBeyond * fGum);
        // A curve of Spee, and an arch that isn't even.
        p.z += fWave * std::sin(p.y / 12 + fPhase) + fSkew * p.x;
        // Reads the y that hasn't been scaled yet, as the wave in z does, so y has to be scaled
        // last.
        p.x = p.x * fWidth + fWave * std::cos(p.y / 15 + fPhase);
        p.y *= fDepth;
    }
    if (place() % 8 == 0 && bHasTeeth)
        KeepSide(jaw, place() % 2 == 0 ? 1.0f : -1.0f);
    // One mouth in three lies farther off: turned by up to 15 degrees about z instead of 4, and
    // shifted in height as well.
    const bool bFar = place() % 3 == 0;
    Math::Matrix turn;
    turn.RotateX(pick(place, -6, 6));
    turn.RotateY(pick(place, -6, 6));
    turn.RotateZ(bFar ? pick(place, -15, 15) : pick(place, -4, 4));
    const Math::Vector way(pick(place, -3, 3), pick(place, -4, 4), bFar ? pick(place, -3, 3) : 0);
    // Turned about the origin first and shifted afterwards, so the shift isn't turned along.
    for (Point& p : jaw.surface.points)
        p = p * turn + way;
}

} // namespace Kiru::Scans
