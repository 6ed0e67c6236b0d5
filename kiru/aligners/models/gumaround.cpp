/*
 * Looks at a stage from the side of the crowns, cuts away the gum that a foil wouldn't follow, and
 * reports which teeth stand near such gum. The public functions start alike: a gum that fails
 * IsJaw or a view without teeth ends them early, otherwise MakeView lays gum and teeth into one
 * GumView. The later steps build on what the earlier ones left in that view, so uncut teeth come
 * first, then label and sockets, then the roof. Solids made in the view go back into the frame of
 * the gum when Combine applies them to its mesh.
 */
#include "kiru/aligners/models/gumaround.h"

#include "kiru/aligners/models/gumview.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/solidbeyond.h"

#include <algorithm>
#include <iterator>
#include <limits>
#include <utility>

namespace Kiru::Aligners
{

using Geometry::GeometryObjectRef;
using Geometry::Vertex;
using Math::Point;
using Math::Vector;

namespace
{

/// The teeth point upwards there.
Math::Matrix GetWayToView(const Vector& toRoots)
{
    // Points are multiplied as rows, so the columns of the matrix are the axes of the view. Roots
    // along (0, 0, 1) give up (0, 0, -1), right (-1, 0, 0) and back (0, 1, 0), so y points to the
    // back for either jaw. Roots along y would leave right without a direction.
    const Vector up = Math::GetUnit(-toRoots), right = Math::GetUnit(Vector(0, 1, 0).Cross(up)),
                 back = up.Cross(right);
    Math::Matrix matrix;
    matrix.m = {right.x, back.x, up.x, 0, right.y, back.y, up.y, 0, right.z, back.z, up.z, 0, 0, 0, 0, 1};
    return matrix;
}

bool IsJaw(const StagePart& gum)
{
    // In millimetres.
    constexpr float Largest = 300;
    // GumView lays a grid over the whole box, so its memory grows with the size. The limit keeps a
    // stray or wrongly scaled mesh from getting there.
    const Math::BoundingBox box = gum.pMesh->CalculateTransformedBoundBox(gum.place);
    return !gum.pMesh->vecFaces.empty() && (box.ptMax - box.ptMin).Length() < Largest;
}

/// The gum as it is when that fails.
GeometryObjectRef Combine(const GeometryObjectRef& pGum, const Geometry::MeshArrays& solid,
                          const Math::Matrix& toGum, Mesh::BooleanOperation operation)
{
    std::vector<Point> places, placesOfSolid;
    std::vector<std::array<uint32_t, 3>> faces, facesOfSolid;
    std::ranges::transform(pGum->vecVertices, std::back_inserter(places), &Vertex::ptPosition);
    for (const Vertex& vertex : solid.vertices)
        placesOfSolid.push_back(vertex.ptPosition * toGum);
    std::ranges::transform(pGum->vecFaces, std::back_inserter(faces), &Geometry::Face::nVertices);
    std::ranges::transform(solid.faces, std::back_inserter(facesOfSolid), &Geometry::Face::nVertices);
    Mesh::BooleanResult result;
    // On failure the caller gets the same object back, not a copy, and can go on with the next
    // solid.
    if (!Mesh::ComputeBoolean({places, faces}, {placesOfSolid, facesOfSolid}, operation,
                              std::numeric_limits<float>::epsilon(), result) ||
        result.faces.empty())
        return pGum;
    const auto pResult = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    pResult->AssignName(pGum->parameters.name);
    for (const Point& p : result.points)
        pResult->vecVertices.emplace_back(p);
    for (size_t f = 0; f < result.faces.size(); ++f) {
        Geometry::Face& face = pResult->vecFaces.emplace_back();
        face.nVertices = result.faces[f];
        // The faces of the gum are numbered first: if it has 1000, parent 999 is one of them and
        // 1000 isn't. Their flag has to survive, since GumView tells scanned faces from drawn ones
        // by it.
        const uint32_t nParent = result.parentFaces[f];
        if (nParent < faces.size())
            face.nFlags = face.nSmooth = pGum->vecFaces[nParent].nFlags & Geometry::FaceInVertexNormals;
    }
    return pResult;
}

/// In the view. What it takes off the gum leaves the base alone.
Geometry::MeshArrays CutOffBelow(const Geometry::MeshArrays& solid, float fFloor)
{
    const auto pSolid = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    pSolid->vecVertices = solid.vertices;
    pSolid->vecFaces = solid.faces;
    pSolid->CalculateBoundBox();
    Math::Plane floor;
    floor.SetFromPointAndNormal({0, 0, fFloor}, {0, 0, -1});
    // The normal points down, so what lies beyond the plane is all below the floor. Both solids
    // are in the view already and need no change of frame.
    const GeometryObjectRef pRest =
        Combine(pSolid, Geometry::MakeSolidBeyond(floor, pSolid->boundBox), {}, Mesh::Subtract);
    return {pRest->vecVertices, pRest->vecFaces};
}

/// With the teeth that were cut out.
GumView MakeView(const StageRecipe& recipe, const Math::Matrix& toView)
{
    GumView view(recipe.gingiva[0], toView,
                 recipe.cut ? (recipe.cut->ptOrigin * toView).z : GumView::Nothing);
    for (const StagePart& tooth : recipe.teeth) {
        if (!tooth.bAttachment)
            view.AddTooth(tooth, toView);
    }
    return view;
}

} // namespace

std::vector<Geometry::ScanPlace> FindUncutCrowns(const StageRecipe& recipe, const Vector& toRoots)
{
    if (!IsJaw(recipe.gingiva[0]))
        return {};
    GumView view = MakeView(recipe, GetWayToView(toRoots));
    // Attachments aren't laid into the view but count here: with 14 teeth and 6 attachments, the
    // first uncut tooth gets number 21.
    return view.HasTeeth() ? view.AddUncutTeeth(recipe.teeth.size() + 1) : std::vector<Geometry::ScanPlace>();
}

std::vector<Geometry::ScanPlace> FindUncutTops(const StageRecipe& recipe, const Vector& toRoots)
{
    if (!IsJaw(recipe.gingiva[0]))
        return {};
    // The product leads from the mesh of the gum through its place into the view, and its inverse
    // all the way back.
    const Math::Matrix toView = GetWayToView(toRoots),
                       toGum = Math::Inverse(Math::Product(toView, recipe.gingiva[0].place));
    const GumView view = MakeView(recipe, toView);
    if (!view.HasTeeth())
        return {};
    std::vector<Geometry::ScanPlace> places = view.FindUncutTops();
    for (Geometry::ScanPlace& place : places)
        place.place = place.place * toGum;
    return places;
}

TeethAtGum FindTeethAtGum(const StageRecipe& recipe, const Vector& toRoots)
{
    TeethAtGum teeth;
    if (!IsJaw(recipe.gingiva[0]))
        return teeth;
    GumView view = MakeView(recipe, GetWayToView(toRoots));
    if (!view.HasTeeth())
        return teeth;
    view.AddUncutTeeth(recipe.teeth.size() + 1);
    // The plugs themselves aren't needed, but the roof is looked for after this step in
    // CutGumAround too, so that both judge alike.
    view.FillSockets();
    teeth.beforeDoubt = view.FindTeethBeforeDoubt();
    view.FindTeethBelowGum(view.FindRoof(), teeth);
    return teeth;
}

GeometryObjectRef CutGumAround(const StageRecipe& recipe, const Vector& toRoots,
                               std::vector<Geometry::ScanPlace>* pUncut)
{
    const StagePart& gum = recipe.gingiva[0];
    if (!IsJaw(gum))
        return gum.pMesh;
    const Math::Matrix toView = GetWayToView(toRoots);
    GumView view = MakeView(recipe, toView);
    if (!view.HasTeeth())
        return gum.pMesh;
    std::vector<Geometry::ScanPlace> uncut = view.AddUncutTeeth(recipe.teeth.size() + 1);
    // Replaces what the vector held. The early returns above leave it untouched.
    if (pUncut)
        *pUncut = std::move(uncut);
    if (recipe.pLabel)
        view.AddLabel(*recipe.pLabel, toView);
    const Math::Matrix toGum = Math::Inverse(Math::Product(toView, gum.place));
    GeometryObjectRef pGum = gum.pMesh;
    // Each plug is joined to the result of the last one, and one that fails leaves the gum as it
    // was before it.
    for (const Geometry::MeshArrays& plug : view.FillSockets())
        pGum = Combine(pGum, plug, toGum, Mesh::Union);
    const GumView::Roof roof = view.FindRoof();
    // Even with nothing to cut, the gum returned has its sockets filled.
    if (!view.CutsAnything(roof))
        return pGum;
    const Geometry::MeshArrays above = view.MakeSolidAbove(roof);
    return Combine(pGum, recipe.bKeepsBase ? CutOffBelow(above, view.GetFloor()) : above, toGum,
                   Mesh::Subtract);
}

} // namespace Kiru::Aligners
