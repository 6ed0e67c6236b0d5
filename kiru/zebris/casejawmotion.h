#pragma once

#include "kiru/geometry/document/casepart.h"

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Zebris
{

class Zebris;

/// The recorded jaw motion of a case model. The document's parameters say which frame of it is shown.
class CaseJawMotion : public Geometry::CasePart
{
public:
    using CasePart::CasePart;

    /// Null when there is none.
    const Zebris* GetJawMotionRecording() const { return pJawMotion.get(); }
    /// Replaces the recording, as one undo step. A failure changes nothing.
    bool LoadZebrisRecording(const std::wstring& path, Utils::Progress* pProgress);
    /// The playback goes back to its first frame. Nothing is recorded.
    void SetRecording(std::shared_ptr<const Zebris> pRecording);
    /// What the frame that is shown does to the lower jaw; identity without such a frame.
    Math::Matrix GetRecordedMovement() const;

    void Clear() override { pJawMotion.reset(); }
    void CopyFrom(const Geometry::Geometry& source) override;

    std::shared_ptr<const Zebris> pJawMotion;
};

} // namespace Kiru::Zebris
