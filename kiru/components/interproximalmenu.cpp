#include "kiru/components/interproximalmenu.h"

#include <QInputDialog>

namespace Kiru::Components
{

using Aligners::CaseAligners;

InterproximalMenu::InterproximalMenu(CaseAligners& aligners, const CaseAligners::ArchHit& hit,
                                     QWidget* pParent)
    : QMenu(pParent), aligners_(aligners), hit_(hit)
{
    const auto add = [this](const QString& text, int nSide) {
        addAction(text, this, [=, this] { AskForValue(text, nSide); });
    };
    if (hit.nKind == CaseAligners::MinimumDistance) {
        add(tr("Set minimum tooth distance"), 0);
        return;
    }
    // In the first and the third quadrant the sides are counted from the midline.
    const bool bMesialFirst = (hit.toothCode >> 8 & 0xFF) / 10 % 2 == 1;
    add(tr("Set tooth distal stripping (-)"), bMesialFirst ? 2 : 1);
    add(tr("Set tooth mesial stripping (-)"), bMesialFirst ? 1 : 2);
}

void InterproximalMenu::AskForValue(const QString& title, int nSide)
{
    constexpr int Decimals = 2;
    const bool bDistance = hit_.nKind == CaseAligners::MinimumDistance;
    bool bAccepted = false;
    const double value =
        QInputDialog::getDouble(parentWidget(), title, bDistance ? tr("Distance:") : tr("Stripping:"),
                                aligners_.GetInterproximalValue(hit_.toothCode, hit_.nKind, nSide),
                                bDistance ? 0 : -2, bDistance ? 9999 : 2, Decimals, &bAccepted, {}, 0.05);
    if (bAccepted)
        aligners_.ChangeInterproximalValue(hit_.toothCode, hit_.nKind, nSide, static_cast<float>(value));
}

} // namespace Kiru::Components
