/*
 * Removes loose parts from objects, judging them by their number of faces and, in jaws, also by
 * whether they carry teeth, lie beside the jaw or are appliances. DoThreadJob puts the source back
 * wherever TakeLargeParts returns null.
 */
#include "kiru/geometryjob/geometryjobremovesmallobjects.h"

#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// Null when there is nothing to remove, or nothing would be left.
GeometryObjectRef TakeLargeParts(GeometryObject& source, uint32_t nMinimumFaces)
{
    const std::vector<uint32_t> parts = NumberParts(source.vecFaces, source.GetVertexCount());
    // A cavity is no loose part.
    if (IsOnePart(parts) || IsHollow(source))
        return {};
    std::vector<uint32_t> sizes;
    for (const uint32_t part : parts) {
        // Counts on parts being numbered from 0 in the order in which they first appear: 0, 0, 1,
        // 0, 1 gives sizes 3 and 2.
        if (part == sizes.size())
            sizes.push_back(0);
        ++sizes[part];
    }
    const auto isLarge = [=](uint32_t nFaces) { return nFaces >= nMinimumFaces; };
    // Without a large part, size removes nothing. With a minimum of 100, an object of 150 faces in
    // parts of 80 and 70 keeps both as far as size goes.
    const bool bAnyLarge = std::ranges::any_of(sizes, isLarge);
    std::vector<bool> beside(parts.size());
    std::vector<uint8_t> withTeeth(sizes.size()), appliances(sizes.size());
    if (source.IsJawObject()) {
        beside = FindFacesBesideJaw(source.vecVertices, source.vecFaces, source.GetRelief().cusps,
                                    GetWayToRoots(source.IsUpperJawObject()));
        withTeeth = FindLargePartsWithTeeth(source, parts);
        appliances = FindAppliances(source, parts);
    }
    // Teeth outweigh every other test. Lying beside the jaw is judged by face, so a part may lose
    // only some of its faces.
    std::vector<bool> kept(parts.size());
    for (size_t f = 0; f < parts.size(); ++f)
        kept[f] = withTeeth[parts[f]] ||
                  (!beside[f] && !appliances[parts[f]] && (!bAnyLarge || isLarge(sizes[parts[f]])));
    if (std::ranges::find(kept, false) == kept.end() || std::ranges::find(kept, true) == kept.end())
        return {};
    GeometryObjectRef pResult = source.CreateObjectFromFaceMask(kept, true);
    if (pResult)
        GeometryJob::TakeOverState(*pResult, source);
    return pResult;
}

} // namespace

GeometryJobRemoveSmallObjects::GeometryJobRemoveSmallObjects(Geometry* pDocument, uint32_t nMinimum)
    : GeometryJob(pDocument), nMinimumFaces(nMinimum)
{
}

void GeometryJobRemoveSmallObjects::DoThreadJob()
{
    ReplaceObjects([this](const GeometryObject& object) { return object.GetFaceCount() >= nMinimumFaces; },
                   [this](const GeometryObjectRef& pSource) {
                       const GeometryObjectRef pLeft = TakeLargeParts(*pSource, nMinimumFaces);
                       return pLeft ? pLeft : pSource;
                   });
}

} // namespace Kiru::Geometry
