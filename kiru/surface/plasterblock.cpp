#include "kiru/surface/plasterblock.h"

#include "kiru/math/middle.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/outlines.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <functional>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres. The walls of a smooth model are as far off their plane.
constexpr float LeastRough = 0.2f;

/// The same, from a known place of a wall to what belongs to it.
constexpr float BesideClimbed = 1;

/// So many bits, each of as much surface.
std::vector<WallPlace> PickBits(std::span<const Vertex> vertices, std::span<const Face> faces, float fArea,
                                size_t nCount)
{
    const float fStep = fArea / static_cast<float>(nCount);
    std::vector<WallPlace> bits;
    float fSum = fStep / 2;
    for (const Face& face : faces) {
        const Vector normal = GetOutwards(vertices, face);
        const auto& [a, b, c] = face.nVertices;
        for (fSum += static_cast<float>(normal.Length()); fSum > fStep && bits.size() < nCount; fSum -= fStep)
            bits.push_back({(vertices[a].ptPosition + vertices[b].ptPosition + vertices[c].ptPosition) / 3.0f,
                            Math::GetUnit(normal)});
    }
    return bits;
}

bool LooksToFloor(const Vector& toFloor, const Vector& outwards)
{
    // The cosine.
    constexpr float Level = 0.7f;
    return toFloor.Dot(outwards) > Level * outwards.Length();
}

/// What the model may stand on, the largest first. Parts of a jaw may have a larger side.
std::vector<ModelFloor> FindFloors(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In square millimetres, and of the largest.
    constexpr float SmallestFloor = 300, LargeOpening = 700, LeastShare = 0.5f;
    Vector opening;
    float fArea = 0;
    for (const Face& face : faces) {
        const Vector normal = GetOutwards(vertices, face);
        opening -= normal;
        fArea += static_cast<float>(normal.Length());
    }
    // What is open looks away from its opening as much as that is large, whatever its form.
    const auto fOpening = static_cast<float>(opening.Length());
    const ModelFloor open{Math::GetUnit(opening), fOpening};
    if (fOpening > LargeOpening)
        return {open};

    constexpr float LeastCosine = 0.99f, Rough = 0.4f;
    const std::vector<WallPlace> tried = PickBits(vertices, faces, fArea, 100),
                                 counted = PickBits(vertices, faces, fArea, 2000);
    std::vector<std::pair<float, ModelFloor>> sizes{{fOpening, open}};
    for (const WallPlace& bit : tried) {
        size_t nFlat = 0;
        Vector sum;
        for (const WallPlace& other : counted) {
            if (bit.outwards.Dot(other.outwards) > LeastCosine &&
                std::abs(bit.outwards.Dot(other.place - bit.place)) < Rough) {
                ++nFlat;
                sum += other.outwards;
            }
        }
        sizes.push_back({static_cast<float>(nFlat) * fArea / static_cast<float>(counted.size()),
                         {Math::GetUnit(sum), 0}});
    }
    std::ranges::stable_sort(sizes, std::greater(), &std::pair<float, ModelFloor>::first);
    const float fSmallest = std::max(SmallestFloor, LeastShare * sizes.front().first);
    std::vector<ModelFloor> floors;
    for (const auto& [fSize, floor] : sizes) {
        const bool bKnown = std::ranges::any_of(
            floors, [&way = floor.way](const ModelFloor& other) { return LooksToFloor(other.way, way); });
        if (fSize > fSmallest && !bKnown)
            floors.push_back(floor);
    }
    return floors;
}

/// The faces below this level that hang together with the outermost ones, but for the floor. A palate may
/// reach as far, but ends like a pit in the middle of them, or in the floor.
std::vector<Face> FindBlock(std::span<const Vertex> vertices, std::span<const Face> faces,
                            const Outlines& outlines, const Vector& toFloor, size_t nFirst)
{
    std::vector<Face> below;
    std::ranges::copy_if(faces, std::back_inserter(below), [&](const Face& face) {
        return !LooksToFloor(toFloor, GetOutwards(vertices, face)) &&
               std::ranges::any_of(face.nVertices, [&](uint32_t v) {
                   return outlines.GetHeight(vertices[v].ptPosition) > outlines.GetHeight(nFirst);
               });
    });
    const std::vector<uint32_t> parts = NumberParts(below, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> isOuter(below.size());
    for (size_t i = 0; i < below.size(); ++i) {
        outlines.VisitSections(vertices, std::span(&below[i], 1),
                               [&](size_t nLevel, const Point& p, const Vector&) {
                                   isOuter[parts[i]] |= nLevel > nFirst && outlines.IsOuter(nLevel, p);
                               });
    }
    size_t nKept = 0;
    for (size_t i = 0; i < below.size(); ++i) {
        if (isOuter[parts[i]])
            below[nKept++] = below[i];
    }
    below.resize(nKept);
    return below;
}

} // namespace

