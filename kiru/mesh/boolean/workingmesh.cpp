/*
 * Puts two operands one behind the other into a single mesh and turns their coordinates into whole
 * steps of a common grid. Each operand is copied, surveyed and repaired before the next is added,
 * so its vertices and faces form one unbroken range. The largest coordinate of both then sets the
 * scale of the grid and the size of the shift. Shifting and reversing the shift come after that
 * and move only grid points of the first operand; the positions stay as they were and serve as the
 * reference for the reversal.
 */
#include "kiru/mesh/boolean/workingmesh.h"

#include "kiru/math/edgekey.h"
#include "kiru/mesh/boolean/operandrepair.h"
#include "kiru/utils/collectinblocks.h"
#include "kiru/utils/log.h"

#include <atomic>
#include <cmath>
#include <limits>

namespace Kiru::Mesh::Boolean
{

namespace
{

using Utils::ForBlocks;

constexpr size_t BlockSize = 8192;
/// Coordinates stay below 2^29 steps, which leaves room for rays that end outside.
constexpr int GridBits = 29;
/// Below the steps of the coordinates of a jaw, 2^-17 mm between 64 and 128 mm, flush means nothing.
constexpr double SmallestShift = 0x1p-17;

/// What one pass over the faces of an operand tells about it.
struct FaceSurvey {
    bool bNowhere = false;
    bool bShortEdge = false;
    uint32_t nDegenerate = 0;
    /// 0 when each edge is run through equally often in both directions.
    uint64_t nBalance = 0;
    float fLargestCoordinate = 0;
    double dVolume = 0;
    double dArea = 0;

