/*
 * Lets the user choose one STL file for each jaw and loads the two together. Each picker button
 * stores its choice through SetFile, which also renames the button. Load goes on only when both
 * are chosen: it moves the workflow forward and then hands over the files, the upper one first.
 */
#include "velmora/tabs/import/filepickertooltab.h"

#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QBoxLayout>
#include <QFileDialog>
#include <QMessageBox>
#include <QPushButton>

namespace Kiru::Tabs
{

FilePickerToolTab::FilePickerToolTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId)
{
    for (const bool bUpper : {true, false}) {
        const QString jaw = bUpper ? tr("Upper model") : tr("Lower model");
        // The index !bUpper is 0 for the upper jaw and 1 for the lower. The button must be stored
        // before SetFile, which writes on it.
        QPushButton* pPicker = pickers_[!bUpper] = CreateButton({}, jaw);
        SetFile(bUpper, {});
        GetColumn()->addLayout(CreateFields({{jaw, pPicker}}));
        connect(pPicker, &QPushButton::clicked, this, [this, bUpper, jaw] {
            // A cancelled dialog returns an empty URL, so cancelling clears an earlier choice.
            SetFile(bUpper, QFileDialog::getOpenFileUrl(this, jaw, files_[!bUpper], tr("STL (*.stl *.STL)"),
                                                        nullptr, QFileDialog::ReadOnly));
        });
    }
    QPushButton* pLoad = CreateButton(tr("Load"), tr("Load both models"));
    GetColumn()->addWidget(pLoad);
    connect(pLoad, &QPushButton::clicked, this, &FilePickerToolTab::OnLoadFilePushButtonClicked);
}

void FilePickerToolTab::SetFile(bool bUpper, const QUrl& file)
{
    files_[!bUpper] = file;
    pickers_[!bUpper]->setText(file.isEmpty() ? tr("Choose file...") : file.fileName());
}

void FilePickerToolTab::OnLoadFilePushButtonClicked()
{
    if (files_[0].isEmpty() || files_[1].isEmpty()) {
        QMessageBox::information(this, tr("File"), tr("Select files please!"));
        return;
    }
    Controller::Workflow::GetInstance()->Next();
    Controller::FileControler::GetInstance()->LoadPickedFiles({files_[0], files_[1]});
}

} // namespace Kiru::Tabs
