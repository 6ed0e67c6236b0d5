#pragma once

#include <QWidget>

class QLabel;
class QStackedWidget;
class QToolButton;

namespace Kiru::Components
{

class FileBrowser;
class OneViewWidget;

/// A place for the model of one jaw: a file browser until there is one, then the model itself.
class JawFilePanel : public QWidget
{
    Q_OBJECT

public:
    /// Without the other jaw in the view.
    JawFilePanel(const QString& title, bool bMaxilla, bool bMandible, QWidget* pParent);

    void ShowBrowser();
    void ShowModel(const QString& name);
    /// Does nothing where a model is shown.
    void FocusBrowser();
    /// One that is highlighted or typed, and not opened.
    void ForgetFile();
    OneViewWidget* GetView() const { return pView_; }

signals:
    void FilePicked(const QString& path);
    void RemoveClicked();

protected:
    void showEvent(QShowEvent* pEvent) override;

private:
    bool bMaxilla_;
    bool bMandible_;
    QLabel* pFile_;
    QToolButton* pVolume_;
    QToolButton* pRemove_;
    QStackedWidget* pPages_;
    FileBrowser* pBrowser_;
    OneViewWidget* pView_;
};

} // namespace Kiru::Components
