#include "kiru/mesh/boolean/partsheets.h"

#include <algorithm>
#include <utility>

namespace Kiru::Mesh::Boolean
{

namespace
{

constexpr uint32_t None = UINT32_MAX;
/// In millimetres: some steps of a coordinate of a jaw.
constexpr float Apart = 5e-5f;

/// Of a face at a vertex, the other corners in its order.
struct Wing {
    uint32_t nFace;
    uint32_t nFirst;
    uint32_t nLast;
};

/// The ways around a vertex from wing to wing that come back to where they began, but for one that stays: the
/// first, or what is open there, as others may have more faces.
std::vector<std::vector<uint32_t>> FindSheets(std::span<const Wing> wings)
{
    std::vector<uint32_t> leaving(wings.size()), coming, next(wings.size(), None);
    for (uint32_t i = 0; i < wings.size(); ++i)
        leaving[i] = i;
    coming = leaving;
    std::ranges::sort(leaving, {}, [&](uint32_t i) { return wings[i].nFirst; });
    std::ranges::sort(coming, {}, [&](uint32_t i) { return wings[i].nLast; });
    for (size_t a = 0, b = 0; a < wings.size() && b < wings.size();) {
        const uint32_t nTo = wings[coming[a]].nLast, nFrom = wings[leaving[b]].nFirst;
        if (nTo == nFrom)
            next[coming[a]] = leaving[b];
        a += nTo <= nFrom;
        b += nFrom <= nTo;
    }
    const auto leadsTo = [&next](uint32_t from, uint32_t to) {
        uint32_t at = next[from];
        while (at != None && at != from && at != to)
            at = next[at];
        return at == to;
    };
    // Of the two pairs that four faces at an edge can make, one parts them here.
    for (size_t i = 1; i < coming.size(); ++i) {
        const uint32_t a = coming[i - 1], b = coming[i];
        if (wings[a].nLast == wings[b].nLast && leadsTo(a, b))
            std::swap(next[a], next[b]);
    }

    std::vector<std::vector<uint32_t>> sheets;
    std::vector<uint8_t> seen(wings.size());
    bool bOpen = false;
    for (uint32_t first = 0; first < wings.size(); ++first) {
        std::vector<uint32_t> sheet;
        uint32_t at = first;
        for (; at != None && !seen[at]; at = next[at]) {
            seen[at] = true;
            sheet.push_back(wings[at].nFace);
        }
        if (at == first && !sheet.empty())
            sheets.push_back(std::move(sheet));
        else
            bOpen |= !sheet.empty();
    }
    if (!bOpen && !sheets.empty())
        sheets.erase(sheets.begin());
    return sheets;
}

} // namespace

std::vector<Math::Point> PartSheets(std::span<ResultFace> faces, std::span<const uint8_t> marks,
                                    const std::function<Math::Point(uint32_t)>& getPoint)
{
    // The other end of a crowded edge as well, which may not be marked.
    std::vector<uint8_t> wanted(marks.size());
    for (const ResultFace& face : faces) {
        const auto& [a, b, c] = face.corners;
        if (marks[a] | marks[b] | marks[c])
            wanted[a] = wanted[b] = wanted[c] = true;
    }
    std::vector<std::pair<uint32_t, uint32_t>> corners;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        for (const uint32_t v : faces[f].corners) {
            if (wanted[v])
                corners.emplace_back(v, f);
        }
    }
    std::ranges::sort(corners);
    std::vector<Math::Point> added;
    const auto getPlace = [&](uint32_t v) {
        return v < marks.size() ? getPoint(v) : added[v - marks.size()];
    };
    std::vector<Wing> wings;
    for (size_t i = 0; i < corners.size();) {
        const uint32_t v = corners[i].first;
        wings.clear();
        for (; i < corners.size() && corners[i].first == v; ++i) {
            const Corners& c = faces[corners[i].second].corners;
            const size_t at = std::ranges::find(c, v) - c.begin();
            wings.push_back({corners[i].second, c[(at + 1) % 3], c[(at + 2) % 3]});
        }
        for (const std::vector<uint32_t>& sheet : FindSheets(wings)) {
            const Math::Point place = getPoint(v);
            Math::Vector way;
            for (const uint32_t f : sheet) {
                for (const uint32_t other : faces[f].corners)
                    way += getPlace(other) - place;
            }
            way.Normalize();
            const auto nNew = static_cast<uint32_t>(marks.size() + added.size());
            for (const uint32_t f : sheet)
                std::ranges::replace(faces[f].corners, v, nNew);
            added.push_back(place + way * Apart);
        }
    }
    return added;
}

} // namespace Kiru::Mesh::Boolean
