<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Packing the models...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>&quot;%1&quot; can&apos;t be joined with the model.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>The cutting plane leaves nothing of the model.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>No letters can be made of the label &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>The model would not be closed.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>There is not enough memory.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>&quot;%1&quot; would break off the model. Go back to the planes, and place the plane of this jaw farther from the teeth.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this step, or scan the jaw with more gum around this tooth.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the plane of this jaw by a millimetre or two.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the plane of this jaw farther from the teeth.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the plane of this jaw farther from the teeth.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</translation>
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
        <translation>The largest movement and rotation per step must be greater than 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>These limits would need more than %1 steps. Allow a larger movement or rotation.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Initial upper position</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Upper aligner - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Initial lower position</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Lower aligner - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>There is not enough memory.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>No impression can be taken.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>The holder of a bracket doesn&apos;t reach the rest.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>The holders of the brackets can&apos;t be joined to the rest.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>They would fall into pieces.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>The upper JIGS can&apos;t be made.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>The lower JIGS can&apos;t be made.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Please check these teeth: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Creating JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>The height of the JIGS must lie between %1 and %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>No jaw is chosen.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>The plane of the bite can&apos;t be found. JIGS need both jaws, in bite.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>The points for the JIGS lie on one line.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>The catalogue has no bracket, or no holder for it, for these teeth: %1. Their library is unknown here.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>No bracket of the chosen jaws is accepted.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>The chosen jaws have no brackets.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>JIGS for one jaw alone are made by its own teeth: a front tooth, and a back tooth on each side, must have their points marked.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>The gum or a neighboring tooth is in the way of a bracket&apos;s holder. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Line</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>The file can&apos;t be opened.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>The file is no scan, no case and no DICOM file.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>The DICOM file is damaged or incomplete.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>The file is big endian. Export the series as little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>The file is compressed with RLE. Export the series uncompressed.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>The file is compressed with lossy JPEG. Export the series uncompressed.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>The file is compressed with JPEG 2000. Export the series uncompressed.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>The compression is unknown. Export the series uncompressed.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>The pixels are of a kind that can&apos;t be read.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>The file holds no slice.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>The file doesn&apos;t say how large its pixels are and how they lie.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>The slices differ in direction or in the size of their pixels.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>The slices aren&apos;t evenly spaced: some are missing or doubled.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>There isn&apos;t enough memory for the volume.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Creating brackets set...</source>
        <translation>Creating bracket set...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Generating XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Checking collisions
between teeth</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>The brackets of these teeth are of an unknown library: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>There are no brackets to add to the models.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>These teeth have no gum to stand in: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>These teeth or their brackets don&apos;t touch the model: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>The brackets can&apos;t be united with &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Creating thermoforming model...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Warning</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Coloring...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>This tooth has a contour already</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Pick at least 4 points</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Creating tooth contour...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Cutting...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>The model could not be cut along this contour.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Segmentation...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Adding cones...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>The teeth could not be cut out. Nothing was changed.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>The cones could not be added. Nothing was changed.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>These did not come out as closed objects of their own. Undo brings the contours back.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Creating base...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Removing object</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Do you really want to remove </translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Splitting object...</translation>
    </message>
    <message>
        <source>Removing small objects...</source>
        <translation>Removing small objects...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Small objects</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>%1 triangles removed</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Optimizing meshes...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>3D mesh optimization</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Triangles before: %1
