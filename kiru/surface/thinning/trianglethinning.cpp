/*
 * Thins a triangle mesh by merging the two ends of an edge into one vertex, which takes away the
 * two faces at that edge. ThinOutTriangles runs passes over short edges first and then over
 * vertices in flat places, all on one Thinning object. For a candidate, CanMerge gathers the faces
 * around both ends into starA_ and starB_ and tests shapes and connections; Merge, which does no
 * tests of its own, then changes positions, corners, lists and normals. Faces stay in their array
 * throughout: alive_ tells which still count, and touched_ marks those that the current pass has
 * changed.
 */
#include "kiru/surface/thinning/trianglethinning.h"

#include "kiru/surface/vertexlists.h"
#include "kiru/utils/blockallocator.h"
#include "kiru/utils/progress.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <limits>
#include <new>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

// For each of the two kinds of pass.
constexpr int MostPasses = 10;
/// A pass that removes fewer faces is the last of its kind.
constexpr uint32_t WorthAPass = 50;
// Stands for a missing corner or neighbour, so a vertex must not have this number.
constexpr uint32_t None = std::numeric_limits<uint32_t>::max();

/// Of the memory for the lists of so many faces: a tile has few.
uint32_t GetBlockSize(size_t nFaces)
{
    // 1,000 faces give 24,000. Fewer than 417 get the smallest size and more than 416,666 the
    // largest, which also keeps the result within 32 bits.
    constexpr size_t Smallest = 10'000, Largest = 10'000'000, PerFace = 24;
    return static_cast<uint32_t>(std::clamp(nFaces * PerFace, Smallest, Largest));
}

/// One bit for each face, in the form that the lists at the vertices understand.
class FaceBits
{
public:
    // One word more than the full ones, so that the remaining faces have room: 70 faces take three
    // words, and face 69 is bit 5 of the last.
    FaceBits(size_t nFaces, bool bSet) : words_(nFaces / 32 + 1, bSet ? ~0u : 0u) {}

    bool operator[](uint32_t f) const { return words_[f / 32] >> f % 32 & 1; }
    void Set(uint32_t f) { words_[f / 32] |= 1u << f % 32; }
    void Clear(uint32_t f) { words_[f / 32] &= ~(1u << f % 32); }
    void ClearAll() { std::fill(words_.begin(), words_.end(), 0u); }
    std::span<const uint32_t> GetWords() const { return words_; }

private:
    std::vector<uint32_t> words_;
};

// Works in place on the caller's vertices and faces, which have to outlive it. Between merges the
// normals of the living faces fit their corners, and the list of a vertex holds its living faces,
// perhaps along with removed ones.
class Thinning
{
public:
    Thinning(std::span<Vertex> vertices, std::span<Face> faces, float fShortest, double fFlatCosine);

    uint32_t MergeShortEdges();
    uint32_t MergeFlatVertices();
    std::vector<bool> GetRemaining() const;

private:
    const Math::Point& GetPosition(uint32_t v) const { return vertices_[v].ptPosition; }
    float GetDistance(uint32_t a, uint32_t b) const { return GetPosition(a).Distance(GetPosition(b)); }
    void CalculateNormal(uint32_t f);
    template <typename Visitor>
    void VisitFaces(uint32_t v, Visitor visit) const;
    bool IsFlat(uint32_t v) const;
    uint32_t FindNearestNeighbour(uint32_t v) const;

    /// A face at a vertex, and its corners that follow there.
    struct Corner {
        uint32_t nFace;
        uint32_t nNext;
        uint32_t nLast;

        bool Has(uint32_t v) const { return nNext == v || nLast == v; }
        uint32_t GetOther(uint32_t v) const { return nNext == v ? nLast : nNext; }
    };
    using Star = std::vector<Corner>;
    void GetStar(uint32_t v, Star& star) const;

    /// The two faces at an edge and the corners opposite to it.
    struct Wings {
        uint32_t nFaces[2];
        uint32_t nOpposite[2];
    };
    static bool FindWings(const Star& a, uint32_t b, Wings& wings);
    /// The third corner of the one face other than this that has both vertices; None when there is none.
    /// False when there are several.
    static bool FindNextCorner(const Star& at, uint32_t neighbour, uint32_t nExcept, uint32_t& nCorner);
    bool KeepsConnections(const Wings& wings);
    bool KeepsShapes(const Star& star, const Wings& wings, const Math::Point& place) const;
    bool CanMerge(uint32_t a, uint32_t b, const Math::Point& place);
    /// b becomes a.
    void Merge(uint32_t a, uint32_t b, const Math::Point& place);

