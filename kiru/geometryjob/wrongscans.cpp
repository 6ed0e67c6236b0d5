/*
 * Decides whether jaws can be worked on as they are, and words for the user what stands in the
 * way. DescribeStance asks its questions in a fixed order and returns with the first fault, so the
 * order decides which one the user reads; jaws that pass may still get words on turns, tilts and
 * doubts. DescribeWrongScans asks before it whether a jaw is there only as cut out parts, and
 * after it whether teeth hang loose. The scans are only read, and an empty text means that there
 * is nothing to say.
 */
#include "kiru/geometryjob/wrongscans.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/jawsize.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/jawexchange.h"
#include "kiru/geometryjob/jawstances.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/surface/biteprints.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/modelfloor.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/repair/setupteeth.h"
#include "kiru/surface/ridgestance.h"
#include "kiru/surface/sameshape.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// Those of a set-up, closed and with room around them in the gum, or without any. No base would hold them.
bool HasSeparateTeeth(const GeometryObject& jaw)
{
    // In square millimetres: brackets have less.
    constexpr double SmallestTooth = 100;
    constexpr int Fewest = 4;
    // Of the surface.
    constexpr double WithoutGum = 0.9;
    const std::vector<uint32_t> numbers = NumberParts(jaw.vecFaces, jaw.GetVertexCount());
    // One part can't make four teeth, so such a scan is spared the measuring.
    if (IsOnePart(numbers))
        return false;
    const std::vector<PartSize> sizes = MeasureParts(jaw.vecVertices, jaw.vecFaces, numbers);
    const std::vector<uint8_t> isClosed = FindClosedParts(jaw.vecFaces, jaw.GetVertexCount(), numbers);
    int nTeeth = 0;
    double fTeeth = 0, fAll = 0;
    for (size_t i = 0; i < sizes.size(); ++i) {
        // A tooth has to be closed, with a positive volume and an area between the limits. A
        // bracket fails by its area, and an open scrap of gum by its border.
        const bool bTooth = isClosed[i] && sizes[i].fVolume > 0 && sizes[i].fArea > SmallestTooth &&
                            sizes[i].fArea < LargestTooth;
        nTeeth += bTooth;
        fTeeth += bTooth ? sizes[i].fArea : 0;
        fAll += sizes[i].fArea;
    }
    // From four teeth on, two cases count. Teeth of 3500 in a surface of 3700 make 95 percent: a
    // set-up without gum. Teeth of 3500 in 5000 make 70 percent, and count only if the jaw passes
    // for an open scan.
    return nTeeth >= Fewest && (fTeeth > WithoutGum * fAll || IsOpenScan(jaw));
}

} // namespace

bool HoldsOtherJaw(const GeometryObject& scan)
{
    return HoldsBothJaws(scan.GetRelief()) || HoldsTwoJaws(scan.vecVertices, scan.vecFaces);
}

// An early return fills in wrong alone. bToBeTurned then stays false, by which DescribeWrongScans
// tells a fault that no turn mends from one that a turn does.
StanceWords DescribeStance(std::span<const GeometryObject* const> jaws, std::span<const Math::Matrix> ways)
{
    QStringList sizes;
    for (const GeometryObject* pJaw : jaws)
        sizes << DescribeWrongSize(*pJaw);
    // A jaw with nothing wrong adds an empty line, which would otherwise make the list look like a
    // finding.
    sizes.removeAll({});
    // Sizes come first because the limits for a tooth are in square millimetres and mean nothing
    // in another unit.
    if (!sizes.isEmpty())
        return {.wrong = sizes.join('\n').toStdWString()};
    if (std::ranges::any_of(jaws, [](const GeometryObject* pJaw) { return HasSeparateTeeth(*pJaw); }))
        return {.wrong = SayThatTeethAreCutOut().toStdWString()};
    const std::vector<std::optional<JawStance>> stances = FindStances(jaws, ways);
    // Bytes and not bool: a vector of bool packs several flags into one byte, and threads writing
    // for neighbouring jaws would spoil each other's. As it is, each jaw has bytes of its own.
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
        const Math::Vector& toBase = jaw.GetRelief().toBase;
        // Where nothing else tells, the axis has to: cusps point down Z in an upper jaw and up in
        // a lower one.
        const Math::Vector toCusps = ofTeeth                    ? ofTeeth->toCusps
                                     : toBase != Math::Vector() ? toBase
                                     : stances[i]               ? stances[i]->toCusps
                                                  : Math::Vector(0, 0, jaw.IsUpperJawObject() ? -1.0f : 1.0f);
        // One doubt is enough for a look into the teeth. A jaw with a certain front, mostly teeth,
        // a rim and a stance near its own isn't called hollow here, whatever its gaps look like.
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
        // The kinds are tried in the order of the list, and within one the first jaw is named. If
        // jaw 0 has hollows and jaw 1 is a shell, the user reads about jaw 1 first, and about jaw
        // 0 only once that is mended.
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
    // Kept even when AreExchanged says no: the same words then go into the doubts further down.
    const QStringList exchange = DescribeExchange(jaws);
    if (AreExchanged(jaws))
        return {.wrong = exchange.join('\n').toStdWString()};
    const auto& [tooFar, tilted, bFrontKnown, bJawAsked] = DescribeTurns(jaws, stances, true, false, ways);
    // Jaws that are still on their way skip this loop, as its condition asks for ways to be empty.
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
        // A slab or a closed body without a ridge is refused even when a turn is due. The mere
        // lack of a ridge counts only with a stance and no turn due; otherwise it would hide the
        // words about the turn.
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
    // Jaws that may be exchanged aren't asked about their bite, so these two doubts don't come
    // together.
    const bool bOutOfBite = exchange.isEmpty() && AreOutOfBite(jaws, stances);
    doubts << exchange;
    if (bOutOfBite)
        doubts << QCoreApplication::translate(
            "Geometry", "The jaws aren't in their bite: one of them lies beside the other, in it or far from "
                        "it, or is tilted against it. Set their bite in step 3, and make their bases anew.");
    QStringList wrong = tooFar;
    // Loaded anew, it would have to be turned once more.
    if (!tooFar.isEmpty() && !bJawAsked)
        wrong = exchange + tooFar;
    // Each has a frame of its own. Who prints finished models needs no bite, and the next steps of
    // diagnostics set it.
    if (tooFar.size() > 1 && !IsDiagnostics() &&
        std::ranges::all_of(stances, [](const auto& stance) { return stance->toBase.Length() == 0; }))
        wrong << QCoreApplication::translate("Geometry", "If the jaws aren't in their bite once they are "
                                                         "turned, load them as they bite, or one at a time.");
    // At this point wrong holds text only if tooFar does, so it and bToBeTurned agree.
    return {wrong.join('\n').toStdWString(), !tooFar.isEmpty(), tilted.join('\n').toStdWString(),
            doubts.join('\n').toStdWString(), bOutOfBite};
}

