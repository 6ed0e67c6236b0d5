#pragma once

#include <QImage>

class QWidget;

/// What the tests ask of the operating system.
namespace Kiru::Fixtures
{

/// For the whole program, and before there is an application object: a home of its own in this folder, so
/// that no test meets a user's files or his desktop: its tray, its scale and style, its font and language.
void LeaveTheDesktop(const QString& home);
/// Before a signal ends the program, it prints where it was, and with gdb at hand, where each of its threads
/// was.
void TellCallChainsOnCrash();
/// As the screen shows the window, with what OpenGL has drawn.
QImage GrabScreen(QWidget& window);
/// The program stands still and answers nobody.
void Freeze(qint64 nProcess);

/// While it lives, no file of this process gets larger: the disk has just so much room. The write that
/// reaches the limit is cut short, as on a real one; only the next says so.
class FullDisk
{
public:
    explicit FullDisk(quint64 nRoom);
    ~FullDisk();
    FullDisk(const FullDisk&) = delete;
    FullDisk& operator=(const FullDisk&) = delete;

private:
    void (*handler_)(int) = nullptr;
    quint64 nBefore_ = 0;
};

} // namespace Kiru::Fixtures
