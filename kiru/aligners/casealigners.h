#pragma once

#include "kiru/geometry/document/casepart.h"

#include <map>
#include <utility>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Aligners
{

/// The aligner plan of a case model. The stages of a tooth are in its own parameters, the limits and the
/// tables of distances in those of the document: undo copies them with these.
class CaseAligners : public Geometry::CasePart
{
public:
    using CasePart::CasePart;

    /// How far the bracket points of the tooth with this code travel from a to b at most, and the cosine of
    /// the turn of its measuring plane. Without points both stay 0.
    void GetBracketDisplacement(uint32_t code, const Math::Matrix& a, const Math::Matrix& b,
                                float& maxDistance, float& planeCos) const;
    /// The distance and the angle of each stage, from the tooth's matrices.
    void RecalculateStagePositions(Geometry::GeometryObject* pTooth);
    /// Teeth turn about a point in their roots from now on, groups about the middle of their teeth's. Without
    /// a set it is an undo step of its own.
    void SetRotationCentresFromBrackets(bool bOn, History::HistorySet* pSet = nullptr);

    void Clear() override;
    void CopyFrom(const Geometry::Geometry& source) override;
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk) override;
    bool SaveKIRUSection(uint32_t nTag, QIODevice& file) const override;

    /// One for each stage of the jaw; stage 0 is the initial position.
    std::map<uint32_t, std::wstring> mapUpperStageNames;
    std::map<uint32_t, std::wstring> mapLowerStageNames;
    /// Comes from files and goes into them.
    std::vector<std::pair<uint32_t, uint32_t>> vCombinedStages;
    /// The stage tables are out of date. They clear it.
    bool bStagesChanged = false;
};

/// Down to hundredths, but for what lacks less than 0.0005 to the next one.
float RoundStep(float value);
/// In degrees; 0 for what is no cosine.
float GetAngleOfCosine(float cosine);

} // namespace Kiru::Aligners
