#pragma once

#include "kiru/service/modelconversioninfo.h"

#include <QDialog>

#include <memory>
#include <vector>

class QCheckBox;
class QLabel;
class QLineEdit;

namespace Kiru::Components
{

class ActivationServer;

/// Logs in to the production service, which answers with the account's conversions.
class AccountDialog : public QDialog
{
    Q_OBJECT

public:
    explicit AccountDialog(QWidget* pParent);
    ~AccountDialog() override;

    /// 0 after a login, -1 when it was closed without one. A remembered account logs in unseen.
    int exec() override;
    bool IsLoggedIn() const { return bSuccess_; }
    const std::vector<ModelConversionInfo>& GetConversions() const { return vConversions_; }

private:
    void logingButtonClicked();
    void receivedConversions(const std::vector<ModelConversionInfo>& conversions);
    void ShowError(const QString& text);
    void RememberAccount() const;

    QLineEdit* pLogin_;
    QLineEdit* pPassword_;
    QCheckBox* pRemember_;
    QLabel* pError_;
    std::unique_ptr<ActivationServer> pServer_;
    std::vector<ModelConversionInfo> vConversions_;
    bool bFinished_ = false;
    bool bSuccess_ = false;
};

} // namespace Kiru::Components
