/*
 * Finds where shown teeth run into each other, paints the vertices of the faces concerned red and
 * counts the hits. UpdateCollisions starts the job, and the work is done in ThreadTeethCollisions:
 * it pairs teeth whose boxes intersect, calculates the colliding faces of the pairs in parallel,
 * and writes the colours on one thread afterwards. Teeth with the same root are never paired.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/meshcollision.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/tickcount.h"

#include <QCoreApplication>

#include <mutex>

namespace Kiru::Geometry
{

namespace
{

struct Tooth {
    GeometryObject* pObject;
    /// Its outermost group, or itself: what moves together isn't tested against itself.
    const Item3D* pRoot;
    /// With the jaws closed.
    Math::Matrix place;
};

// A tooth in a group counts only if its outermost group is visible too.
std::vector<Tooth> GetShownTeeth(const Geometry& document)
{
    std::vector<Tooth> teeth;
    for (GeometryObject* pObject : document.vObjects) {
        const GeometryGroup* pGroup =
            pObject->IsInGroup() ? document.GetGeometryGroup(document.GetRootGroupId(pObject)) : nullptr;
        if (!pObject->IsTooth() || !pObject->IsVisible() || (pGroup && !pGroup->IsVisible()))
            continue;
        Math::Matrix transform;
        teeth.push_back(
            {pObject, pGroup ? static_cast<const Item3D*>(pGroup) : pObject,
             Math::Product(document.parameters.documentMatrix, pObject->GetTransform(transform))});
    }
    return teeth;
}

// Colours belong to vertices, so neighbouring faces that share one of these take on red at that
// corner.
void PaintRed(GeometryObject& object, uint32_t nFace)
{
    const std::lock_guard lock(object.meshLock);
    for (const uint32_t v : object.vecFaces[nFace].nVertices)
        object.vecVertices[v].colour = {1, 0, 0, 1};
}

} // namespace

void Geometry::UpdateCollisions()
{
    RunJob(JobTeethCollisions,
           QCoreApplication::translate("Geometry", "Calculating collisions...").toStdWString());
}

void Geometry::ThreadTeethCollisions()
{
    const uint32_t nStart = Utils::GetTickCount();
    const std::vector<Tooth> teeth = GetShownTeeth(*this);
    // The pairs point into teeth, which therefore must not change from here on.
    std::vector<std::pair<const Tooth*, const Tooth*>> pairs;
    for (auto a = teeth.begin(); a != teeth.end(); ++a) {
        // Starting after a gives each pair once and no tooth with itself: four teeth make at most
        // six pairs.
        for (auto b = a + 1; b != teeth.end(); ++b) {
            if (a->pRoot != b->pRoot &&
                a->pObject->boundBox.Intersects(a->place, b->pObject->boundBox, b->place))
                pairs.emplace_back(&*a, &*b);
        }
    }
    const Utils::ProgressGuard guard(pProgress, static_cast<uint32_t>(pairs.size()));
    if (pProgress)
        pProgress->SetRange(0, static_cast<int>(pairs.size()));

    // Sized beforehand so that each task writes only its own entry, without a lock.
    std::vector<std::vector<FacePair>> hits(pairs.size());
    std::mutex progressLock;
    Utils::ForBlocks(pairs.size(), 1, [&](size_t i, size_t) {
        const auto [pA, pB] = pairs[i];
        hits[i] = CalculateCollisions(*pA->pObject, pA->place, *pB->pObject, pB->place);
        const std::lock_guard lock(progressLock);
        if (pProgress)
            pProgress->Increase();
    });

    // All objects are reset, not only the teeth, and before the painting, so that no colour of an
    // earlier run remains.
    for (GeometryObject* pObject : vObjects) {
        const std::lock_guard lock(pObject->meshLock);
        for (Vertex& vertex : pObject->vecVertices)
            vertex.colour = {1, 1, 1, 1};
        pObject->renderDirty = true;
    }
    nCollisionTriangles = 0;
    for (size_t i = 0; i < pairs.size(); ++i) {
        for (const auto& [nFirst, nSecond] : hits[i]) {
            PaintRed(*pairs[i].first->pObject, nFirst);
            PaintRed(*pairs[i].second->pObject, nSecond);
            // Counts hits rather than different faces: a face that collides with three others adds
            // six in all.
            nCollisionTriangles += 2;
        }
    }
    Utils::Log("Collision calculated in %d ms. Collision triangles: %d",
               static_cast<int>(Utils::GetTickCount() - nStart), static_cast<int>(nCollisionTriangles));
}

} // namespace Kiru::Geometry
