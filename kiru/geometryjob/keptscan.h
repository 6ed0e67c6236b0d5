#pragma once

#include "kiru/geometry/object/modelorigin.h"

/// Whether a model is a scan still, and which scan it was made of.
namespace Kiru::Geometry
{

/// A form closes the scan, and nothing was done to this one since.
bool HasNewForm(const GeometryObject& object);
/// It still waits for its form. Small holes don't count.
bool IsOpenScan(const GeometryObject& object);
/// That of FindScan. A study file says nothing of what was done to its models, but keeps the jaws as they
/// were before their bases; null where they were moved since.
ModelScan FindKeptScan(const GeometryObject& jaw);

} // namespace Kiru::Geometry
