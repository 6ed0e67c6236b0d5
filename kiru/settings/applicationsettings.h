#pragma once

#include "kiru/math/colour.h"
#include "kiru/utils/version.h"

#include <QByteArray>
#include <QString>

#include <array>
#include <atomic>
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <vector>

class QDomElement;
class QTranslator;

namespace Kiru
{

/// The simple settings with their defaults. Each has the name of its element in the settings file; lengths
/// are millimetres, angles degrees. Those that no code reads are kept for the file's sake.
struct GeneralSettings {
    int32_t DecimalSeparator = 0;
    bool ShowInfoAboutNewVersion = true;
    bool AppendNameInPictureDialog = false;
    uint32_t MaxPicturesWidth = 1920;
    bool DoNotCropPictures = false;
    bool DoNotApplyForRTG = true;
    bool DoFrontMeasurement = false;
    float OffsetStep = 0.05f;
    float BoneThickness = 2.5f;
    uint32_t MaxPicturesHeight = 1920;
    int32_t EyesDistanceInStereoMode = 60;
    uint8_t MaximumRedColorInStereoMode = 255;
    uint8_t MaximumCyanColorInStereoMode = 255;
    uint32_t InitialSagitalViewRotation = 0;
    bool AllowOnly1Copy = true;
    bool AllowModCustomWidget = true;
    std::wstring ImagePath;
    std::wstring AttachementPath;
    std::wstring ExportImagePath;
    std::wstring FtpLocalPath;
    bool FtpModeEnabled = false;
    std::wstring FtpHostName;
    std::wstring FtpUserName = L"x";
    std::wstring FtpPassword = L"x";
    std::wstring FtpImportHostName;
    std::wstring FtpImportUserName = L"x";
    std::wstring FtpImportPassword = L"x";
    float GlobalTransparency = 0.5f;
    bool StartCustomWidget = false;
    bool AutoRotateModelBracket = false;
    bool ShowNameCephalometryPoint = true;
    bool ShowHelpCephalometryPicture = true;
    bool ShowBracketsInArchTab = true;
    bool NewContouringAlgorithm = true;
    bool ShowGridAtStartup = false;
    bool ShowRuler = true;
    bool ShowCoordinate = true;
    bool ExportToXml = false;
    bool ExportOcclusionToXml = false;
    bool DisplayPlanesAtTheEndOfTheMeasurements = true;
    bool CreateParIndexSegments = false;
    bool DisableUpdate = false;
    bool ShowShiningModel = true;
    bool UseFullImageThickness = false;
    bool ShowImplantsOutlineOnly = false;
    bool MoveAndRotateImplantsIn3DView = false;
    bool ShowImportDICOMInformationDialog = true;
    bool ShowTips = false;
    uint32_t ConeSize = 3;
    bool GridXY = false;
    bool GridYZ = false;
    bool GridZX = true;
    float XPosGrid = 0.0f;
    float YPosGrid = 0.0f;
    float ZPosGrid = 0.0f;
    float XRotGrid = 0.0f;
    float YRotGrid = 0.0f;
    float ZRotGrid = 0.0f;
    bool AllowEditTabs = false;
    float RotationStep = 0.1f;
    float TranslationStep = 1.0f;
    float SafetyZoneSize = 1.5f;
    int32_t SharpenFactor = 0; ///< 0 to 5
    bool Show3DObjectsOutlineAnd2DProjection = false;
    bool mpiVisualizationEnabled = false;
    bool FilterAdjustmentsColapse = false;
    int32_t imageRangeStart = -1024;
    int32_t imageRangeEnd = 7000;
    int32_t volumeRangeStart = 700;
    int32_t volumeRangeEnd = 7000;
    bool rememberLogin = false;
    std::wstring rememberedLogin;
    bool UseUserPictureTag1 = true;
    std::wstring UserPictureTag1;
    bool UseUserPictureTag2 = false;
    std::wstring UserPictureTag2;
    bool UseUserPictureTag3 = false;
    std::wstring UserPictureTag3;
    bool UseUserPictureTag4 = false;
    std::wstring UserPictureTag4;
    bool UseUserPictureTag5 = false;
    std::wstring UserPictureTag5;
    bool ShowToolTips = true;
    bool PrintingsAutoMode = true;
    bool PositioningAutoView = false;
    float SleevesCylinderHeight = 6.0f;
    float SingleSleevesDiameter = 6.0f;
    float DoubleSleevesDiameter = 2.2f;
    float SleevesHeightAboveImplant = 6.0f;
    float SoftTissueMovementMultiplier = 1.0f;

