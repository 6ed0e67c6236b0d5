#pragma once

#include "kiru/math/colour.h"
#include "kiru/math/points.h"

#include <array>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace Kiru::Studies
{
struct ImportSettings;
}

namespace Kiru::Geometry
{

class GeometryObject;

namespace Importers
{

/// What a file holds, all of it as one mesh and still in the scanner's frame.
struct PolygonMesh {
    using TexCoord = std::array<float, 2>;
    /// A picture on the polygons from the first to before the end, by the name that the file gives it.
    struct Texture {
        std::string name;
        size_t nFirst = 0;
        size_t nEnd = 0;
    };

    std::span<const uint32_t> GetPolygon(size_t nPolygon) const
    {
        return {corners.data() + GetFirstCorner(nPolygon), corners.data() + ends[nPolygon]};
    }
    uint32_t GetFirstCorner(size_t nPolygon) const { return nPolygon == 0 ? 0 : ends[nPolygon - 1]; }
    /// Of the corners since the last one.
    void EndPolygon();
    /// Polygons that were read apart, over the same points.
    void AppendPolygons(const PolygonMesh& other);
    /// Colours belong to points, so neighbours share those of their border.
    void PaintPolygon(size_t nPolygon, const Colour& colour);

    std::vector<Math::Point> points;
    /// Each is empty or has one entry for each point. Normals look outwards; a zero one is none.
    std::vector<Math::Vector> normals;
    std::vector<Colour> colours;
    /// The points of one polygon after the other; the readers have made sure that they exist.
    std::vector<uint32_t> corners;
    /// Where each polygon ends among the corners.
    std::vector<uint32_t> ends;
    /// Empty, or one for each corner.
    std::vector<TexCoord> texCoords;
    std::vector<Texture> textures;
    /// What the reader had to leave out, in the user's words.
    std::string omission;
};

/// From channels between 0 and 1; what is beyond is cut off.
Colour MakeColour(double red, double green, double blue);

/// The file of this name in the folder, whatever folders the name itself has and however it is capitalised;
/// empty when there is none. So a model can't make the editor read anything else.
std::wstring FindBeside(const std::wstring& folder, std::string_view name);

// The readers of the formats. They throw a FormatError.
PolygonMesh ReadTextStl(std::string_view bytes);
PolygonMesh ReadPly(std::string_view bytes);
PolygonMesh ReadVrml(std::string_view bytes);
/// Materials that aren't found in the folder are done without.
PolygonMesh ReadObj(std::string_view bytes, const std::wstring& folder);

/// Makes the mesh that of the object, as one of triangles would be: in the model's frame, with one vertex for
/// each place, in the order in which the triangles use them. Pictures from the folder colour the vertices; a
/// single one becomes the object's texture as well. Throws a FormatError when no triangle is left.
void FillObject(PolygonMesh mesh, const std::wstring& folder, const Studies::ImportSettings& settings,
                GeometryObject& object);

} // namespace Importers
} // namespace Kiru::Geometry
