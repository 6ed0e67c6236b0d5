/*
 * Makes the objects of a case whole and, if asked for, cuts them by both merge planes, recorded in
 * the given history set. They become whole in either case, so a second cut starts from uncut
 * objects; the teeth are placed last, on what the cut has left.
 */
#include "kiru/aligners/models/mergecut.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historyset.h"

namespace Kiru::Aligners
{

void SetMergeCut(Geometry::Geometry& document, bool bCut, History::HistorySet& set)
{
    using Geometry::CaseSections;
    RemoveStageModels(document, true);
    RemoveStageModels(document, false);
    document.RecordParameters(&set);
    CaseSections& sections = document.GetSections();
    sections.BringBackWholes(set);
    set.Add(std::make_unique<History::StateCommand<&CaseSections::bSectionsCut>>(&set, &document, &sections));
    sections.bSectionsCut = bCut;
    if (bCut) {
        sections.CutByMergePlane(true, &set);
        sections.CutByMergePlane(false, &set);
    }
    // What takes the place of the gum lies as it was scanned.
    document.GetAligners().CalculateTeethPlacement(true, true, &set, true);
}

} // namespace Kiru::Aligners
