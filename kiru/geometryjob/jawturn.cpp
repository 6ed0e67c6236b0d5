#include "kiru/geometryjob/jawturn.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/jawsize.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/surface/biteprints.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/jawbite.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/ridgestance.h"
#include "kiru/surface/sameshape.h"
#include "kiru/surface/whichjaw.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>
#include <QLocale>
#include <QStringList>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numbers>
#include <optional>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Angles = std::array<float, 3>;
using Math::Vector;

/// In degrees. From here on nobody should work on it.
constexpr float TiltedTooFar = 12;
/// On its own base, a model that is off by more stands on an edge.
constexpr float OffBase = 0.25f;

enum Jaws : int { UpperJaw, LowerJaw, BothJaws };

bool IsDiagnostics()
{
    return ApplicationHooks::Get()->GetWorkflowType() == ApplicationHooks::DiagnosticModels;
}

/// As the user counts.
int GetPositioningStep()
{
    return IsDiagnostics() ? 4 : 2;
}

int GetBaseStep()
{
    return IsDiagnostics() ? 5 : 4;
}

float GetAngle(const Vector& a, const Vector& b)
{
    return std::acos(std::clamp(static_cast<float>(Math::GetUnit(a).Dot(Math::GetUnit(b))), -1.0f, 1.0f)) *
           180 / std::numbers::pi_v<float>;
}

/// In degrees, how far the cusps look away from a direction, beyond what is uncertain along their row and
/// across it. The teeth of a part that was scanned by itself may all lean, and only a long row of them tells
/// the way along it. Else the tilt counts less instead: so much that those of an upright one hardly ever
/// reach what is too far. Up to there its models come out right.
float GetTilt(const JawStance& stance, const Vector& direction)
{
    const float fTilt = GetAngle(stance.toCusps, direction);
    const Vector lean = Math::GetUnit(direction - stance.toCusps * stance.toCusps.Dot(direction));
    const float fAlong = std::min(1.0f, std::abs(lean.Dot(stance.alongRow)));
    const float fAcross = std::sqrt(1 - fAlong * fAlong);
    constexpr float MostByNature = 30, Likely = 1.4f;
    const auto weigh = [&](float fPart, float fUncertainty) {
        return stance.IsOfPartAlone() && !JawStance::IsCertain(fUncertainty)
                   ? fPart * TiltedTooFar / std::max(MostByNature, Likely * fUncertainty)
                   : std::max(0.0f, fPart - fUncertainty);
    };
    return std::hypot(weigh(fTilt * fAlong, stance.fRowUncertainty),
                      weigh(fTilt * fAcross, stance.fUncertainty));
}

/// In degrees, how far the cusps or the front look away from where they should after a turn, beyond what is
/// uncertain.
float GetOff(const JawStance& stance, bool bUpper, const Math::Matrix& turn)
{
    const Vector upright = Vector(0, 0, bUpper ? -1.0f : 1.0f) * Math::Inverse(turn);
    const float fTilt = GetTilt(stance, upright);
    if (!stance.IsFrontCertain())
        return fTilt;
    // A tilt turns no front away.
    const Vector toCusps = stance.toCusps * turn, forward(0, -1, 0);
    return std::max(fTilt, GetAngle(stance.toFront * turn, forward - toCusps * toCusps.Dot(forward)) -
                               stance.fFrontUncertainty);
}

/// From left to right a jaw is level by nature, and a whole arch tells that to a degree or two. How its bite
/// rises from front to back is each patient's own.
bool LeansAside(const JawStance& stance, bool bUpper, const Math::Matrix& turn)
{
    constexpr float MostAside = 6;
    const Vector up = stance.toCusps * turn * (bUpper ? -1.0f : 1.0f);
    return stance.IsOfWholeArch() &&
           std::abs(std::atan2(up.x, up.z)) * 180 / std::numbers::pi_v<float> > MostAside;
}

/// Scans are often pitched by a few degrees, and so is each patient's bite. A printed model is as good for
/// that, while one for diagnostics shows it.
bool MayRise(const JawStance& stance)
{
    constexpr float MostOfPrinted = 10;
    return !IsDiagnostics() && !stance.bOfBase &&
           std::abs(std::atan2(stance.toCusps.y, std::abs(stance.toCusps.z))) * 180 /
                   std::numbers::pi_v<float> <
               MostOfPrinted;
}

/// After a turn it would stand on an edge of the base that it keeps.
bool IsOffBase(const JawStance& stance, bool bUpper, const Math::Matrix& turn)
{
    return stance.bOfBase && GetAngle(stance.toCusps * turn, {0, 0, bUpper ? -1.0f : 1.0f}) > OffBase;
}

/// Else a base shows what it is off, but the jaw can be worked on.
bool IsTooFarOff(const JawStance& stance, bool bUpper)
{
    return GetOff(stance, bUpper, {}) >= TiltedTooFar || IsOffBase(stance, bUpper, {});
}

