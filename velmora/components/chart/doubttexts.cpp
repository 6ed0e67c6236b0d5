/*
 * Turns the doubts about tooth marks into translated phrases and picks out those of one tooth.
 * They keep the order of the doubts, which matters because the prompt of the diagram shows only
 * the first. Each is the second half of a sentence, to stand behind the name of the tooth.
 */
#include "velmora/components/chart/doubttexts.h"

#include "velmora/components/chart/toothchart.h"

#include <QCoreApplication>

namespace Kiru::Components
{

namespace
{

// Free functions have no tr of their own; this lends them one with the context ToothMarks.
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(ToothMarks)
};

QString GetText(const Measurements::MarkDoubt& doubt)
{
    using Measurements::MarkDoubt;
    // Only some kinds name a second tooth; for the others this goes unused.
    const QString other = GetToothNumber(doubt.nOther);
    switch (doubt.kind) {
    case MarkDoubt::GumOnCrown:
        return Texts::tr("its gum points seem to lie on the crown");
    case MarkDoubt::MisplacedPoint:
        return Texts::tr("not all of its points are in their places");
    case MarkDoubt::WidthOnGum:
        return Texts::tr("an end of its width lies on the gum");
    case MarkDoubt::SharedCrown:
        return Texts::tr("%1 is marked on the same crown").arg(other);
    case MarkDoubt::WrongOrder:
        return Texts::tr("it stands on the wrong side of %1").arg(other);
    case MarkDoubt::LeftOutTooth:
        return Texts::tr("there is room for a tooth between it and %1").arg(other);
    case MarkDoubt::WrongSide:
        return Texts::tr("it is marked on the other side of the jaw");
    case MarkDoubt::OtherTooth:
        return Texts::tr("it seems to be %1").arg(other);
    case MarkDoubt::TooWide:
        return Texts::tr("it is unusually wide");
    case MarkDoubt::TooNarrow:
        return Texts::tr("it is unusually narrow");
    case MarkDoubt::WiderThanMarked:
        return Texts::tr("it is wider than marked");
    }
    // Reached only by a kind without a case above; the list then gets an empty entry.
    return {};
}

} // namespace

QStringList GetDoubtTexts(const std::vector<Measurements::MarkDoubt>& doubts, uint32_t nTooth)
{
    QStringList texts;
    for (const Measurements::MarkDoubt& doubt : doubts) {
        if (doubt.nTooth == nTooth)
            texts << GetText(doubt);
    }
    return texts;
}

} // namespace Kiru::Components
