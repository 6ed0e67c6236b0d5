#pragma once

#include "kiru/math/points.h"

#include <cstdint>
#include <string>

namespace Kiru::OpenGL
{

/// Paints text over the picture that OpenGL has drawn. Places are device coordinates: -1 to 1 from left to
/// right and from bottom to top. Colours are packed, 0x00BBGGRR.
class ScreenTextDrawer
{
public:
    /// A text that belongs to the segment between two places. What nFlags means is between caller and
    /// painter.
    virtual void DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& text,
                                 uint32_t nColour, int nSize, uint32_t nFlags) = 0;
    virtual void DrawTextAt(double x, double y, const std::wstring& text, uint32_t nColour) = 0;

protected:
    ~ScreenTextDrawer() = default;
};

/// Hands the drawer a text that belongs to a position under the current OpenGL matrices, to be painted below
/// it at a distance that follows the zoom. Without a drawer nothing happens.
void DrawTextLabel(const Math::Point& position, const std::wstring& text, uint32_t nColour,
                   ScreenTextDrawer* pDrawer);
/// The same for a text along the segment from a to b.
void DrawSegmentLabel(const Math::Point& a, const Math::Point& b, const std::wstring& text, uint32_t nColour,
                      ScreenTextDrawer* pDrawer, int nSize, uint32_t nFlags);

} // namespace Kiru::OpenGL
