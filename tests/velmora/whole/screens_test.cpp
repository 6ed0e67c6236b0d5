/*
 * Looks at the editor's screens and at several dialogs as a user would see them, in different
 * languages and on a small screen. Screens walks through each workflow with the help of RoadTest
 * and, at each stop, takes a picture and goes over the visible widgets: text must fit, and the
 * fuller walks also ask for contrast, hints, access by keyboard and a help window without
 * scrolling. The free functions judge single widgets, while Look and ExpectWhole gather those
 * judgements. The language has to be set before the editor or a dialog is built, so each test
 * opens a LanguageScope first and builds afterwards.
 */
#include "kiru/components/dialogs/aboutdialog.h"
#include "kiru/components/dialogs/accountdialog.h"
#include "kiru/components/dialogs/languagedialog.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "tests/support/keeppicture.h"
#include "tests/velmora/language.h"
#include "tests/velmora/whole/roadtest.h"
#include "velmora/components/chart/productionsummarydialog.h"
#include "velmora/components/helpwindow.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/shell/startup.h"
#include "velmora/tabs/export/writtenfiles.h"
#include "velmora/tabs/import/printingautodialog.h"

#include <QAbstractButton>
#include <QGroupBox>
#include <QLabel>
#include <QScrollBar>
#include <QTest>
#include <QTextEdit>

#include <cmath>

