/*
 * Joins the placed teeth, attachments and gum of one stage into a single solid, takes the recesses
 * out and engraves the label. MergeStage first bends the gum if teeth pull on it, then tries a
 * short way in which only the rims of the parts go through the booleans and the untouched faces
 * are added afterwards; if that fails, it joins the whole parts. MakeModel turns either result
 * into an object and checks it against the recorded crowns. Steps that can't go on throw a
 * Failure, which MergeStage and CutGingiva turn into a text for the caller.
 */
#include "kiru/aligners/models/stagemerge.h"

#include "kiru/aligners/models/stagelook.h"
#include "kiru/aligners/models/stagerims.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/mesh/pointgrid.h"
#include "kiru/surface/cutting/engraving.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/solidbeyond.h"
#include "kiru/surface/solidcells.h"
#include "kiru/text/text3d.h"

#include <QCoreApplication>

#include <algorithm>
#include <limits>
#include <new>
#include <numeric>
#include <utility>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Geometry::GeometryObjectRef;

namespace
{

struct Failure {
    QString text;
};

// The text has to be marked for translation in the context "Aligners", as it is looked up here at
// run time.
[[noreturn]] void Fail(const char* text, const QString& part = {})
{
    const QString translated = QCoreApplication::translate("Aligners", text);
    throw Failure{translated.contains("%1") ? translated.arg(part) : translated};
}

constexpr const char* CannotBeJoined =
    QT_TRANSLATE_NOOP("Aligners", "\"%1\" can't be joined with the model.");

// Follows a face through the booleans, so that a piece that breaks off can be named by its tooth.
// Number 0 stands for what isn't in the list of teeth, such as gum or the cutting block.
struct FaceOrigin {
    /// Drawn round like a scan, or flat like a base.
    uint8_t bSmooth = 0;
    /// Of the tooth or the attachment among those of the recipe, counted from 1.
    uint16_t nTooth = 0;
};

// A mesh on its way through the booleans. There is one origin for each face, in the same order, so
// whoever adds a face adds an origin too.
struct Solid {
    Mesh::BooleanResult mesh;
    /// For each face.
    std::vector<FaceOrigin> origins;
    /// Of its parts, for a message.
    QString names;
    /// If it is only the rims of these parts.
    const StageRims* pRims = nullptr;
    // Numbers of its parts as StageRims counts them: the teeth first, then the gum.
    std::vector<size_t> parts;
    bool bRecessed = false;

