#pragma once

namespace Kiru::Geometry
{

struct Relief;

/// Whether one of the scans has the shapes of the other jaw's teeth, as silicone that the patient has bitten
/// into and that was scanned with his teeth. Jaws in their bite touch in places, and however worn they are,
/// neither is a mould of the other.
bool HoldsPrints(const Relief& first, const Relief& second);

/// The scan of a slab, as silicone that was taken out of the mouth: it has an underside close below nearly
/// all that looks up to the other jaw.
bool IsSlab(const Relief& relief, bool bUpper);

} // namespace Kiru::Geometry
