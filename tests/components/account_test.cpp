/*
 * Plays the user of the account, splash, conversion and about windows against a played service and
 * checks what they show. The modal dialogs block in exec, so a timer started beforehand acts from
 * within their event loop. The answer of the service has to be set before a dialog asks for it.
 * Dialogs and conversion table meet only in the settings, a single instance that outlives each
 * fixture and is therefore cleaned after each test.
 */
#include "kiru/components/dialogs/aboutdialog.h"
#include "kiru/components/dialogs/accountconversionswidget.h"
#include "kiru/components/dialogs/accountdialog.h"
#include "kiru/components/dialogs/splashscreen.h"
#include "kiru/service/activationserver.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/support/playedservice.h"

#include <QCheckBox>
#include <QDesktopServices>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QSignalSpy>
#include <QTest>
#include <QTextBrowser>
#include <QTimer>
#include <gtest/gtest.h>

namespace Kiru::Components
{
namespace
{

// The answer to this operation decides a login: a bare number refuses it, a list of conversions
// lets the user in.
constexpr char Operation[] = "deviceConversionLogShow";

class AccountTest : public testing::Test
{
protected:
    // The style sheet belongs to the application, so it is set before a test body makes its
    // widgets and taken off again for later tests.
    AccountTest() { qApp->setStyleSheet(Fixtures::ReadFile(":/zaridu.qss")); }
    ~AccountTest() override
    {
        qApp->setStyleSheet({});
        // A login left in the shared settings could let a dialog of the next test log in unseen.
        pSettings->bRememberPassword = false;
        pSettings->wsAccountLogin.clear();
    }

    /// Does this when the dialog shows, and closes it unless that has logged in.
    static int Run(AccountDialog& dialog, const std::function<void()>& use)
    {
        QTimer timer;
        QObject::connect(&timer, &QTimer::timeout, [&] {
            // Ticks before the dialog shows are passed over. If a remembered login ends exec
            // without showing it, use never runs.
            if (!dialog.isVisible())
                return;
            // Stopped first, because a tick that came while use lets events run would start it
            // again.
            timer.stop();
            use();
            if (dialog.isVisible())
                dialog.close();
        });
        timer.start(10);
        return dialog.exec();
    }
    /// Returns what the dialog says to it.
    static std::string LogIn(AccountDialog& dialog, const QString& login, const QString& password)
    {
        // Rests on the order of the child widgets: edit 0 takes the login, edit 1 the password,
        // and the first button logs in.
        dialog.findChildren<QLineEdit*>()[0]->setText(login);
        dialog.findChildren<QLineEdit*>()[1]->setText(password);
        QTest::mouseClick(dialog.findChild<QPushButton*>(), Qt::LeftButton);
        return GetError(dialog);
    }
    static std::string GetError(const AccountDialog& dialog)
    {
        // The first label holds the message. While it is hidden its text does not count, and the
        // result is empty.
        const auto* pLabel = dialog.findChild<QLabel*>();
        return pLabel->isVisible() ? pLabel->text().toStdString() : "";
    }

