#pragma once

#include <QStringList>

#include <span>

namespace Kiru::Geometry
{

class GeometryObject;

/// Teeth and gum that were cut out of one aren't.
bool IsJawModel(const GeometryObject& object);
/// Whether one is there only as its teeth and gum.
bool IsJawCutOut(std::span<const GeometryObject* const> objects, bool bUpper);
QString SayThatTeethAreCutOut();
/// That a jaw is, in the user's words. Empty where none is.
QString DescribeCutOutTeeth(std::span<const GeometryObject* const> objects);
/// Why no model can be made of these scans, however good their border is, in the user's words. Empty for good
/// ones.
QString DescribeWrongScans(std::span<const GeometryObject* const> scans);
/// Which of them have teeth in several pieces, in the user's words. Empty where none has, and for closed
/// models.
QString DescribeLooseTeeth(std::span<const GeometryObject* const> scans);

} // namespace Kiru::Geometry
