/*
 * Thins the triangles of a copy of each object that isn't an attachment, and swaps the copies in
 * only once all of them exist.
 */
#include "kiru/geometryjob/geometryjoboptimize.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/parallel.h"

#include <algorithm>

namespace Kiru::Geometry
{

void GeometryJobOptimize::DoThreadJob()
{
    constexpr float ShortestEdge = 0.1f;
    constexpr float FlatAngle = 5;
    std::vector<GeometryObjectRef> objects = pGeometry->vObjects;
    std::erase_if(objects, [](const GeometryObjectRef& pObject) { return pObject->IsAttachment(); });
    SetProgressRange(0, static_cast<int>(objects.size()));
    std::vector<GeometryObjectRef> copies(objects.size());
    // Each index writes its own slot of a vector sized beforehand, so blocks never touch the same
    // element.
    Utils::ForBlocks(objects.size(), 1, [&](size_t i, size_t) {
        copies[i] = MakeCopy(*objects[i]);
        if (copies[i])
            copies[i]->OptimizeTriangles(ShortestEdge, FlatAngle, nullptr);
        StepProgress();
    });
    // This must precede the loop below, which reads every copy and would otherwise have replaced
    // some objects before meeting a null one.
    if (std::ranges::any_of(copies, [](const GeometryObjectRef& pCopy) { return !pCopy; })) {
        SetFailure({});
        return;
    }
    for (size_t i = 0; i < objects.size(); ++i) {
        nFacesBefore += objects[i]->GetFaceCount();
        nFacesAfter += copies[i]->GetFaceCount();
        ReplaceLater(objects[i], copies[i]);
    }
}

} // namespace Kiru::Geometry
