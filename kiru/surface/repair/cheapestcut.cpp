#include "kiru/surface/repair/cheapestcut.h"

#include <algorithm>
#include <cstddef>

namespace Kiru::Geometry
{

namespace
{

constexpr uint32_t Unreached = UINT32_MAX;
/// What is less has no room left.
constexpr float Nothing = 1e-4f;

/// The costs as pipes: as much as can flow from the left to the right through them is what the cheapest cut
/// costs, and it goes through pipes that are full.
class Pipes
{
public:
    Pipes(std::span<const CutNode> nodes, std::span<const CutLink> links) : begins_(nodes.size() + 1)
    {
        for (const CutLink& link : links) {
            ++begins_[link.nFirst];
            ++begins_[link.nSecond];
        }
        for (size_t i = 1; i < begins_.size(); ++i)
            begins_[i] += begins_[i - 1];
        pipes_.resize(begins_.back());
        for (const CutLink& link : links) {
            const uint32_t nThere = --begins_[link.nFirst], nBack = --begins_[link.nSecond];
            pipes_[nThere] = {link.nSecond, nBack, link.fCost};
            pipes_[nBack] = {link.nFirst, nThere, link.fCost};
        }
        // Where the two sides cost as much, nothing needs to flow.
        for (const CutNode& node : nodes)
            rest_.push_back(node.fToRight - node.fToLeft);
    }

    /// Fills the shortest ways, as long as there are any.
    void Fill()
    {
        while (MeasureWays()) {
            next_.assign(begins_.begin(), begins_.end() - 1);
            for (uint32_t i = 0; i < rest_.size(); ++i) {
                while (rest_[i] > Nothing && FillWayFrom(i)) {
                }
            }
        }
    }

    /// Something could still flow from here to the right.
    bool IsOnRight(uint32_t i) const { return lengths_[i] != Unreached; }

private:
    struct Pipe {
        uint32_t nTo;
        /// The same from the other end.
        uint32_t nBack;
        float fRoom;
    };

    /// To the right, for each node. False when none leads there from the left.
    bool MeasureWays()
    {
        lengths_.assign(rest_.size(), Unreached);
        std::vector<uint32_t> reached;
        for (uint32_t i = 0; i < rest_.size(); ++i) {
            if (rest_[i] < -Nothing) {
                lengths_[i] = 0;
                reached.push_back(i);
            }
        }
        bool bFromLeft = false;
        for (size_t k = 0; k < reached.size(); ++k) {
            const uint32_t i = reached[k];
            bFromLeft |= rest_[i] > Nothing;
            for (uint32_t n = begins_[i]; n < begins_[i + 1]; ++n) {
                const Pipe& pipe = pipes_[n];
                if (lengths_[pipe.nTo] == Unreached && pipes_[pipe.nBack].fRoom > Nothing) {
                    lengths_[pipe.nTo] = lengths_[i] + 1;
                    reached.push_back(pipe.nTo);
                }
            }
        }
        return bFromLeft;
    }

    bool FillWayFrom(uint32_t nStart)
    {
        way_.clear();
        uint32_t i = nStart;
        while (!(lengths_[i] == 0 && rest_[i] < -Nothing)) {
            uint32_t& n = next_[i];
            while (n < begins_[i + 1] && !LeadsOn(i, pipes_[n]))
                ++n;
            if (lengths_[i] != Unreached && n < begins_[i + 1]) {
                way_.push_back(n);
                i = pipes_[n].nTo;
                continue;
            }
            // Nobody needs to come here again.
            lengths_[i] = Unreached;
            if (way_.empty())
                return false;
            i = pipes_[pipes_[way_.back()].nBack].nTo;
            way_.pop_back();
        }
        float fFlow = std::min(rest_[nStart], -rest_[i]);
        for (const uint32_t n : way_)
            fFlow = std::min(fFlow, pipes_[n].fRoom);
        for (const uint32_t n : way_) {
            pipes_[n].fRoom -= fFlow;
            pipes_[pipes_[n].nBack].fRoom += fFlow;
        }
        rest_[nStart] -= fFlow;
        rest_[i] += fFlow;
        return true;
    }

    bool LeadsOn(uint32_t i, const Pipe& pipe) const
    {
        return pipe.fRoom > Nothing && lengths_[pipe.nTo] != Unreached &&
               lengths_[pipe.nTo] + 1 == lengths_[i];
    }

    /// Of each node in the pipes, and one more.
    std::vector<uint32_t> begins_;
    std::vector<Pipe> pipes_;
    /// What still wants to flow from a node, or into it.
    std::vector<float> rest_;
    std::vector<uint32_t> lengths_;
    /// The pipes before have no room, or don't lead on.
    std::vector<uint32_t> next_;
    std::vector<uint32_t> way_;
};

} // namespace

std::vector<uint8_t> FindCheapestCut(std::span<const CutNode> nodes, std::span<const CutLink> links)
{
    Pipes pipes(nodes, links);
    pipes.Fill();
    std::vector<uint8_t> onRight(nodes.size());
    for (uint32_t i = 0; i < onRight.size(); ++i)
        onRight[i] = pipes.IsOnRight(i);
    return onRight;
}

} // namespace Kiru::Geometry
