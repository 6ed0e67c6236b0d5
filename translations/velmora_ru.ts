<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="ru" sourcelanguage="en">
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
        <translation type="unfinished">Всё в порядке</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation type="unfinished">Сетка без ошибок!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation type="unfinished">Ошибки в сетке</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation type="unfinished">В сетке есть ошибки. Проверьте дефектные рёбра</translation>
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
        <translation>версия</translation>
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
        <translation>Применить к обеим челюстям</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Применить к верхней челюсти</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Применить к нижней челюсти</translation>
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
с шиной IPA</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Проектирование шины IPA для непрямой фиксации брекетов, для 3D-печати: на основе диагностической модели ZEV-Ortho.</translation>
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
        <translation>Отменить</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Повторить</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Открыть руководство на этом шаге</translation>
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
        <translation>Принятые брекеты зелёные. Если это не так, примите их вручную.</translation>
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
        <translation>Убрать</translation>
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
        <translation>Разрез плоскостями</translation>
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
        <translation>Измерения</translation>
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
    <message>
        <source>Open the manual at this step</source>
        <translation>Открыть руководство на этом шаге</translation>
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
        <translation>Ошибка загрузки</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Ошибка при загрузке файла</translation>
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
        <translation>Исходное положение</translation>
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
        <translation>Верхняя челюсть: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Нижняя челюсть: </translation>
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
        <translation>Отмена</translation>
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
        <translation>Исходное положение</translation>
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
        <translation>Верхняя челюсть</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Нижняя челюсть</translation>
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
        <translation>Сохранить файл модели как</translation>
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
        <translation>Ошибка сохранения</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Ошибка при сохранении файла модели</translation>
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
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Set names of files for both models.&lt;br&gt;Click &apos;Upload models&apos;. Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e-mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.&lt;br&gt;Start new case by clicking on &apos;New Case button&apos;.</source>
        <translation>&lt;u&gt;Преобразование моделей в файлы stl&lt;/u&gt;&lt;br&gt;Чтобы использовать модели, их нужно сохранить в открытом формате stl.&lt;br&gt;Файлы stl могут быть созданы автоматически после отправки моделей на сервер.&lt;br&gt;Нужны предоплаченные кредиты.&lt;br&gt;Задайте имена файлов для обеих моделей.&lt;br&gt;Нажмите «Upload models». Требуется подключение к интернету.&lt;br&gt;Дождитесь, пока программа отправки сообщит об успехе.&lt;br&gt;Дождитесь письма со ссылкой на преобразования или перейдите к шагу 1 и используйте «Access to Conversions».&lt;br&gt;Начните новый случай кнопкой «New Case».</translation>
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
        <translation>Принятые брекеты зелёные. Если это не так, примите их вручную.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Создание вафера JIGS</translation>
    </message>
    <message>
        <source>Please use generate button. Make sure all brackets You want process have green color</source>
        <translation>Используйте кнопку создания. Убедитесь, что все нужные брекеты зелёные</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Проверка вафера IPA</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Убедитесь, что вафер правильный</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Экспорт вафера IPA</translation>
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
        <translation>&lt;u&gt;Настройка правильной окклюзии&lt;/u&gt;&lt;br&gt;Задайте нужное соотношение челюстей и при необходимости закройте промежуток между ними кнопкой Slide models&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Положение верхней и нижней челюстей в пространстве</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Положение верхней и нижней челюстей в пространстве.&lt;/u&gt;&lt;br&gt;Этот шаг очень важен для качества некоторых следующих шагов, например добавления цоколей.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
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
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Отметьте анатомические точки на модели&lt;/u&gt;&lt;br&gt;они нужны для сегментации зубов и автоматических анализов.&lt;br&gt;Шаг можно пропустить, если модель не нужна для автоматических анализов или сегментации зубов в программе ZEV - Ortho.&lt;br&gt;Правая кнопка мыши отмечает точки, левая вращает модель, клавиша Tab переходит к следующему зубу.&lt;br&gt;Двойной щелчок по зубу на схеме отключает его как отсутствующий (отмечается красным).&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Создание контуров для сегментации зубов</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Создание контуров для сегментации зубов&lt;/u&gt;&lt;br&gt;контуры создаются автоматически из точек, добавленных на шаге 6.&lt;br&gt;&lt;br&gt;Исправление неверных контуров:&lt;br&gt;- Выберите вкладку Contour и нужный зуб на схеме,&lt;br&gt;измените контур, перетаскивая точки на модели левой кнопкой мыши&lt;br&gt;или&lt;br&gt;удалите контур кнопкой Remove, отметьте не менее 4 точек нового контура (правой кнопкой мыши) и нажмите Create&lt;br&gt;&lt;br&gt;Если вокруг зубов есть отверстия или зубы соединены брекетами либо дугой, разделите их на вкладке Cut:&lt;br&gt;- создайте контур разреза 1 - 3 правыми щелчками (он появится жёлтым) и нажмите Cut&lt;br&gt;при необходимости&lt;br&gt;удалите ненужные отрезанные части модели кнопкой Remove Small Object&lt;br&gt;&lt;br&gt;Начните сегментацию&lt;br&gt;кнопкой Segmentation.&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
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
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Исправление анатомических точек на модели&lt;/u&gt;&lt;br&gt;при необходимости поправьте точки, добавленные на «базовой» модели.&lt;br&gt;После сегментации точки можно отметить намного точнее.&lt;br&gt;Перетаскивайте точки выбранного зуба левой кнопкой мыши; клавиша Tab переходит к следующему зубу.&lt;br&gt;Двойной щелчок по зубу на схеме отключает его как отсутствующий (отмечается красным).&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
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
        <source>&lt;u&gt;Start work with new case&lt;/u&gt;&lt;br&gt;Load zev Ortho model with ready set-up and attachements (if any planned).&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files</source>
        <translation>&lt;u&gt;Начало работы с новым случаем&lt;/u&gt;&lt;br&gt;Загрузите модель zev Ortho с готовым сетапом и аттачментами (если они запланированы).&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;&lt;u&gt;Загрузка ранее выполненных преобразований&lt;/u&gt;&lt;br&gt;Войдите в свою учётную запись на портале portal.velmora.example и загрузите готовые файлы stl по ссылке</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Границы рабочих моделей элайнеров для 3D-печати</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Границы рабочих моделей элайнеров для 3D-печати&lt;/u&gt;&lt;br&gt;Задайте положение верхней и нижней плоскостей правой кнопкой мыши и нажмите «Cut».&lt;br&gt;Когда всё готово, перейдите к следующему шагу</translation>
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
        <translation>&lt;u&gt;Параметры элайнеров&lt;/u&gt;&lt;br&gt;Наибольшее перемещение и поворот зуба за один этап.&lt;br&gt;Наибольшее планируемое значение IPR.&lt;br&gt;Создайте этапы кнопкой «Create steps» или перейдите к следующему шагу.&lt;br&gt;Этапы создаются по заданным параметрам. Это может занять некоторое время.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Настройка перемещений зубов</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Check created working models using right panel.&lt;br&gt;Click &quot;Upload models&quot;.Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e - mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.</source>
        <translation>&lt;u&gt;Преобразование моделей в файлы stl&lt;/u&gt;&lt;br&gt;Чтобы использовать модели, их нужно сохранить в открытом формате stl.&lt;br&gt;Файлы stl могут быть созданы автоматически после отправки моделей на сервер.&lt;br&gt;Нужны предоплаченные кредиты.&lt;br&gt;Проверьте созданные рабочие модели на правой панели.&lt;br&gt;Нажмите «Upload models». Требуется подключение к интернету.&lt;br&gt;Дождитесь, пока программа отправки сообщит об успехе.&lt;br&gt;Дождитесь письма со ссылкой на преобразования или перейдите к шагу 1 и используйте «Access to Conversions».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on/off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Configure &apos;Auto mode&apos; which allows to avoid manual work in most steps of work with models.&lt;br&gt;Activate/deactivate &apos;Auto mode&apos; option.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.</source>
        <translation>&lt;u&gt;Настройка&lt;/u&gt;&lt;br&gt;Прочитайте сведения в разделе «About».&lt;br&gt;Включите или отключите подсказки; они появляются, когда курсор наведён на элемент интерфейса.&lt;br&gt;Настройте «Auto mode», который избавляет от ручной работы на большинстве шагов.&lt;br&gt;Включите или отключите «Auto mode».&lt;br&gt;Посмотрите короткое видео о работе с программой.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Загрузка ранее выполненных преобразований&lt;/u&gt;&lt;br&gt;Войдите в свою учётную запись на портале portal.velmora.example и загрузите готовые файлы stl по ссылке.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Начало работы с новой моделью&lt;/u&gt;&lt;br&gt;Загрузите файл stl одной или обеих челюстей.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Можно также перейти сразу к шагу 9 и отправить модели на преобразование без обработки.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Положение верхней и нижней челюстей в пространстве.&lt;/u&gt;&lt;br&gt;Этот шаг очень важен для качества некоторых следующих шагов, например добавления цоколей.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Подготовка модели к добавлению цоколей</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the model for adding of bases&lt;/u&gt;&lt;br&gt;- cut off unnecessary parts of 3D mesh using contour / brush tool&lt;br&gt;[pick points by right mouse clicks, close contour by double right mouse click, continue marking by brush with ctr]&lt;br&gt;- remove small unconnected parts of 3D mesh&lt;br&gt;- make edges more align&lt;br&gt;- fill small holes in 3D mesh&lt;br&gt;[Auto remove trash button executes all 3 tools]&lt;br&gt;&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Подготовка модели к добавлению цоколей&lt;/u&gt;&lt;br&gt;- отрежьте лишние части 3D-сетки контуром или кистью&lt;br&gt;[точки: правый щелчок; замкнуть контур: двойной правый щелчок; продолжить кистью: ctrl]&lt;br&gt;- удалите мелкие отдельные части 3D-сетки&lt;br&gt;- выровняйте края&lt;br&gt;- заполните мелкие отверстия в 3D-сетке&lt;br&gt;[кнопка Auto remove trash выполняет все 3 действия]&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Добавление цоколей к моделям</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Добавление цоколей к моделям&lt;/u&gt;&lt;br&gt;Вертикальная красная линия показывает направление средней линии.&lt;br&gt;Две линии сзади моделей показывают направления цоколей, которые будут добавлены.&lt;br&gt;Если линии направлены вверх (как зубы), используйте инструмент Reverse base Direction.&lt;br&gt;Нажмите «Add form».&lt;br&gt;- клавиша «W» показывает 3D-сетку&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Когда «Auto mode» включён, остальные шаги (5 - 9) могут выполняться автоматически по настройкам.&lt;br&gt;&lt;br&gt;Можно также перейти сразу к шагу 9 и отправить модели на преобразование без обработки.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Разрез плоскостями</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Обрежьте цоколи по своему проекту&lt;/u&gt;&lt;br&gt;Задайте положение плоскостей; они отрежут лишние части моделей.&lt;br&gt;Режьте выбранной плоскостью или всеми сразу.&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;</translation>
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
        <translation>&lt;u&gt;Маркировка моделей 3D-текстом на цоколях&lt;/u&gt;&lt;br&gt;Введите подходящий текст для каждой модели.&lt;br&gt;Задайте размер текста.&lt;br&gt;Укажите место текста правым щелчком.&lt;br&gt;Нажмите «Cut text 3D». Когда всё готово, перейдите к следующему шагу.</translation>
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
        <translation type="unfinished">&lt;u&gt;Настройка&lt;/u&gt;&lt;br&gt;Прочитайте сведения в разделе «About».&lt;br&gt;Включите или отключите подсказки; они появляются, когда курсор наведён на элемент интерфейса.&lt;br&gt;Посмотрите короткое видео о работе с программой.&lt;br&gt;&lt;br&gt;&lt;u&gt;Загрузка ранее выполненных преобразований.&lt;/u&gt;&lt;br&gt;Войдите в свою учётную запись на портале portal.velmora.example и загрузите готовые файлы stl по ссылке.&lt;br&gt;&lt;br&gt;&lt;u&gt;Начало работы с новой моделью.&lt;/u&gt;&lt;br&gt;Загрузите файл stl одной или обеих челюстей.&lt;br&gt;Или&lt;br&gt;загрузите ранее сохранённый рабочий файл&lt;br&gt;&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Можно также перейти сразу к шагу 9 и отправить модели на преобразование без обработки.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S {10 ?}</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Проверьте модель&lt;/u&gt;&lt;br&gt;затем&lt;br&gt;Когда всё готово, перейдите к следующему шагу.&lt;br&gt;&lt;br&gt;Можно также перейти сразу к шагу 10 и отправить модели на преобразование без обработки.&lt;br&gt;&lt;br&gt;Рабочую копию сохраняет ctrl + S</translation>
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
        <translation>Запуск программы. Подождите...</translation>
    </message>
</context>
</TS>