Triangles after: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>All good</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>The mesh is correct.</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Faulty mesh</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>The mesh has bad edges. Check them.</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Searching for holes...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>two objects of one part, which become one</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>parts of the older file that this program doesn&apos;t read</translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Calculating occlusion...</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Calculating collisions...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>&quot;%1&quot; would not be a closed model any more.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>&quot;%1&quot; is hollow already.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>No letters can be made of &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>The text &quot;%1&quot; can&apos;t be joined with its model.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Adding text to object...</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>The upper jaw lies on its side: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>The lower jaw lies on its side: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Both jaws lie on their sides: turn them by %1 in step %2.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>The upper jaw is tilted too far: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>The lower jaw is tilted too far: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Both jaws are tilted too far: turn them by %1 in step %2.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Neither jaw faces forward: turn them by %1 in step %2.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° around %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> and </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>&quot;%1&quot; isn&apos;t closed.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>&quot;%1&quot; is a thin shell. Please export it from the scanner again, as a surface without thickness.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Undo the cut in step 5, and place its planes farther away.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Check the position of the jaw and of the planes.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>The ridge of &quot;%1&quot; is cut where it has no teeth.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Much of what lies between the teeth of &quot;%1&quot; is missing.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>&quot;%1&quot; reaches %2 mm beyond its scan.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Both jaws have the same scan. Please load the right one for each of them.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Or is it the scan of the bite? Then load that of the jaw itself.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>The upper jaw is upside down: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>The lower jaw is upside down: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Both jaws are upside down: turn them by %1 in step %2.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles face inwards. Please export it as a jaw from the scanner&apos;s program.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>The models have their brackets already.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Upper model with brackets</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Lower model with brackets</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Undo what was cut off by hand.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Without this turn, it would stand upright.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</translation>
    </message>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>The file can&apos;t be read.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>There is not enough memory for this model.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>The file is not of the format that its name says.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>The header can&apos;t be understood.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>A number is missing or badly written.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>This doesn&apos;t belong here.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>A face names a vertex that the file doesn&apos;t have.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>The file ends too early.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>The header promises more than the file holds.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>The number of triangles doesn&apos;t fit the size of the file.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>The groups are nested too deeply.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>The model has too many triangles.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>The file holds no triangles.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>No triangle of the file has usable coordinates.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>The model, or a part of it, is in this other file.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Boxes, extrusions and the like are left out: only meshes are read.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Line %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Byte %1: %2</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>No case is open</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Calculating distances between the teeth</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Calculating step</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Calculating </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> upper step </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> lower step </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>No teeth</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>No aligners</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>No set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Calculating stripping for </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>No object found</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>About</translation>
    </message>
    <message>
        <source>version</source>
        <translation>version</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Our website: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Closes this window</translation>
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
        <translation>Drill Guide</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Log out</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Forgets the password</translation>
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
        <translation>Download</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Remember me</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Log in</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Login</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>The e-mail address of your account</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Until the program ends</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Shows what the service has made for this account</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>The server doesn&apos;t answer.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>The password is wrong.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>The user name is wrong.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>An unknown error occurred at the server.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>No production service is set up.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>The server can&apos;t prove who it is. Nothing was sent to it.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>No production service is set up: the settings name no usable keys</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>The server can&apos;t be reached</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>The service has refused the upload account</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Server error. Please contact support</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Treatment progress</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Apply to both jaws</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Apply to maxilla</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Apply to mandible</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Choose the models to work on</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Working models
