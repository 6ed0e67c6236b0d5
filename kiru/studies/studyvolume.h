#pragma once

#include "kiru/math/points.h"

#include <string>

namespace Kiru::Utils
{
class Progress;
}

/// The CT of a study.
namespace Kiru::Studies
{

class Study;

/// The CT joins the case in place of the one that it has: this file alone, or its series in its folder. False
/// leaves the case as it was. The message, for the user, says whose CT it is, or why it is refused.
bool LoadDICOM(Study& study, const std::wstring& path, bool bOneFile, Utils::Progress* pProgress,
               std::wstring& message);

/// Two side views for the current model, in place of all earlier ones. The undo history goes with those.
void GeneratePicturesFromVolume(Study& study);

/// In the space of the volume: the middle of the selected implant's body, and a point up its axis and one
/// across it, by which the section lies. False without an implant or a volume.
bool GetImplantSectionFrame(const Study& study, Math::Point& centre, Math::Point& p1, Math::Point& p2);

/// The three planes that stand in the volume, and the yellow square of the current section.
void OGLDrawVolume(const Study& study, bool bDrawVolume, bool bDrawSection);

} // namespace Kiru::Studies
