/*
 * Closes the cut along a plane with new faces. BuildShapes chains the edges collected by AddEdge
 * into closed contours and parts them by their sense of rotation into outer ones and holes.
 * MergeShapes joins each hole to the outer contour around it by a bridge, and FillShapes turns the
 * outcome into triangles. The three must run in this order and on the same vertices, because the
 * contours hold only vertex numbers and wait in members between the steps. Separately, the plane
 * itself can be written to a file as a thin slab.
 */
#include "kiru/mesh/clipplane.h"

#include "kiru/math/contourfilling.h"
#include "kiru/utils/log.h"
#include "kiru/utils/replacingfile.h"

#include <QDataStream>

#include <algorithm>
#include <numbers>
#include <numeric>

namespace Kiru::Math
{

namespace
{

using Utils::Log;
using VertexRecords = std::vector<Geometry::VertexWithAdditionalFlags>;

/// The cut plane as a sheet of paper, seen from above: from where its normal looks to.
class Sheet
{
public:
    Sheet(const Plane& plane, const VertexRecords& vertices) : vertices_(vertices)
    {
        // The axis that lies flattest keeps the coordinates of level cuts exact.
        const VectorD normal = plane.vNormal;
        const double x = std::abs(normal.x);
        const double y = std::abs(normal.y);
        const double z = std::abs(normal.z);
        // The axis with the smallest share in the normal can't be parallel to it, so the cross
        // product has a length. For the normal (0, 0, 1) it is x: up becomes y, right becomes x,
        // and points keep their x and y.
        const VectorD flattest = x <= y && x <= z ? VectorD(1, 0, 0)
                                 : y <= z         ? VectorD(0, 1, 0)
                                                  : VectorD(0, 0, 1);
        vUp_ = normal.Cross(flattest);
        vUp_.Normalize();
        vRight_ = vUp_.Cross(normal);
        vRight_.Normalize();
    }

    ContourPoint operator()(uint32_t vertex) const
    {
        const PointD p = vertices_[vertex].vertex.ptPosition;
        return {vRight_.Dot(p), vUp_.Dot(p), vertex};
    }
    std::vector<ContourPoint> operator()(std::span<const uint32_t> shape) const
    {
        std::vector<ContourPoint> contour(shape.size());
        std::transform(shape.begin(), shape.end(), contour.begin(), *this);
        return contour;
    }

private:
    const VertexRecords& vertices_;
    VectorD vRight_;
    VectorD vUp_;
};

// Adds up the signed triangles between the first point and each edge. What lies outside a concave
// contour cancels out, so any simple contour will do. Fewer than three points give 0 and thus
// false.
bool IsCounterClockwise(std::span<const ContourPoint> contour)
{
    double area = 0;
    for (size_t i = 2; i < contour.size(); ++i)
        area += Turn(contour[0], contour[i - 1], contour[i]);
    return area > 0;
}

/// Whether the contour goes round the point once.
bool Surrounds(std::span<const ContourPoint> contour, const ContourPoint& p)
{
    // Sums the signed angles under which p sees the edges. Inside a simple contour they make a
    // full turn either way, outside they cancel to 0, so the tolerance only has to absorb
    // rounding. An empty contour leaves 0, and its null pointer is never read.
    double angle = 0;
    const ContourPoint* from = contour.empty() ? nullptr : &contour.back();
    for (const ContourPoint& to : contour) {
        const double dot = (from->x - p.x) * (to.x - p.x) + (from->y - p.y) * (to.y - p.y);
        angle += std::atan2(Turn(p, *from, to), dot);
        from = &to;
    }
    return std::abs(std::abs(angle) - 2 * std::numbers::pi) < 0.01;
}

struct Edge2 {
    ContourPoint a;
    ContourPoint b;
};

void AppendEdges(std::span<const ContourPoint> contour, std::vector<Edge2>& edges)
{
    for (size_t i = 0; i < contour.size(); ++i)
        edges.push_back({contour[i], contour[(i + 1) % contour.size()]});
}

/// Looks for a bridge between a contour and a hole in it that crosses no edge.
class BridgeFinder
{
public:
    explicit BridgeFinder(std::vector<Edge2> edges) : edges_(std::move(edges)) {}

