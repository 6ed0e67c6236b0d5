#pragma once

#include <span>

// The sections of the model file that say how the objects of its mesh section look. Each is false, with a
// line in the log, when it is damaged; records of objects that aren't there are passed over.
namespace Kiru::Geometry
{

class Geometry;

/// Shows every object that it names but the clipped teeth, whatever it says: a case opens with its jaws in
/// view.
bool LoadKIRUObjectVisibility(Geometry& document, std::span<const char> payload);
bool LoadKIRUObjectColor(Geometry& document, std::span<const char> payload);

// Of the older versions.
bool LoadKIRUObjectNameAndColor(Geometry& document, std::span<const char> payload);
bool LoadKIRUObjectState(Geometry& document, std::span<const char> payload);

} // namespace Kiru::Geometry
