#pragma once

#include <QPointer>
#include <QStringList>
#include <QWidget>

#include <random>

namespace Kiru::Fixtures
{

/// Uses a window without sense: clicks, drags, types, undoes, changes steps and answers dialogs. Its events
/// come through the window system, so they reach only what a person's would.
class Monkey : public QObject
{
public:
    /// It opens these files and no others, and saves only into that folder.
    Monkey(QWidget& window, unsigned nSeed, QStringList files, QString folder);

    /// One click, drag or key, and all that the dialogs ask which it opens.
    void Act();
    /// What it has done, a line each.
    const QStringList& GetDiary() const { return diary_; }

private:
    /// One for the window and one for the dialogs, whose number of events depends on the clock.
    class Dice
    {
    public:
        explicit Dice(unsigned nSeed) : engine_(nSeed) {}
        int Throw(int nSides) { return static_cast<int>(engine_() % static_cast<unsigned>(nSides)); }
        template <typename List>
        auto Pick(const List& list)
        {
            return list[Throw(static_cast<int>(std::size(list)))];
        }

    private:
        std::mt19937 engine_;
    };

    void Note(const QString& line);
    void UseControl(QWidget& root, Dice& dice);
    void UseView();
    void UseMouse(QWidget& widget, Dice& dice, QPoint from);
    void Click(QWidget& widget, const QPoint& place, Qt::MouseButton button = Qt::LeftButton);
    void Press(QWidget& root, Qt::Key key, Qt::KeyboardModifiers modifiers = Qt::NoModifier);
    void Type(QWidget& field, const QString& text);
    bool OpenFile();
    void WatchDialogs();
    void Answer(QWidget& dialog);

    QWidget& window_;
    const QStringList files_;
    const QString folder_;
    Dice dice_;
    Dice dialogDice_;
    /// Those that are being answered, further up the stack.
    QList<QPointer<QWidget>> answered_;
    QList<QPoint> clicked_;
    QStringList diary_;
};

} // namespace Kiru::Fixtures
