/*
 * Reports as CSV what has become of the vertices, by comparing the origin that a caller has set
 * with the present position and the deleted flag. A point is written with spaces between its
 * numbers, so that it stays one column.
 */
#include "kiru/mesh/mesh.h"

#include <charconv>
#include <cmath>

namespace Kiru::Mesh
{

std::string PointToString(const Point& p)
{
    // Long enough for the largest float with its six decimals.
    char text[160];
    // A number takes at most 47 characters: sign, 39 digits, point and six decimals. Three of them
    // and two spaces make 143.
    char* end = text;
    for (float coordinate : {p.x, p.y, p.z}) {
        if (end != text)
            *end++ = ' ';
        end = std::to_chars(end, std::end(text), static_cast<double>(coordinate), std::chars_format::fixed, 6)
                  .ptr;
    }
    return {text, end};
}

std::string Mesh::GetChangesCsv() const
{
    constexpr float smallestMove = 0.001f;
    std::string report = "index,state,origin,position\n";
    const auto addLine = [&](int v, const char* state, const std::string& origin,
                             const std::string& position) {
        report += std::to_string(v) + ',' + state + ',' + origin + ',' + position + '\n';
    };
    for (int v = 0; v < GetVertexCount(); ++v) {
        const Vertex& vertex = vecVertices[v];
        const bool isNew = std::isnan(vertex.ptOrigin.x);
        if (vertex.bDeleted) {
            // A vertex that was added and deleted again leaves no line.
            if (!isNew)
                addLine(v, "deleted", PointToString(vertex.ptOrigin), "");
        } else if (isNew) {
            addLine(v, "added", "", PointToString(vertex.ptPosition));
        } else {
            // A shift of 0.0005 still counts as unchanged.
            const bool isUnchanged = vertex.ptOrigin.Distance(vertex.ptPosition) < smallestMove;
            addLine(v, isUnchanged ? "unchanged" : "moved", PointToString(vertex.ptOrigin),
                    PointToString(vertex.ptPosition));
        }
    }
    return report;
}

} // namespace Kiru::Mesh
