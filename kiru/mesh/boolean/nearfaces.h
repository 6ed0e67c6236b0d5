#pragma once

#include "kiru/mesh/boolean/workingmesh.h"

namespace Kiru::Mesh::Boolean
{

/// The faces of both operands that can meet the other operand, shifted or not, and some more. From two scans
/// that cross little more than the faces along the curve is left.
FaceLists FindNearFaces(const WorkingMesh& mesh);

/// A list of faces in an order in which neighbours are near each other, with a tree of boxes over it.
class FaceTree
{
public:
    FaceTree(const WorkingMesh& mesh, const std::vector<uint32_t>& faces);

    uint32_t GetFace(size_t i) const { return faces_[i]; }
    const GridBox& GetBox(size_t i) const { return levels_[0][i]; }
    /// The faces are looked up in groups, which takes less time than one by one.
    size_t GetGroupCount() const { return levels_[1].size(); }
    const GridBox& GetGroupBox(size_t nGroup) const { return levels_[1][nGroup]; }
    std::pair<size_t, size_t> GetGroup(size_t nGroup) const
    {
        return {nGroup * FanOut, std::min(faces_.size(), (nGroup + 1) * FanOut)};
    }

    /// Adds the place in the list of each face whose box meets this one.
    void CollectMeeting(const GridBox& box, std::vector<size_t>& places) const;

private:
    static constexpr size_t FanOut = 8;
    static constexpr size_t MaxLevels = 12;

    std::vector<uint32_t> faces_;
    /// The boxes of the faces, then of eight of these each, and so on up to a single one.
    std::vector<std::vector<GridBox>> levels_;
};

} // namespace Kiru::Mesh::Boolean
