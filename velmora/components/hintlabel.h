#pragma once

#include <QTextEdit>

namespace Kiru::Components
{

/// Help in larger letters.
class HintLabel : public QTextEdit
{
    Q_OBJECT

public:
    explicit HintLabel(QWidget* pParent) : QTextEdit(pParent) { setStyleSheet("font-size: 18px;"); }
};

} // namespace Kiru::Components
