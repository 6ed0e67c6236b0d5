#pragma once

#include "kiru/geometry/document/casepart.h"
#include "kiru/text/text3d.h"

namespace Kiru::Text
{

/// The two labels of a case, one for the base of each jaw. No file holds them: they are typed and placed for
/// the cut.
class CaseTexts : public Geometry::CasePart
{
public:
    explicit CaseTexts(Geometry::Geometry& document);

    Geometry::Text3D& GetText(bool bUpper) { return bUpper ? upper_ : lower_; }
    /// Each text goes to the label that its jaw's last object has, or to the middle of its base. When that
    /// object is as it was the last time, the text stays where the user has put it since, or where it still
    /// has room. On a base that has none, a shorter text takes its place, if there is one: lower, upper.
    void PlaceOnBases(const std::array<QString, 2>& shorter = {});
    void SetPreviewState(bool bVisible);
    /// Whether a text was put elsewhere since it was cut into its model.
    bool IsMovedSinceCut() const;

    /// Moves the upper text to a point on the upper jaw model, the lower one to a point on anything else. An
    /// undo step; false for an empty text.
    bool PlaceText(const Math::GeometryObjectPoint& point);
    /// The same for the model and the gingiva of each jaw, and nothing else.
    bool PlaceTextOnMainJawObjects(const Math::GeometryObjectPoint& point);

    void Clear() override;
    void ForgetJaw(bool bUpper) override;
    void CopyFrom(const Geometry::Geometry& /*source*/) override {}
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;
    bool AddPickedPoint(const Math::GeometryObjectPoint& point, const Math::Matrix& view) override;

private:
    /// The last object of the jaw; null without one.
    const Geometry::GeometryObject* FindModel(bool bUpper) const;
    /// The model has this label as it is.
    bool IsCut(bool bUpper) const;
    bool Place(bool bUpper, const Math::GeometryObjectPoint& point);

    Geometry::Text3D upper_;
    Geometry::Text3D lower_;
    /// Of the models on which the texts were put last, with their labels; lower, upper.
    struct Site {
        Math::Point low;
        Math::Point high;
        Math::Point label;
        bool operator==(const Site&) const = default;
    };
    std::array<Site, 2> sites_;
};

} // namespace Kiru::Text
