#pragma once

#include "velmora/tabs/bonding/bondingtab.h"

#include <vector>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Tabs
{

class WrittenFiles;

/// Writes the wafers and the list of the brackets beside the study, or into a folder of the user's choice.
class ExportJigsIpaTab : public BondingTab
{
    Q_OBJECT

public:
    ExportJigsIpaTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;

private slots:
    void ExportJigs();

private:
    struct File {
        /// Null for the report.
        Geometry::GeometryObject* pWafer;
        QString name;
    };

    QStringList ListNotices(const Geometry::Geometry& document) const override;
    void ChooseFolder();
    std::vector<File> GetFiles() const;
    /// The files of wafers that the case no longer has, unless they are replaced now.
    QStringList FindOutdated(const std::vector<File>& files) const;
    /// The user is told what is wrong with the names, and asked about files that are there.
    bool CheckNames(const std::vector<File>& files, const QStringList& outdated);
    /// To which the files will go.
    void ShowFolder();

    QLineEdit* pUpperName_;
    QLineEdit* pLowerName_;
    QLineEdit* pReportName_;
    WrittenFiles* pFiles_;
    /// With its last separator.
    QString folder_;
};

} // namespace Kiru::Tabs
