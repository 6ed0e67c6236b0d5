#include "kiru/contours/tracing/toothregions.h"

#include "kiru/contours/tracing/pathsearch.h"
#include "kiru/contours/tracing/refinement.h"
#include "kiru/mesh/simpleloops.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <functional>
#include <map>

namespace Kiru::Contours
{

namespace
{

/// In square millimetres. The largest molars have 260, and a region may run over to a neighbour at first.
constexpr double LargestCrown = 800;

using Path = std::vector<uint32_t>;

/// The closed way along the edges through the points of a contour.
Path FindPathThroughPoints(const JawSurface& jaw, const Chain& contour)
{
    Path controls;
    for (Math::GeometryObjectPoint point : contour) {
        if (FindFaceAgain(jaw, point))
            controls.push_back(jaw.GetNearestCorner(point.nFaceIndex, point.ptPosition));
    }
    GeometryObjectHelperData search(jaw);
    Path path;
    for (size_t i = 0; i < controls.size(); ++i) {
        const uint32_t nFrom = path.empty() ? controls[0] : path.back();
        const uint32_t nTo = controls[(i + 1) % controls.size()];
        const PointD a = jaw.GetPosition(nFrom), b = jaw.GetPosition(nTo);
        // Close to the two at first: a point that was dragged out of the groove is meant to be there.
        bool bFound = false;
        for (double fRoom = 0.25; !bFound && fRoom < 20; fRoom *= 2) {
            search.ClearShortestPathVertexDat({(a + b) * 0.5, a.Distance(b) / 2 + fRoom});
            bFound = search.FindPath(path, nFrom, nTo);
        }
        if (!bFound && i + 1 == controls.size())
            return {};
    }
    return path;
}

template <typename Loop, typename GetPosition>
double GetLoopArea(const Loop& loop, const GetPosition& getPosition)
{
    VectorD sum;
    for (size_t i = 2; i < loop.size(); ++i)
        sum += GetAreaNormal({getPosition(loop[0]), getPosition(loop[i - 1]), getPosition(loop[i])});
    return sum.Length() / 2;
}

double GetEnclosedArea(const JawSurface& jaw, std::span<const uint32_t> loop)
{
    return GetLoopArea(loop, [&jaw](uint32_t v) { return jaw.GetPosition(v); });
}

/// The path without its spurs and curls. Nothing is left of a figure of eight.
Path GetMainLoop(const JawSurface& jaw, const Path& path)
{
    constexpr double LargestCurl = 0.25;
    Path main;
    double fMain = 0, fSecond = 0;
    const auto consider = [&](std::span<const uint32_t> loop) {
        const double fArea = GetEnclosedArea(jaw, loop);
        fSecond = std::max(fSecond, std::min(fMain, fArea));
        if (fArea > fMain) {
            fMain = fArea;
            main.assign(loop.begin(), loop.end());
        }
    };
    consider(Mesh::CutOffLoops(path, consider));
    return fSecond > LargestCurl * fMain ? Path() : main;
}

/// Not so a line that comes back the way it went, nor a figure of eight, whose halves cancel each other
/// whichever way the grooves have led the path. The area is what that path encloses.
bool IsAround(const Chain& contour, double fArea)
{
    // The narrowest teeth have four times as much for their outline.
    constexpr double LeastRoundness = 1.0 / 300;
    double fLength = 0;
    for (size_t i = 0; i < contour.size(); ++i)
        fLength += contour[i].ptPosition.Distance(contour[(i + 1) % contour.size()].ptPosition);
    return fArea > LeastRoundness * fLength * fLength &&
           GetLoopArea(contour, std::mem_fn(&Math::GeometryObjectPoint::ptPosition)) > fArea / 3;
}

/// The tooth grows from one side of the path and a band from the other, a ring each in turn. Where the path
/// runs under a contact point the two meet there, and the band keeps the tooth off its neighbour.
class Flood
{
public:
    enum Side : uint8_t { Free, Tooth, Band };

    Flood(const JawSurface& jaw, const Path& path) : jaw_(jaw), sides_(jaw.GetFaceCount(), Free)
    {
        for (size_t i = 0; i < path.size(); ++i) {
            const uint32_t a = path[i], b = path[(i + 1) % path.size()];
            Take(jaw.FindFaceByEdge(a, b), Tooth);
            Take(jaw.FindFaceByEdge(b, a), Band);
        }
        nAtPath_ = faces_[Tooth].size();
    }

