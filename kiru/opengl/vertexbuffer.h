#pragma once

#include <array>
#include <cstddef>
#include <cstdint>
#include <memory>
#include <span>

namespace Kiru::OpenGL
{

/// The drawing arrays of a heap of triangles. They are filled in client memory and, where the driver has
/// buffer objects, moved into those.
///
/// Allocate, fill the arrays, SetTriangleCount, Upload; then OGLRender draws them every frame.
class VertexBuffer
{
public:
    enum ArrayFlag : uint32_t {
        Vertices = 1,  ///< x, y, z
        Normals = 2,   ///< x, y, z
        Colors = 4,    ///< r, g, b, a
        TexCoords = 8, ///< s, t
    };

    VertexBuffer() = default;
    ~VertexBuffer();
    VertexBuffer(const VertexBuffer&) = delete;
    VertexBuffer& operator=(const VertexBuffer&) = delete;

    /// Makes the flagged arrays anew, with undefined contents, and sets the triangle count to 0. False when
    /// memory is short.
    bool Allocate(uint32_t nFlags, uint32_t nTriangles);
    /// The same for triangles that share their corners, which takes a fifth of the memory and half the time
    /// to draw: GetIndices has three numbers of corners for each triangle.
    bool AllocateIndexed(uint32_t nFlags, uint32_t nCorners, uint32_t nTriangles);
    /// Null where there is no such array in client memory.
    float* GetArray(ArrayFlag flag);
    uint32_t* GetIndices() { return pIndices_.get(); }
    /// How many triangles were filled in, at most as many as were allocated.
    void SetTriangleCount(uint32_t nTriangles);
    uint32_t GetTriangleCount() const { return nTriangles_; }

    void Upload();
    void FreeClientArrays();
    /// Draws with those of the flagged arrays that there are.
    void OGLRender(uint32_t nFlags);
    /// Only these triangles, with three numbers of corners for each.
    void OGLRender(uint32_t nFlags, std::span<const uint32_t> corners);

private:
    struct Array {
        ArrayFlag flag;
        int nComponents;
        std::unique_ptr<float[]> pValues;
        uint32_t nBuffer = 0;
        bool bUploaded = false;
    };

    bool AllocateArrays(uint32_t nFlags, size_t nCorners, uint32_t nTriangles);
    /// Calls draw() with the arrays switched on, unless there are no positions.
    template <typename Draw>
    void RenderWithArrays(uint32_t nFlags, const Draw& draw);

    std::array<Array, 4> arrays_{{{Vertices, 3, {}}, {Normals, 3, {}}, {Colors, 4, {}}, {TexCoords, 2, {}}}};
    std::unique_ptr<uint32_t[]> pIndices_;
    uint32_t nIndexBuffer_ = 0;
    bool bIndicesUploaded_ = false;
    /// 0 where each triangle has its own three.
    uint32_t nSharedCorners_ = 0;
    uint32_t nAllocated_ = 0;
    uint32_t nTriangles_ = 0;
};

} // namespace Kiru::OpenGL
