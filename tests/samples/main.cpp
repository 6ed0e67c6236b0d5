#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/teethstudy.h"

#include <QCoreApplication>
#include <QDir>

#include <cstdio>

using namespace Kiru;

namespace
{

bool WriteStudy(const Fixtures::Dentition& teeth, const Fixtures::StudyPlan& plan, const QString& path)
{
    Studies::Study study(false);
    Fixtures::MakeTeethStudy(study, teeth, plan);
    History::HistoryStack::Instance()->Clear();
    return Fixtures::SaveStudy(study, path.toStdWString());
}

bool WriteSamples(const QDir& folder)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(100'000);
    return folder.mkpath(".") &&
           Fixtures::WriteStl(teeth.upper.surface, folder.filePath("scan_upper.stl").toStdWString()) &&
           Fixtures::WriteStl(teeth.lower.surface, folder.filePath("scan_lower.stl").toStdWString()) &&
           WriteStudy(teeth, {.nStages = 0}, folder.filePath("setup.zev")) &&
           WriteStudy(teeth, {.nStages = 0, .bAttachments = false, .bBrackets = true},
                      folder.filePath("brackets.zev"));
}

} // namespace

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
    if (QDir(folder).exists() || (WriteSamples(unfinished) && QDir().rename(unfinished, folder)))
        return 0;
    std::fprintf(stderr, "The samples can't be written to %s\n", qPrintable(folder));
    return 1;
}
