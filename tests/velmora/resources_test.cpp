/*
 * Compares the texts, pictures and tabs that the program needs with those it has. Two tests read
 * the source tree as plain text, one for the marks in translations and one for resource names in
 * string literals. The other two start an editor, because pictures with composed names and the
 * tabs of the workflow steps can be checked only once the window has made them. The tests that
 * read sources also count what they found, since a search that matches nothing would otherwise
 * pass.
 */
#include "kiru/settings/applicationsettings.h"
#include "tests/velmora/editortest.h"
#include "velmora/components/editortoolswidget.h"
#include "velmora/components/pushbutton.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflowsteps.h"
#include "velmora/tabs/tabid.h"

#include <QDirIterator>
#include <QRegularExpression>
#include <QScopeGuard>
#include <QXmlStreamReader>

using namespace Kiru;

namespace
{

using ResourcesTest = Fixtures::EditorTest;

/// What the program or Qt reads out of a text: places for values, HTML tags and the patterns of file filters.
/// Each language breaks its lines where it needs to.
std::string ListMarks(const QString& text)
{
    // The alternatives find %1, %L1 and %n, tags other than those that begin with br, patterns
    // such as *.stl and (*), and the ;; between filters. "Open %1 <b>now</b>" gives "%1 </b> <b>".
    static const QRegularExpression mark(R"(%L?(\d+|n)|</?(?!br)[a-z]+[^<>]*>|\*\.\w+|\(\*\)|;;)");
    QStringList marks;
    for (auto found = mark.globalMatch(text); found.hasNext();)
        marks << found.next().captured();
    // A translation may put its words in another order, so the marks are compared sorted. Repeated
    // ones are kept, so a mark used twice must be there twice.
    marks.sort();
    return marks.join(' ').toStdString();
}

TEST(TranslationsTest, EachKeepsTheMarksOfItsSource)
{
    int nWithMarks = 0;
    for (QDirIterator files(VELMORA_SOURCE_DIR "/translations", {"*.ts"}); files.hasNext();) {
        QFile file(files.next());
        SCOPED_TRACE(files.fileName().toStdString());
        ASSERT_TRUE(file.open(QIODevice::ReadOnly));
        QXmlStreamReader reader(&file);
        QString source;
        while (!reader.atEnd()) {
            if (reader.readNext() != QXmlStreamReader::StartElement)
                continue;
            if (reader.name() == QLatin1String("source")) {
                // Kept until the translation of the same message comes, which follows its source
                // in the file.
                source = reader.readElementText();
            } else if (reader.name() == QLatin1String("translation")) {
                // Without a translation the English text is shown.
                const QString text = reader.readElementText();
                if (text.isEmpty())
                    continue;
                EXPECT_EQ(ListMarks(text), ListMarks(source)) << source.toStdString();
                nWithMarks += !ListMarks(source).empty();
            }
        }
        // An element inside a text is an error for readElementText, and an error also ends the
        // loop. Without this check the rest of the file would go unread in silence.
        EXPECT_FALSE(reader.hasError()) << reader.errorString().toStdString();
    }
    EXPECT_GT(nWithMarks, 0);
}

// Takes quoted literals from the sources by their look. A language name has to end in a lower-case
// letter, so ":/language/app_", which code completes at run time, is not looked for.
TEST_F(ResourcesTest, EachFileThatTheCodeNamesIsCompiledIn)
{
    // In full, or a picture by its name among those of the layout. A translation is named without its ending.
    const QRegularExpression name(R"re("(:/[\w/]+\.\w+|:/language/\w+[a-z]|\w[\w/]*\.png)")re");
    int nFound = 0;
    for (const char* room : {"/kiru", "/velmora", "/brvupload", "/velmora_updater"}) {
        QDirIterator sources(QString(VELMORA_SOURCE_DIR) + room, {"*.cpp", "*.h"}, QDir::Files,
                             QDirIterator::Subdirectories);
        while (sources.hasNext()) {
            QFile source(sources.next());
            ASSERT_TRUE(source.open(QIODevice::ReadOnly));
            for (auto found = name.globalMatch(source.readAll()); found.hasNext(); ++nFound) {
                QString path = found.next().captured(1);
                // A name that begins with an underscore is the tail of a composed one and no file
                // by itself.
                if (path.startsWith('_'))
                    continue;
                if (!path.startsWith(':'))
                    path = QString::fromStdWString(
                        ApplicationSettings::GetLayoutResourcePath(path.toStdWString()));
                // The second attempt is for translations, which the code names without .qm.
                EXPECT_TRUE(QFile::exists(path) || QFile::exists(path + ".qm"))
                    << path.toStdString() << " in " << source.fileName().toStdString();
            }
        }
    }
    EXPECT_GT(nFound, 10);
}

TEST_F(ResourcesTest, EachPictureWhoseNameIsPutTogetherIsThere)
{
    // The handler is a plain function pointer, so the lambda can't capture anything and checks the
    // text on the spot.
    const QtMessageHandler before =
        qInstallMessageHandler([](QtMsgType, const QMessageLogContext&, const QString& text) {
            EXPECT_FALSE(text.contains("no picture")) << text.toStdString();
        });
    // Declared before the editor and so run after its end, which means that messages during
    // closing are checked as well.
    const auto restore = qScopeGuard([before] { qInstallMessageHandler(before); });
    // All tabs are made with the window. What can be switched has a second look.
    Fixtures::Editor editor;
    editor.Start();
    // Two clicks show both looks of the button and leave the mode as it was.
    for (int i = 0; i < 2; ++i)
        editor.Click("Auto mode On/Off");
    // The list of buttons is complete before the first click, so a click here must not delete one
    // of the others.
    for (Components::PushButton* pChoice :
         editor.panel.findChild<Components::EditorToolsWidget*>()->findChildren<Components::PushButton*>())
        pChoice->click();
}

TEST_F(ResourcesTest, EachStepHasItsTab)
{
    using namespace Controller;
    // The tabs exist only while there is a window, so the editor has to live through the loop
    // although it isn't used.
    const Fixtures::Editor editor;
    for (const WorkflowType type :
         {WorkflowIpa, WorkflowDiagnostics, WorkflowAligners, WorkflowPrintModels, WorkflowThermal}) {
        // Comparing two truth values catches both errors: a step whose tab is missing and one of
        // the two exceptions that suddenly has a tab.
        for (const WorkflowStep& step : MakeSteps(type)) {
            // One only shows the model, and one only a file browser.
            EXPECT_EQ(TabsController::GetInstance()->GetTab(step.tabId) == nullptr,
                      step.tabId == Tabs::TabId::Empty || step.tabId == Tabs::TabId::LoadZEV)
                << step.tabId;
        }
    }
}

} // namespace
