#include "kiru/aligners/gumline.h"

#include "kiru/aligners/toothway.h"
#include "kiru/contours/toothpoints.h"
#include "kiru/geometry/object/geometryobject.h"

namespace Kiru::Aligners
{

GumLine::GumLine(const Geometry::GeometryObject& tooth)
{
    tooth.GetInitialPositionMatrix(toJaw_);
    fromJaw_ = Inverse(toJaw_);
    const Contours::ToothPoints points{{}, ToothWay(tooth).gauge.vPoints, {}};
    if (points.bracket.size() < 3)
        return;
    // Molars can meet a little below their marks on the gum line, by this share of the crown's height.
    constexpr double Below = 0.1;
    towardsCrown_ = points.GetTop() - points.GetFoot();
    fHeight_ = towardsCrown_.Dot(points.GetFoot() - towardsCrown_ * Below);
}

} // namespace Kiru::Aligners
