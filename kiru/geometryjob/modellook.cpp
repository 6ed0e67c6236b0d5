#include "kiru/geometryjob/modellook.h"

#include "kiru/geometry/object/geometryobject.h"

#include <QCoreApplication>
#include <QLocale>
#include <QStringList>

namespace Kiru::Geometry
{

QString DescribeFaults(const GeometryObject& scan, const GeometryObject& model, const ModelLimits& limits)
{
    const Math::Vector toRoots(0, 0, scan.IsUpperJawObject() ? 1.0f : -1.0f);
    QStringList lines;
    for (const ModelFinding& finding : LookAtModel(RecordScan(scan.vecVertices, scan.vecFaces, toRoots),
                                                   model.vecVertices, model.vecFaces, limits))
        lines << DescribeFinding(finding, model);
    return lines.join('\n');
}

QString DescribeFinding(const ModelFinding& finding, const GeometryObject& model)
{
    const auto say = [&](const char* text) {
        return QCoreApplication::translate("Geometry", text)
            .arg(QString::fromStdWString(model.parameters.name));
    };
    switch (finding.fault) {
    case ModelFault::Open:
        return say(QT_TRANSLATE_NOOP("Geometry", "\"%1\" isn't closed."));
    case ModelFault::InPieces:
        return say(QT_TRANSLATE_NOOP("Geometry", "\"%1\" consists of several pieces."));
    case ModelFault::TeethLost:
        return say(finding.place.x > 0
                       ? QT_TRANSLATE_NOOP("Geometry", "A tooth of \"%1\" is cut or covered, on "
                                                       "the patient's right.")
                       : QT_TRANSLATE_NOOP("Geometry", "A tooth of \"%1\" is cut or covered, on "
                                                       "the patient's left."));
    case ModelFault::PalateLost:
        return say(model.IsUpperJawObject()
                       ? QT_TRANSLATE_NOOP("Geometry", "A part of the palate of \"%1\" is missing.")
                       : QT_TRANSLATE_NOOP("Geometry", "A part of the gum between the teeth of \"%1\" is "
                                                       "missing."));
    case ModelFault::TooLarge:
        return say(QT_TRANSLATE_NOOP("Geometry", "\"%1\" reaches %2 mm beyond its scan."))
            .arg(QLocale().toString(finding.fAmount, 'f', 0));
    }
    return {};
}

} // namespace Kiru::Geometry
