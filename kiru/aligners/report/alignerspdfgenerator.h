#pragma once

#include <QDate>
#include <QObject>
#include <QString>

#include <string>

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Geometry
{

class Geometry;

/// The plan on one A4 page: both arches with the stripping that each contact needs and the attachments, and
/// for each jaw a table of what every stage asks of every tooth.
class AlignersPdfGenerator : public QObject
{
    Q_OBJECT

public:
    explicit AlignersPdfGenerator(Geometry* pCase, QObject* pParent = nullptr);

    /// What returnError has said; empty after a success.
    const QString& GetError() const { return error_; }

    Geometry* pDocument;
    std::wstring wsPath;
    QDate date;
    QString sCaseName;
    /// The page is painted behind it; without one, on the calling thread.
    Utils::Progress* pHost = nullptr;

signals:
    void setProgressRange(qlonglong nMinimum, qlonglong nMaximum);
    void setProgress(qlonglong nPercent);
    void returnError(QString error);
    void finished();
    void setWindowTitle(QString title);

public slots:
    /// Returns when it has ended, with finished or with one returnError, both from the calling thread. Then
    /// it opens the folder of the report.
    void GeneratePDF();
    void reportProgress(qlonglong nPercent);
    void reportTitleChange(std::wstring title);

private:
    QString error_;
};

} // namespace Kiru::Geometry
