#pragma once

#include <QStringList>

#include <optional>
#include <span>

namespace Kiru::Geometry
{

class GeometryObject;

/// How much the shape of a jaw speaks for what it was loaded as; nothing where it doesn't tell.
std::optional<float> FindRightSigns(const GeometryObject& jaw);
/// Those of one patient are compared with each other.
bool AreExchanged(std::span<const GeometryObject* const> jaws);
/// By their shapes, the scans of two jaws were loaded as each other, or one as the other jaw. It doesn't
/// matter how they stand.
QStringList DescribeExchange(std::span<const GeometryObject* const> scans);

} // namespace Kiru::Geometry
