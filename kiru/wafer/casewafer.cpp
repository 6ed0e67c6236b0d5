/*
 * Finds where a wafer lies between the jaws, and draws its outline. Vertices taken to the world
 * are averaged by jaw and region into up to three points; for one jaw alone, the marks on its
 * teeth give them instead. The outline takes the plane of these points and adds the corners of a
 * rectangle around the vertices near it. Both are kept in one vector of the document's parameters,
 * the points at 0 to 2 and the corners at 3 to 6, so the points must be there first.
 */
#include "kiru/wafer/casewafer.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"

#include <algorithm>
#include <optional>

namespace Kiru::Wafer
{

namespace
{

using Math::Point;
using Math::Vector;
using Types = Geometry::GeometryObjectTypes;

/// Where the jaws face is known by their marked teeth, however they came in.
Point FindFarFront(const Geometry::Geometry& document)
{
    constexpr Point Usual(0, -1000, 0);
    Point sums[2];
    float counts[2]{};
    for (const auto& [nSlot, pBracket] : document.GetBrackets().mapBrackets) {
        const Geometry::GeometryObject* pTooth = document.GetToothObjectByIndex(nSlot);
        if (!pBracket || !pTooth || !pBracket->HasToothMeasurementPoints() || nSlot % 8 == 3)
            continue;
        Math::Matrix world;
        // Of each eight slots, 0 to 2 count as front and 4 to 7 as back; slot 3 was left out
        // above.
        const bool bFront = nSlot % 8 < 3;
        sums[bFront] += pBracket->GetToothMeasurementPoint(0) * pTooth->GetWorldMatrix(world);
        ++counts[bFront];
    }
    if (counts[0] == 0 || counts[1] == 0)
        return Usual;
    const Vector toFront = GetUnit(sums[1] / counts[1] - sums[0] / counts[0]);
    // A direction less than 60 degrees from the usual one (cosine 0.5) is replaced by it. The
    // point is 1000 away so that it gives nearly the same direction from anywhere in the jaws.
    return toFront.y < -0.5f ? Usual : Point() + toFront * 1000;
}

/// Calls visit(vertices in the world, whether it is upper) for each object: of a jaw with teeth, only for
/// them.
template <typename Visit>
void VisitObjects(const Geometry::Geometry& document, Visit visit)
{
    // Wafers made earlier are left out, or they would shift the points and the outline of the next
    // ones.
    const auto counts = [](int code) { return code <= Types::GetComparisonBase() && !Types::IsWafer(code); };
    const auto hasTeeth = [&](bool (*isOfJaw)(int)) {
        return std::ranges::any_of(document.vObjects, [&](const Geometry::GeometryObjectRef& pObject) {
            return counts(pObject->typeCode) && isOfJaw(pObject->typeCode) && pObject->IsTooth();
        });
    };
    const bool bUpperTeeth = hasTeeth(Types::IsUpper), bLowerTeeth = hasTeeth(Types::IsLower);
    std::vector<Point> points;
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        const int code = pObject->typeCode;
        const bool bOnlyTeeth =
            (bUpperTeeth && Types::IsUpper(code)) || (bLowerTeeth && Types::IsLower(code));
        if (!counts(code) || (bOnlyTeeth && !pObject->IsTooth()))
            continue;
        Math::Matrix world;
        pObject->GetWorldMatrix(world);
        // One buffer serves all objects, so a visitor must not keep the reference it is given.
        points.clear();
        for (const Geometry::Vertex& vertex : pObject->vecVertices)
            points.push_back(vertex.ptPosition * world);
        visit(points, Types::IsUpper(code));
    }
}

/// The mean of the means of batches, which have a thousand points unless they are closed sooner.
class BatchMean
{
public:
    void Add(const Point& p)
    {
        batch_ += p;
        if (++nPoints_ == 1000)
            Close();
    }
    // A batch closed early weighs as much as a full one: 1500 points and a Close make batches of
    // 1000 and 500, each with half the weight. Without points it does nothing, which avoids a
    // division by zero.
    void Close()
    {
        if (nPoints_ == 0)
            return;
        sum_ += batch_ / static_cast<float>(nPoints_);
        ++nBatches_;
        batch_ = {};
        nPoints_ = 0;
    }
    // Leaves out the batch that is still open, so Close has to come first.
    std::optional<Point> Get() const
    {
        return nBatches_ > 0 ? std::optional(sum_ / static_cast<float>(nBatches_)) : std::nullopt;
    }

private:
    Point batch_;
    Point sum_;
    int nPoints_ = 0;
    int nBatches_ = 0;
};

/// Calls visit(slot, record, to the world) for each tooth whose crown is marked.
template <typename Visit>
void VisitMarkedTeeth(const Geometry::Geometry& document, Visit visit)
{
    for (const auto& [nSlot, pBracket] : document.GetBrackets().mapBrackets) {
        const Geometry::GeometryObject* pTooth = document.GetToothObjectByIndex(nSlot);
        if (!pBracket || !pTooth || !pBracket->AreBracketPointsSet())
            continue;
        Math::Matrix world;
        visit(nSlot, *pBracket, pTooth->GetWorldMatrix(world));
    }
}

/// On the biting edges in front, on the left and on the right, where the two jaws would meet. Nothing while
/// one of the three has no tooth whose points are marked.
std::vector<Point> FindBitingPlane(const Geometry::Geometry& document)
{
    struct Mean {
        Point sum;
        int nCount = 0;
    };
    std::array<Mean, 3> regions;
    VisitMarkedTeeth(document,
                     [&](uint32_t nSlot, const Brackets::ToothBracket& tooth, const Math::Matrix& world) {
                         // The same side of both jaws falls into one region: slot 13 of the upper
                         // jaw and slot 21 of the lower both go to 1, slots 5 and 29 to 2. Slot 10
                         // is a front one, as 10 % 8 is 2.
                         Mean& region = regions[nSlot % 8 < 3 ? 0 : 8 <= nSlot && nSlot < 24 ? 1 : 2];
                         region.sum += tooth.GetBitingEdge() * world;
                         ++region.nCount;
                     });
    std::vector<Point> points;
    for (const Mean& region : regions) {
        if (region.nCount == 0)
            return {};
        points.push_back(region.sum / static_cast<float>(region.nCount));
    }
    return points;
}

/// Of half an arch the three points lie nearly in a row, and their plane may lean any way across it: there it
/// becomes upright to the teeth.
void LevelAcrossRow(const Geometry::Geometry& document, std::vector<Point>& points)
{
    const auto getLength = [&](size_t i) { return points[(i + 1) % 3].Distance(points[(i + 2) % 3]); };
    // The length for index i is that of the side opposite point i. The longest side is the row,
    // and the point opposite it is the one that may be moved.
    const size_t nBeside = std::ranges::max(std::initializer_list<size_t>{0, 1, 2}, {}, getLength);
    const Vector along = GetUnit(points[(nBeside + 1) % 3] - points[(nBeside + 2) % 3]);
    const Vector beside = points[nBeside] - points[(nBeside + 1) % 3];
    // A whole arch has 20 mm.
    constexpr float LeastBreadth = 15;
    // As along has length 1, the cross product is as long as the point's distance from the row. At
    // 15 or more the three points fix the plane well enough and stay.
    if (along.Cross(beside).Length() >= LeastBreadth)
        return;

    Vector up;
    VisitMarkedTeeth(
        document, [&](uint32_t nSlot, const Brackets::ToothBracket& tooth, const Math::Matrix& world) {
            const Point gum = (tooth.GetFirstBracketPoint() + tooth.GetBracketPointForFrontTooth()) * 0.5f;
            const Vector toEdge = GetUnit(tooth.GetBitingEdge() * world - gum * world);
            // Edges of upper teeth point down and those of lower teeth up. Without the change of
            // sign, the two jaws would cancel each other out.
            up += nSlot < 16 ? -toEdge : toEdge;
        });
    // What runs along the row is taken out of the direction, so the shift is square to the row.
    // With the row along x, upright along z and the point at (20, 10, 3) from an end of the row,
    // it moves to (20, 10, 0), and the plane becomes square to upright.
    const Vector upright = GetUnit(up - along * along.Dot(up));
    points[nBeside] -= upright * upright.Dot(beside);
}

} // namespace

