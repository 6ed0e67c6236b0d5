/*
 * Edits tooth contours as a user would, with mouse drags, clicks, tools and the Tab key, and
 * checks what comes back from undo, redo and both kinds of file. The fixture traces one crown in
 * each jaw and holds the view through which See turns model points into mouse positions for Drag
 * and Click. The history is one stack shared by the program, so it is emptied before each test and
 * undo steps can be counted from zero. A typical test copies the positions of a contour, edits it
 * and compares the copy with what undo restores.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/studies/study.h"
#include "tests/contours/contourtest.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/messageboxes.h"

#include <QTemporaryDir>
#include <gmock/gmock.h>

namespace Kiru::Contours
{
namespace
{

using namespace Fixtures;
using Math::Point;

/// A round crown in each jaw, seen from above: the lower one's top, the upper one's back.
class ContourEditingTest : public ContourTest
{
protected:
    ContourEditingTest()
    {
        Dentition teeth{CrownOnPlate(16), CrownOnPlate(46)};
        // Both crowns stand around x = 20, y = 0. Without the shift they would cover each other in
        // the view, and the mouse would meet both.
        for (Point& p : teeth.upper.surface.points)
            p.y += 40;
        Outline(teeth);
        view.Scale(0.02f, 0.02f, -0.02f);
        view.Translate(-20, -10, 0);
        document.SetVisibleJaws(true, true);
        contours.SetSegmentationMode(CorrectContours, nullptr, false);
    }

    Point See(const Point& p) const { return {(p * view).x, (p * view).y, 0}; }
    // Press, two moves and release. The result tells only whether the press was taken; the moves
    // and the release follow in either case. With equal ends it is a plain click on a contour
    // point, which the tools need.
    bool Drag(const Point& from, const Point& to)
    {
        const bool bTaken = document.GetMouse().Press(See(from), view);
        // Two moves instead of one: a drag must become one undo step however many moves it has,
        // and its result may depend only on where it ends.
        for (const float fShare : {0.5f, 1.0f})
            document.GetMouse().Move(See(from + (to - from) * fShare), view);
        document.GetMouse().Release();
        return bTaken;
    }
    bool Click(float x, float y)
    {
        Math::GeometryObjectPoint hit;
        // A place where the surface isn't hit ends here, so no point is added from an unset hit.
        return document.PickSurface(See({x, y, 0}).x, See({x, y, 0}).y, view, hit) &&
               document.AddGeometryPoint(hit);
    }
    /// A circle on the plate, where the view sees all its points.
    void WidenContour(int nNumber)
    {
        const Point centre(20, nNumber == 16 ? 40 : 0, 0);
        for (Math::GeometryObjectPoint& point : GetContour(nNumber).aPoints) {
            const Math::Vector out = point.ptPosition - centre;
            // The height is dropped and the radius set: around (20, 0, 0), a point at (23, 4, 1)
            // has the direction (0.6, 0.8, 0) and goes to (22.52, 3.36, 0). Object and face
            // numbers stay as they were traced.
            point.ptPosition = centre + GetUnit(Math::Vector(out.x, out.y, 0)) * 4.2f;
        }
        // The count of coloured faces belongs to the old outline until the teeth are painted
        // again.
        contours.ColourTeeth();
    }

    Math::Matrix view;
};

TEST_F(ContourEditingTest, ADraggedPointTakesItsNeighboursAlongInOneStep)
{
    WidenContour(46);
    WidenContour(16);
    const std::vector<Point> before = GetPositions(GetContour(46).aPoints);
    const uint32_t nFaces = GetContour(46).nColoredFaces;
    // 1.2 straight outwards, so the contour can only gain area and the painted faces must
    // increase.
    const Math::Vector way = GetUnit(before[0] - Point(20, 0, 0)) * 1.2f;
    ASSERT_TRUE(Drag(before[0], before[0] + way));
    const std::vector<Point> after = GetPositions(GetContour(46).aPoints);
    // By distance along the ring: the point itself moves 1.2, its neighbours on either side 1.02,
    // 0.72 and 0.42, and the fourth ones not at all.
    const float shares[] = {1, 0.85f, 0.6f, 0.35f, 0};
    for (size_t j = 0; j < std::size(shares); ++j) {
        // The chain is closed, so the neighbour before point 0 is the last point. The modulo also
        // turns size - 0 into 0 for the dragged point itself, which is then checked twice.
        for (const size_t i : {j, (before.size() - j) % before.size()})
            EXPECT_LT(after[i].Distance(before[i] + way * shares[j]), 0.01) << i;
    }
    EXPECT_GT(GetContour(46).nColoredFaces, nFaces + 100);
    EXPECT_EQ(document.parameters.nContourTooth, GetToothIndex(46));

    history.Undo();
    EXPECT_FALSE(history.CanUndo());
    EXPECT_EQ(GetPositions(GetContour(46).aPoints), before);
    // These lie on faces that look away.
    EXPECT_FALSE(document.GetMouse().Hover(See(GetContour(16).aPoints[0].ptPosition), view));
}

TEST_F(ContourEditingTest, OfTwoContoursUnderTheMouseTheCurrentOneIsTaken)
{
    WidenContour(46);
    const Chain shared = GetContour(46).aPoints;
    for (const int nNumber : {45, 46}) {
        // Both are set again in each round, because the drag of the round before has moved one of
        // them away.
        GetContour(45).aPoints = GetContour(46).aPoints = shared;
        contours.ChooseTooth(GetToothIndex(nNumber), nullptr);
        ASSERT_TRUE(Drag(shared[0].ptPosition, {30, 0, 0}));
        EXPECT_NEAR(GetContour(nNumber).aPoints[0].ptPosition.x, 30, 0.01);
        // 91 minus the chosen number gives the other tooth: 46 for 45 and 45 for 46.
        EXPECT_EQ(GetContour(45 + 46 - nNumber).aPoints[0].ptPosition, shared[0].ptPosition);
    }
}

TEST_F(ContourEditingTest, TwoToolsRemoveAndInsertAPoint)
{
    WidenContour(46);
    const std::vector<Point> before = GetPositions(GetContour(46).aPoints);
    document.SetTool(Geometry::ContourPointTool);
    // A drag without a way is a click. It removes the point, and the tool is put down afterwards,
    // so it has to be chosen again for the next use.
    Drag(before[5], before[5]);
    ASSERT_EQ(GetContour(46).aPoints.size(), before.size() - 1);
    EXPECT_EQ(document.parameters.nTool, Geometry::NoTool);
    // Into the longer segment, which is the one that has lost a point.
    document.SetTool(InsertContourPointTool);
    // Point 4 now lies between 3 and 6. The segment to 6 is the longer one, so the new point goes
    // into its middle and gets index 5.
    Drag(before[4], before[4]);
    ASSERT_EQ(GetContour(46).aPoints.size(), before.size());
    EXPECT_LT(GetContour(46).aPoints[5].ptPosition.Distance((before[4] + before[6]) / 2), 0.01);
    // An index beyond the end must do nothing and leave no undo step; otherwise the two undos
    // below wouldn't reach the start.
    GetContour(46).RemovePoint(999);
    history.Undo();
    history.Undo();
    EXPECT_FALSE(history.CanUndo());
    EXPECT_EQ(GetPositions(GetContour(46).aPoints), before);
}

TEST_F(ContourEditingTest, AContourIsClickedAnewInEitherDirection)
{
    const uint32_t nFaces = GetContour(46).nColoredFaces;
    // Without records, building the contour has to make the one that is read below.
    document.GetBrackets().mapBrackets.clear();
    // The clicks go round by way of y = 4.1 first and of y = -4.1 the second time. Each round
    // begins with a built contour; the second gets it from the redo at the end of the first.
    for (const float fTurn : {1.0f, -1.0f}) {
        MessageBoxes boxes;
        contours.ChooseTooth(GetToothIndex(46), nullptr);
        EXPECT_FALSE(Click(24.1f, 0));
        // Refused with the first warning, since the tooth still has a contour. After its removal,
        // three points give the second warning and the fourth makes building possible.
        contours.CreateToothContour();
        contours.RemoveToothContour();
        EXPECT_FALSE(Click(30, 40)) << "on the other jaw";
        EXPECT_TRUE(Click(24.1f, 0) && Click(20, 4.1f * fTurn) && Click(15.9f, 0));
        contours.CreateToothContour();
        EXPECT_TRUE(Click(20, -4.1f * fTurn));
        EXPECT_TRUE(contours.CreateToothContour());
        EXPECT_EQ(boxes.texts.join("; ").toStdString(),
                  "Warning: Contour already created; Warning: Pick at least 4 points");
        EXPECT_NEAR(GetContour(46).nColoredFaces, nFaces, 200);
        const Brackets::ToothBracket& record = *document.GetBrackets().GetToothBracket(GetToothIndex(46));
        EXPECT_EQ(record.data.toothIndex, GetToothIndex(46));
        // The axis has to point up from a lower jaw, whichever way round the points were clicked.
        EXPECT_GT(record.data.GetAxisDirection().z, 21);

        // Redo brings it back the way round in which it was painted.
        const std::vector<Point> built = GetPositions(GetContour(46).aPoints);
        // Building is a step of its own: undo returns to the four clicked points, with the tool in
        // hand again.
        history.Undo();
        EXPECT_TRUE(!GetContour(46).bBuilt && GetContour(46).aPoints.size() == 4);
        EXPECT_EQ(document.parameters.nTool, Geometry::ToothContourTool);
        history.Redo();
        EXPECT_EQ(GetPositions(GetContour(46).aPoints), built);
    }
}

TEST_F(ContourEditingTest, AContourThatCannotBeBuiltKeepsItsPoints)
{
    contours.mToothContours.clear();
    contours.ChooseTooth(GetToothIndex(45), nullptr);
    // Four points in one place are enough in number but enclose nothing, so building fails after
    // the check of the count.
    for (int i = 0; i < 4; ++i)
        ASSERT_TRUE(Click(30, 0));
    MessageBoxes boxes;
    EXPECT_FALSE(contours.CreateToothContour());
    EXPECT_THAT(boxes.texts.join("").toStdString(), testing::HasSubstr("Tooth: 45"));
    EXPECT_TRUE(!GetContour(45).bBuilt && GetContour(45).aPoints.size() == 4);
    // One step for each click. Had the failed building left a step too, the first click would
    // survive these four undos and the map wouldn't be empty.
    for (int i = 0; i < 4; ++i)
        history.Undo();
    EXPECT_TRUE(contours.mToothContours.empty());
}

TEST_F(ContourEditingTest, TheAxisIsDraggedByItsHandlesOnTheConesPage)
{
    contours.ChooseTooth(GetToothIndex(46), nullptr);
    // A reference into the stored record: the drag and the undo must change this record in place.
    const Brackets::BracketData& record = document.GetBrackets().GetToothBracket(GetToothIndex(46))->data;
    const Point root = record.GetAxisPoint(0), handle = root - Math::Vector(6, 0, 0);
    EXPECT_FALSE(document.GetMouse().Hover(See(handle), view));
    contours.SetSegmentationMode(CorrectCones, nullptr, true);
    ASSERT_TRUE(Drag(handle, handle + Math::Vector(2, 1, 0)));
    // The handle lies beside the root along x. Of the way (2, 1, 0) only the part along x is
    // taken.
    EXPECT_LT(record.GetAxisPoint(0).Distance(root + Math::Vector(2, 0, 0)), 0.01);
    history.Undo();
    EXPECT_EQ(record.GetAxisPoint(0), root);
}

TEST_F(ContourEditingTest, TabGoesThroughTheTeethOfTheMode)
{
    // A contour that was only begun. The contour pages leave it out, while the cones pages count
    // one tooth more: 2 instead of 1 in the upper jaw.
    GetContour(11).aPoints.resize(3);
    struct Case {
        SegmentationMode mode;
        size_t nCount;
        int nFirst;
    };
    for (const Case& c :
         {Case{DrawUpperContours, 16, 18}, Case{DrawLowerContours, 16, 38}, Case{CorrectUpperContours, 1, 16},
          Case{CorrectUpperCones, 2, 16}, Case{CorrectCones, 3, 16}, Case{ShowSegmentedJaws, 0, 0},
          Case{CorrectContours, 2, 16}}) {
        contours.SetSegmentationMode(c.mode, nullptr, false);
        const std::vector<uint32_t> order = contours.PrepareToothContourOrder();
        ASSERT_EQ(order.size(), c.nCount) << c.mode;
        EXPECT_TRUE(order.empty() || order.front() == GetToothIndex(c.nFirst)) << c.mode;
    }
    contours.SetSegmentationMode(SetUpTeeth, nullptr, false);
    EXPECT_TRUE(document.HasSegmentationDisplay() && document.names.size() == 2);
    contours.SetSegmentationMode(CorrectContours, nullptr, false);
    // Two teeth are in the order, so the third Tab comes round to the first again.
    for (const int nNumber : {16, 46, 16}) {
        EXPECT_TRUE(document.PressKey(Qt::Key_Tab, false));
        EXPECT_EQ(document.parameters.nContourTooth, GetToothIndex(nNumber));
    }
}

TEST_F(ContourEditingTest, ContoursMoveWithTheirJawAndOutliveACut)
{
    const uint32_t nFaces = GetContour(46).nColoredFaces;
    Math::Matrix shift;
    shift.Translate(0, 0, -5);
    document.ApplyTransform(false, true, shift);
    // A loop across the top of the crown.
    Geometry::GeometryObject& jaw = *contours.FindJaw(false);
    jaw.contourPreview = {{24, 0, 0}, {20, 4, 0}, {16, 0, 0}, {20, -4, 0}};
    contours.CutConnectedObjectsBeforeSegmentation();
    // The cut separates the top of the crown, but both parts stay in the one jaw object.
    EXPECT_EQ(Examine(GetSurface(*contours.FindJaw(false))).nParts, 2);
    EXPECT_GT(GetContour(46).nColoredFaces, nFaces / 2);
    history.Undo();
    // Undo brings back the very same object and not a copy of it.
    EXPECT_EQ(contours.FindJaw(false), &jaw);
    contours.ColourTeeth();
    EXPECT_EQ(GetContour(46).nColoredFaces, nFaces);
}

TEST_F(ContourEditingTest, BothFilesKeepTheContours)
{
    GetContour(16).bBuilt = false;
    // One contour among the carried ones, which both files must keep apart from the ordinary ones.
    contours.carriedContours[1] = {{3, std::make_shared<ToothContour>(&document, 3)}};
    document.bSetupModel = true;
    const QTemporaryDir folder;
    for (const bool bStudyFile : {false, true}) {
        Studies::Study study(false), opened(false);
        study.AddGeometry()->CopyFrom(document);
        study.GetGeometry(0)->bSetupModel = true;
        const std::wstring path = folder.filePath(bStudyFile ? "case.zev" : "case.qz7").toStdWString();
        study.SetModelFilePath(path, nullptr, true);
        ASSERT_TRUE(bStudyFile ? SaveStudy(study, path) : study.Save());
        ASSERT_TRUE(bStudyFile ? OpenStudy(opened, path) : opened.LoadKIRUFile(path, nullptr));
        const Geometry::Geometry* pRead = opened.GetSetupGeometry(false);
        ASSERT_TRUE(pRead);
        CaseContours& read = pRead->GetContours();
        // The study file holds an entry for each of the 32 teeth, the other only the two with a
        // contour. Only the study file keeps the cleared built flag of tooth 16; from the other
        // the contour comes back as built.
        EXPECT_EQ(read.mToothContours.size(), bStudyFile ? 32u : 2u);
        EXPECT_EQ(read.carriedContours[1].size(), 1u);
        EXPECT_EQ(read.GetToothContour(GetToothIndex(16))->bBuilt, !bStudyFile);
        EXPECT_EQ(pRead->GetSegmentationStage(), EditingContours);
        EXPECT_EQ(pRead->GetSegmentationMode(), CorrectContours);
        const ToothContour& lower = *read.GetToothContour(GetToothIndex(46));
        EXPECT_EQ(GetPositions(lower.aPoints), GetPositions(GetContour(46).aPoints));
        // The contour must refer to the model that was read and not to the one that was saved.
        EXPECT_TRUE(!lower.bUpperJaw && lower.aPoints[0].nObjectId == 0x10000 && lower.pGeometry == pRead);
        read.ColourTeeth();
        EXPECT_EQ(lower.nColoredFaces, GetContour(46).nColoredFaces);
    }
}

TEST_F(ContourEditingTest, ADamagedContourIsRefusedAndAWrongFaceFoundAgain)
{
    // Writes a section by hand: tooth index, number of points, then a position and a face number
    // for each point. The count is given apart from the points so that the two can disagree.
    const auto load = [this](uint32_t nTooth, uint32_t nCount, const Chain& points) {
        Utils::ChunkWriter out;
        out.Value(nTooth, nCount);
        for (const Math::GeometryObjectPoint& point : points)
            out.Value(point.ptPosition, 0xFFFFFF00u);
        return contours.LoadKIRUSection(3, {6054, out.GetPayload()});
    };
    const Chain good = GetContour(46).aPoints;
    const uint32_t nFaces = GetContour(46).nColoredFaces, n = static_cast<uint32_t>(good.size());
    contours.Clear();
    // Refused in turn: a tooth index past the last one, 31; one point more than follows; a count
    // far beyond the data; a coordinate that isn't a number. Zero points are accepted but make no
    // contour.
    EXPECT_FALSE(load(32, n, good));
    EXPECT_FALSE(load(29, n + 1, good));
    EXPECT_FALSE(load(29, 0xFFFFFFFF, good));
    EXPECT_FALSE(load(29, 1, {{{NAN, 0, 0}}}));
    EXPECT_TRUE(load(29, 0, {}));
    EXPECT_TRUE(contours.mToothContours.empty());
    ASSERT_TRUE(load(29, n, good));
    contours.ColourTeeth();
    // The face numbers in the section are wrong, so the same count shows that the faces were found
    // again from the positions.
    EXPECT_EQ(GetContour(46).nColoredFaces, nFaces);
}

} // namespace
} // namespace Kiru::Contours
