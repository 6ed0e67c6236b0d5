#pragma once

#include "kiru/geometry/document/casepart.h"
#include "kiru/images/internalimage.h"

#include <array>
#include <functional>

namespace Kiru::Images
{

/// A picture that is laid over the view. Only kept for the case files.
struct PictureOverlay {
    /// In the study's list; -1 for none.
    int32_t nPicture = -1;
    std::array<float, 4> placement{};
    float fScale = 1;
    /// Percent.
    int32_t nOpacity = 100;
    bool bFlag = false;
};

using PictureList = std::vector<InternalImage*>;

/// The pictures of a case model, and those of them that stand in its scene. The indices of the two X-rays
/// count through all pictures of the study, those of the four placed planes through the model's own.
class CasePictures : public Geometry::CasePart, private InternalImageObserver
{
public:
    using CasePart::CasePart;
    ~CasePictures() override { Clear(); }

    /// Without a set it is an undo step of its own.
    void AddInternalImage(std::shared_ptr<InternalImage> pImage, History::HistorySet* pSet,
                          bool bNotifyImages);
    /// For readers: nothing is recorded, nobody is told.
    void Append(std::shared_ptr<InternalImage> pImage);
    PictureList GetOwnPictures() const;
    PictureList GetStudyPictures() const;

    /// Null when the index names none.
    InternalImage* GetCurrentXRay() const;
    void SetXRayIndex(int nIndex, bool bRecord, bool bFlag, History::HistorySet* pSet);
    /// Recorded, it also takes the place of the jaws in the views, or gives it back.
    void SetXRayVisible(bool bVisible, bool bRecord, History::HistorySet* pSet);
    bool IsGeneratedPictureShown() const;
    /// Around the X-ray in the plane x = 0 of the world, from its top left. False unless one is shown.
    bool GetXRayCorners(std::array<Math::Point, 4>& corners) const;

    void Clear() override;
    void CopyFrom(const Geometry::Geometry& source) override;
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk) override;
    bool SaveKIRUSection(uint32_t nTag, QIODevice& file) const override;

    std::vector<std::shared_ptr<InternalImage>> vImages;
    PictureOverlay overlay;
    /// The study fills it in. Without it the model's own pictures are all.
    std::function<PictureList()> listStudyPictures;

private:
    void ImageTransformChanged() override;
    void ImageChanged() override;
    void ImageAppearanceChanged() override;
    void ImagesChanged() override;
    void ImageRedraw() override;

    /// What each plane was last filled with: side, front and the four placed ones.
    struct Filling {
        uint64_t nRevision = 0;
        bool bSound = false;
    };
    std::array<Filling, 6> fillings_;
};

/// Null when the index names none.
InternalImage* GetPictureAt(const PictureList& pictures, int64_t nIndex);

} // namespace Kiru::Images
