/*
 * Draws a surface with OpenGL from an indexed buffer, which is filled again when the geometry, the
 * colours or the tint have changed. OGLRender settles visibility and place, then DrawFaces chooses
 * between the whole buffer, a coarser index list into it, and the plain arrays where no buffer
 * could be had; marked faces are drawn over a buffered surface. The index lists depend on the
 * layout made by CreateVertexBuffer: shared vertices first, then three corners for each separate
 * face, in face order. A change there has to be followed in GetCoarseCornersWithFlatFaces and
 * AppendMarkedCorners.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/math/boxcorners.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/markers.h"
#include "kiru/opengl/vertexbuffer.h"
#include "kiru/surface/thinning/coarsefaces.h"

#include <GL/gl.h>

#include <algorithm>
#include <array>
#include <limits>

namespace Kiru::Geometry
{

namespace
{

using OpenGL::GLContext;
using OpenGL::VertexBuffer;

constexpr Colour BrushColour(0, 1, 0, 1);
/// Of what lies beyond a cut plane.
constexpr Colour CutColour(1, 0.1f, 0.1f, 1);

/// Up to so many faces are drawn at once everywhere, a tooth of an ordinary scan among them.
constexpr uint32_t SmallMesh = 25000;

/// By which every colour in the buffer is multiplied, and the alpha that all have.
Colour GetTint(const GeometryObject& object)
{
    const GLContext& context = *GLContext::Instance();
    return {context.GetColorFactorRed(), context.GetColorFactorGreen(), context.GetColorFactorBlue(),
            object.GetShownColour().a};
}

/// Lines are drawn in their plain colour.
class WithoutLighting
{
public:
    // Remembers whether lighting was on, so that the destructor doesn't switch it on for a caller
    // who had it off.
    WithoutLighting() : bLit_(glIsEnabled(GL_LIGHTING)) { glDisable(GL_LIGHTING); }
    ~WithoutLighting()
    {
        if (bLit_)
            glEnable(GL_LIGHTING);
    }
    WithoutLighting(const WithoutLighting&) = delete;
    WithoutLighting& operator=(const WithoutLighting&) = delete;

private:
    bool bLit_;
};

void DrawEdges(const std::vector<Vertex>& vertices, const std::list<EdgeWithAdditionalFlags>& edges,
               const Colour& colour, float fWidth)
{
    const WithoutLighting plain;
    glLineWidth(fWidth);
    colour.ApplyToGL(GLContext::Instance(), colour.a);
    glBegin(GL_LINES);
    for (const EdgeWithAdditionalFlags& edge : edges) {
        // The edges are kept apart from the vertices, and an index beyond the array would make
        // OpenGL read past its end.
        if (edge.a >= vertices.size() || edge.b >= vertices.size())
            continue;
        glVertex3fv(&vertices[edge.a].ptPosition.x);
        glVertex3fv(&vertices[edge.b].ptPosition.x);
    }
    glEnd();
    glLineWidth(1);
}

/// Flat faces have corners of their own, behind those that the others share: they stay as they are, since a
/// cut base has few of them and would be dark with the normals of its rim.
std::vector<uint32_t> GetCoarseCornersWithFlatFaces(std::span<const Vertex> vertices,
                                                    std::span<const Face> faces)
{
    std::vector<Face> smooth;
    std::vector<uint32_t> flat;
    // Counts on from the last shared vertex just as CreateVertexBuffer does: with 100 vertices,
    // the first flat face gets 100, 101 and 102, the second 103 to 105. Smooth faces take no
    // number, wherever they stand between the flat ones.
    auto nNext = static_cast<uint32_t>(vertices.size());
    for (const Face& face : faces) {
        if (face.nFlags & FaceInVertexNormals) {
            smooth.push_back(face);
            continue;
        }
        for (int i = 0; i < 3; ++i)
            flat.push_back(nNext++);
    }
    std::vector<uint32_t> corners = GetCoarseCorners(vertices, smooth);
    corners.insert(corners.end(), flat.begin(), flat.end());
    return corners;
}

/// Surfaces are drawn that others hide.
bool AreHiddenFacesDrawn()
{
    GLint nDepthTest;
    glGetIntegerv(GL_DEPTH_FUNC, &nDepthTest);
    // With GL_GREATER a fragment passes when it lies behind what is in the depth buffer, which is
    // the hidden part.
    return nDepthTest == GL_GREATER;
}

} // namespace

// A grouped object shows the red, green and blue of its root group, or of its own group if there
// is no root, while the alpha comes from its own group either way. The owner's fModelAlpha then
// multiplies it: 0.5 in the group and 0.5 in the owner give 0.25. Without an owner the object's
// own colour stays as it is.
Colour GeometryObject::GetShownColour() const
{
    const GeometryGroup* pGroup =
        owner && IsInGroup() ? owner->GetGeometryGroup(static_cast<uint32_t>(GetGroupId())) : nullptr;
    Colour colour = parameters.colour;
    if (pGroup) {
        const auto* pRoot = static_cast<const Moveable*>(owner->GetRootGroup(this));
        colour = (pRoot ? pRoot : pGroup)->GetParameters()->colour;
        colour.a = pGroup->parameters.colour.a;
    }
    if (owner)
        colour.a *= owner->fModelAlpha;
    return colour;
}

// A textured surface shares no corners, since texture coordinates are kept by face. Otherwise the
// vertices are shared, and a face without FaceInVertexNormals adds three corners with its own
// normal. With 100 vertices, 3 smooth faces and 2 flat ones, that makes 106 corners and 5
// triangles.
void GeometryObject::CreateVertexBuffer(bool bVertexColours)
{
    vertexBufferTint = GetTint(*this);
    const bool bTextured = !vecTexCoords.empty();
    // The faces of a scan share their corners, but for those that look different from their neighbours.
    const auto isSeparate = [bTextured](const Face& face) {
        return bTextured || !(face.nFlags & FaceInVertexNormals);
    };
    // Both index lists point into the buffer as it was, so they are dropped before the new layout,
    // even if the allocation fails.
    markedCornersValid = false;
    coarseCorners.clear();
    const uint32_t nShared = bTextured ? 0 : GetVertexCount();
    const auto nSeparate = static_cast<uint32_t>(std::count_if(vecFaces.begin(), vecFaces.end(), isSeparate));
    vertexBufferValid =
        vertexBuffer->AllocateIndexed(VertexBuffer::Vertices | VertexBuffer::Normals |
                                          (bTextured ? VertexBuffer::TexCoords : VertexBuffer::Colors),
                                      nShared + 3 * nSeparate, GetFaceCount());
    if (!vertexBufferValid || vecFaces.empty())
        return;
    auto* pPositions = reinterpret_cast<Math::Point*>(vertexBuffer->GetArray(VertexBuffer::Vertices));
    auto* pNormals = reinterpret_cast<Math::Vector*>(vertexBuffer->GetArray(VertexBuffer::Normals));
    auto* pColours = reinterpret_cast<Colour*>(vertexBuffer->GetArray(VertexBuffer::Colors));
    auto* pTexCoords = reinterpret_cast<FaceTexCoords*>(vertexBuffer->GetArray(VertexBuffer::TexCoords));
    uint32_t* pIndices = vertexBuffer->GetIndices();

    const Colour base = GetShownColour();
    const auto filter = [&tint = vertexBufferTint](const Colour& colour) {
        return Colour(colour.r * tint.r, colour.g * tint.g, colour.b * tint.b, tint.a);
    };
    // Colours are written here without asking for the array: with a texture, when none is
    // allocated, nShared is 0 and the loop doesn't run.
    for (uint32_t v = 0; v < nShared; ++v) {
        const Vertex& vertex = vecVertices[v];
        pPositions[v] = vertex.ptPosition + vertex.vDrawOffset;
        pNormals[v] = vertex.vNormal;
        pColours[v] = filter(bVertexColours ? vertex.colour : base);
    }
    uint32_t nNext = nShared;
    for (size_t f = 0; f < vecFaces.size(); ++f) {
        const Face& face = vecFaces[f];
        if (!isSeparate(face)) {
            pIndices = std::copy(face.nVertices.begin(), face.nVertices.end(), pIndices);
            continue;
        }
        const bool bFlat = !(face.nFlags & FaceInVertexNormals);
        const auto& [a, b, c] = face.nVertices;
        // A flat face has one colour, the mean of its corners: reds of 1, 1 and 0.4 give 0.8.
        const Colour sum = vecVertices[a].colour + vecVertices[b].colour + vecVertices[c].colour;
        for (uint32_t v : face.nVertices) {
            const Vertex& vertex = vecVertices[v];
            pPositions[nNext] = vertex.ptPosition + vertex.vDrawOffset;
            pNormals[nNext] = bFlat ? face.vNormal : vertex.vNormal;
            if (pColours)
                pColours[nNext] = filter(!bVertexColours ? base
                                         : bFlat         ? Colour(sum.r / 3, sum.g / 3, sum.b / 3, 1)
                                                         : vertex.colour);
            *pIndices++ = nNext++;
        }
        if (bTextured)
            *pTexCoords++ = vecTexCoords[f];
    }
    vertexBuffer->SetTriangleCount(GetFaceCount());
    vertexBuffer->Upload();
}

void GeometryObject::OGLRender(const double* pDocumentMatrix, const double* pMotionMatrix,
                               bool bVertexColours, bool bRegionColours, bool bForceColours, float alpha,
                               bool bHideWhenHidden, bool bUpperOnly, bool bLowerOnly, bool bNoTransform)
{
    const auto pushPlace = [&] {
        // The push comes even without a transform, so that glPopMatrix has its match. OpenGL
        // applies the matrix multiplied last first: a point goes through the object's transform,
        // the document's, the placement on trial and then the motion.
        glPushMatrix();
        if (bNoTransform)
            return;
        Math::Matrix transform;
        glMultMatrixd(pMotionMatrix);
        // A placement on trial moves the jaw from where it is seen.
        if (owner && ((owner->parameters.bPositioningUpper && IsUpperJawObject()) ||
                      (owner->parameters.bPositioningLower && IsLowerJawObject())))
            glMultMatrixd(owner->positioningMatrix.m.data());
        glMultMatrixd(pDocumentMatrix);
        glMultMatrixd(GetTransform(transform).m.data());
    };

    // Where hidden objects aren't drawn, a hidden one still goes on to its open edges below; the
    // returns inside this block skip those too.
    const bool bVisible = IsVisible();
    if (bVisible || (owner && owner->parameters.bHiddenObjectsDrawn)) {
        if (!bVisible && bHideWhenHidden)
            return;
        if (IsLower(typeCode) ? bUpperOnly : bLowerOnly)
            return;
        pushPlace();
        DrawFaces(bVertexColours || bRegionColours || bForceColours, alpha);
        if (IsSelectedTooth())
            OGLDrawBoundingBox();
        if (!firstWorkEdges.empty() || !secondWorkEdges.empty()) {
            glPushAttrib(GL_ENABLE_BIT);
            glDisable(GL_DEPTH_TEST);
            DrawEdges(vecVertices, firstWorkEdges, {0, 1, 0, 0.5f}, 4);
            DrawEdges(vecVertices, secondWorkEdges, {1, 1, 0, 0.5f}, 2);
            glPopAttrib();
        }
        glPopMatrix();
    }

    if (openEdges.empty())
        return;
    pushPlace();
    DrawEdges(vecVertices, openEdges, {1, 1, 0, 1}, 4);
    glPopMatrix();
}

void GeometryObject::DrawFaces(bool bOwnColours, float alpha)
{
    // The tint matters just where the colours in the buffer are used, so without bOwnColours a
    // changed tint alone doesn't fill it again.
    if (renderDirty || colourRefreshPending || (bOwnColours && GetTint(*this) != vertexBufferTint))
        CreateVertexBuffer(true);
    renderDirty = false;
    colourRefreshPending = false;

    const Colour colour = GetShownColour();
    if (parameters.drawingSelector == -1)
        GLContext::Instance()->SetColor(colour.r, colour.g, colour.b, alpha * colour.a);
    if (!vertexBufferValid) {
        DrawFacesFromArrays(bOwnColours, alpha);
        return;
    }
    // The coarse list counts on shared vertices, which a textured buffer doesn't have. It is built
    // at the first coarse drawing and kept until CreateVertexBuffer clears it.
    if (owner && owner->bCoarse && GetFaceCount() > SmallMesh && vecTexCoords.empty()) {
        if (coarseCorners.empty())
            coarseCorners = GetCoarseCornersWithFlatFaces(vecVertices, vecFaces);
        vertexBuffer->OGLRender(VertexBuffer::Vertices | VertexBuffer::Normals |
                                    (bOwnColours ? VertexBuffer::Colors : VertexBuffer::Vertices),
                                coarseCorners);
        // The marks lie on the fine surface, and would be patchy on this one: only a cavity is drawn, and a
        // stroke of the brush, a little nearer.
        if (owner->GetMouse().IsBrushing()) {
            // The marks use the fine corners, whose depth differs from that of the coarse surface,
            // so a negative offset pulls them towards the viewer. GL_POLYGON_BIT covers both the
            // switch and the values of the offset, so the pop undoes both.
            glPushAttrib(GL_POLYGON_BIT);
            glEnable(GL_POLYGON_OFFSET_FILL);
            glPolygonOffset(-2, -2500);
            DrawMarkedFaces(alpha);
            glPopAttrib();
        } else if (owner->AreMarkedFacesShown() && AreHiddenFacesDrawn()) {
            DrawMarkedFaces(alpha);
        }
        return;
    }
    if (!bOwnColours) {
        vertexBuffer->OGLRender(VertexBuffer::Vertices | VertexBuffer::Normals);
        if (owner && owner->AreMarkedFacesShown())
            DrawMarkedFaces(alpha);
        return;
    }
    // A copy has the picture, but was perhaps made where there was no GL context.
    PrepareTexture();
    const bool bTextured = nTextureName != 0 && !vecTexCoords.empty();
    if (bTextured) {
        GLContext::Instance()->SetColor(1, 1, 1, alpha * colour.a);
        glBindTexture(GL_TEXTURE_2D, nTextureName);
        glEnable(GL_TEXTURE_2D);
    }
    vertexBuffer->OGLRender(VertexBuffer::Vertices | VertexBuffer::Normals | VertexBuffer::Colors |
                            VertexBuffer::TexCoords);
    if (bTextured) {
        glDisable(GL_TEXTURE_2D);
        glBindTexture(GL_TEXTURE_2D, 0);
    }
    DrawMarkedFaces(alpha);
}

void GeometryObject::AppendMarkedCorners(uint32_t nFace)
{
    // A textured face has corners of its own.
    const auto& corners = vecFaces[nFace].nVertices;
    // In a textured buffer nothing is shared, so the corners of a face start at three times its
    // index: face 5 has 15, 16 and 17. Otherwise the vertex indices serve for flat faces too,
    // since every vertex also has a shared place.
    for (uint32_t i = 0; i < 3; ++i)
        markedCorners.push_back(vecTexCoords.empty() ? corners[i] : 3 * nFace + i);
}

void GeometryObject::DrawMarkedFaces(float alpha)
{
    if (!markedCornersValid) {
        markedCorners.clear();
        for (uint32_t f = 0; f < GetFaceCount(); ++f) {
            if (vecFaces[f].nFlags & FaceSelected)
                AppendMarkedCorners(f);
        }
        markedCornersValid = true;
    }
    if (markedCorners.empty())
        return;
    // Drawn over themselves, they need no place in the large buffer, and a stroke of the brush is done at
    // once.
    std::array<float, 4> colour;
    glGetFloatv(GL_CURRENT_COLOR, colour.data());
    // On the fine surface the marks have the same corners and so the same depth, which GL_LEQUAL
    // lets pass where GL_LESS would not.
    glPushAttrib(GL_DEPTH_BUFFER_BIT | GL_ENABLE_BIT);
    // Where hidden surfaces are drawn, so are their marks: in full colour, to be seen through a wall.
    if (AreHiddenFacesDrawn())
        glDisable(GL_LIGHTING);
    else
        glDepthFunc(GL_LEQUAL);
    const Colour& mark = owner && owner->bCutPlanesShown ? CutColour : BrushColour;
    GLContext::Instance()->SetColor(mark.r, mark.g, mark.b, alpha * GetShownColour().a);
    vertexBuffer->OGLRender(VertexBuffer::Vertices | VertexBuffer::Normals, markedCorners);
    glPopAttrib();
    // An attribute that is popped brings back the colour, but not the material that followed it.
    glColor4fv(colour.data());
}

void GeometryObject::DrawFacesFromArrays(bool bOwnColours, float alpha) const
{
    glBegin(GL_TRIANGLES);
    for (const Face& face : vecFaces) {
        for (uint32_t v : face.nVertices) {
            const Vertex& vertex = vecVertices[v];
            if (bOwnColours)
                GLContext::Instance()->SetColor(vertex.colour.r, vertex.colour.g, vertex.colour.b,
                                                alpha * vertex.colour.a);
            glNormal3fv(face.nSmooth ? &vertex.vNormal.x : &face.vNormal.x);
            glVertex3fv(&vertex.ptPosition.x);
        }
    }
    glEnd();
}

bool GeometryObject::IsSelectedTooth() const
{
    if (!owner || !owner->IsSegmentationFinished() || !IsTooth())
        return false;
    bool bIsObject;
    uint32_t nId;
    // The selection names either a type code or a group id, and bIsObject tells which, so nId
    // means nothing without it.
    owner->GetSelectedObjectCode(bIsObject, nId);
    if (bIsObject)
        return nId == static_cast<uint32_t>(typeCode);
    return IsInGroup() && nId == static_cast<uint32_t>(GetGroupId());
}

void GeometryObject::OGLDrawBoundingBox() const
{
    if (owner && (owner->bArchFormsShown || owner->bBracketsShown))
        return;
    OpenGL::DrawSelectionBox(boundBox);
}

// Gives the largest z of the box's corners in view space, where OpenGL looks along the negative
// axis, so it belongs to the corner nearest to the viewer. The matrix stack does the multiplying
// on top of the current view, so a GL context with the modelview matrix selected is needed.
float GeometryObject::GetMaxViewDepth(const double* pDocumentMatrix, const double* pMotionMatrix) const
{
    Math::Matrix view;
    glPushMatrix();
    glMultMatrixd(pMotionMatrix);
    glMultMatrixd(pDocumentMatrix);
    glMultMatrixd(parameters.matrix.m.data());
    glGetDoublev(GL_MODELVIEW_MATRIX, view.m.data());
    glPopMatrix();
    // What lies before the viewer has a negative z, so the search has to start from the lowest
    // float and not from 0.
    float depth = std::numeric_limits<float>::lowest();
    for (const Math::Point& corner : GetCorners(boundBox, view))
        depth = std::max(depth, corner.z);
    return depth;
}

} // namespace Kiru::Geometry
