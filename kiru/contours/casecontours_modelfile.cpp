/*
 * Reads and writes the tooth contours and the segmentation state as tagged chunks of a model file.
 * LoadKIRUSection and SaveKIRUSection choose by tag, and a tag that is neither of the two counts
 * as success. Loading fills mToothContours and may move the document's segmentation stage on.
 * TransferPoints serves both directions, so the layout of the points is written down once.
 */
#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/sectionerror.h"
#include "kiru/geometry/files/studychunk.h"

namespace Kiru::Contours
{

namespace
{

enum Tag : uint32_t { ContourTag = 6054, SegmentationTag = 77888 };

/// The object isn't kept: it is the tooth's jaw.
template <typename Stream, typename Points>
bool TransferPoints(Stream& stream, Points& points)
{
    return stream.List(points, 16, [&stream](auto& point) {
        // The place is tested only once its numbers have gone through; a single one out of reach
        // fails the whole stream.
        if (stream.Value(point.ptPosition, point.nFaceIndex) && !Geometry::IsWithinReach(point.ptPosition))
            stream.Fail();
    });
}

} // namespace

bool CaseContours::LoadKIRUToothContours(Utils::ChunkReader& in)
{
    uint32_t nTooth = 0;
    Chain points;
    // Tooth 31 is the last that passes; 32 fails the reader.
    if (in.Value(nTooth) && nTooth >= 32)
        in.Fail();
    // The reported number is capped: 2 stays 2, and 9 becomes 4.
    if (!TransferPoints(in, points))
        return Geometry::FailSection("ToothContours", std::min(in.GetReadNumber(), 4u));
    if (!points.empty()) {
        const auto pContour = std::make_shared<ToothContour>(&document_, nTooth);
        // The chunk holds no object id, so it is set here from the jaw of the contour.
        for (Math::GeometryObjectPoint& point : points)
            point.nObjectId = GetJawCode(pContour->bUpperJaw);
        pContour->aPoints = std::move(points);
        pContour->bBuilt = true;
        // With emplace, a second chunk for the same tooth doesn't replace the first contour.
        mToothContours.emplace(nTooth, pContour);
    }
    if (!mToothContours.empty() && !document_.IsSegmentationFinished())
        document_.SetSegmentationStage(ContoursLoaded, nullptr);
    return Geometry::EndSection(document_, in, "ToothContours");
}

bool CaseContours::LoadKIRUSegmentationState(Utils::ChunkReader& in)
{
    uint32_t nSetup = 0;
    if (!in.Value(nSetup, document_.parameters.nSegmentationMode))
        return Geometry::FailSection("SegmentationState", in.GetReadNumber());
    // Only 1 means a set-up model; 0 and 2 both clear the flag.
    document_.bSetupModel = nSetup == 1;
    // Gums without teeth don't tell it by themselves.
    if (document_.GetSegmentationMode() == ShowSegmentedJaws && !FindJaw(true) && !FindJaw(false))
        document_.SetSegmentationStage(Segmented, nullptr);
    return Geometry::EndSection(document_, in, "SegmentationState");
}

bool CaseContours::LoadKIRUSection(uint8_t, const Utils::Chunk& chunk)
{
    Utils::ChunkReader in(chunk.payload);
    if (chunk.nTag == ContourTag)
        return LoadKIRUToothContours(in);
    return chunk.nTag != SegmentationTag || LoadKIRUSegmentationState(in);
}

bool CaseContours::SaveKIRUToothContours(QIODevice& file) const
{
    return std::ranges::all_of(mToothContours, [&file](const auto& entry) {
        // A contour without points gets no chunk and counts as saved, while the first chunk that
        // fails ends the loop.
        return entry.second->aPoints.empty() ||
               Geometry::SaveChunk(file, ContourTag, [&](Utils::ChunkWriter& out) {
                   out.Value(entry.first);
                   TransferPoints(out, entry.second->aPoints);
               });
    });
}

bool CaseContours::SaveKIRUSection(uint32_t nTag, QIODevice& file) const
{
    if (nTag == ContourTag)
        return SaveKIRUToothContours(file);
    return nTag != SegmentationTag || Geometry::SaveChunk(file, nTag, [this](Utils::ChunkWriter& out) {
               out.Value(uint32_t{document_.bSetupModel}, document_.GetSegmentationMode());
           });
}

} // namespace Kiru::Contours
