#include "kiru/utils/log.h"

#include "kiru/utils/version.h"

#include <QCalendar>
#include <QCoreApplication>
#include <QDateTime>
#include <QFile>

#include <cstdarg>
#include <cstdio>
#include <mutex>

namespace Kiru::Utils
{

std::wstring LogFilePrefix = L"Log";
bool bLogVersionStamp = true;

namespace
{

/// Qt 5 makes its calendar when a date is first written as text, and hands it out half made to another thread
/// that asks meanwhile. That one gets no text, or ends the program. Here there is no other thread yet.
const QCalendar madeBeforeThreads;

} // namespace

void Log(const char* format, ...)
{
    char message[1025];
    va_list arguments;
    va_start(arguments, format);
    std::vsnprintf(message, sizeof(message), format, arguments);
    va_end(arguments);

    const QDateTime now = QDateTime::currentDateTime();

    // The fourth number stands before the third; the support desk reads it so.
    const QString stamp =
        QStringLiteral("%1 %2 %3.%4.%5_%6")
            .arg(QString::fromWCharArray(ProductKeyName), QCoreApplication::translate("QLabel", "version"))
            .arg(Version[0])
            .arg(Version[1])
            .arg(Version[3])
            .arg(Version[2]);
    QByteArray line = bLogVersionStamp ? stamp.toUtf8() + ' ' : QByteArray();
    line += now.toString("hh:mm:ss ").toUtf8();
    line += message;
    line += '\n';

    // One write of a whole line, and one at a time: lines of several threads don't mix.
    static std::mutex oneLine;
    const std::lock_guard lock(oneLine);
    QFile file(QString::fromStdWString(LogFilePrefix) + now.toString("yyyyMMdd") + ".log");
    if (file.open(QIODevice::Append | QIODevice::Unbuffered))
        file.write(line);
}

} // namespace Kiru::Utils
