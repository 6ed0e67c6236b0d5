/*
 * Tests small controls and dialogs without a study: each test creates a widget, sends it clicks,
 * wheel turns or focus, and reads its values or counts its signals. Most need no visible window,
 * as the events are sent straight to the widget. The language test works on the shared application
 * settings, which the dialog reads when it opens and writes when it is accepted.
 */
#include "kiru/components/controls/createicon.h"
#include "kiru/components/controls/labelwidget.h"
#include "kiru/components/controls/myscrollbar.h"
#include "kiru/components/controls/scrollbar.h"
#include "kiru/components/controls/slider.h"
#include "kiru/components/dialogs/languagedialog.h"
#include "kiru/components/dialogs/splashscreen.h"
#include "kiru/settings/applicationsettings.h"

#include <QListWidget>
#include <QPushButton>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTest>
#include <QWheelEvent>
#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Components;

namespace
{

TEST(LanguageDialogTest, ShowsAndStoresTheLanguage)
{
    struct Case {
        uint32_t nBefore;
        int nRow;
        int nChosen;
        uint32_t nAfter;
    };
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    // Stored languages count from 1 and rows from 0, so 14 selects row 13, and choosing row 12
    // stores 13. The unset 0 and the 15 beyond the list open at row 0, and with no row chosen, -1,
    // language 1 is stored.
    for (const Case& c : {Case{0, 0, 0, 1}, {2, 1, 13, 14}, {14, 13, 12, 13}, {15, 0, -1, 1}}) {
        pSettings->Language = c.nBefore;
        LanguageDialog dialog(nullptr);
        auto* pList = dialog.findChild<QListWidget*>();
        EXPECT_EQ(pList->currentRow(), c.nRow);
        pList->setCurrentRow(c.nChosen);
        dialog.findChildren<QPushButton*>().first()->click();
        EXPECT_EQ(dialog.result(), QDialog::Accepted);
        EXPECT_EQ(pSettings->Language, c.nAfter);
    }
}

TEST(CreateIconTest, DisabledButtonIsDarkAndFaint)
{
    const QTemporaryDir folder;
    const QString path = folder.filePath("icon.png");
    QImage picture(2, 1, QImage::Format_ARGB32);
    picture.setPixelColor(0, 0, Qt::white);
    picture.setPixelColor(1, 0, Qt::transparent);
    ASSERT_TRUE(picture.save(path));

    const QIcon icon = CreateIcon(path);
    EXPECT_EQ(icon.pixmap(2, 1).toImage().pixelColor(0, 0), QColor(Qt::white));
    // Plain ARGB32 keeps colour and alpha apart, so the grey can be compared without the alpha
    // multiplied in.
    const QImage disabled =
        icon.pixmap(2, 1, QIcon::Disabled).toImage().convertToFormat(QImage::Format_ARGB32);
    // White falls from 255 to 63, about a quarter, and the alpha from 255 to 85, a third.
    EXPECT_EQ(disabled.pixel(0, 0), qRgba(63, 63, 63, 85));
    EXPECT_EQ(qAlpha(disabled.pixel(1, 0)), 0);
}

TEST(ScrollBarTest, WheelGivesOneStepAndTheMenuTheMiddle)
{
    ScrollBar bar(nullptr);
    bar.setRange(-100, 100);
    const QSignalSpy turns(&bar, &ScrollBar::whellChanged);
    // The bar isn't reset between turns. The value follows from the turn alone, minus an eighth of
    // it: after -15, a turn of -120 gives 15 and not 0.
    for (const auto& [nDelta, nValue] : {std::pair(120, -15), {-120, 15}, {240, -30}}) {
        QWheelEvent event({}, {}, {}, {0, nDelta}, {}, {}, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&bar, &event);
        EXPECT_EQ(bar.value(), nValue);
    }
    EXPECT_EQ(turns.count(), 3);

    MyScrollBar middle(nullptr);
    // The middle is rounded towards zero: -1 / 2 gives 0 and 99 / 2 gives 49. The bar starts at
    // its maximum, so the reset has to move it.
    for (const auto& [nMinimum, nMaximum, nMiddle] : {std::tuple(-100, 99, 0), {0, 99, 49}}) {
        middle.setRange(nMinimum, nMaximum);
        middle.setValue(nMaximum);
        middle.ResetToDefault();
        EXPECT_EQ(middle.value(), nMiddle);
    }
}

TEST(SliderTest, OneVisitIsOneUndoStep)
{
    Slider slider(Qt::Horizontal, nullptr);
    QList<bool> newSteps;
    // The signal is overloaded; this picks the form whose second value tells whether the change
    // begins a new undo step.
    QObject::connect(&slider, QOverload<int, bool>::of(&Slider::valueChanged),
                     [&](int, bool bAddHistory) { newSteps << bAddHistory; });
    slider.setValue(1);
    QFocusEvent focus(QEvent::FocusIn);
    QCoreApplication::sendEvent(&slider, &focus);
    slider.setValue(2);
    slider.setValue(3);
    // Before the focus there is no new step, the first change after it begins one, and the next
    // belongs to the same.
    EXPECT_EQ(newSteps, (QList<bool>{false, true, false}));
}

TEST(LabelWidgetTest, OnlyItsTextIsALink)
{
    LabelWidget label;
    label.resize(300, 40);
    const QSignalSpy clicks(&label, &LabelWidget::Clicked);
    // The label is painted and sees the mouse arrive before the click, as it would on a screen.
    const auto click = [&](const QPoint& place) {
        label.grab();
        QMouseEvent move(QEvent::MouseMove, place, Qt::NoButton, {}, {});
        QCoreApplication::sendEvent(&label, &move);
        QTest::mouseClick(&label, Qt::LeftButton, {}, place);
    };
    click({3, 3});
    EXPECT_EQ(clicks.count(), 0) << "there is no text yet";
    label.SetText("velmora.example");
    click({3, 3});
    EXPECT_EQ(clicks.count(), 1);
    // Inside the label, which is 300 wide, but beyond the end of its text, so the count stays at
    // 1.
    click({290, 3});
    EXPECT_EQ(clicks.count(), 1);
}

TEST(SplashScreenTest, ClosesByAClickWhereAllowed)
{
    SplashScreen splash(QPixmap(100, 50));
    const QSignalSpy closed(&splash, &SplashScreen::SplashClosed);
    splash.show();
    QTest::mouseClick(&splash, Qt::LeftButton);
    // A splash screen can't be closed by a click until SetClosable allows it.
    EXPECT_TRUE(splash.isVisible());
    splash.SetClosable(true);
    QTest::mouseClick(&splash, Qt::LeftButton);
    EXPECT_FALSE(splash.isVisible());
    // One signal for two clicks: the refused one sent none.
    EXPECT_EQ(closed.count(), 1);
}

} // namespace
