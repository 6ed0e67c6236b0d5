/*
 * Brings the vertices of all objects into world coordinates, has the distances between the objects
 * measured in one go, and writes them into the alpha of the vertices. Results are matched by index
 * alone, so neither objects nor vertices may be added, removed or reordered while the job runs.
 */
#include "kiru/geometryjob/occlusionjob.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/surface/occlusion/occlusiondistances.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

namespace Kiru::Geometry
{

OcclusionModel GetWorldModel(const GeometryObject& object)
{
    constexpr size_t BlockSize = 8192;
    Math::Matrix world;
    Math::Matrix rotation = object.GetWorldMatrix(world);
    // Normals must only turn. With the shift left in, they would lean towards wherever the object
    // stands.
    rotation.m[12] = rotation.m[13] = rotation.m[14] = 0;
    OcclusionModel model;
    model.points.resize(object.GetVertexCount());
    model.normals.resize(object.GetVertexCount());
    // Each block writes only its own elements, so the blocks need no lock between them.
    Utils::ForBlocks(model.points.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            model.points[i] = object.vecVertices[i].ptPosition * world;
            model.normals[i] = object.vecVertices[i].vNormal * rotation;
            model.normals[i].Normalize();
        }
    });
    return model;
}

void OcclusionJob::DoThreadJob()
{
    if (!pGeometry)
        return;
    const uint32_t nStart = Utils::GetTickCount();
    std::vector<OcclusionModel> models;
    for (GeometryObject* pObject : pGeometry->vObjects) {
        pObject->CreateOcclusionBox();
        models.push_back(GetWorldModel(*pObject));
    }

    const std::vector<std::vector<float>> distances = FindOcclusionDistances(models);
    for (size_t i = 0; i < distances.size(); ++i) {
        GeometryObject& object = *pGeometry->vObjects[i];
        // Held for one object at a time, while its alphas are written.
        const std::lock_guard lock(object.meshLock);
        for (size_t v = 0; v < distances[i].size(); ++v)
            object.vecVertices[v].colour.a = distances[i][v];
        pGeometry->measuredObjects.insert(object.typeCode);
    }
    qCDebug(Utils::Trace) << "Przeliczono okluzje w czasie =" << Utils::GetTickCount() - nStart;
}

} // namespace Kiru::Geometry
