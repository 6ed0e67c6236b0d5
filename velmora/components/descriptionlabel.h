#pragma once

#include "velmora/components/backgroundwidget.h"

class QLabel;

namespace Kiru::Components
{

/// What a workflow is for: a title and a few words below it.
class DescriptionLabel : public BackgroundWidget
{
    Q_OBJECT

public:
    DescriptionLabel(const QString& title, const QString& description, QWidget* pParent);

    /// A line between title and description.
    void SetText(const QString& text);

    /// As wide as the picture above it and as high as the text needs.
    QSize sizeHint() const override;
    QSize minimumSizeHint() const override { return sizeHint(); }

private:
    QLabel* pText_;
};

} // namespace Kiru::Components