void CaseWafer::PrepareWaferPoints(History::HistorySet* pSet)
{
    if (document_.HasWaferPoints())
        return;
    // Has to come before the first change, since undo brings back what is recorded here.
    document_.RecordParameters(pSet);
    Geometry::GeometryParameters& state = document_.parameters;
    state.nTool = Geometry::NoTool;
    state.vViewPoints.clear();
    state.vOrientationPoints.clear();
    state.planePoints.Reset();
    CalculateWaferPoints();
    CalculateWaferOutline();
    document_.ObjectTransformChanged();
    document_.ObjectChanged();
}

bool CaseWafer::IsAloneWithoutPlane() const
{
    const auto hasJaw = [this](bool bUpper) {
        return std::ranges::any_of(document_.vObjects, [bUpper](const auto& pObject) {
            return bUpper ? pObject->IsUpperJawObject() : pObject->IsLowerJawObject();
        });
    };
    // True for exactly one jaw. The last test is the one by which CalculateWaferPoints would get
    // its points in that case.
    return !document_.HasWaferPoints() && hasJaw(true) != hasJaw(false) && FindBitingPlane(document_).empty();
}

void CaseWafer::CalculateWaferPoints()
{
    std::vector<Point>& waferPoints = document_.parameters.vWaferPoints;
    waferPoints.clear();
    BatchMean jaws[2];
    VisitObjects(document_, [&](const std::vector<Point>& points, bool bUpper) {
        for (const Point& p : points)
            jaws[bUpper].Add(p);
        jaws[bUpper].Close();
    });
    const auto lower = jaws[0].Get(), upper = jaws[1].Get();
    if (!lower || !upper) {
        waferPoints = FindBitingPlane(document_);
        return;
    }

    // The first plane holds the means of both jaws and the front, and so parts left from right.
    // The second stands square to it through the same two means, and parts front from back.
    Math::Plane middle, across;
    middle.SetFromPoints(*lower, *upper, FindFarFront(document_));
    across.SetFromPointAndNormal(*lower, middle.vNormal.Cross(*lower - *upper));
    BatchMean regions[3][2];
    VisitObjects(document_, [&](const std::vector<Point>& points, bool bUpper) {
        // What lies on the near side of the second plane stays one region, and only the rest is
        // split into left and right, which makes three.
        for (const Point& p : points)
            regions[across.IsNotBelow(p, DBL_EPSILON)   ? 0
                    : middle.IsNotBelow(p, DBL_EPSILON) ? 1
                                                        : 2][bUpper]
                .Add(p);
        for (auto& region : regions)
            region[bUpper].Close();
    });
    for (const auto& region : regions) {
        const auto below = region[0].Get(), above = region[1].Get();
        // Halfway between the jaws where both reach into the region, otherwise at the mean of the
        // one that does. A region without vertices gives no point, so there may be fewer than
        // three.
        if (below || above)
            waferPoints.push_back(below && above ? (*below + *above) * 0.5f : below ? *below : *above);
    }
    if (waferPoints.size() == 3)
        LevelAcrossRow(document_, waferPoints);
}

