/*
 * Moves the chunks that concern the whole study between a file and the study's data. Where a
 * Transfer template exists, it serves both directions, so reader and writer share one field order;
 * Stream::IsReading marks where they must differ. Loaders use the chunk's own id to tell which
 * fields an older layout has, while savers write the ids in ChunkId. The patient card is an
 * exception: its bytes are kept and go back under their old id. A saver with nothing to write
 * returns true.
 */
#include "kiru/studies/chunks/studychunks.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/studies/study.h"

#include <algorithm>

namespace Kiru::Studies
{

using Geometry::SaveChunk;
using Geometry::StudyChunk;
using Utils::ChunkWriter;

namespace
{

/// Those that are written.
enum ChunkId : uint32_t {
    ComparisonId = 0x202,
    CustomViewId = 0x1011,
    PersonalInformationId = 0x1882,
    ZeroModelId = 0x1890,
    InterviewId = 0x1b32,
    DoctorInterviewId = 0x1b53,
    StudyInformationId = 0x1b70,
    DoctorInterviewWithListsId = 0x1c51,
    DiagnosticId = 0x1d51,
};

// From this id on the record ends with two more dates and a flag. It is only compared with, as the
// saver writes 0x1882.
constexpr uint32_t PersonalInformationWithDatesId = 0x1881;

// The places give the order in the file, not that of the array. Single results of Text are not
// looked at; the stream's state at the end answers for the whole list.
template <typename Stream, typename Texts>
bool TransferTexts(Stream& stream, Texts& texts, std::initializer_list<size_t> places)
{
    for (const size_t nPlace : places)
        stream.Text(texts[nPlace]);
    return stream.IsSound();
}

template <typename Stream, typename Settings>
bool TransferCustomView(Stream& stream, Settings& view, uint32_t nId)
{
    stream.Value(view.nValues, view.nFlags);
    // The first flag passes through the stream twice, among the six above and here as a uint32_t.
    // Both belong to the layout; without this line nWords would be read from the wrong position.
    stream.template As<uint32_t>(view.nFlags[0]);
    stream.Value(view.nWords, view.nKinds);
    // 0x1010 ends before the ids, so they keep the zeros from the reset in LoadCustomViewSettings.
    return nId < CustomViewId ? stream.IsSound() : stream.Value(view.nIds);
}

template <typename Stream, typename Record>
bool TransferPersonalInformation(Stream& stream, Record& person, uint32_t nId)
{
    // 0x1882 has twelve texts, with places 6 and 7 ahead of 5. Older ids have nine: after place 5
    // comes 9, and places 6 to 8 are left as they were.
    if (nId == PersonalInformationId)
        TransferTexts(stream, person.texts, {0, 1, 2, 3, 4, 6, 7, 5, 8, 9, 10, 11});
    else
        TransferTexts(stream, person.texts, {0, 1, 2, 3, 4, 5, 9, 10, 11});
    TransferDate(stream, person.dates[0]);
    bool bPicture = person.Picture.has_value();
    TransferWideFlag(stream, bPicture);
    if (bPicture) {
        if constexpr (Stream::IsReading)
            person.Picture.emplace();
        stream.Blob(*person.Picture);
    }
    if (nId >= PersonalInformationWithDatesId) {
        TransferDate(stream, person.dates[1]);
        TransferDate(stream, person.dates[2]);
        TransferWideFlag(stream, person.bFlag);
    }
    return stream.IsSound();
}

template <typename Stream, typename Record>
bool TransferInterview(Stream& stream, Record& interview, uint32_t nId)
{
    // 0x1b32 has three texts to a question, 0x1b30 has two.
    const size_t nTexts = nId == InterviewId ? 3 : 2;
    stream.Text(interview.Title);
    stream.Value(interview.Day, interview.Month, interview.Year);
    // The writer reduces the flag to its lowest byte: 0x101 is written as true, 2 as false. The
    // reader takes the stored value as it is, and only from 0x1b32; in 0x1b30 the questions follow
    // the date at once.
    if constexpr (!Stream::IsReading)
        TransferWideFlag(stream, (interview.nFlag & 0xFF) == 1);
    else if (nId == InterviewId)
        stream.Value(interview.nFlag);
    return stream.List(interview.Questions, 4 * nTexts, [&](auto& question) {
        for (size_t i = 0; i < nTexts; ++i)
            stream.Text(question.texts[i]);
    });
}

template <typename Stream, typename Entries>
void TransferEntries(Stream& stream, Entries& entries)
{
    if constexpr (Stream::IsReading) {
        // The count has a sign, and what is below 0 means none.
        int32_t nCount = 0;
        // The count is read through a copy of the reader, so the stream itself still stands before
        // it and List can read it again. With a count of -1 its four bytes are skipped here, so
        // that the next field starts in the right place, and the entries stay as they were.
        if (Utils::ChunkReader(stream).Value(nCount) && nCount < 0) {
            stream.Skip(sizeof nCount);
            return;
        }
    }
    stream.List(entries, 12, [&](auto& entry) {
        TransferTexts(stream, entry.texts, {0, 1});
        stream.Value(entry.Value);
    });
}

// Both ids, 0x1c50 and 0x1c51, share this one layout. Numbers, the table and the lists stand
// between the texts, so the order of the calls is the file format: moving one would make saved
// files unreadable.
template <typename Stream, typename Record>
bool TransferWithLists(Stream& stream, Record& interview)
{
    auto& texts = interview.texts;
    stream.Text(interview.Title);
    TransferDate(stream, interview.Date);
    stream.Text(texts[0]);
    stream.Value(interview.values[0]);
    stream.Text(texts[1]);
    stream.Value(interview.table);
    TransferTexts(stream, texts, {2, 3});
    stream.Value(interview.values[1]);
    stream.Text(texts[4]);
    TransferEntries(stream, interview.lists[0]);
    TransferEntries(stream, interview.lists[1]);
    stream.Text(texts[5]);
    TransferEntries(stream, interview.lists[2]);
    TransferTexts(stream, texts, {6, 7});
    stream.Value(interview.values[2]);
    return TransferTexts(stream, texts, {8, 9});
}

template <typename Record>
bool LoadTitledForm(StudyChunk& chunk, std::vector<Record>& records)
{
    Record& record = records.emplace_back();
    return chunk.Text(record.Title) && record.Read(chunk, chunk.nId);
}

// One chunk for each record. The first failed write ends the loop with false; an empty list writes
// nothing and gives true.
template <typename Record, typename Write>
bool SaveEach(QIODevice& file, uint32_t nId, const std::vector<Record>& records, Write write)
{
    return std::all_of(records.begin(), records.end(), [&](const Record& record) {
        return SaveChunk(file, nId, [&](ChunkWriter& out) { write(out, record, nId); });
    });
}

} // namespace

bool LoadChunkCOMPARISON(StudyChunk& chunk, LoadedCase& loaded)
{
    if (TransferWideFlag(chunk, loaded.data.bComparison) && loaded.data.bComparison)
        chunk.document.SetComparisonMode();
    return chunk.IsSound();
}

bool LoadChunkFC_ZEROMODEL(StudyChunk& chunk, LoadedCase& loaded)
{
    return TransferWideFlag(chunk, loaded.data.bZeroModel);
}

bool LoadCustomViewSettings(StudyChunk& chunk, LoadedCase& loaded)
{
    loaded.customViewSettings = {};
    return TransferCustomView(chunk, loaded.customViewSettings, chunk.nId);
}

bool LoadEditorNotes(StudyChunk& chunk, LoadedCase& loaded)
{
    return chunk.Blob(loaded.data.editorNotes);
}

bool LoadStudyInformation(StudyChunk& chunk, LoadedCase& loaded)
{
    auto& information = loaded.data.information;
    if (!information)
        information.emplace();
    chunk.WhileBytesRemain();
    for (std::wstring& text : information->texts)
        chunk.Text(text);
    int32_t nYear = 0, nMonth = 0, nDay = 0;
    chunk.Value(nYear, nMonth, nDay);
    information->date = QDate(nYear, nMonth, nDay);
    return TransferTime(chunk, information->time);
}

bool LoadChunkPersonalInformation(StudyChunk& chunk, LoadedCase& loaded)
{
    return TransferPersonalInformation(chunk, loaded.data.personalInformation, chunk.nId);
}

bool LoadRusianData(StudyChunk& chunk, LoadedCase& loaded)
{
    if (loaded.pPatientCard)
        chunk.SkipEntry("a card gives way to a later one");
    const auto pCard = std::make_shared<RusianData>();
    // Take uses up the chunk, so the fields are read below through a second reader over the same
    // bytes. The copy in payload is what SavePatientCard writes back.
    const std::span<const char> payload = chunk.Take(chunk.GetRemaining());
    pCard->nChunkId = chunk.nId;
    pCard->payload.assign(payload.begin(), payload.end());
    // Handed over before Read, so a card whose fields can't be read still keeps its bytes.
    loaded.pPatientCard = pCard;

    Utils::ChunkReader in(payload);
    if (pCard->Read(in, chunk.nId))
        return true;
    // The log names the field that failed.
    static_cast<Utils::ChunkReader&>(chunk) = in;
    return false;
}

bool LoadInterview(StudyChunk& chunk, LoadedCase& loaded)
{
    return TransferInterview(chunk, loaded.data.vInterviews.emplace_back(), chunk.nId);
}

bool LoadDoctorInterview(StudyChunk& chunk, LoadedCase& loaded)
{
    return LoadTitledForm(chunk, loaded.data.vDoctorInterviews);
}

bool LoadDoctorInterviewWithLists(StudyChunk& chunk, LoadedCase& loaded)
{
    return TransferWithLists(chunk, loaded.data.vDoctorInterviewsWithLists.emplace_back());
}

bool LoadDiagnostics(StudyChunk& chunk, LoadedCase& loaded)
{
    return LoadTitledForm(chunk, loaded.data.vDiagnostics);
}

bool SaveChunkCOMPARISON(QIODevice& file, const StudyData& data)
{
    return SaveChunk(file, ComparisonId, [&](auto& out) { TransferWideFlag(out, data.bComparison); });
}

bool SaveChunkFC_ZEROMODEL(QIODevice& file, const StudyData& data)
{
    return SaveChunk(file, ZeroModelId, [&](auto& out) { TransferWideFlag(out, data.bZeroModel); });
}

bool WriteCustomViewSettingsChunk(QIODevice& file, const Study& study)
{
    return SaveChunk(file, CustomViewId,
                     [&](auto& out) { TransferCustomView(out, study.customViewSettings, CustomViewId); });
}

bool SaveEditorNotes(QIODevice& file, const Study& study, const Geometry::Geometry& document)
{
    const std::string& notes = study.GetData().editorNotes;
    return notes.empty() || &document != study.GetGeometry(0) ||
           SaveChunk(file, Geometry::EditorNotesId, [&](ChunkWriter& out) { out.Blob(notes); });
}

bool WriteStudyInformationChunk(QIODevice& file, const StudyData& data)
{
    return !data.information || SaveChunk(file, StudyInformationId, [&](ChunkWriter& out) {
        for (const std::wstring& text : data.information->texts)
            out.Text(text);
        // An invalid QDate gives 0 for year, month and day, and LoadStudyInformation turns these
        // into an invalid date again.
        const QDate& date = data.information->date;
        out.Value(date.year(), date.month(), date.day());
        TransferTime(out, data.information->time);
    });
}

bool SaveChunkPersonalInformation(QIODevice& file, const StudyData& data)
{
    return SaveChunk(file, PersonalInformationId, [&](ChunkWriter& out) {
        TransferPersonalInformation(out, data.personalInformation, PersonalInformationId);
    });
}

bool SavePatientCard(QIODevice& file, const Geometry::Geometry& document)
{
    // The card goes out under the id it was read with, such as 0x1b11, because the payload is
    // still in that layout.
    const RusianData* pCard = document.GetArchive().pPatientCard.get();
    return !pCard || Utils::WriteChunk(file, pCard->nChunkId, pCard->payload);
}

bool SaveChunkInterviews(QIODevice& file, const StudyData& data)
{
    const auto writeForm = [](ChunkWriter& out, const auto& form, uint32_t nId) {
        out.Text(form.Title);
        form.Write(out, nId);
    };
    return SaveEach(file, InterviewId, data.vInterviews, TransferInterview<ChunkWriter, const Interview>) &&
           SaveEach(file, DoctorInterviewId, data.vDoctorInterviews, writeForm) &&
           SaveEach(file, DoctorInterviewWithListsId, data.vDoctorInterviewsWithLists,
                    [](ChunkWriter& out, const auto& record, uint32_t) { TransferWithLists(out, record); }) &&
           SaveEach(file, DiagnosticId, data.vDiagnostics, writeForm);
}

} // namespace Kiru::Studies
