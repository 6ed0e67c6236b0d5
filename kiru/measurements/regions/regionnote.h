#pragma once

#include "kiru/math/colour.h"
#include "kiru/math/points.h"
#include "kiru/utils/ref.h"

#include <array>
#include <string>
#include <vector>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Notes
{

/// Undo copies it whole.
struct RegionNoteData {
    /// Year, month, day, hour, minute and second, in local time.
    std::array<int32_t, 6> created{};
    /// Of the lower left corner of the text, in device coordinates.
    Math::Point position;
    /// Of the box and of the faces that are painted into the region.
    Geometry::Colour colour;
    std::wstring text;
    std::wstring title;
    bool visible = false;
};

/// What the user has written about a region of a model, shown in a box over the view. Sizes are pixels.
class RegionNote : public Utils::RefCounted
{
public:
    struct Size {
        int nWidth = 0;
        int nHeight = 0;
    };

    /// Created now.
    explicit RegionNote(Geometry::Geometry& document);

    /// The title and, below it, the text, in lines of at most 100 characters without their spaces.
    std::wstring GetDisplayText() const;
    /// Around the text alone.
    Size MeasureBox() const;
    /// With OpenGL set up for pixels from the lower left corner. A note without a text isn't drawn or hit.
    void Draw2D(const Size& viewport) const;
    /// At device coordinates.
    bool HitTest(float x, float y, const Size& viewport) const;
    /// It can't leave the view to the left.
    void SetPosition(const Math::Point& position, bool bWithHistory);

    RegionNoteData data;

private:
    bool IsShown() const { return data.visible && !data.text.empty(); }
    std::vector<std::wstring> GetLines() const;

    Geometry::Geometry& document_;
};

} // namespace Kiru::Notes
