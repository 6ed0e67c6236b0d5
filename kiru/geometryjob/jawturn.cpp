#include "kiru/geometryjob/jawturn.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometryjob/jawexchange.h"
#include "kiru/geometryjob/jawstances.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"

#include <QCoreApplication>
#include <QLocale>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numbers>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Angles = std::array<float, 3>;
using Math::Vector;

enum Jaws : int { UpperJaw, LowerJaw, BothJaws };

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

bool IsTurn(Math::Matrix way)
{
    std::fill_n(way.m.begin() + 12, 3, 0.0);
    return !way.IsIdentity();
}

/// Where a jaw is still being turned, each field has to hold its angle, be it 0.
QString DescribeAngles(const Angles& turn, bool bAll)
{
    // Angles that aren't held together can be applied one after the other only in the second order.
    constexpr std::array<size_t, 3> AsFieldsStand{0, 1, 2}, AsTheyTurn{1, 0, 2};
    QStringList parts;
    for (const size_t i : bAll ? AsFieldsStand : AsTheyTurn) {
        if (turn[i] != 0 || bAll)
            parts << QCoreApplication::translate("Geometry", "%1\u00B0 around %2")
                         .arg(QLocale().toString(turn[i], 'g', 4))
                         .arg(QChar('X' + static_cast<int>(i)));
    }
    return parts.join(QCoreApplication::translate("Geometry", " and "));
}

/// As the texts of Describe are ordered.
enum TurnKind : int { OnItsSide, Tilted, NotForward, UpsideDown, AskewOnBase, UpsideDownOrOtherJaw, NotFlat };

TurnKind FindKind(const JawStance& stance, bool bUpper, const Angles& turn, bool bOnBases, bool bOfRightJaw)
{
    constexpr float LiesOnSide = 66, LooksBack = 138;
    const float fTilt = GetAngle(stance.toCusps, {0, 0, bUpper ? -1.0f : 1.0f});
    if (bOnBases && !stance.bOfBase)
        return AskewOnBase;
    if (fTilt < TiltedTooFar + stance.fUncertainty && turn[2] != 0)
        return NotForward;
    if (stance.bOfBase && fTilt < TiltedTooFar)
        return NotFlat;
    if (fTilt < LooksBack)
        return fTilt < LiesOnSide ? Tilted : OnItsSide;
    return bOfRightJaw ? UpsideDown : UpsideDownOrOtherJaw;
}

QString Describe(Jaws jaws, const JawStance& stance, TurnKind kind, const QString& angles)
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
    const QString text =
        QCoreApplication::translate("Geometry", Texts[kind][jaws]).arg(angles).arg(GetPositioningStep());
    // Teeth that are seen from the cheek look to the side as well, and are few.
    return kind != OnItsSide || jaws == BothJaws || stance.IsFrontCertain()
               ? text
               : text + ' ' +
                     QCoreApplication::translate(
                         "Geometry", "Or is it the scan of the bite? Then load that of the jaw itself.");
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

/// A part of an arch hardly tells how it stands, but the floor of its plaster does, where that leans as the
/// teeth do.
void StandOnFloors(std::span<const GeometryObject* const> jaws, std::span<std::optional<JawStance>> stances)
{
    // In degrees, by how much plaster is ground askew.
    constexpr float MostAskew = 4;
    for (size_t i = 0; i < jaws.size(); ++i) {
        std::optional<JawStance>& stance = stances[i];
        const GeometryObject& jaw = *jaws[i];
        if (!stance || stance->IsOfWholeArch() || stance->bOfBase || !IsSolid(jaw.vecVertices, jaw.vecFaces))
            continue;
        const auto toFloor = FindWayOfFlatFloor(jaw.vecVertices, jaw.vecFaces, -stance->toCusps);
        if (!toFloor || GetAngle(stance->toCusps, -*toFloor) >
                            GetAngle(-stance->toCusps, GetWayToRoots(jaw.IsUpperJawObject())))
            continue;
        stance->toCusps = -*toFloor;
        stance->toFront -= stance->toCusps * stance->toCusps.Dot(stance->toFront);
        stance->fUncertainty = stance->fRowUncertainty = MostAskew;
    }
}

