#include "velmora/controller/autosave.h"

#include "kiru/opengl/glcontext.h"
#include "kiru/studies/study.h"
#include "velmora/controller/filecontroler.h"

#include <QTimer>

#include <chrono>

namespace Kiru::Controller
{

using namespace std::chrono_literals;

namespace
{

void AutoSaveWhenIdle()
{
    // The views' updates are off while a job has the case.
    if (!OpenGL::GLContext::Instance()->IsUpdatesEnabled()) {
        QTimer::singleShot(50ms, AutoSaveWhenIdle);
        return;
    }
    // Of an empty case there is nothing to bring back.
    const FileControler* pFiles = FileControler::GetInstance();
    if (pFiles->HasObjects())
        pFiles->GetStudy()->AutoSave();
}

} // namespace

void PostAutoSave()
{
    QTimer::singleShot(1ms, Qt::PreciseTimer, AutoSaveWhenIdle);
}

} // namespace Kiru::Controller
