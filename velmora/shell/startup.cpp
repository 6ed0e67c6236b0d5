#include "velmora/shell/startup.h"

#include "kiru/components/dialogs/languagedialog.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/installerfile.h"
#include "kiru/settings/settingsdamage.h"
#include "kiru/settings/uploadpaths.h"
#include "kiru/utils/log.h"
#include "kiru/utils/network/updater.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/replacingfile.h"
#include "platform/system.h"
#include "velmora/tabs/tooltab.h"

#include <QAbstractSlider>
#include <QAbstractSpinBox>
#include <QApplication>
#include <QComboBox>
#include <QDeadlineTimer>
#include <QDir>
#include <QFile>
#include <QKeyEvent>
#include <QLibraryInfo>
#include <QLocale>
#include <QMessageBox>
#include <QProxyStyle>
#include <QScreen>
#include <QSplashScreen>
#include <QTimer>
#include <QTranslator>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdlib>
#include <ctime>
#include <new>

namespace Kiru::Shell
{

using namespace std::chrono_literals;

namespace
{

/// By the language's number in the settings, which begins with 1.
const char* const LanguageCodes[]{"en", "pl", "it", "ar", "ru", "uk", "sk",
                                  "cs", "da", "vi", "fr", "es", "tr", "de"};

/// What the style sheet can't say.
///
/// Where texts run from right to left, Qt writes those of buttons at the far edge instead of beside their
/// picture, and the line under the letter of a key tears joined letters apart.
///
/// A turn of the wheel changes only a field that was clicked before: the others lie in its way when a panel
/// is scrolled or a view is left, and nobody would notice. The rows that move a jaw take it on purpose: the
/// jaw is seen to follow.
///
/// A letter alone answers no question: somebody may be typing when it opens. With Alt it does.
class Style : public QProxyStyle
{
public:
    void polish(QWidget* pWidget) override
    {
        QProxyStyle::polish(pWidget);
        if (qobject_cast<QMessageBox*>(pWidget))
            pWidget->installEventFilter(this);
        if (!HasValue(*pWidget) || pWidget->focusPolicy() == Qt::NoFocus)
            return;
        if (pWidget->focusPolicy() == Qt::WheelFocus)
            pWidget->setFocusPolicy(Qt::StrongFocus);
        pWidget->installEventFilter(this);
    }

    bool eventFilter(QObject* pWatched, QEvent* pEvent) override
    {
        if (pEvent->type() == QEvent::KeyPress && qobject_cast<QMessageBox*>(pWatched))
            return IsTyped(*static_cast<QKeyEvent*>(pEvent));
        if (pEvent->type() != QEvent::Wheel || static_cast<QWidget*>(pWatched)->hasFocus())
            return QProxyStyle::eventFilter(pWatched, pEvent);
        pEvent->ignore();
        return true;
    }

    void drawItemText(QPainter* pPainter, const QRect& rect, int nFlags, const QPalette& palette,
                      bool bEnabled, const QString& text, QPalette::ColorRole role) const override
    {
        if (nFlags & Qt::TextShowMnemonic && QGuiApplication::isRightToLeft()) {
            nFlags ^= static_cast<int>(Qt::TextShowMnemonic) | static_cast<int>(Qt::TextHideMnemonic);
            // It has the right side already, and would be turned round once more.
            if (nFlags & Qt::AlignRight)
                nFlags |= Qt::AlignAbsolute;
        }
        QProxyStyle::drawItemText(pPainter, rect, nFlags, palette, bEnabled, text, role);
    }

private:
    static bool IsTyped(const QKeyEvent& key)
    {
        return !key.text().isEmpty() && key.text().front().isPrint() &&
               !(key.modifiers() & (Qt::AltModifier | Qt::ControlModifier | Qt::MetaModifier));
    }
    static bool HasValue(const QWidget& widget)
    {
        return qobject_cast<const QAbstractSpinBox*>(&widget) || qobject_cast<const QComboBox*>(&widget) ||
               qobject_cast<const QAbstractSlider*>(&widget);
    }
};

/// Memory can end in any event, as in the drawing of a view or in an undo. The case is still there then, and
/// can be saved.
class Application : public QApplication
{
public:
    using QApplication::QApplication;

