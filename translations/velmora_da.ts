<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="da" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Pakker modellerne...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>»%1« kan ikke forbindes med modellen.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Snitplanet efterlader intet af modellen.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Der kan ikke dannes bogstaver af mærkningen »%1«.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Modellen ville ikke være lukket.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Der er ikke hukommelse nok.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>»%1« ville knække af modellen. Gå tilbage til planerne, og placér denne kæbes plan længere fra tænderne.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Overkæbens tænder peger ikke nedad, så dens modeller kan ikke få en plan sokkel. Drej kæberne i det program, der har lavet dette set-up, og åbn det igen.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Underkæbens tænder peger ikke opad, så dens modeller kan ikke få en plan sokkel. Drej kæberne i det program, der har lavet dette set-up, og åbn det igen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>»%1« er ikke hel på modellen: tanden ligger i gingiva, eller planet skærer den. Kontrollér dens position på dette trin og denne kæbes plan.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Planerne skærer kronerne på disse tænder: %1. Placér dem nærmere soklen med et højreklik, og skær igen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>»%1« ville knække af modellen: Denne kæbes gingiva når ikke hen til den. Kontrollér dens position på dette trin, eller scan kæben med mere gingiva omkring denne tand.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Med bogstaverne i »%1« ville tænder knække af modellen. Gå tilbage til mærkningen, og gør dem mindre dybe, eller placér dem et andet sted med et højreklik.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>En del uden tænder ville kun hænge i en tynd skal og knække af. Gå tilbage til planerne, og flyt denne kæbes plan en millimeter eller to.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Overkæben i dette set-up er hul, så dens modeller kan ikke få en sokkel. Lav set-uppet ud fra scanningen eller en massiv model.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Underkæben i dette set-up er hul, så dens modeller kan ikke få en sokkel. Lav set-uppet ud fra scanningen eller en massiv model.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Begge kæber i dette set-up har den samme scanning. Lav set-uppet igen med den rigtige scanning for hver af dem.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Kæberne i dette set-up ser ud til at være byttet om: de midterste tænder i underkæben er bredere end dem i overkæben. Lav i så fald set-uppet igen med den rigtige scanning for hver af dem.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Mærkningen »%1« ligger ikke på soklen. Gå tilbage til mærkningen, og placér den med et højreklik, eller gør den mindre.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>En tand, der blev siddende i gingiva i patientens højre side, ville blive skåret over eller knække af. Gå tilbage til planerne, og placér denne kæbes plan længere fra tænderne.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>En tand, der blev siddende i gingiva i patientens venstre side, ville blive skåret over eller knække af. Gå tilbage til planerne, og placér denne kæbes plan længere fra tænderne.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Ved siden af disse tænder står gingiva, kind eller en tand, der ikke blev skåret ud, højere end dem: %1. En aligner passer måske ikke dér. Hvis det er en tand, så lav set-uppet igen, og skær den også ud, så gingiva omkring den bliver beskåret. Hvis det er gingiva eller kind, så skær det af scanningen, og lav set-uppet igen.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Det, der står bag disse tænder, synker med dem som gingiva, men kan være en tand: %1. Hvis det er en tand, så lav set-uppet igen, og skær den også ud.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Kæberne i dette set-up hælder, så deres modeller er meget højere i den ene side end i den anden. For at ændre det skal du dreje kæberne i det program, der har lavet dette set-up, og åbne det igen.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Ved siden af disse tænder står en tand, der ikke blev skåret ud, og gingiva eller kind er højere end den: %1. En aligner passer måske ikke dér. Lav set-uppet igen, og skær også den tand ud, så gingiva omkring den bliver beskåret.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Aksial</translation>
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
        <translation>Største flytning og rotation pr. trin skal være større end 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Disse grænser ville kræve mere end %1 trin. Tillad en større flytning eller rotation.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Øvre udgangsposition</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Øvre aligner - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Nedre udgangsposition</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Nedre aligner - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Der er ikke hukommelse nok.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Der kan ikke tages aftryk.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Holderen til et bracket når ikke resten.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Holderne til brackets kan ikke forbindes med resten.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>De ville falde fra hinanden.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>De øvre JIGS kan ikke dannes.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>De nedre JIGS kan ikke dannes.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Kontrollér disse tænder: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Danner JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>Højden af JIGS skal ligge mellem %1 og %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Der er ikke valgt nogen kæbe.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Okklusalplanet kan ikke findes. JIGS kræver begge kæber i sammenbid.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Punkterne til JIGS ligger på én linje.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>Kataloget har intet bracket eller ingen holder til disse tænder: %1. Deres bibliotek er ukendt her.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Ingen bracket i de valgte kæber er godkendt.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>De valgte kæber har ingen brackets.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>JIGS til en kæbe alene dannes efter dens egne tænder: punkterne på en fortand og på en kindtand i hver side skal være markeret.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Kæberne i dette studie står ikke oprejst eller vender ikke fremad. Drej dem i det program, der har lavet studiet, og åbn det igen.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Gingiva eller en nabotand er i vejen for holderen til et bracket. Flyt bracketet væk derfra, eller frigiv bracketet med endnu et klik på &quot;Godkend bracket&quot;.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>En bracket sidder ved siden af sin tand: %1. Flyt den tilbage på tanden, eller frigiv bracketet med endnu et klik på &quot;Godkend bracket&quot;.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Linje</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Filen kan ikke åbnes.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Filen er hverken en scanning, en sag eller en DICOM-fil.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>DICOM-filen er beskadiget eller ufuldstændig.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Filen er big endian. Eksportér serien som little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Filen er komprimeret med RLE. Eksportér serien ukomprimeret.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Filen er komprimeret med JPEG med tab. Eksportér serien ukomprimeret.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Filen er komprimeret med JPEG 2000. Eksportér serien ukomprimeret.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Komprimeringen er ukendt. Eksportér serien ukomprimeret.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Pixels af denne type kan ikke læses.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Filen indeholder intet snit.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Filen angiver ikke sine pixels størrelse og placering.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Snittene har forskellig retning eller pixelstørrelse.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Snittene har ikke samme afstand: nogle mangler eller er dobbelte.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Der er ikke hukommelse nok til volumenet.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Fjerner små objekter...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Små objekter</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>%1 trekanter fjernet</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Søger efter huller...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Fjern objekt</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Vil du virkelig fjerne </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Beregner okklusion...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Opdeler objektet...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Danner bracketsæt...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Danner XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Kontrollerer kollisioner
