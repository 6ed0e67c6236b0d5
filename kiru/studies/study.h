#pragma once

#include "kiru/geometry/document/geometryobserver.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/studies/customviewsettings.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

class QByteArray;
class QIODevice;

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Studies
{

class StudyObserver;
struct LoadedCase;
struct SetupChanges;
struct StudyData;

enum class FileFormat { ModelFile, StudyFile };

/// The open case: its case documents, one of them current, and their files.
class Study : public Geometry::GeometryObserver
{
public:
    /// 0xFFFFFFFF as an index means the current document.
    static constexpr uint32_t CurrentGeometry = 0xFFFFFFFF;

    explicit Study(bool bCreateModel);
    virtual ~Study();
    Study(const Study&) = delete;
    Study& operator=(const Study&) = delete;

    void AddObserver(StudyObserver* pObserver);
    void RemoveObserver(StudyObserver* pObserver);

    /// Null when the index is out of range.
    Geometry::Geometry* GetGeometry(uint32_t nIndex) const;
    Geometry::Geometry* GetCurrentGeometry() const { return GetGeometry(CurrentGeometry); }
    void SetCurrentGeometry(uint32_t nIndex);
    uint32_t GetCurrentGeometryIndex() const { return nCurrentGeometry_; }
    uint32_t GetGeometryCount() const { return static_cast<uint32_t>(vGeometries_.size()); }
    /// Appends an empty document. The current one stays.
    Geometry::Geometry* AddGeometry();
    /// The undo history goes with it.
    void RemoveGeometry(uint32_t nIndex);
    /// The model in which the teeth are set up. A missing one is made, if asked for, as a copy of the current
    /// one, and appended. Null in a comparison of two cases, and when memory is short.
    Geometry::Geometry* GetSetupGeometry(bool bCreate);
    // study_setup.cpp
    /// What was done to the case since its teeth were set up in a model of their own. Jaws that were moved
    /// are no change: the set-up model has gone with them.
    SetupChanges FindSetupChanges() const;
    /// The set-up model takes them over: a new one stands in its place. The teeth whose marks are the same
    /// keep their contours and marks, the others are to be traced. False, and nothing has changed, when
    /// memory is short.
    bool RenewSetupGeometry(History::HistorySet& set);
    /// What was cut in it stays as it is, and what was done to the case so far is no longer a change to it. A
    /// jaw that wasn't cut still goes with the case.
    void KeepSetupGeometry();
    /// From 0, through all models; the chunks of a study file name them so.
    void NumberPictures();
    /// Its switches, the patient's records, and chunks that are only carried.
    StudyData& GetData() const { return *pData_; }

    // What Load will load.
    /// A case file of either format, which its first bytes tell.
    void SetFileToLoad(const std::wstring& path, Utils::Progress* pProgress);
    void SetMaxillaFileToLoad(const std::wstring& path, const ImportSettings& settings,
                              Utils::Progress* pProgress);
    void SetMandibleFileToLoad(const std::wstring& path, const ImportSettings& settings,
                               Utils::Progress* pProgress);
    void SetStudyFileToLoad(const std::wstring& path, Utils::Progress* pProgress);
    /// A recording, for the current document.
    void SetJawMotionFileToLoad(const std::wstring& path, Utils::Progress* pProgress);
    /// A scan that becomes a further case model, as an object with this code unless that is -1.
    void SetMeshFileToAdd(const std::wstring& path, const ImportSettings& settings, int nObjectCode,
                          Utils::Progress* pProgress);
    /// A CT joins the case in place of the one that it has: this file alone, or its series in its folder.
    void SetDICOMToLoad(const std::wstring& path, bool bOneFile, Utils::Progress* pProgress);
    const std::wstring& GetName() const { return wsFileToLoad_; }
    /// False leaves the case as it was; the reason is in the log. A study file that is loaded as a case file
    /// can leave out its pictures and region notes.
    bool Load(History::HistorySet* pSet, bool, bool bDropPictures);
    /// After a case file has opened: attachments go onto their teeth, and teeth get their pivots and the
    /// sizes of their stages. Nothing is recorded, and a second call changes nothing.
    bool GlueAttachmentsAfterOpen();

    /// Where Save writes; the extension becomes ".qz7". bOwn says that the user chose it: the autosave, which
    /// has a path of its own, leaves either alone.
    void SetModelFilePath(const std::wstring& path, Utils::Progress* pProgress, bool bOwn);
    const std::wstring& GetModelFilePath() const { return wsModelFilePath_; }
    /// What a file of this format would lose of the case, in the user's words; empty when it holds all. To be
    /// asked before the user saves.
    std::wstring GetSaveObstacle(FileFormat format = FileFormat::ModelFile) const;
    bool SaveAsProduction();
    bool Save();
    bool AutoSave();
    /// The bytes of that file, for another thread to write. Made quickly, they are twice as many.
    bool PackAutoSave(QByteArray& file);
    /// Replaces the case, and clears its undo history, once the whole file is read.
    bool LoadKIRUFile(const std::wstring& path, Utils::Progress* pProgress);

    /// Where SaveAsZEV writes; ".zev" is appended unless it is there. With bUpdateName the file becomes the
    /// one that the study is named after. The path of the model file stays.
    void SetZEVFilePath(const std::wstring& path, Utils::Progress* pProgress, bool bUpdateName = false);
    const std::wstring& GetZEVFilePath() const { return wsZEVFilePath_; }
    /// A failure leaves the old file, and the case, as they were.
    bool SaveAsZEV();
    /// Reads the file of GetName, and replaces the case as LoadKIRUFile does.
    bool LoadStudy(bool dropPictures);
    /// The last SaveAsZEV has succeeded.
    bool IsSaved() const { return bSaved_; }
    /// A case model was added since.
    bool IsModified() const { return bModified_; }

    static std::wstring GetAutoSavePath();
    /// The name of its file, without extension: "autosave" until another one is set.
    static void SetAutoSaveName(const std::wstring& name);

    /// Without a set it is an undo step of its own.
    void SetCustomViewCell(int nCell, int nKind, int nId, History::HistorySet* pSet);
    Components::CustomViewSettings customViewSettings;

    /// What is wrong with the file that Load has refused last, in the user's words; may be empty.
    const std::wstring& GetLoadFailure() const { return wsLoadFailure_; }
    /// What the user should know of the file that Load has read last; mostly empty.
    const std::wstring& GetLoadRemark() const { return wsLoadRemark_; }

    // study_volume.cpp
    /// Whose CT Load has read last, and how large it is, in the user's words.
    const std::wstring& GetVolumeReport() const { return wsVolumeReport_; }
    /// Two side views for the current model, in place of all earlier ones. The undo history goes with those.
    void GeneratePicturesFromVolume();
    /// In the space of the volume: the middle of the selected implant's body, and a point up its axis and one
    /// across it, by which the section lies. False without an implant or a volume.
    bool GetImplantSectionFrame(Math::Point& centre, Math::Point& p1, Math::Point& p2) const;
    /// The three planes that stand in the volume, and the yellow square of the current section.
    void OGLDrawVolume(bool bDrawVolume, bool bDrawSection) const;

    // Kept in the model file; copied from the workflow before every save.
    uint32_t m_nWorkflowType = 0;
    int32_t m_nWorkflowStep = 0;
    /// The names of the two jaw files.
    std::wstring wsMaxillaName;
    std::wstring wsMandibleName;

    /// The set-up model goes with the jaws of the case. What was moved in it alone keeps its own way.
    void JawsMoved(const Geometry::Geometry& document, const Math::Matrix& m, bool bUpper,
                   bool bLower) override;
    // The rest of GeometryObserver is passed on to the study's own observers
    void TransformChanged() override;
    void AppearanceChanged() override;
    void Changed() override;
    void StateChanged() override;
    void ImagesChanged() override;
    void SetViewCameras(const Math::Point& target, const float angles[3], float zoom,
                        History::HistorySet* pSet) override;
    void SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                              History::HistorySet* pSet) override;
    void SetBracketViewCameras(const Math::Point& target, const float angles[3], float zoom, uint32_t nMode,
                               History::HistorySet* pSet) override;
    void SetJawsVisibleInLayout(bool bMaxilla, bool bMandible, uint32_t nLayout,
                                History::HistorySet* pSet) override;
    void SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet) override;
    void PointEvent(uint64_t nFirst, const Math::Point& point, uint64_t nSecond) override;
    void DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& text,
                         uint32_t nColour, int nSize, uint32_t nFlags) override;
    void DrawTextAt(double x, double y, const std::wstring& text, uint32_t nColour) override;
    void DrawTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour) override;
    uint32_t GetTextWidth(const std::wstring& text) override;
    void Redraw() override;
    void Refresh() override;
    void FlagA(bool bFlag) override;
    void FlagB(bool bFlag) override;
    void Notify(uint32_t nValue) override;

