/*
 * Cuts a polygon into triangles by clipping ears, which are corners whose triangle holds no other
 * point of the ring. Both TriangulatePolygon functions hand their way of reading points and adding
 * faces to Triangulate, which runs an EarClipper over the ring. The clipper keeps the corners in a
 * vector, linked by index, and unlinks one with each ear but the last. What it can't cut goes back
 * into the ring, while the faces added before stay.
 */
#include "kiru/surface/repair/polygontriangulation.h"

#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Math::PointD;
using Math::VectorD;

/// The cosine of 3 degrees.
constexpr double SharpestCosine = 0.99862951;

// Takes the cosine without its sign, so an angle near 180 degrees is as flat as one near 0: 2 and
// 178 degrees both give 0.9994.
bool IsFlatCorner(const PointD& corner, const PointD& p, const PointD& q)
{
    return std::abs(GetUnit(p - corner).Dot(GetUnit(q - corner))) > SharpestCosine;
}

/// What is left of the polygon, as a ring that loses one corner with each ear.
class EarClipper
{
public:
    template <typename GetPosition>
    EarClipper(const std::list<uint32_t>& ring, const VectorD& normal, GetPosition getPosition)
        : nCount_(ring.size()), normal_(normal)
    {
        corners_.reserve(ring.size());
        for (const uint32_t v : ring)
            corners_.push_back({getPosition(v), v, static_cast<uint32_t>(corners_.size() + 1)});
        if (!corners_.empty())
            corners_.back().nNext = 0;
    }

    /// Calls addEar with three numbers of points, in the order of the ring, for each ear.
    template <typename AddEar>
    bool Run(AddEar addEar)
    {
        bool bStrict = true;
        size_t nAttempts = 0;
        for (uint32_t nCurrent = nFirst_; nCount_ >= 3;) {
            Corner& current = corners_[nCurrent];
            const Corner& next = corners_[current.nNext];
            const Corner& after = corners_[next.nNext];
            if (IsEar(current, next, after, bStrict)) {
                addEar(current.nVertex, next.nVertex, after.nVertex);
                if (nCount_ == 3)
                    return true;
                // The corner that goes may be the first, where GetRest starts; the start must stay
                // linked.
                if (current.nNext == nFirst_)
                    nFirst_ = next.nNext;
                // The next try begins at the same corner: a square 0, 1, 2, 3 gives 0, 1, 2 and
                // then 0, 2, 3.
                current.nNext = next.nNext;
                --nCount_;
                nAttempts = 0;
                continue;
            }
            nCurrent = current.nNext;
            // As many failures in a row as there are corners make a full round without an ear.
            // Each ear sets the count back, for it changes the angles beside it.
            if (++nAttempts < nCount_)
                continue;
            // Thin ears only when there are no others.
            if (!bStrict)
                return false;
            bStrict = false;
            nAttempts = 0;
        }
        return false;
    }

    // Only for a run that failed: after a full one, three corners are still counted.
    std::list<uint32_t> GetRest() const
    {
        std::list<uint32_t> rest;
        for (uint32_t i = nFirst_; rest.size() < nCount_; i = corners_[i].nNext)
            rest.push_back(corners_[i].nVertex);
        return rest;
    }

private:
    struct Corner {
        PointD ptPosition;
        uint32_t nVertex;
        uint32_t nNext;
    };

    bool IsEar(const Corner& a, const Corner& b, const Corner& c, bool bStrict) const
    {
        const VectorD normal = GetUnit((c.ptPosition - a.ptPosition).Cross(b.ptPosition - a.ptPosition));
        // Hollow corners turn against normal_ and fail here. The comparison is negated so that a
        // normal that is not a number is refused as well.
        if (!(normal.Dot(normal_) > 0.01))
            return false;
        if (bStrict && (IsFlatCorner(b.ptPosition, a.ptPosition, c.ptPosition) ||
                        IsFlatCorner(c.ptPosition, a.ptPosition, b.ptPosition) ||
                        IsFlatCorner(a.ptPosition, b.ptPosition, c.ptPosition)))
            return false;

        const PointD* from[] = {&a.ptPosition, &b.ptPosition, &c.ptPosition};
        const VectorD inward[] = {GetUnit((b.ptPosition - a.ptPosition).Cross(normal)),
                                  GetUnit((c.ptPosition - b.ptPosition).Cross(normal)),
                                  GetUnit((a.ptPosition - c.ptPosition).Cross(normal))};
        // A point on a side of the triangle counts as covered.
        const auto covers = [&](const PointD& p) {
            for (int i = 0; i < 3; ++i)
                if (inward[i].Dot(p - *from[i]) < -DBL_EPSILON)
                    return false;
            return true;
        };
        // A ring may pass a vertex twice, and then another corner lies exactly at one of the
        // ear's. Compared by number, it doesn't block the ear.
        for (const Corner* p = &corners_[c.nNext]; p != &a; p = &corners_[p->nNext])
            if (p->nVertex != a.nVertex && p->nVertex != b.nVertex && p->nVertex != c.nVertex &&
                covers(p->ptPosition))
                return false;
        return true;
    }

    std::vector<Corner> corners_;
    uint32_t nFirst_ = 0;
    size_t nCount_;
    VectorD normal_;
};

template <typename GetPosition, typename AddFace>
bool Triangulate(std::list<uint32_t>& ring, Math::Vector& normal, GetPosition getPosition, AddFace addFace)
{
    // IsEar compares with 0.01, which is a cosine only at length 1.
    normal.Normalize();
    EarClipper clipper(ring, normal, getPosition);
    const bool bCovered = clipper.Run([&](uint32_t a, uint32_t b, uint32_t c) {
        addFace(a, c, b, 10);
        addFace(a, b, c, 11);
    });
    ring = bCovered ? std::list<uint32_t>() : clipper.GetRest();
    return bCovered;
}

} // namespace

bool TriangulatePolygon(const std::vector<Math::Point>& points, std::list<uint32_t>& ring,
                        std::vector<Face>& faces, Math::Vector& normal)
{
    return Triangulate(
        ring, normal, [&points](uint32_t v) { return points[v]; },
        [&faces](uint32_t a, uint32_t b, uint32_t c, uint32_t) {
            faces.emplace_back().nVertices = {a, b, c};
        });
}

bool TriangulatePolygon(const std::vector<VertexWithAdditionalFlags>& vertices, std::list<uint32_t>& ring,
                        std::vector<FaceWithAdditionalFlags>& faces, Math::Vector& normal)
{
    return Triangulate(
        ring, normal, [&vertices](uint32_t v) { return vertices[v].vertex.ptPosition; },
        [&faces](uint32_t a, uint32_t b, uint32_t c, uint32_t nValue) {
            FaceWithAdditionalFlags& face = faces.emplace_back();
            face.face.nVertices = {a, b, c};
            face.nValue = nValue;
        });
}

} // namespace Kiru::Geometry
