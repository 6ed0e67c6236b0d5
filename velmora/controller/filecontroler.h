#pragma once

#include <QObject>
#include <QPointer>
#include <QString>

#include <array>
#include <memory>
#include <string>
#include <vector>

namespace Kiru::Components
{
class BaseViewWidget;
class KiruFileDialog;
class ObjectList;
class SingleKiruFileDialog;
} // namespace Kiru::Components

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

struct OpenCase;

/// Owns the open case and knows where it came from. Ask it for the case each time: a load makes another one.
///
/// A file that can't be loaded gives a message and leaves the case as it was.
class FileControler : public QObject
{
    Q_OBJECT

public:
    static FileControler* GetInstance();
    ~FileControler() override;

    /// Null before the first case.
    Studies::Study* GetStudy() const;
    /// The current case document; null without one.
    Geometry::Geometry* GetGeometry() const;
    bool HasObjects() const;
    /// A scan, or what was made of it.
    bool HasMaxilla() const;
    bool HasMandible() const;

    /// An empty case in the place of the open one.
    Studies::Study* NewStudy();
    /// Leaves no case open: the last thing that the main window does.
    void CloseStudy();

    /// A case file, or the scan of an upper jaw as a case of its own. Any other file is tried as a CT. A
    /// working copy opens at the step at which it was saved.
    bool LoadFile(std::wstring path);
    /// A case file; the caller tells the user when it fails.
    bool LoadCaseFile(const std::wstring& path);
    /// The scan joins the open case and takes the place of that jaw; a case file replaces the case.
    bool LoadMaxillaFile(std::wstring path);
    bool LoadMandibleFile(std::wstring path);
    /// The same for a file that the user has picked for a jaw. He is asked first where work would be lost,
    /// and whether a scan in the place of an earlier one is another patient's: that begins another case.
    bool PickJawFile(const std::wstring& path, bool bUpper);
    /// The series of this DICOM file joins the open case; a message says whose it is.
    bool LoadVolume(const std::wstring& path);
    /// The upper jaw, then the lower one.
    bool LoadPickedFiles(const QList<QUrl>& files);
    /// With all that rests on it, from all models of the case. With the last one the case ends, whole: but
    /// for a barcode that was typed before anything was done.
    void RemoveMaxilla();
    void RemoveMandible();
    /// For the buttons: asks first, if work would be lost.
    void RemoveJawAsUser(bool bUpper);
    /// The user has done more than load scans.
    bool HasWork() const;
    /// Asks the user, if there is work that isn't uploaded.
    bool MayCloseCase() const;
    /// Asks him, and says what would be lost.
    bool ConfirmClosing() const;

    /// Another case begins, with nothing in it, and the file browsers with it.
    void ResetCase();

    /// That of the upper scan or, without one, of the lower scan.
    QString GetCaseName() const;
    // File names without extension, shown in the views
    QString GetMaxillaName() const;
    QString GetMandibleName() const;
    void SetModelNames(const QString& maxilla, const QString& mandible);
    /// For labels and exports, made of the barcode and the scan's name as they are now, unless a name was
    /// typed.
    QString GetProposedName(bool bUpper) const;
    /// What the user has typed into this field of the case, else the proposal.
    QString GetTypedText(const QString& field, const QString& proposal) const;
    /// Without a text the next proposal holds again.
    void SetTypedText(const QString& field, const QString& text);
    /// What working copies keep of the case beside the study.
    std::string GetNotes() const;
    QString GetUpperFilePath() const;
    QString GetLowerFilePath() const;
    /// As the user types it; the case's files keep it.
    QString GetBarcode() const;
    void SetBarcode(const QString& barcode);
    /// From then on the files of the steps go into the folder that the barcode names. False while it holds
    /// files of another case, unless the user gives these up; without bAsk nobody is asked.
    bool ClaimFolder(bool bAsk);
    /// The scans that were loaded since the last call: upper, lower.
    std::array<bool, 2> TakeNewScans();

    void SetStudyFilePath(const QString& path);
    /// With its last separator.
    QString GetStudyFolder() const;

    /// What is engraved into a model: what was typed, which may be nothing, or its proposed name.
    QString GetLabel(bool bUpper) const;
    /// As the user types it. It becomes the name of the model, too.
    void SetLabel(bool bUpper, const QString& text);
    /// As it is now.
    bool IsUploaded() const;
    void SetUploaded(bool bUploaded);
    /// The case is uploaded with the last of its jaws.
    void SetJawUploaded(bool bUpper);
    /// Whether the planes of the plane cut have been placed in this case.
    bool AreCutPlanesSetUp() const;
    void SetCutPlanesSetUp(bool bSetUp);

    void RegisterObjectList(Components::ObjectList* pList);
    void UpdateObjectLists();
    void SetFileDialog(Components::KiruFileDialog* pDialog);
    void SetSingleFileDialog(Components::SingleKiruFileDialog* pDialog);
    /// The view in the single-file dialog; null without the dialog.
    Components::BaseViewWidget* GetSingleFileView() const;

private:
    enum class Jaw { Upper, Lower };

    FileControler();
    /// While views and tabs are detached the open case may be changed or replaced.
    void DetachViews();
    void AttachViews();
    /// Ends the open case with all that speaks of its patient.
    void ReplaceCase(std::unique_ptr<OpenCase> pCase);
    /// The folders and the models of the case go by its barcode.
    void ShareBarcode();
    bool Replace(const std::wstring& path, bool bCaseFile, std::wstring* pReason = nullptr);
    bool LoadJaw(const std::wstring& path, Jaw jaw);
    void RemoveJaw(Jaw jaw);
    /// More was done than to load scans, and to take some out again.
    bool IsTouched() const;
    /// Undo can't take it back, but it is no work either: the case is as untouched as it was before.
    void CountLoading(bool bWorked);
    /// In the background, for documents with at most so many objects.
    void CreateMeshes(size_t nMostObjects);
    void UpdateFileDialogs();

    /// Never null.
    std::unique_ptr<OpenCase> pCase_;
    /// While a case file is read, it says the names of that case.
    OpenCase* pLoading_ = nullptr;
    std::vector<Components::ObjectList*> objectLists_;
    QPointer<Components::KiruFileDialog> pFileDialog_;
    QPointer<Components::SingleKiruFileDialog> pSingleFileDialog_;
    std::vector<QPointer<Geometry::MeshCreationThread>> meshThreads_;
};

} // namespace Kiru::Controller
