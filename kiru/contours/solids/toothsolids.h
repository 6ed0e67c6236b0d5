#pragma once

#include "kiru/contours/solids/cone.h"
#include "kiru/contours/solids/contactzones.h"

#include <functional>
#include <string>

namespace Kiru::Contours
{

struct CutTooth {
    OutlinedTooth tooth;
    /// Open where it was cut out of the jaw.
    Geometry::MeshArrays mesh;
    RootBed bed;
    /// For the log.
    std::wstring sName;
    /// It has become a solid on its cone. If not, the mesh is as it was.
    bool bClosed = false;
};

/// Makes solids of the teeth: trims their borders, closes their sides towards the neighbours and
/// puts each on its cone. No face of a solid crosses another, and neighbours touch at most. Calls step twice
/// for each tooth, on any thread.
void CloseTeeth(std::span<CutTooth> teeth, const ContourTable& contours, double fConeSize,
                const std::function<void()>& step = {});

} // namespace Kiru::Contours