bool AreOfOneScan(std::span<const GeometryObject* const> jaws)
{
    return ArePair(jaws) && HaveSameShape(jaws[0]->GetRelief(), jaws[1]->GetRelief());
}

bool IsJawModel(const GeometryObject& object)
{
    return !object.IsAttachment() && (GeometryObjectTypes::IsUpperJawModel(object.typeCode) ||
                                      GeometryObjectTypes::IsLowerJawModel(object.typeCode));
}

// Needs at least one part of that jaw and no whole model of it. Upper gum with upper teeth gives
// true; with the upper scan beside them, or without anything of the upper jaw, it gives false.
bool IsJawCutOut(std::span<const GeometryObject* const> objects, bool bUpper)
{
    const auto isPart = [&](const GeometryObject* pObject) {
        return pObject->IsJawObject() && GeometryObjectTypes::IsUpper(pObject->typeCode) == bUpper;
    };
    return std::ranges::any_of(objects, isPart) && std::ranges::none_of(objects, [&](const auto* pObject) {
               return isPart(pObject) && IsJawModel(*pObject);
           });
}

// The context is part of the key by which translations are found, so it has to stay although the
// texts about stance use another.
QString SayThatTeethAreCutOut()
{
    return QCoreApplication::translate(
        "GeometryJobHolder", "The teeth of this model are cut out, so it can't get a new base. Load the "
                             "scans that it was made from.");
}

QString DescribeCutOutTeeth(std::span<const GeometryObject* const> objects)
{
    const bool bUpper = IsJawCutOut(objects, true), bLower = IsJawCutOut(objects, false);
    if (!bUpper && !bLower)
        return {};
    // Only the jaws that are cut out are asked for: for the upper one alone, (true, false).
    // Without installed hooks the answer is empty, and the general words below serve.
    const std::wstring other = ApplicationHooks::Get()->GetModelWithJaws(bUpper, bLower);
    if (!other.empty())
        return QCoreApplication::translate("GeometryJobHolder",
                                           "The teeth of this model are cut out, so it can't get a new base. "
                                           "Choose \"%1\" in the list of models.")
            .arg(QString::fromStdWString(other));
    return SayThatTeethAreCutOut();
}

QString DescribeWrongScans(std::span<const GeometryObject* const> scans)
{
    if (const QString cutOut = DescribeCutOutTeeth(scans); !cutOut.isEmpty())
        return cutOut;
    const StanceWords stance = DescribeStance(scans);
    // Teeth that hang loose stand as they like, and nobody should turn the jaw after them.
    if (stance.wrong.empty() || stance.bToBeTurned) {
        // A fault that no turn mends goes first; loose teeth take the place of a mere request to
        // turn the jaw.
        if (const QString loose = DescribeLooseTeeth(scans); !loose.isEmpty())
            return loose;
    }
    // Tilts and doubts are dropped, as they don't keep a model from being made.
    return QString::fromStdWString(stance.wrong);
}

QString DescribeLooseTeeth(std::span<const GeometryObject* const> scans)
{
    QStringList lines;
    for (const GeometryObject* pScan : scans) {
        if (IsOpenScan(*pScan) && HasLooseTeeth(*pScan))
            lines << Describe({ModelFault::InPieces, 0, {}}, *pScan);
    }
    // Works on the separate lines, so it has to come before they are joined.
    SayRemediesOnce(lines);
    return lines.join('\n');
}

} // namespace Kiru::Geometry
