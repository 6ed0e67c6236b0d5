#pragma once

#include "kiru/components/baseviewwidget.h"

namespace Kiru::Components
{

/// The biting surfaces of both jaws side by side, with room for the stage table below them.
class AlignerDoubleViewWidget : public BaseViewWidget
{
    Q_OBJECT

public:
    explicit AlignerDoubleViewWidget(QWidget* pParent);
};

} // namespace Kiru::Components
