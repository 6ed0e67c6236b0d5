#pragma once

#include <QString>

class QFile;
class QSaveFile;

/// What the programs ask of the operating system.
namespace Kiru::Platform
{

/// The program that runs. Not from the application object: start-up asks before there is one.
QString GetExecutablePath();
/// The program of this name that lies beside the running one.
QString GetCompanionPath(const QString& name);
/// The user's place for files that mean something only while a program runs.
QString GetRuntimeFolder();
/// Whatever the case of its letters, with ".exe" or without.
bool IsProgramRunning(const QString& name);
/// Starts it on its own, and makes it executable before where it isn't yet.
bool OpenProgram(const QString& path);
/// The name by which the file was opened still leads to it, and to no other file that has taken its place.
bool IsStillUnderItsName(const QFile& file);
/// Another program, or this one, has the file open to write into it. The file itself is open for reading
/// only.
bool IsBeingWritten(const QFile& file);
/// Comes right before the commit. Where nobody can replace a file that another program has open, it waits a
/// moment for one that only looks at the old file, as a virus scanner does.
void PrepareToReplace(const QSaveFile& file);
/// A peer that goes away in the middle of a transfer is an error of that transfer, not the program's end.
void SurviveClosedConnections();
/// Before any other thread starts. What large work releases stays at hand for the next step: to get it anew
/// from the system, cleared and page by page, takes up to half as long as the work itself.
void KeepFreeMemory();
/// After much was released: memory in pieces that nobody uses goes back to the system.
void ReturnFreeMemory();
/// Whoever waits for the peer's next word on this socket is told that there won't be any.
void StopListening(qintptr nSocket);

} // namespace Kiru::Platform
