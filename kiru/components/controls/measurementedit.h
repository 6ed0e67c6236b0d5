#pragma once

#include <QLineEdit>

namespace Kiru::Components
{

/// The value of one measurement in the measurements diagram.
class MeasurementEdit : public QLineEdit
{
    Q_OBJECT

public:
    MeasurementEdit(const QString& name, uint id, QWidget* pParent);

    const QString& GetName() const { return name_; }
    uint GetId() const { return nId_; }

    QSize sizeHint() const override { return {10, 0}; }

signals:
    void FocusIn(Kiru::Components::MeasurementEdit* pEdit);
    void FocusOut(Kiru::Components::MeasurementEdit* pEdit);
    void DoubleClick(Kiru::Components::MeasurementEdit* pEdit);
    void HoverEnter(Kiru::Components::MeasurementEdit* pEdit);
    void HoverLeave(Kiru::Components::MeasurementEdit* pEdit);

protected:
    bool event(QEvent* pEvent) override;
    // These three leave out the line edit's own handling: the diagram does it all.
    void focusInEvent(QFocusEvent* pEvent) override;
    void focusOutEvent(QFocusEvent* pEvent) override;
    void mouseDoubleClickEvent(QMouseEvent* pEvent) override;

private:
    QString name_;
    uint nId_;
};

} // namespace Kiru::Components
