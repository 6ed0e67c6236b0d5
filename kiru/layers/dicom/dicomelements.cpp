/*
 * Walks through the elements of a DICOM file in file order and hands the caller the tag, the depth
 * and the place of the values. Walk keeps a single read position, and each step starts where the
 * one before stopped. GetNextTag reads the header of one element, then reports the value, passes
 * over it or enters ReadDataSequence, which calls GetNextTag again for the elements inside. A
 * wrong length would upset all that follows, so a failure is logged and ends the walk.
 */
#include "kiru/layers/dicom/dicomelements.h"

#include "kiru/utils/log.h"

#include <cstring>
#include <string_view>

namespace Kiru::Layers
{

namespace
{

constexpr uint32_t UndefinedLength = 0xFFFFFFFF;
constexpr uint32_t ItemTag = 0xFFFEE000;
constexpr uint32_t ItemEndTag = 0xFFFEE00D;
constexpr uint32_t SequenceEndTag = 0xFFFEE0DD;
constexpr uint32_t SharedGroupsTag = 0x52009229;
constexpr uint32_t PerFrameGroupsTag = 0x52009230;
constexpr uint32_t MetaGroup = 2;
constexpr int MaximumDepth = 32;

// Grouped by how the length is stored, not by the kind of value. Implicit isn't a code in the file
// but marks elements without one.
enum class Representation { Unknown, Implicit, Short, Uid, Long, Bytes, Words, Sequence, Private };

Representation GetValueRepresentationType(ByteSpan code)
{
    const std::string_view name(reinterpret_cast<const char*>(code.data()), 2);
    const auto isIn = [name](std::string_view names) {
        for (size_t i = 0; i < names.size(); i += 3)
            if (names[i] == name[0] && names[i + 1] == name[1])
                return true;
        return false;
    };
    if (isIn("AE AS AT CS DA DS DT FD FL IS LO LT PN SH SL SS ST TM UL US"))
        return Representation::Short;
    if (isIn("OD OF OL OV SV UC UR UT UV"))
        return Representation::Long;
    return name == "UI"   ? Representation::Uid
           : name == "OB" ? Representation::Bytes
           : name == "OW" ? Representation::Words
           : name == "SQ" ? Representation::Sequence
           : name == "UN" ? Representation::Private
                          : Representation::Unknown;
}

bool Fail(const char* reason)
{
    Utils::Log("%s", reason);
    return false;
}

/// What holds for the elements of one data set or sequence.
struct Level {
    int nDepth = 0;
    bool bExplicit = true;
    // Passed on to all levels below, so sequences of known length are entered there too.
    bool bFunctionalGroups = false;
    /// Walked only to find its end.
    bool bHidden = false;
};

class Walk
{
public:
    Walk(DicomSource& source, const std::function<bool(const DicomElement&)>& visit)
        : source_(source), visit_(visit)
    {
    }

    bool Run()
    {
        if (source_.GetSize() < 4)
            return Fail("ReadDicomFilePrefix() - read error (0) ");
        nOffset_ = HasPrefixAt(0) ? 4 : HasPrefixAt(128) ? 132 : 0;

        // Files are met whose transfer syntax names the other encoding, so the bytes decide.
        Level level{.bExplicit = LooksExplicit(nOffset_)};
        while (PeekTag() >> 16 == MetaGroup)
            if (!GetNextTag(level))
                return false;
        // Asked again at the first element of the data set, as the encoding may change after the
        // meta group.
        level.bExplicit = LooksExplicit(nOffset_);
        while (nOffset_ < source_.GetSize())
            if (!GetNextTag(level))
                return false;
        return true;
    }

private:
    bool HasPrefixAt(uint64_t nOffset)
    {
        const ByteSpan bytes = source_.Get({nOffset, 4});
        return !bytes.empty() && std::memcmp(bytes.data(), "DICM", 4) == 0;
    }

