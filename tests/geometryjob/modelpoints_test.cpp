/*
 * Puts generated jaws, cut down or reshaped, and plain boxes into a fresh document and checks
 * where the cut planes and model points come to lie. A test first drops faces or moves points of
 * the surface, then has CalculateIntraoralPoints or CalculatePlaneCutPoints work on the document,
 * and reads the outcome from the cut plane parameters or from the points kept in the object. These
 * parameters are shared by all tests and outlive the document, so the tests that use them set them
 * back to their defaults. Whether a scan is open is tested by itself, without planes.
 */
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

namespace Kiru::Geometry
{
namespace
{

// Goes by the first corner of each face with a label above 0. The search starts at 0, so a jaw
// without labels, or with teeth only at negative y, gives 0. Labels and faces belong together by
// index, so there must not be more labels than faces.
float GetEndOfTeeth(const Fixtures::LabelledJaw& jaw)
{
    float yLast = 0;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] > 0)
            yLast = std::max(yLast, jaw.surface.points[jaw.surface.faces[f][0]].y);
    }
    return yLast;
}

/// Anew, as "Auto" does.
Tabs::CutPlanesParameters& PlacePlanes(Geometry& document)
{
    // What is returned refers to the shared parameters, not to a copy: a test that changes the
    // positions through it changes what UpdateCutPlanes works with. They are emptied first so that
    // a ptBack found by an earlier test can't pass for a new one.
    Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
    planes = {};
    CalculateIntraoralPoints(document);
    return planes;
}

// Only the side with x above 0 keeps its full length, the other one stops at y 13. The plane must
// still go by the longer side.
TEST(ModelPoints, TheRedPlaneSparesTheLastToothWhereTheOtherSideIsShorter)
{
    // The upper scan ends within the last tooth on the left.
    Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    decltype(teeth.upper.surface.faces) faces;
    // Measured on the full jaw, before faces are dropped and the labels are cut to the same
    // number.
    const float yLast = GetEndOfTeeth(teeth.upper);
    for (const auto& face : teeth.upper.surface.faces) {
        const Math::Point& p = teeth.upper.surface.points[face[0]];
        if (p.x > 0 || p.y < 13)
            faces.push_back(face);
    }
    teeth.upper.surface.faces = std::move(faces);
    teeth.upper.labels.resize(teeth.upper.surface.faces.size());
    Geometry document(nullptr);
    AddTeethObjects(document, teeth, Fixtures::TeethForm::WholeJaws);

    Tabs::CutPlanesParameters& planes = PlacePlanes(document);
    ASSERT_TRUE(planes.ptBack);
    // The plane doesn't go through ptBack but keeps a fixed distance from it, so this is where it
    // will really cut.
    const float yRed = planes.ptBack->y + RedPlaneBehindPoint;
    EXPECT_GT(yRed, yLast);
    EXPECT_LT(yRed, yLast + 5);

    // The position counts 300 steps for a millimetre and is 0 at y 15, so a plane at y 20 has the
    // position 1500.
    planes.nRedPosition = static_cast<int>((yRed - 15) * 300);
    GeometryObject& upper = *document.GetGeometryObjectOfType(0);
    UpdateCutPlanes(upper);
    EXPECT_EQ(FindTeethBeyondRedPlane(upper), (std::array{false, false}));
    // Five millimetres forward. The plane was less than 5 behind the last tooth, so now it surely
    // stands in front of its end, and one of the two sides must be reported.
    planes.nRedPosition -= 5 * 300;
    UpdateCutPlanes(upper);
    EXPECT_EQ(FindTeethBeyondRedPlane(upper), (std::array{false, true}));
    planes = {};
}

// The upper jaw is emptied and the lower one shortened where x is negative, so that the plane can
// only be right if it follows the rebuilt molar.
TEST(ModelPoints, TheRedPlaneSparesTheRearCuspOfAMolarThatNoGroovePartsFromTheGum)
{
    constexpr float Longer = 5.5f, Below = 0.5f, OtherSide = 4, Corner = 2;
    Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    teeth.upper = {};
    const float yLast = GetEndOfTeeth(teeth.lower), yCusp = yLast + Longer;
    Fixtures::Surface& jaw = teeth.lower.surface;
    const Fixtures::Surface molar = GetLabelledFaces(teeth.lower, 47);
    const auto [left, right] = std::ranges::minmax(molar.points, {}, &Math::Point::x);
    // From its back on, the molar is flat up to an edge, from where the gum falls off evenly.
    for (Math::Point& p : jaw.points) {
        // How far a point is beyond the flat part, which ends 2 mm within the molar on either
        // side. For a molar from x 20 to 30 it is 0 between 22 and 28, and 3 at x 31.
        const float fBeside = std::max({0.0f, left.x + Corner - p.x, p.x - right.x + Corner});
        // Points are only ever raised. Within the flat part they come up to -0.5; a point 3 beside
        // it and 4 behind the cusp comes up to -0.5 - 5 = -5.5, unless it was higher already.
        if (p.x > 0 && p.y > yLast - OtherSide)
            p.z = std::max(p.z, -Below - std::hypot(fBeside, std::max(0.0f, p.y - yCusp)));
    }
    std::erase_if(jaw.faces, [&](const auto& face) {
        return jaw.points[face[0]].x < 0 && jaw.points[face[0]].y > yLast - OtherSide;
    });
    teeth.lower.labels.resize(jaw.faces.size());
    Geometry document(nullptr);
    AddTeethObjects(document, teeth, Fixtures::TeethForm::WholeJaws);
    Tabs::CutPlanesParameters& planes = PlacePlanes(document);
    ASSERT_TRUE(planes.ptBack);
    EXPECT_GT(planes.ptBack->y + RedPlaneBehindPoint, yCusp + 1);
    planes = {};
}