    // Rims are only some of the faces, so the operand gets a function that finds the depth of a
    // place. That function keeps a pointer to this Solid, which has to stay where it is until the
    // boolean is done.
    Mesh::BooleanOperand GetOperand() const
    {
        if (!pRims)
            return {mesh.points, mesh.faces};
        return {mesh.points, mesh.faces,
                [this](const auto& place) { return pRims->FindDepth(place, parts, bRecessed); }};
    }
};

constexpr uint32_t None = UINT32_MAX;

/// Beside what is there already, these of its faces. Some of the vertices may be there, with these numbers.
void Add(Solid& solid, const GeometryObject& object, std::span<const Math::Point> points, uint16_t nTooth,
         std::span<const uint32_t> faces, std::vector<uint32_t> numbers = {})
{
    const QString name = QString::fromStdWString(object.parameters.name);
    solid.names += (solid.names.isEmpty() ? "" : ", ") + name;
    // Vertices without a number get None; those with one are not added again.
    numbers.resize(points.size(), None);
    for (const uint32_t f : faces) {
        const Geometry::Face& face = object.vecFaces[f];
        if (std::ranges::max(face.nVertices) >= points.size())
            Fail(CannotBeJoined, name);
        // A vertex gets its number when a face first uses it, and unused ones are left out. In an
        // empty solid, faces 7 9 4 and 9 7 5 become 0 1 2 and 1 0 3.
        for (uint32_t& v : solid.mesh.faces.emplace_back(face.nVertices)) {
            if (numbers[v] == None) {
                numbers[v] = static_cast<uint32_t>(solid.mesh.points.size());
                solid.mesh.points.push_back(points[v]);
            }
            v = numbers[v];
        }
        solid.origins.push_back({static_cast<uint8_t>(face.nFlags & Geometry::FaceInVertexNormals), nTooth});
    }
}

void Add(Solid& solid, const GeometryObject& object, const Math::Matrix& place, uint16_t nTooth)
{
    if (object.vecFaces.empty())
        Fail(CannotBeJoined, QString::fromStdWString(object.parameters.name));
    std::vector<uint32_t> all(object.vecFaces.size());
    std::iota(all.begin(), all.end(), 0);
    Add(solid, object, PlaceVertices(object, place), nTooth, all);
}

Solid Place(const GeometryObject& object, const Math::Matrix& place = {})
{
    Solid solid;
    Add(solid, object, place, 0);
    return solid;
}

Solid Combine(Solid first, Solid second, Mesh::BooleanOperation operation)
{
    Solid result;
    // The union with nothing is the other solid. Unite relies on this, as it starts from an empty
    // one.
    if (first.mesh.faces.empty() && operation == Mesh::Union) {
        std::swap(first.mesh, second.mesh);
        std::swap(first.origins, second.origins);
        std::swap(first.names, second.names);
    }
    if (first.mesh.faces.empty() || second.mesh.faces.empty()) {
        result.mesh = std::move(first.mesh);
        result.origins = std::move(first.origins);
        result.names = first.names;
    } else {
        result.names = first.names + ", " + second.names;
        if (!Mesh::ComputeBoolean(first.GetOperand(), second.GetOperand(), operation,
                                  std::numeric_limits<float>::epsilon(), result.mesh) ||
            result.mesh.faces.empty())
            Fail(CannotBeJoined, second.names);
        first.origins.insert(first.origins.end(), second.origins.begin(), second.origins.end());
        result.origins.reserve(result.mesh.faces.size());
        // A parent number counts the faces of the first solid and then those of the second, as the
        // joined origins do: with 100 faces in the first, 103 is the fourth face of the second.
        for (const uint32_t nParent : result.mesh.parentFaces)
            result.origins.push_back(first.origins[nParent]);
    }
    result.pRims = first.pRims ? first.pRims : second.pRims;
    result.parts = std::move(first.parts);
    // What was subtracted is no part of the result, so its numbers aren't taken over.
    if (operation == Mesh::Union)
        result.parts.insert(result.parts.end(), second.parts.begin(), second.parts.end());
    return result;
}

/// The teeth are counted from this number. Those that don't reach each other are one solid: where neighbours
/// take turns, few are left to be united. With rims, of which the first part has this number, only these.
Solid Unite(std::span<const StagePart> parts, uint16_t nTooth = 0, const StageRims* pRims = nullptr,
            size_t nPart = 0)
{
    constexpr float Apart = 0.1f;
    struct Group {
        std::vector<Math::BoundingBox> boxes;
        Solid solid;
    };
    std::vector<Group> groups;
    for (const StagePart& part : parts) {
        Math::BoundingBox box =
            pRims ? pRims->GetBox(nPart) : part.pMesh->CalculateTransformedBoundBox(part.place);
        // One corner is enough: of two boxes side by side, the farther one reaches 0.1 back. Boxes
        // from 0 to 5 and from 5.05 to 9 thus overlap, and their parts go to different groups.
        box.ptMin -= Math::Vector(Apart, Apart, Apart);
        const auto isFree = [&box](const Group& group) {
            return std::ranges::none_of(group.boxes,
                                        [&box](const auto& other) { return box.Overlaps(other); });
        };
        // The first group in which nothing is near takes the part. In a row of four teeth where
        // only neighbours are near each other, 1 and 3 share a group, 2 and 4 the other, and one
        // union does instead of three.
        auto group = std::ranges::find_if(groups, isFree);
        if (group == groups.end())
            group = groups.insert(group, Group());
        group->boxes.push_back(box);
        if (pRims)
            Add(group->solid, *part.pMesh, pRims->GetPoints(nPart), nTooth, pRims->GetRim(nPart));
        else
            Add(group->solid, *part.pMesh, part.place, nTooth);
        group->solid.pRims = pRims;
        group->solid.parts.push_back(nPart++);
        // Zero stays zero, so parts that are no teeth remain unnumbered.
        nTooth += nTooth > 0;
    }
    Solid all;
    for (Group& group : groups)
        all = Combine(std::move(all), std::move(group.solid), Mesh::Union);
    return all;
}

/// A flap of gum that has lost its hold at the plane goes, and so do the chips and bubbles that the union may
/// leave between teeth. A tooth that has lost it would be missing.
void DropLooseParts(GeometryObject& model, std::span<const FaceOrigin> origins, const StageRecipe& recipe)
{
    // In cubic millimetres.
    constexpr double Chip = 1;
    const std::vector<uint32_t> numbers = Geometry::NumberParts(model.vecFaces, model.GetVertexCount());
    if (Geometry::IsOnePart(numbers))
        return;
    const std::vector<Geometry::PartSize> sizes =
        Geometry::MeasureParts(model.vecVertices, model.vecFaces, numbers);
    // The largest part by volume is the model. Loose gum goes whatever its size, and a tooth's
    // piece above 1 cubic millimetre is a failure.
    const auto nMain = static_cast<uint32_t>(
        std::ranges::max_element(sizes, {}, &Geometry::PartSize::fVolume) - sizes.begin());
    size_t nKept = 0;
    // Kept faces move forward in the same list; nKept never passes f, so no face is overwritten
    // before it is read. The origins still fit the old numbers, not those of the shortened list.
    for (size_t f = 0; f < numbers.size(); ++f) {
        if (numbers[f] == nMain)
            model.vecFaces[nKept++] = model.vecFaces[f];
        else if (origins[f].nTooth > 0 && sizes[numbers[f]].fVolume > Chip)
            throw Failure{DescribeBreakOff(recipe.teeth[origins[f].nTooth - 1], recipe)};
    }
    model.vecFaces.resize(nKept);
    Geometry::RemoveUnusedVertices(model.vecVertices, model.vecFaces);
}

/// Without normals and box.
GeometryObjectRef MakeObject(const Solid& solid, const std::wstring& name)
{
    // With room for a label: to move all of it costs more than to cut the letters.
    constexpr size_t Letters = 10000;
    auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
    pObject->AssignName(name);
    pObject->vecVertices.reserve(solid.mesh.points.size() + Letters);
    for (const Math::Point& p : solid.mesh.points)
        pObject->vecVertices.emplace_back(p);
    pObject->vecFaces.reserve(solid.mesh.faces.size() + Letters);
    for (size_t i = 0; i < solid.mesh.faces.size(); ++i) {
        Geometry::Face& face = pObject->vecFaces.emplace_back();
        face.nVertices = solid.mesh.faces[i];
        face.nFlags = face.nSmooth = solid.origins[i].bSmooth;
    }
    return pObject;
}

Math::Plane MakePlane(const Math::Point& through, const Math::Vector& normal)
{
    Math::Plane plane;
    plane.SetFromPointAndNormal(through, normal);
    return plane;
}

// Takes away the side to which the normal points. The model must have at least one point: Join
// asks for faces first, and Place fails on an object without any.
Solid Cut(Solid model, const Math::Plane& plane)
{
    Math::BoundingBox box;
    box.Set(model.mesh.points.front());
    bool bGoes = false, bStays = false;
    for (const Math::Point& p : model.mesh.points) {
        box.Extend(p);
        (plane.Evaluate(p) > 0 ? bGoes : bStays) = true;
    }
    if (!bStays)
        Fail(QT_TRANSLATE_NOOP("Aligners", "The cutting plane leaves nothing of the model."));
    if (!bGoes)
        return model;
    const Geometry::MeshArrays beyond = Geometry::MakeSolidBeyond(plane, box);
    Solid block;
    for (const Geometry::Vertex& vertex : beyond.vertices)
        block.mesh.points.push_back(vertex.ptPosition);
    for (const Geometry::Face& face : beyond.faces)
        block.mesh.faces.push_back(face.nVertices);
    // Default origins: the cut surface is flat and belongs to no tooth.
    block.origins.resize(beyond.faces.size());
    return Combine(std::move(model), std::move(block), Mesh::Subtract);
}

/// With rims, only these.
Solid Join(const StageRecipe& recipe, const StageRims* pRims)
{
    Solid solid = Unite(recipe.teeth, 1, pRims);
    if (recipe.cut && !solid.mesh.faces.empty()) {
        // In millimetres: within the gum, whose floor stays the same in all stages.
        constexpr float AboveFloor = 0.01f;
        const Math::Vector toBase = recipe.cut->vNormal;
        // The normal points to the base, so the teeth end 0.01 mm before the plane, inside the
        // gum, and their cut faces don't fall together with its floor.
        solid = Cut(std::move(solid), MakePlane(recipe.cut->ptOrigin - toBase * AboveFloor, toBase));
    }
    // Recesses are taken out before the gum is added, so they leave the gum whole.
    solid = Combine(std::move(solid), Unite(recipe.recesses), Mesh::Subtract);
    // Has to be set after the subtraction, whose result starts without the flag, and before the
    // union, in which the depth of the teeth is asked with their recesses.
    solid.bRecessed = true;
    return Combine(std::move(solid), Unite(recipe.gingiva, 0, pRims, recipe.teeth.size()), Mesh::Union);
}

/// Adds what no other part is near to the rims. False when it doesn't fit them any more, and when nothing is
/// seen of a tooth.
bool AddApart(Solid& model, const StageRecipe& recipe, const StageRims& rims)
{
    std::vector<const StagePart*> parts;
    for (const auto* pList : {&recipe.teeth, &recipe.gingiva})
        std::ranges::transform(*pList, std::back_inserter(parts), [](const auto& part) { return &part; });

    // Where the two meet, the vertices of the rims stay.
    std::vector<std::vector<uint32_t>> numbers(parts.size());
    Mesh::PointGrid places;
    // These point into the lists in numbers, which therefore mustn't be resized or moved until the
    // last has been written.
    std::vector<uint32_t*> shared;
    size_t nApart = 0;
    for (size_t i = 0; i < parts.size(); ++i) {
        nApart += rims.GetRest(i).size();
        numbers[i].resize(rims.GetPoints(i).size(), None);
        for (const uint32_t v : rims.GetShared(i)) {
            const Math::Point& place = rims.GetPoints(i)[v];
            // Two of them at one place couldn't be told apart.
            if (places.Find(place) >= 0)
                return false;
            places.Insert(place, static_cast<int>(shared.size()));
            shared.push_back(&numbers[i][v]);
        }
    }
    for (uint32_t v = 0; v < model.mesh.points.size(); ++v) {
        if (const int nShared = places.Find(model.mesh.points[v]); nShared >= 0)
            *shared[nShared] = v;
    }
    // A vertex that the booleans have removed would leave a gap between the rims and the rest.
    if (std::ranges::any_of(shared, [](const uint32_t* pNumber) { return *pNumber == None; }))
        return false;

    model.mesh.faces.reserve(model.mesh.faces.size() + nApart);
    model.origins.reserve(model.mesh.faces.size() + nApart);
    model.mesh.points.reserve(model.mesh.points.size() + nApart / 2 + shared.size());
    for (size_t i = 0; i < parts.size(); ++i) {
        const auto nTooth = static_cast<uint16_t>(i < recipe.teeth.size() ? i + 1 : 0);
        Add(model, *parts[i]->pMesh, rims.GetPoints(i), nTooth, rims.GetRest(i), std::move(numbers[i]));
    }
    // Entry 0 is for faces without a tooth and isn't asked at the end. A tooth or attachment
    // without a face in the model makes the result false, and the whole parts are tried.
    std::vector<uint8_t> seen(recipe.teeth.size() + 1);
    for (const FaceOrigin& origin : model.origins)
        seen[origin.nTooth] = true;
    return std::find(seen.begin() + 1, seen.end(), false) == seen.end();
}

void ExpectGoodModel(const GeometryObject& model, const StageRecipe& recipe, bool bKnownSolid = false,
                     std::vector<uint32_t>* pCovered = nullptr)
{
    if (!recipe.pCrowns)
        return;
    if (const QString fault = DescribeStageFault(model, recipe, bKnownSolid, pCovered); !fault.isEmpty())
        throw Failure{fault};
}

void Engrave(GeometryObjectRef& pModel, const StageRecipe& recipe)
{
    const Geometry::Text3D& label = *recipe.pLabel;
    const QString& text = label.GetSettings().text;
    const std::optional<Text::Ground> ground = label.FindGroundOn(*pModel);
    const GeometryObjectRef pLetters = label.CreateSolidFor(*pModel, ground);
    if (!pLetters)
        Fail(QT_TRANSLATE_NOOP("Aligners", "No letters can be made of the label \"%1\"."), text);
    pLetters->AssignName(text.toStdWString());
    if (!ground || ground->fShare < 1) {
        // Where the plane goes through teeth, no place is a good one.
        ExpectGoodModel(*pModel, recipe);
        Fail(QT_TRANSLATE_NOOP("Aligners", "The label \"%1\" doesn't lie on the base. Go back to the labels "
                                           "and place it by a right click, or make it smaller."),
             text);
    }
    const bool bSubtract = label.GetSettings().bSubtract;
    if (!Geometry::EngraveFlatSide(pModel->vecVertices, pModel->vecFaces, pLetters->vecVertices,
                                   pLetters->vecFaces, bSubtract))
        pModel = MakeObject(
            Combine(Place(*pModel), Place(*pLetters), bSubtract ? Mesh::Subtract : Mesh::Union), recipe.name);
}

bool IsGoodWithoutLabel(StageRecipe recipe)
{
    QString failure;
    // Without a label this is false at once and nothing is merged. It also ends the recursion,
    // because the inner MergeStage comes here with no label.
    return std::exchange(recipe.pLabel, nullptr) && MergeStage(recipe, failure);
}

GeometryObjectRef MakeModel(Solid solid, const StageRecipe& recipe, std::vector<uint32_t>* pCovered)
{
    GeometryObjectRef pModel = MakeObject(solid, recipe.name);
    // Has to come before solid is emptied and before the letters change the faces, since it goes
    // by the origin of each.
    if (recipe.pCrowns)
        DropLooseParts(*pModel, solid.origins, recipe);
    solid = {};
    if (recipe.pLabel)
        Engrave(pModel, recipe);
    if (!recipe.pCrowns)
        return pModel;
    bool bSolid = Geometry::IsCleanSolid(pModel->vecVertices, pModel->vecFaces);
    if (!bSolid) {
        // Its holes aren't filled: an attachment would be missing there.
        if (!IsClosed(*pModel))
            Fail(QT_TRANSLATE_NOOP("Aligners", "The model would not be closed."));
        // A tooth that still stands in its old gum line has the same edges as the gum.
        bSolid =
            Geometry::MendSolid(pModel->vecVertices, pModel->vecFaces, true) != Geometry::SolidState::Broken;
    }
    // On a fault the whole stage is merged again without the letters; only if that is good are
    // they to blame. Otherwise the first fault is passed on.
    try {
        ExpectGoodModel(*pModel, recipe, bSolid, pCovered);
    } catch (const Failure&) {
        if (IsGoodWithoutLabel(recipe))
            Fail(QT_TRANSLATE_NOOP("Aligners",
                                   "With the letters of \"%1\", teeth would break off the model. Go "
                                   "back to the labels, and make them less deep, or place them "
                                   "elsewhere by a right click."),
                 recipe.pLabel->GetSettings().text);
        throw;
    }
    return pModel;
}

/// The gum where the teeth of this stage have taken it.
StagePart BendGingiva(const StageRecipe& recipe)
{
    const StagePart& rest = recipe.wholeGingiva[0];
    auto pBent = Utils::MakeRef<GeometryObject>(nullptr);
    pBent->AssignName(rest.pMesh->parameters.name);
    pBent->vecVertices = rest.pMesh->vecVertices;
    pBent->vecFaces = rest.pMesh->vecFaces;
    recipe.pPulled->Apply(pBent->vecVertices, recipe.pulls);
    // The shift of each vertex is taken from vDrawOffset into its position and cleared, so that it
    // doesn't count twice.
    for (Geometry::Vertex& vertex : pBent->vecVertices)
        vertex.ptPosition += std::exchange(vertex.vDrawOffset, {});
    return {pBent, rest.place};
}

} // namespace

