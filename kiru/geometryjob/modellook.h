#pragma once

#include "kiru/surface/lastlook.h"

#include <QStringList>

#include <cfloat>

namespace Kiru::Geometry
{

class GeometryObject;
struct ModelScan;

/// The base of a diagnostic model is as large as its planes and the other jaw ask for, whatever its own scan
/// holds. Without a palate, the gum there ends at the plane as it does outside.
inline constexpr ModelLimits LimitsOfDiagnostics{{FLT_MAX, FLT_MAX, FLT_MAX}, 0.35f};

/// That nothing can flow out of.
bool HasClosedCavity(const GeometryObject& model);

/// That the models of two jaws can't close, since something else meets before their teeth do, in the user's
/// words. Empty where they can, for jaws that aren't in their bite, and where the faults of one model say
/// what stands out.
QStringList DescribeObstacle(std::span<const GeometryObject* const> models, std::span<const ModelScan> scans);
/// What is wrong with a model that was made of the scan, in the user's words and a line for each; empty for a
/// good one. Both stand at the same place.
QStringList DescribeFaults(const GeometryObject& scan, const GeometryObject& model,
                           const ModelLimits& limits = {});
/// The same for a model that is to be printed and knows what it was made of. It may be a form that planes
/// have yet to cut.
QStringList DescribePrintFaults(const GeometryObject& model, bool bToBeCut = false);

} // namespace Kiru::Geometry
