#pragma once

#include "kiru/aligners/models/stagemerge.h"
#include "kiru/surface/solidcells.h"

#include <array>

namespace Kiru::Aligners
{

std::vector<Math::Point> PlaceVertices(const Geometry::GeometryObject& mesh, const Math::Matrix& place);

/// Most faces of a stage model are those of its teeth and its gum, as they are: only those that come near
/// another part, the rims, have to be joined. The parts go by their numbers in the recipe, the gum after the
/// teeth.
class StageRims
{
public:
    /// Each part of the recipe has its cells.
    explicit StageRims(const StageRecipe& recipe);

    /// By their numbers in its mesh.
    std::span<const uint32_t> GetRim(size_t nPart) const { return faces_[nPart][Rim]; }
    std::span<const uint32_t> GetRest(size_t nPart) const { return faces_[nPart][Apart]; }
    /// The vertices where the two meet.
    std::span<const uint32_t> GetShared(size_t nPart) const { return shared_[nPart]; }
    /// Its vertices, in the frame of the document, and their box.
    std::span<const Math::Point> GetPoints(size_t nPart) const { return points_[nPart]; }
    const Math::BoundingBox& GetBox(size_t nPart) const { return boxes_[nPart]; }
    /// 1 in one of these parts and 0 outside. Nothing near the surface of one, nor in what plane and recesses
    /// take away; until the recesses are cut, these don't count.
    std::optional<int> FindDepth(const Math::Point& place, std::span<const size_t> parts,
                                 bool bRecessed) const;

private:
    enum FacePlace : uint8_t { Apart, Hidden, Rim };

    struct Part {
        Part(const StagePart& part, const Math::BoundingBox& ofPoints);
        uint8_t Find(const Math::Point& place) const
        {
            if (!box.Contains(place))
                return 0;
            const auto& m = toPart.m;
            const Math::PointD p(place);
            return pCells->Find({static_cast<float>(p.x * m[0] + p.y * m[4] + p.z * m[8] + m[12]),
                                 static_cast<float>(p.x * m[1] + p.y * m[5] + p.z * m[9] + m[13]),
                                 static_cast<float>(p.x * m[2] + p.y * m[6] + p.z * m[10] + m[14])});
        }

        /// With all cells that are not empty.
        Math::BoundingBox box;
        Math::Matrix toPart;
        const Geometry::SolidCells* pCells;
    };

    bool IsCut(const Math::Point& place, bool bRecessed) const;
    /// By the places of the vertices.
    void SortFaces(size_t nPart, const Geometry::GeometryObject& mesh, std::span<const uint8_t> places);

    std::vector<std::vector<Math::Point>> points_;
    std::vector<Math::BoundingBox> boxes_;
    std::vector<Part> parts_;
    std::vector<Part> recesses_;
    std::optional<Math::Plane> cut_;
    std::vector<std::array<std::vector<uint32_t>, 3>> faces_;
    std::vector<std::vector<uint32_t>> shared_;
};

} // namespace Kiru::Aligners