    void Add(const FaceSurvey& other)
    {
        bNowhere |= other.bNowhere;
        bShortEdge |= other.bShortEdge;
        nDegenerate += other.nDegenerate;
        nBalance += other.nBalance;
        fLargestCoordinate = std::max(fLargestCoordinate, other.fLargestCoordinate);
        dVolume += other.dVolume;
        dArea += other.dArea;
    }
};

/// The same number for both directions of an edge, with opposite signs; random enough that only equal edges
/// cancel out.
uint64_t GetEdgeToken(uint32_t a, uint32_t b)
{
    uint64_t token = Math::GetEdgeKey(a, b);
    token = (token ^ token >> 31) * 0x9E3779B97F4A7C15u;
    token = (token ^ token >> 29) * 0xBF58476D1CE4E5B9u;
    token ^= token >> 32;
    return a < b ? token : -token;
}

float GetLargestCoordinate(const Math::Point& p)
{
    return std::max({std::abs(p.x), std::abs(p.y), std::abs(p.z)});
}

// Needs at least one vertex, as volumes are measured from the first one. With dShortEdge 0 no edge
// counts as short. Degenerate faces are counted but add nothing else.
FaceSurvey SurveyFaces(const WorkingMesh& mesh, const BooleanOperandData& operand, double dShortEdge)
{
    const uint32_t count = operand.nFaceEnd - operand.nFirstFace;
    const Math::PointD origin(mesh.positions[operand.nFirstVertex]);
    const float shortSquared = static_cast<float>(dShortEdge * dShortEdge);
    std::vector<FaceSurvey> surveys((count + BlockSize - 1) / BlockSize);
    // Each block fills its own entry, and the entries are added in order afterwards, so the
    // rounding of volume and area doesn't depend on which block ends first.
    ForBlocks(count, BlockSize, [&](size_t begin, size_t end) {
        FaceSurvey survey;
        for (size_t i = begin; i < end; ++i) {
            const Corners& c = mesh.faces[operand.nFirstFace + i];
            if (IsDegenerate(c)) {
                ++survey.nDegenerate;
                continue;
            }
            const Math::Point &p0 = mesh.positions[c[0]], &p1 = mesh.positions[c[1]],
                              &p2 = mesh.positions[c[2]];
            const float shortest =
                std::min({(p1 - p0).Dot(p1 - p0), (p2 - p1).Dot(p2 - p1), (p0 - p2).Dot(p0 - p2)});
            const float largest =
                std::max({GetLargestCoordinate(p0), GetLargestCoordinate(p1), GetLargestCoordinate(p2)});
            // One test for nine coordinates: an infinity or a NaN among them survives in the sum.
            // Should finite ones overflow it, that only costs a second survey.
            survey.bNowhere |= !std::isfinite(p0.x + p0.y + p0.z + p1.x + p1.y + p1.z + p2.x + p2.y + p2.z);
            survey.bShortEdge |= shortest < shortSquared;
            survey.fLargestCoordinate = std::max(survey.fLargestCoordinate, largest);
            survey.nBalance += GetEdgeToken(c[0], c[1]) + GetEdgeToken(c[1], c[2]) + GetEdgeToken(c[2], c[0]);
            const Math::PointD from = Math::PointD(p0) - origin;
            // By this cross product the volume is negative for a closed operand whose faces run
            // clockwise seen from outside, which is the direction SumNormals takes for granted
            // too.
            const Math::VectorD normal = Math::PointD(p1 - p0).Cross(Math::PointD(p2 - p0));
            survey.dVolume += from.Dot(normal) / 6;
            survey.dArea += normal.Length() / 2;
        }
        surveys[begin / BlockSize] = survey;
    });
    FaceSurvey total;
    for (const FaceSurvey& survey : surveys)
        total.Add(survey);
    return total;
}

/// A corner that is no number has no side, so its faces can't take part.
void DropFacesNowhere(WorkingMesh& mesh, const BooleanOperandData& operand)
{
    for (uint32_t f = operand.nFirstFace; f < operand.nFaceEnd; ++f) {
        // Loops over a copy of the corners, since the face is overwritten on the way. It becomes
        // degenerate but keeps its place, so the indices of the others don't move.
        for (const uint32_t v : Corners(mesh.faces[f])) {
            const Math::Point& p = mesh.positions[v];
            if (!IsFinite(p))
                mesh.faces[f] = {v, v, v};
        }
    }
}

void LogMissingCorner(const BooleanOperand& source)
{
    // Looks for the first such face in order, which the copying in blocks doesn't keep. The number
    // is 1 if its first corner is missing, otherwise 2.
    for (const Corners& c : source.faces) {
        if (IsDegenerate(c) || std::max({c[0], c[1], c[2]}) < source.points.size())
            continue;
        Utils::Log("GeometryJobBoolean::AddVerticesBelongingToFaceAndEdgesData size error %d",
                   c[0] >= source.points.size() ? 1 : 2);
        break;
    }
    Utils::Log("Error in PrepareVerticesBelongingToFacesAndEdgesData");
}

/// False when a face has a corner that doesn't exist.
bool CopyOperand(const BooleanOperand& source, WorkingMesh& mesh, BooleanOperandData& operand)
{
    // The ranges begin at what the mesh holds already. No face is a bridge yet, so nBridgeFace
    // starts out equal to nFaceEnd.
    operand.nFirstVertex = static_cast<uint32_t>(mesh.positions.size());
    operand.nFirstFace = static_cast<uint32_t>(mesh.faces.size());
    mesh.positions.resize(mesh.positions.size() + source.points.size());
    mesh.faces.resize(mesh.faces.size() + source.faces.size());
    operand.nVertexEnd = static_cast<uint32_t>(mesh.positions.size());
    operand.nBridgeFace = operand.nFaceEnd = static_cast<uint32_t>(mesh.faces.size());

    ForBlocks(source.points.size(), BlockSize, [&](size_t begin, size_t end) {
        std::copy(source.points.begin() + begin, source.points.begin() + end,
                  mesh.positions.begin() + operand.nFirstVertex + begin);
    });
    std::atomic<bool> bComplete{true};
    ForBlocks(source.faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const Corners& c = source.faces[f];
            Corners& copy = mesh.faces[operand.nFirstFace + f];
            // Degenerate faces keep their place, and their corners aren't checked, so a missing
            // one there does no harm.
            if (IsDegenerate(c)) {
                copy = {};
                continue;
            }
            // The face is written all the same, with a corner out of range, so the mesh must not
            // be used once this returns false.
            if (std::max({c[0], c[1], c[2]}) >= source.points.size())
                bComplete.store(false, std::memory_order_relaxed);
            // Behind a first operand with 8 vertices the face {0, 1, 2} becomes {8, 9, 10}.
            copy = {c[0] + operand.nFirstVertex, c[1] + operand.nFirstVertex, c[2] + operand.nFirstVertex};
        }
    });
    return bComplete;
}