    /// Which steps of the printing workflow run by themselves in automatic mode.
    bool PrintingsAutoMode_RemoveSmallObjects = false;
    bool PrintingsAutoMode_FillSmallHoles = false;
    bool PrintingsAutoMode_AlignEdges = false;
    bool PrintingsAutoMode_AddForms = false;
    bool PrintingsAutoMode_CutByPlanes = false;
    bool PrintingsAutoMode_CreateHollow = false;
    bool PrintingsAutoMode_CutHoles = false;
    bool PrintingsAutoMode_Cut3DText = false;
    bool PrintingsAutoMode_UploadModel = false;
};

/// Every setting of a program run. Callers read and write the members directly and call Save when a lasting
/// one has changed. Used on the GUI thread, but for the two snapshot counters. It may be made before the
/// application object exists.
class ApplicationSettings : public GeneralSettings
{
public:
    /// A camera pose of the 3D view for one tooth.
    struct ViewSetting {
        int32_t Measure = -1; ///< tooth index 0 to 31
        int32_t State = 0;    ///< 0, or 1 plus a state number of the focused object
        float TransX = 0.0f;
        float TransY = 0.0f;
        float TransZ = 0.0f;
        float RotX = 0.0f;
        float RotY = 0.0f;
        float RotZ = 0.0f;
        float Scale = 0.0f;
        bool Lower = false;
        bool Upper = false;

        friend bool operator==(const ViewSetting&, const ViewSetting&) = default;
    };
    struct ShortcutEntry {
        QString qsKeys; ///< as in "Ctrl+Alt+O"; may be empty
        int32_t nMembership = 0;
    };
    struct DatabaseEntry {
        std::wstring DatabaseName;
        std::wstring DatabaseAddress;
        std::wstring DatabaseUsername;
        std::wstring DatabasePassword;
    };
    struct PathSetting {
        bool Value = false; ///< whether the folder is used
        std::wstring Path;
    };
    struct AccountSetting {
        bool RememberLogin = false;
        QString Login;
    };
    /// How the containers for the production service are scrambled; it has to know the same values.
    struct ScramblingSetting {
        QString Key = QStringLiteral("6b1fd2903ae84c75b7065ed1489c23fa"); ///< 16 bytes in hexadecimal
        uint32_t Mask = 0x5A91C37E;
    };
    /// Where the production service and the updates are, and the files by which they are known.
    struct ServiceSetting {
        QString ServiceUrl = QStringLiteral("https://service.velmora.example/ws/HarrowApi?wsdl");
        QString RequestKey;           ///< the service's public RSA key, DER or PEM
        QString ReplyKey;             ///< the private one for its replies
        QString CertificateAuthority; ///< trusted beside the system's
        /// What the editor asks whether there is a newer version.
        QString VersionUrl = QStringLiteral("https://update.velmora.example/zaridu_updater/version.txt");
        /// The folder from which the updater fetches it.
        QString UpdateUrl = QStringLiteral("https://download.velmora.example/velmora/");
        /// The folder with the pages of the online manual; empty without one.
        QString ManualUrl;

        friend bool operator==(const ServiceSetting&, const ServiceSetting&) = default;
    };
    struct StudyFileTag {
        std::string sName;
        uint32_t nTag = 0;
    };

    static constexpr std::array<uint32_t, 4> nVersion = Utils::Version;

    uint32_t Layout = 0;   ///< the theme
    uint32_t Language = 1; ///< 1 to 14; 0 asks for the language at the next start
    PathSetting OpenPath;
    PathSetting UpdatePath;
    std::wstring WorkingDirectory;
    std::wstring ExportDirectory;
    std::array<std::wstring, 4> LastOpenedModels; ///< the most recent first
    std::vector<int32_t> Tabs;
    std::wstring DatabaseServer;
    std::wstring SmsApiLogin;
    std::wstring SmsApiPass;
    bool ResetSoftwareGUI = false;
    std::map<std::wstring, DatabaseEntry> Database;
    AccountSetting SennalAPI;
    /// Not among the values that a reset brings back.
    ScramblingSetting StlxContainer;
    /// Neither.
    ServiceSetting ProductionService;

    /// By the index that the drawing code gives to each element.
    std::map<int32_t, Geometry::Colour> Colors;
    std::map<int32_t, uint32_t> Thickness;
    std::map<int32_t, uint32_t> PlanesSize;
    std::map<int32_t, bool> Arches;
    std::map<int32_t, double> PivotMeasurements; ///< by tooth index
    std::map<int32_t, double> Teeth;             ///< by FDI number
    std::vector<ViewSetting> Views;
    std::map<int32_t, ShortcutEntry> Shortcuts;

    // What follows lives only while the program runs.

    std::unique_ptr<QTranslator> pAppTranslator;
    std::unique_ptr<QTranslator> pQtTranslator;
    std::wstring wsCaseBarcode;
    /// The number of the next mesh snapshot in the barcode folder. Worker threads take it with ++ alone.
    std::atomic<uint32_t> nMaxillaSnapshotCounter = 1;
    std::atomic<uint32_t> nMandibleSnapshotCounter = 1;
    bool bApiLoggedIn = false;
    QString qsApiToken;
    QString qsApiUserId;
    bool bShowMeshEdgeOverlay = false;
    bool bRememberPassword = false;
    std::wstring wsAccountLogin;
    QByteArray wsRememberedPassword; ///< scrambled

