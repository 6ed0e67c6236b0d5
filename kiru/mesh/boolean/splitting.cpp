/*
 * Replaces each face that the other operand passes through with triangles covering only what the
 * selection keeps of it. The crossings are first regrouped by face, so that each face can be cut
 * on its own. For each face, directed sides are gathered from its own edges and from the curves
 * across it, and a filler turns them into triangles. New corners are numbered after the mesh's own
 * vertices by piercing, so pieces from different faces that end at the same piercing share a
 * vertex.
 */
#include "kiru/mesh/boolean/splitting.h"

#include "kiru/mesh/boolean/facefiller.h"
#include "kiru/mesh/boolean/lists.h"
#include "kiru/utils/collectinblocks.h"

#include <cstdlib>

namespace Kiru::Mesh::Boolean
{

namespace
{

constexpr size_t BlockSize = 128;

/// The crossings of each crossed face, the faces in ascending order.
struct CrossedFaces {
    std::vector<uint32_t> faces;
    /// Where the crossings of each face begin, and the end of the last.
    std::vector<uint32_t> starts;
    std::vector<uint32_t> crossings;
};

// Lists each crossing under the faces it names, then sorts by face. Crossings 0 on faces 5 and 2,
// and 1 on faces 2 and 7, give faces 2, 5, 7, starts 0, 2, 3, 4 and crossings 0, 1, 0, 1.
CrossedFaces CollectCrossedFaces(const Crossings& crossings)
{
    struct Place {
        uint32_t nFace;
        uint32_t nCrossing;
    };
    std::vector<Place> places;
    places.reserve(2 * crossings.faceCrossings.size());
    for (uint32_t i = 0; i < crossings.faceCrossings.size(); ++i) {
        for (const uint32_t f : crossings.faceCrossings[i].nFaces)
            places.push_back({f, i});
    }
    Sort(places, [](const Place& a, const Place& b) {
        return a.nFace != b.nFace ? a.nFace < b.nFace : a.nCrossing < b.nCrossing;
    });

    CrossedFaces crossed;
    for (uint32_t i = 0; i < places.size(); ++i) {
        if (i == 0 || places[i].nFace != places[i - 1].nFace) {
            crossed.faces.push_back(places[i].nFace);
            crossed.starts.push_back(i);
        }
        crossed.crossings.push_back(places[i].nCrossing);
    }
    // This closing entry lets the last face find its end as the others do; without crossings it is
    // the only one, 0.
    crossed.starts.push_back(static_cast<uint32_t>(places.size()));
    return crossed;
}

/// Cuts crossed faces, one after another, with the same memory.
class FaceSplitter
{
public:
    FaceSplitter(const WorkingMesh& mesh, const Crossings& crossings, const Depths& depths,
                 const Selection& selection)
        : mesh_(mesh), crossings_(crossings), depths_(depths), selection_(selection)
    {
    }

    void Split(uint32_t nFace, std::span<const uint32_t> crossings, std::vector<ResultFace>& result)
    {
        // The filler is reused, so sides left from the previous face would bound this one too.
        filler_.sides.clear();
        AddBorder(nFace);
        AddCurve(nFace, crossings);
        const Corners& c = mesh_.faces[nFace];
        const bool bReversed = selection_.IsReversed(mesh_.GetFaceOperand(nFace));
        filler_.Fill(
            {Math::PointD(mesh_.positions[c[0]]), Math::PointD(mesh_.positions[c[1]]),
             Math::PointD(mesh_.positions[c[2]])},
            [&](uint32_t v) { return Math::PointD(GetPosition(v)); },
            [&](Corners triangle) {
                // The filling is done with the face's original corners, so a reversed operand has
                // its triangles turned only here: 4, 7, 9 becomes 9, 7, 4.
                if (bReversed)
                    std::swap(triangle[0], triangle[2]);
                result.push_back({triangle, nFace});
            });
    }

private:
    using Side = FaceFiller::Side;

