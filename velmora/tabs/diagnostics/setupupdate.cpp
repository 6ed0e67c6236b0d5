/*
 * Compares the case with its set-up model, and either renews that model or puts into words why it
 * can't simply follow. The functions keep no state: each asks the current study afresh, and
 * without a study the texts are empty and nothing is renewed. DescribeSetupLoss and
 * UpdateSetupModel look at the same bCutAgain, so a change that gets a text here is one that
 * UpdateSetupModel leaves alone.
 */
#include "velmora/tabs/diagnostics/setupupdate.h"

#include "kiru/history/historystack.h"
#include "kiru/studies/setupchanges.h"
#include "kiru/studies/study.h"
#include "velmora/components/busynote.h"
#include "velmora/controller/filecontroler.h"

#include <QCoreApplication>
#include <QStringList>

namespace Kiru::Tabs
{

QString DescribeSetupLoss()
{
    const Studies::Study* pStudy = Controller::FileControler::GetInstance()->GetStudy();
    const Studies::SetupChanges changes = pStudy ? pStudy->FindSetupChanges() : Studies::SetupChanges();
    if (!changes.bCutAgain)
        return {};
    // Changed jaws go before changed teeth: as soon as one jaw is set, the single teeth aren't
    // listed any more.
    if (changes.cutJaws.any())
        return QCoreApplication::translate("Kiru::Tabs::MeasurementsTab",
                                           "The jaws have changed since the segmentation was begun.");
    QStringList names;
    for (uint32_t nTooth = 0; nTooth < changes.teeth.size(); ++nTooth) {
        if (changes.teeth[nTooth])
            names << QString::number(Contours::GetFdiNumber(nTooth));
    }
    return QCoreApplication::translate("Kiru::Tabs::MeasurementsTab",
                                       "The marks of these teeth have changed since they were cut out: %1.")
        .arg(names.join(", "));
}

QString DescribeNoWayBack()
{
    const Studies::Study* pStudy = Controller::FileControler::GetInstance()->GetStudy();
    return pStudy && pStudy->FindSetupChanges().bNoWayBack
               ? QCoreApplication::translate(
                     "Kiru::Tabs::MeasurementsTab",
                     "The teeth came cut out, without contours to cut them anew, so they stay as they are.")
               : QString();
}

void UpdateSetupModel()
{
    Studies::Study* pStudy = Controller::FileControler::GetInstance()->GetStudy();
    History::HistoryStack* pHistory = History::HistoryStack::Instance();
    // Undo brings the set-up model that belongs to the case.
    if (!pStudy || pHistory->IsBusy())
        return;
    const Studies::SetupChanges changes = pStudy->FindSetupChanges();
    // Stops both when there is nothing to take over and when the teeth would have to be cut again.
    if (changes.IsEmpty() || changes.bCutAgain)
        return;
    // Needs a name: it then stays until the function returns, past the renewal below, while a
    // temporary would be gone at once.
    const Components::BusyNote note(
        QCoreApplication::translate("Kiru::Tabs::ToothSegmentationTab", "Preparing contours..."));
    pHistory->AddToMove([pStudy](History::HistorySet& set) { pStudy->RenewSetupGeometry(set); });
}

} // namespace Kiru::Tabs
