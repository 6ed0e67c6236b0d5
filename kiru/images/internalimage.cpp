/*
 * Keeps the pictures of a case as encoded files and decodes them when they are first asked for.
 * The bytes are the content; the full and the small image are only derived from them, so whatever
 * changes the bytes has to drop both and take a new revision. Replacing a picture encodes it,
 * records the old content if wanted, puts the new bytes in place and then tells the observers.
 * Undo swaps the recorded content with the present one and sends the same notifications. Pictures
 * that stay on disk follow the same lazy scheme without undo or observers.
 */
#include "kiru/images/internalimage.h"

#include "kiru/history/historyset.h"
#include "kiru/images/imageadjustment.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/log.h"
#include "kiru/utils/picturebytes.h"

#include <QBuffer>
#include <QFile>

#include <algorithm>
#include <atomic>

namespace Kiru::Images
{

namespace
{

constexpr int DefaultQuality = -1;
constexpr int BestQuality = 100;

/// The content of a picture. That it came or went is a command of the list.
class HistoryCommandInternalImage : public History::HistoryCommand
{
public:
    // Copies only the InternalImageData part of the picture, so it has to be created before the
    // content changes. The shared pointer keeps the picture alive after it has left the list.
    HistoryCommandInternalImage(History::HistorySet* pOwner, InternalImage& picture)
        : HistoryCommand(pOwner), pPicture_(picture.shared_from_this()), data_(picture)
    {
    }
    // After the swap the command holds what the picture had before, so the same call serves undo
    // and redo.
    void Apply() override { pPicture_->SwapData(data_); }
    void EndUpdate() override { pPicture_->NotifyReplaced(); }

private:
    std::shared_ptr<InternalImage> pPicture_;
    InternalImageData data_;
};

/// Empty on failure.
QByteArray Encode(const QImage& image, int nQuality)
{
    QBuffer buffer;
    return image.save(&buffer, "JPG", nQuality) ? buffer.data() : QByteArray();
}

QImage MakeSmall(const QImage& image)
{
    // A strip of one line would become millions of pixels long.
    constexpr int64_t Widest = 20 * InternalImage::SmallHeight;
    if (image.isNull())
        return {};
    // 3000 x 2000 becomes 225 x 150. At least one pixel is kept, since a tall, narrow picture
    // would otherwise round to width 0.
    const int64_t nWidth = int64_t{image.width()} * InternalImage::SmallHeight / image.height();
    return image.scaled(static_cast<int>(std::clamp<int64_t>(nWidth, 1, Widest)), InternalImage::SmallHeight);
}

QSize FitInto(QSize size, int64_t nMostWidth, int64_t nMostHeight)
{
    // The height is fitted first; the width step can only lower it further, so both limits hold.
    // 4000 x 3000 into 1000 x 1000 goes through 1333 x 1000 to 1000 x 750.
    if (size.height() > nMostHeight)
        size = {static_cast<int>(size.width() * nMostHeight / size.height()), static_cast<int>(nMostHeight)};
    if (size.width() > nMostWidth)
        size = {static_cast<int>(nMostWidth), static_cast<int>(size.height() * nMostWidth / size.width())};
    return size.expandedTo({1, 1});
}

const QImage* OrLog(const QImage& image, const char* failure)
{
    if (image.isNull())
        Utils::Log("%s", failure);
    return image.isNull() ? nullptr : &image;
}

} // namespace

InternalImage::InternalImage(uint32_t nNumber)
{
    nType = nNumber;
    ForgetDecoded();
}

std::shared_ptr<InternalImage> InternalImage::Copy() const
{
    auto pCopy = std::make_shared<InternalImage>();
    // Assigns the data part alone, number included. The new picture has its own revision from the
    // constructor and nothing decoded yet.
    static_cast<InternalImageData&>(*pCopy) = *this;
    pCopy->bExtraFlag = bExtraFlag;
    pCopy->points = points;
    return pCopy;
}

void InternalImage::AddObserver(InternalImageObserver* pObserver)
{
    if (pObserver)
        observers_.push_back(pObserver);
}

void InternalImage::Tell(void (InternalImageObserver::*notification)()) const
{
    // An observer must not add or remove observers of this picture while it is being told, as that
    // would invalidate the loop.
    for (InternalImageObserver* pObserver : observers_)
        (pObserver->*notification)();
}

void InternalImage::ForgetDecoded()
{
    static std::atomic<uint64_t> nLastRevision = 0;
    // The counter is shared by all pictures and raised before use, so the first revision is 1.
    // Undo brings back old bytes under a new revision.
    nRevision_ = ++nLastRevision;
    image_ = smallImage_ = {};
}

void InternalImage::AllocateData(const QByteArray& file, const std::wstring& name,
                                 const std::wstring& description)
{
    bytes = file;
    strName = name;
    strDescription = description;
    ForgetDecoded();
}

const QImage* InternalImage::GetImage()
{
    // A failed decoding leaves the image null, so the next call tries and logs again.
    if (image_.isNull())
        image_ = Utils::DecodePicture(bytes);
    return OrLog(image_, "InternalImage::GetImage load image error");
}

const QImage* InternalImage::GetSmallImageVersion()
{
    // A list of many pictures doesn't keep them all decoded.
    if (smallImage_.isNull())
        smallImage_ = MakeSmall(Utils::DecodePicture(bytes));
    return OrLog(smallImage_, "InternalImage::GetSmallImageVersion load image error");
}

QImage InternalImage::GetAdjustedImage(int nBrightness, int nContrast, int nGamma)
{
    using Adjust = ImageAdjustment;
    // The order matters because each step clamps. With brightness 50 and contrast 50, 200 becomes
    // 255 and then 191; contrast first would give 163 and then 255.
    return GetImage()
               ? Adjust::Gamma(Adjust::Contrast(Adjust::Brightness(image_, nBrightness), nContrast), nGamma)
               : QImage();
}

bool InternalImage::LoadFromFile(const QImage& image, const std::wstring& name,
                                 const std::wstring& description, bool bAllowResize, bool bXRay)
{
    const ApplicationSettings& settings = *ApplicationSettings::GetInstance();
    QSize size = image.size();
    // DoNotCropPictures alone exempts photographs only; X-rays are still limited until
    // DoNotApplyForRTG is set as well.
    if (bAllowResize && !image.isNull() &&
        (!settings.DoNotCropPictures || (bXRay && !settings.DoNotApplyForRTG)))
        size = FitInto(size, settings.MaxPicturesWidth, settings.MaxPicturesHeight);
    const QByteArray file =
        size == image.size() ? Encode(image, BestQuality) : Encode(image.scaled(size), DefaultQuality);
    if (file.isEmpty()) {
        Utils::Log("InternalImage::LoadFromFile save to buffer error");
        return false;
    }
    bExtraFlag = false;
    AllocateData(file, name, description);
    return true;
}

void InternalImage::ReplaceImage(const QImage& image, bool bRecord, History::HistorySet* pSet)
{
    if (image.isNull())
        return;
    const QByteArray file = Encode(image, DefaultQuality);
    if (file.isEmpty()) {
        Utils::Log("InternalImage::ReplaceImage save to buffer error");
        return;
    }
    // Recorded only once the encoding has succeeded, so a failure leaves no undo step, and before
    // the bytes change, so that the command copies the old ones.
    if (bRecord)
        History::Record(pSet, std::make_unique<HistoryCommandInternalImage>(pSet, *this));
    bytes = file;
    ForgetDecoded();
    NotifyReplaced();
}

void InternalImage::MirrorImage(bool bRecord)
{
    if (!GetImage())
        return;
    ReplaceImage(image_.mirrored(true, false), bRecord, nullptr);
    Tell(&InternalImageObserver::ImageChanged);
    Tell(&InternalImageObserver::ImagesChanged);
}

void InternalImage::SwapData(InternalImageData& other)
{
    // The explicit type restricts the swap to the data part; observers, points, tracing and
    // bExtraFlag stay with this picture.
    std::swap<InternalImageData>(*this, other);
    ForgetDecoded();
}

void InternalImage::NotifyReplaced() const
{
    Tell(&InternalImageObserver::ImageRedraw);
    Tell(&InternalImageObserver::ImageChanged);
    Tell(&InternalImageObserver::ImagesChanged);
}

void InternalImage::SetDate(const QDate& newDate, bool bIsSet)
{
    date = newDate;
    bDateSet = bIsSet;
}

const QImage* ExternalImage::GetImage()
{
    // The file is opened only while nothing is decoded, so later changes on disk go unnoticed.
    if (QFile file(QString::fromStdWString(strPath)); image_.isNull() && file.open(QIODevice::ReadOnly))
        image_ = Utils::DecodePicture(file.readAll());
    return OrLog(image_, "ExternalImage::GetImage load image error");
}

const QImage* ExternalImage::GetSmallImageVersion()
{
    if (smallImage_.isNull() && GetImage())
        smallImage_ = MakeSmall(image_);
    return smallImage_.isNull() ? nullptr : &smallImage_;
}

} // namespace Kiru::Images
