/*
 * Gathers polygons into the mesh that the format readers share, and turns it into the vertices and
 * triangles of a GeometryObject. Readers add corners and close each polygon with EndPolygon;
 * AppendPolygons joins meshes that were read apart. FillObject then works in a fixed order: it
 * counts the triangles, paints points from pictures, moves the points to the model's frame, merges
 * those at the same place, cuts polygons into triangles and at last takes over the file's normals.
 */
#include "kiru/geometry/files/importers/polygonmesh.h"

#include "kiru/geometry/files/importers/formaterror.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/files/readlimits.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/surface/distinctpoints.h"
#include "kiru/surface/repair/polygontriangulation.h"
#include "kiru/utils/log.h"
#include "kiru/utils/stringutils.h"

#include <QDir>
#include <QImageReader>

#include <algorithm>
#include <map>
#include <numeric>

namespace Kiru::Geometry::Importers
{

using Math::Point;
using Math::Vector;

namespace
{

// Marks a place that has no vertex yet.
constexpr uint32_t Unused = 0xFFFFFFFF;
/// Cutting off ears takes long for more.
constexpr size_t MostCornersForEars = 256;
constexpr qint64 MostPixels = qint64{8192} * 8192;
constexpr size_t MostPictures = 64;

/// Places among the corners of a polygon.
using Triangle = std::array<uint32_t, 3>;

/// A fan would cover the bays of a polygon that isn't convex. False for all others, and when it can't be
/// done.
bool CutOffEars(const PolygonMesh& mesh, std::span<const uint32_t> polygon, std::vector<Triangle>& triangles)
{
    const size_t n = polygon.size();
    if (n > MostCornersForEars)
        return false;
    // The cross product of the fan's triangle 0, i, i + 1. The sum of all is the polygon's
    // direction, and a triangle against it shows that the fan folds. The corners (4,0), (1,1),
    // (0,4), (0,0) give -8 and 16, so the sum is 8 and the first one folds. Begun at (0,0), the
    // same outline gives 4 and 4, and a fan will do.
    const auto getSpan = [&](size_t i) {
        const Point& first = mesh.points[polygon[0]];
        return (mesh.points[polygon[i]] - first).Cross(mesh.points[polygon[i + 1]] - first);
    };
    Vector normal;
    for (size_t i = 1; i + 1 < n; ++i)
        normal += getSpan(i);
    bool bFanFolds = false;
    for (size_t i = 1; i + 1 < n; ++i)
        bFanFolds |= getSpan(i).Dot(normal) < 0;
    if (!bFanFolds)
        return false;

    std::vector<Point> points;
    for (const uint32_t nPoint : polygon)
        points.push_back(mesh.points[nPoint]);
    // Numbers places in the polygon, not points of the mesh, and so do the faces made from it.
    std::list<uint32_t> ring(n);
    std::iota(ring.begin(), ring.end(), 0);
    std::vector<Face> faces;
    normal = -normal;
    // Two faces are expected for each triangle, and the second of each pair is taken. Nothing is
    // added to triangles before this check, so after a failure the caller can still put a fan
    // there.
    if (!TriangulatePolygon(points, ring, faces, normal) || faces.size() != 2 * (n - 2))
        return false;
    for (size_t i = 1; i < faces.size(); i += 2)
        triangles.push_back(faces[i].nVertices);
    return true;
}

// Both ways give n - 2 triangles for n corners, which FillObject relies on when it counts them
// beforehand.
void Triangulate(const PolygonMesh& mesh, std::span<const uint32_t> polygon, std::vector<Triangle>& triangles)
{
    triangles.clear();
    if (polygon.size() > 3 && CutOffEars(mesh, polygon, triangles))
        return;
    for (uint32_t i = 1; i + 1 < polygon.size(); ++i)
        triangles.push_back({0, i, i + 1});
}

QImage LoadPicture(const std::wstring& path)
{
    QImageReader reader(QString::fromStdWString(path));
    // Asked before the picture is decoded, so that one that is too large takes no memory for its
    // pixels. The product is made in 64 bits, as it could overflow an int.
    const QSize size = reader.size();
    if (!size.isValid() || qint64{size.width()} * size.height() > MostPixels)
        return {};
    return reader.read().convertToFormat(QImage::Format_RGBA8888);
}

/// The picture repeats, and v runs upwards.
Colour Sample(const QImage& picture, const PolygonMesh::TexCoord& uv)
{
    // With 100 pixels 1.25 gives 25 and -0.25 gives 75. Exactly 1 is the far edge and not the
    // start again: it gives 100, cut to 99. NaN and infinity count as 0, since they can't be cast
    // to an int.
    const auto wrap = [](float f, int nSize) {
        const float part = f == 1 ? 1 : std::isfinite(f) ? f - std::floor(f) : 0;
        return std::min(static_cast<int>(part * static_cast<float>(nSize)), nSize - 1);
    };
    Colour colour;
    const QRgb pixel =
        picture.pixel(wrap(uv[0], picture.width()), picture.height() - 1 - wrap(uv[1], picture.height()));
    colour.SetRGB(qRed(pixel), qGreen(pixel), qBlue(pixel));
    return colour;
}

/// Returns the picture when there is only one, and it covers all.
QImage PaintTextures(PolygonMesh& mesh, const std::wstring& folder)
{
    // Grouped by name, so that a picture used by several ranges is loaded once. The pointers hold
    // as long as mesh.textures doesn't change.
    std::map<std::string, std::vector<const PolygonMesh::Texture*>> uses;
    for (const PolygonMesh::Texture& texture : mesh.textures)
        uses[texture.name].push_back(&texture);
    if (mesh.texCoords.empty() || uses.size() > MostPictures)
        return {};
    QImage picture;
    size_t nCovered = 0;
    for (const auto& [name, textures] : uses) {
        const std::wstring path = FindBeside(folder, name);
        picture = path.empty() ? QImage() : LoadPicture(path);
        if (picture.isNull()) {
            Utils::Log("Importer::Import texture '%.200s' not found beside the model", name.c_str());
            continue;
        }
        // Not before a picture is found, so that a mesh without colours otherwise stays without. A
        // point with several corners keeps the colour of the last one.
        mesh.colours.resize(mesh.points.size());
        for (const PolygonMesh::Texture* pTexture : textures) {
            for (uint32_t i = mesh.GetFirstCorner(pTexture->nFirst); i < mesh.GetFirstCorner(pTexture->nEnd);
                 ++i)
                mesh.colours[mesh.corners[i]] = Sample(picture, mesh.texCoords[i]);
            nCovered += pTexture->nEnd - pTexture->nFirst;
        }
    }
    // One polygon outside the picture is enough to do without it, since FillObject would give that
    // polygon coordinates too.
    return uses.size() == 1 && nCovered == mesh.ends.size() ? picture : QImage();
}

/// Unless they contradict the faces, which decide what is outside.
void TakeNormals(const std::vector<Vector>& normals, GeometryObject& object)
{
    for (size_t i = 0; i < normals.size(); ++i) {
        const Vector normal = GetUnit(normals[i]);
        Vector& own = object.vecVertices[i].vNormal;
        if (IsFinite(normal) && normal.Dot(own) > 0)
            own = normal;
    }
}

} // namespace

void PolygonMesh::EndPolygon()
{
    // Comes before the count is narrowed to 32 bits.
    if (corners.size() > 3 * MostFaces)
        throw FormatError(Fault::TooLarge);
    ends.push_back(static_cast<uint32_t>(corners.size()));
}

void PolygonMesh::AppendPolygons(const PolygonMesh& other)
{
    if (corners.size() + other.corners.size() > 3 * MostFaces)
        throw FormatError(Fault::TooLarge);
    // Must come before the corners are added, as it shifts by their old number: behind 6 corners
    // the ends 3 and 6 become 9 and 12.
    for (const uint32_t nEnd : other.ends)
        ends.push_back(static_cast<uint32_t>(corners.size()) + nEnd);
    if (!other.texCoords.empty()) {
        // Zeros stand in for earlier corners without coordinates, and the last resize does the
        // same when the other mesh has none. So texCoords stays empty or as long as corners.
        texCoords.resize(corners.size());
        texCoords.insert(texCoords.end(), other.texCoords.begin(), other.texCoords.end());
    }
    corners.insert(corners.end(), other.corners.begin(), other.corners.end());
    if (!texCoords.empty())
        texCoords.resize(corners.size());
}

void PolygonMesh::PaintPolygon(size_t nPolygon, const Colour& colour)
{
    colours.resize(points.size());
    for (const uint32_t nPoint : GetPolygon(nPolygon))
        colours[nPoint] = colour;
}

Colour MakeColour(double red, double green, double blue)
{
    // A NaN fails f > 0 and becomes 0.
    const auto cut = [](double f) { return f > 0 ? static_cast<float>(std::min(f, 1.0)) : 0.0f; };
    return {cut(red), cut(green), cut(blue), 1};
}

std::wstring FindBeside(const std::wstring& folder, std::string_view name)
{
    // Without a separator find_last_of gives npos, and 1 more wraps to 0, so nothing is cut off.
    // From "maps/skin.png" "skin.png" is left.
    name.remove_prefix(name.find_last_of("/\\") + 1);
    const QString wanted = QString::fromStdWString(StringUtils::FromLocal8Bit(std::string(name)));
    const QDir directory(QString::fromStdWString(folder));
    const QStringList files = directory.entryList(QDir::Files | QDir::NoSymLinks, QDir::NoSort);
    // Two rounds, so that an exact match wins over one that differs in capitals, whichever is
    // listed first.
    for (const Qt::CaseSensitivity sensitivity : {Qt::CaseSensitive, Qt::CaseInsensitive}) {
        for (const QString& file : files) {
            if (file.compare(wanted, sensitivity) == 0)
                return directory.filePath(file).toStdWString();
        }
    }
    return {};
}

void FillObject(PolygonMesh mesh, const std::wstring& folder, const Studies::ImportSettings& settings,
                GeometryObject& object)
{
    size_t nTriangles = 0;
    // Polygons with fewer than three corners count 0 instead of wrapping round; one with five
    // counts 3.
    for (size_t i = 0; i < mesh.ends.size(); ++i)
        nTriangles += std::max<size_t>(mesh.GetPolygon(i).size(), 2) - 2;
    if (nTriangles == 0 || nTriangles > MostFaces)
        throw FormatError(nTriangles == 0 ? Fault::NoFaces : Fault::TooLarge);
    object.imgTexture = PaintTextures(mesh, folder);

    // One corner in the void would take the size, the view and every distance of the case with it.
    std::vector<bool> inReach(mesh.points.size());
    for (size_t i = 0; i < mesh.points.size(); ++i) {
        Point& p = mesh.points[i];
        inReach[i] = IsWithinReach(p);
        p = inReach[i] ? Point(-p.x, p.y, p.z) + settings.offset : Point(NAN, NAN, NAN);
    }
    const std::vector<uint32_t> places = NumberDistinctPoints(mesh.points);
    std::vector<uint32_t> vertexOfPlace(mesh.points.size(), Unused);
    object.vecVertices.reserve(std::min(mesh.points.size(), mesh.corners.size()));
    object.vecFaces.reserve(nTriangles);
    // Makes a vertex at the first use of its place, so points that no triangle needs make none. At
    // a shared place the first point used decides the colour.
    const auto getVertex = [&](uint32_t nPoint) {
        uint32_t& nVertex = vertexOfPlace[places[nPoint]];
        if (nVertex == Unused) {
            nVertex = object.GetVertexCount();
            object.vecVertices.emplace_back(mesh.points[nPoint]).colour =
                mesh.colours.empty() ? Colour() : mesh.colours[nPoint];
        }
        return nVertex;
    };

    std::vector<Triangle> triangles;
    for (size_t nPolygon = 0; nPolygon < mesh.ends.size(); ++nPolygon) {
        const std::span<const uint32_t> polygon = mesh.GetPolygon(nPolygon);
        if (!std::ranges::all_of(polygon, [&](uint32_t nPoint) { return inReach[nPoint]; }))
            continue;
        Triangulate(mesh, polygon, triangles);
        for (Triangle& triangle : triangles) {
            Face& face = object.vecFaces.emplace_back();
            face.nVertices = {getVertex(polygon[triangle[0]]), getVertex(polygon[triangle[1]]),
                              getVertex(polygon[triangle[2]])};
            face.nFlags = FaceInVertexNormals;
            face.nSmooth = 1;
            // The places are swapped along with the vertices, so that each vertex keeps its own
            // texture coordinates.
            if (settings.reverseWinding) {
                std::swap(face.nVertices[0], face.nVertices[2]);
                std::swap(triangle[0], triangle[2]);
            }
            if (object.imgTexture.isNull())
                continue;
            FaceTexCoords& coords = object.vecTexCoords.emplace_back();
            for (size_t i = 0; i < 3; ++i) {
                // The first row of a texture is its top.
                const auto [u, v] = mesh.texCoords[mesh.GetFirstCorner(nPolygon) + triangle[i]];
                coords.uv[2 * i] = u;
                coords.uv[2 * i + 1] = 1 - v;
            }
        }
    }
    if (object.vecFaces.empty())
        throw FormatError(Fault::NoFaceInReach);
    if (object.vecFaces.size() != nTriangles)
        Utils::Log("Importer::Import %zu triangles without a place left out",
                   nTriangles - object.vecFaces.size());
    // Has to come before TakeNormals, which compares the file's normals with those in the object.
    object.GeometryChanged();

    // Mirrored like the points, and turned: the model's normals look into the solid.
    std::vector<Vector> normals(mesh.normals.empty() ? 0 : object.vecVertices.size());
    // Points at the same place add up their normals. When a triangle is mirrored in x, its cross
    // product goes from (x, y, z) to (x, -y, -z), so the signs here follow the faces.
    for (size_t i = 0; i < mesh.normals.size(); ++i) {
        const Vector& n = mesh.normals[i];
        if (const uint32_t nVertex = vertexOfPlace[places[i]]; nVertex != Unused)
            normals[nVertex] += Vector(n.x, -n.y, -n.z) * (settings.reverseWinding ? -1.0f : 1.0f);
    }
    TakeNormals(normals, object);
}

} // namespace Kiru::Geometry::Importers
