/*
 * Checks that the type names written in queued signals lead to the registered point types, where
 * Vector and Point share one id.
 */
#include "kiru/components/pointmetatypes.h"

#include <gtest/gtest.h>

namespace Kiru::Math
{

TEST(Points, QueuedSignalsFindTheirTypes)
{
    EXPECT_EQ(QMetaType::type("Kiru::Math::Point"), qMetaTypeId<Point>());
    EXPECT_EQ(QMetaType::type("Kiru::Math::Vector"), qMetaTypeId<Point>());
    EXPECT_EQ(QMetaType::type("Kiru::Math::VolumePoint"), qMetaTypeId<VolumePoint>());
    EXPECT_EQ(QMetaType::type("Kiru::Math::GeometryObjectPoint"), qMetaTypeId<GeometryObjectPoint>());
}

} // namespace Kiru::Math
