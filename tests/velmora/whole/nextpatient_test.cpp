/*
 * Checks that a case begun after another one, in a program that has been used, looks and saves
 * just as it does in a program freshly started. The test first restarts and records a walk for
 * each of two patients: the controls and the case at each step, then the files written. Afterwards
 * it upsets the finished case, begins the other patient's case in each way the workflow offers,
 * walks again and compares the lines. A way to begin has to leave the models loaded at an early
 * step, because GoToTheEnd does the rest. Times are taken out of the texts, or no two walks would
 * agree.
 */
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/uploadpaths.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studyfile.h"
#include "tests/support/fixtures/files.h"
#include "tests/velmora/whole/roadtest.h"
#include "velmora/components/files/filebrowser.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabprototype.h"

#include <QAbstractSlider>
#include <QBuffer>
#include <QComboBox>
#include <QCryptographicHash>
#include <QDirIterator>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QRegularExpression>
#include <QTabWidget>
#include <QTest>
#include <QTimer>

namespace Kiru::Fixtures
{
namespace
{

using namespace Controller;

// The first eight hex digits are enough to show that contents differ and keep the line short.
QByteArray Digest(const QByteArray& bytes)
{
    return QCryptographicHash::hash(bytes, QCryptographicHash::Md5).toHex().left(8);
}

/// What a user could tell one program from another by, a line for each thing.
class NextPatient : public RoadTest
{
protected:
    /// From a finished case to the first step of the next one, with its models loaded.
    struct Way {
        // Shown with each failure, to tell which way led to it.
        const char* name;
        // Called when the old case is at its last step and the next patient has been chosen.
        void (NextPatient::*pBegin)();
    };
    /// What each step has shown, and what was written.
    using Walk = std::vector<std::pair<QString, QStringList>>;

    // WritePatients must have run, since the teeth come from what it kept. The flag is also the
    // index: false is 0, true is 1.
    void ChoosePatient(bool bOther)
    {
        patient = bOther ? "berta_" : "anna_";
        teeth = patients_[bOther];
    }

    void WritePatients()
    {
        for (const bool bOther : {false, true}) {
            WriteSmallSamples(bOther ? "berta_" : "anna_", bOther ? 12000 : 16000);
            // Kept at once, before the next round writes the other patient's samples.
            patients_[bOther] = teeth;
        }
    }

    // These two workflows take a typed barcode and ask about the work done on a jaw, so most ways
    // to begin branch on this.
    bool BeginsWithScans() const
    {
        return GetParam() == WorkflowPrintModels || GetParam() == WorkflowDiagnostics;
    }

    // Expects the home page to be showing, as it is after a restart or after GoHome's click.
    // DescribeCase lists the barcode, so one left over here would turn up in the walk.
    void BeginAtHome()
    {
        ChooseWork();
        // Studies have their own, and no field for it.
        if (!BeginsWithScans())
            FileControler::GetInstance()->GetCase().SetBarcode({});
        Work();
    }

    void GoHome()
    {
        // The answer is laid ready before the click that raises the question, here and in the
        // other ways. Without objects no question is expected.
        if (FileControler::GetInstance()->HasObjects())
            editor.WillAnswer("Do You really want close this case?", "Yes");
        editor.Click("Go to home");
        BeginAtHome();
    }

    void BeginNewCase()
    {
        // Here the question hangs on the upload, not on whether the case has objects.
        if (!FileControler::GetInstance()->IsUploaded())
            editor.WillAnswer("Do You really want close this case?", "Yes");
        editor.Click("Begin a new case");
        BeginHere();
    }

    // A case that was either uploaded or saved can be closed without the question.
    static bool IsAtStake()
    {
        const Controller::OpenCase& open = FileControler::GetInstance()->GetCase();
        return !open.IsUploaded() && !open.IsSaved();
    }

