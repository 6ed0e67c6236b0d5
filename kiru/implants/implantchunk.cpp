/*
 * Reads and writes the implants of a study file, one chunk for each. The Transfer templates serve
 * both directions, so the order of their calls is the layout of the file. Loading reads the head
 * and the layers at once, but leaves unpacking the meshes and generating the implant to a job
 * given to UnpackLater. Saving writes the current version only, while loading also takes older
 * ones.
 */
#include "kiru/implants/implantchunk.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/utils/compression.h"
#include "kiru/utils/log.h"

namespace Kiru::Implants
{

using Geometry::StudyChunk;

namespace
{

constexpr uint32_t ImplantId = 0xf09;
// The low four bits of a chunk's id are its version, here 9; an id of 0xf08 would be version 8.
// This leaves room up to 15.
constexpr uint32_t CurrentVersion = ImplantId & 0xF;
/// Many times what a mouth holds. A few bytes of profile can ask for megabytes of mesh.
constexpr size_t MostImplants = 200;

/// Its alpha is written, and not read.
template <typename Stream, typename Rgba>
void TransferOpaqueColour(Stream& stream, Rgba& colour)
{
    Geometry::TransferColour(stream, colour);
    if constexpr (Stream::IsReading)
        colour.a = 1;
}

// A field from a later version is read only behind its check, and older chunks leave its default
// in place. A new field needs a new version number as well, or chunks already written would be
// read out of step.
template <typename Stream, typename Item>
bool TransferHead(Stream& stream, Item& implant, uint32_t nVersion)
{
    auto& state = implant.parameters;
    stream.Text(state.strName);
    stream.Flag(state.visible);
    TransferOpaqueColour(stream, state.colour);
    Geometry::TransferMatrix(stream, state.matrix);
    // Generate puts this pivot in the middle of the meshes when a loaded implant is unpacked, so
    // the value read here doesn't last.
    auto& pivot = state.pivotPoints[state.pivotIndex];
    Geometry::TransferNumbers(stream, pivot.x, pivot.y, pivot.z);
    if (nVersion >= 4) {
        stream.Flag(state.bImplantFlag);
        stream.Value(state.nImplantValue1);
    }
    if (nVersion >= 5)
        stream.Flag(state.locked);
    if (nVersion >= 8)
        stream.Value(state.nIndex);

    auto& model = implant.model;
    if (nVersion >= 2) {
        stream.Text(model.strExtraName1);
        stream.Text(model.strExtraName2);
    }
    stream.Text(model.strName);
    if (nVersion >= 2)
        TransferOpaqueColour(stream, model.colour);
    return nVersion >= 9 ? stream.Value(model.dValue) : stream.IsSound();
}

/// From the count of its sections to its name.
template <typename Stream>
void TransferLayer(Stream& stream, ImplantLayer& layer, uint32_t nVersion)
{
    stream.Value(layer.nSections, layer.dTopDepth);
    for (std::vector<double>* pValues : {&layer.vecRadii, &layer.vecLengths})
        stream.List(*pValues, 8, [&](double& dValue) { stream.Value(dValue); });
    if (nVersion >= 6)
        stream.Value(layer.dTiltAngle, layer.dRotation);
    if (nVersion >= 7) {
        // Both values are read whether or not the layer is hollow, to keep the stream in step.
        // They go through locals so that a radius stored with a solid layer isn't applied, and so
        // that writing doesn't change the layer.
        bool bHollow = layer.bHollow;
        double dInnerRadius = layer.dInnerRadius;
        stream.Flag(bHollow);
        stream.Value(dInnerRadius);
        if (Stream::IsReading && bHollow)
            layer.SetInnerRadius(dInnerRadius);
        // These fields follow only for a guiding layer, so the layout depends on the type the
        // model has for this id.
        if (auto* pSleeve = dynamic_cast<GuidingLayer*>(&layer)) {
            Geometry::TransferNumbers(stream, pSleeve->fSleeveSpacing);
            stream.Flag(pSleeve->bDoubleSleeve);
        }
    }
    if (nVersion >= 3)
        stream.Text(layer.strName);
}

// The unpacked size, and a view of the packed bytes rather than a copy. The bytes have to stay in
// memory until Unpack has run.
struct PackedMesh {
    uint32_t nSize = 0;
    std::span<const char> bytes;
};
using PackedMeshes = std::array<PackedMesh, LayerCount>;

void LoadImplantLayer(StudyChunk& chunk, ImplantModel& model, uint32_t nVersion, PackedMeshes& meshes)
{
    uint32_t nId = 0;
    chunk.Value(nId);
    // Takes the fields of a layer whose id the model doesn't know, so that reading stays in step
    // until the entry is skipped.
    ImplantLayer unknown;
    ImplantLayer* pLayer = model.GetLayer(nId);
    TransferLayer(chunk, pLayer ? *pLayer : unknown, nVersion);

    PackedMesh mesh;
    uint32_t nPacked = 0;
    if (nVersion >= 3 && chunk.Value(mesh.nSize, nPacked) && mesh.nSize != 0) {
        mesh.bytes = chunk.Take(nPacked);
        // Refuses a size that the packed bytes could never expand to, before Unpack reserves
        // memory for it. If the limit were 1000, 10 bytes could claim at most 10000.
        if (mesh.nSize > mesh.bytes.size() * Geometry::MaximumExpansion)
            chunk.Fail();
    }
    // Only an id the model knows may index the array. If an id comes twice, the later mesh
    // replaces the earlier one.
    if (pLayer)
        meshes[nId] = mesh;
    else if (chunk.IsSound())
        chunk.SkipEntry(("unknown layer " + std::to_string(static_cast<int32_t>(nId))).c_str());
}

bool Unpack(Implant& implant, const PackedMeshes& meshes)
{
    for (uint32_t nId = 0; nId < LayerCount; ++nId) {
        std::vector<unsigned char>& stored = implant.model.GetLayer(nId)->storedMesh;
        uint32_t nSize = meshes[nId].nSize;
        stored.resize(nSize);
        // nSize goes in as the room available and comes back as the size really unpacked, to which
        // the buffer is then cut. A layer without a stored mesh skips this and ends up empty.
        if (nSize != 0 && !Utils::Uncompress(stored.data(), &nSize,
                                             reinterpret_cast<const unsigned char*>(meshes[nId].bytes.data()),
                                             static_cast<uint32_t>(meshes[nId].bytes.size()))) {
            Utils::Log("Study::LoadChunkIMPLANT uncompress error");
            return false;
        }
        stored.resize(nSize);
    }
    if (implant.Generate())
        return true;
    Utils::Log("Study::LoadChunkIMPLANT Generate() implant error");
    return false;
}

/// Of its stored meshes and, roughly, of the rings of all layers that can follow from its profiles.
uint64_t EstimateMemory(const ImplantModel& model, const PackedMeshes& meshes)
{
    constexpr uint64_t BytesOfRings = 32000;
    uint64_t nSize = 0;
    for (uint32_t nId = 0; nId < LayerCount; ++nId) {
        const ImplantLayer& layer = *model.GetLayer(nId);
        nSize += meshes[nId].nSize;
        // An unsound profile adds nothing, since Generate stops at it before making meshes. Three
        // sections and a length of 10.9 count as 13 times 32000, or 416000 bytes, because the
        // length is cut to a whole number.
        if (layer.IsProfileSound())
            nSize += BytesOfRings * (layer.nSections + static_cast<uint64_t>(std::abs(layer.GetLength())));
    }
    return nSize;
}

void WriteStoredMesh(Utils::ChunkWriter& out, const std::vector<unsigned char>& stored)
{
    const auto nSize = static_cast<uint32_t>(stored.size());
    // Compressing can make data longer, so the buffer gets the overhead on top. Compress then sets
    // nPacked to the real size, which is why the sizes are written only after it.
    uint32_t nPacked = nSize == 0 ? 0 : nSize + Utils::GetCompressOverhead(nSize);
    std::vector<unsigned char> packed(nPacked);
    if (nSize != 0 && !Utils::Compress(packed.data(), &nPacked, stored.data(), nSize)) {
        Utils::Log("Study::SaveImplant compression error");
        out.Fail();
    }
    out.Value(nSize, nPacked);
    // An empty mesh is two zeros and no bytes, and LoadImplantLayer stops at the first zero in the
    // same way.
    if (nSize != 0)
        out.Bytes(packed.data(), nPacked);
}

} // namespace

bool LoadChunkIMPLANT(StudyChunk& chunk)
{
    CaseImplants& implants = chunk.document.GetImplants();
    const uint32_t nVersion = chunk.nId & 0xF;
    if (nVersion == CurrentVersion)
        chunk.WhileBytesRemain();
    const auto pImplant = std::make_shared<Implant>(&chunk.document);
    uint32_t nLayers = 0;
    TransferHead(chunk, *pImplant, nVersion);
    chunk.Value(nLayers);
    PackedMeshes meshes;
    // The count from the file is only an upper limit; the loop ends sooner when the chunk runs out
    // or is no longer sound.
    for (uint32_t i = 0; i < nLayers && (nVersion == CurrentVersion ? chunk.HasMore() : chunk.IsSound()); ++i)
        LoadImplantLayer(chunk, pImplant->model, nVersion, meshes);
    // Checked before the job is queued, so a refused implant leaves neither a job nor an entry in
    // the list.
    if (!chunk.IsSound() || implants.vImplants.size() == MostImplants)
        return false;

    // The job holds its own shared pointer and its own copy of the mesh table, since both locals
    // are gone once this function returns.
    chunk.UnpackLater(EstimateMemory(pImplant->model, meshes), [=] { return Unpack(*pImplant, meshes); });
    // The size before the push is the index the new implant will get, so this has to stay ahead of
    // push_back. With several visible implants the last one loaded ends up selected.
    if (pImplant->IsVisible())
        implants.nSelectedImplant = static_cast<int>(implants.vImplants.size());
    implants.vImplants.push_back(pImplant);
    return true;
}

bool SaveImplant(QIODevice& file, const Geometry::Geometry& document)
{
    for (const auto& pImplant : document.GetImplants().vImplants) {
        std::vector<uint32_t> saved;
        // Generated layers are left out, as Generate makes them again after loading.
        for (uint32_t nId = 0; nId < LayerCount; ++nId)
            if (!pImplant->model.GetLayer(nId)->IsGenerated())
                saved.push_back(nId);
        Utils::ChunkWriter out;
        TransferHead(out, *pImplant, CurrentVersion);
        out.List(saved, 0, [&](uint32_t nId) {
            out.Value(nId);
            TransferLayer(out, *pImplant->model.GetLayer(nId), CurrentVersion);
            WriteStoredMesh(out, pImplant->model.GetLayer(nId)->storedMesh);
        });
        // The first failure ends saving, with the chunks of earlier implants already in the file.
        if (!out.WriteTo(file, ImplantId))
            return false;
    }
    return true;
}

} // namespace Kiru::Implants
