#pragma once

#include "velmora/controller/opencase.h"

#include <QDeadlineTimer>
#include <QObject>
#include <QPointer>
#include <QStringList>
#include <QTimer>

#include <memory>
#include <optional>
#include <utility>
#include <vector>

class QEvent;
class QKeyEvent;
class QLineEdit;

namespace Kiru::Components
{

/// Knows what a reader of barcodes types, whatever has the keyboard: all at once, with a Return, a Tab or a
/// line feed behind it. A hand is rarely as quick, and then it presses keys before it has let go of others.
///
/// A field gets the letters as they come, and its own text back when they were a code. All else that answers
/// to letters, as lists and shortcuts, gets them only once they are known to be none. The code then goes to
/// its own field, as soon as no dialog is open and no job runs.
class BarcodeReader : public QObject
{
public:
    explicit BarcodeReader(QObject* pParent);
    ~BarcodeReader() override;

protected:
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;

private:
    /// What the keyboard was for when a code may have begun.
    struct Typing {
        QPointer<QLineEdit> pField;
        QString text;
        bool bSelected = false;
        Controller::OpenCase::Typed inCase;
    };
    /// What becomes of the key that goes down just now.
    enum class Fate { Passes, Waits, Goes };

    static Typing LookAtField();
    /// People and programs write quickly, too.
    bool IsMeant(const QLineEdit* pField, const QString& text) const;
    /// The field and the case are as if the code had never been there.
    void TakeBack();
    /// The first that is heard of a key. True when it belongs to a code or may do so, and is no shortcut.
    bool Look(const QKeyEvent& key);
    bool LookAtEnd(bool bTab, bool bQuick);
    void Keep(QObject* pReceiver, std::unique_ptr<QEvent> pEvent);
    /// They were no code.
    void LetGo();
    void Offer();

    QString typed_;
    /// Keys went before it that were as slow as a hand.
    bool bByHand_ = false;
    /// The last one changed a text, or moved in it.
    bool bEdited_ = false;
    /// The key that went down last, while it is held.
    std::optional<quint32> nDown_;
    /// One of them went down while the one before was held.
    bool bRolled_ = false;
    /// In milliseconds.
    unsigned long nLast_ = 0;
    /// Some readers send two signs at the end.
    bool bEnded_ = false;
    /// The last one that got the keyboard.
    QPointer<QObject> pWindow_;
    /// Not yet over for a window that has just got the keyboard. What was typed until then may have been
    /// lost.
    QDeadlineTimer newWindow_;
    bool bTorn_ = false;
    Fate fate_ = Fate::Passes;
    Typing before_;
    std::vector<std::pair<QPointer<QObject>, std::unique_ptr<QEvent>>> kept_;
    QTimer keeping_;
    /// Those that wait for their field. One that wasn't read whole is empty.
    QStringList codes_;
    QTimer waiting_;
    bool bOffers_ = false;
};

} // namespace Kiru::Components
