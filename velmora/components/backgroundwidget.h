#pragma once

#include <QWidget>

namespace Kiru::Components
{

/// A picture, stretched over the whole widget, behind what lies on it.
class BackgroundWidget : public QWidget
{
    Q_OBJECT

public:
    explicit BackgroundWidget(QString imagePath, QWidget* pParent = nullptr);

protected:
    void paintEvent(QPaintEvent* pEvent) override;

private:
    QString imagePath_;
};

} // namespace Kiru::Components
