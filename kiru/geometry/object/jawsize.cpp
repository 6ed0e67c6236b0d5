#include "kiru/geometry/object/jawsize.h"

#include "kiru/geometry/object/geometryobject.h"

#include <QCoreApplication>
#include <QLocale>

#include <algorithm>

namespace Kiru::Geometry
{

QString DescribeWrongSize(const GeometryObject& jaw)
{
    constexpr float ShortestJaw = 8;
    constexpr float LongestJaw = 300;
    Math::BoundingBox box;
    jaw.GetBoundBox(box);
    const Math::Vector size = box.ptMax - box.ptMin;
    const float fLength = std::max({size.x, size.y, size.z});
    if (fLength >= ShortestJaw && fLength <= LongestJaw)
        return {};
    return QCoreApplication::translate("Importer", "This model is %1 mm long, which can't be the "
                                                   "size of a jaw. Its file may use another unit.")
        .arg(QLocale().toString(fLength, 'f', fLength < ShortestJaw ? 2 : 0));
}

} // namespace Kiru::Geometry
