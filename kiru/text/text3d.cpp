/*
 * Keeps one text: its settings, its place and a preview solid, which both shows it and is the
 * pattern for cutting. SetSettings builds the solid, and PlacePreview derives its matrix from
 * frame_ and point_; all measuring goes through that matrix by way of GetWayToModel. PlaceOnBase,
 * TurnToFit and FindBetterPlace look for room by the share that Site::FindGround gives, and
 * SettleOn brings the text to the height of the surface. CreateSolidFor then shapes the pattern to
 * the ground it is given.
 */
#include "kiru/text/text3d.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/history/historyset.h"
#include "kiru/text/geometryjobaddtexttoobject.h"
#include "kiru/text/historycommand3dtext.h"
#include "kiru/text/textsolid.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>
#include <array>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

constexpr Colour PreviewColour(1, 0, 0, 0.5f);
constexpr Colour CutColour(0, 0, 0, 0.5f);

/// In millimetres. A text that ended flush with the surface would be closed in.
constexpr float Overhang = 0.1f;

} // namespace

Text3D::Text3D(Geometry* pOwner) : pOwner_(pOwner) {}

std::unique_ptr<Text3DSettings> Text3D::SetSettings(std::unique_ptr<Text3DSettings> pSettings)
{
    if (!pSettings)
        return {};
    // After the swap pSettings holds the old ones, which go back to the caller. Only text, font
    // and depth shape the solid, so a new target keeps the mesh.
    std::swap(pSettings_, pSettings);
    const bool bSameSolid = pPreview_ && pSettings->text == pSettings_->text &&
                            pSettings->font == pSettings_->font && pSettings->fDepth == pSettings_->fDepth;
    if (!bSameSolid)
        RebuildPreview();
    PlacePreview();
    return pSettings;
}

void Text3D::SetTargetObject(int nTypeCode)
{
    // Going on would show a hidden preview again, as PlacePreview does.
    if (nTypeCode == pSettings_->nTarget)
        return;
    auto pSettings = std::make_unique<Text3DSettings>(*pSettings_);
    pSettings->nTarget = nTypeCode;
    SetSettings(std::move(pSettings));
}

void Text3D::SetPreviewType(int nTypeCode)
{
    if (pPreview_)
        pPreview_->SetType(nTypeCode);
}

void Text3D::SetPreviewState(bool bVisible)
{
    if (pPreview_)
        pPreview_->parameters.visible = bVisible;
}

void Text3D::SetPreviewCut(bool bCut)
{
    if (pPreview_)
        pPreview_->parameters.colour = bCut ? CutColour : PreviewColour;
}

void Text3D::RebuildPreview()
{
    if (!pPreview_) {
        pPreview_ = Utils::MakeRef<GeometryObject>(pOwner_);
        pPreview_->SetType(GeometryObjectTypes::UpperJawModel);
        pPreview_->parameters.colour = PreviewColour;
    }
    MeshArrays solid = Text::MakeTextSolid(pSettings_->text, pSettings_->font, pSettings_->fDepth);
    pPreview_->vecVertices = std::move(solid.vertices);
    pPreview_->vecFaces = std::move(solid.faces);
    pPreview_->GeometryChanged();
}

void Text3D::PlacePreview()
{
    if (!pPreview_)
        return;
    // It hovers over its place by half its depth, so that all of it is seen.
    const Math::Vector half = (pPreview_->boundBox.ptMax - pPreview_->boundBox.ptMin) * 0.5f;
    // The last step acts on a vertex first: (half.x, -half.y, -half.z) goes to the origin, is
    // turned there and ends at point_. SettleOn and CreateSolidFor count on this when they take
    // -fDepth / 2 as the height of the place.
    Math::Matrix place;
    place.Translate(point_.x, point_.y, point_.z);
    place.Multiply(Math::Inverse(frame_));
    place.RotateX(180);
    place.Translate(-half.x, half.y, half.z);
    pPreview_->parameters.matrix = place;
    // Placing always shows the preview, so whoever wants it hidden must hide it afterwards.
    pPreview_->parameters.visible = true;
}