namespace Kiru::Fixtures
{
namespace
{

/// Empty for what shows no text of its own.
QString GetText(const QWidget& widget)
{
    if (const auto* pGroup = qobject_cast<const QGroupBox*>(&widget))
        return pGroup->title();
    // Text of blanks alone counts as none, so such a widget is left out of the checks for contrast
    // and clipping.
    return widget.inherits("QLabel") || widget.inherits("QAbstractButton")
               ? widget.property("text").toString().trimmed()
               : QString();
}

/// Not the parts that Qt builds a control of, nor those of its file browser.
bool IsOurControl(const QWidget& widget)
{
    // Begins with the parent, so a spin box counts as a control while the line edit inside it
    // doesn't. Anything within a scroll area is left out as well.
    for (const QWidget* pParent = widget.parentWidget(); pParent; pParent = pParent->parentWidget()) {
        for (const char* whole :
             {"QFileDialog", "QAbstractScrollArea", "QAbstractSpinBox", "QComboBox", "QTabBar"})
            if (pParent->inherits(whole))
                return false;
    }
    // Judged by base class, so the program's own subclasses of these controls are covered too.
    return std::ranges::any_of(std::array{"QAbstractButton", "QLineEdit", "QAbstractSlider",
                                          "QAbstractSpinBox", "QComboBox", "QAbstractItemView"},
                               [&](const char* kind) { return widget.inherits(kind); });
}

bool IsClipped(const QWidget& widget)
{
    // The geometry is given in the parent's coordinates, so it can be held against the parent's
    // rect directly. The widget must have a parent; GetShown leaves windows out for that.
    if (!widget.parentWidget()->rect().contains(widget.geometry()))
        return true;
    if (const auto* pGroup = qobject_cast<const QGroupBox*>(&widget))
        return widget.fontMetrics().horizontalAdvance(pGroup->title()) > widget.width();
    // The height that wrapped text needs depends on the width it has been given, so the size hint
    // wouldn't tell.
    if (const auto* pLabel = qobject_cast<const QLabel*>(&widget); pLabel && pLabel->wordWrap())
        return widget.heightForWidth(widget.width()) > widget.height();
    // A tool button may show its picture alone.
    return widget.sizeHint().width() > widget.width() ||
           (widget.sizeHint().height() > widget.height() && widget.inherits("QLabel"));
}

/// Its own, that of its row, or one for each cell.
bool HasHint(const QWidget* pWidget)
{
    // Climbs from parent to parent until one has a tool tip or is a table; past the top the
    // pointer is null and the answer is no.
    return pWidget && (!pWidget->toolTip().isEmpty() || pWidget->inherits("QTableView") ||
                       HasHint(pWidget->parentWidget()));
}

bool IsReachedByKeyboard(const QWidget& control)
{
    // Tab in the view walks along the chart, and the box beside a jog bar takes the arrow keys.
    if (control.inherits("Kiru::Components::MeasurementEdit") ||
        control.inherits("Kiru::Components::ScrollBar"))
        return true;
    // The arrow keys lead to the others of a group.
    const auto* pButton = qobject_cast<const QAbstractButton*>(&control);
    // Tab needn't stop at each button of a group, so any way of taking the focus is enough here.
    if (pButton && (pButton->group() || pButton->autoExclusive()))
        return control.focusPolicy() != Qt::NoFocus;
    // Tests a single bit: Qt::StrongFocus contains Qt::TabFocus, Qt::ClickFocus doesn't.
    return control.focusPolicy() & Qt::TabFocus;
}

double GetLuminance(const QColor& colour)
{
    // Undoes the sRGB curve, because brightness adds up in linear light. Black gives 0 and white
    // 1, the three weights together being 1.
    const auto linear = [](double f) {
        return f <= 0.03928 ? f / 12.92 : std::pow((f + 0.055) / 1.055, 2.4);
    };
    return 0.2126 * linear(colour.redF()) + 0.7152 * linear(colour.greenF()) +
           0.0722 * linear(colour.blueF());
}

/// Of the text against the middle one of the pixels behind it, by their brightness.
double GetContrast(const QWidget& widget, const QImage& screen)
{
    // The widget's place is in window coordinates, so the picture must have the size of the
    // window; Look scales it to that.
    const QImage shown = screen.copy({widget.mapTo(widget.window(), {}), widget.size()});
    std::vector<double> pixels;
    // Takes a third of the pixels, shifted from row to row: columns 0, 3, 6 in the first row, 1,
    // 4, 7 in the second, 2, 5, 8 in the third. Thin vertical lines thus aren't missed or hit in
    // all rows alike.
    for (int y = 0; y < shown.height(); ++y)
        for (int x = y % 3; x < shown.width(); x += 3)
            pixels.push_back(GetLuminance(shown.pixelColor(x, y)));
    // Letters usually cover less than half of the area, so the middle value after sorting belongs
    // to the background. At least one pixel must have been taken.
    std::ranges::sort(pixels);
    // The palette doesn't know that the style sheet writes in white on a button that is down.
    const bool bDown = widget.inherits("QPushButton") && widget.property("checked").toBool();
    const double fText = GetLuminance(bDown ? Qt::white : widget.palette().color(widget.foregroundRole()));
    const auto [fDark, fBright] = std::minmax(fText, pixels[pixels.size() / 2]);
    // Ranges from 1 for equal brightness to 1.05 / 0.05 = 21 for white on black, whichever of the
    // two is the text.
    return (fBright + 0.05) / (fDark + 0.05);
}

/// What one of 1280 × 720 pixels leaves beside the task bar and the title.
constexpr QSize SmallScreen(1280, 640);

class Screens : public RoadTest
{
protected:
    void Look(const QString& name)
    {
        SCOPED_TRACE(name.toStdString());
        // On a display with a higher pixel ratio the picture can be larger than the panel;
        // GetContrast counts in the panel's units.
        const QImage screen = editor.TakePicture(name).scaled(editor.panel.size());
        ExpectWhole();
        for (const QWidget* pWidget : GetShown()) {
            // Disabled widgets may be pale, and a group box is mostly filled by what lies in it,
            // so neither is measured. 4.5 is the contrast that WCAG asks for normal text at level
            // AA.
            if (!GetText(*pWidget).isEmpty() && pWidget->isEnabled() && !pWidget->inherits("QGroupBox")) {
                EXPECT_GE(GetContrast(*pWidget, screen), 4.5) << Describe(*pWidget);
            }
            if (IsOurControl(*pWidget)) {
                EXPECT_TRUE(HasHint(pWidget)) << Describe(*pWidget);
                EXPECT_TRUE(IsReachedByKeyboard(*pWidget)) << Describe(*pWidget);
            }
        }
    }

