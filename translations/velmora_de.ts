<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="de" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Modelle werden gepackt...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>„%1“ lässt sich nicht mit dem Modell verbinden.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Die Schnittebene lässt vom Modell nichts übrig.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Aus der Beschriftung „%1“ lassen sich keine Buchstaben erzeugen.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Das Modell wäre nicht geschlossen.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Der Arbeitsspeicher reicht nicht aus.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>„%1“ würde vom Modell abbrechen. Gehen Sie zu den Ebenen zurück und setzen Sie die Ebene dieses Kiefers weiter von den Zähnen weg.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Die Zähne des Oberkiefers zeigen nicht nach unten, daher können seine Modelle keinen ebenen Sockel bekommen. Drehen Sie die Kiefer in dem Programm, das dieses Set-up gemacht hat, und öffnen Sie es noch einmal.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Die Zähne des Unterkiefers zeigen nicht nach oben, daher können seine Modelle keinen ebenen Sockel bekommen. Drehen Sie die Kiefer in dem Programm, das dieses Set-up gemacht hat, und öffnen Sie es noch einmal.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>„%1“ ist am Modell nicht ganz: Der Zahn liegt in der Gingiva, oder die Ebene schneidet ihn. Prüfen Sie seine Position in diesem Schritt und die Ebene dieses Kiefers.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Die Ebenen schneiden die Kronen dieser Zähne: %1. Setzen Sie sie mit einem Rechtsklick näher an den Sockel und schneiden Sie noch einmal.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>„%1“ würde vom Modell abbrechen: Die Gingiva dieses Kiefers reicht nicht bis dorthin. Prüfen Sie seine Position in diesem Schritt, oder scannen Sie den Kiefer mit mehr Gingiva um diesen Zahn.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Mit den Buchstaben von „%1“ würden Zähne vom Modell abbrechen. Gehen Sie zur Beschriftung zurück und machen Sie sie weniger tief, oder setzen Sie sie mit einem Rechtsklick an eine andere Stelle.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Ein Teil ohne Zähne hinge nur an einer dünnen Haut und bräche ab. Gehen Sie zu den Ebenen zurück und verschieben Sie die Ebene dieses Kiefers um ein bis zwei Millimeter.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Der Oberkiefer dieses Set-ups ist hohl, deshalb können seine Modelle keinen Sockel bekommen. Erstellen Sie das Set-up aus dem Scan oder aus einem massiven Modell.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Der Unterkiefer dieses Set-ups ist hohl, deshalb können seine Modelle keinen Sockel bekommen. Erstellen Sie das Set-up aus dem Scan oder aus einem massiven Modell.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Beide Kiefer dieses Set-ups haben denselben Scan. Erstellen Sie das Set-up neu, mit dem richtigen Scan für jeden Kiefer.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Die Kiefer dieses Set-ups scheinen vertauscht zu sein: die unteren mittleren Schneidezähne sind breiter als die oberen. Erstellen Sie das Set-up in diesem Fall neu, mit dem richtigen Scan für jeden Kiefer.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Die Beschriftung „%1“ liegt nicht auf dem Sockel. Gehen Sie zur Beschriftung zurück und setzen Sie sie mit einem Rechtsklick, oder machen Sie sie kleiner.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Ein Zahn, der rechts (vom Patienten aus) in der Gingiva geblieben ist, würde angeschnitten oder bräche ab. Gehen Sie zu den Ebenen zurück und setzen Sie die Ebene dieses Kiefers weiter von den Zähnen weg.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Ein Zahn, der links (vom Patienten aus) in der Gingiva geblieben ist, würde angeschnitten oder bräche ab. Gehen Sie zu den Ebenen zurück und setzen Sie die Ebene dieses Kiefers weiter von den Zähnen weg.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Neben diesen Zähnen steht Gingiva, Wange oder ein nicht ausgeschnittener Zahn höher als sie: %1. Ein Aligner passt dort vielleicht nicht. Ist es ein Zahn, erstellen Sie das Set-up neu und schneiden Sie ihn ebenfalls aus, damit die Gingiva um ihn beschnitten wird. Ist es Gingiva oder Wange, schneiden Sie sie vom Scan ab und erstellen Sie das Set-up neu.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Was hinter diesen Zähnen steht, sinkt wie Gingiva mit ihnen ein, kann aber ein Zahn sein: %1. Ist es einer, erstellen Sie das Set-up neu und schneiden Sie ihn ebenfalls aus.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Die Kiefer dieses Set-ups sind geneigt, daher sind ihre Modelle auf einer Seite viel höher als auf der anderen. Um das zu ändern, drehen Sie die Kiefer in dem Programm, das dieses Set-up gemacht hat, und öffnen Sie es noch einmal.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Neben diesen Zähnen steht ein nicht ausgeschnittener Zahn, und Gingiva oder Wange ist höher als dieser: %1. Ein Aligner passt dort vielleicht nicht. Erstellen Sie das Set-up neu und schneiden Sie auch jenen Zahn aus, damit die Gingiva um ihn beschnitten wird.</translation>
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
        <translation>Sagittal</translation>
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
        <translation>Größte Bewegung und Drehung je Stufe müssen größer als 0 sein.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Diese Grenzen erfordern mehr als %1 Stufen. Erlauben Sie eine größere Bewegung oder Drehung.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Ausgangsposition oben</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Aligner oben - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Ausgangsposition unten</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Aligner unten - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Der Arbeitsspeicher reicht nicht aus.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Es lässt sich kein Abdruck nehmen.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Der Halter eines Brackets reicht nicht bis zum Rest.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Die Halter der Brackets lassen sich nicht mit dem Rest verbinden.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Sie würden in Stücke zerfallen.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Die oberen JIGS können nicht erzeugt werden.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Die unteren JIGS können nicht erzeugt werden.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Bitte prüfen Sie diese Zähne: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>JIGS werden erzeugt</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>Die Höhe der JIGS muss zwischen %1 und %2 mm liegen.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Es ist kein Kiefer gewählt.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Die Okklusionsebene ist nicht zu finden. JIGS brauchen beide Kiefer in Okklusion.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Die Punkte für die JIGS liegen auf einer Geraden.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>Der Katalog hat für diese Zähne kein Bracket oder keinen Halter: %1. Ihre Bibliothek ist hier unbekannt.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Kein Bracket der gewählten Kiefer ist angenommen.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Die gewählten Kiefer haben keine Brackets.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Für einen einzelnen Kiefer entstehen die JIGS nach seinen eigenen Zähnen: Die Punkte eines Frontzahns und auf jeder Seite eines Seitenzahns müssen markiert sein.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Die Kiefer dieser Studie stehen nicht aufrecht oder zeigen nicht nach vorn. Drehen Sie sie in dem Programm, das die Studie gemacht hat, und öffnen Sie diese noch einmal.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Die Gingiva oder ein Nachbarzahn ist dem Halter eines Brackets im Weg. Setzen Sie das Bracket weiter davon weg, oder geben Sie es mit einem weiteren Klick auf „Bracket annehmen“ frei.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Ein Bracket steht neben seinem Zahn: %1. Schieben Sie es auf den Zahn zurück, oder geben Sie es mit einem weiteren Klick auf „Bracket annehmen“ frei.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Linie</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Die Datei kann nicht geöffnet werden.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Die Datei ist weder Scan noch Fall noch DICOM-Datei.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Die DICOM-Datei ist beschädigt oder unvollständig.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Die Datei ist Big Endian. Exportieren Sie die Serie als Little Endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Die Datei ist mit RLE komprimiert. Exportieren Sie die Serie unkomprimiert.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Die Datei ist mit verlustbehaftetem JPEG komprimiert. Exportieren Sie die Serie unkomprimiert.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Die Datei ist mit JPEG 2000 komprimiert. Exportieren Sie die Serie unkomprimiert.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Die Komprimierung ist unbekannt. Exportieren Sie die Serie unkomprimiert.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Pixel dieser Art können nicht gelesen werden.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Die Datei enthält keine Schicht.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Die Datei gibt Größe und Lage ihrer Pixel nicht an.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Die Schichten unterscheiden sich in Richtung oder Pixelgröße.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Die Schichtabstände sind ungleich: Schichten fehlen oder sind doppelt.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Der Arbeitsspeicher reicht für das Volumen nicht aus.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Kleine Objekte werden entfernt...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Kleine Objekte</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>%1 Dreiecke entfernt</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Löcher werden gesucht...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Objekt entfernen</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Möchten Sie wirklich entfernen: </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Okklusion wird berechnet...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Objekt wird geteilt...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Bracketsatz wird erzeugt...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>XML wird erzeugt...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Kollisionen der Zähne
