/*
 * Reads and writes what belongs to a case on disk: case files, single scans, the notes kept beside
 * the study, the record of sent files and the step folders. ReadCaseFile loads the study, takes
 * barcode and names from it, lets the notes override the names and only then prepares the models.
 * ReadScan and RemoveJaw change one jaw and carry the marks of the history over. The Transfer
 * templates serve the writer and the reader alike, so the order of their calls is the file format.
 * Notes and sendings are read into a spare OpenCase and taken over only when they are sound.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/geometry/object/meshcreationthread.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/utils/chunkstream.h"
#include "kiru/utils/log.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/replacingfile.h"
#include "velmora/components/stepwidget.h"
#include "velmora/controller/opencase.h"
#include "velmora/tabs/aligners/alignerstabwidget.h"

#include <QDateTime>
#include <QDir>
#include <QFileInfo>
#include <QRegularExpression>

#include <algorithm>
#include <iterator>
#include <utility>

namespace Kiru::Controller
{

using History::HistoryStack;

namespace
{

/// As the case was called when its working copy got a name.
QString GetCaseNameOf(const std::wstring& path)
{
    const QString file = QFileInfo(QString::fromStdWString(path)).fileName();
    // The endings are translated, so a copy named under another language keeps its ending in the
    // case name.
    for (const QString& ending : {Components::StepWidget::tr("_working_copy.qz7"),
                                  Tabs::AlignersTabWidget::tr("_working_copy.zev")}) {
        if (file.endsWith(ending))
            return file.chopped(ending.size());
    }
    return QString::fromStdWString(Utils::GetFileStem(path));
}

/// Others may have put theirs there, too.
QStringList ListStepFiles(const QDir& folder)
{
    // The last pattern wants a digit first and "_m" later on, as in "3_maxilla.stl" or
    // "3_mandible.stl".
    return folder.entryList({"raw_*", "after_*", "[0-9]*_m*"}, QDir::Files);
}

int64_t GetWritingTime(const QString& path)
{
    return QFileInfo(path).lastModified().toMSecsSinceEpoch();
}

/// It tells whose they are: a case that takes a folder begins it anew.
int64_t GetTimeOfFirstStepFile(const QString& folder)
{
    // Zero stands for a folder without step files, so the first time found replaces it before min
    // is used: 300, 200, 500 gives 200.
    int64_t nFirst = 0;
    for (const QString& name : ListStepFiles(QDir(folder))) {
        const int64_t nTime = GetWritingTime(QDir(folder).filePath(name));
        nFirst = nFirst == 0 ? nTime : std::min(nFirst, nTime);
    }
    return nFirst;
}

QDir GetModelsFolder()
{
    return QDir(QString::fromStdWString(ApplicationSettings::GetModelsPath()));
}

/// Within it, whatever the name holds.
QString GetStepFolder(const std::wstring& name)
{
    return GetModelsFolder().filePath(QString::fromStdWString(Utils::MakeFileName(name)));
}

bool HasExtension(const std::wstring& path, const char* extension)
{
    return QString::fromStdWString(path).endsWith(extension, Qt::CaseInsensitive);
}

bool IsStudyFile(const std::wstring& path)
{
    return HasExtension(path, ".zev");
}

/// What remains of a damaged model file can be a case with nothing in it. A study needs no mesh: it may be
/// one of a CT, of pictures or of records.
bool HoldsObjects(const Studies::Study& study)
{
    for (uint32_t i = 0; i < study.GetGeometryCount(); ++i) {
        const Geometry::Geometry& document = *study.GetGeometry(i);
        if (IsStudyFile(study.GetName()) || !document.vObjects.empty() ||
            !document.GetPictures().vImages.empty())
            return true;
    }
    return study.GetData().pVolume && !study.GetData().pVolume->IsEmpty();
}

template <typename Stream, typename Point>
void TransferPlace(Stream& stream, Point& place)
{
    // The flag tells the reader whether numbers follow. It has to create the place first, as
    // TransferNumbers fills an existing one.
    bool bGiven = place.has_value();
    stream.Flag(bGiven);
    if (!bGiven)
        return;
    if constexpr (Stream::IsReading)
        place.emplace();
    Geometry::TransferNumbers(stream, *place);
}

template <typename Stream, typename Parameters>
void TransferPlanes(Stream& stream, Parameters& planes)
{
    stream.Flag(planes.bRedReversed);
    stream.Flag(planes.bBlueReversed);
    stream.Flag(planes.bGreenReversed);
    stream.Value(planes.nRedPosition, planes.nRotation, planes.nBluePosition, planes.nInclination,
                 planes.nGreenPosition);
    TransferPlace(stream, planes.ptBack);
    TransferPlace(stream, planes.ptUpper);
    TransferPlace(stream, planes.ptLower);
    // Earlier versions kept the ends of the rows of teeth here.
    constexpr size_t EndSize = 2 + 4 + 12;
    // The writer leaves an empty list, and what a reader finds is dropped. The call must stay, or
    // all that follows would be read from the wrong position.
    std::vector<std::array<char, EndSize>> ends;
    stream.List(ends, EndSize, [&](auto& end) { stream.Value(end); });
}

template <typename Stream, typename Name>
void TransferName(Stream& stream, Name& name, const QString& barcode)
{
    std::wstring given = name.given.toStdWString();
    // The label is written whole, with its barcode, and parted again on reading, so both sides
    // need the same barcode.
    std::wstring label = name.label.value_or(TypedText()).Get(barcode).toStdWString();
    stream.Text(given);
    // Earlier versions ask here whether the barcode is to stand before it.
    bool bWithBarcode = true;
    stream.Flag(bWithBarcode);
    stream.Text(label);
    if constexpr (Stream::IsReading) {
        name.given = QString::fromStdWString(given);
        // An empty text can also mean that none was typed. TransferNotes tells the two apart with
        // a flag of its own.
        if (!label.empty())
            name.label = {QString::fromStdWString(label), barcode};
    }
}

/// The other models of the case get the scan that the current one has now, and keep what was made of the
/// other jaw.
void ExchangeJawElsewhere(Studies::Study& study, bool bUpper)
{
    const Geometry::Geometry& current = *study.GetCurrentGeometry();
    // It counts down because RemoveGeometry takes entries out, which would make a rising index
    // skip one.
    for (uint32_t i = study.GetGeometryCount(); i-- > 0;) {
        Geometry::Geometry& model = *study.GetGeometry(i);
        if (&model == &current)
            continue;
        // For a new upper jaw, a model without a lower one goes, an unfinished setup model only
        // loses its upper jaw, and the others get the new one.
        if (!Geometry::HasJaw(model, !bUpper))
            study.RemoveGeometry(i);
        else if (model.bSetupModel && !model.IsSegmentationFinished())
            // Its step brings the new jaw.
            model.RemoveJaw(bUpper);
        else
            Geometry::ExchangeJaw(model, current, bUpper);
    }
}

} // namespace

bool OpenCase::IsCaseFile(const std::wstring& path)
{
    return IsStudyFile(path) || HasExtension(path, ".qz7");
}

bool OpenCase::ReadCaseFile(const std::wstring& path)
{
    pStudy_->SetFileToLoad(path, ProgressFactory::GetModalProgress());
    if (!pStudy_->Load(nullptr, false, false) || !HoldsObjects(*pStudy_))
        return false;
    // No later step sets an empty mark, so the case counts as touched from now on and HasWork
    // depends on its objects alone.
    nUntouched_.reset();
    if (const Geometry::Geometry* pModel = pStudy_->GetGeometry(0))
        barcode_ = pModel->sBarCode;
    // It has written there before.
    claimed_ = barcode_;
    for (const bool bUpper : {true, false})
        scans_[!bUpper].bHad = HasJaw(bUpper);
    // The barcode must be known here, as it is cut off the names. The notes come later, because
    // they know more of the names than the study.
    ReadNames(path);
    const bool bAutoSave = path == Studies::Study::GetAutoSavePath();
    if (!bAutoSave)
        studyPath_ = QString::fromStdWString(path);
    if (const std::string notes = std::exchange(pStudy_->GetData().editorNotes, {}); !notes.empty())
        ReadNotes(notes, bAutoSave);
    PrepareModels(path);
    CreateMeshes();
    // This comes last, so that changes counted while the models are prepared don't make the case
    // look unsaved. An autosave isn't a file of the user's and gets no mark.
    if (!bAutoSave)
        SetSaved();
    return true;
}

void OpenCase::ReadNames(const std::wstring& path)
{
    QString upper = QString::fromStdWString(pStudy_->wsMaxillaName);
    QString lower = QString::fromStdWString(pStudy_->wsMandibleName);
    // Only when both are missing does the file name serve for both jaws; a single missing name
    // stays empty.
    if (upper.isEmpty() && lower.isEmpty())
        upper = lower = GetCaseNameOf(path);
    SetNames(upper, lower);
    for (Scan& scan : scans_)
        scan.name.PartFromBarcode(GetBarcode());
    if (!HasObjects())
        return;
    // What stands on a model already is its label.
    for (const Geometry::GeometryObject* pObject : GetGeometry()->vObjects) {
        const bool bUpper = pObject->IsUpperJawObject();
        const auto label = Geometry::FindWork<Geometry::LabelWork>(*pObject);
        // A label equal to the proposal isn't stored as typed, so it goes on following name and
        // barcode. With barcode "12" and name "upper", "12_upper" stays a proposal, while "A7"
        // becomes a typed label.
        if (label && label->text != GetLabel(bUpper).toStdWString())
            scans_[!bUpper].name.label = {QString::fromStdWString(label->text), GetBarcode()};
    }
}

void OpenCase::PrepareModels(const std::wstring& path)
{
    pStudy_->GlueAttachmentsAfterOpen();
    for (uint32_t i = 0; i < pStudy_->GetGeometryCount(); ++i) {
        Geometry::Geometry* pGeometry = pStudy_->GetGeometry(i);
        if (pGeometry->sCaseName.empty() && IsStudyFile(path))
            pGeometry->SetCaseName(GetCaseNameOf(path).toStdWString());
        pGeometry->ResetObjectAppearance();
        // A study may have been saved with its teeth lined up on the wire; no step works on them there.
        History::HistorySet dropped;
        pGeometry->GetBrackets().ShowBracketsCollisions(false, &dropped);
        // Reading selects the first object, which nobody has asked for.
        pGeometry->UnselectObject();
        // Without teeth in any model the study's own choice stays. GetPart and the upload records
        // go by the index that is set here.
        if (pGeometry->HasTeeth()) {
            pGeometry->StoreCurrentMatrices();
            // The last one is the furthest in the treatment.
            pStudy_->SetCurrentGeometry(i);
        }
    }
}

bool OpenCase::ReadScan(const std::wstring& path, bool bUpper)
{
    // Read before the load and the clearing of the history, for CountScans at the end.
    const bool bTouched = IsTouched();
    const auto setFile =
        bUpper ? &Studies::Study::SetMaxillaFileToLoad : &Studies::Study::SetMandibleFileToLoad;
    (*pStudy_.*setFile)(path, Studies::ImportSettings(), ProgressFactory::GetModalProgress());
    if (!pStudy_->Load(nullptr, false, false))
        return false;
    HistoryStack::Instance()->Clear();
    const QString name = QString::fromStdWString(Utils::GetFileStem(path));
    Scan& scan = scans_[!bUpper];
    const bool bHad = std::exchange(scan.bHad, true);
    scan.name = {name};
    scan.path = QString::fromStdWString(path);
    // Path and time together identify a scan, so that a following case can recognise it through
    // GetRemains.
    scanFiles_.push_back({scan.path, GetWritingTime(scan.path)});
    scan.bNew = true;
    scan.ForgetUploads();
    if (bHad) {
        // The current model comes first, since the others get their new jaw from it. bFormer marks
        // the old jaw's step files for deletion.
        scan.bFormer = true;
        GetGeometry()->ForgetJaw(bUpper);
        ExchangeJawElsewhere(*pStudy_, bUpper);
    }
    work = {};
    ShareBarcode();
    CountScans(bTouched);
    CreateMeshes();
    return true;
}

void OpenCase::RemoveJaw(bool bUpper)
{
    // CountScans below outdates the upload mark, so it is read now and set again at the end: what
    // is left of an uploaded case is still uploaded.
    const bool bTouched = IsTouched(), bUploaded = IsUploaded();
    HistoryStack::Instance()->Clear();
    for (uint32_t i = 0; i < pStudy_->GetGeometryCount(); ++i)
        pStudy_->GetGeometry(i)->RemoveJaw(bUpper);
    (bUpper ? pStudy_->wsMaxillaName : pStudy_->wsMandibleName).clear();
    // A scan taken out of an untouched case leaves no trace, so the next one for this jaw isn't
    // suspected to be another patient's.
    const bool bHad = scans_[!bUpper].bHad && bTouched;
    scans_[!bUpper] = {};
    scans_[!bUpper].bHad = bHad;
    scans_[!bUpper].bFormer = true;
    work = {};
    CountScans(bTouched);
    SetUploaded(bUploaded);
}

QStringList OpenCase::ListForeignFiles(const QDir& folder) const
{
    return folder.path() == ownFolder_ || earlierFolders_.contains(folder.path()) ? QStringList()
                                                                                  : ListStepFiles(folder);
}

OpenCase::Remains OpenCase::GetRemains() const
{
    return ownFolder_.isEmpty() ? former_ : Remains{ownFolder_, scanFiles_};
}

bool OpenCase::AreFilesOfSameScans(const QDir& folder) const
{
    // Each scan is sought among all former ones, so a swap of the jaws doesn't matter. A jaw
    // without a path passes, and a file written since fails by its time.
    return folder.path() == former_.folder && std::ranges::all_of(scans_, [this](const Scan& scan) {
               return scan.path.isEmpty() ||
                      std::ranges::find(former_.scans, WrittenFile{scan.path, GetWritingTime(scan.path)}) !=
                          former_.scans.end();
           });
}

void OpenCase::TakeFolder(const QString& folder)
{
    // Going from A to B and back to A leaves only B among the earlier folders.
    if (const QString earlier = std::exchange(ownFolder_, folder); !earlier.isEmpty())
        earlierFolders_ << earlier;
    // The case may have been there before.
    earlierFolders_.removeAll(folder);
}

void OpenCase::CorrectFolder()
{
    const QDir folder(QString::fromStdWString(ApplicationSettings::GetInstance()->GetBarcodeModelsPath()));
    // Files are gathered only when the barcode's folder is the one this case has taken; otherwise
    // the list waits for a later call.
    if (ownFolder_.isEmpty() || folder != QDir(ownFolder_))
        return;
    // The newest folder comes first, and taking each one off the list means that it is handled
    // once.
    while (!earlierFolders_.isEmpty()) {
        const QDir earlier(earlierFolders_.takeLast());
        for (const QString& name : ListStepFiles(earlier)) {
            const QString from = earlier.filePath(name), to = folder.filePath(name);
            // Those that begin with a digit follow the single changes, and are as many. Steps may have
            // written the others anew.
            if (!name[0].isDigit() && GetWritingTime(to) < GetWritingTime(from)) {
                folder.mkpath(".");
                // QFile::copy doesn't overwrite, so an older file has to go first.
                QFile::remove(to);
                // The earlier one is the only one then.
                if (!QFile::copy(from, to))
                    continue;
            }
            // Copied or not, the old file is now superfluous. Its time is noted so that
            // TakeOutdatedFiles leaves it alone once somebody rewrites it.
            outdated_.push_back({from, GetWritingTime(from)});
        }
    }
}

void OpenCase::DeleteStepFilesOfFormerJaws()
{
    for (const bool bUpper : {true, false}) {
        Scan& scan = scans_[!bUpper];
        if (!std::exchange(scan.bFormer, false))
            continue;
        // It matches "raw_maxilla.stl" for the upper jaw but leaves "raw_mandible.stl".
        const QRegularExpression ofJaw(bUpper ? "_maxilla\\.\\w+$" : "_mandible\\.\\w+$");
        for (const QString& path : earlierFolders_ + QStringList(ownFolder_)) {
            QDir folder(path);
            // An empty path would make QDir mean the current directory. The folder of the new scan
            // is spared, as that scan may be a step file itself.
            if (path.isEmpty() || (!scan.path.isEmpty() && QFileInfo(scan.path).absoluteDir() == folder))
                continue;
            for (const QString& name : ListStepFiles(folder).filter(ofJaw))
                folder.remove(name);
        }
    }
}

void OpenCase::SetSentFiles(const QString& part, const std::vector<std::wstring>& paths, bool bCopies)
{
    // Sending settles which barcode is right, so files are copied over before the new ones are
    // noted.
    CorrectFolder();
    std::vector<WrittenFile>& files = sentFiles_[part];
    if (!bCopies)
        std::ranges::move(std::exchange(files, {}), std::back_inserter(outdated_));
    for (const std::wstring& path : paths)
        files.push_back({QString::fromStdWString(path), GetWritingTime(QString::fromStdWString(path))});
    WriteSendings();
}

QStringList OpenCase::GetSentFiles(const QString& part) const
{
    QStringList paths;
    for (const auto& [sentPart, files] : sentFiles_) {
        if (part.isEmpty() || sentPart == part)
            std::ranges::transform(files, std::back_inserter(paths), &WrittenFile::path);
    }
    return paths;
}

QString OpenCase::GetPart(bool bUpper) const
{
    const uint32_t nModel = pStudy_ ? pStudy_->GetCurrentGeometryIndex() : 0;
    // The first model gives "upper", the second one, with index 1, "upper2". These are the keys of
    // the sent files and the wafer paths.
    return (bUpper ? "upper" : "lower") + (nModel == 0 ? QString() : QString::number(nModel + 1));
}

QStringList OpenCase::TakeOutdatedFiles()
{
    QStringList paths;
    for (const WrittenFile& file : std::exchange(outdated_, {})) {
        // A file that is gone or has another time isn't this case's to name any more, and the list
        // is emptied either way.
        if (QFileInfo::exists(file.path) && GetWritingTime(file.path) == file.nTime)
            paths << file.path;
    }
    return paths;
}

void OpenCase::CreateMeshes()
{
    // A case in many pieces would start as many threads; its meshes are built when they are needed.
    constexpr size_t MostObjects = 4;
    std::erase(meshThreads_, nullptr);
    for (uint32_t i = 0; i < pStudy_->GetGeometryCount(); ++i) {
        const auto& objects = pStudy_->GetGeometry(i)->vObjects;
        // The limit is per model: four objects start four threads, five start none. The pointers
        // are kept because the destructor waits for them.
        for (size_t n = 0; objects.size() <= MostObjects && n < objects.size(); ++n)
            meshThreads_.emplace_back(new Geometry::MeshCreationThread(objects[n]))
                ->start(QThread::InheritPriority);
    }
}

template <typename Stream, typename Files>
void OpenCase::TransferSentFiles(Stream& stream, Files& files)
{
    struct Sent {
        std::wstring part, name;
        int64_t nTime = 0;
    };
    // Whoever has written the notes, they name nothing beyond this folder.
    const QDir folder(QString::fromStdWString(ApplicationSettings::GetUploadPath()));
    std::vector<Sent> all;
    for (const auto& [part, sent] : files) {
        for (const WrittenFile& file : sent) {
            if (const QFileInfo info(file.path); info.dir() == folder)
                all.push_back({part.toStdWString(), info.fileName().toStdWString(), file.nTime});
        }
    }
    stream.List(all, 2 * sizeof(uint32_t) + sizeof(int64_t), [&](auto& file) {
        stream.Text(file.part);
        stream.Text(file.name);
        stream.Value(file.nTime);
    });
    if constexpr (Stream::IsReading) {
        for (const Sent& file : all) {
            // A name such as "a/b.stl" is cut to "b.stl" before it is joined to the folder.
            const QString name = QFileInfo(QString::fromStdWString(file.name)).fileName();
            files[QString::fromStdWString(file.part)].push_back({folder.filePath(name), file.nTime});
        }
    }
}

template <typename Stream, typename Record>
void OpenCase::TransferUpload(Stream& stream, Record& upload)
{
    std::wstring name = upload.name.toStdWString();
    stream.Text(name);
    stream.Value(upload.digest);
    if constexpr (Stream::IsReading)
        upload.name = QString::fromStdWString(name);
}

template <typename Stream, typename Scans>
void OpenCase::TransferUploads(Stream& stream, Scans& scans)
{
    for (auto& scan : scans)
        TransferUpload(stream, scan.upload);
}

template <typename Stream, typename Scans>
void OpenCase::TransferOtherUploads(Stream& stream, Scans& scans)
{
    for (auto& scan : scans)
        stream.List(scan.otherUploads, sizeof(uint32_t) + sizeof(Upload::digest),
                    [&](auto& upload) { TransferUpload(stream, upload); });
}

template <typename Stream, typename Case>
void OpenCase::TransferFolders(Stream& stream, Case& notes)
{
    struct Folder {
        std::wstring name;
        int64_t nTime = 0;
    };
    // Whoever has written the notes, they name nothing beyond this one.
    const QDir models = GetModelsFolder();
    std::vector<Folder> folders;
    for (const QString& path : notes.earlierFolders_ + QStringList(notes.ownFolder_)) {
        // The time of the first step file goes along as the folder's mark, since a name alone
        // could by now belong to another case.
        if (const QFileInfo info(path); !path.isEmpty() && info.dir() == models)
            folders.push_back({info.fileName().toStdWString(), GetTimeOfFirstStepFile(path)});
    }
    stream.List(folders, sizeof(uint32_t) + sizeof(int64_t), [&](auto& folder) {
        stream.Text(folder.name);
        stream.Value(folder.nTime);
    });
    if constexpr (Stream::IsReading) {
        for (const Folder& folder : folders) {
            const QString path = GetStepFolder(folder.name);
            // If 200 was noted and the first file is now from 900, the folder was begun anew and
            // is left out. The own folder arrives here among the earlier ones, and ReadNotes picks
            // it out.
            if (GetTimeOfFirstStepFile(path) == folder.nTime)
                notes.earlierFolders_ << path;
        }
    }
}

QString OpenCase::GetSendingsPath() const
{
    // The id is in the notes, so each working copy of the case finds the same record.
    return QString::fromStdWString(ApplicationSettings::GetMetaPath()) + id_.toString(QUuid::WithoutBraces) +
           ".sent";
}

void OpenCase::WriteSendings() const
{
    Utils::ChunkWriter out;
    TransferUploads(out, scans_);
    TransferSentFiles(out, sentFiles_);
    TransferOtherUploads(out, scans_);
    if (!Utils::ReplaceFile(GetSendingsPath().toStdWString(), out.GetPayload()))
        Utils::Log("OpenCase::WriteSendings they can't be kept");
}

void OpenCase::ReadSendings()
{
    const QByteArray kept = Utils::ReadIfAny(GetSendingsPath()).value_or(QByteArray());
    if (kept.isEmpty())
        return;
    OpenCase read;
    Utils::ChunkReader in({kept.constData(), static_cast<size_t>(kept.size())});
    TransferUploads(in, read.scans_);
    TransferSentFiles(in, read.sentFiles_);
    // The further models' uploads may be missing at the end.
    in.WhileBytesRemain();
    TransferOtherUploads(in, read.scans_);
    if (!in.IsSound())
        return Utils::Log("OpenCase::ReadSendings they are damaged");
    sentFiles_ = std::move(read.sentFiles_);
    for (size_t i = 0; i < scans_.size(); ++i) {
        scans_[i].upload = std::move(read.scans_[i].upload);
        scans_[i].otherUploads = std::move(read.scans_[i].otherUploads);
    }
}

/// New fields are added at the end.
template <typename Stream, typename Case>
bool OpenCase::TransferNotes(Stream& stream, Case& notes)
{
    // From here on a reader may run out of bytes, as notes that end earlier lack the later fields.
    // So nothing may be inserted between the existing ones.
    stream.WhileBytesRemain();
    // The barcode isn't in the notes. The reader's caller must have set it, or the texts couldn't
    // be parted from it.
    const QString barcode = notes.GetBarcode();
    std::vector<std::pair<std::wstring, std::wstring>> texts;
    for (const auto& [field, text] : notes.typedTexts_)
        texts.emplace_back(field.toStdWString(), text.Get(barcode).toStdWString());
    stream.List(texts, 2 * sizeof(uint32_t), [&](auto& text) {
        stream.Text(text.first);
        stream.Text(text.second);
    });
    if constexpr (Stream::IsReading) {
        for (const auto& [field, text] : texts)
            notes.typedTexts_[QString::fromStdWString(field)] = {QString::fromStdWString(text), barcode};
    }
    // Earlier versions know no more of a label than that there is none.
    for (auto& scan : notes.scans_) {
        bool bUnlabelled = scan.name.label && scan.name.label->Get(barcode).isEmpty();
        stream.Flag(bUnlabelled);
        if constexpr (Stream::IsReading) {
            if (bUnlabelled)
                scan.name.label = TypedText();
        }
    }
    stream.Flag(notes.work.bCutPlanesSetUp);
    TransferPlanes(stream, notes.work.cutPlanes);
    for (auto& scan : notes.scans_)
        TransferName(stream, scan.name, barcode);
    stream.Flag(notes.work.cutPlanes.bMoved);
    std::wstring studyPath = notes.studyPath_.toStdWString(), volumePath = notes.volumePath_.toStdWString();
    stream.Text(studyPath);
    stream.Text(volumePath);
    if constexpr (Stream::IsReading) {
        notes.studyPath_ = QString::fromStdWString(studyPath);
        notes.volumePath_ = QString::fromStdWString(volumePath);
    }
    TransferUploads(stream, notes.scans_);
    for (auto& scan : notes.scans_)
        stream.Flag(scan.name.bShortLabel);
    TransferSentFiles(stream, notes.sentFiles_);
    std::wstring id = notes.id_.toString().toStdWString();
    stream.Text(id);
    // It names a file, so nothing else will do.
    if constexpr (Stream::IsReading) {
        // Text that is no UUID gives a null one, and the case keeps the id it was created with.
        if (const QUuid read(QString::fromStdWString(id)); !read.isNull())
            notes.id_ = read;
    }
    TransferOtherUploads(stream, notes.scans_);
    std::wstring ownCopyPath = notes.ownCopyPath_.toStdWString();
    stream.Text(ownCopyPath);
    if constexpr (Stream::IsReading)
        notes.ownCopyPath_ = QString::fromStdWString(ownCopyPath);
    TransferFolders(stream, notes);
    return stream.IsSound();
}

std::string OpenCase::WriteNotes() const
{
    Utils::ChunkWriter out;
    TransferNotes(out, *this);
    return out.GetPayload();
}

void OpenCase::ReadNotes(const std::string& notes, bool bAutoSave)
{
    OpenCase read;
    read.barcode_ = barcode_;
    Utils::ChunkReader in(notes);
    if (!TransferNotes(in, read)) {
        Utils::Log("OpenCase::ReadNotes they are damaged");
        return;
    }
    typedTexts_ = std::move(read.typedTexts_);
    work = std::move(read.work);
    sentFiles_ = std::move(read.sentFiles_);
    id_ = read.id_;
    earlierFolders_ = std::move(read.earlierFolders_);
    // The folder list mixes own and earlier ones; the one that fits the present barcode is the own
    // one.
    if (const QString own = GetStepFolder(barcode_); earlierFolders_.removeAll(own) > 0)
        ownFolder_ = own;
    for (size_t i = 0; i < scans_.size(); ++i) {
        scans_[i].upload = std::move(read.scans_[i].upload);
        scans_[i].otherUploads = std::move(read.scans_[i].otherUploads);
        ModelName& name = scans_[i].name;
        // Notes without a name can't replace the one from the study, but their label holds, even
        // if there is none.
        if (read.scans_[i].name.given.isEmpty())
            name.label = read.scans_[i].name.label;
        else
            name = std::move(read.scans_[i].name);
    }
    // This needs id_ and comes after the notes, whose account of the sendings may be older.
    ReadSendings();
    // A working copy is a study of its own, without a CT.
    if (!bAutoSave) {
        // A file called just as a working copy would be called now has no name of the user's own.
        // MakeFileName is applied so that both are compared in the form a file can have.
        const QString proposed =
            GetProposedName(!GetName(true).isEmpty()) + Components::StepWidget::tr("_working_copy.qz7");
        if (!IsStudyFile(studyPath_.toStdWString()) &&
            QFileInfo(studyPath_).fileName().toStdWString() != Utils::MakeFileName(proposed.toStdWString()))
            ownCopyPath_ = studyPath_;
        return;
    }
    // An autosave has no place of its own, so the paths it was made from come out of the notes.
    ownCopyPath_ = read.ownCopyPath_;
    studyPath_ = read.studyPath_;
    volumePath_ = read.volumePath_;
}

} // namespace Kiru::Controller
