#include "kiru/geometry/document/geometry.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/samples.h"
#include "tests/support/fixtures/solidprobes.h"
#include "tests/velmora/aligners/sixsteps.h"
#include "velmora/controller/filecontroler.h"

#include <QDir>

namespace Kiru::Fixtures
{
namespace
{

/// Linux and Windows make the same of a case, and each opens what the other has saved.
///
/// With VELMORA_MODELS set, the first system that runs these tests leaves its files in that folder, and the
/// next one is compared with it.
class BothSystems : public SixStepsTest
{
protected:
    BothSystems() { models.mkpath("."); }

    void ExpectSameFile(const QString& path, const QString& name) const
    {
        const QByteArray bytes = ReadFile(path);
        ASSERT_FALSE(bytes.isEmpty()) << path.toStdString();
        if (models.exists(name))
            EXPECT_TRUE(ReadFile(models.filePath(name)) == bytes) << name.toStdString();
        else
            WriteFile(models.filePath(name), bytes);
    }

    /// In the first step, a file of the system that was first.
    void OpenCopy(const QString& name)
    {
        // The browser shows this folder.
        const QString copy = "other " + name;
        ASSERT_TRUE(QFile::copy(models.filePath(name), folder.filePath(copy)));
        Open(copy);
        ASSERT_TRUE(pDocument);
    }

    void End()
    {
        editor.WillAnswer("Do You really want close this case?", "Yes");
        editor.Click("Go to home");
    }

    const bool bCompared = qEnvironmentVariableIsSet("VELMORA_MODELS");
    const QDir models{qEnvironmentVariable("VELMORA_MODELS", folder.filePath("models"))};
};

TEST_F(BothSystems, MakeTheSamePrintedModels)
{
    if (!bCompared)
        GTEST_SKIP() << "no models of another system";
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    TickAllSteps();
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    for (const QString name : {"4711_upper_done", "4711_lower_done"}) {
        const Surface model = ReadExport(name);
        const std::wstring path = models.filePath(name + ".stl").toStdWString();
        const Surface other = ReadPrintedStl(path);
        if (other.points.empty()) {
            EXPECT_TRUE(WriteStl(model, path));
            continue;
        }
        // Their sines differ in the last digit, so a few points lie less than a micrometre apart.
        EXPECT_GT(GetKeptShare(model.points, other), 0.9999) << name.toStdString();
        EXPECT_GT(GetKeptShare(other.points, model), 0.9999) << name.toStdString();
        EXPECT_NEAR(Examine(model).fVolume, Examine(other).fVolume, 0.01) << name.toStdString();
    }
}

TEST_F(BothSystems, OpenEachOthersCases)
{
    const QString patient = QString::fromUtf8("Łukasz Ёлкин 王小明 ");
    const QStringList samples{"setup.zev", "brackets.zev"};
    if (!models.exists(patient + samples[0])) {
        const QDir made(folder.filePath("made"));
        ASSERT_TRUE(WriteSamples(made, GeneratedTeeth(20000)));
        for (const QString& name : samples)
            ASSERT_TRUE(QFile::copy(made.filePath(name), models.filePath(patient + name)));
    }
    for (const QString& name : samples) {
        SCOPED_TRACE(name.toStdString());
        Begin();
        OpenCopy(patient + name);
        Studies::Study& study = *Controller::FileControler::GetInstance()->GetStudy();
        const size_t nObjects = pDocument->vObjects.size();

        const QString copy = patient + "copy of " + name;
        study.SetZEVFilePath(folder.filePath(copy).toStdWString(), nullptr);
        ASSERT_TRUE(study.SaveAsZEV());
        const QString workingCopy = copy.chopped(4) + ".qz7";
        study.SetModelFilePath(folder.filePath(workingCopy).toStdWString(), nullptr, true);
        ASSERT_TRUE(study.Save());
        editor.TakePicture("opened_" + name);
        for (const QString& saved : {copy, workingCopy})
            ExpectSameFile(folder.filePath(saved), saved);
        End();

        Begin();
        OpenCopy(workingCopy);
        EXPECT_EQ(pDocument->vObjects.size(), nObjects);
        End();
    }
}

} // namespace
} // namespace Kiru::Fixtures
