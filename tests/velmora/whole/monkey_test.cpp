#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/history/historystack.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/soundobject.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/velmora/whole/monkey.h"
#include "tests/velmora/whole/roadtest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/workflow.h"

namespace Kiru::Fixtures
{
namespace
{

using Controller::FileControler;

/// With a number in VELMORA_MONKEY another monkey comes, begins at another step, and tells what it does.
class MonkeyTest : public RoadTest
{
protected:
    ~MonkeyTest() override
    {
        // It may have switched them off for the tests after it.
        ApplicationSettings::GetInstance()->ShowToolTips = true;
        Controller::HintsController::GetInstance()->ShowHints();
    }

    /// Empty when the editor is ready for the next event and its case is sound.
    static std::string FindHarm()
    {
        if (!Controller::Workflow::GetInstance()->IsEnabled())
            return "the step bar is locked";
        if (GetStep() > GetStepCount())
            return "no step is current";
        if (!OpenGL::GLContext::Instance()->IsUpdatesEnabled())
            return "the views are frozen";
        const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
        for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i) {
            for (const Geometry::GeometryObjectRef& pObject : pStudy->GetGeometry(i)->vObjects) {
                if (!IsSound(*pObject))
                    return "object " + std::to_string(pObject->typeCode) + " is damaged";
            }
        }
        return {};
    }

    /// "Never lose work": whatever it has made of the case can be saved and opened.
    static void ExpectCaseComesBack()
    {
        if (!FileControler::GetInstance()->HasObjects())
            return;
        Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
        ASSERT_TRUE(pStudy->AutoSave());
        Studies::Study again(false);
        ASSERT_TRUE(OpenStudy(again, Studies::Study::GetAutoSavePath()));
        ASSERT_EQ(again.GetGeometryCount(), pStudy->GetGeometryCount());
        const auto countObjects = [](const Geometry::Geometry& model) {
            // Those of the aligners' steps are built anew.
            return std::ranges::count_if(model.vObjects, [](const auto& pObject) {
                return !Geometry::IsMergedStageModel(pObject->typeCode);
            });
        };
        // Where a model file can't hold all, the editor says so.
        for (uint32_t i = 0; i < again.GetGeometryCount() && pStudy->GetSaveObstacle().empty(); ++i)
            EXPECT_EQ(countObjects(*again.GetGeometry(i)), countObjects(*pStudy->GetGeometry(i)));
    }
};

TEST_P(MonkeyTest, DoesNoHarm)
{
    constexpr int Events = 300;
    const unsigned nSeed = static_cast<unsigned>(qEnvironmentVariableIntValue("VELMORA_MONKEY"));
    const QStringList working = QDir().entryList({"*.stl*", "*.qz7", "*.zev", "*.xml", "*.pdf"});
    WriteSmallSamples();
    ChooseWork();
    while (GetStep() < GetStepCount() - nSeed % GetStepCount())
        Advance();

    editor.StopAnswering();
    QStringList files;
    for (const QFileInfo& file : QDir(folder.path()).entryInfoList({"scan_*", "*.zev"}))
        files << file.filePath();
    Monkey monkey(editor.panel, 10 * nSeed + GetParam(), files, folder.path());
    for (int i = 1; i <= Events; ++i) {
        monkey.Act();
        ASSERT_EQ(FindHarm(), "") << monkey.GetDiary().join('\n').toStdString();
        if (i % 100 == 0)
            ExpectCaseComesBack();
    }

    History::HistoryStack* pHistory = History::HistoryStack::Instance();
    int nUndone = 0;
    for (; nUndone < Events && pHistory->CanUndo(); ++nUndone) {
        pHistory->Undo();
        ASSERT_EQ(FindHarm(), "") << "undo " << nUndone;
    }
    for (int i = 0; i < nUndone; ++i) {
        pHistory->Redo();
        ASSERT_EQ(FindHarm(), "") << "redo " << i;
    }
    ExpectCaseComesBack();
    EXPECT_EQ(QDir().entryList({"*.stl*", "*.qz7", "*.zev", "*.xml", "*.pdf"}), working);
}

INSTANTIATE_TEST_SUITE_P(, MonkeyTest, testing::ValuesIn(AllWorkflows), RoadTest::GetName);

} // namespace
} // namespace Kiru::Fixtures
