#include "kiru/aligners/casealigners.h"

#include "kiru/aligners/alignerchunks.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;

namespace
{

/// Which of an item's pivots is which.
enum PivotIndex : uint32_t { DefaultPivot = 0, RootPivot = 1, CopiedPivot = 2 };

const Brackets::ToothBracket* GetBracketOf(const Geometry::Geometry& document, const GeometryObject* pObject)
{
    if (!pObject || !pObject->IsTooth() || pObject->typeCode < 0)
        return nullptr;
    return document.GetBrackets().GetBracket(static_cast<uint32_t>(pObject->typeCode));
}

Math::VectorD GetMeasuringNormal(const Brackets::ToothBracket& bracket, const Math::Matrix& place)
{
    const Math::PointD origin = Math::PointD(bracket.GetReferencePoint(0)) * place;
    return GetUnit((Math::PointD(bracket.GetBracketPoint(0)) * place - origin)
                       .Cross(Math::PointD(bracket.GetReferencePoint(1)) * place - origin));
}

} // namespace

float RoundStep(float value)
{
    const double whole = std::floor(value);
    return static_cast<float>(whole + std::floor((value - whole) * 100 + 0.05) / 100);
}

float GetAngleOfCosine(float cosine)
{
    return std::abs(cosine) <= 1 ? static_cast<float>(std::acos(cosine) * 180.0 / 3.1415) : 0.0f;
}

void CaseAligners::GetBracketDisplacement(uint32_t code, const Math::Matrix& a, const Math::Matrix& b,
                                          float& maxDistance, float& planeCos) const
{
    maxDistance = planeCos = 0;
    const Brackets::ToothBracket* pBracket = GetBracketOf(document_, document_.GetGeometryObjectOfType(code));
    if (!pBracket)
        return;
    const uint32_t nPoints = GeometryObject::IsFrontTooth(static_cast<int>(code)) ? 3 : 4;
    for (uint32_t i = 0; i < nPoints; ++i) {
        const Math::Point point = pBracket->GetBracketPoint(i);
        maxDistance = std::max(maxDistance, Distance(point * a, point * b));
    }
    if (pBracket->HasReferencePoints())
        planeCos = static_cast<float>(GetMeasuringNormal(*pBracket, a).Dot(GetMeasuringNormal(*pBracket, b)));
}

void CaseAligners::RecalculateStagePositions(GeometryObject* pTooth)
{
    if (!pTooth)
        return;
    Geometry::MoveableParameters& tooth = pTooth->parameters;
    tooth.stageTranslations.clear();
    tooth.stageRotations.clear();
    const auto nStages = static_cast<int>(tooth.stageMatrices.size());
    if (nStages > 1) {
        const Brackets::ToothBracket* pBracket = GetBracketOf(document_, pTooth);
        const bool bMeasurable = pBracket && pBracket->HasReferencePoints();
        tooth.stageTranslations[0] = tooth.stageRotations[0] = 0;
        for (int nStage = 1; nStage < nStages; ++nStage) {
            float distance, cosine;
            GetBracketDisplacement(static_cast<uint32_t>(pTooth->typeCode), tooth.stageMatrices[nStage - 1],
                                   tooth.stageMatrices[nStage], distance, cosine);
            tooth.stageTranslations[nStage] = RoundStep(distance);
            tooth.stageRotations[nStage] = bMeasurable ? RoundStep(GetAngleOfCosine(cosine)) : 0;
        }
    }
    bStagesChanged = true;
    ApplicationHooks::Get()->UpdateViews();
}