    void RemoveAll()
    {
        editor.Click("Go to first step - Load Model(s)");
        // Takes out one model a turn and looks at the case again each time, because a removal can
        // change which question comes next, or whether one comes at all.
        while (FileControler::GetInstance()->HasObjects()) {
            if (BeginsWithScans() && FileControler::GetInstance()->GetCase().HasWork())
                editor.WillAnswer("What was done on this jaw", "Yes");
            else if (!BeginsWithScans() && IsAtStake())
                editor.WillAnswer("Do You really want close this case?", "Yes");
            editor.Click("Take this model out of the case");
        }
        BeginHere();
    }

    // Takes out one model and loads the next patient's scan while the rest of the old case is
    // still open, which raises the question about another patient. It ends without Work;
    // GoToTheEnd takes the first step from there.
    void ReplaceScans()
    {
        editor.Click("Go to first step - Load Model(s)");
        editor.WillAnswer("What was done on this jaw", "Yes");
        editor.Click("Take this model out of the case");
        editor.WillAnswer("Is this the scan of another patient?", "Yes");
        // Asked after the removal, so it judges the case as the new scan will find it.
        if (IsAtStake())
            editor.WillAnswer("Do You really want close this case?", "Yes");
        editor.ChooseFile("Maxilla", patient + "scan_upper.stl");
        editor.TypeBarcode();
        editor.ChooseFile("Mandible", patient + "scan_lower.stl");
    }

    // For workflows where the next case is opened without closing the old one first. A case at
    // stake is refused once and then given up, so both answers are tried.
    void OpenOver()
    {
        editor.Click("Go to first step - Load Model(s)");
        if (IsAtStake()) {
            const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
            editor.WillAnswer("Do You really want close this case?", "No");
            Work();
            // After "No" the very same study must still be open. A failed assertion leaves this
            // method but not the test, which goes on to its walk.
            ASSERT_EQ(FileControler::GetInstance()->GetStudy(), pStudy);
            editor.WillAnswer("Do You really want close this case?", "Yes");
        }
        Work();
    }

    // Saves the case of the patient chosen last. ListWrittenFiles passes over copy.qz7, so the
    // clearing in GoToTheEnd doesn't delete it before it is opened again.
    void WriteWorkingCopy()
    {
        BeginAtHome();
        Next();
        Studies::Study& study = *FileControler::GetInstance()->GetStudy();
        study.SetModelFilePath(Path(L"copy.qz7"), nullptr, true);
        ASSERT_TRUE(study.Save());
    }

    void OpenWorkingCopy()
    {
        // After a restart nothing is open and the file is simply chosen. Otherwise one model is
        // taken out first, and opening the copy over the rest asks whether to close the case.
        if (FileControler::GetInstance()->HasObjects()) {
            editor.Click("Go to first step - Load Model(s)");
            editor.WillAnswer("What was done on this jaw", "Yes");
            editor.Click("Take this model out of the case");
            editor.WillAnswer("Do You really want close this case?", "Yes");
        }
        editor.ChooseFile("Maxilla", "copy.qz7");
        // A working copy opens past the loading step, so GoToTheEnd doesn't press Next for it.
        EXPECT_EQ(GetStep(), 2u);
    }

    void RecoverAndGoHome()
    {
        const QString autosave = QString::fromStdWString(Studies::Study::GetAutoSavePath());
        // With the old file gone, one that exists after the step back must be new and hold the
        // case as it is now.
        QFile::remove(autosave);
        editor.Click("Go to previous step");
        ASSERT_TRUE(WaitFor([&] { return QFile::exists(autosave); }));
        // The restart finds the autosave and offers the old case. It is recovered and then closed
        // like any other, to see whether recovery leaves something behind for the next patient.
        Restart({{"Sorry for last program crash", "Yes"}});
        ASSERT_TRUE(WaitFor([] { return FileControler::GetInstance()->HasObjects(); }));
        QTest::qWait(300);
        GoHome();
    }

