#include "velmora/components/helpwindow.h"

#include <QDialogButtonBox>
#include <QTextEdit>
#include <QVBoxLayout>

#include <cmath>

namespace Kiru::Components
{

HelpWindow::HelpWindow(QWidget* pParent) : QDialog(pParent), pText_(new QTextEdit(this))
{
    pText_->setReadOnly(true);
    auto* pButtons = new QDialogButtonBox(QDialogButtonBox::Close, this);
    connect(pButtons, &QDialogButtonBox::rejected, this, &QDialog::close);
    auto* pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pText_);
    pLayout->addWidget(pButtons);
}

void HelpWindow::SetHelp(const QString& title, const QString& text)
{
    setWindowTitle(title);
    pText_->setHtml(text);
    const QSize room = parentWidget()->window()->size() * 0.95;
    ensurePolished();
    // With room for the frame of the text and for a scroll bar, which otherwise would stay once it is there.
    const QSize around = layout()->sizeHint() - pText_->sizeHint() + QSize(32, 16);
    QTextDocument& document = *pText_->document();
    // Narrow lines are read more easily.
    int nWidth = 500;
    const auto getSize = [&] {
        document.setTextWidth(nWidth);
        return QSize(nWidth, static_cast<int>(std::ceil(document.size().height()))) + around;
    };
    QSize size = getSize();
    for (; size.height() > room.height() && size.width() < room.width(); size = getSize())
        nWidth += 50;
    resize(size);
}

} // namespace Kiru::Components
