#include "kiru/utils/xmldepth.h"

#include <QXmlStreamReader>

namespace Kiru::Utils
{

bool IsNestedTooDeeply(const QByteArray& xml)
{
    constexpr int Deepest = 100;
    constexpr int MostTagsOfDamagedText = 3000;
    QXmlStreamReader reader(xml);
    reader.setNamespaceProcessing(false);
    for (int nDepth = 0; !reader.atEnd(); reader.readNext()) {
        nDepth += reader.isStartElement() - reader.isEndElement();
        if (nDepth > Deepest)
            return true;
    }
    // The document's own parser may go on where this one has given up.
    return reader.hasError() && xml.count('<') > MostTagsOfDamagedText;
}

} // namespace Kiru::Utils
