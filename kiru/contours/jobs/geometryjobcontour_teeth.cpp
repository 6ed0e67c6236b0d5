/*
 * Makes objects of the outlined teeth in two stages that meet in objects_. Clipping merges the
 * models of a jaw into one mesh, cuts it along the contours in teeth_, and puts open teeth and a
 * gum in the place of the models. AddCones finds these again by their type codes, closes each
 * tooth with regard to its neighbours and the gum, and adds the open teeth of each jaw once more
 * as a merged object. A tooth that can't be cut or closed is noted and the others go on, but a jaw
 * of which nothing remains fails the clipping.
 */
#include "kiru/contours/casecontours.h"
#include "kiru/contours/jobs/geometryjobcontour.h"
#include "kiru/contours/planecut/cliptooth.h"
#include "kiru/contours/planecut/lowerremainder.h"
#include "kiru/contours/solids/gingiva.h"
#include "kiru/contours/solids/toothsolids.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// All models of the jaw as one mesh.
Contours::WorkMesh GetJawModelMeshData(const std::vector<GeometryObjectRef>& models)
{
    Contours::WorkMesh mesh;
    for (const GeometryObjectRef& pModel : models) {
        // The faces of a model count from its own first vertex, so they are shifted by the points
        // already there: after a model of 100 points, the face 0, 1, 2 of the next one becomes
        // 100, 101, 102.
        const uint32_t nFirst = mesh.GetPointCount();
        for (const Vertex& vertex : pModel->vecVertices)
            mesh.AddPoint(vertex.ptPosition);
        for (const Face& face : pModel->vecFaces) {
            const auto& [a, b, c] = face.nVertices;
            mesh.AddFace(nFirst + a, nFirst + b, nFirst + c, face.nSmooth != 0);
        }
    }
    return mesh;
}

} // namespace

bool GeometryJobContour::ClipTeethByTeethContour()
{
    // When the upper jaw fails, the lower one isn't cut any more.
    return ClipByContours(true) && ClipByContours(false);
}

bool GeometryJobContour::ClipByContours(bool bUpper)
{
    const auto isJawModel = [bUpper](const GeometryObjectRef& pObject) {
        return !pObject->IsAttachment() && (bUpper ? GeometryObjectTypes::IsUpperJawModel(pObject->typeCode)
                                                   : GeometryObjectTypes::IsLowerJawModel(pObject->typeCode));
    };
    std::vector<GeometryObjectRef> models;
    std::ranges::copy_if(objects_, std::back_inserter(models), isJawModel);
    Contours::WorkMesh mesh = GetJawModelMeshData(models);
    // A jaw without faces is no failure and leaves objects_ alone. Past this line there is at
    // least one model, which models.front() below needs.
    if (mesh.GetFaceCount() == 0)
        return true;

    std::vector<Contours::OutlinedTooth> clipped;
    for (auto& [nTooth, tooth] : teeth_) {
        if (tooth.IsUpper() != bUpper || tooth.contour.empty())
            continue;
        // Set whether or not the cut succeeds, so that Commit writes the contour back in both
        // cases.
        tooth.bPointsChanged = true;
        if (Contours::ClipTooth(mesh, tooth))
            clipped.push_back(tooth);
        else
            NoteFailedTooth(nTooth);
        StepProgress();
    }
    // Only now: the cut of a tooth also splits faces of its neighbour.
    const GeometryObject& jaw = *models.front();
    for (const Contours::OutlinedTooth& tooth : clipped) {
        // All teeth of the jaw are still in the one mesh; the tooth's value picks out its own
        // faces. The call without a value further down gives what is left as gum.
        const GeometryObjectRef pTooth =
            MakeTooth(jaw, tooth.nIndex, mesh.ToArrays(Contours::GetToothValue(tooth.nIndex)));
        pTooth->AssignName(Contours::ToothContour(pGeometry, tooth.nIndex).sName);
        // The centre is found in the coordinates of the jaw's mesh, and the jaw's matrix takes it
        // to where the jaw stands.
        pTooth->parameters.pivotPoints[pTooth->parameters.pivotIndex] =
            Math::Point(tooth.points.GetCentre(tooth.contour) * jaw.parameters.matrix);
        objects_.push_back(pTooth);
    }
    // Only the lower jaw needs this step. If it fails, the jaw is named, but the clipping goes on
    // with the remainder as it is.
    if (!bUpper && !Contours::CloseLowerRemainder(mesh, clipped, GetContourTable()))
        aFailedNames.push_back(jaw.parameters.name);
    MeshArrays remainder = mesh.ToArrays();
    if (remainder.faces.empty())
        return false;
    objects_.push_back(MakeGum(jaw, bUpper, std::move(remainder)));
    // The new teeth and the gum are in the list already, so this relies on their type codes not
    // counting as jaw models. The reference jaw stays valid because models still holds the object.
    std::erase_if(objects_, isJawModel);
    return true;
}