    /// The window has room on a small screen, and each text in the window.
    void ExpectWhole()
    {
        // Walk has asked for this size. A layout that needs more keeps the panel larger, and that
        // shows here.
        EXPECT_EQ(editor.panel.size(), SmallScreen) << editor.panel.width() << " x " << editor.panel.height();
        for (const QWidget* pWidget : GetShown()) {
            if (!GetText(*pWidget).isEmpty()) {
                EXPECT_FALSE(IsClipped(*pWidget)) << Describe(*pWidget);
            }
        }
    }

    QList<QWidget*> GetShown() const
    {
        QList<QWidget*> shown;
        // Searches at all depths. Windows that are children of the panel, such as the help, are
        // left out, as they have a frame of their own and needn't lie within it.
        for (QWidget* pWidget : editor.panel.findChildren<QWidget*>())
            if (pWidget->isVisible() && !pWidget->isWindow())
                shown << pWidget;
        return shown;
    }

    static std::string Describe(const QWidget& widget)
    {
        return QStringList{widget.metaObject()->className(), GetText(widget), widget.toolTip()}
            .join(", ")
            .toStdString();
    }

    /// The panel may be too low for it, but the button beside it has the rest.
    void ExpectWholeHelp(const QString& name)
    {
        SCOPED_TRACE(name.toStdString());
        editor.Click("Show the whole help of this step");
        auto* pWindow = editor.panel.findChild<Components::HelpWindow*>();
        ASSERT_TRUE(pWindow->isVisible());
        const auto* pText = pWindow->findChild<QTextEdit*>();
        KeepPicture(*pWindow, name + "_help");
        EXPECT_FALSE(pText->toPlainText().isEmpty());
        // A maximum of 0 means that there is nothing to scroll, so the whole text is in sight.
        EXPECT_FALSE(pText->verticalScrollBar()->maximum() || pText->horizontalScrollBar()->maximum());
        // boundedTo takes the smaller width and the smaller height. A frame of 900 x 700 against
        // 1280 x 640 becomes 900 x 640 and fails; one that fits in both directions comes back
        // unchanged.
        EXPECT_TRUE(editor.panel.size().boundedTo(pWindow->frameSize()) == pWindow->frameSize())
            << pWindow->width() << " x " << pWindow->height();
        pWindow->close();
    }

    /// A file that has been saved is told in the panel.
    void LookWithWrittenFiles(const QString& name)
    {
        // The cast is unchecked, so this object name must belong to a Tabs::WrittenFiles. Steps
        // without such a note are passed over.
        auto* pNote = static_cast<Tabs::WrittenFiles*>(GetShownTab().findChild<QLabel*>("writtenFiles"));
        if (!pNote)
            return;
        const std::wstring folder = ApplicationSettings::GetUploadPath();
        // Just names for the note to show; nothing is written to the folder here.
        pNote->ShowFiles({folder + L"4711_upper_done.stl", folder + L"4711_lower_done.stl"});
        Look(name + "_written");
    }

