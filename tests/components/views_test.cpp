#include "kiru/components/oneviewwidget.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/components/shownstudy.h"

using namespace Kiru;
using namespace Kiru::Components;

namespace
{

constexpr Geometry::Colour Red(1, 0.05f, 0.05f, 1);
constexpr Geometry::Colour Green(0.05f, 1, 0.05f, 1);
constexpr Geometry::Colour Blue(0.05f, 0.05f, 1, 1);

class ViewsTest : public ShownStudy<OneViewWidget>
{
protected:
    /// A red upper and a blue lower jaw, and a green ball, of neither jaw, in front of the patient's right.
    void ShowJaws(int width = 300, int height = 200)
    {
        ApplicationSettings::GetInstance()->ShowRuler = false;
        ApplicationSettings::GetInstance()->ShowCoordinate = false;
        Add(0, Fixtures::JawScan(20000, true), Red);
        Add(0x10000, Fixtures::JawScan(20000, false), Blue);
        Add(0xFF00, Fixtures::Sphere({36, -45, 0}, 5, 500), Green);
        Show(width, height);
    }
};

int Sign(double f)
{
    return f > 0.15 ? 1 : f < -0.15 ? -1 : 0;
}

} // namespace

TEST_F(ViewsTest, EachDirectionShowsWhatItsNameSays)
{
    ShowJaws();
    const struct {
        uint32_t nPreset;
        bool bUpper;
        bool bLower;
        /// Where the ball is.
        int nRight;
        int nUp;
    } cases[] = {
        {FrontView, true, true, -1, 0},
        {BackView, true, true, 1, 0},
        {LeftView, true, true, -1, 0},
        {RightView, true, true, 1, 0},
        {BelowView, false, true, -1, -1},
        {6, false, true, -1, -1},
        {BelowViewForTexts, false, true, 1, 1},
        {AboveView, true, false, -1, 1},
        {9, true, false, -1, 1},
        {12, true, false, -1, 1},
        {AboveViewForTexts, true, false, -1, 1},
    };
    for (const auto& expected : cases) {
        SCOPED_TRACE(expected.nPreset);
        pLayout->SetViewDirection(expected.nPreset, false);
        const QImage picture = Look();
        const Blob upper = FindColour(picture, Qt::red);
        const Blob lower = FindColour(picture, Qt::blue);
        const Blob ball = FindColour(picture, Qt::green);
        EXPECT_EQ(upper.nPixels > 1000, expected.bUpper);
        EXPECT_EQ(lower.nPixels > 1000, expected.bLower);
        if (expected.bUpper && expected.bLower) {
            EXPECT_GT(upper.middle.y(), lower.middle.y() + 0.1);
        }
        EXPECT_EQ(Sign(ball.middle.x()), expected.nRight);
        EXPECT_EQ(Sign(ball.middle.y()), expected.nUp);
    }
}
