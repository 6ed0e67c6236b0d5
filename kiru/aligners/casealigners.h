#pragma once

#include "kiru/aligners/models/stagemodels.h"
#include "kiru/aligners/stageplan.h"
#include "kiru/aligners/toothstripping.h"
#include "kiru/geometry/document/casepart.h"

#include <QString>

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <span>
#include <utility>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Aligners
{

/// The most stages that a jaw may have, the initial position among them.
inline constexpr int MostStages = 256;

enum JawChoice : uint32_t { BothJaws = 0, UpperJawOnly = 1, LowerJawOnly = 2 };

/// The least and the most that the bracket points of some teeth travel, and the cosine of their largest turn.
struct MovementRange {
    float fLeast = 0;
    float fMost = 0;
    float fCosine = 1;
};

struct MovementStatistics {
    MovementRange selected;
    MovementRange upper;
    MovementRange lower;
    MovementRange all;
};

/// Of the letters that are cut into the stage models.
struct LabelSize {
    double fSize = 0.5;
    /// In millimetres.
    double fDepth = 1.5;
};

/// The aligner plan of a case model. The stages of a tooth are in its own parameters, the limits and the
/// tables of distances in those of the document: undo copies them with these. A stage's matrix is the
/// tooth's whole place in the document: the matrix of the lower jaw is in it, that of the document is not.
class CaseAligners : public Geometry::CasePart
{
public:
    using CasePart::CasePart;

    // casealigners.cpp: questions
    /// In the order of the document, without attachments.
    std::vector<Geometry::GeometryObject*> GetTeeth(JawChoice jaw = BothJaws) const;
    /// The most matrices that a tooth of the jaw has; stage 0 counts.
    int CountStages(bool bUpper) const;
    /// After its last stage a tooth stays where it is; without stages it is in its initial place.
    Math::Matrix GetStageMatrix(const Geometry::GeometryObject& tooth, int nStage) const;
    /// How far the tooth moves and turns in this stage; nothing after its last.
    static StepSize GetStep(const Geometry::GeometryObject& tooth, int nStage);
    /// The same where it is enough for a cell of the stage table, else nothing.
    std::optional<StepSize> GetShownStep(const Geometry::GeometryObject& tooth, int nStage) const;
    /// By FDI number, the stages in whose models one side of a tooth lies in what nobody has cut out. Nothing
    /// while there are no models of the plan as it is.
    std::map<int, std::vector<int>> GetCoveredTeeth() const;
    /// In which no tooth of the jaw moves, so that its aligner would be the one of the stage before.
    std::vector<int> GetIdleStages(bool bUpper) const;
    /// By FDI number, the stages in which a tooth goes so far beyond the limits as no step that is made for
    /// it by them.
    std::map<int, std::vector<int>> GetTooLargeSteps() const;
    /// Of one step.
    StepSize GetLimits(double share = 1) const;
    /// Some tooth has stages, and their distances have been measured.
    bool HasPlan() const;
    /// It belongs to the limits that are shown. To undo its making leaves none.
    bool IsPlanned() const { return bStagesCalculated && HasPlan(); }
    /// It isn't the one that its own limits give.
    bool IsPlanEdited() const;
    /// The stage that the views show of this jaw.
    int GetShownStage(bool bUpper) const;
    /// FDI numbers of the teeth that have a set-up but no axis by which their way could be divided.
    std::vector<int> GetUnmeasurableTeeth() const;
    /// How far the bracket points of the tooth with this code travel from a to b at most, and the cosine of
    /// its turn. Without points it neither moves nor turns.
    void GetBracketDisplacement(uint32_t code, const Math::Matrix& a, const Math::Matrix& b,
                                float& maxDistance, float& planeCos) const;
    /// The same from the initial place to so many thousandths of the way.
    void GetBracketStageDisplacement(uint32_t code, uint32_t nPosition, float& maxDistance,
                                     float& planeCos) const;
    /// From the initial position to the set-up. Fills mapToothMovements.
    MovementStatistics GetBracketMovementStatistics();
    /// From the initial position to where the stage selector stands.
    MovementStatistics GetBracketStageStatistics(JawChoice jaw) const;
    /// Teeth turn about a point in their roots from now on, groups about the middle of their teeth's. Without
    /// a set it is an undo step of its own.
    void SetRotationCentresFromBrackets(bool bOn, History::HistorySet* pSet = nullptr);

    // casealigners_stages.cpp: making and editing the plan. After each, stage 0 of a tooth is its initial
    // place and the last stage its set-up. One that would need more than MostStages changes nothing.
    /// Stores the limits and divides the way of each tooth, as an undo step. Returns the reason, in the
    /// user's words, when it refuses; else an empty text.
    QString CreateAlignerStages(JawChoice jaw, float fMaxMove, float fMaxRotation);
    /// The stages of both jaws, the three limits and all distances as one undo step; the selector goes to the
    /// set-up. Sets bStagesCalculated, or returns the reason why not.
    QString CreateSteps(float fMaxMove, float fMaxRotation, float fMaxStripping,
                        Utils::Progress* pHost = nullptr);
    /// The steps of a jaw under these limits: those of its plan while that belongs to them, else as many as
    /// CreateSteps would make.
    int CountSteps(bool bUpper, float fMaxMove, float fMaxRotation) const;
    /// Brings the names in line with the teeth, and tells the current tab.
    void RecalculateStageNames();
    /// The distance and the angle of each stage, from the tooth's matrices.
    void RecalculateStagePositions(Geometry::GeometryObject* pTooth);
    // These three record nothing and leave the distances alone.
    bool RecalculateSingleToothStages(Geometry::GeometryObject* pTooth);
    /// Goes on to the set-up from where the tooth now stands in this stage.
    bool RecalculateStageAfterDrag(Geometry::GeometryObject* pTooth, int nStage);
    /// From this stage on, each takes its factor of the limits; 0 is a pause.
    bool RecalculateStageFromFactors(Geometry::GeometryObject* pTooth, int nStage,
                                     std::span<const float> factors);
    // Each of these is one undo step with the distances, or returns false and has changed nothing.
    /// Plans the tooth anew with the limits of the case. Only on the planning tab.
    bool RepositionTooth(Geometry::GeometryObject* pTooth);
    /// Spreads the way of the tooth over as many stages as the others of its jaw have.
    bool StoreToothStagePosition(Geometry::GeometryObject* pTooth);
    /// After cells were moved: loads by stage, 0 first. The tooth makes its next step in each with a load.
    bool MoveToothSteps(Geometry::GeometryObject* pTooth, std::span<const float> loads);
    /// After cells were stretched, of which none above the first row was touched.
    bool StretchToothSteps(Geometry::GeometryObject* pTooth, int nFirstRow, std::span<const float> loads);
    /// One more stage, in which nothing moves, for each jaw that has stages.
    bool AddStageRow();
    /// The stages at the end of a tooth's plan in which it doesn't move.
    bool RemoveEmptyStages();
    /// The end of a drag, whose undo step has the tooth and the document's parameters. False when no plan
    /// leads on from there: the caller takes the drag back.
    bool FinishToothDrag(Geometry::GeometryObject* pTooth);

    // casealigners_distances.cpp
    /// The tooth against its neighbours, in all stages.
    void RecalculateToothDistances(Geometry::GeometryObject* pTooth);
    /// All pairs in all stages, of both jaws when both have stages; no undo step. Returns the reason of a
    /// failure, else an empty text.
    QString CalculateToothDistances(Utils::Progress* pHost = nullptr);
    /// What is to be taken off between the two teeth in a stage, and the most in any stage.
    double GetStageReduction(int nStage, uint32_t code, uint32_t otherCode) const;
    double GetLargestReduction(uint32_t code, uint32_t otherCode) const;
    /// The tooth against its neighbours in the current named position.
    void CalculatePenetrationDepths(Geometry::GeometryObject* pTooth);

    // casealigners_tissue.cpp
    /// Bends the gum of these jaws so that it follows the teeth as they are shown.
    void CalculateTeethPlacement(bool bUpper, bool bLower, History::HistorySet* pSet, bool bRecord);
    /// Shows the teeth so many thousandths on their way to the set-up.
    void SetStage(uint32_t nPosition, bool bRecord);

    // casealigners_stripping.cpp: each change is one undo step
    enum InterproximalKind : int { MinimumDistance = 1, SideStripping = 2 };
    float GetInterproximalValue(uint32_t toothCode, int nKind, int nSide) const;
    void ChangeInterproximalValue(uint32_t toothCode, int nKind, int nSide, float fValue);
    /// Makes room on the arch until more than the gap lies between the teeth with these indices.
    void SetStrippingOnArch(uint32_t nFirst, uint32_t nSecond, float fGap);
    void SetStrippingOnFiorelliArch(uint32_t nFirst, uint32_t nSecond, float fGap);
    // Of the contact between this tooth and the next one along the arch, while the contacts are calculated.
    void ChangeStripping(uint32_t toothCode, float fGap);
    float GetStrippingValue(uint32_t toothCode) const;
    /// The tooth whose contact is at (x, y) of a view; -1 for none.
    int PickContact(float x, float y, const Math::Matrix& view) const;
    struct ArchHit {
        uint32_t toothCode;
        InterproximalKind nKind;
    };
    /// While the arch design is active: the marker at (x, y) of a view, of a contact or else of a tooth.
    std::optional<ArchHit> ArchHoverTest(float x, float y, const Math::Matrix& view) const;
    /// The gaps at the contacts.
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;

    void Clear() override;
    void CopyFrom(const Geometry::Geometry& source) override;
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk) override;
    void FinishKIRULoad() override { CalculateTeethPlacement(true, true, nullptr, false); }
    bool SaveKIRUSection(uint32_t nTag, QIODevice& file) const override;

    /// One for each stage of the jaw; stage 0 is the initial position.
    std::map<uint32_t, std::wstring> mapUpperStageNames;
    std::map<uint32_t, std::wstring> mapLowerStageNames;
    /// Comes from files and goes into them.
    std::vector<std::pair<uint32_t, uint32_t>> vCombinedStages;
    /// By type code: the whole way of a tooth in millimetres and degrees.
    std::map<uint32_t, std::pair<float, float>> mapToothMovements;
    /// The stage tables are out of date. They clear it.
    bool bStagesChanged = false;
    /// Stages and distances belong to the limits that the user sees.
    bool bStagesCalculated = false;
    /// They did until others were typed, and do again when these are typed back.
    bool bOtherLimitsTyped = false;
    /// The stage models in the case belong to the plan, the cut and the labels as they are.
    bool bModelsBuilt = false;
    /// They do after this edit; nothing where they don't any more, whatever is undone.
    std::optional<uint64_t> builtAfterEdit;
    /// After a change that isn't undone with the others.
    void OutdateModels()
    {
        bModelsBuilt = false;
        builtAfterEdit.reset();
    }
    bool bSoftTissueFollows = true;
    bool bLabelPlacementPending = true;
    QString sPatientNumber;
    /// Nobody has typed it, and no file keeps it: it is made anew from what the case knows.
    bool bNumberProposed = false;
    /// The proposed one that the user has found right.
    std::optional<QString> agreedNumber;
    LabelSize labelSize;
    /// By type code.
    std::map<uint32_t, StageMesh> mapStageMeshes;
    /// Type codes of stage models. While there are any, nothing else is drawn.
    std::vector<uint32_t> vPreviewCodes;

private:
    /// One undo step of an edit that says whether it has changed the tooth's stages.
    bool EditTooth(Geometry::GeometryObject* pTooth, const std::function<bool()>& edit);
    QString PlanAllTeeth(JawChoice jaw, float fMaxMove, float fMaxRotation, History::HistorySet& set);
    /// Null when no tooth has other poses than before, but the jaws have more or fewer stages.
    void UpdateToothDistances(const Geometry::GeometryObject* pTooth);
    void UpdateStageNames();
    bool FinishRowEdit(std::unique_ptr<History::HistorySet> pSet);
    /// Only now are the tabs and views told.
    void FinishEdit(std::unique_ptr<History::HistorySet> pSet);
};

/// The interproximal reduction (IPR) that a depth between two teeth asks for, in tenths of a millimetre: 0
/// for a gap and for an overlap of less than 0.05.
double GetReduction(float fDepth);

} // namespace Kiru::Aligners
