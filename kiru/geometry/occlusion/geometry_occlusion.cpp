/*
 * Colours the objects of the jaws by their distance to the other jaw, and looks after switching
 * such colours on and off. There are two ways: CalculateOcclusion measures the surfaces directly,
 * while ThreadUpdateOclussionColors turns distances that stand in the alpha of the vertex colours
 * into colours. UpdateShownOcclusion chooses between them by the current tab, or calculates the
 * collisions anew if those are shown. What is shown is kept in bVertexColoursShown and
 * nColourMode, and vertices are rewritten under the lock of their mesh.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/occlusionjob.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historyset.h"
#include "kiru/mesh/calculateocclusion.h"
#include "kiru/mesh/heightmaps.h"
#include "kiru/surface/occlusion/occlusiondistances.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

#include <QCoreApplication>

#include <cmath>
#include <mutex>

namespace Kiru::Geometry
{

namespace
{

/// The least distance at which something of the jaws is near; 0 for a contact or when nothing is.
float FindNearestDistance(const std::vector<GeometryObject*>& objects)
{
    constexpr double Contact = 0.03;
    // The alpha of a vertex holds its distance here. The start value stays if no vertex has one.
    float nearest = NoOcclusion;
    for (const GeometryObject* pObject : objects) {
        for (const Vertex& vertex : pObject->vecVertices)
            nearest = std::min(nearest, vertex.colour.a);
    }
    // 0.02 counts as contact and gives 0, whereas 0.4 and a penetration of -0.2 are returned as
    // they are.
    return std::abs(nearest) < Contact || nearest == NoOcclusion ? 0 : nearest;
}

/// Without what no base holds: bits of the other jaw would be in the way. Empty where nothing is left out.
std::vector<Face> FindFacesInBite(const GeometryObject& object)
{
    std::vector<Face> faces;
    if (!object.IsJawObject())
        return faces;
    // Index 0 is for the lower jaw and 1 for the upper.
    const std::vector<uint32_t>& beside =
        object.facesOutOfBite[object.IsUpperJawObject()].Get([&] { return FindFacesBesideTeeth(object); });
    if (beside.empty())
        return faces;
    faces.reserve(object.vecFaces.size() - beside.size());
    uint32_t nNext = 0;
    // Copies the runs between the faces left out, so their indices must ascend without duplicates.
    // Of ten faces with 3, 4 and 8 left out, this takes 0 to 2, nothing, and 5 to 7; face 9
    // follows after the loop.
    for (const uint32_t f : beside) {
        faces.insert(faces.end(), object.vecFaces.begin() + nNext, object.vecFaces.begin() + f);
        nNext = f + 1;
    }
    faces.insert(faces.end(), object.vecFaces.begin() + nNext, object.vecFaces.end());
    return faces;
}

} // namespace

void Geometry::CalculateOcclusion(bool bCompute)
{
    if (bCompute) {
        // Holds all meshes until the branch ends, so that none can change between the choice of
        // its faces and the measuring.
        std::vector<std::unique_lock<std::recursive_mutex>> locks;
        for (GeometryObject* pObject : vObjects)
            locks.emplace_back(pObject->meshLock);
        // One entry for each object, at the same index as in vObjects, so that the tasks don't get
        // in each other's way.
        std::vector<std::vector<Face>> inBite(vObjects.size());
        Utils::ForBlocks(vObjects.size(), 1,
                         [&](size_t i, size_t) { inBite[i] = FindFacesInBite(*vObjects[i]); });
        std::vector<Mesh::PlacedSurface> upper, lower;
        for (size_t i = 0; i < vObjects.size(); ++i) {
            GeometryObject* pObject = vObjects[i];
            const bool bUpper = pObject->IsUpperJawObject();
            // What belongs to neither jaw takes no part in the measuring.
            if (!bUpper && !pObject->IsLowerJawObject())
                continue;
            Math::Matrix place;
            pObject->GetWorldMatrix(place);
            // As it is seen: a jaw may be on trial elsewhere.
            if (bUpper ? parameters.bPositioningUpper : parameters.bPositioningLower)
                place = Math::Product(positioningMatrix, place);
            (bUpper ? upper : lower)
                .push_back({pObject->vecVertices, inBite[i].empty() ? pObject->vecFaces : inBite[i], place});
        }
        const float gap = Mesh::CalculateOcclusionOnSurfaces(upper, lower);
        // Where nothing stands above the other, the gap is about as large as that.
        fOcclusionOffset = gap < Mesh::HeightMaps::Nothing / 2 ? gap : NoOcclusionOffset;
        bVertexColoursShown = true;
        nColourMode = OcclusionColours;
        SetObjectsRenderDirty(true);
    } else {
        DisableBrushMode();
    }
    ApplicationHooks::Get()->UpdateViews();
    ObjectAppearanceChanged();
    ObjectChanged();
    ApplicationHooks::Get()->UpdateCurrentTab();
}

void Geometry::ResetVertexColours()
{
    for (GeometryObject* pObject : vObjects) {
        const std::lock_guard lock(pObject->meshLock);
        for (Vertex& vertex : pObject->vecVertices)
            vertex.colour = {1, 1, 1, 1};
        pObject->renderDirty = true;
    }
    // The alpha is now plain colour. An object still listed as measured would have it read as a
    // distance by the next update.
    measuredObjects.clear();
    ApplicationHooks::Get()->UpdateViews();
}

void Geometry::DisableBrushMode()
{
    // Saves marking all objects for a new rendering when no colours are shown.
    if (!bVertexColoursShown)
        return;
    bVertexColoursShown = false;
    nColourMode = AnyColours;
    SetObjectsRenderDirty(true);
}

// Records in the set which kind of colours ends with the change. Without a set, or when no colours
// are shown, nothing is added.
void Geometry::EndPendingChange(History::HistorySet* pSet)
{
    using Command = History::Geometry::HistoryCommandGeometry;
    if (bVertexColoursShown && pSet)
        pSet->Add(std::make_unique<Command>(
            pSet, nColourMode == OcclusionColours ? Command::OcclusionEnded : Command::CollisionsEnded,
            this));
}

void Geometry::StartOcclusionColorsUpdate()
{
    RunJob(JobUpdateOcclusionColors,
           QCoreApplication::translate("Geometry", "Calculating occlusion...").toStdWString());
}

void Geometry::UpdateShownOcclusion()
{
    // Collisions and occlusion use the same vertex colours, so only the kind that is shown is
    // calculated.
    if (bVertexColoursShown && nColourMode == CollisionColours)
        UpdateCollisions();
    if (!bVertexColoursShown || nColourMode != OcclusionColours)
        return;
    // That tab shows and uses the distance along z.
    constexpr int OcclusionTab = 22;
    if (ApplicationHooks::Get()->GetCurrentTabId() == OcclusionTab) {
        CalculateOcclusion(true);
        return;
    }
    // The distances have to be in the vertices before the colours are updated, since that step
    // reads them and then overwrites them.
    OcclusionJob(this).Run(nullptr, L"");
    StartOcclusionColorsUpdate();
}

void Geometry::ThreadUpdateOclussionColors()
{
    const uint32_t nStart = Utils::GetTickCount();
    const Utils::ProgressGuard guard(pProgress, static_cast<uint32_t>(vObjects.size()));
    if (pProgress)
        pProgress->SetRange(0, static_cast<int>(vObjects.size()));

    std::vector<GeometryObject*> jawObjects;
    for (GeometryObject* pObject : vObjects) {
        pObject->renderDirty = true;
        // The type code alone decides here: everything up to the comparison base is taken as part
        // of the jaws.
        const bool bOfJaws = pObject->typeCode <= GeometryObjectTypes::GetComparisonBase();
        if (bOfJaws)
            jawObjects.push_back(pObject);
        // A measured object keeps its vertices as they are, because their alpha is still needed
        // below. The others become white, and in the jaws their alpha says that there is no
        // distance.
        if (bOfJaws && measuredObjects.contains(pObject->typeCode))
            continue;
        const std::lock_guard lock(pObject->meshLock);
        for (Vertex& vertex : pObject->vecVertices)
            vertex.colour = {1, 1, 1, bOfJaws ? NoOcclusion : 1};
    }
    // The colours take the place of the distances.
    measuredObjects.clear();

    // Comes after the loop above, or the alpha of 1 of a plain white vertex would pass for a
    // distance. Without bPreventInterference nothing is shifted.
    fOcclusionOffset = bPreventInterference ? FindNearestDistance(jawObjects) : 0;
    // Cleared once for all objects, as each call of PaintOcclusion below is given the same
    // histogram.
    occlusionHistogram = {};
    double sum = 0;
    for (GeometryObject* pObject : jawObjects) {
        const std::lock_guard lock(pObject->meshLock);
        pObject->ResetOcclusionRecord();
        sum += PaintOcclusion(pObject->vecVertices, pObject->vecFaces, fOcclusionOffset, occlusionHistogram,
                              pObject->occlusionRecord);
        if (pProgress)
            pProgress->Increase();
    }
    qCDebug(Utils::Trace) << "Oclussion calculated in" << Utils::GetTickCount() - nStart << sum;
}

} // namespace Kiru::Geometry
