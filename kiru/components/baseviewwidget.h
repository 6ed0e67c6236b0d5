#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/points.h"

#include <QWidget>

#include <array>
#include <cstdint>
#include <vector>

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

/// The display settings of a view layout; undo copies them whole.
struct BaseViewWidgetState {
    std::array<uint64_t, 2> nWords{};
    /// [3] the cross-section outline, [6] anaglyph stereo.
    std::array<bool, 7> bFlags{true, true, true, false, true, true, false};
};

/// The directions from which a case is looked at. "From below" shows the biting surfaces of the lower jaw,
/// "from above" those of the upper one.
enum ViewDirection : uint32_t {
    FrontView = 1,
    BackView = 2,
    LeftView = 3,
    RightView = 4,
    BelowView = 5,
    AboveView = 7,
};

/// A layout of one or more 3D views.
class BaseViewWidget : public QWidget
{
    Q_OBJECT

public:
    explicit BaseViewWidget(QWidget* pParent);

    /// May be null.
    virtual void SetStudy(Studies::Study* pStudy);
    virtual void UpdateViews();
    virtual void SetViewDirection(uint32_t nPreset, bool bRecord);
    virtual void GetCamera(Math::Matrix& rotation, Math::Point& pan, float& zoom) const;
    virtual void SetCamera(const Math::Matrix& rotation, const Math::Point& pan, float zoom);
    virtual void ResetView(History::HistorySet* pSet);
    virtual void SetJawsVisible(bool bMaxilla, bool bMandible, History::HistorySet* pSet);

    const std::vector<GLWidget*>& GetViews() const { return vViews_; }

    GLWidget* m_pFocusedGLWidget = nullptr;
    BaseViewWidgetState state;

signals:
    /// The display settings changed: the controls around the view follow.
    void UpdateComponentsSignal();

protected:
    /// Makes a view of this layout and registers it with the GL context.
    GLWidget* AddView(QWidget* pParent);

private:
    std::vector<GLWidget*> vViews_;
};

} // namespace Kiru::Components
