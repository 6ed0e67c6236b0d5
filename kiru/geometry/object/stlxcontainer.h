#pragma once

#include "kiru/geometry/object/renderable.h"

#include <functional>
#include <span>

namespace Kiru::Geometry
{

/// The last byte of the magic.
enum StlContainerVersion : char { SleeveContainer = 5, ModelContainer = 6 };

/// The content of a .stlx file: a copy of the mesh in each of the places, compressed and scrambled for the
/// production service. Empty on failure. releaseMesh is called when the mesh isn't needed any more, long
/// before the end.
bool PackStlContainer(const Renderable& mesh, std::span<const Math::Matrix> places,
                      StlContainerVersion version, std::vector<unsigned char>& container,
                      const std::function<void()>& releaseMesh = {});

} // namespace Kiru::Geometry
