/*
 * Writes cases to disk and opens them again, either directly into a study or through the file
 * browser of an editor. WriteCase makes a study from a set of teeth and saves it as case.zev in
 * the folder of the test, and Pick types that name into the browser. What was opened is then read
 * from the file controller, which outlives the single editor and has to be emptied between two of
 * them. One test goes by the picture instead and looks for the colour of the bumps.
 */
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/velmora/editortest.h"
#include "tests/velmora/language.h"
#include "velmora/components/historywidget.h"
#include "velmora/controller/filecontroler.h"

#include <QAbstractButton>
#include <QComboBox>
#include <QFile>
#include <QLineEdit>
#include <QTest>

#include <set>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Controller::FileControler;

namespace
{

const char* const Bonding = "Indirect bonding with the IPA splint";
const char* const Thermoforming = "Indirect bonding by thermoforming";
const char* const AlignerPlanning = "Aligner planning";

class OpenStudyTest : public EditorTest
{
protected:
    // The study lives only in this method, so a test gets nothing but what the file holds.
    void WriteCase(const Dentition& teeth)
    {
        Studies::Study study(false);
        MakeTeethStudy(study, teeth);
        ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
    }

    /// In the first browser that is shown.
    static void Pick(Editor& editor, const QString& name)
    {
        // Several browsers have a field of this name, and just a visible one can take the keys.
        // Selecting the old text first lets the typed name replace it.
        for (auto* pName : editor.panel.findChildren<QLineEdit*>("fileNameEdit")) {
            if (!pName->isVisible())
                continue;
            pName->setFocus();
            pName->selectAll();
            QTest::keyClicks(pName, name);
            QTest::keyClick(pName, Qt::Key_Return);
            return;
        }
        ADD_FAILURE() << "no file browser";
    }

    /// Where the blue of the bumps is in the upper or the lower half of the view, from -1 on the left to 1.
    static double FindBump(Editor& editor, const QImage& picture, bool bUpper)
    {
        // The picture shows the whole panel, so the rectangle of the view is moved into the
        // coordinates of the panel.
        const QRect view(editor.GetView()->mapTo(&editor.panel, {}), editor.GetView()->size());
        // The axes in the corner have a blue too.
        const QRect middle =
            view.adjusted(view.width() / 5, view.height() / 5, -view.width() / 5, -view.height() / 5);
        double sum = 0;
        int nCount = 0;
        for (int y = middle.top(); y < middle.bottom(); ++y) {
            for (int x = middle.left(); x < middle.right(); ++x) {
                const QRgb pixel = picture.pixel(x, y);
                // Blue has to be more than twice the red, with some green in it. A pixel of (40,
                // 100, 200) counts, as 200 > 80 and 100 > 70, while an ivory one of (230, 220,
                // 200) doesn't.
                if ((y < view.center().y()) == bUpper && qBlue(pixel) > 2 * qRed(pixel) &&
                    qGreen(pixel) > 70) {
                    // Measured from the centre in halves of the width: 100 pixels to the left in a
                    // view 800 wide gives -0.25.
                    sum += 2.0 * (x - view.center().x()) / view.width();
                    ++nCount;
                }
            }
        }
        EXPECT_GT(nCount, 50);
        // Without a single blue pixel this is 0 / 0 and so not a number, for which the comparisons
        // of the callers fail too.
        return sum / nCount;
    }

