/*
 * Works out how the gum follows teeth that move. FindNecks makes control points for the teeth from
 * their places at the scan, and firm ones for what else stands in the gum; GetPulls makes the
 * matrices by which moved teeth have shifted since. Both maps go by the tooth's code, or by
 * GetCodeBehind for what stands behind a tooth, so the two must form codes alike. Places are in
 * the tissue's coordinates, into which the matrix that VisitTeeth passes on takes the points of a
 * tooth.
 */
#include "kiru/aligners/softtissue.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/gumaround.h"
#include "kiru/aligners/toothway.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/math/transforms.h"
#include "kiru/settings/applicationsettings.h"

#include <algorithm>
#include <cfloat>
#include <iterator>
#include <span>
#include <utility>
#include <vector>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using ControlPoint = Geometry::VertexWeights::ControlPoint;

namespace
{

Math::Point GetMiddleOfNeck(const Brackets::ToothBracket& bracket)
{
    return (bracket.GetToothMeasurementPoint(2) + bracket.GetToothMeasurementPoint(3)) * 0.5f;
}

bool IsNearTo(std::span<const Math::Point> places, const Math::Point& place)
{
    // In millimetres.
    constexpr float Near = 1;
    return std::ranges::any_of(places, [&place](const Math::Point& p) { return place.Distance(p) < Near; });
}

/// Adds those that lie apart from the others.
void AddApart(std::vector<Math::Point>& places, const Math::Point& place)
{
    // What comes first stays, so the order of the calls decides which places remain: one that is
    // 0.4 mm from a kept place is dropped.
    if (!IsNearTo(places, place))
        places.push_back(place);
}

/// Of a tooth, all that lies below its margin, and that itself.
std::vector<Math::Point> FindRoot(const GeometryObject& tooth, const Math::Matrix& place,
                                  std::span<const Math::Point> margin, const Math::Vector& towardsCrown)
{
    std::vector<Math::Point> root;
    if (margin.empty())
        return root;
    for (const Math::Point& p : margin)
        AddApart(root, p);
    const auto getHeight = [&towardsCrown](const Math::Point& p) { return towardsCrown.Dot(p); };
    // A vertex above the highest margin place can't lie below the nearest one, which spares it the
    // search through the margin. The nearest decides in the end, because the margin may rise and
    // fall around the tooth.
    const float fHighest = getHeight(*std::ranges::max_element(margin, {}, getHeight));
    for (const Geometry::Vertex& vertex : tooth.vecVertices) {
        const Math::Point p = vertex.ptPosition * place;
        if (getHeight(p) > fHighest)
            continue;
        const auto getWay = [&p](const Math::Point& other) { return p.Distance(other); };
        if (getHeight(p) < getHeight(*std::ranges::min_element(margin, {}, getWay)))
            AddApart(root, p);
    }
    return root;
}

/// Calls visit with each tooth that has its points, these, and its place when the gum was scanned.
template <typename Visitor>
void VisitTeeth(const GeometryObject& tissue, const Math::Matrix& toTissue, const Visitor& visit)
{
    const CaseAligners& aligners = tissue.owner->GetAligners();
    if (!aligners.bSoftTissueFollows)
        return;
    for (GeometryObject* pTooth :
         aligners.GetTeeth(tissue.IsLowerJawObject() ? LowerJawOnly : UpperJawOnly)) {
        // A tooth without a bracket has no measurement points to go by and is passed over, so it
        // gets neither a neck nor a pull.
        if (const auto* pBracket =
                tissue.owner->GetBrackets().GetBracket(static_cast<uint32_t>(pTooth->typeCode)))
            visit(*pTooth, *pBracket, Product(toTissue, ToothWay(*pTooth).start));
    }
}

Math::Matrix GetWayToTissue(const GeometryObject& tissue)
{
    Math::Matrix toTissue;
    tissue.GetTransform(toTissue).Invert();
    return toTissue;
}

/// Behind the last tooth of a side, what stands higher than its margin. That isn't its gum, but may be a
/// tooth that nobody has cut out, and shows too little to be known for one.
std::vector<Math::Point> FindHighBehind(const GeometryObject& gum, const ControlPoint& last,
                                        const ControlPoint& before)
{
    // In millimetres. The gum right at the margin is its own.
    constexpr float Higher = 0.5f, AtMargin = 1;
    std::vector<Math::Point> places;
    if (last.margin.empty())
        return places;
    for (const Geometry::Vertex& vertex : gum.vecVertices) {
        const Math::Point& p = vertex.ptPosition;
        const auto getWay = [&p](const Math::Point& other) { return p.Distance(other); };
        // Left out is what lies farther off than twice the neck's radius, or on that side of the
        // last neck where the tooth before it stands.
        if (getWay(last.ptPosition) > 2 * last.nRadius ||
            (p - last.ptPosition).Dot(last.ptPosition - before.ptPosition) < 0)
            continue;
        const Math::Point& margin = *std::ranges::min_element(last.margin, {}, getWay);
        // A vertex 0.8 mm above the nearest margin place and 1.5 mm away from it counts; one 0.8
        // mm above and 0.9 mm away doesn't.
        if ((p - margin).Dot(last.towardsCrown) > Higher && getWay(margin) > AtMargin)
            AddApart(places, p);
    }
    return places;
}

/// No tooth has such a code.
uint32_t GetCodeBehind(uint32_t nTooth, bool bSinks)
{
    constexpr uint32_t Sinks = 1u << 31;
    // Tooth code 0x2F00 gives 0xFFFFD0FF for what sinks and 0x7FFFD0FF for what doesn't. Both stay
    // clear of the tooth codes as long as those leave the upper bits unused.
    return bSinks ? ~nTooth : ~nTooth ^ Sinks;
}

/// Something in the gum that no tooth takes along.
ControlPoint MakeFirm(std::vector<Math::Point> places, const Math::Vector& towardsCrown)
{
    // places must not be empty, since max_element would then have nothing to point at. The radius
    // reaches to the farthest place: two places 4 mm apart give 2.
    Math::Point middle;
    for (const Math::Point& p : places)
        middle += p / static_cast<float>(places.size());
    const auto getWay = [&middle](const Math::Point& p) { return middle.Distance(p); };
    const float fRadius = getWay(*std::ranges::max_element(places, {}, getWay));
    return {middle, fRadius, {}, towardsCrown, std::move(places), true};
}

} // namespace

