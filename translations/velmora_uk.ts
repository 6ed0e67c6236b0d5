<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="uk" sourcelanguage="en">
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Аксіальна</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Сагітальна</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Корональна</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Видалення малих об’єктів...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Малі об’єкти</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>Видалено трикутників: %1</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Пошук отворів...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Видалення об&apos;єкта</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Ви справді хочете видалити </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Обчислення оклюзії...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Розділення об’єкта...</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Застосувати до обох щелеп</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Застосувати до верхньої щелепи</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Застосувати до нижньої щелепи</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Вибір моделей для обробки</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Робочі моделі
для 3D-друку</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Створення робочої моделі: від початкового скану до моделі, готової до 3D-друку.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Діагностичні
моделі</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Створення ортодонтичної моделі у стандарті ZEV-Ortho: від робочої моделі до повних діагностичних даних.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Непряма фіксація
з шиною IPA</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Проєктування шини IPA для непрямої фіксації брекетів, для 3D-друку: на основі діагностичної моделі ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Непряма фіксація
термоформуванням</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Підготовка робочої моделі з установленими брекетами для 3D-друку на основі діагностичної моделі ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Планування
елайнерів</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Планування етапів лікування елайнерами і створення робочих моделей для 3D-друку на основі діагностичної моделі ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Почати вибрану роботу</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Завершити програму</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Знайдено автозбереження</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Перепрошуємо за останній збій програми. Вашу роботу збережено у файлі автозбереження. Відновити її?
Натисніть «Так», щоб завантажити її і продовжити роботу.
Натисніть «Ні», щоб видалити її.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Помилка завантаження</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Не вдається завантажити файл автозбереження. Його залишено як
%1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.qz7 *.zev)</source>
        <translation>Моделі та випадки (*.stl *.qz7 *.zev)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Скасувати</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Повторити</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Відкрити посібник на цьому кроці</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Вигляд спереду</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Вигляд ззаду</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Вигляд зліва</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Вигляд справа</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Вигляд зверху</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Вигляд знизу</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Показати верхню щелепу</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Показати обидві щелепи</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Показати нижню щелепу</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Модель випадку, яку показано</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Модель %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::JawFilePanel</name>
    <message>
        <source>Remove</source>
        <translation>Прибрати</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Прибрати цю модель із випадку</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Файл: </translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Верхня щелепа</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Нижня щелепа</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Зміна мови</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Мова програми</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Застосувати</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Використовувати вибрану мову</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Скасувати</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Залишити мову без змін</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>Модель</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Заголовок кроку</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Опис кроку</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>ДОВІДКА</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Відкрити посібник на цьому кроці</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Крок %1 з %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>На початковий екран</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>До першого кроку - завантаження моделей</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>До попереднього кроку</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>До наступного кроку</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Виконати кроки автоматично</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>До останнього кроку - надсилання</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Відкрити посібник на цьому кроці</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>ДОВІДКА</translation>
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
        <translation>Закрити випадок?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Ви справді хочете закрити цей випадок?</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Усе гаразд</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Сітка без помилок!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Помилки в сітці</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>У сітці є помилки. Перевірте дефектні ребра</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Зберегти файл моделі як</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Файл моделі (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 уже існує.
Замінити його?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Помилка збереження</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Помилка під час збереження файлу моделі</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Пошук отворів...</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Помилка завантаження</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Помилка під час завантаження файлу</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Помилка пам&apos;яті</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Помилка під час виділення пам&apos;яті</translation>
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
        <translation>Неочікувана відповідь SMTP-сервера:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Не вдалося надіслати повідомлення</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Повідомлення надіслано</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>градусів</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Поворот</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Зміщення</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Нижня щелепа</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Верхня щелепа</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Нижні вирізані зуби</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Верхні вирізані зуби</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Копія</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Зуб 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Зуб 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Зуб 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Зуб 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Зуб 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Зуб 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Зуб 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Зуб 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Зуб 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Зуб 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Зуб 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Зуб 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Зуб 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Зуб 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Зуб 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Зуб 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Зуб 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Зуб 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Зуб 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Зуб 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Зуб 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Зуб 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Зуб 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Зуб 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Зуб 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Зуб 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Зуб 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Зуб 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Зуб 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Зуб 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Зуб 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Зуб 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Невідомий зуб</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Початкове положення</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Ручний сетап</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation type="unfinished"></translation>
    </message>
    <message>
        <source>version</source>
        <translation>версія</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Синій</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>Кораловий</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Блакитний</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Сірий</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Зелений</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Лаймовий</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Пурпуровий</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Бордовий</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Темно-синій</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Оливковий</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Помаранчевий</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Орхідея</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Рожевий</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Сливовий</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Ліловий</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Червоний</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Сріблястий</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Томатний</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Бірюзовий</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Фіолетовий</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Жовтий</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Білий</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Set names of files for both models.&lt;br&gt;Click &apos;Upload models&apos;. Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e-mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.&lt;br&gt;Start new case by clicking on &apos;New Case button&apos;.</source>
        <translation>&lt;u&gt;Перетворення моделей на файли stl&lt;/u&gt;&lt;br&gt;Щоб використовувати моделі, їх треба зберегти у відкритому форматі stl.&lt;br&gt;Файли stl можуть бути створені автоматично після надсилання моделей на сервер.&lt;br&gt;Потрібні передплачені кредити.&lt;br&gt;Задайте імена файлів для обох моделей.&lt;br&gt;Натисніть «Upload models». Потрібне з&apos;єднання з інтернетом.&lt;br&gt;Дочекайтеся, доки програма надсилання повідомить про успіх.&lt;br&gt;Дочекайтеся листа з посиланням на перетворення або перейдіть до кроку 1 і скористайтеся «Access to Conversions».&lt;br&gt;Почніть новий випадок кнопкою «New Case».</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Завантаження файлу ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Завантажте свій файл zev з диска</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Перевірка, чи всі брекети прийнято</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Прийняті брекети зелені. Якщо це не так, прийміть їх вручну.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Створення вафера JIGS</translation>
    </message>
    <message>
        <source>Please use generate button. Make sure all brackets You want process have green color</source>
        <translation>Скористайтеся кнопкою створення. Переконайтеся, що всі потрібні брекети зелені</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Перевірка вафера IPA</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Переконайтеся, що вафер правильний</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Експорт вафера IPA</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Виберіть теку і задайте імена файлів</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Налаштування</translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on / off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions.&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model.&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Alternatively&lt;br&gt;Load previously saved working file&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Налаштування&lt;/u&gt;&lt;br&gt;Прочитайте відомості в розділі «About».&lt;br&gt;Увімкніть або вимкніть підказки; вони з&apos;являються, коли курсор наведено на елемент інтерфейсу.&lt;br&gt;Перегляньте коротке відео про роботу з програмою.&lt;br&gt;&lt;br&gt;&lt;u&gt;Завантаження раніше виконаних перетворень.&lt;/u&gt;&lt;br&gt;Увійдіть у свій обліковий запис на порталі portal.velmora.example і завантажте готові файли stl за посиланням.&lt;br&gt;&lt;br&gt;&lt;u&gt;Початок роботи з новою моделлю.&lt;/u&gt;&lt;br&gt;Завантажте файл stl однієї або обох щелеп.&lt;br&gt;Або&lt;br&gt;завантажте раніше збережений робочий файл&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Перевірте модель</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Перевірте модель&lt;/u&gt;&lt;br&gt;потім&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Налаштування правильної оклюзії</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Налаштування правильної оклюзії&lt;/u&gt;&lt;br&gt;Задайте потрібне співвідношення щелеп і за потреби закрийте проміжок між ними кнопкою Slide models&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Положення верхньої і нижньої щелеп у просторі</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Положення верхньої і нижньої щелеп у просторі.&lt;/u&gt;&lt;br&gt;Цей крок дуже важливий для якості деяких наступних кроків, наприклад додавання цоколів.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Ділянка цоколів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Chose the mode : plane or contour.&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button or step - by - step using button on the right.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Ділянка цоколів&lt;/u&gt;&lt;br&gt;Виберіть режим: площина або контур.&lt;br&gt;Задайте положення верхньої і нижньої площин на вигляді спереду (правий клік по верхній моделі, за бажання і по нижній)&lt;br&gt;Задайте положення задньої площини на оклюзійному вигляді (правий клік по верхній або нижній моделі)&lt;br&gt;&lt;br&gt;&lt;u&gt;Створіть цоколі&lt;/u&gt;&lt;br&gt;Кнопкою «Add base» або покроково кнопками справа.&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Вимірювання</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Позначте анатомічні точки на моделі&lt;/u&gt;&lt;br&gt;вони потрібні для сегментації зубів і автоматичних аналізів.&lt;br&gt;Крок можна пропустити, якщо модель не потрібна для автоматичних аналізів або сегментації зубів у програмі ZEV - Ortho.&lt;br&gt;Права кнопка миші позначає точки, ліва обертає модель, клавіша Tab переходить до наступного зуба.&lt;br&gt;Подвійний клік по зубу на схемі вимикає його як відсутній (позначається червоним).&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Створення контурів для сегментації зубів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Створення контурів для сегментації зубів&lt;/u&gt;&lt;br&gt;контури створюються автоматично з точок, доданих на кроці 6.&lt;br&gt;&lt;br&gt;Виправлення неправильних контурів:&lt;br&gt;- Виберіть вкладку Contour і потрібний зуб на схемі,&lt;br&gt;змініть контур, перетягуючи точки на моделі лівою кнопкою миші&lt;br&gt;або&lt;br&gt;видаліть контур кнопкою Remove, позначте щонайменше 4 точки нового контуру (правою кнопкою миші) і натисніть Create&lt;br&gt;&lt;br&gt;Якщо навколо зубів є отвори або зуби з&apos;єднані брекетами чи дугою, розділіть їх на вкладці Cut:&lt;br&gt;- створіть контур розрізу 1 - 3 правими кліками (він з&apos;явиться жовтим) і натисніть Cut&lt;br&gt;за потреби&lt;br&gt;видаліть непотрібні відрізані частини моделі кнопкою Remove Small Object&lt;br&gt;&lt;br&gt;Почніть сегментацію&lt;br&gt;кнопкою Segmentation.&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Перевірка об&apos;єктів</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Переконайтеся, що всі об&apos;єкти правильні</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Виправлення анатомічних точок на моделі</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on tooth on the diagram disables specific tooth like non - existing(marked by red colur).&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Виправлення анатомічних точок на моделі&lt;/u&gt;&lt;br&gt;за потреби виправте точки, додані на «базовій» моделі.&lt;br&gt;Після сегментації точки можна позначити значно точніше.&lt;br&gt;Перетягуйте точки вибраного зуба лівою кнопкою миші; клавіша Tab переходить до наступного зуба.&lt;br&gt;Подвійний клік по зубу на схемі вимикає його як відсутній (позначається червоним).&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Робочу копію зберігає ctrl + S</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Перетворення моделей на файли stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Початок роботи з новим випадком</translation>
    </message>
    <message>
        <source>&lt;u&gt;Start work with new case&lt;/u&gt;&lt;br&gt;Load zev Ortho model with ready set-up and attachements (if any planned).&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files</source>
        <translation>&lt;u&gt;Початок роботи з новим випадком&lt;/u&gt;&lt;br&gt;Завантажте модель zev Ortho з готовим сетапом і атачментами (якщо їх заплановано).&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;&lt;u&gt;Завантаження раніше виконаних перетворень&lt;/u&gt;&lt;br&gt;Увійдіть у свій обліковий запис на порталі portal.velmora.example і завантажте готові файли stl за посиланням</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Межі робочих моделей елайнерів для 3D-друку</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Межі робочих моделей елайнерів для 3D-друку&lt;/u&gt;&lt;br&gt;Задайте положення верхньої і нижньої площин правою кнопкою миші та натисніть «Cut».&lt;br&gt;Коли все готово, перейдіть до наступного кроку</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Маркування робочих моделей 3D-текстом на цоколях</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Маркування робочих моделей 3D-текстом на цоколях&lt;/u&gt;&lt;br&gt;Введіть текст, за яким упізнають модель.&lt;br&gt;Задайте розмір і глибину тексту.&lt;br&gt;Укажіть місце тексту правим кліком.&lt;br&gt;Наступні моделі серії буде пронумеровано автоматично.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Параметри елайнерів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Параметри елайнерів&lt;/u&gt;&lt;br&gt;Найбільше переміщення і поворот зуба за один етап.&lt;br&gt;Найбільше заплановане значення IPR.&lt;br&gt;Створіть етапи кнопкою «Create steps» або перейдіть до наступного кроку.&lt;br&gt;Етапи створюються за заданими параметрами. Це може тривати деякий час.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Налаштування переміщень зубів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Upper tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps by alt + right mouse button&lt;br&gt;- restoring original tooth&amp;#39;s movement by alt + left mouse button&lt;br&gt;&lt;br&gt;Lower widows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Налаштування переміщень зубів&lt;/u&gt;&lt;br&gt;Верхні таблиці:&lt;br&gt;зелений квадрат - стандартне переміщення зуба&lt;br&gt;світло-зелений квадрат - переміщення менше за стандартне&lt;br&gt;червоний квадрат - переміщення більше за стандартне понад 5 %&lt;br&gt;жовта крапка - потрібен IPR, значення не більше за стандартне&lt;br&gt;помаранчева крапка - потрібен IPR, значення більше за стандартне&lt;br&gt;Налаштування переміщень (у стовпці зуба):&lt;br&gt;- перетягуйте етапи переміщення (квадрати) лівою кнопкою миші&lt;br&gt;- позначити кілька квадратів: ліва кнопка миші + shift або утримувати праву кнопку&lt;br&gt;- прискорити або сповільнити переміщення (позначені квадрати): ліва кнопка миші + ctrl або утримувати середню кнопку&lt;br&gt;- переглянути параметри переміщення (квадрата): ліва кнопка миші на квадраті&lt;br&gt;- розподілити переміщення зуба на всі етапи: alt + права кнопка миші&lt;br&gt;- повернути початкове переміщення зуба: alt + ліва кнопка миші&lt;br&gt;&lt;br&gt;Нижні вікна:&lt;br&gt;- синім значення IPR на поточному етапі&lt;br&gt;- червоним найбільше значення IPR за все лікування&lt;br&gt;&lt;br&gt;Дії:&lt;br&gt;Налаштуйте переміщення зубів у таблицях за допомогою квадратів.&lt;br&gt;За потреби змініть положення зуба, щоб уникнути надмірного перетину / IPR (лише зуби в середньому положенні); правий клік по зубу збільшує вікно, повторний зменшує.&lt;br&gt;Натисніть «PDF», щоб створити підсумок етапів для друку.&lt;br&gt;Побудуйте робочі моделі за планом кнопкою «Build» або перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Convert models to stl files&lt;/u&gt;&lt;br&gt;To use the models you need them saved in open stl file format.&lt;br&gt;Stl files can be generated automatically after upload models to the server.&lt;br&gt;Pre paid credits are required.&lt;br&gt;Check created working models using right panel.&lt;br&gt;Click &quot;Upload models&quot;.Internet connection is required.&lt;br&gt;Wait until uploader will inform you about successfully upload.&lt;br&gt;Wait for e - mail with link for conversions or go to section 1 and use &apos;Access to Conversions&apos; tool.</source>
        <translation>&lt;u&gt;Перетворення моделей на файли stl&lt;/u&gt;&lt;br&gt;Щоб використовувати моделі, їх треба зберегти у відкритому форматі stl.&lt;br&gt;Файли stl можуть бути створені автоматично після надсилання моделей на сервер.&lt;br&gt;Потрібні передплачені кредити.&lt;br&gt;Перевірте створені робочі моделі на правій панелі.&lt;br&gt;Натисніть «Upload models». Потрібне з&apos;єднання з інтернетом.&lt;br&gt;Дочекайтеся, доки програма надсилання повідомить про успіх.&lt;br&gt;Дочекайтеся листа з посиланням на перетворення або перейдіть до кроку 1 і скористайтеся «Access to Conversions».</translation>
    </message>
    <message>
        <source>&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;Check : &apos;About&apos; information.&lt;br&gt;Swich on/off hints they are diplayed when you point the mouse cursor on specific component of interface.&lt;br&gt;Configure &apos;Auto mode&apos; which allows to avoid manual work in most steps of work with models.&lt;br&gt;Activate/deactivate &apos;Auto mode&apos; option.&lt;br&gt;Watch short video tutorial about work with the software.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Log into your account on portal.velmora.example portal and use link for download of ready stl files.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Start work with new model&lt;/u&gt;&lt;br&gt;Load stl file of one or two jaws.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without any processing.</source>
        <translation>&lt;u&gt;Налаштування&lt;/u&gt;&lt;br&gt;Прочитайте відомості в розділі «About».&lt;br&gt;Увімкніть або вимкніть підказки; вони з&apos;являються, коли курсор наведено на елемент інтерфейсу.&lt;br&gt;Налаштуйте «Auto mode», який позбавляє ручної роботи на більшості кроків.&lt;br&gt;Увімкніть або вимкніть «Auto mode».&lt;br&gt;Перегляньте коротке відео про роботу з програмою.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Завантаження раніше виконаних перетворень&lt;/u&gt;&lt;br&gt;Увійдіть у свій обліковий запис на порталі portal.velmora.example і завантажте готові файли stl за посиланням.&lt;br&gt;&lt;br&gt;&lt;br&gt;&lt;u&gt;Початок роботи з новою моделлю&lt;/u&gt;&lt;br&gt;Завантажте файл stl однієї або обох щелеп.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Положення верхньої і нижньої щелеп у просторі.&lt;/u&gt;&lt;br&gt;Цей крок дуже важливий для якості деяких наступних кроків, наприклад додавання цоколів.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Підготовка моделі до додавання цоколів</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the model for adding of bases&lt;/u&gt;&lt;br&gt;- cut off unnecessary parts of 3D mesh using contour / brush tool&lt;br&gt;[pick points by right mouse clicks, close contour by double right mouse click, continue marking by brush with ctr]&lt;br&gt;- remove small unconnected parts of 3D mesh&lt;br&gt;- make edges more align&lt;br&gt;- fill small holes in 3D mesh&lt;br&gt;[Auto remove trash button executes all 3 tools]&lt;br&gt;&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Підготовка моделі до додавання цоколів&lt;/u&gt;&lt;br&gt;- відріжте зайві частини 3D-сітки контуром або пензлем&lt;br&gt;[точки: правий клік; замкнути контур: подвійний правий клік; продовжити пензлем: ctrl]&lt;br&gt;- видаліть дрібні окремі частини 3D-сітки&lt;br&gt;- вирівняйте краї&lt;br&gt;- заповніть дрібні отвори в 3D-сітці&lt;br&gt;[кнопка Auto remove trash виконує всі 3 дії]&lt;br&gt;&lt;br&gt;Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Додавання цоколів до моделей</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Додавання цоколів до моделей&lt;/u&gt;&lt;br&gt;Вертикальна червона лінія показує напрямок середньої лінії.&lt;br&gt;Дві лінії ззаду моделей показують напрямки цоколів, які буде додано.&lt;br&gt;Якщо лінії спрямовані вгору (як зуби), скористайтеся інструментом Reverse base Direction.&lt;br&gt;Натисніть «Add form».&lt;br&gt;- клавіша «W» показує 3D-сітку&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Коли «Auto mode» увімкнено, решта кроків (5 - 9) може виконуватися автоматично за налаштуваннями.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Розріз площинами</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Обріжте цоколі за своїм проєктом&lt;/u&gt;&lt;br&gt;Задайте положення площин; вони відріжуть зайві частини моделей.&lt;br&gt;Ріжте вибраною площиною або всіма одразу.&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Створення порожнистої моделі</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Створення порожнистої моделі&lt;/u&gt;&lt;br&gt;Якщо модель призначена для 3D-друку, дуже корисно зробити її порожнистою.&lt;br&gt;Це може заощадити багато матеріалу під час друку.&lt;br&gt;Задайте товщину моделі [мм].&lt;br&gt;[Отвори: позначити правим кліком, перемістити перетягуванням, видалити мишею + ctrl]&lt;br&gt;Натисніть «Create hollow».&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Коли «Auto mode» увімкнено, решта кроків (7 - 9) може виконуватися автоматично за налаштуваннями.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Отвори для порожнистих моделей</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set diameter and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;Click &apos;Create holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Отвори для порожнистих моделей&lt;/u&gt;&lt;br&gt;Крізь отвори рідина витікає під час 3D-друку. Вони мають бути в цоколях під&lt;br&gt;порожнинами.&lt;br&gt;Задайте діаметр і глибину отворів.&lt;br&gt;Укажіть місця отворів правими кліками.&lt;br&gt;Натисніть «Create holes».&lt;br&gt;Коли все готово, перейдіть до наступного кроку.&lt;br&gt;&lt;br&gt;Коли «Auto mode» увімкнено, решта кроків (8 - 9) може виконуватися автоматично за налаштуваннями.&lt;br&gt;&lt;br&gt;Можна також перейти одразу до кроку 9 і надіслати моделі на перетворення без обробки.</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Маркування моделей 3D-текстом на цоколях</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Маркування моделей 3D-текстом на цоколях&lt;/u&gt;&lt;br&gt;Введіть відповідний текст для кожної моделі.&lt;br&gt;Задайте розмір тексту.&lt;br&gt;Укажіть місце тексту правим кліком.&lt;br&gt;Натисніть «Cut text 3D». Коли все готово, перейдіть до наступного кроку.</translation>
    </message>
    <message>
        <source>Please load YourUpda zev file from disc</source>
        <translation>Завантажте свій файл zev з диска</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Створення моделі THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Експорт моделі для термоформування</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Переконайтеся, що модель правильна</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Оброблено</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Виділення за контуром...</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Файл моделі не вміщує весь цей випадок. Буде втрачено:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Завантаження моделі...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Збереження моделі...</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Запуск програми. Зачекайте...</translation>
    </message>
</context>
</TS>
