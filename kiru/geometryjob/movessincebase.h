#pragma once

#include <QStringList>

#include <span>

namespace Kiru::Geometry
{

class GeometryObject;

/// In degrees, how far a model was turned since it got its base, which doesn't fit it any more. 0 where that
/// does no harm.
float GetTurnSinceBase(const GeometryObject& model);

/// That models were turned since they got their bases, and what to do about it.
QStringList DescribeTurnsSinceBase(std::span<const GeometryObject* const> models);

/// The same and, where none was turned, that two jaws were moved against each other since.
QStringList DescribeMovesSinceBase(std::span<const GeometryObject* const> models);

/// One back plane has cut both models, and one of them reaches far behind its scan, since the jaws aren't in
/// their bite.
QStringList DescribeEmptyPlate(std::span<const GeometryObject* const> models);

} // namespace Kiru::Geometry
