#pragma once

#include <QObject>
#include <QString>

#include <initializer_list>
#include <string>

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Geometry
{

class Geometry;

/// Builds the models that aligners are formed over: for each stage of a jaw one solid of its gingiva, its
/// teeth and their attachments. They take the place of those of the last run, outside the undo history.
///
/// A merge slot returns when the run has ended, with finished or with one returnError, both from the calling
/// thread. After an error the case has no stage models.
class GeometryJobMerger : public QObject
{
    Q_OBJECT

public:
    /// The work runs behind the host; without one, on the calling thread.
    explicit GeometryJobMerger(Geometry* pDocument, Utils::Progress* pHost = nullptr);

    /// What returnError has said; empty after a success.
    const QString& GetError() const { return error_; }

signals:
    void finished();
    void returnError(QString error);
    void setProgressRange(qlonglong nMinimum, qlonglong nMaximum);
    // These two come from the threads that do the work.
    void setProgress(qlonglong nPercent);
    void setWindowTitle(QString title);

public slots:
    /// Both jaws, cut at the merge planes if the case is, and labelled.
    void mergeAllObjects();
    /// One jaw without its initial position, neither cut nor labelled.
    void mergeUpperObjects();
    void mergeLowerObjects();
    void reportProgress(qlonglong nPercent);
    void reportTitleChange(std::wstring title);

private:
    /// Returns what went wrong.
    QString Merge(std::initializer_list<bool> jaws, bool bForPrinting);
    void End(const QString& error);

    Geometry* pDocument_;
    Utils::Progress* pHost_;
    QString error_;
};

} // namespace Kiru::Geometry
