#pragma once

#include "kiru/brackets/bracket.h"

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
    /// Without a set it is an undo step of its own, and the observers are told.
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

    /// It counts as lingual whatever the catalogue says.
    bool bLingualOverride = false;

private:
    /// Into the set, or as an undo step of its own.
    void RecordStep(History::HistorySet* pSet);
    void NotifyOwner() const;
};

} // namespace Kiru::Brackets
