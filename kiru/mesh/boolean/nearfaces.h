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

    /// Calls visit with the place in the list of each face whose box meets this one.
    template <typename Visitor>
    void VisitMeeting(const GridBox& box, const Visitor& visit) const
    {
        struct Node {
            size_t nLevel;
            size_t nIndex;
        };
        // Each level adds fewer nodes than FanOut, as one of them is taken out to go on.
        std::array<Node, MaxLevels * FanOut> open;
        size_t count = 0;
        open[count++] = {levels_.size() - 1, 0};
        while (count > 0) {
            const Node node = open[--count];
            const std::vector<GridBox>& children = levels_[node.nLevel - 1];
            const size_t end = std::min(children.size(), (node.nIndex + 1) * FanOut);
            for (size_t i = node.nIndex * FanOut; i < end; ++i) {
                if (!children[i].Meets(box))
                    continue;
                if (node.nLevel == 1)
                    visit(i);
                else
                    open[count++] = {node.nLevel - 1, i};
            }
        }
    }

private:
    static constexpr size_t FanOut = 8;
    static constexpr size_t MaxLevels = 12;

    std::vector<uint32_t> faces_;
    /// The boxes of the faces, then of eight of these each, and so on up to a single one.
    std::vector<std::vector<GridBox>> levels_;
};

} // namespace Kiru::Mesh::Boolean
