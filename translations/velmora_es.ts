<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Empaquetando los modelos...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>No se puede unir «%1» al modelo.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>El plano de corte no deja nada del modelo.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>No se pueden formar letras con la etiqueta «%1».</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>El modelo no quedaría cerrado.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>No hay memoria suficiente.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>«%1» se desprendería del modelo. Vuelva a los planos y coloque el de este maxilar más lejos de los dientes.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Los dientes del maxilar superior no apuntan hacia abajo, así que sus modelos no pueden tener una base plana. Gire los maxilares en el programa que hizo este set-up y ábralo de nuevo.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Los dientes de la mandíbula no apuntan hacia arriba, así que sus modelos no pueden tener una base plana. Gire los maxilares en el programa que hizo este set-up y ábralo de nuevo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>«%1» no está completo en el modelo: está dentro de la encía o lo corta el plano. Compruebe su posición en esta etapa y el plano de este maxilar.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Los planos cortan las coronas de estos dientes: %1. Colóquelos más cerca de la base con un clic derecho y corte otra vez.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>«%1» se desprendería del modelo: la encía de este maxilar no llega hasta él. Compruebe su posición en esta etapa o escanee el maxilar con más encía alrededor de este diente.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Con las letras de «%1» se desprenderían dientes del modelo. Vuelva a las etiquetas y hágalas menos profundas, o colóquelas en otro lugar con un clic derecho.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Una parte sin dientes colgaría de una capa fina y se desprendería. Vuelva a los planos y mueva el de este maxilar uno o dos milímetros.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>El maxilar superior de este set-up está hueco, así que sus modelos no pueden tener base. Haga el set-up a partir del escaneo o de un modelo macizo.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>El maxilar inferior de este set-up está hueco, así que sus modelos no pueden tener base. Haga el set-up a partir del escaneo o de un modelo macizo.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Ambos maxilares de este set-up tienen el mismo escaneo. Haga el set-up de nuevo, con el escaneo correcto para cada uno.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Los maxilares de este set-up parecen estar intercambiados: los incisivos centrales inferiores son más anchos que los superiores. Si es así, haga el set-up de nuevo, con el escaneo correcto para cada uno.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>La etiqueta «%1» no está sobre la base. Vuelva a las etiquetas y colóquela con un clic derecho, o hágala más pequeña.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Un diente que quedó en la encía en el lado derecho del paciente se cortaría o se desprendería. Vuelva a los planos y coloque el de este maxilar más lejos de los dientes.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Un diente que quedó en la encía en el lado izquierdo del paciente se cortaría o se desprendería. Vuelva a los planos y coloque el de este maxilar más lejos de los dientes.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Junto a estos dientes, la encía, la mejilla o un diente que no se recortó queda más alto que ellos: %1. Puede que un alineador no ajuste ahí. Si es un diente, haga el set-up de nuevo y recórtelo también, para que se rebaje la encía a su alrededor. Si es encía o mejilla, recórtela del escaneo y haga el set-up de nuevo.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Lo que hay detrás de estos dientes se hunde con ellos como encía, pero puede ser un diente: %1. Si lo es, haga el set-up de nuevo y recórtelo también.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Los maxilares de este set-up están inclinados, así que sus modelos son mucho más altos de un lado que del otro. Para cambiarlo, gire los maxilares en el programa que hizo este set-up y ábralo de nuevo.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Junto a estos dientes hay uno que no se recortó, y la encía o la mejilla queda más alta que él: %1. Puede que un alineador no ajuste ahí. Haga el set-up de nuevo y recorte también ese diente, para que se rebaje la encía a su alrededor.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Axial</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Sagital</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Coronal</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>El movimiento y la rotación máximos por etapa deben ser mayores que 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Estos límites exigirían más de %1 etapas. Permita un movimiento o una rotación mayores.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Posición inicial superior</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Alineador superior - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Posición inicial inferior</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Alineador inferior - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>No hay memoria suficiente.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>No se puede tomar la impresión.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>El soporte de un bracket no llega al resto.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Los soportes de los brackets no se pueden unir al resto.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Se desharían en pedazos.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>No se pueden crear los JIGS superiores.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>No se pueden crear los JIGS inferiores.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Compruebe estos dientes: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Creando los JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>La altura de los JIGS debe estar entre %1 y %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>No se ha elegido ningún maxilar.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>No se encuentra el plano oclusal. Los JIGS necesitan ambos maxilares en oclusión.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Los puntos para los JIGS están en una misma recta.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>El catálogo no tiene bracket, o soporte para él, para estos dientes: %1. Su biblioteca no se conoce aquí.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>No hay ningún bracket aceptado en los maxilares elegidos.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Los maxilares elegidos no tienen brackets.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Los JIGS de un maxilar solo se hacen según sus propios dientes: deben estar marcados los puntos de un diente anterior y, a cada lado, de uno posterior.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Los maxilares de este estudio no están derechos o no miran hacia delante. Gírelos en el programa que hizo el estudio y ábralo de nuevo.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>La encía o un diente vecino estorba al soporte de un bracket. Aleje el bracket o libérelo con otro clic en «Aceptar bracket».</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Un bracket está fuera de su diente: %1. Vuelva a ponerlo sobre el diente o libérelo con otro clic en «Aceptar bracket».</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Línea</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>No se puede abrir el archivo.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>El archivo no es un escaneo, un caso ni un archivo DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>El archivo DICOM está dañado o incompleto.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>El archivo es big endian. Exporte la serie como little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>El archivo está comprimido con RLE. Exporte la serie sin comprimir.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>El archivo está comprimido con JPEG con pérdida. Exporte la serie sin comprimir.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>El archivo está comprimido con JPEG 2000. Exporte la serie sin comprimir.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>La compresión es desconocida. Exporte la serie sin comprimir.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>No se puede leer este tipo de píxeles.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>El archivo no contiene ningún corte.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>El archivo no indica el tamaño ni la posición de sus píxeles.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Los cortes difieren en orientación o en el tamaño de sus píxeles.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Los cortes no están a igual distancia: faltan algunos o están repetidos.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>No hay memoria suficiente para el volumen.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Eliminando objetos pequeños...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Objetos pequeños</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>%1 triángulos eliminados</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Buscando agujeros...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Eliminar objeto</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>¿Desea realmente eliminar </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Calculando la oclusión...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Dividiendo el objeto...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Creando el juego de brackets...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Generando XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Comprobando colisiones
entre los dientes</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Los brackets de estos dientes son de una biblioteca desconocida: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>No hay brackets que añadir a los modelos.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Estos dientes no tienen encía en la que asentarse: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Estos dientes o sus brackets no tocan el modelo: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>No se pueden unir los brackets a «%1».</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Creando el modelo de termoformado...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Advertencia</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Coloreando...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>El contorno ya está creado</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Marque al menos 4 puntos</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Creando el contorno del diente...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: el contorno no rodea un diente. Arrastre sus puntos, o quítelo y márquelos en orden alrededor del diente.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Cortando...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>No se pudo cortar el modelo por este contorno.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentación...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Añadiendo conos...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>No se pudieron recortar los dientes. No se ha cambiado nada.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Estos contornos están abiertos o se cruzan. Corríjalos o quítelos; no se ha cambiado nada.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>No se pudieron añadir los conos. No se ha cambiado nada.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Estos no han dado objetos cerrados propios. «Deshacer» recupera los contornos.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Creando el soporte...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Optimización de la malla 3D</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Triángulos antes: %1
Triángulos después: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Todo correcto</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>¡La malla es correcta!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Malla incorrecta</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>La malla no es correcta. Compruebe las aristas defectuosas</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Calculando colisiones...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>«%1» dejaría de ser un modelo cerrado.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>No se puede hacer un modelo cerrado de «%1». Compruebe su posición y la dirección de su base, o recorte las partes irregulares del borde.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>«%1» ya está hueco.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>No se pueden formar letras con «%1».</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>No se puede unir el texto «%1» a su modelo.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>El texto «%1» no toca su modelo. Colóquelo con un clic derecho.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Añadiendo el texto al objeto...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Optimizando las mallas...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>dos objetos de una misma parte, que pasan a ser uno</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>las partes del archivo antiguo que este programa no lee</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>El maxilar superior está tumbado de lado. Gírelo en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>La mandíbula está tumbada de lado. Gírela en el paso %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Ambos maxilares están tumbados de lado. Gírelos en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>El maxilar superior está demasiado inclinado. Gírelo en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>La mandíbula está demasiado inclinada. Gírela en el paso %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Ambos maxilares están demasiado inclinados. Gírelos en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>El maxilar superior no mira hacia delante. Gírelo en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>La mandíbula no mira hacia delante. Gírela en el paso %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Ninguno de los dos maxilares mira hacia delante. Gírelos en el paso %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° alrededor de %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> y </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>«%1» no está cerrado.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>«%1» ya no se puede cambiar: su archivo no contiene el modelo anterior.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Un agujero atraviesa «%1». Compruebe la posición de los planos y si el escaneo tiene agujeros.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>La superficie de «%1» se cruza consigo misma. Compruebe su posición o recorte las partes irregulares del borde.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Los triángulos de «%1» son demasiado grandes para mostrar todos los dientes. Vuelva a exportar el escaneado con una resolución más fina.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>«%1» contiene ambos maxilares. Cargue cada uno desde un archivo propio.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>«%1» es tan delgado que se desprenderían dientes. Deshaga el corte y coloque los planos más lejos de los dientes.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Las letras de «%1» atraviesan la pared. Deshágalas y hágalas menos profundas, o colóquelas en otro lugar con un clic derecho.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Un diente de «%1» tiene un agujero demasiado grande para cerrarlo con la forma del diente, en el lado derecho del paciente. Escanee de nuevo el diente o, si lo ha cortado, deshaga el corte.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Un diente de «%1» tiene un agujero demasiado grande para cerrarlo con la forma del diente, en el lado izquierdo del paciente. Escanee de nuevo el diente o, si lo ha cortado, deshaga el corte.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Los dientes no indican dónde está la parte anterior. Si el extremo estrecho de la base no queda allí, gire los maxilares 180° alrededor de Z en el paso %1 y cree de nuevo sus bases.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>«%1» se giró %2° después de recibir su base. Gírelo de vuelta en el paso %3 o cree de nuevo su base.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>«%1» es una cáscara fina, como una corona o un alineador. Si es el escaneado de un maxilar, vuelva a exportarlo desde el escáner como superficie sin grosor.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Los maxilares no están en oclusión: uno queda al lado del otro, dentro de él o lejos de él, o está inclinado respecto a él. Ajuste su oclusión en el paso 3 y cree de nuevo sus bases.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Deshaga el corte en el paso 5 y coloque sus planos más lejos.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Compruebe la posición del maxilar y de los planos.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Un diente de «%1» está cortado o tapado, en el lado derecho del paciente.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Un diente de «%1» está cortado o tapado, en el lado izquierdo del paciente.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>La cresta alveolar de «%1» está cortada donde no tiene dientes.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Falta buena parte de lo que hay entre los dientes de «%1».</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>«%1» sobresale %2 mm de su escaneo.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>El maxilar superior está torcido sobre su base. Gírelo en el paso %2: %1. Después, cree de nuevo su base.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>La mandíbula está torcida sobre su base. Gírela en el paso %2: %1. Después, cree de nuevo su base.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Ambos maxilares están torcidos sobre sus bases. Gírelos en el paso %2: %1. Después, cree de nuevo sus bases.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>En el escaneo de «%1» algo sobresale %2 mm de los dientes, como la mejilla o la lengua. Recórtelo del escaneo o vuelva a escanear el maxilar.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Ambos maxilares tienen el mismo escaneo. Cargue el correcto para cada uno.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>«%1» tiene una cavidad a la que no llega ningún orificio. Coloque uno debajo de ella y hágalo lo bastante profundo.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Los dientes de «%1» tienen raíces. Exporte el maxilar sin ellas o cargue su escaneado.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>«%1» se apoyaría solo en una pequeña parte de su base. Corte lo que cuelga por debajo, o coloque el plano de la base más cerca de los dientes.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>¿O es el escaneo de la mordida? Entonces cargue el del propio maxilar.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Un agujero de desagüe de «%1» atraviesa la pared. Deshágalo y colóquelo en otro lugar con un clic derecho.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Las caras posteriores de las dos bases están desplazadas %1 mm entre sí, por lo que los modelos apoyados en ellas muestran una oclusión errónea. Cree de nuevo las bases en el paso 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Los maxilares no están en oclusión, por lo que el plano posterior deja %1 mm de placa vacía detrás de «%2». Cárguelos en oclusión o de uno en uno.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>En «%1» no se encuentran dientes ni reborde. Cargue el escaneo de un maxilar.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>El maxilar superior está boca abajo. Gírelo en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>La mandíbula está boca abajo. Gírela en el paso %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Ambos maxilares están boca abajo. Gírelos en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>El maxilar superior está boca abajo. Si es el escaneo de la mandíbula, cárguelo como mandíbula. Si no, gírelo en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>La mandíbula está boca abajo. Si es el escaneo del maxilar superior, cárguelo como maxilar superior. Si no, gírela en el paso %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Ambos maxilares están boca abajo. Si están intercambiados, cárguelos al revés. Si no, gírelos en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Los maxilares están intercambiados: cada uno tiene la forma del otro. Cargue los escaneos al revés.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>«%1» se cargó como maxilar superior, pero tiene la forma de una mandíbula. Si lo es, cárguelo como mandíbula.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>«%1» se cargó como mandíbula, pero tiene la forma de un maxilar superior. Si lo es, cárguelo como maxilar superior.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«%1» termina en medio de un diente, en el lado izquierdo del paciente. Escanee el diente entero o recorte el resto del escaneo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«%1» termina en medio de un diente, en el lado derecho del paciente. Escanee el diente entero o recorte el resto del escaneo.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Los últimos dientes de «%1» no se escanearon enteros y el programa los ha cerrado. No importa, a menos que los necesite.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>El último diente de «%1» en el lado izquierdo del paciente no se escaneó entero y el programa lo ha cerrado. No importa, a menos que lo necesite.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>El último diente de «%1» en el lado derecho del paciente no se escaneó entero y el programa lo ha cerrado. No importa, a menos que lo necesite.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>El maxilar superior no se apoya plano sobre su base. Gírelo en el paso %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>La mandíbula no se apoya plana sobre su base. Gírela en el paso %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Ambos maxilares no se apoyan planos sobre sus bases. Gírelos en el paso %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Hay dientes de «%1» que cuelgan al lado de la base. Recorte las partes irregulares del borde de su escaneo.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Hay dientes de «%1» que cuelgan al lado de la base. Deshágala y coloque sus puntos en ambos extremos de la arcada y en los dientes anteriores.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>La parte inferior de «%1» no es plana, así que se tambalearía. Coloque el plano de la base más cerca de los dientes.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>«%1» tiene una parte delgada delante que se rompería. Recorte las partes irregulares del borde de su escaneo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>«%1» tiene una parte delgada en el lado derecho del paciente que se rompería. Recorte las partes irregulares del borde de su escaneo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>«%1» tiene una parte delgada en el lado izquierdo del paciente que se rompería. Recorte las partes irregulares del borde de su escaneo.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Un agujero de desagüe de «%1» solo abre una rendija de la cavidad. Deshágalo y colóquelo en otro lugar con un clic derecho.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Los dientes de «%1» son huecos: es una impresión, o sus triángulos miran hacia dentro. Expórtelo como maxilar desde el programa del escáner.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Los modelos ya tienen sus brackets.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Modelo superior con brackets</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Modelo inferior con brackets</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Algunas letras de «%1» quedan fuera de la base o sobre un agujero de ella. Deshágalas y escriba un texto más corto, hágalas más pequeñas o colóquelas en otro lugar con un clic derecho. Con un texto vacío, el modelo queda sin letras.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Los maxilares se movieron %1 mm uno respecto al otro después de recibir sus bases. Compruebe su oclusión en el paso 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Si los maxilares no están en oclusión después de girarlos, cárguelos en oclusión o de uno en uno.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Algo que el paciente ha mordido, como silicona, cubre dientes de una de las arcadas. Escanee esa arcada sin ello.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>«%1» se escaneó solo desde arriba, por lo que faltan lados de sus dientes. Escanéelo desde varios lados.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Los dientes de «%1» no se escanearon hasta la encía en el lado derecho del paciente. Escanéelos allí también desde el lado.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Los dientes de «%1» no se escanearon hasta la encía en el lado izquierdo del paciente. Escanéelos allí también desde el lado.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Los modelos no se pueden cerrar: lo que sobresale junto a los dientes de «%1», como la encía, la mejilla o un cuerpo de escaneo, los mantiene separados %2 mm. Recórtelo del escaneo o vuelva a escanear el maxilar.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>«%1» se giró %2° después de recibir su base. Cree de nuevo su base en el paso %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Deshaga lo que se recortó a mano.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Para recortar algo, márquelo con el pincel en el paso 3 y haga clic en «Recortar la selección».</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Para recortar un escaneo, cárguelo en «Modelos de trabajo para impresión 3D», recórtelo allí en el paso 3 y guarde una copia de trabajo (Ctrl+S). Esa copia puede cargarse aquí.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>«%1» se compone de varias piezas que no se unen. Recorte las sueltas o escanee de nuevo el maxilar en una sola pieza.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>No hay ningún contorno amarillo por el que cortar. Haga clic con el botón derecho junto a un diente hasta que aparezca uno.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Los contornos de estos dientes pasan por encima de una corona o entran en el hueco de al lado. «Deshacer» los recupera: arrastre sus puntos hasta el margen gingival.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>«%1» no tiene sitio para un hueco tras paredes de %2 mm. Hágalas más finas o siga con el modelo tal como está.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Sin este giro estaría derecha.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Los brackets de estos dientes quedan en parte dentro de la encía, y una férula no los sujetará bien: %1. Abra un estudio en el que estén más cerca de los bordes incisales.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Los planos están demasiado cerca de los dientes de «%1»: falta una parte del modelo o se desprendería.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Los brackets de estos dientes están a medias fuera de ellos: %1. Abra un estudio en el que estén colocados en sus dientes.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Recorte del escaneo lo que está junto a los dientes, como labio o mejilla, y compruebe la posición del maxilar.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Los planos no dejan nada de «%1». Centre los maxilares o mueva los planos.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>«%1» se parte en pedazos. Aleje el plano amarillo de los dientes o elimine las partes sueltas.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>No se puede cerrar la base de «%1». Compruebe la posición de los maxilares y de los planos.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>«%1» está hueco y no puede recibir otra base. Cargue el escaneo del que se hizo o continúe con la base que tiene.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>La base sustituye gran parte de la encía de «%1». Aleje el plano amarillo de los dientes.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>«%1» está aserrado en muñones y no puede recibir otra base. Cargue el escaneo del que se hizo o continúe con la base que tiene.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Los dientes de este modelo están recortados, por lo que no puede recibir una base nueva. Cargue los escaneos de los que se hizo.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Los dientes de este modelo están recortados, por lo que no puede recibir una base nueva. Elija &quot;%1&quot; en la lista de modelos.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>No se puede leer el archivo.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>No hay memoria suficiente para este modelo.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>El archivo no tiene el formato que indica su nombre.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>No se entiende la cabecera.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Falta un número o está mal escrito.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Esto no corresponde aquí.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Una cara indica un vértice que el archivo no tiene.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>El archivo termina antes de tiempo.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>La cabecera anuncia más de lo que contiene el archivo.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>El número de triángulos no concuerda con el tamaño del archivo.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Los grupos están demasiado anidados.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>El modelo tiene demasiados triángulos.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>El archivo no contiene triángulos.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Ningún triángulo del archivo tiene coordenadas válidas.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Línea %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Byte %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Este modelo mide %1 mm de largo, y eso no puede ser un maxilar. Puede que su archivo use otra unidad.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>El modelo, o una parte de él, está en este otro archivo.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Las cajas, extrusiones y similares se omiten: solo se leen mallas.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Algunos dientes de este archivo se escanearon dos veces, y los dos escaneos no coinciden. El modelo tiene la superficie exterior de ambos, por lo que estos dientes pueden ser demasiado grandes. Cargue un archivo con un solo escaneo de ellos.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>No hay modelo cargado</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Calculando las distancias de los alineadores</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Calculando la etapa</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Calculando: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> etapa superior </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> etapa inferior </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>No hay dientes</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>No hay alineadores</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>No hay set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Calculando el stripping de </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>No se encontró ningún objeto</translation>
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
        <translation>versión</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Nuestro sitio web: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Cierra esta ventana</translation>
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
        <translation>Guía quirúrgica</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Cerrar sesión</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Olvida la contraseña</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Fecha</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Tipo</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Descargar</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Recordarme</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Iniciar sesión</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Usuario</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>La dirección de correo de su cuenta</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Contraseña</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Hasta que se cierre el programa</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Muestra lo que el servicio ha hecho para esta cuenta</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Se agotó el tiempo de conexión con el servidor.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>La contraseña es incorrecta.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>El nombre de usuario es incorrecto.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Se produjo un error desconocido al procesar la solicitud.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>No hay ningún servicio de producción configurado.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>El servidor no puede demostrar su identidad. No se le ha enviado nada.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>No hay servicio de producción configurado: los ajustes no indican claves válidas</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Error al conectar con el servidor</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>El servicio ha rechazado la cuenta de envío</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Error del servidor. Contacte con el soporte técnico</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Progreso del tratamiento</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Aplicar a ambos maxilares</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Aplicar al maxilar superior</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Aplicar a la mandíbula</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Selección de modelos para procesar</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Modelos de trabajo
