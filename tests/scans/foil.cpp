/*
 * Looks over a model for foil forming and reports thin fins, material standing higher than the
 * teeth, and scanned gum that the model doesn't follow. Model and scan are turned into heights on
 * one grid, with z reversed for an upper jaw so that crowns always point up. Fins and high places
 * are found by comparing heights square by square, the bare gum by distances from the scan's
 * triangles to the model. The marks of the first two also colour the picture.
 */
#include "tests/scans/foil.h"

#include "kiru/surface/columngrid.h"
#include "tests/scans/measure.h"

#include <cmath>
#include <map>
#include <set>

namespace Kiru::Scans
{

using Math::Point;

namespace
{

// Nothing marks a square without surface. It lies below all real heights, so it can be the start
// of any search for a maximum.
constexpr float Square = 0.15f, Nothing = -1000;

// The uppermost surface of the model in each square, and the tooth that shows there. A square has
// the index column times nRows plus row, which the vectors share and GetPlace takes apart again.
class Heights
{
public:
    Heights(const Fixtures::Surface& model, const Fixtures::LabelledJaw& scan) : bUpper_(scan.bUpper)
    {
        Point low(1e9f, 1e9f, 1e9f), high = -low;
        for (const Point& p : model.points) {
            low = {std::min(low.x, p.x), std::min(low.y, p.y), 0};
            high = {std::max(high.x, p.x), std::max(high.y, p.y), 0};
        }
        constexpr float Margin = 2;
        // The margin leaves a rim of empty squares around the model, so its outermost walls have
        // neighbours on the grid.
        grid = {low.x - Margin, low.y - Margin, Square,
                static_cast<int>((high.x - low.x + 2 * Margin) / Square),
                static_cast<int>((high.y - low.y + 2 * Margin) / Square)};
        const size_t nSquares = static_cast<size_t>(grid.nColumns) * grid.nRows;
        tops.assign(nSquares, Nothing);
        teeth.assign(nSquares, 0);
        std::vector<float> crowns(nSquares, Nothing);
        for (const auto& face : model.faces) {
            Visit(model, face, [&](size_t n, float z) { tops[n] = std::max(tops[n], z); });
        }
        for (size_t f = 0; f < scan.labels.size(); ++f) {
            if (scan.labels[f] == 0)
                continue;
            Visit(scan.surface, scan.surface.faces[f], [&](size_t n, float z) {
                // Where crowns lie over each other, the higher one gives the square its tooth.
                if (z > crowns[n]) {
                    crowns[n] = z;
                    teeth[n] = scan.labels[f];
                }
            });
        }
        constexpr float Beside = 0.4f;
        for (size_t n = 0; n < nSquares; ++n) {
            // Taken from the whole scanned crown, before the next step removes labels. So each
            // tooth left in a square has its entry here.
            if (teeth[n] != 0)
                tips[teeth[n]] = std::max(tips.try_emplace(teeth[n], Nothing).first->second, crowns[n]);
            // A crown buried deeper than 0.4 no longer shows. With the crown at 8.0, a model top
            // of 8.3 keeps the label and one of 8.5 loses it.
            teeth[n] = crowns[n] > tops[n] - Beside ? teeth[n] : 0;
        }
    }

    Point GetPlace(size_t n) const
    {
        return {grid.GetX(static_cast<int>(n) / grid.nRows), grid.GetY(static_cast<int>(n) % grid.nRows),
                bUpper_ ? -tops[n] : tops[n]};
    }

    /// Without all that is thinner.
    std::vector<float> Open(float fHalf) const
    {
        // First each square takes the lowest height around it, then the highest of those results.
        // A broad surface gets its height back, but a ridge narrower than about twice fHalf has
        // been lowered everywhere and stays low.
        std::vector<float> lowest = tops, opened(tops.size(), Nothing);
        for (size_t n = 0; n < tops.size(); ++n) {
            if (tops[n] != Nothing)
                grid.VisitAround(n, fHalf,
                                 [&](size_t m, float) { lowest[n] = std::min(lowest[n], tops[m]); });
        }
        for (size_t n = 0; n < tops.size(); ++n) {
            if (tops[n] != Nothing)
                grid.VisitAround(n, fHalf,
                                 [&](size_t m, float) { opened[n] = std::max(opened[n], lowest[m]); });
        }
        return opened;
    }

    // The circle grows by half each time. The nearest tooth in the first circle that holds one is
    // the nearest of all, since anything closer would lie in it too. Zero means there is none
    // within about 17 mm.
    int FindNearestTooth(size_t n) const
    {
        for (float fReach = 1; fReach < 20; fReach *= 1.5f) {
            int nTooth = 0;
            float fNearest = 1e9f;
            grid.VisitAround(n, fReach, [&](size_t m, float fAway) {
                if (teeth[m] != 0 && fAway < fNearest) {
                    fNearest = fAway;
                    nTooth = teeth[m];
                }
            });
            if (nTooth != 0)
                return nTooth;
        }
        return 0;
    }

