#pragma once

#include <QWidget>

class QPushButton;

namespace Kiru::Components
{

/// Chooses the jaws that the tools of a tab work on.
class ApplyToWidget : public QWidget
{
    Q_OBJECT

public:
    explicit ApplyToWidget(QWidget* pParent);

    /// Offers and selects the jaws that there are. Tabs call it when they are shown.
    void UpdateFromController();
    /// For tabs that work on the lower jaw only.
    void ForceMandible();

signals:
    /// A button is pressed; the choice changes with its release.
    void Changed();
    /// The user has chosen, and the controller knows it.
    void Chosen();

private slots:
    void ApplyToChanged(int nButton);
    void ApplyToClicked(int nButton);

private:
    QPushButton* pBoth_;
    QPushButton* pMaxilla_;
    QPushButton* pMandible_;
};

} // namespace Kiru::Components