GeometryObjectRef GeometryJobContour::CreateSubObjectCliped(bool bUpper,
                                                            const std::vector<GeometryObject*>& teeth) const
{
    auto pObject = Utils::MakeRef<GeometryObject>(pGeometry);
    pObject->SetType(static_cast<int>(Contours::GetJawCode(bUpper) | 0x600));
    pObject->AssignName((bUpper ? QCoreApplication::translate("QLabel", "Upper cliped teeth")
                                : QCoreApplication::translate("QLabel", "Lower cliped teeth"))
                            .toStdWString());
    pObject->parameters.colour.SetFromRGBA(0xFF66FFFF);
    pObject->parameters.visible = false;
    pObject->parameters.useMotionMatrix = !bUpper;
    // The teeth are merged where they are, which takes their gum's place in already.
    Math::Matrix carrier;
    pObject->GetCarrierMatrix(carrier);
    // The inverse cancels the carrier matrix, so the merged points stay where they are. Every
    // entry of names gets the same matrix, or the object would stand elsewhere there.
    pObject->parameters.matrix = Inverse(carrier);
    for (const auto& [id, name] : pGeometry->names)
        pObject->matrices[id] = pObject->parameters.matrix;
    if (pObject->MergeObjects(teeth))
        return pObject;
    Utils::Log("GeometryJobContour::Create%sSubObjectCliped() failed", bUpper ? "Upper" : "Lower");
    return {};
}

void GeometryJobContour::AddCones()
{
    // The neighbours of a tooth are of its own jaw, so both jaws can be closed in one go.
    std::vector<Contours::CutTooth> cut;
    // Filled together with cut: places[i] is the index in objects_ of the tooth in cut[i].
    std::vector<size_t> places;
    std::array<std::vector<GeometryObject*>, 2> open;
    std::array<Contours::RootBed, 2> beds;
    for (const GeometryObjectRef& pObject : objects_) {
        for (const bool bUpper : {false, true}) {
            // Index 0 is the lower jaw and 1 the upper, in beds as in open and merged. The lambda
            // holds its own reference to the gum, so the gum lives as long as the search function
            // does.
            if (static_cast<uint32_t>(pObject->typeCode) == Contours::GetGingivaCode(bUpper))
                beds[bUpper].findInGum = [pObject](std::span<const Math::Point> points) {
                    return FindPlacesWithin(points, pObject->GetFaceHierarchy(), pObject->vecVertices,
                                            pObject->vecFaces);
                };
        }
    }
    for (size_t i = 0; i < objects_.size(); ++i) {
        GeometryObject& object = *objects_[i];
        const uint32_t nTooth = pGeometry->GetToothSlot(static_cast<uint32_t>(object.typeCode));
        if (!object.IsTooth() || object.IsAttachment() || nTooth >= 32)
            continue;
        const bool bUpper = nTooth < 16;
        // The first tooth of a jaw sets the upright direction for all of them, before its bed is
        // handed on below.
        if (open[bUpper].empty())
            beds[bUpper].upright = Contours::GetUp(pGeometry->GetContours().GetOutlinedTeeth(bUpper),
                                                   GetUpright(object, bUpper));
        // Done before the contour is looked up, so a tooth without one still goes into the merged
        // object though it isn't closed.
        open[bUpper].push_back(&object);
        const auto found = teeth_.find(nTooth);
        if (found == teeth_.end() || found->second.contour.empty()) {
            Utils::Log("GeometryJobContour::AddCones No contour for %ls", object.parameters.name.c_str());
            continue;
        }
        cut.push_back({found->second,
                       {object.vecVertices, object.vecFaces},
                       beds[bUpper],
                       Contours::ToothContour(pGeometry, nTooth).sName});
        places.push_back(i);
    }
    // A tooth that stayed in the gum is nobody's neighbour, and its contour may be the reason.
    for (auto& [nTooth, tooth] : teeth_) {
        if (std::ranges::none_of(cut, [nIndex = nTooth](const Contours::CutTooth& other) {
                return other.tooth.nIndex == nIndex;
            }))
            tooth.contour.clear();
    }
    // The table is made only after the clearing above, so the teeth that weren't cut count in it
    // as missing.
    Contours::CloseTeeth(cut, GetContourTable(), pGeometry->GetConeSize(), [this] { StepProgress(); });

    std::array<GeometryObjectRef, 2> merged;
    std::vector<GeometryObjectRef> closed(cut.size());
    // The first two tasks merge the jaws and the others close one tooth each: with 5 cut teeth
    // there are 7 tasks, and task 4 closes cut[2]. For the first two tasks i wraps around, but it
    // isn't used there.
    Utils::ForBlocks(merged.size() + cut.size(), 1, [&](size_t nTask, size_t) {
        const size_t i = nTask - merged.size();
        if (nTask < merged.size() && !open[nTask].empty()) {
            merged[nTask] = CreateSubObjectCliped(nTask == 1, open[nTask]);
        } else if (nTask >= merged.size() && cut[i].bClosed) {
            closed[i] = Remake(*objects_[places[i]], std::move(cut[i].mesh));
            closed[i]->PreparePicking();
        }
    });
    // Entries are replaced only after all tasks are done, because the merging reads the open teeth
    // through bare pointers and an early exchange could free one of them. A tooth that didn't
    // close keeps its open object.
    for (size_t i = 0; i < cut.size(); ++i) {
        if (closed[i])
            objects_[places[i]] = closed[i];
        else
            NoteFailedTooth(cut[i].tooth.nIndex);
    }
    std::ranges::copy_if(merged, std::back_inserter(objects_),
                         [](const GeometryObjectRef& p) { return bool(p); });
}

} // namespace Kiru::Geometry
