/*
 * Stores a jaw recording in a study file and reads it back. One Transfer template serves both
 * directions, so the order of the fields can't differ between them; a change to it changes the
 * file format. The frames are stored as they stand in memory, and loading doesn't call
 * TranslateSpace.
 */
#include "kiru/zebris/zebrischunk.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/zebris/casejawmotion.h"
#include "kiru/zebris/zebris.h"

namespace Kiru::Zebris
{

using Geometry::TransferNumbers;

namespace
{

constexpr uint32_t RecordingId = 0x1000;
// 4 bytes for the number, 5 points of 12 bytes and 3 values of 4: 4 + 60 + 12 = 76.
constexpr size_t FrameSize = 76;

template <typename Stream, typename Points>
void TransferStoredPoints(Stream& stream, Points& points)
{
    // The points at 3, 4 and 5 aren't stored and keep their defaults after loading.
    TransferNumbers(stream, points[0], points[1], points[2], points[6], points[7]);
}

template <typename Stream, typename Record>
bool Transfer(Stream& stream, Record& record)
{
    for (auto* pText : {&record.Person, &record.Sex, &record.Born, &record.Code, &record.HomePhone,
                        &record.Record, &record.Application, &record.Creation})
        stream.Text(*pText);
    TransferNumbers(stream, record.Left, record.Right, record.Static, record.Infraorbital);
    TransferStoredPoints(stream, record.calibration);
    return stream.List(record.vRecordings, 4, [&](auto& frames) {
        stream.List(frames, FrameSize, [&](auto& frame) {
            stream.Value(frame.nNumber);
            TransferStoredPoints(stream, frame.points);
            TransferNumbers(stream, frame.values);
        });
    });
}

} // namespace

bool LoadZerbisData(Geometry::StudyChunk& chunk)
{
    const auto pRecording = std::make_shared<Zebris>();
    if (!Transfer(chunk, *pRecording))
        return false;
    chunk.document.GetJawMotion().SetRecording(pRecording);
    return true;
}

bool WriteZebrisChunk(QIODevice& file, const Geometry::Geometry& document)
{
    // A document without a recording gets no chunk, and that counts as success.
    const Zebris* pRecording = document.GetJawMotion().GetJawMotionRecording();
    return !pRecording ||
           Geometry::SaveChunk(file, RecordingId, [&](auto& out) { Transfer(out, *pRecording); });
}

} // namespace Kiru::Zebris
