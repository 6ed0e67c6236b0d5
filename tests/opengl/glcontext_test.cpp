/*
 * Exercises the OpenGL calls that GLContext wraps and the state it keeps: buffer names held for
 * reuse, colour factors and known widgets. GLCanvas supplies the current OpenGL context, so it has
 * to exist before InitExtensions or ReloadExtensions loads the entry points. Released names wait
 * in a queue, from which single requests are served in the order of release.
 */
#include "kiru/math/colour.h"
#include "kiru/opengl/glcontext.h"
#include "tests/support/glcanvas.h"

#include <QOpenGLContext>
#include <QOpenGLFunctions>
#include <gtest/gtest.h>

#include <memory>

using Kiru::OpenGL::GLContext;

namespace
{

std::array<float, 4> GetColor()
{
    std::array<float, 4> rgba{};
    glGetFloatv(GL_CURRENT_COLOR, rgba.data());
    return rgba;
}

} // namespace

TEST(GLContext, ReleasedBuffersComeBackInOrder)
{
    GLCanvas canvas;
    GLContext context;
    context.InitExtensions();
    ASSERT_TRUE(context.IsVBOSupported());

    // These names were not generated here, so their return points to the queue.
    const uint32_t released[] = {7, 9};
    context.DeleteBuffers(1, &released[0]);
    context.DeleteBuffers(1, &released[1]);
    uint32_t pair[2] = {};
    // A request for two is not served from the queue, and giving the pair back must not put it
    // ahead of 7 and 9.
    context.GenBuffers(2, pair);
    EXPECT_NE(pair[0], 7u);
    context.DeleteBuffers(2, pair);
    for (const uint32_t expected : released) {
        uint32_t buffer = 0;
        context.GenBuffers(1, &buffer);
        EXPECT_EQ(buffer, expected);
    }
}

TEST(GLContext, BuffersThatWaitForReuseHoldNoMemory)
{
    GLCanvas canvas;
    GLContext context;
    context.InitExtensions();
    QOpenGLFunctions* pGL = QOpenGLContext::currentContext()->functions();
    uint32_t buffers[3] = {};
    context.GenBuffers(3, buffers);
    for (const uint32_t buffer : buffers) {
        context.BindBuffer(GL_ARRAY_BUFFER, buffer);
        context.BufferData(GL_ARRAY_BUFFER, 4096, nullptr, GL_DYNAMIC_DRAW);
    }
    context.DeleteBuffers(1, &buffers[0]);
    context.DeleteBuffers(1, &buffers[1]);
    // This takes buffers[0] out of the queue and leaves buffers[1] waiting, which must have lost
    // its 4096 bytes while the unreleased buffers[2] keeps them.
    uint32_t next = 0;
    context.GenBuffers(1, &next);
    for (const auto& [buffer, nExpected] : {std::pair(buffers[1], 0), std::pair(buffers[2], 4096)}) {
        // Starting from -1, a query that writes nothing cannot pass for an empty buffer.
        GLint nSize = -1;
        context.BindBuffer(GL_ARRAY_BUFFER, buffer);
        pGL->glGetBufferParameteriv(GL_ARRAY_BUFFER, GL_BUFFER_SIZE, &nSize);
        EXPECT_EQ(nSize, nExpected);
    }
}

TEST(GLContext, WithoutEntryPointsNothingHappens)
{
    GLContext context;
    EXPECT_FALSE(context.IsVBOSupported());
    EXPECT_FALSE(context.IsTexture3DSupported());
    EXPECT_FALSE(context.IsMultitextureSupported());
    EXPECT_EQ(context.CreateProgram(), 0u);

    uint32_t buffer = 7;
    // With no entry points loaded the release cannot reach OpenGL, so 7 must not join the queue
    // either.
    context.DeleteBuffers(1, &buffer);
    GLCanvas canvas;
    context.InitExtensions();
    context.GenBuffers(1, &buffer);
    EXPECT_NE(buffer, 7u) << "a buffer that could not be released was kept";
}

