#include "kiru/wafer/wafer.h"

#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/mendsurface.h"
#include "kiru/surface/meshparts.h"
#include "kiru/wafer/waferimpression.h"
#include "kiru/wafer/waferjig.h"

#include <algorithm>
#include <new>

namespace Kiru::Wafer
{

namespace
{

using Geometry::MeshArrays;
using Math::Point;
using Math::Vector;

/// Level, at this height, from one point to the other.
std::array<Point, 4> MakeBar(Point a, Point b, float fWidth, float fHeight)
{
    a.z = b.z = fHeight;
    const Vector aside = GetUnit((a - b).Cross({0, 0, 1})) * (fWidth / 2);
    return {a - aside, b - aside, b + aside, a + aside};
}

struct Operand {
    explicit Operand(const MeshArrays& mesh)
    {
        for (const Geometry::Vertex& vertex : mesh.vertices)
            points.push_back(vertex.ptPosition);
        for (const Geometry::Face& face : mesh.faces)
            faces.push_back(face.nVertices);
    }

    std::vector<Point> points;
    std::vector<std::array<uint32_t, 3>> faces;
};

bool Unite(MeshArrays& solid, const MeshArrays& other)
{
    if (solid.faces.empty()) {
        solid = other;
        return true;
    }
    const Operand first(solid), second(other);
    Mesh::BooleanResult result;
    if (!Mesh::ComputeBoolean({first.points, first.faces}, {second.points, second.faces}, Mesh::Union,
                              FLT_EPSILON, result))
        return false;
    solid = {};
    for (const Point& p : result.points)
        solid.vertices.emplace_back(p);
    for (const auto& corners : result.faces) {
        Geometry::Face& face = solid.faces.emplace_back();
        face.nVertices = corners;
        face.nFlags = Geometry::FaceInVertexNormals;
    }
    return !solid.faces.empty();
}

/// The teeth nearest to the pieces that don't hang on the largest one.
std::vector<uint32_t> FindLooseTeeth(const WaferPlan& plan, const MeshArrays& mesh)
{
    const std::vector<uint32_t> parts = NumberParts(mesh.faces, static_cast<uint32_t>(mesh.vertices.size()));
    std::vector<size_t> sizes(std::ranges::max(parts) + 1);
    std::vector<Math::PointD> sums(sizes.size());
    for (size_t f = 0; f < parts.size(); ++f) {
        ++sizes[parts[f]];
        sums[parts[f]] += mesh.vertices[mesh.faces[f].nVertices[0]].ptPosition;
    }
    const auto nLargest = static_cast<size_t>(std::ranges::max_element(sizes) - sizes.begin());
    std::vector<uint32_t> teeth;
    for (size_t i = 0; i < sizes.size(); ++i) {
        const Point middle(sums[i] / static_cast<double>(sizes[i]));
        const auto distance = [&](const Segment& segment) { return segment.centre.Distance(middle); };
        if (i != nLargest)
            teeth.push_back(std::ranges::min_element(plan.segments, {}, distance)->nSlot);
    }
    return teeth;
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

    // Pads, links and bridges have the same thickness whatever that of the plate.
    const float fFlatSide = impression.GetHighest() + plan.fThickness;
    const float fTop = fFlatSide - Impression::Clearance;
    std::vector<std::array<Point, 4>> bars;
    for (const auto& [from, to] : plan.links)
        bars.push_back(MakeBar(from, to, 4, fTop - 1.5f));
    for (const Ray& bridge : plan.bridges) {
        const Vector half = bridge.direction * 0.5f;
        bars.push_back(MakeBar(bridge.point - half, bridge.point + half, 5, fTop - 1));
    }
    MeshArrays jigs;
    for (const Segment& segment : plan.segments) {
        if (segment.jig.faces.empty())
            continue;
        const FittedJig jig = FitJig(segment, fTop - 2.5f, fTop - 0.5f);
        bars.push_back(jig.pad);
        // One by one: those of crowded teeth run into each other.
        if (jig.mesh.faces.empty() || !Unite(jigs, jig.mesh))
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

    if (!Unite(wafer, jigs) ||
        (!IsSolid(wafer.vertices, wafer.faces) &&
         MendSolid(wafer.vertices, wafer.faces, false) == Geometry::SolidState::Broken))
        return {{}, WaferFault::NoUnion, {}};
    advance(10);
    if (faulty = FindLooseTeeth(plan, wafer); !faulty.empty())
        return {{}, WaferFault::InPieces, faulty};
    return {std::move(wafer), WaferFault::None, {}};
} catch (const std::bad_alloc&) {
    return {{}, WaferFault::NoMemory, {}};
}

} // namespace Kiru::Wafer
