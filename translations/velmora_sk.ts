<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="sk" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Balenie modelov...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>„%1“ nemožno spojiť s modelom.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Rovina rezu z modelu nič neponechá.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Z označenia „%1“ nemožno vytvoriť písmená.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Model by nebol uzavretý.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Nedostatok pamäte.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>„%1“ by sa od modelu odlomil. Vráťte sa k rovinám a umiestnite rovinu tejto čeľuste ďalej od zubov.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Zuby hornej čeľuste nesmerujú nadol, preto jej modely nemôžu dostať rovný podstavec. Otočte čeľuste v programe, ktorý tento set-up vytvoril, a znova ho otvorte.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Zuby dolnej čeľuste nesmerujú nahor, preto jej modely nemôžu dostať rovný podstavec. Otočte čeľuste v programe, ktorý tento set-up vytvoril, a znova ho otvorte.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>„%1“ nie je na modeli celý: leží v ďasne alebo ho reže rovina. Skontrolujte jeho polohu v tomto kroku a rovinu tejto čeľuste.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Roviny režú korunky týchto zubov: %1. Umiestnite roviny pravým kliknutím bližšie k podstavcu a režte znova.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>„%1“ by sa od modelu odlomil: ďasno tejto čeľuste k nemu nesiaha. Skontrolujte jeho polohu v tomto kroku alebo čeľusť naskenujte s väčšou časťou ďasna okolo tohto zuba.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>S písmenami označenia „%1“ by sa zuby odlomili od modelu. Vráťte sa k označeniam a zmenšite ich hĺbku, alebo ich umiestnite inam pravým kliknutím.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Časť bez zubov by visela len na tenkej šupke a odlomila by sa. Vráťte sa k rovinám a posuňte rovinu tejto čeľuste o jeden až dva milimetre.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Horná čeľusť v tomto set-upe je dutá, preto jej modely nemôžu dostať podstavec. Vytvorte set-up zo skenu alebo z plného modelu.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Dolná čeľusť v tomto set-upe je dutá, preto jej modely nemôžu dostať podstavec. Vytvorte set-up zo skenu alebo z plného modelu.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Obe čeľuste v tomto set-upe majú rovnaký sken. Vytvorte set-up znova, pre každú z nich zo správneho skenu.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Čeľuste v tomto set-upe sú zrejme zamenené: dolné stredné zuby sú širšie ako horné. Ak je to tak, vytvorte set-up znova, pre každú z nich zo správneho skenu.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Označenie „%1“ neleží na podstavci. Vráťte sa k označeniam a umiestnite ho pravým kliknutím, alebo ho zmenšite.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Zub, ktorý zostal v ďasne na pravej strane pacienta, by bol odrezaný alebo by sa odlomil. Vráťte sa k rovinám a umiestnite rovinu tejto čeľuste ďalej od zubov.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Zub, ktorý zostal v ďasne na ľavej strane pacienta, by bol odrezaný alebo by sa odlomil. Vráťte sa k rovinám a umiestnite rovinu tejto čeľuste ďalej od zubov.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Vedľa týchto zubov stojí ďasno, líce alebo nevyrezaný zub vyššie ako ony: %1. Aligner tam nemusí sedieť. Ak je to zub, vytvorte set-up znova a vyrežte aj tento zub, aby sa ďasno okolo neho orezalo. Ak je to ďasno alebo líce, odrežte ho zo skenu a vytvorte set-up znova.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Čo stojí za týmito zubami, klesá s nimi ako ďasno, ale môže to byť zub: %1. Ak je to zub, vytvorte set-up znova a vyrežte aj tento zub.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Čeľuste tohto set-upu sú naklonené, preto sú ich modely na jednej strane oveľa vyššie ako na druhej. Ak to chcete zmeniť, otočte čeľuste v programe, ktorý tento set-up vytvoril, a znova ho otvorte.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Vedľa týchto zubov stojí nevyrezaný zub a ďasno alebo líce je vyššie ako on: %1. Aligner tam nemusí sedieť. Vytvorte set-up znova a vyrežte aj ten zub, aby sa ďasno okolo neho orezalo.</translation>
    </message>
</context>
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
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>Najväčší posun a rotácia na fázu musia byť väčšie ako 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Tieto medze by vyžadovali viac ako %1 fáz. Povoľte väčší posun alebo rotáciu.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Horná východisková poloha</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Horný aligner - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Dolná východisková poloha</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Dolný aligner - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Nedostatok pamäte.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Nemožno sňať odtlačok.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Držiak niektorého zámku nedosahuje k zvyšku.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Držiaky zámkov nemožno spojiť so zvyškom.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Rozpadli by sa na kusy.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Horné JIGS nemožno vytvoriť.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Dolné JIGS nemožno vytvoriť.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Skontrolujte tieto zuby: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Vytváranie JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>Výška JIGS musí byť medzi %1 a %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Nie je vybraná žiadna čeľusť.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Rovinu zhryzu nemožno nájsť. JIGS potrebujú obe čeľuste v zhryze.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Body pre JIGS ležia na jednej priamke.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>Katalóg nemá zámok alebo jeho držiak pre tieto zuby: %1. Ich knižnica tu nie je známa.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Žiadny zámok vybraných čeľustí nie je prijatý.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Vybrané čeľuste nemajú zámky.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Pre samotnú čeľusť vzniknú JIGS podľa jej vlastných zubov: označené body musí mať jeden predný zub a na každej strane jeden bočný.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Čeľuste tejto štúdie nestoja vzpriamene alebo nesmerujú dopredu. Otočte ich v programe, ktorý štúdiu vytvoril, a znova ju otvorte.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Držiaku niektorého zámku prekáža ďasno alebo susedný zub. Posuňte zámok ďalej od nich alebo ho uvoľnite ďalším kliknutím na „Prijať zámok“.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Zámok stojí mimo svojho zuba: %1. Vráťte ho na zub alebo ho uvoľnite ďalším kliknutím na „Prijať zámok“.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Čiara</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Súbor nemožno otvoriť.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Súbor nie je sken, prípad ani súbor DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Súbor DICOM je poškodený alebo neúplný.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Súbor je big endian. Exportujte sériu ako little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Súbor má kompresiu RLE. Exportujte sériu bez kompresie.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Súbor má stratovú kompresiu JPEG. Exportujte sériu bez kompresie.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Súbor má kompresiu JPEG 2000. Exportujte sériu bez kompresie.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Neznáma kompresia. Exportujte sériu bez kompresie.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Pixely tohto druhu nemožno prečítať.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Súbor neobsahuje žiadny rez.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Súbor neuvádza veľkosť ani polohu pixelov.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Rezy sa líšia smerom alebo veľkosťou pixelov.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Rezy nemajú rovnaké rozostupy: niektoré chýbajú alebo sú dvakrát.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Nedostatok pamäte pre objem.</translation>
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
    <message>
        <source>Creating brackets set...</source>
        <translation>Vytváranie sady zámkov...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Generovanie XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Kontrola kolízií