    std::span<Vertex> vertices_;
    std::span<Face> faces_;
    float fShortest_;
    float fSlimmest_;
    double fFlatCosine_;
    // Declared before the lists that are given its address, so that it is destroyed after them.
    Utils::BlockAllocator pool_;
    std::vector<VertexConnections> lists_;
    FaceBits alive_;
    FaceBits touched_;
    /// Around the ends of the edge that is looked at.
    Star starA_, starB_;
    /// For each vertex the last search that has met it.
    std::vector<uint32_t> met_;
    // Raised before each use, because met_ starts with 0 for vertices that no search has met.
    uint32_t nSearch_ = 0;
};

Thinning::Thinning(std::span<Vertex> vertices, std::span<Face> faces, float fShortest, double fFlatCosine)
    : vertices_(vertices), faces_(faces), fShortest_(fShortest), fSlimmest_(fShortest * 0.1f),
      fFlatCosine_(fFlatCosine), pool_(GetBlockSize(faces.size())), alive_(faces.size(), true),
      touched_(faces.size(), false), met_(vertices.size())
{
    lists_.reserve(vertices.size());
    for (size_t v = 0; v < vertices.size(); ++v)
        lists_.emplace_back(&pool_);
    if (!BuildVertexFaceLists(faces, lists_))
        throw std::bad_alloc();
    for (uint32_t f = 0; f < faces.size(); ++f) {
        CalculateNormal(f);
        const auto& [a, b, c] = faces[f].nVertices;
        // A face with the same corner twice has no area and no proper neighbours. It counts as
        // removed from the start, and is reported so at the end.
        if (a == b || b == c || c == a)
            alive_.Clear(f);
    }
}

void Thinning::CalculateNormal(uint32_t f)
{
    const auto& [a, b, c] = faces_[f].nVertices;
    const Math::Point& at = GetPosition(b);
    // Corners (0,0,0), (1,0,0), (0,1,0) give (0,0,1): the normal points to where the corners run
    // counter-clockwise. KeepsShapes relies on that direction.
    faces_[f].vNormal = (GetPosition(c) - at).Cross(GetPosition(a) - at);
    faces_[f].vNormal.Normalize();
}

/// Calls visit(face, corner of v).
template <typename Visitor>
void Thinning::VisitFaces(uint32_t v, Visitor visit) const
{
    for (uint32_t f : lists_[v]) {
        // Merging clears only the bit of a face, so the lists at its other corners still name it.
        if (!alive_[f])
            continue;
        const auto& corners = faces_[f].nVertices;
        // The last corner is taken without a look, so each face in the list must really have v.
        visit(f, corners[0] == v ? 0 : corners[1] == v ? 1 : 2);
    }
}

void Thinning::GetStar(uint32_t v, Star& star) const
{
    star.clear();
    VisitFaces(v, [&](uint32_t f, int corner) {
        const auto& corners = faces_[f].nVertices;
        // The order of the corners is kept, whichever of them is v: for a face 7, 4, 9 and v = 4
        // the next is 9 and the last is 7.
        star.push_back({f, corners[(corner + 1) % 3], corners[(corner + 2) % 3]});
    });
}

bool Thinning::FindWings(const Star& a, uint32_t b, Wings& wings)
{
    int nWings = 0;
    for (const Corner& corner : a) {
        if (!corner.Has(b))
            continue;
        // Goes on counting beyond two but stores no more. An edge at the border has one face and a
        // branching one three or more, and neither may be merged.
        if (nWings < 2) {
            wings.nFaces[nWings] = corner.nFace;
            wings.nOpposite[nWings] = corner.GetOther(b);
        }
        ++nWings;
    }
    return nWings == 2;
}

bool Thinning::FindNextCorner(const Star& at, uint32_t neighbour, uint32_t nExcept, uint32_t& nCorner)
{
    int nFound = 0;
    nCorner = None;
    for (const Corner& corner : at) {
        if (corner.nFace == nExcept || !corner.Has(neighbour))
            continue;
        nCorner = corner.GetOther(neighbour);
        ++nFound;
    }
    return nFound < 2;
}

