/*
 * Closes each hole by cutting triangles off the corners of its border until three corners are
 * left. The constructor notes the edges that faces already have between vertices of holes, and
 * each new face adds to them, so later corners and later holes take earlier faces into account.
 * For each hole the border becomes a ring of links and is laid flat, which tells inner angles from
 * outer ones. A queue hands out the sharpest usable corner; when none can be cut, the one with the
 * shortest new edge is taken instead.
 */
#include "kiru/surface/repair/holefilling.h"

#include "kiru/math/edgekey.h"
#include "kiru/math/transforms.h"

#include <queue>

#include <algorithm>
#include <cmath>
#include <limits>
#include <numbers>
#include <tuple>
#include <unordered_map>
#include <unordered_set>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// The cosine between the normals of two faces of which one lies on the other.
constexpr float Folded = -0.9f;
constexpr auto HalfTurn = std::numbers::pi_v<float>;

class HoleFiller
{
public:
    HoleFiller(std::span<const Vertex> vertices, std::vector<Face>& faces,
               std::span<const std::list<uint32_t>> holes);

    void Fill(const std::list<uint32_t>& hole);

private:
    /// A corner of the polygon, which a face with its two neighbours would cut off.
    struct Ear {
        /// The new edge would have more than two faces.
        bool bCrowded;
        /// The face would lie on the surface beside it: the surface has a tip there, not the hole.
        bool bFolded;
        /// Seen from within the hole.
        float fAngle;
        // These three are places in polygon_, not numbers of vertices. They hold the neighbours at
        // the time the ear was made, by which Fill recognizes ears that are out of date.
        uint32_t nBefore;
        uint32_t nCorner;
        uint32_t nAfter;

        bool IsBad() const { return bCrowded || bFolded || fAngle >= HalfTurn; }
        /// For the queue, which begins with the greatest.
        friend bool operator<(const Ear& a, const Ear& b)
        {
            // Turned round, so that the top of the queue is the least: first what isn't crowded,
            // then what isn't folded, then the smallest angle. Once the top is bad, all others are
            // too. The last member settles ties.
            return std::tie(a.bCrowded, a.bFolded, a.fAngle, a.nBefore) >
                   std::tie(b.bCrowded, b.bFolded, b.fAngle, b.nBefore);
        }
    };

    Math::Vector GetNormal(const std::array<uint32_t, 3>& corners) const;
    void AddFace(uint32_t a, uint32_t b, uint32_t c);
    Ear MakeEar(uint32_t nCorner) const;
    /// Looks at the polygon from where the new faces will face.
    void Flatten();
    /// Positive where the polygon turns from a by b to c as it does on the whole.
    float GetTurn(uint32_t a, uint32_t b, uint32_t c) const;
    /// Whether another part of the border reaches into the face.
    bool IsInTheWay(const Ear& ear) const;
    /// For a border with a knot, where it does the least harm.
    Ear FindSmallest(uint32_t nFirst) const;

    std::span<const Vertex> vertices_;
    std::vector<Face>& faces_;
    uint8_t nFlags_;
    /// The edges between vertices of holes, with the normal of a face there.
    std::unordered_map<uint64_t, Math::Vector> edges_;

    // The vertices of the hole at hand, each once. The three lists below use the same places, and
    // a corner that was cut off keeps its entry here.
    std::vector<uint32_t> polygon_;
    std::vector<std::pair<float, float>> flat_;
    std::vector<uint32_t> before_;
    std::vector<uint32_t> after_;
};

HoleFiller::HoleFiller(std::span<const Vertex> vertices, std::vector<Face>& faces,
                       std::span<const std::list<uint32_t>> holes)
    : vertices_(vertices), faces_(faces),
      nFlags_(faces.empty() ? 0 : faces.front().nFlags & FaceInVertexNormals)
{
    std::vector<bool> atHole(vertices.size());
    for (const std::list<uint32_t>& hole : holes) {
        for (uint32_t v : hole)
            atHole[v] = true;
    }
    for (const Face& face : faces) {
        for (int i = 0; i < 3; ++i) {
            const uint32_t v = face.nVertices[i], next = face.nVertices[(i + 1) % 3];
            // This also catches edges inside the surface that join two vertices of holes, since a
            // new face across them would be one too many. Of several faces at an edge the last
            // one's normal stays.
            if (atHole[v] && atHole[next])
                edges_[Math::GetEdgeKey(v, next)] = GetNormal(face.nVertices);
        }
    }
}

