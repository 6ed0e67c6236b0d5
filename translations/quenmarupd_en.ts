<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="en">
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Show</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Exit</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Hide</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>The work goes on</translation>
    </message>
</context>
<context>
    <name>Kiru::Update::QuenmarUpdWindow</name>
    <message>
        <source>Checking for update...</source>
        <translation>Checking for an update...</translation>
    </message>
    <message>
        <source>Velmora updater</source>
        <translation>Velmora updater</translation>
    </message>
    <message>
        <source>Velmora update</source>
        <translation>Velmora update</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>The update server can&apos;t prove who it is</source>
        <translation>The update server can&apos;t prove who it is</translation>
    </message>
    <message>
        <source>The update server can&apos;t be reached</source>
        <translation>The update server can&apos;t be reached</translation>
    </message>
    <message>
        <source>The update server names no installer</source>
        <translation>The update server names no installer</translation>
    </message>
    <message>
        <source>The new version can&apos;t be saved</source>
        <translation>The new version can&apos;t be saved</translation>
    </message>
    <message>
        <source>Downloading new version...</source>
        <translation>Downloading the new version...</translation>
    </message>
    <message>
        <source>The download has failed</source>
        <translation>The download has failed</translation>
    </message>
    <message>
        <source>New version downloaded!</source>
        <translation>The new version has been downloaded.</translation>
    </message>
    <message>
        <source>Waiting for end of Taveth work</source>
        <translation>Waiting for Velmora to be closed</translation>
    </message>
    <message>
        <source>Installing new version...</source>
        <translation>Installing the new version...</translation>
    </message>
    <message>
        <source>The installer doesn&apos;t start</source>
        <translation>The installer doesn&apos;t start</translation>
    </message>
</context>
</TS>
