/*
 * Applies stored visibility, colours and names to objects that the document already has, so the
 * meshes must be loaded before. There are two kinds of section. Those that go through LoadByCode
 * start with a count, are read to the end first and then reach every object of a code. The older
 * ones are records up to the end of the payload, each looked up by jaw and part and applied at
 * once, so what precedes a damaged record stays applied.
 */
#include "kiru/geometry/files/objectsections.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/givenname.h"
#include "kiru/geometry/files/sectionerror.h"
#include "kiru/geometry/files/storedpoints.h"
#include "kiru/utils/chunkstream.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

// Brings each channel into 0 to 1. The comparison is false for NaN, which thus becomes 0: {1.5,
// -0.2, NaN, 0.5} gives {1, 0, 0, 0.5}.
Colour GetSoundColour(std::array<float, 4> channels)
{
    for (float& channel : channels)
        channel = channel >= 0.0f ? std::min(channel, 1.0f) : 0.0f;
    return {channels[0], channels[1], channels[2], channels[3]};
}

/// A count, and for each a type code and a value, which goes to every object with that code.
template <typename Value, typename Apply>
bool LoadByCode(Geometry& document, std::span<const char> payload, const char* section, Apply apply)
{
    Utils::ChunkReader in(payload);
    int32_t nCount = 0;
    if (!in.Value(nCount))
        return FailSection(section, 1);
    // Gathered before any object is touched, so a failed read changes nothing. If a code comes
    // twice, the later value wins.
    std::map<int, Value> values;
    // A negative count reads no entries; one that is too large ends at the first read that fails.
    for (int32_t i = 0; i < nCount; ++i) {
        int code = 0;
        if (!in.Value(code) || !in.Value(values[code]))
            return FailSection(section, 2);
    }
    for (const GeometryObjectRef& pObject : document.vObjects) {
        if (const auto found = values.find(pObject->typeCode); found != values.end())
            apply(*pObject, found->second);
    }
    return EndSection(document, in, section);
}

GeometryObject* FindObject(const Geometry& document, uint8_t nJaw, uint8_t nPart)
{
    return document.GetGeometryObjectOfType(GetCodeOfJawAndPart(nJaw, nPart));
}

} // namespace

bool LoadKIRUObjectVisibility(Geometry& document, std::span<const char> payload)
{
    // The stored number is read only to get to the next entry; the lambda ignores it.
    return LoadByCode<uint32_t>(document, payload, "ObjectVisibility", [](GeometryObject& object, uint32_t) {
        object.parameters.visible = !GeometryObjectTypes::IsClippedTeeth(object.typeCode);
    });
}

bool LoadKIRUObjectColor(Geometry& document, std::span<const char> payload)
{
    return LoadByCode<std::array<float, 4>>(document, payload, "ObjectColor",
                                            [](GeometryObject& object, const auto& channels) {
                                                object.parameters.colour = GetSoundColour(channels);
                                            });
}

bool LoadKIRUObjectNameAndColor(Geometry& document, std::span<const char> payload)
{
    constexpr size_t NameSize = 32;
    for (Utils::ChunkReader in(payload); in.HasMore();) {
        uint8_t nJaw = 0;
        uint8_t nPart = 0;
        std::wstring name;
        std::array<float, 4> channels;
        // The conditions run in order and stop at the first read that fails, whose number goes to
        // the log. The order is that of the fields in the record.
        const uint32_t nFailed = !in.Value(nJaw)                  ? 1
                                 : !in.Value(nPart)               ? 2
                                 : !in.FixedText8(name, NameSize) ? 3
                                 : !in.Value(channels)            ? 4
                                                                  : 0;
        if (nFailed != 0)
            return FailSection("ObjectNameAndColor", nFailed);
        // The whole record has been read by now, so one without an object can be skipped without
        // losing the place.
        if (GeometryObject* pObject = FindObject(document, nJaw, nPart)) {
            pObject->AssignName(GetShownName(name));
            pObject->parameters.colour = GetSoundColour(channels);
        }
    }
    return true;
}

bool LoadKIRUObjectState(Geometry& document, std::span<const char> payload)
{
    constexpr uint32_t Hidden = 1;
    for (Utils::ChunkReader in(payload); in.HasMore();) {
        uint8_t nJaw = 0;
        uint8_t nPart = 0;
        uint32_t nState = 0;
        const uint32_t nFailed = !in.Value(nJaw) ? 1 : !in.Value(nPart) ? 2 : !in.Value(nState) ? 3 : 0;
        if (nFailed != 0)
            return FailSection("ObjectState", nFailed);
        // Only the value 1 has an effect. Any other leaves the visibility as it was and doesn't
        // show a hidden object.
        if (GeometryObject* pObject = FindObject(document, nJaw, nPart); pObject && nState == Hidden)
            pObject->parameters.visible = false;
    }
    return true;
}

} // namespace Kiru::Geometry