GeometryObjectRef GetUncut(GeometryObject& object)
{
    return object.sectionOrigin ? object.sectionOrigin : GeometryObjectRef(&object);
}

// Cells are given only to a clean solid, and their absence sends MergeStage to the whole parts.
// Vertex numbers are checked before the mesh is examined as a solid.
void AddCells(StagePart& part)
{
    if (part.pCells)
        return;
    const GeometryObject& mesh = *part.pMesh;
    const auto isSound = [nVertices = mesh.GetVertexCount()](const Geometry::Face& face) {
        return std::ranges::max(face.nVertices) < nVertices;
    };
    if (std::ranges::all_of(mesh.vecFaces, isSound) &&
        Geometry::IsCleanSolid(mesh.vecVertices, mesh.vecFaces))
        part.pCells = std::make_shared<Geometry::SolidCells>(mesh.vecVertices, mesh.vecFaces);
}

StagePart CutGingiva(const StageRecipe& recipe, QString& failure)
try {
    const StagePart& gingiva = recipe.wholeGingiva[0];
    const Solid gum = Cut(Place(*gingiva.pMesh, gingiva.place), *recipe.cut);
    StagePart cut{MakeObject(gum, gingiva.pMesh->parameters.name), {}};
    // Without cells the gum isn't a clean solid and is mended; if that fails, the mesh is made
    // anew, since the attempt may have changed it.
    AddCells(cut);
    // Its flaws would be in all models.
    if (!cut.pCells && Geometry::MendSolid(cut.pMesh->vecVertices, cut.pMesh->vecFaces, false) ==
                           Geometry::SolidState::Broken)
        cut.pMesh = MakeObject(gum, gingiva.pMesh->parameters.name);
    return cut;
} catch (const Failure& reason) {
    // The gum comes back uncut, so the caller has to look at failure; on success that isn't
    // touched.
    failure = reason.text;
    return recipe.wholeGingiva[0];
}

