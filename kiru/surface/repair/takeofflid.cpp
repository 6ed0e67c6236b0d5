#include "kiru/surface/repair/takeofflid.h"

#include "kiru/surface/meshparts.h"

#include <algorithm>
#include <cfloat>

namespace Kiru::Geometry
{

bool TakeOffLid(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    // In millimetres, and in square ones. No scanner writes triangles as long, and a lid has some that reach
    // across the arch. Those in the walls of a model don't, or lie in smaller patches.
    constexpr float LongestOfScan = 4, AcrossArch = 25;
    constexpr double SmallestLid = 600;
    // The border of a scan is never as level as the floor of a model.
    constexpr float MostLevel = 1;
    // A lid hangs on that border, with one place in its middle at most. Walls end somewhere else.
    constexpr uint32_t MostOwnVertices = 1;
    const auto getLength = [&](const Face& face) {
        const auto& [a, b, c] = face.nVertices;
        const Math::Point &p = vertices[a].ptPosition, &q = vertices[b].ptPosition,
                          &r = vertices[c].ptPosition;
        return std::max({p.Distance(q), q.Distance(r), r.Distance(p)});
    };
    std::vector<Face> spans;
    std::vector<bool> onScan(vertices.size());
    for (const Face& face : faces) {
        if (getLength(face) > LongestOfScan) {
            spans.push_back(face);
            continue;
        }
        for (const uint32_t v : face.nVertices)
            onScan[v] = true;
    }
    if (spans.empty())
        return false;

    struct Span {
        Math::Vector outwards;
        float fLongest = 0;
        uint32_t nOwnVertices = 0;
        float fLowest = FLT_MAX;
        float fHighest = -FLT_MAX;
    };
    const std::vector<uint32_t> numbers = NumberParts(spans, static_cast<uint32_t>(vertices.size()));
    const std::vector<PartSize> sizes = MeasureParts(vertices, spans, numbers);
    std::vector<Span> parts(sizes.size());
    for (size_t f = 0; f < spans.size(); ++f) {
        const auto& [a, b, c] = spans[f].nVertices;
        const Math::Point& corner = vertices[a].ptPosition;
        parts[numbers[f]].outwards +=
            (vertices[c].ptPosition - corner).Cross(vertices[b].ptPosition - corner);
    }
    for (size_t f = 0; f < spans.size(); ++f) {
        Span& part = parts[numbers[f]];
        part.fLongest = std::max(part.fLongest, getLength(spans[f]));
        const Math::Vector outwards = Math::GetUnit(part.outwards);
        for (const uint32_t v : spans[f].nVertices) {
            const auto fHeight = static_cast<float>(outwards.Dot(vertices[v].ptPosition));
            part.fLowest = std::min(part.fLowest, fHeight);
            part.fHighest = std::max(part.fHighest, fHeight);
            // Each is counted once.
            part.nOwnVertices += !onScan[v];
            onScan[v] = true;
        }
    }
    bool bLid = false;
    for (size_t nPart = 0; nPart < parts.size(); ++nPart) {
        const Span& part = parts[nPart];
        bLid |= part.fLongest > AcrossArch && sizes[nPart].fArea > SmallestLid &&
                part.nOwnVertices <= MostOwnVertices && part.fHighest - part.fLowest > MostLevel;
    }
    if (!bLid)
        return false;
    // It may hang together by smaller triangles.
    size_t nSpan = 0, nKept = 0;
    for (const Face& face : faces) {
        if (getLength(face) <= LongestOfScan || parts[numbers[nSpan++]].nOwnVertices > MostOwnVertices)
            faces[nKept++] = face;
    }
    faces.resize(nKept);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry
