/*
 * Shows a red upper and a blue lower jaw in the various layouts and reads from the rendered
 * pictures which jaw each view shows. On this rest the tests of visibility, focus, undo, camera
 * poses and screenshots. Show puts the same document into a layout, and actions without a view of
 * their own go to the view that had the focus last.
 */
#include "kiru/components/aligners/alignerwidget.h"
#include "kiru/components/layouts/alignerdoubleviewwidget.h"
#include "kiru/components/layouts/doubleviewwidget.h"
#include "kiru/components/layouts/fourviewwidget.h"
#include "kiru/components/layouts/occlusionviewwidget.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/components/layouts/revdoubleviewwidget.h"
#include "kiru/components/layouts/revrotdoubleviewwidget.h"
#include "tests/components/shownstudy.h"

#include <QSignalSpy>

using namespace Kiru;
using namespace Kiru::Components;

namespace
{

class LayoutsTest : public ShownStudy
{
protected:
    LayoutsTest()
    {
        // The colours tell the jaws apart in a picture: object 0 is the upper one in red, 0x10000
        // the lower one in blue.
        Add(0, Fixtures::JawModel(8000, true), {1, 0.05f, 0.05f, 1});
        Add(0x10000, Fixtures::JawModel(8000, false), {0.05f, 0.05f, 1, 1});
    }

    /// The jaws that can be seen in each view, as in "ul u".
    std::string GetShownJaws()
    {
        std::string shown;
        for (size_t i = 0; i < pLayout->GetViews().size(); ++i) {
            const QImage picture = Look(static_cast<int>(i));
            shown += shown.empty() ? "" : " ";
            // A jaw counts from 501 pixels on, so a few stray ones of its colour don't.
            shown += FindColour(picture, Qt::red).nPixels > 500 ? "u" : "";
            shown += FindColour(picture, Qt::blue).nPixels > 500 ? "l" : "";
        }
        return shown;
    }
    template <typename Layout>
    std::string ShowIn()
    {
        Show<Layout>(600, 400);
        return GetShownJaws();
    }
};

} // namespace

TEST_F(LayoutsTest, EveryViewHasSomethingToShow)
{
    EXPECT_EQ(ShowIn<OneViewWidget>(), "ul");
    EXPECT_EQ(ShowIn<DoubleViewWidget>(), "u l");
    EXPECT_EQ(ShowIn<RevDoubleViewWidget>(), "u l");
    EXPECT_EQ(ShowIn<RevRotDoubleViewWidget>(), "u l");
    EXPECT_EQ(ShowIn<AlignerDoubleViewWidget>(), "u l");
    EXPECT_EQ(ShowIn<OcclusionViewWidget>(), "ul ul u");
    EXPECT_EQ(ShowIn<FourViewWidget>(), "ul u ul l");
}

TEST_F(LayoutsTest, ALowerJawAloneIsSeenFromItsBite)
{
    // Takes the upper jaw away, which is the one the third view otherwise shows.
    document.RemoveGeometryObjectOfType(0, nullptr, false);
    Show<OcclusionViewWidget>(600, 400);
    pLayout->ResetView(nullptr);
    // The z axis must point nearly the opposite way: -0.9 allows about 26 degrees of tilt.
    EXPECT_LT((Math::Vector(0, 0, 1) * View(2).GetCamera().rotation).z, -0.9f);
}

TEST_F(LayoutsTest, TheToolbarActsOnTheViewThatWasUsedLast)
{
    Show<OcclusionViewWidget>(600, 400);
    EXPECT_EQ(pLayout->m_pFocusedGLWidget, &View(0));
    // The keyboard focus moves only in an active window, so this comes before setFocus, and the
    // wait lets the events arrive.
    pLayout->activateWindow();
    View(1).setFocus();
    QTest::qWait(50);
    ASSERT_EQ(pLayout->m_pFocusedGLWidget, &View(1));
    QSignalSpy spy(pLayout.get(), &BaseViewWidget::UpdateComponentsSignal);
    auto pSet = std::make_unique<History::HistorySet>();
    // Only the focused second view loses its upper jaw. The set collects what undoes the change,
    // so Execute brings the jaw back, and each of the two steps signals once.
    pLayout->SetJawsVisible(false, true, pSet.get());
    EXPECT_EQ(GetShownJaws(), "ul l u");
    EXPECT_EQ(spy.size(), 1);
    pSet->Execute();
    EXPECT_EQ(GetShownJaws(), "ul ul u");
    EXPECT_EQ(spy.size(), 2);

    pLayout->SetViewDirection(LowerTeethView, false);
    EXPECT_EQ(GetShownJaws(), "ul l u");
    // Unlike the calls before, this brings back the views' own choice of jaws.
    pLayout->ResetView(nullptr);
    EXPECT_EQ(GetShownJaws(), "ul ul u");
}

