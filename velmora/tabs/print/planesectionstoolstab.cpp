/*
 * Cuts all objects of the document with one plane across each axis and leaves the outlines in the
 * objects' own sections for the views to draw. Each slider gives the place of its plane as a share
 * of the box around all objects. Showing the tab, moving a slider or pressing the button ends in
 * DO, which does all three planes anew.
 */
#include "velmora/tabs/print/planesectionstoolstab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/mesh/planesection.h"

#include <QBoxLayout>
#include <QPushButton>
#include <QSlider>

namespace Kiru::Tabs
{

namespace
{

/// From one side of the case to the other.
constexpr int Steps = 1000;

} // namespace

PlaneSectionsToolsTab::PlaneSectionsToolsTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId)
{
    QPushButton* pTest = CreateButton(tr("Test"), tr("Calculate the sections"));
    connect(pTest, &QPushButton::clicked, this, &PlaneSectionsToolsTab::DO);
    const std::array names{tr("Left - Right"), tr("Front - Back"), tr("Top - Down")};
    // Made in the order of the rows below, as Qt's keyboard focus follows the order of creation;
    // the array itself stays in the order of the axes, which DO relies on.
    for (const size_t axis : {1, 0, 2}) {
        QSlider* pSlider = sliders_[axis] = new QSlider(Qt::Horizontal, this);
        pSlider->setRange(0, Steps);
        pSlider->setValue(Steps / 2);
        AddHint(pSlider, names[axis]);
        connect(pSlider, &QSlider::valueChanged, this, &PlaneSectionsToolsTab::DO);
    }
    GetColumn()->addLayout(CreateFields(
        {{{}, pTest}, {names[1], sliders_[1]}, {names[0], sliders_[0]}, {names[2], sliders_[2]}}));
}

void PlaneSectionsToolsTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    DO();
}

Geometry::StepLook PlaneSectionsToolsTab::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.bPlaneSectionsShown = true;
    return look;
}

void PlaneSectionsToolsTab::DO()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // The planes stand in the world, and the meshes are cut as they are stored.
    pDocument->ApplyJawDrags();
    Math::BoundingBox box;
    pDocument->GetBoundingBoxOfObjects(box);
    constexpr Math::Vector Axes[] = {{1, 0, 0}, {0, 1, 0}, {0, 0, 1}};
    for (Geometry::GeometryObject* pObject : pDocument->vObjects) {
        pObject->BuildMesh();
        for (size_t i = 0; i < sliders_.size() && pObject->GetMesh(); ++i) {
            const float fPart = static_cast<float>(sliders_[i]->value()) / Steps;
            // With x from -30 to 50, a slider at 250 gives 0.25 and a plane through x = -10. The
            // point moves along the box's diagonal, but only its part along the normal counts.
            const Math::GenericPlane<float> plane(box.ptMin + (box.ptMax - box.ptMin) * fPart, Axes[i]);
            pObject->sections[i] = Mesh::CalculatePlaneSection(*pObject->GetMesh(), plane);
        }
    }
    UpdateViews();
}

} // namespace Kiru::Tabs
