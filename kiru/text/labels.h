#pragma once

#include "kiru/geometry/object/modelorigin.h"

#include <QStringList>

namespace Kiru::Geometry
{
class Text3D;
}

/// Texts on the bases of models, as these remember them.
namespace Kiru::Text
{

/// The text as it would be cut into the model now.
Geometry::LabelWork GetLabel(const Geometry::Text3D& text, const Geometry::GeometryObject& model);
/// Makes the model the target, and puts the text where its label is.
void PlaceAsLabelled(Geometry::Text3D& text, const Geometry::GeometryObject& model,
                     const Geometry::LabelWork& label);
/// Gives it another place where the base no longer has room for it.
void KeepOnBase(Geometry::LabelWork& label, const Geometry::GeometryObject& model);
/// The text of the model's jaw, where it is now, doesn't fit on the base.
bool LacksRoom(const Geometry::GeometryObject& model);
/// What is wrong with the letters that were cut into a model, in the user's words.
QStringList DescribeLabelFaults(const Geometry::GeometryObject& model);

} // namespace Kiru::Text
