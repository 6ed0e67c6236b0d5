/*
 * Checks that scans loaded as the wrong jaw are told by their shape, first with generated teeth
 * that get palates, bends and turns, then with sample scans. A test wraps each surface in a
 * geometry object, sets its type to the upper or the lower jaw and passes raw pointers to
 * DescribeStance or DescribeExchange. What is said depends on the type that was set last, so one
 * object can be asked about under both types. The references own the objects and have to outlive
 * the arrays of raw pointers.
 */
#include "kiru/geometryjob/jawexchange.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/wrongscans.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/geometryjob/wrongjaws.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"

#include <gmock/gmock.h>

#include <map>

namespace Kiru::Geometry
{
namespace
{

TEST(JawExchange, APalateBetweenLowerTeethTellsThatJawsAreExchanged)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    // Squeezes a sphere to a tenth of its height and shears it along y, which gives a thin,
    // sloping cover that is joined to the jaw. With z = 9 and a slope of 0.3, a point at y = 10 is
    // lifted by 9 + 3 = 12, plus a tenth of its old height.
    const auto cover = [](const Surface& jaw, float z, float fSlope) {
        constexpr float Thickness = 0.1f;
        Surface middle = Fixtures::Sphere({0, 3, 0}, 17, 6000);
        for (Math::Point& p : middle.points)
            p.z = z + p.z * Thickness + p.y * fSlope;
        return Join(jaw, middle);
    };
    constexpr float Slope = 0.3f;
    const Surface upper = cover(teeth.upper.surface, 9, Slope),
                  lower = cover(teeth.lower.surface, -9, -Slope);
    // The first surface is always loaded as the upper jaw and the second one as the lower. Both
    // texts are searched, because the exchange may be told as a fault or merely as a doubt.
    const auto isExchanged = [](const Surface& first, const Surface& second) {
        const GeometryObjectRef scans[] = {MakeObject(first), MakeObject(second)};
        scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
        scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        const StanceWords words = DescribeStance(jaws);
        return (words.wrong + words.doubt).find(L"exchanged") != std::wstring::npos;
    };
    EXPECT_TRUE(isExchanged(teeth.upper.surface, lower));
    // As they come from a scanner, each would have to be turned over.
    EXPECT_TRUE(isExchanged(teeth.lower.surface, upper));
    // The scan of the upper one may lack its palate, and that of the lower one may hold the tongue.
    EXPECT_FALSE(isExchanged(upper, lower));
    // With a cover only in the scan loaded as the upper jaw, or with none at all, nothing hints at
    // an exchange.
    EXPECT_FALSE(isExchanged(upper, teeth.lower.surface));
    EXPECT_FALSE(isExchanged(teeth.upper.surface, teeth.lower.surface));
    // A gap in the palate was closed by a few large triangles.
    const Surface plate{{{-17, -14, 5}, {17, -14, 5}, {0, 34, 19}}, {{0, 1, 2}}};
    // The single triangle rises by 14 over a length of 48, about as steeply as the cover's 0.3. It
    // has to count as a palate, or the covered lower jaw would make the pair look exchanged.
    EXPECT_FALSE(isExchanged(Join(teeth.upper.surface, plate), lower));
    // Plaster in the place of the tongue is no palate, and neither is the floor of a model.
    EXPECT_FALSE(isExchanged(teeth.upper.surface, cover(teeth.lower.surface, -12, 0)));
    // A level cover in the upper jaw doesn't count as its palate, so the sloping one in the lower
    // jaw still decides.
    EXPECT_TRUE(isExchanged(cover(teeth.upper.surface, 12, 0), lower));
    // This one has the right slope but lies at 32 instead of 9, too far from the teeth to be a
    // palate.
    EXPECT_TRUE(isExchanged(cover(teeth.upper.surface, 32, Slope), lower));
}

TEST(JawExchange, AScanThatIsLoadedAsTheOtherJawIsToldByItsShapeHoweverItStands)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    // By nature, both rows of teeth rise to the back and to the front.
    Surface hollow = teeth.lower.surface, round = teeth.upper.surface,
            palate = Fixtures::Sphere({0, 3, 0}, 17, 6000);
    // Both rows get the same bend, which is lowest at y = 2: at y = 22 and at y = -18 it adds
    // 0.005 * 400 = 2.
    for (Surface* pJaw : {&hollow, &round}) {
        for (Math::Point& p : pJaw->points)
            p.z += 0.005f * (p.y - 2) * (p.y - 2);
    }
    for (Math::Point& p : palate.points)
        p.z = 9 + p.z * 0.1f + p.y * 0.3f;
    const Surface domed = Join(round, palate);
    // Without its last molars, an upper row may be as hollow.
    constexpr float BeforeLastMolars = 12;
    const Surface brief = CutOut(hollow, -100, -100, BeforeLastMolars);
    // The scan is held by reference, so the surfaces must outlive the table. Their addresses also
    // tell the cases apart below.
    const struct {
        const char* title;
        const Surface& scan;
        bool bAsUpper;
        bool bUpsideDown;
        const char* told;
    } cases[] = {
        {"a lower jaw", hollow, false, false, ""},
        {"one loaded as the upper jaw", hollow, true, true, "If it is the scan of the lower one, load it as"},
        {"and turned over since", hollow, true, false, "load it as the lower jaw"},
        {"a short row, which may be an upper one", brief, true, false, ""},
        {"an upper jaw", domed, true, false, ""},
        {"turned over by its scanner", domed, true, true, "The upper jaw is upside down: turn it by 180"},
        {"loaded as the lower jaw", domed, false, true, "If it is the scan of the upper one, load it as"},
        {"and turned over since", domed, false, false, "load it as the upper jaw"},
    };
    for (const auto& [title, scan, bAsUpper, bUpsideDown, told] : cases) {
        SCOPED_TRACE(title);
        const bool bLooksDown = &scan == &domed;
        // As generated, only the domed jaw has teeth that look down. They should look down if the
        // scan is loaded as an upper jaw that isn't upside down, or as a lower one that is. The
        // hollow jaw as an upside down upper one gives false != (true != true), so it stays as it
        // is; as an upright upper one it gives true and is turned over.
        const bool bTurned = bLooksDown != (bAsUpper != bUpsideDown);
        const GeometryObjectRef pScan = MakeObject(bTurned ? Turn(scan, MakeTurn({180, 0, 0})) : scan);
        pScan->SetType(bAsUpper ? GeometryObjectTypes::UpperJawModel
                                : GeometryObjectTypes::GetLowerJawModelType());
        const GeometryObject* const jaws[] = {pScan.get()};
        const StanceWords words = DescribeStance(jaws);
        const std::string text = QString::fromStdWString(words.wrong + words.doubt).toStdString();
        EXPECT_THAT(text, testing::HasSubstr(told));
        // HasSubstr accepts any text if nothing is expected, so silence needs a check of its own.
        EXPECT_EQ(text.empty(), std::string(told).empty()) << text;
        // Only a jaw that stands upside down for its type is wrong. If it was turned over already,
        // the exchange is told as a doubt.
        EXPECT_EQ(words.wrong.empty(), !bUpsideDown);
    }

