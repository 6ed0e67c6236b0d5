/*
 * Picks the fixed outline for the jaw and scales its depth about the back ends. The lower one runs
 * from +x to -x, the upper one from -x to +x.
 */
#include "kiru/mesh/shaping/baseoutline.h"

namespace Kiru::Mesh
{

namespace
{

std::vector<Point> GetUsualOutline(bool bUpper)
{
    if (!bUpper) {
        return {{0.86f, 0.3f, 0},   {1.0f, 0.0f, 0},    {0.34f, -0.95f, 0},  {0.26f, -1.0f, 0},
                {0.2f, -1.03f, 0},  {0.11f, -1.05f, 0}, {0.0f, -1.07f, 0},   {-0.11f, -1.05f, 0},
                {-0.2f, -1.03f, 0}, {-0.26f, -1.0f, 0}, {-0.34f, -0.95f, 0}, {-1.0f, 0.0f, 0},
                {-0.86f, 0.3f, 0}};
    }
    // The stretch leaves y = 0.3 in place and takes the front from -1.01 to -1.07.
    std::vector<Point> outline{{-0.86f, 0.3f, 0},  {-1.0f, 0.0f, 0}, {-0.66f, -0.71f, 0}, {0.0f, -1.01f, 0},
                               {0.66f, -0.71f, 0}, {1.0f, 0.0f, 0},  {0.86f, 0.3f, 0}};
    // Made for a shallower base; stretched to the depth of the lower one.
    for (Point& p : outline)
        p = Point(p.x * 1.0458015f, p.y * 1.0458015f - 0.013740458f, 0);
    return outline;
}

} // namespace

std::vector<Point> GetBaseOutline(bool bUpper, float fDepth)
{
    std::vector<Point> outline = GetUsualOutline(bUpper);
    const float yEnds = outline.front().y;
    // The ends stay: at a depth of 0.5 the front goes from -1.07 to 0.3 - 1.37 * 0.5 = -0.385.
    for (Point& p : outline)
        p.y = fDepth == 1 ? p.y : yEnds - (yEnds - p.y) * fDepth;
    return outline;
}

} // namespace Kiru::Mesh
