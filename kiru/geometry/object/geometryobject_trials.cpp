/*
 * Runs trials on the surface of an object: two colour its vertices by a threshold, others cut out
 * surroundings of a point as new objects or pass test values on. The colouring works on the mesh
 * and then rebuilds the object from it, so the colours reach the object only with that last step.
 * The parts cut out are added to the document that owns the object, and without an owner none are
 * added.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/auxmagic.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/mesh/mesh.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <map>

namespace Kiru::Geometry
{

namespace
{

/// Vertices closer than this are in one region, in millimetres.
constexpr float RegionGap = 1;

/// Regions in the order of their first vertices.
std::vector<std::vector<int>> FindRegions(const Mesh::Mesh& mesh, const std::vector<int>& vertices)
{
    std::vector<Math::Point> places;
    for (const int v : vertices)
        places.push_back(mesh.GetVertexPosition(v));
    const Mesh::VertexCells cells(places, RegionGap / 2);
    Utils::DisjointSets sets(places.size());
    // Nearness passes on from vertex to vertex: places at 0, 0.8 and 1.6 on a line form one
    // region, though its ends are more than the gap apart.
    for (uint32_t i = 0; i < places.size(); ++i)
        cells.VisitWithin(places[i], RegionGap, [&](uint32_t k, const Math::Vector&) { sets.Join(i, k); });
    // Each set gathers in the slot of its representative; the other slots stay empty and are
    // removed below.
    std::vector<std::vector<int>> regions(places.size());
    for (uint32_t i = 0; i < places.size(); ++i)
        regions[sets.Find(i)].push_back(vertices[i]);
    std::erase_if(regions, [](const std::vector<int>& region) { return region.empty(); });
    return regions;
}

bool IsBelow(const Mesh::Mesh& mesh, int v, float fThreshold)
{
    const std::vector<int> neighbours = mesh.GetVertexNeighbours(v);
    float fSum = 0;
    for (int neighbour : neighbours)
        fSum += mesh.GetVertex(neighbour).fWeight;
    // The mean is that of the neighbours alone, without the vertex itself: 0.2, 0.3 and 0.4 give
    // 0.3, which is below 0.5. A vertex without neighbours is never below, which also avoids
    // dividing by zero.
    return !neighbours.empty() && fThreshold > fSum / static_cast<float>(neighbours.size());
}

} // namespace

void GeometryObject::SingleToothSegmentationTest(float fThreshold)
{
    // Comes first, because everything below works on the mesh; if none is built afterwards,
    // nothing is coloured.
    ShowConcavityOnMesh();
    if (!meshBuilt)
        return;
    std::vector<int> selected;
    for (int v : mesh->GetValidVertices()) {
        // All vertices start white, so no colour of an earlier run remains outside the new
        // regions.
        mesh->GetVertex(v).colour = Colour(1, 1, 1, 1);
        if (IsBelow(*mesh, v, fThreshold))
            selected.push_back(v);
    }
    const std::vector<std::vector<int>> regions = FindRegions(*mesh, selected);
    qCDebug(Utils::Trace) << "Ilosc obszarow: " << regions.size();
    // The same colours each time.
    std::srand(12345);
    const auto draw = [] { return static_cast<float>(std::rand() % 256) / 255; };
    for (const std::vector<int>& region : regions) {
        // Separate variables fix the order of the draws; as arguments of one call they could be
        // evaluated in any order, and the colours would differ between compilers.
        const float fRed = draw(), fGreen = draw(), fBlue = draw();
        for (int v : region)
            mesh->GetVertex(v).colour = Colour(fRed, fGreen, fBlue, 1);
    }
    RebuildFromMesh();
}

void GeometryObject::SendAuxTestValues(float fValue) const
{
    if (!owner)
        return;
    // The value comes first and the first labelled point after it, parted by spaces: 0.5 and (1,
    // 2, 3) give "0.5 1 2 3".
    QString values = QString::number(fValue);
    if (!parameters.labelledPoints.empty()) {
        const Math::Point& p = parameters.labelledPoints.front().point.ptPosition;
        values += QString(" %1 %2 %3").arg(p.x).arg(p.y).arg(p.z);
    }
    AuxMagic(*owner, SeparationLinesSlot, values.toStdString());
}

void GeometryObject::ExtractNeighbourhood(const Math::Point& centre, float fRadius, uint32_t nTypeCode,
                                          const std::wstring& name)
{
    std::vector<bool> mask;
    mask.reserve(vecFaces.size());
    // One corner inside the radius is enough, so the part reaches a little beyond it and its
    // border follows whole faces.
    for (const Face& face : vecFaces)
        mask.push_back(std::any_of(face.nVertices.begin(), face.nVertices.end(), [&](uint32_t v) {
            return vecVertices[v].ptPosition.Distance(centre) < fRadius;
        }));
    const GeometryObjectRef pPart = CreateObjectFromFaceMask(mask, true);
    if (!pPart || !owner)
        return;
    pPart->typeCode = static_cast<int>(nTypeCode);
    // The part starts with fresh parameters and takes over only the matrix, which keeps it in the
    // place it was cut from.
    pPart->parameters = GeometryObjectParameters();
    pPart->parameters.matrix = parameters.matrix;
    pPart->parameters.name = name;
    pPart->parameters.labelledPoints.push_back({{centre, 0, 0}, name});
    owner->AddObject(pPart);
}

void GeometryObject::ExtractBracketNeighbourhoods()
{
    if (!owner || !IsUpperJawObject())
        return;
    Math::Point centre;
    for (uint32_t nTooth = 0; nTooth < 16; ++nTooth) {
        const uint32_t nType = owner->GetToothTypeFromIndex(nTooth);
        const Brackets::ToothBracket* pBracket = owner->GetBrackets().GetBracket(nType);
        if (pBracket && pBracket->HasToothMeasurementPoints())
            centre = IsFrontTooth(static_cast<int>(nType))
                         ? pBracket->GetBracketPoint(1)
                         : (pBracket->GetBracketPoint(1) + pBracket->GetBracketPoint(2)) / 2;
        // Numbers start at 1, in the name as in the code: the first tooth gets 256 and "1", the
        // last 4096 and "16".
        ExtractNeighbourhood(centre, 12, 256 * (nTooth + 1), std::to_wstring(nTooth + 1));
    }
    owner->ObjectChanged();
    owner->ObjectAppearanceChanged();
}

void GeometryObject::ColorCurvedVertices(float fThreshold, float fRings)
{
    BuildMesh();
    if (!mesh)
        return;
    // The sums below compare normals, so these have to match the present shape first.
    mesh->CalculateNormals();
    for (int v : mesh->GetValidVertices()) {
        const Math::Vector& normal = mesh->GetVertex(v).vNormal;
        std::unordered_set<int> ring;
        // The number of rings is cut to a whole one: 2.9 collects two.
        Mesh::CollectVertexRing(*mesh, v, static_cast<int>(fRings), ring);
        // A flat neighbourhood has the greatest sum, tan(1) for each vertex.
        float fSum = 0;
        for (int u : ring) {
            const Math::Vector& other = mesh->GetVertex(u).vNormal;
            fSum += std::tan(normal.Dot(other) / static_cast<float>(normal.Length() * other.Length()));
        }
        // The sum grows with the size of the ring, so the threshold has to suit fRings. Six flat
        // vertices give about 9.34 and stay white at a threshold of 9; with one normal at right
        // angles the sum is 7.79 and the vertex turns red.
        mesh->GetVertex(v).colour = fThreshold > fSum ? Colour(1, 0, 0, 1) : Colour(1, 1, 1, 1);
    }
    RebuildFromMesh();
}

} // namespace Kiru::Geometry
