/*
 * Turns two sets of triangles, seen along z, into square maps: the lowest height of the upper set
 * and the greatest of the lower set at each pixel. FindHeightMaps draws them with OpenGL when a
 * context of at least 3.3 is current and drawing isn't slow, else it computes them on the cores.
 * Both ways share the scale, the pixel grid and the values for empty pixels. After an OpenGL error
 * the maps are computed anyway, so false comes back only when the shader program can't be made.
 */
#include "kiru/mesh/heightmaps.h"

#include "kiru/opengl/glcontext.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/trace.h"

#include <GL/gl.h>
#include <GL/glext.h>
#include <QOpenGLContext>

#include <algorithm>
#include <atomic>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

// The height goes on unscaled beside the position, so the map holds the z of the input while the
// scaled z serves the depth test.
constexpr char VertexShader[] = R"(#version 330

uniform mat4 uni_Matrix;

layout (location = 0) in vec4 in_VertexCoord;

out float pass_Depth;

void main()
{
    gl_Position = uni_Matrix * in_VertexCoord;
    pass_Depth = in_VertexCoord.z;
})";

constexpr char FragmentShader[] = R"(#version 330

in float pass_Depth;

out float out_Depth;

void main()
{
    out_Depth = pass_Depth;
})";

/// 0, with the reason in the debug output, when it doesn't compile.
GLuint CompileShader(GLenum type, const char* source)
{
    OpenGL::GLContext* gl = OpenGL::GLContext::Instance();
    const GLuint shader = gl->CreateShader(type);
    gl->ShaderSource(shader, 1, &source, nullptr);
    gl->CompileShader(shader);
    int status = 0;
    gl->GetShaderiv(shader, GL_COMPILE_STATUS, &status);
    if (status == 1)
        return shader;
    int length = 0;
    gl->GetShaderiv(shader, GL_INFO_LOG_LENGTH, &length);
    std::string log(length + 1, '\0');
    gl->GetShaderInfoLog(shader, length, nullptr, log.data());
    qCDebug(Utils::Trace, type == GL_VERTEX_SHADER ? "Vertex shader compilation error:"
                                                   : "Fragment shader compilation error:");
    qCDebug(Utils::Trace, "%s", log.c_str());
    gl->DeleteShader(shader);
    return 0;
}

/// 0 when a shader doesn't compile.
GLuint CreateProgram()
{
    OpenGL::GLContext* gl = OpenGL::GLContext::Instance();
    const GLuint vertexShader = CompileShader(GL_VERTEX_SHADER, VertexShader);
    if (!vertexShader)
        return 0;
    const GLuint fragmentShader = CompileShader(GL_FRAGMENT_SHADER, FragmentShader);
    if (!fragmentShader) {
        gl->DeleteShader(vertexShader);
        return 0;
    }
    const GLuint program = gl->CreateProgram();
    for (GLuint shader : {vertexShader, fragmentShader})
        gl->AttachShader(program, shader);
    gl->LinkProgram(program);
    for (GLuint shader : {vertexShader, fragmentShader}) {
        gl->DetachShader(program, shader);
        gl->DeleteShader(shader);
    }
    return program;
}

GLuint CreateTarget(int size, GLint internalFormat, GLenum format, GLenum type)
{
    GLuint texture = 0;
    glGenTextures(1, &texture);
    glBindTexture(GL_TEXTURE_2D, texture);
    glTexImage2D(GL_TEXTURE_2D, 0, internalFormat, size, size, 0, format, type, nullptr);
    // The default filter expects mipmaps; without this the texture, which has one level, would be
    // incomplete.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_NEAREST);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    return texture;
}

/// Draws into the bound frame buffer and reads back what is nearest by the depth function.
void DrawHeightMap(const std::vector<Point>& corners, int size, GLenum depthFunction, GLuint heights,
                   std::vector<float>& map)
{
    OpenGL::GLContext* gl = OpenGL::GLContext::Instance();
    const bool isLowest = depthFunction == GL_LESS;
    // Pixels that no triangle covers keep this value; the map takes just the red part of it.
    const float height[4] = {isLowest ? HeightMaps::Nothing : -HeightMaps::Nothing, 0, 0, 0};
    // The depth starts at the far end for its function, 1 for GL_LESS and 0 for GL_GREATER, so
    // that what is drawn can win.
    const float depth = isLowest ? 1.0f : 0.0f;
    glDepthFunc(depthFunction);
    gl->ClearBufferfv(GL_COLOR, 0, height);
    gl->ClearBufferfv(GL_DEPTH, 0, &depth);
    gl->BufferData(GL_ARRAY_BUFFER, static_cast<std::ptrdiff_t>(corners.size() * sizeof(Point)),
                   corners.data(), GL_STATIC_DRAW);
    glEnableClientState(GL_VERTEX_ARRAY);
    glVertexPointer(3, GL_FLOAT, sizeof(Point), nullptr);
    glDrawArrays(GL_TRIANGLES, 0, static_cast<GLsizei>(corners.size()));
    glFinish();
    map.resize(static_cast<size_t>(size) * size);
    // CreateTarget left the depth texture bound, and glGetTexImage reads whichever is bound.
    glBindTexture(GL_TEXTURE_2D, heights);
    glGetTexImage(GL_TEXTURE_2D, 0, GL_RED, GL_FLOAT, map.data());
}

