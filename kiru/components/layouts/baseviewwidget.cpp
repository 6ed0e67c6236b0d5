/*
 * Holds the views of a layout and spreads commands and study events over them. Derived layouts
 * create their views with AddView, whose order gives the indices that the study uses later. Some
 * commands go to the focused view alone, others to all, and points picked in a view go back to
 * that view's document. Where undo is wanted, the old camera or state is recorded before it is
 * changed. The study is observed from SetStudy until another one is set or the layout is
 * destroyed.
 */
#include "kiru/components/layouts/baseviewwidget.h"

#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/picturepicker.h"
#include "kiru/components/viewcommands.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"
#include "kiru/math/transforms.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"

#include <QBoxLayout>
#include <QFontMetrics>
#include <QPainter>

namespace Kiru::Components
{

namespace
{

// An index into the flags of the state.
constexpr int Anaglyph = 6;
constexpr int Gap = 2;

/// A zoom of 0 keeps the present one.
void Pose(GLWidget& view, const Math::Matrix& rotation, const Math::Point& pan, float zoom)
{
    // Starting from the present camera keeps whatever else it holds, such as the shown jaws.
    GLWidgetCamera camera = view.GetCamera();
    camera.SetRotation(rotation);
    camera.pan = pan;
    if (zoom > 0)
        camera.fZoom = zoom;
    view.SetCamera(camera);
}

} // namespace

BaseViewWidget::BaseViewWidget(QWidget* pParent) : QWidget(pParent) {}

BaseViewWidget::~BaseViewWidget()
{
    if (pStudy_)
        pStudy_->RemoveObserver(this);
}

// The first view added gets the focus and carries the picture picker. The caller still has to put
// the returned view into a layout.
GLWidget* BaseViewWidget::AddView(uint32_t nDefaultDirection, bool bMaxilla, bool bMandible)
{
    auto* pView = new GLWidget(this);
    pView->SetDefaultDirection(nDefaultDirection);
    pView->SetContent(bMaxilla, bMandible);
    connect(pView, &GLWidget::GeometryObjectPointPicked, this,
            &BaseViewWidget::GeometryObjectPointPickedSlot);
    connect(pView, &GLWidget::VolumePointPicked, this, &BaseViewWidget::VolumePointPickedSlot);
    connect(pView, &GLWidget::ViewPointPicked, this, &BaseViewWidget::ViewPointPickedSlot);
    connect(pView, &GLWidget::AdditionalPointPicked, this, &BaseViewWidget::AdditionalPointPickedSlot);
    vViews_.push_back(pView);
    if (!m_pFocusedGLWidget)
        m_pFocusedGLWidget = pView;
    if (!pPicturePicker_)
        pPicturePicker_ = new PicturePicker(pView);
    return pView;
}

QBoxLayout* BaseViewWidget::AddJawViews(Qt::Orientation orientation, uint32_t nUpperDirection,
                                        uint32_t nLowerDirection)
{
    auto* pBox = new QBoxLayout(
        orientation == Qt::Horizontal ? QBoxLayout::LeftToRight : QBoxLayout::TopToBottom, this);
    pBox->setContentsMargins(0, 0, 0, 0);
    pBox->setSpacing(Gap);
    pBox->addWidget(AddView(nUpperDirection, true, false), 1);
    pBox->addWidget(AddView(nLowerDirection, false, true), 1);
    return pBox;
}

void BaseViewWidget::SetStudy(Studies::Study* pStudy)
{
    // The same study again must not register this observer twice, yet the views and the picker are
    // still told.
    if (pStudy_ != pStudy) {
        if (pStudy_)
            pStudy_->RemoveObserver(this);
        pStudy_ = pStudy;
        if (pStudy_)
            pStudy_->AddObserver(this);
    }
    for (GLWidget* pView : vViews_)
        pView->SetStudy(pStudy);
    // After the views, because the picker reads the document from its view as soon as it gets the
    // study.
    if (pPicturePicker_)
        pPicturePicker_->SetStudy(pStudy);
}

void BaseViewWidget::UpdateViews()
{
    for (GLWidget* pView : vViews_)
        pView->update();
}

void BaseViewWidget::SetViewDirection(uint32_t nPreset, bool bRecord)
{
    if (!m_pFocusedGLWidget)
        return;
    // A null set makes the recording an undo step of its own; it has to come before the turn to
    // keep the old direction.
    if (bRecord)
        m_pFocusedGLWidget->RecordCamera(nullptr);
    m_pFocusedGLWidget->SetViewDirection(nPreset);
}

void BaseViewWidget::GetCamera(Math::Matrix& rotation, Math::Point& pan, float& zoom) const
{
    // Without a focused view the arguments stay as they were, so the caller should give them
    // values first.
    if (!m_pFocusedGLWidget)
        return;
    const GLWidgetCamera& camera = m_pFocusedGLWidget->GetCamera();
    rotation = camera.rotation;
    pan = camera.pan;
    zoom = camera.fZoom;
}

void BaseViewWidget::SetCamera(const Math::Matrix& rotation, const Math::Point& pan, float zoom)
{
    if (m_pFocusedGLWidget)
        Pose(*m_pFocusedGLWidget, rotation, pan, zoom);
}

void BaseViewWidget::SetCameraPose(const Math::Point& pan, const float angles[3], float zoom,
                                   History::HistorySet* pSet)
{
    if (!m_pFocusedGLWidget)
        return;
    m_pFocusedGLWidget->RecordCamera(pSet);
    // The x angle goes first here, whereas the calls from the study apply z first. The same three
    // angles therefore give different poses in the two.
    Pose(*m_pFocusedGLWidget, Math::RotateXFirst({angles[0], angles[1], angles[2]}), pan, zoom);
}

void BaseViewWidget::SetJawsVisible(bool bMaxilla, bool bMandible, History::HistorySet* pSet)
{
    if (!m_pFocusedGLWidget)
        return;
    // The test is needed because RecordCamera takes null as a step of its own, not as a wish to
    // record nothing.
    if (pSet)
        m_pFocusedGLWidget->RecordCamera(pSet);
    m_pFocusedGLWidget->SetJawsVisible(bMaxilla, bMandible);
    m_pFocusedGLWidget->update();
    emit UpdateComponentsSignal();
}

void BaseViewWidget::ResetView(History::HistorySet* pSet)
{
    for (GLWidget* pView : vViews_) {
        if (pSet)
            pView->RecordCamera(pSet);
        pView->ResetView();
    }
}

void BaseViewWidget::Fit(bool bOnlyIfLost)
{
    for (GLWidget* pView : vViews_)
        bOnlyIfLost ? pView->FitIfLost() : pView->FitToVisibleObjects();
}

void BaseViewWidget::SetAnaglyph(bool bOn, History::HistorySet* pSet, const std::function<void()>& listener)
{
    // No undo step, listener call or signal when nothing changes.
    if (state.bFlags[Anaglyph] == bOn)
        return;
    // The command is made while the state still has the old flag.
    if (pSet)
        pSet->Add(std::make_unique<History::Components::HistoryCommandBaseViewWidget>(pSet, this, listener));
    state.bFlags[Anaglyph] = bOn;
    ApplyColorFactors();
    if (listener)
        listener();
    emit UpdateComponentsSignal();
    UpdateViews();
}

void BaseViewWidget::ApplyColorFactors() const
{
    const ApplicationSettings& settings = *ApplicationSettings::GetInstance();
    const bool bOn = state.bFlags[Anaglyph];
    // Settings run to 255, so 204 gives a factor of 0.8. When stereo is off, all factors are 1 and
    // colours stay as they are. The cyan factor serves both green and blue.
    const float red = bOn ? settings.MaximumRedColorInStereoMode / 255.0f : 1;
    const float cyan = bOn ? settings.MaximumCyanColorInStereoMode / 255.0f : 1;
    OpenGL::GLContext::Instance()->SetColorFactors(red, cyan, cyan);
}

QImage BaseViewWidget::ScreenShot(const QSize& size)
{
    QImage picture(size, QImage::Format_RGB32);
    const Geometry::Colour background = ApplicationSettings::GetInstance()->GetColor(0);
    picture.fill(QColor::fromRgbF(background.r, background.g, background.b));
    QPainter painter(&picture);
    // Maps a place in the layout to the picture. In a layout 402 wide drawn 201 wide, a view from
    // 202 to 402 lands on 101 to 201. Scaling both corners, instead of corner and size, keeps the
    // last edge on the picture's border despite integer division. The lower bound of 1 avoids
    // dividing by zero.
    const auto scaled = [&](const QPoint& p) {
        return QPoint(p.x() * size.width() / std::max(width(), 1),
                      p.y() * size.height() / std::max(height(), 1));
    };
    for (GLWidget* pView : vViews_) {
        // Asks about visibility within the layout, so a picture can be taken even while the layout
        // itself is hidden. Views hidden in it leave only background.
        if (!pView->isVisibleTo(this))
            continue;
        const QPoint corner = pView->mapTo(this, QPoint());
        const QPoint begin = scaled(corner);
        const QPoint end = scaled(corner + QPoint(pView->width(), pView->height()));
        painter.drawImage(begin, pView->ScreenShot(QSize(end.x() - begin.x(), end.y() - begin.y())));
    }
    return picture;
}

void BaseViewWidget::GeometryObjectPointPickedSlot(GLWidget* pView, const Math::GeometryObjectPoint& point)
{
    if (Geometry::Geometry* pDocument = pView->GetGeometry())
        pDocument->AddGeometryPoint(point, pView->GetViewMatrix());
}

void BaseViewWidget::VolumePointPickedSlot(GLWidget* pView, const Math::VolumePoint& point)
{
    if (Geometry::Geometry* pDocument = pView->GetGeometry())
        pDocument->AddVolumePoint(point);
}

bool BaseViewWidget::IsOutlineView(const GLWidget* pView) const
{
    const Geometry::Geometry* pDocument = pView->GetGeometry();
    // With no outline points yet, each view may begin one. Afterwards only the view that took the
    // first point still qualifies.
    return pView == pOutlineView_ || !pDocument || pDocument->parameters.vViewPoints.empty();
}

void BaseViewWidget::ViewPointPickedSlot(GLWidget* pView, const Math::Point& origin,
                                         const Math::Vector& direction)
{
    Geometry::Geometry* pDocument = pView->GetGeometry();
    // The order matters: the view becomes the owner only once the document has accepted the point.
    // Once the points are gone, the next accepted one may name another owner.
    if (pDocument && IsOutlineView(pView) && pDocument->AddViewPoint(origin, direction))
        pOutlineView_ = pView;
}

void BaseViewWidget::AdditionalPointPickedSlot(GLWidget* pView, const Math::Point& point)
{
    if (Geometry::Geometry* pDocument = pView->GetGeometry())
        pDocument->AddAdditionalPoint(point);
}

void BaseViewWidget::SetViewCameras(const Math::Point& pan, const float angles[3], float zoom,
                                    History::HistorySet* pSet)
{
    // Layouts that aren't shown begin anew when they are.
    if (!isVisible())
        return;
    for (GLWidget* pView : vViews_) {
        if (pSet)
            pView->RecordCamera(pSet);
        // Every view gets the same pose, whatever its default direction.
        Pose(*pView, Math::RotateZFirst({angles[0], angles[1], angles[2]}), pan, zoom);
    }
}

void BaseViewWidget::SetBracketViewCameras(const Math::Point& pan, const float angles[3], float zoom,
                                           uint32_t nView, History::HistorySet* pSet)
{
    // The index comes from the study and may be meant for a layout with more views, so one beyond
    // the end is ignored.
    if (!isVisible() || nView >= vViews_.size())
        return;
    if (pSet)
        vViews_[nView]->RecordCamera(pSet);
    Pose(*vViews_[nView], Math::RotateZFirst({angles[0], angles[1], angles[2]}), pan, zoom);
}

void BaseViewWidget::SetJawsVisibleInLayout(bool bMaxilla, bool bMandible, uint32_t nView,
                                            History::HistorySet* pSet)
{
    if (!isVisible() || nView >= vViews_.size())
        return;
    // Only the view addressed is recorded, as the others don't change.
    if (pSet)
        vViews_[nView]->RecordCamera(pSet);
    vViews_[nView]->SetJawsVisible(bMaxilla, bMandible);
    vViews_[nView]->update();
}

void BaseViewWidget::DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& text,
                                     uint32_t nColour, int nSize, uint32_t nBackground)
{
    for (GLWidget* pView : vViews_)
        pView->AddSegmentText({x1, y1, 0}, {x2, y2, 0}, text, nColour, nSize, nBackground);
}

void BaseViewWidget::DrawTextAt(double x, double y, const std::wstring& text, uint32_t nColour)
{
    for (GLWidget* pView : vViews_)
        pView->AddText(x, y, text, nColour);
}

void BaseViewWidget::DrawTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour)
{
    for (GLWidget* pView : vViews_)
        pView->AddTextAtPixel(x, y, text, nColour);
}

uint32_t BaseViewWidget::GetTextWidth(const std::wstring& text)
{
    // In pixels of this widget's own font, measured as the advance to where following text would
    // start.
    return static_cast<uint32_t>(fontMetrics().horizontalAdvance(QString::fromStdWString(text)));
}

void BaseViewWidget::CurrentGeometryChanged()
{
    // UpdateViews is virtual, so a layout that also has tables refreshes them here too.
    UpdateViews();
}

} // namespace Kiru::Components
