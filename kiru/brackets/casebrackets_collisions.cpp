/*
 * Colours teeth by how they collide with those that were moved. The two public methods gather the
 * moved objects, and MarkContacts tests the other teeth against them, keeps the worst contact and
 * paints the tooth or its group. The collision depths noted on both objects outlast the call, so a
 * colour depends on earlier calls as well as on the present places.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"

#include <algorithm>
#include <optional>

namespace Kiru::Brackets
{

namespace
{

using Geometry::Colour;
using Geometry::GeometryObject;
using Math::Point;

constexpr Colour White{1, 1, 1, 1};

bool IsCandidate(const GeometryObject& object)
{
    return object.IsTooth() && !object.IsAttachment();
}

struct Contact {
    /// How far the two have come into each other since they first touched.
    float fChange;
    /// For each: negative when the other's middle is nearer to its own than its nearest vertex to that is.
    float fOtherRoom;
    float fMovedRoom;

    // A change of 0.3 gives a red of 0.7. Above 0.99, or with a negative room on either side, it
    // is black.
    Colour GetColour() const
    {
        return {fChange > 0.99f || fOtherRoom < 0 || fMovedRoom < 0 ? 0 : 1 - fChange, 0, 0, 1};
    }
    // One worse value is enough, so two contacts can each be worse than the other. Don't sort by
    // it; in MarkContacts the one tested later then wins.
    bool IsWorseThan(const Contact& other) const
    {
        return fChange > other.fChange || fOtherRoom < other.fOtherRoom || fMovedRoom < other.fMovedRoom;
    }
};

// Brings the point into the object's own coordinates, which saves transforming all vertices, and
// returns the result in the world. The object needs at least one vertex, as the result of
// min_element is dereferenced.
Point FindNearestVertex(const GeometryObject& object, const Math::Matrix& place, const Point& p)
{
    const Point own = p * Inverse(place);
    const auto isNearer = [&](const Geometry::Vertex& a, const Geometry::Vertex& b) {
        return a.ptPosition.Distance(own) < b.ptPosition.Distance(own);
    };
    return std::min_element(object.vecVertices.begin(), object.vecVertices.end(), isNearer)->ptPosition *
           place;
}

/// Both note it.
std::optional<Contact> TestPair(const Geometry::Geometry& document, GeometryObject& moved,
                                GeometryObject& other)
{
    if (!document.HasCollision(&moved, &other)) {
        // With the notes gone on both sides, the next touch starts again from a change of 0.
        moved.RemoveCollisionDepth(other.typeCode);
        other.RemoveCollisionDepth(moved.typeCode);
        return {};
    }
    Math::Matrix movedPlace, otherPlace;
    const Point movedMiddle = moved.boundBox.GetCenter() * moved.GetWorldMatrix(movedPlace);
    const Point otherMiddle = other.boundBox.GetCenter() * other.GetWorldMatrix(otherPlace);
    const Point onMoved = FindNearestVertex(moved, movedPlace, otherMiddle);
    const Point onOther = FindNearestVertex(other, otherPlace, movedMiddle);

    const float fDistance = otherMiddle.Distance(onMoved);
    // Has to be read before the new depth is set. Without a note the pair has just touched and the
    // change is 0, which gives full red; with 4.0 noted and 3.7 now it is 0.3.
    const auto before = other.collisionDepths.find(moved.typeCode);
    const float fChange =
        before == other.collisionDepths.end() ? 0 : std::abs(before->second.first - fDistance);
    other.SetCollisionDepth(moved.typeCode, fDistance, fChange);
    moved.SetCollisionDepth(other.typeCode, movedMiddle.Distance(onOther), fChange);
    // With the middles 5 apart and the other's nearest vertex 6 from its own middle, the room is 5
    // - 6 = -1: the moved middle is inside.
    const float fApart = movedMiddle.Distance(otherMiddle);
    return Contact{fChange, fApart - otherMiddle.Distance(onOther), fApart - movedMiddle.Distance(onMoved)};
}

template <typename Item>
void Paint(Item& item, const Colour& colour)
{
    if (item.parameters.colour != colour)
        item.SetColor(colour);
}

/// Without anything moved, every tooth is free.
void MarkContacts(Geometry::Geometry& document, const std::vector<GeometryObject*>& moved)
{
    std::map<const Geometry::GeometryGroup*, Colour> groupColours;
    for (GeometryObject* pObject : document.vObjects) {
        if (!IsCandidate(*pObject) || std::find(moved.begin(), moved.end(), pObject) != moved.end())
            continue;
        std::optional<Contact> worst;
        for (GeometryObject* pMoved : moved) {
            const std::optional<Contact> contact = TestPair(document, *pMoved, *pObject);
            if (contact && (!worst || contact->IsWorseThan(*worst)))
                worst = contact;
        }
        // A contact of a grouped tooth colours its group, and the last such member in the
        // document's order decides. Without a contact the tooth is left alone, unless nothing was
        // moved. Groups without a contact get their base colour back below.
        const auto* pGroup = document.GetGeometryGroup(static_cast<uint32_t>(pObject->GetGroupId()));
        if (worst && pGroup)
            groupColours[pGroup] = worst->GetColour();
        else if (!pGroup || moved.empty())
            Paint(*pObject, worst ? worst->GetColour() : White);
    }
    for (const auto& pGroup : document.vGroups) {
        const auto found = groupColours.find(pGroup);
        Paint(*pGroup, found == groupColours.end() ? pGroup->parameters.baseColour : found->second);
    }
}

} // namespace

// While detection is on, null or an object that isn't a candidate leaves all colours as they are.
void CaseBrackets::DetectCollisionsOfObject(GeometryObject* pMoved)
{
    if (!bCollisionDetection)
        MarkContacts(document_, {});
    else if (pMoved && IsCandidate(*pMoved))
        MarkContacts(document_, {pMoved});
}

// An object belongs to the moved ones by its own group number or by that of its group. With
// detection off the list stays empty, and MarkContacts then paints the teeth white.
void CaseBrackets::DetectCollisionsOfGroup(uint32_t groupId)
{
    std::vector<GeometryObject*> members;
    for (GeometryObject* pObject : document_.vObjects) {
        const auto nOwn = static_cast<uint32_t>(pObject->GetGroupId());
        const Geometry::GeometryGroup* pGroup = document_.GetGeometryGroup(nOwn);
        if (bCollisionDetection &&
            (nOwn == groupId || (pGroup && static_cast<uint32_t>(pGroup->GetGroupId()) == groupId)))
            members.push_back(pObject);
    }
    MarkContacts(document_, members);
}

} // namespace Kiru::Brackets
