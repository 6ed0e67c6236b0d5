#pragma once

#include "kiru/components/pointmetatypes.h"
#include "kiru/math/matrix.h"
#include "kiru/studies/studyobserver.h"

#include <QWidget>

#include <array>
#include <cstdint>
#include <functional>
#include <vector>

class QBoxLayout;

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

class GLWidget;
class PicturePicker;

/// The display settings of a view layout; undo copies them whole.
struct BaseViewWidgetState {
    std::array<uint64_t, 2> nWords{};
    /// [3] the cross-section outline, [6] anaglyph stereo.
    std::array<bool, 7> bFlags{true, true, true, false, true, true, false};
};

/// The directions from which a case is looked at, with the patient's left and right.
enum ViewDirection : uint32_t {
    FrontView = 1,
    BackView = 2,
    LeftView = 3,
    RightView = 4,
    /// From above, onto the biting surface; 6 is the same.
    LowerTeethView = 5,
    /// From below; 9 and 12 are the same.
    UpperTeethView = 7,
    // The bases of the same jaws with the incisors up, as a text on them is read.
    LowerBaseView = 18,
    UpperBaseView = 19,
};

/// A layout of one or more 3D views. It listens to the study for all of them.
class BaseViewWidget : public QWidget, private Studies::StudyObserver
{
    Q_OBJECT

public:
    explicit BaseViewWidget(QWidget* pParent);
    ~BaseViewWidget() override;

    /// May be null. Always null before the study is deleted.
    virtual void SetStudy(Studies::Study* pStudy);
    virtual void UpdateViews();

    // These act on the focused view.
    virtual void SetViewDirection(uint32_t nPreset, bool bRecord);
    virtual void GetCamera(Math::Matrix& rotation, Math::Point& pan, float& zoom) const;
    virtual void SetCamera(const Math::Matrix& rotation, const Math::Point& pan, float zoom);
    /// Null records nothing.
    virtual void SetJawsVisible(bool bMaxilla, bool bMandible, History::HistorySet* pSet);
    /// A pose as the settings keep it: pan in millimetres, angles in degrees about the axes of the screen, x
    /// applied first. Without a set it is an undo step of its own.
    void SetCameraPose(const Math::Point& pan, const float angles[3], float zoom, History::HistorySet* pSet);

    /// All views, each back to its default direction. Null records nothing.
    virtual void ResetView(History::HistorySet* pSet);
    /// Shows the case from where each view looks. If only lost, where it is out of the picture.
    void Fit(bool bOnlyIfLost);

    /// Red and cyan pictures for two eyes. The listener is told now and after every undo and redo.
    void SetAnaglyph(bool bOn, History::HistorySet* pSet, const std::function<void()>& listener = {});
    /// What OpenGL's colours are multiplied with while this layout draws.
    void ApplyColorFactors() const;

    /// The whole layout as a picture of any size.
    QImage ScreenShot(const QSize& size);

    const std::vector<GLWidget*>& GetViews() const { return vViews_; }

    /// In the corner of the first view.
    PicturePicker* GetPicturePicker() const { return pPicturePicker_; }

    /// The view outline is drawn in the view in which it was begun; the others pick its corners on the
    /// models.
    bool IsOutlineView(const GLWidget* pView) const;

    /// The view that the user last worked in, at first the main one.
    GLWidget* m_pFocusedGLWidget = nullptr;
    BaseViewWidgetState state;

signals:
    /// The display settings changed: the controls around the view follow.
    void UpdateComponentsSignal();

protected:
    /// Makes a view of this layout. In display mode 0 it shows the given jaws only.
    GLWidget* AddView(uint32_t nDefaultDirection = FrontView, bool bMaxilla = true, bool bMandible = true);
    /// Fills the layout with a view of each jaw's biting surface, the upper jaw first. Returns the box.
    QBoxLayout* AddJawViews(Qt::Orientation orientation, uint32_t nUpperDirection, uint32_t nLowerDirection);

private:
    void GeometryObjectPointPickedSlot(GLWidget* pView, const Math::GeometryObjectPoint& point);
    void VolumePointPickedSlot(GLWidget* pView, const Math::VolumePoint& point);
    void ViewPointPickedSlot(GLWidget* pView, const Math::Point& origin, const Math::Vector& direction);
    void AdditionalPointPickedSlot(GLWidget* pView, const Math::Point& point);

    // StudyObserver. Here the z angle is applied first.
    void SetViewCameras(const Math::Point& pan, const float angles[3], float zoom,
                        History::HistorySet* pSet) override;
    void SetBracketViewCameras(const Math::Point& pan, const float angles[3], float zoom, uint32_t nView,
                               History::HistorySet* pSet) override;
    void SetJawsVisibleInLayout(bool bMaxilla, bool bMandible, uint32_t nView,
                                History::HistorySet* pSet) override;
    void DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& text,
                         uint32_t nColour, int nSize, uint32_t nBackground) override;
    void DrawTextAt(double x, double y, const std::wstring& text, uint32_t nColour) override;
    void DrawTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour) override;
    uint32_t GetTextWidth(const std::wstring& text) override;
    void Redraw() override { UpdateViews(); }
    void CurrentGeometryChanged() override;

    Studies::Study* pStudy_ = nullptr;
    std::vector<GLWidget*> vViews_;
    PicturePicker* pPicturePicker_ = nullptr;
    const GLWidget* pOutlineView_ = nullptr;
};

} // namespace Kiru::Components
