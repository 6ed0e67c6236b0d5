#pragma once

#include <malloc.h>

#include <fstream>
#include <string>

/// What the process holds now ("VmRSS:") or has held at most ("VmHWM:").
inline double GetMegabytes(const std::string& name)
{
    std::ifstream status("/proc/self/status");
    for (std::string word; status >> word && word != name;) {
    }
    double dKilobytes = 0;
    status >> dKilobytes;
    return dKilobytes / 1024;
}

/// The most that the process has held since the last call.
inline double TakePeakMegabytes()
{
    const double dPeak = GetMegabytes("VmHWM:");
    std::ofstream("/proc/self/clear_refs") << "5";
    return dPeak;
}

/// What earlier benchmarks have used doesn't count from here on. Gives what the process holds now.
inline double ForgetPeakMemory()
{
    malloc_trim(0);
    TakePeakMegabytes();
    return GetMegabytes("VmRSS:");
}
