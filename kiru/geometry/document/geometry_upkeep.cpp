/*
 * Looks after the meshes of a case: removes small pieces, optimizes, checks, and finds and fills
 * holes. The longer work runs as jobs with a progress display, and the outcome is shown in a note
 * that closes itself or in a message box. For holes, ShowNextHole searches the selected object or
 * steps through its list, and FillShownHole fills the one at currentShownHole. That index is
 * shared by both, and a negative value means that no hole is shown.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjobmeshrepair.h"
#include "kiru/geometryjob/geometryjoboptimize.h"
#include "kiru/geometryjob/geometryjobremovesmallobjects.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/meshcommand.h"
#include "kiru/history/historystack.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/utils/trace.h"

#include <QApplication>
#include <QMessageBox>
#include <QTimer>

namespace Kiru::Geometry
{

namespace
{

QString Translate(const char* text)
{
    // The context must be the same as in the QT_TRANSLATE_NOOP marks below, or the translations
    // aren't found.
    return QCoreApplication::translate("Geometry", text);
}

/// Doesn't keep the user from working, and goes by itself.
void ShowNote(const QString& title, const QString& text, int nMilliseconds)
{
    auto* pBox =
        new QMessageBox(QMessageBox::NoIcon, title, text, QMessageBox::Ok, QApplication::activeWindow());
    // The box is shown without waiting, so it has to outlive this function and delete itself when
    // closed.
    pBox->setAttribute(Qt::WA_DeleteOnClose);
    pBox->setAttribute(Qt::WA_ShowWithoutActivating);
    pBox->setModal(false);
    pBox->show();
    // With the box as receiver, the timer does nothing if the user has closed it earlier and it is
    // gone.
    QTimer::singleShot(nMilliseconds, pBox, &QMessageBox::close);
}

} // namespace

bool Geometry::RemoveSmallObjects(uint32_t nMinimumFaces)
{
    const std::wstring label =
        Translate(QT_TRANSLATE_NOOP("Geometry", "Removing small objects...")).toStdWString();
    const auto countFaces = [this] {
        uint32_t nFaces = 0;
        for (const GeometryObject* pObject : vObjects)
            nFaces += pObject->GetFaceCount();
        return nFaces;
    };
    // Counted before the job and again after it, for the note: 12000 faces before and 11500 after
    // give 500 removed.
    const uint32_t nBefore = countFaces();
    GeometryJobRemoveSmallObjects(this, nMinimumFaces).Run(ProgressFactory::GetModalProgress(), label);
    ShowNote(Translate(QT_TRANSLATE_NOOP("Geometry", "Small objects")),
             Translate(QT_TRANSLATE_NOOP("Geometry", "Removed %1 triangles")).arg(nBefore - countFaces()),
             2000);
    ObjectTransformChanged();
    ObjectChanged();
    return true;
}

bool Geometry::OptimizeAllMeshes()
{
    GeometryJobOptimize job(this);
    job.Run(ProgressFactory::GetModalProgress(),
            Translate(QT_TRANSLATE_NOOP("Geometry", "Optimizing meshes...")).toStdWString());
    // A job that didn't succeed shows no note, as its counts would mean nothing to the user.
    if (!job.IsSucceeded())
        return false;
    ShowNote(Translate(QT_TRANSLATE_NOOP("Geometry", "3D mesh optimalization")),
             Translate(QT_TRANSLATE_NOOP("Geometry", "Triangles before: %1\nTriangles after: %2"))
                 .arg(job.nFacesBefore)
                 .arg(job.nFacesAfter),
             3000);
    return true;
}

bool Geometry::CheckMeshes()
{
    bool bWhole = true;
    // The &= calls CloseHoles on every object, even after one has failed; && would stop at the
    // first. A case without objects counts as correct.
    for (GeometryObject* pObject : vObjects)
        bWhole &= pObject->CloseHoles(false);
    // Before the message box, which blocks until the user closes it.
    ApplicationHooks::Get()->UpdateViews();
    if (bWhole)
        QMessageBox::information(QApplication::activeWindow(),
                                 Translate(QT_TRANSLATE_NOOP("Geometry", "All good")),
                                 Translate(QT_TRANSLATE_NOOP("Geometry", "Mesh is correct!")));
    else
        QMessageBox::critical(
            QApplication::activeWindow(), Translate(QT_TRANSLATE_NOOP("Geometry", "Mesh incorrect")),
            Translate(QT_TRANSLATE_NOOP("Geometry", "Mesh is not correct. Check bad edges")));
    return bWhole;
}

// False only when nothing is selected. True says that the search ran, not that it found a hole.
bool Geometry::SearchHolesOfSelectedObject(bool bSkipLongest)
{
    GeometryObject* pObject = GetSelectedObject();
    if (!pObject)
        return false;
    GeometryJobMeshRepair job(this, bSkipLongest);
    job.SetTarget(pObject, GeometryJobMeshRepair::SearchHoles);
    job.Run(pProgress, Translate(QT_TRANSLATE_NOOP("Geometry", "Holes Searching...")).toStdWString());
    ObjectTransformChanged();
    ObjectChanged();
    return true;
}

void Geometry::FillAllHoles()
{
    GeometryObject* pObject = GetSelectedObject();
    if (!pObject || pObject->holes.empty())
        return;
    pObject->FillAllHoles();
    qCDebug(Utils::Trace) << "Holes left:" << pObject->holes.size();
}

void Geometry::ShowNextHole()
{
    GeometryObject* pSelected = GetSelectedObject();
    if (!pSelected)
        return;
    // Leaves the selected object as the only one that can show a hole.
    for (GeometryObject* pObject : vObjects) {
        if (pObject != pSelected)
            pObject->currentShownHole = -1;
    }
    // With three holes the index goes from 0 to 1 and 2; the next step reaches 3, which is past
    // the end, and becomes -1. The call after that searches again.
    if (pSelected->currentShownHole < 0)
        SearchHolesOfSelectedObject(false);
    else if (++pSelected->currentShownHole >= static_cast<int>(pSelected->holes.size()))
        pSelected->currentShownHole = -1;
    ObjectRedraw();
}

void Geometry::FillShownHole()
{
    GeometryObject* pObject = GetSelectedObject();
    if (!pObject || pObject->currentShownHole < 0)
        return;
    // Kept because filling may change the index in the object, and it is needed afterwards for the
    // list.
    const int nHole = pObject->currentShownHole;
    // Made before the filling so that it can keep the old mesh. It goes on the stack only if the
    // number of faces has changed, and is dropped otherwise, so undo gets no empty step.
    auto pCommand = std::make_unique<History::Geometry::HistoryCommandMesh>(nullptr, pObject);
    const uint32_t nFaces = pObject->GetFaceCount();
    const size_t nHoles = pObject->holes.size();
    pObject->FillCurrentShownHole();
    if (pObject->GetFaceCount() != nFaces)
        History::HistoryStack::Instance()->AddCommand(std::move(pCommand));
    // A hole that was filled leaves an empty entry.
    if (pObject->holes.size() == nHoles)
        pObject->holes.erase(pObject->holes.begin() + nHole);
    // The same index now means the following hole: with three holes and index 1 filled, the old
    // entry 2 has moved down to 1.
    pObject->SetCurrentShownHole(nHole);
    ObjectAppearanceChanged();
    ObjectChanged();
}

} // namespace Kiru::Geometry
