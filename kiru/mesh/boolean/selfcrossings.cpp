/*
 * Finds the faces of a surface that pass through other faces of it. CrossingSearch takes the
 * groups of the box hierarchy in batches, gathers the faces near a batch and halves it until
 * SheetTest recognises a smooth sheet or a single group is left, whose pairs then go through
 * Crossing::With. Where a batch has too many neighbours, it asks the hierarchy for one face at a
 * time instead. Blocks have a search of their own and share the array of marks, which
 * FindSelfCrossings turns into ascending face numbers. FaceBoxes has to be built from the same
 * surface beforehand.
 */
#include "kiru/mesh/boolean/selfcrossings.h"

#include "kiru/utils/parallel.h"
#include "kiru/utils/workarray.h"

#include <atomic>
#include <bit>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

using Corners = std::array<uint32_t, 3>;
using Math::PointD;
using Triangle = std::array<PointD, 3>;

/// In millimetres. Faces that reach through another by less only touch it.
constexpr double Hair = 1e-4;

/// Positive on one side of the triangle, negative on the other.
double GetSide(const PointD& a, const PointD& b, const PointD& c, const PointD& p)
{
    // Six times the signed volume of the tetrahedron a, b, c, p. It grows with the lengths
    // involved, so limits have to be scaled to match.
    return (b - a).Cross(c - a).Dot(p - a);
}

/// Whether the edge across from this corner goes through the other face, whose sides its corners lie on.
/// Touching it isn't enough.
bool IsEdgeThrough(const Triangle& face, const std::array<double, 3>& sides, int nCorner,
                   const Triangle& other)
{
    const int from = (nCorner + 1) % 3, to = (nCorner + 2) % 3;
    // Negated so that a NaN ends here too. A side of exactly 0, as a shared corner gets, makes the
    // product 0 and rules the edge out.
    if (!(sides[from] * sides[to] < 0))
        return false;
    const PointD &p = face[from], &q = face[to];
    int nLeft = 0, nRight = 0;
    for (int i = 0; i < 3; ++i) {
        const PointD &a = other[i], &b = other[(i + 1) % 3];
        // The value is both lengths times the sine of the angle between the edges times the
        // distance of their lines. So the edge has to pass the side by more than a hair, and by
        // still more when the two run nearly parallel.
        const double side = GetSide(p, q, a, b), least = Hair * p.Distance(q) * a.Distance(b);
        nLeft += side > least;
        nRight += side < -least;
    }
    return nLeft == 3 || nRight == 3;
}

/// A face that others may cross.
class Crossing
{
public:
    // The face is kept by reference and the points as a span, so both must outlive the object.
    Crossing(std::span<const Math::Point> points, const Corners& face)
        : points_(points), face_(face), triangle_(GetTriangle(face)), normal_(GetNormal(triangle_))
    {
    }

    /// Whether anything in the box can be on both sides of the face.
    bool CanBeWithin(const Math::BoundingBox& box) const
    {
        const PointD low(box.ptMin), high(box.ptMax);
        PointD slopes = normal_;
        slopes.Abs();
        // Compares the distance of the box's centre from the plane with the half extent of the box
        // towards it. Both are scaled by the length of the normal, so it needs no normalising. A
        // box that just touches counts.
        return std::abs(normal_.Dot((low + high) / 2 - triangle_[0])) <= slopes.Dot(high - low) / 2;
    }