    FileControler& files = *FileControler::GetInstance();
};

TEST_F(OpenStudyTest, TeethAreNamedInTheLanguageOfWhoeverOpensTheCase)
{
    constexpr uint32_t Polish = 2, German = 14;
    // Collects the names of the objects in a set, as their order doesn't matter here.
    const auto hasNames = [](Studies::Study& study, const std::wstring& jaw, const std::wstring& tooth) {
        std::set<std::wstring> names;
        for (const auto& pObject : study.GetCurrentGeometry()->vObjects)
            names.insert(pObject->parameters.name);
        return names.contains(jaw) && names.contains(tooth);
    };
    WriteCase(GeneratedTeeth());
    {
        const LanguageScope language(German);
        Studies::Study study(false);
        ASSERT_TRUE(OpenStudy(study, Path(L"case.zev")));
        EXPECT_TRUE(hasNames(study, L"Oberkiefer", L"Zahn: 11"));
        // This file now carries the German names. Opening it in Polish below shows that names are
        // made anew for the reader and not taken from the file.
        ASSERT_TRUE(SaveStudy(study, Path(L"german.zev")));
    }
    const LanguageScope language(Polish);
    Studies::Study study(false);
    ASSERT_TRUE(OpenStudy(study, Path(L"german.zev")));
    EXPECT_TRUE(hasNames(study, L"Szczęka", L"Ząb: 11"));
}

TEST_F(OpenStudyTest, EachOfTheThreeWorkflowsOpensIt)
{
    WriteCase(GeneratedTeeth());
    for (const QString workflow : {Bonding, AlignerPlanning, Thermoforming}) {
        SCOPED_TRACE(workflow.toStdString());
        Editor editor;
        editor.Start(workflow);
        Pick(editor, "case.zev");
        // The last word of the workflow tells the pictures apart, such as study_splint and
        // study_planning.
        editor.TakePicture("study_" + workflow.section(' ', -1));

        ASSERT_TRUE(files.HasObjects());
        // The index starts at 0, so 1 is the second model, which the box of the history has to
        // show as "Model B".
        EXPECT_EQ(files.GetStudy()->GetCurrentGeometryIndex(), 1u);
        EXPECT_EQ(
            editor.panel.findChild<Components::HistoryWidget*>()->findChild<QComboBox*>()->currentText(),
            "Model B");
        EXPECT_EQ(files.GetStudyFolder().toStdWString(), Path(L""));
        const Geometry::Geometry& setup = *files.GetStudy()->GetGeometry(1);
        EXPECT_EQ(setup.GetGeometryObjectOfType(GetToothCode(11))->attachments.size(), 1u);
        // The others have gone on to their second step by themselves.
        if (workflow == AlignerPlanning) {
            EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
            EXPECT_TRUE(editor.FindButton("Go to next step")->isEnabled());
        }
        // The sum of both halves shows that something is drawn at all, wherever it lies in the
        // view.
        const auto [above, below] = editor.GetLitHalves();
        EXPECT_GT(above + below, 0.05);
        // The study would stay open for the next round, and its autosave would make the next
        // editor ask about it.
        FileControler::GetInstance()->NewStudy();
        QFile::remove(QString::fromStdWString(Studies::Study::GetAutoSavePath()));
    }
}

TEST_F(OpenStudyTest, RealCaseIsShownInBiteAndNotMirrored)
{
    const Dentition teeth = RealTeeth(true);
    if (teeth.IsEmpty())
        GTEST_SKIP() << "no sample data";
    WriteCase(teeth);
    Editor editor;
    editor.Start(AlignerPlanning);
    Pick(editor, "case.zev");
    // Seen from the front, tooth 11 is just left of the middle and 33 well to the right. A
    // mirrored view would turn both signs around, and the nearer tooth gets the smaller limit.
    const QImage picture = editor.TakePicture("study_real");
    // Those on 11 and on 33.
    EXPECT_LT(FindBump(editor, picture, true), -0.01);
    EXPECT_GT(FindBump(editor, picture, false), 0.05);
}

TEST_F(OpenStudyTest, DamagedFileGivesAMessageAndLeavesTheCase)
{
    WriteCase(GeneratedTeeth(6000));
    const QString cut = folder.filePath("cut.zev");
    QFile::copy(folder.filePath("case.zev"), cut);
    // One missing byte at the end is the smallest damage of this kind, and the start of the file
    // still looks right.
    QFile::resize(cut, QFile(cut).size() - 1);

    Editor editor;
    editor.Start();
    editor.ChooseFile("Maxilla", "upper.stl");
    const Geometry::Geometry* pOpen = files.GetGeometry();
    // The answer has to be queued first, because the message comes up while the file is being
    // chosen.
    editor.WillAnswer("cut.zev", "OK");
    editor.ChooseFile("Mandible", "cut.zev");
    EXPECT_TRUE(editor.HasAnsweredAll());
    // The same address means that the open case was not replaced by an empty or half-read one.
    EXPECT_EQ(files.GetGeometry(), pOpen);
    EXPECT_EQ(files.GetMaxillaName(), "upper");
}

} // namespace
