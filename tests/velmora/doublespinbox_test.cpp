/*
 * Enters numbers into spin boxes by key events and by paste, then compares values, texts, signals
 * and tool tips with what is expected. Return commits an entry, so values are read after it. The
 * tool tip test leaves Return out, because the note has to come while typing.
 */
#include "kiru/components/controls/doublespinbox.h"

#include <QClipboard>
#include <QFocusEvent>
#include <QGuiApplication>
#include <QTest>
#include <QToolTip>
#include <gtest/gtest.h>

#include <vector>

namespace Kiru::Components
{
namespace
{

/// In any script.
void Type(QWidget& box, const char* text)
{
    // The key code is unknown and the character travels as the event's text, so the box has to go
    // by the text alone.
    for (const QChar c : QString(text))
        QTest::sendKeyEvent(QTest::Click, &box, Qt::Key_unknown, QString(c), {});
}

TEST(DoubleSpinBox, ReportsTheUsersChangesAndAsksForOneUndoStepAVisit)
{
    using Reports = std::vector<std::pair<double, bool>>;
    DoubleSpinBox box;
    Reports reports;
    QObject::connect(&box, &DoubleSpinBox::valueChanged,
                     [&](double fValue, bool bAddHistory) { reports.emplace_back(fValue, bAddHistory); });
    const auto visit = [&box] {
        QFocusEvent event(QEvent::FocusIn, Qt::TabFocusReason);
        QCoreApplication::sendEvent(&box, &event);
    };
    visit();
    box.SetValue(1.004);
    QTest::keyClick(&box, Qt::Key_Return);
    QTest::keyClicks(&box, "12");
    // Neither SetValue, nor Return without an edit, nor digits still waiting for Return may be
    // reported.
    EXPECT_EQ(reports, Reports());
    QTest::keyClick(&box, Qt::Key_Return);
    QTest::keyClick(&box, Qt::Key_Up);
    visit();
    QTest::keyClick(&box, Qt::Key_Down);
    // The flag is true for the first change after each FocusIn: 12 opens the first visit, 13
    // continues it, and the step back to 12 opens the second.
    EXPECT_EQ(reports, Reports({{12, true}, {13, false}, {12, true}}));
}

TEST(NumberBox, PointAndCommaAreTheDecimalSeparatorAndDigitsMayBeOfAnyScript)
{
    const QLocale locales[] = {QLocale(QLocale::English), QLocale(QLocale::Polish), QLocale(QLocale::German),
                               QLocale(QLocale::French), QLocale(QLocale::Arabic, QLocale::Egypt)};
    const std::pair<const char*, double> cases[] = {{"0.3", 0.3},
                                                    {"0,3", 0.3},
                                                    {",5", 0.5},
                                                    {"-1.5", -1.5},
                                                    {"1.250", 1.25},
                                                    {"1,250", 1.25},
                                                    {"\u0663\u066b\u0665", 3.5},
                                                    {"\u2212\u06f1,\u06f5", -1.5}};
    for (const QLocale& locale : locales) {
        NumberBox box;
        // The range has room for 1250, so a separator wrongly read as grouping would give a wrong
        // value and not just a refusal.
        box.setRange(-5000, 5000);
        box.setLocale(locale);
        for (const auto& [text, fValue] : cases) {
            box.selectAll();
            Type(box, text);
            QTest::keyClick(&box, Qt::Key_Return);
            EXPECT_EQ(box.value(), fValue) << text << ' ' << locale.name().toStdString();
            EXPECT_EQ(box.text(), locale.toString(fValue, 'f', 2));
        }
    }
}

TEST(NumberBox, WhatIsTooLargeIsAnsweredBeforeTheFieldIsLeft)
{
    NumberBox box;
    box.setRange(1, 5);
    box.show();
    ASSERT_TRUE(QTest::qWaitForWindowExposed(&box));
    for (const auto& [text, note] : {std::pair("4", ""), {"7", "Between 1.00 and 5.00"}}) {
        QToolTip::hideText();
        box.selectAll();
        Type(box, text);
        EXPECT_EQ(QToolTip::text(), note);
    }
}

TEST(NumberBox, WhatItCantTakeLeavesTheNumberThatWasThere)
{
    // With the range 1 to 5 and 3 as the old number, 12.5 leaves 3, 4.567 is rounded to 4.57, and
    // spaces are dropped at the ends but not accepted inside 1 000.
    const std::pair<const char*, double> cases[] = {
        {"12.5", 3},     {"30", 3},       {"-4", 3}, {"0.5", 3},   {"4.5", 4.5},
        {"4.567", 4.57}, {"4.5 mm", 4.5}, {"", 3},   {"1 000", 3}, {" 5\u202f", 5}};
    for (const auto& [text, fValue] : cases) {
        for (const bool bPasted : {false, true}) {
            NumberBox box;
            box.setRange(1, 5);
            box.setValue(3);
            box.selectAll();
            if (bPasted) {
                QGuiApplication::clipboard()->setText(QString::fromUtf8(text));
                QTest::keyClick(&box, Qt::Key_V, Qt::ControlModifier);
            } else {
                // Typing an empty text sends no key at all, so without this the old 3 would still
                // stand there in the empty case.
                QTest::keyClick(&box, Qt::Key_Delete);
                Type(box, text);
            }
            QTest::keyClick(&box, Qt::Key_Return);
            EXPECT_EQ(box.value(), fValue) << text << ' ' << bPasted;
        }
    }
}

} // namespace
} // namespace Kiru::Components