    /// The pieces of the face's own edges that bound what is kept of it.
    void AddBorder(uint32_t nFace)
    {
        const int operand = mesh_.GetFaceOperand(nFace);
        const auto addPiece = [&](uint32_t from, uint32_t to, int depth) {
            // The count is signed: 0 drops the piece, and -2 adds it twice, running from its end
            // to its start.
            const int copies = selection_.CountCopies(operand, depth);
            filler_.sides.insert(filler_.sides.end(), std::abs(copies),
                                 copies > 0 ? Side(from, to) : Side(to, from));
        };
        const Corners& c = mesh_.faces[nFace];
        for (int k = 0; k < 3; ++k) {
            const uint32_t a = c[k], b = c[(k + 1) % 3];
            // The depth is known at the corner and changes only at piercings, so it is carried
            // along the edge from piece to piece.
            int depth = depths_.atVertices[a];
            uint32_t from = a;
            if (const PiercedEdge* pEdge = crossings_.FindEdge(a, b)) {
                const uint32_t count = pEdge->nEnd - pEdge->nFirst;
                for (uint32_t i = 0; i < count; ++i) {
                    // Piercings are stored from the lower vertex to the higher. Going from 9 to 4
                    // with piercings 10 to 12, they are taken as 12, 11, 10, and each step is
                    // subtracted.
                    const uint32_t piercing = a < b ? pEdge->nFirst + i : pEdge->nEnd - 1 - i;
                    addPiece(from, GetVertex(piercing), depth);
                    from = GetVertex(piercing);
                    depth +=
                        a < b ? crossings_.piercings[piercing].nStep : -crossings_.piercings[piercing].nStep;
                }
            }
            addPiece(from, b, depth);
        }
    }

    /// The lines along which the other operand passes through the face.
    void AddCurve(uint32_t nFace, std::span<const uint32_t> crossings)
    {
        const int operand = mesh_.GetFaceOperand(nFace);
        // The direction flips with the side that is kept and again with the operand: operand 1
        // keeping the inside and operand 0 keeping the outside both run forward.
        const bool bForward = selection_.KeepsInside(operand) == (operand == 1);
        for (const uint32_t i : crossings) {
            const uint32_t start = GetVertex(crossings_.faceCrossings[i].nStart);
            const uint32_t end = GetVertex(crossings_.faceCrossings[i].nEnd);
            filler_.sides.push_back(bForward ? Side(start, end) : Side(end, start));
        }
    }

    uint32_t GetVertex(uint32_t nPiercing) const
    {
        // With 100 mesh vertices, piercing 3 becomes vertex 103, which GetPosition turns back into
        // point 3.
        return static_cast<uint32_t>(mesh_.positions.size()) + nPiercing;
    }
    const Math::Point& GetPosition(uint32_t v) const
    {
        return v < mesh_.positions.size() ? mesh_.positions[v]
                                          : crossings_.points[v - mesh_.positions.size()];
    }

    const WorkingMesh& mesh_;
    const Crossings& crossings_;
    const Depths& depths_;
    const Selection& selection_;
    FaceFiller filler_;
};

} // namespace

std::vector<ResultFace> SplitCrossedFaces(const WorkingMesh& mesh, const Crossings& crossings,
                                          const Depths& depths, const Selection& selection)
{
    const CrossedFaces crossed = CollectCrossedFaces(crossings);
    return Utils::CollectInBlocks<ResultFace>(
        crossed.faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<ResultFace>& faces) {
            // One splitter serves a whole block, so its filler memory is reused within the block
            // but not shared with another.
            FaceSplitter splitter(mesh, crossings, depths, selection);
            for (size_t i = begin; i < end; ++i) {
                const std::span all(crossed.crossings);
                if (!mesh.IsBridge(crossed.faces[i]))
                    splitter.Split(crossed.faces[i],
                                   all.subspan(crossed.starts[i], crossed.starts[i + 1] - crossed.starts[i]),
                                   faces);
            }
        });
}

} // namespace Kiru::Mesh::Boolean
