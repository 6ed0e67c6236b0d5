<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="tr" sourcelanguage="en">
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
        <translation>Aksiyal</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Sagital</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Koronal</translation>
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
        <translation>Küçük nesneler kaldırılıyor...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Küçük nesneler</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>%1 üçgen kaldırıldı</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Delikler aranıyor...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Nesneyi kaldırma</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Gerçekten kaldırılsın mı: </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Oklüzyon hesaplanıyor...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Nesne bölünüyor...</translation>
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
        <translation type="unfinished">Her şey yolunda</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation type="unfinished">Ağ hatasız!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation type="unfinished">Ağ hatalı</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation type="unfinished">Ağ hatalı. Bozuk kenarları kontrol edin</translation>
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
        <translation>sürüm</translation>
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
        <translation>Her iki çeneye uygula</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Üst çeneye uygula</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Alt çeneye uygula</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>İşlenecek modellerin seçimi</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Çalışma modelleri
3D baskı için</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Çalışma modelinin oluşturulması: ham taramadan 3D baskıya hazır modele.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Tanı
modelleri</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>ZEV-Ortho standardında ortodontik model oluşturma: çalışma modelinden eksiksiz tanı verilerine.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>İndirekt yapıştırma
IPA splinti ile</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Braketlerin indirekt yapıştırılması için 3D baskıya uygun IPA splintinin tasarımı: ZEV-Ortho tanı modeline dayanır.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>İndirekt yapıştırma
termoform ile</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>ZEV-Ortho tanı modeline dayanarak braketleri yerleştirilmiş çalışma modelinin 3D baskıya hazırlanması.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Şeffaf plak
planlaması</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>ZEV-Ortho tanı modeline dayanarak şeffaf plak tedavisinin aşamalarının planlanması ve 3D baskı için çalışma modellerinin oluşturulması.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Seçilen işi başlat</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Programdan çık</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Otomatik kayıt bulundu</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Programın son çökmesi için özür dileriz. Çalışmanız otomatik kayıt dosyasında güvende. Kurtarmak ister misiniz?
Yükleyip devam etmek için &quot;Evet&quot;e tıklayın.
Silmek için &quot;Hayır&quot;a tıklayın.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Yükleme hatası</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Otomatik kayıt dosyası yüklenemiyor. Şu adla saklandı:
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
        <translation>Geri al</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Yinele</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Kılavuzu bu adımda aç</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Önden görünüm</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Arkadan görünüm</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Soldan görünüm</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Sağdan görünüm</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Üstten görünüm</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Alttan görünüm</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Üst çeneyi göster</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Her iki çeneyi göster</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Alt çeneyi göster</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Vakanın gösterilen modeli</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Model %1</translation>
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
        <translation>Kaldır</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Bu modeli vakadan çıkar</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Dosya: </translation>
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
        <translation>Üst çene</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Alt çene</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Dili değiştir</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Programın dili</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Uygula</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Seçilen dili kullan</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>İptal</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Dili olduğu gibi bırak</translation>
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
        <translation>Diş %1: %2</translation>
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
        <translation>Kabul edilen braketler yeşildir. Değillerse elle kabul edin.</translation>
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
        <translation>Kaldır</translation>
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
        <translation>Diş %1</translation>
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
        <translation>Düzlemlerle kes</translation>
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
        <translation>Ölçümler</translation>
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
        <translation>Model</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Adım başlığı</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Adım açıklaması</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>YARDIM</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Kılavuzu bu adımda aç</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Adım %1 / %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Başlangıç ekranına git</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>İlk adıma git - modelleri yükle</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Önceki adıma git</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Sonraki adıma git</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Adımları otomatik çalıştır</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Son adıma git - gönderme</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Kılavuzu bu adımda aç</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>YARDIM</translation>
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
        <translation>Vaka kapatılsın mı?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Bu vakayı gerçekten kapatmak istiyor musunuz?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Model dosyasını farklı kaydet</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Model dosyası (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 zaten var.
Değiştirmek istiyor musunuz?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Kaydetme hatası</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Model dosyası kaydedilirken hata oluştu</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Delikler aranıyor...</translation>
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
        <translation>Yükleme hatası</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Dosya yüklenirken hata oluştu</translation>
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
        <translation>Bellek hatası</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Bellek ayrılırken hata oluştu</translation>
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
        <translation>Başlangıç konumu</translation>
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
        <translation>Üst çene: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Alt çene: </translation>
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
        <translation>İptal</translation>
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
        <translation>Başlangıç konumu</translation>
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
        <translation>Üst çene</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Alt çene</translation>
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
        <translation>Model dosyasını farklı kaydet</translation>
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
        <translation>Kaydetme hatası</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Model dosyası kaydedilirken hata oluştu</translation>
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
        <translation>Döndürme</translation>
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
        <translation>SMTP sunucusundan beklenmeyen yanıt:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>İleti gönderilemedi</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>İleti gönderildi</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>derece</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Döndürme</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Öteleme</translation>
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
        <translation>Alt çene</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Üst çene</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Kesilmiş alt dişler</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Kesilmiş üst dişler</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Kopya</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Diş 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Diş 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Diş 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Diş 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Diş 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Diş 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Diş 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Diş 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Diş 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Diş 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Diş 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Diş 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Diş 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Diş 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Diş 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Diş 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Diş 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Diş 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Diş 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Diş 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Diş 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Diş 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Diş 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Diş 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Diş 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Diş 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Diş 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Diş 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Diş 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Diş 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Diş 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Diş 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Bilinmeyen diş</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Başlangıç konumu</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Elle set-up</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>sürüm</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Mavi</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Mercan</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Camgöbeği</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Gri</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Yeşil</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Limon yeşili</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Macenta</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Bordo</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Lacivert</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Zeytin yeşili</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Turuncu</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Orkide</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Pembe</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Erik</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Mor</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Kırmızı</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Gümüş</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Domates</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Turkuaz</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Menekşe</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Sarı</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Beyaz</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Set names of files for both models.&lt;br&gt;Click &apos;Upload models&apos;. Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e-mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.&lt;br&gt;Start new case by clicking on &apos;New Case button&apos;.</source>
        <translation>&lt;u&gt;Modelleri stl dosyalarına dönüştürme&lt;/u&gt;&lt;br&gt;Modelleri kullanmak için açık stl biçiminde kaydetmeniz gerekir.&lt;br&gt;Modeller sunucuya gönderildikten sonra stl dosyaları otomatik oluşturulabilir.&lt;br&gt;Ön ödemeli kredi gerekir.&lt;br&gt;Her iki modelin dosya adlarını belirleyin.&lt;br&gt;&quot;Upload models&quot; düğmesine tıklayın. İnternet bağlantısı gerekir.&lt;br&gt;Gönderme programının başarıyı bildirmesini bekleyin.&lt;br&gt;Dönüştürmelerin bağlantısını içeren e-postayı bekleyin ya da 1. adıma gidip &quot;Access to Conversions&quot; aracını kullanın.&lt;br&gt;&quot;New Case&quot; düğmesiyle yeni bir vaka başlatın.</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>ZEV dosyasını yükle</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Lütfen zev dosyanızı diskten yükleyin</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Tüm braketlerin kabul edildiğini kontrol et</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Kabul edilen braketler yeşildir. Değillerse elle kabul edin.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>JIGS wafer oluşturma</translation>
    </message>
    <message>
        <source>Please use generate button. Make sure all brackets You want process have green color</source>
        <translation>Oluşturma düğmesini kullanın. İşlemek istediğiniz tüm braketlerin yeşil olduğundan emin olun</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>IPA waferini kontrol et</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Lütfen waferin doğru olduğundan emin olun</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>IPA waferini dışa aktar</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Lütfen klasörü seçin ve dosya adlarını belirleyin</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Ayarlar</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Modeli kontrol edin</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Doğru oklüzyonu ayarla</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Doğru oklüzyonu ayarla&lt;/u&gt;&lt;br&gt;Çeneler arasında istenen ilişkiyi ayarlayın, gerekirse aralarındaki boşluğu Slide models düğmesiyle kapatın&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Üst ve alt çenenin uzaydaki konumunu ayarla</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Üst ve alt çenenin uzaydaki konumunu ayarla.&lt;/u&gt;&lt;br&gt;Bu adım, taban ekleme gibi sonraki bazı adımların kalitesi için çok önemlidir.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Tabanların alanını belirle</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Ölçümler</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Model üzerinde anatomik noktaları işaretle&lt;/u&gt;&lt;br&gt;diş segmentasyonu ve otomatik analizler için kullanılırlar.&lt;br&gt;Model, otomatik analizler ya da ZEV - Ortho programında diş segmentasyonu için kullanılmayacaksa bu adım atlanabilir.&lt;br&gt;Sağ fare düğmesi noktaları işaretler, sol düğme modeli döndürür, Tab tuşu sonraki dişe geçer.&lt;br&gt;Şemada bir dişe çift tıklamak onu yok sayar (kırmızı işaretlenir).&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Diş segmentasyonu için konturları oluştur</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Diş segmentasyonu için konturları oluştur&lt;/u&gt;&lt;br&gt;konturlar 6. adımda eklenen noktalardan otomatik oluşturulur.&lt;br&gt;&lt;br&gt;Yanlış konturların düzeltilmesi:&lt;br&gt;- Contour sekmesini ve şemada istediğiniz dişi seçin,&lt;br&gt;model üzerindeki noktaları sol fare düğmesiyle sürükleyerek konturu değiştirin&lt;br&gt;ya da&lt;br&gt;konturu Remove ile silin, planlanan kontur üzerinde en az 4 noktaya tıklayın (sağ fare düğmesi), sonra Create düğmesine tıklayın&lt;br&gt;&lt;br&gt;Dişlerin çevresinde delikler varsa ya da dişleri braketler veya tel birleştiriyorsa, Cut sekmesinde ayırın:&lt;br&gt;- 1 - 3 sağ tıklamayla kesim konturu oluşturun (sarı görünür), sonra Cut düğmesine tıklayın&lt;br&gt;gerekirse&lt;br&gt;modelin istenmeyen kesilmiş parçalarını Remove Small Object ile silin&lt;br&gt;&lt;br&gt;Segmentasyonu başlatın&lt;br&gt;Segmentation düğmesiyle.&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Nesneleri kontrol et</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Lütfen tüm nesnelerin doğru olduğundan emin olun</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Model üzerindeki anatomik noktaları düzelt</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Model üzerindeki anatomik noktaları düzelt&lt;/u&gt;&lt;br&gt;gerekirse &quot;temel&quot; modelde eklenen noktaların konumunu düzeltin.&lt;br&gt;Segmentasyondan sonra noktalar çok daha kesin işaretlenebilir.&lt;br&gt;Seçilen dişin noktalarını sol fare düğmesiyle sürükleyin; Tab tuşu sonraki dişe geçer.&lt;br&gt;Şemada bir dişe çift tıklamak onu yok sayar (kırmızı işaretlenir).&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Modelleri stl dosyalarına dönüştürme</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Yeni vakayla çalışmaya başla</translation>
    </message>
    <message>
        <source>&lt;u&gt;Start work with new case&lt;/u&gt;&lt;br&gt;Load zev Ortho model with ready set-up and attachements (if any planned).&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files</source>
        <translation>&lt;u&gt;Yeni vakayla çalışmaya başla&lt;/u&gt;&lt;br&gt;Hazır set-up ve ataşmanlarla (planlandıysa) bir zev Ortho modeli yükleyin.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;&lt;u&gt;Önceden yapılmış dönüştürmeleri indir&lt;/u&gt;&lt;br&gt;portal.velmora.example portalında hesabınıza giriş yapın ve hazır stl dosyalarını bağlantıdan indirin</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>3D baskı için plak çalışma modellerinin sınırlarını belirle</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;3D baskı için plak çalışma modellerinin sınırlarını belirle&lt;/u&gt;&lt;br&gt;Üst ve alt düzlemin konumunu sağ fare düğmesiyle belirleyin, sonra &quot;Cut&quot; düğmesine tıklayın.&lt;br&gt;Hazır olunca sonraki adıma geçin</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Çalışma modellerini tabanlardaki 3D yazıyla işaretle</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Çalışma modellerini tabanlardaki 3D yazıyla işaretle&lt;/u&gt;&lt;br&gt;Modeli tanımlayan bir yazı girin.&lt;br&gt;Yazının boyutunu ve derinliğini ayarlayın.&lt;br&gt;Yazının yerini sağ tıklayarak gösterin.&lt;br&gt;Serinin sonraki modelleri otomatik olarak numaralandırılır.&lt;br&gt;Hazır olunca sonraki adıma geçin.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Plak parametrelerini ayarla</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Plak parametrelerini ayarla&lt;/u&gt;&lt;br&gt;Bir aşamada en büyük diş hareketi ve dönmesi.&lt;br&gt;Planlanan en büyük IPR değeri.&lt;br&gt;Aşamaları &quot;Create steps&quot; düğmesiyle oluşturun ya da sonraki adıma geçin.&lt;br&gt;Aşamalar ayarlanan parametrelere göre oluşturulur. Bu biraz sürebilir.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Diş hareketlerini ayarla</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Check created working models using right panel.&lt;br&gt;Click &quot;Upload models&quot;.Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e - mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.</source>
        <translation>&lt;u&gt;Modelleri stl dosyalarına dönüştürme&lt;/u&gt;&lt;br&gt;Modelleri kullanmak için açık stl biçiminde kaydetmeniz gerekir.&lt;br&gt;Modeller sunucuya gönderildikten sonra stl dosyaları otomatik oluşturulabilir.&lt;br&gt;Ön ödemeli kredi gerekir.&lt;br&gt;Oluşturulan çalışma modellerini sağ panelde kontrol edin.&lt;br&gt;&quot;Upload models&quot; düğmesine tıklayın. İnternet bağlantısı gerekir.&lt;br&gt;Gönderme programının başarıyı bildirmesini bekleyin.&lt;br&gt;Dönüştürmelerin bağlantısını içeren e-postayı bekleyin ya da 1. adıma gidip &quot;Access to Conversions&quot; aracını kullanın.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on/off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Configure &apos;Auto mode&apos; which allows to avoid manual work in most steps of work with models.&lt;br&gt;Activate/deactivate &apos;Auto mode&apos; option.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.</source>
        <translation>&lt;u&gt;Ayarlar&lt;/u&gt;&lt;br&gt;&quot;About&quot; bilgilerine bakın.&lt;br&gt;İpuçlarını açın ya da kapatın; fare imleci arayüzdeki bir öğenin üzerindeyken görünürler.&lt;br&gt;Çoğu adımda elle çalışmayı gereksiz kılan &quot;Auto mode&quot;u ayarlayın.&lt;br&gt;&quot;Auto mode&quot;u açın ya da kapatın.&lt;br&gt;Programla çalışma hakkındaki kısa videoyu izleyin.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Önceden yapılmış dönüştürmeleri indir&lt;/u&gt;&lt;br&gt;portal.velmora.example portalında hesabınıza giriş yapın ve hazır stl dosyalarını bağlantıdan indirin.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Yeni modelle çalışmaya başla&lt;/u&gt;&lt;br&gt;Bir ya da iki çenenin stl dosyasını yükleyin.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Üst ve alt çenenin uzaydaki konumunu ayarla.&lt;/u&gt;&lt;br&gt;Bu adım, taban ekleme gibi sonraki bazı adımların kalitesi için çok önemlidir.&lt;br&gt;Hazır olunca sonraki adıma geçin.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Modeli taban eklemeye hazırla</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the model for adding of bases&lt;/u&gt;&lt;br&gt;- cut off unnecessary parts of 3D mesh using contour / brush tool&lt;br&gt;[pick points by right mouse clicks, close contour by double right mouse click, continue marking by brush with ctr]&lt;br&gt;- remove small unconnected parts of 3D mesh&lt;br&gt;- make edges more align&lt;br&gt;- fill small holes in 3D mesh&lt;br&gt;[Auto remove trash button executes all 3 tools]&lt;br&gt;&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Modeli taban eklemeye hazırla&lt;/u&gt;&lt;br&gt;- 3D ağın gereksiz kısımlarını kontur ya da fırçayla kesin&lt;br&gt;[noktalar: sağ tıklama; konturu kapatma: çift sağ tıklama; fırçayla sürdürme: ctrl]&lt;br&gt;- 3D ağın küçük kopuk parçalarını silin&lt;br&gt;- kenarları düzgünleştirin&lt;br&gt;- 3D ağdaki küçük delikleri doldurun&lt;br&gt;[Auto remove trash düğmesi 3 aracı da çalıştırır]&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Modellere taban ekle</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Modellere taban ekle&lt;/u&gt;&lt;br&gt;Dikey kırmızı çizgi orta hattın yönünü gösterir.&lt;br&gt;Modellerin arkasındaki iki çizgi, eklenecek tabanların yönlerini gösterir.&lt;br&gt;Çizgiler yukarı bakıyorsa (dişler gibi), Reverse base Direction aracını kullanın.&lt;br&gt;&quot;Add form&quot; düğmesine tıklayın.&lt;br&gt;- &quot;W&quot; tuşu 3D ağı gösterir&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;&quot;Auto mode&quot; açıkken kalan adımlar (5 - 9) ayarlara göre otomatik yapılabilir.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Düzlemlerle kes</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Tabanları projenize göre kırpın&lt;/u&gt;&lt;br&gt;Düzlemlerin konumunu belirleyin; modellerin gereksiz kısımlarını keserler.&lt;br&gt;Seçilen düzlemle ya da tüm düzlemlerle birden kesin.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>İçi boş model oluştur</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>İçi boş modeller oluşturuluyorsa delik aç</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Modelleri tabanlardaki 3D yazıyla işaretle</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Modelleri tabanlardaki 3D yazıyla işaretle&lt;/u&gt;&lt;br&gt;Her model için uygun yazıyı girin.&lt;br&gt;Yazının boyutunu ayarlayın.&lt;br&gt;Yazının yerini sağ tıklayarak gösterin.&lt;br&gt;&quot;Cut text 3D&quot; düğmesine tıklayın. Hazır olunca sonraki adıma geçin.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>THERMAL model oluşturma</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Termoform modelini dışa aktar</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Lütfen modelin doğru olduğundan emin olun</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>İşlendi</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Kontura göre seçiliyor...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Diş:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Diş: </translation>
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
        <translation type="unfinished">&lt;u&gt;Ayarlar&lt;/u&gt;&lt;br&gt;&quot;About&quot; bilgilerine bakın.&lt;br&gt;İpuçlarını açın ya da kapatın; fare imleci arayüzdeki bir öğenin üzerindeyken görünürler.&lt;br&gt;Programla çalışma hakkındaki kısa videoyu izleyin.&lt;br&gt;&lt;br&gt;&lt;u&gt;Önceden yapılmış dönüştürmeleri indir.&lt;/u&gt;&lt;br&gt;portal.velmora.example portalında hesabınıza giriş yapın ve hazır stl dosyalarını bağlantıdan indirin.&lt;br&gt;&lt;br&gt;&lt;u&gt;Yeni modelle çalışmaya başla.&lt;/u&gt;&lt;br&gt;Bir ya da iki çenenin stl dosyasını yükleyin.&lt;br&gt;Ya da&lt;br&gt;önceden kaydedilmiş çalışma dosyasını yükleyin&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir {10 ?}</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Modeli kontrol edin&lt;/u&gt;&lt;br&gt;sonra&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Ya da doğrudan 10. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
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
        <translation>Model dosyası bu vakanın tümünü tutamaz. Şunlar kaybolur:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Model yükleniyor...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Model kaydediliyor...</translation>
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
        <translation>Program başlatılıyor. Lütfen bekleyin...</translation>
    </message>
</context>
</TS>