/// To a few degrees, as far as nothing is known exactly.
Angles FindFreeTurn(const JawStance& stance, bool bUpper)
{
    constexpr float Step = 5, StepToBase = 0.1f;
    // On its base, a model may face a little aside.
    const float fStraight = stance.bOfBase ? TiltedTooFar : 5;
    const Vector up = stance.toCusps * (bUpper ? -1.0f : 1.0f);
    // Where the front is unknown it stays as it is, as far as it can.
    const Vector toFront = stance.GetWayToFront();
    Math::Matrix upright;
    upright.SetRotationFromAxes(Math::GetUnit(up * toFront.Dot(up) - toFront), up);
    float angles[3];
    upright.GetEulerAngles(angles);
    const auto round = [](float f, float fStep) {
        return static_cast<float>(std::lround(f / fStep)) * fStep;
    };
    const float fStep = stance.bOfBase ? StepToBase : Step;
    // The last one tilts nothing.
    Angles turn{round(angles[1], fStep), round(-angles[0], fStep), round(angles[2], Step)};
    // What a jaw is off by nature isn't worth an angle, and the largest one says most.
    std::array<size_t, 3> order{0, 1, 2};
    std::ranges::stable_sort(order, {}, [&turn](size_t i) { return std::abs(turn[i]); });
    for (const size_t i : order) {
        const float fKept = std::exchange(turn[i], 0.0f);
        const Math::Matrix without = MakeTurn(turn);
        if (GetOff(stance, bUpper, without) > fStraight || LeansAside(stance, bUpper, without) ||
            IsOffBase(stance, bUpper, without))
            turn[i] = fKept;
    }
    return turn;
}

