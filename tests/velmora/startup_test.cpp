/*
 * Tests what surrounds the editor: the run from splash screen to closed window, a failed
 * allocation in an event, settings that can't be written, and the scale of the window. Answers to
 * message boxes are queued with WillAnswer before the call that brings the box up. The scale is
 * worked out by a function without a window, so its test is a table of cases and needs no fixture.
 */
#include "kiru/settings/applicationsettings.h"
#include "tests/support/system.h"
#include "tests/velmora/editortest.h"
#include "velmora/shell/mainpanel.h"
#include "velmora/shell/startup.h"

#include <QSplashScreen>
#include <QTimer>

#include <chrono>
#include <memory>
#include <new>

using namespace std::chrono_literals;

namespace
{

/// Closes the window as soon as the splash screen gives way to it.
class HastyUser : public QObject
{
public:
    bool eventFilter(QObject* pWindow, QEvent* pEvent) override
    {
        if (pEvent->type() == QEvent::Show)
            QTimer::singleShot(0, static_cast<QWidget*>(pWindow), &QWidget::close);
        // The event must still reach the window.
        return false;
    }
};

class StartupTest : public Kiru::Fixtures::EditorTest
{
};

TEST_F(StartupTest, AWindowThatIsClosedAtOnceEndsTheProgram)
{
    HastyUser user;
    QSplashScreen splash(QPixmap(100, 100));
    splash.show();
    MainPanel panel;
    panel.installEventFilter(&user);
    QTimer watchdog;
    // If closing the window didn't end the event loop, the test would hang. After two minutes this
    // ends it with 1, and the comparison with 0 fails.
    QObject::connect(&watchdog, &QTimer::timeout, [] { QCoreApplication::exit(1); });
    watchdog.start(2min);
    EXPECT_EQ(Kiru::Shell::Run(panel, splash), 0);
}

TEST_F(StartupTest, AnEventThatFindsNoMemoryIsToldOnceAndTheProgramGoesOn)
{
    using namespace Kiru;
    Fixtures::Editor editor;
    // The return type is written out because a body that only throws would give void.
    const auto fail = []() -> bool { throw std::bad_alloc(); };
    editor.WillAnswer("There is not enough memory", "OK");
    EXPECT_FALSE(Shell::HandleWithinMemory(fail));
    EXPECT_TRUE(Fixtures::WaitFor([&] { return editor.HasAnsweredAll(); }));
    // A view that can't be drawn fails again behind each message.
    EXPECT_FALSE(Shell::HandleWithinMemory(fail));
    // No answer is queued for a second message, and this leaves it time to appear if one were
    // wrongly shown.
    Fixtures::Settle(50);
}

TEST_F(StartupTest, SettingsThatCannotBeSavedAreToldUntilThereIsRoom)
{
    using namespace Kiru;
    Fixtures::Editor editor;
    auto& settings = *ApplicationSettings::GetInstance();
    ASSERT_TRUE(settings.Save());
    // Unchanged settings are not written again, so a value has to differ for the full disk to
    // matter.
    settings.ConeSize += 1;
    // Held by a pointer so that the disk can be given room again in the middle of the test.
    auto pDisk = std::make_unique<Fixtures::FullDisk>(100);
    // Retry meets the same full disk and leads to the second question, which Ignore ends.
    editor.WillAnswer("settings can't be saved", "Retry");
    editor.WillAnswer("settings can't be saved", "Ignore");
    Shell::SaveSettings();
    EXPECT_TRUE(editor.HasAnsweredAll());
    pDisk.reset();
    Shell::SaveSettings();
    const Fixtures::FullDisk fullAgain(100);
    // What is there already needs no room.
    Shell::SaveSettings();
}

TEST(ScaleTest, TheWindowIsEnlargedAsFarAsItHasRoom)
{
    const struct {
        QSize screen;
        int nTaskBar;
        double fScale;
        double fExpected;
        bool bChosen = false;
    } cases[] = {
        {{1920, 1080}, 72, 1.5, 1.5},
        {{1920, 1080}, 60, 1.25, 1.25},
        {{1920, 1080}, 96, 2, 1.25},
        {{3840, 2160}, 96, 2, 2},
        {{1366, 768}, 60, 1.5, 1},
        {{1280, 720}, 0, 1, 1},
        {{1920, 1080}, 0, 1.0409, 1},
        {{1024, 600}, 0, 1, 1},
        {{1920, 1080}, 0, 1.5614, 1.5, true},
        {{1920, 1080}, 0, 1.1, 1.1, true},
        {{1280, 720}, 0, 0.8, 0.8, true},
    };
    // The function gets the free area in scaled units, as Qt reports it. For 1920 x 1080 with a
    // task bar of 96 at scale 2 that is 960 x 492, and the answer must be 1.25, while 3840 x 2160
    // keeps its 2. Rows without a fifth value count as not chosen by the user: 1.0409 then falls
    // to 1, whereas a chosen 1.1 stays.
    for (const auto& [screen, nTaskBar, fScale, fExpected, bChosen] : cases)
        EXPECT_EQ(Kiru::Shell::GetFittingScale(QSize(screen.width(), screen.height() - nTaskBar) / fScale,
                                               fScale, bChosen),
                  fExpected)
            << screen.width() << " x " << screen.height() << " at " << fScale;
}

} // namespace
