#pragma once

#include <QWidget>

namespace Kiru::Components
{

class JawFilePanel;

/// The page on which the scans of both jaws are chosen, the upper above the lower one.
class KiruFileDialog : public QWidget
{
    Q_OBJECT

public:
    explicit KiruFileDialog(QWidget* pParent);

    /// For a new case.
    void Reset();
    /// Shows what the open case has.
    void Update();
    /// Those that were chosen for the last case, and not opened.
    void ForgetFiles();

private:
    JawFilePanel* pMaxilla_;
    JawFilePanel* pMandible_;
};

} // namespace Kiru::Components
