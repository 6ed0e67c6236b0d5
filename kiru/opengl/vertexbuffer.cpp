/*
 * Keeps positions, normals, colours and texture coordinates of triangles as separate float arrays
 * and draws them with OpenGL's fixed vertex arrays. Each array lives either in client memory or,
 * after Upload, in a buffer object, and drawing takes whichever there is, client memory first. A
 * corner count other than 0 in nSharedCorners_ switches from three corners of its own for each
 * triangle to indexed drawing. Both OGLRender overloads go through RenderWithArrays, which
 * switches the arrays on, calls the draw step and restores the state.
 */
#include "kiru/opengl/vertexbuffer.h"

#include "kiru/opengl/glcontext.h"
#include "kiru/utils/log.h"

#include <GL/gl.h>
#include <GL/glext.h>

#include <algorithm>
#include <new>

namespace Kiru::OpenGL
{

namespace
{

// glGetError also clears the flag it returns, so an error logged by the first call in
// RenderWithArrays was left by earlier OpenGL calls, not by the arrays.
void LogPendingError(const char* message)
{
    if (const GLenum error = glGetError(); error != GL_NO_ERROR)
        Utils::Log("VertexBuffer::OGLRender %s %d", message, static_cast<int>(error));
}

GLenum GetClientState(VertexBuffer::ArrayFlag flag)
{
    switch (flag) {
    case VertexBuffer::Vertices:
        return GL_VERTEX_ARRAY;
    case VertexBuffer::Normals:
        return GL_NORMAL_ARRAY;
    case VertexBuffer::Colors:
        return GL_COLOR_ARRAY;
    case VertexBuffer::TexCoords:
        break;
    }
    return GL_TEXTURE_COORD_ARRAY;
}

// While a buffer is bound to GL_ARRAY_BUFFER, OpenGL takes the pointer as an offset into it, so
// null means its beginning. Normals have three components by definition, hence no count.
void SetPointer(VertexBuffer::ArrayFlag flag, int components, const float* values)
{
    switch (flag) {
    case VertexBuffer::Vertices:
        glVertexPointer(components, GL_FLOAT, 0, values);
        break;
    case VertexBuffer::Normals:
        glNormalPointer(GL_FLOAT, 0, values);
        break;
    case VertexBuffer::Colors:
        glColorPointer(components, GL_FLOAT, 0, values);
        break;
    case VertexBuffer::TexCoords:
        glTexCoordPointer(components, GL_FLOAT, 0, values);
        break;
    }
}

/// From the bound buffer, or from memory.
void DrawCorners(const uint32_t* pCorners, size_t nCorners)
{
    // Without a graphics card, the driver takes memory for every triangle that waits to be painted, and
    // keeps it: over a gigabyte for two dense jaws. So few of them wait.
    constexpr size_t MostWaiting = 300'000;
    const bool bInParts =
        nCorners > MostWaiting && GLContext::Instance()->GetRenderer().starts_with("llvmpipe");
    const size_t nPart = bInParts ? MostWaiting : nCorners;
    // On llvmpipe, 700,000 corners go out as 300,000, 300,000 and 100,000. The part size must stay
    // a multiple of 3, or a triangle would be torn between two calls.
    for (size_t nFirst = 0; nFirst < nCorners; nFirst += nPart) {
        // With an index buffer bound, pCorners is null and the sum is a plain byte offset into
        // that buffer. Otherwise it is an address in memory. Integer arithmetic serves both.
        const auto place = reinterpret_cast<uintptr_t>(pCorners) + nFirst * sizeof(uint32_t);
        glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(std::min(nPart, nCorners - nFirst)),
                       GL_UNSIGNED_INT, reinterpret_cast<const void*>(place));
        if (bInParts)
            glFinish();
    }
}

} // namespace

VertexBuffer::~VertexBuffer()
{
    for (const Array& array : arrays_) {
        if (array.nBuffer != 0)
            GLContext::Instance()->DeleteBuffers(1, &array.nBuffer);
    }
    if (nIndexBuffer_ != 0)
        GLContext::Instance()->DeleteBuffers(1, &nIndexBuffer_);
}

bool VertexBuffer::Allocate(uint32_t nFlags, uint32_t nTriangles)
{
    // Widened before the multiplication, as three times a large triangle count may not fit into 32
    // bits.
    return AllocateArrays(nFlags, size_t(nTriangles) * 3, nTriangles);
}

bool VertexBuffer::AllocateIndexed(uint32_t nFlags, uint32_t nCorners, uint32_t nTriangles)
{
    if (!AllocateArrays(nFlags, nCorners, nTriangles))
        return false;
    // Only after AllocateArrays, which sets it back to 0.
    nSharedCorners_ = nCorners;
    pIndices_.reset(new (std::nothrow) uint32_t[size_t(nTriangles) * 3]);
    return pIndices_ != nullptr;
}

// Drops the old client arrays and marks the buffers as not uploaded, so that old contents are no
// longer drawn. The buffer names stay, and Upload fills them again. With 0 triangles it makes no
// arrays and still succeeds.
bool VertexBuffer::AllocateArrays(uint32_t nFlags, size_t nCorners, uint32_t nTriangles)
{
    FreeClientArrays();
    nAllocated_ = nTriangles;
    nTriangles_ = 0;
    nSharedCorners_ = 0;
    bIndicesUploaded_ = false;
    for (Array& array : arrays_) {
        array.bUploaded = false;
        if (nTriangles == 0 || !(nFlags & array.flag))
            continue;
        array.pValues.reset(new (std::nothrow) float[nCorners * array.nComponents]);
        if (!array.pValues)
            return false;
    }
    return true;
}

