#pragma once

#include "kiru/math/points.h"
#include "kiru/utils/chunkstream.h"

/// Points as most sections of the model file hold them: turned by -90 degrees about z. Each function serves
/// a ChunkReader and a ChunkWriter.
namespace Kiru::Geometry
{

inline constexpr size_t StoredObjectPointSize = 15;

/// Coordinates only change places, so that a point comes back as it was. One that is no number is damage.
template <typename Stream, typename Point>
bool TransferTurnedPoint(Stream& stream, Point& point)
{
    if constexpr (Stream::IsReading) {
        Math::Point stored(point.y, 0 - point.x, point.z);
        if (!stream.Value(stored) || !IsFinite(stored))
            return stream.Fail();
        point = {0 - stored.y, stored.x, stored.z};
        return true;
    } else {
        return stream.Value(Math::Point(point.y, 0 - point.x, point.z));
    }
}

/// The jaw and the part of a type code, a byte for each.
inline uint32_t GetCodeOfJawAndPart(uint8_t nJaw, uint8_t nPart)
{
    return ((nJaw & 0x7F) == 1 ? 0x10000u : 0u) | uint32_t{nPart} << 8;
}

/// The position, whether it is set, and the object that it lies on; the face isn't kept. An empty point that
/// isn't set is all zeros.
template <typename Stream, typename ObjectPoint, typename Flag>
bool TransferObjectPoint(Stream& stream, ObjectPoint& point, Flag& bSet)
{
    TransferTurnedPoint(stream, point.ptPosition);
    stream.template As<uint8_t>(bSet);
    const auto nStoredCode = point.nObjectId & 0x1FF00;
    uint8_t nJaw = nStoredCode & 0x10000 ? 1 : bSet || nStoredCode != 0 ? 2 : 0;
    auto nPart = static_cast<uint8_t>(nStoredCode >> 8);
    if (!stream.Value(nJaw, nPart))
        return false;
    if constexpr (Stream::IsReading)
        point.nObjectId = GetCodeOfJawAndPart(nJaw, nPart);
    return true;
}

} // namespace Kiru::Geometry
