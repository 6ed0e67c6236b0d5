#include "kiru/mesh/boolean/splitting.h"

#include "kiru/mesh/boolean/areatriangulator.h"
#include "kiru/mesh/boolean/lists.h"

#include <cmath>
#include <limits>
#include <numbers>

namespace Kiru::Mesh::Boolean
{

namespace
{

constexpr size_t BlockSize = 32;

/// The crossings of each crossed face, the faces in ascending order.
struct CrossedFaces {
    std::vector<uint32_t> faces;
    /// Where the crossings of each face begin, and the end of the last.
    std::vector<uint32_t> starts;
    std::vector<uint32_t> crossings;
};

CrossedFaces CollectCrossedFaces(const Crossings& crossings)
{
    struct Place {
        uint32_t nFace;
        uint32_t nCrossing;
    };
    std::vector<Place> places;
    places.reserve(2 * crossings.faceCrossings.size());
    for (uint32_t i = 0; i < crossings.faceCrossings.size(); ++i) {
        for (const uint32_t f : crossings.faceCrossings[i].nFaces)
            places.push_back({f, i});
    }
    Sort(places, [](const Place& a, const Place& b) {
        return a.nFace != b.nFace ? a.nFace < b.nFace : a.nCrossing < b.nCrossing;
    });

    CrossedFaces crossed;
    for (uint32_t i = 0; i < places.size(); ++i) {
        if (i == 0 || places[i].nFace != places[i - 1].nFace) {
            crossed.faces.push_back(places[i].nFace);
            crossed.starts.push_back(i);
        }
        crossed.crossings.push_back(places[i].nCrossing);
    }
    crossed.starts.push_back(static_cast<uint32_t>(places.size()));
    return crossed;
}

/// Cuts crossed faces, one after another, with the same memory.
class FaceSplitter
{
public:
    FaceSplitter(const WorkingMesh& mesh, const Crossings& crossings, const Depths& depths,
                 const Selection& selection)
        : mesh_(mesh), crossings_(crossings), depths_(depths), selection_(selection)
    {
    }

    void Split(uint32_t nFace, std::span<const uint32_t> crossings, std::vector<ResultFace>& result)
    {
        sides_.clear();
        AddBorder(nFace);
        AddCurve(nFace, crossings);
        std::sort(sides_.begin(), sides_.end());
        ProjectVertices(nFace);
        PrepareFaceAreas();
        triangulator_.Triangulate2D(areas_);
        const bool bReversed = selection_.IsReversed(mesh_.GetFaceOperand(nFace));
        for (Triangle triangle : triangulator_.triangles) {
            if (bReversed)
                std::swap(triangle[0], triangle[2]);
            if (!IsDegenerate(triangle))
                result.push_back(
                    {{vertices_[triangle[0]], vertices_[triangle[1]], vertices_[triangle[2]]}, nFace});
        }
    }

private:
    using Side = std::pair<uint32_t, uint32_t>;

    /// The pieces of the face's own edges that bound what is kept of it.
    void AddBorder(uint32_t nFace)
    {
        const int operand = mesh_.GetFaceOperand(nFace);
        const auto addPiece = [&](uint32_t from, uint32_t to, int depth) {
            const int copies = selection_.CountCopies(operand, depth);
            sides_.insert(sides_.end(), std::abs(copies), copies > 0 ? Side(from, to) : Side(to, from));
        };
        const Corners& c = mesh_.faces[nFace];
        for (int k = 0; k < 3; ++k) {
            const uint32_t a = c[k], b = c[(k + 1) % 3];
            int depth = depths_.atVertices[a];
            uint32_t from = a;
            if (const PiercedEdge* pEdge = crossings_.FindEdge(a, b)) {
                const uint32_t count = pEdge->nEnd - pEdge->nFirst;
                for (uint32_t i = 0; i < count; ++i) {
                    const uint32_t piercing = a < b ? pEdge->nFirst + i : pEdge->nEnd - 1 - i;
                    addPiece(from, GetVertex(piercing), depth);
                    from = GetVertex(piercing);
                    depth +=
                        a < b ? crossings_.piercings[piercing].nStep : -crossings_.piercings[piercing].nStep;
                }
            }
            addPiece(from, b, depth);
        }
    }

    /// The lines along which the other operand passes through the face.
    void AddCurve(uint32_t nFace, std::span<const uint32_t> crossings)
    {
        const int operand = mesh_.GetFaceOperand(nFace);
        const bool bForward = selection_.KeepsInside(operand) == (operand == 1);
        for (const uint32_t i : crossings) {
            const uint32_t start = GetVertex(crossings_.faceCrossings[i].nStart);
            const uint32_t end = GetVertex(crossings_.faceCrossings[i].nEnd);
            sides_.push_back(bForward ? Side(start, end) : Side(end, start));
        }
    }

