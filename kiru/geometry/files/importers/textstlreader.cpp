/*
 * Reads an STL text word by word into a polygon mesh. Each vertex line adds a point of its own, so
 * the corners simply count up and no point is shared. Two flags follow the structure: bInFacet
 * lasts from facet to endfacet, and bEnded tells whether a closing line came after the last facet.
 */
#include "kiru/geometry/files/importers/polygonmesh.h"
#include "kiru/geometry/files/importers/textscanner.h"

namespace Kiru::Geometry::Importers
{

namespace
{

/// Some programs write in capitals.
bool Is(std::string_view word, std::string_view keyword)
{
    // Setting the bit 0x20 makes a capital small, V (0x56) to v (0x76), so the keyword must be
    // given in small letters.
    return std::ranges::equal(word, keyword, [](char a, char b) { return (a | 0x20) == b; });
}

} // namespace

PolygonMesh ReadTextStl(std::string_view bytes)
{
    std::string storage;
    TextScanner in(DecodeText(bytes, storage));
    PolygonMesh mesh;
    const auto isFacetOpen = [&] { return mesh.corners.size() != mesh.GetFirstCorner(mesh.ends.size()); };
    bool bInFacet = false;
    bool bEnded = false;
    while (in.FindWord()) {
        const std::string_view word = in.ReadWord();
        if (Is(word, "vertex") && bInFacet) {
            mesh.corners.push_back(static_cast<uint32_t>(mesh.points.size()));
            mesh.points.push_back(in.ReadPoint());
        } else if (Is(word, "facet") && !isFacetOpen()) {
            bInFacet = true;
            bEnded = false;
        } else if (Is(word, "normal")) {
            // The order of the corners says it better, and not all programs write numbers here.
            for (int i = 0; i < 3; ++i)
                in.ReadWord();
        } else if (Is(word, "endloop") || Is(word, "endfacet")) {
            // The endfacet that follows an endloop finds no open corners and so adds no second
            // polygon.
            if (isFacetOpen())
                mesh.EndPolygon();
            // After endloop the facet still lacks its endfacet, so a text that stops there is
            // refused.
            bInFacet = Is(word, "endloop");
        } else if ((Is(word, "solid") || Is(word, "endsolid") || Is(word, "end") || Is(word, "color")) &&
                   !isFacetOpen()) {
            bInFacet = false;
            bEnded = Is(word, "endsolid") || Is(word, "end");
            in.SkipRestOfLine();
        } else if (!Is(word, "outer") && !Is(word, "loop")) {
            in.Refuse(Fault::UnexpectedText);
        }
    }
    // Between two facets, nothing else tells a file that was cut short.
    if (bInFacet || (!bEnded && !mesh.ends.empty()))
        in.Refuse(Fault::EndsEarly);
    return mesh;
}

} // namespace Kiru::Geometry::Importers
