/*
 * A print step with one text field for the upper jaw and one for the lower, which share a single
 * size, depth and cut button.
 */
#pragma once

#include "velmora/tabs/print/printtab.h"

#include <memory>

class QLineEdit;

namespace Kiru::Geometry
{
// Only declared here, so code that destroys a returned std::unique_ptr of it must include the full
// definition, or it does not compile.
struct Text3DSettings;
}

namespace Kiru::Tabs
{

/// Engraves a text into each base: the name of its model, which typing changes.
class Add3DText : public PrintTab
{
    Q_OBJECT

public:
    Add3DText(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    void AfterUndoRedo() override;
    bool RunAutomatically() override;
    void UpdateGUI() override;

    // Ownership of the returned settings passes to the caller.
    std::unique_ptr<Geometry::Text3DSettings> GetMaxillaParameters() const;
    std::unique_ptr<Geometry::Text3DSettings> GetMandibleParameters() const;

public slots:
    bool CreateText3D(bool bUnattended = false);
    void Update3DText();
    void TextToCreateChanged(bool bUpper);

private:
    Geometry::StepLook GetLook() const override;
    void FollowNumbers() override;
    bool HasUnusedChange() override;
    std::unique_ptr<Geometry::Text3DSettings> GetParameters(bool bUpper) const;
    void ShowLabels();
    void PlaceLabels();

    QLineEdit* pUpperText_;
    QLineEdit* pLowerText_;
    QDoubleSpinBox* pSize_;
    QDoubleSpinBox* pDepth_;
    QPushButton* pCut_;
    bool bUpdatingTexts_ = false;
};

} // namespace Kiru::Tabs
