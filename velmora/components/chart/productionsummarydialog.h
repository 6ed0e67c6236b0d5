#pragma once

#include <QDialog>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Components
{

/// Shows for each tooth whether its width and its anatomical points are there, and what speaks against them.
/// Accepted means that the user
/// goes on to the next step.
class ProductionSummaryDialog : public QDialog
{
    Q_OBJECT

public:
    ProductionSummaryDialog(QWidget* pParent, Geometry::Geometry& document);

protected:
    /// Only the buttons answer the question, and the back quote, for "No".
    void keyPressEvent(QKeyEvent* pEvent) override;

private:
    void AddTooth(Geometry::Geometry& document, uint32_t nTooth, bool bDoubtful);
};

} // namespace Kiru::Components
