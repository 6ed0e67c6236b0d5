#pragma once

#include "kiru/components/glwidgetcamera.h"
#include "kiru/components/pointmetatypes.h"
#include "kiru/history/historyupdatecounter.h"
#include "kiru/math/boundingbox.h"

#include <QColor>
#include <QGLWidget>
#include <QTimer>

#include <string>
#include <vector>

namespace Kiru::Geometry
{
class Geometry;
class ViewMouse;
} // namespace Kiru::Geometry

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Components
{

class BaseViewWidget;

/// One 3D view of the case. The left mouse button takes what is there to be moved or marked, else it turns
/// the view; the middle or the right one moves it, the wheel zooms towards the cursor. A left click selects,
/// a right click picks a point for the current tool. While the GL context's updates are off, the view neither
/// paints nor reacts, and leaves its context to whoever has it.
class GLWidget : public QGLWidget, public History::HistoryUpdateCounter
{
    Q_OBJECT

public:
    /// All views share their buffers and textures.
    explicit GLWidget(QWidget* pParent);

    /// May be null. Shows the whole case, from the default direction.
    void SetStudy(Studies::Study* pStudy);
    Studies::Study* GetStudy() const { return pStudy_; }
    /// Null where the view stands alone.
    BaseViewWidget* GetLayout() const;
    /// The case document that the view shows; null without one.
    Geometry::Geometry* GetGeometry() const;

    const GLWidgetCamera& GetCamera();
    /// Without undo.
    void SetCamera(const GLWidgetCamera& camera);
    /// Into the set or, without one, as an undo step. Called before every change that can be undone.
    void RecordCamera(History::HistorySet* pSet);

    /// Shows the whole case from the direction; see ViewDirection. Other values change nothing.
    void SetViewDirection(uint32_t nPreset);
    void SetDefaultDirection(uint32_t nPreset);
    /// Back to the default direction.
    void ResetView();
    /// Shows all that is visible as large as it fits, with the next picture.
    void FitToVisibleObjects();
    /// The same if nothing of it is in the picture.
    void FitIfLost();

    /// The caller repaints.
    void SetJawsVisible(bool bMaxilla, bool bMandible);
    /// The jaws that the layout gives this view to show in display mode 0, unless the camera asks for the
    /// other one alone. In mode 1 it shows both.
    void SetContent(bool bMaxilla, bool bMandible);
    void SetDisplayMode(uint32_t nMode);
    /// What all of this comes to.
    void GetShownJaws(bool& bMaxilla, bool& bMandible) const;

    /// From the case to device coordinates, in which the view reaches from -1 to 1.
    Math::Matrix GetViewMatrix();
    /// Device coordinates of a place in the widget.
    Math::Point GetDevicePosition(const QPointF& position) const;

    /// Texts to be painted over the scene that is being drawn; ignored at other times. Places are device
    /// coordinates or pixels from the top left corner, colours are packed, 0x00BBGGRR.
    void AddText(double x, double y, const std::wstring& text, uint32_t nColour);
    void AddTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour);
    /// On the middle of a segment, nSize pixels high. A background of 0 is that of the view.
    void AddSegmentText(const Math::PointD& from, const Math::PointD& to, const std::wstring& text,
                        uint32_t nColour, int nSize, uint32_t nBackground);

    /// The view as a picture of any size.
    QImage ScreenShot(const QSize& size);

signals:
    // What a right click has found. The layout hands it to the case.
    void GeometryObjectPointPicked(Kiru::Components::GLWidget* pView, Kiru::Math::GeometryObjectPoint point);
    void VolumePointPicked(Kiru::Components::GLWidget* pView, Kiru::Math::VolumePoint point);
    /// The ray under the cursor, away from the viewer.
    void ViewPointPicked(Kiru::Components::GLWidget* pView, Kiru::Math::Point origin,
                         Kiru::Math::Vector direction);
    /// On the three-point plane.
    void AdditionalPointPicked(Kiru::Components::GLWidget* pView, Kiru::Math::Point point);

protected:
    void initializeGL() override;
    void paintGL() override;
    void glDraw() override;
    void resizeEvent(QResizeEvent* pEvent) override;
    bool event(QEvent* pEvent) override;
    void mousePressEvent(QMouseEvent* pEvent) override;
    void mouseMoveEvent(QMouseEvent* pEvent) override;
    void mouseReleaseEvent(QMouseEvent* pEvent) override;
    void mouseDoubleClickEvent(QMouseEvent* pEvent) override;
    void leaveEvent(QEvent* pEvent) override;
    void wheelEvent(QWheelEvent* pEvent) override;
    void keyPressEvent(QKeyEvent* pEvent) override;
    void focusInEvent(QFocusEvent* pEvent) override;

private:
    struct OverlayText {
        QPointF middle; ///< in pixels
        QString text;
        QColor colour;
        QColor background;
        int nSize;
    };
    enum class Drag { None, Turn, Move, Case };

    /// How far the view reaches from its middle in eye space.
    QSizeF GetReach() const;
    QSize GetPictureSize() const;
    QPointF GetPixel(double x, double y) const;
    double GetPixelsPerMillimetre() const;

    /// The box around all that is visible, seen through the matrix. False when there is nothing.
    bool GetVisibleBox(const Math::Matrix& matrix, Math::BoundingBox& out);
    void ResolveFit();
    void CameraMoved();
    /// Before the user moves the camera; false when there is nothing to look at.
    bool BeginCameraMove();
    Math::Point FindPivot(const QPoint& position);
    /// For a mouse over the jaws that this view shows; null without a case.
    Geometry::ViewMouse* GetCaseMouse();
    void Pick(const QPoint& position);
    /// True when the case has used it.
    bool OfferKey(const QKeyEvent& event);
    bool Nudge(const QKeyEvent& event);
    /// The user moves the camera or something of the case.
    bool IsMoving() const;

    void DrawAnaglyph();
    /// Turned about the vertical axis of the screen, for an eye beside the middle.
    void DrawScene(float fAboutVertical);
    /// Over the picture: scales, axes and texts.
    void ShowOverlays();
    void PaintOverlays(QPainter& painter);

    Studies::Study* pStudy_ = nullptr;
    GLWidgetCamera camera_;
    uint32_t nDefaultDirection_ = 1;
    uint32_t nDisplayMode_ = 0;
    bool bMaxillaContent_ = true;
    bool bMandibleContent_ = true;
    /// The camera follows the size of the view until someone moves it.
    bool bFitted_ = true;
    bool bFitDue_ = true;

    Drag drag_ = Drag::None;
    QPoint lastPosition_;
    bool bMoved_ = false;
    /// The one button that is held, as long as its release would be a click.
    Qt::MouseButton click_ = Qt::NoButton;
    Math::Point pivot_;
    /// By these the history tells whether a series of moves still is its last step.
    uint32_t nCameraCommand_ = 0;
    uint32_t nNudgeCommand_ = 0;

    /// A whole picture takes too long for one that moves.
    bool bSlow_ = false;
    /// Runs while the wheel turns; then the whole picture is due.
    QTimer wheelTimer_;
    bool bDrawing_ = false;
    std::vector<OverlayText> texts_;
    /// Of the picture that is being made for someone else than the screen; otherwise empty.
    QSize pictureSize_;
};

} // namespace Kiru::Components