    void Take(uint32_t f, Side side)
    {
        if (f == NoIndex || sides_[f] != Free)
            return;
        sides_[f] = side;
        faces_[side].push_back(f);
        if (side != Tooth)
            return;
        fArea_ += GetArea(jaw_.GetTriangle(f));
        fBorder_ += jaw_.GetBorderOf(f);
    }

    /// Empty when the tooth runs over the jaw. What is left of a small scan may be no larger than a crown,
    /// but has most of its border.
    Region Run()
    {
        while (nGrown_[Tooth] < faces_[Tooth].size()) {
            GrowRing(Band);
            GrowRing(Tooth);
            if (fArea_ > LargestCrown)
                return {};
        }
        if (fBorder_ > jaw_.GetBorder() / 2)
            return {};
        Region region = faces_[Tooth];
        std::sort(region.begin(), region.end());
        return region;
    }

    bool HasMetBand() const
    {
        return std::ranges::any_of(std::span(faces_[Tooth]).subspan(nAtPath_), [this](uint32_t f) {
            return std::ranges::any_of(jaw_.GetFaceNeighbours(f),
                                       [this](uint32_t g) { return g != NoIndex && sides_[g] == Band; });
        });
    }

private:
    void GrowRing(Side side)
    {
        for (const size_t nEnd = faces_[side].size(); nGrown_[side] < nEnd; ++nGrown_[side]) {
            for (uint32_t f : jaw_.GetFaceNeighbours(faces_[side][nGrown_[side]]))
                Take(f, side);
        }
    }

