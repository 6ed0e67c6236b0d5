/*
 * Sets up the front view in fixed-function OpenGL, draws coloured solids at known places and reads
 * pixels to see which side is left, up and near. The order matters: the light is placed while the
 * modelview matrix is the identity, then the view is loaded, then the solids are drawn. Each solid
 * has a vertex buffer that lives just as long as its Draw call.
 */
#include "kiru/math/matrix.h"
#include "kiru/opengl/vertexbuffer.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/support/glcanvas.h"

#include <gtest/gtest.h>

using namespace Kiru;

namespace
{

/// With the normals of the mesh code: by the right hand, so into the solid.
void Draw(const Fixtures::Surface& surface)
{
    OpenGL::VertexBuffer buffer;
    ASSERT_TRUE(buffer.Allocate(OpenGL::VertexBuffer::Vertices | OpenGL::VertexBuffer::Normals,
                                static_cast<uint32_t>(surface.faces.size())));
    // The casts need Math::Point to be three packed floats, since the arrays are plain floats.
    auto* vertices = reinterpret_cast<Math::Point*>(buffer.GetArray(OpenGL::VertexBuffer::Vertices));
    auto* normals = reinterpret_cast<Math::Point*>(buffer.GetArray(OpenGL::VertexBuffer::Normals));
    for (const auto& [a, b, c] : surface.faces) {
        const Math::Point corners[] = {surface.points[a], surface.points[b], surface.points[c]};
        Math::Vector normal = (corners[1] - corners[0]).Cross(corners[2] - corners[0]);
        normal.Normalize();
        vertices = std::copy_n(corners, 3, vertices);
        normals = std::fill_n(normals, 3, normal);
    }
    buffer.SetTriangleCount(static_cast<uint32_t>(surface.faces.size()));
    buffer.OGLRender(3);
}

} // namespace

/// What every view and every solid rests on: the front view is Rx(-90) Rz(180), and the mirror between the
/// model and the patient is undone in the projection.
TEST(FrontView, ShowsThePatientAsOneMeetsHim)
{
    GLCanvas canvas(100, 100);
    glMatrixMode(GL_PROJECTION);
    glLoadIdentity();
    glOrtho(-50, 50, -50, 50, -100, 100);
    glScalef(1, 1, -1);
    glMatrixMode(GL_MODELVIEW);
    Math::Matrix front;
    front.RotateX(-90);
    front.RotateZ(180);
    glLoadIdentity();
    // OpenGL transforms a light's position by the modelview matrix of the moment, so this one
    // stays in eye space. It points away from the viewer, as do the inward normals of the faces he
    // sees, and so those faces are lit.
    const float away[4] = {0, 0, 1, 0};
    glLightfv(GL_LIGHT0, GL_POSITION, away);
    glLoadMatrixd(front.m.data());
    for (const GLenum state : {GL_DEPTH_TEST, GL_CULL_FACE, GL_LIGHTING, GL_LIGHT0, GL_COLOR_MATERIAL})
        glEnable(state);
    glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);

    glColor3f(1, 0, 0);
    Draw(Fixtures::Sphere({20, 0, 0}, 5, 1000));
    glColor3f(0, 0, 1);
    Draw(Fixtures::Sphere({0, 0, 30}, 5, 1000));
    glColor3f(0, 1, 0);
    Draw(Fixtures::Box({-5, -30, -5}, {5, -20, 5}));
    // The white box lies behind the green one but is drawn after it, so it is the depth test that
    // must hide it.
    glColor3f(1, 1, 1);
    Draw(Fixtures::Box({-10, 20, -5}, {10, 30, 5}));

    // x = 20 lands in column 50 - 20 = 30, and z = 30 in row 50 - 30 = 20.
    EXPECT_GT(canvas.GetPixel(30, 50).red(), 200) << "the patient's right, lit from the front";
    EXPECT_GT(canvas.GetPixel(50, 20).blue(), 200) << "up";
    const QColor middle = canvas.GetPixel(50, 50);
    EXPECT_GT(middle.green(), 200);
    EXPECT_LT(middle.red(), 50) << "what lies at the back covers the incisors";
}
