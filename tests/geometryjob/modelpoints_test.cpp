#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/teeth.h"

namespace Kiru::Geometry
{
namespace
{

TEST(ModelPoints, TheRedPlaneSparesTheLastToothWhereTheOtherSideIsShorter)
{
    // The upper scan ends within the last tooth on the left.
    Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    decltype(teeth.upper.surface.faces) faces;
    float yLast = 0;
    for (size_t f = 0; f < teeth.upper.labels.size(); ++f) {
        const Math::Point& p = teeth.upper.surface.points[teeth.upper.surface.faces[f][0]];
        if (p.x > 0 || p.y < 13)
            faces.push_back(teeth.upper.surface.faces[f]);
        if (teeth.upper.labels[f] > 0)
            yLast = std::max(yLast, p.y);
    }
    teeth.upper.surface.faces = std::move(faces);
    teeth.upper.labels.resize(teeth.upper.surface.faces.size());
    Geometry document(nullptr);
    AddTeethObjects(document, teeth, Fixtures::TeethForm::WholeJaws);

    Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
    planes = {};
    CalculateIntraoralPoints(document);
    ASSERT_TRUE(planes.ptBack);
    const float yRed = planes.ptBack->y + RedPlaneBehindPoint;
    EXPECT_GT(yRed, yLast);
    EXPECT_LT(yRed, yLast + 5);

    planes.nRedPosition = static_cast<int>((yRed - 15) * 300);
    GeometryObject& upper = *document.GetGeometryObjectOfType(0);
    UpdateCutPlanes(upper);
    EXPECT_TRUE(FindTeethAtBack(upper).empty());
    planes.nRedPosition -= 5 * 300;
    UpdateCutPlanes(upper);
    ASSERT_EQ(FindTeethAtBack(upper).size(), 1u);
    EXPECT_TRUE(FindTeethAtBack(upper)[0].bRight);
    planes = {};
}

} // namespace
} // namespace Kiru::Geometry
