#pragma once

#include "kiru/mesh/mesh.h"

#include <benchmark/benchmark.h>

/// Times an operation that changes the mesh on a fresh copy each time, with room to grow as a case builds its
/// meshes.
template <typename Operation>
void RunOnCopies(benchmark::State& state, const Kiru::Mesh::Mesh& original, Operation operation)
{
    for (auto _ : state) {
        state.PauseTiming();
        {
            Kiru::Mesh::Mesh mesh = original;
            mesh.Reserve(mesh.GetVertexCount() + 200000, mesh.GetFaceCount() + 200000);
            state.ResumeTiming();
            operation(mesh);
            state.PauseTiming();
        }
        state.ResumeTiming();
    }
}
