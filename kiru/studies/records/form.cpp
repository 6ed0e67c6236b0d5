/*
 * Moves questionnaire records between memory and a chunk, with one template for both directions,
 * so that reading and writing keep the same order of fields. A table of rows drives it: the
 * constructor adds up the rows to size one vector for each kind of field, and Transfer walks the
 * same table with a running position in each vector. Failures are not checked row by row; the
 * state of the stream gives the result at the end.
 */
#include "kiru/studies/records/form.h"

#include <array>

namespace Kiru::Studies
{

namespace
{

template <typename Stored, typename Stream, typename Flag>
void TransferFlag(Stream& stream, Flag& nFlag)
{
    Stored stored = nFlag;
    stream.Value(stored);
    // Under a writer the field is const, so the assignment has to drop out at compile time.
    if constexpr (Stream::IsReading)
        nFlag = stored == 1;
}

template <typename Stream, typename Fields>
bool Transfer(Stream& stream, Fields& form, uint32_t nId)
{
    size_t nText = 0, nValue = 0, nFlag = 0, nDate = 0, nTime = 0, nPicture = 0;
    for (const FormRow& row : form.rows) {
        const auto each = [&](auto& fields, size_t& nNext, auto transferField) {
            // A row that is newer than the chunk transfers nothing, yet its count is added below,
            // so that later fields keep their places. With a chunk 0x1b51 and the date rows {Date,
            // 1} and {Date, 1, 0x1b52}, the first date is read and the second keeps its value.
            for (uint32_t i = 0; i < row.nCount && nId >= row.nFirstId; ++i)
                transferField(fields[nNext + i]);
            nNext += row.nCount;
        };
        switch (row.kind) {
        case FormRow::Text:
            each(form.vTexts, nText, [&](auto& text) { stream.Text(text); });
            break;
        case FormRow::Value:
            each(form.vValues, nValue, [&](auto& value) { stream.Value(value); });
            break;
        case FormRow::ByteFlag:
            each(form.vFlags, nFlag, [&](auto& flag) { TransferFlag<uint8_t>(stream, flag); });
            break;
        case FormRow::WideFlag:
            // Both widths of flag share one vector and one position, so their fields stand mixed,
            // in the order of the rows.
            each(form.vFlags, nFlag, [&](auto& flag) { TransferFlag<uint32_t>(stream, flag); });
            break;
        case FormRow::Date:
            each(form.vDates, nDate, [&](auto& date) { TransferDate(stream, date); });
            break;
        case FormRow::Time:
            each(form.vTimes, nTime, [&](auto& time) { TransferTime(stream, time); });
            break;
        case FormRow::Picture:
            each(form.vPictures, nPicture, [&](auto& picture) { stream.Blob(picture); });
            break;
        case FormRow::UnusedByte:
            // This doesn't go through the helper above, so nFirstId has no say for such a row.
            stream.Skip(row.nCount);
            break;
        }
    }
    return stream.IsSound();
}

} // namespace

bool TransferDate(Utils::ChunkReader& in, QDate& date)
{
    int32_t nDay = 0, nMonth = 0, nYear = 0;
    if (in.Value(nDay, nMonth, nYear))
        date = QDate(nYear, nMonth, nDay);
    return in.IsSound();
}

bool TransferDate(Utils::ChunkWriter& out, const QDate& date)
{
    return out.Value(date.day(), date.month(), date.year());
}

bool TransferTime(Utils::ChunkReader& in, QTime& time)
{
    int32_t nHour = 0, nMinute = 0, nSecond = 0;
    if (in.Value(nHour, nMinute, nSecond))
        time = QTime(nHour, nMinute, nSecond);
    return in.IsSound();
}

bool TransferTime(Utils::ChunkWriter& out, const QTime& time)
{
    // An invalid QTime gives -1 for its hour, minute and second, so zeros are written in their
    // place.
    return time.isValid() ? out.Value(time.hour(), time.minute(), time.second()) : out.Value(0, 0, 0);
}

bool TransferWideFlag(Utils::ChunkReader& in, bool& bFlag)
{
    TransferFlag<uint32_t>(in, bFlag);
    return in.IsSound();
}

bool TransferWideFlag(Utils::ChunkWriter& out, bool bFlag)
{
    return out.As<uint32_t>(bFlag);
}

Form::Form(std::span<const FormRow> shape) : rows(shape)
{
    // UnusedByte sizes the array as the last of the kinds. A new kind has to stand before it, or
    // its count would fall outside.
    std::array<size_t, FormRow::UnusedByte + 1> counts{};
    for (const FormRow& row : rows)
        counts[row.kind] += row.nCount;
    vTexts.resize(counts[FormRow::Text]);
    vValues.resize(counts[FormRow::Value]);
    vFlags.resize(counts[FormRow::ByteFlag] + counts[FormRow::WideFlag]);
    vDates.resize(counts[FormRow::Date]);
    vTimes.resize(counts[FormRow::Time]);
    vPictures.resize(counts[FormRow::Picture]);
}

bool Form::Read(Utils::ChunkReader& in, uint32_t nId)
{
    return Transfer(in, *this, nId);
}

bool Form::Write(Utils::ChunkWriter& out, uint32_t nId) const
{
    return Transfer(out, *this, nId);
}

} // namespace Kiru::Studies
