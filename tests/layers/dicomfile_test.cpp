/*
 * Checks how a single DICOM file is read: its pixel values, names and nested sequences, the reason
 * given when it is refused, and the two decoders for packed pixels. Most tests start from a valid
 * slice of 2 x 2 pixels, replace a few elements through SliceWith or FileWith, and send the bytes
 * through Read. GetValues then turns raw samples into the numbers they stand for. Tests of the
 * JPEG decoder go through Decode without a file around the stream, with damage done by Changed at
 * fixed offsets.
 */
#include "kiru/layers/dicom/dicomloader.h"
#include "kiru/layers/dicom/jpeglosslessdecoder.h"
#include "kiru/layers/dicom/rundecoder.h"
#include "kiru/utils/stringutils.h"
#include "tests/support/fixtures/dicomfiles.h"

#include <gtest/gtest.h>

#include <random>

using namespace Kiru;
using namespace Kiru::Fixtures;
using namespace Kiru::Layers;
using namespace std::string_literals;

namespace
{

using Samples = std::vector<uint16_t>;
using Values = std::vector<int>;

constexpr uint32_t Pixels = 0x7FE00010;

// A view and not a copy, so the string must outlive whatever reads from it.
ByteSpan AsBytes(const std::string& bytes)
{
    return {reinterpret_cast<const uint8_t*>(bytes.data()), bytes.size()};
}

// Each file read here is also checked for agreement between the returned flag and the failure:
// true must go with None, and false with a reason.
DicomLoader Read(const std::string& file)
{
    DicomSource source(AsBytes(file));
    DicomLoader record;
    const bool bRead = record.ReadDicomFilePrefix(source, false);
    EXPECT_EQ(bRead, record.failure == DicomFailure::None);
    return record;
}

Values GetValues(const DicomLoader& record)
{
    Values values;
    for (const Samples& frame : record.vFrames)
        for (const uint16_t nSample : frame)
            values.push_back(record.GetStoredValue(nSample));
    // One flat list, frame after frame, with sign and unused bits already dealt with by
    // GetStoredValue.
    return values;
}

/// Of 2 x 2 pixels with the values below, and with these elements added or replaced.
DicomSet SliceWith(DicomSet changes = {})
{
    DicomSet set = CtScan{.nColumns = 2, .nRows = 2}.GetSlice(0);
    set[Pixels] = DicomWords(Samples{1, 2, 3, 0xFFFF});
    // Merging moves over just those elements that changes doesn't have yet, so the caller's own
    // win over those of the slice.
    changes.merge(set);
    return changes;
}
// The last sample is 0xFFFF, which is -1 because the slice holds signed values. A reader that lost
// the sign would give 65535.
const Values Plain{1, 2, 3, -1};
const std::string PlainJpeg = EncodeLosslessJpeg(Samples{1, 2, 3, 0xFFFF}, 2);

std::string FileWith(const DicomSet& changes, const std::string& syntax = ExplicitSyntax)
{
    return EncodeDicomFile(SliceWith(changes), syntax);
}

// A new decoder for each stream, so nothing is left over from the one before. A refusal becomes an
// empty optional, which can be compared with the expected samples directly.
std::optional<Samples> Decode(const std::string& stream)
{
    JpegLosslessDecoder decoder;
    decoder.SetInput(AsBytes(stream));
    return decoder.Decode() ? std::optional(decoder.output) : std::nullopt;
}

// With a count of 0 the bytes are inserted, and with an empty replacement they are cut out.
std::string Changed(std::string bytes, size_t nOffset, size_t nCount, const std::string& others)
{
    return bytes.replace(nOffset, nCount, others);
}

} // namespace

