<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="it" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Compressione dei modelli...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>Impossibile unire «%1» al modello.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Il piano di taglio non lascia nulla del modello.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Impossibile formare lettere con l&apos;etichetta «%1».</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Il modello non sarebbe chiuso.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Memoria insufficiente.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>«%1» si staccherebbe dal modello. Torni ai piani e posizioni quello di questa arcata più lontano dai denti.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>I denti dell&apos;arcata superiore non puntano verso il basso, quindi i suoi modelli non possono avere una base piana. Ruoti le arcate nel programma che ha creato questo set-up e lo apra di nuovo.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>I denti dell&apos;arcata inferiore non puntano verso l&apos;alto, quindi i suoi modelli non possono avere una base piana. Ruoti le arcate nel programma che ha creato questo set-up e lo apra di nuovo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>«%1» non è intero nel modello: si trova nella gengiva o il piano lo taglia. Controlli la sua posizione in questa fase e il piano di questa arcata.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>I piani tagliano le corone di questi denti: %1. Li posizioni più vicino alla base con un clic destro e tagli di nuovo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>«%1» si staccherebbe dal modello: la gengiva di questa arcata non lo raggiunge. Controlli la sua posizione in questa fase o scansioni l&apos;arcata con più gengiva intorno a questo dente.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Con le lettere di «%1» dei denti si staccherebbero dal modello. Torni alle etichette e le renda meno profonde, oppure le posizioni altrove con un clic destro.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Una parte senza denti resterebbe attaccata solo a uno strato sottile e si staccherebbe. Torni ai piani e sposti quello di questa arcata di uno o due millimetri.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>L&apos;arcata superiore di questo set-up è cava, quindi i suoi modelli non possono avere una base. Crei il set-up dalla scansione o da un modello pieno.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>L&apos;arcata inferiore di questo set-up è cava, quindi i suoi modelli non possono avere una base. Crei il set-up dalla scansione o da un modello pieno.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Entrambe le arcate di questo set-up hanno la stessa scansione. Crei di nuovo il set-up con la scansione giusta per ciascuna.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Le arcate di questo set-up sembrano scambiate: gli incisivi centrali inferiori sono più larghi di quelli superiori. In tal caso crei di nuovo il set-up con la scansione giusta per ciascuna.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>L&apos;etichetta «%1» non è sulla base. Torni alle etichette e la posizioni con un clic destro, oppure la renda più piccola.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Un dente rimasto nella gengiva sul lato destro del paziente verrebbe tagliato o si staccherebbe. Torni ai piani e posizioni quello di questa arcata più lontano dai denti.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Un dente rimasto nella gengiva sul lato sinistro del paziente verrebbe tagliato o si staccherebbe. Torni ai piani e posizioni quello di questa arcata più lontano dai denti.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Accanto a questi denti, la gengiva, la guancia o un dente che non è stato ritagliato è più alto di loro: %1. Un allineatore potrebbe non adattarsi in quel punto. Se è un dente, crei di nuovo il set-up ritagliando anche quello, così la gengiva intorno viene rifilata. Se è gengiva o guancia, la tagli dalla scansione e crei di nuovo il set-up.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Ciò che sta dietro questi denti affonda con essi come gengiva, ma può essere un dente: %1. Se lo è, crei di nuovo il set-up ritagliando anche quello.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Le arcate di questo set-up sono inclinate, quindi i loro modelli sono molto più alti da un lato che dall&apos;altro. Per cambiarlo, ruoti le arcate nel programma che ha creato questo set-up e lo apra di nuovo.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Accanto a questi denti ce n&apos;è uno che non è stato ritagliato, e la gengiva o la guancia è più alta di esso: %1. Un allineatore potrebbe non adattarsi in quel punto. Crei di nuovo il set-up ritagliando anche quel dente, così la gengiva intorno viene rifilata.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Assiale</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Sagittale</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Coronale</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>Movimento e rotazione massimi per fase devono essere maggiori di 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Questi limiti richiederebbero più di %1 fasi. Consenta un movimento o una rotazione maggiori.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Posizione iniziale superiore</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Allineatore superiore - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Posizione iniziale inferiore</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Allineatore inferiore - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Memoria insufficiente.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Impossibile prendere l&apos;impronta.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Il supporto di un bracket non raggiunge il resto.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Impossibile unire i supporti dei bracket al resto.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Cadrebbero a pezzi.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Impossibile creare i JIGS superiori.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Impossibile creare i JIGS inferiori.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Controlli questi denti: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Creazione dei JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>L&apos;altezza dei JIGS deve essere tra %1 e %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Nessuna arcata è scelta.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Piano occlusale non trovato. I JIGS richiedono entrambe le arcate in occlusione.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>I punti per i JIGS sono allineati.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>Il catalogo non ha il bracket o il suo supporto per questi denti: %1. La loro libreria qui è sconosciuta.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Nessun bracket delle arcate scelte è accettato.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Le arcate scelte non hanno bracket.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>I JIGS di una sola arcata si basano sui suoi denti: devono essere segnati i punti di un dente anteriore e, su ogni lato, di uno posteriore.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Le arcate di questo studio non sono diritte o non guardano in avanti. Le ruoti nel programma che ha creato lo studio e lo apra di nuovo.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>La gengiva o un dente vicino ostacola il supporto di un bracket. Allontani il bracket oppure lo liberi con un altro clic su &quot;Accetta bracket&quot;.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Un bracket è fuori dal suo dente: %1. Lo riporti sul dente oppure lo liberi con un altro clic su &quot;Accetta bracket&quot;.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Linea</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Impossibile aprire il file.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Il file non è una scansione, un caso né un file DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Il file DICOM è danneggiato o incompleto.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Il file è big endian. Esporti la serie come little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Il file è compresso con RLE. Esporti la serie senza compressione.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Il file è compresso con JPEG con perdita. Esporti la serie senza compressione.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Il file è compresso con JPEG 2000. Esporti la serie senza compressione.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Compressione sconosciuta. Esporti la serie senza compressione.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Impossibile leggere pixel di questo tipo.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Il file non contiene sezioni.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Il file non indica dimensione e posizione dei pixel.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Le sezioni differiscono per orientamento o dimensione dei pixel.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Le sezioni non sono equidistanti: alcune mancano o sono doppie.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Memoria insufficiente per il volume.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Rimozione dei piccoli oggetti...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Piccoli oggetti</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>%1 triangoli rimossi</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Ricerca dei fori...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Rimozione dell&apos;oggetto</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Rimuovere davvero </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Calcolo dell&apos;occlusione...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Divisione dell’oggetto...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Creazione del set di bracket...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Generazione dell&apos;XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Controllo delle collisioni
tra i denti</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>I bracket di questi denti sono di una libreria sconosciuta: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Non ci sono bracket da aggiungere ai modelli.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Questi denti non hanno una gengiva in cui stare: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Questi denti o i loro bracket non toccano il modello: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Impossibile unire i bracket a «%1».</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Creazione del modello per termoformatura...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Avviso</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Colorazione...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Contorno già creato</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Indichi almeno 4 punti</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Creazione del contorno del dente...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: il contorno non racchiude un dente. Ne trascini i punti, oppure lo rimuova e li indichi in ordine attorno al dente.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Taglio...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Impossibile tagliare il modello lungo questo contorno.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentazione...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Aggiunta dei coni...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Impossibile ritagliare i denti. Nulla è stato modificato.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Questi contorni sono aperti o si incrociano. Li corregga o li rimuova; nulla è stato modificato.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Impossibile aggiungere i coni. Nulla è stato modificato.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Questi non sono diventati oggetti chiusi a sé. «Annulla» ripristina i contorni.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Creazione del supporto...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Ottimizzazione della mesh 3D</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Triangoli prima: %1
Triangoli dopo: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Tutto a posto</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>La mesh è corretta!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Mesh non corretta</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>La mesh non è corretta. Controlli gli spigoli difettosi</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Calcolo delle collisioni...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>«%1» non sarebbe più un modello chiuso.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Impossibile ottenere un modello chiuso da «%1». Ne controlli la posizione e la direzione della base, oppure tagli le parti frastagliate del bordo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>«%1» è già cavo.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Impossibile formare lettere con «%1».</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Impossibile unire il testo «%1» al suo modello.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Il testo «%1» non tocca il suo modello. Lo posizioni con un clic destro.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Aggiunta del testo all&apos;oggetto...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Ottimizzazione delle mesh...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>due oggetti della stessa parte, che diventano uno</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>le parti del vecchio file che questo programma non legge</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata superiore è coricata su un lato. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata inferiore è coricata su un lato. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Entrambe le arcate sono coricate su un lato. Le ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata superiore è troppo inclinata. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata inferiore è troppo inclinata. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Entrambe le arcate sono troppo inclinate. Le ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata superiore non è rivolta in avanti. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata inferiore non è rivolta in avanti. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Nessuna delle due arcate è rivolta in avanti. Le ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° attorno a %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> e </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>«%1» non è chiuso.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>«%1» non può più essere modificato: il suo file non contiene il modello precedente.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Un foro attraversa «%1». Controlli la posizione dei piani e se la scansione ha dei fori.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>La superficie di «%1» interseca sé stessa. Ne controlli la posizione, oppure tagli le parti frastagliate del bordo.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>I triangoli di «%1» sono troppo grandi per mostrare tutti i denti. Esporti di nuovo la scansione con una risoluzione più fine.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>«%1» contiene entrambe le arcate. Carichi ciascuna da un file proprio.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>«%1» è così sottile che dei denti si staccherebbero. Annulli il taglio e posizioni i piani più lontano dai denti.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Le lettere di «%1» attraversano la parete. Le annulli e le renda meno profonde, oppure le posizioni altrove con un clic destro.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Un dente di «%1» ha un foro troppo grande per essere chiuso nella forma del dente, sul lato destro del paziente. Scansioni di nuovo il dente o, se lo ha tagliato, annulli il taglio.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Un dente di «%1» ha un foro troppo grande per essere chiuso nella forma del dente, sul lato sinistro del paziente. Scansioni di nuovo il dente o, se lo ha tagliato, annulli il taglio.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>I denti non dicono dov&apos;è la parte anteriore. Se l&apos;estremità stretta della base non si trova lì, ruoti le arcate di 180° intorno a Z nel passo %1 e ne crei di nuovo le basi.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>«%1» è stato ruotato di %2° dopo aver ricevuto la base. Lo riporti indietro nel passo %3, oppure ne crei di nuovo la base.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>«%1» è un guscio sottile, come una corona o un allineatore. Se è la scansione di un’arcata, la esporti di nuovo dallo scanner come superficie senza spessore.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Le arcate non sono in occlusione: una si trova accanto all&apos;altra, dentro di essa o lontano da essa, oppure è inclinata rispetto ad essa. Imposti la loro occlusione nel passo 3 e ne crei di nuovo le basi.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Annulli il taglio nel passo 5 e posizioni i suoi piani più lontano.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Controlli la posizione dell&apos;arcata e dei piani.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Un dente di «%1» è tagliato o coperto, sul lato destro del paziente.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Un dente di «%1» è tagliato o coperto, sul lato sinistro del paziente.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>La cresta alveolare di «%1» è tagliata dove non ha denti.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Manca gran parte di ciò che sta fra i denti di «%1».</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>«%1» sporge di %2 mm dalla sua scansione.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>L&apos;arcata superiore è storta sulla sua base. La ruoti nel passo %2: %1. Poi ne crei di nuovo la base.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>L&apos;arcata inferiore è storta sulla sua base. La ruoti nel passo %2: %1. Poi ne crei di nuovo la base.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Entrambe le arcate sono storte sulle loro basi. Le ruoti nel passo %2: %1. Poi ne crei di nuovo le basi.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Nella scansione di «%1» qualcosa sporge di %2 mm oltre i denti, ad esempio guancia o lingua. Lo tagli dalla scansione o scansioni di nuovo l’arcata.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Entrambe le arcate hanno la stessa scansione. Carichi quella giusta per ciascuna.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>«%1» ha una cavità che nessun foro raggiunge. Ne collochi uno sotto di essa, e lo faccia abbastanza profondo.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>I denti di «%1» hanno radici. Esporti l&apos;arcata senza di esse, o carichi la sua scansione.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>«%1» poggerebbe solo su una piccola parte della sua base. Tagli ciò che sporge al di sotto, oppure posizioni il piano della base più vicino ai denti.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>O è la scansione del morso? In tal caso carichi quella dell’arcata stessa.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Un foro di scarico di «%1» attraversa la parete. Lo annulli e lo posizioni altrove con un clic destro.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Le facce posteriori delle due basi sono sfalsate di %1 mm, perciò i modelli appoggiati su di esse mostrano un&apos;occlusione sbagliata. Crei di nuovo le basi nel passo 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Le arcate non sono in occlusione, quindi il piano posteriore lascia %1 mm di piastra vuota dietro «%2». Le carichi in occlusione, oppure una alla volta.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>In «%1» non si trovano né denti né una cresta. Carichi la scansione di un&apos;arcata.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata superiore è capovolta. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata inferiore è capovolta. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Entrambe le arcate sono capovolte. Le ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>L&apos;arcata superiore è capovolta. Se è la scansione di quella inferiore, la carichi come arcata inferiore. Altrimenti la ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>L&apos;arcata inferiore è capovolta. Se è la scansione di quella superiore, la carichi come arcata superiore. Altrimenti la ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Entrambe le arcate sono capovolte. Se sono scambiate, carichi ciascuna al posto dell&apos;altra. Altrimenti le ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Le arcate sono scambiate: ciascuna ha la forma dell&apos;altra. Carichi ogni scansione al posto dell&apos;altra.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>«%1» è stato caricato come arcata superiore, ma ha la forma di una inferiore. Se lo è, lo carichi come arcata inferiore.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>«%1» è stato caricato come arcata inferiore, ma ha la forma di una superiore. Se lo è, lo carichi come arcata superiore.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«%1» finisce a metà di un dente, sul lato sinistro del paziente. Scansioni il dente intero o ne tagli il resto dalla scansione.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«%1» finisce a metà di un dente, sul lato destro del paziente. Scansioni il dente intero o ne tagli il resto dalla scansione.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Gli ultimi denti di «%1» non sono stati scansionati interi e sono stati chiusi dal programma. Non è un problema, a meno che non Le servano.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>L&apos;ultimo dente di «%1» sul lato sinistro del paziente non è stato scansionato intero ed è stato chiuso dal programma. Non è un problema, a meno che non Le serva.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>L&apos;ultimo dente di «%1» sul lato destro del paziente non è stato scansionato intero ed è stato chiuso dal programma. Non è un problema, a meno che non Le serva.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata superiore non poggia in piano sulla sua base. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>L&apos;arcata inferiore non poggia in piano sulla sua base. La ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Entrambe le arcate non poggiano in piano sulle loro basi. Le ruoti nel passo %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Alcuni denti di «%1» sporgono accanto alla base. Tagli le parti frastagliate del bordo della sua scansione.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Alcuni denti di «%1» sporgono accanto alla base. La annulli e ne metta i punti ai due estremi dell&apos;arcata e sui denti anteriori.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>La parte inferiore di «%1» non è piana, quindi il modello traballerebbe. Posizioni il piano della base più vicino ai denti.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>«%1» ha una parte sottile davanti che si staccherebbe. Tagli le parti frastagliate del bordo della sua scansione.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>«%1» ha una parte sottile sul lato destro del paziente che si staccherebbe. Tagli le parti frastagliate del bordo della sua scansione.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>«%1» ha una parte sottile sul lato sinistro del paziente che si staccherebbe. Tagli le parti frastagliate del bordo della sua scansione.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Un foro di scarico di «%1» apre solo una fessura della cavità. Lo annulli e lo posizioni altrove con un clic destro.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>I denti di «%1» sono incavi: è un&apos;impronta, oppure i suoi triangoli sono rivolti verso l&apos;interno. La esporti come arcata dal programma dello scanner.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>I modelli hanno già i loro bracket.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Modello superiore con bracket</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Modello inferiore con bracket</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Alcune lettere di «%1» sono fuori dalla base o sopra un suo foro. Le annulli e scriva un testo più corto, le renda più piccole oppure le posizioni altrove con un clic destro. Con un testo vuoto il modello resta senza lettere.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Le arcate sono state spostate di %1 mm l&apos;una rispetto all&apos;altra dopo aver ricevuto le basi. Controlli la loro occlusione nel passo 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Se le arcate non sono in occlusione dopo averle ruotate, le carichi in occlusione, oppure una alla volta.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Qualcosa che il paziente ha morso, ad esempio silicone, copre i denti di una delle arcate. Scansioni questa arcata senza di esso.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>«%1» è stato scansionato solo dall&apos;alto, perciò mancano lati dei suoi denti. Lo scansioni da più lati.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>I denti di «%1» non sono stati scansionati fino alla gengiva sul lato destro del paziente. Li scansioni lì anche di lato.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>I denti di «%1» non sono stati scansionati fino alla gengiva sul lato sinistro del paziente. Li scansioni lì anche di lato.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>I modelli non possono chiudersi: ciò che sporge accanto ai denti di «%1», ad esempio gengiva, guancia o uno scan body, li tiene a %2 mm di distanza. Lo tagli dalla scansione o scansioni di nuovo l’arcata.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>«%1» è stato ruotato di %2° dopo aver ricevuto la base. Ne crei di nuovo la base nel passo %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Annulli ciò che è stato tagliato a mano.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Per tagliare qualcosa, lo segni con il pennello nel passo 3 e faccia clic su «Taglia la selezione».</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Per tagliare una scansione, la carichi in «Modelli di lavoro per la stampa 3D», la tagli lì nel passo 3 e salvi una copia di lavoro (Ctrl+S). Quella copia può essere caricata qui.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>«%1» è composto da più pezzi che non si uniscono. Tagli via quelli staccati, o scansioni di nuovo l&apos;arcata in un solo pezzo.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Non c&apos;è alcun contorno giallo lungo il quale tagliare. Fai clic destro accanto a un dente finché non ne compare uno.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>I contorni di questi denti attraversano una corona o entrano nello spazio accanto. «Annulla» li ripristina: ne trascini i punti fino al margine gengivale.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>«%1» non ha spazio per una cavità dietro pareti di %2 mm. Le faccia più sottili, o prosegua con il modello così com&apos;è.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Senza questa rotazione sarebbe diritta.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>I bracket di questi denti si trovano in parte nella gengiva, e una mascherina non li terrà bene: %1. Apra uno studio in cui sono più vicini ai margini incisali.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>I piani sono troppo vicini ai denti di «%1»: una parte del modello manca o si staccherebbe.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>I bracket di questi denti sono per metà fuori da essi: %1. Apra uno studio in cui sono posizionati sui loro denti.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Tagli dalla scansione ciò che si trova accanto ai denti, come labbro o guancia, e controlli la posizione dell&apos;arcata.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>I piani non lasciano nulla di «%1». Centri le arcate o sposti i piani.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>«%1» si divide in pezzi. Allontani il piano giallo dai denti o elimini le parti isolate.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Impossibile chiudere la base di «%1». Controlli la posizione delle arcate e dei piani.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>«%1» è cavo e non può ricevere un&apos;altra base. Carichi la scansione da cui è stato ricavato o prosegua con la base che ha.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>La base sostituisce gran parte della gengiva di «%1». Allontani il piano giallo dai denti.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>«%1» è segato in monconi e non può ricevere un&apos;altra base. Carichi la scansione da cui è stato ricavato o prosegua con la base che ha.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>I denti di questo modello sono ritagliati, quindi non può ricevere una nuova base. Carichi le scansioni da cui è stato ricavato.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>I denti di questo modello sono ritagliati, quindi non può ricevere una nuova base. Scelga &quot;%1&quot; nell&apos;elenco dei modelli.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Impossibile leggere il file.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Memoria insufficiente per questo modello.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Il file non ha il formato indicato dal nome.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>L&apos;intestazione non è comprensibile.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Un numero manca o è scritto male.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Questo è fuori posto.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Una faccia indica un vertice che il file non ha.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Il file termina troppo presto.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>L&apos;intestazione promette più di quanto il file contenga.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Il numero di triangoli non corrisponde alla dimensione del file.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>I gruppi sono troppo annidati.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Il modello ha troppi triangoli.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Il file non contiene triangoli.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Nessun triangolo del file ha coordinate utilizzabili.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Riga %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Byte %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Questo modello è lungo %1 mm: non può essere un&apos;arcata. Forse il suo file usa un&apos;altra unità.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Il modello, o una sua parte, si trova in quest&apos;altro file.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Parallelepipedi, estrusioni e simili vengono tralasciati: si leggono solo le mesh.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Alcuni denti di questo file sono stati scansionati due volte, e le due scansioni non coincidono. Il modello ha la superficie esterna di entrambe, perciò questi denti possono essere troppo grandi. Carichi un file con una sola loro scansione.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Nessun modello caricato</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Calcolo delle distanze degli allineatori</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Calcolo della fase</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Calcolo: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> fase superiore </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> fase inferiore </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Nessun dente</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Nessun allineatore</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Nessun set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Calcolo dello stripping per </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Nessun oggetto trovato</translation>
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
        <translation>versione</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Il nostro sito: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Chiude questa finestra</translation>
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
        <translation>Dima chirurgica</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Esci</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Dimentica la password</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Tipo</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Scarica</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Ricordami</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Accedi</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Utente</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>L&apos;indirizzo e-mail del suo account</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Fino alla chiusura del programma</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Mostra ciò che il servizio ha realizzato per questo account</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Tempo di connessione al server scaduto.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>La password non è corretta.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Il nome utente non è corretto.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Errore sconosciuto durante la richiesta.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Nessun servizio di produzione è configurato.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Il server non può dimostrare la propria identità. Non gli è stato inviato nulla.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Nessun servizio di produzione configurato: le impostazioni non indicano chiavi utilizzabili</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Errore di connessione al server</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Il servizio ha rifiutato l&apos;account di invio</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Errore del server. Contatti l&apos;assistenza</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Avanzamento del trattamento</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Applica a entrambe le arcate</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Applica al mascellare</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Applica alla mandibola</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Scelta dei modelli da elaborare</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Modelli di lavoro