// The flag must be a single enumerator: the search result is used without a check, and a
// combination of flags matches no entry.
float* VertexBuffer::GetArray(ArrayFlag flag)
{
    return std::find_if(arrays_.begin(), arrays_.end(),
                        [flag](const Array& array) { return array.flag == flag; })
        ->pValues.get();
}

void VertexBuffer::SetTriangleCount(uint32_t nTriangles)
{
    nTriangles_ = std::min(nTriangles, nAllocated_);
}

// Needs SetTriangleCount first, because the sizes follow from it: with 600 triangles set out of
// 1000 allocated, 600 * 3 corners of 3 floats make 21,600 bytes of positions. Shared corners are
// copied in full, whatever the count. Afterwards the client arrays are gone and GetArray returns
// null. Without buffer objects all stays in client memory and is drawn from there.
void VertexBuffer::Upload()
{
    GLContext* context = GLContext::Instance();
    if (!context->IsVBOSupported())
        return;
    for (Array& array : arrays_) {
        if (!array.pValues)
            continue;
        if (array.nBuffer == 0)
            context->GenBuffers(1, &array.nBuffer);
        context->BindBuffer(GL_ARRAY_BUFFER, array.nBuffer);
        const size_t corners = nSharedCorners_ != 0 ? nSharedCorners_ : size_t(nTriangles_) * 3;
        context->BufferData(GL_ARRAY_BUFFER, sizeof(float) * array.nComponents * corners, array.pValues.get(),
                            GL_DYNAMIC_DRAW);
        array.bUploaded = true;
        array.pValues.reset();
    }
    context->BindBuffer(GL_ARRAY_BUFFER, 0);
    if (!pIndices_)
        return;
    if (nIndexBuffer_ == 0)
        context->GenBuffers(1, &nIndexBuffer_);
    context->BindBuffer(GL_ELEMENT_ARRAY_BUFFER, nIndexBuffer_);
    context->BufferData(GL_ELEMENT_ARRAY_BUFFER, sizeof(uint32_t) * 3 * nTriangles_, pIndices_.get(),
                        GL_DYNAMIC_DRAW);
    context->BindBuffer(GL_ELEMENT_ARRAY_BUFFER, 0);
    bIndicesUploaded_ = true;
    pIndices_.reset();
}

// Buffers that were uploaded stay valid and go on being drawn.
void VertexBuffer::FreeClientArrays()
{
    for (Array& array : arrays_)
        array.pValues.reset();
    pIndices_.reset();
}

template <typename Draw>
void VertexBuffer::RenderWithArrays(uint32_t nFlags, const Draw& draw)
{
    const auto isUsed = [nFlags](const Array& array) {
        return (nFlags & array.flag) && (array.pValues || array.bUploaded);
    };
    // The first entry holds the positions, without which OpenGL has nothing to draw.
    if (!isUsed(arrays_.front()))
        return;
    GLContext* context = GLContext::Instance();
    LogPendingError("enable client state error 1");
    for (const Array& array : arrays_) {
        if (!isUsed(array))
            continue;
        glEnableClientState(GetClientState(array.flag));
        // The binding has to come before SetPointer, since OpenGL records the bound buffer
        // together with the pointer. An uploaded array has null values, which then means offset 0.
        context->BindBuffer(GL_ARRAY_BUFFER, array.pValues ? 0 : array.nBuffer);
        SetPointer(array.flag, array.nComponents, array.pValues.get());
    }
    LogPendingError("vertex pointer error");

    draw();

    // Unbinding first makes the null pointers below plain ones, so OpenGL keeps no reference to
    // memory or buffers that may be freed before the next drawing.
    context->BindBuffer(GL_ARRAY_BUFFER, 0);
    for (const Array& array : arrays_) {
        if (!isUsed(array))
            continue;
        SetPointer(array.flag, array.nComponents, nullptr);
        glDisableClientState(GetClientState(array.flag));
    }
}

void VertexBuffer::OGLRender(uint32_t nFlags)
{
    const bool bIndexed = nSharedCorners_ != 0;
    if (nTriangles_ == 0 || (bIndexed && !pIndices_ && !bIndicesUploaded_))
        return;
    RenderWithArrays(nFlags, [this, bIndexed] {
        const size_t nCorners = size_t(nTriangles_) * 3;
        if (!bIndexed) {
            glDrawArrays(GL_TRIANGLES, 0, static_cast<GLsizei>(nCorners));
            return;
        }
        GLContext* context = GLContext::Instance();
        context->BindBuffer(GL_ELEMENT_ARRAY_BUFFER, pIndices_ ? 0 : nIndexBuffer_);
        DrawCorners(pIndices_.get(), nCorners);
        context->BindBuffer(GL_ELEMENT_ARRAY_BUFFER, 0);
    });
}

void VertexBuffer::OGLRender(uint32_t nFlags, std::span<const uint32_t> corners)
{
    if (nTriangles_ == 0 || corners.empty())
        return;
    // The corners are in the caller's memory, which works only while no index buffer is bound.
    // That is why the other overload and Upload unbind theirs.
    RenderWithArrays(nFlags, [corners] { DrawCorners(corners.data(), corners.size()); });
}

} // namespace Kiru::OpenGL