    Geometry::ColumnGrid grid;
    // Upwards for both jaws; GetPlace turns the sign back for an upper one.
    std::vector<float> tops;
    /// What is seen there, and the highest place of each.
    std::vector<int> teeth;
    std::map<int, float> tips;

private:
    template <typename Visitor>
    void Visit(const Fixtures::Surface& surface, const std::array<int, 3>& face, const Visitor& visit) const
    {
        const auto get = [&](int i) {
            const Point& p = surface.points[face[i]];
            return Point(p.x, p.y, bUpper_ ? -p.z : p.z);
        };
        grid.VisitCrossings(get(0), get(1), get(2), [&](int i, int j, float z, bool) {
            visit(static_cast<size_t>(i) * grid.nRows + j, z);
        });
    }

    bool bUpper_;
};

// Compares the gum around the last tooth of each quadrant with the crown's edge close by, not with
// its highest cusp. It adds its finds to the squares already marked as high.
std::vector<FoilView::End> FindGumAboveEnds(const Heights& heights, std::vector<uint8_t>& high)
{
    // In millimetres. The edge is that of a cusp, or of the ridge between two.
    constexpr float Beside = 4, ToEdge = 3;
    std::map<int, std::vector<size_t>> last;
    for (size_t n = 0; n < heights.tops.size(); ++n) {
        if (heights.teeth[n] != 0)
            last[heights.teeth[n]].push_back(n);
    }
    std::vector<FoilView::End> ends;
    for (const auto& [nTooth, crown] : last) {
        // The map is in order of tooth numbers and the tens are the quadrant. With 36 and 37
        // present, 36 is skipped and 37 stays, even if 41 follows.
        if (const auto next = last.upper_bound(nTooth); next != last.end() && next->first / 10 == nTooth / 10)
            continue;
        std::map<size_t, std::pair<float, size_t>> nearest;
        for (const size_t n : crown) {
            heights.grid.VisitAround(n, Beside, [&](size_t m, float fWay) {
                if (heights.teeth[m] != 0 || heights.tops[m] == Nothing)
                    return;
                // Keeps the shortest way and the crown square at its end, around which the edge is
                // then sought.
                auto& known = nearest.try_emplace(m, 1e9f, n).first->second;
                known = std::min(known, std::pair(fWay, n));
            });
        }
        // Entered before anything is found, so an end without high gum is listed too, with nothing
        // measured.
        FoilView::End& end = ends.emplace_back(FoilView::End{.nTooth = nTooth});
        for (const auto& [m, way] : nearest) {
            float fEdge = Nothing;
            heights.grid.VisitAround(way.second, ToEdge, [&](size_t n, float) {
                if (heights.teeth[n] == nTooth)
                    fEdge = std::max(fEdge, heights.tops[n]);
            });
            const float fAbove = heights.tops[m] - fEdge;
            if (fAbove <= 0)
                continue;
            high[m] = true;
            end.fHigh += Square * Square;
            if (fAbove > end.fHighest) {
                end.fHighest = fAbove;
                end.high = heights.GetPlace(m);
            }
        }
    }
    return ends;
}

} // namespace

FoilView LookAtFoilModel(const Fixtures::Surface& model, const Fixtures::LabelledJaw& scan)
{
    constexpr float HalfFin = 0.5f, LeastFin = 0.8f;
    const Heights heights(model, scan);
    const std::vector<float> opened = heights.Open(HalfFin);
    const size_t nSquares = opened.size();
    FoilView view;
    std::vector<uint8_t> fins(nSquares), high(nSquares);
    // The lowest place of the model, turned like the heights. Opening a free-standing wall can
    // yield Nothing, and this keeps its height from coming out near 1000.
    const float fFloor = [&] {
        float z = 1e9f;
        for (const Point& p : model.points)
            z = std::min(z, scan.bUpper ? -p.z : p.z);
        return z;
    }();
    for (size_t n = 0; n < nSquares; ++n) {
        if (heights.tops[n] == Nothing || heights.teeth[n] != 0)
            continue;
        // A ridge at 3.0 over gum opened to 1.5 stands out by 1.5 and is a fin; one at 2.2 stands
        // out by 0.7 and isn't.
        fins[n] = heights.tops[n] - std::max(opened[n], fFloor) > LeastFin;
        const int nTooth = heights.FindNearestTooth(n);
        // Measured from the highest place of the nearest tooth; without a tooth in reach nothing
        // counts as high.
        const float fAbove = nTooth ? heights.tops[n] - heights.tips.at(nTooth) : 0;
        if (fAbove > 0) {
            high[n] = true;
            view.fHigh += Square * Square;
            if (fAbove > view.fHighest) {
                view.fHighest = fAbove;
                view.high = heights.GetPlace(n);
            }
        }
    }
    view.ends = FindGumAboveEnds(heights, high);
    // A copy is used up while the fins are gathered into connected parts, as the picture still
    // needs the marks.
    std::vector<uint8_t> left = fins;
    for (size_t nFirst = 0; nFirst < nSquares; ++nFirst) {
        if (!left[nFirst])
            continue;
        std::vector<size_t> part{nFirst};
        left[nFirst] = false;
        float fHeight = 0;
        // The part grows while it is gone through, so it is walked by index; push_back may move
        // its elements.
        for (size_t k = 0; k < part.size(); ++k) {
            fHeight = std::max(fHeight, heights.tops[part[k]] - std::max(opened[part[k]], fFloor));
            // One and a half squares reach the diagonal neighbours, at 1.41, but not the square
            // after next.
            heights.grid.VisitAround(part[k], 1.5f * Square, [&](size_t m, float) {
                // The mark is cleared on taking, so no square enters a part twice.
                if (std::exchange(left[m], false))
                    part.push_back(m);
            });
        }
        if (const double fArea = double(part.size()) * Square * Square; fArea > view.fFin) {
            view.fFin = fArea;
            view.fFinHeight = fHeight;
            // One of the part's own squares, so the place lies on the fin even if that is bent.
            view.fin = heights.GetPlace(part[part.size() / 2]);
        }
    }

    // The gum beside each tooth, by the corners that it shares with it, and theirs.
    const DistanceTo distance(model);
    constexpr float Beside = 1, Moved = 0.4f;
    std::map<int, std::vector<Point>> rims;
    // Corners on the border belong to crown and gum alike. This first pass gives them their tooth,
    // so the next can collect those that gum triangles use.
    std::vector<int> ofTooth(scan.surface.points.size());
    for (size_t f = 0; f < scan.labels.size(); ++f) {
        for (const int v : scan.surface.faces[f])
            ofTooth[v] = scan.labels[f] ? scan.labels[f] : ofTooth[v];
    }
    for (size_t f = 0; f < scan.labels.size(); ++f) {
        for (const int v : scan.surface.faces[f]) {
            if (scan.labels[f] == 0 && ofTooth[v] != 0)
                rims[ofTooth[v]].push_back(scan.surface.points[v]);
        }
    }
    std::map<int, double> bare;
    for (size_t f = 0; f < scan.labels.size(); ++f) {
        if (scan.labels[f] != 0)
            continue;
        const auto& c = scan.surface.faces[f];
        const Point &a = scan.surface.points[c[0]], &b = scan.surface.points[c[1]],
                    &d = scan.surface.points[c[2]], middle = (a + b + d) / 3.0f;
        // Gum that the model follows to within 0.4 isn't bare.
        if (distance(middle, 2 * Moved) < Moved)
            continue;
        for (const auto& [nTooth, rim] : rims) {
            if (std::ranges::any_of(rim, [&](const Point& p) { return p.Distance(middle) < Beside; })) {
                bare[nTooth] += (b - a).Cross(d - a).Length() / 2;
                // A triangle near two teeth is added to the lower number only, so no area counts
                // twice.
                break;
            }
        }
    }
    for (const auto& [nTooth, fArea] : bare) {
        if (fArea > view.fBare) {
            view.fBare = fArea;
            view.nBareTooth = nTooth;
        }
    }

    constexpr int Zoom = 3;
    const int nRows = heights.grid.nRows;
    view.picture = QImage(Zoom * heights.grid.nColumns, Zoom * nRows, QImage::Format_RGB32);
    view.picture.fill(qRgb(50, 50, 50));
    for (int x = 0; x < view.picture.width(); ++x) {
        for (int y = 0; y < view.picture.height(); ++y) {
            const int i = x / Zoom, j = y / Zoom;
            const size_t n = static_cast<size_t>(i) * nRows + j;
            // The slope needs the squares before this one in both directions, which the first
            // column and row lack.
            if (heights.tops[n] == Nothing || i == 0 || j == 0)
                continue;
            const float dx = heights.tops[n] - heights.tops[n - nRows],
                        dy = heights.tops[n] - heights.tops[n - 1];
            // Lit at a slant. Level ground gives 1 / 1.4, about 0.71, so a gum red of 225 becomes
            // 160. Dividing by the upper limit keeps the factor at one or less and the colours
            // within 255.
            const float fLight =
                std::clamp((0.5f * dx + 0.5f * dy + Square) / std::hypot(dx, dy, Square), 0.15f, 1.4f) / 1.4f;
            // The first match wins, so a fin that is also too high is shown as a fin.
            const std::array<int, 3> c = fins[n]            ? std::array{255, 40, 40}
                                         : high[n]          ? std::array{90, 110, 255}
                                         : heights.teeth[n] ? std::array{245, 235, 200}
                                                            : std::array{225, 160, 165};
            view.picture.setPixel(x, y, qRgb(int(c[0] * fLight), int(c[1] * fLight), int(c[2] * fLight)));
        }
    }
    return view;
}

} // namespace Kiru::Scans
