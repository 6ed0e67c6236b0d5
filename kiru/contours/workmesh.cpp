/*
 * Keeps a triangle mesh that can be changed in place and written out as plain arrays. The corners
 * at a point form a linked list, which starts in firstCorners_ and goes on in nextCorners_; the
 * questions about neighbours, edges and borders are answered by walking it. Edits append new
 * points and faces and mark old faces as removed, so numbers stay valid in between. Edges have a
 * direction, that of the corners in their face, and a border is where the opposite direction has
 * no face.
 */
#include "kiru/contours/workmesh.h"

#include "kiru/surface/meshnormals.h"

#include <algorithm>
#include <iterator>

namespace Kiru::Contours
{

void SortAndUnique(std::vector<uint32_t>& numbers)
{
    std::sort(numbers.begin(), numbers.end());
    numbers.erase(std::unique(numbers.begin(), numbers.end()), numbers.end());
}

// The list heads must be NoIndex before the first AddFace, which links to them. Corner numbers in
// the faces have to be below the number of vertices.
WorkMesh::WorkMesh(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces)
    : firstCorners_(vertices.size(), NoIndex)
{
    points_.reserve(vertices.size());
    for (const Geometry::Vertex& vertex : vertices)
        points_.emplace_back(vertex.ptPosition);
    faces_.reserve(faces.size());
    nextCorners_.reserve(3 * faces.size());
    for (const Geometry::Face& face : faces)
        AddFace(face.nVertices[0], face.nVertices[1], face.nVertices[2], face.nSmooth != 0);
}

Geometry::MeshArrays WorkMesh::ToArrays(uint8_t nValue) const
{
    Geometry::MeshArrays arrays;
    std::vector<uint32_t> numbers(points_.size(), NoIndex);
    std::vector<uint32_t> faces = GetFaces();
    std::erase_if(faces, [&](uint32_t f) { return GetValue(f) != nValue; });
    arrays.faces.reserve(faces.size());
    // A closed triangle mesh has about half as many points as faces; the sixteenth is slack for
    // borders. For 16000 faces that makes 9000.
    arrays.vertices.reserve(faces.size() / 2 + faces.size() / 16);
    for (uint32_t f : faces) {
        Geometry::Face& face = arrays.faces.emplace_back();
        for (size_t i = 0; i < 3; ++i) {
            const uint32_t v = faces_[f].corners[i];
            // Points are numbered when a chosen face first uses them, so those without such a face
            // are left out.
            if (numbers[v] == NoIndex) {
                numbers[v] = static_cast<uint32_t>(arrays.vertices.size());
                arrays.vertices.emplace_back(Math::Point(points_[v]));
            }
            face.nVertices[i] = numbers[v];
        }
        face.nSmooth = IsSmooth(f);
        face.nFlags = IsSmooth(f) ? Geometry::FaceInVertexNormals : 0;
    }
    Geometry::CalculateMeshNormals(arrays.vertices, arrays.faces);
    return arrays;
}

uint32_t WorkMesh::AddPoint(PointD place)
{
    points_.push_back(place);
    firstCorners_.push_back(NoIndex);
    return GetPointCount() - 1;
}

uint32_t WorkMesh::AddFace(uint32_t a, uint32_t b, uint32_t c, bool bSmooth)
{
    // A face with a repeated corner is flagged here, which CollapseEdge counts on. It still gets
    // its three corners, because corner c belongs to face c / 3: face 5 has the corners 15, 16 and
    // 17.
    faces_.push_back({{a, b, c}, bSmooth, a == b || b == c || c == a});
    for (uint32_t v : {a, b, c}) {
        nextCorners_.push_back(firstCorners_[v]);
        firstCorners_[v] = static_cast<uint32_t>(nextCorners_.size() - 1);
    }
    return GetFaceCount() - 1;
}

void WorkMesh::RemoveFacesAt(uint32_t v)
{
    for (uint32_t f : GetFacesAt(v))
        RemoveFace(f);
}

std::vector<uint32_t> WorkMesh::GetFaces() const
{
    std::vector<uint32_t> faces;
    for (uint32_t f = 0; f < GetFaceCount(); ++f) {
        if (!IsRemoved(f))
            faces.push_back(f);
    }
    return faces;
}

size_t WorkMesh::CountFacesAt(uint32_t v) const
{
    size_t nCount = 0;
    for (FacesAt faces = GetFacesAt(v); !faces.empty(); ++faces)
        ++nCount;
    return nCount;
}

std::vector<uint32_t> WorkMesh::GetFacesAt(std::span<const uint32_t> points) const
{
    std::vector<uint32_t> faces;
    for (uint32_t v : points) {
        for (uint32_t f : GetFacesAt(v))
            faces.push_back(f);
    }
    SortAndUnique(faces);
    return faces;
}

std::vector<uint32_t> WorkMesh::GetPointsOf(std::span<const uint32_t> faces) const
{
    std::vector<uint32_t> points;
    for (uint32_t f : faces)
        points.insert(points.end(), faces_[f].corners.begin(), faces_[f].corners.end());
    SortAndUnique(points);
    return points;
}

std::vector<uint32_t> WorkMesh::GetNeighbours(uint32_t v) const
{
    std::vector<uint32_t> neighbours;
    for (uint32_t f : GetFacesAt(v)) {
        const Corners corners = GetCornersFrom(f, v);
        neighbours.insert(neighbours.end(), corners.begin() + 1, corners.end());
    }
    // CanMergePoints needs the ascending order for its intersection.
    SortAndUnique(neighbours);
    return neighbours;
}

uint32_t WorkMesh::FindFaceByEdge(uint32_t nFrom, uint32_t nTo) const
{
    for (uint32_t f : GetFacesAt(nFrom)) {
        // The direction matters: a face 4, 7, 9 is found from 4 to 7 but not from 7 to 4.
        if (GetCornersFrom(f, nFrom)[1] == nTo)
            return f;
    }
    return NoIndex;
}

uint32_t WorkMesh::GetNextOnBorder(uint32_t v) const
{
    // Around an inner point each neighbour comes once before it and once after.
    uint64_t nBalance = 0;
    for (uint32_t f : GetFacesAt(v)) {
        const Corners corners = GetCornersFrom(f, v);
        // Plain numbers could cancel where two fans of faces meet at a point: starts 1 and 4
        // against ends 2 and 3 give 5 - 5. With n * (n + 1) it is 22 - 18. Wrapping below zero
        // does no harm, since equal sums still end at 0.
        nBalance += uint64_t{corners[1]} * (corners[1] + 1) - uint64_t{corners[2]} * (corners[2] + 1);
    }
    if (nBalance == 0)
        return NoIndex;
    for (uint32_t f : GetFacesAt(v)) {
        // The face has the edge from w to v. If none has it from v to w, the border goes on to w,
        // against the direction of the faces.
        if (const uint32_t w = GetCornersFrom(f, v)[2]; FindFaceByEdge(v, w) == NoIndex)
            return w;
    }
    return NoIndex;
}

std::vector<Ring> WorkMesh::FindBorderLoops() const
{
    std::vector<Ring> rings;
    std::vector<bool> met(points_.size());
    for (uint32_t nFirst = 0; nFirst < GetPointCount(); ++nFirst) {
        Ring ring;
        // A point is met once, so it is in one ring at most, and the walk ends even where borders
        // touch.
        for (uint32_t v = nFirst, nNext; !met[v] && (nNext = GetNextOnBorder(v)) != NoIndex; v = nNext) {
            met[v] = true;
            ring.push_back(v);
        }
        if (ring.size() >= 3)
            rings.push_back(std::move(ring));
    }
    return rings;
}

double WorkMesh::GetLength(const Ring& ring) const
{
    double fLength = 0;
    for (size_t i = 0; i < ring.size(); ++i)
        fLength += points_[ring[i]].Distance(points_[ring[(i + 1) % ring.size()]]);
    return fLength;
}

uint32_t WorkMesh::SplitEdge(uint32_t a, uint32_t b, const PointD& place)
{
    const uint32_t nNew = AddPoint(place);
    for (const auto& [nFrom, nTo] : {std::pair(a, b), std::pair(b, a)}) {
        // Searched anew each time, as the lists have just changed and several faces may share the
        // direction. The halves keep the turning sense and no longer have this edge, so the loop
        // ends.
        for (uint32_t f; (f = FindFaceByEdge(nFrom, nTo)) != NoIndex;) {
            const uint32_t nOpposite = GetCornersFrom(f, nFrom)[2];
            RemoveFace(f);
            SetValue(AddFace(nFrom, nNew, nOpposite, IsSmooth(f)), GetValue(f));
            SetValue(AddFace(nNew, nTo, nOpposite, IsSmooth(f)), GetValue(f));
        }
    }
    return nNew;
}

bool WorkMesh::CanMergePoints(uint32_t a, uint32_t b) const
{
    const size_t nShared = (FindFaceByEdge(a, b) != NoIndex) + (FindFaceByEdge(b, a) != NoIndex);
    std::vector<uint32_t> common;
    std::ranges::set_intersection(GetNeighbours(a), GetNeighbours(b), std::back_inserter(common));
    // The common neighbours may only be the corners opposite the edge. Any other would end up with
    // two faces lying on the same three points, or an opening closed to a line.
    if (nShared == 0 || common.size() != nShared)
        return false;
    // An inner edge from border to border would pinch the surface together in one point.
    if (nShared == 2 && GetNextOnBorder(a) != NoIndex && GetNextOnBorder(b) != NoIndex)
        return false;
    // Each of these loses one face. An inner point with 3 would keep 2, lying back to back; a
    // border point with 1 would keep none.
    return std::ranges::all_of(
        common, [this](uint32_t v) { return CountFacesAt(v) > (GetNextOnBorder(v) == NoIndex ? 3u : 1u); });
}

bool WorkMesh::WouldFold(uint32_t v, uint32_t nOther, const PointD& place) const
{
    for (uint32_t f : GetFacesAt(v)) {
        const auto [self, b, c] = GetCornersFrom(f, v);
        // Faces with both ends vanish in the merge and can't fold. Zero counts as folded, which
        // also turns down faces left without an area.
        if (b != nOther && c != nOther &&
            GetAreaNormal({place, points_[b], points_[c]}).Dot(GetOutwards(f)) <= 0)
            return true;
    }
    return false;
}

bool WorkMesh::CollapseEdge(uint32_t nKept, uint32_t nDropped)
{
    const PointD middle = (points_[nKept] + points_[nDropped]) * 0.5;
    // All tests come before the first change, so a refusal leaves the mesh as it was.
    if (WouldFold(nKept, nDropped, middle) || WouldFold(nDropped, nKept, middle) ||
        !CanMergePoints(nKept, nDropped))
        return false;
    for (uint32_t f : GetFacesAt(nDropped)) {
        const Corners corners = GetCornersFrom(f, nDropped);
        RemoveFace(f);
        // Faces that had both ends now name nKept twice, and AddFace flags them.
        AddFace(nKept, corners[1], corners[2], IsSmooth(f));
    }
    Move(nKept, middle);
    return true;
}

} // namespace Kiru::Contours
