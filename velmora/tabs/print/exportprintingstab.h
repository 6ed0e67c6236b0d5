#pragma once

#include "velmora/tabs/print/printtab.h"

#include <vector>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Tabs
{

class WrittenFiles;

/// The last step: each model goes into the upload folder twice, as a plain STL for the printer and as a
/// container for the production service.
class ExportPrintingsTab : public PrintTab
{
    Q_OBJECT

public:
    ExportPrintingsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    void UpdateGUI() override;
    /// False in any case: there is no step after this one.
    bool RunAutomatically() override;

public slots:
    /// False when the user has declined, or has been told what went wrong. A model that has gone out as it
    /// is, under its name, stays behind when another one goes; only who asks for it sends all of them again.
    bool ExportPrintings(bool bConfirm = true, bool bAgain = true);
    void NewCase();
    void GoToNextModuleClicked();

private:
    struct Model {
        Geometry::GeometryObject* pObject;
        QString name;

        bool operator==(const Model&) const = default;
    };
    struct Written {
        Model model;
        /// The history's count of changes at that time.
        uint64_t nChanges;
        std::wstring path;
        std::wstring containerPath;
        /// False when the user doesn't want its container sent again.
        bool bSent;
    };

    /// What is written stands as it did when it was looked at. A drag that is to turn the view moves nothing.
    Geometry::StepLook GetLook() const override;
    Geometry::Geometry* FindModel() const override;
    /// The brackets are on one model of the case only, and no other one is to be sent.
    bool MayChooseModel() const override;
    /// Those of the chosen jaws. The surfaces of teeth that were cut out are none.
    std::vector<Model> GetModels() const;
    static std::vector<const Geometry::GeometryObject*> GetObjects(const std::vector<Model>& models);
    /// All those that aren't written yet. False when one has failed, of which no file is left.
    bool Export(const std::vector<Model>& models);
    /// Behind the names of both jaws: the models that belong together have the same, and the newest the
    /// highest.
    int FindNumber(const std::vector<Model>& models) const;
    /// Those in the upload folder that this case hasn't sent: it may be the second one with its barcode.
    QString DescribeEarlierModels() const;

    /// Says what isn't printable. The user may go on.
    QLabel* pNotice_;
    QLabel* pHalfTeeth_;
    /// What keeps models back until the user agrees.
    QStringList doubts_;
    /// The history's count of changes when that was found.
    uint64_t nLookedAt_ = 0;
    QLineEdit* pUpperName_;
    QLineEdit* pLowerName_;
    WrittenFiles* pWritten_;
    /// After a failure the next try goes on behind these.
    std::vector<Written> written_;
};

} // namespace Kiru::Tabs
