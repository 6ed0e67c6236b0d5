#pragma once

#include "velmora/controller/enums.h"

#include <QWidget>

class QStackedWidget;

namespace Kiru::Components
{

/// The layouts of 3D views, of which one is shown.
class ViewContainer : public QWidget
{
    Q_OBJECT

public:
    explicit ViewContainer(QWidget* pParent);

    /// With its cameras reset and the chosen jaws shown. What isn't a layout changes nothing.
    void SetView(Enums::ViewEnum view);

    /// A 3D view, and all that holds it, is a window to the system. On a busy machine the news of an earlier
    /// size may come after the layout has given such a window another one: it is laid out again then, or it
    /// would stay as small as it was before it was first shown.
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;

private:
    QStackedWidget* pStack_;
};

} // namespace Kiru::Components
