#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/softtissue.h"
#include "kiru/aligners/toothway.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/math/transforms.h"
#include "kiru/settings/applicationsettings.h"

namespace Kiru::Aligners
{

using Geometry::GeometryObject;

namespace
{

/// The gum follows a tooth no farther, in millimetres.
constexpr double LongestOffset = 7.5;

GeometryObject* FindSoftTissue(const Geometry::Geometry& document, bool bUpper)
{
    GeometryObject* pGingiva = document.GetGeometryObjectOfType(Geometry::GetGingivaCode(bUpper));
    return pGingiva ? pGingiva : document.GetGeometryObjectOfType(Geometry::GetJawCode(bUpper));
}

void BendSoftTissue(GeometryObject& tissue, History::HistorySet* pSet, bool bRecord)
{
    const ToothPull pull(tissue);
    if (pull.movements.empty() && tissue.parameters.handleDisplacements.empty())
        return;
    tissue.BuildVertexInfluences(pull.necks);
    tissue.SetHandleDisplacements(pull.movements, pSet, bRecord);
}

} // namespace

ToothPull::ToothPull(const GeometryObject& tissue)
{
    const CaseAligners& aligners = tissue.owner->GetAligners();
    if (!aligners.bSoftTissueFollows)
        return;
    Math::Matrix toTissue;
    tissue.GetTransform(toTissue).Invert();
    for (const GeometryObject* pTooth :
         aligners.GetTeeth(tissue.IsLowerJawObject() ? LowerJawOnly : UpperJawOnly)) {
        const auto code = static_cast<uint32_t>(pTooth->typeCode);
        const Brackets::ToothBracket* pBracket = tissue.owner->GetBrackets().GetBracket(code);
        if (!pBracket)
            continue;
        const auto getPoint = [pBracket](uint32_t i) { return pBracket->GetToothMeasurementPoint(i); };
        const Math::Point centre = (getPoint(2) + getPoint(3)) * 0.5f;
        const Math::Matrix rest = Product(toTissue, ToothWay(*pTooth).start);
        const Math::Point atRest = centre * rest;
        std::vector<Math::Point> margin;
        const auto& contours = tissue.owner->GetContours().cutContours;
        if (const auto contour = contours.find(tissue.owner->GetToothSlot(code)); contour != contours.end()) {
            for (const Math::GeometryObjectPoint& point : contour->second->aPoints)
                margin.push_back(point.ptPosition * rest);
        }
        necks[code] = {atRest,
                       static_cast<float>((getPoint(0) - getPoint(1)).Length()) *
                           ApplicationSettings::GetInstance()->GetSoftTissueMovementMultiplier(),
                       std::move(margin),
                       {0, 0, tissue.IsLowerJawObject() ? 1.0f : -1.0f}};
        Math::Matrix shown;
        const Math::Matrix now = Product(toTissue, pTooth->GetTransform(shown));
        // What rounding leaves of no movement isn't worth bending a million vertices.
        const auto hasMoved = [&](uint32_t i) {
            return (getPoint(i) * rest).Distance(getPoint(i) * now) > 1e-3;
        };
        if (!hasMoved(0) && !hasMoved(1) && !hasMoved(2) && !hasMoved(3))
            continue;
        const Math::Vector offset = centre * now - atRest;
        const double back = LongestOffset / std::max<double>(offset.Length(), LongestOffset) - 1;
        movements[code] =
            Product(Math::Translation(offset * static_cast<float>(back)), Product(now, Inverse(rest)));
    }
}

void CaseAligners::CalculateTeethPlacement(bool bUpper, bool bLower, History::HistorySet* pSet, bool bRecord)
{
    if (!bSoftTissueFollows)
        return;
    if (GeometryObject* pTissue = bLower ? FindSoftTissue(document_, false) : nullptr)
        BendSoftTissue(*pTissue, pSet, bRecord);
    if (GeometryObject* pTissue = bUpper ? FindSoftTissue(document_, true) : nullptr)
        BendSoftTissue(*pTissue, pSet, bRecord);
}

void CaseAligners::SetStage(uint32_t nPosition, bool bRecord)
{
    using Command = History::Geometry::HistoryCommandGeometry;
    auto pSet = std::make_unique<History::HistorySet>();
    if (bRecord) {
        document_.EndPendingChange(pSet.get());
        document_.RecordParameters(pSet.get());
        pSet->Add(std::make_unique<Command>(pSet.get(), Command::StageSelector, &document_));
        document_.DisableBrushMode();
    }
    document_.idTriple.nDocumentBlend = document_.idTriple.nSelectionBlend = nPosition;
    // The teeth are cut where they are seen now.
    if (bRecord)
        document_.GetSections().RecalculateSections(pSet.get());
    CalculateTeethPlacement(true, true, pSet.get(), bRecord);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    document_.parameters.stripping.Clear();
    document_.ObjectTransformChanged();
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
    ApplicationHooks::Get()->UpdateViews();
}

} // namespace Kiru::Aligners
