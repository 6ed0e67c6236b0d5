<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="tr" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Modeller paketleniyor...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>&quot;%1&quot; modelle birleştirilemiyor.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Kesme düzlemi modelden geriye bir şey bırakmıyor.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>&quot;%1&quot; etiketinden harf oluşturulamıyor.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Model kapalı olmazdı.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Bellek yetersiz.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>&quot;%1&quot; modelden kopar. Düzlemlere dönüp bu çenenin düzlemini dişlerden daha uzağa yerleştirin.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Üst çenenin dişleri aşağı bakmıyor, bu yüzden modelleri düz bir taban alamaz. Çeneleri bu set-up&apos;ı yapan programda döndürüp yeniden açın.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Alt çenenin dişleri yukarı bakmıyor, bu yüzden modelleri düz bir taban alamaz. Çeneleri bu set-up&apos;ı yapan programda döndürüp yeniden açın.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>&quot;%1&quot; modelde tam değil: diş etinin içinde kalıyor ya da düzlem onu kesiyor. Bu aşamadaki konumunu ve bu çenenin düzlemini denetleyin.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Düzlemler şu dişlerin kronlarını kesiyor: %1. Sağ tıklayarak kaideye daha yakın yerleştirin ve yeniden kesin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>&quot;%1&quot; modelden kopar: Bu çenenin diş eti ona ulaşmıyor. Bu aşamadaki konumunu denetleyin ya da çeneyi bu dişin çevresinde daha fazla diş eti ile tarayın.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>&quot;%1&quot; etiketinin harfleriyle dişler modelden kopar. Etiketlere dönüp derinliklerini azaltın ya da sağ tıklayarak başka bir yere yerleştirin.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Dişsiz bir parça yalnızca ince bir tabakayla tutunur ve kopar. Düzlemlere dönüp bu çenenin düzlemini bir iki milimetre kaydırın.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Bu set-up&apos;ın üst çenesinin içi boş, bu yüzden modelleri taban alamaz. Set-up&apos;ı taramadan ya da dolu bir modelden yapın.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Bu set-up&apos;ın alt çenesinin içi boş, bu yüzden modelleri taban alamaz. Set-up&apos;ı taramadan ya da dolu bir modelden yapın.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Bu set-up&apos;ın her iki çenesinde de aynı tarama var. Set-up&apos;ı her çene için doğru taramayla yeniden yapın.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Bu set-up&apos;ın çeneleri yer değiştirmiş görünüyor: alt orta kesici dişler üsttekilerden daha geniş. Öyleyse set-up&apos;ı her çene için doğru taramayla yeniden yapın.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>&quot;%1&quot; etiketi tabanın üzerinde değil. Etiketlere dönüp sağ tıklamayla yerleştirin ya da küçültün.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Hastanın sağ tarafında diş etinde bırakılan bir diş kesilir ya da kopar. Düzlemlere dönüp bu çenenin düzlemini dişlerden daha uzağa yerleştirin.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Hastanın sol tarafında diş etinde bırakılan bir diş kesilir ya da kopar. Düzlemlere dönüp bu çenenin düzlemini dişlerden daha uzağa yerleştirin.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Şu dişlerin yanında diş eti, yanak ya da kesilip çıkarılmamış bir diş onlardan daha yüksekte duruyor: %1. Plak oraya oturmayabilir. Bu bir dişse set-up&apos;ı onu da keserek yeniden yapın; böylece çevresindeki diş eti kırpılır. Diş eti ya da yanaksa onu taramadan kesin ve set-up&apos;ı yeniden yapın.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Şu dişlerin arkasında duran şey diş eti gibi onlarla birlikte gömülüyor, ama bir diş olabilir: %1. Bu bir dişse set-up&apos;ı onu da keserek yeniden yapın.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Bu set-up&apos;ın çeneleri eğik, bu yüzden modelleri bir yanda diğerinden çok daha yüksek. Bunu değiştirmek için çeneleri bu set-up&apos;ı yapan programda döndürüp yeniden açın.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Şu dişlerin yanında kesilip çıkarılmamış bir diş duruyor ve diş eti ya da yanak ondan daha yüksekte: %1. Plak oraya oturmayabilir. Set-up&apos;ı o dişi de keserek yeniden yapın; böylece çevresindeki diş eti kırpılır.</translation>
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
        <translation>Aşama başına en büyük hareket ve dönme 0&apos;dan büyük olmalıdır.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Bu sınırlar %1 aşamadan fazlasını gerektirir. Daha büyük hareket ya da dönmeye izin verin.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Üst başlangıç konumu</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Üst plak - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Alt başlangıç konumu</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Alt plak - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Bellek yetersiz.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Ölçü alınamıyor.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Bir braketin tutucusu geri kalanına ulaşmıyor.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Braket tutucuları geri kalanıyla birleştirilemiyor.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Parçalara ayrılır.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Üst JIGS oluşturulamıyor.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Alt JIGS oluşturulamıyor.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Şu dişleri kontrol edin: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>JIGS oluşturuluyor</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>JIGS yüksekliği %1 ile %2 mm arasında olmalıdır.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Çene seçilmedi.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Oklüzal düzlem bulunamıyor. JIGS için iki çene de kapanışta olmalıdır.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>JIGS noktaları aynı doğru üzerinde.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>Katalogda şu dişler için braket ya da tutucusu yok: %1. Kütüphaneleri burada bilinmiyor.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Seçilen çenelerde kabul edilmiş braket yok.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Seçilen çenelerde braket yok.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Tek bir çenenin JIGS&apos;i kendi dişlerine göre yapılır: Bir ön dişin ve her iki yanda birer arka dişin noktaları işaretlenmiş olmalıdır.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Bu çalışmanın çeneleri dik durmuyor ya da öne bakmıyor. Onları çalışmayı yapan programda döndürüp çalışmayı yeniden açın.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Diş eti veya komşu bir diş bir braketin tutucusuna engel oluyor. Braketi ondan uzaklaştırın veya &quot;Braketi kabul et&quot; düğmesine bir kez daha tıklayarak serbest bırakın.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Bir braket dişinin dışında duruyor: %1. Onu dişin üzerine geri taşıyın veya &quot;Braketi kabul et&quot; düğmesine bir kez daha tıklayarak serbest bırakın.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Çizgi</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Dosya açılamıyor.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Dosya bir tarama, vaka ya da DICOM dosyası değil.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>DICOM dosyası bozuk ya da eksik.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Dosya big endian. Seriyi little endian olarak dışa aktarın.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Dosya RLE ile sıkıştırılmış. Seriyi sıkıştırmadan dışa aktarın.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Dosya kayıplı JPEG ile sıkıştırılmış. Seriyi sıkıştırmadan dışa aktarın.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Dosya JPEG 2000 ile sıkıştırılmış. Seriyi sıkıştırmadan dışa aktarın.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Sıkıştırma bilinmiyor. Seriyi sıkıştırmadan dışa aktarın.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Bu tür pikseller okunamıyor.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Dosyada kesit yok.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Dosya piksellerinin boyutunu ve konumunu belirtmiyor.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Kesitlerin yönü ya da piksel boyutu farklı.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Kesit aralıkları eşit değil: bazıları eksik ya da çift.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Hacim için bellek yetersiz.</translation>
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
        <source>Creating brackets set...</source>
        <translation>Braket seti oluşturuluyor...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>XML oluşturuluyor...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Dişler arası çakışmalar
