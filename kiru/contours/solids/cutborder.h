#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/workmesh.h"

/// The border along which a tooth was cut out of its jaw: the one at its contour.
namespace Kiru::Contours
{

/// Leaves one clean part whose only border is that one, and returns it. Empty for a closed mesh.
Ring KeepOnlyCutBorder(WorkMesh& mesh, const Chain& contour);

/// Shorter edges become their middle, unless a face would fold over or the surface be pinched.
void CollapseShortBorderEdges(WorkMesh& mesh, Ring& border, double fShortest);
/// Peels off what bends away within half a millimetre of the border: the last of the gum. False when the
/// tooth has no border, or none is left.
bool TrimCutBorder(WorkMesh& mesh, Ring& border, const Chain& contour);
/// Fills the notches that are no wider than the angle, in degrees.
void CloseBorderCorners(WorkMesh& mesh, Ring& border, double fWidest);

} // namespace Kiru::Contours
