#pragma once

#include "kiru/components/layouts/baseviewwidget.h"

namespace Kiru::Components
{

/// The case from the front, beside it a side view and the biting surface of the upper jaw, or
/// of a lower one that is alone.
class OcclusionViewWidget : public BaseViewWidget
{
    Q_OBJECT

public:
    explicit OcclusionViewWidget(QWidget* pParent);

    void ResetView(History::HistorySet* pSet) override;
};

} // namespace Kiru::Components