    void Walk(const QString& language)
    {
        editor.panel.resize(SmallScreen);
        // The last %1 stays open for the step, filled to two digits: step 3 of the aligners in
        // English gives "en_Aligners_03".
        const QString name = language + "_" + GetName({GetParam(), 0}).c_str() + "_%1";
        Look(language + "_start");
        ChooseWork();
        // Each step is looked at as it is entered, before Advance does its work. The last one is
        // left to the lines below, as Advance can't go beyond it.
        for (; GetStep() < GetStepCount(); Advance()) {
            Look(name.arg(GetStep(), 2, 10, QChar('0')));
            if (Controller::TabsController::GetInstance()->GetCurrentTab())
                LookWithWrittenFiles(name.arg(GetStep(), 2, 10, QChar('0')));
            ExpectWholeHelp(name.arg(GetStep(), 2, 10, QChar('0')));
        }
        ExpectWholeHelp(name.arg(GetStep(), 2, 10, QChar('0')));
        // The last step is pictured after its work, so that its screen shows the result.
        Work();
        Look(name.arg(GetStep(), 2, 10, QChar('0')));
    }
};

TEST_P(Screens, AreWholeLegibleAndWithinReachInEnglish)
{
    constexpr uint32_t English = 1;
    const LanguageScope language(English);
    WriteSmallSamples();
    // The fixture's editor was built before the test body set the language; this one is built
    // under it.
    Restart();
    Walk("en");
}

TEST_P(Screens, AreSoInALanguageOfLongWords)
{
    constexpr uint32_t German = 14;
    const LanguageScope language(German);
    WriteSmallSamples();
    Restart();
    Walk("de");
}

TEST_P(Screens, AreWholeInOtherLanguages)
{
    WriteSmallSamples();
    // From right to left, and the two that need the most room.
    constexpr uint32_t Arabic = 4, Russian = 5, French = 11;
    for (const uint32_t nLanguage : {Arabic, Russian, French}) {
        const LanguageScope language(nLanguage);
        // Otherwise the work saved in the language before could bring up the question about a
        // crash, for which Restart is given no answer.
        Controller::DiscardAutoSave();
        Restart();
        editor.panel.resize(SmallScreen);
        const QString name = QString("%1_").arg(nLanguage) + GetName({GetParam(), 0}).c_str() + "_%1";
        ChooseWork();
        // Does the work of the first step alone, which gives the later screens a case to show.
        // From there on the steps are merely turned over, without their work.
        Work();
        while (true) {
            SCOPED_TRACE(name.arg(GetStep()).toStdString());
            QTest::qWait(50);
            KeepPicture(editor.panel, name.arg(GetStep()));
            ExpectWhole();
            // Asked after the look, so the last step is examined too and Next isn't called beyond
            // it.
            if (GetStep() == GetStepCount())
                break;
            Controller::Workflow::GetInstance()->Next();
        }
    }
}

TEST(Dialogs, AreWholeInAllLanguages)
{
    // No editor runs in this test, so the style that decides the sizes of the text is installed by
    // hand.
    Shell::InstallStyle(":/zaridu.qss");
    // Declared outside the loop because the summary dialog gets a reference to its geometry; it
    // must outlive the dialogs of each round.
    Studies::Study study(true);
    constexpr uint32_t Languages = 14;
    for (uint32_t nLanguage = 1; nLanguage <= Languages; ++nLanguage) {
        const LanguageScope language(nLanguage);
        const std::unique_ptr<QDialog> dialogs[] = {
            std::make_unique<Components::PrintingAutoDialog>(nullptr),
            std::make_unique<Components::AboutDialog>(nullptr),
            std::make_unique<Components::AccountDialog>(nullptr),
            std::make_unique<Components::LanguageDialog>(nullptr),
            std::make_unique<Components::ProductionSummaryDialog>(nullptr, *study.GetCurrentGeometry()),
        };
        for (const auto& pDialog : dialogs) {
            pDialog->show();
            // Lets the layout and the first painting happen before anything is measured.
            QCoreApplication::processEvents();
            const char* name = pDialog->metaObject()->className();
            // Keeps what follows the last colon: "Kiru::Components::AboutDialog" becomes
            // "AboutDialog", which suits a file name.
            KeepPicture(*pDialog, QString("%1_%2").arg(nLanguage).arg(QString(name).section(':', -1)));
            EXPECT_LE(pDialog->height(), SmallScreen.height()) << name;
            for (const QWidget* pWidget : pDialog->findChildren<QWidget*>()) {
                if (pWidget->isVisible() && !GetText(*pWidget).isEmpty()) {
                    EXPECT_FALSE(IsClipped(*pWidget))
                        << nLanguage << ' ' << name << ": " << GetText(*pWidget).toStdString();
                }
            }
        }
    }
    // The application object is shared with the tests that run after this one, so the style is
    // taken off again.
    qApp->setStyleSheet({});
}

INSTANTIATE_TEST_SUITE_P(, Screens, testing::ValuesIn(AllWorkflows), RoadTest::GetName);

} // namespace
} // namespace Kiru::Fixtures
