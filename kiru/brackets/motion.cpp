#include "kiru/brackets/motion.h"

namespace Kiru::Brackets
{

Motion::Motion(Geometry::Geometry* pDocument, uint32_t nToothIndex, uint32_t nTork)
    : Bracket(pDocument, nToothIndex, nTork)
{
    data.libraryId = 0;
    data.bracketNumber = 0;
    data.firstMotionFlag = data.secondMotionFlag = true;
    data.swingAngle = 30;
}

} // namespace Kiru::Brackets