void Text3D::SetPlacement(const Math::Matrix& frame, const Math::Point& point, bool bWithHistory)
{
    if (bWithHistory)
        RecordState(nullptr);
    frame_ = frame;
    point_ = point;
    // PlaceOnBase sets it again after its last move. FindBetterPlace leaves a text alone that was
    // placed in another way.
    bPlaceProposed_ = false;
    PlacePreview();
}

Math::Matrix Text3D::GetBaseFrame(bool bUpper)
{
    Math::Matrix frame;
    // The second axis leads from the base into the model: down in the upper jaw, whose base is on
    // top, and up in the lower one.
    frame.SetRotationFromAxes({0, -1, 0}, {0, 0, bUpper ? -1.0f : 1.0f});
    return frame;
}

void Text3D::PlaceOnBase(const GeometryObject& model, bool bUpper, float fTowardsIncisors)
{
    constexpr float AboveBase = 0.2f;
    SetTargetObject(model.typeCode);
    SetPreviewType(model.typeCode);
    // The base is level in the world, but a text is placed in the frame of the document.
    Math::Matrix place;
    const Math::BoundingBox box = model.CalculateTransformedBoundBox(model.GetWorldMatrix(place));
    Math::Point usual = box.GetCenter();
    usual.y -= fTowardsIncisors;
    usual.z = bUpper ? box.ptMax.z + AboveBase : box.ptMin.z - AboveBase;
    const Math::Matrix& toWorld = pOwner_->parameters.documentMatrix;
    Math::Matrix turn = toWorld;
    // Without the shift, since the frame is only to be turned.
    turn.m[12] = turn.m[13] = turn.m[14] = 0;
    // Half a jaw has nothing in the middle, and may be narrower than the text is long. A drain may be there,
    // or a high palate behind a thin base.
    constexpr float Turns[] = {0, 90, 60, -60, 30, -30};
    // The share starts below 0, so that the first turn is taken even where there is no room at
    // all.
    float fBestTurn = 0, fBestShare = -1;
    Math::Vector best;
    const auto put = [&](float fTurn, const Math::Vector& way) {
        Math::Matrix frame = GetBaseFrame(bUpper);
        frame.RotateZ(fTurn);
        SetPlacement(Math::Product(frame, turn), (usual - way) * Math::Inverse(toWorld), false);
    };
    for (const float fTurn : Turns) {
        put(fTurn, {});
        if (FindRoom(
                model, [&](const Math::Vector& way) { put(fTurn, way); }, best, fBestShare))
            fBestTurn = fTurn;
        if (fBestShare == 1 || !HasSolid())
            break;
    }
    // FindRoom leaves the text where it last tried it, so it has to be put at the best place
    // again.
    put(fBestTurn, best);
    bPlaceProposed_ = true;
}

bool Text3D::FindBetterPlace(const GeometryObject& model, const std::function<bool()>& isGood)
{
    // In millimetres.
    constexpr float Step = 1, Farthest = 10;
    if (!bPlaceProposed_ || !HasSolid())
        return false;
    const Math::Point proposed = point_;
    const Math::Matrix& place = pPreview_->parameters.matrix;
    const Math::Vector forward = Math::Point(0, 1, 0) * place - Math::Point() * place;
    // At most twenty places: 1 mm forward, 1 mm back, 2 mm forward and so on. Each is reckoned
    // from the proposed point, because SettleOn has shifted the one before.
    for (float fFar = Step; fFar <= Farthest; fFar += Step) {
        for (const float fWay : {fFar, -fFar}) {
            // Set directly, as SetPlacement would clear bPlaceProposed_.
            point_ = proposed + forward * fWay;
            PlacePreview();
            SettleOn(model);
            if (LiesOn(model, Rim) && isGood())
                return true;
        }
    }
    point_ = proposed;
    PlacePreview();
    return false;
}