/// No turn of both would lay each of them flat.
bool HaveTwoBases(std::span<const std::optional<JawStance>> pair)
{
    return std::ranges::all_of(pair, [](const auto& stance) { return stance && stance->bOfBase; }) &&
           GetAngle(pair.front()->toCusps, -pair.back()->toCusps) > OffBase;
}

} // namespace

bool IsTooFarOff(const JawStance& stance, bool bUpper)
{
    return GetOff(stance, bUpper, {}) >= TiltedTooFar || IsOffBase(stance, bUpper, {});
}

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
    constexpr float Crooked = 20, Guess = 36, GuessOfFront = 11;
    JawStance exact = stance;
    exact.fUncertainty = std::max(0.0f, stance.fUncertainty - Guess);
    exact.fRowUncertainty = std::min(stance.fRowUncertainty, exact.fUncertainty);
    exact.fFrontUncertainty = std::min(stance.fFrontUncertainty, GuessOfFront);
    const Math::Matrix turn = MakeTurn(best);
    JawStance after = stance;
    Turn(after, turn);
    // Else the next turn would be asked for at once.
    const bool bRight = best != Angles{} && GetOff(exact, bUpper, turn) < Crooked &&
                        GetOff(stance, bUpper, turn) < TiltedTooFar &&
                        (!stance.IsOfWholeArch() || FindFreeTurn(after, bUpper) == Angles{});
    return bRight ? best : FindFreeTurn(stance, bUpper);
}

Turns DescribeTurns(std::span<const GeometryObject* const> jaws,
                    std::vector<std::optional<JawStance>> stances, bool bFronts, bool bOnBases,
                    std::span<const Math::Matrix> ways)
{
    Turns turns;
    if (!IsDiagnostics())
        StandOnBases(stances);
    StandOnFloors(jaws, stances);
    // In degrees, what jaws are off by nature. One arch may rise or sink to its front, but hardly both the
    // same way, and that which is tilted against the other isn't off by nature alone.
    constexpr float OfBothJaws = 1, OfTilted = 2;
    const auto judge = [&](Jaws which, JawStance stance, bool bUpper, float fByNature,
                           const Math::Matrix& way) {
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
        if (turn != Angles{}) {
            const bool bTurning = IsTurn(way);
            JawStance before = stance;
            Turn(before, Math::Inverse(way));
            const Angles whole = bTurning ? FindTurn(before, bUpper) : turn;
            const TurnKind kind = FindKind(stance, bUpper, turn, bOnBases, IsOfRightJaw(jaws, which));
            turns.bJawAsked |= kind == UpsideDownOrOtherJaw;
            (bTooFar ? turns.tooFar : turns.tilted)
                << (whole == Angles{} ? QCoreApplication::translate(
                                            "Geometry", "Without this turn, it would stand upright.")
                                      : Describe(which, stance, kind, DescribeAngles(whole, bTurning)));
        }
        turns.bFrontKnown &= bFrontKnown;
    };
    const auto shared = FindSharedStance(jaws, stances);
    const auto getWay = [&](size_t i) { return i < ways.size() ? ways[i] : Math::Matrix(); };
    if (shared && !HaveTwoBases(stances)) {
        const bool bTogether = getWay(0) == getWay(1);
        judge(BothJaws, *shared, true, AreWhole(stances) ? OfBothJaws : FLT_MAX,
              bTogether ? getWay(0) : Math::Matrix());
        return turns;
    }
    const GeometryObject* pTilted = FindLessUpright(jaws, stances);
    for (size_t i = 0; i < jaws.size(); ++i) {
        const bool bUpper = jaws[i]->IsUpperJawObject();
        if (stances[i])
            judge(bUpper ? UpperJaw : LowerJaw, *stances[i], bUpper, jaws[i] == pTilted ? OfTilted : FLT_MAX,
                  getWay(i));
    }
    return turns;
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

} // namespace Kiru::Geometry
