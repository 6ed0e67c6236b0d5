/*
 * Draws a picture of four coloured quarters and reads single pixels back to learn where it stands
 * and which way round it is. SetView comes before each drawing that is checked, because it sets
 * the matrices and also clears the last picture. At one unit to a canvas pixel and four picture
 * pixels to a unit, 600 x 300 becomes 150 x 75 units.
 */
#include "kiru/opengl/bigimage.h"
#include "tests/support/glcanvas.h"

#include <gtest/gtest.h>

using Kiru::OpenGL::BigImage;

namespace
{

/// Looks at the model from the front, or from the patient's right, with 4 pixels of the picture to a pixel.
void SetView(const GLCanvas& canvas, bool fromRight)
{
    glMatrixMode(GL_PROJECTION);
    glLoadIdentity();
    glOrtho(-canvas.width() / 2.0, canvas.width() / 2.0, -canvas.height() / 2.0, canvas.height() / 2.0, -1000,
            1000);
    glScalef(1, 1, -1);
    glMatrixMode(GL_MODELVIEW);
    glLoadIdentity();
    glRotatef(-90, 1, 0, 0);
    // This turn reaches a point before the one about x, which then brings z up the screen. At 180
    // degrees the right of the screen is -x, at 90 it is -y.
    glRotatef(fromRight ? 90 : 180, 0, 0, 1);
    glClear(GL_COLOR_BUFFER_BIT);
    glColor3f(1, 1, 1);
}

/// 600 x 300, a grey frame around four fields.
QImage MakePicture()
{
    QImage image(600, 300, QImage::Format_RGB32);
    for (int y = 0; y < image.height(); ++y) {
        for (int x = 0; x < image.width(); ++x) {
            const bool left = x < 300;
            image.setPixelColor(x, y,
                                y < 150 ? (left ? Qt::red : Qt::green) : (left ? Qt::blue : Qt::yellow));
        }
    }
    return image;
}

} // namespace

TEST(BigImage, StandsUprightAndUnmirrored)
{
    GLCanvas canvas(200, 200);
    BigImage image;
    EXPECT_FALSE(image.SetImage(QImage()));
    SetView(canvas, false);
    image.Draw(0, 0, 0, 0, true);
    EXPECT_EQ(canvas.GetPixel(100, 100), QColor(Qt::black)) << "there is no picture yet";

    ASSERT_TRUE(image.SetImage(MakePicture()));
    // The picture covers columns 25 to 175 and rows 63 to 138, so the black points lie two or
    // three pixels outside it.
    struct {
        int x;
        int y;
        QColor colour;
    } const cases[] = {
        {30, 70, Qt::red},    {95, 95, Qt::red},      {105, 95, Qt::green}, {170, 70, Qt::green},
        {30, 130, Qt::blue},  {170, 130, Qt::yellow}, {22, 100, Qt::black}, {178, 100, Qt::black},
        {100, 60, Qt::black}, {100, 140, Qt::black},
    };
    SetView(canvas, false);
    image.Draw(0, 0, 0, 0, false);
    for (const auto& c : cases)
        EXPECT_EQ(canvas.GetPixel(c.x, c.y), c.colour) << c.x << ' ' << c.y;

    // Half a turn in its plane.
    SetView(canvas, false);
    image.Draw(0, 0, 0, 180, true);
    EXPECT_EQ(canvas.GetPixel(60, 80), QColor(Qt::yellow));
    SetView(canvas, false);
    image.Draw(20, 0, 0, 0, 0, 0, true);
    // Row 50 is above the unmoved picture, whose top is at row 63.
    EXPECT_EQ(canvas.GetPixel(95, 50), QColor(Qt::red)) << "20 mm up";
}

TEST(BigImage, FacesTheSide)
{
    GLCanvas canvas(200, 200);
    BigImage image;
    ASSERT_TRUE(image.SetImage(MakePicture()));
    SetView(canvas, true);
    image.DrawHorizontal(0, 0, 0, true);
    EXPECT_EQ(canvas.GetPixel(60, 80), QColor(Qt::red));
    EXPECT_EQ(canvas.GetPixel(140, 120), QColor(Qt::yellow));
    // Half of 75 is cut to 37 above, which leaves 38 below. These corners lie in the plane y = 0,
    // without the quarter turn that faces the drawn picture to the side.
    const std::array<Kiru::Math::Point, 4> corners{{{75, 0, 37}, {-75, 0, 37}, {75, 0, -38}, {-75, 0, -38}}};
    EXPECT_EQ(image.GetCorners(), corners);
}
