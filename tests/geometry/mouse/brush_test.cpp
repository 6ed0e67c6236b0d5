/*
 * Tests marking faces with a sphere brush or a closed contour, cutting them away, undoing the cut
 * and drawing the marks. The fixture puts two equal sheets at the same place into a document,
 * under types 0 and 0x10000. Strokes go through Selection, the marks are read back from the
 * objects, and RemoveSelectedFaces puts new objects in place of those it cuts, so after a cut the
 * document has to be asked again for the object of a type. The history and the pressed keys are
 * shared by the whole process: the fixture clears the history, and the tests let go the keys they
 * press.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/cutting/contourselection.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "tests/support/glcanvas.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

using namespace Kiru;
using namespace Kiru::Geometry;
using History::HistoryStack;
using Math::Point;
using testing::ElementsAre;
using testing::IsEmpty;

namespace
{

/// A square of so many cells on each side, each a millimetre and cut in two, in the plane z = 0.
Fixtures::Surface Sheet(int nCells)
{
    // Points go row by row, so the corner at (x, y) has the index y * (nCells + 1) + x, and the
    // cell at (x, y) has the face 2 * (y * nCells + x) and the one after it. Sheet(20) has 441
    // points and 800 faces; the face numbers and counts in the tests rest on this.
    Fixtures::Surface surface;
    for (int y = 0; y <= nCells; ++y) {
        for (int x = 0; x <= nCells; ++x)
            surface.points.emplace_back(float(x), float(y), 0.0f);
    }
    for (int y = 0; y < nCells; ++y) {
        for (int x = 0; x < nCells; ++x) {
            // d is the corner above a, one row of nCells + 1 points further on. Both halves share
            // the diagonal from a to d + 1 and run anticlockwise when seen from +z.
            const int a = y * (nCells + 1) + x, d = a + nCells + 1;
            surface.faces.push_back({a, a + 1, d + 1});
            surface.faces.push_back({a, d + 1, d});
        }
    }
    return surface;
}

/// A case with a sheet for each jaw and the brush in hand.
class Brush : public testing::Test
{
protected:
    Brush()
    {
        // Steps left by an earlier test would make CanUndo true here and break the checks that
        // nothing is left to undo.
        HistoryStack::Instance()->Clear();
        pUpper->typeCode = 0;
        pLower->typeCode = 0x10000;
        document.AddObject(pUpper);
        document.AddObject(pLower);
        pSelection->EnableBrush();
    }
    ~Brush() override { HistoryStack::Instance()->Clear(); }

    bool BrushAt(const Point& p, uint32_t nObject = 0) { return pSelection->BrushAt({p, nObject, 0}); }

    Kiru::Geometry::Geometry document{nullptr};
    Selection* pSelection = document.GetSelection();
    GeometryObjectRef pUpper = MakeObject(Sheet(20));
    GeometryObjectRef pLower = MakeObject(Sheet(20));
};

void Press(std::initializer_list<int> keys)
{
    // A key that isn't in the list is let go, so Press({}) releases both. The tests then call
    // UpdateBrushModeFromKeyboard to bring the brush mode in line.
    for (int key : {Qt::Key_Alt, Qt::Key_Control})
        Utils::KeyboardModifiers::Instance().SetPressed(key, std::count(keys.begin(), keys.end(), key) > 0);
}

} // namespace

TEST_F(Brush, MarksTheFacesWhoseCentroidsAreNear)
{
    pSelection->SetBrushType(SphereBrush);
    pSelection->SetBrushRadius(0.5f);
    // Built before the first stroke, so the rebuild further down shows whether marks made since
    // then survive.
    pUpper->BuildMesh();
    // Just the lower half of the first cell: its centroid is at (2/3, 1/3).
    EXPECT_TRUE(BrushAt({0.7f, 0.3f, 0.1f}));
    // The dab is 0.11 from the centroid of face 0 and 0.53 from that of face 1 at (1/3, 2/3), so a
    // radius of 0.5 takes the one and leaves the other.
    EXPECT_THAT(pUpper->GetMarkedFaces(), ElementsAre(0));
    EXPECT_THAT(pLower->GetMarkedFaces(), IsEmpty());

    // Control adds to the marks: the second cell has the faces 2 and 3, and the dab is near the
    // centroid of 2. Control with Alt erases, so the dab at face 0 leaves 2 alone.
    Press({Qt::Key_Control});
    pSelection->UpdateBrushModeFromKeyboard();
    BrushAt({1.7f, 0.3f, 0});
    EXPECT_THAT(pUpper->GetMarkedFaces(), ElementsAre(0, 2));
    Press({Qt::Key_Control, Qt::Key_Alt});
    pSelection->UpdateBrushModeFromKeyboard();
    BrushAt({0.7f, 0.3f, 0});
    Press({});
    pSelection->UpdateBrushModeFromKeyboard();
    EXPECT_EQ(pSelection->GetBrushMode(), PaintMode);
    EXPECT_THAT(pUpper->GetMarkedFaces(), ElementsAre(2));

    // An edit of the topology mesh keeps the marks as they are now.
    pUpper->RebuildFromMesh();
    EXPECT_THAT(pUpper->GetMarkedFaces(), ElementsAre(2));

    EXPECT_FALSE(BrushAt({}, 0x700)) << "no such object";
    pUpper->parameters.visible = false;
    EXPECT_FALSE(BrushAt({}));
    // Shown again so that the last refusal comes from the brush being off and not from a hidden
    // jaw.
    pUpper->parameters.visible = true;
    pSelection->DisableBrush();
    EXPECT_THAT(pUpper->GetMarkedFaces(), IsEmpty());
    EXPECT_FALSE(BrushAt({}));
}

TEST_F(Brush, CutsTheMarkedFacesAway)
{
    pUpper->AssignName(L"Upper");
    pUpper->parameters.colour = Colour(1, 0, 0, 0.5f);
    auto pAttachment = MakeObject(Sheet(1));
    pAttachment->SetAttachmentOwner(static_cast<uint32_t>(-110), pUpper);
    pUpper->GetAttachments().push_back(pAttachment);
    document.AddObject(pAttachment);
    pSelection->SetBrushType(SphereBrush);
    pSelection->SetBrushRadius(100);
    // The centre lies 95 to the left of the sheet, so a radius of 100 reaches x = 5 at y = 10 and
    // about x = 4.5 at the upper and lower rims. That marks roughly five of the twenty columns,
    // some 200 of 800 faces. The wide bounds below make sure that there is something to cut and
    // something to keep.
    BrushAt({-95, 10, 0});
    const size_t nMarked = pUpper->GetMarkedFaces().size();
    ASSERT_GT(nMarked, 20u);
    ASSERT_LT(nMarked, 780u);

    pSelection->RemoveSelectedFaces();
    // pUpper keeps its faces and marks, and another object takes its type. Colour, observer and
    // attachment have to pass to that one, and undo and redo swap the two objects, which is why
    // addresses are compared.
    GeometryObject* pCut = document.GetGeometryObjectOfType(0);
    ASSERT_NE(pCut, pUpper);
    EXPECT_EQ(pCut->GetFaceCount(), 800 - nMarked);
    EXPECT_GT(pCut->boundBox.ptMin.x, 0) << "nothing is left of the vertices either";
    EXPECT_EQ(pCut->parameters.name, L"Processed Upper");
    EXPECT_EQ(GetShownName(*pCut), "Upper") << "in messages";
    EXPECT_EQ(pCut->parameters.colour, pUpper->parameters.colour);
    EXPECT_THAT(pCut->observers, ElementsAre(&document));
    EXPECT_EQ(pAttachment->GetAttachmentOwner(), pCut);
    // Two jaws and the attachment: the new object replaces the old one and isn't added beside it.
    EXPECT_EQ(document.vObjects.size(), 3u);

    HistoryStack::Instance()->Undo();
    EXPECT_EQ(document.GetGeometryObjectOfType(0), pUpper);
    EXPECT_EQ(document.GetGeometryObjectOfType(0x10000), pLower);
    EXPECT_EQ(pAttachment->GetAttachmentOwner(), pUpper);
    EXPECT_EQ(pUpper->GetMarkedFaces().size(), nMarked);
    EXPECT_FALSE(HistoryStack::Instance()->CanUndo()) << "strokes are no steps";
    HistoryStack::Instance()->Redo();
    EXPECT_EQ(document.GetGeometryObjectOfType(0), pCut);
    EXPECT_EQ(document.vObjects.size(), 3u);
}

TEST_F(Brush, UndoGivesTheVeryMeshesAgain)
{
    // But for the marks, which are no steps.
    const auto getBits = [this] {
        // Bytes are compared and not values, so a vertex that comes back with a different last bit
        // counts as changed. FaceSelected is masked out because strokes change it without a step.
        std::string bits;
        for (const GeometryObject* pObject : document.vObjects) {
            bits.append(reinterpret_cast<const char*>(pObject->vecVertices.data()),
                        pObject->vecVertices.size() * sizeof(Vertex));
            for (const Face& face : pObject->vecFaces)
                bits.append(reinterpret_cast<const char*>(&face.nVertices), sizeof face.nVertices) +=
                    static_cast<char>(face.nFlags & ~FaceSelected);
        }
        return bits;
    };
    // What each step has found. A move is taken back by a matrix, as well as that can.
    struct Step {
        bool bCut;
        std::string found;
    };
    // Six cuts and two moves make eight steps: the moves are steps 3 and 5, the others are cuts.
    std::vector<Step> steps;
    const std::array<Point, 6> places{
        {{2, 2, 0}, {9, 9, 0}, {5, 14, 0}, {16, 3, 0}, {17, 17, 0}, {1, 18, 0}}};
    for (size_t i = 0; i < places.size(); ++i) {
        const bool bContour = i % 3 == 2;
        pSelection->SetBrushType(SphereBrush);
        BrushAt(places[i]);
        if (bContour) {
            // A cut replaces the jaw, so the current object has to be asked for; pUpper may be out
            // of the document by now.
            document.GetGeometryObjectOfType(0)->parameters.contourPoints.resize(3);
            pSelection->SetBrushType(ContourBrush);
        } else {
            BrushAt(places[i], 0x10000);
        }
        steps.push_back({true, getBits()});
        pSelection->RemoveSelectedFaces();
        if (i == 2 || i == 3) {
            Math::Matrix turn;
            turn.RotateZ(10);
            steps.push_back({false, {}});
            document.ApplyTransform(true, i == 3, turn);
        }
    }
    auto* pHistory = HistoryStack::Instance();
    for (int round = 0; round < 2; ++round) {
        std::vector<std::string> left(steps.size());
        for (size_t i = steps.size(); i-- > 0;) {
            // left[i] is the state after step i, to which the redo has to come back. Undoing a
            // move may leave rounding in the vertices, yet undoing the cut before it must give the
            // stored bits: step 4 is compared exactly although step 5 is a move.
            left[i] = getBits();
            pHistory->Undo();
            EXPECT_TRUE(!steps[i].bCut || getBits() == steps[i].found) << i;
        }
        // Eight undos empty the stack, so a cut through both jaws is one step.
        EXPECT_FALSE(pHistory->CanUndo());
        for (size_t i = 0; i < steps.size(); ++i) {
            // Taken afresh, because the state before a cut may now hold the rounding of a move
            // that was undone and redone, as before step 4. The next round has to find these bits.
            steps[i].found = getBits();
            pHistory->Redo();
            EXPECT_TRUE(!steps[i].bCut || getBits() == left[i]) << i;
        }
    }
}

TEST_F(Brush, AContourMarksWhatLiesOutsideIt)
{
    // The corners of a square of ten by ten cells, from any side.
    const std::vector<Point> corners{{5, 5, 0}, {15, 5, 0}, {15, 15, 0}, {5, 15, 0}};
    // The point given with a close request isn't added to the contour. The request is withdrawn at
    // once so that the next BrushAt can set a point again.
    const auto close = [&] {
        pSelection->SetCloseRequest(true);
        BrushAt({0, 0, 0});
        pSelection->SetCloseRequest(false);
    };
    // On an open sheet both directions must mark the same side. A round ends with everything
    // undone, so the second starts from the uncut jaw without a contour.
    for (bool bReverse : {false, true}) {
        close();
        EXPECT_FALSE(HistoryStack::Instance()->CanUndo()) << "nothing to close yet";
        for (int i = 0; i < 4; ++i)
            EXPECT_TRUE(BrushAt(corners[bReverse ? 3 - i : i]));
        // Three sides of ten edges and the vertex they start from make 31. Closing adds ten edges
        // back to the start, which then stands at both ends: 41.
        EXPECT_EQ(pUpper->parameters.contourPath.size(), 31u);
        EXPECT_FALSE(pLower->IsVisible()) << "out of the way of the next point";
        EXPECT_THAT(pUpper->GetMarkedFaces(), IsEmpty());
        close();
        BrushAt({1, 1, 0});
        EXPECT_EQ(pUpper->parameters.contourPoints.size(), 4u);
        EXPECT_EQ(pUpper->parameters.contourPath.size(), 41u);
        // The contour encloses 10 * 10 cells of two faces, so 800 - 200 lie outside.
        EXPECT_EQ(pUpper->GetMarkedFaces().size(), 600u);

        // Closing is a step that takes its marks along on undo and redo, unlike a stroke of the
        // sphere.
        HistoryStack::Instance()->Undo();
        EXPECT_FALSE(pUpper->parameters.contourClosed);
        EXPECT_THAT(pUpper->GetMarkedFaces(), IsEmpty());
        HistoryStack::Instance()->Redo();
        EXPECT_TRUE(pUpper->parameters.contourClosed);
        EXPECT_EQ(pUpper->GetMarkedFaces().size(), 600u);

        // Inverting gives the 200 faces inside, and inverting again the 600 outside, which are the
        // ones to cut away.
        pSelection->InvertMarkedFaces(true, false);
        EXPECT_EQ(pUpper->GetMarkedFaces().size(), 200u);
        pSelection->InvertMarkedFaces(true, false);
        pSelection->RemoveSelectedFaces();
        const GeometryObject* pCut = document.GetGeometryObjectOfType(0);
        EXPECT_NEAR(pCut->GetFaceCount(), 200, 5);
        EXPECT_THAT(pCut->parameters.contourPoints, IsEmpty());
        EXPECT_EQ(document.GetGeometryObjectOfType(0x10000), pLower) << "it has no contour";
        EXPECT_TRUE(pLower->IsVisible());

        while (HistoryStack::Instance()->CanUndo())
            HistoryStack::Instance()->Undo();
        EXPECT_EQ(document.GetGeometryObjectOfType(0), pUpper);
        EXPECT_THAT(pUpper->parameters.contourPoints, IsEmpty());
        EXPECT_TRUE(pLower->IsVisible());
    }
}

TEST(Contour, DividesTheSurfaceOrMarksNothing)
{
    // The sheet has 72 faces and the box, which touches it nowhere, has 12. A loop round one cell
    // leaves 70 and 12 outside.
    const auto pBall = MakeObject(Fixtures::Join(Sheet(6), Fixtures::Box({9, 9, 9}, {10, 10, 10})));
    const auto outside = [&](std::vector<uint32_t> path) {
        return FindFacesOutsideContour(pBall->vecFaces, pBall->GetVertexCount(), path).size();
    };
    // Sheet coordinates are small whole numbers, which a float holds exactly, so comparing for
    // equality finds the vertex.
    const auto at = [&](float x, float y) {
        for (uint32_t v = 0; v < pBall->GetVertexCount(); ++v) {
            if (pBall->vecVertices[v].ptPosition == Point(x, y, 0))
                return v;
        }
        return 0xFFFFFFFFu;
    };
    EXPECT_EQ(outside({at(2, 2), at(3, 2), at(3, 3), at(2, 3)}), 70u + 12u) << "the loose box too";
    // The edge between (1, 2) and (2, 2) is walked there and back and encloses nothing, so the
    // count is that of the plain loop.
    EXPECT_EQ(outside({at(1, 2), at(2, 2), at(3, 2), at(3, 3), at(2, 3), at(2, 2)}), 82u) << "with a spike";
    // The two loops meet at (2, 2) and run in opposite directions, yet both cells count as inside:
    // 84 - 4 = 80.
    EXPECT_EQ(outside({at(2, 2), at(3, 2), at(3, 3), at(2, 3), at(2, 2), at(2, 1), at(1, 1), at(1, 2)}), 80u)
        << "an eight";
    // Out and back along one edge divides nothing, and then no face is marked rather than all 84.
    EXPECT_EQ(outside({at(2, 2), at(3, 2)}), 0u);
    EXPECT_EQ(outside({}), 0u);

    // On a closed surface the direction of the path decides.
    const auto pBox = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}));
    const auto& [a, b, c] = pBox->vecFaces[0].nVertices;
    // Round face 0 in its own vertex order, that face is the one outside; the other way round it
    // is the other eleven of the twelve.
    for (const auto& [path, nFaces] :
         {std::pair(std::vector<uint32_t>{a, b, c}, 1u), std::pair(std::vector<uint32_t>{c, b, a}, 11u)})
        EXPECT_EQ(FindFacesOutsideContour(pBox->vecFaces, pBox->GetVertexCount(), path).size(), nFaces);
}

TEST_F(Brush, MarksAreSeenWhereTheyAre)
{
    GLCanvas canvas{200, 200};
    glMatrixMode(GL_PROJECTION);
    glLoadIdentity();
    // Twenty units on 200 pixels make ten pixels to a unit. OpenGL counts y upwards and the
    // picture downwards, so (5.5, 5.2) is read at pixel (55, 148), in the lower half of its cell
    // and clear of the diagonal.
    glOrtho(0, 20, 0, 20, -50, 50);
    glMatrixMode(GL_MODELVIEW);
    glLoadIdentity();
    // The lower sheet lies in the same plane and would cover the same pixels.
    document.RemoveObject(pLower);
    pSelection->SetBrushType(SphereBrush);
    pSelection->SetBrushRadius(3);
    const auto look = [&](float x, float y) {
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        document.OGLDraw(true, true);
        EXPECT_EQ(glGetError(), GLenum(GL_NO_ERROR));
        return canvas.GetPixel(static_cast<int>(10 * x), static_cast<int>(200 - 10 * y));
    };
    const QColor jaw(Qt::red), mark(Qt::green);
    for (bool bTextured : {false, true}) {
        pUpper->parameters.colour = Colour(1, 0, 0, 1);
        if (bTextured)
            pUpper->CreateTextureCooridnates(pUpper->GetFaceCount());
        pUpper->renderDirty = true;
        EXPECT_EQ(look(5.5f, 5.2f), jaw);
        // renderDirty isn't set by the test after a stroke: new marks have to reach the picture
        // without that.
        BrushAt({5, 5, 0});
        EXPECT_EQ(look(5.5f, 5.2f), mark);
        EXPECT_EQ(look(15.5f, 5.2f), jaw);
        BrushAt({15, 5, 0});
        EXPECT_EQ(look(15.5f, 5.2f), mark);
        Press({Qt::Key_Alt});
        pSelection->UpdateBrushModeFromKeyboard();
        BrushAt({5, 5, 0});
        Press({});
        pSelection->UpdateBrushModeFromKeyboard();
        EXPECT_EQ(look(5.5f, 5.2f), jaw);
        EXPECT_EQ(look(15.5f, 5.2f), mark);

        document.parameters.nTool = NoTool;
        EXPECT_EQ(look(15.5f, 5.2f), jaw) << "marks of other tools are no news for the user";
        document.bMarkedFacesShown = true;
        EXPECT_EQ(look(15.5f, 5.2f), mark);
        document.bMarkedFacesShown = false;
        document.parameters.nTool = FaceBrushTool;
        // As transparent as the jaw.
        pUpper->parameters.colour.a = 0.5f;
        // Half of 255 over black is 127.5, with about two to spare for rounding.
        EXPECT_NEAR(look(5.5f, 5.2f).red(), 128, 2);
        EXPECT_NEAR(look(15.5f, 5.2f).green(), 128, 2);
        pSelection->TakeMarkedFaces(true, true);
        EXPECT_EQ(look(15.5f, 5.2f).green(), 0);
    }
}