    /// Numbers the vertices of the sides and lays them into a plane in which the face runs counter-clockwise.
    void ProjectVertices(uint32_t nFace)
    {
        vertices_.clear();
        for (const Side& side : sides_)
            vertices_.insert(vertices_.end(), {side.first, side.second});
        SortUnique(vertices_);

        const Corners& c = mesh_.faces[nFace];
        const Math::PointD origin(mesh_.positions[c[0]]);
        const Math::VectorD normal = (Math::PointD(mesh_.positions[c[1]]) - origin)
                                         .Cross(Math::PointD(mesh_.positions[c[2]]) - origin);
        const double x = std::abs(normal.x), y = std::abs(normal.y), z = std::abs(normal.z);
        triangulator_.points.clear();
        for (const uint32_t v : vertices_) {
            const Math::PointD p = Math::PointD(GetPosition(v)) - origin;
            Point2D flat{p.x, p.y};
            double direction = normal.z;
            if (x >= y && x >= z) {
                flat = {p.y, p.z};
                direction = normal.x;
            } else if (y >= z) {
                flat = {p.z, p.x};
                direction = normal.y;
            }
            if (direction < 0)
                std::swap(flat.x, flat.y);
            triangulator_.points.push_back(flat);
        }
        for (Side& side : sides_)
            side = {GetNumber(side.first), GetNumber(side.second)};
    }

    /// Follows the sides into closed loops. As many sides end at a vertex as begin there, so none stays over.
    void PrepareFaceAreas()
    {
        areas_.clear();
        used_.assign(sides_.size(), 0);
        for (size_t first = 0; first < sides_.size(); ++first) {
            if (used_[first])
                continue;
            PolygonLoop& loop = areas_.emplace_back();
            size_t side = first;
            do {
                used_[side] = 1;
                loop.push_back(sides_[side].first);
                side = GetNextSide(sides_[side], first);
            } while (side != first);
        }
    }

    /// Of several ways on the sharpest turn into the area, so that areas that touch at a vertex stay apart.
    size_t GetNextSide(const Side& side, size_t nFirst) const
    {
        size_t next = nFirst;
        double smallest = std::numeric_limits<double>::infinity();
        auto i = static_cast<size_t>(std::lower_bound(sides_.begin(), sides_.end(), Side(side.second, 0)) -
                                     sides_.begin());
        const bool bOneWay = i + 1 == sides_.size() || sides_[i + 1].first != side.second;
        for (; i < sides_.size() && sides_[i].first == side.second; ++i) {
            if (used_[i] && i != nFirst)
                continue;
            const double angle = bOneWay ? 0 : GetTurnValue(side.first, side.second, sides_[i].second);
            if (angle < smallest) {
                next = i;
                smallest = angle;
            }
        }
        return next;
    }

    /// The angle between two sides at their common vertex, on the left of the way through.
    double GetTurnValue(uint32_t from, uint32_t at, uint32_t to) const
    {
        const Point2D &a = triangulator_.points[from], &b = triangulator_.points[at],
                      &c = triangulator_.points[to];
        const double angle = std::atan2(a.y - b.y, a.x - b.x) - std::atan2(c.y - b.y, c.x - b.x);
        return angle > 0 ? angle : angle + 2 * std::numbers::pi;
    }

    uint32_t GetVertex(uint32_t nPiercing) const
    {
        return static_cast<uint32_t>(mesh_.positions.size()) + nPiercing;
    }
    const Math::Point& GetPosition(uint32_t v) const
    {
        return v < mesh_.positions.size() ? mesh_.positions[v]
                                          : crossings_.points[v - mesh_.positions.size()];
    }
    uint32_t GetNumber(uint32_t v) const
    {
        return static_cast<uint32_t>(std::lower_bound(vertices_.begin(), vertices_.end(), v) -
                                     vertices_.begin());
    }

    const WorkingMesh& mesh_;
    const Crossings& crossings_;
    const Depths& depths_;
    const Selection& selection_;
    std::vector<Side> sides_;
    std::vector<uint8_t> used_;
    /// The vertices of the sides in ascending order; the sides and areas use their places in this list.
    std::vector<uint32_t> vertices_;
    std::vector<PolygonLoop> areas_;
    AreaTriangulator triangulator_;
};

} // namespace

std::vector<ResultFace> SplitCrossedFaces(const WorkingMesh& mesh, const Crossings& crossings,
                                          const Depths& depths, const Selection& selection)
{
    const CrossedFaces crossed = CollectCrossedFaces(crossings);
    return CollectInBlocks<ResultFace>(
        crossed.faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<ResultFace>& faces) {
            FaceSplitter splitter(mesh, crossings, depths, selection);
            for (size_t i = begin; i < end; ++i) {
                const std::span all(crossed.crossings);
                if (!mesh.IsBridge(crossed.faces[i]))
                    splitter.Split(crossed.faces[i],
                                   all.subspan(crossed.starts[i], crossed.starts[i + 1] - crossed.starts[i]),
                                   faces);
            }
        });
}

} // namespace Kiru::Mesh::Boolean
