/*
 * Keeps the history of a model in a study file: the chain of works that led to it, and what is
 * known of the holes in the teeth of its scan. SaveModelOrigin walks from the last work back to
 * the first, and LoadModelOrigin rebuilds the chain in that order, giving each origin to the
 * object that the work before it started from. A mesh is stored only where it can't be made again
 * from earlier works. The faces of the model must be loaded before, because a different face count
 * makes the loader drop the whole history.
 */
#include "kiru/studies/chunks/originchunk.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/meshsection.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/surface/crowns.h"
#include "kiru/utils/log.h"

#include <algorithm>

namespace Kiru::Studies
{

using namespace Geometry;

namespace
{

/// No case has seen as many.
constexpr size_t MostWorks = 1000;

template <typename Stream, typename Points>
void TransferPlaces(Stream& stream, Points& points)
{
    stream.List(points, sizeof(Math::Point), [&](auto& point) { TransferNumbers(stream, point); });
}

/// What a file holds of each kind. New fields are added at the end.
template <typename Stream, typename Work>
void Transfer(Stream& stream, Work& work)
{
    using Kind = std::remove_const_t<Work>;
    // The branch is chosen at compile time by the type of the work, and the calls in it are the
    // layout of that kind. A payload that ends early leaves the later fields at their defaults, so
    // a field put in the middle would shift all those behind it.
    if constexpr (std::is_same_v<Kind, OtherWork>) {
        stream.Text(work.faults);
    } else if constexpr (std::is_same_v<Kind, GivenWork>) {
        stream.Flag(work.bHollow);
        stream.Flag(work.bLabelled);
        stream.Flag(work.bBased);
    } else if constexpr (std::is_same_v<Kind, BaseWork>) {
        TransferPlaces(stream, work.points);
        TransferPlacement(stream, work.way);
        stream.Text(work.faults);
        TransferPlaces(stream, work.plasterEdge);
    } else if constexpr (std::is_same_v<Kind, PlaneWork>) {
        stream.List(work.planes, 2 * sizeof(Math::Point), [&](auto& plane) {
            // Goes through copies, with the normal dressed as a point so that both can be passed
            // as numbers. When reading, the plane is then set through its own method rather than
            // field by field.
            Math::Point place = plane.ptOrigin, normal = Math::Point() + plane.vNormal;
            TransferNumbers(stream, place, normal);
            if constexpr (Stream::IsReading)
                plane.SetFromPointAndNormal(place, normal - Math::Point());
        });
    } else if constexpr (std::is_same_v<Kind, HollowWork>) {
        TransferNumbers(stream, work.fWall);
        stream.Flag(work.bStaysSolid);
    } else if constexpr (std::is_same_v<Kind, DrainWork>) {
        TransferPlaces(stream, work.places);
        TransferNumbers(stream, work.fRadius, work.fHeight);
        stream.Flag(work.bFillsCavities);
        stream.Flag(work.bOpensSide);
        stream.Flag(work.bOpensSlit);
    } else if constexpr (std::is_same_v<Kind, LabelWork>) {
        stream.Text(work.text);
        TransferNumbers(stream, work.fSize, work.fDepth, work.place);
        TransferPlacement(stream, work.frame);
        stream.Flag(work.bOpensWall);
        stream.Flag(work.bBesideBase);
    } else if constexpr (std::is_same_v<Kind, WaferWork>) {
        TransferNumbers(stream, work.fThickness);
    }
}

template <size_t Kind = 0>
ModelWork ReadWork(size_t nKind, Utils::ChunkReader& in)
{
    // Of a newer version.
    if constexpr (Kind == std::variant_size_v<ModelWork>)
        return OtherWork();
    else {
        // Steps through the alternatives until the index fits: for 2 it passes 0 and 1 and reads
        // the third. The order of the alternatives in ModelWork is therefore part of the file
        // format.
        if (nKind != Kind)
            return ReadWork<Kind + 1>(nKind, in);
        std::variant_alternative_t<Kind, ModelWork> work;
        Transfer(in, work);
        // A damaged payload becomes an OtherWork instead of failing the load. The reader covers
        // just this payload, so the chunk itself stays sound.
        return in.IsSound() ? ModelWork(work) : OtherWork();
    }
}

template <typename Stream, typename Holes>
void TransferHoles(Stream& stream, Holes& found)
{
    // Only the middle of a hole is stored; whatever else a hole has isn't restored from here.
    stream.List(found.holes, sizeof(Math::Point), [&](auto& hole) { TransferNumbers(stream, hole.middle); });
    stream.List(found.halfTeeth, sizeof(Math::Point) + 1, [&](auto& tooth) {
        TransferNumbers(stream, tooth.place);
        stream.Flag(tooth.bNeeded);
    });
    stream.Flag(found.bSeenFromAbove);
}

/// Null for a model that came finished.
const GeometryObject* GetScan(const GeometryObject& model)
{
    // A model without an origin is its own scan. The pointer carries no ownership.
    return model.parameters.origin ? FindScan(model).pScan.get() : &model;
}

/// The others can be made again, from these. What a hand has changed isn't begun from anew.
bool IsBeforeNeeded(const ModelOrigin& origin)
{
    // For a scan that got a base with points and was then hollowed, the hollowing stores no mesh,
    // as the base can be made again. The base has no work before it and so stores the scan. A mesh
    // is also kept if the work before is an OtherWork, has no model before it, or is a base
    // without points.
    if (std::holds_alternative<OtherWork>(origin.work))
        return false;
    const ModelOrigin* pEarlier = GetOriginBefore(origin);
    if (!pEarlier || !pEarlier->pBefore || std::holds_alternative<OtherWork>(pEarlier->work))
        return true;
    const auto* pBase = std::get_if<BaseWork>(&pEarlier->work);
    return pBase && pBase->points.empty();
}

bool WriteMesh(const GeometryObject& model, std::string& mesh)
{
    const MeshSectionSource source{0, model.vecVertices, model.vecFaces, nullptr};
    return WriteMeshSection({&source, 1}, mesh);
}

bool ReadMesh(GeometryObject& model, const std::string& mesh)
{
    std::vector<MeshSectionPart> parts;
    // Exactly one part is expected, as WriteMesh writes it. The model is touched only after that
    // check, and its normals and bounds are worked out anew because the section brings just
    // vertices and faces.
    if (!ReadMeshSection(mesh, MeshSectionLayout::FacesFirst, parts) || parts.size() != 1)
        return false;
    model.vecVertices = std::move(parts[0].vertices);
    model.vecFaces = std::move(parts[0].faces);
    model.CalculateNormals();
    model.CalculateBoundBox();
    return true;
}

} // namespace

bool SaveModelOrigin(QIODevice& file, const GeometryObject& model, int code)
{
    // From the last work to the first.
    std::vector<const ModelOrigin*> origins;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p))
        origins.push_back(p);
    // A border that was smoothed doesn't tell any more across which teeth it ran, nor that there were walls.
    const GeometryObject* pScan = GetScan(model);
    // The holes are written only if a relief exists and has them for this jaw. Either pointer may
    // be null, which leaves them out.
    const std::shared_ptr<const Relief> relief = pScan ? pScan->GetKnownRelief() : nullptr;
    const HolesInTeeth* pHoles = relief ? relief->holesInTeeth[pScan->IsUpperJawObject()].Find() : nullptr;
    if (origins.empty() && !pHoles)
        return true;
    // The writing callback can't return a failure, so a mesh that couldn't be written is noted
    // here and fails the save at the end.
    bool bPacked = true;
    return SaveChunk(file, ModelOriginId,
                     [&](Utils::ChunkWriter& out) {
                         // The face count lets the loader notice that the mesh is no longer the
                         // one that this history belongs to.
                         out.Value(code, model.GetFaceCount());
                         out.List(origins, 0, [&](const ModelOrigin* pOrigin) {
                             // Each work is written apart and stored with its length, so that a
                             // reader can step over a kind it doesn't know.
                             Utils::ChunkWriter work;
                             std::visit([&](const auto& done) { Transfer(work, done); }, pOrigin->work);
                             out.Count(pOrigin->work.index());
                             out.Blob(work.GetPayload());
                             TransferPlacement(out, pOrigin->way);
                             std::string mesh;
                             const GeometryObject* pBefore =
                                 IsBeforeNeeded(*pOrigin) ? FindMeshBefore(*pOrigin) : nullptr;
                             if (pBefore)
                                 bPacked &= WriteMesh(*pBefore, mesh);
                             out.Blob(mesh);
                         });
                         if (!pHoles)
                             return;
                         TransferHoles(out, *pHoles);
                         // This order is fixed: the loader asks before each of the last two fields
                         // whether the chunk goes on.
                         const bool* pOpened = relief->wasOpened.Find();
                         out.Flag(pOpened && *pOpened);
                         out.Flag(relief->IsRestForgone());
                         TransferPlaces(out, pHoles->unseenSides);
                     }) &&
           bPacked;
}

