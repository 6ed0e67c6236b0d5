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
    /// What the brackets of this jaw lack that have grown on to the models. Empty without such models.
    static QStringList DescribeMissingBrackets(const Geometry::Geometry& document, bool bUpper);

protected:
    BondingTab(std::wstring title, int tabId);

    Geometry::Geometry* FindModel() const override { return FindBracketModel(); }
    /// Both that there are, whatever was chosen before.
    static void SelectAllJaws();
    virtual QStringList ListNotices(const Geometry::Geometry& document) const;
    /// Of what is made now, these are left out. Empty when there are none.
    static QStringList DescribeUnaccepted(const Geometry::Geometry& document);

private:
    QLabel* pNotice_;
};

} // namespace Kiru::Tabs
