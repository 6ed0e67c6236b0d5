/*
 * Tells whether a merged stage model still shows the crowns it was made from. RecordCrowns samples
 * the teeth once, where they stand first, and keeps the places in the frames of their meshes;
 * DescribeStageFault then moves a copy of them to where the recipe has the teeth, compares it with
 * the model and turns one finding into advice. A place's tooth number counts the recipe's teeth
 * from 1, and a number beyond their count means a tooth left in the gum. The list of teeth
 * therefore has to keep its order from the first stage to the last.
 */
#include "kiru/aligners/models/stagelook.h"

#include "kiru/geometryjob/modelwords.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/surfacesamples.h"
#include "kiru/surface/thinneck.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>
#include <array>
#include <iterator>
#include <span>

namespace Kiru::Aligners
{

using Geometry::ScanPlace;
using Geometry::ScanRecord;

namespace
{

/// How far from its tip a crown lies in the gum all around. Its root may come out of thin gum farther on.
float FindEndOfCrown(std::span<const ScanPlace> crown, std::span<const float> depths,
                     std::span<const uint8_t> inGum)
{
    // In steps of a millimetre.
    constexpr size_t ShortestCrown = 2, Steps = static_cast<size_t>(Geometry::LongestCrown) + 1;
    constexpr float LeastBeside = 0.1f;
    std::array<float, Steps> whole{}, beside{};
    for (size_t i = 0; i < crown.size(); ++i) {
        // A depth of 3.7 goes to slot 3; what is deeper than the last slot is counted there.
        const size_t nStep = std::min(static_cast<size_t>(depths[i]), Steps - 1);
        whole[nStep] += crown[i].fArea;
        beside[nStep] += inGum[i] ? 0 : crown[i].fArea;
    }
    size_t nEnd = ShortestCrown;
    // The crown ends at the first slot with a tenth or less of its area outside the gum. Of 20
    // square millimetres, 3 outside go on and 1.5 end it. A slot without samples ends it too,
    // since 0 isn't more than 0, and the result is never below ShortestCrown.
    while (nEnd < Steps && beside[nEnd] > LeastBeside * whole[nEnd])
        ++nEnd;
    return static_cast<float>(nEnd);
}

/// There is gum under it that the plane cuts off. Elsewhere the scan has too little, or the tooth has left
/// it.
bool WouldHoldFartherOn(const StagePart& tooth, const StageRecipe& recipe)
{
    // In millimetres.
    constexpr float Beyond = 1;
    constexpr size_t Enough = 2;
    if (!recipe.cut)
        return false;
    // The gum before the cut is asked, because the cut one ends at the plane and could hold
    // nothing beyond it.
    const StagePart& gum = recipe.wholeGingiva[0];
    const Math::Matrix toGum = Math::Inverse(gum.place);
    const Math::Vector toBase = recipe.cut->vNormal;
    std::vector<Math::Point> places;
    for (const Geometry::Vertex& vertex : tooth.pMesh->vecVertices) {
        const Math::Point p = vertex.ptPosition * tooth.place;
        // Along the normal each vertex is brought to one millimetre beyond the plane, whatever its
        // height was: one that is 3 mm before it moves by 1 + 3 = 4. This needs a normal of length
        // 1.
        places.push_back((p + toBase * (Beyond - toBase.Dot(p - recipe.cut->ptOrigin))) * toGum);
    }
    const std::vector<uint8_t> inGum =
        Geometry::FindPlacesWithin(places, gum.pMesh->vecVertices, gum.pMesh->vecFaces);
    // More than half has to lie in the gum: 60 of 100 places are enough, 50 aren't, and a mesh
    // without vertices gives false.
    return Enough * std::ranges::count(inGum, 1) > inGum.size();
}

bool IsUncut(const ScanPlace& crown, const StageRecipe& recipe)
{
    return crown.nTooth > recipe.teeth.size();
}

/// The place beside it is free, or one stands there that nobody has cut out.
bool MayStandBesideUncut(const StagePart& tooth, const StageRecipe& recipe)
{
    constexpr uint32_t LastPlace = 8;
    const auto isCutOut = [&recipe](uint32_t nNumber) {
        return std::ranges::any_of(recipe.teeth, [nNumber](const StagePart& part) {
            return !part.bAttachment && part.nFdiNumber == nNumber;
        });
    };
    const uint32_t nNumber = tooth.nFdiNumber, nPlace = nNumber % 10;
    // The last digit of an FDI number is the place counted from the middle, 1 to 8. Tooth 36 may
    // stand beside an uncut one if 35 or 37 is missing from the recipe; 31 is asked only about 32,
    // and 38 only about 37, so the middle of the jaw isn't crossed.
    return (nPlace > 1 && !isCutOut(nNumber - 1)) || (nPlace < LastPlace && !isCutOut(nNumber + 1));
}

/// Of these sides, which lie in the model. What they have in teeth that were cut out is in the plan, to be
/// stripped.
std::vector<uint32_t> FindCoveredTeeth(std::span<const ScanPlace> hidden, const StageRecipe& recipe)
{
    // In square millimetres, around one place. As much in several lies under the edge of the gum.
    constexpr float Least = 6;
    std::vector<uint32_t> numbers;
    for (size_t i = 0; i < recipe.teeth.size(); ++i) {
        const StagePart& tooth = recipe.teeth[i];
        std::vector<ScanPlace> left;
        std::ranges::copy_if(hidden, std::back_inserter(left),
                             [i](const ScanPlace& place) { return place.nTooth == i + 1; });
        // Asked again after the list has shrunk, so it looks at the present content of left.
        // FindWorst gets no empty list.
        const auto isMuch = [&left] { return !left.empty() && Geometry::FindWorst(left).fArea > Least; };
        if (!isMuch() || !MayStandBesideUncut(tooth, recipe))
            continue;
        for (const StagePart& other : recipe.teeth) {
            // The box is a cheap first test: a part whose box holds none of the places can't hide
            // any of them.
            const Math::BoundingBox box = other.pMesh->CalculateTransformedBoundBox(other.place);
            if (&other == &tooth ||
                std::ranges::none_of(left, [&box](const auto& place) { return box.Contains(place.place); }))
                continue;
            const Math::Matrix toOther = Math::Inverse(other.place);
            std::vector<Math::Point> places;
            for (const ScanPlace& place : left)
                places.push_back(place.place * toOther);
            // Sides hidden by another tooth or attachment of the recipe are taken out, so what
            // remains at the end is covered by the gum or by what was left in it.
            left = Geometry::DropMarked(
                left, Geometry::FindPlacesWithin(places, other.pMesh->vecVertices, other.pMesh->vecFaces));
        }
        if (isMuch())
            numbers.push_back(tooth.nFdiNumber);
    }
    return numbers;
}

QString DescribeLostUncut(const Math::Point& place)
{
    return QCoreApplication::translate(
        "Aligners",
        place.x > 0
            ? QT_TRANSLATE_NOOP("Aligners",
                                "A tooth that was left in the gum on the patient's right would be cut, or "
                                "break off. Go back to the planes, and place the one of this jaw farther "
                                "from the teeth.")
            : QT_TRANSLATE_NOOP("Aligners",
                                "A tooth that was left in the gum on the patient's left would be cut, or "
                                "break off. Go back to the planes, and place the one of this jaw farther "
                                "from the teeth."));
}

/// Crumbs of gum without teeth may break off.
QString DescribeLooseEnd(const Geometry::LooseEnd& end, const StageRecipe& recipe,
                         std::span<const ScanPlace> crowns)
{
    // In millimetres, and cubic ones. What a scan has at its border stays below half of that.
    constexpr float AtTooth = 1, ToSurface = 2;
    constexpr double LargestCrumb = 10;
    if (end.places.empty())
        return {};
    // An attachment is passed over as held. A tooth counts as loose when the middle of its box is
    // less than 1 mm from a place in the loose end.
    const auto isHeld = [&end](const StagePart& tooth) {
        const Math::Point middle = tooth.pMesh->CalculateTransformedBoundBox(tooth.place).GetCenter();
        return tooth.bAttachment || std::ranges::none_of(end.places, [&middle](const Math::Point& place) {
                   return place.Distance(middle) < AtTooth;
               });
    };
    const auto loose = std::ranges::find_if_not(recipe.teeth, isHeld);
    if (loose != recipe.teeth.end())
        return DescribeBreakOff(*loose, recipe);
    if (end.fVolume < LargestCrumb)
        return {};
    Math::BoundingBox box;
    box.Set(end.places.front());
    for (const Math::Point& place : end.places)
        box.Extend(place);
    box.Inflate(ToSurface);
    const auto uncut = std::ranges::find_if(
        crowns, [&](const ScanPlace& crown) { return IsUncut(crown, recipe) && box.Contains(crown.place); });
    if (uncut != crowns.end())
        return DescribeLostUncut(uncut->place);
    return QCoreApplication::translate(
        "Aligners",
        "A part without teeth would hang by a thin skin and break off. Go back to the planes, and "
        "move the one of this jaw by a millimetre or two.");
}

} // namespace

QString DescribeBreakOff(const StagePart& tooth, const StageRecipe& recipe)
{
    const QString text =
        WouldHoldFartherOn(tooth, recipe)
            ? QCoreApplication::translate(
                  "Aligners", "\"%1\" would break off the model. Go back to the planes, and place the one of "
                              "this jaw farther from the teeth.")
            : QCoreApplication::translate(
                  "Aligners", "\"%1\" would break off the model: the gum of this jaw doesn't reach it. Check "
                              "its position at this stage, or scan the jaw with more gum around this tooth.");
    return text.arg(QString::fromStdWString(tooth.pMesh->parameters.name));
}

std::shared_ptr<const ScanRecord> RecordCrowns(const StageRecipe& first, const Math::Vector& toRoots,
                                               std::span<const ScanPlace> uncut)
{
    auto pRecord = std::make_shared<ScanRecord>();
    const StagePart& gum = first.gingiva[0];
    const Math::Matrix toGum = Math::Inverse(gum.place);
    pRecord->box = gum.pMesh->CalculateTransformedBoundBox(gum.place);
    // These lists and the record's crowns get one entry for each kept sample, so one index serves
    // all of them.
    std::vector<Math::Point> points;
    std::vector<float> fromTips;
    std::vector<Math::Vector> outwards;
    constexpr float LeastUpward = 0.7f;
    // An attachment may cover the tooth's surface, so places of a tooth inside these boxes aren't
    // counted as biting.
    std::vector<Math::BoundingBox> bumps;
    for (const StagePart& part : first.teeth) {
        if (part.bAttachment)
            bumps.push_back(part.pMesh->CalculateTransformedBoundBox(part.place));
    }
    for (size_t i = 0; i < first.teeth.size(); ++i) {
        const StagePart& tooth = first.teeth[i];
        if (tooth.bAttachment)
            continue;
        const Geometry::SurfaceSamples samples =
            Geometry::TakeSurfaceSamples(tooth.pMesh->vecVertices, tooth.pMesh->vecFaces);
        std::vector<float> depths;
        for (const Math::Point& place : samples.places) {
            const Math::Point p = place * tooth.place;
            depths.push_back(toRoots.Dot(p));
            pRecord->box.Extend(p);
        }
        // Nothing can be joined with it, which is told there.
        if (depths.empty())
            continue;
        const float fTip = std::ranges::min(depths);
        for (size_t k = 0; k < depths.size(); ++k) {
            if (depths[k] > fTip + Geometry::LongestCrown)
                continue;
            const Math::Point p = samples.places[k] * tooth.place;
            // Moving both ends and taking the difference leaves out the shift and keeps the turn
            // of the tooth.
            outwards.push_back((samples.places[k] + samples.normals[k]) * tooth.place - p);
            // The limit is multiplied by the sample's area, so the normal is taken to have that
            // length; 0.7 then allows about 45 degrees from straight away from the roots.
            const bool bBites =
                -toRoots.Dot(outwards.back()) > LeastUpward * samples.areas[k] &&
                std::ranges::none_of(bumps, [&p](const auto& box) { return box.Contains(p); });
            // The place stays in the frame of the tooth's mesh, so that later stages can put it
            // elsewhere with their own matrix.
            pRecord->crowns.push_back(
                {samples.places[k], samples.areas[k], static_cast<uint16_t>(i + 1), bBites});
            points.push_back(p * toGum);
            fromTips.push_back(depths[k] - fTip);
        }
    }
    // Where the teeth stand first, the gum fits their sides.
    const std::vector<uint8_t> inGum =
        Geometry::FindPlacesWithin(points, gum.pMesh->vecVertices, gum.pMesh->vecFaces);
    std::vector<ScanPlace> crowns;
    // The samples were added tooth by tooth, so each tooth is one run without gaps, and a change
    // of number ends it.
    for (size_t nFrom = 0, nTo = 0; nFrom < points.size(); nFrom = nTo) {
        while (nTo < points.size() && pRecord->crowns[nTo].nTooth == pRecord->crowns[nFrom].nTooth)
            ++nTo;
        const auto getTooth = [&](const auto& list) { return std::span(list).subspan(nFrom, nTo - nFrom); };
        const float fEnd = FindEndOfCrown(getTooth(pRecord->crowns), getTooth(fromTips), getTooth(inGum));
        // The inner side of a front tooth that leans out faces the other jaw as well, and the gum may reach
        // up on it.
        Math::Vector toTip;
        // The sum of the outward directions outside the gum tells where this tooth's free side
        // faces; large samples weigh more.
        for (size_t i = nFrom; i < nTo; ++i) {
            if (!inGum[i] && fromTips[i] < fEnd)
                toTip += outwards[i];
        }
        toTip.Normalize();
        for (size_t i = nFrom; i < nTo; ++i) {
            ScanPlace& crown = pRecord->crowns[i];
            // Now measured against the tooth's own direction. This can take the mark away, but
            // never gives it to a place that failed the first test.
            crown.bBites &= toTip.Dot(outwards[i]) > LeastUpward * crown.fArea;
            // A biting place is kept even when the gum covers it at first; the others have to be
            // free there. Beyond the end of the crown neither is kept.
            if ((!inGum[i] || crown.bBites) && fromTips[i] < fEnd)
                crowns.push_back(crown);
        }
    }
    if (!uncut.empty()) {
        // In millimetres. No plane brings back what has gone with the gum around.
        constexpr float Moved = 0.4f;
        const Mesh::SurfaceDistance surface(gum.pMesh->vecVertices, gum.pMesh->vecFaces);
        // These places are already in the gum's frame, as are the vertices of the surface. One is
        // kept if the gum passes within 0.4 mm of it.
        std::ranges::copy_if(uncut, std::back_inserter(crowns), [&surface](const ScanPlace& crown) {
            return surface.Find(crown.place, Moved).nFace >= 0;
        });
    }
    pRecord->crowns = std::move(crowns);
    return pRecord;
}

QString DescribeStageFault(const Geometry::GeometryObject& model, const StageRecipe& recipe, bool bKnownSolid,
                           std::vector<uint32_t>* pCovered)
{
    // A copy, because the recorded places are shared by the stages and must keep their own frames.
    ScanRecord record = *recipe.pCrowns;
    // Gum that gives way takes them with it.
    if (recipe.pPulled)
        std::erase_if(record.crowns, [&](const ScanPlace& crown) { return IsUncut(crown, recipe); });
    for (ScanPlace& crown : record.crowns) {
        const StagePart& part =
            IsUncut(crown, recipe) ? recipe.wholeGingiva[0] : recipe.teeth[crown.nTooth - 1];
        crown.place = crown.place * part.place;
    }
    // Teeth may have gone that far, and each brings folds of its own. A palate may end close above the floor.
    const Geometry::ModelLimits limits{.farthest = {10, 10, 10},
                                       .fFolded = 20,
                                       .fUneven = 1,
                                       .bMayBePierced = true,
                                       .bKnownSolid = bKnownSolid};
    std::vector<Geometry::ModelFinding> findings;
    Geometry::LooseEnd end;
    std::vector<ScanPlace> hidden;
    // The two searches write to different variables, so they can run at the same time. Without a
    // cut the loose end stays empty, and DescribeLooseEnd has nothing to tell of it.
    Utils::ForBlocks(2, 1, [&](size_t nTask, size_t) {
        if (nTask == 0)
            findings = Geometry::LookAtModel(record, model.vecVertices, model.vecFaces, limits, &hidden);
        else if (recipe.cut)
            end = Geometry::FindLooseEnd(model.vecVertices, model.vecFaces);
    });
    if (pCovered)
        *pCovered = FindCoveredTeeth(hidden, recipe);
    if (findings.empty())
        return DescribeLooseEnd(end, recipe, record.crowns);
    if (findings[0].fault != Geometry::ModelFault::TeethLost)
        return Geometry::Describe(findings[0], model);
    // Has to come before the index into the teeth: a number above their count has no entry there.
    if (findings[0].nTooth > recipe.teeth.size())
        return DescribeLostUncut(findings[0].place);
    const StagePart& tooth = recipe.teeth[findings[0].nTooth - 1];
    return QCoreApplication::translate(
               "Aligners",
               "\"%1\" isn't whole in the model: it lies in the gum, or the plane cuts it. Check its "
               "position at this stage, and the plane of this jaw.")
        .arg(QString::fromStdWString(tooth.pMesh->parameters.name));
}

} // namespace Kiru::Aligners