template <typename IsNearer>
void ComputeHeightMap(const std::vector<Point>& corners, int size, const Vector& scale, float nothing,
                      std::vector<float>& map, const IsNearer& isNearer)
{
    map.assign(static_cast<size_t>(size) * size, nothing);
    // Maps -1 to 1 onto 0 to size, as the viewport does, and keeps z: with size 100 a scaled x of
    // 0.5 lands at 75.
    const auto toPixels = [size, &scale](const Point& p) {
        return Math::PointD((p.x * scale.x + 1) * size / 2, (p.y * scale.y + 1) * size / 2, p.z);
    };
    // The block size is a multiple of three, so that no block splits a triangle.
    Utils::ForBlocks(corners.size(), 3 * 4096, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; i += 3) {
            const Math::PointD a = toPixels(corners[i]);
            const Math::PointD b = toPixels(corners[i + 1]);
            const Math::PointD c = toPixels(corners[i + 2]);
            const Math::VectorD normal = (b - a).Cross(c - a);
            // An upright triangle covers no area seen along z, and the height below divides by
            // normal.z.
            if (!(std::abs(normal.z) > 0))
                continue;
            // A pixel is covered when its middle is.
            const int left = std::max(0, static_cast<int>(std::ceil(std::min({a.x, b.x, c.x}) - 0.5)));
            // A triangle from 2.3 to 5.7 gets the columns ceil(1.8) = 2 to floor(5.2) = 5, with
            // middles from 2.5 to 5.5.
            const int right =
                std::min(size - 1, static_cast<int>(std::floor(std::max({a.x, b.x, c.x}) - 0.5)));
            const int bottom = std::max(0, static_cast<int>(std::ceil(std::min({a.y, b.y, c.y}) - 0.5)));
            const int top = std::min(size - 1, static_cast<int>(std::floor(std::max({a.y, b.y, c.y}) - 0.5)));
            for (int row = bottom; row <= top; ++row) {
                for (int column = left; column <= right; ++column) {
                    const double x = column + 0.5;
                    const double y = row + 0.5;
                    // The factor normal.z makes the inside positive for both windings. Zero, a
                    // middle right on an edge, counts as covered.
                    const auto side = [&](const Math::PointD& p, const Math::PointD& q) {
                        return ((q.x - p.x) * (y - p.y) - (q.y - p.y) * (x - p.x)) * normal.z;
                    };
                    if (side(a, b) < 0 || side(b, c) < 0 || side(c, a) < 0)
                        continue;
                    // Solves the equation of the plane for z: with the normal (-1, 0, 1), a.z of 5
                    // and x two pixels beyond a.x, the height is 7.
                    const auto z =
                        static_cast<float>(a.z - (normal.x * (x - a.x) + normal.y * (y - a.y)) / normal.z);
                    // Triangles in different blocks may cover the same pixel at once. No other
                    // data hangs on a height, so relaxed order is enough.
                    std::atomic_ref height(map[static_cast<size_t>(row) * size + column]);
                    float old = height.load(std::memory_order_relaxed);
                    // A failed exchange loads the newer height into old, which is then compared
                    // again: looking for the lowest, 3 against 5 tries to write, but if another
                    // thread has put 2 there first, the loop ends and 2 stays.
                    while (isNearer(z, old) &&
                           !height.compare_exchange_weak(old, z, std::memory_order_relaxed)) {
                    }
                }
            }
        }
    });
}

/// A driver without a card shares the pixels out among the cores but sets all triangles up on one, so with
/// many small ones it is several times slower than ComputeHeightMaps.
bool IsDrawingSlow(const HeightMapInput& input)
{
    constexpr size_t ManyCorners = size_t{3} * 100'000;
    return input.vecUpper.size() + input.vecLower.size() > ManyCorners &&
           OpenGL::GLContext::Instance()->GetRenderer().starts_with("llvmpipe");
}

} // namespace

bool FindHeightMaps(const HeightMapInput& input, HeightMaps& maps)
{
    if (CanDrawHeightMaps() && !IsDrawingSlow(input))
        return DrawHeightMaps(input, maps);
    ComputeHeightMaps(input, maps);
    return true;
}

