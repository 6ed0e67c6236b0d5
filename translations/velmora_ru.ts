<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="ru" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Упаковка моделей...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>«%1» не удаётся соединить с моделью.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Плоскость среза ничего не оставляет от модели.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Из надписи «%1» не удаётся создать буквы.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Модель не была бы замкнутой.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Недостаточно памяти.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>«%1» отломится от модели. Вернитесь к плоскостям и поместите плоскость этой челюсти дальше от зубов.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Зубы верхней челюсти не направлены вниз, поэтому её модели не могут получить ровный цоколь. Поверните челюсти в программе, в которой сделан этот сетап, и откройте его снова.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Зубы нижней челюсти не направлены вверх, поэтому её модели не могут получить ровный цоколь. Поверните челюсти в программе, в которой сделан этот сетап, и откройте его снова.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>«%1» не целиком виден на модели: он лежит в десне или его срезает плоскость. Проверьте его положение на этом этапе и плоскость этой челюсти.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Плоскости режут коронки этих зубов: %1. Разместите плоскости ближе к цоколю правой кнопкой мыши и режьте снова.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>«%1» отломится от модели: десна этой челюсти до него не доходит. Проверьте его положение на этом этапе или отсканируйте челюсть с большим участком десны вокруг этого зуба.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>С буквами надписи «%1» зубы отломятся от модели. Вернитесь к маркировке и уменьшите их глубину или разместите их в другом месте правой кнопкой мыши.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Часть без зубов держалась бы лишь на тонкой плёнке и отломилась бы. Вернитесь к плоскостям и сдвиньте плоскость этой челюсти на один-два миллиметра.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Верхняя челюсть в этом сетапе полая, поэтому её модели не могут получить цоколь. Сделайте сетап из скана или из сплошной модели.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Нижняя челюсть в этом сетапе полая, поэтому её модели не могут получить цоколь. Сделайте сетап из скана или из сплошной модели.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>У обеих челюстей в этом сетапе один и тот же скан. Сделайте сетап заново, с правильным сканом для каждой.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Похоже, челюсти в этом сетапе перепутаны: нижние центральные резцы шире верхних. Если это так, сделайте сетап заново, с правильным сканом для каждой.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Надпись «%1» не лежит на цоколе. Вернитесь к маркировке и разместите её правой кнопкой мыши или уменьшите её.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Зуб, оставшийся в десне с правой стороны пациента, был бы срезан или отломился бы. Вернитесь к плоскостям и поместите плоскость этой челюсти дальше от зубов.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Зуб, оставшийся в десне с левой стороны пациента, был бы срезан или отломился бы. Вернитесь к плоскостям и поместите плоскость этой челюсти дальше от зубов.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Рядом с этими зубами десна, щека или невырезанный зуб стоит выше них: %1. Элайнер может там не подойти. Если это зуб, сделайте сетап заново и вырежьте также его, чтобы десна вокруг него была обрезана. Если это десна или щека, отрежьте её от скана и сделайте сетап заново.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>То, что стоит за этими зубами, погружается вместе с ними как десна, но может быть зубом: %1. Если это зуб, сделайте сетап заново и вырежьте также его.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Челюсти этого сетапа наклонены, поэтому их модели с одной стороны намного выше, чем с другой. Чтобы изменить это, поверните челюсти в программе, в которой сделан этот сетап, и откройте его снова.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Рядом с этими зубами стоит невырезанный зуб, а десна или щека выше него: %1. Элайнер может там не подойти. Сделайте сетап заново и вырежьте также тот зуб, чтобы десна вокруг него была обрезана.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Аксиальная</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Сагиттальная</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Корональная</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>Наибольшие перемещение и поворот за этап должны быть больше 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>При таких пределах нужно более %1 этапов. Разрешите большее перемещение или поворот.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Исходное положение верха</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Верхний элайнер - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Исходное положение низа</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Нижний элайнер - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Недостаточно памяти.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Не удаётся снять оттиск.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Держатель одного из брекетов не достаёт до остальной части.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Держатели брекетов не удаётся соединить с остальной частью.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Они распались бы на части.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Не удаётся создать верхние JIGS.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Не удаётся создать нижние JIGS.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Проверьте эти зубы: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Создание JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>Высота JIGS должна быть от %1 до %2 мм.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Челюсть не выбрана.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Не удаётся найти окклюзионную плоскость. Для JIGS нужны обе челюсти в прикусе.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Точки для JIGS лежат на одной прямой.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>В каталоге нет брекета или его держателя для этих зубов: %1. Их библиотека здесь неизвестна.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>На выбранных челюстях не принят ни один брекет.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>На выбранных челюстях нет брекетов.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Для одной челюсти JIGS строятся по её собственным зубам: должны быть отмечены точки одного переднего зуба и одного бокового с каждой стороны.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Челюсти этого исследования стоят не прямо или не обращены вперёд. Поверните их в программе, в которой оно сделано, и откройте его снова.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Держателю одного из брекетов мешает десна или соседний зуб. Отодвиньте от них брекет или освободите его ещё одним щелчком по «Принять брекет».</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Брекет стоит мимо своего зуба: %1. Верните его на зуб или освободите его ещё одним щелчком по «Принять брекет».</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Линия</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Не удаётся открыть файл.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Файл не является ни сканом, ни случаем, ни файлом DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Файл DICOM повреждён или неполон.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Файл записан как big endian. Экспортируйте серию как little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Файл сжат методом RLE. Экспортируйте серию без сжатия.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Файл сжат методом JPEG с потерями. Экспортируйте серию без сжатия.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Файл сжат методом JPEG 2000. Экспортируйте серию без сжатия.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Метод сжатия неизвестен. Экспортируйте серию без сжатия.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Пиксели такого типа не читаются.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>В файле нет срезов.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>В файле не указаны размер и положение пикселей.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Срезы различаются направлением или размером пикселей.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Шаг срезов неравномерен: некоторые отсутствуют или повторяются.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Недостаточно памяти для объёма.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Удаление мелких объектов...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Мелкие объекты</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>Удалено треугольников: %1</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Поиск отверстий...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Удаление объекта</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Вы действительно хотите удалить </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Вычисление окклюзии...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Разделение объекта...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Создание набора брекетов...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Создание XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Проверка пересечений
между зубами</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Брекеты этих зубов из неизвестной библиотеки: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Нет брекетов для добавления к моделям.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Для этих зубов нет десны: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Эти зубы или их брекеты не касаются модели: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Брекеты не удаётся объединить с «%1».</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Создание модели для термоформования...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Предупреждение</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Окрашивание...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Контур уже создан</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Укажите не менее 4 точек</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Создание контура зуба...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: контур не охватывает зуб. Перетащите его точки либо уберите его и укажите их по порядку вокруг зуба.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Разрезание...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Не удалось разрезать модель по этому контуру.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Сегментация...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Добавление конусов...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Не удалось вырезать зубы. Ничего не изменено.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Эти контуры разомкнуты или пересекают себя. Исправьте или уберите их; ничего не изменено.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Не удалось добавить конусы. Ничего не изменено.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Из них не получились отдельные замкнутые объекты. «Отменить» вернёт контуры.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Создание держателя...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Оптимизация 3D-сетки</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Треугольников до: %1
Треугольников после: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Всё в порядке</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Сетка корректна!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Сетка некорректна</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Сетка некорректна. Проверьте дефектные рёбра</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Расчёт пересечений...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>«%1» перестанет быть замкнутой моделью.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Из «%1» не получается замкнутая модель. Проверьте её положение и направление цоколя или обрежьте рваные участки края.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>Модель «%1» уже полая.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Из «%1» не удаётся создать буквы.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Текст «%1» не удаётся соединить с моделью.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Текст «%1» не касается модели. Разместите его правой кнопкой мыши.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Добавление текста к объекту...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Оптимизация сеток...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>два объекта одной части, которые станут одним</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>части старого файла, которые эта программа не читает</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Верхняя челюсть лежит на боку. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Нижняя челюсть лежит на боку. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Обе челюсти лежат на боку. Поверните их на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Верхняя челюсть слишком наклонена. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Нижняя челюсть слишком наклонена. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Обе челюсти слишком наклонены. Поверните их на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Верхняя челюсть не обращена вперёд. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Нижняя челюсть не обращена вперёд. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Обе челюсти не обращены вперёд. Поверните их на шаге %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° вокруг %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> и </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>Модель «%1» не замкнута.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>Модель «%1» больше нельзя изменить: в её файле нет прежней модели.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Сквозь «%1» проходит отверстие. Проверьте положение плоскостей и нет ли дыр в скане.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>Поверхность «%1» пересекает саму себя. Проверьте положение модели или обрежьте рваные участки края.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Треугольники «%1» слишком велики, чтобы показать все зубы. Экспортируйте скан заново с более высоким разрешением.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>«%1» содержит обе челюсти. Загрузите каждую из отдельного файла.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>Модель «%1» такая тонкая, что зубы отломятся. Отмените разрез и поместите плоскости дальше от зубов.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Буквы «%1» проходят сквозь стенку. Отмените их и уменьшите глубину или разместите их в другом месте правой кнопкой мыши.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>У зуба модели «%1» с правой стороны пациента есть отверстие, слишком большое, чтобы закрыть его по форме зуба. Отсканируйте зуб заново или, если вы его обрезали, отмените разрез.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>У зуба модели «%1» с левой стороны пациента есть отверстие, слишком большое, чтобы закрыть его по форме зуба. Отсканируйте зуб заново или, если вы его обрезали, отмените разрез.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>По зубам не видно, где перед. Если узкий конец цоколя лежит не там, поверните челюсти на 180° вокруг Z на шаге %1 и создайте их цоколи заново.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>Модель «%1» повернули на %2° после того, как она получила цоколь. Поверните её обратно на шаге %3 или создайте её цоколь заново.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>Модель «%1» — тонкая оболочка, как коронка или элайнер. Если это скан челюсти, экспортируйте его из сканера ещё раз как поверхность без толщины.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Челюсти не в окклюзии: одна лежит рядом с другой, внутри неё или далеко от неё либо наклонена относительно неё. Настройте их окклюзию на шаге 3 и создайте их цоколи заново.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Отмените разрез на шаге 5 и поместите его плоскости дальше.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Проверьте положение челюсти и плоскостей.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Зуб модели «%1» с правой стороны пациента срезан или закрыт.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Зуб модели «%1» с левой стороны пациента срезан или закрыт.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>Альвеолярный гребень модели «%1» срезан там, где нет зубов.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>У модели «%1» не хватает большой части того, что лежит между зубными рядами.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>Модель «%1» выходит на %2 мм за пределы своего скана.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Верхняя челюсть стоит на цоколе криво. Поверните её на шаге %2: %1. Затем создайте её цоколь заново.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Нижняя челюсть стоит на цоколе криво. Поверните её на шаге %2: %1. Затем создайте её цоколь заново.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Обе челюсти стоят на цоколях криво. Поверните их на шаге %2: %1. Затем создайте их цоколи заново.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>В скане «%1» что-то выступает на %2 мм за зубы, например щека или язык. Отрежьте это от скана или отсканируйте челюсть заново.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>У обеих челюстей один и тот же скан. Загрузите для каждой правильный.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>В модели «%1» есть полость, до которой не доходит ни одно отверстие. Поместите отверстие под ней и сделайте его достаточно глубоким.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>У зубов модели «%1» есть корни. Экспортируйте челюсть без них или загрузите её скан.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>Модель «%1» стояла бы лишь на малой части своего цоколя. Отрежьте то, что выступает под ним, или поместите плоскость цоколя ближе к зубам.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Или это скан прикуса? Тогда загрузите скан самой челюсти.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Сливное отверстие модели «%1» проходит сквозь стенку. Отмените его и разместите в другом месте правой кнопкой мыши.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Задние стороны двух цоколей смещены друг относительно друга на %1 мм, поэтому модели, стоящие на них, показывают неверную окклюзию. Создайте цоколи заново на шаге 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Челюсти не в окклюзии, поэтому задняя плоскость оставляет %1 мм пустой пластины позади модели «%2». Загрузите их в окклюзии или по одной.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>В «%1» не найдены ни зубы, ни альвеолярный гребень. Загрузите скан челюсти.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Верхняя челюсть перевёрнута. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Нижняя челюсть перевёрнута. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Обе челюсти перевёрнуты. Поверните их на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Верхняя челюсть перевёрнута. Если это скан нижней, загрузите его как нижнюю. Иначе поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Нижняя челюсть перевёрнута. Если это скан верхней, загрузите его как верхнюю. Иначе поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Обе челюсти перевёрнуты. Если они перепутаны, загрузите каждую на место другой. Иначе поверните их на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Челюсти перепутаны: каждая имеет форму другой. Загрузите каждый скан на место другого.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>«%1» загружен как верхняя челюсть, но имеет форму нижней. Если это она, загрузите его как нижнюю челюсть.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>«%1» загружен как нижняя челюсть, но имеет форму верхней. Если это она, загрузите его как верхнюю челюсть.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«%1» заканчивается посередине зуба с левой стороны пациента. Отсканируйте зуб целиком или отрежьте его остаток от скана.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«%1» заканчивается посередине зуба с правой стороны пациента. Отсканируйте зуб целиком или отрежьте его остаток от скана.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Последние зубы «%1» отсканированы не целиком и закрыты программой. Это не страшно, если они вам не нужны.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Последний зуб «%1» с левой стороны пациента отсканирован не целиком и закрыт программой. Это не страшно, если он вам не нужен.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Последний зуб «%1» с правой стороны пациента отсканирован не целиком и закрыт программой. Это не страшно, если он вам не нужен.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Верхняя челюсть не лежит ровно на своём цоколе. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Нижняя челюсть не лежит ровно на своём цоколе. Поверните её на шаге %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Обе челюсти не лежат ровно на своих цоколях. Поверните их на шаге %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Зубы «%1» висят рядом с цоколем. Обрежьте рваные участки края её скана.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Зубы «%1» висят рядом с цоколем. Отмените его и поставьте его точки на обоих концах дуги и на передних зубах.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Нижняя сторона модели «%1» неровная, и модель шаталась бы. Поместите плоскость цоколя ближе к зубам.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>У модели «%1» спереди есть тонкая часть, которая отломилась бы. Обрежьте рваные участки края её скана.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>У модели «%1» с правой стороны пациента есть тонкая часть, которая отломилась бы. Обрежьте рваные участки края её скана.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>У модели «%1» с левой стороны пациента есть тонкая часть, которая отломилась бы. Обрежьте рваные участки края её скана.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Сливное отверстие модели «%1» открывает лишь щель полости. Отмените его и разместите в другом месте правой кнопкой мыши.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Зубы модели «%1» — углубления: это оттиск, или её треугольники обращены внутрь. Экспортируйте её как челюсть из программы сканера.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>У моделей уже есть брекеты.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Верхняя модель с брекетами</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Нижняя модель с брекетами</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Некоторые буквы «%1» лежат мимо цоколя или над отверстием в нём. Отмените их и введите более короткий текст, уменьшите их или разместите в другом месте правой кнопкой мыши. С пустым текстом модель останется без букв.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Челюсти сдвинули друг относительно друга на %1 мм после того, как они получили цоколи. Проверьте их окклюзию на шаге 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Если после поворота челюсти не в окклюзии, загрузите их в окклюзии или по одной.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Что-то, что пациент прикусил, например силикон, закрывает зубы одной из челюстей. Отсканируйте эту челюсть без этого.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>Модель «%1» отсканирована только сверху, поэтому у её зубов нет боковых сторон. Отсканируйте её с нескольких сторон.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Зубы модели «%1» с правой стороны пациента отсканированы не до десны. Отсканируйте их там и сбоку.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Зубы модели «%1» с левой стороны пациента отсканированы не до десны. Отсканируйте их там и сбоку.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Модели не смыкаются: то, что выступает рядом с зубами «%1», например десна, щека или скан-маркер, удерживает их на расстоянии %2 мм. Отрежьте это от скана или отсканируйте челюсть заново.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>Модель «%1» повернули на %2° после того, как она получила цоколь. Создайте её цоколь заново на шаге %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Отмените то, что было отрезано вручную.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Чтобы что-то отрезать, выделите это кистью на шаге 3 и нажмите «Отрезать выделенное».</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Чтобы обрезать скан, загрузите его в разделе «Рабочие модели для 3D-печати», обрежьте его там на шаге 3 и сохраните рабочую копию (Ctrl+S). Эту копию можно загрузить здесь.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>Модель «%1» состоит из нескольких частей, которые не соединяются. Отрежьте отдельные части или отсканируйте челюсть заново целиком.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Нет жёлтого контура, по которому можно резать. Щёлкайте правой кнопкой рядом с зубом, пока он не появится.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Контуры этих зубов проходят поперёк коронки или заходят в промежуток рядом с ней. «Отменить» вернёт их: перетащите их точки к краю десны.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>В модели «%1» нет места для полости за стенками толщиной %2 мм. Сделайте стенки тоньше или продолжайте с моделью, какая она есть.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Без этого поворота она стояла бы ровно.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Брекеты этих зубов частично лежат в десне, и каппа будет плохо их держать: %1. Откройте исследование, в котором они стоят ближе к режущим краям.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Плоскости слишком близко к зубам модели «%1»: часть модели отсутствует или отломится.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Брекеты этих зубов стоят наполовину мимо них: %1. Откройте исследование, в котором они установлены на свои зубы.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Отрежьте от скана то, что лежит рядом с зубами, например губу или щёку, и проверьте положение челюсти.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Плоскости ничего не оставляют от «%1». Отцентрируйте челюсти или сдвиньте плоскости.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>«%1» распадается на части. Отодвиньте жёлтую плоскость от зубов или удалите отдельные части.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Не удаётся замкнуть цоколь «%1». Проверьте положение челюстей и плоскостей.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>Модель «%1» полая и не может получить другой цоколь. Загрузите скан, из которого она сделана, или продолжайте с тем цоколем, который у неё есть.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Цоколь заменяет большую часть десны «%1». Отодвиньте жёлтую плоскость от зубов.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>Модель «%1» распилена на отдельные зубы и не может получить другой цоколь. Загрузите скан, из которого она сделана, или продолжайте с тем цоколем, который у неё есть.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Зубы этой модели вырезаны, поэтому она не может получить новый цоколь. Загрузите сканы, из которых она сделана.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Зубы этой модели вырезаны, поэтому она не может получить новый цоколь. Выберите «%1» в списке моделей.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Не удаётся прочитать файл.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Недостаточно памяти для этой модели.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Формат файла не соответствует его имени.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Не удаётся разобрать заголовок.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Число отсутствует или записано неверно.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Этого здесь быть не должно.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Грань ссылается на вершину, которой нет в файле.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Файл обрывается раньше времени.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>В заголовке заявлено больше, чем есть в файле.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Число треугольников не соответствует размеру файла.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Слишком глубокая вложенность групп.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>В модели слишком много треугольников.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>В файле нет треугольников.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Ни у одного треугольника в файле нет пригодных координат.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Строка %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Байт %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Длина этой модели %1 мм, а челюсть не может быть такого размера. Возможно, в файле используется другая единица измерения.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Модель или её часть находится в этом другом файле.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Параллелепипеды, тела выдавливания и подобные фигуры пропускаются: читаются только сетки.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Зубы в этом файле отсканированы дважды, и два скана не совпадают. У модели внешняя поверхность обоих, поэтому эти зубы могут быть слишком большими. Загрузите файл только с одним их сканом.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Модель не загружена</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Расчёт расстояний для элайнеров</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Расчёт этапа</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Расчёт: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> верхний этап </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> нижний этап </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Нет зубов</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Нет элайнеров</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Нет сетапа</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Расчёт сепарации для </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Объект не найден</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>Инфо</translation>
    </message>
    <message>
        <source>version</source>
        <translation>версия</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Наш сайт: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Закрывает это окно</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountConversionsWidget</name>
    <message>
        <source>Wafer</source>
        <translation>Вафер</translation>
    </message>
    <message>
        <source>Drill Guide</source>
        <translation>Хирургический шаблон</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Выйти</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Забывает пароль</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Дата</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Тип</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Скачать</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Запомнить меня</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Войти</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Логин</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>Адрес эл. почты вашей учётной записи</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Пароль</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>До завершения программы</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Показывает, что сервис изготовил для этой учётной записи</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Время ожидания сервера истекло.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Неверный пароль.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Неверное имя пользователя.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>При обработке запроса произошла неизвестная ошибка.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Производственный сервис не настроен.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Сервер не может подтвердить свою подлинность. Ему ничего не отправлено.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Производственный сервис не настроен: в настройках нет пригодных ключей</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Ошибка соединения с сервером</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Сервис отклонил учётную запись для отправки</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Ошибка сервера. Обратитесь в поддержку</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Ход лечения</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>К обеим челюстям</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>К верхней челюсти</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>К нижней челюсти</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Выбор моделей для обработки</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Рабочие модели
