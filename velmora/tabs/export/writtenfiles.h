#pragma once

#include <QLabel>

#include <string>
#include <vector>

namespace Kiru::Tabs
{

/// Each folder, and the names of its files below it.
QString DescribeFiles(const QStringList& paths);

/// Says below the controls of a step what it has written, and where: on many systems no file manager opens,
/// and then nothing else does. Without files it takes no room.
class WrittenFiles : public QLabel
{
public:
    explicit WrittenFiles(QWidget* pParent);

    /// Those of one folder stand together.
    void ShowFiles(const std::vector<std::wstring>& paths);

protected:
    void hideEvent(QHideEvent* pEvent) override;
};

} // namespace Kiru::Tabs
