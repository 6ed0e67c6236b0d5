#pragma once

#include "kiru/surface/opposingjaw.h"

#include <optional>

namespace Kiru::Geometry
{

class GeometryObject;

/// The scan of the other jaw of its document, where it stands now; nothing unless this one may bite on it.
std::optional<OpposingJaw> FindOpposingJaw(const GeometryObject& scan);

} // namespace Kiru::Geometry
