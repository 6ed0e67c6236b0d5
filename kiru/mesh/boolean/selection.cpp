/*
 * Turns the outcome of the earlier steps into the mesh of a boolean operation. SelectWholeFaces
 * decides by depth how many copies of an uncrossed face stay and which way they look, and sets
 * those that touch a crossed face apart with the cut ones. BuildResult takes faces that still use
 * the numbers of the working mesh, finds which vertices occur and writes points and faces with new
 * numbers. Both work in fixed blocks with places of their own in the output, so its order doesn't
 * depend on which block finishes first.
 */
#include "kiru/mesh/boolean/selection.h"

#include "kiru/utils/parallel.h"

#include <atomic>
#include <cstdlib>

namespace Kiru::Mesh::Boolean
{

namespace
{

using Utils::ForBlocks;

constexpr size_t BlockSize = 8192;

} // namespace

std::vector<std::vector<ResultFace>> SelectWholeFaces(const WorkingMesh& mesh, const Crossings& crossings,
                                                      const Depths& depths, const Selection& selection,
                                                      CurveFaces& curve)
{
    std::vector<uint8_t> crossed(mesh.faces.size()), atCurve(mesh.positions.size());
    for (const FaceCrossing& crossing : crossings.faceCrossings) {
        for (const uint32_t f : crossing.nFaces) {
            crossed[f] = 1;
            for (const uint32_t v : mesh.faces[f])
                atCurve[v] = 1;
        }
    }

    const size_t partCount = (mesh.faces.size() + BlockSize - 1) / BlockSize;
    std::vector<std::vector<ResultFace>> parts(partCount), curveParts(partCount);
    ForBlocks(mesh.faces.size(), BlockSize, [&](size_t begin, size_t end) {
        std::vector<ResultFace>& part = parts[begin / BlockSize];
        part.reserve(end - begin);
        for (auto f = static_cast<uint32_t>(begin); f < end; ++f) {
            Corners c = mesh.faces[f];
            if (crossed[f] || IsDegenerate(c) || mesh.IsBridge(f))
                continue;
            const int operand = mesh.GetFaceOperand(f);
            // An uncrossed face has one depth all over, so its first corner speaks for it. In a
            // union, depth 0 gives 1 - 0 = 1 copy, depth 1 gives none, and depth 2 gives -1: one
            // copy, turned round.
            const int copies = selection.CountCopies(operand, depths.atVertices[c[0]]);
            const bool bAtCurve = atCurve[c[0]] | atCurve[c[1]] | atCurve[c[2]];
            // A turn by the operation and a turn by a negative count cancel out, so the corners
            // are swapped when just one of them holds.
            if (selection.IsReversed(operand) != (copies < 0))
                std::swap(c[0], c[2]);
            std::vector<ResultFace>& target = bAtCurve ? curveParts[begin / BlockSize] : part;
            for (int n = std::abs(copies); n > 0; --n)
                target.push_back({c, f});
        }
    });
    // Appended behind what curve already has, since nCut counts from the front.
    for (const std::vector<ResultFace>& part : curveParts)
        curve.faces.insert(curve.faces.end(), part.begin(), part.end());
    return parts;
}

void BuildResult(const WorkingMesh& mesh, const Crossings& crossings,
                 const std::vector<std::vector<ResultFace>>& faces, BooleanResult& result)
{
    const size_t vertexCount = mesh.positions.size() + crossings.points.size();
    // Different blocks can mark the same vertex at once, hence the atomic stores below. Their
    // order doesn't matter, as the value is the same.
    std::vector<uint8_t> used(vertexCount);
    std::vector<size_t> firstFaces(faces.size() + 1);
    for (size_t part = 0; part < faces.size(); ++part)
        firstFaces[part + 1] = firstFaces[part] + faces[part].size();
    const size_t partsPerBlock = firstFaces.back() < BlockSize ? faces.size() : 1;
    ForBlocks(faces.size(), partsPerBlock, [&](size_t begin, size_t end) {
        for (size_t part = begin; part < end; ++part) {
            for (const ResultFace& face : faces[part]) {
                for (const uint32_t v : face.corners)
                    std::atomic_ref(used[v]).store(1, std::memory_order_relaxed);
            }
        }
    });

    // Counts are stored one entry late, so that after the running sum an entry is the first new
    // number of its block and the last one is the number of points: 5, 0 and 7 become 0, 5, 5, 12.
    std::vector<uint32_t> firstVertices((vertexCount + BlockSize - 1) / BlockSize + 1);
    ForBlocks(vertexCount, BlockSize, [&](size_t begin, size_t end) {
        firstVertices[begin / BlockSize + 1] =
            static_cast<uint32_t>(std::count(used.begin() + begin, used.begin() + end, 1));
    });
    for (size_t block = 1; block < firstVertices.size(); ++block)
        firstVertices[block] += firstVertices[block - 1];

    // Entries of unused vertices are not set. The corners looked up below are the ones marked
    // above, so nobody reads them.
    Utils::WorkArray<uint32_t> numbers(vertexCount);
    result.points.resize(firstVertices.back());
    ForBlocks(vertexCount, BlockSize, [&](size_t begin, size_t end) {
        uint32_t next = firstVertices[begin / BlockSize];
        for (size_t v = begin; v < end; ++v) {
            if (!used[v])
                continue;
            result.points[next] =
                v < mesh.positions.size() ? mesh.positions[v] : crossings.points[v - mesh.positions.size()];
            numbers[v] = next++;
        }
    });

    result.faces.resize(firstFaces.back());
    result.parentFaces.resize(firstFaces.back());
    ForBlocks(faces.size(), partsPerBlock, [&](size_t begin, size_t end) {
        size_t next = firstFaces[begin];
        for (size_t part = begin; part < end; ++part) {
            for (const ResultFace& face : faces[part]) {
                const Corners& c = face.corners;
                result.faces[next] = {numbers[c[0]], numbers[c[1]], numbers[c[2]]};
                result.parentFaces[next++] = mesh.GetGivenFace(face.nParent);
            }
        }
    });
}

} // namespace Kiru::Mesh::Boolean
