/*
 * Measures how far the gum of a scan reaches in a direction, and how much of that gum a model's
 * surface lacks. Reaches come from surface samples ranked by their place along the direction; a
 * share of the area may be given up at the far end, so that rags don't decide. Samples in walls or
 * outside the scan's box are left out throughout. The comparison with a model instead gathers
 * outer and level gum, seeks the model's surface close to each sample and adds up the area of
 * those without any.
 */
#include "kiru/surface/gumends.h"

#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/lastlook.h"
#include "kiru/surface/meshbox.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <functional>
#include <numbers>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// Of a jaw seen from above, which directions from its middle have teeth.
class ArchSectors
{
public:
    ArchSectors(const Point& middle, std::span<const Cusp> cusps) : middle_(middle)
    {
        for (const Cusp& cusp : cusps) {
            const int nSector = GetSector(cusp.place);
            // The sectors on both sides count too. Count is added so that the remainder is never
            // taken of a negative number: sector 0 marks 71, 0 and 1.
            for (int i = nSector + Count - 1; i <= nSector + Count + 1; ++i)
                hasTooth_[i % Count] = true;
        }
    }

    bool HasTooth(const Point& place) const { return hasTooth_[GetSector(place)]; }

private:
    /// Of a usual arch, each is half as wide as a small tooth.
    static constexpr int Count = 72;

    int GetSector(const Point& place) const
    {
        const float fTurn = std::atan2(place.y - middle_.y, place.x - middle_.x) / std::numbers::pi_v<float>;
        // A quarter turn gives (0.5 + 1) / 2 * 72 = 54. Exactly half a turn gives 72, one past the
        // last sector, hence the clamp.
        return std::clamp(static_cast<int>((fTurn + 1) / 2 * Count), 0, Count - 1);
    }

    const Point middle_;
    std::array<bool, Count> hasTooth_{};
};

/// What has no more than this share of the jaw's surface beyond it. The reach is nothing for what doesn't
/// count.
template <typename GetReach>
std::optional<float> FindEnd(const Relief& relief, float fRaggedShare, const GetReach& getReach)
{
    std::vector<std::pair<float, float>> reaches;
    float fArea = 0;
    for (size_t i = 0; i < relief.samples.places.size(); ++i) {
        const float fOfSample = relief.samples.areas[i];
        if (relief.bends[i].bInWall || !relief.box.Contains(relief.samples.places[i]))
            continue;
        // Taken before the reach is asked for, so the share is of the whole jaw and not only of
        // the samples that count.
        fArea += fRaggedShare * fOfSample;
        if (const std::optional<float> reach = getReach(i))
            reaches.emplace_back(*reach, fOfSample);
    }
    std::ranges::sort(reaches, std::greater());
    // From the farthest inwards, until the allowed area is used up. With 20 allowed and samples of
    // 8 each, 12 and 4 remain, then -4: the third one's reach is the end. A share of 0 gives the
    // very farthest.
    for (const auto& [fReach, fOfSample] : reaches) {
        fArea -= fOfSample;
        if (fArea <= 0)
            return fReach;
    }
    // No sample counted, or together they cover less than the allowed share.
    return {};
}

/// Cheek and lip look inwards.
bool LooksOutwards(const Vector& fromMiddle, const Vector& normal)
{
    constexpr float LeastOutwards = 0.3f;
    // Within about 73 degrees of the way out. Multiplying by the lengths instead of dividing
    // spares unit vectors and a division by zero.
    return fromMiddle.Dot(normal) >= LeastOutwards * fromMiddle.Length() * normal.Length();
}

} // namespace

std::optional<float> FindBackOfGum(const Relief& relief, const Math::Matrix& toFrame)
{
    constexpr float RaggedShare = 0.005f;
    return FindEnd(relief, RaggedShare,
                   [&](size_t i) -> std::optional<float> { return (relief.samples.places[i] * toFrame).y; });
}

