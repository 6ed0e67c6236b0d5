#pragma once

#include <QString>

#include <memory>

class QLabel;

namespace Kiru::Components
{

/// For work that grows with the case but can't stand behind the progress dialog, which would swallow a click
/// or the end of a drag. While it lives, and if the case is large, the step bar says what the editor is
/// doing. No event is handled meanwhile.
class BusyNote
{
public:
    explicit BusyNote(const QString& text);
    ~BusyNote();

private:
    std::unique_ptr<QLabel> pLabel_;
};

} // namespace Kiru::Components