std::map<uint32_t, ControlPoint> FindNecks(GeometryObject& tissue)
{
    // Heights are taken along this, so that they grow towards the tip of a tooth in both jaws,
    // though z runs the other way in the upper one.
    const Math::Vector towardsCrown{0, 0, tissue.IsLowerJawObject() ? 1.0f : -1.0f};
    std::map<uint32_t, ControlPoint> necks;
    std::map<uint32_t, float> tips;
    StageRecipe recipe;
    recipe.gingiva = {{GetUncut(tissue), {}}};
    VisitTeeth(tissue, GetWayToTissue(tissue),
               [&](GeometryObject& tooth, const Brackets::ToothBracket& bracket, const Math::Matrix& rest) {
                   const auto code = static_cast<uint32_t>(tooth.typeCode);
                   // Without a cut contour the margin stays empty, and FindRoot and FindHighBehind
                   // then find nothing for this tooth.
                   std::vector<Math::Point> margin;
                   const auto& contours = tissue.owner->GetContours().cutContours;
                   if (const auto contour = contours.find(tissue.owner->GetToothSlot(code));
                       contour != contours.end()) {
                       for (const Math::GeometryObjectPoint& point : contour->second->aPoints)
                           margin.push_back(point.ptPosition * rest);
                   }
                   const float fWidth =
                       (bracket.GetToothMeasurementPoint(0) - bracket.GetToothMeasurementPoint(1)).Length();
                   const Geometry::GeometryObjectRef pWhole = GetUncut(tooth);
                   std::vector<Math::Point> root = FindRoot(*pWhole, rest, margin, towardsCrown);
                   float& fTip = tips.try_emplace(code, -FLT_MAX).first->second;
                   for (const Geometry::Vertex& vertex : pWhole->vecVertices)
                       fTip = std::max(fTip, static_cast<float>(towardsCrown.Dot(vertex.ptPosition * rest)));
                   necks[code] = {GetMiddleOfNeck(bracket) * rest,
                                  fWidth *
                                      ApplicationSettings::GetInstance()->GetSoftTissueMovementMultiplier(),
                                  std::move(margin), towardsCrown, std::move(root)};
                   recipe.teeth.push_back({.pMesh = pWhole, .place = rest, .nFdiNumber = code >> 8 & 0xFF});
               });
    // In millimetres. Their sides are hardly seen, and go on so far below what is.
    constexpr float ToMargin[] = {0, 1, 2, 3};
    std::map<uint32_t, std::vector<Math::Point>> crowns;
    for (const Geometry::ScanPlace& crown : FindUncutTops(recipe, -towardsCrown)) {
        for (const float fDepth : ToMargin)
            AddApart(crowns[crown.nTooth], crown.place - towardsCrown * fDepth);
    }
    constexpr uint32_t SecondMolar = 7;
    const auto getHeight = [&towardsCrown](const Math::Point& p) { return towardsCrown.Dot(p); };
    // Code 0x2F00 holds the number 47, which is side 4 and place 7.
    const auto getNumber = [](const auto& neck) { return neck.first >> 8 & 0xFF; };
    const auto getSide = [&](const auto& neck) { return getNumber(neck) / 10; };
    // The map is ordered by code, so the teeth of a side follow one another and the last of them
    // stands furthest back. A side with a single tooth is skipped, as it takes two to tell which
    // way is behind. The firm points must not be in necks yet, or they would be taken for
    // neighbours.
    for (auto last = necks.begin(); last != necks.end(); ++last) {
        const auto next = std::next(last);
        if (last == necks.begin() || getSide(*std::prev(last)) != getSide(*last) ||
            (next != necks.end() && getSide(*next) == getSide(*last)))
            continue;
        const std::vector<Math::Point> behind =
            FindHighBehind(*recipe.gingiva[0].pMesh, last->second, std::prev(last)->second);
        const auto isThere = [&behind](const auto& crown) {
            return std::ranges::any_of(crown.second, [&](const auto& p) { return IsNearTo(behind, p); });
        };
        // What has already been found as a crown must not become a second control point, so the
        // places behind are then joined to that crown.
        const auto known = std::ranges::find_if(crowns, isThere);
        // Behind a second molar, only what would rise above it when that sinks is rather a pad. Else a tooth
        // may stand there, which stays.
        const uint32_t nPlace = getNumber(*last) % 10;
        const auto isHigh = [&](const Math::Point& p) {
            return getHeight(p) > tips[last->first] - LowBehindTooth;
        };
        // Behind a third molar it sinks along, and behind a first molar or a tooth further forward
        // it doesn't. Behind a second molar it does if some of it stands higher than
        // LowBehindTooth below that molar's tip.
        const bool bSinks =
            nPlace > SecondMolar || (nPlace == SecondMolar && std::ranges::any_of(behind, isHigh));
        std::vector<Math::Point>& places =
            known != crowns.end() ? known->second : crowns[GetCodeBehind(last->first, bSinks)];
        places.insert(places.end(), behind.begin(), behind.end());
    }
    for (auto& [nCode, places] : crowns) {
        // The loop above makes an entry even where nothing was found behind a tooth, and MakeFirm
        // can't take an empty list.
        if (!places.empty())
            necks[nCode] = MakeFirm(std::move(places), towardsCrown);
    }
    return necks;
}

