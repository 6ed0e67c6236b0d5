/*
 * Draws a picture in a place given by its own matrix, and moves it in a way that can be undone.
 * Before a recorded move, Translate hands the old matrix to a history command, which later
 * exchanges it with the current one.
 */
#include "kiru/geometry/bigimagewithmatrix.h"

#include "kiru/geometry/geometryobject.h"
#include "kiru/history/historyset.h"
#include "kiru/opengl/glcontext.h"

#include <GL/gl.h>

#include <utility>

namespace Kiru::OpenGL
{

namespace
{

/// The place of a picture before it was moved.
class HistoryCommandBigImageWithMatrix : public History::HistoryCommand
{
public:
    HistoryCommandBigImageWithMatrix(BigImageWithMatrix* pPicture,
                                     Geometry::GeometryObjectObserver* pObserver)
        : HistoryCommand(nullptr), pPicture_(pPicture), matrix_(pPicture->matrix), pObserver_(pObserver)
    {
    }

    // Swapping keeps the replaced matrix, so the same command serves to undo and to redo.
    void Apply() override { std::swap(pPicture_->matrix, matrix_); }
    void EndUpdate() override
    {
        if (pObserver_)
            pObserver_->ObjectTransformChanged();
    }

private:
    // Neither pointer is owned: the picture has to outlive the command, and so does an observer if
    // there is one.
    BigImageWithMatrix* pPicture_;
    Math::Matrix matrix_;
    Geometry::GeometryObjectObserver* pObserver_;
};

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
    // Has to come before the matrix changes, as the command copies it when it is made.
    if (bRecord) {
        History::CommandsSet scope(true);
        scope.Add(std::make_unique<HistoryCommandBigImageWithMatrix>(this, pObserver));
    }
    Math::Matrix moved;
    moved.Translate(x, y, z);
    moved.Multiply(matrix);
    matrix = moved;
}

} // namespace Kiru::OpenGL
