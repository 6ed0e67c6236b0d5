#include "kiru/components/glwidgetcamera.h"

#include "kiru/components/layouts/baseviewwidget.h"

#include <algorithm>

namespace Kiru::Components
{

namespace
{

/// What the shorter side of a view shows at zoom 1, in millimetres: a few teeth.
constexpr float ShownAtZoomOne = 56;
constexpr float MinimumZoom = 0.02f;
constexpr float MaximumZoom = 200;
/// The part of the view that a fitted case fills.
constexpr float Filled = 0.9f;

/// A direction is a turn about the case's vertical axis and then one about the horizontal axis of the screen.
struct Direction {
    uint32_t nPreset;
    float fAboutVertical;
    float fAboutHorizontal;
};

constexpr Direction Directions[] = {
    {FrontView, 180, -90},
    {BackView, 0, -90},
    {LeftView, -90, -90},
    {RightView, 90, -90},
    {LowerTeethView, 180, 180},
    {6, 180, 180},
    {LowerBaseView, 180, 0},
    {UpperTeethView, 180, 0},
    {9, 180, 0},
    {12, 180, 0},
    {UpperBaseView, 0, 180},
};

} // namespace

GLWidgetCamera::GLWidgetCamera()
{
    SetDirection(FrontView);
}

float GLWidgetCamera::GetScale() const
{
    return 2 * fZoom / ShownAtZoomOne;
}

Math::Matrix GLWidgetCamera::GetModelView() const
{
    const float scale = GetScale();
    Math::Matrix m;
    m.Scale(scale, scale, scale);
    m.Translate(pan.x, pan.y, pan.z);
    m.Multiply(rotation);
    return m;
}

bool GLWidgetCamera::SetDirection(uint32_t nPreset)
{
    const auto* found =
        std::ranges::find(Directions, nPreset, [](const Direction& direction) { return direction.nPreset; });
    if (found == std::end(Directions))
        return false;
    Math::Matrix direction;
    direction.RotateX(found->fAboutHorizontal);
    direction.RotateZ(found->fAboutVertical);
    SetRotation(direction);
    // The base of a jaw is seen from the side of the other one's teeth.
    if (nPreset == UpperBaseView || nPreset == LowerBaseView)
        nBitingJaw = nPreset == UpperBaseView ? Maxilla : Mandible;
    return true;
}

void GLWidgetCamera::SetRotation(const Math::Matrix& newRotation)
{
    rotation = newRotation;
    // Looking up shows the teeth of the upper jaw, looking down those of the lower one.
    constexpr float Steep = 0.9f;
    const float upwards = (Math::Point(0, 0, 1) * rotation).z;
    nBitingJaw = upwards > Steep ? Maxilla : upwards < -Steep ? Mandible : NoJaw;
}

void GLWidgetCamera::Turn(float fAboutX, float fAboutY, const Math::Point& pivot)
{
    const Math::Point before = pivot * rotation;
    Math::Matrix turned;
    turned.RotateX(fAboutX);
    turned.RotateY(fAboutY);
    turned.Multiply(rotation);
    rotation = turned;
    pan += before - pivot * rotation;
}

void GLWidgetCamera::Fit(const Math::BoundingBox& box, float fHalfWidth, float fHalfHeight)
{
    const Math::Point size = box.ptMax - box.ptMin;
    pan = -box.GetCenter();
    // A single point has no size.
    const float scale =
        2 * Filled * std::min(fHalfWidth / std::max(size.x, 1.0f), fHalfHeight / std::max(size.y, 1.0f));
    fZoom = std::clamp(scale * ShownAtZoomOne / 2, MinimumZoom, MaximumZoom);
}

void GLWidgetCamera::Move(float fRight, float fUp)
{
    pan += Math::Point(fRight, fUp, 0) / GetScale();
}

void GLWidgetCamera::Zoom(float fFactor, float fX, float fY)
{
    const Math::Point place(fX, fY, 0);
    pan -= place / GetScale();
    fZoom = std::clamp(fZoom * fFactor, MinimumZoom, MaximumZoom);
    pan += place / GetScale();
}

} // namespace Kiru::Components
