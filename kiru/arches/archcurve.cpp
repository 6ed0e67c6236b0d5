/*
 * Holds one jaw's curve as a few control points and lays the jaw's teeth along it. Drawing first
 * derives the points from the measured teeth if there are none; after that they change by
 * dragging. No samples are kept: drawing and tooth layout each ask GetCurve, which works them out
 * from the points as they stand. The setters and MovePoint record before they change data, while
 * the object still has its old state.
 */
#include "kiru/arches/archcurve.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/measurement.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/utils/keyboardmodifiers.h"

#include <algorithm>

namespace Kiru::Arches
{

namespace
{

using Teeth = std::vector<const Measurements::Measurement*>;

constexpr int DerivedPointCount = 5;

/// In the direction of the curve, halfway between the two chords. An end has none.
Math::Vector GetHandle(const std::vector<Math::Point>& points, size_t i)
{
    if (i == 0 || i + 1 == points.size())
        return {};
    const Math::Vector before = points[i] - points[i - 1];
    const Math::Vector after = points[i + 1] - points[i];
    const double sum = before.Length() + after.Length();
    // Two chords of 10 give 3.5, chords of 10 and 30 give 5.25. The result stays below 0.7 of the
    // shorter chord, so a long neighbour cannot stretch the handle past a short piece. The test
    // keeps out 0 / 0 when the points coincide.
    const double length = sum > 0 ? 0.7 * before.Length() * after.Length() / sum : 0;
    return GetUnit(GetUnit(before) + GetUnit(after)) * static_cast<float>(length);
}

Teeth GetPresentTeeth(const Geometry::Geometry& document, uint32_t id)
{
    Teeth teeth;
    for (const auto* pTooth = FirstTooth(document, id); pTooth; pTooth = NextTooth(document, id))
        teeth.push_back(pTooth);
    return teeth;
}

Teeth GetMiddleTeeth(const Teeth& side)
{
    // Of 3 teeth it is the one at index 1, of 4 those at 1 and 2, of 7 those at 2 and 3. The side
    // must not be empty.
    const size_t nMiddle = side.size() / 2;
    return nMiddle > 1 ? Teeth{side[nMiddle - 1], side[nMiddle]} : Teeth{side[nMiddle]};
}

Math::Point GetCentre(const Teeth& teeth)
{
    Math::Point sum;
    for (const Measurements::Measurement* pTooth : teeth) {
        for (const uint32_t nEnd : {0, 1}) {
            Math::Point end;
            pTooth->GetLocalPoint(nEnd, end);
            sum += end;
        }
    }
    return sum / static_cast<float>(2 * teeth.size());
}

} // namespace

void ArchCurve::DeriveControlPoints()
{
    std::vector<Math::Point>& points = data.vControlPoints;
    // Draw calls this each time, so points that were dragged or loaded have to end it here. Reset
    // empties them, and the next drawing derives them anew.
    if (!points.empty())
        return;
    const Teeth left = GetPresentTeeth(document_, data.parameters.sides.nLeftStart);
    const Teeth right = GetPresentTeeth(document_, data.parameters.sides.nRightStart);
    if (left.size() <= 2 || right.size() <= 2)
        return;
    points = {GetCentre({right.back()}), GetCentre(GetMiddleTeeth(right)),
              GetCentre({left.front(), right.front()}), GetCentre(GetMiddleTeeth(left)),
              GetCentre({left.back()})};
    // The end points lie in the middle of the last teeth, where the curve would stop short. Each
    // moves outwards by 0.3 of its chord, so by 6 for a chord of 20.
    points[4] += (points[4] - points[3]) * 0.3f;
    points[0] += (points[0] - points[1]) * 0.3f;
}

Polyline ArchCurve::GetCurve() const
{
    // A file may hold any number of points, anywhere.
    constexpr size_t MostSamples = 20000;
    const std::vector<Math::Point>& points = data.vControlPoints;
    std::vector<Math::Point> samples;
    for (size_t i = 0; i + 1 < points.size(); ++i) {
        const Math::Point a = points[i], b = points[i + 1];
        // Neighbouring pieces use the same handle at their common point, one adding and one
        // subtracting it, so the curve passes there without a corner.
        const Math::Point nearA = a + GetHandle(points, i), nearB = b - GetHandle(points, i + 1);
        // With 5 points a piece may have up to 4000 samples, and a chord of 200 gets 40. The floor
        // of 2 matters for very long lists, because nSamples - 1 is a divisor below.
        const auto most = static_cast<float>(std::max<size_t>(2, MostSamples / points.size()));
        const int nSamples = static_cast<int>(std::min(most, std::max(20.0f, a.Distance(b) / 5)));
        // Later pieces skip k = 0, which would repeat the last sample of the piece before.
        for (int k = i == 0 ? 0 : 1; k < nSamples; ++k) {
            const float t = static_cast<float>(k) / static_cast<float>(nSamples - 1), s = 1 - t;
            samples.push_back(a * (s * s * s) + nearA * (3 * t * s * s) + nearB * (3 * t * t * s) +
                              b * (t * t * t));
        }
    }
    return Polyline(std::move(samples));
}

ToothSegments ArchCurve::GetToothSegments() const
{
    // The gap at the midline is that of the left side alone.
    const JawSides sides = data.parameters.sides;
    uint32_t nFirstRight = sides.nRightStart;
    // Called for its effect on nFirstRight, which moves on to the first right tooth that is there;
    // that tooth is then laid without a gap.
    FirstTooth(document_, nFirstRight);
    return LineUpTeeth(document_, sides, GetCurve(), 0, [&](uint32_t id) {
        const ToothRoom room = data.parameters.GetRoom(id);
        return ToothRoom{id == nFirstRight ? 0 : room.fGap, room.fExtra};
    });
}

void ArchCurve::Record(History::HistorySet* pSet)
{
    if (pSet)
        pSet->Add(std::make_unique<HistoryCommandArchCurve>(pSet, &document_, this));
}

float ArchCurve::GetStripping(uint32_t toothCode, int nSide) const
{
    return data.parameters.GetStripping(document_.GetToothSlot(toothCode), nSide);
}

void ArchCurve::SetStripping(uint32_t toothCode, int nSide, float fValue, History::HistorySet* pSet)
{
    Record(pSet);
    data.parameters.SetStripping(document_.GetToothSlot(toothCode), nSide, fValue);
}

void ArchCurve::SetToothGap(uint32_t id, float fValue, History::HistorySet* pSet)
{
    Record(pSet);
    data.parameters.SetGap(id, fValue);
}

int ArchCurve::PickControlPoint(float x, float y, const Math::Matrix& view) const
{
    const Math::Point mouse(x, y, 0);
    const std::vector<Math::Point>& points = data.vControlPoints;
    const auto found = std::ranges::find_if(points, [&](const Math::Point& p) {
        return Geometry::IsOverPoint({mouse, view}, p);
    });
    return found == points.end() ? -1 : static_cast<int>(found - points.begin());
}

uint32_t ArchCurve::PickBracket(float x, float y, const Math::Matrix& view) const
{
    return PickBracketOnRecord(data.parameters, document_, x, y, view);
}

void ArchCurve::MovePoint(int nIndex, const Math::Vector& delta, bool bRecord)
{
    std::vector<Math::Point>& points = data.vControlPoints;
    const auto exists = [&](int i) { return i >= 0 && i < std::ssize(points); };
    if (!exists(nIndex))
        return;
    if (bRecord) {
        // Has to come before the points change. Further moves of the same drag arrive with bRecord
        // false and add no command.
        History::HistoryStack::Instance()->AddCommand(
            std::make_unique<HistoryCommandArchCurve>(nullptr, &document_, this));
        document_.ObjectChanged();
    }
    points[nIndex] += delta;
    // With delta (2, 1, 0) on point 1, point 3 moves by (-2, 1, 0). Point 2 is its own mirror and
    // must not move twice; index 7 would give -3, which exists refuses.
    const int nMirror = DerivedPointCount - 1 - nIndex;
    if (Utils::KeyboardModifiers::Instance().IsPressed(Qt::Key_Shift) && nMirror != nIndex && exists(nMirror))
        points[nMirror] += Math::Vector(-delta.x, delta.y, delta.z);
    document_.ObjectAppearanceChanged();
    document_.ObjectRedraw();
}

void ArchCurve::Draw(const Math::Matrix& jaw)
{
    DeriveControlPoints();
    const Polyline curve = GetCurve();
    glPointSize(5);
    // The first pass ignores depth, so parts hidden behind the model show faintly; the second
    // draws the visible parts in full.
    for (const float alpha : {0.4f, 1.0f}) {
        alpha < 1 ? glDisable(GL_DEPTH_TEST) : glEnable(GL_DEPTH_TEST);
        glDisable(GL_LIGHTING);
        glColor4f(1, 0, 0, alpha);
        glBegin(GL_POINTS);
        for (const Math::Point& p : data.vControlPoints)
            OpenGL::DrawVertex(p * jaw);
        glEnd();
        glColor4f(0.4f, 0, 0, alpha);
        glBegin(GL_LINE_STRIP);
        for (const Math::Point& p : curve.GetPoints())
            OpenGL::DrawVertex(p * jaw);
        glEnd();
        DrawBracketMarkers(data.parameters, document_, alpha);
    }
}

} // namespace Kiru::Arches
