#pragma once

#include "velmora/components/backgroundwidget.h"
#include "velmora/controller/autosave.h"

#include <cstdint>
#include <vector>

class QPushButton;

namespace Kiru::Components
{

class PushButton;

/// The start screen: chooses a workflow, and offers the case that a crash left behind.
class EditorToolsWidget : public BackgroundWidget
{
    Q_OBJECT

public:
    EditorToolsWidget(const QString& imagePath, QWidget* pParent);

public slots:
    void UpdateButtons();
    void ProceedClicked();
    void CloseClicked();
    void CheckIfAutoSave();

private:
    struct Choice {
        uint32_t workflow;
        QString icon;
        PushButton* pButton;
    };

    PushButton* AddChoice(uint32_t workflow, const QString& icon);
    QPushButton* AddPictureButton(const QString& icon, const QSize& size, const QString& hint);
    /// False when it can't be read.
    bool Recover(const std::wstring& autosave);

    std::vector<Choice> choices_;
    QPushButton* pProceed_;
    Controller::AutoSaveFile autosaveFile_;
};

} // namespace Kiru::Components
