#pragma once

#include "kiru/components/layouts/baseviewwidget.h"

namespace Kiru::Components
{

/// The same side by side.
class RevDoubleViewWidget : public BaseViewWidget
{
    Q_OBJECT

public:
    explicit RevDoubleViewWidget(QWidget* pParent);
};

} // namespace Kiru::Components
