/*
 * Loads and saves the groups of a model, and repairs their links once loading is over. Groups and
 * objects refer to a group by id, not by pointer, so a chunk may name a group that comes later.
 * UntangleGroups therefore has to run when all groups and objects are in the document. Saving
 * writes the fullest layout, whatever id a group was loaded from.
 */
#include "kiru/studies/chunks/groupchunks.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/log.h"

#include <algorithm>

namespace Kiru::Studies
{

using Geometry::GeometryGroup;
using Geometry::StudyChunk;

namespace
{

/// The id of the first chunk that had each of these.
enum ChunkId : uint32_t {
    OldGroupId = 0x301,
    WithFlagA = 0x321,
    WithFlagB = 0x322,
    WithParent = 0x323,
    GroupId = 0x324,
};

/// Many times what a case has. Groups in groups are walked by recursion.
constexpr size_t MaximumGroups = 500;

// The ids rise as fields are added, so >= decides what a chunk holds: 0x322 has both stored flags
// but no parent, while 0x301 ends at useMotionMatrix. Fields not read keep the values they had.
template <typename Stream, typename Parameters>
bool Transfer(Stream& stream, Parameters& group, uint32_t nId)
{
    stream.Flag(group.visible);
    Geometry::TransferColour(stream, group.colour);
    Geometry::TransferName(stream, group.name, nId == OldGroupId);
    if (nId != OldGroupId)
        stream.WhileBytesRemain();
    Geometry::TransferNumbers(stream, group.pivotPoints[0]);
    stream.Value(group.id);
    stream.Flag(group.useMotionMatrix);
    if (nId == OldGroupId)
        return stream.IsSound();
    if (nId >= WithFlagA)
        stream.Flag(group.storedFlagA);
    if (nId >= WithFlagB)
        stream.Flag(group.storedFlagB);
    if (nId >= WithParent)
        stream.Value(group.groupId);
    stream.Flag(group.locked);
    return stream.Flag(group.manipulatorShown);
}

} // namespace

bool LoadChunkGEOMETRYGROUP(StudyChunk& chunk)
{
    if (chunk.document.vGroups.size() >= MaximumGroups) {
        Utils::Log("Study::LoadChunkGEOMETRYGROUP too many groups");
        return false;
    }
    Geometry::GeometryGroupParameters& group = chunk.document.AddGeometryGroup()->parameters;
    Transfer(chunk, group, chunk.nId);
    // The chunk has no base colour, so it is taken from the colour just read.
    group.baseColour = group.colour;
    return chunk.IsSound();
}

bool LoadChunkGEOMETRYGROUP_OLD(StudyChunk& chunk)
{
    return LoadChunkGEOMETRYGROUP(chunk);
}

void UntangleGroups(Geometry::Geometry& document)
{
    std::map<uint32_t, GeometryGroup*> groups;
    std::set<uint32_t> named;
    std::vector<GeometryGroup*> twins;
    for (const auto& pGroup : document.vGroups) {
        named.insert(static_cast<uint32_t>(pGroup->GetGroupId()));
        const uint32_t id = pGroup->parameters.id;
        // The first group with an id keeps it; later ones, and groups without an id, wait for a
        // new one.
        if (id == static_cast<uint32_t>(GeometryGroup::NoGroupId()) || !groups.emplace(id, pGroup).second)
            twins.push_back(pGroup);
    }
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects)
        named.insert(static_cast<uint32_t>(pObject->GetGroupId()));
    // Ids that anything names are skipped too, or a renumbered group would gain members meant for
    // another. With group ids 0, 2, 2 and an object naming 1, the second 2 becomes 3.
    uint32_t nFree = 0;
    for (GeometryGroup* pTwin : twins) {
        while (groups.contains(nFree) || named.contains(nFree))
            ++nFree;
        groups[pTwin->parameters.id = nFree] = pTwin;
    }

    for (const auto& pGroup : document.vGroups) {
        const GeometryGroup* pAround = pGroup;
        // The step limit ends a climb that enters a loop not containing this group. When A and B
        // lie in each other, the climb from A comes back to A and takes it out, which leaves B in
        // A.
        for (size_t nSteps = 0; nSteps < groups.size(); ++nSteps) {
            const auto parent = groups.find(static_cast<uint32_t>(pAround->GetGroupId()));
            if (parent == groups.end())
                break;
            pAround = parent->second;
            if (pAround == pGroup)
                pGroup->RemoveFromGroup();
        }
    }
}

bool SaveGroups(QIODevice& file, const Geometry::Geometry& document)
{
    return std::all_of(document.vGroups.begin(), document.vGroups.end(), [&file](const auto& pGroup) {
        return Geometry::SaveChunk(file, GroupId,
                                   [&](auto& out) { Transfer(out, pGroup->parameters, GroupId); });
    });
}

} // namespace Kiru::Studies
