/*
 * Shows the conversions of an account as a table with a link in each row and a logout button along
 * the bottom edge. setConversions fills the rows and keeps each address in the data of its link
 * item. A press or the Enter key reads it from there, and IsLink decides whether it is opened.
 * Logging out changes the settings, closes the table and then tells the listeners.
 */
#include "kiru/components/dialogs/accountconversionswidget.h"

#include "kiru/settings/applicationsettings.h"

#include <QDesktopServices>
#include <QHeaderView>
#include <QMouseEvent>
#include <QPushButton>

namespace Kiru::Components
{

namespace
{

// ColumnCount has to stay last, as it gives the number of columns.
enum Column { DateColumn, TypeColumn, DownloadColumn, ColumnCount };

// Also the sample text from which LayOut takes the width of the date column.
constexpr char DateFormat[] = "yyyy-MM-dd hh:mm:ss";

/// The address is the server's: anything but one of the web could start a program.
bool IsLink(const QTableWidgetItem* pItem)
{
    // Null comes from a place without an item, under the mouse or for the keyboard.
    if (!pItem || pItem->column() != DownloadColumn)
        return false;
    const QString scheme = pItem->data(Qt::UserRole).toUrl().scheme();
    return scheme == "http" || scheme == "https";
}

/// What tells one address of a service from the next.
QString GetDownloadName(const QUrl& url)
{
    // A path that ends in "/get?id=7" gives "get?id=7". One that ends in a slash and has no query
    // leaves no name, so the whole address is shown.
    const QString name = url.fileName() + (url.hasQuery() ? '?' + url.query() : QString());
    return !url.isValid() ? "---" : name.isEmpty() ? url.toString() : name;
}

void Underline(QTableWidgetItem* pItem, bool bOn)
{
    QFont font = pItem->font();
    font.setUnderline(bOn);
    pItem->setFont(font);
}

// A type that isn't listed still gets its row, as "Other".
QString GetTypeName(int32_t nType)
{
    switch (nType) {
    case ModelConversionInfo::Wafer:
        return AccountConversionsWidget::tr("Wafer");
    case ModelConversionInfo::DrillGuide:
        return AccountConversionsWidget::tr("Drill Guide");
    case ModelConversionInfo::TarnelModel:
        return "Tarnel";
    default:
        return "Other";
    }
}

} // namespace

AccountConversionsWidget::AccountConversionsWidget(QWidget* pParent)
    : QTableWidget(pParent), pLogout_(new QPushButton(tr("Logout"), this))
{
    setSizeAdjustPolicy(AdjustToContents);
    setEditTriggers(NoEditTriggers);
    setSelectionMode(NoSelection);
    setSelectionBehavior(SelectRows);
    setTabKeyNavigation(false);
    verticalHeader()->hide();
    // Links are underlined without a button held, which needs tracking.
    setMouseTracking(true);
    setTextElideMode(Qt::ElideMiddle);
    pLogout_->setToolTip(tr("Forgets the password"));
    // The margin keeps the rows clear of the button. LayOut gives the button the same height, so
    // the two must change together.
    setStyleSheet(styleSheet() +
                  QString("QTableView {margin-bottom: %1px;}").arg(pLogout_->sizeHint().height()));
    connect(this, &QTableWidget::itemPressed, this, &AccountConversionsWidget::onItemPressed);
    connect(pLogout_, &QPushButton::clicked, this, &AccountConversionsWidget::onLogoutPressed);
}

void AccountConversionsWidget::setConversions(const std::vector<ModelConversionInfo>& conversions)
{
    bLoggedOut_ = false;
    // clear deletes the items; a pointer left here would make the next mouse move touch a deleted
    // one.
    pHovered_ = nullptr;
    clear();
    setRowCount(static_cast<int>(conversions.size()));
    setColumnCount(ColumnCount);
    // clear has removed the headers too, so they are set each time.
    setHorizontalHeaderLabels({tr("Date"), tr("Type"), tr("Download")});
    horizontalHeader()->setFixedHeight(2 * fontMetrics().height());
    for (int nRow = 0; nRow < rowCount(); ++nRow) {
        const auto add = [&](Column column, const QString& text, Qt::Alignment alignment) {
            auto* pItem = new QTableWidgetItem(text);
            pItem->setTextAlignment(alignment);
            setItem(nRow, column, pItem);
            return pItem;
        };
        // Takes the fields by position: their order in ModelConversionInfo matters, not their
        // names.
        const auto& [url, nType, date] = conversions[nRow];
        setRowHeight(nRow, 3 * fontMetrics().height());
        add(DateColumn, date.toString(DateFormat), Qt::AlignCenter);
        add(TypeColumn, GetTypeName(nType), Qt::AlignCenter);
        QTableWidgetItem* pLink = add(DownloadColumn, GetDownloadName(url), Qt::AlignLeft | Qt::AlignVCenter);
        pLink->setData(Qt::UserRole, url);
        // Tool tips can take HTML; escaping keeps an address from being read as such.
        pLink->setToolTip(url.toString().toHtmlEscaped());
    }
    LayOut();
}

void AccountConversionsWidget::LayOut()
{
    const auto getWidth = [this](const QString& text) {
        // Adds a twentieth as a reserve: a text 130 wide gets 136.
        return static_cast<int>(static_cast<float>(fontMetrics().horizontalAdvance(text)) * 1.05f);
    };
    setColumnWidth(DateColumn, getWidth(DateFormat));
    // Other type names aren't measured, so a longer one wouldn't widen the column.
    setColumnWidth(TypeColumn, getWidth(GetTypeName(ModelConversionInfo::DrillGuide)));
    // Takes what the other two columns leave, so their widths must be set first: 700 less 136 and
    // 84 gives 480.
    setColumnWidth(DownloadColumn, viewport()->width() - columnWidth(DateColumn) - columnWidth(TypeColumn));
    const int nHeight = pLogout_->sizeHint().height();
    pLogout_->setGeometry(0, height() - nHeight, width(), nHeight);
}

void AccountConversionsWidget::resizeEvent(QResizeEvent* pEvent)
{
    QTableWidget::resizeEvent(pEvent);
    LayOut();
}

void AccountConversionsWidget::mouseMoveEvent(QMouseEvent* pEvent)
{
    QTableWidgetItem* pItem = itemAt(pEvent->pos());
    if (IsLink(pItem))
        Underline(pItem, true);
    // The item left behind may be of any column; taking the line from one that had none changes
    // nothing.
    if (pHovered_ && pHovered_ != pItem)
        Underline(pHovered_, false);
    pHovered_ = pItem;
}

void AccountConversionsWidget::keyPressEvent(QKeyEvent* pEvent)
{
    // Enter opens the link of the current row, whichever column is current. Without a current row
    // item returns null, which IsLink turns down.
    if (pEvent->key() == Qt::Key_Return || pEvent->key() == Qt::Key_Enter)
        onItemPressed(item(currentRow(), DownloadColumn));
    else
        QTableWidget::keyPressEvent(pEvent);
}

void AccountConversionsWidget::onItemPressed(QTableWidgetItem* pItem)
{
    if (IsLink(pItem))
        QDesktopServices::openUrl(pItem->data(Qt::UserRole).toUrl());
}

void AccountConversionsWidget::onLogoutPressed()
{
    // Set before close, so that whoever reads it during the closing finds it true; setConversions
    // takes it back.
    bLoggedOut_ = true;
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    pSettings->bRememberPassword = false;
    pSettings->SetRememberedPassword(L"");
    // Saved after both changes and before the signal, so that listeners find the settings already
    // stored.
    pSettings->Save();
    close();
    emit Logout();
}

} // namespace Kiru::Components
