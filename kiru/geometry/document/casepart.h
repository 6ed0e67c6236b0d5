#pragma once

#include "kiru/geometry/mouse/mousedrag.h"
#include "kiru/utils/chunkstream.h"

#include <memory>
#include <string>
#include <vector>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Geometry
{

class Geometry;
class JawMotionTransform;

/// The share of one subject in a case model. This is what the document does to all of them; their order is
/// the table in geometry_parts.cpp.
class CasePart
{
public:
    explicit CasePart(Geometry& document) : document_(document) {}
    virtual ~CasePart() = default;
    CasePart(const CasePart&) = delete;
    CasePart& operator=(const CasePart&) = delete;

    Geometry& GetDocument() const { return document_; }

    virtual void Clear() = 0;
    /// A copy of its own of all that the other document has of this subject. The objects are here already.
    virtual void CopyFrom(const Geometry& source) = 0;
    /// The meshes of these jaws were moved for good. Undo calls it with the inverse, so nothing is recorded.
    virtual void MoveWithJaws(const Math::Matrix& /*m*/, bool /*bUpper*/, bool /*bLower*/) {}
    /// The object with this code is about to leave the case. Without a set nothing is recorded.
    virtual void ForgetObject(uint32_t /*code*/, History::HistorySet* /*pSet*/) {}
    /// The scan of this jaw has left the case, or another has taken its place: what was marked on it goes.
    /// Nothing is recorded.
    virtual void ForgetJaw(bool /*bUpper*/) {}

    /// After the objects, with the view's own matrix on the modelview stack. Leaves the GL state as it was.
    virtual void OGLDraw(const JawMotionTransform& /*transform*/) {}

    /// What a press of the left button would take hold of; null for nothing.
    virtual std::unique_ptr<MouseDrag> FindDrag(DragRank /*rank*/, const MousePlace& /*mouse*/)
    {
        return nullptr;
    }
    /// It has handles to drag although none of the document's flags says so.
    virtual bool HasHandles() const { return false; }
    /// False keeps a tool from taking points that the document's flags would let it have.
    virtual bool AllowsPick(uint32_t /*nTool*/) const { return true; }
    // The first part that answers true to one of these has used it up.
    /// A click of the left button that took hold of nothing.
    virtual bool Click(const MousePlace& /*mouse*/) { return false; }
    virtual bool DoubleClick(const MousePlace& /*mouse*/) { return false; }
    /// Whatever the tool, and before a point is picked for it.
    virtual bool RightClick(const MousePlace& /*mouse*/) { return false; }
    /// Its first click has been a click like any other.
    virtual bool DoubleRightClick(const MousePlace& /*mouse*/) { return false; }
    /// A point that was picked for the current tool, which is allowed to take it. One with the id NoObject
    /// lies in the volume, and its position is in the world.
    virtual bool AddPickedPoint(const Math::GeometryObjectPoint& /*point*/, const Math::Matrix& /*view*/)
    {
        return false;
    }
    /// A Qt::Key, pressed in a view without Control and Alt. Shift and Tab is Qt::Key_Tab too.
    virtual bool PressKey(int /*nKey*/, bool /*bShift*/) { return false; }
    /// The tool is changed or put away: what was begun with it ends.
    virtual void EndTool(History::HistorySet* /*pSet*/) {}

    /// Of the model file. Every part sees every section; false when it is its own and damaged.
    virtual bool LoadKIRUSection(uint8_t /*nVersion*/, const Utils::Chunk& /*chunk*/) { return true; }
    /// All sections are read, and the objects stand in their places.
    virtual void FinishKIRULoad() {}
    /// Every part is asked for every tag, in the order of the file. False when a write has failed.
    virtual bool SaveKIRUSection(uint32_t /*nTag*/, QIODevice& /*file*/) const { return true; }

protected:
    Geometry& document_;
};

} // namespace Kiru::Geometry
