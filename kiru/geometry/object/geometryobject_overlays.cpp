/*
 * Draws the extras that lie on an object: its contour, the current hole, drain points, plane
 * sections and the sector of a rotation. The functions return early if there is nothing to show.
 * For lines and points on the surface they create an OverlayState, which saves the OpenGL
 * attributes, sets up unlit red drawing and restores everything when it goes out of scope. A
 * current OpenGL context is needed throughout.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/ring.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/planesection.h"
#include "kiru/opengl/axislabel.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/opengl/markers.h"

#include <array>
#include <memory>

namespace Kiru::Geometry
{

namespace
{

constexpr Colour Red(1, 0, 0, 1);
constexpr Colour Blue(0.15f, 0.3f, 1, 1);

/// Plain lines that lie on a surface, and points in it.
class OverlayState
{
public:
    explicit OverlayState(float lineWidth)
    {
        // The saved groups cover what changes below: lighting, line width, colour and, as part of
        // the viewport group, the depth range.
        glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_VIEWPORT_BIT | GL_CURRENT_BIT);
        glDisable(GL_LIGHTING);
        glLineWidth(lineWidth);
        // A little nearer than the faces whose edges they follow.
        glDepthRange(0, 0.9995);
        OpenGL::GLContext::Instance()->SetColor(Red.r, Red.g, Red.b, Red.a);
    }
    ~OverlayState() { glPopAttrib(); }
    // A copy would pop the attributes a second time.
    OverlayState(const OverlayState&) = delete;
    OverlayState& operator=(const OverlayState&) = delete;
};

void DrawSpheres(const std::vector<Math::GeometryObjectPoint>& points, float radius)
{
    for (const Math::GeometryObjectPoint& point : points)
        OpenGL::DrawSphere(point.ptPosition, radius);
}

/// Remembers the last two models, as both jaws are drawn again and again.
std::shared_ptr<const DrainFinder> GetDrainFinder(const GeometryObject& model)
{
    struct Entry {
        // Only compared and never followed, so it may outlast the array.
        const Face* pFaces = nullptr;
        uint32_t nFaces = 0;
        Math::BoundingBox box;
        std::shared_ptr<const DrainFinder> pFinder;
    };
    // One entry for lower jaws and one for other models, so drawing both in turn doesn't push
    // either out. Nothing locks them, so the calls must come from one thread.
    static std::array<Entry, 2> known;
    Entry& entry = known[model.IsLowerJawObject()];
    const Math::BoundingBox& box = model.boundBox;
    // Another face array, face count or bounding box counts as a different model and makes a new
    // finder.
    if (entry.pFaces != model.vecFaces.data() || entry.nFaces != model.GetFaceCount() ||
        !(entry.box.ptMin == box.ptMin) || !(entry.box.ptMax == box.ptMax))
        entry = {model.vecFaces.data(), model.GetFaceCount(), box, std::make_shared<DrainFinder>(model)};
    return entry.pFinder;
}

/// Through the vertices that are there.
template <typename Loop>
void DrawPath(const std::vector<Vertex>& vertices, const Loop& path)
{
    // The strip isn't closed here; a closed outline has to repeat its first vertex. A number out
    // of range is left out and its neighbours are joined directly.
    glBegin(GL_LINE_STRIP);
    for (const uint32_t v : path) {
        if (v < vertices.size())
            glVertex3fv(&vertices[v].ptPosition.x);
    }
    glEnd();
}

} // namespace

void GeometryObject::OGLDrawContour() const
{
    if (parameters.contourPoints.empty())
        return;
    const OverlayState state(3);
    // Between two teeth there is no room for large points.
    DrawSpheres(parameters.contourPoints, IsContourPreviewShown() ? 0.1f : 0.35f);
    // Still in the red that OverlayState sets; yellow is for the preview alone.
    DrawPath(vecVertices, parameters.contourPath);
    OpenGL::GLContext::Instance()->SetColor(1.0f, 1.0f, 0.0f, 1.0f);
    OpenGL::DrawShape(GL_LINE_LOOP, contourPreview);
}

void GeometryObject::OGLDrawCurrentHole() const
{
    // Covers both no chosen hole, which is -1, and a number left from a longer list.
    if (currentShownHole < 0 || currentShownHole >= static_cast<int>(holes.size()))
        return;
    const OverlayState state(3.5f);
    DrawPath(vecVertices, holes[static_cast<size_t>(currentShownHole)]);
}

void GeometryObject::OGLDrawSecondPoints() const
{
    if (!IsVisible() || parameters.secondPoints.empty())
        return;
    const std::shared_ptr<const DrainFinder> pDrains = GetDrainFinder(*this);
    const OverlayState state(1);
    const Tabs::HollowParameters& drill = *Tabs::GetHollowParameters();
    for (const Math::GeometryObjectPoint& point : parameters.secondPoints) {
        // Red is what would open another side of the model.
        const DrainFinder::Drain drain =
            pDrains->Examine(point.ptPosition, drill.fHoleRadius, drill.fHoleHeight);
        const Colour& colour = drain.bPierces ? Red : Blue;
        OpenGL::GLContext::Instance()->SetColor(colour.r, colour.g, colour.b, colour.a);
        OpenGL::DrawSphere(point.ptPosition, drain.fRadius);
    }
}

void GeometryObject::OGLDrawSections(bool bFirst, bool bSecond, bool bThird) const
{
    const auto draw = [](const std::vector<Mesh::SectionSegment>& segments, const Colour& colour) {
        if (segments.empty())
            return;
        const OverlayState state(2);
        OpenGL::GLContext::Instance()->SetColor(colour.r, colour.g, colour.b, colour.a);
        glBegin(GL_LINES);
        for (const Mesh::SectionSegment& segment : segments) {
            OpenGL::DrawVertex(segment.ptFirst);
            OpenGL::DrawVertex(segment.ptSecond);
        }
        glEnd();
    };
    // The plane selects the main channel and fSecond fills the next one, wrapping round. Plane 0
    // gives red with 0 and yellow with 1; plane 2 with 1 gives blue plus red, which is magenta.
    const auto getColour = [](size_t nPlane, float fSecond) {
        std::array<float, 3> rgb{};
        rgb[nPlane] = 1;
        rgb[(nPlane + 1) % 3] = fSecond;
        return Colour(rgb[0], rgb[1], rgb[2], 1);
    };
    const bool bShown[] = {bFirst, bSecond, bThird};
    // There are three switches, so sections can't have more than three entries, and secondSections
    // needs at least as many.
    for (size_t i = 0; i < sections.size(); ++i) {
        if (!bShown[i])
            continue;
        draw(sections[i], getColour(i, IsLower(typeCode) ? 1 : 0));
        draw(secondSections[i], getColour(i, 1));
    }
}

void GeometryObject::OGLDrawRotationSector() const
{
    const std::vector<Math::GeometryObjectPoint>& points = parameters.jawModelPoints[0];
    // The ring needs points 0, 1 and 3; point 2 isn't used.
    if (!rotating || points.size() < 4)
        return;
    // Its two directions run from point 0 to 1 and from point 1 to 3, with the pivot as centre.
    const Ring ring{GetPivot(), points[1].ptPosition - points[0].ptPosition,
                    points[3].ptPosition - points[1].ptPosition};
    ring.OGLDrawSector(startAngle, currentAngle, Components::GetSagittalAxis().colour, 0.5f);
}

} // namespace Kiru::Geometry
