/*
 * Checks how the editor looks and speaks: pictures or texts on buttons, the place of a view, the
 * style sheet, the wheel over input fields, and translations. The first two tests run in a whole
 * editor, the others build just the widgets they need. Style sheet and language belong to the
 * whole application, so a test that sets one has to take it back, the language by the end of its
 * scope.
 */
#include "kiru/components/glwidget.h"
#include "tests/velmora/editortest.h"
#include "tests/velmora/language.h"
#include "velmora/components/stepwidget.h"
#include "velmora/shell/startup.h"

#include <QAbstractButton>
#include <QApplication>
#include <QComboBox>
#include <QDialogButtonBox>
#include <QDoubleSpinBox>
#include <QFile>
#include <QFileDialog>
#include <QLineEdit>
#include <QPushButton>
#include <QRegularExpression>
#include <QSet>
#include <QTest>
#include <QVBoxLayout>
#include <QWheelEvent>
#include <QWindow>

using namespace Kiru;

namespace
{

/// What Qt has put there itself, such as the buttons within a file browser.
bool IsOfQt(const QWidget* pWidget)
{
    // Begins at the parent, so a file dialog itself doesn't count as a part of Qt's, but what lies
    // within it at any depth does.
    for (const QWidget* pParent = pWidget->parentWidget(); pParent; pParent = pParent->parentWidget())
        if (qobject_cast<const QFileDialog*>(pParent) || pParent->inherits("QAbstractItemView") ||
            pParent->inherits("QTabBar"))
            return true;
    return false;
}

using ButtonsTest = Fixtures::EditorTest;
using ViewsTest = Fixtures::EditorTest;

} // namespace

TEST_F(ButtonsTest, EachShowsWhatItDoes)
{
    const Fixtures::Editor editor;
    const auto buttons = editor.panel.findChildren<QAbstractButton*>();
    ASSERT_FALSE(buttons.isEmpty());
    // A radio button without picture and text still passes if it has an accessible name.
    for (const QAbstractButton* pButton : buttons)
        EXPECT_TRUE(IsOfQt(pButton) || !pButton->icon().isNull() || !pButton->text().trimmed().isEmpty() ||
                    (pButton->inherits("QRadioButton") && !pButton->accessibleName().isEmpty()))
            << "no picture and no text: " << pButton->toolTip().toStdString();
}

TEST_F(ViewsTest, OneThatTheSystemShowsSmallerGetsItsPlaceBack)
{
    Fixtures::Editor editor;
    editor.StartWithScans();
    const QWidget* pView = editor.GetView();
    const QRect place = pView->geometry();
    // As a busy display does, which is late with the size of a view that wasn't shown yet.
    pView->windowHandle()->setGeometry(50, 20, 80, 80);
    // Widget and native window each keep a geometry of their own, and both have to return. The
    // change arrives through events, hence the wait.
    EXPECT_TRUE(Fixtures::WaitFor(
        [&] { return pView->geometry() == place && pView->windowHandle()->geometry() == place; }));
}

TEST(LookTest, StyleSheetIsReadAndHasItsPictures)
{
    QFile file(":/zaridu.qss");
    ASSERT_TRUE(file.open(QIODevice::ReadOnly));
    const QString style = QString::fromUtf8(file.readAll());

    // The lazy group ends at the first closing bracket: "url(:/a.png) url(:/b.png)" on one line
    // gives two names, where a greedy one would give a single long name that doesn't exist.
    auto pictures = QRegularExpression(R"(url\((.*?)\))").globalMatch(style);
    ASSERT_TRUE(pictures.hasNext());
    while (pictures.hasNext()) {
        const QString name = pictures.next().captured(1);
        EXPECT_TRUE(QFile::exists(name)) << name.toStdString();
    }

    // Of a sheet with a mistake Qt takes nothing.
    qApp->setStyleSheet(style);
    QPushButton button;
    // Applies the sheet to a button that is never shown; without it the palette could still be the
    // one from before.
    button.ensurePolished();
    EXPECT_EQ(button.palette().color(QPalette::Button), QColor("#404040"));
    qApp->setStyleSheet({});
}

TEST(LookTest, TheWheelTurnsOnlyAFieldThatWasClicked)
{
    Kiru::Shell::InstallStyle(":/zaridu.qss");
    QWidget window;
    auto* pLayout = new QVBoxLayout(&window);
    auto* pWall = new QDoubleSpinBox;
    auto* pKind = new QComboBox;
    pKind->addItems({"one", "two", "three"});
    pKind->setCurrentIndex(1);
    auto* pName = new QLineEdit;
    for (QWidget* pField : std::initializer_list<QWidget*>{pName, pWall, pKind})
        pLayout->addWidget(pField);
    window.show();
    ASSERT_TRUE(QTest::qWaitForWindowExposed(&window));
    QApplication::setActiveWindow(&window);
    // Puts the pointer over the field and then sends the event straight to it. The angle of 120 is
    // one notch of a usual wheel.
    const auto roll = [&](QWidget& field) {
        QTest::mouseMove(window.windowHandle(), field.geometry().center());
        QTest::qWait(1);
        QWheelEvent wheel(field.rect().center(), field.mapToGlobal(field.rect().center()), {}, {0, 120}, {},
                          {}, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(&field, &wheel);
    };
    // With the focus here, neither field under the wheel has it when it is rolled.
    pName->setFocus();
    roll(*pWall);
    roll(*pKind);
    EXPECT_EQ(pWall->value(), 0);
    EXPECT_EQ(pKind->currentIndex(), 1);
    // A field that takes the focus from the wheel would fail here even if its value stayed.
    EXPECT_TRUE(pName->hasFocus());
    QTest::mouseClick(pWall, Qt::LeftButton);
    roll(*pWall);
    // One notch is one step of the box, whose default is 1, so 0 becomes 1.
    EXPECT_EQ(pWall->value(), 1);
    qApp->setStyleSheet({});
}

TEST(LookTest, EachLanguageHasTextsOfItsOwn)
{
    QSet<QString> texts;
    constexpr uint32_t Languages = 14;
    for (uint32_t language = 1; language <= Languages; ++language) {
        const Fixtures::LanguageScope scope(language);
        // Equal texts fall together in the set. If two languages shared one, 13 would be left
        // instead of 14.
        texts.insert(Components::StepWidget::tr("Go to previous step"));
    }
    EXPECT_EQ(texts.size(), static_cast<int>(Languages));
}

TEST(LookTest, QuestionsAreAnsweredInTheUsersLanguage)
{
    constexpr uint32_t English = 1, Languages = 14;
    for (uint32_t language = English + 1; language <= Languages; ++language) {
        const Fixtures::LanguageScope scope(language);
        // The buttons get their texts when the box is built, so it has to be built while the scope
        // lives.
        const QDialogButtonBox answers(QDialogButtonBox::Yes | QDialogButtonBox::Save |
                                       QDialogButtonBox::Cancel);
        // Compared with the exact English texts, mark of the key included. English itself is left
        // out of the loop, as it would show just these.
        for (const QAbstractButton* pButton : answers.buttons())
            EXPECT_FALSE(QStringList({"&Yes", "Save", "Cancel"}).contains(pButton->text())) << language;
    }
}
