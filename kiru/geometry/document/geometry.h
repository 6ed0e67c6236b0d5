#pragma once

#include "kiru/geometry/document/geometryobserver.h"
#include "kiru/geometry/document/geometryparameters.h"
#include "kiru/geometry/document/steplook.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/scene/geometrygroup.h"
#include "kiru/geometry/scene/namedmatrices.h"
#include "kiru/history/historyupdatecounter.h"
#include "kiru/opengl/screentext.h"
#include "kiru/surface/occlusion/occlusioncolours.h"
#include "kiru/utils/progress.h"

#include <array>
#include <functional>
#include <map>
#include <memory>
#include <set>
#include <span>
#include <string>
#include <utility>
#include <vector>

class QIODevice;

// clang-format off
namespace Kiru::Aligners { class CaseAligners; }
namespace Kiru::Arches { class CaseArches; }
namespace Kiru::Brackets { class CaseBrackets; }
namespace Kiru::Cephalometry { class CaseCephalometry; }
namespace Kiru::Contours { class CaseContours; }
namespace Kiru::Images { class CasePictures; }
namespace Kiru::Implants { class CaseImplants; }
namespace Kiru::Measurements { class CaseMeasurements; }
namespace Kiru::Text { class CaseTexts; }
namespace Kiru::Wafer { class CaseWafer; }
namespace Kiru::Zebris { class CaseJawMotion; }
namespace Kiru::Utils { struct Chunk; }
// clang-format on

namespace Kiru::Studies
{
class Study;
struct ImportSettings;
} // namespace Kiru::Studies

