#include "kiru/aligners/models/stagemerge.h"

#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/solidbeyond.h"
#include "kiru/text/text3d.h"

#include <QCoreApplication>

#include <algorithm>
#include <limits>
#include <new>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Geometry::GeometryObjectRef;

namespace
{

struct Failure {
    QString text;
};

[[noreturn]] void Fail(const char* text, const QString& part = {})
{
    const QString translated = QCoreApplication::translate("Aligners", text);
    throw Failure{translated.contains("%1") ? translated.arg(part) : translated};
}

struct FaceOrigin {
    /// Drawn round like a scan, or flat like a base.
    uint8_t bSmooth = 0;
    /// Of the tooth or the attachment among those of the recipe, counted from 1.
    uint16_t nTooth = 0;
};

struct Solid {
    Mesh::BooleanResult mesh;
    /// For each face.
    std::vector<FaceOrigin> origins;
    /// Of its parts, for a message.
    QString names;

    Mesh::BooleanOperand GetOperand() const { return {mesh.points, mesh.faces}; }
};

Solid Place(const GeometryObject& object, const Math::Matrix& place = {}, uint16_t nTooth = 0)
{
    Solid solid;
    solid.names = QString::fromStdWString(object.parameters.name);
    solid.mesh.points.reserve(object.vecVertices.size());
    for (const Geometry::Vertex& vertex : object.vecVertices)
        solid.mesh.points.push_back(vertex.ptPosition * place);
    solid.mesh.faces.reserve(object.vecFaces.size());
    solid.origins.reserve(object.vecFaces.size());
    for (const Geometry::Face& face : object.vecFaces) {
        solid.mesh.faces.push_back(face.nVertices);
        solid.origins.push_back({static_cast<uint8_t>(face.nFlags & Geometry::FaceInVertexNormals), nTooth});
    }
    return solid;
}

Solid Combine(Solid first, Solid second, Mesh::BooleanOperation operation)
{
    if (second.mesh.faces.empty())
        return first;
    if (first.mesh.faces.empty())
        return operation == Mesh::Union ? std::move(second) : std::move(first);
    Solid result;
    result.names = first.names + ", " + second.names;
    if (!Mesh::ComputeBoolean(first.GetOperand(), second.GetOperand(), operation,
                              std::numeric_limits<float>::epsilon(), result.mesh) ||
        result.mesh.faces.empty())
        Fail(QT_TRANSLATE_NOOP("Aligners", "\"%1\" can't be joined with the model."), second.names);
    first.origins.insert(first.origins.end(), second.origins.begin(), second.origins.end());
    result.origins.reserve(result.mesh.faces.size());
    for (const uint32_t nParent : result.mesh.parentFaces)
        result.origins.push_back(first.origins[nParent]);
    return result;
}

/// Half with half: one after the other, each would walk all that came before it. The teeth are counted from
/// this number.
Solid Unite(std::span<const StagePart> parts, uint16_t nTooth = 0)
{
    if (parts.empty())
        return {};
    if (parts.size() == 1)
        return Place(*parts[0].pMesh, parts[0].place, nTooth);
    const size_t nHalf = parts.size() / 2;
    const auto nNext = static_cast<uint16_t>(nTooth > 0 ? nTooth + nHalf : 0);
    return Combine(Unite(parts.first(nHalf), nTooth), Unite(parts.subspan(nHalf), nNext), Mesh::Union);
}

/// What is missing would be missing in the aligner.
void ExpectAllTeeth(const GeometryObject& model, std::span<const FaceOrigin> origins,
                    const StageRecipe& recipe)
{
    // In square millimetres. A wisdom tooth may have hardly come through.
    constexpr double LeastCrown = 5;
    std::vector<double> areas(recipe.teeth.size() + 1);
    for (size_t f = 0; f < origins.size(); ++f) {
        const auto& [a, b, c] = model.vecFaces[f].nVertices;
        const Math::Point& corner = model.vecVertices[a].ptPosition;
        areas[origins[f].nTooth] += (model.vecVertices[b].ptPosition - corner)
                                        .Cross(model.vecVertices[c].ptPosition - corner)
                                        .Length() /
                                    2;
    }
    for (size_t i = 0; i < recipe.teeth.size(); ++i) {
        if (!recipe.teeth[i].bAttachment && areas[i + 1] < LeastCrown)
            Fail(QT_TRANSLATE_NOOP("Aligners", "\"%1\" can't be seen in the model: it lies in the gum, or "
                                               "beyond the plane that cuts the base."),
                 QString::fromStdWString(recipe.teeth[i].pMesh->parameters.name));
    }
}

/// A flap of gum that has lost its hold at the plane goes. A tooth that has would be missing.
void DropLooseGum(GeometryObject& model, std::vector<FaceOrigin>& origins, const StageRecipe& recipe)
{
    // In cubic millimetres, what the union may leave between two teeth.
    constexpr double Chip = 1;
    const std::vector<uint32_t> numbers = Geometry::NumberParts(model.vecFaces, model.GetVertexCount());
    const std::vector<Geometry::PartSize> sizes =
        Geometry::MeasureParts(model.vecVertices, model.vecFaces, numbers);
    if (sizes.size() < 2)
        return;
    const auto nMain = static_cast<size_t>(std::ranges::max_element(sizes, {}, &Geometry::PartSize::fVolume) -
                                           sizes.begin());
    std::vector<uint16_t> teeth(sizes.size());
    for (size_t f = 0; f < numbers.size(); ++f)
        teeth[numbers[f]] = std::max(teeth[numbers[f]], origins[f].nTooth);
    const auto isLoose = [&](size_t nPart) { return nPart != nMain && sizes[nPart].fVolume > 0; };
    for (size_t i = 0; i < sizes.size(); ++i) {
        if (isLoose(i) && teeth[i] > 0 && sizes[i].fVolume > Chip)
            Fail(QT_TRANSLATE_NOOP("Aligners", "\"%1\" would break off the model. Go back to the planes, and "
                                               "place the one of this jaw farther from the teeth."),
                 QString::fromStdWString(recipe.teeth[teeth[i] - 1].pMesh->parameters.name));
    }
    size_t nKept = 0;
    for (size_t f = 0; f < numbers.size(); ++f) {
        if (isLoose(numbers[f]) && teeth[numbers[f]] == 0)
            continue;
        model.vecFaces[nKept] = model.vecFaces[f];
        origins[nKept++] = origins[f];
    }
    model.vecFaces.resize(nKept);
    origins.resize(nKept);
    Geometry::RemoveUnusedVertices(model.vecVertices, model.vecFaces);
}

/// Without normals and box.
GeometryObjectRef MakeObject(const Solid& solid)
{
    auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
    pObject->vecVertices.reserve(solid.mesh.points.size());
    for (const Math::Point& p : solid.mesh.points)
        pObject->vecVertices.emplace_back(p);
    pObject->vecFaces.resize(solid.mesh.faces.size());
    for (size_t i = 0; i < solid.mesh.faces.size(); ++i) {
        Geometry::Face& face = pObject->vecFaces[i];
        face.nVertices = solid.mesh.faces[i];
        face.nFlags = face.nSmooth = solid.origins[i].bSmooth;
    }
    return pObject;
}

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
    block.origins.resize(beyond.faces.size());
    return Combine(std::move(model), std::move(block), Mesh::Subtract);
}

