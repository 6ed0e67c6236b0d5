/*
 * Reads and writes a case as a model file of tagged sections. LoadKIRUFile fills a second
 * Geometry, one section after another, and takes over its content once the last was accepted;
 * FinishKIRULoad then places the objects and completes the parts. LoadKIRUSection offers a section
 * to the parts first, then to the single values, then to the readers here. Saving goes through
 * WrittenSections, asks this code and the parts for each tag, and appends the sections that were
 * carried unread. The tag lists decide what is carried, so they have to agree with the readers.
 */
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/geometry/files/casevaluesections.h"
#include "kiru/geometry/files/gridsection.h"
#include "kiru/geometry/files/meshsection.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/geometry/files/objectsections.h"
#include "kiru/geometry/files/readlimits.h"
#include "kiru/geometry/files/sectionerror.h"
#include "kiru/geometry/files/sharedchunks.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/utils/log.h"
#include "kiru/utils/paths.h"

#include <QIODevice>

#include <algorithm>
#include <cmath>
#include <set>

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

// The tags of pictures and regions have no reader here. LoadKIRUFile needs them to leave those
// sections out.
enum SectionTag : uint32_t {
    OldNameAndColourTag = 801,
    OldStateTag = 1400,
    OldRegionsTag = 5200,
    OldGridTag = 5300,
    OldPictureTag = 6100,
    VisibilityTag = 6154,
    ColourTag = 6254,
    OldModificationCounterTag = 9998,
    PictureTag = 96100,
};

/// The sections that are written, in their order. Most belong to the parts of the case.
constexpr uint32_t WrittenSections[] = {
    MeshTag,
    92101,
    92103,
    92105,
    96020,
    96022,
    12346,
    0x1021,
    96100,
    12888,
    96200,
    99990,
    99991,
    19991,
    6054,
    77888,
    9728,
    VisibilityTag,
    ColourTag,
    NamedPositionsId,
    NamedMatricesId,
    0x2100,
    0x2000,
    0x2300,
    PhantomsId,
    0x2450,
    0x2500,
    AttachmentTypesId,
    0x2510,
    0x2506,
};

/// The study's own, and those that are read besides and written under another tag or together with one. A tag
/// that somebody reads must stand in one of the two lists, or its old bytes are carried beside the new ones.
constexpr uint32_t OtherSections[] = {
    MaxillaNameTag, MandibleNameTag, WorkflowTag, NextGeometryTag, StudyChunksTag,
    0x1800,         0x2502,          0x2503,      0x2505,          90770};

/// Those of the older versions that somebody reads, and their signature.
constexpr uint32_t OldSections[] = {256,  770,  801,  1236, 1400, 2020, 2021, 2101, 2103, 2110, 2200, 2301,
                                    2410, 2411, 2412, 2413, 2414, 3101, 4001, 5000, 5001, 5002, 5100, 5200,
                                    5300, 6020, 6022, 6054, 6100, 6200, 6400, 9990, 9991, 9998, 10000};

bool IsAmong(uint32_t nTag, std::span<const uint32_t> tags)
{
    return std::ranges::find(tags, nTag) != tags.end();
}

/// Merged aligner models are made anew from their stages.
bool IsInMeshSection(int code)
{
    // The limits themselves are outside: 0x1D00 is the first upper code that isn't written and
    // 0x13100 the first lower one. Negative codes are refused before the type tests see them.
    return code >= 0 && ((Types::IsUpper(code) && code < 0x1D00) || (Types::IsLower(code) && code < 0x13100));
}

/// The part of the code that a mesh section keeps. The other sections name the object by what becomes of it.
uint32_t GetStoredCode(int code)
{
    // An object 0x1203 in the mesh section has the key 0x12 and comes back as 0x1200, so that is
    // what the other sections must call it. A code outside the mesh section is kept whole.
    return static_cast<uint32_t>(IsInMeshSection(code) ? code & ~0xFF : code);
}

// The colour counts only with bOwnColour; otherwise the object keeps the one it was made with.
struct Appearance {
    std::wstring name;
    bool bOwnColour = false;
    Colour colour;
};

