#pragma once

#include "kiru/math/planes.h"
#include "kiru/surface/lastlook.h"

#include <QStringList>

#include <vector>

namespace Kiru::Geometry
{

class GeometryObject;

bool IsDiagnostics();
/// As the user counts.
int GetPositioningStep();
int GetBaseStep();

/// A text about a model, with the name that the user knows it by.
QString SayAbout(const char* text, const GeometryObject& model);
/// And how to cut a scan, where that isn't at hand.
QString SayToCut(const char* text, const GeometryObject& model, bool bBrushToo = false);
/// In the user's words.
QString Describe(const ModelFinding& finding, const GeometryObject& model);
/// Several faults may ask for the same. Only the last of them goes on to say so.
void SayRemediesOnce(QStringList& faults);

/// That the model was cut by, where it stands now.
std::vector<Math::Plane> GetCutPlanes(const GeometryObject& model);

} // namespace Kiru::Geometry
