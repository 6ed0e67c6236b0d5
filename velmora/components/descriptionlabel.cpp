/*
 * Stacks a centred title, an optional line and a description from the top down on a transparent
 * background. The constructor makes the three labels, SetText fills the middle one, and the size
 * hint gives a fixed width with the height that the layout needs for it.
 */
#include "velmora/components/descriptionlabel.h"

#include <QLabel>
#include <QVBoxLayout>

namespace Kiru::Components
{

DescriptionLabel::DescriptionLabel(const QString& title, const QString& description, QWidget* pParent)
    : BackgroundWidget(":/resources/transparent.png", pParent)
{
    const auto makeLabel = [this](const QString& text, const QString& style, const QString& name = {}) {
        auto* pLabel = new QLabel(text, this);
        pLabel->setObjectName(name);
        pLabel->setStyleSheet("QLabel { " + style + " background-color: rgba(0,0,0,0%); }");
        pLabel->setAlignment(Qt::AlignCenter);
        // The height of a text is asked for before it is shown.
        pLabel->ensurePolished();
        return pLabel;
    };
    QLabel* pTitle = makeLabel(title, "color : #7fb0f5; font-size: 20px;", "descriptionTitle");
    pTitle->setWordWrap(true);
    pText_ = makeLabel({}, "font-size: 14px;");
    pText_->hide();
    QLabel* pDescription = makeLabel(description, "color : #b1b1b1; font-size: 14px;");
    pDescription->setWordWrap(true);

    auto* pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pTitle);
    pLayout->addWidget(pText_);
    pLayout->addWidget(pDescription);
    pLayout->addStretch();
}

QSize DescriptionLabel::sizeHint() const
{
    constexpr int Width = 250;
    // Wrapped text has no height of its own until a width is given.
    return {Width, heightForWidth(Width)};
}

void DescriptionLabel::SetText(const QString& text)
{
    pText_->setText(text);
    // A hidden label takes no room in the layout, so an empty text leaves no gap.
    pText_->setVisible(!text.isEmpty());
}

} // namespace Kiru::Components