    std::vector<Way> GetWays() const
    {
        // Each workflow gets "home" first and "recovered" last. Printing models, for example, has
        // five ways: home, new case, removed, replaced, recovered; the thermal workflow has four.
        std::vector<Way> ways{{"home", &NextPatient::GoHome}};
        const WorkflowType type = GetParam();
        const bool bScans = BeginsWithScans();
        if (bScans || type == WorkflowThermal)
            ways.push_back({"new case", &NextPatient::BeginNewCase});
        if (bScans || type == WorkflowAligners)
            ways.push_back({"removed", &NextPatient::RemoveAll});
        if (bScans)
            ways.push_back({"replaced", &NextPatient::ReplaceScans});
        if (type == WorkflowIpa || type == WorkflowThermal)
            ways.push_back({"opened over", &NextPatient::OpenOver});
        ways.push_back({"recovered", &NextPatient::RecoverAndGoHome});
        return ways;
    }

    /// Does all that is left, from the first step on.
    Walk GoToTheEnd()
    {
        // Clears away what the case before has written, so that DescribeFiles finds this one's
        // files alone.
        for (const QString& path : ListWrittenFiles())
            QFile::remove(path);
        // The service has never seen these models.
        QFile::remove(QString::fromStdWString(UploadHistoryFilePath));
        // Some ways end at the first step and some beyond it. From here on the walks run alike.
        if (GetStep() == 1)
            Next();
        // The case was replaced, so the geometry has to be fetched anew.
        pDocument = FileControler::GetInstance()->GetGeometry();
        Walk walk;
        const auto describe = [&](const QString& when) {
            // A step may turn its view a moment later. Now it does so at once, however busy the machine is.
            const auto* pTab = dynamic_cast<QWidget*>(TabsController::GetInstance()->GetCurrentTab());
            for (QTimer* pTimer : pTab ? pTab->findChildren<QTimer*>() : QList<QTimer*>()) {
                const int nInterval = pTimer->interval();
                // Repeating timers are left alone, as they would never become inactive and the
                // wait below would fail.
                if (pTimer->isActive() && pTimer->isSingleShot()) {
                    pTimer->start(0);
                    EXPECT_TRUE(WaitFor([&] { return !pTimer->isActive(); }));
                    // start(0) has also overwritten the interval, so the old one is put back for
                    // the next time the tab starts the timer.
                    pTimer->setInterval(nInterval);
                }
            }
            // The last layouts and pictures.
            QTest::qWait(50);
            walk.emplace_back(when + ", controls", DescribeControls());
            walk.emplace_back(when + ", case", DescribeCase());
        };
        // Each description adds two entries. A walk from step 2 to step 6 has five steps and the
        // end, so 12 entries, and the files make 13.
        describe(QString("step %1").arg(GetStep()));
        while (GetStep() < GetStepCount()) {
            Advance();
            describe(QString("step %1").arg(GetStep()));
        }
        // The loop stops on reaching the last step, whose own work is still to be done.
        Work();
        describe("at the end");
        walk.emplace_back("files", DescribeFiles());
        return walk;
    }

    /// It stays as the user likes it, whoever the patient is.
    static bool IsHabit(const QAbstractButton& button)
    {
        // Disarrange passes over these buttons: once switched, they would rightly stay so and
        // differ from the fresh walk.
        return button.toolTip().startsWith("Auto View") || button.toolTip().startsWith("Mark area by");
    }

    /// Goes back through the steps and leaves every control, view and tool in another state.
    void LeaveADisorder()
    {
        // Works from the last step back to the second; the first one is left as it is. The final
        // click returns to the last step, where the ways to begin expect to start.
        while (GetStep() > 1) {
            Disarrange();
            editor.Click("Go to previous step");
        }
        editor.Click("Go to last step - Upload");
    }

