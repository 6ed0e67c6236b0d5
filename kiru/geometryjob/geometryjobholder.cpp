/*
 * Cuts up to two jaw models by the planes of the case holder, extends them and gives them bases
 * that fit each other. DoThreadJob chooses the models, runs Prepare on them in parallel, lets
 * FitBases settle the common middle, sizes and depth, and runs Complete in parallel. This split is
 * needed because a base depends on both jaws. The work happens on the copies in items_, which lie
 * shifted by -xMiddle_ from Prepare until Complete moves them back. Finish puts the copies into
 * the document as one history set, while GetFaults and GetOutlines read what the job left in
 * items_.
 */
#include "kiru/geometryjob/geometryjobholder.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/cutoffflaps.h"
#include "kiru/geometryjob/fillholesofscan.h"
#include "kiru/geometryjob/findopposingjaw.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/geometryjob/sewpalate.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/mesh/cutbyplane.h"
#include "kiru/mesh/removesmallobjects.h"
#include "kiru/mesh/shaping/baseoutline.h"
#include "kiru/mesh/shaping/estimatebasescale.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "kiru/mesh/shaping/generatebase.h"
#include "kiru/mesh/shaping/preparebase.h"
#include "kiru/mesh/shaping/smoothborderedges.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/gumends.h"
#include "kiru/surface/lookshollow.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/plasterledge.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/unfoldsolid.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/trace.h"

#include <QCoreApplication>

#include <algorithm>
#include <cfloat>
#include <iterator>
#include <unordered_set>

