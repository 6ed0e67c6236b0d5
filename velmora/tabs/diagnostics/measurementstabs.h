#pragma once

#include "velmora/tabs/tooltab.h"

#include <QTimer>

namespace Kiru::Components
{
class MeasurementsDiagram;
}

namespace Kiru::Tabs
{

/// The chart on which the teeth are marked.
class MeasurementTab : public ToolTab
{
    Q_OBJECT

public:
    void RunAfterShow() override;
    void RunBeforeHide() override;
    void UpdateGUI() override;
    void GeometryPointAdded() override { firstFocus_.stop(); }

protected:
    /// The work begins at this tooth.
    MeasurementTab(std::wstring title, int tabId, int nMode, uint32_t nFirstTooth);

private slots:
    void SaveViewForCurrentMeasurement();

private:
    Geometry::StepLook GetLook() const override;
    uint32_t GetFirstTooth() const;
    void FocusFirstTooth();

    int nMode_;
    uint32_t nFirstTooth_;
    Components::MeasurementsDiagram* pDiagram_;
    QTimer firstFocus_;
};

/// Anatomical points alone.
class MeasurementFBTab : public MeasurementTab
{
    Q_OBJECT

public:
    MeasurementFBTab(QStackedWidget* pStack, std::wstring title, int tabId);
};

/// Widths alone.
class MeasurementMDTab : public MeasurementTab
{
    Q_OBJECT

public:
    MeasurementMDTab(QStackedWidget* pStack, std::wstring title, int tabId);
};

/// Both, on the case as it was loaded; the segmentation starts from them.
class MeasurementsTab : public MeasurementTab
{
    Q_OBJECT

public:
    MeasurementsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    bool FinishStep() override;

private:
    /// Asks before teeth that are cut out are given up. False when the user wants to stay.
    bool MayUpdateSetup();
};

/// Both, on the set-up model where there is one.
class MeasurementsTabSetup : public MeasurementTab
{
    Q_OBJECT

public:
    MeasurementsTabSetup(QStackedWidget* pStack, std::wstring title, int tabId);

private:
    Geometry::Geometry* FindModel() const override { return FindSetupModel(); }
};

} // namespace Kiru::Tabs
