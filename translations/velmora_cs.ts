<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="cs" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Balení modelů...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>„%1“ nelze spojit s modelem.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Rovina řezu z modelu nic neponechá.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Z popisku „%1“ nelze vytvořit písmena.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Model by nebyl uzavřený.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Nedostatek paměti.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>„%1“ by se od modelu odlomil. Vraťte se k rovinám a umístěte rovinu této čelisti dál od zubů.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Zuby horní čelisti nesměřují dolů, proto její modely nemohou dostat rovný podstavec. Otočte čelisti v programu, který tento set-up vytvořil, a znovu jej otevřete.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Zuby dolní čelisti nesměřují nahoru, proto její modely nemohou dostat rovný podstavec. Otočte čelisti v programu, který tento set-up vytvořil, a znovu jej otevřete.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>„%1“ není na modelu celý: leží v dásni, nebo ho řeže rovina. Zkontrolujte jeho polohu v tomto kroku a rovinu této čelisti.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Roviny řežou korunky těchto zubů: %1. Umístěte roviny pravým kliknutím blíže k podstavci a řežte znovu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>„%1“ by se od modelu odlomil: dáseň této čelisti k němu nedosahuje. Zkontrolujte jeho polohu v tomto kroku, nebo čelist naskenujte s větší částí dásně kolem tohoto zubu.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>S písmeny popisku „%1“ by se zuby odlomily od modelu. Vraťte se k popiskům a zmenšete jejich hloubku, nebo je umístěte jinam pravým kliknutím.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Část bez zubů by visela jen na tenké slupce a odlomila by se. Vraťte se k rovinám a posuňte rovinu této čelisti o jeden až dva milimetry.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Horní čelist v tomto set-upu je dutá, proto její modely nemohou dostat podstavec. Vytvořte set-up ze skenu nebo z plného modelu.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Dolní čelist v tomto set-upu je dutá, proto její modely nemohou dostat podstavec. Vytvořte set-up ze skenu nebo z plného modelu.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Obě čelisti v tomto set-upu mají stejný sken. Vytvořte set-up znovu, pro každou z nich ze správného skenu.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Čelisti v tomto set-upu jsou zřejmě zaměněné: dolní střední zuby jsou širší než horní. Pokud ano, vytvořte set-up znovu, pro každou z nich ze správného skenu.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Popisek „%1“ neleží na podstavci. Vraťte se k popiskům a umístěte jej pravým kliknutím, nebo jej zmenšete.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Zub, který zůstal v dásni na pravé straně pacienta, by byl uříznutý nebo by se odlomil. Vraťte se k rovinám a umístěte rovinu této čelisti dál od zubů.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Zub, který zůstal v dásni na levé straně pacienta, by byl uříznutý nebo by se odlomil. Vraťte se k rovinám a umístěte rovinu této čelisti dál od zubů.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Vedle těchto zubů stojí dáseň, tvář nebo nevyříznutý zub výš než ony: %1. Aligner tam nemusí sedět. Je-li to zub, vytvořte set-up znovu a vyřízněte i tento zub, aby se dáseň kolem něj ořízla. Je-li to dáseň nebo tvář, odřízněte ji ze skenu a vytvořte set-up znovu.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Co stojí za těmito zuby, klesá s nimi jako dáseň, ale může to být zub: %1. Je-li to zub, vytvořte set-up znovu a vyřízněte i tento zub.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Čelisti tohoto set-upu jsou nakloněné, proto jsou jejich modely na jedné straně mnohem vyšší než na druhé. Chcete-li to změnit, otočte čelisti v programu, který tento set-up vytvořil, a znovu jej otevřete.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Vedle těchto zubů stojí nevyříznutý zub a dáseň nebo tvář je výš než on: %1. Aligner tam nemusí sedět. Vytvořte set-up znovu a vyřízněte i onen zub, aby se dáseň kolem něj ořízla.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Axiální</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Sagitální</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Koronální</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>Největší posun a rotace na fázi musí být větší než 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Tyto meze by vyžadovaly více než %1 fází. Povolte větší posun nebo rotaci.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Horní výchozí poloha</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Horní aligner - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Dolní výchozí poloha</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Dolní aligner - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Nedostatek paměti.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Nelze sejmout otisk.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Držák některého zámku nedosahuje ke zbytku.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Držáky zámků nelze spojit se zbytkem.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Rozpadly by se na kusy.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Horní JIGS nelze vytvořit.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Dolní JIGS nelze vytvořit.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Zkontrolujte tyto zuby: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Vytváření JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>Výška JIGS musí být mezi %1 a %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Není vybrána žádná čelist.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Rovinu skusu nelze najít. JIGS potřebují obě čelisti ve skusu.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Body pro JIGS leží na jedné přímce.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>Katalog nemá zámek nebo jeho držák pro tyto zuby: %1. Jejich knihovna zde není známa.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Žádný zámek vybraných čelistí není přijat.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Vybrané čelisti nemají zámky.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Pro samotnou čelist vzniknou JIGS podle jejích vlastních zubů: označené body musí mít jeden přední zub a na každé straně jeden postranní.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Čelisti této studie nestojí vzpřímeně nebo nesměřují dopředu. Otočte je v programu, který studii vytvořil, a znovu ji otevřete.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Držáku některého zámku překáží dáseň nebo sousední zub. Posuňte zámek dál od nich, nebo ho uvolněte dalším kliknutím na „Přijmout zámek“.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Zámek stojí mimo svůj zub: %1. Vraťte ho na zub, nebo ho uvolněte dalším kliknutím na „Přijmout zámek“.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Čára</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Soubor nelze otevřít.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Soubor není sken, případ ani soubor DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Soubor DICOM je poškozený nebo neúplný.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Soubor je big endian. Exportujte sérii jako little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Soubor má kompresi RLE. Exportujte sérii bez komprese.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Soubor má ztrátovou kompresi JPEG. Exportujte sérii bez komprese.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Soubor má kompresi JPEG 2000. Exportujte sérii bez komprese.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Neznámá komprese. Exportujte sérii bez komprese.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Pixely tohoto druhu nelze přečíst.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Soubor neobsahuje žádný řez.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Soubor neuvádí velikost ani polohu pixelů.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Řezy se liší směrem nebo velikostí pixelů.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Řezy nemají stejné rozestupy: některé chybějí nebo jsou dvakrát.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Nedostatek paměti pro objem.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Odstraňování malých objektů...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Malé objekty</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>Odstraněné trojúhelníky: %1</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Hledání otvorů...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Odstranění objektu</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Opravdu chcete odstranit </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Výpočet okluze...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Rozdělování objektu...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Vytváření sady zámků...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Generování XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Kontrola kolizí
mezi zuby</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Zámky těchto zubů jsou z neznámé knihovny: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Nejsou žádné zámky k přidání na modely.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Tyto zuby nestojí v žádné dásni: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Tyto zuby nebo jejich zámky se nedotýkají modelu: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Zámky nelze spojit s „%1“.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Vytváření modelu pro termoformování...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Upozornění</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Barvení...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Kontura je již vytvořena</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Zadejte alespoň 4 body</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Vytváření kontury zubu...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: kontura neohraničuje zub. Přetáhněte její body, nebo ji odeberte a zadejte je po řadě kolem zubu.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Řezání...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Model se nepodařilo rozříznout podél této kontury.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentace...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Přidávání kuželů...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Zuby se nepodařilo vyříznout. Nic se nezměnilo.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Tyto kontury jsou otevřené nebo se kříží. Opravte je nebo odeberte; nic se nezměnilo.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Kužely se nepodařilo přidat. Nic se nezměnilo.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Z těchto nevznikly samostatné uzavřené objekty. „Zpět“ vrátí kontury.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Vytváření držáku...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Optimalizace 3D sítě</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Trojúhelníků předtím: %1
Trojúhelníků potom: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Vše v pořádku</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Síť je v pořádku!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Chybná síť</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Síť není v pořádku. Zkontrolujte vadné hrany</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Výpočet kolizí...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>„%1“ by už nebyl uzavřený model.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Z „%1“ nelze vytvořit uzavřený model. Zkontrolujte jeho polohu a směr podstavce, nebo odřízněte roztřepené části okraje.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>„%1“ je již dutý.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Z „%1“ nelze vytvořit písmena.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Text „%1“ nelze spojit s jeho modelem.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Text „%1“ se nedotýká svého modelu. Umístěte jej pravým kliknutím.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Přidávání textu k objektu...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Optimalizace sítí...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>dva objekty téže části, z nichž bude jeden</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>části staršího souboru, které tento program nečte</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Horní čelist leží na boku. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Dolní čelist leží na boku. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Obě čelisti leží na boku. Otočte je v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Horní čelist je příliš nakloněná. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Dolní čelist je příliš nakloněná. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Obě čelisti jsou příliš nakloněné. Otočte je v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Horní čelist nesměřuje dopředu. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Dolní čelist nesměřuje dopředu. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Obě čelisti nesměřují dopředu. Otočte je v kroku %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° kolem %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> a </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>Model „%1“ není uzavřený.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>„%1“ už nelze změnit: soubor neobsahuje dřívější model.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Modelem „%1“ prochází díra. Zkontrolujte polohu rovin a zda sken nemá díry.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>Povrch modelu „%1“ protíná sám sebe. Zkontrolujte jeho polohu, nebo odřízněte roztřepené části okraje.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Trojúhelníky modelu „%1“ jsou příliš velké, aby ukázaly všechny zuby. Exportujte sken znovu v jemnějším rozlišení.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>„%1“ obsahuje obě čelisti. Načtěte prosím každou z nich z vlastního souboru.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>„%1“ je tak tenký, že by se zuby odlomily. Vraťte řez zpět a umístěte roviny dál od zubů.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Písmena textu „%1“ procházejí stěnou skrz. Vraťte je zpět a zmenšete jejich hloubku, nebo je umístěte jinam pravým kliknutím.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Zub modelu „%1“ na pravé straně pacienta má díru, která je příliš velká na to, aby se uzavřela v jeho tvaru. Naskenujte zub znovu, nebo pokud jste do něj řezali, vraťte řez zpět.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Zub modelu „%1“ na levé straně pacienta má díru, která je příliš velká na to, aby se uzavřela v jeho tvaru. Naskenujte zub znovu, nebo pokud jste do něj řezali, vraťte řez zpět.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Ze zubů se nepozná, kde je předek. Pokud tam neleží úzký konec podstavce, otočte čelisti o 180° kolem Z v kroku %1 a vytvořte jejich podstavce znovu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>„%1“ byl otočen o %2° poté, co dostal podstavec. Otočte jej zpět v kroku %3, nebo vytvořte jeho podstavec znovu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>Model „%1“ je jen tenká skořepina, jako korunka nebo aligner. Pokud je to sken čelisti, exportujte jej ze skeneru znovu jako povrch bez tloušťky.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Čelisti nejsou ve skusu: jedna leží vedle druhé, v ní nebo daleko od ní, nebo je vůči ní nakloněná. Nastavte jejich okluzi v kroku 3 a vytvořte jejich podstavce znovu.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Vraťte řez zpět v kroku 5 a umístěte jeho roviny dál.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Zkontrolujte polohu čelisti a rovin.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Zub modelu „%1“ na pravé straně pacienta je uříznutý nebo zakrytý.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Zub modelu „%1“ na levé straně pacienta je uříznutý nebo zakrytý.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>Alveolární hřeben modelu „%1“ je proříznutý tam, kde nemá zuby.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Modelu „%1“ chybí velká část toho, co leží mezi zuby.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>„%1“ přesahuje svůj sken o %2 mm.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Horní čelist stojí na podstavci šikmo. Otočte ji v kroku %2: %1. Poté vytvořte její podstavec znovu.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Dolní čelist stojí na podstavci šikmo. Otočte ji v kroku %2: %1. Poté vytvořte její podstavec znovu.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Obě čelisti stojí na podstavcích šikmo. Otočte je v kroku %2: %1. Poté vytvořte jejich podstavce znovu.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Ve skenu „%1“ něco přesahuje zuby o %2 mm, například tvář nebo jazyk. Odřízněte to ze skenu, nebo čelist naskenujte znovu.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Obě čelisti mají stejný sken. Načtěte prosím pro každou z nich ten správný.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>„%1“ má dutinu, ke které nevede žádný otvor. Umístěte otvor pod ni a udělejte ho dost hluboký.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Zuby modelu „%1“ mají kořeny. Exportujte čelist bez nich, nebo načtěte její sken.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>„%1“ by stál jen na malé části svého podstavce. Odřízněte, co pod ním visí, nebo umístěte rovinu podstavce blíž k zubům.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Nebo je to sken okluze? Pak načtěte sken samotné čelisti.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Odtokový otvor modelu „%1“ prochází stěnou. Vraťte jej zpět a umístěte jinam pravým kliknutím.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Zadní stěny obou podstavců jsou vůči sobě posunuty o %1 mm, takže modely, které na nich stojí, ukazují chybnou okluzi. Vytvořte podstavce znovu v kroku 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Čelisti nejsou ve skusu, proto zadní rovina nechává za modelem „%2“ %1 mm prázdné desky. Načtěte je ve skusu, nebo každou zvlášť.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>V „%1“ nebyly nalezeny zuby ani čelistní hřeben. Načtěte prosím sken čelisti.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Horní čelist je vzhůru nohama. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Dolní čelist je vzhůru nohama. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Obě čelisti jsou vzhůru nohama. Otočte je v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Horní čelist je vzhůru nohama. Pokud je to sken dolní, načtěte ho jako dolní. Jinak ji otočte v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Dolní čelist je vzhůru nohama. Pokud je to sken horní, načtěte ho jako horní. Jinak ji otočte v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Obě čelisti jsou vzhůru nohama. Pokud jsou zaměněné, načtěte je obráceně. Jinak je otočte v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Čelisti jsou zaměněné: každá má tvar té druhé. Načtěte skeny obráceně.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>„%1“ byl načten jako horní čelist, ale má tvar dolní. Pokud jí je, načtěte ho jako dolní čelist.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>„%1“ byl načten jako dolní čelist, ale má tvar horní. Pokud jí je, načtěte ho jako horní čelist.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>„%1“ končí na levé straně pacienta uprostřed zubu. Naskenujte celý zub, nebo jeho zbytek odřízněte ze skenu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>„%1“ končí na pravé straně pacienta uprostřed zubu. Naskenujte celý zub, nebo jeho zbytek odřízněte ze skenu.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Poslední zuby „%1“ nebyly naskenovány celé a program je uzavřel. Nevadí to, pokud je nepotřebujete.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Poslední zub „%1“ na levé straně pacienta nebyl naskenován celý a program ho uzavřel. Nevadí to, pokud ho nepotřebujete.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Poslední zub „%1“ na pravé straně pacienta nebyl naskenován celý a program ho uzavřel. Nevadí to, pokud ho nepotřebujete.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Horní čelist neleží na svém podstavci rovně. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Dolní čelist neleží na svém podstavci rovně. Otočte ji v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Obě čelisti neleží na svých podstavcích rovně. Otočte je v kroku %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Zuby „%1“ visí vedle podstavce. Odřízněte roztřepené části okraje jeho skenu.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Zuby „%1“ visí vedle podstavce. Vraťte ho zpět a umístěte jeho body na oba konce oblouku a na přední zuby.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Spodní strana modelu „%1“ není rovná, takže by se kýval. Umístěte rovinu podstavce blíž k zubům.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ má vpředu tenkou část, která by se odlomila. Odřízněte roztřepené části okraje jeho skenu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ má na pravé straně pacienta tenkou část, která by se odlomila. Odřízněte roztřepené části okraje jeho skenu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ má na levé straně pacienta tenkou část, která by se odlomila. Odřízněte roztřepené části okraje jeho skenu.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Odtokový otvor modelu „%1“ otevírá jen štěrbinu dutiny. Vraťte jej zpět a umístěte jinam pravým kliknutím.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Zuby modelu „%1“ jsou prohlubně: je to otisk, nebo jeho trojúhelníky směřují dovnitř. Exportujte jej prosím z programu skeneru jako čelist.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Modely už své zámky mají.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Horní model se zámky</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Dolní model se zámky</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Některá písmena textu „%1“ leží mimo podstavec nebo nad otvorem v něm. Vraťte je zpět a napište kratší text, zmenšete je, nebo je umístěte jinam pravým kliknutím. S prázdným textem zůstane model bez písmen.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Čelisti byly vůči sobě posunuty o %1 mm poté, co dostaly podstavce. Zkontrolujte jejich okluzi v kroku 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Pokud čelisti po otočení nebudou ve skusu, načtěte je ve skusu, nebo každou zvlášť.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Něco, do čeho pacient skousl, například silikon, zakrývá zuby jedné čelisti. Naskenujte tuto čelist bez toho.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>Model „%1“ byl naskenován jen shora, takže jeho zubům chybějí boky. Naskenujte ho z více stran.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Zuby modelu „%1“ nebyly na pravé straně pacienta naskenovány až k dásni. Naskenujte je tam i z boku.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Zuby modelu „%1“ nebyly na levé straně pacienta naskenovány až k dásni. Naskenujte je tam i z boku.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Modely se nedají zavřít: to, co vyčnívá vedle zubů „%1“, například dáseň, tvář nebo skenovací tělísko, je drží %2 mm od sebe. Odřízněte to ze skenu, nebo čelist naskenujte znovu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>„%1“ byl otočen o %2° poté, co dostal podstavec. Vytvořte jeho podstavec znovu v kroku %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Vraťte zpět to, co bylo odříznuto ručně.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Chcete-li něco odříznout, označte to v kroku 3 štětcem a klikněte na „Odříznout výběr“.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Chcete-li sken oříznout, načtěte jej v části „Pracovní modely pro 3D tisk“, ořízněte jej tam v kroku 3 a uložte pracovní kopii (Ctrl+S). Tu lze načíst zde.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>Model „%1“ se skládá z několika kusů, které na sebe nenavazují. Odřízněte volné kusy, nebo naskenujte čelist znovu v jednom kuse.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Chybí žlutá kontura, podél které by se řezalo. Klikejte pravým tlačítkem vedle zubu, dokud se neobjeví.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Kontury těchto zubů vedou přes korunku nebo do mezery vedle ní. „Zpět“ je vrátí: přetáhněte jejich body na okraj dásně.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>„%1“ nemá za stěnami o tloušťce %2 mm místo pro dutinu. Nastavte tenčí stěny, nebo pokračujte s modelem tak, jak je.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Bez tohoto otočení by poloha byla správná.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Zámky těchto zubů leží zčásti v dásni a dlaha je nebude dobře držet: %1. Otevřete studii, ve které jsou blíže k řezacím hranám.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Roviny leží příliš blízko zubů modelu „%1“: část modelu chybí, nebo by se odlomila.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Zámky těchto zubů stojí z poloviny mimo ně: %1. Otevřete studii, ve které jsou na svých zubech.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Odřízněte ze skenu, co leží vedle zubů, například ret nebo tvář, a zkontrolujte polohu čelisti.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Roviny z „%1“ nic neponechají. Vystřeďte čelisti nebo posuňte roviny.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>„%1“ se rozpadá na kusy. Odsuňte žlutou rovinu od zubů nebo odstraňte volné části.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Podstavec „%1“ nelze uzavřít. Zkontrolujte polohu čelistí a rovin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>„%1“ je dutý a nemůže dostat jiný podstavec. Načtěte sken, ze kterého vznikl, nebo pokračujte s podstavcem, který má.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Podstavec nahrazuje velkou část dásně modelu „%1“. Odsuňte žlutou rovinu od zubů.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>„%1“ je rozřezaný na jednotlivé zuby a nemůže dostat jiný podstavec. Načtěte sken, ze kterého vznikl, nebo pokračujte s podstavcem, který má.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Zuby tohoto modelu jsou vyříznuté, proto nemůže dostat nový podstavec. Načtěte skeny, ze kterých vznikl.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Zuby tohoto modelu jsou vyříznuté, proto nemůže dostat nový podstavec. Vyberte v seznamu modelů „%1“.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Soubor nelze přečíst.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Nedostatek paměti pro tento model.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Soubor nemá formát, který udává jeho název.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Hlavičce nelze porozumět.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Číslo chybí nebo je špatně zapsáno.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Toto sem nepatří.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Ploška uvádí vrchol, který v souboru není.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Soubor končí předčasně.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>Hlavička slibuje více, než soubor obsahuje.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Počet trojúhelníků neodpovídá velikosti souboru.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Skupiny jsou vnořeny příliš hluboko.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Model má příliš mnoho trojúhelníků.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Soubor neobsahuje žádné trojúhelníky.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Žádný trojúhelník v souboru nemá použitelné souřadnice.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Řádek %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Bajt %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Tento model je dlouhý %1 mm, a to nemůže být velikost čelisti. Jeho soubor možná používá jinou jednotku.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Model nebo jeho část je v tomto jiném souboru.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Kvádry, vytažená tělesa a podobné tvary se vynechávají: čtou se jen sítě.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Zuby v tomto souboru byly naskenovány dvakrát a oba skeny se neshodují. Model má vnější povrch obou, takže tyto zuby mohou být příliš velké. Načtěte soubor jen s jedním jejich skenem.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Není načten model</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Výpočet vzdáleností alignerů</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Výpočet fáze</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Výpočet: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> horní fáze </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> dolní fáze </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Žádné zuby</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Žádné alignery</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Žádný set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Výpočet strippingu pro </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Nenalezen žádný objekt</translation>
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
        <translation>verze</translation>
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
        <translation>Zavře toto okno</translation>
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
        <translation>Vrtací šablona</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Odhlásit</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Zapomene heslo</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Datum</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Typ</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Stáhnout</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Zapamatovat si mě</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Přihlásit</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Přihlašovací jméno</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>E-mailová adresa vašeho účtu</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Heslo</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Do ukončení programu</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Zobrazí, co služba pro tento účet zhotovila</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Vypršel čas spojení se serverem.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Heslo není správné.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Uživatelské jméno není správné.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Při zpracování požadavku nastala neznámá chyba.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Není nastavena výrobní služba.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Server nemůže prokázat svou totožnost. Nic mu nebylo odesláno.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Není nastavena výrobní služba: nastavení neuvádí použitelné klíče</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Chyba spojení se serverem</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Služba odmítla účet pro odesílání</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Chyba serveru. Obraťte se na podporu</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Průběh léčby</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Použít na obě čelisti</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Použít na horní čelist</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Použít na dolní čelist</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Výběr modelů ke zpracování</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Pracovní modely
