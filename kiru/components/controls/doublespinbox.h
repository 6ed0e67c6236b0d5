#pragma once

#include "kiru/components/controls/numberbox.h"

namespace Kiru::Components
{

/// Reports only what the user changes: each step of the arrows, and a typed number when it is complete.
class DoubleSpinBox : public NumberBox
{
    Q_OBJECT

public:
    explicit DoubleSpinBox(QWidget* pParent = nullptr);

    /// Isn't reported.
    void SetValue(double fValue);
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;

signals:
    /// The first change since the box got the keyboard asks for an undo step; the later ones belong to it.
    void valueChanged(double val, bool bAddHistory);
    void FocusIn();
    void EnterPressed();

protected:
    void focusInEvent(QFocusEvent* pEvent) override;

private slots:
    void valueChangedSlot(double d);
    void editingFinishedSlot();

private:
    void ReportChange();

    bool bAddHistory_ = false;
    double fLastValue_ = 0;
    bool bDoubleClick_ = false;
    /// A mouse button or a key that steps is held.
    bool bPressed_ = false;
};

} // namespace Kiru::Components
