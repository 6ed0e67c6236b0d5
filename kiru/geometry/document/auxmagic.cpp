/*
 * Paints the mesh of the selected object: all white, then a region for each tooth, grown from the
 * middle of its measured width and bounded by the separation lines, then the lines in red.
 * AuxMagic records the undo step before the mesh is touched and reads the numbers for
 * PaintSeparationLines. Afterwards it rebuilds the object from the mesh and switches the document
 * to vertex colours.
 */
#include "kiru/geometry/document/auxmagic.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/pointtopointmeasurement.h"
#include "kiru/mesh/separationlines.h"
#include "kiru/mesh/vertexrings.h"

#include <QStringList>

#include <random>

namespace Kiru::Geometry
{

namespace
{

/// Nearer to the origin, a point is one that nobody has set.
constexpr double Unset = 1;

std::vector<Math::Point> GetToothCentres(const Geometry& document, bool bUpper)
{
    std::vector<Math::Point> centres;
    for (uint32_t i = 0; i < TeethOfJaw; ++i) {
        // Lower teeth follow the upper ones, from TeethOfJaw on. Teeth without a usable width are
        // left out, so an index into the result is no tooth number.
        const auto* pWidth = document.GetMeasurements().FindDistance(bUpper ? i : TeethOfJaw + i);
        Math::Point a, b;
        if (pWidth && pWidth->AreBothPointsSet() && pWidth->GetLocalPoint(0, a) &&
            pWidth->GetLocalPoint(1, b) && ((a + b) / 2).Length() >= Unset)
            centres.push_back((a + b) / 2);
    }
    return centres;
}

template <typename Vertices>
void Paint(Mesh::Mesh& mesh, const Vertices& vertices, const Colour& colour)
{
    for (const int v : vertices)
        mesh.GetVertex(v).colour = colour;
}

void PaintSeparationLines(Mesh::Mesh& mesh, float fThreshold, const Math::Point& opening,
                          const std::vector<Math::Point>& centres)
{
    constexpr float OpeningRadius = 3;
    constexpr float WidestGap = 2;
    mesh.CalculateNormals();
    Mesh::VertexSet lines = Mesh::FindSeparationLines(mesh, fThreshold);
    // Missing coordinates read as 0, which counts as no opening. An opening spans up to 6, more
    // than WidestGap, so that closing the gaps next needn't shut it again.
    if (!centres.empty() && opening.Length() >= Unset)
        std::erase_if(lines, [&](int v) { return mesh.GetVertexPosition(v).IsNear(opening, OpeningRadius); });
    Mesh::CloseLineGaps(mesh, lines, WidestGap);

    Paint(mesh, mesh.GetValidVertices(), {1, 1, 1, 1});
    // The same colours each time, so that two thresholds can be compared.
    std::minstd_rand random(12345);
    // From 0 to 1, both included. The braces around the three draws below fix their order, so a
    // centre at the same place in the list gets the same colour.
    const auto draw = [&random] { return static_cast<float>(random() % 256) / 255; };
    for (const Math::Point& centre : centres) {
        const Mesh::VertexSet tooth = Mesh::GrowRegionFrom(mesh, mesh.FindNearestVertex(centre), lines);
        Paint(mesh, Mesh::CloseVertexSet(mesh, 4, 3, tooth), {draw(), draw(), draw(), 1});
    }
    // Last, so that the red stays on top where a closed region reaches into the lines.
    Paint(mesh, lines, {1, 0, 0, 1});
}

} // namespace

void AuxMagic(Geometry& document, int nSlot, const std::string& arguments)
{
    GeometryObject* pObject = document.GetSelectedObject();
    if (nSlot != SeparationLinesSlot || !pObject || pObject->vecFaces.empty())
        return;
    pObject->BuildMesh();
    auto pSet = std::make_unique<History::HistorySet>();
    // When the copy fails, nothing has been painted yet and the set is dropped.
    if (!pObject->GetMesh() || !document.RecordReplacementByCopy(pObject, pSet.get()))
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pSet));

    const QStringList numbers = QString::fromStdString(arguments).split(' ');
    // An entry that is missing or no number gives 0, so "-0.02" alone is a threshold without an
    // opening. Only an entirely empty string brings the default threshold.
    const auto get = [&](int i) { return numbers.value(i).toFloat(); };
    PaintSeparationLines(*pObject->GetMesh(), arguments.empty() ? -0.015f : get(0), {get(1), get(2), get(3)},
                         GetToothCentres(document, pObject->IsUpperJawObject()));
    pObject->parameters.labelledPoints.clear();
    pObject->RebuildFromMesh();
    document.bVertexColoursShown = true;
    document.nColourMode = Geometry::AnyColours;
    document.SetObjectsRenderDirty(true);
    document.ObjectChanged();
}

} // namespace Kiru::Geometry
