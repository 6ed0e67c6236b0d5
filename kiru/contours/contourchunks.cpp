/*
 * Stores tooth contours and the origin of a set-up model as chunks of the study file. The chunk id
 * chooses the contour map through GetMap, for loading as for writing. TransferContour and
 * TransferOrigin each serve both directions, so a change to their order changes what is read and
 * written alike.
 */
#include "kiru/contours/contourchunks.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"

#include <algorithm>

namespace Kiru::Contours
{

namespace
{

CaseContours::ContourMap& GetMap(const Geometry::Geometry& document, uint32_t nId)
{
    CaseContours& contours = document.GetContours();
    // The comparison serves as the index: 0x1750 gives 1 and 0x1700 gives 0, as would any id not
    // named here.
    return nId == ToothContourId ? contours.mToothContours
           : nId == CutContourId ? contours.cutContours
                                 : contours.carriedContours[nId == SecondCarriedContourId];
}

template <typename Stream, typename Contour>
bool TransferContour(Stream& stream, Contour& contour)
{
    uint32_t nFormat = 3;
    // Points, format number and flag follow the tooth index in this order, which existing files
    // depend on.
    stream.List(contour.aPoints, 20, [&stream](auto& point) { Geometry::TransferNumbers(stream, point); });
    stream.Value(nFormat);
    return stream.template As<uint8_t>(contour.bBuilt);
}

template <typename Stream, typename Origin>
bool TransferOrigin(Stream& stream, Origin& origin)
{
    stream.Value(origin.faceCounts);
    for (auto& points : origin.marks)
        stream.List(points, 12, [&stream](auto& point) { Geometry::TransferNumbers(stream, point); });
    return stream.IsSound();
}

} // namespace

bool LoadChunkTOOTH_CONTOUR(Geometry::StudyChunk& chunk)
{
    uint32_t nTooth = 0;
    chunk.Value(nTooth);
    const auto pContour = std::make_shared<ToothContour>(&chunk.document, nTooth);
    if (!TransferContour(chunk, *pContour))
        return false;
    // The contour was read in full before its index is judged. Tooth 32 or above is skipped with a
    // note, and loading goes on.
    if (nTooth < 32)
        GetMap(chunk.document, chunk.nId).emplace(nTooth, pContour);
    else
        chunk.SkipEntry("contour of no tooth");
    return true;
}

bool WriteToothContourChunks(QIODevice& file, const Geometry::Geometry& document, ChunkId id)
{
    return std::ranges::all_of(GetMap(document, id), [&](const auto& entry) {
        return Geometry::SaveChunk(file, id, [&entry](Utils::ChunkWriter& out) {
            out.Value(entry.first);
            TransferContour(out, *entry.second);
        });
    });
}

bool LoadSetupOrigin(Geometry::StudyChunk& chunk)
{
    // An origin that was there is replaced by an empty one before reading starts.
    return TransferOrigin(chunk, chunk.document.GetContours().origin.emplace());
}

bool WriteSetupOrigin(QIODevice& file, const Geometry::Geometry& document)
{
    const std::optional<SetupOrigin>& origin = document.GetContours().origin;
    // A model without an origin writes no chunk and counts as saved.
    return !origin || Geometry::SaveChunk(file, SetupOriginId, [&origin](Utils::ChunkWriter& out) {
        TransferOrigin(out, *origin);
    });
}

} // namespace Kiru::Contours
