/*
 * Carries out what the aligner tests have in common, mostly by the same key and mouse events that
 * a user would cause. WriteCase() puts a case into the test's folder, Begin() starts the editor
 * and Open() loads the file. Open() also sets pDocument, which the helpers for the view and the
 * upload read, so it has to come before them. ExpectUpload() takes an archive apart and compares
 * each model in it with the document.
 */
#include "tests/velmora/aligners/sixsteps.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/studies/study.h"
#include "tests/support/stagemodels.h"
#include "velmora/controller/filecontroler.h"

#include <QAbstractButton>
#include <QAbstractItemView>
#include <QApplication>
#include <QCompleter>
#include <QFileDialog>
#include <QLineEdit>
#include <QTest>

namespace Kiru::Fixtures
{

void SixStepsTest::WriteCase(const StudyPlan& plan, const std::function<void(Geometry::Geometry&)>& change)
{
    Studies::Study study(false);
    MakeTeethStudy(study, GeneratedTeeth(8000), plan);
    // An empty function is the default and means that the study stays as it was generated.
    if (change)
        change(*study.GetCurrentGeometry());
    ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
}

void SixStepsTest::Begin()
{
    editor.Start("Aligner planning");
}

void SixStepsTest::Open(const QString& name)
{
    // Several fields can have this name, but only the one that is visible takes part.
    const auto fields = editor.panel.findChildren<QLineEdit*>("fileNameEdit");
    const auto shown = std::ranges::find_if(fields, &QWidget::isVisible);
    ASSERT_NE(shown, fields.end());
    (*shown)->setFocus();
    (*shown)->selectAll();
    (*shown)->insert(name);
    // Its proposals would stay over the view.
    (*shown)->completer()->popup()->hide();
    QTest::keyClick(*shown, Qt::Key_Return);
    pDocument = Controller::FileControler::GetInstance()->GetGeometry();
}

void SixStepsTest::SetLimit(const QString& hint, double fValue)
{
    Type(hint, QLocale().toString(fValue));
    QTest::keyClick(&Find<QWidget>(hint), Qt::Key_Return);
}

void SixStepsTest::SaveWith(const QString& button, const QString& path)
{
    // The dialog doesn't return from the click until it is closed, so a timer has to fill it in
    // meanwhile. It looks every 20 ms and stops as soon as the dialog is there.
    QTimer typist;
    QObject::connect(&typist, &QTimer::timeout, [&] {
        auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
        if (!pDialog)
            return;
        typist.stop();
        auto* pName = pDialog->findChild<QLineEdit*>("fileNameEdit");
        // An absolute path passes through filePath() unchanged, so tests can also name places
        // outside the folder.
        pName->setText(QDir(folder.path()).filePath(path));
        QTest::keyClick(pName, Qt::Key_Return);
    });
    typist.start(20);
    editor.Click(button);
}

void SixStepsTest::DragInView(const QPoint& from, const QPoint& to, Qt::KeyboardModifiers keys)
{
    Send(QEvent::MouseButtonPress, from, Qt::LeftButton, keys);
    // Multiplied before it is divided, so the last move ends exactly at the target: 16 pixels give
    // 4, 8, 12 and 16.
    for (int i = 1; i <= 4; ++i)
        Send(QEvent::MouseMove, from + (to - from) * i / 4, Qt::LeftButton, keys);
    Send(QEvent::MouseButtonRelease, to, Qt::NoButton, keys);
}

Math::Point SixStepsTest::GetPlace(int nNumber, int nStage) const
{
    const Geometry::GeometryObject& tooth = *pDocument->GetToothObjectByNumber(nNumber);
    return tooth.boundBox.GetCenter() * pDocument->GetAligners().GetStageMatrix(tooth, nStage);
}

void SixStepsTest::PlacePlanes(float fDepth)
{
    LookAt(true);
    for (const bool bUpper : {true, false}) {
        const Geometry::GeometryObject& gum = *pDocument->GetGeometryObjectOfType(bUpper ? 0x700 : 0x10700);
        const Math::BoundingBox& box = gum.boundBox;
        // The jaws face each other, so the depth counts down from the top of the upper base and up
        // from the bottom of the lower.
        RightClick({0, box.ptMin.y, bUpper ? box.ptMax.z - fDepth : box.ptMin.z + fDepth});
    }
}

void SixStepsTest::ExpectUpload(const QString& number, int nUpper, int nLower)
{
    ASSERT_EQ(GetUploads().size(), 1);
    const QString archive = uploads.filePath(GetUploads("*.zip").value(0));
    RunProgram("unzip", {"-t", archive});
    const QTemporaryDir unpacked;
    RunProgram("unzip", {archive, "-d", unpacked.path()});
    // Removed at once, so that the next upload is again the only one.
    QFile::remove(archive);
    const QStringList files = QDir(unpacked.path()).entryList(QDir::Files);
    EXPECT_EQ(files.size(), nUpper + nLower);
    for (const bool bUpper : {true, false}) {
        const int nModels = bUpper ? nUpper : nLower;
        for (int n = 0; n < nModels; ++n) {
            // Whose they are stands before it.
            const QString file =
                files.filter(QString("_%1Aligner_%2.stlx").arg(bUpper ? "upper" : "lower").arg(n)).value(0);
            EXPECT_TRUE(
                file.startsWith(Controller::FileControler::GetInstance()->GetCase().GetProposedName()));
            // With 4711 and three upper models the last label reads "4711U02/02", as counting
            // starts at 0.
            ExpectStageModel(ReadStlx(unpacked.filePath(file).toStdWString()), *pDocument, bUpper, n,
                             number + QString::asprintf("%c%02d/%02d", bUpper ? 'U' : 'L', n, nModels - 1));
        }
    }
}

} // namespace Kiru::Fixtures
