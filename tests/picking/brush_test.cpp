/*
 * Brushes over a flat sheet of triangles and checks which faces end up marked. A hit gives a point
 * and an object, and the faces of that object whose centroids lie within the radius are marked or
 * cleared according to the mode. The mode follows the shared key state when
 * UpdateBrushModeFromKeyboard is called, so the test calls it after each Press. Two equal sheets
 * lie in the same place, so a mark on the wrong one would show.
 */
#include "kiru/geometry/contourselection.h"
#include "kiru/geometry/geometry.h"
#include "kiru/geometry/selection.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/mesh.h"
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
    Fixtures::Surface surface;
    for (int y = 0; y <= nCells; ++y) {
        for (int x = 0; x <= nCells; ++x)
            surface.points.emplace_back(float(x), float(y), 0.0f);
    }
    for (int y = 0; y < nCells; ++y) {
        for (int x = 0; x < nCells; ++x) {
            // a is the lower left corner of the cell and d the one above it. Cell x of the bottom
            // row has the faces 2 * x and 2 * x + 1.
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
        HistoryStack::Instance()->Clear();
        pUpper->typeCode = 0;
        pLower->typeCode = 0x10000;
        document.AddObject(pUpper);
        document.AddObject(pLower);
        pSelection->EnableBrush();
    }
    // This runs before the members are destroyed, so the stack is emptied while the document and
    // its objects still exist.
    ~Brush() override { HistoryStack::Instance()->Clear(); }

    bool BrushAt(const Point& p, uint32_t nObject = 0) { return pSelection->BrushAt({p, nObject, 0}); }

    Kiru::Geometry::Geometry document{nullptr};
    // Members are initialised in order of declaration, so this has to follow document.
    Selection* pSelection = document.GetSelection();
    GeometryObjectRef pUpper = MakeObject(Sheet(20));
    GeometryObjectRef pLower = MakeObject(Sheet(20));
};

// Sets both keys, so a key missing from the list is released and Press({}) clears the shared
// state.
void Press(std::initializer_list<int> keys)
{
    for (int key : {Qt::Key_Alt, Qt::Key_Control})
        Utils::KeyboardModifiers::Instance().SetPressed(key, std::count(keys.begin(), keys.end(), key) > 0);
}

} // namespace

TEST_F(Brush, MarksTheFacesWhoseCentroidsAreNear)
{
    pSelection->SetBrushType(SphereBrush);
    pSelection->SetBrushRadius(0.5f);
    // The mesh is built before any face is marked, so the marks after RebuildFromMesh cannot be
    // ones it began with.
    pUpper->BuildMesh();
    // Just the lower half of the first cell: its centroid is at (2/3, 1/3).
    EXPECT_TRUE(BrushAt({0.7f, 0.3f, 0.1f}));
    // The other half has its centroid at (1/3, 2/3), about 0.53 from the brush and so just outside
    // the radius of 0.5.
    EXPECT_THAT(pUpper->GetMarkedFaces(), ElementsAre(0));
    EXPECT_THAT(pLower->GetMarkedFaces(), IsEmpty());

    // With Control new marks join the old ones; with Alt as well, faces under the brush lose
    // theirs.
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
    pUpper->parameters.visible = true;
    pSelection->DisableBrush();
    EXPECT_THAT(pUpper->GetMarkedFaces(), IsEmpty());
    EXPECT_FALSE(BrushAt({}));
}