mellem tænderne</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Disse tænders brackets er fra et ukendt bibliotek: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Der er ingen brackets at føje til modellerne.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Disse tænder har ingen gingiva at stå i: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Disse tænder eller deres brackets rører ikke modellen: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Brackets kan ikke forenes med »%1«.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Danner model til termoformning...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Advarsel</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Farvelægger...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Konturen er allerede dannet</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Sæt mindst 4 punkter</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Danner tandkontur...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: konturen omslutter ikke en tand. Træk i dens punkter, eller fjern den, og sæt dem i rækkefølge rundt om tanden.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Skærer...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Modellen kunne ikke skæres langs denne kontur.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentering...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Tilføjer kegler...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Tænderne kunne ikke skæres ud. Intet er ændret.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Disse konturer er åbne eller krydser sig selv. Ret eller fjern dem; intet er ændret.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Keglerne kunne ikke tilføjes. Intet er ændret.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Disse blev ikke til selvstændige lukkede objekter. »Fortryd« henter konturerne tilbage.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Danner holder...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Optimering af 3D-nettet</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Trekanter før: %1
Trekanter efter: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Alt i orden</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Nettet er korrekt!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Fejl i nettet</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Nettet er ikke korrekt. Kontrollér de fejlbehæftede kanter</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Beregner kollisioner...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>»%1« ville ikke længere være en lukket model.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Der kan ikke dannes en lukket model af »%1«. Kontrollér dens position og soklens retning, eller skær de flossede dele af kanten af.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>»%1« er allerede hul.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Der kan ikke dannes bogstaver af »%1«.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Teksten »%1« kan ikke forbindes med sin model.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Teksten »%1« rører ikke sin model. Placér den med et højreklik.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Føjer tekst til objektet...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Optimerer net...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>to objekter af samme del, som bliver til ét</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>dele af den ældre fil, som dette program ikke læser</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Overkæben ligger på siden. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Underkæben ligger på siden. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Begge kæber ligger på siden. Drej dem i trin %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Overkæben hælder for meget. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Underkæben hælder for meget. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Begge kæber hælder for meget. Drej dem i trin %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Overkæben vender ikke fremad. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Underkæben vender ikke fremad. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Ingen af kæberne vender fremad. Drej dem i trin %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° om %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> og </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>»%1« er ikke lukket.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>»%1« kan ikke længere ændres: filen indeholder ikke den tidligere model.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Der går et hul gennem »%1«. Kontrollér planernes position, og om scanningen har huller.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>Overfladen på »%1« skærer sig selv. Kontrollér dens position, eller skær de flossede dele af kanten af.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Trekanterne i »%1« er for store til at vise alle tænderne. Eksportér scanningen igen med en finere opløsning.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>»%1« indeholder begge kæber. Indlæs hver af dem fra sin egen fil.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>»%1« er så tynd, at tænder ville knække af. Fortryd snittet, og placér planerne længere fra tænderne.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Bogstaverne i »%1« går gennem væggen. Fortryd dem, og gør dem mindre dybe, eller placér dem et andet sted med et højreklik.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>En tand i »%1« har i patientens højre side et hul, der er for stort til at blive lukket i tandens form. Scan tanden igen, eller fortryd snittet, hvis du har skåret i den.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>En tand i »%1« har i patientens venstre side et hul, der er for stort til at blive lukket i tandens form. Scan tanden igen, eller fortryd snittet, hvis du har skåret i den.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Tænderne viser ikke, hvor forsiden er. Hvis den smalle ende af soklen ikke ligger der, skal du dreje kæberne 180° om Z i trin %1 og lave deres sokler på ny.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>»%1« blev drejet %2°, efter at den fik sin sokkel. Drej den tilbage i trin %3, eller lav dens sokkel på ny.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>»%1« er en tynd skal, ligesom en krone eller en aligner. Hvis det er scanningen af en kæbe, skal du eksportere den fra scanneren igen som en overflade uden tykkelse.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Kæberne er ikke i okklusion: den ene ligger ved siden af den anden, i den eller langt fra den, eller den er vippet i forhold til den. Indstil deres okklusion i trin 3, og lav deres sokler på ny.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Fortryd snittet i trin 5, og placér dets planer længere væk.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Kontrollér kæbens og planernes position.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>En tand i »%1« er skåret over eller dækket i patientens højre side.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>En tand i »%1« er skåret over eller dækket i patientens venstre side.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>Kæbekammen på »%1« er skåret, hvor den ikke har tænder.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Meget af det, der ligger mellem tænderne på »%1«, mangler.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>»%1« rager %2 mm ud over sin scanning.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Overkæben står skævt på sin sokkel. Drej den i trin %2: %1. Lav derefter dens sokkel på ny.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Underkæben står skævt på sin sokkel. Drej den i trin %2: %1. Lav derefter dens sokkel på ny.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Begge kæber står skævt på deres sokler. Drej dem i trin %2: %1. Lav derefter deres sokler på ny.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>I scanningen af »%1« rager noget %2 mm ud over tænderne, for eksempel kind eller tunge. Skær det af scanningen, eller scan kæben igen.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Begge kæber har den samme scanning. Indlæs den rigtige for hver af dem.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>»%1« har et hulrum, som intet hul når. Placer et under det, og gør det dybt nok.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Tænderne i »%1« har rødder. Eksportér kæben uden dem, eller indlæs dens scanning.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>»%1« ville kun stå på en lille del af sin sokkel. Skær det af, der hænger under den, eller placér soklens plan tættere på tænderne.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Eller er det scanningen af okklusionen? Indlæs i så fald scanningen af selve kæben.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Et afløbshul i »%1« går gennem væggen. Fortryd det, og placér det et andet sted med et højreklik.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Bagsiderne af de to sokler er forskudt %1 mm for hinanden, så modeller, der står på dem, viser en forkert okklusion. Lav soklerne på ny i trin 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Kæberne er ikke i okklusion, så det bageste plan efterlader %1 mm tom plade bag »%2«. Indlæs dem i okklusion eller en ad gangen.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>Der er hverken tænder eller en kæbekam i »%1«. Indlæs scanningen af en kæbe.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Overkæben vender på hovedet. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Underkæben vender på hovedet. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Begge kæber vender på hovedet. Drej dem i trin %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Overkæben vender på hovedet. Er det scanningen af underkæben, så indlæs den som underkæbe. Ellers drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Underkæben vender på hovedet. Er det scanningen af overkæben, så indlæs den som overkæbe. Ellers drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Begge kæber vender på hovedet. Er de byttet om, så indlæs dem omvendt. Ellers drej dem i trin %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Kæberne er byttet om: hver af dem har den andens form. Indlæs scanningerne omvendt.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>»%1« er indlæst som overkæbe, men har form som en underkæbe. Er det en underkæbe, så indlæs den som sådan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>»%1« er indlæst som underkæbe, men har form som en overkæbe. Er det en overkæbe, så indlæs den som sådan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>»%1« slutter midt i en tand i patientens venstre side. Scan hele tanden, eller skær resten af den af scanningen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>»%1« slutter midt i en tand i patientens højre side. Scan hele tanden, eller skær resten af den af scanningen.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>De sidste tænder i »%1« blev ikke scannet helt og er lukket af programmet. Det gør ikke noget, medmindre du har brug for dem.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Den sidste tand i »%1« i patientens venstre side blev ikke scannet helt og er lukket af programmet. Det gør ikke noget, medmindre du har brug for den.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Den sidste tand i »%1« i patientens højre side blev ikke scannet helt og er lukket af programmet. Det gør ikke noget, medmindre du har brug for den.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Overkæben ligger ikke fladt på sin sokkel. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Underkæben ligger ikke fladt på sin sokkel. Drej den i trin %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Begge kæber ligger ikke fladt på deres sokler. Drej dem i trin %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Tænder i »%1« hænger ved siden af soklen. Skær de flossede dele af kanten på dens scanning.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Tænder i »%1« hænger ved siden af soklen. Fortryd den, og sæt dens punkter i begge ender af tandbuen og på fortænderne.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Undersiden af »%1« er ikke plan, så den ville vippe. Placér soklens plan tættere på tænderne.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>»%1« har en tynd del foran, som ville knække af. Skær de flossede dele af kanten på dens scanning.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>»%1« har en tynd del i patientens højre side, som ville knække af. Skær de flossede dele af kanten på dens scanning.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>»%1« har en tynd del i patientens venstre side, som ville knække af. Skær de flossede dele af kanten på dens scanning.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Et afløbshul i »%1« åbner kun en sprække af hulrummet. Fortryd det, og placér det et andet sted med et højreklik.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Tænderne i »%1« er hulninger: Det er et aftryk, eller trekanterne vender indad. Eksportér den som en kæbe fra scannerens program.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Modellerne har allerede deres brackets.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Øvre model med brackets</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Nedre model med brackets</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Nogle bogstaver i »%1« ligger ved siden af soklen eller over et hul i den. Fortryd dem, og skriv en kortere tekst, gør dem mindre, eller placér dem et andet sted med et højreklik. Med en tom tekst forbliver modellen uden.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Kæberne blev flyttet %1 mm i forhold til hinanden, efter at de fik deres sokler. Kontrollér deres okklusion i trin 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Hvis kæberne ikke er i okklusion, når de er drejet, så indlæs dem i okklusion eller en ad gangen.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Noget, som patienten har bidt i, f.eks. silikone, dækker tænder i den ene kæbe. Scan denne kæbe uden det.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>»%1« blev kun scannet ovenfra, så sider af tænderne mangler. Scan modellen fra flere sider.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Tænderne i »%1« blev ikke scannet ned til tandkødet i patientens højre side. Scan dem også fra siden dér.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Tænderne i »%1« blev ikke scannet ned til tandkødet i patientens venstre side. Scan dem også fra siden dér.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Modellerne kan ikke lukkes: det, der rager op ved siden af tænderne i »%1«, for eksempel tandkød, kind eller en scanbody, holder dem %2 mm fra hinanden. Skær det af scanningen, eller scan kæben igen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>»%1« blev drejet %2°, efter at den fik sin sokkel. Lav dens sokkel på ny i trin %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Fortryd det, der blev skåret af i hånden.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>For at skære noget af skal du markere det med penslen i trin 3 og klikke på »Skær det markerede af«.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>For at beskære en scanning skal du indlæse den under »Arbejdsmodeller til 3D-print«, skære den der i trin 3 og gemme en arbejdskopi (Ctrl+S). Den kan indlæses her.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>»%1« består af flere stykker, der ikke hænger sammen. Skær de løse af, eller scan kæben på ny i ét stykke.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Der er ingen gul kontur at skære langs. Højreklik ved siden af en tand, indtil der vises en.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Konturerne af disse tænder går hen over en krone eller ned i hullet ved siden af. »Fortryd« henter dem tilbage: træk deres punkter ned til gingivaranden.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>»%1« har ikke plads til et hulrum bag vægge på %2 mm. Gør væggene tyndere, eller fortsæt med modellen, som den er.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Uden denne drejning ville den stå lige.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Disse tænders brackets ligger delvis i tandkødet, og en skinne holder dem ikke godt: %1. Åbn et studie, hvor de sidder tættere på bidekanterne.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Planerne ligger for tæt på tænderne i »%1«: En del af modellen mangler eller ville knække af.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Disse tænders brackets sidder halvt uden for dem: %1. Åbn et studie, hvor de sidder på deres tænder.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Skær det af scanningen, der ligger ved siden af tænderne, f.eks. læbe eller kind, og kontrollér kæbens placering.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Planerne efterlader intet af »%1«. Centrér kæberne, eller flyt planerne.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>»%1« falder fra hinanden. Flyt det gule plan væk fra tænderne, eller fjern de løse dele.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Soklen på »%1« kan ikke lukkes. Kontrollér kæbernes og planernes position.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>»%1« er hul og kan ikke få en anden sokkel. Indlæs den scanning, den er lavet af, eller fortsæt med den sokkel, den har.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Soklen erstatter en stor del af gingiva på »%1«. Flyt det gule plan væk fra tænderne.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>»%1« er savet op i enkelte tænder og kan ikke få en anden sokkel. Indlæs den scanning, den er lavet af, eller fortsæt med den sokkel, den har.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Tænderne i denne model er skåret ud, så den kan ikke få en ny sokkel. Indlæs de scanninger, den er lavet af.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Tænderne i denne model er skåret ud, så den kan ikke få en ny sokkel. Vælg &quot;%1&quot; på listen over modeller.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Filen kan ikke læses.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Der er ikke hukommelse nok til denne model.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Filen har ikke det format, som navnet angiver.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Filhovedet kan ikke forstås.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Et tal mangler eller er skrevet forkert.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Dette hører ikke til her.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>En flade nævner et hjørne, som filen ikke har.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Filen slutter for tidligt.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>Filhovedet lover mere, end filen indeholder.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Antallet af trekanter passer ikke til filens størrelse.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Grupperne er indlejret for dybt.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Modellen har for mange trekanter.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Filen indeholder ingen trekanter.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Ingen trekant i filen har brugbare koordinater.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Linje %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Byte %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Denne model er %1 mm lang, og det kan ikke være en kæbe. Måske bruger filen en anden enhed.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Modellen eller en del af den ligger i denne anden fil.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Kasser, ekstruderinger og lignende udelades: kun net læses.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Tænder i denne fil blev scannet to gange, og de to scanninger stemmer ikke overens. Modellen har den yderste overflade af dem begge, så disse tænder kan være for store. Indlæs en fil med kun én scanning af dem.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Ingen model er indlæst</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Beregner alignernes afstande</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Beregner trin</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Beregner </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> øvre trin </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> nedre trin </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Ingen tænder</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Ingen alignere</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Intet set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Beregner stripping for </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Intet objekt fundet</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>Om</translation>
    </message>
    <message>
        <source>version</source>
        <translation>version</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Vores websted: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Lukker dette vindue</translation>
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
        <translation>Boreskabelon</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Log ud</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Glemmer adgangskoden</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Dato</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Hent</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Husk mig</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Log ind</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Brugernavn</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>Din kontos e-mailadresse</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Adgangskode</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Indtil programmet afsluttes</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Viser, hvad tjenesten har fremstillet til denne konto</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Serveren svarede ikke i tide.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Adgangskoden er forkert.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Brugernavnet er forkert.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Der opstod en ukendt fejl under forespørgslen.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Der er ikke sat nogen produktionstjeneste op.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Serveren kan ikke bevise sin identitet. Intet er sendt til den.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Ingen produktionstjeneste er sat op: indstillingerne angiver ingen brugbare nøgler</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Fejl i forbindelsen til serveren</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Tjenesten har afvist uploadkontoen</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Serverfejl. Kontakt support</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Behandlingsforløb</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Anvend på begge kæber</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Anvend på overkæben</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Anvend på underkæben</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Valg af modeller til behandling</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Arbejdsmodeller
