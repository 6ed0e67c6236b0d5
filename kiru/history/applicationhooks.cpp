/*
 * Keeps a borrowed pointer to the installed hooks; without one, a shared empty object answers.
 */
#include "kiru/history/applicationhooks.h"

namespace Kiru
{

namespace
{
ApplicationHooks* pInstalled = nullptr;
}

ApplicationHooks* ApplicationHooks::Get()
{
    static ApplicationHooks empty;
    return pInstalled ? pInstalled : &empty;
}

void ApplicationHooks::Install(ApplicationHooks* pHooks)
{
    pInstalled = pHooks;
}

} // namespace Kiru
