/*
 * Keeps the unclosed ring as a queue in parallel arrays, each corner with its place in space and
 * in the projection. A filler asks about the triangle at the current corner, then cuts it off with
 * RemoveCurrent or passes it with MoveOn, while Append adds at the tail. All arrays must stay
 * equally long, since one index serves them all. The ear tests need at least three corners.
 */
#include "kiru/mesh/shaping/fillfront.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

/// The tests look at so many corners before they ask whether they are done.
constexpr size_t Block = 64;

} // namespace

FillFront::FillFront(const Mesh& mesh, const std::vector<int>& ring, const Vector& direction)
{
    // An axis nearly parallel to the direction would leave almost nothing of the cross product.
    // The direction must have unit length, as vUp_ isn't normalized.
    const Vector side = std::abs(direction.x) < 0.7f ? Vector(1, 0, 0) : Vector(0, 1, 0);
    vRight_ = side.Cross(direction);
    vRight_.Normalize();
    vUp_ = direction.Cross(vRight_);
    ptOrigin_ = mesh.GetVertexPosition(ring.front());
    for (const int vertex : ring)
        Append({vertex, mesh.GetVertexPosition(vertex)});
}

void FillFront::Append(const Corner& corner)
{
    const Vector offset = corner.ptPosition - ptOrigin_;
    vecVertices_.push_back(corner.nVertex);
    vecX_.push_back(corner.ptPosition.x);
    vecY_.push_back(corner.ptPosition.y);
    vecZ_.push_back(corner.ptPosition.z);
    vecRight_.push_back(offset.Dot(vRight_));
    vecUp_.push_back(offset.Dot(vUp_));
}

void FillFront::RemoveCurrent()
{
    // The remembered corner must still stand in the ring, or HasCornerWithin would go on finding
    // one that is gone.
    if (vecVertices_[nFirst_] == near_.nVertex)
        near_ = {};
    ++nFirst_;
    // Erasing waits for at least 256 dead entries and twice as many as living ones, so its cost
    // spreads over many removals: 100 corners wait for 256, 300 corners for 600.
    if (nFirst_ < 4 * Block || nFirst_ < 2 * size())
        return;
    const auto drop = [this](auto& values) {
        values.erase(values.begin(), values.begin() + static_cast<std::ptrdiff_t>(nFirst_));
    };
    drop(vecVertices_);
    drop(vecX_);
    drop(vecY_);
    drop(vecZ_);
    drop(vecRight_);
    drop(vecUp_);
    nFirst_ = 0;
}

void FillFront::MoveOn()
{
    const Corner current = GetCurrent();
    // RemoveCurrent forgets this corner if it is the remembered one, but here it only goes to the
    // tail, so the memory is put back.
    const Corner near = near_;
    Append(current);
    RemoveCurrent();
    near_ = near;
}

float FillFront::GetEarArea() const
{
    const size_t p = vecVertices_.size() - 1, c = nFirst_, n = nFirst_ + 1;
    // A clockwise turn is positive: p (0, 0), c (0, 1) and n (1, 0) give 1 * 1 - 0 * 0 = 1.
    return (vecRight_[n] - vecRight_[p]) * (vecUp_[c] - vecUp_[p]) -
           (vecUp_[n] - vecUp_[p]) * (vecRight_[c] - vecRight_[p]);
}

bool FillFront::IsEarOccupied() const
{
    const size_t nLast = vecVertices_.size() - 1;
    const float cornersRight[] = {vecRight_[nLast], vecRight_[nFirst_], vecRight_[nFirst_ + 1]};
    const float cornersUp[] = {vecUp_[nLast], vecUp_[nFirst_], vecUp_[nFirst_ + 1]};
    // A point is inside when the triangles that it makes with the three sides are together no larger.
    const float limit = 1.001f * std::abs(GetEarArea());
    const float* right = vecRight_.data();
    const float* up = vecUp_.data();
    // The ear's own three corners are left out, so a ring of three is never occupied.
    for (size_t begin = nFirst_ + 2; begin < nLast; begin += Block) {
        const size_t end = std::min(begin + Block, nLast);
        int nInside = 0;
        for (size_t i = begin; i < end; ++i) {
            const float r0 = cornersRight[0] - right[i], u0 = cornersUp[0] - up[i];
            const float r1 = cornersRight[1] - right[i], u1 = cornersUp[1] - up[i];
            const float r2 = cornersRight[2] - right[i], u2 = cornersUp[2] - up[i];
            const float sum =
                std::abs(r0 * u1 - u0 * r1) + std::abs(r1 * u2 - u1 * r2) + std::abs(r2 * u0 - u2 * r0);
            // In a right triangle with legs of 1, the point (0.25, 0.25) gives 0.25 + 0.5 + 0.25 =
            // 1 and is inside; (1, 1) gives 3.
            nInside += sum < limit;
        }
        if (nInside > 0)
            return true;
    }
    return false;
}

bool FillFront::HasCornerWithin(const Point& p, float distance)
{
    const float limit = distance * distance;
    const auto isNear = [&](const Point& q) { return (q - p).Dot(q - p) < limit; };
    if (near_.nVertex >= 0 && isNear(near_.ptPosition))
        return true;
    const float* x = vecX_.data();
    const float* y = vecY_.data();
    const float* z = vecZ_.data();
    // The corners made last are the likeliest.
    for (size_t end = vecVertices_.size(); end > nFirst_;) {
        const size_t begin = end - std::min(end - nFirst_, Block);
        int nNear = 0;
        for (size_t i = begin; i < end; ++i) {
            const float dx = x[i] - p.x, dy = y[i] - p.y, dz = z[i] - p.z;
            nNear += dx * dx + dy * dy + dz * dz < limit;
        }
        if (nNear > 0) {
            // The match closest to the tail is the one that stays remembered.
            for (size_t i = begin; i < end; ++i) {
                if (isNear(GetCorner(i).ptPosition))
                    near_ = GetCorner(i);
            }
            return true;
        }
        end = begin;
    }
    return false;
}

bool FillFront::Encloses(const Point& p) const
{
    const Vector offset = p - ptOrigin_;
    const float pointRight = offset.Dot(vRight_), pointUp = offset.Dot(vUp_);
    // How often the ring runs around the point: every side that crosses the ray to the right counts.
    const auto countTurns = [&](size_t from, size_t to) {
        const float r0 = vecRight_[from] - pointRight, u0 = vecUp_[from] - pointUp;
        const float r1 = vecRight_[to] - pointRight, u1 = vecUp_[to] - pointUp;
        const float side = r0 * u1 - u0 * r1;
        // A corner exactly at the point's height counts as below it, so the heights -1, 0, 1 make
        // one crossing, not two.
        return static_cast<int>(u0 <= 0 && u1 > 0 && side > 0) -
               static_cast<int>(u0 > 0 && u1 <= 0 && side < 0);
    };
    int nTurns = countTurns(vecVertices_.size() - 1, nFirst_);
    for (size_t i = nFirst_ + 1; i < vecVertices_.size(); ++i)
        nTurns += countTurns(i - 1, i);
    // A simple clockwise ring gives -1 around the point, so the sign doesn't matter.
    return nTurns != 0;
}

} // namespace Kiru::Mesh
