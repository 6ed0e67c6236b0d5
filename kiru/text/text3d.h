#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/text/ground.h"

#include <QFont>
#include <QString>

#include <functional>
#include <memory>
#include <optional>

namespace Kiru::Geometry
{

class JawMotionTransform;

struct Text3DSettings {
    Text3DSettings() { font.setPointSize(60); }

    QString text;
    QFont font;
    /// How deep the letters are engraved, or how far they stand out, in millimetres.
    float fDepth = 1;
    /// Engraved, else raised.
    bool bSubtract = true;
    /// The type code of the object that the text is for.
    int nTarget = GeometryObjectTypes::NoType;
};

/// One line of text as a solid, with its place on a model. Until it is added to that model it is only a
/// preview, which is no object of the case.
class Text3D
{
public:
    explicit Text3D(Geometry* pOwner);

    const Text3DSettings& GetSettings() const { return *pSettings_; }
    /// Shows the preview of the new settings and returns the old ones.
    std::unique_ptr<Text3DSettings> SetSettings(std::unique_ptr<Text3DSettings> pSettings);
    void SetTargetObject(int nTypeCode);
    /// The preview is shown and moved with the jaw of this code.
    void SetPreviewType(int nTypeCode);
    void SetPreviewState(bool bVisible);
    /// It is red until it is cut.
    void SetPreviewCut(bool bCut);
    /// Null before the first settings or target.
    const GeometryObject* GetPreview() const { return pPreview_; }

    /// The middle of the text, where an object's own matrix leads to; the frame turns the text there.
    void SetPlacement(const Math::Matrix& frame, const Math::Point& point, bool bWithHistory);
    Math::Matrix& GetPlacementMatrix(Math::Matrix& out) const { return out = frame_; }
    Math::Point& GetPlacementPoint(Math::Point& out) const { return out = point_; }
    /// In which a text on the base of this jaw is read from outside, with its tops towards the incisors.
    static Math::Matrix GetBaseFrame(bool bUpper);
    /// Makes the model the target and puts the text on its base: so far in front of the middle, or as near to
    /// that as all of it has room, turned if need be. No undo step.
    void PlaceOnBase(const GeometryObject& model, bool bUpper, float fTowardsIncisors = 0);
    /// From where that has put it, the text goes forward or back to the nearest place that is good, too.
    /// False, and the text where it was, without one, and when somebody else has placed it. No undo step.
    bool FindBetterPlace(const GeometryObject& model, const std::function<bool()>& isGood);

    /// Nobody has moved it since PlaceOnBase.
    bool IsPlaceProposed() const { return bPlaceProposed_; }

    /// Turns the text about its place, until as much of it as possible lies on the model. No undo step.
    void TurnToFit(const GeometryObject& model, bool bUpper);

    /// In millimetres, what a base should have around and behind the letters.
    static constexpr float Rim = 0.5f;
    /// There is something to see or to cut.
    bool HasSolid() const { return pPreview_ && pPreview_->GetFaceCount() > 0; }
    /// What is cut out of the model or added to it, in the frame of the model's mesh, wherever along the
    /// text's own axis its surface lies. Null without a solid. May be called on any thread.
    GeometryObjectRef CreateSolidFor(const GeometryObject& model) const
    {
        return CreateSolidFor(model, FindGroundOn(model));
    }
    GeometryObjectRef CreateSolidFor(const GeometryObject& model,
                                     const std::optional<Text::Ground>& ground) const;
    /// Where its surface lies there. Nothing beside the model, and without a solid.
    std::optional<Text::Ground> FindGroundOn(const GeometryObject& model, float fRim = 0) const;
    /// How much of the text has one flat surface of the model under it, from 0 to 1. With a rim, of those
    /// parts around and behind which so much of the model stays when they are engraved.
    float GetShareOn(const GeometryObject& model, float fRim = 0) const;
    /// No part of a letter is beside the surface, or nearer to its edge or its back than the rim.
    bool LiesOn(const GeometryObject& model, float fRim = 0) const { return GetShareOn(model, fRim) == 1; }
    /// All of the text lies on the model, and doesn't come through when it is engraved.
    bool LeavesFloorOf(const GeometryObject& model) const;
    /// Moves the text along its own axis until it lies on the surface, if there is one. No undo step.
    void SettleOn(const GeometryObject& model);
    /// Replaces the target by a model with the text; without a set that can't be undone. False, and the
    /// target as it was, without a text or a target, or when the two give no solid.
    bool AddTextToObject(Utils::Progress* pProgress, History::HistorySet* pSet);
    /// Before the settings, the place or the state of the preview change.
    void RecordState(History::HistorySet* pSet);

    void DrawPreview(const Math::Matrix& caseMatrix, const JawMotionTransform* pTransform) const;

private:
    void RebuildPreview();
    void PlacePreview();
    Math::Matrix GetWayToModel(const GeometryObject& model) const;
    /// With the surface that it can lie on when it is moved so far.
    Text::Site GetSite(const GeometryObject& model, float fAround) const;
    /// From where the text is, so far to the side and forward as more of it than the best share so far lies
    /// on the model, with a rim. Put is called to see where that leads. False without such a place.
    bool FindRoom(const GeometryObject& model, const std::function<void(const Math::Vector&)>& put,
                  Math::Vector& best, float& fBestShare) const;
    std::vector<Math::Point> GetCorners(const Math::Matrix& toSite, float fRim) const;
    /// That the model must have under the letters.
    float GetThickness(float fRim) const { return fRim > 0 ? pSettings_->fDepth + fRim : 0; }

    Geometry* pOwner_;
    std::unique_ptr<Text3DSettings> pSettings_ = std::make_unique<Text3DSettings>();
    GeometryObjectRef pPreview_;
    Math::Matrix frame_;
    Math::Point point_;
    bool bPlaceProposed_ = false;
};

} // namespace Kiru::Geometry
