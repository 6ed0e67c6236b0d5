/*
 * Writes the stripping amounts of a stage plan beside the contacts between teeth. The recorded
 * stage rows tell only which pairs to look at; the amounts come from the case's aligners. Each
 * contact is taken as halfway between the centres of its two teeth, and the labels are moved from
 * there along the line from the middle of the arch.
 */
#include "kiru/aligners/strippinglabels.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/stringutils.h"

namespace Kiru::Aligners
{

void DrawStrippingLabels(Geometry::Geometry& document)
{
    constexpr uint32_t Blue = 0xFF8020, Red = 0x2020FF;
    /// From the contact, in millimetres: clear of the crowns.
    constexpr float Aside = 8;
    const auto& rows = document.parameters.stripping.vStageDistances;
    if (!document.bStageMode || rows.empty())
        return;
    const CaseAligners& aligners = document.GetAligners();
    const auto getCentre = [](const Geometry::GeometryObject* pTooth) {
        Math::Matrix world;
        return pTooth->boundBox.GetCenter() * pTooth->GetWorldMatrix(world);
    };
    // A row has only the teeth that overlap in it.
    std::map<Geometry::ToothPair, float> contacts;
    // insert keeps the depth met first for a pair, which doesn't matter, since only the keys are
    // used below.
    for (const Geometry::ToothDistances& row : rows)
        contacts.insert(row.mapDistances.begin(), row.mapDistances.end());
    for (const auto& [teeth, fDepth] : contacts) {
        const Geometry::GeometryObject* pFirst = document.GetGeometryObjectOfType(teeth.first);
        const Geometry::GeometryObject* pSecond = document.GetGeometryObjectOfType(teeth.second);
        const double fLargest = aligners.GetLargestReduction(teeth.first, teeth.second);
        if (!pFirst || !pSecond || !pFirst->IsVisible() || fLargest <= 0)
            continue;
        const bool bUpper = pFirst->IsUpperJawObject();
        const auto all = aligners.GetTeeth(bUpper ? UpperJawOnly : LowerJawOnly);
        Math::Point middle;
        // Each centre is divided before it is added, so the sum is already the mean.
        for (const Geometry::GeometryObject* pTooth : all)
            middle += getCentre(pTooth) / static_cast<float>(all.size());
        const Math::Point contact = (getCentre(pFirst) + getCentre(pSecond)) * 0.5f;
        Math::Vector outwards = contact - middle;
        outwards.Normalize();
        // A negative fWay goes towards the middle of the arch.
        const auto draw = [&](double fAmount, float fWay, uint32_t nColour) {
            const Math::Point place = contact + outwards * fWay;
            OpenGL::DrawSegmentLabel(place, place,
                                     StringUtils::NumberToWString(static_cast<float>(fAmount), 1), nColour,
                                     &document, 12, 0);
        };
        // The jaw with fewer stages stays at its last.
        const int nStage =
            std::min(aligners.GetShownStage(bUpper), std::max(aligners.CountStages(bUpper) - 1, 0));
        // Stages count from 0: a jaw with five stays at 4 when the shown one is 7, and a jaw with
        // none asks for 0.
        draw(aligners.GetStageReduction(nStage, teeth.first, teeth.second), Aside, Blue);
        draw(fLargest, -Aside, Red);
    }
}

} // namespace Kiru::Aligners
