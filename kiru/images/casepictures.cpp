/*
 * Holds the pictures of a case, records additions and X-ray changes for undo, and draws the
 * pictures on planes in the scene. Pictures are found by index, either in the study's list or in
 * the case's own. Append makes the case the observer of a picture, whose events are passed on to
 * the document. Changes are recorded before they are made, because the commands need the old
 * state. OGLDraw remembers which picture revision each plane was last filled from, and
 * GetXRayCorners relies on that too.
 */
#include "kiru/images/casepictures.h"

#include "kiru/cephalometry/casecephalometry.h"
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/pictureplanes.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historystack.h"
#include "kiru/images/picturechunks.h"
#include "kiru/images/volumepictures.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/utils/trace.h"

#include <GL/gl.h>

namespace Kiru::Images
{

namespace
{

constexpr uint32_t LayoutViews = 6;
/// The picture from the front stands so far before its stored place.
constexpr float FrontDistance = 50;

class PictureListCommand : public History::ListCommand<std::shared_ptr<InternalImage>>
{
public:
    // The picture isn't in the list yet, so the list's size is the index that it will get: with 3
    // pictures already there, a redo puts it back at 3.
    PictureListCommand(History::HistorySet* pOwner, CasePictures& pictures,
                       std::shared_ptr<InternalImage> pImage)
        : ListCommand(pOwner, History::Added, &pictures.GetDocument(), &pictures.vImages, std::move(pImage),
                      static_cast<int>(pictures.vImages.size())),
          document_(pictures.GetDocument())
    {
    }
    void EndUpdate() override
    {
        // The base class announces a changed object but not a changed list of pictures, so that
        // follows here.
        ListCommand::EndUpdate();
        document_.ImagesChanged();
    }

private:
    Geometry::Geometry& document_;
};

/// Sets rather than exchanges: a change of the workflow's step takes the X-ray away without a record, while
/// the views get back exactly the jaws that they had.
class XRayVisibleCommand : public History::ItemCommand
{
public:
    XRayVisibleCommand(History::HistorySet* pOwner, Geometry::Geometry& document)
        : ItemCommand(pOwner, &document, {}), document_(document), bShown_(document.bXRayShown)
    {
    }
    // Made while the X-ray is hidden, the command first sets false and keeps true, then sets true
    // and keeps false, whatever the document holds at the time.
    void Apply() override { document_.bXRayShown = std::exchange(bShown_, !bShown_); }

private:
    Geometry::Geometry& document_;
    bool bShown_;
};

} // namespace

InternalImage* GetPictureAt(const PictureList& pictures, int64_t nIndex)
{
    // Both sides of the comparison are signed, so an index of -1 stays negative and gives null.
    return nIndex >= 0 && nIndex < std::ssize(pictures) ? pictures[nIndex] : nullptr;
}

void CasePictures::Append(std::shared_ptr<InternalImage> pImage)
{
    // Earlier observers go first, so the picture reports to this case alone, and only once.
    pImage->RemoveAllObservers();
    pImage->AddObserver(this);
    vImages.push_back(std::move(pImage));
}

void CasePictures::AddInternalImage(std::shared_ptr<InternalImage> pImage, History::HistorySet* pSet,
                                    bool bNotifyImages)
{
    if (!pImage)
        return;
    // The command takes a copy of the pointer; the original is moved into the list only
    // afterwards.
    History::Record(pSet, std::make_unique<PictureListCommand>(pSet, *this, pImage));
    Append(std::move(pImage));
    document_.ObjectChanged();
    if (bNotifyImages)
        document_.ImagesChanged();
    document_.ObjectRedraw();
}

PictureList CasePictures::GetOwnPictures() const
{
    PictureList pictures;
    for (const auto& pImage : vImages)
        pictures.push_back(pImage.get());
    return pictures;
}

PictureList CasePictures::GetStudyPictures() const
{
    // The X-ray indices in the parameters count through this list, which is the case's own one
    // unless listStudyPictures is set.
    return listStudyPictures ? listStudyPictures() : GetOwnPictures();
}

InternalImage* CasePictures::GetCurrentXRay() const
{
    return GetPictureAt(GetStudyPictures(), document_.parameters.nXRayPicture);
}

void CasePictures::SetXRayIndex(int nIndex, bool bRecord, bool bFlag, History::HistorySet* pSet)
{
    qCDebug(Utils::Trace) << "Set Xray: " << nIndex;
    // The flag is taken over even if the index stays the same, in which case nothing is recorded
    // or announced.
    overlay.bFlag = bFlag;
    if (nIndex == document_.parameters.nXRayPicture)
        return;
    if (bRecord) {
        if (const auto* pOld = document_.GetCephalometry().GetCurrentXRayTracing())
            pOld->NotifyOwner();
        document_.RecordParameters(pSet);
    }
    document_.parameters.nXRayPicture = nIndex;
    document_.ObjectRedraw();
    document_.ObjectChanged();
    document_.ObjectAppearanceChanged();
}

void CasePictures::SetXRayVisible(bool bVisible, bool bRecord, History::HistorySet* pSet)
{
    if (bRecord) {
        auto pOwnSet = std::make_unique<History::HistorySet>();
        // The X-ray and the jaws of all views share one set, so a single undo brings them back
        // together.
        History::HistorySet* pStep = pSet ? pSet : pOwnSet.get();
        if (bVisible != document_.bXRayShown)
            pStep->Add(std::make_unique<XRayVisibleCommand>(pStep, document_));
        // Jaws and X-ray take turns: with bVisible true, each of the views 0 to 5 gets false for
        // both jaws. Without bRecord the jaws are left as they are.
        for (uint32_t nView = 0; nView < LayoutViews; ++nView)
            document_.SetJawsVisibleInLayout(!bVisible, !bVisible, nView, pStep);
        if (!pSet)
            History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    }
    document_.bXRayShown = bVisible;
    document_.ObjectTransformChanged();
    document_.ObjectChanged();
}

bool CasePictures::IsGeneratedPictureShown() const
{
    // A hidden X-ray counts as none, even if its index is valid.
    const InternalImage* pXRay = document_.bXRayShown ? GetCurrentXRay() : nullptr;
    return pXRay && IsGenerated(*pXRay);
}

bool CasePictures::GetXRayCorners(std::array<Math::Point, 4>& corners) const
{
    InternalImage* pXRay = document_.bXRayShown ? GetCurrentXRay() : nullptr;
    // What the drawing has given up is not decoded again and again.
    if (!pXRay || (fillings_[0].nRevision == pXRay->GetRevision() && !fillings_[0].bSound) ||
        !pXRay->GetImage())
        return false;
    // OGLDraw passes the same place to DrawHorizontal, so the two must change together.
    const Math::Point& place = document_.parameters.ptXRay;
    corners = OpenGL::BigImage::GetHorizontalCorners(pXRay->GetImage()->size(), place.x, place.y, place.z);
    return true;
}

void CasePictures::Clear()
{
    // The history may hold them longer.
    for (const auto& pImage : vImages)
        pImage->RemoveAllObservers();
    vImages.clear();
    overlay = {};
}

void CasePictures::CopyFrom(const Geometry::Geometry& source)
{
    // The source must be another case, since its pictures are read only after this.
    Clear();
    overlay = source.GetPictures().overlay;
    for (const auto& pImage : source.GetPictures().vImages) {
        // A tracing is bound to a document, so it is built anew for this one and put on the copy
        // that Append has just placed at the back.
        Append(pImage->Copy());
        if (pImage->pCephalometry)
            vImages.back()->pCephalometry =
                std::make_shared<Cephalometry::Cephalometry>(&document_, *pImage->pCephalometry);
    }
}

void CasePictures::OGLDraw(const Geometry::JawMotionTransform&)
{
    const Geometry::GeometryParameters& state = document_.parameters;
    // The placed planes show only the case's own pictures, so without these and without the X-ray
    // there is nothing to draw.
    if (!document_.bXRayShown && vImages.empty())
        return;
    // Fills a plane only if the picture's revision differs from the one last tried. Failures are
    // remembered as well, so a picture that can't be decoded is tried once for each revision and
    // not in every frame. The result tells whether to draw the plane; a null picture gives false
    // and leaves the filling alone.
    const auto fill = [this](size_t nPlane, OpenGL::BigImage& plane, InternalImage* pPicture) {
        Filling& filling = fillings_[nPlane];
        if (pPicture && filling.nRevision != pPicture->GetRevision())
            filling = {pPicture->GetRevision(),
                       pPicture->GetImage() && plane.SetImage(*pPicture->GetImage())};
        OpenGL::GLContext::Instance()->SetColor(1, 1, 1, 1);
        return pPicture && filling.bSound;
    };

    // These bits cover the alpha test, its function and the polygon mode set below. Every path
    // from here must reach glPopAttrib, or the attribute stack stays one level deeper.
    glPushAttrib(GL_ENABLE_BIT | GL_COLOR_BUFFER_BIT | GL_POLYGON_BIT | GL_TEXTURE_BIT);
    glPolygonMode(GL_FRONT_AND_BACK, GL_FILL);
    // The tiles reach beyond the picture, and must hide nothing there.
    glEnable(GL_ALPHA_TEST);
    glAlphaFunc(GL_GREATER, 0);
    Geometry::PicturePlanes& planes = document_.GetPicturePlanes();
    if (document_.bXRayShown) {
        if (fill(0, planes.xRay, GetCurrentXRay()))
            planes.xRay.DrawHorizontal(state.ptXRay.x, state.ptXRay.y, state.ptXRay.z, true);
        if (fill(1, planes.frontXRay, GetPictureAt(GetStudyPictures(), state.nFrontXRayPicture)))
            planes.frontXRay.Draw(state.ptFrontXRay.x, state.ptFrontXRay.y,
                                  state.ptFrontXRay.z - FrontDistance, state.fFrontXRayAngle, true);
    }
    // Fillings 0 and 1 belong to the two X-ray planes, so placed plane i uses 2 + i: the one at
    // index 2 has filling 4.
    for (size_t i = 0; i < planes.placed.size(); ++i)
        if (fill(2 + i, planes.placed[i], GetPictureAt(GetOwnPictures(), state.nPlanePictures[i])))
            planes.placed[i].Draw(0, 0, 0, 0, true);
    glPopAttrib();
}

bool CasePictures::LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk)
{
    return LoadPictureSection(document_, nVersion, chunk);
}

bool CasePictures::SaveKIRUSection(uint32_t nTag, QIODevice& file) const
{
    return SavePictureSection(file, document_, nTag);
}

void CasePictures::ImageTransformChanged()
{
    document_.ObjectTransformChanged();
}

void CasePictures::ImageChanged()
{
    document_.ObjectChanged();
}

void CasePictures::ImageAppearanceChanged()
{
    document_.ObjectAppearanceChanged();
}

void CasePictures::ImagesChanged()
{
    document_.ImagesChanged();
}

void CasePictures::ImageRedraw()
{
    document_.ObjectRedraw();
}

} // namespace Kiru::Images
