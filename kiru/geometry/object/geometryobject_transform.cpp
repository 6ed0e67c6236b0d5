/*
 * Works out where an object stands in the scene and derives its axes and pivot from that. An
 * attachment follows its parent, other parts may follow the lower jaw, and a tooth with known
 * reference points stands in an aligner stage or on its way from the initial to the planned place.
 * A tooth without them falls back to its plain matrix. Matrices are multiplied from the outermost
 * frame inwards, so the last factor acts on the points first.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/toothpose.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/repair/holeloops.h"

#include <optional>

namespace Kiru::Geometry
{

namespace
{

/// The manipulator's arms, in millimetres.
constexpr float AxisLength = 20;
/// Stands for the blend that is shown.
constexpr uint32_t CurrentBlend = 0xFFFFFFFF;

/// Null unless the axis of the tooth is known, by which it is moved and turned.
const Brackets::ToothBracket* GetAxisPoints(const GeometryObject& tooth)
{
    if (!tooth.owner || tooth.IsAttachment())
        return nullptr;
    const Brackets::ToothBracket* pBracket =
        tooth.owner->GetBrackets().GetBracket(static_cast<uint32_t>(tooth.typeCode));
    return pBracket && pBracket->HasReferencePoints() ? pBracket : nullptr;
}

/// The place of a tooth in the aligner stage that is shown; nothing when none is.
std::optional<Math::Matrix> GetStageMatrix(const GeometryObject& tooth)
{
    // Needs an owner; callers make sure of it by asking GetAxisPoints first, which returns null
    // without one.
    const Geometry& document = *tooth.owner;
    if (!document.bStageMode)
        return {};
    int nStage = document.nCurrentStage;
    // A negative common stage leaves the choice to the stages of the two jaws. With upper 5 and
    // lower -1, an upper tooth takes stage 5 and a lower one goes to its initial place, unless it
    // has a stage -1 stored.
    if (nStage < 0) {
        if (document.nUpperStage < 0 && document.nLowerStage < 0)
            return {};
        nStage = GeometryObjectTypes::IsUpper(tooth.typeCode) ? document.nUpperStage : document.nLowerStage;
    }
    const auto& stages = tooth.parameters.stageMatrices;
    if (const auto found = stages.find(nStage); found != stages.end())
        return found->second;
    // A tooth without this stage stands at its last stored one: with stages 0 to 12, stage 15
    // gives the matrix of 12.
    if (!stages.empty() && nStage != -1)
        return stages.rbegin()->second;
    Math::Matrix initial;
    return tooth.GetToothFrameMatrix(initial, 0, 0);
}

/// How far the tooth is on its way from its initial place to the planned one, in thousandths.
uint32_t GetBlend(const GeometryObject& tooth)
{
    if (tooth.owner->bTeethAsScanned)
        return 0;
    // The selected tooth has a blend of its own and is recognised by its type code; the others
    // share that of the document.
    const GeometryObject* pSelected = tooth.owner->GetSelectedObject();
    const GeometryIdTriple& blends = tooth.owner->idTriple;
    return pSelected && pSelected->typeCode == tooth.typeCode ? blends.nSelectionBlend
                                                              : blends.nDocumentBlend;
}

/// The place of the tooth on this way, on its jaw.
Math::Matrix GetBlendedPlace(const GeometryObject& tooth, const Brackets::ToothBracket& bracket,
                             uint32_t nMoved, uint32_t nTurned)
{
    Math::Matrix place;
    if (GeometryObjectTypes::IsLower(tooth.typeCode))
        tooth.owner->GetLowerJawMatrix(place);
    Math::Matrix initial;
    tooth.GetInitialPositionMatrix(initial);
    // With both at zero the movement is left out and the tooth stands at its initial place on the
    // jaw. Otherwise 250 means a quarter of the way, separately for moving and turning.
    if (nMoved != 0 || nTurned != 0) {
        const Math::Point axis[] = {bracket.GetReferencePoint(0), bracket.GetReferencePoint(1)};
        place.Multiply(GetToothMovement(initial, tooth.parameters.matrix, axis,
                                        static_cast<float>(nMoved) * 0.001f,
                                        static_cast<float>(nTurned) * 0.001f));
    }
    place.Multiply(initial);
    return place;
}

} // namespace

Math::Matrix& GeometryObject::GetTransform(Math::Matrix& out) const
{
    if (IsAttachment()) {
        // A section origin lends only the matrix of its parent; the two matrices multiplied after
        // it are this object's own.
        const GeometryObject& origin = sectionOrigin ? *sectionOrigin : *this;
        origin.GetParentMatrix(out);
        out.Multiply(parameters.secondMatrix);
        out.Multiply(parameters.localMatrix);
        return out;
    }
    if (!IsTooth()) {
        // The result can be ignored, because the matrix is the identity when there is no carrier.
        GetCarrierMatrix(out);
        out.Multiply(parameters.matrix);
        return out;
    }
    const Brackets::ToothBracket* pBracket = GetAxisPoints(*this);
    if (!pBracket)
        return out = parameters.matrix;
    // A stage takes precedence over the blend and is used as it is, without secondMatrix.
    if (const auto stage = GetStageMatrix(*this))
        return out = *stage;
    const uint32_t nBlend = GetBlend(*this);
    out = GetBlendedPlace(*this, *pBracket, nBlend, nBlend);
    out.Multiply(parameters.secondMatrix);
    return out;
}

bool GeometryObject::GetCarrierMatrix(Math::Matrix& out) const
{
    // Set before any test, so callers can multiply by it whatever is returned.
    out = Math::Matrix();
    // The parts of the lower jaw go with its model or gingiva; not so a tooth that nobody knows the axis of,
    // nor one in an aligner stage.
    if (!owner || !IsLower(typeCode) || IsAttachment() || IsLowerJawModel(typeCode) ||
        IsLowerGingiva(typeCode) || (IsTooth() && (!GetAxisPoints(*this) || GetStageMatrix(*this))))
        return false;
    owner->GetLowerJawMatrix(out);
    return true;
}

Math::Matrix& GeometryObject::GetToothFrameMatrix(Math::Matrix& out, uint32_t translationBlend,
                                                  uint32_t rotationBlend) const
{
    if (!owner || (!IsTooth() && typeCode >= 0))
        return out = parameters.matrix;
    if (IsAttachment()) {
        Math::Matrix tooth;
        GetParentMatrix(tooth);
        // Stays without effect when there is no tooth or its mesh lacks the anchor vertex.
        Math::Vector offset;
        if (GeometryObject* pTooth = parameters.attachmentOwner) {
            pTooth->BuildMesh();
            const int nVertex = static_cast<int>(anchorVertex);
            // Subtracting the transformed origin removes the shift of the tooth and keeps its
            // turn. If the tooth only shifts by (5, 0, 0), a vertex at (1, 2, 3) gives (6, 2, 3) -
            // (5, 0, 0) = (1, 2, 3).
            if (pTooth->GetMesh() && pTooth->GetMesh()->IsVertexValid(nVertex))
                offset = pTooth->GetMesh()->GetVertexPosition(nVertex) * tooth - Math::Point() * tooth;
        }
        out = Math::Matrix();
        out.Translate(offset.x, offset.y, offset.z);
        out.Multiply(tooth);
        out.Translate(anchorPoint.x, anchorPoint.y, anchorPoint.z);
        out.Multiply(parameters.localMatrix);
        out.Multiply(parameters.secondMatrix);
        return out;
    }
    const Brackets::ToothBracket* pBracket = GetAxisPoints(*this);
    if (!pBracket)
        return out;
    const auto resolve = [this](uint32_t nBlend) {
        return nBlend == CurrentBlend ? GetBlend(*this) : nBlend;
    };
    // The test below looks at the values as passed, so CurrentBlend gets secondMatrix even when it
    // resolves to zero, just as in GetTransform.
    out = GetBlendedPlace(*this, *pBracket, resolve(translationBlend), resolve(rotationBlend));
    // The initial place is meant without it.
    if (translationBlend != 0 || rotationBlend != 0)
        out.Multiply(parameters.secondMatrix);
    return out;
}

void GeometryObject::CalculateAxes()
{
    if (vecVertices.empty())
        return;
    Math::Matrix transform;
    Math::Point& pivot = parameters.pivotPoints[parameters.pivotIndex];
    if (IsAttachment()) {
        pivot = boundBox.GetCenter() * GetTransform(transform);
        if (const GeometryObject* pTooth = parameters.attachmentOwner) {
            axisA = pTooth->axisA;
            axisB = pTooth->axisB;
            axisC = pTooth->axisC;
        }
    } else {
        axisA = {0, 0, -1};
        axisB = {-1, 0, 0};
        axisC = {0, -1, 0};
    }
    if (const Brackets::ToothBracket* pBracket = GetAxisPoints(*this)) {
        GetTransform(transform);
        const Math::Point top = pBracket->GetReferencePoint(0) * transform;
        axisA = top - pBracket->GetReferencePoint(1) * transform;
        axisB = pBracket->GetToothMeasurementPoint(0) * transform -
                pBracket->GetToothMeasurementPoint(1) * transform;
        // The measured width need not be at right angles to the axis, so axisB is rebuilt from the
        // cross products. From A = (0, 0, 2) and B = (1, 0, 1) come C = (0, 2, 0) and B = (4, 0,
        // 0), without the slant.
        axisC = axisA.Cross(axisB);
        axisB = axisC.Cross(axisA);
        // About the middle of the root.
        Math::Matrix toCarrier;
        GetCarrierMatrix(toCarrier);
        toCarrier.Invert();
        // Here axisA still has the full distance between the reference points, so this must
        // precede the loop below: 20 apart puts the pivot 7 from the top. It is stored without the
        // carrier's movement.
        parameters.pivotPoints[0] = (top - axisA * 0.35f) * toCarrier;
    } else if (pivot == Math::Point()) {
        // A scan can lie anywhere, and its handles belong to it.
        pivot = boundBox.GetCenter() * parameters.matrix;
    }
    // The cross products leave lengths that depend on the tooth; all three are brought to the same
    // one.
    for (Math::Vector* pAxis : {&axisA, &axisB, &axisC}) {
        pAxis->Normalize();
        *pAxis *= AxisLength;
    }
}

Math::Point& GeometryObject::GetReferencePoint(Math::Point& out) const
{
    const Brackets::ToothBracket* pBracket =
        owner ? owner->GetBrackets().GetBracket(static_cast<uint32_t>(typeCode)) : nullptr;
    if (!pBracket)
        return GetCenter(out);
    const Math::Point first = pBracket->GetBracketPoint(0);
    const Math::Point second = pBracket->GetBracketPoint(1);
    const Math::Point p = IsFrontTooth(typeCode) ? second : (second + pBracket->GetBracketPoint(2)) / 2;
    Math::Vector outwards = p - pBracket->GetReferencePoint(1);
    outwards.Normalize();
    // Goes on from the bracket, away from the second reference point, by twice the distance
    // between the first two bracket points: 3 apart gives 6.
    return out = p + outwards * (2 * second.Distance(first));
}

bool GeometryObject::FindHoles(std::list<std::list<uint32_t>>& loops) const
{
    return FindHoleLoops(vecFaces, GetVertexCount(), loops);
}

} // namespace Kiru::Geometry
