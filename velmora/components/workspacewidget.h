#pragma once

#include "velmora/components/scannedcode.h"
#include "velmora/controller/enums.h"
#include "velmora/controller/opencase.h"

#include <QPointer>
#include <QWidget>

class QLineEdit;
class QStackedWidget;

namespace Kiru::Components
{

class AgileFileDialog;
class HistoryWidget;
class KiruFileDialog;
class SingleKiruFileDialog;
class ViewContainer;

/// The page on which a case is worked at: on the left the 3D views or a page where files are chosen, on the
/// right the toolbar, the tab of the step and the step bar.
class WorkspaceWidget : public QWidget
{
    Q_OBJECT

public:
    WorkspaceWidget();
    ~WorkspaceWidget() override;

public slots:
    void SetView(Kiru::Enums::ViewEnum view);

protected:
    /// Lists, sliders and the like keep the keys with which they are used; the shortcuts of the workspace are
    /// among them. A scanned barcode goes to its own field, whatever has the keyboard.
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;

private:
    /// What the keyboard was for when a code may have begun.
    struct Typing {
        QPointer<QLineEdit> pField;
        QString text;
        Controller::OpenCase::Typed inCase;
    };

    static Typing LookAtField(QWidget* pFocus);
    /// The field and the case are as if the code had never been there.
    static void TakeBack(const Typing& typing);

    HistoryWidget* pHistory_;
    QStackedWidget* pViews_;
    ViewContainer* pViewContainer_;
    KiruFileDialog* pFileDialog_;
    SingleKiruFileDialog* pSingleFileDialog_;
    AgileFileDialog* pFileBrowser_ = nullptr;
    ScannedCode scanned_;
    Typing beforeCode_;
    /// Whole, but for the Return that is still to come.
    QString code_;
};

} // namespace Kiru::Components
