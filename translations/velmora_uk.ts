<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="uk" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation type="unfinished"></translation>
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
        <source>arch forms</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>articulated brackets</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Warning</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>All good</source>
        <translation type="unfinished">Усе гаразд</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation type="unfinished">Сітка без помилок!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation type="unfinished">Помилки в сітці</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation type="unfinished">У сітці є помилки. Перевірте дефектні ребра</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>free measurements</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>reference planes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>guide lines</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>notes and their regions</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>symmetry points</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>PAR scores</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>names of objects</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>groups and additional models</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>attachments</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source> upper step </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source> lower step </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No setup</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>version</source>
        <translation>версія</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountConversionsWidget</name>
    <message>
        <source>Wafer</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Drill Guide</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Logout</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Date</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Type</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Download</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Log in</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Login</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Password</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Застосувати до обох щелеп</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Застосувати до верхньої щелепи</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Застосувати до нижньої щелепи</translation>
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
з шиною IPA</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Проєктування шини IPA для непрямої фіксації брекетів, для 3D-друку: на основі діагностичної моделі ZEV-Ortho.</translation>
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
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation type="unfinished"></translation>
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
        <source>Open the manual at this step</source>
        <translation>Відкрити посібник на цьому кроці</translation>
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
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Stripping:</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Зуб %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Прийняті брекети зелені. Якщо це не так, прийміть їх вручну.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Create</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Прибрати</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Зуб %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Розріз площинами</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>Measurements</source>
        <translation>Вимірювання</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation type="unfinished"></translation>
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
    <message>
        <source>Open the manual at this step</source>
        <translation>Відкрити посібник на цьому кроці</translation>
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
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Export success</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Export error</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> upper - merged</source>
        <translation> upper - merged</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Merging</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Exit</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Hide</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Size</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Depth</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Radius</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Height</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersExportTab</name>
    <message>
        <source>Models of the upper jaw</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Next model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersGeneratorTab</name>
    <message>
        <source>Setup</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Move the teeth from their initial to their final position</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Початкове положення</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Верхня щелепа: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Нижня щелепа: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Size</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Depth</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Початкове положення</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Верхня щелепа</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Нижня щелепа</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Both</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Add row</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Build</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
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
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>This study has no brackets.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1.</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Mark area by Contour</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Brush</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>XML report</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>#2</source>
        <translation>#2</translation>
    </message>
    <message>
        <source>Upload models for Conversion and go to next module</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>File</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>About</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Auto</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Video</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PlaneSectionsToolsTab</name>
    <message>
        <source>Test</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Calculate the sections</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cones</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Check the axes and cones of the teeth; the chosen tooth&apos;s axis can be dragged</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Warning</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Поворот</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Transform</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation type="unfinished"></translation>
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
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Set names of files for both models.&lt;br&gt;Click &apos;Upload models&apos;. Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e-mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.&lt;br&gt;Start new case by clicking on &apos;New Case button&apos;.</source>
        <translation>&lt;u&gt;Перетворення моделей на файли stl&lt;/u&gt;&lt;br&gt;Щоб використовувати моделі, їх треба зберегти у відкритому форматі stl.&lt;br&gt;Файли stl можуть бути створені автоматично після надсилання моделей на сервер.&lt;br&gt;Потрібні передплачені кредити.&lt;br&gt;Задайте імена файлів для обох моделей.&lt;br&gt;Натисніть «Upload models». Потрібне з&apos;єднання з інтернетом.&lt;br&gt;Дочекайтеся, доки програма надсилання повідомить про успіх.&lt;br&gt;Дочекайтеся листа з посиланням на перетворення або перейдіть до кроку 1 і скористайтеся «Access to Conversions».&lt;br&gt;Почніть новий випадок кнопкою «New Case».</translation>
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
        <translation>Прийняті брекети зелені. Якщо це не так, прийміть їх вручну.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Створення вафера JIGS</translation>
    </message>
    <message>
        <source>Please use generate button. Make sure all brackets You want process have green color</source>
        <translation>Скористайтеся кнопкою створення. Переконайтеся, що всі потрібні брекети зелені</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Перевірка вафера IPA</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Переконайтеся, що вафер правильний</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Експорт вафера IPA</translation>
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
        <translation>&lt;u&gt;Налаштування правильної оклюзії&lt;/u&gt;&lt;br&gt;Задайте потрібне співвідношення щелеп і за потреби закрийте проміжок між ними кнопкою Slide models&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Положення верхньої і нижньої щелеп у просторі</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Положення верхньої і нижньої щелеп у просторі.&lt;/u&gt;&lt;br&gt;Цей крок дуже важливий для якості деяких наступних кроків, наприклад додавання цоколів.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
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
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Позначте анатомічні точки на моделі&lt;/u&gt;&lt;br&gt;вони потрібні для сегментації зубів і автоматичних аналізів.&lt;br&gt;Крок можна пропустити, якщо модель не потрібна для автоматичних аналізів або сегментації зубів у програмі ZEV - Ortho.&lt;br&gt;Права кнопка миші позначає точки, ліва обертає модель, клавіша Tab переходить до наступного зуба.&lt;br&gt;Подвійний клік по зубу на схемі вимикає його як відсутній (позначається червоним).&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Створення контурів для сегментації зубів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Створення контурів для сегментації зубів&lt;/u&gt;&lt;br&gt;контури створюються автоматично з точок, доданих на кроці 6.&lt;br&gt;&lt;br&gt;Виправлення неправильних контурів:&lt;br&gt;- Виберіть вкладку Contour і потрібний зуб на схемі,&lt;br&gt;змініть контур, перетягуючи точки на моделі лівою кнопкою миші&lt;br&gt;або&lt;br&gt;видаліть контур кнопкою Remove, позначте щонайменше 4 точки нового контуру (правою кнопкою миші) і натисніть Create&lt;br&gt;&lt;br&gt;Якщо навколо зубів є отвори або зуби з&apos;єднані брекетами чи дугою, розділіть їх на вкладці Cut:&lt;br&gt;- створіть контур розрізу 1 - 3 правими кліками (він з&apos;явиться жовтим) і натисніть Cut&lt;br&gt;за потреби&lt;br&gt;видаліть непотрібні відрізані частини моделі кнопкою Remove Small Object&lt;br&gt;&lt;br&gt;Почніть сегментацію&lt;br&gt;кнопкою Segmentation.&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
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
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Виправлення анатомічних точок на моделі&lt;/u&gt;&lt;br&gt;за потреби виправте точки, додані на «базовій» моделі.&lt;br&gt;Після сегментації точки можна позначити значно точніше.&lt;br&gt;Перетягуйте точки вибраного зуба лівою кнопкою миші; клавіша Tab переходить до наступного зуба.&lt;br&gt;Подвійний клік по зубу на схемі вимикає його як відсутній (позначається червоним).&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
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
        <source>&lt;u&gt;Start work with new case&lt;/u&gt;&lt;br&gt;Load zev Ortho model with ready set-up and attachements (if any planned).&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files</source>
        <translation>&lt;u&gt;Початок роботи з новим випадком&lt;/u&gt;&lt;br&gt;Завантажте модель zev Ortho з готовим сетапом і атачментами (якщо їх заплановано).&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;&lt;u&gt;Завантаження раніше виконаних перетворень&lt;/u&gt;&lt;br&gt;Увійдіть у свій обліковий запис на порталі portal.velmora.example і завантажте готові файли stl за посиланням</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Межі робочих моделей елайнерів для 3D-друку</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Межі робочих моделей елайнерів для 3D-друку&lt;/u&gt;&lt;br&gt;Задайте положення верхньої і нижньої площин правою кнопкою миші та натисніть «Cut».&lt;br&gt;Коли все готово, перейдіть до наступного кроку</translation>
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
        <translation>&lt;u&gt;Параметри елайнерів&lt;/u&gt;&lt;br&gt;Найбільше переміщення і поворот зуба за один етап.&lt;br&gt;Найбільше заплановане значення IPR.&lt;br&gt;Створіть етапи кнопкою «Create steps» або перейдіть до наступного кроку.&lt;br&gt;Етапи створюються за заданими параметрами. Це може тривати деякий час.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Налаштування переміщень зубів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Check created working models using right panel.&lt;br&gt;Click &quot;Upload models&quot;.Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e - mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.</source>
        <translation>&lt;u&gt;Перетворення моделей на файли stl&lt;/u&gt;&lt;br&gt;Щоб використовувати моделі, їх треба зберегти у відкритому форматі stl.&lt;br&gt;Файли stl можуть бути створені автоматично після надсилання моделей на сервер.&lt;br&gt;Потрібні передплачені кредити.&lt;br&gt;Перевірте створені робочі моделі на правій панелі.&lt;br&gt;Натисніть «Upload models». Потрібне з&apos;єднання з інтернетом.&lt;br&gt;Дочекайтеся, доки програма надсилання повідомить про успіх.&lt;br&gt;Дочекайтеся листа з посиланням на перетворення або перейдіть до кроку 1 і скористайтеся «Access to Conversions».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on/off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Configure &apos;Auto mode&apos; which allows to avoid manual work in most steps of work with models.&lt;br&gt;Activate/deactivate &apos;Auto mode&apos; option.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.</source>
        <translation>&lt;u&gt;Налаштування&lt;/u&gt;&lt;br&gt;Прочитайте відомості в розділі «About».&lt;br&gt;Увімкніть або вимкніть підказки; вони з&apos;являються, коли курсор наведено на елемент інтерфейсу.&lt;br&gt;Налаштуйте «Auto mode», який позбавляє ручної роботи на більшості кроків.&lt;br&gt;Увімкніть або вимкніть «Auto mode».&lt;br&gt;Перегляньте коротке відео про роботу з програмою.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Завантаження раніше виконаних перетворень&lt;/u&gt;&lt;br&gt;Увійдіть у свій обліковий запис на порталі portal.velmora.example і завантажте готові файли stl за посиланням.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Початок роботи з новою моделлю&lt;/u&gt;&lt;br&gt;Завантажте файл stl однієї або обох щелеп.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Положення верхньої і нижньої щелеп у просторі.&lt;/u&gt;&lt;br&gt;Цей крок дуже важливий для якості деяких наступних кроків, наприклад додавання цоколів.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Підготовка моделі до додавання цоколів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the model for adding of bases&lt;/u&gt;&lt;br&gt;- cut off unnecessary parts of 3D mesh using contour / brush tool&lt;br&gt;[pick points by right mouse clicks, close contour by double right mouse click, continue marking by brush with ctr]&lt;br&gt;- remove small unconnected parts of 3D mesh&lt;br&gt;- make edges more align&lt;br&gt;- fill small holes in 3D mesh&lt;br&gt;[Auto remove trash button executes all 3 tools]&lt;br&gt;&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Підготовка моделі до додавання цоколів&lt;/u&gt;&lt;br&gt;- відріжте зайві частини 3D-сітки контуром або пензлем&lt;br&gt;[точки: правий клік; замкнути контур: подвійний правий клік; продовжити пензлем: ctrl]&lt;br&gt;- видаліть дрібні окремі частини 3D-сітки&lt;br&gt;- вирівняйте краї&lt;br&gt;- заповніть дрібні отвори в 3D-сітці&lt;br&gt;[кнопка Auto remove trash виконує всі 3 дії]&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Додавання цоколів до моделей</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Додавання цоколів до моделей&lt;/u&gt;&lt;br&gt;Вертикальна червона лінія показує напрямок середньої лінії.&lt;br&gt;Дві лінії ззаду моделей показують напрямки цоколів, які буде додано.&lt;br&gt;Якщо лінії спрямовані вгору (як зуби), скористайтеся інструментом Reverse base Direction.&lt;br&gt;Натисніть «Add form».&lt;br&gt;- клавіша «W» показує 3D-сітку&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Коли «Auto mode» увімкнено, решта кроків (5 - 9) може виконуватися автоматично за налаштуваннями.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Розріз площинами</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Обріжте цоколі за своїм проєктом&lt;/u&gt;&lt;br&gt;Задайте положення площин; вони відріжуть зайві частини моделей.&lt;br&gt;Ріжте вибраною площиною або всіма одразу.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;</translation>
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
        <translation>&lt;u&gt;Маркування моделей 3D-текстом на цоколях&lt;/u&gt;&lt;br&gt;Введіть відповідний текст для кожної моделі.&lt;br&gt;Задайте розмір тексту.&lt;br&gt;Укажіть місце тексту правим кліком.&lt;br&gt;Натисніть «Cut text 3D». Коли все готово, перейдіть до наступного кроку.</translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>implant</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Segment</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Angle</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Guide</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>offset</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Object</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on / off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions.&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model.&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Alternatively&lt;br&gt;Load previously saved working file&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation type="unfinished">&lt;u&gt;Налаштування&lt;/u&gt;&lt;br&gt;Прочитайте відомості в розділі «About».&lt;br&gt;Увімкніть або вимкніть підказки; вони з&apos;являються, коли курсор наведено на елемент інтерфейсу.&lt;br&gt;Перегляньте коротке відео про роботу з програмою.&lt;br&gt;&lt;br&gt;&lt;u&gt;Завантаження раніше виконаних перетворень.&lt;/u&gt;&lt;br&gt;Увійдіть у свій обліковий запис на порталі portal.velmora.example і завантажте готові файли stl за посиланням.&lt;br&gt;&lt;br&gt;&lt;u&gt;Початок роботи з новою моделлю.&lt;/u&gt;&lt;br&gt;Завантажте файл stl однієї або обох щелеп.&lt;br&gt;Або&lt;br&gt;завантажте раніше збережений робочий файл&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S {10 ?}</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Перевірте модель&lt;/u&gt;&lt;br&gt;потім&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 10 і надіслати моделі на перетворення без обробки.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps by alt + right mouse button&lt;br&gt;- restoring original tooth&amp;#39;s movement by alt + left mouse button&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation type="unfinished"></translation>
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
        <source>cephalometric tracings</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>attached files</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>patient records</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>implants</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>additional models</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>not given</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>the recorded jaw motion</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>New case</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Do you want create new case without uploading current? All progess will be lost!</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Confirm upload</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation type="unfinished"></translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Запуск програми. Зачекайте...</translation>
    </message>
</context>
</TS>
