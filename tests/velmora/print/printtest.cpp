/*
 * Drives the editor as a user would, through hints, button texts and keys, and checks the print
 * files that it writes to the upload folder. Start, or Load once the editor is up, writes the jaws
 * as STL files and has them chosen; GoTo and the control helpers then work on that case, and
 * ReadExport checks what came out. Settings and cut plane parameters outlive a test, so the
 * destructor puts them back.
 */
#include "tests/velmora/print/printtest.h"

#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/uploadpaths.h"
#include "tests/support/objects.h"
#include "tests/velmora/language.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QAbstractButton>
#include <QApplication>
#include <QDesktopServices>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>
#include <QTest>

#include <stdexcept>

namespace Kiru::Fixtures
{

using namespace Controller;

namespace
{

constexpr const char* Schemes[] = {"file", "http", "https", "mailto"};

void TickSteps(bool bOn)
{
    ApplicationSettings& s = *ApplicationSettings::GetInstance();
    s.PrintingsAutoMode_RemoveSmallObjects = s.PrintingsAutoMode_FillSmallHoles =
        s.PrintingsAutoMode_AlignEdges = bOn;
    s.PrintingsAutoMode_AddForms = s.PrintingsAutoMode_CutByPlanes = s.PrintingsAutoMode_CreateHollow = bOn;
    s.PrintingsAutoMode_CutHoles = s.PrintingsAutoMode_Cut3DText = s.PrintingsAutoMode_UploadModel = bOn;
}

} // namespace

Desktop::Desktop()
{
    // toLocalFile is empty for a web or mail address, so such a request still adds an entry to
    // opened, but a blank one.
    QObject::connect(&handler_, &QTextBrowser::anchorClicked,
                     [this](const QUrl& url) { opened << url.toLocalFile(); });
    // Qt calls the named method with the address. A signal can be called this way too, which
    // brings the request to the lambda above.
    for (const char* scheme : Schemes)
        QDesktopServices::setUrlHandler(scheme, &handler_, "anchorClicked");
}

Desktop::~Desktop()
{
    for (const char* scheme : Schemes)
        QDesktopServices::unsetUrlHandler(scheme);
}

PrintTest::PrintTest() : uploads(QString::fromStdWString(ApplicationSettings::GetUploadPath()))
{
    uploads.removeRecursively();
    FindUploadPaths();
    QFile::remove(QString::fromStdWString(UploadHistoryFilePath));
}

PrintTest::~PrintTest()
{
    // The members are destroyed after this body, so the editor can still be asked.
    EXPECT_TRUE(editor.HasAnsweredAll());
    TickSteps(false);
    *Tabs::GetCutPlanesParameters() = {};
    uploads.removeRecursively();
    // removeRecursively deletes the folder itself too, so it is made again, empty.
    uploads.mkpath(uploads.path());
}

void PrintTest::Start(const Dentition& jaws)
{
    editor.Start();
    Load(jaws);
}

void PrintTest::Load(const Dentition& jaws)
{
    // The old jaws go first, so that loading a single jaw doesn't leave it beside one from an
    // earlier load.
    if (FileControler::GetInstance()->HasObjects()) {
        FileControler::GetInstance()->RemoveMaxilla();
        FileControler::GetInstance()->RemoveMandible();
    }
    if (FileControler::GetInstance()->GetCase().GetBarcode().isEmpty())
        editor.TypeBarcode();
    if (!jaws.upper.IsEmpty()) {
        WriteStl(jaws.upper.surface, Path(L"upper.stl"));
        editor.ChooseFile("Maxilla", "upper.stl");
    }
    if (!jaws.lower.IsEmpty()) {
        WriteStl(jaws.lower.surface, Path(L"lower.STL"));
        editor.ChooseFile("Mandible", "lower.STL");
    }
    pDocument = FileControler::GetInstance()->GetGeometry();
}

void PrintTest::GoTo(Step step)
{
    // From Import (1) to Contour (3) this clicks twice. A step that refuses to move on, or a
    // target behind the current step, ends in the exception below.
    for (size_t i = GetStep(); i < step; ++i)
        editor.Click("Go to next step");
    if (GetStep() != step)
        throw std::runtime_error("stuck at step " + std::to_string(GetStep()));
}

size_t PrintTest::GetStep()
{
    return Workflow::GetInstance()->GetCurrentStepIndex() + 1;
}

void PrintTest::ExpectOneQuestion(const char* first, const char* again, const char* remark)
{
    GoTo(Contour);
    TickAllSteps();
    editor.WillAnswer(first, "No");
    RunAuto();
    // "No" has to leave the run at Contour, where the second run then starts.
    EXPECT_EQ(GetStep(), Contour);
    editor.WillAnswer(again, "Yes");
    RunAuto();
    EXPECT_EQ(GetStep(), Export);
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_FALSE(GetUploads().isEmpty());
    EXPECT_TRUE(
        editor.FindShown<QLabel>([remark](const QLabel& label) { return label.text().contains(remark); }));
}

void PrintTest::TickAllSteps()
{
    TickSteps(true);
}

QWidget& PrintTest::FindWidget(const QString& hint)
{
    const auto hasHint = [&](const QWidget& widget) { return LanguageScope::Says(widget.toolTip(), hint); };
    if (auto* pWidget = editor.FindShown<QWidget>(hasHint))
        return *pWidget;
    throw std::runtime_error("no control: " + hint.toStdString());
}

void PrintTest::ClickText(const QString& text)
{
    const auto hasText = [&](const QAbstractButton& button) {
        return LanguageScope::Says(button.text(), text);
    };
    if (auto* pButton = editor.FindShown<QAbstractButton>(hasText))
        return QTest::mouseClick(pButton, Qt::LeftButton);
    // Only records a failure and lets the test go on, while FindWidget must return a reference and
    // so throws.
    ADD_FAILURE() << "no button: " << text.toStdString();
}

void PrintTest::LogIn(const QString& hint)
{
    // A modal dialog holds up the click that opens it, so the timer has to run beforehand and do
    // the typing from within the dialog's event loop.
    QTimer typist;
    QObject::connect(&typist, &QTimer::timeout, [&typist] {
        const QWidget* pDialog = QApplication::activeModalWidget();
        if (!pDialog)
            return;
        // Stopped before typing, so that no later tick fills the fields twice.
        typist.stop();
        for (auto* pField : pDialog->findChildren<QLineEdit*>())
            QTest::keyClicks(pField, "me");
        pDialog->findChild<QPushButton*>()->click();
    });
    typist.start(10);
    editor.Click(hint);
    ApplicationSettings::GetInstance()->wsAccountLogin.clear();
}

void PrintTest::Type(const QString& hint, const QString& text)
{
    QWidget* pControl = &FindWidget(hint);
    // Select all and delete first, otherwise the keys would add to the old text.
    QTest::keyClick(pControl, Qt::Key_A, Qt::ControlModifier);
    QTest::keyClick(pControl, Qt::Key_Delete);
    QTest::keyClicks(pControl, text);
}

void PrintTest::LookAt(bool bUpper)
{
    Settle(20);
    for (auto* pShown : editor.panel.findChildren<Components::GLWidget*>()) {
        bool bMaxilla, bMandible;
        pShown->GetShownJaws(bMaxilla, bMandible);
        // The last visible match wins; without a match pView stays as it was.
        if (pShown->isVisible() && (bUpper ? bMaxilla : bMandible))
            pView = pShown;
    }
}

Geometry::GeometryObject& PrintTest::GetJaw(bool bUpper)
{
    Geometry::GeometryObject* pJaw =
        FileControler::GetInstance()->GetGeometry()->GetGeometryObjectOfType(bUpper ? 0 : 0x10000);
    if (!pJaw)
        throw std::runtime_error("a jaw has lost its code");
    return *pJaw;
}

SurfaceFacts PrintTest::ExamineJaw(bool bUpper)
{
    return Examine(GetSurface(GetJaw(bUpper)));
}

QStringList PrintTest::GetUploads(const QString& pattern) const
{
    return QDir(uploads.path()).entryList({pattern}, QDir::Files | QDir::Hidden, QDir::Name);
}

Surface PrintTest::ReadExport(const QString& name) const
{
    const Surface model = ReadPrintedStl(uploads.filePath(name + ".stl").toStdWString());
    const SurfaceFacts facts = Examine(model);
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << name.toStdString() << ": " << facts;
    // value(0) gives an empty name when no container matches, where indexing would be out of
    // range.
    const QString container = GetUploads("*_" + name + ".stlx").value(0);
    EXPECT_TRUE(HaveSameTriangles(model, ReadStlx(uploads.filePath(container).toStdWString())))
        << name.toStdString();
    // With this variable set to a folder, a copy is kept there; "upper" with 1200 faces becomes
    // "upper_1200.stl".
    if (const QString pictures = qEnvironmentVariable("VELMORA_PICTURES"); !pictures.isEmpty())
        WriteStl(model,
                 QDir(pictures).filePath(QString("%1_%2.stl").arg(name).arg(facts.nFaces)).toStdWString());
    return model;
}

} // namespace Kiru::Fixtures
