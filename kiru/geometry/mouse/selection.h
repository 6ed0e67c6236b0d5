#pragma once

#include "kiru/math/points.h"
#include "kiru/utils/ref.h"

#include <array>
#include <cstdint>
#include <optional>
#include <utility>
#include <vector>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Geometry
{

class Geometry;
class GeometryObject;

enum BrushType : uint32_t {
    SphereBrush = 0,  ///< marks the faces around the picked point
    ContourBrush = 1, ///< collects picked points; the closed contour marks what lies outside
};

enum BrushMode : uint32_t {
    PaintMode = 0, ///< a stroke starts a new marking: the views call TakeMarkedFaces first
    AddMode = 1,   ///< Control is held
    EraseMode = 2, ///< Alt is held
};

enum MarkPurpose : uint32_t { BrushMarks = 0, PlaneMarks = 1 };

/// What undo restores of the brush. Not the mode, which follows the keys that are held.
struct SelectionState {
    float fRadius = 1.5f;
    uint32_t nType = ContourBrush;
    /// The marked faces of each object that has some.
    std::vector<std::pair<Utils::Ref<GeometryObject>, std::vector<uint32_t>>> marks;
    /// Out of the way of a contour.
    std::vector<Utils::Ref<GeometryObject>> hidden;
};

/// The brush with which faces of the jaw models are marked, to be cut away then. Each case document has one.
class Selection
{
public:
    explicit Selection(Geometry* pOwner) : pOwner_(pOwner) {}

    void EnableBrush();
    /// With it go all marks and the contour.
    void DisableBrush();
    /// While the brush is the tool of the case.
    bool IsBrushActive() const;
    void SetBrushType(uint32_t nType);
    uint32_t GetBrushType() const { return nType_; }
    void SetBrushRadius(float fRadius) { fRadius_ = fRadius; }
    float GetBrushRadius() const { return fRadius_; }
    uint32_t GetBrushMode() const { return nMode_; }
    /// The views call it for every key that is pressed or released.
    void UpdateBrushModeFromKeyboard();
    /// For one pick, that of a double click: it closes the contour.
    void SetCloseRequest(bool bClose) { bCloseRequest_ = bClose; }

    /// False when the point is on nothing that can be marked.
    bool BrushAt(const Math::GeometryObjectPoint& point);
    /// Drops the marks and contours of these jaws and shows what a contour has hidden.
    void TakeMarkedFaces(bool bUpper, bool bLower);
    /// The brush and the cut planes have marks of their own, which models that are still the same have while
    /// their step is shown. Without a purpose the models get their own marks back.
    void ShowMarks(std::optional<MarkPurpose> purpose);
    /// The marks for this purpose or, without one, the model's own, whichever are on the model now.
    std::vector<uint32_t> GetMarks(const GeometryObject& object, std::optional<MarkPurpose> purpose) const;
    /// Something of it is marked to be cut off, whichever step is shown.
    bool HasBrushMarks(const GeometryObject& object) const;
    /// Of these jaws. They are no longer to be cut off.
    void DropBrushMarks(bool bUpper, bool bLower);
    /// For a model that was read: they wait for their step.
    void SetWaitingMarks(GeometryObject& object, MarkPurpose purpose, std::vector<uint32_t> marked);
    /// What is marked and drawn with the brush stays out of sight until TakeUp.
    void PutAway();
    void TakeUp();
    void InvertMarkedFaces(bool bUpper, bool bLower);
    /// Cuts the marked faces away, in one undo step. The contour brush touches objects with a contour only,
    /// and smooths the cut.
    void RemoveSelectedFaces();
    bool HasFacesToRemove() const;
    /// Marks what lies outside the closed contours.
    void SelectFacesByContour();

    /// Before marks change. Strokes aren't recorded.
    void RecordState(History::HistorySet* pSet);
    SelectionState GetState() const;
    void SetState(const SelectionState& state);
    Geometry& GetOwner() const { return *pOwner_; }

private:
    /// Whether the brush in use cuts this one.
    bool MayCut(const GeometryObject& object) const;
    /// The marks of this purpose and those that the models have take each other's places.
    void ExchangeMarks(MarkPurpose purpose);

    Geometry* pOwner_;
    float fRadius_ = SelectionState().fRadius;
    uint32_t nType_ = SelectionState().nType;
    uint32_t nMode_ = PaintMode;
    bool bCloseRequest_ = false;
    struct Marks {
        Utils::Ref<GeometryObject> pObject;
        uint32_t nFaces;
        std::vector<uint32_t> marked;
    };
    /// By their purpose.
    std::array<std::vector<Marks>, 2> otherMarks_;
    /// The models' own marks lie in the place of its marks.
    std::optional<MarkPurpose> shown_;
};

} // namespace Kiru::Geometry