// The first two points mark the rear end, the third one the front. They must be found both where
// the quadrant was scanned and where it lies across the midline.
TEST(ModelPoints, AQuadrantEndsBehindItsLastToothOnBothSidesAndBeginsInFrontOfIt)
{
    constexpr float Inner = 14, Middle = 22;
    Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    const float yLast = GetEndOfTeeth(teeth.upper);
    Fixtures::Surface& quadrant = teeth.upper.surface;
    // Faces go by their first corner alone, so the new edge is ragged.
    std::erase_if(quadrant.faces, [&](const auto& face) { return quadrant.points[face[0]].x < Inner; });
    // As often, the last molar stands out farthest.
    for (Math::Point& p : quadrant.points)
        p.z -= p.y / 6;
    // Beside a whole jaw no centring brings it to the midline.
    for (const float fCentred : {0.0f, Middle}) {
        // The surface is changed for good, which works because the first round subtracts 0. The
        // second one brings the edge from x 14 to -8.
        for (Math::Point& p : quadrant.points)
            p.x -= fCentred;
        SCOPED_TRACE(fCentred);
        Geometry document(nullptr);
        const GeometryObject& jaw = *AddSurface(document, quadrant, 0);
        CalculateIntraoralPoints(document);
        *Tabs::GetCutPlanesParameters() = {};
        // The rear points may lie up to 5 mm in front of the last tooth's end, and the third one
        // must lie farther forward than that.
        ASSERT_EQ(jaw.parameters.objectPoints.size(), 3u);
        for (int i = 0; i < 2; ++i)
            EXPECT_GT(jaw.parameters.objectPoints[i].ptPosition.y, yLast - 5) << i;
        EXPECT_LT(jaw.parameters.objectPoints[2].ptPosition.y, yLast - 5)
            << "the way to the back begins here";
    }
}

// What is left of the lower jaw are the teeth from x 14 outwards and up to y 0, against a whole
// upper jaw that reaches much farther back.
TEST(ModelPoints, AFewTeethGetNoBaseFarBehindThem)
{
    constexpr float Inner = 14, Rear = 0, MostBehind = 5;
    Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    Fixtures::Surface& few = teeth.lower.surface;
    std::erase_if(few.faces, [&](const auto& face) {
        return few.points[face[0]].x < Inner || few.points[face[0]].y > Rear;
    });
    Geometry document(nullptr);
    AddSurface(document, teeth.upper.surface, 0);
    const GeometryObject* pFew = AddSurface(document, few, 0x10000);
    CalculateIntraoralPoints(document);
    *Tabs::GetCutPlanesParameters() = {};
    GeometryJobForm(&document).Run(nullptr, L"");
    const GeometryObject* pForm = document.GetGeometryObjectOfType(0x10000);
    // The job has to put a new object in the place of the scan, or else the box below would merely
    // be that of the scan itself.
    ASSERT_NE(pForm, pFew);
    EXPECT_LT(pForm->CalculateWorldBoundBox().ptMax.y, Rear + MostBehind);
}

// A missing side must be told from a hole, and the answer may not depend on the distance from x 0.
TEST(ModelPoints, OpenIsWhatLacksASideWhereverThatLies)
{
    const auto isOpen = [](const Fixtures::Surface& surface) {
        Geometry document(nullptr);
        return IsOpenScan(*AddSurface(document, surface, 0x10000));
    };
    const auto move = [](Fixtures::Surface surface, float x) {
        for (Math::Point& p : surface.points)
            p.x += x;
        return surface;
    };
    // Closed all round and 50 mm wide, so it gives the measure by which the hole further down is
    // small.
    const Fixtures::Surface box = Fixtures::Box({-25, 0, 0}, {25, 40, 15});
    EXPECT_TRUE(isOpen(move(Fixtures::OpenCone(), 20))) << "a scan beside the midline";
    EXPECT_TRUE(isOpen(Join(move(Fixtures::OpenCone(), 20), move(Fixtures::Sphere({}, 5, 400), -20))))
        << "half a jaw, beside a half whose rim was filled as a hole";
    EXPECT_FALSE(isOpen(box));
    Fixtures::Surface pierced = Join(box, Fixtures::Sphere({30, 0, 0}, 8, 8000));
    pierced.faces.resize(pierced.faces.size() - 100);
    EXPECT_FALSE(isOpen(pierced)) << "with a small hole beside the midline";
}

