/*
 * Edits the lists of points placed on an object and renews what is derived from them: a plane for
 * each list of jaw model points, a tube for object points, and a path over the mesh or a section
 * loop for contour points. Where history is kept, the state is recorded before the first change,
 * and observers are told after the last. The replacing setters record and notify nothing
 * themselves, so their callers have to do it.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/pointtopointmeasurement.h"
#include "kiru/mesh/findnearestvertices.h"
#include "kiru/mesh/findshortestpath.h"
#include "kiru/surface/cutting/sectionloop.h"
#include "kiru/surface/facesearch.h"

#include <algorithm>
#include <limits>

namespace Kiru::Geometry
{

namespace
{

using Math::GeometryObjectPoint;

constexpr size_t PointsOfPlane = 3;

bool ReplacePoint(std::vector<GeometryObjectPoint>& points, int nIndex, const GeometryObjectPoint& point)
{
    // The index can come straight from the point searches, whose -1 for no match ends here and
    // leaves the list as it was.
    if (nIndex < 0 || static_cast<size_t>(nIndex) >= points.size())
        return false;
    points[nIndex] = point;
    return true;
}

/// The width of the tooth that ends nearest to the point, in the frame of the object; zero when none is
/// measured.
Math::Vector GetRowDirection(const GeometryObject& object, const Math::Point& point)
{
    Math::Matrix world;
    const Math::Matrix toObject = Inverse(object.GetWorldMatrix(world));
    Math::Vector direction;
    float nearest = std::numeric_limits<float>::max();
    for (uint32_t nTooth = 0; object.owner && nTooth < ToothCount; ++nTooth) {
        const auto* pWidth = object.owner->GetMeasurements().FindDistance(nTooth);
        Math::Point first, second;
        if (!pWidth || !pWidth->GetWorldPoint(0, first) || !pWidth->GetWorldPoint(1, second))
            continue;
        // The measured points are in the world and the given point is in the object, so they are
        // brought into its frame before distances are taken.
        first = first * toObject;
        second = second * toObject;
        // A tooth counts by its nearer end: with ends 4 and 9 away it competes as 4.
        if (const float distance = std::min(first.Distance(point), second.Distance(point));
            distance < nearest) {
            nearest = distance;
            direction = first - second;
        }
    }
    return direction;
}

} // namespace

void GeometryObject::AddJawModelPoint(const GeometryObjectPoint& point, uint32_t nList)
{
    // A point with an unknown list or a face outside the mesh is dropped, though the notifications
    // below still go out.
    if (nList < parameters.jawModelPoints.size() && point.nFaceIndex < GetFaceCount()) {
        std::vector<GeometryObjectPoint>& points = parameters.jawModelPoints[nList];
        points.push_back(point);
        // The mesh may have changed since the first ones were picked.
        const bool bFaces = std::all_of(points.begin(), points.end(),
                                        [this](const auto& p) { return p.nFaceIndex < GetFaceCount(); });
        // The plane runs through the centroids of the first three picked faces, not through the
        // picked positions, so a fourth point does not move it. If an earlier point names face
        // 5000 and the mesh now has 4000 faces, the plane keeps its last value, and that face is
        // not read.
        if (points.size() >= PointsOfPlane && bFaces) {
            const auto centre = [&](size_t i) {
                return GetCentroid(vecVertices, vecFaces[points[i].nFaceIndex]);
            };
            jawPlanes[nList].SetFromPoints(centre(0), centre(1), centre(2));
        }
    }
    NotifyRedraw();
    NotifyAppearanceChanged();
    NotifyChanged();
}

void GeometryObject::ClearJawModelPoints()
{
    for (auto& points : parameters.jawModelPoints)
        points.clear();
}

void GeometryObject::AddObjectPoint(const GeometryObjectPoint& point, bool bWithHistory)
{
    if (bWithHistory)
        RecordState(nullptr);
    // A fourth point starts a new set: the three old ones go and it becomes the first. The state
    // was recorded above, while they were still in the list.
    if (parameters.objectPoints.size() >= PointsOfPlane)
        parameters.objectPoints.clear();
    parameters.objectPoints.push_back(point);
    CreateTube();
    NotifyRedraw();
    NotifyAppearanceChanged();
    NotifyChanged();
}

void GeometryObject::AddContourPoint(const GeometryObjectPoint& point, bool bClose)
{
    // With fewer points there is nothing to close, and nothing could be added any more.
    if (parameters.contourClosed || (bClose && parameters.contourPoints.size() < PointsOfPlane))
        return;
    Selection* pSelection = owner ? owner->GetSelection() : nullptr;
    // Object and selection are recorded into one set before either changes, so that both go back
    // in a single step.
    auto pSet = std::make_unique<History::HistorySet>();
    RecordState(pSet.get());
    if (pSelection)
        pSelection->RecordState(pSet.get());

    // Closing only sets the flag; the point passed with it is not added.
    if (bClose)
        parameters.contourClosed = true;
    else
        parameters.contourPoints.push_back(point);
    // On closing, a selection takes over the contour; without one the path is computed here, with
    // its end joined to its start.
    if (bClose && pSelection)
        pSelection->SelectFacesByContour();
    else
        ComputeContourPath(bClose);
    if (IsContourPreviewShown())
        UpdateContourPreview();
    if (owner)
        owner->HideObjectsExcept(this);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    NotifyRedraw();
    NotifyAppearanceChanged();
    NotifyChanged();
}

void GeometryObject::ClearContour()
{
    parameters.contourPoints.clear();
    parameters.contourPath.clear();
    // Without this AddContourPoint would go on refusing points.
    parameters.contourClosed = false;
    contourPreview.clear();
}

void GeometryObject::ComputeContourPath(bool bClosed)
{
    // Emptied first, so that fewer than two points or a missing mesh leave no path rather than an
    // outdated one.
    parameters.contourPath.clear();
    if (parameters.contourPoints.size() < 2)
        return;
    BuildMesh();
    if (!mesh)
        return;
    std::vector<Math::Point> positions;
    for (const GeometryObjectPoint& point : parameters.contourPoints)
        positions.push_back(point.ptPosition);
    std::vector<int> vertices = Mesh::FindNearestVertices(*mesh, positions);
    // Drops the points for which no vertex was found, since -1 is no vertex to search a path from.
    std::erase(vertices, -1);
    for (int v : Mesh::FindPathThroughVertices(*mesh, vertices, bClosed)) {
        // The path is found in the numbering of the mesh but stored in that of the vertex array;
        // vertices with no counterpart there are left out.
        if (const int nVertex = GetArrayVertex(v); nVertex >= 0)
            parameters.contourPath.push_back(static_cast<uint32_t>(nVertex));
    }
    // A closed path repeats its first vertex at the end: 4, 7, 9 becomes 4, 7, 9, 4.
    if (bClosed && !parameters.contourPath.empty())
        parameters.contourPath.push_back(parameters.contourPath.front());
}

bool GeometryObject::IsContourPreviewShown()
{
    // Of the overlays that a step shows.
    return ApplicationHooks::Get()->IsVisible(ContourPreviewOverlay);
}

void GeometryObject::UpdateContourPreview()
{
    constexpr float PreviewRadius = 10;
    contourPreview.clear();
    const std::vector<GeometryObjectPoint>& points = parameters.contourPoints;
    if (points.empty())
        return;
    const Math::Point& first = points[0].ptPosition;
    Math::Plane plane;
    // One point gives a plane across the width of the nearest measured tooth. Two points need a
    // third, taken 10 above the second along z, which makes the plane contain the z direction.
    // From three points on, the first three decide.
    if (points.size() == 1) {
        plane.SetFromPointAndNormal(first, GetRowDirection(*this, first));
    } else {
        const Math::Point& second = points[1].ptPosition;
        plane.SetFromPoints(first, second,
                            points.size() == 2 ? second + Math::Vector(0, 0, 10) : points[2].ptPosition);
    }
    // Only faces with a corner near the first point are cut, which keeps the loop local and spares
    // cutting the whole mesh.
    const std::vector<uint32_t> region =
        FindFacesWithCornerAround(GetFaceHierarchy(), vecVertices, vecFaces, first, PreviewRadius);
    contourPreview = FindSectionLoop(vecVertices, vecFaces, region, plane, first);
}

void GeometryObject::SetContourPoint(int nIndex, const GeometryObjectPoint& point)
{
    if (!ReplacePoint(parameters.contourPoints, nIndex, point))
        return;
    // While the preview is shown only the section loop is renewed; the stored path stays until
    // ComputeContourPath runs again.
    if (IsContourPreviewShown())
        UpdateContourPreview();
    else
        ComputeContourPath(parameters.contourClosed);
}

void GeometryObject::SetObjectPoint(int nIndex, const GeometryObjectPoint& point)
{
    ReplacePoint(parameters.objectPoints, nIndex, point);
}

void GeometryObject::SetSecondPoint(int nIndex, const GeometryObjectPoint& point)
{
    ReplacePoint(parameters.secondPoints, nIndex, point);
}

} // namespace Kiru::Geometry