// What a loaded mesh is called and coloured at first, since its section brings a key and geometry
// but no name. The words are in the language used while loading.
Appearance GetDefaultAppearance(int code)
{
    const auto inLanguage = [](const char* text) {
        return QCoreApplication::translate("QLabel", text).toStdWString();
    };
    // The second lowest byte: 0x10600 gives 6. The bits above it are dropped, so the jaw has to be
    // asked for separately.
    const uint32_t nPart = static_cast<uint32_t>(code) >> 8 & 0xFF;
    const bool bLower = Types::IsLower(code);
    // Teeth are dealt with first, because this byte is their number and must not be taken for one
    // of the parts below.
    if (Types::IsTooth(code))
        return {inLanguage(QT_TRANSLATE_NOOP("QLabel", "Tooth:")) + L" " + std::to_wstring(nPart), false, {}};
    switch (nPart) {
    case 0:
    case 8:
        return {inLanguage(bLower ? QT_TRANSLATE_NOOP("QLabel", "Mandible")
                                  : QT_TRANSLATE_NOOP("QLabel", "Maxilla")),
                false,
                {}};
    case 6:
        return {inLanguage(bLower ? QT_TRANSLATE_NOOP("QLabel", "Lower cliped teeth")
                                  : QT_TRANSLATE_NOOP("QLabel", "Upper cliped teeth")),
                true,
                {1.0f, 1.0f, 102 / 255.0f, 1.0f}};
    case 7:
        return {inLanguage(bLower ? QT_TRANSLATE_NOOP("QLabel", "Mandible")
                                  : QT_TRANSLATE_NOOP("QLabel", "Maxilla")),
                true,
                {233 / 255.0f, 188 / 255.0f, 182 / 255.0f, 1.0f}};
    default:
        return {inLanguage(QT_TRANSLATE_NOOP("QLabel", "Object")), false, {}};
    }
}

bool LoadMeshes(Geometry& document, std::span<const char> payload, MeshSectionLayout layout)
{
    // The whole section is read before the first object is made, so a broken one adds none.
    std::vector<MeshSectionPart> parts;
    if (!ReadMeshSection(payload, layout, parts))
        return false;
    for (MeshSectionPart& part : parts) {
        // The reverse of what SaveMeshes does with the code: key 0x12 becomes 0x1200, with a low
        // byte of zero.
        const int code = static_cast<int>(part.nKey << 8);
        const auto pObject = Utils::MakeRef<GeometryObject>(&document);
        const Appearance appearance = GetDefaultAppearance(code);
        pObject->AssignName(appearance.name);
        if (appearance.bOwnColour)
            pObject->parameters.colour = appearance.colour;
        pObject->SetType(code);
        pObject->parameters.useMotionMatrix = Types::IsLower(code);
        pObject->vecVertices = std::move(part.vertices);
        pObject->vecFaces = std::move(part.faces);
        // Normals, box and axes are worked out from the mesh, so these calls must follow the moves
        // above.
        pObject->CalculateNormals();
        pObject->CalculateBoundBox();
        pObject->CalculateAxes();
        document.AddObject(pObject);
        // LoadKIRUFile has put the stage back to 0; a single tooth is enough to make it 5.
        if (Types::IsTooth(code))
            document.SetSegmentationStage(5, nullptr);
    }
    document.SortGeometryObjects();
    // Counts the whole document, with what earlier sections added. Exactly MostObjects still
    // passes. The objects are already in by now, which does no harm in LoadKIRUFile, because a
    // failure discards the document being filled.
    if (document.vObjects.size() <= MostObjects)
        return true;
    Utils::Log("Geometry::LoadCompressedKIRUData too many objects");
    return false;
}

/// A model file may name an object that its mesh section has no faces of.
bool LoadMatrices(StudyChunk& chunk)
{
    int code = 0;
    // The code is read by a reader of its own, so that the chunk still stands at its beginning for
    // the real one below. Objects are looked up here, so the mesh section has to come earlier in
    // the file, as it does in WrittenSections.
    if (Utils::ChunkReader(chunk).Value(code) && !chunk.section.FindObject(code))
        return chunk.Skip(chunk.GetRemaining());
    // The matrices are checked after they were stored in the object. One that is no placement
    // makes the section fail; an object that isn't found has nothing to check.
    return LoadChunkGEOMETRYOBJECT_NAMEDMATRICES(chunk) &&
           (!chunk.section.FindObject(code) ||
            std::ranges::all_of(chunk.section.FindObject(code)->matrices,
                                [](const auto& entry) { return IsPlacement(entry.second); }));
}

bool LoadKIRUModificationCounter(Geometry& document, std::span<const char> payload)
{
    if (Utils::ChunkReader(payload).Value(document.nModificationCounter))
        return true;
    Utils::Log("Geometry::LoadKIRUModificationCounter read error");
    return false;
}

