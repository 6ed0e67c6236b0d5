#include "tests/velmora/editortest.h"
#include "velmora/shell/mainpanel.h"
#include "velmora/shell/startup.h"

#include <QSplashScreen>
#include <QTimer>

#include <chrono>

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
    QObject::connect(&watchdog, &QTimer::timeout, [] { QCoreApplication::exit(1); });
    watchdog.start(2min);
    EXPECT_EQ(Kiru::Shell::Run(panel, splash), 0);
}

} // namespace
