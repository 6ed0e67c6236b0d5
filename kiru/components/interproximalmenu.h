#pragma once

#include "kiru/aligners/casealigners.h"

#include <QMenu>

namespace Kiru::Components
{

/// What the right button offers on a marker of the arch design: the gap at a contact, or the stripping of
/// either side of a tooth. Each entry asks for the value and lays the teeth out anew.
class InterproximalMenu : public QMenu
{
    Q_OBJECT

public:
    InterproximalMenu(Aligners::CaseAligners& aligners, const Aligners::CaseAligners::ArchHit& hit,
                      QWidget* pParent);

private:
    void AskForValue(const QString& title, int nSide);

    Aligners::CaseAligners& aligners_;
    Aligners::CaseAligners::ArchHit hit_;
};

} // namespace Kiru::Components
