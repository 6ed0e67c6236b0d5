#include "kiru/brackets/bracket.h"

namespace Kiru::Brackets
{

Bracket::Bracket(Geometry::Geometry* pDocument, uint32_t nToothIndex, uint32_t nTork) : pOwner(pDocument)
{
    data.toothIndex = data.bracketNumber = nToothIndex;
    data.tork = nTork;
}

Math::Matrix Bracket::GetCatalogPointFrame() const
{
    const auto& [a0, a1, a2, a3] = data.cataloguePoints;
    const Math::Point origin = (a0.ptPosition + a2.ptPosition) * 0.5f;
    Math::Matrix rotation, frame;
    rotation.SetRotationFromAxes(a1.ptPosition - a2.ptPosition, a1.ptPosition - a3.ptPosition);
    frame.Translate(origin.x, origin.y, origin.z);
    return Product(frame, Inverse(rotation));
}

} // namespace Kiru::Brackets
