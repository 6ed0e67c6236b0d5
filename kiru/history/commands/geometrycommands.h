#pragma once

#include "kiru/geometry/document/geometryparameters.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/scene/geometrygroup.h"
#include "kiru/history/commands/itemcommands.h"

#include <vector>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::History::Geometry
{

/// Beside the common kinds, a mesh object can change places with the other half of its section cut, flags of
/// its faces can change, and its shape can follow the teeth near it.
enum ObjectCommandKind : uint32_t {
    ReplacedByPartner = 4,
    FaceFlagsChanged = 5,
    /// As Removed and Added, for the object that both halves of a section cut came from.
    UncutRemoved = 6,
    UncutAdded = 7,
    HandlesMoved = 11,
};

class HistoryCommandGeometryObject : public HistoryCommand
{
public:
    /// Copies the target's parameters. Without a document, the target itself announces the undo.
    HistoryCommandGeometryObject(HistorySet* pOwner, uint32_t nKind, Kiru::Geometry::Geometry* pDocument,
                                 Kiru::Geometry::GeometryObject* pTarget);

    /// Before the flags of a face change.
    void AddFace(uint32_t nFace);

    void BeginUpdate() override;
    void Apply() override;
    void EndUpdate() override;

private:
    void ReplaceByPartner();
    void SwapFaceFlags();

    struct FaceFlags {
        uint32_t nFace;
        uint8_t nFlags;
        uint8_t nRegion;
    };

    Kiru::Geometry::Geometry* pDocument_;
    /// A step that speaks of an object keeps it alive.
    Kiru::Geometry::GeometryObjectRef pTarget_;
    uint32_t nKind_;
    Kiru::Geometry::GeometryObjectParameters parameters_;
    std::vector<FaceFlags> vFaces_;
};

/// An object of the case has given way to another one.
class HistoryCommandReplacement : public ItemCommand
{
public:
    /// After the change.
    HistoryCommandReplacement(HistorySet* pOwner, Kiru::Geometry::Geometry* pDocument,
                              Kiru::Geometry::GeometryObjectRef pOld, Kiru::Geometry::GeometryObjectRef pNew);

    void Apply() override;

private:
    Kiru::Geometry::Geometry* pDocument_;
    Kiru::Geometry::GeometryObjectRef pOut_;
    Kiru::Geometry::GeometryObjectRef pIn_;
};

/// The meshes of one or both jaws were moved by the matrix for good.
class HistoryCommandTransform : public HistoryCommand
{
public:
    HistoryCommandTransform(HistorySet* pOwner, Kiru::Geometry::Geometry* pDocument, bool bUpper, bool bLower,
                            const Math::Matrix& inverse);

    void Apply() override;

private:
    Kiru::Geometry::Geometry* pDocument_;
    bool bUpper_;
    bool bLower_;
    Math::Matrix matrix_;
};

/// For a group, an addition or removal remembers the members.
class HistoryCommandGeometryGroup : public HistoryCommand
{
public:
    HistoryCommandGeometryGroup(HistorySet* pOwner, uint32_t nKind, Kiru::Geometry::Geometry* pDocument,
                                Kiru::Geometry::GeometryGroup* pTarget);

    void BeginUpdate() override;
    void Apply() override;
    void EndUpdate() override;

private:
    void TakeOut();
    void PutBack();

    Kiru::Geometry::Geometry* pDocument_;
    Utils::Ref<Kiru::Geometry::GeometryGroup> pTarget_;
    uint32_t nKind_;
    Kiru::Geometry::GeometryGroupParameters parameters_;
    std::vector<Kiru::Geometry::GeometryObjectRef> vMemberObjects_;
    std::vector<Utils::Ref<Kiru::Geometry::GeometryGroup>> vMemberGroups_;
};

/// The editing state of the case; the stage selector is a kind of its own. The two kinds between them
/// change nothing: they only have the views drawn anew.
class HistoryCommandGeometry : public HistoryCommand
{
public:
    enum Kind : uint32_t { Parameters = 0, OcclusionEnded = 1, CollisionsEnded = 2, StageSelector = 3 };

    HistoryCommandGeometry(HistorySet* pOwner, uint32_t nKind, Kiru::Geometry::Geometry* pTarget);

    void BeginUpdate() override;
    void Apply() override;
    void EndUpdate() override;

private:
    Kiru::Geometry::Geometry* pTarget_;
    uint32_t nKind_;
    Kiru::Geometry::GeometryParameters parameters_;
    Kiru::Geometry::GeometryIdTriple idTriple_;
};

/// What is selected. It stands in the same parameters.
class HistoryCommandSelectedItem : public HistoryCommandGeometry
{
public:
    HistoryCommandSelectedItem(HistorySet* pOwner, Kiru::Geometry::Geometry* pTarget)
        : HistoryCommandGeometry(pOwner, Parameters, pTarget)
    {
    }
    bool IsEdit() const override { return false; }
};

/// The brush and the marks that it has set.
class HistoryCommandSelection : public HistoryCommand
{
public:
    HistoryCommandSelection(HistorySet* pOwner, Kiru::Geometry::Selection* pTarget);

    void BeginUpdate() override;
    void Apply() override;
    void EndUpdate() override;

private:
    Kiru::Geometry::Selection* pTarget_;
    Kiru::Geometry::SelectionState state_;
};

} // namespace Kiru::History::Geometry
