#pragma once

#include "velmora/tabs/tooltab.h"

#include <memory>

class QLabel;
class QLineEdit;

namespace Kiru::Aligners
{
struct LabelSize;
}

namespace Kiru::Geometry
{
struct Text3DSettings;
}

namespace Kiru::Tabs
{

/// The labels on the two bases, as previews: each stage model gets its own when it is built.
class AlignersSignTab : public ToolTab
{
    Q_OBJECT

public:
    AlignersSignTab(QStackedWidget* pParent, std::wstring title, int tabId);

    bool FinishStep() override;
    void RunAfterShow() override;
    void AfterUndoRedo() override;
    void GeometryPointAdded() override;

    std::unique_ptr<Geometry::Text3DSettings> GetMaxillaParameters() const;
    std::unique_ptr<Geometry::Text3DSettings> GetMandibleParameters() const;

    /// In the user's words: the labels begin with what other patients' labels may begin with. Else empty.
    static QString DescribeGuessedNumber(const Geometry::Geometry& document);

public slots:
    /// Cuts the labels as they are into the gingivas of the case.
    void CreateText3D();
    void SizeChanged(double) { TakeTyped(); }
    void DepthChanged(double) { TakeTyped(); }
    void Update3DText();
    void TextToCreateChanged(const QString& text);

private:
    Geometry::StepLook GetLook() const override;
    void PlaceChangedLabels();
    void ShowGuessedNumber();
    /// It is the case's, and can't be undone.
    void TakeTyped();
    void AgreeToNumber();
    Aligners::LabelSize GetSize() const;
    std::unique_ptr<Geometry::Text3DSettings> GetParameters(bool bUpper) const;

    QLineEdit* pNumber_;
    QDoubleSpinBox* pSize_;
    QDoubleSpinBox* pDepth_;
    QLabel* pNotice_;
    /// Other words or sizes were typed since the labels were placed.
    bool bChanged_ = false;
};

} // namespace Kiru::Tabs