void CaseWafer::CalculateWaferOutline()
{
    if (!document_.HasWaferPoints())
        return;
    Geometry::GeometryParameters& state = document_.parameters;
    std::vector<Point>& waferPoints = state.vWaferPoints;
    // Drops the corners of an earlier outline, so this can be called again after the points were
    // moved.
    waferPoints.resize(3);
    const Point centre = (waferPoints[0] + waferPoints[1] + waferPoints[2]) / 3;
    Math::Plane plane, middle;
    plane.SetFromPoints(waferPoints[0], waferPoints[1], waferPoints[2]);
    Point front;
    // With the front brought into the plane, the middle plane stands upright on it, and both
    // directions of the rectangle lie in it.
    plane.ProjectPoint(front, FindFarFront(document_));
    middle.SetFromPoints(centre, centre + plane.vNormal, front);
    const Vector across = middle.vNormal, along = GetUnit(across.Cross(plane.vNormal));

    std::optional<std::array<float, 4>> extent;
    VisitObjects(document_, [&](const std::vector<Point>& points, bool bUpper) {
        for (const Point& p : points) {
            if (plane.Distance(p) > (bUpper ? state.fUpperClipDistance : state.fLowerClipDistance))
                continue;
            const float x = across.Dot(p - centre), y = along.Dot(p - centre);
            // The first vertex starts all four limits, as zeros would pull the centre into the
            // rectangle. After (3, 5) and (-2, 7) they are -2, 3, 5, 7, and the margin makes them
            // -3, 4, 4, 8.
            const auto [x0, x1, y0, y1] = extent.value_or(std::array{x, x, y, y});
            extent = {std::min(x0, x), std::max(x1, x), std::min(y0, y), std::max(y1, y)};
        }
    });
    constexpr float Margin = 1;
    // With no vertex near the plane, a square of 2 by 2 around the centre remains.
    const auto [a, b, c, d] = extent.value_or(std::array<float, 4>{});
    // The corners go round the rectangle, as the line loop of OGLDraw needs. GatherPlan also
    // counts on this order: it takes the middle of corners 5 and 6 as the back, and the way from 5
    // to 4 as its direction.
    for (const auto& [x, y] : {std::pair(a - Margin, c - Margin), std::pair(b + Margin, c - Margin),
                               std::pair(b + Margin, d + Margin), std::pair(a - Margin, d + Margin)})
        waferPoints.push_back(centre + across * x + along * y);
}

void CaseWafer::OGLDraw(const Geometry::JawMotionTransform& /*transform*/)
{
    // The three points are drawn with the other picked points.
    const std::vector<Point>& points = document_.parameters.vWaferPoints;
    if (points.size() <= 3)
        return;
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_CURRENT_BIT);
    glDisable(GL_LIGHTING);
    // The outline shall be seen whole where the views clip the jaws. The attributes pushed above
    // bring back the clip planes, lighting, line width and colour at the end.
    glDisable(GL_CLIP_PLANE0);
    glDisable(GL_CLIP_PLANE1);
    glLineWidth(2);
    OpenGL::GLContext::Instance()->SetColor(1, 0.5f, 0.1f, 1);
    glBegin(GL_LINE_LOOP);
    for (size_t i = 3; i < points.size(); ++i)
        OpenGL::DrawVertex(points[i]);
    glEnd();
    glPopAttrib();
}

} // namespace Kiru::Wafer