PlasterBlock::PlasterBlock(const Vector& toFloor, std::vector<Wall> walls)
    : toFloor_(toFloor), walls_(std::move(walls)), outline_([this] {
          std::vector<Point> places;
          for (const Wall& wall : walls_)
              places.push_back(Project(wall.place));
          return Mesh::VertexCells(places);
      }())
{
}

void PlasterBlock::DropRags(std::vector<Wall>& walls)
{
    constexpr float Beside = 3, Parallel = 0.8f;
    std::vector<Point> places;
    for (const Wall& wall : walls)
        places.push_back(wall.place);
    const Mesh::VertexCells cells(places, Beside);
    std::vector<Vector> sums(walls.size());
    for (size_t i = 0; i < walls.size(); ++i) {
        cells.VisitNear(places[i], Beside, [&](uint32_t begin, uint32_t end) {
            for (uint32_t k = begin; k < end; ++k)
                sums[i] += walls[cells.GetOrder()[k]].outwards;
        });
    }
    size_t nKept = 0;
    for (size_t i = 0; i < walls.size(); ++i) {
        if (walls[i].outwards.Dot(sums[i]) > Parallel * sums[i].Length())
            walls[nKept++] = walls[i];
    }
    walls.erase(walls.begin() + static_cast<std::ptrdiff_t>(nKept), walls.end());
}

float PlasterBlock::Smooth(std::vector<Wall>& walls, std::span<const Wall> around, const Vector& toFloor)
{
    // In millimetres, along the walls and across. A socle stands out by more.
    constexpr float HalfAStrip = 1, Across = 1.5f;
    constexpr float Parallel = 0.8f, NearlyAll = 0.95f;
    const auto project = [&toFloor](const Point& p) { return p - toFloor * toFloor.Dot(p); };
    std::vector<Point> places;
    for (const Wall& wall : around)
        places.push_back(project(wall.place));
    const Mesh::VertexCells cells(places, HalfAStrip);
    std::vector<float> depths(walls.size());
    Utils::ForBlocks(walls.size(), 64, [&](size_t first, size_t last) {
        for (size_t i = first; i < last; ++i) {
            Wall& wall = walls[i];
            const Point middle = project(wall.place);
            std::vector<const Wall*> strip;
            cells.VisitNear(middle, Across, [&](uint32_t begin, uint32_t end) {
                for (uint32_t k = begin; k < end; ++k) {
                    const Wall& other = around[cells.GetOrder()[k]];
                    const Vector way = cells.GetPoints()[k] - middle;
                    const auto fAcross = static_cast<float>(wall.outwards.Dot(way));
                    if (other.outwards.Dot(wall.outwards) > Parallel && std::abs(fAcross) < Across &&
                        way.Dot(way) - fAcross * fAcross < HalfAStrip * HalfAStrip)
                        strip.push_back(&other);
                }
            });
            Vector way, outwards;
            for (const Wall* pOther : strip) {
                way += pOther->place - wall.place;
                outwards += pOther->outwards;
            }
            wall = {wall.place + way / static_cast<float>(strip.size()), Math::GetUnit(outwards)};
            for (const Wall* pOther : strip)
                depths[i] = std::max(
                    depths[i], std::abs(static_cast<float>(wall.outwards.Dot(pOther->place - wall.place))));
        }
    });
    const auto rough =
        depths.begin() + static_cast<std::ptrdiff_t>(NearlyAll * static_cast<float>(depths.size()));
    std::ranges::nth_element(depths, rough);
    return *rough;
}

std::optional<PlasterBlock> PlasterBlock::Find(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // Above the true floor there may be more of them.
    std::optional<PlasterBlock> withSomeWalls;
    for (const ModelFloor& floor : FindFloors(vertices, faces)) {
        std::optional<PlasterBlock> block = FindAbove(floor, vertices, faces);
        if (block && !block->HasOnlySomeWalls())
            return block;
        if (!withSomeWalls)
            withSomeWalls = std::move(block);
    }
    return withSomeWalls;
}

