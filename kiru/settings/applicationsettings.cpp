#include "kiru/settings/applicationsettings.h"

#include "kiru/utils/paths.h"

#include <QCoreApplication>
#include <QCryptographicHash>
#include <QRandomGenerator>
#include <QSysInfo>
#include <QTranslator>

#include <algorithm>

namespace Kiru
{

namespace
{

/// Applied a second time, it gives the text back. The key is new with every run, for the result is never
/// stored.
QByteArray Scramble(QByteArray text)
{
    static const QByteArray Key = [] {
        QByteArray key(30, '\0');
        for (char& character : key)
            character = static_cast<char>(QRandomGenerator::system()->generate());
        return key;
    }();
    for (int i = 0; i < text.size(); ++i)
        text[i] = static_cast<char>(text.at(i) ^ Key.at(i % Key.size()));
    return text;
}

const std::map<std::string, uint32_t>& GetFormatTags()
{
    static const std::map<std::string, uint32_t> Tags = {
        {"2tc", 0x435432}, {"zev", 0x60455A}, {"zev2", 0x05455A}, {"easy", 0x445345}, {"kqz", 0x5A514B},
    };
    return Tags;
}

template <class Table>
auto FindOr(const Table& table, int32_t nIndex, typename Table::mapped_type otherwise)
{
    const auto entry = table.find(nIndex);
    return entry == table.end() ? otherwise : entry->second;
}

} // namespace

ApplicationSettings::ApplicationSettings()
{
    SetDefaults();
    Load();
}

ApplicationSettings::~ApplicationSettings() = default;

ApplicationSettings* ApplicationSettings::GetInstance()
{
    static ApplicationSettings Instance;
    return &Instance;
}

void ApplicationSettings::SetDefaults()
{
    Layout = 0;
    SetDefaultValues();
    Language = 1;
    pAppTranslator = std::make_unique<QTranslator>();
    pQtTranslator = std::make_unique<QTranslator>();
    SetDefaultShortcuts();
}

void ApplicationSettings::SetDefaultValues()
{
    static_cast<GeneralSettings&>(*this) = {};
    AttachementPath = GetAttachmentsPath();
    UserPictureTag1 = QCoreApplication::translate("QLabel", "Set_Me_In_Settings").toStdWString();
    WorkingDirectory = GetModelsPath();
    ExportDirectory = GetModelsPath();
    OpenPath.Value = false;
    UpdatePath.Value = false;
    SetDefaultColors();
    SetDefaultThickness();
    PlanesSize = {{3, 2}, {5, 2}};
    SetDefaultArches();
    SetDefaultPivots();
    SetDefaultViews();
    SetDefaultTeeth();
}

void ApplicationSettings::SetLanguage(uint32_t nLanguage)
{
    Language = nLanguage;
    Save();
}

void ApplicationSettings::SetLayout(int32_t nLayout)
{
    // The themes 2 to 4 are gone; their users get the standard one.
    Layout = nLayout >= 2 && nLayout <= 4 ? 0 : static_cast<uint32_t>(nLayout);
}

std::wstring ApplicationSettings::GetLayoutResourcePath(const std::wstring& wsName)
{
    return L":/layout_zaridu/" + wsName;
}

std::wstring ApplicationSettings::GetCompanyName()
{
    return L"Brisvane";
}

std::wstring ApplicationSettings::GetCompanyStreet()
{
    return L"1 Plaster Street";
}

std::wstring ApplicationSettings::GetCompanyCity()
{
    return L"Brisvane City";
}

QString ApplicationSettings::GetModelFileExtension()
{
    return QStringLiteral("qz7");
}

std::string ApplicationSettings::GetInstallationId()
{
    QByteArray id = QSysInfo::machineUniqueId();
    if (id.isEmpty())
        id = QSysInfo::machineHostName().toUtf8();
    id.append(QString::fromStdWString(GetProductName()).toUtf8());
    return QCryptographicHash::hash(id, QCryptographicHash::Sha256).toHex().left(16).toStdString();
}

std::wstring ApplicationSettings::GetOpenPath() const
{
    const std::wstring& folder = OpenPath.Value ? OpenPath.Path : WorkingDirectory;
    // Its disk may be away, or the documents have moved. Dialogs would begin among the program's own files.
    return Utils::FileExists(folder) ? folder : GetModelsPath();
}

Geometry::Colour ApplicationSettings::GetColor(int32_t nIndex) const
{
    Geometry::Colour grey;
    grey.SetRGB(127, 127, 127);
    return FindOr(Colors, nIndex, grey);
}

Geometry::Colour ApplicationSettings::GetContrastColor(int32_t nIndex) const
{
    return GetColor(nIndex).r > 0.49f ? Geometry::Colour(0, 0, 0, 1) : Geometry::Colour(1, 1, 1, 1);
}

uint32_t ApplicationSettings::GetThickness(int32_t nIndex) const
{
    return FindOr(Thickness, nIndex, 2);
}

int32_t ApplicationSettings::GetPlaneSize(int32_t nIndex) const
{
    return static_cast<int32_t>(FindOr(PlanesSize, nIndex, 1));
}

double ApplicationSettings::GetToothValue(int32_t nTooth) const
{
    return FindOr(Teeth, nTooth, 0.0);
}

void ApplicationSettings::SetToothValue(int32_t nTooth, double fValue)
{
    Teeth[nTooth] = fValue;
}

ApplicationSettings::ViewSetting ApplicationSettings::GetView(int32_t nMeasure, int32_t nState) const
{
    for (const ViewSetting& view : Views)
        if (view.Measure == nMeasure && view.State == nState)
            return view;
    return {};
}

void ApplicationSettings::SetView(const ViewSetting& view)
{
    for (ViewSetting& old : Views) {
        if (old.Measure == view.Measure && old.State == view.State) {
            old = view;
            return;
        }
    }
    Views.push_back(view);
}

uint32_t ApplicationSettings::GetStudyFileTag()
{
    return GetFormatTags().at("kqz");
}

std::vector<ApplicationSettings::StudyFileTag> ApplicationSettings::GetStudyFileTags()
{
    const auto& tags = GetFormatTags();
    return {{"zev", tags.at("zev")}, {"qz7", tags.at("kqz")}, {"zev2", tags.at("zev2")}};
}

void ApplicationSettings::SetRememberedPassword(const std::wstring& wsPassword)
{
    wsRememberedPassword = Scramble(QString::fromStdWString(wsPassword).toUtf8());
}

std::wstring ApplicationSettings::GetRememberedPassword() const
{
    return QString::fromUtf8(Scramble(wsRememberedPassword)).toStdWString();
}

void ApplicationSettings::UpdateLastOpenedModels(std::wstring wsPath)
{
    // The path's old place is filled from above; a new path pushes out the oldest.
    const auto found = std::find(LastOpenedModels.rbegin(), LastOpenedModels.rend(), wsPath);
    const auto end = found == LastOpenedModels.rend() ? LastOpenedModels.end() : found.base();
    std::rotate(LastOpenedModels.begin(), end - 1, end);
    LastOpenedModels.front() = std::move(wsPath);
}

} // namespace Kiru
