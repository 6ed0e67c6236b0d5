/*
 * Derives tooth measurements from marks that are already there: contacts and spans from the ends
 * of tooth widths, arch widths from the bracket axes, heights from the bracket points. Tables of
 * tooth pairs with the id of their measurement drive most of it, and JoinEnds picks the ends for
 * contacts and spans alike. FollowMarks brings the dependents up to date after widths have
 * changed, clearing first and calculating afterwards. PrepareForProduction completes the set
 * before an upload, and EndProduction takes the added arch length points away again.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/teeth/toothpairs.h"
#include "kiru/settings/applicationsettings.h"

#include <ranges>

namespace Kiru::Measurements
{

namespace
{

using History::HistorySet;

/// From first molar to first molar, each tooth and its neighbour.
constexpr ToothPair Contacts[] = {{4, 5, 54},   {3, 4, 55},   {2, 3, 56},   {1, 2, 57},   {0, 1, 58},
                                  {8, 0, 59},   {8, 9, 60},   {9, 10, 61},  {10, 11, 62}, {11, 12, 63},
                                  {12, 13, 64}, {20, 21, 65}, {19, 20, 66}, {18, 19, 67}, {17, 18, 68},
                                  {16, 17, 69}, {24, 16, 70}, {24, 25, 71}, {25, 26, 72}, {26, 27, 73},
                                  {27, 28, 74}, {28, 29, 75}};
/// Across two or three teeth, from end to end.
constexpr ToothPair Spans[] = {{0, 1, 58},   {2, 3, 56},   {4, 5, 54},   {0, 2, 44},
                               {8, 9, 60},   {10, 11, 62}, {12, 13, 64}, {8, 10, 45},
                               {16, 17, 69}, {18, 19, 67}, {20, 21, 65}, {16, 18, 46},
                               {24, 25, 71}, {26, 27, 73}, {28, 29, 75}, {24, 26, 47}};
/// With the contacts and these arch widths, the teeth that the production service expects the points on.
constexpr ToothPair Bindings[] = {{4, 5, 32},   {2, 3, 33},   {0, 1, 34},   {8, 9, 35},    {10, 11, 36},
                                  {12, 13, 37}, {20, 21, 38}, {18, 19, 39}, {16, 17, 40},  {24, 25, 41},
                                  {26, 27, 42}, {28, 29, 43}, {2, 4, 44},   {10, 12, 45},  {18, 20, 46},
                                  {26, 28, 47}, {2, 10, 121}, {5, 13, 122}, {18, 26, 124}, {21, 29, 125}};

// Decides two things that must agree: whether contacts are calculated, and whether spans may use
// the ids that both tables share.
bool AreContactsWanted()
{
    return ApplicationSettings::GetInstance()->CreateParIndexSegments;
}

/// Of the ends of two widths the pair that is nearest or farthest in the world; of equal ones the first.
bool JoinEnds(const CaseMeasurements& measurements, const ToothPair& teeth, bool bFarthest,
              PointToPointMeasurement* pTarget, HistorySet* pSet)
{
    const PointToPointMeasurement* pFirst = measurements.FindDistance(teeth.nFirst);
    const PointToPointMeasurement* pSecond = measurements.FindDistance(teeth.nSecond);
    // A width with a single end is no use here, as all four combinations are compared.
    if (!pTarget || !pFirst || !pSecond || !pFirst->AreBothPointsSet() || !pSecond->AreBothPointsSet())
        return false;
    // The number holds both choices: nPair 2 is the second end of the first width with the first
    // end of the second.
    const auto getEnds = [&](size_t nPair) {
        return std::pair(pFirst->data.points[nPair / 2].point, pSecond->data.points[nPair % 2].point);
    };
    // The search is for the smallest value, so for the farthest pair the distances are negated: of
    // 3 and 8, -8 wins.
    const size_t nBest = std::ranges::min({0u, 1u, 2u, 3u}, {}, [&](size_t nPair) {
        const auto [a, b] = getEnds(nPair);
        const Geometry::Geometry* pDocument = &measurements.GetDocument();
        const float fDistance = GetWorldPosition(pDocument, a).Distance(GetWorldPosition(pDocument, b));
        return bFarthest ? -fDistance : fDistance;
    });
    // Has to come before SetPoints, so that undo gets the points as they were.
    if (pSet)
        pTarget->Record(pSet);
    pTarget->SetPoints(getEnds(nBest).first, getEnds(nBest).second);
    return true;
}

} // namespace

void CaseMeasurements::CalculateParIndexSegments(HistorySet* pSet)
{
    if (!AreContactsWanted())
        return;
    for (const ToothPair& contact : Contacts) {
        // Contacts that already have a point are left alone, so the user's own marks survive.
        if (GetToothMeasurement(contact.id)->AreNoPointsSet())
            JoinEnds(*this, contact, false, GetDistance(contact.id), pSet);
    }
}

bool CaseMeasurements::CalculateMeasurementFromWidths(uint32_t nFirst, uint32_t nSecond, uint32_t id,
                                                      HistorySet* pSet)
{
    // The farthest ends are the outer ones, so the distance runs across both teeth and what stands
    // between them.
    return JoinEnds(*this, {nFirst, nSecond, id}, true, GetDistance(id), pSet);
}

// False if one of the teeth has no reference points or the distance isn't there. True says nothing
// about hits: an axis may still miss its tooth.
bool CaseMeasurements::CalculateMeasurementFromBracketAxes(uint32_t nFirst, uint32_t nSecond, uint32_t id,
                                                           HistorySet* pSet)
{
    const uint32_t teeth[] = {nFirst, nSecond};
    const Brackets::CaseBrackets& brackets = document_.GetBrackets();
    const bool bAxes = std::ranges::all_of(teeth, [&](uint32_t nTooth) {
        return brackets.GetToothBracket(nTooth) && brackets.GetToothBracket(nTooth)->HasReferencePoints();
    });
    PointToPointMeasurement* pTarget = bAxes ? GetDistance(id) : nullptr;
    if (!pTarget)
        return false;
    if (pSet)
        pTarget->Record(pSet);
    for (size_t i = 0; i < 2; ++i) {
        const auto hit = brackets.GetToothBracket(teeth[i])->IntersectAxisWithFaces(
            document_.GetToothObjectByIndex(teeth[i]));
        // Each end stands for itself; where the axis misses the faces, the old point stays.
        if (!hit)
            continue;
        pTarget->data.points[i] = {*hit, true};
        pTarget->data.visible = true;
        pTarget->data.disabled = false;
    }
    return true;
}

// Goes by the tables, so one tooth can change several distances. A span whose other width isn't
// marked yet is passed over by JoinEnds.
void CaseMeasurements::UpdateDependentToothDistances(uint32_t nTooth, HistorySet* pSet)
{
    // An id can stand in both tables: 58 is the gap between the teeth 0 and 1 as a contact, with
    // the nearest ends, and the way across both as a span, with the farthest.
    for (const ToothPair& span : Spans) {
        // Where the contacts are wanted, these numbers are theirs.
        if (span.Has(nTooth) && (span.id < FirstContactId || !AreContactsWanted()))
            CalculateMeasurementFromWidths(span.nFirst, span.nSecond, span.id, pSet);
    }
    for (const ToothPair& width : ArchWidths) {
        if (width.Has(nTooth))
            CalculateMeasurementFromBracketAxes(width.nFirst, width.nSecond, width.id, pSet);
    }
}

void CaseMeasurements::FollowMarks(const std::bitset<ToothCount>& teeth)
{
    // Takes the undo steps of the clearing and goes away with them at the end, so they don't reach
    // the user's history.
    HistorySet dropped;
    for (uint32_t nTooth = 0; nTooth < ToothCount; ++nTooth) {
        // The width of a tooth has the number of the tooth as its id.
        const Measurement* pWidth = GetToothMeasurement(nTooth);
        if (teeth[nTooth] && (pWidth->IsDisabled() || !pWidth->IsComplete()))
            ClearDependents(nTooth, dropped);
    }
    for (uint32_t nTooth = 0; nTooth < ToothCount; ++nTooth) {
        if (teeth[nTooth])
            UpdateDependentToothDistances(nTooth);
    }
    // Fills only empty contacts, so it comes after the clearing.
    CalculateParIndexSegments(nullptr);
}

void CaseMeasurements::ClearDependents(uint32_t nTooth, HistorySet& set)
{
    const auto clear = [&](uint32_t id) {
        PointToPointMeasurement* pDistance = FindDistance(id);
        // Tooth 0 meets id 58 among the contacts and again among the spans; the second time it is
        // empty and adds no further step to the set.
        if (pDistance && !pDistance->AreNoPointsSet())
            pDistance->ClearPoints(&set);
    };
    for (const std::span<const ToothPair> pairs :
         {std::span<const ToothPair>(Contacts), {Spans}, {ArchWidths}}) {
        for (const ToothPair& pair : pairs) {
            if (pair.Has(nTooth))
                clear(pair.id);
        }
    }
    // Heights belong to one tooth and stand in no table; their ids follow the tooth numbers.
    clear(FirstHeightId + nTooth);
}

bool CaseMeasurements::CreateBracketWidthMeasurements()
{
    for (uint32_t nTooth = 0; nTooth < ToothCount; ++nTooth) {
        const Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(nTooth);
        if (!pBracket || !pBracket->AreBracketPointsSet())
            continue;
        // The distance between the first two bracket points goes under the height ids. Unlike the
        // contacts, a height is set anew even if it has points.
        if (PointToPointMeasurement* pHeight = GetDistance(FirstHeightId + nTooth))
            pHeight->SetPoints(pBracket->GetBracketObjectPoint(0), pBracket->GetBracketObjectPoint(1));
    }
    return true;
}

void CaseMeasurements::CreateFrontWidthMeasurement()
{
    const Brackets::ToothBracket* pUpper = document_.GetBrackets().GetToothBracket(0);
    const Brackets::ToothBracket* pLower = document_.GetBrackets().GetToothBracket(24);
    // The file may have had it.
    if (std::ranges::any_of(vMeasurements, [](const auto& p) { return p->GetName() == FrontWidthName; }))
        return;
    // Both teeth must have their bracket points, since the distance joins the first one of each.
    if (!ApplicationSettings::GetInstance()->DoFrontMeasurement || !pUpper || !pLower ||
        !pUpper->AreBracketPointsSet() || !pLower->AreBracketPointsSet())
        return;
    const auto pFront = Utils::MakeRef<PointToPointMeasurement>(&document_, NoProjection, FrontWidthName);
    pFront->SetPoints(pUpper->GetBracketObjectPoint(0), pLower->GetBracketObjectPoint(0));
    // Hidden at first, and without an undo step.
    pFront->SetVisibleNoHistory(false);
    vMeasurements.emplace_back(pFront.get());
}

void CaseMeasurements::AssignTeethToMeasurements(HistorySet* pSet)
{
    // The teeth in Bindings needn't be those that were measured: 44 spans the teeth 0 to 2 but is
    // assigned to 2 and 4. Spans itself is therefore not walked here.
    for (const std::span<const ToothPair> pairs :
         {std::span<const ToothPair>(Bindings), {Contacts}, {ArchWidths}}) {
        for (const auto& [nFirst, nSecond, id] : pairs) {
            if (PointToPointMeasurement* pDistance = FindDistance(id))
                pDistance->SetObjectIds(document_.GetToothTypeFromIndex(nFirst),
                                        document_.GetToothTypeFromIndex(nSecond), pSet);
        }
    }
}

void CaseMeasurements::PrepareForProduction()
{
    // The calculations come first, because the points they set bring the objects of the widths and
    // brackets with them.
    CalculateParIndexSegments(nullptr);
    CreateBracketWidthMeasurements();
    for (uint32_t nTooth = 0; nTooth < ToothCount; ++nTooth)
        UpdateDependentToothDistances(nTooth);
    // Who takes back his last work after an upload has none of this in mind.
    HistorySet dropped;
    // Must follow the calculations, which would otherwise replace the assigned points with new
    // ones.
    AssignTeethToMeasurements(&dropped);
    // The service wants a point for the length of each arch, picked or not.
    for (const uint32_t id : ArchLengths | std::views::transform(&ToothPair::id)) {
        // The default point lies at the origin, which is how EndProduction finds it again. Arch
        // lengths with a point of their own are left as they are.
        if (!GetDistance(id) && GetToothMeasurement(id)->AreNoPointsSet())
            GetToothMeasurement(id)->AddPoint({}, &dropped);
    }
}

void CaseMeasurements::EndProduction()
{
    // As in PrepareForProduction, the steps are thrown away, so the user can't bring the added
    // points back by undo.
    HistorySet dropped;
    for (const uint32_t id : ArchLengths | std::views::transform(&ToothPair::id)) {
        // Looks the id up without creating an entry for it.
        const auto found = mToothMeasurements.find(id);
        // Nobody hits the origin to the last digit.
        if (found != mToothMeasurements.end() && found->second->IsPointSet(0) &&
            found->second->data.points[0].point.ptPosition == Math::Point())
            found->second->ClearPoints(&dropped);
    }
}

} // namespace Kiru::Measurements
