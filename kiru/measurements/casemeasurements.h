#pragma once

#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/object/geometryobjecttypes.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/measurements/analyse.h"
#include "kiru/measurements/customplane.h"
#include "kiru/measurements/guideline.h"
#include "kiru/measurements/kinds/pointtopointmeasurement.h"
#include "kiru/measurements/macroprogram.h"
#include "kiru/measurements/regions/regionnote.h"
#include "kiru/measurements/symetry.h"
#include "kiru/measurements/teeth/markdoubts.h"

#include <bitset>
#include <functional>
#include <map>

namespace Kiru::Measurements
{

/// The standard measurements go by number. Up to ToothCount they are the widths of the teeth by their index;
/// then come those between teeth, from 54 the contacts, and from 76 the heights of the teeth.
using Geometry::ToothCount;
inline constexpr uint32_t FirstArchWidthId = 48;
inline constexpr uint32_t FirstContactId = 54;
inline constexpr uint32_t FirstHeightId = 76;
inline constexpr uint32_t LastStandardId = 134;

struct ToothPair;

/// Where the user is; undo copies it whole.
struct MeasurementState {
    /// Places in the lists.
    uint32_t nCurrentMeasurement = 0;
    uint32_t nCurrentPlane = 0;
    uint32_t nCurrentAnalysis = 0;
    uint8_t nCurrentRegion = 0;
    /// The overbite or overjet that takes the next point.
    Utils::Ref<Measurement> pPending;
    uint32_t nToothMeasurement = Geometry::GeometryObjectTypes::NoTooth;
    /// All its anatomical points were marked since it was chosen.
    bool bToothFinished = false;
    /// The chart is on a width or length of an arch.
    bool bArchWidthFocus = false;
};

/// All that is measured on a case model, and the planes, guides and notes that go with it.
///
/// Teeth are marked while the document's bBracketEditing is set: a right click gives the current tooth an
/// anatomical point with bBracketEditingFirst, an end of its width with bBracketEditingSecond.
class CaseMeasurements : public Geometry::CasePart
{
public:
    explicit CaseMeasurements(Geometry::Geometry& document);
    ~CaseMeasurements() override;

    // casemeasurements.cpp: the lists
    /// Before a change of the state. Without a set nothing is recorded.
    void RecordState(History::HistorySet* pSet);
    /// Null beyond the last.
    CustomPlane* GetCustomPlane(uint32_t nIndex) const;
    /// NoPoint for one that isn't in the list.
    uint32_t GetCustomPlaneIndex(const CustomPlane* pPlane) const;
    bool IsCustomPlaneUsed(const CustomPlane* pPlane) const { return GetCustomPlaneIndex(pPlane) != NoPoint; }
    /// The first with the reference flag of the mode; null when none has it.
    CustomPlane* GetProjectionPlane(uint32_t nMode) const;
    Analyse& GetCurrentAnalysis() const { return *vAnalyses[state.nCurrentAnalysis]; }
    bool IsSymetryCurrent() const;
    PARIndexAnalyse& GetParIndex() const;
    /// After the teeth are cut out: widths and heights go over to their teeth, all other points to the
    /// objects that stand for their jaws.
    void RemapMeasurementObjects(uint32_t nLowerCode, uint32_t nUpperCode, History::HistorySet* pSet);

    void Clear() override;
    void CopyFrom(const Geometry::Geometry& source) override;
    void MoveWithJaws(const Math::Matrix& m, bool bUpper, bool bLower) override;
    void ForgetObject(uint32_t code, History::HistorySet* pSet) override;
    void ForgetJaw(bool bUpper) override;

    // casemeasurements_tools.cpp: a point goes to the item that still lacks one, or begins a new item. Each
    // is one undo step.
    bool AddPointToPointMeasurement(const Math::GeometryObjectPoint& point);
    bool AddSegmentMeasurement(const Math::GeometryObjectPoint& point);
    bool AddSegmentAreaMeasurement(const Math::GeometryObjectPoint& point);
    bool AddAngleMeasurement(const Math::GeometryObjectPoint& point);
    /// Against the current plane; false without one.
    bool AddPointToPlaneMeasurement(const Math::GeometryObjectPoint& point);
    bool AddReferencePointMeasurement(const Math::GeometryObjectPoint& point);
    /// False while one of the other kind is pending.
    bool AddOverbiteMeasurement(const Math::GeometryObjectPoint& point);
    bool AddOverjetMeasurement(const Math::GeometryObjectPoint& point);
    bool AddGuideLine(const Math::GeometryObjectPoint& point);
    bool AddCustomPlane(const Math::GeometryObjectPoint& point, uint32_t nKind);

