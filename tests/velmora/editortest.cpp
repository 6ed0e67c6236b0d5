#include "tests/velmora/editortest.h"

#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/surfaces.h"

namespace Kiru::Fixtures
{

EditorTest::EditorTest()
{
    ApplicationSettings::CreateFolders();
    Utils::RemoveFile(Studies::Study::GetAutoSavePath());
    ApplicationSettings::GetInstance()->WorkingDirectory = Path(L"");
    WriteStl(JawScan(20000, true), Path(L"upper.stl"));
    WriteStl(JawScan(20000, false), Path(L"lower.STL"));
}

} // namespace Kiru::Fixtures
