/*
 * Grows a surface over the open side of a tooth, row by row, from the arch that the border makes
 * there. FillToothSide takes the longest stretch of the chain that is still border, lets it be
 * when it hardly bulges, and hands it to a Front otherwise. The Front holds the chain of points
 * and one frame per edge; a pass computes the frames anew, fills the sharp corners, then sets a
 * row of faces whose far edge becomes the next chain. New faces take the edges of the chain in
 * chain order, so the chain must not be turned round.
 */
#include "kiru/contours/solids/sidefilling.h"

#include "kiru/contours/solids/borderframes.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Contours
{

namespace
{

/// In millimetres: the edges of the front are kept between these.
constexpr double ShortEdge = 0.18;
constexpr double LongEdge = 0.4;
constexpr double LongestStep = 0.3;

// Measures how far the chain bulges from the plane through its two ends and the tooth's centre;
// one point more than 0.8 off is enough. GetFoot only shifts the centre along the chord, which
// leaves the plane the same.
bool IsToothSideOpen(const WorkMesh& mesh, const std::vector<uint32_t>& chain, const PointD& toothCentre)
{
    // Also keeps an empty chain from front() and back() below.
    if (chain.size() <= FewestSideEdges)
        return false;
    const PointD first = mesh[chain.front()], last = mesh[chain.back()];
    const PlaneD plane = MakePlane(first, GetFoot(MakePlane(first, last - first), toothCentre), last);
    return std::ranges::any_of(chain, [&](uint32_t v) { return plane.Distance(mesh[v]) > 0.8; });
}

/// The two sides of a narrow tooth can overlap, and the first may have been filled.
std::vector<uint32_t> GetLongestOpenRun(const WorkMesh& mesh, const std::vector<uint32_t>& chain)
{
    std::vector<uint32_t> longest, run;
    for (uint32_t v : chain) {
        // The point after a break starts a new run. With 1 2 3 4 5 and the edge from 2 to 3
        // filled, the runs are 1 2 and 3 4 5, and the second is returned; of equal runs the first
        // wins.
        if (!run.empty() && !mesh.IsBorderEdge(run.back(), v))
            run.clear();
        run.push_back(v);
        if (run.size() > longest.size())
            longest = run;
    }
    return longest;
}

/// The edge of the growing surface.
class Front
{
public:
    // The chain must not be empty. The three planes are set from the first arch and stay put while
    // the front moves, so that the passes are drawn to the same place.
    Front(WorkMesh& mesh, std::vector<uint32_t> chain, const PlaneD& between, uint32_t nSide)
        : mesh_(mesh), chain_(std::move(chain)), between_(between)
    {
        const PointD first = mesh[chain_.front()], last = mesh[chain_.back()], middle = (first + last) * 0.5;
        chord_ = MakePlane(first, last, last + between.vNormal * (nSide == 0 ? 1 : -1));
        const uint32_t nTop =
            std::ranges::max(chain_, {}, [&](uint32_t v) { return chord_.Distance(mesh[v]); });
        // Through the middle of the chord and the point of the arch farthest from it, so it parts
        // the two legs of the arch.
        middle_ = MakePlane(middle, mesh[nTop], GetFoot(between, middle));
    }

    bool Fill()
    {
        for (int nPass = 0; nPass < 10; ++nPass) {
            // Runs 1, 1, 1/2, 1/3 down to 1/9: the push out of the old front fades from row to
            // row, while the pull of the planes stays.
            fWeight_ = 1.0 / std::max(nPass, 1);
            frames_ = ComputeBorderFrames(mesh_, chain_);
            if (frames_.empty())
                return false;
            CutFrontCorners();
            if (AdvanceFront())
                break;
        }
        return true;
    }

private:
    PointD PlaceFrontPoint(const PointD& p, const VectorD& inwards) const
    {
        // A point 2 mm from middle_ is pulled 0.4 mm by that plane alone, so its step would be cut
        // to 0.3.
        const VectorD step = Math::GetUnit(-inwards) * (0.05 * fWeight_) + (GetFoot(between_, p) - p) * 0.2 +
                             (GetFoot(middle_, p) - p) * 0.2 + (GetFoot(chord_, p) - p) * 0.025;
        return p + (step.Length() > LongestStep ? Math::GetUnit(step) * LongestStep : step);
    }

    /// On the open side of edge i.
    bool IsAhead(size_t i, const PointD& p) const
    {
        const PointD a = mesh_[chain_[i]];
        return IsBelow(MakePlane(a, mesh_[chain_[i + 1]], a + frames_[i].vNormal), p);
    }

    void CutFrontCorners()
    {
        constexpr double CosineOfWidest = -0.642787609686539; // 130 degrees
        std::vector<bool> made(frames_.size());
        // A cut can put in more points than it takes out and so make new corners; this bound ends
        // the loop.
        size_t nLeft = 4 * chain_.size();
        for (size_t i = 0; i + 2 < chain_.size() && nLeft > 0;) {
            const PointD a = mesh_[chain_[i]], m = mesh_[chain_[i + 1]], b = mesh_[chain_[i + 2]];
            // A corner stays when it is wider than 130 degrees, when it bends away from the open
            // side, or when its neighbours are joined already, as a new face would use that edge
            // again.
            if (Math::GetUnit(a - m).Dot(Math::GetUnit(b - m)) < CosineOfWidest || !IsAhead(i, b) ||
                mesh_.HasEdge(chain_[i], chain_[i + 2])) {
                ++i;
                continue;
            }
            const size_t nEdges = CutCorner(i, made[i] || made[i + 1]);
            const auto at = made.begin() + static_cast<std::ptrdiff_t>(i);
            made.insert(made.erase(at, at + 2), nEdges, true);
            // One step back, since the edge before now meets a new one and may form a sharp corner
            // with it.
            i -= i > 0;
            --nLeft;
        }
    }

    /// Between the edges i and i + 1; returns how many take their place. Beside edges that were made this way
    /// the new points stay on the chord, or the corners would drive each other on.
    size_t CutCorner(size_t i, bool bOnChord)
    {
        const uint32_t nCorner = chain_[i + 1];
        const PointD a = mesh_[chain_[i]], b = mesh_[chain_[i + 2]];
        const BorderFrame first = frames_[i], second = frames_[i + 1];
        const double fChord = a.Distance(b);
        std::vector<uint32_t> points{chain_[i]};
        // A chord of 0.9 gives int(2.25) + 1 = 3 pieces and two new points. Between 0.3 and 0.4
        // there is one point, and below that a single face closes the corner.
        if (fChord > LongEdge) {
            const int nPieces = static_cast<int>(fChord / LongEdge) + 1;
            for (int k = 1; k < nPieces; ++k) {
                const PointD p = mesh_[points.back()] + (b - a) / nPieces;
                points.push_back(mesh_.AddPoint(bOnChord ? p : PlaceFrontPoint(p, first.vInwards)));
            }
        } else if (fChord > LongestStep) {
            const PointD p = PlaceFrontPoint(mesh_[nCorner], first.vInwards + second.vInwards);
            points.push_back(mesh_.AddPoint(bOnChord || !IsAhead(i, p) ? (a + b) * 0.5 : p));
        }
        points.push_back(chain_[i + 2]);

        std::vector<BorderFrame> frames;
        for (size_t k = 1; k < points.size(); ++k) {
            const uint32_t f = mesh_.AddFace(points[k - 1], nCorner, points[k]);
            const VectorD normal = Math::GetUnit(first.vNormal + second.vNormal + mesh_.GetOutwards(f));
            frames.push_back({normal, Math::GetUnit(normal.Cross(mesh_[points[k]] - mesh_[points[k - 1]]))});
        }
        if (frames.size() == 1)
            frames = {{Math::GetUnit(first.vNormal + second.vNormal),
                       Math::GetUnit(first.vInwards + second.vInwards)}};
        const auto nAt = static_cast<std::ptrdiff_t>(i);
        // Both ends are in the chain already, so only the points between them go in. Chain and
        // frames each change by points.size() - 3, which keeps one frame per edge.
        chain_.insert(chain_.erase(chain_.begin() + nAt + 1), points.begin() + 1, points.end() - 1);
        frames_.insert(frames_.erase(frames_.begin() + nAt, frames_.begin() + nAt + 2), frames.begin(),
                       frames.end());
        return frames.size();
    }

    /// Where point i of the front would go. Whether it does is for the caller to say.
    uint32_t AddCandidate(size_t i)
    {
        // The point stays in the mesh even when the caller turns it down. The last point of the
        // chain has no edge after it and takes the frame of the one before.
        return mesh_.AddPoint(
            PlaceFrontPoint(mesh_[chain_[i]], frames_[std::min(i, frames_.size() - 1)].vInwards));
    }

    bool IsBeyondChord(const PointD& p) const { return chord_.Evaluate(p) < -1.05; }

    /// The candidate for point nEnd, after a step from point i; the last one, taken or not, stands at
    /// previous.
    bool IsStopped(size_t i, size_t nEnd, const PointD& p, const PointD& previous) const
    {
        constexpr double SmallestArea = 0.003;
        const PointD a = mesh_[chain_[i]], z = mesh_[chain_[nEnd]];
        // The point must lie ahead of the first and last edge of the step and not cross the line
        // from a to previous, or the faces of the row would fold over each other.
        return !IsAhead(i, p) || !IsAhead(nEnd - 1, p) || IsBeyondChord(p) ||
               IsBelow(MakePlane(a, previous, a + frames_[i].vNormal), p) ||
               GetArea({a, z, p}) < SmallestArea || GetArea({a, z, previous}) < SmallestArea;
    }

    /// A fan around a point of the old front, from the end of the new front to a candidate.
    void Bridge(std::vector<uint32_t>& front, uint32_t nAround, uint32_t nTo)
    {
        const PointD from = mesh_[front.back()], to = mesh_[nTo];
        const int nPieces =
            from.Distance(to) <= LongEdge ? 1 : static_cast<int>(from.Distance(to) / LongEdge) + 1;
        for (int k = 1; k <= nPieces; ++k) {
            const uint32_t v = k == nPieces ? nTo : mesh_.AddPoint(from + (to - from) * k / nPieces);
            mesh_.AddFace(front.back(), nAround, v);
            front.push_back(v);
        }
    }

    /// One row of faces; true when the side is closed.
    bool AdvanceFront()
    {
        const size_t n = frames_.size();
        if (n < 5) {
            chain_.clear();
            return false;
        }
        const auto isShort = [this](size_t i) {
            return mesh_[chain_[i]].IsNear(mesh_[chain_[i + 1]], ShortEdge);
        };
        uint32_t p = AddCandidate(0);
        bool bMoving = IsAhead(0, mesh_[p]) && !IsBeyondChord(mesh_[p]);
        size_t nStopped = !bMoving;
        std::vector<uint32_t> front;
        if (bMoving)
            front.push_back(p);
        for (size_t i = 0, nEnd; i < n; i = nEnd) {
            // Beside an edge shorter than 0.18 one step covers two edges, so that the row loses a
            // point instead of passing the short edge on. With edges of 0.3, 0.1 and 0.3 the first
            // step ends at point 2.
            nEnd = i + 1 < n && (isShort(i) || isShort(i + 1)) ? i + 2 : i + 1;
            const PointD previous = mesh_[mesh_.GetPointCount() - 1];
            const uint32_t v = AddCandidate(nEnd);
            const bool bNextMoving = !IsStopped(i, nEnd, mesh_[v], previous);
            if (bMoving && bNextMoving) {
                JoinMoving(front, i, nEnd, v);
            } else if (bMoving || bNextMoving) {
                for (size_t k = i; k < nEnd; ++k)
                    mesh_.AddFace(chain_[k], chain_[k + 1], bMoving ? p : v);
                if (front.empty() && i > 0)
                    front.push_back(chain_[i]);
                if (bNextMoving || i + 1 < n)
                    front.push_back(bNextMoving ? v : chain_[nEnd]);
            } else if (!front.empty() && i + 1 < n) {
                // Stopped points stay in the front, except before its first point: there they fall
                // off and the front gets narrower.
                for (size_t k = i; k < nEnd; ++k)
                    front.push_back(chain_[k + 1]);
            }
            nStopped += !bNextMoving;
            bMoving = bNextMoving;
            p = v;
        }
        chain_ = std::move(front);
        // With 20 edges, 11 stopped candidates end the filling.
        return chain_.size() <= 6 || 2 * nStopped > n;
    }

    // Expects the front to end in the candidate of point i. The gap between the old edge and the
    // new one is split along its shorter diagonal; in a double step the faces turn around the
    // middle point b.
    void JoinMoving(std::vector<uint32_t>& front, size_t i, size_t nEnd, uint32_t v)
    {
        const uint32_t a = chain_[i], b = chain_[i + 1], p = front.back();
        const bool bDouble = nEnd == i + 2;
        const bool bAroundEnd = bDouble || mesh_[b].Distance(mesh_[p]) <= mesh_[a].Distance(mesh_[v]);
        mesh_.AddFace(a, b, bAroundEnd ? p : v);
        Bridge(front, bAroundEnd ? b : a, v);
        if (bDouble)
            mesh_.AddFace(b, chain_[nEnd], v);
    }

    WorkMesh& mesh_;
    std::vector<uint32_t> chain_;
    /// One for each edge of the chain.
    std::vector<BorderFrame> frames_;
    /// The front is drawn towards the plane between the teeth, down to the one through its two ends, which
    /// looks to the crown, and in from both sides to the middle.
    PlaneD between_;
    PlaneD chord_;
    PlaneD middle_;
    double fWeight_ = 1;
};

} // namespace

bool FillToothSide(WorkMesh& mesh, const ToothSide& side, const PointD& toothCentre, uint32_t nSide)
{
    if (nSide > 1)
        return false;
    std::vector<uint32_t> chain = GetLongestOpenRun(mesh, side.chain);
    if (!IsToothSideOpen(mesh, chain, toothCentre))
        return true;
    return side.plane && Front(mesh, std::move(chain), *side.plane, nSide).Fill();
}

} // namespace Kiru::Contours
