#include "kiru/surface/repair/dropthreads.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/parallel.h"

#include <queue>

#include <algorithm>
#include <cfloat>
#include <functional>
#include <numeric>
#include <optional>
#include <ranges>
#include <set>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

constexpr size_t BlockSize = 16384;

/// For each vertex whether one of these is so near.
std::vector<uint8_t> FindVerticesNear(std::span<const Vertex> vertices, const std::vector<uint8_t>& isMeant,
                                      float fReach)
{
    std::vector<Math::Point> places;
    for (size_t v = 0; v < vertices.size(); ++v) {
        if (isMeant[v])
            places.push_back(vertices[v].ptPosition);
    }
    const Mesh::VertexCells cells(places);
    std::vector<uint8_t> isNear = isMeant;
    Utils::ForBlocks(vertices.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v) {
            const Math::Point& p = vertices[v].ptPosition;
            if (!isNear[v])
                cells.VisitNear(p, fReach, [&](uint32_t from, uint32_t to) {
                    for (; !isNear[v] && from < to; ++from)
                        isNear[v] = cells.GetPoints()[from].Distance(p) < fReach;
                });
        }
    });
    return isNear;
}

// In millimetres. The ragged border of a scan has shorter threads, and no scanner writes triangles as long.
constexpr float Shortest = 10;

/// A single triangle, or two, may span the jaw from one side of its border to the other. Others as long are
/// walls of plaster, where they stand side by side.
std::vector<uint32_t> FindStruts(std::span<const Vertex> vertices, std::span<const Face> faces,
                                 const EdgeTable& edges)
{
    constexpr size_t MostFaces = 3;
    const auto isLong = [&](uint32_t a, uint32_t b) {
        return vertices[a].ptPosition.Distance(vertices[b].ptPosition) > Shortest;
    };
    std::vector<uint32_t> starts, struts;
    edges.VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
        if (isLong(a, b))
            starts.push_back(sides[0].GetFace());
    });
    for (const uint32_t nStart : starts) {
        std::vector<uint32_t> strut{nStart};
        for (size_t k = 0; k < strut.size() && strut.size() <= MostFaces; ++k) {
            const auto& corners = faces[strut[k]].nVertices;
            for (size_t i = 0; i < 3; ++i) {
                const uint32_t a = corners[i], b = corners[(i + 1) % 3];
                if (!isLong(a, b))
                    continue;
                for (const FaceSide side : edges.GetSides(a, b)) {
                    if (std::ranges::find(strut, side.GetFace()) == strut.end())
                        strut.push_back(side.GetFace());
                }
            }
        }
        if (strut.size() <= MostFaces)
            struts.insert(struts.end(), strut.begin(), strut.end());
    }
    std::ranges::sort(struts);
    const auto [first, last] = std::ranges::unique(struts);
    struts.erase(first, last);
    return struts;
}

