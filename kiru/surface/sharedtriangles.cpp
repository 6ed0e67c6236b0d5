#include "kiru/surface/sharedtriangles.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <atomic>
#include <cmath>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// In millimetres. Files round, and so does a turn.
constexpr float Rounded = 2e-4f;

/// The lengths of its sides in their order, from the longest on.
using Shape = std::array<float, 3>;

Shape GetShape(std::span<const Vertex> vertices, const Face& face)
{
    const auto& [a, b, c] = face.nVertices;
    const Math::Point &p = vertices[a].ptPosition, &q = vertices[b].ptPosition, &r = vertices[c].ptPosition;
    Shape shape{static_cast<float>(p.Distance(q)), static_cast<float>(q.Distance(r)),
                static_cast<float>(r.Distance(p))};
    std::ranges::rotate(shape, std::ranges::max_element(shape));
    return shape;
}

bool AreSame(const Shape& a, const Shape& b)
{
    return std::ranges::equal(a, b, [](float x, float y) { return std::abs(x - y) < Rounded; });
}

} // namespace

bool ShareTriangles(std::span<const Vertex> vertices, std::span<const Face> faces,
                    std::span<const Vertex> otherVertices, std::span<const Face> otherFaces)
{
    // Of all samples. What was closed, cut or filled since has other triangles; two scans of one patient
    // share none.
    constexpr int OneOf = 5;
    constexpr size_t MostSamples = 200;
    const size_t nSamples = std::min(MostSamples, faces.size());
    std::vector<Shape> samples;
    for (size_t i = 0; i < nSamples; ++i)
        samples.push_back(GetShape(vertices, faces[i * faces.size() / nSamples]));
    std::ranges::sort(samples);
    // Those of a regular grid tell nothing.
    samples.erase(std::unique(samples.begin(), samples.end(), AreSame), samples.end());
    if (2 * samples.size() <= nSamples)
        return false;

    // A fine scan has many triangles that are alike by chance, as has one of which a file rounds all places.
    // So it has as many mirror images of the samples.
    struct Wanted {
        Shape shape;
        bool bSeen;
        uint32_t nTimes;
    };
    std::vector<Wanted> wanted;
    for (const Shape& shape : samples) {
        wanted.push_back({shape, true, 0});
        wanted.push_back({{shape[0], shape[2], shape[1]}, false, 0});
    }
    std::ranges::sort(wanted, {}, &Wanted::shape);

    // Most others are ruled out by their longest side.
    constexpr size_t Lengths = 1 << 14;
    const auto getPlace = [](float fLength) {
        return static_cast<size_t>(std::min(fLength, 1e3f) / Rounded) % Lengths;
    };
    std::vector<uint8_t> known(Lengths);
    for (const auto& [shape, bSeen, nTimes] : wanted) {
        for (const float fOff : {-Rounded, 0.0f, Rounded})
            known[getPlace(std::max(shape[0] + fOff, 0.0f))] = true;
    }
    constexpr size_t BlockSize = 16384;
    Utils::ForBlocks(otherFaces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (const Face& face : otherFaces.subspan(begin, end - begin)) {
            const Shape shape = GetShape(otherVertices, face);
            if (!known[getPlace(shape[0])])
                continue;
            auto same = std::ranges::lower_bound(wanted, shape[0] - Rounded, {},
                                                 [](const Wanted& one) { return one.shape[0]; });
            for (; same != wanted.end() && same->shape[0] < shape[0] + Rounded; ++same) {
                if (AreSame(same->shape, shape))
                    std::atomic_ref(same->nTimes).fetch_add(1, std::memory_order_relaxed);
            }
        }
    });
    // The flat back of a tray, say, has many that are alike, and so has any other that was made as it.
    constexpr uint32_t MostOfOneShape = 3;
    int nShared = 0;
    for (const auto& [shape, bSeen, nTimes] : wanted) {
        if (nTimes > 0 && nTimes <= MostOfOneShape)
            nShared += bSeen ? 1 : -1;
    }
    return OneOf * nShared > static_cast<int>(nSamples);
}

} // namespace Kiru::Geometry
