#pragma once

#include <QString>

#include <map>

class QAction;
class QWidget;

namespace Kiru::Controller
{

/// The tooltips of the shell, which the user can switch off.
class HintsController
{
public:
    static HintsController* GetInstance();

    void AddHint(QWidget* pWidget, const QString& text);
    void AddActionHint(QAction* pAction, const QString& text);
    void ShowHints();
    void HideHints();

private:
    HintsController();
    void Apply() const;

    bool bShown_;
    std::map<QWidget*, QString> widgetHints_;
    std::map<QAction*, QString> actionHints_;
};

} // namespace Kiru::Controller
