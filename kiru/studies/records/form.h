#pragma once

#include "kiru/utils/chunkstream.h"

#include <QDate>
#include <QTime>

namespace Kiru::Studies
{

/// Day, month and year. A null date is three zeros, and what is no date reads as null.
bool TransferDate(Utils::ChunkReader& in, QDate& date);
bool TransferDate(Utils::ChunkWriter& out, const QDate& date);
/// Hour, minute and second. A null time is written as midnight.
bool TransferTime(Utils::ChunkReader& in, QTime& time);
bool TransferTime(Utils::ChunkWriter& out, const QTime& time);
/// In 32 bits; only 1 is true.
bool TransferWideFlag(Utils::ChunkReader& in, bool& bFlag);
bool TransferWideFlag(Utils::ChunkWriter& out, bool bFlag);

/// So many fields of one kind, in the chunks from this id on.
struct FormRow {
    enum Kind { Text, Value, ByteFlag, WideFlag, Date, Time, Picture, UnusedByte };

    Kind kind;
    uint32_t nCount = 1;
    uint32_t nFirstId = 0;
};

/// A questionnaire of a fixed shape. Nothing in the editor knows what its fields ask, so those of each kind
/// stand in the order of the file.
struct Form {
    /// All fields empty, 0, false or null.
    explicit Form(std::span<const FormRow> shape);

    /// What the chunk is too old to have stays as it is.
    bool Read(Utils::ChunkReader& in, uint32_t nId);
    bool Write(Utils::ChunkWriter& out, uint32_t nId) const;

    std::span<const FormRow> rows;
    std::vector<std::wstring> vTexts;
    std::vector<uint32_t> vValues;
    std::vector<uint8_t> vFlags;
    std::vector<QDate> vDates;
    std::vector<QTime> vTimes;
    /// Encoded, as the file has them.
    std::vector<std::string> vPictures;
};

} // namespace Kiru::Studies
