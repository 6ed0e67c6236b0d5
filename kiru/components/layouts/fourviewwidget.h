#pragma once

#include "kiru/components/layouts/baseviewwidget.h"

namespace Kiru::Components
{

/// Four views: the case from the front and from the patient's right, and the biting surfaces of both jaws.
class FourViewWidget : public BaseViewWidget
{
    Q_OBJECT

public:
    explicit FourViewWidget(QWidget* pParent);

    /// All views show everything.
    void ShowSameContentInAllViews();
    /// The first view shows everything, the others one kind of content each.
    void ShowSplitContent();
};

} // namespace Kiru::Components
