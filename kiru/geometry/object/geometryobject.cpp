/*
 * Gives a mesh object its place, visibility, undo record and checksum. The parameters hold the
 * state that edits change, and ParametersChanged remakes what depends on them. To reach the world,
 * a point of the mesh goes through the object's transform, then the document matrix, then the jaw
 * motion.
 */
#include "kiru/geometry/object/geometryobject.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historyset.h"
#include "kiru/math/md5.h"
#include "kiru/measurements/customplane.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/mesh/mesh.h"
#include "kiru/mesh/planesection.h"
#include "kiru/opengl/vertexbuffer.h"
#include "kiru/surface/packedmesh.h"

namespace Kiru::Geometry
{

GeometryObject::GeometryObject(Geometry* pDocument, bool bTube)
    : Moveable(pDocument), NamedMatricesOwner(pDocument), tube(bTube),
      vertexBuffer(std::make_unique<OpenGL::VertexBuffer>())
{
    axisA = {0, 0, -20};
    axisB = {20, 0, 0};
    axisC = {0, 20, 0};
}

// Defined here, where the mesh types are complete: the header only declares them, and the unique
// pointers need the full types to delete them.
GeometryObject::~GeometryObject() = default;

void GeometryObject::RecordState(History::HistorySet* pSet)
{
    using Command = History::Geometry::HistoryCommandGeometryObject;
    History::Record(pSet, std::make_unique<Command>(pSet, History::StateSwap, nullptr, this));
}

void GeometryObject::ParametersChanged()
{
    CreateTube();
    // The model is cut along the preview, so none may be left of points that are gone.
    contourPreview.clear();
    if (IsContourPreviewShown())
        UpdateContourPreview();
    renderDirty = true;
}

void GeometryObject::ApplyTransform(const Math::Matrix& m, History::HistorySet* pSet)
{
    RecordState(pSet);
    // Only the active pivot comes along; the other one keeps its place.
    Math::Point& pivot = parameters.pivotPoints[parameters.pivotIndex];
    pivot = pivot * m;
    Math::Matrix moved = m;
    moved.Multiply(parameters.matrix);
    parameters.matrix = moved;
    if (!pSet) {
        NotifyChanged();
        NotifyAppearanceChanged();
    }
    NotifyRedraw();
}

bool GeometryObject::IsVisible() const
{
    return parameters.visible && IsJawShown();
}

bool GeometryObject::IsGroupVisible() const
{
    // Without a document, a group or a group found for the id, nothing hides the object and the
    // answer is true.
    const GeometryGroup* pGroup =
        owner && IsInGroup() ? owner->GetGeometryGroup(owner->GetRootGroupId(this)) : nullptr;
    return !pGroup || pGroup->IsVisible();
}

Math::Matrix& GeometryObject::GetParentMatrix(Math::Matrix& out) const
{
    // The assignment belongs to the last branch alone: with an owner GetTransform fills out, else
    // it becomes a fresh matrix.
    return parameters.attachmentOwner ? parameters.attachmentOwner->GetTransform(out) : out = Math::Matrix();
}

Math::Point& GeometryObject::GetCenter(Math::Point& out) const
{
    return out = boundBox.GetCenter();
}

Math::Matrix& GeometryObject::GetWorldMatrix(Math::Matrix& out) const
{
    JawMotionTransform(owner, JawMotionTransform::All).GetObjectMatrix(out, this);
    if (owner)
        out.Multiply(owner->parameters.documentMatrix);
    Math::Matrix transform;
    out.Multiply(GetTransform(transform));
    return out;
}

void GeometryObject::AddToChecksum(Math::MD5& digest) const
{
    digest.UpdateByte(parameters.visible);
    digest.UpdateByte(parameters.useMotionMatrix);
    // Rounded to float first, so elements of 1 and 1 + 1e-12 give the same digest.
    for (double element : parameters.matrix.m)
        digest.UpdateFloat(static_cast<float>(element));
    digest.UpdateInt(parameters.groupId);
    // Order counts: the same surface with its vertices numbered differently gives another
    // checksum.
    for (const Face& face : vecFaces) {
        for (uint32_t v : face.nVertices)
            digest.UpdateInt(static_cast<int>(v));
    }
    for (const Vertex& vertex : vecVertices) {
        digest.UpdateFloat(vertex.ptPosition.x);
        digest.UpdateFloat(vertex.ptPosition.y);
        digest.UpdateFloat(vertex.ptPosition.z);
    }
}

} // namespace Kiru::Geometry
