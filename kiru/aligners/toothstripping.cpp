/*
 * Measures the gap or overlap of neighbouring teeth along the direction from one to the other.
 * Calculate walks both arches and hands each tooth with the one before it to CalculateContact,
 * which sets a plane between the two and compares how far their vertices reach. The tooth ends
 * that place the plane come from the brackets, so a tooth without these measurement points gives
 * no contact.
 */
#include "kiru/aligners/toothstripping.h"

#include "kiru/aligners/gumline.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/math/planes.h"

#include <algorithm>
#include <limits>

namespace Kiru::Geometry
{

namespace
{

constexpr float NoContact = std::numeric_limits<float>::max();

// The given place is used for the tooth, so a contact can also be measured for a pose that it
// isn't in.
Math::Matrix GetWorldPlace(const Geometry& document, const GeometryObject& tooth, const Math::Matrix& place)
{
    Math::Matrix world;
    JawMotionTransform(&document, JawMotionTransform::All).GetObjectMatrix(world, &tooth);
    world.Multiply(document.parameters.documentMatrix);
    world.Multiply(place);
    return world;
}

} // namespace

// The stage and position distances are left as they are.
void ToothStripping::Clear()
{
    vContacts.clear();
    mapContacts.clear();
}

void ToothStripping::Calculate(const Geometry& document)
{
    Clear();
    CalculateArch(document, 15);
    CalculateArch(document, 31);
}

void ToothStripping::CalculateArch(const Geometry& document, uint32_t nIndex)
{
    const GeometryObject* pBefore = nullptr;
    do {
        const GeometryObject* pTooth = document.GetToothObjectByIndex(nIndex);
        // In a do-while loop continue goes to the condition, so the index still moves on.
        if (!pTooth || !pTooth->IsTooth())
            continue;
        if (pBefore) {
            Math::Matrix firstPlace, secondPlace;
            const Contact contact = CalculateContact(document, pBefore, pBefore->GetTransform(firstPlace),
                                                     pTooth, pTooth->GetTransform(secondPlace));
            if (contact.fGap != NoContact) {
                const ToothPair pair(pBefore->typeCode, pTooth->typeCode);
                mapContacts[pair] = static_cast<uint32_t>(vContacts.size());
                vContacts.push_back(contact);
            }
        }
        pBefore = pTooth;
    } while (document.GetPreviousToothIndexAlongArch(nIndex));
}

ToothStripping::Contact ToothStripping::CalculateContact(const Geometry& document,
                                                         const GeometryObject* pFirst,
                                                         const Math::Matrix& firstPlace,
                                                         const GeometryObject* pSecond,
                                                         const Math::Matrix& secondPlace)
{
    struct Side {
        const GeometryObject* pTooth;
        Math::Matrix place;
        Math::Point ends[2];
    } sides[2] = {{pFirst, firstPlace, {}}, {pSecond, secondPlace, {}}};
    for (Side& side : sides) {
        const Brackets::ToothBracket* pBracket =
            side.pTooth && side.pTooth->IsTooth()
                ? document.GetBrackets().GetBracket(static_cast<uint32_t>(side.pTooth->typeCode))
                : nullptr;
        if (!pBracket || !pBracket->HasToothMeasurementPoints())
            return {{}, NoContact};
        side.place = GetWorldPlace(document, *side.pTooth, side.place);
        const bool bUpper = GeometryObjectTypes::IsUpper(side.pTooth->typeCode);
        for (uint32_t i = 0; i < 2; ++i)
            side.ends[i] = pBracket->data.GetOrderedToothMeasurementPoint(i, bUpper) * side.place;
    }

    const auto& [first, second] = sides;
    Math::Plane between;
    // The ends facing each other are ends[1] of the first tooth and ends[0] of the second, so the
    // order of the two matters. The normal adds up the directions of both teeth and points from
    // the second to the first.
    const Math::Point middle = (first.ends[1] + second.ends[0]) * 0.5f;
    between.SetFromPointAndNormal(middle, first.ends[0] - first.ends[1] + second.ends[0] - second.ends[1]);
    const Aligners::GumLine firstGum(*pFirst), secondGum(*pSecond);
    float fNearest = NoContact, fFarthest = -NoContact;
    // The gum line is asked in the tooth's own coordinates, before the place is applied.
    for (const Vertex& vertex : pFirst->vecVertices) {
        if (!firstGum.Covers(vertex.ptPosition, secondGum))
            fNearest = std::min(fNearest, float(between.SignedDistance(vertex.ptPosition * first.place)));
    }
    for (const Vertex& vertex : pSecond->vecVertices) {
        if (!secondGum.Covers(vertex.ptPosition, firstGum))
            fFarthest = std::max(fFarthest, float(between.SignedDistance(vertex.ptPosition * second.place)));
    }
    // Along x, with the plane at 1.9, a first tooth that begins at 2 gives 0.1 and a second that
    // ends at 1.8 gives -0.1: a gap of 0.2. If the first began at 1.7, it would be -0.2 + 0.1 =
    // -0.1, an overlap.
    return {middle, fNearest - fFarthest};
}

} // namespace Kiru::Geometry
