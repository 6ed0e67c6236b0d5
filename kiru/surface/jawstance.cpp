#include "kiru/surface/jawstance.h"

#include "kiru/surface/archfront.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/linearequations.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// The biting plane.
struct Plane {
    /// How it rises along x and y.
    std::array<double, 2> slopes;
    /// In millimetres, the mean distance of the cusps from a line through the row.
    double fWidth;
};

/// Nothing for a straight row.
std::optional<Plane> FindPlane(std::span<const Point> cusps)
{
    std::array<std::array<double, 4>, 3> rows{};
    for (const Point& cusp : cusps) {
        const std::array<double, 4> row{cusp.x, cusp.y, 1, cusp.z};
        for (size_t i = 0; i < rows.size(); ++i) {
            for (size_t k = 0; k < row.size(); ++k)
                rows[i][k] += row[i] * row[k];
        }
    }
    const double n = rows[2][2];
    if (!(n > 0))
        return {};
    const double x = rows[0][2] / n, y = rows[1][2] / n;
    const double xx = rows[0][0] / n - x * x, xy = rows[0][1] / n - x * y, yy = rows[1][1] / n - y * y;
    const double fNarrow = (xx + yy) / 2 - std::hypot((xx - yy) / 2, xy);
    const auto plane = Solve(rows);
    if (!plane || !(fNarrow > 0))
        return {};
    return Plane{{(*plane)[0], (*plane)[1]}, std::sqrt(fNarrow)};
}

/// Their surface in square millimetres.
float MeasureCusps(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    float fArea = 0;
    for (const Cusp& cusp : FindRelief(vertices, faces).cusps)
        fArea += cusp.bCertain ? cusp.outwards.Length() : 0;
    return fArea;
}

} // namespace

std::optional<JawStance> FindStance(const Relief& relief)
{
    // Sloping sides of teeth and false cusps lie on all sides; what is sharp looks to the other jaw.
    constexpr float LeastCommon = 0.2f;
    // In square millimetres. A single canine has more.
    constexpr float LeastOfTeeth = 30;
    Vector sum;
    float fArea = 0;
    for (const Cusp& cusp : relief.cusps) {
        sum += cusp.bCertain ? cusp.outwards : Vector();
        fArea += cusp.bCertain ? cusp.outwards.Length() : 0;
    }
    if (!(sum.Length() > LeastCommon * fArea) || fArea < LeastOfTeeth)
        return {};
    const Vector up = Math::GetUnit(sum);
    const Vector x = Math::GetUnit(up.Cross(std::abs(up.x) < 0.7f ? Vector(1, 0, 0) : Vector(0, 1, 0)));
    const Vector y = up.Cross(x);
    const auto lay = [&](const Point& p) { return Point(x.Dot(p), y.Dot(p), up.Dot(p)); };
    std::vector<Cusp> cusps = relief.cusps;
    for (Cusp& cusp : cusps)
        cusp.place = lay(cusp.place);
    std::vector<Point> row, surface;
    for (const Cusp& cusp : FindBitingCusps(cusps, {0, 0, -1})) {
        if (cusp.bCertain)
            row.push_back(cusp.place);
    }
    std::ranges::transform(relief.samples.places, std::back_inserter(surface), lay);

    // Worn or tilted teeth turn their surfaces away from the plane that their tips lie in. The narrower the
    // row is, the less its plane says.
    constexpr double OfPlane = 5, OfNarrowPlane = 80, OfSurfaces = 35;
    JawStance stance{up, OfSurfaces, {}};
    const std::optional<Plane> plane = FindPlane(row);
    if (plane && OfNarrowPlane / plane->fWidth <= OfSurfaces) {
        stance.toCusps = Math::GetUnit(up - x * static_cast<float>(plane->slopes[0]) -
                                       y * static_cast<float>(plane->slopes[1]));
        stance.fUncertainty = static_cast<float>(std::max(OfPlane, OfNarrowPlane / plane->fWidth));
        for (Point& p : surface)
            p.z -= static_cast<float>(plane->slopes[0] * p.x + plane->slopes[1] * p.y);
    }
    if (const std::optional<ArchFront> front = FindFront(row, surface)) {
        // One side of an arch runs inwards to the front, more or less.
        constexpr double WidthOfArch = 8, OfPart = 50;
        const Vector toFront =
            x * static_cast<float>(std::sin(front->fAngle)) - y * static_cast<float>(std::cos(front->fAngle));
        stance.toFront = Math::GetUnit(toFront - stance.toCusps * stance.toCusps.Dot(toFront));
        stance.fFrontUncertainty = static_cast<float>(
            plane && plane->fWidth > WidthOfArch ? front->fUncertainty * 180 / std::numbers::pi : OfPart);
        stance.fFrontLead = static_cast<float>(front->fLead);
    }
    return stance;
}

bool IsInsideOut(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // Seen from the wrong side, a jaw has less than half as many.
    constexpr float FarMore = 1.5f;
    std::vector<Face> turned(faces.begin(), faces.end());
    for (Face& face : turned)
        std::swap(face.nVertices[1], face.nVertices[2]);
    return MeasureCusps(vertices, turned) > FarMore * MeasureCusps(vertices, faces);
}

} // namespace Kiru::Geometry