    Fixtures::PlayedService service;
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
};

TEST_F(AccountTest, EachRefusalIsToldAndTheDialogStays)
{
    AccountDialog dialog(nullptr);
    const auto use = [&] {
        EXPECT_EQ(LogIn(dialog, "me", ""), "");
        // An empty password is turned down in the dialog itself, without a message and without a
        // request.
        EXPECT_EQ(service.server.nRequests, 0);
        // 0 and -1 have texts of their own, while 5 and -3 share the general one. One dialog goes
        // through all of them, so each refusal must leave it usable.
        const std::pair<const char*, const char*> cases[] = {
            {"0", "Provided username is incorrect."},
            {"5", "An unknown error occured while processing request."},
            {"-3", "An unknown error occured while processing request."},
            {"-1", "Provided password is incorrect."}};
        for (const auto& [number, text] : cases) {
            service.Return(Operation, number);
            EXPECT_EQ(LogIn(dialog, "me@lab.example", "wrong"), text);
        }
        Fixtures::KeepPicture(dialog, "login");
        // Comes after the cases above, since the service can't answer any more from here on.
        service.server.close();
        EXPECT_EQ(LogIn(dialog, "me", "secret"), "Server connection timed out.");

        // Handed over by pointer, so it is declared before the server and outlives it. The
        // expected text differs from the timeout above, which keeps the two failures apart.
        const Identity stranger;
        const HttpServer untrusted(&stranger);
        pSettings->ProductionService.ServiceUrl = untrusted.Url("/").toString();
        EXPECT_EQ(LogIn(dialog, "me", "secret"), "The server can't prove who it is. Nothing was sent to it.");
    };
    // Run gives -1 for a dialog closed without a login and 0 for one that logged in.
    EXPECT_EQ(Run(dialog, use), -1);
    EXPECT_FALSE(dialog.IsLoggedIn());
}

TEST_F(AccountTest, ARememberedAccountLogsInUnseenUntilLogout)
{
    service.Return(Operation, R"([{"type": 1}])");
    // All are made before the first login, so the later ones have to take up the remembered
    // account when they run, not when they are built.
    AccountDialog first(nullptr), second(nullptr), third(nullptr), fourth(nullptr);
    EXPECT_EQ(Run(first,
                  [&] {
                      // Ticked before the click, as the login is what stores the account.
                      first.findChild<QCheckBox*>()->setChecked(true);
                      LogIn(first, "me", "secret");
                  }),
              0);
    EXPECT_FALSE(Fixtures::ReadFile(QString::fromStdWString(pSettings->GetApplicationDataPath()) +
                                    "VelmoraSettings.xml")
                     .contains("secret"));
    // The callback runs only for a visible dialog, so reaching it is the failure.
    EXPECT_EQ(Run(second, [] { ADD_FAILURE() << "shown"; }), 0);
    EXPECT_EQ(second.GetConversions().size(), 1u);

    service.Return(Operation, "-1");
    // The remembered password is now refused: the dialog shows with its message although nobody
    // has clicked.
    EXPECT_EQ(Run(third, [&] { EXPECT_EQ(GetError(third), "Provided password is incorrect."); }), -1);

    AccountConversionsWidget table(nullptr);
    const QSignalSpy logout(&table, &AccountConversionsWidget::Logout);
    table.findChild<QPushButton*>()->click();
    EXPECT_EQ(logout.size(), 1);
    // After the logout the login is still filled in, but the password is empty and the box
    // unticked, so the dialog has to be shown.
    EXPECT_EQ(Run(fourth, [] {}), -1);
    EXPECT_EQ(fourth.findChildren<QLineEdit*>()[0]->text(), "me");
    EXPECT_EQ(fourth.findChildren<QLineEdit*>()[1]->text(), "");
    EXPECT_FALSE(fourth.findChild<QCheckBox*>()->isChecked());
}

TEST_F(AccountTest, OnlyWebAddressesAreLinks)
{
    // Any object with a slot that takes an address can stand for the desktop.
    class Desktop : public QTextBrowser
    {
    public:
        // The handler is called by slot name. This overrides a virtual slot of the base class, so
        // the local class needs no meta object of its own.
        void setSource(const QUrl& url) override { opened << url.toString(); }
        QStringList opened;
    } desktop;
    // The file scheme is caught as well, so that a wrongly opened file would be recorded here and
    // not reach the desktop.
    for (const char* scheme : {"https", "file"})
        QDesktopServices::setUrlHandler(scheme, &desktop, "setSource");

    const QDateTime date({2024, 3, 5}, {14, 7, 9});
    AccountConversionsWidget table(nullptr);
    table.setConversions({{QUrl("https://x.example/a.stl"), 1, date},
                          {QUrl("file:///bin/sh?http://"), 2, date},
                          {QUrl(), 7, date}});
    table.resize(390, 260);
    table.show();
    ASSERT_TRUE(QTest::qWaitForWindowExposed(&table));
    for (int nRow = 0; nRow < 3; ++nRow) {
        const QPoint place = table.visualItemRect(table.item(nRow, 2)).center();
        QMouseEvent move(QEvent::MouseMove, place, Qt::NoButton, {}, {});
        QApplication::sendEvent(table.viewport(), &move);
        // Rows are visited in order, so the underline must appear on row 0 and go again once the
        // mouse is on row 1.
        EXPECT_EQ(table.item(0, 2)->font().underline(), nRow == 0);
        EXPECT_FALSE(table.item(1, 2)->font().underline());
        QTest::mouseClick(table.viewport(), Qt::LeftButton, {}, place);
    }
    // Three clicks, but one opened address.
    EXPECT_EQ(desktop.opened, QStringList("https://x.example/a.stl"));
    EXPECT_EQ(table.item(0, 2)->text(), "a.stl");
    EXPECT_EQ(table.item(0, 2)->toolTip(), "https://x.example/a.stl");
    EXPECT_EQ(table.item(0, 0)->text(), "2024-03-05 14:07:09");
    EXPECT_EQ(table.item(1, 1)->text() + table.item(2, 1)->text() + table.item(2, 2)->text(),
              "Drill GuideOther---");
    Fixtures::KeepPicture(table, "conversions");
    // The handlers point to a local object and must be gone before it is destroyed.
    for (const char* scheme : {"https", "file"})
        QDesktopServices::unsetUrlHandler(scheme);
}

TEST_F(AccountTest, AFailureStandsOnTheSplashScreenUntilAClick)
{
    service.Answer("");
    SplashScreen splash(QPixmap(":/resources/splash.png"));
    splash.show();
    QTimer user;
    // Clicks again and again, because Activate blocks and a click that comes before the failure is
    // shown may have no effect.
    QObject::connect(&user, &QTimer::timeout, [&] { QTest::mouseClick(&splash, Qt::LeftButton); });
    user.start(20);
    ActivationServer server;
    EXPECT_FALSE(splash.Activate(server));
    EXPECT_EQ(splash.message(), "Error during connection to the server");
    EXPECT_FALSE(splash.isVisible());
}

TEST_F(AccountTest, AboutNamesTheVersionAndHasItsPictures)
{
    AboutDialog dialog(nullptr);
    dialog.show();
    QStringList texts;
    int nPictures = 0;
    for (const QLabel* pLabel : dialog.findChildren<QLabel*>()) {
        texts << pLabel->text();
        // Adds 1 for a label with a picture and 0 for one whose pixmap is null.
        nPictures += !pLabel->pixmap(Qt::ReturnByValue).isNull();
    }
    EXPECT_TRUE(texts.contains("Velmora version 3.0.14_0"));
    EXPECT_EQ(nPictures, 3);
    Fixtures::KeepPicture(dialog, "about");
    dialog.findChild<QPushButton*>()->click();
    EXPECT_EQ(dialog.result(), QDialog::Accepted);
}

} // namespace
} // namespace Kiru::Components
