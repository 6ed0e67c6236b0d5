/*
 * Splits a mesh into connected parts, measures them, judges which belong to a jaw, and removes
 * what is marked. NumberParts comes first: its numbers, one per face in the order of the faces,
 * are what the measuring and judging functions go by. FindPartsInPlace and FindLargeParts also
 * need the sizes that belong to these numbers, and both use GetBorders and Neighbours to see how
 * much of a border runs close to other parts. DropMarked moves faces up, so numbers per face taken
 * before it no longer fit.
 */
#include "kiru/surface/meshparts.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/edgetable.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <atomic>
#include <cfloat>
#include <functional>
#include <ranges>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Places with the numbers of the parts that they belong to.
struct PlacesOfParts {
    void Add(const Math::Point& place, uint32_t nPart)
    {
        places.push_back(place);
        parts.push_back(nPart);
    }

    std::vector<Math::Point> places;
    std::vector<uint32_t> parts;
};

// Adds one place for each border edge of the parts asked for, the corner that the edge is visited
// with. Shares of these places are therefore shares of the number of edges, not of their length.
template <typename Filter>
PlacesOfParts GetBorders(std::span<const Vertex> vertices, std::span<const Face> faces,
                         std::span<const uint32_t> numbers, const Filter& isAsked)
{
    PlacesOfParts border;
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(IsBorder, [&](uint32_t a, uint32_t, std::span<const FaceSide> sides) {
            if (const uint32_t nPart = numbers[sides[0].GetFace()]; isAsked(nPart))
                border.Add(vertices[a].ptPosition, nPart);
        });
    return border;
}

/// Tells where a part lies at the places of others.
class Neighbours
{
public:
    Neighbours(const PlacesOfParts& all, float fGap)
        : cells_(all.places, fGap), parts_(all.parts), fGap_(fGap)
    {
    }

    bool IsAtOthers(const Math::Point& p, uint32_t nPart) const
    {
        bool bFound = false;
        cells_.VisitNear(p, fGap_, [&](uint32_t from, uint32_t to) {
            // The range counts in the order of the cells, which GetOrder turns back into the index
            // that parts_ needs. After the first hit the remaining ranges are passed over
            // untested.
            for (; !bFound && from < to; ++from)
                bFound =
                    parts_[cells_.GetOrder()[from]] != nPart && cells_.GetPoints()[from].Distance(p) < fGap_;
        });
        return bFound;
    }
    /// The parts of which nearly all of the border does.
    template <typename Filter>
    std::vector<uint8_t> FindEnclosed(const PlacesOfParts& border, size_t nParts, const Filter& isAsked) const
    {
        // The share must be exceeded: of 20 border corners 19 are enough, 18 are not. A part
        // without a border has no corners and is never enclosed.
        constexpr double LeastShare = 0.9;
        std::vector<int> corners(nParts), beside(nParts);
        for (size_t i = 0; i < border.places.size(); ++i) {
            const uint32_t nPart = border.parts[i];
            if (!isAsked(nPart))
                continue;
            ++corners[nPart];
            beside[nPart] += IsAtOthers(border.places[i], nPart);
        }
        std::vector<uint8_t> enclosed(nParts);
        for (size_t i = 0; i < nParts; ++i)
            enclosed[i] = corners[i] > 0 && beside[i] > LeastShare * corners[i];
        return enclosed;
    }

private:
    const Mesh::VertexCells cells_;
    // Refers to the places given to the constructor, which must outlive this object.
    const std::vector<uint32_t>& parts_;
    const float fGap_;
};

} // namespace

// Joins the corners of each face into sets of vertices, so that faces with a common vertex end up
// with the same root, then turns the roots into numbers that run from 0 without gaps. Blocks join
// at the same time, which DisjointSets has to bear. The roots are read only after the joining has
// ended, since a later Join could change them.
std::vector<uint32_t> NumberParts(std::span<const Face> faces, uint32_t nVertices)
{
    constexpr size_t BlockSize = 16384;
    Utils::DisjointSets sets(nVertices);
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (const Face& face : faces.subspan(begin, end - begin)) {
            sets.Join(face.nVertices[0], face.nVertices[1]);
            sets.Join(face.nVertices[1], face.nVertices[2]);
        }
    });
    std::vector<uint32_t> parts(faces.size());
    // Blocks only ever set this to false, so their order doesn't matter. A mesh in one piece then
    // needs no table of numbers.
    std::atomic<bool> bOne = true;
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        const uint32_t nFirst = sets.Find(faces[0].nVertices[0]);
        bool bSame = true;
        for (size_t f = begin; f < end; ++f) {
            parts[f] = sets.Find(faces[f].nVertices[0]);
            bSame &= parts[f] == nFirst;
        }
        if (!bSame)
            bOne = false;
    });
    if (bOne) {
        std::ranges::fill(parts, 0);
        return parts;
    }
    constexpr uint32_t None = 0xFFFFFFFF;
    std::vector<uint32_t> numbers(nVertices, None);
    uint32_t nParts = 0;
    // Numbers are given out as roots first appear: the roots 7, 7, 3, 7 become 0, 0, 1, 0.
    for (uint32_t& part : parts) {
        uint32_t& number = numbers[part];
        if (number == None)
            number = nParts++;
        part = number;
    }
    return parts;
}

