/*
 * Sorts the slots of set brackets into lists in one pass over the document's bracket map, and
 * turns a list of slots into readable tooth numbers.
 */
#include "kiru/brackets/bracketsurvey.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"

#include <QStringList>

#include <set>

namespace Kiru::Brackets
{

BracketSurvey::BracketSurvey(const Geometry::Geometry& document)
{
    for (const auto& [nSlot, pBracket] : document.GetBrackets().mapBrackets) {
        if (!pBracket || !pBracket->IsBracketSet())
            continue;
        // A bracket outside the catalogue counts as foreign even where it is placed, so placed and
        // unaccepted hold catalogue brackets only.
        const bool bPlaced = pBracket->IsBracketPlaced() && document.GetToothObjectByIndex(nSlot);
        (!pBracket->IsInCatalogue() ? foreign : bPlaced ? placed : unplaced).push_back(nSlot);
        if (pBracket->IsInCatalogue() && bPlaced && !pBracket->IsAccepted())
            unaccepted.push_back(nSlot);
    }
}

QString ListTeeth(std::span<const uint32_t> teeth)
{
    QStringList numbers;
    // The set sorts the slots and drops repeats.
    for (const uint32_t nSlot : std::set(teeth.begin(), teeth.end()))
        numbers << QString::number(Geometry::GetFdiNumber(nSlot));
    return numbers.join(", ");
}

} // namespace Kiru::Brackets
