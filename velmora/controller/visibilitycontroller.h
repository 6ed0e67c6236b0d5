#pragma once

#include "kiru/history/applicationhooks.h"

#include <map>
#include <vector>

namespace Kiru::Controller
{

/// Which overlays the case draws in the current step.
class VisibilityController
{
public:
    static VisibilityController* GetInstance()
    {
        static VisibilityController controller;
        return &controller;
    }

    bool IsVisible(int nCategory) const
    {
        const auto found = categories_.find(nCategory);
        return found != categories_.end() && found->second;
    }
    /// Adds to those that are visible already.
    void SetVisibleCategories(const std::vector<int>& categories)
    {
        for (const int nCategory : categories)
            categories_[nCategory] = true;
    }
    void Clear() { categories_.clear(); }

private:
    VisibilityController() = default;

    std::map<int, bool> categories_{{SameContentOverlay, true}};
};

} // namespace Kiru::Controller
