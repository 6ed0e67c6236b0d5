#pragma once

#include "velmora/controller/enums.h"

#include <QWidget>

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
    /// among them.
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;

private:
    HistoryWidget* pHistory_;
    QStackedWidget* pViews_;
    ViewContainer* pViewContainer_;
    KiruFileDialog* pFileDialog_;
    SingleKiruFileDialog* pSingleFileDialog_;
    AgileFileDialog* pFileBrowser_ = nullptr;
};

} // namespace Kiru::Components
