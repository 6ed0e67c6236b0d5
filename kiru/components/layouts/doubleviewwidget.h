#pragma once

#include "kiru/components/layouts/baseviewwidget.h"

namespace Kiru::Components
{

/// The biting surfaces of the upper and the lower jaw above each other.
class DoubleViewWidget : public BaseViewWidget
{
    Q_OBJECT

public:
    explicit DoubleViewWidget(QWidget* pParent);
};

} // namespace Kiru::Components
