#pragma once

#include <QWidget>

class QLabel;

namespace Kiru::Components
{

/// The title of the current step, and its help.
class StepDescriptionWidget : public QWidget
{
    Q_OBJECT

public:
    StepDescriptionWidget();
    ~StepDescriptionWidget() override;

public slots:
    void HelpClicked();
    void Update();

private:
    QLabel* pTitle_;
    QLabel* pDescription_;
};

} // namespace Kiru::Components
