/*
 * A command line program that runs one kind of trial over each chosen jaw in each chosen variant.
 * The jaw is loaded anew for each variant, changed, freed of unused points and handed to the
 * trial, which builds its own surface or document from it. Trials with random marks are repeated
 * for successive seeds. They add to tallies that belong to one variant and are printed after its
 * last jaw. Only cutting out decides the exit code; the others just print.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/jobs/gj_segmentation.h"
#include "kiru/contours/spatial.h"
#include "kiru/contours/tracing/construction.h"
#include "kiru/contours/tracing/toothregions.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/teeth/toothpairs.h"
#include "kiru/surface/thinning/trianglethinning.h"
#include "tests/scans/contacts.h"
#include "tests/scans/drags.h"
#include "tests/scans/scan.h"
#include "tests/scans/sides.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/objects.h"

#include <QApplication>
#include <QCommandLineParser>
#include <QImage>

#include <cmath>
#include <cstdio>
#include <numeric>
#include <random>
#include <set>

/// Traces, and cuts out, the teeth of the labelled scans as they are and changed in ways that stand in for
/// other scans, and names the worst. Or tells which right marks of them are in doubt, and which wrong ones
/// aren't.
namespace Kiru::Fixtures
{
namespace
{

using Contours::OutlinedTooth;
using Math::Point;
using Math::PointD;

// Only the points change. Faces refer to them by number and labels belong to faces, so both stay
// right.
void Turn(LabelledJaw& jaw, double dx, double dy, double dz)
{
    Math::Matrix turn;
    turn.RotateX(static_cast<float>(dx));
    turn.RotateY(static_cast<float>(dy));
    turn.RotateZ(static_cast<float>(dz));
    for (Point& p : jaw.surface.points)
        p = p * turn;
}

/// Without the points that no face has left.
void Compact(LabelledJaw& jaw)
{
    // New numbers are given in the order of first use, and -1 means none yet. Faces {5, 2, 7} and
    // {2, 5, 9} become {0, 1, 2} and {1, 0, 3}. Labels belong to faces and need no change.
    std::vector<int> numbers(jaw.surface.points.size(), -1);
    std::vector<Point> points;
    for (auto& f : jaw.surface.faces) {
        for (int& v : f) {
            if (numbers[v] < 0) {
                numbers[v] = static_cast<int>(points.size());
                points.push_back(jaw.surface.points[v]);
            }
            v = numbers[v];
        }
    }
    jaw.surface.points = std::move(points);
}

/// The scan ends in both last teeth, or beside them where the share is 1 or more.
void CutEnds(LabelledJaw& jaw, double fShare)
{
    const std::vector<ToothPoints> teeth = GetToothPoints(jaw);
    // Shared by both ends. The faces go only after the loop, so that their numbers still fit the
    // labels while the second end is measured.
    std::vector<bool> kept(jaw.labels.size(), true);
    for (const ToothPoints* pLast : {&teeth.front(), &teeth.back()}) {
        // The way out of the row: against the direction of the teeth at the first one, along it at
        // the last one.
        const Point way = pLast == &teeth.front() ? -pLast->along : pLast->along;
        float fLow = 1e9f, fHigh = -1e9f;
        const auto getMiddle = [&](size_t f) {
            const auto& c = jaw.surface.faces[f];
            return (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3.0f;
        };
        for (size_t f = 0; f < kept.size(); ++f) {
            if (jaw.labels[f] == pLast->nNumber) {
                fLow = std::min(fLow, getMiddle(f).Dot(way));
                fHigh = std::max(fHigh, getMiddle(f).Dot(way));
            }
        }
        // For a tooth from 20 to 30, a share of 0.65 ends the scan at 26.5 and leaves 65 % of the
        // tooth. With 1.02 it ends at 30.2, just beside it.
        const double fEnd = fLow + (fHigh - fLow) * fShare;
        for (size_t f = 0; f < kept.size(); ++f) {
            // The plane alone would go through the whole jaw. The distance from the centre keeps
            // the cut to the surroundings of this tooth.
            if (getMiddle(f).Dot(way) > fEnd && getMiddle(f).Distance(pLast->centre) < 25)
                kept[f] = false;
        }
    }
    Scans::KeepFaces(jaw, kept);
}

void Thin(LabelledJaw& jaw)
{
    Geometry::MeshArrays arrays = ToArrays(jaw.surface);
    // The flags belong to the thinned triangles, so the surface is replaced first, and then the
    // dropped triangles are taken out together with their labels.
    const std::vector<bool> kept =
        Geometry::ThinOutTriangles(arrays.vertices, arrays.faces, 0.7f, 0, nullptr);
    jaw.surface = ToSurface(arrays);
    Scans::KeepFaces(jaw, kept);
}

/// For a larger or a smaller patient.
void Scale(LabelledJaw& jaw, float fFactor)
{
    for (Point& p : jaw.surface.points)
        p *= fFactor;
}

/// As a scanner that sees less sharply.
void Smooth(LabelledJaw& jaw)
{
    for (int nPass = 0; nPass < 2; ++nPass) {
        // The sums are complete before any point moves, so the result of a pass doesn't depend on
        // the order of the faces.
        std::vector<Point> sums(jaw.surface.points.size());
        std::vector<float> counts(sums.size());
        for (const auto& f : jaw.surface.faces) {
            for (size_t k = 0; k < 3; ++k) {
                // A neighbour is added once for each triangle that shares the edge: twice inside
                // the surface, once at its border. The count grows alike, so the sum divided by it
                // stays a mean.
                sums[f[k]] += jaw.surface.points[f[(k + 1) % 3]] + jaw.surface.points[f[(k + 2) % 3]];
                counts[f[k]] += 2;
            }
        }
        for (size_t v = 0; v < sums.size(); ++v) {
            // Half-way to the mean of the neighbours: a point at 0 whose neighbours have the mean
            // 1 goes to 0.5. Points without a face have no neighbours and stay, as there is
            // nothing to divide by.
            if (counts[v] > 0)
                jaw.surface.points[v] = jaw.surface.points[v] * 0.5f + sums[v] * (0.5f / counts[v]);
        }
    }
}

void AddNoise(LabelledJaw& jaw, float fDeviation)
{
    // A fixed seed, so that a jaw gets the same noise in each run and results can be compared.
    std::mt19937 random(1);
    std::normal_distribution<float> noise(0, fDeviation);
    for (Point& p : jaw.surface.points)
        p += Point(noise(random), noise(random), noise(random));
}

// The names that --variants takes. Each function changes the jaw in place, and for a name that
// isn't here, the lookup in main throws. A number never gets here, as it is the seed of another
// patient.
const std::map<QString, std::function<void(LabelledJaw&)>> Variants{
    {"plain", [](LabelledJaw&) {}},
    {"mirrored", Scans::Mirror},
    {"tilted", [](LabelledJaw& jaw) { Turn(jaw, 8, -7, 15); }},
    {"ends", [](LabelledJaw& jaw) { CutEnds(jaw, 0.65); }},
    {"beside", [](LabelledJaw& jaw) { CutEnds(jaw, 1.02); }},
    {"coarse", Thin},
    {"fine", Fixtures::Refine},
    {"small", [](LabelledJaw& jaw) { Scale(jaw, 0.9f); }},
    {"large", [](LabelledJaw& jaw) { Scale(jaw, 1.1f); }},
    {"smooth", Smooth},
    {"noisy", [](LabelledJaw& jaw) { AddNoise(jaw, 0.02f); }},
    {"ends40", [](LabelledJaw& jaw) { CutEnds(jaw, 0.4); }},
    {"ends85", [](LabelledJaw& jaw) { CutEnds(jaw, 0.85); }},
    {"trimmed1", [](LabelledJaw& jaw) { Scans::TrimGum(jaw, 1); }},
    {"trimmed2", [](LabelledJaw& jaw) { Scans::TrimGum(jaw, 2); }},
    {"trimmed3", [](LabelledJaw& jaw) { Scans::TrimGum(jaw, 3); }},
};

/// From the bite, from outside and from inside. What only the label has is blue, what only the contour has
/// red.
void SaveTooth(const LabelledJaw& jaw, const OutlinedTooth& tooth, const Contours::Region& region,
               const QString& path)
{
    // Each view is a square of 620 pixels that shows 19 mm, which makes about 32.6 pixels for a
    // millimetre.
    constexpr int Size = 620;
    constexpr double Scale = Size / 19.0;
    const auto nNumber = static_cast<int>(Contours::GetFdiNumber(tooth.nIndex));
    const std::set<uint32_t> faces(region.begin(), region.end());
    // The mean of the four measurement points, which the tooth must have. The last two of them
    // give the direction outwards, and the first two are the ends of its width.
    PointD centre;
    for (const auto& p : *tooth.points.measurement)
        centre += PointD(p.ptPosition) / 4;
    // Towards the bite: upper teeth point down, against z.
    const PointD up(0, 0, jaw.bUpper ? -1 : 1);
    PointD out =
        PointD((*tooth.points.measurement)[3].ptPosition) - PointD((*tooth.points.measurement)[2].ptPosition);
    // Only the level part is used, so that the side views stay upright on a tilted tooth.
    out = Math::GetUnit(PointD(out.x, out.y, 0));
    QImage image(3 * Size, Size, QImage::Format_RGB32);
    image.fill(qRgb(50, 50, 50));
    int nView = 0;
    // For each view, the direction towards the viewer and the one that is up in the picture. The
    // views stand side by side, from left to right in this order.
    for (const auto& [towards, top] : {std::pair{up, -out}, {out, up}, {-out, up}}) {
        const PointD right = towards.Cross(top) * (jaw.bUpper ? 1 : 1);
        // One depth for each pixel, begun anew for each view. A larger value is nearer to the
        // viewer, so the start value loses against any surface.
        std::vector<double> depth(Size * Size, -1e30);
        // To pixels in x and y, with y downwards, while z stays in millimetres towards the viewer.
        // A point 2 mm to the right of the middle gets x = 310 + 65.3 = 375.3.
        const auto project = [&](const PointD& p) {
            const PointD d = p - centre;
            return PointD(Size / 2.0 + d.Dot(right) * Scale, Size / 2.0 - d.Dot(top) * Scale, d.Dot(towards));
        };
        const auto draw = [&](const PointD& a, const PointD& b, const PointD& c, QRgb colour) {
            const double area = (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
            // A triangle seen exactly edge-on covers nothing, and the weights below would be
            // divided by zero.
            if (area == 0)
                return;
            // Kept inside the square, so that no triangle writes into the view beside it. The
            // conversion to int cuts off fractions, and the 2 makes up for that at the far end.
            for (int y = std::max(0, int(std::min({a.y, b.y, c.y})));
                 y < std::min(Size, int(std::max({a.y, b.y, c.y})) + 2); ++y) {
                for (int x = std::max(0, int(std::min({a.x, b.x, c.x})));
                     x < std::min(Size, int(std::max({a.x, b.x, c.x})) + 2); ++x) {
                    // u, v and 1 - u - v are the weights of a, b and c at this pixel. Their sign
                    // doesn't depend on which way round the triangle goes, because the area
                    // changes its sign as well. So back faces are drawn too.
                    const double u = ((b.x - x) * (c.y - y) - (b.y - y) * (c.x - x)) / area;
                    const double v = ((c.x - x) * (a.y - y) - (c.y - y) * (a.x - x)) / area;
                    if (u < 0 || v < 0 || u + v > 1)
                        continue;
                    const double z = u * a.z + v * b.z + (1 - u - v) * c.z;
                    if (z > depth[y * Size + x]) {
                        depth[y * Size + x] = z;
                        image.setPixel(nView * Size + x, y, colour);
                    }
                }
            }
        };
        for (uint32_t f = 0; f < jaw.labels.size(); ++f) {
            const auto& c = jaw.surface.faces[f];
            const PointD a(jaw.surface.points[c[0]]), b(jaw.surface.points[c[1]]),
                d(jaw.surface.points[c[2]]);
            // A view reaches 9.5 mm to each side and 13.4 mm into its corners. The limit also
            // takes away what is farther off in depth and would otherwise stand in front of the
            // tooth.
            if (a.Distance(centre) > 16)
                continue;
            const PointD normal = Math::GetUnit((b - a).Cross(d - a));
            // Between 0.25 and 1. The absolute value lights both sides of a triangle alike, and
            // the light comes from the viewer, somewhat from above and from the right.
            const double shine =
                0.25 + 0.75 * std::abs(normal.Dot(Math::GetUnit(towards + top * 0.6 + right * 0.5)));
            const bool bLabel = jaw.labels[f] == nNumber, bCut = faces.contains(f);
            // Green where label and contour agree. Other teeth are pale yellow, and gum is pink.
            const std::array<int, 3> rgb = bLabel && bCut  ? std::array{150, 230, 140}
                                           : bLabel        ? std::array{110, 140, 255}
                                           : bCut          ? std::array{255, 100, 90}
                                           : jaw.labels[f] ? std::array{235, 225, 190}
                                                           : std::array{215, 160, 165};
            draw(project(a), project(b), project(d),
                 qRgb(int(rgb[0] * shine), int(rgb[1] * shine), int(rgb[2] * shine)));
        }
        // A square of 2 r + 1 pixels, drawn after all triangles because it needs their finished
        // depths. Marks lie on the surface or slightly in it, so they may be up to 0.6 mm behind
        // it and still be seen; those on the far side stay hidden.
        const auto mark = [&](const PointD& at, QRgb colour, int r) {
            const PointD p = project(at);
            for (int y = int(p.y) - r; y <= int(p.y) + r; ++y) {
                for (int x = int(p.x) - r; x <= int(p.x) + r; ++x) {
                    if (x >= 0 && y >= 0 && x < Size && y < Size && p.z + 0.6 > depth[y * Size + x])
                        image.setPixel(nView * Size + x, y, colour);
                }
            }
        };
        for (const auto& p : tooth.contour)
            mark(p.ptPosition, qRgb(0, 0, 0), 2);
        // Marks leave the depth as it is, so later ones cover earlier ones: the bracket points the
        // contour, and the ends of the width both.
        for (const Point& p : tooth.points.bracket)
            mark(p, qRgb(255, 255, 0), 4);
        for (size_t i = 0; i < 2; ++i)
            mark((*tooth.points.measurement)[i].ptPosition, qRgb(255, 0, 255), 4);
        ++nView;
    }
    image.save(path);
}

struct Result {
    // The area that label and contour share, divided by the area that either of them covers: 1
    // where they agree, 0 where they don't meet.
    double fOverlap;
    /// Of the labelled area: what was left out, and what was taken beyond it.
    double fMissing;
    double fBeyond;
    QString name;
};

void Trace(const LabelledJaw& jaw, const QString& title, float fJitter, uint32_t nSeed, const QString& folder,
           double fBelow, bool bClicked, std::vector<Result>& results)
{
    const Geometry::MeshArrays arrays = ToArrays(jaw.surface);
    const Contours::JawSurface surface(arrays.vertices, arrays.faces);
    std::vector<OutlinedTooth> teeth = GetMarkedTeeth(jaw, fJitter, nSeed);
    const std::vector<Contours::Chain> clicks = bClicked ? GetRimClicks(jaw) : std::vector<Contours::Chain>();
    // Clicks and teeth must come in the same order, as they are matched by position only.
    for (size_t i = 0; i < teeth.size(); ++i)
        teeth[i].contour = bClicked ? Contours::TraceThroughPoints(surface, clicks[i])
                                    : Contours::TraceFromSeeds(surface, teeth[i].points);
    // Only after all contours are there, because the regions are chosen for all teeth in one call.
    // They come back in the order of the teeth.
    const std::vector<Contours::Region> regions = Contours::SelectToothRegions(surface, teeth);
    for (size_t i = 0; i < teeth.size(); ++i) {
        // Labels are FDI numbers too, so they can be compared directly.
        const auto nNumber = static_cast<int>(Contours::GetFdiNumber(teeth[i].nIndex));
        // Without jitter the seed has no effect, and the name says 0.
        const QString name =
            QString("%1_%2_seed%3").arg(title).arg(nNumber).arg(fJitter > 0 ? int(nSeed) : 0);
        double fLabelled = 0, fBoth = 0, fCut = 0;
        for (uint32_t f = 0; f < jaw.labels.size(); ++f)
            fLabelled += jaw.labels[f] == nNumber ? Contours::GetArea(surface.GetTriangle(f)) : 0;
        for (const uint32_t f : regions[i]) {
            fCut += Contours::GetArea(surface.GetTriangle(f));
            fBoth += jaw.labels[f] == nNumber ? Contours::GetArea(surface.GetTriangle(f)) : 0;
        }
        // With 100 mm² labelled, 95 cut and 90 in both, the overlap is 90 / 105 = 0.857, 0.10 is
        // missing and 0.05 lies beyond. The tooth must have labelled triangles, as their area is
        // the divisor.
        results.push_back(
            {fBoth / (fLabelled + fCut - fBoth), 1 - fBoth / fLabelled, (fCut - fBoth) / fLabelled, name});
        if (results.back().fOverlap < fBelow && !folder.isEmpty())
            SaveTooth(jaw, teeth[i], regions[i], folder + "/" + name + ".png");
    }
}

/// Each tooth and gum that isn't a solid, isn't there or crosses itself is named. False for any.
bool CutOut(const LabelledJaw& jaw, const QString& title, float fJitter, uint32_t nSeed, int& nSolids,
            std::map<QString, Scans::MeasuredContacts>* pContacts)
{
    Geometry::Geometry document{nullptr};
    // The other jaw stays empty, so that each object found below comes from this one.
    AddMarkedJaws(document, jaw.bUpper ? Dentition{jaw, {}} : Dentition{{}, jaw}, fJitter, nSeed);
    History::HistorySet dropped;
    document.ShowToothContours(true);
    Geometry::GJ_Segmentation(&document, true, true, dropped).Run(nullptr, L"");
    std::wstring message;
    // A message counts as a failure even if the call itself succeeds.
    bool bSound = document.GetContours().SegmentTeeth(message) && message.empty();
    if (!bSound)
        std::printf("%s: %s\n", qPrintable(title),
                    qPrintable(QString::fromStdWString(message).replace('\n', ' ')));
    // The contours are cut into objects of the document by now. Teeth and the gum of this jaw are
    // examined, and the rest is passed over.
    for (const Geometry::GeometryObject* pObject : document.vObjects) {
        // Not so the picture of the crowns together.
        if (!pObject->IsTooth() &&
            pObject->typeCode != static_cast<int>(Geometry::GetGingivaCode(jaw.bUpper)))
            continue;
        const Surface solid = GetSurface(*pObject);
        const SurfaceFacts facts = Examine(solid);
        const int nCrossings = CountCrossings(solid);
        // Closed isn't enough: two closed parts, or a surface that goes through itself, fail as
        // well.
        const bool bSolid = facts.IsSolid() && facts.nParts == 1 && nCrossings == 0;
        nSolids += bSolid;
        bSound &= bSolid;
        if (!bSolid)
            std::printf("%s %x: %s%d parts, %d crossings\n", qPrintable(title), pObject->typeCode,
                        facts.IsSolid() ? "" : "OPEN, ", facts.nParts, nCrossings);
    }
    // The comparison of contacts works on the teeth just cut out, so it has to run while the
    // document still holds them.
    if (pContacts)
        Scans::TryContacts(document, jaw, title, *pContacts);
    // There is one history for the whole program, and it outlives this document. It is emptied
    // before the document goes, so that the next trial starts without entries of this one.
    History::HistoryStack::Instance()->Clear();
    return bSound;
}

/// What has been doubted, by the kind of the mistake; "none" counts jaws, not teeth.
using Doubted = std::map<std::string, std::pair<int, int>>;

/// Marks all teeth rightly, and then one after the other wrongly, as it happens.
void TryDoubts(const LabelledJaw& jaw, const QString& title, float fJitter, uint32_t nSeed, Doubted& doubted)
{
    using Measurements::MarkDoubt;
    Geometry::Geometry document{nullptr};
    AddMarkedJaws(document, jaw.bUpper ? Dentition{jaw, {}} : Dentition{{}, jaw}, fJitter, nSeed);
    Measurements::CaseMeasurements& measurements = document.GetMeasurements();
    const std::vector<ToothPoints> teeth = GetToothPoints(jaw);
    // Copies of the right marks, taken before the first mistake. Each attempt is undone from them.
    std::map<size_t, Brackets::BracketData> right;
    // A reference into the document, so what is written through it changes the case itself.
    const auto getRecord = [&](size_t i) -> Brackets::BracketData& {
        return document.GetBrackets().GetToothBracket(GetToothIndex(teeth[i].nNumber))->data;
    };
    for (size_t i = 0; i < teeth.size(); ++i)
        right[i] = getRecord(i);
    // The marks are held twice, in the record of the tooth and as the ends of its width. Both are
    // written, or the search for doubts would see a mixture of old and new.
    const auto mark = [&](size_t i, const Brackets::BracketData& marks) {
        Brackets::BracketData& record = getRecord(i);
        record.bracketPoints = marks.bracketPoints;
        record.toothMeasurementPoints = marks.toothMeasurementPoints;
        for (uint32_t n = 0; n < 2; ++n)
            measurements.GetDistance(GetToothIndex(teeth[i].nNumber))
                ->SetPoint(n, marks.GetToothMeasurementObjectPoint(n), false);
    };
    // The points go over the tooth from outside to inside: 0 is the outer gum, 1 the outer edge,
    // the last but one the inner edge and the last the inner gum. How many there are may differ
    // from tooth to tooth.
    const auto getLast = [&](size_t i) { return teeth[i].bracketPoints.size() - 1; };

    // Looked up by the kind of a doubt, so the order must be that of the kinds in MarkDoubt.
    static const char* const names[] = {
        "gum on crown", "misplaced point", "width on gum", "shared crown", "wrong order",      "left out",
        "wrong side",   "another tooth",   "too wide",     "too narrow",   "wider than marked"};
    // The distances that depend on the widths of teeth are brought up to date before the first
    // search, so that the later ones are compared with a complete state.
    for (const ToothPoints& tooth : teeth)
        measurements.UpdateDependentToothDistances(GetToothIndex(tooth.nNumber));
    const std::vector<MarkDoubt> before = measurements.FindMarkDoubts();
    // A doubt can also concern a distance across the arch. Its number then isn't that of a tooth
    // and is printed as it is.
    for (const MarkDoubt& doubt : before)
        std::printf("  %s_%d %s\n", qPrintable(title),
                    int(doubt.nTooth < Measurements::ToothCount ? Contours::GetFdiNumber(doubt.nTooth)
                                                                : doubt.nTooth),
                    names[doubt.kind]);
    doubted["none, in a jaw"].first += !before.empty();
    ++doubted["none, in a jaw"].second;
    // Counts doubts, so a tooth with two of them counts twice here, while the jaw above counts
    // once at most.
    doubted["none, in a tooth"].first += int(before.size());
    doubted["none, in a tooth"].second += int(teeth.size());

    // Called after a mistake has been made. It searches, counts, and puts the right marks back. A
    // new doubt on any tooth counts as seen, because a mistake on one can show on its neighbour.
    const auto attempt = [&](const char* pName, size_t i) {
        const std::vector<MarkDoubt> now = measurements.FindMarkDoubts();
        // Not one that was there already.
        const bool bSeen = std::ranges::any_of(now, [&](const MarkDoubt& doubt) {
            // The same tooth and the same kind must both have been there before. Another kind on a
            // tooth that was in doubt already is a new one.
            return std::ranges::none_of(before, [&](const MarkDoubt& old) {
                return old.nTooth == doubt.nTooth && old.kind == doubt.kind;
            });
        });
        doubted[pName].first += bSeen;
        ++doubted[pName].second;
        if (!bSeen)
            std::printf("  %s_%d unseen: %s\n", qPrintable(title), teeth[i].nNumber, pName);
        // Mistakes touch the tooth and at most one neighbour, so these three are enough: for i = 5
        // the teeth 4, 5 and 6, and for i = 0 only 0 and 1.
        for (size_t n = i > 0 ? i - 1 : 0; n < std::min(i + 2, teeth.size()); ++n)
            mark(n, right[n]);
    };
    // As a click from above finds the crown there.
    const auto moveEnd = [&jaw](Point& end, const Math::Vector& way, int nNumber) {
        constexpr float Around = 0.5f;
        // A copy, because the end itself is overwritten during the search.
        const Point aim = end + way;
        float fHighest = -1000;
        for (size_t f = 0; f < jaw.labels.size(); ++f) {
            const auto& c = jaw.surface.faces[f];
            const Point p =
                (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3;
            // Height towards the bite, so that the highest is on the chewing side in both jaws.
            const float fHeight = jaw.bUpper ? -p.z : p.z;
            if (jaw.labels[f] == nNumber && std::hypot(p.x - aim.x, p.y - aim.y) < Around &&
                fHeight > fHighest) {
                fHighest = fHeight;
                end = p;
            }
        }
    };
    for (size_t i = 0; i < teeth.size(); ++i) {
        // The last tooth takes the one before it as its neighbour. A jaw needs at least two teeth
        // for that.
        const size_t nNext = i + 1 < teeth.size() ? i + 1 : i - 1, nLast = getLast(i);
        // The direction of the row, turned round for the last tooth, so that it points to the
        // neighbour in either case.
        const Math::Vector toNext = nNext < i ? -teeth[i].along : teeth[i].along;
        // The ends of upper teeth come the other way round.
        const auto getEnd = [&toNext](Brackets::BracketData& marks) -> Point& {
            auto& ends = marks.toothMeasurementPoints;
            // Of both ends, the one that lies farther towards the neighbour.
            return ends[(ends[1].ptPosition - ends[0].ptPosition).Dot(toNext) > 0 ? 1 : 0].ptPosition;
        };
        Brackets::BracketData marks = right[i];
        // The end of the range is one past the last point, so all points of the tooth are turned
        // round, and nothing after them.
        std::reverse(marks.bracketPoints.begin(), marks.bracketPoints.begin() + std::ptrdiff_t(nLast) + 1);
        mark(i, marks);
        attempt("from the other side", i);

        marks = right[i];
        marks.bracketPoints[nLast] = marks.bracketPoints[0];
        mark(i, marks);
        attempt("both gum points on one side", i);

        marks = right[i];
        // Only the outer side is exchanged; the inner one stays right.
        std::swap(marks.bracketPoints[0], marks.bracketPoints[1]);
        mark(i, marks);
        attempt("edge before gum", i);

        marks = right[i];
        // The neighbour's last point by its own count, which may be another than that of this
        // tooth.
        marks.bracketPoints[nLast] = right[nNext].bracketPoints[getLast(nNext)];
        mark(i, marks);
        attempt("last point on the neighbour", i);

        // The numbers are unsigned: for i = 1, i - 3 wraps to a huge value, and the comparison
        // with the size skips it just as it skips those past the end.
        for (const size_t nFar : {i - 3, i - 2, i + 2, i + 3}) {
            if (nFar >= teeth.size())
                continue;
            // The inner edge and the inner gum of the other tooth.
            for (const size_t nPoint : {getLast(nFar) - 1, getLast(nFar)}) {
                marks = right[i];
                marks.bracketPoints[nLast] = right[nFar].bracketPoints[nPoint];
                mark(i, marks);
                attempt("last point on a tooth farther off", i);
            }
        }

        marks = right[i];
        marks.bracketPoints = right[nNext].bracketPoints;
        mark(i, marks);
        attempt("all points on the neighbour", i);

        marks = right[i];
        // One end moves to the middle and the other stays, so the width is halved on one side
        // only.
        marks.toothMeasurementPoints[1].ptPosition =
            (marks.toothMeasurementPoints[0].ptPosition + marks.toothMeasurementPoints[1].ptPosition) / 2;
        mark(i, marks);
        attempt("half the width", i);

        // On the chewing surface.
        constexpr float Before = 2.8f;
        marks = right[i];
        // Back from the contact by 2.8 mm, and then onto the crown of the same tooth.
        moveEnd(getEnd(marks), toNext * -Before, teeth[i].nNumber);
        mark(i, marks);
        attempt("an end on the chewing surface", i);

        marks = right[i];
        marks.toothMeasurementPoints[nNext < i ? 0 : 1] =
            right[nNext].toothMeasurementPoints[nNext < i ? 0 : 1];
        mark(i, marks);
        attempt("width of two teeth", i);

        // So far beyond the contact.
        constexpr float Beyond = 1.5f;
        marks = right[i];
        // Here the triangles of the neighbour are searched, so the end lands on its crown and not
        // on this one.
        moveEnd(getEnd(marks), toNext * Beyond, teeth[nNext].nNumber);
        mark(i, marks);
        attempt("an end on the neighbour", i);

        // Where the gum is nearest, at least so far below the contact.
        {
            constexpr float Below = 2;
            marks = right[i];
            Point& end = marks.toothMeasurementPoints[1].ptPosition;
            // Kept apart, because end is a reference and moves with each nearer triangle, while
            // distances must go on being measured from the contact.
            const Point contact = end;
            float fNearest = 100;
            for (size_t f = 0; f < jaw.labels.size(); ++f) {
                const auto& c = jaw.surface.faces[f];
                const Point p =
                    (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3;
                // Gum lies above the contact in the upper jaw and below it in the lower one, so
                // the difference is turned round.
                if (jaw.labels[f] == 0 && (jaw.bUpper ? p.z - contact.z : contact.z - p.z) > Below &&
                    p.Distance(contact) < fNearest) {
                    fNearest = static_cast<float>(p.Distance(contact));
                    end = p;
                }
            }
            mark(i, marks);
            attempt("width to the gum", i);
        }

        // The record of the neighbour stays as well, so two teeth now have the same marks.
        mark(i, right[nNext]);
        attempt("the neighbour", i);

        mark(i, right[nNext]);
        // Still the right marks of this tooth: they come from the copies, which the line before
        // hasn't changed.
        mark(nNext, right[i]);
        attempt("exchanged", i);

        // Not at the ends of the row, where a missing tooth leaves no gap between marked ones.
        if (i > 0 && i + 1 < teeth.size()) {
            measurements.GetDistance(GetToothIndex(teeth[i].nNumber))->ClearPoints(nullptr);
            attempt("left out", i);
        }

        // Half-way up on both sides.
        marks = right[i];
        // The outer gum point first, and then the inner one, in the same marks. Both are wrong
        // when the search for doubts runs.
        for (const bool bInner : {false, true}) {
            const size_t nGum = bInner ? nLast : 0, nEdge = bInner ? nLast - 1 : 1;
            // With the gum at a height of 0 and the edge at 8, the middle is at 4, and triangles
            // between 3.5 and 4.5 are looked at.
            const Point middle =
                (marks.bracketPoints[nGum].ptPosition + marks.bracketPoints[nEdge].ptPosition) / 2;
            float fFarthest = -100;
            for (size_t f = 0; f < jaw.labels.size(); ++f) {
                const auto& c = jaw.surface.faces[f];
                const Point p =
                    (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3;
                // How far out the triangle lies, seen from the side in question. The largest value
                // is on the surface of the crown there, as the middle itself may lie inside the
                // tooth. Without a fitting triangle the gum point stays.
                const float fOut = (p - middle).Dot(teeth[i].outward) * (bInner ? -1.0f : 1.0f);
                if (jaw.labels[f] == teeth[i].nNumber && std::abs(p.z - middle.z) < 0.5f &&
                    std::abs((p - middle).Dot(teeth[i].along)) < 0.8f && fOut > fFarthest) {
                    fFarthest = fOut;
                    marks.bracketPoints[nGum].ptPosition = p;
                }
            }
        }
        mark(i, marks);
        attempt("gum points on the crown", i);

        // Where somebody clicks who measures across the arch: rightly, and beside the tooth.
        const uint32_t nTooth = GetToothIndex(teeth[i].nNumber);
        for (const Measurements::ToothPair& pair : Measurements::ArchWidths) {
            // Widths across the arch that don't end on this tooth, or that lack an end, are left
            // alone.
            Measurements::PointToPointMeasurement* pWidth =
                pair.Has(nTooth) ? measurements.FindDistance(pair.id) : nullptr;
            if (!pWidth || !pWidth->AreBothPointsSet())
                continue;
            // Puts the end that belongs to this tooth onto p, and counts only doubts about this
            // very width. Then the marks of the tooth are set again and the dependent distances
            // updated. Names with "none" are right clicks and shouldn't be doubted.
            const auto click = [&](const char* pName, const Point& p) {
                pWidth->SetPoint(nTooth == pair.nSecond, {p, pWidth->data.points[0].point.nObjectId, 0},
                                 false);
                const auto doubts = measurements.FindMarkDoubts();
                doubted[pName].first += std::ranges::count(doubts, pair.id, &MarkDoubt::nTooth) > 0;
                ++doubted[pName].second;
                mark(i, right[i]);
                measurements.UpdateDependentToothDistances(nTooth);
            };
            const auto& points = right[i].bracketPoints;
            // The gum nearest to a point of the gum line, but more than 1.5 mm from it, so that
            // the click is clearly beside the tooth. The point itself comes back if there is no
            // such gum.
            const auto findGum = [&](const Point& gumLine) {
                constexpr float Below = 1.5f;
                Point best = gumLine;
                float fNearest = 100;
                for (size_t f = 0; f < jaw.labels.size(); ++f) {
                    const auto& c = jaw.surface.faces[f];
                    const Point p =
                        (jaw.surface.points[c[0]] + jaw.surface.points[c[1]] + jaw.surface.points[c[2]]) / 3;
                    if (jaw.labels[f] == 0 && p.Distance(gumLine) > Below && p.Distance(gumLine) < fNearest) {
                        fNearest = static_cast<float>(p.Distance(gumLine));
                        best = p;
                    }
                }
                return best;
            };
            click("none, across the arch from the outer cusp", points[1].ptPosition);
            click("none, across the arch from the inner cusp", points[nLast - 1].ptPosition);
            for (const size_t nEnd : {0, 1})
                click("none, across the arch from a contact",
                      right[i].toothMeasurementPoints[nEnd].ptPosition);
            click("across the arch from the outer gum", findGum(points[0].ptPosition));
            click("across the arch from the inner gum", findGum(points[nLast].ptPosition));
            click("across the arch from the neighbour", right[nNext].bracketPoints[1].ptPosition);
            // For a tooth whose own width isn't marked. Each click sets the width again, so it has
            // to be cleared a second time before the next one.
            measurements.GetDistance(nTooth)->ClearPoints(nullptr);
            click("none, across the arch from an unmarked tooth", points[1].ptPosition);
            measurements.GetDistance(nTooth)->ClearPoints(nullptr);
            click("across the arch from the gum of an unmarked tooth", findGum(points[0].ptPosition));
        }
    }
    // As the first tooth of the jaw. Further back, nobody can tell.
    for (size_t i = 0; i < teeth.size(); ++i) {
        // First the tooth in its own place, which shouldn't be doubted, and then in that of its
        // neighbour, which should.
        for (const size_t nPlace : {i, i + 1 < teeth.size() ? i + 1 : i - 1}) {
            // All widths go each time, also the one that the round before has set, so that a
            // single tooth is marked when the search runs.
            for (const ToothPoints& tooth : teeth)
                measurements.GetDistance(GetToothIndex(tooth.nNumber))->ClearPoints(nullptr);
            mark(i, right[nPlace]);
            auto& [nDoubted, nAll] = doubted[nPlace == i ? "none, alone" : "the neighbour, alone"];
            // Only doubts about which tooth it is count here. Others, such as those about its
            // width, say nothing about the place.
            nDoubted += std::ranges::count(measurements.FindMarkDoubts(), MarkDoubt::OtherTooth,
                                           &MarkDoubt::kind) > 0;
            nAll += teeth[i].nNumber % 10 < 4;
        }
    }
    History::HistoryStack::Instance()->Clear();
}

/// How often the number of a tooth that isn't marked yet stands on that tooth, and how far off it is at most.
struct Places {
    // Sums over all jaws of a variant, for one way of marking.
    int nAll = 0, nRight = 0;
    // The largest distance that was found, and below it the jaw and tooth where that was.
    float fFarthest = 0;
    std::string farthest;
};

void TryPlaces(const LabelledJaw& jaw, const QString& title, std::map<std::string, Places>& places)
{
    Geometry::Geometry document{nullptr};
    AddMarkedJaws(document, jaw.bUpper ? Dentition{jaw, {}} : Dentition{{}, jaw}, 0, 0);
    Measurements::CaseMeasurements& measurements = document.GetMeasurements();
    const std::vector<ToothPoints> teeth = GetToothPoints(jaw);
    // Marks just those teeth for which isMarked is true, and then asks for the places of the
    // others. The widths are set again from the records, which stay as they are, so attempts don't
    // depend on each other.
    const auto attempt = [&](const std::string& name, const std::function<bool(size_t)>& isMarked) {
        for (size_t i = 0; i < teeth.size(); ++i) {
            const uint32_t nTooth = GetToothIndex(teeth[i].nNumber);
            const Brackets::BracketData& marks = document.GetBrackets().GetToothBracket(nTooth)->data;
            Measurements::PointToPointMeasurement& width = *measurements.GetDistance(nTooth);
            // Cleared for each tooth, as an earlier attempt may have marked it. The loop below
            // then does nothing for those that are to stay unmarked.
            width.ClearPoints(nullptr);
            for (uint32_t n = 0; n < 2 && isMarked(i); ++n)
                width.SetPoint(n, marks.GetToothMeasurementObjectPoint(n), false);
        }
        Places& result = places[name];
        // A loop of its own, because a place may depend on any marked tooth, so all of them must
        // be set first.
        for (size_t i = 0; i < teeth.size(); ++i) {
            if (isMarked(i))
                continue;
            const Point p = measurements.GetPlaceOfTooth(GetToothIndex(teeth[i].nNumber));
            // Seen from above; the height is left out.
            const auto getWay = [&](const ToothPoints& tooth) {
                return std::hypot(tooth.centre.x - p.x, tooth.centre.y - p.y);
            };
            ++result.nAll;
            // Right if no other tooth has its centre nearer to the place.
            result.nRight += std::ranges::min_element(teeth, {}, getWay)->nNumber == teeth[i].nNumber;
            if (getWay(teeth[i]) > result.fFarthest) {
                result.fFarthest = getWay(teeth[i]);
                result.farthest = title.toStdString() + '_' + std::to_string(teeth[i].nNumber);
            }
        }
    };
    attempt("none", [](size_t) { return false; });
    // With 14 teeth these are 14 rounds of 13 places each.
    for (size_t n = 0; n < teeth.size(); ++n)
        attempt("one", [n](size_t i) { return i == n; });
    // From 1, so that at least one tooth is marked in both directions and at least one isn't.
    for (size_t n = 1; n < teeth.size(); ++n) {
        attempt("from the right", [n](size_t i) { return i < n; });
        attempt("from the left", [n](size_t i) { return i >= n; });
    }
    // For n = 0 and 14 teeth, the marked ones are 0, 4, 8 and 12.
    for (size_t n = 0; n < 4; ++n)
        attempt("each fourth", [n](size_t i) { return i % 4 == n; });
    History::HistoryStack::Instance()->Clear();
}

} // namespace
} // namespace Kiru::Fixtures

int main(int argc, char* argv[])
{
    using namespace Kiru::Fixtures;
    // Written out line by line, also into a file or a pipe, so that a long run can be followed and
    // little is lost if it ends early.
    std::setvbuf(stdout, nullptr, _IOLBF, 0);
    // Must be set before the application is made, which chooses its platform then. No display is
    // needed this way.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const QApplication application(argc, argv);
    QCommandLineParser parser;
    parser.addOption({"seeds", "Marks off by --off, so many times; 0: as labelled.", "n", "0"});
    parser.addOption({"first", "", "seed", "1"});
    parser.addOption({"off", "", "mm", "0.5"});
    parser.addOption({"variants", "Numbers are other patients made of these.", "names", "plain"});
    parser.addOption({"below", "Teeth to name, and to draw.", "overlap", "0.85"});
    parser.addOption({"pictures", "", "folder"});
    parser.addOption({"clicked", "By four clicks on the gum line instead of the marks."});
    parser.addOption({"doubts", "Which right marks are in doubt, and which wrong ones aren't."});
    parser.addOption({"places", "Where the numbers of teeth stand that aren't marked yet."});
    parser.addOption({"sides", "Takes sides off teeth, and names those that aren't told."});
    parser.addOption({"drags", "Drags contours across crowns, and names those that aren't told."});
    parser.addOption({"cut", "Cuts the teeth out, and fails where one isn't a solid."});
    parser.addOption({"contacts", "The same, and compares the stripping for teeth that are moved together."});
    parser.addPositionalArgument("jaws", "as 008_lower, dense_lower or generated_lower; all scans without");
    parser.process(application);

    QStringList jaws = parser.positionalArguments();
    if (jaws.isEmpty()) {
        for (const std::string& name : GetScannedJaws())
            jaws << QString::fromStdString(name);
    }
    bool bSound = true;
    // The contacts are compared on teeth that have been cut out, so that option implies the other.
    const bool bCut = parser.isSet("cut") || parser.isSet("contacts");
    for (const QString& variant : parser.value("variants").split(',')) {
        // These tallies start anew with each variant and collect over all jaws. Those of trials
        // that don't run stay empty, and their loops below print nothing.
        std::vector<Result> results;
        int nSolids = 0;
        Doubted doubted;
        Kiru::Scans::ToldSides sides;
        Kiru::Scans::ToldDrags drags;
        std::map<std::string, Places> places;
        std::map<QString, Kiru::Scans::MeasuredContacts> contacts;
        for (const QString& name : jaws) {
            // A copy, which the variant may change.
            LabelledJaw jaw = name == "dense_upper"       ? RealTeeth().upper
                              : name == "dense_lower"     ? RealTeeth().lower
                              : name == "generated_upper" ? GeneratedTeeth().upper
                              : name == "generated_lower" ? GeneratedTeeth().lower
                                                          : ScannedJaw(name.toStdString());
            bool bSeed = false;
            // Any whole number is a seed, also 0. Only other words are looked up among the
            // variants.
            if (const unsigned nPatient = variant.toUInt(&bSeed); bSeed)
                Kiru::Scans::Vary(jaw, nPatient);
            else
                Variants.at(variant)(jaw);
            // After the change, because cuts can leave points without a face.
            Compact(jaw);
            const QString title = name + "_" + variant;
            // One kind of trial runs for each call. If several options are given, the order is
            // sides, drags, places, doubts, cutting out, and tracing if there is none of them.
            // Sides and places take no seeds.
            if (parser.isSet("sides")) {
                Kiru::Scans::TrySides(jaw, title, sides);
                continue;
            }
            if (parser.isSet("drags")) {
                const int nSeeds = parser.value("seeds").toInt();
                for (int i = 0; i < std::max(nSeeds, 1); ++i)
                    Kiru::Scans::TryDrags(jaw, title, nSeeds ? parser.value("off").toFloat() : 0,
                                          parser.value("first").toUInt() + uint32_t(i), drags);
                continue;
            }
            if (parser.isSet("places")) {
                TryPlaces(jaw, title, places);
                continue;
            }
            const int nSeeds = parser.value("seeds").toInt(), nFirst = parser.value("first").toInt();
            const float fJitter = nSeeds ? parser.value("off").toFloat() : 0;
            // With --seeds 3 and --first 5 these are the seeds 5, 6 and 7. With 0 seeds there is
            // one round with marks as labelled.
            for (int i = 0; i < std::max(nSeeds, 1); ++i) {
                if (parser.isSet("doubts"))
                    TryDoubts(jaw, title, fJitter, uint32_t(nFirst + i), doubted);
                else if (bCut)
                    bSound &= CutOut(jaw, title, fJitter, uint32_t(nFirst + i), nSolids,
                                     parser.isSet("contacts") ? &contacts : nullptr);
                else
                    Trace(jaw, title, fJitter, uint32_t(nFirst + i), parser.value("pictures"),
                          parser.value("below").toDouble(), parser.isSet("clicked"), results);
            }
        }
        for (const auto& [name, count] : doubted)
            std::printf("%s: %s: %d of %d doubted\n", qPrintable(variant), name.c_str(), count.first,
                        count.second);
        for (const auto& [way, sum] : contacts)
            std::printf("%s: %-18s %d contacts, %d too low, %d of these none, %d too high\n",
                        qPrintable(variant), qPrintable(way), sum.nAll, sum.nTooLow, sum.nNone, sum.nTooHigh);
        for (const auto& [marked, count] : places)
            std::printf("%s: %s marked: %d of %d on their teeth, at most %.1f mm off (%s)\n",
                        qPrintable(variant), marked.c_str(), count.nRight, count.nAll, count.fFarthest,
                        count.farthest.c_str());
        for (const auto& [kind, count] : sides)
            std::printf("%s: %s: %d of %d told\n", qPrintable(variant), qPrintable(kind), count.first,
                        count.second);
        for (const auto& [kind, count] : drags)
            std::printf("%s: %s: %d of %d told\n", qPrintable(variant), qPrintable(kind), count.first,
                        count.second);
        // The rest sums up solids or traced teeth, which these trials don't have.
        if (parser.isSet("doubts") || parser.isSet("sides") || parser.isSet("places") ||
            parser.isSet("drags"))
            continue;
        if (bCut) {
            std::printf("%s: %d solids\n", qPrintable(variant), nSolids);
            continue;
        }
        // The worst come first.
        std::ranges::sort(results, {}, &Result::fOverlap);
        double fSum = 0;
        int nLow = 0;
        for (const Result& result : results) {
            fSum += result.fOverlap;
            // A fixed limit, apart from --below, so that the sums of different runs can be
            // compared.
            nLow += result.fOverlap < 0.75;
            if (result.fOverlap < parser.value("below").toDouble())
                std::printf("  %.3f %s  missing %.2f, beyond %.2f\n", result.fOverlap,
                            qPrintable(result.name), result.fMissing, result.fBeyond);
        }
        std::printf("%s: %d teeth, mean %.4f, %d under 0.75\n", qPrintable(variant), int(results.size()),
                    fSum / double(results.size()), nLow);
    }
    // One failed jaw in any variant is enough for 1. Doubts, untold sides and low overlaps don't
    // change it.
    return bSound ? 0 : 1;
}
