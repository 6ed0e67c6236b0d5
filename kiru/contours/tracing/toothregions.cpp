#include "kiru/contours/tracing/toothregions.h"

#include "kiru/contours/tracing/pathsearch.h"
#include "kiru/contours/tracing/refinement.h"
#include "kiru/mesh/simpleloops.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <functional>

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

/// Those under the bracket points on the biting surface.
std::vector<uint32_t> FindCrownFaces(const JawSurface& jaw, const ToothPoints& tooth)
{
    std::vector<uint32_t> faces;
    for (size_t i = 1; i + 1 < tooth.bracket.size(); ++i)
        faces.push_back(jaw.FindNearestFace(tooth.bracket[i], 1));
    return faces;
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
    return second.Run();
}

std::vector<Region> SelectToothRegions(const JawSurface& jaw, std::span<const OutlinedTooth> teeth)
{
    std::vector<Region> regions(teeth.size());
    Utils::ForBlocks(teeth.size(), 1,
                     [&](size_t i, size_t) { regions[i] = SelectFacesAboveContour(jaw, teeth, i); });

    std::vector<PointD> centres;
    for (const OutlinedTooth& tooth : teeth)
        centres.push_back(tooth.points.GetCentre(tooth.contour));
    constexpr uint8_t Nobody = 0xFF;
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
    for (size_t i = 0; i < regions.size(); ++i)
        std::erase_if(regions[i], [&](uint32_t f) { return owners[f] != i; });
    return regions;
}

} // namespace Kiru::Contours
