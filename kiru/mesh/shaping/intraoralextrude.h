#pragma once

#include "kiru/mesh/mesh.h"

#include <limits>

namespace Kiru::Mesh
{

/// Turns the scan of one jaw into a model with walls and a base, along its longest border. The stretch of the
/// border from ptB forward to ptA is pulled straight to the height of the base, fOffset behind its farthest
/// vertex, in nSteps rings. The rest of the border goes away from ptC in as many rings, fStepBack apart, and
/// ends on an upright plane at the back (+y), which lies beyond yLeastBack. Before that, the space inside the
/// arch is closed, if the border runs around it.
///
/// Then, where asked for: the back is filled, the base cut flat, every other hole filled. nSmooth is the
/// number of smoothing passes of the pulled rings. Normals are left to the caller. All old faces lose their
/// surface flag. False, and the mesh as it was but for that flag, when there is no border or the points don't
/// say where to go.
bool IntraoralExtrude(Mesh& mesh, bool bUpper, const Point& ptA, const Point& ptB, const Point& ptC,
                      int nSteps, bool bFlatFill, float fOffset, bool bCut, bool bFillHoles, int nSmooth,
                      float yLeastBack = std::numeric_limits<float>::lowest(), float fStepBack = 1);

} // namespace Kiru::Mesh