    ApplicationSettings(const ApplicationSettings&) = delete;
    ApplicationSettings& operator=(const ApplicationSettings&) = delete;

    /// The one object of the program, made with the first call: the defaults, then the settings file.
    static ApplicationSettings* GetInstance();

    static QString GetSettingsFilePath();
    /// False, and nothing changes, when there is a file that can't be read just now.
    bool Load();
    /// Writes the whole settings file anew. What somebody else has written there since it was read stays, but
    /// for what this program has changed. A file that can't be read is left alone. False when something of
    /// the settings isn't in the file now.
    bool Save();
    /// There may be settings where nobody can get at them: this is no first start.
    bool AreOutOfReach() const;
    void SetDefaults();
    void SetDefaultValues();
    void SetDefaultShortcuts();
    /// Saves as well.
    void SetLanguage(uint32_t nLanguage);
    /// Doesn't save.
    void SetLayout(int32_t nLayout);

    float GetBoneThickness() const { return BoneThickness; }
    float GetSafetyZoneSize() const { return SafetyZoneSize; }
    float GetSoftTissueMovementMultiplier() const { return SoftTissueMovementMultiplier; }
    bool GetGridXY() const { return GridXY; }
    bool GetGridYZ() const { return GridYZ; }
    bool GetGridZX() const { return GridZX; }
    float GetXPosGrid() const { return XPosGrid; }
    float GetYPosGrid() const { return YPosGrid; }
    float GetZPosGrid() const { return ZPosGrid; }
    float GetXRotGrid() const { return XRotGrid; }
    float GetYRotGrid() const { return YRotGrid; }
    float GetZRotGrid() const { return ZRotGrid; }
    static int32_t GetIconSize() { return 32; }
    static std::wstring GetLayoutResourcePath(const std::wstring& wsName);
    static std::wstring GetProductKeyName() { return Utils::ProductKeyName; }
    static std::wstring GetProductName() { return Utils::ProductName; }
    static std::wstring GetCompanyName();
    static std::wstring GetCompanyStreet();
    static std::wstring GetCompanyCity();
    static QString GetModelFileExtension();

    /// Where open dialogs start.
    std::wstring GetOpenPath() const;

    // The application folder in the user's documents and what lies in it; each path ends in a separator.

    static std::wstring GetApplicationDataPath();
    static std::wstring GetAttachmentsPath();
    static std::wstring GetAutosavePath();
    static std::wstring GetDbModelsPath();
    static std::wstring GetImagesPath();
    static std::wstring GetInterviewPath();
    static std::wstring GetLogsPath();
    static std::wstring GetMacroPath();
    static std::wstring GetMetaPath();
    static std::wstring GetModelsPath();
    static std::wstring GetMoviesPath();
    static std::wstring GetStudiesPath();
    static std::wstring GetTemporaryPath();
    /// Creates the folder as well.
    static std::wstring GetUploadPath();
    /// The models folder of the current case; the models folder itself without a barcode.
    std::wstring GetBarcodeModelsPath() const;
    static void CreateFolders();
    /// The uploader's share of the folders.
    static void CreateUploaderFolders();

    /// Tells this computer from others, but not which one it is.
    static std::string GetInstallationId();

    /// Grey for an unknown index.
    Geometry::Colour GetColor(int32_t nIndex) const;
    /// Black or white, whichever stands out against the colour.
    Geometry::Colour GetContrastColor(int32_t nIndex) const;
    uint32_t GetThickness(int32_t nIndex) const;
    int32_t GetPlaneSize(int32_t nIndex) const;
    double GetToothValue(int32_t nTooth) const;
    void SetToothValue(int32_t nTooth, double fValue);
    /// A pose with Measure -1 when there is none.
    ViewSetting GetView(int32_t nMeasure, int32_t nState) const;
    void SetView(const ViewSetting& view);

    /// The tag of new study files.
    static uint32_t GetStudyFileTag();
    /// The tags of the study files that can be read.
    static std::vector<StudyFileTag> GetStudyFileTags();

    void SetRememberedPassword(const std::wstring& wsPassword);
    std::wstring GetRememberedPassword() const;

    void UpdateLastOpenedModels(std::wstring wsPath);

protected:
    ApplicationSettings();
    ~ApplicationSettings();

private:
    void Read(const QDomElement& root);
    void Take(const QByteArray& content);

    void SetDefaultColors();
    void SetDefaultThickness();
    void SetDefaultArches();
    void SetDefaultPivots();
    void SetDefaultViews();
    void SetDefaultTeeth();

    /// What the file held when it was read or written last.
    QByteArray knownContent_;
    /// These settings at that time, in the form of the file.
    QByteArray knownSettings_;
};

} // namespace Kiru