// The upper jaw ends at y 5 and the lower one has its crowns flattened, so neither gives a tooth
// to go by at the back.
TEST(ModelPoints, TheRedPlaneSparesARidgeWithoutTeethWhereTheOtherJawIsShorter)
{
    constexpr float EndOfUpper = 5, Gum = 8;
    Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    std::erase_if(teeth.upper.surface.faces,
                  [&](const auto& face) { return teeth.upper.surface.points[face[0]].y > EndOfUpper; });
    teeth.upper.labels.resize(teeth.upper.surface.faces.size());
    const float yLast = GetEndOfTeeth(teeth.lower);
    // Cuts off all that rises above -8: a point at -3 goes down to -8, one at -12 stays. The y of
    // the points stays too, so yLast still holds.
    for (Math::Point& p : teeth.lower.surface.points)
        p.z = std::min(p.z, -Gum);
    Geometry document(nullptr);
    AddTeethObjects(document, teeth, Fixtures::TeethForm::WholeJaws);
    Tabs::CutPlanesParameters& planes = PlacePlanes(document);
    ASSERT_TRUE(planes.ptBack);
    EXPECT_GT(planes.ptBack->y + RedPlaneBehindPoint, yLast - 1);
    planes = {};
}

// The first lower box ends at x -10 and so misses the middle at x 0; the second ends at y 20 and
// misses the middle at y 25. Both planes must be found all the same.
TEST(ModelPoints, APartOfAJawBesideTheMiddleOfBothHasABasePlaneOfItsOwn)
{
    // Beside it, and before it.
    for (const Math::Point& farthest : {Math::Point(-10, 50, -2), Math::Point(30, 20, -2)}) {
        Geometry document(nullptr);
        AddObject(document, 0, Fixtures::Box({-30, 0, 2}, {30, 50, 20}));
        AddObject(document, 0x10000, Fixtures::Box({-30, 0, -20}, farthest));
        Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
        planes = {};
        CalculatePlaneCutPoints(document);
        EXPECT_TRUE(planes.ptUpper);
        EXPECT_TRUE(planes.ptLower);
        planes = {};
    }
}

// A closed groove has to be cut away whole, so the plane must pass below its floor. Where the
// groove runs out at the back nothing would be left as a hole, and the plane may stay above the
// floor.
TEST(ModelPoints, TheBasePlaneLeavesNoHoleInAGrooveBesideTheRim)
{
    constexpr float Middle = 30, Groove = 8, Rim = 32, Roof = 20, Beyond = 60;
    struct Shape {
        float fWidth;
        /// What is open to the side may go.
        bool bOpenBehind;
        /// Teeth may lean over it, so that only its ends are seen from above.
        bool bCovered;
    };
    for (const auto& [fWidth, bOpenBehind, bCovered] :
         {Shape{2, false, false}, {0.1f, false, false}, {2, false, true}, {2, true, false}}) {
        Geometry document(nullptr);
        const GeometryJobPlaneCut job(&document, true, true, true);
        GeometryObjectRef pModel = MakeObject(Fixtures::Box({-30, 0, 0}, {30, 50, Rim}));
        const auto cutOut = [&](const Math::Point& from, const Math::Point& to) {
            pModel = job.Subtract(*pModel, *MakeObject(Fixtures::Box(from, to)));
        };
        // Leaves a rim 5 mm wide and 2 mm high around the block. The grooves are then sunk into
        // this rim on both sides.
        cutOut({-25, 5, Middle}, {25, 45, Beyond});
        for (const float x : {-29.3f, 27.3f}) {
            // A short shaft at the front is always open upwards. The long cut after it ends at z
            // 20 if it is covered, and then the shaft is all that shows from above.
            cutOut({x, 2, Groove}, {x + fWidth, 3, Beyond});
            cutOut({x, 2, Groove}, {x + fWidth, bOpenBehind ? Beyond : 48, bCovered ? Roof : Beyond});
        }
        // Its edges are no teeth of the scan.
        SetOrigin(*AddObject(document, 0x10000, GetSurface(*pModel)), BaseWork(),
                  MakeObject(Fixtures::Box({-27, 3, 0}, {27, 47, Middle})));
        Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
        planes = {};
        CalculatePlaneCutPoints(document);
        ASSERT_TRUE(planes.ptLower);
        // Turns the point back into the height of the plane. With the floor at 8, a closed groove
        // puts it at 6.5, whether it is 2 mm wide or 0.1.
        const float fPlane = planes.ptLower->z - BasePlaneBehindPoint;
        if (bOpenBehind)
            EXPECT_GT(fPlane, Groove);
        else
            EXPECT_NEAR(fPlane, Groove - 1.5f, 0.01f) << fWidth;
        planes = {};
    }
}

} // namespace
} // namespace Kiru::Geometry
