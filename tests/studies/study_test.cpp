/*
 * Runs a Study through loading, saving, reopening and failing, with real files in a temporary
 * folder. A path is first given with one of the Set...ToLoad calls, and Load then does the work
 * and reports success; the helpers LoadJaws and Open keep these two steps together. A case is
 * typically built from two generated jaws, saved under a path set beforehand, opened in a second
 * Study and compared object by object. The installed hooks and the history stack are shared state,
 * so the fixture installs the one and clears both at the end.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studyobserver.h"
#include "tests/support/fixtures/surfaces.h"

#include <QDir>
#include <QFile>
#include <QTemporaryDir>
#include <gtest/gtest.h>

using namespace Kiru;
using Studies::Study;

namespace
{

/// Plays the shell: a workflow in its second step.
struct Shell : ApplicationHooks {
    uint32_t nWorkflowType = 2;
    int nUpdates = 0;
    uint32_t GetWorkflowType() const override { return nWorkflowType; }
    int GetCurrentStepIndex() const override { return 1; }
    void UpdateViews() override { ++nUpdates; }
};

// GoogleTest makes a new fixture object for each test, so the folder and the update count in shell
// start afresh every time.
class StudyTest : public testing::Test
{
protected:
    StudyTest()
    {
        // Only the address is handed over, so shell has to stay alive until the destructor
        // installs null.
        ApplicationHooks::Install(&shell);
        ApplicationSettings::CreateFolders();
    }
    // Members are destroyed after this body, so shell still exists while it is uninstalled. A
    // Study that is local to a test is already gone when the history is cleared.
    ~StudyTest() override
    {
        History::HistoryStack::Instance()->Clear();
        ApplicationHooks::Install(nullptr);
    }

    std::wstring GetPath(const char* name) const { return folder.filePath(name).toStdWString(); }

    // Each Load takes the file that was set just before it, so two jaws need two rounds. The lower
    // jaw joins the document that the upper one made, and a failure of the first ends the helper
    // before the second path is set.
    static bool LoadJaws(Study& study, const std::wstring& upper, const std::wstring& lower)
    {
        study.SetMaxillaFileToLoad(upper, {}, nullptr);
        if (!study.Load(nullptr, false, false))
            return false;
        study.SetMandibleFileToLoad(lower, {}, nullptr);
        return study.Load(nullptr, false, false);
    }

    /// A case with two generated jaws.
    void LoadJaws(Study& study) const
    {
        // A failed ASSERT returns from this helper alone; the calling test goes on and needs
        // checks of its own.
        ASSERT_TRUE(Fixtures::WriteStl(Fixtures::JawScan(3000, true), GetPath("Anna upper.stl")));
        ASSERT_TRUE(Fixtures::WriteStl(Fixtures::JawScan(3000, false), GetPath("Anna lower.stl")));
        ASSERT_TRUE(LoadJaws(study, GetPath("Anna upper.stl"), GetPath("Anna lower.stl")));
    }

    static bool Open(Study& study, const std::wstring& path, Utils::Progress* pProgress = nullptr)
    {
        study.SetFileToLoad(path, pProgress);
        return study.Load(nullptr, false, false);
    }

    /// Everything that the user sees of an object.
    static void ExpectSameModels(const Geometry::Geometry& a, const Geometry::Geometry& b)
    {
        // The loop indexes both lists with one counter, so unequal counts have to stop here.
        ASSERT_EQ(a.vObjects.size(), b.vObjects.size());
        for (size_t i = 0; i < a.vObjects.size(); ++i) {
            const Geometry::GeometryObject& p = *a.vObjects[i];
            const Geometry::GeometryObject& q = *b.vObjects[i];
            EXPECT_EQ(p.typeCode, q.typeCode);
            EXPECT_EQ(p.parameters.name, q.parameters.name);
            EXPECT_EQ(p.parameters.colour, q.parameters.colour);
            EXPECT_EQ(p.parameters.useMotionMatrix, q.parameters.useMotionMatrix);
            // Both calls stand in one comparison, so each gets its own matrix and cannot overwrite
            // the result of the other.
            Math::Matrix placeOfP;
            Math::Matrix placeOfQ;
            EXPECT_EQ(p.GetWorldMatrix(placeOfP), q.GetWorldMatrix(placeOfQ));
            // With both ends given, std::equal is false for lists of different length, so no
            // separate size check is needed. The order of vertices counts too.
            const bool bSameVertices = std::equal(
                p.vecVertices.begin(), p.vecVertices.end(), q.vecVertices.begin(), q.vecVertices.end(),
                [](const auto& v, const auto& w) { return v.ptPosition == w.ptPosition; });
            const bool bSameFaces = std::equal(p.vecFaces.begin(), p.vecFaces.end(), q.vecFaces.begin(),
                                               q.vecFaces.end(), [](const auto& f, const auto& g) {
                                                   return f.nVertices == g.nVertices &&
                                                          f.nSmooth == g.nSmooth && f.nFlags == g.nFlags;
                                               });
            EXPECT_TRUE(bSameVertices && bSameFaces) << p.typeCode;
        }
    }

    Shell shell;
    QTemporaryDir folder;
};

TEST_F(StudyTest, CaseReopensAsItWasSaved)
{
    Study study(false);
    LoadJaws(study);
    ASSERT_EQ(study.GetGeometryCount(), 1u) << "the second jaw joins the first";
    Geometry::Geometry& document = *study.GetCurrentGeometry();
    ASSERT_EQ(document.vObjects.size(), 2u);
    // Only the second jaw is moved, so a matrix that is lost or given to the wrong object shows up
    // in the comparison.
    Math::Matrix moved;
    moved.Translate(1, 2, -3);
    moved.RotateY(5);
    document.vObjects[1]->SetMatrix(moved, true);
    EXPECT_EQ(study.GetSaveObstacle(), L"");

    // The foreign extension is replaced: Anna.old is written as Anna.qz7, which is the path opened
    // below.
    study.SetModelFilePath(GetPath("Anna.old"), nullptr, true);
    ASSERT_TRUE(study.Save());
    // A successful save raises the counter from 0 to 1; FailedSaveKeepsTheOldFile checks that a
    // failed one does not.
    EXPECT_EQ(document.nModificationCounter, 1u);
    Study reopened(true);
    ASSERT_TRUE(
        Open(reopened, GetPath("Anna.qz7"), ProgressFactory::ProgressFactory::Instance()->GetProgress()));
    EXPECT_EQ(ApplicationSettings::GetInstance()->LastOpenedModels[0], GetPath("Anna.qz7"));
    // These are the values that Shell reports, type 2 and step 1.
    EXPECT_EQ(reopened.m_nWorkflowType, 2u);
    EXPECT_EQ(reopened.m_nWorkflowStep, 1);
    // The names come from the scan files without their extension.
    EXPECT_EQ(reopened.wsMaxillaName + L"|" + reopened.wsMandibleName, L"Anna upper|Anna lower");
    ExpectSameModels(document, *reopened.GetCurrentGeometry());
}

TEST_F(StudyTest, ScansOfAPatientReopen)
{
    const std::wstring upper = Fixtures::FindSample("jaws/p26_jaw_upper.stl");
    const std::wstring lower = Fixtures::FindSample("jaws/p26_jaw_lower.stl");
    if (upper.empty() || lower.empty())
        GTEST_SKIP() << "no sample scans here";
    Study study(false);
    ASSERT_TRUE(LoadJaws(study, upper, lower));
    EXPECT_EQ(study.GetCurrentGeometry()->vObjects[0]->GetFaceCount(), 234071u);
    // A name without an extension gets .qz7 added.
    study.SetModelFilePath(GetPath("patient"), nullptr, true);
    ASSERT_TRUE(study.Save());
    Study reopened(false);
    ASSERT_TRUE(Open(reopened, GetPath("patient.qz7")));
    ExpectSameModels(*study.GetCurrentGeometry(), *reopened.GetCurrentGeometry());
}

TEST_F(StudyTest, FailedLoadLeavesTheCaseOpen)
{
    Study study(false);
    LoadJaws(study);
    study.SetModelFilePath(GetPath("case.qz7"), nullptr, true);
    ASSERT_TRUE(study.Save());
    // Half of the file is cut away, so the header survives but the content ends too early.
    QFile file(folder.filePath("case.qz7"));
    ASSERT_TRUE(file.resize(file.size() / 2));
    // The pointer is kept to prove that the study still holds the very same document after three
    // failed loads, not a rebuilt one.
    Geometry::Geometry* pDocument = study.GetCurrentGeometry();
    EXPECT_FALSE(Open(study, GetPath("case.qz7")));
    EXPECT_FALSE(Open(study, GetPath("Anna upper.stl")));
    study.SetMandibleFileToLoad(GetPath("case.qz7"), {}, nullptr);
    EXPECT_FALSE(study.Load(nullptr, false, false));
    EXPECT_EQ(study.GetCurrentGeometry(), pDocument);
    EXPECT_EQ(pDocument->vObjects.size(), 2u);
    // The undo steps of the loaded jaws have to survive as well, so a failing load must not leave
    // the history cleared.
    EXPECT_TRUE(History::HistoryStack::Instance()->CanUndo());

    Study empty(false);
    empty.SetMaxillaFileToLoad(GetPath("missing.stl"), {}, nullptr);
    EXPECT_FALSE(empty.Load(nullptr, false, false));
    EXPECT_EQ(empty.GetCurrentGeometry(), nullptr);
}

TEST_F(StudyTest, ChunksBeforeTheFirstModelMakeNoModelOfTheirOwn)
{
    Study study(false);
    LoadJaws(study);
    study.SetModelFilePath(GetPath("case.qz7"), nullptr, true);
    ASSERT_TRUE(study.Save());
    QFile file(folder.filePath("case.qz7"));
    ASSERT_TRUE(file.open(QIODevice::ReadWrite));
    // The nine bytes go in right behind the four-byte header: 4A 01 00 00 is the id 0x14A, or 330,
    // then comes the length 1, and x is the payload. The explicit 9 is needed because the literal
    // contains zero bytes.
    const QByteArray saved = file.readAll().insert(4, QByteArray("\x4A\1\0\0\1\0\0\0x", 9));
    // Reading left the position at the end, where the write would append a second copy.
    file.seek(0);
    file.write(saved);
    file.close();
    ASSERT_TRUE(Open(study, GetPath("case.qz7")));
    ASSERT_EQ(study.GetGeometryCount(), 1u);
    EXPECT_EQ(study.GetCurrentGeometry()->vCarriedSections.at(0).first, 330u);

    // One byte less than the length in the last chunk's header promises is enough to refuse the
    // file.
    ASSERT_TRUE(file.resize(saved.size() - 1));
    EXPECT_FALSE(Open(study, GetPath("case.qz7")));
    EXPECT_EQ(study.GetLoadFailure(), L"The model file is cut off.");
}

TEST_F(StudyTest, FailedSaveKeepsTheOldFile)
{
    Study study(false);
    LoadJaws(study);
    EXPECT_FALSE(study.Save()) << "nowhere to write to";
    study.SetModelFilePath(folder.filePath("no folder/case.qz7").toStdWString(), nullptr, true);
    EXPECT_FALSE(study.Save());
    // A folder that is not empty takes the target name, so the save cannot put its file there.
    ASSERT_TRUE(QDir(folder.path()).mkpath("taken.qz7/inside"));
    // The extension is recognised in either case, so .QZ7 stays and no second one is added.
    study.SetModelFilePath(GetPath("taken.QZ7"), nullptr, true);
    EXPECT_EQ(study.GetModelFilePath(), GetPath("taken.QZ7"));
    study.SetModelFilePath(GetPath("taken.qz7"), nullptr, true);
    EXPECT_FALSE(study.Save());
    EXPECT_EQ(study.GetCurrentGeometry()->nModificationCounter, 0u);
}

TEST_F(StudyTest, AutosaveLeavesTheOwnPathAlone)
{
    Study study(false);
    LoadJaws(study);
    study.SetModelFilePath(GetPath("mine.qz7"), nullptr, true);
    EXPECT_TRUE(study.AutoSave());
    EXPECT_EQ(study.GetModelFilePath(), GetPath("mine.qz7"));
    // The file under the study's own path appears only with a real Save; AutoSave writes to
    // GetAutoSavePath instead.
    EXPECT_FALSE(QFile::exists(folder.filePath("mine.qz7")));
    Study recovered(false);
    EXPECT_TRUE(Open(recovered, Study::GetAutoSavePath()));
    // Opening the recovery file must not put it at the head of the recent models, unlike the
    // ordinary opening of Anna.qz7.
    EXPECT_NE(ApplicationSettings::GetInstance()->LastOpenedModels[0], Study::GetAutoSavePath());
    ExpectSameModels(*study.GetCurrentGeometry(), *recovered.GetCurrentGeometry());
}

TEST_F(StudyTest, ViewsHearOfDocumentsAndTheirChanges)
{
    struct View final : Studies::StudyObserver {
        int nSwitches = 0;
        int nAppearance = 0;
        void CurrentGeometryChanged() override { ++nSwitches; }
        void AppearanceChanged() override { ++nAppearance; }
    } view;
    Study study(true);
    study.AddObserver(&view);
    EXPECT_EQ(study.GetGeometry(1), nullptr);
    // There is no geometry 1, so the call changes nothing and the view must not be told of a
    // switch.
    study.SetCurrentGeometry(1);
    EXPECT_EQ(view.nSwitches, 0);
    // Earlier calls may have updated the views already, so only the difference is checked.
    const int nUpdates = shell.nUpdates;
    study.GetCurrentGeometry()->ObjectAppearanceChanged();
    EXPECT_EQ(view.nAppearance, 1);
    EXPECT_EQ(shell.nUpdates, nUpdates + 1);
    study.RemoveObserver(&view);
    study.GetCurrentGeometry()->ObjectAppearanceChanged();
    EXPECT_EQ(view.nAppearance, 1);
}

} // namespace