namespace Kiru::Geometry
{

class CaseArchive;
class CaseHolder;
class CasePart;
class CaseSections;
class Grid;
class JawMotionTransform;
class ModelFile;
struct PicturePlanes;
class Selection;
class ViewMouse;

/// The case document: all that belongs to one case model, and the one place through which views, tabs and
/// jobs reach it. It has no lock: work on it runs on the GUI thread or in a job behind the modal progress
/// dialog.
class Geometry : public GeometryObjectObserver,
                 public GeometryGroupObserver,
                 public History::HistoryUpdateCounter,
                 public OpenGL::ScreenTextDrawer,
                 public NamedMatrices::NamedMatricesManager,
                 public Utils::ThreadJob,
                 public StepLook
{
public:
    explicit Geometry(Studies::Study* pOwner);
    ~Geometry() override;
    Geometry(const Geometry&) = delete;
    Geometry& operator=(const Geometry&) = delete;

    // geometry.cpp: content and observers
    void AddObserver(GeometryObserver* pObserver);
    uint32_t GetFreeTypeCode(uint32_t code) const;
    uint32_t GetNextFreeTypeCode() const;
    /// Appends the object, with this document as its owner and observer. The caller sorts the list, if it is
    /// to be in order.
    void AddObject(const GeometryObjectRef& pObject);
    /// Takes the object out and forgets its observers; false when it isn't here.
    bool RemoveObject(GeometryObject* pObject);
    void SortGeometryObjects();
    void ClearContent();
    void SetProgress(Utils::Progress* pHost) { pProgress = pHost; }
    Utils::Progress* GetProgress() const { return pProgress; }

    // geometry_objects.cpp: making and exchanging objects
    /// A new, empty object of the document.
    GeometryObject* AddGeometryObject(uint32_t code, const std::wstring& name);
    /// The same among those that are kept for the holders.
    GeometryObject* AddPreHolderObject(uint32_t code, const std::wstring& name);
    GeometryGroup* AddGeometryGroup();
    void CalculatePerObjectAxes();
    /// With the state and the code of the source, not in the document yet; null when memory is short.
    GeometryObjectRef CreateObjectCopy(const GeometryObject* pSource);
    /// Before the mesh of the source is changed in place: undo exchanges it for a copy of what it is now.
    bool RecordReplacementByCopy(GeometryObject* pSource, History::HistorySet* pSet);
    /// The objects of the jaws go, and those of the other document move here. One undo step.
    void ReplaceJawObjects(Geometry* pOther);
    void AreJawObjectsPresent(bool& bUpper, bool& bLower) const;
    /// Neither can be undone, and nobody is told.
    void HideObjectsExcept(const GeometryObject* pKept);
    void ShowTeethAndGingiva();
    /// And all groups, but not the clipped teeth. A set becomes an undo step; without one nobody is told.
    void ShowAllObjects(std::unique_ptr<History::HistorySet> pSet);
    void ShowAllObjects();
    void ReleaseGingivaVertexLists();
    /// Every half of a section makes way for the uncut object. Recording without a set is an undo step.
    void ResetSection(History::HistorySet* pSet, bool bRecord);

    // geometry_jobs.cpp: the document's own long operations
    enum JobCode : uint32_t {
        JobCreateWafers = 0,
        JobFindBestOcclusion = 2,
        JobUpdateOcclusionColors = 3,
        JobTeethCollisions = 4,
        JobBracketsCollisions = 5,
    };
    /// Through the progress host, or at once without one; it has ended on return. The work of a subject, as
    /// wafers and brackets are, comes with its body. An empty description leaves the last one.
    void RunJob(JobCode code, const std::wstring& description, std::function<void()> body = {});
    void DoThreadJob() override;
    void SetJobRunner(Utils::Progress* pHost, const std::wstring& description);

    // geometry_parts.cpp: each subject has its share of the case in a part of its own
    Aligners::CaseAligners& GetAligners() const;
    Arches::CaseArches& GetArches() const;
    CaseArchive& GetArchive() const;
    Brackets::CaseBrackets& GetBrackets() const;
    Cephalometry::CaseCephalometry& GetCephalometry() const;
    Contours::CaseContours& GetContours() const;
    CaseHolder& GetHolder() const;
    CaseSections& GetSections() const;
    Images::CasePictures& GetPictures() const;
    Implants::CaseImplants& GetImplants() const;
    Measurements::CaseMeasurements& GetMeasurements() const;
    Text::CaseTexts& GetTexts() const;
    Wafer::CaseWafer& GetWafer() const;
    Zebris::CaseJawMotion& GetJawMotion() const;
    std::span<const std::unique_ptr<CasePart>> GetParts() const { return vParts_; }
    /// The objects are here already.
    void CopyPartsFrom(const Geometry& source);

    // geometry_copy.cpp
    /// Becomes a copy that shares nothing with the source. Throws when memory is short.
    void CopyFrom(const Geometry& source);

    // geometry_relays.cpp: silent while the update counter is raised, but for redraws and texts
    void ObjectTransformChanged() override;
    void ObjectChanged() override;
    void ObjectAppearanceChanged() override;
    void ObjectStateChanged() override;
    void ObjectRedraw() override;
    void GroupTransformChanged() override { ObjectTransformChanged(); }
    void GroupChanged() override { ObjectChanged(); }
    void GroupAppearanceChanged() override { ObjectAppearanceChanged(); }
    void GroupRedraw() override { ObjectRedraw(); }
    void NotifyChanged() override { ObjectChanged(); }
    void NotifyAppearanceChanged() override { ObjectAppearanceChanged(); }
    void NotifyRedraw() override { ObjectRedraw(); }
    void ImagesChanged();
    void NotifyFlagA(bool bFlag);
    void NotifyFlagB(bool bFlag);
    void NotifyRefresh();
    void NotifyPointEvent(uint64_t nFirst, const Math::Point& point, uint64_t nSecond);
    void SetViewCameras(const Math::Point& target, const float angles[3], float zoom,
                        History::HistorySet* pSet);
    void SetBracketViewCameras(const Math::Point& target, const float angles[3], float zoom, uint32_t nMode,
                               History::HistorySet* pSet);
    void SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                              History::HistorySet* pSet);
    void SetJawsVisibleInLayout(bool bMaxilla, bool bMandible, uint32_t nLayout, History::HistorySet* pSet);
    void SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet);
    void DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& text,
                         uint32_t nColour, int nSize, uint32_t nFlags) override;
    void DrawTextAt(double x, double y, const std::wstring& text, uint32_t nColour) override;
    void DrawTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour);
    /// 0 without an observer.
    uint32_t GetTextWidth(const std::wstring& text);

    // geometry_positions.cpp: named positions
    void GetOwners(std::vector<NamedMatrices::NamedMatricesOwner*>& out) override;
    void SetInitialPositionId(uint32_t id, History::HistorySet* pSet) override;
    /// Of the teeth only.
    void ApplyPosition(uint32_t id) override;
    void SelectPosition(uint32_t id, History::HistorySet* pSet) override;

    // geometry_queries.cpp
    GeometryObject* GetGeometryObjectOfType(uint32_t code) const;
    uint32_t GetToothTypeFromIndex(uint32_t index) const;
    uint32_t GetToothSlot(uint32_t code) const;
    GeometryObject* GetToothObjectByIndex(uint32_t index) const;
    GeometryObject* GetToothObjectByNumber(int fdi) const;
    std::vector<GeometryObject*> GetAdjacentTeeth(uint32_t code) const;
    bool GetNextToothIndexAlongArch(uint32_t& index) const;
    bool GetPreviousToothIndexAlongArch(uint32_t& index) const;
    uint32_t CountLowerJawObjects() const;
    GeometryGroup* GetGeometryGroup(uint32_t groupId) const;
    std::vector<GeometryObject*> GetObjectsOfGroup(uint32_t groupId) const;
    std::vector<Item3D*> GetGeometryGroupItems(uint32_t groupId) const;
    const Item3D* GetRootGroup(const Item3D* pItem) const;
    uint32_t GetRootGroupId(const Item3D* pItem) const;
    GeometryObject* GetSelectedObject() const;
    GeometryGroup* GetSelectedGroup() const;
    Moveable* GetSelectedMoveable() const;
    void GetSelectedObjectCode(bool& bIsObject, uint32_t& id) const;
    void GetSelectionLabel(std::wstring& out) const;
    bool HasTeeth() const;

    Math::Matrix& GetObjectMatrix(Math::Matrix& out, uint32_t code) const;
    Math::Matrix& GetObjectMatrixAndVisibility(Math::Matrix& out, uint32_t code, bool& bVisible) const;
    Math::Matrix& GetObjectMatrixWithoutMotion(Math::Matrix& out, uint32_t code) const;
    Math::Matrix& GetItemMatrix(Math::Matrix& out, const Moveable* pItem) const;
    Math::Matrix& GetLowerJawMatrix(Math::Matrix& out) const;
    void GetLowerGingivaRotation(double out[9]) const;
    void GetPositioningMatrix(Math::Matrix& out) const { out = positioningMatrix; }
    bool GetPointPosition(const Math::GeometryObjectPoint& p, Math::Point& out) const;
    /// Turns a view so that a placed case looks as it would without its placement.
    Math::Matrix& GetDirectionPresetRotation(Math::Matrix& out, uint32_t nPreset) const;
    /// Carries the points picked on objects onto their targets.
    Math::Matrix& GetPlacementMatrix(Math::Matrix& out) const;
    /// The surfaces of the two cut each other. Takes a while for whole jaws.
    bool HasCollision(const GeometryObject* pFirst, const GeometryObject* pSecond) const;
    /// The upper and lower objects whose boxes meet, in pairs with the object of this code.
    std::set<uint32_t> GetOverlappingJawObjects(uint32_t code) const;
    /// From the frame of the lower jaw's mesh to device coordinates.
    Math::Matrix& GetLowerJawViewMatrix(Math::Matrix& out, const Math::Matrix& view) const;
    PicturePlanes& GetPicturePlanes() const { return *pPicturePlanes_; }
    uint32_t GetMotionFrameIndex() const { return static_cast<uint32_t>(parameters.nMotionFrame); }
    uint32_t GetMotionRecordingIndex() const { return static_cast<uint32_t>(parameters.nMotionRecording); }
    bool HasFirstCaseStringPair() const { return !sCaseString1.empty() && !sCaseString4.empty(); }
    bool HasSecondCaseStringPair() const { return !sCaseString2.empty() && !sCaseString5.empty(); }
    void GetCaseText(std::wstring& out) const { out = sCaseText; }
    void GetCaseName(std::wstring& out) const { out = sCaseName; }
    uint32_t GetConeSize() const { return nConeSize; }
    uint32_t GetSegmentationMode() const { return parameters.nSegmentationMode; }
    uint32_t GetSegmentationStage() const { return parameters.nSegmentationStage; }

    // geometry_boxes.cpp: all zero when nothing counts. Codes are compared without their sign.
    /// Around all that is shown, in the frame of the document; a half of a section counts as the whole.
    Math::BoundingBox& GetBoundingBox(Math::BoundingBox& out) const;
    /// Around all meshes, as if none had been moved.
    Math::BoundingBox& GetBoundingBoxInModelSpace(Math::BoundingBox& out) const;
    /// Around the boxes of the objects in the world, shown or not.
    Math::BoundingBox& GetBoundingBoxOfObjects(Math::BoundingBox& out, uint32_t minCode, uint32_t maxCode,
                                               uint32_t& nCount) const;
    Math::BoundingBox& GetBoundingBoxOfObjects(Math::BoundingBox& out) const;
    /// In the space that the matrix leads to from the world: around their boxes, and around their vertices.
    Math::BoundingBox& GetBoundingBoxOfVisibleObjects(Math::BoundingBox& out, uint32_t minCode,
                                                      uint32_t maxCode, uint32_t& nCount,
                                                      const Math::Matrix& view) const;
    Math::BoundingBox& GetBoundingBoxOfVisibleVertices(Math::BoundingBox& out, uint32_t minCode,
                                                       uint32_t maxCode, uint32_t& nCount,
                                                       const Math::Matrix& view) const;
    /// Stretches the line through the two across the objects, seen from above. One that misses them stays.
    void ClipLineToModelBox(Math::Point& a, Math::Point& b) const;

    // geometry_transform.cpp
    /// Moves the meshes of these jaws for good, and once with them what is known of the teeth.
    void TransformMeshes(const Math::Matrix& m, bool bUpper, bool bLower, History::HistorySet* pSet);
    /// The same as an undo step. Nothing happens with a matrix that can't be taken back.
    void ApplyTransform(bool bUpper, bool bLower, const Math::Matrix& m);
    /// What works on the meshes as they are stored calls it first: jaws that were dragged in a view stay
    /// where they are seen, for good. An undo step, if there is such a jaw.
    void ApplyJawDrags();
    /// A placement on trial, which only the views show.
    void SetPositioningMatrix(const Math::Matrix& m, bool bMaxilla, bool bMandible);

    // geometry_tools.cpp: none of them records the change
    /// What the parts have begun with another tool ends, recorded in the set. Nobody is told.
    void SetTool(uint32_t nTool, History::HistorySet* pSet = nullptr);
    void CancelCurrentTool();
    void SetSelectTool() { SetTool(SelectObjectTool); }
    void StartHolePointTool() { SetTool(HolePointTool); }
    /// The tool for the three points of an object; the points of the other tools are forgotten.
    void StartSpoonPointTool();
    /// The picking of points has ended.
    void ClearBrushSelection();
    /// Goes to the first part that has a use for it.
    bool TabPreesedSoDoChangeInTab();

    // geometry_switches.cpp: what the step shows and allows
    /// All of it at once, as a step begins or ends. The points of a contour end with their editing.
    void SetLook(const StepLook& look);
    void SetContourEditing(bool bOn);
    void SetMergeCutMode(bool bOn);
    void SetComparisonMode() { bComparisonMode = true; }
    void SetCaseName(std::wstring name) { sCaseName = std::move(name); }
    void SetStageView(bool bOn);
    void SetAttachmentDragged(bool bDragged) { bAttachmentDragged = bDragged; }
    void SetBoneThicknessShown(bool bShown);
    void SetSectionShown(bool bShown);
    void SetSectionFlag(bool bOn) { bSectionFlag = bOn; }
    void EnableDragEditing();
    void SetStepInteractionValue(uint32_t nValue);
    void SetMeasurementModes(bool bMeasurements, bool bGuidesAndPlanes);
    void SetRegionNotesMode(bool bOn);
    void ShowToothContours(bool bShown);
    void SetAnalysisMode(bool bOn);
    void SetArticulatorMode(bool bOn);
    /// Teeth may be dragged and placed.
    bool HasSegmentationDisplay() const;
    /// The view shows its jaw alone. Without a set it is an undo step.
    void SetCurrentTooth(uint32_t nTooth, History::HistorySet* pSet);

    // geometry_clipping.cpp: of the picture only, around a wafer or without the bases
    /// A change is an undo step.
    void SetBaseClipping(bool bOn);
    void SetupClipPlanes() const;
    /// False when objects of this code aren't drawn.
    bool PrepareObjectClipping(uint32_t code) const;

    // geometry_state.cpp: what the current tool and the flags allow
    bool IsInteractionAllowed() const;
    bool IsPickingEnabled() const;
    bool IsHandlePickingEnabled() const;
    bool IsEditModeOn() const;
    /// Three points are picked, so that the wafer has its plane.
    bool HasWaferPoints() const;
    bool AreManipulatorsEnabled() const;
    bool IsViewPointTool() const { return parameters.nTool == ViewPointTool; }
    /// The tool also takes points that lie on no object.
    bool IsPointTool() const;
    bool IsPictureTool() const { return parameters.nTool == FirstPictureTool; }
    bool IsDragging() const;
    bool IsViewPointDragging() const;
    /// The ring of the view outline that the mouse is over or holds.
    uint32_t GetRingMask() const;
    /// False for all but attachments of the kinds 1 to 3.
    bool IsAttachmentKindShown(const GeometryObject* pObject) const;
    /// Neither drawn nor picked: an attachment of a kind that is switched off, a member of a hidden group.
    bool IsSwitchedOff(const GeometryObject& object) const;
    /// For a view that shows the current tooth in the frame of its bracket, before it draws or picks.
    void SetViewFlag(bool bBracketFrame) { parameters.bBracketFrame = bBracketFrame; }
    /// Attachments stay objects of their own: this only leaves a trace.
    void GlueAttachment(GeometryObject* pAttachment, GeometryObject* pTooth, bool, bool, bool) const;
    bool IsSegmentationFinished() const { return parameters.nSegmentationStage == 5; }
    bool IsManipulatorActive() const { return parameters.bPlainManipulator || parameters.bAltManipulator; }
    bool IsSelectionMoveable() const;
    /// The views call it whenever one of the two keys may have changed.
    void CtrlShiftChanged();
    /// Of the gingivas that are there.
    void GetGingivaAlpha(float& lower, float& upper) const;
    /// Maxilla and mandible, drawn and picked in all views.
    void SetVisibleJaws(bool bMaxilla, bool bMandible);
    void SetVisibleGrid(bool bVisible);
    void SetWireframe(bool bOn);
    bool IsWireframe() const { return bWireframe; }
    bool IsXRayVisible() const { return bXRayShown; }
    void SetDisplayMode(uint32_t nMode) { nDisplayMode = nMode; }
    /// 5 when the teeth are cut out. Without a set nothing is recorded.
    void SetSegmentationStage(uint32_t nStage, History::HistorySet* pSet);
    void SetObjectsRenderDirty(bool bDirty);
    /// After a load: white teeth, opaque jaws, invisible clipped teeth.
    void ResetObjectAppearance();

    // geometry_selection.cpp: without a set, a change of the selection is an undo step of its own
    /// Before every change of the parameters.
    void RecordParameters(History::HistorySet* pSet);
    /// Selects the object with this code or the group with this id, or nothing when it was selected already.
    void SelectItem(uint32_t id, bool bIsObject, History::HistorySet* pSet);
    /// The object or the outermost group that it is in; a code that no object has is the id of a group.
    void SelectGeometryObject(uint32_t code);
    void UnselectObject();
    /// The two, or the groups that they are in, are selected and moved together. One undo step.
    void CreateSelectionGroup(GeometryObject* pFirst, GeometryObject* pSecond);
    /// The items that were picked together in a view are on their own again. One undo step.
    void DissolveSelectionGroup();
    /// The jaw's objects with all that was marked on them. It can't be undone.
    void RemoveJaw(bool bUpper);
    /// The same for the marks alone.
    void ForgetJaw(bool bUpper);
    /// Selects something else when the selected item is gone. Records into a set only.
    void CheckCurrentObject(History::HistorySet* pSet);
    /// Puts each second object in the place of the first, which leaves it its attachments.
    using Replacement = std::pair<GeometryObjectRef, GeometryObjectRef>;
    void ReplaceObjects(std::span<const Replacement> replacements, History::HistorySet& set);
    /// The first object of the code, with its attachments, recorded in the set. Asked of the user, the
    /// removal of a tooth has to be confirmed, and without a set it is an undo step of its own; else it can't
    /// be undone.
    void RemoveGeometryObjectOfType(uint32_t code, History::HistorySet* pSet, bool bAsk = true);

    // geometry_upkeep.cpp
    /// Loose parts with fewer faces go from the objects of the chosen jaws; an undo step for each object. One
    /// without a larger part stays as it is. The user reads how many triangles have gone.
    bool RemoveSmallObjects(uint32_t nMinimumFaces);
    /// Fewer triangles for all objects, as one undo step, or for none. The user reads the numbers.
    bool OptimizeAllMeshes();
    /// Whether all are whole, which the user is told. Their other edges are drawn as lines.
    bool CheckMeshes();
    /// As GeometryObject::SearchHoles does. False when no object is selected.
    bool SearchHolesOfSelectedObject(bool bSkipLongest);
    /// Those that were found. It can't be undone.
    void FillAllHoles();
    /// For a user who looks at each hole of the selected object: searches them and shows the first, then one
    /// after the other, and none after the last.
    void ShowNextHole();
    /// An undo step of its own. The hole after it is shown.
    void FillShownHole();

    // geometry_splitting.cpp
    /// The part that hangs together with the picked face becomes an object of its own, the only one in view,
    /// and the rest another. One undo step; the tool is put away.
    void SplitGeometryObject(const Math::GeometryObjectPoint& point);

    // geometry_occlusion.cpp: how near the jaws come to each other, in the colours of the vertices. They are
    // no part of an undo step.
    /// Measures along z, colours the jaws and leaves the least distance in fOcclusionOffset; or, without
    /// bCompute, only ends the display.
    void CalculateOcclusion(bool bCompute);
    bool HasOcclusionDistance() const { return fOcclusionOffset != NoOcclusionOffset; }
    void ResetVertexColours();
    /// The objects are drawn in their own colours again.
    void DisableBrushMode();
    /// Marks in the set that the colours of the vertices are out of date from here on, if they are shown.
    void EndPendingChange(History::HistorySet* pSet);
    /// Paints red where teeth cut each other, and all else white.
    void UpdateCollisions();
    void ThreadTeethCollisions();
    /// Colours what the occlusion job has measured since the last time, and all else white.
    void StartOcclusionColorsUpdate();
    void ThreadUpdateOclussionColors();
    /// Measures and colours anew after something has moved, while it is shown.
    void UpdateShownOcclusion();

    // geometry_holes.cpp
    /// Drills in an object of their own, not in the document: one for each point, from a millimetre outside
    /// it to the height inside. The direction, in which the point lies outside, gets the length of a drill.
    /// Its faces run clockwise for drills that point down or, inverted, up.
    GeometryObjectRef CreateHoleCylinders(const std::vector<Math::GeometryObjectPoint>& points, float fRadius,
                                          float fHeight, Math::Vector& direction, bool bInvert);

    // What the brush with which faces are marked needs of the case
    Selection* GetSelection() const { return pSelection.get(); }
    bool AreMarkedFacesShown() const { return bMarkedFacesShown || parameters.nTool == FaceBrushTool; }

    // geometry_picking.cpp: what the mouse finds in a view, whose matrix leads from the case to device
    // coordinates. The jaws are those that the view has made visible.
    static bool IsPickable(const GeometryObject& object);
    /// For the picks of an item: from the frame in which its transform places it.
    Math::Matrix GetPickMatrix(const Math::Matrix& view, const Moveable& item) const;
    /// The nearest surface at (x, y); false when there is none.
    bool PickSurface(float x, float y, const Math::Matrix& view, Math::GeometryObjectPoint& out) const;
    /// A Qt::Key that was pressed in a view, Tab among them; false when no subject has a use for it.
    bool PressKey(int nKey, bool bShift);
    /// A click selects; no tool has another use for it.
    bool IsSelecting() const { return parameters.nTool == NoTool || parameters.nTool == SelectObjectTool; }
    /// The selected item while its manipulator can be used; else null.
    Moveable* GetManipulatedItem() const;
    ViewMouse& GetMouse() { return *pMouse; }

    // geometry_points.cpp: what the current tool does with a picked point; false when it isn't taken. Each
    // point is an undo step, and the current tab hears of it.
    /// With the id NoObject the position is in the world.
    bool AddGeometryPoint(const Math::GeometryObjectPoint& point, const Math::Matrix& view = {});
    bool AddVolumePoint(const Math::VolumePoint& point);
    /// A corner of the outline that is drawn across a view, where this ray passes in front of the case.
    bool AddViewPoint(const Math::Point& origin, const Math::Vector& direction);
    /// A corner of the outline on the three-point plane.
    bool AddAdditionalPoint(const Math::Point& point);
    /// Up to four, and none within 2 mm of another.
    bool AddOrientationPoint(const Math::GeometryObjectPoint& point);
    /// The right and the left one in turn, in the world.
    bool AddCondylePoint(const Math::Point& position);

    // geometry_draw.cpp: needs the GL context
    /// The case in the current view: the view's own matrix is on the modelview stack.
    void OGLDraw(bool bMaxilla, bool bMandible);

    // geometry_groups.cpp
    /// Copies of the group and of all groups around it, the innermost first, one in the other as they are.
    /// Who asks for them adds them to the document.
    std::vector<Utils::Ref<GeometryGroup>> DuplicateGroupChain(uint32_t groupId);

    // geometry_checksum.cpp
    void CalculateModelChecksum(Math::MD5& digest) const;
    bool IsModelOriginal() const;
    std::array<uint8_t, 16> GetModelDigest() const;
    /// The case as it is now counts as delivered.
    void StoreModelDigest();

    // geometry_import.cpp: a failure changes nothing, a success is one undo step
    bool LoadSTLFile(const std::wstring& path, const Studies::ImportSettings& settings,
                     Utils::Progress* pHost);
    bool LoadMaxillaSTL(const std::wstring& path, const Studies::ImportSettings& settings,
                        Utils::Progress* pHost);
    bool LoadMandibleSTL(const std::wstring& path, const Studies::ImportSettings& settings,
                         Utils::Progress* pHost);
    /// Any format that has an importer.
    bool LoadMaxilla(const std::wstring& path, const Studies::ImportSettings& settings,
                     Utils::Progress* pHost);
    bool LoadMandible(const std::wstring& path, const Studies::ImportSettings& settings,
                      Utils::Progress* pHost);
    /// Adds the models of a file as a tooth, its number counting from 256 in the lower jaw, or, with
    /// NoObject, as further objects. The additions go into the caller's set.
    bool LoadTeethModel(const std::wstring& path, const Studies::ImportSettings& settings,
                        Utils::Progress* pHost, uint32_t toothCode, const std::wstring& name,
                        History::HistorySet* pSet, bool bPhantom);

    // geometry_modelfile.cpp: the document's sections of the .qz7 file
    /// Replaces the content by that of the file. A damaged file changes nothing.
    bool LoadKIRUFile(const std::wstring& path, Utils::Progress* pHost, bool clearPicturesAndRegions = false);
    /// For readers of whole files, on a new document: one section after the other, unknown ones are passed
    /// over; then the end.
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk);
    void FinishKIRULoad(const ModelFile& file, const std::wstring& path);
    /// Every section of the document, in the order of the file; the progress grows by one for each.
    bool SaveKIRUData(QIODevice& file, Utils::Progress* pHost) const;
    static int CountSavedSections();

    Studies::Study* pStudy;
    /// In the order in which they came, until somebody sorts them; every search returns the first match. The
    /// document holds a reference to each.
    std::vector<GeometryObjectRef> vObjects;
    /// Kept with the case for the holders, but no part of its scene.
    std::vector<GeometryObjectRef> vRefObjects;
    std::vector<Utils::Ref<GeometryGroup>> vGroups;
    std::vector<GeometryObserver*> vObservers;
    GeometryParameters parameters;
    GeometryIdTriple idTriple;
    std::wstring sCaseName;
    std::wstring sCaseText;
    /// Bytes that the study file carries. With the first and the fourth the implants can't be moved, with the
    /// second and the fifth nothing else.
    std::string sCaseString1;
    std::string sCaseString2;
    std::string sCaseString3;
    std::string sCaseString4;
    std::string sCaseString5;
    std::string sCaseString6;
    /// Tags and payloads of a model file that nobody here reads; they are written again.
    std::vector<std::pair<uint32_t, std::string>> vCarriedSections;
    /// The file was an older one, with sections that a new one has no place for.
    bool bSectionsDropped = false;
    /// Clearing the case leaves them.
    bool bKeepToothContours = false;
    /// A placement that is tried out; the parameters say which jaws it moves.
    Math::Matrix positioningMatrix;
    std::unique_ptr<Grid> pGrid;
    std::unique_ptr<Selection> pSelection;
    std::unique_ptr<ViewMouse> pMouse;
    /// How far the cone of a cut-out tooth reaches beyond its border, in millimetres.
    uint32_t nConeSize = 3;
    uint32_t nIpaValue = 0;
    std::wstring sBarCode;
    std::wstring sTextField;
    std::wstring sFileName;
    bool bMaxillaShown = true;
    bool bMandibleShown = true;
    bool bWireframe = false;
    /// Aligner stages: the one shown for all teeth, or -1 for one in each jaw.
    int nCurrentStage = -1;
    int nUpperStage = 0;
    int nLowerStage = 0;
    bool bComparisonMode = false;
    bool bSetupModel = false;
    /// Large meshes are drawn with few triangles. Set by the views, for pictures of something that moves.
    bool bCoarse = false;
    /// Of the manipulator.
    uint32_t nHoveredHandle = 0;
    uint32_t nModificationCounter = 0;
    std::array<uint8_t, 16> originalModelDigest{};
    Utils::Progress* pProgress = nullptr;

    uint32_t nJobCode = 0;

    /// The vertices are drawn in colours of their own, which have this meaning.
    bool bVertexColoursShown = false;
    enum ColourMode : uint32_t { AnyColours = 0, OcclusionColours = 1, CollisionColours = 2 };
    uint32_t nColourMode = AnyColours;
    /// The type codes of those objects whose vertices hold distances instead of an alpha.
    std::set<int> measuredObjects;
    /// The jaws are coloured as if they had been brought together until they touch.
    bool bPreventInterference = false;
    /// By how much, in millimetres.
    static constexpr float NoOcclusionOffset = 999;
    float fOcclusionOffset = NoOcclusionOffset;
    /// Two for each pair that cuts each other.
    uint32_t nCollisionTriangles = 0;
    OcclusionHistogram occlusionHistogram{};

    /// Undo switches the X-ray picture, and it stays from step to step.
    bool bXRayShown = false;

private:
    void CreateParts();
    // The new objects replace the jaw objects whose codes are replaced ones.
    bool ImportModel(const std::wstring& path, const Studies::ImportSettings& settings,
                     Utils::Progress* pHost, int code, bool (*isReplaced)(int));
    void TakeStep(const std::vector<GeometryObjectRef>& objects, bool (*isReplaced)(int));
    void TakeImported(const std::vector<GeometryObjectRef>& objects, bool (*isReplaced)(int),
                      History::HistorySet& set);
    void FinishImport(GeometryObject& object, int code, uint32_t nColour);
    bool ImportSTL(const std::wstring& path, const Studies::ImportSettings& settings, Utils::Progress* pHost,
                   int code, const std::wstring& name, bool (*isReplaced)(int));
    bool IsObjectMoveable(const GeometryObject& object) const;
    bool UsePoint(const Math::GeometryObjectPoint& point, const Math::Matrix& view);
    void DrawOverlays(const JawMotionTransform& transform);

    std::vector<std::unique_ptr<CasePart>> vParts_;
    std::function<void()> jobBody_;
    std::unique_ptr<PicturePlanes> pPicturePlanes_;
};

} // namespace Kiru::Geometry
