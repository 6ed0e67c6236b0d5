/*
 * Runs the stages of a union or difference in turn and reports the end of each through step. The
 * faces that can meet are picked before the first operand is shifted. Crossings, depths and cut
 * faces come after that, each from what the stages before it returned. Cut and whole faces are
 * gathered in separate lists until BuildResult gets them all. When a stage gives up or throws a
 * standard exception, the caller gets false and an empty result.
 */
#include "kiru/mesh/boolean/meshboolean.h"

#include "kiru/mesh/boolean/partsheets.h"
#include "kiru/mesh/boolean/splitting.h"
#include "kiru/mesh/boolean/tidying.h"
#include "kiru/utils/log.h"

#include <exception>

namespace Kiru::Mesh
{

bool ComputeBoolean(const BooleanOperand& first, const BooleanOperand& second, uint32_t nOperation,
                    double dTolerance, BooleanResult& result, const std::function<void()>& step)
{
    using namespace Boolean;
    result = {};
    const auto done = [&] {
        if (step)
            step();
    };
    WorkingMesh mesh;
    try {
        if (!PrepareWorkingMesh(first, second, dTolerance, mesh))
            return false;
        done();
    } catch (const std::exception&) {
        Utils::Log("GeometryJobBoolean::DoThreadJob memory error 1");
        return false;
    }

    try {
        const FaceLists near = FindNearFaces(mesh);
        done();
        ShiftFirstOperand(mesh, near[0], nOperation == Union);
        done();
        Crossings crossings = FindCrossings(mesh, near);
        done();
        const Depths depths = ClassifyVertices(mesh, near, crossings);
        if (!depths.bKnown) {
            Utils::Log("A part of a solid is too near another one to tell whether it lies in it");
            return false;
        }
        done();
        const Selection selection(nOperation);
        CurveFaces curve;
        curve.faces = SplitCrossedFaces(mesh, crossings, depths, selection);
        // Taken before the list is handed on for selecting and tidying, so it counts just the
        // faces that SplitCrossedFaces returned.
        curve.nCut = curve.faces.size();
        done();
        std::vector<std::vector<ResultFace>> faces =
            SelectWholeFaces(mesh, crossings, depths, selection, curve);
        done();
        const std::vector<uint8_t> joined = TidyCurve(mesh, crossings, dTolerance, curve);
        // Vertex numbers run on from the mesh into the crossing points: with 100 positions, vertex
        // 103 is crossings.points[3]. The added points are appended only afterwards, behind those
        // that are already numbered.
        const std::vector<Math::Point> added = PartSheets(curve.faces, joined, [&](uint32_t v) {
            return v < mesh.positions.size() ? mesh.positions[v]
                                             : crossings.points[v - mesh.positions.size()];
        });
        crossings.points.insert(crossings.points.end(), added.begin(), added.end());
        faces.push_back(std::move(curve.faces));
        done();
        BuildResult(mesh, crossings, faces, result);
        done();
    } catch (const std::exception&) {
        Utils::Log("GeometryJobBoolean::DoThreadJob memory error 2");
        result = {};
        return false;
    }
    return true;
}

} // namespace Kiru::Mesh
