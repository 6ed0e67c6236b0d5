/*
 * Reads and writes the pictures of a case, with their overlay and traced points, for the model
 * file and the study file. Both formats share the overlay chunk but name pictures differently: the
 * model file by position in the model's list, the study file by number. The remaining facts of a
 * picture, such as its date and number, travel in a separate chunk that is matched to the pictures
 * by order alone. Pictures therefore have to be loaded before the facts and the overlay that refer
 * to them, and saved in list order. Templates that take either a reader or a writer keep the
 * layout of both directions the same.
 */
#include "kiru/images/picturechunks.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/geometry/files/sectionerror.h"
#include "kiru/utils/log.h"

#include <QIODevice>

#include <algorithm>

namespace Kiru::Images
{

using Geometry::StudyChunk;
using Geometry::TransferNumbers;
using Utils::ChunkReader;
using Utils::ChunkWriter;

namespace
{

enum Tag : uint32_t {
    XRayTag = 2020,
    FrontXRayTag = 2021,
    OldPictureTag = 6100,
    PictureTag = 96100,

    // Each higher id of a picture chunk adds fields to those of the one before, and the same holds
    // for the overlay ids. Loaders therefore compare with >= and may rely on the numeric order.
    NumberedPictureId = 0x601,
    FlaggedPictureId = 0x602,
    ThirdFlagPictureId = 0x603,
    DatedPictureId = 0x604,
    OldOverlayId = 0x2503,
    OverlayWithThirdKindId = 0x2505,
    OverlayId = 0x2506,
};

bool Fail(const char* message)
{
    Utils::Log("Geometry::%s", message);
    return false;
}

bool ReadBytes(ChunkReader& in, QByteArray& bytes)
{
    uint32_t nSize = 0;
    // The upper limit keeps the size well within the int that QByteArray takes.
    if (!in.Count(nSize, 1) || nSize > INT32_MAX / 2)
        return in.Fail();
    // With size 0 the target is left as it is, so callers pass an empty array.
    if (nSize > 0)
        bytes = QByteArray(in.Take(nSize).data(), static_cast<int>(nSize));
    return true;
}

void WriteBytes(ChunkWriter& out, const QByteArray& bytes)
{
    out.Count(bytes.size());
    out.Bytes(bytes.data(), bytes.size());
}

template <typename Stream, typename Picture>
void TransferDate(Stream& stream, Picture& picture)
{
    // A date that isn't set is written as 0, 0, 0, because a null QDate gives 0 for each part.
    // Read back, these make no valid date, and the picture is marked as undated again.
    const QDate stored = picture.IsDateSet() ? picture.GetDate() : QDate();
    int32_t nDay = stored.day(), nMonth = stored.month(), nYear = stored.year();
    stream.Value(nDay, nMonth, nYear);
    if constexpr (Stream::IsReading) {
        const QDate date(nYear, nMonth, nDay);
        picture.SetDate(date, date.isValid());
    }
}

/// What a model file doesn't say of a picture.
template <typename Stream, typename Picture>
void TransferFacts(Stream& stream, Picture& picture)
{
    // The records have neither an id nor a length of their own. A field added, dropped or moved
    // here would shift every record after the first when existing files are read.
    stream.Value(picture.nType);
    stream.Flag(picture.bCephalometryPicture);
    stream.Flag(picture.bExtraFlag);
    stream.Flag(picture.bCephalometryFlag);
    TransferDate(stream, picture);
}

bool LoadKIRUImageData(Geometry::Geometry& document, ChunkReader in)
{
    std::wstring name;
    std::wstring description;
    QByteArray bytes;
    if (!in.Text8(name))
        return Fail("LoadKIRUImageData read image name error");
    if (!in.Text8(description))
        return Fail("LoadKIRUImageData read image description error");
    if (in.GetRemaining() < sizeof(uint32_t))
        return Fail("LoadKIRUImageData read error");
    if (!ReadBytes(in, bytes))
        return Fail("LoadKIRUImageData read error (3)");
    auto pPicture = std::make_shared<InternalImage>();
    pPicture->AllocateData(bytes, name, description);
    // A new picture starts with today's date marked as set, which would pass for a stored one. The
    // section holds no date, so the mark is taken away.
    pPicture->bDateSet = false;
    document.GetPictures().Append(std::move(pPicture));
    return Geometry::EndSection(document, in, "ImageData");
}

bool SaveKIRUImageData(QIODevice& file, const Geometry::Geometry& document)
{
    // Writes one chunk per picture and stops at the first that fails. Without pictures nothing is
    // written and the result is true.
    return std::ranges::all_of(document.GetPictures().vImages, [&](const auto& pPicture) {
        return Geometry::SaveChunk(file, PictureTag, [&](ChunkWriter& out) {
            out.Text8(pPicture->strName);
            out.Text8(pPicture->strDescription);
            WriteBytes(out, pPicture->bytes);
        });
    });
}

bool ReadPlacement(const char* name, ChunkReader in, int& nPicture, float& x, float& y, float& fAngle)
{
    if (in.Value(nPicture) && TransferNumbers(in, x, y, fAngle))
        return true;
    return Geometry::FailSection(name, in.GetReadNumber());
}

template <typename Stream, typename Overlay>
void TransferOverlay(Stream& stream, Overlay& overlay)
{
    stream.Value(overlay.nPicture);
    for (auto& fValue : overlay.placement)
        TransferNumbers(stream, fValue);
    TransferNumbers(stream, overlay.fScale);
    stream.Value(overlay.nOpacity);
}

/// A model file has no numbers: there the position in the model's own list names a picture.
bool SaveOverlay(QIODevice& file, const Geometry::Geometry& document, bool bByNumber)
{
    const CasePictures& pictures = document.GetPictures();
    const std::array<bool, 3>& shown = document.parameters.bAttachmentKindsShown;
    ChunkWriter out;
    // The file says which kinds are hidden, the document which are shown, hence the negation.
    out.Flag(!shown[0]);
    out.Flag(!shown[1]);
    TransferOverlay(out, pictures.overlay);
    // Has to count by the same test that the loop below skips by, or a reader would take the wrong
    // number of entries.
    out.Count(std::ranges::count_if(pictures.vImages, [](const auto& p) { return !p->points.isEmpty(); }));
    for (uint32_t i = 0; i < pictures.vImages.size(); ++i) {
        const InternalImage& picture = *pictures.vImages[i];
        if (picture.points.isEmpty())
            continue;
        // If only the third picture has points and its number is 7, the study file gets 7 here and
        // the model file 2.
        out.Value(bByNumber ? picture.nType : i);
        // 8 is the size of a point in bytes: two floats, to which the coordinates are narrowed.
        out.List(picture.points, 8, [&](const QPointF& point) {
            out.Value(static_cast<float>(point.x()), static_cast<float>(point.y()));
        });
    }
    // The last two flags stand behind the entries because chunks with lower ids end before them.
    out.Flag(!shown[2]);
    out.Flag(pictures.overlay.bFlag);
    return out.WriteTo(file, OverlayId);
}

} // namespace

bool LoadPictureSection(Geometry::Geometry& document, uint8_t nVersion, const Utils::Chunk& chunk)
{
    const ChunkReader in(chunk.payload);
    // Comes before the version is looked at, since the overlay chunk has the same layout in every
    // model file.
    if (chunk.nTag == OldOverlayId || chunk.nTag == OverlayWithThirdKindId || chunk.nTag == OverlayId)
        return LoadSharedChunk(document, chunk, "DSDAdditionalAttachments", LoadDSDAdditionalAttachments);
    // In the current version only pictures are taken from here on. Other tags give true, so that
    // sections of other subjects don't stop the loading.
    if (nVersion == Geometry::CurrentModelFileVersion)
        return chunk.nTag != PictureTag || LoadKIRUImageData(document, in);

    Geometry::GeometryParameters& state = document.parameters;
    switch (chunk.nTag) {
    case OldPictureTag:
        return LoadKIRUImageData(document, in);
    case XRayTag:
        // The z of ptXRay receives the angle of the X-ray, not a coordinate; the front X-ray has a
        // field of its own for it.
        return ReadPlacement("XRayImage", in, state.nXRayPicture, state.ptXRay.x, state.ptXRay.y,
                             state.ptXRay.z);
    case FrontXRayTag:
        return ReadPlacement("FrontXRayImage", in, state.nFrontXRayPicture, state.ptFrontXRay.x,
                             state.ptFrontXRay.y, state.fFrontXRayAngle);
    default:
        return true;
    }
}

bool SavePictureSection(QIODevice& file, const Geometry::Geometry& document, uint32_t nTag)
{
    // A tag that is neither of the two counts as saved, with nothing written.
    return nTag == PictureTag ? SaveKIRUImageData(file, document)
                              : nTag != OverlayId || SaveOverlay(file, document, false);
}

// The fallback to the position is what resolves overlays of model files: their pictures are loaded
// without numbers, so an entry for 2 matches none and takes the third picture. In a list numbered
// 5 and 6, the number 1 likewise gives the picture numbered 6. The list must not hold null, as
// each entry is dereferenced.
InternalImage* FindNumberedPicture(const PictureList& pictures, uint32_t nNumber)
{
    // Pictures that were never numbered all have the same.
    if (nNumber == InternalImage::NoNumber &&
        std::ranges::count(pictures, nNumber, &InternalImage::nType) > 1)
        return nullptr;
    const auto found = std::ranges::find(pictures, nNumber, &InternalImage::nType);
    return found != pictures.end() ? *found : GetPictureAt(pictures, nNumber);
}

bool LoadChunkINTERNALIMAGE(StudyChunk& chunk)
{
    auto pPicture = std::make_shared<InternalImage>();
    InternalImage& picture = *pPicture;
    // These two values stand for chunks with lower ids, which store neither the third flag nor a
    // date.
    picture.bCephalometryFlag = true;
    picture.bDateSet = false;
    chunk.WhileBytesRemain();
    chunk.Text(picture.strName);
    chunk.Text(picture.strDescription);
    // The number lies between the texts and the bytes, so it has to be read at this point or the
    // size of the bytes would be taken from the wrong place.
    if (chunk.nId >= NumberedPictureId)
        chunk.Value(picture.nType);
    ReadBytes(chunk, picture.bytes);
    if (chunk.nId >= FlaggedPictureId) {
        chunk.As<uint8_t>(picture.bCephalometryPicture);
        chunk.As<uint8_t>(picture.bExtraFlag);
    }
    if (chunk.nId >= ThirdFlagPictureId)
        chunk.Flag(picture.bCephalometryFlag);
    if (chunk.nId >= DatedPictureId)
        TransferDate(chunk, picture);
    chunk.document.GetPictures().Append(std::move(pPicture));
    return chunk.IsSound();
}

bool LoadPictureFacts(StudyChunk& chunk)
{
    // The first record belongs to the first picture, and so on. When the records run out early,
    // the remaining pictures keep what they have.
    for (const auto& pPicture : chunk.document.GetPictures().vImages) {
        if (!chunk.HasMore())
            break;
        TransferFacts(chunk, *pPicture);
    }
    return chunk.IsSound();
}

bool SavePictureFacts(QIODevice& file, const Geometry::Geometry& document)
{
    return Geometry::SaveChunk(file, Geometry::PictureFactsId, [&](ChunkWriter& out) {
        for (const auto& pPicture : document.GetPictures().vImages)
            TransferFacts(out, *pPicture);
    });
}

bool SaveGeometryImages(QIODevice& file, const Geometry::Geometry& document)
{
    for (const auto& pPicture : document.GetPictures().vImages) {
        ChunkWriter out;
        out.Text(pPicture->strName);
        out.Text(pPicture->strDescription);
        out.Value(pPicture->nType);
        WriteBytes(out, pPicture->bytes);
        out.Flag(pPicture->bCephalometryPicture);
        out.Flag(pPicture->bExtraFlag);
        out.Flag(pPicture->bCephalometryFlag);
        TransferDate(out, *pPicture);

        // The header has always said four bytes more than follow, and other readers count on it.
        const std::string& payload = out.GetPayload();
        // A payload of 100 bytes is announced as 104.
        const uint32_t header[] = {DatedPictureId, static_cast<uint32_t>(payload.size() + 4)};
        // The writer is checked first, so an unsound payload puts no header into the file.
        // Pictures written before a failure stay there.
        if (!out.IsSound() ||
            file.write(reinterpret_cast<const char*>(header), sizeof header) != sizeof header ||
            file.write(payload.data(), std::ssize(payload)) != std::ssize(payload))
            return false;
    }
    return true;
}

bool LoadDSDAdditionalAttachments(StudyChunk& chunk)
{
    CasePictures& pictures = chunk.document.GetPictures();
    // Starts from the present state, turned round to the sense of the file and back again
    // afterwards.
    const auto readHidden = [&](bool& bShown) {
        bool bHidden = !bShown;
        chunk.Flag(bHidden);
        bShown = !bHidden;
    };
    std::array<bool, 3>& shown = chunk.document.parameters.bAttachmentKindsShown;
    chunk.WhileBytesRemain();
    readHidden(shown[0]);
    // Gives the second kind the state of the first as the value its own reading starts from.
    shown[1] = shown[0];
    readHidden(shown[1]);
    TransferOverlay(chunk, pictures.overlay);

    int32_t nEntries = 0;
    chunk.Value(nEntries);
    const PictureList own = pictures.GetOwnPictures();
    // An entry takes at least 8 bytes, four for the number and four for the count of points. The
    // check is repeated for every entry, and a negative count runs the loop not at all.
    for (int32_t i = 0; i < nEntries && chunk.Expect(nEntries - i, 8); ++i) {
        uint32_t nNumber = 0;
        int32_t nPoints = 0;
        chunk.Value(nNumber, nPoints);
        QVector<QPointF> points;
        for (int32_t k = 0; k < nPoints && chunk.Expect(nPoints - k, 8); ++k) {
            float x = 0, y = 0;
            TransferNumbers(chunk, x, y);
            points.append({x, y});
        }
        // The points have been read in full by now, even if no picture takes them, so the next
        // entry begins at the right place.
        if (InternalImage* pPicture = FindNumberedPicture(own, nNumber))
            pPicture->SetPoints(std::move(points));
        else
            chunk.SkipEntry("the points are of no picture");
    }
    if (chunk.nId >= OverlayWithThirdKindId)
        readHidden(shown[2]);
    if (chunk.nId >= OverlayId)
        chunk.Flag(pictures.overlay.bFlag);
    return chunk.IsSound();
}

bool SaveDSDAdditionalAttachments(QIODevice& file, const Geometry::Geometry& document)
{
    // Names pictures by number, unlike the model file, since positions in one model's list say
    // nothing about the study.
    return SaveOverlay(file, document, true);
}

} // namespace Kiru::Images
