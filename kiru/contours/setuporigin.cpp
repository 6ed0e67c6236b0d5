/*
 * Takes a snapshot of the jaws' face counts and of the marked points of each tooth, carries those
 * points along when a jaw is moved, and compares two snapshots tooth by tooth. A comparison makes
 * sense once both have gone through the same moves, as it looks at places and not at shapes.
 */
#include "kiru/contours/setuporigin.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/geometry/document/geometry.h"

#include <algorithm>

namespace Kiru::Contours
{

namespace
{

/// Moves and files round a little.
bool AreSame(const Math::Point& a, const Math::Point& b)
{
    constexpr float Tolerance = 0.01f;
    return a.Distance(b) < Tolerance;
}

// Lists with fewer than two points match only when both are empty. Past the two ends of the width,
// order counts.
bool AreSame(const std::vector<Math::Point>& a, const std::vector<Math::Point>& b)
{
    if (a.size() != b.size() || a.size() < 2)
        return a.empty() && b.empty();
    // The ends of a width have no order.
    const bool bSameEnds =
        (AreSame(a[0], b[0]) && AreSame(a[1], b[1])) || (AreSame(a[0], b[1]) && AreSame(a[1], b[0]));
    return bSameEnds && std::equal(a.begin() + 2, a.end(), b.begin() + 2,
                                   [](const Math::Point& p, const Math::Point& q) { return AreSame(p, q); });
}

} // namespace

SetupOrigin::SetupOrigin(const Geometry::Geometry& document)
{
    for (const bool bUpper : {false, true}) {
        if (const Geometry::GeometryObject* pJaw = document.GetContours().FindJaw(bUpper))
            faceCounts[bUpper] = pJaw->GetFaceCount();
    }
    for (uint32_t nTooth = 0; nTooth < marks.size(); ++nTooth) {
        const std::optional<ToothPoints> seeds = GetSeeds(document, nTooth);
        if (!seeds)
            continue;
        // The ends of the width come first because the comparison lets just the first two points
        // change places.
        marks[nTooth] = {(*seeds->measurement)[0].ptPosition, (*seeds->measurement)[1].ptPosition};
        marks[nTooth].insert(marks[nTooth].end(), seeds->bracket.begin(), seeds->bracket.end());
    }
}

void SetupOrigin::Move(const Math::Matrix& m, bool bUpper, bool bLower)
{
    for (uint32_t nTooth = 0; nTooth < marks.size(); ++nTooth) {
        // Indices 0 to 15 move with the upper jaw, 16 to 31 with the lower.
        if (!(nTooth < 16 ? bUpper : bLower))
            continue;
        for (Math::Point& point : marks[nTooth])
            point = point * m;
    }
}

ToothSet SetupOrigin::FindOtherMarks(const SetupOrigin& other) const
{
    ToothSet teeth;
    for (uint32_t nTooth = 0; nTooth < marks.size(); ++nTooth)
        teeth[nTooth] = !AreSame(marks[nTooth], other.marks[nTooth]);
    return teeth;
}

} // namespace Kiru::Contours
