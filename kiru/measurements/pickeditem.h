#pragma once

#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/pickedpoints.h"

#include <string>

/// How measurements, planes and guides are edited alike: each has its data, and a Record for undo.
namespace Kiru::Measurements
{

/// An undo step of its own, unless the name is the old one.
template <typename Item>
void Rename(Item& item, Geometry::Geometry* pOwner, const std::wstring& name)
{
    if (name == item.data.name)
        return;
    item.Record(nullptr);
    item.data.name = name;
    if (pOwner) {
        pOwner->ObjectRedraw();
        pOwner->ObjectChanged();
    }
}

/// The same. True when the item has a change to announce.
template <typename Item>
bool Show(Item& item, bool bVisible)
{
    if (bVisible == item.data.visible)
        return false;
    item.Record(nullptr);
    item.data.visible = bVisible;
    return true;
}

/// Recorded into a set only.
template <typename Item>
void RemapPoints(Item& item, uint32_t nLowerJawCode, uint32_t nUpperJawCode, History::HistorySet* pSet)
{
    if (pSet)
        item.Record(pSet);
    for (MeasuredPoint& measured : item.data.points)
        RemapObjectId(measured.point, nLowerJawCode, nUpperJawCode);
}

} // namespace Kiru::Measurements
