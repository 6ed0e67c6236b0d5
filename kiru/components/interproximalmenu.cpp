/*
 * Turns a hit on a marker into a menu and a chosen entry into a new value. The constructor makes
 * one or two entries, each bound to a side number. Choosing one runs AskForValue, which reads the
 * present value, shows a modal number dialog and writes back only after OK. The hit is copied, but
 * the aligners are held by reference and must outlive the menu.
 */
#include "kiru/components/interproximalmenu.h"

#include "kiru/components/controls/numberbox.h"

#include <QDialogButtonBox>
#include <QLabel>
#include <QVBoxLayout>

namespace Kiru::Components
{

using Aligners::CaseAligners;

namespace
{

/// False when the user keeps the old one. Qt's own dialog for numbers takes "0.3" for 3 in many languages.
bool AskForNumber(QWidget* pParent, const QString& title, const QString& label, double fMinimum,
                  double fMaximum, double& fValue)
{
    QDialog dialog(pParent);
    dialog.setWindowTitle(title);
    auto* pNumber = new NumberBox(&dialog);
    pNumber->setRange(fMinimum, fMaximum);
    pNumber->setSingleStep(0.05);
    pNumber->setValue(fValue);
    pNumber->selectAll();
    auto* pButtons = new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Cancel, &dialog);
    QObject::connect(pButtons, &QDialogButtonBox::accepted, &dialog, &QDialog::accept);
    QObject::connect(pButtons, &QDialogButtonBox::rejected, &dialog, &QDialog::reject);
    auto* pLayout = new QVBoxLayout(&dialog);
    pLayout->addWidget(new QLabel(label, &dialog));
    pLayout->addWidget(pNumber);
    pLayout->addWidget(pButtons);
    const bool bAccepted = dialog.exec() == QDialog::Accepted;
    // Written after Cancel too, so a caller must go by the returned bool.
    fValue = pNumber->value();
    return bAccepted;
}

} // namespace

InterproximalMenu::InterproximalMenu(CaseAligners& aligners, const CaseAligners::ArchHit& hit,
                                     QWidget* pParent)
    : QMenu(pParent), aligners_(aligners), hit_(hit)
{
    const auto add = [this](const QString& text, int nSide) {
        // Text and side are captured by value, because the entry fires long after this constructor
        // has returned.
        addAction(text, this, [=, this] { AskForValue(text, nSide); });
    };
    if (hit.nKind == CaseAligners::MinimumDistance) {
        add(tr("Set minimum tooth distance"), 0);
        return;
    }
    // In the first and the third quadrant the sides are counted from the midline.
    const bool bMesialFirst = (hit.toothCode >> 8 & 0xFF) / 10 % 2 == 1;
    // The tens of the code's second byte are the quadrant: 36 gives 3, odd, so distal is side 2
    // and mesial side 1; 23 gives 2, and the sides swap.
    add(tr("Set tooth distal stripping (-)"), bMesialFirst ? 2 : 1);
    add(tr("Set tooth mesial stripping (-)"), bMesialFirst ? 1 : 2);
}

void InterproximalMenu::AskForValue(const QString& title, int nSide)
{
    const bool bDistance = hit_.nKind == CaseAligners::MinimumDistance;
    double fValue = aligners_.GetInterproximalValue(hit_.toothCode, hit_.nKind, nSide);
    if (AskForNumber(parentWidget(), title, bDistance ? tr("Distance:") : tr("Stripping:"),
                     bDistance ? 0 : -2, bDistance ? 9999 : 2, fValue))
        aligners_.ChangeInterproximalValue(hit_.toothCode, hit_.nKind, nSide, static_cast<float>(fValue));
}

} // namespace Kiru::Components
