#include "kiru/geometryjob/toolparameters.h"

namespace Kiru::Tabs
{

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
    return &parameters;
}

} // namespace Kiru::Tabs
