#pragma once

#include "kiru/aligners/casealigners.h"

#include <QObject>

namespace Kiru::Aligners
{

/// One run over the neighbouring teeth of a case: how deep they reach into each other, in each aligner stage
/// or named position. A calculation has ended when its slot returns, with finished() or returnError().
class AlignersToothDistancesObject : public QObject
{
    Q_OBJECT

public:
    explicit AlignersToothDistancesObject(Geometry::Geometry* pDocument, Utils::Progress* pHost = nullptr)
        : pDocument_(pDocument), pHost_(pHost)
    {
    }

    void SetObject(uint32_t typeCode);
    /// Fits the table to the stages that the jaws have now. A pair is measured only where the table can't
    /// know it, or, throughout, when it is one of the object's. StrippingThreadEnd gives the rows to the
    /// case.
    void CompleteStageRows();

signals:
    void finished();
    void returnError(QString error);
    void setProgress(qlonglong nPercent);
    void setWindowTitle(QString title);

public slots:
    void calculateAlignersDistances() { CalculateStages(BothJaws); }
    void calculateOnePart(bool bUpper) { CalculateStages(bUpper ? UpperJawOnly : LowerJawOnly); }
    /// For each named position but that of the scan.
    void calculateSetupDistances();
    void calculateStrippingForObject();
    void StrippingThreadEnd();
    void reportProgress(qlonglong nPercent);
    void reportTitleChange(const std::wstring& title);

private:
    struct Probe;
    void CalculateStages(JawChoice jaw);
    void FillStageRows(JawChoice jaw, std::span<const Geometry::ToothDistances> known);
    void Measure(std::vector<Probe>& probes, const std::function<QString(size_t nRow)>& getTitle);
    bool Check(bool bHolds, const QString& error);

    Geometry::Geometry* pDocument_;
    Utils::Progress* pHost_;
    const Geometry::GeometryObject* pObject_ = nullptr;
    std::vector<Geometry::ToothDistances> vStageRows_;
};

} // namespace Kiru::Aligners
