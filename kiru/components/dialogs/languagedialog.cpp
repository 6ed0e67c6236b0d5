/*
 * Lists the languages and stores the chosen one in the settings on Apply or a double click; Cancel
 * leaves them alone. A row and its value in the settings differ by one, so the order of the names
 * carries meaning.
 */
#include "kiru/components/dialogs/languagedialog.h"

#include "kiru/settings/applicationsettings.h"

#include <QGridLayout>
#include <QListWidget>
#include <QPushButton>

#include <algorithm>

namespace Kiru::Components
{

namespace
{

/// In the order of their values in the settings, which begin with 1.
const char* const Languages[]{"English",   "Polish",    "Italian", "Arabic", "Russian",
                              "Ukrainian", "Slovakian", "Czech",   "Danish", "Vietnamese",
                              "French",    "Spanish",   "Turkish", "German"};

} // namespace

LanguageDialog::LanguageDialog(QWidget* pParent) : QDialog(pParent), pList_(new QListWidget(this))
{
    setWindowModality(Qt::WindowModal);
    setFixedSize(250, 300);
    setWindowTitle(tr("Change language"));

    for (const char* language : Languages)
        pList_->addItem(language);
    pList_->setToolTip(tr("Language of the program"));
    // A stored 5 gives row 4, Russian. A stored 0 gives -1 and a stored 15 gives 14, both outside
    // the list, and then the first row is selected.
    const int nRow = static_cast<int>(ApplicationSettings::GetInstance()->Language) - 1;
    pList_->setCurrentRow(nRow >= 0 && nRow < pList_->count() ? nRow : 0);
    connect(pList_, &QListWidget::itemDoubleClicked, this, &LanguageDialog::ApplyPushButtonClickedSlot);

    auto* pApply = new QPushButton(tr("Apply"), this);
    pApply->setToolTip(tr("Use the chosen language"));
    pApply->setDefault(true);
    connect(pApply, &QPushButton::clicked, this, &LanguageDialog::ApplyPushButtonClickedSlot);
    auto* pCancel = new QPushButton(tr("Cancel"), this);
    pCancel->setToolTip(tr("Keep the language as it is"));
    connect(pCancel, &QPushButton::clicked, this, &LanguageDialog::CancelPushButtonClickedSlot);

    auto* pLayout = new QGridLayout(this);
    pLayout->setContentsMargins(5, 5, 5, 5);
    // The list covers rows 0 to 8 and both columns, which leaves row 9 to the two buttons.
    pLayout->addWidget(pList_, 0, 0, 9, 2);
    pLayout->addWidget(pApply, 9, 0);
    pLayout->addWidget(pCancel, 9, 1);
}

void LanguageDialog::ApplyPushButtonClickedSlot()
{
    // Without a current row Qt returns -1, which is raised to 0 and stored as 1. The setting is
    // written before the dialog closes, so it is in place when the caller goes on.
    ApplicationSettings::GetInstance()->SetLanguage(std::max(pList_->currentRow(), 0) + 1);
    accept();
}

void LanguageDialog::CancelPushButtonClickedSlot()
{
    reject();
}

} // namespace Kiru::Components
