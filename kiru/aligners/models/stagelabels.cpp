/*
 * Finds the number that tells whose a model is, makes the label texts and puts them on the bases
 * of the jaws. PrepareLabels sets the number, size and texts of the case, while MakeRoomForLabels
 * only moves texts that have a solid. Both look for the jaw's carrier and place nothing on a jaw
 * without one. A flag in the case's aligners makes the next PrepareLabels place the labels anew.
 */
#include "kiru/aligners/models/stagelabels.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/mergeplanes.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/text/casetexts.h"
#include "kiru/text/textsolid.h"

#include <QRegularExpression>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Geometry::Text3D;
using Types = Geometry::GeometryObjectTypes;

namespace
{

/// The last of the jaw's gingivas and models; null when it has none.
const GeometryObject* FindCarrier(const Geometry::Geometry& document, bool bUpper)
{
    const GeometryObject* pCarrier = nullptr;
    for (const GeometryObject* pObject : document.vObjects) {
        const int code = pObject->typeCode;
        if (bUpper ? code >= 0 && (Types::IsUpperJawModel(code) || Types::IsUpperGingiva(code))
                   : Types::IsLowerJawModel(code) || Types::IsLowerGingiva(code))
            pCarrier = pObject;
    }
    return pCarrier;
}

} // namespace

QString GetLabelText(const QString& number, bool bUpper, size_t nModel, size_t nLastModel)
{
    // Fills up to two digits and cuts nothing off: 3 gives "03", 112 stays "112".
    const auto format = [](size_t n) { return QString::number(n).rightJustified(2, '0'); };
    // All three go in by one call, so a number that itself contains "%2" isn't filled in again.
    return QString(bUpper ? "%1U%2/%3" : "%1L%2/%3").arg(number, format(nModel), format(nLastModel));
}

QString FindPatientNumber(const QString& caseName)
{
    QString longest;
    for (auto runs = QRegularExpression("(\\d+)").globalMatch(caseName); runs.hasNext();) {
        // Only a longer run replaces the one found, so the first of equals stays: "12-34" gives
        // "12", and "Set-up 2 of 2026" gives "2026".
        if (const QString run = runs.next().captured(); run.size() > longest.size())
            longest = run;
    }
    return longest.isEmpty() ? caseName : longest;
}

bool IsNumberGuessed(const Geometry::Geometry& document)
{
    const CaseAligners& aligners = document.GetAligners();
    return aligners.bNumberProposed && document.sBarCode.empty() &&
           aligners.agreedNumber != aligners.sPatientNumber;
}

Geometry::Text3DSettings GetLabelSettings(const QString& number, bool bUpper, LabelSize size)
{
    Geometry::Text3DSettings settings;
    settings.text = GetLabelText(number, bUpper, 0, 0);
    settings.font = Text::GetLetterFont(size.fSize * 5);
    settings.fDepth = static_cast<float>(size.fDepth);
    return settings;
}

void PrepareLabels(Geometry::Geometry& document, LabelSize size)
{
    CaseAligners& aligners = document.GetAligners();
    aligners.labelSize = size;
    // Once proposed, a number is derived again at each call, so a changed barcode or name takes
    // effect. One that isn't marked as proposed stays, unless it is empty.
    aligners.bNumberProposed |= aligners.sPatientNumber.isEmpty();
    if (aligners.bNumberProposed)
        // Many a study is just called "Set-up 2 of 2026".
        aligners.sPatientNumber = document.sBarCode.empty()
                                      ? FindPatientNumber(QString::fromStdWString(document.sCaseName))
                                      : QString::fromStdWString(document.sBarCode);
    for (const bool bUpper : {true, false}) {
        Text3D& text = document.GetTexts().GetText(bUpper);
        text.SetSettings(std::make_unique<Geometry::Text3DSettings>(
            GetLabelSettings(aligners.sPatientNumber, bUpper, size)));
        const GeometryObject* pCarrier = FindCarrier(document, bUpper);
        text.SetPreviewState(pCarrier != nullptr);
        if (!pCarrier)
            continue;
        text.SetTargetObject(pCarrier->typeCode);
        text.SetPreviewType(pCarrier->typeCode);
        // Where it was put, there may be no base any more since the last cut, or too thin a one.
        if (aligners.bLabelPlacementPending || !text.LeavesFloorOf(*pCarrier))
            text.PlaceOnBase(*pCarrier, bUpper, LabelTowardsIncisors);
        text.SettleOn(*pCarrier);
    }
    // Cleared after the loop, because both jaws have to see it.
    aligners.bLabelPlacementPending = false;
}

void MakeRoomForLabels(Geometry::Geometry& document)
{
    for (const bool bUpper : {true, false}) {
        Text3D& text = document.GetTexts().GetText(bUpper);
        const GeometryObject* pCarrier = FindCarrier(document, bUpper);
        // A text that lies on the base with Rim around it stays. Failing that, a proposed one is
        // moved at once, and one that somebody has placed only if it doesn't leave the floor.
        if (!pCarrier || !text.HasSolid() || text.LiesOn(*pCarrier, Text3D::Rim) ||
            (!text.IsPlaceProposed() && text.LeavesFloorOf(*pCarrier)))
            continue;
        text.PlaceOnBase(*pCarrier, bUpper, LabelTowardsIncisors);
        text.SettleOn(*pCarrier);
    }
}

} // namespace Kiru::Aligners
