#pragma once

#include "kiru/service/modelconversioninfo.h"

#include <QTableWidget>

#include <vector>

class QPushButton;

namespace Kiru::Components
{

/// What the production service has made for the account, with a link to each, and a button to log out.
class AccountConversionsWidget : public QTableWidget
{
    Q_OBJECT

public:
    explicit AccountConversionsWidget(QWidget* pParent);

    void setConversions(const std::vector<ModelConversionInfo>& conversions);
    bool IsLoggedOut() const { return bLoggedOut_; }

signals:
    void Logout();

protected:
    void mouseMoveEvent(QMouseEvent* pEvent) override;
    void keyPressEvent(QKeyEvent* pEvent) override;
    void resizeEvent(QResizeEvent* pEvent) override;

private:
    void onItemPressed(QTableWidgetItem* pItem);
    void onLogoutPressed();
    void LayOut();

    QTableWidgetItem* pHovered_ = nullptr;
    QPushButton* pLogout_;
    bool bLoggedOut_ = false;
};

} // namespace Kiru::Components