QString Describe(Jaws jaws, const JawStance& stance, bool bUpper, const Angles& turn, bool bOnBases,
                 bool bOfRightJaw)
{
    static const char* const Texts[][3] = {
        {QT_TRANSLATE_NOOP("Geometry", "The upper jaw lies on its side: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "The lower jaw lies on its side: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "Both jaws lie on their sides: turn them by %1 in step %2.")},
        {QT_TRANSLATE_NOOP("Geometry", "The upper jaw is tilted too far: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "The lower jaw is tilted too far: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "Both jaws are tilted too far: turn them by %1 in step %2.")},
        {QT_TRANSLATE_NOOP("Geometry", "The upper jaw doesn't face forward: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "The lower jaw doesn't face forward: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "Both jaws don't face forward: turn them by %1 in step %2.")},
        {QT_TRANSLATE_NOOP("Geometry", "The upper jaw is upside down: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "The lower jaw is upside down: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "Both jaws are upside down: turn them by %1 in step %2.")},
        {QT_TRANSLATE_NOOP("Geometry", "The upper jaw stands askew on its base: turn it by %1 in step %2, "
                                       "and make its base anew."),
         QT_TRANSLATE_NOOP("Geometry", "The lower jaw stands askew on its base: turn it by %1 in step %2, "
                                       "and make its base anew."),
         QT_TRANSLATE_NOOP("Geometry", "Both jaws stand askew on their bases: turn them by %1 in step %2, "
                                       "and make their bases anew.")},
        {QT_TRANSLATE_NOOP("Geometry", "The upper jaw is upside down. If it is the scan of the lower one, "
                                       "load it as that. Otherwise turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "The lower jaw is upside down. If it is the scan of the upper one, "
                                       "load it as that. Otherwise turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "Both jaws are upside down. If they are exchanged, load them the "
                                       "other way round. Otherwise turn them by %1 in step %2.")},
        {QT_TRANSLATE_NOOP("Geometry",
                           "The upper jaw doesn't lie flat on its base: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry",
                           "The lower jaw doesn't lie flat on its base: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry",
                           "Both jaws don't lie flat on their bases: turn them by %1 in step %2.")},
    };
    // In this order they can be applied one after the other as well.
    QStringList parts;
    for (const size_t i : {1, 0, 2}) {
        if (turn[i] != 0)
            parts << QCoreApplication::translate("Geometry", "%1\u00B0 around %2")
                         .arg(QLocale().toString(turn[i], 'g', 4))
                         .arg(QChar('X' + static_cast<int>(i)));
    }
    constexpr float OnItsSide = 66, UpsideDown = 138;
    const float fTilt = GetAngle(stance.toCusps, {0, 0, bUpper ? -1.0f : 1.0f});
    const bool bLevel = fTilt < TiltedTooFar + stance.fUncertainty && turn[2] != 0;
    int nKind = fTilt < OnItsSide ? 1 : fTilt < UpsideDown ? 0 : bOfRightJaw ? 3 : 5;
    if (bOnBases && !stance.bOfBase)
        nKind = 4;
    else if (bLevel)
        nKind = 2;
    else if (stance.bOfBase && fTilt < TiltedTooFar)
        nKind = 6;
    const QString text = QCoreApplication::translate("Geometry", Texts[nKind][jaws])
                             .arg(parts.join(QCoreApplication::translate("Geometry", " and ")))
                             .arg(GetPositioningStep());
    // Teeth that are seen from the cheek look to the side as well, and are few.
    return nKind != 0 || jaws == BothJaws || stance.IsFrontCertain()
               ? text
               : text + ' ' +
                     QCoreApplication::translate(
                         "Geometry", "Or is it the scan of the bite? Then load that of the jaw itself.");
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
    if (stance && bFrontTold && (stance->IsOfWholeArch() || stance->bMostlyTeeth) &&
        stance->fUncertainty < MostOfBothSides && HasWholeRidge(relief)) {
        JawStance ridge = *FindStanceOfRidge(relief);
        if (stance->toCuspsOfSides != Vector()) {
            const Vector aside = Math::GetUnit(stance->toFront.Cross(stance->toCusps));
            ridge.toCusps = stance->toCusps + aside * aside.Dot(ridge.toCusps);
        }
        stance->toCusps = Math::GetUnit(stance->toCusps + ridge.toCusps);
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

bool ArePair(std::span<const GeometryObject* const> jaws)
{
    return jaws.size() == 2 && jaws[0]->IsUpperJawObject() != jaws[1]->IsUpperJawObject();
}

/// Its directions; the middle of its cusps stays.
void Turn(JawStance& stance, const Math::Matrix& way)
{
    for (Vector* pWay :
         {&stance.toCusps, &stance.toFront, &stance.alongRow, &stance.toCuspsOfSides, &stance.toBase})
        *pWay = Math::Point(*pWay) * way - Math::Point() * way;
}

bool AreWhole(std::span<const std::optional<JawStance>> stances)
{
    return std::ranges::all_of(
        stances, [](const std::optional<JawStance>& stance) { return stance && stance->IsOfWholeArch(); });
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

/// How jaws stand. A model tells less than the scan that it was made from, and a base that it got askew is no
/// measure for the next one. Two in their bite are one piece, however their own planes rise to the back. Jaws
/// that are still being moved are each on its way.
std::vector<std::optional<JawStance>> FindStances(std::span<const GeometryObject* const> jaws,
                                                  std::span<const Math::Matrix> moves = {})
{
    std::vector<std::optional<JawStance>> stances(jaws.size());
    std::vector<ModelScan> found(jaws.size());
    std::vector<const Relief*> reliefs(jaws.size());
    std::vector<Math::Matrix> ways(jaws.size());
    Utils::ForBlocks(jaws.size(), 1, [&](size_t i, size_t) {
        found[i] = FindScan(*jaws[i]);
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
                                  upper.fUncertainty + lower.fUncertainty + TiltedTooFar;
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

/// As the upper one of two jaws stands, when both came in one frame. Their bite would be lost if each went
/// its own way. Of a toothless jaw, the other one knows.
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

/// Of two whole arches that aren't parallel one is tilted for certain: that which is less upright.
const GeometryObject* FindLessUpright(std::span<const GeometryObject* const> jaws,
                                      std::span<const std::optional<JawStance>> stances)
{
    if (!ArePair(jaws) || !AreWhole(stances))
        return nullptr;
    const bool bUpperFirst = jaws[0]->IsUpperJawObject();
    const JawStance &upper = *stances[!bUpperFirst], &lower = *stances[bUpperFirst];
    if (AreBitesParallel(upper, lower))
        return nullptr;
    const bool bUpper = upper.toCusps.z > -lower.toCusps.z;
    return jaws[bUpper != bUpperFirst];
}

/// How much the shape of a jaw speaks for what it was loaded as; nothing where it doesn't tell.
std::optional<float> FindRightSigns(const GeometryObject& jaw)
{
    // A model shows more than its scan: walls, letters and drains.
    const ModelScan known = FindScan(jaw);
    const GeometryObject& scan = known.pScan ? *known.pScan : jaw;
    const std::optional<float>& upper = FindUpperSigns(scan.GetRelief(), scan.vecVertices, scan.vecFaces);
    return upper && !jaw.IsUpperJawObject() ? -*upper : upper;
}

/// Those of one patient are compared with each other.
bool AreExchanged(std::span<const GeometryObject* const> jaws)
{
    constexpr float Sure = -1.25f;
    if (!ArePair(jaws))
        return false;
    const std::optional<float> first = FindRightSigns(*jaws[0]), second = FindRightSigns(*jaws[1]);
    return first && second && *first + *second < Sure;
}

/// Whether the shapes of one jaw or of both leave no doubt that each was loaded as the jaw that it is.
bool IsOfRightJaw(std::span<const GeometryObject* const> jaws, Jaws which)
{
    constexpr float Sure = 1;
    float fSigns = 0;
    for (const GeometryObject* pJaw : jaws) {
        if (which == BothJaws || (which == UpperJaw) == pJaw->IsUpperJawObject())
            fSigns += FindRightSigns(*pJaw).value_or(0);
    }
    return fSigns > Sure;
}

struct Turns {
    /// Of jaws that nobody should work on.
    QStringList tooFar;
    /// Of others.
    QStringList tilted;
    bool bFrontKnown = true;
};

/// What is printed lies on its base, however its teeth stand. So a jaw that keeps its own stands as that
/// does.
void StandOnBases(std::span<std::optional<JawStance>> stances)
{
    // In degrees. The other flat sides of a model are its back and its walls.
    constexpr float MostInclined = 45, Exact = 0.1f;
    for (std::optional<JawStance>& stance : stances) {
        if (!stance || stance->toBase.Length() == 0 ||
            GetAngle(stance->toCusps, -stance->toBase) > MostInclined)
            continue;
        stance->toCusps = -stance->toBase;
        stance->fUncertainty = stance->fRowUncertainty = Exact;
        stance->bOfRidge = false;
        stance->bOfBase = true;
    }
}

/// No turn of both would lay each of them flat.
bool HaveTwoBases(std::span<const std::optional<JawStance>> pair)
{
    return std::ranges::all_of(pair, [](const auto& stance) { return stance && stance->bOfBase; }) &&
           GetAngle(pair.front()->toCusps, -pair.back()->toCusps) > OffBase;
}

/// Without fronts, a jaw may face anywhere.
Turns DescribeTurns(std::span<const GeometryObject* const> jaws,
                    std::vector<std::optional<JawStance>> stances, bool bFronts, bool bOnBases)
{
    Turns turns;
    if (!IsDiagnostics())
        StandOnBases(stances);
    // In degrees, what jaws are off by nature. One arch may rise or sink to its front, but hardly both the
    // same way, and that which is tilted against the other isn't off by nature alone.
    constexpr float OfBothJaws = 1, OfTilted = 2;
    const auto judge = [&](Jaws which, JawStance stance, bool bUpper, float fByNature) {
        if (!bFronts)
            stance.toFront = {};
        const bool bTooFar = IsTooFarOff(stance, bUpper), bFrontKnown = stance.IsFrontCertain();
        const bool bTold = bTooFar || stance.IsOfWholeArch() || stance.bOfRidge;
        const bool bRises = fByNature != OfTilted && MayRise(stance);
        if (!bTooFar && (stance.bOfRidge || bRises)) {
            // A ridge may be lost more at the back than at the front, but hardly so from left to right.
            stance.toCusps = Math::GetUnit(Vector(stance.toCusps.x, 0, stance.toCusps.z));
            stance.toFront -= stance.toCusps * stance.toCusps.Dot(stance.toFront);
            if (stance.bOfRidge)
                stance.toFront = {};
        }
        stance.fUncertainty = std::min(stance.fUncertainty, fByNature);
        stance.fRowUncertainty = std::min(stance.fRowUncertainty, fByNature);
        const Angles turn = bTold ? FindTurn(stance, bUpper) : Angles{};
        if (turn != Angles{})
            (bTooFar ? turns.tooFar : turns.tilted)
                << Describe(which, stance, bUpper, turn, bOnBases, IsOfRightJaw(jaws, which));
        turns.bFrontKnown &= bFrontKnown;
    };
    const auto shared = FindSharedStance(jaws, stances);
    if (shared && !HaveTwoBases(stances)) {
        judge(BothJaws, *shared, true, AreWhole(stances) ? OfBothJaws : FLT_MAX);
        return turns;
    }
    const GeometryObject* pTilted = FindLessUpright(jaws, stances);
    for (size_t i = 0; i < jaws.size(); ++i) {
        const bool bUpper = jaws[i]->IsUpperJawObject();
        if (stances[i])
            judge(bUpper ? UpperJaw : LowerJaw, *stances[i], bUpper, jaws[i] == pTilted ? OfTilted : FLT_MAX);
    }
    return turns;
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

/// Of two upright jaws with teeth. They may be as far open as they like where only their places on a plate
/// matter.
bool AreOutOfBite(std::span<const GeometryObject* const> jaws,
                  std::span<const std::optional<JawStance>> stances, bool bMayBeOpen = false)
{
    const auto hasTeeth = [](const GeometryObject* pJaw) {
        return FindStance(pJaw->GetRelief()).has_value();
    };
    if (!ArePair(jaws) || !std::ranges::all_of(jaws, hasTeeth))
        return false;
    // Of whole arches the rows know best whether one is turned.
    if (AreWhole(stances) ? FindLessUpright(jaws, stances) != nullptr : !FindSharedStance(jaws, stances))
        return true;
    const bool bWithRidge =
        std::ranges::any_of(stances, [](const auto& stance) { return stance && stance->bOfRidge; });
    const bool bUpperFirst = jaws[0]->IsUpperJawObject();
    return !CanBeBite(jaws[!bUpperFirst]->GetRelief(), jaws[bUpperFirst]->GetRelief(),
                      bWithRidge || bMayBeOpen) ||
           (!bWithRidge && AreTurnedInBite(*jaws[!bUpperFirst], *jaws[bUpperFirst]));
}

/// Diagnostic models can be put into their bite by standing them on the backs of their bases.
struct BaseBack {
    std::array<Math::Point, 4> corners;
    Vector outwards;
};

/// Where it is now. The plane that cut it was upright, and faced backwards.
std::optional<BaseBack> FindBackOfBase(const GeometryObject& model, const Math::Matrix& waySinceBase)
{
    const auto base = FindWork<BaseWork>(model);
    if (!base || !base->points.empty() || model.vecVertices.empty())
        return {};
    const Math::Matrix wayBack = Math::Inverse(waySinceBase);
    Math::BoundingBox box;
    box.Set(model.vecVertices.front().ptPosition * wayBack);
    for (const Vertex& vertex : model.vecVertices)
        box.Extend(vertex.ptPosition * wayBack);
    const Math::Point &low = box.ptMin, &high = box.ptMax;
    BaseBack back{{{{low.x, high.y, low.z}, {low.x, high.y, high.z}, {high.x, high.y, low.z}, high}},
                  Math::Point(0, 1, 0) * waySinceBase - Math::Point() * waySinceBase};
    for (Math::Point& corner : back.corners)
        corner = corner * waySinceBase;
    return back;
}

/// The farthest that a corner of one lies beside the plane of the other.
float GetDistance(const BaseBack& a, const BaseBack& b)
{
    float fFarthest = 0;
    for (const Math::Point& corner : a.corners)
        fFarthest = std::max(fFarthest, std::abs((corner - b.corners[0]).Dot(b.outwards)));
    return fFarthest;
}

} // namespace

Math::Matrix MakeTurn(const std::array<float, 3>& angles)
{
    Math::Matrix turn;
    turn.RotateZ(angles[2]);
    turn.RotateY(angles[0]);
    turn.RotateX(-angles[1]);
    return turn;
}

Angles FindTurn(const JawStance& stance, bool bUpper)
{
    // Scanners stand on their sides, and a jaw is never quite level.
    Angles best{};
    float fLeast = FLT_MAX;
    constexpr float Right[] = {0, 90, -90, 180};
    for (const float x : Right) {
        for (const float y : Right) {
            for (const float z : Right) {
                const Angles angles{x, y, z};
                // Several lead to the same place, and the simplest one is told.
                const float fOff = GetOff(stance, bUpper, MakeTurn(angles)) -
                                   static_cast<float>(std::ranges::count(angles, 0.0f));
                if (fOff < fLeast) {
                    fLeast = fOff;
                    best = angles;
                }
            }
        }
    }
    // What is uncertain hides no odd angle, unless that would be a mere guess.
    constexpr float Crooked = 20, Guess = 36;
    JawStance exact = stance;
    exact.fUncertainty = std::max(0.0f, stance.fUncertainty - Guess);
    exact.fRowUncertainty = std::min(stance.fRowUncertainty, exact.fUncertainty);
    const Math::Matrix turn = MakeTurn(best);
    JawStance after = stance;
    Turn(after, turn);
    // Else the next turn would be asked for at once.
    const bool bRight = best != Angles{} && GetOff(exact, bUpper, turn) < Crooked &&
                        GetOff(stance, bUpper, turn) < TiltedTooFar &&
                        (!stance.IsOfWholeArch() || FindFreeTurn(after, bUpper) == Angles{});
    return bRight ? best : FindFreeTurn(stance, bUpper);
}

bool HoldsOtherJaw(const GeometryObject& scan)
{
    return HoldsBothJaws(scan.GetRelief()) || HoldsTwoJaws(scan.vecVertices, scan.vecFaces);
}

StanceWords DescribeStance(std::span<const GeometryObject* const> jaws, std::span<const Math::Matrix> ways)
{
    QStringList sizes;
    for (const GeometryObject* pJaw : jaws)
        sizes << DescribeWrongSize(*pJaw);
    sizes.removeAll({});
    if (!sizes.isEmpty())
        return {.wrong = sizes.join('\n').toStdWString()};
    const std::vector<std::optional<JawStance>> stances = FindStances(jaws, ways);
    std::vector<uint8_t> hollows(jaws.size()), doubled(jaws.size()), shells(jaws.size()), rooted(jaws.size());
    Utils::ForBlocks(jaws.size(), 1, [&](size_t i, size_t) {
        const GeometryObject& jaw = *jaws[i];
        // Whatever else such a surface shows is wrong.
        const Extent extent = MeasureExtent(jaw.vecVertices, jaw.vecFaces);
        const std::optional<double> thickness = MeasureThickness(jaw.vecVertices, jaw.vecFaces, extent);
        hollows[i] = thickness && *thickness < 0;
        if (hollows[i])
            return;
        // An impression may stand upright, and even have a front: that of the gaps between its hollows, of
        // which little is as sharp as teeth are.
        const auto& ofTeeth = FindStance(jaw.GetRelief());
        const Vector& toBase = jaw.GetRelief().toBase;
        const Vector toCusps = ofTeeth              ? ofTeeth->toCusps
                               : toBase != Vector() ? toBase
                               : stances[i]         ? stances[i]->toCusps
                                                    : Vector(0, 0, jaw.IsUpperJawObject() ? -1.0f : 1.0f);
        const bool bDoubtful = !ofTeeth || !ofTeeth->IsFrontCertain() || !ofTeeth->bMostlyTeeth ||
                               !stances[i] || IsTooFarOff(*stances[i], jaw.IsUpperJawObject()) ||
                               !HasRim(extent);
        hollows[i] = bDoubtful && HasHollowTeeth(jaw.vecVertices, jaw.vecFaces, toCusps);
        // No plan has a floor.
        rooted[i] = HasRoots(jaw.GetRelief()) && !HasFloor(jaw.vecVertices, jaw.vecFaces);
        doubled[i] = HoldsOtherJaw(jaw);
        shells[i] = IsShell(jaw, thickness);
    });
    // The inner side of a shell has cusps as well, and the other jaw passes for roots.
    for (const auto& [found, text] :
         {std::pair(shells,
                    QT_TRANSLATE_NOOP(
                        "Geometry",
                        "\"%1\" is a thin shell, like a crown or an aligner. If it is the scan of a jaw, "
                        "please export it anew from the scanner, as a surface without thickness.")),
          {doubled, QT_TRANSLATE_NOOP("Geometry", "\"%1\" holds both jaws. Please load each of them "
                                                  "from a file of its own.")},
          {rooted, QT_TRANSLATE_NOOP("Geometry", "The teeth of \"%1\" have roots. Please export the jaw "
                                                 "without them, or load its scan.")},
          {hollows,
           QT_TRANSLATE_NOOP("Geometry", "The teeth of \"%1\" are hollows: it is an impression, or "
                                         "its triangles look inwards. Please export it as a jaw from "
                                         "the scanner's program.")}}) {
        if (const auto first = std::ranges::find(found, true); first != found.end())
            return {.wrong = QCoreApplication::translate("Geometry", text)
                                 .arg(GetShownName(*jaws[first - found.begin()]))
                                 .toStdWString()};
    }
    if (AreOfOneScan(jaws))
        return {.wrong = QCoreApplication::translate(
                             "Geometry",
                             "Both jaws have the same scan. Please load the right one for each of them.")
                             .toStdWString()};
    if (ArePair(jaws) && HoldsPrints(jaws[0]->GetRelief(), jaws[1]->GetRelief()))
        return {.wrong = QCoreApplication::translate(
                             "Geometry", "Something that the patient has bitten into, such as silicone, "
                                         "covers teeth of one jaw. Please scan that jaw without it.")
                             .toStdWString()};
    const QStringList exchange = DescribeExchange(jaws);
    if (AreExchanged(jaws))
        return {.wrong = exchange.join('\n').toStdWString()};
    const auto& [tooFar, tilted, bFrontKnown] = DescribeTurns(jaws, stances, true, false);
    for (size_t i = 0; i < jaws.size() && ways.empty(); ++i) {
        const Relief& relief = jaws[i]->GetRelief();
        const std::optional<JawStance>& ofTeeth = FindStance(relief);
        if (!IsJawModel(*jaws[i]) || IsAsSmallAsDie(relief))
            continue;
        // What the gum has between the teeth is sharp as well.
        if (!(ofTeeth && ofTeeth->bMostlyTeeth) && HasTeethCutOut(relief))
            return {.wrong = SayThatTeethAreCutOut().toStdWString()};
        if (ofTeeth)
            continue;
        // What tells no stance may still be a part of a jaw. The edges of a slab pass for a ridge, whichever
        // way that would have to be turned.
        const bool bUpper = jaws[i]->IsUpperJawObject(),
                   bSlab = relief.toBase.Length() == 0 && IsSlab(relief, bUpper);
        if (bSlab || IsClosedWithoutRidge(relief, bUpper) ||
            (stances[i] && tooFar.isEmpty() && !HasRidge(relief, bUpper)))
            return {.wrong = QCoreApplication::translate("Geometry",
                                                         "No teeth and no ridge are found in \"%1\". Please "
                                                         "load the scan of a jaw.")
                                 .arg(GetShownName(*jaws[i]))
                                 .toStdWString()};
    }
    QStringList doubts;
    if (!bFrontKnown)
        doubts << QCoreApplication::translate(
                      "Geometry",
                      "The teeth don't tell where the front is. If the narrow end of the "
                      "base doesn't lie there, turn the jaws by 180\u00B0 around Z in step %1, and make "
                      "their bases anew.")
                      .arg(GetPositioningStep());
    if (!exchange.isEmpty())
        doubts << exchange;
    else if (AreOutOfBite(jaws, stances))
        doubts << QCoreApplication::translate(
            "Geometry", "The jaws aren't in their bite: one of them lies beside the other, in it or far from "
                        "it, or is tilted against it. Set their bite in step 3, and make their bases anew.");
    QStringList wrong = tooFar;
    // Each has a frame of its own. Who prints finished models needs no bite, and the next steps of
    // diagnostics set it.
    if (tooFar.size() > 1 && !IsDiagnostics() &&
        std::ranges::all_of(stances, [](const auto& stance) { return stance->toBase.Length() == 0; }))
        wrong << QCoreApplication::translate("Geometry", "If the jaws aren't in their bite once they are "
                                                         "turned, load them as they bite, or one at a time.");
    return {wrong.join('\n').toStdWString(), !tooFar.isEmpty(), tilted.join('\n').toStdWString(),
            doubts.join('\n').toStdWString()};
}

bool AreOfOneScan(std::span<const GeometryObject* const> jaws)
{
    return ArePair(jaws) && HaveSameShape(jaws[0]->GetRelief(), jaws[1]->GetRelief());
}

const GeometryObject* FindTiltedJaw(std::span<const GeometryObject* const> jaws,
                                    std::span<const Math::Matrix> ways)
{
    const std::vector<std::optional<JawStance>> stances = FindStances(jaws, ways);
    const std::optional<JawStance> shared = FindSharedStance(jaws, stances);
    for (size_t i = 0; i < jaws.size(); ++i) {
        const std::optional<JawStance>& stance = shared ? shared : stances[i];
        const bool bDown = shared || jaws[i]->IsUpperJawObject();
        if (stance && GetTilt(*stance, {0, 0, bDown ? -1.0f : 1.0f}) >= TiltedTooFar)
            return jaws[i];
    }
    return nullptr;
}

QStringList DescribeLean(std::span<const GeometryObject* const> models, bool bOnBases)
{
    // What is printed lies on its base, wherever its front is.
    const Turns turns = DescribeTurns(models, FindStances(models), IsDiagnostics(), bOnBases);
    // Scans that are too far off get no base.
    return bOnBases ? turns.tooFar + turns.tilted : turns.tilted;
}

QStringList DescribeEmptyPlate(std::span<const GeometryObject* const> models)
{
    // In millimetres, behind the scan. In their bite, jaws end as near to each other.
    constexpr float Longest = 6;
    if (!ArePair(models))
        return {};
    ModelScan found[2];
    const GeometryObject *scans[2], *pLongest = nullptr;
    float fLongest = Longest;
    for (size_t i = 0; i < models.size(); ++i) {
        found[i] = FindScan(*models[i]);
        scans[i] = found[i].pScan.get();
        if (!scans[i] || !FindWork<PlaneWork>(*models[i]))
            return {};
        const float yBack = (scans[i]->boundBox.ptMax * found[i].way).y;
        if (const float fBehind = models[i]->boundBox.ptMax.y - yBack; fBehind > fLongest) {
            fLongest = fBehind;
            pLongest = models[i];
        }
    }
    if (!pLongest)
        return {};
    if (!AreOutOfBite(scans, FindStances(scans), true))
        return {};
    return {QCoreApplication::translate(
                "Geometry", "The jaws aren't in their bite, so the back plane leaves %1 mm of "
                            "empty plate behind \"%2\". Load them as they bite, or one at a time.")
                .arg(std::lround(fLongest))
                .arg(GetShownName(*pLongest))};
}

QStringList DescribeExchange(std::span<const GeometryObject* const> scans)
{
    if (AreExchanged(scans))
        return {QCoreApplication::translate(
            "Geometry", "The jaws are exchanged: each has the shape of the other one. Load "
                        "the scans the other way round.")};
    // Together they would tell.
    if (ArePair(scans))
        return {};
    // A short upper row without a palate looks like a lower one, and what fills the middle of a lower model
    // may pass for a palate. So a finished one doesn't tell by itself.
    constexpr float OfUpper = -1.3f, OfLower = -2;
    QStringList lines;
    for (const GeometryObject* pScan : scans) {
        const bool bFinished = !FindScan(*pScan).pScan && pScan->GetRelief().toBase.Length() > 0;
        if (!bFinished &&
            FindRightSigns(*pScan).value_or(0) < (pScan->IsUpperJawObject() ? OfUpper : OfLower))
            lines << QCoreApplication::translate(
                         "Geometry",
                         pScan->IsUpperJawObject()
                             ? QT_TRANSLATE_NOOP("Geometry",
                                                 "\"%1\" was loaded as the upper jaw, but has the "
                                                 "shape of a lower one. If it is that, load it "
                                                 "as the lower jaw.")
                             : QT_TRANSLATE_NOOP("Geometry",
                                                 "\"%1\" was loaded as the lower jaw, but has the "
                                                 "shape of an upper one. If it is that, load it "
                                                 "as the upper jaw."))
                         .arg(GetShownName(*pScan));
    }
    return lines;
}

float GetTurnSinceBase(const GeometryObject& model)
{
    const std::optional<Math::Matrix> way = FindWaySinceBase(model);
    if (!way)
        return 0;
    const auto getTurn = [&](const Vector& axis) {
        return GetAngle(Math::Point(axis) * *way - Math::Point() * *way, axis);
    };
    // What is printed lies on its base, wherever its front is. The bite of the others may still be corrected.
    constexpr float LeastInDiagnostics = 4.5f;
    const float fTurn = std::max(getTurn({0, 0, 1}), IsDiagnostics() ? getTurn({0, 1, 0}) : 0);
    return fTurn > (IsDiagnostics() ? LeastInDiagnostics : OffBase) ? fTurn : 0;
}

QStringList DescribeTurnsSinceBase(std::span<const GeometryObject* const> models)
{
    if (std::ranges::none_of(models, [](const auto* pModel) { return GetTurnSinceBase(*pModel) > 0; }))
        return {};
    std::vector<Math::Matrix> waysBack;
    for (const GeometryObject* pModel : models)
        waysBack.push_back(Math::Inverse(FindWaySinceBase(*pModel).value_or(Math::Matrix())));
    // Nobody turns back what stood askew.
    const Turns before = DescribeTurns(models, FindStances(models, waysBack), IsDiagnostics(), true);
    const bool bStoodWell = before.tooFar.isEmpty() && before.tilted.isEmpty();
    QStringList lines;
    for (const GeometryObject* pModel : models) {
        const float fTurn = GetTurnSinceBase(*pModel);
        if (fTurn == 0)
            continue;
        const char* text =
            bStoodWell ? QT_TRANSLATE_NOOP("Geometry", "\"%1\" was turned by %2\u00B0 after it got its "
                                                       "base. Turn it back in step %3, or make its base "
                                                       "anew.")
                       : QT_TRANSLATE_NOOP("Geometry", "\"%1\" was turned by %2\u00B0 after it got its "
                                                       "base. Make its base anew in step %3.");
        lines << QCoreApplication::translate("Geometry", text)
                     .arg(GetShownName(*pModel), QLocale().toString(fTurn, 'f', fTurn < 1 ? 1 : 0))
                     .arg(bStoodWell ? GetPositioningStep() : GetBaseStep());
    }
    return lines;
}

QStringList DescribeMovesSinceBase(std::span<const GeometryObject* const> models)
{
    // In millimetres.
    constexpr float FarthestApart = 5, MostBetweenBacks = 0.5f;
    QStringList lines = DescribeTurnsSinceBase(models);
    std::optional<Math::Matrix> ways[2];
    std::optional<BaseBack> backs[2];
    Math::Point middle;
    for (const GeometryObject* pModel : models) {
        const std::optional<Math::Matrix> way = FindWaySinceBase(*pModel);
        if (!way)
            continue;
        ways[pModel->IsUpperJawObject()] = way;
        backs[pModel->IsUpperJawObject()] = FindBackOfBase(*pModel, *way);
        middle = pModel->boundBox.GetCenter();
    }
    if (!lines.isEmpty() || !ways[0] || !ways[1])
        return lines;
    const float fApart = middle.Distance(middle * Math::Inverse(*ways[0]) * *ways[1]);
    if (fApart > FarthestApart)
        lines << QCoreApplication::translate("Geometry",
                                             "The jaws were moved against each other by %1 mm after they got "
                                             "their bases. Check their bite in step 3.")
                     .arg(std::lround(fApart));
    else if (const float fMissed = backs[0] && backs[1] ? GetDistance(*backs[0], *backs[1]) : 0;
             fMissed > MostBetweenBacks)
        lines << QCoreApplication::translate("Geometry",
                                             "The backs of the two bases miss each other by %1 mm, so models "
                                             "that stand on them show a wrong bite. Make the bases anew in "
                                             "step 5.")
                     .arg(QLocale().toString(fMissed, 'f', 1));
    return lines;
}

} // namespace Kiru::Geometry
