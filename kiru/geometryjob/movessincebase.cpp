/*
 * Finds out whether jaws still stand as they did when they got their bases, and puts what is wrong
 * into sentences for the user. It goes by the matrix that a model has moved by since then: its
 * effect on the axes gives the turn, and the matrices of two jaws together give their shift. Turns
 * come first, and shifts or backs that miss each other are only reported where no turn was. The
 * check for an empty plate stands apart and compares models with their scans.
 */
#include "kiru/geometryjob/movessincebase.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/jawstances.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modelwords.h"

#include <QCoreApplication>
#include <QLocale>

#include <algorithm>
#include <array>
#include <cmath>
#include <optional>
#include <vector>

namespace Kiru::Geometry
{

using Math::Vector;

namespace
{

/// Diagnostic models can be put into their bite by standing them on the backs of their bases.
struct BaseBack {
    std::array<Math::Point, 4> corners;
    Vector outwards;
};

/// Where it is now. The plane that cut it was upright, and faced backwards.
std::optional<BaseBack> FindBackOfBase(const GeometryObject& model, const Math::Matrix& waySinceBase)
{
    const auto base = FindWork<BaseWork>(model);
    // Only a base without points was made by planes and has such a back. The first vertex is read
    // below, so a model without any must end here too.
    if (!base || !base->points.empty() || model.vecVertices.empty())
        return {};
    // The box is taken where the base was made, since there the back is square to y. Around a
    // turned model, its side would no longer be the back.
    const Math::Matrix wayBack = Math::Inverse(waySinceBase);
    Math::BoundingBox box;
    box.Set(model.vecVertices.front().ptPosition * wayBack);
    for (const Vertex& vertex : model.vecVertices)
        box.Extend(vertex.ptPosition * wayBack);
    const Math::Point &low = box.ptMin, &high = box.ptMax;
    // The image of the origin is taken off, so that the shift drops out and only the turn acts on
    // the direction.
    BaseBack back{{{{low.x, high.y, low.z}, {low.x, high.y, high.z}, {high.x, high.y, low.z}, high}},
                  Math::Point(0, 1, 0) * waySinceBase - Math::Point() * waySinceBase};
    for (Math::Point& corner : back.corners)
        corner = corner * waySinceBase;
    return back;
}

/// The farthest that a corner of one lies beside the plane of the other.
float GetDistance(const BaseBack& a, const BaseBack& b)
{
    // Any corner of b would do, as all four lie in its plane. Parallel backs that are only shifted
    // sideways give 0, and one that stands 0.7 mm further back gives 0.7.
    float fFarthest = 0;
    for (const Math::Point& corner : a.corners)
        fFarthest = std::max(fFarthest, std::abs((corner - b.corners[0]).Dot(b.outwards)));
    return fFarthest;
}

} // namespace

float GetTurnSinceBase(const GeometryObject& model)
{
    const std::optional<Math::Matrix> way = FindWaySinceBase(model);
    if (!way)
        return 0;
    // The difference of two points leaves out the shift, so a model that was only moved gives 0.
    const auto getTurn = [&](const Vector& axis) {
        return GetAngle(Math::Point(axis) * *way - Math::Point() * *way, axis);
    };
    // What is printed lies on its base, wherever its front is. The bite of the others may still be corrected.
    constexpr float LeastInDiagnostics = 4.5f;
    // A turn about the upright axis leaves z as it is, so it only counts in diagnostics, where y
    // is looked at too.
    const float fTurn = std::max(getTurn({0, 0, 1}), IsDiagnostics() ? getTurn({0, 1, 0}) : 0);
    // The limit itself still gives 0: in diagnostics, 4.5 degrees become 0, and 5 stay 5.
    return fTurn > (IsDiagnostics() ? LeastInDiagnostics : OffBase) ? fTurn : 0;
}

QStringList DescribeTurnsSinceBase(std::span<const GeometryObject* const> models)
{
    if (std::ranges::none_of(models, [](const auto* pModel) { return GetTurnSinceBase(*pModel) > 0; }))
        return {};
    std::vector<Math::Matrix> waysBack;
    // A model without a base gets the identity, which keeps this list in step with the models.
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
        // What isn't an upper jaw goes to 0. Of two models of the same jaw, the last one counts.
        ways[pModel->IsUpperJawObject()] = way;
        backs[pModel->IsUpperJawObject()] = FindBackOfBase(*pModel, *way);
        middle = pModel->boundBox.GetCenter();
    }
    if (!lines.isEmpty() || !ways[0] || !ways[1])
        return lines;
    // The middle goes back by the way of one jaw and forward by that of the other, so it returns
    // to its place if both moved alike. If they went 2 mm and 8 mm in the same direction, it ends
    // 6 mm off, which is over the limit of 5.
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

QStringList DescribeEmptyPlate(std::span<const GeometryObject* const> models)
{
    // In millimetres, behind the scan. In their bite, jaws end as near to each other.
    constexpr float Longest = 6;
    if (!ArePair(models))
        return {};
    // These hold on to the scans that the plain pointers below refer to.
    ModelScan found[2];
    const GeometryObject *scans[2], *pLongest = nullptr;
    float fLongest = Longest;
    for (size_t i = 0; i < models.size(); ++i) {
        found[i] = FindScan(*models[i]);
        scans[i] = found[i].pScan.get();
        if (!scans[i] || !FindWork<PlaneWork>(*models[i]))
            return {};
        const float yBack = (scans[i]->boundBox.ptMax * found[i].way).y;
        // The limit is the first value to beat, so a model with 6 mm or less is never chosen. Of 7
        // and 9 mm, the 9 are reported.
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

} // namespace Kiru::Geometry
