#pragma once

#include <string>

namespace Kiru::Utils
{

/// Where the daily log files go: a folder and the beginning of their names. Set once at start-up.
extern std::wstring LogFilePrefix;
/// The editor begins each line with its version; the uploader and the updater switch that off.
extern bool bLogVersionStamp;

/// Appends one line to the log file of the day. Never fails; a line that can't be written is lost.
void Log(const char* format, ...) __attribute__((format(printf, 1, 2)));

} // namespace Kiru::Utils
