/*
 * Takes out faces that double others. DropTwins goes by vertex numbers: of faces with the same
 * three corners the first stays, and KeepWalls may bring back one that runs against it.
 * DropNearTwins goes by distance, among the faces at the border, and drops whole parts whose
 * border mostly doubles that of parts with lower numbers. Both mark faces by number and remove
 * them only at the end, so the edge table or border must belong to the faces as they are passed
 * in.
 */
#include "kiru/surface/repair/droptwins.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/secondlayers.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <array>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Closed teeth that were cut out of one scan may have a wall in common, which each has on its own side. All
/// around it both go on. Such walls stay, of these pairs of opposed faces.
void KeepWalls(const EdgeTable& edges, std::span<const std::pair<uint32_t, uint32_t>> pairs,
               std::span<uint8_t> dropped)
{
    constexpr uint32_t None = UINT32_MAX;
    // One number for each face is enough: DropTwins pairs a first twin only with the first that
    // runs against it, so no face is in two pairs.
    std::vector<uint32_t> pairOf(dropped.size(), None);
    for (uint32_t i = 0; i < pairs.size(); ++i)
        pairOf[pairs[i].first] = pairOf[pairs[i].second] = i;
    Utils::DisjointSets walls(pairs.size());
    std::vector<uint8_t> goOn(pairs.size()), end(pairs.size());
    edges.VisitEdges([&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        uint32_t nPair = None;
        size_t nOfPairs = 0, nOthers = 0;
        for (const FaceSide side : sides) {
            const uint32_t nOfSide = pairOf[side.GetFace()];
            if (nOfSide == None) {
                nOthers += !dropped[side.GetFace()];
                continue;
            }
            ++nOfPairs;
            nPair = std::min(nPair, nOfSide);
            walls.Join(nPair, nOfSide);
        }
        if (nPair == None)
            return;
        goOn[nPair] |= nOthers > 0;
        // At the rim of a wall between two closed teeth, the pair has two sides and each tooth
        // adds one: two others, so no end. A flipped copy on a plain surface has one other beside
        // it, which is odd. A loose pair has two sides in all. Both of these are ends.
        end[nPair] |= nOthers % 2 != 0 || nOfPairs + nOthers == 2;
    });
    for (uint32_t i = 0; i < pairs.size(); ++i) {
        goOn[walls.Find(i)] |= goOn[i];
        end[walls.Find(i)] |= end[i];
    }
    // The first of a pair was never marked, so clearing the second keeps both sides of the wall.
    for (uint32_t i = 0; i < pairs.size(); ++i) {
        if (goOn[walls.Find(i)] && !end[walls.Find(i)])
            dropped[pairs[i].second] = false;
    }
}

/// For each of these faces the first other one that has its corners beside those; itself where there is none.
std::vector<uint32_t> FindNearTwins(std::span<const Vertex> vertices, std::span<const Face> faces,
                                    std::span<const uint32_t> looked)
{
    constexpr double Close = 0.25; // Of the shortest side.
    const auto getCorner = [&](uint32_t f, uint32_t i) {
        return vertices[faces[f].nVertices[i % 3]].ptPosition;
    };
    std::vector<Math::Point> middles;
    for (const uint32_t f : looked)
        middles.push_back((getCorner(f, 0) + getCorner(f, 1) + getCorner(f, 2)) / 3);
    const Mesh::VertexCells cells(middles);
    std::vector<uint32_t> twins(looked.begin(), looked.end());
    for (size_t i = 0; i < looked.size(); ++i) {
        const uint32_t f = looked[i];
        const auto getSide = [&](uint32_t n) { return getCorner(f, n).Distance(getCorner(f, n + 1)); };
        // Within a quarter of the shortest side, two corners of f can't match the same corner of
        // g, as they would be at most half that side apart. So the corners match one to one, and
        // the middles are as close as they are: a search around the middle is enough. With a side
        // of length 0, no twin is found.
        const double fMiss =
            std::min<double>(ScannerErrs, Close * std::min({getSide(0), getSide(1), getSide(2)}));
        cells.VisitWithin(middles[i], static_cast<float>(fMiss), [&](uint32_t j, const Math::Vector&) {
            const uint32_t g = looked[j];
            const auto hasCorner = [&](uint32_t n) {
                return std::ranges::any_of(std::array{0, 1, 2}, [&](uint32_t m) {
                    return getCorner(f, n).Distance(getCorner(g, m)) < fMiss;
                });
            };
            if (g != f && (twins[i] == f || g < twins[i]) && hasCorner(0) && hasCorner(1) && hasCorner(2))
                twins[i] = g;
        });
    }
    return twins;
}

} // namespace

