/*
 * Fixture for tests that run geometry jobs on a document without a window. A job gets a progress
 * object that runs its work on a second thread, while the document checks that change notices
 * arrive on the thread that built it. Snapshots taken before and after a job are compared by
 * walking the undo history, which is one stack shared by the whole process. The fixture therefore
 * installs itself as the application's hooks on construction, and on destruction takes them out
 * and clears the history, so that no step or hook reaches the next test.
 */
#pragma once

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjob.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <thread>
#include <vector>

namespace Kiru::Geometry
{

/// Runs jobs on another thread, as the modal progress dialog does, and counts their steps.
class ThreadProgress : public Utils::Progress
{
public:
    void Run(const std::wstring& description) override
    {
        // An exception that leaves a thread's function ends the process, so it is caught there,
        // carried over in this pointer and thrown again on the calling thread, where the job or
        // the test can see it.
        std::exception_ptr pFailure;
        std::thread([&] {
            try {
                Progress::Run(description);
            } catch (...) {
                pFailure = std::current_exception();
            }
        }).join();
        // The join has finished by now, so the pointer can be read without a lock, and what the
        // lambda took by reference has outlived the thread.
        if (pFailure)
            std::rethrow_exception(pFailure);
    }
    void SetRange(int nMinimum, int nMaximum) override { Progress::SetRange(nMinimum, nMaximum); }
    void SetValue(int nValue) override { Progress::SetValue(nValue); }
};

/// The case itself, where it stands in a test. Being told of a change on another thread fails the test.
class ToldDocument : public Geometry
{
public:
    ToldDocument() : Geometry(nullptr) {}

    void ObjectTransformChanged() override { Note(); }
    void ObjectChanged() override { Note(); }
    void ObjectAppearanceChanged() override { Note(); }
    void ObjectStateChanged() override { Note(); }
    void ObjectRedraw() override { Note(); }

    int nTold = 0;

private:
    // The check doesn't stop the test, so the count goes on after a failure. The counter is a
    // plain int, which is enough as long as the notices come on one thread, as this demands.
    void Note()
    {
        EXPECT_EQ(std::this_thread::get_id(), thread_);
        ++nTold;
    }

    // Taken when the document is constructed, which for a member of the fixture is the thread that
    // runs the test.
    std::thread::id thread_ = std::this_thread::get_id();
};

/// What there is to compare of a case: undo has to bring back each byte.
struct Snapshot {
    struct Object {
        int nType;
        // Compared by address, so undo has to put the same object back and not an equal copy of
        // it.
        GeometryObject* pObject;
        std::wstring name;
        Math::Matrix matrix;
        std::vector<std::array<float, 3>> points;
        std::vector<std::array<uint32_t, 3>> faces;
        // Floats are compared exactly, without a tolerance. A coordinate that undo calculates back
        // instead of restoring would show up here as a difference.
        friend bool operator==(const Object&, const Object&) = default;
    };
    std::vector<Object> objects;
    friend bool operator==(const Snapshot&, const Snapshot&) = default;

    explicit Snapshot(const Geometry& document)
    {
        for (GeometryObject* pObject : document.vObjects) {
            // Fills the first four members in their order of declaration. The points and faces
            // start empty and are copied below, so a later change to the document leaves the
            // snapshot as it was.
            Object& object = objects.emplace_back(pObject->typeCode, pObject, pObject->parameters.name,
                                                  pObject->parameters.matrix);
            for (const Vertex& v : pObject->vecVertices)
                object.points.push_back({v.ptPosition.x, v.ptPosition.y, v.ptPosition.z});
            for (const Face& face : pObject->vecFaces)
                object.faces.push_back(face.nVertices);
        }
    }
};

/// A case without a shell around it; the jaw chooser is the test's.
struct JobTest : testing::Test, ApplicationHooks {
    static constexpr int Upper = GeometryObjectTypes::UpperJawModel;
    static constexpr int Lower = GeometryObjectTypes::GetLowerJawModelType();

    // What the hooks below answer about the two jaws. A test can change them before it runs a job.
    bool bMaxilla = true;
    bool bMandible = true;
    ToldDocument document;
    ThreadProgress progress;

    JobTest() { Install(this); }
    ~JobTest() override
    {
        // This body runs before the members are destroyed, so hooks and history are gone while the
        // document still exists. Steps left behind would also be counted by CountUndoSteps in the
        // next test.
        Install(nullptr);
        History::HistoryStack::Instance()->Clear();
    }

    bool IsMaxillaApplied() const override { return bMaxilla; }
    bool IsMandibleApplied() const override { return bMandible; }

    // Gives the object its type before the document gets it, so the document doesn't see it
    // untyped. The caller gets a plain pointer, which doesn't keep the object alive once the
    // document lets go of it.
    GeometryObject* AddObject(const Fixtures::Surface& surface, int nType)
    {
        const GeometryObjectRef pObject = MakeObject(surface, &document);
        pObject->SetType(nType);
        document.AddObject(pObject);
        return pObject;
    }
    Fixtures::SurfaceFacts ExamineObject(int nType) const
    {
        // The result of the lookup is dereferenced unchecked, so an object of this type has to be
        // in the document.
        return Examine(GetSurface(*document.GetGeometryObjectOfType(static_cast<uint32_t>(nType))));
    }
    // Undoes until nothing is left and redoes the same number of steps, so the document ends where
    // it began. With three steps it goes back three times and forward three times, and returns 3.
    // It relies on undo and redo being exact opposites.
    static int CountUndoSteps()
    {
        int nSteps = 0;
        auto* pHistory = History::HistoryStack::Instance();
        while (pHistory->CanUndo()) {
            pHistory->Undo();
            ++nSteps;
        }
        for (int i = 0; i < nSteps; ++i)
            pHistory->Redo();
        return nSteps;
    }
    /// One undo step leads back to what was before, and one redo to what is now.
    void CheckOneStepBackTo(const Snapshot& before)
    {
        // Taken before the steps are counted, because counting moves the document through its
        // whole history.
        const Snapshot after(document);
        EXPECT_FALSE(after == before);
        // Ends this helper if the job left no step or several, since one undo wouldn't lead to the
        // earlier state then. The calling test itself goes on.
        ASSERT_EQ(CountUndoSteps(), 1);
        History::HistoryStack::Instance()->Undo();
        EXPECT_TRUE(Snapshot(document) == before);
        History::HistoryStack::Instance()->Redo();
        EXPECT_TRUE(Snapshot(document) == after);
    }
};

} // namespace Kiru::Geometry
