#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

void GeometryJob::Run(Utils::Progress* pHost, const std::wstring& label)
{
    pProgress = pHost;
    wsDescription = label;
    if (pProgress)
        pProgress->Execute(this);
    else
        DoThreadJob();
}

void GeometryJob::SetProgressRange(int nMinimum, int nMaximum)
{
    if (pProgress)
        pProgress->SetRange(nMinimum, nMaximum);
}

void GeometryJob::StepProgress()
{
    if (pProgress)
        pProgress->Increase();
}

} // namespace Kiru::Geometry
