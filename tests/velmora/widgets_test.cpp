/*
 * Checks three small parts of the interface without the editor around them: the choice of jaws, a
 * picture button and the switch for tool tips. The tests write the available jaws to the
 * controller, call UpdateFromController to bring them to the widget, and expect a click to have
 * reached the controller when it returns. Both controllers are singletons, so what a test sets
 * there outlives it.
 */
#include "velmora/components/applytowidget.h"
#include "velmora/components/pushbutton.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/hintscontroller.h"

#include <QPushButton>
#include <QSignalSpy>
#include <QTest>
#include <gtest/gtest.h>

using namespace Kiru::Components;
using namespace Kiru::Controller;

namespace
{

TEST(ApplyToWidgetTest, OffersTheJawsThatThereAre)
{
    ApplyToController& controller = *ApplyToController::GetInstance();
    ApplyToWidget widget(nullptr);
    const QList<QPushButton*> buttons = widget.findChildren<QPushButton*>();
    ASSERT_EQ(buttons.size(), 3) << "both, maxilla, mandible";
    struct Case {
        bool bMaxilla;
        bool bMandible;
        ApplyToJaws selected;
    };
    for (const Case& c : {Case{true, true, ApplyToBothJaws},
                          {true, false, ApplyToMaxilla},
                          {false, true, ApplyToMandible},
                          {false, false, ApplyToNone}}) {
        controller.SetAvailableJaws(c.bMaxilla, c.bMandible);
        widget.UpdateFromController();
        EXPECT_EQ(controller.GetSelectedJaws(), c.selected);
        EXPECT_EQ(buttons[0]->isEnabled(), c.bMaxilla && c.bMandible);
        EXPECT_EQ(buttons[1]->isEnabled(), c.bMaxilla);
        EXPECT_EQ(buttons[2]->isEnabled(), c.bMandible);
        // The index is compared with the enumeration itself, so the order of the buttons must
        // follow its values. ApplyToNone has to lie outside 0 to 2, or a button would be checked
        // when there is no jaw.
        for (int i = 0; i < 3; ++i)
            EXPECT_EQ(buttons[i]->isChecked(), c.selected == i);
    }

    controller.SetAvailableJaws(true, true);
    widget.UpdateFromController();
    QTest::mouseClick(buttons[1], Qt::LeftButton);
    EXPECT_TRUE(controller.IsMaxillaApplied());
    EXPECT_FALSE(controller.IsMandibleApplied());
    widget.ForceMandible();
    EXPECT_EQ(controller.GetSelectedJaws(), ApplyToMandible);
    EXPECT_FALSE(buttons[1]->isEnabled());
}

TEST(PushButtonTest, ItsPictureFillsIt)
{
    PushButton button(3, {}, nullptr);
    const QSignalSpy hovers(&button, &PushButton::Hovered);
    button.resize(120, 48);
    button.show();
    EXPECT_EQ(button.iconSize(), QSize(120, 48));
    // The enter event is sent by hand, so no mouse pointer is needed. The signal carries the
    // number given to the constructor.
    QEvent enter(QEvent::Enter);
    QCoreApplication::sendEvent(&button, &enter);
    ASSERT_EQ(hovers.count(), 1);
    EXPECT_EQ(hovers.first().first().toInt(), 3);
}

TEST(HintsControllerTest, UserSwitchesAllHints)
{
    HintsController& hints = *HintsController::GetInstance();
    QPushButton early;
    QPushButton late;
    hints.AddHint(&early, "early");
    EXPECT_EQ(early.toolTip(), "early");
    // A hint added while hints are hidden must be kept: its tool tip stays empty until ShowHints.
    hints.HideHints();
    hints.AddHint(&late, "late");
    EXPECT_EQ(early.toolTip() + late.toolTip(), "");
    hints.ShowHints();
    EXPECT_EQ(late.toolTip(), "late");
}

} // namespace
