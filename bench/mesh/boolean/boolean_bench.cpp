/*
 * Times union and subtraction of solids built from generated jaw models, a box and a sphere. A
 * fixture surface is moved by Place if needed, turned into a Solid, and passed to Run, which
 * repeats ComputeBoolean on the same two operands. Surfaces and Solids are made before the loop,
 * so only the conversion to BooleanOperand and the operation itself are timed.
 */
#include "bench/require.h"
#include "kiru/math/matrix.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

namespace Kiru::Mesh
{
namespace
{

struct Solid {
    explicit Solid(const Fixtures::Surface& surface) : points(surface.points)
    {
        // The fixture's indices are cast one by one, since braces don't allow a narrowing
        // conversion.
        for (const auto& [a, b, c] : surface.faces)
            faces.push_back({static_cast<uint32_t>(a), static_cast<uint32_t>(b), static_cast<uint32_t>(c)});
    }
    // Lets Run pass a Solid straight to ComputeBoolean. The conversion happens anew in every
    // iteration, so its cost is part of the time.
    operator BooleanOperand() const { return {points, faces}; }

    std::vector<Math::Point> points;
    std::vector<std::array<uint32_t, 3>> faces;
};

// Works on its own copy of the surface, so the caller can still use the unmoved model as the first
// operand.
Fixtures::Surface Place(Fixtures::Surface surface, float fTurn, const Math::Point& offset)
{
    Math::Matrix matrix;
    // Moving and turning don't commute, so swapping these two calls would put the second model
    // elsewhere.
    matrix.Translate(offset.x, offset.y, offset.z);
    matrix.RotateZ(fTurn);
    for (Math::Point& p : surface.points)
        p = p * matrix;
    return surface;
}

void Run(benchmark::State& state, const Solid& first, uint32_t nOperation, const Solid& second)
{
    for (auto _ : state) {
        BooleanResult result;
        // The result starts empty in each iteration. Success alone isn't enough: if the face count
        // equals that of the first operand, the run is reported as an error rather than given a
        // time.
        Require(state,
                ComputeBoolean(first, second, nOperation, 1.1920928955078125e-7, result) &&
                    result.faces.size() != first.faces.size(),
                "Nothing was cut");
    }
}

Fixtures::Surface MakeModel(const benchmark::State& state)
{
    return Fixtures::JawModel(static_cast<int>(state.range(0)), false);
}

/// Two models of this size each, one a little turned and moved.
void SubtractModel(benchmark::State& state)
{
    const Fixtures::Surface model = MakeModel(state);
    Run(state, Solid(model), Subtract, Solid(Place(model, 17, {7, 3, 2})));
}

void UniteModels(benchmark::State& state)
{
    const Fixtures::Surface model = MakeModel(state);
    Run(state, Solid(model), Union, Solid(Place(model, 17, {7, 3, 2})));
}

void CutModelByBox(benchmark::State& state)
{
    // The empty offset leaves the box where it is, so Place only turns it by 3.
    Run(state, Solid(MakeModel(state)), Subtract,
        Solid(Place(Fixtures::Box({-99, -10, -99}, {99, 99, 99}), 3, {})));
}

/// One drain hole: the drill is small, the model is not.
void DrillModel(benchmark::State& state)
{
    // The sphere is made with 500 at both model sizes, so the two figures differ by the model
    // alone.
    Run(state, Solid(MakeModel(state)), Subtract, Solid(Fixtures::Sphere({0, -38, -12}, 3, 500)));
}

BENCHMARK(SubtractModel)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(UniteModels)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(CutModelByBox)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(DrillModel)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace
} // namespace Kiru::Mesh
