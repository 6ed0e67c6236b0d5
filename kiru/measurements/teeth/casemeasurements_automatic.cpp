/*
 * Marks the tooth measurements 128 to 134 without the user, starting from the bracket points of
 * six teeth. A Tooth gathers these points and sorts its two ends, and the search functions turn
 * them into half-spaces that narrow down where a cusp or fissure may lie. Searches then runs all
 * of them, grouped by object, and the landmarks found go into new distances and angles that take
 * the place of the old ones. If an object, a bracket or the points of a molar are lacking, some of
 * the measurements are only put there empty.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/anglemeasurement.h"
#include "kiru/surface/landmarks.h"

namespace Kiru::Measurements
{

namespace
{

using Geometry::LandmarkSearch;
using Math::GeometryObjectPoint;
using Math::Point;
using Math::Vector;
using Landmark = std::optional<GeometryObjectPoint>;

/// What is known of a tooth, in the coordinates of its object, which may be its whole jaw.
struct Tooth {
    // Either pointer may end up null. Without a bracket the points stay unset, so pObject and
    // pBracket have to be checked before anything else is used.
    Tooth(const Geometry::Geometry& document, uint32_t nTooth)
        : pObject(document.HasTeeth()
                      ? document.GetGeometryObjectOfType(document.GetToothTypeFromIndex(nTooth))
                      : document.GetToothObjectByIndex(nTooth)),
          pBracket(document.GetBrackets().GetToothBracket(nTooth))
    {
        if (!pBracket)
            return;
        outer = pBracket->GetBracketPoint(0);
        outerCusp = pBracket->GetBracketPoint(1);
        innerCusp = pBracket->GetBracketPoint(2);
        inner = pBracket->GetBracketPoint(3);
        neck = pBracket->GetReferencePoint(0);
        above = pBracket->GetReferencePoint(1);
        // The ends were marked in any order. The model frame is a mirror image.
        mesial = pBracket->GetToothMeasurementPoint(0);
        distal = pBracket->GetToothMeasurementPoint(1);
        // Inwards, upwards and mesial to distal form a triple product whose sign depends on the
        // quadrant: negative for the indices 0 to 7 and 16 to 23, not negative for the others.
        // Exchanging the ends flips the sign, so a wrong one means that they are the wrong way
        // round. A positive product for tooth 5 swaps them, for tooth 13 it doesn't.
        const Vector inwards = pBracket->GetBracketPointForFrontTooth() - outer;
        const bool bOddQuadrant = nTooth / 8 % 2 == 0;
        if ((inwards.Cross(above - neck).Dot(distal - mesial) < 0) != bOddQuadrant)
            std::swap(mesial, distal);
    }

    GeometryObjectPoint On(const Point& p) const { return {p, static_cast<uint32_t>(pObject->typeCode), 0}; }
    // Empty when the ends weren't marked, and the measurement then keeps its old point.
    Landmark GetEnd(const Point& end) const
    {
        return pBracket->HasToothMeasurementPoints() ? Landmark(On(end)) : std::nullopt;
    }
    Vector GetUp() const { return above - neck; }

    const Geometry::GeometryObject* pObject;
    const Brackets::ToothBracket* pBracket;
    /// The anatomical points of a back tooth, its long axis and its width.
    Point outer, outerCusp, innerCusp, inner;
    Point neck, above;
    Point mesial, distal;
};

/// On the crown: the axis leaves a closed tooth or model a second time.
LandmarkSearch GetFissure(const Tooth& t)
{
    return {{{t.neck, t.GetUp()}}, {t.above, -t.GetUp()}, true};
}

/// Of an upper first molar: the tip of the outer mesial cusp, and that of the inner distal one.
std::array<LandmarkSearch, 2> GetCuspsOf16(const Tooth& t)
{
    // The vector a runs from mesial to distal and f from outer to inner. The first search is
    // bounded across the tooth by outer and mesial, and along it by mesial and outer; the second
    // across by mesial and inner, and along by outer and distal. Each box thus holds one quarter
    // of the crown.
    const Vector a = t.distal - t.mesial;
    const Vector f = t.inner - t.outer;
    const Geometry::HalfSpace level{t.neck, t.GetUp()};
    return {{{{{t.outer, f}, {t.mesial, -f}, {t.outer, -a}, {t.mesial, a}}, level},
             {{{t.distal, -a}, {t.inner, -f}, {t.mesial, f}, {t.outer, a}}, level}}};
}

// In the same order as GetCuspsOf16, the outer mesial cusp first. The limits differ: the boxes
// meet at above across the tooth, and at inner along it.
std::array<LandmarkSearch, 2> GetCuspsOf26(const Tooth& t)
{
    const Vector a = t.distal - t.mesial;
    const Vector f = t.inner - t.outer;
    const Geometry::HalfSpace level{t.neck, t.GetUp()};
    return {{{{{t.outer, f}, {t.above, -f}, {t.mesial, a}, {t.inner, -a}}, level},
             {{{t.inner, -f}, {t.distal, -a}, {t.above, f}, {t.inner, a}}, level}}};
}

/// The tip of the outer distal cusp of a lower first molar.
LandmarkSearch GetLowerCusp(const Tooth& t, bool bLeft, bool bSegmented)
{
    // Here a points outwards, against the f of the upper molars.
    const Vector a = t.outer - t.inner;
    const Vector b = t.distal - t.mesial;
    // The object is the whole jaw here, so the box is closed around the distal outer quarter of
    // the tooth, from its middle to outer and distal.
    if (!bSegmented) {
        const Point& middle = bLeft ? t.above : t.neck;
        return {{{t.outer, -a}, {middle, a}, {t.distal, -b}, {middle, b}}, {t.neck, t.GetUp()}};
    }
    if (bLeft)
        return {{{t.mesial, a}, {t.inner, b}, {t.distal, -b}, {t.outer, -a}}, {t.inner, t.GetUp()}};
    const Vector along = GetUnit(b);
    // Moves the distal limit back by 0.66 of the way to the inner cusp, measured along the tooth.
    // With the cusp at 3 and distal at 9, the way is -6 and the limit lies at 5.04.
    const Point limit = t.distal + along * (0.66f * along.Dot(t.innerCusp - t.distal));
    return {{{t.mesial, a}, {t.inner, b}, {limit, -b}, {t.outer, -a}}, {t.outer, t.innerCusp - t.inner}};
}

/// Teeth of one object share their pass over its vertices.
class Searches
{
public:
    // Keeps the address of the result, which must stay in place until Run has written to it.
    void Add(const Tooth& tooth, LandmarkSearch search, Landmark& result)
    {
        Group& group = groups_[tooth.pObject];
        group.searches.push_back(std::move(search));
        group.results.push_back(&result);
    }

    void Run() const
    {
        for (const auto& [pObject, group] : groups_) {
            const auto found = Geometry::FindLandmarks(pObject->vecVertices, group.searches);
            for (size_t i = 0; i < found.size(); ++i) {
                // A search without a hit leaves its result empty.
                if (found[i])
                    *group.results[i] = {*found[i], static_cast<uint32_t>(pObject->typeCode), 0};
            }
        }
    }

private:
    struct Group {
        std::vector<LandmarkSearch> searches;
        std::vector<Landmark*> results;
    };
    std::map<const Geometry::GeometryObject*, Group> groups_;
};

/// The point, moved onto the plane through three others.
Landmark Project(const Geometry::Geometry& document, const Tooth& tooth, const Landmark& point,
                 const std::array<Landmark, 3>& through)
{
    if (!point || !through[0] || !through[1] || !through[2])
        return {};
    // Reads the landmark unchecked, so the test for missing points has to come first.
    const auto inWorld = [&](const Landmark& landmark) { return GetWorldPosition(&document, *landmark); };
    Math::Plane plane;
    plane.SetFromPoints(inWorld(through[0]), inWorld(through[1]), inWorld(through[2]));
    if (!IsPlane(plane))
        return {};
    // The foot was calculated in the world, hence NoObject; it is then expressed on the tooth's
    // object like the other points.
    return GetPointOn(*tooth.pObject,
                      {GetFootOnPlane(inWorld(point), plane), Geometry::GeometryObjectTypes::NoObject, 0});
}

} // namespace

void CaseMeasurements::CalculateAutomaticToothMeasurements()
{
    const auto replace = [this](uint32_t id, Measurement* pNew, std::initializer_list<Landmark> points) {
        // A point that isn't found stays as it was.
        Utils::Ref<Measurement>& pOld = mToothMeasurements[id];
        // Old points are taken over only if their number fits the new list, since they are matched
        // by index.
        if (pOld && pOld->GetPointCount() == points.size())
            pNew->data.points = pOld->data.points;
        for (size_t i = 0; i < points.size(); ++i) {
            if (const Landmark& point = points.begin()[i])
                pNew->data.points[i] = {*point, true};
        }
        // Comes last, since the old points are read through pOld until here.
        pOld = pNew;
    };
    const auto setDistance = [&](uint32_t id, uint32_t nMode, const wchar_t* name,
                                 std::initializer_list<Landmark> points) {
        replace(id, Utils::MakeRef<PointToPointMeasurement>(&document_, nMode, name), points);
    };
    const auto setAngle = [&](uint32_t id, const wchar_t* name, std::initializer_list<Landmark> points) {
        replace(id, Utils::MakeRef<AngleMeasurement>(&document_, name), points);
    };

    // Each quadrant has 8 indices, counted from the midline, so 13 = 8 + 5 is the sixth tooth of
    // the second one.
    const Tooth t16(document_, 5), t13(document_, 2), t26(document_, 13), t23(document_, 10);
    const Tooth t36(document_, 21), t46(document_, 29);
    // Objects and brackets are needed of all six. The bracket points are asked of the molars
    // alone, as t13 and t23 only give their ends.
    const bool bThere = std::ranges::all_of(std::array{&t16, &t13, &t26, &t23, &t36, &t46},
                                            [](const Tooth* p) { return p->pObject && p->pBracket; });
    if (!bThere || !std::ranges::all_of(std::array{&t16, &t26, &t36, &t46},
                                        [](const Tooth* p) { return p->pBracket->AreBracketPointsSet(); })) {
        // An empty list doesn't fit an old measurement with points, so nothing is taken over from
        // it. 130 and 134 stay untouched.
        for (const uint32_t id : {128, 129, 133})
            setDistance(id, UpperProjection, L"", {});
        if (bThere) {
            setAngle(131, L"", {});
            setAngle(132, L"", {});
        }
        return;
    }

    Landmark fissure16, fissure26, tip16, tip26, side16, side26, cusp36, cusp46;
    Searches searches;
    searches.Add(t16, GetFissure(t16), fissure16);
    searches.Add(t26, GetFissure(t26), fissure26);
    searches.Add(t16, GetCuspsOf16(t16)[0], tip16);
    searches.Add(t16, GetCuspsOf16(t16)[1], side16);
    searches.Add(t26, GetCuspsOf26(t26)[0], tip26);
    searches.Add(t26, GetCuspsOf26(t26)[1], side26);
    searches.Add(t36, GetLowerCusp(t36, true, document_.HasTeeth()), cusp36);
    searches.Add(t46, GetLowerCusp(t46, false, document_.HasTeeth()), cusp46);
    // Until this has run, the landmarks above are empty.
    searches.Run();

    const Landmark mesial23 = t23.GetEnd(t23.mesial);
    const Landmark mesial13 = t13.GetEnd(t13.mesial);
    const Landmark distal13 = t13.GetEnd(t13.distal);
    setDistance(128, UpperProjection, L"TM_MODELL_TPW", {t16.On(t16.inner), t26.On(t26.inner)});
    setDistance(129, UpperProjection, L"TM_16_TO_26_CENTRAL_FISSURE", {fissure16, fissure26});
    setDistance(130, UpperProjection, L"TM_16_26_MP", {side16, side26});
    // The plane goes through the first two points as well, so the whole angle lies in it.
    setAngle(131, L"TM_ANGLE_16_TO_23",
             {mesial23, tip16, Project(document_, t16, side16, {tip16, mesial23, distal13})});
    setAngle(132, L"TM_ANGLE_16_TO_23",
             {mesial13, tip26, Project(document_, t26, side26, {tip26, distal13, mesial13})});
    setDistance(133, UpperProjection, L"TM_36_46_DB_CUSP", {cusp36, cusp46});
    setDistance(134, LowerProjection, L"TM_36_46_BC", {t36.On(t36.outerCusp), t46.On(t46.outerCusp)});
}

} // namespace Kiru::Measurements