bool IsOnePart(std::span<const uint32_t> numbers)
{
    // Enough because the first face has the number 0, so a second part shows as another number.
    // Numbers left after part 0 has been dropped don't pass.
    return std::ranges::all_of(numbers, [](uint32_t nPart) { return nPart == 0; });
}

std::vector<bool> GetPartOfFace(std::span<const Face> faces, uint32_t nVertices, uint32_t nFace)
{
    const std::vector<uint32_t> parts = NumberParts(faces, nVertices);
    std::vector<bool> same(parts.size());
    for (size_t f = 0; f < parts.size(); ++f)
        same[f] = parts[f] == parts[nFace];
    return same;
}

std::vector<std::optional<uint32_t>> FindPartsAt(std::span<const Math::Point> places, float fReach,
                                                 std::span<const Vertex> vertices,
                                                 std::span<const Face> faces,
                                                 std::span<const uint32_t> numbers)
{
    std::vector<std::pair<float, uint32_t>> nearest(places.size(), {FLT_MAX, 0});
    // The places are put into cells, not the corners, so that one pass over the faces serves them
    // all.
    const Mesh::VertexCells cells(places, fReach);
    for (size_t f = 0; f < faces.size(); ++f) {
        cells.VisitWithin(vertices[faces[f].nVertices[0]].ptPosition, fReach,
                          [&](uint32_t i, const Math::Vector& way) {
                              // Pairs compare by the squared distance first, so the lower number
                              // wins between parts that are equally near. FLT_MAX stays where no
                              // corner came within reach.
                              nearest[i] = std::min(nearest[i], {way.Dot(way), numbers[f]});
                          });
    }
    std::vector<std::optional<uint32_t>> parts(places.size());
    for (size_t i = 0; i < places.size(); ++i) {
        if (nearest[i].first < FLT_MAX)
            parts[i] = nearest[i].second;
    }
    return parts;
}

std::vector<PartSize> MeasureParts(std::span<const Vertex> vertices, std::span<const Face> faces,
                                   std::span<const uint32_t> numbers)
{
    std::vector<PartSize> parts;
    for (size_t f = 0; f < faces.size(); ++f) {
        const auto& [a, b, c] = faces[f].nVertices;
        const Math::PointD first(vertices[a].ptPosition);
        // The new entries all get this corner. A number that was skipped keeps the area 0, and the
        // corner is that of the part's own first face as long as new numbers appear in rising
        // order.
        if (numbers[f] >= parts.size())
            parts.resize(numbers[f] + size_t{1}, {vertices[a].ptPosition});
        PartSize& part = parts[numbers[f]];
        const Math::VectorD normal = (Math::PointD(vertices[b].ptPosition) - first)
                                         .Cross(Math::PointD(vertices[c].ptPosition) - first);
        part.fArea += normal.Length() / 2;
        // The signed volume of the tetrahedron between the face and the corner. The product points
        // inwards when faces run clockwise, hence the minus. A face in one plane with the corner
        // adds nothing.
        part.fVolume -= normal.Dot(first - Math::PointD(part.corner)) / 6;
    }
    return parts;
}

std::vector<uint8_t> FindClosedParts(std::span<const Face> faces, uint32_t nVertices,
                                     std::span<const uint32_t> numbers)
{
    // There is no maximum without faces. Numbers that have gone stay marked as closed, as no
    // border edge speaks against them.
    std::vector<uint8_t> closed(numbers.empty() ? 0 : std::ranges::max(numbers) + size_t{1}, true);
    EdgeTable(faces, nVertices)
        .VisitEdges(IsBorder, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
            closed[numbers[sides[0].GetFace()]] = false;
        });
    return closed;
}