per la stampa 3D</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Creazione del modello di lavoro: dalla scansione grezza al modello pronto per la stampa 3D.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Modelli
diagnostici</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Creazione di un modello ortodontico secondo lo standard ZEV-Ortho: dal modello di lavoro ai dati completi per la diagnosi.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Incollaggio indiretto
con i JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Crea i JIGS da un modello ZEV-Ortho con bracket: una mascherina stampata in 3D che porta i bracket al loro posto sui denti.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Incollaggio indiretto
con termoformatura</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Preparazione di un modello di lavoro con i bracket posizionati per la stampa 3D, sulla base del modello diagnostico ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Pianificazione
degli allineatori</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Pianificazione delle fasi del trattamento con allineatori e creazione dei modelli di lavoro per la stampa 3D, sulla base del modello diagnostico ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Inizia il lavoro scelto</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Esci dal programma</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>È presente un salvataggio automatico</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Ci scusiamo per l&apos;ultimo arresto del programma. Il lavoro è al sicuro nel salvataggio automatico. Vuole recuperarlo?
Faccia clic su «Sì» per caricarlo e continuare.
Faccia clic su «No» per eliminarlo.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Errore di caricamento</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Impossibile caricare il salvataggio automatico. È conservato come
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Il caso aperto alla fine del programma è stato salvato. Vuole riprenderlo?
«No» lo elimina.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc lo conserva fino al prossimo avvio.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Altri casi non terminati:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modelli e casi (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>TC, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Tutti i file (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Annulla</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Ripristina</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Vista frontale</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Vista posteriore</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Vista da sinistra</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Vista da destra</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Vista dall&apos;alto</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Vista dal basso</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Mostra il mascellare</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Mostra entrambe le arcate</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Mostra la mandibola</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Il modello del caso visualizzato</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Modello %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A è il caso scansionato, B la copia con i denti separati</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Imposta la distanza minima tra i denti</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Imposta lo stripping distale (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Imposta lo stripping mesiale (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Distanza:</translation>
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
        <translation>Rimuovi</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Togli questo modello dal caso</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>File: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Aggiungi TC</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Scegli un file di una TC per questo caso</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Mascellare</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Mandibola</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Cambia lingua</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Lingua del programma</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Applica</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Usa la lingua scelta</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Annulla</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Mantieni la lingua attuale</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Lunghezza</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>tutti i punti sono segnati; Tab per proseguire</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>segni il margine gengivale vestibolare</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>segni il margine gengivale linguale</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>segni il margine incisale</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>segni la cuspide vestibolare</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>segni la cuspide linguale</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>segni il secondo estremo</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>segni il primo estremo</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>segni il punto tra gli incisivi centrali</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Dente %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Misura %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Accetta bracket</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Accetta tutti</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>I bracket accettati sono verdi. In caso contrario, li accetti manualmente.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Accetta il bracket scelto o sbloccalo per correggerlo</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Accetta tutti i bracket dove si trovano</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Crea</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Rimuovi</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Punti da muovere</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Traccia il contorno del dente scelto per i punti indicati</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Rimuovi il contorno del dente scelto per indicarne uno nuovo</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Quanti punti per lato seguono quello trascinato</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Dente %1. Un doppio clic lo segna come mancante o di nuovo presente.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Dente %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Lunghezza dell&apos;arcata, dalla linea tra i primi premolari</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Larghezza dell&apos;arcata tra i denti %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Inizio</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Distribuisci il movimento del dente %1 su tutti i passi</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Ripristina il movimento del dente %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Tra %1 e %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (superiore)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (inferiore)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Mostra o nascondi un&apos;immagine del caso</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Immagini</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Doppio clic su un&apos;immagine per mostrarla</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Impossibile leggere questa immagine.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Impostazioni della modalità automatica</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Elimina oggetti piccoli</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Chiudi fori piccoli</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Uniforma i bordi</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Aggiungi base</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Tagliare con i piani</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Rendi cavo</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Pratica i fori</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Incidi testo 3D</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Invia i modelli</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>«Auto» esegue i passi spuntati
e si ferma al primo non spuntato.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Passo %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>No, indietro</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Sì, continua</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Misurazioni</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Controlli che tutte le
misure siano corrette</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Prosegui con i denti così come sono segnati</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Torna alla marcatura dei denti</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Punti anatomici del dente %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Larghezza del dente %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Non tutti i punti di questi denti sono segnati: %1.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>Modello</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Titolo del passo</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Descrizione del passo</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>AIUTO</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Passo %1 di %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Vai alla schermata iniziale</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Vai al primo passo - Carica modelli</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Vai al passo precedente</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Vai al passo successivo</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Esegui i passi automaticamente</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Vai all&apos;ultimo passo - Invio</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Apri il manuale a questo passo</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>AIUTO</translation>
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
        <translation>Chiudere il caso?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Vuole davvero chiudere questo caso?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Salva il file del modello come</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>File modello (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 esiste già.
Vuole sostituirlo?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Errore di salvataggio</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Errore durante il salvataggio del file del modello</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Ricerca dei fori...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Non c&apos;è nessun caso da salvare.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Mostra tutta la guida di questo passo</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Riparazione</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Il tasto T ha riparato i modelli. Fori riempiti: %1. «Annulla» ripristina lo stato precedente.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Il tasto T riempie i fori dei modelli. Non ce ne sono.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Bracket del dente %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Errore di caricamento</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Errore durante il caricamento del file</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>TC</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Un&apos;altra scansione</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>È la scansione di un altro paziente?
«Sì» inizia un nuovo caso. «No» mantiene questo caso, ma non ciò che è stato fatto sulla scansione precedente di questa arcata.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Togli</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Ciò che è stato fatto su questa arcata va perso con essa e non si può recuperare.
Vuole toglierla?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Codice a barre</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Ci sono già file di un caso con questo codice a barre:
%1
Vuole sostituirli?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Tutto il lavoro svolto andrà perso, tranne quanto salvato in una copia di lavoro (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Questo caso ha il codice a barre «%1», ma prima di aprirlo è stato digitato «%2».
Il suo codice a barre deve essere «%2» d&apos;ora in poi?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Il codice a barre «%1» non è quello che aveva questo caso.
È quello del prossimo paziente? «Sì» inizia un nuovo caso con questo codice, «No» lo assegna a questo caso.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>È la scansione di un altro paziente?
«Sì» inizia un nuovo caso. «No» la aggiunge a questo caso.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Impossibile scrivere il rapporto.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Nessun modello passato all&apos;elaborazione</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Esporta l&apos;oggetto</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Il file è stato esportato</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Confermi di voler inviare «%1»</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Il file «%1» è già esportato e attende l&apos;invio. Controlli la connessione a internet.
Vuole inviarlo di nuovo?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Il file «%1» è già stato inviato. Controlli la posta. In caso di problemi contatti l&apos;assistenza.
Vuole inviarlo di nuovo?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Oggetto esportato. Non spenga il computer prima del prossimo messaggio.
Controlli la posta entro un&apos;ora</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Esportazione riuscita</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Errore di esportazione</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Errore durante l&apos;esportazione del file</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Esportazione del file STLX da inviare...</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> lower - merged</source>
        <translation>, modello</translation>
    </message>
    <message>
        <source> upper - merged</source>
        <translation>, modello</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation>Nessun modello caricato</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Nessuna posizione salvata</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Nessun dente</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Un&apos;arcata non può avere più di %1 modelli.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>L&apos;arcata superiore non ha gengiva.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>L&apos;arcata inferiore non ha gengiva.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Il caso non ha ancora fasi.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Unione</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Errore di memoria</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Errore durante l&apos;allocazione della memoria</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Mostra</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Esci</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Nascondi</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Il lavoro continua</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Testo sul modello superiore</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Testo sul modello inferiore</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Testo superiore:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Testo inferiore:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Incidi testo 3D</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Incidi testo 3D</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Imposta l&apos;altezza del testo</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Imposta la profondità del testo</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Dimensione</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Profondità</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Incisione del testo...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Aggiungi base (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Crea le basi per intero:
1 - Taglio giallo
2 - Estrudi
3 - Taglia dietro
4 - Aggiungi base
5 - Chiudi basi</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Posizione del piano posteriore</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Linea di taglio della base secondo il piano</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Linea di taglio della base modificabile per punti</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Taglio giallo</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Taglia soltanto il modello lungo il contorno</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Estrudi</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Estrudi soltanto i modelli</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Taglia dietro</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Taglia soltanto con il piano posteriore</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Aggiungi base</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Aggiungi soltanto le basi</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Chiudi basi</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Chiudi soltanto le basi</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Impossibile aggiungere le basi.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Taglio giallo</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Taglio a contorno</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Controlli i nuovi modelli prima di proseguire.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Pratica i fori</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Pratica i fori</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Imposta il raggio dei fori</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Imposta la profondità dei fori</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Disponi in
automatico</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Disponi i fori automaticamente</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Cancella
i fori</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Rimuovi i fori</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Raggio</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Profondità</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Creazione dei fori...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>«%1» non ha posto per fori di questo tipo che aprano solo la sua cavità. Provi un altro raggio o un&apos;altra profondità.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>I modelli non hanno cavità chiuse, quindi non servono fori.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Rendi cavo</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Rendi cavo</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Imposta lo spessore</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Spessore</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Svuotamento...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Aggiungi base</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Aggiungi la base del modello</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Inverti
direzione
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Inverti la direzione della base</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>«%1» non si trova attorno alla linea mediana. Lo centri nel passo di posizionamento.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>La base di «%1» richiede tre punti: ai due estremi dell&apos;arcata e sui denti anteriori.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Creazione della base...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>«%1» non ha ancora una base. Il passo successivo richiede che tutti i modelli siano chiusi.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Un’arcata non ha ancora la base. La scelga in alto e faccia clic su «Aggiungi base».</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Scarica i casi dell&apos;account</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Mostra il video tutorial</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Questo modello non ha denti separati. Gli allineatori richiedono un caso con set-up.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Apra un caso con set-up per proseguire.</translation>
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
        <translation>Modelli dell&apos;arcata superiore</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Modelli dell&apos;arcata inferiore</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Modello precedente</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Modello successivo</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Invia i modelli</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Invia i modelli di tutte le fasi</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Non ci sono modelli del piano attuale. Torni indietro di un passo e li costruisca.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Confermi di voler inviare il lavoro</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Errore durante l&apos;esportazione del file</translation>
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
        <translation>Muovi i denti dalla posizione iniziale a quella finale</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Posizione iniziale</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Posizione finale</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Parametri degli allineatori</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Movimento max per fase [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Rotazione max per fase [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Stripping max [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Fasi degli allineatori:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Crea le fasi</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Mascellare: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> fasi</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Mandibola: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Questi denti non hanno punti di riferimento, quindi il loro movimento non si può dividere in fasi: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Nessun dente si muove dalla posizione iniziale a quella finale. Scelga nel passo 1 un modello con set-up.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Le fasi sono state cambiate a mano. Queste modifiche andrebbero perse.
Vuole continuare?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Taglia</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Taglia con i piani</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Reimposta la sezione</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Il piano superiore non tocca la gengiva. Lo posizioni con un clic destro.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Il piano inferiore non tocca la gengiva. Lo posizioni con un clic destro.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Ma gli allineatori non calzano dove un dente non è stato scansionato.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Dimensione delle lettere</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Profondità delle lettere</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Ogni etichetta inizia con esso</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Numero del paziente</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Dimensione</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Profondità</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Incisione del testo...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Le lettere di «%1» attraversano la base. Le renda meno profonde oppure posizioni l&apos;etichetta altrove con un clic destro.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>L&apos;etichetta «%1» non è sulla base. La posizioni con un clic destro, la accorci o rimpicciolisca le lettere.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Le etichette iniziano con «%1», dal nome «%2». Altri pazienti possono avere lo stesso: scriva il numero del paziente nel passo %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Le etichette iniziano con «%1», dal nome «%2». Altri pazienti possono avere lo stesso: scriva il numero del paziente.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Nome e data</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Annulla</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Nome del caso:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Posizione iniziale</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Posizione finale</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Fasi dell&apos;arcata superiore</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Fasi dell&apos;arcata inferiore</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Mascellare</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Mandibola</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Fase dell&apos;arcata superiore</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Fase dell&apos;arcata inferiore</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Entrambe</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Fase di entrambe le arcate</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Fase precedente di entrambe le arcate</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Fase successiva di entrambe le arcate</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Aggiungi riga</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Aggiungi una fase in cui nessun dente si muove</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Togli vuote</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Rimuovi le ultime fasi, in cui nessun dente si muove</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Calcola stripping</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Misura tutti i contatti in tutte le fasi</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Costruisci</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Costruisci i modelli degli allineatori</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Salva e genera il PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Salva come ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Salva il file PDF come</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>File PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Salva il file del modello come</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>File modello (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Errore di salvataggio</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Errore durante il salvataggio del file del modello</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>Nessun dente dell&apos;arcata superiore si muove in queste fasi: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>Nessun dente dell&apos;arcata inferiore si muove in queste fasi: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 nella fase %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Questi denti si spostano o ruotano più di quanto permettano i limiti di una fase: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Questi denti si spostano dentro un dente che non è stato ritagliato, o dentro la gengiva, e ai loro modelli manca quella parte: %1. Li sposti di meno, o crei di nuovo il set-up ritagliando anche quel dente.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>I bracket di questi denti sono di una libreria sconosciuta: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Questo file non ha bracket. Apra uno studio (.zev) in cui i bracket sono posizionati sui denti.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>I bracket di questi denti non sono accettati: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>I bracket di questi denti non hanno una posizione e vengono omessi: %1. Per includerli, apra uno studio in cui sono posizionati sui loro denti.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>L&apos;arcata superiore non ha bracket.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>L&apos;arcata inferiore non ha bracket.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>I bracket di questi denti non sono sul modello: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>I bracket fanno già parte dei modelli. Apra lo studio (.zev) in cui sono posizionati sui denti.</translation>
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
        <translation>Gli oggetti del caso; quelli spuntati sono visibili</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Permette di vedere attraverso l&apos;oggetto scelto</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Trasparenza</translation>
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
        <translation>Pennello</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Segna un&apos;area con il pennello</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Imposta la larghezza del pennello</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Misura pennello:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Annulla la selezione</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Inverti la selezione</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Taglia la selezione</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Ottimizza
mesh 3D</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Riduci il numero di triangoli</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Elimina i piccoli oggetti isolati</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Uniforma i bordi</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Chiudi fori piccoli</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Togli
scarti
auto
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Elimina gli oggetti piccoli, chiudi i fori piccoli e uniforma i bordi</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Chiusura dei fori piccoli...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Uniformazione dei bordi...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Faccia clic destri sulla scansione, attorno a ciò che deve restare, e chiuda la linea con un doppio clic destro</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Sulle arcate scelte non è selezionato nulla da tagliare. Chiudi il contorno con un doppio clic destro.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Posizione del piano posteriore</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Taglia con il piano posteriore</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Posizione del piano di base del modello superiore</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Taglia con il piano di base del modello superiore</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Posizione del piano di base del modello inferiore</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Taglia con il piano di base del modello inferiore</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Taglia con tutti i piani</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Rotazione del piano posteriore</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Inclinazione dei piani di base superiore e inferiore</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Rotazioni</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Taglia</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Taglia l&apos;altro lato</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Taglio con il piano rosso...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Taglio con il piano blu...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Taglio con il piano verde...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Un doppio clic rimette dritto il piano</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Taglio con tutti i piani...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Taglia</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Taglia il modello</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>JIGS superiore</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Nome del file dei JIGS superiori</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>JIGS inferiore</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Nome del file dei JIGS inferiori</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Rapporto XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Nome del file che elenca i bracket</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Esporta JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Scrivi i JIGS e il rapporto</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>I file andranno in questa cartella:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>«%1» non è un semplice nome di file.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Due file si chiamerebbero «%1».</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Questi file esistono già. Sostituirli?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Errore durante l&apos;esportazione del file</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>Non ci sono ancora JIGS: è stato scritto solo il rapporto.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>I file sono stati scritti in questa cartella:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Cartella...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Scegli un&apos;altra cartella per i file</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>L&apos;arcata superiore non ha JIGS per i suoi bracket come sono ora.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>L&apos;arcata inferiore non ha JIGS per i suoi bracket come sono ora.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Il file «%1» nella cartella non corrisponde a essi.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Questi sono di bracket modificati nel frattempo e verranno eliminati:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Questo file non è più attuale, ma non può essere eliminato:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Esportazione del file STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Modello superiore</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Nome del modello superiore da inviare</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Modello inferiore</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Nome del modello inferiore da inviare</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Invia i modelli</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Invia i modelli per la conversione</translation>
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
Nuovo
caso
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Inizia un nuovo caso</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Non ci sono modelli da inviare.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Dia un nome a ogni modello.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Confermi di voler inviare %1 modelli: %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Errore durante l&apos;esportazione del file</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Invia i modelli e continua con essi come modelli diagnostici</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>Su «%1» c&apos;è ancora scritto «%2». Per cambiarlo, torni indietro di un passo e incida di nuovo il testo.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>«%1» non è cavo: dietro le pareti non c&apos;era posto per una cavità.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Il testo «%2» non è inciso su «%1».</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>«%1» aveva già una scritta, perciò il testo «%2» non è inciso.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>«%1» è cavo e non ha un foro di scarico.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>«%1» non è cavo: dietro la parete non c&apos;era posto per un foro di scarico.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>Nella cartella «upload» ci sono modelli precedenti con questo codice a barre, e vi restano:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Già inviati e da allora non modificati:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>«%1» non ha posto per una scritta, perciò il testo «%2» non è inciso.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Nome del modello</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Nome del modello da inviare</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Invia i modelli</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Invia il caso in produzione</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Nuovo
caso
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Inizia un nuovo caso</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 esiste già. Potrebbe contenere un altro caso.
Vuole sostituirlo?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Errore durante l&apos;esportazione del file</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Non ci sono modelli da inviare.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Questo caso è già stato inviato.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Vuole inviare comunque il caso?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Dia un nome al modello.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Per ritagliare di nuovo i denti, prosegua ancora una volta dal passo %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>«%1» non ha una base, ma l&apos;altra arcata ce l&apos;ha.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>Nel modello B, «%1» non ha la sua nuova base. Faccia clic su «Segmentazione» nel passo %2 per ritagliare di nuovo i suoi denti.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>I denti del modello B non sono più ritagliati. Faccia clic su «Segmentazione» nel passo %1 per ritagliarli di nuovo.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>Nel modello B, «%1» non ha la sua nuova base.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Modello superiore</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Modello inferiore</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Carica</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Carica entrambi i modelli</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Scegli file...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Scelga i file!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Codice a barre del caso</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Codice a barre</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Accesso alle conversioni</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Attiva/disattiva i suggerimenti</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Attiva/disattiva la modalità automatica</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Imp.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Impostazioni della modalità automatica</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Video tutorial</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Errore</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Inserisca prima il codice a barre!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Un codice a barre è stato scansionato mentre una finestra si apriva o si chiudeva, e non è stato letto per intero. Lo scansioni ancora una volta.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Il codice a barre «%1» è stato scansionato, ma in questo lavoro non c&apos;è un campo per esso.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Le librerie del catalogo dei bracket</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Applica il set scelto</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Applica i bracket della libreria scelta su tutti i denti</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentazione</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>«Sì» riporta i contorni, per ritagliare di nuovo i denti.
«No» lascia i denti come sono.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Le arcate sono cambiate da quando è iniziata la segmentazione.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>I segni di questi denti sono cambiati da quando sono stati ritagliati: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>I denti sono arrivati già ritagliati, senza contorni per ritagliarli di nuovo, quindi restano come sono.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Crea modello termico</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Unisci ogni arcata ai suoi bracket</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Vanno stampati anche questi?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Avvicina i modelli fino al primo contatto</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Evita interferenze</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Distanza minima attuale tra i denti superiori e inferiori</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Distanza minima</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PlaneSectionsToolsTab</name>
    <message>
        <source>Test</source>
        <translation>Prova</translation>
    </message>
    <message>
        <source>Calculate the sections</source>
        <translation>Calcola le sezioni</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Sinistra - Destra</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Davanti - Dietro</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Sopra - Sotto</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Il piano posteriore taglia un dente di «%1», sul lato destro del paziente.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Il piano posteriore taglia un dente di «%1», sul lato sinistro del paziente.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Il lavoro manuale andrebbe perso</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Questo passo ricomincia con «%1» com&apos;era prima, poi viene ripetuto ciò che hanno fatto i passi successivi. Quello che da allora ha cambiato a mano non può essere ripetuto e andrebbe perso.
Vuole continuare?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Ciò che è marcato nel passo %1 non è stato tagliato e resterebbe sui modelli.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Vuole continuare?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Memoria insufficiente.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Non riuscito: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Errore</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Il passo %1 è stato modificato dopo aver premuto «%2». Lo prema ancora una volta, altrimenti i modelli restano come sono.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Il passo %1 non ha tagliato le basi, quindi i modelli le conservano intere.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Il programma può chiudere i denti dove finisce la loro scansione. Desidera continuare senza le parti mancanti?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>«%2» non è riuscito con le impostazioni attuali del passo %1, quindi i modelli sono come prima. Cambi il passo e lo prema ancora una volta, o prosegua con questi.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Il passo %1 non ha tagliato la base di &quot;%2&quot;, quindi questo modello la conserva intera.</translation>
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
        <translation>Taglia</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Coni</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Correggi i contorni dei denti</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Separa i denti uniti tra loro</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentazione</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Ritaglia ogni dente lungo il suo contorno</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Taglia il modello lungo il contorno giallo</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Togli contorno</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Scarta il contorno giallo</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Elimina
oggetti piccoli</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Elimina le parti tagliate</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Preparazione dei contorni...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Avviso</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Un cono chiude ogni dente ritagliato, al posto della radice. Trascini l&apos;asse del dente scelto per inclinarlo.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Nessun dente ha un contorno, quindi nessuno può essere ritagliato.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Torni indietro di un passo e segni i denti, oppure vada direttamente all&apos;ultimo passo per esportare il caso senza denti separati.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>I denti sono già ritagliati.
Vuole riportare i loro contorni, per correggerli e ritagliare di nuovo i denti?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Inclinazione sinistra/destra</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Rotazione antero-posteriore</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Rotazione sinistra/destra</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Movimento sagittale</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Movimento trasversale</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Movimento verticale</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Vista auto</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Attiva/disattiva la vista automatica durante rotazione e traslazione</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotazione</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Annulla la rotazione/traslazione</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Applica la rotazione/traslazione</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Traslazione</translation>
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
u
t
t
o</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Porta entrambe le arcate al centro</translation>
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
a</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Centra entrambe le arcate lungo l&apos;asse scelto</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Piccoli passi lungo l&apos;asse scelto</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Crea JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Crea i JIGS che tengono ogni bracket accettato</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Lo spessore dei JIGS sopra la cuspide più alta, in millimetri</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Altezza JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Creazione dei JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Errore nella creazione dei JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>Impossibile creare i JIGS</translation>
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
        <translation>Risposta inattesa del server SMTP:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Invio del messaggio non riuscito</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Messaggio inviato</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>C&apos;è una versione più recente, %1, ma il programma che la installa non si avvia.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Sarà installata dopo la chiusura di Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>gradi</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotazione</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Traslazione</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>File modello Kiru sconosciuto</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Il file modello è troncato.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Il file modello contiene più triangoli di quanti ne ammetta un caso.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Mandibola</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Mascellare</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Denti inferiori ritagliati</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Denti superiori ritagliati</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Duplicato</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Dente 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Dente 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Dente 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Dente 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Dente 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Dente 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Dente 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Dente 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Dente 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Dente 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Dente 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Dente 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Dente 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Dente 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Dente 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Dente 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Dente 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Dente 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Dente 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Dente 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Dente 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Dente 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Dente 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Dente 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Dente 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Dente 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Dente 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Dente 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Dente 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Dente 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Dente 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Dente 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Dente sconosciuto</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Posizione iniziale</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Set-up manuale</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>versione</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Blu</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Corallo</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Ciano</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Grigio</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Verde</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Lime</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Bordeaux</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Blu marino</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Oliva</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Arancione</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Orchidea</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Rosa</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Prugna</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Porpora</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Rosso</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Argento</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Pomodoro</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Turchese</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Viola</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Giallo</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Bianco</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Caricare il file ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Carichi il suo file zev dal disco</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Controllare che tutti i bracket siano accettati</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>I bracket accettati sono verdi. Per spostare un bracket, vi faccia clic e trascini le sue frecce o i suoi anelli; se è accettato, faccia prima clic su «Accetta bracket», che lo libera. Lo accetti di nuovo quando è al suo posto.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Creare i JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Controllare i JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Verifichi che i JIGS siano corretti</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Esportare i JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Scelga una cartella e indichi i nomi dei file</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Configurazione</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Controlli il modello</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Impostare l&apos;occlusione corretta</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Impostare l&apos;occlusione corretta&lt;/u&gt;&lt;br&gt;Imposti la relazione desiderata tra le arcate, poi, se serve, chiuda la distanza con il pulsante «Avvicina i modelli fino al primo contatto»&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;&lt;br&gt;Copia di lavoro: ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Impostare la posizione delle arcate superiore e inferiore nello spazio 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Impostare la posizione delle arcate superiore e inferiore nello spazio 3D.&lt;/u&gt;&lt;br&gt;Vista di fronte, l&apos;arcata superiore deve stare sopra quella inferiore, con i denti anteriori verso di Lei e le superfici masticatorie orizzontali. Ne dipendono i passi successivi, soprattutto le basi. Se un&apos;arcata è messa male, il pannello dice come ruotarla. Il segno di spunta conserva ciò che ha ruotato e spostato, e i campi ripartono da 0; la croce lo annulla.&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;&lt;br&gt;Copia di lavoro: ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Definire l&apos;area delle basi</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Misurazioni</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Creare i contorni per la segmentazione dei denti</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Creare i contorni per la segmentazione dei denti&lt;/u&gt;&lt;br&gt;i contorni sono creati automaticamente dai punti del passo 6.&lt;br&gt;&lt;br&gt;Correzione dei contorni non corretti:&lt;br&gt;- Scelga la scheda «Contorno» e il dente nel diagramma,&lt;br&gt;modifichi il contorno trascinando i punti sul modello con il tasto sinistro del mouse&lt;br&gt;oppure&lt;br&gt;elimini il contorno con «Rimuovi», faccia clic su almeno 4 punti del contorno previsto (tasto destro del mouse) e poi su «Crea»&lt;br&gt;&lt;br&gt;Se intorno ai denti ci sono buchi, o se bracket o un filo li uniscono, li separi nella scheda «Taglia»:&lt;br&gt;- crei un contorno di taglio con 1 - 3 clic destri (appare in giallo), poi faccia clic su «Taglia»&lt;br&gt;se serve&lt;br&gt;elimini con «Elimina oggetti piccoli» le parti tagliate indesiderate&lt;br&gt;&lt;br&gt;«Coni»: Un cono chiude ogni dente ritagliato, al posto della radice. Trascini l&apos;asse del dente scelto per inclinarlo.&lt;br&gt;&lt;br&gt;Avvii la segmentazione&lt;br&gt;con il pulsante «Segmentazione». Un altro clic riporta i contorni.&lt;br&gt;&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;&lt;br&gt;Copia di lavoro: ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Controllare gli oggetti</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Si assicuri che tutti gli oggetti siano corretti</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Correggere i punti anatomici sul modello</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Convertire i modelli in file stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Iniziare un nuovo caso</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Definire l&apos;estensione dei modelli di lavoro degli allineatori per la stampa 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Definire l&apos;estensione dei modelli di lavoro degli allineatori per la stampa 3D&lt;/u&gt;&lt;br&gt;Due piani sono già proposti. Un clic destro su un&apos;arcata sposta il suo piano. Poi faccia clic su «Taglia»: passare al passo successivo da solo non taglia, e i modelli non tagliati richiedono molta più resina.&lt;br&gt;Quando è pronto, vada al passo successivo</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Contrassegnare i modelli di lavoro con testo 3D sulle basi</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Contrassegnare i modelli di lavoro con testo 3D sulle basi&lt;/u&gt;&lt;br&gt;Scriva un testo che identifichi il modello.&lt;br&gt;Imposti dimensione e profondità del testo.&lt;br&gt;Indichi la posizione del testo con un clic destro.&lt;br&gt;I modelli successivi della serie vengono numerati automaticamente.&lt;br&gt;Quando è pronto, vada al passo successivo.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Impostare i parametri degli allineatori</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Impostare i parametri degli allineatori&lt;/u&gt;&lt;br&gt;Spostamento e rotazione massimi di un dente in una fase.&lt;br&gt;Valore massimo di IPR previsto.&lt;br&gt;Crei le fasi con «Crea le fasi» oppure vada al passo successivo.&lt;br&gt;Le fasi saranno create secondo i parametri impostati. Può richiedere un po&apos; di tempo.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Regolare i movimenti dei denti</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Impostare la posizione delle arcate superiore e inferiore nello spazio 3D.&lt;/u&gt;&lt;br&gt;Vista di fronte, l&apos;arcata superiore deve stare sopra quella inferiore, con i denti anteriori verso di Lei e le superfici masticatorie orizzontali. Ne dipendono i passi successivi, soprattutto le basi. Se un&apos;arcata è messa male, il pannello dice come ruotarla. Il segno di spunta conserva ciò che ha ruotato e spostato, e i campi ripartono da 0; la croce lo annulla.&lt;br&gt;Quando è pronto, vada al passo successivo.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Preparare il modello per l&apos;aggiunta delle basi</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Aggiungere le basi ai modelli</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Aggiungere le basi ai modelli&lt;/u&gt;&lt;br&gt;La linea rossa verticale mostra la direzione della linea mediana.&lt;br&gt;Due linee sul retro dei modelli mostrano le direzioni delle basi da aggiungere.&lt;br&gt;Se le linee sono rivolte verso l&apos;alto (come i denti), usi lo strumento «Inverti direzione».&lt;br&gt;Faccia clic su «Aggiungi base».&lt;br&gt;- il tasto «W» mostra la mesh 3D&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;&lt;br&gt;Con il modo «Auto» attivo i passi restanti (5 - 9) possono essere eseguiti automaticamente secondo la configurazione.&lt;br&gt;&lt;br&gt;In alternativa vada direttamente al passo 9 e invii i modelli alla conversione senza alcuna elaborazione.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Tagliare con i piani</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Rifilare le basi secondo il progetto&lt;/u&gt;&lt;br&gt;Posizioni i piani: taglieranno le parti inutili dei modelli.&lt;br&gt;Tagli con il piano scelto o con tutti i piani insieme: passare al passo successivo da solo non taglia.&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Creare un modello cavo</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Praticare fori se si creano modelli cavi</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Contrassegnare i modelli con testo 3D sulle basi</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Contrassegnare i modelli con testo 3D sulle basi&lt;/u&gt;&lt;br&gt;Scriva il testo adatto per ogni modello.&lt;br&gt;Imposti la dimensione del testo.&lt;br&gt;Indichi la posizione del testo con un clic destro.&lt;br&gt;Faccia clic su «Incidi testo 3D», poi vada al passo successivo.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Generazione del modello THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Esportare il modello per termoformatura</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Si assicuri che il modello sia corretto</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Elaborato</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Selezione per contorno...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Dente:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Dente: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Fantasma)</translation>
    </message>
    <message>
        <source>implant</source>
        <translation>impianto</translation>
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
        <translation>Anteriore</translation>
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
        <translation>Altezze dei denti</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Simmetria</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>Indice PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Da punto a punto</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Segmento</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Area del segmento</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Angolo</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Da punto a piano</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Punto di riferimento</translation>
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
        <translation>Guida</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Piano sagittale</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Piano frontale</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Piano orizzontale</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>scostamento</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Anamnesi</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Diagnosi</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Oggetto</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Controlli il modello&lt;/u&gt;&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;&lt;br&gt;In alternativa vada direttamente al passo 10 e invii i modelli alla conversione senza alcuna elaborazione.&lt;br&gt;&lt;br&gt;Copia di lavoro: ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Definire l&apos;area delle basi&lt;/u&gt;&lt;br&gt;Posizioni il piano superiore e quello inferiore nella vista frontale (clic destro sul modello superiore, a scelta anche su quello inferiore)&lt;br&gt;Posizioni il piano posteriore nella vista occlusale (clic destro sul modello superiore o inferiore)&lt;br&gt;&lt;br&gt;&lt;u&gt;Creare le basi&lt;/u&gt;&lt;br&gt;Con il pulsante «Aggiungi base».&lt;br&gt;&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;&lt;br&gt;Copia di lavoro: ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Creare un modello cavo&lt;/u&gt;&lt;br&gt;Se il modello è destinato alla stampa 3D, è molto utile svuotarlo all&apos;interno.&lt;br&gt;Così si può risparmiare molto materiale durante la stampa.&lt;br&gt;Imposti lo spessore del modello [mm].&lt;br&gt;Faccia clic su «Rendi cavo».&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;&lt;br&gt;Con il modo «Auto» attivo i passi restanti (7 - 9) possono essere eseguiti automaticamente secondo la configurazione.&lt;br&gt;&lt;br&gt;In alternativa vada direttamente al passo 9 e invii i modelli alla conversione senza alcuna elaborazione.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Praticare fori se si creano modelli cavi&lt;/u&gt;&lt;br&gt;I fori lasciano uscire il liquido durante la stampa 3D. Devono trovarsi nelle basi, sotto gli spazi vuoti interni.&lt;br&gt;Imposti raggio e profondità dei fori.&lt;br&gt;Indichi la posizione dei fori con clic destri.&lt;br&gt;[Fori: segnare con clic destro, spostare trascinando, eliminare con mouse + ctrl]&lt;br&gt;Faccia clic su «Pratica i fori».&lt;br&gt;Quando è pronto, vada al passo successivo.&lt;br&gt;&lt;br&gt;Con il modo «Auto» attivo i passi restanti (8 - 9) possono essere eseguiti automaticamente secondo la configurazione.&lt;br&gt;&lt;br&gt;In alternativa vada direttamente al passo 9 e invii i modelli alla conversione senza alcuna elaborazione.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Controllare il modello per termoformatura</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Scaricare conversioni precedenti&lt;/u&gt;&lt;br&gt;Faccia clic sulla nuvola e acceda al Suo account.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Servizio di produzione&lt;/u&gt;&lt;br&gt;Il programma di invio trasmette i file e La avvisa quando ci è riuscito. Servono una connessione a Internet e crediti prepagati.&lt;br&gt;Attenda l&apos;e-mail con il link alle conversioni.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>I JIGS sono una mascherina da stampare in 3D, che porta i bracket al loro posto sui denti. Faccia clic su «Crea JIGS». Tiene solo i bracket accettati, cioè verdi.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Iniziare un nuovo caso&lt;/u&gt;&lt;br&gt;Inserisca il codice a barre del caso.&lt;br&gt;Apra la scansione dell&apos;arcata superiore nell&apos;elenco in alto e quella dell&apos;arcata inferiore in quello in basso. Basta una sola arcata. Una copia di lavoro si può aprire in uno qualsiasi dei due elenchi.&lt;br&gt;Vada al passo successivo quando è pronto.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configurazione&lt;/u&gt;&lt;br&gt;La lampadina attiva e disattiva i suggerimenti che appaiono quando il mouse si ferma su un comando.&lt;br&gt;Ctrl + S salva una copia di lavoro in ogni passo.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Segnare i punti anatomici sul modello&lt;/u&gt;&lt;br&gt;Servono alla segmentazione dei denti e all&apos;analisi automatica.&lt;br&gt;Se non Le serve né l&apos;una né l&apos;altra, vada direttamente all&apos;ultimo passo: senza punti i denti non possono essere ritagliati.&lt;br&gt;Un clic destro segna un punto, trascinando con il tasto sinistro si gira il modello, e Tab passa al dente successivo.&lt;br&gt;Un dente conta come mancante, ed è rosso, finché non è segnato. Passi oltre con Tab se un dente non c&apos;è. Un doppio clic su un dente segnato nello schema lo rende di nuovo mancante.&lt;br&gt;L&apos;arancione significa che qualcosa contraddice i segni di un dente: lo indichi nello schema per vedere che cosa.&lt;br&gt;&lt;br&gt;Vada al passo successivo quando è pronto.&lt;br&gt;&lt;br&gt;Ctrl + S salva una copia di lavoro</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Correggere i punti anatomici&lt;/u&gt;&lt;br&gt;Se necessario, aggiusti i punti segnati in precedenza.&lt;br&gt;Sui denti separati si può fare con molta più precisione.&lt;br&gt;Trascini i punti del dente scelto con il tasto sinistro del mouse. Tab passa al dente successivo.&lt;br&gt;Un doppio clic su un dente nello schema lo segna come mancante (rosso), o di nuovo come presente.&lt;br&gt;&lt;br&gt;Vada al passo successivo quando è pronto.&lt;br&gt;&lt;br&gt;Ctrl + S salva una copia di lavoro</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Esportare il caso&lt;/u&gt;&lt;br&gt;Imposti il nome del caso.&lt;br&gt;Faccia clic su «Invia i modelli». Il caso viene scritto nella cartella «models» e un&apos;altra volta in «upload» per il servizio di produzione.&lt;br&gt;Inizi un nuovo caso con «Nuovo caso».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Iniziare un nuovo caso&lt;/u&gt;&lt;br&gt;Apra un modello ZEV-Ortho con un set-up finito, e con gli attachment se sono previsti.&lt;br&gt;Vada al passo successivo quando è pronto.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Regolare i movimenti dei denti&lt;/u&gt;&lt;br&gt;Le tabelle in basso mostrano:&lt;br&gt;quadrato verde - il dente si muove quanto il limite permette&lt;br&gt;quadrato verde chiaro - si muove di meno&lt;br&gt;quadrato rosso - si muove di oltre il 5 % più del limite. In un piano nuovo è l&apos;ultimo passo di un dente: arriva fino al 20 % in più, perché non ne resti uno minuscolo&lt;br&gt;punto giallo - serve IPR, entro il limite&lt;br&gt;punto arancione - serve IPR, oltre il limite&lt;br&gt;Per cambiare il movimento di un dente, nella sua colonna:&lt;br&gt;- trascini un quadrato con il tasto sinistro in un altro passo&lt;br&gt;- selezioni più quadrati con Maiusc + tasto sinistro, o tenendo premuto il tasto destro&lt;br&gt;- acceleri o rallenti i quadrati selezionati con Ctrl + tasto sinistro, o tenendo premuto il tasto centrale&lt;br&gt;- fermi il mouse su un quadrato per vederne i valori&lt;br&gt;- faccia clic destro su un quadrato o sul numero del dente per distribuirne il movimento su tutti i passi, o per ripristinarlo (oppure usi Alt + tasto destro e Alt + tasto sinistro)&lt;br&gt;- faccia clic destro accanto ai quadrati per dare tutto lo spazio alle tabelle o per riavere le arcate&lt;br&gt;&lt;br&gt;Le finestre in alto mostrano:&lt;br&gt;- in blu, l&apos;IPR necessario in questo passo&lt;br&gt;- in rosso, il maggiore IPR di tutto il trattamento&lt;br&gt;&lt;br&gt;Azioni:&lt;br&gt;Regoli i movimenti nelle tabelle.&lt;br&gt;Sposti un poco un dente, solo nei passi intermedi, se dei denti si sovrappongono o richiedono troppo IPR. Un clic destro sul dente ingrandisce la finestra, un altro la rimpicciolisce.&lt;br&gt;Il pulsante accanto a «Costruisci» salva un riepilogo dei passi in PDF da stampare.&lt;br&gt;Faccia clic su «Costruisci» per costruire i modelli di lavoro del piano, o vada al passo successivo.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Esportare i modelli&lt;/u&gt;&lt;br&gt;Controlli i modelli di tutti i passi: li scelga negli elenchi o usi i pulsanti con le frecce.&lt;br&gt;Faccia clic su «Invia i modelli». Tutti i modelli vengono scritti in un file zip nella cartella «upload». Solo il servizio di produzione può leggerli.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Iniziare un nuovo caso&lt;/u&gt;&lt;br&gt;Inserisca il codice a barre del caso.&lt;br&gt;Apra la scansione dell&apos;arcata superiore nell&apos;elenco in alto e quella dell&apos;arcata inferiore in quello in basso. Basta una sola arcata.&lt;br&gt;Vada al passo successivo quando è pronto, o direttamente all&apos;ultimo per esportare i modelli senza alcuna lavorazione.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configurazione&lt;/u&gt;&lt;br&gt;La lampadina attiva e disattiva i suggerimenti che appaiono quando il mouse si ferma su un comando.&lt;br&gt;Con «Auto» attivo, il pulsante con le frecce in cerchio esegue, dal passo 3 in poi, i passi spuntati in «Imp.».</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Faccia clic su «Crea modello termico». Se alcuni bracket non sono accettati, Le viene chiesto se vanno stampati anche questi.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Esportare i modelli&lt;/u&gt;&lt;br&gt;Imposti i nomi dei file.&lt;br&gt;Faccia clic su «Invia i modelli». Ogni modello viene scritto nella cartella «upload»: come file stl, che può stampare, e come file stlx per il servizio di produzione.&lt;br&gt;Inizi un nuovo caso con «Nuovo caso».&lt;br&gt;«#2»: Invia i modelli e continua con essi come modelli diagnostici.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Preparare i modelli per le basi&lt;/u&gt;&lt;br&gt;- Segni ciò che non serve e lo tagli via.&lt;br&gt;[Contorno: faccia clic destri sulla scansione, attorno a ciò che deve restare, e chiuda la linea con un doppio clic destro. Viene segnato ciò che sta all&apos;esterno.]&lt;br&gt;[Pennello: trascini con il tasto sinistro per segnare, con Ctrl per segnare dell&apos;altro, con Alt per togliere i segni.]&lt;br&gt;- Tolga le piccole parti staccate.&lt;br&gt;- Allinei i bordi.&lt;br&gt;- Riempia i piccoli fori.&lt;br&gt;[«Togli scarti auto» fa le ultime tre cose.]&lt;br&gt;&lt;br&gt;Vada al passo successivo quando è pronto.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Un file modello non può contenere tutto questo caso. Andrebbe perso:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Caricamento del modello...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Salvataggio del modello...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>i file allegati</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>i dati del paziente</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>i dati che questo programma non conosce</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>i modelli aggiuntivi</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>il volume TC</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>le voci del file aperto che non appartengono a nulla nel caso</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>altri campi nei record del file aperto</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>ciò che precedeva il primo modello del file aperto</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Un file di studio non può contenere tutto questo caso. Perderebbe:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Il file modello contiene più oggetti di quanti ne ammetta un caso.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>La sezione %1 del file modello è danneggiata.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>non indicato</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>La TC è stata aggiunta al caso.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Paziente: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Data: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Dimensioni: %1 × %2 × %3 voxel</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voxel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>File ignorati: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>I file non indicano la posizione delle sezioni: il volume potrebbe essere speculare.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Caricamento della TC</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Questo file termina senza la sezione che di solito è l&apos;ultima. Se è stato troncato durante la copia o l&apos;invio, manca una parte del caso: controlli che ci sia tutto.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>I modelli in questo file non sono quelli con cui è stato salvato il resto. Può mancarne uno, e ciò che era pianificato con essi è stato tralasciato: controlli che ci sia tutto.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>I modelli in questo file non sono quelli con cui è stato salvato. Può mancarne uno, o può essercene uno due volte: controlli che ci sia tutto.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Questo file non è come è stato salvato, e può mancare una parte del caso: controlli che ci sia tutto.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Conservi i file della TC per poterla aggiungere di nuovo nel primo passaggio.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>i suoi punti gengivali sembrano trovarsi sulla corona</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>%1 è segnato sulla stessa corona</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>si trova dal lato sbagliato di %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>c&apos;è posto per un dente tra esso e %1</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>è segnato dall&apos;altro lato dell&apos;arcata</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>è insolitamente largo</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>è insolitamente stretto</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>non tutti i suoi punti sono al loro posto</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>un estremo della sua larghezza si trova sulla gengiva</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>sembra essere il %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>è più largo di quanto segnato</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Video tutorial</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Questo video non è installato:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Conferma l&apos;invio</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Conferma</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Questi file di questo caso sono superati. Vuole eliminarli?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Avvio del programma. Attendere...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Il file delle impostazioni è danneggiato alla riga %1. Ciò che si trova lì e oltre non viene usato.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Viene conservato come %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Le impostazioni al momento non sono raggiungibili:
%1
Restano come sono. Questa volta il programma parte con quelle standard.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Le impostazioni non possono essere salvate:
%1
La prossima volta il programma partirebbe con quelle precedenti.</translation>
    </message>
</context>
</TS>
