<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="fr" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Compression des modèles...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>Impossible d&apos;unir « %1 » au modèle.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Le plan de coupe ne laisse rien du modèle.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Impossible de former des lettres avec le marquage « %1 ».</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Le modèle ne serait pas fermé.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Mémoire insuffisante.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>« %1 » se détacherait du modèle. Revenez aux plans et placez celui de cette mâchoire plus loin des dents.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Les dents du maxillaire ne pointent pas vers le bas, ses modèles ne peuvent donc pas avoir de socle plan. Tournez les mâchoires dans le programme qui a fait ce set-up, puis ouvrez-le de nouveau.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Les dents de la mandibule ne pointent pas vers le haut, ses modèles ne peuvent donc pas avoir de socle plan. Tournez les mâchoires dans le programme qui a fait ce set-up, puis ouvrez-le de nouveau.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>« %1 » n’est pas entière sur le modèle : elle se trouve dans la gencive, ou le plan la coupe. Vérifiez sa position à cette étape et le plan de cette mâchoire.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Les plans coupent les couronnes de ces dents : %1. Placez-les plus près du socle par un clic droit, puis coupez de nouveau.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>« %1 » se détacherait du modèle : la gencive de cette mâchoire ne l&apos;atteint pas. Vérifiez sa position à cette étape, ou scannez la mâchoire avec plus de gencive autour de cette dent.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Avec les lettres de «&#xa0;%1&#xa0;», des dents se détacheraient du modèle. Revenez au marquage et réduisez leur profondeur, ou placez-les ailleurs par un clic droit.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Une partie sans dents ne tiendrait que par une fine peau et se détacherait. Revenez aux plans et déplacez celui de cette mâchoire d&apos;un ou deux millimètres.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Le maxillaire de ce set-up est creux, ses modèles ne peuvent donc pas recevoir de socle. Faites le set-up à partir du scan, ou d&apos;un modèle plein.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>La mandibule de ce set-up est creuse, ses modèles ne peuvent donc pas recevoir de socle. Faites le set-up à partir du scan, ou d&apos;un modèle plein.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Les deux mâchoires de ce set-up ont le même scan. Refaites le set-up avec le bon scan pour chacune.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Les mâchoires de ce set-up semblent avoir été interverties : les incisives centrales du bas sont plus larges que celles du haut. Si c&apos;est le cas, refaites le set-up avec le bon scan pour chacune.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Le marquage « %1 » n&apos;est pas sur le socle. Revenez au marquage et placez-le par un clic droit, ou réduisez sa taille.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Une dent restée dans la gencive du côté droit du patient serait coupée ou se détacherait. Revenez aux plans et placez celui de cette mâchoire plus loin des dents.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Une dent restée dans la gencive du côté gauche du patient serait coupée ou se détacherait. Revenez aux plans et placez celui de cette mâchoire plus loin des dents.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>À côté de ces dents, de la gencive, la joue ou une dent qui n&apos;a pas été découpée est plus haute qu&apos;elles : %1. Un aligneur risque de ne pas s&apos;y adapter. Si c&apos;est une dent, refaites le set-up en la découpant aussi, pour que la gencive autour d&apos;elle soit rognée. Si c&apos;est de la gencive ou la joue, coupez-la du scan et refaites le set-up.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Ce qui se trouve derrière ces dents s&apos;enfonce avec elles comme de la gencive, mais peut être une dent : %1. Si c&apos;en est une, refaites le set-up en la découpant aussi.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Les mâchoires de ce set-up sont inclinées, leurs modèles sont donc bien plus hauts d&apos;un côté que de l&apos;autre. Pour changer cela, tournez les mâchoires dans le programme qui a fait ce set-up, puis ouvrez-le de nouveau.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>À côté de ces dents s&apos;en trouve une qui n&apos;a pas été découpée, et de la gencive ou la joue est plus haute qu&apos;elle : %1. Un aligneur risque de ne pas s&apos;y adapter. Refaites le set-up en découpant aussi cette dent, pour que la gencive autour d&apos;elle soit rognée.</translation>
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
        <translation>Coronal</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>Le déplacement et la rotation maximaux par étape doivent être supérieurs à 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Ces limites demanderaient plus de %1 étapes. Autorisez un déplacement ou une rotation plus grands.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Position initiale supérieure</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Aligneur supérieur - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Position initiale inférieure</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Aligneur inférieur - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Mémoire insuffisante.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Impossible de prendre l&apos;empreinte.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Le support d&apos;un bracket n&apos;atteint pas le reste.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Impossible d&apos;unir les supports des brackets au reste.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Ils tomberaient en morceaux.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Impossible de créer les JIGS supérieurs.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Impossible de créer les JIGS inférieurs.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Vérifiez ces dents : %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Création des JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>La hauteur des JIGS doit être comprise entre %1 et %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Aucune mâchoire n&apos;est choisie.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Plan d&apos;occlusion introuvable. Les JIGS demandent les deux mâchoires en occlusion.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Les points pour les JIGS sont alignés.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>Le catalogue n&apos;a pas de bracket, ou pas de support, pour ces dents : %1. Leur bibliothèque est inconnue ici.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Aucun bracket des mâchoires choisies n&apos;est accepté.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Les mâchoires choisies n&apos;ont pas de brackets.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>Les JIGS d&apos;une mâchoire seule se font d&apos;après ses propres dents : les points d&apos;une dent antérieure et, de chaque côté, d&apos;une dent postérieure doivent être marqués.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Les mâchoires de cette étude ne sont pas droites ou ne regardent pas vers l’avant. Tournez-les dans le programme qui a fait l’étude, puis ouvrez-la de nouveau.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>La gencive ou une dent voisine gêne le support d&apos;un bracket. Éloignez-en le bracket ou libérez-le en cliquant encore une fois sur « Accepter le bracket ».</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Un bracket est à côté de sa dent : %1. Remettez-le sur la dent ou libérez-le en cliquant encore une fois sur « Accepter le bracket ».</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Ligne</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Impossible d&apos;ouvrir le fichier.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Le fichier n&apos;est ni un scan, ni un cas, ni un fichier DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Le fichier DICOM est endommagé ou incomplet.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Le fichier est en big endian. Exportez la série en little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Le fichier est compressé en RLE. Exportez la série sans compression.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Le fichier est compressé en JPEG avec perte. Exportez la série sans compression.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Le fichier est compressé en JPEG 2000. Exportez la série sans compression.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Compression inconnue. Exportez la série sans compression.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Ce type de pixels ne peut pas être lu.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Le fichier ne contient aucune coupe.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Le fichier n&apos;indique ni la taille ni la position de ses pixels.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Les coupes diffèrent par leur orientation ou la taille de leurs pixels.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Les coupes sont espacées inégalement : certaines manquent ou sont en double.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Mémoire insuffisante pour le volume.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Suppression des petits objets...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Petits objets</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>%1 triangles supprimés</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Recherche des trous...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Suppression de l&apos;objet</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Voulez-vous vraiment supprimer </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Calcul de l&apos;occlusion...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Division de l’objet...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Création du jeu de brackets...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Génération du XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Recherche des collisions
