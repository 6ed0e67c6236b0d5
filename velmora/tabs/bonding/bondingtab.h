#pragma once

#include "velmora/tabs/tooltab.h"

class QLabel;

namespace Kiru::Tabs
{

/// A step that works on the brackets of a study. It goes to the case model that has some, and says above its
/// controls what is wrong with them.
class BondingTab : public ToolTab
{
    Q_OBJECT

public:
    void RunAfterShow() override;
    void AfterUndoRedo() override;
    void UpdateGUI() override;

    /// The last model with brackets, set on the teeth or grown on to them; without any, the current one.
    static Geometry::Geometry* FindBracketModel();
    /// What brackets these jaws lack once such have grown on to the models. Empty before.
    static QStringList DescribeMissingBrackets(const Geometry::Geometry& document, bool bUpper, bool bLower);

protected:
    BondingTab(std::wstring title, int tabId);

    Geometry::Geometry* FindModel() const override { return FindBracketModel(); }
    /// Not where only one has brackets: of the others it would say that the file has none, and that the
    /// wafers on the disk are outdated.
    bool MayChooseModel() const override;
    /// Both that there are, whatever was chosen before.
    static void SelectAllJaws();
    virtual QStringList ListNotices(const Geometry::Geometry& document) const;
    /// Of what is made now, these are left out. Empty when there are none.
    static QStringList DescribeUnaccepted(const Geometry::Geometry& document);

private:
    QLabel* pNotice_;
};

} // namespace Kiru::Tabs
