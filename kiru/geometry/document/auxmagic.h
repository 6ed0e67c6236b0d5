#pragma once

#include <string>

namespace Kiru::Geometry
{

class Geometry;

/// Paints the grooves between teeth red, and each tooth that has its width measured in a colour of its own.
/// Takes the threshold of concavity and the x, y and z of a place where the lines are opened.
constexpr int SeparationLinesSlot = 4;

/// Experiments on the selected object, for the tab that checks jigs; each is an undo step. The arguments are
/// numbers between single spaces, and those that are missing have defaults.
void AuxMagic(Geometry& document, int nSlot, const std::string& arguments);

} // namespace Kiru::Geometry