GeometryObjectRef Label(const GeometryObject& model, const Geometry::Text3D& label)
{
    const QString& text = label.GetSettings().text;
    const GeometryObjectRef pLetters = label.CreateSolidFor(model);
    if (!pLetters)
        Fail(QT_TRANSLATE_NOOP("Aligners", "No letters can be made of the label \"%1\"."), text);
    pLetters->AssignName(text.toStdWString());
    if (!label.LiesOn(model))
        Fail(QT_TRANSLATE_NOOP("Aligners", "The label \"%1\" doesn't lie on the base. Go back to the labels "
                                           "and place it by a right click."),
             text);
    const bool bSubtract = label.GetSettings().bSubtract;
    return MakeObject(Combine(Place(model), Place(*pLetters), bSubtract ? Mesh::Subtract : Mesh::Union));
}

} // namespace

StagePart TrimGingiva(const StageRecipe& recipe)
try {
    // The floor of the trimmed one must not lie in the plane itself.
    constexpr float Beyond = 1;
    // In millimetres, from the highest cusp. Between teeth the gum ends farther down.
    constexpr float BelowCusps = 2;
    const StagePart& gingiva = recipe.gingiva[0];
    const Math::Vector toBase = recipe.cut->vNormal;
    const Math::Point& onCut = recipe.cut->ptOrigin;
    float fHighest = 0;
    for (const StagePart& tooth : recipe.teeth) {
        for (const Geometry::Vertex& vertex : tooth.pMesh->vecVertices)
            fHighest = std::max(fHighest, -toBase.Dot(vertex.ptPosition * tooth.place - onCut));
    }
    Solid gum = Place(*gingiva.pMesh, gingiva.place);
    for (const auto& [through, way] : {std::pair(onCut + toBase * Beyond, toBase),
                                       std::pair(onCut - toBase * (fHighest - BelowCusps), -toBase)}) {
        Math::Plane plane;
        plane.SetFromPointAndNormal(through, way);
        gum = Cut(std::move(gum), plane);
    }
    const GeometryObjectRef pTrimmed = MakeObject(gum);
    pTrimmed->AssignName(gingiva.pMesh->parameters.name);
    return {pTrimmed, {}};
} catch (const Failure&) {
    // The merge of the first stage says what is wrong.
    return recipe.gingiva[0];
}

GeometryObjectRef MergeStage(const StageRecipe& recipe, QString& failure)
try {
    Solid solid = Combine(Combine(Unite(recipe.teeth, 1), Unite(recipe.recesses), Mesh::Subtract),
                          Unite(recipe.gingiva), Mesh::Union);
    if (recipe.cut && !solid.mesh.faces.empty())
        solid = Cut(std::move(solid), *recipe.cut);
    GeometryObjectRef pModel = MakeObject(solid);
    if (recipe.cut)
        DropLooseGum(*pModel, solid.origins, recipe);
    if (recipe.bClosed)
        ExpectAllTeeth(*pModel, solid.origins, recipe);
    if (recipe.pLabel)
        pModel = Label(*pModel, *recipe.pLabel);
    // A tooth that still stands in its old gum line has the same edges as the gum: bubbles are left there.
    if (recipe.bClosed && (!IsClosed(*pModel) || Geometry::MendSolid(pModel->vecVertices, pModel->vecFaces,
                                                                     true) == Geometry::SolidState::Broken))
        Fail(QT_TRANSLATE_NOOP("Aligners", "The model would not be closed."));
    pModel->GeometryChanged();
    return pModel;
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
            bClosed &= sides.size() % 2 == 0;
        });
    return bClosed;
}

} // namespace Kiru::Aligners
