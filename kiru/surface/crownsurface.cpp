#include "kiru/surface/crownsurface.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/utils/parallel.h"

#include <queue>

#include <algorithm>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Math::Vector;

enum Kind : uint8_t { Unknown, OnCusp, OnGum };

/// What nobody needs to look at: the cusps, and all that is too far from them for a crown, or where the scan
/// ends.
std::vector<Kind> FindStarts(const Relief& relief, std::span<const Cusp> cusps, const Vector& toRoots)
{
    // In millimetres.
    constexpr float AtCusp = 0.5f;
    constexpr float AboveCusp = 3, BesideCusp = 6;
    const SurfaceSamples& samples = relief.samples;
    std::vector<Math::Point> tips;
    for (const Cusp& cusp : cusps)
        tips.push_back(cusp.place);
    const Mesh::VertexCells cells(tips, AboveCusp);
    std::vector<Kind> kinds(samples.places.size());
    Utils::ForBlocks(kinds.size(), 1024, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            bool bAtCusp = false, bNear = false;
            cells.VisitNear(samples.places[i], std::hypot(LongestCrown, BesideCusp),
                            [&](uint32_t from, uint32_t to) {
                                for (; !bAtCusp && from < to; ++from) {
                                    const Vector way = samples.places[i] - cells.GetPoints()[from];
                                    const float fBelow = toRoots.Dot(way), fSquare = way.Dot(way);
                                    bAtCusp = fSquare < AtCusp * AtCusp;
                                    bNear |= fBelow > -AboveCusp && fBelow < LongestCrown &&
                                             fSquare - fBelow * fBelow < BesideCusp * BesideCusp;
                                }
                            });
            if (bAtCusp)
                kinds[i] = OnCusp;
            else if (!bNear || relief.bends[i].bAtBorder)
                kinds[i] = OnGum;
        }
    });
    return kinds;
}

} // namespace

std::vector<uint8_t> FindSamplesOfCrowns(const Relief& relief, std::span<const Cusp> cusps,
                                         const Vector& toRoots)
{
    // In millimetres, from one sample to the next.
    constexpr float Step = 1.1f;
    constexpr float LeastGroove = 0.03f, LengthOfGrooves = 30;
    const SurfaceSamples& samples = relief.samples;
    std::vector<Kind> kinds = FindStarts(relief, cusps, toRoots);
    struct Visit {
        float fLength;
        uint32_t nSample;
        Kind kind;
        bool operator>(const Visit& other) const { return fLength > other.fLength; }
    };
    std::priority_queue<Visit, std::vector<Visit>, std::greater<>> visits;
    const Mesh::VertexCells cells(samples.places, Step);
    // Most of them have only others of their kind around.
    std::vector<uint8_t> isAtUnknown(kinds.size());
    Utils::ForBlocks(kinds.size(), 1024, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            if (kinds[i] == Unknown)
                continue;
            cells.VisitNear(samples.places[i], Step, [&](uint32_t from, uint32_t to) {
                for (; !isAtUnknown[i] && from < to; ++from)
                    isAtUnknown[i] = kinds[cells.GetOrder()[from]] == Unknown;
            });
        }
    });
    std::vector<float> lengths(kinds.size(), FLT_MAX);
    for (uint32_t i = 0; i < kinds.size(); ++i) {
        if (kinds[i] != Unknown)
            lengths[i] = 0;
        if (isAtUnknown[i])
            visits.push({0, i, kinds[i]});
    }
    const auto getGroove = [&](uint32_t i) {
        return std::max(0.0f, -relief.bends[i].fSharpness - LeastGroove);
    };
    while (!visits.empty()) {
        const auto [fLength, i, kind] = visits.top();
        visits.pop();
        if (fLength > lengths[i])
            continue;
        kinds[i] = kind;
        cells.VisitNear(samples.places[i], Step, [&](uint32_t from, uint32_t to) {
            for (; from < to; ++from) {
                const uint32_t j = cells.GetOrder()[from];
                const float fWay = cells.GetPoints()[from].Distance(samples.places[i]);
                // The neighbour's side across a narrow gap isn't reached there.
                if (fWay > Step || samples.normals[i].Dot(samples.normals[j]) < 0)
                    continue;
                const float fTo = fLength + fWay * (1 + LengthOfGrooves * (getGroove(i) + getGroove(j)) / 2);
                if (fTo < lengths[j])
                    visits.push({lengths[j] = fTo, j, kind});
            }
        });
    }
    std::vector<uint8_t> onCrowns(kinds.size());
    std::ranges::transform(kinds, onCrowns.begin(), [](Kind kind) { return kind == OnCusp; });
    return onCrowns;
}

} // namespace Kiru::Geometry