    bool LooksExplicit(uint64_t nElement)
    {
        const ByteSpan code = source_.Get({nElement + 4, 2});
        return !code.empty() && GetValueRepresentationType(code) != Representation::Unknown;
    }

    template <typename T>
    bool Read(T& value)
    {
        const ByteSpan bytes = source_.Get({nOffset_, sizeof value});
        if (bytes.empty())
            return false;
        // Copied byte for byte, so a number must be stored in the byte order of the machine. The
        // position moves only on success.
        std::memcpy(&value, bytes.data(), sizeof value);
        nOffset_ += sizeof value;
        return true;
    }

    bool ReadTag(uint32_t& nTag)
    {
        if (!Read(nTag))
            return false;
        // The group comes first in the file and so lands in the lower half: 0x00107FE0 becomes
        // 0x7FE00010.
        nTag = nTag << 16 | nTag >> 16;
        return true;
    }

    /// 0 at the end.
    uint32_t PeekTag()
    {
        uint32_t nTag = 0;
        if (ReadTag(nTag))
            nOffset_ -= 4;
        return nTag;
    }

    // Relies on the position not being past the end, or the difference would wrap round.
    bool Fits(uint32_t nLength) const { return nLength <= source_.GetSize() - nOffset_; }

    bool CheckTagLength(Representation representation, uint32_t& nLength)
    {
        uint16_t nField = 0;
        if (!Read(nField))
            return Fail("GetNextTag() - read error (4) ");
        nLength = nField;
        switch (representation) {
        case Representation::Uid:
            // Some writers pad without counting it.
            nLength += nField & 1;
            return true;
        case Representation::Bytes:
        case Representation::Private:
            // A field that isn't 0 is the length itself; 0 means that a length of 32 bits follows.
            return nField != 0 || Read(nLength) || Fail("CheckTagLength() - read error (1) ");
        case Representation::Words:
            return ((nField == 0 || nField == 4) && Read(nLength)) ||
                   Fail("CheckTagLength() - read error (0) ");
        case Representation::Sequence:
            if (nField != 0)
                return Fail("CheckTagLength() - sequence legth error");
            [[fallthrough]];
        case Representation::Long:
            return Read(nLength) || Fail("CheckTagLength() - read error (2) ");
        default:
            return true;
        }
    }

    bool GetNextTag(const Level& level)
    {
        DicomElement element;
        element.nDepth = level.nDepth;
        if (!ReadTag(element.nTag))
            return Fail("GetNextTag() - read error (0) ");
        if (element.nTag >> 16 == 0xFFFE)
            return Fail("GetNextTag() - something is wrong in sequence - invalid ID of tag");

        auto representation = Representation::Implicit;
        uint32_t nLength = 0;
        if (level.bExplicit) {
            uint8_t code[2];
            if (!Read(code))
                return Fail("GetNextTag() - read error (2) ");
            representation = GetValueRepresentationType(code);
            if (representation == Representation::Unknown)
                return Fail("GetNextTag() - undefined value representation ");
            if (!CheckTagLength(representation, nLength))
                return false;
        } else if (!Read(nLength)) {
            return Fail("GetNextTag() - read error (3) ");
        }
        if (nLength != UndefinedLength && !Fits(nLength))
            return Fail("GetNextTag() - the value ends after the file");

        const bool bPrivate = representation == Representation::Private;
        const bool bGroups =
            level.bFunctionalGroups || element.nTag == SharedGroupsTag || element.nTag == PerFrameGroupsTag;
        bool bSequence = representation == Representation::Sequence;
        // Neither kind names a sequence, so the shape must decide. Undefined length means a
        // sequence, except for pixel data, which holds fragments. A known length counts only
        // within functional groups, with an even group number and an item mark at the start; 8
        // bytes are the mark and its length.
        if (representation == Representation::Implicit || bPrivate)
            bSequence = nLength == UndefinedLength ? element.nTag != PixelDataTag
                                                   : bGroups && (element.nTag >> 16) % 2 == 0 &&
                                                         nLength >= 8 && PeekTag() == ItemTag;

        // A sequence of known length outside the functional groups isn't entered: it is passed
        // over whole below.
        if (bSequence && (nLength == UndefinedLength || bGroups)) {
            // What a writer didn't know it has passed on as it came, which should be implicit.
            const Level inner{level.nDepth + 1, bPrivate ? LooksExplicit(nOffset_ + 8) : level.bExplicit,
                              bGroups, level.bHidden || (bPrivate && !bGroups)};
            return ReadDataSequence(inner, nLength);
        }

        std::vector<ByteRange> fragments;
        if (nLength == UndefinedLength) {
            if (!ReadInsignificantData(fragments))
                return false;
            element.bEncapsulated = true;
            element.fragments = fragments;
        } else {
            element.value = {nOffset_, nLength};
            nOffset_ += nLength;
        }
        // True goes on with the next element. False from visit_ ends the whole walk, and the
        // caller gets the same result as for a read error.
        return bSequence || bPrivate || level.bHidden || visit_(element);
    }

