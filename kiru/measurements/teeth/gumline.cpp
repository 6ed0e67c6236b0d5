#include "kiru/measurements/teeth/gumline.h"

#include "kiru/math/angles.h"
#include "kiru/surface/facesearch.h"

#include <algorithm>
#include <optional>

namespace Kiru::Measurements
{

namespace
{

using Math::Point;
using Math::PointD;
using Math::Vector;
using Math::VectorD;

/// Of the walk over the surface, in millimetres.
constexpr float Step = 0.3f;
constexpr int StepsUp = 8;
constexpr int StepsDown = 24;
/// The surface is looked at through a window of this radius, so that a coarse scan is as smooth as a fine
/// one.
constexpr float Window = 1.2f;
/// A fold is measured between two places, this many steps before and behind it.
constexpr int HalfFold = 3;
/// A fold this near to the marked point is the one that was meant.
constexpr float Near = 1;

/// How high the crown is above the outer and the inner gum line, for each kind of tooth.
struct CrownHeight {
    float fOuter;
    float fInner;
};
constexpr CrownHeight UpperHeights[] = {{9.2f, 5.2f}, {7.5f, 4.5f}, {8.4f, 5.2f}, {7.2f, 4.4f},
                                        {5.9f, 4.5f}, {5.3f, 4.7f}, {5.1f, 3.2f}, {1.9f, 0.6f}};
constexpr CrownHeight LowerHeights[] = {{7.5f, 6.6f}, {8.0f, 7.0f}, {8.8f, 6.7f}, {6.6f, 4.3f},
                                        {5.6f, 4.0f}, {5.5f, 4.2f}, {4.3f, 3.9f}, {3.2f, 2.8f}};
/// How much the heights differ from patient to patient.
constexpr float HeightSpread = 1.2f;

class GumLineSearch
{
public:
    GumLineSearch(const Mesh::BoxHierarchy& hierarchy, std::span<const Geometry::Vertex> vertices,
                  std::span<const Geometry::Face> faces, const Vector& up, const Vector& outwards)
        : hierarchy_(hierarchy), vertices_(vertices), faces_(faces), up_(up), outwards_(outwards)
    {
    }

    /// How much better a fold further down the tooth agrees with being the gum line than any that is near the
    /// marked point, which lies this far below the biting edge.
    float Compare(const Point& marked, float fHeight, float fUsualHeight) const
    {
        std::vector<float> slopes = Walk(marked, -Step, StepsUp);
        std::ranges::reverse(slopes);
        const int nMarked = static_cast<int>(slopes.size()) - 1;
        const std::vector<float> down = Walk(marked, Step, StepsDown);
        if (down.empty())
            return 0;
        slopes.insert(slopes.end(), down.begin() + 1, down.end());

        constexpr float None = -100;
        float fNear = None, fBelow = None;
        for (int i = HalfFold; i + HalfFold < std::ssize(slopes); ++i) {
            const float fWay = static_cast<float>(i - nMarked) * Step;
            const float fFold =
                slopes[static_cast<size_t>(i + HalfFold)] - slopes[static_cast<size_t>(i - HalfFold)];
            const float fUnusual = (fHeight + fWay - fUsualHeight) / HeightSpread;
            const float fRank = std::min(fFold, 45.0f) / 8 - fUnusual * fUnusual / 2;
            float& fBest = fWay < Near + Step / 2 ? fNear : fBelow;
            fBest = std::max(fBest, fRank);
        }
        return fNear > None && fBelow > None ? fBelow - fNear : 0;
    }

private:
    struct Patch {
        Point middle;
        Vector normal;
    };

    /// Of the side that faces outwards: the other side of a thin tooth may be near.
    std::optional<Patch> Look(const Point& p) const
    {
        PointD sum;
        VectorD normal;
        double fSum = 0;
        for (const uint32_t f : Geometry::FindFacesAround(hierarchy_, vertices_, faces_, p, Window)) {
            const auto& [a, b, c] = faces_[f].nVertices;
            const Point& corner = vertices_[a].ptPosition;
            // Looks into the solid, as the normals of all faces do.
            const Vector area = -(vertices_[b].ptPosition - corner).Cross(vertices_[c].ptPosition - corner);
            const auto fArea = static_cast<float>(area.Length());
            if (area.Dot(outwards_) < -0.3f * fArea)
                continue;
            const Point centroid = Geometry::GetCentroid(vertices_, faces_[f]);
            const auto fWeight = 1 - static_cast<float>(centroid.Distance(p)) / Window;
            sum += PointD(centroid) * (fArea * fWeight);
            normal += VectorD(area) * fWeight;
            fSum += fArea * fWeight;
        }
        if (fSum <= 0)
            return {};
        return Patch{Point(sum / fSum), GetUnit(Vector(normal))};
    }

    /// How many degrees the surface leans back at each step. A negative step goes up.
    std::vector<float> Walk(Point p, float fStep, int nSteps) const
    {
        std::vector<float> slopes;
        const Vector along = up_.Cross(outwards_);
        for (int i = 0; i < nSteps; ++i) {
            const std::optional<Patch> patch = Look(p);
            if (!patch)
                break;
            const Vector& normal = patch->normal;
            p -= normal * normal.Dot(p - patch->middle);
            slopes.push_back(std::atan2(normal.Dot(up_), normal.Dot(outwards_)) * Math::DegreesPerRadian);
            Vector down = GetUnit(normal.Cross(along));
            if (down.Dot(up_) > 0)
                down = -down;
            p += down * fStep;
        }
        return slopes;
    }

    const Mesh::BoxHierarchy& hierarchy_;
    std::span<const Geometry::Vertex> vertices_;
    std::span<const Geometry::Face> faces_;
    Vector up_;
    Vector outwards_;
};

} // namespace

bool IsGumLineOnCrown(const Mesh::BoxHierarchy& hierarchy, std::span<const Geometry::Vertex> vertices,
                      std::span<const Geometry::Face> faces, uint32_t nTooth, std::span<const Point> points,
                      float fSize)
{
    const Point& outer = points.front();
    const Point& inner = points.back();
    const Point &outerEdge = points[1], &innerEdge = points[points.size() - 2];
    const Vector up = GetUnit((outerEdge + innerEdge) / 2 - (outer + inner) / 2);
    const Vector across = outer - inner;
    const Vector outwards = GetUnit(across - up * up.Dot(across));
    const CrownHeight& usual = (nTooth < 16 ? UpperHeights : LowerHeights)[nTooth % 8];
    const auto compare = [&](const Point& gum, const Point& edge, const Vector& side, float fUsual) {
        const float fBelow = GumLineSearch(hierarchy, vertices, faces, up, side)
                                 .Compare(gum, std::abs(up.Dot(edge - gum)), fUsual);
        // Neither side settles it for both.
        return std::clamp(fBelow, -1.5f, 6.0f);
    };
    // Where a molar has hardly come through, what folds below the marks is the gum itself.
    constexpr float HalfErupted = 0.2f;
    const auto isLow = [&](const Point& gum, const Point& edge, float fUsual) {
        return std::abs(up.Dot(edge - gum)) < HalfErupted * fSize * fUsual;
    };
    if (nTooth % 8 >= 5 && (isLow(outer, outerEdge, usual.fOuter) || isLow(inner, innerEdge, usual.fInner)))
        return false;
    constexpr float Doubtful = 2.3f;
    return compare(outer, outerEdge, outwards, fSize * usual.fOuter) +
               compare(inner, innerEdge, -outwards, fSize * usual.fInner) >
           Doubtful;
}

} // namespace Kiru::Measurements
