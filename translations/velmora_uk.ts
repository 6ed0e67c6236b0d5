<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="uk" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Пакування моделей...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>«%1» не вдається з&apos;єднати з моделлю.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Площина зрізу нічого не залишає від моделі.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>З напису «%1» не вдається створити літери.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Модель не була б замкненою.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Недостатньо пам&apos;яті.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>«%1» відламається від моделі. Поверніться до площин і розмістіть площину цієї щелепи далі від зубів.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Зуби верхньої щелепи не спрямовані вниз, тому її моделі не можуть отримати рівний цоколь. Поверніть щелепи в програмі, у якій зроблено цей сетап, і відкрийте його знову.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Зуби нижньої щелепи не спрямовані вгору, тому її моделі не можуть отримати рівний цоколь. Поверніть щелепи в програмі, у якій зроблено цей сетап, і відкрийте його знову.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>«%1» видно на моделі не повністю: він лежить у яснах або його зрізає площина. Перевірте його положення на цьому етапі та площину цієї щелепи.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Площини ріжуть коронки цих зубів: %1. Розмістіть площини ближче до цоколя правою кнопкою миші й ріжте знову.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>«%1» відламається від моделі: ясна цієї щелепи до нього не доходять. Перевірте його положення на цьому етапі або відскануйте щелепу з більшою ділянкою ясен навколо цього зуба.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>З літерами напису «%1» зуби відламаються від моделі. Поверніться до маркування й зменште їхню глибину або розмістіть їх в іншому місці правою кнопкою миші.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Частина без зубів трималася б лише на тонкій плівці й відламалася б. Поверніться до площин і зсуньте площину цієї щелепи на один-два міліметри.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Верхня щелепа в цьому сетапі порожниста, тому її моделі не можуть отримати цоколь. Зробіть сетап зі скану або із суцільної моделі.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Нижня щелепа в цьому сетапі порожниста, тому її моделі не можуть отримати цоколь. Зробіть сетап зі скану або із суцільної моделі.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>В обох щелеп у цьому сетапі той самий скан. Зробіть сетап заново, з правильним сканом для кожної.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Схоже, щелепи в цьому сетапі переплутано: нижні центральні різці ширші за верхні. Якщо це так, зробіть сетап заново, з правильним сканом для кожної.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Напис «%1» не лежить на цоколі. Поверніться до маркування й розмістіть його правою кнопкою миші або зменште його.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Зуб, що залишився в яснах із правого боку пацієнта, був би зрізаний або відламався б. Поверніться до площин і розмістіть площину цієї щелепи далі від зубів.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Зуб, що залишився в яснах із лівого боку пацієнта, був би зрізаний або відламався б. Поверніться до площин і розмістіть площину цієї щелепи далі від зубів.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Поруч із цими зубами ясна, щока або невирізаний зуб стоять вище за них: %1. Елайнер може там не підійти. Якщо це зуб, зробіть сетап заново й виріжте також його, щоб ясна навколо нього було обрізано. Якщо це ясна або щока, відріжте їх від скану й зробіть сетап заново.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Те, що стоїть за цими зубами, занурюється разом із ними як ясна, але може бути зубом: %1. Якщо це зуб, зробіть сетап заново й виріжте також його.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Щелепи цього сетапу нахилені, тому їхні моделі з одного боку набагато вищі, ніж з іншого. Щоб змінити це, поверніть щелепи в програмі, у якій зроблено цей сетап, і відкрийте його знову.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Поруч із цими зубами стоїть невирізаний зуб, а ясна або щока вищі за нього: %1. Елайнер може там не підійти. Зробіть сетап заново й виріжте також той зуб, щоб ясна навколо нього було обрізано.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Аксіальна</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Сагітальна</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Корональна</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>Найбільші переміщення й поворот за етап мають бути більші за 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>За таких меж потрібно понад %1 етапів. Дозвольте більше переміщення або поворот.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Початкове положення верху</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Верхній елайнер - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Початкове положення низу</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Нижній елайнер - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Недостатньо пам&apos;яті.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Не вдається зняти відбиток.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Тримач одного з брекетів не сягає решти.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Тримачі брекетів не вдається з&apos;єднати з рештою.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Вони розпалися б на частини.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Не вдається створити верхні JIGS.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Не вдається створити нижні JIGS.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Перевірте ці зуби: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Створення JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>Висота JIGS має бути від %1 до %2 мм.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Щелепу не вибрано.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Не вдається знайти оклюзійну площину. Для JIGS потрібні обидві щелепи в прикусі.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Точки для JIGS лежать на одній прямій.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>У каталозі немає брекета або його тримача для цих зубів: %1. Їхня бібліотека тут невідома.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>На вибраних щелепах не прийнято жодного брекета.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>На вибраних щелепах немає брекетів.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Для однієї щелепи JIGS будуються за її власними зубами: мають бути позначені точки одного переднього зуба й одного бічного з кожного боку.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Щелепи цього дослідження стоять не прямо або не звернені вперед. Поверніть їх у програмі, у якій його зроблено, і відкрийте його знову.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Тримачу одного з брекетів заважають ясна або сусідній зуб. Відсуньте від них брекет або звільніть його ще одним клацанням на «Прийняти брекет».</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Брекет стоїть повз свій зуб: %1. Поверніть його на зуб або звільніть його ще одним клацанням на «Прийняти брекет».</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Лінія</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Не вдається відкрити файл.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Файл не є ні сканом, ні випадком, ні файлом DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Файл DICOM пошкоджений або неповний.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Файл записано як big endian. Експортуйте серію як little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Файл стиснено методом RLE. Експортуйте серію без стиснення.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Файл стиснено методом JPEG із втратами. Експортуйте серію без стиснення.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Файл стиснено методом JPEG 2000. Експортуйте серію без стиснення.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Метод стиснення невідомий. Експортуйте серію без стиснення.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Пікселі такого типу не читаються.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>У файлі немає зрізів.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>У файлі не вказано розмір і положення пікселів.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Зрізи різняться напрямком або розміром пікселів.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Крок зрізів нерівномірний: деяких бракує або вони повторюються.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Недостатньо пам&apos;яті для об&apos;єму.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Видалення малих об’єктів...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Малі об’єкти</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>Видалено трикутників: %1</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Пошук отворів...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Видалення об&apos;єкта</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Ви справді хочете видалити </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Обчислення оклюзії...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Розділення об’єкта...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Створення набору брекетів...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Створення XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Перевірка перетинів
між зубами</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Брекети цих зубів із невідомої бібліотеки: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Немає брекетів для додавання до моделей.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Для цих зубів немає ясен: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Ці зуби або їхні брекети не торкаються моделі: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Брекети не вдається об&apos;єднати з «%1».</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Створення моделі для термоформування...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Попередження</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Забарвлення...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Контур уже створено</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Вкажіть щонайменше 4 точки</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Створення контуру зуба...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: контур не охоплює зуб. Перетягніть його точки або приберіть його й укажіть їх по черзі навколо зуба.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Розрізання...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Не вдалося розрізати модель за цим контуром.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Сегментація...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Додавання конусів...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Не вдалося вирізати зуби. Нічого не змінено.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Ці контури розімкнені або перетинають себе. Виправте або приберіть їх; нічого не змінено.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Не вдалося додати конуси. Нічого не змінено.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>З них не вийшли окремі замкнені об&apos;єкти. «Скасувати» поверне контури.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Створення тримача...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Оптимізація 3D-сітки</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Трикутників до: %1
Трикутників після: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Усе гаразд</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Сітка коректна!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Сітка некоректна</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Сітка некоректна. Перевірте дефектні ребра</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Розрахунок перетинів...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>«%1» перестане бути замкненою моделлю.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>З «%1» не виходить замкнена модель. Перевірте її положення й напрямок цоколя або обріжте рвані ділянки краю.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>Модель «%1» уже порожниста.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>З «%1» не вдається створити літери.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Текст «%1» не вдається з&apos;єднати з моделлю.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Текст «%1» не торкається моделі. Розмістіть його правою кнопкою миші.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Додавання тексту до об&apos;єкта...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Оптимізація сіток...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>два об&apos;єкти однієї частини, що стануть одним</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>частини старого файлу, яких ця програма не читає</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Верхня щелепа лежить на боці. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Нижня щелепа лежить на боці. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Обидві щелепи лежать на боці. Поверніть їх на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Верхня щелепа надто нахилена. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Нижня щелепа надто нахилена. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Обидві щелепи надто нахилені. Поверніть їх на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Верхня щелепа не обернена вперед. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Нижня щелепа не обернена вперед. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Обидві щелепи не обернені вперед. Поверніть їх на кроці %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° навколо %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> і </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>Модель «%1» не замкнена.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>Модель «%1» більше не можна змінити: у її файлі немає попередньої моделі.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Крізь «%1» проходить отвір. Перевірте положення площин і чи немає дірок у скані.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>Поверхня «%1» перетинає саму себе. Перевірте положення моделі або обріжте рвані ділянки краю.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Трикутники «%1» завеликі, щоб показати всі зуби. Експортуйте скан заново з вищою роздільною здатністю.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>«%1» містить обидві щелепи. Завантажте кожну з окремого файлу.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>Модель «%1» така тонка, що зуби відламаються. Скасуйте розріз і розмістіть площини далі від зубів.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Літери «%1» проходять крізь стінку. Скасуйте їх і зменште глибину або розмістіть їх в іншому місці правою кнопкою миші.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Зуб моделі «%1» з правого боку пацієнта має отвір, завеликий, щоб закрити його за формою зуба. Відскануйте зуб заново або, якщо ви його обрізали, скасуйте розріз.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Зуб моделі «%1» з лівого боку пацієнта має отвір, завеликий, щоб закрити його за формою зуба. Відскануйте зуб заново або, якщо ви його обрізали, скасуйте розріз.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>По зубах не видно, де перед. Якщо вузький кінець цоколя лежить не там, поверніть щелепи на 180° навколо Z на кроці %1 і створіть їхні цоколі заново.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>Модель «%1» повернули на %2° після того, як вона отримала цоколь. Поверніть її назад на кроці %3 або створіть її цоколь заново.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>Модель «%1» — тонка оболонка, як коронка чи елайнер. Якщо це скан щелепи, експортуйте його зі сканера ще раз як поверхню без товщини.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Щелепи не в оклюзії: одна лежить поруч з іншою, всередині неї чи далеко від неї або нахилена відносно неї. Налаштуйте їхню оклюзію на кроці 3 і створіть їхні цоколі заново.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Скасуйте розріз на кроці 5 і розмістіть його площини далі.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Перевірте положення щелепи й площин.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Зуб моделі «%1» з правого боку пацієнта зрізаний або закритий.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Зуб моделі «%1» з лівого боку пацієнта зрізаний або закритий.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>Альвеолярний гребінь моделі «%1» зрізаний там, де немає зубів.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>У моделі «%1» бракує великої частини того, що лежить між зубними рядами.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>Модель «%1» виходить на %2 мм за межі свого скана.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Верхня щелепа стоїть на цоколі криво. Поверніть її на кроці %2: %1. Потім створіть її цоколь заново.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Нижня щелепа стоїть на цоколі криво. Поверніть її на кроці %2: %1. Потім створіть її цоколь заново.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Обидві щелепи стоять на цоколях криво. Поверніть їх на кроці %2: %1. Потім створіть їхні цоколі заново.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>У скані «%1» щось виступає на %2 мм за зуби, наприклад щока або язик. Відріжте це від скану або відскануйте щелепу заново.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>В обох щелеп той самий скан. Завантажте для кожної правильний.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>У моделі «%1» є порожнина, до якої не доходить жоден отвір. Розмістіть отвір під нею і зробіть його достатньо глибоким.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Зуби моделі «%1» мають корені. Експортуйте щелепу без них або завантажте її скан.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>Модель «%1» стояла б лише на малій частині свого цоколя. Відріжте те, що виступає під ним, або розмістіть площину цоколя ближче до зубів.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Чи це скан прикусу? Тоді завантажте скан самої щелепи.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Зливний отвір моделі «%1» проходить крізь стінку. Скасуйте його і розмістіть в іншому місці правою кнопкою миші.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Задні сторони двох цоколів зміщені одна відносно одної на %1 мм, тому моделі, що стоять на них, показують хибну оклюзію. Створіть цоколі заново на кроці 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Щелепи не в оклюзії, тому задня площина залишає %1 мм порожньої пластини позаду моделі «%2». Завантажте їх в оклюзії або по одній.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>У «%1» не знайдено ні зубів, ні альвеолярного гребеня. Завантажте скан щелепи.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Верхня щелепа перевернута. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Нижня щелепа перевернута. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Обидві щелепи перевернуті. Поверніть їх на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Верхня щелепа перевернута. Якщо це скан нижньої, завантажте його як нижню. Інакше поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Нижня щелепа перевернута. Якщо це скан верхньої, завантажте його як верхню. Інакше поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Обидві щелепи перевернуті. Якщо їх переплутано, завантажте кожну на місце іншої. Інакше поверніть їх на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Щелепи переплутано: кожна має форму іншої. Завантажте кожен скан на місце іншого.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>«%1» завантажено як верхню щелепу, але він має форму нижньої. Якщо це вона, завантажте його як нижню щелепу.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>«%1» завантажено як нижню щелепу, але він має форму верхньої. Якщо це вона, завантажте його як верхню щелепу.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«%1» закінчується посередині зуба з лівого боку пацієнта. Відскануйте зуб повністю або відріжте його залишок від скану.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«%1» закінчується посередині зуба з правого боку пацієнта. Відскануйте зуб повністю або відріжте його залишок від скану.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Останні зуби «%1» відскановано не повністю, і їх закрила програма. Це не шкодить, якщо вони вам не потрібні.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Останній зуб «%1» з лівого боку пацієнта відскановано не повністю, і його закрила програма. Це не шкодить, якщо він вам не потрібен.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Останній зуб «%1» з правого боку пацієнта відскановано не повністю, і його закрила програма. Це не шкодить, якщо він вам не потрібен.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Верхня щелепа не лежить рівно на своєму цоколі. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Нижня щелепа не лежить рівно на своєму цоколі. Поверніть її на кроці %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Обидві щелепи не лежать рівно на своїх цоколях. Поверніть їх на кроці %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Зуби «%1» висять поруч із цоколем. Обріжте рвані ділянки краю її скану.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Зуби «%1» висять поруч із цоколем. Скасуйте його і поставте його точки на обох кінцях дуги та на передніх зубах.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Нижній бік моделі «%1» нерівний, і модель хиталася б. Розмістіть площину цоколя ближче до зубів.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>Модель «%1» має спереду тонку частину, яка відламалася б. Обріжте рвані ділянки краю її скану.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>Модель «%1» має з правого боку пацієнта тонку частину, яка відламалася б. Обріжте рвані ділянки краю її скану.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>Модель «%1» має з лівого боку пацієнта тонку частину, яка відламалася б. Обріжте рвані ділянки краю її скану.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Зливний отвір моделі «%1» відкриває лише щілину порожнини. Скасуйте його і розмістіть в іншому місці правою кнопкою миші.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Зуби моделі «%1» — заглиблення: це відбиток, або її трикутники обернені всередину. Експортуйте її як щелепу з програми сканера.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Моделі вже мають свої брекети.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Верхня модель з брекетами</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Нижня модель з брекетами</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Деякі літери «%1» лежать повз цоколь або над отвором у ньому. Скасуйте їх і введіть коротший текст, зменште їх або розмістіть в іншому місці правою кнопкою миші. З порожнім текстом модель залишиться без літер.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Щелепи зсунули одну відносно одної на %1 мм після того, як вони отримали цоколі. Перевірте їхню оклюзію на кроці 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Якщо після повороту щелепи не в оклюзії, завантажте їх в оклюзії або по одній.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Щось, що пацієнт прикусив, наприклад силікон, закриває зуби однієї з щелеп. Відскануйте цю щелепу без цього.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>Модель «%1» відскановано лише зверху, тому в її зубів немає бічних сторін. Відскануйте її з кількох сторін.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Зуби моделі «%1» з правого боку пацієнта відскановано не до ясен. Відскануйте їх там і збоку.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Зуби моделі «%1» з лівого боку пацієнта відскановано не до ясен. Відскануйте їх там і збоку.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Моделі не змикаються: те, що виступає поруч із зубами «%1», наприклад ясна, щока або скан-маркер, утримує їх на відстані %2 мм. Відріжте це від скану або відскануйте щелепу заново.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>Модель «%1» повернули на %2° після того, як вона отримала цоколь. Створіть її цоколь заново на кроці %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Скасуйте те, що було відрізано вручну.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Щоб щось відрізати, виділіть це пензлем на кроці 3 і натисніть «Відрізати виділене».</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Щоб обрізати скан, завантажте його в розділі «Робочі моделі для 3D-друку», обріжте його там на кроці 3 і збережіть робочу копію (Ctrl+S). Цю копію можна завантажити тут.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>Модель «%1» складається з кількох частин, які не з&apos;єднуються. Відріжте окремі частини або відскануйте щелепу заново цілою.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Немає жовтого контуру, за яким можна різати. Клацайте правою кнопкою поруч із зубом, доки він не з’явиться.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Контури цих зубів проходять упоперек коронки або заходять у проміжок поруч із нею. «Скасувати» поверне їх: перетягніть їхні точки до краю ясен.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>У моделі «%1» немає місця для порожнини за стінками завтовшки %2 мм. Зробіть стінки тоншими або продовжуйте з моделлю, якою вона є.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Без цього повороту вона стояла б рівно.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Брекети цих зубів частково лежать у яснах, і капа погано їх триматиме: %1. Відкрийте дослідження, у якому вони стоять ближче до різальних країв.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Площини надто близько до зубів моделі «%1»: частина моделі відсутня або відламається.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Брекети цих зубів стоять наполовину повз них: %1. Відкрийте дослідження, у якому вони встановлені на свої зуби.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Відріжте від скана те, що лежить поруч із зубами, наприклад губу або щоку, і перевірте положення щелепи.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Площини нічого не залишають від «%1». Відцентруйте щелепи або посуньте площини.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>«%1» розпадається на частини. Відсуньте жовту площину від зубів або видаліть окремі частини.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Не вдається замкнути цоколь «%1». Перевірте положення щелеп і площин.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>Модель «%1» порожниста й не може отримати інший цоколь. Завантажте скан, з якого її зроблено, або продовжуйте з тим цоколем, який вона має.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Цоколь замінює велику частину ясен «%1». Відсуньте жовту площину від зубів.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>Модель «%1» розпиляна на окремі зуби й не може отримати інший цоколь. Завантажте скан, з якого її зроблено, або продовжуйте з тим цоколем, який вона має.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Зуби цієї моделі вирізано, тому вона не може отримати новий цоколь. Завантажте скани, з яких її зроблено.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Зуби цієї моделі вирізано, тому вона не може отримати новий цоколь. Виберіть «%1» у списку моделей.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Не вдається прочитати файл.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Недостатньо пам&apos;яті для цієї моделі.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Формат файлу не відповідає його назві.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Не вдається розібрати заголовок.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Числа бракує або його записано хибно.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Цього тут бути не повинно.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Грань посилається на вершину, якої немає у файлі.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Файл обривається передчасно.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>У заголовку заявлено більше, ніж є у файлі.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Кількість трикутників не відповідає розміру файлу.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Надто глибока вкладеність груп.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>У моделі забагато трикутників.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>У файлі немає трикутників.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Жоден трикутник у файлі не має придатних координат.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Рядок %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Байт %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Довжина цієї моделі %1 мм, а щелепа не може бути такого розміру. Можливо, у файлі використано іншу одиницю вимірювання.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Модель або її частина міститься в цьому іншому файлі.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Паралелепіпеди, тіла видавлювання та подібні фігури пропускаються: читаються лише сітки.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Зуби в цьому файлі відскановано двічі, і два скани не збігаються. Модель має зовнішню поверхню обох, тому ці зуби можуть бути завеликими. Завантажте файл лише з одним їхнім сканом.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Модель не завантажено</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Розрахунок відстаней для елайнерів</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Розрахунок етапу</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Розрахунок: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> верхній етап </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> нижній етап </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Немає зубів</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Немає елайнерів</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Немає сетапу</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Розрахунок сепарації для </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Об&apos;єкт не знайдено</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>Інфо</translation>
    </message>
    <message>
        <source>version</source>
        <translation>версія</translation>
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
        <translation>Закриває це вікно</translation>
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
        <translation>Хірургічний шаблон</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Вийти</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Забуває пароль</translation>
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
        <translation>Завантажити</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Запам&apos;ятати мене</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Увійти</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Логін</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>Адреса ел. пошти вашого облікового запису</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Пароль</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>До завершення програми</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Показує, що сервіс виготовив для цього облікового запису</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Час очікування сервера минув.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Неправильний пароль.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Неправильне ім&apos;я користувача.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Під час обробки запиту сталася невідома помилка.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Виробничий сервіс не налаштовано.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Сервер не може підтвердити свою справжність. Йому нічого не надіслано.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Виробничий сервіс не налаштовано: у налаштуваннях немає придатних ключів</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Помилка з&apos;єднання із сервером</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Сервіс відхилив обліковий запис для надсилання</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Помилка сервера. Зверніться до підтримки</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Перебіг лікування</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>До обох щелеп</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>До верхньої щелепи</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>До нижньої щелепи</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Вибір моделей для обробки</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Робочі моделі