TEST(DicomFile, ValidFormsAllGiveThePixels)
{
    // Holds a row count of 9 inside an element of unknown representation and open length. The
    // reader has to find its end without taking the 9 for the height of the picture.
    DicomValue unknown = DicomSequence({{{0x00280010, DicomNumber(9)}}}, false, true);
    unknown.representation = "UN";
    // A small picture within the picture, with a height and a pixel of its own, neither of which
    // may replace those of the slice.
    const DicomSet icon{{0x00280010, DicomNumber(1)}, {Pixels, DicomWords(Samples{7})}};
    // An implicit element has its length where an explicit one has two letters. 0x4A48 is stored
    // as "HJ", which is no representation, and 0x5344 as "DS", which is one, so letters alone
    // don't prove the explicit form. The preamble is 128 bytes long. Of padded pixels the surplus
    // is left unread. In packed pixels the first fragment is the offset table, empty or not, and a
    // frame cut after 20 bytes must be joined again.
    const std::pair<const char*, std::string> files[] = {
        {"explicit", FileWith({})},
        {"implicit", FileWith({}, ImplicitSyntax)},
        {"no preamble", FileWith({}).substr(128)},
        {"bare explicit", EncodeDataSet(SliceWith(), true)},
        {"bare implicit", EncodeDataSet(SliceWith(), false)},
        {"unknown syntax", FileWith({}, "1.2.3")},
        {"rare representations",
         FileWith(
             {{0x00091001, {"AT", "abcd"}}, {0x00091002, {"UT", "text"}}, {0x00091003, {"UV", "12345678"}}})},
        {"unknown of undefined length", FileWith({{0x00091004, unknown}})},
        {"implicit length that reads as letters", FileWith({{0x00091005, {"OB", std::string(0x4A48, 'x')}},
                                                            {0x00091006, {"OB", std::string(0x5344, 'x')}}},
                                                           ImplicitSyntax)},
        {"icon", FileWith({{0x00880200, DicomSequence({icon}, true, true)}})},
        {"empty sequence", FileWith({{0x00081140, DicomSequence({}, true, true)}})},
        {"padded", FileWith({{Pixels, DicomWords(Samples{1, 2, 3, 0xFFFF, 0, 0})}})},
        {"jpeg", FileWith({{Pixels, DicomFragments({"\0\0\0\0"s, PlainJpeg})}}, LosslessSyntax)},
        {"jpeg in fragments, process 14",
         FileWith({{Pixels, DicomFragments({"", PlainJpeg.substr(0, 20), PlainJpeg.substr(20)})}},
                  "1.2.840.10008.1.2.4.57")},
    };
    for (const auto& [name, file] : files)
        EXPECT_EQ(GetValues(Read(file)), Plain) << name;
}

TEST(DicomFile, ValuesFollowTheirRepresentation)
{
    // The upper four bits of the last two samples are there to be ignored: with 12 bits, 0x8000
    // reads as 0 and 0xF005 as 5, while 0x0FFF is 4095, or -1 if signed.
    const auto words = [](int nBits, int nSigned) {
        return DicomSet{{0x00280101, DicomNumber(nBits)},
                        {0x00280103, DicomNumber(nSigned)},
                        {Pixels, DicomWords(Samples{5, 0x0FFF, 0x8000, 0xF005})}};
    };
    // With the high bit at 15, the 12 bits lie at the top of the word and are shifted down by 4:
    // 0x8000 becomes 0x800, which is 2048, or -2048 if signed. A high bit of 99 fits no word and
    // gives the same as 15.
    const auto highWords = [&](int nHighBit, int nSigned) {
        DicomSet set = words(12, nSigned);
        set[0x00280102] = DicomNumber(nHighBit);
        return set;
    };
    // Of three channels the first is taken. It is each third byte if the channels are interleaved,
    // and the first four bytes if they lie in planes.
    const auto bytes = [](int nChannels, int nPlanar, const std::string& data) {
        return DicomSet{{0x00280002, DicomNumber(nChannels)}, {0x00280006, DicomNumber(nPlanar)},
                        {0x00280100, DicomNumber(8)},         {0x00280101, DicomNumber(8)},
                        {0x00280103, DicomNumber(0)},         {Pixels, {"OB", data}}};
    };
    const std::pair<DicomSet, Values> cases[] = {
        {words(16, 0), {5, 4095, 32768, 61445}},
        {words(16, 1), {5, 4095, -32768, -4091}},
        {words(12, 0), {5, 4095, 0, 5}},
        {words(12, 1), {5, -1, 0, 5}},
        {highWords(15, 0), {0, 255, 2048, 3840}},
        {highWords(15, 1), {0, 255, -2048, -256}},
        {highWords(99, 0), {0, 255, 2048, 3840}},
        {highWords(11, 1), {5, -1, 0, 5}},
        {bytes(1, 0, "\1\2\3\xFF"), {1, 2, 3, 255}},
        {bytes(3, 0, "\1gb\2gb\3gb\4gb"), {1, 2, 3, 4}},
        {bytes(3, 1, "\1\2\3\4ggggbbbb"), {1, 2, 3, 4}},
    };
    for (const auto& [changes, values] : cases)
        EXPECT_EQ(GetValues(Read(FileWith(changes))), values);
}

