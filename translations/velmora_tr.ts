<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="tr" sourcelanguage="en">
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
        <source>Models and cases (*.stl *.qz7 *.zev)</source>
        <translation>Modeller ve vakalar (*.stl *.qz7 *.zev)</translation>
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
        <source>All good</source>
        <translation>Her şey yolunda</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Ağ hatasız!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Ağ hatalı</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Ağ hatalı. Bozuk kenarları kontrol edin</translation>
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
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Yükleme hatası</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Dosya yüklenirken hata oluştu</translation>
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
    <name>Kiru::Utils::EmailIUtils</name>
    <message>
        <source>Qt Simple SMTP client</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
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
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on / off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions.&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model.&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Alternatively&lt;br&gt;Load previously saved working file&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ayarlar&lt;/u&gt;&lt;br&gt;&quot;About&quot; bilgilerine bakın.&lt;br&gt;İpuçlarını açın ya da kapatın; fare imleci arayüzdeki bir öğenin üzerindeyken görünürler.&lt;br&gt;Programla çalışma hakkındaki kısa videoyu izleyin.&lt;br&gt;&lt;br&gt;&lt;u&gt;Önceden yapılmış dönüştürmeleri indir.&lt;/u&gt;&lt;br&gt;portal.velmora.example portalında hesabınıza giriş yapın ve hazır stl dosyalarını bağlantıdan indirin.&lt;br&gt;&lt;br&gt;&lt;u&gt;Yeni modelle çalışmaya başla.&lt;/u&gt;&lt;br&gt;Bir ya da iki çenenin stl dosyasını yükleyin.&lt;br&gt;Ya da&lt;br&gt;önceden kaydedilmiş çalışma dosyasını yükleyin&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Modeli kontrol edin</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Modeli kontrol edin&lt;/u&gt;&lt;br&gt;sonra&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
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
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Chose the mode : plane or contour.&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button or step - by - step using button on the right.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Tabanların alanını belirle&lt;/u&gt;&lt;br&gt;Yöntemi seçin: düzlem ya da kontur.&lt;br&gt;Önden görünümde üst ve alt düzlemin konumunu belirleyin (üst modele, isterseniz alt modele de sağ tıklayın)&lt;br&gt;Oklüzal görünümde arka düzlemin konumunu belirleyin (üst ya da alt modele sağ tıklayın)&lt;br&gt;&lt;br&gt;&lt;u&gt;Tabanları oluşturun&lt;/u&gt;&lt;br&gt;&quot;Add base&quot; düğmesiyle ya da sağdaki düğmelerle adım adım.&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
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
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Upper tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps by alt + right mouse button&lt;br&gt;- restoring original tooth&amp;#39;s movement by alt + left mouse button&lt;br&gt;&lt;br&gt;Lower widows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Diş hareketlerini ayarla&lt;/u&gt;&lt;br&gt;Üstteki tablolar:&lt;br&gt;yeşil kare - standart diş hareketi&lt;br&gt;açık yeşil kare - standarttan küçük hareket&lt;br&gt;kırmızı kare - standarttan %5&apos;ten fazla büyük hareket&lt;br&gt;sarı nokta - IPR gerekli, değer standarda eşit ya da küçük&lt;br&gt;turuncu nokta - IPR gerekli, değer standarttan büyük&lt;br&gt;Diş hareketlerinin ayarlanması (dişin sütununda):&lt;br&gt;- hareket aşamalarını (kareleri) sol fare düğmesiyle sürükleyin&lt;br&gt;- birden çok kare işaretleme: sol fare düğmesi + shift ya da sağ düğmeyi basılı tutma&lt;br&gt;- hareketi (işaretli kareleri) hızlandırma ya da yavaşlatma: sol fare düğmesi + ctrl ya da orta düğmeyi basılı tutma&lt;br&gt;- bir hareketin (karenin) değerlerini görme: karenin üzerinde sol fare düğmesi&lt;br&gt;- diş hareketlerini tüm aşamalara dağıtma: alt + sağ fare düğmesi&lt;br&gt;- dişin ilk hareketine dönme: alt + sol fare düğmesi&lt;br&gt;&lt;br&gt;Alttaki pencereler:&lt;br&gt;- mavi: geçerli aşamada gereken IPR değeri&lt;br&gt;- kırmızı: tüm tedavide gereken en büyük IPR değeri&lt;br&gt;&lt;br&gt;Yapılacaklar:&lt;br&gt;Diş hareketlerini tablolarda karelerle ayarlayın.&lt;br&gt;Gerekirse aşırı iç içe geçmeyi / IPR&apos;yi önlemek için dişin konumunu değiştirin (yalnız orta konumdaki dişler); dişe sağ tıklamak pencereyi büyütür, yeniden sağ tıklamak küçültür.&lt;br&gt;Aşamaların yazdırılacak özetini oluşturmak için &quot;PDF&quot; düğmesine tıklayın.&lt;br&gt;Çalışma modellerini plana göre &quot;Build&quot; düğmesiyle oluşturun ya da sonraki adıma geçin.</translation>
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
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;İçi boş model oluştur&lt;/u&gt;&lt;br&gt;Model 3D baskı içinse içini boşaltmak çok yararlıdır.&lt;br&gt;Baskıda önemli ölçüde malzeme kazandırabilir.&lt;br&gt;Modelin kalınlığını ayarlayın [mm].&lt;br&gt;[Delikler sağ tıklamayla işaretlenir, sürüklenerek taşınır, fare + ctrl ile silinir]&lt;br&gt;&quot;Create hollow&quot; düğmesine tıklayın.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;&quot;Auto mode&quot; açıkken kalan adımlar (7 - 9) ayarlara göre otomatik yapılabilir.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>İçi boş modeller oluşturuluyorsa delik aç</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set diameter and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;Click &apos;Create holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;İçi boş modeller oluşturuluyorsa delik aç&lt;/u&gt;&lt;br&gt;Delikler 3D baskı sırasında sıvının akmasını sağlar. Tabanlarda, şunların altında olmalıdır:&lt;br&gt;içteki boşluklar.&lt;br&gt;Deliklerin çapını ve derinliğini ayarlayın.&lt;br&gt;Deliklerin yerlerini sağ tıklayarak gösterin.&lt;br&gt;&quot;Create holes&quot; düğmesine tıklayın.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;&quot;Auto mode&quot; açıkken kalan adımlar (8 - 9) ayarlara göre otomatik yapılabilir.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.</translation>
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
        <source>Please load YourUpda zev file from disc</source>
        <translation>Lütfen zev dosyanızı diskten yükleyin</translation>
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
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Program başlatılıyor. Lütfen bekleyin...</translation>
    </message>
</context>
</TS>
