/*
 * Closes a ring by walking a FillFront around it and cutting each corner whose triangle is large
 * enough and holds no other corner. A cut takes the corner away or puts a vertex half way between
 * its neighbours in its place. Misses in a row are counted until the tests are given up.
 */
#include "kiru/mesh/shaping/flatfill.h"

#include "kiru/mesh/shaping/fillfront.h"
#include "kiru/utils/trace.h"

namespace Kiru::Mesh
{

namespace
{

constexpr float WidestOpening = 16.0f;

} // namespace

bool FlatFill(Mesh& mesh, const std::vector<int>& ring, const Vector& direction)
{
    if (ring.size() < 3)
        return false;
    if (ring.size() == 3) {
        qCDebug(Utils::Trace, "Flat fill of a triangle");
        for (const int vertex : {ring[2], ring[1], ring[0]}) {
            const Point p = mesh.GetVertexPosition(vertex);
            qCDebug(Utils::Trace, "%g %g %g ", p.x, p.y, p.z);
        }
        mesh.AddFace(ring[2], ring[1], ring[0], true);
        return true;
    }

    // The front wants a clockwise ring, which this one is about the opposite direction.
    FillFront front(mesh, ring, -direction);
    size_t nMisses = 0;
    bool bForced = false;
    while (front.size() > 2) {
        const FillFront::Corner a = front.GetPrevious(), b = front.GetCurrent(), c = front.GetNext();
        // The negated comparison refuses an area that is NaN, too.
        if (!bForced && (!(front.GetEarArea() >= 1e-6f) || front.IsEarOccupied())) {
            ++nMisses;
            front.MoveOn();
        } else {
            nMisses = 0;
            FillFront::Corner middle{b.nVertex, (a.ptPosition + c.ptPosition) * 0.5f};
            if (a.ptPosition.Distance(c.ptPosition) >= WidestOpening)
                middle.nVertex = mesh.AddVertex(middle.ptPosition);
            front.RemoveCurrent();
            if (middle.nVertex == b.nVertex) {
                mesh.AddFace(c.nVertex, b.nVertex, a.nVertex, true);
                // With c at the tail, the next triangle starts from there instead of fanning out
                // from a.
                front.MoveOn();
            } else {
                for (const int face : {mesh.AddFace(middle.nVertex, c.nVertex, b.nVertex, true),
                                       mesh.AddFace(b.nVertex, a.nVertex, middle.nVertex, true)}) {
                    if (bForced && face >= 0)
                        mesh.GetFace(face).bSelected = 1;
                }
                front.Append(middle);
            }
        }
        // Misses only turn the ring, so two fruitless rounds are proof enough: five corners are
        // forced after the 11th miss, and the tests stay off from then on.
        bForced = bForced || nMisses > 2 * front.size();
    }
    return true;
}

} // namespace Kiru::Mesh