TEST(DicomFile, NamesAreReadInTheirAlphabet)
{
    // A backslash parts the declared sets. With nothing before it, the name starts in the default
    // alphabet and switches to the other set by an escape sequence, which begins with \x1B.
    const struct {
        const char* set;
        const char* bytes;
        const char* name;
    } cases[] = {
        {"ISO_IR 100", "Mu\xF1oz^\xC5se", "Muñoz^Åse"},
        {"ISO_IR 101", "Wa\xB3\xEAsa^\xA3ucja", "Wałęsa^Łucja"},
        {"ISO_IR 144", "\xB8\xD2\xD0\xDD\xDE\xD2", "Иванов"},
        {"ISO_IR 126", "\xC4\xE9\xEF\xED\xF5\xF3\xE9\xEF\xF2", "Διονυσιος"},
        {"ISO_IR 192", "王^小东", "王^小东"},
        {"GB18030", "\xCD\xF5^\xD0\xA1\xB6\xAB", "王^小东"},
        {"\\ISO 2022 IR 87", "Yamada^Tarou=\x1B$B;3ED\x1B(B^\x1B$BB@O:\x1B(B", "Yamada^Tarou=山田^太郎"},
        {"ISO 2022 IR 13\\ISO 2022 IR 87", "\xD4\xCF\xC0\xDE=\x1B$B;3ED\x1B(J", "ﾔﾏﾀﾞ=山田"},
        {"\\ISO 2022 IR 149", "Hong=\x1B$)C\xFB\xF3^\x1B$)C\xD1\xCE\xD4\xD7", "Hong=洪^吉洞"},
        {"ISO 2022 IR 6\\ISO 2022 IR 144", "Ivan=\x1B-L\xB8\xD2\xD0\xDD", "Ivan=Иван"},
        // As it comes from programs that declare what they don't write, or nothing.
        {"ISO_IR 100", "Łucja", "Łucja"},
        {"", "\xA3ucja", "Łucja"},
        {"ISO_IR 999", "Łucja", "Łucja"},
    };
    for (const auto& [set, bytes, name] : cases) {
        const DicomLoader record = Read(FileWith({{0x00080005, {"CS", set}}, {0x00100010, {"PN", bytes}}}));
        // The record keeps the name in the local 8-bit encoding, so it goes through wide
        // characters to UTF-8 before the comparison.
        EXPECT_EQ(StringUtils::ToUtf8(StringUtils::FromLocal8Bit(record.sPatientName)), name) << set;
    }
}