    bool notify(QObject* pReceiver, QEvent* pEvent) override
    {
        const auto handle = [&] { return QApplication::notify(pReceiver, pEvent); };
        // A copy would need memory itself.
        return HandleWithinMemory(std::ref(handle));
    }
};

} // namespace

bool HandleWithinMemory(const std::function<bool()>& handle)
try {
    return handle();
} catch (const std::bad_alloc&) {
    // A view that can't be drawn is tried again as soon as the message has gone.
    static QDeadlineTimer nextMessage;
    if (nextMessage.hasExpired()) {
        nextMessage.setRemainingTime(1min);
        Utils::Log("HandleWithinMemory Memory error");
        QTimer::singleShot(0, qApp, [] {
            QMessageBox::critical(QApplication::activeWindow(), Tabs::ToolTab::tr("Error"),
                                  Tabs::ToolTab::tr("There is not enough memory."));
            nextMessage.setRemainingTime(1min);
        });
    }
    return false;
}

void PrepareStart()
{
    std::srand(static_cast<unsigned>(std::time(nullptr)));
    FindUploadPaths();
    ApplicationSettings::CreateFolders();
    Utils::LogFilePrefix = ApplicationSettings::GetLogsPath() + ApplicationSettings::GetProductName();
    for (const std::wstring& folder :
         {ApplicationSettings::GetApplicationDataPath(), ApplicationSettings::GetAutosavePath(),
          ApplicationSettings::GetModelsPath(), ApplicationSettings::GetUploadPath()})
        Utils::RemoveUnfinishedFiles(folder);
    RemoveUsedInstaller();

    const std::wstring program = Utils::GetDirectory(Utils::GetExecutablePath());
    for (const wchar_t* folder : {L"", L"platforms", L"imageformats", L"sqldrivers", L"audio",
                                  L"mediaservice", L"playlistformats", L"printsupport", L"styles"})
        QCoreApplication::addLibraryPath(QString::fromStdWString(program + folder));
    for (const QString& path : QCoreApplication::libraryPaths())
        Utils::Log("Library path: %s", path.toUtf8().constData());
}

double GetFittingScale(const QSize& room, double fScale, bool bChosen)
{
    // What the steps need, and the title above them.
    constexpr double Width = 1280, Height = 672;
    constexpr double Quarters = 4;
    const double fMost =
        std::min(std::round(room.width() * fScale) / Width, std::round(room.height() * fScale) / Height);
    // Screens that give their size in millimetres have odd scales, which blur all lines.
    const double fWanted = bChosen ? fScale : std::round(fScale * Quarters) / Quarters;
    return std::max(std::min(fWanted, std::floor(fMost * Quarters) / Quarters),
                    bChosen ? std::min(fScale, 1.0) : 1.0);
}

std::unique_ptr<QApplication> MakeApplication(int& argc, char** argv)
{
    constexpr const char* Factor = "QT_SCALE_FACTOR";
    const QByteArray chosen = qgetenv(Factor);
    QCoreApplication::setAttribute(Qt::AA_EnableHighDpiScaling);
    QCoreApplication::setAttribute(Qt::AA_UseHighDpiPixmaps);
    QApplication::setHighDpiScaleFactorRoundingPolicy(Qt::HighDpiScaleFactorRoundingPolicy::PassThrough);
    std::unique_ptr<QApplication> pApplication = std::make_unique<Application>(argc, argv);
    const QScreen* pScreen = QGuiApplication::primaryScreen();
    if (!pScreen)
        return pApplication;
    const double fScale = pScreen->devicePixelRatio();
    const double fFitting =
        GetFittingScale(pScreen->availableGeometry().size(), fScale,
                        !chosen.isEmpty() || qEnvironmentVariableIsSet("QT_SCREEN_SCALE_FACTORS"));
    if (qFuzzyCompare(fFitting, fScale))
        return pApplication;
    // The scale is settled with the application object. Programs that this one starts have their own.
    const double fBefore = chosen.toDouble() > 0 ? chosen.toDouble() : 1;
    qputenv(Factor, QByteArray::number(fBefore * fFitting / fScale, 'g', 17));
    pApplication.reset();
    pApplication = std::make_unique<Application>(argc, argv);
    chosen.isEmpty() ? qunsetenv(Factor) : qputenv(Factor, chosen);
    return pApplication;
}

void InstallStyle(const QString& path)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return;
    QApplication::setStyle(new Style);
    qApp->setStyleSheet(QString::fromUtf8(file.readAll()));
}

