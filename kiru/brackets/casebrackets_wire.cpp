/*
 * Puts the brackets of each jaw on the arch wire and spaces the teeth so that neighbours don't run
 * into each other. Showing or recalculating leads to ThreadFindBracketsCollisions, which runs a
 * Threader for each jaw. The Threader leaves point, angle and spacing in the bracket data, and
 * GetBracketMatrix turns point and angle into a place in space. During a search the teeth have to
 * follow these values at once, since each new spacing is tested for collisions right away.
 */
#include "kiru/arches/casearches.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/pointtopointmeasurement.h"

#include <QCoreApplication>

#include <algorithm>
#include <numbers>
#include <utility>

namespace Kiru::Brackets
{

namespace
{

using Geometry::GeometryObject;
using Math::Point;

// The search goes on in coarse steps until the teeth are apart, then goes back by one and repeats
// it in fine steps. The result is at most about one fine step wider than needed.
constexpr float CoarseStep = 0.2f;
constexpr float FineStep = 0.025f;

/// Null for a jaw that isn't cut into teeth.
GeometryObject* GetSeparateTooth(const Geometry::Geometry& document, uint32_t nSlot)
{
    GeometryObject* pTooth = document.GetToothObjectByIndex(nSlot);
    return pTooth && pTooth->IsTooth() ? pTooth : nullptr;
}

/// Threads the brackets of one jaw on its wire, from the middle to the right and then to the left.
class Threader
{
public:
    Threader(CaseBrackets& brackets, bool bUpper, bool bSearch, bool bAfresh, Utils::Progress* pProgress)
        : brackets_(brackets), document_(brackets.GetDocument()), bUpper_(bUpper), bSearch_(bSearch),
          bAfresh_(bAfresh), pProgress_(pProgress)
    {
    }

    void Run()
    {
        const Arches::Arch& arch = document_.GetArches().GetArch(bUpper_);
        if (!arch.GetCurrentShape())
            return;
        Math::Matrix scale;
        arch.GetScaleMatrix(scale);
        // Keeps the length of the curve up to each point beside the point itself: stretches of 3
        // and 4 give 0, 3 and 7. The distance is added first, while the last entry of points_ is
        // still the point before.
        for (const Point& p : arch.GetCurrentShape()->GetPoints()) {
            distances_.push_back(points_.empty() ? 0
                                                 : distances_.back() + points_.back().Distance(p * scale));
            points_.push_back(p * scale);
        }
        if (points_.size() < 2)
            return;
        // Begins at the middle of the wire, moved by the midline shift. A large shift may lie
        // beyond the ends, and then the jaw is left as it is.
        Last start{distances_.back() / 2 + arch.data.fMidlineShift, bUpper_ ? 0u : 16u};
        if (!IsOnCurve(start.fPlace))
            return;

        // The upper jaw begins on the patient's right, the lower one on the left.
        const uint32_t nFirst = start.nSlot;
        const double fWay = bUpper_ ? -1 : 1;
        uint32_t nSlot = nFirst;
        while (nSlot < nFirst + 8 && !TakesPart(nSlot))
            ++nSlot;
        // PlaceTooth changes start to the first tooth that was placed, and PlaceTeeth works on a
        // copy. The other half below is therefore spaced from that same first tooth, or from the
        // middle if this half has none.
        if (nSlot < nFirst + 8 && PlaceTooth(nSlot, fWay, true, start))
            PlaceTeeth(nSlot + 1, nFirst + 8, fWay, start);
        PlaceTeeth(nFirst + 8, nFirst + 16, -fWay, start);
    }

private:
    /// The tooth before: where along the curve it is, and the width that was last known.
    struct Last {
        double fPlace;
        uint32_t nSlot;
        float fWidth = 0;
    };

    // The end itself doesn't belong to the curve. PutAt relies on this to find a point on both
    // sides of every place.
    bool IsOnCurve(double fPlace) const { return fPlace >= 0 && fPlace < distances_.back(); }
    // The methods below use the bracket without testing it for null, so they may only be called
    // for slots that pass here.
    bool TakesPart(uint32_t nSlot) const
    {
        const ToothBracket* pBracket = brackets_.GetToothBracket(nSlot);
        return pBracket && pBracket->IsBracketSet() && GetSeparateTooth(document_, nSlot);
    }

    void PlaceTeeth(uint32_t nSlot, uint32_t nEnd, double fWay, Last last)
    {
        // Slots that don't take part are passed over. The first tooth beyond the end of the wire
        // stops the row, and those after it keep their old values.
        while (nSlot < nEnd && (!TakesPart(nSlot) || PlaceTooth(nSlot, fWay, false, last)))
            ++nSlot;
    }

