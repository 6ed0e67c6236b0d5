#pragma once

#include "kiru/contours/setuporigin.h"
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/object/jawcodes.h"

#include <map>
#include <memory>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Contours
{

class JawSurface;
class ToothContour;

enum SegmentationStage : uint32_t {
    NotBegun = 0,
    ContoursLoaded = 1,
    EditingContours = 2,
    EditingCones = 3,
    TeethClipped = 4,
    Segmented = 5,
};

/// The stage with a view that suits it. The editor's own step uses those for either jaw.
enum SegmentationMode : uint32_t {
    DrawUpperContours = 1,
    DrawLowerContours = 2,
    CorrectUpperContours = 3,
    CorrectContours = 4,
    CorrectUpperCones = 5,
    CorrectCones = 6,
    ShowSegmentedJaws = 7,
    SetUpTeeth = 8,
};

/// A press on a point of a contour adds one beside it; with ContourPointTool it removes the point.
inline constexpr uint32_t InsertContourPointTool = 20;

using Geometry::GetGingivaCode;
using Geometry::GetJawCode;

/// The contours around the teeth of a case model, and the cutting out of the teeth along them.
class CaseContours : public Geometry::CasePart
{
public:
    /// By tooth index.
    using ContourMap = std::map<uint32_t, std::shared_ptr<ToothContour>>;

    using CasePart::CasePart;

    // casecontours.cpp: the contours, and which of them is edited. Look-ups give null for none.
    ToothContour* GetToothContour(uint32_t nTooth) const;
    /// Of the tooth with this type code.
    ToothContour* GetToothContourOfType(uint32_t code) const;
    /// 0 also for a tooth without contour.
    uint32_t GetToothContourIndex(uint32_t code) const;
    /// An empty one for a tooth that has none.
    ToothContour& EnsureContour(uint32_t nTooth, History::HistorySet& set);
    /// Before one comes or goes.
    void RecordContours(History::HistorySet& set);
    /// Each tooth has a place for one, which may be empty.
    bool HasContour() const;
    bool HasBuiltContour() const;
    /// All while no contour is built. From then on contours may have been corrected or removed: only the
    /// teeth without one that were marked since the last call.
    ToothSet TakeTeethToTrace();
    /// The next call names it, if it is marked.
    void TraceAnew(uint32_t nTooth);
    /// For the cut that is made along the contours now.
    void KeepCutContours();

    /// The model of a whole jaw, on which its contours lie.
    Geometry::GeometryObject* FindJaw(bool bUpper) const;
    /// Kept until the mesh changes. The two jaws may be asked for at the same time.
    std::shared_ptr<const JawSurface> GetJawSurface(bool bUpper);
    void ReleaseJawSurfaces() { surfaces_ = {}; }
    /// Those of a jaw whose contours have points.
    std::vector<OutlinedTooth> GetOutlinedTeeth(bool bUpper) const;

    /// With bRecord and no set it is an undo step of its own.
    void SetSegmentationMode(uint32_t nMode, History::HistorySet* pSet, bool bRecord);
    /// Shows the tooth's jaw and, unless its contour is built, takes up the tool that adds points to it.
    /// Without a set it is an undo step of its own.
    void SetCurrentContourTooth(uint32_t nTooth, History::HistorySet* pSet);
    /// The same, and it becomes the current tooth.
    void ChooseTooth(uint32_t nTooth, History::HistorySet* pSet);
    /// The same, and the view turns to it.
    void TurnToTooth(uint32_t nTooth, History::HistorySet& set);
    /// The teeth that Tab goes through in this stage and mode.
    std::vector<uint32_t> PrepareToothContourOrder() const;
    /// The axis of the chosen tooth can be dragged.
    bool IsContourBracketMode() const;
    /// One undo step. False off the chosen tooth's jaw, and for a contour that is built.
    bool AddToothContourPoint(const Math::GeometryObjectPoint& point);

    void Clear() override;
    void CopyFrom(const Geometry::Geometry& source) override;
    void MoveWithJaws(const Math::Matrix& m, bool bUpper, bool bLower) override;
    void ForgetJaw(bool bUpper) override;
    bool AddPickedPoint(const Math::GeometryObjectPoint& point, const Math::Matrix& view) override;
    bool PressKey(int nKey, bool bShift) override;

    // casecontours_operations.cpp: each is one undo step, unless it is given a set
    /// Builds the chosen tooth's contour through its points, or tells the user why not. False when the job
    /// fails.
    bool CreateToothContour();
    void RemoveToothContour();
    /// Paints each tooth within its contour; the colours are no part of an undo step.
    void ColourTeeth();
    /// Takes a thin slab out of each object, where the points of the brush have drawn a loop on it.
    void CutConnectedObjectsBeforeSegmentation();
    /// Leaves open teeth and closed gums for the jaws; the cones come with the next one. On failure nothing
    /// has changed. The names of the teeth that are to blame, or that had to stay in the gum, are appended;
    /// and to the other list the teeth that lack a part of their crown, since their contour runs across it.
    bool ToothContourClipAndAddCones(std::vector<std::wstring>& errors, History::HistorySet* pSet,
                                     std::vector<uint32_t>* pDivided = nullptr);
    /// A tooth that can't be closed stays as it is, and is appended.
    bool AddConesToClipedTeeth(History::HistorySet* pSet, std::vector<std::wstring>& errors,
                               std::vector<uint32_t>& failedTeeth);
    /// Both, or nothing. The message is for the user, and empty when there is nothing to say.
    bool SegmentTeeth(std::wstring& message);
    /// Empty when all cut-out teeth are whole.
    std::wstring DescribeTornCrowns() const;

    // casecontours_view.cpp
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;
    bool HasHandles() const override { return IsContourBracketMode(); }
    std::unique_ptr<Geometry::MouseDrag> FindDrag(Geometry::DragRank rank,
                                                  const Geometry::MousePlace& mouse) override;

    // casecontours_modelfile.cpp
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk) override;
    bool SaveKIRUSection(uint32_t nTag, QIODevice& file) const override;

    ContourMap mToothContours;
    /// Study files carry these, and nothing else looks at them.
    std::array<ContourMap, 2> carriedContours;
    /// Those along which the teeth were cut out.
    ContourMap cutContours;
    /// Of a set-up model.
    std::optional<SetupOrigin> origin;
    /// On either side of a dragged point.
    uint32_t nPointsToMove = 3;

private:
    std::unique_ptr<Geometry::MouseDrag> FindPointDrag(const Geometry::MousePlace& mouse);
    std::unique_ptr<Geometry::MouseDrag> FindAxisDrag(const Geometry::MousePlace& mouse);
    bool LoadKIRUToothContours(Utils::ChunkReader& in);
    bool LoadKIRUSegmentationState(Utils::ChunkReader& in);
    bool SaveKIRUToothContours(QIODevice& file) const;
    void FinishStep(std::unique_ptr<History::HistorySet> pSet);

    /// Lower, upper.
    std::array<std::shared_ptr<const JawSurface>, 2> surfaces_;
    /// Of a case that was just opened all count as marked.
    ToothSet marked_ = ToothSet().set();
};

} // namespace Kiru::Contours
