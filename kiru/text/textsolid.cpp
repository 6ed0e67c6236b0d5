#include "kiru/text/textsolid.h"

#include "kiru/mesh/boolean/areatriangulator.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/log.h"

#include <QFont>
#include <QFontDatabase>
#include <QLineF>
#include <QPainterPath>
#include <QTransform>

#include <algorithm>
#include <cmath>
#include <map>

namespace Kiru::Text
{

namespace
{

using Outlines = std::vector<QPolygonF>;

/// Curves are flattened to within a part of a pixel, so the outlines are worked on this large and scaled
/// down.
constexpr int Pixels = 256;
/// Windows rounds the width of a letter to whole pixels. In this size they are the units of the font itself,
/// and a text is as wide on every system.
constexpr int FontPixels = 2048;
constexpr double MillimetresPerPoint = 4.0 / 3;
/// In these pixels: corners nearer to each other are one.
constexpr double ShortestEdge = 0.1;
/// In millimetres.
constexpr double LongestEdge = 1;

double GetArea(const QPolygonF& outline)
{
    double sum = 0;
    for (int i = 0; i < outline.size(); ++i) {
        const QPointF &a = outline[i], &b = outline[(i + 1) % outline.size()];
        sum += a.x() * b.y() - a.y() * b.x();
    }
    return sum / 2;
}

/// The outlines in runs from left to right that don't reach into each other: mostly a letter each.
std::vector<Outlines> GroupOutlines(const QList<QPolygonF>& outlines)
{
    std::multimap<double, const QPolygonF*> byLeftEnd;
    for (const QPolygonF& outline : outlines)
        byLeftEnd.emplace(outline.boundingRect().left(), &outline);
    std::vector<Outlines> groups;
    double right = 0;
    for (const auto& [left, pOutline] : byLeftEnd) {
        if (groups.empty() || left > right + ShortestEdge) {
            groups.emplace_back();
            right = left;
        }
        groups.back().push_back(*pOutline);
        right = std::max(right, pOutline->boundingRect().right());
    }
    return groups;
}

/// Accents and strokes are often laid over their letter.
Outlines UniteOutlines(const Outlines& outlines)
{
    QPainterPath path;
    path.setFillRule(Qt::WindingFill);
    for (const QPolygonF& outline : outlines) {
        path.addPolygon(outline);
        path.closeSubpath();
    }
    const auto isSame = [](const QPointF& a, const QPointF& b) {
        return QLineF(a, b).length() < ShortestEdge;
    };
    Outlines united;
    for (QPolygonF outline : path.simplified().toSubpathPolygons()) {
        outline.erase(std::unique(outline.begin(), outline.end(), isSame), outline.end());
        while (outline.size() > 1 && isSame(outline.first(), outline.last()))
            outline.removeLast();
        if (outline.size() >= 3 && std::abs(GetArea(outline)) > 1)
            united.push_back(std::move(outline));
    }
    return united;
}

/// Where outlines touch at a corner, four walls would meet at one edge. Each gives way a little.
void PartOutlines(Outlines& outlines)
{
    const auto getKey = [](const QPointF& p) {
        return std::pair(std::lround(p.x() * 64), std::lround(p.y() * 64));
    };
    std::map<std::pair<long, long>, int> counts;
    for (const QPolygonF& outline : outlines) {
        for (const QPointF& p : outline)
            ++counts[getKey(p)];
    }
    for (QPolygonF& outline : outlines) {
        const int n = outline.size();
        for (int i = 0; i < n; ++i) {
            const QPointF p = outline[i];
            if (counts[getKey(p)] < 2)
                continue;
            for (const QPointF& neighbour : {outline[(i + 1) % n], outline[(i + n - 1) % n]})
                outline[i] += (neighbour - p) * (ShortestEdge / 2 / QLineF(p, neighbour).length());
        }
    }
}

/// Whatever way the font winds them: an outline within an odd number of others goes around a hole.
void OrientOutlines(Outlines& outlines)
{
    for (QPolygonF& outline : outlines) {
        const QPointF probe = (outline[0] + outline[1]) / 2;
        const auto nAround = std::ranges::count_if(outlines, [&](const QPolygonF& other) {
            return &other != &outline && other.containsPoint(probe, Qt::OddEvenFill);
        });
        if ((nAround % 2 == 1) != (GetArea(outline) < 0))
            std::reverse(outline.begin(), outline.end());
    }
}

void SubdivideOutlines(Outlines& outlines)
{
    for (QPolygonF& outline : outlines) {
        QPolygonF divided;
        for (int i = 0; i < outline.size(); ++i) {
            const QLineF edge(outline[i], outline[(i + 1) % outline.size()]);
            const int n = std::max(1, static_cast<int>(edge.length() / LongestEdge));
            for (int k = 0; k < n; ++k)
                divided.append(edge.pointAt(static_cast<double>(k) / n));
        }
        outline = std::move(divided);
    }
}

void AddFace(Geometry::MeshArrays& solid, uint32_t a, uint32_t b, uint32_t c)
{
    solid.faces.emplace_back().nVertices = {a, b, c};
}

/// Returns the numbers of its corners: twice as much is that of the upper vertex.
Mesh::Boolean::PolygonLoop ExtrudeOutline(const QPolygonF& outline, float fDepth, Geometry::MeshArrays& solid)
{
    Mesh::Boolean::PolygonLoop loop;
    for (const QPointF& p : outline) {
        loop.push_back(static_cast<uint32_t>(solid.vertices.size() / 2));
        for (const float z : {fDepth, 0.0f})
            solid.vertices.emplace_back(Math::Point(static_cast<float>(p.x()), static_cast<float>(p.y()), z));
    }
    for (size_t i = 0; i < loop.size(); ++i) {
        const uint32_t from = 2 * loop[i], to = 2 * loop[(i + 1) % loop.size()];
        AddFace(solid, from, to, from + 1);
        AddFace(solid, from + 1, to, to + 1);
    }
    return loop;
}

void TriangulateCaps(std::vector<Mesh::Boolean::PolygonLoop>& loops, Geometry::MeshArrays& solid)
{
    Mesh::Boolean::AreaTriangulator triangulator;
    for (size_t v = 0; v < solid.vertices.size(); v += 2)
        triangulator.points.push_back({solid.vertices[v].ptPosition.x, solid.vertices[v].ptPosition.y});
    triangulator.Triangulate2D(loops);
    for (const auto& [a, b, c] : triangulator.triangles) {
        AddFace(solid, 2 * a, 2 * c, 2 * b);
        AddFace(solid, 2 * a + 1, 2 * b + 1, 2 * c + 1);
    }
}

} // namespace

QFont GetLetterFont(double fPoints)
{
    static const QString family = [] {
        const int nFont = QFontDatabase::addApplicationFont(":/fonts/LiberationSans-Regular.ttf");
        if (nFont < 0)
            Utils::Log("GetLetterFont The program's own font can't be loaded");
        return QFontDatabase::applicationFontFamilies(nFont).value(0, "Arial");
    }();
    QFont font(family);
    font.setPointSizeF(fPoints);
    return font;
}

std::vector<QPolygonF> GetTextOutlines(const QString& text, const QFont& font)
{
    QFont large = font;
    large.setPixelSize(FontPixels);
    large.setHintingPreference(QFont::PreferNoHinting);
    QPainterPath path;
    path.addText(0, 0, large, text);

    const auto toPixels = QTransform::fromScale(double{Pixels} / FontPixels, double{Pixels} / FontPixels);
    const double size = font.pointSizeF() > 0 ? font.pointSizeF() * MillimetresPerPoint : font.pixelSize();
    const QTransform toMillimetres = QTransform::fromScale(size / Pixels, size / Pixels);
    Outlines all;
    for (const Outlines& group : GroupOutlines(path.toSubpathPolygons(toPixels))) {
        Outlines outlines = UniteOutlines(group);
        PartOutlines(outlines);
        OrientOutlines(outlines);
        for (const QPolygonF& outline : outlines)
            all.push_back(toMillimetres.map(outline));
    }
    return all;
}

Geometry::MeshArrays MakeTextSolid(const QString& text, const QFont& font, float fDepth)
{
    Outlines outlines = GetTextOutlines(text, font);
    if (outlines.empty())
        return {};
    SubdivideOutlines(outlines);
    Geometry::MeshArrays solid;
    std::vector<Mesh::Boolean::PolygonLoop> loops;
    for (const QPolygonF& outline : outlines)
        loops.push_back(ExtrudeOutline(outline, fDepth, solid));
    TriangulateCaps(loops, solid);
    if (Geometry::IsSolid(solid.vertices, solid.faces))
        return solid;
    Utils::Log("MakeTextSolid The outlines give no closed solid");
    return {};
}

} // namespace Kiru::Text
