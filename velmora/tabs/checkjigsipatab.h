#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "velmora/tabs/tooltab.h"

#include <vector>

class QAction;

namespace Kiru::Components
{
class ObjectList;
class Slider;
} // namespace Kiru::Components

namespace Kiru::Tabs
{

/// Lists the objects of the case, so that each can be looked at alone: teeth, jigs or thermoforming models.
class CheckJigsIpaTab : public ToolTab
{
    Q_OBJECT

public:
    CheckJigsIpaTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    void AfterUndoRedo() override;

public slots:
    // No control leads to these; they are there to be called by name.
    void ShowMaxillaClicked() { ShowJaws(true, false); }
    void ShowMandibleClicked() { ShowJaws(false, true); }
    void ShowBothClicked() { ShowJaws(true, true); }
    /// On or off in turn.
    void ShowBasesClicked();
    void ShowTransparentJigsClicked();
    // Trials on the selected object, but for SegmentTest, which takes all.
    void Test();
    void TestAux();
    void SegmentTest();
    void Color();

private:
    Geometry::Geometry* FindModel() const override;
    void ShowJaws(bool bMaxilla, bool bMandible);
    void ShowTransparency();
    void SetTransparency(int nPercent, bool bAddHistory);

    QAction* pTransparentJigs_;
    Components::ObjectList* pObjects_;
    /// Of the chosen object.
    Components::Slider* pTransparency_;
    /// The objects that were seen when the step began.
    std::vector<Geometry::GeometryObjectRef> found_;
};

} // namespace Kiru::Tabs