    /// The places in outer and hole, false when there is none. Taken vertices carry a bridge already.
    bool Find(std::span<const ContourPoint> outer, std::span<const ContourPoint> hole,
              const std::vector<uint32_t>& taken, size_t& nOuter, size_t& nHole)
    {
        // Once bridged, a vertex stands in the merged contour twice, so its number no longer names
        // a single place. Such places are left out.
        const auto freePlaces = [&taken](std::span<const ContourPoint> contour) {
            std::vector<size_t> places;
            for (size_t i = 0; i < contour.size(); ++i)
                if (std::find(taken.begin(), taken.end(), contour[i].nVertex) == taken.end())
                    places.push_back(i);
            return places;
        };
        const std::vector<size_t> outerPlaces = freePlaces(outer);
        const std::vector<size_t> holePlaces = freePlaces(hole);
        if (outerPlaces.empty() || holePlaces.empty())
            return false;

        const auto fits = [&](size_t o, size_t h) {
            nOuter = o;
            nHole = h;
            return IsClear(outer[o], hole[h]);
        };
        // Nearly always the first vertex of one of them sees one of the other.
        for (const size_t h : holePlaces)
            if (fits(outerPlaces.front(), h))
                return true;
        for (const size_t o : outerPlaces)
            if (fits(o, holePlaces.front()))
                return true;
        // Only this pass tries every pair, so only after it does false mean that there is no
        // bridge.
        for (const size_t o : outerPlaces)
            for (const size_t h : holePlaces)
                if (fits(o, h))
                    return true;
        return false;
    }

private:
    // Reads an edge at once, so edges_ must not be empty. MergeShapes sees to that by putting in
    // the edges of outer, which has points whenever this is reached.
    bool IsClear(const ContourPoint& from, const ContourPoint& to)
    {
        // What blocked the last bridge mostly blocks the next one too.
        if (Blocks(edges_[nLastBlocker_], from, to))
            return false;
        const auto blocker = std::find_if(edges_.begin(), edges_.end(),
                                          [&](const Edge2& edge) { return Blocks(edge, from, to); });
        if (blocker == edges_.end())
            return true;
        nLastBlocker_ = blocker - edges_.begin();
        return false;
    }

    static bool Blocks(const Edge2& edge, const ContourPoint& from, const ContourPoint& to)
    {
        // The contour edges at the bridge's own ends touch it there, and without this exception
        // they would block it.
        for (const ContourPoint* end : {&edge.a, &edge.b})
            if (end->nVertex == from.nVertex || end->nVertex == to.nVertex)
                return false;
        const double a = Turn(from, to, edge.a);
        const double b = Turn(from, to, edge.b);
        // With both ends on one side of the bridge's line nothing crosses. Beyond this test the
        // signs differ, so a - b can't be 0. For a bridge from (0, 0) to (4, 0) and an edge from
        // (2, 3) to (2, -1), along is 3 / 4. The crossing (2, 0) lies between the bridge's ends,
        // so the edge blocks.
        if ((a >= 0) == (b >= 0))
            return false;
        // Where on the bridge the edge crosses its line.
        const double along = a / (a - b);
        const double x = edge.a.x + (edge.b.x - edge.a.x) * along;
        const double y = edge.a.y + (edge.b.y - edge.a.y) * along;
        const double dx = to.x - from.x;
        const double dy = to.y - from.y;
        return (x - from.x) * dx + (y - from.y) * dy >= 0 && (x - to.x) * dx + (y - to.y) * dy <= 0;
    }

