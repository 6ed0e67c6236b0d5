#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/utils/progress.h"

#include <functional>
#include <memory>
#include <mutex>
#include <string>
#include <utility>
#include <vector>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Geometry
{

class Geometry;

/// An operation on a case that takes long enough to show its progress. Made, given its parameters and run
/// once; its results are read from its own fields afterwards.
///
/// Its body may run on another thread. There it reads the document and works on copies: what it wants to
/// change is changed when the body has ended, on the thread that called Run, and only then is anyone told.
/// After a failure nothing is changed.
class GeometryJob : public Utils::ThreadJob
{
public:
    explicit GeometryJob(Geometry* pDocument);
    GeometryJob(const GeometryJob&) = delete;
    GeometryJob& operator=(const GeometryJob&) = delete;

    /// Returns when the job has ended. Without a progress it runs on the calling thread.
    void Run(Utils::Progress* pHost, const std::wstring& label);
    bool IsSucceeded() const { return bSucceeded; }
    void SetSucceeded(bool bValue) { bSucceeded = bValue; }
    /// The job has failed, and this is why, in the user's words. From any thread of the job.
    void SetFailure(const std::wstring& reason);
    /// Empty when the job gives no reason.
    const std::wstring& GetFailure() const { return failure; }

    /// Whether the jaw chooser includes the object. What belongs to neither jaw goes with the upper one;
    /// attachments stay as they are with their tooth.
    static bool IsApplied(const GeometryObject& object);

    // What works on models are made of. From any thread of the job.
    /// With the object's type, place and appearance, in no document yet; null when memory is short.
    GeometryObjectRef MakeCopy(const GeometryObject& source) const;
    /// The same for another mesh.
    static void TakeOverState(GeometryObject& object, const GeometryObject& source);
    /// A copy of what is left without the solid, whose mesh lies in the frame of the source; null when that
    /// fails.
    GeometryObjectRef Subtract(const GeometryObject& source, const GeometryObject& solid) const;
    /// The same for any Mesh::BooleanOperation.
    GeometryObjectRef Combine(const GeometryObject& source, const GeometryObject& solid,
                              uint32_t nOperation) const;
    /// What is made of a solid has to be one: small flaws are mended, and chips that the work has left go. If
    /// that isn't enough the job has failed, and the answer is null, as it is for no result.
    GeometryObjectRef KeepSolid(GeometryObjectRef pResult, const GeometryObject& source);

protected:
    ~GeometryJob();

    void SetProgressRange(int nMinimum, int nMaximum);
    /// From any thread of the job.
    void StepProgress();

    /// When the body has ended, all of them at once: a body that fails before takes them back.
    void ReplaceLater(GeometryObject* pOld, GeometryObjectRef pNew);
    void DropReplacements() { replacements.clear(); }
    /// Calls make(object) for the wanted ones of the chosen jaws, on several threads, and replaces each by
    /// what it gives, which may be the object itself. With a null the job has failed and replaces nothing.
    void ReplaceObjects(const std::function<bool(const GeometryObject&)>& isWanted,
                        const std::function<GeometryObjectRef(const GeometryObjectRef&)>& make);
    /// Called when the body has succeeded, on the thread that called Run: what the job changes is changed
    /// here.
    virtual void Finish();
    /// Gets the undo step of all that was replaced. It goes to the history, unless the job leaves that to its
    /// caller.
    virtual void FinishStep(std::unique_ptr<History::HistorySet> pSet);

    Geometry* pGeometry;
    /// Null without one.
    Utils::Progress* pProgress = nullptr;

private:
    bool bSucceeded = true;
    std::wstring failure;
    std::mutex progressLock;
    std::vector<std::pair<GeometryObjectRef, GeometryObjectRef>> replacements;
};

} // namespace Kiru::Geometry