TEST(DicomFile, RefusalsNameTheirReason)
{
    DicomSet nested;
    // Wraps the set in itself, one sequence deeper each time. At 100 levels the reader must give
    // up with a reason instead of following them all.
    for (int i = 0; i < 100; ++i)
        nested = {{0x00081140, DicomSequence({nested}, true, true)}};
    // The bytes are no valid picture in any format. The files that use them are told apart by
    // their transfer syntax, which must be enough to name the reason.
    const DicomSet packed{{Pixels, DicomFragments({"", "\xFF\xD8\xFF\xC1zz"})}};
    const DicomSet huge{{0x00280010, DicomNumber(65535)}, {0x00280011, DicomNumber(65535)}};
    // Here the header asks for 65535 x 65535 pixels while the stream itself holds 2 x 2.
    DicomSet hugeJpeg = huge;
    hugeJpeg[Pixels] = DicomFragments({"", PlainJpeg});
    using enum DicomFailure;
    // Damaged stands for a file that is DICOM but contradicts itself: a spacing with one number, a
    // position with two, two frames announced with pixels for one, or a second JPEG stream behind
    // the only frame. Zero frames count as no pixels, and zero channels or 17 bits as pixels of
    // another kind.
    const std::pair<std::string, DicomFailure> files[] = {
        {"Dear colleague, here is the CT.", NotDicom},
        {EncodeDataSet({{0x00091001, {"LO", "private"}}}, true), NotDicom},
        {FileWith({}) + "xy", Damaged},
        {FileWith({{0x00091001, {"ZZ", "ab"}}}), Damaged},
        {FileWith(nested), Damaged},
        {FileWith({{0x00280030, {"DS", "0.3"}}}), Damaged},
        {FileWith({{0x00200032, {"DS", "1\\2"}}}), Damaged},
        {FileWith(huge), Damaged},
        {FileWith(hugeJpeg, LosslessSyntax), Damaged},
        {FileWith({{0x00280008, {"IS", "2"}}}), Damaged},
        {FileWith({{Pixels, DicomFragments({"", PlainJpeg, PlainJpeg})}}, LosslessSyntax), Damaged},
        {FileWith({{0x00280008, {"IS", "0"}}}), NoPixels},
        {FileWith({{0x00280002, DicomNumber(0)}}), OtherPixels},
        {FileWith({{0x00280101, DicomNumber(17)}}), OtherPixels},
        {FileWith({}, "1.2.840.10008.1.2.2"), BigEndian},
        {FileWith(packed, "1.2.840.10008.1.2.5"), RleLossless},
        {FileWith(packed, "1.2.840.10008.1.2.4.51"), LossyJpeg},
        {FileWith(packed, "1.2.840.10008.1.2.4.90"), Jpeg2000},
        {FileWith(packed, "1.2.840.10008.1.2.4.80"), OtherCompression},
    };
    for (const auto& file : files)
        EXPECT_EQ(Read(file.first).failure, file.second) << &file - files;

    const std::string whole =
        EncodeDicomFile(CtScan{.syntax = LosslessSyntax}.GetMultiFrame(true), LosslessSyntax);
    ASSERT_EQ(Read(whole).vFrames.size(), 4u);
    // Cuts the file at each possible length. Any shortened form that still loaded would mean that
    // missing data goes unnoticed, so the loop stops at the full size, the one that is valid.
    for (size_t nSize = 0; nSize < whole.size(); ++nSize)
        ASSERT_NE(Read(whole.substr(0, nSize)).failure, None) << nSize;
}

TEST(DicomFile, SequencesAreEnteredOnlyWithoutLength)
{
    // The second coordinate is no number and the third has a blank before it. The expected point
    // shows that the one becomes 0 and the other is still read as 3.
    const DicomSet item{{0x00180050, {"DS", "2.5"}}, {0x00200032, {"DS", "1\\x\\ 3"}}};
    const DicomLoader passed = Read(FileWith({{0x00400275, DicomSequence({item}, true, false)}}));
    // The slice has a position itself, so the count is 1 if the sequence was passed over. Asking
    // for the one after it gives 0.
    EXPECT_EQ(passed.GetImagePositionCount(), 1u);
    EXPECT_EQ(passed.GetImagePositionZ(1), 0);
    const DicomLoader entered = Read(FileWith({{0x00400275, DicomSequence({item}, true, true)}}));
    // Positions are collected in the order they are met, so the one from the sequence follows the
    // slice's own.
    EXPECT_EQ(entered.GetImagePosition(1), Math::Point(1, 0, 3));
    EXPECT_EQ(entered.fSliceThickness, 2.5f);
}

