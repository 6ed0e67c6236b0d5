/*
 * Runs all tests and may give the failed ones a second run in a new process. A Witness listens to
 * GoogleTest for failures and to Qt for windows shown during each test. If every failed test had
 * shown a window and the variable names a file, the program starts itself again with just those
 * tests. If they pass now, they are noted in the file and the run counts as passed.
 */
#include "tests/support/secondchance.h"

#include <QApplication>
#include <QFile>
#include <QProcess>
#include <QTextStream>
#include <QWidget>
#include <gtest/gtest.h>

#include <utility>

namespace Kiru::Fixtures
{

namespace
{

constexpr char FileVariable[] = "VELMORA_SECOND_CHANCES";

/// Which tests have failed, and whether each of them had shown a window.
class Witness : public QObject, public testing::EmptyTestEventListener
{
public:
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override
    {
        bWindow_ |= pEvent->type() == QEvent::Show && pWatched->isWindowType();
        return false;
    }
    void OnTestStart(const testing::TestInfo&) override { bWindow_ = false; }
    void OnTestPartResult(const testing::TestPartResult& part) override
    {
        // The first failure is kept, as later ones often follow from it.
        if (part.failed() && reason_.isEmpty())
            reason_ = QString("%1:%2").arg(part.file_name()).arg(part.line_number());
    }
    void OnTestEnd(const testing::TestInfo& test) override
    {
        // Emptied after every test, so that no reason is carried over to the next.
        const QString reason = std::exchange(reason_, {});
        if (test.result()->Passed() || test.result()->Skipped())
            return;
        // One failed test without a window rules out the second run for all.
        bOnlyMissed = bOnlyMissed && bWindow_;
        missed << QString("%1.%2").arg(test.test_suite_name(), test.name());
        reasons << reason;
    }

    QStringList missed;
    QStringList reasons;
    bool bOnlyMissed = true;

private:
    bool bWindow_ = false;
    QString reason_;
};

} // namespace

int RunTests()
{
    Witness witness;
    qApp->installEventFilter(&witness);
    auto& listeners = testing::UnitTest::GetInstance()->listeners();
    listeners.Append(&witness);
    const int nResult = RUN_ALL_TESTS();
    // GoogleTest deletes the listeners it still holds, but this one is on the stack.
    listeners.Release(&witness);

    const QString path = qEnvironmentVariable(FileVariable);
    if (nResult == 0 || path.isEmpty() || witness.missed.isEmpty() || !witness.bOnlyMissed)
        return nResult;
    // Without the file variable the second run can't start a third. The shard variables would make
    // it skip some of the chosen tests.
    for (const char* name : {FileVariable, "GTEST_TOTAL_SHARDS", "GTEST_SHARD_INDEX"})
        qunsetenv(name);
    if (QProcess::execute(QCoreApplication::applicationFilePath(),
                          {"--gtest_brief=1", "--gtest_filter=" + witness.missed.join(':')}) != 0)
        return nResult;
    QFile file(path);
    // A pass that can't be noted doesn't count: the first result stays.
    if (!file.open(QIODevice::Append))
        return nResult;
    QTextStream out(&file);
    for (int i = 0; i < witness.missed.size(); ++i)
        out << witness.missed[i] << " (" << witness.reasons[i] << ")\n";
    return 0;
}

} // namespace Kiru::Fixtures