TEST_F(LayoutsTest, AViewOfOneJawShowsTheOtherWhenAsked)
{
    Show<DoubleViewWidget>(600, 400);
    pLayout->SetViewDirection(FrontView, false);
    EXPECT_EQ(GetShownJaws(), "u l");
    // The first view can change to the lower jaw, but when asked for both it returns to its own,
    // the upper one.
    pLayout->SetJawsVisible(false, true, nullptr);
    EXPECT_EQ(GetShownJaws(), "l l");
    pLayout->SetJawsVisible(true, true, nullptr);
    EXPECT_EQ(GetShownJaws(), "u l");
}

TEST_F(LayoutsTest, AClickBesideTheStepsGivesTheirTablesAllTheRoom)
{
    Show<AlignerDoubleViewWidget>(600, 400);
    auto* pTables = pLayout->findChild<AlignerWidget*>();
    const int nHeight = pTables->height();
    // The new height need not be there at once, so this lets events run until it is or the wait
    // times out.
    const auto reaches = [pTables](int n) {
        return QTest::qWaitFor([pTables, n] { return pTables->height() == n; });
    };
    emit pTables->tableWidgetClicked();
    EXPECT_TRUE(reaches(pLayout->height()));
    emit pTables->tableWidgetClicked();
    EXPECT_TRUE(reaches(nHeight));
    EXPECT_EQ(GetShownJaws(), "u l");

    // So does the next visit.
    emit pTables->tableWidgetClicked();
    EXPECT_TRUE(reaches(pLayout->height()));
    pLayout->ResetView(nullptr);
    EXPECT_TRUE(reaches(nHeight));
}

TEST_F(LayoutsTest, CamerasArePosedAsTheSettingsKeepThem)
{
    Show<OneViewWidget>(600, 400);
    Math::Matrix rotation;
    Math::Point pan;
    float zoom = 0;
    // Tooth 46 of a lower jaw that is looked at from above.
    const float angles[3] = {180, 0, -111};
    auto pSet = std::make_unique<History::HistorySet>();
    // The pose is given in angles but read back as a matrix, so the checks below follow where
    // single axes end up.
    pLayout->SetCameraPose({9, 15, 0}, angles, 1.5f, pSet.get());
    pLayout->GetCamera(rotation, pan, zoom);
    EXPECT_FLOAT_EQ(zoom, 1.5f);
    EXPECT_EQ(pan, Math::Point(9, 15, 0));
    // The tooth stands at the lower edge of the screen, its outer side down.
    const Math::Point outwards = Math::Point(1, 0, 0) * rotation;
    // The sine of 111 degrees is 0.934, so y comes to about -0.93.
    EXPECT_LT(outwards.y, -0.9f);
    EXPECT_LT((Math::Point(0, 0, 1) * rotation).z, -0.99f);

    EXPECT_EQ(GetShownJaws(), "l") << "the upper jaw would cover the tooth";

    // The requests of the case turn about z first: 90, 180, 0 is the front view.
    const float front[3] = {90, 180, 0};
    document.SetViewCameras({}, front, 0.7f, nullptr);
    pLayout->GetCamera(rotation, pan, zoom);
    // The half turn about z makes (-1, -2, 3) of the point, and the quarter turn about x then puts
    // z on y: (-1, 3, 2).
    EXPECT_TRUE((Math::Point(1, 2, 3) * rotation).IsNear({-1, 3, 2}, 1e-4));
    EXPECT_EQ(GetShownJaws(), "ul");
}

TEST_F(LayoutsTest, AScreenShotCanBeLargerThanTheScreen)
{
    Show<DoubleViewWidget>(300, 400);
    const QImage small = pLayout->ScreenShot({300, 400});
    // Five times the size in both directions, thus 25 times the pixels, with the middle of each
    // jaw at the same relative place.
    const QImage large = pLayout->ScreenShot({1500, 2000});
    ASSERT_EQ(large.size(), QSize(1500, 2000));
    for (const QColor& colour : {QColor(Qt::red), QColor(Qt::blue)}) {
        const Blob expected = FindColour(small, colour);
        const Blob found = FindColour(large, colour);
        EXPECT_NEAR(found.nPixels / 25.0, expected.nPixels, 0.05 * expected.nPixels);
        EXPECT_LT((found.middle - expected.middle).manhattanLength(), 0.02);
    }
}