werden geprüft</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Die Brackets dieser Zähne stammen aus einer unbekannten Bibliothek: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Es gibt keine Brackets, die den Modellen angefügt werden könnten.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Diese Zähne stehen in keiner Gingiva: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Diese Zähne oder ihre Brackets berühren das Modell nicht: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Die Brackets lassen sich nicht mit „%1“ vereinigen.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Tiefziehmodell wird erzeugt...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Warnung</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Wird eingefärbt...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Die Kontur ist schon erzeugt</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Setzen Sie mindestens 4 Punkte</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Zahnkontur wird erzeugt...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: Die Kontur umschließt keinen Zahn. Ziehen Sie ihre Punkte, oder entfernen Sie sie und setzen Sie die Punkte der Reihe nach um den Zahn.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Wird geschnitten...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Das Modell ließ sich entlang dieser Kontur nicht schneiden.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentierung...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Kegel werden angefügt...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Die Zähne ließen sich nicht ausschneiden. Nichts wurde geändert.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Diese Konturen sind offen oder kreuzen sich selbst. Berichtigen oder entfernen Sie sie; nichts wurde geändert.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Die Kegel ließen sich nicht anfügen. Nichts wurde geändert.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Diese wurden keine eigenen geschlossenen Objekte. „Rückgängig“ bringt die Konturen zurück.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Halter wird erzeugt...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Optimierung des 3D-Netzes</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Dreiecke vorher: %1
Dreiecke nachher: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Alles in Ordnung</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Das Netz ist fehlerfrei!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Netz fehlerhaft</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Das Netz ist fehlerhaft. Prüfen Sie die fehlerhaften Kanten</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Kollisionen werden berechnet...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>„%1“ wäre kein geschlossenes Modell mehr.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Aus „%1“ lässt sich kein geschlossenes Modell erzeugen. Prüfen Sie seine Lage und die Richtung des Sockels, oder schneiden Sie ausgefranste Ränder ab.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>„%1“ ist schon hohl.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Aus „%1“ lassen sich keine Buchstaben erzeugen.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Der Text „%1“ lässt sich nicht mit seinem Modell verbinden.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Der Text „%1“ berührt sein Modell nicht. Setzen Sie ihn mit einem Rechtsklick.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Text wird angefügt...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Netze werden optimiert...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>zwei Objekte desselben Teils, die zu einem werden</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>Teile der älteren Datei, die dieses Programm nicht liest</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Der Oberkiefer liegt auf der Seite. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Der Unterkiefer liegt auf der Seite. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Beide Kiefer liegen auf der Seite. Drehen Sie sie in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Der Oberkiefer ist zu stark geneigt. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Der Unterkiefer ist zu stark geneigt. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Beide Kiefer sind zu stark geneigt. Drehen Sie sie in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Der Oberkiefer schaut nicht nach vorn. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Der Unterkiefer schaut nicht nach vorn. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Beide Kiefer schauen nicht nach vorn. Drehen Sie sie in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° um %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> und </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>„%1“ ist nicht geschlossen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>„%1“ kann nicht mehr geändert werden: Die Datei enthält das frühere Modell nicht.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Durch „%1“ geht ein Loch. Prüfen Sie die Lage der Ebenen und ob der Scan Löcher hat.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>Die Oberfläche von „%1“ durchdringt sich selbst. Prüfen Sie seine Lage, oder schneiden Sie ausgefranste Ränder ab.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Die Dreiecke von „%1“ sind zu groß, um alle Zähne zu zeigen. Exportieren Sie den Scan noch einmal mit feinerer Auflösung.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>„%1“ enthält beide Kiefer. Bitte laden Sie jeden aus einer eigenen Datei.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>„%1“ ist so dünn, dass Zähne abbrechen würden. Machen Sie den Schnitt rückgängig, und setzen Sie die Ebenen weiter von den Zähnen weg.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Die Buchstaben von „%1“ gehen durch die Wand hindurch. Machen Sie sie rückgängig und dann weniger tief, oder setzen Sie sie mit einem Rechtsklick an eine andere Stelle.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Ein Zahn von „%1“ hat rechts (vom Patienten aus) ein Loch, das zu groß ist, um es in der Form des Zahns zu schließen. Scannen Sie den Zahn neu, oder machen Sie den Schnitt rückgängig, falls Sie ihn beschnitten haben.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Ein Zahn von „%1“ hat links (vom Patienten aus) ein Loch, das zu groß ist, um es in der Form des Zahns zu schließen. Scannen Sie den Zahn neu, oder machen Sie den Schnitt rückgängig, falls Sie ihn beschnitten haben.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Die Zähne verraten nicht, wo vorn ist. Liegt das schmale Ende des Sockels nicht dort, drehen Sie die Kiefer in Schritt %1 um 180° um Z und erstellen Sie ihre Sockel neu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>„%1“ wurde um %2° gedreht, nachdem es seinen Sockel bekommen hat. Drehen Sie es in Schritt %3 zurück, oder erstellen Sie seinen Sockel neu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>„%1“ ist eine dünne Schale, wie eine Krone oder ein Aligner. Wenn es der Scan eines Kiefers ist, exportieren Sie ihn bitte noch einmal aus dem Scanner, als Oberfläche ohne Dicke.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Die Kiefer stehen nicht in Okklusion: einer liegt neben oder in dem anderen oder weit von ihm entfernt, oder er ist gegen ihn gekippt. Stellen Sie ihre Okklusion in Schritt 3 ein und erstellen Sie ihre Sockel neu.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Machen Sie den Schnitt in Schritt 5 rückgängig, und setzen Sie seine Ebenen weiter weg.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Prüfen Sie die Lage des Kiefers und der Ebenen.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Ein Zahn von „%1“ ist rechts (vom Patienten aus) angeschnitten oder verdeckt.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Ein Zahn von „%1“ ist links (vom Patienten aus) angeschnitten oder verdeckt.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>Der Kieferkamm von „%1“ ist angeschnitten, wo er keine Zähne hat.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Von „%1“ fehlt vieles, was zwischen den Zahnreihen liegt.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>„%1“ ragt %2 mm über seinen Scan hinaus.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Der Oberkiefer steht schief auf seinem Sockel. Drehen Sie ihn in Schritt %2 so: %1. Erstellen Sie danach seinen Sockel neu.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Der Unterkiefer steht schief auf seinem Sockel. Drehen Sie ihn in Schritt %2 so: %1. Erstellen Sie danach seinen Sockel neu.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Beide Kiefer stehen schief auf ihren Sockeln. Drehen Sie sie in Schritt %2 so: %1. Erstellen Sie danach ihre Sockel neu.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Im Scan von „%1“ ragt etwas %2 mm über die Zähne hinaus, etwa Wange oder Zunge. Schneiden Sie es vom Scan ab, oder scannen Sie den Kiefer neu.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Beide Kiefer haben denselben Scan. Bitte laden Sie für jeden den richtigen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>„%1“ hat einen Hohlraum, den kein Loch erreicht. Setzen Sie eines darunter, und machen Sie es tief genug.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Die Zähne von „%1“ haben Wurzeln. Bitte exportieren Sie den Kiefer ohne sie, oder laden Sie seinen Scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>„%1“ stünde nur auf einem kleinen Teil seines Sockels. Schneiden Sie ab, was darunter hängt, oder setzen Sie die Ebene des Sockels näher an die Zähne.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Oder ist es der Scan des Bisses? Dann laden Sie den des Kiefers selbst.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Ein Ablaufloch von „%1“ geht durch die Wand. Machen Sie es rückgängig und setzen Sie es mit einem Rechtsklick an eine andere Stelle.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Die Rückseiten der beiden Sockel liegen %1 mm auseinander. Modelle, die darauf stehen, zeigen daher eine falsche Okklusion. Erstellen Sie die Sockel in Schritt 5 neu.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Die Kiefer stehen nicht in Okklusion, daher lässt die hintere Ebene %1 mm leere Platte hinter „%2“ stehen. Laden Sie sie in Okklusion oder einzeln nacheinander.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>In „%1“ sind weder Zähne noch ein Kieferkamm zu finden. Bitte laden Sie den Scan eines Kiefers.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Der Oberkiefer steht auf dem Kopf. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Der Unterkiefer steht auf dem Kopf. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Beide Kiefer stehen auf dem Kopf. Drehen Sie sie in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Der Oberkiefer steht auf dem Kopf. Wenn es der Scan des Unterkiefers ist, laden Sie ihn als Unterkiefer. Sonst drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Der Unterkiefer steht auf dem Kopf. Wenn es der Scan des Oberkiefers ist, laden Sie ihn als Oberkiefer. Sonst drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Beide Kiefer stehen auf dem Kopf. Wenn sie vertauscht sind, laden Sie sie andersherum. Sonst drehen Sie sie in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Die Kiefer sind vertauscht: jeder hat die Form des anderen. Laden Sie die Scans andersherum.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>„%1“ wurde als Oberkiefer geladen, hat aber die Form eines Unterkiefers. Wenn es einer ist, laden Sie ihn als Unterkiefer.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>„%1“ wurde als Unterkiefer geladen, hat aber die Form eines Oberkiefers. Wenn es einer ist, laden Sie ihn als Oberkiefer.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>„%1“ endet links (vom Patienten aus) mitten in einem Zahn. Scannen Sie den ganzen Zahn, oder schneiden Sie seinen Rest vom Scan ab.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>„%1“ endet rechts (vom Patienten aus) mitten in einem Zahn. Scannen Sie den ganzen Zahn, oder schneiden Sie seinen Rest vom Scan ab.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Die letzten Zähne von „%1“ wurden nicht ganz gescannt und sind vom Programm geschlossen worden. Das schadet nicht, solange Sie sie nicht brauchen.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Der letzte Zahn von „%1“ links (vom Patienten aus) wurde nicht ganz gescannt und ist vom Programm geschlossen worden. Das schadet nicht, solange Sie ihn nicht brauchen.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Der letzte Zahn von „%1“ rechts (vom Patienten aus) wurde nicht ganz gescannt und ist vom Programm geschlossen worden. Das schadet nicht, solange Sie ihn nicht brauchen.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Der Oberkiefer liegt nicht flach auf seinem Sockel. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Der Unterkiefer liegt nicht flach auf seinem Sockel. Drehen Sie ihn in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Beide Kiefer liegen nicht flach auf ihren Sockeln. Drehen Sie sie in Schritt %2 so: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Zähne von „%1“ hängen neben dem Sockel. Schneiden Sie die ausgefransten Teile vom Rand des Scans ab.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Zähne von „%1“ hängen neben dem Sockel. Machen Sie ihn rückgängig, und setzen Sie seine Punkte an beide Enden des Zahnbogens und auf die Frontzähne.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Die Unterseite von „%1“ ist nicht eben, sodass das Modell wackeln würde. Setzen Sie die Ebene des Sockels näher an die Zähne.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ hat vorne einen dünnen Teil, der abbrechen würde. Schneiden Sie die ausgefransten Teile vom Rand des Scans ab.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ hat rechts (vom Patienten aus) einen dünnen Teil, der abbrechen würde. Schneiden Sie die ausgefransten Teile vom Rand des Scans ab.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>„%1“ hat links (vom Patienten aus) einen dünnen Teil, der abbrechen würde. Schneiden Sie die ausgefransten Teile vom Rand des Scans ab.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Ein Ablaufloch von „%1“ öffnet nur einen Spalt des Hohlraums. Machen Sie es rückgängig und setzen Sie es mit einem Rechtsklick an eine andere Stelle.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Die Zähne von „%1“ sind Vertiefungen: Es ist ein Abdruck, oder seine Dreiecke zeigen nach innen. Bitte exportieren Sie ihn aus dem Programm des Scanners als Kiefer.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Die Modelle haben ihre Brackets bereits.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Oberes Modell mit Brackets</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Unteres Modell mit Brackets</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Einige Buchstaben von „%1“ liegen neben dem Sockel oder über einem Loch darin. Machen Sie sie rückgängig, und geben Sie einen kürzeren Text ein, machen Sie sie kleiner, oder setzen Sie sie mit einem Rechtsklick an eine andere Stelle. Bei leerem Text bleibt das Modell ohne.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Die Kiefer wurden um %1 mm gegeneinander verschoben, nachdem sie ihre Sockel bekommen haben. Prüfen Sie ihre Okklusion in Schritt 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Wenn die Kiefer nach dem Drehen nicht in Okklusion stehen, laden Sie sie in Okklusion oder einzeln nacheinander.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Etwas, in das der Patient gebissen hat, etwa Silikon, bedeckt Zähne eines Kiefers. Bitte scannen Sie diesen Kiefer ohne das.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>„%1“ wurde nur von oben gescannt, daher fehlen Seiten der Zähne. Scannen Sie das Modell von mehreren Seiten.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Die Zähne von „%1“ wurden rechts (vom Patienten aus) nicht bis zum Zahnfleisch gescannt. Scannen Sie sie dort auch von der Seite.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Die Zähne von „%1“ wurden links (vom Patienten aus) nicht bis zum Zahnfleisch gescannt. Scannen Sie sie dort auch von der Seite.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Die Modelle lassen sich nicht schließen: Was neben den Zähnen von „%1“ aufragt, etwa Zahnfleisch, Wange oder ein Scanbody, hält sie %2 mm auseinander. Schneiden Sie es vom Scan ab, oder scannen Sie den Kiefer neu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>„%1“ wurde um %2° gedreht, nachdem es seinen Sockel bekommen hat. Erstellen Sie seinen Sockel in Schritt %3 neu.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Machen Sie rückgängig, was von Hand abgeschnitten wurde.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Um etwas abzuschneiden, markieren Sie es in Schritt 3 mit dem Pinsel, und klicken Sie auf „Auswahl abschneiden“.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Um einen Scan zu beschneiden, laden Sie ihn unter „Arbeitsmodelle für den 3D-Druck“, schneiden Sie ihn dort in Schritt 3, und speichern Sie eine Arbeitskopie (Strg+S). Diese lässt sich hier laden.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>„%1“ besteht aus mehreren Teilen, die nicht aneinander passen. Schneiden Sie die losen ab, oder scannen Sie den Kiefer neu in einem Stück.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Es gibt keine gelbe Kontur, an der geschnitten werden könnte. Klicken Sie mit der rechten Maustaste neben einen Zahn, bis eine erscheint.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Die Konturen dieser Zähne laufen quer über eine Krone oder in die Lücke daneben. „Rückgängig“ bringt sie zurück: Ziehen Sie ihre Punkte an den Gingivarand.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>„%1“ hat hinter Wänden von %2 mm keinen Platz für einen Hohlraum. Machen Sie die Wände dünner oder arbeiten Sie mit dem Modell weiter, wie es ist.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Ohne diese Drehung stünde er aufrecht.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Die Brackets dieser Zähne liegen zum Teil im Zahnfleisch, und eine Schiene hält sie nicht gut: %1. Öffnen Sie eine Studie, in der sie näher an den Schneidekanten sitzen.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Die Ebenen liegen zu nah an den Zähnen von „%1“: Ein Teil des Modells fehlt oder würde abbrechen.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Die Brackets dieser Zähne stehen halb neben ihnen: %1. Öffnen Sie eine Studie, in der sie auf ihren Zähnen sitzen.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Schneiden Sie vom Scan ab, was neben den Zähnen liegt, etwa Lippe oder Wange, und prüfen Sie die Lage des Kiefers.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Die Ebenen lassen von „%1“ nichts übrig. Zentrieren Sie die Kiefer oder verschieben Sie die Ebenen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>„%1“ zerfällt in Stücke. Rücken Sie die gelbe Ebene von den Zähnen weg oder entfernen Sie die losen Teile.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Der Sockel von „%1“ lässt sich nicht schließen. Prüfen Sie die Lage der Kiefer und der Ebenen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>„%1“ ist hohl und kann keinen anderen Sockel bekommen. Laden Sie den Scan, aus dem es gemacht wurde, oder arbeiten Sie mit dem vorhandenen Sockel weiter.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Der Sockel ersetzt viel von der Gingiva von „%1“. Rücken Sie die gelbe Ebene von den Zähnen weg.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>„%1“ ist in einzelne Zähne zersägt und kann keinen anderen Sockel bekommen. Laden Sie den Scan, aus dem es gemacht wurde, oder arbeiten Sie mit dem vorhandenen Sockel weiter.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Die Zähne dieses Modells sind ausgeschnitten, daher kann es keinen neuen Sockel bekommen. Laden Sie die Scans, aus denen es gemacht wurde.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Die Zähne dieses Modells sind ausgeschnitten, daher kann es keinen neuen Sockel bekommen. Wählen Sie „%1“ in der Liste der Modelle.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Die Datei kann nicht gelesen werden.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Der Arbeitsspeicher reicht für dieses Modell nicht aus.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Die Datei hat nicht das Format, das ihr Name angibt.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Der Dateikopf ist unverständlich.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Eine Zahl fehlt oder ist falsch geschrieben.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Das gehört nicht hierher.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Eine Fläche nennt einen Eckpunkt, den die Datei nicht hat.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Die Datei endet zu früh.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>Der Dateikopf verspricht mehr, als die Datei enthält.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Die Zahl der Dreiecke passt nicht zur Größe der Datei.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Die Gruppen sind zu tief verschachtelt.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Das Modell hat zu viele Dreiecke.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Die Datei enthält keine Dreiecke.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Kein Dreieck der Datei hat brauchbare Koordinaten.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Zeile %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Byte %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Dieses Modell ist %1 mm lang, das kann kein Kiefer sein. Vielleicht hat die Datei eine andere Einheit.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Das Modell oder ein Teil davon steht in dieser anderen Datei.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Quader, Extrusionen und Ähnliches werden ausgelassen: Gelesen werden nur Netze.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Zähne in dieser Datei wurden zweimal gescannt, und die beiden Scans stimmen nicht überein. Das Modell hat die äußere Oberfläche von beiden, daher können diese Zähne zu groß sein. Laden Sie eine Datei mit nur einem Scan davon.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Kein Modell geladen</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Abstände der Aligner werden berechnet</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Berechnung der Stufe</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Berechnung: </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> obere Stufe </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> untere Stufe </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Keine Zähne</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Keine Aligner</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Kein Set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Stripping wird berechnet für </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Kein Objekt gefunden</translation>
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
        <translation>Version</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Unsere Website: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Schließt dieses Fenster</translation>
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
        <translation>Bohrschablone</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Abmelden</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Vergisst das Passwort</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Datum</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Art</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Download</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Angemeldet bleiben</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Anmelden</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Benutzername</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>Die E-Mail-Adresse Ihres Kontos</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Passwort</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Bis das Programm beendet wird</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Zeigt, was der Dienst für dieses Konto erstellt hat</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Der Server hat nicht rechtzeitig geantwortet.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Das Passwort ist falsch.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Der Benutzername ist falsch.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Bei der Anfrage ist ein unbekannter Fehler aufgetreten.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Es ist kein Produktionsdienst eingerichtet.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Der Server kann seine Identität nicht nachweisen. Es wurde nichts an ihn gesendet.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Kein Produktionsdienst eingerichtet: Die Einstellungen nennen keine brauchbaren Schlüssel</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Fehler bei der Verbindung zum Server</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Der Dienst hat das Konto zum Hochladen abgelehnt</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Serverfehler. Wenden Sie sich an den Support</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Behandlungsverlauf</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Auf beide Kiefer anwenden</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Auf den Oberkiefer anwenden</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Auf den Unterkiefer anwenden</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Auswahl der Modelle für die Bearbeitung</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Arbeitsmodelle
