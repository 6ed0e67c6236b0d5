/*
 * Catches labels in a painter that remembers the last call, and compares their places, which run
 * from -1 to 1 across the view, with values worked out from the matrices. The label functions take
 * both matrices from the current OpenGL state, so a canvas is made and the matrices are set before
 * they are called.
 */
#include "kiru/opengl/axislabel.h"
#include "kiru/opengl/screentext.h"
#include "tests/support/glcanvas.h"

#include <gtest/gtest.h>

using namespace Kiru::OpenGL;

namespace
{

struct Painter final : ScreenTextDrawer {
    std::vector<double> places;
    std::wstring text;

    void DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& t, uint32_t, int,
                         uint32_t) override
    {
        places = {x1, y1, x2, y2};
        text = t;
    }
    void DrawTextAt(double x, double y, const std::wstring& t, uint32_t) override
    {
        places = {x, y};
        text = t;
    }
};

void ExpectPlaces(const Painter& painter, const std::vector<double>& expected)
{
    // The size also tells which function was called, 2 for a point and 4 for a segment. A wrong
    // size ends the helper before the loop can index past the end.
    ASSERT_EQ(painter.places.size(), expected.size());
    for (size_t i = 0; i < expected.size(); ++i)
        EXPECT_NEAR(painter.places[i], expected[i], 1e-5) << i;
}

} // namespace

TEST(ScreenText, LabelsStandBelowTheirPoint)
{
    GLCanvas canvas;
    glMatrixMode(GL_PROJECTION);
    glLoadIdentity();
    glMatrixMode(GL_MODELVIEW);
    glLoadIdentity();
    Painter painter;
    const double diagonal = 0.8 * std::sqrt(3.0);
    DrawTextLabel({0, 0, 0}, L"0123456789", 0, &painter);
    // Ten characters move the text 0.1 to the left of its point, and the empty text below is not
    // moved.
    ExpectPlaces(painter, {-0.1, -(diagonal + 0.05)});
    EXPECT_EQ(painter.text, L"0123456789");

    // The distance follows the zoom, whichever way the model is turned.
    glScalef(0.5f, 0.5f, 0.5f);
    glRotatef(90, 0, 0, 1);
    DrawTextLabel({1, 0, 0}, L"", 0, &painter);
    // (1, 0, 0) turns to (0, 1, 0) and is scaled to 0.5. The diagonal is halved too, but the gap
    // of 0.05 does not scale.
    ExpectPlaces(painter, {0, 0.5 - (0.5 * diagonal + 0.05)});
}

TEST(ScreenText, SegmentsGoThroughBothMatrices)
{
    GLCanvas canvas;
    glMatrixMode(GL_PROJECTION);
    glLoadIdentity();
    glOrtho(-10, 10, -20, 20, -50, 50);
    glMatrixMode(GL_MODELVIEW);
    glLoadIdentity();
    glTranslatef(1, 0, 0);
    Painter painter;
    DrawSegmentLabel({0, 0, 5}, {4, 10, 0}, L"4.2 mm", 0, &painter, 10, 0);
    // After the shift x is 1 and 5, which over 10 gives 0.1 and 0.5; y = 10 over 20 gives 0.5.
    ExpectPlaces(painter, {0.1, 0, 0.5, 0.5});
    DrawSegmentLabel({0, 0, 0}, {0, 0, 0}, L"", 0, nullptr, 10, 0);
    DrawTextLabel({0, 0, 0}, L"", 0, nullptr);
}

TEST(AxisLabel, NamesAndColours)
{
    using namespace Kiru::Components;
    EXPECT_EQ(GetAxialAxis().wsDisplayText, L"Axial (Z)");
    EXPECT_EQ(GetSagittalAxis().wsDisplayText, L"Sagittal (Y)");
    EXPECT_EQ(GetCoronalAxis().wsDisplayText, L"Coronal (X)");
    EXPECT_EQ(GetAxialAxis().colour.GetRGB(), 0x00FFFFu);
}