bool DropStruts(std::vector<Vertex>& vertices, std::vector<Face>& faces, const EdgeTable& edges)
{
    const std::vector<uint32_t> struts = FindStruts(vertices, faces, edges);
    // Of all faces. A drawing has no others.
    constexpr size_t MostStruts = 1000;
    if (struts.empty() || struts.size() > faces.size() / MostStruts)
        return false;
    for (const uint32_t f : std::views::reverse(struts))
        faces.erase(faces.begin() + f);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

/// The strips are the narrow faces, and each has the number of its part.
template <typename Narrow>
void DropParts(std::vector<Vertex>& vertices, std::vector<Face>& faces, const Narrow& isNarrow,
               std::span<const uint32_t> numbers, const std::vector<uint8_t>& isThread)
{
    size_t nStrip = 0, nKept = 0;
    for (const Face& face : faces) {
        if (!isNarrow(face) || !isThread[numbers[nStrip++]])
            faces[nKept++] = face;
    }
    faces.resize(nKept);
    RemoveUnusedVertices(vertices, faces);
}

bool DropStrips(std::vector<Vertex>& vertices, std::vector<Face>& faces, const EdgeTable& edges)
{
    // In millimetres.
    constexpr float Widest = 2;
    // Of all faces. Where more seem to be threads, the surface itself is in shreds.
    constexpr size_t MostThreads = 20;
    std::vector<uint8_t> isAtBorder(vertices.size());
    edges.VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
        isAtBorder[a] = isAtBorder[b] = true;
    });
    if (std::ranges::count(isAtBorder, true) == 0)
        return false;
    std::vector<uint8_t> isWide = FindVerticesNear(vertices, isAtBorder, Widest / 2);
    for (uint8_t& bWide : isWide)
        bWide = !bWide;
    const std::vector<uint8_t> isBeside = FindVerticesNear(vertices, isWide, Widest);
    const auto isNarrow = [&](const Face& face) {
        return std::ranges::none_of(face.nVertices, [&](uint32_t v) { return isBeside[v]; });
    };
    std::vector<Face> strips;
    std::ranges::copy_if(faces, std::back_inserter(strips), isNarrow);
    if (strips.empty() || strips.size() > faces.size() / MostThreads)
        return false;
    const std::vector<uint8_t> isInReach = FindVerticesNear(vertices, isWide, Shortest);
    const std::vector<uint32_t> numbers = NumberParts(strips, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> isThread(std::ranges::max(numbers) + size_t{1});
    for (size_t f = 0; f < strips.size(); ++f)
        isThread[numbers[f]] |=
            std::ranges::any_of(strips[f].nVertices, [&](uint32_t v) { return !isInReach[v]; });
    if (std::ranges::count(isThread, true) == 0)
        return false;
    DropParts(vertices, faces, isNarrow, numbers, isThread);
    return true;
}

/// How far each vertex is from the wide places, along the edges.
std::vector<float> MeasureWays(std::span<const Vertex> vertices, const EdgeTable& edges,
                               const std::vector<uint8_t>& isWide)
{
    std::vector<std::pair<uint32_t, uint32_t>> steps;
    edges.VisitEdges([&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
        if (!isWide[a] || !isWide[b]) {
            steps.emplace_back(a, b);
            steps.emplace_back(b, a);
        }
    });
    std::ranges::sort(steps);
    std::vector<float> lengths(vertices.size());
    std::ranges::transform(isWide, lengths.begin(), [](uint8_t bWide) { return bWide ? 0 : FLT_MAX; });
    using Visit = std::pair<float, uint32_t>;
    std::priority_queue<Visit, std::vector<Visit>, std::greater<>> visits;
    const auto reach = [&](uint32_t nFrom, uint32_t nTo) {
        const float fLength = lengths[nFrom] + vertices[nFrom].ptPosition.Distance(vertices[nTo].ptPosition);
        if (fLength < lengths[nTo])
            visits.emplace(lengths[nTo] = fLength, nTo);
    };
    for (const auto& [nFrom, nTo] : steps) {
        if (isWide[nFrom])
            reach(nFrom, nTo);
    }
    while (!visits.empty()) {
        const auto [fLength, nFrom] = visits.top();
        visits.pop();
        if (fLength > lengths[nFrom])
            continue;
        const auto first = std::ranges::lower_bound(steps, std::pair(nFrom, 0u));
        for (auto step = first; step != steps.end() && step->first == nFrom; ++step)
            reach(nFrom, step->second);
    }
    return lengths;
}

/// The long borders of a scan, of which most have one.
class LongBorders
{
public:
    LongBorders(std::span<const Vertex> vertices, const EdgeTable& edges, float fShortest)
        : sets_(vertices.size())
    {
        std::vector<std::pair<uint32_t, float>> sides;
        edges.VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
            sets_.Join(a, b);
            sides.emplace_back(a, vertices[a].ptPosition.Distance(vertices[b].ptPosition));
        });
        for (const auto& [v, fLength] : sides)
            lengths_[sets_.Find(v)] += fLength;
        std::erase_if(lengths_, [&](const auto& border) { return border.second < fShortest; });
    }

    size_t GetCount() const { return lengths_.size(); }
    /// The number of the border on which a vertex lies, if it is on one.
    std::optional<uint32_t> Find(uint32_t v)
    {
        const uint32_t nBorder = sets_.Find(v);
        return lengths_.contains(nBorder) ? std::optional(nBorder) : std::nullopt;
    }

