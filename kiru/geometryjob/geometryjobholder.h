#pragma once

#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometryjob/geometryjob.h"
#include "kiru/geometryjob/wrongscans.h"

#include <QStringList>

#include <optional>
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
    /// What the finished models lack of their scans, in the user's words.
    QStringList GetFaults() const;
    BaseOutlines GetOutlines() const;

private:
    struct Item {
        GeometryObjectRef pModel;
        /// The model itself, or the scan that it was made of.
        GeometryObjectRef pSource;
        /// From the source to the model.
        Math::Matrix way;
        GeometryObjectRef pCopy;
        float fBaseSize = 0;
        /// That were cut off; nothing where none was looked for.
        std::optional<std::vector<Math::Point>> flaps{};
        /// Only a strip of gum held them together, and the planes have cut it.
        bool bInPieces = false;
        QStringList faults;
    };

    struct Base {
        bool bUpper = false;
        float fSize = 0;
        float yFront = 0;
        float xMiddle = 0;
    };

    void ChooseModels();
    void FindFittingBase();
    /// What no base holds says nothing of how jaws stand: bits of the other one seem to be in the way of the
    /// bite, and cheek to be a ridge that leans. Those with such faces give way to copies without them, which
    /// are returned.
    std::vector<GeometryObjectRef> LeaveOut(std::vector<const GeometryObject*>& jaws) const;
    bool Prepare(Item& item);
    /// The jaws go where bases are made around them, and those get their sizes.
    void FitBases();
    float GetSharedBaseSize(const Item& item) const;
    /// As much as the deeper jaw needs.
    float FindSharedBaseDepth() const;
    bool Complete(Item& item);
    void LookAt(Item& item) const;
    void Finish() override;

    HolderSteps steps_;
    std::vector<Item> items_;
    /// Of the other jaw, which keeps what it has.
    std::optional<Base> fittingBase_;
    float fBaseDepth_ = 1;
    /// In the world. While a base is made around it, it is at x = 0.
    float xMiddle_ = 0;
    StanceWords stance_;
};

} // namespace Kiru::Geometry
