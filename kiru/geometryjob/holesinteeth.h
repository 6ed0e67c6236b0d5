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
/// Those of the lines that tell what a scan lacks without having a hole there: half of a last tooth, or the
/// sides of all. The program can close that, so the user may go on without it. Also when he has said so.
QStringList DescribeRestOfTeeth(const GeometryObject& scan);
/// The last teeth of a model that its scan shows only in part, where hardly anybody needs the rest. In the
/// user's words, empty for none. Where teeth were cut out, their crowns tell which of them are whole.
QStringList DescribeHalfTeeth(const GeometryObject& model, const Geometry* pCutOut = nullptr);
/// All that the scan of a jaw lacks of its teeth, in the user's words: where they were cut out of it, they
/// are closed there, whether the jaw had a base or not. Their crowns tell which of them are whole.
QStringList DescribeGapsOfCutOutTeeth(const GeometryObject& jaw, const Geometry& cutOut);

} // namespace Kiru::Geometry
