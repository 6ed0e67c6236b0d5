#include "tests/support/keeppicture.h"
#include "tests/velmora/language.h"
#include "tests/velmora/whole/roadtest.h"
#include "velmora/components/helpwindow.h"

#include <QAbstractButton>
#include <QGroupBox>
#include <QLabel>
#include <QScrollBar>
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
    return widget.inherits("QLabel") || widget.inherits("QAbstractButton")
               ? widget.property("text").toString().trimmed()
               : QString();
}

/// Not the parts that Qt builds a control of, nor those of its file browser.
bool IsOurControl(const QWidget& widget)
{
    for (const QWidget* pParent = widget.parentWidget(); pParent; pParent = pParent->parentWidget()) {
        for (const char* whole :
             {"QFileDialog", "QAbstractScrollArea", "QAbstractSpinBox", "QComboBox", "QTabBar"})
            if (pParent->inherits(whole))
                return false;
    }
    return std::ranges::any_of(std::array{"QAbstractButton", "QLineEdit", "QAbstractSlider",
                                          "QAbstractSpinBox", "QComboBox", "QAbstractItemView"},
                               [&](const char* kind) { return widget.inherits(kind); });
}

bool IsClipped(const QWidget& widget)
{
    if (!widget.parentWidget()->rect().contains(widget.geometry()))
        return true;
    if (const auto* pGroup = qobject_cast<const QGroupBox*>(&widget))
        return widget.fontMetrics().horizontalAdvance(pGroup->title()) > widget.width();
    if (const auto* pLabel = qobject_cast<const QLabel*>(&widget); pLabel && pLabel->wordWrap())
        return widget.heightForWidth(widget.width()) > widget.height();
    // A tool button may show its picture alone.
    return widget.sizeHint().width() > widget.width() ||
           (widget.sizeHint().height() > widget.height() && widget.inherits("QLabel"));
}

/// Its own, that of its row, or one for each cell.
bool HasHint(const QWidget* pWidget)
{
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
    if (pButton && (pButton->group() || pButton->autoExclusive()))
        return control.focusPolicy() != Qt::NoFocus;
    return control.focusPolicy() & Qt::TabFocus;
}

double GetLuminance(const QColor& colour)
{
    const auto linear = [](double f) {
        return f <= 0.03928 ? f / 12.92 : std::pow((f + 0.055) / 1.055, 2.4);
    };
    return 0.2126 * linear(colour.redF()) + 0.7152 * linear(colour.greenF()) +
           0.0722 * linear(colour.blueF());
}

/// Of the text against the middle one of the pixels behind it, by their brightness.
double GetContrast(const QWidget& widget, const QImage& screen)
{
    const QImage shown = screen.copy({widget.mapTo(widget.window(), {}), widget.size()});
    std::vector<double> pixels;
    for (int y = 0; y < shown.height(); ++y)
        for (int x = y % 3; x < shown.width(); x += 3)
            pixels.push_back(GetLuminance(shown.pixelColor(x, y)));
    std::ranges::sort(pixels);
    // The palette doesn't know that the style sheet writes in white on a button that is down.
    const bool bDown = widget.inherits("QPushButton") && widget.property("checked").toBool();
    const double fText = GetLuminance(bDown ? Qt::white : widget.palette().color(widget.foregroundRole()));
    const auto [fDark, fBright] = std::minmax(fText, pixels[pixels.size() / 2]);
    return (fBright + 0.05) / (fDark + 0.05);
}

class Screens : public RoadTest
{
protected:
    void Look(const QString& name)
    {
        SCOPED_TRACE(name.toStdString());
        const QImage screen = editor.TakePicture(name).scaled(editor.panel.size());
        EXPECT_EQ(editor.panel.size(), QSize(1366, 768))
            << editor.panel.width() << " x " << editor.panel.height();
        for (const QWidget* pWidget : editor.panel.findChildren<QWidget*>()) {
            if (!pWidget->isVisible() || pWidget->isWindow())
                continue;
            const QString text = GetText(*pWidget);
            const std::string which =
                QStringList{pWidget->metaObject()->className(), text, pWidget->toolTip()}
                    .join(", ")
                    .toStdString();
            if (!text.isEmpty()) {
                EXPECT_FALSE(IsClipped(*pWidget)) << which;
            }
            if (!text.isEmpty() && pWidget->isEnabled() && !pWidget->inherits("QGroupBox")) {
                EXPECT_GE(GetContrast(*pWidget, screen), 4.5) << which;
            }
            if (IsOurControl(*pWidget)) {
                EXPECT_TRUE(HasHint(pWidget)) << which;
                EXPECT_TRUE(IsReachedByKeyboard(*pWidget)) << which;
            }
        }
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
        EXPECT_FALSE(pText->verticalScrollBar()->maximum() || pText->horizontalScrollBar()->maximum());
        EXPECT_TRUE(editor.panel.size().boundedTo(pWindow->frameSize()) == pWindow->frameSize())
            << pWindow->width() << " x " << pWindow->height();
        pWindow->close();
    }

    void Walk(const QString& language)
    {
        const QString name = language + "_" + GetName({GetParam(), 0}).c_str() + "_%1";
        Look(language + "_start");
        ChooseWork();
        for (; GetStep() < GetStepCount(); Advance()) {
            Look(name.arg(GetStep(), 2, 10, QChar('0')));
            ExpectWholeHelp(name.arg(GetStep(), 2, 10, QChar('0')));
        }
        ExpectWholeHelp(name.arg(GetStep(), 2, 10, QChar('0')));
        Work();
        Look(name.arg(GetStep(), 2, 10, QChar('0')));
    }
};

TEST_P(Screens, AreWholeLegibleAndWithinReachInEnglish)
{
    constexpr uint32_t English = 1;
    const LanguageScope language(English);
    WriteSmallSamples();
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

INSTANTIATE_TEST_SUITE_P(, Screens, testing::ValuesIn(AllWorkflows), RoadTest::GetName);

} // namespace
} // namespace Kiru::Fixtures
