#pragma once

#include "kiru/mesh/mesh.h"

namespace Kiru::Mesh
{

/// The ring of corners that a filler hasn't closed yet. It turns clockwise about the direction it is made
/// with, and what lies inside is judged in the projection along that direction. The corners stand in a queue
/// whose first is the current one, and the last its predecessor.
class FillFront
{
public:
    struct Corner {
        int nVertex = -1;
        Point ptPosition;
    };

    FillFront(const Mesh& mesh, const std::vector<int>& ring, const Vector& direction);

    size_t size() const { return vecVertices_.size() - nFirst_; }
    Corner GetPrevious() const { return GetCorner(vecVertices_.size() - 1); }
    Corner GetCurrent() const { return GetCorner(nFirst_); }
    Corner GetNext() const { return GetCorner(nFirst_ + 1); }

    /// The next corner becomes the current one.
    void MoveOn();
    void RemoveCurrent();
    /// Puts a corner between the previous and the current one.
    void Append(const Corner& corner);

    /// Twice the area of the triangle at the current corner, negative where the ring turns outwards.
    float GetEarArea() const;
    /// Whether another corner lies in the triangle at the current corner.
    bool IsEarOccupied() const;
    bool HasCornerWithin(const Point& p, float distance);
    bool Encloses(const Point& p) const;

private:
    Corner GetCorner(size_t i) const { return {vecVertices_[i], {vecX_[i], vecY_[i], vecZ_[i]}}; }

    Point ptOrigin_;
    Vector vRight_;
    Vector vUp_;
    /// Each coordinate by itself and the corners in their order, so that the tests run through them at full
    /// speed. What lies before nFirst_ is done with.
    std::vector<int> vecVertices_;
    std::vector<float> vecX_;
    std::vector<float> vecY_;
    std::vector<float> vecZ_;
    std::vector<float> vecRight_;
    std::vector<float> vecUp_;
    size_t nFirst_ = 0;
    /// The corner found by HasCornerWithin: the next point is mostly near the same one.
    Corner near_;
};

} // namespace Kiru::Mesh
