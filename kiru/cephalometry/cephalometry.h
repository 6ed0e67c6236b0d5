#pragma once

#include "kiru/math/matrix.h"

#include <array>
#include <memory>
#include <optional>
#include <string>
#include <vector>

// clang-format off
namespace Kiru::Geometry { class Geometry; }
namespace Kiru::History { class HistorySet; }
namespace Kiru::Images { class InternalImage; }
// clang-format on

/// Tracings of X-rays. All their points are in the world, in the plane x = 0 where the picture stands.
namespace Kiru::Cephalometry
{

/// Red, green and blue, from 0 to 255.
using TracingColour = std::array<int32_t, 3>;

/// A landmark.
struct CephalometryPoint {
    enum Construction : uint32_t {
        ByUser = 0,
        /// Of the landmark nSecondRef on the line nFirstRef.
        Projection = 1,
        Midpoint = 2,
        /// Of two lines.
        Intersection = 3,
        /// The landmark nFirstRef, turned about x around the landmark nSecondRef.
        Rotated = 4,
    };

    int32_t nId = 0;
    std::wstring name;
    std::wstring label;
    std::wstring description;
    /// Only kept for the study file.
    std::array<int32_t, 3> attributes{};
    Math::Point position;
    bool bPlaced = false;
    uint32_t nConstruction = ByUser;
    int32_t nFirstRef = -1;
    int32_t nSecondRef = -1;
    float fAngle = 0;
    TracingColour colour{0, 255, 0};
    /// No file holds it: a landmark that was read stays at its stored position.
    std::optional<Math::GeometryObjectPoint> modelPoint;
    bool bOnModel = false;
    bool bVisible = true;
};

struct CephalometryLine {
    enum Kind : uint32_t { Through = 0, AcrossFirst = 1, AcrossSecond = 2, AlongZ = 3, AlongY = 4 };

    int32_t nId = 0;
    std::wstring name;
    std::wstring label;
    int32_t nFirstPoint = -1;
    int32_t nSecondPoint = -1;
    TracingColour colour{0, 0, 255};
    uint32_t nKind = Through;
    /// To the border of the picture.
    bool bExtendFirst = false;
    bool bExtendSecond = false;
    bool bVisible = true;
};

/// Only kept for the study file.
struct CephalometryMeasurement {
    int32_t nId = 0;
    std::wstring name;
    std::wstring label;
    int32_t nType = 0;
    float fFirstValue = 0;
    float fSecondValue = 0;
    std::array<int32_t, 3> references{};
    bool bAccepted = false;
    int32_t nFurtherValue = 0;
};

struct HelpLine {
    std::array<bool, 2> bSet{};
    std::array<Math::Point, 2> ends;
    std::wstring name;
};

struct SoftTissueContour {
    static constexpr float RingRadius = 7;
    enum State : uint32_t { Resting = 0, Moving = 1, Turning = 8 };

    /// In the picture.
    Math::Point GetPoint(size_t nIndex) const { return points[nIndex].ptPosition * matrix; }

    uint32_t nState = Resting;
    /// From its points to the picture.
    Math::Matrix matrix;
    /// Of its ring, in the picture.
    Math::Point centre;
    std::vector<Math::GeometryObjectPoint> points;
};

/// The measurement whose construction is shown. Its references are the ids of the landmarks P, Q, R, S and
/// of the lines L, M.
struct Highlight {
    enum Kind : int32_t {
        None = -1,
        /// P, Q
        Distance = 1,
        /// P, L
        DistanceToLine = 2,
        SignedDistanceToLine = 11,
        /// L, M
        DistanceOfLines = 3,
        AngleOfLines = 5,
        /// P, Q, R: at Q
        Angle = 4,
        OuterAngle = 10,
        /// P, Q, L
        DistanceAlongLine = 6,
        /// L, P, Q, R: on the parallel to L through R
        DistanceAlongParallel = 9,
        /// P, Q, R, S
        Ratio = 8,
        Difference = 12,
    };

    int32_t nKind = None;
    std::array<int32_t, 4> references{};
    float fValue = 0;
    /// An angle is the outer one.
    bool bFlag = false;
};

struct CephalometryFlags {
    int32_t nHighlightedHelpLine = 0;
    int32_t nCurrentSoftTissue = 0;
};

/// The analysis of one picture. Which landmarks and lines there are is data of the case. Always held by a
/// shared pointer, since undo holds it too.
class Cephalometry : public std::enable_shared_from_this<Cephalometry>
{
public:
    using Segment = std::array<Math::Point, 2>;
    static constexpr float PointRadius = 0.5f;