    std::vector<Edge2> edges_;
    size_t nLastBlocker_ = 0;
};

} // namespace

void ClipPlane::SetPoints(const Point& p1, const Point& p2, const Point& p3)
{
    ptPoints_ = {p1, p2, p3};
    plane_.SetFromPoints(p1, p2, p3);
}

void ClipPlane::Offset(float distance)
{
    const Vector step = plane_.vNormal * distance;
    SetPoints(ptPoints_[0] + step, ptPoints_[1] + step, ptPoints_[2] + step);
}

// The caller's edge is shifted as well, so handing in the same one twice would shift it twice.
void ClipPlane::AddEdge(Geometry::EdgeWithAdditionalFlags& e)
{
    e.a += nVertexOffset_;
    e.b += nVertexOffset_;
    edges_.push_back({e.a, e.b});
}

// Turns the contours round, and with them the choice between outer and hole. It has to come before
// BuildShapes, which takes the collected edges away.
void ClipPlane::ReverseEdges()
{
    for (Edge& edge : edges_)
        std::swap(edge.a, edge.b);
}

void ClipPlane::BuildShapes(const VertexRecords& vertices)
{
    externalShapes_.clear();
    internalShapes_.clear();
    std::vector<Edge> edges;
    edges.swap(edges_);
    // Sheet reads the vertices by these numbers without a check.
    std::erase_if(edges, [&](const Edge& edge) { return std::max(edge.a, edge.b) >= vertices.size(); });

    // The edges by either end, so that each next one is found at once; the first added comes first.
    std::vector<uint32_t> byStart(edges.size());
    std::iota(byStart.begin(), byStart.end(), 0);
    std::vector<uint32_t> byEnd = byStart;
    std::stable_sort(byStart.begin(), byStart.end(),
                     [&](uint32_t i, uint32_t j) { return edges[i].a < edges[j].a; });
    std::stable_sort(byEnd.begin(), byEnd.end(),
                     [&](uint32_t i, uint32_t j) { return edges[i].b < edges[j].b; });
    std::vector<bool> used(edges.size());
    // Takes the first unused edge that has the vertex at the given end, or returns null. The
    // pointer leads into edges, which must therefore not change while chains are being built.
    const auto take = [&](const std::vector<uint32_t>& sorted, uint32_t Edge::*end,
                          uint32_t vertex) -> const Edge* {
        const auto first = std::lower_bound(sorted.begin(), sorted.end(), vertex,
                                            [&](uint32_t i, uint32_t v) { return edges[i].*end < v; });
        for (auto i = first; i != sorted.end() && edges[*i].*end == vertex; ++i)
            if (!used[*i]) {
                used[*i] = true;
                return &edges[*i];
            }
        return nullptr;
    };

    const Sheet sheet(plane_, vertices);
    for (size_t i = 0; i < edges.size(); ++i) {
        if (used[i])
            continue;
        used[i] = true;
        Shape shape = {edges[i].a};
        // Walks backwards first, then turns the list round and goes on forwards. Of the edges 1-2,
        // 2-3 and 3-1 the first gives 1, then 3 and 2 follow. Turned round this is 2, 3, 1, and as
        // no unused edge starts at 2, end equals start and the shape is closed.
        while (const Edge* edge = take(byEnd, &Edge::b, shape.back()))
            shape.push_back(edge->a);
        const uint32_t start = shape.back();
        std::reverse(shape.begin(), shape.end());
        uint32_t end = edges[i].b;
        while (const Edge* edge = take(byStart, &Edge::a, end)) {
            shape.push_back(end);
            end = edge->b;
        }
        if (start != end) {
            Log("Error. Not closed and not clipped shape! size=%d", static_cast<int>(shape.size() + 1));
            continue;
        }
        (IsCounterClockwise(sheet(shape)) ? internalShapes_ : externalShapes_).push_back(std::move(shape));
    }
}

// Merged holes are left empty, while the loop below needs a first vertex in each, so this may run
// only once after BuildShapes.
void ClipPlane::MergeShapes(const VertexRecords& vertices)
{
    const Sheet sheet(plane_, vertices);
    std::vector<std::vector<ContourPoint>> outers;
    for (const Shape& shape : externalShapes_)
        outers.push_back(sheet(shape));

    std::vector<std::vector<Shape*>> holesOf(outers.size());
    for (Shape& hole : internalShapes_) {
        const ContourPoint first = sheet(hole.front());
        size_t container = outers.size();
        // Looks for the innermost contour around the hole: a later one replaces the container only
        // if it begins inside it. Where an island lies within a larger contour, a hole in the
        // island goes to the island, whichever comes first in the list.
        for (size_t i = 0; i < outers.size(); ++i)
            if (Surrounds(outers[i], first) &&
                (container == outers.size() || Surrounds(outers[container], outers[i].front())))
                container = i;
        if (container == outers.size())
            Log("Error. External shape for internal shape not found");
        else
            holesOf[container].push_back(&hole);
    }

    for (size_t i = 0; i < outers.size(); ++i) {
        std::vector<uint32_t> taken;
        for (Shape* hole : holesOf[i]) {
            // Projected again for each hole, as the contour has grown by the holes before, and a
            // bridge may now lead to one of those. Merged holes are empty and add no edges below,
            // while this hole and the waiting ones do.
            const std::vector<ContourPoint> outer = sheet(externalShapes_[i]);
            std::vector<Edge2> edges;
            AppendEdges(outer, edges);
            for (const Shape* other : holesOf[i])
                AppendEdges(sheet(*other), edges);
            size_t o = 0;
            size_t h = 0;
            if (!BridgeFinder(std::move(edges)).Find(outer, sheet(*hole), taken, o, h)) {
                Log("Error. New edge for internal and external shapes not found");
                continue;
            }
            // ..., o, h, round the hole, h, o, ...
            std::rotate(hole->begin(), hole->begin() + h, hole->end());
            // With outer 0 1 2 3, o = 1, hole 4 5 6 and h = 1, the hole is 5 6 4 by now. It
            // becomes 5 6 4 5 1 and goes in after place 1, giving 0 1 5 6 4 5 1 2 3. The bridge is
            // run through once each way and so encloses no area.
            hole->push_back(hole->front());
            hole->push_back(outer[o].nVertex);
            taken.insert(taken.end(), {outer[o].nVertex, hole->front()});
            externalShapes_[i].insert(externalShapes_[i].begin() + o + 1, hole->begin(), hole->end());
            hole->clear();
        }
    }
}

void ClipPlane::FillShapes(const VertexRecords& vertices,
                           std::vector<Geometry::FaceWithAdditionalFlags>& faces)
{
    const Sheet sheet(plane_, vertices);
    for (const Shape& shape : externalShapes_) {
        std::vector<std::array<uint32_t, 3>> triangles;
        if (const size_t left = FillContour(sheet(shape), triangles))
            Log("Error. Can not fully fill shape. Left %d (start %d)", static_cast<int>(left),
                static_cast<int>(shape.size()));
        for (const auto& [a, b, c] : triangles) {
            // Each triangle is added twice with opposite winding, so that the cut has a face
            // towards either side. The value tells the two apart.
            Geometry::FaceWithAdditionalFlags face;
            face.face.nVertices = {a, c, b};
            face.nValue = 10;
            faces.push_back(face);
            face.face.nVertices = {a, b, c};
            face.nValue = 11;
            faces.push_back(face);
        }
    }
    externalShapes_.clear();
}

void ClipPlane::SavePlaneAsSTL() const
{
    // The side of a cube around every model that looks most nearly where the plane looks, laid into the
    // plane.
    constexpr float HalfCube = 80;
    constexpr float Thickness = 2;
    const float normal[3] = {plane_.vNormal.x, plane_.vNormal.y, plane_.vNormal.z};
    // On a tie z wins over y, and y over x. The normal (0.2, -0.9, 0.3) gives axis 1 and side -80.
    int axis = 2;
    for (const int other : {1, 0})
        if (std::abs(normal[other]) > std::abs(normal[axis]))
            axis = other;
    const float side = normal[axis] > 0 ? HalfCube : -HalfCube;

    std::array<Point, 8> corners;
    for (int i = 0; i < 4; ++i) {
        float corner[3];
        corner[axis] = side;
        // Clockwise as seen from outside the cube.
        corner[(axis + 1) % 3] = i == 1 || i == 2 ? HalfCube : -HalfCube;
        // For axis z and side 80 the corners are (-80, 80), (80, 80), (80, -80) and (-80, -80).
        // The comparison with side < 0 flips this coordinate for the opposite side, which is seen
        // from the other direction.
        corner[(axis + 2) % 3] = (i == 2 || i == 3) == (side < 0) ? HalfCube : -HalfCube;
        plane_.ProjectPoint(corners[i], {corner[0], corner[1], corner[2]});
        corners[i + 4] = corners[i] + plane_.vNormal * Thickness;
    }

    constexpr int Triangles[12][3] = {{0, 2, 1}, {0, 3, 2}, {0, 7, 3}, {0, 4, 7}, {3, 6, 2}, {3, 7, 6},
                                      {2, 5, 1}, {2, 6, 5}, {1, 4, 0}, {1, 5, 4}, {4, 5, 6}, {4, 6, 7}};
    Utils::ReplacingFile file(L"plane.stl");
    if (!file.isOpen()) {
        Log("ClipPlane::SavePlaneAsSTL Write error");
        return;
    }
    QDataStream stream(&file);
    stream.setByteOrder(QDataStream::LittleEndian);
    stream.setFloatingPointPrecision(QDataStream::SinglePrecision);
    // Binary STL has 80 bytes of header, the number of triangles, then 50 bytes for each. The
    // header bypasses the stream, which would put a length before the byte array.
    file.write(QByteArray(80, '\0'));
    stream << quint32(std::size(Triangles));
    // Files are mirrored against the model.
    const auto write = [&stream](const Vector& v) { stream << -v.x << v.y << v.z; };
    for (const auto& [a, b, c] : Triangles) {
        // The factors stand in this order because write negates x, which reverses the winding. For
        // corners 0, 2, 1 the result points away from the slab, and in the file they run
        // counterclockwise around it.
        Vector outward = (corners[c] - corners[a]).Cross(corners[b] - corners[a]);
        outward.Normalize();
        write(outward);
        for (const int corner : {a, b, c})
            write(corners[corner]);
        stream << quint16(0);
    }
    if (!file.Commit())
        Log("ClipPlane::SavePlaneAsSTL Write error");
}

} // namespace Kiru::Math
