#pragma once

#include <QStringList>

namespace Kiru::Geometry
{

class Geometry;
class GeometryObject;
struct HolesInTeeth;

/// Where the scanner saw nothing, or a hand has cut teeth.
HolesInTeeth FindHolesInTeeth(const GeometryObject& scan);
/// As the relief keeps them: their rims may be numbered as in the scan before.
const HolesInTeeth& GetHolesInTeeth(const GeometryObject& scan);
/// In the user's words, a line for each side of the scan that has one.
QStringList DescribeHolesInTeeth(const GeometryObject& scan);
/// Those of the lines that tell of half a last tooth, also when the user has said to go on without the rest.
QStringList DescribeNeededHalfTeeth(const GeometryObject& scan);
/// The last teeth of a model that its scan shows only in part, where hardly anybody needs the rest. In the
/// user's words, empty for none. Where teeth were cut out, their crowns tell which of them are whole.
QStringList DescribeHalfTeeth(const GeometryObject& model, const Geometry* pCutOut = nullptr);
/// All that the scan of a jaw lacks of its teeth, in the user's words: where they were cut out of it, they
/// are closed there, whether the jaw had a base or not. Their crowns tell which of them are whole.
QStringList DescribeGapsOfCutOutTeeth(const GeometryObject& jaw, const Geometry& cutOut);

} // namespace Kiru::Geometry
