#pragma once

#include "kiru/brackets/bracket.h"

class QString;

namespace Kiru::Brackets
{

/// The bracket of one tooth, and with it what is known of the tooth from the points picked on it. One that
/// records undo steps has to be held by a shared pointer: the steps keep it alive.
class ToothBracket : public Bracket, public std::enable_shared_from_this<ToothBracket>
{
public:
    explicit ToothBracket(Geometry::Geometry* pDocument = nullptr, uint32_t nToothIndex = 0,
                          uint32_t nTork = 0)
        : Bracket(pDocument, nToothIndex, nTork)
    {
    }

    static bool IsFrontToothIndex(int nIndex) { return nIndex >= 0 && nIndex < 32 && nIndex % 8 < 3; }
    static bool IsLowerToothIndex(int nIndex) { return nIndex >= 16 && nIndex < 32; }
    // These go by the tooth that the bracket is made for.
    bool IsFrontTooth() const { return IsFrontToothIndex(static_cast<int>(data.bracketNumber)); }
    bool IsMolar() const { return data.bracketNumber < 32 && data.bracketNumber % 8 >= 5; }
    bool IsLowerBracketNumber() const { return IsLowerToothIndex(static_cast<int>(data.bracketNumber)); }

    uint32_t GetLibraryId() const { return data.libraryId; }
    uint32_t GetBracketNumber() const { return data.bracketNumber; }
    uint32_t GetTork() const { return data.tork; }
    float GetOffset() const { return data.offset; }
    float GetValueAroundAxial() const { return data.valueAroundAxial; }
    float GetValueAroundSagittal() const { return data.valueAroundSagittal; }

    Math::Point GetReferencePoint(uint32_t i) const { return data.GetReferencePoint(i); }
    Math::Point GetToothMeasurementPoint(uint32_t i) const { return data.GetToothMeasurementPoint(i); }
    Math::GeometryObjectPoint GetToothMeasurementObjectPoint(uint32_t i) const
    {
        return data.GetToothMeasurementObjectPoint(i);
    }
    Math::Point GetBracketPoint(uint32_t i) const { return data.GetBracketPoint(i); }
    Math::GeometryObjectPoint GetBracketObjectPoint(uint32_t i) const
    {
        return data.GetBracketObjectPoint(i);
    }
    uint32_t CountBracketPoints() const { return IsFrontTooth() ? 3 : 4; }
    Math::Point GetFirstBracketPoint() const { return GetBracketPoint(0); }
    /// The last one, on any tooth.
    Math::Point GetBracketPointForFrontTooth() const { return GetBracketPoint(CountBracketPoints() - 1); }
    Math::Point GetBitingEdge() const
    {
        return (GetBracketPoint(1) + GetBracketPoint(CountBracketPoints() - 2)) * 0.5f;
    }
    bool AreBracketPointsSet() const { return data.AreBracketPointsSet(IsFrontTooth()); }

    // toothbracket.cpp: the points and the flags
    /// Before a change of the data. Without a set nothing is recorded.
    void RecordState(History::HistorySet* pSet);
    /// The two width points in turn; not recorded.
    void AddToothMeasurementPoint(const Math::GeometryObjectPoint& point);
    void ClearToothMeasurementFlags() { data.ClearToothMeasurementFlags(); }
    /// One after the other; true after the last, when the other points have followed. Without a set it is an
    /// undo step of its own.
    bool AddBracketPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet);
    /// After a bracket point has moved.
    bool UpdateFromBracketPoints();
    /// An undo step.
    void ResetBracketPoints();
    /// A change takes the wafer of its jaw away. Without a set it is an undo step of its own, and the
    /// observers are told.
    void SetAccepted(bool bAccepted, History::HistorySet* pSet = nullptr);
    /// With bPush the observers are told, and without a set it is an undo step of its own.
    void SetBracketSet(bool bSet, History::HistorySet* pSet, bool bPush);
    void ResetAngulation() { data.SetAngulation(0); }
    void CenterMesialDistal() { data.SetMesialDistalFraction(0.5f); }

    // toothbracket_frames.cpp
    /// A tooth-measurement point, the width points in the order of the jaw.
    Math::Point GetSidePoint(uint32_t i) const
    {
        return data.GetOrderedToothMeasurementPoint(i, !IsLowerJaw());
    }
    /// From the tooth's coordinates to a frame with Z along its long axis and X along its width: about the
    /// width points, moved apart by the offsets, or about the biting edge. Identity without reference points.
    Math::Matrix GetToothFrame(bool bFromWidthPoints, float fBackOffset, float fFrontOffset) const;
    /// From the world to a frame in the middle of the width points, for a tooth that stands under this
    /// matrix.
    Math::Matrix GetToothWorldFrame(const Math::Matrix& world) const;
    /// The bracket point at (x, y) of a view; -1 for none.
    int PickBracketPoint(float x, float y, const Math::Matrix& view) const;
    /// The long axis, under this matrix.
    void DrawAxis(const Math::Matrix& m) const;
    /// Narrows the section's faces to those of the crown, and takes the reference points for the axis.
    void SelectBracketFaces();
    /// Where the long axis, coming from the other jaw, meets the crown.
    std::optional<Math::GeometryObjectPoint> IntersectAxisWithFaces(Geometry::GeometryObject* pTooth) const;

