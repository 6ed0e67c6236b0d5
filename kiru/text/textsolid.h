#pragma once

#include "kiru/math/meshrecords.h"

#include <QPolygonF>

#include <vector>

class QFont;
class QString;

namespace Kiru::Text
{

/// Of the letters that are cut into models. The program brings it along, so a label is the same on every
/// machine; only what this font lacks, Chinese say, comes from one of the system's.
QFont GetLetterFont(double fPoints);

/// The borders of one line of text, in millimetres, of which a point of the font has 4/3 on every screen. The
/// text begins at the origin and stands on y = 0, with its tops towards -y. No outline meets another or
/// repeats its first corner; those around holes have a negative area.
std::vector<QPolygonF> GetTextOutlines(const QString& text, const QFont& font);

/// The outlines with walls and caps from z = 0 to the depth, clockwise as every solid. Each upper vertex is
/// followed by the one under it. Empty for a text without ink, and when no closed solid comes out.
Geometry::MeshArrays MakeTextSolid(const QString& text, const QFont& font, float fDepth);

} // namespace Kiru::Text
