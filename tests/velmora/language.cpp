/*
 * Switches the program to another language while a scope lives, and tells whether a shown text
 * stands for an English one. The scope installs itself as one more translator, passes each lookup
 * on to the settings' two translators and keeps the pair of source and result. Says reads those
 * pairs, so it knows a translation once it has been looked up; the destructor forgets them.
 */
#include "tests/velmora/language.h"

#include "kiru/settings/applicationsettings.h"
#include "velmora/shell/startup.h"

#include <QCoreApplication>

#include <mutex>
#include <set>
#include <utility>

namespace Kiru::Fixtures
{

namespace
{

/// Each English text that was asked for, and what was shown in its place. Jobs ask too.
std::set<std::pair<QString, QString>> translated;
std::mutex translatedLock;

QString Bare(QString text)
{
    return text.remove('&');
}

} // namespace

LanguageScope::LanguageScope(uint32_t nLanguage)
    : nBefore_(std::exchange(ApplicationSettings::GetInstance()->Language, nLanguage))
{
    // Qt asks the translator installed last first, so this scope has to follow those of the
    // program to see their lookups.
    Shell::InstallLanguage();
    QCoreApplication::installTranslator(this);
}

LanguageScope::~LanguageScope()
{
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    QCoreApplication::removeTranslator(pSettings->pAppTranslator.get());
    QCoreApplication::removeTranslator(pSettings->pQtTranslator.get());
    pSettings->Language = nBefore_;
    // The member was built before InstallLanguage ran, so it holds the default locale of that
    // time.
    QLocale::setDefault(localeBefore_);
    const std::lock_guard lock(translatedLock);
    translated.clear();
}

bool LanguageScope::Says(const QString& shown, const QString& english)
{
    const std::lock_guard lock(translatedLock);
    // Pairs are kept without '&', so "&Yes" also matches "Yes". The first comparison covers texts
    // that stayed English.
    return Bare(shown) == Bare(english) || translated.contains({Bare(english), Bare(shown)});
}

QString LanguageScope::translate(const char* context, const char* source, const char* disambiguation,
                                 int n) const
{
    const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    QString text = pSettings->pAppTranslator->translate(context, source, disambiguation, n);
    // A null text means not found. If both give null, it is returned and Qt goes on to the next
    // translator.
    if (text.isNull())
        text = pSettings->pQtTranslator->translate(context, source, disambiguation, n);
    const std::lock_guard lock(translatedLock);
    if (!text.isNull())
        translated.emplace(Bare(source), Bare(text));
    return text;
}

} // namespace Kiru::Fixtures