    /// Neighbours cross when they share one corner only.
    bool With(const Corners& other) const
    {
        int nCommon = 0, nShared = 0, nSharedOfOther = 0;
        for (int i = 0; i < 3; ++i) {
            for (int j = 0; j < 3; ++j) {
                if (face_[i] == other[j]) {
                    ++nCommon;
                    nShared = i;
                    nSharedOfOther = j;
                }
            }
        }
        if (nCommon > 1)
            return false;
        // The other triangle has corners on both sides, without the one that they share.
        const auto isDivided = [nCommon](const Triangle& face, const PointD& normal, const Triangle& divided,
                                         int nCorner, std::array<double, 3>& sides) {
            // The shared corner lies in both planes. Setting it to 0 keeps rounding from putting
            // it on a side.
            for (int i = 0; i < 3; ++i)
                sides[i] = nCommon > 0 && i == nCorner ? 0 : normal.Dot(divided[i] - face[0]);
            // Brings the hair to the scale of the products: for a normal of length 2 the limit is
            // 0.0002, and a corner 0.0003 away gives 0.0006. Against a face without area all
            // products are 0, so nothing counts as divided.
            const double fLeast = Hair * normal.Length();
            return std::min({sides[0], sides[1], sides[2]}) < -fLeast &&
                   std::max({sides[0], sides[1], sides[2]}) > fLeast;
        };
        const Triangle b = GetTriangle(other);
        std::array<double, 3> sidesA, sidesB;
        if (!isDivided(triangle_, normal_, b, nSharedOfOther, sidesB) ||
            !isDivided(b, GetNormal(b), triangle_, nShared, sidesA))
            return false;
        // The common line starts at the shared corner, so its other end must be where the edge
        // across from that corner, in one face or the other, goes through.
        if (nCommon == 1)
            return IsEdgeThrough(triangle_, sidesA, nShared, b) ||
                   IsEdgeThrough(b, sidesB, nSharedOfOther, triangle_);
        for (int i = 0; i < 3; ++i) {
            if (IsEdgeThrough(triangle_, sidesA, i, b) || IsEdgeThrough(b, sidesB, i, triangle_))
                return true;
        }
        return false;
    }

private:
    Triangle GetTriangle(const Corners& c) const
    {
        return {PointD(points_[c[0]]), PointD(points_[c[1]]), PointD(points_[c[2]])};
    }
    static PointD GetNormal(const Triangle& t) { return (t[1] - t[0]).Cross(t[2] - t[0]); }

    // The order of these members matters: triangle_ is made from points_, and normal_ from
    // triangle_.
    const std::span<const Math::Point> points_;
    const Corners& face_;
    const Triangle triangle_;
    const PointD normal_;
};

struct Neighbour {
    uint32_t nFace;
    Math::BoundingBox box;
};
using Neighbours = Utils::WorkArray<Neighbour>;

/// Knows surfaces that can't cross: smooth ones in one piece.
class SheetTest
{
public:
    explicit SheetTest(const BooleanOperand& surface) : points_(surface.points), faces_(surface.faces) {}

    /// For all faces of a closed surface that meet some box. They look to one side, hang together there and
    /// run around each corner once only, so they lie beside each other as seen from that side.
    bool IsSheet(const Neighbours& region)
    {
        // The limit also keeps the places in the table of corners within the 16 bits of nPart: 512
        // faces give 2048 places.
        if (region.size() > MostFaces)
            return false;
        normals_.clear();
        Math::Vector sum;
        for (const Neighbour& neighbour : region) {
            const auto& [a, b, c] = faces_[neighbour.nFace];
            normals_.push_back((points_[b] - points_[a]).Cross(points_[c] - points_[a]));
            sum += normals_.back();
        }
        const float x = std::abs(sum.x), y = std::abs(sum.y), z = std::abs(sum.z);
        return x > y && x > z ? IsSheetAlong<&Math::Point::x, &Math::Point::y>(region, sum.x)
               : y > z        ? IsSheetAlong<&Math::Point::y, &Math::Point::z>(region, sum.y)
                              : IsSheetAlong<&Math::Point::z, &Math::Point::x>(region, sum.z);
    }

private:
    static constexpr size_t MostFaces = 512;
    static constexpr uint32_t None = UINT32_MAX;

    struct Corner {
        uint32_t nVertex = None;
        uint16_t nPart = 0;
        bool bSurrounded = false;
    };

    template <float Math::Point::*Along, float Math::Point::*Across>
    bool IsSheetAlong(const Neighbours& region, float fSide)
    {
        // A normal passes when it is less than about 78 degrees from the axis, where the cosine is
        // 0.2. A face without area fails, since 0 isn't above 0.
        constexpr float LeastSlope = 0.2f;
        for (const Math::Vector& normal : normals_) {
            const float fAlong = fSide < 0 ? -(normal.*Along) : normal.*Along;
            if (!(fAlong > 0 && fAlong * fAlong > LeastSlope * LeastSlope * normal.Dot(normal)))
                return false;
        }
        // Room for the corners of a surface in one piece, of which there are no more than that.
        const int nBits = std::bit_width(region.size() + 2) + 1;
        // For 100 faces, 102 needs 7 bits, so the table gets 2^8 = 256 places. It has more places
        // than corners can be added before the check in the loop stops, so GetPlace finds a free
        // one.
        nShift_ = 32 - nBits;
        corners_.assign(size_t{1} << nBits, {});
        size_t nCorners = 0, nParts = 0;
        for (const Neighbour& neighbour : region) {
            const Corners& c = faces_[neighbour.nFace];
            if (nCorners > region.size() + 2)
                return false;
            std::array<uint32_t, 3> places;
            for (int k = 0; k < 3; ++k) {
                places[k] = GetPlace(c[k]);
                if (corners_[places[k]].nVertex == None) {
                    corners_[places[k]] = {c[k], static_cast<uint16_t>(places[k])};
                    ++nCorners;
                    ++nParts;
                }
            }
            for (int k = 0; k < 3; ++k) {
                // The way across from a corner lies in one face of those around it.
                const float from = points_[c[k]].*Across;
                const bool bNextBeyond = points_[c[(k + 1) % 3]].*Across > from,
                           bLastBeyond = points_[c[(k + 2) % 3]].*Across > from;
                // The ray has the corner's own value of Across, so the face holds it when its next
                // and last corners lie on different sides. A tie counts as not beyond, which gives
                // an edge along the ray to one of its two faces. For a negative side the faces
                // turn the other way as seen along the axis, so the test is mirrored. A second
                // face on the ray means that the faces overlap around this corner.
                if (fSide < 0 ? bNextBeyond && !bLastBeyond : bLastBeyond && !bNextBeyond) {
                    if (corners_[places[k]].bSurrounded)
                        return false;
                    corners_[places[k]].bSurrounded = true;
                }
                const uint32_t a = FindPart(places[k]), b = FindPart(places[(k + 1) % 3]);
                nParts -= a != b;
                corners_[a].nPart = static_cast<uint16_t>(b);
            }
        }
        // Counted up for a new corner and down when two parts join, so 1 means that the faces hang
        // together. Without that, two smooth layers could still pass through each other. An empty
        // region gives 0 and is no sheet.
        return nParts == 1;
    }

    uint32_t GetPlace(uint32_t nVertex) const
    {
        // The product wraps at 32 bits and its top bits are the place. From there the search steps
        // on, round the end of the table, until it meets the vertex or a free place.
        uint32_t place = nVertex * 0x9E3779B1u >> nShift_;
        while (corners_[place].nVertex != nVertex && corners_[place].nVertex != None)
            place = (place + 1) & (corners_.size() - 1);
        return place;
    }
    uint32_t FindPart(uint32_t place)
    {
        // Links the places on the way to their grandparents, which keeps the chains short.
        while (corners_[place].nPart != place)
            place = corners_[place].nPart = corners_[corners_[place].nPart].nPart;
        return place;
    }

    const std::span<const Math::Point> points_;
    const std::span<const Corners> faces_;
    std::vector<Math::Vector> normals_;
    std::vector<Corner> corners_;
    int nShift_ = 0;
};

/// Without branches: half the boxes overlap, and no processor guesses which.
void PickOverlapping(const Neighbours& from, const Math::BoundingBox& box, Neighbours& picked)
{
    // Needs room for the whole input, since a neighbour is written behind the picked ones before
    // it is known to stay. The next one overwrites it unless its box overlapped.
    picked.resize(from.size());
    size_t nPicked = 0;
    for (const Neighbour& neighbour : from) {
        const auto &low = neighbour.box.ptMin, &high = neighbour.box.ptMax;
        picked[nPicked] = neighbour;
        nPicked += (low.x <= box.ptMax.x) & (box.ptMin.x <= high.x) & (low.y <= box.ptMax.y) &
                   (box.ptMin.y <= high.y) & (low.z <= box.ptMax.z) & (box.ptMin.z <= high.z);
    }
    picked.resize(nPicked);
}

/// Looks for crossings in ever smaller groups of neighbours, until they are smooth or few.
class CrossingSearch
{
public:
    /// Several may mark the faces at once.
    CrossingSearch(const BooleanOperand& surface, const FaceBoxes& boxes, std::vector<uint8_t>& crosses)
        : surface_(surface), boxes_(boxes), crosses_(crosses), sheets_(surface)
    {
    }

    void Search(size_t nBegin, size_t nEnd)
    {
        // This number fits the size of near_: level 0 holds the batch, halving from 32 to 1 takes
        // levels 1 to 6, and the last array serves a single face. Larger batches need more levels.
        constexpr size_t GroupsAtOnce = 32;
        // The large faces of a base lie in the boxes of half a jaw.
        constexpr size_t Many = 8192;
        for (size_t first = nBegin; first < nEnd; first += GroupsAtOnce) {
            const size_t last = std::min(first + GroupsAtOnce, nEnd);
            const Math::BoundingBox box = GetBox(first, last);
            Neighbours& near = near_[0];
            near.clear();
            boxes_.hierarchy.Visit([&](const Math::BoundingBox& other) { return box.Overlaps(other); },
                                   [&](uint32_t f) {
                                       near.push_back({f, boxes_.boxes[f]});
                                   });
            if (near.size() < Many) {
                SearchAmong(near, first, last, 1);
                continue;
            }
            for (size_t group = first; group < last; ++group)
                std::ranges::for_each(boxes_.hierarchy.GetGroup(group), [this](uint32_t f) { SearchAt(f); });
        }
    }

private:
    Math::BoundingBox GetBox(size_t nFirst, size_t nLast) const
    {
        Math::BoundingBox box = boxes_.hierarchy.GetGroupBox(nFirst);
        for (size_t group = nFirst + 1; group < nLast; ++group)
            box.Extend(boxes_.hierarchy.GetGroupBox(group));
        return box;
    }

    /// All around one face.
    void SearchAt(uint32_t f)
    {
        const Math::BoundingBox& own = boxes_.boxes[f];
        const Crossing crossing(surface_.points, surface_.faces[f]);
        boxes_.hierarchy.Visit(
            [&](const Math::BoundingBox& box) { return own.Overlaps(box) && crossing.CanBeWithin(box); },
            [&](uint32_t other) {
                if (own.Overlaps(boxes_.boxes[other]))
                    TryPair(f, crossing, other);
            });
    }

    /// Each pair is tried once, and few cross.
    void TryPair(uint32_t f, const Crossing& crossing, uint32_t other)
    {
        // A pair is tried from its lower face, which also leaves out the face itself. Other blocks
        // may mark the same faces, hence the atomic stores.
        if (other > f && crossing.With(surface_.faces[other])) {
            std::atomic_ref(crosses_[f]).store(true, std::memory_order_relaxed);
            std::atomic_ref(crosses_[other]).store(true, std::memory_order_relaxed);
        }
    }

    void SearchAmong(const Neighbours& from, size_t nFirst, size_t nLast, size_t nLevel)
    {
        Neighbours& near = near_[nLevel];
        PickOverlapping(from, GetBox(nFirst, nLast), near);
        // Faces of a sheet don't cross each other, so the whole branch ends here.
        if (sheets_.IsSheet(near))
            return;
        if (nLast - nFirst > 1) {
            const size_t nMiddle = (nFirst + nLast) / 2;
            SearchAmong(near, nFirst, nMiddle, nLevel + 1);
            SearchAmong(near, nMiddle, nLast, nLevel + 1);
            return;
        }
        Neighbours& others = near_.back();
        for (const uint32_t f : boxes_.hierarchy.GetGroup(nFirst)) {
            PickOverlapping(near, boxes_.boxes[f], others);
            const Crossing crossing(surface_.points, surface_.faces[f]);
            for (const Neighbour& other : others)
                TryPair(f, crossing, other.nFace);
        }
    }

    const BooleanOperand& surface_;
    const FaceBoxes& boxes_;
    std::vector<uint8_t>& crosses_;
    SheetTest sheets_;
    /// For each level of the search, and for a single face.
    std::array<Neighbours, 8> near_;
};

} // namespace

FaceBoxes::FaceBoxes(const BooleanOperand& surface) : boxes(surface.faces.size())
{
    constexpr size_t Block = 16384;
    Utils::ForBlocks(boxes.size(), Block, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const auto& [a, b, c] = surface.faces[f];
            boxes[f].Set(surface.points[a]);
            boxes[f].Extend(surface.points[b]);
            boxes[f].Extend(surface.points[c]);
        }
    });
    hierarchy = BoxHierarchy(boxes);
}

std::vector<uint32_t> FindSelfCrossings(const BooleanOperand& surface, const FaceBoxes& boxes)
{
    std::vector<uint8_t> crosses(surface.faces.size());
    constexpr size_t Block = 128;
    Utils::ForBlocks(boxes.hierarchy.GetGroupCount(), Block, [&](size_t begin, size_t end) {
        // The search is made anew for each block because it writes to near_ and to the tables of
        // its sheet test. A block of 128 groups is four batches of 32.
        CrossingSearch(surface, boxes, crosses).Search(begin, end);
    });
    std::vector<uint32_t> numbers;
    for (uint32_t f = 0; f < crosses.size(); ++f) {
        if (crosses[f])
            numbers.push_back(f);
    }
    return numbers;
}

} // namespace Kiru::Mesh
