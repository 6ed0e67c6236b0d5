/*
 * Copies a whole document into another, or replaces one jaw with that of another document. Both
 * ways use an ObjectCopier, whose map leads from each source object to its copy, so that objects
 * shared in the source are shared in the copy too. Attachments are linked after the copying, when
 * the map holds every copy they can refer to.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/geometry/scene/pictureplanes.h"

#include <new>

namespace Kiru::Geometry
{

namespace
{

/// Copies each object once, however many others point to it.
class ObjectCopier
{
public:
    explicit ObjectCopier(Geometry& document) : document_(document) {}

    GeometryObjectRef Copy(const GeometryObject* pSource)
    {
        if (!pSource)
            return {};
        // The entry is filled before the recursion below, which ends cycles: if A and B are
        // partners, copying A copies B, and B finds the copy of A here. The reference stays valid
        // meanwhile, as std::map doesn't move its entries on insertion.
        GeometryObjectRef& pCopy = mapCopies_[pSource];
        if (pCopy)
            return pCopy;
        pCopy = Utils::MakeRef<GeometryObject>(&document_, pSource->tube);
        if (!pCopy->CopyGeometry(pSource, 0))
            throw std::bad_alloc();
        static_cast<Moveable&>(*pCopy) = *pSource;
        // Set after the Moveable part is assigned, so the owner is this document whatever the
        // assignment brought along.
        pCopy->SetOwner(&document_);
        pCopy->AddObserver(&document_);
        pCopy->typeCode = pSource->typeCode;
        pCopy->sourceTypeCode = pSource->sourceTypeCode;
        // This brings along an attachmentOwner that still points into the source, until
        // LinkAttachments replaces it.
        pCopy->parameters = pSource->parameters;
        pCopy->matrices = pSource->matrices;
        pCopy->jawPlanes = pSource->jawPlanes;
        pCopy->placementLoaded = pSource->placementLoaded;
        pCopy->sectionOrigin = Copy(pSource->sectionOrigin);
        pCopy->sectionPartner = Copy(pSource->sectionPartner);
        return pCopy;
    }

    /// A link to an object that has left the case ends here.
    void LinkAttachments() const
    {
        const auto find = [this](const GeometryObject* pSource) {
            const auto found = mapCopies_.find(pSource);
            return found == mapCopies_.end() ? nullptr : found->second.get();
        };
        for (const auto& [pSource, pCopy] : mapCopies_) {
            pCopy->parameters.attachmentOwner = find(pSource->parameters.attachmentOwner);
            for (const GeometryObject* pAttachment : pSource->attachments) {
                if (GeometryObject* pCopied = find(pAttachment))
                    pCopy->attachments.push_back(pCopied);
            }
        }
    }

private:
    Geometry& document_;
    std::map<const GeometryObject*, GeometryObjectRef> mapCopies_;
};

} // namespace

void Geometry::CopyFrom(const Geometry& source)
{
    // The old content goes before anything is read, so source must be another document.
    ClearContent();
    ObjectCopier copier(*this);
    for (const GeometryObjectRef& pObject : source.vObjects)
        vObjects.push_back(copier.Copy(pObject));
    vRefObjects.clear();
    // The same copier serves both lists, so an object found in both gets one copy.
    for (const GeometryObjectRef& pObject : source.vRefObjects)
        vRefObjects.push_back(copier.Copy(pObject));
    copier.LinkAttachments();
    for (const auto& pGroup : source.vGroups) {
        GeometryGroup* pCopy = AddGeometryGroup();
        static_cast<Moveable&>(*pCopy) = *pGroup;
        pCopy->SetOwner(this);
        pCopy->parameters = pGroup->parameters;
    }

    NamedMatricesManager::operator=(source);
    parameters = source.parameters;
    // The active tool isn't taken over, so this must follow the assignment of parameters.
    parameters.nTool = NoTool;
    *pGrid = *source.pGrid;
    // Set after the grid is assigned, so that it belongs to this document.
    pGrid->pOwner = this;
    for (size_t i = 0; i < GetPicturePlanes().placed.size(); ++i)
        GetPicturePlanes().placed[i].matrix = source.GetPicturePlanes().placed[i].matrix;
    for (const auto pText : {&Geometry::sCaseName, &Geometry::sCaseText, &Geometry::sTextField,
                             &Geometry::sBarCode, &Geometry::sFileName})
        this->*pText = source.*pText;
    for (const auto pBytes : {&Geometry::sCaseString1, &Geometry::sCaseString2, &Geometry::sCaseString3,
                              &Geometry::sCaseString4, &Geometry::sCaseString5, &Geometry::sCaseString6})
        this->*pBytes = source.*pBytes;
    nConeSize = source.nConeSize;
    nIpaValue = source.nIpaValue;
    // Taken over rather than calculated, so IsModelOriginal compares the copy with the state
    // stored for the source.
    originalModelDigest = source.originalModelDigest;
    CopyPartsFrom(source);
}

void ExchangeJaw(Geometry& document, const Geometry& source, bool bUpper)
{
    ObjectCopier copier(document);
    std::vector<GeometryObjectRef> copies;
    for (const GeometryObjectRef& pObject : source.vObjects) {
        if (bUpper ? pObject->IsUpperJawObject() : pObject->IsLowerJawObject())
            copies.push_back(copier.Copy(pObject));
    }
    copier.LinkAttachments();
    // The old jaw is removed after the copying, so it's still there if Copy throws.
    document.RemoveJaw(bUpper);
    for (const GeometryObjectRef& pCopy : copies)
        document.AddObject(pCopy);
    document.SortGeometryObjects();
}

} // namespace Kiru::Geometry