std::vector<uint8_t> FindPartsInPlace(std::span<const Vertex> vertices, std::span<const Face> faces,
                                      std::span<const uint32_t> numbers, std::span<const PartSize> sizes)
{
    // In millimetres, and square ones.
    constexpr float WidestGap = 2;
    constexpr double LeastMiddle = 10;
    const auto largest = std::ranges::max_element(sizes, {}, &PartSize::fArea);
    const auto isPiece = [&](uint32_t nPart) {
        return sizes[nPart].fArea > LargestCrumb && &sizes[nPart] != &*largest;
    };
    // Also returns when there are no sizes at all, where largest is the end and must not be
    // followed.
    if (std::ranges::none_of(std::views::iota(uint32_t{0}, static_cast<uint32_t>(sizes.size())), isPiece))
        return std::vector<uint8_t>(sizes.size());

    PlacesOfParts all;
    std::vector<uint8_t> isSeen(vertices.size());
    for (size_t f = 0; f < faces.size(); ++f) {
        for (const uint32_t v : faces[f].nVertices) {
            // A vertex is taken once, with the number of the first face that has it, which holds
            // for its other faces too, since faces with a common vertex are in one part. Crumbs
            // are left out, so that lying near one doesn't count as lying at the jaw.
            if (sizes[numbers[f]].fArea > LargestCrumb && !std::exchange(isSeen[v], true))
                all.Add(vertices[v].ptPosition, numbers[f]);
        }
    }
    const Neighbours neighbours(all, WidestGap);
    std::vector<double> middles(sizes.size());
    for (size_t f = 0; f < faces.size(); ++f) {
        const auto& [a, b, c] = faces[f].nVertices;
        const Math::Point& first = vertices[a].ptPosition;
        // A face counts for the middle by its first corner alone, when that has no other part
        // within WidestGap. A scrap that lies closer than this over the jaw gathers no middle and
        // drops out here.
        if (isPiece(numbers[f]) && !neighbours.IsAtOthers(first, numbers[f]))
            middles[numbers[f]] +=
                (vertices[b].ptPosition - first).Cross(vertices[c].ptPosition - first).Length() / 2;
    }
    const auto hasMiddle = [&](uint32_t nPart) { return middles[nPart] > LeastMiddle; };
    std::vector<uint8_t> inPlace =
        neighbours.FindEnclosed(GetBorders(vertices, faces, numbers, hasMiddle), sizes.size(), hasMiddle);
    // The largest is no piece, so it has no middle and isn't marked until now.
    inPlace[largest - sizes.begin()] = std::ranges::count(inPlace, true) > 0;
    return inPlace;
}

std::vector<uint8_t> FindLargeParts(std::span<const Vertex> vertices, std::span<const Face> faces,
                                    std::span<const uint32_t> numbers, std::span<const PartSize> sizes)
{
    // Of the area of the largest one.
    constexpr double LeastShare = 0.03;
    double fLargest = 0;
    for (const PartSize& size : sizes)
        fLargest = std::max(fLargest, size.fArea);
    std::vector<uint8_t> large(sizes.size());
    // With a largest part of 2000, others need more than 60.
    std::ranges::transform(sizes, large.begin(),
                           [=](const PartSize& size) { return size.fArea > LeastShare * fLargest; });
    const auto mayStandInGap = [&](uint32_t nPart) {
        return !large[nPart] && sizes[nPart].fArea > LargestCrumb;
    };
    if (std::ranges::none_of(std::views::iota(uint32_t{0}, static_cast<uint32_t>(sizes.size())),
                             mayStandInGap))
        return large;

    // In millimetres.
    constexpr float WidestGap = 3;
    // Unlike in FindPartsInPlace, only borders serve as neighbours, so a scrap over the inside of
    // a large part finds nothing near it. Candidates are among them, so two that stand side by
    // side can close the gap for each other.
    const PlacesOfParts border = GetBorders(
        vertices, faces, numbers, [&](uint32_t nPart) { return large[nPart] || mayStandInGap(nPart); });
    const std::vector<uint8_t> inGap =
        Neighbours(border, WidestGap).FindEnclosed(border, sizes.size(), mayStandInGap);
    std::ranges::transform(large, inGap, large.begin(), std::bit_or());
    return large;
}

int64_t GetEulerNumber(std::span<const Face> faces, uint32_t nVertices)
{
    std::vector<bool> used(nVertices);
    for (const Face& face : faces) {
        for (const uint32_t v : face.nVertices)
            used[v] = true;
    }
    // Vertices less edges plus faces. Each edge of a solid has two faces, so there are 3/2 as many
    // edges as faces, which leaves vertices less half the faces: a cube of 12 triangles gives 8 -
    // 6 = 2. Vertices without a face would falsify this and aren't counted.
    return std::ranges::count(used, true) - static_cast<int64_t>(faces.size() / 2);
}

bool DropMarked(std::vector<Face>& faces, std::span<const uint8_t> isMarked)
{
    // The marks are per face, not per part. nKept never passes f, so no face is overwritten before
    // it has been read.
    size_t nKept = 0;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!isMarked[f])
            faces[nKept++] = faces[f];
    }
    const bool bDropped = nKept < faces.size();
    faces.resize(nKept);
    return bDropped;
}

void RemoveUnusedVertices(std::vector<Vertex>& vertices, std::span<Face> faces)
{
    constexpr uint32_t Unused = 0xFFFFFFFF;
    std::vector<uint32_t> numbers(vertices.size(), Unused);
    for (const Face& face : faces) {
        // 0 only means used here; the final number follows in the next loop.
        for (uint32_t v : face.nVertices)
            numbers[v] = 0;
    }
    uint32_t nKept = 0;
    for (uint32_t v = 0; v < numbers.size(); ++v) {
        if (numbers[v] == Unused)
            continue;
        // Moves down in place, as nKept is never above v. With vertex 1 of four unused, 0, 2 and 3
        // become 0, 1 and 2. Vertex numbers kept elsewhere are out of date after this.
        vertices[nKept] = vertices[v];
        numbers[v] = nKept++;
    }
    vertices.resize(nKept);
    for (Face& face : faces) {
        for (uint32_t& v : face.nVertices)
            v = numbers[v];
    }
}

} // namespace Kiru::Geometry
