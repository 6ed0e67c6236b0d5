#pragma once

#include <cstdint>

namespace Kiru::Controller
{

enum ApplyToJaws : int32_t {
    ApplyToNone = -1,
    ApplyToBothJaws = 0,
    ApplyToMaxilla = 1,
    ApplyToMandible = 2,
};

/// Which jaws the case has, and which of them the next operation works on.
class ApplyToController
{
public:
    static ApplyToController* GetInstance();

    bool IsMaxillaApplied() const { return selected_ == ApplyToBothJaws || selected_ == ApplyToMaxilla; }
    bool IsMandibleApplied() const { return selected_ == ApplyToBothJaws || selected_ == ApplyToMandible; }
    ApplyToJaws GetSelectedJaws() const { return selected_; }
    /// With activate, the layout and the camera of the current step follow the choice.
    void SelectJaws(ApplyToJaws jaws, bool bActivate);

    ApplyToJaws GetAvailableJaws() const;
    bool AreBothJawsAvailable() const { return bMaxilla_ && bMandible_; }
    bool IsMaxillaAvailable() const { return bMaxilla_; }
    bool IsMandibleAvailable() const { return bMandible_; }
    /// Selects what there is as well.
    void SetAvailableJaws(bool bMaxilla, bool bMandible);
    /// The selection stays.
    void ClearAvailableJaws();

private:
    ApplyToController() = default;

    bool bMaxilla_ = false;
    bool bMandible_ = false;
    ApplyToJaws selected_ = ApplyToBothJaws;
};

} // namespace Kiru::Controller