bool DropTwins(std::vector<Face>& faces, const EdgeTable& edges)
{
    const auto getCorner = [&faces](FaceSide side, uint32_t n) {
        return faces[side.GetFace()].nVertices[(side.GetCorner() + n) % 3];
    };
    const auto areTwins = [&](FaceSide a, FaceSide b) { return getCorner(a, 2) == getCorner(b, 2); };
    const auto hasTwins = [&](uint32_t, uint32_t nHigh, std::span<const FaceSide> sides) {
        for (size_t i = 1; i < sides.size(); ++i) {
            // Each face is looked at along one of its edges.
            if (getCorner(sides[i], 2) > nHigh &&
                std::any_of(sides.begin(), sides.begin() + i,
                            [&](FaceSide side) { return areTwins(side, sides[i]); }))
                return true;
        }
        return false;
    };
    std::vector<uint8_t> dropped;
    std::vector<std::pair<uint32_t, uint32_t>> opposed;
    edges.VisitEdges(hasTwins, [&](uint32_t, uint32_t nHigh, std::span<const FaceSide> sides) {
        dropped.resize(faces.size());
        for (const FaceSide& side : sides) {
            const auto first =
                std::ranges::find_if(sides, [&](FaceSide other) { return areTwins(other, side); });
            // A face 3, 7, 9 counts only at the edge 3-7, where its third corner is above nHigh.
            // At its other edges it is skipped, or it would be paired again.
            if (getCorner(side, 2) < nHigh || &*first == &side)
                continue;
            // One that runs as another one before it tells nothing new.
            const bool bNew =
                std::none_of(first, sides.begin() + (&side - sides.data()), [&](FaceSide other) {
                    // The same start means the same direction. Of three twins that run up, down
                    // and down, the second is paired with the first, and the third is just
                    // dropped.
                    return areTwins(other, side) && getCorner(other, 0) == getCorner(side, 0);
                });
            if (bNew)
                opposed.emplace_back(first->GetFace(), side.GetFace());
            dropped[side.GetFace()] = true;
        }
    });
    if (dropped.empty())
        return false;
    if (!opposed.empty())
        KeepWalls(edges, opposed, dropped);
    // Each face dropped here has the corners of one that stays, so no vertex loses its last face.
    return DropMarked(faces, dropped);
}

bool DropNearTwins(std::vector<Vertex>& vertices, std::vector<Face>& faces, std::span<const FaceSide> border)
{
    // Of the faces at a part's border. Tiny ones lie beside others than their twins.
    constexpr double LeastShare = 0.8;
    std::vector<uint32_t> atBorder;
    for (const FaceSide side : border)
        atBorder.push_back(side.GetFace());
    std::ranges::sort(atBorder);
    atBorder.erase(std::ranges::unique(atBorder).begin(), atBorder.end());
    const std::vector<uint32_t> twins = FindNearTwins(vertices, faces, atBorder);
    if (twins == atBorder)
        return false;
    const std::vector<uint32_t> numbers = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    std::vector<uint32_t> counts(faces.size()), doubled(faces.size());
    for (size_t i = 0; i < atBorder.size(); ++i) {
        const uint32_t nPart = numbers[atBorder[i]];
        ++counts[nPart];
        // Only twins in a part with a lower number count. Of two equal parts the first stays, and
        // a part that lies on itself is not doubled by that.
        doubled[nPart] += numbers[twins[i]] < nPart;
    }
    std::vector<uint8_t> dropped(faces.size());
    // Of 10 faces at the border 9 must be doubled, as 8 are not more than the share. A part with
    // none there compares 0 with 0 and stays.
    for (size_t f = 0; f < faces.size(); ++f)
        dropped[f] = doubled[numbers[f]] > LeastShare * counts[numbers[f]];
    if (!DropMarked(faces, dropped))
        return false;
    RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry
