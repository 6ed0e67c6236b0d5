/*
 * Turns one JPEG stream of the lossless Huffman process into 16-bit samples. Decode walks from
 * marker to marker and gathers what the segments say in a single Header: the frame gives size and
 * precision, the tables give the codes, and the scan header picks table, predictor and point
 * transform. The coded bytes behind the scan header are copied out, decoded line by line into
 * differences and then summed up to samples in place. Frame and tables must therefore come before
 * the scan, and a second scan is refused. The output is complete only when Decode has returned
 * true.
 */
#include "kiru/layers/dicom/jpeglosslessdecoder.h"

#include "kiru/utils/log.h"

#include <algorithm>
#include <array>
#include <cstring>
#include <numeric>

namespace Kiru::Layers
{

namespace
{

using Bytes = std::span<const uint8_t>;

enum Marker : uint8_t {
    LosslessFrame = 0xC3,
    HuffmanTables = 0xC4,
    StartOfImage = 0xD8,
    EndOfImage = 0xD9,
    StartOfScan = 0xDA,
    Application = 0xE0,
    Comment = 0xFE,
};

constexpr int LookaheadBits = 10;
/// A code and the bits after it take no more.
constexpr size_t MostBytesOfSample = 4;

// Codes are found in two steps: the next 10 bits index a table that answers for codes of up to 10
// bits, and only longer ones need the search by length.
struct HuffmanTable {
    bool bDefined = false;
    /// Length << 8 | symbol of the code that begins with these bits; 0 for a longer one.
    std::array<uint16_t, 1 << LookaheadBits> lookahead{};
    /// By length: the first code that is too large, and what leads from a code to its symbol.
    std::array<int, 17> codeEnd{};
    std::array<int, 17> symbolShift{};
    std::array<uint8_t, 256> symbols{};

    // Codes rise by one within a length and double when the length grows, so the counts and the
    // order of the symbols fix them all. The caller sees to it that there are at most 256 values.
    // After a failure bDefined stays false, and ReadScanHeader refuses the table.
    bool Build(Bytes counts, Bytes values)
    {
        *this = {};
        std::ranges::copy(values, symbols.begin());
        int nCode = 0;
        int nIndex = 0;
        for (int nLength = 1; nLength <= 16; ++nLength, nCode <<= 1) {
            // Only 1 << nLength codes of a length exist. Three codes of one bit give 0 + 3 > 2 and
            // are refused here, before the fill below could run past the lookahead.
            if (nCode + counts[nLength - 1] > 1 << nLength)
                return false;
            symbolShift[nLength] = nIndex - nCode;
            for (int i = 0; i < counts[nLength - 1]; ++i, ++nCode, ++nIndex) {
                if (nLength > LookaheadBits)
                    continue;
                const int nFree = LookaheadBits - nLength;
                // Every entry that begins with the code gets it: code 101 of length 3 leaves 7
                // bits free and fills the 128 entries from 640 to 767.
                std::fill_n(&lookahead[nCode << nFree], 1 << nFree, nLength << 8 | symbols[nIndex]);
            }
            codeEnd[nLength] = nCode;
        }
        return bDefined = true;
    }

