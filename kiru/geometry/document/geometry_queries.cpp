/*
 * Answers questions about the case from its lists of objects and groups: who has a code, who
 * stands next to whom, what is selected, where an item lies and what touches what. Most lookups
 * end in GetGeometryObjectOfType, a linear search by type code that yields null when nobody has
 * the code. Teeth are addressed in three ways, by type code, by FDI number and by a slot from 0 to
 * 31, and the helpers here convert between them. Matrices come either with the world placement of
 * the object or, through GetItemMatrix, from the document matrix and the item's own transform.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/meshcollision.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/math/planes.h"
#include "kiru/math/transforms.h"
#include "kiru/opengl/glcontext.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

/// Lower teeth have the jaw's bit in the part of their code: 31 is 256 + 31 there.
constexpr int LowerJaw = 256;

/// In each arch the teeth are numbered from the middle to both sides, 0 to 7 and 8 to 15.
bool StepAlongArch(uint32_t& index, bool bTowardsLast)
{
    // An index outside the 32 slots, such as NoTooth from a failed lookup, ends the walk at once.
    if (index > 31)
        return false;
    // Places run from the last tooth of the first quadrant over the middle to the last of the second.
    const uint32_t nArch = index / 16;
    // Slot 0 gets place 7 and slot 8 gets place 8, so a step from one to the other crosses the
    // middle of the arch. In the lower arch slot 16 leads to slot 24 in the same way.
    const uint32_t nTooth = index % 16;
    uint32_t nPlace = nTooth < 8 ? 7 - nTooth : nTooth;
    // At the end of the row the index stays as it was, and the arches are never joined.
    if (nPlace == (bTowardsLast ? 15u : 0u))
        return false;
    bTowardsLast ? ++nPlace : --nPlace;
    index = nArch * 16 + (nPlace < 8 ? 7 - nPlace : nPlace);
    return true;
}

/// The rotation that carries the course of one row of points onto that of another; identity where the rows
/// have no plane.
Math::Matrix GetRotationBetween(const std::vector<Math::Point>& from, const std::vector<Math::Point>& to)
{
    // Sums the cross products at the inner points, so that one bent corner is enough to give a
    // normal. Points on a straight line add nothing to it.
    const auto getNormal = [](const std::vector<Math::Point>& points) {
        Math::Vector normal;
        for (size_t i = 0; i + 2 < points.size(); ++i)
            normal += (points[i] - points[i + 1]).Cross(points[i + 2] - points[i + 1]);
        return normal;
    };
    // A frame is spanned by the normal of the whole row and the normal of the plane that stands on
    // the segment from a to b.
    const auto getFrame = [](const Math::Point& a, const Math::Point& b, const Math::Vector& normal) {
        Math::Plane plane;
        plane.SetFromPoints(a, b, b + normal);
        Math::Matrix frame;
        frame.SetRotationFromAxes(normal, plane.vNormal);
        return frame;
    };

    const Math::Vector fromNormal = getNormal(from);
    const Math::Vector toNormal = getNormal(to);
    Math::Matrix sum;
    // A new matrix is the identity, which would otherwise count as one more rotation in the mean.
    sum *= 0.0f;
    int nPairs = 0;
    // Both rows are read with the same index, so the second must have at least as many points as
    // the first. Four points give three segments and up to three rotations.
    for (size_t i = 0; i + 1 < from.size(); ++i) {
        Math::Matrix rotation = getFrame(to[i], to[i + 1], toNormal);
        const Math::Matrix fromFrame = getFrame(from[i], from[i + 1], fromNormal);
        // The copy is inverted just to find out whether the frame is regular, since Invert changes
        // the matrix it is called on. The product below needs the frame of the first row as it
        // was, and the inverse of the second.
        Math::Matrix test = fromFrame;
        if (!rotation.Invert() || !test.Invert())
            continue;
        sum += Product(rotation, fromFrame);
        ++nPairs;
    }
    if (nPairs == 0)
        return {};
    sum *= 1.0f / static_cast<float>(nPairs);
    // The mean of several rotations is in general no rotation itself, so the rotation is taken out
    // of it.
    return GetRotation(sum);
}

// Sums in double precision to keep the rounding small. The list must not be empty, because its
// size is the divisor; GetPlacementMatrix returns before it gets here with no points.
Math::Point GetCentroid(const std::vector<Math::Point>& points)
{
    Math::PointD sum;
    for (const Math::Point& p : points)
        sum += Math::PointD(p);
    return Math::Point(sum / static_cast<double>(points.size()));
}

} // namespace

GeometryObject* Geometry::GetGeometryObjectOfType(uint32_t code) const
{
    for (const GeometryObjectRef& pObject : vObjects)
        if (static_cast<uint32_t>(pObject->typeCode) == code)
            return pObject;
    return nullptr;
}

uint32_t Geometry::GetToothTypeFromIndex(uint32_t index) const
{
    return static_cast<uint32_t>(Types::ToothIndexToType(index));
}

// Turns a type code into a slot. The part above the low byte holds the FDI number: 0xB00 has part
// 11, quadrant 1 and tooth 1, which gives slot 0. A lower 31 has part 287, less 256 is 31, which
// gives (3 - 1) * 8 + 0 = 16. A quadrant that doesn't fit the jaw, or a last digit outside 1 to 8,
// gives NoTooth.
uint32_t Geometry::GetToothSlot(uint32_t code) const
{
    const int nPart = static_cast<int>(code) / 256;
    const int nNumber = nPart < LowerJaw ? nPart : nPart - LowerJaw;
    const int nQuadrant = nNumber / 10;
    const int nTooth = nNumber % 10;
    const bool bLower = nPart >= LowerJaw;
    if (nTooth < 1 || nTooth > 8 || nQuadrant < (bLower ? 3 : 1) || nQuadrant > (bLower ? 4 : 2))
        return Types::NoTooth;
    return static_cast<uint32_t>((nQuadrant - 1) * 8 + nTooth - 1);
}

// Where the tooth has no object of its own, the jaw it belongs to stands in: first the jaw model,
// then the object whose code lies 0x700 above it. Callers can therefore get something that is not
// a tooth.
GeometryObject* Geometry::GetToothObjectByIndex(uint32_t index) const
{
    if (index > 31)
        return nullptr;
    const uint32_t nJaw = index < 16 ? Types::UpperJawModel : Types::GetLowerJawModelType();
    for (const uint32_t code : {GetToothTypeFromIndex(index), nJaw, nJaw + 0x700})
        if (GeometryObject* pObject = GetGeometryObjectOfType(code))
            return pObject;
    return nullptr;
}

// Compares the part of the code above the low byte, so the first object in list order with that
// part is returned, whatever its low byte is. Number 36 is looked for as part 292, number 16 as
// 16.
GeometryObject* Geometry::GetToothObjectByNumber(int fdi) const
{
    const int nPart = fdi / 10 == 3 || fdi / 10 == 4 ? fdi + LowerJaw : fdi;
    for (const GeometryObjectRef& pObject : vObjects)
        if (pObject->typeCode / 256 == nPart)
            return pObject;
    return nullptr;
}

// Gives at most two neighbours, and none for an attachment or a code without a slot. With 11
// selected and 12 missing, the walk goes on to 13 on that side, and the other side starts with 21.
std::vector<GeometryObject*> Geometry::GetAdjacentTeeth(uint32_t code) const
{
    std::vector<GeometryObject*> teeth;
    const GeometryObject* pTooth = GetGeometryObjectOfType(code);
    if (!pTooth || pTooth->IsAttachment() || GetToothSlot(code) == Types::NoTooth)
        return teeth;
    const bool bLower = Types::IsLower(static_cast<int>(code));
    // Upper rows are walked towards place 0 first and lower rows towards place 15, so the side of
    // quadrants 1 and 4 comes first in both jaws.
    for (const bool bTowardsLast : {bLower, !bLower}) {
        // Where a tooth was lost or extracted, the next one may close its gap.
        GeometryObject* pNeighbour = nullptr;
        // The neighbour is tested before the step, so the slot moves on just while nothing has
        // been found.
        for (uint32_t nSlot = GetToothSlot(code); !pNeighbour && StepAlongArch(nSlot, bTowardsLast);)
            pNeighbour = GetGeometryObjectOfType(GetToothTypeFromIndex(nSlot));
        if (pNeighbour)
            teeth.push_back(pNeighbour);
    }
    return teeth;
}

bool Geometry::GetNextToothIndexAlongArch(uint32_t& index) const
{
    return StepAlongArch(index, true);
}

bool Geometry::GetPreviousToothIndexAlongArch(uint32_t& index) const
{
    return StepAlongArch(index, false);
}

uint32_t Geometry::CountLowerJawObjects() const
{
    return static_cast<uint32_t>(std::count_if(
        vObjects.begin(), vObjects.end(), [](const auto& pObject) { return pObject->IsLowerJawObject(); }));
}

GeometryGroup* Geometry::GetGeometryGroup(uint32_t groupId) const
{
    for (const auto& pGroup : vGroups)
        if (pGroup->parameters.id == groupId)
            return pGroup;
    return nullptr;
}

std::vector<GeometryObject*> Geometry::GetObjectsOfGroup(uint32_t groupId) const
{
    std::vector<GeometryObject*> members;
    for (const GeometryObjectRef& pObject : vObjects)
        if (static_cast<uint32_t>(pObject->GetGroupId()) == groupId)
            members.push_back(pObject);
    return members;
}

// Lists the direct members, objects before groups. What lies inside a nested group has to be asked
// for with that group's id.
std::vector<Item3D*> Geometry::GetGeometryGroupItems(uint32_t groupId) const
{
    std::vector<Item3D*> items;
    for (GeometryObject* pObject : GetObjectsOfGroup(groupId))
        items.push_back(pObject);
    for (const auto& pGroup : vGroups)
        if (static_cast<uint32_t>(pGroup->GetGroupId()) == groupId)
            items.push_back(pGroup);
    return items;
}

// Climbs from group to group until an item is in none. An item outside any group is returned
// itself, and a group id that nobody has ends the climb with null. The step limit leaves room for
// a chain through every group and stops a circle.
const Item3D* Geometry::GetRootGroup(const Item3D* pItem) const
{
    // Groups that contain each other have no outermost one.
    for (size_t nSteps = 0; pItem && pItem->IsInGroup() && nSteps < vGroups.size() + 1; ++nSteps)
        pItem = GetGeometryGroup(static_cast<uint32_t>(pItem->GetGroupId()));
    return pItem;
}

// A group on the outside gives its own id. If the climb ends at an object or at null, the item's
// own group id is returned instead.
uint32_t Geometry::GetRootGroupId(const Item3D* pItem) const
{
    if (!pItem)
        return static_cast<uint32_t>(Item3D::NoGroupId());
    const auto* pGroup = dynamic_cast<const GeometryGroup*>(GetRootGroup(pItem));
    return pGroup ? pGroup->parameters.id : static_cast<uint32_t>(pItem->GetGroupId());
}

GeometryObject* Geometry::GetSelectedObject() const
{
    return parameters.bObjectSelected ? GetGeometryObjectOfType(parameters.nSelectedObject) : nullptr;
}

// The flag decides which of the two selection ids counts, so an object and a group are never
// selected together.
GeometryGroup* Geometry::GetSelectedGroup() const
{
    return parameters.bObjectSelected ? nullptr : GetGeometryGroup(parameters.nSelectedGroup);
}

Moveable* Geometry::GetSelectedMoveable() const
{
    if (GeometryGroup* pGroup = GetSelectedGroup())
        return pGroup;
    return GetSelectedObject();
}

void Geometry::GetSelectedObjectCode(bool& bIsObject, uint32_t& id) const
{
    bIsObject = parameters.bObjectSelected;
    id = bIsObject ? parameters.nSelectedObject : parameters.nSelectedGroup;
}

void Geometry::GetSelectionLabel(std::wstring& out) const
{
    out.clear();
    if (const GeometryGroup* pGroup = GetSelectedGroup())
        out = pGroup->parameters.name;
    else if (const GeometryObject* pObject = GetSelectedObject())
        out = pObject->parameters.name;
    GetImplants().AppendSelectionLabel(out);
}

bool Geometry::HasTeeth() const
{
    return std::any_of(vObjects.begin(), vObjects.end(),
                       [](const auto& pObject) { return pObject->IsTooth() && !pObject->IsAttachment(); });
}

Math::Matrix& Geometry::GetObjectMatrix(Math::Matrix& out, uint32_t code) const
{
    bool bVisible;
    return GetObjectMatrixAndVisibility(out, code, bVisible);
}

Math::Matrix& Geometry::GetObjectMatrixAndVisibility(Math::Matrix& out, uint32_t code, bool& bVisible) const
{
    out.SetIdentity();
    // NoObject stands for the case itself and counts as visible with the identity. A code that
    // nobody has gives the identity too, but as not visible.
    bVisible = code == Types::NoObject;
    const GeometryObject* pObject = bVisible ? nullptr : GetGeometryObjectOfType(code);
    if (!pObject)
        return out;
    bVisible = pObject->IsVisible();
    return pObject->GetWorldMatrix(out);
}

Math::Matrix& Geometry::GetObjectMatrixWithoutMotion(Math::Matrix& out, uint32_t code) const
{
    const GeometryObject* pObject = code == Types::NoObject ? nullptr : GetGeometryObjectOfType(code);
    return GetItemMatrix(out, pObject);
}

// Puts the document matrix together with the item's transform and doesn't ask for the world
// matrix. A null item gives the identity without the document matrix.
Math::Matrix& Geometry::GetItemMatrix(Math::Matrix& out, const Moveable* pItem) const
{
    out.SetIdentity();
    if (!pItem)
        return out;
    Math::Matrix transform;
    return out = Product(parameters.documentMatrix, pItem->GetTransform(transform));
}

// Takes whichever comes first in the list, lower gingiva or lower jaw model, and gives its own
// matrix without the document matrix; identity if there is neither.
Math::Matrix& Geometry::GetLowerJawMatrix(Math::Matrix& out) const
{
    for (const GeometryObjectRef& pObject : vObjects)
        if (Types::IsLowerGingiva(pObject->typeCode) || Types::IsLowerJawModel(pObject->typeCode))
            return out = pObject->parameters.matrix;
    return out = Math::Matrix();
}

void Geometry::GetLowerGingivaRotation(double out[9]) const
{
    Math::Matrix matrix;
    for (const GeometryObjectRef& pObject : vObjects) {
        if (Types::IsLowerGingiva(pObject->typeCode)) {
            matrix = pObject->parameters.matrix;
            break;
        }
    }
    // Picks the upper left 3 by 3 part out of rows of four: entry 5 is read from 5 / 3 * 4 + 5 % 3
    // = 6, so the fourth value of a row is passed over.
    for (int i = 0; i < 9; ++i)
        out[i] = matrix.m[static_cast<size_t>(i / 3 * 4 + i % 3)];
}

// Carries a point from the coordinates of its object into the world. When the object is gone the
// result is false and out keeps its old value.
bool Geometry::GetPointPosition(const Math::GeometryObjectPoint& p, Math::Point& out) const
{
    if (!GetGeometryObjectOfType(p.nObjectId))
        return false;
    Math::Matrix matrix;
    out = p.ptPosition * GetObjectMatrix(matrix, p.nObjectId);
    return true;
}

// Presets 5 and 7 start with a half turn, others start from the identity. The document's Euler
// angles then follow negated, X before Y before Z, an order that matters because rotations don't
// commute.
Math::Matrix& Geometry::GetDirectionPresetRotation(Math::Matrix& out, uint32_t nPreset) const
{
    out.SetIdentity();
    if (!OpenGL::GLContext::Instance()->IsUpdatesEnabled())
        return out;
    if (nPreset == 5)
        out.RotateX(-180);
    else if (nPreset == 7)
        out.RotateZ(-180);
    float angles[3];
    parameters.documentMatrix.GetEulerAngles(angles);
    out.RotateX(-angles[0]);
    out.RotateY(-angles[1]);
    out.RotateZ(-angles[2]);
    return out;
}

// Finds the rigid placement that brings the picked model points to their targets. One pair gives a
// pure shift: a point at x = 1 with its target at x = 4 moves the model by 3. From three pairs on
// a rotation about the centroids is added.
Math::Matrix& Geometry::GetPlacementMatrix(Math::Matrix& out) const
{
    out.SetIdentity();
    // A point counts with its counterpart only.
    std::vector<Math::Point> model;
    std::vector<Math::Point> target;
    const size_t nPoints = std::min(parameters.vModelPoints.size(), parameters.vTargetPoints.size());
    for (size_t i = 0; i < nPoints; ++i) {
        const Math::GeometryObjectPoint& picked = parameters.vModelPoints[i];
        const GeometryObject* pObject = GetGeometryObjectOfType(picked.nObjectId);
        // The target is skipped together with its point, which keeps both lists equally long for
        // GetRotationBetween.
        if (!pObject)
            continue;
        Math::Matrix matrix;
        model.push_back(picked.ptPosition * GetItemMatrix(matrix, pObject));
        target.push_back(parameters.vTargetPoints[i]);
    }
    if (model.empty())
        return out;

    const Math::Point from = GetCentroid(model);
    const Math::Point to = GetCentroid(target);
    out.Translate(to.x, to.y, to.z);
    if (model.size() >= 3)
        out.Multiply(GetRotationBetween(model, target));
    out.Translate(-from.x, -from.y, -from.z);
    return out;
}

// The surfaces are compared just when the boxes meet, which spares the costly test for objects
// that lie apart. A null object collides with nothing.
bool Geometry::HasCollision(const GeometryObject* pFirst, const GeometryObject* pSecond) const
{
    if (!pFirst || !pSecond)
        return false;
    Math::Matrix first;
    Math::Matrix second;
    pFirst->GetWorldMatrix(first);
    pSecond->GetWorldMatrix(second);
    return pFirst->boundBox.Intersects(first, pSecond->boundBox, second) &&
           DoSurfacesMeet(*pFirst, first, *pSecond, second);
}

// Compares bounding boxes alone, so objects can be reported whose surfaces don't touch. The result
// holds the given code along with its partners in the opposite jaw, or is empty when no box meets.
std::set<uint32_t> Geometry::GetOverlappingJawObjects(uint32_t code) const
{
    struct Placed {
        const GeometryObject* pObject;
        Math::Matrix matrix;
    };
    std::vector<Placed> upper;
    std::vector<Placed> lower;
    for (const GeometryObjectRef& pObject : vObjects) {
        const int nType = pObject->typeCode;
        if (nType < 0 || nType > Types::GetLowerJawEnd())
            continue;
        // What the cut left of the jaw still has the outline of its teeth.
        const bool bPassedOver =
            (!pObject->IsVisible() && (Types::IsTooth(nType) || Types::IsClippedTeeth(nType))) ||
            (IsSegmentationFinished() && (Types::IsUpperGingiva(nType) || Types::IsLowerGingiva(nType)));
        if (bPassedOver)
            continue;
        // The world matrix is worked out once per object here, as the loops below use it for many
        // pairs.
        Placed placed{pObject, {}};
        pObject->GetWorldMatrix(placed.matrix);
        if (nType <= Types::GetUpperJawEnd())
            upper.push_back(placed);
        else if (nType >= Types::GetLowerJawModelType())
            lower.push_back(placed);
    }

    std::set<uint32_t> codes;
    for (const Placed& a : upper) {
        for (const Placed& b : lower) {
            const auto nUpper = static_cast<uint32_t>(a.pObject->typeCode);
            const auto nLower = static_cast<uint32_t>(b.pObject->typeCode);
            if ((nUpper == code || nLower == code) &&
                a.pObject->boundBox.Intersects(a.matrix, b.pObject->boundBox, b.matrix))
                codes.insert({nUpper, nLower});
        }
    }
    return codes;
}

} // namespace Kiru::Geometry
