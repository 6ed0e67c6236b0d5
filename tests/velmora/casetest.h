#pragma once

#include "tests/velmora/editortest.h"

#include <QMouseEvent>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Fixtures
{

/// Work on two jaws, with the mouse in the 3D view.
class CaseTest : public EditorTest
{
protected:
    /// The jaws are seen by the patient's right front corner.
    void StartWork(Editor& editor);
    /// Where a place in the world lies in the view.
    QPoint See(const Math::Point& p) const;
    void RightClick(const Math::Point& p);
    void Send(QEvent::Type type, const QPoint& place, Qt::MouseButtons buttons,
              Qt::KeyboardModifiers modifiers = Qt::NoModifier);

    Geometry::Geometry* pDocument = nullptr;
    Components::GLWidget* pView = nullptr;
};

} // namespace Kiru::Fixtures