pro 3D tisk</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Tvorba pracovního modelu: od surového skenu k modelu připravenému pro 3D tisk.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Diagnostické
modely</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Tvorba ortodontického modelu ve standardu ZEV-Ortho: od pracovního modelu k úplným diagnostickým datům.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Nepřímé lepení
pomocí JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Vytvoří JIGS z modelu ZEV-Ortho se zámky: dlahu z 3D tisku, která přenese zámky na jejich místa na zubech.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Nepřímé lepení
termoformováním</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Příprava pracovního modelu s umístěnými zámky pro 3D tisk na základě diagnostického modelu ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Plánování
alignerů</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Plánování fází léčby alignery a tvorba pracovních modelů pro 3D tisk na základě diagnostického modelu ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Začít zvolenou práci</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Ukončit program</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Existuje automaticky uložený soubor</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Omlouváme se za poslední pád programu. Vaše práce je zajištěna v automaticky uloženém souboru. Chcete ji obnovit?
Klikněte na „Ano“, chcete-li ji načíst a pokračovat.
Klikněte na „Ne“, chcete-li ji smazat.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Chyba načítání</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Automaticky uložený soubor nelze načíst. Zůstává zachován jako
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Případ, který byl otevřený při ukončení programu, byl uložen. Chcete v něm pokračovat?
„Ne“ jej smaže.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc případ ponechá do příštího spuštění.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Další nedokončené případy:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modely a případy (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>CT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Všechny soubory (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Zpět</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Znovu</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Pohled zepředu</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Pohled zezadu</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Pohled zleva</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Pohled zprava</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Pohled shora</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Pohled zdola</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Zobrazit horní čelist</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Zobrazit obě čelisti</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Zobrazit dolní čelist</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Zobrazený model případu</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Model %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A je naskenovaný případ, B je kopie s oddělenými zuby</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Nastavit nejmenší vzdálenost zubů</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Nastavit distální stripping (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Nastavit meziální stripping (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Vzdálenost:</translation>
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
        <translation>Odebrat</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Odebrat tento model z případu</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Soubor: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Přidat CT</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Vybrat jeden soubor CT pro tento případ</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Horní čelist</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Dolní čelist</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Změnit jazyk</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Jazyk programu</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Použít</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Použít zvolený jazyk</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Zrušit</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Ponechat jazyk beze změny</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Délka</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>všechny body jsou označeny; dále klávesou Tab</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>označte vestibulární okraj dásně</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>označte orální okraj dásně</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>označte řezací hranu</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>označte bukální hrbolek</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>označte orální hrbolek</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>označte druhý konec</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>označte první konec</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>označte bod mezi středními řezáky</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Zub %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Měření %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Přijmout zámek</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Přijmout všechny</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Přijaté zámky jsou zelené. Pokud nejsou, přijměte je ručně.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Přijmout vybraný zámek, nebo jej uvolnit k opravě</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Přijmout všechny zámky tam, kde jsou</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Vytvořit</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Odebrat</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Posouvané body</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Vést konturu vybraného zubu zadanými body</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Odebrat konturu vybraného zubu a zadat novou</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Kolik bodů na každé straně následuje tažený bod</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Zub %1. Dvojklik jej označí jako chybějící, nebo opět přítomný.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Zub %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Délka oblouku od spojnice prvních premolárů</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Šířka oblouku mezi zuby %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Start</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Rozložit pohyb zubu %1 na všechny fáze</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Obnovit pohyb zubu %1</translation>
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
        <translation>%1 (nahoře)</translation>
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
        <translation>Zobrazit nebo skrýt snímek případu</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Snímky</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Snímek zobrazíte dvojklikem</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Tento snímek nelze přečíst.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Nastavení automatického režimu</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Odstranit malé objekty</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Vyplnit malé díry</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Zarovnat okraje</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Přidat podstavec</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Řez rovinami</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Vytvořit dutinu</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Vyříznout otvory</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Vyrýt 3D text</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Odeslat modely</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>„Auto“ provede zaškrtnuté kroky
a zastaví se u prvního nezaškrtnutého.</translation>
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
        <translation>Ne, zpět</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Ano, dál</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Měření</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Zkontrolujte, zda jsou
všechna měření správná</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Pokračovat se zuby tak, jak jsou označeny</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Zpět k označování zubů</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Anatomické body zubu %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Šířka zubu %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>U těchto zubů nejsou označeny všechny body: %1.</translation>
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
        <translation>NÁPOVĚDA</translation>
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
        <translation>Přejít na úvodní obrazovku</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Přejít na první krok - načtení modelů</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Přejít na předchozí krok</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Přejít na další krok</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Provést kroky automaticky</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Přejít na poslední krok - odeslání</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Otevřít příručku u tohoto kroku</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>NÁPOVĚDA</translation>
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
        <translation>Zavřít případ?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Opravdu chcete tento případ zavřít?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Uložit soubor modelu jako</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Soubor modelu (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 již existuje.
Chcete jej nahradit?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Chyba ukládání</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Chyba při ukládání souboru modelu</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Hledání otvorů...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Není žádný případ k uložení.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Zobrazit celou nápovědu k tomuto kroku</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Oprava</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Klávesa T opravila modely. Vyplněné díry: %1. „Zpět“ to vrátí.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Klávesa T vyplňuje díry v modelech. Žádné tu nejsou.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Zámek zubu %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Chyba načítání</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Chyba při načítání souboru</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>CT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Jiný sken</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Je to sken jiného pacienta?
„Ano“ začne nový případ. „Ne“ ponechá tento případ, ale ne práci provedenou na dřívějším skenu této čelisti.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Odebrat</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Práce provedená na této čelisti se odebere s ní a nelze ji vrátit.
Chcete čelist odebrat?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Čárový kód</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Soubory případu s tímto čárovým kódem již existují:
%1
Chcete je nahradit?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Veškerá práce na něm se ztratí, kromě toho, co je uloženo v pracovní kopii (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Tento případ má čárový kód „%1“, ale před jeho otevřením byl zadán kód „%2“.
Má být jeho čárovým kódem od nynějška „%2“?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Čárový kód „%1“ není ten, který měl tento případ.
Patří dalšímu pacientovi? „Ano“ s ním začne nový případ, „Ne“ ho dá tomuto případu.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Je to sken jiného pacienta?
„Ano“ začne nový případ. „Ne“ ho přidá k tomuto případu.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Zprávu se nepodařilo zapsat.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Ke zpracování nebyl předán model</translation>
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
        <translation>Soubor byl exportován</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Potvrďte, že chcete odeslat „%1“</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Soubor „%1“ je již exportován a čeká na odeslání. Zkontrolujte připojení k internetu.
Chcete jej odeslat znovu?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Soubor „%1“ již byl odeslán. Zkontrolujte svou poštu. Při potížích se obraťte na podporu.
Chcete jej odeslat znovu?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Objekt byl exportován. Nevypínejte počítač, dokud se neobjeví další zpráva.
Během hodiny zkontrolujte svou poštu</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Export dokončen</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Chyba exportu</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba při exportu souboru</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Export souboru STLX k odeslání...</translation>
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
        <translation>Není načten model</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Žádné uložené polohy</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Žádné zuby</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Čelist nemůže mít více než %1 modelů.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Horní čelist nemá dáseň.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>Dolní čelist nemá dáseň.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Případ zatím nemá fáze.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Slučování</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Chyba paměti</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Chyba při přidělování paměti</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Zobrazit</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Ukončit</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Skrýt</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Práce pokračuje</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Text na horním modelu</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Text na dolním modelu</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Horní text:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Dolní text:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Vyrýt 3D text</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Vyrýt 3D text</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Nastavit výšku textu</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Nastavit hloubku textu</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Velikost</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Hloubka</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Rytí textu...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Přidat podstavec (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Vytvořit celé podstavce:
1 - Řez žlutou
2 - Vytáhnout
3 - Zadní řez
4 - Přidat podstavec
5 - Uzavřít podstavce</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Poloha zadní roviny</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Linie řezu podstavce podle roviny</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Linie řezu podstavce upravitelná body</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Řez žlutou</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Pouze oříznout model konturou</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Vytáhnout</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Pouze vytáhnout modely</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Zadní řez</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Pouze oříznout zadní rovinou</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Přidat podstavec</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Pouze přidat podstavce</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Uzavřít podstavce</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Pouze uzavřít podstavce</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Podstavce se nepodařilo přidat.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Řez žlutou</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Řez konturou</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Než budete pokračovat, zkontrolujte nové modely.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Vyříznout otvory</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Vyříznout otvory</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Nastavit poloměr otvorů</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Nastavit hloubku otvorů</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Rozmístit
automaticky</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Rozmístit otvory automaticky</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Smazat
otvory</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Odebrat otvory</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Poloměr</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Hloubka</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Vytváření otvorů...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>„%1“: není zde místo pro otvory, které by otevřely jen dutinu modelu. Zkuste jiný poloměr nebo jinou hloubku.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Modely nemají žádnou uzavřenou dutinu, takže nepotřebují otvory.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Vytvořit dutinu</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Vytvořit dutinu</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Nastavit tloušťku</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Tloušťka</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Vytváření dutiny...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Přidat podstavec</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Přidat podstavec modelu</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Obrátit
směr
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Obrátit směr podstavce</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>„%1“ neleží kolem střední čáry. Vystřeďte jej v kroku nastavení polohy.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Podstavec „%1“ potřebuje tři body: na obou koncích oblouku a na předních zubech.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Vytváření podstavce...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>„%1“ ještě nemá podstavec. Další krok vyžaduje, aby byly všechny modely uzavřené.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Jedna čelist ještě nemá podstavec. Vyberte ji nahoře a klikněte na „Přidat podstavec“.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Stáhnout případy z vašeho účtu</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Zobrazit videonávod</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Tento model nemá oddělené zuby. Alignery potřebují případ se set-upem.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Chcete-li pokračovat, otevřete případ se set-upem.</translation>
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
        <translation>Modely horní čelisti</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Modely dolní čelisti</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Předchozí model</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Další model</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Odeslat modely</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Odeslat modely všech fází</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>K současnému plánu nejsou modely. Vraťte se o krok a sestavte je.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Potvrďte, že chcete práci odeslat</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba při exportu souboru</translation>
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
        <translation>Posunout zuby z výchozí do konečné polohy</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Výchozí poloha</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Konečná poloha</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Parametry alignerů</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Max. posun na fázi [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Max. rotace na fázi [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Max. stripping [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Fáze alignerů:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Vytvořit fáze</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Horní čelist: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> fází</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Dolní čelist: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Tyto zuby nemají referenční body, proto jejich pohyb nelze rozdělit do fází: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Žádný zub se z počáteční do konečné polohy nepohne. V kroku 1 zvolte model se set-upem.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Fáze byly změněny ručně. Tyto změny by se ztratily.
Chcete pokračovat?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Řezat</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Oříznout rovinami</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Obnovit řez</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Horní rovina neprotíná dáseň. Umístěte ji pravým kliknutím.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Dolní rovina neprotíná dáseň. Umístěte ji pravým kliknutím.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Ale alignery nesedí tam, kde zub nebyl naskenován.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Velikost písmen</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Hloubka písmen</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Začíná jím každý popisek</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Číslo pacienta</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Velikost</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Hloubka</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Rytí textu...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Písmena popisku „%1“ procházejí podstavcem skrz. Zmenšete jejich hloubku, nebo umístěte popisek jinam pravým kliknutím.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Popisek „%1“ neleží na podstavci. Umístěte jej pravým kliknutím, zkraťte jej nebo zmenšete písmena.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Popisky začínají „%1“ podle názvu „%2“. Jiní pacienti mohou mít totéž: zadejte číslo pacienta v kroku %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Popisky začínají „%1“ podle názvu „%2“. Jiní pacienti mohou mít totéž: zadejte číslo pacienta.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Název a datum</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Zrušit</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Název případu:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Výchozí poloha</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Konečná poloha</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Fáze horní čelisti</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Fáze dolní čelisti</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Horní čelist</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Dolní čelist</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Fáze horní čelisti</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Fáze dolní čelisti</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Obě</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Fáze obou čelistí</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Předchozí fáze obou čelistí</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Další fáze obou čelistí</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Přidat řádek</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Přidat fázi, v níž se žádný zub nepohybuje</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Odebrat prázdné</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Odebrat poslední fáze, v nichž se žádný zub nepohybuje</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Spočítat stripping</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Změřit všechny kontakty ve všech fázích</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Sestavit</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Sestavit modely alignerů</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Uložit a vytvořit PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Uložit jako ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Uložit soubor PDF jako</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>Soubor PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Uložit soubor modelu jako</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Soubor modelu (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Chyba ukládání</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Chyba při ukládání souboru modelu</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>V těchto fázích se nepohybuje žádný zub horní čelisti: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>V těchto fázích se nepohybuje žádný zub dolní čelisti: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 ve fázi %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Tyto zuby se posouvají nebo otáčejí o více, než dovolují limity fáze: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Tyto zuby se posouvají do nevyříznutého zubu nebo do dásně a v jejich modelech tato část chybí: %1. Posuňte je méně, nebo vytvořte set-up znovu a vyřízněte i onen zub.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Zámky těchto zubů jsou z neznámé knihovny: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Tento soubor neobsahuje zámky. Otevřete studii (.zev), ve které jsou zámky nasazené na zubech.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Zámky těchto zubů nejsou přijaty: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Zámky těchto zubů nemají polohu a budou vynechány: %1. Chcete-li i je, otevřete studii, ve které jsou na svých zubech.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>Horní čelist nemá zámky.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>Dolní čelist nemá zámky.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Zámky těchto zubů nejsou na modelu: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Zámky už jsou součástí modelů. Otevřete studii (.zev), ve které jsou nasazené na zubech.</translation>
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
        <translation>Objekty případu; zaškrtnuté jsou zobrazeny</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Umožní vidět skrz vybraný objekt</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Průhlednost</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation>Kontura</translation>
    </message>
    <message>
        <source>Brush</source>
        <translation>Štětec</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Označit oblast štětcem</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Nastavit šířku štětce</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Velikost štětce:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Zrušit výběr</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Obrátit výběr</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Odříznout výběr</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Optimalizace
3D sítě</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Snížit počet trojúhelníků</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Odstranit malé nespojené objekty</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Zarovnat okraje</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Vyplnit malé díry</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Auto
úklid
zbytků
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Odstranit malé objekty, vyplnit malé díry a zarovnat okraje</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Vyplňování malých děr...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Zarovnávání okrajů...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Klikejte pravým tlačítkem na sken kolem toho, co má zůstat, a čáru uzavřete dvojklikem pravým tlačítkem</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Na zvolených čelistech není vybráno nic, co by se dalo odříznout. Konturu uzavřete dvojitým kliknutím pravým tlačítkem.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Poloha zadní roviny</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Oříznout zadní rovinou</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Poloha roviny podstavce horního modelu</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Oříznout rovinou podstavce horního modelu</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Poloha roviny podstavce dolního modelu</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Oříznout rovinou podstavce dolního modelu</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Oříznout všemi rovinami</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Otočení zadní roviny</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Sklon rovin horního a dolního podstavce</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Otočení</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Řezat</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Odříznout druhou stranu</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Řez červenou rovinou...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Řez modrou rovinou...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Řez zelenou rovinou...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Dvojklik rovinu opět narovná</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Řezání všemi rovinami...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Řezat</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Rozříznout model</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>Horní JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Název souboru horních JIGS</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>Dolní JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Název souboru dolních JIGS</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Zpráva XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Název souboru se seznamem zámků</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Exportovat JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Uložit JIGS a zprávu</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Soubory se uloží do této složky:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>„%1“ není prostý název souboru.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Dva soubory by se jmenovaly „%1“.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Tyto soubory již existují. Nahradit je?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba při exportu souboru</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>JIGS ještě nejsou: byla uložena jen zpráva.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Soubory byly zapsány do této složky:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Složka...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Vybrat pro soubory jinou složku</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Horní čelist nemá JIGS pro zámky, jak jsou teď.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>Dolní čelist nemá JIGS pro zámky, jak jsou teď.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Soubor „%1“ ve složce k nim nepatří.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Tyto soubory patří k zámkům, které se od té doby změnily, a budou smazány:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Tento soubor je zastaralý, ale nelze jej smazat:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Export souboru STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Horní model</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Název horního modelu k odeslání</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Dolní model</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Název dolního modelu k odeslání</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Odeslat modely</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Odeslat modely k převodu</translation>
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
případ
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Začít nový případ</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Není žádný model k odeslání.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Pojmenujte každý model.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Potvrďte, že chcete odeslat modely (%1): %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba při exportu souboru</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Odeslat modely a pokračovat s nimi jako s diagnostickými modely</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>Na modelu „%1“ je stále napsáno „%2“. Chcete-li to změnit, vraťte se o krok zpět a vyryjte text znovu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>„%1“ není dutý: za jeho stěnami nebylo místo pro dutinu.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Text „%2“ není vyrytý na modelu „%1“.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>„%1“ už má popisek ze svého souboru, proto do něj text „%2“ není vyryt.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>Model „%1“ je dutý a nemá odtokový otvor.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>„%1“ není dutý: za jeho stěnou nebylo místo pro odtokový otvor.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>Ve složce upload jsou dřívější modely s tímto čárovým kódem a zůstanou tam:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Již odesláno a od té doby nezměněno:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>„%1“ nemá místo pro popisek, proto do něj text „%2“ není vyryt.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Název modelu</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Název modelu k odeslání</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Odeslat modely</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Odeslat případ do výroby</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Nový
případ
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Začít nový případ</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 již existuje. Může obsahovat jiný případ.
Chcete jej nahradit?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Chyba při exportu souboru</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Není žádný model k odeslání.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Tento případ již byl odeslán.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Chcete případ přesto odeslat?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Pojmenujte model.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Chcete-li zuby vyříznout znovu, pokračujte ještě jednou od kroku %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>„%1“ nemá podstavec, ale druhá čelist ho má.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>V modelu B nemá „%1“ svůj nový podstavec. Chcete-li jeho zuby vyříznout znovu, klikněte v kroku %2 na „Segmentace“.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Zuby v modelu B už nejsou vyříznuté. Chcete-li je vyříznout znovu, klikněte v kroku %1 na „Segmentace“.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>V modelu B nemá „%1“ svůj nový podstavec.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Horní model</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Dolní model</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Načíst</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Načíst oba modely</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Vybrat soubor...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Soubor</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Vyberte soubory!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Čárový kód případu</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Čárový kód</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Přístup k převodům</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Zapnout/vypnout nápovědy</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Zapnout/vypnout automatický režim</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Nast.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Nastavení automatického režimu</translation>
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
        <translation>Nejprve zadejte čárový kód!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Čárový kód byl naskenován, když se otevíralo nebo zavíralo okno, a nebyl přečten celý. Naskenujte ho prosím ještě jednou.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Čárový kód „%1“ byl naskenován, ale v této práci pro něj není žádné pole.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Knihovny katalogu zámků</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Nasadit vybranou sadu</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Nasadit zámky vybrané knihovny na všechny zuby</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentace</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>„Ano“ vrátí kontury, aby se zuby vyřízly znovu.
„Ne“ ponechá zuby tak, jak jsou.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Čelisti se od začátku segmentace změnily.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Body těchto zubů se od jejich vyříznutí změnily: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Zuby přišly už vyříznuté, bez kontur pro nové vyříznutí, takže zůstávají tak, jak jsou.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Vytvořit termomodel</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Spojit každou čelist s jejími zámky</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Mají se také vytisknout?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Přisunout modely do prvního kontaktu zubů</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Zabránit prolínání</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Nejmenší vzdálenost mezi zuby horní a dolní čelisti</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Min. vzdálenost</translation>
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
        <translation>Vypočítat řezy</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Vlevo - Vpravo</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Vpředu - Vzadu</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Nahoře - Dole</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Zadní rovina řeže zub modelu „%1“ na pravé straně pacienta.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Zadní rovina řeže zub modelu „%1“ na levé straně pacienta.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Ruční úpravy by se ztratily</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Tento krok začne znovu s „%1“ v předchozí podobě a to, co udělaly další kroky, se pak zopakuje. Co jste od té doby změnili ručně, zopakovat nelze a ztratilo by se.
Chcete pokračovat?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Co je označeno v kroku %1, není odříznuto a zůstalo by na modelech.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Chcete pokračovat?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Nedostatek paměti.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Nezdařilo se: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Chyba</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Krok %1 byl změněn po stisknutí „%2“. Stiskněte ho ještě jednou, jinak modely zůstanou, jak jsou.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Krok %1 neodřízl podstavce, takže je modely mají celé.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Program může zuby uzavřít tam, kde jejich sken končí. Chcete pokračovat bez chybějících částí?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>„%2“ se s nynějším nastavením kroku %1 nezdařilo, modely jsou tedy jako předtím. Změňte krok a stiskněte ho ještě jednou, nebo s nimi pokračujte.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Krok %1 neodřízl podstavec modelu „%2“, takže ho tento model má celý.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation>Kontura</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Řezat</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Kužely</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Opravit kontury zubů</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Oddělit spojené zuby</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentace</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Vyříznout každý zub podél jeho kontury</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Rozříznout model podél žluté kontury</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Smazat konturu</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Zahodit žlutou konturu</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Odstranit
malé objekty</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Odstranit odříznuté části</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Příprava kontur...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Upozornění</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Každý vyříznutý zub je místo kořene uzavřen kuželem. Osu vybraného zubu nakloníte tažením.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Žádný zub nemá konturu, takže žádný nelze vyříznout.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Vraťte se o krok zpět a označte zuby, nebo přejděte rovnou na poslední krok a exportujte případ bez oddělených zubů.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Zuby jsou už vyříznuté.
Chcete vrátit jejich kontury, opravit je a zuby vyříznout znovu?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Sklon vlevo/vpravo</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Otočení dopředu/dozadu</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Otočení vlevo/vpravo</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Sagitální posun</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Transverzální posun</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Posun nahoru/dolů</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Auto pohled</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Zapnout/vypnout automatický pohled při otáčení a posunu</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotace</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Zrušit otočení/posun</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Použít otočení/posun</translation>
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
ř
e
d

v
š
e</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Přesunout obě čelisti do středu</translation>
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
ř
e
d</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Vystředit obě čelisti podél vybrané osy</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Jemné kroky podél vybrané osy</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Vytvořit JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Vytvořit JIGS, které drží každý přijatý zámek</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Tloušťka JIGS nad nejvyšším hrbolkem, v milimetrech</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Výška JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Vytváření JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Chyba vytváření JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>JIGS se nepodařilo vytvořit</translation>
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
        <translation>Neočekávaná odpověď serveru SMTP:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Zprávu se nepodařilo odeslat</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Zpráva odeslána</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Existuje novější verze %1, ale program, který ji instaluje, se nespustil.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Nainstaluje se, až Velmoru zavřete.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>stupňů</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotace</translation>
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
        <translation>Neznámý soubor modelu Kiru</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Soubor modelu je useknutý.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Soubor modelu obsahuje více trojúhelníků, než může případ mít.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Dolní čelist</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Horní čelist</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Dolní vyříznuté zuby</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Horní vyříznuté zuby</translation>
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
        <translation>Neznámý zub</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Výchozí poloha</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Ruční set-up</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>verze</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Modrá</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Korálová</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Azurová</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Šedá</translation>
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
        <translation>Kaštanová</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Námořnická modř</translation>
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
        <translation>Orchidejová</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Růžová</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Švestková</translation>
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
        <translation>Stříbrná</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Rajčatová</translation>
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
        <translation>Žlutá</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Bílá</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Načíst soubor ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Načtěte svůj soubor zev z disku</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Zkontrolovat, zda jsou všechny zámky přijaty</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Přijaté zámky jsou zelené. Chcete-li zámek posunout, klikněte na něj a táhněte za jeho šipky nebo kroužky; je-li přijatý, klikněte nejprve na „Přijmout zámek“, tím se uvolní. Až bude na místě, znovu jej přijměte.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Vytvořit JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Zkontrolovat JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Ujistěte se, že jsou JIGS správné</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Export JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Vyberte složku a zadejte názvy souborů</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Nastavení</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Zkontrolujte model</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Nastavit správnou okluzi</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastavit správnou okluzi&lt;/u&gt;&lt;br&gt;Nastavte požadovaný vztah čelistí a v případě potřeby zavřete mezeru mezi nimi tlačítkem „Přisunout modely do prvního kontaktu zubů“&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Pracovní kopii uloží ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Nastavit polohu horní a dolní čelisti v prostoru</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastavit polohu horní a dolní čelisti v prostoru.&lt;/u&gt;&lt;br&gt;Při pohledu zepředu musí horní čelist stát nad dolní, předními zuby k vám a s vodorovnými žvýkacími plochami. Závisejí na tom další kroky, především podstavce. Stojí-li čelist špatně, panel řekne, jak ji otočit. Fajfka ponechá otočení i posun a pole začnou znovu od 0; křížek je vezme zpět.&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Pracovní kopii uloží ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Nastavit oblast podstavců</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Měření</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Vytvořit kontury pro segmentaci zubů</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Vytvořit kontury pro segmentaci zubů&lt;/u&gt;&lt;br&gt;kontury se vytvoří automaticky z bodů přidaných v kroku 6.&lt;br&gt;&lt;br&gt;Oprava nesprávných kontur:&lt;br&gt;- Zvolte záložku „Kontura“ a zub ve schématu,&lt;br&gt;upravte tvar kontury tažením bodů na modelu levým tlačítkem myši&lt;br&gt;nebo&lt;br&gt;smažte konturu tlačítkem „Odebrat“, klikněte alespoň na 4 body plánované kontury (pravým tlačítkem myši) a potom na „Vytvořit“&lt;br&gt;&lt;br&gt;Jsou-li kolem zubů díry nebo zuby spojují zámky či drát, oddělte je v záložce „Řezat“:&lt;br&gt;- vytvořte konturu řezu 1 - 3 kliknutími pravým tlačítkem myši (zobrazí se žlutě) a klikněte na „Řezat“&lt;br&gt;v případě potřeby&lt;br&gt;odstraňte nechtěné odříznuté části modelu tlačítkem „Odstranit malé objekty“&lt;br&gt;&lt;br&gt;„Kužely“: Každý vyříznutý zub je místo kořene uzavřen kuželem. Osu vybraného zubu nakloníte tažením.&lt;br&gt;&lt;br&gt;Spusťte segmentaci&lt;br&gt;tlačítkem „Segmentace“. Další kliknutí vrátí kontury.&lt;br&gt;&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Pracovní kopii uloží ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Zkontrolovat objekty</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Ujistěte se, že jsou všechny objekty správné</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Opravit anatomické body na modelu</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Převod modelů na soubory stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Začít práci s novým případem</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Nastavit rozsah pracovních modelů alignerů pro 3D tisk</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Nastavit rozsah pracovních modelů alignerů pro 3D tisk&lt;/u&gt;&lt;br&gt;Dvě roviny jsou už navrženy. Pravé kliknutí na čelist přemístí její rovinu. Potom klikněte na „Řezat“: samotný přechod na další krok neřeže a neoříznuté modely spotřebují mnohem víc pryskyřice.&lt;br&gt;Až budete hotovi, přejděte na další krok</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Označit pracovní modely 3D textem na podstavcích</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Označit pracovní modely 3D textem na podstavcích&lt;/u&gt;&lt;br&gt;Napište text, který model označí.&lt;br&gt;Nastavte velikost a hloubku textu.&lt;br&gt;Ukažte místo textu pravým tlačítkem myši.&lt;br&gt;Další modely řady budou automaticky označeny po sobě jdoucími čísly.&lt;br&gt;Až budete hotovi, přejděte na další krok.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Nastavit parametry alignerů</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Nastavit parametry alignerů&lt;/u&gt;&lt;br&gt;Největší posun a otočení zubu v jedné fázi.&lt;br&gt;Největší plánovaná hodnota IPR.&lt;br&gt;Vytvořte fáze tlačítkem „Vytvořit fáze“, nebo přejděte na další krok.&lt;br&gt;Vytvoří se fáze podle nastavených parametrů. Může to chvíli trvat.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Úprava pohybů zubů</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Nastavit polohu horní a dolní čelisti v prostoru.&lt;/u&gt;&lt;br&gt;Při pohledu zepředu musí horní čelist stát nad dolní, předními zuby k vám a s vodorovnými žvýkacími plochami. Závisejí na tom další kroky, především podstavce. Stojí-li čelist špatně, panel řekne, jak ji otočit. Fajfka ponechá otočení i posun a pole začnou znovu od 0; křížek je vezme zpět.&lt;br&gt;Až budete hotovi, přejděte na další krok.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Připravit model pro přidání podstavců</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Přidat podstavce k modelům</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Přidat podstavce k modelům&lt;/u&gt;&lt;br&gt;Svislá červená čára ukazuje směr střední čáry.&lt;br&gt;Dvě čáry vzadu na modelech ukazují směry podstavců, které se přidají.&lt;br&gt;Směřují-li čáry nahoru (jako zuby), použijte nástroj „Obrátit směr“.&lt;br&gt;Klikněte na „Přidat podstavec“.&lt;br&gt;- 3D síť zobrazí klávesa „W“&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Je-li režim „Auto“ zapnut, zbývající kroky (5 - 9) lze podle nastavení provést automaticky.&lt;br&gt;&lt;br&gt;Můžete také přejít přímo na krok 9 a odeslat modely k převodu bez jakéhokoli zpracování.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Řez rovinami</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Ořízněte podstavce podle svého návrhu&lt;/u&gt;&lt;br&gt;Nastavte polohu rovin; odříznou nepotřebné části modelů.&lt;br&gt;Řežte vybranou rovinou nebo všemi najednou: samotný přechod na další krok neřeže.&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Vytvořit dutý model</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Vyříznout otvory, vytvářejí-li se duté modely</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Označit modely 3D textem na podstavcích</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Označit modely 3D textem na podstavcích&lt;/u&gt;&lt;br&gt;Napište vhodný text pro každý model.&lt;br&gt;Nastavte velikost textu.&lt;br&gt;Ukažte místo textu pravým tlačítkem myši.&lt;br&gt;Klikněte na „Vyrýt 3D text“. Až budete hotovi, přejděte na další krok.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Vytvoření modelu THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Export modelu pro termoformování</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Ujistěte se, že je model správný</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Zpracováno</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Výběr podle obrysu...</translation>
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
        <translation>(Fantom)</translation>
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
        <translation>Přední</translation>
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
        <translation>Výšky zubů</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Symetrie</translation>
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
        <translation>Úhel</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Bod k rovině</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Referenční bod</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Hloubka skusu</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Incizální schůdek</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Vodicí čára</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Sagitální rovina</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Frontální rovina</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Horizontální rovina</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>odsazení</translation>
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
        <translation>&lt;u&gt;Zkontrolujte model&lt;/u&gt;&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Můžete také přejít přímo na krok 10 a odeslat modely k převodu bez jakéhokoli zpracování.&lt;br&gt;&lt;br&gt;Pracovní kopii uloží ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Nastavit oblast podstavců&lt;/u&gt;&lt;br&gt;Nastavte polohu horní a dolní roviny v čelním pohledu (pravé tlačítko myši na horním modelu, případně i na dolním)&lt;br&gt;Nastavte polohu zadní roviny v okluzním pohledu (pravé tlačítko myši na horním nebo dolním modelu)&lt;br&gt;&lt;br&gt;&lt;u&gt;Vytvořit podstavce&lt;/u&gt;&lt;br&gt;Tlačítkem „Přidat podstavec“.&lt;br&gt;&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Pracovní kopii uloží ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Vytvořit dutý model&lt;/u&gt;&lt;br&gt;Je-li model určen pro 3D tisk, je velmi užitečné jej uvnitř vydutit.&lt;br&gt;Při tisku to může ušetřit značné množství materiálu.&lt;br&gt;Nastavte tloušťku stěny modelu [mm].&lt;br&gt;Klikněte na „Vytvořit dutinu“.&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Je-li režim „Auto“ zapnut, zbývající kroky (7 - 9) lze podle nastavení provést automaticky.&lt;br&gt;&lt;br&gt;Můžete také přejít přímo na krok 9 a odeslat modely k převodu bez jakéhokoli zpracování.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Vyříznout otvory, vytvářejí-li se duté modely&lt;/u&gt;&lt;br&gt;Otvory umožňují odtok kapaliny při 3D tisku. Mají být v podstavcích pod dutinami.&lt;br&gt;Nastavte poloměr a hloubku otvorů.&lt;br&gt;Polohy otvorů ukažte pravým tlačítkem myši.&lt;br&gt;[Otvory označíte pravým tlačítkem myši, posunete přetažením, smažete myší + ctrl]&lt;br&gt;Klikněte na „Vyříznout otvory“.&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Je-li režim „Auto“ zapnut, zbývající kroky (8 - 9) lze podle nastavení provést automaticky.&lt;br&gt;&lt;br&gt;Můžete také přejít přímo na krok 9 a odeslat modely k převodu bez jakéhokoli zpracování.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Zkontrolovat model pro termoformování</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Stáhnout dříve provedené převody&lt;/u&gt;&lt;br&gt;Klikněte na obláček a přihlaste se ke svému účtu.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Výrobní služba&lt;/u&gt;&lt;br&gt;Program pro odesílání předá soubory a oznámí úspěšné odeslání. Je nutné připojení k internetu a předplacený kredit.&lt;br&gt;Počkejte na e-mail s odkazem na převody.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS jsou dlaha pro 3D tisk, která přenese zámky na jejich místa na zubech. Klikněte na „Vytvořit JIGS“. Drží jen zámky, které jsou přijaté, a tedy zelené.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Začít nový případ&lt;/u&gt;&lt;br&gt;Zadejte čárový kód případu.&lt;br&gt;Sken horní čelisti otevřete v horním seznamu a sken dolní čelisti v dolním. Stačí jedna čelist. Pracovní kopii lze otevřít v kterémkoli seznamu.&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;&lt;u&gt;Nastavení&lt;/u&gt;&lt;br&gt;Žárovka zapíná a vypíná nápovědy, které se zobrazí, když myš spočine na ovládacím prvku.&lt;br&gt;Ctrl + S uloží v každém kroku pracovní kopii.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Označit anatomické body na modelu&lt;/u&gt;&lt;br&gt;Slouží k segmentaci zubů a k automatickým analýzám.&lt;br&gt;Nepotřebujete-li ani jedno, přejděte rovnou na poslední krok: bez označení nelze zuby vyříznout.&lt;br&gt;Pravé kliknutí označí bod, tažení levým tlačítkem otáčí model a klávesa Tab přejde na další zub.&lt;br&gt;Zub platí za chybějící a je červený, dokud není označen. Zub, který neexistuje, přeskočte klávesou Tab. Dvojklik na označený zub ve schématu jej opět označí jako chybějící.&lt;br&gt;Oranžová znamená, že označení zubu vzbuzuje pochybnosti: ukažte na zub ve schématu a uvidíte proč.&lt;br&gt;&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Pracovní kopii uloží ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Opravit anatomické body na modelu&lt;/u&gt;&lt;br&gt;V případě potřeby upravte dříve označené body.&lt;br&gt;Na oddělených zubech to jde mnohem přesněji.&lt;br&gt;Body vybraného zubu přetahujte levým tlačítkem myši. Klávesa Tab přejde na další zub.&lt;br&gt;Dvojklik na zub ve schématu jej označí jako chybějící (červený), nebo opět přítomný.&lt;br&gt;&lt;br&gt;Až budete hotovi, přejděte na další krok.&lt;br&gt;&lt;br&gt;Pracovní kopii uloží ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Export případu&lt;/u&gt;&lt;br&gt;Zadejte název případu.&lt;br&gt;Klikněte na „Odeslat modely“. Případ se zapíše do složky „models“ a ještě jednou do složky „upload“ pro výrobní službu.&lt;br&gt;Nový případ začněte tlačítkem „Nový případ“.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Začít nový případ&lt;/u&gt;&lt;br&gt;Otevřete model ZEV-Ortho s hotovým set-upem a attachmenty, jsou-li plánovány.&lt;br&gt;Až budete hotovi, přejděte na další krok.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Úprava pohybů zubů&lt;/u&gt;&lt;br&gt;Dolní tabulky ukazují:&lt;br&gt;zelený čtverec - zub se pohne tak daleko, jak dovoluje mez&lt;br&gt;světle zelený čtverec - pohne se méně&lt;br&gt;červený čtverec - pohne se o více než 5 % nad mez. V novém plánu je to poslední fáze zubu: zabere až o 20 % více, aby nezbyla nepatrná fáze&lt;br&gt;žlutá tečka - je nutné IPR, v rámci meze&lt;br&gt;oranžová tečka - je nutné IPR, nad mez&lt;br&gt;Pohyb zubu změníte v jeho sloupci:&lt;br&gt;- přetáhněte čtverec levým tlačítkem myši do jiné fáze&lt;br&gt;- více čtverců vyberete pomocí shift + levé tlačítko nebo podržením pravého tlačítka&lt;br&gt;- vybrané čtverce zrychlíte nebo zpomalíte pomocí ctrl + levé tlačítko nebo podržením prostředního tlačítka&lt;br&gt;- hodnoty čtverce se zobrazí, když na něm myš spočine&lt;br&gt;- pravým kliknutím na čtverec nebo na číslo zubu rozložíte jeho pohyb na všechny fáze, nebo jej obnovíte (případně alt + pravé a alt + levé tlačítko)&lt;br&gt;- kliknutím pravým tlačítkem vedle čtverců dáte tabulkám všechno místo, nebo vrátíte čelisti&lt;br&gt;&lt;br&gt;Horní okna ukazují:&lt;br&gt;- modře IPR nutné v této fázi&lt;br&gt;- červeně největší IPR za celou léčbu&lt;br&gt;&lt;br&gt;Postup:&lt;br&gt;Upravte pohyby v tabulkách.&lt;br&gt;Pokud se zuby prolínají nebo vyžadují příliš velké IPR, zub trochu posuňte (jen v prostředních fázích). Pravé kliknutí na zub okno zvětší, další je opět zmenší.&lt;br&gt;Tlačítko vedle „Sestavit“ uloží přehled fází jako PDF k tisku.&lt;br&gt;Kliknutím na „Sestavit“ sestavíte pracovní modely podle plánu, nebo přejděte na další krok.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Export modelů&lt;/u&gt;&lt;br&gt;Zkontrolujte modely všech fází: vyberte je v seznamech nebo použijte tlačítka se šipkami.&lt;br&gt;Klikněte na „Odeslat modely“. Všechny modely se zapíší do jednoho souboru zip ve složce „upload“. Přečíst je může jen výrobní služba.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Začít nový případ&lt;/u&gt;&lt;br&gt;Zadejte čárový kód případu.&lt;br&gt;Sken horní čelisti otevřete v horním seznamu a sken dolní čelisti v dolním. Stačí jedna čelist.&lt;br&gt;Až budete hotovi, přejděte na další krok, nebo rovnou na poslední, chcete-li modely exportovat bez jakéhokoli zpracování.&lt;br&gt;&lt;br&gt;&lt;u&gt;Nastavení&lt;/u&gt;&lt;br&gt;Žárovka zapíná a vypíná nápovědy, které se zobrazí, když myš spočine na ovládacím prvku.&lt;br&gt;Je-li režim „Auto“ zapnut, tlačítko se šipkami v kruhu provede kroky zaškrtnuté v „Nast.“, počínaje krokem 3.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Klikněte na „Vytvořit termomodel“. Nejsou-li některé zámky přijaty, program se zeptá, zda se mají také vytisknout.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Export modelů&lt;/u&gt;&lt;br&gt;Zadejte názvy souborů.&lt;br&gt;Klikněte na „Odeslat modely“. Každý model se zapíše do složky „upload“: jako soubor stl, který můžete vytisknout, a jako soubor stlx pro výrobní službu.&lt;br&gt;Nový případ začněte tlačítkem „Nový případ“.&lt;br&gt;„#2“: Odeslat modely a pokračovat s nimi jako s diagnostickými modely.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Připravit modely pro přidání podstavců&lt;/u&gt;&lt;br&gt;- Označte, co není potřeba, a odřízněte to.&lt;br&gt;[Kontura: klikejte pravým tlačítkem na sken kolem toho, co má zůstat, a čáru uzavřete dvojklikem pravým tlačítkem. Označí se to, co leží vně.]&lt;br&gt;[Štětec: tažením levým tlačítkem označujete, s Ctrl označíte další, s Alt označení zrušíte.]&lt;br&gt;- Odstraňte malé nespojené části.&lt;br&gt;- Zarovnejte okraje.&lt;br&gt;- Vyplňte malé díry.&lt;br&gt;[„Auto úklid zbytků“ provede poslední tři úkony.]&lt;br&gt;&lt;br&gt;Až budete hotovi, přejděte na další krok.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Soubor modelu nepojme celý tento případ. Ztratilo by se:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Načítání modelu...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Ukládání modelu...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>přiložené soubory</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>údaje o pacientovi</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>data, která tento program nezná</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>další modely</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>objem CT</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>položky otevřeného souboru, které v případu k ničemu nepatří</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>další pole v záznamech otevřeného souboru</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>to, co v otevřeném souboru předcházelo prvnímu modelu</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Soubor studie nepojme celý tento případ. Ztratilo by se:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Soubor modelu obsahuje více objektů, než může případ mít.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Oddíl %1 souboru modelu je poškozen.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>neuvedeno</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>CT bylo přidáno k případu.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Pacient: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Datum: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Velikost: %1 × %2 × %3 voxelů</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voxel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Vynechané soubory: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Soubory neuvádějí polohu řezů: objem může být zrcadlově převrácený.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Načítání CT</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Tento soubor končí bez oddílu, který bývá poslední. Pokud byl při kopírování nebo odesílání uříznut, část případu chybí: zkontrolujte, zda je vše na místě.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Modely v tomto souboru nejsou ty, se kterými byl uložen jeho ostatní obsah. Některý může chybět a to, co s nimi bylo naplánováno, je vynecháno: zkontrolujte, zda je vše na místě.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Modely v tomto souboru nejsou ty, se kterými byl uložen. Některý může chybět, nebo tam být dvakrát: zkontrolujte, zda je vše na místě.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Tento soubor není takový, jak byl uložen, a část případu může chybět: zkontrolujte, zda je vše na místě.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Uschovejte soubory CT, abyste je mohli v prvním kroku znovu přidat.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>body okraje dásně zřejmě leží na korunce</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>na téže korunce je označen i zub %1</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>stojí na nesprávné straně zubu %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>mezi ním a zubem %1 je místo pro další zub</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>je označen na druhé straně čelisti</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>je neobvykle široký</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>je neobvykle úzký</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>některé z jeho bodů nejsou na svém místě</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>konec měření jeho šířky leží na dásni</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>zdá se, že je to %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>je širší, než je vyznačeno</translation>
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
        <translation>Toto video není nainstalováno:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Potvrdit odeslání</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Potvrdit</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Tyto soubory tohoto případu jsou zastaralé. Chcete je smazat?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Spouštění programu. Čekejte prosím...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Soubor nastavení je poškozen na řádku %1. Co je na tomto řádku a za ním, se nepoužije.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Zůstává zachován jako %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Vaše nastavení teď není dostupné:
%1
Zůstává beze změny. Tentokrát program začne se standardním nastavením.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Vaše nastavení nelze uložit:
%1
Příště by program začal s dřívějším nastavením.</translation>
    </message>
</context>
</TS>
