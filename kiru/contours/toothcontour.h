#pragma once

#include "kiru/contours/toothpoints.h"

#include <memory>
#include <string>

namespace Kiru::Geometry
{
class Geometry;
struct MousePlace;
} // namespace Kiru::Geometry

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Contours
{

class JawSurface;

/// The outline of one tooth on its jaw: first the points that were clicked, then, once it is built, the close
/// chain along the gum line. It has to be held by a shared pointer: undo steps keep it alive.
class ToothContour : public std::enable_shared_from_this<ToothContour>
{
public:
    ToothContour(Geometry::Geometry* pDocument, uint32_t nTooth) : pGeometry(pDocument)
    {
        SetToothIndex(nTooth);
    }

    // toothcontour.cpp: editing
    /// The name and the jaw follow.
    void SetToothIndex(uint32_t nTooth);
    uint32_t GetToothIndex() const { return nToothIndex_; }
    /// Before a change of the points or the flag. Without a set it is an undo step of its own.
    void RecordState(History::HistorySet* pSet);

    // Recorded in the same way.
    void AddPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet);
    /// In the middle of the longer of the point's two segments, if the surface leads there.
    void InsertPoint(int nIndex);
    void RemovePoint(int nIndex);
    void Reset(History::HistorySet* pSet);

    // Not recorded.
    void ReversePoints();
    /// So many points on either side follow along the surface, the less the farther they are.
    void DragPoint(const JawSurface& jaw, int nIndex, uint32_t nNeighbours,
                   const Math::GeometryObjectPoint& target);

    // toothcontour_view.cpp
    /// The nearest point under the mouse whose face looks at the viewer; -1 for none.
    int PickPoint(const Geometry::MousePlace& mouse) const;
    // In the coordinates of the jaw's mesh.
    void Draw() const;
    void DrawToothAxis() const;
    void DrawConePreview() const;

    Geometry::Geometry* pGeometry;
    std::wstring sName;
    bool bUpperJaw = true;
    /// Their faces are hints: the mesh may have been cut since.
    Chain aPoints;
    bool bBuilt = false;
    /// Those that the last colouring has found inside; 0 for a contour that closes no tooth off.
    uint32_t nColoredFaces = 0;
    /// Its tooth was cut out along it, and lacks a part of its crown.
    bool bTearsCrown = false;

private:
    void NotifyOwner() const;

    uint32_t nToothIndex_ = 0;
};

} // namespace Kiru::Contours