GumReach FindGumReach(const Relief& relief, const Math::Matrix& toFrame, const Vector& toRoots)
{
    constexpr float RaggedShare = 0.02f, LeftShare = 0.05f;
    const Point origin = Point() * toFrame, middle = relief.box.GetCenter() * toFrame;
    std::vector<Cusp> cusps = relief.cusps;
    for (Cusp& cusp : cusps)
        cusp.place = cusp.place * toFrame;
    const ArchSectors sectors(middle, FindBitingCusps(cusps, toRoots));
    const SurfaceSamples& samples = relief.samples;
    const auto getReach = [&](size_t i) -> std::optional<float> {
        const Point place = samples.places[i] * toFrame;
        // The matrix moves a normal like a place; taking off the moved origin leaves only its
        // turn.
        const Vector normal = samples.normals[i] * toFrame - origin;
        const Vector way(place.x - middle.x, place.y - middle.y, 0);
        if (!LooksOutwards(way, normal))
            return {};
        // Measured in the frame, so toRoots has to be given in the frame too.
        return toRoots.Dot(place);
    };
    return {FindEnd(relief, 0, getReach), FindEnd(relief, LeftShare, getReach),
            FindEnd(relief, RaggedShare, [&](size_t i) {
                return sectors.HasTooth(samples.places[i] * toFrame) ? std::nullopt : getReach(i);
            })};
}

LostGum FindLostGum(const Relief& scan, bool bUpper, std::span<const Vertex> vertices,
                    std::span<const Face> faces)
{
    // In millimetres. What was smoothed has moved.
    constexpr float OnCrown = 0.7f, Moved = 0.5f;
    // Towards the other jaw. On the outside only rags are so level.
    constexpr float LeastLevel = 0.7f;
    const std::vector<Cusp> crowns = GetCrowns(GetScanRecord(scan, bUpper));
    const SurfaceSamples& samples = scan.samples;
    const std::vector<uint8_t> onCrowns = FindPlacesNear(samples.places, crowns, OnCrown);
    const Point middle = scan.box.GetCenter();
    const float fBack = GetBox(vertices, faces).ptMax.y - Moved;
    std::vector<ScanPlace> outside, level;
    for (size_t i = 0; i < samples.places.size(); ++i) {
        const Point& place = samples.places[i];
        const Vector& normal = samples.normals[i];
        if (onCrowns[i] || scan.bends[i].bInWall || !scan.box.Contains(place))
            continue;
        if (LooksOutwards({place.x - middle.x, place.y - middle.y, 0}, normal))
            outside.push_back({place, samples.areas[i]});
        // The normal is compared with the sample's area, which makes 0.7 a cosine only as long as
        // normals have the length of their areas.
        if (place.y < fBack && (bUpper ? -normal.z : normal.z) > LeastLevel * samples.areas[i])
            level.push_back({place, samples.areas[i]});
    }
    const Mesh::SurfaceDistance surface(vertices, faces);
    const auto findLost = [&surface](const std::vector<ScanPlace>& places) {
        // Bytes, not bool: the blocks write at the same time, and packed bits would share memory.
        std::vector<uint8_t> isFound(places.size());
        Utils::ForBlocks(places.size(), 256, [&](size_t begin, size_t end) {
            for (size_t k = begin; k < end; ++k)
                isFound[k] = surface.Find(places[k].place, Moved).nFace >= 0;
        });
        return DropMarked(places, isFound);
    };
    const auto getArea = [](const std::vector<ScanPlace>& places) {
        float fArea = 0;
        for (const ScanPlace& place : places)
            fArea += place.fArea;
        return fArea;
    };
    const float fOutside = getArea(outside);
    // Without any outer gum the share is 0, not a division by zero. With 30 of 400 square
    // millimetres lost it is 0.075.
    return {fOutside > 0 ? getArea(findLost(outside)) / fOutside : 0, FindWorst(findLost(level)).fArea};
}

} // namespace Kiru::Geometry
