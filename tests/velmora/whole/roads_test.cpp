/*
 * Drives the editor through whole workflows, once for each value in AllWorkflows, either straight
 * to the end or with a forced end after each step. The straight way works on files from a separate
 * sample program, then lets an uploader process send the results to an FTP server and compares
 * contents. The broken way compares the objects of the study before and after each restart. Both
 * rest on RoadTest: ChooseWork comes first, Advance leads up to the last step, and Work then does
 * that step before ExpectFiles looks at the results.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "tests/support/playedservice.h"
#include "tests/velmora/whole/roadtest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QTest>

namespace Kiru::Fixtures
{
namespace
{

using Controller::FileControler;

using SampleRoad = RoadTest;

TEST_P(SampleRoad, LeadsToItsFilesAndTheUploaderSendsThem)
{
    // The folder is listed right after this, so the writer must have ended, with exit code 0. The
    // -1 lets it take as long as it needs.
    RunningProgram writer(RunningProgram::GetOwn("velmora_samples"));
    ASSERT_TRUE(writer.waitForFinished(-1) && writer.exitCode() == 0);
    const QDir samples(QString::fromStdWString(ApplicationSettings::GetModelsPath()) + "samples");
    for (const QString& name : samples.entryList(QDir::Files))
        ASSERT_TRUE(QFile::copy(samples.filePath(name), folder.filePath(name)));
    // MarkTooth takes its click positions from these teeth, so they have to describe the same jaws
    // as the copied files.
    teeth = GeneratedTeeth(100'000);

    ChooseWork();
    while (GetStep() < GetStepCount())
        Advance();
    // The last step is worked on its own: Advance throws unless it reaches a further step.
    Work();
    // Contents are read before the uploader starts, since files it has sent leave the folder.
    QList<QByteArray> written;
    for (const QString& name : ExpectFiles())
        written << ReadFile(uploads.filePath(name));
    // Wafers are printed in the laboratory.
    if (GetParam() == Controller::WorkflowIpa)
        return;
    ASSERT_FALSE(written.isEmpty());

    // Files that ExpectFiles doesn't return are expected to stay. With two .stl and two .stlx
    // files in the folder, of which the two .stlx are returned, 4 - 2 = 2 remain.
    const int nStaying = GetUploads().size() - written.size();
    PlayedService service;
    FtpServer ftp;
    service.GiveAccount(ftp.GetHost(), "lab", "secret");
    const RunningProgram uploader(RunningProgram::GetOwn("brvupload"));
    ASSERT_TRUE(WaitFor([&] { return GetUploads().size() == nStaying; }));
    ASSERT_EQ(ftp.GetFiles().size(), written.size());
    // Compared by content, not by name. Each match is taken out of the list, so one written file
    // can't answer for two sent ones.
    for (const QString& name : ftp.GetFiles())
        EXPECT_TRUE(written.removeOne(ReadFile(ftp.GetPath(name)))) << name.toStdString();
}

INSTANTIATE_TEST_SUITE_P(, SampleRoad, testing::ValuesIn(AllWorkflows), RoadTest::GetName);

class ForcedEnd : public RoadTest
{
protected:
    /// For each case model, the code and the number of faces of each object.
    static std::vector<std::vector<std::pair<int, size_t>>> ListObjects()
    {
        const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
        std::vector<std::vector<std::pair<int, size_t>>> models(pStudy->GetGeometryCount());
        for (uint32_t i = 0; i < models.size(); ++i) {
            for (const Geometry::GeometryObjectRef& pObject : pStudy->GetGeometry(i)->vObjects) {
                if (!Geometry::IsMergedStageModel(pObject->typeCode))
                    models[i].emplace_back(pObject->typeCode, pObject->GetFaceCount());
            }
            // Sorted by code, then by number of faces, so a different order of the objects after a
            // restart makes no difference.
            std::ranges::sort(models[i]);
        }
        return models;
    }
};

TEST_P(ForcedEnd, AtEveryStepTheCaseComesBackAndTheWorkGoesOn)
{
    const QString autosave = QString::fromStdWString(Studies::Study::GetAutoSavePath());
    WriteSmallSamples();
    ChooseWork();
    while (GetStep() < GetStepCount()) {
        // Without this, a file left by the step before would end the wait below at once.
        QFile::remove(autosave);
        Advance();
        const size_t nStep = GetStep();
        SCOPED_TRACE(nStep);
        ASSERT_TRUE(WaitFor([&] { return QFile::exists(autosave); }));
        // Taken before the restart, because the comparison needs the state that the ended editor
        // had.
        const auto objects = ListObjects();

        Restart({{"Sorry for last program crash", "Yes"}});
        ASSERT_TRUE(WaitFor([] { return FileControler::GetInstance()->HasObjects(); }));
        // The step is shown once more when the workspace has its size.
        QTest::qWait(300);
        ASSERT_EQ(Controller::Workflow::GetInstance()->GetType(), GetParam());
        EXPECT_EQ(ListObjects(), objects);
        // The models of a plan are built anew.
        if (GetParam() == Controller::WorkflowAligners && nStep == GetStepCount())
            Advance();
        // For the last step of the aligners the program is expected to come back one step earlier:
        // Advance gains exactly one step, and that must lead to nStep again.
        ASSERT_EQ(GetStep(), nStep);
        editor.TakePicture(QString("recovered_%1_%2").arg(GetName({GetParam(), 0}).c_str()).arg(nStep));
    }
    Work();
    ExpectFiles();
}

INSTANTIATE_TEST_SUITE_P(, ForcedEnd, testing::ValuesIn(AllWorkflows), RoadTest::GetName);

} // namespace
} // namespace Kiru::Fixtures
