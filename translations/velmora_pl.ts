<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="pl" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Pakowanie modeli...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>Nie można połączyć „%1” z modelem.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Płaszczyzna cięcia nie zostawia nic z modelu.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Z oznaczenia „%1” nie można utworzyć liter.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Model nie byłby zamknięty.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Za mało pamięci.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>„%1” odłamałby się od modelu. Wróć do płaszczyzn i umieść płaszczyznę tej szczęki dalej od zębów.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Zęby szczęki nie są skierowane w dół, więc jej modele nie mogą dostać równej bazy. Obróć szczęki w programie, w którym powstał ten set-up, i otwórz go ponownie.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Zęby żuchwy nie są skierowane w górę, więc jej modele nie mogą dostać równej bazy. Obróć szczęki w programie, w którym powstał ten set-up, i otwórz go ponownie.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>„%1” nie jest cały w modelu: leży w dziąśle albo przecina go płaszczyzna. Sprawdź jego położenie na tym etapie i płaszczyznę tej szczęki.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Płaszczyzny przecinają korony tych zębów: %1. Umieść płaszczyzny bliżej bazy prawym przyciskiem myszy i tnij ponownie.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>„%1” odłamałby się od modelu: dziąsło tej szczęki do niego nie sięga. Sprawdź jego położenie na tym etapie albo zeskanuj szczękę z większą ilością dziąsła wokół tego zęba.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Z literami oznaczenia „%1” zęby odłamałyby się od modelu. Wróć do oznaczeń i zmniejsz ich głębokość albo umieść je gdzie indziej prawym przyciskiem myszy.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Część bez zębów trzymałaby się tylko cienkiej warstwy i odłamałaby się. Wróć do płaszczyzn i przesuń płaszczyznę tej szczęki o milimetr lub dwa.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Szczęka w tym set-upie jest wydrążona, więc jej modele nie mogą dostać bazy. Zrób set-up ze skanu albo z pełnego modelu.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Żuchwa w tym set-upie jest wydrążona, więc jej modele nie mogą dostać bazy. Zrób set-up ze skanu albo z pełnego modelu.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Obie szczęki w tym set-upie mają ten sam skan. Zrób set-up od nowa, z właściwym skanem dla każdej z nich.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Szczęki w tym set-upie wydają się zamienione: dolne siekacze środkowe są szersze niż górne. Jeśli tak jest, zrób set-up od nowa, z właściwym skanem dla każdej z nich.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Oznaczenie „%1” nie leży na bazie. Wróć do oznaczeń i umieść je prawym przyciskiem myszy albo zmniejsz je.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Ząb, który pozostał w dziąśle po prawej stronie pacjenta, zostałby przecięty albo odłamałby się. Wróć do płaszczyzn i umieść płaszczyznę tej szczęki dalej od zębów.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Ząb, który pozostał w dziąśle po lewej stronie pacjenta, zostałby przecięty albo odłamałby się. Wróć do płaszczyzn i umieść płaszczyznę tej szczęki dalej od zębów.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Obok tych zębów dziąsło, policzek albo niewycięty ząb stoi wyżej niż one: %1. Aligner może tam nie pasować. Jeśli to ząb, zrób set-up od nowa i wytnij także ten ząb, aby dziąsło wokół niego zostało przycięte. Jeśli to dziąsło lub policzek, odetnij je od skanu i zrób set-up od nowa.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>To, co stoi za tymi zębami, zagłębia się z nimi jak dziąsło, ale może być zębem: %1. Jeśli to ząb, zrób set-up od nowa i wytnij także ten ząb.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Szczęki tego set-upu są przechylone, więc ich modele są z jednej strony znacznie wyższe niż z drugiej. Aby to zmienić, obróć szczęki w programie, w którym powstał ten set-up, i otwórz go ponownie.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Obok tych zębów stoi niewycięty ząb, a dziąsło lub policzek jest wyżej niż on: %1. Aligner może tam nie pasować. Zrób set-up od nowa i wytnij także tamten ząb, aby dziąsło wokół niego zostało przycięte.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Osiowa</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Strzałkowa</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Czołowa</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>Maksymalny ruch i obrót na etap muszą być większe od 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Te limity wymagałyby ponad %1 etapów. Zezwól na większy ruch lub obrót.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Górna pozycja początkowa</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Górny aligner - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Dolna pozycja początkowa</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Dolny aligner - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Za mało pamięci.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Nie można pobrać wycisku.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Uchwyt jednego z zamków nie sięga reszty.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Nie można połączyć uchwytów zamków z resztą.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Rozpadłyby się na części.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Nie można utworzyć górnych JIGS.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Nie można utworzyć dolnych JIGS.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Sprawdź te zęby: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Tworzenie JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>Wysokość JIGS musi wynosić od %1 do %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Nie wybrano szczęki.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Nie można znaleźć płaszczyzny zgryzu. JIGS wymagają obu szczęk w zwarciu.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Punkty dla JIGS leżą na jednej prostej.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>W katalogu brak zamka lub jego uchwytu dla tych zębów: %1. Ich biblioteka nie jest tu znana.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Żaden zamek wybranych szczęk nie jest zaakceptowany.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Wybrane szczęki nie mają zamków.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Dla pojedynczej szczęki JIGS powstają według jej własnych zębów: zaznaczone muszą być punkty jednego zęba przedniego oraz jednego bocznego po każdej stronie.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Szczęki w tym studium nie stoją prosto lub nie są zwrócone do przodu. Obróć je w programie, w którym powstało studium, i otwórz je ponownie.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Uchwytowi jednego z zamków przeszkadza dziąsło lub sąsiedni ząb. Odsuń od nich zamek albo zwolnij go kolejnym kliknięciem „Akceptuj zamek”.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Zamek stoi poza swoim zębem: %1. Przesuń go z powrotem na ząb albo zwolnij go kolejnym kliknięciem „Akceptuj zamek”.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Linia</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Nie można otworzyć pliku.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Plik nie jest skanem, przypadkiem ani plikiem DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Plik DICOM jest uszkodzony lub niepełny.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Plik ma format big endian. Wyeksportuj serię jako little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Plik ma kompresję RLE. Wyeksportuj serię bez kompresji.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Plik ma stratną kompresję JPEG. Wyeksportuj serię bez kompresji.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Plik ma kompresję JPEG 2000. Wyeksportuj serię bez kompresji.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Nieznana kompresja. Wyeksportuj serię bez kompresji.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Nie można odczytać pikseli tego rodzaju.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Plik nie zawiera żadnej warstwy.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Plik nie podaje rozmiaru ani położenia pikseli.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Warstwy różnią się kierunkiem lub rozmiarem pikseli.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Odstępy warstw są nierówne: niektórych brakuje lub są podwójne.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Za mało pamięci na wolumen.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Usuwanie małych obiektów...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Małe obiekty</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>Usunięte trójkąty: %1</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Wyszukiwanie otworów...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Usuwanie obiektu</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Czy na pewno chcesz usunąć </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Obliczanie okluzji...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Dzielenie obiektu...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Tworzenie zestawu zamków...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Generowanie XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Sprawdzanie kolizji
między zębami</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Zamki tych zębów pochodzą z nieznanej biblioteki: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Nie ma zamków do dodania do modeli.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Te zęby nie są osadzone w dziąśle: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Te zęby lub ich zamki nie dotykają modelu: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Nie można połączyć zamków z „%1”.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Tworzenie modelu do termoformowania...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Ostrzeżenie</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Kolorowanie...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Kontur już utworzono</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Wskaż co najmniej 4 punkty</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Tworzenie konturu zęba...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: kontur nie zamyka zęba. Przeciągnij jego punkty albo usuń go i wskaż je po kolei wokół zęba.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Cięcie...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Nie udało się przeciąć modelu wzdłuż tego konturu.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentacja...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Dodawanie stożków...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Nie udało się wyciąć zębów. Nic nie zmieniono.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Te kontury są otwarte lub przecinają same siebie. Popraw je lub usuń; nic nie zmieniono.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Nie udało się dodać stożków. Nic nie zmieniono.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Te nie stały się osobnymi zamkniętymi obiektami. „Cofnij” przywraca kontury.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Tworzenie uchwytu...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Optymalizacja siatki 3D</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Trójkąty przed: %1
Trójkąty po: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Wszystko w porządku</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Siatka jest poprawna!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Siatka niepoprawna</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Siatka nie jest poprawna. Sprawdź błędne krawędzie</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Obliczanie kolizji...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>„%1” nie byłby już zamkniętym modelem.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Z „%1” nie można utworzyć zamkniętego modelu. Sprawdź jego położenie i kierunek bazy albo odetnij postrzępione części brzegu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>„%1” jest już wydrążony.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Z „%1” nie można utworzyć liter.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Nie można połączyć tekstu „%1” z modelem.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Tekst „%1” nie dotyka modelu. Umieść go prawym przyciskiem myszy.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Dodawanie tekstu do obiektu...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Optymalizacja siatek...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>dwa obiekty tej samej części, które staną się jednym</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>części starszego pliku, których ten program nie czyta</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Szczęka leży na boku. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Żuchwa leży na boku. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Obie szczęki leżą na boku. Obróć je w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Szczęka jest zbyt mocno przechylona. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Żuchwa jest zbyt mocno przechylona. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Obie szczęki są zbyt mocno przechylone. Obróć je w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Szczęka nie jest zwrócona do przodu. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Żuchwa nie jest zwrócona do przodu. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Obie szczęki nie są zwrócone do przodu. Obróć je w kroku %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° wokół %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> i </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>Model „%1” nie jest zamknięty.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>„%1” nie można już zmienić: plik nie zawiera wcześniejszego modelu.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Przez „%1” przechodzi otwór. Sprawdź położenie płaszczyzn i czy skan nie ma dziur.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>Powierzchnia modelu „%1” przecina samą siebie. Sprawdź jego położenie albo odetnij postrzępione części brzegu.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Trójkąty modelu „%1” są za duże, by pokazać wszystkie zęby. Wyeksportuj skan ponownie w wyższej rozdzielczości.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>„%1” zawiera obie szczęki. Wczytaj każdą z nich z osobnego pliku.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>„%1” jest tak cienki, że zęby by się odłamały. Cofnij cięcie i umieść płaszczyzny dalej od zębów.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Litery tekstu „%1” przechodzą przez ściankę na wylot. Cofnij je i zmniejsz ich głębokość albo umieść je gdzie indziej prawym przyciskiem myszy.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Ząb modelu „%1” po prawej stronie pacjenta ma dziurę zbyt dużą, by zamknąć ją w kształcie zęba. Zeskanuj ząb ponownie lub, jeśli był przycinany, cofnij cięcie.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Ząb modelu „%1” po lewej stronie pacjenta ma dziurę zbyt dużą, by zamknąć ją w kształcie zęba. Zeskanuj ząb ponownie lub, jeśli był przycinany, cofnij cięcie.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Zęby nie mówią, gdzie jest przód. Jeśli wąski koniec bazy nie leży z przodu, obróć szczęki o 180° wokół Z w kroku %1 i utwórz ich bazy na nowo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>Model „%1” został obrócony o %2° po tym, jak otrzymał bazę. Obróć go z powrotem w kroku %3 albo utwórz jego bazę na nowo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>Model „%1” jest cienką skorupą, jak korona lub aligner. Jeśli to skan szczęki, wyeksportuj go ponownie ze skanera jako powierzchnię bez grubości.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Szczęki nie są w zwarciu: jedna leży obok drugiej, w niej lub daleko od niej albo jest względem niej przechylona. Ustaw ich okluzję w kroku 3 i utwórz ich bazy na nowo.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Cofnij cięcie w kroku 5 i umieść jego płaszczyzny dalej.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Sprawdź położenie szczęki i płaszczyzn.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Ząb modelu „%1” po prawej stronie pacjenta jest ucięty lub zasłonięty.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Ząb modelu „%1” po lewej stronie pacjenta jest ucięty lub zasłonięty.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>Wyrostek zębodołowy modelu „%1” jest przycięty tam, gdzie nie ma zębów.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>W modelu „%1” brakuje dużej części tego, co leży między zębami.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>„%1” wystaje %2 mm poza swój skan.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Szczęka stoi krzywo na swojej bazie. Obróć ją w kroku %2: %1. Następnie utwórz jej bazę na nowo.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Żuchwa stoi krzywo na swojej bazie. Obróć ją w kroku %2: %1. Następnie utwórz jej bazę na nowo.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Obie szczęki stoją krzywo na swoich bazach. Obróć je w kroku %2: %1. Następnie utwórz ich bazy na nowo.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>W skanie „%1” coś wystaje %2 mm ponad zęby, na przykład policzek lub język. Odetnij to od skanu albo zeskanuj szczękę ponownie.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Obie szczęki mają ten sam skan. Wczytaj właściwy dla każdej z nich.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>„%1” ma pustą przestrzeń, do której nie dochodzi żaden otwór. Umieść otwór pod nią i zrób go dostatecznie głęboki.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Zęby modelu „%1” mają korzenie. Wyeksportuj szczękę bez nich albo wczytaj jej skan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>„%1” stałby tylko na małej części swojej bazy. Odetnij to, co pod nią wystaje, albo umieść płaszczyznę bazy bliżej zębów.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>A może to skan zgryzu? Wtedy wczytaj skan samej szczęki.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Otwór odpływowy modelu „%1” przechodzi przez ściankę. Cofnij go i umieść go gdzie indziej prawym przyciskiem myszy.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Tylne ściany obu baz są przesunięte względem siebie o %1 mm, więc modele postawione na nich pokazują błędną okluzję. Utwórz bazy na nowo w kroku 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Szczęki nie są w zwarciu, dlatego tylna płaszczyzna zostawia %1 mm pustej płyty za modelem „%2”. Wczytaj je w zwarciu albo każdą osobno.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>W „%1” nie znaleziono ani zębów, ani wyrostka. Wczytaj skan szczęki.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Szczęka jest odwrócona do góry nogami. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Żuchwa jest odwrócona do góry nogami. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Obie szczęki są odwrócone do góry nogami. Obróć je w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Szczęka jest odwrócona do góry nogami. Jeśli to skan żuchwy, wczytaj go jako żuchwę. W przeciwnym razie obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Żuchwa jest odwrócona do góry nogami. Jeśli to skan szczęki, wczytaj go jako szczękę. W przeciwnym razie obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Obie szczęki są odwrócone do góry nogami. Jeśli są zamienione, wczytaj je na odwrót. W przeciwnym razie obróć je w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Szczęki są zamienione: każda ma kształt tej drugiej. Wczytaj skany na odwrót.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>„%1” wczytano jako szczękę, ale ma kształt żuchwy. Jeśli to żuchwa, wczytaj ten skan jako żuchwę.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>„%1” wczytano jako żuchwę, ale ma kształt szczęki. Jeśli to szczęka, wczytaj ten skan jako szczękę.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>„%1” kończy się w połowie zęba po lewej stronie pacjenta. Zeskanuj cały ząb albo odetnij jego resztę od skanu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>„%1” kończy się w połowie zęba po prawej stronie pacjenta. Zeskanuj cały ząb albo odetnij jego resztę od skanu.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Ostatnie zęby „%1” nie zostały zeskanowane w całości i zostały zamknięte przez program. To nie szkodzi, chyba że są potrzebne.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Ostatni ząb „%1” po lewej stronie pacjenta nie został zeskanowany w całości i został zamknięty przez program. To nie szkodzi, chyba że jest potrzebny.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Ostatni ząb „%1” po prawej stronie pacjenta nie został zeskanowany w całości i został zamknięty przez program. To nie szkodzi, chyba że jest potrzebny.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Szczęka nie leży płasko na swojej bazie. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Żuchwa nie leży płasko na swojej bazie. Obróć ją w kroku %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Obie szczęki nie leżą płasko na swoich bazach. Obróć je w kroku %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Zęby „%1” wiszą obok bazy. Odetnij postrzępione części brzegu skanu.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Zęby „%1” wiszą obok bazy. Cofnij ją i umieść jej punkty na obu końcach łuku i na zębach przednich.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Spód modelu „%1” nie jest płaski, więc model by się chwiał. Umieść płaszczyznę bazy bliżej zębów.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1” ma z przodu cienką część, która by się odłamała. Odetnij postrzępione części brzegu skanu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1” ma po prawej stronie pacjenta cienką część, która by się odłamała. Odetnij postrzępione części brzegu skanu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1” ma po lewej stronie pacjenta cienką część, która by się odłamała. Odetnij postrzępione części brzegu skanu.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Otwór odpływowy modelu „%1” otwiera tylko szczelinę komory. Cofnij go i umieść go gdzie indziej prawym przyciskiem myszy.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Zęby modelu „%1” są zagłębieniami: to wycisk albo jego trójkąty są zwrócone do wewnątrz. Wyeksportuj go z programu skanera jako szczękę.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Modele mają już swoje zamki.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Górny model z zamkami</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Dolny model z zamkami</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Niektóre litery tekstu „%1” leżą poza bazą lub nad otworem w niej. Cofnij je i wpisz krótszy tekst, zmniejsz je albo umieść gdzie indziej prawym przyciskiem myszy. Z pustym tekstem model pozostaje bez liter.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Szczęki zostały przesunięte względem siebie o %1 mm po tym, jak otrzymały bazy. Sprawdź ich okluzję w kroku 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Jeśli po obróceniu szczęki nie są w zwarciu, wczytaj je w zwarciu albo każdą osobno.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Coś, w co pacjent wgryzł się, na przykład silikon, zakrywa zęby jednej ze szczęk. Zeskanuj tę szczękę bez tego.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>Model „%1” zeskanowano tylko z góry, więc brakuje boków jego zębów. Zeskanuj go z kilku stron.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Zębów modelu „%1” nie zeskanowano aż do dziąsła po prawej stronie pacjenta. Zeskanuj je tam także z boku.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Zębów modelu „%1” nie zeskanowano aż do dziąsła po lewej stronie pacjenta. Zeskanuj je tam także z boku.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Modeli nie można zamknąć: to, co wystaje obok zębów „%1”, na przykład dziąsło, policzek lub skanbody, utrzymuje je %2 mm od siebie. Odetnij to od skanu albo zeskanuj szczękę ponownie.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>Model „%1” został obrócony o %2° po tym, jak otrzymał bazę. Utwórz jego bazę na nowo w kroku %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Cofnij to, co odcięto ręcznie.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Aby coś odciąć, zaznacz to pędzlem w kroku 3 i kliknij „Odetnij zaznaczone”.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Aby przyciąć skan, wczytaj go w części „Modele robocze do druku 3D”, przytnij go tam w kroku 3 i zapisz kopię roboczą (Ctrl+S). Tę kopię można wczytać tutaj.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>Model „%1” składa się z kilku części, które się nie łączą. Odetnij luźne części albo zeskanuj szczękę na nowo w jednym kawałku.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Nie ma żółtego konturu, wzdłuż którego można by ciąć. Klikaj prawym przyciskiem obok zęba, aż się pojawi.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Kontury tych zębów biegną w poprzek korony lub wchodzą w lukę obok niej. „Cofnij” je przywraca: przeciągnij ich punkty do brzegu dziąsła.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>„%1” nie ma miejsca na wydrążenie za ściankami o grubości %2 mm. Ustaw cieńsze ścianki albo kontynuuj z modelem takim, jaki jest.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Bez tego obrotu stałaby prosto.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Zamki tych zębów leżą częściowo w dziąśle i szyna nie będzie ich dobrze trzymać: %1. Otwórz studium, w którym są umieszczone bliżej brzegów siecznych.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Płaszczyzny leżą zbyt blisko zębów „%1”: części modelu brakuje albo by się odłamała.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Zamki tych zębów stoją w połowie poza nimi: %1. Otwórz studium, w którym są umieszczone na swoich zębach.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Odetnij ze skanu to, co leży obok zębów, np. wargę lub policzek, i sprawdź położenie szczęki.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Płaszczyzny nie zostawiają nic z „%1”. Wyśrodkuj szczęki lub przesuń płaszczyzny.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>„%1” rozpada się na części. Odsuń żółtą płaszczyznę od zębów lub usuń luźne części.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Nie można zamknąć bazy „%1”. Sprawdź położenie szczęk i płaszczyzn.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>„%1” jest wydrążony i nie może dostać innej bazy. Wczytaj skan, z którego powstał, lub pracuj dalej z bazą, którą ma.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Baza zastępuje dużą część dziąsła „%1”. Odsuń żółtą płaszczyznę od zębów.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>„%1” jest pocięty na pojedyncze zęby i nie może dostać innej bazy. Wczytaj skan, z którego powstał, lub pracuj dalej z bazą, którą ma.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Zęby tego modelu są wycięte, więc nie może on dostać nowej bazy. Wczytaj skany, z których powstał.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Zęby tego modelu są wycięte, więc nie może on dostać nowej bazy. Wybierz „%1” na liście modeli.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Nie można odczytać pliku.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Za mało pamięci na ten model.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Plik ma inny format, niż wskazuje jego nazwa.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Nagłówek jest niezrozumiały.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Brakuje liczby lub jest źle zapisana.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>To nie powinno tu być.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Ściana wskazuje wierzchołek, którego nie ma w pliku.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Plik kończy się za wcześnie.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>Nagłówek zapowiada więcej, niż plik zawiera.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Liczba trójkątów nie pasuje do rozmiaru pliku.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Grupy są zbyt głęboko zagnieżdżone.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Model ma za dużo trójkątów.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Plik nie zawiera trójkątów.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Żaden trójkąt w pliku nie ma poprawnych współrzędnych.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Wiersz %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Bajt %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Ten model ma %1 mm długości, a to nie może być rozmiar szczęki. Jego plik może używać innej jednostki.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>W tym innym pliku znajduje się model lub jego część.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Prostopadłościany, wyciągnięcia i podobne kształty są pomijane: odczytywane są tylko siatki.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Zęby w tym pliku zeskanowano dwukrotnie, a oba skany się nie zgadzają. Model ma zewnętrzną powierzchnię obu, więc te zęby mogą być za duże. Wczytaj plik z tylko jednym ich skanem.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Nie wczytano modelu</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Obliczanie odległości dla alignerów</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Obliczanie etapu</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Obliczanie: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> górny etap </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> dolny etap </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Brak zębów</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Brak alignerów</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Brak set-upu</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Obliczanie strippingu dla </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Nie znaleziono obiektu</translation>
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
        <translation>wersja</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Nasza strona: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Zamyka to okno</translation>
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
        <translation>Szablon chirurgiczny</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Wyloguj</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Zapomina hasło</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Typ</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Pobierz</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Zapamiętaj mnie</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Zaloguj</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Login</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>Adres e-mail Twojego konta</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Hasło</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Do zakończenia programu</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Pokazuje, co serwis wykonał dla tego konta</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Upłynął czas połączenia z serwerem.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Hasło jest nieprawidłowe.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Nazwa użytkownika jest nieprawidłowa.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Podczas obsługi żądania wystąpił nieznany błąd.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Nie skonfigurowano serwisu produkcyjnego.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Nie można potwierdzić tożsamości serwera. Nic do niego nie wysłano.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Nie skonfigurowano serwisu produkcyjnego: w ustawieniach brak poprawnych kluczy</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Błąd połączenia z serwerem</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Serwis odrzucił konto do wysyłania</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Błąd serwera. Skontaktuj się z pomocą techniczną</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Postęp leczenia</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Zastosuj do obu szczęk</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Zastosuj do szczęki</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Zastosuj do żuchwy</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Wybór modelu do obróbki</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Modele robocze
