#pragma once

#include "kiru/geometryjob/toolparameters.h"

#include <QPointer>
#include <QString>
#include <QStringList>
#include <QUuid>

#include <array>
#include <cstdint>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <utility>
#include <vector>

class QDir;

namespace Kiru::Geometry
{
class Geometry;
class MeshCreationThread;
} // namespace Kiru::Geometry

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Controller
{

/// Another barcode, or a name, may begin with the same letters.
bool BeginsWithBarcode(const QString& text, const QString& barcode,
                       Qt::CaseSensitivity sensitivity = Qt::CaseSensitive);

/// What the user has typed for a model or a file. If it begins with the barcode, that part follows a
/// corrected one: the number of another patient mustn't stay there.
class TypedText
{
public:
    TypedText() = default;
    TypedText(const QString& text, const QString& barcode);

    QString Get(const QString& barcode) const;

private:
    /// Without the barcode that stood before it.
    QString text_;
    bool bBehindBarcode_ = false;
};

/// All that decides what the button of a step does: its numbers, the chosen jaws, and by the history's count
/// of edits the models and what was placed on them.
struct StepSetting {
    std::vector<double> numbers;
    bool bUpper = false;
    bool bLower = false;
    uint64_t nEdits = 0;

    bool operator==(const StepSetting&) const = default;
};

/// All that speaks of one patient. FileControler holds the one that is open and replaces it whole when
/// another case begins, so nothing that is added here can reach the next patient.
class OpenCase
{
public:
    /// Without a study there is no case yet.
    explicit OpenCase(std::unique_ptr<Studies::Study> pStudy = nullptr);
    ~OpenCase();

    Studies::Study* GetStudy() const { return pStudy_.get(); }
    /// The current case document; null without one.
    Geometry::Geometry* GetGeometry() const;
    bool HasObjects() const;
    /// A scan, or what was made of it.
    bool HasJaw(bool bUpper) const;

    // Its files, in opencase_files.cpp. What can't be read leaves the case as it was; the study knows why.
    static bool IsCaseFile(const std::wstring& path);
    /// For a case in which there is nothing yet.
    bool ReadCaseFile(const std::wstring& path);
    /// The scan takes the place of that jaw, and what was made of the earlier one goes.
    bool ReadScan(const std::wstring& path, bool bUpper);
    /// With all that rests on it, from all models of the case.
    void RemoveJaw(bool bUpper);
    /// What working copies and autosaves keep of it beside the study.
    std::string WriteNotes() const;

    // What was done
    /// More than to load scans, and to take some out again.
    bool IsTouched() const;
    bool HasWork() const { return HasObjects() && IsTouched(); }
    /// Something that undo can't take back.
    void CountWork();
    bool IsUploaded() const;
    void SetUploaded(bool bUploaded);
    /// Since the upload only another barcode was typed: the right one, or already that of the next patient.
    bool HasBarcodeSinceUpload() const;
    struct JawUpload {
        /// Empty for a jaw that wasn't sent.
        QString name;
        std::vector<std::wstring> files;
    };
    /// The upper jaw first. The case is uploaded with the last of its jaws.
    void SetJawsUploaded(const std::array<JawUpload, 2>& jaws);
    /// Its model as it is now, and under this name.
    bool IsJawUploaded(bool bUpper, const QString& name) const;
    /// A file that the user has chosen holds all of it, as it is now.
    bool IsSaved() const;
    void SetSaved();
    /// Such a file holds all but the wafers that were made since, which become files of their own.
    bool IsSavedButForWafers() const;
    void SetSavedButForWafers();
    /// Also one that was taken out again after something was done.
    bool HadScan(bool bUpper) const { return scans_[!bUpper].bHad; }
    /// Something was done since the scans came. One that comes now for this jaw may be the next patient's,
    /// also where there was none: the second jaw of this one mostly comes with the first.
    bool MayNextScanBeAnothers(bool bUpper) const;

    // How it is called
    /// Without extension, shown in the views.
    QString GetName(bool bUpper) const { return scans_[!bUpper].name.Get(GetBarcode()); }
    void SetNames(const QString& upper, const QString& lower);
    /// That of the upper scan or, without one, of the lower scan.
    QString GetName() const { return GetName(!GetName(true).isEmpty()); }
    /// For labels and exports, made of the barcode and the name as they are now.
    QString GetProposedName(bool bUpper) const { return scans_[!bUpper].name.Propose(GetBarcode()); }
    /// Of the whole case.
    QString GetProposedName() const { return GetProposedName(!GetName(true).isEmpty()); }
    /// What is engraved into a model: what was typed, which may be nothing, or its proposed name.
    QString GetLabel(bool bUpper) const;
    /// Says as well who the patient is. Empty without a barcode, and for a label that was typed.
    QString GetShorterLabel(bool bUpper) const;
    /// The base has no room for the proposed name.
    void ShortenLabel(bool bUpper) { scans_[!bUpper].name.bShortLabel = true; }
    /// As the user types it. It becomes the name of the model, too.
    void SetLabel(bool bUpper, const QString& text);
    /// What the user has typed into this field of the case, else the proposal.
    QString GetTypedText(const QString& field, const QString& proposal) const;
    /// Without a text the next proposal holds again.
    void SetTypedText(const QString& field, const QString& text);
    /// What the user has typed so far, but for the barcode.
    struct Typed {
        std::map<QString, TypedText> texts;
        std::array<std::optional<TypedText>, 2> labels;
        uint64_t nChanges = 0;
    };
    Typed GetTyped() const;
    /// Since then nothing was done but to type, and to take that back.
    void ReturnTo(const Typed& typed);
    /// As the user types it; the case's files keep it.
    QString GetBarcode() const { return QString::fromStdWString(barcode_); }
    void SetBarcode(const QString& barcode);

    // Where its files lie
    /// One file of its CT, which no model file can hold.
    const QString& GetVolumePath() const { return volumePath_; }
    /// It was loaded now.
    void SetVolume(const QString& path);
    /// Nothing shows a CT before the first scan is there. With another barcode it may be an earlier
    /// patient's.
    bool IsVolumeOfAnotherBarcode() const;
    /// It is this case's, as the user says. What was uploaded is to go once more.
    void KeepBarcode();
    const QString& GetScanPath(bool bUpper) const { return scans_[!bUpper].path; }
    /// With its name.
    const QString& GetStudyPath() const { return studyPath_; }
    void SetStudyPath(const QString& path) { studyPath_ = path; }
    /// The working copy that was opened, if the user has given it a name of his own. Saved under another one,
    /// the old state would be what he finds next time.
    const QString& GetOwnCopyPath() const { return ownCopyPath_; }
    /// Where this jaw's wafer of the current model was exported to last.
    QString GetWaferPath(bool bUpper) const;
    void SetWaferPath(bool bUpper, const QString& path);
    /// The files of the steps go into the folder that the barcode names, once that is known to hold no other
    /// case.
    bool IsFolderClaimed() const { return !barcode_.empty() && claimed_ == barcode_; }
    void ClaimFolder(bool bClaimed);
    /// Nothing of another case is there.
    void TakeFolder(const QString& folder);
    /// What the steps of other cases have left there.
    QStringList ListForeignFiles(const QDir& folder) const;
    /// They were made of the same scans, before all of these were taken out.
    bool AreFilesOfSameScans(const QDir& folder) const;
    /// They went out with this part of the case. Its earlier ones are outdated, unless these are copies.
    void SetSentFiles(const QString& part, const std::vector<std::wstring>& paths, bool bCopies = false);
    /// With their folders. Without a part, those of the whole case.
    QStringList GetSentFiles(const QString& part = {}) const;
    /// What the current model of the case has of this jaw: the teeth are cut out in a model of their own.
    QString GetPart(bool bUpper) const;
    /// Those that are still as this case has written them. They are named once.
    QStringList TakeOutdatedFiles();
    /// Of jaws that have been removed or replaced since the last call. Those of a scan that comes from there
    /// stay.
    void DeleteStepFilesOfFormerJaws();
    /// The scans that were loaded since the last call: upper, lower.
    std::array<bool, 2> TakeNewScans();
    /// The settings and the models of the case go by its barcode.
    void ShareBarcode() const;

    /// What a field shows that models are made with.
    struct ShownNumber {
        double fNumber = 0;
        /// A model was made with it. Else it is only proposed.
        bool bUsed = false;
        bool operator==(const ShownNumber&) const = default;
    };

    /// What rests on the models as they are. With other models in the case it begins anew.
    struct Work {
        /// The planes of the plane cut have been placed.
        bool bCutPlanesSetUp = false;
        Tabs::CutPlanesParameters cutPlanes;
        /// By the field, until the user types another number. None where it shows what he is used to.
        std::map<const void*, std::optional<ShownNumber>> shownNumbers;
        /// By the step: with what its work has failed last.
        std::map<const void*, StepSetting> failures;
    };
    Work work;
    /// Of those that its steps write.
    bool bFileLost = false;

    struct WrittenFile {
        QString path;
        /// It is another one when somebody has written it since.
        int64_t nTime;

        bool operator==(const WrittenFile&) const = default;
    };
    /// What is left of a case that has lost its last scan: the next one may get the same scans, the other way
    /// round.
    struct Remains {
        QString folder;
        std::vector<WrittenFile> scans;
    };
    Remains GetRemains() const;
    void SetFormer(Remains former) { former_ = std::move(former); }

private:
    /// What a model is called. The proposal is made of it each time that one is needed.
    struct ModelName {
        /// The name that it came with, without extension.
        QString given;
        /// Typed as its label. An empty one leaves the model without.
        std::optional<TypedText> label = std::nullopt;
        /// Where none was typed, the barcode alone is engraved.
        bool bShortLabel = false;

        /// Without a label a model keeps its own, which its files need.
        QString Get(const QString& barcode) const;
        /// For labels and files, with the barcode as it is now: many patients have a scan called "upper", or
        /// the same text as their label.
        QString Propose(const QString& barcode) const;
        /// In a case file the name stands behind the barcode, which may be corrected later.
        void PartFromBarcode(const QString& barcode);
    };

    struct Upload {
        /// Empty without any.
        QString name;
        /// Of the model as it was then.
        std::array<uint8_t, 16> digest{};
    };

    struct Scan {
        ModelName name;
        /// Empty for a jaw that came with a case file.
        QString path;
        /// It was loaded since the scans were put into the folder.
        bool bNew = false;
        bool bHad = false;
        /// The steps may have written files of an earlier one.
        bool bFormer = false;
        /// The last one of what was made of it. The jaws may go one by one.
        Upload upload{};
        /// The same of the further models of the case.
        std::vector<Upload> otherUploads{};

        const Upload* FindUpload(uint32_t nModel) const;
        Upload& GetUpload(uint32_t nModel);
        void ForgetUploads();
    };

    template <typename Stream, typename Case>
    static bool TransferNotes(Stream& stream, Case& notes);
    template <typename Stream, typename Record>
    static void TransferUpload(Stream& stream, Record& upload);
    template <typename Stream, typename Scans>
    static void TransferUploads(Stream& stream, Scans& scans);
    template <typename Stream, typename Scans>
    static void TransferOtherUploads(Stream& stream, Scans& scans);
    template <typename Stream, typename Files>
    static void TransferSentFiles(Stream& stream, Files& files);
    template <typename Stream, typename Case>
    static void TransferFolders(Stream& stream, Case& notes);
    /// Where the program keeps what it has sent of this case: its working copy may be older.
    QString GetSendingsPath() const;
    void WriteSendings() const;
    void ReadSendings();
    void ReadNotes(const std::string& notes, bool bAutoSave);
    void ReadNames(const std::wstring& path);
    /// What the steps have kept under a wrong barcode is copied to the right one: that by which the case is
    /// sent. Before, it may be the next patient's.
    void CorrectFolder();
    /// As the steps expect them.
    void PrepareModels(const std::wstring& path);
    /// In the background.
    void CreateMeshes();
    /// Undo can't take back that other scans are there, but it is no work either.
    void CountScans(bool bTouched);

    std::unique_ptr<Studies::Study> pStudy_;
    /// Its working copies have it, too.
    QUuid id_ = QUuid::createUuid();
    QString studyPath_;
    QString ownCopyPath_;
    /// By the part of the case that they hold.
    std::map<QString, QString> waferPaths_;
    QString volumePath_;
    /// That the case had then.
    std::wstring volumeBarcode_;
    /// The upper one first.
    std::array<Scan, 2> scans_;
    std::wstring barcode_;
    /// The barcode whose folder holds this case. It may be typed again, letter by letter.
    std::wstring claimed_;
    /// Where the files of the steps are all its own; empty when that isn't known.
    QString ownFolder_;
    /// The same under the barcodes that it has had since it was sent.
    QStringList earlierFolders_;
    /// By the part of the case that they hold.
    std::map<QString, std::vector<WrittenFile>> sentFiles_;
    std::vector<WrittenFile> outdated_;
    /// All that it has had in this run.
    std::vector<WrittenFile> scanFiles_;
    Remains former_;
    /// What was typed over a proposed text, by the field: the names of the files that are to be written.
    std::map<QString, TypedText> typedTexts_;
    /// The history's count of changes up to which nothing was done. None when the case came with its work.
    std::optional<uint64_t> nUntouched_;
    /// The same when the case was uploaded.
    std::optional<uint64_t> nUploaded_;
    /// By which the models went out.
    std::wstring uploadedBarcode_;
    /// The same when another barcode was typed into a case that was uploaded.
    std::optional<uint64_t> nRenamed_;
    /// The same when it was written to its own file, or read from there.
    std::optional<uint64_t> nSaved_;
    /// The history's count of edits when it only lacked its wafers.
    std::optional<uint64_t> nSavedButForWafers_;
    std::vector<QPointer<Geometry::MeshCreationThread>> meshThreads_;
};

} // namespace Kiru::Controller
