/*
 * Repairs a lower jaw scan with keys and clicks in the editor and checks the mesh that results.
 * SetUp puts a generated scan or a sample in the place of lower.STL, and StartWork then loads it,
 * so each test runs once for either kind. The tests note the number of faces, border edges, holes
 * or objects, act, compare, and go back and forth with undo and redo, which must give the same
 * numbers again. Pictures are taken along the way but not compared here.
 */
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/support/objects.h"
#include "tests/velmora/casetest.h"

#include <QFile>
#include <QMessageBox>
#include <QPushButton>
#include <QTest>

using namespace Kiru;
using Fixtures::Editor;

namespace
{

/// A lower scan with a hole in its gum, besides the open border, and a crumb behind the front teeth.
class RepairTest : public Fixtures::CaseTest, public testing::WithParamInterface<const char*>
{
protected:
    void SetUp() override
    {
        const std::string sample = GetParam();
        // The empty parameter selects the generated scan. Erasing ten faces in a row opens the
        // hole, and joining the sphere adds a part that has no connection to the jaw.
        if (sample.empty()) {
            Fixtures::Surface scan = Fixtures::JawScan(20000, false);
            scan.faces.erase(scan.faces.begin() + 10000, scan.faces.begin() + 10010);
            WriteStl(Fixtures::Join(scan, Fixtures::Sphere(crumb, 0.5f, 100)), Path(L"lower.STL"));
            return;
        }
        const std::wstring path = Fixtures::FindSample(sample);
        // Skipping inside SetUp keeps the test body from running too.
        if (path.empty())
            GTEST_SKIP() << "there are no sample scans beside the checkout";
        const QString lower = QString::fromStdWString(Path(L"lower.STL"));
        // QFile::copy refuses to write over a file that exists, so the old scan has to go first.
        QFile::remove(lower);
        ASSERT_TRUE(QFile::copy(QString::fromStdWString(path), lower));
    }

    // Looks the jaw up in the document on each call, so the result follows an undo, a redo or a
    // split.
    Fixtures::SurfaceFacts ExamineJaw() const
    {
        return Examine(GetSurface(*pDocument->GetGeometryObjectOfType(Lower)));
    }

    void TakePicture(Editor& editor, const QString& name) const
    {
        // The first character is the terminating zero for the generated scan, which gets no
        // suffix. That keeps the pictures of the two runs apart.
        editor.TakePicture(name + (*GetParam() ? "_patient" : ""));
    }

