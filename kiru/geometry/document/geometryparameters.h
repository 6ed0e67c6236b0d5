#pragma once

#include "kiru/aligners/toothstripping.h"
#include "kiru/geometry/object/geometryobjecttypes.h"
#include "kiru/geometry/scene/planepointset.h"
#include "kiru/math/matrix.h"
#include "kiru/math/points.h"

#include <array>
#include <cstdint>
#include <vector>

namespace Kiru::Geometry
{

/// What a click in a view does.
enum Tool : uint32_t {
    NoTool = 0,
    ViewPointTool = 1,
    OrientationPointsTool = 2,
    FirstCondyleTool = 3,
    SecondCondyleTool = 4,
    SplitObjectTool = 6,
    /// Up to the last one, each places another kind of measurement or reference plane.
    FirstMeasurementTool = 7,
    LastMeasurementTool = 14,
    ToothMeasurementTool = 15,
    SymmetryPointTool = 16,
    OverbiteTool = 17,
    OverjetTool = 18,
    ContourPointTool = 19,
    RegionTool = 21,
    GuideLineTool = 22,
    ToothContourTool = 23,
    MacroPointTool = 24,
    ReferencePointTool = 25,
    ThreePointPlaneTool = 26,
    ObjectPointTool = 30,
    FaceBrushTool = 31,
    FirstPictureTool = 33,
    LastPictureTool = 35,
    JawModelPointTool = 36,
    HolePointTool = 37,
    PlaceTextTool = 38,
    /// Takes every point and does nothing with it.
    IdleTool = 39,
    SelectObjectTool = 40,
};

/// How the lower jaw moves against the upper one.
enum MovementMode : int {
    HingeMovement = 0,
    TurnAboutSecondCondyle = 1,
    TurnAboutFirstCondyle = 2,
    ShiftedMovement = 3,
    RecordedMovement = 4,
};

/// What the item that is dragged with a modifier key says of its way.
enum Readout : uint32_t { NoReadout = 0, MoveReadout = 1, TurnReadout = 2 };

/// The editing state of a case; undo copies it whole.
struct GeometryParameters {
    /// How far the wafer reaches from its plane; the jaws are shown that far.
    float fUpperClipDistance = 4;
    float fLowerClipDistance = 4;
    /// Places the whole case. Loaders give a new object the inverse, so that it stays where its file has it.
    Math::Matrix documentMatrix;

    uint32_t nTool = NoTool;
    /// An outline across a view, in the world, and how far it reaches through the case.
    std::vector<Math::Point> vViewPoints;
    Math::Vector viewDepth;
    std::vector<Math::Point> vWaferPoints;
    PlanePointSet planePoints;
    std::vector<Math::GeometryObjectPoint> vOrientationPoints;
    /// The list of a jaw model that takes its picked points, 0 to 2.
    uint32_t nJawPointList = 0;

    /// The X-rays from the side and from the front: which of the pictures, -1 for none, and where they stand.
    int nXRayPicture = -1;
    Math::Point ptXRay;
    int nFrontXRayPicture = -1;
    Math::Point ptFrontXRay;
    float fFrontXRayAngle = 0;
    /// Which of the case's pictures each of the four placed planes shows; -1 for none.
    std::array<int, 4> nPlanePictures{-1, -1, -1, -1};
    /// Of a new plane from the middle of the case.
    float fPictureDistance = 60;
    /// Of the kinds 1 to 3.
    std::array<bool, 3> bAttachmentKindsShown{true, true, true};

    /// What is selected: an object by its code or a group by its id.
    bool bObjectSelected = true;
    uint32_t nSelectedObject = GeometryObjectTypes::NoObject;
    uint32_t nSelectedGroup = GeometryObjectTypes::NoObject;

    // The articulator.
    Math::Point ptFirstCondyle{45, 25, 36};
    Math::Point ptSecondCondyle{-45, 25, 36};
    Math::Point ptIncisal;
    float fHingeAngle = 0;
    float fAngleAboutSecondCondyle = 0;
    float fAngleAboutFirstCondyle = 0;
    float fTiltOfFirstCondyle = 40;
    float fTiltOfSecondCondyle = 40;
    float fShiftDistance = 0;
    int nMovementMode = TurnAboutSecondCondyle;
    int nMotionFrame = 0;
    int nMotionRecording = 0;

    // The placement of one jaw against the other by picked points.
    bool bPlacement = false;
    Math::Matrix placementMatrix;
    bool bModelPointPlacement = false;
    std::vector<Math::GeometryObjectPoint> vModelPoints;
    std::vector<Math::Point> vTargetPoints;

    // The jaws that a placement on trial moves.
    bool bPositioningUpper = false;
    bool bPositioningLower = false;

    /// No modifier key held; Control and Shift held together.
    bool bPlainManipulator = true;
    bool bAltManipulator = false;
    uint32_t nReadoutMode = NoReadout;

    /// 0 at first, 5 when the teeth are cut out.
    uint32_t nSegmentationStage = 0;
    /// How far the user has come with the contours, and a flag that the study file keeps with it.
    uint32_t nSegmentationMode = 0;
    bool bSegmentationFlag = false;
    uint32_t nCurrentTooth = GeometryObjectTypes::NoTooth;
    uint32_t nContourTooth = GeometryObjectTypes::NoTooth;
    uint32_t nBracketTooth = GeometryObjectTypes::NoTooth;

    /// What one aligner may do to a tooth, in millimetres and degrees, and what may be taken off it.
    float fMaxMovePerStep = 0.25f;
    float fMaxRotationPerStep = 2;
    float fMaxStripping = 0.2f;
    ToothStripping stripping;

    bool bBaseClipping = false;
    /// Hidden objects still draw their faces.
    bool bHiddenObjectsDrawn = false;
    /// The teeth stand where their brackets are on the wire.
    bool bBracketFrame = false;
    bool bBracketEditingFirst = false;
    bool bBracketEditingSecond = false;
    /// The first time that the brackets stand on their wire, their collisions are searched.
    bool bCollisionCheckPending = true;
    bool bAttachmentPlacing = false;
    int nCurrentAttachment = GeometryObjectTypes::NoType;
};

/// The stage selector: how far teeth are shown between their initial and their set-up position, in
/// thousandths, for all and for the selected one.
struct GeometryIdTriple {
    uint32_t nDocumentBlend = 0;
    uint32_t nSelectionBlend = 0;
    uint32_t nThird = 0;
};

} // namespace Kiru::Geometry
