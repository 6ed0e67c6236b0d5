#include "tests/velmora/aligners/sixsteps.h"

#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/studies/study.h"
#include "tests/support/stagemodels.h"
#include "velmora/controller/filecontroler.h"

#include <QAbstractButton>
#include <QLineEdit>
#include <QTest>

namespace Kiru::Fixtures
{

void SixStepsTest::WriteCase(const StudyPlan& plan)
{
    Studies::Study study(false);
    MakeTeethStudy(study, GeneratedTeeth(8000), plan);
    ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
}

void SixStepsTest::Begin()
{
    for (auto* pButton : editor.panel.findChildren<QAbstractButton*>()) {
        if (pButton->accessibleName() == "Aligner planning")
            QTest::mouseClick(pButton, Qt::LeftButton);
    }
    editor.Click("Start the chosen work");
}

void SixStepsTest::Open(const QString& name)
{
    const auto fields = editor.panel.findChildren<QLineEdit*>("fileNameEdit");
    const auto shown = std::ranges::find_if(fields, &QWidget::isVisible);
    ASSERT_NE(shown, fields.end());
    (*shown)->setFocus();
    (*shown)->selectAll();
    QTest::keyClicks(*shown, name);
    QTest::keyClick(*shown, Qt::Key_Return);
    pDocument = Controller::FileControler::GetInstance()->GetGeometry();
}

void SixStepsTest::PlacePlanes(float fDepth)
{
    LookAt(true);
    for (const bool bUpper : {true, false}) {
        const Geometry::GeometryObject& gum = *pDocument->GetGeometryObjectOfType(bUpper ? 0x700 : 0x10700);
        const Math::BoundingBox& box = gum.boundBox;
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
    QFile::remove(archive);
    EXPECT_EQ(QDir(unpacked.path()).entryList(QDir::Files).size(), nUpper + nLower);
    for (const bool bUpper : {true, false}) {
        const int nModels = bUpper ? nUpper : nLower;
        for (int n = 0; n < nModels; ++n) {
            const QString file = QString("%1Aligner_%2.stlx").arg(bUpper ? "upper" : "lower").arg(n);
            ExpectStageModel(ReadStlx(unpacked.filePath(file).toStdWString()), *pDocument, bUpper, n,
                             number + QString::asprintf("%c%02d/%02d", bUpper ? 'U' : 'L', n, nModels - 1));
        }
    }
}

} // namespace Kiru::Fixtures