    const JawSurface& jaw_;
    std::vector<Side> sides_;
    std::array<std::vector<uint32_t>, 3> faces_;
    std::array<size_t, 3> nGrown_{};
    size_t nAtPath_ = 0;
    /// Of the tooth, its surface and how much of it is border of the scan.
    double fArea_ = 0;
    double fBorder_ = 0;
};

/// Where a slit in the base begins at the gum line, the tooth may run along it to the back of the jaw. But a
/// crown widens from its gum line by less than half a right angle.
void DropBesideCrown(const JawSurface& jaw, const Path& path, Region& region)
{
    // In millimetres.
    constexpr double Uneven = 2;
    const PointD first = jaw.GetPosition(path.front());
    VectorD sum, normals;
    for (size_t i = 0; i < path.size(); ++i) {
        const PointD a = jaw.GetPosition(path[i]), b = jaw.GetPosition(path[(i + 1) % path.size()]);
        sum += a - first;
        normals += GetAreaNormal({first, a, b});
    }
    const PointD centre = first + sum / static_cast<double>(path.size());
    const VectorD toTip = Math::GetUnit(normals);
    const auto getAway = [&](const PointD& p) {
        const VectorD way = p - centre;
        return (way - toTip * way.Dot(toTip)).Length();
    };
    double fWidest = 0;
    for (const uint32_t v : path)
        fWidest = std::max(fWidest, getAway(jaw.GetPosition(v)));
    std::erase_if(region, [&](uint32_t f) {
        const PointD p = jaw.GetTriangle(f)[0];
        return getAway(p) > fWidest + Uneven + std::max(0.0, toTip.Dot(p - centre));
    });
}

/// Those under the bracket points on the biting surface.
std::vector<uint32_t> FindCrownFaces(const JawSurface& jaw, const ToothPoints& tooth)
{
    std::vector<uint32_t> faces;
    for (size_t i = 1; i + 1 < tooth.bracket.size(); ++i)
        faces.push_back(jaw.FindNearestFace(tooth.bracket[i], 1));
    return faces;
}

constexpr uint8_t Nobody = 0xFF;

/// Where contours touch or cross, pieces of crowns are left between them, or lie beyond a neighbour. Each
/// goes to what it hangs together with along the longest line.
void ShareIslands(const JawSurface& jaw, std::vector<uint8_t>& owners)
{
    // In millimetres. Gum that ends with the scan is no island.
    constexpr double ShortestBorder = 3;
    struct Part {
        uint8_t nOwner = Nobody;
        size_t nFaces = 0;
        double fBorder = 0;
        /// How long it lies beside each owner.
        std::map<uint8_t, double> beside;
    };
    Utils::DisjointSets sets(owners.size());
    for (uint32_t f = 0; f < owners.size(); ++f) {
        for (const uint32_t g : jaw.GetFaceNeighbours(f)) {
            if (g < f && owners[g] == owners[f])
                sets.Join(f, g);
        }
    }
    std::vector<Part> parts;
    std::vector<size_t> numbers(owners.size());
    for (uint32_t f = 0; f < owners.size(); ++f) {
        const uint32_t nFirst = sets.Find(f);
        if (nFirst == f)
            parts.emplace_back().nOwner = owners[f];
        numbers[f] = nFirst == f ? parts.size() - 1 : numbers[nFirst];
        Part& part = parts[numbers[f]];
        ++part.nFaces;
        for (size_t i = 0; i < 3; ++i) {
            const uint32_t g = jaw.GetFaceNeighbours(f)[i];
            if (g != NoIndex && owners[g] == owners[f])
                continue;
            const Triangle triangle = jaw.GetTriangle(f);
            (g == NoIndex ? part.fBorder : part.beside[owners[g]]) +=
                triangle[i].Distance(triangle[(i + 1) % 3]);
        }
    }
    std::map<uint8_t, size_t> largest;
    for (const Part& part : parts)
        largest[part.nOwner] = std::max(largest[part.nOwner], part.nFaces);
    for (Part& part : parts) {
        if (!part.beside.empty() && part.nFaces < largest[part.nOwner] &&
            (part.nOwner != Nobody || part.fBorder < ShortestBorder))
            part.nOwner =
                std::ranges::max_element(part.beside, {}, [](const auto& p) { return p.second; })->first;
    }
    for (uint32_t f = 0; f < owners.size(); ++f)
        owners[f] = parts[numbers[f]].nOwner;
}

} // namespace

Region SelectFacesAboveContour(const JawSurface& jaw, std::span<const OutlinedTooth> teeth, size_t nTooth)
{
    if (teeth[nTooth].contour.size() < FewestContourPoints)
        return {};
    const Path path = GetMainLoop(jaw, FindPathThroughPoints(jaw, teeth[nTooth].contour));
    if (!IsAround(teeth[nTooth].contour, GetEnclosedArea(jaw, path)))
        return {};
    Flood first(jaw, path);
    Region region = first.Run();
    if (region.empty() || !first.HasMetBand())
        return region;

    // Only now may the crowns help: from the start they would also hem in a contour that runs the wrong way.
    Flood second(jaw, path);
    for (size_t i = 0; i < teeth.size(); ++i) {
        for (uint32_t f : FindCrownFaces(jaw, teeth[i].points)) {
            if (i != nTooth)
                second.Take(f, Flood::Band);
            else if (std::ranges::binary_search(region, f))
                second.Take(f, Flood::Tooth);
        }
    }
    region = second.Run();
    DropBesideCrown(jaw, path, region);
    return region;
}

std::vector<Region> SelectToothRegions(const JawSurface& jaw, std::span<const OutlinedTooth> teeth)
{
    std::vector<Region> regions(teeth.size());
    Utils::ForBlocks(teeth.size(), 1,
                     [&](size_t i, size_t) { regions[i] = SelectFacesAboveContour(jaw, teeth, i); });

    std::vector<PointD> centres;
    for (const OutlinedTooth& tooth : teeth)
        centres.push_back(tooth.points.GetCentre(tooth.contour));
    std::vector<uint8_t> owners(jaw.GetFaceCount(), Nobody);
    for (size_t i = 0; i < regions.size(); ++i) {
        for (uint32_t f : regions[i]) {
            const auto getDistance = [&](size_t nTooth) {
                return centres[nTooth].Distance(jaw.GetTriangle(f)[0]);
            };
            if (owners[f] == Nobody || getDistance(i) < getDistance(owners[f]))
                owners[f] = static_cast<uint8_t>(i);
        }
    }
    ShareIslands(jaw, owners);
    for (Region& region : regions)
        region.clear();
    for (uint32_t f = 0; f < owners.size(); ++f) {
        if (owners[f] != Nobody)
            regions[owners[f]].push_back(f);
    }
    return regions;
}

} // namespace Kiru::Contours