    float GetSpacing(uint32_t nSlot, bool bStart, float& fLastWidth) const
    {
        BracketData& data = brackets_.GetToothBracket(nSlot)->data;
        const bool bAfresh = bAfresh_ && !bStart;
        // A negative spacing means that none has been found yet. The first tooth keeps a known
        // spacing even when all others begin afresh.
        if (data.archSpacing >= 0 && !bAfresh)
            return data.archSpacing;
        const auto* pWidth = document_.GetMeasurements().FindDistance(nSlot);
        const bool bKnown = pWidth && pWidth->AreBothPointsSet();
        const float fWidth = bKnown ? static_cast<float>(pWidth->GetValue()) : 2;
        // Widths of 8 and 6 give 0.7 * 14 = 9.8, or 2.94 as the start of a fresh search. Without a
        // measured width 1.4 is used but not stored, so a later measurement can still take effect.
        const float fSpacing = bKnown ? data.archSpacing = 0.7f * (fWidth + fLastWidth) : 1.4f;
        fLastWidth = fWidth;
        // From too close together, the search pushes them apart.
        return bAfresh ? 0.3f * fSpacing : fSpacing;
    }

    /// False beyond the ends of the curve.
    bool PutAt(BracketData& data, double fPlace) const
    {
        if (!IsOnCurve(fPlace))
            return false;
        // Finds the first point that lies strictly beyond the place, so the stretch below has a
        // length above zero even where points coincide. With lengths 0, 3 and 7, place 4 gives i =
        // 2 and the fraction 0.25.
        const auto i = static_cast<size_t>(std::upper_bound(distances_.begin(), distances_.end(), fPlace) -
                                           distances_.begin());
        const auto fFraction =
            static_cast<float>((fPlace - distances_[i - 1]) / (distances_[i] - distances_[i - 1]));
        data.archPoint.ptPosition = points_[i - 1] + (points_[i] - points_[i - 1]) * fFraction;
        // On both sides in the curve's own direction, so that all teeth stand inside it.
        data.archAngle = CaseBrackets::GetCurveDirectionAngle(
            points_[i < 2 ? 0 : i - 2], points_[i - 1], points_[i],
            points_[std::min(i + 1, points_.size() - 1)], fFraction, {0, 1, 0});
        return true;
    }

    bool PlaceTooth(uint32_t nSlot, double fWay, bool bStart, Last& last)
    {
        BracketData& data = brackets_.GetToothBracket(nSlot)->data;
        // Works on a copy, so that last still describes the tooth before if this one falls off the
        // wire.
        float fWidth = last.fWidth;
        float fSpacing = GetSpacing(nSlot, bStart, fWidth);
        const auto put = [&] { return PutAt(data, last.fPlace + fWay * fSpacing); };
        const auto collides = [&] {
            return document_.HasCollision(GetSeparateTooth(document_, nSlot),
                                          GetSeparateTooth(document_, last.nSlot));
        };
        if (!put())
            return false;
        // A tooth that doesn't follow its bracket would never come free.
        if (bSearch_ && !bStart && brackets_.IsOnWire(nSlot) && collides()) {
            // If the teeth come apart at 1.33 and the spacing starts at 1.0, the coarse pass tries
            // 1.2 and stops at 1.4. It goes back to 1.2, and the fine pass ends at 1.35.
            for (const float fStep : {CoarseStep, FineStep}) {
                if (fStep == FineStep)
                    fSpacing -= CoarseStep;
                do {
                    // Stored at every step, so the spacing that is found is the one GetSpacing
                    // returns next time.
                    data.archSpacing = fSpacing += fStep;
                    if (!put())
                        return false;
                } while (collides());
            }
        }
        last = {last.fPlace + fWay * fSpacing, nSlot, fWidth};
        if (pProgress_)
            pProgress_->Increase();
        return true;
    }

