/*
 * Draws the outlines of planes where they cut the volume, and sets the clip plane. Each square is
 * made of two triangles, cut at the six faces of the volume, and reduced to the edges that belong
 * to one triangle alone. The numbers of the corners carry this: they have to stay the same for
 * shared corners through all the cutting. Colours are set before the outline is drawn, which uses
 * whatever colour is current.
 */
#include "kiru/layers/layercontainer.h"
#include "kiru/math/triangleclipping.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/utils/log.h"

#include <GL/gl.h>
#include <GL/glext.h>

#include <algorithm>
#include <utility>

namespace Kiru::Layers
{

namespace
{

using Math::Point;
using Math::Vector;

std::vector<Math::Triangle> MakeQuad(const Point& c, const Vector& a, const Vector& b)
{
    // The vectors reach from the centre to the sides, so the square is twice as long as they are.
    // Both triangles number their common corners 0 and 2, by which the diagonal is later known as
    // an inner edge.
    return {{{c - a - b, c + a - b, c + a + b}, {0, 1, 2}}, {{c + a + b, c - a + b, c - a - b}, {2, 3, 0}}};
}

/// From the middle of the volume to its faces.
std::array<Vector, 3> GetHalfAxes(const LayerContainer& volume)
{
    // The space has its origin in the middle of the volume: 400 columns of 0.3 mm reach 60 mm to
    // either side.
    const auto [x, y, z] = volume.GetSize();
    const Vector vHalfVoxel = volume.GetUsableVoxelSize() / 2;
    return {{{static_cast<float>(x) * vHalfVoxel.x, 0, 0},
             {0, static_cast<float>(y) * vHalfVoxel.y, 0},
             {0, 0, static_cast<float>(z) * vHalfVoxel.z}}};
}

} // namespace

void LayerContainer::OGLInit()
{
    static bool bProbed = false;
    // The flag is shared by all containers and set by the first call, so later calls log nothing.
    if (std::exchange(bProbed, true))
        return;
    OpenGL::GLContext& context = *OpenGL::GLContext::Instance();
    context.LogError("LayerContainer::OGLInit After creation of instance");
    context.ReloadExtensions();
    int nMajor = 0, nMinor = 0;
    context.GetVersion(nMajor, nMinor);
    Utils::Log("OpenGL version %d.%d", nMajor, nMinor);
    Utils::Log("OpenGL renderer %s", context.GetRenderer().c_str());
    Utils::Log("OpenGL vendor %s", context.GetVendor().c_str());
    context.LogError("LayerContainer::OGLInit After checking extensions");
    context.LogGPUMemory();

    GLint nSize = 0;
    if (context.IsTexture3DSupported()) {
        Utils::Log("Texture 3D is available on this hardware");
        glGetIntegerv(GL_MAX_3D_TEXTURE_SIZE, &nSize);
        Utils::Log("Max texture 3D size: %dx%dx%d", nSize, nSize, nSize);
    } else {
        Utils::Log("Texture 3D is NOT available on this hardware");
    }
    glGetIntegerv(GL_MAX_TEXTURE_SIZE, &nSize);
    Utils::Log("Max texture size: %dx%d", nSize, nSize);
    Utils::Log(context.IsMultitextureSupported() ? "Multitexturing available"
                                                 : "Multitexturing NOT available");
    context.LogError("LayerContainer::OGLInit After checking multitexturing");
}

void LayerContainer::SetClipPlane(bool bEnable, const Point& point, const Vector& vNormal)
{
    // Kept beside the GL state, for code that has to respect the clipping without drawing.
    // Switching it off leaves the former plane in place, so the flag has to be asked first.
    bClipped_ = bEnable;
    if (!bEnable) {
        glDisable(GL_CLIP_PLANE0);
        return;
    }
    glEnable(GL_CLIP_PLANE0);
    clipPlane_.SetFromPointAndNormal(point, vNormal);
    const double equation[] = {clipPlane_.a, clipPlane_.b, clipPlane_.c, clipPlane_.d};
    // GL transforms the equation by the modelview matrix of this moment, so that of the model
    // frame has to be current. Points where the equation is negative are cut off.
    glClipPlane(GL_CLIP_PLANE0, equation);
}

std::vector<Math::Triangle> LayerContainer::ClipTriangles(std::span<const Math::Triangle> triangles,
                                                          const Math::Plane& plane)
{
    uint32_t nLastKey = 0;
    for (const Math::Triangle& triangle : triangles)
        nLastKey = std::max(nLastKey, std::ranges::max(triangle.nVertices));
    // New corners are numbered from above the highest number in use, so that none is taken for an
    // old one. One map serves all triangles, as neighbours have to agree on the corner where their
    // common edge is cut.
    Math::EdgeVertexMap keys(nLastKey + 1);
    std::vector<Math::Triangle> kept;
    for (const Math::Triangle& triangle : triangles)
        for (const Math::Triangle& part : Math::SplitTriangleByPlane(triangle, plane, keys))
            kept.push_back(part);
    return kept;
}

void LayerContainer::OGLDrawSectionOutline(std::vector<Math::Triangle> triangles) const
{
    // Also ends here for slices of unequal size, since GetSize then gives zeros.
    if (GetSize()[2] == 0)
        return;
    for (const Vector& vHalf : GetHalfAxes(*this)) {
        for (const Point& ptFace : {vHalf, -vHalf}) {
            Math::Plane face;
            // The vector from the middle to a face is also its normal. Turned round it points
            // inward, so that the same side is kept at all six faces.
            face.SetFromPointAndNormal(ptFace, -Math::GetUnit(ptFace));
            triangles = ClipTriangles(triangles, face);
        }
    }

    struct Edge {
        Point ends[2];
        int nFaces = 0;
    };
    std::map<std::pair<uint32_t, uint32_t>, Edge> edges;
    for (const Math::Triangle& t : triangles) {
        for (int k = 0; k < 3; ++k) {
            const int nNext = (k + 1) % 3;
            // The smaller number comes first, so that an edge is found again when the neighbouring
            // triangle runs through it the other way.
            Edge& edge = edges[std::minmax(t.nVertices[k], t.nVertices[nNext])];
            edge = {{SwitchSpace(t.ptCorners[k]), SwitchSpace(t.ptCorners[nNext])}, edge.nFaces + 1};
        }
    }

    // With lighting on, the colour set by the caller wouldn't apply directly.
    glDisable(GL_CULL_FACE);
    glDisable(GL_LIGHTING);
    // Thin where something hides it, bold where nothing does.
    for (const bool bInView : {false, true}) {
        (bInView ? glEnable : glDisable)(GL_DEPTH_TEST);
        // Has to come before glBegin, as GL refuses a change of width between glBegin and glEnd.
        // The second pass leaves the depth test on.
        glLineWidth(bInView ? 2 : 1);
        glBegin(GL_LINES);
        // An edge counted twice lies between two triangles, such as the diagonal of a square, and
        // is left out.
        for (const auto& [key, edge] : edges)
            if (edge.nFaces == 1)
                std::ranges::for_each(edge.ends, OpenGL::DrawVertex);
        glEnd();
    }
    glLineWidth(1);
}

void LayerContainer::OGLDrawSectionSquare(const Point& ptCentre, const Vector& a, const Vector& b) const
{
    const float fHalf = sectionSettings.fSize / 2;
    glColor4f(1, 1, 0, 1);
    // The directions may be of any length, as only the section size sets that of the sides.
    OGLDrawSectionOutline(MakeQuad(ptCentre, Math::GetUnit(a) * fHalf, Math::GetUnit(b) * fHalf));
}

void LayerContainer::OGLDrawFramePlanes(bool bOfJaw) const
{
    const VolumeFrame& frame = frames[bOfJaw ? curve.GetCurrentJaw() : FreeFrame];
    // Ten times the half size is more than is ever seen: the outline cuts each plane back to the
    // faces of the volume.
    std::array axes = GetHalfAxes(*this);
    // Far beyond the volume, wherever in it the centre is.
    for (Vector& vAxis : axes)
        vAxis = vAxis * 10 * frame.GetRotation();
    glColor4f(1, 0, 0, 1);
    // The plane spanned by the second and third axes, so it stands across the first axis of the
    // frame. The next two stand across its third and its second.
    OGLDrawSectionOutline(MakeQuad(frame.ptCentre, axes[1], axes[2]));
    glColor4f(1, 1, 0, 1);
    OGLDrawSectionOutline(MakeQuad(frame.ptCentre, axes[0], axes[1]));
    glColor4f(0, 0, 1, 1);
    OGLDrawSectionOutline(MakeQuad(frame.ptCentre, axes[0], axes[2]));
}

} // namespace Kiru::Layers