namespace Kiru::Geometry
{

namespace
{

using Plane = Math::GenericPlane<float>;

constexpr size_t MostModels = 2;
// Must match the calls of StepProgress for one model: four in Prepare and three in Complete. Two
// models make 14 steps.
constexpr int StepsOfModel = 7;

// Three corners are enough for a plane. Their order decides which way its normal points.
Plane GetPlane(const HolderClipPlane& quad)
{
    return {quad.corners[0], quad.corners[1], quad.corners[2]};
}

/// Of a clean surface; null when memory is short.
Mesh::Mesh* BuildCleanMesh(GeometryObject& object)
{
    // The arrays are mended before the mesh is built from them. Callers have to go on with the
    // returned pointer, as the mesh they had may be gone.
    if (MendSurface(object.vecVertices, object.vecFaces, &object.vecTexCoords))
        object.GeometryChanged();
    object.BuildMesh();
    return object.GetMesh();
}

/// A cut through a flap leaves crumbs, faces that hang by a vertex, and cheeks of their own. All show in the
/// border. The base grows out of one part; what the others had to show, the last look knows. With pInPieces,
/// tells whether they were much of the jaw.
Mesh::Mesh* CleanUpCut(GeometryObject& object, bool* pInPieces = nullptr)
{
    constexpr double MostBesideJaw = 0.25;
    const std::vector<Mesh::BorderEdge> edges = object.GetMesh()->GetBorderEdges();
    std::unordered_set<int> vertices;
    for (const Mesh::BorderEdge& edge : edges)
        vertices.insert(edge.nFrom);
    // In a border of simple loops a vertex starts one edge. Ten edges that start from nine
    // vertices mean that the border touches itself, even if it is a single loop. A border without
    // that, and with one loop at most, needs no cleaning, and pInPieces is left as it was.
    if (vertices.size() == edges.size() && Mesh::GetBorderLoops(edges).size() <= 1)
        return object.GetMesh();
    const int nFaces = object.GetMesh()->GetLiveFaceCount();
    Mesh::RemoveSmallObjects(*object.GetMesh(), -1);
    // Of 1000 faces before the removal, 749 left set the flag and 750 don't.
    if (pInPieces)
        *pInPieces = object.GetMesh()->GetLiveFaceCount() < (1 - MostBesideJaw) * nFaces;
    // The crumbs are gone from the mesh alone so far. The arrays have to follow before
    // BuildCleanMesh mends them and builds a mesh from them again.
    object.RebuildFromMesh();
    return BuildCleanMesh(object);
}

/// Across the midline.
void Move(GeometryObject& object, float fWay)
{
    if (fWay == 0)
        return;
    for (Vertex& vertex : object.vecVertices)
        vertex.ptPosition.x += fWay;
    object.GeometryChanged();
}

// Parts are numbered from 0, so a number above 0 means a second part. An object without faces
// isn't in pieces.
bool IsInPieces(const GeometryObject& object)
{
    const std::vector<uint32_t> parts = NumberParts(object.vecFaces, object.GetVertexCount());
    return std::ranges::any_of(parts, [](uint32_t nPart) { return nPart > 0; });
}

/// A thin slice goes from the back, and the holes that are in it.
void TrimBack(GeometryObject& object, float yBack)
{
    // The three points share one y, so the plane stands upright across the jaw. With the back
    // plane at y = 60 it cuts at 59.75.
    const float y = yBack - 0.25f;
    Math::ClipPlane plane;
    plane.SetPoints({0, y, 0}, {0, y, 1}, {1, y, 0});
    std::vector<GeometryObjectRef> halves;
    object.SplitByClipPlane(object.owner->parameters.documentMatrix, {}, plane, halves);
    // Two halves come out only if the plane really cuts the object; otherwise it stays whole.
    if (halves.size() == 2)
        object.CopyGeometry(halves[0], 0);
}

// The text must be marked by QT_TRANSLATE_NOOP with this same context, or its translation isn't
// found. It needs a %1 for the name.
std::wstring Say(const char* text, const GeometryObject& model)
{
    return QCoreApplication::translate("GeometryJobHolder", text).arg(GetShownName(model)).toStdWString();
}

} // namespace

GeometryJobHolder::GeometryJobHolder(Geometry* pDocument, const HolderSteps& steps)
    : GeometryJob(pDocument), steps_(steps)
{
}

void GeometryJobHolder::ChooseModels()
{
    std::vector<GeometryObjectRef> models;
    for (const GeometryObjectRef& pObject : pGeometry->vObjects) {
        if (IsJawModel(*pObject) && pObject->GetFaceCount() > 0 && IsApplied(*pObject))
            models.push_back(pObject->sectionOrigin ? pObject->sectionOrigin : pObject);
    }
    // One of each jaw, where there are both.
    if (!models.empty()) {
        const bool bUpper = models.front()->IsUpperJawObject();
        // The first model keeps its place, and those of the other jaw move up behind it. Upper A,
        // upper B and lower C become A, C, B, of which A and C are taken.
        std::stable_partition(models.begin() + 1, models.end(),
                              [bUpper](const auto& pModel) { return pModel->IsUpperJawObject() != bUpper; });
    }
    for (size_t i = 0; i < std::min(models.size(), MostModels); ++i) {
        Item& item = items_.emplace_back();
        // pModel is what Finish replaces, pSource what the new base is made from. They differ when
        // the scan behind a model is found, and way then brings that scan to its place.
        item.pModel = item.pSource = models[i];
        // Done again, it is done anew. What was changed by hand since then stays.
        if (!steps_.IsAll() || LosesHandwork(*models[i], BaseWork()))
            continue;
        const ModelScan scan = FindScan(*models[i]);
        if (scan.pScan) {
            item.pSource = scan.pScan;
            item.way = scan.way;
        }
    }
}

// Looks for a jaw outside this job whose base the new ones have to fit. A BaseWork without points
// is what Finish records here, so bases made from picked points are passed over. If several jaws
// qualify, the last one counts.
void GeometryJobHolder::FindFittingBase()
{
    for (const GeometryObject* pObject : pGeometry->vObjects) {
        const auto base =
            pObject->IsJawObject() && !IsApplied(*pObject) ? FindWork<BaseWork>(*pObject) : std::nullopt;
        if (!base || !base->points.empty())
            continue;
        const bool bUpper = pObject->IsUpperJawObject();
        const Math::BoundingBox& box = pObject->boundBox;
        const float fUnit = std::ranges::max(Mesh::GetBaseOutline(bUpper), {}, &Math::Point::x).x;
        // The size is half the width of the box, measured in half widths of the outline. A box 60
        // wide and an outline that reaches x = 1.2 give 60 / 2 / 1.2 = 25.
        fittingBase_ = {bUpper, (box.ptMax.x - box.ptMin.x) / 2 / fUnit, box.ptMin.y, box.GetCenter().x};
    }
}

void GeometryJobHolder::DoThreadJob()
{
    if (!pGeometry)
        return;
    ChooseModels();
    if (items_.empty()) {
        SetSucceeded(false);
        const std::vector<const GeometryObject*> objects(pGeometry->vObjects.begin(),
                                                         pGeometry->vObjects.end());
        SetFailure(DescribeCutOutTeeth(objects).toStdWString());
        return;
    }
    FindFittingBase();
    std::vector<const GeometryObject*> jaws;
    for (const Item& item : items_)
        jaws.push_back(item.pModel.get());
    if (steps_.bAddBase)
        stance_ = DescribeStance(jaws);
    // What is wrong ends the job, while a doubt lets it go on and is told later, as a fault or as
    // the reason for a failure.
    if (!stance_.wrong.empty()) {
        SetFailure(stance_.wrong);
        return;
    }
    // LeaveOut makes the entries of jaws point to these copies, so they must live until
    // DescribeLean has read them below.
    std::vector<GeometryObjectRef> copies;
    if (!stance_.doubt.empty()) {
        copies = LeaveOut(jaws);
        // Judged again without flaps and what lies beside the teeth, since these may have caused
        // the doubt.
        stance_ = DescribeStance(jaws);
    }
    xMiddle_ = pGeometry->GetHolder().GetMiddle();
    const int nSteps = StepsOfModel * static_cast<int>(items_.size());
    const Utils::ProgressGuard guard(pProgress, static_cast<uint32_t>(nSteps));
    SetProgressRange(0, nSteps);
    // Each base needs the size of the other.
    for (const auto work : {&GeometryJobHolder::Prepare, &GeometryJobHolder::Complete}) {
        // Flags of char, because vector<bool> packs several into one byte, and threads that write
        // neighbouring flags would spoil each other's.
        std::vector<char> done(items_.size());
        Utils::ForBlocks(items_.size(), 1, [&](size_t i, size_t) { done[i] = (this->*work)(items_[i]); });
        if (std::ranges::find(done, false) != done.end()) {
            SetSucceeded(false);
            return;
        }
        // Runs on one thread between the two rounds: it reads the meshes of all items, and
        // Complete needs the sizes and the depth that it finds.
        if (steps_.bAddBase && work == &GeometryJobHolder::Prepare)
            FitBases();
    }
    if (!steps_.IsAll())
        return;
    // How the jaws lie may be the cause of all else. A model stands as its scan does, of which more is known.
    const auto hasFlaps = [](const Item& item) { return item.flaps && !item.flaps->empty(); };
    // Without a doubt no copies were made above. Now that Prepare has found flaps, the lean is
    // judged without them too.
    if (copies.empty() && std::ranges::any_of(items_, hasFlaps))
        copies = LeaveOut(jaws);
    QStringList stance = DescribeLean(jaws, true);
    if (!stance_.doubt.empty())
        stance << QString::fromStdWString(stance_.doubt);
    // Put before the faults of the first item, so that GetFaults tells the stance first. What
    // DescribeObstacle finds comes at the very end.
    items_.front().faults = stance + items_.front().faults;
    std::vector<const GeometryObject*> models;
    std::vector<ModelScan> scans;
    for (const Item& item : items_) {
        models.push_back(item.pCopy.get());
        scans.push_back({item.pSource, item.way});
    }
    items_.back().faults += DescribeObstacle(models, scans);
}

// Replaces pointers in jaws by pointers to trimmed copies, and returns the references that keep
// these alive.
std::vector<GeometryObjectRef> GeometryJobHolder::LeaveOut(std::vector<const GeometryObject*>& jaws) const
{
    std::vector<GeometryObjectRef> copies;
    for (const GeometryObject*& pJaw : jaws) {
        std::vector<uint32_t> faces =
            FindFacesOfFlaps(pJaw->vecVertices, pJaw->vecFaces, pJaw->GetRelief(), pJaw->IsUpperJawObject());
        std::ranges::copy(FindFacesBesideTeeth(*pJaw), std::back_inserter(faces));
        // A jaw with nothing to leave out, or whose copy fails, goes on pointing to the object it
        // had.
        const GeometryObjectRef pKept = faces.empty() ? GeometryObjectRef() : MakeCopy(*pJaw);
        if (!pKept)
            continue;
        pKept->RemoveFaces(faces);
        // The pointer leads to the object and not to the place in the vector, so it holds when
        // copies grows.
        pJaw = copies.emplace_back(pKept).get();
    }
    return copies;
}

// Brings one model to the state in which its base can be measured: opened, mended, cut, extended
// and with a clean border. False ends the whole job.
bool GeometryJobHolder::Prepare(Item& item)
{
    item.pCopy = MakeCopy(*item.pSource);
    if (!item.pCopy)
        return false;
    GeometryObject& model = *item.pCopy;
    if (item.pSource != item.pModel) {
        // The copy is that of a scan here, so it has to take over the state of the model whose
        // place it will take.
        TakeOverState(model, *item.pModel);
        if (!item.way.IsIdentity())
            model.TransformMesh(item.way);
    }
    const bool bUpper = model.IsUpperJawObject();
    // From the move below on, the copy lies xMiddle_ off. With xMiddle_ = 3 a vertex at 5 goes to
    // 2, and toWorld brings such places back.
    const Math::Vector toWorld(xMiddle_, 0, 0);
    // Searched for before the model is shifted, so it works with unshifted places. KeepClear below
    // is given such places for that reason.
    const std::optional<OpposingJaw> other =
        steps_.bExtrude ? FindOpposingJaw(item.way.IsIdentity() ? *item.pSource : model) : std::nullopt;
    Move(model, -xMiddle_);
    const CaseHolder::Jaw& jaw = pGeometry->GetHolder().GetJaw(bUpper);
    model.ClearMarkedFaces();
    model.parameters.objectPoints.clear();
    bool bOpened = false;
    std::optional<PlasterLedge> ledge;
    // Set up before the model is opened and cut, from the relief as it is now, and used on the
    // mended mesh further down.
    if (steps_.bCutUp && model.GetRelief().HasWalls())
        ledge.emplace(model.GetRelief(), bUpper);
    if (steps_.bCutUp) {
        KeepLargePartsWithTeeth(model);
        // Nothing but the base holds the dies of a sawn model.
        bOpened = OpenBelow(model);
        // Teeth that were loose in the source already don't come from the opening, so they don't
        // stop the job here.
        if (bOpened && HasLooseTeeth(model) && !HasLooseTeeth(*item.pSource)) {
            SetFailure(
                Say(QT_TRANSLATE_NOOP("GeometryJobHolder",
                                      "\"%1\" is sawn into dies, and can't get another base. Load the scan "
                                      "that it was made from, or go on with the base that it has."),
                    model));
            return false;
        }
        SewPalate(model);
    }
    Mesh::Mesh* pMesh = BuildCleanMesh(model);
    // Taken once, before the flaps go. A closed mesh gets no search for flaps, and item.flaps
    // stays unset, which LookAt tells apart from an empty list.
    const bool bHasBorder = pMesh && steps_.bCutUp && !pMesh->GetBorderEdges().empty();
    if (bHasBorder)
        model.GetRelief().SetOpened(bOpened);
    if (bHasBorder) {
        item.flaps = CutOffFlaps(model);
        // Back to unshifted places, since LookAt gives them to a scan that wasn't moved by
        // -xMiddle_.
        for (Math::Point& place : *item.flaps)
            place += toWorld;
    }
    if (item.flaps && !item.flaps->empty()) {
        // The flaps were cut out of the arrays, and pMesh still shows the surface with them.
        model.GeometryChanged();
        model.BuildMesh();
        pMesh = model.GetMesh();
    }
    if (ledge && pMesh) {
        model.RemoveFaces(ledge->FindFaces(model.vecVertices, model.vecFaces));
        pMesh = BuildCleanMesh(model);
    }
    // With the base, what the camera missed of a palate would get a flat plate.
    if (bHasBorder && FillHolesOfScan(model))
        pMesh = BuildCleanMesh(model);
    // After the last hole of the scan is filled and before walls and base are added, so that the
    // mark covers the scanned part and not what the job adds.
    MarkScan(model.vecFaces);
    StepProgress();

    if (pMesh && steps_.bCutUp) {
        // From here on the cuts change the mesh, and the arrays may lag behind it until Complete
        // calls RebuildFromMesh.
        const auto ends = Mesh::CutUpJaw(*pMesh, bUpper, GetPlane(jaw.quads[CaseHolder::BaseQuad]),
                                         GetPlane(jaw.quads[CaseHolder::BackQuad]));
        const auto code = static_cast<uint32_t>(model.typeCode);
        // Cleared even if the cut finds no ends, or labels of an earlier state would remain.
        model.parameters.labelledPoints.clear();
        if (ends)
            model.parameters.labelledPoints = {{{ends->ptLeft + toWorld, code, 0}, L"left"},
                                               {{ends->ptRight + toWorld, code, 0}, L"right"},
                                               {{ends->ptTop + toWorld, 0, 0}, L"top"}};
        pMesh = CleanUpCut(model, &item.bInPieces);
    }
    StepProgress();
    if (pMesh && steps_.bExtrude) {
        const int nScanned = pMesh->GetVertexCount();
        Mesh::ExtrudeJaw(*pMesh, bUpper, pGeometry->GetHolder().GetBackCutPlane().ptOrigin.y);
        // The vertices that ExtrudeJaw adds come after those of the scan. With 5000 vertices
        // before it, the loop starts at 5000, so the scanned surface keeps its shape and the new
        // walls alone are moved clear of the other jaw. Without another jaw it doesn't run.
        for (int v = nScanned; other && v < pMesh->GetVertexCount(); ++v) {
            Math::Point& place = pMesh->GetVertex(v).ptPosition;
            place = other->KeepClear(place + toWorld) - toWorld;
        }
    }
    StepProgress();
    if (pMesh && steps_.bCutBack) {
        Mesh::CutByPlane(*pMesh, pGeometry->GetHolder().GetBackCutPlane());
        pMesh = CleanUpCut(model);
        // Comes after CleanUpCut, so that it smooths the border that remains and not that of the
        // crumbs.
        if (pMesh)
            Mesh::SmoothBorderEdges(*pMesh, 10);
    }
    StepProgress();
    // A null mesh ends the job without a message of its own, while one that the planes left empty
    // is explained below.
    if (!pMesh)
        return false;
    if (pMesh->GetLiveFaceCount() == 0) {
        SetFailure(
            Say(QT_TRANSLATE_NOOP("GeometryJobHolder",
                                  "The planes leave nothing of \"%1\". Center the jaws, or move the planes."),
                model));
        return false;
    }
    return true;
}

// Settles what the two bases share, once both meshes are ready.
void GeometryJobHolder::FitBases()
{
    // Index 0 is the lower jaw, 1 the upper. A jaw that isn't in the job stays null.
    std::array<const Mesh::Mesh*, 2> jaws{};
    for (const Item& item : items_)
        jaws[item.pCopy->IsUpperJawObject()] = item.pCopy->GetMesh();
    // The meshes lie relative to xMiddle_, so this is a difference. With xMiddle_ at 3 and a
    // fitting base at 5 it is 2.
    const float fWay = fittingBase_ ? fittingBase_->xMiddle - xMiddle_ : Mesh::FindBaseMiddle(jaws);
    xMiddle_ += fWay;
    for (Item& item : items_) {
        Mesh::Mesh& mesh = *item.pCopy->GetMesh();
        // Undoes the change of xMiddle_ for the vertices, so that their places in the case stay.
        // At xMiddle_ = 3 a vertex at 4 stands for 7; it goes to 2, and 2 + 5 is 7 again. The mesh
        // alone is shifted, as Complete rebuilds the arrays from it.
        for (int v = 0; v < mesh.GetVertexCount(); ++v)
            mesh.GetVertex(v).ptPosition.x -= fWay;
        item.fBaseSize =
            Mesh::EstimateBaseScale(mesh, item.pCopy->IsUpperJawObject(), Mesh::LargestBaseScale);
    }
    // Must follow the loop, because the depth depends on the sizes of all items.
    fBaseDepth_ = FindSharedBaseDepth();
}

float GeometryJobHolder::GetSharedBaseSize(const Item& item) const
{
    // The smaller base grows, so that the upper one ends up a little wider than the lower one.
    const bool bUpper = item.pCopy->IsUpperJawObject();
    // Zero means that there is no other base, and the item keeps its own size. A jaw of this job
    // goes before a fitting base, as the loop below overwrites the value.
    float fOther = fittingBase_ && fittingBase_->bUpper != bUpper ? fittingBase_->fSize : 0;
    for (const Item& other : items_)
        fOther = other.pCopy->IsUpperJawObject() != bUpper ? other.fBaseSize : fOther;
    // An upper size of 30 against a lower one of 32 becomes 32.5, and the lower one stays 32. The
    // other way round, the lower one grows from 30 to 31.5 and the upper one stays 32.
    return fOther > item.fBaseSize ? fOther + (bUpper ? 0.5f : -0.5f) : item.fBaseSize;
}

float GeometryJobHolder::FindSharedBaseDepth() const
{
    // Below, the greatest of the depths is taken, which needs one entry at least.
    if (items_.empty())
        return 1;
    std::vector<float> depths(items_.size());
    Utils::ForBlocks(items_.size(), 1, [&](size_t i, size_t) {
        const GeometryObject& model = *items_[i].pCopy;
        depths[i] =
            Mesh::EstimateBaseDepth(*model.GetMesh(), model.IsUpperJawObject(), GetSharedBaseSize(items_[i]));
    });
    if (fittingBase_) {
        const auto [front, end] = std::ranges::minmax(Mesh::GetBaseOutline(false), {}, &Math::Point::y);
        // The depth is a factor on what is usual for the size. An outline 1.5 deep at size 30
        // makes 45; from a front at y = 10 to a back plane at 60 there are 50, so the fitting base
        // asks for about 1.11.
        const float fUsual = GetSharedBaseSize(items_.front()) * (end.y - front.y);
        const float yBack = pGeometry->GetHolder().GetBackCutPlane().ptOrigin.y;
        depths.push_back((yBack - fittingBase_->yFront) / fUsual);
    }
    // One depth for both bases: the jaw that needs most decides.
    return std::ranges::max(depths);
}

// Adds the base, closes the model and judges it. It relies on FitBases having set the sizes, and
// works on the mesh up to RebuildFromMesh and on the arrays after it.
bool GeometryJobHolder::Complete(Item& item)
{
    GeometryObject& model = *item.pCopy;
    Mesh::Mesh& mesh = *model.GetMesh();
    const bool bUpper = model.IsUpperJawObject();
    const CaseHolder& holder = pGeometry->GetHolder();
    if (steps_.bAddBase) {
        const auto& corners = holder.GetJaw(bUpper).quads[CaseHolder::BaseQuad].corners;
        const float fSize = GetSharedBaseSize(item);
        qCDebug(Utils::Trace) << "Base size" << item.fBaseSize << "shared" << fSize;
        // The corners turn the other way round than in GetPlane, 0, 2, 1 instead of 0, 1, 2, so a
        // plane through them faces the opposite side.
        Mesh::GenerateBase(mesh, bUpper, fSize, {corners[0], corners[2], corners[1]}, fBaseDepth_);
    }
    StepProgress();
    // Holes left open are no failure yet: trimming the back may take them away, and MendSolid
    // judges what remains.
    const bool bHolesLeftOpen = steps_.bCloseHoles && !Mesh::FillAllHoles(mesh);
    StepProgress();
    model.RebuildFromMesh();
    if (bHolesLeftOpen && steps_.bCutBack)
        TrimBack(model, holder.GetBackCutPlane().ptOrigin.y);
    // Farther from x = 0, vertices that were apart may share a place.
    Move(model, xMiddle_);
    // This is why the mending follows the move: near 1 floats lie 2^-23 apart, but from 64 on
    // 2^-17, so close vertices can fall together. If holes aren't to be closed, an open mesh is
    // expected, and Whole keeps it from counting as broken.
    const SolidState state = steps_.bCloseHoles
                                 ? MendSolid(model.vecVertices, model.vecFaces, true, &model.vecTexCoords)
                                 : SolidState::Whole;
    // A broken solid is left alone, as it is refused below anyway.
    const bool bUnfolded = steps_.bCloseHoles && state != SolidState::Broken &&
                           UnfoldSolid(model.vecVertices, model.vecFaces, &model.vecTexCoords);
    if (bUnfolded || state == SolidState::Mended)
        model.GeometryChanged();
    StepProgress();
    const bool bInPieces = steps_.bCloseHoles && IsInPieces(model);
    if (bInPieces || state == SolidState::Broken) {
        const bool bHollow = IsHollow(*item.pSource);
        const char* reason =
            bHollow
                ? QT_TRANSLATE_NOOP("GeometryJobHolder",
                                    "\"%1\" is hollow, and can't get another base. Load the scan that it was "
                                    "made from, or go on with the base that it has.")
            : bInPieces
                ? QT_TRANSLATE_NOOP("GeometryJobHolder",
                                    "\"%1\" falls into pieces. Move the yellow plane away "
                                    "from the teeth, or remove the loose parts.")
                : QT_TRANSLATE_NOOP("GeometryJobHolder", "The base of \"%1\" can't be closed. Check the "
                                                         "position of the jaws and of the planes.");
        // Jaws that lie far from each other get no base in the middle of both.
        SetFailure(bHollow                  ? Say(reason, model)
                   : !stance_.doubt.empty() ? stance_.doubt
                   : bInPieces && HasLooseTeeth(*item.pSource)
                       ? Describe({ModelFault::InPieces, 0, {}}, model).toStdWString()
                       : Say(reason, model));
        return false;
    }
    if (steps_.IsAll())
        LookAt(item);
    return true;
}

// Compares the finished model with its scan and notes the faults. They don't make the job fail; if
// a copy of the scan can't be made, the method leaves without noting them.
void GeometryJobHolder::LookAt(Item& item) const
{
    GeometryObjectRef pScan = item.pSource;
    if (!item.way.IsIdentity()) {
        // The scan has to lie where the model does, or the two can't be compared. The source
        // itself mustn't be moved, so a copy is.
        pScan = MakeCopy(*item.pSource);
        if (!pScan)
            return;
        pScan->TransformMesh(item.way);
    }
    // No base holds the crumbs, however sharp they are, nor tongue.
    if (const std::vector<uint32_t> parts = NumberParts(pScan->vecFaces, pScan->GetVertexCount());
        !IsOnePart(parts)) {
        const std::vector<uint8_t> isShown = FindPartsToShow(*pScan, parts);
        std::vector<bool> kept;
        // The flags are per part, but the mask is per face, so a face looks up the flag of its
        // part. Parts 0, 0, 1, 2 with flags 1, 0, 1 give true, true, false, true.
        std::ranges::transform(parts, std::back_inserter(kept), [&](uint32_t n) { return isShown[n] != 0; });
        pScan = pScan->CreateObjectFromFaceMask(kept, true);
        if (!pScan)
            return;
        // The object made from the mask is a new one and needs the state of the source.
        TakeOverState(*pScan, *item.pSource);
        if (item.pSource->GetRelief().IsRestForgone())
            pScan->GetRelief().ForgoRestOfTeeth();
    }
    const GeometryObject& model = *item.pCopy;
    if (item.flaps)
        pScan->GetRelief().SetFlaps(model.IsUpperJawObject(), *item.flaps);
    // The base is to be made anew anyway, and its shape says nothing about the scan.
    ModelLimits limits = LimitsOfDiagnostics;
    if (stance_.bOutOfBite) {
        limits.fThin = FLT_MAX;
        limits.bMayHang = true;
    }
    item.faults = DescribeFaults(*pScan, model, limits);
    // The base grows out of one part of the scan, and there is air between it and the others.
    if ((item.bInPieces && !item.faults.isEmpty()) || HidesLooseTeeth(model, *pScan) ||
        (HasLooseTeeth(*pScan) && LooksHollow(model.vecVertices, model.vecFaces, model.IsLowerJawObject())))
        item.faults = QStringList(Describe({ModelFault::InPieces, 0, {}}, model));
    // The walls of plaster give way to the base, as they should, and who has placed the plane wants it there.
    constexpr float MostOfGum = 0.25f;
    // In square millimetres: as much as lies around one place.
    constexpr float MostOfPalate = 60;
    // Lost gum is told only if no other fault was found, so it doesn't pile up on a more basic
    // one.
    if (!item.faults.isEmpty() || !pScan->GetRelief().ShowsEndOfGum() ||
        pGeometry->GetHolder().GetJaw(model.IsUpperJawObject()).bHeightPicked)
        return;
    // What lies beside the jaw has no gum.
    KeepLargePartsWithTeeth(*pScan);
    const auto isMuchLost = [&model](const GeometryObject& scan) {
        const LostGum lost =
            FindLostGum(scan.GetRelief(), model.IsUpperJawObject(), model.vecVertices, model.vecFaces);
        // Either limit is enough. A share of 0.3 counts as much even if 10 is the most within,
        // while exactly 0.25 and exactly 60 still pass.
        return lost.fShareOfOutside > MostOfGum || lost.fMostWithin > MostOfPalate;
    };
    if (!isMuchLost(*pScan))
        return;
    // Nor have cheek and tongue.
    if (const GeometryObjectRef pGum = MakeCopy(*pScan); pGum && !CutOffFlaps(*pGum).empty()) {
        // The flaps are out of the arrays now, and the relief that the second look reads must
        // follow them. If that look finds little lost, what the base replaced was cheek or tongue,
        // and there is no fault.
        pGum->GeometryChanged();
        if (!isMuchLost(*pGum))
            return;
    }
    item.faults << QString::fromStdWString(
        Say(QT_TRANSLATE_NOOP("GeometryJobHolder",
                              "The base replaces much of the gum of \"%1\". Move the yellow plane away from "
                              "the teeth."),
            model));
}

QStringList GeometryJobHolder::GetFaults() const
{
    QStringList faults;
    for (const Item& item : items_)
        faults << item.faults;
    // Works on the joined list, because the same remedy may stand in the faults of both models.
    SayRemediesOnce(faults);
    return faults;
}

// Needs the copies that Prepare makes and the sizes and depth from FitBases. Sizes are indexed
// like the jaws there, 0 for the lower and 1 for the upper.
BaseOutlines GeometryJobHolder::GetOutlines() const
{
    BaseOutlines outlines{{}, fBaseDepth_, xMiddle_};
    for (const Item& item : items_)
        outlines.sizes[item.pCopy->IsUpperJawObject()] = GetSharedBaseSize(item);
    return outlines;
}

void GeometryJobHolder::Finish()
{
    // A failed job leaves the document as it was, even if one of its models was finished.
    if (!IsSucceeded() || items_.empty())
        return;
    std::vector<Geometry::Replacement> results;
    for (const Item& item : items_) {
        // A full run alone records what the base was made from: no points, the way and the faults.
        // The empty points let FindFittingBase recognise such a base later.
        if (steps_.IsAll()) {
            SetOrigin(*item.pCopy, BaseWork{{}, item.way, item.faults.join('\n').toStdWString()},
                      item.pSource);
            MoveOrigin(*item.pCopy, item.way);
        }
        results.emplace_back(item.pModel, item.pCopy);
    }
    // Planes, section and objects go into the same set, so that they are undone together. It has
    // to be complete before FinishStep takes it over.
    auto pSet = std::make_unique<History::HistorySet>();
    pGeometry->GetHolder().RecordPlanes(pSet.get());
    pGeometry->ResetSection(pSet.get(), true);
    pGeometry->ReplaceObjects(results, *pSet);
    FinishStep(std::move(pSet));
}

} // namespace Kiru::Geometry