para impresión 3D</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Creación del modelo de trabajo: del escaneo original al modelo listo para la impresión 3D.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Modelos
de diagnóstico</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Creación de un modelo de ortodoncia según el estándar ZEV-Ortho: del modelo de trabajo a los datos completos para el diagnóstico.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Cementado indirecto
con JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Crea JIGS a partir de un modelo ZEV-Ortho con brackets: una férula impresa en 3D que lleva los brackets a su sitio en los dientes.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Cementado indirecto
por termoformado</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Preparación de un modelo de trabajo con los brackets colocados para impresión 3D, a partir del modelo de diagnóstico ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Planificación
de alineadores</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Planificación de las etapas del tratamiento con alineadores y creación de los modelos de trabajo para impresión 3D, a partir del modelo de diagnóstico ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Empezar el trabajo elegido</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Salir del programa</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Hay una copia automática</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Sentimos el último fallo del programa. Su trabajo está a salvo en la copia automática. ¿Desea recuperarlo?
Haga clic en «Sí» para cargarlo y continuar.
Haga clic en «No» para eliminarlo.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Error al cargar</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>No se puede cargar la copia automática. Se conserva como
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>El caso que estaba abierto al terminar el programa se ha guardado. ¿Quiere seguir con él?
«No» lo elimina.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc lo conserva hasta el próximo inicio.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Otros casos sin terminar:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modelos y casos (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>TC, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Todos los archivos (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Deshacer</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Rehacer</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Vista frontal</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Vista posterior</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Vista desde la izquierda</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Vista desde la derecha</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Vista desde arriba</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Vista desde abajo</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Mostrar el maxilar superior</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Mostrar ambos maxilares</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Mostrar la mandíbula</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>El modelo del caso que se muestra</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Modelo %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A es el caso escaneado, B la copia con los dientes separados</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Fijar la distancia mínima entre dientes</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Fijar el stripping distal (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Fijar el stripping mesial (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Distancia:</translation>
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
        <translation>Quitar</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Quitar este modelo del caso</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Archivo: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Añadir TC</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Elegir un archivo de una TC para este caso</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Maxilar superior</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Mandíbula</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Cambiar el idioma</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Idioma del programa</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Aplicar</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Usar el idioma elegido</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Mantener el idioma actual</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Longitud</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>todos los puntos están marcados; Tab para seguir</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>marque el margen gingival vestibular</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>marque el margen gingival lingual</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>marque el borde incisal</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>marque la cúspide vestibular</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>marque la cúspide lingual</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>marque el segundo extremo</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>marque el primer extremo</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>marque el punto entre los incisivos centrales</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Diente %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Medición %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Aceptar bracket</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Aceptar todos</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Los brackets aceptados son verdes. Si no lo son, acéptelos manualmente.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Aceptar el bracket elegido o liberarlo para corregirlo</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Aceptar todos los brackets donde están</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Crear</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Quitar</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Puntos a mover</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Trazar el contorno del diente elegido por los puntos marcados</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Quitar el contorno del diente elegido para marcar uno nuevo</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Cuántos puntos a cada lado siguen al que se arrastra</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Diente %1. Un doble clic lo marca como ausente o de nuevo como presente.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Diente %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Longitud de la arcada, desde la línea entre los primeros premolares</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Anchura de la arcada entre los dientes %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Inicio</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Repartir el movimiento del diente %1 entre todos los pasos</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Restaurar el movimiento del diente %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Entre %1 y %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (superior)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (inferior)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Mostrar u ocultar una imagen del caso</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Imágenes</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Haga doble clic en una imagen para verla</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>No se puede leer esta imagen.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Ajustes del modo automático</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Eliminar objetos pequeños</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Rellenar agujeros pequeños</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Igualar los bordes</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Añadir base</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cortar con planos</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Ahuecar</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Hacer agujeros</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Grabar texto 3D</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Enviar modelos</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>«Auto» ejecuta los pasos marcados
y se detiene en el primero sin marcar.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Paso %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>No, volver</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Sí, seguir</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Mediciones</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Compruebe que todas las
mediciones son correctas</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Seguir con los dientes tal como están marcados</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Volver al marcado de los dientes</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Puntos anatómicos del diente %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Anchura del diente %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>No están marcados todos los puntos de estos dientes: %1.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>Modelo</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Título del paso</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Descripción del paso</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>AYUDA</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Paso %1 de %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Ir al inicio</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Ir al primer paso - Cargar modelos</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Ir al paso anterior</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Ir al paso siguiente</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Ejecutar los pasos automáticamente</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Ir al último paso - Enviar</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Abrir el manual en este paso</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>AYUDA</translation>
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
        <translation>¿Cerrar el caso?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>¿Seguro que desea cerrar este caso?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Guardar el archivo del modelo como</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Archivo de modelo (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 ya existe.
¿Desea reemplazarlo?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Error al guardar</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Error al guardar el archivo del modelo</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Buscando agujeros...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>No hay ningún caso que guardar.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Mostrar toda la ayuda de este paso</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Reparación</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>La tecla T ha reparado los modelos. Agujeros rellenados: %1. «Deshacer» lo revierte.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>La tecla T rellena los agujeros de los modelos. No hay ninguno.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Bracket del diente %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Error al cargar</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Error al cargar el archivo</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>TC</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Otro escaneo</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>¿Es el escaneo de otro paciente?
«Sí» empieza un caso nuevo. «No» conserva este caso, pero no lo que se hizo en el escaneo anterior de este maxilar.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Quitar</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Lo que se hizo en este maxilar se pierde con él y no se puede recuperar.
¿Quiere quitarlo?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Código de barras</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Ya hay archivos de un caso con este código de barras:
%1
¿Quiere reemplazarlos?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Se perderá todo el trabajo hecho en él, salvo lo que haya guardado como copia de trabajo (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Este caso tiene el código de barras «%1», pero antes de abrirlo se escribió «%2».
¿Debe ser «%2» su código de barras a partir de ahora?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>El código de barras «%1» no es el que tenía este caso.
¿Es el del próximo paciente? «Sí» empieza un caso nuevo con él, «No» se lo da a este caso.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>¿Es el escaneo de otro paciente?
«Sí» empieza un caso nuevo. «No» lo añade a este caso.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>No se pudo escribir el informe.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>No se ha pasado ningún modelo al proceso</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Exportar el objeto</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>El archivo se ha exportado</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Confirme que desea enviar «%1»</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>El archivo «%1» ya está exportado y espera a ser enviado. Compruebe la conexión a internet.
¿Desea enviarlo de nuevo?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>El archivo «%1» ya se envió. Revise su correo. Si hay problemas, contacte con el soporte técnico.
¿Desea enviarlo de nuevo?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Objeto exportado. No apague el ordenador antes de que aparezca el siguiente mensaje.
Revise su correo durante la próxima hora</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Exportación terminada</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Error de exportación</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Error al exportar el archivo</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Exportando el archivo STLX para enviarlo...</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> lower - merged</source>
        <translation>, modelo</translation>
    </message>
    <message>
        <source> upper - merged</source>
        <translation>, modelo</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation>No hay modelo cargado</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>No hay posiciones guardadas</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>No hay dientes</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Un maxilar no puede tener más de %1 modelos.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>El maxilar superior no tiene encía.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>La mandíbula no tiene encía.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>El caso aún no tiene etapas.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Uniendo</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Error de memoria</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Error al reservar memoria</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Mostrar</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Salir</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Ocultar</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>El trabajo continúa</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Texto en el modelo superior</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Texto en el modelo inferior</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Texto superior:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Texto inferior:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Grabar texto 3D</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Grabar texto 3D</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Ajustar la altura del texto</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Ajustar la profundidad del texto</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Profundidad</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Grabando el texto...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Añadir base (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Crear las bases por completo:
1 - Corte amarillo
2 - Extruir
3 - Corte posterior
4 - Añadir base
5 - Cerrar bases</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Posición del plano posterior</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Línea de corte de la base según el plano</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Línea de corte de la base editable por puntos</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Corte amarillo</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Solo cortar el modelo por el contorno</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Extruir</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Solo extruir los modelos</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Corte posterior</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Solo cortar por el plano posterior</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Añadir base</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Solo añadir las bases</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Cerrar bases</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Solo cerrar las bases</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>No se pudieron añadir las bases.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Corte amarillo</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Corte por contorno</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Compruebe los modelos nuevos antes de seguir.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Hacer agujeros</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Hacer agujeros</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Ajustar el radio de los agujeros</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Ajustar la profundidad de los agujeros</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Colocación
automática</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Distribuir los agujeros automáticamente</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Borrar
agujeros</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Quitar los agujeros</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Radio</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Profundidad</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Creando los agujeros...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>«%1» no tiene sitio para orificios así que abran su cavidad y nada más. Pruebe con otro radio u otra profundidad.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Los modelos no tienen ninguna cavidad cerrada, así que no necesitan orificios.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Ahuecar</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Ahuecar</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Ajustar el grosor</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Grosor</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Ahuecando...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Añadir base</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Añadir la base del modelo</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Invertir
dirección
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Invertir la dirección de la base</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>«%1» no está en torno a la línea media. Céntrelo en el paso de posicionamiento.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>La base de «%1» necesita tres puntos: en ambos extremos de la arcada y en los dientes anteriores.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Creando la base...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>«%1» todavía no tiene base. El paso siguiente necesita todos los modelos cerrados.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Un maxilar aún no tiene base. Elíjalo arriba y haga clic en «Añadir base».</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Descargar los casos de su cuenta</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Ver el videotutorial</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Este modelo no tiene dientes separados. Los alineadores necesitan un caso con set-up.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Abra un caso con set-up para seguir.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersExportTab</name>
    <message>
        <source>Models of the upper jaw</source>
        <translation>Modelos del maxilar superior</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Modelos de la mandíbula</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Modelo anterior</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Modelo siguiente</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Enviar modelos</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Enviar los modelos de todas las etapas</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>No hay modelos del plan actual. Retroceda un paso y constrúyalos.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Confirme que desea enviar el trabajo</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Error al exportar el archivo</translation>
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
        <translation>Mover los dientes de su posición inicial a la final</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Posición inicial</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Posición final</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Parámetros de los alineadores</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Movimiento máx. por etapa [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Rotación máx. por etapa [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Stripping máx. [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Etapas de alineadores:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Crear etapas</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Maxilar superior: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> etapas</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Mandíbula: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Estos dientes no tienen puntos de referencia, así que su movimiento no se puede dividir en etapas: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Ningún diente se mueve de su posición inicial a la final. Elija en el paso 1 un modelo con set-up.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Las etapas se cambiaron a mano. Estos cambios se perderían.
¿Desea continuar?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Cortar</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Cortar con los planos</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Restablecer el corte</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>El plano superior no toca la encía. Colóquelo con un clic derecho.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>El plano inferior no toca la encía. Colóquelo con un clic derecho.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Pero los alineadores no ajustan donde un diente no se escaneó.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Tamaño de las letras</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Profundidad de las letras</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Cada etiqueta empieza por él</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Número del paciente</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Profundidad</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Grabando el texto...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Las letras de «%1» atraviesan la base. Hágalas menos profundas o coloque la etiqueta en otro lugar con un clic derecho.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>La etiqueta «%1» no está sobre la base. Colóquela con un clic derecho, acórtela o haga las letras más pequeñas.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Las etiquetas empiezan por «%1», del nombre «%2». Otros pacientes pueden tener lo mismo: escriba el número del paciente en el paso %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Las etiquetas empiezan por «%1», del nombre «%2». Otros pacientes pueden tener lo mismo: escriba el número del paciente.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Nombre y fecha</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Cancelar</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Nombre del caso:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Posición inicial</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Posición final</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Etapas del maxilar superior</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Etapas de la mandíbula</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Superior</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Inferior</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Etapa del maxilar superior</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Etapa de la mandíbula</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Ambos</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Etapa de ambos maxilares</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Etapa anterior de ambos maxilares</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Etapa siguiente de ambos maxilares</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Añadir fila</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Añadir una etapa en la que no se mueve ningún diente</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Quitar vacías</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Quitar las últimas etapas, en las que no se mueve ningún diente</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Calcular stripping</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Medir todos los contactos en todas las etapas</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Construir</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Construir los modelos de los alineadores</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Guardar y crear PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Guardar como ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Guardar el archivo PDF como</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>Archivo PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Guardar el archivo del modelo como</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Archivo de modelo (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Error al guardar</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Error al guardar el archivo del modelo</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>Ningún diente del maxilar superior se mueve en estas etapas: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>Ningún diente de la mandíbula se mueve en estas etapas: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 en la etapa %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Estos dientes se mueven o giran más de lo que permiten los límites de una etapa: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Estos dientes se mueven hacia dentro de un diente que no se recortó, o de la encía, y a sus modelos les falta esa parte: %1. Muévalos menos, o haga el set-up de nuevo y recorte también ese diente.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Los brackets de estos dientes son de una biblioteca desconocida: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Este archivo no tiene brackets. Abra un estudio (.zev) con brackets colocados en los dientes.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Los brackets de estos dientes no están aceptados: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Los brackets de estos dientes no tienen posición y se omiten: %1. Para incluirlos, abra un estudio en el que estén colocados en sus dientes.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>El maxilar superior no tiene brackets.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>La mandíbula no tiene brackets.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Los brackets de estos dientes no están en el modelo: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Los brackets ya forman parte de los modelos. Abra el estudio (.zev) en el que están colocados en los dientes.</translation>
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
        <translation>Los objetos del caso; se muestran los marcados</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Permite ver a través del objeto elegido</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Transparencia</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation>Contorno</translation>
    </message>
    <message>
        <source>Brush</source>
        <translation>Pincel</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Marcar una zona con el pincel</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Ajustar el ancho del pincel</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Tamaño del pincel:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Cancelar la selección</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Invertir la selección</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Recortar la selección</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Optimizar
malla 3D</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Reducir el número de triángulos</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Eliminar los objetos pequeños sueltos</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Igualar los bordes</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Rellenar agujeros pequeños</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Quitar
restos
auto
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Eliminar objetos pequeños, rellenar agujeros pequeños e igualar los bordes</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Rellenando agujeros pequeños...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Igualando los bordes...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Haga clics derechos sobre el escaneo, alrededor de lo que debe quedar, y cierre la línea con un doble clic derecho</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>No hay nada seleccionado en los maxilares elegidos que se pueda cortar. Cierre el contorno con un doble clic derecho.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Posición del plano posterior</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Cortar por el plano posterior</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Posición del plano de base del modelo superior</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Cortar por el plano de base del modelo superior</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Posición del plano de base del modelo inferior</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Cortar por el plano de base del modelo inferior</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Cortar por todos los planos</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Rotación del plano posterior</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Inclinación de los planos de base superior e inferior</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Rotaciones</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Cortar</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Recortar el otro lado</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Cortando por el plano rojo...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Cortando por el plano azul...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Cortando por el plano verde...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Un doble clic vuelve a poner recto el plano</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Cortando con todos los planos...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Cortar</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Cortar el modelo</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>JIGS superior</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Nombre del archivo de los JIGS superiores</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>JIGS inferior</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Nombre del archivo de los JIGS inferiores</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Informe XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Nombre del archivo con la lista de brackets</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Exportar JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Escribir los JIGS y el informe</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Los archivos irán a esta carpeta:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>«%1» no es un nombre simple de archivo.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Dos archivos se llamarían «%1».</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Estos archivos ya existen. ¿Reemplazarlos?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Error al exportar el archivo</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>Todavía no hay JIGS: solo se ha escrito el informe.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Los archivos se han escrito en esta carpeta:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Carpeta...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Elegir otra carpeta para los archivos</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>El maxilar superior no tiene JIGS para sus brackets tal como están ahora.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>La mandíbula no tiene JIGS para sus brackets tal como están ahora.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>El archivo «%1» de la carpeta no corresponde a ellos.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Estos son de brackets que han cambiado desde entonces y se eliminarán:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Este archivo está desfasado, pero no se puede eliminar:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Exportando el archivo STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Modelo superior</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Nombre del modelo superior para el envío</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Modelo inferior</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Nombre del modelo inferior para el envío</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Enviar modelos</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Enviar los modelos para su conversión</translation>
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
Nuevo
caso
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Empezar un caso nuevo</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>No hay ningún modelo que enviar.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Dé un nombre a cada modelo.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Confirme que desea enviar %1 modelos: %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Error al exportar el archivo</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Enviar los modelos y seguir con ellos como modelos de diagnóstico</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>En «%1» todavía pone «%2». Para cambiarlo, vuelva un paso atrás y grabe el texto de nuevo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>«%1» no está hueco: detrás de sus paredes no había sitio para una cavidad.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>El texto «%2» no está grabado en «%1».</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>«%1» ya venía con una etiqueta, por eso el texto «%2» no está grabado.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>«%1» está hueco y no tiene agujero de desagüe.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>«%1» no está hueco: detrás de su pared no había sitio para un agujero de desagüe.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>En la carpeta «upload» hay modelos anteriores con este código de barras, y se quedan allí:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Ya enviados y sin cambios desde entonces:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>«%1» no tiene sitio para una etiqueta, por eso el texto «%2» no está grabado.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Nombre del modelo</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Nombre del modelo para el envío</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Enviar modelos</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Enviar el caso a producción</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Nuevo
caso
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Empezar un caso nuevo</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 ya existe. Puede contener otro caso.
¿Desea reemplazarlo?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Error al exportar el archivo</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>No hay ningún modelo que enviar.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Este caso ya se ha enviado.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>¿Quiere enviar el caso de todos modos?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Por favor, dé un nombre al modelo.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Para recortar los dientes de nuevo, continúe otra vez desde el paso %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>«%1» no tiene base, pero el otro maxilar sí la tiene.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>En el modelo B, «%1» no tiene su nueva base. Haga clic en «Segmentación» en el paso %2 para recortar sus dientes de nuevo.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Los dientes del modelo B ya no están recortados. Haga clic en «Segmentación» en el paso %1 para recortarlos de nuevo.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>En el modelo B, «%1» no tiene su nueva base.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Modelo superior</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Modelo inferior</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Cargar</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Cargar ambos modelos</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Elegir archivo...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Archivo</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>¡Elija los archivos!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Código de barras del caso</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Código de barras</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Acceso a las conversiones</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Activar/desactivar las sugerencias</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Activar/desactivar el modo automático</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Conf.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Ajustes del modo automático</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vídeo</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Videotutorial</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>¡Introduzca primero el código de barras!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Se escaneó un código de barras mientras se abría o cerraba una ventana, y no se leyó entero. Escanéelo otra vez.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Se escaneó el código de barras «%1», pero en este trabajo no hay campo para él.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Las bibliotecas del catálogo de brackets</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Poner el juego elegido</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Poner los brackets de la biblioteca elegida en todos los dientes</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentación</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>«Sí» recupera los contornos para recortar los dientes de nuevo.
«No» deja los dientes como están.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Los maxilares han cambiado desde que empezó la segmentación.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Las marcas de estos dientes han cambiado desde que se recortaron: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Los dientes llegaron ya recortados, sin contornos para recortarlos de nuevo, así que se quedan como están.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Crear modelo térmico</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Unir cada maxilar con sus brackets</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>¿Hay que imprimirlos también?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Acercar los modelos hasta el primer contacto</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Evitar interferencias</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Distancia mínima actual entre los dientes superiores e inferiores</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Distancia mínima</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PlaneSectionsToolsTab</name>
    <message>
        <source>Test</source>
        <translation>Probar</translation>
    </message>
    <message>
        <source>Calculate the sections</source>
        <translation>Calcular las secciones</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Izquierda - Derecha</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Delante - Detrás</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Arriba - Abajo</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>El plano posterior corta un diente de «%1», en el lado derecho del paciente.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>El plano posterior corta un diente de «%1», en el lado izquierdo del paciente.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Se perdería trabajo manual</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Este paso empieza de nuevo con «%1» tal como estaba antes, y después se repite lo que hicieron los pasos siguientes. Lo que usted ha cambiado a mano desde entonces no se puede repetir y se perdería.
¿Desea continuar?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Lo marcado en el paso %1 no se ha recortado y quedaría en los modelos.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>¿Desea continuar?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>No hay memoria suficiente.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Ha fallado: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>El paso %1 se cambió después de pulsar «%2». Púlselo otra vez; si no, los modelos se quedan como están.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>El paso %1 no ha cortado las bases, así que los modelos las conservan enteras.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>El programa puede cerrar los dientes donde termina su escaneo. ¿Desea continuar sin las partes que faltan?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>«%2» no ha funcionado con los ajustes actuales del paso %1, así que los modelos están como antes. Cambie el paso y púlselo otra vez, o siga con ellos.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>El paso %1 no ha cortado la base de «%2», así que este modelo la conserva entera.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation>Contorno</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Cortar</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Conos</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Corregir los contornos de los dientes</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Separar los dientes que están unidos</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentación</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Recortar cada diente por su contorno</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Cortar el modelo por el contorno amarillo</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Borrar contorno</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Descartar el contorno amarillo</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Eliminar objetos
pequeños</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Eliminar las partes recortadas</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Preparando los contornos...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Advertencia</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Un cono cierra cada diente recortado, en lugar de su raíz. Arrastre el eje del diente elegido para inclinarlo.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Ningún diente tiene contorno, así que no se puede recortar ninguno.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Vuelva un paso atrás y marque los dientes, o vaya directamente al último paso para exportar el caso sin dientes separados.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Los dientes ya están recortados.
¿Quiere recuperar sus contornos para corregirlos y recortar los dientes de nuevo?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Inclinación izquierda/derecha</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Rotación anteroposterior</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Rotación izquierda/derecha</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Movimiento sagital</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Movimiento transversal</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Movimiento vertical</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Vista auto</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Activar/desactivar la vista automática al rotar y desplazar</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotación</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Cancelar la rotación o el desplazamiento</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Aplicar la rotación o el desplazamiento</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Desplazamiento</translation>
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
        <translation>C
e
n
t
r
a

t
o
d
o</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Llevar ambos maxilares al centro</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation>C
e
n
t
r
a
r</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Centrar ambos maxilares en el eje elegido</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Pasos finos a lo largo del eje elegido</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Crear JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Crear JIGS que sujetan cada bracket aceptado</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>El grosor de los JIGS sobre la cúspide más alta, en milímetros</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Altura de JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Creando JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Error al crear JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>No se pudieron crear los JIGS</translation>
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
        <translation>Respuesta inesperada del servidor SMTP:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>No se pudo enviar el mensaje</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Mensaje enviado</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Hay una versión más reciente, %1, pero el programa que la instala no se inicia.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Se instalará cuando haya cerrado Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>grados</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotación</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Desplazamiento</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Archivo de modelo Kiru desconocido</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>El archivo de modelo está truncado.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>El archivo de modelo contiene más triángulos de los que admite un caso.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Mandíbula</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Maxilar superior</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Dientes inferiores recortados</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Dientes superiores recortados</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Duplicado</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Diente 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Diente 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Diente 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Diente 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Diente 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Diente 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Diente 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Diente 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Diente 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Diente 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Diente 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Diente 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Diente 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Diente 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Diente 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Diente 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Diente 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Diente 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Diente 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Diente 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Diente 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Diente 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Diente 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Diente 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Diente 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Diente 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Diente 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Diente 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Diente 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Diente 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Diente 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Diente 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Diente desconocido</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Posición inicial</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Set-up manual</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>versión</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Azul</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Coral</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cian</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Gris</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Verde</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Lima</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Granate</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Azul marino</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Oliva</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Naranja</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Orquídea</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Rosa</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Ciruela</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Púrpura</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Rojo</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Plata</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Tomate</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Turquesa</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Violeta</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Amarillo</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Blanco</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Cargar el archivo ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Cargue su archivo zev desde el disco</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Comprobar que todos los brackets están aceptados</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Los brackets aceptados son verdes. Para mover un bracket, haga clic en él y arrastre sus flechas o anillos; si está aceptado, haga clic primero en «Aceptar bracket», que lo libera. Acéptelo de nuevo cuando esté en su sitio.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Crear los JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Comprobar los JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Compruebe que los JIGS sean correctos</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Exportar los JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Elija una carpeta e indique los nombres de los archivos</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Configuración</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Compruebe el modelo</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Ajustar la oclusión</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ajustar la oclusión&lt;/u&gt;&lt;br&gt;Ajuste la relación deseada entre los maxilares y, si hace falta, cierre la distancia entre ellos con el botón «Acercar los modelos hasta el primer contacto»&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Ajustar la posición de los maxilares superior e inferior en el espacio 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ajustar la posición de los maxilares superior e inferior en el espacio 3D.&lt;/u&gt;&lt;br&gt;Visto de frente, el maxilar superior debe estar encima de la mandíbula, con los dientes anteriores hacia usted y las superficies masticatorias horizontales. De ello dependen pasos posteriores, sobre todo las bases. Si un maxilar está mal colocado, el panel dice cómo girarlo. La marca de verificación conserva lo que ha girado y movido, y los campos vuelven a empezar en 0; la cruz lo revierte.&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Definir la zona de las bases</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Mediciones</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Crear los contornos para segmentar los dientes</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Crear los contornos para segmentar los dientes&lt;/u&gt;&lt;br&gt;los contornos se crean automáticamente con los puntos del paso 6.&lt;br&gt;&lt;br&gt;Corrección de contornos incorrectos:&lt;br&gt;- Elija la pestaña «Contorno» y el diente en el diagrama,&lt;br&gt;cambie el contorno arrastrando los puntos sobre el modelo con el botón izquierdo del ratón&lt;br&gt;o&lt;br&gt;elimine el contorno con «Quitar», haga clic en al menos 4 puntos del contorno previsto (botón derecho del ratón) y después en «Crear»&lt;br&gt;&lt;br&gt;Si hay agujeros alrededor de los dientes, o si los unen brackets o un arco, sepárelos en la pestaña «Cortar»:&lt;br&gt;- cree un contorno de corte con 1 - 3 clics derechos (aparece en amarillo) y haga clic en «Cortar»&lt;br&gt;si hace falta&lt;br&gt;elimine con «Eliminar objetos pequeños» las partes cortadas que no desee&lt;br&gt;&lt;br&gt;«Conos»: Un cono cierra cada diente recortado, en lugar de su raíz. Arrastre el eje del diente elegido para inclinarlo.&lt;br&gt;&lt;br&gt;Inicie la segmentación&lt;br&gt;con el botón «Segmentación». Otro clic recupera los contornos.&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Comprobar los objetos</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Asegúrese de que todos los objetos son correctos</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Corregir los puntos anatómicos en el modelo</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Convertir los modelos en archivos stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Empezar un caso nuevo</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Definir la extensión de los modelos de trabajo de los alineadores para impresión 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Definir la extensión de los modelos de trabajo de los alineadores para impresión 3D&lt;/u&gt;&lt;br&gt;Ya hay dos planos propuestos. Un clic derecho en un maxilar mueve su plano. Después haga clic en «Cortar»: pasar al paso siguiente no corta por sí solo, y los modelos sin cortar gastan mucha más resina.&lt;br&gt;Vaya al paso siguiente cuando esté listo</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Marcar los modelos de trabajo con texto 3D en las bases</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Marcar los modelos de trabajo con texto 3D en las bases&lt;/u&gt;&lt;br&gt;Escriba un texto que identifique el modelo.&lt;br&gt;Ajuste el tamaño y la profundidad del texto.&lt;br&gt;Indique el lugar del texto con un clic derecho.&lt;br&gt;Los modelos siguientes de la serie se numeran automáticamente.&lt;br&gt;Vaya al paso siguiente cuando esté listo.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Ajustar los parámetros de los alineadores</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Ajustar los parámetros de los alineadores&lt;/u&gt;&lt;br&gt;Movimiento y rotación máximos de un diente en una etapa.&lt;br&gt;Valor máximo previsto de IPR.&lt;br&gt;Cree las etapas con «Crear etapas» o vaya al paso siguiente.&lt;br&gt;Se crearán las etapas según los parámetros ajustados. Puede tardar un poco.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Ajustar los movimientos de los dientes</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Ajustar la posición de los maxilares superior e inferior en el espacio 3D.&lt;/u&gt;&lt;br&gt;Visto de frente, el maxilar superior debe estar encima de la mandíbula, con los dientes anteriores hacia usted y las superficies masticatorias horizontales. De ello dependen pasos posteriores, sobre todo las bases. Si un maxilar está mal colocado, el panel dice cómo girarlo. La marca de verificación conserva lo que ha girado y movido, y los campos vuelven a empezar en 0; la cruz lo revierte.&lt;br&gt;Vaya al paso siguiente cuando esté listo.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Preparar el modelo para añadir las bases</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Añadir las bases a los modelos</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Añadir las bases a los modelos&lt;/u&gt;&lt;br&gt;La línea roja vertical muestra la dirección de la línea media.&lt;br&gt;Dos líneas en la parte posterior de los modelos muestran las direcciones de las bases que se añadirán.&lt;br&gt;Si las líneas apuntan hacia arriba (como los dientes), use la herramienta «Invertir dirección».&lt;br&gt;Haga clic en «Añadir base».&lt;br&gt;- la tecla «W» muestra la malla 3D&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Con el modo «Auto» activado, los demás pasos (5 - 9) pueden hacerse automáticamente según la configuración.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cortar con planos</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Recorte las bases según su proyecto&lt;/u&gt;&lt;br&gt;Sitúe los planos; cortarán las partes innecesarias de los modelos.&lt;br&gt;Corte con el plano elegido o con todos a la vez: pasar al paso siguiente no corta por sí solo.&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Crear un modelo hueco</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Hacer agujeros si se crean modelos huecos</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Marcar los modelos con texto 3D en las bases</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Marcar los modelos con texto 3D en las bases&lt;/u&gt;&lt;br&gt;Escriba el texto adecuado para cada modelo.&lt;br&gt;Ajuste el tamaño del texto.&lt;br&gt;Indique el lugar del texto con un clic derecho.&lt;br&gt;Haga clic en «Grabar texto 3D» y vaya al paso siguiente cuando esté listo.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Generar el modelo THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Exportar el modelo de termoformado</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Asegúrese de que el modelo es correcto</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Procesado</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Seleccionando por contorno...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Diente:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Diente: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Fantasma)</translation>
    </message>
    <message>
        <source>implant</source>
        <translation>implante</translation>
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
        <translation>Alturas de los dientes</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Simetría</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>Índice PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Punto a punto</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Segmento</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Área del segmento</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Ángulo</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Punto a plano</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Punto de referencia</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Sobremordida</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Resalte</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Guía</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Plano sagital</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Plano frontal</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Plano horizontal</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>desplazamiento</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Anamnesis</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Diagnóstico</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Objeto</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Compruebe el modelo&lt;/u&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 10 y enviar los modelos a conversión sin ningún procesamiento.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Definir la zona de las bases&lt;/u&gt;&lt;br&gt;Sitúe el plano superior y el inferior en la vista frontal (clic derecho en el modelo superior o, si se desea, en el inferior)&lt;br&gt;Sitúe el plano posterior en la vista oclusal (clic derecho en el modelo superior o inferior)&lt;br&gt;&lt;br&gt;&lt;u&gt;Crear las bases&lt;/u&gt;&lt;br&gt;Con el botón «Añadir base».&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Crear un modelo hueco&lt;/u&gt;&lt;br&gt;Si el modelo es para impresión 3D, resulta muy útil vaciarlo por dentro.&lt;br&gt;Así se puede ahorrar mucho material al imprimir.&lt;br&gt;Ajuste el grosor del modelo [mm].&lt;br&gt;Haga clic en «Ahuecar».&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Con el modo «Auto» activado, los demás pasos (7 - 9) pueden hacerse automáticamente según la configuración.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Hacer agujeros si se crean modelos huecos&lt;/u&gt;&lt;br&gt;Los agujeros dejan salir el líquido durante la impresión 3D. Deben estar en las bases, debajo de los espacios vacíos.&lt;br&gt;Ajuste el radio y la profundidad de los agujeros.&lt;br&gt;Indique la posición de los agujeros con clics derechos.&lt;br&gt;[Agujeros: marcar con clic derecho, mover arrastrando, eliminar con ratón + ctrl]&lt;br&gt;Haga clic en «Hacer agujeros».&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Con el modo «Auto» activado, los demás pasos (8 - 9) pueden hacerse automáticamente según la configuración.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Comprobar el modelo de termoformado</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Descargar conversiones anteriores&lt;/u&gt;&lt;br&gt;Haga clic en la nube e inicie sesión en su cuenta.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Servicio de producción&lt;/u&gt;&lt;br&gt;El programa de envío manda los archivos y le avisa cuando lo ha conseguido. Necesita conexión a Internet y créditos de prepago.&lt;br&gt;Espere el correo con el enlace a las conversiones.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>Los JIGS son una férula para imprimir en 3D que lleva los brackets a su sitio en los dientes. Haga clic en «Crear JIGS». Solo sujeta los brackets aceptados, es decir, los verdes.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Empezar un caso nuevo&lt;/u&gt;&lt;br&gt;Escriba el código de barras del caso.&lt;br&gt;Abra el escaneo del maxilar superior en la lista de arriba y el del inferior en la de abajo. Basta con un maxilar. Una copia de trabajo se puede abrir en cualquiera de las dos listas.&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuración&lt;/u&gt;&lt;br&gt;La bombilla activa y desactiva las indicaciones que aparecen cuando el ratón se detiene sobre un control.&lt;br&gt;Ctrl + S guarda una copia de trabajo en cada paso.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Marcar los puntos anatómicos en el modelo&lt;/u&gt;&lt;br&gt;Sirven para la segmentación de los dientes y el análisis automático.&lt;br&gt;Si no necesita ninguna de las dos cosas, vaya directamente al último paso: sin marcas no se pueden recortar los dientes.&lt;br&gt;Un clic derecho marca un punto, arrastrar con el botón izquierdo gira el modelo y Tab pasa al diente siguiente.&lt;br&gt;Un diente cuenta como ausente, y está en rojo, hasta que se marca. Pase con Tab un diente que no existe. Un doble clic en un diente marcado del diagrama lo vuelve a dejar como ausente.&lt;br&gt;El naranja significa que algo contradice las marcas de un diente: señálelo en el diagrama para ver qué es.&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Ctrl + S guarda una copia de trabajo</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Corregir los puntos anatómicos&lt;/u&gt;&lt;br&gt;Ajuste, si hace falta, los puntos que marcó antes.&lt;br&gt;En dientes separados se puede hacer con mucha más precisión.&lt;br&gt;Arrastre los puntos del diente elegido con el botón izquierdo del ratón. Tab pasa al diente siguiente.&lt;br&gt;Un doble clic en un diente del diagrama lo marca como ausente (rojo), o de nuevo como presente.&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Ctrl + S guarda una copia de trabajo</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Exportar el caso&lt;/u&gt;&lt;br&gt;Ponga el nombre del caso.&lt;br&gt;Haga clic en «Enviar modelos». El caso se escribe en la carpeta «models» y otra vez en «upload» para el servicio de producción.&lt;br&gt;Empiece un caso nuevo con «Nuevo caso».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Empezar un caso nuevo&lt;/u&gt;&lt;br&gt;Abra un modelo ZEV-Ortho con el set-up terminado, y con aditamentos si están previstos.&lt;br&gt;Vaya al paso siguiente cuando esté listo.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Ajustar los movimientos de los dientes&lt;/u&gt;&lt;br&gt;Las tablas de abajo muestran:&lt;br&gt;cuadrado verde - el diente se mueve tanto como permite el límite&lt;br&gt;cuadrado verde claro - se mueve menos&lt;br&gt;cuadrado rojo - se mueve más de un 5 % por encima del límite. En un plan nuevo es el último paso de un diente: abarca hasta un 20 % más, para que no quede uno diminuto&lt;br&gt;punto amarillo - hace falta IPR, dentro del límite&lt;br&gt;punto naranja - hace falta IPR, por encima del límite&lt;br&gt;Para cambiar el movimiento de un diente, en su columna:&lt;br&gt;- arrastre un cuadrado con el botón izquierdo a otro paso&lt;br&gt;- seleccione varios cuadrados con Mayús + botón izquierdo, o manteniendo pulsado el botón derecho&lt;br&gt;- acelere o frene los cuadrados seleccionados con Ctrl + botón izquierdo, o manteniendo pulsado el botón central&lt;br&gt;- detenga el ratón sobre un cuadrado para ver sus valores&lt;br&gt;- haga clic derecho en un cuadrado o en el número del diente para repartir su movimiento entre todos los pasos o para restaurarlo (o use Alt + botón derecho y Alt + botón izquierdo)&lt;br&gt;- haga clic derecho al lado de los cuadros para dar todo el espacio a las tablas, o para recuperar los maxilares&lt;br&gt;&lt;br&gt;Las ventanas de arriba muestran:&lt;br&gt;- en azul, el IPR necesario en este paso&lt;br&gt;- en rojo, el mayor IPR de todo el tratamiento&lt;br&gt;&lt;br&gt;Acciones:&lt;br&gt;Ajuste los movimientos en las tablas.&lt;br&gt;Mueva un poco un diente, solo en los pasos intermedios, si hay dientes que se solapan o necesitan demasiado IPR. Un clic derecho en el diente amplía la ventana, otro la reduce de nuevo.&lt;br&gt;El botón junto a «Construir» guarda un resumen de los pasos en PDF para imprimir.&lt;br&gt;Haga clic en «Construir» para construir los modelos de trabajo del plan, o vaya al paso siguiente.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Exportar los modelos&lt;/u&gt;&lt;br&gt;Compruebe los modelos de todos los pasos: elíjalos en las listas o use los botones con las flechas.&lt;br&gt;Haga clic en «Enviar modelos». Todos los modelos se escriben en un archivo zip de la carpeta «upload». Solo el servicio de producción puede leerlos.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Empezar un caso nuevo&lt;/u&gt;&lt;br&gt;Escriba el código de barras del caso.&lt;br&gt;Abra el escaneo del maxilar superior en la lista de arriba y el del inferior en la de abajo. Basta con un maxilar.&lt;br&gt;Vaya al paso siguiente cuando esté listo, o directamente al último para exportar los modelos sin ningún tratamiento.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuración&lt;/u&gt;&lt;br&gt;La bombilla activa y desactiva las indicaciones que aparecen cuando el ratón se detiene sobre un control.&lt;br&gt;Con «Auto» activado, el botón con las flechas en círculo hace, a partir del paso 3, los pasos marcados en «Conf.».</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Haga clic en «Crear modelo térmico». Si algunos brackets no están aceptados, se le pregunta si también hay que imprimirlos.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Exportar los modelos&lt;/u&gt;&lt;br&gt;Ponga los nombres de los archivos.&lt;br&gt;Haga clic en «Enviar modelos». Cada modelo se escribe en la carpeta «upload»: como archivo stl, que puede imprimir, y como archivo stlx para el servicio de producción.&lt;br&gt;Empiece un caso nuevo con «Nuevo caso».&lt;br&gt;«#2»: Enviar los modelos y seguir con ellos como modelos de diagnóstico.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Preparar los modelos para sus bases&lt;/u&gt;&lt;br&gt;- Marque lo que no hace falta y córtelo.&lt;br&gt;[Contorno: haga clics derechos sobre el escaneo, alrededor de lo que debe quedar, y cierre la línea con un doble clic derecho. Se marca lo que queda fuera.]&lt;br&gt;[Pincel: arrastre con el botón izquierdo para marcar, con Ctrl para marcar más, con Alt para desmarcar.]&lt;br&gt;- Quite las partes pequeñas sueltas.&lt;br&gt;- Alinee los bordes.&lt;br&gt;- Rellene los orificios pequeños.&lt;br&gt;[«Quitar restos auto» hace las tres últimas cosas.]&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Un archivo de modelo no puede contener todo este caso. Se perdería:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Cargando el modelo...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Guardando el modelo...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>los archivos adjuntos</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>los datos del paciente</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>los datos que este programa no conoce</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>los modelos adicionales</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>el volumen de la TC</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>las entradas del archivo abierto que no pertenecen a nada del caso</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>otros campos de los registros del archivo abierto</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>lo que precedía al primer modelo del archivo abierto</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Un archivo de estudio no puede contener todo este caso. Se perdería:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>El archivo de modelo contiene más objetos de los que admite un caso.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>La sección %1 del archivo de modelo está dañada.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>no consta</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>La TC se ha añadido al caso.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Paciente: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Fecha: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Tamaño: %1 × %2 × %3 vóxeles</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Vóxel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Archivos omitidos: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Los archivos no indican la posición de sus cortes: el volumen puede estar reflejado.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Cargando la TC</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Este archivo termina sin la sección que suele ser la última. Si se cortó al copiarlo o enviarlo, falta una parte del caso: compruebe que esté todo.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Los modelos de este archivo no son aquellos con los que se guardó el resto. Puede faltar alguno, y lo planificado con ellos se ha omitido: compruebe que esté todo.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Los modelos de este archivo no son aquellos con los que se guardó. Puede faltar alguno o estar dos veces: compruebe que esté todo.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Este archivo no está como se guardó, y puede faltar una parte del caso: compruebe que esté todo.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Conserve los archivos de la TC para poder añadirla de nuevo en el primer paso.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>sus puntos de encía parecen estar sobre la corona</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>%1 está marcado en la misma corona</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>está en el lado equivocado de %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>hay sitio para un diente entre él y %1</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>está marcado al otro lado del maxilar</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>es inusualmente ancho</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>es inusualmente estrecho</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>no todos sus puntos están en su sitio</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>un extremo de su anchura está sobre la encía</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>parece ser el %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>es más ancho de lo marcado</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Videotutorial</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Este vídeo no está instalado:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Confirmar el envío</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Confirmar</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Estos archivos de este caso están obsoletos. ¿Desea eliminarlos?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Iniciando el programa. Espere, por favor...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>El archivo de ajustes está dañado en la línea %1. Lo que hay allí y después no se usa.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Se conserva como %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Ahora mismo no se puede acceder a su configuración:
%1
Queda como está. Esta vez el programa empieza con la configuración estándar.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>No se puede guardar su configuración:
%1
La próxima vez el programa empezaría con la anterior.</translation>
    </message>
</context>
</TS>
