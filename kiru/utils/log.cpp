#include "kiru/utils/log.h"

#include "kiru/utils/version.h"

#include <QCoreApplication>
#include <QFile>

#include <cstdarg>
#include <cstdio>
#include <ctime>

namespace Kiru::Utils
{

std::wstring LogFilePrefix = L"Log";
bool bLogVersionStamp = true;

void Log(const char* format, ...)
{
    char message[1025];
    va_list arguments;
    va_start(arguments, format);
    std::vsnprintf(message, sizeof(message), format, arguments);
    va_end(arguments);

    const std::time_t now = std::time(nullptr);
    std::tm local{};
    localtime_r(&now, &local);
    const QString fileName =
        QString::fromStdWString(LogFilePrefix) +
        QString::asprintf("%04d%02d%02d.log", local.tm_year + 1900, local.tm_mon + 1, local.tm_mday);

    // The fourth number stands before the third; the support desk reads it so.
    const QString stamp =
        QStringLiteral("%1 %2 %3.%4.%5_%6")
            .arg(QString::fromWCharArray(ProductKeyName), QCoreApplication::translate("QLabel", "version"))
            .arg(Version[0])
            .arg(Version[1])
            .arg(Version[3])
            .arg(Version[2]);
    QByteArray line = bLogVersionStamp ? stamp.toUtf8() + ' ' : QByteArray();
    line += QString::asprintf("%02d:%02d:%02d ", local.tm_hour, local.tm_min, local.tm_sec).toUtf8();
    line += message;
    line += '\n';

    // One write of a whole line: lines of several threads don't mix.
    if (FILE* file = std::fopen(QFile::encodeName(fileName).constData(), "a")) {
        std::setvbuf(file, nullptr, _IOFBF, line.size() + 1);
        std::fwrite(line.constData(), 1, line.size(), file);
        std::fclose(file);
    }
}

} // namespace Kiru::Utils
