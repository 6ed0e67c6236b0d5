/*
 * Holds the objects, groups and parts of a case, and hands out type codes. AddObject ties an
 * object to the document as its owner, manager and observer; ClearContent cuts these ties before
 * it drops its references, since others may still hold the object. Adding doesn't compare codes,
 * so a caller that needs a unique one has to ask for it first.
 */
#include "kiru/geometry/document/geometry.h"

#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/geometry/scene/pictureplanes.h"
#include "kiru/settings/applicationsettings.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

bool HasLowerCode(const GeometryObjectRef& a, const GeometryObjectRef& b)
{
    return a->typeCode < b->typeCode;
}

/// What leaves the case may live on in an undo step or a background thread, but not speak to the document.
void Detach(GeometryObject& object)
{
    object.ClearObservers();
    object.SetOwner(nullptr);
    object.manager = nullptr;
}

} // namespace

// Members are initialised in the order of the header, where parameters stands before
// pPicturePlanes_, so the distance can be read here.
Geometry::Geometry(Studies::Study* pOwner)
    : pStudy(pOwner), pGrid(std::make_unique<Grid>(this)), pSelection(std::make_unique<Selection>(this)),
      pMouse(std::make_unique<ViewMouse>(*this)),
      pPicturePlanes_(std::make_unique<PicturePlanes>(parameters.fPictureDistance))
{
    bGridShown = ApplicationSettings::GetInstance()->ShowGridAtStartup;
    CreateParts();
}

Geometry::~Geometry()
{
    ClearContent();
    // ClearContent leaves these alone, because they outlast a clearing of the case.
    for (const GeometryObjectRef& pObject : vRefObjects)
        Detach(*pObject);
}

void Geometry::AddObserver(GeometryObserver* pObserver)
{
    if (pObserver)
        vObservers.push_back(pObserver);
}

uint32_t Geometry::GetFreeTypeCode(uint32_t code) const
{
    if (code < static_cast<uint32_t>(GeometryObjectTypes::GetComparisonBase())) {
        // Tries the rest of a block of 256 codes: from 0x1FE it tries 0x1FE and 0x1FF, then ends
        // at 0x200, whose low byte is 0. A full block falls through to the codes for comparisons.
        do {
            if (!GetGeometryObjectOfType(code))
                return code;
        } while (++code & 0xFF);
    }
    return GetNextFreeTypeCode();
}

uint32_t Geometry::GetNextFreeTypeCode() const
{
    // One above the highest code in use, but never below the first comparison code. Gaps aren't
    // filled.
    int nNext = GeometryObjectTypes::GetFirstComparisonBegin();
    for (const GeometryObjectRef& pObject : vObjects)
        nNext = std::max(nNext, pObject->typeCode + 1);
    return static_cast<uint32_t>(nNext);
}

void Geometry::AddObject(const GeometryObjectRef& pObject)
{
    if (!pObject || std::find(vObjects.begin(), vObjects.end(), pObject) != vObjects.end())
        return;
    pObject->UnpackMesh();
    pObject->SetOwner(this);
    pObject->manager = this;
    // Observers from an earlier document go first, so that the object reports to this one alone.
    pObject->ClearObservers();
    pObject->AddObserver(this);
    vObjects.push_back(pObject);
}

bool Geometry::RemoveObject(GeometryObject* pObject)
{
    const auto found = std::find_if(vObjects.begin(), vObjects.end(),
                                    [pObject](const auto& pOther) { return pOther.get() == pObject; });
    if (found == vObjects.end())
        return false;
    pObject->ClearObservers();
    // Before the erase, which may drop the last reference and leave pObject dangling.
    pObject->ReleaseDerivedData();
    vObjects.erase(found);
    return true;
}

void Geometry::SortGeometryObjects()
{
    // Stable, so that among objects with equal codes a search still finds the one that came first.
    std::stable_sort(vObjects.begin(), vObjects.end(), HasLowerCode);
}

void Geometry::ClearContent()
{
    // The parts go first, while the objects and groups that they may refer to still exist.
    for (const auto& pPart : vParts_)
        pPart->Clear();
    for (const GeometryObjectRef& pObject : vObjects)
        Detach(*pObject);
    vObjects.clear();
    for (const auto& pGroup : vGroups) {
        pGroup->ClearObservers();
        pGroup->SetOwner(nullptr);
    }
    vGroups.clear();
}

} // namespace Kiru::Geometry