    /// Its middle lies beyond an end of the tooth, as when it was dragged onto the next one.
    bool StandsBesideTooth() const;
    /// Half of its pad or more is beyond the biting edge. That of a half erupted molar may be so, too.
    bool StandsOverEdge() const;

    // toothbracket_catalogue.cpp: nothing, 0 or null for a bracket that the catalogue doesn't have
    /// One from another catalogue can't be seen or placed, so its pose is better left alone.
    bool IsInCatalogue() const;
    bool IsLingual() const;
    const char* GetCatalogNumber() const;
    const char* GetCatalogNumberAdditionalInfo() const;
    QString GetCatalogNumberText() const;
    QString GetTorkName() const;
    QString GetLibraryName() const;
    float GetLibraryDistanceToEdge() const;
    /// The bracket numbers of a library, ascending.
    static std::vector<uint32_t> GetAvailableTeeth(uint32_t nLibrary);
    /// In the bracket's own frame.
    std::vector<Math::Point> GetContactPoints() const;
    // The meshes under the matrix, as objects of no document.
    Utils::Ref<Geometry::GeometryObject> BuildBaseMesh(const Math::Matrix& frame) const;
    Utils::Ref<Geometry::GeometryObject> BuildJigMesh(const Math::Matrix& frame) const;
    /// Of the nearest vertex of the base; 100000 without one.
    float GetBaseDistanceToPlane(const Math::Matrix& frame, const Math::Plane& plane) const;

    // toothbracket_placing.cpp: whether it has worked is in the placed flag
    /// With the bracket of the library that suits best, not accepted. Without a set it is placed too, the
    /// observers are told, and what is recorded is an undo step of its own.
    void SetLibrary(uint32_t nLibrary, Geometry::GeometryObject* pTooth, bool bRecord,
                    History::HistorySet* pSet);
    /// One without a library takes the current one; true when it has.
    bool EnsureLibrary(History::HistorySet* pSet);
    /// Where the record's values put it; not recorded. With bTranslateOnly, as in a drag, the torqued points
    /// stay.
    void PlaceOnTooth(Geometry::GeometryObject* pTooth, bool bTranslateOnly);
    /// Ends after mode and finds the arc length for this distance from the edge; false when the tooth is too
    /// short for it.
    bool FitAtEdgeDistance(Geometry::GeometryObject* pTooth, double fDistance, bool bRecord,
                           History::HistorySet* pSet);
    /// The same, and places it there.
    void ReplaceOnTooth(Geometry::GeometryObject* pTooth, double fEdgeDistance, bool bRecord,
                        History::HistorySet* pSet);
    /// The pose for the values of after mode; false when a contact point comes too near the tooth, and in
    /// normal mode.
    bool RefitAfterMode(Geometry::GeometryObject* pTooth);
    // A value that after mode refuses changes nothing, unless it is to be kept. With bRecord a change is an
    // undo step.
    void SetAngulation(Geometry::GeometryObject* pTooth, float fAngle, bool bRecord);
    void SetValueAroundAxial(float fAngle, Geometry::GeometryObject* pTooth, bool bKeep, bool bRecord);
    void SetValueAroundSagittal(float fAngle, Geometry::GeometryObject* pTooth, bool bKeep, bool bRecord);

    // toothbracket_drag.cpp
    /// One move of the drag handle. The first begins the drag, which records an undo step when it first
    /// changes something. With bFollowMouse only the values change, as for an attachment.
    void GlueToTooth(Geometry::GeometryObject* pTooth, const Math::Matrix& toScreen,
                     const Math::Point& previous, const Math::Point& current, bool bFirstMove,
                     bool bFollowMouse = false);
    /// Lets the bracket settle.
    void FinishDrag(Geometry::GeometryObject* pTooth);

    // toothbracket_draw.cpp
    /// In the tooth's frame. The current one has its handles and, with a mode from 1 to 7, a dimension line.
    void Draw(Geometry::GeometryObject* pTooth, const Math::Matrix& toothMatrix, bool bCurrent,
              int nMeasurementMode);
    /// As GeometryObject::Pick, with a matrix that leads from the tooth's frame.
    bool Pick(float x, float y, float* pDepth, const Math::Matrix& toScreen) const;

    /// It counts as lingual whatever the catalogue says.
    bool bLingualOverride = false;

private:
    FitOptions GetFitOptions() const override { return {IsLingual(), false}; }
    /// Negated for a lingual bracket.
    float GetTorque() const override;
    /// Into the set, or as an undo step of its own.
    void RecordStep(History::HistorySet* pSet);
    /// An undo step that leads back to data that has changed since.
    void RecordFormerState(BracketData former);
    void NotifyOwner() const;
    /// Takes the change of the data back when after mode refuses it.
    bool RefitOrRestore(Geometry::GeometryObject* pTooth, const BracketData& former, bool bKeep = false);
    void DrawPickedPoints(bool bCurrent) const;
    void DrawDimension(int nMode) const;
};

} // namespace Kiru::Brackets
