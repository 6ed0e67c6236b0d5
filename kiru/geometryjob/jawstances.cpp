#include "kiru/geometryjob/jawstances.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/jawbite.h"
#include "kiru/surface/ridgestance.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <numeric>
#include <vector>

namespace Kiru::Geometry
{

using Math::Vector;

namespace
{

/// There is gum on both sides of the front teeth as far as in a whole jaw, wherever teeth are left.
bool ReachesToBothSides(const Relief& relief, const JawStance& stance)
{
    // In millimetres.
    constexpr float LeastOfSide = 24, OfFront = 3;
    const Vector toFront = Math::GetUnit(stance.toFront), aside = toFront.Cross(stance.toCusps);
    std::vector<Math::Point> row;
    for (const Cusp& cusp : FindBitingCusps(relief.cusps, -stance.toCusps))
        row.push_back(cusp.place);
    if (row.empty())
        return false;
    const auto getAhead = [&](const Math::Point& p) { return toFront.Dot(p); };
    const double fFront = getAhead(*std::ranges::max_element(row, {}, getAhead)) - OfFront;
    std::erase_if(row, [&](const Math::Point& p) { return getAhead(p) < fFront; });
    const double fMiddle = aside.Dot(std::reduce(row.begin(), row.end()) / static_cast<float>(row.size()));
    const auto [first, last] =
        std::ranges::minmax(relief.samples.places, {}, [&](const Math::Point& p) { return aside.Dot(p); });
    return std::min(fMiddle - aside.Dot(first), aside.Dot(last) - fMiddle) > LeastOfSide;
}

/// A few teeth that are left in a whole jaw may lean as they like, and the ridge tells it all. Where only a
/// part of it is there, they still tell the front.
std::optional<JawStance> FindStanceOfJaw(const Relief& relief, bool bUpper)
{
    constexpr float WithoutDoubt = 0.9f;
    std::optional<JawStance> stance = FindStance(relief, bUpper);
    const bool bFrontTold = stance && stance->toFront.Length() > WithoutDoubt;
    // Crowded teeth may seem to lean aside, and the ridge as well, but hardly both. Front teeth reach over
    // those of the other jaw, so without side teeth behind them they seem to rise. The ridge seems to sink as
    // much, and both together tell it as well as a whole row does.
    constexpr float MostOfBothSides = 12;
    const bool bOneSide = stance && stance->fUncertainty >= MostOfBothSides;
    if (stance && bFrontTold && (stance->IsOfWholeArch() || stance->bMostlyTeeth) && HasWholeRidge(relief) &&
        (!bOneSide || ReachesToBothSides(relief, *stance))) {
        // Teeth of one side hardly tell how a jaw leans, so there the ridge does.
        JawStance ridge = bOneSide ? *FindStanceOfRidge(relief, bUpper) : *FindStanceOfRidge(relief);
        if (stance->toCuspsOfSides != Vector()) {
            const Vector aside = Math::GetUnit(stance->toFront.Cross(stance->toCusps));
            ridge.toCusps = stance->toCusps + aside * aside.Dot(ridge.toCusps);
        }
        if (bOneSide) {
            stance->toCusps = ridge.toCusps;
            stance->toFront = (stance->toFront + ridge.toFront) / 2.0f;
        } else {
            stance->toCusps = Math::GetUnit(stance->toCusps + ridge.toCusps);
        }
        stance->toFront -= stance->toCusps * stance->toCusps.Dot(stance->toFront);
        stance->fUncertainty = std::min(stance->fUncertainty, ridge.fUncertainty);
        stance->fRowUncertainty = std::min(stance->fRowUncertainty, ridge.fUncertainty);
    }
    if (stance && (stance->IsOfPartAlone() || (bFrontTold && stance->IsOfWholeArch())))
        return stance;
    std::optional<JawStance> ridge = FindStanceOfRidge(relief, bUpper);
    // It may look aside where a part of one side wasn't scanned.
    constexpr float FrontOfWhole = 20;
    if (stance && HasWholeRidge(relief) &&
        !(bFrontTold && GetAngle(stance->toFront, ridge->toFront) > FrontOfWhole)) {
        ridge->fFrontUncertainty = FrontOfWhole;
        return ridge;
    }
    if (ridge && stance) {
        constexpr float WithTeeth = 30, FrontWithTeeth = 35;
        ridge->fUncertainty = WithTeeth;
        ridge->fFrontUncertainty = FrontWithTeeth;
        if (stance->IsFrontCertain())
            ridge->toFront = stance->toFront - ridge->toCusps * ridge->toCusps.Dot(stance->toFront);
    }
    return ridge ? ridge : stance;
}

/// Whether the biting planes of two whole arches lie on each other as they do by nature.
bool AreBitesParallel(const JawStance& upper, const JawStance& lower, bool bMeeting = false)
{
    // In degrees. From left to right both are level. Upper front teeth reach over the lower ones: by much in
    // a deep bite, and not at all in an open one. Where that is more than usual, the other teeth tell. And
    // teeth may meet on one side alone.
    constexpr float Usual = 2, FarthestOff = 8, FarthestOffMeeting = 12.5f, MostAside = 5.5f,
                    MostAsideMeeting = 8, MostOfSides = 6.5f;
    constexpr float Degree = std::numbers::pi_v<float> / 180;
    const Vector toFront = Math::GetUnit(upper.toFront + lower.toFront);
    const Vector apart = upper.toCusps + lower.toCusps + toFront * (Usual * Degree);
    if (apart.Cross(toFront).Length() > (bMeeting ? MostAsideMeeting : MostAside) * Degree)
        return false;
    const Vector &above = upper.toCuspsOfSides, &below = lower.toCuspsOfSides;
    const bool bSidesTell = above != Vector() && below != Vector();
    return apart.Length() < (bMeeting || !bSidesTell ? FarthestOffMeeting : FarthestOff) * Degree ||
           (bSidesTell && std::abs(toFront.Dot(above + below)) < MostOfSides * Degree);
}

/// The teeth of a part may lean by nature, so it hardly tells how it stands. But where one of two jaws is
/// tilted for certain, the other one tells whether it stands as that does, or upright.
bool IsOneTilted(const JawStance& upper, const JawStance& lower)
{
    // In degrees. A part beside an upright jaw is likely to be upright as well, and two teeth may lean as
    // they like.
    constexpr float PartTiltedTooFar = 17, OfFewTeeth = 34;
    // Most scans come in one frame.
    constexpr float RatherBoth = 0.3f;
    const auto getSquare = [](float f) { return f * f; };
    const float fApart = getSquare(GetAngle(upper.toCusps, -lower.toCusps)) /
                         (getSquare(upper.fUncertainty) + getSquare(lower.fUncertainty));
    const auto isAlone = [&](const JawStance& tilted, const JawStance& other, const Vector& upright) {
        return !tilted.bOfRidge &&
               GetTilt(tilted, upright) >= (tilted.IsOfPartAlone() ? PartTiltedTooFar : TiltedTooFar) &&
               std::hypot(tilted.fUncertainty, tilted.fRowUncertainty) < OfFewTeeth &&
               getSquare(GetAngle(other.toCusps, -upright) / other.fUncertainty) + RatherBoth < fApart;
    };
    const Vector down(0, 0, -1);
    return isAlone(upper, lower, down) || isAlone(lower, upper, -down);
}

/// As the upper one stands. Nothing when each has a frame of its own.
std::optional<JawStance> MixStances(const JawStance& upper, const JawStance& lower)
{
    // In degrees, between the biting planes or the fronts of two jaws in their bite, beyond what is
    // uncertain. The teeth of one side may all lean.
    constexpr float MostInBite = 3;
    const bool bFronts = upper.IsFrontCertain() && lower.IsFrontCertain();
    const bool bApart = upper.IsOfWholeArch() && lower.IsOfWholeArch()
                            ? !AreBitesParallel(upper, lower)
                            : GetAngle(upper.toCusps, -lower.toCusps) >
                                      upper.fUncertainty + lower.fUncertainty + TiltedTooFar ||
                                  IsOneTilted(upper, lower);
    if (bApart || (bFronts && GetAngle(upper.toFront, lower.toFront) >
                                  upper.fFrontUncertainty + lower.fFrontUncertainty + MostInBite))
        return {};
    // Who knows it better has more to say.
    const auto getLowerShare = [](float fUpper, float fLower) {
        return fUpper * fUpper / (fUpper * fUpper + fLower * fLower);
    };
    const float fShare = getLowerShare(upper.fUncertainty, lower.fUncertainty),
                fFrontShare = getLowerShare(upper.fFrontUncertainty, lower.fFrontUncertainty);
    // Two that agree are surer than each of them which way the front is, but the same teeth may be missing in
    // both.
    const auto fBoth = static_cast<float>(upper.toFront.Length() * lower.toFront.Length());
    const JawStance& surer = upper.fRowUncertainty < lower.fRowUncertainty ? upper : lower;
    JawStance both{Math::GetUnit(upper.toCusps * (1 - fShare) - lower.toCusps * fShare),
                   upper.fUncertainty * lower.fUncertainty /
                       std::hypot(upper.fUncertainty, lower.fUncertainty),
                   (upper.toFront * (1 - fFrontShare) + lower.toFront * fFrontShare) * (2 / (1 + fBoth)),
                   std::min(upper.fFrontUncertainty, lower.fFrontUncertainty),
                   {},
                   surer.alongRow,
                   surer.fRowUncertainty};
    both.bMostlyTeeth = upper.bMostlyTeeth && lower.bMostlyTeeth;
    both.bOfRidge = upper.bOfRidge || lower.bOfRidge;
    both.bOfBase = upper.bOfBase || lower.bOfBase;
    return both;
}

/// Each of two whole arches has a front of its own, and their rows fit on each other one way only. Either
/// alone may be off by as much in crowded teeth, but not both.
bool AreTurnedInBite(const GeometryObject& upper, const GeometryObject& lower)
{
    constexpr float MostInBite = 10.5f, WholeArches = 14.5f, BeyondUncertain = 3;
    const JawStance above = *FindStance(upper.GetRelief()), below = *FindStance(lower.GetRelief());
    const float fTurn = GetAngle(above.toFront, below.toFront),
                fUncertain = above.fFrontUncertainty + below.fFrontUncertainty;
    if (fTurn < (fUncertain > WholeArches ? fUncertain + BeyondUncertain : MostInBite))
        return false;
    return std::abs(FindTurnBetweenRows(upper.GetRelief(), lower.GetRelief())) > MostInBite;
}

/// Two whole arches that never stood so in their bite.
bool AreTiltedApart(std::span<const GeometryObject* const> jaws,
                    std::span<const std::optional<JawStance>> stances)
{
    if (!ArePair(jaws) || !AreWhole(stances))
        return false;
    const bool bUpperFirst = jaws[0]->IsUpperJawObject();
    return !AreBitesParallel(*stances[!bUpperFirst], *stances[bUpperFirst]);
}

} // namespace

float GetAngle(const Vector& a, const Vector& b)
{
    return std::acos(std::clamp(static_cast<float>(Math::GetUnit(a).Dot(Math::GetUnit(b))), -1.0f, 1.0f)) *
           180 / std::numbers::pi_v<float>;
}

float GetTilt(const JawStance& stance, const Vector& direction)
{
    const float fTilt = GetAngle(stance.toCusps, direction);
    const Vector lean = Math::GetUnit(direction - stance.toCusps * stance.toCusps.Dot(direction));
    const float fAlong = std::min(1.0f, std::abs(lean.Dot(stance.alongRow)));
    const float fAcross = std::sqrt(1 - fAlong * fAlong);
    constexpr float MostByNature = 30, Likely = 1.4f;
    const auto weigh = [&](float fPart, float fUncertainty) {
        const float fBeyond = std::max(0.0f, fPart - fUncertainty);
        return stance.IsOfPartAlone() && !JawStance::IsCertain(fUncertainty)
                   ? std::max(fBeyond, fPart * TiltedTooFar / std::max(MostByNature, Likely * fUncertainty))
                   : fBeyond;
    };
    return std::hypot(weigh(fTilt * fAlong, stance.fRowUncertainty),
                      weigh(fTilt * fAcross, stance.fUncertainty));
}

void Turn(JawStance& stance, const Math::Matrix& way)
{
    for (Vector* pWay :
         {&stance.toCusps, &stance.toFront, &stance.alongRow, &stance.toCuspsOfSides, &stance.toBase})
        *pWay = Math::Point(*pWay) * way - Math::Point() * way;
}

bool ArePair(std::span<const GeometryObject* const> jaws)
{
    return jaws.size() == 2 && jaws[0]->IsUpperJawObject() != jaws[1]->IsUpperJawObject();
}

bool AreWhole(std::span<const std::optional<JawStance>> stances)
{
    return std::ranges::all_of(
        stances, [](const std::optional<JawStance>& stance) { return stance && stance->IsOfWholeArch(); });
}

std::vector<std::optional<JawStance>> FindStances(std::span<const GeometryObject* const> jaws,
                                                  std::span<const Math::Matrix> moves)
{
    std::vector<std::optional<JawStance>> stances(jaws.size());
    std::vector<ModelScan> found(jaws.size());
    std::vector<const Relief*> reliefs(jaws.size());
    std::vector<Math::Matrix> ways(jaws.size());
    Utils::ForBlocks(jaws.size(), 1, [&](size_t i, size_t) {
        found[i] = FindKeptScan(*jaws[i]);
        reliefs[i] = &(found[i].pScan ? *found[i].pScan : *jaws[i]).GetRelief();
        ways[i] = moves.empty() ? found[i].way : Math::Product(moves[i], found[i].way);
        stances[i] = FindStanceOfJaw(*reliefs[i], jaws[i]->IsUpperJawObject());
        if (!stances[i])
            return;
        stances[i]->toBase = reliefs[i]->toBase;
        if (!ways[i].IsIdentity())
            Turn(*stances[i], ways[i]);
    });
    if (!ArePair(jaws) || !AreWhole(stances) || IsTurn(Math::Product(Math::Inverse(ways[0]), ways[1])))
        return stances;
    const bool bUpperFirst = jaws[0]->IsUpperJawObject();
    if (DoTeethMeet(*reliefs[!bUpperFirst], *reliefs[bUpperFirst]) &&
        AreBitesParallel(*stances[!bUpperFirst], *stances[bUpperFirst], true)) {
        const Vector toCusps = Math::GetUnit(stances[0]->toCusps - stances[1]->toCusps);
        stances[0]->toCusps = toCusps;
        stances[1]->toCusps = -toCusps;
    }
    return stances;
}

std::optional<JawStance> FindSharedStance(std::span<const GeometryObject* const> jaws,
                                          std::span<const std::optional<JawStance>> stances)
{
    if (!ArePair(jaws))
        return {};
    const bool bUpperFirst = jaws[0]->IsUpperJawObject();
    const std::optional<JawStance>&upper = stances[!bUpperFirst], &lower = stances[bUpperFirst];
    if (upper && lower) {
        std::optional<JawStance> both = MixStances(*upper, *lower);
        if (!both || !both->bOfRidge || upper->IsOfWholeArch() == lower->IsOfWholeArch())
            return both;
    }
    const bool bLower = lower && !(upper && upper->IsOfWholeArch());
    std::optional<JawStance> stance = bLower ? lower : upper;
    if (bLower)
        stance->toCusps = -lower->toCusps;
    return stance;
}

const GeometryObject* FindLessUpright(std::span<const GeometryObject* const> jaws,
                                      std::span<const std::optional<JawStance>> stances)
{
    // In degrees. In a deep bite, both rise alike to their fronts.
    constexpr float Clearly = 4;
    if (!AreTiltedApart(jaws, stances))
        return nullptr;
    const bool bUpperFirst = jaws[0]->IsUpperJawObject();
    const float fUpper = GetAngle(stances[!bUpperFirst]->toCusps, {0, 0, -1}),
                fLower = GetAngle(stances[bUpperFirst]->toCusps, {0, 0, 1});
    return std::abs(fUpper - fLower) > Clearly ? jaws[(fUpper > fLower) != bUpperFirst] : nullptr;
}

bool AreOutOfBite(std::span<const GeometryObject* const> jaws,
                  std::span<const std::optional<JawStance>> stances, bool bMayBeOpen)
{
    const auto hasTeeth = [](const GeometryObject* pJaw) {
        return FindStance(pJaw->GetRelief()).has_value();
    };
    if (!ArePair(jaws) || !std::ranges::all_of(jaws, hasTeeth))
        return false;
    // Of whole arches the rows know best whether one is turned.
    if (AreWhole(stances) ? AreTiltedApart(jaws, stances) : !FindSharedStance(jaws, stances))
        return true;
    const bool bWithRidge =
        std::ranges::any_of(stances, [](const auto& stance) { return stance && stance->bOfRidge; });
    const bool bUpperFirst = jaws[0]->IsUpperJawObject();
    return !CanBeBite(jaws[!bUpperFirst]->GetRelief(), jaws[bUpperFirst]->GetRelief(),
                      bWithRidge || bMayBeOpen) ||
           (!bWithRidge && AreTurnedInBite(*jaws[!bUpperFirst], *jaws[bUpperFirst]));
}

} // namespace Kiru::Geometry
