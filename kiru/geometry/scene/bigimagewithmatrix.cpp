/*
 * Draws a picture through its own matrix and moves it by changing that matrix; the gizmo points at
 * the same matrix and so follows.
 */
#include "kiru/geometry/scene/bigimagewithmatrix.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/opengl/glcontext.h"

#include <GL/gl.h>

namespace Kiru::OpenGL
{

namespace
{

using HistoryCommandBigImageWithMatrix = History::StateCommand<&BigImageWithMatrix::matrix>;

} // namespace

void BigImageWithMatrix::Draw(float x, float y, float z, float angle, bool bSmooth)
{
    glDisable(GL_LIGHTING);
    gizmo.Draw(1.0f);
    glEnable(GL_LIGHTING);
    glPushMatrix();
    glMultMatrixd(matrix.m.data());
    GLContext::Instance()->SetColor(1.0f, 1.0f, 1.0f, 0.6f);
    BigImage::Draw(x, y, z, angle, bSmooth);
    glPopMatrix();
}

void BigImageWithMatrix::Translate(float x, float y, float z, bool bRecord,
                                   Geometry::GeometryObjectObserver* pObserver)
{
    if (bRecord) {
        History::CommandsSet scope(true);
        // Made before the matrix changes. The callback keeps the bare pointer, so the observer
        // must outlive the undo step.
        scope.Add(std::make_unique<HistoryCommandBigImageWithMatrix>(&scope, nullptr, this, [pObserver] {
            if (pObserver)
                pObserver->ObjectTransformChanged();
        }));
    }
    Math::Matrix moved;
    // In front of the old matrix, so the offset runs along the outer axes: 5 in x stays 5 in x
    // however the picture is turned.
    moved.Translate(x, y, z);
    moved.Multiply(matrix);
    matrix = moved;
}

} // namespace Kiru::OpenGL