std::map<uint32_t, Math::Matrix> GetPulls(const GeometryObject& tissue)
{
    std::map<uint32_t, Math::Matrix> pulls;
    const bool bLower = tissue.IsLowerJawObject();
    const Math::Matrix toTissue = GetWayToTissue(tissue);
    VisitTeeth(
        tissue, toTissue,
        [&](const GeometryObject& tooth, const Brackets::ToothBracket& bracket, const Math::Matrix& rest) {
            Math::Matrix shown;
            const Math::Matrix now = Product(toTissue, tooth.GetTransform(shown));
            // What rounding leaves of no movement isn't worth bending a million vertices.
            const auto hasMoved = [&](uint32_t i) {
                // Four points are compared, because a tooth that turns may leave some of them
                // where they were.
                const Math::Point p = bracket.GetToothMeasurementPoint(i);
                return (p * rest).Distance(p * now) > 1e-3;
            };
            if (!hasMoved(0) && !hasMoved(1) && !hasMoved(2) && !hasMoved(3))
                return;
            const Math::Point middle = GetMiddleOfNeck(bracket);
            const Math::Vector way = middle * now - middle * rest;
            const auto nCode = static_cast<uint32_t>(tooth.typeCode);
            // A tooth can go back only where none stands, and takes the gum along, as it does when it sinks.
            const float fBack = std::max(way.y, 0.0f),
                        fSunk = bLower ? std::min(way.z, 0.0f) : std::max(way.z, 0.0f);
            // For a lower tooth that went 0.4 along y and 0.2 down, what doesn't sink gets (0,
            // 0.4, 0) and what sinks (0, 0.4, -0.2). Ways forward or out of the gum count as 0,
            // and a shift of nothing makes no entry. FindNecks uses such codes only behind the
            // last tooth of a side, while here other moved teeth may get them too.
            for (const bool bSinks : {false, true}) {
                if (const Math::Vector ofBehind(0, fBack, bSinks ? fSunk : 0); ofBehind != Math::Vector())
                    pulls[GetCodeBehind(nCode, bSinks)] = Math::Translation(ofBehind);
            }
            // The inverse takes a place in the gum back into the tooth, and now brings it to where
            // the tooth is shown, so that the pull holds its turn as well as its shift.
            pulls[nCode] = Product(now, Inverse(rest));
        });
    return pulls;
}

} // namespace Kiru::Aligners
