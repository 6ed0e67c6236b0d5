#include "kiru/wafer/wafer.h"

#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/baremesh.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/parallel.h"
#include "kiru/wafer/waferimpression.h"
#include "kiru/wafer/waferjig.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <new>
#include <set>

namespace Kiru::Wafer
{

namespace
{

using Geometry::BareMesh;
using Geometry::MeshArrays;
using Math::Point;
using Math::Vector;

constexpr uint32_t Nothing = 0xFFFFFFFF;

/// Level, at this height, from one point to the other.
std::array<Point, 4> MakeBar(Point a, Point b, float fWidth, float fHeight)
{
    a.z = b.z = fHeight;
    const Vector aside = GetUnit((a - b).Cross({0, 0, 1})) * (fWidth / 2);
    return {a - aside, b - aside, b + aside, a + aside};
}

BareMesh GetMesh(const Mesh::BooleanResult& result)
{
    BareMesh mesh;
    mesh.points.assign(result.points.begin(), result.points.end());
    mesh.faces.assign(result.faces.begin(), result.faces.end());
    return mesh;
}

bool Unite(BareMesh& solid, const BareMesh& other)
{
    if (solid.faces.empty()) {
        solid = other;
        return true;
    }
    Mesh::BooleanResult result;
    if (!Mesh::ComputeBoolean({solid.points, solid.faces}, {other.points, other.faces}, Mesh::Union,
                              FLT_EPSILON, result))
        return false;
    solid = GetMesh(result);
    return !solid.faces.empty();
}

/// Of an object, with walls from its border down to below the roots: what lies under gum is as much in the
/// way as the gum itself.
BareMesh TakeObject(const WaferPlan& plan, const std::pair<size_t, size_t>& begin,
                    const std::pair<size_t, size_t>& end)
{
    constexpr float Beyond = 10;
    BareMesh object;
    object.points.assign(plan.points.begin() + static_cast<ptrdiff_t>(begin.first),
                         plan.points.begin() + static_cast<ptrdiff_t>(end.first));
    std::vector<Geometry::Face> faces(end.second - begin.second);
    for (size_t f = 0; f < faces.size(); ++f) {
        for (size_t i = 0; i < 3; ++i)
            faces[f].nVertices[i] = plan.faces[begin.second + f][i] - static_cast<uint32_t>(begin.first);
        object.faces.push_back(faces[f].nVertices);
    }
    const auto nPoints = static_cast<uint32_t>(object.points.size());
    const float fFloor = nPoints > 0 ? std::ranges::min(object.points, {}, &Point::z).z - Beyond : 0;
    std::vector<uint32_t> feet(nPoints, Nothing);
    const auto getFoot = [&](uint32_t v) {
        if (feet[v] == Nothing) {
            feet[v] = static_cast<uint32_t>(object.points.size());
            object.points.emplace_back(object.points[v].x, object.points[v].y, fFloor);
        }
        return feet[v];
    };
    Geometry::EdgeTable(faces, nPoints)
        .VisitEdges([&](uint32_t a, uint32_t b, std::span<const Geometry::FaceSide> sides) {
            int nOpen = 0;
            for (const Geometry::FaceSide& side : sides)
                nOpen += faces[side.GetFace()].nVertices[side.GetCorner()] == a ? 1 : -1;
            if (nOpen < 0)
                std::swap(a, b);
            for (; nOpen != 0; nOpen += nOpen < 0 ? 1 : -1) {
                object.faces.push_back({b, a, getFoot(a)});
                object.faces.push_back({b, getFoot(a), getFoot(b)});
            }
        });
    return object;
}

/// The jig of a short or a crowded tooth may run into the gum or into a neighbour, and the wafer wouldn't go
/// down.
bool TrimAtJaw(BareMesh& jigs, const WaferPlan& plan)
{
    std::pair<size_t, size_t> begin;
    for (const auto& end : plan.ends) {
        const BareMesh object = TakeObject(plan, begin, end);
        begin = end;

        Mesh::BooleanResult result;
        if (!Mesh::ComputeBoolean({jigs.points, jigs.faces}, {object.points, object.faces}, Mesh::Subtract,
                                  FLT_EPSILON, result))
            return false;
        if (std::ranges::any_of(result.parentFaces, [&](uint32_t f) { return f >= jigs.faces.size(); }))
            jigs = GetMesh(result);
    }
    return true;
}

/// For each segment, how many corners of its blade, which lie deepest in the slot of the bracket, are there.
std::vector<int> CountBladeCorners(const WaferPlan& plan, const std::vector<Point>& points)
{
    constexpr float Same = 0.01f;
    std::vector<int> counts(plan.segments.size());
    Utils::ForBlocks(counts.size(), 1, [&](size_t i, size_t) {
        const Segment& segment = plan.segments[i];
        const Vector inward = GetUnit(Point(1, 0, 0) * segment.frame - Point() * segment.frame);
        const auto getDepth = [&](const Geometry::Vertex& vertex) { return inward.Dot(vertex.ptPosition); };
        const auto& vertices = segment.jig.vertices;
        const float fDeepest = vertices.empty() ? 0 : getDepth(std::ranges::max(vertices, {}, getDepth));
        counts[i] = static_cast<int>(std::ranges::count_if(vertices, [&](const Geometry::Vertex& vertex) {
            return getDepth(vertex) > fDeepest - Same && std::ranges::any_of(points, [&](const Point& p) {
                       return vertex.ptPosition.Distance(p) < Same;
                   });
        }));
    });
    return counts;
}

/// For each segment the piece whose flat side lies over its middle, or nothing.
std::vector<uint32_t> FindPiecesOver(const WaferPlan& plan, const MeshArrays& mesh,
                                     std::span<const uint32_t> numbers)
{
    std::vector<uint32_t> pieces(plan.segments.size(), Nothing);
    std::vector<float> heights(plan.segments.size(), -FLT_MAX);
    for (size_t f = 0; f < mesh.faces.size(); ++f) {
        const auto getCorner = [&](size_t i) { return mesh.vertices[mesh.faces[f].nVertices[i]].ptPosition; };
        const Point a = getCorner(0), b = getCorner(1), c = getCorner(2);
        for (size_t i = 0; i < pieces.size(); ++i) {
            const Point& p = plan.segments[i].centre;
            const auto getSide = [&p](const Point& from, const Point& to) {
                return (to.x - from.x) * (p.y - from.y) - (to.y - from.y) * (p.x - from.x) > 0;
            };
            const bool bSide = getSide(a, b);
            if (getSide(b, c) == bSide && getSide(c, a) == bSide && a.z > heights[i]) {
                heights[i] = a.z;
                pieces[i] = numbers[f];
            }
        }
    }
    return pieces;
}

/// The teeth at which the plate breaks, and those whose jigs don't hang on it. Bubbles and chips don't count.
std::vector<uint32_t> FindLooseTeeth(const WaferPlan& plan, const MeshArrays& mesh)
{
    const std::vector<uint32_t> numbers =
        NumberParts(mesh.faces, static_cast<uint32_t>(mesh.vertices.size()));
    const std::vector<Geometry::PartSize> pieces = MeasureParts(mesh.vertices, mesh.faces, numbers);
    // A blade alone has ten times as much.
    constexpr double Chip = 0.1;
    if (std::ranges::count_if(pieces, [](const auto& piece) { return piece.fVolume > Chip; }) < 2)
        return {};
    std::set<uint32_t> teeth;
    const std::vector<uint32_t> over = FindPiecesOver(plan, mesh, numbers);
    for (size_t i = 1; i < over.size(); ++i) {
        if (over[i] != over[i - 1])
            teeth.insert({plan.segments[i - 1].nSlot, plan.segments[i].nSlot});
    }
    for (uint32_t n = 0; n < pieces.size(); ++n) {
        const auto distance = [&](const Segment& segment) {
            return pieces[n].corner.Distance(Point() * segment.frame);
        };
        if (pieces[n].fVolume > Chip && std::ranges::count(over, n) == 0)
            teeth.insert(std::ranges::min_element(plan.segments, {}, distance)->nSlot);
    }
    return {teeth.begin(), teeth.end()};
}

/// The last look: each tooth has the plate over it, as thick as asked, and none lies in the wafer, which
/// wouldn't go down or come off.
WaferResult Look(const WaferPlan& plan, MeshArrays wafer, float fFlatSide)
{
    // In millimetres, around the middle of a tooth.
    constexpr float OnTooth = 4;
    constexpr size_t MostPoints = 1000;
    std::vector<Point> places;
    std::vector<size_t> ends;
    for (const Segment& segment : plan.segments) {
        // The middle of a front tooth that leans may lie beside its edge, under the pad of the jig.
        const Point& top = segment.references ? (*segment.references)[1] : segment.centre;
        for (const float fShare : {0.05f, 0.95f})
            places.emplace_back(top.x, top.y, fFlatSide - fShare * plan.fThickness);
        std::vector<Point> near;
        std::ranges::copy_if(plan.points, std::back_inserter(near), [&](const Point& p) {
            return std::hypot(p.x - segment.centre.x, p.y - segment.centre.y) < OnTooth;
        });
        for (size_t i = 0; i < near.size(); i += near.size() / MostPoints + 1)
            places.push_back(near[i]);
        ends.push_back(places.size());
    }
    const std::vector<uint8_t> within = FindPlacesWithin(places, wafer.vertices, wafer.faces);
    std::vector<uint32_t> bare, caught;
    size_t nFirst = 0;
    for (size_t i = 0; i < ends.size(); nFirst = ends[i++]) {
        if (!within[nFirst] || !within[nFirst + 1])
            bare.push_back(plan.segments[i].nSlot);
        const auto nCaught = std::count(within.begin() + static_cast<ptrdiff_t>(nFirst) + 2,
                                        within.begin() + static_cast<ptrdiff_t>(ends[i]), 1);
        constexpr size_t Few = 50;
        if (static_cast<size_t>(nCaught) > (ends[i] - nFirst) / Few)
            caught.push_back(plan.segments[i].nSlot);
    }
    if (!bare.empty())
        return {{}, WaferFault::NoImpression, bare};
    if (!caught.empty())
        return {{}, WaferFault::NoRoom, caught};
    return {std::move(wafer), WaferFault::None, {}};
}

/// The plate is shaded as round, and the jigs keep their edges. Without faces when the two can't be united.
MeshArrays AddJigs(const BareMesh& plate, const BareMesh& jigs)
{
    Mesh::BooleanResult result;
    if (!Mesh::ComputeBoolean({plate.points, plate.faces}, {jigs.points, jigs.faces}, Mesh::Union,
                              FLT_EPSILON, result))
        return {};
    MeshArrays wafer = GetMesh(result).ToArrays();
    for (size_t f = 0; f < wafer.faces.size(); ++f)
        if (result.parentFaces[f] >= plate.faces.size())
            wafer.faces[f].nFlags = 0;
    return wafer;
}

} // namespace

WaferResult MakeWafer(const WaferPlan& plan, const std::function<void(int)>& advance)
try {
    Impression impression;
    if (!impression.Create(plan))
        return {{}, WaferFault::NoMemory, {}};
    std::vector<uint32_t> faulty;
    for (const Segment& segment : plan.segments) {
        if (!impression.AddSlabs(plan, segment))
            faulty.push_back(segment.nSlot);
        advance(1);
    }
    if (!faulty.empty())
        return {{}, WaferFault::NoImpression, faulty};
    impression.PassOverFlaps(plan);

    // Pads, links and bridges have the same thickness whatever that of the plate.
    const float fFlatSide = impression.GetFlatSide(plan.fThickness);
    const float fTop = fFlatSide - Impression::Clearance;
    std::vector<std::array<Point, 4>> bars;
    for (const auto& [from, to] : plan.links)
        bars.push_back(MakeBar(from, to, 4, fTop - 1.5f));
    for (const Ray& bridge : plan.bridges) {
        const Vector half = bridge.direction * 0.5f;
        bars.push_back(MakeBar(bridge.point - half, bridge.point + half, 5, fTop - 1));
    }
    BareMesh jigs;
    for (const Segment& segment : plan.segments) {
        if (segment.jig.faces.empty())
            continue;
        const float fPad = std::max(fTop - 2.5f, GetHeightOverBracket(segment));
        const FittedJig jig = FitJig(segment, fPad, fTop - 0.5f);
        bars.push_back(jig.pad);
        // One by one: those of crowded teeth run into each other.
        if (jig.mesh.faces.empty() || !Unite(jigs, BareMesh(jig.mesh)))
            faulty.push_back(segment.nSlot);
    }
    if (!faulty.empty())
        return {{}, WaferFault::NoJig, faulty};
    impression.AddBars(bars);
    advance(1);

    MeshArrays wafer = impression.MakeSolid(fFlatSide);
    if (wafer.faces.empty())
        return {{}, WaferFault::NoImpression, {}};
    // Specks of gum that stand out of a plate; later, a loose jig would pass for one.
    if (HasCrumbs(wafer.vertices, wafer.faces))
        MendSolid(wafer.vertices, wafer.faces, true);
    advance(StepsOfWafer - 11);

    const std::vector<int> cornersBefore = CountBladeCorners(plan, jigs.points);
    if (!TrimAtJaw(jigs, plan))
        return {{}, WaferFault::NoUnion, {}};
    wafer = AddJigs(BareMesh(wafer), jigs);
    const auto mend = [&wafer](bool bDropCrumbs) {
        return MendSolid(wafer.vertices, wafer.faces, bDropCrumbs) != Geometry::SolidState::Broken;
    };
    if (wafer.faces.empty() || (!IsSolid(wafer.vertices, wafer.faces) && !mend(false)))
        return {{}, WaferFault::NoUnion, {}};
    // What the union has left where a jig just touches the plate, and what gum has cut off a jig.
    if (HasCrumbs(wafer.vertices, wafer.faces) && !mend(true))
        return {{}, WaferFault::NoUnion, {}};
    if (faulty = FindLooseTeeth(plan, wafer); !faulty.empty())
        return {{}, WaferFault::InPieces, faulty};
    // What gum or a neighbour has taken of a blade may leave too little to hold a bracket.
    const std::vector<int> corners = CountBladeCorners(plan, BareMesh(wafer).points);
    for (size_t i = 0; i < corners.size(); ++i)
        if (2 * corners[i] < cornersBefore[i])
            faulty.push_back(plan.segments[i].nSlot);
    if (!faulty.empty())
        return {{}, WaferFault::NoRoom, faulty};
    advance(10);
    return Look(plan, std::move(wafer), fFlatSide);
} catch (const std::bad_alloc&) {
    return {{}, WaferFault::NoMemory, {}};
}

} // namespace Kiru::Wafer
