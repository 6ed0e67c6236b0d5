#pragma once

#include "kiru/brackets/bracketdata.h"
#include "kiru/math/matrix.h"

#include <memory>

namespace Kiru::Geometry
{
class Geometry;
class GeometryObject;
} // namespace Kiru::Geometry

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Brackets
{

/// What a bracket from the catalogue and an articulated one have in common.
class Bracket
{
public:
    /// From the bracket's own frame to the tooth's: X into the tooth, Y along the slot, Z to the gum.
    Math::Matrix GetCatalogPointFrame() const;

    bool IsLowerJaw() const { return data.toothIndex >= 16; }
    bool IsBracketSet() const { return data.bracketSet; }
    bool IsBracketPlaced() const { return data.bracketSet && data.placed; }
    bool IsAccepted() const { return data.accepted; }
    bool IsAfterMode() const { return data.afterMode; }
    bool IsSelected() const { return data.selected; }
    bool HasToothMeasurementPoints() const { return data.HasToothMeasurementPoints(); }
    bool HasReferencePoints() const { return data.HasReferencePoints(); }

    BracketData data;
    /// Null for a record outside a case.
    Geometry::Geometry* pOwner;

protected:
    Bracket(Geometry::Geometry* pDocument, uint32_t nToothIndex, uint32_t nTork);
};

} // namespace Kiru::Brackets