void CaseAligners::SetRotationCentresFromBrackets(bool bOn, History::HistorySet* pSet)
{
    auto pOwnSet = std::make_unique<History::HistorySet>();
    struct Sum {
        Math::Point centres;
        float fCount = 0;
    };
    std::map<const Geometry::Item3D*, Sum> sums;
    for (const Geometry::GeometryObjectRef& pObject : document_.vObjects) {
        pObject->RecordState(pSet ? pSet : pOwnSet.get());
        Geometry::GeometryObjectParameters& object = pObject->parameters;
        object.pivotIndex = bOn ? RootPivot : DefaultPivot;
        if (!bOn)
            continue;
        Math::Point& centre = object.pivotPoints[RootPivot];
        const Brackets::ToothBracket* pBracket = GetBracketOf(document_, pObject);
        if (pBracket && pBracket->HasReferencePoints()) {
            ApplicationSettings::GetInstance()->SetToothValue(
                pObject->typeCode >> 8 & 0xFF,
                2 * Distance(pBracket->GetBracketPoint(0), pBracket->GetBracketPoint(1)));
            Math::Matrix transform, carrier;
            pObject->GetCarrierMatrix(carrier);
            const Math::Point placed = pObject->GetReferencePoint(centre) * pObject->GetTransform(transform);
            centre = placed * Inverse(carrier);
            object.thirdStudyFlag = true;
            Sum& sum = sums[document_.GetRootGroup(pObject)];
            sum.centres += placed;
            ++sum.fCount;
        } else if (centre == Math::Point()) {
            // Nobody knows its root: the handles stay where they are.
            centre = object.pivotPoints[DefaultPivot];
        }
        object.pivotPoints[CopiedPivot] = centre;
    }
    for (const auto& pGroup : document_.vGroups) {
        Geometry::GeometryGroupParameters& group = pGroup->parameters;
        group.pivotIndex = bOn ? RootPivot : DefaultPivot;
        if (const auto found = sums.find(pGroup.get()); found != sums.end())
            group.pivotPoints[RootPivot] = found->second.centres / found->second.fCount;
        else if (bOn && group.pivotPoints[RootPivot] == Math::Point())
            group.pivotPoints[RootPivot] = group.pivotPoints[DefaultPivot];
    }
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
}

void CaseAligners::Clear()
{
    mapUpperStageNames.clear();
    mapLowerStageNames.clear();
    vCombinedStages.clear();
}

void CaseAligners::CopyFrom(const Geometry::Geometry& source)
{
    const CaseAligners& other = source.GetAligners();
    mapUpperStageNames = other.mapUpperStageNames;
    mapLowerStageNames = other.mapLowerStageNames;
    vCombinedStages = other.vCombinedStages;
    Geometry::GeometryParameters& parameters = document_.parameters;
    parameters.fMaxMovePerStep = source.parameters.fMaxMovePerStep;
    parameters.fMaxRotationPerStep = source.parameters.fMaxRotationPerStep;
    parameters.fMaxStripping = source.parameters.fMaxStripping;
    parameters.stripping = source.parameters.stripping;
    bStagesChanged = true;
}

bool CaseAligners::LoadKIRUSection(uint8_t, const Utils::Chunk& chunk)
{
    switch (chunk.nTag) {
    case StageMatricesId:
        return LoadSharedChunk(document_, chunk, "GEOMETRYOBJECT_ALIGNERSMATRICES",
                               LoadChunkGEOMETRYOBJECT_ALIGNERSMATRICES);
    case StageDistancesId:
        return LoadSharedChunk(document_, chunk, "GEOMETRYOBJECT_ALIGNERS_DISTANCES",
                               LoadChunkGEOMETRYOBJECT_ALIGNERS_DISTANCES);
    case SetupDistancesId:
        return LoadSharedChunk(document_, chunk, "GEOMETRYOBJECT_SETUP_DISTANCES",
                               LoadChunkGEOMETRYOBJECT_SETUP_DISTANCES);
    case LimitsId:
        return LoadSharedChunk(document_, chunk, "AlignersParameters", LoadKIRUAlignersParameters);
    default:
        return true;
    }
}

bool CaseAligners::SaveKIRUSection(uint32_t nTag, QIODevice& file) const
{
    switch (nTag) {
    case StageMatricesId:
        return SaveStageMatrices(file, document_, GetModelFileObjects(document_));
    case StageDistancesId:
        return SaveStageDistances(file, document_);
    case SetupDistancesId:
        return SaveSetupDistances(file, document_);
    case LimitsId:
        return SaveAlignersParameters(file, document_);
    default:
        return true;
    }
}

} // namespace Kiru::Aligners