void Text3D::TurnToFit(const GeometryObject& model, bool bUpper)
{
    // The least turn first; the leg of a horseshoe needs a large one.
    constexpr float Turns[] = {0, 15, -15, 30, -30, 45, -45, 60, -60, 75, -75, 90};
    // Of the text: on uneven ground all turns are much the same.
    constexpr float WorthATurn = 0.05f;
    const Math::Point place = point_;
    const auto turn = [&](float fTurn) {
        Math::Matrix frame = GetBaseFrame(bUpper);
        frame.RotateZ(fTurn);
        SetPlacement(frame, place, false);
    };
    float fBestTurn = 0, fBest = -1;
    for (const float fTurn : Turns) {
        turn(fTurn);
        const float fShare = GetShareOn(model, Rim);
        // Where letters would be cut off, they are refused.
        const float fWhole = fShare == 1 || LeavesFloorOf(model) ? 1 : 0;
        // The score is the share, and 1 more where no letter is cut off. A turn with 0.9 and no
        // floor scores 0.9 and loses to one with 0.6 and a floor, 1.6. A later turn must win by
        // more than 0.05, so once the score is above 1.95 none can.
        if (fShare + fWhole > fBest + WorthATurn) {
            fBest = fShare + fWhole;
            fBestTurn = fTurn;
        }
        if (fBest > 2 - WorthATurn)
            break;
    }
    turn(fBestTurn);
}

// Looks for the shift with the largest share, beginning with none, and tells whether it beat
// fBestShare, which the caller carries from turn to turn. The text must stand where put leaves it
// for no shift, and may stand elsewhere afterwards.
bool Text3D::FindRoom(const GeometryObject& model, const std::function<void(const Math::Vector&)>& put,
                      Math::Vector& best, float& fBestShare) const
{
    constexpr float Aside[] = {0, 4, -4, 8, -8, 12, -12, 16, -16, 20, -20}, Farthest = 25, Step = 0.5f;
    if (!HasSolid())
        return false;
    bool bFound = false;
    if (const float fShare = GetShareOn(model, Rim); fShare > fBestShare) {
        best = {};
        fBestShare = fShare;
        bFound = true;
    }
    // So it is on nearly all bases.
    if (fBestShare == 1)
        return bFound;
    const Math::Matrix toFirst = Math::Inverse(GetWayToModel(model));
    // Has to hold the farthest shift, hypot(25, 20) or about 32 mm, since corners outside the
    // reach find no surface.
    const Text::Site site = GetSite(model, Rim + std::hypot(Farthest, Aside[std::size(Aside) - 1]));
    const std::vector<Math::Point> corners = GetCorners({}, Rim);
    const auto getStep = [&](const Math::Vector& way) {
        put(way);
        return Math::Point() * Math::Product(toFirst, GetWayToModel(model));
    };
    // Two trial moves tell how far the text goes, in its own first frame, for one unit of each
    // way. All other shifts are sums of these, so they are applied to copies of the corners, and
    // the threads needn't move the text.
    const Math::Vector aside = getStep({1, 0, 0}), forward = getStep({0, 1, 0});
    const auto getShare = [&](const Math::Vector& way, std::vector<Math::Point> moved) {
        for (Math::Point& p : moved)
            p += aside * way.x + forward * way.y;
        const auto ground = site.FindGround(moved, GetThickness(Rim));
        return ground ? ground->fShare : 0;
    };
    // Where some of them have no room, all have none.
    constexpr size_t Some = 16;
    std::vector<Math::Point> someCorners;
    for (size_t i = 0; i < corners.size(); i += Some)
        someCorners.push_back(corners[i]);

    for (const float fAside : Aside) {
        // The nearest first, and so many at once.
        std::vector<Math::Vector> ways{{fAside, 0, 0}};
        for (float fForward = Step; fForward <= Farthest; fForward += Step) {
            ways.emplace_back(fAside, fForward, 0);
            ways.emplace_back(fAside, -fForward, 0);
        }
        constexpr size_t AtOnce = 20;
        // The way without a forward shift goes alone, then five batches of 20, as there are 1 + 2
        // * 50 = 101 ways.
        for (size_t nFirst = 0; nFirst < ways.size() && fBestShare < 1; nFirst += nFirst ? AtOnce : 1) {
            std::array<float, AtOnce> shares{};
            const size_t nWays = nFirst ? std::min(AtOnce, ways.size() - nFirst) : 1;
            Utils::ForBlocks(nWays, 1, [&](size_t i, size_t) {
                const Math::Vector& way = ways[nFirst + i];
                // The few corners sift out poor ways cheaply. fBestShare changes only between
                // batches, so the threads just read it.
                if (getShare(way, someCorners) > fBestShare)
                    shares[i] = getShare(way, corners);
            });
            // The first of equals, so that the nearer way is preferred.
            const size_t nFound = std::ranges::max_element(shares) - shares.begin();
            if (shares[nFound] <= fBestShare)
                continue;
            best = ways[nFirst + nFound];
            fBestShare = shares[nFound];
            bFound = true;
        }
    }
    return bFound;
}

