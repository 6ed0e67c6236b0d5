/*
 * Keeps the room of each tooth under its index, and finds or marks the brackets of one jaw in the
 * world. Reads and writes of the record go through Get and Set, which check the index and let
 * GetPlace turn it into a place among the 16 entries. Picking and drawing both take their points
 * from GetBracketCentres, so a sphere stands just where a pick looks for it.
 */
#include "kiru/arches/fiorelliarchtoothparameters.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/opengl/markers.h"

#include <GL/gl.h>

namespace Kiru::Arches
{

namespace
{

constexpr uint32_t ToothCount = 4 * TeethOfSide;

// In the upper jaw the right side has the lower indices, so the halves swap: 8 gives 0, and 0
// gives 8. A lower index only loses 16: 16 gives 0, and 24 gives 8. Both jaws map to the same
// places, so the caller must choose the record of the right jaw.
size_t GetPlace(uint32_t id)
{
    return id < TeethOfSide       ? id + TeethOfSide
           : id < 2 * TeethOfSide ? id - TeethOfSide
                                  : id - 2 * TeethOfSide;
}

/// Of the teeth that are seen, the left side first.
std::vector<std::pair<uint32_t, Math::Point>> GetBracketCentres(JawSides sides,
                                                                const Geometry::Geometry& document)
{
    std::vector<std::pair<uint32_t, Math::Point>> centres;
    // The copy in id walks outwards to the end of its quadrant. A hidden tooth or one without a
    // bracket is passed over and doesn't end the walk.
    for (uint32_t id : {sides.nLeftStart, sides.nRightStart}) {
        do {
            const Brackets::ToothBracket* pBracket = document.GetBrackets().GetToothBracket(id);
            const Geometry::GeometryObject* pTooth =
                document.GetGeometryObjectOfType(document.GetToothTypeFromIndex(id));
            Math::Matrix world;
            if (pBracket && pTooth && pTooth->IsVisible())
                centres.emplace_back(id, (pBracket->GetSidePoint(2) + pBracket->GetSidePoint(3)) / 2 *
                                             pTooth->GetWorldMatrix(world));
        } while (NextToothSlot(id));
    }
    return centres;
}

} // namespace

FiorelliArchToothParameters::Entry FiorelliArchToothParameters::Get(uint32_t id) const
{
    return id < ToothCount ? entries[GetPlace(id)] : Entry();
}

void FiorelliArchToothParameters::Set(uint32_t id, float Entry::*pValue, float fValue)
{
    // Index 32 would lead to place 16, one past the last entry.
    if (id < ToothCount)
        entries[GetPlace(id)].*pValue = fValue;
}

float FiorelliArchToothParameters::GetStripping(uint32_t id, int nSide) const
{
    return nSide == 1 ? GetStripping1(id) : nSide == 2 ? GetStripping2(id) : 0;
}

void FiorelliArchToothParameters::SetStripping(uint32_t id, int nSide, float fValue)
{
    if (nSide == 1)
        SetStripping1(id, fValue);
    else if (nSide == 2)
        SetStripping2(id, fValue);
}

uint32_t PickBracketOnRecord(const FiorelliArchToothParameters& record, const Geometry::Geometry& document,
                             float x, float y, const Math::Matrix& view)
{
    constexpr float Slack = 0.02f;
    // The first centre within the slack is taken, not the nearest, so where two overlap the left
    // side wins.
    for (const auto& [id, centre] : GetBracketCentres(record.sides, document)) {
        if (Geometry::Project(centre, view).Distance({x, y, 0}) < Slack)
            return id;
    }
    return NothingPicked;
}

void DrawBracketMarkers(const FiorelliArchToothParameters& record, const Geometry::Geometry& document,
                        float alpha)
{
    glEnable(GL_LIGHTING);
    glColor4f(0, 0, 1, alpha);
    for (const auto& [id, centre] : GetBracketCentres(record.sides, document))
        OpenGL::DrawSphere(centre, 0.25f);
}

} // namespace Kiru::Arches
