#pragma once

namespace Kiru::Layers
{

class LayerContainer;

/// An operation on the whole volume.
class LayerContainerModifier
{
public:
    virtual bool Execute(LayerContainer& container) = 0;
    virtual ~LayerContainerModifier() = default;
};

} // namespace Kiru::Layers
