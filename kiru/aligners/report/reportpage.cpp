/*
 * Paints the plan of a case on one page: the upper jaw's table at the top, the drawing with the
 * contacts in the middle, the lower jaw's table at the foot. An Arch turns columns into tooth
 * numbers and teeth and looks up the stripping of a contact, while Page derives its sizes from the
 * painter's device and places cells by them. MoveTo has to come before each of the three parts, as
 * their painting counts from that part's origin.
 */
#include "kiru/aligners/report/reportpage.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/loadcolour.h"
#include "kiru/geometry/document/geometry.h"

#include <QDate>
#include <QImage>
#include <QLocale>
#include <QPainter>

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <vector>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;

namespace
{

/// Third molars stand at -1 and behind the last, and have columns only where the plan needs them.
constexpr int Columns = 14;

/// A jaw from the patient's right to the left. Contact i lies between the tooth of column i and the next one,
/// which may stand beyond the place of a lost tooth.
class Arch
{
public:
    Arch(const Geometry::Geometry& document, bool bIsUpper)
        : bUpper(bIsUpper), aligners_(document.GetAligners())
    {
        for (int i = -1; i <= Columns; ++i) {
            const GeometryObject* pTooth = document.GetToothObjectByNumber(GetNumber(i));
            teeth_[i + 1] = pTooth && pTooth->IsTooth() && !pTooth->IsAttachment() ? pTooth : nullptr;
        }
    }

    int GetNumber(int nColumn) const
    {
        // In the upper jaw columns 0 to 6 are 17 to 11 and columns 7 to 13 are 21 to 27; in the
        // lower jaw 47 to 41 and 31 to 37. Columns -1 and 14 continue this to 18 and 28, or 48 and
        // 38.
        return nColumn < 7 ? (bUpper ? 17 : 47) - nColumn : (bUpper ? 14 : 24) + nColumn;
    }
    /// Null also beside the columns.
    const GeometryObject* GetTooth(int nColumn) const
    {
        return nColumn >= -1 && nColumn <= Columns ? teeth_[nColumn + 1] : nullptr;
    }
    /// The column of the next tooth on one side, or one beside all columns.
    int FindNext(int nColumn, int nStep = 1) const
    {
        // The range is tested before the tooth, so from a column within it the search ends at -2
        // or 15 at the latest, where GetTooth gives null and GetStripping 0.
        do
            nColumn += nStep;
        while (nColumn >= -1 && nColumn <= Columns && !GetTooth(nColumn));
        return nColumn;
    }
    /// 0 for a contact or a stage that isn't there.
    double GetStripping(int nContact, int nStage) const
    {
        // A contact counts under the column of its first tooth: with column 2 empty, contact 1
        // joins columns 1 and 3, and contact 2 gives 0.
        const GeometryObject *pFirst = GetTooth(nContact), *pSecond = GetTooth(FindNext(nContact));
        return pFirst && pSecond
                   ? aligners_.GetStageReduction(nStage, static_cast<uint32_t>(pFirst->typeCode),
                                                 static_cast<uint32_t>(pSecond->typeCode))
                   : 0;
    }
    /// The stage at which a contact first needs the most.
    int FindPeak(int nContact, int nFirst, int nStages) const
    {
        int nPeak = nFirst;
        for (int nStage = nFirst; nStage < nStages; ++nStage) {
            // Greater, not equal, keeps the first of equal stages: amounts of 0, 0.2, 0.3, 0.3
            // give stage 2.
            if (GetStripping(nContact, nStage) > GetStripping(nContact, nPeak))
                nPeak = nStage;
        }
        return nPeak;
    }
    double GetTotal(int nContact, int nStages) const
    {
        return GetStripping(nContact, FindPeak(nContact, 0, nStages));
    }

    bool bUpper;

private:
    std::array<const GeometryObject*, Columns + 2> teeth_{};
    const CaseAligners& aligners_;
};

class Page
{
public:
    Page(QPainter& painter, const Geometry::Geometry& document)
        : painter_(painter), document_(document), upper_(document, true), lower_(document, false)
    {
    }

    void Paint(const QString& caseName, const QDate& date, const std::function<void(int)>& progress)
    {
        painter_.setPen(QPen(Qt::black, 2));
        SetFont(60);
        painter_.drawText(80, 40, painter_.fontMetrics().elidedText(caseName, Qt::ElideRight, nWidth_ - 400));
        SetFont(50);
        painter_.drawText(nWidth_ - 200, 40, date.toString("dd-MM-yyyy"));

        MoveTo(50);
        PaintTable(upper_);
        progress(25);
        // With a page height of 4600 the tables are about 1440 high and the drawing 1520. They
        // then reach from 50 to 1490, 1540 to 3060 and 3110 to 4550, with 50 between them.
        MoveTo((nPageHeight_ - 100) / 2 - nDrawingHeight_ / 2 + 50);
        painter_.drawImage(QRect(-200, 150, nWidth_ + 400, nDrawingHeight_ - 300),
                           QImage(":/resources/aligners_pdf_teeth.png"));
        PaintContacts(upper_);
        PaintContacts(lower_);
        progress(50);
        MoveTo(nPageHeight_ - nTableHeight_ - 50);
        PaintTable(lower_);
        progress(75);
    }

private:
    void SetFont(int nPixels, bool bBold = false)
    {
        QFont font = painter_.font();
        font.setPixelSize(std::max(nPixels, 1));
        font.setBold(bBold);
        painter_.setFont(font);
    }