// Comes after the parts and the single values have seen the section, so a tag without a case here
// is no error.
bool LoadOldSection(Geometry& document, uint8_t nVersion, const Utils::Chunk& chunk)
{
    switch (chunk.nTag) {
    case OldMeshTag:
        // Files of version 1 have no part in their mesh section, and so need a layout of their
        // own.
        return LoadMeshes(document, chunk.payload,
                          nVersion == 1 ? MeshSectionLayout::VerticesFirstWithoutPart
                                        : MeshSectionLayout::VerticesFirst);
    case OldNameAndColourTag:
        return LoadKIRUObjectNameAndColor(document, chunk.payload);
    case OldStateTag:
        return LoadKIRUObjectState(document, chunk.payload);
    case OldGridTag:
        return LoadKIRUGrid(chunk.payload, *document.pGrid);
    case OldModificationCounterTag:
        return LoadKIRUModificationCounter(document, chunk.payload);
    default:
        return true;
    }
}

// Writes the meshes by key. Objects that share a key become one in the file, so the later ones
// must be brought into the space of the first.
bool SaveMeshes(const Geometry& document, QIODevice& file)
{
    std::vector<MeshSectionSource> sources;
    std::map<uint32_t, Math::Matrix> firstTransforms;
    // The sources keep pointers to these matrices. Each has its own allocation, so its address
    // stays the same when the vector grows.
    std::vector<std::unique_ptr<Math::Matrix>> placements;
    for (const GeometryObjectRef& pShown : document.vObjects) {
        // The cut is made anew when the file is opened, and can then still be moved.
        const GeometryObject* pObject = pShown->sectionOrigin ? pShown->sectionOrigin : pShown;
        if (!IsInMeshSection(pObject->typeCode))
            continue;
        const uint32_t nKey = GetStoredCode(pObject->typeCode) >> 8;
        // Objects with one key are one in the file, under the matrix of the first.
        const Math::Matrix& transform = pObject->parameters.matrix;
        // For a key that is already there, emplace changes nothing and returns the matrix of the
        // first object.
        const auto [first, bFirst] = firstTransforms.emplace(nKey, transform);
        // Placed relative to the first: if that one is moved by 10 along x and this one by 13, the
        // placement moves by 3, and the first matrix adds the other 10.
        if (!bFirst && first->second != transform)
            placements.push_back(std::make_unique<Math::Matrix>(Product(Inverse(first->second), transform)));
        // Without a difference there is no new matrix, and back() would belong to another object
        // or to none.
        const bool bPlaced = !bFirst && first->second != transform;
        sources.push_back(
            {nKey, pObject->vecVertices, pObject->vecFaces, bPlaced ? placements.back().get() : nullptr});
    }
    std::string payload;
    return WriteMeshSection(sources, payload) && Utils::WriteChunk(file, MeshTag, payload);
}

bool SaveVisibility(const Geometry& document, QIODevice& file)
{
    Utils::ChunkWriter out;
    // The count is of all objects, and the loop below leaves none out, even those that SaveMeshes
    // passes over. Skipping one there would make the count wrong.
    out.Count(document.vObjects.size());
    // Not IsVisible, which also asks what the view drawn last has shown.
    for (const GeometryObjectRef& pObject : document.vObjects)
        out.Value(GetStoredCode(pObject->typeCode),
                  uint32_t{pObject->parameters.visible && !Types::IsClippedTeeth(pObject->typeCode)});
    return out.WriteTo(file, VisibilityTag);
}

bool SaveColours(const Geometry& document, QIODevice& file)
{
    Utils::ChunkWriter out;
    out.Count(document.vObjects.size());
    for (const GeometryObjectRef& pObject : document.vObjects) {
        const Colour& colour = pObject->parameters.colour;
        // The same stored code as for the visibility, so both sections speak of the same objects.
        // Those that share a code still get an entry each.
        out.Value(GetStoredCode(pObject->typeCode));
        out.Value(std::array<float, 4>{colour.r, colour.g, colour.b, colour.a});
    }
    return out.WriteTo(file, ColourTag);
}

bool SaveMatrices(const Geometry& document, QIODevice& file)
{
    for (const SavedObject& object : GetModelFileObjects(document)) {
        // A copy, as saving must not change the object's own list.
        auto matrices = object.pObject->matrices;
        // What is stored for the current position is as old as the last change of positions.
        matrices[document.currentPositionId] = object.pObject->parameters.matrix;
        // Also written when the current position is NoPosition. FinishKIRULoad places the object
        // by that entry and then erases it.
        if (!SaveNamedMatrices(file, object.code, matrices))
            return false;
    }
    return true;
}

