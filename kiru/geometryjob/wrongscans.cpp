#include "kiru/geometryjob/wrongscans.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/history/applicationhooks.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

bool IsJawModel(const GeometryObject& object)
{
    return !object.IsAttachment() && (GeometryObjectTypes::IsUpperJawModel(object.typeCode) ||
                                      GeometryObjectTypes::IsLowerJawModel(object.typeCode));
}

bool IsJawCutOut(std::span<const GeometryObject* const> objects, bool bUpper)
{
    const auto isPart = [&](const GeometryObject* pObject) {
        return pObject->IsJawObject() && GeometryObjectTypes::IsUpper(pObject->typeCode) == bUpper;
    };
    return std::ranges::any_of(objects, isPart) && std::ranges::none_of(objects, [&](const auto* pObject) {
               return isPart(pObject) && IsJawModel(*pObject);
           });
}

QString SayThatTeethAreCutOut()
{
    return QCoreApplication::translate(
        "GeometryJobHolder", "The teeth of this model are cut out, so it can't get a new base. Load the "
                             "scans that it was made from.");
}

QString DescribeCutOutTeeth(std::span<const GeometryObject* const> objects)
{
    const bool bUpper = IsJawCutOut(objects, true), bLower = IsJawCutOut(objects, false);
    if (!bUpper && !bLower)
        return {};
    const std::wstring other = ApplicationHooks::Get()->GetModelWithJaws(bUpper, bLower);
    if (!other.empty())
        return QCoreApplication::translate("GeometryJobHolder",
                                           "The teeth of this model are cut out, so it can't get a new base. "
                                           "Choose \"%1\" in the list of models.")
            .arg(QString::fromStdWString(other));
    return SayThatTeethAreCutOut();
}

QString DescribeWrongScans(std::span<const GeometryObject* const> scans)
{
    if (const QString cutOut = DescribeCutOutTeeth(scans); !cutOut.isEmpty())
        return cutOut;
    const StanceWords stance = DescribeStance(scans);
    // Teeth that hang loose stand as they like, and nobody should turn the jaw after them.
    if (stance.wrong.empty() || stance.bToBeTurned) {
        if (const QString loose = DescribeLooseTeeth(scans); !loose.isEmpty())
            return loose;
    }
    return QString::fromStdWString(stance.wrong);
}

QString DescribeLooseTeeth(std::span<const GeometryObject* const> scans)
{
    QStringList lines;
    for (const GeometryObject* pScan : scans) {
        if (IsOpenScan(*pScan) && HasLooseTeeth(*pScan))
            lines << Describe({ModelFault::InPieces, 0, {}}, *pScan);
    }
    SayRemediesOnce(lines);
    return lines.join('\n');
}

} // namespace Kiru::Geometry
