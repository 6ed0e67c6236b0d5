<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es" sourcelanguage="en">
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
con la férula IPA</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Diseño de la férula IPA para el cementado indirecto de brackets, para impresión 3D: a partir del modelo de diagnóstico ZEV-Ortho.</translation>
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
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.qz7 *.zev)</source>
        <translation>Modelos y casos (*.stl *.qz7 *.zev)</translation>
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
        <source>Open the manual at this step</source>
        <translation>Abrir el manual en este paso</translation>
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
    <message>
        <source>Open the manual at this step</source>
        <translation>Abrir el manual en este paso</translation>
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
        <source>All good</source>
        <translation>Todo en orden</translation>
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
    <name>Kiru::Utils::EmailIUtils</name>
    <message>
        <source>Qt Simple SMTP client</source>
        <translation type="unfinished"></translation>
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
        <translation type="unfinished"></translation>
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
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Set names of files for both models.&lt;br&gt;Click &apos;Upload models&apos;. Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e-mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.&lt;br&gt;Start new case by clicking on &apos;New Case button&apos;.</source>
        <translation>&lt;u&gt;Convertir los modelos en archivos stl&lt;/u&gt;&lt;br&gt;Para usar los modelos hay que guardarlos en el formato abierto stl.&lt;br&gt;Los archivos stl pueden generarse automáticamente tras enviar los modelos al servidor.&lt;br&gt;Se necesitan créditos de prepago.&lt;br&gt;Indique los nombres de archivo de ambos modelos.&lt;br&gt;Haga clic en «Upload models». Se necesita conexión a internet.&lt;br&gt;Espere a que el programa de envío confirme que ha terminado bien.&lt;br&gt;Espere el correo con el enlace a las conversiones, o vaya al paso 1 y use «Access to Conversions».&lt;br&gt;Empiece un caso nuevo con el botón «New Case».</translation>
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
        <translation>Los brackets aceptados son verdes. Si no lo son, acéptelos manualmente.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Generar el wafer JIGS</translation>
    </message>
    <message>
        <source>Please use generate button. Make sure all brackets You want process have green color</source>
        <translation>Use el botón de generar. Asegúrese de que todos los brackets que desea procesar sean verdes</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Comprobar el wafer IPA</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Asegúrese de que el wafer es correcto</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Exportar el wafer IPA</translation>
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
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on / off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions.&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model.&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Alternatively&lt;br&gt;Load previously saved working file&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Configuración&lt;/u&gt;&lt;br&gt;Consulte la información en «About».&lt;br&gt;Active o desactive las sugerencias; aparecen al situar el cursor sobre un elemento de la interfaz.&lt;br&gt;Vea el breve vídeo sobre el uso del programa.&lt;br&gt;&lt;br&gt;&lt;u&gt;Descargar conversiones anteriores.&lt;/u&gt;&lt;br&gt;Entre en su cuenta del portal portal.velmora.example y use el enlace para descargar los archivos stl terminados.&lt;br&gt;&lt;br&gt;&lt;u&gt;Empezar con un modelo nuevo.&lt;/u&gt;&lt;br&gt;Cargue el archivo stl de uno o de ambos maxilares.&lt;br&gt;O bien&lt;br&gt;cargue un archivo de trabajo guardado antes&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Compruebe el modelo</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Compruebe el modelo&lt;/u&gt;&lt;br&gt;y después&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Ajustar la oclusión</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ajustar la oclusión&lt;/u&gt;&lt;br&gt;Ajuste la relación deseada entre los maxilares y, si hace falta, cierre la distancia entre ellos con el botón Slide models&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Ajustar la posición de los maxilares superior e inferior en el espacio 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ajustar la posición de los maxilares superior e inferior en el espacio 3D.&lt;/u&gt;&lt;br&gt;Este paso es decisivo para la calidad de algunos pasos siguientes, como añadir las bases.&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Definir la zona de las bases</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Chose the mode : plane or contour.&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button or step - by - step using button on the right.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Definir la zona de las bases&lt;/u&gt;&lt;br&gt;Elija el modo: plano o contorno.&lt;br&gt;Sitúe el plano superior y el inferior en la vista frontal (clic derecho en el modelo superior o, si se desea, en el inferior)&lt;br&gt;Sitúe el plano posterior en la vista oclusal (clic derecho en el modelo superior o inferior)&lt;br&gt;&lt;br&gt;&lt;u&gt;Crear las bases&lt;/u&gt;&lt;br&gt;Con el botón «Add base», o paso a paso con los botones de la derecha.&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Mediciones</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Marcar los puntos anatómicos en el modelo&lt;/u&gt;&lt;br&gt;servirán para segmentar los dientes y automatizar los análisis.&lt;br&gt;Puede omitir este paso si el modelo no se va a usar para análisis automáticos ni para segmentar los dientes en el programa ZEV - Ortho.&lt;br&gt;Botón derecho del ratón: marcar puntos; botón izquierdo: girar el modelo; tecla Tab: diente siguiente.&lt;br&gt;Un doble clic en un diente del diagrama lo desactiva como inexistente (marcado en rojo).&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Crear los contornos para segmentar los dientes</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Crear los contornos para segmentar los dientes&lt;/u&gt;&lt;br&gt;los contornos se crean automáticamente con los puntos del paso 6.&lt;br&gt;&lt;br&gt;Corrección de contornos incorrectos:&lt;br&gt;- Elija la pestaña Contour y el diente en el diagrama,&lt;br&gt;cambie el contorno arrastrando los puntos sobre el modelo con el botón izquierdo del ratón&lt;br&gt;o&lt;br&gt;elimine el contorno con Remove, haga clic en al menos 4 puntos del contorno previsto (botón derecho del ratón) y después en Create&lt;br&gt;&lt;br&gt;Si hay agujeros alrededor de los dientes, o si los unen brackets o un arco, sepárelos en la pestaña Cut:&lt;br&gt;- cree un contorno de corte con 1 - 3 clics derechos (aparece en amarillo) y haga clic en Cut&lt;br&gt;si hace falta&lt;br&gt;elimine con Remove Small Object las partes cortadas que no desee&lt;br&gt;&lt;br&gt;Inicie la segmentación&lt;br&gt;con el botón Segmentation.&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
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
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Corregir los puntos anatómicos en el modelo&lt;/u&gt;&lt;br&gt;ajuste si hace falta la posición de los puntos añadidos en el modelo «básico».&lt;br&gt;Tras la segmentación, los puntos pueden marcarse con mucha más precisión.&lt;br&gt;Arrastre los puntos del diente elegido con el botón izquierdo del ratón; la tecla Tab pasa al diente siguiente.&lt;br&gt;Un doble clic en un diente del diagrama lo desactiva como inexistente (marcado en rojo).&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Copia de trabajo: ctrl + S</translation>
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
        <source>&lt;u&gt;Start work with new case&lt;/u&gt;&lt;br&gt;Load zev Ortho model with ready set-up and attachements (if any planned).&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files</source>
        <translation>&lt;u&gt;Empezar un caso nuevo&lt;/u&gt;&lt;br&gt;Cargue un modelo zev Ortho con el set-up terminado y los ataches (si están previstos).&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;&lt;u&gt;Descargar conversiones anteriores&lt;/u&gt;&lt;br&gt;Entre en su cuenta del portal portal.velmora.example y use el enlace para descargar los archivos stl terminados</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Definir la extensión de los modelos de trabajo de los alineadores para impresión 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Definir la extensión de los modelos de trabajo de los alineadores para impresión 3D&lt;/u&gt;&lt;br&gt;Sitúe el plano superior y el inferior con el botón derecho del ratón y haga clic en «Cut».&lt;br&gt;Vaya al paso siguiente cuando esté listo</translation>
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
        <translation>&lt;u&gt;Ajustar los parámetros de los alineadores&lt;/u&gt;&lt;br&gt;Movimiento y rotación máximos de un diente en una etapa.&lt;br&gt;Valor máximo previsto de IPR.&lt;br&gt;Cree las etapas con «Create steps» o vaya al paso siguiente.&lt;br&gt;Se crearán las etapas según los parámetros ajustados. Puede tardar un poco.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Ajustar los movimientos de los dientes</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Upper tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps by alt + right mouse button&lt;br&gt;- restoring original tooth&amp;#39;s movement by alt + left mouse button&lt;br&gt;&lt;br&gt;Lower widows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Ajustar los movimientos de los dientes&lt;/u&gt;&lt;br&gt;Tablas superiores:&lt;br&gt;cuadrado verde - movimiento estándar del diente&lt;br&gt;cuadrado verde claro - movimiento menor que el estándar&lt;br&gt;cuadrado rojo - movimiento más de un 5 % mayor que el estándar&lt;br&gt;punto amarillo - se necesita IPR, valor menor o igual que el estándar&lt;br&gt;punto naranja - se necesita IPR, valor mayor que el estándar&lt;br&gt;Ajuste de los movimientos (en la columna de cada diente):&lt;br&gt;- arrastrar las etapas del movimiento (cuadrados): botón izquierdo del ratón&lt;br&gt;- marcar varios cuadrados: botón izquierdo + mayús, o botón derecho pulsado&lt;br&gt;- acelerar o frenar el movimiento (cuadrados marcados): botón izquierdo + ctrl, o botón central pulsado&lt;br&gt;- ver los parámetros de un movimiento (cuadrado): botón izquierdo sobre el cuadrado&lt;br&gt;- repartir los movimientos del diente entre todas las etapas: alt + botón derecho&lt;br&gt;- restablecer el movimiento original del diente: alt + botón izquierdo&lt;br&gt;&lt;br&gt;Ventanas inferiores:&lt;br&gt;- en azul, el IPR necesario en la etapa actual&lt;br&gt;- en rojo, el IPR máximo de todo el tratamiento&lt;br&gt;&lt;br&gt;Acciones:&lt;br&gt;Ajuste los movimientos de los dientes en las tablas con los cuadrados.&lt;br&gt;Cambie si hace falta la posición de un diente para evitar una penetración / un IPR excesivos (solo los dientes en la posición central); un clic derecho en el diente amplía la ventana y otro la reduce.&lt;br&gt;Haga clic en «PDF» para crear un resumen de las etapas para imprimir.&lt;br&gt;Construya los modelos de trabajo según el plan con «Build» o vaya al paso siguiente.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Check created working models using right panel.&lt;br&gt;Click &quot;Upload models&quot;.Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e - mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.</source>
        <translation>&lt;u&gt;Convertir los modelos en archivos stl&lt;/u&gt;&lt;br&gt;Para usar los modelos hay que guardarlos en el formato abierto stl.&lt;br&gt;Los archivos stl pueden generarse automáticamente tras enviar los modelos al servidor.&lt;br&gt;Se necesitan créditos de prepago.&lt;br&gt;Compruebe los modelos de trabajo creados en el panel derecho.&lt;br&gt;Haga clic en «Upload models». Se necesita conexión a internet.&lt;br&gt;Espere a que el programa de envío confirme que ha terminado bien.&lt;br&gt;Espere el correo con el enlace a las conversiones, o vaya al paso 1 y use «Access to Conversions».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on/off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Configure &apos;Auto mode&apos; which allows to avoid manual work in most steps of work with models.&lt;br&gt;Activate/deactivate &apos;Auto mode&apos; option.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.</source>
        <translation>&lt;u&gt;Configuración&lt;/u&gt;&lt;br&gt;Consulte la información en «About».&lt;br&gt;Active o desactive las sugerencias; aparecen al situar el cursor sobre un elemento de la interfaz.&lt;br&gt;Configure el «Auto mode», que evita el trabajo manual en la mayoría de los pasos.&lt;br&gt;Active o desactive el «Auto mode».&lt;br&gt;Vea el breve vídeo sobre el uso del programa.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Descargar conversiones anteriores&lt;/u&gt;&lt;br&gt;Entre en su cuenta del portal portal.velmora.example y use el enlace para descargar los archivos stl terminados.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Empezar con un modelo nuevo&lt;/u&gt;&lt;br&gt;Cargue el archivo stl de uno o de ambos maxilares.&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Ajustar la posición de los maxilares superior e inferior en el espacio 3D.&lt;/u&gt;&lt;br&gt;Este paso es decisivo para la calidad de algunos pasos siguientes, como añadir las bases.&lt;br&gt;Vaya al paso siguiente cuando esté listo.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Preparar el modelo para añadir las bases</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the model for adding of bases&lt;/u&gt;&lt;br&gt;- cut off unnecessary parts of 3D mesh using contour / brush tool&lt;br&gt;[pick points by right mouse clicks, close contour by double right mouse click, continue marking by brush with ctr]&lt;br&gt;- remove small unconnected parts of 3D mesh&lt;br&gt;- make edges more align&lt;br&gt;- fill small holes in 3D mesh&lt;br&gt;[Auto remove trash button executes all 3 tools]&lt;br&gt;&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Preparar el modelo para añadir las bases&lt;/u&gt;&lt;br&gt;- corte las partes innecesarias de la malla 3D con el contorno o el pincel&lt;br&gt;[puntos: clic derecho; cerrar el contorno: doble clic derecho; seguir marcando con el pincel: ctrl]&lt;br&gt;- elimine las partes pequeñas sueltas de la malla 3D&lt;br&gt;- iguale los bordes&lt;br&gt;- rellene los agujeros pequeños de la malla 3D&lt;br&gt;[el botón Auto remove trash ejecuta las 3 herramientas]&lt;br&gt;&lt;br&gt;Vaya al paso siguiente cuando esté listo.</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Añadir las bases a los modelos</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Añadir las bases a los modelos&lt;/u&gt;&lt;br&gt;La línea roja vertical muestra la dirección de la línea media.&lt;br&gt;Dos líneas en la parte posterior de los modelos muestran las direcciones de las bases que se añadirán.&lt;br&gt;Si las líneas apuntan hacia arriba (como los dientes), use la herramienta Reverse base Direction.&lt;br&gt;Haga clic en «Add form».&lt;br&gt;- la tecla «W» muestra la malla 3D&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Con el «Auto mode» activado, los demás pasos (5 - 9) pueden hacerse automáticamente según la configuración.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cortar con planos</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Recorte las bases según su proyecto&lt;/u&gt;&lt;br&gt;Sitúe los planos; cortarán las partes innecesarias de los modelos.&lt;br&gt;Corte con el plano elegido o con todos a la vez.&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Crear un modelo hueco</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Crear un modelo hueco&lt;/u&gt;&lt;br&gt;Si el modelo es para impresión 3D, resulta muy útil vaciarlo por dentro.&lt;br&gt;Así se puede ahorrar mucho material al imprimir.&lt;br&gt;Ajuste el grosor del modelo [mm].&lt;br&gt;[Agujeros: marcar con clic derecho, mover arrastrando, eliminar con ratón + ctrl]&lt;br&gt;Haga clic en «Create hollow».&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Con el «Auto mode» activado, los demás pasos (7 - 9) pueden hacerse automáticamente según la configuración.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Hacer agujeros si se crean modelos huecos</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set diameter and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;Click &apos;Create holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Hacer agujeros si se crean modelos huecos&lt;/u&gt;&lt;br&gt;Los agujeros dejan salir el líquido durante la impresión 3D. Deben estar en las bases, debajo de los&lt;br&gt;espacios vacíos.&lt;br&gt;Ajuste el diámetro y la profundidad de los agujeros.&lt;br&gt;Indique la posición de los agujeros con clics derechos.&lt;br&gt;Haga clic en «Create holes».&lt;br&gt;Vaya al paso siguiente cuando esté listo.&lt;br&gt;&lt;br&gt;Con el «Auto mode» activado, los demás pasos (8 - 9) pueden hacerse automáticamente según la configuración.&lt;br&gt;&lt;br&gt;También puede ir directamente al paso 9 y enviar los modelos a conversión sin ningún procesamiento.</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Marcar los modelos con texto 3D en las bases</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Marcar los modelos con texto 3D en las bases&lt;/u&gt;&lt;br&gt;Escriba el texto adecuado para cada modelo.&lt;br&gt;Ajuste el tamaño del texto.&lt;br&gt;Indique el lugar del texto con un clic derecho.&lt;br&gt;Haga clic en «Cut text 3D» y vaya al paso siguiente cuando esté listo.</translation>
    </message>
    <message>
        <source>Please load YourUpda zev file from disc</source>
        <translation>Cargue su archivo zev desde el disco</translation>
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
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Iniciando el programa. Espere, por favor...</translation>
    </message>
</context>
</TS>
