#pragma once

#include "velmora/controller/opencase.h"

#include <QObject>

#include <functional>

namespace Kiru::Components
{
class BaseViewWidget;
class KiruFileDialog;
class ObjectList;
class SingleKiruFileDialog;
} // namespace Kiru::Components

namespace Kiru::Controller
{

/// Puts one case in the place of another, while views and tabs look away. Ask it for the open case each time.
///
/// A file that can't be loaded gives a message and leaves the case as it was.
class FileControler : public QObject
{
    Q_OBJECT

public:
    static FileControler* GetInstance();
    ~FileControler() override;

    /// What is known of it: its names, its work, where its files lie.
    OpenCase& GetCase() const { return *pCase_; }
    /// Null before the first case.
    Studies::Study* GetStudy() const { return pCase_->GetStudy(); }
    /// The current case document; null without one.
    Geometry::Geometry* GetGeometry() const { return pCase_->GetGeometry(); }
    bool HasObjects() const { return pCase_->HasObjects(); }
    bool HasMaxilla() const { return pCase_->HasJaw(true); }
    bool HasMandible() const { return pCase_->HasJaw(false); }
    QString GetMaxillaName() const { return pCase_->GetName(true); }
    QString GetMandibleName() const { return pCase_->GetName(false); }
    void SetModelNames(const QString& maxilla, const QString& mandible)
    {
        pCase_->SetNames(maxilla, mandible);
    }
    QString GetUpperFilePath() const { return pCase_->GetScanPath(true); }
    QString GetLowerFilePath() const { return pCase_->GetScanPath(false); }
    void SetStudyFilePath(const QString& path) { pCase_->SetStudyPath(path); }
    /// With its last separator.
    QString GetStudyFolder() const;
    /// As it is now.
    bool IsUploaded() const { return pCase_->IsUploaded(); }
    void SetUploaded(bool bUploaded) { pCase_->SetUploaded(bUploaded); }
    /// Whether the planes of the plane cut have been placed in this case.
    bool AreCutPlanesSetUp() const { return pCase_->work.bCutPlanesSetUp; }
    void SetCutPlanesSetUp(bool bSetUp) { pCase_->work.bCutPlanesSetUp = bSetUp; }

    /// An empty case in the place of the open one.
    Studies::Study* NewStudy();
    /// The same, and the file browsers begin anew with it.
    void ResetCase();
    /// An empty case whose barcode is known already.
    void BeginCase(const QString& barcode);
    /// Leaves no case open: the last thing that the main window does.
    void CloseStudy();

    /// A case file, or the scan of an upper jaw as a case of its own. Any other file is tried as a CT. A
    /// working copy opens at the step at which it was saved.
    bool LoadFile(std::wstring path);
    /// A case file; the caller tells the user when it fails.
    bool LoadCaseFile(const std::wstring& path);
    /// The scan begins another case.
    bool LoadFirstScan(const std::wstring& path, bool bUpper);
    /// The scan joins the open case and takes the place of that jaw; a case file replaces the case.
    bool LoadJaw(const std::wstring& path, bool bUpper);
    bool LoadMaxillaFile(std::wstring path) { return LoadJaw(path, true); }
    bool LoadMandibleFile(std::wstring path) { return LoadJaw(path, false); }
    /// The upper jaw, then the lower one.
    bool LoadPickedFiles(const QList<QUrl>& files);
    /// The series of this DICOM file joins the open case; a message says whose it is.
    bool LoadVolume(const std::wstring& path);
    /// With the last one the case ends, whole: but for a barcode that was typed before anything was done.
    void RemoveJaw(bool bUpper);
    void RemoveMaxilla() { RemoveJaw(true); }
    void RemoveMandible() { RemoveJaw(false); }

    void RegisterObjectList(Components::ObjectList* pList);
    void UpdateObjectLists();
    void SetFileDialog(Components::KiruFileDialog* pDialog);
    void SetSingleFileDialog(Components::SingleKiruFileDialog* pDialog);
    /// The view in the single-file dialog; null without the dialog.
    Components::BaseViewWidget* GetSingleFileView() const;

private:
    FileControler();
    /// While views and tabs are detached the open case may be changed or replaced.
    void DetachViews();
    void AttachViews();
    /// Ends the open case with all that speaks of its patient.
    void ReplaceCase(std::unique_ptr<OpenCase> pCase);
    /// By the case that the function reads, if it can.
    bool Replace(const std::function<bool(OpenCase&)>& read, bool bSilent = false);
    /// The user is asked whether it takes the place of the one that the case came with.
    bool IsBarcodeNew(const QString& typed) const;
    void UpdateFileDialogs();
    /// After models have gone.
    void UpdateStep();

    /// Never null.
    std::unique_ptr<OpenCase> pCase_;
    std::vector<Components::ObjectList*> objectLists_;
    QPointer<Components::KiruFileDialog> pFileDialog_;
    QPointer<Components::SingleKiruFileDialog> pSingleFileDialog_;
};

} // namespace Kiru::Controller
