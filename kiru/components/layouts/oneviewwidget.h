/*
 * Declares the layout with a single view, whose display mode can be set from outside.
 */
#pragma once

#include "kiru/components/layouts/baseviewwidget.h"

namespace Kiru::Components
{

/// One view.
class OneViewWidget : public BaseViewWidget
{
    Q_OBJECT

public:
    explicit OneViewWidget(QWidget* pParent);

    void SetDisplayMode(uint32_t nMode);
};

} // namespace Kiru::Components
