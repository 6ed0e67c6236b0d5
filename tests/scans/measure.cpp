/*
 * Measures triangle surfaces with plain geometry of its own, so that printable jaw models can be
 * checked in numbers. GetSurface unpacks an object into points and index triples, and most
 * measurements start from that form. Volumes and areas come from GetColumns, which shoots upright
 * lines through the faces on a fixed raster; distances come from DistanceTo, which searches a box
 * hierarchy and asks GetDistance about single triangles. MeasureWall and MeasureDrains first call
 * Separate to tell the outside from the cavities. Lengths are in millimetres, and the signs rely
 * on faces wound so that their cross product points into the solid.
 */
#include "tests/scans/measure.h"

#include "kiru/surface/meshparts.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Scans
{

using Fixtures::Surface;
using Math::Point;
using Math::PointD;

namespace
{

// Finds the region of the triangle's plane that the point projects into: a corner, a side or the
// inside, each with its own formula. The tests run in this order because the later ones count on
// the earlier regions being ruled out.
double GetDistance(const Point& at, const PointD& a, const PointD& b, const PointD& c)
{
    const PointD p(at), ab = b - a, ac = c - a, ap = p - a;
    const double d1 = ab.Dot(ap), d2 = ac.Dot(ap);
    if (d1 <= 0 && d2 <= 0)
        return ap.Length();
    const PointD bp = p - b;
    const double d3 = ab.Dot(bp), d4 = ac.Dot(bp);
    if (d3 >= 0 && d4 <= d3)
        return bp.Length();
    const double vc = d1 * d4 - d3 * d2;
    // Nearest to the side from a to b; d1 - d3 is its squared length, so the quotient is the
    // fraction along it. With a (0,0,0), b (2,0,0), c (0,2,0) and the point (1,-3,0), d1 is 2 and
    // d3 is -2, which puts the foot halfway, at a distance of 3.
    if (vc <= 0 && d1 >= 0 && d3 <= 0)
        return (ap - ab * (d1 / (d1 - d3))).Length();
    const PointD cp = p - c;
    const double d5 = ab.Dot(cp), d6 = ac.Dot(cp);
    if (d6 >= 0 && d5 <= d6)
        return cp.Length();
    const double vb = d5 * d2 - d1 * d6;
    if (vb <= 0 && d2 >= 0 && d6 <= 0)
        return (ap - ac * (d2 / (d2 - d6))).Length();
    const double va = d3 * d6 - d5 * d4;
    if (va <= 0 && d4 - d3 >= 0 && d5 - d6 >= 0)
        return (bp - (c - b) * ((d4 - d3) / (d4 - d3 + d5 - d6))).Length();
    // What is left projects inside, and vb / sum and vc / sum are the weights of b and c at the
    // foot.
    const double sum = va + vb + vc;
    return (ap - ab * (vb / sum) - ac * (vc / sum)).Length();
}

/// The part with the largest box is the outside, the others are cavities.
std::pair<Surface, Surface> Separate(const Geometry::GeometryObject& object, int& nCavities)
{
    const std::vector<uint32_t> parts = Geometry::NumberParts(object.vecFaces, object.GetVertexCount());
    const Surface all = GetSurface(object);
    std::vector<double> areas;
    for (size_t f = 0; f < parts.size(); ++f) {
        // Part numbers may come up in any order, so the list grows to the highest seen and new
        // entries start at zero.
        areas.resize(std::max<size_t>(areas.size(), parts[f] + 1));
        const auto& c = all.faces[f];
        // This adds twice the area of each face, which does for a comparison.
        areas[parts[f]] +=
            (all.points[c[1]] - all.points[c[0]]).Cross(all.points[c[2]] - all.points[c[0]]).Length();
    }
    // The choice goes by summed face area, not by the extent of a box.
    const auto outer = static_cast<uint32_t>(std::max_element(areas.begin(), areas.end()) - areas.begin());
    nCavities = static_cast<int>(areas.size()) - 1;
    std::pair<Surface, Surface> result;
    // Both halves keep the full list of points so that the face indices stay valid. Either may
    // therefore hold points that none of its faces use.
    result.first.points = result.second.points = all.points;
    for (size_t f = 0; f < parts.size(); ++f)
        (parts[f] == outer ? result.first : result.second).faces.push_back(all.faces[f]);
    return result;
}

Point GetMiddle(const Surface& surface, size_t f)
{
    const auto& c = surface.faces[f];
    return (surface.points[c[0]] + surface.points[c[1]] + surface.points[c[2]]) / 3.0f;
}

// Distance between neighbouring upright lines. Each line stands for 0.15 * 0.15 = 0.0225 square
// millimetres, and halving the spacing makes four times as many lines.
constexpr double Spacing = 0.15;
using Column = std::vector<std::pair<float, int>>;

/// Where the upright lines of a raster go through the faces, and whether in or out.
std::vector<Column> GetColumns(const Surface& surface, int* pRows = nullptr)
{
    PointD low(1e9, 1e9, 0), high(-1e9, -1e9, 0);
    for (const Point& p : surface.points) {
        low = {std::min<double>(low.x, p.x), std::min<double>(low.y, p.y), 0};
        high = {std::max<double>(high.x, p.x), std::max<double>(high.y, p.y), 0};
    }
    // In millimetres. A jaw in micrometres would have billions of them.
    constexpr double Largest = 1000;
    // A model too large gives one empty column in one row, so callers measure nothing and can
    // still divide by the number of rows.
    if (!(std::max(high.x - low.x, high.y - low.y) < Largest)) {
        if (pRows)
            *pRows = 1;
        return std::vector<Column>(1);
    }
    // Off any flat side.
    low = low - PointD(0.0712345, 0.0812345, 0);
    // The 2 makes up for the truncation and puts a line beyond the far side: 30 mm plus the shift
    // of 0.07 gives 200 + 2 lines.
    const int nx = static_cast<int>((high.x - low.x) / Spacing) + 2;
    const int ny = static_cast<int>((high.y - low.y) / Spacing) + 2;
    if (pRows)
        *pRows = ny;
    std::vector<Column> columns(static_cast<size_t>(nx) * ny);
    for (const auto& f : surface.faces) {
        const PointD a(surface.points[f[0]]), b(surface.points[f[1]]), c(surface.points[f[2]]);
        // Twice the signed area as seen from above. Upright faces have none; they are skipped
        // because a line doesn't cross them at a single height, and the weights below divide by
        // it.
        const double area = (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
        if (area == 0)
            continue;
        const int x0 = std::max(0, int((std::min({a.x, b.x, c.x}) - low.x) / Spacing));
        const int x1 = std::min(nx - 1, int((std::max({a.x, b.x, c.x}) - low.x) / Spacing) + 1);
        const int y0 = std::max(0, int((std::min({a.y, b.y, c.y}) - low.y) / Spacing));
        const int y1 = std::min(ny - 1, int((std::max({a.y, b.y, c.y}) - low.y) / Spacing) + 1);
        for (int x = x0; x <= x1; ++x) {
            for (int y = y0; y <= y1; ++y) {
                const double px = low.x + x * Spacing, py = low.y + y * Spacing;
                // The weights of the corners at this line. Dividing by the signed area makes them
                // positive inside for either winding. Points on a side count as inside, so a line
                // exactly through a shared side would be recorded by both faces; the shift of the
                // raster makes that unlikely.
                const double u = ((b.x - px) * (c.y - py) - (b.y - py) * (c.x - px)) / area;
                const double v = ((c.x - px) * (a.y - py) - (c.y - py) * (a.x - px)) / area;
                const double w = 1 - u - v;
                if (u < 0 || v < 0 || w < 0)
                    continue;
                // Columns are stored x by x with ny entries each, and crossings are in face order,
                // so callers must sort them. Going up, +1 enters the solid and -1 leaves it.
                columns[static_cast<size_t>(x) * ny + y].emplace_back(
                    static_cast<float>(u * a.z + v * b.z + w * c.z), area > 0 ? 1 : -1);
            }
        }
    }
    return columns;
}

} // namespace

// Keeps the order of points and faces. Separate relies on it when it applies part numbers of the
// object's faces to the faces of this surface.
Surface GetSurface(const Geometry::GeometryObject& object)
{
    Surface surface;
    for (const Geometry::Vertex& vertex : object.vecVertices)
        surface.points.push_back(vertex.ptPosition);
    for (const Geometry::Face& face : object.vecFaces)
        surface.faces.push_back({static_cast<int>(face.nVertices[0]), static_cast<int>(face.nVertices[1]),
                                 static_cast<int>(face.nVertices[2])});
    return surface;
}

double GetFoldVolume(const Surface& surface)
{
    double length = 0;
    for (auto& column : GetColumns(surface)) {
        std::sort(column.begin(), column.end());
        int depth = 0;
        // Each gap between two crossings has the depth reached at its lower end. Entering at 0 and
        // 2 and leaving at 5 and 6 gives depths 1, 2, 1, so the 3 mm from 2 to 5 count, once
        // however deep the overlap. Writing i + 1 keeps an empty column from wrapping round.
        for (size_t i = 0; i + 1 < column.size(); ++i) {
            depth += column[i].second;
            if (depth > 1 || depth < 0) {
                length += column[i + 1].first - column[i].first;
            }
        }
    }
    return length * Spacing * Spacing;
}

// A line counts once however many faces it crosses, so overlaps add nothing and a hole right
// through is left out.
double GetOutlineArea(const Surface& surface)
{
    const auto columns = GetColumns(surface);
    return static_cast<double>(std::count_if(columns.begin(), columns.end(),
                                             [](const Column& column) { return !column.empty(); })) *
           Spacing * Spacing;
}

// Turns the solid into cubes, strips off a layer half a neck thick and counts the connected pieces
// that remain. Bridges narrower than the neck vanish in the stripping. All pieces but the largest
// are added up, so the result is 0 if the solid holds together.
double GetThinlyHeldVolume(const Surface& surface, double fNeck)
{
    constexpr int Coarser = 3;
    constexpr double Edge = Coarser * Spacing;
    int nRows = 0;
    const std::vector<Column> columns = GetColumns(surface, &nRows);
    const auto [low, high] = std::ranges::minmax(surface.points, {}, &Point::z);
    // Every third line in each direction is used, giving cubes of 0.45 mm; one or two lines left
    // over at the far side are dropped.
    const int nx = static_cast<int>(columns.size()) / nRows / Coarser, ny = nRows / Coarser;
    const int nz = static_cast<int>((high.z - low.z) / Edge) + 1;
    const auto isWithin = [&](int x, int y, int z) {
        return x >= 0 && y >= 0 && z >= 0 && x < nx && y < ny && z < nz;
    };
    const auto getPlace = [&](int x, int y, int z) { return (static_cast<size_t>(x) * ny + y) * nz + z; };
    std::vector<char> solid(static_cast<size_t>(nx) * ny * nz);
    for (int x = 0; x < nx; ++x) {
        for (int y = 0; y < ny; ++y) {
            Column column = columns[static_cast<size_t>(x) * Coarser * nRows + y * Coarser];
            std::ranges::sort(column);
            int nDepth = 0;
            size_t i = 0;
            for (int z = 0; z < nz; ++z) {
                // The crossings below the middle of the cube decide whether it is solid. The index
                // i carries on from cube to cube, which needs the column sorted. Any depth but
                // zero counts, so overlapping and inverted solids are filled too.
                for (; i < column.size() && column[i].first < low.z + (z + 0.5) * Edge; ++i)
                    nDepth += column[i].second;
                solid[getPlace(x, y, z)] = nDepth != 0;
            }
        }
    }
    // What is farther than half a neck from the outside.
    const int nReach = static_cast<int>(fNeck / 2 / Edge);
    std::vector<std::array<int, 3>> ball;
    for (int x = -nReach; x <= nReach; ++x) {
        for (int y = -nReach; y <= nReach; ++y) {
            for (int z = -nReach; z <= nReach; ++z) {
                if (Edge * std::hypot(x, y, z) <= fNeck / 2)
                    ball.push_back({x, y, z});
            }
        }
    }
    std::vector<char> core(solid.size());
    for (int x = 0; x < nx; ++x) {
        for (int y = 0; y < ny; ++y) {
            for (int z = 0; z < nz; ++z) {
                // Cubes beyond the grid count as empty. isWithin has to come first, since an index
                // out of range could land on another cube's place.
                core[getPlace(x, y, z)] =
                    solid[getPlace(x, y, z)] && std::ranges::all_of(ball, [&](const auto& d) {
                        return isWithin(x + d[0], y + d[1], z + d[2]) &&
                               solid[getPlace(x + d[0], y + d[1], z + d[2])];
                    });
            }
        }
    }
    size_t nAll = 0, nLargest = 0;
    std::vector<std::array<int, 3>> front;
    for (int x = 0; x < nx; ++x) {
        for (int y = 0; y < ny; ++y) {
            for (int z = 0; z < nz; ++z) {
                size_t nPart = 0;
                // Clears the mark as it queues a cube, so each is counted once and serves as its
                // own record of visits. The list takes the place of recursion, which could go very
                // deep in a large solid.
                const auto take = [&](int i, int j, int k) {
                    if (!isWithin(i, j, k) || !core[getPlace(i, j, k)])
                        return;
                    core[getPlace(i, j, k)] = 0;
                    ++nPart;
                    front.push_back({i, j, k});
                };
                for (take(x, y, z); !front.empty();) {
                    const auto [i, j, k] = front.back();
                    front.pop_back();
                    for (const int d : {-1, 1}) {
                        take(i + d, j, k);
                        take(i, j + d, k);
                        take(i, j, k + d);
                    }
                }
                nAll += nPart;
                nLargest = std::max(nLargest, nPart);
            }
        }
    }
    return static_cast<double>(nAll - nLargest) * Edge * Edge * Edge;
}

// Makes one box per face in the order of the faces, because the search uses the index of a box as
// that of its face. The surface is copied, so a temporary may be passed.
DistanceTo::DistanceTo(const Surface& surface) : surface_(surface)
{
    std::vector<Math::BoundingBox> boxes;
    for (const auto& f : surface.faces) {
        const Point &a = surface.points[f[0]], &b = surface.points[f[1]], &c = surface.points[f[2]];
        Math::BoundingBox box;
        box.ptMin = {std::min({a.x, b.x, c.x}), std::min({a.y, b.y, c.y}), std::min({a.z, b.z, c.z})};
        box.ptMax = {std::max({a.x, b.x, c.x}), std::max({a.y, b.y, c.y}), std::max({a.z, b.z, c.z})};
        boxes.push_back(box);
    }
    boxes_ = Mesh::BoxHierarchy(boxes);
}

// Searches within a small radius first and doubles it until a face is found, which keeps far boxes
// closed. A face 5 mm away is found at the fourth try, after 1, 2 and 4, with a radius of 8. If
// nothing is nearer than farthest, farthest itself is returned.
double DistanceTo::operator()(const Point& p, double farthest) const
{
    for (double reach = std::min(1.0, farthest);; reach = std::min(2 * reach, farthest)) {
        double best = reach;
        boxes_.Visit(
            [&](const Math::BoundingBox& box) {
                const auto outside = [](float low, float v, float high) {
                    return static_cast<double>(std::max({low - v, v - high, 0.0f}));
                };
                const PointD d(outside(box.ptMin.x, p.x, box.ptMax.x), outside(box.ptMin.y, p.y, box.ptMax.y),
                               outside(box.ptMin.z, p.z, box.ptMax.z));
                // Reads the current best, so boxes are ruled out more sharply as nearer faces turn
                // up.
                return d.LengthSquared() < best * best;
            },
            [&](uint32_t f) {
                const auto& c = surface_.faces[f];
                best =
                    std::min(best, GetDistance(p, PointD(surface_.points[c[0]]),
                                               PointD(surface_.points[c[1]]), PointD(surface_.points[c[2]])));
            });
        if (best < reach || reach >= farthest)
            return best;
    }
}

double GetDent(const Geometry::GeometryObject& base)
{
    const Surface model = GetSurface(base);
    const bool bUpper = base.IsUpperJawObject();
    const float zFloor = bUpper ? base.boundBox.ptMax.z : base.boundBox.ptMin.z;
    std::vector<Point> floor;
    std::ranges::copy_if(model.points, std::back_inserter(floor),
                         [&](const Point& p) { return std::abs(p.z - zFloor) < 0.01f; });
    std::ranges::sort(floor, {}, [](const Point& p) { return std::pair(p.x, p.y); });
    std::vector<Point> outline;
    // Builds the convex outline of the floor in two passes over the sorted points, out and back.
    // Corners that don't turn left are dropped, and nFirst keeps the second pass from removing
    // those of the first. It ends where it began, so the sides form a closed loop.
    for (const bool bBack : {false, true}) {
        const size_t nFirst = outline.size();
        for (const Point& p : floor) {
            while (outline.size() >= nFirst + 2 &&
                   (outline.back() - *(outline.end() - 2)).Cross(p - outline.back()).z <= 0)
                outline.pop_back();
            outline.push_back(p);
        }
        if (!bBack)
            std::ranges::reverse(floor);
    }
    const DistanceTo distance(model);
    double dent = 0;
    for (size_t i = 0; i + 1 < outline.size(); ++i) {
        const Math::Vector side = outline[i + 1] - outline[i];
        // The back may reach up to a high palate.
        if (std::min(outline[i].y, outline[i + 1].y) > base.boundBox.ptMax.y - 0.1f)
            continue;
        // Samples are at most 1 mm apart: a side of 2.5 mm gets three, and its end is left to the
        // next side. Each is tried at three heights into the model, and the limit of 20 caps the
        // dent.
        const int nSteps = static_cast<int>(side.Length()) + 1;
        for (int k = 0; k < nSteps; ++k) {
            for (const float fHeight : {1.0f, 4.0f, 7.0f}) {
                const Point p = outline[i] + side * (static_cast<float>(k) / static_cast<float>(nSteps));
                dent = std::max(dent, distance(p + Math::Vector(0, 0, bUpper ? -fHeight : fHeight), 20));
            }
        }
    }
    return dent;
}

QString DescribeParts(const Surface& model)
{
    std::vector<Geometry::Face> faces(model.faces.size());
    for (size_t f = 0; f < faces.size(); ++f)
        std::ranges::copy(model.faces[f], faces[f].nVertices.begin());
    const std::vector<uint32_t> parts =
        Geometry::NumberParts(faces, static_cast<uint32_t>(model.points.size()));
    std::vector<double> volumes;
    for (size_t f = 0; f < parts.size(); ++f) {
        volumes.resize(std::max<size_t>(volumes.size(), parts[f] + 1));
        const auto& c = model.faces[f];
        // Signed volume of the tetrahedron between face and origin. Subtracting makes solids
        // positive and closed spaces within them negative. The points are widened first because
        // large terms cancel in the sum.
        volumes[parts[f]] -=
            PointD(model.points[c[0]]).Dot(PointD(model.points[c[1]]).Cross(PointD(model.points[c[2]]))) / 6;
    }
    std::ranges::sort(volumes, std::greater());
    int nSolids = 0;
    double fSolids = 0, fBubbles = 0;
    for (const double fVolume : volumes) {
        nSolids += fVolume > 0;
        (fVolume > 0 ? fSolids : fBubbles) += fVolume;
    }
    // Sorting has put the largest solid first, so it can be taken off. Volumes of 900, 12 and -3
    // read "2 (12.00 mm3) bubbles 1 (3.00 mm3)".
    return QString("%1 (%2 mm3) bubbles %3 (%4 mm3)")
        .arg(nSolids)
        .arg(volumes.empty() ? 0 : fSolids - volumes[0], 0, 'f', 2)
        .arg(std::ssize(volumes) - nSolids)
        .arg(-fBubbles, 0, 'f', 2);
}

Wall MeasureWall(const Geometry::GeometryObject& hollow)
{
    Wall wall;
    const auto [outside, cavity] = Separate(hollow, wall.nCavities);
    const DistanceTo distance(outside);
    std::vector<double> walls;
    // Two samples per face, its middle and one corner, without regard to its size, so finely
    // meshed areas weigh more in the median. Without cavities the thicknesses stay 0.
    for (size_t f = 0; f < cavity.faces.size(); ++f) {
        walls.push_back(distance(GetMiddle(cavity, f)));
        walls.push_back(distance(cavity.points[cavity.faces[f][0]]));
    }
    if (walls.empty())
        return wall;
    std::sort(walls.begin(), walls.end());
    wall.fThinnest = walls.front();
    wall.fMedian = walls[walls.size() / 2];
    wall.fThickest = walls.back();
    return wall;
}

Drained MeasureDrains(const Geometry::GeometryObject& hollow, const Geometry::GeometryObject& drained)
{
    int cavities = 0;
    const Surface before = Separate(hollow, cavities).first, after = GetSurface(drained);
    const DistanceTo distance(after);
    const float base = hollow.IsLowerJawObject() ? hollow.boundBox.ptMin.z : hollow.boundBox.ptMax.z;
    // That of plaster isn't quite flat.
    constexpr float OnFloor = 0.1f;
    // The 99 remains in fBeside if no walls of drains are found.
    Drained result{Fixtures::Examine(after), 0, 0, 99};
    // Collects the outside without the base. It has to be complete before toRest is built, since
    // that takes a copy.
    Surface rest = before;
    rest.faces.clear();
    for (size_t f = 0; f < before.faces.size(); ++f) {
        const Point middle = GetMiddle(before, f);
        const auto& c = before.faces[f];
        if (std::abs(middle.z - base) < OnFloor)
            continue;
        rest.faces.push_back(c);
        // A face whose middle is no longer on the drained surface counts with its whole area. The
        // limit of 0.05 ends the search early, as only the comparison with 0.01 matters.
        if (distance(middle, 0.05) >= 0.01)
            result.fPierced += (before.points[c[1]] - before.points[c[0]])
                                   .Cross(before.points[c[2]] - before.points[c[0]])
                                   .Length() /
                               2;
    }
    // The walls of the drains are new.
    const DistanceTo toRest(rest), toBefore(GetSurface(hollow));
    for (size_t f = 0; f < after.faces.size(); ++f) {
        const Point middle = GetMiddle(after, f);
        // Compares with the whole hollow model, cavities included, so that their walls don't pass
        // for new. Faces near the base are left out, and distances are cut off at 5.
        if (std::abs(middle.z - base) > 0.5f && toBefore(middle, 0.05) > 0.01)
            result.fBeside = std::min(result.fBeside, toRest(middle, 5));
    }
    // Separate gives the number of parts besides the outside, hence the one added afterwards.
    Separate(drained, result.nParts);
    ++result.nParts;
    return result;
}

} // namespace Kiru::Scans
