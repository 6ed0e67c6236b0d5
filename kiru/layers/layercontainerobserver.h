#pragma once

namespace Kiru::Layers
{

/// What the volume tells its study.
class LayerContainerObserver
{
public:
    virtual ~LayerContainerObserver() = default;

    virtual void TransformChanged() = 0;
    virtual void Changed() = 0;
    virtual void StateChanged() = 0;
    virtual void AppearanceChanged() = 0;
    virtual void Redraw() = 0;
};

/// What the volume is told by whoever edits something in it.
class LayerMaskContainerObserver
{
public:
    virtual ~LayerMaskContainerObserver() = default;

    virtual void MaskTransformChanged() = 0;
    virtual void MaskChanged() = 0;
    virtual void MaskAppearanceChanged() = 0;
    virtual void MaskRedraw() = 0;
};

} // namespace Kiru::Layers