private:
    /// What Load will do.
    enum class LoadKind {
        Nothing = -1,
        Dicom = 0,
        StudyFile = 1,
        CaseFile = 3,
        JawMotion = 6,
        Maxilla = 9,
        Mandible = 10,
        AddedModel = 12
    };

    class SetupCommand;

    std::shared_ptr<Geometry::Geometry> MakeGeometry();
    /// The document tells this study of its changes from now on.
    void Adopt(Geometry::Geometry& document);
    void TakeOver(LoadedCase& loaded);
    bool LoadJaw();
    bool AddModelFromMeshFile();
    bool LoadDICOM();
    bool ReadModelFile(const std::wstring& path, Utils::Progress* pProgress, LoadedCase& loaded);
    bool WriteModelFile(const std::wstring& path, Utils::Progress* pProgress);
    /// Calls finish at the end of the job.
    bool WriteModel(QIODevice& file, Utils::Progress* pProgress, const std::function<bool()>& finish);

    std::vector<std::shared_ptr<Geometry::Geometry>> vGeometries_;
    uint32_t nCurrentGeometry_ = 0;
    std::vector<StudyObserver*> vObservers_;
    LoadKind loadKind_ = LoadKind::Nothing;
    std::wstring wsFileToLoad_;
    std::wstring wsLoadFailure_;
    std::wstring wsLoadRemark_;
    std::wstring wsVolumeReport_;
    bool bOneFile_ = false;
    ImportSettings importSettings_;
    Utils::Progress* pProgress_ = nullptr;
    std::wstring wsModelFilePath_;
    Utils::Progress* pSaveProgress_ = nullptr;
    int nPendingObjectCode_ = -1;
    std::wstring wsZEVFilePath_;
    Utils::Progress* pZEVProgress_ = nullptr;
    bool bUpdateName_ = false;
    bool bSaved_ = false;
    bool bModified_ = false;
    std::unique_ptr<StudyData> pData_;
};

} // namespace Kiru::Studies
