/*
 * Makes the names under which objects are shown. GetNameOfRest puts a translated word before a
 * name, and GetShownName takes it off again once GetFullName has translated a name that is listed
 * here.
 */
#include "kiru/geometry/object/shownname.h"

#include "kiru/geometry/object/geometryobject.h"

#include <QCoreApplication>

#include <algorithm>
#include <iterator>

namespace Kiru::Geometry
{

namespace
{

// Only a name that equals one of these as a whole is translated.
constexpr const char* GivenNames[] = {
    QT_TRANSLATE_NOOP("Geometry", "Upper brackets"),
    QT_TRANSLATE_NOOP("Geometry", "Lower brackets"),
};

QString GetWordForRest()
{
    return QCoreApplication::translate("QLabel", "Processed");
}

} // namespace

std::wstring GetNameOfRest(const std::wstring& name)
{
    return GetWordForRest().toStdWString() + L' ' + name;
}

QString GetFullName(const GeometryObject& object)
{
    const QString name = QString::fromStdWString(object.parameters.name);
    const auto given = std::ranges::find(GivenNames, name);
    return given == std::end(GivenNames) ? name : QCoreApplication::translate("Geometry", *given);
}

QString GetShownName(const GeometryObject& object)
{
    QString name = GetFullName(object);
    // A case may have been worked on in another language before.
    for (const QString& word : {GetWordForRest(), QString("Processed")}) {
        // The word may stand there repeatedly: "Processed Processed Molar" becomes "Molar".
        // Without a space behind it, it belongs to the name and stays.
        while (name.startsWith(word + ' '))
            name.remove(0, word.size() + 1);
    }
    return name;
}

} // namespace Kiru::Geometry
