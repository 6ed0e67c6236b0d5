/*
 * Finds which teeth stand beside each other, where two contours run close together, which stretch
 * of a tooth's border belongs to that place, and the plane between two facing sides. The contact
 * points of two contours choose the stretch of border, while the planes are laid through the ends
 * and the highest points of two such chains.
 */
#include "kiru/contours/solids/contactzones.h"

#include <algorithm>

namespace Kiru::Contours
{

namespace
{

bool AreContoursClose(const Chain* pFirst, const Chain* pSecond)
{
    if (!pFirst || !pSecond)
        return false;
    // Only each third point of both is tried, about a ninth of the pairs.
    for (size_t i = 0; i < pFirst->size(); i += 3) {
        for (size_t j = 0; j < pSecond->size(); j += 3) {
            if ((*pFirst)[i].ptPosition.IsNear((*pSecond)[j].ptPosition, 5))
                return true;
        }
    }
    return false;
}

/// The step is 1 away from the midline and -1 towards it.
int FindNeighbour(const ContourTable& contours, int nTooth, int nStep)
{
    // The sign is tested too, since -1 / 8 is 0 and would pass for the first quadrant.
    const auto isInQuadrant = [nTooth](int n) { return n >= 0 && n / 8 == nTooth / 8; };
    // At the midline, flipping the 8 leads to the other side: 0 and 8 are neighbours, and so are
    // 16 and 24.
    const int nNext = nTooth % 8 == 0 && nStep < 0 ? nTooth ^ 8 : nTooth + nStep,
              nBeyond = nTooth + 2 * nStep;
    // Has to come before the table is read: for tooth 31 nNext is 32.
    if (nTooth % 8 == 7 && nStep > 0)
        return -1;
    // The upper wisdom teeth look past a neighbour that never had a contour, and 28 takes an empty one.
    if (!contours[nNext] && nTooth != 7 && nTooth != 15)
        return -1;
    if (contours[nNext] && (!contours[nNext]->empty() || nTooth == 15))
        return nNext;
    return isInQuadrant(nBeyond) && AreContoursClose(contours[nTooth], contours[nBeyond]) ? nBeyond : -1;
}

} // namespace

Neighbours SetNeighbors(const ContourTable& contours, uint32_t nTooth)
{
    if (nTooth >= contours.size())
        return {};
    // For 0 to 7 and 24 to 31 the right lies away from the midline, for 8 to 23 towards it. So the
    // way to the right from 8 leads to 0.
    const int nToRight = nTooth < 8 || nTooth >= 24 ? 1 : -1, n = static_cast<int>(nTooth);
    return {FindNeighbour(contours, n, nToRight), FindNeighbour(contours, n, -nToRight)};
}

ContactPoints FindContactPoints(const Chain& contour, const Chain& rightNeighbour)
{
    constexpr double Reach = 2;
    const size_t n = contour.size();
    size_t nClosest = 0;
    float fClosest = FLT_MAX;
    for (size_t i = 0; i < n; ++i) {
        for (const Math::GeometryObjectPoint& other : rightNeighbour) {
            if (const float fDistance = contour[i].ptPosition.Distance(other.ptPosition);
                fDistance < fClosest) {
                fClosest = fDistance;
                nClosest = i;
            }
        }
    }
    // Goes half way round from the closest point; n - 1 is a step back. The last point within
    // reach sets the end, so a gap on the way doesn't end the stretch. With nothing in reach both
    // ends stay equal and Exist() is false.
    const auto walk = [&](size_t nStep) {
        PointD end;
        for (size_t k = 0; k < n / 2; ++k) {
            const Math::Point& p = contour[(nClosest + k * nStep) % n].ptPosition;
            for (const Math::GeometryObjectPoint& other : rightNeighbour) {
                if (p.IsNear(other.ptPosition, Reach))
                    end = PointD(p + other.ptPosition) * 0.5;
            }
        }
        return end;
    };
    return {walk(1), walk(n - 1)};
}

std::vector<uint32_t> FindContactEdges(const WorkMesh& mesh, const Ring& border, const ContactPoints& contact)
{
    const size_t n = border.size();
    if (n == 0 || !contact.Exist())
        return {};
    const auto findEdge = [&](const PointD& p) {
        const auto getDistance = [&](size_t i) {
            return p.Distance((mesh[border[i]] + mesh[border[(i + 1) % n]]) * 0.5);
        };
        size_t nNearest = 0;
        for (size_t i = 1; i < n; ++i)
            nNearest = getDistance(i) < getDistance(nNearest) ? i : nNearest;
        return nNearest;
    };
    const size_t nStart = findEdge(contact.ptContactStart), nEnd = findEdge(contact.ptContactEnd);
    if (nStart == nEnd)
        return {};
    // Both are closed by the same chord, so their lengths as rings compare as those of the ways.
    const std::vector<uint32_t> there = GetArc(border, nStart, nEnd), back = GetArc(border, nEnd, nStart);
    return mesh.GetLength(there) < mesh.GetLength(back) ? there : back;
}

void SetContactPlanes(const WorkMesh& mesh, ToothSide& right, const WorkMesh& neighbour, ToothSide& left,
                      const VectorD& towardsCrown)
{
    // Ten points make nine edges, hence the equality.
    if (right.chain.size() <= FewestSideEdges || left.chain.empty())
        return;
    const auto getHighest = [&towardsCrown](const WorkMesh& tooth, const ToothSide& side) {
        return tooth[std::ranges::max(side.chain, {},
                                      [&](uint32_t v) { return tooth[v].Dot(towardsCrown); })];
    };
    const PointD top = (getHighest(mesh, right) + getHighest(neighbour, left)) * 0.5;
    // The two borders run in opposite directions where they face each other, so the front of one
    // goes with the back of the other.
    const PointD first = (mesh[right.chain.front()] + neighbour[left.chain.back()]) * 0.5;
    const PointD last = (mesh[right.chain.back()] + neighbour[left.chain.front()]) * 0.5;
    right.plane = MakePlane(first, top, last);
    Math::LineD chord;
    chord.SetFromPoints(first, last);
    if (chord.Distance(top) > 1.5)
        left.plane = right.plane;
}

} // namespace Kiru::Contours
