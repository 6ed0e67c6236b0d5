#include "kiru/components/controls/doublespinbox.h"

#include <QFocusEvent>
#include <QTest>
#include <gtest/gtest.h>

#include <vector>

namespace Kiru::Components
{
namespace
{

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
    EXPECT_EQ(reports, Reports());
    QTest::keyClick(&box, Qt::Key_Return);
    QTest::keyClick(&box, Qt::Key_Up);
    visit();
    QTest::keyClick(&box, Qt::Key_Down);
    EXPECT_EQ(reports, Reports({{12, true}, {13, false}, {12, true}}));
}

} // namespace
} // namespace Kiru::Components
