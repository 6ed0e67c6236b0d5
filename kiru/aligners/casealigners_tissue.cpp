/*
 * Makes the soft tissue follow the teeth when the case goes to another stage. SetStage notes the
 * old state in one history set, switches the document to the new position and lets
 * CalculateTeethPlacement bend each jaw's gingiva, or the jaw itself where there is none. The set
 * is put on the history stack before the views are told of the change.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/softtissue.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"

namespace Kiru::Aligners
{

using Geometry::GeometryObject;

namespace
{

GeometryObject* FindSoftTissue(const Geometry::Geometry& document, bool bUpper)
{
    GeometryObject* pGingiva = document.GetGeometryObjectOfType(Geometry::GetGingivaCode(bUpper));
    return pGingiva ? pGingiva : document.GetGeometryObjectOfType(Geometry::GetJawCode(bUpper));
}

void BendSoftTissue(GeometryObject& tissue, History::HistorySet* pSet, bool bRecord)
{
    const std::map<uint32_t, Math::Matrix> pulls = GetPulls(tissue);
    // Without pulls it still goes on if displacements are left from before, so that the empty map
    // takes their place.
    if (pulls.empty() && tissue.parameters.handleDisplacements.empty())
        return;
    // Built at the first bend that finds none; later bends use the same influences again.
    if (!tissue.HasVertexInfluences())
        tissue.BuildVertexInfluences(FindNecks(tissue));
    tissue.SetHandleDisplacements(pulls, pSet, bRecord);
}

} // namespace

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
    // Has to come before the position is overwritten below, as the set is to hold the parameters
    // from before the change.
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
