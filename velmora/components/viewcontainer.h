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

private:
    QStackedWidget* pStack_;
};

} // namespace Kiru::Components