do druku 3D</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Tworzenie modelu roboczego: od surowego skanu do modelu gotowego do druku 3D.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Modele
diagnostyczne</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Tworzenie modelu ortodontycznego w standardzie ZEV-Ortho: od modelu roboczego do pełnych danych diagnostycznych.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Klejenie pośrednie
z użyciem JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Tworzy JIGS z modelu ZEV-Ortho z zamkami: drukowaną w 3D szynę, która przenosi zamki na ich miejsca na zębach.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Klejenie pośrednie
metodą termoformowania</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Przygotowanie modelu roboczego z umieszczonymi zamkami do druku 3D na podstawie modelu diagnostycznego ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Planowanie
alignerów</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Planowanie etapów leczenia alignerami i tworzenie modeli roboczych do druku 3D na podstawie modelu diagnostycznego ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Rozpocznij wybraną pracę</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Zakończ program</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Istnieje automatyczny zapis</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Przepraszamy za ostatnią awarię programu. Twoja praca jest zabezpieczona w pliku automatycznego zapisu. Czy chcesz ją odzyskać?
Kliknij „Tak”, aby ją wczytać i kontynuować pracę.
Kliknij „Nie”, aby ją usunąć.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Błąd wczytywania</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Nie można wczytać pliku automatycznego zapisu. Został zachowany jako
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Przypadek otwarty w chwili zakończenia programu został zapisany. Czy chcesz kontynuować pracę nad nim?
„Nie” usuwa go.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc zachowuje przypadek do następnego uruchomienia.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Inne niedokończone przypadki:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modele i przypadki (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>TK, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Wszystkie pliki (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Cofnij</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Ponów</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Widok z przodu</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Widok z tyłu</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Widok z lewej</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Widok z prawej</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Widok z góry</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Widok z dołu</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Pokaż szczękę</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Pokaż obie szczęki</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Pokaż żuchwę</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Wyświetlany model przypadku</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Model %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A to zeskanowany przypadek, B to kopia z osobnymi zębami</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Ustaw minimalną odległość zębów</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Ustaw stripping dystalny (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Ustaw stripping mezjalny (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Odległość:</translation>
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
        <translation>Usuń</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Usuń ten model z przypadku</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Plik: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Dodaj TK</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Wybierz jeden plik TK dla tego przypadku</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Szczęka</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Żuchwa</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Zmiana języka</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Język programu</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Zastosuj</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Użyj wybranego języka</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Anuluj</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Pozostaw język bez zmian</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Długość</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>wszystkie punkty zaznaczone; dalej klawiszem Tab</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>zaznacz brzeg dziąsła od strony przedsionka</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>zaznacz brzeg dziąsła od strony języka</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>zaznacz brzeg sieczny</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>zaznacz guzek policzkowy</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>zaznacz guzek językowy</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>zaznacz drugi koniec</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>zaznacz pierwszy koniec</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>zaznacz punkt między siekaczami przyśrodkowymi</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Ząb %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Pomiar %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Akceptuj zamek</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Akceptuj wszystkie</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Zaakceptowane zamki powinny być zielone. Jeśli nie są, zaakceptuj je ręcznie.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Zaakceptuj wybrany zamek lub zwolnij go do poprawki</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Zaakceptuj wszystkie zamki w obecnym położeniu</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Utwórz</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Usuń</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Ruchome punkty</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Poprowadź kontur wybranego zęba przez wskazane punkty</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Usuń kontur wybranego zęba, aby wskazać nowy</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Ile punktów z każdej strony podąża za przeciąganym</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Ząb %1. Dwukrotne kliknięcie oznacza go jako brakujący lub znów obecny.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Ząb %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Długość łuku, od linii między pierwszymi przedtrzonowcami</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Szerokość łuku między zębami %1</translation>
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
        <translation>Rozłóż ruch zęba %1 na wszystkie etapy</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Przywróć ruch zęba %1</translation>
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
        <translation>%1 (góra)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (dół)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Pokaż lub ukryj zdjęcie przypadku</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Zdjęcia</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Kliknij zdjęcie dwukrotnie, aby je pokazać</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Nie można odczytać tego zdjęcia.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Ustawienia trybu auto</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Usuń małe obiekty</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Wypełnij małe dziury</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Wyrównaj krawędzie</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Dodaj bazę</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cięcie płaszczyznami</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Wydrąż</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Wytnij otwory</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Wytnij tekst 3D</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Wyślij modele</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>„Auto” wykonuje zaznaczone kroki
i zatrzymuje się na pierwszym niezaznaczonym.</translation>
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
        <translation>Nie, wróć</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Tak, dalej</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Pomiary</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Sprawdź, czy wszystkie
pomiary są poprawne</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Kontynuuj z zębami tak, jak są oznaczone</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Wróć do oznaczania zębów</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Punkty anatomiczne zęba %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Szerokość zęba %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Nie wszystkie punkty tych zębów są oznaczone: %1.</translation>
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
        <translation>Nagłówek kroku</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Opis kroku</translation>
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
        <translation>Przejdź do ekranu startowego</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Przejdź do pierwszego kroku - wczytanie modeli</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Przejdź do poprzedniego kroku</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Przejdź do następnego kroku</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Wykonaj kroki automatycznie</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Przejdź do ostatniego kroku - wysyłanie</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Otwórz podręcznik na tym kroku</translation>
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
        <translation>Zamknąć przypadek?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Czy na pewno chcesz zamknąć ten przypadek?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Zapisz plik modelu jako</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Plik modelu (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 już istnieje.
Czy chcesz go zastąpić?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Błąd zapisu</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Błąd podczas zapisywania pliku modelu</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Wyszukiwanie otworów...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Nie ma przypadku do zapisania.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Pokaż całą pomoc do tego kroku</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Naprawa</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Klawisz T naprawił modele. Wypełnione dziury: %1. „Cofnij” przywróci poprzedni stan.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Klawisz T wypełnia dziury w modelach. Nie ma żadnych.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Zamek zęba %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Błąd wczytywania</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Błąd podczas wczytywania pliku</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>TK</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Inny skan</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Czy to skan innego pacjenta?
„Tak” rozpoczyna nowy przypadek. „Nie” zachowuje ten przypadek, ale bez pracy wykonanej na wcześniejszym skanie tej szczęki.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Usuń</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Praca wykonana na tej szczęce zostanie usunięta razem z nią i nie będzie można jej przywrócić.
Czy chcesz usunąć tę szczękę?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Kod kreskowy</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Istnieją już pliki przypadku z tym kodem kreskowym:
%1
Czy chcesz je zastąpić?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Cała praca nad nim zostanie utracona, oprócz tego, co zapisano w kopii roboczej (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Ten przypadek ma kod kreskowy „%1”, ale przed jego otwarciem wpisano „%2”.
Czy od teraz jego kodem kreskowym ma być „%2”?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Kod kreskowy „%1” nie jest tym, który miał ten przypadek.
Czy należy do następnego pacjenta? „Tak” rozpoczyna z nim nowy przypadek, „Nie” nadaje go temu przypadkowi.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Czy to skan innego pacjenta?
„Tak” rozpoczyna nowy przypadek. „Nie” dodaje go do tego przypadku.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Nie udało się zapisać raportu.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Nie przekazano modelu do przetworzenia</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Eksport obiektu</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Plik wyeksportowano</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Potwierdź, że chcesz wysłać „%1”</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Plik „%1” jest już wyeksportowany i czeka na wysłanie. Sprawdź połączenie z internetem.
Czy wysłać go ponownie?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Plik „%1” został już wysłany. Sprawdź skrzynkę pocztową. W razie problemów skontaktuj się z pomocą techniczną.
Czy wysłać go ponownie?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Obiekt wyeksportowano. Nie wyłączaj komputera, zanim pojawi się następny komunikat.
Sprawdź skrzynkę pocztową w ciągu godziny</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Eksport zakończony</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Błąd eksportu</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Błąd podczas eksportu pliku</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Eksport pliku STLX do wysłania...</translation>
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
        <translation>Nie wczytano modelu</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Brak zapisanych pozycji</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Brak zębów</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Szczęka nie może mieć więcej niż %1 modeli.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Szczęka nie ma dziąsła.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>Żuchwa nie ma dziąsła.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Przypadek nie ma jeszcze etapów.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Scalanie</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Błąd pamięci</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Błąd podczas przydzielania pamięci</translation>
    </message>
</context>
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
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Tekst na górnym modelu</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Tekst na dolnym modelu</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Tekst górny:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Tekst dolny:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Wytnij tekst 3D</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Wytnij tekst 3D</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Ustaw wysokość tekstu</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Ustaw głębokość tekstu</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Rozmiar</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Głębokość</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Wycinanie tekstu...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Dodaj bazę (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Utwórz bazy w całości:
1 - Tnij żółtą
2 - Wyciągnij
3 - Tnij tył
4 - Dodaj bazę
5 - Zamknij bazy</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Położenie tylnej płaszczyzny</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Linia cięcia bazy według płaszczyzny</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Linia cięcia bazy edytowana punktami</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Tnij żółtą</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Tylko przetnij model konturem</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Wyciągnij</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Tylko wyciągnij modele</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Tnij tył</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Tylko przetnij tylną płaszczyzną</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Dodaj bazę</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Tylko dodaj bazy</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Zamknij bazy</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Tylko zamknij bazy</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Nie udało się dodać baz.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Tnij żółtą</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Tnij konturem</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Sprawdź nowe modele, zanim przejdziesz dalej.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Wytnij otwory</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Wytnij otwory</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Ustaw promień otworów</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Ustaw głębokość otworów</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Rozmieść
automatycznie</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Rozmieść otwory automatycznie</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Usuń
otwory</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Usuń otwory</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Promień</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Głębokość</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Tworzenie otworów...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>„%1”: brak miejsca na otwory, które otworzyłyby tylko wnętrze modelu. Wypróbuj inny promień lub inną głębokość.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Modele nie mają zamkniętej pustej przestrzeni, więc nie potrzebują otworów.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Wydrąż</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Wydrąż</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Ustaw grubość</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Grubość</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Drążenie...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Dodaj bazę</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Dodaj bazę modelu</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Odwróć
kierunek
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Odwróć kierunek bazy</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>„%1” nie leży wokół linii pośrodkowej. Wyśrodkuj go w kroku ustawiania pozycji.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Baza „%1” wymaga trzech punktów: na obu końcach łuku i na zębach przednich.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Tworzenie bazy...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>„%1” nie ma jeszcze bazy. Następny krok wymaga, aby wszystkie modele były zamknięte.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Jedna szczęka nie ma jeszcze bazy. Wybierz ją powyżej i kliknij „Dodaj bazę”.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Pobierz przypadki ze swojego konta</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Pokaż film instruktażowy</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Ten model nie ma osobnych zębów. Alignery wymagają przypadku z set-upem.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Aby kontynuować, otwórz przypadek z set-upem.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Film</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersExportTab</name>
    <message>
        <source>Models of the upper jaw</source>
        <translation>Modele szczęki</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Modele żuchwy</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Poprzedni model</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Następny model</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Wyślij modele</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Wyślij modele wszystkich etapów</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Nie ma modeli dla obecnego planu. Cofnij się o krok i zbuduj je.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Potwierdź, że chcesz wysłać pracę</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Błąd podczas eksportu pliku</translation>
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
        <translation>Przesuń zęby z pozycji początkowej do końcowej</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Pozycja początkowa</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Pozycja końcowa</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Parametry alignerów</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Maks. ruch na etap [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Maks. obrót na etap [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Maks. stripping [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Etapy alignerów:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Utwórz etapy</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Szczęka: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> etap.</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Żuchwa: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Te zęby nie mają punktów odniesienia, więc ich ruchu nie można podzielić na etapy: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Żaden ząb nie przesuwa się z pozycji początkowej do końcowej. W kroku 1 wybierz model z set-upem.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Etapy zmieniono ręcznie. Te zmiany zostałyby utracone.
Czy chcesz kontynuować?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Tnij</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Tnij płaszczyznami</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Resetuj przekrój</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Górna płaszczyzna nie przecina dziąsła. Umieść ją prawym przyciskiem myszy.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Dolna płaszczyzna nie przecina dziąsła. Umieść ją prawym przyciskiem myszy.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Ale alignery nie pasują tam, gdzie ząb nie został zeskanowany.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Rozmiar liter</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Głębokość liter</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Zaczyna się od niego każde oznaczenie</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Numer pacjenta</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Rozmiar</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Głębokość</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Wycinanie tekstu...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Litery oznaczenia „%1” przechodzą przez bazę na wylot. Zmniejsz ich głębokość albo umieść oznaczenie gdzie indziej prawym przyciskiem myszy.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Oznaczenie „%1” nie leży na bazie. Umieść je prawym przyciskiem myszy, skróć je albo zmniejsz litery.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Oznaczenia zaczynają się od „%1” z nazwy „%2”. Inni pacjenci mogą mieć to samo: wpisz numer pacjenta w kroku %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Oznaczenia zaczynają się od „%1” z nazwy „%2”. Inni pacjenci mogą mieć to samo: wpisz numer pacjenta.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Nazwa i data</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Anuluj</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Nazwa przypadku:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Pozycja początkowa</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Pozycja końcowa</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Etapy szczęki</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Etapy żuchwy</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Szczęka</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Żuchwa</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Etap szczęki</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Etap żuchwy</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Obie</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Etap obu szczęk</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Poprzedni etap obu szczęk</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Następny etap obu szczęk</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Dodaj wiersz</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Dodaj etap, w którym żaden ząb się nie porusza</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Usuń puste</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Usuń ostatnie etapy, w których żaden ząb się nie porusza</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Oblicz stripping</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Zmierz wszystkie kontakty we wszystkich etapach</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Zbuduj</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Zbuduj modele alignerów</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Zapisz i utwórz PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Zapisz jako ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Zapisz plik PDF jako</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>Plik PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Zapisz plik modelu jako</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Plik modelu (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Błąd zapisu</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Błąd podczas zapisywania pliku modelu</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>W tych etapach nie porusza się żaden ząb szczęki: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>W tych etapach nie porusza się żaden ząb żuchwy: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 w etapie %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Te zęby przesuwają się lub obracają o więcej, niż pozwalają limity etapu: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Te zęby wchodzą w niewycięty ząb albo w dziąsło i w ich modelach brakuje tej części: %1. Przesuń je mniej albo zrób set-up od nowa i wytnij także tamten ząb.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Zamki tych zębów pochodzą z nieznanej biblioteki: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Ten plik nie zawiera zamków. Otwórz studium (.zev), w którym zamki są umieszczone na zębach.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Zamki tych zębów nie są zaakceptowane: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Zamki tych zębów nie mają położenia i zostają pominięte: %1. Aby je uwzględnić, otwórz studium, w którym są umieszczone na swoich zębach.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>Szczęka nie ma zamków.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>Żuchwa nie ma zamków.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Zamków tych zębów nie ma na modelu: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Zamki są już częścią modeli. Otwórz studium (.zev), w którym są umieszczone na zębach.</translation>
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
        <translation>Obiekty przypadku; zaznaczone są widoczne</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Pozwala patrzeć przez wybrany obiekt</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Przezroczystość</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation>Kontur</translation>
    </message>
    <message>
        <source>Brush</source>
        <translation>Pędzel</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Zaznacz obszar pędzlem</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Ustaw szerokość pędzla</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Rozmiar pędzla:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Anuluj zaznaczenie</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Odwróć zaznaczenie</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Odetnij zaznaczone</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Optymalizuj
siatkę 3D</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Zmniejsz liczbę trójkątów</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Usuń małe niepołączone obiekty</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Wyrównaj krawędzie</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Wypełnij małe dziury</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Auto
usuń
resztki
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Usuń małe obiekty, wypełnij małe dziury i wyrównaj krawędzie</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Wypełnianie małych dziur...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Wyrównywanie krawędzi...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Klikaj prawym przyciskiem na skanie wokół tego, co ma zostać, i zamknij linię podwójnym kliknięciem prawym przyciskiem</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Na wybranych szczękach nie zaznaczono nic, co można by odciąć. Zamknij kontur podwójnym kliknięciem prawym przyciskiem.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Położenie tylnej płaszczyzny</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Tnij tylną płaszczyzną</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Położenie płaszczyzny bazy górnego modelu</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Tnij płaszczyzną bazy górnego modelu</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Położenie płaszczyzny bazy dolnego modelu</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Tnij płaszczyzną bazy dolnego modelu</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Tnij wszystkimi płaszczyznami</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Obrót tylnej płaszczyzny</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Nachylenie górnej i dolnej płaszczyzny bazy</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Obroty</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Tnij</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Odetnij drugą stronę</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Cięcie czerwoną płaszczyzną...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Cięcie niebieską płaszczyzną...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Cięcie zieloną płaszczyzną...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Dwukrotne kliknięcie ustawia płaszczyznę z powrotem prosto</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Cięcie wszystkimi płaszczyznami...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Tnij</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Przetnij model</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>Górne JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Nazwa pliku górnych JIGS</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>Dolne JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Nazwa pliku dolnych JIGS</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Raport XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Nazwa pliku z listą zamków</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Eksportuj JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Zapisz JIGS i raport</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Pliki trafią do tego folderu:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>„%1” nie jest zwykłą nazwą pliku.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Dwa pliki miałyby nazwę „%1”.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Te pliki już istnieją. Zastąpić je?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Błąd podczas eksportu pliku</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>Nie ma jeszcze JIGS: zapisano tylko raport.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Pliki zapisano w tym folderze:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Folder...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Wybierz inny folder na pliki</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Szczęka nie ma JIGS dla zamków w ich obecnym stanie.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>Żuchwa nie ma JIGS dla zamków w ich obecnym stanie.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Plik „%1” w folderze do nich nie pasuje.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Te pliki dotyczą zamków, które od tamtej pory się zmieniły, i zostaną usunięte:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Ten plik jest nieaktualny, ale nie można go usunąć:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Eksport pliku STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Górny model</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Nazwa górnego modelu do wysłania</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Dolny model</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Nazwa dolnego modelu do wysłania</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Wyślij modele</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Wyślij modele do konwersji</translation>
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
Nowy
przypadek
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Rozpocznij nowy przypadek</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Nie ma modelu do wysłania.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Nadaj nazwę każdemu modelowi.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Potwierdź, że chcesz wysłać modele (%1): %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Błąd podczas eksportu pliku</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Wyślij modele i pracuj z nimi dalej jako modelami diagnostycznymi</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>Na modelu „%1” nadal jest napis „%2”. Aby go zmienić, wróć o krok i wytnij tekst ponownie.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>„%1” nie jest wydrążony: za ściankami nie było miejsca na wnękę.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Tekst „%2” nie jest wycięty na modelu „%1”.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>„%1” miał już napis, dlatego tekst „%2” nie został wycięty.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>Model „%1” jest wydrążony i nie ma otworu odpływowego.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>„%1” nie jest wydrążony: za ścianką nie było miejsca na otwór odpływowy.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>W folderze „upload” są wcześniejsze modele z tym kodem kreskowym i tam pozostaną:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Już wysłane i od tego czasu niezmienione:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>„%1” nie ma miejsca na napis, dlatego tekst „%2” nie został wycięty.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Nazwa modelu</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Nazwa modelu do wysłania</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Wyślij modele</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Wyślij przypadek do produkcji</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Nowy
przypadek
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Rozpocznij nowy przypadek</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 już istnieje. Może zawierać inny przypadek.
Czy chcesz go zastąpić?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Błąd podczas eksportu pliku</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Nie ma modelu do wysłania.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Ten przypadek został już wysłany.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Czy mimo to chcesz wysłać przypadek?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Nadaj modelowi nazwę.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Aby wyciąć zęby na nowo, przejdź jeszcze raz dalej od kroku %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>Model „%1” nie ma bazy, a druga szczęka ją ma.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>W modelu B „%1” nie ma swojej nowej bazy. Kliknij „Segmentacja” w kroku %2, aby wyciąć jego zęby na nowo.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Zęby modelu B nie są już wycięte. Kliknij „Segmentacja” w kroku %1, aby wyciąć je na nowo.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>W modelu B „%1” nie ma swojej nowej bazy.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Górny model</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Dolny model</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Wczytaj</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Wczytaj oba modele</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Wybierz plik...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Plik</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Wybierz pliki!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Kod kreskowy przypadku</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Kod kreskowy</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Dostęp do konwersji</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Włącz/wyłącz podpowiedzi</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Włącz/wyłącz tryb auto</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Ust.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Ustawienia trybu auto</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Film</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Film instruktażowy</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Błąd</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Najpierw podaj kod kreskowy!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Kod kreskowy zeskanowano, gdy otwierało się lub zamykało okno, i nie został odczytany w całości. Zeskanuj go jeszcze raz.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Zeskanowano kod kreskowy „%1”, ale w tej pracy nie ma dla niego pola.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Biblioteki katalogu zamków</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Załóż wybrany zestaw</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Załóż zamki wybranej biblioteki na wszystkie zęby</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentacja</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>„Tak” przywraca kontury, aby wyciąć zęby na nowo.
„Nie” pozostawia zęby bez zmian.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Szczęki zmieniły się od rozpoczęcia segmentacji.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Punkty tych zębów zmieniły się od czasu ich wycięcia: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Zęby przyszły już wycięte, bez konturów do ponownego wycięcia, więc pozostają bez zmian.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Utwórz model termiczny</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Połącz każdą szczękę z jej zamkami</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Czy je też wydrukować?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Dosuń modele do pierwszego kontaktu zębów</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Zapobiegaj przenikaniu</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Najmniejsza odległość między zębami szczęki i żuchwy</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Min. odległość</translation>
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
        <translation>Oblicz przekroje</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Lewo - Prawo</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Przód - Tył</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Góra - Dół</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Tylna płaszczyzna przecina ząb modelu „%1” po prawej stronie pacjenta.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Tylna płaszczyzna przecina ząb modelu „%1” po lewej stronie pacjenta.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Ręczne zmiany zostałyby utracone</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Ten krok zaczyna się od nowa z „%1” w stanie sprzed zmian, a to, co zrobiły dalsze kroki, zostanie potem powtórzone. Tego, co od tego czasu zmieniono ręcznie, nie można powtórzyć i zostałoby to utracone.
Czy chcesz kontynuować?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>To, co zaznaczono w kroku %1, nie zostało odcięte i pozostałoby na modelach.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Czy chcesz kontynuować?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Za mało pamięci.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Nie powiodło się: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Błąd</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Krok %1 zmieniono po naciśnięciu „%2”. Naciśnij jeszcze raz, inaczej modele pozostaną takie, jakie są.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Krok %1 nie przyciął baz, więc modele zachowują je w całości.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Program może zamknąć zęby tam, gdzie kończy się ich skan. Czy chcesz kontynuować bez brakujących części?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>„%2” nie powiodło się przy obecnych ustawieniach kroku %1, więc modele są takie jak przedtem. Zmień krok i naciśnij jeszcze raz albo kontynuuj z nimi.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Krok %1 nie przyciął bazy „%2”, więc ten model zachowuje ją w całości.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation>Kontur</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Tnij</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Stożki</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Popraw kontury zębów</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Rozdziel połączone zęby</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentacja</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Wytnij każdy ząb wzdłuż jego konturu</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Przetnij model wzdłuż żółtego konturu</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Usuń kontur</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Odrzuć żółty kontur</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Usuń małe
obiekty</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Usuń odcięte części</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Przygotowywanie konturów...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Ostrzeżenie</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Każdy wycięty ząb jest zamknięty stożkiem w miejscu korzenia. Przeciągnij oś wybranego zęba, aby ją pochylić.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Żaden ząb nie ma konturu, więc żadnego nie można wyciąć.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Wróć o krok i oznacz zęby albo przejdź od razu do ostatniego kroku, aby wyeksportować przypadek bez rozdzielonych zębów.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Zęby są już wycięte.
Czy przywrócić ich kontury, aby je poprawić i wyciąć zęby na nowo?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Nachylenie lewo/prawo</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Obrót przód/tył</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Obrót lewo/prawo</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Ruch strzałkowy</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Ruch poprzeczny</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Ruch góra/dół</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Auto widok</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Włącz/wyłącz automatyczny widok przy obrocie i przesunięciu</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Obrót</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Anuluj obrót/przesunięcie</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Zastosuj obrót/przesunięcie</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Przesunięcie</translation>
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
        <translation>Ś
r
o
d
e
k

o
b
u</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Przesuń obie szczęki na środek</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation>Ś
r
o
d
e
k</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Wyśrodkuj obie szczęki wzdłuż wybranej osi</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Małe kroki wzdłuż wybranej osi</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Utwórz JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Utwórz JIGS, które trzymają każdy zaakceptowany zamek</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Grubość JIGS nad najwyższym guzkiem, w milimetrach</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Wysokość JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Tworzenie JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Błąd tworzenia JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>Nie udało się utworzyć JIGS</translation>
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
        <translation>Nieoczekiwana odpowiedź serwera SMTP:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Nie udało się wysłać wiadomości</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Wiadomość wysłana</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Jest nowsza wersja, %1, ale program, który ją instaluje, nie uruchamia się.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Zostanie zainstalowana po zamknięciu programu Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>stopni</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Obrót</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Przesunięcie</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Nieznany plik modelu Kiru</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Plik modelu jest ucięty.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Plik modelu zawiera więcej trójkątów, niż może mieć przypadek.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Żuchwa</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Szczęka</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Dolne wycięte zęby</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Górne wycięte zęby</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Duplikat</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Ząb 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Ząb 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Ząb 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Ząb 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Ząb 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Ząb 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Ząb 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Ząb 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Ząb 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Ząb 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Ząb 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Ząb 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Ząb 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Ząb 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Ząb 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Ząb 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Ząb 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Ząb 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Ząb 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Ząb 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Ząb 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Ząb 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Ząb 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Ząb 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Ząb 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Ząb 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Ząb 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Ząb 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Ząb 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Ząb 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Ząb 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Ząb 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Nieznany ząb</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Pozycja początkowa</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Ustawienie ręczne</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>wersja</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Niebieski</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Koralowy</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyjan</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Szary</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Zielony</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Limonkowy</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Bordowy</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Granatowy</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Oliwkowy</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Pomarańczowy</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Orchidea</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Różowy</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Śliwkowy</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Purpurowy</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Czerwony</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Srebrny</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Pomidorowy</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Turkusowy</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Fioletowy</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Żółty</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Biały</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Wczytaj plik ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Wczytaj swój plik zev z dysku</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Sprawdź, czy wszystkie zamki są zaakceptowane</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Zaakceptowane zamki są zielone. Aby przesunąć zamek, kliknij go i przeciągnij jego strzałki lub pierścienie; jeśli jest zaakceptowany, najpierw kliknij „Akceptuj zamek”, co go zwalnia. Zaakceptuj go ponownie, gdy jest na miejscu.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Utwórz JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Sprawdź JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Upewnij się, że JIGS są prawidłowe</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Eksport JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Wybierz folder i podaj nazwy plików</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Konfiguracja</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Sprawdź model</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Ustaw prawidłową okluzję</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ustaw prawidłową okluzję&lt;/u&gt;&lt;br&gt;Ustaw wymaganą relację szczęk, a potem w razie potrzeby zamknij odstęp między nimi przyciskiem „Dosuń modele do pierwszego kontaktu zębów”&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Kopię roboczą zapisuje ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Ustaw położenie szczęki i żuchwy w przestrzeni 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ustaw położenie szczęki i żuchwy w przestrzeni 3D.&lt;/u&gt;&lt;br&gt;Patrząc od przodu, szczęka musi stać nad żuchwą, zębami przednimi do Ciebie, z poziomymi powierzchniami żującymi. Zależą od tego następne kroki, przede wszystkim bazy. Jeśli szczęka stoi źle, panel podpowie, jak ją obrócić. Znacznik wyboru zachowuje obrót i przesunięcie, a pola zaczynają znów od 0; krzyżyk je cofa.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Kopię roboczą zapisuje ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Ustaw obszar baz</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Pomiary</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Tworzenie konturów do segmentacji zębów</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Tworzenie konturów do segmentacji zębów&lt;/u&gt;&lt;br&gt;kontury są tworzone automatycznie z punktów dodanych w kroku 6.&lt;br&gt;&lt;br&gt;Korekta niepoprawnych konturów:&lt;br&gt;- Wybierz zakładkę „Kontur” i zaznacz ząb na diagramie,&lt;br&gt;zmień kształt konturu, przeciągając punkty na modelu lewym przyciskiem myszy&lt;br&gt;albo&lt;br&gt;usuń kontur przyciskiem „Usuń”, kliknij co najmniej 4 punkty planowanego konturu (prawym przyciskiem myszy), a potem przycisk „Utwórz”&lt;br&gt;&lt;br&gt;Jeśli wokół zębów są dziury albo zęby łączą zamki lub drut, użyj zakładki „Tnij”, aby je rozdzielić:&lt;br&gt;- utwórz kontur cięcia 1 - 3 kliknięciami prawego przycisku myszy (pojawi się żółty kontur), a potem kliknij przycisk „Tnij”&lt;br&gt;w razie potrzeby&lt;br&gt;użyj przycisku „Usuń małe obiekty”, aby usunąć niechciane odcięte części modelu&lt;br&gt;&lt;br&gt;„Stożki”: Każdy wycięty ząb jest zamknięty stożkiem w miejscu korzenia. Przeciągnij oś wybranego zęba, aby ją pochylić.&lt;br&gt;&lt;br&gt;Rozpocznij segmentację&lt;br&gt;przyciskiem „Segmentacja”. Kolejne kliknięcie przywraca kontury.&lt;br&gt;&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Kopię roboczą zapisuje ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Sprawdź obiekty</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Upewnij się, że wszystkie obiekty są poprawne</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Korekta punktów anatomicznych na modelu</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Konwersja modeli do plików stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Rozpocznij pracę z nowym przypadkiem</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Ustaw zakres modeli roboczych alignerów do druku 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Ustaw zakres modeli roboczych alignerów do druku 3D&lt;/u&gt;&lt;br&gt;Dwie płaszczyzny są już zaproponowane. Kliknięcie szczęki prawym przyciskiem przesuwa jej płaszczyznę. Potem kliknij „Tnij”: samo przejście dalej nie tnie, a nieprzycięte modele zużywają dużo więcej żywicy.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Oznacz modele robocze tekstem 3D na bazach</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Oznacz modele robocze tekstem 3D na bazach&lt;/u&gt;&lt;br&gt;Wpisz tekst identyfikujący model.&lt;br&gt;Ustaw wielkość i głębokość tekstu.&lt;br&gt;Wskaż miejsce tekstu prawym przyciskiem myszy.&lt;br&gt;Kolejne modele serii zostaną automatycznie oznaczone kolejnymi numerami.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Ustaw parametry alignerów</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Ustaw parametry alignerów&lt;/u&gt;&lt;br&gt;Maksymalne przesunięcie i obrót zęba w jednym etapie.&lt;br&gt;Maksymalna planowana wartość IPR.&lt;br&gt;Rozpocznij tworzenie etapów przyciskiem „Utwórz etapy” albo przejdź do następnego kroku.&lt;br&gt;Zostaną utworzone etapy zgodne z ustawionymi parametrami. Może to chwilę potrwać.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Korekta ruchu zębów</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Ustaw położenie szczęki i żuchwy w przestrzeni 3D.&lt;/u&gt;&lt;br&gt;Patrząc od przodu, szczęka musi stać nad żuchwą, zębami przednimi do Ciebie, z poziomymi powierzchniami żującymi. Zależą od tego następne kroki, przede wszystkim bazy. Jeśli szczęka stoi źle, panel podpowie, jak ją obrócić. Znacznik wyboru zachowuje obrót i przesunięcie, a pola zaczynają znów od 0; krzyżyk je cofa.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Przygotuj model do dodania baz</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Dodaj bazy do modeli</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Dodaj bazy do modeli&lt;/u&gt;&lt;br&gt;Pionowa czerwona linia pokazuje kierunek linii pośrodkowej.&lt;br&gt;Dwie linie z tyłu modeli pokazują kierunki baz, które zostaną dodane.&lt;br&gt;Jeśli linie są skierowane w górę (jak zęby), użyj narzędzia „Odwróć kierunek”.&lt;br&gt;Kliknij „Dodaj bazę”.&lt;br&gt;- siatkę 3D pokazuje klawisz „W”&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Gdy tryb „Auto” jest włączony, pozostałe kroki (5 - 9) mogą zostać wykonane automatycznie zgodnie z konfiguracją.&lt;br&gt;&lt;br&gt;Możesz też przejść bezpośrednio do kroku 9 i wysłać modele do konwersji bez żadnej obróbki.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cięcie płaszczyznami</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Przytnij bazy zgodnie z projektem&lt;/u&gt;&lt;br&gt;Ustaw położenie płaszczyzn; odetną niepotrzebne części modeli.&lt;br&gt;Tnij wybraną płaszczyzną albo wszystkimi naraz: samo przejście dalej nie tnie.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Utwórz wydrążony model</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Wytnij otwory, jeśli tworzone są wydrążone modele</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Oznacz modele tekstem 3D na bazach</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Oznacz modele tekstem 3D na bazach&lt;/u&gt;&lt;br&gt;Wpisz odpowiedni tekst dla każdego modelu.&lt;br&gt;Ustaw wielkość tekstu.&lt;br&gt;Wskaż miejsce tekstu prawym przyciskiem myszy.&lt;br&gt;Kliknij „Wytnij tekst 3D”. Gdy wszystko jest gotowe, przejdź do następnego kroku.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Generowanie modelu THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Eksport modelu termicznego</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Upewnij się, że model jest poprawny</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Przetworzony</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Zaznaczanie według konturu...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Ząb:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Ząb: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Fantom)</translation>
    </message>
    <message>
        <source>implant</source>
        <translation>implant</translation>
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
        <translation>Przedni</translation>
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
        <translation>Wysokości zębów</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Symetria</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>Wskaźnik PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Punkt do punktu</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Odcinek</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Pole segmentu</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Kąt</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Punkt do płaszczyzny</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Punkt odniesienia</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Nagryz pionowy</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Nagryz poziomy</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Linia pomocnicza</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Płaszczyzna strzałkowa</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Płaszczyzna czołowa</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Płaszczyzna pozioma</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>przesunięcie</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Wywiad lekarski</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Diagnoza</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Obiekt</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Sprawdź model&lt;/u&gt;&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Możesz też przejść bezpośrednio do kroku 10 i wysłać modele do konwersji bez żadnej obróbki.&lt;br&gt;&lt;br&gt;Kopię roboczą zapisuje ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ustaw obszar baz&lt;/u&gt;&lt;br&gt;Ustaw położenie górnej i dolnej płaszczyzny (prawy przycisk myszy na górnym modelu, opcjonalnie na dolnym) w widoku z przodu&lt;br&gt;Ustaw położenie tylnej płaszczyzny (prawy przycisk myszy na górnym lub dolnym modelu) w widoku okluzyjnym&lt;br&gt;&lt;br&gt;&lt;u&gt;Utwórz bazy&lt;/u&gt;&lt;br&gt;Przyciskiem „Dodaj bazę”.&lt;br&gt;&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Kopię roboczą zapisuje ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Utwórz wydrążony model&lt;/u&gt;&lt;br&gt;Jeśli model jest przeznaczony do druku 3D, bardzo przydatne jest wydrążenie go w środku.&lt;br&gt;Może to oszczędzić znaczną ilość materiału podczas druku.&lt;br&gt;Ustaw grubość ścianki modelu [mm].&lt;br&gt;Kliknij „Wydrąż”.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Gdy tryb „Auto” jest włączony, pozostałe kroki (7 - 9) mogą zostać wykonane automatycznie zgodnie z konfiguracją.&lt;br&gt;&lt;br&gt;Możesz też przejść bezpośrednio do kroku 9 i wysłać modele do konwersji bez żadnej obróbki.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Wytnij otwory, jeśli tworzone są wydrążone modele&lt;/u&gt;&lt;br&gt;Otwory pozwalają wypłynąć cieczy podczas druku 3D. Powinny znajdować się w bazach poniżej pustych przestrzeni wewnątrz.&lt;br&gt;Ustaw promień i głębokość otworów.&lt;br&gt;Wskaż położenia otworów prawym przyciskiem myszy.&lt;br&gt;[Otwory zaznaczasz prawym przyciskiem myszy, przesuwasz przeciąganiem, usuwasz myszą + ctrl]&lt;br&gt;Kliknij przycisk „Wytnij otwory”.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Gdy tryb „Auto” jest włączony, pozostałe kroki (8 - 9) mogą zostać wykonane automatycznie zgodnie z konfiguracją.&lt;br&gt;&lt;br&gt;Możesz też przejść bezpośrednio do kroku 9 i wysłać modele do konwersji bez żadnej obróbki.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Sprawdź model termiczny</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Pobierz wcześniej wykonane konwersje&lt;/u&gt;&lt;br&gt;Kliknij chmurę i zaloguj się na swoje konto.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Serwis produkcyjny&lt;/u&gt;&lt;br&gt;Program wysyłający przekazuje pliki i informuje o pomyślnym wysłaniu. Wymagane są połączenie z internetem i przedpłacone kredyty.&lt;br&gt;Poczekaj na e-mail z linkiem do konwersji.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS to szyna do druku 3D, która przenosi zamki na ich miejsca na zębach. Kliknij „Utwórz JIGS”. Szyna trzyma tylko zamki zaakceptowane, czyli zielone.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Rozpocznij nowy przypadek&lt;/u&gt;&lt;br&gt;Wpisz kod kreskowy przypadku.&lt;br&gt;Otwórz skan szczęki na górnej liście, a skan żuchwy na dolnej. Wystarczy jeden z nich. Kopię roboczą można otworzyć na dowolnej z list.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;&lt;u&gt;Konfiguracja&lt;/u&gt;&lt;br&gt;Żarówka włącza i wyłącza podpowiedzi, które pojawiają się po wskazaniu elementu myszą.&lt;br&gt;Ctrl + S zapisuje kopię roboczą w każdym kroku.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Zaznacz punkty anatomiczne na modelu&lt;/u&gt;&lt;br&gt;Służą do segmentacji zębów i automatycznych analiz.&lt;br&gt;Jeśli nie potrzebujesz żadnej z nich, przejdź od razu do ostatniego kroku: bez oznaczeń nie można wyciąć zębów.&lt;br&gt;Prawym przyciskiem myszy zaznaczasz punkt, przeciągając lewym obracasz model, a klawiszem Tab przechodzisz do następnego zęba.&lt;br&gt;Ząb jest uznawany za brakujący i czerwony, dopóki nie zostanie zaznaczony. Ząb, którego nie ma, pomiń klawiszem Tab. Dwukrotne kliknięcie zaznaczonego zęba na diagramie znów oznacza go jako brakujący.&lt;br&gt;Kolor pomarańczowy oznacza, że punkty zęba budzą wątpliwości: wskaż ząb na diagramie, aby zobaczyć jakie.&lt;br&gt;&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Kopię roboczą zapisuje ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Korekta punktów anatomicznych na modelu&lt;/u&gt;&lt;br&gt;W razie potrzeby popraw zaznaczone wcześniej punkty.&lt;br&gt;Na osobnych zębach można to zrobić znacznie dokładniej.&lt;br&gt;Przeciągaj punkty wybranego zęba lewym przyciskiem myszy. Klawiszem Tab przechodzisz do następnego zęba.&lt;br&gt;Dwukrotne kliknięcie zęba na diagramie oznacza go jako brakujący (czerwony) lub znów obecny.&lt;br&gt;&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.&lt;br&gt;&lt;br&gt;Kopię roboczą zapisuje ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Eksport przypadku&lt;/u&gt;&lt;br&gt;Podaj nazwę przypadku.&lt;br&gt;Kliknij „Wyślij modele”. Przypadek zostanie zapisany w folderze „models” i jeszcze raz w folderze „upload” dla serwisu produkcyjnego.&lt;br&gt;Nowy przypadek rozpoczniesz przyciskiem „Nowy przypadek”.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Rozpocznij nowy przypadek&lt;/u&gt;&lt;br&gt;Otwórz model ZEV-Ortho z gotowym set-upem i attachmentami, jeśli są planowane.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Korekta ruchu zębów&lt;/u&gt;&lt;br&gt;Dolne tabele pokazują:&lt;br&gt;zielony kwadrat - ząb porusza się tak daleko, jak pozwala limit&lt;br&gt;jasnozielony kwadrat - porusza się mniej&lt;br&gt;czerwony kwadrat - porusza się o ponad 5 % więcej, niż wynosi limit. W nowym planie to ostatni etap zęba: obejmuje do 20 % więcej, aby nie został maleńki etap&lt;br&gt;żółta kropka - potrzebny IPR, w granicach limitu&lt;br&gt;pomarańczowa kropka - potrzebny IPR, powyżej limitu&lt;br&gt;Ruch zęba zmieniasz w jego kolumnie:&lt;br&gt;- przeciągnij kwadrat lewym przyciskiem myszy na inny etap&lt;br&gt;- zaznacz kilka kwadratów: shift + lewy przycisk albo przytrzymany prawy przycisk&lt;br&gt;- przyspiesz lub spowolnij zaznaczone kwadraty: ctrl + lewy przycisk albo przytrzymany środkowy przycisk&lt;br&gt;- zatrzymaj mysz na kwadracie, aby zobaczyć jego wartości&lt;br&gt;- kliknij prawym przyciskiem kwadrat lub numer zęba, aby rozłożyć jego ruch na wszystkie etapy albo go przywrócić (lub użyj alt + prawy i alt + lewy przycisk)&lt;br&gt;- kliknij prawym przyciskiem obok kwadratów, aby oddać tabelom całe miejsce albo przywrócić szczęki&lt;br&gt;&lt;br&gt;Górne okna pokazują:&lt;br&gt;- na niebiesko IPR potrzebny w tym etapie&lt;br&gt;- na czerwono największy IPR w całym leczeniu&lt;br&gt;&lt;br&gt;Działania:&lt;br&gt;Skoryguj ruchy w tabelach.&lt;br&gt;Jeśli zęby się przenikają lub wymagają zbyt dużego IPR, przesuń nieco ząb (tylko w etapach pośrednich). Kliknięcie zęba prawym przyciskiem powiększa okno, ponowne kliknięcie je zmniejsza.&lt;br&gt;Przycisk obok „Zbuduj” zapisuje podsumowanie etapów jako PDF do wydruku.&lt;br&gt;Kliknij „Zbuduj”, aby zbudować modele robocze według planu, albo przejdź do następnego kroku.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Eksport modeli&lt;/u&gt;&lt;br&gt;Sprawdź modele wszystkich etapów: wybierz je na listach lub użyj przycisków ze strzałkami.&lt;br&gt;Kliknij „Wyślij modele”. Wszystkie modele zostaną zapisane w jednym pliku zip w folderze „upload”. Może go odczytać tylko serwis produkcyjny.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Rozpocznij nowy przypadek&lt;/u&gt;&lt;br&gt;Wpisz kod kreskowy przypadku.&lt;br&gt;Otwórz skan szczęki na górnej liście, a skan żuchwy na dolnej. Wystarczy jeden z nich.&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku albo od razu do ostatniego, aby wyeksportować modele bez żadnej obróbki.&lt;br&gt;&lt;br&gt;&lt;u&gt;Konfiguracja&lt;/u&gt;&lt;br&gt;Żarówka włącza i wyłącza podpowiedzi, które pojawiają się po wskazaniu elementu myszą.&lt;br&gt;Gdy tryb „Auto” jest włączony, przycisk ze strzałkami w kółku wykonuje kroki zaznaczone w „Ust.”, począwszy od kroku 3.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Kliknij „Utwórz model termiczny”. Jeśli niektóre zamki nie są zaakceptowane, pojawi się pytanie, czy je też wydrukować.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Eksport modeli&lt;/u&gt;&lt;br&gt;Podaj nazwy plików.&lt;br&gt;Kliknij „Wyślij modele”. Każdy model zostanie zapisany w folderze „upload”: jako plik stl, który można wydrukować, i jako plik stlx dla serwisu produkcyjnego.&lt;br&gt;Nowy przypadek rozpoczniesz przyciskiem „Nowy przypadek”.&lt;br&gt;„#2”: Wyślij modele i pracuj z nimi dalej jako modelami diagnostycznymi.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Przygotuj modele do dodania baz&lt;/u&gt;&lt;br&gt;- Zaznacz i odetnij to, co niepotrzebne.&lt;br&gt;[Kontur: klikaj prawym przyciskiem na skanie wokół tego, co ma zostać, i zamknij linię podwójnym kliknięciem prawym przyciskiem. Zaznaczone zostanie to, co leży na zewnątrz.]&lt;br&gt;[Pędzel: przeciągaj lewym przyciskiem, aby zaznaczyć, z Ctrl, aby zaznaczyć więcej, z Alt, aby odznaczyć.]&lt;br&gt;- Usuń małe niepołączone części.&lt;br&gt;- Wyrównaj krawędzie.&lt;br&gt;- Wypełnij małe dziury.&lt;br&gt;[„Auto usuń resztki” wykonuje trzy ostatnie czynności.]&lt;br&gt;&lt;br&gt;Gdy wszystko jest gotowe, przejdź do następnego kroku.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Plik modelu nie pomieści całego tego przypadku. Utracono by:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Wczytywanie modelu...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Zapisywanie modelu...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>załączone pliki</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>dane pacjenta</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>dane nieznane temu programowi</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>dodatkowe modele</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>wolumen TK</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>wpisy otwartego pliku, które nie należą do niczego w przypadku</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>dalsze pola w rekordach otwartego pliku</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>to, co poprzedzało pierwszy model w otwartym pliku</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Plik badania nie pomieści całego przypadku. Utracone zostaną:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Plik modelu zawiera więcej obiektów, niż może mieć przypadek.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Sekcja %1 pliku modelu jest uszkodzona.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>nie podano</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>TK dodano do przypadku.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Pacjent: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Data: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Rozmiar: %1 × %2 × %3 wokseli</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Woksel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Pominięte pliki: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Pliki nie podają położenia warstw: wolumen może być odbity lustrzanie.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Wczytywanie TK</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Ten plik kończy się bez sekcji, która zwykle jest ostatnia. Jeśli został ucięty podczas kopiowania lub wysyłania, brakuje części przypadku: sprawdź, czy wszystko jest na miejscu.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Modele w tym pliku nie są tymi, z którymi zapisano jego pozostałą treść. Któregoś może brakować, a to, co z nimi zaplanowano, zostało pominięte: sprawdź, czy wszystko jest na miejscu.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Modele w tym pliku nie są tymi, z którymi go zapisano. Któregoś może brakować albo może być podwójny: sprawdź, czy wszystko jest na miejscu.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Ten plik nie jest taki, jak go zapisano, i części przypadku może brakować: sprawdź, czy wszystko jest na miejscu.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Zachowaj pliki TK, aby można było dodać je ponownie w pierwszym kroku.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>punkty brzegu dziąsła wydają się leżeć na koronie</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>na tej samej koronie oznaczono też ząb %1</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>stoi po niewłaściwej stronie zęba %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>między nim a zębem %1 jest miejsce na jeszcze jeden ząb</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>jest oznaczony po drugiej stronie szczęki</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>jest niezwykle szeroki</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>jest niezwykle wąski</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>nie wszystkie jego punkty są na swoich miejscach</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>koniec pomiaru jego szerokości leży na dziąśle</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>wygląda na %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>jest szerszy, niż zaznaczono</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Film instruktażowy</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Ten film nie jest zainstalowany:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Potwierdź wysłanie</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Potwierdź</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Te pliki tego przypadku są nieaktualne. Czy chcesz je usunąć?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Uruchamianie programu. Proszę czekać...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Plik ustawień jest uszkodzony w wierszu %1. To, co znajduje się w tym wierszu i po nim, nie jest używane.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Został zachowany jako %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Ustawienia są w tej chwili niedostępne:
%1
Pozostają bez zmian. Tym razem program zaczyna z ustawieniami standardowymi.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Nie można zapisać ustawień:
%1
Następnym razem program zacząłby z wcześniejszymi.</translation>
    </message>
</context>
</TS>