    void Disarrange()
    {
        auto* pTab = dynamic_cast<QWidget*>(TabsController::GetInstance()->GetCurrentTab());
        // Takes the controls that can be used now. The line edit inside a spin box is left out,
        // and so are fields that are read-only.
        for (QWidget* pWidget : pTab ? pTab->findChildren<QWidget*>() : QList<QWidget*>()) {
            if (!pWidget->isVisible() || !pWidget->isEnabled())
                continue;
            // A third of the range, so 0 to 90 gives 30: a place that is seldom where a slider
            // starts.
            if (auto* pSlider = qobject_cast<QAbstractSlider*>(pWidget))
                pSlider->setValue(pSlider->minimum() + (pSlider->maximum() - pSlider->minimum()) / 3);
            else if (auto* pPages = qobject_cast<QTabWidget*>(pWidget))
                pPages->setCurrentIndex(1);
            else if (auto* pField = qobject_cast<QLineEdit*>(pWidget);
                     pField && !pField->isReadOnly() && !pField->parentWidget()->inherits("QAbstractSpinBox"))
                QTest::keyClicks(pField, "x");
            else if (auto* pButton = qobject_cast<QAbstractButton*>(pWidget);
                     pButton && pButton->isCheckable() && !IsHabit(*pButton))
                QTest::mouseClick(pButton, Qt::LeftButton);
        }
        pView = editor.GetView();
        editor.Click("View from the left");
        editor.Press(Qt::Key_W);
        // The clicks come after the checkable buttons above were pressed, so a tool that one of
        // them may have switched on gets both.
        for (const Qt::MouseButton button : {Qt::LeftButton, Qt::RightButton})
            QTest::mouseClick(pView, button, {}, pView->rect().center());
    }

    // Looks for each line of one walk in the other, both ways round, so a changed value shows up
    // as one line missing and another instead. The order of lines within an entry doesn't count.
    // Failures are added without stopping, which lists all differences at once.
    static void ExpectSame(const Walk& walk, const Walk& fresh)
    {
        // The loop uses one index for both walks, so their lengths must agree first.
        ASSERT_EQ(walk.size(), fresh.size());
        for (size_t i = 0; i < walk.size(); ++i) {
            const auto& [when, lines] = walk[i];
            for (const QString& line : fresh[i].second) {
                if (!lines.contains(line))
                    ADD_FAILURE() << when.toStdString() << ", missing: " << line.toStdString();
            }
            for (const QString& line : lines) {
                if (!fresh[i].second.contains(line))
                    ADD_FAILURE() << when.toStdString() << ", instead: " << line.toStdString();
            }
        }
    }

    QStringList DescribeControls() const
    {
        QStringList lines;
        for (const QWidget* pWidget : editor.panel.findChildren<QWidget*>()) {
            // Widgets of the file browser are left out, as are those of any kind not named below.
            if (!pWidget->isVisible() || IsInBrowser(*pWidget))
                continue;
            QString value;
            if (const auto* pField = qobject_cast<const QLineEdit*>(pWidget))
                value = pField->text();
            else if (const auto* pLabel = qobject_cast<const QLabel*>(pWidget))
                value = pLabel->text();
            else if (const auto* pButton = qobject_cast<const QAbstractButton*>(pWidget))
                value = pButton->text() + (pButton->isChecked() ? " on" : "");
            else if (const auto* pSlider = qobject_cast<const QAbstractSlider*>(pWidget))
                value = QString("%1 of %2").arg(pSlider->value()).arg(pSlider->maximum());
            else if (const auto* pBox = qobject_cast<const QComboBox*>(pWidget))
                value = pBox->currentText();
            else if (const auto* pList = qobject_cast<const QListWidget*>(pWidget))
                value = QString("row %1 of %2").arg(pList->currentRow()).arg(pList->count());
            else if (const auto* pView = qobject_cast<const Components::GLWidget*>(pWidget))
                value = DescribeView(const_cast<Components::GLWidget&>(*pView));
            else
                continue;
            // A slider at 30 of 90 gives "QSlider 'Size' : 30 of 90" if that is its tooltip, with
            // "off" before the colon when it is disabled.
            lines << QString("%1 '%2' %3: %4")
                         .arg(pWidget->metaObject()->className(), WithoutTime(pWidget->toolTip()),
                              pWidget->isEnabled() ? "" : "off", WithoutTime(value));
        }
        return lines;
    }

