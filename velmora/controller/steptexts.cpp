#include "velmora/controller/steptexts.h"

#include <QLabel>

#include <span>

namespace Kiru::Controller
{

// clang-format off
const char* const ExportHelp = QT_TRANSLATE_NOOP("QLabel",
    "<u>Convert models to stl files</u><br>"
    "To use the models you need them saved in open stl file format.<br>"
    "Stl files can be generated automatically after upload models to the server.<br>"
    "Pre paid credits are required.<br>"
    "Set names of files for both models.<br>"
    "Click 'Upload models'. Internet connection is required.<br>"
    "Wait until uploader will inform you about successfully upload.<br>"
    "Wait for e-mail with link for conversions or go to section 1 and use 'Access to Conversions' "
    "tool.<br>"
    "Start new case by clicking on 'New Case button'.");

const StepTexts IpaTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Load ZEV file"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please load Your zev file from disc")},
    {QT_TRANSLATE_NOOP("QLabel", "Check if all brackets are accepted"),
     QT_TRANSLATE_NOOP("QLabel",
        "Accepted bracket should be all green. If not accept them manualy.")},
    {QT_TRANSLATE_NOOP("QLabel", "Generation JIGS wafer"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please use generate button. Make sure all brackets You want process have green color")},
    {QT_TRANSLATE_NOOP("QLabel", "Check IPA wafer"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please make sure that wafer is correct")},
    {QT_TRANSLATE_NOOP("QLabel", "Export IPA wafer"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please select folder and specify file names")},
};

const StepTexts DiagnosticsTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Configuration"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Configuration</u><br>"
        "Check : 'About' information.<br>"
        "Swich on / off hints they are diplayed when you point the mouse cursor on specific component of "
        "interface.<br>"
        "Watch short video tutorial about work with the software.<br><br>"
        "<u>Download previously made conversions.</u><br>"
        "Log into your account on portal.velmora.example portal and use link for download of ready stl "
        "files.<br><br>"
        "<u>Start work with new model.</u><br>"
        "Load stl file of one or two jaws.<br>"
        "Alternatively<br>"
        "Load previously saved working file<br><br>"
        "Go to next step when ready.<br><br>"
        "Alternatively go to step 10 directly and upload models for conversions without any "
        "processing.<br><br>"
        "Working copy save by ctrl + S")},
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
     ExportHelp},
};

const StepTexts AlignersTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Start work with new case"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Start work with new case</u><br>"
        "Load zev Ortho model with ready set-up and attachements (if any planned).<br>"
        "Go to next step when ready.<br><br>"
        "<u>Download previously made conversions</u><br>"
        "Log into your account on portal.velmora.example portal and use link for download of ready stl "
        "files")},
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
        "<u>Convert models to stl files</u><br>"
        "To use the models you need them saved in open stl file format.<br>"
        "Stl files can be generated automatically after upload models to the server.<br>"
        "Pre paid credits are required.<br>"
        "Check created working models using right panel.<br>"
        "Click \"Upload models\".Internet connection is required.<br>"
        "Wait until uploader will inform you about successfully upload.<br>"
        "Wait for e - mail with link for conversions or go to section 1 and use 'Access to Conversions' "
        "tool.")},
};

const StepTexts PrintModelsTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Configuration"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Configuration</u><br>"
        "Check : 'About' information.<br>"
        "Swich on/off hints they are diplayed when you point the mouse cursor on specific component of "
        "interface.<br>"
        "Configure 'Auto mode' which allows to avoid manual work in most steps of work with models.<br>"
        "Activate/deactivate 'Auto mode' option.<br>"
        "Watch short video tutorial about work with the software.<br><br><br>"
        "<u>Download previously made conversions</u><br>"
        "Log into your account on portal.velmora.example portal and use link for download of ready stl "
        "files.<br><br><br>"
        "<u>Start work with new model</u><br>"
        "Load stl file of one or two jaws.<br>"
        "Go to next step when ready.<br><br>"
        "Alternatively go to step 9 directly and upload models for conversions without any processing.")},
    {QT_TRANSLATE_NOOP("QLabel", "Set position of Upper and Lower jaws In 3D space"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Set position of Upper and Lower jaws In 3D space.</u><br>"
        "This step is crucial for quality of some next steps like base adding.<br>"
        "Go to next step when ready.")},
    {QT_TRANSLATE_NOOP("QLabel", "Prepare the model for adding of bases"),
     QT_TRANSLATE_NOOP("QLabel",
        "<u>Prepare the model for adding of bases</u><br>"
        "- cut off unnecessary parts of 3D mesh using contour / brush tool<br>"
        "[pick points by right mouse clicks, close contour by double right mouse click, continue marking "
        "by brush with ctr]<br>"
        "- remove small unconnected parts of 3D mesh<br>"
        "- make edges more align<br>"
        "- fill small holes in 3D mesh<br>"
        "[Auto remove trash button executes all 3 tools]<br><br>"
        "Go to next step when ready.")},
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
     ExportHelp},
};

const StepTexts ThermalTexts[] = {
    {QT_TRANSLATE_NOOP("QLabel", "Load ZEV file"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please load Your zev file from disc")},
    {QT_TRANSLATE_NOOP("QLabel", "Generation THERMAL model"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please use generate button. Make sure all brackets You want process have green color")},
    {QT_TRANSLATE_NOOP("QLabel", "Check thermal model"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please make sure that model is correct")},
    {QT_TRANSLATE_NOOP("QLabel", "Export thermal model"),
     QT_TRANSLATE_NOOP("QLabel",
        "Please make sure that model is correct")},
};
// clang-format on

std::span<const StepTexts> GetTexts(WorkflowType type)
{
    switch (type) {
    case WorkflowIpa:
        return IpaTexts;
    case WorkflowDiagnostics:
        return DiagnosticsTexts;
    case WorkflowAligners:
        return AlignersTexts;
    case WorkflowPrintModels:
        return PrintModelsTexts;
    case WorkflowThermal:
        return ThermalTexts;
    default:
        return {};
    }
}

} // namespace Kiru::Controller