    CaseBrackets& brackets_;
    Geometry::Geometry& document_;
    bool bUpper_;
    bool bSearch_;
    bool bAfresh_;
    Utils::Progress* pProgress_;
    std::vector<Point> points_;
    std::vector<double> distances_;
};

} // namespace

// The point lies between p2 and p3, and p1 and p4 are their neighbours. The direction is averaged
// over 30 steps of 0.05 to each side, so that the angle doesn't jump at the corners of the curve.
// The result is in degrees.
float CaseBrackets::GetCurveDirectionAngle(const Point& p1, const Point& p2, const Point& p3, const Point& p4,
                                           float fFraction, const Math::Vector& reference)
{
    constexpr float Steps = 30, Step = 0.05f;
    const Point p = p2 + (p3 - p2) * fFraction;
    const Math::Vector middle = GetUnit(p3 - p2);
    Math::Vector sum = middle;
    for (const auto& [end, beyond] : {std::pair(p3, p4 - p3), {p2, p2 - p1}}) {
        // Steps up to the corner count for this stretch, the rest for the one beyond. At 0.52 from
        // the corner that is 10 and 20.
        const float fWithin = std::min(std::trunc(end.Distance(p) / Step), Steps);
        sum += middle * fWithin + GetUnit(beyond) * (Steps - fWithin);
    }
    sum.Normalize();
    // Rounding can take the product slightly past 1, for which acos gives NaN.
    const float fAngle =
        std::acos(std::clamp(sum.Dot(reference), -1.0f, 1.0f)) * 180 / std::numbers::pi_v<float>;
    // acos can't tell the two sides apart. With the reference {0, 1, 0}, a direction along
    // negative x gives 90 and one along positive x 270. The reference direction itself gives 360,
    // not 0.
    return sum.Dot(reference.Cross({0, 0, 1})) < 0 ? fAngle : 360 - fAngle;
}

bool CaseBrackets::IsOnWire(uint32_t nSlot) const
{
    const ToothBracket* pBracket = document_.parameters.bBracketFrame ? GetToothBracket(nSlot) : nullptr;
    return pBracket && pBracket->IsBracketPlaced() && pBracket->IsSelected();
}

Math::Matrix CaseBrackets::GetBracketMatrix(uint32_t nSlot) const
{
    Math::Matrix m;
    const ToothBracket* pBracket = GetToothBracket(nSlot);
    if (!pBracket || !pBracket->IsBracketPlaced() || !pBracket->IsSelected())
        return m;
    // Point and angle come from the last run of the Threader, so they are only as recent as that
    // run.
    const Point& place = pBracket->data.archPoint.ptPosition;
    document_.GetArches().GetArch(nSlot < 16).GetPlacementMatrix(m);
    m.Translate(place.x, place.y, place.z);
    m.RotateZ(pBracket->data.archAngle);
    m.Translate(pBracket->IsLingual() ? -0.4f : 0.4f, 0, 0);
    // One that is upside down on an upper tooth stands as one on a lower tooth does.
    if ((nSlot >= 16) != (std::abs(pBracket->data.GetAngulation()) > 90))
        m.RotateX(180);
    if (pBracket->IsLingual())
        m.RotateZ(180);
    // The inverse first takes the bracket's catalogue point to the origin, and m then carries it
    // to the wire.
    return Product(m, Inverse(pBracket->GetCatalogPointFrame()));
}

void CaseBrackets::ThreadFindBracketsCollisions(bool bSearch, bool bAfresh)
{
    Utils::Progress* pProgress = bSearch ? document_.GetProgress() : nullptr;
    const auto nSteps = static_cast<uint32_t>(mapBrackets.size() + 1);
    const Utils::ProgressGuard guard(pProgress, nSteps);
    // One step for each bracket and one to spare. Without a search there is no progress to show.
    if (pProgress)
        pProgress->SetRange(0, static_cast<int>(nSteps));
    for (const bool bUpper : {true, false})
        Threader(*this, bUpper, bSearch, bAfresh, pProgress).Run();
}

void CaseBrackets::RecalculateBracketsCollisions(bool bSearch, bool bAfresh, History::HistorySet* pSet)
{
    // Brackets are only put back on the wire by the spacings they have, so nothing is recorded and
    // no job is started.
    if (!bSearch) {
        ThreadFindBracketsCollisions(false, false);
        return;
    }
    auto pOwnSet = std::make_unique<History::HistorySet>();
    // The search overwrites the spacings, so all brackets are recorded before it begins.
    for (const auto& [nSlot, pBracket] : mapBrackets) {
        if (pBracket)
            pBracket->RecordState(pSet ? pSet : pOwnSet.get());
    }
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    // The lambda refers to a parameter of this method, so the job has to be over when RunJob
    // returns.
    document_.RunJob(
        Geometry::Geometry::JobBracketsCollisions,
        QCoreApplication::translate("Geometry", "Checking collisions\nbetween teeth").toStdWString(),
        [&] { ThreadFindBracketsCollisions(true, bAfresh); });
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
}

void CaseBrackets::ShowBracketsCollisions(bool bShown, History::HistorySet* pSet)
{
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    if (pOwnSet)
        pSet = pOwnSet.get();
    document_.RecordParameters(pSet);
    document_.parameters.bBracketFrame = bShown;
    const bool bAny = std::any_of(mapBrackets.begin(), mapBrackets.lower_bound(7), [](const auto& entry) {
        return entry.second && entry.second->IsBracketSet() && entry.second->IsSelected();
    });
    // Off the wire the teeth wouldn't follow the search, which stays due.
    const bool bSearch = bShown && bAny && std::exchange(document_.parameters.bCollisionCheckPending, false);
    // A search that was due starts afresh, hence the same value twice. Otherwise the brackets are
    // still threaded again, with the spacings they have.
    RecalculateBracketsCollisions(bSearch, bSearch, pSet);
    // A caller with its own set adds it to the history and announces the change itself.
    if (!pOwnSet)
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    document_.ObjectTransformChanged();
    document_.ObjectChanged();
}

} // namespace Kiru::Brackets
