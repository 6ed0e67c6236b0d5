/*
 * Runs the long operations of an object as jobs. RunJob stores the work as a closure and starts it
 * through the progress runner, or directly when there is none; DoThreadJob takes the closure out
 * again and leaves its result in jobResult. Splitting marks the faces connected to a given one and
 * makes two new objects, the part and the rest.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/surface/meshparts.h"
#include "kiru/utils/palette.h"

#include <algorithm>
#include <utility>

namespace Kiru::Geometry
{

void GeometryObject::DoThreadJob()
{
    // Emptying the member first means that a job runs at most once and that its captures are freed
    // on return.
    const std::function<bool()> work = std::exchange(job, nullptr);
    jobResult = work && work();
}

void GeometryObject::SetJobRunner(Utils::Progress* pRunner, const std::wstring& description)
{
    jobRunner = pRunner;
    wsDescription = description;
}

bool GeometryObject::RunJob(std::function<bool()> work)
{
    job = std::move(work);
    jobResult = false;
    // The closures may refer to the caller's lists and jobResult is read straight afterwards, so
    // Execute must not return before the job is done.
    if (jobRunner)
        jobRunner->Execute(this);
    else
        DoThreadJob();
    return jobResult;
}

bool GeometryObject::ExportToSTL(const std::wstring& path)
{
    wsExportPath = path;
    return RunJob([this] { return Renderable::ExportToSTL(nullptr); });
}

bool GeometryObject::RequestStlData(std::vector<unsigned char>& container)
{
    return RunJob([this, &container] { return GetStlData(container); });
}

bool GeometryObject::SplitAtFace(uint32_t nFace, std::vector<GeometryObjectRef>& objects,
                                 std::vector<Utils::Ref<GeometryGroup>>& groups)
{
    return nFace < GetFaceCount() &&
           RunJob([this, nFace, &objects, &groups] { return SplitIntoParts(nFace, objects, groups); });
}

bool GeometryObject::SplitIntoParts(uint32_t nFace, std::vector<GeometryObjectRef>& objects,
                                    std::vector<Utils::Ref<GeometryGroup>>& groups)
{
    constexpr int Steps = 5;
    const Utils::ProgressGuard guard(jobRunner, Steps);
    const auto showStep = [this](int nStep) {
        if (jobRunner)
            jobRunner->SetValue(nStep);
    };
    if (jobRunner)
        jobRunner->SetRange(0, Steps);
    showStep(0);

    const std::vector<bool> connected = GetPartOfFace(vecFaces, GetVertexCount(), nFace);
    showStep(2);
    // One flag per face. If the whole object is connected, both lists stay untouched.
    if (std::find(connected.begin(), connected.end(), false) == connected.end())
        return false;
    if (const GeometryObjectRef pPart = CreateObjectFromFaceMask(connected, true))
        objects.push_back(pPart);
    showStep(3);
    if (const GeometryObjectRef pRest = CreateObjectFromFaceMask(connected, false)) {
        pRest->parameters.visible = false;
        if (IsInGroup() && owner) {
            // The rest goes into the first of the copied groups, not into the group of this
            // object.
            const auto copies = owner->DuplicateGroupChain(static_cast<uint32_t>(GetGroupId()));
            if (!copies.empty())
                pRest->GetGroupIdRef() = static_cast<int>(copies.front()->parameters.id);
            groups.insert(groups.end(), copies.begin(), copies.end());
        }
        pRest->parameters.colour.SetFromRGB(Utils::GetNextColor(pRest->parameters.name));
        objects.push_back(pRest);
    }
    showStep(4);
    return true;
}

} // namespace Kiru::Geometry