    // After a split the clicked part carries this code and the rest the next one.
    static constexpr uint32_t Lower = 0x10000;
    // Both are places in the model, which See turns into a pixel of the view as it stands at that
    // moment. The view therefore has to be turned before See is called.
    const Math::Point front{0, -24, -6};
    const Math::Point crumb{0, 5.57f, -5.4f};
};

TEST_P(RepairTest, HolesAreShownAndFilledOneByOne)
{
    Editor editor;
    StartWork(editor);
    editor.Click("View from the front");
    pDocument->UnselectObject();
    // Both keys are pressed with no object selected, which the program has to survive. The numbers
    // to compare with are taken after that.
    editor.Press(Qt::Key_H);
    editor.Press(Qt::Key_F);
    QTest::mouseClick(pView, Qt::LeftButton, {}, See(front));
    const Geometry::GeometryObject* pJaw = pDocument->GetSelectedObject();
    ASSERT_TRUE(pJaw);
    const int nBorder = ExamineJaw().nBorderEdges;
    const uint32_t nFaces = pJaw->GetFaceCount();
    TakePicture(editor, "holes_1_scan");

    // The long one is the border of the scan.
    editor.Press(Qt::Key_H);
    const size_t nHoles = pJaw->holes.size();
    ASSERT_GE(nHoles, 2u);
    // Each press moves on to the next hole until one with at most 50 points is shown. Counting up
    // to the number of holes ends the loop even if there is no such hole.
    for (size_t i = 0; i < nHoles && pJaw->holes[pJaw->currentShownHole].size() > 50; ++i)
        editor.Press(Qt::Key_H);
    // The list has one entry more than the hole has edges: 11 entries mean 10 edges. Filling that
    // hole must lower the number of border edges by exactly 10.
    const int nEdges = static_cast<int>(pJaw->holes[pJaw->currentShownHole].size()) - 1;
    editor.Click("View from above");
    TakePicture(editor, "holes_2_shown");
    editor.Press(Qt::Key_F);
    EXPECT_EQ(ExamineJaw().nBorderEdges, nBorder - nEdges);
    EXPECT_EQ(pJaw->holes.size(), nHoles - 1);
    TakePicture(editor, "holes_3_filled");

    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    EXPECT_EQ(pJaw->GetFaceCount(), nFaces);
    editor.Press(Qt::Key_Y, Qt::ControlModifier);
    EXPECT_EQ(ExamineJaw().nBorderEdges, nBorder - nEdges);
}

TEST_P(RepairTest, TheKeyFillsAllHolesButTheBorderAndSaysSo)
{
    Editor editor;
    StartWork(editor);
    Geometry::GeometryObject* pJaw = pDocument->GetGeometryObjectOfType(Lower);
    const Fixtures::SurfaceFacts before = ExamineJaw();
    const uint32_t nFaces = pJaw->GetFaceCount();
    editor.Press(Qt::Key_T);
    TakePicture(editor, "repaired");
    // Searches afresh each time and gives null when no box is shown, because an earlier pointer
    // may belong to a box that has been deleted.
    const auto findNote = [&] {
        return editor.FindShown<QMessageBox>([](const QMessageBox&) { return true; });
    };
    const QMessageBox* pNote = findNote();
    ASSERT_TRUE(pNote);
    EXPECT_TRUE(pNote->text().contains("Undo")) << pNote->text().toStdString();
    const Fixtures::SurfaceFacts after = ExamineJaw();
    // The long border must stay open. If 300 border edges become 290, the small hole was filled
    // and the check holds; if the outer border were closed too, next to none would be left.
    EXPECT_GT(after.nBorderEdges, before.nBorderEdges / 2);
    // Renews the list of holes, in which the outer border must now be the single entry.
    pJaw->SearchHoles(false);
    EXPECT_EQ(pJaw->holes.size(), 1u);
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    EXPECT_EQ(pJaw->GetFaceCount(), nFaces);
    EXPECT_EQ(ExamineJaw().nBorderEdges, before.nBorderEdges);
    // Behind another box nobody could close it.
    QDialog other(&editor.panel);
    // Has to come before show, since Qt ignores a change of modality while the window is visible.
    other.setModal(true);
    other.show();
    EXPECT_FALSE(pNote->isVisible());
    other.hide();
    EXPECT_TRUE(pNote->isVisible());
    // It isn't in the way of the next step.
    editor.Press(Qt::Key_Right);
    EXPECT_FALSE(findNote());
    // Once it was read and closed, it stays away.
    editor.Press(Qt::Key_T);
    ASSERT_TRUE(findNote());
    QTest::mouseClick(findNote()->button(QMessageBox::Ok), Qt::LeftButton);
    // Carries out a pending deleteLater now, as the test doesn't return to an event loop here.
    // Showing and hiding the other box then meets the state in which the note is really gone.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    other.show();
    other.hide();
    EXPECT_FALSE(findNote());
}

TEST_P(RepairTest, ALoosePartIsSplitOffByAClick)
{
    Editor editor;
    StartWork(editor);
    TakePicture(editor, "split_0_jaws");
    editor.Click("Show the mandible");
    editor.Click("View from above");
    const uint32_t nFaces = pDocument->GetGeometryObjectOfType(Lower)->GetFaceCount();
    const size_t nObjects = pDocument->vObjects.size();
    TakePicture(editor, "split_1_scan");

    // The tool serves for one click and then falls back to NoTool, which is why it is set again
    // further down.
    pDocument->parameters.nTool = Geometry::SplitObjectTool;
    QTest::mouseClick(pView, Qt::RightButton, {}, See(crumb));
    TakePicture(editor, "split_2_part");
    EXPECT_EQ(pDocument->parameters.nTool, Geometry::NoTool);
    ASSERT_EQ(pDocument->vObjects.size(), nObjects + 1);
    const Geometry::GeometryObject* pPart = pDocument->GetGeometryObjectOfType(Lower);
    const Geometry::GeometryObject* pRest = pDocument->GetGeometryObjectOfType(Lower + 1);
    ASSERT_TRUE(pRest);
    EXPECT_LT(pPart->GetFaceCount(), 200u);
    // No face may be lost or doubled: parts of 100 and 19900 faces must come from a jaw of 20000.
    EXPECT_EQ(pPart->GetFaceCount() + pRest->GetFaceCount(), nFaces);
    // The split leaves just the clicked part visible, and the undo below must show the hidden
    // objects again.
    for (const Geometry::GeometryObjectRef& pObject : pDocument->vObjects)
        EXPECT_EQ(pObject->parameters.visible, pObject.get() == pPart);

    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    TakePicture(editor, "split_3_undone");
    EXPECT_EQ(pDocument->vObjects.size(), nObjects);
    EXPECT_EQ(pDocument->GetGeometryObjectOfType(Lower)->GetFaceCount(), nFaces);
    for (const Geometry::GeometryObjectRef& pObject : pDocument->vObjects)
        EXPECT_TRUE(pObject->parameters.visible);
    editor.Press(Qt::Key_Y, Qt::ControlModifier);
    // Redo has to bring back the same object and not a copy, so addresses are compared. The
    // pointer is used again below.
    EXPECT_EQ(pDocument->GetGeometryObjectOfType(Lower), pPart);
    EXPECT_EQ(pDocument->vObjects.size(), nObjects + 1);

    // What is whole stays so.
    pDocument->parameters.nTool = Geometry::SplitObjectTool;
    QTest::mouseClick(pView, Qt::RightButton, {}, See(crumb));
    EXPECT_EQ(pDocument->vObjects.size(), nObjects + 1);
    EXPECT_TRUE(pPart->parameters.visible);
}

// The names replace the running numbers in the test names. They depend on whether the parameter
// has a first character, so another sample would need a name of its own, as names must differ.
INSTANTIATE_TEST_SUITE_P(Scans, RepairTest, testing::Values("", "jaws/p26_jaw_lower_defects.stl"),
                         [](const auto& test) { return std::string(*test.param ? "Patient" : "Generated"); });

} // namespace