void InstallLanguage()
{
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    if (pSettings->Language == 0)
        Components::LanguageDialog(nullptr).exec();
    if (pSettings->Language == 0 || pSettings->Language > std::size(LanguageCodes))
        return;

    const QString code = LanguageCodes[pSettings->Language - 1];
    // Of the Arabic forms, one with the digits that all pictures and files have.
    QLocale::setDefault(code == "ar" ? QLocale(QLocale::Arabic, QLocale::Morocco) : QLocale(code));
    if (pSettings->pAppTranslator->load(":/language/velmora_" + code))
        QCoreApplication::installTranslator(pSettings->pAppTranslator.get());
    if (pSettings->pQtTranslator->load("qtbase_" + code,
                                       QLibraryInfo::location(QLibraryInfo::TranslationsPath)))
        QCoreApplication::installTranslator(pSettings->pQtTranslator.get());
}

void ReportSettings(QWidget* pParent)
{
    QString text;
    if (const auto& damage = GetSettingsDamage()) {
        text = QCoreApplication::translate(
                   "main",
                   "The settings file is damaged in line %1. What stands there and behind it isn't used.")
                   .arg(damage->nLine);
        if (!damage->keptAs.empty())
            text += "\n" + QCoreApplication::translate("main", "It is kept as %1")
                               .arg(QDir::toNativeSeparators(QString::fromStdWString(damage->keptAs)));
    } else if (ApplicationSettings::GetInstance()->AreOutOfReach()) {
        text =
            QCoreApplication::translate("main", "Your settings can't be reached just now:\n%1\nThey stay as "
                                                "they are. This time the program begins with the standard "
                                                "ones.")
                .arg(QDir::toNativeSeparators(ApplicationSettings::GetSettingsFilePath()));
    }
    if (text.isEmpty())
        return;
    QMessageBox box(QMessageBox::Warning, QCoreApplication::applicationName(), text, QMessageBox::Ok,
                    pParent);
    box.setTextFormat(Qt::PlainText);
    box.exec();
}

void SaveSettings()
{
    while (!ApplicationSettings::GetInstance()->Save()) {
        QMessageBox box(
            QMessageBox::Warning, QCoreApplication::applicationName(),
            QCoreApplication::translate("main", "Your settings can't be saved:\n%1\nNext time the program "
                                                "would begin with the earlier ones.")
                .arg(QDir::toNativeSeparators(ApplicationSettings::GetSettingsFilePath())),
            QMessageBox::Retry | QMessageBox::Ignore);
        box.setTextFormat(Qt::PlainText);
        if (box.exec() != QMessageBox::Retry)
            return;
    }
}

int Run(QWidget& window, QSplashScreen& splash)
{
    const auto& versionUrl = ApplicationSettings::GetInstance()->ProductionService.VersionUrl;
    Utils::Updater updater(versionUrl, std::chrono::minutes(1), &window);
    // Within the program's event loop, or a window that is closed at once would leave it waiting for ever.
    QTimer::singleShot(0, &window, [&] {
        window.showMaximized();
        splash.finish(&window);
        ReportSettings(&window);
        // Only now, since its message would hold up the start.
        updater.IsNeverVersionOnServer();
    });
    return QApplication::exec();
}

void StartUploader()
{
    const QString program = Platform::GetCompanionPath("brvupload");
    if (QFile::exists(program) && !Platform::OpenProgram(program))
        Utils::Log("StartUploader the uploader doesn't start");
}

} // namespace Kiru::Shell