TEST(DicomFile, PrivateRunsAndSteps)
{
    // Two layers are undone. \xA5 n v stands for n + 1 bytes v, so \xA5\x02\x07 gives 7, 7, 7.
    // These are steps from the sample before: 7, then 14, and the spare third is dropped. \x5A
    // announces a full sample, low byte first. In the third case the run itself yields three \x5A,
    // so the sample is 0x5A5A, and \xFF is a step of -1.
    const std::pair<std::string, std::optional<Samples>> cases[] = {
        {"\xA5\x02\x07", Samples{7, 14}},
        {"\x5A\x34\x12\x01", Samples{0x1234, 0x1235}},
        {"\xA5\x02\x5A\xFF", Samples{0x5A5A, 0x5A59}},
        {"\x01\xA5\x02", {}},
        {"\x01\x01\x5A\x34", {}},
        {"\xA5\xFF\x01", {}},
    };
    for (const auto& [bytes, expected] : cases) {
        Samples samples;
        // Four bytes make two samples. A run or a full sample that breaks off is refused even if
        // two samples are already there, and so are the 256 steps of the last case.
        EXPECT_EQ(DecodeRuns(AsBytes(bytes), 4, samples) ? std::optional(samples) : std::nullopt, expected);
    }
    // The steps are 1, 1, 1 and -4, so the samples are 1, 2, 3 and -1. The usual pixel element has
    // to go, as this private one takes its place.
    DicomSet set = SliceWith({{0x07A1100A, {"OB", "\xA5\x02\x01\xFC"}}});
    set.erase(Pixels);
    EXPECT_EQ(GetValues(Read(EncodeDicomFile(set, ExplicitSyntax))), Plain);
    // Two steps for four pixels.
    set[0x07A1100A].bytes = "\x01\x01";
    EXPECT_EQ(Read(EncodeDicomFile(set, ExplicitSyntax)).failure, DicomFailure::Damaged);
}

TEST(LosslessJpeg, AllPredictorsOnValuesAroundTheSign)
{
    std::mt19937 random(1);
    Samples samples(23 * 17);
    for (uint16_t& nSample : samples)
        nSample = static_cast<uint16_t>(random() % 3 == 0 ? random() : random() % 64 - 32);
    // A difference of exactly 32768 has a category of its own in lossless JPEG, with no further
    // bits after the code. The second sample is predicted from the first, so this pair is sure to
    // produce it.
    samples[1] = samples[0] ^ 0x8000;
    for (int nPredictor = 1; nPredictor <= 7; ++nPredictor)
        EXPECT_EQ(Decode(EncodeLosslessJpeg(samples, 23, nPredictor)), samples) << nPredictor;
    for (uint16_t& nSample : samples)
        nSample &= 0x0FFC;
    EXPECT_EQ(Decode(EncodeLosslessJpeg(samples, 23, 6, 12, 2)), samples);
}

TEST(LosslessJpeg, FillIsSkippedAndDamageRefused)
{
    const Samples samples{100, 2000, 30, 40000, 5, 600};
    const std::string sound = EncodeLosslessJpeg(samples, 3);
    const size_t nEnd = sound.size() - 2;
    // The scan header takes 10 bytes from its marker on, so this is where the coded data starts.
    // The last two bytes, at nEnd, are the end marker.
    const size_t nScan = sound.find("\xFF\xDA") + 10;
    // Extra \xFF before a marker, a byte after the end and a comment segment are all allowed for.
    for (const std::string& stream : {Changed(sound, 2, 0, "\xFF\xFF"), Changed(sound, nEnd, 0, "\xFF"),
                                      sound + ' ', Changed(sound, 2, 0, "\xFF\xFE\0\4hi"s)})
        EXPECT_EQ(Decode(stream), samples);

    // The offsets rely on the order in which the encoder writes: frame marker at 2, height and
    // width at 7 and 9, sampling at 13, table number at 19, code counts from 20. Inserting \xFF\0
    // twice gives 16 set bits, which no code may consist of. Seven codes of one bit are too many
    // because there can be just two.
    const std::pair<const char*, std::string> damaged[] = {
        {"no start", sound.substr(2)},
        {"no scan", sound.substr(0, nScan - 10) + "\xFF\xD9"},
        {"cut scan", Changed(sound, nEnd - 2, 2, "")},
        {"bad code", Changed(sound, nScan, 0, "\xFF\0\xFF\0"s)},
        {"lossy", Changed(sound, 3, 1, "\xC1")},
        {"restarts", Changed(sound, 2, 0, "\xFF\xDD\0\4\0\3"s)},
        {"subsampled", Changed(sound, 13, 1, "\x21")},
        {"vast", Changed(sound, 7, 4, "\xFF\xFF\xFF\xFF")},
        {"no width", Changed(sound, 9, 2, "\0\0"s)},
        {"fifth table", Changed(sound, 19, 1, "\4")},
        {"too many codes", Changed(sound, 20, 3, "\7\0\0"s)},
        {"second scan", Changed(sound, nEnd, 2, sound.substr(nScan - 10))},
    };
    for (const auto& [name, stream] : damaged)
        EXPECT_FALSE(Decode(stream)) << name;
}