    /// Each of the three parts has its own origin, and is a little narrower on the page than it counts.
    void MoveTo(int nTop)
    {
        // setTransform replaces the origin of the part before instead of adding to it. An x of 0
        // falls on 50, and an x of nWidth_ on nWidth_ itself.
        painter_.setTransform(QTransform::fromTranslate(50, nTop).scale((nWidth_ - 50.0) / nWidth_, 1));
    }

    void PaintContacts(const Arch& arch)
    {
        const int nColumn = static_cast<int>((nWidth_ - 635.0) / 13.0);
        // The text is measured at 35 and then scaled down: in a column of 189, a text that
        // measures 210 gets 35 * 189 / 210, which is cut to 31.
        SetFont(35);
        // The sums of two neighbouring contacts must not run into each other, however wide the font is.
        SetFont(std::min(35, 35 * nColumn / painter_.fontMetrics().horizontalAdvance("(0.25+0.25)")));
        for (int i = -1; i < Columns; ++i) {
            const double fTotal = arch.GetTotal(i, nStages_);
            const bool bNeeded = fTotal > FLT_EPSILON, bDrawn = i >= 0 && i < Columns - 1;
            const int nNext = arch.FindNext(i);
            if (!bNeeded && !bDrawn)
                continue;
            // Both forms of amount take two lines, so the notes start at the same height. With the
            // upper tooth of column 3 lost, contact 2 is named 15-13.
            const QString amount =
                bNeeded ? QString("%L1 mm\n(%L2+%L3)").arg(fTotal).arg(fTotal / 2).arg(fTotal / 2) : "\n";
            // The drawing has no third molars, and no closed gaps: there the teeth are named.
            const QString notes = bNeeded && (!bDrawn || nNext > i + 1)
                                      ? QString("%1-%2").arg(arch.GetNumber(i)).arg(arch.GetNumber(nNext))
                                      : "..........\n..........\n..........";
            const QRect box(nWidth_ / 2 + (i - 6) * (nColumn + 5) - nColumn / 2,
                            arch.bUpper ? 0 : nDrawingHeight_ - 275, nColumn, 250);
            painter_.drawText(box, Qt::AlignHCenter | Qt::TextDontClip, amount + '\n' + notes);
        }
        for (int i = 0; i < Columns; ++i) {
            // The marks stand at fixed dots while the picture is stretched to the page, so another
            // picture, page size or ReportResolution needs new numbers here.
            const int x = i < 7 ? 320 + 192 * i : 1650 + 192 * (i - 7);
            if (arch.GetTooth(i) && !arch.GetTooth(i)->attachments.empty())
                painter_.fillRect(x - 20, arch.bUpper ? 480 : 940, 20, 40, Qt::green);
        }
    }

    /// Stage 1 lies next to the drawing. Stage 0 has no row.
    QRect GetCell(const Arch& arch, int nColumn, int nStage) const
    {
        // With nWidth_ at 3100 the gap is 155 and the cell 30 wide. Column 6 ends at 1472 and
        // column 7 begins at 1627, so the middle of the page, 1550, halves the gap between them.
        // The 500 leaves room at the sides for third molars and stage numbers.
        const int nGap = static_cast<int>(nWidth_ * 0.05);
        const int nCell = (nWidth_ - Columns * nGap - 500) / Columns;
        return {nWidth_ / 2 + nGap / 2 + (nColumn - 7) * (nCell + nGap),
                arch.bUpper ? nTableHeight_ - nStage * nRow_ : (nStage - 1) * nRow_, nCell, nRow_};
    }

    QColor GetColour(const GeometryObject& tooth, int nStage) const
    {
        // An alpha of 0 is what ListColumns and PaintCell take as nothing to show for this step.
        return GetLoadColour(
            GetLoad(CaseAligners::GetStep(tooth, nStage), document_.GetAligners().GetLimits()));
    }

