#pragma once

#include "kiru/components/layouts/baseviewwidget.h"

namespace Kiru::Components
{

/// Side by side, both with the incisors up, as a text on the bases is read.
class RevRotDoubleViewWidget : public BaseViewWidget
{
    Q_OBJECT

public:
    explicit RevRotDoubleViewWidget(QWidget* pParent);

    /// 0: each view shows its own jaw. 1: both show everything.
    void SetDisplayMode(uint32_t nMode);
};

} // namespace Kiru::Components
