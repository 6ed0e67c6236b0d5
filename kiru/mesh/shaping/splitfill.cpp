#include "kiru/mesh/shaping/splitfill.h"

#include "kiru/mesh/shaping/areneighbours.h"
#include "kiru/mesh/shaping/fillfront.h"
#include "kiru/mesh/shaping/loopnormal.h"
#include "kiru/mesh/shaping/stretchpatch.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace Kiru::Mesh
{

namespace
{

/// How sharp a corner must be to be cut off, in radians: right angles first, then all but the nearly straight
/// ones, then every corner. The next limit holds after a full turn without a new face.
constexpr float SharpnessLimits[] = {1.5707963f, 2.9845128f, 4.0f};

float GetAngle(const Vector& u, const Vector& v)
{
    const float cosine = u.Dot(v) / (std::sqrt(u.Dot(u)) * std::sqrt(v.Dot(v)));
    return std::acos(std::clamp(cosine, -1.0f, 1.0f));
}

class SplitFiller
{
public:
    SplitFiller(Mesh& mesh, const std::vector<int>& ring, const Vector& normal, float fDistance)
        : mesh_(mesh), front_(mesh, ring, normal), vNormal_(normal), fDistance_(fDistance)
    {
        const auto [low, high] = GetVerticesBounds(mesh, ring);
        fExtent_ = high.Distance(low);
    }

    bool Fill()
    {
        const int nVertices = mesh_.GetVertexCount();
        const int nFaces = mesh_.GetFaceCount();
        if (!CloseFront())
            return false;
        // The new points came at the heights of the border nearby, which gives folds where it isn't flat.
        StretchPatch(mesh_, nVertices, nFaces);
        return true;
    }

private:
    bool CloseFront()
    {
        int marker = front_.GetPrevious().nVertex;
        size_t nMisses = 0;
        while (front_.size() >= 3) {
            const int current = front_.GetCurrent().nVertex;
            if (AddFaces())
                nMisses = 0;
            else
                ++nMisses;
            if (current == marker) {
                marker = front_.GetPrevious().nVertex;
                fDistance_ *= 1.2f;
            }
            if (nMisses > front_.size()) {
                if (++nSharpness_ == std::size(SharpnessLimits))
                    return CloseRest();
                nMisses = 0;
            }
        }
        return true;
    }

    /// Moves on to the next corner; false when the current one gave no face.
    bool AddFaces()
    {
        const FillFront::Corner p = front_.GetPrevious(), c = front_.GetCurrent(), n = front_.GetNext();
        const bool bEar = IsEar(p, c, n);
        const FillFront::Corner added = AddPoint(c, n);
        if (added.nVertex >= 0) {
            mesh_.AddFace(c.nVertex, n.nVertex, added.nVertex, true);
            if (bEar) {
                mesh_.AddFace(added.nVertex, p.nVertex, c.nVertex, true);
                front_.RemoveCurrent();
            } else {
                front_.MoveOn();
            }
            front_.Append(added);
        } else if (bEar) {
            mesh_.AddFace(p.nVertex, c.nVertex, n.nVertex, true);
            front_.RemoveCurrent();
        } else {
            front_.MoveOn();
            return false;
        }
        return true;
    }

    bool IsEar(const FillFront::Corner& p, const FillFront::Corner& c, const FillFront::Corner& n) const
    {
        return front_.GetEarArea() > 0 &&
               GetAngle(p.ptPosition - c.ptPosition, n.ptPosition - c.ptPosition) <
                   SharpnessLimits[nSharpness_] &&
               !front_.IsEarOccupied() && CanConnect(p, n);
    }

    bool CanConnect(const FillFront::Corner& p, const FillFront::Corner& n) const
    {
        return front_.size() == 3 || !AreNeighbours(mesh_, p.nVertex, n.nVertex);
    }

    /// A point beside the edge from c to n, well inside the front; nVertex is -1 where there is no room for
    /// one.
    FillFront::Corner AddPoint(const FillFront::Corner& c, const FillFront::Corner& n)
    {
        if (fDistance_ > fExtent_)
            return {};
        const Vector edge = n.ptPosition - c.ptPosition;
        const Vector outwards = vNormal_.Cross(edge);
        const Point point =
            c.ptPosition + edge * 0.8f - outwards * (fDistance_ / std::sqrt(outwards.Dot(outwards)));
        if (front_.HasCornerWithin(point, fDistance_) || !front_.Encloses(point))
            return {};
        const int nVertices = mesh_.GetVertexCount();
        const int vertex = mesh_.AddVertex(point);
        if (vertex < nVertices)
            return {};
        return {vertex, point};
    }

    /// What is left overlaps itself in the projection. Closes it with the shortest edges that are still
    /// possible.
    bool CloseRest()
    {
        while (front_.size() >= 3) {
            size_t nBest = front_.size();
            float best = std::numeric_limits<float>::max();
            for (size_t i = 0; i < front_.size(); ++i, front_.MoveOn()) {
                const FillFront::Corner p = front_.GetPrevious(), n = front_.GetNext();
                float length = p.ptPosition.Distance(n.ptPosition);
                if (!(front_.GetEarArea() > 0))
                    length += fExtent_;
                if (length < best && CanConnect(p, n)) {
                    best = length;
                    nBest = i;
                }
            }
            if (nBest == front_.size())
                return false;
            for (size_t i = 0; i < nBest; ++i)
                front_.MoveOn();
            mesh_.AddFace(front_.GetPrevious().nVertex, front_.GetCurrent().nVertex, front_.GetNext().nVertex,
                          true);
            front_.RemoveCurrent();
        }
        return true;
    }

    Mesh& mesh_;
    FillFront front_;
    Vector vNormal_;
    float fDistance_;
    /// No two corners lie farther apart.
    float fExtent_;
    size_t nSharpness_ = 0;
};

} // namespace

bool SplitFill(Mesh& mesh, const std::vector<int>& ring, float fDistance)
{
    if (ring.size() < 3)
        return false;
    const Vector normal = CalculateLoopNormal(mesh, ring);
    qCDebug(Utils::Trace) << "NORMAL : " << normal.x << normal.y << normal.z;
    return SplitFiller(mesh, ring, normal, fDistance).Fill();
}

} // namespace Kiru::Mesh
