/*
 * Defines two OpenGL clip planes and chooses between them for each object. SetupClipPlanes places
 * them by the wafer points or, without these, by the height of the model. PrepareObjectClipping
 * then enables one plane by type code, and returns false for codes that the wafer view leaves out.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/jawmotiontransform.h"

#include <GL/gl.h>

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

/// The plane keeps the side to which the normal points.
void DefinePlane(GLenum plane, const Math::Point& point, const Math::Vector& normal)
{
    // For point (0, 0, 5) and normal (0, 0, 1) the last term is -5, so z = 7 gives 2 and is kept,
    // while z = 3 gives -2 and is cut. OpenGL reads the equation in the coordinates of the
    // modelview matrix current at this call.
    const double equation[4] = {normal.x, normal.y, normal.z, -double(normal.Dot(point))};
    glClipPlane(plane, equation);
}

void ShowInsides()
{
    glDisable(GL_CULL_FACE);
    glEnable(GL_LIGHT1);
}

} // namespace

void Geometry::SetBaseClipping(bool bOn)
{
    if (bOn == parameters.bBaseClipping)
        return;
    // Called before the assignment, while parameters still hold the old value.
    RecordParameters(nullptr);
    parameters.bBaseClipping = bOn;
    ObjectChanged();
    ObjectAppearanceChanged();
}

void Geometry::SetupClipPlanes() const
{
    if (HasWaferPoints()) {
        const std::vector<Math::Point>& points = parameters.vWaferPoints;
        Math::Plane wafer;
        wafer.SetFromPoints(points[0], points[1], points[2]);
        const Math::Vector normal = Math::GetUnit(wafer.vNormal);
        DefinePlane(GL_CLIP_PLANE0, points[0] - normal * parameters.fLowerClipDistance, normal);
        DefinePlane(GL_CLIP_PLANE1, points[0] + normal * parameters.fUpperClipDistance, normal * -1.0f);
    } else if (parameters.bBaseClipping && !vObjects.empty()) {
        constexpr double BaseShare = 0.3;
        Math::BoundingBox box;
        GetBoundingBoxInModelSpace(box);
        // For a model from z = -10 to 30 this is 12, which puts the lower plane at z = 2 and the
        // upper one at 18, before placing.
        const auto fBase = static_cast<float>(BaseShare * (box.ptMax.z - box.ptMin.z));

        // The lower plane goes with the lower jaw.
        const GeometryObject* pLower = GetGeometryObjectOfType(Types::GetLowerJawModelType());
        if (!pLower)
            pLower = GetGeometryObjectOfType(0x10700);
        Math::Matrix place;
        if (pLower)
            pLower->GetWorldMatrix(place);
        const Math::Point bottom(0, 0, box.ptMin.z + fBase);
        // The difference of two placed points gives the turned normal, as the shift in the matrix
        // cancels out.
        DefinePlane(GL_CLIP_PLANE0, bottom * place,
                    (bottom + Math::Vector(0, 0, 1)) * place - bottom * place);
        vObjects.front()->GetWorldMatrix(place);
        DefinePlane(GL_CLIP_PLANE1, Math::Point(0, 0, box.ptMax.z - fBase) * place, {0, 0, -1});
        ShowInsides();
    } else if (parameters.nSegmentationStage == 4) {
        ShowInsides();
    }
}

bool Geometry::PrepareObjectClipping(uint32_t code) const
{
    const auto nCode = static_cast<int>(code);
    if (HasWaferPoints()) {
        if (!Types::IsJawCode(nCode) || (IsSegmentationFinished() && !Types::IsTooth(nCode)))
            return false;
        ShowInsides();
    } else if (!parameters.bBaseClipping) {
        return true;
    }
    const bool bLower = Types::IsLower(nCode);
    // The other plane must be switched off, since the state set for the previous object persists.
    glEnable(bLower ? GL_CLIP_PLANE0 : GL_CLIP_PLANE1);
    glDisable(bLower ? GL_CLIP_PLANE1 : GL_CLIP_PLANE0);
    return true;
}

} // namespace Kiru::Geometry
