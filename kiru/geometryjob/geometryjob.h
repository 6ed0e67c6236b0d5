#pragma once

#include "kiru/utils/progress.h"

#include <string>

namespace Kiru::Geometry
{

class Geometry;

/// An operation on a case that takes long enough to show its progress. Made, given its parameters and run
/// once; its results are read from its own fields afterwards. It works on copies: what it replaces stays
/// whole for the undo history.
class GeometryJob : public Utils::ThreadJob
{
public:
    explicit GeometryJob(Geometry* pDocument) : pGeometry(pDocument) {}
    GeometryJob(const GeometryJob&) = delete;
    GeometryJob& operator=(const GeometryJob&) = delete;

    /// Returns when the job has ended. Without a progress it runs on the calling thread.
    void Run(Utils::Progress* pHost, const std::wstring& label);
    bool IsSucceeded() const { return bSucceeded; }
    void SetSucceeded(bool bValue) { bSucceeded = bValue; }

protected:
    ~GeometryJob() = default;

    void SetProgressRange(int nMinimum, int nMaximum);
    void StepProgress();

    Geometry* pGeometry;
    /// Null without one.
    Utils::Progress* pProgress = nullptr;

private:
    bool bSucceeded = true;
};

} // namespace Kiru::Geometry
