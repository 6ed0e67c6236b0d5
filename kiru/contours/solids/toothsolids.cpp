#include "kiru/contours/solids/toothsolids.h"

#include "kiru/contours/solids/cone.h"
#include "kiru/contours/solids/crossings.h"
#include "kiru/contours/solids/cutborder.h"
#include "kiru/contours/solids/sidefilling.h"
#include "kiru/contours/workmeshrepair.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/repair/unfoldsolid.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <numeric>

namespace Kiru::Contours
{

namespace
{

/// A tooth on its way.
struct Work {
    CutTooth* pCut = nullptr;
    VectorD vAxis;
    WorkMesh mesh;
    Ring border;
    Neighbours neighbours;
    ContactPoints contact;
    ToothSide right;
    ToothSide left;

    void LogFailure(const char* step) const
    {
        Utils::Log("GeometryJobContour::%s failed for %ls ", step, pCut->sName.c_str());
    }
};

/// Of length 1: from the root, seen from what is there of the crown.
VectorD GetCrownDirection(const WorkMesh& crown)
{
    VectorD outwards;
    for (const uint32_t f : crown.GetFaces())
        outwards += GetAreaNormal(crown.GetTriangle(f));
    return GetUnit(outwards);
}

void Validate(Work& work, const ContourTable& contours)
{
    const OutlinedTooth& tooth = work.pCut->tooth;
    work.neighbours = SetNeighbors(contours, tooth.nIndex);
    if (work.neighbours.nRightNeighbour >= 0)
        work.contact = FindContactPoints(tooth.contour, *contours[work.neighbours.nRightNeighbour]);
    work.mesh = WorkMesh(work.pCut->mesh.vertices, work.pCut->mesh.faces);
    // There may be none, or one that would lead the cone out through the crown.
    if (const VectorD& upright = work.pCut->bed.upright; !(tooth.points.GetAxisDirection().Dot(upright) > 0))
        work.pCut->tooth.points.axis = {Math::Point(), Math::Point(upright)};
    work.vAxis = tooth.points.GetAxisDirection();
    work.border = KeepOnlyCutBorder(work.mesh, tooth.contour);
    CollapseShortBorderEdges(work.mesh, work.border, 0.22);
    if (!TrimCutBorder(work.mesh, work.border, tooth.contour))
        work.LogFailure("ToothShapeValidation");
    CloseBorderCorners(work.mesh, work.border, tooth.IsUpper() ? 110 : 140);
}

void FindSides(std::vector<Work>& teeth)
{
    const auto find = [&teeth](int nTooth) {
        return std::ranges::find(teeth, nTooth,
                                 [](const Work& w) { return static_cast<int>(w.pCut->tooth.nIndex); });
    };
    for (Work& work : teeth) {
        work.right.chain = FindContactEdges(work.mesh, work.border, work.contact);
        if (const auto left = find(work.neighbours.nLeftNeighbour); left != teeth.end())
            work.left.chain = FindContactEdges(work.mesh, work.border, left->contact);
    }
    for (Work& work : teeth) {
        if (const auto right = find(work.neighbours.nRightNeighbour); right != teeth.end())
            SetContactPlanes(work.mesh, work.right, right->mesh, right->left, work.vAxis + right->vAxis);
    }
}

/// All that is between the cut border and the cone, and the ring of the scan beside it, is smoothed.
void Lengthen(const Work& work, WorkMesh& mesh, Ring& border, bool bFillSides)
{
    const OutlinedTooth& tooth = work.pCut->tooth;
    const uint32_t nKnown = mesh.GetPointCount();
    const std::vector<uint32_t> scanned = mesh.GetPointsOf(mesh.GetFacesAt(border));
    if (bFillSides) {
        const PointD centre = tooth.points.GetCentre(tooth.contour);
        if (!FillToothSide(mesh, work.right, centre, 0))
            work.LogFailure("FillToothSide (Left)");
        if (!FillToothSide(mesh, work.left, centre, 1))
            work.LogFailure("FillToothSide (Right)");
        border = KeepOnlyCutBorder(mesh, tooth.contour);
    }
    CloseBorderCorners(mesh, border, 160);
    if (!GenerateAdditionalLayer(mesh, border, work.vAxis, 2, 3))
        work.LogFailure("GenerateAdditionalLayer()");
    // Points of the scan move less than the new ones: a coarse crown would shrink by millimetres.
    std::vector<uint32_t> added(mesh.GetPointCount() - nKnown);
    std::iota(added.begin(), added.end(), nKnown);
    for (int nPass = 0; nPass < 4; ++nPass) {
        SmoothFacePoints(mesh, added, 0.4, 1);
        SmoothFacePoints(mesh, scanned, 0.04, 1);
    }
}

/// Where its surface passes through itself, what can be seen of the crown stays as it was scanned. So many
/// faces of the mesh were the crown's.
bool Unfold(WorkMesh& mesh, uint32_t nOfCrown)
{
    Geometry::MeshArrays solid = mesh.ToArrays();
    const std::vector<uint32_t> numbers = mesh.GetFaces();
    for (size_t f = 0; f < solid.faces.size(); ++f)
        solid.faces[f].nSpare = numbers[f] < nOfCrown;
    if (Geometry::UnfoldSolid(solid.vertices, solid.faces))
        mesh = WorkMesh(solid.vertices, solid.faces);
    // Where its parts met, slivers may still touch.
    return RemoveCrossings(mesh, mesh.GetFaces());
}

/// In square millimetres, what the solid lacks of the crown that it was made of.
double MeasureLoss(const WorkMesh& crown, const WorkMesh& solid)
{
    constexpr float Allowed = 0.3f;
    const Geometry::MeshArrays arrays = solid.ToArrays();
    const Mesh::SurfaceDistance surface(arrays.vertices, arrays.faces);
    double fLoss = 0;
    int nNearest = -1;
    for (const uint32_t f : crown.GetFaces()) {
        const Triangle triangle = crown.GetTriangle(f);
        const Math::Point middle((triangle[0] + triangle[1] + triangle[2]) / 3.0);
        nNearest = surface.Find(middle, Allowed, nNearest).nFace;
        if (nNearest < 0)
            fLoss += GetArea(triangle);
    }
    return fLoss;
}

bool Close(Work& work, double fConeSize)
{
    // In square millimetres.
    constexpr double LargestLoss = 1;
    const VectorD ofCrown = GetCrownDirection(work.mesh);
    auto& axis = work.pCut->tooth.points.axis;
    double fLeast = DBL_MAX;
    WorkMesh best;
    // Should the shape get so tangled that it can't be mended, or only at the cost of the crown, a plainer
    // one is tried. The marks of a tooth that is just coming through may lay its axis across the crown.
    for (const auto& tried : {axis, {Math::Point(), Math::Point(ofCrown)}}) {
        axis = tried;
        work.vAxis = work.pCut->tooth.points.GetAxisDirection();
        for (int nTry = 0; nTry < 3 && fLeast > LargestLoss; ++nTry) {
            WorkMesh mesh = work.mesh;
            Ring border = work.border;
            if (nTry < 2)
                Lengthen(work, mesh, border, nTry == 0);
            if (!MergeToothAndCone(mesh, border, work.pCut->tooth, fConeSize, work.pCut->bed))
                break;
            if (!CloseMesh(mesh))
                continue;
            const bool bCrossed = HasCrossings(mesh);
            if ((bCrossed && !Unfold(mesh, work.mesh.GetFaceCount())) || GetVolume(mesh) >= 0)
                continue;
            if (const double fLoss = bCrossed ? MeasureLoss(work.mesh, mesh) : 0; fLoss < fLeast) {
                fLeast = fLoss;
                best = std::move(mesh);
            }
        }
    }
    if (fLeast == DBL_MAX) {
        work.LogFailure("MergeToothAndCone()");
        return false;
    }
    work.mesh = std::move(best);
    return true;
}

/// Where two teeth of a jaw have grown into each other, each gives way by half.
void PartNeighbours(std::vector<Work>& teeth)
{
    constexpr double Allowed = 0.05;
    std::vector<char> changed(teeth.size(), true);
    for (int nRound = 0; nRound < 8 && std::ranges::count(changed, true) > 0; ++nRound) {
        std::vector<std::vector<Intrusion>> intrusions(teeth.size());
        Utils::ForBlocks(teeth.size(), 1, [&](size_t i, size_t) {
            for (size_t j = 0; j < teeth.size(); ++j) {
                const CutTooth &own = *teeth[i].pCut, &other = *teeth[j].pCut;
                if (i == j || !(changed[i] || changed[j]) || !own.bClosed || !other.bClosed ||
                    own.tooth.IsUpper() != other.tooth.IsUpper())
                    continue;
                const std::vector<Intrusion> found = FindIntrusions(teeth[i].mesh, teeth[j].mesh, Allowed);
                intrusions[i].insert(intrusions[i].end(), found.begin(), found.end());
            }
        });
        Utils::ForBlocks(teeth.size(), 1, [&](size_t i, size_t) {
            changed[i] = false;
            if (intrusions[i].empty())
                return;
            WorkMesh mesh = teeth[i].mesh;
            std::vector<uint32_t> moved;
            for (const auto& [v, wayOut] : intrusions[i]) {
                mesh.Move(v, mesh[v] + wayOut * (nRound == 0 ? 0.5 : 1));
                moved.push_back(v);
            }
            changed[i] = RemoveCrossings(mesh, mesh.GetFacesAt(moved));
            if (changed[i])
                teeth[i].mesh = std::move(mesh);
        });
    }
}

} // namespace

void CloseTeeth(std::span<CutTooth> teeth, const ContourTable& contours, double fConeSize,
                const std::function<void()>& step)
{
    std::vector<Work> work(teeth.size());
    const auto forEachTooth = [&](const auto& operation) {
        Utils::ForBlocks(teeth.size(), 1, [&](size_t i, size_t) {
            work[i].pCut = &teeth[i];
            operation(work[i]);
            if (step)
                step();
        });
    };
    forEachTooth([&](Work& tooth) { Validate(tooth, contours); });
    FindSides(work);
    forEachTooth([&](Work& tooth) { tooth.pCut->bClosed = Close(tooth, fConeSize); });
    PartNeighbours(work);
    Utils::ForBlocks(teeth.size(), 1, [&](size_t i, size_t) {
        if (teeth[i].bClosed)
            teeth[i].mesh = work[i].mesh.ToArrays();
    });
}

} // namespace Kiru::Contours
