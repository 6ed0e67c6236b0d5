/*
 * Holds the titles and help texts for the steps of five workflows, one table each, and hands out
 * the table for a given workflow type. An entry has a title and a help text, and may have a third
 * text. Help shared by several steps stands above the tables as a named constant. Position carries
 * meaning: the first entry is step 1, and some texts refer to other steps by that number.
 * QT_TRANSLATE_NOOP only marks a literal for extraction and yields it untranslated, so whoever
 * shows a text has to look it up under the same context, "QLabel".
 */
#include "velmora/controller/steptexts.h"

#include <QLabel>

#include <span>

namespace Kiru::Controller
{

// clang-format off
const char* const ExportHelp = QT_TRANSLATE_NOOP("QLabel",
    "<u>Export the models</u><br>"
    "Set the names of the files.<br>"
    "Click 'Upload models'. Each model is written to the folder 'upload': as an stl file, which you can "
    "print, and as an stlx file for the production service.<br>"
    "Start a new case by 'New case'.<br>"
    "'#2': Upload the models, and go on with them as diagnostic models.");

// Third text of the first step in the diagnostics, aligners and print models tables, so a change
// of wording here reaches all three. It has to be defined above them because their initialisers
// use it. The tables take over only the pointer; the literal lives as long as the program.
const char* const ConversionsHelp = QT_TRANSLATE_NOOP("QLabel",
    "<u>Download previously made conversions</u><br>"
    "Click on the cloud and log into your account.");

// Third text of the last step in the diagnostics, aligners, print models and thermal tables.
// Adjacent literals are joined with nothing between them, so a piece that breaks off within a
// sentence has to end in a space: without the one after "pre paid" the text would read "pre
// paidcredits". The joined string as a whole is the key for its translation. Changing even one
// space or tag therefore leaves the old translation unused until the translation files are
// updated.
const char* const ServiceHelp = QT_TRANSLATE_NOOP("QLabel",
    "<u>Production service</u><br>"
    "The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid "
    "credits are required.<br>"
    "Wait for the e-mail with the link to the conversions.");

// Five entries, index 0 to 4 for steps 1 to 5. None gives a third text, so that member keeps its
// default and has to be treated as optional by whoever reads it. The help here is plain text
// without tags, unlike in the longer tables. The order follows the work: the third step makes jigs
// only for brackets that are accepted, which is what the second step has the user check.
const StepTexts IpaTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Load ZEV file"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please load Your zev file from disc")},
    {QT_TRANSLATE_NOOP("QLabel", "Check if all brackets are accepted"),
     QT_TRANSLATE_NOOP("QLabel",
        "Accepted bracket should be all green. If not accept them manualy.")},
    {QT_TRANSLATE_NOOP("QLabel", "Generation JIGS wafer"),
     QT_TRANSLATE_NOOP("QLabel",
        "Click 'Create JIGS'. Only brackets that are accepted, and therefore green, get a jig.")},
    {QT_TRANSLATE_NOOP("QLabel", "Check IPA wafer"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please make sure that wafer is correct")},
    {QT_TRANSLATE_NOOP("QLabel", "Export IPA wafer"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please select folder and specify file names")},
};

// Ten entries, and their texts depend on their places. Step 2 offers a jump to step 10, the export
// at index 9, and step 7 speaks of points added in step 6, the measurements at index 5. Inserting
// an entry before the measurements would make them step 7 and the export step 11, so both
// references would have to be changed along with their translations. The first and last entries
// have a third text. The curly quotes around "basic" in step 9 are not ASCII: the file has to stay
// UTF-8, or the text no longer matches its translation key.
const StepTexts DiagnosticsTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Configuration"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Begin a new case</u><br>"
        "Type the barcode of the case.<br>"
        "Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw "
        "is enough. A working copy can be opened in either list.<br>"
        "Go to the next step when ready.<br><br>"
        "<u>Configuration</u><br>"
        "The light bulb switches the hints on and off that appear when the mouse rests on a control.<br>"
        "Ctrl + S saves a working copy in every step."),
     ConversionsHelp},
    {QT_TRANSLATE_NOOP("QLabel", "Check the model"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Check the model</u><br>"
        "then<br>"
        "Go to next step when ready.<br><br>"
        "Alternatively go to step 10 directly and upload models for conversions without any "
        "processing.<br><br>"
        "Working copy save by ctrl + S")},
    {QT_TRANSLATE_NOOP("QLabel", "Set proper occlusion"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Set proper occlusion</u><br>"
        "Set required relation beween the jaws then close the distance between them if needed by Slide "
        "models button<br>"
        "Go to next step when ready.<br><br>"
        "Working copy save by ctrl + S")},
    {QT_TRANSLATE_NOOP("QLabel", "Set position of Upper and Lower jaws In 3D space"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Set position of Upper and Lower jaws In 3D space.</u><br>"
        "This step is crucial for quality of some next steps like base adding.<br>"
        "Go to next step when ready.<br><br>"
        "Working copy save by ctrl + S")},
    {QT_TRANSLATE_NOOP("QLabel", "Set the bases area"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Set the bases area</u><br>"
        "Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on "
        "lower model) on the frontal view<br>"
        "Set the position of back plane(right mouse click on upper model or lower model) on the occlusal "
        "view<br><br>"
        "<u>Create the bases</u><br>"
        "By 'Add base' button.<br><br>"
        "Go to next step when ready.<br><br>"
        "Working copy save by ctrl + S")},
    {QT_TRANSLATE_NOOP("QLabel", "Measurements"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Mark anatomical points on the model</u><br>"
        "they will be used for teeth segmentation and analysis automatization.<br>"
        "The step can be skipped if model will not be used for automatic analysis or teeth segmentation "
        "in ZEV - Ortho software.<br>"
        "Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to "
        "skip to the next tooth.<br>"
        "All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that "
        "does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing "
        "again.<br>"
        "Orange colour means that something speaks against the marks of the tooth : point at it on the "
        "diagram to see what.<br><br>"
        "Go to next step when ready.<br><br>"
        "Working copy save by ctrl + S")},
    {QT_TRANSLATE_NOOP("QLabel", "Create of contours for teth segmentation"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Create of contours for teth segmentation</u><br>"
        "contours are created automatically from points added in Step 6.<br><br>"
        "Correction of not- correct contours :<br>"
        "-Choose Contour Tab, mark desired tooth on the diagram,<br>"
        "re-shape contour by dragging points on the model by Left Mouse Button<br>"
        "or<br>"
        "delete the contour by Remove button and click at least 4 points on planned contour(by Right "
        "Mouse Button) then click on Create button<br><br>"
        "If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to "
        "separate the teeth :<br>"
        "-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click "
        "Cut button<br>"
        "if needed<br>"
        "use Remove Small Object button to delete unwanted cut off parts of the model<br><br>"
        "Start segmentation<br>"
        "by Segmentation button.<br><br>"
        "Go to next step when ready.<br><br>"
        "Working copy save by ctrl + S")},
    {QT_TRANSLATE_NOOP("QLabel", "Check objects"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please make sure that all object are correct")},
    {QT_TRANSLATE_NOOP("QLabel", "Mark anatomical points on the model correction"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Mark anatomical points on the model correction</u><br>"
        "adjusting of anatomical points position added to “basic” type of model if necessary.<br>"
        "Model after segmentation allows to mark the points much more precise.<br>"
        "Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip "
        "to the next tooth.<br>"
        "Double click on a tooth on the diagram marks it as missing(red colour), or as present "
        "again.<br><br>"
        "Go to next step when ready.<br><br>"
        "Working copy save by ctrl + S")},
    {QT_TRANSLATE_NOOP("QLabel", "Convert models to stl files"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Export the case</u><br>"
        "Set the name of the case.<br>"
        "Click 'Upload models'. The case is written to the folder 'models', and once more to 'upload' for "
        "the production service.<br>"
        "Start a new case by 'New case'."),
     ServiceHelp},
};

// Six entries, with a third text on the first and the last. No help text here names a step by
// number, but several rely on the order by speaking of the next step: in steps 4 and 5, moving on
// does the same as the "Create steps" or "Build" button. The help of step 5 writes an apostrophe
// as the entity &#39;, which turns into a character only where the text is shown as rich text. The
// translation key contains the entity as written, so replacing it by a plain apostrophe would
// change the key.
const StepTexts AlignersTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Start work with new case"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Begin a new case</u><br>"
        "Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.<br>"
        "Go to the next step when ready."),
     ConversionsHelp},
    {QT_TRANSLATE_NOOP("QLabel", "Set the range of aligner's working models for 3D printing"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Set the range of aligner's working models for 3D printing</u><br>"
        "Set the upper and lower plane position by right mouse click then click \"Cut\" button.<br>"
        "Go to next step when ready")},
    {QT_TRANSLATE_NOOP("QLabel", "Mark working models by 3D text on the bases"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Mark working models by 3D text on the bases</u><br>"
        "Write proper text for model identification.<br>"
        "Set sizeand depth of the text.<br>"
        "Point the text location by right mouse click.<br>"
        "The subsequent models in the series will be marked with consecutive numbers automatically.<br>"
        "Go to next step when ready.")},
    {QT_TRANSLATE_NOOP("QLabel", "Set the aligner parameters"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Set the aligner parameters</u><br>"
        "Maximal distance of tooth movement and tooth rotation during one step.<br>"
        "Maximal planned IPR value.<br>"
        "Start steps creating by click on \"Create steps\" button or go to the next step.<br>"
        "Steps according to set parameters will be created. This can take some time.")},
    {QT_TRANSLATE_NOOP("QLabel", "Teeth movement adjustment"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Teeth movement adjustment</u><br>"
        "Lower tables description :<br>"
        "green square - standard tooth movement value<br>"
        "light green square - tooth movement value lower than set as standard<br>"
        "red square - the tooth movement value highest than 5 % of set as standard value<br>"
        "yellow dot - IPR required, the value lower or equal to set as standard value<br>"
        "orange dot - IPR required, the value higher to set as standard value<br>"
        "Teeth movements adjustments(inside specific tooth column) :<br>"
        "- drag & drop steps of movement(squares) by left mouse button<br>"
        "- mark more squares by left mouse button + shift or by holding right mouse button<br>"
        "- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by "
        "holding middle mouse button<br>"
        "- check parameters of each movement(square) by position of left mouse button on the square<br>"
        "- spreading tooth movements across all existing steps and restoring original tooth&#39;s "
        "movement by the menu under the right mouse button, on a square or on the number of the tooth(or "
        "by alt + right and alt + left mouse button)<br><br>"
        "Upper windows description :<br>"
        "- IPR value required on current step in blue<br>"
        "- maximal IPR value required during whole treatment in red<br><br>"
        "Actions:<br>"
        "Adjust teeth movements in tables by squares.<br>"
        "Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the "
        "middle position), right mouse button click on tooth for adjustment enlarge the window, another "
        "right mouse click decreases it.<br>"
        "Click \"PDF\" button to create summary of steps for printing in pdf file.<br>"
        "Build working models according to plan by clicking on \"Build\" button or go to the next step.")},
    {QT_TRANSLATE_NOOP("QLabel", "Convert models to stl files"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Export the models</u><br>"
        "Check the models of all steps: choose them in the lists, or use the buttons with the arrows.<br>"
        "Click 'Upload models'. All models are written to one zip file in the folder 'upload'. Only the "
        "production service can read them."),
     ServiceHelp},
};

