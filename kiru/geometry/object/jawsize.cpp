#include "kiru/geometry/object/jawsize.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/jawstance.h"

#include <QCoreApplication>
#include <QLocale>

#include <algorithm>
#include <array>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// A tooth is one in its own size alone: ten times as large it is smooth, and a whole jaw as small as a tooth
/// has none.
bool HasTeethInOtherUnit(const GeometryObject& jaw)
{
    if (FindStance(jaw.GetRelief()))
        return false;
    return std::ranges::any_of(std::array{10.0f, 0.1f}, [&](float fScale) {
        std::vector<Vertex> vertices = jaw.vecVertices;
        for (Vertex& vertex : vertices)
            vertex.ptPosition *= fScale;
        return FindStance(FindRelief(vertices, jaw.vecFaces)).has_value();
    });
}

} // namespace

QString DescribeWrongSize(const GeometryObject& jaw)
{
    // In millimetres. Between them a scan is one whatever it shows.
    constexpr float ShortestJaw = 8, LongestJaw = 300, ShortestUsual = 15, LongestUsual = 130;
    Math::BoundingBox box;
    jaw.GetBoundBox(box);
    const Math::Vector size = box.ptMax - box.ptMin;
    const float fLength = std::max({size.x, size.y, size.z});
    if (fLength >= ShortestUsual && fLength <= LongestUsual)
        return {};
    if (fLength >= ShortestJaw && fLength <= LongestJaw && !HasTeethInOtherUnit(jaw))
        return {};
    return QCoreApplication::translate("Importer", "This model is %1 mm long, which can't be the "
                                                   "size of a jaw. Its file may use another unit.")
        .arg(QLocale().toString(fLength, 'f', fLength < ShortestJaw ? 2 : 0));
}

} // namespace Kiru::Geometry
