/*
 * Draws one implant with the fixed OpenGL pipeline, in its own frame on top of the document's
 * matrix. The case's display settings choose the parts, and each part sets its colour before it is
 * drawn. The two dashed axes come last, because the second one turns the current matrix.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/math/angles.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/markers.h"

namespace Kiru::Implants
{

namespace
{

// 0x00BBGGRR
constexpr uint32_t Orange = 0x507FFF;
// The low byte is red, so this is 0xD5 of red, 0x34 of green and 0x86 of blue.
constexpr uint32_t Magenta = 0x8634D5;
constexpr uint32_t Cyan = 0xCAC415;
constexpr uint32_t AxisGreen = 0x3DB343;
constexpr uint32_t AxisYellow = 0x33CAD0;

void SetColour(uint32_t nPacked, float alpha)
{
    Geometry::Colour colour;
    colour.SetFromRGB(nPacked);
    colour.ApplyToGL(OpenGL::GLContext::Instance(), alpha);
}

/// Ten dashes upward.
void DrawAxis(const Math::Point& start, float fLean)
{
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT);
    glDisable(GL_LIGHTING);
    glLineWidth(4.5f);
    glBegin(GL_LINES);
    // Each pair of points makes one dash: 0 to 1, 2 to 3, up to 18 to 19, with gaps of the same
    // length. The lean is the sideways step for each unit of height, so 0.5 puts the last point
    // 9.5 to the side.
    for (int i = 0; i < 20; ++i)
        OpenGL::DrawVertex(start + Math::Vector(fLean, 0, 1) * static_cast<float>(i));
    glEnd();
    glPopAttrib();
}

} // namespace

void Implant::OGLDraw(const double* pDocumentMatrix, float alpha, bool bShowAxis, bool bShowTiltAxis)
{
    // Has to leave before the matrix is pushed, or the stack would keep an extra entry.
    if (!IsVisible())
        return;
    OpenGL::GLContext* pContext = OpenGL::GLContext::Instance();
    const ImplantDisplay display = GetDisplay();
    Math::Matrix transform;
    glPushMatrix();
    glMultMatrixd(pDocumentMatrix);
    glMultMatrixd(GetTransform(transform).m.data());
    if (owner && owner->GetImplants().GetSelectedImplant() == this)
        OpenGL::DrawSelectionBox(allLayersBox);

    if (display.bBody) {
        ImplantLayer* pBody = model.GetLayer(BodyLayer);
        parameters.colour.ApplyToGL(pContext, alpha);
        (pBody->GetStoredMeshObject() ? pBody->GetStoredMeshObject() : pBody)->OGLDraw();
    }
    for (const auto& [bShown, nId, nColour] : {std::tuple(display.bAngledPart, AngledLayer, Orange),
                                               {display.bSleeveShell, ShellLayer, Magenta},
                                               {display.bSleeveOutline, OutlineLayer, Cyan}}) {
        if (!bShown)
            continue;
        SetColour(nColour, alpha);
        model.GetLayer(nId)->OGLDraw();
    }
    if (display.bSleeve) {
        SetColour(Orange, alpha);
        for (const Math::Matrix& place : model.GetSleeve().GetSleeveMatrices()) {
            glPushMatrix();
            glMultMatrixd(place.m.data());
            model.GetSleeve().OGLDraw();
            glPopMatrix();
        }
    }
    if (ImplantLayer& extra = *model.GetLayer(ExtraMeshLayer);
        display.bExtraMesh && extra.GetStoredMeshObject()) {
        glPushMatrix();
        // The later rotation acts on the mesh first: it turns about its own y axis, which this one
        // then lays along the implant's axis, pointing down.
        glRotated(-90, 1, 0, 0);
        glRotated(extra.dRotation, 0, 1, 0);
        parameters.colour.ApplyToGL(pContext, alpha / 2);
        extra.GetStoredMeshObject()->OGLDraw();
        glPopMatrix();
    } else if (display.bExtraMesh) {
        extra.OGLDraw();
    }

    const Math::Point top(bodyBox.GetCenter().x, bodyBox.GetCenter().y, bodyBox.ptMax.z);
    const bool bAxis = bShowAxis && display.bBody;
    if (bAxis) {
        SetColour(AxisGreen, alpha);
        DrawAxis(top, 0);
    }
    const ImplantLayer& angled = *model.GetLayer(AngledLayer);
    // The tangent gives the sideways step for each unit of height: 45 degrees lean by 1.
    const auto fLean = static_cast<float>(std::tan(Math::ToRadians(angled.dTiltAngle)));
    // Without a tilt the second axis would repeat the direction of the first, so it is then drawn
    // only if the first isn't. The check for sections has to stay ahead of the use of
    // vecLengths[0].
    if (bShowTiltAxis && display.bAngledPart && angled.nSections > 0 &&
        (!bAxis || std::abs(fLean) > 0.0001f)) {
        SetColour(AxisYellow, alpha);
        glRotated(angled.dRotation, 0, 0, 1);
        // Starts below the top by the first section and the top depth: a top at z = 2, a length of
        // 3 and a depth of 1 give z = -2.
        DrawAxis(top - Math::Vector(0, 0, static_cast<float>(angled.vecLengths[0] + angled.dTopDepth)),
                 fLean);
    }
    glPopMatrix();
}

} // namespace Kiru::Implants
