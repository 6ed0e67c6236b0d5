<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pl_PL">
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Pokaż</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Zakończ</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Ukryj</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Praca trwa dalej</translation>
    </message>
</context>
<context>
    <name>Kiru::Update::QuenmarUpdWindow</name>
    <message>
        <source>Checking for update...</source>
        <translation>Sprawdzanie aktualizacji...</translation>
    </message>
    <message>
        <source>Velmora updater</source>
        <translation>Aktualizator Velmora</translation>
    </message>
    <message>
        <source>Velmora update</source>
        <translation>Aktualizacja Velmora</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>The update server can&apos;t prove who it is</source>
        <translation>Nie można potwierdzić tożsamości serwera</translation>
    </message>
    <message>
        <source>The update server can&apos;t be reached</source>
        <translation>Brak połączenia z serwerem aktualizacji</translation>
    </message>
    <message>
        <source>The update server names no installer</source>
        <translation>Serwer nie podaje instalatora</translation>
    </message>
    <message>
        <source>The new version can&apos;t be saved</source>
        <translation>Nie można zapisać nowej wersji</translation>
    </message>
    <message>
        <source>Downloading new version...</source>
        <translation>Pobieranie nowej wersji...</translation>
    </message>
    <message>
        <source>The download has failed</source>
        <translation>Pobieranie nie powiodło się</translation>
    </message>
    <message>
        <source>New version downloaded!</source>
        <translation>Pobrano nową wersję!</translation>
    </message>
    <message>
        <source>Waiting for end of Taveth work</source>
        <translation>Oczekiwanie na zamknięcie programu Velmora</translation>
    </message>
    <message>
        <source>Installing new version...</source>
        <translation>Instalowanie nowej wersji...</translation>
    </message>
    <message>
        <source>The installer doesn&apos;t start</source>
        <translation>Nie można uruchomić instalatora</translation>
    </message>
</context>
</TS>