    // Whoever turns it first does so for nothing.
    const GeometryObjectRef pOnSide = MakeObject(Turn(domed, MakeTurn({90, 0, 0})));
    pOnSide->SetType(GeometryObjectTypes::GetLowerJawModelType());
    const GeometryObject* const jaws[] = {pOnSide.get()};
    const std::string text = QString::fromStdWString(DescribeStance(jaws).wrong).toStdString();
    EXPECT_THAT(text, testing::ContainsRegex("load it as the upper jaw.*\nThe lower jaw lies on its side"));
}

TEST(JawExchange, RealScansAreToldWhereverTheyAreLoadedWrongly)
{
    const std::vector<std::string> names = Fixtures::GetScannedJaws();
    if (names.empty())
        GTEST_SKIP() << "There is no sample data.";
    // The key is the name up to its first underscore, so "022_upper" belongs to "022". The lower
    // scan is kept at index 0 and the upper one at index 1.
    std::map<std::string, std::array<GeometryObjectRef, 2>> patients;
    int nAlone = 0;
    for (const std::string& name : names) {
        const bool bUpper = name.ends_with("upper");
        const GeometryObjectRef pScan = MakeObject(Fixtures::ScannedJaw(name).surface);
        patients[name.substr(0, name.find('_'))][bUpper] = pScan;
        const GeometryObject* const jaws[] = {pScan.get()};
        // The wrong type comes first and the right one last, so each object keeps its right type
        // for the check of pairs below.
        for (const bool bAsUpper : {!bUpper, bUpper}) {
            pScan->SetType(bAsUpper ? GeometryObjectTypes::UpperJawModel
                                    : GeometryObjectTypes::GetLowerJawModelType());
            const bool bTold = !DescribeExchange(jaws).isEmpty();
            nAlone += bTold;
            EXPECT_TRUE(bAsUpper != bUpper || !bTold) << name;
        }
    }
    // Many lower ones are too flat to be told from a short upper one, and a few palates as well.
    EXPECT_GT(nAlone, 0.6 * static_cast<double>(names.size()));
    // Both entries are dereferenced, so each patient needs an upper and a lower scan. A pair has
    // to be told every time it is exchanged, unlike a single scan.
    for (const auto& [name, scans] : patients) {
        const GeometryObject* const jaws[] = {scans[0].get(), scans[1].get()};
        EXPECT_TRUE(DescribeExchange(jaws).isEmpty()) << name;
        scans[0]->SetType(GeometryObjectTypes::UpperJawModel);
        scans[1]->SetType(GeometryObjectTypes::GetLowerJawModelType());
        EXPECT_FALSE(DescribeExchange(jaws).isEmpty()) << name;
    }
}

} // namespace
} // namespace Kiru::Geometry