// Nine entries, with more step numbers in their texts than the other tables have. Steps 4, 6 and 7
// each name the steps that automatic mode can still do: the range starts one after the step itself
// and ends at the last. "Create hollow model" at index 5 is step 6, so it says 7 - 9. The same
// three texts offer a jump to step 9, and step 1 says that 'Auto' works from step 3 on, the
// preparation for the bases. Adding, removing or moving an entry means going through all of these
// numbers and their translations.
const StepTexts PrintModelsTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Configuration"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Begin a new case</u><br>"
        "Type the barcode of the case.<br>"
        "Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw "
        "is enough.<br>"
        "Go to the next step when ready, or straight to the last one to export the models without any "
        "processing.<br><br>"
        "<u>Configuration</u><br>"
        "The light bulb switches the hints on and off that appear when the mouse rests on a control.<br>"
        "With 'Auto' on, the button with the arrows in a circle does the steps that are ticked under 'Cfg', "
        "from step 3 on."),
     ConversionsHelp},
    {QT_TRANSLATE_NOOP("QLabel", "Set position of Upper and Lower jaws In 3D space"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Set position of Upper and Lower jaws In 3D space.</u><br>"
        "This step is crucial for quality of some next steps like base adding.<br>"
        "Go to next step when ready.")},
    {QT_TRANSLATE_NOOP("QLabel", "Prepare the model for adding of bases"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Prepare the models for their bases</u><br>"
        "- Mark what isn't needed, and cut it off.<br>"
        "[Contour: right-click points on the scan around what is to stay, and close the line by a double right "
        "click. What lies outside of it gets marked.]<br>"
        "[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]<br>"
        "- Remove small parts that are not connected.<br>"
        "- Align the edges.<br>"
        "- Fill small holes.<br>"
        "['Auto remove trash' does the last three.]<br><br>"
        "Go to the next step when ready.")},
    {QT_TRANSLATE_NOOP("QLabel", "Add bases to the model(s)"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Add bases to the model(s)</u><br>"
        "Vertical red line shows direction of midline.<br>"
        "Two lines on the back of models show directions of bases which will be added.<br>"
        "If the lines are facing up (like teeth) Reverse base Direction tool has to be used.<br>"
        "Click 'Add form'.<br>"
        "- visualize 3D mesh by 'W' button<br>"
        "Go to next step when ready.<br><br>"
        "When 'Auto mode' is activated the rest of steps(5 - 9) can be done automatically according to "
        "configuration.<br><br>"
        "Alternatively go to step 9 directly and upload models for conversions without next processing.")},
    {QT_TRANSLATE_NOOP("QLabel", "Cut by planes"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Trim the bases according to your project</u><br>"
        "Set position of planes they will cut off unnecessary parts of models.<br>"
        "Cut by selected plane or by all planes at the same time.<br>"
        "Go to next step when ready.<br>")},
    {QT_TRANSLATE_NOOP("QLabel", "Create hollow model"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Create hollow model</u><br>"
        "If the model is intended for 3D printing very useful option is to make it empty inside.<br>"
        "This can save significant amount of material during printing.<br>"
        "Set Thickness of the model [mm].<br>"
        "Click 'Create hollow'.<br>"
        "Go to next step when ready.<br><br>"
        "When 'Auto mode' is activated the rest of steps(7 - 9) can be done automatically according to "
        "configuration.<br><br>"
        "Alternatively go to step 9 directly and upload models for conversions without next processing.")},
    {QT_TRANSLATE_NOOP("QLabel", "Cut holes if Hollow models are creating"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Cut holes if Hollow models are creating</u><br>"
        "The holes allow fluid to flow out during 3D printing. Holes should be located in bases below "
        "the<br>"
        "empty spaces inside.<br>"
        "Set radius and depth of holes.<br>"
        "Pick the positions of holes by right mouse clicks.<br>"
        "[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]<br>"
        "Click 'Cut holes' button.<br>"
        "Go to next step when ready.<br><br>"
        "When 'Auto mode' is activated the rest of steps(8 - 9) can be done automatically according to "
        "configuration.<br><br>"
        "Alternatively go to step 9 directly and upload models for conversions without next processing.")},
    {QT_TRANSLATE_NOOP("QLabel", "Mark models by 3D text on the bases"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Mark models by 3D text on the bases</u><br>"
        "Write proper text for each model.<br>"
        "Set size of the text.<br>"
        "Point the text location by right mouse click.<br>"
        "Click 'Cut text 3D'. Go to next step when ready.")},
    {QT_TRANSLATE_NOOP("QLabel", "Convert models to stl files"),
     ExportHelp, ServiceHelp},
};