Math::Matrix Text3D::GetWayToModel(const GeometryObject& model) const
{
    Math::Matrix own;
    // The right-hand matrix acts first: from the preview to the document, then into the model.
    return Math::Product(Math::Inverse(model.GetTransform(own)), pPreview_->parameters.matrix);
}

Text::Site Text3D::GetSite(const GeometryObject& model, float fAround) const
{
    constexpr float Rounding = 0.1f;
    Math::BoundingBox reach = pPreview_->boundBox;
    reach.Inflate(fAround + Rounding);
    return {model, Math::Inverse(GetWayToModel(model)), reach};
}

std::vector<Math::Point> Text3D::GetCorners(const Math::Matrix& toSite, float fRim) const
{
    const Math::Point middle = pPreview_->boundBox.GetCenter();
    const Math::Vector half = pPreview_->boundBox.ptMax - middle;
    std::vector<Math::Point> corners;
    // Even vertices are the upper ones, so vertex v becomes corner v / 2. The rim stretches the
    // text from its middle: with half.x = 10 and fRim = 1, a vertex 5 mm out moves by 0.5 and the
    // outermost by 1.
    for (size_t v = 0; v < pPreview_->vecVertices.size(); v += 2) {
        Math::Point p = pPreview_->vecVertices[v].ptPosition;
        p.x += fRim * (p.x - middle.x) / half.x;
        p.y += fRim * (p.y - middle.y) / half.y;
        corners.push_back(p * toSite);
    }
    // A groove may run under a stroke, between its ends. Of the faces below an edge, one has both its
    // corners.
    constexpr double Spacing = 0.5;
    for (const Face& face : pPreview_->vecFaces) {
        for (int i = 0; i < 3; ++i) {
            const uint32_t from = face.nVertices[i], to = face.nVertices[(i + 1) % 3];
            // Takes the side face with two upper corners and a lower one, so that each edge counts
            // once. Faces of the top have three upper corners.
            if (from % 2 != 0 || to % 2 != 0 || face.nVertices[(i + 2) % 3] % 2 == 0)
                continue;
            // A copy, because push_back may move the corners in memory.
            const Math::Point start = corners[from / 2];
            const Math::Vector way = corners[to / 2] - start;
            // An edge of 1.2 mm gives ceil(2.4) = 3 parts and so two points between its ends; one
            // of up to 0.5 mm gives none.
            const int nParts = static_cast<int>(std::ceil(way.Length() / Spacing));
            for (int n = 1; n < nParts; ++n)
                corners.push_back(start + way * (static_cast<float>(n) / static_cast<float>(nParts)));
        }
    }
    return corners;
}

std::optional<Text::Ground> Text3D::FindGroundOn(const GeometryObject& model, float fRim) const
{
    if (!HasSolid())
        return {};
    return GetSite(model, fRim).FindGround(GetCorners({}, fRim), GetThickness(fRim));
}

float Text3D::GetShareOn(const GeometryObject& model, float fRim) const
{
    const std::optional<Text::Ground> ground = FindGroundOn(model, fRim);
    return ground ? ground->fShare : 0;
}

