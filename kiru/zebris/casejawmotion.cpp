/*
 * Loads a jaw recording into the case as one undo step, and turns the frame that is shown into a
 * matrix for the lower jaw. The frame's three points and the document's own three each give a jaw
 * frame through GetJawFrame, and GetRecordedMovement combines the two.
 */
#include "kiru/zebris/casejawmotion.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historystack.h"
#include "kiru/math/transforms.h"
#include "kiru/zebris/zebris.h"

namespace Kiru::Zebris
{

namespace
{

using HistoryCommandJawMotion = History::StateCommand<&CaseJawMotion::pJawMotion>;

/// Into the frame of a jaw: the origin between its condyles, Y towards the incisors.
Math::Matrix GetJawFrame(const Math::Point& first, const Math::Point& second, const Math::Point& incisal)
{
    const Math::Point middle = (first + second) * 0.5f;
    const Math::Vector forward = incisal - middle;
    // The cross product is normal to the plane of the three points and turns over when the
    // condyles are swapped. With condyles at x = -50 and 50 and the incisors at y = 80, it points
    // along +Z.
    return IntoFrame(middle, forward, forward.Cross(first - middle));
}

} // namespace

bool CaseJawMotion::LoadZebrisRecording(const std::wstring& path, Utils::Progress* pProgress)
{
    const Utils::ProgressGuard guard(pProgress, 100);
    if (pProgress) {
        pProgress->SetRange(0, 100);
        pProgress->SetValue(0);
    }
    const auto pRecording = std::make_shared<Zebris>();
    if (!pRecording->LoadFromFile(path))
        return false;

    // The old parameters and recording go into the set first, because SetRecording overwrites
    // both.
    auto pSet = std::make_unique<History::HistorySet>();
    document_.RecordParameters(pSet.get());
    pSet->Add(std::make_unique<HistoryCommandJawMotion>(pSet.get(), &document_, this));
    SetRecording(pRecording);
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    document_.ObjectTransformChanged();
    document_.ObjectChanged();
    return true;
}

void CaseJawMotion::SetRecording(std::shared_ptr<const Zebris> pRecording)
{
    pJawMotion = std::move(pRecording);
    document_.parameters.nMotionRecording = 0;
    document_.parameters.nMotionFrame = 0;
}

Math::Matrix CaseJawMotion::GetRecordedMovement() const
{
    const Geometry::GeometryParameters& p = document_.parameters;
    const ZebrisFrame* pFrame =
        pJawMotion ? pJawMotion->GetFrame(p.nMotionRecording, p.nMotionFrame) : nullptr;
    if (!pFrame)
        return {};
    const Math::Matrix recorded = GetJawFrame(pFrame->points[0], pFrame->points[1], pFrame->points[2]);
    const Math::Matrix own = GetJawFrame(p.ptFirstCondyle, p.ptSecondCondyle, p.ptIncisal);
    // Three points on a line would press the jaw flat.
    Math::Matrix back = own;
    // The recorded frame is inverted only as a test, on a copy; the product needs it as it is.
    // Were it the identity, back and own would cancel out.
    if (!back.Invert() || !Math::Matrix(recorded).Invert())
        return {};
    return Product(Product(back, recorded), own);
}

void CaseJawMotion::CopyFrom(const Geometry::Geometry& source)
{
    // Both models share one recording, which works because it is const.
    pJawMotion = source.GetJawMotion().pJawMotion;
}

} // namespace Kiru::Zebris
