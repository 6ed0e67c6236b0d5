/*
 * Gathers points and line ends in the world and draws them, along with the quads and end plates of
 * measurements, straight through OpenGL. Drawing takes the colour and width that are set at the
 * time, so a Pen has to be used before Figure::Draw, DrawQuad or DrawEndPlates; only DrawTwice
 * sets its own.
 */
#include "kiru/measurements/figure.h"

#include "kiru/measurements/pickedpoints.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"

#include <algorithm>

namespace Kiru::Measurements
{

void Pen::Use(float alpha) const
{
    colour.ApplyToGL(OpenGL::GLContext::Instance(), alpha);
    // The thin pass of DrawTwice can ask for less than OpenGL accepts: a pen of 1 comes here as 0
    // and is drawn with 1.
    glLineWidth(std::max(fThickness, 1.0f));
}

Pen GetPen(int nColour, int nThickness)
{
    const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    return {pSettings->GetColor(nColour), static_cast<float>(pSettings->GetThickness(nThickness))};
}

Pen GetMeasurementPen(bool bHighlighted)
{
    constexpr int Normal = 6;
    constexpr int Highlighted = 7;
    // Both pens take the normal thickness, so highlighting changes only the colour.
    return GetPen(bHighlighted ? Highlighted : Normal, Normal);
}

void Figure::AddLine(const Math::Point& a, const Math::Point& b)
{
    // GL_LINES takes the ends in pairs, so they must be added two at a time.
    ends_.push_back(a);
    ends_.push_back(b);
}

void Figure::AddPoint(const Math::Point& p, const std::optional<Math::Plane>& projection)
{
    AddPoint(p);
    if (!projection)
        return;
    const Math::Point foot = GetFootOnPlane(p, *projection);
    AddPoint(foot);
    AddLine(p, foot);
}

void Figure::Draw() const
{
    OpenGL::DrawShape(GL_LINES, ends_);
    glPointSize(4);
    OpenGL::DrawShape(GL_POINTS, points_);
}

void Figure::DrawTwice(const Pen& pen) const
{
    // The faint pass comes first; drawn last and without the depth test, it would tint the full
    // lines.
    glDisable(GL_DEPTH_TEST);
    Pen{pen.colour, pen.fThickness - 1}.Use(Translucent);
    Draw();
    glEnable(GL_DEPTH_TEST);
    pen.Use(1);
    Draw();
    glLineWidth(1);
}

void DrawQuad(const std::array<Math::Point, 4>& corners)
{
    // Of the two windings one is culled, so the tint is the same from either side, and what is drawn later
    // shows through.
    glPushAttrib(GL_ENABLE_BIT | GL_DEPTH_BUFFER_BIT);
    glEnable(GL_CULL_FACE);
    glDepthMask(GL_FALSE);
    glBegin(GL_TRIANGLES);
    // Triangles 0-1-2 and 2-3-0, then the same two wound the other way.
    for (const size_t i : {0, 1, 2, 2, 3, 0, 2, 1, 0, 0, 3, 2})
        OpenGL::DrawVertex(corners[i]);
    glEnd();
    glPopAttrib();
}

void DrawEndPlates(const Math::Point& a, const Math::Point& b, bool bPlateAtA, bool bPlateAtB,
                   float fHalfSize)
{
    const Math::Vector along = GetUnit(a - b);
    // The axis that lies most across the line, so that taking away its part along the line leaves
    // a vector to scale. For a line along x the products are 1, 0 and 0; y is the first of the
    // least, so u runs along y and v along z.
    const Math::Vector axis = std::ranges::min({Math::Vector(1, 0, 0), {0, 1, 0}, {0, 0, 1}}, {},
                                               [&](const Math::Vector& e) { return std::abs(along.Dot(e)); });
    const Math::Vector u = GetUnit(axis - along * along.Dot(axis)) * fHalfSize;
    const Math::Vector v = GetUnit(along.Cross(axis)) * fHalfSize;
    const auto drawPlate = [&](const Math::Point& p) {
        DrawQuad({p + u - v, p + u + v, p - u + v, p - u - v});
    };
    if (bPlateAtA)
        drawPlate(a);
    // Just off a plane that the line ends on.
    if (bPlateAtB)
        drawPlate(b + along * 0.005f);
}

} // namespace Kiru::Measurements
