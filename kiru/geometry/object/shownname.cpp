#include "kiru/geometry/object/shownname.h"

#include "kiru/geometry/object/geometryobject.h"

#include <QCoreApplication>

#include <algorithm>
#include <iterator>

namespace Kiru::Geometry
{

namespace
{

constexpr const char* GivenNames[] = {
    QT_TRANSLATE_NOOP("Geometry", "Upper brackets"),
    QT_TRANSLATE_NOOP("Geometry", "Lower brackets"),
};

} // namespace

QString GetShownName(const GeometryObject& object)
{
    const QString name = QString::fromStdWString(object.parameters.name);
    const auto given = std::ranges::find(GivenNames, name);
    return given == std::end(GivenNames) ? name : QCoreApplication::translate("Geometry", *given);
}

} // namespace Kiru::Geometry