Math::Vector HoleFiller::GetNormal(const std::array<uint32_t, 3>& corners) const
{
    const Math::Point& at = vertices_[corners[0]].ptPosition;
    Math::Vector normal =
        (vertices_[corners[1]].ptPosition - at).Cross(vertices_[corners[2]].ptPosition - at);
    normal.Normalize();
    return normal;
}

void HoleFiller::AddFace(uint32_t a, uint32_t b, uint32_t c)
{
    Face& face = faces_.emplace_back();
    face.nVertices = {a, b, c};
    face.nFlags = nFlags_;
    // Fill passes the corner to be cut off as b, so this edge becomes a side of the remaining
    // polygon. With its normal there, the next ears can be tested for folding against the new
    // face.
    edges_[Math::GetEdgeKey(a, c)] = GetNormal(face.nVertices);
}

HoleFiller::Ear HoleFiller::MakeEar(uint32_t nCorner) const
{
    const uint32_t nBefore = before_[nCorner], nAfter = after_[nCorner];
    const uint32_t u = polygon_[nBefore], v = polygon_[nCorner], w = polygon_[nAfter];
    const Math::Point& at = vertices_[v].ptPosition;
    Math::Vector toBefore = vertices_[u].ptPosition - at, toAfter = vertices_[w].ptPosition - at;
    toBefore.Normalize();
    toAfter.Normalize();
    // The corners run as in the face that Fill would add, otherwise the test for folds would have
    // the wrong sign. Folded means that the normals are more than about 154 degrees apart.
    const Math::Vector normal = GetNormal({w, v, u});
    const auto isFoldedAt = [&](uint32_t neighbour) {
        const auto edge = edges_.find(Math::GetEdgeKey(v, neighbour));
        return edge != edges_.end() && edge->second.Dot(normal) < Folded;
    };
    // Rounding can bring the product slightly beyond 1, for which acos gives no number. It also
    // knows no angles above a half turn: a corner of 60 degrees that turns the wrong way becomes
    // 300 below, and so is bad.
    const float fAngle = std::acos(std::clamp(toBefore.Dot(toAfter), -1.0f, 1.0f));
    return {edges_.contains(Math::GetEdgeKey(u, w)),
            isFoldedAt(u) || isFoldedAt(w),
            GetTurn(nBefore, nCorner, nAfter) < 0 ? 2 * HalfTurn - fAngle : fAngle,
            nBefore,
            nCorner,
            nAfter};
}

// Adds up the triangles from the first vertex to all sides. Those in dents count against the rest,
// so the sum points to the side from which the polygon as a whole turns positively. Needed once
// for each hole, as cutting doesn't move any corner.
void HoleFiller::Flatten()
{
    const Math::Point& origin = vertices_[polygon_.front()].ptPosition;
    Math::Vector normal;
    for (size_t i = 2; i < polygon_.size(); ++i)
        normal += (vertices_[polygon_[i - 1]].ptPosition - origin)
                      .Cross(vertices_[polygon_[i]].ptPosition - origin);
    normal.Normalize();
    const Math::Vector right = GetUnit(GetPerpendicular(normal));
    const Math::Vector up = normal.Cross(right);
    flat_.clear();
    for (const uint32_t v : polygon_) {
        const Math::Vector place = vertices_[v].ptPosition - origin;
        flat_.emplace_back(place.Dot(right), place.Dot(up));
    }
}

// Twice the area of the triangle with its sign: (0, 0), (1, 0), (1, 1) gives 1, and the reverse
// order gives -1.
float HoleFiller::GetTurn(uint32_t a, uint32_t b, uint32_t c) const
{
    const auto [x, y] = flat_[b];
    return (x - flat_[a].first) * (flat_[c].second - y) - (y - flat_[a].second) * (flat_[c].first - x);
}

bool HoleFiller::IsInTheWay(const Ear& ear) const
{
    // Only corners still in the ring are visited, without the three of the ear. One that lies
    // exactly on a side of the face doesn't block it.
    for (uint32_t i = after_[ear.nAfter]; i != ear.nBefore; i = after_[i]) {
        if (GetTurn(ear.nBefore, ear.nCorner, i) > 0 && GetTurn(ear.nCorner, ear.nAfter, i) > 0 &&
            GetTurn(ear.nAfter, ear.nBefore, i) > 0)
            return true;
    }
    return false;
}

