/*
 * Reads and writes tracings as chunks of the study file. Each Transfer lambda lists the fields of
 * one record once and serves both directions, so reading and writing keep the same order. On
 * loading, the head creates the tracing and leaves it in pBeingRead, and the entry chunks that
 * follow append to its lists. The chunk id tells how many fields a record has, and saving uses the
 * ids defined here. Diagnoses are kept in a separate field and find their tracing by the number of
 * the picture.
 */
#include "kiru/cephalometry/cephalometrychunks.h"

#include "kiru/cephalometry/casecephalometry.h"
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/images/picturechunks.h"

#include <algorithm>

namespace Kiru::Cephalometry
{

using Geometry::SaveChunk;
using Geometry::StudyChunk;
using Geometry::TransferNumbers;
using Images::InternalImage;
using Utils::ChunkWriter;

namespace
{

// The forms that are written; those below them lack the last fields.
constexpr uint32_t HeadId = 0x1101;
constexpr uint32_t ConstructedPointId = 0x1201;
constexpr uint32_t PointId = 0x1202;
constexpr uint32_t LineId = 0x1301;
constexpr uint32_t ItemId = 0x1401;
constexpr uint32_t ImageId = 0x1500;
constexpr uint32_t ContourId = 0x1551;
constexpr uint32_t HelpLineId = 0x1560;
constexpr uint32_t DiagnosisId = 0x2504;

// The number of the picture stands before these fields and is handled by the callers, since it
// belongs to the picture and not to the tracing.
constexpr auto TransferHead = [](auto& stream, auto& tracing, uint32_t nId) {
    stream.Text(tracing.name);
    stream.Value(tracing.nCurrentPoint);
    // A head with a lower id ends before this field, and bAccepted keeps its default.
    if (nId >= HeadId)
        stream.template As<uint8_t>(tracing.bAccepted);
};

// The order of the calls is the layout in the file, so a new field belongs at the end behind a
// higher id. The tests add up: 0x1201 brings the construction and the description, 0x1202 also the
// colour, the angle and bOnModel, and a lower id stops after the references.
constexpr auto TransferPoint = [](auto& stream, auto& point, uint32_t nId) {
    stream.Value(point.nId);
    stream.Text(point.name);
    stream.Text(point.label);
    stream.Value(point.attributes);
    TransferNumbers(stream, point.position);
    stream.template As<uint8_t>(point.bPlaced);
    stream.Value(point.nFirstRef, point.nSecondRef);
    if (nId >= ConstructedPointId) {
        stream.Value(point.nConstruction);
        stream.Text(point.description);
    }
    if (nId >= PointId) {
        stream.Value(point.colour);
        TransferNumbers(stream, point.fAngle);
        stream.template As<uint8_t>(point.bOnModel);
    }
};

constexpr auto TransferLine = [](auto& stream, auto& line, uint32_t nId) {
    stream.Value(line.nId);
    stream.Text(line.name);
    stream.Text(line.label);
    stream.Value(line.nFirstPoint, line.nSecondPoint);
    // Without these fields a line keeps the default colour, kind and extension of its type.
    if (nId >= LineId) {
        stream.Value(line.colour, line.nKind);
        stream.template As<uint8_t>(line.bExtendFirst);
        stream.template As<uint8_t>(line.bExtendSecond);
    }
};

constexpr auto TransferItem = [](auto& stream, auto& item, uint32_t nId) {
    stream.Value(item.nId);
    stream.Text(item.name);
    stream.Text(item.label);
    stream.Value(item.nType, item.fFirstValue, item.fSecondValue, item.references);
    stream.template As<uint8_t>(item.bAccepted);
    if (nId >= ItemId)
        stream.Value(item.nFurtherValue);
};

/// The bytes stay as they came, so that the image never gets worse.
constexpr auto TransferImage = []<typename Stream>(Stream& stream, auto& pImage, uint32_t) {
    // A missing image is written as an empty blob, so the entry still counts. On reading the
    // pointer is new and the string starts empty.
    std::string bytes = pImage ? pImage->bytes.toStdString() : std::string();
    stream.Blob(bytes);
    // The branch has to go at compile time, because the pointer is const when writing.
    if constexpr (Stream::IsReading) {
        pImage = std::make_shared<InternalImage>();
        pImage->AllocateData(QByteArray::fromStdString(bytes), {}, {});
    }
};

constexpr auto TransferContour = [](auto& stream, auto& contour, uint32_t nId) {
    // The face and the object of a point mean nothing on a picture.
    stream.List(contour.points, 20, [&](auto& point) {
        // The bytes keep their place in both directions; without the skip each position would be
        // read from the wrong offset.
        stream.Skip(8);
        TransferNumbers(stream, point.ptPosition);
    });
    if (nId >= ContourId) {
        TransferNumbers(stream, contour.centre);
        Geometry::TransferMatrix(stream, contour.matrix);
    }
};

constexpr auto TransferHelpLine = [](auto& stream, auto& line, uint32_t) {
    // Both ends are transferred whether set or not, which keeps the layout fixed.
    for (size_t i : {0, 1}) {
        stream.Flag(line.bSet[i]);
        TransferNumbers(stream, line.ends[i]);
    }
    stream.WhileBytesRemain();
    stream.Text(line.name);
};

// Appends a new entry to the chosen list and fills it in place. The entry stays in the list even
// if the chunk turns out to be unsound, and the result then tells the caller. Fails when no head
// has set pBeingRead.
template <typename Item>
bool LoadEntry(StudyChunk& chunk, std::vector<Item> Cephalometry::*pList, auto transfer)
{
    Cephalometry* pTracing = chunk.document.GetCephalometry().pBeingRead.get();
    if (!pTracing)
        return false;
    transfer(chunk, (pTracing->*pList).emplace_back(), chunk.nId);
    return chunk.IsSound();
}

// Writes one chunk for each entry and stops at the first that fails. An empty list writes nothing
// and counts as success.
bool SaveEntries(QIODevice& file, uint32_t nId, const auto& list, auto transfer)
{
    return std::ranges::all_of(list, [&](const auto& item) {
        return SaveChunk(file, nId, [&](ChunkWriter& out) { transfer(out, item, nId); });
    });
}

// The picture must have a tracing, which SaveCephalometry checks beforehand.
bool SaveTracing(QIODevice& file, const InternalImage& picture)
{
    const Cephalometry& tracing = *picture.pCephalometry;
    const auto writeHead = [&](ChunkWriter& out) {
        // Matches the number that LoadChunkCEPHALOMETRY reads ahead of the head.
        out.Value(picture.nType);
        TransferHead(out, tracing, HeadId);
    };
    // The head goes first because the entry loaders need it, and the chain ends at the first
    // failure.
    return SaveChunk(file, HeadId, writeHead) && SaveEntries(file, PointId, tracing.points, TransferPoint) &&
           SaveEntries(file, LineId, tracing.lines, TransferLine) &&
           SaveEntries(file, ItemId, tracing.measurements, TransferItem) &&
           SaveEntries(file, ImageId, tracing.images, TransferImage) &&
           SaveEntries(file, ContourId, tracing.softTissues, TransferContour) &&
           SaveEntries(file, HelpLineId, tracing.helpLines, TransferHelpLine);
}

} // namespace

bool LoadChunkCEPHALOMETRY(StudyChunk& chunk, Images::PictureList earlierPictures)
{
    auto pTracing = std::make_shared<Cephalometry>(&chunk.document);
    uint32_t nNumber = 0;
    chunk.Value(nNumber);
    TransferHead(chunk, *pTracing, chunk.nId);
    if (!chunk.IsSound())
        return false;
    // Set before the picture is looked up, so that the entries of a tracing without a picture
    // still have a list to go to instead of failing. It also has to precede the move below, which
    // empties pTracing.
    chunk.document.GetCephalometry().pBeingRead = pTracing;

    Images::CasePictures& pictures = chunk.document.GetPictures();
    const Images::PictureList own = pictures.GetOwnPictures();
    Images::PictureList all = std::move(earlierPictures);
    all.insert(all.end(), own.begin(), own.end());
    // A copied model may have the same numbers as the first one.
    const bool bOwn = std::ranges::find(own, nNumber, &InternalImage::nType) != own.end();
    // If earlier models have pictures 1 and 2 and this one has its own 1, then 1 means its own and
    // 2 the earlier one.
    InternalImage* pPicture = Images::FindNumberedPicture(bOwn ? own : all, nNumber);
    if (!pPicture) {
        chunk.SkipEntry("the tracing is of no picture");
        // A tracing without a picture is no error, so loading goes on.
        return true;
    }
    pPicture->pCephalometry = std::move(pTracing);
    // The index counts the earlier pictures first: after three of them, the second picture of this
    // model gets 4. The picture is sure to be found, since the joined list includes its own ones.
    // With several tracings the last one read sets the value.
    chunk.document.parameters.nXRayPicture = static_cast<int>(std::ranges::find(all, pPicture) - all.begin());
    return true;
}

bool LoadChunkCEFALOMETRYPOINT(StudyChunk& chunk)
{
    return LoadEntry(chunk, &Cephalometry::points, TransferPoint);
}

bool LoadChunkCEPHALOMETRY_LINE(StudyChunk& chunk)
{
    return LoadEntry(chunk, &Cephalometry::lines, TransferLine);
}

bool LoadChunkCEPHALOMETRY_ITEM(StudyChunk& chunk)
{
    return LoadEntry(chunk, &Cephalometry::measurements, TransferItem);
}

bool LoadChunkCEPHALOMETRY_IMAGE(StudyChunk& chunk)
{
    return LoadEntry(chunk, &Cephalometry::images, TransferImage);
}

bool LoadChunkCEPHALOMETRY_SOFT_TISUE(StudyChunk& chunk)
{
    return LoadEntry(chunk, &Cephalometry::softTissues, TransferContour);
}

bool LoadChunkCEPHALOMETRY_HELP_LINE(StudyChunk& chunk)
{
    return LoadEntry(chunk, &Cephalometry::helpLines, TransferHelpLine);
}

// Needs the tracings to be loaded already, since it attaches each text to one. A field without any
// bytes counts as zero entries.
bool LoadCephalometryDiagnosisField(StudyChunk& chunk)
{
    int32_t nEntries = 0;
    if (chunk.HasMore())
        chunk.Value(nEntries);
    const Images::PictureList own = chunk.document.GetPictures().GetOwnPictures();
    for (int32_t i = 0; i < nEntries; ++i) {
        uint32_t nNumber = 0;
        std::wstring diagnosis;
        // The text is read before the picture is looked up, so an entry without a tracing doesn't
        // shift those after it. Stopping at the first failed read also ends the loop early if the
        // count is larger than the data.
        if (!chunk.Value(nNumber) || !chunk.Text(diagnosis))
            return false;
        const InternalImage* pPicture = Images::FindNumberedPicture(own, nNumber);
        if (pPicture && pPicture->pCephalometry)
            pPicture->pCephalometry->description = std::move(diagnosis);
        else
            chunk.SkipEntry("the diagnosis is of no tracing");
    }
    return chunk.IsSound();
}

// Pictures without a tracing are passed over, and the first failed write ends the walk.
bool SaveCephalometry(QIODevice& file, const Geometry::Geometry& document)
{
    return std::ranges::all_of(document.GetPictures().vImages, [&](const auto& pPicture) {
        return !pPicture->pCephalometry || SaveTracing(file, *pPicture);
    });
}

bool SaveCephalometryDiagnosisField(QIODevice& file, const Geometry::Geometry& document)
{
    Images::PictureList diagnosed = document.GetPictures().GetOwnPictures();
    // Filtering comes before the list is written, so that it holds just the entries with a text.
    // If none is left, the field is still written with an empty list.
    std::erase_if(diagnosed, [](const InternalImage* pPicture) {
        return !pPicture->pCephalometry || pPicture->pCephalometry->description.empty();
    });
    return SaveChunk(file, DiagnosisId, [&](ChunkWriter& out) {
        out.List(diagnosed, 0, [&](const InternalImage* pPicture) {
            out.Value(pPicture->nType);
            out.Text(pPicture->pCephalometry->description);
        });
    });
}

} // namespace Kiru::Cephalometry
