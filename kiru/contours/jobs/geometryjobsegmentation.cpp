/*
 * Sorts the faces of both jaws by the contour they lie in, then cuts the teeth out or colours
 * them. DoThreadJob fills a Jaw for each side with surface, outlined teeth and their regions; for
 * cutting, Clip also turns these into new objects. The document's objects are exchanged or painted
 * only in Finish, and only after success. Within a Jaw, teeth, regions and isDivided go by the
 * same index, while results is shifted by one because the gum comes first.
 */
#include "kiru/contours/jobs/geometryjobsegmentation.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/contours/solids/gingiva.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/contours/tracing/dividedcrowns.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/log.h"
#include "kiru/utils/palette.h"
#include "kiru/utils/parallel.h"

#include <new>

namespace Kiru::Geometry
{

namespace
{

// Vertices are numbered in the order in which the faces first use them. A first face 7, 3, 9
// becomes 0, 1, 2, and a next face 9, 3, 12 becomes 2, 1, 3, so neighbouring faces go on sharing
// their vertices. Only the positions are taken over, and of the flags only FaceInVertexNormals.
MeshArrays CopyFaces(const MeshArrays& scan, const Contours::Region& region)
{
    MeshArrays mesh;
    std::vector<uint32_t> numbers(scan.vertices.size(), Contours::NoIndex);
    for (uint32_t f : region) {
        Face& face = mesh.faces.emplace_back(scan.faces[f]);
        face.nFlags &= FaceInVertexNormals;
        for (uint32_t& v : face.nVertices) {
            if (numbers[v] == Contours::NoIndex) {
                numbers[v] = static_cast<uint32_t>(mesh.vertices.size());
                mesh.vertices.emplace_back(scan.vertices[v].ptPosition);
            }
            v = numbers[v];
        }
    }
    return mesh;
}

} // namespace

void GeometryJobSegmentation::ForBothJaws(const std::function<void(Jaw&)>& work)
{
    // Each block has a jaw of its own, so the work may write to its Jaw without a lock, but not to
    // what the job shares. A missing jaw counts its step too, so every call adds two steps: one
    // call when colouring, two when cutting.
    Utils::ForBlocks(jaws_.size(), 1, [&](size_t i, size_t) {
        if (jaws_[i].pObject)
            work(jaws_[i]);
        StepProgress();
    });
}

void GeometryJobSegmentation::DoThreadJob()
try {
    Contours::CaseContours& contours = pGeometry->GetContours();
    SetProgressRange(0, mode_ == ClipTeeth ? 4 : 2);
    jaws_[0].bUpper = true;
    for (Jaw& jaw : jaws_)
        jaw.pObject = contours.FindJaw(jaw.bUpper);
    ForBothJaws([&](Jaw& jaw) {
        jaw.pSurface = contours.GetJawSurface(jaw.bUpper);
        if (mode_ == ClipTeeth) {
            // The mending works on a copy, so the document's mesh stays as it is.
            auto& [vertices, faces] = jaw.scan = {jaw.pObject->vecVertices, jaw.pObject->vecFaces};
            if (MendSurface(vertices, faces, nullptr, false)) {
                CalculateMeshNormals(vertices, faces);
                // The regions are face numbers of this surface, and CopyFaces applies them to
                // jaw.scan. After mending, the surface therefore has to be built anew from the
                // mended mesh.
                jaw.pSurface = std::make_shared<Contours::JawSurface>(vertices, faces);
            }
        }
        jaw.teeth = contours.GetOutlinedTeeth(jaw.bUpper);
        if (!jaw.teeth.empty())
            jaw.regions = Contours::SelectToothRegions(*jaw.pSurface, jaw.teeth);
    });
    // Colouring needs no more than the regions; the painting itself changes the document's
    // vertices and waits for Finish.
    if (mode_ != ClipTeeth)
        return;

    // Counted before LeaveOutOpenContours shortens the lists. If all of 12 outlined teeth are
    // noted as failed, the job fails; a case without contours goes on and gives only gums.
    size_t nOutlined = 0;
    for (Jaw& jaw : jaws_) {
        nOutlined += jaw.teeth.size();
        LeaveOutOpenContours(jaw);
    }
    // Without a jaw the case would be left empty.
    if ((nOutlined > 0 && aFailedTeeth.size() == nOutlined) || !(jaws_[0].pObject || jaws_[1].pObject))
        return SetSucceeded(false);
    ForBothJaws([this](Jaw& jaw) { Clip(jaw); });
    // A marked tooth without a contour is noted only now, since above it would have upset the
    // comparison with nOutlined. Tooth 20 belongs to jaws_[1], as 20 / 16 is 1.
    for (uint32_t nTooth = 0; nTooth < 32; ++nTooth) {
        const Contours::ToothContour* pContour = contours.GetToothContour(nTooth);
        if (jaws_[nTooth / 16].pObject && (!pContour || pContour->aPoints.empty()) &&
            Contours::GetToothPoints(*pGeometry, nTooth).IsMarked())
            NoteFailedTooth(nTooth);
    }
    // Gathered here in one thread, because the blocks of Clip can't append to a shared list at the
    // same time.
    for (const Jaw& jaw : jaws_) {
        for (size_t i = 0; i < jaw.isDivided.size(); ++i) {
            if (jaw.isDivided[i])
                aDividedTeeth.push_back(jaw.teeth[i].nIndex);
        }
        if (jaw.pObject && !jaw.bGumClosed)
            aFailedNames.push_back(jaw.pObject->parameters.name);
    }
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryJobSegmentation::DoThreadJob Memory error");
    SetSucceeded(false);
}

// Both lists are thinned out by the same test and keep their order, so they still match. With
// regions of 40, 0 and 25 faces, the second tooth is noted and the third moves to index 1 together
// with its region.
void GeometryJobSegmentation::LeaveOutOpenContours(Jaw& jaw)
{
    std::vector<Contours::OutlinedTooth> teeth;
    for (size_t i = 0; i < jaw.teeth.size(); ++i) {
        if (jaw.regions[i].empty())
            NoteFailedTooth(jaw.teeth[i].nIndex);
        else
            teeth.push_back(std::move(jaw.teeth[i]));
    }
    jaw.teeth = std::move(teeth);
    std::erase_if(jaw.regions, [](const Contours::Region& region) { return region.empty(); });
}

void GeometryJobSegmentation::Clip(Jaw& jaw)
{
    const GeometryObject& object = *jaw.pObject;
    // Sized beforehand, so that each block writes only its own entry: results[0] is the gum and
    // results[i] the tooth i - 1.
    jaw.results.resize(1 + jaw.teeth.size());
    // The flags are bytes because a std::vector of bool packs several into one word, which blocks
    // can't write side by side.
    jaw.isDivided.resize(jaw.teeth.size());
    Utils::ForBlocks(jaw.results.size(), 1, [&](size_t i, size_t) {
        if (i > 0) {
            jaw.results[i] =
                MakeTooth(object, jaw.teeth[i - 1].nIndex, CopyFaces(jaw.scan, jaw.regions[i - 1]));
            jaw.isDivided[i - 1] = Contours::IsCrownDivided(*jaw.pSurface, jaw.teeth, jaw.regions, i - 1);
            return;
        }
        std::vector<uint32_t> cutFaces;
        for (const Contours::Region& region : jaw.regions)
            cutFaces.insert(cutFaces.end(), region.begin(), region.end());
        // What was scanned of cheek and tongue would stand in all stage models.
        const std::vector<uint32_t> flaps = FindFacesOfFlaps(jaw.scan.vertices, jaw.scan.faces,
                                                             object.GetRelief(), object.IsUpperJawObject());
        MeshArrays gum;
        // The gum is used whether or not it could be closed; bGumClosed only has the jaw named
        // afterwards.
        jaw.bGumClosed = Contours::MakeGingiva(jaw.scan.vertices, jaw.scan.faces, cutFaces, flaps, jaw.teeth,
                                               GetUpright(object, jaw.bUpper), gum);
        jaw.results[i] = MakeGum(object, jaw.bUpper, std::move(gum));
    });
}

void GeometryJobSegmentation::Paint(const Jaw& jaw)
{
    GeometryObject& object = *jaw.pObject;
    const std::lock_guard lock(object.meshLock);
    const uint32_t nCurrent = pGeometry->parameters.nCurrentTooth;
    const Brackets::CaseBrackets& brackets = pGeometry->GetBrackets();
    // Only this mode wipes the old colours. When the selected tooth is coloured, the other
    // vertices keep theirs.
    if (mode_ == ColourAllTeeth) {
        for (Vertex& vertex : object.vecVertices)
            vertex.colour = object.parameters.colour;
    }
    for (size_t i = 0; i < jaw.teeth.size(); ++i) {
        const uint32_t nTooth = jaw.teeth[i].nIndex;
        if (mode_ == ColourSelectedTooth && nTooth != nCurrent &&
            nTooth != brackets.GetBracketNext(nCurrent) && nTooth != brackets.GetBracketPrevious(nCurrent))
            continue;
        Colour colour;
        colour.SetFromRGBA(Utils::GetToothColor(nTooth) | 0xFF000000);
        // The regions fit the object's own faces because no mended copy is made for colouring.
        // Colours belong to vertices, so one on the border of two teeth takes that of the later
        // tooth.
        for (uint32_t f : jaw.regions[i]) {
            for (uint32_t v : object.vecFaces[f].nVertices)
                object.vecVertices[v].colour = colour;
        }
        pGeometry->GetContours().GetToothContour(nTooth)->nColoredFaces =
            static_cast<uint32_t>(jaw.regions[i].size());
    }
}

void GeometryJobSegmentation::Finish()
{
    if (!IsSucceeded())
        return;
    if (mode_ == ClipTeeth) {
        std::vector<GeometryObjectRef> objects = jaws_[0].results;
        objects.insert(objects.end(), jaws_[1].results.begin(), jaws_[1].results.end());
        ChangeDocument([&](History::HistorySet& set) { ExchangeObjects(objects, set); });
        return;
    }
    // Paint sets the count only for teeth it colours, so a contour that has lost its points would
    // otherwise keep its old one.
    for (const auto& [nTooth, pContour] : pGeometry->GetContours().mToothContours) {
        if (pContour->aPoints.empty())
            pContour->nColoredFaces = 0;
    }
    Utils::ForBlocks(jaws_.size(), 1, [this](size_t i, size_t) {
        if (jaws_[i].pObject)
            Paint(jaws_[i]);
    });
    pGeometry->bVertexColoursShown = true;
    pGeometry->nColourMode = Geometry::AnyColours;
    pGeometry->SetObjectsRenderDirty(true);
    pGeometry->ObjectRedraw();
}

} // namespace Kiru::Geometry