bool Thinning::KeepsConnections(const Wings& wings)
{
    for (int i = 0; i < 2; ++i) {
        uint32_t x, y;
        // The edges from a and from b to an opposite corner become one, with the faces beyond them
        // on its two sides. If these have the same third corner, x == y, they would end up with
        // the same three corners, back to back. Two missing faces are None twice and refused as
        // well.
        if (!FindNextCorner(starA_, wings.nOpposite[i], wings.nFaces[i], x) ||
            !FindNextCorner(starB_, wings.nOpposite[i], wings.nFaces[i], y) || x == y)
            return false;
    }
    // Neighbours of both other than the opposite corners would get an edge with four faces. Around a vertex
    // inside the surface there are as many faces as neighbours.
    const uint32_t nAtA = ++nSearch_, nAtB = ++nSearch_;
    size_t nNeighboursOfA = 0, nNeighboursOfB = 0, nCommon = 0;
    for (const Corner& corner : starA_) {
        // A number of its own for each search spares clearing met_. A neighbour turns up in two
        // faces but is counted only when its mark changes.
        for (const uint32_t v : {corner.nNext, corner.nLast})
            nNeighboursOfA += std::exchange(met_[v], nAtA) != nAtA;
    }
    for (const Corner& corner : starB_) {
        for (const uint32_t v : {corner.nNext, corner.nLast}) {
            const uint32_t nBefore = std::exchange(met_[v], nAtB);
            nNeighboursOfB += nBefore != nAtB;
            // The first meeting overwrites the mark of the search at a, so a common neighbour
            // counts once.
            nCommon += nBefore == nAtA;
        }
    }
    // Six faces closed around a vertex have six neighbours, but three in an open fan have four. So
    // an end at the border is refused, and the border stays where it was. The two common
    // neighbours are the opposite corners.
    return nNeighboursOfA == starA_.size() && nNeighboursOfB == starB_.size() && nCommon == 2;
}

bool Thinning::KeepsShapes(const Star& star, const Wings& wings, const Math::Point& place) const
{
    return std::ranges::all_of(star, [&](const Corner& corner) {
        // These two disappear with the edge, so their shape doesn't matter.
        if (corner.nFace == wings.nFaces[0] || corner.nFace == wings.nFaces[1])
            return true;
        const Math::Point& next = GetPosition(corner.nNext);
        // From the opposite side towards the vertex, within the plane of the face.
        const Math::Vector inward = faces_[corner.nFace].vNormal.Cross(GetPosition(corner.nLast) - next);
        const double length = inward.Length();
        // No direction to measure along, and nothing to divide by. Such a face doesn't hold up the
        // merge.
        if (length == 0)
            return true;
        const double height = static_cast<double>((place - next).Dot(inward)) / length;
        // The height is that of the face after the move, seen within its present plane. Below zero
        // the face would turn over; near zero it would become a sliver. With a shortest edge of
        // 0.5 it has to be at least 0.05.
        return height >= -DBL_EPSILON && std::abs(height) >= fSlimmest_;
    });
}

bool Thinning::CanMerge(uint32_t a, uint32_t b, const Math::Point& place)
{
    Wings wings;
    GetStar(a, starA_);
    // Both stars have to be filled before KeepsConnections, which reads them. The one at b is only
    // gathered once a has passed.
    if (!FindWings(starA_, b, wings) || !KeepsShapes(starA_, wings, place))
        return false;
    GetStar(b, starB_);
    return KeepsShapes(starB_, wings, place) && KeepsConnections(wings);
}

void Thinning::Merge(uint32_t a, uint32_t b, const Math::Point& place)
{
    vertices_[a].ptPosition = place;
    for (uint32_t f : lists_[a]) {
        const auto& corners = faces_[f].nVertices;
        // These are the two faces at the edge. They have to be cleared before the loop over the
        // faces of b, which would otherwise give them the corner a twice.
        if (std::find(corners.begin(), corners.end(), b) != corners.end())
            alive_.Clear(f);
        touched_.Set(f);
    }
    for (uint32_t f : lists_[b]) {
        if (!alive_[f])
            continue;
        auto& corners = faces_[f].nVertices;
        *std::find(corners.begin(), corners.end(), b) = a;
        touched_.Set(f);
    }
    // Has to follow both loops, since it is given the bits of the faces that are left.
    if (!lists_[a].AddConnections(lists_[b], alive_.GetWords()))
        throw std::bad_alloc();
    // No face has b as a corner any more. With an empty list MergeFlatVertices passes it over.
    lists_[b].nCount = 0;
    // Only faces at a have changed their shape. Later tests of this pass already read the new
    // normals.
    VisitFaces(a, [this](uint32_t f, int) { CalculateNormal(f); });
}

