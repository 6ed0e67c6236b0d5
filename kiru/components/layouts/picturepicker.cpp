/*
 * A button in the corner of a view that lays a picture of the case into the scene and takes it
 * away again. A click opens a list; a double click or Enter there runs ShowChosenPicture, which
 * keeps the cameras of all views beside visible pickers, shows the picture and turns views to the
 * side. PutAway undoes this from the kept cameras. The button's own check mark and visibility are
 * only read from the document, in Update, which the study's notices trigger.
 */
#include "kiru/components/layouts/picturepicker.h"

#include "kiru/components/controls/createicon.h"
#include "kiru/components/controls/listview.h"
#include "kiru/components/controls/picturesitemdelegate.h"
#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/picturelistcreator.h"
#include "kiru/studies/study.h"

#include <QMenu>
#include <QMessageBox>
#include <QStringListModel>
#include <QWidgetAction>

#include <algorithm>
#include <cmath>

namespace Kiru::Components
{

namespace
{

constexpr int Margin = 6;
constexpr int ListWidth = 340;
constexpr int MostRows = 3;

Images::PictureList ListPictures(const Studies::Study* pStudy)
{
    return Images::PictureListCreator::GetInternalImageList(pStudy, false, {}, false);
}

bool LooksFromTheSide(const GLWidgetCamera& camera)
{
    // The z part of the turned x axis is 1 or -1 in an exact side view and 0 from the front. Above
    // 0.7 the view is within about 45 degrees of either side.
    return std::abs((Math::Point(1, 0, 0) * camera.rotation).z) > 0.7f;
}

} // namespace

PicturePicker::PicturePicker(GLWidget* pView)
    : QToolButton(pView), pView_(pView), pDelegate_(new PicturesItemDelegate(this))
{
    setIcon(CreateIcon(":/resources/xray.png"));
    setIconSize(QSize(1, 1) * ApplicationSettings::GetIconSize());
    setToolTip(tr("Show a picture of the case, or take it away"));
    setAccessibleName(tr("Pictures"));
    setCheckable(true);
    setCursor(Qt::ArrowCursor);
    // Keeps clicks on the button from reaching the view below it.
    setAttribute(Qt::WA_NoMousePropagation);
    move(Margin, Margin);
    hide();
}

PicturePicker::~PicturePicker()
{
    if (pStudy_)
        pStudy_->RemoveObserver(this);
}

void PicturePicker::SetStudy(Studies::Study* pStudy)
{
    if (pStudy_)
        pStudy_->RemoveObserver(this);
    pStudy_ = pStudy;
    if (pStudy_)
        pStudy_->AddObserver(this);
    pDelegate_->SetStudy(pStudy);
    // The kept cameras belong to a picture of the former study.
    vEarlierViews_.clear();
    Update();
}

void PicturePicker::Changed()
{
    // A job tells it from its own thread.
    QMetaObject::invokeMethod(this, &PicturePicker::Update);
}

void PicturePicker::CurrentGeometryChanged()
{
    QMetaObject::invokeMethod(this, [this] {
        // Before Update, which reads whether a picture is still visible. No undo step, because the
        // user didn't ask for it.
        PutAway(false);
        Update();
    });
}

void PicturePicker::Update()
{
    const Geometry::Geometry* pDocument = pView_->GetGeometry();
    setChecked(pDocument && pDocument->IsXRayVisible());
    setVisible(pDocument && !ListPictures(pStudy_).empty());
}

void PicturePicker::nextCheckState()
{
    // The base isn't called, so a click doesn't toggle the button. Closing the list without a
    // choice thus leaves it unchecked.
    isChecked() ? PutAway(true) : OpenList();
}

void PicturePicker::OpenList()
{
    // List and menu are built on first use and kept; later calls only change the names and the
    // size.
    if (!pList_) {
        pList_ = new ListView;
        pList_->setModel(new QStringListModel(pList_));
        pList_->setItemDelegate(pDelegate_);
        pList_->setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
        pList_->setEditTriggers(QAbstractItemView::NoEditTriggers);
        pList_->setToolTip(tr("Double-click a picture to show it"));
        connect(pList_, &ListView::mouseDoubleClicked, this, &PicturePicker::ShowChosenPicture);
        connect(pList_, &ListView::activated, this, &PicturePicker::ShowChosenPicture);
        // A menu stays on the screen, and closes with Esc or a click beside it.
        auto* pMenu = new QMenu(this);
        auto* pEntry = new QWidgetAction(pMenu);
        // The action takes ownership of the list, which is why it was made without a parent.
        pEntry->setDefaultWidget(pList_);
        pMenu->addAction(pEntry);
    }
    QStringList names;
    for (const Images::InternalImage* pPicture : ListPictures(pStudy_))
        names << QString::fromStdWString(pPicture->strName);
    static_cast<QStringListModel*>(pList_->model())->setStringList(names);
    pList_->setCurrentIndex(pList_->model()->index(0, 0));
    // The row height depends on the style, which must be applied before it is asked for.
    pList_->ensurePolished();
    // Two pictures give two rows, five give three rows and scrolling.
    pList_->setFixedSize(ListWidth, std::min(names.size(), MostRows) * pList_->sizeHintForRow(0) +
                                        2 * pList_->frameWidth());

    auto* pMenu = static_cast<QMenu*>(pList_->window());
    // It measures its entries only when they change.
    QAction* pEntry = pMenu->actions().front();
    // The number serves only to change the entry: going from 2 to 3 names makes the menu measure
    // again. With an equal count the height hasn't changed either.
    pEntry->setData(names.size());
    pMenu->popup(mapToGlobal(rect().bottomLeft()));
    pList_->setFocus();
}

std::vector<PicturePicker*> PicturePicker::GetShownPickers() const
{
    std::vector<PicturePicker*> pickers;
    for (PicturePicker* pPicker : window()->findChildren<PicturePicker*>())
        if (pPicker->isVisible())
            pickers.push_back(pPicker);
    return pickers;
}

void PicturePicker::ShowChosenPicture()
{
    pList_->window()->hide();
    Geometry::Geometry* pDocument = pView_->GetGeometry();
    Images::InternalImage* pPicture =
        Images::GetPictureAt(ListPictures(pStudy_), pList_->currentIndex().row());
    if (!pDocument || !pPicture || pDocument->IsXRayVisible())
        return;
    if (!pPicture->GetImage()) {
        QMessageBox::critical(window(), tr("Pictures"), tr("This picture can't be read."));
        return;
    }

    const std::vector<PicturePicker*> pickers = GetShownPickers();
    // The cameras are kept before anything is shown or turned, each with a note on whether its
    // view will be turned.
    for (PicturePicker* pPicker : pickers) {
        pPicker->vEarlierViews_.clear();
        for (GLWidget* pView : pPicker->pView_->GetLayout()->GetViews())
            pPicker->vEarlierViews_.push_back(
                {pView, pView->GetCamera(), !LooksFromTheSide(pView->GetCamera())});
    }
    Images::CasePictures& pictures = pDocument->GetPictures();
    const Images::PictureList all = pictures.GetStudyPictures();
    auto pSet = std::make_unique<History::HistorySet>();
    // The index counts in the study's pictures, not in the rows of the list, so the picture is
    // looked up by its pointer.
    pictures.SetXRayIndex(static_cast<int>(std::ranges::find(all, pPicture) - all.begin()), true, false,
                          pSet.get());
    // This records the cameras too.
    pictures.SetXRayVisible(true, true, pSet.get());
    // Only after the cameras are recorded, so that undo returns to the directions from before.
    for (const PicturePicker* pPicker : pickers)
        for (const EarlierView& earlier : pPicker->vEarlierViews_)
            if (earlier.bTurned)
                earlier.pView->SetViewDirection(RightView);
    // Picture, visibility and cameras share one set and so make one undo step.
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

void PicturePicker::PutAway(bool bRecord)
{
    auto pSet = std::make_unique<History::HistorySet>();
    bool bWasShown = false;
    // Goes through all documents, since the one with the picture need not be the current one.
    // Without a study the loop doesn't run.
    for (uint32_t i = 0; pStudy_ && i < pStudy_->GetGeometryCount(); ++i) {
        if (Geometry::Geometry& document = *pStudy_->GetGeometry(i); document.IsXRayVisible()) {
            document.GetPictures().SetXRayVisible(false, true, pSet.get());
            bWasShown = true;
        }
    }
    if (!bWasShown)
        return;
    for (const PicturePicker* pPicker : GetShownPickers()) {
        for (const EarlierView& earlier : pPicker->vEarlierViews_) {
            // A view that was turned gets its whole old camera back. One that already looked from
            // the side keeps the pose the user has given it since, and only its jaw settings
            // return.
            GLWidgetCamera camera = earlier.bTurned ? earlier.camera : earlier.pView->GetCamera();
            camera.bMaxilla = earlier.camera.bMaxilla;
            camera.bMandible = earlier.camera.bMandible;
            camera.nBitingJaw = earlier.camera.nBitingJaw;
            earlier.pView->SetCamera(camera);
        }
    }
    // Otherwise the set is dropped here, and the change can't be undone.
    if (bRecord)
        History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

} // namespace Kiru::Components
