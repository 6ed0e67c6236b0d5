/*
 * Computes, once at construction, the segments in which the plane x = 0 cuts the meshes of a
 * document, and draws them later without asking the document again. The constructor picks the
 * visible objects and their colours; Cut brings a mesh to the world and makes one segment of each
 * face that straddles the plane. The parts are a snapshot, so a later change to the document needs
 * a new outline.
 */
#include "kiru/geometry/scene/crosssectionoutline.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/math/boxcorners.h"
#include "kiru/opengl/glcontext.h"

#include <GL/gl.h>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// A corner on the plane counts to the side of greater x.
bool IsBelow(const Math::Point& p)
{
    return p.x < 0;
}

/// Between points on different sides.
Math::Point Cross(const Math::Point& a, const Math::Point& b)
{
    // The share of the way from a to b: a.x = -1 and b.x = 3 give -1 / -4 = 0.25. The points
    // differ in IsBelow, so the divisor is not 0. Setting x to 0 afterwards drops the rounding.
    Math::Point crossing = a + (b - a) * (a.x / (a.x - b.x));
    crossing.x = 0;
    return crossing;
}

std::vector<std::array<Math::Point, 2>> Cut(const GeometryObject& object, const Math::Matrix& place)
{
    // With all eight box corners on one side no face can cross, which saves transforming the
    // vertices.
    const auto nBelow = std::ranges::count_if(GetCorners(object.boundBox, place), IsBelow);
    if (nBelow == 0 || nBelow == 8)
        return {};

    std::vector<std::array<Math::Point, 2>> segments;
    std::vector<Math::Point> vertices;
    vertices.reserve(object.vecVertices.size());
    for (const Vertex& vertex : object.vecVertices)
        vertices.push_back(vertex.ptPosition * place);
    for (const Face& face : object.vecFaces) {
        const Math::Point* p[3];
        bool below[3];
        for (int i = 0; i < 3; ++i) {
            p[i] = &vertices[face.nVertices[i]];
            below[i] = IsBelow(*p[i]);
        }
        if (below[0] == below[1] && below[1] == below[2])
            continue;
        // The corner that is alone on its side.
        const int i = below[1] == below[2] ? 0 : below[0] == below[2] ? 1 : 2;
        // Both edges from the lone corner cross the plane. For x of 0, -2 and -3 corner 0 is alone
        // and the share is 0, so both ends fall on that corner.
        segments.push_back({Cross(*p[i], *p[(i + 1) % 3]), Cross(*p[i], *p[(i + 2) % 3])});
    }
    return segments;
}

} // namespace

CrossSectionOutline::CrossSectionOutline(const Geometry& document)
{
    for (const GeometryObjectRef& pObject : document.vObjects) {
        if (!pObject->IsVisible())
            continue;
        Colour colour = pObject->parameters.colour;
        const auto nGroup = static_cast<uint32_t>(pObject->GetGroupId());
        // A group's colour replaces the object's own, which stays if the group is not found.
        if (const GeometryGroup* pGroup =
                pObject->IsInGroup() ? document.GetGeometryGroup(nGroup) : nullptr) {
            if (!pGroup->IsVisible())
                continue;
            colour = pGroup->parameters.colour;
        }
        Math::Matrix place;
        auto segments = Cut(*pObject, pObject->GetWorldMatrix(place));
        if (!segments.empty())
            vecParts.push_back({colour, std::move(segments)});
    }
}

void CrossSectionOutline::Draw() const
{
    for (const Part& part : vecParts) {
        // Opaque, whatever alpha the stored colour has.
        OpenGL::GLContext::Instance()->SetColor(part.colour.r, part.colour.g, part.colour.b, 1);
        glBegin(GL_LINES);
        for (const auto& [from, to] : part.vecSegments) {
            glVertex3fv(&from.x);
            glVertex3fv(&to.x);
        }
        glEnd();
    }
}

} // namespace Kiru::Geometry