til 3D-print</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Fremstilling af arbejdsmodellen: fra den rå scanning til en model klar til 3D-print.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Diagnostiske
modeller</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Fremstilling af en ortodontisk model efter ZEV-Ortho-standarden: fra arbejdsmodel til fuldstændige diagnostiske data.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Indirekte bonding
med JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Danner JIGS ud fra en ZEV-Ortho-model med brackets: en 3D-printet skinne, der bringer brackets på plads på tænderne.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Indirekte bonding
ved termoformning</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Forberedelse af en arbejdsmodel med placerede brackets til 3D-print på grundlag af den diagnostiske ZEV-Ortho-model.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Planlægning
af alignere</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Planlægning af trinene i en alignerbehandling og fremstilling af arbejdsmodeller til 3D-print på grundlag af den diagnostiske ZEV-Ortho-model.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Begynd det valgte arbejde</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Afslut programmet</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Der findes en automatisk kopi</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Vi beklager, at programmet gik ned sidst. Dit arbejde er sikret i den automatiske kopi. Vil du gendanne det?
Klik på »Ja« for at indlæse det og arbejde videre.
Klik på »Nej« for at slette det.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Fejl ved indlæsning</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Den automatiske kopi kan ikke indlæses. Den er bevaret som
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Den sag, der var åben, da programmet sluttede, er gemt. Vil du fortsætte med den?
»Nej« sletter den.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc beholder sagen til næste start.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Andre uafsluttede sager:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modeller og sager (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>CT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Alle filer (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Fortryd</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Gentag</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Set forfra</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Set bagfra</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Set fra venstre</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Set fra højre</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Set ovenfra</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Set nedefra</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Vis overkæben</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Vis begge kæber</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Vis underkæben</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Den model i sagen, som vises</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Model %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A er den scannede sag, B kopien med adskilte tænder</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Angiv mindste tandafstand</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Angiv distal stripping (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Angiv mesial stripping (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Afstand:</translation>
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
        <translation>Fjern</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Tag denne model ud af sagen</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Fil: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Tilføj CT</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Vælg én fil fra en CT til denne sag</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Overkæbe</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Underkæbe</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Skift sprog</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Programmets sprog</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Anvend</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Brug det valgte sprog</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Annuller</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Behold sproget</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Længde</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>alle punkter er markeret; Tab går videre</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>markér den faciale gingivarand</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>markér den linguale gingivarand</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>markér incisalkanten</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>markér den faciale cuspis</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>markér den linguale cuspis</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>markér den anden ende</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>markér den første ende</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>markér punktet mellem de centrale incisiver</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Tand %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Måling %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Godkend bracket</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Godkend alle</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Godkendte brackets er grønne. Er de ikke det, så godkend dem manuelt.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Godkend den valgte bracket, eller frigiv den til rettelse</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Godkend alle brackets, hvor de sidder</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Dan</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Fjern</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Punkter der flyttes</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Før den valgte tands kontur gennem de satte punkter</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Fjern den valgte tands kontur for at sætte en ny</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Hvor mange punkter på hver side der følger det, som trækkes</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Tand %1. Et dobbeltklik markerer den som manglende eller som til stede igen.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Tand %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Tandbuens længde fra linjen mellem de første præmolarer</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Tandbuens bredde mellem tænderne %1</translation>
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
        <translation>Fordel bevægelsen af tand %1 over alle trin</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Gendan bevægelsen af tand %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Mellem %1 og %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (øvre)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (nedre)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Vis eller skjul et billede fra sagen</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Billeder</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Dobbeltklik på et billede for at vise det</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Dette billede kan ikke læses.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Opsætning af autotilstand</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Fjern små objekter</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Fyld små huller</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Udjævn kanter</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Tilføj sokkel</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Skær med planer</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Udhul</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Skær huller</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Skær 3D-tekst</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Upload modeller</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>»Auto« udfører de afkrydsede trin
og stopper ved det første uden kryds.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Trin %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>Nej, tilbage</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Ja, fortsæt</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Målinger</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Kontrollér, at alle
målinger er korrekte</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Fortsæt med tænderne, som de er markeret</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Tilbage til markering af tænderne</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Anatomiske punkter på tand %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Bredde af tand %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Ikke alle punkter på disse tænder er markeret: %1.</translation>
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
        <translation>Trinets overskrift</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Trinets beskrivelse</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>HJÆLP</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Trin %1 af %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Gå til startskærmen</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Gå til første trin - indlæs modeller</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Gå til forrige trin</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Gå til næste trin</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Udfør trinene automatisk</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Gå til sidste trin - upload</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Åbn manualen ved dette trin</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>HJÆLP</translation>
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
        <translation>Luk sagen?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Vil du virkelig lukke denne sag?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Gem modelfilen som</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Modelfil (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 findes allerede.
Vil du erstatte den?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Fejl ved gemning</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Fejl under gemning af modelfilen</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Søger efter huller...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Der er ingen sag at gemme.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Vis hele hjælpen til dette trin</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Reparation</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Tasten T har repareret modellerne. Udfyldte huller: %1. »Fortryd« tager det tilbage.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Tasten T udfylder huller i modellerne. Der er ingen.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Bracket på tand %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Fejl ved indlæsning</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Fejl under indlæsning af filen</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>CT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>En anden scanning</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Er det scanningen af en anden patient?
»Ja« begynder en ny sag. »Nej« beholder denne sag, men ikke det, der blev gjort på den tidligere scanning af denne kæbe.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Fjern</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Det, der blev gjort på denne kæbe, forsvinder med den og kan ikke hentes tilbage.
Vil du fjerne den?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Stregkode</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Der er allerede filer fra en sag med denne stregkode:
%1
Vil du erstatte dem?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Alt arbejde på den går tabt, undtagen det, der er gemt som arbejdskopi (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Denne sag har stregkoden »%1«, men »%2« blev indtastet, før den blev åbnet.
Skal dens stregkode være »%2« fra nu af?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Stregkoden »%1« er ikke den, som denne sag havde.
Er det den næste patients? »Ja« begynder en ny sag med den, »Nej« giver den til denne sag.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Er det scanningen af en anden patient?
»Ja« begynder en ny sag. »Nej« føjer den til denne sag.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Rapporten kunne ikke skrives.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Ingen model er sendt til behandling</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Eksportér objekt</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Filen er eksporteret</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Bekræft, at du vil uploade »%1«</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Filen »%1« er allerede eksporteret og venter på upload. Kontrollér internetforbindelsen.
Vil du uploade den igen?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Filen »%1« er allerede uploadet. Se i din indbakke. Kontakt support ved problemer.
Vil du uploade den igen?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Objektet er eksporteret. Sluk ikke computeren, før næste meddelelse vises.
Se i din indbakke inden for den næste time</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Eksporten er færdig</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Eksportfejl</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fejl under eksport af filen</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Eksporterer STLX-fil til upload...</translation>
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
        <translation>Ingen model er indlæst</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Ingen gemte positioner</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Ingen tænder</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>En kæbe kan højst have %1 modeller.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Overkæben har ingen gingiva.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>Underkæben har ingen gingiva.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Sagen har endnu ingen trin.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Sammenføjer</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Hukommelsesfejl</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Fejl under tildeling af hukommelse</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Vis</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Afslut</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Skjul</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Arbejdet fortsætter</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Tekst på den øvre model</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Tekst på den nedre model</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Øvre tekst:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Nedre tekst:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Skær 3D-tekst</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Skær 3D-tekst</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Indstil tekstens højde</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Indstil tekstens dybde</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Størrelse</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Dybde</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Skærer tekst...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Tilføj sokkel (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Dan soklerne helt:
1 - Skær med gul
2 - Ekstrudér
3 - Skær bagtil
4 - Tilføj sokkel
5 - Luk sokler</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Det bageste plans position</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Soklens snitlinje efter planet</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Soklens snitlinje, som kan redigeres med punkter</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Skær med gul</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Skær kun modellen langs konturen</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Ekstrudér</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Ekstrudér kun modellerne</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Skær bagtil</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Skær kun med det bageste plan</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Tilføj sokkel</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Tilføj kun soklerne</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Luk sokler</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Luk kun soklerne</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Soklerne kunne ikke tilføjes.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Skær med gul</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Skær med kontur</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Kontrollér de nye modeller, før du går videre.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Skær huller</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Skær huller</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Indstil hullernes radius</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Indstil hullernes dybde</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Placér huller
automatisk</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Fordel hullerne automatisk</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Ryd
huller</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Fjern hullerne</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Radius</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Dybde</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Danner huller...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>»%1« har ingen plads til sådanne huller, der kun ville åbne hulrummet. Prøv en anden radius eller dybde.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Modellerne har intet lukket hulrum, så de behøver ingen huller.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Udhul</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Udhul</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Indstil tykkelsen</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Tykkelse</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Udhuler...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Tilføj sokkel</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Tilføj modellens sokkel</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Vend
retning
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Vend soklens retning</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>»%1« ligger ikke omkring midtlinjen. Centrér den i positioneringstrinnet.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Soklen til »%1« kræver tre punkter: i begge ender af tandbuen og på fortænderne.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Danner sokkel...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>»%1« har endnu ingen sokkel. Næste trin kræver, at alle modeller er lukkede.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Den ene kæbe har endnu ingen sokkel. Vælg den ovenfor, og klik på &quot;Tilføj sokkel&quot;.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Hent sagerne fra din konto</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Vis videovejledningen</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Denne model har ingen adskilte tænder. Alignere kræver en sag med set-up.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Åbn en sag med set-up for at fortsætte.</translation>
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
        <translation>Modeller af overkæben</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Modeller af underkæben</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Forrige model</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Næste model</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Upload modeller</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Upload modellerne fra alle trin</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Der er ingen modeller af den nuværende plan. Gå et trin tilbage, og byg dem.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Bekræft, at du vil uploade arbejdet</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fejl under eksport af filen</translation>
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
        <translation>Flyt tænderne fra udgangs- til slutposition</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Udgangsposition</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Slutposition</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Alignerparametre</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Maks. flytning pr. trin [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Maks. rotation pr. trin [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Maks. stripping [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Alignertrin:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Dan trin</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Overkæbe: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> trin</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Underkæbe: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Disse tænder har ingen referencepunkter, så deres bevægelse kan ikke deles i trin: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Ingen tand flytter sig fra sin startposition til sin slutposition. Vælg en model med set-up i trin 1.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Trinene er ændret i hånden. Disse ændringer ville gå tabt.
Vil du fortsætte?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Skær</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Skær med planerne</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Nulstil snittet</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Det øvre plan rammer ikke gingiva. Placér det med et højreklik.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Det nedre plan rammer ikke gingiva. Placér det med et højreklik.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Men alignere passer ikke dér, hvor en tand ikke blev scannet.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Bogstavernes størrelse</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Bogstavernes dybde</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Hver mærkning begynder med det</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Patientnummer</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Størrelse</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Dybde</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Skærer tekst...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Bogstaverne i »%1« går gennem soklen. Gør dem mindre dybe, eller placér mærket et andet sted med et højreklik.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Mærkningen »%1« ligger ikke på soklen. Placér den med et højreklik, forkort den, eller gør bogstaverne mindre.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Mærkningerne begynder med »%1« fra navnet »%2«. Andre patienter kan have det samme: skriv patientnummeret i trin %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Mærkningerne begynder med »%1« fra navnet »%2«. Andre patienter kan have det samme: skriv patientnummeret.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Navn og dato</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Annuller</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Sagens navn:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Udgangsposition</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Slutposition</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Overkæbens trin</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Underkæbens trin</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Overkæbe</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Underkæbe</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Overkæbens trin</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Underkæbens trin</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Begge</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Begge kæbers trin</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Forrige trin for begge kæber</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Næste trin for begge kæber</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Tilføj række</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Tilføj et trin, hvor ingen tand flyttes</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Fjern tomme</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Fjern de sidste trin, hvor ingen tand flyttes</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Beregn stripping</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Mål alle kontakter i alle trin</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Byg</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Byg alignermodellerne</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Gem og dan PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Gem som ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Gem PDF-fil som</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>PDF-fil (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Gem modelfilen som</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Modelfil (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Fejl ved gemning</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Fejl under gemning af modelfilen</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>Ingen tand i overkæben flyttes i disse trin: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>Ingen tand i underkæben flyttes i disse trin: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 i trin %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Disse tænder flyttes eller drejes mere, end grænserne for et trin tillader: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Disse tænder flytter sig ind i en tand, der ikke blev skåret ud, eller ind i gingiva, og den del mangler i deres modeller: %1. Flyt dem kortere, eller lav set-uppet igen, og skær også den tand ud.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Disse tænders brackets er fra et ukendt bibliotek: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Denne fil har ingen brackets. Åbn et studie (.zev), hvor der sidder brackets på tænderne.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Brackets på disse tænder er ikke accepteret: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Disse tænders brackets har ingen position og udelades: %1. For også at få dem med skal du åbne et studie, hvor de sidder på deres tænder.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>Overkæben har ingen brackets.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>Underkæben har ingen brackets.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Brackets til disse tænder er ikke på modellen: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Brackets er allerede en del af modellerne. Åbn studiet (.zev), hvor de sidder på tænderne.</translation>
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
        <translation>Sagens objekter; de afkrydsede vises</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Lader dig se gennem det valgte objekt</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Gennemsigtighed</translation>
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
        <translation>Pensel</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Markér et område med penslen</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Indstil penslens bredde</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Penselstørrelse:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Ophæv markeringen</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Vend markeringen</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Skær det markerede af</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Optimér
3D-net</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Reducér antallet af trekanter</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Fjern små løse objekter</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Udjævn kanter</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Fyld små huller</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Fjern
rester
auto
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Fjern små objekter, fyld små huller, og udjævn kanter</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Fylder små huller...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Udjævner kanter...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Højreklik på punkter på scanningen rundt om det, der skal blive, og luk linjen med et dobbelt højreklik</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Der er ikke valgt noget på de valgte kæber, som kan skæres af. Luk en kontur med et dobbelt højreklik.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Det bageste plans position</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Skær med det bageste plan</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Position af den øvre models sokkelplan</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Skær med den øvre models sokkelplan</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Position af den nedre models sokkelplan</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Skær med den nedre models sokkelplan</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Skær med alle planer</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Det bageste plans rotation</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Hældning af øvre og nedre sokkelplan</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Rotationer</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Skær</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Skær den anden side af</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Skærer med det røde plan...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Skærer med det blå plan...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Skærer med det grønne plan...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Et dobbeltklik retter planet ud igen</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Skærer med alle planer...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Skær</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Skær modellen</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>Øvre JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Navn på filen med de øvre JIGS</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>Nedre JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Navn på filen med de nedre JIGS</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>XML-rapport</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Navn på filen med listen over brackets</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Eksportér JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Skriv JIGS og rapporten</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Filerne lægges i denne mappe:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>»%1« er ikke et almindeligt filnavn.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>To filer ville hedde »%1«.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Disse filer findes allerede. Skal de erstattes?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fejl under eksport af filen</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>Der er endnu ingen JIGS: kun rapporten er skrevet.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Filerne er skrevet til denne mappe:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Mappe...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Vælg en anden mappe til filerne</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Overkæben har ingen JIGS til sine brackets, som de er nu.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>Underkæben har ingen JIGS til sine brackets, som de er nu.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Filen »%1« i mappen passer ikke til dem.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Disse hører til brackets, der er ændret siden, og bliver slettet:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Denne fil er forældet, men kan ikke slettes:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Eksporterer STL-fil...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Øvre model</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Den øvre models navn til upload</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Nedre model</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Den nedre models navn til upload</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Upload modeller</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Upload modellerne til konvertering</translation>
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
Ny
sag
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Begynd en ny sag</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Der er ingen model at uploade.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Giv hver model et navn.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Bekræft, at du vil uploade %1 modeller: %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fejl under eksport af filen</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Upload modellerne, og fortsæt med dem som diagnostiske modeller</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>På »%1« står der stadig »%2«. Gå et trin tilbage, og skær teksten igen for at ændre det.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>»%1« er ikke hul: bag væggene var der ikke plads til et hulrum.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Teksten »%2« er ikke skåret i »%1«.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>»%1« havde allerede en tekst, så »%2« er ikke skåret ind i den.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>»%1« er hul og har intet afløbshul.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>»%1« er ikke hul: bag væggen var der ikke plads til et afløbshul.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>Tidligere modeller med denne stregkode ligger i mappen upload og bliver der:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Allerede uploadet og ikke ændret siden:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>»%1« har ikke plads til en tekst, så »%2« er ikke skåret ind i den.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Modelnavn</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Modellens navn til upload</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Upload modeller</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Upload sagen til produktion</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Ny
sag
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Begynd en ny sag</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 findes allerede og kan indeholde en anden sag.
Vil du erstatte den?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Fejl under eksport af filen</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Der er ingen model at uploade.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Denne sag er allerede uploadet.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Vil du uploade sagen alligevel?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Giv modellen et navn.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>For at skære tænderne ud på ny skal du gå videre fra trin %1 igen.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>»%1« har ingen sokkel, men den anden kæbe har en.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>I model B har »%1« ikke sin nye sokkel. Klik på »Segmentering« i trin %2 for at skære tænderne ud på ny.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Tænderne i model B er ikke længere skåret ud. Klik på »Segmentering« i trin %1 for at skære dem ud på ny.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>I model B har »%1« ikke sin nye sokkel.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Øvre model</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Nedre model</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Indlæs</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Indlæs begge modeller</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Vælg fil...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Fil</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Vælg filerne!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Sagens stregkode</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Stregkode</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Adgang til konverteringer</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Om</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Tip til/fra</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Autotilstand til/fra</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Opsæt</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Opsætning af autotilstand</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Videovejledning</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Fejl</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Angiv stregkoden først!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>En stregkode blev scannet, mens et vindue kom eller forsvandt, og blev ikke læst helt. Scan den venligst igen.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Stregkoden »%1« blev scannet, men der er intet felt til den i dette arbejde.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Bracketkatalogets biblioteker</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Påsæt valgt sæt</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Sæt det valgte biblioteks brackets på alle tænder</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentering</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>»Ja« henter konturerne tilbage, så tænderne kan skæres ud på ny.
»Nej« lader tænderne være, som de er.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Kæberne er ændret, siden segmenteringen blev begyndt.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Markeringerne på disse tænder er ændret, siden de blev skåret ud: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Tænderne var allerede skåret ud, uden konturer til at skære dem ud på ny, så de bliver, som de er.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Dan termomodel</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Foren hver kæbe med dens brackets</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Skal de også printes?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Skub modellerne til første tandkontakt</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Undgå interferens</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Mindste afstand mellem tænderne i over- og underkæben</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Mindste afstand</translation>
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
        <translation>Beregn snittene</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Venstre - Højre</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>For - Bag</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Op - Ned</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Det bageste plan skærer i en tand i »%1« i patientens højre side.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Det bageste plan skærer i en tand i »%1« i patientens venstre side.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Manuelt arbejde ville gå tabt</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Dette trin begynder forfra med »%1«, som den var før, og det, de senere trin har gjort, gentages derefter. Det, du siden har ændret i hånden, kan ikke gentages og ville gå tabt.
Vil du fortsætte?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Det, der er markeret i trin %1, er ikke skåret af og ville blive på modellerne.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Vil du fortsætte?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Der er ikke hukommelse nok.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Mislykkedes: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Fejl</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Trin %1 blev ændret, efter at der blev trykket på »%2«. Tryk på den igen, ellers forbliver modellerne, som de er.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Trin %1 har ikke skåret soklerne til, så modellerne beholder dem hele.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Programmet kan lukke tænderne, hvor scanningen af dem slutter. Vil du fortsætte uden de manglende dele?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>»%2« lykkedes ikke med trin %1, som det er indstillet nu, så modellerne er, som de var før. Ret trinnet, og tryk igen, eller fortsæt med dem.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Trin %1 har ikke skåret soklen på &quot;%2&quot; til, så denne model beholder den hel.</translation>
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
        <translation>Skær</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Kegler</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Ret tændernes konturer</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Adskil tænder, der hænger sammen</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentering</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Skær hver tand ud langs dens kontur</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Skær modellen igennem langs den gule kontur</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Ryd kontur</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Kassér den gule kontur</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Fjern små
objekter</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Fjern de afskårne dele</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Forbereder konturer...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Advarsel</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>En kegle lukker hver tand, der skæres ud, i stedet for dens rod. Træk i den valgte tands akse for at vippe den.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Ingen tand har en kontur, så ingen kan skæres ud.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Gå et trin tilbage, og markér tænderne, eller gå direkte til sidste trin for at eksportere sagen uden adskilte tænder.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Tænderne er allerede skåret ud.
Vil du have deres konturer tilbage for at rette dem og skære tænderne ud på ny?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Hældning venstre/højre</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Rotation anteriort/posteriort</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Rotation venstre/højre</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Sagittal flytning</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Transversal flytning</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Flytning op/ned</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Autovisning</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Automatisk visning under rotation og forskydning til/fra</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Annullér rotation/forskydning</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Anvend rotation/forskydning</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Forskydning</translation>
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
        <translation>M
i
d
t
e

a
l
l
e</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Flyt begge kæber til midten</translation>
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
d
t
e</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Centrér begge kæber langs den valgte akse</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Små skridt langs den valgte akse</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Dan JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Dan JIGS, der holder hvert godkendt bracket</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Tykkelsen af JIGS over den højeste cuspide, i millimeter</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>JIGS-højde</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Danner JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Fejl ved dannelse af JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>JIGS kunne ikke dannes</translation>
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
        <translation>Uventet svar fra SMTP-serveren:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Beskeden kunne ikke sendes</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Besked sendt</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Der er en nyere version, %1, men programmet, der installerer den, starter ikke.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Den installeres, når du har lukket Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>grader</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Forskydning</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Ukendt Kiru-modelfil</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Modelfilen er afkortet.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Modelfilen indeholder flere trekanter, end en sag kan have.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Underkæbe</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Overkæbe</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Nedre udskårne tænder</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Øvre udskårne tænder</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Kopi</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Tand 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Tand 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Tand 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Tand 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Tand 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Tand 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Tand 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Tand 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Tand 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Tand 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Tand 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Tand 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Tand 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Tand 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Tand 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Tand 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Tand 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Tand 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Tand 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Tand 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Tand 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Tand 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Tand 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Tand 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Tand 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Tand 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Tand 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Tand 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Tand 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Tand 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Tand 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Tand 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Ukendt tand</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Udgangsposition</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Manuelt set-up</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>version</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Blå</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Koral</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Grå</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Grøn</translation>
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
        <translation>Rødbrun</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Marineblå</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Oliven</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Orkidé</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Lyserød</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Blomme</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Lilla</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Rød</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Sølv</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Tomat</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Turkis</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Gul</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Hvid</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Indlæs ZEV-fil</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Indlæs din zev-fil fra disken</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Kontrollér, at alle brackets er godkendt</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Godkendte brackets er grønne. Klik på et bracket, og træk i dets pile eller ringe for at flytte det; er det godkendt, så klik først på »Godkend bracket«, som frigiver det. Godkend det igen, når det sidder rigtigt.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Dan JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Kontrollér JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Kontrollér, at JIGS er korrekte</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Eksportér JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Vælg en mappe, og angiv filnavnene</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Indstillinger</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Kontrollér modellen</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Indstil den rigtige okklusion</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Indstil den rigtige okklusion&lt;/u&gt;&lt;br&gt;Indstil det ønskede forhold mellem kæberne, og luk om nødvendigt afstanden mellem dem med knappen »Skub modellerne til første tandkontakt«&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;&lt;br&gt;Gem en arbejdskopi med ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Indstil over- og underkæbens position i rummet</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Indstil over- og underkæbens position i rummet.&lt;/u&gt;&lt;br&gt;Set forfra skal overkæben stå over underkæben, med fortænderne mod dig og vandrette tyggeflader. Senere trin afhænger af det, især soklerne. Står en kæbe forkert, siger panelet, hvordan den skal drejes. Fluebenet beholder det, du har drejet og flyttet, og felterne begynder igen ved 0; krydset tager det tilbage.&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;&lt;br&gt;Gem en arbejdskopi med ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Angiv soklernes område</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Målinger</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Dan konturer til segmentering af tænderne</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Dan konturer til segmentering af tænderne&lt;/u&gt;&lt;br&gt;konturerne dannes automatisk ud fra punkterne fra trin 6.&lt;br&gt;&lt;br&gt;Rettelse af forkerte konturer:&lt;br&gt;- Vælg fanen »Kontur« og tanden i diagrammet,&lt;br&gt;ret konturen ved at trække punkter på modellen med venstre museknap&lt;br&gt;eller&lt;br&gt;slet konturen med »Fjern«, klik på mindst 4 punkter på den planlagte kontur (højre museknap), og klik derefter på »Dan«&lt;br&gt;&lt;br&gt;Hvis der er huller omkring tænderne, eller brackets eller en tråd forbinder dem, så adskil dem i fanen »Skær«:&lt;br&gt;- dan en skærekontur med 1 - 3 højreklik (den vises med gult), og klik på »Skær«&lt;br&gt;om nødvendigt&lt;br&gt;slet uønskede afskårne dele af modellen med »Fjern små objekter«&lt;br&gt;&lt;br&gt;»Kegler«: En kegle lukker hver tand, der skæres ud, i stedet for dens rod. Træk i den valgte tands akse for at vippe den.&lt;br&gt;&lt;br&gt;Start segmenteringen&lt;br&gt;med knappen »Segmentering«. Et klik til henter konturerne tilbage.&lt;br&gt;&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;&lt;br&gt;Gem en arbejdskopi med ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Kontrollér objekterne</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Sørg for, at alle objekter er korrekte</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Ret de anatomiske punkter på modellen</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Konvertér modellerne til stl-filer</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Begynd arbejdet med en ny sag</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Angiv området for alignernes arbejdsmodeller til 3D-print</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Angiv området for alignernes arbejdsmodeller til 3D-print&lt;/u&gt;&lt;br&gt;To planer er foreslået. Et højreklik på en kæbe flytter dens plan. Klik så på »Skær«: at gå videre skærer ikke i sig selv, og uskårne modeller bruger langt mere resin.&lt;br&gt;Gå til næste trin, når alt er klar</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Mærk arbejdsmodellerne med 3D-tekst på soklerne</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Mærk arbejdsmodellerne med 3D-tekst på soklerne&lt;/u&gt;&lt;br&gt;Skriv en tekst, der identificerer modellen.&lt;br&gt;Indstil tekstens størrelse og dybde.&lt;br&gt;Vis tekstens placering med et højreklik.&lt;br&gt;De følgende modeller i serien nummereres automatisk.&lt;br&gt;Gå til næste trin, når alt er klar.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Indstil alignerparametrene</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Indstil alignerparametrene&lt;/u&gt;&lt;br&gt;Største bevægelse og drejning af en tand i ét trin.&lt;br&gt;Største planlagte IPR-værdi.&lt;br&gt;Dan trinene med »Dan trin«, eller gå til næste trin.&lt;br&gt;Trinene dannes efter de indstillede parametre. Det kan tage lidt tid.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Tilpas tændernes bevægelser</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Indstil over- og underkæbens position i rummet.&lt;/u&gt;&lt;br&gt;Set forfra skal overkæben stå over underkæben, med fortænderne mod dig og vandrette tyggeflader. Senere trin afhænger af det, især soklerne. Står en kæbe forkert, siger panelet, hvordan den skal drejes. Fluebenet beholder det, du har drejet og flyttet, og felterne begynder igen ved 0; krydset tager det tilbage.&lt;br&gt;Gå til næste trin, når alt er klar.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Forbered modellen til tilføjelse af sokler</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Føj sokler til modellerne</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Føj sokler til modellerne&lt;/u&gt;&lt;br&gt;Den lodrette røde linje viser midtlinjens retning.&lt;br&gt;To linjer bag på modellerne viser retningerne for de sokler, der tilføjes.&lt;br&gt;Peger linjerne opad (som tænderne), så brug værktøjet »Vend retning«.&lt;br&gt;Klik på »Tilføj sokkel«.&lt;br&gt;- tasten »W« viser 3D-nettet&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;&lt;br&gt;Når tilstanden »Auto« er slået til, kan de øvrige trin (5 - 9) udføres automatisk efter indstillingerne.&lt;br&gt;&lt;br&gt;Du kan også gå direkte til trin 9 og uploade modellerne til konvertering uden nogen bearbejdning.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Skær med planer</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Tilskær soklerne efter dit projekt&lt;/u&gt;&lt;br&gt;Angiv planernes position; de skærer unødvendige dele af modellerne af.&lt;br&gt;Skær med det valgte plan eller med alle planer på én gang: at gå videre skærer ikke i sig selv.&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Dan en hul model</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Skær huller, hvis der dannes hule modeller</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Mærk modellerne med 3D-tekst på soklerne</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Mærk modellerne med 3D-tekst på soklerne&lt;/u&gt;&lt;br&gt;Skriv en passende tekst til hver model.&lt;br&gt;Indstil tekstens størrelse.&lt;br&gt;Vis tekstens placering med et højreklik.&lt;br&gt;Klik på »Skær 3D-tekst«. Gå til næste trin, når alt er klar.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Dannelse af THERMAL-model</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Eksportér modellen til termoformning</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Sørg for, at modellen er korrekt</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Behandlet</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Vælger efter kontur...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Tand:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Tand: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Fantom)</translation>
    </message>
    <message>
        <source>implant</source>
        <translation>implantat</translation>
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
        <translation>Tandhøjder</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Symmetri</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>PAR-indeks</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Punkt til punkt</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Linjestykke</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Segmentareal</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Vinkel</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Punkt til plan</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Referencepunkt</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Vertikalt overbid</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Horisontalt overbid</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Hjælpelinje</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Sagittalplan</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Frontalplan</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Horisontalplan</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>forskydning</translation>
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
        <translation>&lt;u&gt;Kontrollér modellen&lt;/u&gt;&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;&lt;br&gt;Du kan også gå direkte til trin 10 og uploade modellerne til konvertering uden nogen bearbejdning.&lt;br&gt;&lt;br&gt;Gem en arbejdskopi med ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Angiv soklernes område&lt;/u&gt;&lt;br&gt;Angiv det øvre og det nedre plan i frontalvisningen (højreklik på den øvre model, eventuelt også på den nedre)&lt;br&gt;Angiv det bageste plan i okklusalvisningen (højreklik på den øvre eller nedre model)&lt;br&gt;&lt;br&gt;&lt;u&gt;Dan soklerne&lt;/u&gt;&lt;br&gt;Med knappen »Tilføj sokkel«.&lt;br&gt;&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;&lt;br&gt;Gem en arbejdskopi med ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Dan en hul model&lt;/u&gt;&lt;br&gt;Skal modellen 3D-printes, er det meget nyttigt at gøre den hul indeni.&lt;br&gt;Det kan spare meget materiale under printet.&lt;br&gt;Indstil modellens tykkelse [mm].&lt;br&gt;Klik på »Udhul«.&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;&lt;br&gt;Når tilstanden »Auto« er slået til, kan de øvrige trin (7 - 9) udføres automatisk efter indstillingerne.&lt;br&gt;&lt;br&gt;Du kan også gå direkte til trin 9 og uploade modellerne til konvertering uden nogen bearbejdning.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Skær huller, hvis der dannes hule modeller&lt;/u&gt;&lt;br&gt;Hullerne lader væsken løbe ud under 3D-printet. De skal være i soklerne under hulrummene.&lt;br&gt;Indstil hullernes radius og dybde.&lt;br&gt;Vis hullernes placering med højreklik.&lt;br&gt;[Huller markeres med højreklik, flyttes ved at trække, slettes med mus + ctrl]&lt;br&gt;Klik på »Skær huller«.&lt;br&gt;Gå til næste trin, når alt er klar.&lt;br&gt;&lt;br&gt;Når tilstanden »Auto« er slået til, kan de øvrige trin (8 - 9) udføres automatisk efter indstillingerne.&lt;br&gt;&lt;br&gt;Du kan også gå direkte til trin 9 og uploade modellerne til konvertering uden nogen bearbejdning.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Kontrollér modellen til termoformning</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Hent tidligere konverteringer&lt;/u&gt;&lt;br&gt;Klik på skyen, og log ind på din konto.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Produktionstjeneste&lt;/u&gt;&lt;br&gt;Uploaderen sender filerne og fortæller dig, når det er lykkedes. Den skal bruge en internetforbindelse og forudbetalt kredit.&lt;br&gt;Vent på e-mailen med linket til konverteringerne.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS er en skinne til 3D-print, der bringer brackets på plads på tænderne. Klik på »Dan JIGS«. Den holder kun brackets, der er godkendt og derfor grønne.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Begynd en ny sag&lt;/u&gt;&lt;br&gt;Indtast sagens stregkode.&lt;br&gt;Åbn scanningen af overkæben i den øverste liste og scanningen af underkæben i den nederste. Én kæbe er nok. En arbejdskopi kan åbnes i begge lister.&lt;br&gt;Gå til næste trin, når du er klar.&lt;br&gt;&lt;br&gt;&lt;u&gt;Opsætning&lt;/u&gt;&lt;br&gt;Pæren slår de tip til og fra, der vises, når musen hviler på en kontrol.&lt;br&gt;Ctrl + S gemmer en arbejdskopi i hvert trin.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Markér de anatomiske punkter på modellen&lt;/u&gt;&lt;br&gt;De bruges til segmentering af tænderne og til den automatiske analyse.&lt;br&gt;Har du ikke brug for nogen af delene, så gå direkte til sidste trin: uden markeringer kan tænderne ikke skæres ud.&lt;br&gt;Et højreklik markerer et punkt, træk med venstre knap drejer modellen, og Tab går til den næste tand.&lt;br&gt;En tand regnes som manglende og er rød, indtil den er markeret. Gå forbi en tand, der ikke findes, med Tab. Et dobbeltklik på en markeret tand i diagrammet gør den manglende igen.&lt;br&gt;Orange betyder, at noget taler imod en tands markeringer: peg på den i diagrammet for at se hvad.&lt;br&gt;&lt;br&gt;Gå til næste trin, når du er klar.&lt;br&gt;&lt;br&gt;Ctrl + S gemmer en arbejdskopi</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ret de anatomiske punkter&lt;/u&gt;&lt;br&gt;Justér om nødvendigt de punkter, du markerede før.&lt;br&gt;På adskilte tænder kan det gøres meget mere præcist.&lt;br&gt;Træk den valgte tands punkter med venstre museknap. Tab går til den næste tand.&lt;br&gt;Et dobbeltklik på en tand i diagrammet markerer den som manglende (rød) eller som til stede igen.&lt;br&gt;&lt;br&gt;Gå til næste trin, når du er klar.&lt;br&gt;&lt;br&gt;Ctrl + S gemmer en arbejdskopi</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Eksportér sagen&lt;/u&gt;&lt;br&gt;Angiv sagens navn.&lt;br&gt;Klik på »Upload modeller«. Sagen skrives til mappen »models« og én gang til i »upload« til produktionstjenesten.&lt;br&gt;Begynd en ny sag med »Ny sag«.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Begynd en ny sag&lt;/u&gt;&lt;br&gt;Åbn en ZEV-Ortho-model med et færdigt set-up og med attachments, hvis der er planlagt nogen.&lt;br&gt;Gå til næste trin, når du er klar.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Justér tændernes bevægelser&lt;/u&gt;&lt;br&gt;Tabellerne forneden viser:&lt;br&gt;grønt felt - tanden bevæger sig så langt, som grænsen tillader&lt;br&gt;lysegrønt felt - den bevæger sig mindre&lt;br&gt;rødt felt - den bevæger sig over 5 % mere end grænsen. I en ny plan er det en tands sidste trin: det tager op til 20 % mere, så der ikke bliver et lillebitte trin tilbage&lt;br&gt;gul prik - IPR er nødvendig, inden for grænsen&lt;br&gt;orange prik - IPR er nødvendig, ud over grænsen&lt;br&gt;Sådan ændrer du en tands bevægelse i dens kolonne:&lt;br&gt;- træk et felt til et andet trin med venstre museknap&lt;br&gt;- vælg flere felter med Skift + venstre knap eller ved at holde højre knap nede&lt;br&gt;- gør de valgte felter hurtigere eller langsommere med Ctrl + venstre knap eller ved at holde midterste knap nede&lt;br&gt;- lad musen hvile på et felt for at se dets værdier&lt;br&gt;- højreklik på et felt eller på tandens nummer for at fordele bevægelsen over alle trin eller gendanne den (eller brug Alt + højre og Alt + venstre knap)&lt;br&gt;- højreklik ved siden af felterne for at give tabellerne al pladsen eller hente kæberne tilbage&lt;br&gt;&lt;br&gt;Vinduerne foroven viser:&lt;br&gt;- med blåt den IPR, der er nødvendig i dette trin&lt;br&gt;- med rødt den største IPR i hele behandlingen&lt;br&gt;&lt;br&gt;Handlinger:&lt;br&gt;Justér bevægelserne i tabellerne.&lt;br&gt;Flyt en tand en smule, kun i de midterste trin, hvis tænder overlapper eller kræver for meget IPR. Et højreklik på tanden forstørrer vinduet, et til gør det lille igen.&lt;br&gt;Knappen ved siden af »Byg« gemmer en oversigt over trinene som PDF til udskrift.&lt;br&gt;Klik på »Byg« for at bygge planens arbejdsmodeller, eller gå til næste trin.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Eksportér modellerne&lt;/u&gt;&lt;br&gt;Kontrollér modellerne for alle trin: vælg dem i listerne, eller brug knapperne med pilene.&lt;br&gt;Klik på »Upload modeller«. Alle modeller skrives til én zip-fil i mappen »upload«. Kun produktionstjenesten kan læse dem.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Begynd en ny sag&lt;/u&gt;&lt;br&gt;Indtast sagens stregkode.&lt;br&gt;Åbn scanningen af overkæben i den øverste liste og scanningen af underkæben i den nederste. Én kæbe er nok.&lt;br&gt;Gå til næste trin, når du er klar, eller direkte til det sidste for at eksportere modellerne uden bearbejdning.&lt;br&gt;&lt;br&gt;&lt;u&gt;Opsætning&lt;/u&gt;&lt;br&gt;Pæren slår de tip til og fra, der vises, når musen hviler på en kontrol.&lt;br&gt;Når »Auto« er slået til, udfører knappen med pilene i en cirkel fra trin 3 de trin, der er afkrydset under »Opsæt«.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Klik på »Dan termomodel«. Hvis nogle brackets ikke er accepteret, bliver du spurgt, om de også skal printes.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Eksportér modellerne&lt;/u&gt;&lt;br&gt;Angiv filernes navne.&lt;br&gt;Klik på »Upload modeller«. Hver model skrives til mappen »upload«: som en stl-fil, som du kan printe, og som en stlx-fil til produktionstjenesten.&lt;br&gt;Begynd en ny sag med »Ny sag«.&lt;br&gt;»#2«: Upload modellerne, og fortsæt med dem som diagnostiske modeller.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Gør modellerne klar til deres sokler&lt;/u&gt;&lt;br&gt;- Markér det, der ikke skal bruges, og skær det af.&lt;br&gt;[Kontur: højreklik på punkter på scanningen rundt om det, der skal blive, og luk linjen med et dobbelt højreklik. Det, der ligger udenfor, markeres.]&lt;br&gt;[Pensel: træk med venstre knap for at markere, med Ctrl for at markere mere, med Alt for at fjerne markeringen.]&lt;br&gt;- Fjern små løse dele.&lt;br&gt;- Udjævn kanterne.&lt;br&gt;- Fyld små huller.&lt;br&gt;[»Fjern rester auto« gør de sidste tre.]&lt;br&gt;&lt;br&gt;Gå til næste trin, når du er klar.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>En modelfil kan ikke rumme hele denne sag. Dette ville gå tabt:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Indlæser modellen...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Gemmer modellen...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>vedhæftede filer</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>patientdata</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>data, som dette program ikke kender</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>ekstra modeller</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>CT-volumenet</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>poster i den åbnede fil, som ikke hører til noget i sagen</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>yderligere felter i den åbnede fils poster</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>det, der stod før den første model i den åbnede fil</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>En studiefil kan ikke rumme hele denne sag. Dette ville gå tabt:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Modelfilen indeholder flere objekter, end en sag kan have.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Afsnit %1 i modelfilen er beskadiget.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>ikke angivet</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>CT-scanningen er føjet til sagen.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Patient: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Dato: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Størrelse: %1 × %2 × %3 voxels</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voxel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Oversprungne filer: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Filerne angiver ikke, hvor snittene ligger: volumenet kan være spejlvendt.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Indlæser CT</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Denne fil slutter uden det afsnit, der plejer at være det sidste. Hvis den blev afkortet, da den blev kopieret eller sendt, mangler en del af sagen: kontrollér, at alt er der.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Modellerne i denne fil er ikke dem, som resten af den blev gemt med. En kan mangle, og det, der var planlagt med dem, er udeladt: kontrollér, at alt er der.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Modellerne i denne fil er ikke dem, som den blev gemt med. En kan mangle eller være der to gange: kontrollér, at alt er der.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Denne fil er ikke, som den blev gemt, og en del af sagen kan mangle: kontrollér, at alt er der.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Gem filerne fra CT-scanningen, så du kan tilføje den igen i det første trin.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>dens gingivapunkter ser ud til at ligge på kronen</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>%1 er markeret på den samme krone</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>den står på den forkerte side af %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>der er plads til en tand mellem den og %1</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>den er markeret på den anden side af kæben</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>den er usædvanligt bred</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>den er usædvanligt smal</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>ikke alle dens punkter er på deres plads</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>et endepunkt for dens bredde ligger på gingiva</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>den ser ud til at være %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>den er bredere end markeret</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Videovejledning</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Denne video er ikke installeret:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Bekræft upload</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Bekræft</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Disse filer fra denne sag er forældede. Vil du slette dem?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Programmet starter. Vent venligst...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Indstillingsfilen er beskadiget i linje %1. Det, der står dér og derefter, bruges ikke.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Den beholdes som %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Dine indstillinger kan ikke nås lige nu:
%1
De forbliver, som de er. Denne gang begynder programmet med standardindstillingerne.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Dine indstillinger kan ikke gemmes:
%1
Næste gang ville programmet begynde med de tidligere.</translation>
    </message>
</context>
</TS>
