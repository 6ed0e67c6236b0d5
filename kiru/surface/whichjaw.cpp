#include "kiru/surface/whichjaw.h"

#include "kiru/math/boundingbox.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/linearequations.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// With the cusps up and the front at -y, whichever jaw it is.
struct Frame {
    Vector x;
    Vector y;
    Vector z;

    Point Lay(const Vector& way) const { return {x.Dot(way), y.Dot(way), z.Dot(way)}; }
};

/// The surface within the arch covers all of it, and falls away to the back. Plaster in the place of the
/// tongue doesn't fall.
bool HasPalate(const Frame& frame, const Math::BoundingBox& row, float fBite,
               std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres. What lies deeper is the floor of a model.
    constexpr float BehindFront = 12, Spacing = 1.5f, DeepestPalate = 24, LeastFall = 2;
    constexpr float Whole = 0.95f;
    constexpr int Across = 8, Along = 16;
    const ColumnGrid grid{(row.ptMin.x + row.ptMax.x - (Across - 1) * Spacing) / 2, row.ptMin.y + BehindFront,
                          Spacing, Across, Along};
    std::array<float, Across * Along> depths;
    depths.fill(FLT_MAX);
    const auto getCorner = [&](int v) { return frame.Lay(vertices[v].ptPosition); };
    for (const Face& face : faces) {
        const auto& [a, b, c] = face.nVertices;
        grid.VisitCrossings(getCorner(a), getCorner(b), getCorner(c),
                            [&](int i, int j, float z, bool bBegins) {
                                float& fDepth = depths[i * Along + j];
                                if (!bBegins && fBite - z < DeepestPalate)
                                    fDepth = std::min(fDepth, fBite - z);
                            });
    }
    if (static_cast<float>(std::ranges::count(depths, FLT_MAX)) > (1 - Whole) * depths.size())
        return false;
    // Right behind the front teeth, either jaw falls away.
    constexpr int First = 3;
    double n = 0, fRows = 0, fSquares = 0, fDepths = 0, fProducts = 0;
    for (int i = 0; i < Across; ++i) {
        for (int j = First; j < Along; ++j) {
            if (const float fDepth = depths[i * Along + j]; fDepth < FLT_MAX) {
                n += 1;
                fRows += j;
                fSquares += j * j;
                fDepths += fDepth;
                fProducts += j * fDepth;
            }
        }
    }
    const double fPerRow = (n * fProducts - fRows * fDepths) / (n * fSquares - fRows * fRows);
    return fPerRow * (Along - 1 - First) > LeastFall;
}

/// In millimetres, how much farther the cusps at both ends of a row stand out than those between them.
std::optional<float> FindHollow(std::span<const Point> cusps, float yFront)
{
    constexpr float HalfRow = 18;
    std::array<std::array<double, 4>, 3> rows{};
    for (const Point& cusp : cusps) {
        const double t = (cusp.y - yFront) / HalfRow - 1;
        const std::array<double, 4> row{1, t, t * t, cusp.z};
        for (size_t i = 0; i < rows.size(); ++i) {
            for (size_t k = 0; k < row.size(); ++k)
                rows[i][k] += row[i] * row[k];
        }
    }
    const auto curve = Solve(rows);
    return curve ? std::optional(static_cast<float>((*curve)[2])) : std::nullopt;
}

/// How far the surfaces of the side teeth look to the cheek, and not to the tongue: a tangent.
float GetLeanToCheek(const Relief& relief, const Frame& frame, std::span<const Cusp> row, float xMiddle,
                     float ySides)
{
    const std::vector<uint8_t> isCrown = FindPlacesNear(relief.samples.places, row, AroundCusp);
    double fAside = 0, fUp = FLT_MIN;
    for (size_t i = 0; i < isCrown.size(); ++i) {
        const Point place = frame.Lay(relief.samples.places[i]);
        if (!isCrown[i] || place.y < ySides)
            continue;
        const Point outwards = frame.Lay(relief.samples.normals[i]);
        fAside += place.x > xMiddle ? outwards.x : -outwards.x;
        fUp += outwards.z;
    }
    return static_cast<float>(fAside / fUp);
}

std::optional<float> MakeUpperSigns(const Relief& relief, std::span<const Vertex> vertices,
                                    std::span<const Face> faces)
{
    const std::optional<JawStance>& stance = FindStance(relief);
    if (!stance || !stance->IsOfWholeArch() || !stance->IsFrontCertain())
        return {};
    const Vector y = -Math::GetUnit(stance->toFront);
    const Frame frame{y.Cross(stance->toCusps), y, stance->toCusps};
    const std::vector<Cusp> row =
        FindBitingCusps(DropOtherJaw(relief.cusps, stance->toCusps), -stance->toCusps);
    if (row.empty())
        return {};
    std::vector<Point> cusps;
    Math::BoundingBox box;
    box.Set(frame.Lay(row.front().place));
    float fBite = 0;
    for (const Cusp& cusp : row) {
        cusps.push_back(frame.Lay(cusp.place));
        box.Extend(cusps.back());
        fBite += cusps.back().z / static_cast<float>(row.size());
    }
    // In millimetres. The shorter a row, the less it tells.
    constexpr float NarrowestArch = 40, ShortestArch = 32, LongArch = 42, BehindFront = 15;
    const float fTold =
        std::min((box.ptMax.y - box.ptMin.y - ShortestArch) / (LongArch - ShortestArch), 1.0f);
    if (!(box.ptMax.x - box.ptMin.x >= NarrowestArch) || !(fTold > 0))
        return {};
    const std::optional<float> hollow = FindHollow(cusps, box.ptMin.y);
    if (!hollow)
        return {};
    // As well as each of them tells the jaws apart.
    constexpr float OfLean = 5, OfPalate = 2;
    const float fLean =
        GetLeanToCheek(relief, frame, row, (box.ptMin.x + box.ptMax.x) / 2, box.ptMin.y + BehindFront);
    return fTold *
           (fLean * OfLean - *hollow + (HasPalate(frame, box, fBite, vertices, faces) ? OfPalate : 0));
}

} // namespace

const std::optional<float>& FindUpperSigns(const Relief& relief, std::span<const Vertex> vertices,
                                           std::span<const Face> faces)
{
    return relief.upperSigns.Get([&] { return MakeUpperSigns(relief, vertices, faces); });
}

} // namespace Kiru::Geometry
