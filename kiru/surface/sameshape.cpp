#include "kiru/surface/sameshape.h"

#include "kiru/math/matrix.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/linearequations.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Math::Matrix;
using Math::Point;
using Math::Vector;

/// To where the middle of the cusps is the origin, they look up and the front teeth to the back.
Matrix GetWayToFrame(const JawStance& stance)
{
    Matrix way;
    way.SetRotationFromAxes(Math::GetUnit(stance.toFront), stance.toCusps);
    way.Translate(-stance.middle.x, -stance.middle.y, -stance.middle.z);
    return way;
}

struct Sample {
    Point place;
    Vector outwards;
};

/// A few from all teeth: bases are alike.
std::vector<Sample> PickSamples(const Relief& relief)
{
    constexpr size_t Count = 300;
    const SurfaceSamples& samples = relief.samples;
    const std::vector<uint8_t> isCrown = FindPlacesNear(samples.places, relief.cusps, AroundCusp);
    const size_t nStep = std::ranges::count(isCrown, true) / Count + 1;
    std::vector<Sample> picked;
    size_t nCrown = 0;
    for (size_t i = 0; i < samples.places.size(); ++i) {
        if (isCrown[i] && nCrown++ % nStep == 0)
            picked.push_back({samples.places[i], Math::GetUnit(samples.normals[i])});
    }
    return picked;
}

/// A small turn and way.
Matrix MakeStep(const std::array<double, 6>& step)
{
    constexpr double Degrees = 180 / std::numbers::pi;
    Matrix way;
    way.Translate(static_cast<float>(step[3]), static_cast<float>(step[4]), static_cast<float>(step[5]));
    way.RotateX(static_cast<float>(step[0] * Degrees));
    way.RotateY(static_cast<float>(step[1] * Degrees));
    way.RotateZ(static_cast<float>(step[2] * Degrees));
    return way;
}

/// From where they are about right, the samples are moved onto the surface step by step.
bool ComeToLieOn(const SurfaceSamples& surface, const Mesh::VertexCells& cells,
                 std::span<const Sample> samples, Matrix way)
{
    // In millimetres. Coarse triangles are as far off the surface.
    constexpr double OnSurface = 0.15;
    // Of the other jaw of a patient at most 0.25 lie there.
    constexpr double LeastShare = 0.5;
    // What lies farther off belongs to something else. Copies need seven steps at most.
    constexpr double Reach = 2;
    constexpr int Steps = 10;
    for (int nStep = 0; nStep < Steps; ++nStep) {
        std::array<std::array<double, 7>, 6> rows{};
        size_t nOnSurface = 0;
        for (const Sample& sample : samples) {
            const Point place = sample.place * way;
            const int nNearest = cells.FindNearest(place);
            if (nNearest < 0)
                return false;
            const Vector outwards = Math::GetUnit(surface.normals[nNearest]),
                         toNearest = surface.places[nNearest] - place;
            const double fOff = outwards.Dot(toNearest);
            if (toNearest.Length() > Reach + 1 || std::abs(fOff) > Reach ||
                outwards.Dot(Point(sample.outwards) * way - Point() * way) < 0.5)
                continue;
            nOnSurface += std::abs(fOff) < OnSurface;
            const Vector turn = (place - Point()).Cross(outwards);
            const std::array<double, 7> row{turn.x, turn.y, turn.z, outwards.x, outwards.y, outwards.z, fOff};
            for (size_t k = 0; k < rows.size(); ++k) {
                for (size_t j = 0; j < row.size(); ++j)
                    rows[k][j] += row[k] * row[j];
            }
        }
        if (static_cast<double>(nOnSurface) > LeastShare * static_cast<double>(samples.size()))
            return true;
        const auto step = Solve(rows);
        if (!step)
            return false;
        way = Product(MakeStep(*step), way);
    }
    return false;
}

} // namespace

bool HaveSameShape(const Relief& first, const Relief& second)
{
    const std::optional<JawStance>&from = FindStance(first), &to = FindStance(second);
    if (!from || !to || !(from->toFront.Length() > 0) || !(to->toFront.Length() > 0))
        return false;
    const std::vector<Sample> samples = PickSamples(first);
    const Mesh::VertexCells cells(second.samples.places);
    return std::ranges::any_of(std::array{1.0f, -1.0f}, [&](float fSide) {
        Matrix mirror;
        mirror.Scale(fSide, 1, 1);
        return ComeToLieOn(second.samples, cells, samples,
                           Product(Math::Inverse(GetWayToFrame(*to)), Product(mirror, GetWayToFrame(*from))));
    });
}

} // namespace Kiru::Geometry
