#pragma once

#include "kiru/geometry/scene/moveable.h"
#include "kiru/history/historyupdatecounter.h"
#include "kiru/utils/ref.h"

#include <string>
#include <vector>

namespace Kiru::Math
{
class MD5;
}

namespace Kiru::Geometry
{

class GeometryGroupObserver
{
public:
    virtual void GroupTransformChanged() = 0;
    virtual void GroupChanged() = 0;
    virtual void GroupAppearanceChanged() = 0;
    virtual void GroupRedraw() = 0;

protected:
    ~GeometryGroupObserver() = default;
};

struct GeometryGroupParameters : MoveableParameters {
    std::wstring name;
    /// An item belongs to the group when its group id is this one.
    uint32_t id = 0;
    bool temporary = false;
    bool storedFlagA = true;
    bool storedFlagB = false;
    /// The group's own colour; `colour` may differ for a while.
    Colour baseColour;

    GeometryGroupParameters() { useMotionMatrix = false; }
};

/// Items that are moved, hidden, locked and coloured together. The members name the group, not the reverse:
/// it asks the document for them.
class GeometryGroup : public Utils::RefCounted, public History::HistoryUpdateCounter, public Moveable
{
public:
    explicit GeometryGroup(Geometry* pDocument);

    void NotifyTransformChanged() override;
    void NotifyStateChanged() override {}
    void NotifyAppearanceChanged() override;
    void NotifyChanged() override;
    void NotifyRedraw() override;
    void RecordState(History::HistorySet* pSet) override;
    void ForEach(const std::function<void(Item3D*)>& function) override;

    bool IsTooth() const override;
    void CalculateAxes() override;
    MoveableParameters* GetParameters() override { return &parameters; }
    const MoveableParameters* GetParameters() const override { return &parameters; }
    Item3D* Duplicate(DuplicateContext& context) override;

    void AddObserver(GeometryGroupObserver* pObserver);
    void ClearObservers() { observers.clear(); }
    void SetColor(const Colour& colour);
    void SetAlpha(float alpha, bool bRecord);
    void AddToChecksum(Math::MD5& digest) const;

    std::vector<GeometryGroupObserver*> observers;
    GeometryGroupParameters parameters;
};

} // namespace Kiru::Geometry
