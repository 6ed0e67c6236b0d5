#pragma once

#include "tests/support/fixtures/surfaces.h"

#include <QStringList>

namespace Kiru::Geometry
{
class Geometry;
class GeometryObject;
} // namespace Kiru::Geometry

namespace Kiru::Fixtures
{

/// Where it is seen while the case shows this stage; a half of a cut counts as the whole.
Surface GetSurfaceAtStage(const Geometry::GeometryObject& object, int nStage);
/// Of a generated case. The model, in the world, is a solid that ends flat at the jaw's merge plane, with
/// each tooth and attachment where the stage has it, and this label.
void ExpectStageModel(const Surface& model, Geometry::Geometry& document, bool bUpper, int nStage,
                      const QString& label);
/// What a program has written to its output; a failure of the test when it doesn't end well.
QString RunProgram(const QString& program, const QStringList& arguments);

} // namespace Kiru::Fixtures
