#pragma once

#include <QObject>
#include <QPointer>
#include <QString>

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
    Studies::Study* GetStudy() const { return pStudy_.get(); }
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

    /// A case file, or the scan of an upper jaw as a case of its own. Any other file is tried as a CT.
    bool LoadFile(std::wstring path);
    /// A case file; the caller tells the user when it fails.
    bool LoadCaseFile(const std::wstring& path);
    /// The scan joins the open case and takes the place of that jaw; a case file replaces the case.
    bool LoadMaxillaFile(std::wstring path);
    bool LoadMandibleFile(std::wstring path);
    /// The series of this DICOM file joins the open case; a message says whose it is.
    bool LoadVolume(const std::wstring& path);
    /// The upper jaw, then the lower one.
    bool LoadPickedFiles(const QList<QUrl>& files);
    void RemoveMaxilla();
    void RemoveMandible();

    /// Forgets what was remembered about the last case, but for the study file's path.
    void ResetCase();

    // File names without extension, shown in the views and proposed for exports
    QString GetMaxillaName() const { return source_.maxillaName; }
    QString GetMandibleName() const { return source_.mandibleName; }
    void SetModelNames(const QString& maxilla, const QString& mandible);
    QString GetUpperFilePath() const { return source_.upperPath; }
    QString GetLowerFilePath() const { return source_.lowerPath; }

    void SetStudyFilePath(const QString& path) { studyFilePath_ = path; }
    /// With its last separator.
    QString GetStudyFolder() const;

    bool IsUploaded() const { return bUploaded_; }
    void SetUploaded(bool bUploaded) { bUploaded_ = bUploaded; }
    /// Whether the planes of the plane cut have been placed in this case.
    bool AreCutPlanesSetUp() const { return bCutPlanesSetUp_; }
    void SetCutPlanesSetUp(bool bSetUp) { bCutPlanesSetUp_ = bSetUp; }

    void RegisterObjectList(Components::ObjectList* pList);
    void UpdateObjectLists();
    void SetFileDialog(Components::KiruFileDialog* pDialog);
    void SetSingleFileDialog(Components::SingleKiruFileDialog* pDialog);
    /// The view in the single-file dialog; null without the dialog.
    Components::BaseViewWidget* GetSingleFileView() const;

private:
    enum class Jaw { Upper, Lower };
    /// What is remembered of the files that the models came from.
    struct Source {
        QString maxillaName;
        QString mandibleName;
        QString upperPath;
        QString lowerPath;
    };

    FileControler();
    /// While views and tabs are detached the open case may be changed or replaced.
    void DetachViews();
    void AttachViews();
    void ReplaceStudy(std::unique_ptr<Studies::Study> pStudy);
    /// Other models are in the case now: they aren't uploaded, and the cut planes have yet to be placed on
    /// them.
    void ForgetWork();
    bool Replace(const std::wstring& path, bool bCaseFile, std::wstring* pReason = nullptr);
    bool LoadJaw(const std::wstring& path, Jaw jaw);
    void RemoveJaw(Jaw jaw);
    /// In the background, for documents with at most so many objects.
    void CreateMeshes(size_t nMostObjects);
    void UpdateFileDialogs();

    std::unique_ptr<Studies::Study> pStudy_;
    std::vector<Components::ObjectList*> objectLists_;
    QString studyFilePath_;
    Source source_;
    QPointer<Components::KiruFileDialog> pFileDialog_;
    QPointer<Components::SingleKiruFileDialog> pSingleFileDialog_;
    bool bUploaded_ = false;
    bool bCutPlanesSetUp_ = false;
    std::vector<QPointer<Geometry::MeshCreationThread>> meshThreads_;
};

} // namespace Kiru::Controller
