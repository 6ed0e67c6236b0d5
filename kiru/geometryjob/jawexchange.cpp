#include "kiru/geometryjob/jawexchange.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/jawstances.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/whichjaw.h"

#include <QCoreApplication>

namespace Kiru::Geometry
{

std::optional<float> FindRightSigns(const GeometryObject& jaw)
{
    // A model shows more than its scan: walls, letters and drains.
    const ModelScan known = FindScan(jaw);
    const GeometryObject& scan = known.pScan ? *known.pScan : jaw;
    const std::optional<float>& upper = FindUpperSigns(scan.GetRelief(), scan.vecVertices, scan.vecFaces);
    return upper && !jaw.IsUpperJawObject() ? -*upper : upper;
}

bool AreExchanged(std::span<const GeometryObject* const> jaws)
{
    constexpr float Sure = -1.25f;
    if (!ArePair(jaws))
        return false;
    const std::optional<float> first = FindRightSigns(*jaws[0]), second = FindRightSigns(*jaws[1]);
    return first && second && *first + *second < Sure;
}

QStringList DescribeExchange(std::span<const GeometryObject* const> scans)
{
    if (AreExchanged(scans))
        return {QCoreApplication::translate(
            "Geometry", "The jaws are exchanged: each has the shape of the other one. Load "
                        "the scans the other way round.")};
    // Together they would tell.
    if (ArePair(scans))
        return {};
    // A short upper row without a palate looks like a lower one, and what fills the middle of a lower model
    // may pass for a palate. So a finished one doesn't tell by itself.
    constexpr float OfUpper = -1.3f, OfLower = -2;
    QStringList lines;
    for (const GeometryObject* pScan : scans) {
        const bool bFinished = !FindScan(*pScan).pScan && pScan->GetRelief().toBase.Length() > 0;
        if (!bFinished &&
            FindRightSigns(*pScan).value_or(0) < (pScan->IsUpperJawObject() ? OfUpper : OfLower))
            lines << QCoreApplication::translate(
                         "Geometry",
                         pScan->IsUpperJawObject()
                             ? QT_TRANSLATE_NOOP("Geometry",
                                                 "\"%1\" was loaded as the upper jaw, but has the "
                                                 "shape of a lower one. If it is that, load it "
                                                 "as the lower jaw.")
                             : QT_TRANSLATE_NOOP("Geometry",
                                                 "\"%1\" was loaded as the lower jaw, but has the "
                                                 "shape of an upper one. If it is that, load it "
                                                 "as the upper jaw."))
                         .arg(GetShownName(*pScan));
    }
    return lines;
}

} // namespace Kiru::Geometry
