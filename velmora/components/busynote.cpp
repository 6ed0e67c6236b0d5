/*
 * Lays a label over the bottom of the step bar and shows the wait cursor while a long piece of
 * work runs. The constructor decides by the number of faces whether to do so; the destructor
 * undoes only what was done.
 */
#include "velmora/components/busynote.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/studies/study.h"
#include "velmora/components/stepwidget.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QGuiApplication>
#include <QLabel>

namespace Kiru::Components
{

namespace
{

/// For a smaller one the note would only flicker.
bool IsCaseLarge()
{
    constexpr size_t ManyFaces = 1'200'000;
    const Studies::Study* pStudy = Controller::FileControler::GetInstance()->GetStudy();
    size_t nFaces = 0;
    // Counts the faces of all models in the study. Without a study the sum stays 0 and no note
    // appears.
    for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i) {
        for (const Geometry::GeometryObjectRef& pObject : pStudy->GetGeometry(i)->vObjects)
            nFaces += pObject->GetFaceCount();
    }
    return nFaces > ManyFaces;
}

} // namespace

BusyNote::BusyNote(const QString& text)
{
    constexpr int Height = 80;
    QWidget* pBar = Controller::Workflow::GetInstance()->GetStepWidget();
    if (!pBar || !IsCaseLarge())
        return;
    pLabel_ = std::make_unique<QLabel>(text, pBar);
    pLabel_->setObjectName("busyNote");
    pLabel_->setAlignment(Qt::AlignCenter);
    pLabel_->setGeometry(0, pBar->height() - Height, pBar->width(), Height);
    pLabel_->show();
    // Paints at once, since the work that follows keeps the event loop from doing it.
    pLabel_->repaint();
    QGuiApplication::setOverrideCursor(Qt::WaitCursor);
}

BusyNote::~BusyNote()
{
    // Override cursors are stacked, so one may be taken off only if the constructor has put one
    // on.
    if (pLabel_)
        QGuiApplication::restoreOverrideCursor();
}

} // namespace Kiru::Components
