#include "velmora/components/barcodereader.h"

#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/tabs/import/importstltab.h"

#include <QAbstractItemView>
#include <QAbstractSpinBox>
#include <QApplication>
#include <QCompleter>
#include <QKeyEvent>
#include <QLineEdit>
#include <QRegularExpression>
#include <QScopedValueRollback>
#include <QShortcutEvent>
#include <QWindow>

#include <algorithm>
#include <chrono>
#include <iterator>

namespace Kiru::Components
{

using namespace std::chrono_literals;

namespace
{

/// Readers that are slowed down for old machines need about half of it.
constexpr auto LongestGap = 80ms;
/// It takes longer to lay the hand from the keys to a reader.
constexpr auto Pause = 300ms;

/// No reader sends these: a hand is on the keys.
bool IsForEditing(const QKeyEvent& key)
{
    constexpr int Keys[] = {Qt::Key_Backspace, Qt::Key_Delete, Qt::Key_Home, Qt::Key_End,
                            Qt::Key_Left,      Qt::Key_Right,  Qt::Key_Up,   Qt::Key_Down};
    return std::ranges::find(Keys, key.key()) != std::end(Keys) || key.matches(QKeySequence::SelectAll);
}

bool IsModifier(int nKey)
{
    return nKey >= Qt::Key_Shift && nKey <= Qt::Key_ScrollLock;
}

} // namespace

BarcodeReader::BarcodeReader(QObject* pParent) : QObject(pParent)
{
    for (QTimer* pTimer : {&keeping_, &waiting_})
        pTimer->setSingleShot(true);
    keeping_.setInterval(LongestGap);
    connect(&keeping_, &QTimer::timeout, this, &BarcodeReader::LetGo);
    connect(&waiting_, &QTimer::timeout, this, &BarcodeReader::Offer);
    qApp->installEventFilter(this);
}

BarcodeReader::~BarcodeReader() = default;

bool BarcodeReader::eventFilter(QObject* pWatched, QEvent* pEvent)
{
    switch (pEvent->type()) {
    case QEvent::ShortcutOverride:
        // A window gets it first, and then the widget that has the keyboard.
        if (!pWatched->isWindowType() || !Look(*static_cast<QKeyEvent*>(pEvent)))
            return false;
        pEvent->accept();
        return true;
    case QEvent::KeyPress:
        if (!pWatched->isWindowType() || fate_ == Fate::Passes)
            return false;
        if (fate_ == Fate::Waits)
            Keep(pWatched, std::make_unique<QKeyEvent>(*static_cast<QKeyEvent*>(pEvent)));
        return true;
    case QEvent::KeyRelease:
        if (!pWatched->isWindowType())
            return false;
        if (static_cast<QKeyEvent*>(pEvent)->nativeScanCode() == nDown_)
            nDown_.reset();
        if (kept_.empty())
            return false;
        Keep(pWatched, std::make_unique<QKeyEvent>(*static_cast<QKeyEvent*>(pEvent)));
        return true;
    case QEvent::Shortcut:
        if (fate_ != Fate::Waits)
            return false;
        Keep(pWatched, std::make_unique<QShortcutEvent>(*static_cast<QShortcutEvent*>(pEvent)));
        return true;
    case QEvent::FocusIn:
        // A list that opens below a field leaves that the keys.
        if (const auto* pWindow = qobject_cast<QWindow*>(pWatched);
            pWindow && pWindow->type() != Qt::Popup && std::exchange(pWindow_, pWatched) != pWatched) {
            newWindow_.setRemainingTime(LongestGap);
            // The window before may have taken the release along.
            nDown_.reset();
        }
        return false;
    default:
        return false;
    }
}

bool BarcodeReader::Look(const QKeyEvent& key)
{
    fate_ = Fate::Passes;
    // No keyboard has sent it, or it only changes the next one.
    if (key.timestamp() == 0 || IsModifier(key.key()))
        return false;
    const QString text = key.text();
    const std::chrono::milliseconds gap(key.timestamp() - std::exchange(nLast_, key.timestamp()));
    const bool bQuick = gap <= LongestGap && !key.isAutoRepeat();
    // A reader lets go of each key before the next. Fingers that are as quick as one don't.
    bRolled_ = bQuick && (bRolled_ || nDown_);
    nDown_ = key.nativeScanCode();
    const bool bEdited = std::exchange(bEdited_, IsForEditing(key)) && gap < Pause;
    if (text == "\r" || text == "\n" || text == "\t")
        return LookAtEnd(text == "\t", bQuick);
    bEnded_ = false;
    if (!bQuick) {
        bByHand_ = !typed_.isEmpty() && gap < Pause;
        typed_.clear();
    }
    bByHand_ = bByHand_ || bEdited;
    if (text.isEmpty() || !text.front().isPrint() || key.isAutoRepeat() ||
        key.modifiers() & (Qt::AltModifier | Qt::MetaModifier)) {
        LetGo();
        return false;
    }
    if (typed_.isEmpty()) {
        before_ = LookAtField();
        bTorn_ = false;
    }
    bTorn_ = bTorn_ || !newWindow_.hasExpired();
    typed_ += text;
    if (!before_.pField)
        fate_ = Fate::Waits;
    return typed_.size() > text.size();
}

bool BarcodeReader::LookAtEnd(bool bTab, bool bQuick)
{
    // Fields are left with a Tab, too.
    const int nFewest = bTab ? 4 : 3;
    const QString code = std::exchange(typed_, {});
    const bool bNewWindow = !newWindow_.hasExpired();
    const bool bTorn = !code.isEmpty() && (bTorn_ || bNewWindow);
    const bool bCode = bQuick && !bByHand_ && !bRolled_ && (bTorn || code.size() >= nFewest) &&
                       !IsMeant(before_.pField, code);
    // Nobody has read yet what a new window asks.
    const bool bStray = code.isEmpty() && (bNewWindow || (bQuick && bEnded_));
    bEnded_ = bCode;
    if (!bCode && !bStray) {
        LetGo();
        return false;
    }
    fate_ = Fate::Goes;
    kept_.clear();
    if (!bCode)
        return true;
    TakeBack();
    // This one may be it once more.
    codes_.removeAll(QString());
    if (const QString known = bTorn ? QString() : code; !codes_.contains(known))
        codes_ << known;
    waiting_.start(0ms);
    return true;
}

void BarcodeReader::Keep(QObject* pReceiver, std::unique_ptr<QEvent> pEvent)
{
    kept_.emplace_back(pReceiver, std::move(pEvent));
    keeping_.start();
}

void BarcodeReader::LetGo()
{
    fate_ = Fate::Passes;
    for (const auto& [pReceiver, pEvent] : std::exchange(kept_, {})) {
        // Windows know when another one has the user, or a job has the case. Shortcuts don't.
        if (pReceiver && (pEvent->type() != QEvent::Shortcut || !QApplication::activeModalWidget()))
            QCoreApplication::sendEvent(pReceiver, pEvent.get());
    }
}

bool BarcodeReader::IsMeant(const QLineEdit* pField, const QString& text) const
{
    // Words, numbers with a fraction, files and addresses.
    static const QRegularExpression typed(
        R"(^\D*$|\p{Ll}{3}|^-?\d{0,3}[.,]\d{0,3}$|^/|^\w:[/\\]|\.\p{L}\w*$|@)");
    if (!pField)
        return false;
    // Other works have no field for a barcode, but some that may take one.
    return typed.match(text).hasMatch() || pField->echoMode() != QLineEdit::Normal ||
           (pField->window() == parent() && !Tabs::ImportSTLTab::IsInWorkflow());
}

BarcodeReader::Typing BarcodeReader::LookAtField()
{
    QWidget* pFocus = QApplication::focusWidget();
    auto* pField = qobject_cast<QAbstractSpinBox*>(pFocus) ? pFocus->findChild<QLineEdit*>()
                                                           : qobject_cast<QLineEdit*>(pFocus);
    if (!pField)
        return {};
    return {pField, pField->text(), pField->selectedText() == pField->text(),
            Controller::FileControler::GetInstance()->GetCase().GetTyped()};
}

void BarcodeReader::TakeBack()
{
    const Typing before = std::exchange(before_, {});
    if (!before.pField)
        return;
    // As if by hand: those who follow the typing have to hear of it.
    before.pField->selectAll();
    before.pField->insert(before.text);
    if (before.bSelected)
        before.pField->selectAll();
    if (const QCompleter* pCompleter = before.pField->completer())
        pCompleter->popup()->hide();
    Controller::FileControler::GetInstance()->GetCase().ReturnTo(before.inCase);
}

void BarcodeReader::Offer()
{
    // A question in front of a dialog would be about a case that is in the midst of something.
    if (bOffers_ || !Controller::MaySpeakUp())
        return waiting_.start(LongestGap);
    const QScopedValueRollback offering(bOffers_, true);
    while (!codes_.isEmpty()) {
        const QString code = codes_.first();
        Tabs::ImportSTLTab::TakeScannedCode(code);
        // Only now: it may have been scanned once more meanwhile.
        codes_.removeOne(code);
    }
}

} // namespace Kiru::Components