kontrol ediliyor</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Şu dişlerin braketleri bilinmeyen bir kütüphaneden: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Modellere eklenecek braket yok.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Şu dişlerin oturacağı diş eti yok: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Şu dişler ya da braketleri modele değmiyor: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Braketler &quot;%1&quot; ile birleştirilemiyor.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Termoform modeli oluşturuluyor...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Uyarı</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Renklendiriliyor...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Kontur zaten oluşturuldu</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>En az 4 nokta seçin</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Diş konturu oluşturuluyor...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: kontur bir dişi çevrelemiyor. Noktalarını sürükleyin ya da konturu kaldırıp noktaları dişin çevresinde sırayla seçin.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Kesiliyor...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Model bu kontur boyunca kesilemedi.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentasyon...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Koniler ekleniyor...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Dişler kesilip ayrılamadı. Hiçbir şey değişmedi.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Şu konturlar açık ya da kendini kesiyor. Düzeltin ya da kaldırın; hiçbir şey değişmedi.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Koniler eklenemedi. Hiçbir şey değişmedi.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Şunlar ayrı ve kapalı nesne olmadı. &quot;Geri al&quot; konturları geri getirir.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Tutucu oluşturuluyor...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>3D ağ optimizasyonu</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Önceki üçgen sayısı: %1
Sonraki üçgen sayısı: %2</translation>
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
        <source>Calculating collisions...</source>
        <translation>Çakışmalar hesaplanıyor...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>&quot;%1&quot; artık kapalı bir model olmazdı.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>&quot;%1&quot; kapalı bir modele dönüştürülemiyor. Konumunu ve taban yönünü kontrol edin ya da kenarındaki düzensiz kısımları kesin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>&quot;%1&quot; modelinin içi zaten boş.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>&quot;%1&quot; yazısından harf oluşturulamıyor.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>&quot;%1&quot; yazısı modeliyle birleştirilemiyor.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>&quot;%1&quot; yazısı modeline değmiyor. Sağ tıklamayla yerleştirin.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Nesneye yazı ekleniyor...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Ağlar optimize ediliyor...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>aynı parçanın tek nesneye dönüşecek iki nesnesi</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>eski dosyanın bu programın okumadığı bölümleri</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Üst çene yan yatıyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Alt çene yan yatıyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>İki çene de yan yatıyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Üst çene fazla eğik. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Alt çene fazla eğik. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>İki çene de fazla eğik. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Üst çene öne bakmıyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Alt çene öne bakmıyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>İki çene de öne bakmıyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%2 çevresinde %1°</translation>
    </message>
    <message>
        <source> and </source>
        <translation> ve </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>&quot;%1&quot; kapalı değil.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>&quot;%1&quot; artık değiştirilemez: dosyasında önceki model yok.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>&quot;%1&quot; modelinde boydan boya bir delik var. Düzlemlerin konumunu ve taramada delik olup olmadığını kontrol edin.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>&quot;%1&quot; modelinin yüzeyi kendisiyle kesişiyor. Konumunu kontrol edin ya da kenarındaki düzensiz kısımları kesin.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>&quot;%1&quot; modelinin üçgenleri tüm dişleri gösteremeyecek kadar büyük. Taramayı daha ince bir çözünürlükle yeniden dışa aktarın.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>&quot;%1&quot; her iki çeneyi de içeriyor. Lütfen her birini kendi dosyasından yükleyin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>&quot;%1&quot; o kadar ince ki dişler kopar. Kesimi geri alın ve düzlemleri dişlerden daha uzağa yerleştirin.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>&quot;%1&quot; metninin harfleri duvarı delip geçiyor. Geri alın ve derinliklerini azaltın ya da sağ tıklayarak başka bir yere yerleştirin.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>&quot;%1&quot; modelinin hastanın sağındaki bir dişinde dişin biçiminde kapatılamayacak kadar büyük bir delik var. Dişi yeniden tarayın ya da dişi kestiyseniz kesimi geri alın.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>&quot;%1&quot; modelinin hastanın solundaki bir dişinde dişin biçiminde kapatılamayacak kadar büyük bir delik var. Dişi yeniden tarayın ya da dişi kestiyseniz kesimi geri alın.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Dişler ön tarafın nerede olduğunu göstermiyor. Tabanın dar ucu orada değilse, %1. adımda çeneleri Z çevresinde 180° döndürün ve tabanlarını yeniden oluşturun.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>&quot;%1&quot; tabanını aldıktan sonra %2° döndürüldü. %3. adımda geri döndürün veya tabanını yeniden oluşturun.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>&quot;%1&quot; bir kron veya şeffaf plak gibi ince bir kabuk. Bir çene taramasıysa lütfen tarayıcıdan kalınlığı olmayan bir yüzey olarak yeniden dışa aktarın.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Çeneler kapanışta değil: biri diğerinin yanında, içinde veya ondan uzakta duruyor ya da ona göre eğik. 3. adımda oklüzyonlarını ayarlayın ve tabanlarını yeniden oluşturun.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>5. adımda kesimi geri alın ve düzlemlerini daha uzağa yerleştirin.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Çenenin ve düzlemlerin konumunu kontrol edin.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>&quot;%1&quot; modelinin hastanın sağındaki bir dişi kesilmiş ya da örtülmüş.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>&quot;%1&quot; modelinin hastanın solundaki bir dişi kesilmiş ya da örtülmüş.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>&quot;%1&quot; modelinin diş olmayan kreti kesilmiş.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>&quot;%1&quot; modelinde dişlerin arasında kalan bölümün büyük kısmı eksik.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>&quot;%1&quot; kendi taramasının %2 mm dışına taşıyor.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Üst çene tabanında çarpık duruyor. %2. adımda döndürün: %1. Ardından tabanını yeniden oluşturun.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Alt çene tabanında çarpık duruyor. %2. adımda döndürün: %1. Ardından tabanını yeniden oluşturun.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>İki çene de tabanında çarpık duruyor. %2. adımda döndürün: %1. Ardından tabanlarını yeniden oluşturun.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>&quot;%1&quot; taramasında yanak veya dil gibi bir şey dişlerin %2 mm ötesine çıkıyor. Bunu taramadan kesin ya da çeneyi yeniden tarayın.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Her iki çenede de aynı tarama var. Lütfen her biri için doğru olanı yükleyin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>&quot;%1&quot; modelinde hiçbir deliğin ulaşmadığı bir boşluk var. Altına bir delik yerleştirin ve yeterince derin yapın.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>&quot;%1&quot; modelindeki dişlerin kökleri var. Lütfen çeneyi kökler olmadan dışa aktarın ya da taramasını yükleyin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>&quot;%1&quot; tabanının yalnızca küçük bir bölümü üzerinde durur. Altından sarkan kısmı kesin ya da taban düzlemini dişlere daha yakın yerleştirin.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Yoksa bu kapanışın taraması mı? O zaman çenenin kendi taramasını yükleyin.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>&quot;%1&quot; modelinin bir boşaltma deliği duvarı delip geçiyor. Geri alın ve sağ tıklayarak başka bir yere yerleştirin.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>İki tabanın arka yüzleri birbirinden %1 mm kaymış; bu yüzden üzerlerinde duran modeller yanlış bir oklüzyon gösterir. Tabanları 5. adımda yeniden oluşturun.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Çeneler kapanışta değil, bu yüzden arka düzlem &quot;%2&quot; modelinin arkasında %1 mm boş plaka bırakıyor. Onları kapanışta ya da teker teker yükleyin.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>&quot;%1&quot; içinde ne diş ne de kret bulundu. Lütfen bir çenenin taramasını yükleyin.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Üst çene baş aşağı duruyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Alt çene baş aşağı duruyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>İki çene de baş aşağı duruyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Üst çene baş aşağı duruyor. Bu alt çenenin taramasıysa alt çene olarak yükleyin. Değilse %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Alt çene baş aşağı duruyor. Bu üst çenenin taramasıysa üst çene olarak yükleyin. Değilse %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>İki çene de baş aşağı duruyor. Yer değiştirmişlerse her birini diğerinin yerine yükleyin. Değilse %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Çeneler yer değiştirmiş: her biri diğerinin biçiminde. Her taramayı diğerinin yerine yükleyin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>&quot;%1&quot; üst çene olarak yüklendi, ama biçimi alt çeneye benziyor. Öyleyse alt çene olarak yükleyin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>&quot;%1&quot; alt çene olarak yüklendi, ama biçimi üst çeneye benziyor. Öyleyse üst çene olarak yükleyin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>&quot;%1&quot;, hastanın solunda bir dişin ortasında bitiyor. Dişin tamamını tarayın ya da kalan kısmını taramadan kesin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>&quot;%1&quot;, hastanın sağında bir dişin ortasında bitiyor. Dişin tamamını tarayın ya da kalan kısmını taramadan kesin.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>&quot;%1&quot; son dişlerinin tamamı taranmadı; bunlar program tarafından kapatıldı. İhtiyacınız yoksa bunun bir zararı olmaz.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>&quot;%1&quot;, hastanın solundaki son dişin tamamını içermiyor; diş program tarafından kapatıldı. İhtiyacınız yoksa bunun bir zararı olmaz.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>&quot;%1&quot;, hastanın sağındaki son dişin tamamını içermiyor; diş program tarafından kapatıldı. İhtiyacınız yoksa bunun bir zararı olmaz.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Üst çene tabanının üzerinde düz durmuyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Alt çene tabanının üzerinde düz durmuyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>İki çene de tabanlarının üzerinde düz durmuyor. %2. adımda döndürün: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; modelinin dişleri tabanın yanında asılı kalıyor. Taramasının kenarındaki düzensiz kısımları kesin.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>&quot;%1&quot; modelinin dişleri tabanın yanında asılı kalıyor. Tabanı geri alın ve noktalarını arkın iki ucuna ve ön dişlere koyun.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>&quot;%1&quot; modelinin altı düz değil, bu yüzden sallanır. Taban düzlemini dişlere daha yakın yerleştirin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; modelinin önünde kırılacak ince bir kısmı var. Taramasının kenarındaki düzensiz kısımları kesin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; modelinin hastanın sağında kırılacak ince bir kısmı var. Taramasının kenarındaki düzensiz kısımları kesin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; modelinin hastanın solunda kırılacak ince bir kısmı var. Taramasının kenarındaki düzensiz kısımları kesin.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>&quot;%1&quot; modelinin bir boşaltma deliği boşluğun yalnızca bir yarığını açıyor. Geri alın ve sağ tıklayarak başka bir yere yerleştirin.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>&quot;%1&quot; modelinin dişleri çukur: bu bir ölçü ya da üçgenleri içe bakıyor. Lütfen tarayıcının programından çene olarak dışa aktarın.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Modellerin braketleri zaten var.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Braketli üst model</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Braketli alt model</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>&quot;%1&quot; metninin bazı harfleri tabanın dışında ya da tabandaki bir deliğin üzerinde kalıyor. Geri alın ve daha kısa bir metin yazın, harfleri küçültün ya da sağ tıklayarak başka bir yere yerleştirin. Metin boşsa model yazısız kalır.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Çeneler tabanlarını aldıktan sonra birbirine göre %1 mm kaydırıldı. 3. adımda oklüzyonlarını kontrol edin.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Çeneler döndürüldükten sonra kapanışta değilse onları kapanışta ya da teker teker yükleyin.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Hastanın ısırdığı bir şey, örneğin silikon, çenelerden birinin dişlerini örtüyor. Lütfen o çeneyi bu olmadan tarayın.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>&quot;%1&quot; yalnızca üstten tarandı, bu yüzden dişlerinin yanları eksik. Modeli birkaç yönden tarayın.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>&quot;%1&quot; dişleri hastanın sağında diş etine kadar taranmadı. Onları orada yandan da tarayın.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>&quot;%1&quot; dişleri hastanın solunda diş etine kadar taranmadı. Onları orada yandan da tarayın.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Modeller kapanamıyor: &quot;%1&quot; dişlerinin yanında diş eti, yanak veya tarama gövdesi gibi çıkıntı yapan kısım onları %2 mm ayrı tutuyor. Bunu taramadan kesin ya da çeneyi yeniden tarayın.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>&quot;%1&quot; tabanını aldıktan sonra %2° döndürüldü. %3. adımda tabanını yeniden oluşturun.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Elle kesileni geri alın.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Bir şeyi kesmek için 3. adımda fırçayla işaretleyin ve &quot;Seçileni kes&quot; düğmesine tıklayın.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Bir taramayı kesmek için onu &quot;Çalışma modelleri 3D baskı için&quot; altında yükleyin, orada 3. adımda kesin ve bir çalışma kopyası kaydedin (Ctrl+S). Bu kopya burada yüklenebilir.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>&quot;%1&quot; birbirine bağlanmayan birden çok parçadan oluşuyor. Ayrı duranları kesin ya da çeneyi tek parça olarak yeniden tarayın.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Boyunca kesilecek sarı bir kontur yok. Bir kontur görünene kadar dişin yanına sağ tıklayın.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Bu dişlerin konturları bir kronun üzerinden geçiyor ya da yanındaki boşluğa giriyor. &quot;Geri al&quot; onları geri getirir: noktalarını diş eti sınırına sürükleyin.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>&quot;%1&quot; modelinde %2 mm&apos;lik duvarların ardında boşluk için yer yok. Duvarları inceltin ya da modelle olduğu gibi devam edin.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Bu döndürme olmadan dik dururdu.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Şu dişlerin braketleri kısmen diş etinin içinde, bir plak onları iyi tutmaz: %1. Kesici kenarlara daha yakın durdukları bir çalışma açın.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Düzlemler &quot;%1&quot; dişlerine çok yakın: modelin bir parçası eksik ya da kopar.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Şu dişlerin braketlerinin yarısı dişlerinin dışında duruyor: %1. Dişlerinin üzerinde durdukları bir çalışma açın.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Taramadan dişlerin yanındakileri, örneğin dudak veya yanağı kesin ve çenenin konumunu denetleyin.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Düzlemler &quot;%1&quot; modelinden geriye bir şey bırakmıyor. Çeneleri ortalayın ya da düzlemleri kaydırın.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>&quot;%1&quot; parçalara ayrılıyor. Sarı düzlemi dişlerden uzaklaştırın ya da kopuk parçaları silin.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>&quot;%1&quot; modelinin tabanı kapatılamıyor. Çenelerin ve düzlemlerin konumunu kontrol edin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>&quot;%1&quot; modelinin içi boş, başka bir taban alamaz. Yapıldığı taramayı yükleyin ya da var olan tabanıyla devam edin.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Taban, &quot;%1&quot; modelinin diş etinin büyük bölümünün yerini alıyor. Sarı düzlemi dişlerden uzaklaştırın.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>&quot;%1&quot; modeli tek tek dişlere kesilmiş, başka bir taban alamaz. Yapıldığı taramayı yükleyin ya da var olan tabanıyla devam edin.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Bu modelin dişleri kesilip ayrılmış, bu yüzden yeni taban alamaz. Yapıldığı taramaları yükleyin.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Bu modelin dişleri kesilip ayrılmış, bu yüzden yeni taban alamaz. Model listesinden &quot;%1&quot; öğesini seçin.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Dosya okunamıyor.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Bu model için bellek yetersiz.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Dosya, adının belirttiği biçimde değil.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Dosya başlığı anlaşılamıyor.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Bir sayı eksik ya da yanlış yazılmış.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Bunun yeri burası değil.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Bir yüzey, dosyada olmayan bir köşeyi gösteriyor.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Dosya erken bitiyor.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>Başlık, dosyada olandan fazlasını bildiriyor.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Üçgen sayısı dosya boyutuna uymuyor.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Gruplar çok fazla iç içe.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Modelde çok fazla üçgen var.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Dosyada üçgen yok.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Dosyadaki hiçbir üçgenin koordinatları kullanılabilir değil.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Satır %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Bayt %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Bu model %1 mm uzunluğunda; bir çene böyle olamaz. Dosyası başka bir birim kullanıyor olabilir.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Model ya da bir bölümü şu başka dosyadadır.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Kutular, ekstrüzyonlar ve benzerleri atlandı: Yalnızca ağlar okunur.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Bu dosyadaki bazı dişler iki kez taranmış ve iki tarama birbirine uymuyor. Model ikisinin dış yüzeyini taşıyor, bu yüzden bu dişler fazla büyük olabilir. Bu dişlerin yalnızca bir taramasını içeren bir dosya yükleyin.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Model yüklenmedi</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Plak mesafeleri hesaplanıyor</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Hesaplanan aşama:</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Hesaplanıyor: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> üst aşama </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> alt aşama </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Diş yok</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Plak yok</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Set-up yok</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Stripping hesaplanıyor: </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Nesne bulunamadı</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>Hakkında</translation>
    </message>
    <message>
        <source>version</source>
        <translation>sürüm</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Web sitemiz: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>Tamam</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Bu pencereyi kapatır</translation>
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
        <translation>Cerrahi kılavuz</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Çıkış yap</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Parolayı unutur</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Tarih</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Tür</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>İndir</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Beni hatırla</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Giriş yap</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Kullanıcı adı</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>Hesabınızın e-posta adresi</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Parola</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Program kapanana kadar</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Servisin bu hesap için ürettiklerini gösterir</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Sunucu bağlantısı zaman aşımına uğradı.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Parola yanlış.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Kullanıcı adı yanlış.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>İstek işlenirken bilinmeyen bir hata oluştu.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Ayarlanmış bir üretim hizmeti yok.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Sunucu kimliğini kanıtlayamıyor. Ona hiçbir şey gönderilmedi.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Üretim servisi ayarlanmamış: ayarlarda kullanılabilir anahtar yok</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Sunucuya bağlanırken hata oluştu</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Servis gönderme hesabını reddetti</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Sunucu hatası. Destek ekibine başvurun</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Tedavinin ilerleyişi</translation>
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
JIGS ile</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Braketli bir ZEV-Ortho modelinden JIGS oluşturur: braketleri dişlerdeki yerlerine taşıyan, 3D yazıcıda basılan bir splint.</translation>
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
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Program sona erdiğinde açık olan vaka kaydedildi. Onunla devam etmek ister misiniz?
&quot;Hayır&quot; onu siler.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc onu bir sonraki başlatmaya kadar saklar.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Diğer bitmemiş vakalar:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modeller ve vakalar (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>BT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Tüm dosyalar (*)</translation>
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
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A taranan vakadır, B ise dişleri ayrılmış kopyadır</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>En küçük diş mesafesini ayarla</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Distal stripping ayarla (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Mezial stripping ayarla (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Mesafe:</translation>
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
        <translation>BT ekle</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Bu vaka için BT&apos;nin bir dosyasını seç</translation>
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
        <translation>Uzunluk</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>tüm noktalar işaretli; Tab ile devam edin</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>vestibül diş eti sınırını işaretleyin</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>lingual diş eti sınırını işaretleyin</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>kesici kenarı işaretleyin</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>bukkal tüberkülü işaretleyin</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>lingual tüberkülü işaretleyin</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>ikinci ucu işaretleyin</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>ilk ucu işaretleyin</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>santral kesiciler arasındaki noktayı işaretleyin</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Diş %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Ölçüm %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Braketi kabul et</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Tümünü kabul et</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Kabul edilen braketler yeşildir. Değillerse elle kabul edin.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Seçili braketi kabul et ya da düzeltmek için serbest bırak</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Tüm braketleri bulundukları yerde kabul et</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Oluştur</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Kaldır</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Taşınan nokta</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Seçili dişin konturunu tıklanan noktalardan geçir</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Yenisini çizmek için seçili dişin konturunu kaldır</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Sürüklenen noktayı her iki yanda kaç noktanın izleyeceği</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Diş %1. Çift tıklama onu eksik ya da yeniden mevcut olarak işaretler.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Diş %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Birinci premolarlar arasındaki çizgiden ark uzunluğu</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>%1 dişleri arasındaki ark genişliği</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Başlangıç</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>%1 numaralı dişin hareketini tüm adımlara yay</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>%1 numaralı dişin hareketini geri getir</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>%1 ile %2 arasında</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (üst)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (alt)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Vakanın bir resmini göster ya da gizle</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Resimler</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Göstermek için resme çift tıklayın</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Bu resim okunamıyor.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Otomatik mod ayarları</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Küçük nesneleri sil</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Küçük delikleri doldur</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Kenarları düzgünleştir</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Taban ekle</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Düzlemlerle kes</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>İçini boşalt</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Delik aç</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>3D yazıyı kazı</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Modelleri gönder</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>&quot;Oto&quot; işaretli adımları uygular
ve işaretsiz ilk adımda durur.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Adım %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>Hayır, geri dön</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Evet, devam</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Ölçümler</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Tüm ölçümlerin doğru
olduğunu kontrol edin</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Dişler işaretlendiği gibi devam et</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Dişlerin işaretlenmesine dön</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>%1 numaralı dişin anatomik noktaları</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>%1 numaralı dişin genişliği</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Bu dişlerin bütün noktaları işaretlenmemiş: %1.</translation>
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
    <message>
        <source>There is no case to save.</source>
        <translation>Kaydedilecek vaka yok.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Bu adımın tüm yardımını göster</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Onarım</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>T tuşu modelleri onardı. Doldurulan delikler: %1. &quot;Geri al&quot; bunu geri alır.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>T tuşu modellerdeki delikleri doldurur. Hiç delik yok.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>%1 numaralı dişin braketi</translation>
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
        <translation>BT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Başka bir tarama</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Bu, başka bir hastanın taraması mı?
&quot;Evet&quot; yeni bir vaka başlatır. &quot;Hayır&quot; bu vakayı korur, ama bu çenenin önceki taramasında yapılanları korumaz.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Kaldır</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Bu çenede yapılanlar onunla birlikte gider ve geri getirilemez.
Çeneyi kaldırmak istiyor musunuz?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Barkod</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Bu barkoda sahip bir vakanın dosyaları zaten var:
%1
Bunların yerine yenilerini yazmak istiyor musunuz?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Çalışma kopyası olarak kaydettikleriniz (Ctrl+S) dışında, üzerinde yapılan tüm çalışma kaybolacak.</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Bu vakanın barkodu &quot;%1&quot;, ancak vaka açılmadan önce &quot;%2&quot; yazılmıştı.
Bundan sonra barkodu &quot;%2&quot; olsun mu?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>&quot;%1&quot; barkodu, bu vakanın önceki barkodu değil.
Sonraki hastanın barkodu mu? &quot;Evet&quot; onunla yeni bir vaka başlatır, &quot;Hayır&quot; onu bu vakaya verir.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Bu, başka bir hastanın taraması mı?
&quot;Evet&quot; yeni bir vaka başlatır. &quot;Hayır&quot; onu bu vakaya ekler.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Rapor yazılamadı.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>İşleme model gönderilmedi</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Nesneyi dışa aktar</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Dosya dışa aktarıldı</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>&quot;%1&quot; dosyasını göndermek istediğinizi onaylayın</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>&quot;%1&quot; dosyası zaten dışa aktarıldı ve gönderilmeyi bekliyor. İnternet bağlantısını kontrol edin.
Yeniden göndermek istiyor musunuz?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>&quot;%1&quot; dosyası zaten gönderildi. Posta kutunuza bakın. Sorun varsa destek ekibine başvurun.
Yeniden göndermek istiyor musunuz?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Nesne dışa aktarıldı. Sonraki ileti görünmeden bilgisayarı kapatmayın.
Bir saat içinde posta kutunuza bakın</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Dışa aktarma tamamlandı</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Dışa aktarma hatası</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Dosya dışa aktarılırken hata oluştu</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Gönderilecek STLX dosyası dışa aktarılıyor...</translation>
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
        <translation>Model yüklenmedi</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Kayıtlı konum yok</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Diş yok</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Bir çenenin en çok %1 modeli olabilir.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Üst çenede diş eti yok.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>Alt çenede diş eti yok.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Vakanın henüz aşaması yok.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Birleştiriliyor</translation>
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
        <translation>Göster</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Çık</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Gizle</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>İş sürüyor</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Üst modeldeki yazı</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Alt modeldeki yazı</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Üst model yazısı:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Alt model yazısı:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>3D yazıyı kazı</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>3D yazıyı kazı</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Yazı yüksekliğini ayarla</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Yazı derinliğini ayarla</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Boyut</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Derinlik</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Yazı kazınıyor...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Taban ekle (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Tabanları baştan sona oluştur:
1 - Sarıyla kes
2 - Uzat
3 - Arkayı kes
4 - Taban ekle
5 - Tabanları kapat</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Arka düzlemin konumu</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Düzleme göre taban kesim çizgisi</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Noktalarla düzenlenebilen taban kesim çizgisi</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Sarıyla kes</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Modeli yalnızca konturla kes</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Uzat</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Modelleri yalnızca uzat</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Arkayı kes</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Yalnızca arka düzlemle kes</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Taban ekle</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Yalnızca tabanları ekle</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Tabanları kapat</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Yalnızca tabanları kapat</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Tabanlar eklenemedi.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Sarıyla kes</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Konturla kes</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Devam etmeden önce yeni modelleri kontrol edin.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Delik aç</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Delik aç</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Deliklerin yarıçapını ayarla</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Deliklerin derinliğini ayarla</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Otomatik
yerleştir</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Delikleri otomatik yerleştir</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Delikleri
sil</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Delikleri kaldır</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Yarıçap</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Derinlik</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Delikler açılıyor...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>&quot;%1&quot; modelinde yalnızca boşluğu açacak böyle delikler için yer yok. Başka bir yarıçap ya da derinlik deneyin.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Modellerde kapalı bir boşluk yok, bu yüzden deliğe gerek yok.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>İçini boşalt</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>İçini boşalt</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Kalınlığı ayarla</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Kalınlık</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>İçi boşaltılıyor...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Taban ekle</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Modelin tabanını ekle</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Yönü
çevir
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Taban yönünü ters çevir</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>&quot;%1&quot; orta hattın çevresinde değil. Konumlandırma adımında ortalayın.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>&quot;%1&quot; modelinin tabanı için üç nokta gerekir: arkın iki ucunda ve ön dişlerde.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Taban oluşturuluyor...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>&quot;%1&quot; modelinin henüz tabanı yok. Sonraki adım için tüm modellerin kapalı olması gerekir.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Çenelerden birinin henüz tabanı yok. Yukarıdan onu seçin ve &quot;Taban ekle&quot; düğmesine tıklayın.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Hesabınızdaki vakaları indir</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Eğitim videosunu göster</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Bu modelde ayrı dişler yok. Plaklar için set-up içeren bir vaka gerekir.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Devam etmek için set-up içeren bir vaka açın.</translation>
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
        <translation>Üst çene modelleri</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Alt çene modelleri</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Önceki model</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Sonraki model</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Modelleri gönder</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Tüm aşamaların modellerini gönder</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Güncel planın modelleri yok. Bir adım geri dönüp modelleri üretin.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>İşi göndermek istediğinizi onaylayın</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Dosya dışa aktarılırken hata oluştu</translation>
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
        <translation>Dişleri başlangıç konumundan son konuma taşı</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Başlangıç konumu</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Son konum</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Plak parametreleri</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Aşama başına maks. hareket [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Aşama başına maks. dönme [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Maks. stripping [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Plak aşamaları:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Aşama oluştur</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Üst çene: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> aşama</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Alt çene: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Şu dişlerin referans noktaları yok, bu yüzden hareketleri aşamalara bölünemiyor: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Hiçbir diş başlangıç konumundan son konumuna hareket etmiyor. 1. adımda set-up içeren bir model seçin.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Aşamalar elle değiştirildi. Bu değişiklikler kaybolur.
Devam etmek istiyor musunuz?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Kes</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Düzlemlerle kes</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Kesiti sıfırla</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Üst düzlem diş etine değmiyor. Sağ tıklayarak yerleştirin.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Alt düzlem diş etine değmiyor. Sağ tıklayarak yerleştirin.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Ancak plaklar, dişin taranmadığı yere oturmaz.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Harflerin boyutu</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Harflerin derinliği</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Her etiket bununla başlar</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Hasta numarası</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Boyut</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Derinlik</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Yazı kazınıyor...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>&quot;%1&quot; etiketinin harfleri kaideyi delip geçiyor. Derinliklerini azaltın ya da etiketi sağ tıklayarak başka bir yere yerleştirin.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>&quot;%1&quot; etiketi tabanın üzerinde değil. Sağ tıklamayla yerleştirin, kısaltın ya da harflerini küçültün.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Etiketler, &quot;%2&quot; adından alınan &quot;%1&quot; ile başlıyor. Başka hastalarda da aynısı olabilir: hasta numarasını %3. adımda yazın.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Etiketler, &quot;%2&quot; adından alınan &quot;%1&quot; ile başlıyor. Başka hastalarda da aynısı olabilir: hasta numarasını yazın.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Ad ve tarih</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>İptal</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>Tamam</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Vaka adı:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Başlangıç konumu</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Son konum</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Üst çenenin aşamaları</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Alt çenenin aşamaları</translation>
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
        <translation>Üst çenenin aşaması</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Alt çenenin aşaması</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>İkisi</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>İki çenenin aşaması</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>İki çenenin önceki aşaması</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>İki çenenin sonraki aşaması</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Satır ekle</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Hiçbir dişin hareket etmediği bir aşama ekle</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Boşları sil</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Hiçbir dişin hareket etmediği son aşamaları kaldır</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Stripping hesapla</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Tüm aşamalardaki tüm temasları ölç</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Üret</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Plak modellerini üret</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Kaydet ve PDF oluştur</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>ZEV olarak kaydet</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>PDF dosyasını farklı kaydet</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>PDF dosyası (*.pdf)</translation>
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
        <translation>Model dosyası (*.zev)</translation>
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
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>Bu aşamalarda üst çenenin hiçbir dişi hareket etmiyor: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>Bu aşamalarda alt çenenin hiçbir dişi hareket etmiyor: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%2. aşamada %1</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Bu dişler, bir aşamanın sınırlarının izin verdiğinden fazla hareket ediyor veya dönüyor: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Bu dişler kesilip çıkarılmamış bir dişin ya da diş etinin içine giriyor ve modellerinde o kısım eksik kalıyor: %1. Onları daha az hareket ettirin ya da set-up&apos;ı o dişi de keserek yeniden yapın.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Şu dişlerin braketleri bilinmeyen bir kütüphaneden: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Bu dosyada braket yok. Dişlere braket yerleştirilmiş bir çalışma (.zev) açın.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Şu dişlerin braketleri kabul edilmedi: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Şu dişlerin braketlerinin konumu yok ve atlanıyor: %1. Onları da dahil etmek için dişlerinin üzerinde durdukları bir çalışma açın.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>Üst çenede braket yok.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>Alt çenede braket yok.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Şu dişlerin braketleri modelde yok: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Braketler zaten modellerin parçası. Dişlere yerleştirilmiş oldukları çalışmayı (.zev) açın.</translation>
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
        <translation>Vakanın nesneleri; işaretli olanlar gösterilir</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Seçilen nesnenin ardını görmenizi sağlar</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Saydamlık</translation>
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
        <translation>Fırça</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Alanı fırçayla işaretle</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Fırça genişliğini ayarla</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Fırça boyutu:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Seçimi iptal et</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Seçimi ters çevir</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Seçileni kes</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>3D ağı
optimize et</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Üçgen sayısını azalt</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Küçük kopuk nesneleri sil</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Kenarları düzgünleştir</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Küçük delikleri doldur</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Oto.
artık
silme
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Küçük nesneleri sil, küçük delikleri doldur ve kenarları düzgünleştir</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Küçük delikler dolduruluyor...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Kenarlar düzgünleştiriliyor...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Tarama üzerinde, kalacak olanın çevresine sağ tıklayın ve çizgiyi çift sağ tıklamayla kapatın</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Seçilen çenelerde kesilebilecek bir şey seçili değil. Konturu çift sağ tıklamayla kapatın.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Arka düzlemin konumu</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Arka düzlemle kes</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Üst modelin taban düzleminin konumu</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Üst modelin taban düzlemiyle kes</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Alt modelin taban düzleminin konumu</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Alt modelin taban düzlemiyle kes</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Tüm düzlemlerle kes</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Arka düzlemin dönmesi</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Üst ve alt taban düzlemlerinin eğimi</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Dönmeler</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Kes</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Diğer tarafı kes</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Kırmızı düzlemle kesiliyor...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Mavi düzlemle kesiliyor...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Yeşil düzlemle kesiliyor...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Çift tıklama düzlemi yeniden düzeltir</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Tüm düzlemlerle kesiliyor...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Kes</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Modeli kes</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>Üst JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Üst JIGS dosyasının adı</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>Alt JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Alt JIGS dosyasının adı</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>XML raporu</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Braketleri listeleyen dosyanın adı</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>JIGS dışa aktar</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>JIGS&apos;i ve raporu yaz</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Dosyalar şu klasöre yazılacak:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>&quot;%1&quot; yalın bir dosya adı değil.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>İki dosyanın adı &quot;%1&quot; olurdu.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Bu dosyalar zaten var. Değiştirilsin mi?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Dosya dışa aktarılırken hata oluştu</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>Henüz JIGS yok: yalnızca rapor yazıldı.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Dosyalar şu klasöre yazıldı:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Klasör...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Dosyalar için başka bir klasör seç</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Üst çenede, braketlerin şimdiki hâli için JIGS yok.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>Alt çenede, braketlerin şimdiki hâli için JIGS yok.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Klasördeki &quot;%1&quot; dosyası bunlara uymuyor.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Bunlar o zamandan beri değişen braketlere ait ve silinecek:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Bu dosya güncel değil, ancak silinemiyor:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>STL dosyası dışa aktarılıyor...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Üst model</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Gönderilecek üst modelin adı</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Alt model</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Gönderilecek alt modelin adı</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Modelleri gönder</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Modelleri dönüştürme için gönder</translation>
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
Yeni
vaka
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Yeni bir vakaya başla</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Gönderilecek model yok.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Her modele bir ad verin.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>%1 modeli göndermek istediğinizi onaylayın: %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Dosya dışa aktarılırken hata oluştu</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Modelleri gönder ve onlarla tanı modeli olarak devam et</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>&quot;%1&quot; modelinde hâlâ &quot;%2&quot; yazıyor. Değiştirmek için bir adım geri dönüp yazıyı yeniden kazıyın.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>&quot;%1&quot; modelinin içi boş değil: duvarlarının arkasında boşluk için yer yoktu.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>&quot;%2&quot; yazısı &quot;%1&quot; modeline kazınmadı.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>&quot;%1&quot; modelinde zaten bir yazı vardı, bu yüzden &quot;%2&quot; yazısı kazınmadı.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>&quot;%1&quot; modelinin içi boş, ama boşaltma deliği yok.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>&quot;%1&quot; modelinin içi boş değil: duvarının arkasında boşaltma deliği için yer yoktu.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>&quot;upload&quot; klasöründe bu barkodu taşıyan önceki modeller var ve orada kalıyor:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Zaten gönderildi ve o zamandan beri değişmedi:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>&quot;%1&quot; modelinde yazı için yer yok, bu yüzden &quot;%2&quot; yazısı kazınmadı.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Model adı</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Gönderilecek modelin adı</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Modelleri gönder</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Vakayı üretime gönder</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Yeni
vaka
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Yeni bir vakaya başla</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 zaten var. Başka bir vaka içeriyor olabilir.
Değiştirmek istiyor musunuz?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Dosya dışa aktarılırken hata oluştu</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Gönderilecek model yok.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Bu vaka zaten gönderildi.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Vakayı yine de göndermek istiyor musunuz?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Lütfen modele bir ad verin.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Dişleri yeniden kesip çıkarmak için %1. adımdan bir kez daha ilerleyin.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>&quot;%1&quot; tabansız, ama diğer çenenin tabanı var.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>Model B&apos;de &quot;%1&quot; yeni tabanına sahip değil. Dişlerini yeniden kesip çıkarmak için %2. adımda &quot;Segmentasyon&quot; düğmesine tıklayın.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Model B&apos;nin dişleri artık kesilip çıkarılmış değil. Onları yeniden kesip çıkarmak için %1. adımda &quot;Segmentasyon&quot; düğmesine tıklayın.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>Model B&apos;de &quot;%1&quot; yeni tabanına sahip değil.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Üst model</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Alt model</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Yükle</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>İki modeli de yükle</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Dosya seç...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Dosya</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Lütfen dosyaları seçin!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Vakanın barkodu</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Barkod</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Dönüştürmelere erişim</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Hakkında</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>İpuçlarını aç/kapat</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Oto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Otomatik modu aç/kapat</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Ayar</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Otomatik mod ayarları</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Eğitim videosu</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Hata</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Önce barkodu girin!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Bir pencere açılırken veya kapanırken bir barkod okutuldu ve tamamı okunamadı. Lütfen bir kez daha okutun.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>&quot;%1&quot; barkodu okutuldu, ancak bu çalışmada onun için bir alan yok.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Braket kataloğunun kütüphaneleri</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Seçili seti yerleştir</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Seçili kütüphanenin braketlerini tüm dişlere yerleştir</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentasyon</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>&quot;Evet&quot;, dişleri yeniden kesip çıkarmak için konturları geri getirir.
&quot;Hayır&quot; dişleri olduğu gibi bırakır.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Segmentasyon başladığından beri çeneler değişti.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Şu dişlerin işaretleri, kesilip çıkarıldıklarından beri değişti: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Dişler, yeniden kesmek için konturlar olmadan, önceden kesilmiş olarak geldi; bu yüzden olduğu gibi kalıyorlar.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Termoform modeli oluştur</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Her çeneyi braketleriyle birleştir</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Onlar da basılsın mı?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Modelleri ilk diş temasına kadar kaydır</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Çakışmayı önle</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Üst ve alt çene dişleri arasındaki en küçük mesafe</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>En küçük mesafe</translation>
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
        <translation>Kesitleri hesapla</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Sol - Sağ</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Ön - Arka</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Üst - Alt</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Arka düzlem, &quot;%1&quot; modelinin hastanın sağındaki bir dişini kesiyor.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Arka düzlem, &quot;%1&quot; modelinin hastanın solundaki bir dişini kesiyor.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Elle yapılan çalışma kaybolacak</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Bu adım &quot;%1&quot; modelinin önceki hâliyle yeniden başlar; sonraki adımların yaptıkları ardından tekrarlanır. O zamandan beri elle değiştirdikleriniz tekrarlanamaz ve kaybolur.
Devam etmek istiyor musunuz?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>%1. adımda işaretlenen kesilmedi ve modellerde kalır.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Devam etmek istiyor musunuz?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Bellek yetersiz.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Başarısız: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Hata</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>%1. adım, &quot;%2&quot; düğmesine basıldıktan sonra değiştirildi. Bir kez daha basın, yoksa modeller olduğu gibi kalır.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>%1. adım tabanları kesmedi, bu yüzden modeller onları olduğu gibi koruyor.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Program dişleri, taramalarının bittiği yerde kapatabilir. Eksik kısımlar olmadan devam etmek istiyor musunuz?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>&quot;%2&quot;, %1. adımın şimdiki ayarlarıyla başarısız oldu; modeller önceki gibi kaldı. Adımı değiştirip bir kez daha basın ya da bu modellerle devam edin.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>%1. adım &quot;%2&quot; modelinin tabanını kesmedi, bu yüzden bu model onu olduğu gibi koruyor.</translation>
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
        <translation>Kes</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Koniler</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Dişlerin konturlarını düzelt</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Birbirine bitişik dişleri ayır</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentasyon</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Her dişi konturu boyunca kesip ayır</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Modeli sarı kontur boyunca kes</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Konturu sil</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Sarı konturu at</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Küçük
nesneleri sil</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Kesilen parçaları sil</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Konturlar hazırlanıyor...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Uyarı</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Kesilip çıkarılan her dişi, kökünün yerine bir koni kapatır. Eğmek için seçilen dişin eksenini sürükleyin.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Hiçbir dişin konturu yok, bu yüzden hiçbiri kesilip ayrılamaz.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Bir adım geri dönüp dişleri işaretleyin ya da vakayı ayrı dişler olmadan dışa aktarmak için doğrudan son adıma gidin.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Dişler zaten kesilip çıkarıldı.
Düzeltmek ve dişleri yeniden kesip çıkarmak için konturlarını geri getirmek istiyor musunuz?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Sola/sağa eğim</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Öne/arkaya dönme</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Sola/sağa dönme</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Sagital hareket</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Transversal hareket</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Yukarı/aşağı hareket</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Oto görünüm</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Dönme ve öteleme sırasında otomatik görünümü aç/kapat</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Döndürme</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Dönmeyi/ötelemeyi iptal et</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Dönmeyi/ötelemeyi uygula</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Öteleme</translation>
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
        <translation>T
ü
m

o
r
t
a
l
a</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>İki çeneyi de merkeze taşı</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation>O
r
t
a
l
a</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>İki çeneyi seçili eksende ortala</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Seçili eksende küçük adımlar</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>JIGS oluştur</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Kabul edilen her braketi tutan JIGS oluştur</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>En yüksek tüberkülün üzerindeki JIGS kalınlığı, milimetre olarak</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>JIGS yüksekliği</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>JIGS oluşturuluyor...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>JIGS oluşturma hatası</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>JIGS oluşturulamadı</translation>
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
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Daha yeni bir sürüm var: %1. Ancak onu kuran program başlatılamıyor.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Velmora&apos;yı kapattığınızda kurulacak.</translation>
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
        <translation>Bilinmeyen Kiru model dosyası</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Model dosyası yarıda kesilmiş.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Model dosyasında bir vakanın alabileceğinden fazla üçgen var.</translation>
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
        <translation>Kabul edilen braketler yeşildir. Bir braketi taşımak için üzerine tıklayıp oklarını ya da halkalarını sürükleyin; kabul edilmişse önce &quot;Braketi kabul et&quot; düğmesine tıklayın, bu onu serbest bırakır. Yerine oturunca yeniden kabul edin.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>JIGS oluştur</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>JIGS kontrolü</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Lütfen JIGS&apos;in doğru olduğundan emin olun</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>JIGS dışa aktarma</translation>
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
        <translation>&lt;u&gt;Doğru oklüzyonu ayarla&lt;/u&gt;&lt;br&gt;Çeneler arasında istenen ilişkiyi ayarlayın, gerekirse aralarındaki boşluğu &quot;Modelleri ilk diş temasına kadar kaydır&quot; düğmesiyle kapatın&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Üst ve alt çenenin uzaydaki konumunu ayarla</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Üst ve alt çenenin uzaydaki konumunu ayarla.&lt;/u&gt;&lt;br&gt;Önden bakıldığında üst çene alt çenenin üzerinde durmalı, ön dişler size bakmalı ve çiğneme yüzeyleri yatay olmalıdır. Sonraki adımlar, en çok da tabanlar, buna bağlıdır. Bir çene yanlış duruyorsa panel nasıl döndürüleceğini söyler. Onay işareti döndürdüğünüzü ve kaydırdığınızı korur, alanlar yeniden 0&apos;dan başlar; çarpı işareti geri alır.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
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
        <source>Create of contours for teth segmentation</source>
        <translation>Diş segmentasyonu için konturları oluştur</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Diş segmentasyonu için konturları oluştur&lt;/u&gt;&lt;br&gt;konturlar 6. adımda eklenen noktalardan otomatik oluşturulur.&lt;br&gt;&lt;br&gt;Yanlış konturların düzeltilmesi:&lt;br&gt;- &quot;Kontur&quot; sekmesini ve şemada istediğiniz dişi seçin,&lt;br&gt;model üzerindeki noktaları sol fare düğmesiyle sürükleyerek konturu değiştirin&lt;br&gt;ya da&lt;br&gt;konturu &quot;Kaldır&quot; ile silin, planlanan kontur üzerinde en az 4 noktaya tıklayın (sağ fare düğmesi), sonra &quot;Oluştur&quot; düğmesine tıklayın&lt;br&gt;&lt;br&gt;Dişlerin çevresinde delikler varsa ya da dişleri braketler veya tel birleştiriyorsa, &quot;Kes&quot; sekmesinde ayırın:&lt;br&gt;- 1 - 3 sağ tıklamayla kesim konturu oluşturun (sarı görünür), sonra &quot;Kes&quot; düğmesine tıklayın&lt;br&gt;gerekirse&lt;br&gt;modelin istenmeyen kesilmiş parçalarını &quot;Küçük nesneleri sil&quot; ile silin&lt;br&gt;&lt;br&gt;&quot;Koniler&quot;: Kesilip çıkarılan her dişi, kökünün yerine bir koni kapatır. Eğmek için seçilen dişin eksenini sürükleyin.&lt;br&gt;&lt;br&gt;Segmentasyonu başlatın&lt;br&gt;&quot;Segmentasyon&quot; düğmesiyle. Bir tıklama daha konturları geri getirir.&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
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
        <source>Convert models to stl files</source>
        <translation>Modelleri stl dosyalarına dönüştürme</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Yeni vakayla çalışmaya başla</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>3D baskı için plak çalışma modellerinin sınırlarını belirle</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;3D baskı için plak çalışma modellerinin sınırlarını belirle&lt;/u&gt;&lt;br&gt;İki düzlem önerilmiştir. Bir çeneye sağ tıklamak onun düzlemini taşır. Sonra &quot;Kes&quot; düğmesine tıklayın: sonraki adıma geçmek tek başına kesmez ve kesilmemiş modeller çok daha fazla reçine harcar.&lt;br&gt;Hazır olunca sonraki adıma geçin</translation>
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
        <translation>&lt;u&gt;Plak parametrelerini ayarla&lt;/u&gt;&lt;br&gt;Bir aşamada en büyük diş hareketi ve dönmesi.&lt;br&gt;Planlanan en büyük IPR değeri.&lt;br&gt;Aşamaları &quot;Aşama oluştur&quot; düğmesiyle oluşturun ya da sonraki adıma geçin.&lt;br&gt;Aşamalar ayarlanan parametrelere göre oluşturulur. Bu biraz sürebilir.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Diş hareketlerini ayarla</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Üst ve alt çenenin uzaydaki konumunu ayarla.&lt;/u&gt;&lt;br&gt;Önden bakıldığında üst çene alt çenenin üzerinde durmalı, ön dişler size bakmalı ve çiğneme yüzeyleri yatay olmalıdır. Sonraki adımlar, en çok da tabanlar, buna bağlıdır. Bir çene yanlış duruyorsa panel nasıl döndürüleceğini söyler. Onay işareti döndürdüğünüzü ve kaydırdığınızı korur, alanlar yeniden 0&apos;dan başlar; çarpı işareti geri alır.&lt;br&gt;Hazır olunca sonraki adıma geçin.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Modeli taban eklemeye hazırla</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Modellere taban ekle</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Modellere taban ekle&lt;/u&gt;&lt;br&gt;Dikey kırmızı çizgi orta hattın yönünü gösterir.&lt;br&gt;Modellerin arkasındaki iki çizgi, eklenecek tabanların yönlerini gösterir.&lt;br&gt;Çizgiler yukarı bakıyorsa (dişler gibi), &quot;Yönü çevir&quot; aracını kullanın.&lt;br&gt;&quot;Taban ekle&quot; düğmesine tıklayın.&lt;br&gt;- &quot;W&quot; tuşu 3D ağı gösterir&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;&quot;Oto&quot; açıkken kalan adımlar (5 - 9) ayarlara göre otomatik yapılabilir.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Düzlemlerle kes</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Tabanları projenize göre kırpın&lt;/u&gt;&lt;br&gt;Düzlemlerin konumunu belirleyin; modellerin gereksiz kısımlarını keserler.&lt;br&gt;Seçilen düzlemle ya da tüm düzlemlerle birden kesin: sonraki adıma geçmek tek başına kesmez.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;</translation>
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
        <translation>&lt;u&gt;Modelleri tabanlardaki 3D yazıyla işaretle&lt;/u&gt;&lt;br&gt;Her model için uygun yazıyı girin.&lt;br&gt;Yazının boyutunu ayarlayın.&lt;br&gt;Yazının yerini sağ tıklayarak gösterin.&lt;br&gt;&quot;3D yazıyı kazı&quot; düğmesine tıklayın. Hazır olunca sonraki adıma geçin.</translation>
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
        <translation>Anterior</translation>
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
        <translation>Diş yükseklikleri</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Simetri</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>PAR indeksi</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Noktadan noktaya</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Doğru parçası</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Segment alanı</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Açı</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Noktadan düzleme</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Referans noktası</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Overbite</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Overjet</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Kılavuz</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Sagital düzlem</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Frontal düzlem</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Horizontal düzlem</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>kayma</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Anamnez</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Tanı</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Nesne</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Modeli kontrol edin&lt;/u&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Ya da doğrudan 10. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Tabanların alanını belirle&lt;/u&gt;&lt;br&gt;Önden görünümde üst ve alt düzlemin konumunu belirleyin (üst modele, isterseniz alt modele de sağ tıklayın)&lt;br&gt;Oklüzal görünümde arka düzlemin konumunu belirleyin (üst ya da alt modele sağ tıklayın)&lt;br&gt;&lt;br&gt;&lt;u&gt;Tabanları oluşturun&lt;/u&gt;&lt;br&gt;&quot;Taban ekle&quot; düğmesiyle.&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Çalışma kopyası ctrl + S ile kaydedilir</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;İçi boş model oluştur&lt;/u&gt;&lt;br&gt;Model 3D baskı içinse içini boşaltmak çok yararlıdır.&lt;br&gt;Baskıda önemli ölçüde malzeme kazandırabilir.&lt;br&gt;Modelin kalınlığını ayarlayın [mm].&lt;br&gt;&quot;İçini boşalt&quot; düğmesine tıklayın.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;&quot;Oto&quot; açıkken kalan adımlar (7 - 9) ayarlara göre otomatik yapılabilir.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;İçi boş modeller oluşturuluyorsa delik aç&lt;/u&gt;&lt;br&gt;Delikler 3D baskı sırasında sıvının akmasını sağlar. Tabanlarda, şunların altında olmalıdır:&lt;br&gt;içteki boşluklar.&lt;br&gt;Deliklerin yarıçapını ve derinliğini ayarlayın.&lt;br&gt;Deliklerin yerlerini sağ tıklayarak gösterin.&lt;br&gt;[Delikler sağ tıklamayla işaretlenir, sürüklenerek taşınır, fare + ctrl ile silinir]&lt;br&gt;&quot;Delik aç&quot; düğmesine tıklayın.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;&quot;Oto&quot; açıkken kalan adımlar (8 - 9) ayarlara göre otomatik yapılabilir.&lt;br&gt;&lt;br&gt;Ya da doğrudan 9. adıma gidip modelleri hiç işlemeden dönüştürmeye gönderin.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Termoform modelini kontrol et</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Önceki dönüştürmeleri indirin&lt;/u&gt;&lt;br&gt;Buluta tıklayın ve hesabınıza giriş yapın.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Üretim hizmeti&lt;/u&gt;&lt;br&gt;Gönderme programı dosyaları yollar ve başarınca size bildirir. İnternet bağlantısı ve ön ödemeli kredi gerekir.&lt;br&gt;Dönüştürmelerin bağlantısını içeren e-postayı bekleyin.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS, braketleri dişlerdeki yerlerine taşıyan, 3D yazıcıda basılacak bir splinttir. &quot;JIGS oluştur&quot; düğmesine tıklayın. Yalnızca kabul edilmiş, yani yeşil braketleri tutar.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Yeni bir vakaya başlayın&lt;/u&gt;&lt;br&gt;Vakanın barkodunu yazın.&lt;br&gt;Üst çenenin taramasını üstteki listede, alt çeneninkini alttakinde açın. Tek çene yeterlidir. Çalışma kopyası iki listeden herhangi birinde açılabilir.&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;&lt;u&gt;Ayarlar&lt;/u&gt;&lt;br&gt;Ampul, fare bir denetimin üzerinde durunca görünen ipuçlarını açar ve kapatır.&lt;br&gt;Ctrl + S her adımda bir çalışma kopyası kaydeder.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Model üzerinde anatomik noktaları işaretleyin&lt;/u&gt;&lt;br&gt;Dişlerin segmentasyonuna ve otomatik analize yararlar.&lt;br&gt;İkisine de gerek yoksa doğrudan son adıma gidin: işaretler olmadan dişler kesilip ayrılamaz.&lt;br&gt;Sağ tıklama bir nokta işaretler, sol düğmeyle sürükleme modeli döndürür, Tab sonraki dişe geçer.&lt;br&gt;Bir diş işaretlenene kadar eksik sayılır ve kırmızıdır. Var olmayan bir dişi Tab ile geçin. Şemada işaretlenmiş bir dişe çift tıklamak onu yeniden eksik yapar.&lt;br&gt;Turuncu, bir dişin işaretlerine aykırı bir şey olduğunu gösterir: Ne olduğunu görmek için şemada o dişin üzerine gelin.&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Ctrl + S bir çalışma kopyası kaydeder</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Anatomik noktaları düzeltin&lt;/u&gt;&lt;br&gt;Gerekirse daha önce işaretlediğiniz noktaları ayarlayın.&lt;br&gt;Ayrılmış dişlerde bu çok daha kesin yapılabilir.&lt;br&gt;Seçilen dişin noktalarını farenin sol düğmesiyle sürükleyin. Tab sonraki dişe geçer.&lt;br&gt;Şemada bir dişe çift tıklamak onu eksik (kırmızı) ya da yeniden var olarak işaretler.&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.&lt;br&gt;&lt;br&gt;Ctrl + S bir çalışma kopyası kaydeder</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Vakayı dışa aktarın&lt;/u&gt;&lt;br&gt;Vakanın adını belirleyin.&lt;br&gt;&quot;Modelleri gönder&quot; düğmesine tıklayın. Vaka &quot;models&quot; klasörüne, bir kez de üretim hizmeti için &quot;upload&quot; klasörüne yazılır.&lt;br&gt;&quot;Yeni vaka&quot; ile yeni bir vakaya başlayın.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Yeni bir vakaya başlayın&lt;/u&gt;&lt;br&gt;Set-up&apos;ı tamamlanmış, planlandıysa ataşmanları da olan bir ZEV-Ortho modeli açın.&lt;br&gt;Hazır olunca sonraki adıma geçin.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Dişlerin hareketlerini ayarlayın&lt;/u&gt;&lt;br&gt;Alttaki tablolar şunları gösterir:&lt;br&gt;yeşil kare - diş, sınırın izin verdiği kadar hareket eder&lt;br&gt;açık yeşil kare - daha az hareket eder&lt;br&gt;kırmızı kare - sınırdan % 5&apos;i aşan ölçüde fazla hareket eder. Yeni bir planda bu, dişin son adımıdır: geriye küçücük bir adım kalmasın diye sınırı en çok % 20 aşar&lt;br&gt;sarı nokta - IPR gerekir, sınırın içinde&lt;br&gt;turuncu nokta - IPR gerekir, sınırın üstünde&lt;br&gt;Bir dişin hareketini kendi sütununda değiştirmek için:&lt;br&gt;- bir kareyi farenin sol düğmesiyle başka bir adıma sürükleyin&lt;br&gt;- birkaç kareyi Shift + sol düğmeyle ya da sağ düğmeyi basılı tutarak seçin&lt;br&gt;- seçili kareleri Ctrl + sol düğmeyle ya da orta düğmeyi basılı tutarak hızlandırın veya yavaşlatın&lt;br&gt;- değerlerini görmek için fareyi bir karenin üzerinde bekletin&lt;br&gt;- hareketini tüm adımlara yaymak ya da geri getirmek için bir kareye veya dişin numarasına sağ tıklayın (ya da Alt + sağ ve Alt + sol düğmeyi kullanın)&lt;br&gt;- tabloların tüm alanı kaplaması veya çenelerin geri gelmesi için karelerin yanına sağ tıklayın&lt;br&gt;&lt;br&gt;Üstteki pencereler şunları gösterir:&lt;br&gt;- mavi ile, bu adımda gereken IPR&lt;br&gt;- kırmızı ile, tüm tedavinin en büyük IPR değeri&lt;br&gt;&lt;br&gt;Yapılacaklar:&lt;br&gt;Hareketleri tablolarda ayarlayın.&lt;br&gt;Dişler üst üste biniyorsa ya da çok fazla IPR gerekiyorsa, yalnızca ara adımlarda bir dişi biraz kaydırın. Dişe sağ tıklamak pencereyi büyütür, bir kez daha tıklamak küçültür.&lt;br&gt;&quot;Üret&quot; düğmesinin yanındaki düğme, adımların özetini basılmak üzere PDF olarak kaydeder.&lt;br&gt;Planın çalışma modellerini üretmek için &quot;Üret&quot; düğmesine tıklayın ya da sonraki adıma geçin.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Modelleri dışa aktarın&lt;/u&gt;&lt;br&gt;Tüm adımların modellerini denetleyin: Listelerden seçin ya da oklu düğmeleri kullanın.&lt;br&gt;&quot;Modelleri gönder&quot; düğmesine tıklayın. Tüm modeller &quot;upload&quot; klasöründe tek bir zip dosyasına yazılır. Onları yalnızca üretim hizmeti okuyabilir.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Yeni bir vakaya başlayın&lt;/u&gt;&lt;br&gt;Vakanın barkodunu yazın.&lt;br&gt;Üst çenenin taramasını üstteki listede, alt çeneninkini alttakinde açın. Tek çene yeterlidir.&lt;br&gt;Hazır olunca sonraki adıma ya da modelleri hiç işlemeden dışa aktarmak için doğrudan son adıma geçin.&lt;br&gt;&lt;br&gt;&lt;u&gt;Ayarlar&lt;/u&gt;&lt;br&gt;Ampul, fare bir denetimin üzerinde durunca görünen ipuçlarını açar ve kapatır.&lt;br&gt;&quot;Oto&quot; açıkken, daire biçimindeki oklu düğme 3. adımdan başlayarak &quot;Ayar&quot; altında işaretli adımları yapar.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>&quot;Termoform modeli oluştur&quot; düğmesine tıklayın. Bazı braketler kabul edilmemişse, onların da basılıp basılmayacağı size sorulur.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Modelleri dışa aktarın&lt;/u&gt;&lt;br&gt;Dosyaların adlarını belirleyin.&lt;br&gt;&quot;Modelleri gönder&quot; düğmesine tıklayın. Her model &quot;upload&quot; klasörüne yazılır: basabileceğiniz bir stl dosyası ve üretim hizmeti için bir stlx dosyası olarak.&lt;br&gt;&quot;Yeni vaka&quot; ile yeni bir vakaya başlayın.&lt;br&gt;&quot;#2&quot;: Modelleri gönder ve onlarla tanı modeli olarak devam et.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Modelleri kaideleri için hazırlayın&lt;/u&gt;&lt;br&gt;- Gerekmeyeni işaretleyip kesin.&lt;br&gt;[Kontur: Tarama üzerinde, kalacak olanın çevresine sağ tıklayın ve çizgiyi çift sağ tıklamayla kapatın. Dışında kalan işaretlenir.]&lt;br&gt;[Fırça: İşaretlemek için sol düğmeyle, daha fazlasını işaretlemek için Ctrl ile, işareti kaldırmak için Alt ile sürükleyin.]&lt;br&gt;- Bağlı olmayan küçük parçaları kaldırın.&lt;br&gt;- Kenarları düzeltin.&lt;br&gt;- Küçük delikleri doldurun.&lt;br&gt;[&quot;Oto. artık silme&quot; son üçünü yapar.]&lt;br&gt;&lt;br&gt;Hazır olunca sonraki adıma geçin.</translation>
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
        <source>attached files</source>
        <translation>ekli dosyalar</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>hasta kayıtları</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>bu programın tanımadığı veriler</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>ek modeller</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>BT hacmi</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>açılan dosyanın vakada hiçbir şeye ait olmayan girdileri</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>açılan dosyanın kayıtlarındaki diğer alanlar</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>açılan dosyada ilk modelden önce gelenler</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Çalışma dosyası bu vakanın tamamını alamaz. Şunlar kaybolur:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Model dosyasında bir vakanın alabileceğinden fazla nesne var.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Model dosyasının %1 bölümü bozuk.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>belirtilmemiş</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>BT vakaya eklendi.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Hasta: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Tarih: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Boyut: %1 × %2 × %3 voksel</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voksel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Atlanan dosyalar: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Dosyalar kesitlerin konumunu belirtmiyor: hacim aynalanmış olabilir.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>BT yükleniyor</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Bu dosya, genellikle en sonda bulunan bölüm olmadan bitiyor. Kopyalanırken ya da gönderilirken yarım kaldıysa vakanın bir kısmı eksiktir: lütfen her şeyin yerinde olduğunu kontrol edin.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Bu dosyadaki modeller, geri kalanının kaydedildiği modeller değil. Biri eksik olabilir ve onlarla planlanmış olanlar dışarıda bırakıldı: lütfen her şeyin yerinde olduğunu kontrol edin.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Bu dosyadaki modeller, dosyanın kaydedildiği modeller değil. Biri eksik olabilir veya iki kez bulunabilir: lütfen her şeyin yerinde olduğunu kontrol edin.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Bu dosya kaydedildiği gibi değil ve vakanın bir kısmı eksik olabilir: lütfen her şeyin yerinde olduğunu kontrol edin.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>İlk adımda yeniden ekleyebilmek için BT dosyalarını saklayın.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>diş eti noktaları kronun üzerinde görünüyor</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>%1 aynı kronda işaretlenmiş</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>%1 numaralı dişin yanlış tarafında duruyor</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>%1 ile arasında bir dişlik yer var</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>çenenin öbür tarafında işaretlenmiş</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>alışılmadık ölçüde geniş</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>alışılmadık ölçüde dar</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>noktalarının hepsi yerinde değil</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>genişliğinin bir ucu diş eti üzerinde</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>bu, %1 gibi görünüyor</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>işaretlenenden daha geniş</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Eğitim videosu</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Bu video kurulu değil:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Göndermeyi onayla</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Onayla</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Bu vakanın şu dosyaları güncelliğini yitirdi. Silmek istiyor musunuz?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Program başlatılıyor. Lütfen bekleyin...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Ayar dosyası %1. satırda bozuk. Orada ve sonrasında yazılanlar kullanılmıyor.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Dosya %1 adıyla saklanıyor</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Ayarlarınıza şu anda erişilemiyor:
%1
Oldukları gibi kalıyorlar. Program bu kez standart ayarlarla başlıyor.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Ayarlarınız kaydedilemiyor:
%1
Program bir dahaki sefere öncekilerle başlar.</translation>
    </message>
</context>
</TS>
