#pragma once

#include <QWidget>

namespace Kiru::Components
{

class BaseViewWidget;
class JawFilePanel;

/// The page on which one file is chosen that holds the whole case.
class SingleKiruFileDialog : public QWidget
{
    Q_OBJECT

public:
    explicit SingleKiruFileDialog(QWidget* pParent);

    /// For a new case.
    void Reset();
    /// Shows what the open case has.
    void Update();
    /// One that was chosen for the last case, and not opened.
    void ForgetFile();
    BaseViewWidget* GetView() const;

private:
    JawFilePanel* pPanel_;
};

} // namespace Kiru::Components
