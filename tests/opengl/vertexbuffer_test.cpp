/*
 * Follows a VertexBuffer through allocation, filling, drawing from client memory, upload and
 * drawing again, and reads a pixel after each drawing. Red is the current colour, so red means
 * corners without a colour array, green means that the array was used, and black that nothing was
 * drawn. Upload gives up the client arrays, so they are filled before it, and a new Allocate
 * brings them back.
 */
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/vertexbuffer.h"
#include "tests/support/glcanvas.h"

#include <gtest/gtest.h>

#include <algorithm>

using Kiru::OpenGL::VertexBuffer;

namespace
{

/// Fills the buffer with this many equal triangles that cover the left half of the view in green.
void FillWithGreen(VertexBuffer& buffer, uint32_t triangles)
{
    // A triangle takes nine floats for its corners, and each corner four for its colour, hence the
    // steps of 9 * i and 4 * i.
    const float corners[9] = {-1, -3, 0, 0, 0, 0, -1, 3, 0};
    const float green[4] = {0, 1, 0, 1};
    for (uint32_t i = 0; i < triangles; ++i)
        std::copy_n(corners, 9, buffer.GetArray(VertexBuffer::Vertices) + 9 * i);
    for (uint32_t i = 0; i < 3 * triangles; ++i)
        std::copy_n(green, 4, buffer.GetArray(VertexBuffer::Colors) + 4 * i);
    buffer.SetTriangleCount(triangles);
}

QColor Draw(GLCanvas& canvas, VertexBuffer& buffer, uint32_t flags)
{
    glClear(GL_COLOR_BUFFER_BIT);
    glColor3f(1, 0, 0);
    buffer.OGLRender(flags);
    // An array left enabled would be read by later drawing that knows nothing of it.
    EXPECT_FALSE(glIsEnabled(GL_VERTEX_ARRAY));
    EXPECT_FALSE(glIsEnabled(GL_COLOR_ARRAY));
    EXPECT_EQ(glGetError(), GLenum(GL_NO_ERROR));
    return canvas.GetPixel(10, 50);
}

} // namespace

TEST(VertexBuffer, DrawsFromClientMemoryAndFromBuffers)
{
    GLCanvas canvas;
    VertexBuffer buffer;
    // The second round reuses the buffer for a larger mesh.
    for (const uint32_t triangles : {1, 5000}) {
        ASSERT_TRUE(buffer.Allocate(VertexBuffer::Vertices | VertexBuffer::Colors, triangles));
        EXPECT_EQ(buffer.GetArray(VertexBuffer::Normals), nullptr);
        // Allocating alone makes nothing drawable, and in the second round this shows that the
        // uploaded mesh is gone.
        EXPECT_EQ(Draw(canvas, buffer, 7), QColor(Qt::black)) << "nothing is filled in yet";
        FillWithGreen(buffer, triangles);
        EXPECT_EQ(Draw(canvas, buffer, 7), QColor(Qt::green));

        buffer.Upload();
        EXPECT_EQ(buffer.GetArray(VertexBuffer::Vertices), nullptr);
        EXPECT_EQ(Draw(canvas, buffer, 7), QColor(Qt::green));
        EXPECT_EQ(Draw(canvas, buffer, VertexBuffer::Vertices), QColor(Qt::red));
    }
    ASSERT_TRUE(buffer.Allocate(7, 0));
    EXPECT_EQ(Draw(canvas, buffer, 7), QColor(Qt::black));
}

TEST(VertexBuffer, NeverDrawsMoreThanThereIs)
{
    GLCanvas canvas;
    VertexBuffer buffer;
    ASSERT_TRUE(buffer.Allocate(VertexBuffer::Vertices | VertexBuffer::Colors, 2));
    FillWithGreen(buffer, 2);
    // The count is held to the two triangles allocated; otherwise drawing would read past the
    // arrays.
    buffer.SetTriangleCount(1000);
    EXPECT_EQ(buffer.GetTriangleCount(), 2u);
    // Nothing was uploaded, so without the client arrays there is no data left to draw.
    buffer.FreeClientArrays();
    EXPECT_EQ(Draw(canvas, buffer, 7), QColor(Qt::black));
}

TEST(VertexBuffer, ItsBuffersAreUsedAgain)
{
    GLCanvas canvas;
    auto* context = Kiru::OpenGL::GLContext::Instance();
    const uint32_t released[] = {1001, 1002};
    for (const uint32_t buffer : released)
        context->DeleteBuffers(1, &buffer);
    {
        // The block ends the buffer's life while the canvas still exists, so that the names it
        // took for vertices and colours are back in the queue for the loop below.
        VertexBuffer buffer;
        ASSERT_TRUE(buffer.Allocate(VertexBuffer::Vertices | VertexBuffer::Colors, 1));
        FillWithGreen(buffer, 1);
        buffer.Upload();
    }
    for (const uint32_t expected : released) {
        uint32_t buffer = 0;
        context->GenBuffers(1, &buffer);
        EXPECT_EQ(buffer, expected);
    }
}

TEST(VertexBuffer, TrianglesCanShareTheirCorners)
{
    GLCanvas canvas;
    VertexBuffer buffer;
    // A square of two triangles that covers the left half of the view.
    const float corners[] = {-1, -1, 0, 0, -1, 0, 0, 1, 0, -1, 1, 0};
    const uint32_t indices[] = {0, 1, 2, 0, 2, 3};
    // Four corners and two triangles take six indices, as corners 0 and 2 serve both.
    ASSERT_TRUE(buffer.AllocateIndexed(VertexBuffer::Vertices, 4, 2));
    std::copy(std::begin(corners), std::end(corners), buffer.GetArray(VertexBuffer::Vertices));
    std::copy(std::begin(indices), std::end(indices), buffer.GetIndices());
    buffer.SetTriangleCount(2);
    EXPECT_EQ(Draw(canvas, buffer, 7), QColor(Qt::red));
    EXPECT_EQ(canvas.GetPixel(40, 5), QColor(Qt::red)) << "the second triangle";
    buffer.Upload();
    EXPECT_EQ(buffer.GetIndices(), nullptr);
    EXPECT_EQ(Draw(canvas, buffer, 7), QColor(Qt::red));

    // Afterwards each triangle has its own corners again.
    ASSERT_TRUE(buffer.Allocate(VertexBuffer::Vertices | VertexBuffer::Colors, 1));
    FillWithGreen(buffer, 1);
    buffer.Upload();
    EXPECT_EQ(Draw(canvas, buffer, 7), QColor(Qt::green));
}