HoleFiller::Ear HoleFiller::FindSmallest(uint32_t nFirst) const
{
    Ear smallest;
    std::tuple<bool, bool, float> least(true, true, std::numeric_limits<float>::infinity());
    uint32_t i = nFirst;
    do {
        const Ear ear = MakeEar(i);
        const std::tuple size(
            ear.bCrowded, ear.bFolded,
            vertices_[polygon_[ear.nBefore]].ptPosition.Distance(vertices_[polygon_[ear.nAfter]].ptPosition));
        // The first ear is taken whatever it is like, so there is a result even if all are crowded
        // and folded.
        if (i == nFirst || size < least) {
            smallest = ear;
            least = size;
        }
        i = after_[i];
    } while (i != nFirst);
    return smallest;
}

void HoleFiller::Fill(const std::list<uint32_t>& hole)
{
    polygon_.clear();
    std::unordered_set<uint32_t> known;
    // A closed loop repeats its first vertex at the end, which is dropped here: 5, 8, 9, 5 leaves
    // 5, 8, 9.
    for (uint32_t v : hole) {
        if (known.insert(v).second)
            polygon_.push_back(v);
    }
    auto nLeft = static_cast<uint32_t>(polygon_.size());
    if (nLeft < 3)
        return;
    before_.resize(nLeft);
    after_.resize(nLeft);
    for (uint32_t i = 0; i < nLeft; ++i) {
        before_[i] = (i + nLeft - 1) % nLeft;
        after_[i] = (i + 1) % nLeft;
    }
    // Has to come before the first MakeEar, which reads the links and the flat places.
    Flatten();
    std::priority_queue<Ear> ears;
    std::vector<Ear> blocked;
    // Blocked ears return to the queue only if a face was added since they last did. Without this
    // they would go back and forth forever.
    bool bFilledSince = true;
    for (uint32_t i = 0; i < nLeft; ++i)
        ears.push(MakeEar(i));
    uint32_t nFirst = 0;
    while (nLeft > 3) {
        Ear ear;
        if (!ears.empty() && !ears.top().IsBad()) {
            ear = ears.top();
            ears.pop();
            // Its neighbours may have changed since, and its edge may be there by now.
            if (before_[ear.nCorner] != ear.nBefore || after_[ear.nCorner] != ear.nAfter)
                continue;
            // The edge may have come with another face after this ear was queued. It goes back as
            // crowded, and so behind all better ones.
            if (MakeEar(ear.nCorner).bCrowded) {
                ears.push(MakeEar(ear.nCorner));
                continue;
            }
            if (IsInTheWay(ear)) {
                blocked.push_back(ear);
                continue;
            }
        } else if (!blocked.empty() && bFilledSince) {
            // What was in their way may be gone by now.
            for (const Ear& other : std::exchange(blocked, {}))
                ears.push(other);
            bFilledSince = false;
            continue;
        } else {
            ear = FindSmallest(nFirst);
        }
        bFilledSince = true;
        // Against the order of the border, so that the new face runs along each shared edge in the
        // opposite direction to the face there.
        AddFace(polygon_[ear.nAfter], polygon_[ear.nCorner], polygon_[ear.nBefore]);
        after_[ear.nBefore] = ear.nAfter;
        before_[ear.nAfter] = ear.nBefore;
        // Linked to itself, the corner no longer matches any ear still in the queue, and these are
        // passed over when they come up.
        before_[ear.nCorner] = after_[ear.nCorner] = ear.nCorner;
        // The search in FindSmallest and the last face both start here, so it must remain a corner
        // of the ring.
        if (ear.nCorner == nFirst)
            nFirst = ear.nAfter;
        --nLeft;
        ears.push(MakeEar(ear.nBefore));
        ears.push(MakeEar(ear.nAfter));
    }
    const uint32_t nSecond = after_[nFirst];
    AddFace(polygon_[after_[nSecond]], polygon_[nSecond], polygon_[nFirst]);
}

} // namespace

// One filler serves all holes, so that two holes with vertices in common don't both get the same
// new edge unnoticed. The vertices in the holes must be valid places in the list of vertices.
void FillHoles(std::span<const Vertex> vertices, std::vector<Face>& faces,
               std::span<const std::list<uint32_t>> holes)
{
    HoleFiller filler(vertices, faces, holes);
    for (const std::list<uint32_t>& hole : holes)
        filler.Fill(hole);
}

} // namespace Kiru::Geometry
