#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/samples.h"

#include <QCoreApplication>
#include <QDir>

#include <cstdio>

using namespace Kiru;

/// Puts invented cases, one for each workflow to begin with, into "samples" in the models folder, unless that
/// is there.
int main(int argc, char* argv[])
{
    const QCoreApplication application(argc, argv);
    ApplicationSettings::CreateFolders();
    Utils::LogFilePrefix = ApplicationSettings::GetLogsPath() + ApplicationSettings::GetProductName();
    const QString folder = QString::fromStdWString(ApplicationSettings::GetModelsPath()) + "samples";
    // It gets its name when it is whole.
    const QString unfinished = folder + ".new";
    if (QDir(folder).exists() || (Fixtures::WriteSamples(unfinished, Fixtures::GeneratedTeeth(100'000)) &&
                                  QDir().rename(unfinished, folder)))
        return 0;
    std::fprintf(stderr, "The samples can't be written to %s\n", qPrintable(folder));
    return 1;
}