für den 3D-Druck</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Erstellung des Arbeitsmodells: vom rohen Scan bis zum druckfertigen 3D-Modell.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Diagnostische
Modelle</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Erstellung eines kieferorthopädischen Modells im ZEV-Ortho-Standard: vom Arbeitsmodell bis zu vollständigen Diagnosedaten.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Indirektes Kleben
mit JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Erzeugt JIGS aus einem ZEV-Ortho-Modell mit Brackets: eine 3D-gedruckte Schiene, die die Brackets an ihren Platz auf den Zähnen bringt.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Indirektes Kleben
durch Tiefziehen</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Vorbereitung eines Arbeitsmodells mit gesetzten Brackets für den 3D-Druck auf Grundlage des diagnostischen ZEV-Ortho-Modells.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Aligner-
Planung</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Planung der Stufen einer Aligner-Behandlung und Erstellung der Arbeitsmodelle für den 3D-Druck auf Grundlage des diagnostischen ZEV-Ortho-Modells.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Die gewählte Arbeit beginnen</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Programm beenden</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Automatische Sicherung vorhanden</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Das Programm ist zuletzt abgestürzt. Wir bitten um Entschuldigung. Ihre Arbeit ist in der automatischen Sicherung erhalten. Möchten Sie sie wiederherstellen?
Klicken Sie auf „Ja“, um sie zu laden und weiterzuarbeiten.
Klicken Sie auf „Nein“, um sie zu löschen.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Fehler beim Laden</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Die automatische Sicherung kann nicht geladen werden. Sie bleibt erhalten als
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Der Fall, der beim Ende des Programms geöffnet war, wurde gespeichert. Möchten Sie damit weiterarbeiten?
„Nein“ löscht ihn.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc behält den Fall bis zum nächsten Start.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Weitere unfertige Fälle:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modelle und Fälle (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>CT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Alle Dateien (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Rückgängig</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Wiederholen</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Ansicht von vorn</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Ansicht von hinten</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Ansicht von links</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Ansicht von rechts</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Ansicht von oben</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Ansicht von unten</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Oberkiefer anzeigen</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Beide Kiefer anzeigen</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Unterkiefer anzeigen</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Das angezeigte Modell des Falls</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Modell %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A ist der gescannte Fall, B die Kopie mit einzelnen Zähnen</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Mindestabstand der Zähne festlegen</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Distales Stripping festlegen (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Mesiales Stripping festlegen (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Abstand:</translation>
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
        <translation>Entfernen</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Dieses Modell aus dem Fall nehmen</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Datei: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>CT laden</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Eine Datei eines CT für diesen Fall wählen</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Oberkiefer</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Unterkiefer</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Sprache ändern</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Sprache des Programms</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Übernehmen</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Die gewählte Sprache verwenden</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Die Sprache beibehalten</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Länge</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>alle Punkte gesetzt; weiter mit Tab</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>Gingivarand vestibulär markieren</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>Gingivarand oral markieren</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>Schneidekante markieren</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>bukkalen Höcker markieren</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>oralen Höcker markieren</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>zweites Ende markieren</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>erstes Ende markieren</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>Punkt zwischen den mittleren Schneidezähnen markieren</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Zahn %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Messung %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Bracket annehmen</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Alle annehmen</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Angenommene Brackets sind grün. Nehmen Sie die übrigen von Hand an.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Das gewählte Bracket annehmen oder zum Berichtigen freigeben</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Alle Brackets an ihrer Stelle annehmen</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Erzeugen</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Entfernen</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Bewegte Punkte</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Die Kontur des gewählten Zahns durch die gesetzten Punkte führen</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Die Kontur des gewählten Zahns entfernen, um eine neue zu setzen</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Wie viele Punkte auf jeder Seite einem gezogenen folgen</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Zahn %1. Ein Doppelklick markiert ihn als fehlend oder wieder als vorhanden.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Zahn %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Zahnbogenlänge, ab der Linie zwischen den ersten Prämolaren</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Zahnbogenbreite zwischen den Zähnen %1</translation>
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
        <translation>Bewegung von Zahn %1 auf alle Stufen verteilen</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Bewegung von Zahn %1 wiederherstellen</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Zwischen %1 und %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (oben)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (unten)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Ein Bild des Falls anzeigen oder ausblenden</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Bilder</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Ein Doppelklick zeigt das Bild</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Dieses Bild kann nicht gelesen werden.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Automatik einrichten</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Kleine Objekte entfernen</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Kleine Löcher füllen</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Ränder glätten</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Sockel anfügen</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Mit Ebenen schneiden</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Aushöhlen</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Löcher schneiden</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>3D-Text prägen</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Modelle hochladen</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>„Auto“ führt die angehakten Schritte aus
und hält beim ersten ohne Haken an.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Schritt %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>Nein, zurück</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Ja, weiter</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Messungen</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Bitte prüfen Sie, ob alle
Messungen stimmen</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Mit den Zähnen fortfahren, wie sie markiert sind</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Zurück zum Markieren der Zähne</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Anatomische Punkte von Zahn %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Breite von Zahn %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Bei diesen Zähnen sind nicht alle Punkte markiert: %1.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>Modell</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Überschrift des Schritts</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Beschreibung des Schritts</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>HILFE</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Schritt %1 von %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Zum Startbildschirm</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Zum ersten Schritt - Modelle laden</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Zum vorigen Schritt</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Zum nächsten Schritt</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Schritte automatisch ausführen</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Zum letzten Schritt - Hochladen</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Das Handbuch bei diesem Schritt öffnen</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>HILFE</translation>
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
        <translation>Fall schließen?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Möchten Sie diesen Fall wirklich schließen?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Modelldatei speichern unter</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Modelldatei (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 ist bereits vorhanden.
Möchten Sie sie ersetzen?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Fehler beim Speichern</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Fehler beim Speichern der Modelldatei</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Löcher werden gesucht...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Es gibt keinen Fall zum Speichern.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Die ganze Hilfe zu diesem Schritt zeigen</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Reparatur</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Die Taste T hat die Modelle repariert. Gefüllte Löcher: %1. „Rückgängig“ nimmt es zurück.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Die Taste T füllt die Löcher der Modelle. Es gibt keine.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Bracket von Zahn %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Fehler beim Laden</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Fehler beim Laden der Datei</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>CT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Ein anderer Scan</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Ist das der Scan eines anderen Patienten?
„Ja“ beginnt einen neuen Fall. „Nein“ behält diesen Fall, aber nicht, was am früheren Scan dieses Kiefers gemacht wurde.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Entfernen</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Was an diesem Kiefer gemacht wurde, geht mit ihm verloren und kann nicht zurückgeholt werden.
Möchten Sie ihn entfernen?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Barcode</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Es gibt schon Dateien eines Falls mit diesem Barcode:
%1
Möchten Sie sie ersetzen?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Die Arbeit daran geht verloren, außer Sie haben sie als Arbeitskopie gespeichert (Strg+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Dieser Fall hat den Barcode „%1“, vor dem Öffnen wurde aber „%2“ eingegeben.
Soll sein Barcode ab jetzt „%2“ sein?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Der Barcode „%1“ ist nicht der, den dieser Fall hatte.
Ist es der des nächsten Patienten? „Ja“ beginnt damit einen neuen Fall, „Nein“ gibt ihn diesem Fall.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Ist das der Scan eines anderen Patienten?
„Ja“ beginnt einen neuen Fall. „Nein“ fügt ihn diesem Fall hinzu.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Der Bericht konnte nicht geschrieben werden.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Kein Modell zum Bearbeiten übergeben</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Objekt exportieren</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Die Datei wurde exportiert</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Bitte bestätigen Sie, dass Sie „%1“ hochladen möchten</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Die Datei „%1“ ist schon exportiert und wartet auf das Hochladen. Bitte prüfen Sie die Internetverbindung.
Möchten Sie sie noch einmal hochladen?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Die Datei „%1“ wurde schon hochgeladen. Bitte sehen Sie in Ihr Postfach. Wenden Sie sich bei Problemen an den Support.
Möchten Sie sie noch einmal hochladen?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Das Objekt ist exportiert. Schalten Sie den Computer nicht aus, bevor die nächste Meldung erscheint.
Bitte sehen Sie innerhalb der nächsten Stunde in Ihr Postfach</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Export abgeschlossen</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Fehler beim Export</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fehler beim Exportieren der Datei</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>STLX-Datei wird zum Hochladen exportiert...</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> lower - merged</source>
        <translation>, Modell</translation>
    </message>
    <message>
        <source> upper - merged</source>
        <translation>, Modell</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation>Kein Modell geladen</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Keine gespeicherten Positionen</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Keine Zähne</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Ein Kiefer kann höchstens %1 Modelle haben.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Der Oberkiefer hat keine Gingiva.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>Der Unterkiefer hat keine Gingiva.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Der Fall hat noch keine Stufen.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Zusammenfügen</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Speicherfehler</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Fehler beim Anfordern von Arbeitsspeicher</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Anzeigen</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Beenden</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Ausblenden</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Die Arbeit läuft weiter</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Text auf dem oberen Modell</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Text auf dem unteren Modell</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Text oben:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Text unten:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>3D-Text prägen</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>3D-Text prägen</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Höhe des Textes einstellen</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Tiefe des Textes einstellen</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Größe</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Tiefe</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Text wird geprägt...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Sockel anfügen (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Die Sockel vollständig erzeugen:
1 - Gelb schneiden
2 - Extrudieren
3 - Hinten schneiden
4 - Sockel anfügen
5 - Sockel schließen</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Lage der hinteren Ebene</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Schnittlinie des Sockels durch die Ebene</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Schnittlinie des Sockels mit verschiebbaren Punkten</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Gelb schneiden</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Das Modell nur entlang der Kontur schneiden</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Extrudieren</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Die Modelle nur extrudieren</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Hinten schneiden</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Nur mit der hinteren Ebene schneiden</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Sockel anfügen</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Nur die Sockel anfügen</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Sockel schließen</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Nur die Sockel schließen</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Die Sockel ließen sich nicht anfügen.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Mit Gelb schneiden</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Mit Kontur schneiden</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Prüfen Sie die neuen Modelle, bevor Sie weitergehen.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Löcher schneiden</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Löcher schneiden</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Radius der Löcher einstellen</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Tiefe der Löcher einstellen</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Automatisch
setzen</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Löcher automatisch anordnen</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Löcher
löschen</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Löcher entfernen</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Radius</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Tiefe</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Löcher werden erzeugt...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>„%1“ hat keinen Platz für solche Löcher, die nur den Hohlraum öffnen würden. Versuchen Sie es mit einem anderen Radius oder einer anderen Tiefe.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Die Modelle haben keinen geschlossenen Hohlraum, also brauchen sie keine Löcher.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Aushöhlen</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Aushöhlen</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Wandstärke einstellen</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Wandstärke</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Wird ausgehöhlt...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Sockel anfügen</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Den Sockel des Modells anfügen</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Richtung
umkehren
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Richtung des Sockels umkehren</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>„%1“ liegt nicht um die Mittellinie. Bitte zentrieren Sie es beim Ausrichten.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Der Sockel von „%1“ braucht drei Punkte: an beiden Enden des Zahnbogens und an den Frontzähnen.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Sockel wird erzeugt...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>„%1“ hat noch keinen Sockel. Für den nächsten Schritt müssen alle Modelle geschlossen sein.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Ein Kiefer hat noch keinen Sockel. Wählen Sie ihn oben aus, und klicken Sie auf „Sockel anfügen“.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Die Fälle Ihres Kontos herunterladen</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Die Videoanleitung zeigen</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Dieses Modell hat keine einzelnen Zähne. Aligner brauchen einen Fall mit Set-up.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Öffnen Sie einen Fall mit Set-up, um fortzufahren.</translation>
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
        <translation>Modelle des Oberkiefers</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Modelle des Unterkiefers</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Voriges Modell</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Nächstes Modell</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Modelle hochladen</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Die Modelle aller Stufen hochladen</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Zum jetzigen Plan gibt es keine Modelle. Gehen Sie einen Schritt zurück und bauen Sie sie.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Bitte bestätigen Sie, dass Sie die Arbeit hochladen möchten</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fehler beim Exportieren der Datei</translation>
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
        <translation>Die Zähne von der Ausgangs- in die Endposition bewegen</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Ausgangsposition</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Endposition</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Aligner-Parameter</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Max. Bewegung je Stufe [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Max. Drehung je Stufe [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Max. Stripping [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Aligner-Stufen:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Stufen erzeugen</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Oberkiefer: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> Stufen</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Unterkiefer: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Diese Zähne haben keine Bezugspunkte, daher lässt sich ihre Bewegung nicht in Stufen teilen: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Kein Zahn bewegt sich von seiner Anfangs- in seine Endposition. Wählen Sie in Schritt 1 ein Modell mit Set-up.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Die Stufen wurden von Hand geändert. Diese Änderungen gingen verloren.
Möchten Sie fortfahren?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Schneiden</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Mit den Ebenen schneiden</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Schnitt zurücksetzen</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Die obere Ebene verfehlt die Gingiva. Setzen Sie sie mit einem Rechtsklick.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Die untere Ebene verfehlt die Gingiva. Setzen Sie sie mit einem Rechtsklick.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Aber Aligner passen nicht, wo ein Zahn nicht gescannt wurde.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Größe der Buchstaben</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Tiefe der Buchstaben</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Jede Beschriftung beginnt damit</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Patientennummer</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Größe</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Tiefe</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Text wird geprägt...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Die Buchstaben von „%1“ gehen durch den Sockel hindurch. Machen Sie sie weniger tief oder setzen Sie die Beschriftung mit einem Rechtsklick an eine andere Stelle.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Die Beschriftung „%1“ liegt nicht auf dem Sockel. Setzen Sie sie mit einem Rechtsklick, kürzen Sie sie oder machen Sie die Buchstaben kleiner.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Die Beschriftungen beginnen mit „%1“ aus dem Namen „%2“. Andere Patienten haben vielleicht dasselbe: Geben Sie in Schritt %3 die Patientennummer ein.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Die Beschriftungen beginnen mit „%1“ aus dem Namen „%2“. Andere Patienten haben vielleicht dasselbe: Geben Sie die Patientennummer ein.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Name und Datum</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Abbrechen</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Name des Falls:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Ausgangsposition</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Endposition</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Stufen des Oberkiefers</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Stufen des Unterkiefers</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Oberkiefer</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Unterkiefer</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Stufe des Oberkiefers</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Stufe des Unterkiefers</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Beide</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Stufe beider Kiefer</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Vorige Stufe beider Kiefer</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Nächste Stufe beider Kiefer</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Neue Zeile</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Eine Stufe anfügen, in der sich kein Zahn bewegt</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Leere löschen</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Die letzten Stufen entfernen, in denen sich kein Zahn bewegt</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Stripping berechnen</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Alle Kontakte in allen Stufen messen</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Bauen</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Aligner-Modelle bauen</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Speichern und PDF erzeugen</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Als ZEV speichern</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>PDF-Datei speichern unter</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>PDF-Datei (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Modelldatei speichern unter</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Modelldatei (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Fehler beim Speichern</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Fehler beim Speichern der Modelldatei</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>In diesen Stufen bewegt sich kein Zahn des Oberkiefers: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>In diesen Stufen bewegt sich kein Zahn des Unterkiefers: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 in Stufe %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Diese Zähne bewegen oder drehen sich um mehr, als die Grenzen einer Stufe erlauben: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Diese Zähne bewegen sich in einen nicht ausgeschnittenen Zahn oder in Gingiva, und ihren Modellen fehlt dieser Teil: %1. Bewegen Sie sie weniger weit, oder erstellen Sie das Set-up neu und schneiden Sie auch jenen Zahn aus.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Die Brackets dieser Zähne stammen aus einer unbekannten Bibliothek: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Diese Datei enthält keine Brackets. Öffnen Sie eine Studie (.zev), in der Brackets auf die Zähne gesetzt sind.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Die Brackets dieser Zähne sind nicht angenommen: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Die Brackets dieser Zähne haben keine Position und werden ausgelassen: %1. Um auch sie zu haben, öffnen Sie eine Studie, in der sie auf ihren Zähnen sitzen.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>Der Oberkiefer hat keine Brackets.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>Der Unterkiefer hat keine Brackets.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Die Brackets dieser Zähne sind nicht auf dem Modell: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Die Brackets sind bereits Teil der Modelle. Öffnen Sie die Studie (.zev), in der sie auf die Zähne gesetzt sind.</translation>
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
        <translation>Die Objekte des Falls; die angehakten werden angezeigt</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Macht das gewählte Objekt durchsichtig</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Transparenz</translation>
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
        <translation>Pinsel</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Bereich mit dem Pinsel markieren</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Pinselbreite einstellen</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Pinselgröße:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Auswahl aufheben</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Auswahl umkehren</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Auswahl abschneiden</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>3D-Netz
optimieren</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Die Zahl der Dreiecke verringern</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Kleine lose Objekte entfernen</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Ränder glätten</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Kleine Löcher füllen</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Reste
autom.
löschen
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Kleine Objekte entfernen, kleine Löcher füllen und Ränder glätten</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Kleine Löcher werden gefüllt...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Ränder werden geglättet...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Umranden Sie mit Rechtsklicks auf dem Scan, was bleiben soll, und schließen Sie die Linie mit einem doppelten Rechtsklick</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Auf den gewählten Kiefern ist nichts ausgewählt, was abgeschnitten werden könnte. Schließen Sie eine Kontur mit einem doppelten Rechtsklick.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Lage der hinteren Ebene</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Mit der hinteren Ebene schneiden</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Lage der Sockelebene des oberen Modells</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Mit der Sockelebene des oberen Modells schneiden</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Lage der Sockelebene des unteren Modells</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Mit der Sockelebene des unteren Modells schneiden</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Mit allen Ebenen schneiden</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Drehung der hinteren Ebene</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Neigung der oberen und der unteren Sockelebene</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Drehungen</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Schneiden</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Die andere Seite abschneiden</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Schnitt mit der roten Ebene...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Schnitt mit der blauen Ebene...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Schnitt mit der grünen Ebene...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Ein Doppelklick stellt die Ebene wieder gerade</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Schneiden mit allen Ebenen...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Schneiden</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Modell schneiden</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>JIGS oben</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Name der Datei der oberen JIGS</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>JIGS unten</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Name der Datei der unteren JIGS</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>XML-Bericht</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Name der Datei mit der Liste der Brackets</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>JIGS exportieren</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>JIGS und Bericht schreiben</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Die Dateien kommen in diesen Ordner:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>„%1“ ist kein einfacher Dateiname.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Zwei Dateien würden „%1“ heißen.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Diese Dateien gibt es schon. Ersetzen?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fehler beim Exportieren der Datei</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>Es gibt noch keine JIGS: Nur der Bericht wurde geschrieben.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Die Dateien wurden in diesen Ordner geschrieben:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Ordner...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Einen anderen Ordner für die Dateien wählen</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Der Oberkiefer hat keine JIGS für seine Brackets, wie sie jetzt sind.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>Der Unterkiefer hat keine JIGS für seine Brackets, wie sie jetzt sind.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Die Datei „%1“ im Ordner passt nicht zu ihnen.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Diese gehören zu Brackets, die seitdem geändert wurden, und werden gelöscht:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Diese Datei ist veraltet, lässt sich aber nicht löschen:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>STL-Datei wird exportiert...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Oberes Modell</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Name des oberen Modells zum Hochladen</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Unteres Modell</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Name des unteren Modells zum Hochladen</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Modelle hochladen</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Modelle zur Umwandlung hochladen</translation>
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
Neuer
Fall
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Einen neuen Fall beginnen</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Es gibt kein Modell zum Hochladen.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Bitte geben Sie jedem Modell einen Namen.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Möchten Sie diese Modelle hochladen (%1)? %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fehler beim Exportieren der Datei</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Modelle hochladen und mit ihnen als diagnostische Modelle weiterarbeiten</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>Auf „%1“ steht noch „%2“. Um das zu ändern, gehen Sie einen Schritt zurück und prägen Sie den Text neu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>„%1“ ist nicht hohl: Hinter den Wänden war kein Platz für einen Hohlraum.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>„%2“ ist nicht in „%1“ geprägt.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>„%1“ kam schon mit einer Beschriftung, daher ist „%2“ nicht eingeprägt.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>„%1“ ist hohl und hat kein Ablaufloch.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>„%1“ ist nicht hohl: Hinter der Wand war kein Platz für ein Ablaufloch.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>Frühere Modelle mit diesem Barcode liegen im Ordner „upload“ und bleiben dort:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Schon hochgeladen und seitdem nicht geändert:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>„%1“ hat keinen Platz für eine Beschriftung, daher ist „%2“ nicht eingeprägt.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Modellname</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Name des Modells zum Hochladen</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Modelle hochladen</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Den Fall zur Fertigung hochladen</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Neuer
Fall
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Einen neuen Fall beginnen</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 ist bereits vorhanden und enthält vielleicht einen anderen Fall.
Möchten Sie die Datei ersetzen?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fehler beim Exportieren der Datei</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Es gibt kein Modell zum Hochladen.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Dieser Fall ist schon hochgeladen.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Möchten Sie den Fall trotzdem hochladen?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Bitte geben Sie dem Modell einen Namen.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Um die Zähne neu auszuschneiden, gehen Sie von Schritt %1 aus noch einmal weiter.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>„%1“ hat keinen Sockel, der andere Kiefer aber hat einen.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>In Modell B hat „%1“ nicht seinen neuen Sockel. Klicken Sie in Schritt %2 auf „Segmentierung“, um die Zähne neu auszuschneiden.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Die Zähne von Modell B sind nicht mehr ausgeschnitten. Klicken Sie in Schritt %1 auf „Segmentierung“, um sie neu auszuschneiden.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>In Modell B hat „%1“ nicht seinen neuen Sockel.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Oberes Modell</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Unteres Modell</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Laden</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Beide Modelle laden</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Datei wählen...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Datei</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Bitte wählen Sie die Dateien!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Barcode des Falls</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Barcode</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Zugang zu den Umwandlungen</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Info</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Hinweise ein/aus</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Automatik ein/aus</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Einst.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Automatik einrichten</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Videoanleitung</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Fehler</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Bitte geben Sie zuerst den Barcode ein!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Ein Barcode wurde gescannt, während ein Fenster kam oder ging, und nicht ganz gelesen. Bitte scannen Sie ihn noch einmal.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Der Barcode „%1“ wurde gescannt, aber in dieser Arbeit gibt es kein Feld dafür.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Die Bibliotheken des Bracketkatalogs</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Gewählten Satz setzen</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Die Brackets der gewählten Bibliothek auf alle Zähne setzen</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentierung</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>„Ja“ holt die Konturen zurück, um die Zähne neu auszuschneiden.
„Nein“ lässt die Zähne, wie sie sind.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Die Kiefer haben sich seit Beginn der Segmentierung geändert.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Die Markierungen dieser Zähne haben sich geändert, seit sie ausgeschnitten wurden: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Die Zähne kamen bereits ausgeschnitten, ohne Konturen, um sie neu auszuschneiden. Sie bleiben daher, wie sie sind.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Tiefziehmodell erzeugen</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Jeden Kiefer mit seinen Brackets vereinigen</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Sollen sie auch gedruckt werden?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Modelle bis zum ersten Zahnkontakt schieben</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Durchdringung verhindern</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Kleinster Abstand zwischen den Zähnen von Ober- und Unterkiefer</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Kleinster Abstand</translation>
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
        <translation>Die Schnitte berechnen</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Links - Rechts</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Vorn - Hinten</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Oben - Unten</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Die hintere Ebene schneidet rechts (vom Patienten aus) einen Zahn von „%1“ an.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Die hintere Ebene schneidet links (vom Patienten aus) einen Zahn von „%1“ an.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Handarbeit ginge verloren</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Dieser Schritt beginnt noch einmal mit „%1“, wie es vorher war. Was die späteren Schritte gemacht haben, wird danach wiederholt. Was Sie seither von Hand geändert haben, kann nicht wiederholt werden und ginge verloren.
Möchten Sie fortfahren?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Was in Schritt %1 markiert ist, ist nicht abgeschnitten und bliebe an den Modellen.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Möchten Sie fortfahren?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Der Arbeitsspeicher reicht nicht aus.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Fehlgeschlagen: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Fehler</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Schritt %1 wurde geändert, nachdem „%2“ gedrückt war. Drücken Sie noch einmal darauf, sonst bleiben die Modelle, wie sie sind.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Schritt %1 hat die Sockel nicht geschnitten, die Modelle behalten sie also ganz.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Das Programm kann die Zähne dort schließen, wo ihr Scan endet. Möchten Sie ohne die fehlenden Teile fortfahren?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>„%2“ ist mit den jetzigen Einstellungen von Schritt %1 nicht gelungen, die Modelle sind also wie vorher. Ändern Sie den Schritt und drücken Sie noch einmal darauf, oder arbeiten Sie mit ihnen weiter.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Schritt %1 hat den Sockel von „%2“ nicht geschnitten, dieses Modell behält ihn also ganz.</translation>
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
        <translation>Schneiden</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Kegel</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Die Konturen der Zähne berichtigen</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Zusammenhängende Zähne trennen</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentierung</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Jeden Zahn entlang seiner Kontur ausschneiden</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Das Modell entlang der gelben Kontur durchschneiden</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Kontur löschen</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Die gelbe Kontur verwerfen</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Kleine Objekte
entfernen</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Die abgeschnittenen Teile entfernen</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Konturen werden vorbereitet...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Warnung</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Ein Kegel schließt jeden ausgeschnittenen Zahn anstelle seiner Wurzel. Ziehen Sie an der Achse des gewählten Zahns, um ihn zu neigen.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Kein Zahn hat eine Kontur, daher kann keiner ausgeschnitten werden.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Gehen Sie einen Schritt zurück und markieren Sie die Zähne, oder gehen Sie direkt zum letzten Schritt, um den Fall ohne getrennte Zähne zu exportieren.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Die Zähne sind schon ausgeschnitten.
Möchten Sie ihre Konturen zurückholen, um sie zu korrigieren und die Zähne neu auszuschneiden?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Neigung links/rechts</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Drehung anterior/posterior</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Drehung links/rechts</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Sagittale Bewegung</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Transversale Bewegung</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Bewegung auf/ab</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Auto-Ansicht</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Automatische Ansicht beim Drehen und Verschieben ein/aus</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Drehung</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Drehung/Verschiebung verwerfen</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Drehung/Verschiebung übernehmen</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Verschiebung</translation>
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
        <translation>A
l
l
e

M
i
t
t
e</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Beide Kiefer in die Mitte schieben</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation>M
i
t
t
e</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Beide Kiefer entlang der gewählten Achse zentrieren</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Feine Schritte entlang der gewählten Achse</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>JIGS erzeugen</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>JIGS erzeugen, die jedes angenommene Bracket halten</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Die Dicke der JIGS über dem höchsten Höcker, in Millimetern</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>JIGS-Höhe</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>JIGS werden erzeugt...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Fehler beim Erzeugen der JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>Die JIGS konnten nicht erzeugt werden</translation>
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
        <translation>Unerwartete Antwort des SMTP-Servers:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Die Nachricht konnte nicht gesendet werden</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Nachricht gesendet</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Es gibt eine neuere Version, %1, aber das Programm, das sie installiert, startet nicht.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Sie wird installiert, sobald Sie Velmora geschlossen haben.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>Grad</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Drehung</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Verschiebung</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Unbekannte Kiru-Modelldatei</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Die Modelldatei ist abgeschnitten.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Die Modelldatei enthält mehr Dreiecke, als ein Fall haben kann.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Unterkiefer</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Oberkiefer</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Ausgeschnittene untere Zähne</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Ausgeschnittene obere Zähne</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Duplikat</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Zahn 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Zahn 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Zahn 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Zahn 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Zahn 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Zahn 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Zahn 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Zahn 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Zahn 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Zahn 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Zahn 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Zahn 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Zahn 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Zahn 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Zahn 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Zahn 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Zahn 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Zahn 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Zahn 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Zahn 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Zahn 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Zahn 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Zahn 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Zahn 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Zahn 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Zahn 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Zahn 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Zahn 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Zahn 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Zahn 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Zahn 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Zahn 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Unbekannter Zahn</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Ausgangsposition</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Manuelles Set-up</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>Version</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Blau</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Koralle</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Grau</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Grün</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Limette</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Magenta</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Kastanienbraun</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Marineblau</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Oliv</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Orchidee</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Rosa</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Pflaume</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Purpur</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Rot</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Silber</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Tomate</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Türkis</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Violett</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Gelb</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Weiß</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>ZEV-Datei laden</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Bitte laden Sie Ihre ZEV-Datei vom Datenträger</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Prüfen, ob alle Brackets angenommen sind</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Angenommene Brackets sind grün. Um ein Bracket zu verschieben, klicken Sie es an und ziehen Sie an seinen Pfeilen oder Ringen; ist es angenommen, klicken Sie zuerst auf „Bracket annehmen“, das gibt es frei. Nehmen Sie es wieder an, wenn es richtig sitzt.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>JIGS erzeugen</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>JIGS prüfen</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Bitte vergewissern Sie sich, dass die JIGS richtig sind</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>JIGS exportieren</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Bitte wählen Sie einen Ordner und legen Sie die Dateinamen fest</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Einstellungen</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Modell prüfen</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Richtige Okklusion einstellen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Richtige Okklusion einstellen&lt;/u&gt;&lt;br&gt;Stellen Sie die gewünschte Kieferrelation ein und schließen Sie bei Bedarf den Abstand mit der Schaltfläche „Modelle bis zum ersten Zahnkontakt schieben“&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;&lt;br&gt;Arbeitskopie speichern mit Strg + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Lage von Ober- und Unterkiefer im Raum einstellen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Lage von Ober- und Unterkiefer im Raum einstellen.&lt;/u&gt;&lt;br&gt;Von vorn gesehen muss der Oberkiefer über dem Unterkiefer stehen, mit den Frontzähnen zu Ihnen und waagerechten Kauflächen. Davon hängen spätere Schritte ab, vor allem die Sockel. Steht ein Kiefer falsch, sagt das Bedienfeld, wie er zu drehen ist. Das Häkchen übernimmt, was Sie gedreht und verschoben haben, und die Felder beginnen wieder bei 0; das Kreuz nimmt es zurück.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;&lt;br&gt;Arbeitskopie speichern mit Strg + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Bereich der Sockel festlegen</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Messungen</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Konturen für die Segmentierung der Zähne erzeugen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Konturen für die Segmentierung der Zähne erzeugen&lt;/u&gt;&lt;br&gt;Die Konturen entstehen automatisch aus den Punkten von Schritt 6.&lt;br&gt;&lt;br&gt;Fehlerhafte Konturen berichtigen:&lt;br&gt;- Wählen Sie den Reiter „Kontur“ und den gewünschten Zahn im Schema,&lt;br&gt;formen Sie die Kontur um, indem Sie Punkte auf dem Modell mit der linken Maustaste ziehen&lt;br&gt;oder&lt;br&gt;löschen Sie die Kontur mit „Entfernen“, klicken Sie mindestens 4 Punkte der geplanten Kontur an (rechte Maustaste) und dann auf „Erzeugen“&lt;br&gt;&lt;br&gt;Sind um die Zähne Löcher oder verbinden Brackets oder ein Draht die Zähne, trennen Sie sie im Reiter „Schneiden“:&lt;br&gt;- legen Sie mit 1 - 3 Rechtsklicks eine Schnittkontur an (sie erscheint gelb) und klicken Sie auf „Schneiden“&lt;br&gt;bei Bedarf&lt;br&gt;löschen Sie unerwünschte abgeschnittene Teile des Modells mit „Kleine Objekte entfernen“&lt;br&gt;&lt;br&gt;„Kegel“: Ein Kegel schließt jeden ausgeschnittenen Zahn anstelle seiner Wurzel. Ziehen Sie an der Achse des gewählten Zahns, um ihn zu neigen.&lt;br&gt;&lt;br&gt;Segmentierung starten&lt;br&gt;mit der Schaltfläche „Segmentierung“. Ein weiterer Klick holt die Konturen zurück.&lt;br&gt;&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;&lt;br&gt;Arbeitskopie speichern mit Strg + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Objekte prüfen</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Bitte vergewissern Sie sich, dass alle Objekte richtig sind</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Anatomische Punkte auf dem Modell berichtigen</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Modelle in STL-Dateien umwandeln</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Die Arbeit an einem neuen Fall beginnen</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Bereich der Aligner-Arbeitsmodelle für den 3D-Druck festlegen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Bereich der Aligner-Arbeitsmodelle für den 3D-Druck festlegen&lt;/u&gt;&lt;br&gt;Zwei Ebenen sind vorgeschlagen. Ein Rechtsklick auf einen Kiefer versetzt dessen Ebene. Klicken Sie dann auf „Schneiden“: Der Wechsel zum nächsten Schritt schneidet nicht, und ungeschnittene Modelle brauchen viel mehr Harz.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Arbeitsmodelle mit 3D-Text auf den Sockeln kennzeichnen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Arbeitsmodelle mit 3D-Text auf den Sockeln kennzeichnen&lt;/u&gt;&lt;br&gt;Schreiben Sie einen Text, der das Modell kennzeichnet.&lt;br&gt;Stellen Sie Größe und Tiefe des Textes ein.&lt;br&gt;Zeigen Sie die Stelle des Textes mit der rechten Maustaste.&lt;br&gt;Die folgenden Modelle der Reihe werden automatisch fortlaufend nummeriert.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Aligner-Parameter einstellen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Aligner-Parameter einstellen&lt;/u&gt;&lt;br&gt;Größte Bewegung und Drehung eines Zahns in einer Stufe.&lt;br&gt;Größter geplanter IPR-Wert.&lt;br&gt;Erzeugen Sie die Stufen mit „Stufen erzeugen“ oder gehen Sie zum nächsten Schritt.&lt;br&gt;Die Stufen entstehen nach den eingestellten Parametern. Das kann etwas dauern.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Zahnbewegungen anpassen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Lage von Ober- und Unterkiefer im Raum einstellen.&lt;/u&gt;&lt;br&gt;Von vorn gesehen muss der Oberkiefer über dem Unterkiefer stehen, mit den Frontzähnen zu Ihnen und waagerechten Kauflächen. Davon hängen spätere Schritte ab, vor allem die Sockel. Steht ein Kiefer falsch, sagt das Bedienfeld, wie er zu drehen ist. Das Häkchen übernimmt, was Sie gedreht und verschoben haben, und die Felder beginnen wieder bei 0; das Kreuz nimmt es zurück.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Modell für das Anfügen der Sockel vorbereiten</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Sockel an die Modelle anfügen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Sockel an die Modelle anfügen&lt;/u&gt;&lt;br&gt;Die senkrechte rote Linie zeigt die Richtung der Mittellinie.&lt;br&gt;Zwei Linien hinten an den Modellen zeigen die Richtungen der Sockel, die angefügt werden.&lt;br&gt;Zeigen die Linien nach oben (wie die Zähne), verwenden Sie „Richtung umkehren“.&lt;br&gt;Klicken Sie auf „Sockel anfügen“.&lt;br&gt;- die Taste „W“ zeigt das 3D-Netz&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;&lt;br&gt;Ist der Modus „Auto“ eingeschaltet, können die übrigen Schritte (5 - 9) nach den Einstellungen automatisch ausgeführt werden.&lt;br&gt;&lt;br&gt;Sie können auch direkt zu Schritt 9 gehen und die Modelle ohne Bearbeitung zur Umwandlung hochladen.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Mit Ebenen schneiden</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Sockel nach Ihrem Entwurf beschneiden&lt;/u&gt;&lt;br&gt;Legen Sie die Lage der Ebenen fest; sie schneiden unnötige Teile der Modelle ab.&lt;br&gt;Schneiden Sie mit der gewählten Ebene oder mit allen zugleich: der Wechsel zum nächsten Schritt schneidet nicht.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Hohles Modell erzeugen</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Löcher schneiden, wenn hohle Modelle erzeugt werden</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Modelle mit 3D-Text auf den Sockeln kennzeichnen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Modelle mit 3D-Text auf den Sockeln kennzeichnen&lt;/u&gt;&lt;br&gt;Schreiben Sie für jedes Modell den passenden Text.&lt;br&gt;Stellen Sie die Größe des Textes ein.&lt;br&gt;Zeigen Sie die Stelle des Textes mit der rechten Maustaste.&lt;br&gt;Klicken Sie auf „3D-Text prägen“. Gehen Sie dann zum nächsten Schritt.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>THERMAL-Modell erzeugen</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Tiefziehmodell exportieren</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Bitte vergewissern Sie sich, dass das Modell richtig ist</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Bearbeitet</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Auswahl nach Kontur...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Zahn:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Zahn: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Phantom)</translation>
    </message>
    <message>
        <source>implant</source>
        <translation>Implantat</translation>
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
        <translation>Zahnhöhen</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Symmetrie</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>PAR-Index</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Punkt zu Punkt</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Strecke</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Segmentfläche</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Winkel</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Punkt zu Ebene</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Bezugspunkt</translation>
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
        <translation>Hilfslinie</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Sagittalebene</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Frontalebene</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Horizontalebene</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>Versatz</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Anamnese</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Diagnose</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Objekt</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Modell prüfen&lt;/u&gt;&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;&lt;br&gt;Sie können auch direkt zu Schritt 10 gehen und die Modelle ohne Bearbeitung zur Umwandlung hochladen.&lt;br&gt;&lt;br&gt;Arbeitskopie speichern mit Strg + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Bereich der Sockel festlegen&lt;/u&gt;&lt;br&gt;Legen Sie in der Frontalansicht die obere und die untere Ebene fest (Rechtsklick auf das obere Modell, wahlweise auch auf das untere)&lt;br&gt;Legen Sie in der Okklusalansicht die hintere Ebene fest (Rechtsklick auf das obere oder untere Modell)&lt;br&gt;&lt;br&gt;&lt;u&gt;Sockel erzeugen&lt;/u&gt;&lt;br&gt;Mit der Schaltfläche „Sockel anfügen“.&lt;br&gt;&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;&lt;br&gt;Arbeitskopie speichern mit Strg + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Hohles Modell erzeugen&lt;/u&gt;&lt;br&gt;Für den 3D-Druck ist es sehr nützlich, das Modell innen auszuhöhlen.&lt;br&gt;Das kann beim Drucken viel Material sparen.&lt;br&gt;Stellen Sie die Wandstärke des Modells ein [mm].&lt;br&gt;Klicken Sie auf „Aushöhlen“.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;&lt;br&gt;Ist der Modus „Auto“ eingeschaltet, können die übrigen Schritte (7 - 9) nach den Einstellungen automatisch ausgeführt werden.&lt;br&gt;&lt;br&gt;Sie können auch direkt zu Schritt 9 gehen und die Modelle ohne Bearbeitung zur Umwandlung hochladen.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Löcher schneiden, wenn hohle Modelle erzeugt werden&lt;/u&gt;&lt;br&gt;Durch die Löcher fließt beim 3D-Druck die Flüssigkeit ab. Sie gehören in die Sockel unter den&lt;br&gt;Hohlräumen.&lt;br&gt;Stellen Sie Radius und Tiefe der Löcher ein.&lt;br&gt;Zeigen Sie die Stellen der Löcher mit der rechten Maustaste.&lt;br&gt;[Löcher markieren: Rechtsklick, verschieben: ziehen, löschen: Maus + Strg]&lt;br&gt;Klicken Sie auf „Löcher schneiden“.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn alles fertig ist.&lt;br&gt;&lt;br&gt;Ist der Modus „Auto“ eingeschaltet, können die übrigen Schritte (8 - 9) nach den Einstellungen automatisch ausgeführt werden.&lt;br&gt;&lt;br&gt;Sie können auch direkt zu Schritt 9 gehen und die Modelle ohne Bearbeitung zur Umwandlung hochladen.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Tiefziehmodell prüfen</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Frühere Konvertierungen herunterladen&lt;/u&gt;&lt;br&gt;Klicken Sie auf die Wolke und melden Sie sich an Ihrem Konto an.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Produktionsdienst&lt;/u&gt;&lt;br&gt;Der Uploader sendet die Dateien und sagt Ihnen, wenn es gelungen ist. Er braucht eine Internetverbindung und vorausbezahltes Guthaben.&lt;br&gt;Warten Sie auf die E-Mail mit dem Link zu den Konvertierungen.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS sind eine Schiene für den 3D-Druck: Sie bringt die Brackets an ihren Platz auf den Zähnen. Klicken Sie auf „JIGS erzeugen“. Nur angenommene, also grüne Brackets werden von ihr gehalten.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Einen neuen Fall beginnen&lt;/u&gt;&lt;br&gt;Geben Sie den Barcode des Falls ein.&lt;br&gt;Öffnen Sie den Scan des Oberkiefers in der oberen Liste und den des Unterkiefers in der unteren. Ein Kiefer genügt. Eine Arbeitskopie lässt sich in beiden Listen öffnen.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn Sie fertig sind.&lt;br&gt;&lt;br&gt;&lt;u&gt;Einstellungen&lt;/u&gt;&lt;br&gt;Die Glühbirne schaltet die Hinweise ein und aus, die erscheinen, wenn die Maus auf einem Bedienelement ruht.&lt;br&gt;Strg + S speichert in jedem Schritt eine Arbeitskopie.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Anatomische Punkte auf dem Modell markieren&lt;/u&gt;&lt;br&gt;Sie dienen der Segmentierung der Zähne und der automatischen Analyse.&lt;br&gt;Wenn Sie beides nicht brauchen, gehen Sie direkt zum letzten Schritt: Ohne Markierungen können die Zähne nicht ausgeschnitten werden.&lt;br&gt;Ein Rechtsklick markiert einen Punkt, Ziehen mit der linken Taste dreht das Modell, und Tab geht zum nächsten Zahn.&lt;br&gt;Ein Zahn gilt als fehlend und ist rot, bis er markiert ist. Einen Zahn, den es nicht gibt, übergehen Sie mit Tab. Ein Doppelklick auf einen markierten Zahn im Diagramm macht ihn wieder zu einem fehlenden.&lt;br&gt;Orange bedeutet, dass etwas gegen die Markierungen eines Zahns spricht: Zeigen Sie im Diagramm auf ihn, um zu sehen, was.&lt;br&gt;&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn Sie fertig sind.&lt;br&gt;&lt;br&gt;Strg + S speichert eine Arbeitskopie</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Anatomische Punkte korrigieren&lt;/u&gt;&lt;br&gt;Passen Sie die vorher markierten Punkte an, wenn nötig.&lt;br&gt;An einzelnen Zähnen geht das viel genauer.&lt;br&gt;Ziehen Sie die Punkte des gewählten Zahns mit der linken Maustaste. Tab geht zum nächsten Zahn.&lt;br&gt;Ein Doppelklick auf einen Zahn im Diagramm kennzeichnet ihn als fehlend (rot) oder wieder als vorhanden.&lt;br&gt;&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn Sie fertig sind.&lt;br&gt;&lt;br&gt;Strg + S speichert eine Arbeitskopie</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Den Fall exportieren&lt;/u&gt;&lt;br&gt;Legen Sie den Namen des Falls fest.&lt;br&gt;Klicken Sie auf „Modelle hochladen“. Der Fall wird in den Ordner „models“ geschrieben und noch einmal in „upload“ für den Produktionsdienst.&lt;br&gt;Mit „Neuer Fall“ beginnen Sie den nächsten Fall.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Einen neuen Fall beginnen&lt;/u&gt;&lt;br&gt;Öffnen Sie ein ZEV-Ortho-Modell mit fertigem Set-up und mit Attachments, falls welche geplant sind.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn Sie fertig sind.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Die Bewegungen der Zähne anpassen&lt;/u&gt;&lt;br&gt;Die Tabellen unten zeigen:&lt;br&gt;grünes Quadrat - der Zahn bewegt sich so weit, wie der Grenzwert erlaubt&lt;br&gt;hellgrünes Quadrat - er bewegt sich weniger&lt;br&gt;rotes Quadrat - er bewegt sich über 5 % mehr als der Grenzwert. In einem neuen Plan ist das die letzte Stufe eines Zahns: Sie nimmt bis zu 20 % mehr, damit keine winzige übrig bleibt&lt;br&gt;gelber Punkt - IPR nötig, innerhalb des Grenzwerts&lt;br&gt;oranger Punkt - IPR nötig, über dem Grenzwert&lt;br&gt;Die Bewegung eines Zahns ändern Sie in seiner Spalte:&lt;br&gt;- ein Quadrat mit der linken Maustaste in eine andere Stufe ziehen&lt;br&gt;- mehrere Quadrate mit Umschalt + linker Taste auswählen oder mit gehaltener rechter Taste&lt;br&gt;- ausgewählte Quadrate mit Strg + linker Taste oder mit gehaltener mittlerer Taste beschleunigen oder bremsen&lt;br&gt;- die Maus auf einem Quadrat ruhen lassen, um seine Werte zu sehen&lt;br&gt;- mit einem Rechtsklick auf ein Quadrat oder auf die Nummer des Zahns seine Bewegung auf alle Stufen verteilen oder wiederherstellen (oder mit Alt + rechter und Alt + linker Taste)&lt;br&gt;- mit einem Rechtsklick neben die Quadrate den Tabellen den ganzen Platz geben oder die Kiefer zurückholen&lt;br&gt;&lt;br&gt;Die Fenster oben zeigen:&lt;br&gt;- in Blau die IPR, die in dieser Stufe nötig ist&lt;br&gt;- in Rot die größte IPR der ganzen Behandlung&lt;br&gt;&lt;br&gt;Was zu tun ist:&lt;br&gt;Passen Sie die Bewegungen in den Tabellen an.&lt;br&gt;Verschieben Sie einen Zahn ein wenig, nur in den mittleren Stufen, wenn Zähne sich überschneiden oder zu viel IPR brauchen. Ein Rechtsklick auf den Zahn vergrößert das Fenster, ein weiterer verkleinert es wieder.&lt;br&gt;Der Knopf neben „Bauen“ speichert eine Übersicht der Stufen als PDF zum Drucken.&lt;br&gt;Klicken Sie auf „Bauen“, um die Arbeitsmodelle des Plans zu bauen, oder gehen Sie zum nächsten Schritt.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Modelle exportieren&lt;/u&gt;&lt;br&gt;Prüfen Sie die Modelle aller Stufen: Wählen Sie sie in den Listen oder mit den Pfeiltasten darunter.&lt;br&gt;Klicken Sie auf „Modelle hochladen“. Alle Modelle werden in eine zip-Datei im Ordner „upload“ geschrieben. Nur der Produktionsdienst kann sie lesen.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Einen neuen Fall beginnen&lt;/u&gt;&lt;br&gt;Geben Sie den Barcode des Falls ein.&lt;br&gt;Öffnen Sie den Scan des Oberkiefers in der oberen Liste und den des Unterkiefers in der unteren. Ein Kiefer genügt.&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn Sie fertig sind, oder gleich zum letzten, um die Modelle ohne Bearbeitung zu exportieren.&lt;br&gt;&lt;br&gt;&lt;u&gt;Einstellungen&lt;/u&gt;&lt;br&gt;Die Glühbirne schaltet die Hinweise ein und aus, die erscheinen, wenn die Maus auf einem Bedienelement ruht.&lt;br&gt;Ist „Auto“ eingeschaltet, führt die Schaltfläche mit den Pfeilen im Kreis ab Schritt 3 die Schritte aus, die unter „Einst.“ angekreuzt sind.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Klicken Sie auf „Tiefziehmodell erzeugen“. Sind einige Brackets nicht angenommen, werden Sie gefragt, ob sie auch gedruckt werden sollen.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Modelle exportieren&lt;/u&gt;&lt;br&gt;Legen Sie die Namen der Dateien fest.&lt;br&gt;Klicken Sie auf „Modelle hochladen“. Jedes Modell wird in den Ordner „upload“ geschrieben: als stl-Datei, die Sie drucken können, und als stlx-Datei für den Produktionsdienst.&lt;br&gt;Mit „Neuer Fall“ beginnen Sie den nächsten Fall.&lt;br&gt;„#2“: Modelle hochladen und mit ihnen als diagnostische Modelle weiterarbeiten.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Die Modelle für ihre Sockel vorbereiten&lt;/u&gt;&lt;br&gt;- Markieren Sie, was nicht gebraucht wird, und schneiden Sie es ab.&lt;br&gt;[Kontur: Umranden Sie mit Rechtsklicks auf dem Scan, was bleiben soll, und schließen Sie die Linie mit einem doppelten Rechtsklick. Markiert wird, was außerhalb liegt.]&lt;br&gt;[Pinsel: Ziehen mit der linken Taste markiert, mit Strg markiert es weiter, mit Alt hebt es die Markierung auf.]&lt;br&gt;- Entfernen Sie kleine lose Teile.&lt;br&gt;- Glätten Sie die Ränder.&lt;br&gt;- Füllen Sie kleine Löcher.&lt;br&gt;[„Reste autom. löschen“ macht die letzten drei.]&lt;br&gt;&lt;br&gt;Gehen Sie zum nächsten Schritt, wenn Sie fertig sind.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Eine Modelldatei kann nicht den ganzen Fall aufnehmen. Verloren ginge:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Modell wird geladen...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Modell wird gespeichert...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>angehängte Dateien</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>Patientendaten</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>Daten, die dieses Programm nicht kennt</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>zusätzliche Modelle</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>das CT-Volumen</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>Einträge der geöffneten Datei, die zu nichts im Fall gehören</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>weitere Felder in den Datensätzen der geöffneten Datei</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>was vor dem ersten Modell der geöffneten Datei stand</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Eine Studiendatei kann nicht den ganzen Fall aufnehmen. Verloren ginge:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Die Modelldatei enthält mehr Objekte, als ein Fall haben kann.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Abschnitt %1 der Modelldatei ist beschädigt.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>nicht angegeben</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>Das CT wurde dem Fall hinzugefügt.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Patient: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Datum: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Größe: %1 × %2 × %3 Voxel</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voxel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Übergangene Dateien: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Die Dateien geben die Lage ihrer Schichten nicht an: Das Volumen ist vielleicht gespiegelt.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>CT wird geladen</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Diese Datei endet ohne den Abschnitt, der sonst der letzte ist. Wenn sie beim Kopieren oder Senden abgeschnitten wurde, fehlt ein Teil des Falls: Bitte prüfen Sie, ob alles da ist.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Die Modelle in dieser Datei sind nicht die, mit denen ihr übriger Inhalt gespeichert wurde. Eines kann fehlen, und was mit ihnen geplant war, ist weggelassen: Bitte prüfen Sie, ob alles da ist.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Die Modelle in dieser Datei sind nicht die, mit denen sie gespeichert wurde. Eines kann fehlen oder doppelt da sein: Bitte prüfen Sie, ob alles da ist.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Diese Datei ist nicht mehr so, wie sie gespeichert wurde, und ein Teil des Falls kann fehlen: Bitte prüfen Sie, ob alles da ist.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Bewahren Sie die Dateien des CT auf, damit Sie es im ersten Schritt wieder laden können.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>seine Gingivapunkte scheinen auf der Krone zu liegen</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>%1 ist auf derselben Krone markiert</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>er steht auf der falschen Seite von %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>zwischen ihm und %1 ist Platz für einen Zahn</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>er ist auf der anderen Kieferseite markiert</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>er ist ungewöhnlich breit</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>er ist ungewöhnlich schmal</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>nicht alle seine Punkte sind an ihrem Platz</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>ein Ende seiner Breite liegt auf der Gingiva</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>er scheint %1 zu sein</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>er ist breiter als markiert</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Videoanleitung</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Dieses Video ist nicht installiert:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Hochladen bestätigen</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Bestätigen</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Diese Dateien dieses Falls sind veraltet. Möchten Sie sie löschen?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Das Programm wird gestartet. Bitte warten...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Die Einstellungsdatei ist in Zeile %1 beschädigt. Was dort und dahinter steht, wird nicht benutzt.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Sie bleibt als %1 erhalten</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Ihre Einstellungen sind gerade nicht erreichbar:
%1
Sie bleiben, wie sie sind. Diesmal beginnt das Programm mit den Standardeinstellungen.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Ihre Einstellungen können nicht gespeichert werden:
%1
Das nächste Mal würde das Programm mit den früheren beginnen.</translation>
    </message>
</context>
</TS>