entre les dents</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Les brackets de ces dents viennent d&apos;une bibliothèque inconnue : %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Il n&apos;y a aucun bracket à ajouter aux modèles.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Ces dents ne reposent dans aucune gencive : %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Ces dents ou leurs brackets ne touchent pas le modèle : %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Impossible d&apos;unir les brackets à « %1 ».</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Création du modèle de thermoformage...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Avertissement</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Coloration...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Contour déjà créé</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Placez au moins 4 points</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Création du contour de la dent...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1 : le contour n&apos;entoure pas de dent. Déplacez ses points, ou retirez-le et placez-les dans l&apos;ordre autour de la dent.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Découpe...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Le modèle n&apos;a pas pu être coupé le long de ce contour.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentation...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Ajout des cônes...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Les dents n&apos;ont pas pu être découpées. Rien n&apos;a été modifié.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Ces contours sont ouverts ou se croisent. Corrigez-les ou retirez-les ; rien n&apos;a été modifié.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Les cônes n&apos;ont pas pu être ajoutés. Rien n&apos;a été modifié.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Ceux-ci n&apos;ont pas donné d&apos;objets fermés distincts. « Annuler » rétablit les contours.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Création du support...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Optimisation du maillage 3D</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Triangles avant : %1
Triangles après : %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Tout va bien</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Le maillage est correct !</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Maillage incorrect</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Le maillage est incorrect. Vérifiez les arêtes défectueuses</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Calcul des collisions...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>« %1 » ne serait plus un modèle fermé.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Impossible de faire de « %1 » un modèle fermé. Vérifiez sa position et le sens de son socle, ou coupez les parties déchiquetées de son bord.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>« %1 » est déjà creux.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Impossible de former des lettres avec « %1 ».</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Impossible d&apos;unir le texte « %1 » à son modèle.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Le texte « %1 » ne touche pas son modèle. Placez-le par un clic droit.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Ajout du texte à l&apos;objet...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Optimisation des maillages...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>deux objets d&apos;une même partie, qui n&apos;en feront qu&apos;un</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>les parties de l&apos;ancien fichier que ce programme ne lit pas</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Le maxillaire est couché sur le côté. Tournez-le à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>La mandibule est couchée sur le côté. Tournez-la à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Les deux mâchoires sont couchées sur le côté. Tournez-les à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Le maxillaire est trop incliné. Tournez-le à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>La mandibule est trop inclinée. Tournez-la à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Les deux mâchoires sont trop inclinées. Tournez-les à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Le maxillaire n&apos;est pas tourné vers l&apos;avant. Tournez-le à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>La mandibule n&apos;est pas tournée vers l&apos;avant. Tournez-la à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Aucune des deux mâchoires n&apos;est tournée vers l&apos;avant. Tournez-les à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° autour de %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> et </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>« %1 » n&apos;est pas fermé.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>« %1 » ne peut plus être modifié : son fichier ne contient pas le modèle d&apos;avant.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Un trou traverse « %1 ». Vérifiez la position des plans, et si le scan a des trous.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>La surface de « %1 » se recoupe elle-même. Vérifiez sa position, ou coupez les parties déchiquetées de son bord.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Les triangles de « %1 » sont trop grands pour montrer toutes les dents. Exportez de nouveau le scan avec une résolution plus fine.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>« %1 » contient les deux mâchoires. Veuillez charger chacune depuis son propre fichier.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>« %1 » est si mince que des dents se détacheraient. Annulez la coupe et placez les plans plus loin des dents.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Les lettres de « %1 » traversent la paroi. Annulez-les, puis réduisez leur profondeur ou placez-les ailleurs par un clic droit.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Une dent de « %1 » a un trou trop grand pour être refermé selon la forme de la dent, du côté droit du patient. Scannez de nouveau la dent ou, si vous l’avez coupée, annulez la coupe.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Une dent de « %1 » a un trou trop grand pour être refermé selon la forme de la dent, du côté gauche du patient. Scannez de nouveau la dent ou, si vous l’avez coupée, annulez la coupe.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Les dents n&apos;indiquent pas où est l&apos;avant. Si l&apos;extrémité étroite du socle ne s&apos;y trouve pas, tournez les mâchoires de 180° autour de Z à l&apos;étape %1, puis refaites leurs socles.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>« %1 » a été tourné de %2° après avoir reçu son socle. Remettez-le en place à l&apos;étape %3, ou refaites son socle.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>« %1 » est une coque mince, comme une couronne ou un aligneur. Si c’est le scan d’une mâchoire, exportez-le de nouveau depuis le scanner, comme surface sans épaisseur.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Les mâchoires ne sont pas en occlusion : l&apos;une se trouve à côté de l&apos;autre, dans celle-ci ou loin d&apos;elle, ou est inclinée par rapport à elle. Réglez leur occlusion à l&apos;étape 3, puis refaites leurs socles.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Annulez la coupe à l&apos;étape 5 et placez ses plans plus loin.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Vérifiez la position de la mâchoire et des plans.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Une dent de « %1 » est coupée ou recouverte, du côté droit du patient.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Une dent de « %1 » est coupée ou recouverte, du côté gauche du patient.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>La crête alvéolaire de « %1 » est coupée là où elle n&apos;a pas de dents.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Il manque une grande partie de ce qui se trouve entre les dents de « %1 ».</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>« %1 » dépasse son scan de %2 mm.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Le maxillaire est de travers sur son socle. Tournez-le à l&apos;étape %2 : %1. Refaites ensuite son socle.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>La mandibule est de travers sur son socle. Tournez-la à l&apos;étape %2 : %1. Refaites ensuite son socle.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Les deux mâchoires sont de travers sur leurs socles. Tournez-les à l&apos;étape %2 : %1. Refaites ensuite leurs socles.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Dans le scan de « %1 », quelque chose dépasse les dents de %2 mm, par exemple la joue ou la langue. Coupez-le du scan ou scannez à nouveau la mâchoire.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Les deux mâchoires ont le même scan. Veuillez charger le bon pour chacune.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>« %1 » a une cavité qu&apos;aucun trou n&apos;atteint. Placez-en un en dessous, et faites-le assez profond.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Les dents de « %1 » ont des racines. Exportez la mâchoire sans elles, ou chargez son scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>« %1 » ne reposerait que sur une petite partie de son socle. Coupez ce qui dépasse en dessous, ou placez le plan du socle plus près des dents.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Ou est-ce le scan de l’occlusion&#xa0;? Chargez alors celui de la mâchoire elle-même.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Un trou d&apos;évacuation de « %1 » traverse la paroi. Annulez-le, puis placez-le ailleurs par un clic droit.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Les dos des deux socles sont décalés de %1 mm. Les modèles posés dessus montrent donc une occlusion fausse. Refaites les socles à l&apos;étape 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Les mâchoires ne sont pas en occlusion, le plan arrière laisse donc %1 mm de plaque vide derrière « %2 ». Chargez-les en occlusion, ou l&apos;une après l&apos;autre.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>Ni dents ni crête ne se trouvent dans « %1 ». Veuillez charger le scan d&apos;une mâchoire.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Le maxillaire est à l&apos;envers. Tournez-le à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>La mandibule est à l&apos;envers. Tournez-la à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Les deux mâchoires sont à l&apos;envers. Tournez-les à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Le maxillaire est à l&apos;envers. Si c&apos;est le scan de la mandibule, chargez-le comme mandibule. Sinon, tournez-le à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>La mandibule est à l&apos;envers. Si c&apos;est le scan du maxillaire, chargez-le comme maxillaire. Sinon, tournez-la à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Les deux mâchoires sont à l&apos;envers. Si elles ont été interverties, chargez chacune à la place de l&apos;autre. Sinon, tournez-les à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Les mâchoires ont été interverties : chacune a la forme de l&apos;autre. Chargez chaque scan à la place de l&apos;autre.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>« %1 » a été chargé comme maxillaire, mais a la forme d&apos;une mandibule. Si c&apos;en est une, chargez-le comme mandibule.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>« %1 » a été chargé comme mandibule, mais a la forme d&apos;un maxillaire. Si c&apos;en est un, chargez-le comme maxillaire.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«&#xa0;%1&#xa0;» se termine au milieu d&apos;une dent, du côté gauche du patient. Scannez la dent entière ou coupez-en le reste du scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>«&#xa0;%1&#xa0;» se termine au milieu d&apos;une dent, du côté droit du patient. Scannez la dent entière ou coupez-en le reste du scan.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Les dernières dents de «&#xa0;%1&#xa0;» n&apos;ont pas été scannées en entier et ont été fermées par le programme. C&apos;est sans gravité, sauf si vous en avez besoin.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>La dernière dent de «&#xa0;%1&#xa0;», du côté gauche du patient, n&apos;a pas été scannée en entier et a été fermée par le programme. C&apos;est sans gravité, sauf si vous en avez besoin.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>La dernière dent de «&#xa0;%1&#xa0;», du côté droit du patient, n&apos;a pas été scannée en entier et a été fermée par le programme. C&apos;est sans gravité, sauf si vous en avez besoin.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Le maxillaire ne repose pas à plat sur son socle. Tournez-le à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>La mandibule ne repose pas à plat sur son socle. Tournez-la à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Les deux mâchoires ne reposent pas à plat sur leurs socles. Tournez-les à l&apos;étape %2 : %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Des dents de « %1 » dépassent à côté du socle. Coupez les parties déchiquetées du bord de son scan.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Des dents de « %1 » dépassent à côté du socle. Annulez-le et placez ses points aux deux extrémités de l&apos;arcade et sur les dents antérieures.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Le dessous de « %1 » n&apos;est pas plat, si bien que le modèle serait bancal. Placez le plan du socle plus près des dents.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>« %1 » a une partie mince à l&apos;avant qui se casserait. Coupez les parties déchiquetées du bord de son scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>« %1 » a une partie mince du côté droit du patient qui se casserait. Coupez les parties déchiquetées du bord de son scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>« %1 » a une partie mince du côté gauche du patient qui se casserait. Coupez les parties déchiquetées du bord de son scan.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Un trou d&apos;évacuation de « %1 » n&apos;ouvre qu&apos;une fente de la cavité. Annulez-le, puis placez-le ailleurs par un clic droit.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Les dents de « %1 » sont en creux : c&apos;est une empreinte, ou ses triangles sont tournés vers l&apos;intérieur. Exportez-la comme mâchoire depuis le logiciel du scanner.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Les modèles ont déjà leurs brackets.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Modèle supérieur avec brackets</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Modèle inférieur avec brackets</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Certaines lettres de « %1 » sont à côté du socle ou au-dessus d&apos;un de ses trous. Annulez-les, puis saisissez un texte plus court, réduisez leur taille ou placez-les ailleurs par un clic droit. Avec un texte vide, le modèle reste sans lettres.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Les mâchoires ont été déplacées de %1 mm l&apos;une par rapport à l&apos;autre après avoir reçu leurs socles. Vérifiez leur occlusion à l&apos;étape 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Si les mâchoires ne sont pas en occlusion une fois tournées, chargez-les en occlusion, ou l&apos;une après l&apos;autre.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Quelque chose dans quoi le patient a mordu, comme du silicone, recouvre des dents d’une des mâchoires. Veuillez scanner cette mâchoire sans cela.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>«&#xa0;%1&#xa0;» n&apos;a été scanné que par le dessus, si bien qu&apos;il manque des côtés de ses dents. Scannez-le de plusieurs côtés.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Les dents de «&#xa0;%1&#xa0;» n&apos;ont pas été scannées jusqu&apos;à la gencive du côté droit du patient. Scannez-les aussi de côté à cet endroit.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Les dents de «&#xa0;%1&#xa0;» n&apos;ont pas été scannées jusqu&apos;à la gencive du côté gauche du patient. Scannez-les aussi de côté à cet endroit.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Les modèles ne peuvent pas se fermer : ce qui dépasse à côté des dents de « %1 », par exemple la gencive, la joue ou un corps de scan, les tient écartés de %2 mm. Coupez-le du scan ou scannez à nouveau la mâchoire.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>« %1 » a été tourné de %2° après avoir reçu son socle. Refaites son socle à l&apos;étape %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Annulez ce qui a été coupé à la main.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Pour couper quelque chose, marquez-le au pinceau à l&apos;étape 3 et cliquez sur « Couper la sélection ».</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Pour couper un scan, chargez-le sous « Modèles de travail pour l&apos;impression 3D », coupez-le là à l&apos;étape 3 et enregistrez une copie de travail (Ctrl+S). Cette copie peut être chargée ici.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>« %1 » se compose de plusieurs morceaux qui ne se rejoignent pas. Coupez ceux qui sont isolés, ou scannez de nouveau la mâchoire d&apos;un seul tenant.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Il n&apos;y a pas de contour jaune à suivre pour la coupe. Faites des clics droits à côté d&apos;une dent jusqu&apos;à ce qu&apos;il apparaisse.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Les contours de ces dents traversent une couronne ou entrent dans l&apos;espace voisin. «&#xa0;Annuler&#xa0;» les rétablit&#xa0;: déplacez leurs points jusqu&apos;au collet.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>« %1 » n&apos;a pas de place pour une cavité derrière des parois de %2 mm. Rendez-les plus minces, ou continuez avec le modèle tel quel.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Sans cette rotation, elle serait droite.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Les brackets de ces dents sont en partie dans la gencive, et une gouttière les tiendra mal : %1. Ouvrez une étude dans laquelle ils sont plus près des bords incisifs.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Les plans sont trop près des dents de « %1 » : une partie du modèle manque ou se détacherait.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Les brackets de ces dents sont à moitié à côté d&apos;elles : %1. Ouvrez une étude dans laquelle ils sont posés sur leurs dents.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Coupez du scan ce qui se trouve à côté des dents, comme la lèvre ou la joue, et vérifiez la position de la mâchoire.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Les plans ne laissent rien de « %1 ». Centrez les mâchoires ou déplacez les plans.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>« %1 » tombe en morceaux. Éloignez le plan jaune des dents ou supprimez les parties isolées.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Impossible de fermer le socle de « %1 ». Vérifiez la position des mâchoires et des plans.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>« %1 » est creux et ne peut pas recevoir un autre socle. Chargez le scan dont il est issu ou continuez avec le socle qu&apos;il a.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Le socle remplace une grande partie de la gencive de « %1 ». Éloignez le plan jaune des dents.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>« %1 » est scié en dents séparées et ne peut pas recevoir un autre socle. Chargez le scan dont il est issu ou continuez avec le socle qu&apos;il a.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Les dents de ce modèle sont découpées, il ne peut donc pas recevoir de nouveau socle. Chargez les scans dont il est issu.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Les dents de ce modèle sont découpées, il ne peut donc pas recevoir de nouveau socle. Choisissez « %1 » dans la liste des modèles.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Impossible de lire le fichier.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Mémoire insuffisante pour ce modèle.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Le fichier n&apos;a pas le format qu&apos;indique son nom.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>L&apos;en-tête est incompréhensible.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Un nombre manque ou est mal écrit.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Ceci n&apos;a pas sa place ici.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Une face désigne un sommet absent du fichier.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Le fichier se termine trop tôt.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>L&apos;en-tête annonce plus que le fichier ne contient.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Le nombre de triangles ne correspond pas à la taille du fichier.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Les groupes sont trop imbriqués.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Le modèle a trop de triangles.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Le fichier ne contient aucun triangle.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Aucun triangle du fichier n&apos;a de coordonnées utilisables.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Ligne %1 : %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Octet %1 : %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Ce modèle mesure %1 mm de long, ce qui ne peut pas être une mâchoire. Son fichier utilise peut-être une autre unité.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Le modèle, ou une partie de celui-ci, se trouve dans cet autre fichier.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Les boîtes, les extrusions et autres formes semblables sont ignorées : seuls les maillages sont lus.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Des dents de ce fichier ont été scannées deux fois, et les deux scans ne concordent pas. Le modèle a la surface extérieure des deux, si bien que ces dents peuvent être trop grandes. Chargez un fichier qui n&apos;en contient qu&apos;un seul scan.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Aucun modèle chargé</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Calcul des distances des aligneurs</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Calcul de l&apos;étape</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Calcul : </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> étape supérieure </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> étape inférieure </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Aucune dent</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Aucun aligneur</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Aucun set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Calcul du stripping pour </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Aucun objet trouvé</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>À propos</translation>
    </message>
    <message>
        <source>version</source>
        <translation>version</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Notre site web : </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Ferme cette fenêtre</translation>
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
        <translation>Guide de forage</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Déconnexion</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Oublie le mot de passe</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Télécharger</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Se souvenir de moi</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Se connecter</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Identifiant</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>L&apos;adresse e-mail de votre compte</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Mot de passe</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Jusqu&apos;à la fermeture du programme</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Affiche ce que le service a réalisé pour ce compte</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Le délai de connexion au serveur est dépassé.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Le mot de passe est incorrect.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>L&apos;identifiant est incorrect.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Une erreur inconnue est survenue pendant la requête.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Aucun service de production n&apos;est configuré.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Le serveur ne peut pas prouver son identité. Rien ne lui a été envoyé.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Aucun service de production n&apos;est configuré : les réglages n&apos;indiquent aucune clé utilisable</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Erreur de connexion au serveur</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Le service a refusé le compte d&apos;envoi</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Erreur du serveur. Contactez l&apos;assistance</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Avancement du traitement</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Appliquer aux deux mâchoires</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Appliquer au maxillaire</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Appliquer à la mandibule</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Choix des modèles à traiter</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Modèles de travail
