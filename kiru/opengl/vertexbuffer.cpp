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

} // namespace

VertexBuffer::~VertexBuffer()
{
    for (const Array& array : arrays_) {
        if (array.nBuffer != 0)
            GLContext::Instance()->DeleteBuffers(1, &array.nBuffer);
    }
}

bool VertexBuffer::Allocate(uint32_t nFlags, uint32_t nTriangles)
{
    FreeClientArrays();
    nAllocated_ = nTriangles;
    nTriangles_ = 0;
    for (Array& array : arrays_) {
        array.bUploaded = false;
        if (nTriangles == 0 || !(nFlags & array.flag))
            continue;
        array.pValues.reset(new (std::nothrow) float[size_t(nTriangles) * 3 * array.nComponents]);
        if (!array.pValues)
            return false;
    }
    return true;
}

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
        context->BufferData(GL_ARRAY_BUFFER, sizeof(float) * 3 * array.nComponents * nTriangles_,
                            array.pValues.get(), GL_DYNAMIC_DRAW);
        array.bUploaded = true;
        array.pValues.reset();
    }
    context->BindBuffer(GL_ARRAY_BUFFER, 0);
}

void VertexBuffer::FreeClientArrays()
{
    for (Array& array : arrays_)
        array.pValues.reset();
}

void VertexBuffer::OGLRender(uint32_t nFlags)
{
    const auto isUsed = [nFlags](const Array& array) {
        return (nFlags & array.flag) && (array.pValues || array.bUploaded);
    };
    if (nTriangles_ == 0 || !isUsed(arrays_.front()))
        return;

    GLContext* context = GLContext::Instance();
    LogPendingError("enable client state error 1");
    for (const Array& array : arrays_) {
        if (!isUsed(array))
            continue;
        glEnableClientState(GetClientState(array.flag));
        context->BindBuffer(GL_ARRAY_BUFFER, array.pValues ? 0 : array.nBuffer);
        SetPointer(array.flag, array.nComponents, array.pValues.get());
    }
    LogPendingError("vertex pointer error");

    glDrawArrays(GL_TRIANGLES, 0, static_cast<GLsizei>(3 * nTriangles_));

    context->BindBuffer(GL_ARRAY_BUFFER, 0);
    for (const Array& array : arrays_) {
        if (!isUsed(array))
            continue;
        SetPointer(array.flag, array.nComponents, nullptr);
        glDisableClientState(GetClientState(array.flag));
    }
}

} // namespace Kiru::OpenGL
