#pragma once

#include "kiru/mesh/boolean/workingmesh.h"

namespace Kiru::Mesh::Boolean
{

/// The faces of both operands that can meet the other operand, shifted or not, and some more. From two scans
/// that cross little more than the faces along the curve is left.
FaceLists FindNearFaces(const WorkingMesh& mesh);

/// Finds the faces of a list whose boxes meet a box.
class FaceTree
{
public:
    FaceTree(const WorkingMesh& mesh, std::span<const uint32_t> faces);

    template <typename Visitor>
    void VisitMeeting(const GridBox& box, const Visitor& visit) const
    {
        struct Node {
            size_t nLevel;
            size_t nIndex;
        };
        // A node's children replace it, so each level adds fewer than FanOut.
        std::array<Node, MaxLevels * FanOut> open;
        size_t count = 0;
        if (!levels_.back().empty() && levels_.back()[0].Meets(box))
            open[count++] = {levels_.size() - 1, 0};
        while (count > 0) {
            const Node node = open[--count];
            if (node.nLevel == 0) {
                visit(faces_[node.nIndex]);
                continue;
            }
            const std::vector<GridBox>& children = levels_[node.nLevel - 1];
            const size_t end = std::min(children.size(), (node.nIndex + 1) * FanOut);
            for (size_t i = node.nIndex * FanOut; i < end; ++i) {
                if (children[i].Meets(box))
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
