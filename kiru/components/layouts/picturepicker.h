#pragma once

#include "kiru/components/glwidgetcamera.h"
#include "kiru/studies/studyobserver.h"

#include <QToolButton>

#include <vector>

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Components
{

class GLWidget;
class ListView;
class PicturesItemDelegate;

/// The pictures button of a layout, there while the case has pictures. It lists them; a double click shows
/// one in place of the jaws, and the button takes it away again.
class PicturePicker : public QToolButton, private Studies::StudyObserver
{
    Q_OBJECT

public:
    /// In the corner of this view of a layout.
    explicit PicturePicker(GLWidget* pView);
    ~PicturePicker() override;

    /// May be null. Always null before the study is deleted.
    void SetStudy(Studies::Study* pStudy);
    /// All layouts that are shown get their jaws back.
    void PutAway(bool bRecord);

private:
    /// How a view was before the picture came.
    struct EarlierView {
        GLWidget* pView;
        GLWidgetCamera camera;
        /// The picture, which stands in the middle plane, would have been seen by its edge.
        bool bTurned;
    };

    void nextCheckState() override;
    void OpenList();
    void ShowChosenPicture();
    void Update();
    /// Those of the layouts that are shown in the window.
    std::vector<PicturePicker*> GetShownPickers() const;

    void Changed() override;
    void ImagesChanged() override { Changed(); }
    void CurrentGeometryChanged() override;

    GLWidget* pView_;
    Studies::Study* pStudy_ = nullptr;
    /// Made when it is first asked for.
    ListView* pList_ = nullptr;
    PicturesItemDelegate* pDelegate_;
    std::vector<EarlierView> vEarlierViews_;
};

} // namespace Kiru::Components