    bool AllowsPick(uint32_t nTool) const override;
    bool AddPickedPoint(const Math::GeometryObjectPoint& point, const Math::Matrix& view) override;
    void EndTool(History::HistorySet* pSet) override;

    // teeth/casemeasurements_teeth.cpp: the standard measurements, and the walk from tooth to tooth
    /// Made when it is asked for the first time; never null.
    Measurement* GetToothMeasurement(uint32_t id);
    /// The same, but null for one that isn't between two points.
    PointToPointMeasurement* GetDistance(uint32_t id);
    /// Null also when it hasn't been made.
    PointToPointMeasurement* FindDistance(uint32_t id) const;
    /// Takes up the tool and turns the view to what is picked next: with anatomical points, to the one with
    /// this number. Without a set it is an undo step.
    void SetCurrentToothMeasurement(uint32_t id, int nSubIndex, History::HistorySet* pSet);
    /// Only the number, for those who walk the teeth for another purpose.
    void SetMeasurementFocusTooth(uint32_t nTooth) { state.nToothMeasurement = nTooth; }
    /// Goes to the measurement, and to its tooth and bracket; the marking of the tooth begins anew.
    void BeginToothMeasurement(uint32_t id, History::HistorySet& set);
    /// For the current measurement, with all that follows from it, as one undo step. False on the wrong jaw.
    bool AddToothMeasurementPoint(const Math::GeometryObjectPoint& point);
    /// The same for the next anatomical point of the current tooth.
    bool AddAnatomicalPoint(const Math::GeometryObjectPoint& point);
    /// A missing tooth loses its points, and what was derived from them. One undo step.
    void SetToothMissing(uint32_t nTooth, bool bMissing);
    /// Those whose widths aren't complete count as missing, and every tooth gets its bracket record. Nothing
    /// is recorded.
    void PrepareToothMarking();
    /// A template that stands in for the tooth of this code gets its points. Recorded into a set only.
    void SetPhantomMeasuremenst(int code, History::HistorySet* pSet);

    /// The case has the jaws that the measurement is on.
    bool HasJawOf(uint32_t id) const;
    bool PressKey(int nKey, bool bShift) override;

    // teeth/casemeasurements_marks.cpp: whether the marks agree with each other and with the scan
    /// In the world: where the tooth is marked, or else should be.
    Math::Point GetPlaceOfTooth(uint32_t nTooth) const;
    /// Else it is only one that shows the teeth.
    bool IsPlaceOfToothKnown(uint32_t nTooth) const;
    std::vector<MarkDoubt> FindMarkDoubts();

    // teeth/casemeasurements_derived.cpp: what follows from the points of the teeth. Recorded into a set
    // only.
    /// The shortest links between neighbours, where the settings ask for them; each is made once.
    void CalculateParIndexSegments(History::HistorySet* pSet);
    void UpdateDependentToothDistances(uint32_t nTooth, History::HistorySet* pSet = nullptr);
    /// After all marks of these teeth have been taken from another model. It can't be undone.
    void FollowMarks(const std::bitset<ToothCount>& teeth);
    /// Between the farthest ends of two widths; false while one of them isn't complete.
    bool CalculateMeasurementFromWidths(uint32_t nFirst, uint32_t nSecond, uint32_t id,
                                        History::HistorySet* pSet);
    /// Between the places where the axes of two teeth leave them; false while one has no axis.
    bool CalculateMeasurementFromBracketAxes(uint32_t nFirst, uint32_t nSecond, uint32_t id,
                                             History::HistorySet* pSet);
    /// The heights of the teeth, from the outer gum line to the edge.
    bool CreateBracketWidthMeasurements();
    /// Hidden, between the gum lines of 11 and 41, where the settings ask for it.
    void CreateFrontWidthMeasurement();
    /// The points of measurements between teeth are named after their teeth.
    void AssignTeethToMeasurements(History::HistorySet* pSet);
    /// All of these, as the production service expects them. Only the naming is an undo step. What only the
    /// file needs goes when it is written: EndProduction.
    void PrepareForProduction();
    void EndProduction();

    // teeth/casemeasurements_automatic.cpp
    /// The measurements from 128 on, from landmarks of the first molars. It can't be undone.
    void CalculateAutomaticToothMeasurements();

    // regions/casemeasurements_regions.cpp
    /// Null when there is none.
    Notes::RegionNote* GetRegion(uint8_t id) const;
    /// A new one, in the place of what had this number.
    Notes::RegionNote& AddRegion(uint8_t id);
    /// Paints the faces around the point into the current region, unless its note is hidden.
    bool AddRegionPoint(const Math::GeometryObjectPoint& point);
    /// All that was painted since the last time becomes one undo step.
    void EndRegionStroke();

