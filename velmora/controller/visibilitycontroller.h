#pragma once

#include <map>
#include <vector>

namespace Kiru::Controller
{

/// Which overlays the case draws in the current step; what each number stands for is the drawing's matter.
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

    std::map<int, bool> categories_{{0, true}, {1, false}, {2, false}, {3, false}};
};

} // namespace Kiru::Controller
