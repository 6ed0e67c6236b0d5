#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/wallclimb.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct ModelFloor {
    /// Out of what the model stands on.
    Math::Vector way;
    /// Of the opening, where the model has one, as the scan of a mouth does.
    float fOpening;
};

/// Sections across a model, one below the other, and how far each reaches in every direction.
class Outlines
{
public:
    static constexpr int Sectors = 72;
    static constexpr float Spacing = 0.5f;

    Outlines(std::span<const Vertex> vertices, std::span<const Face> faces, const ModelFloor& floor);

    bool IsRough() const { return fRough_ > Smooth; }
    bool IsOuter(size_t nLevel, const Math::Point& p) const;
    /// Whether it runs straight from here on.
    bool IsWall(size_t nLevel, int nSector) const;
    struct Walls {
        /// The first level that has them nearly all around.
        size_t nFirst;
        /// The first that lacks none.
        size_t nAll;
        /// They stand within the arch as well, where others have a palate.
        bool bHorseshoe;
    };
    std::optional<Walls> FindWalls() const;
    /// Whether nearly all of the border lies there. The scan of a mouth has a ragged end.
    bool IsCutStraight(std::span<const Vertex> vertices, std::span<const Face> faces) const;
    std::vector<std::vector<WallPlace>> GetSections(std::span<const Vertex> vertices,
                                                    std::span<const Face> faces) const;
    int GetSector(const Math::Point& p) const;
    float GetHeight(const Math::Point& p) const { return z_.Dot(p); }
    float GetHeight(size_t nLevel) const { return fLow_ + (static_cast<float>(nLevel) + 0.5f) * Spacing; }

    /// Places along each section, close to each other, with the unit normals of their faces.
    template <typename Visitor>
    void VisitSections(std::span<const Vertex> vertices, std::span<const Face> faces,
                       const Visitor& visit) const
    {
        constexpr float Step = 0.1f;
        VisitSegments(vertices, faces,
                      [&](size_t n, const Math::Point& p, const Math::Point& q, const Math::Vector& normal) {
                          const Math::Vector way = q - p;
                          const int nSteps = 1 + static_cast<int>(way.Length() / Step);
                          for (int i = 0; i <= nSteps; ++i)
                              visit(n, p + way * (static_cast<float>(i) / static_cast<float>(nSteps)),
                                    normal);
                      });
    }

    static constexpr int WallLevels = 6;

private:
    using Level = std::array<float, Sectors>;

    template <typename Visitor>
    void VisitSegments(std::span<const Vertex> vertices, std::span<const Face> faces,
                       const Visitor& visit) const
    {
        for (const Face& face : faces) {
            std::array<Math::Point, 3> corners;
            std::ranges::transform(face.nVertices, corners.begin(),
                                   [&](uint32_t v) { return vertices[v].ptPosition; });
            std::ranges::sort(corners, {}, [this](const Math::Point& p) { return z_.Dot(p); });
            const auto& [a, b, c] = corners;
            const float za = z_.Dot(a), zb = z_.Dot(b), zc = z_.Dot(c);
            const float fFirst = std::ceil((za - fLow_) / Spacing - 0.5f);
            for (auto n = static_cast<size_t>(std::max(fFirst, 0.0f));
                 n < levels_.size() && GetHeight(n) < zc; ++n) {
                const float z = GetHeight(n);
                visit(n, a + (c - a) * ((z - za) / (zc - za)),
                      z < zb ? a + (b - a) * ((z - za) / (zb - za))
                             : b + (c - b) * ((z - zb) / std::max(zc - zb, FLT_MIN)),
                      Math::GetUnit(GetOutwards(vertices, face)));
            }
        }
    }

    /// As what was scanned on a table does. The scan of a mouth has a ragged end.
    bool EndsInPlane() const;
    /// How far what begins there is off a straight line.
    float GetBend(size_t nLevel, int nSector) const;
    /// What stands on a table has mostly walls below.
    float MeasureRoughness() const;
    float GetReach(const Math::Point& p) const;

    /// How much the outline there looks away from the middle: 1 where it runs across. Else its reach changes
    /// by more than the surface leans.
    float GetFacing(size_t nLevel, int nSector) const;

    Math::Vector z_, x_, y_;
    /// In millimetres.
    static constexpr float Smooth = 0.15f;
    float fRough_ = Smooth;
    bool bMouth_ = false;
    Math::Point middle_;
    float fLow_;
    /// 0 where there is nothing.
    std::vector<Level> levels_;
};

} // namespace Kiru::Geometry
