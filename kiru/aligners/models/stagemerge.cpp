#include "kiru/aligners/models/stagemerge.h"

#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/solidbeyond.h"
#include "kiru/text/text3d.h"

#include <QCoreApplication>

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

struct Solid {
    Mesh::BooleanResult mesh;
    /// For each face, whether it is drawn round like a scan or flat like a base.
    std::vector<uint8_t> smooth;
    /// Of its parts, for a message.
    QString names;

    Mesh::BooleanOperand GetOperand() const { return {mesh.points, mesh.faces}; }
};

Solid Place(const GeometryObject& object, const Math::Matrix& place = {})
{
    Solid solid;
    solid.names = QString::fromStdWString(object.parameters.name);
    solid.mesh.points.reserve(object.vecVertices.size());
    for (const Geometry::Vertex& vertex : object.vecVertices)
        solid.mesh.points.push_back(vertex.ptPosition * place);
    solid.mesh.faces.reserve(object.vecFaces.size());
    solid.smooth.reserve(object.vecFaces.size());
    for (const Geometry::Face& face : object.vecFaces) {
        solid.mesh.faces.push_back(face.nVertices);
        solid.smooth.push_back(face.nFlags & Geometry::FaceInVertexNormals);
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
    first.smooth.insert(first.smooth.end(), second.smooth.begin(), second.smooth.end());
    result.smooth.reserve(result.mesh.faces.size());
    for (const uint32_t nParent : result.mesh.parentFaces)
        result.smooth.push_back(first.smooth[nParent]);
    return result;
}

/// Half with half: one after the other, each would walk all that came before it.
Solid Unite(std::span<const StagePart> parts)
{
    if (parts.empty())
        return {};
    if (parts.size() == 1)
        return Place(*parts[0].pMesh, parts[0].place);
    const size_t nHalf = parts.size() / 2;
    return Combine(Unite(parts.first(nHalf)), Unite(parts.subspan(nHalf)), Mesh::Union);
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
        face.nFlags = face.nSmooth = solid.smooth[i];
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
    block.smooth.resize(beyond.faces.size());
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

GeometryObjectRef MergeStage(const StageRecipe& recipe, QString& failure)
try {
    Solid solid = Combine(Combine(Unite(recipe.teeth), Unite(recipe.recesses), Mesh::Subtract),
                          Unite(recipe.gingiva), Mesh::Union);
    if (recipe.cut && !solid.mesh.faces.empty())
        solid = Cut(std::move(solid), *recipe.cut);
    GeometryObjectRef pModel = MakeObject(solid);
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
