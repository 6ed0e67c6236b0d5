#pragma once

#include "kiru/math/points.h"

#include <QMetaType>

Q_DECLARE_METATYPE(Kiru::Math::Point)
Q_DECLARE_METATYPE(Kiru::Math::VolumePoint)
Q_DECLARE_METATYPE(Kiru::Math::GeometryObjectPoint)

namespace Kiru::Math
{

/// Queued signals find their arguments by these names. Registered with the header, so that no widget that
/// sends points can forget it.
inline const bool bPointTypesRegistered = [] {
    qRegisterMetaType<Point>();
    qRegisterMetaType<Vector>("Kiru::Math::Vector");
    qRegisterMetaType<VolumePoint>();
    qRegisterMetaType<GeometryObjectPoint>();
    return true;
}();

} // namespace Kiru::Math
