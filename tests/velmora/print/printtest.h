#pragma once

#include "tests/support/fixtures/printedfiles.h"
#include "tests/velmora/casetest.h"

#include <QDir>
#include <QTextBrowser>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Fixtures
{

/// Stands for the desktop, which is asked to open folders, videos and pages.
class Desktop
{
public:
    Desktop();
    ~Desktop();

    QStringList opened;

private:
    /// Anything with a signal that takes an address.
    QTextBrowser handler_;
};

/// The editor at work on printable models, with an empty upload folder and the tools as they are at its
/// start.
class PrintTest : public CaseTest
{
protected:
    /// As the user counts them.
    enum Step : size_t { Import = 1, Position, Contour, Form, Planes, Hollow, Holes, Text, Export };

    PrintTest();
    ~PrintTest() override;

    /// From the start screen. The jaws that there are become "upper.stl" and "lower.STL" and are loaded.
    void Start(const Dentition& jaws);
    void Load(const Dentition& jaws);
    /// With Next.
    void GoTo(Step step);
    static size_t GetStep();
    static void TickAllSteps();
    void RunAuto() { editor.Click("Run automatically steps"); }
    /// "Auto" stops at one question, and goes to its end when the answer is yes. The remark stays beside the
    /// files.
    void ExpectOneQuestion(const char* first, const char* again, const char* remark);
    void Undo() { editor.Press(Qt::Key_Z, Qt::ControlModifier); }

    /// The visible control with this hint.
    template <typename Control>
    Control& Find(const QString& hint)
    {
        return dynamic_cast<Control&>(FindWidget(hint));
    }
    void ClickText(const QString& text);
    /// In the dialog that this button opens.
    void LogIn(const QString& hint);
    /// Over what the control held.
    void Type(const QString& hint, const QString& text);
    /// From now on See and Send mean the view that shows this jaw.
    void LookAt(bool bUpper);

    static Geometry::GeometryObject& GetJaw(bool bUpper);
    static SurfaceFacts ExamineJaw(bool bUpper);
    QStringList GetUploads(const QString& pattern = "*") const;
    /// Reads "<name>.stl", which has to be one closed shell with the triangles of its container.
    Surface ReadExport(const QString& name) const;

    QDir uploads;
    Desktop desktop;
    Editor editor;

private:
    QWidget& FindWidget(const QString& hint);
};

} // namespace Kiru::Fixtures
