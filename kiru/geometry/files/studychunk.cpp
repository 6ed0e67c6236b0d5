/*
 * Matches the chunks of a study file to the objects they speak of, and picks the objects that go
 * into a file. StudySection lists objects by type code as their records are read. StudyChunk looks
 * codes up there, so a record must be added before the chunks that name it. Skipped entries and
 * the work put off for later gather in the section, which its chunks share.
 */
#include "kiru/geometry/files/studychunk.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

constexpr int FirstMergedUpper = 0x1D00;
constexpr int FirstMergedLower = 0x13100;

} // namespace

StudySection::StudySection(Geometry& model) : document(model)
{
    for (const GeometryObjectRef& pObject : model.vObjects) {
        AddObject(*pObject, true);
        mapFaceCounts[pObject] = pObject->GetFaceCount();
    }
    // No record has been read yet. Left set, the pointer would make FindObject prefer the model's
    // last object to the first one of the same code.
    pLastRead_ = nullptr;
}

void StudySection::AddObject(GeometryObject& object, bool bMainList)
{
    pLastRead_ = &object;
    if (!bMainList)
        return;
    vObjects.push_back(&object);
    mapObjects_[object.typeCode].push_back(&object);
}

GeometryObject* StudySection::FindObject(int code) const
{
    if (pLastRead_ && pLastRead_->typeCode == code)
        return pLastRead_;
    const auto objects = GetObjectsOfType(code);
    return objects.empty() ? nullptr : objects.front();
}

// The span looks into the map, so use it before the next AddObject, which may move the list.
std::span<GeometryObject* const> StudySection::GetObjectsOfType(int code) const
{
    const auto found = mapObjects_.find(code);
    if (found == mapObjects_.end())
        return {};
    return found->second;
}

GeometryObject* StudyChunk::ReadObject()
{
    int code = 0;
    if (!Value(code))
        return nullptr;
    GeometryObject* pObject = section.FindObject(code);
    if (!pObject) {
        Utils::Log("Chunk %x object not found: %d", nId, code);
        Fail();
    }
    return pObject;
}

GeometryObject* StudyChunk::FindListedObject(int code)
{
    const auto objects = section.GetObjectsOfType(code);
    if (objects.empty()) {
        SkipEntry("object not found");
        return nullptr;
    }
    // With two objects of a code, the first two entries get objects 0 and 1, and a third gets
    // object 0 again.
    const size_t nBefore = mapListed_[code]++;
    return objects[nBefore < objects.size() ? nBefore : 0];
}

void StudyChunk::SkipEntry(const char* reason)
{
    // A list can have millions of them.
    if (!std::exchange(bSkipLogged_, true))
        Utils::Log("Chunk %x entry skipped: %s", nId, reason);
    section.bEntriesSkipped = true;
}

void StudyChunk::UnpackLater(uint64_t nUnpackedSize, std::function<bool()> work)
{
    section.nUnpackedSize += nUnpackedSize;
    section.vUnpacking.push_back({nId, std::move(work)});
}

bool ReportReadError(const char* name, const StudyChunk& chunk)
{
    Utils::Log("Study::LoadChunk%s read error(%u)", name, chunk.GetReadNumber());
    return false;
}

bool LoadSharedChunk(Geometry& document, const Utils::Chunk& chunk, const char* name, StudyChunkReader read)
{
    StudySection section(document);
    StudyChunk in(chunk, section);
    if (!read(in) || !in.IsSound())
        return ReportReadError(name, in);
    // Bytes left unread don't fail the load; the archive only notes them.
    document.GetArchive().bTailsSkipped |= in.HasMore();
    return true;
}

std::vector<SavedObject> GetStudyFileObjects(const Geometry& document)
{
    std::vector<SavedObject> objects;
    std::set<const GeometryObject*> listed;
    for (const GeometryObjectRef& pShown : document.vObjects) {
        const GeometryObject* pObject = pShown->sectionOrigin ? pShown->sectionOrigin : pShown;
        // The insert fails for a whole that is listed already, so two pieces of one object give
        // one entry, with the first piece as its half.
        if (IsInStudyFile(pObject->typeCode) && listed.insert(pObject).second)
            objects.push_back({pObject, pObject->typeCode, pShown->sectionOrigin ? pShown.get() : nullptr});
    }
    return objects;
}

std::vector<SavedObject> GetModelFileObjects(const Geometry& document)
{
    std::vector<SavedObject> objects;
    std::set<int> codes;
    for (const GeometryObjectRef& pShown : document.vObjects) {
        const GeometryObject* pObject = pShown->sectionOrigin ? pShown->sectionOrigin : pShown;
        const int code = pShown->typeCode & ~0xFF;
        // The insert comes last, so that an object without faces doesn't take the code from a
        // later one that has some.
        if (code >= 0 && IsInStudyFile(code) && !pObject->vecFaces.empty() && codes.insert(code).second)
            objects.push_back({pObject, code, pShown->sectionOrigin ? pShown.get() : nullptr});
    }
    return objects;
}

bool IsInStudyFile(int code)
{
    return (Types::IsUpper(code) && code < FirstMergedUpper) ||
           (Types::IsLower(code) && code < FirstMergedLower);
}

bool IsMergedStageModel(int code)
{
    // The low byte doesn't count: 0x1D07 is one, 0x1E00 isn't.
    return (code & ~0xFF) == FirstMergedUpper || (code & ~0xFF) == FirstMergedLower;
}

} // namespace Kiru::Geometry
