#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"

#include <cstdint>

namespace Kiru::Components
{

/// How a view looks at the case and what it shows of it; undo copies it whole.
///
/// In eye space x runs to the right, y up and z away from the viewer, and the shorter side of the view is 2
/// long. A point of the case gets there by rotation, then pan, then scale.
struct GLWidgetCamera {
    enum Jaw : uint8_t { NoJaw, Maxilla, Mandible };

    Math::Matrix rotation;
    /// Millimetres along the axes of eye space.
    Math::Point pan;
    float fZoom = 1;
    bool bMaxilla = true;
    bool bMandible = true;
    /// The jaw whose biting surface the view was set to. The other jaw, which covers it, stays away as long
    /// as there is this one to see.
    Jaw nBitingJaw = NoJaw;

    /// The front view.
    GLWidgetCamera();

    /// From millimetres to eye space.
    float GetScale() const;
    /// From the case to eye space.
    Math::Matrix GetModelView() const;

    /// False, and no change, for a value that is no direction; see ViewDirection.
    bool SetDirection(uint32_t nPreset);
    void SetRotation(const Math::Matrix& newRotation);
    /// Turns the case about the axes of eye space, by degrees and right-handed. The pivot, a point of the
    /// case, keeps its place on the screen.
    void Turn(float fAboutX, float fAboutY, const Math::Point& pivot);
    /// Shows the box, which is given in the turned frame, as large as it fits into a view that reaches this
    /// far from its middle.
    void Fit(const Math::BoundingBox& box, float fHalfWidth, float fHalfHeight);
    /// Moves the case on the screen, by lengths of eye space.
    void Move(float fRight, float fUp);
    /// What is at this place of eye space stays there.
    void Zoom(float fFactor, float fX, float fY);
};

} // namespace Kiru::Components
