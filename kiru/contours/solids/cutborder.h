#pragma once

#include "kiru/contours/workmesh.h"

/// The border along which a tooth was cut out of its jaw. The axis points from the root to the crown.
namespace Kiru::Contours
{

/// Of the long borders, the one that reaches farthest towards the root; empty for a closed mesh.
Ring FindBorderLoop(const WorkMesh& mesh, const VectorD& axis);
/// Leaves one clean part whose only border is that one, and returns it.
Ring KeepOnlyCutBorder(WorkMesh& mesh, const VectorD& axis);

/// Shorter edges become their middle, unless a face would fold over or the surface be pinched.
void CollapseShortBorderEdges(WorkMesh& mesh, Ring& border, double fShortest);
/// Peels off what bends away within half a millimetre of the border: the last of the gum. False when the
/// tooth has no border, or none is left.
bool TrimCutBorder(WorkMesh& mesh, Ring& border, const VectorD& axis);
/// Fills the notches that are no wider than the angle, in degrees.
void CloseBorderCorners(WorkMesh& mesh, Ring& border, double fWidest);

} // namespace Kiru::Contours
