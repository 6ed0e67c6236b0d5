#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Marks the faces outside the closed contour of each object, as the brush does. Other marks go, also those
/// of objects without a contour. Without a border, outside is the side where the contour runs as the faces
/// wind.
class GJ_ContourSelect final : public GeometryJob
{
public:
    GJ_ContourSelect(Geometry* pDocument, bool bUpper, bool bLower);

    void DoThreadJob() override;

private:
    bool bUpper;
    bool bLower;
};

} // namespace Kiru::Geometry