    bool ReadDataSequence(const Level& level, uint32_t nLength)
    {
        // Each level is a recursive call, so the limit keeps a deeply nested file from using up
        // the stack.
        if (level.nDepth > MaximumDepth)
            return Fail("ReadDataSequence() - sequences are nested too deeply");
        // With an undefined length only the end mark completes the sequence; at the end of the
        // file PeekTag gives 0, and GetNextTag then fails.
        const uint64_t nEnd = nLength == UndefinedLength ? UINT64_MAX : nOffset_ + nLength;
        if (nLength == UndefinedLength && PeekTag() != ItemTag && PeekTag() != SequenceEndTag)
            return Fail("ReadDataSequence() - read end item length error FFFE,E000 not found");
        while (nOffset_ < nEnd) {
            uint32_t nTag = PeekTag();
            // Items make no level of their own. Their marks are stepped over and the elements
            // inside are read by the same loop, so the stated length of an item isn't used.
            if (nTag != ItemTag && nTag != ItemEndTag && nTag != SequenceEndTag) {
                if (!GetNextTag(level))
                    return false;
                continue;
            }
            uint32_t nItemLength = 0;
            if (!ReadTag(nTag) || !Read(nItemLength))
                return Fail("ReadDataSequence() - read item length error");
            if (nTag == SequenceEndTag && nLength == UndefinedLength)
                return true;
        }
        return nOffset_ == nEnd || Fail("ReadDataSequence() - an element ends after its sequence");
    }

    /// Passes the items of a value of undefined length.
    bool ReadInsignificantData(std::vector<ByteRange>& items)
    {
        for (;;) {
            uint32_t nTag = 0;
            uint32_t nLength = 0;
            if (!ReadTag(nTag))
                return Fail("ReadInsignificantData() - read error (0) ");
            if (!Read(nLength) || !Fits(nLength))
                return Fail("ReadInsignificantData() - read error (2) ");
            if (nTag == SequenceEndTag)
                return nLength == 0 || Fail("ReadInsignificantData() - not valid end of sequence");
            // An empty item, such as an offset table without entries, adds no range. A filled
            // table comes first in the list, before the image data.
            if (nTag == ItemTag && nLength > 0)
                items.push_back({nOffset_, nLength});
            // At least 8 bytes are read in each round, so the loop ends at the mark or at the end
            // of the file.
            nOffset_ += nLength;
        }
    }

    DicomSource& source_;
    const std::function<bool(const DicomElement&)>& visit_;
    uint64_t nOffset_ = 0;
};

} // namespace

bool WalkDicomElements(DicomSource& source, const std::function<bool(const DicomElement&)>& visit)
{
    return Walk(source, visit).Run();
}

} // namespace Kiru::Layers
