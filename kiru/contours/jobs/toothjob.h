#pragma once

#include "kiru/contours/solids/contactzones.h"
#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// What the jobs that make teeth and gums have in common. They work on a list of objects of their own, which
/// becomes the document's when they have succeeded.
class ToothJob : public GeometryJob
{
public:
    /// Of the teeth, and gums, that didn't come out as they should.
    std::vector<std::wstring> aFailedNames;
    std::vector<uint32_t> aFailedTeeth;

protected:
    /// Without a set, what the job changes is an undo step of its own.
    ToothJob(Geometry* pDocument, History::HistorySet* pSet) : GeometryJob(pDocument), pHistorySet(pSet) {}
    ~ToothJob() = default;

    /// Where the jaw is, and moving as it does.
    GeometryObjectRef MakeTooth(const GeometryObject& jaw, uint32_t nTooth, MeshArrays&& mesh) const;
    GeometryObjectRef MakeGum(const GeometryObject& jaw, bool bUpper, MeshArrays&& mesh) const;
    /// Another mesh for the same object.
    GeometryObjectRef Remake(const GeometryObject& source, MeshArrays&& mesh) const;
    /// In the frame of the jaw's mesh, the way in which its teeth would point if they stood upright.
    static Math::VectorD GetUpright(const GeometryObject& jaw, bool bUpper);
    void NoteFailedTooth(uint32_t nTooth);
    /// The document gets exactly these objects, and its picked points go over to them.
    void ExchangeObjects(const std::vector<GeometryObjectRef>& objects, History::HistorySet& set);
    /// Calls change(set) with the caller's set or with one that goes to the history, if it is to be pushed.
    void ChangeDocument(const std::function<void(History::HistorySet&)>& change);

    History::HistorySet* pHistorySet;
    bool bPushToHistory = true;
};

} // namespace Kiru::Geometry