pour l&apos;impression 3D</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Création du modèle de travail : du scan brut au modèle prêt pour l&apos;impression 3D.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Modèles
diagnostiques</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Création d&apos;un modèle orthodontique au standard ZEV-Ortho : du modèle de travail aux données complètes pour le diagnostic.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Collage indirect
avec des JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Crée des JIGS à partir d&apos;un modèle ZEV-Ortho avec brackets : une gouttière imprimée en 3D qui porte les brackets à leur place sur les dents.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Collage indirect
par thermoformage</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Préparation d&apos;un modèle de travail avec brackets posés pour l&apos;impression 3D, à partir du modèle diagnostique ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Planification
des aligneurs</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Planification des étapes du traitement par aligneurs et création des modèles de travail pour l&apos;impression 3D, à partir du modèle diagnostique ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Commencer le travail choisi</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Quitter le programme</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Sauvegarde automatique trouvée</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Veuillez nous excuser pour le dernier arrêt du programme. Votre travail est conservé dans la sauvegarde automatique. Voulez-vous le récupérer ?
Cliquez sur « Oui » pour le charger et continuer.
Cliquez sur « Non » pour le supprimer.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Erreur de chargement</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>La sauvegarde automatique ne peut pas être chargée. Elle est conservée sous
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Le cas qui était ouvert à la fin du programme a été enregistré. Voulez-vous le reprendre ?
« Non » le supprime.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Échap le conserve jusqu&apos;au prochain démarrage.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Autres cas inachevés :</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Modèles et cas (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>CT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Tous les fichiers (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Rétablir</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Vue de face</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Vue de derrière</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Vue de gauche</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Vue de droite</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Vue de dessus</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Vue de dessous</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Afficher le maxillaire</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Afficher les deux mâchoires</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Afficher la mandibule</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Le modèle du cas qui est affiché</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Modèle %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A est le cas scanné, B la copie avec les dents séparées</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Définir la distance minimale entre dents</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Définir le stripping distal (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Définir le stripping mésial (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Distance :</translation>
    </message>
    <message>
        <source>Stripping:</source>
        <translation>Stripping :</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::JawFilePanel</name>
    <message>
        <source>Remove</source>
        <translation>Retirer</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Retirer ce modèle du cas</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Fichier : </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Ajouter CT</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Choisir un fichier d&apos;un CT pour ce cas</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Maxillaire</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Mandibule</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Changer de langue</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Langue du programme</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Appliquer</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Utiliser la langue choisie</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Garder la langue actuelle</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Longueur</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>tous les points sont marqués ; Tab pour continuer</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>marquez le collet vestibulaire</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>marquez le collet lingual</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>marquez le bord incisif</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>marquez la cuspide vestibulaire</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>marquez la cuspide linguale</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>marquez la seconde extrémité</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>marquez la première extrémité</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>marquez le point entre les incisives centrales</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Dent %1 : %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Mesure %1 : %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Accepter le bracket</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Tout accepter</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Les brackets acceptés sont verts. Sinon, acceptez-les manuellement.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Accepter le bracket choisi, ou le libérer pour le corriger</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Accepter tous les brackets à leur place</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Créer</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Retirer</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Points déplacés</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Faire passer le contour de la dent choisie par les points placés</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Retirer le contour de la dent choisie pour en placer un nouveau</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Nombre de points qui suivent de chaque côté celui que l&apos;on déplace</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Dent %1. Un double-clic la marque comme absente, ou de nouveau présente.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Dent %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Longueur de l&apos;arcade, depuis la ligne entre les premières prémolaires</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Largeur de l&apos;arcade entre les dents %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Début</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Répartir le mouvement de la dent %1 sur toutes les étapes</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Rétablir le mouvement de la dent %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Entre %1 et %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (haut)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (bas)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Afficher ou masquer une image du cas</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Double-cliquez sur une image pour l&apos;afficher</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Impossible de lire cette image.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Réglages du mode auto</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Supprimer les petits objets</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Boucher les petits trous</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Égaliser les bords</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Ajouter le socle</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Couper par des plans</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Évider</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Percer les trous</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Graver le texte 3D</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Envoyer les modèles</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>« Auto » exécute les étapes cochées
et s&apos;arrête à la première non cochée.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Étape %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>Non, revenir</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Oui, continuer</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Mesures</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Vérifiez que toutes les
mesures sont correctes</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Continuer avec les dents telles qu&apos;elles sont marquées</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Revenir au marquage des dents</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Points anatomiques de la dent %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Largeur de la dent %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Tous les points de ces dents ne sont pas marqués : %1.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>Modèle</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Titre de l&apos;étape</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Description de l&apos;étape</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>AIDE</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Étape %1 sur %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Aller à l&apos;accueil</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Aller à la première étape - chargement des modèles</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Aller à l&apos;étape précédente</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Aller à l&apos;étape suivante</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Exécuter les étapes automatiquement</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Aller à la dernière étape - envoi</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Ouvrir le manuel à cette étape</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>AIDE</translation>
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
        <translation>Fermer le cas ?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Voulez-vous vraiment fermer ce cas ?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Enregistrer le fichier modèle sous</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Fichier modèle (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 existe déjà.
Voulez-vous le remplacer ?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Erreur d&apos;enregistrement</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Erreur lors de l&apos;enregistrement du fichier modèle</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Recherche des trous...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Il n&apos;y a aucun cas à enregistrer.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Afficher toute l&apos;aide de cette étape</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Réparation</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>La touche T a réparé les modèles. Trous comblés : %1. « Annuler » revient en arrière.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>La touche T comble les trous des modèles. Il n&apos;y en a pas.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Bracket de la dent %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Erreur de chargement</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Erreur lors du chargement du fichier</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>CT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Un autre scan</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Est-ce le scan d&apos;un autre patient ?
« Oui » commence un nouveau cas. « Non » garde ce cas, mais pas ce qui a été fait sur le scan précédent de cette mâchoire.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Retirer</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Ce qui a été fait sur cette mâchoire disparaît avec elle et ne peut pas être récupéré.
Voulez-vous la retirer ?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Code-barres</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Il existe déjà des fichiers d&apos;un cas portant ce code-barres :
%1
Voulez-vous les remplacer ?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Tout le travail effectué sera perdu, sauf ce que vous avez enregistré dans une copie de travail (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Ce cas porte le code-barres «&#xa0;%1&#xa0;», mais «&#xa0;%2&#xa0;» a été saisi avant son ouverture.
Son code-barres doit-il être désormais «&#xa0;%2&#xa0;»&#xa0;?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Le code-barres «&#xa0;%1&#xa0;» n&apos;est pas celui que ce cas avait.
Est-ce celui du patient suivant&#xa0;? «&#xa0;Oui&#xa0;» commence un nouveau cas avec ce code, «&#xa0;Non&#xa0;» le donne à ce cas.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Est-ce le scan d&apos;un autre patient&#xa0;?
«&#xa0;Oui&#xa0;» commence un nouveau cas. «&#xa0;Non&#xa0;» l&apos;ajoute à ce cas.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Le rapport n&apos;a pas pu être écrit.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Aucun modèle transmis au traitement</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Exporter l&apos;objet</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Le fichier a été exporté</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Confirmez que vous voulez envoyer « %1 »</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Le fichier « %1 » est déjà exporté et attend d&apos;être envoyé. Vérifiez la connexion internet.
Voulez-vous l&apos;envoyer de nouveau ?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Le fichier « %1 » a déjà été envoyé. Consultez votre messagerie. En cas de problème, contactez l&apos;assistance.
Voulez-vous l&apos;envoyer de nouveau ?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Objet exporté. N&apos;éteignez pas l&apos;ordinateur avant le prochain message.
Consultez votre messagerie dans l&apos;heure qui vient</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Export réussi</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Erreur d&apos;export</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Erreur pendant l&apos;export du fichier</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Export du fichier STLX à envoyer...</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> lower - merged</source>
        <translation>, modèle</translation>
    </message>
    <message>
        <source> upper - merged</source>
        <translation>, modèle</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation>Aucun modèle chargé</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Aucune position enregistrée</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Aucune dent</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Une mâchoire ne peut pas avoir plus de %1 modèles.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Le maxillaire n&apos;a pas de gencive.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>La mandibule n&apos;a pas de gencive.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Le cas n&apos;a pas encore d&apos;étapes.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Fusion</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Erreur de mémoire</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Erreur lors de l&apos;allocation de mémoire</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Afficher</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Quitter</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Masquer</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Le travail continue</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Texte sur le modèle supérieur</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Texte sur le modèle inférieur</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Texte du haut :</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Texte du bas :</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Graver le texte 3D</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Graver le texte 3D</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Régler la hauteur du texte</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Régler la profondeur du texte</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Taille</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Profondeur</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Gravure du texte...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Ajouter le socle (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Créer entièrement les socles&#xa0;:
1 - Coupe jaune
2 - Extruder
3 - Coupe arrière
4 - Ajouter socle
5 - Fermer socles</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Position du plan arrière</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Ligne de coupe du socle selon le plan</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Ligne de coupe du socle modifiable par points</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Coupe jaune</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Couper seulement le modèle selon le contour</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Extruder</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Extruder seulement les modèles</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Coupe arrière</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Couper seulement par le plan arrière</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Ajouter socle</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Ajouter seulement les socles</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Fermer socles</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Fermer seulement les socles</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Les socles n&apos;ont pas pu être ajoutés.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Coupe jaune</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Coupe au contour</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Vérifiez les nouveaux modèles avant de continuer.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Percer les trous</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Percer les trous</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Régler le rayon des trous</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Régler la profondeur des trous</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Placement
automatique</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Disposer les trous automatiquement</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Effacer
les trous</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Retirer les trous</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Rayon</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Profondeur</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Création des trous...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>« %1 » n&apos;a pas de place pour de tels trous qui ouvriraient sa cavité et rien d&apos;autre. Essayez un autre rayon ou une autre profondeur.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Les modèles n&apos;ont pas de cavité fermée et n&apos;ont donc pas besoin de trous.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Évider</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Évider</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Régler l&apos;épaisseur</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Épaisseur</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Évidement...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Ajouter le socle</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Ajouter le socle du modèle</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Inverser
le sens
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Inverser le sens du socle</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>« %1 » n&apos;entoure pas la ligne médiane. Centrez-le à l&apos;étape de positionnement.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Le socle de « %1 » demande trois points : aux deux extrémités de l&apos;arcade et sur les dents antérieures.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Création du socle...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>«&#xa0;%1&#xa0;» n&apos;a pas encore de socle. L&apos;étape suivante demande que tous les modèles soient fermés.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Une mâchoire n’a pas encore de socle. Choisissez-la ci-dessus et cliquez sur «&#xa0;Ajouter le socle&#xa0;».</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Télécharger les cas de votre compte</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Afficher le tutoriel vidéo</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Ce modèle n&apos;a pas de dents séparées. Les aligneurs demandent un cas avec set-up.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Ouvrez un cas avec set-up pour continuer.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vidéo</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersExportTab</name>
    <message>
        <source>Models of the upper jaw</source>
        <translation>Modèles du maxillaire</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Modèles de la mandibule</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Modèle précédent</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Modèle suivant</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Envoyer les modèles</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Envoyer les modèles de toutes les étapes</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Il n&apos;y a pas de modèles du plan actuel. Revenez d&apos;une étape et construisez-les.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Confirmez que vous voulez envoyer le travail</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Erreur pendant l&apos;export du fichier</translation>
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
        <translation>Déplacer les dents de leur position initiale à leur position finale</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Position initiale</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Position finale</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Paramètres des aligneurs</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Déplacement max. par étape [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Rotation max. par étape [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Stripping max. [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Étapes des aligneurs :</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Créer les étapes</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Maxillaire : </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> étapes</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Mandibule : </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Ces dents n&apos;ont pas de points de référence, leur mouvement ne peut donc pas être divisé en étapes : %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Aucune dent ne bouge de sa position initiale à sa position finale. Choisissez un modèle avec set-up à l&apos;étape 1.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Les étapes ont été changées à la main. Ces changements seraient perdus.
Voulez-vous continuer ?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Couper</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Couper par les plans</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Réinitialiser la coupe</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Le plan supérieur manque la gencive. Placez-le par un clic droit.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Le plan inférieur manque la gencive. Placez-le par un clic droit.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Mais les aligneurs ne s&apos;ajustent pas là où une dent n&apos;a pas été scannée.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Taille des lettres</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Profondeur des lettres</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Chaque marquage commence par lui</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Numéro du patient</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Taille</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Profondeur</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Gravure du texte...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Les lettres de « %1 » traversent le socle. Réduisez leur profondeur, ou placez l&apos;étiquette ailleurs par un clic droit.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Le marquage « %1 » n&apos;est pas sur le socle. Placez-le par un clic droit, raccourcissez-le ou réduisez ses lettres.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Les marquages commencent par «&#xa0;%1&#xa0;», tiré du nom «&#xa0;%2&#xa0;». D&apos;autres patients peuvent avoir le même&#xa0;: saisissez le numéro du patient à l&apos;étape %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Les marquages commencent par «&#xa0;%1&#xa0;», tiré du nom «&#xa0;%2&#xa0;». D&apos;autres patients peuvent avoir le même&#xa0;: saisissez le numéro du patient.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Nom et date</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Annuler</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Nom du cas :</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Position initiale</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Position finale</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Étapes du maxillaire</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Étapes de la mandibule</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Maxillaire</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Mandibule</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Étape du maxillaire</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Étape de la mandibule</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Les deux</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Étape des deux mâchoires</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Étape précédente des deux mâchoires</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Étape suivante des deux mâchoires</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Ajouter ligne</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Ajouter une étape où aucune dent ne bouge</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Retirer vides</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Retirer les dernières étapes, où aucune dent ne bouge</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Calculer stripping</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Mesurer tous les contacts à toutes les étapes</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Construire</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Construire les modèles des aligneurs</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Enregistrer et créer le PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Enregistrer en ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Enregistrer le fichier PDF sous</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>Fichier PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Enregistrer le fichier modèle sous</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Fichier modèle (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Erreur d&apos;enregistrement</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Erreur lors de l&apos;enregistrement du fichier modèle</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>Aucune dent du maxillaire ne bouge dans ces étapes&#xa0;: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>Aucune dent de la mandibule ne bouge dans ces étapes&#xa0;: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 à l&apos;étape %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Ces dents bougent ou tournent plus que ne le permettent les limites d&apos;une étape : %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Ces dents avancent dans une dent qui n&apos;a pas été découpée, ou dans la gencive, et cette partie manque à leurs modèles : %1. Déplacez-les moins loin, ou refaites le set-up en découpant aussi cette dent.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Les brackets de ces dents viennent d&apos;une bibliothèque inconnue : %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Ce fichier n&apos;a pas de brackets. Ouvrez une étude (.zev) dans laquelle des brackets sont posés sur les dents.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Les brackets de ces dents ne sont pas acceptés : %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Les brackets de ces dents n&apos;ont pas de position et sont omis : %1. Pour les avoir aussi, ouvrez une étude dans laquelle ils sont posés sur leurs dents.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>Le maxillaire n&apos;a pas de brackets.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>La mandibule n&apos;a pas de brackets.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Les brackets de ces dents ne sont pas sur le modèle : %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Les brackets font déjà partie des modèles. Ouvrez l&apos;étude (.zev) dans laquelle ils sont posés sur les dents.</translation>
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
        <translation>Les objets du cas ; ceux qui sont cochés sont affichés</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Permet de voir à travers l&apos;objet choisi</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Transparence</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation>Contour</translation>
    </message>
    <message>
        <source>Brush</source>
        <translation>Pinceau</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Marquer une zone au pinceau</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Régler la largeur du pinceau</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Taille du pinceau :</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Annuler la sélection</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Inverser la sélection</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Couper la sélection</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Optimiser le
maillage 3D</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Réduire le nombre de triangles</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Supprimer les petits objets isolés</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Égaliser les bords</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Boucher les petits trous</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Retirer
débris
auto
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Supprimer les petits objets, boucher les petits trous et égaliser les bords</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Bouchage des petits trous...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Égalisation des bords...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Faites des clics droits sur le scan, autour de ce qui doit rester, et fermez la ligne par un double clic droit</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Rien n&apos;est sélectionné sur les mâchoires choisies qui puisse être coupé. Fermez le contour par un double clic droit.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Position du plan arrière</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Couper par le plan arrière</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Position du plan de socle du modèle supérieur</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Couper par le plan de socle du modèle supérieur</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Position du plan de socle du modèle inférieur</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Couper par le plan de socle du modèle inférieur</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Couper par tous les plans</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Rotation du plan arrière</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Inclinaison des plans de socle supérieur et inférieur</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Rotations</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Couper</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Couper l&apos;autre côté</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Coupe par le plan rouge...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Coupe par le plan bleu...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Coupe par le plan vert...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Un double-clic remet le plan droit</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Coupe par tous les plans...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Couper</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Couper le modèle</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>JIGS du haut</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Nom du fichier des JIGS supérieurs</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>JIGS du bas</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Nom du fichier des JIGS inférieurs</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Rapport XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Nom du fichier qui liste les brackets</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Exporter les JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Écrire les JIGS et le rapport</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Les fichiers iront dans ce dossier :</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>« %1 » n&apos;est pas un simple nom de fichier.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Deux fichiers s&apos;appelleraient « %1 ».</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Ces fichiers existent déjà. Les remplacer ?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Erreur pendant l&apos;export du fichier</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>Il n&apos;y a pas encore de JIGS : seul le rapport a été écrit.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Les fichiers ont été écrits dans ce dossier :</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Dossier...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Choisir un autre dossier pour les fichiers</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Le maxillaire n&apos;a pas de JIGS pour ses brackets tels qu&apos;ils sont maintenant.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>La mandibule n&apos;a pas de JIGS pour ses brackets tels qu&apos;ils sont maintenant.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Le fichier «&#xa0;%1&#xa0;» du dossier ne leur correspond pas.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Ceux-ci correspondent à des brackets modifiés depuis et seront supprimés&#xa0;:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Ce fichier est périmé, mais ne peut pas être supprimé&#xa0;:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Export du fichier STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Modèle supérieur</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Nom du modèle supérieur à envoyer</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Modèle inférieur</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Nom du modèle inférieur à envoyer</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Envoyer les modèles</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Envoyer les modèles pour conversion</translation>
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
Nouveau
cas
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Commencer un nouveau cas</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Il n&apos;y a aucun modèle à envoyer.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Donnez un nom à chaque modèle.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Confirmez que vous voulez envoyer %1 modèles : %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Erreur pendant l&apos;export du fichier</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Envoyer les modèles et continuer avec eux comme modèles de diagnostic</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>Sur « %1 », on lit encore « %2 ». Pour le changer, revenez d&apos;une étape et gravez le texte de nouveau.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>« %1 » n&apos;est pas creux : derrière ses parois, il n&apos;y avait pas de place pour une cavité.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Le texte «&#xa0;%2&#xa0;» n&apos;est pas gravé sur «&#xa0;%1&#xa0;».</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>«&#xa0;%1&#xa0;» portait déjà une inscription, le texte «&#xa0;%2&#xa0;» n&apos;y est donc pas gravé.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>« %1 » est creux et n&apos;a pas de trou d&apos;évacuation.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>« %1 » n&apos;est pas creux : derrière sa paroi, il n&apos;y avait pas de place pour un trou d&apos;évacuation.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>Des modèles antérieurs portant ce code-barres se trouvent dans le dossier « upload » et y restent :</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Déjà envoyés et non modifiés depuis :</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>« %1 » n&apos;a pas de place pour une inscription, le texte « %2 » n&apos;y est donc pas gravé.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Nom du modèle</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Nom du modèle à envoyer</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Envoyer les modèles</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Envoyer le cas en production</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Nouveau
cas
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Commencer un nouveau cas</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 existe déjà et contient peut-être un autre cas.
Voulez-vous le remplacer ?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Erreur pendant l&apos;export du fichier</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Il n&apos;y a aucun modèle à envoyer.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Ce cas a déjà été envoyé.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Voulez-vous quand même envoyer le cas ?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Veuillez donner un nom au modèle.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Pour découper les dents de nouveau, continuez encore une fois à partir de l&apos;étape %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>«&#xa0;%1&#xa0;» n&apos;a pas de socle, mais l&apos;autre mâchoire en a un.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>Dans le modèle B, «&#xa0;%1&#xa0;» n&apos;a pas son nouveau socle. Cliquez sur « Segmentation » à l&apos;étape %2 pour découper ses dents de nouveau.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Les dents du modèle B ne sont plus découpées. Cliquez sur « Segmentation » à l&apos;étape %1 pour les découper de nouveau.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>Dans le modèle B, « %1 » n&apos;a pas son nouveau socle.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Modèle supérieur</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Modèle inférieur</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Charger</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Charger les deux modèles</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Choisir un fichier...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Fichier</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Veuillez choisir les fichiers !</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Code-barres du cas</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Code-barres</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Accès aux conversions</translation>
    </message>
    <message>
        <source>About</source>
        <translation>À propos</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Activer/désactiver les info-bulles</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Activer/désactiver le mode auto</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Régl.</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Réglages du mode auto</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Vidéo</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Tutoriel vidéo</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Erreur</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Saisissez d&apos;abord le code-barres !</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Un code-barres a été scanné pendant qu&apos;une fenêtre s&apos;ouvrait ou se fermait, et n&apos;a pas été lu en entier. Veuillez le scanner encore une fois.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Le code-barres «&#xa0;%1&#xa0;» a été scanné, mais ce travail n&apos;a pas de champ pour lui.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Les bibliothèques du catalogue de brackets</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Poser le jeu choisi</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Poser les brackets de la bibliothèque choisie sur toutes les dents</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Segmentation</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>« Oui » ramène les contours, pour découper les dents de nouveau.
« Non » laisse les dents telles qu&apos;elles sont.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Les mâchoires ont changé depuis le début de la segmentation.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Les marques de ces dents ont changé depuis leur découpe : %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Les dents sont arrivées déjà découpées, sans contours pour les découper de nouveau ; elles restent donc telles quelles.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Créer le modèle thermique</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Unir chaque mâchoire à ses brackets</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Faut-il les imprimer aussi ?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Rapprocher les modèles jusqu&apos;au premier contact</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Éviter l&apos;interférence</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Distance minimale actuelle entre les dents du maxillaire et de la mandibule</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Distance minimale</translation>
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
        <translation>Calculer les coupes</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Gauche - Droite</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Avant - Arrière</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Haut - Bas</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Le plan arrière coupe une dent de « %1 », du côté droit du patient.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Le plan arrière coupe une dent de « %1 », du côté gauche du patient.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Du travail manuel serait perdu</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Cette étape recommence avec « %1 » tel qu&apos;il était avant, puis ce que les étapes suivantes ont fait est refait. Ce que vous avez changé à la main depuis ne peut pas être refait et serait perdu.
Voulez-vous continuer ?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Ce qui est marqué à l&apos;étape %1 n&apos;est pas coupé et resterait sur les modèles.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Voulez-vous continuer ?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Mémoire insuffisante.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Échec : %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Erreur</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>L&apos;étape %1 a été modifiée après un clic sur «&#xa0;%2&#xa0;». Cliquez dessus encore une fois, sinon les modèles restent tels quels.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>L&apos;étape %1 n&apos;a pas coupé les socles : les modèles les gardent donc entiers.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Le programme peut fermer les dents là où leur scan se termine. Voulez-vous continuer sans les parties manquantes&#xa0;?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>«&#xa0;%2&#xa0;» a échoué avec les réglages actuels de l&apos;étape %1, les modèles sont donc comme avant. Modifiez l&apos;étape et cliquez dessus encore une fois, ou continuez avec eux.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>L&apos;étape %1 n&apos;a pas coupé le socle de « %2 » : ce modèle le garde donc entier.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation>Contour</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Couper</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Cônes</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Corriger les contours des dents</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Séparer les dents qui se tiennent</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentation</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Découper chaque dent le long de son contour</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Couper le modèle le long du contour jaune</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Effacer contour</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Abandonner le contour jaune</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Supprimer les
petits objets</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Supprimer les parties coupées</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Préparation des contours...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Avertissement</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Un cône ferme chaque dent découpée, à la place de sa racine. Faites glisser l&apos;axe de la dent choisie pour l&apos;incliner.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Aucune dent n&apos;a de contour, donc aucune ne peut être découpée.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Revenez d&apos;une étape et marquez les dents, ou allez directement à la dernière étape pour exporter le cas sans dents séparées.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Les dents sont déjà découpées.
Voulez-vous ramener leurs contours, pour les corriger et découper les dents de nouveau ?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Inclinaison gauche/droite</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Rotation antéro-postérieure</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Rotation gauche/droite</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Déplacement sagittal</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Déplacement transversal</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Déplacement vertical</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Vue auto</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Activer/désactiver la vue automatique pendant la rotation et la translation</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Annuler la rotation/translation</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Appliquer la rotation/translation</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Translation</translation>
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
e

t
o
u
t</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Amener les deux mâchoires au centre</translation>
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
e
r</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Centrer les deux mâchoires sur l&apos;axe choisi</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Petits pas le long de l&apos;axe choisi</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Créer les JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Créer des JIGS qui tiennent chaque bracket accepté</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>L&apos;épaisseur des JIGS au-dessus de la plus haute cuspide, en millimètres</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Hauteur des JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Création des JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Erreur de création des JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>Les JIGS n&apos;ont pas pu être créés</translation>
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
        <translation>Réponse inattendue du serveur SMTP :

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Échec de l&apos;envoi du message</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Message envoyé</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Il existe une version plus récente, %1, mais le programme qui l&apos;installe ne démarre pas.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Elle sera installée quand vous aurez fermé Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>degrés</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Translation</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Fichier de modèle Kiru inconnu</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Le fichier de modèle est tronqué.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Le fichier de modèle contient plus de triangles qu&apos;un cas ne peut en avoir.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Mandibule</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Maxillaire</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Dents inférieures découpées</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Dents supérieures découpées</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Copie</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Dent 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Dent 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Dent 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Dent 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Dent 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Dent 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Dent 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Dent 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Dent 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Dent 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Dent 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Dent 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Dent 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Dent 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Dent 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Dent 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Dent 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Dent 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Dent 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Dent 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Dent 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Dent 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Dent 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Dent 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Dent 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Dent 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Dent 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Dent 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Dent 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Dent 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Dent 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Dent 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Dent inconnue</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Position initiale</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Set-up manuel</translation>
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
        <translation>Bleu</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Corail</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Gris</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Vert</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Citron vert</translation>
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
        <translation>Bleu marine</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Olive</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Orange</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Orchidée</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Rose</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Prune</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Pourpre</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Rouge</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Argent</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Tomate</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Turquoise</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Violet</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Jaune</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Blanc</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Charger le fichier ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Chargez votre fichier zev depuis le disque</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Vérifier que tous les brackets sont acceptés</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Les brackets acceptés sont verts. Pour déplacer un bracket, cliquez dessus et tirez ses flèches ou ses anneaux ; s&apos;il est accepté, cliquez d&apos;abord sur « Accepter le bracket », ce qui le libère. Acceptez-le de nouveau quand il est en place.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Créer les JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Vérifier les JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Vérifiez que les JIGS sont corrects</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Exporter les JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Choisissez un dossier et donnez les noms des fichiers</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Configuration</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Vérifiez le modèle</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Régler l&apos;occlusion</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Régler l&apos;occlusion&lt;/u&gt;&lt;br&gt;Réglez la relation voulue entre les mâchoires, puis fermez au besoin l&apos;espace entre elles avec le bouton « Rapprocher les modèles jusqu&apos;au premier contact »&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;&lt;br&gt;Copie de travail : ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Régler la position des mâchoires supérieure et inférieure dans l&apos;espace</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Régler la position des mâchoires supérieure et inférieure dans l&apos;espace.&lt;/u&gt;&lt;br&gt;Vu de face, le maxillaire doit se trouver au-dessus de la mandibule, les dents antérieures vers vous et les surfaces de mastication à l&apos;horizontale. Des étapes suivantes en dépendent, surtout les socles. Si une mâchoire est mal placée, le panneau dit comment la tourner. La coche conserve ce que vous avez tourné et déplacé, et les champs repartent de 0 ; la croix l&apos;annule.&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;&lt;br&gt;Copie de travail : ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Définir la zone des socles</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Mesures</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Créer les contours pour la segmentation des dents</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Créer les contours pour la segmentation des dents&lt;/u&gt;&lt;br&gt;les contours sont créés automatiquement à partir des points de l&apos;étape 6.&lt;br&gt;&lt;br&gt;Correction des contours inexacts :&lt;br&gt;- Choisissez l&apos;onglet « Contour » et la dent voulue sur le schéma,&lt;br&gt;modifiez le contour en tirant les points sur le modèle avec le bouton gauche de la souris&lt;br&gt;ou&lt;br&gt;supprimez le contour avec « Retirer », cliquez au moins 4 points du contour prévu (bouton droit de la souris), puis cliquez sur « Créer »&lt;br&gt;&lt;br&gt;S&apos;il y a des trous autour des dents, ou si des brackets ou un fil les relient, séparez-les dans l&apos;onglet « Couper » :&lt;br&gt;- créez un contour de coupe par 1 - 3 clics droits (il apparaît en jaune), puis cliquez sur « Couper »&lt;br&gt;au besoin&lt;br&gt;supprimez les morceaux coupés indésirables avec « Supprimer les petits objets »&lt;br&gt;&lt;br&gt;« Cônes » : Un cône ferme chaque dent découpée, à la place de sa racine. Faites glisser l&apos;axe de la dent choisie pour l&apos;incliner.&lt;br&gt;&lt;br&gt;Lancez la segmentation&lt;br&gt;avec le bouton « Segmentation ». Un autre clic ramène les contours.&lt;br&gt;&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;&lt;br&gt;Copie de travail : ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Vérifier les objets</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Vérifiez que tous les objets sont corrects</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Corriger les points anatomiques sur le modèle</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Convertir les modèles en fichiers stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Commencer un nouveau cas</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Définir l&apos;étendue des modèles de travail des aligneurs pour l&apos;impression 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Définir l&apos;étendue des modèles de travail des aligneurs pour l&apos;impression 3D&lt;/u&gt;&lt;br&gt;Deux plans sont proposés. Un clic droit sur une mâchoire déplace le sien. Cliquez ensuite sur « Couper » : passer à l&apos;étape suivante ne coupe pas, et des modèles non coupés demandent bien plus de résine.&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Marquer les modèles de travail par un texte 3D sur les socles</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Marquer les modèles de travail par un texte 3D sur les socles&lt;/u&gt;&lt;br&gt;Écrivez un texte qui identifie le modèle.&lt;br&gt;Réglez la taille et la profondeur du texte.&lt;br&gt;Indiquez l&apos;endroit du texte par un clic droit.&lt;br&gt;Les modèles suivants de la série sont numérotés automatiquement.&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Régler les paramètres des aligneurs</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Régler les paramètres des aligneurs&lt;/u&gt;&lt;br&gt;Déplacement et rotation maximaux d&apos;une dent en une étape.&lt;br&gt;Valeur maximale prévue de l&apos;IPR.&lt;br&gt;Créez les étapes avec « Créer les étapes » ou passez à l&apos;étape suivante.&lt;br&gt;Les étapes sont créées selon les paramètres réglés. Cela peut prendre un moment.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Ajuster les mouvements des dents</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Régler la position des mâchoires supérieure et inférieure dans l&apos;espace.&lt;/u&gt;&lt;br&gt;Vu de face, le maxillaire doit se trouver au-dessus de la mandibule, les dents antérieures vers vous et les surfaces de mastication à l&apos;horizontale. Des étapes suivantes en dépendent, surtout les socles. Si une mâchoire est mal placée, le panneau dit comment la tourner. La coche conserve ce que vous avez tourné et déplacé, et les champs repartent de 0 ; la croix l&apos;annule.&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Préparer le modèle à l&apos;ajout des socles</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Ajouter les socles aux modèles</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Ajouter les socles aux modèles&lt;/u&gt;&lt;br&gt;La ligne rouge verticale montre la direction de la ligne médiane.&lt;br&gt;Deux lignes à l&apos;arrière des modèles montrent les directions des socles à ajouter.&lt;br&gt;Si les lignes pointent vers le haut (comme les dents), utilisez l&apos;outil « Inverser le sens ».&lt;br&gt;Cliquez sur « Ajouter le socle ».&lt;br&gt;- la touche « W » montre le maillage 3D&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;&lt;br&gt;Quand le mode « Auto » est activé, les étapes restantes (5 - 9) peuvent se faire automatiquement selon la configuration.&lt;br&gt;&lt;br&gt;Vous pouvez aussi aller directement à l&apos;étape 9 et envoyer les modèles à la conversion sans aucun traitement.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Couper par des plans</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Taillez les socles selon votre projet&lt;/u&gt;&lt;br&gt;Placez les plans ; ils coupent les parties inutiles des modèles.&lt;br&gt;Coupez par le plan choisi ou par tous les plans à la fois : passer à l&apos;étape suivante ne coupe pas.&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Créer un modèle creux</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Percer des trous si les modèles sont creux</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Marquer les modèles par un texte 3D sur les socles</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Marquer les modèles par un texte 3D sur les socles&lt;/u&gt;&lt;br&gt;Écrivez le texte voulu pour chaque modèle.&lt;br&gt;Réglez la taille du texte.&lt;br&gt;Indiquez l&apos;endroit du texte par un clic droit.&lt;br&gt;Cliquez sur « Graver le texte 3D », puis passez à l&apos;étape suivante.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Génération du modèle THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Exporter le modèle de thermoformage</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Vérifiez que le modèle est correct</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Traité</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Sélection par contour...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Dent:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Dent: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Fantôme)</translation>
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
        <translation>Antérieur</translation>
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
        <translation>Hauteurs des dents</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Symétrie</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>Indice PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Point à point</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Segment</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Aire du segment</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Angle</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Point à plan</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Point de référence</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Recouvrement</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Surplomb</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Repère</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Plan sagittal</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Plan frontal</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Plan horizontal</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>décalage</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Anamnèse</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Diagnostic</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Objet</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Vérifiez le modèle&lt;/u&gt;&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;&lt;br&gt;Vous pouvez aussi aller directement à l&apos;étape 10 et envoyer les modèles à la conversion sans aucun traitement.&lt;br&gt;&lt;br&gt;Copie de travail : ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Définir la zone des socles&lt;/u&gt;&lt;br&gt;Placez le plan supérieur et le plan inférieur dans la vue frontale (clic droit sur le modèle supérieur, ou aussi sur l&apos;inférieur)&lt;br&gt;Placez le plan arrière dans la vue occlusale (clic droit sur le modèle supérieur ou inférieur)&lt;br&gt;&lt;br&gt;&lt;u&gt;Créer les socles&lt;/u&gt;&lt;br&gt;Avec le bouton « Ajouter le socle ».&lt;br&gt;&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;&lt;br&gt;Copie de travail : ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Créer un modèle creux&lt;/u&gt;&lt;br&gt;Si le modèle est destiné à l&apos;impression 3D, il est très utile de l&apos;évider.&lt;br&gt;Cela peut économiser beaucoup de matière à l&apos;impression.&lt;br&gt;Réglez l&apos;épaisseur du modèle [mm].&lt;br&gt;Cliquez sur « Évider ».&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;&lt;br&gt;Quand le mode « Auto » est activé, les étapes restantes (7 - 9) peuvent se faire automatiquement selon la configuration.&lt;br&gt;&lt;br&gt;Vous pouvez aussi aller directement à l&apos;étape 9 et envoyer les modèles à la conversion sans aucun traitement.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Percer des trous si les modèles sont creux&lt;/u&gt;&lt;br&gt;Les trous laissent le liquide s&apos;écouler pendant l&apos;impression 3D. Ils doivent se trouver dans les socles, sous les espaces vides.&lt;br&gt;Réglez le rayon et la profondeur des trous.&lt;br&gt;Indiquez la place des trous par des clics droits.&lt;br&gt;[Trous : marquer par clic droit, déplacer en tirant, supprimer par souris + ctrl]&lt;br&gt;Cliquez sur « Percer les trous ».&lt;br&gt;Passez à l&apos;étape suivante quand tout est prêt.&lt;br&gt;&lt;br&gt;Quand le mode « Auto » est activé, les étapes restantes (8 - 9) peuvent se faire automatiquement selon la configuration.&lt;br&gt;&lt;br&gt;Vous pouvez aussi aller directement à l&apos;étape 9 et envoyer les modèles à la conversion sans aucun traitement.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Vérifier le modèle de thermoformage</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Télécharger des conversions antérieures&lt;/u&gt;&lt;br&gt;Cliquez sur le nuage et connectez-vous à votre compte.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Service de production&lt;/u&gt;&lt;br&gt;Le programme d&apos;envoi transmet les fichiers et vous prévient quand c&apos;est fait. Il lui faut une connexion Internet et des crédits prépayés.&lt;br&gt;Attendez l&apos;e-mail avec le lien vers les conversions.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>Les JIGS sont une gouttière à imprimer en 3D, qui porte les brackets à leur place sur les dents. Cliquez sur « Créer les JIGS ». Elle ne tient que les brackets acceptés, donc verts.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Commencer un nouveau cas&lt;/u&gt;&lt;br&gt;Saisissez le code-barres du cas.&lt;br&gt;Ouvrez le scan de la mâchoire supérieure dans la liste du haut et celui de la mâchoire inférieure dans celle du bas. Une seule mâchoire suffit. Une copie de travail peut être ouverte dans l&apos;une ou l&apos;autre liste.&lt;br&gt;Passez à l&apos;étape suivante quand vous êtes prêt.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;L&apos;ampoule active et désactive les conseils qui apparaissent quand la souris reste sur une commande.&lt;br&gt;Ctrl + S enregistre une copie de travail à chaque étape.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Marquer les points anatomiques sur le modèle&lt;/u&gt;&lt;br&gt;Ils servent à la segmentation des dents et à l&apos;analyse automatique.&lt;br&gt;Si vous n&apos;avez besoin ni de l&apos;une ni de l&apos;autre, allez directement à la dernière étape : sans repères, les dents ne peuvent pas être découpées.&lt;br&gt;Un clic droit marque un point, un glissement avec le bouton gauche tourne le modèle, et Tab passe à la dent suivante.&lt;br&gt;Une dent compte comme absente, et est rouge, tant qu&apos;elle n&apos;est pas marquée. Passez une dent qui n&apos;existe pas avec Tab. Un double-clic sur une dent marquée du schéma la rend de nouveau absente.&lt;br&gt;L&apos;orange signifie que quelque chose contredit les marques d&apos;une dent : pointez-la dans le schéma pour voir quoi.&lt;br&gt;&lt;br&gt;Passez à l&apos;étape suivante quand vous êtes prêt.&lt;br&gt;&lt;br&gt;Ctrl + S enregistre une copie de travail</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Corriger les points anatomiques&lt;/u&gt;&lt;br&gt;Ajustez au besoin les points marqués auparavant.&lt;br&gt;Sur des dents séparées, cela se fait bien plus précisément.&lt;br&gt;Faites glisser les points de la dent choisie avec le bouton gauche de la souris. Tab passe à la dent suivante.&lt;br&gt;Un double-clic sur une dent du schéma la marque comme absente (rouge), ou de nouveau comme présente.&lt;br&gt;&lt;br&gt;Passez à l&apos;étape suivante quand vous êtes prêt.&lt;br&gt;&lt;br&gt;Ctrl + S enregistre une copie de travail</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Exporter le cas&lt;/u&gt;&lt;br&gt;Définissez le nom du cas.&lt;br&gt;Cliquez sur « Envoyer les modèles ». Le cas est écrit dans le dossier « models », et une fois encore dans « upload » pour le service de production.&lt;br&gt;Commencez un nouveau cas avec « Nouveau cas ».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Commencer un nouveau cas&lt;/u&gt;&lt;br&gt;Ouvrez un modèle ZEV-Ortho avec un set-up terminé, et des attachements s&apos;il en est prévu.&lt;br&gt;Passez à l&apos;étape suivante quand vous êtes prêt.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Ajuster les mouvements des dents&lt;/u&gt;&lt;br&gt;Les tableaux du bas montrent :&lt;br&gt;carré vert - la dent bouge autant que la limite le permet&lt;br&gt;carré vert clair - elle bouge moins&lt;br&gt;carré rouge - elle bouge de plus de 5 % au-delà de la limite. Dans un nouveau plan, c&apos;est la dernière étape d&apos;une dent : elle prend jusqu&apos;à 20 % de plus, pour qu&apos;il n&apos;en reste pas une minuscule&lt;br&gt;point jaune - IPR nécessaire, dans la limite&lt;br&gt;point orange - IPR nécessaire, au-delà de la limite&lt;br&gt;Pour modifier le mouvement d&apos;une dent, dans sa colonne :&lt;br&gt;- faites glisser un carré avec le bouton gauche vers une autre étape&lt;br&gt;- sélectionnez plusieurs carrés avec Maj + bouton gauche, ou en maintenant le bouton droit&lt;br&gt;- accélérez ou ralentissez les carrés sélectionnés avec Ctrl + bouton gauche, ou en maintenant le bouton du milieu&lt;br&gt;- laissez la souris sur un carré pour voir ses valeurs&lt;br&gt;- faites un clic droit sur un carré ou sur le numéro de la dent pour répartir son mouvement sur toutes les étapes ou pour le rétablir (ou utilisez Alt + bouton droit et Alt + bouton gauche)&lt;br&gt;- faites un clic droit à côté des carrés pour donner toute la place aux tableaux ou pour ramener les mâchoires&lt;br&gt;&lt;br&gt;Les fenêtres du haut montrent :&lt;br&gt;- en bleu, l&apos;IPR nécessaire à cette étape&lt;br&gt;- en rouge, le plus grand IPR de tout le traitement&lt;br&gt;&lt;br&gt;À faire :&lt;br&gt;Ajustez les mouvements dans les tableaux.&lt;br&gt;Déplacez un peu une dent, dans les étapes du milieu seulement, si des dents se chevauchent ou demandent trop d&apos;IPR. Un clic droit sur la dent agrandit la fenêtre, un autre la réduit de nouveau.&lt;br&gt;Le bouton à côté de « Construire » enregistre un résumé des étapes en PDF, à imprimer.&lt;br&gt;Cliquez sur « Construire » pour construire les modèles de travail du plan, ou passez à l&apos;étape suivante.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Exporter les modèles&lt;/u&gt;&lt;br&gt;Vérifiez les modèles de toutes les étapes : choisissez-les dans les listes ou utilisez les boutons avec les flèches.&lt;br&gt;Cliquez sur « Envoyer les modèles ». Tous les modèles sont écrits dans un fichier zip du dossier « upload ». Seul le service de production peut les lire.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Commencer un nouveau cas&lt;/u&gt;&lt;br&gt;Saisissez le code-barres du cas.&lt;br&gt;Ouvrez le scan de la mâchoire supérieure dans la liste du haut et celui de la mâchoire inférieure dans celle du bas. Une seule mâchoire suffit.&lt;br&gt;Passez à l&apos;étape suivante quand vous êtes prêt, ou directement à la dernière pour exporter les modèles sans aucun traitement.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;L&apos;ampoule active et désactive les conseils qui apparaissent quand la souris reste sur une commande.&lt;br&gt;Quand « Auto » est activé, le bouton avec les flèches en cercle exécute, à partir de l&apos;étape 3, les étapes cochées sous « Régl. ».</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Cliquez sur « Créer le modèle thermique ». Si certains brackets ne sont pas acceptés, on vous demande s&apos;il faut les imprimer aussi.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Exporter les modèles&lt;/u&gt;&lt;br&gt;Définissez les noms des fichiers.&lt;br&gt;Cliquez sur « Envoyer les modèles ». Chaque modèle est écrit dans le dossier « upload » : en fichier stl, que vous pouvez imprimer, et en fichier stlx pour le service de production.&lt;br&gt;Commencez un nouveau cas avec « Nouveau cas ».&lt;br&gt;«&#xa0;#2&#xa0;»&#xa0;: Envoyer les modèles et continuer avec eux comme modèles de diagnostic.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Préparer les modèles pour leurs socles&lt;/u&gt;&lt;br&gt;- Marquez ce qui est inutile et coupez-le.&lt;br&gt;[Contour : faites des clics droits sur le scan, autour de ce qui doit rester, et fermez la ligne par un double clic droit. Ce qui se trouve à l&apos;extérieur est marqué.]&lt;br&gt;[Pinceau : faites glisser avec le bouton gauche pour marquer, avec Ctrl pour marquer davantage, avec Alt pour démarquer.]&lt;br&gt;- Retirez les petites parties non reliées.&lt;br&gt;- Alignez les bords.&lt;br&gt;- Comblez les petits trous.&lt;br&gt;[« Retirer débris auto » fait les trois derniers.]&lt;br&gt;&lt;br&gt;Passez à l&apos;étape suivante quand vous êtes prêt.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Un fichier modèle ne peut pas contenir tout ce cas. Il perdrait :</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Chargement du modèle...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Enregistrement du modèle...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>les fichiers joints</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>les données du patient</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>les données que ce programme ne connaît pas</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>les modèles supplémentaires</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>le volume CT</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>les entrées du fichier ouvert qui ne se rattachent à rien dans le cas</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>les autres champs des enregistrements du fichier ouvert</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>ce qui précédait le premier modèle du fichier ouvert</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Un fichier d&apos;étude ne peut pas contenir tout ce cas. Il perdrait :</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Le fichier de modèle contient plus d&apos;objets qu&apos;un cas ne peut en avoir.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>La section %1 du fichier de modèle est endommagée.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>non indiqué</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>Le CT a été ajouté au cas.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Patient : %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Date : %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Taille : %1 × %2 × %3 voxels</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voxel : %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Fichiers ignorés : %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Les fichiers n&apos;indiquent pas la position de leurs coupes : le volume est peut-être inversé en miroir.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Chargement du CT</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Ce fichier se termine sans la section qui est d&apos;habitude la dernière. S&apos;il a été tronqué lors d&apos;une copie ou d&apos;un envoi, une partie du cas manque : vérifiez que tout est là.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Les modèles de ce fichier ne sont pas ceux avec lesquels le reste a été enregistré. Il peut en manquer un, et ce qui était planifié avec eux est laissé de côté : vérifiez que tout est là.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Les modèles de ce fichier ne sont pas ceux avec lesquels il a été enregistré. Il peut en manquer un, ou l’un d’eux peut y être deux fois : vérifiez que tout est là.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Ce fichier n&apos;est pas tel qu&apos;il a été enregistré, et une partie du cas peut manquer : vérifiez que tout est là.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Conservez les fichiers du CT afin de pouvoir l&apos;ajouter à nouveau à la première étape.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>ses points de gencive semblent se trouver sur la couronne</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>%1 est marquée sur la même couronne</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>elle se trouve du mauvais côté de %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>il y a la place d&apos;une dent entre elle et %1</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>elle est marquée de l&apos;autre côté de la mâchoire</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>elle est anormalement large</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>elle est anormalement étroite</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>tous ses points ne sont pas à leur place</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>une extrémité de sa largeur se trouve sur la gencive</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>il semble que ce soit la %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>elle est plus large que ce qui est marqué</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Tutoriel vidéo</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Cette vidéo n&apos;est pas installée :
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Confirmer l&apos;envoi</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Confirmer</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Ces fichiers de ce cas sont périmés. Voulez-vous les supprimer&#xa0;?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Démarrage du logiciel. Veuillez patienter...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Le fichier des réglages est endommagé à la ligne %1. Ce qui s&apos;y trouve et ce qui suit n&apos;est pas utilisé.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Il est conservé sous le nom %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Vos réglages ne sont pas accessibles pour le moment :
%1
Ils restent tels quels. Cette fois, le programme démarre avec les réglages standard.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Vos réglages ne peuvent pas être enregistrés :
%1
La prochaine fois, le programme démarrerait avec les précédents.</translation>
    </message>
</context>
</TS>