    // casemeasurements_view.cpp
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;
    std::unique_ptr<Geometry::MouseDrag> FindDrag(Geometry::DragRank rank,
                                                  const Geometry::MousePlace& mouse) override;
    bool RightClick(const Geometry::MousePlace& mouse) override;

    // files/casemeasurements_modelfile.cpp
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk) override;
    void FinishKIRULoad() override;
    bool SaveKIRUSection(uint32_t nTag, QIODevice& file) const override;

    std::vector<Utils::Ref<Measurement>> vMeasurements;
    std::vector<Utils::Ref<CustomPlane>> vCustomPlanes;
    std::vector<Utils::Ref<GuideLine>> vGuideLines;
    std::map<uint32_t, Utils::Ref<Measurement>> mToothMeasurements;
    std::map<uint8_t, Utils::Ref<Notes::RegionNote>> mRegions;
    const std::vector<std::unique_ptr<Analyse>> vAnalyses;
    Symetry symetry;
    MacroProgramSet macros;
    MeasurementState state;
    /// A complete width leads on to the anatomical points, and the next tooth back to its width.
    bool bSequence = false;

private:
    struct RegionStroke;
    static constexpr wchar_t FrontWidthName[] = L"11-41";

    /// Of the list and of the macro programs.
    std::vector<Measurement*> GetFreeMeasurements() const;
    template <typename Item>
    void Append(std::vector<Utils::Ref<Item>>& list, Item* pItem, History::HistorySet& set);
    void Begin(Measurement* pMeasurement, const Math::GeometryObjectPoint& first);
    template <typename Kind, typename IsOpen>
    bool Extend(const Math::GeometryObjectPoint& point, IsOpen isOpen);
    template <typename Kind>
    bool AddOverlap(const Math::GeometryObjectPoint& point, const char* name);

    bool IsMarkingTeeth() const;
    /// As a point of the measurement with this number; nothing on the wrong jaw.
    std::optional<Math::GeometryObjectPoint> AdaptPoint(uint32_t id,
                                                        const Math::GeometryObjectPoint& point) const;
    /// The bracket and the derived measurements follow the width.
    void FollowWidth(uint32_t nTooth, History::HistorySet* pSet);
    void ClearDependents(uint32_t nTooth, History::HistorySet& set);
    void TurnView(uint32_t id, int nViewIndex, History::HistorySet& set);
    void FinishStep(std::unique_ptr<History::HistorySet> pSet);

    std::vector<MarkedTooth> GetMarkedTeeth(bool bUpper) const;
    Math::BoundingBox GetExtentOfJaw(bool bUpper) const;
    const CrownPlaces& GetCrowns(bool bUpper) const;
    bool IsGumLineOnCrown(uint32_t nTooth, float fSize);
    /// Not both ends of a width across the arch are on their teeth.
    bool IsBesideTeeth(const ToothPair& pair, std::span<const MarkedTooth> teeth) const;
    /// Between the ends of its width, with some room to the neighbours.
    bool IsOnTooth(uint32_t nTooth, const Math::GeometryObjectPoint& point) const;

    std::unique_ptr<Geometry::MouseDrag> FindToothDrag(const Geometry::MousePlace& mouse);
    std::unique_ptr<Geometry::MouseDrag> FindEditedPoint(const Geometry::MousePlace& mouse);
    std::unique_ptr<Geometry::MouseDrag> FindRegionDrag(const Geometry::MousePlace& mouse);
    void DrawFreeItems() const;
    void DrawStandardMeasurements() const;
    /// Shows which tooth is asked for, and where it should be.
    void DrawToothNumber(uint32_t nTooth) const;
    void DrawRegions();
    bool LoadKIRURegions(std::span<const char> payload);

    /// What was found for these points, since the chart asks again and again.
    struct GumLineCheck {
        size_t nFaces = 0;
        float fSize = 1;
        std::vector<Math::Point> points;
        bool bOnCrown = false;
    };

    /// Kept while the jaw stays as it is, since each picture asks for it.
    struct FoundCrowns {
        size_t nVertices = 0;
        Math::Matrix world;
        CrownPlaces crowns;
    };

    std::map<uint32_t, GumLineCheck> gumLineChecks_;
    /// Lower, upper.
    mutable std::array<FoundCrowns, 2> foundCrowns_;
    std::shared_ptr<RegionStroke> pRegionStroke_;
    /// Of the last picture, by which notes are hit.
    Notes::RegionNote::Size viewport_;
    /// While an old model file is read: its regions name faces by their places in it.
    std::span<const char> meshSection_;
};

} // namespace Kiru::Measurements