GeometryObjectRef MergeStage(const StageRecipe& recipe, QString& failure, std::vector<uint32_t>* pCovered)
try {
    if (!recipe.pulls.empty()) {
        StageRecipe bent = recipe;
        // Without pulls the call below takes the ordinary way, so this goes one level deep.
        bent.pulls.clear();
        failure.clear();
        // Both lists get the bent gum: the cut and the checks go by the whole one, the union by
        // the other.
        bent.wholeGingiva = bent.gingiva = {BendGingiva(recipe)};
        if (bent.cut)
            bent.gingiva = {CutGingiva(bent, failure)};
        AddCells(bent.gingiva[0]);
        return failure.isEmpty() ? MergeStage(bent, failure, pCovered) : GeometryObjectRef();
    }
    const auto haveCells = [](std::span<const StagePart> parts) {
        return std::ranges::all_of(parts, [](const StagePart& part) { return part.pCells != nullptr; });
    };
    if (haveCells(recipe.teeth) && haveCells(recipe.recesses) && haveCells(recipe.gingiva)) {
        try {
            const StageRims rims(recipe);
            // The checks in MakeModel stand inside the inner try as well, so a fault found on the
            // short way isn't told before the whole parts have shown it too. Running out of memory
            // isn't caught here and ends the stage.
            if (Solid solid = Join(recipe, &rims); AddApart(solid, recipe, rims))
                return MakeModel(std::move(solid), recipe, pCovered);
        } catch (const Failure&) {
            // The whole parts tell whether it is theirs.
        }
    }
    return MakeModel(Join(recipe, nullptr), recipe, pCovered);
} catch (const Failure& reason) {
    failure = reason.text;
    return {};
} catch (const std::bad_alloc&) {
    failure = QCoreApplication::translate("Aligners", "There is not enough memory.");
    return {};
}

bool IsClosed(const GeometryObject& object)
{
    bool bClosed = true;
    Geometry::EdgeTable(object.vecFaces, object.GetVertexCount())
        .VisitEdges([&bClosed](uint32_t, uint32_t, std::span<const Geometry::FaceSide> sides) {
            // Two faces at an edge count as closed, and so do four where two solids touch; one or
            // three don't.
            bClosed &= sides.size() % 2 == 0;
        });
    return bClosed;
}

} // namespace Kiru::Aligners
