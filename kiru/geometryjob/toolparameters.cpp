/*
 * Hands out pointers to records that last for the whole run, except that the cut planes are those
 * of the case while one is set.
 */
#include "kiru/geometryjob/toolparameters.h"

namespace Kiru::Tabs
{

namespace
{

// Not owned; null selects the fallback record.
CutPlanesParameters* pCutPlanesOfCase = nullptr;

} // namespace

HollowParameters* GetHollowParameters()
{
    static HollowParameters parameters;
    return &parameters;
}

WaferParameters* GetWaferParameters()
{
    static WaferParameters parameters;
    return &parameters;
}

CutPlanesParameters* GetCutPlanesParameters()
{
    static CutPlanesParameters parameters;
    return pCutPlanesOfCase ? pCutPlanesOfCase : &parameters;
}

void SetCutPlanesParameters(CutPlanesParameters* pParameters)
{
    pCutPlanesOfCase = pParameters;
}

} // namespace Kiru::Tabs
