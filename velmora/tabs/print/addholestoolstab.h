#pragma once

#include "velmora/tabs/print/printtab.h"

namespace Kiru::Tabs
{

/// Drills the drains of hollow models, where the user points or in three usual places.
class AddHolesToolsTab : public PrintTab
{
    Q_OBJECT

public:
    AddHolesToolsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void AfterUndoRedo() override { FollowUndoInCavity(); }
    bool RunAutomatically() override;
    void UpdateGUI() override;

public slots:
    bool CreateHoles(bool bUnattended);
    void ClearHolePoints();
    bool AutoHolePoints();
    void HeightChanged(double value);
    void RadiusChanged(double value);

private:
    Geometry::StepLook GetLook() const override;
    void FollowNumbers() override;
    bool HasUnusedChange() override;
    /// Of the chosen jaws.
    static std::vector<Geometry::GeometryObject*> GetAppliedModels();
    /// Of the chosen jaws, as one undo step. Returns those to drain for which there is no place.
    std::vector<const Geometry::GeometryObject*>
    ReplaceHolePoints(const std::vector<Geometry::GeometryObject*>& toDrain);

    QDoubleSpinBox* pRadius_;
    QDoubleSpinBox* pHeight_;
    QPushButton* pCut_;
    QPushButton* pClear_;
};

} // namespace Kiru::Tabs
