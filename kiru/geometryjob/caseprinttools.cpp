/*
 * Draws the cut planes of the print models and the points set on scans, and removes hole points
 * with the mouse. A double click, a right click with Control and a press with Control all end in
 * RemoveHoveredHolePoint, which finds the point through FindHolePoint and so does nothing unless
 * the hole tool is active. Drawing only reads the objects and puts back the OpenGL state that it
 * changes.
 */
#include "kiru/geometryjob/caseprinttools.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjob.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/measurements/customplane.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/utils/keyboardmodifiers.h"

#include <GL/gl.h>

#include <utility>

namespace Kiru::Geometry
{

namespace
{

constexpr Colour Red(1, 0, 0, 1);
constexpr Colour Blue(0.15f, 0.3f, 1, 1);
constexpr Colour Green(0, 0.8f, 0, 1);

bool IsControlHeld()
{
    return Utils::KeyboardModifiers::Instance().IsPressed(Qt::Key_Control);
}

/// The press is all that there is to it.
class HolePointRemoval : public MouseDrag
{
public:
    explicit HolePointRemoval(CasePrintTools& tools) : tools_(tools) {}

    // The point is looked up again at the place of the press, so no index is kept that could have
    // gone stale since the drag was found.
    void Press(const MousePlace& mouse) override { tools_.RemoveHoveredHolePoint(mouse); }
    void Move(const MousePlace&, const Math::Point&, bool) override {}

private:
    CasePrintTools& tools_;
};

void DrawPoints(GLenum mode, std::span<const Math::Point> points, const Colour& colour, float fAlpha = 1)
{
    OpenGL::GLContext::Instance()->SetColor(colour.r, colour.g, colour.b, fAlpha);
    OpenGL::DrawShape(mode, points);
}

/// A pane that reaches a little beyond the box, with a frame that is still seen when the pane is edge on.
void DrawPlane(const Measurements::CustomPlane& cutPlane, const Math::BoundingBox& box, const Colour& colour)
{
    constexpr float Margin = 4;
    Math::Plane plane;
    cutPlane.GetPlane(plane);
    const Math::Vector& normal = plane.vNormal;
    // The helper axis must not be nearly parallel to the normal, or the product would be too short
    // to give a direction. Above 0.7 in z, the normal is far enough from y.
    const Math::Vector u = Math::GetUnit(
        normal.Cross(std::abs(normal.z) < 0.7f ? Math::Vector(0, 0, 1) : Math::Vector(0, 1, 0)));
    const Math::Vector v = normal.Cross(u);
    const Math::Vector half = (box.ptMax - box.ptMin) * 0.5f;
    // Half the extent of the box along a unit direction, plus the margin. With half sizes of 30,
    // 20 and 10, the direction (0.6, 0.8, 0) gives 18 + 16 + 4 = 38.
    const auto reach = [&](const Math::Vector& way) {
        return way *
               (std::abs(way.x) * half.x + std::abs(way.y) * half.y + std::abs(way.z) * half.z + Margin);
    };
    // A hair beyond, where it doesn't flicker on the face that it has cut.
    const Math::Point centre =
        box.GetCenter() + normal * (0.05f - static_cast<float>(plane.Evaluate(box.GetCenter())));
    const Math::Vector a = reach(u), b = reach(v);
    const Math::Point corners[] = {centre - a - b, centre + a - b, centre + a + b, centre - a + b};
    DrawPoints(GL_QUADS, corners, colour, 0.15f);
    DrawPoints(GL_LINE_LOOP, corners, colour);
}

/// The midline from the crest to between the other two points, and from these the way in which the base will
/// grow.
void DrawIntraoralPoints(const GeometryObject& scan)
{
    constexpr float LineLength = 20;
    constexpr Colour Yellow(1, 0.85f, 0, 1);
    Math::Matrix world;
    scan.GetWorldMatrix(world);
    std::vector<Math::Point> points;
    for (const Math::GeometryObjectPoint& point : scan.parameters.objectPoints)
        points.push_back(point.ptPosition * world);
    // The order of the points carries their meaning, so nothing is drawn until the third, the
    // crest, is there.
    if (points.size() < 3)
        return;
    const Math::Point &first = points[0], &second = points[1], &crest = points[2];
    const Math::Vector toBase = GetWayToBase(points) * LineLength;
    DrawPoints(GL_LINES, std::array{crest, (first + second) * 0.5f}, Red);
    DrawPoints(GL_LINES, std::array{first, first + toBase, second, second + toBase}, Yellow);
}

} // namespace

GeometryObject* CasePrintTools::FindHolePoint(const MousePlace& mouse, int& nIndex) const
{
    if (document_.parameters.nTool != HolePointTool)
        return nullptr;
    for (GeometryObject* pObject : document_.vObjects) {
        // The first object in the document's order that has a point here wins. The index means
        // something only when an object is returned, as without the tool it is not even set.
        nIndex = pObject->FindSecondPointAt(mouse.position.x, mouse.position.y, mouse.view);
        if (nIndex >= 0)
            return pObject;
    }
    return nullptr;
}

bool CasePrintTools::RemoveHoveredHolePoint(const MousePlace& mouse)
{
    int nIndex;
    GeometryObject* pObject = FindHolePoint(mouse, nIndex);
    if (!pObject)
        return false;
    // Must come before the point is erased, so that undo has the state with the point in it.
    pObject->RecordState(nullptr);
    pObject->parameters.secondPoints.erase(pObject->parameters.secondPoints.begin() + nIndex);
    document_.ObjectChanged();
    document_.ObjectRedraw();
    ApplicationHooks::Get()->UpdateCurrentTab();
    return true;
}

std::unique_ptr<MouseDrag> CasePrintTools::FindDrag(DragRank rank, const MousePlace& mouse)
{
    int nIndex;
    // Only looks, and removes nothing yet. Null leaves the mouse to others.
    if (rank != DragRank::EditPoint || !IsControlHeld() || !FindHolePoint(mouse, nIndex))
        return nullptr;
    return std::make_unique<HolePointRemoval>(*this);
}

bool CasePrintTools::RightClick(const MousePlace& mouse)
{
    return IsControlHeld() && RemoveHoveredHolePoint(mouse);
}

void CasePrintTools::DrawCutPlanes() const
{
    Math::BoundingBox box;
    // One box around all objects, so every pane gets its size from the whole case and not from the
    // object that happens to bring the plane.
    document_.GetBoundingBoxOfObjects(box);
    // All objects have the same planes, and each is drawn once.
    bool bRedDrawn = false, bSideDrawn[2] = {};
    for (const GeometryObject* pObject : document_.vObjects) {
        if (!pObject->IsVisible() || !pObject->redCutPlane || !pObject->sideCutPlane)
            continue;
        if (!std::exchange(bRedDrawn, true))
            DrawPlane(*pObject->redCutPlane, box, Red);
        const bool bLower = pObject->IsLowerJawObject();
        // The exchange marks the side as drawn, so it has to stand last. Before the test for being
        // applied, an object that fails it would use up the side, and a later one of the same jaw
        // would not be drawn.
        if (GeometryJob::IsApplied(*pObject) && !std::exchange(bSideDrawn[bLower], true))
            DrawPlane(*pObject->sideCutPlane, box, bLower ? Green : Blue);
    }
}

void CasePrintTools::OGLDraw(const JawMotionTransform&)
{
    const bool bPoints = document_.parameters.nTool == ObjectPointTool;
    if (!document_.bCutPlanesShown && !bPoints)
        return;
    // Saves what is changed below until glPopAttrib; a return in between would leave the state
    // altered and the stack one deeper.
    glPushAttrib(GL_ENABLE_BIT | GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT | GL_POLYGON_BIT | GL_LINE_BIT |
                 GL_CURRENT_BIT | GL_LIGHTING_BIT);
    glDisable(GL_LIGHTING);
    glDisable(GL_CULL_FACE);
    glPolygonMode(GL_FRONT_AND_BACK, GL_FILL);
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    // The panes are still hidden by what lies before them, but write no depth, so they don't hide
    // what is drawn after them.
    glDepthMask(GL_FALSE);
    glLineWidth(2);
    if (document_.bCutPlanesShown)
        DrawCutPlanes();
    // They lie behind the scan as often as before it.
    glDisable(GL_DEPTH_TEST);
    for (const GeometryObject* pObject : document_.vObjects) {
        if (bPoints && pObject->IsVisible())
            DrawIntraoralPoints(*pObject);
    }
    glPopAttrib();
}

} // namespace Kiru::Geometry
