#pragma once

#include <array>
#include <cstdint>
#include <optional>

namespace Kiru::Geometry
{

/// Whose teeth the Tab key goes through, and whose the arrow keys are.
enum DisplayMode : uint32_t {
    NoDisplayMode = 0,
    BracketDisplayMode = 1,
    MeasurementDisplayMode = 2,
    ContourDisplayMode = 3,
};

/// What a step of the workflow shows, picks and allows. It lives as long as the step: the step's tab says
/// what it wants, and the next step begins with the defaults. What undo has to bring back stands in the
/// parameters.
struct StepLook {
    /// What a click in a view does from the beginning. Without one, undo brings the tool back.
    std::optional<uint32_t> nStepTool;
    uint32_t nDisplayMode = NoDisplayMode;

    // Families of the case that are drawn and can be picked.
    bool bMeasurementsShown = false;
    bool bToothMeasurementsShown = false;
    bool bBracketsShown = false;
    /// Teeth are marked, not their brackets set.
    bool bBracketEditing = false;
    bool bContoursShown = false;
    bool bImplantsShown = true;
    bool bGridShown = false;
    // No step of today's workflows shows these; studies bring some of them along.
    bool bReferencesShown = false;
    bool bCondylePointsShown = false;
    bool bPlanePointsShown = false;
    bool bMotionsShown = false;
    bool bRegionsShown = false;
    bool bArchFormsShown = false;

    /// By which every model's own opacity is multiplied.
    float fModelAlpha = 1;
    /// Without the brush too.
    bool bMarkedFacesShown = false;
    /// The planes that a model is cut by; the lines in which three planes cut the objects.
    bool bCutPlanesShown = false;
    bool bPlaneSectionsShown = false;
    /// The planes of the bases, and those at which the models of aligner stages are cut.
    bool bContourEditing = false;
    bool bMergeCutMode = false;

    bool bManipulatorsEnabled = true;
    /// The teeth stand where their stage has them, and only a tooth in the middle of its plan can be moved.
    bool bStageMode = false;
    /// They stand where they were scanned, however far the user has moved them along their plan to look at
    /// it.
    bool bTeethAsScanned = false;
    /// Nothing can be moved.
    bool bStageLock = false;
    /// Kinds of movement that are allowed to teeth. Without any, teeth have no manipulator.
    std::array<bool, 3> bTeethMoveable{};

    // Kept for views that are to come: their functions tell the observers, but nothing draws them yet.
    bool bBoneThicknessShown = false;
    bool bSectionShown = false;
    bool bSectionFlag = false;
    bool bAttachmentDragged = false;
    uint32_t nStepInteractionValue = 0;
    bool m_bTabDrawing = false;
};

} // namespace Kiru::Geometry