bool CanDrawHeightMaps()
{
    if (!QOpenGLContext::currentContext())
        return false;
    int major = 0;
    int minor = 0;
    OpenGL::GLContext::Instance()->GetVersion(major, minor);
    // Pairs compare the major number first: 4.0 passes, 3.2 doesn't. The shaders are written for
    // 3.3.
    return std::pair(major, minor) >= std::pair(3, 3);
}

bool DrawHeightMaps(const HeightMapInput& input, HeightMaps& maps)
{
    OpenGL::GLContext* gl = OpenGL::GLContext::Instance();
    const GLuint program = CreateProgram();
    if (!program)
        return false;
    const int matrixLocation = gl->GetUniformLocation(program, "uni_Matrix");
    // A failed link shows here, as CreateProgram doesn't ask for its status.
    if (matrixLocation < 0) {
        qCDebug(Utils::Trace, "Shader program link error");
        gl->DeleteProgram(program);
        return false;
    }
    while (glGetError() != GL_NO_ERROR) {
        // Left by others.
    }

    // The pushed attributes don't cover the program and the frame buffer; both are set to 0 at the
    // end, so a caller that uses others has to bind them again.
    glPushAttrib(GL_ALL_ATTRIB_BITS);
    glPushClientAttrib(GL_CLIENT_ALL_ATTRIB_BITS);
    gl->UseProgram(program);
    // Scales without a shift, so the input has to lie around the origin: what falls outside -1 to
    // 1 after scaling isn't drawn.
    const float matrix[16] = {
        input.vScale.x, 0, 0, 0, 0, input.vScale.y, 0, 0, 0, 0, input.vScale.z, 0, 0, 0, 0, 1};
    gl->UniformMatrix4fv(matrixLocation, 1, false, matrix);
    const GLuint heights = CreateTarget(input.nSize, GL_R32F, GL_RED, GL_FLOAT);
    // Just 16 bits decide which height is nearer, though the height itself is kept as a full
    // float; of two within one step the first drawn stays.
    const GLuint depths = CreateTarget(input.nSize, GL_DEPTH_COMPONENT16, GL_DEPTH_COMPONENT, GL_SHORT);
    GLuint framebuffer = 0;
    gl->GenFramebuffers(1, &framebuffer);
    gl->BindFramebuffer(GL_FRAMEBUFFER, framebuffer);
    gl->FramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, heights, 0);
    gl->FramebufferTexture2D(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_TEXTURE_2D, depths, 0);
    glViewport(0, 0, input.nSize, input.nSize);
    GLuint buffer = 0;
    gl->GenBuffers(1, &buffer);
    gl->BindBuffer(GL_ARRAY_BUFFER, buffer);
    // What the caller left enabled could drop or blend pixels; without culling, both windings are
    // drawn.
    for (GLenum feature :
         {GL_CULL_FACE, GL_BLEND, GL_TEXTURE_2D, GL_SCISSOR_TEST, GL_ALPHA_TEST, GL_STENCIL_TEST})
        glDisable(feature);
    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    glPolygonMode(GL_FRONT_AND_BACK, GL_FILL);

    DrawHeightMap(input.vecUpper, input.nSize, GL_LESS, heights, maps.vecUpper);
    // Reuses both textures, which works because the first map has been read back and each call
    // clears them.
    DrawHeightMap(input.vecLower, input.nSize, GL_GREATER, heights, maps.vecLower);

    bool failed = false;
    while (const GLenum error = glGetError()) {
        qCDebug(Utils::Trace) << "OpenGL error:" << error;
        failed = true;
    }
    gl->UseProgram(0);
    gl->BindFramebuffer(GL_FRAMEBUFFER, 0);
    gl->BindBuffer(GL_ARRAY_BUFFER, 0);
    glPopClientAttrib();
    glPopAttrib();
    glDeleteTextures(1, &heights);
    glDeleteTextures(1, &depths);
    gl->DeleteFramebuffers(1, &framebuffer);
    gl->DeleteBuffers(1, &buffer);
    gl->DeleteProgram(program);
    // A card that gave up half-way, for want of memory for one, must not make up distances.
    if (failed)
        ComputeHeightMaps(input, maps);
    return true;
}

void ComputeHeightMaps(const HeightMapInput& input, HeightMaps& maps)
{
    // The start values are those that DrawHeightMap clears with, so empty pixels look the same
    // whichever way made the map.
    ComputeHeightMap(input.vecUpper, input.nSize, input.vScale, HeightMaps::Nothing, maps.vecUpper,
                     std::less<float>());
    ComputeHeightMap(input.vecLower, input.nSize, input.vScale, -HeightMaps::Nothing, maps.vecLower,
                     std::greater<float>());
}

} // namespace Kiru::Mesh