    static QStringList DescribeCase()
    {
        QStringList lines;
        const FileControler& files = *FileControler::GetInstance();
        lines << files.GetCase().GetBarcode() << files.GetCase().GetName() << files.GetMandibleName()
              << files.GetUpperFilePath() << files.GetLowerFilePath() << files.GetStudyFolder()
              << QString("uploaded %1, planes %2, work %3")
                     .arg(files.IsUploaded())
                     .arg(files.AreCutPlanesSetUp())
                     .arg(files.GetCase().HasWork());
        const Studies::Study* pStudy = files.GetStudy();
        // Without a study the loop doesn't run, and the lines above are all there is.
        for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i) {
            const Geometry::Geometry& model = *pStudy->GetGeometry(i);
            lines << QString("model %1%2, tool %3, display mode %4, selected %5")
                         .arg(i)
                         .arg(i == pStudy->GetCurrentGeometryIndex() ? " shown" : "")
                         .arg(model.parameters.nTool)
                         .arg(model.nDisplayMode)
                         .arg(model.parameters.nSelectedObject);
            for (const Geometry::GeometryObject* pObject : model.vObjects)
                lines << QString("object %1 %2 of %3 faces, %4")
                             .arg(pObject->typeCode)
                             .arg(QString::fromStdWString(pObject->parameters.name))
                             .arg(pObject->GetFaceCount())
                             .arg(pObject->parameters.visible ? "shown" : "hidden");
            // The model is written to memory as it would be to a file, and each chunk gets a line
            // of its own, so a difference points to the chunk it is in.
            QBuffer saved;
            saved.open(QIODevice::WriteOnly);
            model.SaveKIRUData(saved, nullptr);
            lines += DescribeChunks(saved.data());
            std::string chunks;
            PackStudyChunks(*pStudy, model, chunks);
            lines << "study chunks " + Digest(QByteArray::fromStdString(chunks));
        }
        return lines;
    }

    /// With what is in them. Their names can have the time in them.
    QStringList DescribeFiles() const
    {
        QStringList lines;
        for (const QString& path : ListWrittenFiles())
            // An archive knows when its files were made, and each case has a number of its own.
            lines << WithoutTime(QFileInfo(path).fileName()) + ' ' +
                         (path.endsWith(".zip") || path.endsWith("after_upload")
                              ? QString()
                              : Digest(Fixtures::ReadFile(path)));
        // QDirIterator promises no order.
        lines.sort();
        return lines;
    }

private:
    // For the ways that stay in the editor and don't pass the home page. The barcode must have
    // gone with the old case before a new one is typed.
    void BeginHere()
    {
        EXPECT_EQ(FileControler::GetInstance()->GetCase().GetBarcode(), "");
        if (BeginsWithScans())
            editor.TypeBarcode();
        Work();
    }

    static QString WithoutTime(QString text)
    {
        // Long names may be broken anywhere.
        return text.remove(QChar(0x200B)).remove(QRegularExpression("([0-9a-f]{16}_)?[0-9]{8}_?[0-9]{6}_?"));
    }

    /// For the case: the samples stay.
    QStringList ListWrittenFiles() const
    {
        // GoToTheEnd deletes whatever is listed here. A new kind of sample must therefore be added
        // to the pattern below, or the first walk would remove it.
        QStringList paths;
        for (const QString& root :
             {uploads.path(), folder.path(), QString::fromStdWString(ApplicationSettings::GetModelsPath())}) {
            QDirIterator files(root, QDir::Files, QDirIterator::Subdirectories);
            while (files.hasNext()) {
                const QString path = files.next();
                // The pattern is bound to the end of the path and not to its beginning, so the
                // patient's prefix before "scan_" makes no difference.
                if (!path.contains(QRegularExpression("scan_.*\\.stl$|(setup|brackets)\\.zev$|copy\\.qz7$")))
                    paths << path;
            }
        }
        return paths;
    }

    static bool IsInBrowser(const QWidget& widget)
    {
        // Begins with the widget itself, so the browser counts as being inside.
        for (const QWidget* p = &widget; p; p = p->parentWidget()) {
            if (qobject_cast<const Components::FileBrowser*>(p))
                return true;
        }
        return false;
    }