for 3D printing</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Turns raw scans into models ready for 3D printing.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Diagnostic
models</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Turns scans into an orthodontic ZEV-Ortho model with bases, measurements and separate teeth.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Indirect bonding
with JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Makes JIGS from a ZEV-Ortho model with brackets: a 3D-printed splint that carries the brackets to their places on the teeth.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Indirect bonding
by thermoforming</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Prepares a working model with its brackets in place for 3D printing, from a ZEV-Ortho model.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Aligner
planning</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Plans the stages of an aligner treatment and makes their working models for 3D printing, from a ZEV-Ortho model.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Start the chosen work</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>End the program</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Autosave found</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Velmora didn&apos;t end properly last time, but your work was saved.
&quot;Yes&quot; opens it, so that you can go on.
&quot;No&quot; deletes it.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Loading error</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>The autosave file can&apos;t be loaded. It is kept as
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc keeps it for the next start.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Other unfinished cases:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>CT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>All files (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Redo</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>View from the front</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>View from the back</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>View from the left</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>View from the right</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>View from below</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>View from above</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Show the maxilla</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Show both jaws</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Show the mandible</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>The model of the case that is shown</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Model %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A is the scanned case, B the copy with separate teeth</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Set the smallest distance between the teeth</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Set the distal stripping of the tooth (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Set the mesial stripping of the tooth (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Distance:</translation>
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
        <translation>Remove</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Take this model out of the case</translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Add CT</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Pick one file of a CT for this case</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>File: </translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Maxilla</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Mandible</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Change language</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Language of the program</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Apply</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Use the chosen language</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Keep the language as it is</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>all points are marked; Tab goes on</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>mark the outer gum line</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>mark the gum line on the tongue side</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>mark the incisal edge</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>mark the outer cusp</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>mark the inner cusp</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>mark the second end</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>mark the first end</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>mark the point between the central incisors</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Tooth %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Measurement %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Accept bracket</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Accept all brackets</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>All accepted brackets are green. Accept the others by hand.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Accept the chosen bracket, or free it to be corrected</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Accept all brackets where they stand</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Create</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Points to move</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Lead the contour of the chosen tooth through the points that were clicked</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Remove the contour of the chosen tooth, to click a new one</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>How many points on either side follow one that is dragged</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Length of the arch, from the line between the first premolars</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Width of the arch between the teeth %1</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Tooth %1. A double click marks it as missing, or as present again.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Tooth %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Spread the movement of tooth %1 over all steps</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Restore the movement of tooth %1</translation>
    </message>
    <message>
        <source>Start</source>
        <translation>Start</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Between %1 and %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (upper)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (lower)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Show a picture of the case, or take it away</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Pictures</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Double-click a picture to show it</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>This picture can&apos;t be read.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Remove small objects</source>
        <translation>Remove small objects</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Fill small holes</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Align edges</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Add forms</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cut by planes</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Create hollow</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Cut holes</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Cut 3D text</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Upload models</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Configuration of the Auto mode</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Step %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>No, go back</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Yes, go on</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Measurements</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Please check whether all measurements
              are correct</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Go on with the teeth as they are marked</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Back to the marking of the teeth</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Anatomical points of tooth %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Width of tooth %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Not all points of these teeth are marked: %1.</translation>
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
        <translation>Step header</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Step description</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>HELP</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 already exists.
Do you want to replace it?</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Searching for holes...</translation>
    </message>
    <message>
        <source>Step %1 of %2</source>
        <translation>Step %1 of %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Go to the start screen</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Go to the first step - load models</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Go to the previous step</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Go to the next step</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Run the steps automatically</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Go to the last step - upload</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>HELP</translation>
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
        <translation>Close case?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Do you really want to close this case?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Save model file as</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>There is no case to save.</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Model file (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Saving error</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>The file could not be written. Is its folder still there, may you write to it, and is there room?</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Show the whole help of this step</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Open the manual at this step</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Repair</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>The T key has repaired the models. Holes filled: %1. &apos;Undo&apos; takes it back.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>The T key fills the holes of the models. There are none.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Bracket of tooth %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Loading error</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>The file could not be loaded</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>CT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Another scan</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Barcode</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>There are files of a case with this barcode already:
%1
Do you want to replace them?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>All work on it will be lost, except what you have saved as a working copy (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>The report could not be written.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>No case is open</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Export object</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>The file has been exported</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Do you want to upload &quot;%1&quot;?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>&quot;%1&quot; has been exported already, and waits to be uploaded. Please check the internet connection.
Do you want to upload it again?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>&quot;%1&quot; has been uploaded already. Please check your mailbox. If there is a problem, contact support.
Do you want to upload it again?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>The object has been exported. Leave the computer on until the next message appears.
Please check your mailbox within the next hour</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Exported</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Export error</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>The file could not be written. Is its folder still there, may you write to it, and is there room?</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Exporting STLX file for upload...</translation>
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
        <translation>No case is open</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>No named matrices</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>No teeth</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>A jaw can&apos;t have more than %1 models.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>The upper jaw has no gingiva.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>The lower jaw has no gingiva.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>The case has no steps yet.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Merging</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Not enough memory</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>There is not enough memory</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Show</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Exit</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Hide</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>The work goes on</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Text on the upper model</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Text on the lower model</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Upper model text:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Lower model text:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Cut 3D text</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Cut the 3D text into the models</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Set the size of the text</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Set the depth of the text</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Depth</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Cutting text...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Add base (1 - 5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Do all five parts:
1 - Cut by yellow
2 - Extrude
3 - Cut back
4 - Add base
5 - Close bases</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Position of the back plane</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Cut the new base along the plane</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Cut the new base along a line with points to drag</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Cut by yellow</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Only cut the models along the yellow plane or contour</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Extrude</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Only extrude the models</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Cut back</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Only cut at the back plane</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Add base</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Only add the bases</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Close bases</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Only close the bases</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>The bases could not be added.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Cut by yellow</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Cut by contour</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Check the new models before you go on.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Cut holes</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Cut the holes</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Set the radius of the holes</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Set the depth of the holes</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Place holes
automatically</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Arrange holes automatically</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Clear
holes</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Remove the holes</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Radius</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Depth</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Creating holes...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or depth.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>The models have no closed cavity, so they need no holes.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Create hollow</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Make the models hollow</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Set the thickness of the walls</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Thickness</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Creating hollow...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Add form</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Add a form to each model</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Inverse
direction
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Reverse the direction of the form</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>&quot;%1&quot; doesn&apos;t lie around the midline. Please center it in the positioning step.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Creating form...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>&quot;%1&quot; has no form yet. The next step needs all models closed.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Download the cases of your account</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Show the tutorial video</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>This model has no separate teeth. Aligners need a case with a set-up.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Open a case with a set-up to go on.</translation>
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
        <translation>Models of the upper jaw</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Models of the lower jaw</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Previous model</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Next model</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Upload models</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Upload the models of all steps</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>There are no models of the plan as it is now. Go back one step and build them.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Do you want to upload this work?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>The file could not be written. Is its folder still there, may you write to it, and is there room?</translation>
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
        <translation>Move the teeth from their initial to their final position</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Initial position</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Final position</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Aligner parameters</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Largest movement per step [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Largest rotation per step [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Largest stripping [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Steps of the aligners:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Create steps</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Maxilla : </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> steps</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Mandible : </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>The steps were changed by hand. These changes would be lost.
Do you want to go on?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Cut with planes</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Reset section</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>The upper plane misses the gum. Place it by a right click.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>The lower plane misses the gum. Place it by a right click.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Size of the letters</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Depth of the letters</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Each label begins with it</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Patient&apos;s number</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Depth</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Cutting text...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Name and date</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Case name:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Initial position</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Final position</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Steps of the upper jaw</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Steps of the lower jaw</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Upper jaw</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Lower jaw</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Step of the upper jaw</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Step of the lower jaw</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Both</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Step of both jaws</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Previous step of both jaws</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Next step of both jaws</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Add row</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Add a step in which no tooth moves</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Remove empty</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Remove the last steps, in which no tooth moves</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Calculate stripping</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Measure all contacts in all steps</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Build</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Build the models of all steps</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Save the plan as PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Save as ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Save PDF file as</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>PDF file (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Save model file as</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Model file (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Saving error</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>The file could not be written. Is its folder still there, may you write to it, and is there room?</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>No tooth of the upper jaw moves in these steps: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>No tooth of the lower jaw moves in these steps: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 in step %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>These teeth move or turn by more than the limits of a step: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>The brackets of these teeth are of an unknown library: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>The brackets of these teeth are not accepted: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>The upper jaw has no brackets.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>The lower jaw has no brackets.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>The brackets of these teeth aren&apos;t on the model: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</translation>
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
        <translation>The objects of the case; those with a tick are shown</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Lets you look through the chosen object</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Transparency</translation>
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
        <translation>Brush</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Mark an area by the brush</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Set the width of the brush</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Brush size:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Cancel the selection</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Reverse the selection</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Cut off what is selected</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>3D mesh
optimization</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Reduce the number of triangles</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Remove small objects that are not connected</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Align the edges</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Fill small holes</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Auto
remove
trash
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Remove small objects, fill small holes and align edges</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Filling small holes...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Aligning edges...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Right-click points on the scan around what is to stay, and close the line by a double right click</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Position of the back plane</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Cut by the back plane</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Position of the base plane of the upper model</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Cut by the base plane of the upper model</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Position of the base plane of the lower model</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Cut by the base plane of the lower model</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Cut by all planes</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Rotations</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Rotation of the back plane</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Inclination of the base planes of the upper and lower models</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>A double click puts the plane straight again</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Cut away the other side</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Cutting by red plane...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Cutting by blue plane...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Cutting by green plane...</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Cutting by all planes...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Cut the models</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>Upper JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Name of the file of the upper JIGS</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>Lower JIGS</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Name of the file of the lower JIGS</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>XML report</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Name of the file that lists the brackets</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Export JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Write the JIGS and the report</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Folder...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Choose another folder for the files</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>The files go to this folder:</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>The upper jaw has no JIGS for its brackets as they are now.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>The lower jaw has no JIGS for its brackets as they are now.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>&quot;%1&quot; is no plain name of a file.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Two files would be named &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>These files are there already. Replace them?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>The file could not be written. Is its folder still there, may you write to it, and is there room?</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>There are no JIGS yet: only the report has been written.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>The files have been written to this folder:</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>These are of brackets that have changed since, and will be deleted:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>This file is outdated, but can&apos;t be deleted:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Exporting STL file...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Upper model</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Name of the upper model for the upload</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Lower model</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Name of the lower model for the upload</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Upload models</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Upload the models for conversion</translation>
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
New
case
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Begin a new case</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>There is no model to upload.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Please give each model a name.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Do you want to upload these models (%1)? %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>The file could not be written. Is its folder still there, may you write to it, and is there room?</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Upload the models, and go on with them as diagnostic models</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>The label on &quot;%1&quot; still says &quot;%2&quot;. To change it, go back one step and cut the text again.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>&quot;%1&quot; is hollow, and has no drain hole.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>Earlier models with this barcode are in the upload folder, and stay there:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Uploaded already, and not changed since:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Model name</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Name of the model for the upload</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Upload models</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Upload the case for production</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
New
case
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Begin a new case</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 already exists. It may hold another case.
Do you want to replace it?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>The file could not be written. Is its folder still there, may you write to it, and is there room?</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>There is no model to upload.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>This case has been uploaded already.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Do you want to upload the case all the same?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Please give the model a name.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>To cut the teeth out anew, go on from step %1 once more.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>&quot;%1&quot; has no base, but the other jaw has one.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Upper model</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Lower model</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Load</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Load both models</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Choose file...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Please select files.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Barcode of the case</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Barcode</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Access to Conversions</translation>
    </message>
    <message>
        <source>About</source>
        <translation>About</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Hints on/off</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Auto mode on/off</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Cfg</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Configuration of the Auto mode</translation>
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
        <translation>Error</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Please type a barcode first.</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>The libraries of the bracket catalogue</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Put on the selected set</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Put the brackets of the selected library on all teeth</translation>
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
        <translation>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>The jaws have changed since the segmentation was begun.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>The marks of these teeth have changed since they were cut out: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>The teeth came cut out, without contours to cut them anew, so they stay as they are.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Create thermal model</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Unite each jaw with its brackets</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Are they to be printed too?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Slide the models until the teeth touch</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Prevent interference</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Smallest distance between the upper and the lower teeth</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Smallest distance</translation>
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
        <translation>Calculate the sections</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Left - Right</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Front - Back</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Top - Bottom</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Work by hand would be lost</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>This step begins again with &quot;%1&quot; as it was before, and what the later steps have done is then repeated. What you have changed by hand since then can&apos;t be repeated, and would be lost.
Do you want to go on?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Do you want to go on?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>There is not enough memory.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>%1 has failed.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</translation>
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
        <translation>Cut</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Cones</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Correct the contours of the teeth</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Part teeth that hang together</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Segmentation</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Cut every tooth out along its contour</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Cut through the model along the yellow contour</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Clear contour</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Forget the yellow contour</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Remove
small objects</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Remove the parts that were cut off</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Preparing contours...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Warning</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>No tooth has a contour, so none can be cut out.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Go back one step and mark the teeth, or go straight to the last step to export the case without separate teeth.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Left/right inclination</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Anterior/posterior rotation</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Left/right rotation</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Sagittal movement</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Transverse movement</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Up/down movement</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Auto view</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Turn the view to the axis that is changed, on/off</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Rotation</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Cancel the rotation and movement</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Apply the rotation and movement</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Movement</translation>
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
e
r

a
l
l</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Move both jaws to the center</translation>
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
e
r</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Center both jaws along the chosen axis</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Fine steps along the chosen axis</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Create JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Make JIGS that hold every accepted bracket</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>The thickness of the JIGS over the highest cusp, in millimeters</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>JIGS height</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Creating JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>The JIGS could not be created</translation>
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
        <translation>Unexpected reply from SMTP server:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Failed to send message</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Message sent</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>There is a newer version, %1, but the program that installs it doesn&apos;t start.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>It will be installed when you have closed Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>degrees</translation>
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
        <translation>This is no model file of Velmora</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>The model file is cut off.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>The model file holds more triangles than a case can have.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Upper teeth, cut out</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Lower teeth, cut out</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Tooth:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Tooth: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Phantom)</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Mandible</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Maxilla</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Object</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Processed</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Select by contour...</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Duplicate</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Tooth 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Tooth 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Tooth 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Tooth 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Tooth 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Tooth 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Tooth 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Tooth 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Tooth 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Tooth 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Tooth 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Tooth 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Tooth 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Tooth 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Tooth 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Tooth 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Tooth 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Tooth 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Tooth 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Tooth 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Tooth 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Tooth 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Tooth 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Tooth 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Tooth 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Tooth 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Tooth 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Tooth 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Tooth 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Tooth 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Tooth 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Tooth 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Unknown tooth</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Initial position</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Manual setup</translation>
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
        <translation>Teeth heights</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Symmetry</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>PAR Index</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Point to point</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Segment</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Segment Area</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Angle</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Point to plane</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Reference point</translation>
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
        <translation>Guide</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Sagittal plane</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Frontal plane</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Horizontal plane</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>offset</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Doctor&apos;s interview</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Diagnosis</translation>
    </message>
    <message>
        <source>version</source>
        <translation>version</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Blue</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Coral</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Cyan</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Grey</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Green</translation>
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
        <translation>Maroon</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Navy</translation>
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
        <translation>Orchid</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Pink</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Plum</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Purple</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Red</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Silver</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Tomato</translation>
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
        <translation>Yellow</translation>
    </message>
    <message>
        <source>White</source>
        <translation>White</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Load a ZEV file</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Please load a ZEV file from the disk</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Check that all brackets are accepted</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Accepted brackets are green. To move a bracket, click it and drag its arrows or rings; if it is accepted, click &apos;Accept bracket&apos; first, which releases it. Accept it again when it is in place.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Create the JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Check the JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Please make sure that the JIGS are correct</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Export the JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Please choose the folder and the names of the files</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Configuration</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Check the model</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;Or go straight to step 10 and upload the models without any processing.&lt;br&gt;&lt;br&gt;Ctrl + S saves a working copy</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Set the occlusion</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Set the occlusion&lt;/u&gt;&lt;br&gt;Only the lower jaw moves here. Turn and move it until the bite is right. If there is still a gap, close it with the button that slides the models together.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;Ctrl + S saves a working copy</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Set the position of the jaws</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Set the position of the upper and lower jaws&lt;/u&gt;&lt;br&gt;Seen from the front, the upper jaw must stand above the lower one, with the front teeth towards you and the chewing surfaces level. Later steps depend on it, above all the bases. If a jaw stands wrongly, the panel says how to turn it. The tick keeps what you have turned and moved, and the fields begin at 0 again; the cross takes it back.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;Ctrl + S saves a working copy</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Set the area of the bases</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Set the area of the bases&lt;/u&gt;&lt;br&gt;In the front view, right-click on the upper model, and on the lower one if you like, to place the upper and lower planes.&lt;br&gt;In the occlusal view, right-click on either model to place the back plane.&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;Click &apos;Add base&apos;.&lt;br&gt;&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;Ctrl + S saves a working copy</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Measurements</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Mark the anatomical points on the model&lt;/u&gt;&lt;br&gt;They serve the segmentation of the teeth and the automatic analysis.&lt;br&gt;If you need neither, go straight to the last step: without marks the teeth can&apos;t be cut out.&lt;br&gt;A right click marks a point, a left drag turns the model, and Tab goes to the next tooth.&lt;br&gt;A tooth counts as missing, and is red, until it is marked. Pass over a tooth that isn&apos;t there with Tab. A double click on a marked tooth in the diagram makes it missing again.&lt;br&gt;Orange means that something speaks against the marks of a tooth: point at it in the diagram to see what.&lt;br&gt;&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;Ctrl + S saves a working copy</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Contours for the segmentation of the teeth</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Contours for the segmentation of the teeth&lt;/u&gt;&lt;br&gt;They are created automatically from the points of step 6.&lt;br&gt;&lt;br&gt;To correct a contour:&lt;br&gt;- choose &apos;Contour&apos;, and the tooth in the diagram;&lt;br&gt;drag the points of the contour with the left mouse button,&lt;br&gt;or&lt;br&gt;click &apos;Remove&apos;, pick at least 4 points around the tooth by right clicks, and click &apos;Create&apos;.&lt;br&gt;&lt;br&gt;If there are holes around the teeth, or if brackets or a wire connect them, separate them with &apos;Cut&apos;:&lt;br&gt;- right-click 1 to 3 times until a yellow contour appears, then click &apos;Cut&apos;;&lt;br&gt;if needed,&lt;br&gt;click &apos;Remove small objects&apos; to delete what was cut off.&lt;br&gt;&lt;br&gt;&apos;Cones&apos;: A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.&lt;br&gt;&lt;br&gt;To cut the teeth out,&lt;br&gt;click &apos;Segmentation&apos;. Another click brings the contours back.&lt;br&gt;&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;Ctrl + S saves a working copy</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Check the objects</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Please make sure that all objects are correct</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Correct the anatomical points</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Correct the anatomical points&lt;/u&gt;&lt;br&gt;Adjust the points that you marked before, if necessary.&lt;br&gt;On separate teeth this can be done much more precisely.&lt;br&gt;Drag the points of the chosen tooth with the left mouse button. Tab goes to the next tooth.&lt;br&gt;A double click on a tooth in the diagram marks it as missing (red), or as present again.&lt;br&gt;&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;Ctrl + S saves a working copy</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Export the models</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Begin a new case</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Cut the working models for 3D printing</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Cut the working models for 3D printing&lt;/u&gt;&lt;br&gt;Two planes are proposed. A right click on a jaw moves the plane of that jaw. Then click &quot;Cut&quot;: going to the next step doesn&apos;t cut, and uncut models take far more resin.&lt;br&gt;Go to the next step when ready</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Label the working models</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Label the working models&lt;/u&gt;&lt;br&gt;Type a text that tells whose models they are.&lt;br&gt;Set the size and depth of the letters.&lt;br&gt;Place the text on the base by a right click.&lt;br&gt;The number of the step is added to each model automatically.&lt;br&gt;Go to the next step when ready.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Set the aligner parameters</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Say how far a tooth may move and turn in one step,&lt;br&gt;and how much may be stripped (IPR).&lt;br&gt;Click &quot;Create steps&quot;, or go to the next step.&lt;br&gt;The steps are then created with these limits. This can take some time.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Adjust the movements of the teeth</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Adjust the movements of the teeth&lt;/u&gt;&lt;br&gt;The tables below show:&lt;br&gt;green square - the tooth moves as far as the limit allows&lt;br&gt;light green square - it moves less&lt;br&gt;red square - it moves over 5 % more than the limit. In a new plan that is a tooth&apos;s last step: it takes up to 20 % more, so that no tiny one is left&lt;br&gt;yellow dot - IPR is needed, within the limit&lt;br&gt;orange dot - IPR is needed, beyond the limit&lt;br&gt;To change the movement of a tooth, in its column:&lt;br&gt;- drag a square with the left mouse button to another step&lt;br&gt;- select several squares with shift + left button, or by holding the right button&lt;br&gt;- speed the selected squares up or slow them down with ctrl + left button, or by holding the middle button&lt;br&gt;- rest the mouse on a square to see its values&lt;br&gt;- right-click on a square or on the number of the tooth to spread its movement over all steps, or to restore it (or use alt + right and alt + left button)&lt;br&gt;- right-click beside the squares to give the tables all the room, or to bring the jaws back&lt;br&gt;&lt;br&gt;The windows above show:&lt;br&gt;- in blue, the IPR needed in this step&lt;br&gt;- in red, the largest IPR of the whole treatment&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust the movements in the tables.&lt;br&gt;Move a tooth a little, in the middle steps only, if teeth overlap or need too much IPR. A right click on the tooth enlarges the window, another one makes it small again.&lt;br&gt;The button beside &quot;Build&quot; saves a summary of the steps as a PDF to print.&lt;br&gt;Click &quot;Build&quot; to build the working models of the plan, or go to the next step.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Set the position of the upper and lower jaws&lt;/u&gt;&lt;br&gt;Seen from the front, the upper jaw must stand above the lower one, with the front teeth towards you and the chewing surfaces level. Later steps depend on it, above all the bases. If a jaw stands wrongly, the panel says how to turn it. The tick keeps what you have turned and moved, and the fields begin at 0 again; the cross takes it back.&lt;br&gt;Go to the next step when ready.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Prepare the models for their bases</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Add bases to the models</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Add bases to the models&lt;/u&gt;&lt;br&gt;The vertical red line shows the midline.&lt;br&gt;The two lines at the back of each model show where its base will be.&lt;br&gt;If they point the way the teeth do, click &apos;Inverse direction&apos;.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- The W key shows the 3D mesh.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto&apos; is on, the other steps (5 - 9) can be done automatically, as configured.&lt;br&gt;&lt;br&gt;Or go straight to step 9 and upload the models without further processing.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cut by planes</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Trim the bases as you need them&lt;/u&gt;&lt;br&gt;Place the planes. What is red will be cut off.&lt;br&gt;Cut by one plane, or by all planes at once: going to the next step doesn&apos;t cut.&lt;br&gt;Go to the next step when ready.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Make the models hollow</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Make the models hollow&lt;/u&gt;&lt;br&gt;A hollow model is as good for 3D printing and saves much material.&lt;br&gt;Set the thickness of its walls [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto&apos; is on, the other steps (7 - 9) can be done automatically, as configured.&lt;br&gt;&lt;br&gt;Or go straight to step 9 and upload the models without further processing.</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Cut holes into hollow models</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Cut holes into hollow models&lt;/u&gt;&lt;br&gt;They let the resin flow out during 3D printing. Place them in the bases, below the hollow spaces.&lt;br&gt;Set the radius and depth of the holes.&lt;br&gt;Place the holes by right clicks.&lt;br&gt;[Drag a hole to move it; ctrl + click deletes it.]&lt;br&gt;Click &apos;Cut holes&apos;.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto&apos; is on, the other steps (8 - 9) can be done automatically, as configured.&lt;br&gt;&lt;br&gt;Or go straight to step 9 and upload the models without further processing.</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Label the models</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Label the models&lt;/u&gt;&lt;br&gt;Type a text for each model.&lt;br&gt;Set the size of the text.&lt;br&gt;Place the text on the base by a right click.&lt;br&gt;Click &apos;Cut 3D text&apos;. Go to the next step when ready.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Create the thermal model</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Check the thermal model</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Please make sure that the model is correct</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Export the thermal model</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Download earlier conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log in to your account.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. It needs an internet connection and prepaid credits.&lt;br&gt;Wait for the e-mail with the link to the conversions.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS are a splint for 3D printing that carries the brackets to their places on the teeth. Click &apos;Create JIGS&apos;. They hold only brackets that are accepted, and therefore green.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>attached files</source>
        <translation>attached files</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>patient records</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>data that this program does not know</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Loading model...</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>additional models</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>the CT volume</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>entries of the opened file that belong to nothing in the case</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>further fields in the records of the opened file</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>what stood before the first model of the opened file</translation>
    </message>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>A model file can&apos;t hold all of this case. It would lose:</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>A study file can&apos;t hold all of this case. It would lose:</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Section %1 of the model file is damaged.</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>The model file holds more objects than a case can have.</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Saving model...</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>not given</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>The CT has joined the case.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Patient: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Date: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Size: %1 × %2 × %3 voxels</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voxel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Files passed over: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>The files don&apos;t say where their slices lie: the volume may be mirrored.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Loading CT</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>This file ends without the section that is usually its last. If it was cut off while it was copied or sent, a part of the case is missing: please check that everything is there.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that everything is there.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that everything is there.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that everything is there.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Keep the files of the CT, so that you can add it again in the first step.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>its gum points seem to lie on the crown</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>%1 is marked on the same crown</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>it stands on the wrong side of %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>there is room for a tooth between it and %1</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>it is marked on the other side of the jaw</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>it is unusually wide</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>it is unusually narrow</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>not all of its points are in their places</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>an end of its width lies on the gum</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>it seems to be %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>it is wider than marked</translation>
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
        <translation>This video is not installed:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Confirm upload</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Confirm</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>These files of this case are outdated. Do you want to delete them?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Velmora is starting. Please wait...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>It is kept as %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Your settings can&apos;t be read just now:
%1
They stay as they are. This time the program begins with the standard ones.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</translation>
    </message>
</context>
</TS>