для 3D-друку</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Створення робочої моделі: від початкового скану до моделі, готової до 3D-друку.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Діагностичні
моделі</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Створення ортодонтичної моделі у стандарті ZEV-Ortho: від робочої моделі до повних діагностичних даних.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Непряма фіксація
за допомогою JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Створює JIGS з моделі ZEV-Ortho з брекетами: надруковану на 3D-принтері шину, яка переносить брекети на їхні місця на зубах.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Непряма фіксація
термоформуванням</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Підготовка робочої моделі з установленими брекетами для 3D-друку на основі діагностичної моделі ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Планування
елайнерів</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Планування етапів лікування елайнерами і створення робочих моделей для 3D-друку на основі діагностичної моделі ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Почати вибрану роботу</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Завершити програму</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Знайдено автозбереження</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Перепрошуємо за останній збій програми. Вашу роботу збережено у файлі автозбереження. Відновити її?
Натисніть «Так», щоб завантажити її і продовжити роботу.
Натисніть «Ні», щоб видалити її.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Помилка завантаження</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Не вдається завантажити файл автозбереження. Його залишено як
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Випадок, відкритий під час завершення програми, збережено. Продовжити роботу з ним?
«Ні» видалить його.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc збереже випадок до наступного запуску.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Інші незавершені випадки:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Моделі та випадки (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>КТ, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Усі файли (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Скасувати</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Повторити</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Вигляд спереду</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Вигляд ззаду</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Вигляд зліва</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Вигляд справа</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Вигляд зверху</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Вигляд знизу</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Показати верхню щелепу</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Показати обидві щелепи</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Показати нижню щелепу</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Модель випадку, яку показано</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Модель %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A - відсканований випадок, B - копія з окремими зубами</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Задати найменшу відстань між зубами</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Задати дистальну сепарацію (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Задати мезіальну сепарацію (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Відстань:</translation>
    </message>
    <message>
        <source>Stripping:</source>
        <translation>Сепарація:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::JawFilePanel</name>
    <message>
        <source>Remove</source>
        <translation>Прибрати</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Прибрати цю модель із випадку</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Файл: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Додати КТ</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Вибрати один файл КТ для цього випадку</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Верхня щелепа</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Нижня щелепа</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Зміна мови</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Мова програми</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Застосувати</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Використовувати вибрану мову</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Скасувати</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Залишити мову без змін</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Довжина</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>усі точки позначено; далі клавішею Tab</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>позначте вестибулярний край ясен</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>позначте оральний край ясен</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>позначте різальний край</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>позначте щічний горбок</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>позначте оральний горбок</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>позначте другий кінець</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>позначте перший кінець</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>позначте точку між центральними різцями</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Зуб %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Вимірювання %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Прийняти брекет</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Прийняти всі</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Прийняті брекети зелені. Якщо це не так, прийміть їх вручну.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Прийняти вибраний брекет або звільнити його для виправлення</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Прийняти всі брекети на їхніх місцях</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Створити</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Прибрати</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Зсувати точок</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Провести контур вибраного зуба через указані точки</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Прибрати контур вибраного зуба, щоб указати новий</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Скільки точок з кожного боку рухається за перетягуваною</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Зуб %1. Подвійне клацання позначає його як відсутній або знову наявний.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Зуб %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Довжина дуги від лінії між першими премолярами</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Ширина дуги між зубами %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Початок</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Розподілити переміщення зуба %1 на всі етапи</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Повернути переміщення зуба %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Від %1 до %2</translation>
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
        <translation>Показати або сховати знімок випадку</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Знімки</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Двічі клацніть знімок, щоб показати його</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Не вдається прочитати цей знімок.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Налаштування авторежиму</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Видалити дрібні об&apos;єкти</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Заповнити дрібні дірки</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Вирівняти краї</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Додати цоколь</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Розріз площинами</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Створити порожнину</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Вирізати отвори</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Вирізати 3D-текст</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Надіслати моделі</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>«Авто» виконує позначені кроки
і зупиняється на першому непозначеному.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Крок %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>Ні, назад</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Так, далі</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Вимірювання</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Перевірте, чи правильні
всі вимірювання</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Продовжити із зубами, як їх розмічено</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Повернутися до розмітки зубів</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Анатомічні точки зуба %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Ширина зуба %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>У цих зубів позначено не всі точки: %1.</translation>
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
        <translation>Заголовок кроку</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Опис кроку</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>ДОВІДКА</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Крок %1 з %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>На початковий екран</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>До першого кроку - завантаження моделей</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>До попереднього кроку</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>До наступного кроку</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Виконати кроки автоматично</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>До останнього кроку - надсилання</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Відкрити посібник на цьому кроці</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>ДОВІДКА</translation>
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
        <translation>Закрити випадок?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Ви справді хочете закрити цей випадок?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Зберегти файл моделі як</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Файл моделі (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 уже існує.
Замінити його?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Помилка збереження</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Помилка під час збереження файлу моделі</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Пошук отворів...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Немає випадку для збереження.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Показати всю довідку до цього кроку</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Виправлення</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Клавіша T виправила моделі. Заповнено дірок: %1. «Скасувати» поверне все як було.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Клавіша T заповнює дірки в моделях. Їх немає.</translation>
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
        <translation>Помилка завантаження</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Помилка під час завантаження файлу</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>КТ</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Інший скан</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Це скан іншого пацієнта?
«Так» почне новий випадок. «Ні» залишить цей випадок, але без роботи, виконаної на попередньому скані цієї щелепи.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Прибрати</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Разом зі щелепою зникне вся робота, виконана на ній, і повернути її буде неможливо.
Прибрати цю щелепу?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Штрихкод</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Файли випадку з цим штрихкодом уже є:
%1
Замінити їх?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Усю роботу над ним буде втрачено, крім збереженої в робочій копії (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Цей випадок має штрихкод «%1», але перед його відкриттям було введено «%2».
Зробити «%2» його новим штрихкодом?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Штрихкод «%1» не той, що був у цього випадку.
Це штрихкод наступного пацієнта? «Так» почне з ним новий випадок, «Ні» надасть його цьому випадку.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Це скан іншого пацієнта?
«Так» почне новий випадок. «Ні» додасть його до цього випадку.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Не вдалося записати звіт.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Модель не передано на обробку</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Експорт об&apos;єкта</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Файл експортовано</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Підтвердьте надсилання «%1»</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Файл «%1» уже експортовано, він чекає на надсилання. Перевірте з&apos;єднання з інтернетом.
Надіслати його ще раз?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Файл «%1» уже надіслано. Перевірте пошту. У разі проблем зверніться до підтримки.
Надіслати його ще раз?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Об&apos;єкт експортовано. Не вимикайте комп&apos;ютер до наступного повідомлення.
Перевірте пошту протягом години</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Експорт завершено</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Помилка експорту</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Помилка під час експорту файлу</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Експорт файлу STLX для надсилання...</translation>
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
        <translation>Модель не завантажено</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Немає збережених положень</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Немає зубів</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Щелепа не може мати понад %1 моделей.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Верхня щелепа не має ясен.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>Нижня щелепа не має ясен.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Випадок ще не має етапів.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Об&apos;єднання</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Помилка пам&apos;яті</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Помилка під час виділення пам&apos;яті</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Показати</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Вихід</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Сховати</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Робота триває</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Текст на верхній моделі</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Текст на нижній моделі</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Текст зверху:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Текст знизу:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Вирізати 3D-текст</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Вирізати 3D-текст</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Задати висоту тексту</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Задати глибину тексту</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Розмір</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Глибина</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Вирізання тексту...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Додати цоколь (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Створити цоколі повністю:
1 - Зріз жовтою
2 - Витягнути
3 - Зріз ззаду
4 - Додати цоколь
5 - Замкнути цоколі</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Положення задньої площини</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Лінія зрізу цоколя за площиною</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Лінія зрізу цоколя, змінювана точками</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Зріз жовтою</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Лише обрізати модель за контуром</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Витягнути</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Лише витягнути моделі</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Зріз ззаду</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Лише обрізати задньою площиною</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Додати цоколь</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Лише додати цоколі</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Замкнути цоколі</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Лише замкнути цоколі</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Не вдалося додати цоколі.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Зріз жовтою</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Зріз за контуром</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Перевірте нові моделі, перш ніж іти далі.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Вирізати отвори</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Вирізати отвори</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Задати радіус отворів</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Задати глибину отворів</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Розставити
автоматично</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Розставити отвори автоматично</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Прибрати
отвори</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Прибрати отвори</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Радіус</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Глибина</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Створення отворів...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>«%1»: немає місця для отворів, які відкрили б лише порожнину моделі. Спробуйте інший радіус або іншу глибину.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>У моделях немає закритої порожнини, тому отвори їм не потрібні.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Створити порожнину</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Створити порожнину</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Задати товщину</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Товщина</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Створення порожнини...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Додати цоколь</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Додати цоколь моделі</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Змінити
напрямок
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Змінити напрямок цоколя</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>«%1» не лежить навколо середньої лінії. Відцентруйте модель на кроці позиціювання.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Для цоколя «%1» потрібні три точки: на обох кінцях дуги та на передніх зубах.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Створення цоколя...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>Модель «%1» ще не має цоколя. Для наступного кроку всі моделі мають бути закриті.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Одна зі щелеп ще не має цоколя. Виберіть її вгорі й натисніть «Додати цоколь».</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Завантажити випадки вашого облікового запису</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Показати відеоурок</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>У цій моделі немає окремих зубів. Для елайнерів потрібен випадок із сетапом.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Щоб продовжити, відкрийте випадок із сетапом.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Відео</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersExportTab</name>
    <message>
        <source>Models of the upper jaw</source>
        <translation>Моделі верхньої щелепи</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Моделі нижньої щелепи</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Попередня модель</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Наступна модель</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Надіслати моделі</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Надіслати моделі всіх етапів</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Для поточного плану немає моделей. Поверніться на крок назад і побудуйте їх.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Підтвердьте надсилання роботи</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Помилка під час експорту файлу</translation>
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
        <translation>Перемістити зуби з початкового положення в кінцеве</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Початкове положення</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Кінцеве положення</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Параметри елайнерів</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Макс. зміщення за етап [мм]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Макс. поворот за етап [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Макс. сепарація [мм]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Етапи елайнерів:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Створити етапи</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Верхня щелепа: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> ет.</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Нижня щелепа: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Ці зуби не мають опорних точок, тому їх переміщення не можна поділити на етапи: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Жоден зуб не переміщується з початкового положення в кінцеве. Виберіть на кроці 1 модель із сетапом.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Етапи було змінено вручну. Ці зміни буде втрачено.
Продовжити?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Різати</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Обрізати площинами</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Скинути переріз</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Верхня площина не перетинає ясен. Розмістіть її правою кнопкою миші.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Нижня площина не перетинає ясен. Розмістіть її правою кнопкою миші.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Але елайнери не прилягають там, де зуб не відскановано.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Розмір літер</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Глибина літер</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>З нього починається кожен напис</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Номер пацієнта</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Розмір</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Глибина</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Вирізання тексту...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Літери напису «%1» проходять крізь цоколь. Зменште їхню глибину або розмістіть напис в іншому місці правою кнопкою миші.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Напис «%1» не лежить на цоколі. Розмістіть його правою кнопкою миші, скоротіть його або зменште літери.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Написи починаються з «%1» із назви «%2». В інших пацієнтів може бути те саме: введіть номер пацієнта на кроці %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Написи починаються з «%1» із назви «%2». В інших пацієнтів може бути те саме: введіть номер пацієнта.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Назва й дата</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Скасувати</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Назва випадку:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Початкове положення</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Кінцеве положення</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Етапи верхньої щелепи</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Етапи нижньої щелепи</translation>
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
        <translation>Етап верхньої щелепи</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Етап нижньої щелепи</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Обидві</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Етап обох щелеп</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Попередній етап обох щелеп</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Наступний етап обох щелеп</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Додати рядок</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Додати етап, на якому зуби не переміщуються</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Без порожніх</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Прибрати останні етапи, на яких зуби не переміщуються</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Обчислити сепарацію</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Виміряти всі контакти на всіх етапах</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Побудувати</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Побудувати моделі елайнерів</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Зберегти й створити PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Зберегти як ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Зберегти файл PDF як</translation>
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
        <translation>Зберегти файл моделі як</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Файл моделі (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Помилка збереження</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Помилка під час збереження файлу моделі</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>На цих етапах не переміщується жоден зуб верхньої щелепи: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>На цих етапах не переміщується жоден зуб нижньої щелепи: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 на етапі %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Ці зуби переміщуються або повертаються більше, ніж дозволяють межі етапу: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Ці зуби входять у невирізаний зуб або в ясна, і в їхніх моделях бракує цієї частини: %1. Зсуньте їх менше або зробіть сетап заново й виріжте також той зуб.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Брекети цих зубів із невідомої бібліотеки: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>У цьому файлі немає брекетів. Відкрийте дослідження (.zev), у якому брекети встановлено на зуби.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Брекети цих зубів не прийнято: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Брекети цих зубів не мають положення, їх пропущено: %1. Щоб мати і їх, відкрийте дослідження, у якому вони встановлені на свої зуби.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>На верхній щелепі немає брекетів.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>На нижній щелепі немає брекетів.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Брекетів цих зубів немає на моделі: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Брекети вже є частиною моделей. Відкрийте дослідження (.zev), у якому їх встановлено на зуби.</translation>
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
        <translation>Об&apos;єкти випадку; позначені показано</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Дає змогу бачити крізь вибраний об&apos;єкт</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Прозорість</translation>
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
        <translation>Пензель</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Виділити ділянку пензлем</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Задати ширину пензля</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Розмір пензля:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Зняти виділення</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Обернути виділення</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Відрізати виділене</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Спростити
3D-сітку</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Зменшити кількість трикутників</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Видалити дрібні окремі об&apos;єкти</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Вирівняти краї</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Заповнити дрібні дірки</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Авто-
очищення
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Видалити дрібні об&apos;єкти, заповнити дрібні дірки та вирівняти краї</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Заповнення дрібних дірок...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Вирівнювання країв...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Клацайте правою кнопкою по скану навколо того, що має лишитися, і замкніть лінію подвійним правим кліком</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>На вибраних щелепах не виділено нічого, що можна відрізати. Замкніть контур подвійним правим клацанням.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Положення задньої площини</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Обрізати задньою площиною</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Положення площини цоколя верхньої моделі</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Обрізати площиною цоколя верхньої моделі</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Положення площини цоколя нижньої моделі</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Обрізати площиною цоколя нижньої моделі</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Обрізати всіма площинами</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Поворот задньої площини</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Нахил площин верхнього й нижнього цоколів</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Повороти</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Різати</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Відрізати інший бік</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Зріз червоною площиною...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Зріз синьою площиною...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Зріз зеленою площиною...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Подвійне клацання знову вирівнює площину</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Розріз усіма площинами...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Різати</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Розрізати модель</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>Верхній JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Назва файлу верхніх JIGS</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>Нижній JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Назва файлу нижніх JIGS</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Звіт XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Назва файлу зі списком брекетів</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Експорт JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Записати JIGS і звіт</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Файли буде записано до цієї папки:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>«%1» не є простою назвою файлу.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Два файли мали б назву «%1».</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Ці файли вже є. Замінити їх?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Помилка під час експорту файлу</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>JIGS ще немає: записано лише звіт.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Файли записано до цієї папки:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Папка...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Вибрати іншу папку для файлів</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Верхня щелепа не має JIGS для брекетів у їхньому теперішньому вигляді.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>Нижня щелепа не має JIGS для брекетів у їхньому теперішньому вигляді.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Файл «%1» у папці до них не підходить.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Ці файли належать до брекетів, які відтоді змінилися, і їх буде видалено:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Цей файл застарів, але його не вдається видалити:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Експорт файлу STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Верхня модель</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Назва верхньої моделі для надсилання</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Нижня модель</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Назва нижньої моделі для надсилання</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Надіслати моделі</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Надіслати моделі на перетворення</translation>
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
Новий
випадок
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Почати новий випадок</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Немає моделі для надсилання.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Дайте назву кожній моделі.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Підтвердьте надсилання моделей (%1): %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Помилка під час експорту файлу</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Надіслати моделі й продовжити з ними як з діагностичними</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>На моделі «%1» досі написано «%2». Щоб змінити це, поверніться на крок назад і виріжте текст знову.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>Модель «%1» не порожниста: за її стінками не знайшлося місця для порожнини.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Текст «%2» не вирізано на моделі «%1».</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>На моделі «%1» вже був напис, тому текст «%2» не вирізано.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>Модель «%1» порожниста й не має зливного отвору.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>Модель «%1» не порожниста: за її стінкою не знайшлося місця для зливного отвору.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>У теці «upload» є попередні моделі з цим штрихкодом, вони там залишаться:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Уже надіслано і відтоді не змінено:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>На моделі «%1» немає місця для напису, тому текст «%2» не вирізано.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Назва моделі</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Назва моделі для надсилання</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Надіслати моделі</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Надіслати випадок у виробництво</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Новий
випадок
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Почати новий випадок</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 уже існує й може містити інший випадок.
Замінити його?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Помилка під час експорту файлу</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Немає моделі для надсилання.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Цей випадок уже надіслано.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Усе одно надіслати випадок?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Дайте назву моделі.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Щоб вирізати зуби заново, ще раз перейдіть далі з кроку %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>Модель «%1» не має цоколя, а інша щелепа його має.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>У моделі B «%1» не має нового цоколя. Натисніть «Сегментація» на кроці %2, щоб вирізати зуби заново.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Зуби моделі B більше не вирізані. Натисніть «Сегментація» на кроці %1, щоб вирізати їх заново.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>У моделі B «%1» не має нового цоколя.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Верхня модель</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Нижня модель</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Завантажити</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Завантажити обидві моделі</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Вибрати файл...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Файл</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Виберіть файли!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Штрихкод випадку</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Штрихкод</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Доступ до перетворень</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Інфо</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Підказки увімк./вимк.</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Авто</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Авторежим увімк./вимк.</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Налашт.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Налаштування авторежиму</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Відео</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Відеоурок</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Помилка</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Спершу введіть штрихкод!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Штрихкод було відскановано, коли відкривалося або закривалося вікно, і прочитано не повністю. Відскануйте його ще раз.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Штрихкод «%1» відскановано, але в цій роботі для нього немає поля.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Бібліотеки каталогу брекетів</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Установити набір</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Установити брекети вибраної бібліотеки на всі зуби</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Сегментація</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>«Так» поверне контури, щоб вирізати зуби заново.
«Ні» залишить зуби як є.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Щелепи змінилися від початку сегментації.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Точки цих зубів змінилися після вирізання: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Зуби надійшли вже вирізаними, без контурів для повторного вирізання, тому вони залишаються як є.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Створити термомодель</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Об&apos;єднати кожну щелепу з її брекетами</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Надрукувати їх також?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Зсунути моделі до першого контакту зубів</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Без перетинів</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Найменша відстань між зубами верхньої та нижньої щелеп</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Мін. відстань</translation>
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
        <translation>Розрахувати перерізи</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Зліва - Справа</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Спереду - Ззаду</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Зверху - Знизу</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Задня площина зрізає зуб моделі «%1» з правого боку пацієнта.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Задня площина зрізає зуб моделі «%1» з лівого боку пацієнта.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Ручну роботу буде втрачено</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Цей крок почнеться знову з «%1» у попередньому вигляді, а зроблене на наступних кроках потім повториться. Те, що ви відтоді змінили вручну, повторити не можна, і його буде втрачено.
Продовжити?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Виділене на кроці %1 не відрізано, і воно залишиться на моделях.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Продовжити?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Недостатньо пам&apos;яті.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Не виконано: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Помилка</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Крок %1 було змінено після натискання «%2». Натисніть ще раз, інакше моделі залишаться як є.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Крок %1 не обрізав цоколі, тому моделі зберігають їх цілком.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Програма може замкнути зуби там, де закінчується їхній скан. Продовжити без частин, яких бракує?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>«%2» не вдалося виконати з поточними налаштуваннями кроку %1, тож моделі залишилися такими, як були. Змініть крок і натисніть ще раз або продовжуйте з ними.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Крок %1 не обрізав цоколь «%2», тому ця модель зберігає його цілком.</translation>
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
        <translation>Різати</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Конуси</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Виправити контури зубів</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Розділити злиті зуби</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Сегментація</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Вирізати кожен зуб за його контуром</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Розрізати модель за жовтим контуром</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Стерти контур</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Скинути жовтий контур</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Видалити
дрібні об&apos;єкти</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Видалити відрізані частини</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Підготовка контурів...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Попередження</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Кожен вирізаний зуб замість кореня закрито конусом. Перетягніть вісь вибраного зуба, щоб нахилити її.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Жоден зуб не має контуру, тож вирізати нічого.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Поверніться на крок назад і позначте зуби або перейдіть одразу до останнього кроку, щоб експортувати випадок без окремих зубів.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Зуби вже вирізано.
Повернути їхні контури, щоб виправити їх і вирізати зуби заново?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Нахил ліворуч/праворуч</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Поворот уперед/назад</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Поворот ліворуч/праворуч</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Сагітальне зміщення</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Трансверзальне зміщення</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Зміщення вгору/вниз</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Автовигляд</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Автоматичний вигляд під час повороту й зміщення увімк./вимк.</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Поворот</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Скасувати поворот/зміщення</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Застосувати поворот/зміщення</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Зміщення</translation>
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
        <translation>У
с
е

в

ц
е
н
т
р</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Перемістити обидві щелепи в центр</translation>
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
        <translation>Центрувати обидві щелепи за вибраною віссю</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Дрібні кроки за вибраною віссю</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Створити JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Створити JIGS, що тримають кожен прийнятий брекет</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Товщина JIGS над найвищим горбком, у міліметрах</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Висота JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Створення JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Помилка створення JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>Не вдалося створити JIGS</translation>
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
        <translation>Неочікувана відповідь SMTP-сервера:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Не вдалося надіслати повідомлення</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Повідомлення надіслано</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Є новіша версія, %1, але програма, яка її встановлює, не запускається.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Її буде встановлено після закриття Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>градусів</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Поворот</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Зміщення</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Невідомий файл моделі Kiru</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Файл моделі обрізано.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>У файлі моделі більше трикутників, ніж допускає випадок.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Нижня щелепа</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Верхня щелепа</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Нижні вирізані зуби</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Верхні вирізані зуби</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Копія</translation>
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
        <translation>Невідомий зуб</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Початкове положення</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Ручний сетап</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>версія</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Синій</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Кораловий</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Блакитний</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Сірий</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Зелений</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Лаймовий</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Пурпуровий</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Бордовий</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Темно-синій</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Оливковий</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Помаранчевий</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Орхідея</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Рожевий</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Сливовий</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Ліловий</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Червоний</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Сріблястий</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Томатний</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Бірюзовий</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Фіолетовий</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Жовтий</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Білий</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Завантаження файлу ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Завантажте свій файл zev з диска</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Перевірка, чи всі брекети прийнято</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Прийняті брекети зелені. Щоб зсунути брекет, клацніть його й тягніть за стрілки або кільця; якщо він прийнятий, спершу натисніть «Прийняти брекет» - це звільнить його. Коли він стане на місце, прийміть його знову.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Створення JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Перевірка JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Переконайтеся, що JIGS створено правильно</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Експорт JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Виберіть теку і задайте імена файлів</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Налаштування</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Перевірте модель</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Налаштування правильної оклюзії</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Налаштування правильної оклюзії&lt;/u&gt;&lt;br&gt;Задайте потрібне співвідношення щелеп і за потреби закрийте проміжок між ними кнопкою «Зсунути моделі до першого контакту зубів»&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Положення верхньої і нижньої щелеп у просторі</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Положення верхньої і нижньої щелеп у просторі.&lt;/u&gt;&lt;br&gt;При вигляді спереду верхня щелепа має стояти над нижньою, передніми зубами до вас, а жувальні поверхні - горизонтально. Від цього залежать наступні кроки, насамперед цоколі. Якщо щелепа стоїть неправильно, панель підкаже, як її повернути. Галочка зберігає поворот і зміщення, і поля знову починають з 0; хрестик скасовує їх.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Ділянка цоколів</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Вимірювання</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Створення контурів для сегментації зубів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Створення контурів для сегментації зубів&lt;/u&gt;&lt;br&gt;контури створюються автоматично з точок, доданих на кроці 6.&lt;br&gt;&lt;br&gt;Виправлення неправильних контурів:&lt;br&gt;- Виберіть вкладку «Контур» і потрібний зуб на схемі,&lt;br&gt;змініть контур, перетягуючи точки на моделі лівою кнопкою миші&lt;br&gt;або&lt;br&gt;видаліть контур кнопкою «Прибрати», позначте щонайменше 4 точки нового контуру (правою кнопкою миші) і натисніть «Створити»&lt;br&gt;&lt;br&gt;Якщо навколо зубів є отвори або зуби з&apos;єднані брекетами чи дугою, розділіть їх на вкладці «Різати»:&lt;br&gt;- створіть контур розрізу 1 - 3 правими кліками (він з&apos;явиться жовтим) і натисніть «Різати»&lt;br&gt;за потреби&lt;br&gt;видаліть непотрібні відрізані частини моделі кнопкою «Видалити дрібні об&apos;єкти»&lt;br&gt;&lt;br&gt;«Конуси»: Кожен вирізаний зуб замість кореня закрито конусом. Перетягніть вісь вибраного зуба, щоб нахилити її.&lt;br&gt;&lt;br&gt;Почніть сегментацію&lt;br&gt;кнопкою «Сегментація». Ще одне натискання поверне контури.&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Перевірка об&apos;єктів</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Переконайтеся, що всі об&apos;єкти правильні</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Виправлення анатомічних точок на моделі</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Перетворення моделей на файли stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Початок роботи з новим випадком</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Межі робочих моделей елайнерів для 3D-друку</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Межі робочих моделей елайнерів для 3D-друку&lt;/u&gt;&lt;br&gt;Дві площини вже запропоновано. Правий клік по щелепі переносить її площину. Потім натисніть «Різати»: перехід до наступного кроку сам не ріже, а необрізані моделі потребують значно більше смоли.&lt;br&gt;Коли все готово, перейдіть до наступного кроку</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Маркування робочих моделей 3D-текстом на цоколях</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Маркування робочих моделей 3D-текстом на цоколях&lt;/u&gt;&lt;br&gt;Введіть текст, за яким упізнають модель.&lt;br&gt;Задайте розмір і глибину тексту.&lt;br&gt;Укажіть місце тексту правим кліком.&lt;br&gt;Наступні моделі серії буде пронумеровано автоматично.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Параметри елайнерів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Параметри елайнерів&lt;/u&gt;&lt;br&gt;Найбільше переміщення і поворот зуба за один етап.&lt;br&gt;Найбільше заплановане значення IPR.&lt;br&gt;Створіть етапи кнопкою «Створити етапи» або перейдіть до наступного кроку.&lt;br&gt;Етапи створюються за заданими параметрами. Це може тривати деякий час.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Налаштування переміщень зубів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Положення верхньої і нижньої щелеп у просторі.&lt;/u&gt;&lt;br&gt;При вигляді спереду верхня щелепа має стояти над нижньою, передніми зубами до вас, а жувальні поверхні - горизонтально. Від цього залежать наступні кроки, насамперед цоколі. Якщо щелепа стоїть неправильно, панель підкаже, як її повернути. Галочка зберігає поворот і зміщення, і поля знову починають з 0; хрестик скасовує їх.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Підготовка моделі до додавання цоколів</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Додавання цоколів до моделей</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Додавання цоколів до моделей&lt;/u&gt;&lt;br&gt;Вертикальна червона лінія показує напрямок середньої лінії.&lt;br&gt;Дві лінії ззаду моделей показують напрямки цоколів, які буде додано.&lt;br&gt;Якщо лінії спрямовані вгору (як зуби), скористайтеся інструментом «Змінити напрямок».&lt;br&gt;Натисніть «Додати цоколь».&lt;br&gt;- клавіша «W» показує 3D-сітку&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Коли режим «Авто» увімкнено, решта кроків (5 - 9) може виконуватися автоматично за налаштуваннями.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Розріз площинами</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Обріжте цоколі за своїм проєктом&lt;/u&gt;&lt;br&gt;Задайте положення площин; вони відріжуть зайві частини моделей.&lt;br&gt;Ріжте вибраною площиною або всіма одразу: перехід до наступного кроку сам не ріже.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Створення порожнистої моделі</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Отвори для порожнистих моделей</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Маркування моделей 3D-текстом на цоколях</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Маркування моделей 3D-текстом на цоколях&lt;/u&gt;&lt;br&gt;Введіть відповідний текст для кожної моделі.&lt;br&gt;Задайте розмір тексту.&lt;br&gt;Укажіть місце тексту правим кліком.&lt;br&gt;Натисніть «Вирізати 3D-текст». Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Створення моделі THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Експорт моделі для термоформування</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Переконайтеся, що модель правильна</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Оброблено</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Виділення за контуром...</translation>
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
        <translation>імплантат</translation>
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
        <translation>Передній</translation>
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
        <translation>Висота зубів</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Симетрія</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>Індекс PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Від точки до точки</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Відрізок</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Площа сегмента</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Кут</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Від точки до площини</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Опорна точка</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Різцеве перекриття</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Сагітальна щілина</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Напрямна</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Сагітальна площина</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Фронтальна площина</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Горизонтальна площина</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>зміщення</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Анамнез</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Діагноз</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Об&apos;єкт</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Перевірте модель&lt;/u&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 10 і надіслати моделі на перетворення без обробки.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ділянка цоколів&lt;/u&gt;&lt;br&gt;Задайте положення верхньої і нижньої площин на вигляді спереду (правий клік по верхній моделі, за бажання і по нижній)&lt;br&gt;Задайте положення задньої площини на оклюзійному вигляді (правий клік по верхній або нижній моделі)&lt;br&gt;&lt;br&gt;&lt;u&gt;Створіть цоколі&lt;/u&gt;&lt;br&gt;Кнопкою «Додати цоколь».&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Створення порожнистої моделі&lt;/u&gt;&lt;br&gt;Якщо модель призначена для 3D-друку, дуже корисно зробити її порожнистою.&lt;br&gt;Це може заощадити багато матеріалу під час друку.&lt;br&gt;Задайте товщину моделі [мм].&lt;br&gt;Натисніть «Створити порожнину».&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Коли режим «Авто» увімкнено, решта кроків (7 - 9) може виконуватися автоматично за налаштуваннями.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Отвори для порожнистих моделей&lt;/u&gt;&lt;br&gt;Крізь отвори рідина витікає під час 3D-друку. Вони мають бути в цоколях під порожнинами.&lt;br&gt;Задайте радіус і глибину отворів.&lt;br&gt;Укажіть місця отворів правими кліками.&lt;br&gt;[Отвори: позначити правим кліком, перемістити перетягуванням, видалити мишею + ctrl]&lt;br&gt;Натисніть «Вирізати отвори».&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Коли режим «Авто» увімкнено, решта кроків (8 - 9) може виконуватися автоматично за налаштуваннями.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Перевірка моделі для термоформування</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Завантаження раніше виконаних перетворень&lt;/u&gt;&lt;br&gt;Натисніть на хмару й увійдіть у свій обліковий запис.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Виробничий сервіс&lt;/u&gt;&lt;br&gt;Програма надсилання передає файли й повідомляє про успіх. Потрібні з&apos;єднання з інтернетом і передплачені кредити.&lt;br&gt;Дочекайтеся листа з посиланням на перетворення.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS - це шина для 3D-друку, яка переносить брекети на їхні місця на зубах. Натисніть «Створити JIGS». Вона тримає лише прийняті, тобто зелені брекети.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Початок нового випадку&lt;/u&gt;&lt;br&gt;Введіть штрихкод випадку.&lt;br&gt;Відкрийте скан верхньої щелепи у верхньому списку, а скан нижньої щелепи - у нижньому. Достатньо однієї щелепи. Робочу копію можна відкрити в будь-якому зі списків.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;&lt;u&gt;Налаштування&lt;/u&gt;&lt;br&gt;Лампочка вмикає й вимикає підказки, які з&apos;являються після наведення миші на елемент керування.&lt;br&gt;Ctrl + S зберігає робочу копію на кожному кроці.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Позначте анатомічні точки на моделі&lt;/u&gt;&lt;br&gt;Вони потрібні для сегментації зубів і автоматичних аналізів.&lt;br&gt;Якщо ні те, ні інше не потрібне, перейдіть одразу до останнього кроку: без позначок зуби не можна вирізати.&lt;br&gt;Правий клік позначає точку, перетягування лівою кнопкою обертає модель, клавіша Tab переходить до наступного зуба.&lt;br&gt;Зуб вважається відсутнім і лишається червоним, доки його не позначено. Зуб, якого немає, пропустіть клавішею Tab. Подвійний клік по позначеному зубу на схемі знову робить його відсутнім.&lt;br&gt;Помаранчевий колір означає, що точки зуба викликають сумнів: наведіть мишу на зуб на схемі, щоб дізнатися причину.&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Виправлення анатомічних точок на моделі&lt;/u&gt;&lt;br&gt;За потреби виправте позначені раніше точки.&lt;br&gt;На окремих зубах це можна зробити значно точніше.&lt;br&gt;Перетягуйте точки вибраного зуба лівою кнопкою миші. Клавіша Tab переходить до наступного зуба.&lt;br&gt;Подвійний клік по зубу на схемі позначає його як відсутній (червоний) або знову наявний.&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Експорт випадку&lt;/u&gt;&lt;br&gt;Задайте назву випадку.&lt;br&gt;Натисніть «Надіслати моделі». Випадок записується до папки «models» і ще раз до папки «upload» для виробничого сервісу.&lt;br&gt;Почніть новий випадок кнопкою «Новий випадок».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Початок нового випадку&lt;/u&gt;&lt;br&gt;Відкрийте модель ZEV-Ortho з готовим сетапом і атачментами, якщо їх заплановано.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Налаштування переміщень зубів&lt;/u&gt;&lt;br&gt;Нижні таблиці показують:&lt;br&gt;зелений квадрат - зуб переміщується настільки, наскільки дозволяє межа&lt;br&gt;світло-зелений квадрат - він переміщується менше&lt;br&gt;червоний квадрат - він переміщується більш ніж на 5 % далі за межу. У новому плані це останній етап зуба: він більший за межу щонайбільше на 20 %, щоб не лишався крихітний етап&lt;br&gt;жовта крапка - потрібен IPR, у межах допустимого&lt;br&gt;помаранчева крапка - потрібен IPR, більший за допустимий&lt;br&gt;Переміщення зуба змінюється в його стовпці:&lt;br&gt;- перетягніть квадрат лівою кнопкою миші на інший етап&lt;br&gt;- виділити кілька квадратів: shift + ліва кнопка або утримувати праву кнопку&lt;br&gt;- прискорити або сповільнити виділені квадрати: ctrl + ліва кнопка або утримувати середню кнопку&lt;br&gt;- затримайте мишу на квадраті, щоб побачити його значення&lt;br&gt;- клацніть правою кнопкою квадрат або номер зуба, щоб розподілити його переміщення на всі етапи або повернути початкове (чи alt + права й alt + ліва кнопка)&lt;br&gt;- клацніть правою кнопкою поруч із квадратами, щоб віддати таблицям усе місце або повернути щелепи&lt;br&gt;&lt;br&gt;Верхні вікна показують:&lt;br&gt;- синім IPR, потрібний на цьому етапі&lt;br&gt;- червоним найбільший IPR за все лікування&lt;br&gt;&lt;br&gt;Дії:&lt;br&gt;Налаштуйте переміщення в таблицях.&lt;br&gt;Якщо зуби перетинаються або потребують завеликого IPR, трохи змістіть зуб (лише на проміжних етапах). Правий клік по зубу збільшує вікно, повторний зменшує.&lt;br&gt;Кнопка поруч із «Побудувати» зберігає зведення етапів у PDF для друку.&lt;br&gt;Натисніть «Побудувати», щоб побудувати робочі моделі за планом, або перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Експорт моделей&lt;/u&gt;&lt;br&gt;Перевірте моделі всіх етапів: вибирайте їх у списках або кнопками зі стрілками.&lt;br&gt;Натисніть «Надіслати моделі». Усі моделі записуються в один файл zip у папці «upload». Прочитати його може лише виробничий сервіс.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Початок нового випадку&lt;/u&gt;&lt;br&gt;Введіть штрихкод випадку.&lt;br&gt;Відкрийте скан верхньої щелепи у верхньому списку, а скан нижньої щелепи - у нижньому. Достатньо однієї щелепи.&lt;br&gt;Коли все готово, перейдіть до наступного кроку або одразу до останнього, щоб експортувати моделі без обробки.&lt;br&gt;&lt;br&gt;&lt;u&gt;Налаштування&lt;/u&gt;&lt;br&gt;Лампочка вмикає й вимикає підказки, які з&apos;являються після наведення миші на елемент керування.&lt;br&gt;Коли режим «Авто» увімкнено, кнопка зі стрілками по колу виконує кроки, позначені в «Налашт.», починаючи з кроку 3.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Натисніть «Створити термомодель». Якщо деякі брекети не прийнято, програма запитає, чи надрукувати й їх.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Експорт моделей&lt;/u&gt;&lt;br&gt;Задайте назви файлів.&lt;br&gt;Натисніть «Надіслати моделі». Кожна модель записується до папки «upload»: як файл stl, який можна надрукувати, і як файл stlx для виробничого сервісу.&lt;br&gt;Почніть новий випадок кнопкою «Новий випадок».&lt;br&gt;«#2»: Надіслати моделі й продовжити з ними як з діагностичними.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Підготовка моделей до додавання цоколів&lt;/u&gt;&lt;br&gt;- Виділіть зайве й відріжте його.&lt;br&gt;[Контур: клацайте правою кнопкою по скану навколо того, що має лишитися, і замкніть лінію подвійним правим кліком. Виділиться те, що лежить зовні.]&lt;br&gt;[Пензель: перетягуйте лівою кнопкою, щоб виділити, з Ctrl - щоб додати до виділення, з Alt - щоб зняти його.]&lt;br&gt;- Видаліть дрібні окремі частини.&lt;br&gt;- Вирівняйте краї.&lt;br&gt;- Заповніть дрібні дірки.&lt;br&gt;[«Автоочищення» виконує три останні дії.]&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Файл моделі не вміщує весь цей випадок. Буде втрачено:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Завантаження моделі...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Збереження моделі...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>вкладені файли</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>дані пацієнта</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>дані, невідомі цій програмі</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>додаткові моделі</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>об&apos;єм КТ</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>записи відкритого файлу, що не стосуються нічого у випадку</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>інші поля в записах відкритого файлу</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>те, що передувало першій моделі у відкритому файлі</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Файл дослідження не вміщує весь випадок. Буде втрачено:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>У файлі моделі більше об&apos;єктів, ніж допускає випадок.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Розділ %1 файлу моделі пошкоджено.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>не вказано</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>КТ додано до випадку.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Пацієнт: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Дата: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Розмір у вокселях: %1 × %2 × %3</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Воксель: %1 × %2 × %3 мм</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Пропущено файлів: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>У файлах не вказано положення зрізів: об&apos;єм може бути дзеркально відображений.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Завантаження КТ</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>У цьому файлі немає розділу, яким він зазвичай закінчується. Якщо файл обрізано під час копіювання або надсилання, частини випадку бракує: перевірте, чи все на місці.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Моделі в цьому файлі не ті, з якими збережено решту його вмісту. Однієї може бракувати, а те, що було з ними сплановано, пропущено: перевірте, чи все на місці.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Моделі в цьому файлі не ті, з якими його збережено. Однієї може бракувати, або вона може бути там двічі: перевірте, чи все на місці.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Цей файл не такий, яким його збережено, і частини випадку може бракувати: перевірте, чи все на місці.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Збережіть файли КТ, щоб її можна було знову додати на першому кроці.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>точки краю ясен, схоже, лежать на коронці</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>на тій самій коронці позначено зуб %1</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>він стоїть не з того боку від зуба %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>між ним і зубом %1 є місце для ще одного зуба</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>його позначено на іншому боці щелепи</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>він незвично широкий</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>він незвично вузький</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>не всі його точки на своїх місцях</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>кінець вимірювання його ширини лежить на яснах</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>схоже, це %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>він ширший, ніж позначено</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Відеоурок</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Це відео не встановлено:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Підтвердження надсилання</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Підтвердити</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Ці файли цього випадку застаріли. Видалити їх?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Запуск програми. Зачекайте...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Файл налаштувань пошкоджено в рядку %1. Цей рядок і все після нього не використовуються.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Його залишено як %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Ваші налаштування зараз недоступні:
%1
Вони залишаються без змін. Цього разу програма почне зі стандартних.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Ваші налаштування не вдається зберегти:
%1
Наступного разу програма почне з попередніх.</translation>
    </message>
</context>
</TS>
