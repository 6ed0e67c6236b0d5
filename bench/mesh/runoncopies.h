#pragma once

#include "bench/require.h"
#include "kiru/mesh/mesh.h"

#include <benchmark/benchmark.h>

#include <type_traits>

/// Times an operation that changes the mesh on a fresh copy each time, with room to grow as a case builds its
/// meshes. One that says whether it has worked is taken at its word.
template <typename Operation>
void RunOnCopies(benchmark::State& state, const Kiru::Mesh::Mesh& original, Operation operation)
{
    for (auto _ : state) {
        state.PauseTiming();
        {
            Kiru::Mesh::Mesh mesh = original;
            mesh.Reserve(mesh.GetVertexCount() + 200000, mesh.GetFaceCount() + 200000);
            state.ResumeTiming();
            if constexpr (std::is_void_v<decltype(operation(mesh))>)
                operation(mesh);
            else if (!Require(state, operation(mesh), "Failed"))
                return;
            state.PauseTiming();
        }
        state.ResumeTiming();
    }
}
