/*
 * Holds the state of one case in memory: its study, names, barcode, paths and the marks of what
 * was done with it. Touched, uploaded, renamed and saved are no flags but remembered values of the
 * HistoryStack's change count, so a counted change ends each mark that isn't moved along. Methods
 * that must keep a mark therefore read it first, count, and set it again. Per-jaw data lies in
 * scans_, where index 0 is the upper jaw, hence scans_[!bUpper].
 */
#include "velmora/controller/opencase.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"
#include "kiru/geometry/object/meshcreationthread.h"
#include "kiru/history/historystack.h"
#include "kiru/math/md5.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <utility>

namespace Kiru::Controller
{

using History::HistoryStack;

namespace
{

std::array<uint8_t, 16> GetJawDigest(const Geometry::Geometry& document, bool bUpper)
{
    Math::MD5 digest;
    for (const Geometry::GeometryObject* pObject : document.vObjects) {
        if (pObject->IsUpperJawObject() == bUpper)
            pObject->AddToChecksum(digest);
    }
    std::array<uint8_t, 16> result;
    digest.Final(result.data());
    return result;
}

} // namespace

bool BeginsWithBarcode(const QString& text, const QString& barcode, Qt::CaseSensitivity sensitivity)
{
    // The character behind the barcode decides: with "12", the texts "12" and "12_upper" match,
    // but "123_upper" doesn't. The size is compared first, so the index stays within the text.
    return !barcode.isEmpty() && text.startsWith(barcode, sensitivity) &&
           (text.size() == barcode.size() || !text[barcode.size()].isLetterOrNumber());
}

// With barcode "12", "12_upper" is kept as "_upper" with the flag set. Get("34") then yields
// "34_upper", and Get("") drops the separator and yields "upper".
TypedText::TypedText(const QString& text, const QString& barcode)
    : text_(text), bBehindBarcode_(BeginsWithBarcode(text, barcode))
{
    if (bBehindBarcode_)
        text_.remove(0, barcode.size());
}

QString TypedText::Get(const QString& barcode) const
{
    // Alone it doesn't begin with what parted it from the barcode.
    return bBehindBarcode_ && barcode.isEmpty() ? text_.mid(1)
                                                : (bBehindBarcode_ ? barcode : QString()) + text_;
}

OpenCase::OpenCase(std::unique_ptr<Studies::Study> pStudy)
    : pStudy_(std::move(pStudy)), nUntouched_(HistoryStack::Instance()->GetChangeCount())
{
}

OpenCase::~OpenCase()
{
    // Each thread was given an object of the study, which is destroyed only after this body, so
    // all must have ended here. A QPointer is null where the thread is gone already.
    for (const auto& pThread : meshThreads_) {
        if (!pThread)
            continue;
        pThread->wait();
        delete pThread;
    }
}

Geometry::Geometry* OpenCase::GetGeometry() const
{
    return pStudy_ ? pStudy_->GetCurrentGeometry() : nullptr;
}

bool OpenCase::HasObjects() const
{
    const Geometry::Geometry* pGeometry = GetGeometry();
    return pGeometry && !pGeometry->vObjects.empty();
}

bool OpenCase::HasJaw(bool bUpper) const
{
    const Geometry::Geometry* pGeometry = GetGeometry();
    return pGeometry && Geometry::HasJaw(*pGeometry, bUpper);
}

bool OpenCase::IsTouched() const
{
    // An empty mark equals no count, so a case whose mark was reset counts as touched for good.
    return nUntouched_ != HistoryStack::Instance()->GetChangeCount();
}

void OpenCase::CountWork()
{
    HistoryStack::Instance()->CountChange();
}

// bTouched has to be read before the scans change. An untouched case takes its mark along, say
// from 5 to 6, and stays untouched; a touched one keeps the old mark.
void OpenCase::CountScans(bool bTouched)
{
    HistoryStack::Instance()->CountChange();
    if (!bTouched)
        nUntouched_ = HistoryStack::Instance()->GetChangeCount();
}

bool OpenCase::IsUploaded() const
{
    return nUploaded_ == HistoryStack::Instance()->GetChangeCount();
}

void OpenCase::SetUploaded(bool bUploaded)
{
    nUploaded_.reset();
    if (!bUploaded)
        return;
    CountWork();
    nUploaded_ = HistoryStack::Instance()->GetChangeCount();
    uploadedBarcode_ = barcode_;
}

bool OpenCase::HasBarcodeSinceUpload() const
{
    return !barcode_.empty() && nRenamed_ == HistoryStack::Instance()->GetChangeCount();
}

const OpenCase::Upload* OpenCase::Scan::FindUpload(uint32_t nModel) const
{
    if (nModel == 0)
        return &upload;
    return nModel <= otherUploads.size() ? &otherUploads[nModel - 1] : nullptr;
}

OpenCase::Upload& OpenCase::Scan::GetUpload(uint32_t nModel)
{
    if (nModel == 0)
        return upload;
    // Model 0 has its own field, so model 3 needs a list of three and lies at index 2. The list
    // never shrinks here, but growing it can invalidate references that were handed out before.
    otherUploads.resize(std::max<size_t>(otherUploads.size(), nModel));
    return otherUploads[nModel - 1];
}

void OpenCase::Scan::ForgetUploads()
{
    upload = {};
    otherUploads.clear();
}

void OpenCase::SetJawsUploaded(const std::array<JawUpload, 2>& jaws)
{
    // To look at a jaw means to read all of its mesh.
    std::array<std::array<uint8_t, 16>, 2> digests;
    Utils::ForBlocks(digests.size(), 1,
                     [&](size_t i, size_t) { digests[i] = GetJawDigest(*GetGeometry(), i == 0); });
    bool bAll = true;
    for (size_t i = 0; i < jaws.size(); ++i) {
        Upload& upload = scans_[i].GetUpload(pStudy_->GetCurrentGeometryIndex());
        if (const auto& [name, files] = jaws[i]; !name.isEmpty()) {
            // The same name and digest as last time mean that the same model went out again, so
            // its earlier files stay valid beside the new ones.
            const bool bCopies = upload.name == name && upload.digest == digests[i];
            upload = {name, digests[i]};
            SetSentFiles(GetPart(i == 0), files, bCopies);
        }
        // A jaw that isn't there doesn't hinder the upload, and one sent earlier counts while its
        // mesh is unchanged.
        bAll = bAll && (!HasJaw(i == 0) || (!upload.name.isEmpty() && upload.digest == digests[i]));
    }
    // SetUploaded counts only for a complete upload, but the records have changed with a partial
    // one too.
    CountWork();
    SetUploaded(bAll);
}

bool OpenCase::IsJawUploaded(bool bUpper, const QString& name) const
{
    const Upload* pUpload = scans_[!bUpper].FindUpload(pStudy_->GetCurrentGeometryIndex());
    return pUpload && !pUpload->name.isEmpty() && pUpload->name == name &&
           pUpload->digest == GetJawDigest(*GetGeometry(), bUpper);
}

bool OpenCase::IsSaved() const
{
    return nSaved_ == HistoryStack::Instance()->GetChangeCount();
}

void OpenCase::SetSaved()
{
    nSaved_ = HistoryStack::Instance()->GetChangeCount();
}

bool OpenCase::IsSavedButForWafers() const
{
    return IsSaved() || nSavedButForWafers_ == HistoryStack::Instance()->GetEditCount();
}

void OpenCase::SetSavedButForWafers()
{
    nSavedButForWafers_ = HistoryStack::Instance()->GetEditCount();
}

bool OpenCase::MayNextScanBeAnothers(bool bUpper) const
{
    // One that was picked by mistake, and taken back at once, has left nothing behind.
    const Scan& scan = scans_[!bUpper];
    return HasWork() || (scan.bHad && !scan.bNew);
}

QString OpenCase::ModelName::Get(const QString& barcode) const
{
    const QString typed = label ? label->Get(barcode) : QString();
    return typed.isEmpty() ? given : typed;
}

QString OpenCase::ModelName::Propose(const QString& barcode) const
{
    const QString name = Get(barcode);
    // With barcode "12", "upper" becomes "12_upper", while "12_upper" stays as it is.
    return barcode.isEmpty() || BeginsWithBarcode(name, barcode) ? name : barcode + '_' + name;
}

void OpenCase::ModelName::PartFromBarcode(const QString& barcode)
{
    if (!barcode.isEmpty() && given.startsWith(barcode + '_'))
        given.remove(0, barcode.size() + 1);
}

void OpenCase::SetNames(const QString& upper, const QString& lower)
{
    scans_[0].name = {upper};
    scans_[1].name = {lower};
}

QString OpenCase::GetLabel(bool bUpper) const
{
    const ModelName& name = scans_[!bUpper].name;
    const QString shorter = name.bShortLabel ? GetShorterLabel(bUpper) : QString();
    // A typed label wins even if it is empty, whereas ModelName::Get falls back to the given name.
    if (name.label)
        return name.label->Get(GetBarcode());
    return shorter.isEmpty() ? GetProposedName(bUpper) : shorter;
}

QString OpenCase::GetShorterLabel(bool bUpper) const
{
    return scans_[!bUpper].name.label ? QString() : GetBarcode();
}

void OpenCase::SetLabel(bool bUpper, const QString& text)
{
    scans_[!bUpper].name.label = {text, GetBarcode()};
    CountWork();
}

QString OpenCase::GetTypedText(const QString& field, const QString& proposal) const
{
    const auto found = typedTexts_.find(field);
    return found == typedTexts_.end() ? proposal : found->second.Get(GetBarcode());
}

void OpenCase::SetTypedText(const QString& field, const QString& text)
{
    if (text.isEmpty())
        typedTexts_.erase(field);
    else
        typedTexts_[field] = {text, GetBarcode()};
    CountWork();
}

OpenCase::Typed OpenCase::GetTyped() const
{
    return {typedTexts_,
            {scans_[0].name.label, scans_[1].name.label},
            HistoryStack::Instance()->GetChangeCount()};
}

void OpenCase::ReturnTo(const Typed& typed)
{
    typedTexts_ = typed.texts;
    for (size_t i = 0; i < scans_.size(); ++i)
        scans_[i].name.label = typed.labels[i];
    // Typing has moved the count, so marks that held at the snapshot are brought forward and older
    // ones stay behind. With a snapshot at 7 and a count of 9 now, a mark of 7 becomes 9 and one
    // of 4 remains.
    for (auto* pMark : {&nUntouched_, &nUploaded_, &nRenamed_, &nSaved_}) {
        if (*pMark == typed.nChanges)
            *pMark = HistoryStack::Instance()->GetChangeCount();
    }
}

void OpenCase::SetBarcode(const QString& barcode)
{
    const std::wstring typed = barcode.trimmed().toStdWString();
    if (typed == barcode_)
        return;
    const uint64_t nBefore = HistoryStack::Instance()->GetChangeCount();
    // Both are read before CountScans, after which no old mark would match.
    const bool bTouched = IsTouched(), bSent = nUploaded_ == nBefore || nRenamed_ == nBefore;
    barcode_ = typed;
    // The scans belong into the other folder too.
    for (const bool bUpper : {true, false})
        scans_[!bUpper].bNew = HasJaw(bUpper) && !GetScanPath(bUpper).isEmpty();
    CountScans(bTouched);
    // After an upload as "12", typing "123" sets nRenamed_, and going back to "12" makes the case
    // uploaded again.
    if (bSent)
        (barcode_ == uploadedBarcode_ ? nUploaded_ : nRenamed_) = HistoryStack::Instance()->GetChangeCount();
    ShareBarcode();
}

void OpenCase::SetVolume(const QString& path)
{
    volumePath_ = path;
    volumeBarcode_ = barcode_;
    CountWork();
}

bool OpenCase::IsVolumeOfAnotherBarcode() const
{
    return !HasObjects() && !volumeBarcode_.empty() && !barcode_.empty() && volumeBarcode_ != barcode_;
}

void OpenCase::KeepBarcode()
{
    volumeBarcode_ = barcode_;
    // The new count outdates nRenamed_, so the case is neither uploaded nor merely renamed any
    // more.
    if (HasBarcodeSinceUpload())
        CountWork();
}

QString OpenCase::GetWaferPath(bool bUpper) const
{
    const auto found = waferPaths_.find(GetPart(bUpper));
    return found == waferPaths_.end() ? QString() : found->second;
}

void OpenCase::SetWaferPath(bool bUpper, const QString& path)
{
    // It may have replaced that of another model.
    std::erase_if(waferPaths_, [&path](const auto& file) { return file.second == path; });
    waferPaths_[GetPart(bUpper)] = path;
}

void OpenCase::ClaimFolder(bool bClaimed)
{
    // The barcode is stored rather than a flag, so the claim lapses while another one is typed and
    // holds again when this one returns.
    claimed_ = bClaimed ? barcode_ : std::wstring();
    ShareBarcode();
}

std::array<bool, 2> OpenCase::TakeNewScans()
{
    return {std::exchange(scans_[0].bNew, false), std::exchange(scans_[1].bNew, false)};
}

void OpenCase::ShareBarcode() const
{
    // Without a claim the settings get no barcode, while the documents carry it regardless.
    ApplicationSettings::GetInstance()->wsCaseBarcode = IsFolderClaimed() ? barcode_ : std::wstring();
    for (uint32_t i = 0; pStudy_ && i < pStudy_->GetGeometryCount(); ++i)
        pStudy_->GetGeometry(i)->sBarCode = barcode_;
}

} // namespace Kiru::Controller
