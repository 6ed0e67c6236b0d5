#include "kiru/geometryjob/jawturn.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>
#include <QStringList>

#include <algorithm>
#include <cmath>
#include <optional>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Angles = std::array<int, 3>;
using Math::Vector;

enum Jaws : int { UpperJaw, LowerJaw, BothJaws };

/// As the user counts.
int GetPositioningStep()
{
    constexpr uint32_t Diagnostics = 3;
    return ApplicationHooks::Get()->GetWorkflowType() == Diagnostics ? 4 : 2;
}

/// Of 1 the worse one of how well the cusps and the front look to where they should after a turn.
float GetFit(const JawStance& stance, bool bUpper, const Math::Matrix& turn)
{
    const float fCusps = Vector(0, 0, bUpper ? -1 : 1).Dot(stance.toCusps * turn);
    return stance.toFront ? std::min(fCusps, -(*stance.toFront * turn).y) : fCusps;
}

std::array<float, 3> ToFloat(const Angles& angles)
{
    return {static_cast<float>(angles[0]), static_cast<float>(angles[1]), static_cast<float>(angles[2])};
}

/// To a few degrees.
Angles FindFreeTurn(const JawStance& stance, bool bUpper)
{
    constexpr float Step = 5;
    const Vector up = stance.toCusps * (bUpper ? -1.0f : 1.0f);
    // Where the front is unknown it stays as it is, as far as it can.
    const Vector toFront = stance.toFront.value_or(Vector(0, -1, 0));
    Math::Matrix upright;
    upright.SetRotationFromAxes(Math::GetUnit(up * toFront.Dot(up) - toFront), up);
    float angles[3];
    upright.GetEulerAngles(angles);
    const auto round = [](float f) { return static_cast<int>(std::lround(f / Step) * std::lround(Step)); };
    return {round(angles[1]), round(-angles[0]), round(angles[2])};
}

QString Describe(Jaws jaws, const JawStance& stance, bool bUpper, const Angles& turn)
{
    static const char* const Texts[][3] = {
        {QT_TRANSLATE_NOOP("Geometry", "The upper jaw lies on its side: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "The lower jaw lies on its side: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "Both jaws lie on their sides: turn them by %1 in step %2.")},
        {QT_TRANSLATE_NOOP("Geometry",
                           "The front of the upper jaw isn't in front: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry",
                           "The front of the lower jaw isn't in front: turn it by %1 in step %2."),
         QT_TRANSLATE_NOOP("Geometry", "The front of both jaws isn't in front: turn them by %1 in step %2.")},
        {QT_TRANSLATE_NOOP(
             "Geometry",
             "The upper jaw is upside down: turn it by %1 in step %2. Or is it the scan of the lower one?"),
         QT_TRANSLATE_NOOP(
             "Geometry",
             "The lower jaw is upside down: turn it by %1 in step %2. Or is it the scan of the upper one?"),
         QT_TRANSLATE_NOOP("Geometry",
                           "Both jaws are upside down: turn them by %1 in step %2. Or is each the "
                           "scan of the other?")},
    };
    QStringList parts;
    for (size_t i = 0; i < turn.size(); ++i) {
        if (turn[i] != 0)
            parts << QCoreApplication::translate("Geometry", "%1\u00B0 around %2")
                         .arg(turn[i])
                         .arg(QChar('X' + static_cast<int>(i)));
    }
    const float fUpright = stance.toCusps.z * (bUpper ? -1 : 1);
    constexpr float Sideways = 0.7f;
    const int nKind = fUpright > Sideways ? 1 : fUpright < -Sideways ? 2 : 0;
    return QCoreApplication::translate("Geometry", Texts[nKind][jaws])
        .arg(parts.join(QCoreApplication::translate("Geometry", " and ")))
        .arg(GetPositioningStep());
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
    constexpr float WellEnough = 0.75f, Straight = 0.9f, Simpler = 0.02f;
    if (GetFit(stance, bUpper, {}) > WellEnough)
        return {};
    // Scanners stand on their sides, and a jaw is never quite level.
    Angles best{};
    float fBest = -1;
    constexpr int Right[] = {0, 90, -90, 180};
    for (const int x : Right) {
        for (const int y : Right) {
            for (const int z : Right) {
                const Angles angles{x, y, z};
                const float fFit = GetFit(stance, bUpper, MakeTurn(ToFloat(angles))) +
                                   Simpler * static_cast<float>(std::ranges::count(angles, 0));
                if (fFit > fBest) {
                    fBest = fFit;
                    best = angles;
                }
            }
        }
    }
    return GetFit(stance, bUpper, MakeTurn(ToFloat(best))) > Straight ? best : FindFreeTurn(stance, bUpper);
}

std::wstring DescribeWrongStance(std::span<const GeometryObject* const> jaws)
{
    struct Jaw {
        std::optional<JawStance> stance;
        Angles turn{};
    };
    std::vector<Jaw> found(jaws.size());
    Utils::ForBlocks(jaws.size(), 1, [&](size_t i, size_t) {
        found[i].stance = FindStance(jaws[i]->vecVertices, jaws[i]->vecFaces);
        if (found[i].stance)
            found[i].turn = FindTurn(*found[i].stance, jaws[i]->IsUpperJawObject());
    });
    const bool bAsOne = jaws.size() == 2 && found[0].turn == found[1].turn &&
                        jaws[0]->IsUpperJawObject() != jaws[1]->IsUpperJawObject();
    QStringList lines;
    for (size_t i = 0; i < jaws.size(); ++i) {
        const bool bUpper = jaws[i]->IsUpperJawObject();
        if (found[i].turn != Angles{} && !(bAsOne && i > 0))
            lines << Describe(bAsOne   ? BothJaws
                              : bUpper ? UpperJaw
                                       : LowerJaw,
                              *found[i].stance, bUpper, found[i].turn);
    }
    return lines.join('\n').toStdWString();
}

} // namespace Kiru::Geometry
