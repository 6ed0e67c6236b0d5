/*
 * Marks teeth on generated and scanned jaws, spoils some of the marks or the jaw itself, and
 * checks which doubts the measurements then report. Jaws go into the document first, then marking
 * begins, then clicks for a tooth follow, and only then are doubts or expected places asked for.
 * The map of marked teeth keeps the points as they were before spoiling, so a test changes a copy
 * and can put the right marks back. Other tests ask where a tooth is expected before it is marked,
 * and two call the underlying functions directly with input made by hand.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/measurements/teeth/phantomtable.h"
#include "kiru/measurements/teeth/toothgrooves.h"
#include "kiru/surface/facesearch.h"
#include "tests/measurements/measuredcase.h"

#include <ranges>
#include <set>

namespace Kiru::Measurements
{
namespace
{

using Fixtures::Dentition;
using Fixtures::GetToothIndex;
using Fixtures::TeethForm;
using Fixtures::ToothPoints;
using Math::Point;

// Spoiling goes through copies of the entries in marked, so one change can draw on several teeth
// without seeing what an earlier one did.
class MarksTest : public MeasuredCase
{
protected:
    using Doubts = std::set<std::pair<int, MarkDoubt::Kind>>;

    // Starts from an empty document, so that neither marks nor missing teeth of the case before it
    // carry over. The jaws must be there before MarkAll, which looks up the object of each tooth
    // it clicks on.
    void Load(const Dentition& teeth)
    {
        document.ClearContent();
        AddTeethObjects(document, teeth, TeethForm::WholeJaws);
        marked = MarkAll(teeth);
    }
    // As a set, the result depends neither on the order in which doubts are found nor on repeats,
    // and the tooth indexes become FDI numbers, so that expectations can be written with those.
    Doubts FindDoubts()
    {
        Doubts doubts;
        for (const MarkDoubt& doubt : measurements.FindMarkDoubts())
            doubts.emplace(static_cast<int>(Geometry::GetFdiNumber(doubt.nTooth)), doubt.kind);
        return doubts;
    }
    /// With the marks of that tooth.
    void MarkAs(int nNumber, ToothPoints tooth)
    {
        // Only the number of the copy changes. The points stay on the crown they came from, and
        // the clicks are then recorded for nNumber.
        tooth.nNumber = nNumber;
        Mark(tooth);
    }
    /// The outermost face half-way between the gum line and the edge of one side.
    Point GetPointOnCrown(const ToothPoints& tooth, bool bInner)
    {
        // Bracket points run from the outer gum line over the crown to the inner gum line. With
        // three points the outer side uses 0 and 1 and the inner side 2 and 1; with four the inner
        // side uses 3 and 2.
        const auto& points = tooth.bracketPoints;
        const size_t nGum = bInner ? points.size() - 1 : 0, nEdge = bInner ? points.size() - 2 : 1;
        const Point middle = (points[nGum].ptPosition + points[nEdge].ptPosition) / 2;
        // Outwards means away from the crown on the side asked for, so the inner side needs the
        // opposite direction.
        const Math::Vector out = bInner ? -tooth.outward : tooth.outward;
        Geometry::GeometryObject& jaw = *document.GetToothObjectByIndex(GetToothIndex(tooth.nNumber));
        Point best = middle;
        // Low enough that the first face which passes the other conditions is taken, even if it
        // lies behind the middle.
        float fFarthest = -100;
        for (const uint32_t f : jaw.FindFacesAround(middle, 4)) {
            const Point p = Geometry::GetCentroid(jaw.vecVertices, jaw.vecFaces[f]);
            const float fOut = (p - middle).Dot(out);
            // The height and the place along the arch are held near the middle, or the farthest
            // face might belong to a bulge elsewhere or to the next tooth.
            if (std::abs(p.z - middle.z) < 0.5f && std::abs((p - middle).Dot(tooth.along)) < 0.8f &&
                fOut > fFarthest) {
                fFarthest = fOut;
                best = p;
            }
        }
        // Still the middle itself, which need not lie on the surface, if no face passed.
        return best;
    }

    // By FDI number, as Load placed them. Marking a tooth again does not update it. Reading an
    // absent number with [] would add an empty tooth, so the cases name teeth that the generated
    // jaws have.
    std::map<int, ToothPoints> marked;
};

TEST_F(MarksTest, WhatIsWronglyMarkedIsInDoubtAndNothingElse)
{
    const Dentition teeth = Fixtures::GeneratedTeeth();
    // Moves one end to the middle and leaves the other: ends at 0 and 8 become 0 and 4.
    const auto halve = [](ToothPoints tooth) {
        tooth.widthPoints[1].ptPosition =
            (tooth.widthPoints[0].ptPosition + tooth.widthPoints[1].ptPosition) / 2;
        return tooth;
    };
    // Both ends move outwards by 1.5, which makes a width of 7 into 10. The first end must be the
    // one that lies back along the arch, or the tooth would shrink.
    const auto widen = [](ToothPoints tooth) {
        tooth.widthPoints[0].ptPosition -= tooth.along * 1.5f;
        tooth.widthPoints[1].ptPosition += tooth.along * 1.5f;
        return tooth;
    };
    // Pulls the facing ends of both neighbours back by 1.5, as far as widen pushes each end out,
    // so that a widened tooth does not also share a crown. Both neighbouring numbers must be
    // marked: 35 works with 34 and 36, but 11 would ask for 10.
    const auto makeRoom = [&](int nNumber) {
        const Point middle = marked[nNumber].centre;
        for (const int nNext : {nNumber - 1, nNumber + 1}) {
            ToothPoints tooth = marked[nNext];
            // The end nearer to the middle of the widened tooth is the one in its way. The flag
            // serves as its index and picks the direction: a second end moves back along the arch,
            // a first end forward.
            const bool bSecond = tooth.widthPoints[1].ptPosition.Distance(middle) <
                                 tooth.widthPoints[0].ptPosition.Distance(middle);
            tooth.widthPoints[bSecond].ptPosition += tooth.along * (bSecond ? -1.5f : 1.5f);
            Mark(tooth);
        }
    };
    // Each entry pairs a change with the exact set of doubts it must cause. The changes refer to
    // marked and run after a new Load, so they start from fresh marks whatever their place in the
    // list.
    const std::pair<std::function<void()>, Doubts> cases[] = {
        {[] {}, {}},
        {[&] { MarkAs(45, marked[46]); },
         {{45, MarkDoubt::SharedCrown}, {46, MarkDoubt::SharedCrown}, {45, MarkDoubt::TooWide}}},
        {[&] {
             // A true exchange, because the second line still reads the old points of 14 from
             // marked, not those just clicked.
             MarkAs(14, marked[15]);
             MarkAs(15, marked[14]);
         },
         {{14, MarkDoubt::WrongOrder}, {15, MarkDoubt::WrongOrder}}},
        {[&] {
             // The next crown is taken for this tooth, and nobody marks the one that is left out.
             MarkAs(24, marked[25]);
             // Declared missing although its crown has marks on it. The doubt falls on 23 and 24,
             // the two marked teeth on either side of the crown left out.
             measurements.SetToothMissing(GetToothIndex(25), true);
         },
         {{23, MarkDoubt::LeftOutTooth}, {24, MarkDoubt::LeftOutTooth}}},
        {[&] {
             // With the rest of the lower row declared missing, no neighbour is left to compare
             // with, and the side is the one thing expected to be in doubt.
             for (const int nNumber : {31, 32, 33, 34, 35, 37})
                 measurements.SetToothMissing(GetToothIndex(nNumber), true);
             for (const int nNumber : {41, 42, 43, 44, 45, 46, 47})
                 measurements.SetToothMissing(GetToothIndex(nNumber), true);
             measurements.SetToothMissing(GetToothIndex(36), true);
             // The tooth was declared missing just above; marking it brings it back into the
             // checks.
             MarkAs(46, marked[36]);
         },
         {{46, MarkDoubt::WrongSide}}},
        {[&] {
             // The first of its jaw is marked on the crown beside it.
             for (const int nNumber : marked | std::views::keys) {
                 // Numbers below 30 are the upper jaw. The lower jaw keeps its marks, and 13 stays
                 // as the one upper tooth to be marked.
                 if (nNumber < 30 && nNumber != 13)
                     measurements.SetToothMissing(GetToothIndex(nNumber), true);
             }
             MarkAs(13, marked[12]);
         },
         {{13, MarkDoubt::OtherTooth}}},
        // Tab was pressed once too often.
        {[&] { measurements.SetToothMissing(GetToothIndex(35), true); },
         {{34, MarkDoubt::LeftOutTooth}, {36, MarkDoubt::LeftOutTooth}}},
        {[&] { MarkAs(36, halve(marked[36])); }, {{36, MarkDoubt::TooNarrow}}},
        {[&] {
             // Without this the widened tooth would reach into its neighbours and raise
             // SharedCrown as well, as in the next case.
             makeRoom(35);
             MarkAs(35, widen(marked[35]));
         },
         {{35, MarkDoubt::TooWide}}},
        // An end on the next tooth: too little to be too wide.
        {[&] {
             ToothPoints tooth = marked[34];
             // One end moves by 1.2, where widen adds 3 in all. Both teeth are named, since the
             // marks alone don't tell which of them is wrong.
             tooth.widthPoints[1].ptPosition += tooth.along * 1.2f;
             Mark(tooth);
         },
         {{34, MarkDoubt::SharedCrown}, {35, MarkDoubt::SharedCrown}}},
        {[&] {
             // One end slipped down beside the tooth, and one behind the last molar.
             ToothPoints tooth = marked[24];
             // In the upper jaw the gum lies towards greater z, in the lower towards smaller,
             // hence the plus here and the minus for 37.
             tooth.widthPoints[1].ptPosition += tooth.outward * 2 + Point(0, 0, 4);
             Mark(tooth);
             tooth = marked[37];
             tooth.widthPoints[1].ptPosition += tooth.along - Point(0, 0, 3);
             Mark(tooth);
             // Canines are widest lower down than others.
             for (const int nNumber : {43, 44}) {
                 tooth = marked[nNumber];
                 Point& end = tooth.widthPoints[1].ptPosition;
                 // Half-way between gum line and edge, then 1 mm towards the gum. Both teeth get
                 // the same treatment, but only 44 may be in doubt, which holds the check to a
                 // different limit for canines.
                 end.z =
                     (tooth.bracketPoints.front().ptPosition.z + tooth.bracketPoints[1].ptPosition.z) / 2 -
                     1.0f;
                 Mark(tooth);
             }
         },
         {{24, MarkDoubt::WidthOnGum}, {37, MarkDoubt::WidthOnGum}, {44, MarkDoubt::WidthOnGum}}},
        {[&] {
             // Two milk molars that have stayed.
             for (const int nNumber : {35, 45}) {
                 // The same widening that puts 35 in doubt when it is alone must pass when its
                 // counterpart 45 is equally wide.
                 makeRoom(nNumber);
                 MarkAs(nNumber, widen(marked[nNumber]));
             }
         },
         {}},
        {[&] {
             // The last click was for the next tooth already.
             ToothPoints tooth = marked[46];
             // The other points stay on 46, so a single stray point has to be enough.
             tooth.bracketPoints.back() = marked[45].bracketPoints.back();
             Mark(tooth);
         },
         {{46, MarkDoubt::MisplacedPoint}}},
        {[&] {
             // From the tongue side outwards, and both gum points on one side.
             ToothPoints tooth = marked[46];
             // Each point still lies on its own tooth; only the order is wrong.
             std::ranges::reverse(tooth.bracketPoints);
             Mark(tooth);
             tooth = marked[11];
             // Inner and outer gum point now coincide, so the row of points no longer crosses the
             // crown.
             tooth.bracketPoints.back() = tooth.bracketPoints.front();
             Mark(tooth);
         },
         {{11, MarkDoubt::MisplacedPoint}, {46, MarkDoubt::MisplacedPoint}}},
        {[&] {
             // The last molar was cut off since.
             constexpr float RoomOfTooth = 7;
             Geometry::GeometryObject& jaw = *document.GetToothObjectByIndex(GetToothIndex(37));
             // Height is left out of the distance, so the cut goes through the whole jaw around
             // the tooth. The marks stay where they were and now have no surface beneath them.
             std::erase_if(jaw.vecFaces, [&](const Geometry::Face& face) {
                 const Point p = Geometry::GetCentroid(jaw.vecVertices, face) - marked[37].centre;
                 return std::hypot(p.x, p.y) < RoomOfTooth;
             });
             // The faces were changed directly, so the object has to be told before the doubts are
             // looked for.
             jaw.GeometryChanged();
         },
         {{37, MarkDoubt::MisplacedPoint}}},
    };
    for (const auto& [mark, expected] : cases) {
        // Needed for every case, since most of them change marks or missing teeth in the document.
        Load(teeth);
        mark();
        EXPECT_EQ(FindDoubts(), expected) << "case " << &expected - &cases[0].second;
    }
}

TEST_F(MarksTest, AMeasurementAcrossTheArchThatEndsBesideItsToothIsInDoubt)
{
    constexpr uint32_t Premolars = 49, Length = 53;
    Load(Fixtures::GeneratedTeeth());
    // Looks for the id and not for the kind of doubt. For measurements across the arch nTooth
    // holds the id of the measurement.
    const auto isInDoubt = [&](uint32_t id) {
        const std::vector<MarkDoubt> doubts = measurements.FindMarkDoubts();
        return std::ranges::count(doubts, id, &MarkDoubt::nTooth) > 0;
    };
    // The outer gum point moved up by 2, which in the upper jaw leads away from the crown.
    const auto getGumBeside = [&](int nNumber) {
        return marked[nNumber].bracketPoints[0].ptPosition + Point(0, 0, 2);
    };
    const Point cusp = marked[14].bracketPoints[1].ptPosition;
    // The second round declares 14 missing but goes on using its points from marked.
    for (const bool bMarked : {true, false}) {
        if (!bMarked)
            measurements.SetToothMissing(GetToothIndex(14), true);
        // A cusp and an end of the width of 14 are good ends; the gum and a point far off are not.
        // The cusp of 15 is wrong while 14 is there but right once 14 is missing, so the table is
        // built anew in each round.
        const std::pair<Point, bool> ends[] = {{cusp, false},
                                               {marked[14].widthPoints[0].ptPosition, false},
                                               {getGumBeside(14), true},
                                               {cusp + Point(12, 0, 20), true},
                                               {marked[15].bracketPoints[1].ptPosition, bMarked}};
        for (const auto& [end, bDoubtful] : ends) {
            // In either order.
            for (const uint32_t nEnd : {0, 1}) {
                PointToPointMeasurement& width = *measurements.GetDistance(Premolars);
                width.SetPoint(nEnd, {end, Upper, 0}, false);
                // The other end stays on a cusp of 24, so a doubt can come only from the end under
                // test.
                width.SetPoint(1 - nEnd, {marked[24].bracketPoints[1].ptPosition, Upper, 0}, false);
                EXPECT_EQ(isInDoubt(Premolars), bDoubtful) << bMarked << ' ' << end.z;
            }
        }
    }
    // The edges of both front teeth beside the midline are accepted, but a canine's cusp is too
    // far to the side even though it lies on a crown.
    for (const auto& [end, bDoubtful] : {std::pair(marked[21].widthPoints[0].ptPosition, false),
                                         {marked[11].bracketPoints[1].ptPosition, false},
                                         {getGumBeside(11), true},
                                         {marked[13].bracketPoints[1].ptPosition, true}}) {
        measurements.GetToothMeasurement(Length)->SetPoint(0, {end, Upper, 0}, false);
        EXPECT_EQ(isInDoubt(Length), bDoubtful) << end.x;
    }
}

TEST_F(MarksTest, AGumPointOnTheBaseOfAModelIsInDoubt)
{
    constexpr float BelowScan = 22;
    const Dentition teeth = Fixtures::GeneratedTeeth();
    AddTeethObjects(document, teeth, TeethForm::WholeJaws);
    std::wstring message;
    // Stops the test on failure, because the models used below come from this step.
    ASSERT_TRUE(document.GetHolder().BuildHolder(Geometry::HolderSteps::All(), message));
    BeginMarking();
    for (const uint32_t code : {Upper, Lower}) {
        Geometry::GeometryObject& model = *document.GetGeometryObjectOfType(code);
        // Neither the model's own space nor the world is that of the scan.
        Math::Matrix turn;
        // The mesh is turned one way and its matrix the other, with a shift between, so a check
        // that mixes up the spaces gets wrong coordinates.
        turn.RotateZ(90);
        model.TransformMesh(turn, nullptr);
        model.parameters.matrix.Translate(10, 0, 0);
        model.parameters.matrix.RotateZ(-90);
        // Taken after the mesh was turned, so that it leads from the scan to the space the model
        // has now.
        const Math::Matrix way = Geometry::FindScan(model).way;
        // By copy, so that the points moved into the model's space are both clicked and kept in
        // marked.
        for (ToothPoints tooth : GetToothPoints(code == Upper ? teeth.upper : teeth.lower)) {
            for (Math::GeometryObjectPoint& point : tooth.widthPoints)
                point.ptPosition = point.ptPosition * way;
            for (Math::GeometryObjectPoint& point : tooth.bracketPoints)
                point.ptPosition = point.ptPosition * way;
            Mark(tooth);
            marked[tooth.nNumber] = tooth;
        }
    }
    // Right marks on a model raise no doubt, so those found below come from the moved gum points.
    EXPECT_EQ(FindDoubts(), Doubts());

    // One tooth from each jaw, whose bases lie on opposite sides in z.
    for (const int nNumber : {16, 34}) {
        ToothPoints tooth = marked[nNumber];
        Point& gum = tooth.bracketPoints.front().ptPosition;
        // Distance seen from above. Vertices within 22 of the zero plane count as infinitely far,
        // so the search ends on the base straight above or below the gum point, not on the scan.
        const auto getWay = [&gum](const Geometry::Vertex& vertex) {
            const Point& p = vertex.ptPosition;
            return std::abs(p.z) < BelowScan ? FLT_MAX : std::hypot(p.x - gum.x, p.y - gum.y);
        };
        // The search reads gum through the reference, and it is overwritten only when the search
        // has finished.
        gum = std::ranges::min_element(document.GetToothObjectByIndex(GetToothIndex(nNumber))->vecVertices,
                                       {}, getWay)
                  ->ptPosition;
        Mark(tooth);
    }
    EXPECT_EQ(FindDoubts(), (Doubts{{16, MarkDoubt::MisplacedPoint}, {34, MarkDoubt::MisplacedPoint}}));
}

TEST(MarkDoubtsTest, APointFarBehindItsToothIsMisplaced)
{
    // Seen from the tongue, premolars stand before the gum line of a canine.
    const PhantomPoints& usual = *GetPhantomPoints(2);
    // Built from the usual points alone, without a document, and passed below both as the tooth
    // and as the whole list of marked teeth.
    MarkedTooth canine{
        2, {usual.width[0], usual.width[1]}, {usual.bracket[0], usual.bracket[1], usual.bracket[2]}};
    EXPECT_FALSE(HasMisplacedPoint(canine, std::span(&canine, 1)));
    // Pushes the inner gum point 8 farther along the line from the outer one. The two must differ
    // at first, or there would be no direction.
    canine.anatomical.back() += GetUnit(canine.anatomical.back() - canine.anatomical.front()) * 8;
    EXPECT_TRUE(HasMisplacedPoint(canine, std::span(&canine, 1)));
}

TEST_F(MarksTest, HalfAWidthIsInDoubtInACoarseScanToo)
{
    Load(Fixtures::GeneratedTeeth(3000));
    for (const auto& [nNumber, tooth] : std::map(marked)) {
        ToothPoints half = tooth;
        half.widthPoints[1].ptPosition =
            (half.widthPoints[0].ptPosition + half.widthPoints[1].ptPosition) / 2;
        Mark(half);
        // Further doubts are allowed here; that the half width is noticed is what counts.
        EXPECT_TRUE(FindDoubts().contains({nNumber, MarkDoubt::TooNarrow})) << nNumber;
        // Puts the full width back, so that the next tooth is tested beside right neighbours.
        Mark(tooth);
    }
}

TEST_F(MarksTest, AnEndOfAWidthOnTheChewingSurfaceIsInDoubt)
{
    constexpr float Before = 3;
    Load(Fixtures::GeneratedTeeth());
    for (const int nNumber : {16, 36}) {
        for (const size_t nEnd : {0, 1}) {
            ToothPoints narrow = marked.at(nNumber);
            Point& end = narrow.widthPoints[nEnd].ptPosition;
            // Both ends move inwards, one at a time. A width of 10 becomes 7, more than half, and
            // is expected as WiderThanMarked instead of TooNarrow.
            end += narrow.along * (nEnd == 0 ? Before : -Before);
            Mark(narrow);
            EXPECT_EQ(FindDoubts(), (Doubts{{nNumber, MarkDoubt::WiderThanMarked}})) << nEnd;
        }
        // The second end starts again from marked, but before the next tooth the last change has
        // to be taken back.
        Mark(marked.at(nNumber));
    }
}

TEST_F(MarksTest, GumPointsOnTheCrownOfARealToothAreSeen)
{
    int nTeeth = 0, nSeen = 0, nFalse = 0;
    // Both negative numbers stand for the same real teeth, once made small and once as they are.
    for (int nPatient = -2; nPatient < Fixtures::ScannedPatients; ++nPatient) {
        Dentition teeth = nPatient < 0 ? Fixtures::RealTeeth(true) : Fixtures::ScannedTeeth(nPatient);
        if (teeth.IsEmpty())
            GTEST_SKIP() << "no sample data";
        // In C++ -1 % 2 is -1, so the round with -1 is not made small; of the scanned patients
        // those with odd numbers are.
        if (nPatient == -2 || nPatient % 2 == 1) {
            // A small mouth.
            for (Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
                // Before Load, so that jaws and marks shrink together.
                for (Point& p : pJaw->surface.points)
                    p *= 0.8f;
            }
        }
        Load(teeth);
        // Counted while the marks are still right, so doubts of any kind are false ones.
        nFalse += static_cast<int>(FindDoubts().size());
        for (const auto& [nNumber, tooth] : marked) {
            // Written straight into the record, which changes the gum points without new clicks
            // and leaves the widths alone.
            Brackets::BracketData& data =
                document.GetBrackets().GetToothBracket(GetToothIndex(nNumber))->data;
            data.bracketPoints[0].ptPosition = GetPointOnCrown(tooth, false);
            data.bracketPoints[tooth.bracketPoints.size() - 1].ptPosition = GetPointOnCrown(tooth, true);
            ++nTeeth;
        }
        // Doubts form a set, so a tooth with both gum points on the crown counts once.
        for (const auto& [nNumber, kind] : FindDoubts())
            nSeen += kind == MarkDoubt::GumOnCrown;
    }
    // Of 100 teeth at least 94 must be seen, and at most one false doubt is allowed. With no teeth
    // at all both checks fail, as 0 is not greater than 0.
    EXPECT_GT(nSeen, 0.93 * nTeeth);
    EXPECT_LT(nFalse, 0.015 * nTeeth);
}

TEST_F(MarksTest, AToothIsExpectedBesideThoseThatAreMarked)
{
    for (int nPatient = -1; nPatient < Fixtures::ScannedPatients; ++nPatient) {
        const Dentition teeth = nPatient < 0 ? Fixtures::GeneratedTeeth() : Fixtures::ScannedTeeth(nPatient);
        document.ClearContent();
        AddTeethObjects(document, teeth, TeethForm::WholeJaws);
        BeginMarking();
        int nTeeth = 0, nRight = 0;
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            const std::vector<ToothPoints> all = GetToothPoints(*pJaw);
            for (const ToothPoints& tooth : all) {
                // Asked before the tooth itself is marked, so the answer can rest only on the
                // teeth marked in earlier rounds.
                const Point expected = measurements.GetPlaceOfTooth(GetToothIndex(tooth.nNumber));
                // Right means that no other tooth of the jaw has its centre closer, seen from
                // above; no distance in millimetres is required.
                const auto nearest = std::ranges::min_element(all, {}, [&](const ToothPoints& other) {
                    return std::hypot(other.centre.x - expected.x, other.centre.y - expected.y);
                });
                ++nTeeth;
                nRight += nearest->nNumber == tooth.nNumber;
                Mark(tooth);
            }
        }
        // A gap that has closed shows only when the tooth beyond it is marked.
        EXPECT_GE(nRight, nTeeth - 3) << "patient " << nPatient;
    }
}

TEST_F(MarksTest, TeethThatAreNotMarkedYetAreNotTakenForMissing)
{
    const Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        const std::vector<ToothPoints> all = GetToothPoints(*pJaw);
        // Hides the map of the fixture: here it is the single tooth marked in a fresh document.
        // Every tooth of the jaw takes this part in turn, so 14 teeth give 196 checks.
        for (const ToothPoints& marked : all) {
            document.ClearContent();
            AddTeethObjects(document, teeth, TeethForm::WholeJaws);
            BeginMarking();
            Mark(marked);
            for (const ToothPoints& tooth : all) {
                const Point place = measurements.GetPlaceOfTooth(GetToothIndex(tooth.nNumber));
                const auto nearest = std::ranges::min_element(all, {}, [&](const ToothPoints& other) {
                    return std::hypot(other.centre.x - place.x, other.centre.y - place.y);
                });
                EXPECT_EQ(nearest->nNumber, tooth.nNumber) << "with " << marked.nNumber;
            }
        }
    }
}

TEST_F(MarksTest, NobodyKnowsWhichTeethAFewAreUntilOneIsMarked)
{
    Dentition teeth = Fixtures::GeneratedTeeth();
    teeth.upper = {};
    Fixtures::LabelledJaw& jaw = teeth.lower;
    // Taken while the jaw is whole, because the loop below removes faces that the points might be
    // found from.
    const std::vector<ToothPoints> all = GetToothPoints(jaw);
    // Backwards, so that erasing does not shift the faces still to be looked at. Faces and labels
    // must be erased together, as they share their indexes.
    for (size_t f = jaw.labels.size(); f-- > 0;) {
        if (jaw.labels[f] < 44 || jaw.labels[f] > 46) {
            jaw.surface.faces.erase(jaw.surface.faces.begin() + static_cast<ptrdiff_t>(f));
            jaw.labels.erase(jaw.labels.begin() + static_cast<ptrdiff_t>(f));
        }
    }
    document.ClearContent();
    AddTeethObjects(document, teeth, TeethForm::WholeJaws);
    BeginMarking();
    const auto& middle = *std::ranges::find(all, 45, &ToothPoints::nNumber);
    // Whatever tooth is asked for, the place is near the middle of the three that are left.
    for (const int nNumber : {48, 45, 31}) {
        EXPECT_FALSE(measurements.IsPlaceOfToothKnown(GetToothIndex(nNumber)));
        const Point place = measurements.GetPlaceOfTooth(GetToothIndex(nNumber));
        EXPECT_LT(std::hypot(place.x - middle.centre.x, place.y - middle.centre.y), 4) << nNumber;
    }
    Mark(middle);
    EXPECT_TRUE(measurements.IsPlaceOfToothKnown(GetToothIndex(44)));
}

TEST_F(MarksTest, ARowOfTeethWithoutMarksIsFoundByItsCusps)
{
    // In millimetres: still in sight.
    constexpr float Near = 13;
    for (int nPatient = -1; nPatient < Fixtures::ScannedPatients; ++nPatient) {
        const Dentition teeth = nPatient < 0 ? Fixtures::GeneratedTeeth() : Fixtures::ScannedTeeth(nPatient);
        document.ClearContent();
        AddTeethObjects(document, teeth, TeethForm::WholeJaws);
        BeginMarking();
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const ToothPoints& tooth : GetToothPoints(*pJaw)) {
                // Nothing is marked in this loop, so each answer rests on the scan alone.
                const Point way = measurements.GetPlaceOfTooth(GetToothIndex(tooth.nNumber)) - tooth.centre;
                EXPECT_LT(std::hypot(way.x, way.y), Near) << nPatient << ": " << tooth.nNumber;
            }
        }
    }
}

TEST_F(MarksTest, TheGroovesBetweenTeethTellWhereEachIs)
{
    // In millimetres, of a patient whose teeth are large, and not all alike.
    constexpr std::array<float, 8> Usual{5.7f, 6.4f, 7.2f, 7.5f, 7.6f, 11.3f, 10.4f, 9.5f};
    // From the midline backwards. Seven of them are used on each side, and they differ from the
    // usual widths by up to 1.3, so adding up usual widths would drift away from the teeth.
    constexpr std::array<float, 8> Widths{6.3f, 7.0f, 7.0f, 8.6f, 8.9f, 12.4f, 11.6f, 10.2f};
    constexpr float Middle = 1.2f, Thickness = 0.5f;
    std::vector<Groove> grooves;
    std::array<float, 16> teeth;
    // Five samples across 2 mm, deepest in the middle: a depth of 1 gives 0.2, 0.5, 1, 0.5 and
    // 0.2.
    const auto addGroove = [&](float fLength, float fDepth) {
        for (int i = -2; i <= 2; ++i)
            grooves.push_back(
                {fLength + static_cast<float>(i) * Thickness, fDepth / static_cast<float>(1 + i * i)});
    };
    for (const float fSide : {-1.0f, 1.0f}) {
        float fEnd = 0;
        for (int k = 0; k < 7; ++k) {
            // The first tooth on the positive side has its middle at 1.2 + 6.3 / 2 = 4.35, the one
            // on the negative side at -1.95.
            const float fMiddle = Middle + fSide * (fEnd + Widths[k] / 2);
            // Left to right along the arch: the sides fill 7 down to 1 and 8 up to 14. Places 0
            // and 15 get no value and must not be read.
            teeth[fSide < 0 ? 7 - k : 8 + k] = fMiddle;
            fEnd += Widths[k];
            addGroove(Middle + fSide * fEnd, 1);
            // Those between the cusps of molars are shallower.
            addGroove(fMiddle, k < 5 ? 0.1f : 0.5f);
        }
    }
    // Shared by both front teeth, so it is added once, outside the loop over the sides. The
    // grooves are thus not sorted by length.
    addGroove(Middle, 1);
    // The range ends 4 beyond the middle of the last teeth. On the positive side that is 57.2 + 4
    // = 61.2, short of the last groove at 63.
    const std::array<float, 16> found = FindTeethBetweenGrooves(grooves, Usual, teeth[1] - 4, teeth[14] + 4);
    for (size_t i = 1; i < 15; ++i)
        EXPECT_NEAR(found[i], teeth[i], 1.2f) << i;
}

TEST_F(MarksTest, ClicksThatAreNotForTheToothChangeNothing)
{
    const Dentition teeth = Fixtures::GeneratedTeeth();
    AddTeethObjects(document, teeth, TeethForm::WholeJaws);
    BeginMarking();
    std::map<int, ToothPoints> tooth;
    for (const ToothPoints& points : GetToothPoints(teeth.lower))
        tooth[points.nNumber] = points;
    // Tells whether the document took the point. The code is always that of the lower jaw, whose
    // teeth alone are in the map.
    const auto click = [&](const Math::GeometryObjectPoint& point) {
        return document.AddGeometryPoint({point.ptPosition, Lower, 0});
    };
    // A second click on the same spot is not the other end.
    GoTo(GetToothIndex(46));
    EXPECT_TRUE(click(tooth[46].widthPoints[0]));
    EXPECT_FALSE(click(tooth[46].widthPoints[0]));
    EXPECT_FALSE(Get(GetToothIndex(46)).AreAllPointsSet());
    history.Undo();

    // Without Tab the next tooth's points don't go to the one that is finished.
    Mark(tooth[46]);
    // A reference to the record, so later reads show what the clicks did, while gum below is a
    // copy of the old place.
    const Brackets::ToothBracket& record = *document.GetBrackets().GetToothBracket(GetToothIndex(46));
    const Point gum = record.GetBracketPoint(0);
    for (const Math::GeometryObjectPoint& point : tooth[45].widthPoints)
        EXPECT_FALSE(click(point));
    for (const Math::GeometryObjectPoint& point : tooth[45].bracketPoints)
        EXPECT_FALSE(click(point));
    EXPECT_EQ(record.GetBracketPoint(0), gum);
    // One on the tooth itself corrects it, and who chooses it may mark it anywhere.
    EXPECT_TRUE(click({gum + Point(0.5f, 0, 0.5f)}));
    EXPECT_NE(record.GetBracketPoint(0), gum);
    // The same points of 45 that were refused above are taken now, because marking begins by going
    // to 46 on purpose.
    MarkAs(46, tooth[45]);
    EXPECT_LT(record.GetBracketPoint(0).Distance(tooth[45].bracketPoints[0].ptPosition), 0.1f);
}

} // namespace
} // namespace Kiru::Measurements