    explicit Cephalometry(Geometry::Geometry* pDocument) : pGeometry(pDocument) {}
    Cephalometry(Geometry::Geometry* pDocument, const Cephalometry& source) : Cephalometry(source)
    {
        pGeometry = pDocument;
    }

    // cephalometry_positions.cpp
    /// By its id; null when there is none.
    const CephalometryPoint* GetPoint(int32_t nId) const;
    const CephalometryLine* GetLine(int32_t nId) const;
    /// (0, 0, 0) for one that is missing or can't be constructed.
    Math::Point GetPointPosition(int32_t nId) const;
    /// Nothing for parallel lines and for landmarks that rest on each other.
    std::optional<Math::Point> FindPosition(const CephalometryPoint& point) const;
    /// Before it is extended.
    Segment GetLineEnds(const CephalometryLine& line) const;
    /// The corners of the picture are those of CasePictures::GetXRayCorners.
    Segment GetExtendedEnds(const CephalometryLine& line, const std::array<Math::Point, 4>& corners) const;
    bool AreAllPointsPlaced() const;

    // cephalometry.cpp: without a set, what is recorded is an undo step of its own
    int32_t GetCurrentPointIndex() const { return nCurrentPoint; }
    void SetPointPosition(int32_t nIndex, const Math::Point& point, History::HistorySet* pSet, bool bRecord);
    /// That landmark is to be placed anew.
    void SetCurrentPoint(int32_t nIndex, History::HistorySet* pSet, bool bRecord);
    /// The next one that waits for the user.
    void GoToNextPoint(History::HistorySet* pSet, bool bRecord);

    void AddHelpLinePoint(const Math::Point& point);
    bool MoveHelpLinePoint(const Math::Point& point, int32_t nLine, int32_t nEnd, bool bRecord);
    bool FindNearestHelpLinePoint(const Math::Point& point, float fMaximum, int32_t& nLine,
                                  int32_t& nEnd) const;

    void AddSoftTissuePoint(const Math::Point& point, bool bNewContour);
    void RemoveSoftTissue(const Math::Point& point, float fRadius, bool bWholeContour);
    bool MoveSoftTissuePoint(const Math::Point& point, int32_t nContour, int32_t nPoint, bool bRecord);
    bool FindNearestSoftTissuePoint(const Math::Point& point, float fMaximum, int32_t& nContour,
                                    int32_t& nPoint) const;
    void SetCurrentSoftTissue(int32_t nContour);
    bool HasCurrentSoftTissue() const;
    bool IsOnCurrentSoftTissueRing(const Math::Point& point) const;
    /// The whole contour and its ring, within the picture.
    void TransformCurrentSoftTissue(const Math::Matrix& change, SoftTissueContour::State state, bool bRecord);
    void ClearSoftTissueState();

    void NotifyOwner() const;
    void Clear();

    // cephalometry_draw.cpp
    /// In the scene, the landmarks and their lines are where pictureMatrix and pictureOffset put them.
    void Draw(const Math::Matrix& matrix, bool bInScene, bool bPoints, bool bLines, bool bSoftTissue) const;
    void DrawHighlighting() const;

    Geometry::Geometry* pGeometry;
    std::wstring name;
    /// The diagnosis.
    std::wstring description;
    /// The index of the landmark that is placed next: -1 for none, their count when all are placed.
    int32_t nCurrentPoint = 0;
    std::vector<CephalometryPoint> points;
    std::vector<CephalometryLine> lines;
    std::vector<CephalometryMeasurement> measurements;
    /// They never change, so copies share them.
    std::vector<std::shared_ptr<Images::InternalImage>> images;
    std::vector<SoftTissueContour> softTissues;
    std::vector<HelpLine> helpLines;
    CephalometryFlags flags;
    bool bAccepted = false;
    Math::Matrix pictureMatrix;
    Math::Point pictureOffset;
    Highlight highlight;

private:
    Cephalometry(const Cephalometry&) = default;

    /// As they are now, in one step.
    template <typename... Commands>
    void Record(History::HistorySet* pSet);
};

/// On the whole line through the two points; the first of them when they are one.
Math::Point GetFoot(const Math::Point& point, const Cephalometry::Segment& line);
/// As seen along x, in the plane x = 0. Nothing for parallel lines.
std::optional<Math::Point> Intersect(const Cephalometry::Segment& a, const Cephalometry::Segment& b);
/// About x.
Math::Matrix GetTurnAround(const Math::Point& centre, float fDegrees);

} // namespace Kiru::Cephalometry
