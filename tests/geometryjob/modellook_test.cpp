#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/toolparameters.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/support/fixtures/teeth.h"

#include <algorithm>

namespace Kiru::Geometry
{
namespace
{

struct ModelLookTest : JobTest {
    ModelLookTest() { *Tabs::GetCutPlanesParameters() = {}; }
    template <typename Job, typename... Arguments>
    void Run(Arguments... arguments)
    {
        Job job(&document, arguments...);
        job.Run(&progress, L"");
        EXPECT_TRUE(job.IsSucceeded());
    }
};

TEST_F(ModelLookTest, TeethThatHangByAThinSkinAreTold)
{
    // Where the front teeth were, little gum is left.
    constexpr float Ridge = -14, HalfGap = 12, Front = 0;
    Fixtures::Surface scan = Fixtures::GeneratedTeeth().lower.surface;
    for (Math::Point& p : scan.points) {
        if (std::abs(p.x) < HalfGap && p.y < Front)
            p.z = std::min(p.z, Ridge);
    }
    PickFormPoints(*AddObject(scan, Lower));
    Run<GeometryJobForm>();
    const auto describe = [&] { return DescribePrintFaults(*document.GetGeometryObjectOfType(Lower)); };
    const auto cut = [&](float z) {
        Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
        planes.nGreenPosition = static_cast<int>((z + 10) * Tabs::CutPlanesParameters::StepsPerMillimetre);
        Run<GeometryJobPlaneCut>(false, false, true);
    };
    EXPECT_TRUE(describe().isEmpty()) << qPrintable(describe().join('\n'));
    cut(Ridge - 5);
    EXPECT_TRUE(describe().isEmpty()) << qPrintable(describe().join('\n'));
    cut(Ridge - 1.5f);
    EXPECT_TRUE(describe().join('\n').contains("break off")) << qPrintable(describe().join('\n'));
}

} // namespace
} // namespace Kiru::Geometry
