/*
 * Builds the whole window in its constructor: first the widgets, then a grid of two columns that
 * places them. Product and company texts come from ApplicationSettings. No widget is kept in a
 * member, as the dialog owns them all and deletes them with itself.
 */
#include "kiru/components/dialogs/aboutdialog.h"

#include "kiru/components/controls/labelwidget.h"
#include "kiru/settings/applicationsettings.h"

#include <QGridLayout>
#include <QLabel>
#include <QPushButton>

namespace Kiru::Components
{

AboutDialog::AboutDialog(QWidget* pParent) : QDialog(pParent)
{
    // Blocks the parent window and those above it, but not the program's other windows.
    setWindowModality(Qt::WindowModal);
    setWindowFlag(Qt::WindowContextHelpButtonHint, false);
    // The texts of the dark panels would be too pale on it.
    setStyleSheet("background-color: #FFFFFF; color: #323232;");
    setWindowTitle(tr("About"));

    // The picture is loaded for its size and drawn through QIcon, which can choose a finer variant
    // for screens of high pixel density.
    const auto makePicture = [this](const QString& path) {
        auto* pLabel = new QLabel(this);
        const QPixmap picture(path);
        pLabel->setPixmap(QIcon(path).pixmap(picture.size()));
        pLabel->setAlignment(Qt::AlignCenter);
        return pLabel;
    };
    const auto makeLine = [this](const std::wstring& text) {
        return new QLabel(QString::fromStdWString(text), this);
    };
    QFont bold = font();
    bold.setWeight(QFont::Bold);
    bold.setPointSize(10);

    const auto& version = ApplicationSettings::nVersion;
    // The mark before the number keeps its parts in their order among letters that run from right to left.
    const QString mark = isRightToLeft() ? "\u200e" : "";
    // The last two parts change places: a version of {2, 3, 4, 5} reads 2.3.5_4.
    auto* pVersion = new QLabel(
        QString("%1 %2 %3%4.%5.%6_%7")
            .arg(QString::fromStdWString(ApplicationSettings::GetProductName()), tr("version"), mark)
            .arg(version[0])
            .arg(version[1])
            .arg(version[3])
            .arg(version[2]),
        this);
    pVersion->setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Fixed);
    pVersion->setFont(bold);
    // Its constructor takes no parent; the dialog becomes its parent when the layout takes it in.
    auto* pWebSite = new LabelWidget;
    pWebSite->setFont(bold);
    const QString webSite = tr("Check our website: ") + "www.velmora.example";
    pWebSite->SetText(webSite);
    // The label measures its text only when it is painted. Until then this size keeps room for the
    // bold text, with 20 pixels to spare in width and 6 in height.
    pWebSite->setMinimumSize(QFontMetrics(bold).size(0, webSite) + QSize(20, 6));
    auto* pSpacer = new QWidget(this);
    // Keeps the button at a distance from the website's line.
    pSpacer->setMinimumHeight(20);
    auto* pOk = new QPushButton(tr("Ok"), this);
    pOk->setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Fixed);
    pOk->setToolTip(tr("Closes this window"));
    // accept hides the dialog and doesn't by itself delete it.
    connect(pOk, &QPushButton::clicked, this, &QDialog::accept);

    auto* pLayout = new QGridLayout(this);
    pLayout->setContentsMargins(5, 5, 5, 5);
    pLayout->addWidget(makePicture(":/resources/splash.png"), 0, 0, 1, 2, Qt::AlignCenter);
    pLayout->addWidget(pVersion, 1, 0, 1, 2, Qt::AlignCenter);
    pLayout->addWidget(makePicture(":/resources/pictures/ce.png"), 1, 1, Qt::AlignCenter);
    // Spans rows 2 to 4, beside the three lines about the company; a further line there needs a
    // larger span and moves the rows below.
    pLayout->addWidget(makePicture(":/resources/pictures/manufacturer.png"), 2, 0, 3, 1, Qt::AlignRight);
    pLayout->addWidget(makeLine(ApplicationSettings::GetCompanyName()), 2, 1, Qt::AlignLeft);
    pLayout->addWidget(makeLine(ApplicationSettings::GetCompanyCity()), 3, 1, Qt::AlignLeft);
    pLayout->addWidget(makeLine(ApplicationSettings::GetCompanyStreet()), 4, 1, Qt::AlignLeft);
    pLayout->addWidget(pWebSite, 5, 0, 1, 2, Qt::AlignCenter);
    pLayout->addWidget(pSpacer, 6, 0, 1, 2, Qt::AlignCenter);
    pLayout->addWidget(pOk, 7, 0, 1, 2, Qt::AlignCenter);
}

} // namespace Kiru::Components