bool SaveOwnSection(const Geometry& document, uint32_t nTag, QIODevice& file)
{
    switch (nTag) {
    case MeshTag:
        return SaveMeshes(document, file);
    case VisibilityTag:
        return SaveVisibility(document, file);
    case ColourTag:
        return SaveColours(document, file);
    case NamedPositionsId:
        return SaveNamedPositions(file, document);
    case NamedMatricesId:
        return SaveMatrices(document, file);
    case PhantomsId:
        return SavePhantoms(file, GetModelFileObjects(document));
    case AttachmentTypesId:
        return SaveAttachmentTypes(file, GetModelFileObjects(document));
    default:
        // The tags of the parts end up here too and are answered with true; SaveKIRUData asks the
        // parts itself.
        return SaveCaseValueSection(file, document, nTag);
    }
}

} // namespace

bool EndSection(Geometry& document, const Utils::ChunkReader& in, const char* section)
{
    // Gathered over the sections: once one had bytes left, the mark stays, whatever the later ones
    // bring.
    document.GetArchive().bTailsSkipped |= in.HasMore();
    return CheckSection(in, section);
}

// Takes one section into this document. False means a section that can't be read and ends the
// loading; a section that nobody knows is dropped or carried, and counts as read.
bool Geometry::LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk)
{
    // In a file of today its tag may mean something else, so it can neither be read nor carried.
    if (nVersion != CurrentModelFileVersion &&
        (nVersion == 1 ? chunk.nTag != OldMeshTag : !IsAmong(chunk.nTag, OldSections))) {
        bSectionsDropped = true;
        return true;
    }
    // A part that used the section doesn't end the round. The other parts and the readers below
    // still see it, so each has to answer true for tags that aren't its own.
    for (const auto& pPart : vParts_) {
        if (!pPart->LoadKIRUSection(nVersion, chunk))
            return false;
    }
    if (!LoadCaseValueSection(*this, nVersion, chunk))
        return false;
    if (nVersion != CurrentModelFileVersion)
        return LoadOldSection(*this, nVersion, chunk);
    switch (chunk.nTag) {
    case MeshTag:
        return LoadMeshes(*this, chunk.payload, MeshSectionLayout::FacesFirst);
    case VisibilityTag:
        return LoadKIRUObjectVisibility(*this, chunk.payload);
    case ColourTag:
        return LoadKIRUObjectColor(*this, chunk.payload);
    case NamedPositionsId:
        return LoadSharedChunk(*this, chunk, "GEOMETRY_NAMEDMATRICES", LoadChunkGEOMETRY_NAMEDMATRICES);
    case NamedMatricesId:
        return LoadSharedChunk(*this, chunk, "GEOMETRYOBJECT_NAMEDMATRICES", LoadMatrices);
    case PhantomsId:
        return LoadSharedChunk(*this, chunk, "GEOMETRYOBJECT_PHANTOMS", LoadChunkGEOMETRYOBJECT_PHANTOMS);
    case AttachmentTypesId:
        return LoadSharedChunk(*this, chunk, "ATTACHMENT_TYPES", LoadChunkATTACHMENT_TYPES);
    default:
        // A current tag in neither list is kept as bytes, and SaveKIRUData writes it back. One
        // that is in a list is not carried.
        if (!IsAmong(chunk.nTag, WrittenSections) && !IsAmong(chunk.nTag, OtherSections))
            vCarriedSections.emplace_back(chunk.nTag,
                                          std::string(chunk.payload.begin(), chunk.payload.end()));
        return true;
    }
}

// Completes the case after LoadKIRUFile has taken over the content, as the placing needs the
// objects and the current position.
void Geometry::FinishKIRULoad(const ModelFile& file, const std::wstring& path)
{
    sFileName = Utils::GetFileName(path);
    // A current file without a bar code section gets the code from its name, up to the first
    // underscore: 1234_upper gives 1234. Without an underscore the whole name is taken. A section
    // that is there but empty counts, and the code stays empty.
    if (file.GetVersion() == CurrentModelFileVersion &&
        std::ranges::count(file.GetChunks(), BarCodeTag, &Utils::Chunk::nTag) == 0)
        sBarCode = sFileName.substr(0, sFileName.find(L'_'));
    // The objects stand where the current position has them.
    for (const GeometryObjectRef& pObject : vObjects) {
        const auto found = pObject->matrices.find(currentPositionId);
        if (found == pObject->matrices.end())
            continue;
        Math::Matrix old;
        pObject->SetMatrix(old, found->second);
        // The entry only brought the matrix from the file. It is erased after its use, because
        // SetMatrix still reads from it.
        if (currentPositionId == NamedMatrices::NoPosition)
            pObject->matrices.erase(found);
    }
    CheckCurrentObject(nullptr);
    // The objects have their final places by now, so the parts can go by them.
    for (const auto& pPart : vParts_)
        pPart->FinishKIRULoad();
    // Left to the end, when name, places and parts are settled, and done just for a file whose
    // signature holds.
    if (file.IsSignatureValid())
        StoreModelDigest();
}