std::optional<PlasterBlock> PlasterBlock::FindAbove(const ModelFloor& floor, std::span<const Vertex> vertices,
                                                    std::span<const Face> faces)
{
    // The cosine; 22 degrees.
    constexpr float MostLean = 0.38f;
    const Outlines outlines(vertices, faces, floor);
    const std::optional<Outlines::Walls> found = outlines.FindWalls();
    // What goes up to an edge is known best. Above low walls, gum may pass for high ones.
    if (std::optional<PlasterBlock> block = FindUpToEdge(vertices, faces, outlines, floor, !found);
        block || !found)
        return block;
    // Smooth ones are known at once, and may end below in a rounded edge.
    constexpr size_t LevelsOfRough = 16;
    const size_t nFirst = found->nFirst + Outlines::WallLevels,
                 nLast = nFirst + (outlines.IsRough() ? LevelsOfRough : 0);
    // Above a socle there may be little of them, so all that is sure counts. Within a horseshoe, teeth stand
    // as steep.
    const size_t nHighest = found->bHorseshoe ? nFirst : std::min(found->nAll, nFirst);
    std::vector<Wall> walls, around;
    outlines.VisitSections(vertices, FindBlock(vertices, faces, outlines, floor.way, found->nAll),
                           [&](size_t nLevel, const Point& p, const Vector& outwards) {
                               if (nLevel < nHighest || nLevel > nLast ||
                                   std::abs(floor.way.Dot(outwards)) > MostLean ||
                                   (!found->bHorseshoe && !outlines.IsOuter(nLevel, p)))
                                   return;
                               around.push_back({p, outwards});
                               if (nLevel == nFirst)
                                   walls.push_back({p, outwards});
                           });
    DropRags(walls);
    if (walls.empty())
        return {};
    // In millimetres, and what may be deeper still. Teeth stand as near to a wall that is more uneven.
    constexpr float Deeper = 1.5f, MostRough = 1;
    const float fRough = outlines.IsRough() ? Smooth(walls, around, floor.way) : 0;
    PlasterBlock block(floor.way, std::move(walls));
    block.fRough_ = std::clamp(Deeper * fRough, LeastRough, MostRough);
    block.fHeight_ = outlines.GetHeight(found->nFirst);
    block.fRim_ = outlines.GetHeight(found->nAll);
    return block;
}

std::optional<PlasterBlock> PlasterBlock::FindUpToEdge(std::span<const Vertex> vertices,
                                                       std::span<const Face> faces, const Outlines& outlines,
                                                       const ModelFloor& floor, bool bAnyHeight)
{
    constexpr float Low = Outlines::WallLevels * Outlines::Spacing, LeastShare = 0.15f;
    if (floor.fOpening > 0 && !outlines.IsCutStraight(vertices, faces))
        return {};
    // Letters in the floor have walls as well.
    const std::vector<Face> sides = FindBlock(vertices, faces, outlines, floor.way, 0);
    const WallClimb climb(outlines.GetSections(vertices, sides), floor.way, Outlines::Spacing);
    std::optional<size_t> foot = climb.FindFoot(false);
    const bool bSome = !foot;
    if (bSome)
        foot = climb.FindFoot(true);
    if (!foot || *foot == 0)
        return {};
    std::vector<Wall> walls, climbed;
    std::vector<float> begins;
    size_t nPassed = 0;
    outlines.VisitSections(vertices, FindBlock(vertices, faces, outlines, floor.way, *foot - 1),
                           [&](size_t nLevel, const Point& p, const Vector& outwards) {
                               if (nLevel != *foot || nPassed++ % WallClimb::Few != 0)
                                   return;
                               const std::vector<Wall> way = climb.Climb(nLevel, {p, outwards});
                               if (way.empty())
                                   return;
                               walls.push_back(way.front());
                               begins.push_back(outlines.GetHeight(way.back().place));
                               climbed.insert(climbed.end(), way.begin(), way.end());
                           });
    const auto nLow =
        std::ranges::count_if(begins, [&](float fBegin) { return outlines.GetHeight(*foot) - fBegin < Low; });
    if (walls.empty() ||
        (bSome && !bAnyHeight && static_cast<float>(nLow) < LeastShare * static_cast<float>(begins.size())))
        return {};
    PlasterBlock block(floor.way, std::move(walls));
    block.fHeight_ = outlines.GetHeight(*foot);
    // An open scan may be that of a ridge, whose edge lies close to the teeth.
    block.fRim_ = floor.fOpening > 0 ? Math::TakeMiddle(begins) : block.fHeight_;
    std::vector<Point> places;
    std::ranges::transform(climbed, std::back_inserter(places), &Wall::place);
    block.cells_.emplace(places, BesideClimbed);
    block.climbed_ = std::move(climbed);
    block.bSomeWalls_ = bSome;
    return block;
}