    static QString DescribeView(Components::GLWidget& view)
    {
        bool bMaxilla = false, bMandible = false;
        view.GetShownJaws(bMaxilla, bMandible);
        QString text = QString("jaws %1 %2, from").arg(bMaxilla).arg(bMandible);
        // How large the case is shown depends on when the view got its size.
        const Math::Matrix m = view.GetViewMatrix();
        // Brought to unit length, these three elements keep the direction and lose the scale.
        const Math::Vector depth = Math::GetUnit(Math::Vector(Math::Point(
            static_cast<float>(m.m[2]), static_cast<float>(m.m[6]), static_cast<float>(m.m[10]))));
        // Rounded to tenths, so 0.707 is written as 7 and small differences in the last digits
        // vanish.
        for (const float f : {depth.x, depth.y, depth.z})
            text += QString(" %1").arg(std::lround(f * 10));
        return text;
    }

    static QStringList DescribeChunks(const QByteArray& bytes)
    {
        QStringList lines;
        // A chunk is a head of two 32-bit numbers, the second being the size, and then that many
        // bytes. With a size of 100 at position 0, bytes 8 to 107 are digested and the next head
        // is read at 108. Fewer than 8 bytes left end the loop.
        for (int i = 0; i + 8 <= bytes.size();) {
            uint32_t head[2];
            // Copied, because a head may begin at any byte and needn't be aligned for a 32-bit
            // read.
            memcpy(head, bytes.constData() + i, sizeof head);
            lines << QString("chunk %1 of %2 bytes: ").arg(head[0]).arg(head[1]) +
                         Digest(bytes.mid(i + 8, static_cast<int>(head[1])));
            i += 8 + static_cast<int>(head[1]);
        }
        return lines;
    }

    // Indexed by the same flag as the fresh walks in the test.
    std::array<Dentition, 2> patients_;
};

TEST_P(NextPatient, FindsAllAsInAFreshProgram)
{
    WritePatients();
    std::array<Walk, 2> fresh;
    const auto restart = [this] {
        // Must come before the restart, or the program would find the autosave and offer to
        // recover the old case.
        DiscardAutoSave();
        Restart();
    };
    // The walks to compare with, each from a program that has seen no other case since its start.
    for (const bool bOther : {false, true}) {
        restart();
        ChoosePatient(bOther);
        BeginAtHome();
        fresh[bOther] = GoToTheEnd();
    }
    if (BeginsWithScans()) {
        restart();
        // Uses the patient of the loop's last round, the other one.
        WriteWorkingCopy();
        restart();
        ChooseWork();
        OpenWorkingCopy();
        const Walk freshCopy = GoToTheEnd();
        // The first patient's case is worked through and upset in between, so anything it leaves
        // behind would show when the copy is opened again.
        ChoosePatient(false);
        GoHome();
        GoToTheEnd();
        LeaveADisorder();
        // The copy holds this patient's case, so the teeth have to be chosen to match it.
        ChoosePatient(true);
        OpenWorkingCopy();
        SCOPED_TRACE("working copy");
        ExpectSame(GoToTheEnd(), freshCopy);
    }
    // With or without the part above, the last walk was the other patient's. Turning the flag in
    // each round means that no case follows one of the same patient.
    bool bOther = true;
    for (const auto& [name, pBegin] : GetWays()) {
        SCOPED_TRACE(name);
        LeaveADisorder();
        bOther = !bOther;
        ChoosePatient(bOther);
        (this->*pBegin)();
        // Compared with the same patient's fresh walk, which ends at the last step, as the next
        // round's disorder needs.
        ExpectSame(GoToTheEnd(), fresh[bOther]);
    }
}

// Runs the whole test once for each workflow, which is what GetParam returns above.
INSTANTIATE_TEST_SUITE_P(, NextPatient, testing::ValuesIn(AllWorkflows), RoadTest::GetName);

} // namespace
} // namespace Kiru::Fixtures