bool Geometry::LoadKIRUFile(const std::wstring& path, Utils::Progress* pHost, bool clearPicturesAndRegions)
{
    ModelFile file;
    if (!file.Read(path))
        return false;
    // What is here stays until the file is known to be sound.
    Geometry loaded(pStudy);
    *loaded.pGrid = *pGrid;
    // What the file doesn't mention keeps the present setting. Placement, segmentation and
    // stripping belong to the old case, so they are put back before the sections are read.
    loaded.parameters = parameters;
    loaded.parameters.documentMatrix.SetIdentity();
    loaded.parameters.nSegmentationStage = loaded.parameters.nSegmentationMode = 0;
    loaded.parameters.stripping = {};
    const auto nChunks = static_cast<int>(file.GetChunks().size());
    const Utils::ProgressGuard guard(pHost, static_cast<uint32_t>(nChunks));
    if (pHost)
        pHost->SetRange(0, nChunks);
    for (const Utils::Chunk& chunk : file.GetChunks()) {
        // For a caller that wants neither pictures nor regions. A section left out still moves the
        // progress on, so the bar reaches its end.
        const bool bLeftOut =
            clearPicturesAndRegions &&
            (chunk.nTag == PictureTag || chunk.nTag == OldPictureTag || chunk.nTag == OldRegionsTag);
        if (!bLeftOut && !loaded.LoadKIRUSection(file.GetVersion(), chunk))
            return false;
        if (pHost)
            pHost->Increase();
    }

    // Nothing below returns false, so from here on the old content may go.
    ClearContent();
    const std::vector<GeometryObjectRef> objects = std::move(loaded.vObjects);
    // A vector that was moved from has no promised content. Cleared, it surely holds none of the
    // objects that are now added here.
    loaded.vObjects.clear();
    for (const GeometryObjectRef& pObject : objects)
        AddObject(pObject);
    CopyPartsFrom(loaded);
    // What the readers set in the document itself is taken over field by field. A new field that
    // they fill needs a line here, or its value is lost together with the temporary document.
    names = loaded.names;
    initialPositionId = loaded.initialPositionId;
    currentPositionId = loaded.currentPositionId;
    parameters = loaded.parameters;
    *pGrid = *loaded.pGrid;
    bSetupModel = loaded.bSetupModel;
    sBarCode = loaded.sBarCode;
    sTextField = loaded.sTextField;
    nIpaValue = loaded.nIpaValue;
    nModificationCounter = loaded.nModificationCounter;
    vCarriedSections = std::move(loaded.vCarriedSections);
    bSectionsDropped = loaded.bSectionsDropped;
    FinishKIRULoad(file, path);
    return true;
}

// As many as SaveKIRUData reports steps of progress. The carried sections at the end are not among
// them.
int Geometry::CountSavedSections()
{
    return std::size(WrittenSections);
}

// Writes the sections in the order of the list, so that the meshes stand before what refers to
// them. A failure ends it at once and leaves what was written so far in the device.
bool Geometry::SaveKIRUData(QIODevice& file, Utils::Progress* pHost) const
{
    for (const uint32_t nTag : WrittenSections) {
        if (!SaveOwnSection(*this, nTag, file))
            return false;
        // The parts are asked for a tag even if it was written above, and have to answer true for
        // those that aren't theirs.
        for (const auto& pPart : vParts_) {
            if (!pPart->SaveKIRUSection(nTag, file))
                return false;
        }
        if (pHost)
            pHost->Increase();
    }
    // The carried bytes go out unchanged under their old tags, after the known sections and in the
    // order in which they were read.
    return std::ranges::all_of(vCarriedSections, [&](const auto& section) {
        return Utils::WriteChunk(file, section.first, section.second);
    });
}

} // namespace Kiru::Geometry