bool LoadModelOrigin(StudyChunk& chunk)
{
    GeometryObject* pModel = chunk.ReadObject();
    uint32_t nFaces = 0;
    if (!pModel || !chunk.Value(nFaces))
        return false;
    if (nFaces != pModel->GetFaceCount()) {
        Utils::Log("LoadModelOrigin the model was changed by another program");
        // Not an error: the model stays and merely gets no origin, while the rest of the chunk is
        // passed over.
        return chunk.Skip(chunk.GetRemaining());
    }
    uint32_t nWorks = 0;
    // The least that an entry can take: the kind, the lengths of two empty blobs and the matrix.
    // It lets Count refuse a number of works that the bytes left can't hold.
    constexpr size_t LeastSize = 3 * sizeof(uint32_t) + sizeof(Math::Matrix);
    if (!chunk.Count(nWorks, LeastSize) || nWorks > MostWorks)
        return false;
    // The object whose origin is set next. With two works, the first goes to the model and creates
    // the object before it; the second goes to that object, which the first origin already refers
    // to.
    GeometryObjectRef pLater = pModel;
    for (uint32_t i = 0; i < nWorks; ++i) {
        uint32_t nKind = 0;
        std::string work, mesh;
        Math::Matrix way;
        chunk.Value(nKind);
        chunk.Blob(work);
        TransferPlacement(chunk, way);
        if (!chunk.Blob(mesh))
            return false;
        Utils::ChunkReader in(work);
        in.WhileBytesRemain();
        const ModelWork read = ReadWork(nKind, in);
        GeometryObjectRef pBefore;
        // A GivenWork has nothing before it, so no object is made and the chain ends there. For
        // other kinds an empty mesh leaves the object without faces but still able to carry the
        // next origin.
        if (!std::holds_alternative<GivenWork>(read)) {
            pBefore = Utils::MakeRef<GeometryObject>(&chunk.document);
            pBefore->SetType(pModel->typeCode);
            pBefore->AssignName(pModel->parameters.name);
            if (!mesh.empty() && !ReadMesh(*pBefore, mesh))
                return false;
        }
        pLater->parameters.origin = std::make_shared<const ModelOrigin>(read, pBefore, way);
        if (!pBefore)
            break;
        pLater = pBefore;
    }
    // The chunk ends here if no holes were known when it was saved.
    if (!chunk.HasMore())
        return chunk.IsSound();
    HolesInTeeth holes;
    bool bOpened = false, bRestForgone = false;
    TransferHoles(chunk, holes);
    chunk.Flag(bOpened);
    if (chunk.HasMore())
        chunk.Flag(bRestForgone);
    if (chunk.HasMore())
        TransferPlaces(chunk, holes.unseenSides);
    // The relief takes time.
    chunk.UnpackLater(0, [pModel, holes, bOpened, bRestForgone] {
        if (const GeometryObject* pScan = GetScan(*pModel)) {
            const Relief& relief = pScan->GetRelief();
            relief.holesInTeeth[pScan->IsUpperJawObject()].Get([&] { return holes; });
            relief.SetOpened(bOpened);
            if (bRestForgone)
                relief.ForgoRestOfTeeth();
        }
        return true;
    });
    return chunk.IsSound();
}

} // namespace Kiru::Studies
