/*
 * Writes the report of a case to a PDF file and tells by signals how that went. The caller sets
 * the public fields first and then calls GeneratePDF, which paints into memory, replaces the file
 * at wsPath only when painting has ended well, and closes with either finished or returnError.
 * While PaintReportPage runs, its percentages come back through reportProgress.
 */
#include "kiru/aligners/report/alignerspdfgenerator.h"

#include "kiru/aligners/report/reportpage.h"
#include "kiru/aligners/workerjob.h"
#include "kiru/utils/replacingfile.h"

#include <QBuffer>
#include <QDesktopServices>
#include <QDir>
#include <QFileInfo>
#include <QPainter>
#include <QPdfWriter>
#include <QUrl>

namespace Kiru::Geometry
{

AlignersPdfGenerator::AlignersPdfGenerator(Geometry* pCase, QObject* pParent)
    : QObject(pParent), pDocument(pCase)
{
}

void AlignersPdfGenerator::GeneratePDF()
{
    const QString title = "Diagram generation in progress";
    const QString path = QString::fromStdWString(wsPath);
    emit setWindowTitle(title);
    emit setProgressRange(0, 100);

    const auto write = [this] {
        QBuffer content;
        content.open(QIODevice::WriteOnly);
        QPdfWriter page(&content);
        page.setPageLayout(QPageLayout(QPageSize(QPageSize::A4), QPageLayout::Portrait, {10, 10, 10, 10}));
        page.setResolution(Aligners::ReportResolution);
        page.setTitle(sCaseName);
        QPainter painter;
        if (!painter.begin(&page))
            return false;
        Aligners::PaintReportPage(painter, *pDocument, sCaseName, date, [this](int n) { reportProgress(n); });
        // The PDF is complete only after end, so content must not be read before; the && keeps
        // that order.
        return painter.end() &&
               Utils::ReplaceFile(wsPath, {content.data().data(), static_cast<size_t>(content.size())});
    };
    bool bWritten = false;
    if (pDocument)
        Aligners::RunBehind(pHost, title, [&] { bWritten = write(); });
    // bWritten is also false when there was no document, so both failures end here, with error_
    // set before the signal goes out.
    if (!bWritten) {
        error_ = pDocument ? tr("The report could not be written.") + "\n" + QDir::toNativeSeparators(path)
                           : tr("No geometry sent to thread");
        emit returnError(error_);
        return;
    }
    error_.clear();
    // Painting reports no more than 75, so 100 means that the file is in place.
    emit setProgress(100);
    emit finished();
    QDesktopServices::openUrl(QUrl::fromLocalFile(QFileInfo(path).absolutePath()));
}

void AlignersPdfGenerator::reportProgress(qlonglong nPercent)
{
    if (pHost)
        pHost->SetValue(static_cast<int>(nPercent));
    emit setProgress(nPercent);
}

void AlignersPdfGenerator::reportTitleChange(std::wstring title)
{
    emit setWindowTitle(QString::fromStdWString(title));
}

} // namespace Kiru::Geometry
