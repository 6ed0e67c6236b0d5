/*
 * Carries points between the bracket records, the width measurements and the contours of teeth.
 * Before a contour is traced, GetSeeds puts the current width into a copy of the record and reads
 * the points from that. After it is built, UpdateToothAxis writes width and axis into the real
 * record. Once teeth and gums have replaced the jaws, RebindPickedPoints makes the picked points
 * name the new objects and faces. Both writers record a bracket's state before they change it, so
 * that it can be undone.
 */
#include "kiru/contours/markedteeth.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/casecontours.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/surface/facesearch.h"

#include <algorithm>

namespace Kiru::Contours
{

namespace
{

using Brackets::ToothBracket;
using Geometry::GeometryObject;

ToothPoints GetToothPoints(const ToothBracket& record)
{
    ToothPoints tooth;
    if (record.HasToothMeasurementPoints())
        tooth.measurement = record.data.toothMeasurementPoints;
    // Bracket points count only together with reference points; otherwise the list stays empty.
    if (record.AreBracketPointsSet() && record.HasReferencePoints()) {
        for (uint32_t i = 0; i < record.CountBracketPoints(); ++i)
            tooth.bracket.push_back(record.GetBracketPoint(i));
    }
    tooth.axis = {record.data.GetAxisPoint(0), record.data.GetAxisPoint(1)};
    // The flag is resolved here, so callers get the axis in its effective order and needn't know
    // of it.
    if (record.data.axisReversed)
        std::swap(tooth.axis[0], tooth.axis[1]);
    return tooth;
}

/// False when the tooth has no width or no bracket points. A record that has the width keeps its order.
bool TakeMeasuredWidth(const Geometry::Geometry& document, uint32_t nTooth, ToothBracket& record)
{
    const Measurements::PointToPointMeasurement* pWidth = document.GetMeasurements().FindDistance(nTooth);
    if (!pWidth || !pWidth->AreBothPointsSet() || !record.AreBracketPointsSet())
        return false;
    std::array<Math::GeometryObjectPoint, 2> ends;
    for (uint32_t i = 0; i < 2; ++i) {
        bool bSet;
        pWidth->GetPoint(ends[i], i, bSet);
    }
    // The measurement may hold the same ends the other way round. With A, B in the record and B, A
    // measured, the first end equals the record's point 1 and the two are swapped back to A, B.
    // The comparison is exact.
    if (ends[0].ptPosition == record.GetToothMeasurementPoint(1))
        std::swap(ends[0], ends[1]);
    record.data.SetToothMeasurementPoint(ends[0], 0);
    record.data.SetToothMeasurementPoint(ends[1], 1);
    return record.UpdateFromBracketPoints();
}

// Names the object by its type code and picks the face whose centroid is nearest, while the
// position stays as it is. The wider radius is tried only if the narrow one finds nothing: with no
// face within 1 but some within 5, the nearest of those is taken. With none in either, the face
// index stays 0.
void BindPoint(Math::GeometryObjectPoint& point, GeometryObject& object)
{
    point.nObjectId = static_cast<uint32_t>(object.typeCode);
    point.nFaceIndex = 0;
    for (const float fRadius : {1.0f, 5.0f}) {
        const std::vector<uint32_t> faces = object.FindFacesAround(point.ptPosition, fRadius);
        if (faces.empty())
            continue;
        point.nFaceIndex = std::ranges::min(faces, {}, [&](uint32_t f) {
            return Geometry::GetCentroid(object.vecVertices, object.vecFaces[f]).Distance(point.ptPosition);
        });
        return;
    }
}

} // namespace

ToothPoints GetToothPoints(const Geometry::Geometry& document, uint32_t nTooth)
{
    const ToothBracket* pRecord = document.GetBrackets().GetToothBracket(nTooth);
    return pRecord ? GetToothPoints(*pRecord) : ToothPoints();
}

std::optional<ToothPoints> GetSeeds(const Geometry::Geometry& document, uint32_t nTooth)
{
    const ToothBracket* pRecord = document.GetBrackets().GetToothBracket(nTooth);
    if (!pRecord)
        return {};
    // A scratch record, since taking the measured width writes to it and the document is const
    // here.
    ToothBracket record;
    record.data = pRecord->data;
    if (!TakeMeasuredWidth(document, nTooth, record))
        return {};
    const ToothPoints tooth = GetToothPoints(record);
    return tooth.IsMarked() ? std::optional(tooth) : std::nullopt;
}

void UpdateToothAxis(Geometry::Geometry& document, uint32_t nTooth, const std::array<Math::Point, 2>& axis,
                     History::HistorySet& set)
{
    ToothBracket& record = *document.GetBrackets().EnsureBracket(nTooth);
    record.RecordState(&set);
    // The result may be ignored: without a complete width or bracket points the record just keeps
    // the measurement points it had.
    TakeMeasuredWidth(document, nTooth, record);
    // Teeth 0 to 15 belong to the upper jaw: 15 gives the upper code, 16 the lower.
    const uint32_t nJaw = GetJawCode(nTooth < 16);
    record.data.SetAxisPoints({axis[0], nJaw, 0}, {axis[1], nJaw, 0});
    // The axis comes in its effective order; a flag left set would make GetToothPoints swap it.
    record.data.axisReversed = false;
    if (!record.HasReferencePoints())
        record.data.UpdateFromAxisPoints();
}

void RebindPickedPoints(Geometry::Geometry& document, History::HistorySet& set)
{
    // A jaw may have gone without leaving a gum object; its measurements are then mapped to the
    // jaw's code.
    const auto getGumCode = [&document](bool bUpper) {
        return document.GetGeometryObjectOfType(GetGingivaCode(bUpper)) ? GetGingivaCode(bUpper)
                                                                        : GetJawCode(bUpper);
    };
    document.GetMeasurements().RemapMeasurementObjects(getGumCode(false), getGumCode(true), &set);
    for (const auto& [nTooth, pRecord] : document.GetBrackets().mapBrackets) {
        GeometryObject* pObject = document.GetToothObjectByIndex(nTooth);
        if (!pRecord || !pObject)
            continue;
        pRecord->RecordState(&set);
        Brackets::BracketData& data = pRecord->data;
        for (size_t i = 0; i < 4; ++i) {
            if (data.toothMeasurementPointsSet[i])
                BindPoint(data.toothMeasurementPoints[i], *pObject);
            if (data.bracketPointsSet[i])
                BindPoint(data.bracketPoints[i], *pObject);
        }
        // These take only the new object's code; unlike the points above, they get no new face
        // index.
        for (size_t i = 0; i < 2; ++i)
            data.referencePoints[i].nObjectId = data.axisPoints[i].nObjectId =
                static_cast<uint32_t>(pObject->typeCode);
        // They follow from the record, which the object finds only now.
        if (pObject->IsTooth())
            pObject->CalculateAxes();
    }
}

} // namespace Kiru::Contours
