/*
 * Translates the program's own mesh names between English and the language of the user. Both
 * public functions run the same loop over three known names and differ only in its direction.
 */
#include "kiru/geometry/files/givenname.h"

#include <QCoreApplication>

#include <utility>

namespace Kiru::Geometry
{

namespace
{

std::wstring Rename(const std::wstring& name, bool bToEnglish)
{
    for (const char* given : {QT_TRANSLATE_NOOP("QLabel", "Maxilla"), QT_TRANSLATE_NOOP("QLabel", "Mandible"),
                              QT_TRANSLATE_NOOP("QLabel", "Tooth:")}) {
        std::wstring from = QString(given).toStdWString();
        std::wstring to = QCoreApplication::translate("QLabel", given).toStdWString();
        // Only a name that ends in a colon matches as a prefix: "Tooth: 11" keeps its " 11", while
        // "Maxilla 2" is left whole.
        if (bToEnglish)
            std::swap(from, to);
        // The number of a tooth follows.
        if (from.ends_with(L':') ? name.starts_with(from) : name == from)
            return to + name.substr(from.size());
    }
    return name;
}

} // namespace

std::wstring GetStoredName(const std::wstring& shown)
{
    return Rename(shown, true);
}

std::wstring GetShownName(const std::wstring& stored)
{
    return Rename(stored, false);
}

} // namespace Kiru::Geometry