medzi zubami</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Zámky týchto zubov sú z neznámej knižnice: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Nie sú žiadne zámky na pridanie k modelom.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Tieto zuby nestoja v žiadnom ďasne: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Tieto zuby alebo ich zámky sa nedotýkajú modelu: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Zámky nemožno spojiť s „%1“.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Vytváranie modelu na termoformovanie...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Upozornenie</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Farbenie...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Kontúra je už vytvorená</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Zadajte aspoň 4 body</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Vytváranie kontúry zuba...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: kontúra neohraničuje zub. Potiahnite jej body, alebo ju odoberte a zadajte ich po poradí okolo zuba.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Rezanie...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Model sa nepodarilo rozrezať pozdĺž tejto kontúry.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentácia...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Pridávanie kužeľov...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Zuby sa nepodarilo vyrezať. Nič sa nezmenilo.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Tieto kontúry sú otvorené alebo sa krížia. Opravte ich alebo odoberte; nič sa nezmenilo.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Kužele sa nepodarilo pridať. Nič sa nezmenilo.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Z týchto nevznikli samostatné uzavreté objekty. „Späť“ vráti kontúry.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Vytváranie držiaka...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Optimalizácia 3D siete</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Trojuholníkov predtým: %1
Trojuholníkov potom: %2</translation>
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
        <source>Calculating collisions...</source>
        <translation>Výpočet kolízií...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>„%1“ by už nebol uzavretý model.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Z „%1“ nemožno vytvoriť uzavretý model. Skontrolujte jeho polohu a smer podstavca, alebo odrežte rozstrapkané časti okraja.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>„%1“ je už dutý.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Z „%1“ nemožno vytvoriť písmená.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Text „%1“ nemožno spojiť s jeho modelom.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Text „%1“ sa nedotýka svojho modelu. Umiestnite ho pravým kliknutím.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Pridávanie textu k objektu...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Optimalizácia sietí...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>dva objekty tej istej časti, z ktorých bude jeden</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>časti staršieho súboru, ktoré tento program nečíta</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Horná čeľusť leží na boku. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Dolná čeľusť leží na boku. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Obe čeľuste ležia na boku. Otočte ich v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Horná čeľusť je príliš naklonená. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Dolná čeľusť je príliš naklonená. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Obe čeľuste sú príliš naklonené. Otočte ich v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Horná čeľusť nesmeruje dopredu. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Dolná čeľusť nesmeruje dopredu. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Obe čeľuste nesmerujú dopredu. Otočte ich v kroku %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° okolo %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> a </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>Model „%1“ nie je uzavretý.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>„%1“ sa už nedá zmeniť: súbor neobsahuje predchádzajúci model.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Modelom „%1“ prechádza diera. Skontrolujte polohu rovín a či sken nemá diery.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>Povrch modelu „%1“ pretína sám seba. Skontrolujte jeho polohu, alebo odrežte rozstrapkané časti okraja.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Trojuholníky modelu „%1“ sú príliš veľké, aby ukázali všetky zuby. Exportujte sken znova v jemnejšom rozlíšení.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>„%1“ obsahuje obe čeľuste. Načítajte prosím každú z nich z vlastného súboru.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>„%1“ je taký tenký, že by sa zuby odlomili. Vráťte rez späť a umiestnite roviny ďalej od zubov.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Písmená textu „%1“ prechádzajú cez stenu. Vráťte ich späť a zmenšite ich hĺbku, alebo ich umiestnite inam pravým kliknutím.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Zub modelu „%1“ na pravej strane pacienta má dieru, ktorá je príliš veľká na to, aby sa uzavrela v jeho tvare. Naskenujte zub znova alebo, ak ste doň rezali, vráťte rez späť.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Zub modelu „%1“ na ľavej strane pacienta má dieru, ktorá je príliš veľká na to, aby sa uzavrela v jeho tvare. Naskenujte zub znova alebo, ak ste doň rezali, vráťte rez späť.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Zo zubov nevidno, kde je predok. Ak tam neleží úzky koniec podstavca, otočte čeľuste o 180° okolo Z v kroku %1 a vytvorte ich podstavce znova.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>„%1“ bol otočený o %2° po tom, čo dostal podstavec. Otočte ho späť v kroku %3, alebo vytvorte jeho podstavec znova.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>Model „%1“ je len tenká škrupina, ako korunka alebo aligner. Ak je to sken čeľuste, exportujte ho zo skenera znova ako povrch bez hrúbky.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Čeľuste nie sú v zhryze: jedna leží vedľa druhej, v nej alebo ďaleko od nej, alebo je voči nej naklonená. Nastavte ich oklúziu v kroku 3 a vytvorte ich podstavce znova.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Vráťte rez späť v kroku 5 a umiestnite jeho roviny ďalej.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Skontrolujte polohu čeľuste a rovín.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Zub modelu „%1“ na pravej strane pacienta je odrezaný alebo zakrytý.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Zub modelu „%1“ na ľavej strane pacienta je odrezaný alebo zakrytý.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>Alveolárny hrebeň modelu „%1“ je prerezaný tam, kde nemá zuby.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Modelu „%1“ chýba veľká časť toho, čo leží medzi zubami.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>„%1“ presahuje svoj sken o %2 mm.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Horná čeľusť stojí na podstavci šikmo. Otočte ju v kroku %2: %1. Potom vytvorte jej podstavec znova.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Dolná čeľusť stojí na podstavci šikmo. Otočte ju v kroku %2: %1. Potom vytvorte jej podstavec znova.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Obe čeľuste stoja na podstavcoch šikmo. Otočte ich v kroku %2: %1. Potom vytvorte ich podstavce znova.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>V skene „%1“ niečo presahuje zuby o %2 mm, napríklad líce alebo jazyk. Odrežte to zo skenu alebo čeľusť naskenujte znova.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Obe čeľuste majú rovnaký sken. Načítajte prosím pre každú z nich ten správny.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>„%1“ má dutinu, ku ktorej nevedie žiadny otvor. Umiestnite otvor pod ňu a urobte ho dosť hlboký.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Zuby modelu „%1“ majú korene. Exportujte čeľusť bez nich, alebo načítajte jej sken.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>„%1“ by stál len na malej časti svojho podstavca. Odrežte, čo pod ním visí, alebo umiestnite rovinu podstavca bližšie k zubom.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Alebo je to sken zhryzu? Potom načítajte sken samotnej čeľuste.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Odtokový otvor modelu „%1“ prechádza cez stenu. Vráťte ho späť a umiestnite inam pravým kliknutím.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Zadné steny oboch podstavcov sú voči sebe posunuté o %1 mm, takže modely, ktoré na nich stoja, ukazujú chybnú oklúziu. Vytvorte podstavce znova v kroku 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Čeľuste nie sú v zhryze, preto zadná rovina necháva za modelom „%2“ %1 mm prázdnej platne. Načítajte ich v zhryze alebo každú zvlášť.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>V „%1“ sa nenašli zuby ani čeľustný hrebeň. Načítajte prosím sken čeľuste.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Horná čeľusť je hore nohami. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Dolná čeľusť je hore nohami. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Obe čeľuste sú hore nohami. Otočte ich v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Horná čeľusť je hore nohami. Ak je to sken dolnej, načítajte ho ako dolnú. Inak ju otočte v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Dolná čeľusť je hore nohami. Ak je to sken hornej, načítajte ho ako hornú. Inak ju otočte v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Obe čeľuste sú hore nohami. Ak sú zamenené, načítajte ich naopak. Inak ich otočte v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Čeľuste sú zamenené: každá má tvar tej druhej. Načítajte skeny naopak.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>„%1“ bol načítaný ako horná čeľusť, ale má tvar dolnej. Ak ňou je, načítajte ho ako dolnú čeľusť.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>„%1“ bol načítaný ako dolná čeľusť, ale má tvar hornej. Ak ňou je, načítajte ho ako hornú čeľusť.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>„%1“ sa končí na ľavej strane pacienta uprostred zuba. Naskenujte celý zub alebo jeho zvyšok odrežte zo skenu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>„%1“ sa končí na pravej strane pacienta uprostred zuba. Naskenujte celý zub alebo jeho zvyšok odrežte zo skenu.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Posledné zuby „%1“ neboli naskenované celé a program ich uzavrel. Neprekáža to, pokiaľ ich nepotrebujete.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Posledný zub „%1“ na ľavej strane pacienta nebol naskenovaný celý a program ho uzavrel. Neprekáža to, pokiaľ ho nepotrebujete.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Posledný zub „%1“ na pravej strane pacienta nebol naskenovaný celý a program ho uzavrel. Neprekáža to, pokiaľ ho nepotrebujete.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Horná čeľusť neleží na svojom podstavci rovno. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Dolná čeľusť neleží na svojom podstavci rovno. Otočte ju v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Obe čeľuste neležia na svojich podstavcoch rovno. Otočte ich v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Zuby „%1“ visia vedľa podstavca. Odrežte rozstrapkané časti okraja jeho skenu.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Zuby „%1“ visia vedľa podstavca. Vráťte ho späť a umiestnite jeho body na oba konce oblúka a na predné zuby.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Spodná strana modelu „%1“ nie je rovná, takže by sa kýval. Umiestnite rovinu podstavca bližšie k zubom.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ má vpredu tenkú časť, ktorá by sa odlomila. Odrežte rozstrapkané časti okraja jeho skenu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ má na pravej strane pacienta tenkú časť, ktorá by sa odlomila. Odrežte rozstrapkané časti okraja jeho skenu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ má na ľavej strane pacienta tenkú časť, ktorá by sa odlomila. Odrežte rozstrapkané časti okraja jeho skenu.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Odtokový otvor modelu „%1“ otvára iba štrbinu dutiny. Vráťte ho späť a umiestnite inam pravým kliknutím.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Zuby modelu „%1“ sú priehlbiny: je to odtlačok, alebo jeho trojuholníky smerujú dovnútra. Exportujte ho prosím z programu skenera ako čeľusť.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Modely už svoje zámky majú.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Horný model so zámkami</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Dolný model so zámkami</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Niektoré písmená textu „%1“ ležia mimo podstavca alebo nad otvorom v ňom. Vráťte ich späť a napíšte kratší text, zmenšite ich, alebo ich umiestnite inam pravým kliknutím. S prázdnym textom zostane model bez písmen.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Čeľuste boli voči sebe posunuté o %1 mm po tom, čo dostali podstavce. Skontrolujte ich oklúziu v kroku 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Ak čeľuste po otočení nie sú v zhryze, načítajte ich v zhryze alebo každú zvlášť.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Niečo, do čoho pacient zahryzol, napríklad silikón, zakrýva zuby jednej čeľuste. Naskenujte túto čeľusť bez toho.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>Model „%1“ bol naskenovaný len zhora, takže jeho zubom chýbajú boky. Naskenujte ho z viacerých strán.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Zuby modelu „%1“ neboli na pravej strane pacienta naskenované až po ďasno. Naskenujte ich tam aj zboku.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Zuby modelu „%1“ neboli na ľavej strane pacienta naskenované až po ďasno. Naskenujte ich tam aj zboku.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Modely sa nedajú zavrieť: to, čo vyčnieva vedľa zubov „%1“, napríklad ďasno, líce alebo skenovacie teliesko, ich drží %2 mm od seba. Odrežte to zo skenu alebo čeľusť naskenujte znova.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>„%1“ bol otočený o %2° po tom, čo dostal podstavec. Vytvorte jeho podstavec znova v kroku %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Vráťte späť to, čo bolo odrezané ručne.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Ak chcete niečo odrezať, označte to v kroku 3 štetcom a kliknite na „Odrezať výber“.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Ak chcete sken orezať, načítajte ho v časti „Pracovné modely pre 3D tlač“, orežte ho tam v kroku 3 a uložte pracovnú kópiu (Ctrl+S). Tú možno načítať tu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>Model „%1“ sa skladá z niekoľkých kusov, ktoré na seba nenadväzujú. Odrežte voľné kusy, alebo naskenujte čeľusť znova v jednom kuse.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Chýba žltá kontúra, pozdĺž ktorej by sa rezalo. Klikajte pravým tlačidlom vedľa zuba, kým sa neobjaví.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Kontúry týchto zubov vedú cez korunku alebo do medzery vedľa nej. „Späť“ ich vráti: potiahnite ich body na okraj ďasna.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>„%1“ nemá za stenami s hrúbkou %2 mm miesto na dutinu. Nastavte tenšie steny, alebo pokračujte s modelom tak, ako je.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Bez tohto otočenia by poloha bola správna.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Zámky týchto zubov ležia sčasti v ďasne a dlaha ich nebude dobre držať: %1. Otvorte štúdiu, v ktorej sú bližšie k rezacím hranám.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Roviny ležia príliš blízko zubov modelu „%1“: časť modelu chýba alebo by sa odlomila.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Zámky týchto zubov stoja spolovice mimo nich: %1. Otvorte štúdiu, v ktorej sú na svojich zuboch.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Odrežte zo skenu, čo leží vedľa zubov, napríklad peru alebo líce, a skontrolujte polohu čeľuste.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Roviny z „%1“ nič neponechajú. Vycentrujte čeľuste alebo posuňte roviny.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>„%1“ sa rozpadá na kusy. Odsuňte žltú rovinu od zubov alebo odstráňte voľné časti.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Podstavec „%1“ nemožno uzavrieť. Skontrolujte polohu čeľustí a rovín.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>„%1“ je dutý a nemôže dostať iný podstavec. Načítajte sken, z ktorého vznikol, alebo pokračujte s podstavcom, ktorý má.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Podstavec nahrádza veľkú časť ďasna modelu „%1“. Odsuňte žltú rovinu od zubov.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>„%1“ je rozrezaný na jednotlivé zuby a nemôže dostať iný podstavec. Načítajte sken, z ktorého vznikol, alebo pokračujte s podstavcom, ktorý má.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Zuby tohto modelu sú vyrezané, preto nemôže dostať nový podstavec. Načítajte skeny, z ktorých vznikol.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Zuby tohto modelu sú vyrezané, preto nemôže dostať nový podstavec. Vyberte v zozname modelov „%1“.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Súbor nemožno prečítať.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Nedostatok pamäte pre tento model.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Súbor nemá formát, ktorý udáva jeho názov.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Hlavičke nemožno porozumieť.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Číslo chýba alebo je zle zapísané.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Toto sem nepatrí.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Plôška uvádza vrchol, ktorý v súbore nie je.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Súbor sa končí predčasne.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>Hlavička sľubuje viac, než súbor obsahuje.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Počet trojuholníkov nezodpovedá veľkosti súboru.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Skupiny sú vnorené príliš hlboko.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Model má priveľa trojuholníkov.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Súbor neobsahuje žiadne trojuholníky.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Žiadny trojuholník v súbore nemá použiteľné súradnice.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Riadok %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Bajt %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Tento model je dlhý %1 mm, a to nemôže byť veľkosť čeľuste. Jeho súbor možno používa inú jednotku.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Model alebo jeho časť je v tomto inom súbore.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Kvádre, vytiahnuté telesá a podobné tvary sa vynechávajú: čítajú sa iba siete.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Zuby v tomto súbore boli naskenované dvakrát a oba skeny sa nezhodujú. Model má vonkajší povrch oboch, takže tieto zuby môžu byť príliš veľké. Načítajte súbor len s jedným ich skenom.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Nie je načítaný model</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Výpočet vzdialeností alignerov</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Výpočet fázy</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Výpočet: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> horná fáza </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> dolná fáza </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Žiadne zuby</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Žiadne alignery</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Žiadny set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Výpočet strippingu pre </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Nenašiel sa žiadny objekt</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>version</source>
        <translation>verzia</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Náš web: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Zavrie toto okno</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountConversionsWidget</name>
    <message>
        <source>Wafer</source>
        <translation>Wafer</translation>
    </message>
    <message>
        <source>Drill Guide</source>
        <translation>Vŕtacia šablóna</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Odhlásiť</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Zabudne heslo</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Dátum</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Typ</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Stiahnuť</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Zapamätať si ma</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Prihlásiť</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Prihlasovacie meno</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>E-mailová adresa vášho účtu</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Heslo</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Do ukončenia programu</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Zobrazí, čo služba pre tento účet zhotovila</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Vypršal čas spojenia so serverom.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Heslo nie je správne.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Používateľské meno nie je správne.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Pri spracovaní požiadavky nastala neznáma chyba.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Nie je nastavená výrobná služba.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Server nemôže preukázať svoju totožnosť. Nič sa mu neodoslalo.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Nie je nastavená výrobná služba: nastavenia neuvádzajú použiteľné kľúče</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Chyba spojenia so serverom</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Služba odmietla účet na odosielanie</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Chyba servera. Obráťte sa na podporu</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Priebeh liečby</translation>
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
pomocou JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Vytvorí JIGS z modelu ZEV-Ortho so zámkami: dlahu z 3D tlače, ktorá prenesie zámky na ich miesta na zuboch.</translation>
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
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Prípad, ktorý bol otvorený pri ukončení programu, bol uložený. Chcete v ňom pokračovať?
„Nie“ ho vymaže.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc prípad ponechá do ďalšieho spustenia.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Ďalšie nedokončené prípady:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modely a prípady (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>CT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Všetky súbory (*)</translation>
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
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A je naskenovaný prípad, B je kópia s oddelenými zubami</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Nastaviť najmenšiu vzdialenosť zubov</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Nastaviť distálny stripping (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Nastaviť meziálny stripping (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Vzdialenosť:</translation>
    </message>
    <message>
        <source>Stripping:</source>
        <translation>Stripping:</translation>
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
    <message>
        <source>Add CT</source>
        <translation>Pridať CT</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Vybrať jeden súbor CT pre tento prípad</translation>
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
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Dĺžka</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>všetky body sú označené; ďalej klávesom Tab</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>označte vestibulárny okraj ďasna</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>označte orálny okraj ďasna</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>označte reznú hranu</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>označte bukálny hrbolček</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>označte orálny hrbolček</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>označte druhý koniec</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>označte prvý koniec</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>označte bod medzi strednými rezákmi</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Zub %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Meranie %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Prijať zámok</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Prijať všetky</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Prijaté zámky sú zelené. Ak nie sú, prijmite ich ručne.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Prijať vybraný zámok, alebo ho uvoľniť na opravu</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Prijať všetky zámky tam, kde sú</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Vytvoriť</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Odobrať</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Posúvané body</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Viesť kontúru vybraného zuba zadanými bodmi</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Odobrať kontúru vybraného zuba a zadať novú</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Koľko bodov na každej strane nasleduje ťahaný bod</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Zub %1. Dvojklik ho označí ako chýbajúci, alebo opäť prítomný.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Zub %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Dĺžka oblúka od spojnice prvých premolárov</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Šírka oblúka medzi zubami %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Štart</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Rozložiť pohyb zuba %1 na všetky fázy</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Obnoviť pohyb zuba %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Od %1 do %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (hore)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (dole)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Zobraziť alebo skryť snímku prípadu</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Snímky</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Snímku zobrazíte dvojklikom</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Túto snímku nemožno prečítať.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Nastavenie automatického režimu</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Odstrániť malé objekty</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Vyplniť malé diery</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Zarovnať okraje</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Pridať podstavec</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Rez rovinami</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Vytvoriť dutinu</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Vyrezať otvory</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Vyryť 3D text</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Odoslať modely</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>„Auto“ vykoná začiarknuté kroky
a zastaví sa pri prvom nezačiarknutom.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Krok %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>Nie, späť</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Áno, ďalej</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Merania</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Skontrolujte, či sú
všetky merania správne</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Pokračovať so zubami tak, ako sú označené</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Späť na označovanie zubov</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Anatomické body zuba %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Šírka zuba %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Pri týchto zuboch nie sú označené všetky body: %1.</translation>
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
    <message>
        <source>There is no case to save.</source>
        <translation>Nie je žiadny prípad na uloženie.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Zobraziť celú pomoc k tomuto kroku</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Oprava</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Kláves T opravil modely. Vyplnené diery: %1. „Späť“ to vráti.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Kláves T vypĺňa diery v modeloch. Žiadne tu nie sú.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Zámok zuba %1</translation>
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
    <message>
        <source>CT</source>
        <translation>CT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Iný sken</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Je to sken iného pacienta?
„Áno“ začne nový prípad. „Nie“ ponechá tento prípad, ale nie prácu vykonanú na skoršom skene tejto čeľuste.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Odobrať</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Práca vykonaná na tejto čeľusti sa odoberie s ňou a nemožno ju vrátiť.
Chcete čeľusť odobrať?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Čiarový kód</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Súbory prípadu s týmto čiarovým kódom už existujú:
%1
Chcete ich nahradiť?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Všetka práca na ňom sa stratí okrem toho, čo je uložené v pracovnej kópii (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Tento prípad má čiarový kód „%1“, ale pred jeho otvorením bol zadaný kód „%2“.
Má byť jeho čiarovým kódom odteraz „%2“?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Čiarový kód „%1“ nie je ten, ktorý mal tento prípad.
Patrí ďalšiemu pacientovi? „Áno“ s ním začne nový prípad, „Nie“ ho dá tomuto prípadu.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Je to sken iného pacienta?
„Áno“ začne nový prípad. „Nie“ ho pridá k tomuto prípadu.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Správu sa nepodarilo zapísať.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Na spracovanie nebol odovzdaný model</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Export objektu</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Súbor bol exportovaný</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Potvrďte, že chcete odoslať „%1“</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Súbor „%1“ je už exportovaný a čaká na odoslanie. Skontrolujte pripojenie na internet.
Chcete ho odoslať znova?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Súbor „%1“ už bol odoslaný. Skontrolujte si poštu. Pri problémoch sa obráťte na podporu.
Chcete ho odoslať znova?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Objekt bol exportovaný. Nevypínajte počítač, kým sa neobjaví ďalšia správa.
Do hodiny si skontrolujte poštu</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Export dokončený</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Chyba exportu</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba pri exporte súboru</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Export súboru STLX na odoslanie...</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> lower - merged</source>
        <translation>, model</translation>
    </message>
    <message>
        <source> upper - merged</source>
        <translation>, model</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation>Nie je načítaný model</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Žiadne uložené polohy</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Žiadne zuby</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Čeľusť nemôže mať viac ako %1 modelov.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Horná čeľusť nemá ďasno.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>Dolná čeľusť nemá ďasno.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Prípad zatiaľ nemá fázy.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Zlučovanie</translation>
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
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Zobraziť</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Ukončiť</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Skryť</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Práca pokračuje</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Text na hornom modeli</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Text na dolnom modeli</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Horný text:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Dolný text:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Vyryť 3D text</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Vyryť 3D text</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Nastaviť výšku textu</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Nastaviť hĺbku textu</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Veľkosť</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Hĺbka</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Rytie textu...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Pridať podstavec (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Vytvoriť celé podstavce:
1 - Rez žltou
2 - Vytiahnuť
3 - Zadný rez
4 - Pridať podstavec
5 - Uzavrieť podstavce</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Poloha zadnej roviny</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Línia rezu podstavca podľa roviny</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Línia rezu podstavca upraviteľná bodmi</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Rez žltou</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Iba orezať model kontúrou</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Vytiahnuť</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Iba vytiahnuť modely</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Zadný rez</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Iba orezať zadnou rovinou</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Pridať podstavec</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Iba pridať podstavce</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Uzavrieť podstavce</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Iba uzavrieť podstavce</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Podstavce sa nepodarilo pridať.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Rez žltou</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Rez kontúrou</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Skôr než budete pokračovať, skontrolujte nové modely.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Vyrezať otvory</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Vyrezať otvory</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Nastaviť polomer otvorov</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Nastaviť hĺbku otvorov</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Rozmiestniť
automaticky</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Rozmiestniť otvory automaticky</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Zmazať
otvory</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Odobrať otvory</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Polomer</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Hĺbka</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Vytváranie otvorov...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>„%1“: nie je tu miesto na otvory, ktoré by otvorili iba dutinu modelu. Skúste iný polomer alebo inú hĺbku.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Modely nemajú žiadnu uzavretú dutinu, takže nepotrebujú otvory.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Vytvoriť dutinu</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Vytvoriť dutinu</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Nastaviť hrúbku</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Hrúbka</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Vytváranie dutiny...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Pridať podstavec</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Pridať podstavec modelu</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Obrátiť
smer
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Obrátiť smer podstavca</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>„%1“ neleží okolo stredovej čiary. Vycentrujte ho v kroku nastavenia polohy.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Podstavec „%1“ potrebuje tri body: na oboch koncoch oblúka a na predných zuboch.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Vytváranie podstavca...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>„%1“ ešte nemá podstavec. Ďalší krok vyžaduje, aby boli všetky modely uzavreté.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Jedna čeľusť ešte nemá podstavec. Vyberte ju hore a kliknite na „Pridať podstavec“.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Stiahnuť prípady z vášho účtu</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Zobraziť videonávod</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Tento model nemá oddelené zuby. Alignery potrebujú prípad so set-upom.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Ak chcete pokračovať, otvorte prípad so set-upom.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersExportTab</name>
    <message>
        <source>Models of the upper jaw</source>
        <translation>Modely hornej čeľuste</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Modely dolnej čeľuste</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Predchádzajúci model</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Ďalší model</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Odoslať modely</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Odoslať modely všetkých fáz</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>K súčasnému plánu nie sú modely. Vráťte sa o krok a zostavte ich.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Potvrďte, že chcete prácu odoslať</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba pri exporte súboru</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersGeneratorTab</name>
    <message>
        <source>Setup</source>
        <translation>Set-up</translation>
    </message>
    <message>
        <source>Move the teeth from their initial to their final position</source>
        <translation>Posunúť zuby z východiskovej do konečnej polohy</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Východisková poloha</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Konečná poloha</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Parametre alignerov</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Max. posun na fázu [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Max. rotácia na fázu [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Max. stripping [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Fázy alignerov:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Vytvoriť fázy</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Horná čeľusť: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> fáz</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Dolná čeľusť: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Tieto zuby nemajú referenčné body, preto ich pohyb nemožno rozdeliť do fáz: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Žiadny zub sa z počiatočnej do konečnej polohy nepohne. V kroku 1 zvoľte model so set-upom.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Fázy boli zmenené ručne. Tieto zmeny by sa stratili.
Chcete pokračovať?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Rezať</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Orezať rovinami</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Obnoviť rez</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Horná rovina nepretína ďasno. Umiestnite ju pravým kliknutím.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Dolná rovina nepretína ďasno. Umiestnite ju pravým kliknutím.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Ale alignery nesedia tam, kde zub nebol naskenovaný.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Veľkosť písmen</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Hĺbka písmen</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Začína sa ním každé označenie</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Číslo pacienta</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Veľkosť</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Hĺbka</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Rytie textu...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Písmená označenia „%1“ prechádzajú cez podstavec. Zmenšite ich hĺbku, alebo umiestnite označenie inam pravým kliknutím.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Označenie „%1“ neleží na podstavci. Umiestnite ho pravým kliknutím, skráťte ho alebo zmenšite písmená.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Označenia sa začínajú na „%1“ z názvu „%2“. Iní pacienti môžu mať to isté: zadajte číslo pacienta v kroku %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Označenia sa začínajú na „%1“ z názvu „%2“. Iní pacienti môžu mať to isté: zadajte číslo pacienta.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Názov a dátum</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Zrušiť</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Názov prípadu:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Východisková poloha</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Konečná poloha</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Fázy hornej čeľuste</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Fázy dolnej čeľuste</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Horná čeľusť</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Dolná čeľusť</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Fáza hornej čeľuste</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Fáza dolnej čeľuste</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Obe</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Fáza oboch čeľustí</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Predchádzajúca fáza oboch čeľustí</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Ďalšia fáza oboch čeľustí</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Pridať riadok</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Pridať fázu, v ktorej sa žiadny zub nepohybuje</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Odobrať prázdne</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Odobrať posledné fázy, v ktorých sa žiadny zub nepohybuje</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Vypočítať stripping</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Zmerať všetky kontakty vo všetkých fázach</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Zostaviť</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Zostaviť modely alignerov</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Uložiť a vytvoriť PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Uložiť ako ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Uložiť súbor PDF ako</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>Súbor PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Uložiť súbor modelu ako</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Súbor modelu (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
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
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>V týchto fázach sa nepohybuje žiadny zub hornej čeľuste: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>V týchto fázach sa nepohybuje žiadny zub dolnej čeľuste: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 vo fáze %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Tieto zuby sa posúvajú alebo otáčajú o viac, než dovoľujú limity fázy: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Tieto zuby sa posúvajú do nevyrezaného zuba alebo do ďasna a v ich modeloch táto časť chýba: %1. Posuňte ich menej, alebo vytvorte set-up znova a vyrežte aj ten zub.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Zámky týchto zubov sú z neznámej knižnice: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Tento súbor neobsahuje zámky. Otvorte štúdiu (.zev), v ktorej sú zámky nasadené na zuboch.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Zámky týchto zubov nie sú prijaté: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Zámky týchto zubov nemajú polohu a vynechajú sa: %1. Ak chcete aj tie, otvorte štúdiu, v ktorej sú na svojich zuboch.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>Horná čeľusť nemá zámky.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>Dolná čeľusť nemá zámky.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Zámky týchto zubov nie sú na modeli: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Zámky už sú súčasťou modelov. Otvorte štúdiu (.zev), v ktorej sú nasadené na zuboch.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CheckJigsIpaTab</name>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>The objects of the case; those with a tick are shown</source>
        <translation>Objekty prípadu; začiarknuté sú zobrazené</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Umožní vidieť cez vybraný objekt</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Priehľadnosť</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation>Kontúra</translation>
    </message>
    <message>
        <source>Brush</source>
        <translation>Štetec</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Označiť oblasť štetcom</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Nastaviť šírku štetca</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Veľkosť štetca:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Zrušiť výber</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Obrátiť výber</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Odrezať výber</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Optimalizácia
3D siete</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Znížiť počet trojuholníkov</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Odstrániť malé nespojené objekty</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Zarovnať okraje</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Vyplniť malé diery</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Auto
čistenie
zvyškov
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Odstrániť malé objekty, vyplniť malé diery a zarovnať okraje</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Vypĺňanie malých dier...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Zarovnávanie okrajov...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Klikajte pravým tlačidlom na sken okolo toho, čo má zostať, a čiaru uzavrite dvojklikom pravým tlačidlom</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Na zvolených čeľustiach nie je vybrané nič, čo by sa dalo odrezať. Kontúru uzavrite dvojitým kliknutím pravým tlačidlom.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Poloha zadnej roviny</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Orezať zadnou rovinou</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Poloha roviny podstavca horného modelu</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Orezať rovinou podstavca horného modelu</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Poloha roviny podstavca dolného modelu</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Orezať rovinou podstavca dolného modelu</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Orezať všetkými rovinami</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Otočenie zadnej roviny</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Sklon rovín horného a dolného podstavca</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Otočenia</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Rezať</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Odrezať druhú stranu</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Rez červenou rovinou...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Rez modrou rovinou...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Rez zelenou rovinou...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Dvojklik rovinu opäť narovná</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Rezanie všetkými rovinami...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Rezať</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Rozrezať model</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>Horný JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Názov súboru horných JIGS</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>Dolný JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Názov súboru dolných JIGS</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Správa XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Názov súboru so zoznamom zámkov</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Exportovať JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Uložiť JIGS a správu</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Súbory sa uložia do tohto priečinka:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>„%1“ nie je jednoduchý názov súboru.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Dva súbory by sa volali „%1“.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Tieto súbory už existujú. Nahradiť ich?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba pri exporte súboru</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>JIGS ešte nie sú: uložila sa iba správa.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Súbory sa zapísali do tohto priečinka:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Priečinok...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Vybrať pre súbory iný priečinok</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Horná čeľusť nemá JIGS pre zámky, ako sú teraz.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>Dolná čeľusť nemá JIGS pre zámky, ako sú teraz.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Súbor „%1“ v priečinku k nim nepatrí.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Tieto súbory patria k zámkom, ktoré sa odvtedy zmenili, a odstránia sa:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Tento súbor je zastaraný, ale nedá sa odstrániť:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Export súboru STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Horný model</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Názov horného modelu na odoslanie</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Dolný model</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Názov dolného modelu na odoslanie</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Odoslať modely</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Odoslať modely na prevod</translation>
    </message>
    <message>
        <source>#2</source>
        <translation>#2</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Nový
prípad
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Začať nový prípad</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Nie je žiadny model na odoslanie.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Pomenujte každý model.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Potvrďte, že chcete odoslať modely (%1): %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba pri exporte súboru</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Odoslať modely a pokračovať s nimi ako s diagnostickými modelmi</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>Na modeli „%1“ je stále napísané „%2“. Ak to chcete zmeniť, vráťte sa o krok späť a vyryte text znova.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>„%1“ nie je dutý: za jeho stenami nebolo miesto pre dutinu.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Text „%2“ nie je vyrytý na modeli „%1“.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>„%1“ už má popis zo svojho súboru, preto do neho text „%2“ nie je vyrytý.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>Model „%1“ je dutý a nemá odtokový otvor.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>„%1“ nie je dutý: za jeho stenou nebolo miesto pre odtokový otvor.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>V priečinku upload sú skoršie modely s týmto čiarovým kódom a zostanú tam:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Už odoslané a odvtedy nezmenené:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>„%1“ nemá miesto pre popis, preto do neho text „%2“ nie je vyrytý.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Názov modelu</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Názov modelu na odoslanie</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Odoslať modely</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Odoslať prípad do výroby</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Nový
prípad
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Začať nový prípad</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 už existuje. Môže obsahovať iný prípad.
Chcete ho nahradiť?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba pri exporte súboru</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Nie je žiadny model na odoslanie.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Tento prípad už bol odoslaný.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Chcete prípad napriek tomu odoslať?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Pomenujte model.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Ak chcete zuby vyrezať nanovo, pokračujte ešte raz od kroku %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>„%1“ nemá podstavec, ale druhá čeľusť ho má.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>V modeli B nemá „%1“ svoj nový podstavec. Ak chcete jeho zuby vyrezať nanovo, kliknite v kroku %2 na „Segmentácia“.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Zuby v modeli B už nie sú vyrezané. Ak ich chcete vyrezať nanovo, kliknite v kroku %1 na „Segmentácia“.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>V modeli B nemá „%1“ svoj nový podstavec.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Horný model</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Dolný model</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Načítať</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Načítať oba modely</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Vybrať súbor...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Súbor</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Vyberte súbory!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Čiarový kód prípadu</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Čiarový kód</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Prístup k prevodom</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Zapnúť/vypnúť tipy</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Zapnúť/vypnúť automatický režim</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Nast.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Nastavenie automatického režimu</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Videonávod</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Chyba</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Najprv zadajte čiarový kód!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Čiarový kód bol naskenovaný, keď sa otváralo alebo zatváralo okno, a nebol prečítaný celý. Naskenujte ho prosím ešte raz.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Čiarový kód „%1“ bol naskenovaný, ale v tejto práci preň nie je žiadne pole.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Knižnice katalógu zámkov</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Nasadiť vybranú sadu</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Nasadiť zámky vybranej knižnice na všetky zuby</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentácia</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>„Áno“ vráti kontúry, aby sa zuby vyrezali nanovo.
„Nie“ ponechá zuby tak, ako sú.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Čeľuste sa od začiatku segmentácie zmenili.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Body týchto zubov sa od ich vyrezania zmenili: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Zuby prišli už vyrezané, bez kontúr na nové vyrezanie, takže zostávajú tak, ako sú.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Vytvoriť termomodel</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Spojiť každú čeľusť s jej zámkami</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Majú sa tiež vytlačiť?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Prisunúť modely do prvého kontaktu zubov</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Zabrániť prenikaniu</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Najmenšia vzdialenosť medzi zubami hornej a dolnej čeľuste</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Min. vzdialenosť</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PlaneSectionsToolsTab</name>
    <message>
        <source>Test</source>
        <translation>Test</translation>
    </message>
    <message>
        <source>Calculate the sections</source>
        <translation>Vypočítať rezy</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Vľavo - Vpravo</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Vpredu - Vzadu</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Hore - Dole</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Zadná rovina reže zub modelu „%1“ na pravej strane pacienta.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Zadná rovina reže zub modelu „%1“ na ľavej strane pacienta.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Ručné úpravy by sa stratili</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Tento krok sa začne znova s „%1“ v predchádzajúcej podobe a to, čo urobili ďalšie kroky, sa potom zopakuje. Čo ste odvtedy zmenili ručne, sa zopakovať nedá a stratilo by sa.
Chcete pokračovať?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Čo je označené v kroku %1, nie je odrezané a zostalo by na modeloch.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Chcete pokračovať?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Nedostatok pamäte.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Nepodarilo sa: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Chyba</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Krok %1 bol zmenený po stlačení „%2“. Stlačte ho ešte raz, inak modely zostanú, ako sú.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Krok %1 neodrezal podstavce, takže ich modely majú celé.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Program môže zuby uzavrieť tam, kde ich sken končí. Chcete pokračovať bez chýbajúcich častí?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>„%2“ sa s terajším nastavením kroku %1 nepodarilo, modely sú teda ako predtým. Zmeňte krok a stlačte ho ešte raz, alebo s nimi pokračujte.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Krok %1 neodrezal podstavec modelu „%2“, takže ho tento model má celý.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation>Kontúra</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Rezať</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Kužele</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Opraviť kontúry zubov</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Oddeliť spojené zuby</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentácia</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Vyrezať každý zub pozdĺž jeho kontúry</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Rozrezať model pozdĺž žltej kontúry</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Zmazať kontúru</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Zahodiť žltú kontúru</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Odstrániť
malé objekty</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Odstrániť odrezané časti</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Príprava kontúr...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Upozornenie</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Každý vyrezaný zub je namiesto koreňa uzavretý kužeľom. Os vybraného zuba nakloníte ťahaním.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Žiadny zub nemá kontúru, takže žiadny sa nedá vyrezať.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Vráťte sa o krok späť a označte zuby, alebo prejdite rovno na posledný krok a exportujte prípad bez oddelených zubov.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Zuby sú už vyrezané.
Chcete vrátiť ich kontúry, opraviť ich a zuby vyrezať nanovo?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Sklon vľavo/vpravo</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Otočenie dopredu/dozadu</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Otočenie vľavo/vpravo</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Sagitálny posun</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Transverzálny posun</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Posun hore/dole</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Auto pohľad</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Zapnúť/vypnúť automatický pohľad pri otáčaní a posune</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotácia</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Zrušiť otočenie/posun</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Použiť otočenie/posun</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Posun</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r

a
l
l</source>
        <translation>S
t
r
e
d

o
b
o
c
h</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Presunúť obe čeľuste do stredu</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation>S
t
r
e
d</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Vycentrovať obe čeľuste pozdĺž vybranej osi</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Jemné kroky pozdĺž vybranej osi</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Vytvoriť JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Vytvoriť JIGS, ktoré držia každý prijatý zámok</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Hrúbka JIGS nad najvyšším hrbčekom, v milimetroch</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Výška JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Vytváranie JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Chyba vytvárania JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>JIGS sa nepodarilo vytvoriť</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::EmailIUtils</name>
    <message>
        <source>Qt Simple SMTP client</source>
        <translation>Qt Simple SMTP client</translation>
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
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Existuje novšia verzia %1, ale program, ktorý ju inštaluje, sa nespustil.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Nainštaluje sa, keď Velmoru zatvoríte.</translation>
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
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Neznámy súbor modelu Kiru</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Súbor modelu je useknutý.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Súbor modelu obsahuje viac trojuholníkov, než môže prípad mať.</translation>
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
        <translation>Set_Me_In_Settings</translation>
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
        <translation>Prijaté zámky sú zelené. Ak chcete zámok posunúť, kliknite naň a ťahajte za jeho šípky alebo krúžky; ak je prijatý, kliknite najprv na „Prijať zámok“, tým sa uvoľní. Keď bude na mieste, znova ho prijmite.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Vytvoriť JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Skontrolovať JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Uistite sa, že sú JIGS správne</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Export JIGS</translation>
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
        <source>Check the model</source>
        <translation>Skontrolujte model</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Nastaviť správnu oklúziu</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastaviť správnu oklúziu&lt;/u&gt;&lt;br&gt;Nastavte požadovaný vzťah čeľustí a v prípade potreby zatvorte medzeru medzi nimi tlačidlom „Prisunúť modely do prvého kontaktu zubov“&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Nastaviť polohu hornej a dolnej čeľuste v priestore</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastaviť polohu hornej a dolnej čeľuste v priestore.&lt;/u&gt;&lt;br&gt;Pri pohľade spredu musí horná čeľusť stáť nad dolnou, prednými zubami k vám a s vodorovnými žuvacími plochami. Závisia od toho ďalšie kroky, predovšetkým podstavce. Ak čeľusť stojí zle, panel povie, ako ju otočiť. Fajka ponechá otočenie aj posun a polia začnú znova od 0; krížik ich vezme späť.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Nastaviť oblasť podstavcov</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Merania</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Vytvoriť kontúry na segmentáciu zubov</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Vytvoriť kontúry na segmentáciu zubov&lt;/u&gt;&lt;br&gt;kontúry sa vytvoria automaticky z bodov pridaných v kroku 6.&lt;br&gt;&lt;br&gt;Oprava nesprávnych kontúr:&lt;br&gt;- Zvoľte záložku „Kontúra“ a zub v schéme,&lt;br&gt;upravte tvar kontúry ťahaním bodov na modeli ľavým tlačidlom myši&lt;br&gt;alebo&lt;br&gt;vymažte kontúru tlačidlom „Odobrať“, kliknite aspoň na 4 body plánovanej kontúry (pravým tlačidlom myši) a potom na „Vytvoriť“&lt;br&gt;&lt;br&gt;Ak sú okolo zubov diery alebo zuby spájajú zámky či drôt, oddeľte ich v záložke „Rezať“:&lt;br&gt;- vytvorte kontúru rezu 1 - 3 kliknutiami pravým tlačidlom myši (zobrazí sa žlto) a kliknite na „Rezať“&lt;br&gt;v prípade potreby&lt;br&gt;odstráňte nechcené odrezané časti modelu tlačidlom „Odstrániť malé objekty“&lt;br&gt;&lt;br&gt;„Kužele“: Každý vyrezaný zub je namiesto koreňa uzavretý kužeľom. Os vybraného zuba nakloníte ťahaním.&lt;br&gt;&lt;br&gt;Spustite segmentáciu&lt;br&gt;tlačidlom „Segmentácia“. Ďalšie kliknutie vráti kontúry.&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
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
        <source>Convert models to stl files</source>
        <translation>Prevod modelov na súbory stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Začať prácu s novým prípadom</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Nastaviť rozsah pracovných modelov alignerov na 3D tlač</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Nastaviť rozsah pracovných modelov alignerov na 3D tlač&lt;/u&gt;&lt;br&gt;Dve roviny sú už navrhnuté. Pravé kliknutie na čeľusť premiestni jej rovinu. Potom kliknite na „Rezať“: samotný prechod na ďalší krok nereže a neorezané modely spotrebujú oveľa viac živice.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok</translation>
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
        <translation>&lt;u&gt;Nastaviť parametre alignerov&lt;/u&gt;&lt;br&gt;Najväčší posun a otočenie zuba v jednej fáze.&lt;br&gt;Najväčšia plánovaná hodnota IPR.&lt;br&gt;Vytvorte fázy tlačidlom „Vytvoriť fázy“, alebo prejdite na ďalší krok.&lt;br&gt;Vytvoria sa fázy podľa nastavených parametrov. Môže to chvíľu trvať.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Úprava pohybov zubov</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Nastaviť polohu hornej a dolnej čeľuste v priestore.&lt;/u&gt;&lt;br&gt;Pri pohľade spredu musí horná čeľusť stáť nad dolnou, prednými zubami k vám a s vodorovnými žuvacími plochami. Závisia od toho ďalšie kroky, predovšetkým podstavce. Ak čeľusť stojí zle, panel povie, ako ju otočiť. Fajka ponechá otočenie aj posun a polia začnú znova od 0; krížik ich vezme späť.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Pripraviť model na pridanie podstavcov</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Pridať podstavce k modelom</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Pridať podstavce k modelom&lt;/u&gt;&lt;br&gt;Zvislá červená čiara ukazuje smer strednej čiary.&lt;br&gt;Dve čiary vzadu na modeloch ukazujú smery podstavcov, ktoré sa pridajú.&lt;br&gt;Ak čiary smerujú nahor (ako zuby), použite nástroj „Obrátiť smer“.&lt;br&gt;Kliknite na „Pridať podstavec“.&lt;br&gt;- 3D sieť zobrazí kláves „W“&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Keď je režim „Auto“ zapnutý, zvyšné kroky (5 - 9) sa dajú podľa nastavení vykonať automaticky.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Rez rovinami</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Orežte podstavce podľa svojho návrhu&lt;/u&gt;&lt;br&gt;Nastavte polohu rovín; odrežú nepotrebné časti modelov.&lt;br&gt;Režte vybranou rovinou alebo všetkými naraz: samotný prechod na ďalší krok nereže.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Vytvoriť dutý model</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Vyrezať otvory, ak sa vytvárajú duté modely</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Označiť modely 3D textom na podstavcoch</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Označiť modely 3D textom na podstavcoch&lt;/u&gt;&lt;br&gt;Napíšte vhodný text pre každý model.&lt;br&gt;Nastavte veľkosť textu.&lt;br&gt;Ukážte miesto textu pravým tlačidlom myši.&lt;br&gt;Kliknite na „Vyryť 3D text“. Keď je všetko hotové, prejdite na ďalší krok.</translation>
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
    <message>
        <source>Tooth:</source>
        <translation>Zub:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Zub: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Fantóm)</translation>
    </message>
    <message>
        <source>implant</source>
        <translation>implantát</translation>
    </message>
    <message>
        <source>Bolton</source>
        <translation>Bolton</translation>
    </message>
    <message>
        <source>Tonn</source>
        <translation>Tonn</translation>
    </message>
    <message>
        <source>Anterio</source>
        <translation>Predný</translation>
    </message>
    <message>
        <source>Pont</source>
        <translation>Pont</translation>
    </message>
    <message>
        <source>Popovich</source>
        <translation>Popovich</translation>
    </message>
    <message>
        <source>Korkhaus</source>
        <translation>Korkhaus</translation>
    </message>
    <message>
        <source>Teeth heights</source>
        <translation>Výšky zubov</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Symetria</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>Index PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Bod k bodu</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Úsečka</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Plocha segmentu</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Uhol</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Bod k rovine</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Referenčný bod</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Hĺbka zhryzu</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Incizálny schodík</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Vodiaca čiara</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Sagitálna rovina</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Frontálna rovina</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Horizontálna rovina</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>odsadenie</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Anamnéza</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Diagnóza</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Objekt</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Skontrolujte model&lt;/u&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 10 a odoslať modely na prevod bez akéhokoľvek spracovania.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastaviť oblasť podstavcov&lt;/u&gt;&lt;br&gt;Nastavte polohu hornej a dolnej roviny v čelnom pohľade (pravé tlačidlo myši na hornom modeli, prípadne aj na dolnom)&lt;br&gt;Nastavte polohu zadnej roviny v oklúznom pohľade (pravé tlačidlo myši na hornom alebo dolnom modeli)&lt;br&gt;&lt;br&gt;&lt;u&gt;Vytvoriť podstavce&lt;/u&gt;&lt;br&gt;Tlačidlom „Pridať podstavec“.&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Vytvoriť dutý model&lt;/u&gt;&lt;br&gt;Ak je model určený na 3D tlač, je veľmi užitočné vydutiť ho vnútri.&lt;br&gt;Pri tlači to môže ušetriť značné množstvo materiálu.&lt;br&gt;Nastavte hrúbku steny modelu [mm].&lt;br&gt;Kliknite na „Vytvoriť dutinu“.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Keď je režim „Auto“ zapnutý, zvyšné kroky (7 - 9) sa dajú podľa nastavení vykonať automaticky.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Vyrezať otvory, ak sa vytvárajú duté modely&lt;/u&gt;&lt;br&gt;Otvory umožňujú odtok kvapaliny pri 3D tlači. Majú byť v podstavcoch pod dutinami.&lt;br&gt;Nastavte polomer a hĺbku otvorov.&lt;br&gt;Polohy otvorov ukážte pravým tlačidlom myši.&lt;br&gt;[Otvory označíte pravým tlačidlom myši, posuniete ťahaním, vymažete myšou + ctrl]&lt;br&gt;Kliknite na „Vyrezať otvory“.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Keď je režim „Auto“ zapnutý, zvyšné kroky (8 - 9) sa dajú podľa nastavení vykonať automaticky.&lt;br&gt;&lt;br&gt;Môžete tiež prejsť priamo na krok 9 a odoslať modely na prevod bez akéhokoľvek spracovania.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Skontrolovať model na termoformovanie</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Stiahnuť skôr vykonané prevody&lt;/u&gt;&lt;br&gt;Kliknite na obláčik a prihláste sa do svojho účtu.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Výrobná služba&lt;/u&gt;&lt;br&gt;Program na odosielanie odovzdá súbory a oznámi úspešné odoslanie. Potrebné je pripojenie na internet a predplatený kredit.&lt;br&gt;Počkajte na e-mail s odkazom na prevody.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS sú dlaha na 3D tlač, ktorá prenesie zámky na ich miesta na zuboch. Kliknite na „Vytvoriť JIGS“. Drží iba zámky, ktoré sú prijaté, a teda zelené.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Začať nový prípad&lt;/u&gt;&lt;br&gt;Zadajte čiarový kód prípadu.&lt;br&gt;Sken hornej čeľuste otvorte v hornom zozname a sken dolnej čeľuste v dolnom. Stačí jedna čeľusť. Pracovnú kópiu možno otvoriť v ktoromkoľvek zozname.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;&lt;u&gt;Nastavenia&lt;/u&gt;&lt;br&gt;Žiarovka zapína a vypína tipy, ktoré sa zobrazia, keď myš zastane na ovládacom prvku.&lt;br&gt;Ctrl + S uloží v každom kroku pracovnú kópiu.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Označiť anatomické body na modeli&lt;/u&gt;&lt;br&gt;Slúžia na segmentáciu zubov a automatické analýzy.&lt;br&gt;Ak nepotrebujete ani jedno, prejdite rovno na posledný krok: bez označenia sa zuby nedajú vyrezať.&lt;br&gt;Pravé kliknutie označí bod, ťahanie ľavým tlačidlom otáča model a kláves Tab prejde na ďalší zub.&lt;br&gt;Zub sa považuje za chýbajúci a je červený, kým nie je označený. Zub, ktorý neexistuje, preskočte klávesom Tab. Dvojklik na označený zub v schéme ho opäť označí ako chýbajúci.&lt;br&gt;Oranžová znamená, že označenie zuba vzbudzuje pochybnosti: ukážte na zub v schéme a uvidíte prečo.&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Opraviť anatomické body na modeli&lt;/u&gt;&lt;br&gt;V prípade potreby upravte skôr označené body.&lt;br&gt;Na oddelených zuboch to ide oveľa presnejšie.&lt;br&gt;Body vybraného zuba presúvajte ľavým tlačidlom myši. Kláves Tab prejde na ďalší zub.&lt;br&gt;Dvojklik na zub v schéme ho označí ako chýbajúci (červený), alebo opäť prítomný.&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.&lt;br&gt;&lt;br&gt;Pracovnú kópiu uloží ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Export prípadu&lt;/u&gt;&lt;br&gt;Zadajte názov prípadu.&lt;br&gt;Kliknite na „Odoslať modely“. Prípad sa zapíše do priečinka „models“ a ešte raz do priečinka „upload“ pre výrobnú službu.&lt;br&gt;Nový prípad začnite tlačidlom „Nový prípad“.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Začať nový prípad&lt;/u&gt;&lt;br&gt;Otvorte model ZEV-Ortho s hotovým set-upom a attachmentmi, ak sú plánované.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Úprava pohybov zubov&lt;/u&gt;&lt;br&gt;Dolné tabuľky ukazujú:&lt;br&gt;zelený štvorec - zub sa pohne tak ďaleko, ako dovoľuje medza&lt;br&gt;svetlozelený štvorec - pohne sa menej&lt;br&gt;červený štvorec - pohne sa o viac ako 5 % nad medzu. V novom pláne je to posledná fáza zuba: zaberie až o 20 % viac, aby nezostala nepatrná fáza&lt;br&gt;žltá bodka - potrebné je IPR, v rámci medze&lt;br&gt;oranžová bodka - potrebné je IPR, nad medzu&lt;br&gt;Pohyb zuba zmeníte v jeho stĺpci:&lt;br&gt;- presuňte štvorec ľavým tlačidlom myši do inej fázy&lt;br&gt;- viac štvorcov vyberiete pomocou shift + ľavé tlačidlo alebo podržaním pravého tlačidla&lt;br&gt;- vybrané štvorce zrýchlite alebo spomalíte pomocou ctrl + ľavé tlačidlo alebo podržaním stredného tlačidla&lt;br&gt;- hodnoty štvorca sa zobrazia, keď na ňom myš zastane&lt;br&gt;- pravým kliknutím na štvorec alebo na číslo zuba rozložíte jeho pohyb na všetky fázy, alebo ho obnovíte (prípadne alt + pravé a alt + ľavé tlačidlo)&lt;br&gt;- kliknutím pravým tlačidlom vedľa štvorcov dáte tabuľkám všetko miesto, alebo vrátite čeľuste&lt;br&gt;&lt;br&gt;Horné okná ukazujú:&lt;br&gt;- modrou IPR potrebné v tejto fáze&lt;br&gt;- červenou najväčšie IPR za celú liečbu&lt;br&gt;&lt;br&gt;Postup:&lt;br&gt;Upravte pohyby v tabuľkách.&lt;br&gt;Ak sa zuby prenikajú alebo vyžadujú príliš veľké IPR, zub trochu posuňte (iba v stredných fázach). Pravé kliknutie na zub okno zväčší, ďalšie ho opäť zmenší.&lt;br&gt;Tlačidlo vedľa „Zostaviť“ uloží prehľad fáz ako PDF na tlač.&lt;br&gt;Kliknutím na „Zostaviť“ zostavíte pracovné modely podľa plánu, alebo prejdite na ďalší krok.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Export modelov&lt;/u&gt;&lt;br&gt;Skontrolujte modely všetkých fáz: vyberte ich v zoznamoch alebo použite tlačidlá so šípkami.&lt;br&gt;Kliknite na „Odoslať modely“. Všetky modely sa zapíšu do jedného súboru zip v priečinku „upload“. Prečítať ich môže iba výrobná služba.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Začať nový prípad&lt;/u&gt;&lt;br&gt;Zadajte čiarový kód prípadu.&lt;br&gt;Sken hornej čeľuste otvorte v hornom zozname a sken dolnej čeľuste v dolnom. Stačí jedna čeľusť.&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok, alebo rovno na posledný, ak chcete modely exportovať bez akéhokoľvek spracovania.&lt;br&gt;&lt;br&gt;&lt;u&gt;Nastavenia&lt;/u&gt;&lt;br&gt;Žiarovka zapína a vypína tipy, ktoré sa zobrazia, keď myš zastane na ovládacom prvku.&lt;br&gt;Keď je režim „Auto“ zapnutý, tlačidlo so šípkami v kruhu vykoná kroky začiarknuté v „Nast.“, počnúc krokom 3.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Kliknite na „Vytvoriť termomodel“. Ak niektoré zámky nie sú prijaté, program sa opýta, či sa majú tiež vytlačiť.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Export modelov&lt;/u&gt;&lt;br&gt;Zadajte názvy súborov.&lt;br&gt;Kliknite na „Odoslať modely“. Každý model sa zapíše do priečinka „upload“: ako súbor stl, ktorý môžete vytlačiť, a ako súbor stlx pre výrobnú službu.&lt;br&gt;Nový prípad začnite tlačidlom „Nový prípad“.&lt;br&gt;„#2“: Odoslať modely a pokračovať s nimi ako s diagnostickými modelmi.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Pripraviť modely na pridanie podstavcov&lt;/u&gt;&lt;br&gt;- Označte, čo nie je potrebné, a odrežte to.&lt;br&gt;[Kontúra: klikajte pravým tlačidlom na sken okolo toho, čo má zostať, a čiaru uzavrite dvojklikom pravým tlačidlom. Označí sa to, čo leží mimo nej.]&lt;br&gt;[Štetec: ťahaním ľavým tlačidlom označujete, s Ctrl označíte ďalšie, s Alt označenie zrušíte.]&lt;br&gt;- Odstráňte malé nespojené časti.&lt;br&gt;- Zarovnajte okraje.&lt;br&gt;- Vyplňte malé diery.&lt;br&gt;[„Auto čistenie zvyškov“ vykoná posledné tri úkony.]&lt;br&gt;&lt;br&gt;Keď je všetko hotové, prejdite na ďalší krok.</translation>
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
    <message>
        <source>attached files</source>
        <translation>priložené súbory</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>údaje o pacientovi</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>údaje, ktoré tento program nepozná</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>ďalšie modely</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>objem CT</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>položky otvoreného súboru, ktoré v prípade k ničomu nepatria</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>ďalšie polia v záznamoch otvoreného súboru</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>to, čo v otvorenom súbore predchádzalo prvému modelu</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Súbor štúdie nepojme celý tento prípad. Stratilo by sa:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Súbor modelu obsahuje viac objektov, než môže prípad mať.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Oddiel %1 súboru modelu je poškodený.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>neuvedené</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>CT bolo pridané k prípadu.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Pacient: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Dátum: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Veľkosť: %1 × %2 × %3 voxelov</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voxel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Vynechané súbory: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Súbory neuvádzajú polohu rezov: objem môže byť zrkadlovo prevrátený.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Načítavanie CT</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Tento súbor sa končí bez časti, ktorá býva posledná. Ak bol pri kopírovaní alebo odosielaní odrezaný, časť prípadu chýba: skontrolujte, či je všetko na mieste.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Modely v tomto súbore nie sú tie, s ktorými bol uložený jeho ostatný obsah. Niektorý môže chýbať a to, čo s nimi bolo naplánované, je vynechané: skontrolujte, či je všetko na mieste.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Modely v tomto súbore nie sú tie, s ktorými bol uložený. Niektorý môže chýbať alebo tam byť dvakrát: skontrolujte, či je všetko na mieste.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Tento súbor nie je taký, ako bol uložený, a časť prípadu môže chýbať: skontrolujte, či je všetko na mieste.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Uschovajte súbory CT, aby ste ich mohli v prvom kroku znova pridať.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>body okraja ďasna zrejme ležia na korunke</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>na tej istej korunke je označený aj zub %1</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>stojí na nesprávnej strane zuba %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>medzi ním a zubom %1 je miesto pre ďalší zub</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>je označený na druhej strane čeľuste</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>je nezvyčajne široký</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>je nezvyčajne úzky</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>niektoré z jeho bodov nie sú na svojom mieste</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>koniec merania jeho šírky leží na ďasne</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>zdá sa, že je to %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>je širší, ako je vyznačené</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Videonávod</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Toto video nie je nainštalované:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Potvrdiť odoslanie</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Potvrdiť</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Tieto súbory tohto prípadu sú zastarané. Chcete ich zmazať?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Spúšťanie programu. Čakajte, prosím...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Súbor nastavení je poškodený v riadku %1. Čo je v tomto riadku a za ním, sa nepoužije.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Zostáva zachovaný ako %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Vaše nastavenia teraz nie sú dostupné:
%1
Zostávajú bez zmeny. Tentoraz program začne so štandardnými nastaveniami.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Vaše nastavenia sa nedajú uložiť:
%1
Nabudúce by program začal s predchádzajúcimi.</translation>
    </message>
</context>
</TS>
