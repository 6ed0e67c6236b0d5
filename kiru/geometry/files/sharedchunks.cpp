/*
 * Reads and writes named matrices, named positions, phantom flags and attachment types. Each
 * loader takes the fields in the order in which its saver puts them, so the two must change
 * together. For matrices one template does both directions. Phantoms and attachment types are
 * lists of codes and values, in which objects that share a code are told apart only by their
 * order; SelectListed prepares such lists for saving and LoadObjectValues resolves them.
 */
#include "kiru/geometry/files/sharedchunks.h"

#include "kiru/geometry/document/geometry.h"

#include <algorithm>
#include <set>

namespace Kiru::Geometry
{

namespace
{

// The stream decides the direction: a chunk being loaded fills the map, a writer takes a const map
// and stores it.
template <typename Stream, typename Matrices>
bool TransferNamedMatrices(Stream& stream, Matrices& matrices)
{
    return TransferMap(stream, matrices, sizeof(Math::Matrix),
                       [&](auto& matrix) { TransferPlacement(stream, matrix); });
}

/// A count, then a type code and a value for each.
template <typename Value, typename Apply>
bool LoadObjectValues(StudyChunk& chunk, Apply apply)
{
    uint32_t nCount = 0;
    // The size of an entry: 4 bytes of code and the value, so 5 for a phantom flag and 8 for an
    // attachment type.
    chunk.Count(nCount, 4 + sizeof(Value));
    for (uint32_t i = 0; i < nCount; ++i) {
        int code = 0;
        Value value{};
        chunk.Value(code, value);
        // Asked for every entry and in file order, because the place among entries of the same
        // code picks the object. An entry without an object is passed over.
        if (GeometryObject* pObject = chunk.FindListedObject(code))
            apply(*pObject, value);
    }
    return chunk.IsSound();
}

/// The objects that the list is about. An entry finds the second object of a code by being the second one, so
/// those of that code before it are listed too.
template <typename IsMeant>
std::vector<SavedObject> SelectListed(SavedObjects objects, IsMeant isMeant)
{
    std::vector<SavedObject> listed;
    std::set<int> codes;
    // Backwards, so that a code is known from its last meant object on, and everything of that
    // code before it is taken. With codes 11, 11, 12 and only the second 11 meant, both 11s are
    // listed; with only the first meant, just that one is.
    for (auto object = objects.rbegin(); object != objects.rend(); ++object) {
        if (isMeant(*object->pObject))
            codes.insert(object->code);
        if (codes.contains(object->code))
            listed.push_back(*object);
    }
    // Back into the order of the objects, on which the lookup at loading depends.
    std::reverse(listed.begin(), listed.end());
    return listed;
}

} // namespace

bool LoadChunkGEOMETRYOBJECT_NAMEDMATRICES(StudyChunk& chunk)
{
    chunk.WhileBytesRemain();
    GeometryObject* pObject = chunk.ReadObject();
    // Without an object there is nowhere to put the matrices, and the chunk counts as failed.
    return pObject && TransferNamedMatrices(chunk, pObject->matrices);
}

bool LoadChunkGEOMETRY_NAMEDMATRICES(StudyChunk& chunk)
{
    Geometry& document = chunk.document;
    uint32_t nCount = 0;
    // Each field is read only if bytes are left: a payload that ends after the count leaves both
    // position ids of the document as they were.
    for (uint32_t* pField : {&nCount, &document.initialPositionId, &document.currentPositionId}) {
        if (chunk.HasMore())
            chunk.Value(*pField);
    }
    chunk.Expect(nCount, 8);
    for (uint32_t i = 0; i < nCount && chunk.IsSound(); ++i) {
        uint32_t id = 0;
        chunk.Value(id);
        // An id that the document already has gets the new name.
        chunk.Text(document.names[id]);
    }
    return chunk.IsSound();
}

bool LoadChunkGEOMETRYOBJECT_PHANTOMS(StudyChunk& chunk)
{
    return LoadObjectValues<uint8_t>(
        chunk, [](GeometryObject& object, uint8_t nPhantom) { object.SetPhantom(nPhantom != 0); });
}

bool LoadChunkATTACHMENT_TYPES(StudyChunk& chunk)
{
    return LoadObjectValues<uint32_t>(
        chunk, [](GeometryObject& object, uint32_t nKind) { object.parameters.attachmentType = nKind; });
}

bool SaveNamedMatrices(QIODevice& file, int code, const std::map<uint32_t, Math::Matrix>& matrices)
{
    return SaveChunk(file, NamedMatricesId, [&](Utils::ChunkWriter& out) {
        // The code comes first, since the loader needs the object before it can fill its matrices.
        out.Value(code);
        TransferNamedMatrices(out, matrices);
    });
}

bool SaveNamedPositions(QIODevice& file, const Geometry& document)
{
    return SaveChunk(file, NamedPositionsId, [&](Utils::ChunkWriter& out) {
        out.Count(document.names.size());
        out.Value(document.initialPositionId, document.currentPositionId);
        for (const auto& [id, name] : document.names) {
            out.Value(id);
            out.Text(name);
        }
    });
}

bool SavePhantoms(QIODevice& file, SavedObjects objects)
{
    const auto listed =
        SelectListed(objects, [](const GeometryObject& object) { return object.IsPhantom(); });
    return SaveChunk(file, PhantomsId, [&](Utils::ChunkWriter& out) {
        out.List(listed, 0, [&](const SavedObject& object) {
            out.Value(object.code);
            // Not always true: objects listed only for the sake of a later one with their code are
            // written with false.
            out.Flag(object.pObject->IsPhantom());
        });
    });
}

bool SaveAttachmentTypes(QIODevice& file, SavedObjects objects)
{
    const auto listed = SelectListed(objects, [](const GeometryObject& object) {
        // The second condition keeps a type set on an object that doesn't count as an attachment,
        // which would otherwise be lost on saving.
        return IsSavedAsAttachment(object) || object.parameters.attachmentType != 0;
    });
    return SaveChunk(file, AttachmentTypesId, [&](Utils::ChunkWriter& out) {
        out.List(listed, 0, [&](const SavedObject& object) {
            out.Value(object.code, object.pObject->parameters.attachmentType);
        });
    });
}

bool IsSavedAsAttachment(const GeometryObject& object)
{
    return object.IsAttachment() || object.placementLoaded;
}

} // namespace Kiru::Geometry