    /// As an entry of the lookahead; 0 when these 16 bits begin with no code.
    int FindLongCode(int nBits) const
    {
        // The lookahead has ruled out the shorter codes, so a prefix below the end of its length
        // is a code of just that length, and the shift leads to its symbol.
        for (int nLength = LookaheadBits + 1; nLength <= 16; ++nLength)
            if (const int nCode = nBits >> (16 - nLength); nCode < codeEnd[nLength])
                return nLength << 8 | symbols[nCode + symbolShift[nLength]];
        return 0;
    }
};

struct Header {
    size_t nWidth = 0;
    size_t nHeight = 0;
    int nPrecision = 0;
    /// Three bytes each.
    Bytes components;
    std::array<HuffmanTable, 4> tables;
    // Points into the tables of this same Header, so a copy of the Header would still refer to the
    // first one.
    const HuffmanTable* pTable = nullptr;
    int nPredictor = 0;
    int nPointTransform = 0;
};

size_t GetWord(Bytes bytes, size_t nOffset)
{
    return size_t{bytes[nOffset]} << 8 | bytes[nOffset + 1];
}

bool ReadFrameHeader(Bytes segment, Header& header)
{
    // The sixth byte counts the components, so a single one makes 9 bytes. The exact size is what
    // lets ReadScanHeader step through them by three.
    if (segment.size() < 6 || segment.size() != 6 + 3 * size_t{segment[5]})
        return false;
    header.nPrecision = segment[0];
    header.nHeight = GetWord(segment, 1);
    header.nWidth = GetWord(segment, 3);
    header.components = segment.subspan(6);
    return header.nPrecision >= 2 && header.nPrecision <= 16 && header.nWidth > 0 && header.nHeight > 0;
}

bool ReadTables(Bytes segment, Header& header)
{
    while (!segment.empty()) {
        if (segment.size() < 17)
            return false;
        const Bytes counts = segment.subspan(1, 16);
        // The sum can reach 16 * 255 = 4080 while a table holds 256 symbols, so it is checked
        // before Build copies them.
        const size_t nSymbols = std::accumulate(counts.begin(), counts.end(), size_t{0});
        const size_t nSlot = segment[0] & 15;
        if (nSymbols > 256 || nSymbols > segment.size() - 17 || nSlot >= header.tables.size())
            return false;
        // The high half of the byte is the class. Tables of a class other than 0 aren't built, but
        // their bytes are stepped over all the same.
        if (segment[0] >> 4 == 0 && !header.tables[nSlot].Build(counts, segment.subspan(17, nSymbols)))
            return false;
        segment = segment.subspan(17 + nSymbols);
    }
    return true;
}

bool ReadScanHeader(Bytes segment, Header& header)
{
    if (segment.size() != 6 || segment[0] != 1)
        return false;
    bool bKnown = false;
    // Without an earlier frame header there are no components, so bKnown stays false and the scan
    // is refused.
    for (size_t i = 0; i < header.components.size(); i += 3) {
        bKnown |= header.components[i] == segment[1];
        if (header.components[i + 1] != 0x11)
            return false;
    }
    const size_t nSlot = segment[2] >> 4;
    if (!bKnown || nSlot >= header.tables.size() || !header.tables[nSlot].bDefined)
        return false;
    header.pTable = &header.tables[nSlot];
    header.nPredictor = segment[3];
    header.nPointTransform = segment[5] & 15;
    // Keeps the shift for the first sample in DecodeScan from becoming negative.
    return header.nPointTransform < header.nPrecision;
}

/// Takes the bytes up to the next marker from the input, without the zero that follows each FF.
std::vector<uint8_t> TakeScan(Bytes& input, size_t nSpareRoom)
{
    std::vector<uint8_t> scan;
    // The spare room is reserved now so that DecodeScan can append its zeros without moving the
    // bytes.
    scan.reserve(input.size() + nSpareRoom);
    while (!input.empty()) {
        const auto* pMark = static_cast<const uint8_t*>(std::memchr(input.data(), 0xFF, input.size()));
        const size_t nPlain = pMark ? static_cast<size_t>(pMark - input.data()) : input.size();
        scan.insert(scan.end(), input.data(), input.data() + nPlain);
        input = input.subspan(nPlain);
        // An FF with anything but 0 behind it begins a marker, which stays in the input for Decode
        // to go on with.
        if (input.size() < 2 || input[1] != 0)
            break;
        scan.push_back(0xFF);
        input = input.subspan(2);
    }
    return scan;
}

/// Of one line, modulo 65536. The bytes must reach as far as the line can, and eight more.
bool DecodeDifferences(const uint8_t* pScan, size_t& nBit, const HuffmanTable& table,
                       std::span<uint16_t> line)
{
    size_t nPosition = nBit;
    for (uint16_t& nDifference : line) {
        uint64_t nWindow = 0;
        std::memcpy(&nWindow, pScan + nPosition / 8, sizeof nWindow);
        // The first byte of the stream becomes the highest. At most 7 bits are then shifted out,
        // so 57 remain, and the longest code with its extra bits needs 16 + 15 = 31.
        nWindow = __builtin_bswap64(nWindow) << nPosition % 8;

        int nEntry = table.lookahead[nWindow >> (64 - LookaheadBits)];
        if (nEntry == 0 && (nEntry = table.FindLongCode(static_cast<int>(nWindow >> 48))) == 0)
            return false;
        const int nLength = nEntry >> 8;
        const int nCategory = nEntry & 255;
        if (nCategory >= 16) {
            if (nCategory > 16)
                return false;
            nDifference = 32768;
            nPosition += nLength;
            continue;
        }
        nWindow <<= nLength;
        // Shifted in two steps, because category 0 would otherwise shift by 64, which is
        // undefined.
        const auto nValue = static_cast<uint32_t>(nWindow >> 1 >> (63 - nCategory));
        // A leading 0 means a negative difference.
        const uint32_t nNegative = static_cast<uint32_t>(nWindow >> 63) - 1;
        // In category 3 the bits 101 stand for 5, and the bits 010 for 2 - 7 = -5.
        nDifference = static_cast<uint16_t>(nValue - (nNegative & ((1u << nCategory) - 1)));
        nPosition += nLength + nCategory;
    }
    nBit = nPosition;
    return true;
}

template <typename Predict>
void AddPredictions(std::span<uint16_t> line, const uint16_t* pAbove, Predict predict)
{
    int nLeft = line[0];
    for (size_t x = 1; x < line.size(); ++x)
        nLeft = line[x] = static_cast<uint16_t>(line[x] + predict(nLeft, pAbove[x], pAbove[x - 1]));
}

/// Turns differences into samples, the first of which is there already.
void Reconstruct(std::span<uint16_t> line, const uint16_t* pAbove, int nPredictor)
{
    switch (nPredictor) {
    case 1:
        return AddPredictions(line, pAbove, [](int a, int, int) { return a; });
    case 2:
        return AddPredictions(line, pAbove, [](int, int b, int) { return b; });
    case 3:
        return AddPredictions(line, pAbove, [](int, int, int c) { return c; });
    case 4:
        return AddPredictions(line, pAbove, [](int a, int b, int c) { return a + b - c; });
    case 5:
        return AddPredictions(line, pAbove, [](int a, int b, int c) { return a + ((b - c) >> 1); });
    case 6:
        return AddPredictions(line, pAbove, [](int a, int b, int c) { return b + ((a - c) >> 1); });
    case 7:
        return AddPredictions(line, pAbove, [](int a, int b, int) { return (a + b) >> 1; });
    default:
        return;
    }
}

bool DecodeScan(Bytes& input, const Header& header, std::vector<uint16_t>& output)
{
    const size_t nSpareRoom = header.nWidth * MostBytesOfSample + sizeof(uint64_t);
    std::vector<uint8_t> scan = TakeScan(input, nSpareRoom);
    const size_t nBits = scan.size() * 8;
    // A sample takes at least one bit, so a size that the scan can't fill is refused before the
    // output is allocated.
    if (header.nWidth * header.nHeight > nBits)
        return false;
    scan.resize(scan.size() + nSpareRoom);
    output.resize(header.nWidth * header.nHeight);

    size_t nBit = 0;
    for (size_t y = 0; y < header.nHeight; ++y) {
        const std::span line(&output[y * header.nWidth], header.nWidth);
        // The zeros behind the scan let a line that is cut off be read without leaving the buffer.
        // Having run into them shows as nBit > nBits.
        if (!DecodeDifferences(scan.data(), nBit, *header.pTable, line) || nBit > nBits)
            return false;
        const uint16_t* pAbove = y == 0 ? line.data() : line.data() - header.nWidth;
        // The very first sample is predicted as the middle of the range, 2048 for 12 bits without
        // a point transform. Later lines begin from the sample above.
        line[0] += y == 0 ? 1 << (header.nPrecision - header.nPointTransform - 1) : pAbove[0];
        Reconstruct(line, pAbove, y == 0 ? 1 : header.nPredictor);
    }
    if (header.nPointTransform > 0)
        for (uint16_t& nSample : output)
            nSample <<= header.nPointTransform;
    return true;
}

bool IsPadding(Bytes bytes)
{
    return std::ranges::all_of(bytes, [](uint8_t nByte) { return nByte == 0 || nByte == 0xFF; });
}

} // namespace

bool JpegLosslessDecoder::Decode()
{
    if (input_.size() < 2 || input_[0] != 0xFF || input_[1] != StartOfImage)
        return false;
    Header header;
    bool bDecoded = false;
    // Input that isn't padding holds some byte other than FF, so the loop that skips FF below
    // can't run off the end.
    for (Bytes rest = input_.subspan(2); !IsPadding(rest);) {
        if (rest[0] != 0xFF)
            return false;
        // Any number of FF may fill up before a marker.
        while (rest[0] == 0xFF)
            rest = rest.subspan(1);
        const uint8_t nMarker = rest[0];
        rest = rest.subspan(1);
        // The byte that makes a fragment even may be any.
        if (nMarker == EndOfImage)
            return bDecoded && (rest.size() == 1 || IsPadding(rest));
        if (nMarker != LosslessFrame && nMarker != HuffmanTables && nMarker != StartOfScan &&
            nMarker != Application && nMarker != Comment) {
            Utils::Log("Decode() - unsoported StartOfFrame type ");
            return false;
        }

        if (rest.size() < 2 || GetWord(rest, 0) < 2 || GetWord(rest, 0) > rest.size())
            return false;
        // The length counts its own two bytes: 11 means a segment of 9.
        const Bytes segment = rest.subspan(2, GetWord(rest, 0) - 2);
        rest = rest.subspan(2 + segment.size());
        if (nMarker == LosslessFrame &&
            (!ReadFrameHeader(segment, header) ||
             (nSampleCount_ != 0 && header.nWidth * header.nHeight != nSampleCount_)))
            return false;
        if (nMarker == HuffmanTables && !ReadTables(segment, header))
            return false;
        if (nMarker == StartOfScan) {
            if (bDecoded || !ReadScanHeader(segment, header) || !DecodeScan(rest, header, output))
                return false;
            bDecoded = true;
        }
    }
    // Reached when only padding is left, so a missing end marker is accepted once the scan has
    // been decoded.
    return bDecoded;
}

} // namespace Kiru::Layers