для 3D-печати</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Создание рабочей модели: от исходного скана до модели, готовой к 3D-печати.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Диагностические
модели</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Создание ортодонтической модели в стандарте ZEV-Ortho: от рабочей модели до полных диагностических данных.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Непрямая фиксация
с помощью JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Создаёт JIGS из модели ZEV-Ortho с брекетами: напечатанную на 3D-принтере шину, которая переносит брекеты на их места на зубах.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Непрямая фиксация
термоформованием</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Подготовка рабочей модели с установленными брекетами для 3D-печати на основе диагностической модели ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Планирование
элайнеров</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Планирование этапов лечения элайнерами и создание рабочих моделей для 3D-печати на основе диагностической модели ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Начать выбранную работу</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Завершить программу</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Найдено автосохранение</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Приносим извинения за последний сбой программы. Ваша работа сохранена в файле автосохранения. Восстановить её?
Нажмите «Да», чтобы загрузить её и продолжить работу.
Нажмите «Нет», чтобы удалить её.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Ошибка загрузки</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Не удаётся загрузить файл автосохранения. Он оставлен как
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Случай, открытый при завершении программы, сохранён. Продолжить работу с ним?
«Нет» удалит его.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc сохранит случай до следующего запуска.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Другие незавершённые случаи:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Модели и случаи (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>КТ, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Все файлы (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Отменить</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Повторить</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Вид спереди</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Вид сзади</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Вид слева</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Вид справа</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Вид сверху</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Вид снизу</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Показать верхнюю челюсть</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Показать обе челюсти</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Показать нижнюю челюсть</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Показываемая модель случая</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Модель %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A - отсканированный случай, B - копия с отдельными зубами</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Задать наименьшее расстояние между зубами</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Задать дистальную сепарацию (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Задать мезиальную сепарацию (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Расстояние:</translation>
    </message>
    <message>
        <source>Stripping:</source>
        <translation>Сепарация:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::JawFilePanel</name>
    <message>
        <source>Remove</source>
        <translation>Убрать</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Убрать эту модель из случая</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Файл: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Добавить КТ</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Выбрать один файл КТ для этого случая</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Верхняя челюсть</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Нижняя челюсть</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Смена языка</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Язык программы</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Применить</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Использовать выбранный язык</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Отмена</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Оставить язык без изменений</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Длина</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>все точки отмечены; далее клавишей Tab</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>отметьте вестибулярный край десны</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>отметьте оральный край десны</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>отметьте режущий край</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>отметьте щёчный бугор</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>отметьте оральный бугор</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>отметьте второй конец</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>отметьте первый конец</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>отметьте точку между центральными резцами</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Зуб %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Измерение %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Принять брекет</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Принять все</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Принятые брекеты зелёные. Если это не так, примите их вручную.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Принять выбранный брекет или освободить его для исправления</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Принять все брекеты на их местах</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Создать</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Убрать</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Сдвигать точек</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Провести контур выбранного зуба через указанные точки</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Убрать контур выбранного зуба, чтобы указать новый</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Сколько точек с каждой стороны следует за перетаскиваемой</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Зуб %1. Двойной щелчок отмечает его как отсутствующий или снова имеющийся.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Зуб %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Длина дуги от линии между первыми премолярами</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Ширина дуги между зубами %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Начало</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Распределить перемещение зуба %1 по всем этапам</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Вернуть перемещение зуба %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>От %1 до %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (верх)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (низ)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Показать или скрыть снимок случая</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Снимки</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Дважды щёлкните снимок, чтобы показать его</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Не удаётся прочитать этот снимок.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Настройка авторежима</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Удалить мелкие объекты</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Заполнить мелкие отверстия</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Выровнять края</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Добавить цоколь</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Разрез плоскостями</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Сделать полой</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Вырезать отверстия</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Вырезать 3D-текст</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Отправить модели</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>«Авто» выполняет отмеченные шаги
и останавливается на первом неотмеченном.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Шаг %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>Нет, назад</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Да, дальше</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Измерения</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Проверьте, верны ли
все измерения</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Продолжить с зубами, как они размечены</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Вернуться к разметке зубов</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Анатомические точки зуба %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Ширина зуба %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>У этих зубов отмечены не все точки: %1.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>Модель</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Заголовок шага</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Описание шага</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>СПРАВКА</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Шаг %1 из %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>На начальный экран</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>К первому шагу - загрузка моделей</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>К предыдущему шагу</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>К следующему шагу</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Выполнить шаги автоматически</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>К последнему шагу - отправка</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Открыть руководство на этом шаге</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>СПРАВКА</translation>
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
        <translation>Закрыть случай?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Вы действительно хотите закрыть этот случай?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Сохранить файл модели как</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Файл модели (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 уже существует.
Заменить его?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Ошибка сохранения</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Ошибка при сохранении файла модели</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Поиск отверстий...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Нет случая для сохранения.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Показать всю справку к этому шагу</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Исправление</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Клавиша T исправила модели. Заполнено дыр: %1. «Отменить» вернёт всё как было.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Клавиша T заполняет дыры в моделях. Их нет.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Брекет зуба %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Ошибка загрузки</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Ошибка при загрузке файла</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>КТ</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Другой скан</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Это скан другого пациента?
«Да» начнёт новый случай. «Нет» оставит этот случай, но без работы, выполненной на прежнем скане этой челюсти.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Убрать</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Вместе с челюстью пропадёт вся работа, выполненная на ней, и вернуть её будет нельзя.
Убрать эту челюсть?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Штрихкод</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Файлы случая с этим штрихкодом уже есть:
%1
Заменить их?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Вся работа над ним будет потеряна, кроме сохранённой в рабочей копии (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>У этого случая штрихкод «%1», но перед его открытием был введён «%2».
Сделать «%2» его новым штрихкодом?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Штрихкод «%1» не тот, что был у этого случая.
Это штрихкод следующего пациента? «Да» начнёт с ним новый случай, «Нет» присвоит его этому случаю.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Это скан другого пациента?
«Да» начнёт новый случай. «Нет» добавит его к этому случаю.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Не удалось записать отчёт.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Модель не передана на обработку</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Экспорт объекта</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Файл экспортирован</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Подтвердите отправку «%1»</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Файл «%1» уже экспортирован и ожидает отправки. Проверьте подключение к интернету.
Отправить его ещё раз?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Файл «%1» уже отправлен. Проверьте почту. При затруднениях обратитесь в поддержку.
Отправить его ещё раз?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Объект экспортирован. Не выключайте компьютер до следующего сообщения.
Проверьте почту в течение часа</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Экспорт завершён</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Ошибка экспорта</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Ошибка при экспорте файла</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Экспорт файла STLX для отправки...</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> lower - merged</source>
        <translation>, модель</translation>
    </message>
    <message>
        <source> upper - merged</source>
        <translation>, модель</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation>Модель не загружена</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Нет сохранённых положений</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Нет зубов</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>У челюсти не может быть более %1 моделей.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>У верхней челюсти нет десны.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>У нижней челюсти нет десны.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>В случае ещё нет этапов.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Объединение</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Ошибка памяти</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Ошибка при выделении памяти</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Показать</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Выход</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Скрыть</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Работа продолжается</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Текст на верхней модели</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Текст на нижней модели</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Текст сверху:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Текст снизу:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Вырезать 3D-текст</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Вырезать 3D-текст</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Задать высоту текста</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Задать глубину текста</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Размер</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Глубина</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Вырезание текста...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Добавить цоколь (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Создать цоколи полностью:
1 - Срез жёлтой
2 - Вытянуть
3 - Срез сзади
4 - Добавить цоколь
5 - Замкнуть цоколи</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Положение задней плоскости</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Линия среза цоколя по плоскости</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Линия среза цоколя, изменяемая точками</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Срез жёлтой</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Только обрезать модель по контуру</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Вытянуть</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Только вытянуть модели</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Срез сзади</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Только обрезать задней плоскостью</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Добавить цоколь</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Только добавить цоколи</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Замкнуть цоколи</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Только замкнуть цоколи</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Не удалось добавить цоколи.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Срез жёлтой</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Срез по контуру</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Проверьте новые модели, прежде чем идти дальше.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Вырезать отверстия</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Вырезать отверстия</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Задать радиус отверстий</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Задать глубину отверстий</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Расставить
автоматически</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Расставить отверстия автоматически</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Убрать
отверстия</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Убрать отверстия</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Радиус</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Глубина</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Создание отверстий...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>«%1»: нет места для отверстий, которые открыли бы только полость модели. Попробуйте другой радиус или другую глубину.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>В моделях нет закрытой полости, поэтому отверстия им не нужны.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Сделать полой</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Сделать полой</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Задать толщину</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Толщина</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Создание полости...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Добавить цоколь</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Добавить цоколь модели</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Сменить
направл.
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Сменить направление цоколя</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>«%1» не лежит вокруг средней линии. Отцентрируйте модель на шаге позиционирования.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Для цоколя «%1» нужны три точки: на обоих концах дуги и на передних зубах.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Создание цоколя...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>У модели «%1» ещё нет цоколя. Для следующего шага все модели должны быть закрыты.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>У одной из челюстей ещё нет цоколя. Выберите её вверху и нажмите «Добавить цоколь».</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Скачать случаи вашей учётной записи</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Показать видеоурок</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>В этой модели нет отдельных зубов. Для элайнеров нужен случай с сетапом.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Чтобы продолжить, откройте случай с сетапом.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Видео</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersExportTab</name>
    <message>
        <source>Models of the upper jaw</source>
        <translation>Модели верхней челюсти</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Модели нижней челюсти</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Предыдущая модель</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Следующая модель</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Отправить модели</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Отправить модели всех этапов</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Для текущего плана нет моделей. Вернитесь на шаг назад и постройте их.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Подтвердите отправку работы</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Ошибка при экспорте файла</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersGeneratorTab</name>
    <message>
        <source>Setup</source>
        <translation>Сетап</translation>
    </message>
    <message>
        <source>Move the teeth from their initial to their final position</source>
        <translation>Переместить зубы из исходного положения в конечное</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Исходное положение</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Конечное положение</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Параметры элайнеров</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Макс. смещение за этап [мм]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Макс. поворот за этап [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Макс. сепарация [мм]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Этапы элайнеров:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Создать этапы</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Верхняя челюсть: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> эт.</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Нижняя челюсть: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>У этих зубов нет опорных точек, поэтому их перемещение нельзя разделить на этапы: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Ни один зуб не перемещается из начального положения в конечное. Выберите на шаге 1 модель с сетапом.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Этапы были изменены вручную. Эти изменения будут потеряны.
Продолжить?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Резать</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Обрезать плоскостями</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Сбросить сечение</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Верхняя плоскость не пересекает десну. Разместите её правой кнопкой мыши.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Нижняя плоскость не пересекает десну. Разместите её правой кнопкой мыши.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Но элайнеры не прилегают там, где зуб не отсканирован.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Размер букв</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Глубина букв</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>С него начинается каждая надпись</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Номер пациента</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Размер</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Глубина</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Вырезание текста...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Буквы надписи «%1» проходят сквозь цоколь. Уменьшите их глубину или разместите надпись в другом месте правой кнопкой мыши.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Надпись «%1» не лежит на цоколе. Разместите её правой кнопкой мыши, сократите её или уменьшите буквы.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Надписи начинаются с «%1» из названия «%2». У других пациентов может быть то же самое: введите номер пациента на шаге %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Надписи начинаются с «%1» из названия «%2». У других пациентов может быть то же самое: введите номер пациента.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Название и дата</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Отмена</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Название случая:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Исходное положение</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Конечное положение</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Этапы верхней челюсти</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Этапы нижней челюсти</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Верх</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Низ</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Этап верхней челюсти</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Этап нижней челюсти</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Обе</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Этап обеих челюстей</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Предыдущий этап обеих челюстей</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Следующий этап обеих челюстей</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Новая строка</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Добавить этап, на котором зубы не перемещаются</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Убрать пустые</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Убрать последние этапы, на которых зубы не перемещаются</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Расчёт сепарации</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Измерить все контакты на всех этапах</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Построить</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Построить модели элайнеров</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Сохранить и создать PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Сохранить как ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Сохранить файл PDF как</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>Файл PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Сохранить файл модели как</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Файл модели (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Ошибка сохранения</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Ошибка при сохранении файла модели</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>На этих этапах не перемещается ни один зуб верхней челюсти: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>На этих этапах не перемещается ни один зуб нижней челюсти: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 на этапе %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Эти зубы перемещаются или поворачиваются больше, чем допускают пределы этапа: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Эти зубы входят в невырезанный зуб или в десну, и в их моделях этой части нет: %1. Сдвиньте их меньше или сделайте сетап заново и вырежьте также тот зуб.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Брекеты этих зубов из неизвестной библиотеки: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>В этом файле нет брекетов. Откройте исследование (.zev), в котором брекеты установлены на зубы.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Брекеты этих зубов не приняты: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>У брекетов этих зубов нет положения, они пропущены: %1. Чтобы включить и их, откройте исследование, в котором они установлены на свои зубы.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>На верхней челюсти нет брекетов.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>На нижней челюсти нет брекетов.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Брекетов этих зубов нет на модели: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Брекеты уже стали частью моделей. Откройте исследование (.zev), в котором они установлены на зубы.</translation>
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
        <translation>Объекты случая; отмеченные показаны</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Позволяет видеть сквозь выбранный объект</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Прозрачность</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation>Контур</translation>
    </message>
    <message>
        <source>Brush</source>
        <translation>Кисть</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Выделить область кистью</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Задать ширину кисти</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Размер кисти:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Снять выделение</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Обратить выделение</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Отрезать выделенное</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Упростить
3D-сетку</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Уменьшить число треугольников</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Удалить мелкие отдельные объекты</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Выровнять края</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Заполнить мелкие отверстия</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Авто-
очистка
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Удалить мелкие объекты, заполнить мелкие отверстия и выровнять края</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Заполнение мелких отверстий...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Выравнивание краёв...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Щёлкайте правой кнопкой по скану вокруг того, что должно остаться, и замкните линию двойным правым щелчком</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>На выбранных челюстях не выделено ничего, что можно отрезать. Замкните контур двойным правым щелчком.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Положение задней плоскости</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Обрезать задней плоскостью</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Положение плоскости цоколя верхней модели</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Обрезать плоскостью цоколя верхней модели</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Положение плоскости цоколя нижней модели</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Обрезать плоскостью цоколя нижней модели</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Обрезать всеми плоскостями</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Поворот задней плоскости</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Наклон плоскостей верхнего и нижнего цоколей</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Повороты</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Резать</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Отрезать другую сторону</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Срез красной плоскостью...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Срез синей плоскостью...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Срез зелёной плоскостью...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Двойной щелчок снова выпрямляет плоскость</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Разрез всеми плоскостями...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Резать</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Разрезать модель</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>Верхний JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Имя файла верхних JIGS</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>Нижний JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Имя файла нижних JIGS</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Отчёт XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Имя файла со списком брекетов</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Экспорт JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Записать JIGS и отчёт</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Файлы будут записаны в эту папку:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>«%1» не является простым именем файла.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Два файла получили бы имя «%1».</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Эти файлы уже есть. Заменить их?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Ошибка при экспорте файла</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>JIGS ещё нет: записан только отчёт.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Файлы записаны в эту папку:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Папка...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Выбрать другую папку для файлов</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>У верхней челюсти нет JIGS для брекетов в их нынешнем виде.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>У нижней челюсти нет JIGS для брекетов в их нынешнем виде.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Файл «%1» в папке к ним не подходит.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Эти файлы относятся к брекетам, которые с тех пор изменились, и будут удалены:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Этот файл устарел, но его не удаётся удалить:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Экспорт файла STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Верхняя модель</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Имя верхней модели для отправки</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Нижняя модель</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Имя нижней модели для отправки</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Отправить модели</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Отправить модели на преобразование</translation>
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
Новый
случай
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Начать новый случай</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Нет модели для отправки.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Дайте имя каждой модели.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Подтвердите отправку моделей (%1): %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Ошибка при экспорте файла</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Отправить модели и продолжить с ними как с диагностическими</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>На модели «%1» всё ещё написано «%2». Чтобы изменить это, вернитесь на шаг назад и вырежьте текст заново.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>Модель «%1» не полая: за её стенками не нашлось места для полости.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Текст «%2» не вырезан на модели «%1».</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>На модели «%1» уже была надпись, поэтому текст «%2» не вырезан.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>Модель «%1» полая, и в ней нет сливного отверстия.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>Модель «%1» не полая: за её стенкой не нашлось места для сливного отверстия.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>В папке «upload» есть прежние модели с этим штрихкодом, они там останутся:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Уже отправлено и с тех пор не изменилось:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>На модели «%1» нет места для надписи, поэтому текст «%2» не вырезан.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Имя модели</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Имя модели для отправки</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Отправить модели</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Отправить случай в производство</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Новый
случай
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Начать новый случай</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 уже существует и может содержать другой случай.
Заменить его?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Ошибка при экспорте файла</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Нет модели для отправки.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Этот случай уже отправлен.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Всё равно отправить случай?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Дайте имя модели.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Чтобы вырезать зубы заново, ещё раз перейдите дальше с шага %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>У модели «%1» нет цоколя, а у другой челюсти он есть.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>В модели B у «%1» нет нового цоколя. Нажмите «Сегментация» на шаге %2, чтобы вырезать зубы заново.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Зубы модели B больше не вырезаны. Нажмите «Сегментация» на шаге %1, чтобы вырезать их заново.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>В модели B у «%1» нет нового цоколя.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Верхняя модель</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Нижняя модель</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Загрузить</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Загрузить обе модели</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Выбрать файл...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Файл</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Выберите файлы!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Штрихкод случая</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Штрихкод</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Доступ к преобразованиям</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Инфо</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Подсказки вкл./выкл.</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Авто</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Авторежим вкл./выкл.</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Настр.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Настройка авторежима</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Видео</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Видеоурок</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Ошибка</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Сначала введите штрихкод!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Штрихкод был отсканирован, когда открывалось или закрывалось окно, и прочитан не полностью. Отсканируйте его ещё раз.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Штрихкод «%1» отсканирован, но в этой работе для него нет поля.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Библиотеки каталога брекетов</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Установить набор</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Установить брекеты выбранной библиотеки на все зубы</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Сегментация</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>«Да» вернёт контуры, чтобы вырезать зубы заново.
«Нет» оставит зубы как есть.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Челюсти изменились с начала сегментации.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Точки этих зубов изменились после вырезания: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Зубы поступили уже вырезанными, без контуров для повторного вырезания, поэтому они остаются как есть.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Создать термомодель</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Объединить каждую челюсть с её брекетами</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Напечатать их тоже?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Сдвинуть модели до первого контакта зубов</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Без пересечений</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Наименьшее расстояние между зубами верхней и нижней челюстей</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Мин. расстояние</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PlaneSectionsToolsTab</name>
    <message>
        <source>Test</source>
        <translation>Тест</translation>
    </message>
    <message>
        <source>Calculate the sections</source>
        <translation>Рассчитать сечения</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Слева - Справа</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Спереди - Сзади</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Сверху - Снизу</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Задняя плоскость срезает зуб модели «%1» с правой стороны пациента.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Задняя плоскость срезает зуб модели «%1» с левой стороны пациента.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Ручная работа будет потеряна</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Этот шаг начнётся заново с «%1» в прежнем виде, а сделанное на следующих шагах затем повторится. То, что вы с тех пор изменили вручную, повторить нельзя, и оно будет потеряно.
Продолжить?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Выделенное на шаге %1 не отрезано и останется на моделях.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Продолжить?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Недостаточно памяти.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Не выполнено: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Ошибка</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Шаг %1 был изменён после нажатия «%2». Нажмите ещё раз, иначе модели останутся как есть.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Шаг %1 не обрезал цоколи, поэтому модели сохраняют их целиком.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Программа может замкнуть зубы там, где заканчивается их скан. Продолжить без недостающих частей?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>«%2» не удалось выполнить с текущими настройками шага %1, поэтому модели остались прежними. Измените шаг и нажмите ещё раз или продолжайте с ними.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Шаг %1 не обрезал цоколь «%2», поэтому эта модель сохраняет его целиком.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation>Контур</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Резать</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Конусы</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Исправить контуры зубов</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Разделить слитые зубы</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Сегментация</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Вырезать каждый зуб по его контуру</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Разрезать модель по жёлтому контуру</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Стереть контур</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Сбросить жёлтый контур</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Удалить мелкие
объекты</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Удалить отрезанные части</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Подготовка контуров...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Предупреждение</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Каждый вырезанный зуб вместо корня закрыт конусом. Перетащите ось выбранного зуба, чтобы наклонить её.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Ни у одного зуба нет контура, поэтому вырезать нечего.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Вернитесь на шаг назад и отметьте зубы или перейдите сразу к последнему шагу, чтобы экспортировать случай без отдельных зубов.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Зубы уже вырезаны.
Вернуть их контуры, чтобы исправить их и вырезать зубы заново?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Наклон влево/вправо</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Поворот вперёд/назад</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Поворот влево/вправо</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Сагиттальное смещение</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Трансверзальное смещение</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Смещение вверх/вниз</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Автовид</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Автоматический вид при повороте и смещении вкл./выкл.</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Поворот</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Отменить поворот/смещение</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Применить поворот/смещение</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Смещение</translation>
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
        <translation>В
с
ё

в

ц
е
н
т
р</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Переместить обе челюсти в центр</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation>Ц
е
н
т
р</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Центрировать обе челюсти по выбранной оси</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Мелкие шаги по выбранной оси</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Создать JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Создать JIGS, удерживающие каждый принятый брекет</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Толщина JIGS над самым высоким бугорком, в миллиметрах</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Высота JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Создание JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Ошибка создания JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>Не удалось создать JIGS</translation>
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
        <translation>Неожиданный ответ SMTP-сервера:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Не удалось отправить сообщение</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Сообщение отправлено</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Есть более новая версия, %1, но программа, которая её устанавливает, не запускается.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Она будет установлена после закрытия Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>градусов</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Поворот</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Смещение</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Неизвестный файл модели Kiru</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Файл модели обрезан.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>В файле модели больше треугольников, чем допускает случай.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Нижняя челюсть</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Верхняя челюсть</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Нижние вырезанные зубы</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Верхние вырезанные зубы</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Копия</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Зуб 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Зуб 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Зуб 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Зуб 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Зуб 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Зуб 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Зуб 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Зуб 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Зуб 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Зуб 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Зуб 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Зуб 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Зуб 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Зуб 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Зуб 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Зуб 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Зуб 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Зуб 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Зуб 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Зуб 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Зуб 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Зуб 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Зуб 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Зуб 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Зуб 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Зуб 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Зуб 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Зуб 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Зуб 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Зуб 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Зуб 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Зуб 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Неизвестный зуб</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Исходное положение</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Ручной сетап</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>версия</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Синий</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Коралловый</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Голубой</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Серый</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Зелёный</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Лаймовый</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Пурпурный</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Бордовый</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Тёмно-синий</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Оливковый</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Оранжевый</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Орхидея</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Розовый</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Сливовый</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Лиловый</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Красный</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Серебряный</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Томатный</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Бирюзовый</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Фиолетовый</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Жёлтый</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Белый</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Загрузка файла ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Загрузите свой файл zev с диска</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Проверка, все ли брекеты приняты</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Принятые брекеты зелёные. Чтобы сдвинуть брекет, щёлкните по нему и тяните за стрелки или кольца; если он принят, сначала нажмите «Принять брекет» - это освободит его. Когда он встанет на место, примите его снова.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Создание JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Проверка JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Убедитесь, что JIGS созданы правильно</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Экспорт JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Выберите папку и задайте имена файлов</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Настройка</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Проверьте модель</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Настройка правильной окклюзии</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Настройка правильной окклюзии&lt;/u&gt;&lt;br&gt;Задайте нужное соотношение челюстей и при необходимости закройте промежуток между ними кнопкой «Сдвинуть модели до первого контакта зубов»&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Положение верхней и нижней челюстей в пространстве</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Положение верхней и нижней челюстей в пространстве.&lt;/u&gt;&lt;br&gt;При виде спереди верхняя челюсть должна стоять над нижней, передними зубами к вам, а жевательные поверхности - горизонтально. От этого зависят следующие шаги, прежде всего цоколи. Если челюсть стоит неправильно, панель подскажет, как её повернуть. Галочка сохраняет поворот и смещение, и поля снова начинают с 0; крестик отменяет их.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Область цоколей</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Измерения</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Создание контуров для сегментации зубов</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Создание контуров для сегментации зубов&lt;/u&gt;&lt;br&gt;контуры создаются автоматически из точек, добавленных на шаге 6.&lt;br&gt;&lt;br&gt;Исправление неверных контуров:&lt;br&gt;- Выберите вкладку «Контур» и нужный зуб на схеме,&lt;br&gt;измените контур, перетаскивая точки на модели левой кнопкой мыши&lt;br&gt;или&lt;br&gt;удалите контур кнопкой «Убрать», отметьте не менее 4 точек нового контура (правой кнопкой мыши) и нажмите «Создать»&lt;br&gt;&lt;br&gt;Если вокруг зубов есть отверстия или зубы соединены брекетами либо дугой, разделите их на вкладке «Резать»:&lt;br&gt;- создайте контур разреза 1 - 3 правыми щелчками (он появится жёлтым) и нажмите «Резать»&lt;br&gt;при необходимости&lt;br&gt;удалите ненужные отрезанные части модели кнопкой «Удалить мелкие объекты»&lt;br&gt;&lt;br&gt;«Конусы»: Каждый вырезанный зуб вместо корня закрыт конусом. Перетащите ось выбранного зуба, чтобы наклонить её.&lt;br&gt;&lt;br&gt;Начните сегментацию&lt;br&gt;кнопкой «Сегментация». Ещё одно нажатие вернёт контуры.&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Проверка объектов</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Убедитесь, что все объекты правильные</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Исправление анатомических точек на модели</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Преобразование моделей в файлы stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Начало работы с новым случаем</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Границы рабочих моделей элайнеров для 3D-печати</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Границы рабочих моделей элайнеров для 3D-печати&lt;/u&gt;&lt;br&gt;Две плоскости уже предложены. Правый щелчок по челюсти переносит её плоскость. Затем нажмите «Резать»: переход к следующему шагу сам не режет, а необрезанные модели требуют гораздо больше смолы.&lt;br&gt;Когда всё готово, перейдите к следующему шагу</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Маркировка рабочих моделей 3D-текстом на цоколях</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Маркировка рабочих моделей 3D-текстом на цоколях&lt;/u&gt;&lt;br&gt;Введите текст, по которому узнают модель.&lt;br&gt;Задайте размер и глубину текста.&lt;br&gt;Укажите место текста правым щелчком.&lt;br&gt;Следующие модели серии будут пронумерованы автоматически.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Параметры элайнеров</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Параметры элайнеров&lt;/u&gt;&lt;br&gt;Наибольшее перемещение и поворот зуба за один этап.&lt;br&gt;Наибольшее планируемое значение IPR.&lt;br&gt;Создайте этапы кнопкой «Создать этапы» или перейдите к следующему шагу.&lt;br&gt;Этапы создаются по заданным параметрам. Это может занять некоторое время.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Настройка перемещений зубов</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Положение верхней и нижней челюстей в пространстве.&lt;/u&gt;&lt;br&gt;При виде спереди верхняя челюсть должна стоять над нижней, передними зубами к вам, а жевательные поверхности - горизонтально. От этого зависят следующие шаги, прежде всего цоколи. Если челюсть стоит неправильно, панель подскажет, как её повернуть. Галочка сохраняет поворот и смещение, и поля снова начинают с 0; крестик отменяет их.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Подготовка модели к добавлению цоколей</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Добавление цоколей к моделям</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Добавление цоколей к моделям&lt;/u&gt;&lt;br&gt;Вертикальная красная линия показывает направление средней линии.&lt;br&gt;Две линии сзади моделей показывают направления цоколей, которые будут добавлены.&lt;br&gt;Если линии направлены вверх (как зубы), используйте инструмент «Сменить направл.».&lt;br&gt;Нажмите «Добавить цоколь».&lt;br&gt;- клавиша «W» показывает 3D-сетку&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Когда режим «Авто» включён, остальные шаги (5 - 9) могут выполняться автоматически по настройкам.&lt;br&gt;&lt;br&gt;Можно также перейти сразу к шагу 9 и отправить модели на преобразование без обработки.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Разрез плоскостями</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Обрежьте цоколи по своему проекту&lt;/u&gt;&lt;br&gt;Задайте положение плоскостей; они отрежут лишние части моделей.&lt;br&gt;Режьте выбранной плоскостью или всеми сразу: переход к следующему шагу сам не режет.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Создание полой модели</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Отверстия для полых моделей</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Маркировка моделей 3D-текстом на цоколях</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Маркировка моделей 3D-текстом на цоколях&lt;/u&gt;&lt;br&gt;Введите подходящий текст для каждой модели.&lt;br&gt;Задайте размер текста.&lt;br&gt;Укажите место текста правым щелчком.&lt;br&gt;Нажмите «Вырезать 3D-текст». Когда всё готово, перейдите к следующему шагу.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Создание модели THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Экспорт модели для термоформования</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Убедитесь, что модель правильная</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Обработано</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Выделение по контуру...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Зуб:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Зуб: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Фантом)</translation>
    </message>
    <message>
        <source>implant</source>
        <translation>имплантат</translation>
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
        <translation>Передний</translation>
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
        <translation>Высота зубов</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Симметрия</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>Индекс PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>От точки до точки</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Отрезок</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Площадь сегмента</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Угол</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>От точки до плоскости</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Опорная точка</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Резцовое перекрытие</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Сагиттальная щель</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Направляющая</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Сагиттальная плоскость</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Фронтальная плоскость</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Горизонтальная плоскость</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>смещение</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Анамнез</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Диагноз</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Объект</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Проверьте модель&lt;/u&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Можно также перейти сразу к шагу 10 и отправить модели на преобразование без обработки.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Область цоколей&lt;/u&gt;&lt;br&gt;Задайте положение верхней и нижней плоскостей на виде спереди (правый щелчок по верхней модели, при желании и по нижней)&lt;br&gt;Задайте положение задней плоскости на окклюзионном виде (правый щелчок по верхней или нижней модели)&lt;br&gt;&lt;br&gt;&lt;u&gt;Создайте цоколи&lt;/u&gt;&lt;br&gt;Кнопкой «Добавить цоколь».&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Создание полой модели&lt;/u&gt;&lt;br&gt;Если модель предназначена для 3D-печати, очень полезно сделать её полой.&lt;br&gt;Это может сберечь много материала при печати.&lt;br&gt;Задайте толщину модели [мм].&lt;br&gt;Нажмите «Сделать полой».&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Когда режим «Авто» включён, остальные шаги (7 - 9) могут выполняться автоматически по настройкам.&lt;br&gt;&lt;br&gt;Можно также перейти сразу к шагу 9 и отправить модели на преобразование без обработки.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Отверстия для полых моделей&lt;/u&gt;&lt;br&gt;Через отверстия жидкость вытекает при 3D-печати. Они должны быть в цоколях под пустотами.&lt;br&gt;Задайте радиус и глубину отверстий.&lt;br&gt;Укажите места отверстий правыми щелчками.&lt;br&gt;[Отверстия: отметить правым щелчком, переместить перетаскиванием, удалить мышью + ctrl]&lt;br&gt;Нажмите «Вырезать отверстия».&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Когда режим «Авто» включён, остальные шаги (8 - 9) могут выполняться автоматически по настройкам.&lt;br&gt;&lt;br&gt;Можно также перейти сразу к шагу 9 и отправить модели на преобразование без обработки.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Проверка модели для термоформования</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Загрузка ранее выполненных преобразований&lt;/u&gt;&lt;br&gt;Нажмите на облако и войдите в свою учётную запись.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Производственный сервис&lt;/u&gt;&lt;br&gt;Программа отправки передаёт файлы и сообщает об успехе. Нужны подключение к интернету и предоплаченные кредиты.&lt;br&gt;Дождитесь письма со ссылкой на преобразования.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS - это шина для 3D-печати, которая переносит брекеты на их места на зубах. Нажмите «Создать JIGS». Она удерживает только принятые, то есть зелёные брекеты.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Начало нового случая&lt;/u&gt;&lt;br&gt;Введите штрихкод случая.&lt;br&gt;Откройте скан верхней челюсти в верхнем списке, а скан нижней челюсти - в нижнем. Достаточно одной челюсти. Рабочую копию можно открыть в любом из списков.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;&lt;u&gt;Настройка&lt;/u&gt;&lt;br&gt;Лампочка включает и отключает подсказки, которые появляются при наведении мыши на элемент управления.&lt;br&gt;Ctrl + S сохраняет рабочую копию на каждом шаге.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Отметьте анатомические точки на модели&lt;/u&gt;&lt;br&gt;Они нужны для сегментации зубов и автоматических анализов.&lt;br&gt;Если ни то, ни другое не требуется, перейдите сразу к последнему шагу: без отметок зубы нельзя вырезать.&lt;br&gt;Правый щелчок отмечает точку, перетаскивание левой кнопкой вращает модель, клавиша Tab переходит к следующему зубу.&lt;br&gt;Зуб считается отсутствующим и остаётся красным, пока он не отмечен. Зуб, которого нет, пропустите клавишей Tab. Двойной щелчок по отмеченному зубу на схеме снова делает его отсутствующим.&lt;br&gt;Оранжевый цвет означает, что точки зуба вызывают сомнение: наведите мышь на зуб на схеме, чтобы узнать причину.&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Исправление анатомических точек на модели&lt;/u&gt;&lt;br&gt;При необходимости поправьте отмеченные ранее точки.&lt;br&gt;На отдельных зубах это можно сделать намного точнее.&lt;br&gt;Перетаскивайте точки выбранного зуба левой кнопкой мыши. Клавиша Tab переходит к следующему зубу.&lt;br&gt;Двойной щелчок по зубу на схеме отмечает его как отсутствующий (красный) или снова имеющийся.&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Экспорт случая&lt;/u&gt;&lt;br&gt;Задайте имя случая.&lt;br&gt;Нажмите «Отправить модели». Случай записывается в папку «models» и ещё раз в папку «upload» для производственного сервиса.&lt;br&gt;Начните новый случай кнопкой «Новый случай».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Начало нового случая&lt;/u&gt;&lt;br&gt;Откройте модель ZEV-Ortho с готовым сетапом и аттачментами, если они запланированы.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Настройка перемещений зубов&lt;/u&gt;&lt;br&gt;Нижние таблицы показывают:&lt;br&gt;зелёный квадрат - зуб перемещается настолько, насколько позволяет предел&lt;br&gt;светло-зелёный квадрат - он перемещается меньше&lt;br&gt;красный квадрат - он перемещается более чем на 5 % дальше предела. В новом плане это последний этап зуба: он больше предела не более чем на 20 %, чтобы не оставался крошечный этап&lt;br&gt;жёлтая точка - нужен IPR, в пределах допустимого&lt;br&gt;оранжевая точка - нужен IPR, больше допустимого&lt;br&gt;Перемещение зуба меняется в его столбце:&lt;br&gt;- перетащите квадрат левой кнопкой мыши на другой этап&lt;br&gt;- выделить несколько квадратов: shift + левая кнопка или удерживать правую кнопку&lt;br&gt;- ускорить или замедлить выделенные квадраты: ctrl + левая кнопка или удерживать среднюю кнопку&lt;br&gt;- задержите мышь на квадрате, чтобы увидеть его значения&lt;br&gt;- щёлкните правой кнопкой квадрат или номер зуба, чтобы распределить его перемещение по всем этапам или вернуть исходное (либо alt + правая и alt + левая кнопка)&lt;br&gt;- щёлкните правой кнопкой рядом с квадратами, чтобы отдать таблицам всё место или вернуть челюсти&lt;br&gt;&lt;br&gt;Верхние окна показывают:&lt;br&gt;- синим IPR, нужный на этом этапе&lt;br&gt;- красным наибольший IPR за всё лечение&lt;br&gt;&lt;br&gt;Действия:&lt;br&gt;Настройте перемещения в таблицах.&lt;br&gt;Если зубы пересекаются или требуют слишком большого IPR, немного сместите зуб (только на промежуточных этапах). Правый щелчок по зубу увеличивает окно, повторный уменьшает.&lt;br&gt;Кнопка рядом с «Построить» сохраняет сводку этапов в PDF для печати.&lt;br&gt;Нажмите «Построить», чтобы построить рабочие модели по плану, или перейдите к следующему шагу.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Экспорт моделей&lt;/u&gt;&lt;br&gt;Проверьте модели всех этапов: выбирайте их в списках или кнопками со стрелками.&lt;br&gt;Нажмите «Отправить модели». Все модели записываются в один файл zip в папке «upload». Прочитать его может только производственный сервис.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Начало нового случая&lt;/u&gt;&lt;br&gt;Введите штрихкод случая.&lt;br&gt;Откройте скан верхней челюсти в верхнем списке, а скан нижней челюсти - в нижнем. Достаточно одной челюсти.&lt;br&gt;Когда всё готово, перейдите к следующему шагу или сразу к последнему, чтобы экспортировать модели без обработки.&lt;br&gt;&lt;br&gt;&lt;u&gt;Настройка&lt;/u&gt;&lt;br&gt;Лампочка включает и отключает подсказки, которые появляются при наведении мыши на элемент управления.&lt;br&gt;Когда режим «Авто» включён, кнопка со стрелками по кругу выполняет шаги, отмеченные в «Настр.», начиная с шага 3.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Нажмите «Создать термомодель». Если некоторые брекеты не приняты, программа спросит, нужно ли напечатать и их.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Экспорт моделей&lt;/u&gt;&lt;br&gt;Задайте имена файлов.&lt;br&gt;Нажмите «Отправить модели». Каждая модель записывается в папку «upload»: как файл stl, который можно напечатать, и как файл stlx для производственного сервиса.&lt;br&gt;Начните новый случай кнопкой «Новый случай».&lt;br&gt;«#2»: Отправить модели и продолжить с ними как с диагностическими.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Подготовка моделей к добавлению цоколей&lt;/u&gt;&lt;br&gt;- Выделите лишнее и отрежьте его.&lt;br&gt;[Контур: щёлкайте правой кнопкой по скану вокруг того, что должно остаться, и замкните линию двойным правым щелчком. Выделится то, что лежит снаружи.]&lt;br&gt;[Кисть: перетаскивайте левой кнопкой, чтобы выделить, с Ctrl - чтобы добавить к выделению, с Alt - чтобы снять его.]&lt;br&gt;- Удалите мелкие отдельные части.&lt;br&gt;- Выровняйте края.&lt;br&gt;- Заполните мелкие отверстия.&lt;br&gt;[«Автоочистка» выполняет три последних действия.]&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Файл модели не вмещает весь этот случай. Будет потеряно:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Загрузка модели...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Сохранение модели...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>вложенные файлы</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>данные пациента</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>данные, неизвестные этой программе</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>дополнительные модели</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>объём КТ</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>записи открытого файла, не относящиеся ни к чему в случае</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>прочие поля в записях открытого файла</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>то, что предшествовало первой модели в открытом файле</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Файл исследования не вмещает весь случай. Будет потеряно:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>В файле модели больше объектов, чем допускает случай.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Раздел %1 файла модели повреждён.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>не указано</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>КТ добавлена к случаю.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Пациент: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Дата: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Размер в вокселях: %1 × %2 × %3</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Воксель: %1 × %2 × %3 мм</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Пропущено файлов: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>В файлах не указано положение срезов: объём может быть зеркально отражён.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Загрузка КТ</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>В этом файле нет раздела, которым он обычно заканчивается. Если файл был обрезан при копировании или отправке, часть случая отсутствует: проверьте, всё ли на месте.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Модели в этом файле не те, с которыми сохранено остальное его содержимое. Одной может не хватать, а то, что было с ними спланировано, пропущено: проверьте, всё ли на месте.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Модели в этом файле не те, с которыми он был сохранён. Одной может не хватать, или она может быть там дважды: проверьте, всё ли на месте.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Этот файл не такой, каким он был сохранён, и части случая может не хватать: проверьте, всё ли на месте.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Сохраните файлы КТ, чтобы её можно было снова добавить на первом шаге.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>точки края десны, похоже, лежат на коронке</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>на той же коронке отмечен зуб %1</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>он стоит не с той стороны от зуба %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>между ним и зубом %1 есть место для ещё одного зуба</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>он отмечен на другой стороне челюсти</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>он необычно широкий</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>он необычно узкий</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>не все его точки на своих местах</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>конец измерения его ширины лежит на десне</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>похоже, это %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>он шире, чем отмечено</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Видеоурок</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Это видео не установлено:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Подтверждение отправки</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Подтвердить</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Эти файлы этого случая устарели. Удалить их?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Запуск программы. Подождите...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Файл настроек повреждён в строке %1. Эта строка и всё после неё не используются.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Он оставлен как %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Ваши настройки сейчас недоступны:
%1
Они остаются без изменений. На этот раз программа начнёт со стандартных.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Ваши настройки не удаётся сохранить:
%1
В следующий раз программа начнёт с прежних.</translation>
    </message>
</context>
</TS>
