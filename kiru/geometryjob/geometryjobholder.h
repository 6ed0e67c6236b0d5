#pragma once

#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometryjob/geometryjob.h"

#include <vector>

namespace Kiru::Geometry
{

/// Puts the models of the chosen jaws on the bases of a diagnostic model, by the planes that the document's
/// holder has laid out. One undo step for all of them or, if one fails, no change. Closing fails unless it
/// gives a solid.
class GeometryJobHolder final : public GeometryJob
{
public:
    GeometryJobHolder(Geometry* pDocument, const HolderSteps& steps);

    void DoThreadJob() override;

private:
    struct Item {
        GeometryObjectRef pSource;
        GeometryObjectRef pCopy;
        float fBaseSize = 0;
    };

    void ChooseModels();
    bool Prepare(Item& item);
    float GetSharedBaseSize(const Item& item) const;
    bool Complete(Item& item);
    void Finish() override;

    HolderSteps steps_;
    std::vector<Item> items_;
};

} // namespace Kiru::Geometry