TEST(GLContext, DrawsThroughAShaderIntoAFramebuffer)
{
    GLCanvas canvas;
    GLContext* context = GLContext::Instance();
    // The shared instance outlives the canvas of a single test, so its entry points are fetched
    // again for this context.
    context->ReloadExtensions();

    const char* source = "uniform mat4 tint; void main() { gl_FragColor = tint * vec4(1.0, 0.0, 0.0, 1.0); }";
    const uint32_t shader = context->CreateShader(0x8B30); // GL_FRAGMENT_SHADER
    context->ShaderSource(shader, 1, &source, nullptr);
    context->CompileShader(shader);
    const uint32_t program = context->CreateProgram();
    context->AttachShader(program, shader);
    context->LinkProgram(program);
    context->UseProgram(program);
    // The matrix is stored column by column: the first column sends red to green, and the last
    // entry keeps alpha at 1.
    const float redToGreen[16] = {0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1};
    // Uniforms are set in the program in use, so UseProgram has to come first.
    context->UniformMatrix4fv(context->GetUniformLocation(program, "tint"), 1, false, redToGreen);

    GLuint texture = 0;
    glGenTextures(1, &texture);
    glBindTexture(GL_TEXTURE_2D, texture);
    // The default filter wants mipmaps, and with its single level the texture would count as
    // incomplete.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, canvas.width(), canvas.height(), 0, GL_RGBA, GL_UNSIGNED_BYTE,
                 nullptr);
    uint32_t framebuffer = 0;
    context->GenFramebuffers(1, &framebuffer);
    context->BindFramebuffer(0x8D40, framebuffer);                            // GL_FRAMEBUFFER
    context->FramebufferTexture2D(0x8D40, 0x8CE0, GL_TEXTURE_2D, texture, 0); // GL_COLOR_ATTACHMENT0
    const float blue[4] = {0, 0, 1, 1};
    context->ClearBufferfv(0x1800, 0, blue); // GL_COLOR
    // With identity matrices this covers the left half of the view, and the right half keeps the
    // blue.
    glRectf(-1, -1, 0, 1);

    EXPECT_EQ(canvas.GetPixel(25, 50), QColor(Qt::green));
    EXPECT_EQ(canvas.GetPixel(75, 50), QColor(Qt::blue));

    context->BindFramebuffer(0x8D40, 0);
    context->DeleteFramebuffers(1, &framebuffer);
    context->UseProgram(0);
    context->DetachShader(program, shader);
    context->DeleteShader(shader);
    context->DeleteProgram(program);
    // OpenGL holds an error until it is asked for, so this covers the calls above as well.
    EXPECT_EQ(glGetError(), GLenum(GL_NO_ERROR));
}

TEST(GLContext, ColoursPassTheFactorsOfStereo)
{
    GLCanvas canvas;
    GLContext context;
    // Alpha has no factor: 0.5 * (0.8, 0.5, 0.25) gives 0.4, 0.25 and 0.125, and alpha stays at
    // 0.5.
    context.SetColorFactors(0.8f, 0.5f, 0.25f);
    context.SetColor(0.5f, 0.5f, 0.5f, 0.5f);
    EXPECT_EQ(GetColor(), (std::array{0.4f, 0.25f, 0.125f, 0.5f}));
    const Kiru::Geometry::Colour white(1, 1, 1, 1);
    white.ApplyToGL(&context, 0.5f);
    EXPECT_EQ(GetColor(), (std::array{0.8f, 0.5f, 0.25f, 0.5f}));
    white.ApplyToGLDirect(0.5f);
    EXPECT_EQ(GetColor(), (std::array{1.0f, 1.0f, 1.0f, 0.5f}));
}

TEST(GLContext, ForgetsWidgetsThatAreGone)
{
    GLContext context;
    auto first = std::make_unique<QGLWidget>();
    QGLWidget second;
    context.RegisterWidget(first.get());
    context.RegisterWidget(&second);
    EXPECT_EQ(context.GetCurrentWidget(), first.get());

    // No other widget takes the place of the lost one until SetCurrentWidget names it, yet the
    // remaining widget still follows SetUpdatesEnabled.
    first.reset();
    EXPECT_EQ(context.GetCurrentWidget(), nullptr);
    context.MakeCurrent();
    context.SetUpdatesEnabled(false);
    EXPECT_FALSE(context.IsUpdatesEnabled());
    EXPECT_FALSE(second.updatesEnabled());
    context.SetUpdatesEnabled(true);
    EXPECT_TRUE(second.updatesEnabled());

    context.SetCurrentWidget(&second);
    EXPECT_EQ(context.GetCurrentWidget(), &second);
}