private:
    Utils::DisjointSets sets_;
    std::unordered_map<uint32_t, float> lengths_;
};

/// A strand of spittle or the edge of the tongue may lead from one place of the border to another. It parts
/// the border in two, and a base would end at the strand.
bool DropStrands(std::vector<Vertex>& vertices, std::vector<Face>& faces, const EdgeTable& edges)
{
    // In millimetres. The border on each side is as long as the strand, there and back.
    constexpr float Widest = 5, ShortestBorder = 4 * Shortest;
    LongBorders borders(vertices, edges, ShortestBorder);
    if (borders.GetCount() < 2)
        return false;
    std::vector<uint8_t> isAtBorder(vertices.size());
    for (uint32_t v = 0; v < vertices.size(); ++v)
        isAtBorder[v] = borders.Find(v).has_value();
    std::vector<uint8_t> isWide = FindVerticesNear(vertices, isAtBorder, Widest / 2);
    for (uint8_t& bWide : isWide)
        bWide = !bWide;
    const std::vector<float> ways = MeasureWays(vertices, edges, isWide);
    const auto isNarrow = [&](const Face& face) {
        return std::ranges::all_of(face.nVertices,
                                   [&](uint32_t v) { return ways[v] > Widest && ways[v] < FLT_MAX; });
    };
    std::vector<Face> strips;
    std::ranges::copy_if(faces, std::back_inserter(strips), isNarrow);
    if (strips.empty())
        return false;

    const std::vector<uint32_t> numbers = NumberParts(strips, static_cast<uint32_t>(vertices.size()));
    struct Strip {
        float fFarthest = 0;
        std::set<uint32_t> borders;
    };
    std::vector<Strip> parts(std::ranges::max(numbers) + size_t{1});
    for (size_t f = 0; f < strips.size(); ++f) {
        for (const uint32_t v : strips[f].nVertices) {
            Strip& strip = parts[numbers[f]];
            strip.fFarthest = std::max(strip.fFarthest, ways[v]);
            if (isAtBorder[v])
                strip.borders.insert(*borders.Find(v));
        }
    }
    std::vector<size_t> order(parts.size());
    std::iota(order.begin(), order.end(), size_t{0});
    std::ranges::sort(order, std::greater(), [&](size_t n) { return parts[n].fFarthest; });
    // Without a strand, the borders beside it are one, and the next strip may be all that holds the jaw
    // together.
    Utils::DisjointSets joined(vertices.size());
    std::vector<uint8_t> isStrand(parts.size());
    for (const size_t n : order) {
        for (const uint32_t nBorder : parts[n].borders) {
            const uint32_t nFirst = *parts[n].borders.begin();
            if (parts[n].fFarthest > Shortest && joined.Find(nBorder) != joined.Find(nFirst)) {
                isStrand[n] = true;
                joined.Join(nBorder, nFirst);
            }
        }
    }
    if (std::ranges::count(isStrand, true) == 0)
        return false;
    DropParts(vertices, faces, isNarrow, numbers, isStrand);
    return true;
}

} // namespace

bool DropThreads(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    bool bChanged = false;
    std::optional<EdgeTable> edges;
    for (const auto drop : {DropStruts, DropStrips, DropStrands}) {
        if (!edges)
            edges.emplace(faces, static_cast<uint32_t>(vertices.size()));
        if (drop(vertices, faces, *edges)) {
            bChanged = true;
            edges.reset();
        }
    }
    return bChanged;
}

} // namespace Kiru::Geometry
