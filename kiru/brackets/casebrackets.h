#pragma once

#include "kiru/geometry/document/casepart.h"

#include <map>
#include <memory>

namespace Kiru::Brackets
{

class ToothBracket;

/// The brackets of a case model, and with them what is known of each tooth from the points picked on it.
class CaseBrackets : public Geometry::CasePart
{
public:
    using CasePart::CasePart;

    /// Of the tooth with this type code; null when it has none.
    ToothBracket* GetBracket(uint32_t code) const;
    void TransformBracketPoints(const Math::Matrix& m, bool bUpper, bool bLower);

    void Clear() override { mapBrackets.clear(); }
    void CopyFrom(const Geometry::Geometry& source) override;
    void MoveWithJaws(const Math::Matrix& m, bool bUpper, bool bLower) override
    {
        TransformBracketPoints(m, bUpper, bLower);
    }

    /// By tooth index.
    std::map<uint32_t, std::shared_ptr<ToothBracket>> mapBrackets;
};

} // namespace Kiru::Brackets