bool PlasterBlock::Contains(const Point& p, const Vector& outwards) const
{
    // For each millimetre that it is higher.
    constexpr float Uncertain = 0.1f;
    const float fBeyond = toFloor_.Dot(p) - fHeight_;
    if (fBeyond > 0) {
        // A palate may reach far beyond, and end in the floor.
        const Wall& wall = FindWall(p);
        return LooksToFloor(toFloor_, outwards) || wall.outwards.Dot(p - wall.place) > -1;
    }
    if (cells_) {
        constexpr float Parallel = 0.7f;
        bool bFound = false;
        cells_->VisitWithin(p, BesideClimbed, [&](uint32_t i, const Vector&) {
            bFound |= climbed_[i].outwards.Dot(outwards) > Parallel * outwards.Length();
        });
        return bFound;
    }
    // At a corner, the nearest may be another one. Where they lean, it isn't right below.
    constexpr float Around = 3, Aside = 0.4f;
    // Roots are no walls, though round ones look the same way for a bit.
    const float fParallel = fRough_ > LeastRough ? 0.7f : 0.9f;
    const Point seen = Project(p);
    const Wall* pWall = nullptr;
    float fNearest = FLT_MAX;
    outline_.VisitNear(seen, Around - Aside * fBeyond, [&](uint32_t begin, uint32_t end) {
        for (uint32_t k = begin; k < end; ++k) {
            const Wall& wall = walls_[outline_.GetOrder()[k]];
            const Vector way = outline_.GetPoints()[k] - seen;
            const auto fSquare = static_cast<float>(way.Dot(way));
            if (fSquare < fNearest && wall.outwards.Dot(outwards) > fParallel * outwards.Length()) {
                fNearest = fSquare;
                pWall = &wall;
            }
        }
    });
    return pWall && std::abs(pWall->outwards.Dot(p - pWall->place)) < fRough_ * (1 - Uncertain * fBeyond);
}

const PlasterBlock::Wall& PlasterBlock::FindWall(const Point& p) const
{
    return walls_[outline_.FindNearest(Project(p))];
}

float PlasterBlock::GetReach(const Math::Matrix& toFrame, const Vector& toRoots) const
{
    float fReach = -FLT_MAX;
    for (const Wall& wall : walls_) {
        const Point begin = wall.place - toFloor_ * (toFloor_.Dot(wall.place) - fRim_);
        fReach = std::max(fReach, static_cast<float>(toRoots.Dot(begin * toFrame)));
    }
    return fReach;
}

std::vector<uint8_t> PlasterBlock::FindFaces(std::span<const Vertex> vertices, std::span<const Face> faces,
                                             std::span<const uint8_t> onCrowns) const
{
    std::vector<uint8_t> found(faces.size());
    Utils::ForBlocks(faces.size(), 4096, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const Vector outwards = GetOutwards(vertices, faces[f]);
            const auto isInBlock = [&](uint32_t v) { return Contains(vertices[v].ptPosition, outwards); };
            // Where the walls are long triangles, these begin at the gum.
            const auto isBelow = [&](uint32_t v) {
                return toFloor_.Dot(vertices[v].ptPosition) > fHeight_ && isInBlock(v);
            };
            found[f] = !std::ranges::all_of(faces[f].nVertices, [&](uint32_t v) { return onCrowns[v]; }) &&
                       (std::ranges::any_of(faces[f].nVertices, isBelow) ||
                        std::ranges::all_of(faces[f].nVertices, isInBlock));
        }
    });
    // Along a corner, a strip belongs to neither wall.
    std::vector<uint8_t> inBlock(vertices.size());
    for (size_t f = 0; f < faces.size(); ++f) {
        for (const uint32_t v : faces[f].nVertices)
            inBlock[v] |= found[f];
    }
    for (size_t f = 0; f < faces.size(); ++f) {
        found[f] |=
            std::ranges::all_of(faces[f].nVertices, [&](uint32_t v) { return inBlock[v] && !onCrowns[v]; });
    }
    // All of it hangs together with the walls: a flat bit of a tooth doesn't, nor gum that is as deep. And
    // what is left hangs together with the jaw, unlike the bottom of a groove below the walls.
    const auto isCertain = [&](const Face& face, bool bBlock) {
        const Point& p = vertices[face.nVertices[0]].ptPosition;
        if (toFloor_.Dot(p) <= fHeight_)
            return !bBlock;
        const Wall& wall = FindWall(p);
        return bBlock && wall.outwards.Dot(p - wall.place) > -1;
    };
    for (const bool bBlock : {true, false}) {
        std::vector<uint32_t> numbers;
        std::vector<Face> same;
        for (uint32_t f = 0; f < faces.size(); ++f) {
            if (found[f] == bBlock) {
                numbers.push_back(f);
                same.push_back(faces[f]);
            }
        }
        const std::vector<uint32_t> parts = NumberParts(same, static_cast<uint32_t>(vertices.size()));
        std::vector<uint8_t> isRight(same.size());
        for (size_t i = 0; i < same.size(); ++i)
            isRight[parts[i]] = isRight[parts[i]] || isCertain(same[i], bBlock);
        for (size_t i = 0; i < same.size(); ++i)
            found[numbers[i]] = isRight[parts[i]] == bBlock;
    }
    return found;
}

} // namespace Kiru::Geometry