uint32_t Thinning::MergeShortEdges()
{
    touched_.ClearAll();
    uint32_t nRemoved = 0;
    for (uint32_t f = 0; f < faces_.size(); ++f) {
        // A face changed in this pass waits for the next one, so that a single pass doesn't
        // collapse a whole neighbourhood into one vertex.
        if (!alive_[f] || touched_[f])
            continue;
        const auto corners = faces_[f].nVertices;
        int shortest = 0;
        float length = std::numeric_limits<float>::max();
        for (int i = 0; i < 3; ++i) {
            const float side = GetDistance(corners[i], corners[(i + 1) % 3]);
            if (side < length) {
                length = side;
                // Side i runs from corner i to the one after it: with sides 0.3, 0.1 and 0.4 the
                // shortest is 1, between corners 1 and 2.
                shortest = i;
            }
        }
        const uint32_t a = corners[shortest], b = corners[(shortest + 1) % 3];
        if (!(length < fShortest_))
            continue;
        const Math::Point middle = (GetPosition(a) + GetPosition(b)) * 0.5f;
        if (CanMerge(a, b, middle)) {
            Merge(a, b, middle);
            // CanMerge has made sure that exactly two faces are at the edge.
            nRemoved += 2;
        }
    }
    return nRemoved;
}

bool Thinning::IsFlat(uint32_t v) const
{
    Math::Vector mean;
    VisitFaces(v, [&](uint32_t f, int) { mean += faces_[f].vNormal; });
    mean.Normalize();
    bool bFlat = true;
    // For normals of length 1 the product is the cosine of the angle between them. At a limit of 5
    // degrees it must not be below about 0.996 for any face, measured against the mean and not
    // against the next face.
    VisitFaces(v, [&](uint32_t f, int) { bFlat = bFlat && !(faces_[f].vNormal.Dot(mean) < fFlatCosine_); });
    return bFlat;
}

uint32_t Thinning::FindNearestNeighbour(uint32_t v) const
{
    uint32_t nNearest = None;
    // Neighbours as far away as this or farther aren't found, and then the vertex stays.
    float distance = 99999;
    VisitFaces(v, [&](uint32_t f, int corner) {
        for (int i = 1; i < 3; ++i) {
            const uint32_t neighbour = faces_[f].nVertices[(corner + i) % 3];
            const float d = GetDistance(v, neighbour);
            if (d < distance) {
                distance = d;
                nNearest = neighbour;
            }
        }
    });
    return nNearest;
}

uint32_t Thinning::MergeFlatVertices()
{
    touched_.ClearAll();
    uint32_t nRemoved = 0;
    for (uint32_t v = 0; v < vertices_.size(); ++v) {
        const VertexConnections& list = lists_[v];
        // One living face that this pass hasn't changed is enough. For an empty list none_of is
        // true, so vertices that were merged away are skipped too.
        if (std::none_of(list.begin(), list.end(),
                         [this](uint32_t f) { return alive_[f] && !touched_[f]; }) ||
            !IsFlat(v))
            continue;
        const uint32_t nTarget = FindNearestNeighbour(v);
        if (nTarget == None)
            continue;
        const Math::Point place = GetPosition(nTarget);
        // The target keeps its place and v moves onto it, so that only the faces around v change
        // their shape.
        if (CanMerge(nTarget, v, place)) {
            Merge(nTarget, v, place);
            nRemoved += 2;
        }
    }
    return nRemoved;
}

std::vector<bool> Thinning::GetRemaining() const
{
    std::vector<bool> remaining(faces_.size());
    for (uint32_t f = 0; f < faces_.size(); ++f)
        remaining[f] = alive_[f];
    return remaining;
}

} // namespace

std::vector<bool> ThinOutTriangles(std::span<Vertex> vertices, std::span<Face> faces, float fShortest,
                                   float fFlat, Utils::Progress* pProgress)
{
    Thinning thinning(vertices, faces, fShortest, std::cos(fFlat * 3.1415 / 180));
    // Each kind ends by itself: after passes that remove 400, 90 and 48 faces there is no fourth.
    for (const auto pPass : {&Thinning::MergeShortEdges, &Thinning::MergeFlatVertices}) {
        for (int i = 0; i < MostPasses; ++i) {
            const uint32_t nRemoved = (thinning.*pPass)();
            if (pProgress)
                pProgress->Increase();
            if (nRemoved < WorthAPass)
                break;
        }
    }
    return thinning.GetRemaining();
}

} // namespace Kiru::Geometry