/// Copies an operand behind what is there and makes it fit for the work.
bool AddOperand(const BooleanOperand& source, double dTolerance, WorkingMesh& mesh,
                BooleanOperandData& operand, FaceSurvey& survey)
{
    if (!CopyOperand(source, mesh, operand)) {
        LogMissingCorner(source);
        return false;
    }
    if (source.points.empty())
        return true;

    const double shortest = 2 * dTolerance;
    survey = SurveyFaces(mesh, operand, shortest);
    if (survey.nDegenerate > 0)
        Utils::Log("Found degenerate faces: %d", static_cast<int>(survey.nDegenerate));
    if (survey.bNowhere) {
        DropFacesNowhere(mesh, operand);
        // The first survey is of no use any more, since a NaN or an infinity may have gone into
        // its sums and its largest coordinate.
        survey = SurveyFaces(mesh, operand, shortest);
    }
    if (survey.bShortEdge) {
        const size_t collapsed = CollapseShortEdges(mesh, operand, shortest);
        if (collapsed > 0)
            Utils::Log("Found degenerate edges: %d", static_cast<int>(collapsed));
    }
    operand.findDepth = source.findDepth;
    // An operand that brings its own way to find depths needs neither closed borders nor a
    // direction, so bridging is left out and bInsideOut stays as it was.
    if (operand.findDepth)
        return true;
    // The volume has a meaning only for a closed surface, so it is measured again with the bridges
    // in place.
    if (survey.nBalance != 0) {
        BridgeOpenBorders(mesh, operand);
        survey = SurveyFaces(mesh, operand, 0);
    }
    // What is thinner than the shift is a leftover of flush surfaces, with no inside to speak of.
    operand.bInsideOut = survey.dVolume > survey.dArea * SmallestShift;
    return true;
}

// Rounds to the nearest step. The limit of 2^29 keeps the result within 32 bits and also leaves
// room for the doubling in ReverseShift.
GridPoint Snap(const Math::Point& p, double dStepsPerUnit)
{
    const auto snap = [&](float coordinate) { // a vertex without faces may lie anywhere
        constexpr double Limit = 1 << GridBits;
        return static_cast<int32_t>(std::lrint(std::clamp(coordinate * dStepsPerUnit, -Limit, Limit)));
    };
    return {snap(p.x), snap(p.y), snap(p.z)};
}

// Expects a grid as long as the positions. The boxes enclose the points before any shift.
void SnapToGrid(WorkingMesh& mesh)
{
    for (BooleanOperandData& operand : mesh.operands) {
        const uint32_t count = operand.nVertexEnd - operand.nFirstVertex;
        std::vector<GridBox> boxes((count + BlockSize - 1) / BlockSize);
        ForBlocks(count, BlockSize, [&](size_t begin, size_t end) {
            GridBox box;
            for (size_t v = operand.nFirstVertex + begin; v < operand.nFirstVertex + end; ++v) {
                mesh.grid[v] = Snap(mesh.positions[v], mesh.dStepsPerUnit);
                box.Extend(mesh.grid[v]);
            }
            boxes[begin / BlockSize] = box;
        });
        for (const GridBox& box : boxes)
            operand.box.Extend(box);
    }
}

/// Adds the outward directions of the faces at the vertices of one range, each weighted by its angle there,
/// so that the sum doesn't depend on how a flat side is triangulated.
std::vector<Math::Vector> SumNormals(const WorkingMesh& mesh, const std::vector<uint32_t>& faces,
                                     size_t nBegin, size_t nEnd)
{
    std::vector<Math::Vector> sums(nEnd - nBegin);
    const auto isInRange = [&](uint32_t v) { return v >= nBegin && v < nEnd; };
    // Every range goes through the same list in the same order, so a sum comes out the same
    // however the vertices are divided.
    for (const uint32_t f : faces) {
        const Corners& c = mesh.faces[f];
        if (!isInRange(c[0]) && !isInRange(c[1]) && !isInRange(c[2]))
            continue;
        std::array<Math::Vector, 3> edges;
        for (int k = 0; k < 3; ++k)
            edges[k] = mesh.positions[c[(k + 1) % 3]] - mesh.positions[c[k]];
        // The edges are crossed in reverse order because the faces run clockwise seen from
        // outside.
        Math::Vector outward = edges[1].Cross(edges[0]);
        outward.Normalize();
        for (Math::Vector& edge : edges)
            edge.Normalize();
        for (int k = 0; k < 3; ++k) {
            // The angle between the edge that leaves the corner and the one that arrives, turned
            // round. A right angle cut by a diagonal adds 45 and 45 degrees, as much as 90 from
            // one face. Rounding can push the cosine past 1, where acos gives NaN.
            const float cosine = std::clamp(-edges[k].Dot(edges[(k + 2) % 3]), -1.0f, 1.0f);
            if (isInRange(c[k]))
                sums[c[k] - nBegin] += outward * std::acos(cosine);
        }
    }
    return sums;
}

} // namespace