// Four entries. The first repeats title and help of the IPA table's first entry word for word;
// since context and source text are the same, both are served by one translation, and rewording
// only one of them splits it in two. The last entry takes its help from ExportHelp, as the print
// models table does, so an edit meant for one of these workflows shows in the other as well. Only
// this last entry has a third text.
const StepTexts ThermalTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Load ZEV file"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please load Your zev file from disc")},
    {QT_TRANSLATE_NOOP("QLabel", "Generation THERMAL model"),
     QT_TRANSLATE_NOOP("QLabel",
        "Click 'Create thermal model'. If some brackets are not accepted, you are asked whether they are to be "
        "printed too.")},
    {QT_TRANSLATE_NOOP("QLabel", "Check thermal model"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please make sure that model is correct")},
    {QT_TRANSLATE_NOOP("QLabel", "Export thermal model"),
     ExportHelp, ServiceHelp},
};
// clang-format on

std::span<const StepTexts> GetTexts(WorkflowType type)
{
    // The result is a view of one of the static tables above, not a copy. It costs nothing to pass
    // around and stays valid as long as the program runs. A new workflow needs both a table and a
    // case here.
    switch (type) {
    case WorkflowIpa:
        // The span takes its length from the array type, 5 here, so an entry added to a table is
        // counted without any change in this function.
        return IpaTexts;
    case WorkflowDiagnostics:
        return DiagnosticsTexts;
    case WorkflowAligners:
        return AlignersTexts;
    case WorkflowPrintModels:
        return PrintModelsTexts;
    case WorkflowThermal:
        return ThermalTexts;
    // A type without a table gets an empty span, not an error. Callers have to compare the step
    // index with size() first, since indexing a span is not guaranteed to be checked: index 0 is
    // already out of range here, as index 4 is for the thermal table.
    default:
        return {};
    }
}

} // namespace Kiru::Controller
