/*
 * Reads the settings from an XML file and writes them back, with tables of names and member
 * pointers serving both directions. Load hands the content to Take, which parses it and lets Read
 * lay it over the present values; what the file lacks stays as it is, so the defaults have to be
 * in place first. Save writes the text of MakeDocument. If the file has changed in the meantime,
 * it first takes in the new content and puts its own changes on top, found by comparison with
 * knownSettings_.
 */
#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/settingsdamage.h"
#include "kiru/utils/log.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/utils/xmldepth.h"

#include <QDir>
#include <QDomDocument>
#include <QFile>
#include <QFileInfo>
#include <QTextStream>
#include <QXmlStreamWriter>

#include <algorithm>
#include <cmath>
#include <concepts>
#include <initializer_list>
#include <span>
#include <type_traits>
#include <utility>
#include <variant>

namespace Kiru
{

namespace
{

/// How a value stands in the file where its type alone doesn't say it.
enum class Format {
    // The type of the member alone picks the overload of FromText.
    Plain,
    Flag,      ///< a number that is 0 or 1
    Number,    ///< a flag that is read as a number, so that "01" counts as set
    Truncated, ///< a whole number that is read with decimals
    Secret,    ///< never written
};

// One row serves both directions: the type of the member pointer selects the conversion. The
// format matters to ReadSetting, except for Secret, which only WriteSetting heeds.
struct Setting {
    const char* name;
    std::variant<bool GeneralSettings::*, int32_t GeneralSettings::*, uint32_t GeneralSettings::*,
                 uint8_t GeneralSettings::*, float GeneralSettings::*, std::wstring GeneralSettings::*>
        member;
    Format format = Format::Plain;
};

/// The group "General" in the order of the file.
constexpr Setting General[] = {
    {"DecimalSeparator", &GeneralSettings::DecimalSeparator, Format::Flag},
    {"ShowInfoAboutNewVersion", &GeneralSettings::ShowInfoAboutNewVersion},
    {"AppendNameInPictureDialog", &GeneralSettings::AppendNameInPictureDialog},
    {"MaxPicturesWidth", &GeneralSettings::MaxPicturesWidth},
    {"DoNotCropPictures", &GeneralSettings::DoNotCropPictures},
    {"DoNotApplyForRTG", &GeneralSettings::DoNotApplyForRTG},
    {"DoFrontMeasurement", &GeneralSettings::DoFrontMeasurement},
    {"OffsetStep", &GeneralSettings::OffsetStep},
    {"BoneThickness", &GeneralSettings::BoneThickness},
    {"MaxPicturesHeight", &GeneralSettings::MaxPicturesHeight},
    {"EyesDistanceInStereoMode", &GeneralSettings::EyesDistanceInStereoMode},
    {"MaximumRedColorInStereoMode", &GeneralSettings::MaximumRedColorInStereoMode},
    {"MaximumCyanColorInStereoMode", &GeneralSettings::MaximumCyanColorInStereoMode},
    {"InitialSagitalViewRotation", &GeneralSettings::InitialSagitalViewRotation},
    {"AllowOnly1Copy", &GeneralSettings::AllowOnly1Copy},
    {"AllowModCustomWidget", &GeneralSettings::AllowModCustomWidget},
    {"ImagePath", &GeneralSettings::ImagePath},
    {"AttachementPath", &GeneralSettings::AttachementPath},
    {"ExportImagePath", &GeneralSettings::ExportImagePath},
    {"FtpLocalPath", &GeneralSettings::FtpLocalPath},
    {"FtpModeEnabled", &GeneralSettings::FtpModeEnabled},
    {"FtpHostName", &GeneralSettings::FtpHostName},
    {"FtpUserName", &GeneralSettings::FtpUserName},
    {"FtpPassword", &GeneralSettings::FtpPassword, Format::Secret},
    {"FtpImportHostName", &GeneralSettings::FtpImportHostName},
    {"FtpImportUserName", &GeneralSettings::FtpImportUserName},
    {"FtpImportPassword", &GeneralSettings::FtpImportPassword, Format::Secret},
    {"GlobalTransparency", &GeneralSettings::GlobalTransparency},
    {"StartCustomWidget", &GeneralSettings::StartCustomWidget},
    {"AutoRotateModelBracket", &GeneralSettings::AutoRotateModelBracket},
    {"ShowNameCephalometryPoint", &GeneralSettings::ShowNameCephalometryPoint},
    {"ShowHelpCephalometryPicture", &GeneralSettings::ShowHelpCephalometryPicture},
    {"ShowBracketsInArchTab", &GeneralSettings::ShowBracketsInArchTab},
    {"NewContouringAlgorithm", &GeneralSettings::NewContouringAlgorithm},
    {"ShowGridAtStartup", &GeneralSettings::ShowGridAtStartup},
    {"ShowRuler", &GeneralSettings::ShowRuler},
    {"ShowCoordinate", &GeneralSettings::ShowCoordinate},
    {"ExportToXml", &GeneralSettings::ExportToXml},
    {"ExportOcclusionToXml", &GeneralSettings::ExportOcclusionToXml},
    {"DisplayPlanesAtTheEndOfTheMeasurements", &GeneralSettings::DisplayPlanesAtTheEndOfTheMeasurements},
    {"CreateParIndexSegments", &GeneralSettings::CreateParIndexSegments},
    {"DisableUpdate", &GeneralSettings::DisableUpdate},
    {"ShowShiningModel", &GeneralSettings::ShowShiningModel},
    {"UseFullImageThickness", &GeneralSettings::UseFullImageThickness},
    {"ShowImplantsOutlineOnly", &GeneralSettings::ShowImplantsOutlineOnly},
    {"MoveAndRotateImplantsIn3DView", &GeneralSettings::MoveAndRotateImplantsIn3DView},
    {"ShowImportDICOMInformationDialog", &GeneralSettings::ShowImportDICOMInformationDialog},
    {"ShowTips", &GeneralSettings::ShowTips},
    {"ConeSize", &GeneralSettings::ConeSize},
    {"GridXY", &GeneralSettings::GridXY},
    {"GridYZ", &GeneralSettings::GridYZ},
    {"GridZX", &GeneralSettings::GridZX},
    {"XPosGrid", &GeneralSettings::XPosGrid},
    {"YPosGrid", &GeneralSettings::YPosGrid},
    {"ZPosGrid", &GeneralSettings::ZPosGrid},
    {"XRotGrid", &GeneralSettings::XRotGrid},
    {"YRotGrid", &GeneralSettings::YRotGrid},
    {"ZRotGrid", &GeneralSettings::ZRotGrid},
    {"AllowEditTabs", &GeneralSettings::AllowEditTabs},
    {"RotationStep", &GeneralSettings::RotationStep},
    {"TranslationStep", &GeneralSettings::TranslationStep},
    {"SafetyZoneSize", &GeneralSettings::SafetyZoneSize},
    {"SharpenFactor", &GeneralSettings::SharpenFactor},
    {"Show3DObjectsOutlineAnd2DProjection", &GeneralSettings::Show3DObjectsOutlineAnd2DProjection},
    {"mpiVisualizationEnabled", &GeneralSettings::mpiVisualizationEnabled},
    {"FilterAdjustmentsColapse", &GeneralSettings::FilterAdjustmentsColapse},
    {"imageRangeStart", &GeneralSettings::imageRangeStart, Format::Truncated},
    {"imageRangeEnd", &GeneralSettings::imageRangeEnd, Format::Truncated},
    {"volumeRangeStart", &GeneralSettings::volumeRangeStart, Format::Truncated},
    {"volumeRangeEnd", &GeneralSettings::volumeRangeEnd, Format::Truncated},
    {"rememberLogin", &GeneralSettings::rememberLogin},
    {"rememberedLogin", &GeneralSettings::rememberedLogin},
    {"UseUserPictureTag1", &GeneralSettings::UseUserPictureTag1, Format::Number},
    {"UserPictureTag1", &GeneralSettings::UserPictureTag1},
    {"UseUserPictureTag2", &GeneralSettings::UseUserPictureTag2, Format::Number},
    {"UserPictureTag2", &GeneralSettings::UserPictureTag2},
    {"UseUserPictureTag3", &GeneralSettings::UseUserPictureTag3, Format::Number},
    {"UserPictureTag3", &GeneralSettings::UserPictureTag3},
    {"UseUserPictureTag4", &GeneralSettings::UseUserPictureTag4, Format::Number},
    {"UserPictureTag4", &GeneralSettings::UserPictureTag4},
    {"UseUserPictureTag5", &GeneralSettings::UseUserPictureTag5, Format::Number},
    {"UserPictureTag5", &GeneralSettings::UserPictureTag5},
    {"ShowToolTips", &GeneralSettings::ShowToolTips, Format::Number},
    {"PrintingsAutoMode", &GeneralSettings::PrintingsAutoMode, Format::Number},
    {"PositioningAutoView", &GeneralSettings::PositioningAutoView, Format::Number},
    {"SleevesCylinderHeight", &GeneralSettings::SleevesCylinderHeight},
    {"SingleSleevesDiameter", &GeneralSettings::SingleSleevesDiameter},
    {"DoubleSleevesDiameter", &GeneralSettings::DoubleSleevesDiameter},
    {"SleevesHeightAboveImplant", &GeneralSettings::SleevesHeightAboveImplant},
    {"SoftTissueMovementMultiplier", &GeneralSettings::SoftTissueMovementMultiplier},
};

// A group of its own in the file, though its values are members of the same GeneralSettings.
// FindChanges knows it by its name and compares it setting by setting, like General.
constexpr Setting Auto[] = {
    {"PrintingsAutoMode_RemoveSmallObjects", &GeneralSettings::PrintingsAutoMode_RemoveSmallObjects,
     Format::Number},
    {"PrintingsAutoMode_FillSmallHoles", &GeneralSettings::PrintingsAutoMode_FillSmallHoles, Format::Number},
    {"PrintingsAutoMode_AlignEdges", &GeneralSettings::PrintingsAutoMode_AlignEdges, Format::Number},
    {"PrintingsAutoMode_AddForms", &GeneralSettings::PrintingsAutoMode_AddForms, Format::Number},
    {"PrintingsAutoMode_CutByPlanes", &GeneralSettings::PrintingsAutoMode_CutByPlanes, Format::Number},
    {"PrintingsAutoMode_CreateHollow", &GeneralSettings::PrintingsAutoMode_CreateHollow, Format::Number},
    {"PrintingsAutoMode_CutHoles", &GeneralSettings::PrintingsAutoMode_CutHoles, Format::Number},
    {"PrintingsAutoMode_Cut3DText", &GeneralSettings::PrintingsAutoMode_Cut3DText, Format::Number},
    {"PrintingsAutoMode_UploadModel", &GeneralSettings::PrintingsAutoMode_UploadModel, Format::Number},
};

// Shared by ReadViews and WriteViews, so a number added here is both read and written.
constexpr std::pair<const char*, float ApplicationSettings::ViewSetting::*> ViewNumbers[] = {
    {"TransX", &ApplicationSettings::ViewSetting::TransX},
    {"TransY", &ApplicationSettings::ViewSetting::TransY},
    {"TransZ", &ApplicationSettings::ViewSetting::TransZ},
    {"RotX", &ApplicationSettings::ViewSetting::RotX},
    {"RotY", &ApplicationSettings::ViewSetting::RotY},
    {"RotZ", &ApplicationSettings::ViewSetting::RotZ},
    {"Scale", &ApplicationSettings::ViewSetting::Scale},
};

// Texts of the file and values. A text that isn't a number reads as 0.

QString ToText(const std::wstring& value)
{
    return QString::fromStdWString(value);
}

QString ToText(const Geometry::Colour& value)
{
    // A colour stands as one decimal number, which FromText passes back to SetFromRGB.
    return QString::number(value.GetRGB());
}

template <std::integral T>
QString ToText(T value)
{
    // The plus promotes small types to int: a bool stands as 0 or 1, and a uint8_t of 200 as "200"
    // rather than as a character.
    return QString::number(+value);
}

template <std::floating_point T>
QString ToText(T value)
{
    // Six significant digits: 4.16209f gives "4.16209", 1234567.0 gives "1.23457e+06". Two values
    // that differ only beyond that have the same text, so FindChanges sees no difference between
    // them.
    return QString::number(double{value}, 'g', 6);
}

void FromText(const QString& text, std::wstring& value)
{
    value = text.toStdWString();
}

void FromText(const QString& text, Geometry::Colour& value)
{
    value.SetFromRGB(text.toUInt());
}

void FromText(const QString& text, bool& value)
{
    // Only the exact text "1" sets it; "01" and "true" don't. ReadNumberFlag and Format::Number
    // are for the looser reading.
    value = text == QLatin1String("1");
}

void FromText(const QString& text, int32_t& value)
{
    // A number outside the range of the type gives 0 as well.
    value = text.toInt();
}

void FromText(const QString& text, uint32_t& value)
{
    value = text.toUInt();
}

void FromText(const QString& text, uint8_t& value)
{
    // Keeps the lowest eight bits of a larger number: "300" becomes 44.
    value = static_cast<uint8_t>(text.toInt());
}

void FromText(const QString& text, double& value)
{
    value = text.toDouble();
    // QString also reads "inf" and "nan", and gives infinity for a number that is too large. Only
    // finite values may reach the settings.
    if (!std::isfinite(value))
        value = 0.0;
}

void FromText(const QString& text, float& value)
{
    value = text.toFloat();
    // The range of float is the narrower one: "1e39" would still be finite as a double, but is
    // infinite here and so becomes 0.
    if (!std::isfinite(value))
        value = 0.0f;
}

// Lets a whole number be read from a text with decimals, where toInt would fail and give 0: "12.9"
// becomes 12 and "-3.7" becomes -3. It goes through float, so beyond 16777216 not every whole
// number is met exactly.
int32_t ToTruncated(const QString& text)
{
    float value = 0.0f;
    FromText(text, value);
    // This is 2 to the power of 31, which float holds exactly, unlike the largest int32_t, one
    // less. Hence the upper bound is exclusive and the lower one inclusive. A cast from outside
    // this range would be undefined.
    constexpr float Limit = 2147483648.0f;
    return value >= -Limit && value < Limit ? static_cast<int32_t>(value) : 0;
}

QString WriteSetting(const GeneralSettings& settings, const Setting& setting)
{
    // The element is still written, with an empty Value, and reading that back empties the member.
    if (setting.format == Format::Secret)
        return {};
    // The variant knows which type of member it points to, so the matching ToText is chosen at
    // compile time for each alternative.
    return std::visit([&](auto member) { return ToText(settings.*member); }, setting.member);
}

void ReadSetting(GeneralSettings& settings, const Setting& setting, const QString& text)
{
    std::visit(
        [&](auto member) {
            auto& value = settings.*member;
            // Formats concern only flags and whole numbers, bool being an integral type too. Texts
            // and float members go straight to FromText.
            if constexpr (std::integral<std::remove_reference_t<decltype(value)>>) {
                switch (setting.format) {
                case Format::Flag:
                    value = text == QLatin1String("1");
                    return;
                // Like FromText for a bool, but for a member that is a number: "2" gives 0, not 2.
                case Format::Number:
                    value = text.toInt() == 1;
                    return;
                case Format::Truncated:
                    value = ToTruncated(text);
                    return;
                // Plain ends up at FromText. The secrets are texts and don't come here at all, so
                // one that stands in the file is still read.
                default:
                    break;
                }
            }
            FromText(text, value);
        },
        setting.member);
}

// Reading.

template <class T>
void ReadAttribute(const QDomElement& element, const char* name, T& value)
{
    // The rule on which reading rests: a missing attribute leaves the value alone. A null element
    // has no attributes, so callers needn't check whether the element was found.
    if (element.hasAttribute(name))
        FromText(element.attribute(name), value);
}

void ReadNumberFlag(const QDomElement& element, const char* name, bool& value)
{
    // By number, so "01" sets the flag, while "2" or a text that is no number clears it.
    if (element.hasAttribute(name))
        value = element.attribute(name).toInt() == 1;
}

template <class Visit>
void ForEachChild(const QDomElement& group, Visit visit)
{
    // A null group has a null first child, so a missing group means no visits. The next sibling is
    // sought after the visit, so a visitor must not remove its child from the document.
    for (QDomElement child = group.firstChildElement(); !child.isNull(); child = child.nextSiblingElement())
        visit(child);
}

void ReadSettings(const QDomElement& group, std::span<const Setting> settings, GeneralSettings& values)
{
    // Children are matched by tag name, whatever their order. Unknown names are skipped, and if a
    // name occurs twice, the later one wins.
    ForEachChild(group, [&](const QDomElement& child) {
        const auto setting = std::find_if(settings.begin(), settings.end(), [&](const Setting& candidate) {
            return child.tagName() == QLatin1String(candidate.name);
        });
        if (setting != settings.end() && child.hasAttribute("Value"))
            ReadSetting(values, *setting, child.attribute("Value"));
    });
}

/// Changes the entries that the table has; others are ignored.
template <class T>
void ReadTable(const QDomElement& group, std::map<int32_t, T>& table)
{
    ForEachChild(group, [&](const QDomElement& child) {
        if (!child.hasAttribute("Index"))
            return;
        // Only the Index counts, not the number in the element's name. Searching instead of using
        // operator[] keeps the file from adding keys: the default Thickness has no entry 7, so one
        // from the file is passed over. An empty table stays empty.
        const auto entry = table.find(static_cast<int32_t>(child.attribute("Index").toUInt()));
        if (entry != table.end())
            ReadAttribute(child, "Value", entry->second);
    });
}

void ReadShortcuts(const QDomElement& group, std::map<int32_t, ApplicationSettings::ShortcutEntry>& shortcuts)
{
    ForEachChild(group, [&](const QDomElement& child) {
        // A shortcut is replaced as a whole, keys and membership together, so an incomplete
        // element changes nothing.
        if (!child.hasAttribute("Index") || !child.hasAttribute("Value") || !child.hasAttribute("Membership"))
            return;
        const auto entry = shortcuts.find(static_cast<int32_t>(child.attribute("Index").toUInt()));
        if (entry != shortcuts.end())
            entry->second = {child.attribute("Value"), child.attribute("Membership").toInt()};
    });
}

void ReadViews(const QDomElement& group, ApplicationSettings& settings)
{
    // What a pose leaves out is as in the one before it.
    ApplicationSettings::ViewSetting view{.Scale = 1.0f};
    // The view lives outside the loop for that reason: if the first pose has Scale 1.5 and the
    // second has none, both get 1.5. Without any Scale the first gets 1.
    ForEachChild(group, [&](const QDomElement& child) {
        // The one value that doesn't carry over. Otherwise a pose without Measure would pass for
        // the one before it.
        view.Measure = -1;
        ReadAttribute(child, "Measure", view.Measure);
        ReadAttribute(child, "State", view.State);
        for (const auto& [name, member] : ViewNumbers)
            ReadAttribute(child, name, view.*member);
        ReadNumberFlag(child, "Lower", view.Lower);
        ReadNumberFlag(child, "Upper", view.Upper);
        settings.SetView(view);
    });
}

void ReadPath(const QDomElement& element, ApplicationSettings::PathSetting& path)
{
    ReadAttribute(element, "Value", path.Value);
    ReadAttribute(element, "Path", path.Path);
}

void ReadPaths(const QDomElement& group, ApplicationSettings& settings)
{
    ForEachChild(group, [&](const QDomElement& child) {
        // An ImagePath on this element wins over that of the group General, because Read takes
        // General first. MakeDocument writes it only in General.
        if (child.tagName() == QLatin1String("OpenPath")) {
            ReadPath(child, settings.OpenPath);
            ReadAttribute(child, "ImagePath", settings.ImagePath);
        } else if (child.tagName() == QLatin1String("UpdatePath")) {
            ReadPath(child, settings.UpdatePath);
        }
    });
}

void ReadTabs(const QDomElement& group, std::vector<int32_t>& tabs)
{
    // The list is replaced, not merged. A missing group keeps the present tabs, whereas an empty
    // one means that there are none. Read relies on this when it gets a document from FindChanges
    // that holds only some of the groups.
    if (!group.isNull())
        tabs.clear();
    ForEachChild(group, [&](const QDomElement& child) {
        if (child.tagName() == QLatin1String("Tab") && child.hasAttribute("Value"))
            tabs.push_back(child.attribute("Value").toInt());
    });
}

void ReadLastOpenedModels(const QDomElement& group, std::array<std::wstring, 4>& models)
{
    ForEachChild(group, [&](const QDomElement& child) {
        if (child.tagName() != QLatin1String("Model") || !child.hasAttribute("Index"))
            return;
        const int nSlot = child.attribute("Index").toInt();
        // The index comes from the file and operator[] checks nothing, so only 0 to 3 may pass.
        if (nSlot >= 0 && nSlot < static_cast<int>(models.size()))
            ReadAttribute(child, "Path", models[nSlot]);
    });
}

/// Only whole rows count, and the first of each key.
void ReadDatabase(const QDomElement& group, std::map<std::wstring, ApplicationSettings::DatabaseEntry>& table)
{
    ForEachChild(group, [&](const QDomElement& child) {
        // The return leaves only the visit of this child, so the rows after an incomplete one are
        // still read.
        for (const char* name :
             {"Index", "DatabaseName", "DatabaseAddress", "DatabaseUsername", "DatabasePassword"})
            if (!child.hasAttribute(name))
                return;
        // An entry that is already in the table stays untouched, also when it stems from an
        // earlier read and the file now says something else.
        table.try_emplace(child.attribute("Index").toStdWString(),
                          ApplicationSettings::DatabaseEntry{
                              child.attribute("DatabaseName").toStdWString(),
                              child.attribute("DatabaseAddress").toStdWString(),
                              child.attribute("DatabaseUsername").toStdWString(),
                              child.attribute("DatabasePassword").toStdWString(),
                          });
    });
}

// Writing.

/// Without what no XML file can hold: a control character in the name of a file would spoil all of it.
QString ToXmlText(const QString& text)
{
    std::wstring valid = text.toStdWString();
    // Below 0x20 XML 1.0 allows only tab, line feed and carriage return. The characters go without
    // a replacement: a name with the control character 1 between "a" and "b" becomes "ab".
    std::erase_if(valid, [](wchar_t c) {
        return (c < 0x20 && c != L'\t' && c != L'\n' && c != L'\r') || c == 0xFFFE || c == 0xFFFF;
    });
    return QString::fromStdWString(valid);
}

using Attributes = std::initializer_list<std::pair<const char*, QString>>;

void WriteElement(QXmlStreamWriter& xml, const QString& name, Attributes attributes)
{
    // The writer leaves the tag open until something other than an attribute follows. That is why
    // WriteViews can add more attributes after this function has returned.
    xml.writeEmptyElement(name);
    for (const auto& [key, value] : attributes)
        xml.writeAttribute(key, ToXmlText(value));
}

template <class Write>
void WriteGroup(QXmlStreamWriter& xml, const char* name, Write writeChildren)
{
    // The group is written even if it has no children. For the tabs this makes the difference
    // between an empty list and none given.
    xml.writeStartElement(name);
    writeChildren();
    xml.writeEndElement();
}

void WriteSettings(QXmlStreamWriter& xml, const char* group, std::span<const Setting> settings,
                   const GeneralSettings& values)
{
    WriteGroup(xml, group, [&] {
        // Writes each row, also those with default values, so that FindChanges finds a counterpart
        // for each setting by its name.
        for (const Setting& setting : settings)
            WriteElement(xml, setting.name, {{"Value", WriteSetting(values, setting)}});
    });
}

template <class T>
void WriteTable(QXmlStreamWriter& xml, const char* group, const QString& prefix,
                const std::map<int32_t, T>& table)
{
    WriteGroup(xml, group, [&] {
        // A map is walked in ascending order of its keys, so equal tables give equal text, on
        // which the comparisons in Save and FindChanges depend. Colour 27 becomes the element
        // Color_27 with Index 27; the name is not used for reading.
        for (const auto& [nIndex, value] : table)
            WriteElement(xml, prefix + ToText(nIndex), {{"Index", ToText(nIndex)}, {"Value", ToText(value)}});
    });
}

void WriteViews(QXmlStreamWriter& xml, const std::vector<ApplicationSettings::ViewSetting>& views)
{
    WriteGroup(xml, "Views", [&] {
        for (const ApplicationSettings::ViewSetting& view : views) {
            WriteElement(xml, "View", {{"Measure", ToText(view.Measure)}, {"State", ToText(view.State)}});
            // These join the View element that WriteElement has left open, so no other element may
            // be written in between. All the numbers are written, so a view from this file takes
            // nothing from the one before it.
            for (const auto& [name, member] : ViewNumbers)
                xml.writeAttribute(name, ToText(view.*member));
            xml.writeAttribute("Lower", ToText(view.Lower));
            xml.writeAttribute("Upper", ToText(view.Upper));
        }
    });
}

void WriteLastOpenedModels(QXmlStreamWriter& xml, const std::array<std::wstring, 4>& models)
{
    WriteGroup(xml, "LastOpenedModels", [&] {
        // Empty slots are left out, and the Index keeps the others in their places: with slots 0
        // and 2 in use, the elements have Index 0 and 2.
        for (std::size_t nSlot = 0; nSlot < models.size(); ++nSlot)
            if (!models[nSlot].empty())
                WriteElement(xml, "Model", {{"Path", ToText(models[nSlot])}, {"Index", ToText(nSlot)}});
    });
}

void WriteShortcuts(QXmlStreamWriter& xml,
                    const std::map<int32_t, ApplicationSettings::ShortcutEntry>& shortcuts)
{
    WriteGroup(xml, "Shortcuts", [&] {
        // Entries with another membership, such as the defaults with 2, don't get into the file.
        for (const auto& [nIndex, shortcut] : shortcuts)
            if (shortcut.nMembership == 0 || shortcut.nMembership == 1)
                WriteElement(xml, "Shortcut",
                             {{"Index", ToText(nIndex)},
                              {"Value", shortcut.qsKeys},
                              {"Membership", ToText(shortcut.nMembership)}});
    });
}

void WriteDatabase(QXmlStreamWriter& xml,
                   const std::map<std::wstring, ApplicationSettings::DatabaseEntry>& table)
{
    WriteGroup(xml, "Database", [&] {
        // The rows are numbered in the order of the keys, and the key itself is the Index. The
        // attribute for the password stays empty but has to be there, since ReadDatabase skips a
        // row that lacks one of the five.
        for (int nRow = 0; const auto& [key, entry] : table)
            WriteElement(xml, "Database_" + ToText(nRow++),
                         {{"Index", ToText(key)},
                          {"DatabaseName", ToText(entry.DatabaseName)},
                          {"DatabaseAddress", ToText(entry.DatabaseAddress)},
                          {"DatabaseUsername", ToText(entry.DatabaseUsername)},
                          {"DatabasePassword", {}}});
    });
}

using ServiceSetting = ApplicationSettings::ServiceSetting;
// Serves reading and writing alike, so an address or key added here needs no further code in Read
// or MakeDocument.
constexpr std::pair<const char*, QString ServiceSetting::*> ServiceAttributes[] = {
    {"ServiceUrl", &ServiceSetting::ServiceUrl},
    {"RequestKey", &ServiceSetting::RequestKey},
    {"ReplyKey", &ServiceSetting::ReplyKey},
    {"CertificateAuthority", &ServiceSetting::CertificateAuthority},
    {"VersionUrl", &ServiceSetting::VersionUrl},
    {"UpdateUrl", &ServiceSetting::UpdateUrl},
    {"ManualUrl", &ServiceSetting::ManualUrl},
};

// The text must depend on nothing but the settings, as Save compares it byte by byte with the
// file. The order of the calls fixes the order in the file only; Read looks the groups up by name.
// A change to the layout of the text makes the next Save write the file anew.
QByteArray MakeDocument(const ApplicationSettings& settings)
{
    QByteArray content;
    QXmlStreamWriter xml(&content);
    xml.setAutoFormatting(true);
    xml.setAutoFormattingIndent(1);
    xml.writeStartDocument();
    xml.writeDTD("<!DOCTYPE settings>");
    xml.writeStartElement("ApplicationSettings");
    WriteSettings(xml, "General", General, settings);
    WriteViews(xml, settings.Views);
    WriteTable(xml, "Colors", "Color_", settings.Colors);
    WriteSettings(xml, "Auto", Auto, settings);
    WriteTable(xml, "Thickness", "Thickness_", settings.Thickness);
    WriteTable(xml, "PlanesSize", "PlaneSize_", settings.PlanesSize);
    WriteTable(xml, "Arches", "Arches_", settings.Arches);
    WriteTable(xml, "PivotMeasurements", "Pivot_", settings.PivotMeasurements);
    WriteGroup(xml, "Paths", [&] {
        WriteElement(xml, "OpenPath",
                     {{"Value", ToText(settings.OpenPath.Value)}, {"Path", ToText(settings.OpenPath.Path)}});
        WriteElement(
            xml, "UpdatePath",
            {{"Value", ToText(settings.UpdatePath.Value)}, {"Path", ToText(settings.UpdatePath.Path)}});
    });
    WriteGroup(xml, "Tabs", [&] {
        for (const int32_t nTab : settings.Tabs)
            WriteElement(xml, "Tab", {{"Value", ToText(nTab)}});
    });
    WriteElement(xml, "Layout", {{"Value", ToText(settings.Layout)}});
    WriteLastOpenedModels(xml, settings.LastOpenedModels);
    // Without an element, reading leaves the member as it is. The same goes for the two
    // directories below.
    if (!settings.DatabaseServer.empty())
        WriteElement(xml, "DatabaseServer", {{"Value", ToText(settings.DatabaseServer)}});
    WriteElement(xml, "SmsApiLogin", {{"Value", ToText(settings.SmsApiLogin)}});
    // The element is there for Read, but the password itself is not written.
    WriteElement(xml, "SmsApiPass", {{"Value", {}}});
    WriteElement(xml, "ResetSoftwareGUI", {{"Value", ToText(settings.ResetSoftwareGUI)}});
    if (!settings.WorkingDirectory.empty())
        WriteElement(xml, "WorkingDirectory", {{"Path", ToText(settings.WorkingDirectory)}});
    if (!settings.ExportDirectory.empty())
        WriteElement(xml, "ExportDirectory", {{"Path", ToText(settings.ExportDirectory)}});
    WriteShortcuts(xml, settings.Shortcuts);
    WriteGroup(xml, "Teeth", [&] {
        for (const auto& [nTooth, fValue] : settings.Teeth)
            WriteElement(xml, "Tooth", {{"Index", ToText(nTooth)}, {"Value", ToText(fValue)}});
    });
    WriteElement(xml, "Language", {{"Value", ToText(settings.Language)}});
    WriteDatabase(xml, settings.Database);
    WriteElement(
        xml, "SennalAPI",
        {{"RememberLogin", ToText(settings.SennalAPI.RememberLogin)}, {"Login", settings.SennalAPI.Login}});
    WriteElement(xml, "StlxContainer",
                 {{"Key", settings.StlxContainer.Key}, {"Mask", ToText(settings.StlxContainer.Mask)}});
    // Started by hand instead of with WriteElement, as the attributes come from a table and not
    // from a fixed list.
    xml.writeEmptyElement("ProductionService");
    for (const auto& [name, pValue] : ServiceAttributes)
        xml.writeAttribute(name, settings.ProductionService.*pValue);
    // Also closes ApplicationSettings, which is still open.
    xml.writeEndDocument();
    return content;
}

/// What differs in the later document: whole groups, but of the flat ones with a name for each setting only
/// these.
QDomDocument FindChanges(const QByteArray& before, const QByteArray& now)
{
    // The text of a node with all that is below it, so one comparison covers a whole group. A null
    // node gives an empty text, so an element that the earlier document lacks always counts as
    // changed.
    const auto toText = [](const QDomNode& node) {
        QString text;
        QTextStream stream(&text);
        node.save(stream, 0);
        return text;
    };
    // Drops an element that is the same in both, and otherwise goes down into the flat groups
    // only. If ShowRuler has changed, General remains with that one child; if one colour has
    // changed, all of Colors remains. The lambda gets itself as an argument to call itself, for
    // which its return type has to be written out.
    const auto removeSame = [&](QDomElement element, const QDomElement& old, const auto& self) -> void {
        const QString name = element.tagName();
        if (toText(element) == toText(old))
            element.parentNode().removeChild(element);
        else if (name == "ApplicationSettings" || name == "General" || name == "Auto")
            for (QDomElement child = element.firstChildElement(), next; !child.isNull(); child = next) {
                // Taken before the call, since that may remove the child, and a removed node has
                // no sibling to go on to.
                next = child.nextSiblingElement();
                self(child, old.firstChildElement(child.tagName()), self);
            }
    };
    QDomDocument old, changes;
    // With nothing known from before, this document stays empty, and so everything in the later
    // one counts as changed.
    old.setContent(before);
    changes.setContent(now);
    // If nothing differs, the root goes as well. Read then gets a null element and finds no group
    // in it.
    removeSame(changes.documentElement(), old.documentElement(), removeSame);
    return changes;
}

/// All programs meet the same file at their starts, so the same content is kept once.
std::wstring KeepDamagedFile(const QByteArray& content)
{
    // Four characters are the ending ".xml", so "Settings.xml" leads to "Settings_damaged.xml",
    // then to "Settings_damaged_2.xml" and so on.
    const QString stem = ApplicationSettings::GetSettingsFilePath().chopped(4) + "_damaged";
    QString path = stem + ".xml";
    // Stops at the first name that is free. A kept file that can't be opened counts as a different
    // one, so it is never overwritten.
    for (int n = 2; QFile::exists(path); ++n) {
        if (QFile kept(path); kept.open(QIODevice::ReadOnly) && kept.readAll() == content)
            return path.toStdWString();
        path = stem + QString("_%1.xml").arg(n);
    }
    return Utils::ReplaceFile(path.toStdWString(), {content.constData(), static_cast<size_t>(content.size())})
               ? path.toStdWString()
               : std::wstring();
}

/// The program's own settings are read before main begins.
std::optional<SettingsDamage>& LastDamage()
{
    // Made at the first call and not at a point that depends on the order of static objects across
    // files, so a Load before main can already use it.
    static std::optional<SettingsDamage> damage;
    return damage;
}

} // namespace

QString ApplicationSettings::GetSettingsFilePath()
{
    // KeepDamagedFile cuts off the last four characters, so the ending has to keep that length.
    return QString::fromStdWString(GetApplicationDataPath() + GetProductName() + L"Settings.xml");
}

const std::optional<SettingsDamage>& GetSettingsDamage()
{
    return LastDamage();
}

bool ApplicationSettings::Load()
{
    // If the file can't be read, the settings stay as they are and the result is false.
    const std::optional<QByteArray> content = Utils::ReadIfAny(GetSettingsFilePath());
    if (content)
        Take(*content);
    // The basis for FindChanges is the settings as this program writes them, not the text of the
    // file, so that only real changes show up later. Without content it is set just once, from the
    // present values; a later failure must not pass off changes made since as known.
    if (content || knownSettings_.isNull())
        knownSettings_ = MakeDocument(*this);
    return content.has_value();
}

void ApplicationSettings::Take(const QByteArray& content)
{
    // The report concerns the last content only, so an intact file clears an earlier one.
    LastDamage().reset();
    // Set even if the content turns out to be damaged. Save then regards the file as known and
    // replaces it instead of merging with it, which is why a copy is kept below.
    knownContent_ = content;
    // An empty file has nothing to read and doesn't count as damaged.
    if (content.isEmpty())
        return;
    QDomDocument document;
    SettingsDamage damage;
    // The depth is checked first, so content that is nested too deeply never reaches the parser.
    // The line stays 0 then, and the document stays empty.
    if (Utils::IsNestedTooDeeply(content) || !document.setContent(content, nullptr, &damage.nLine)) {
        damage.keptAs = KeepDamagedFile(content);
        LastDamage() = damage;
        Utils::Log("ApplicationSettings::Take no XML in line %d", damage.nLine);
    }
    // Runs after damage too, with whatever the parser has put into the document.
    Read(document.documentElement());
}

void ApplicationSettings::Read(const QDomElement& root)
{
    // Gives a null element for a missing group, which the readers below pass over. So the same
    // method serves a whole file and the few groups that FindChanges leaves.
    const auto find = [&](const char* name) { return root.firstChildElement(name); };

    ReadSettings(find("General"), General, *this);
    // The file may hold any number: 9 becomes 5, and -1 becomes 0.
    SharpenFactor = std::clamp(SharpenFactor, 0, 5);
    ReadViews(find("Views"), *this);
    ReadTable(find("Colors"), Colors);
    ReadSettings(find("Auto"), Auto, *this);
    ReadTable(find("Thickness"), Thickness);
    ReadTable(find("PlanesSize"), PlanesSize);
    ReadTable(find("Arches"), Arches);
    ReadTable(find("PivotMeasurements"), PivotMeasurements);
    ReadTabs(find("Tabs"), Tabs);
    ReadPaths(find("Paths"), *this);
    ReadAttribute(find("Layout"), "Value", Layout);
    // Passes the value through the setter, also when the file has no Layout; then it is the
    // present one.
    SetLayout(static_cast<int32_t>(Layout));
    ReadLastOpenedModels(find("LastOpenedModels"), LastOpenedModels);
    ReadDatabase(find("Database"), Database);
    if (const QDomElement account = find("SennalAPI");
        account.hasAttribute("RememberLogin") && account.hasAttribute("Login")) {
        ReadNumberFlag(account, "RememberLogin", SennalAPI.RememberLogin);
        SennalAPI.Login = account.attribute("Login");
    }
    if (const QDomElement container = find("StlxContainer"); container.hasAttribute("Key")) {
        StlxContainer.Key = container.attribute("Key");
        // A mask counts only together with a key.
        ReadAttribute(container, "Mask", StlxContainer.Mask);
    }
    // The second argument is the present value, so it stays where the attribute is missing. An
    // attribute that is there but empty replaces it.
    for (const auto& [name, pValue] : ServiceAttributes)
        ProductionService.*pValue = find("ProductionService").attribute(name, ProductionService.*pValue);
    ReadAttribute(find("ExportDirectory"), "Path", ExportDirectory);
    ReadAttribute(find("WorkingDirectory"), "Path", WorkingDirectory);
    ReadAttribute(find("SmsApiLogin"), "Value", SmsApiLogin);
    ReadAttribute(find("SmsApiPass"), "Value", SmsApiPass);
    ReadAttribute(find("ResetSoftwareGUI"), "Value", ResetSoftwareGUI);
    ReadAttribute(find("DatabaseServer"), "Value", DatabaseServer);
    ReadShortcuts(find("Shortcuts"), Shortcuts);
    ReadTable(find("Teeth"), Teeth);
    ReadAttribute(find("Language"), "Value", Language);
}

bool ApplicationSettings::Save()
{
    const QString path = GetSettingsFilePath();
    const std::optional<QByteArray> content = Utils::ReadIfAny(path);
    // Content that can't be read could not be merged either, and writing would lose it.
    if (!content)
        return false;
    // Another program has written the file since this one last read or wrote it. An empty file has
    // nothing to merge.
    if (!content->isEmpty() && *content != knownContent_) {
        // The order matters: Take overwrites the present values with those of the file, so the own
        // changes have to be found before it and laid on top after it. If this program has changed
        // ShowRuler and another one the Language, both are kept; where both changed the same
        // setting, this program's value wins.
        const QDomDocument changes = FindChanges(knownSettings_, MakeDocument(*this));
        Take(*content);
        Read(changes.documentElement());
    }
    // Built only now, since the merge may have changed the settings.
    const QByteArray document = MakeDocument(*this);
    // Where nothing was changed, nothing can be lost.
    if (document != *content &&
        !Utils::ReplaceFile(path.toStdWString(),
                            {document.constData(), static_cast<size_t>(document.size())}))
        return false;
    // Moved on only after success. After a failure the unsaved changes still differ from
    // knownSettings_, and the next merge finds them.
    knownContent_ = knownSettings_ = document;
    return true;
}

bool ApplicationSettings::AreOutOfReach() const
{
    const QFileInfo file(GetSettingsFilePath());
    // Nothing has been read or saved so far, although the file has content or its folder is
    // missing. With the folder there and no file yet, as at a first start, the size is 0 and the
    // result false.
    return knownContent_.isEmpty() && (file.size() > 0 || !file.dir().exists());
}

} // namespace Kiru
