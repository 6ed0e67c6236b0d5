#pragma once

#include "kiru/aligners/casealigners.h"
#include "kiru/text/text3d.h"

/// What is cut into the base of each stage model: the patient's number, the jaw, the stage and the last
/// stage.
namespace Kiru::Aligners
{

/// As "1234U03/19".
QString GetLabelText(const QString& number, bool bUpper, size_t nModel, size_t nLastModel);
/// The longest run of digits in the name of a case; all of it when it has none.
QString FindPatientNumber(const QString& caseName);
/// It was found in the name of the case, which other patients' cases may share, and nobody has agreed to it.
bool IsNumberGuessed(const Geometry::Geometry& document);
/// With stage 0 of 0, and no target.
Geometry::Text3DSettings GetLabelSettings(const QString& number, bool bUpper, LabelSize size);
/// Unless a number was typed, the case gets its barcode or one from its name, and its two texts become the
/// labels. They are put on the bases the first time, and again when the bases have changed under them. No
/// undo step.
void PrepareLabels(Geometry::Geometry& document, LabelSize size);
/// Puts those that have grown over an edge, or where the base is thin, where there is room for them. Nearer
/// to an edge than a proposed one may only lie what somebody has put there.
void MakeRoomForLabels(Geometry::Geometry& document);

} // namespace Kiru::Aligners