bool Text3D::LeavesFloorOf(const GeometryObject& model) const
{
    constexpr float ThinnestFloor = 0.1f;
    // With a depth of 0.5 the model must be 0.6 thick under each corner, and here no rim is asked
    // for.
    const std::optional<Text::Ground> ground =
        HasSolid() ? GetSite(model, 0).FindGround(GetCorners({}, 0), pSettings_->fDepth + ThinnestFloor)
                   : std::nullopt;
    return ground && ground->fShare == 1;
}

void Text3D::SettleOn(const GeometryObject& model)
{
    const std::optional<Text::Ground> ground = FindGroundOn(model);
    if (!ground)
        return;
    const Math::Point middle = pPreview_->boundBox.GetCenter();
    const Math::Matrix& place = pPreview_->parameters.matrix;
    const Math::Point foot(middle.x, middle.y, -pSettings_->fDepth / 2);
    // Only the height changes. With a depth of 0.5 the foot is at -0.25, so ground at -0.45 under
    // the middle moves the text 0.2 inwards. The slope is left to CreateSolidFor.
    const Math::Point settled(middle.x, middle.y, ground->GetHeight(middle.x, middle.y));
    point_ += settled * place - foot * place;
    PlacePreview();
}

GeometryObjectRef Text3D::CreateSolidFor(const GeometryObject& model,
                                         const std::optional<Text::Ground>& found) const
{
    if (!HasSolid())
        return {};
    const float fDepth = pSettings_->fDepth;
    Text::Ground ground;
    if (found)
        ground = *found;
    else
        ground.fLevel = -fDepth / 2;
    // Both are measured from the ground plane. Cut 0.5 deep where bumps rise by 0.05, the solid
    // reaches from -0.5 to 0.15. Raised by 0.5 over dips of 0.05, it reaches from -0.15 to 0.5,
    // and over a deep hole it goes down no further than -0.6.
    const float fTop = pSettings_->bSubtract ? ground.fHighest + Overhang : fDepth;
    const float fBottom = pSettings_->bSubtract ? -fDepth : std::max(ground.fLowest, -fDepth) - Overhang;

    const Math::Matrix toModel = GetWayToModel(model);
    auto pSolid = Utils::MakeRef<GeometryObject>(pOwner_);
    pSolid->vecFaces = pPreview_->vecFaces;
    // Each upper vertex is followed by the one under it.
    for (size_t v = 0; v < pPreview_->vecVertices.size(); ++v) {
        Math::Point p = pPreview_->vecVertices[v].ptPosition;
        // Measured from the sloping plane at each vertex, so that the letters are equally deep
        // throughout.
        p.z = ground.GetHeight(p.x, p.y) + (v % 2 == 0 ? fTop : fBottom);
        pSolid->vecVertices.emplace_back(p * toModel);
    }
    return pSolid;
}

bool Text3D::AddTextToObject(Utils::Progress* pProgress, History::HistorySet* pSet)
{
    if (!HasSolid() || !pOwner_->GetGeometryObjectOfType(static_cast<uint32_t>(pSettings_->nTarget)))
        return false;
    GeometryJobAddTextToObject job(pOwner_, {this}, pSet);
    job.Run(pProgress, QCoreApplication::translate("Geometry", "Adding text to object...").toStdWString());
    return job.IsSucceeded();
}

// The command copies the present state at once, so this has to come before the change that it is
// to undo.
void Text3D::RecordState(History::HistorySet* pSet)
{
    History::Record(pSet, std::make_unique<History::Geometry::HistoryCommand3DText>(pSet, pOwner_, this));
}

void Text3D::DrawPreview(const Math::Matrix& caseMatrix, const JawMotionTransform* pTransform) const
{
    if (!HasSolid() || !pPreview_->IsVisible())
        return;
    Math::Matrix motion;
    pTransform->GetObjectMatrix(motion, pPreview_);
    pPreview_->OGLRender(caseMatrix.m.data(), motion.m.data(), false, false, false, 1, true, false, false,
                         false);
}

} // namespace Kiru::Geometry
