/*
 * Runs a long job either under a progress host or directly in the caller.
 */
#include "kiru/geometry/document/geometry.h"

namespace Kiru::Geometry
{

void Geometry::RunJob(JobCode code, const std::wstring& description, std::function<void()> body)
{
    // An empty description leaves the earlier text standing.
    if (!description.empty())
        wsDescription = description;
    nJobCode = code;
    jobBody_ = std::move(body);
    if (pProgress)
        pProgress->Execute(this);
    else
        DoThreadJob();
    // The body is dropped here, so Execute must have finished with it on return.
    jobBody_ = nullptr;
}

void Geometry::DoThreadJob()
{
    // A body goes before the job code.
    if (jobBody_)
        jobBody_();
    else if (nJobCode == JobUpdateOcclusionColors)
        ThreadUpdateOclussionColors();
    else if (nJobCode == JobTeethCollisions)
        ThreadTeethCollisions();
}

void Geometry::SetJobRunner(Utils::Progress* pHost, const std::wstring& description)
{
    pProgress = pHost;
    wsDescription = description;
}

} // namespace Kiru::Geometry
