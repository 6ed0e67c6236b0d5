#include "kiru/geometryjob/geometryjobholes.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <atomic>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using HolePoints = std::vector<Math::GeometryObjectPoint>;

/// Takes points out of the list whose upright drills pass each other: they can be subtracted at once. Where
/// drills overlap, one would leave its wall in the hole of the other.
HolePoints TakeSeparatePoints(HolePoints& points, float fRadius)
{
    constexpr float Gap = 0.1f;
    HolePoints taken, left;
    for (const Math::GeometryObjectPoint& point : points) {
        const bool bApart = std::all_of(taken.begin(), taken.end(), [&](const auto& other) {
            const Math::Vector between = point.ptPosition - other.ptPosition;
            return std::hypot(between.x, between.y) > 2 * fRadius + Gap;
        });
        (bApart ? taken : left).push_back(point);
    }
    points = std::move(left);
    return taken;
}

void Append(GeometryObject& object, const GeometryObject& other)
{
    const uint32_t nFirst = object.GetVertexCount();
    object.vecVertices.insert(object.vecVertices.end(), other.vecVertices.begin(), other.vecVertices.end());
    for (Face face : other.vecFaces) {
        for (uint32_t& v : face.nVertices)
            v += nFirst;
        object.vecFaces.push_back(face);
    }
    object.GeometryChanged();
}

} // namespace

void GeometryJobHoles::DoThreadJob()
{
    const uint32_t start = Utils::GetTickCount();
    std::atomic<bool> bFailed = false;
    ReplaceObjects(
        [this](const GeometryObject& object) {
            return bFillClosedCavities || !object.parameters.secondPoints.empty();
        },
        [&](const GeometryObjectRef& pSource) {
            GeometryObjectRef pResult = KeepSolid(Drill(pSource), *pSource);
            if (pResult && bFillClosedCavities)
                pResult = FillCavities(pResult);
            if (!pResult) {
                bFailed = true;
                return pSource;
            }
            pResult->parameters.secondPoints.clear();
            return pResult;
        });
    SetSucceeded(!bFailed);
    qCDebug(Utils::Trace) << "Holes in :" << Utils::GetTickCount() - start;
}

GeometryObjectRef GeometryJobHoles::FillCavities(const GeometryObjectRef& pModel)
{
    const std::vector<bool> around = FindCavityFaces(pModel->vecVertices, pModel->vecFaces);
    if (around.empty() || !IsSolid(pModel->vecVertices, pModel->vecFaces))
        return pModel;
    GeometryObjectRef pFilled = pModel->CreateObjectFromFaceMask(around, false);
    if (pFilled)
        TakeOverState(*pFilled, *pModel);
    return pFilled;
}

GeometryObjectRef GeometryJobHoles::Drill(const GeometryObjectRef& pSource) const
{
    if (pSource->parameters.secondPoints.empty())
        return pSource;
    const Tabs::HollowParameters& parameters = *Tabs::GetHollowParameters();
    // From a copy: committing numbers the faces anew, and undo brings the model itself back.
    if (const GeometryObjectRef pCopy = bLeaveSnapshots ? pGeometry->CreateObjectCopy(pSource) : nullptr) {
        pCopy->BuildMesh();
        pCopy->CommitMesh();
    }
    const bool bLower = pSource->IsLowerJawObject();
    // Away from the teeth.
    Math::Vector direction(0, 0, bLower ? -1.0f : 1.0f);
    GeometryObjectRef pObject = pSource;
    HolePoints points = pSource->parameters.secondPoints;
    const DrainFinder drains(*pSource);
    while (!points.empty() && pObject) {
        GeometryObjectRef pDrills;
        for (const Math::GeometryObjectPoint& point : TakeSeparatePoints(points, parameters.fHoleRadius)) {
            const float depth =
                drains.Examine(point.ptPosition, parameters.fHoleRadius, parameters.fHoleHeight).fDepth;
            const GeometryObjectRef pDrill =
                pGeometry->CreateHoleCylinders({point}, parameters.fHoleRadius, depth, direction, !bLower);
            if (pDrills)
                Append(*pDrills, *pDrill);
            else
                pDrills = pDrill;
        }
        pObject = Subtract(*pObject, *pDrills);
    }
    return pObject;
}

} // namespace Kiru::Geometry
