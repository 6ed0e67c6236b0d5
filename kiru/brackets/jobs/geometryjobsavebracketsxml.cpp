/*
 * Builds the whole XML text in memory, with one element for each slot whose bracket has a library,
 * a number and measured points. ReplaceFile then gets all bytes at once, and its result decides
 * whether the job has succeeded.
 */
#include "kiru/brackets/jobs/geometryjobsavebracketsxml.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/utils/replacingfile.h"

#include <QLocale>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

QString GetAttribute(const char* name, QString value)
{
    // XML has no way to write most control characters.
    std::replace_if(
        value.begin(), value.end(), [](QChar c) { return c < u' '; }, u' ');
    // Both are filled in by a single arg call, so a %1 within the value stays as it is.
    return QString(" %1=\"%2\"").arg(name, value.toHtmlEscaped());
}

/// With the separator of the language, and plain digits whatever the language.
QString ToText(float fValue)
{
    // QString::number writes a point in every language, so 7.5 becomes 7.50 and, where the
    // language has a comma, 7,50.
    return QString::number(fValue, 'f', 2).replace('.', QLocale().decimalPoint());
}

QString GetLine(uint32_t nSlot, const Brackets::ToothBracket& bracket)
{
    return "\t<Bracket" + GetAttribute("Tooth", QString::number(GetFdiNumber(nSlot))) +
           GetAttribute("CatalogNumber", bracket.GetCatalogNumberText()) +
           GetAttribute("AdditionalInfo", QString::fromUtf8(bracket.GetCatalogNumberAdditionalInfo())) +
           GetAttribute("LibraryName", bracket.GetLibraryName()) +
           GetAttribute("TorkName", bracket.GetTorkName()) +
           GetAttribute("Angulation", ToText(bracket.data.GetAngulation())) +
           GetAttribute("DistanseToEdge", ToText(bracket.section.fEdgeDistance)) + "></Bracket>\n";
}

} // namespace

void GeometryJobSaveBracketsXml::DoThreadJob()
{
    QString text = "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n<BracketSet" +
                   GetAttribute("barcode", QString::fromStdWString(pGeometry->sBarCode)) + ">\n";
    for (uint32_t nSlot = 0; nSlot < 32; ++nSlot) {
        const Brackets::ToothBracket* pBracket = pGeometry->GetBrackets().GetToothBracket(nSlot);
        // The cast makes ids from 0x80000000 upwards negative, so they count as no library.
        if (!pBracket || static_cast<int32_t>(pBracket->GetLibraryId()) < 0 ||
            pBracket->GetBracketNumber() == 0xFFFFFFFF || !pBracket->HasToothMeasurementPoints())
            continue;
        // No file holds the distance from the edge.
        Brackets::ToothBracket copy = *pBracket;
        // Works on the copy, so that saving leaves the document's bracket as it was. A bracket
        // that isn't placed is still listed, with the distance 0.
        copy.UpdateSection(pGeometry->GetToothObjectByIndex(nSlot));
        if (!copy.data.placed)
            copy.section.fEdgeDistance = 0;
        text += GetLine(nSlot, copy);
    }
    const QByteArray bytes = (text + "</BracketSet>\n").toUtf8();
    SetSucceeded(Utils::ReplaceFile(path_, {bytes.constData(), static_cast<size_t>(bytes.size())}));
}

} // namespace Kiru::Geometry
