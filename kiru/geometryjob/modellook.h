#pragma once

#include "kiru/surface/lastlook.h"

#include <QStringList>

#include <cfloat>

namespace Kiru::Contours
{
class CaseContours;
}

namespace Kiru::Geometry
{

class GeometryObject;
struct HolesInTeeth;
struct ModelScan;

/// The base of a diagnostic model is as large as its planes and the other jaw ask for, whatever its own scan
/// holds. Without a palate, the gum there ends at the plane as it does outside.
inline constexpr ModelLimits LimitsOfDiagnostics{{FLT_MAX, FLT_MAX, FLT_MAX}, 0.35f};

/// That nothing can flow out of.
bool HasClosedCavity(const GeometryObject& model);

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
QStringList DescribeHalfTeeth(const GeometryObject& model, const Contours::CaseContours* pCutOut = nullptr);
/// All that the scan of a jaw lacks of its teeth, in the user's words: where they were cut out of it, they
/// are closed there, whether the jaw had a base or not. Their crowns tell which of them are whole.
QStringList DescribeGapsOfCutOutTeeth(const GeometryObject& jaw, const Contours::CaseContours& contours);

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

/// In the user's words.
QString Describe(const ModelFinding& finding, const GeometryObject& model);
/// Several faults may ask for the same. Only the last of them goes on to say so.
void SayRemediesOnce(QStringList& faults);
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
