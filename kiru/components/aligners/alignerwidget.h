#pragma once

#include <QWidget>

#include <functional>

namespace Kiru::Aligners
{
class CaseAligners;
}

namespace Kiru::Geometry
{
class Geometry;
class GeometryObject;
} // namespace Kiru::Geometry

namespace Kiru::Components
{

class MyTableWidget;

/// The stage tables of both jaws. They are filled from the case, and each gesture in them is one of its
/// edits.
class AlignerWidget : public QWidget
{
    Q_OBJECT

public:
    /// The function gives the case that is shown, or null.
    AlignerWidget(std::function<Geometry::Geometry*()> getDocument, QWidget* pParent);

    /// Follows the stages that are shown, and the plan if the case says that it has changed.
    void UpdateTables();
    void RebuildTables();

signals:
    void tableWidgetClicked();

protected:
    void showEvent(QShowEvent* pEvent) override;

private:
    void Fill(MyTableWidget& table, const Geometry::Geometry& document);
    void ShowStage(bool bUpper, int nStage);
    void Reposition(int nNumber, bool (Aligners::CaseAligners::*plan)(Geometry::GeometryObject*));
    void CommitMovedColumn(int nNumber);
    void CommitStretchedColumn(int nNumber, int nFirstRow);
    std::vector<float> GetLoads(int nNumber) const;

    std::function<Geometry::Geometry*()> getDocument_;
    MyTableWidget* pUpper_;
    MyTableWidget* pLower_;
};

} // namespace Kiru::Components
