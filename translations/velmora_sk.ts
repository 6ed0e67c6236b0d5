<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="sk" sourcelanguage="en">
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Axiálna</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Sagitálna</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Koronálna</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Odstraňovanie malých objektov...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Malé objekty</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>Odstránené trojuholníky: %1</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Hľadanie otvorov...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Odstránenie objektu</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Naozaj chcete odstrániť </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Výpočet oklúzie...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Rozdeľovanie objektu...</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Použiť na obe čeľuste</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Použiť na hornú čeľusť</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Použiť na dolnú čeľusť</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Výber modelov na spracovanie</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Pracovné modely
pre 3D tlač</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Tvorba pracovného modelu: od surového skenu k modelu pripravenému na 3D tlač.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Diagnostické
modely</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Tvorba ortodontického modelu v štandarde ZEV-Ortho: od pracovného modelu k úplným diagnostickým údajom.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Nepriame lepenie
s dlahou IPA</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Návrh dlahy IPA na nepriame lepenie zámkov, pre 3D tlač: na základe diagnostického modelu ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Nepriame lepenie
termoformovaním</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Príprava pracovného modelu s umiestnenými zámkami na 3D tlač na základe diagnostického modelu ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Plánovanie
alignerov</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Plánovanie fáz liečby alignermi a tvorba pracovných modelov na 3D tlač na základe diagnostického modelu ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Začať zvolenú prácu</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Ukončiť program</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Existuje automaticky uložený súbor</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Ospravedlňujeme sa za posledný pád programu. Vaša práca je zabezpečená v automaticky uloženom súbore. Chcete ju obnoviť?
Kliknite na „Áno“, ak ju chcete načítať a pokračovať.
Kliknite na „Nie“, ak ju chcete vymazať.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Chyba načítania</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Automaticky uložený súbor sa nedá načítať. Zostáva zachovaný ako
%1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.qz7 *.zev)</source>
        <translation>Modely a prípady (*.stl *.qz7 *.zev)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Späť</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Znova</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Otvoriť príručku pri tomto kroku</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Pohľad spredu</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Pohľad zozadu</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Pohľad zľava</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Pohľad sprava</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Pohľad zhora</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Pohľad zdola</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Zobraziť hornú čeľusť</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Zobraziť obe čeľuste</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Zobraziť dolnú čeľusť</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Zobrazený model prípadu</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Model %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::JawFilePanel</name>
    <message>
        <source>Remove</source>
        <translation>Odobrať</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Odobrať tento model z prípadu</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Súbor: </translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Horná čeľusť</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Dolná čeľusť</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Zmeniť jazyk</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Jazyk programu</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Použiť</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Použiť zvolený jazyk</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Zrušiť</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Ponechať jazyk bez zmeny</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>Model</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Nadpis kroku</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Popis kroku</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>POMOC</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Otvoriť príručku pri tomto kroku</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Krok %1 z %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Prejsť na úvodnú obrazovku</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Prejsť na prvý krok - načítanie modelov</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Prejsť na predchádzajúci krok</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Prejsť na ďalší krok</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Vykonať kroky automaticky</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Prejsť na posledný krok - odoslanie</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Otvoriť príručku pri tomto kroku</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>POMOC</translation>
    </message>
    <message>
        <source>Ctrl+S</source>
        <comment>Save</comment>
        <translation>Ctrl+S</translation>
    </message>
    <message>
        <source>Ctrl+O</source>
        <comment>Save</comment>
        <translation>Ctrl+O</translation>
    </message>
    <message>
        <source>Close case?</source>
        <translation>Zavrieť prípad?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Naozaj chcete zavrieť tento prípad?</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Všetko v poriadku</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Sieť je v poriadku!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Chybná sieť</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Sieť nie je v poriadku. Skontrolujte chybné hrany</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Uložiť súbor modelu ako</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Súbor modelu (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 už existuje.
Chcete ho nahradiť?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Chyba ukladania</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Chyba pri ukladaní súboru modelu</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Hľadanie otvorov...</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Chyba načítania</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Chyba pri načítaní súboru</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Chyba pamäte</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Chyba pri prideľovaní pamäte</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::EmailIUtils</name>
    <message>
        <source>Qt Simple SMTP client</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Unexpected reply from SMTP server:

</source>
        <translation>Neočakávaná odpoveď servera SMTP:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Správu sa nepodarilo odoslať</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Správa odoslaná</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>stupňov</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotácia</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Posun</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Dolná čeľusť</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Horná čeľusť</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Dolné vyrezané zuby</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Horné vyrezané zuby</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Duplikát</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Zub 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Zub 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Zub 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Zub 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Zub 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Zub 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Zub 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Zub 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Zub 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Zub 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Zub 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Zub 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Zub 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Zub 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Zub 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Zub 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Zub 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Zub 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Zub 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Zub 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Zub 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Zub 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Zub 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Zub 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Zub 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Zub 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Zub 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Zub 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Zub 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Zub 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Zub 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Zub 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Neznámy zub</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Východisková poloha</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Ručný set-up</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>version</source>
        <translation>verzia</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Modrá</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Koralová</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Azúrová</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Sivá</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Zelená</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Limetková</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Purpurová</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Gaštanová</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Námornícka modrá</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Olivová</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Oranžová</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Orchideová</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Ružová</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Slivková</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Nachová</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Červená</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Strieborná</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Rajčinová</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Tyrkysová</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Fialová</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Žltá</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Biela</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Set names of files for both models.&lt;br&gt;Click &apos;Upload models&apos;. Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e-mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.&lt;br&gt;Start new case by clicking on &apos;New Case button&apos;.</source>
        <translation>&lt;u&gt;Prevod modelov na súbory stl&lt;/u&gt;&lt;br&gt;Ak chcete modely používať, musia byť uložené v otvorenom formáte stl.&lt;br&gt;Súbory stl sa dajú vytvoriť automaticky po odoslaní modelov na server.&lt;br&gt;Potrebný je predplatený kredit.&lt;br&gt;Zadajte názvy súborov oboch modelov.&lt;br&gt;Kliknite na „Upload models“. Potrebné je pripojenie na internet.&lt;br&gt;Počkajte, kým program na odosielanie oznámi úspešné odoslanie.&lt;br&gt;Počkajte na e-mail s odkazom na prevody, alebo prejdite na krok 1 a použite „Access to Conversions“.&lt;br&gt;Nový prípad začnite tlačidlom „New Case“.</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Načítať súbor ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Načítajte svoj súbor zev z disku</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Skontrolovať, či sú všetky zámky prijaté</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Prijaté zámky sú zelené. Ak nie sú, prijmite ich ručne.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Vytvorenie waferu JIGS</translation>
    </message>
    <message>
        <source>Please use generate button. Make sure all brackets You want process have green color</source>
        <translation>Použite tlačidlo na vytvorenie. Uistite sa, že všetky zámky, ktoré chcete spracovať, sú zelené</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Skontrolovať wafer IPA</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Uistite sa, že wafer je správny</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Export waferu IPA</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Vyberte priečinok a zadajte názvy súborov</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Nastavenia</translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on / off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions.&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model.&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Alternatively&lt;br&gt;Load previously saved working file&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastavenia&lt;/u&gt;&lt;br&gt;Prečítajte si informácie v „About“.&lt;br&gt;Zapnite alebo vypnite rady; zobrazujú sa, keď ukážete kurzorom na prvok rozhrania.&lt;br&gt;Pozrite si krátke video o práci s programom.&lt;br&gt;&lt;br&gt;&lt;u&gt;Stiahnuť skôr vykonané prevody.&lt;/u&gt;&lt;br&gt;Prihláste sa do svojho účtu na portáli portal.velmora.example a stiahnite hotové súbory stl pomocou odkazu.&lt;br&gt;&lt;br&gt;&lt;u&gt;Začať prácu s novým modelom.&lt;/u&gt;&lt;br&gt;Načítajte súbor stl jednej alebo oboch čeľustí.&lt;br&gt;Alebo&lt;br&gt;načítajte skôr uložený pracovný súbor&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Skontrolujte model</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Skontrolujte model&lt;/u&gt;&lt;br&gt;a potom&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Nastaviť správnu oklúziu</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastaviť správnu oklúziu&lt;/u&gt;&lt;br&gt;Nastavte požadovaný vzťah čeľustí a v prípade potreby zatvorte medzeru medzi nimi tlačidlom Slide models&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Nastaviť polohu hornej a dolnej čeľuste v priestore</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastaviť polohu hornej a dolnej čeľuste v priestore.&lt;/u&gt;&lt;br&gt;Tento krok je rozhodujúci pre kvalitu niektorých ďalších krokov, napríklad pridania podstavcov.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Nastaviť oblasť podstavcov</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Chose the mode : plane or contour.&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button or step - by - step using button on the right.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastaviť oblasť podstavcov&lt;/u&gt;&lt;br&gt;Zvoľte režim: rovina alebo kontúra.&lt;br&gt;Nastavte polohu hornej a dolnej roviny v čelnom pohľade (pravé tlačidlo myši na hornom modeli, prípadne aj na dolnom)&lt;br&gt;Nastavte polohu zadnej roviny v oklúznom pohľade (pravé tlačidlo myši na hornom alebo dolnom modeli)&lt;br&gt;&lt;br&gt;&lt;u&gt;Vytvoriť podstavce&lt;/u&gt;&lt;br&gt;Tlačidlom „Add base“, alebo postupne tlačidlami vpravo.&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Merania</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Označiť anatomické body na modeli&lt;/u&gt;&lt;br&gt;poslúžia na segmentáciu zubov a automatické analýzy.&lt;br&gt;Krok možno preskočiť, ak sa model nepoužije na automatické analýzy alebo segmentáciu zubov v programe ZEV - Ortho.&lt;br&gt;Pravé tlačidlo myši označuje body, ľavé otáča model, kláves Tab prejde na ďalší zub.&lt;br&gt;Dvojité kliknutie na zub v schéme ho vypne ako neexistujúci (označený červenou).&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Vytvoriť kontúry na segmentáciu zubov</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Vytvoriť kontúry na segmentáciu zubov&lt;/u&gt;&lt;br&gt;kontúry sa vytvoria automaticky z bodov pridaných v kroku 6.&lt;br&gt;&lt;br&gt;Oprava nesprávnych kontúr:&lt;br&gt;- Zvoľte záložku Contour a zub v schéme,&lt;br&gt;upravte tvar kontúry ťahaním bodov na modeli ľavým tlačidlom myši&lt;br&gt;alebo&lt;br&gt;vymažte kontúru tlačidlom Remove, kliknite aspoň na 4 body plánovanej kontúry (pravým tlačidlom myši) a potom na Create&lt;br&gt;&lt;br&gt;Ak sú okolo zubov diery alebo zuby spájajú zámky či drôt, oddeľte ich v záložke Cut:&lt;br&gt;- vytvorte kontúru rezu 1 - 3 kliknutiami pravým tlačidlom myši (zobrazí sa žlto) a kliknite na Cut&lt;br&gt;v prípade potreby&lt;br&gt;odstráňte nechcené odrezané časti modelu tlačidlom Remove Small Object&lt;br&gt;&lt;br&gt;Spustite segmentáciu&lt;br&gt;tlačidlom Segmentation.&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Skontrolovať objekty</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Uistite sa, že všetky objekty sú správne</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Opraviť anatomické body na modeli</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Opraviť anatomické body na modeli&lt;/u&gt;&lt;br&gt;v prípade potreby upravte polohu bodov pridaných na „základnom“ modeli.&lt;br&gt;Po segmentácii sa body dajú označiť oveľa presnejšie.&lt;br&gt;Body vybraného zuba presúvajte ľavým tlačidlom myši; kláves Tab prejde na ďalší zub.&lt;br&gt;Dvojité kliknutie na zub v schéme ho vypne ako neexistujúci (označený červenou).&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Prevod modelov na súbory stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Začať prácu s novým prípadom</translation>
    </message>
    <message>
        <source>&lt;u&gt;Start work with new case&lt;/u&gt;&lt;br&gt;Load zev Ortho model with ready set-up and attachements (if any planned).&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files</source>
        <translation>&lt;u&gt;Začať prácu s novým prípadom&lt;/u&gt;&lt;br&gt;Načítajte model zev Ortho s hotovým set-upom a attachmentmi (ak sú plánované).&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;&lt;u&gt;Stiahnuť skôr vykonané prevody&lt;/u&gt;&lt;br&gt;Prihláste sa do svojho účtu na portáli portal.velmora.example a stiahnite hotové súbory stl pomocou odkazu</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Nastaviť rozsah pracovných modelov alignerov na 3D tlač</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Nastaviť rozsah pracovných modelov alignerov na 3D tlač&lt;/u&gt;&lt;br&gt;Nastavte polohu hornej a dolnej roviny pravým tlačidlom myši a kliknite na „Cut“.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Označiť pracovné modely 3D textom na podstavcoch</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Označiť pracovné modely 3D textom na podstavcoch&lt;/u&gt;&lt;br&gt;Napíšte text, ktorý model označí.&lt;br&gt;Nastavte veľkosť a hĺbku textu.&lt;br&gt;Ukážte miesto textu pravým tlačidlom myši.&lt;br&gt;Ďalšie modely radu sa automaticky označia nasledujúcimi číslami.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Nastaviť parametre alignerov</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Nastaviť parametre alignerov&lt;/u&gt;&lt;br&gt;Najväčší posun a otočenie zuba v jednej fáze.&lt;br&gt;Najväčšia plánovaná hodnota IPR.&lt;br&gt;Vytvorte fázy tlačidlom „Create steps“, alebo prejdite na ďalší krok.&lt;br&gt;Vytvoria sa fázy podľa nastavených parametrov. Môže to chvíľu trvať.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Úprava pohybov zubov</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Upper tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps by alt + right mouse button&lt;br&gt;- restoring original tooth&amp;#39;s movement by alt + left mouse button&lt;br&gt;&lt;br&gt;Lower widows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Úprava pohybov zubov&lt;/u&gt;&lt;br&gt;Horné tabuľky:&lt;br&gt;zelený štvorec - štandardný pohyb zuba&lt;br&gt;svetlozelený štvorec - pohyb menší ako štandardný&lt;br&gt;červený štvorec - pohyb o viac ako 5 % väčší než štandardný&lt;br&gt;žltá bodka - potrebné IPR, hodnota menšia alebo rovná štandardnej&lt;br&gt;oranžová bodka - potrebné IPR, hodnota väčšia ako štandardná&lt;br&gt;Úprava pohybov zubov (v stĺpci zuba):&lt;br&gt;- presuňte fázy pohybu (štvorce) ľavým tlačidlom myši&lt;br&gt;- viac štvorcov označíte ľavým tlačidlom myši + shift alebo podržaním pravého tlačidla&lt;br&gt;- pohyb (označené štvorce) zrýchlite alebo spomalíte ľavým tlačidlom myši + ctrl alebo podržaním stredného tlačidla&lt;br&gt;- parametre pohybu (štvorca) zobrazí ľavé tlačidlo myši na štvorci&lt;br&gt;- pohyby zuba rozložíte na všetky fázy: alt + pravé tlačidlo myši&lt;br&gt;- pôvodný pohyb zuba obnovíte: alt + ľavé tlačidlo myši&lt;br&gt;&lt;br&gt;Dolné okná:&lt;br&gt;- modrou hodnota IPR potrebná v aktuálnej fáze&lt;br&gt;- červenou najväčšia hodnota IPR za celú liečbu&lt;br&gt;&lt;br&gt;Postup:&lt;br&gt;Upravte pohyby zubov v tabuľkách pomocou štvorcov.&lt;br&gt;V prípade potreby zmeňte polohu zuba, aby ste predišli nadmernému prenikaniu / IPR (len zuby v strednej polohe); kliknutie pravým tlačidlom na zub okno zväčší, ďalšie kliknutie ho zmenší.&lt;br&gt;Kliknite na „PDF“ a vytvorte prehľad fáz na tlač.&lt;br&gt;Vytvorte pracovné modely podľa plánu tlačidlom „Build“, alebo prejdite na ďalší krok.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Check created working models using right panel.&lt;br&gt;Click &quot;Upload models&quot;.Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e - mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.</source>
        <translation>&lt;u&gt;Prevod modelov na súbory stl&lt;/u&gt;&lt;br&gt;Ak chcete modely používať, musia byť uložené v otvorenom formáte stl.&lt;br&gt;Súbory stl sa dajú vytvoriť automaticky po odoslaní modelov na server.&lt;br&gt;Potrebný je predplatený kredit.&lt;br&gt;Skontrolujte vytvorené pracovné modely v pravom paneli.&lt;br&gt;Kliknite na „Upload models“. Potrebné je pripojenie na internet.&lt;br&gt;Počkajte, kým program na odosielanie oznámi úspešné odoslanie.&lt;br&gt;Počkajte na e-mail s odkazom na prevody, alebo prejdite na krok 1 a použite „Access to Conversions“.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on/off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Configure &apos;Auto mode&apos; which allows to avoid manual work in most steps of work with models.&lt;br&gt;Activate/deactivate &apos;Auto mode&apos; option.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.</source>
        <translation>&lt;u&gt;Nastavenia&lt;/u&gt;&lt;br&gt;Prečítajte si informácie v „About“.&lt;br&gt;Zapnite alebo vypnite rady; zobrazujú sa, keď ukážete kurzorom na prvok rozhrania.&lt;br&gt;Nastavte „Auto mode“, ktorý vo väčšine krokov ušetrí ručnú prácu.&lt;br&gt;Zapnite alebo vypnite „Auto mode“.&lt;br&gt;Pozrite si krátke video o práci s programom.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Stiahnuť skôr vykonané prevody&lt;/u&gt;&lt;br&gt;Prihláste sa do svojho účtu na portáli portal.velmora.example a stiahnite hotové súbory stl pomocou odkazu.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Začať prácu s novým modelom&lt;/u&gt;&lt;br&gt;Načítajte súbor stl jednej alebo oboch čeľustí.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Nastaviť polohu hornej a dolnej čeľuste v priestore.&lt;/u&gt;&lt;br&gt;Tento krok je rozhodujúci pre kvalitu niektorých ďalších krokov, napríklad pridania podstavcov.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Pripraviť model na pridanie podstavcov</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the model for adding of bases&lt;/u&gt;&lt;br&gt;- cut off unnecessary parts of 3D mesh using contour / brush tool&lt;br&gt;[pick points by right mouse clicks, close contour by double right mouse click, continue marking by brush with ctr]&lt;br&gt;- remove small unconnected parts of 3D mesh&lt;br&gt;- make edges more align&lt;br&gt;- fill small holes in 3D mesh&lt;br&gt;[Auto remove trash button executes all 3 tools]&lt;br&gt;&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Pripraviť model na pridanie podstavcov&lt;/u&gt;&lt;br&gt;- odrežte nepotrebné časti 3D siete kontúrou alebo štetcom&lt;br&gt;[body: pravé tlačidlo myši; uzavretie kontúry: dvojité kliknutie pravým tlačidlom; ďalšie značenie štetcom: ctrl]&lt;br&gt;- odstráňte malé nespojené časti 3D siete&lt;br&gt;- zarovnajte okraje&lt;br&gt;- vyplňte malé diery v 3D sieti&lt;br&gt;[tlačidlo Auto remove trash spustí všetky 3 nástroje]&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Pridať podstavce k modelom</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Pridať podstavce k modelom&lt;/u&gt;&lt;br&gt;Zvislá červená čiara ukazuje smer strednej čiary.&lt;br&gt;Dve čiary vzadu na modeloch ukazujú smery podstavcov, ktoré sa pridajú.&lt;br&gt;Ak čiary smerujú nahor (ako zuby), použite nástroj Reverse base Direction.&lt;br&gt;Kliknite na „Add form“.&lt;br&gt;- 3D sieť zobrazí kláves „W“&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Keď je „Auto mode“ zapnutý, zvyšné kroky (5 - 9) sa dajú podľa nastavení vykonať automaticky.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Rez rovinami</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Orežte podstavce podľa svojho návrhu&lt;/u&gt;&lt;br&gt;Nastavte polohu rovín; odrežú nepotrebné časti modelov.&lt;br&gt;Režte vybranou rovinou alebo všetkými naraz.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Vytvoriť dutý model</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Vytvoriť dutý model&lt;/u&gt;&lt;br&gt;Ak je model určený na 3D tlač, je veľmi užitočné vydutiť ho vnútri.&lt;br&gt;Pri tlači to môže ušetriť značné množstvo materiálu.&lt;br&gt;Nastavte hrúbku steny modelu [mm].&lt;br&gt;[Otvory označíte pravým tlačidlom myši, posuniete ťahaním, vymažete myšou + ctrl]&lt;br&gt;Kliknite na „Create hollow“.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Keď je „Auto mode“ zapnutý, zvyšné kroky (7 - 9) sa dajú podľa nastavení vykonať automaticky.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Vyrezať otvory, ak sa vytvárajú duté modely</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set diameter and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;Click &apos;Create holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Vyrezať otvory, ak sa vytvárajú duté modely&lt;/u&gt;&lt;br&gt;Otvory umožňujú odtok kvapaliny pri 3D tlači. Majú byť v podstavcoch pod&lt;br&gt;dutinami.&lt;br&gt;Nastavte priemer a hĺbku otvorov.&lt;br&gt;Polohy otvorov ukážte pravým tlačidlom myši.&lt;br&gt;Kliknite na „Create holes“.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Keď je „Auto mode“ zapnutý, zvyšné kroky (8 - 9) sa dajú podľa nastavení vykonať automaticky.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Označiť modely 3D textom na podstavcoch</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Označiť modely 3D textom na podstavcoch&lt;/u&gt;&lt;br&gt;Napíšte vhodný text pre každý model.&lt;br&gt;Nastavte veľkosť textu.&lt;br&gt;Ukážte miesto textu pravým tlačidlom myši.&lt;br&gt;Kliknite na „Cut text 3D“. Keď je všetko hotové, prejdite na ďalší krok.</translation>
    </message>
    <message>
        <source>Please load YourUpda zev file from disc</source>
        <translation>Načítajte svoj súbor zev z disku</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Vytvorenie modelu THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Export modelu na termoformovanie</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Uistite sa, že model je správny</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Spracované</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Výber podľa obrysu...</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Súbor modelu nepojme celý tento prípad. Stratilo by sa:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Načítavanie modelu...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Ukladanie modelu...</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Spúšťanie programu. Čakajte, prosím...</translation>
    </message>
</context>
</TS>
