#pragma once

#include <QLocale>
#include <QTranslator>

namespace Kiru::Fixtures
{

/// While it lives, new widgets speak the language with this number in the settings.
class LanguageScope : public QTranslator
{
public:
    explicit LanguageScope(uint32_t nLanguage);
    ~LanguageScope() override;

    /// Whether a text on the screen stands for this English one, with or without the marks of keys.
    static bool Says(const QString& shown, const QString& english);

    bool isEmpty() const override { return false; }
    QString translate(const char* context, const char* source, const char* disambiguation,
                      int n) const override;

private:
    const uint32_t nBefore_;
    QLocale localeBefore_;
};

} // namespace Kiru::Fixtures
