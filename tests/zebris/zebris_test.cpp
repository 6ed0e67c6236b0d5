/*
 * Checks how a jaw motion recording is read from text, imported into a study, played back and
 * saved. The text is put together here: Header builds the head with its calibration, Columns and
 * Row the data rows. A column that isn't given holds its own index, so an expected coordinate
 * tells which column it came from. The ZebrisTest cases read such text directly. Those on
 * JawMotionTest go through a file and a study, and share the one undo history, which the fixture
 * empties after each test.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/zebris/casejawmotion.h"
#include "kiru/zebris/zebris.h"
#include "tests/support/fixtures/teethstudy.h"

#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <clocale>
#include <numbers>

using namespace Kiru;
using Math::Point;
using Recording = Zebris::Zebris;

namespace
{

/// So many columns: those given, then the number of each.
std::string Columns(std::vector<std::string> first, size_t nCount = 28)
{
    std::string row;
    // The 28 columns are the frame number, eight points and three values: points[7] begins at
    // column 1 + 3 * 7 = 22, the values at 25. Tabs and spaces take turns, so the reader has to
    // accept both.
    for (size_t i = 0; i < nCount; ++i)
        row += (i < first.size() ? first[i] : std::to_string(i)) + (i % 2 ? " " : "\t");
    return row + "\r\n";
}

std::string Row(const std::string& number)
{
    return Columns({number, "1", "2", "3"});
}

// calibration has to bring nine numbers. With the twelve zeros and the last three they make eight
// points, so calibration[7] is (7, 8.5, 9).
std::string Header(const std::string& calibration, const std::string& points = "")
{
    // The literal is split after \xA3 because a hex escape would take the following "a" as one
    // more digit.
    return "Person ab cd Sex f Born 1990 Code HomePhone 1 2 Record r Application \xA3"
           "a "
           "Creation date 2012-03-04 Jaw Motion\n" +
           points + " Calibr " + calibration + " 0 0 0 0 0 0 0 0 0 0 0 0 7 8.5 9\n";
}

// These are Left, Right and Static. The midpoint of the first two is the origin, and the jaw's
// axes are turned by half a circle about y, so (1, 2, 3) is read as (-1, 2, -3).
const std::string AboutTheOrigin = "1 0 0 -1 0 0 0 1 0";

/// One that writes a comma for the point. The machine has few locales, so it is made for the occasion.
class PolishLocale
{
public:
    PolishLocale()
    {
        const std::string make =
            "localedef -i pl_PL -f UTF-8 " + folder_.filePath("pl_PL.UTF-8").toStdString();
        if (!std::setlocale(LC_NUMERIC, "pl_PL.UTF-8") && std::system(make.c_str()) == 0) {
            // LOCPATH is set for this one call only, so that later lookups of a locale search the
            // usual places again.
            qputenv("LOCPATH", folder_.path().toLocal8Bit());
            std::setlocale(LC_NUMERIC, "pl_PL.UTF-8");
            qunsetenv("LOCPATH");
        }
    }
    ~PolishLocale() { std::setlocale(LC_NUMERIC, "C"); }
    // Where the comma is the decimal sign, atof stops at the point and gives 1. If the locale
    // could not be had, this is false and the test is skipped.
    static bool IsSet() { return std::atof("1.5") == 1; }

private:
    QTemporaryDir folder_;
};

// Shared by two tests, so that both locales have to give the same numbers. It returns void because
// ASSERT_TRUE leaves the function with a plain return.
void ExpectExamples()
{
    Recording record;
    ASSERT_TRUE(record.LoadFromText(
        Header(AboutTheOrigin, "Static : X 1.5 Z 2 Right : X 9 17 : Y +2.5 Infraorbital : X 1.5 Z 2e0") +
        Row("0") + Row("1") + Columns({"2", "1.25", "2", "3", "4", "NaN", "x"}) + Columns({"3", "NaN"}) +
        Row("0") + Row("1")));
    EXPECT_TRUE(record.Person == L"abcd" && record.Code.empty() && record.Application == L"Ła");
    EXPECT_EQ(record.Creation, L"2012-03-04");
    EXPECT_EQ(record.Infraorbital, Point(1.5f, 0, 2));
    // The head names other places for Static and Right, but the calibration points win.
    EXPECT_TRUE(record.Right == Point(-1, 0, 0) && record.Static == Point(0, 1, 0));
    EXPECT_TRUE(record.pt17InJaw == Point(0, 2.5f, 0) && record.calibration[7] == Point(7, 8.5f, 9));
    ASSERT_EQ(record.vRecordings.size(), 2u);
    // Four rows stand before the second frame 0, but row 3 has NaN in its first point and is
    // dropped.
    EXPECT_EQ(std::pair(record.vRecordings[0].size(), record.vRecordings[1].size()),
              std::pair(size_t{3}, size_t{2}));
    EXPECT_EQ(record.GetFrame(0, 0)->points[0], Point(-1, 2, -3));
    const Zebris::ZebrisFrame& frame = *record.GetFrame(0, 2);
    // Past the first point, what is no number becomes 0 and the row stays: 4, NaN, x is read as
    // (4, 0, 0) and turned to (-4, 0, 0).
    EXPECT_TRUE(frame.nNumber == 2 && frame.points[0].x == -1.25f && frame.points[1] == Point(-4, 0, 0));
    EXPECT_TRUE(frame.points[7] == Point(-22, 23, -24) && frame.values[2] == 27);

    // The midpoint is added.
    Recording shifted;
    ASSERT_TRUE(shifted.LoadFromText(Header("2 0 0 0 0 0 1 1 0") + Columns({"0", "1", "0", "0"})));
    // The midpoint of (2, 0, 0) and (0, 0, 0) is (1, 0, 0). So x is 1 + 1 = 2, and the half turn
    // makes it -2; subtracting would give 0.
    EXPECT_EQ(shifted.GetFrame(0, 0)->points[0], Point(-2, 0, 0));
}

TEST(ZebrisTest, ReadsHeaderAndRows)
{
    ExpectExamples();
}

TEST(ZebrisTest, ReadsTheSameInAPolishLocale)
{
    const PolishLocale locale;
    if (!PolishLocale::IsSet())
        GTEST_SKIP() << "no Polish locale";
    ExpectExamples();
}

TEST(ZebrisTest, ReadsCommasAndWideCharacters)
{
    const std::string text = Header(AboutTheOrigin, "17 : Y +2,5") + Columns({"0", "1,25", "2", "3"});
    const std::u16string wide(text.begin(), text.end());
    // The same text comes plain, behind a UTF-8 mark and as UTF-16. The last form copies the units
    // as they lie in memory, which fits the mark FF FE on a little-endian machine.
    for (const std::string& form :
         {text, "\xEF\xBB\xBF" + text,
          "\xFF\xFE" + std::string(reinterpret_cast<const char*>(wide.data()), 2 * wide.size())}) {
        Recording record;
        ASSERT_TRUE(record.LoadFromText(form));
        EXPECT_EQ(record.GetFrame(0, 0)->points[0], Point(-1.25f, 2, -3));
        EXPECT_EQ(record.pt17.y, 2.5f);
    }
}

TEST(ZebrisTest, PointsStayAsReadWithoutAPlane)
{
    // Either there is no calibration at all, or its three points lie on one line and span no
    // plane. Both times (1, 2, 3) has to stay (1, 2, 3).
    for (const std::string& header : {std::string(), Header("1 0 0 -1 0 0 3 0 0")}) {
        Recording record;
        // Rows before frame 0 open a recording; the last one is cut off.
        ASSERT_TRUE(record.LoadFromText(header + Row("4") + Row("NaN") + Columns({"6"}, 27)));
        ASSERT_EQ(record.vRecordings.size(), 1u);
        ASSERT_EQ(record.vRecordings[0].size(), 2u);
        EXPECT_TRUE(record.GetFrame(0, 1)->nNumber == 4 &&
                    record.GetFrame(0, 1)->points[0] == Point(1, 2, 3));
    }
}

TEST(ZebrisTest, RefusesWhatIsNoRecording)
{
    const std::string whole = Header(AboutTheOrigin);
    // In turn: nothing, a head without rows, a bare name, a head without its calibration, a
    // coordinate that is a word, and a calibration with a word in it. Rows with no head at all are
    // accepted, as the tests below rely on.
    for (const std::string& text :
         {std::string(), whole, std::string("Person ab cd"), whole.substr(0, whole.find("Calibr")) + Row("0"),
          Header(AboutTheOrigin, "Left : X left") + Row("0"), Header("1 0 0 -1 0 0 0 one 0") + Row("0")})
        EXPECT_FALSE(Recording().LoadFromText(text)) << text;
}

class JawMotionTest : public testing::Test
{
protected:
    // The body runs before the members are destroyed, so the history lets go of its steps while
    // the study still lives.
    ~JawMotionTest() override { History::HistoryStack::Instance()->Clear(); }

    std::wstring Path(const char* name) const { return folder.filePath(name).toStdWString(); }
    bool Import(const std::string& text)
    {
        EXPECT_TRUE(Utils::ReplaceFile(Path("motion.txt"), text));
        study.SetJawMotionFileToLoad(Path("motion.txt"), nullptr);
        return study.Load(nullptr, false, false);
    }

    QTemporaryDir folder;
    Studies::Study study{true};
    // Taken from study, so it has to stay declared below it.
    Geometry::Geometry& document = *study.GetCurrentGeometry();
};

TEST_F(JawMotionTest, ImportIsOneUndoStep)
{
    History::HistoryStack& history = *History::HistoryStack::Instance();
    ASSERT_TRUE(Import(Row("0") + Row("1")));
    const Recording* pFirst = document.GetJawMotion().GetJawMotionRecording();
    document.parameters.nMotionFrame = 1;
    // A refused import must add no undo step; otherwise the two undos below would not reach the
    // empty start.
    EXPECT_FALSE(Import("Person"));
    ASSERT_TRUE(Import(Row("0")));
    EXPECT_EQ(document.parameters.nMotionFrame, 0);

    history.Undo();
    EXPECT_EQ(document.GetJawMotion().GetJawMotionRecording(), pFirst);
    // The frame was set by hand, outside the history, so the import itself has to remember it.
    EXPECT_EQ(document.parameters.nMotionFrame, 1);
    history.Undo();
    EXPECT_FALSE(document.GetJawMotion().GetJawMotionRecording() || history.CanUndo());
    history.Redo();
    EXPECT_EQ(document.GetJawMotion().GetJawMotionRecording(), pFirst);
}

TEST_F(JawMotionTest, RecordedOpeningOpensTheLowerJaw)
{
    // In the analyser's room x runs to the right, y to the front and z up. The incisors sink.
    constexpr double Angle = 10 * std::numbers::pi / 180;
    const auto number = [](double value) { return QString::number(value, 'f', 6).toStdString(); };
    // Frame 0 repeats the calibration, which is the position of rest. In frame 1 the two side
    // points stay and the front one turns about them by ten degrees, from (0, 90, 0) to about (0,
    // 88.6, -15.6).
    ASSERT_TRUE(Import(Header("50 0 0 -50 0 0 0 90 0") +
                       Columns({"0", "50", "0", "0", "-50", "0", "0", "0", "90", "0"}) +
                       Columns({"1", "50", "0", "0", "-50", "0", "0", "0", number(90 * std::cos(Angle)),
                                number(-90 * std::sin(Angle))})));
    Fixtures::AddSurface(document, Fixtures::OpenCone(), 0);
    Fixtures::AddSurface(document, Fixtures::OpenCone(), 0x10000);
    Geometry::GeometryParameters& p = document.parameters;
    p.nMovementMode = Geometry::RecordedMovement;
    p.ptIncisal = {0, -25, 0};
    const auto place = [&](const Point& point, uint32_t code, int nFrame) {
        p.nMotionFrame = nFrame;
        Math::Matrix matrix;
        return point * document.GetObjectMatrix(matrix, code);
    };

    EXPECT_TRUE(place(p.ptIncisal, 0x10000, 0).IsNear(p.ptIncisal, 1e-3));
    // There are only frames 0 and 1; a number past the end has to show the jaw at rest. Code 0,
    // the upper jaw, must not move in any case.
    EXPECT_TRUE(place(p.ptIncisal, 0x10000, 2).IsNear(p.ptIncisal, 1e-3));
    EXPECT_TRUE(place(p.ptIncisal, 0, 1).IsNear(p.ptIncisal, 1e-3));
    EXPECT_TRUE(place(p.ptFirstCondyle, 0x10000, 1).IsNear(p.ptFirstCondyle, 1e-3));
    const Point hinge(0, 25, 36), opened = place(p.ptIncisal, 0x10000, 1);
    // The incisal point lies 50 in front of the hinge and 36 below it, so z comes to 36 - 36 cos
    // 10° - 50 sin 10°, about -8.1.
    EXPECT_LT(opened.z, -5);
    EXPECT_NEAR(std::acos(GetUnit(opened - hinge).Dot(GetUnit(p.ptIncisal - hinge))), Angle, 1e-4);
}

TEST_F(JawMotionTest, EachModelSavesItsOwnRecording)
{
    ASSERT_TRUE(Import(Header(AboutTheOrigin, "Infraorbital : Y 4") + Row("0") + Row("1") + Row("0")));
    study.AddGeometry();
    study.SetCurrentGeometry(1);
    ASSERT_TRUE(Fixtures::SaveStudy(study, Path("case.zev")));

    Studies::Study opened(false);
    ASSERT_TRUE(Fixtures::OpenStudy(opened, Path("case.zev")));
    EXPECT_FALSE(opened.GetGeometry(1)->GetJawMotion().GetJawMotionRecording());
    const Recording& read = *opened.GetGeometry(0)->GetJawMotion().GetJawMotionRecording();
    EXPECT_TRUE(read.Person == L"abcd" && read.Infraorbital == Point(0, 4, 0) && read.Left == Point(1, 0, 0));
    EXPECT_TRUE(read.calibration[7] == Point(7, 8.5f, 9) && read.vRecordings.size() == 2);
    const Zebris::ZebrisFrame& frame = *read.GetFrame(0, 1);
    EXPECT_TRUE(frame.nNumber == 1 && frame.points[0] == Point(-1, 2, -3) && frame.values[0] == 25);
    // Columns 16 to 18 belong to points[5], yet the opened case has it at zero, while points[6]
    // comes back as it was read.
    EXPECT_TRUE(frame.points[6] == Point(-19, 20, -21) && frame.points[5] == Point());
}

} // namespace