// The mesh has to be empty at the start, since ShiftFirstOperand takes the vertices of the first
// operand to begin at 0. When this returns false, the mesh is only partly filled.
bool PrepareWorkingMesh(const BooleanOperand& first, const BooleanOperand& second, double dTolerance,
                        WorkingMesh& mesh)
{
    // Room for the bridges of open borders too; memory that isn't used isn't touched.
    mesh.positions.reserve((first.points.size() + second.points.size()) * 9 / 8);
    mesh.faces.reserve((first.faces.size() + second.faces.size()) * 9 / 8);
    std::array<FaceSurvey, 2> surveys;
    if (!AddOperand(first, dTolerance, mesh, mesh.operands[0], surveys[0]) ||
        !AddOperand(second, dTolerance, mesh, mesh.operands[1], surveys[1]))
        return false;

    double shift = std::max(dTolerance, SmallestShift);
    int exponent = 0;
    // The exponent gives the next power of two above all coordinates. For 100 it is 7, so there
    // are 2^22 steps per unit and 100 becomes 419430400, below 2^29. The shift is at least one
    // float step at that size, here 2^-17, which makes 32 grid steps; nShift never falls below
    // that.
    std::frexp(std::max(surveys[0].fLargestCoordinate, surveys[1].fLargestCoordinate) + shift, &exponent);
    shift = std::max(shift, std::ldexp(1.0, exponent - std::numeric_limits<float>::digits));
    mesh.dStepsPerUnit = std::ldexp(1.0, GridBits - exponent);
    mesh.nShift = static_cast<int32_t>(std::ceil(shift * mesh.dStepsPerUnit));

    // And for the ends of a few rays.
    mesh.grid.reserve(mesh.positions.size() * 9 / 8 + 100);
    mesh.grid.resize(mesh.positions.size());
    SnapToGrid(mesh);
    return true;
}

// Moves the vertices of the given faces, which have to belong to the first operand, by nShift
// along their averaged normals. It adds to the grid as it stands, so a second call would shift
// further.
void ShiftFirstOperand(WorkingMesh& mesh, std::span<const uint32_t> faces, bool bOutwards)
{
    std::vector<uint8_t> shifted(mesh.operands[0].nVertexEnd);
    for (const uint32_t f : faces) {
        for (const uint32_t v : mesh.faces[f])
            shifted[v] = 1;
    }
    // Takes in the neighbours that aren't to be shifted themselves, as the direction at a vertex
    // depends on all original faces around it. Bridges have no say in it.
    const std::vector<uint32_t> around = Utils::CollectInBlocks<uint32_t>(
        mesh.operands[0].nBridgeFace, BlockSize, [&](size_t begin, size_t end, std::vector<uint32_t>& found) {
            for (size_t f = begin; f < end; ++f) {
                const Corners& c = mesh.faces[f];
                if (!IsDegenerate(c) && (shifted[c[0]] | shifted[c[1]] | shifted[c[2]]))
                    found.push_back(static_cast<uint32_t>(f));
            }
        });

    // Each range of vertices looks through all of these faces: quicker than sharing the sums, and always in
    // one order.
    const auto steps = static_cast<float>(bOutwards ? mesh.nShift : -mesh.nShift);
    // At most eight blocks, as each has to go through the whole list: 100000 vertices make blocks
    // of 12501.
    ForBlocks(shifted.size(), std::max(BlockSize, shifted.size() / 8 + 1), [&](size_t begin, size_t end) {
        std::vector<Math::Vector> sums = SumNormals(mesh, around, begin, end);
        for (size_t v = begin; v < end; ++v) {
            if (!shifted[v])
                continue;
            Math::Vector& normal = sums[v - begin];
            normal.Normalize();
            // The length is shared among the axes: with 32 steps and the normal (0.707, 0.707, 0)
            // the vertex moves by 23 steps in x and y.
            mesh.grid[v].x += static_cast<int32_t>(std::lrint(normal.x * steps));
            mesh.grid[v].y += static_cast<int32_t>(std::lrint(normal.y * steps));
            mesh.grid[v].z += static_cast<int32_t>(std::lrint(normal.z * steps));
        }
    });
}

void ReverseShift(WorkingMesh& mesh)
{
    ForBlocks(mesh.operands[0].nVertexEnd, BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v) {
            // Mirrors each point at its unshifted place, which is worked out again from the
            // position: 1000 shifted to 1023 becomes 977. A vertex that wasn't shifted stays, and
            // a second call brings the first shift back.
            const GridPoint unshifted = Snap(mesh.positions[v], mesh.dStepsPerUnit);
            GridPoint& p = mesh.grid[v];
            p = {2 * unshifted.x - p.x, 2 * unshifted.y - p.y, 2 * unshifted.z - p.z};
        }
    });
}

} // namespace Kiru::Mesh::Boolean