    std::vector<int> ListColumns(const Arch& arch) const
    {
        std::vector<int> columns;
        for (int i = -1; i <= Columns; ++i) {
            // The 14 columns are listed with or without a tooth. One of the outer two needs a
            // tooth with a colour, or with stripping on either side, at some stage from 1 on.
            bool bNeeded = i >= 0 && i < Columns;
            for (int nStage = 1; nStage < nStages_ && !bNeeded && arch.GetTooth(i); ++nStage)
                bNeeded = GetColour(*arch.GetTooth(i), nStage).alpha() > 0 ||
                          arch.GetStripping(arch.FindNext(i, -1), nStage) > FLT_EPSILON ||
                          arch.GetStripping(i, nStage) > FLT_EPSILON;
            if (bNeeded)
                columns.push_back(i);
        }
        return columns;
    }

    void PaintTable(const Arch& arch)
    {
        const std::vector<int> columns = ListColumns(arch);
        for (int nStage = 1; nStage < nStages_; ++nStage) {
            const QRect row = GetCell(arch, 0, nStage);
            SetFont(static_cast<int>(nRow_ * 0.8));
            painter_.drawText(0, row.top() + static_cast<int>(nRow_ * 0.8), QString::number(nStage));
            for (const int i : columns)
                PaintCell(arch, i, nStage);
        }
        // 21 stages make 20 rows and so 21 lines; without stages one line is still drawn. The
        // lines come after the cells, so that no colour covers them.
        for (int nLine = 0; nLine < std::max(nStages_, 1); ++nLine) {
            const int y = arch.bUpper ? nTableHeight_ - nLine * nRow_ : nLine * nRow_;
            painter_.drawLine(0, y, nWidth_, y);
        }
        SetFont(50);
        for (const int i : columns) {
            if (nStages_ < 2)
                break;
            const QRect last = GetCell(arch, i, nStages_ - 1);
            painter_.drawText(
                QRect(last.left(), arch.bUpper ? last.top() - 60 : last.bottom(), last.width(), 60),
                Qt::AlignCenter | Qt::TextDontClip, QString::number(arch.GetNumber(i)));
        }
    }

    void PaintCell(const Arch& arch, int nColumn, int nStage)
    {
        if (!arch.GetTooth(nColumn))
            return;
        const QRect cell = GetCell(arch, nColumn, nStage);
        if (const QColor colour = GetColour(*arch.GetTooth(nColumn), nStage); colour.alpha() > 0)
            painter_.fillRect(cell, colour);
        const int nBefore = arch.FindNext(nColumn, -1);
        if (std::max(arch.GetStripping(nBefore, nStage), arch.GetStripping(nColumn, nStage)) <= FLT_EPSILON)
            return;

        const int nPixels = std::min(27, nRow_);
        const QRect box = cell.adjusted(-65, 0, 65, 0);
        for (const int nContact : {nBefore, nColumn}) {
            // Half of the stripping falls to each tooth: 0.3 at a contact is shown as 0.15 on the
            // right of one tooth and on the left of the next.
            const double fAmount = arch.GetStripping(nContact, nStage);
            // An amount is bold at the stage where it first reaches the contact's total. The
            // search starts at 1, since a peak at stage 0 has no row in which to mark it. The test
            // for more than 0 keeps a contact without stripping plain, as its peak would be stage
            // 1.
            SetFont(nPixels, fAmount > 0 && fAmount == arch.GetTotal(nContact, nStages_) &&
                                 nStage == arch.FindPeak(nContact, 1, nStages_));
            painter_.drawText(box,
                              (nContact < nColumn ? Qt::AlignLeft : Qt::AlignRight) | Qt::AlignVCenter |
                                  Qt::TextDontClip,
                              QLocale().toString(fAmount / 2, 'f', 2));
        }
        SetFont(nPixels);
        painter_.drawText(box, Qt::AlignCenter | Qt::TextDontClip, "+");
    }

    QPainter& painter_;
    const Geometry::Geometry& document_;
    const Arch upper_;
    const Arch lower_;
    // Members are initialised in the order in which they are declared, and those below build on
    // earlier ones, so that order must be kept.
    const int nStages_ =
        std::max(document_.GetAligners().CountStages(true), document_.GetAligners().CountStages(false));
    const int nWidth_ = painter_.device()->width() - 100;
    const int nPageHeight_ = painter_.device()->height();
    const int nTableHeight_ = static_cast<int>((nPageHeight_ - 100) * 0.32);
    const int nDrawingHeight_ = nPageHeight_ - 200 - 2 * nTableHeight_;
    // nStages_ also counts stage 0, which has no row, and that height together with the 50 leaves
    // room for the tooth numbers. 21 stages in a table of 1440 get rows of 66.
    const int nRow_ = std::clamp((nTableHeight_ - 50) / std::max(nStages_, 1), 1, 100);
};

} // namespace

void PaintReportPage(QPainter& painter, const Geometry::Geometry& document, const QString& caseName,
                     const QDate& date, const std::function<void(int)>& progress)
{
    Page(painter, document).Paint(caseName, date, progress);
}

} // namespace Kiru::Aligners
