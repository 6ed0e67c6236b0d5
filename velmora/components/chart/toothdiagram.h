#pragma once

#include <QWidget>

namespace Kiru::Components
{

/// A button for each tooth, in the form of the two arches; a click makes its bracket the current one.
class ToothDiagram : public QWidget
{
    Q_OBJECT

public:
    explicit ToothDiagram(QWidget* pParent = nullptr);

private slots:
    void ToothClicked(int nTooth);
};

} // namespace Kiru::Components
