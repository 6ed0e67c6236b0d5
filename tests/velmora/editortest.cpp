#include "tests/velmora/editortest.h"

#include "kiru/settings/applicationsettings.h"
#include "tests/support/fixtures/surfaces.h"
#include "velmora/controller/autosave.h"

#include <QDir>

namespace Kiru::Fixtures
{

EditorTest::EditorTest()
{
    ApplicationSettings::CreateFolders();
    // What an earlier test left, or was about to write, would be taken for a crash.
    Controller::DiscardAutoSave();
    QDir autosaves(QString::fromStdWString(ApplicationSettings::GetAutosavePath()));
    for (const QString& name : autosaves.entryList({"autosave*.qz7"}, QDir::Files))
        autosaves.remove(name);
    ApplicationSettings::GetInstance()->WorkingDirectory = Path(L"");
    WriteStl(JawScan(20000, true), Path(L"upper.stl"));
    WriteStl(JawScan(20000, false), Path(L"lower.STL"));
}

} // namespace Kiru::Fixtures
