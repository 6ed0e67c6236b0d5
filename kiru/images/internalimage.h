#pragma once

#include <QDate>
#include <QImage>
#include <QPointF>
#include <QVector>

#include <memory>
#include <string>
#include <vector>

// clang-format off
namespace Kiru::Cephalometry { class Cephalometry; }
namespace Kiru::History { class HistorySet; }
// clang-format on

namespace Kiru::Images
{

class InternalImageObserver
{
public:
    virtual ~InternalImageObserver() = default;

    virtual void ImageTransformChanged() = 0;
    virtual void ImageChanged() = 0;
    virtual void ImageAppearanceChanged() = 0;
    virtual void ImagesChanged() = 0;
    virtual void ImageRedraw() = 0;
};

/// What undo exchanges of a picture.
struct InternalImageData {
    static constexpr uint32_t NoNumber = 0xFFFFFFFF;

    /// The file of the picture. It is saved as it came, so that it never gets worse.
    QByteArray bytes;
    /// Its number in the study, by which the chunks of a study file name it.
    uint32_t nType = NoNumber;
    std::wstring strName;
    std::wstring strDescription;
    QDate date = QDate::currentDate();
    bool bDateSet = true;
    bool bCephalometryPicture = false;
    /// Only kept for the study file.
    bool bCephalometryFlag = false;
};

/// A photograph or an X-ray that is part of a case. Always held by a shared pointer, since undo holds it too.
class InternalImage : public InternalImageData, public std::enable_shared_from_this<InternalImage>
{
public:
    static constexpr int SmallHeight = 150;

    explicit InternalImage(uint32_t nNumber = NoNumber);
    InternalImage(const InternalImage&) = delete;
    InternalImage& operator=(const InternalImage&) = delete;

    /// Without observers and tracing.
    std::shared_ptr<InternalImage> Copy() const;

    void AddObserver(InternalImageObserver* pObserver);
    void RemoveAllObservers() { observers_.clear(); }

    /// Takes the bytes of a picture file.
    void AllocateData(const QByteArray& file, const std::wstring& name, const std::wstring& description);
    /// Decoded at the first call. Null when the bytes are no picture.
    const QImage* GetImage();
    const QImage* GetSmallImageVersion();
    /// (0, 100, 100) changes nothing. A null image when there is none.
    QImage GetAdjustedImage(int nBrightness, int nContrast, int nGamma);
    /// Differs for every content that any picture has had in this run; never 0.
    uint64_t GetRevision() const { return nRevision_; }

    /// Stores it as JPEG, no larger than the settings say if that is allowed. False changes nothing.
    bool LoadFromFile(const QImage& image, const std::wstring& name, const std::wstring& description,
                      bool bAllowResize, bool bXRay);
    void ReplaceImage(const QImage& image, bool bRecord, History::HistorySet* pSet);
    /// Left to right.
    void MirrorImage(bool bRecord);
    void SwapData(InternalImageData& other);
    void NotifyReplaced() const;

    QDate GetDate() const { return date; }
    void SetDate(const QDate& newDate, bool bIsSet);
    bool IsDateSet() const { return bDateSet; }
    const QVector<QPointF>& GetPoints() const { return points; }
    void SetPoints(QVector<QPointF> newPoints) { points = std::move(newPoints); }
    void SetCephalometryPicture(bool bOn) { bCephalometryPicture = bOn; }
    void SetCephalometryFlag(bool bOn) { bCephalometryFlag = bOn; }

    /// It is a projection of the volume.
    bool bExtraFlag = false;
    /// In pixels.
    QVector<QPointF> points;
    /// Where the last listing has found it.
    uint32_t nModelIndex = 0;
    uint32_t nListIndex = 0;
    std::shared_ptr<Cephalometry::Cephalometry> pCephalometry;

private:
    void ForgetDecoded();
    void Tell(void (InternalImageObserver::*notification)()) const;

    QImage image_;
    QImage smallImage_;
    uint64_t nRevision_ = 0;
    std::vector<InternalImageObserver*> observers_;
};

/// A picture that stays a file.
class ExternalImage
{
public:
    explicit ExternalImage(std::wstring path) : strPath(std::move(path)) {}

    /// Null when it can't be read.
    const QImage* GetImage();
    const QImage* GetSmallImageVersion();

    const std::wstring strPath;

private:
    QImage image_;
    QImage smallImage_;
};

} // namespace Kiru::Images
