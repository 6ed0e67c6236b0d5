<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="ar" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>جارٍ حزم النماذج...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>تعذّر دمج &quot;%1&quot; مع النموذج.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>مستوى القطع لا يُبقي شيئًا من النموذج.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>تعذّر إنشاء أحرف من التسمية &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>لن يكون النموذج مغلقًا.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>الذاكرة غير كافية.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>سينكسر &quot;%1&quot; عن النموذج. ارجع إلى المستويات وضع مستوى هذا الفك أبعد عن الأسنان.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>أسنان الفك العلوي لا تتجه إلى الأسفل، فلا يمكن أن تحصل نماذجه على قاعدة مستوية. أدر الفكين في البرنامج الذي صنع هذا الإعداد ثم افتحه مرة أخرى.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>أسنان الفك السفلي لا تتجه إلى الأعلى، فلا يمكن أن تحصل نماذجه على قاعدة مستوية. أدر الفكين في البرنامج الذي صنع هذا الإعداد ثم افتحه مرة أخرى.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>&quot;%1&quot; غير كامل في النموذج: فهو داخل اللثة، أو يقطعه المستوى. تحقق من موضعه في هذه المرحلة ومن مستوى هذا الفك.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>يقطع المستويان تيجان هذه الأسنان: %1. ضعهما أقرب إلى القاعدة بالنقر بالزر الأيمن، ثم اقطع مرة أخرى.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>سينكسر &quot;%1&quot; عن النموذج: لثة هذا الفك لا تصل إليه. تحقق من موضعه في هذه المرحلة، أو امسح الفك من جديد مع مزيد من اللثة حول هذا السن.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>مع حروف &quot;%1&quot; ستنكسر أسنان عن النموذج. ارجع إلى التسميات وقلّل عمقها، أو ضعها في مكان آخر بالنقر بالزر الأيمن.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>سينفصل جزء بلا أسنان لأنه معلّق بطبقة رقيقة. ارجع إلى المستويات وحرّك مستوى هذا الفك مليمترًا أو اثنين.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>الفك العلوي في هذا الإعداد مجوف، لذلك لا يمكن أن تحصل نماذجه على قاعدة. أنشئ الإعداد من المسح أو من نموذج مصمت.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>الفك السفلي في هذا الإعداد مجوف، لذلك لا يمكن أن تحصل نماذجه على قاعدة. أنشئ الإعداد من المسح أو من نموذج مصمت.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>لفكّي هذا الإعداد المسح نفسه. أنشئ الإعداد من جديد بالمسح الصحيح لكل فك.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>يبدو أن فكّي هذا الإعداد مُبدَّلان: الأسنان الوسطى السفلية أعرض من العلوية. إن كان الأمر كذلك، فأنشئ الإعداد من جديد بالمسح الصحيح لكل فك.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>التسمية &quot;%1&quot; ليست على القاعدة. ارجع إلى التسميات وضعها بالنقر بالزر الأيمن، أو صغّرها.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>سيُقطع أو ينكسر سنّ تُرك في اللثة في الجانب الأيمن للمريض. ارجع إلى المستويات وضع مستوى هذا الفك أبعد عن الأسنان.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>سيُقطع أو ينكسر سنّ تُرك في اللثة في الجانب الأيسر للمريض. ارجع إلى المستويات وضع مستوى هذا الفك أبعد عن الأسنان.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>بجانب هذه الأسنان لثة أو خد أو سنّ لم يُقص أعلى منها: %1. قد لا يناسب المصفف ذلك الموضع. إذا كان سنًّا، فأنشئ الإعداد من جديد وقصّه أيضًا كي تُشذَّب اللثة حوله. وإذا كان لثة أو خدًّا، فاقطعه من المسح وأنشئ الإعداد من جديد.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>ما يقع خلف هذه الأسنان ينزل معها كاللثة، لكنه قد يكون سنًّا: %1. إذا كان سنًّا، فأنشئ الإعداد من جديد وقصّه أيضًا.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>فكّا هذا الإعداد مائلان، فتصبح نماذجهما أعلى بكثير في جانب منها في الجانب الآخر. لتغيير ذلك، أدر الفكين في البرنامج الذي صنع هذا الإعداد ثم افتحه مرة أخرى.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>بجانب هذه الأسنان سنّ لم يُقص، وتعلوه لثة أو خد: %1. قد لا يناسب المصفف ذلك الموضع. أنشئ الإعداد من جديد وقصّ ذلك السنّ أيضًا كي تُشذَّب اللثة حوله.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>محوري</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>سهمي</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>إكليلي</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>يجب أن يكون أقصى تحريك وتدوير في المرحلة أكبر من 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>تتطلب هذه الحدود أكثر من %1 مرحلة. اسمح بتحريك أو تدوير أكبر.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>الوضع الابتدائي العلوي</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>المصفف العلوي - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>الوضع الابتدائي السفلي</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>المصفف السفلي - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>الذاكرة غير كافية.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>تعذّر أخذ الطبعة.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>حامل إحدى الحاصرات لا يصل إلى الباقي.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>تعذّر دمج حوامل الحاصرات مع الباقي.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>ستتفكك إلى قطع.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>تعذّر إنشاء JIGS العلوية.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>تعذّر إنشاء JIGS السفلية.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>تحقق من هذه الأسنان: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>جارٍ إنشاء JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>يجب أن يكون ارتفاع JIGS بين %1 و%2 مم.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>لم يُختر أي فك.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>تعذّر إيجاد مستوى الإطباق. تحتاج JIGS إلى الفكين في وضع الإطباق.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>نقاط JIGS على خط واحد.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>لا توجد في الكتالوج حاصرة أو حامل لها لهذه الأسنان: %1. مكتبتها غير معروفة هنا.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>لا توجد حاصرة مقبولة في الفكوك المختارة.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>لا توجد حاصرات في الفكوك المختارة.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>تُصنع JIGS للفك الواحد بحسب أسنانه: يجب تحديد نقاط سن أمامية، وسن خلفية في كل جانب.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>فكّا هذه الدراسة لا يقفان منتصبين أو لا يتجهان إلى الأمام. أدرهما في البرنامج الذي صنع الدراسة ثم افتحها مرة أخرى.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>اللثة أو سن مجاورة تعيق حامل إحدى الحاصرات. أبعد الحاصرة عنها أو ألغِ قبولها بنقرة أخرى على &quot;قبول الحاصرة&quot;.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>هناك حاصرة خارج سنها: %1. أعدها إلى السن، أو ألغِ قبولها بنقرة أخرى على &quot;قبول الحاصرة&quot;.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>خط</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>تعذّر فتح الملف.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>الملف ليس مسحًا ولا حالة ولا ملف DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>ملف DICOM تالف أو ناقص.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>الملف بترتيب big endian. صدّر السلسلة بترتيب little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>الملف مضغوط بطريقة RLE. صدّر السلسلة دون ضغط.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>الملف مضغوط بطريقة JPEG مع فقد. صدّر السلسلة دون ضغط.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>الملف مضغوط بطريقة JPEG 2000. صدّر السلسلة دون ضغط.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>طريقة الضغط غير معروفة. صدّر السلسلة دون ضغط.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>تتعذّر قراءة هذا النوع من البكسلات.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>لا يحتوي الملف على أي مقطع.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>لا يذكر الملف حجم البكسلات ولا موضعها.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>تختلف المقاطع في الاتجاه أو في حجم البكسلات.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>المسافات بين المقاطع غير متساوية: بعضها مفقود أو مكرر.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>الذاكرة غير كافية للصورة الحجمية.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>جارٍ إزالة الأجزاء الصغيرة...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>الأجزاء الصغيرة</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>عدد المثلثات المُزالة: %1</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>البحث عن الثقوب...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>إزالة الكائن</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>هل تريد حقًا إزالة </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>حساب الإطباق...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>جارٍ تقسيم الجسم...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>جارٍ إنشاء مجموعة الحاصرات...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>جارٍ إنشاء XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>جارٍ فحص التداخل
بين الأسنان</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>حاصرات هذه الأسنان من مكتبة غير معروفة: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>لا توجد حاصرات لإضافتها إلى النماذج.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>لا توجد لثة تستقر فيها هذه الأسنان: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>هذه الأسنان أو حاصراتها لا تلامس النموذج: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>تعذّر دمج الحاصرات مع &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>جارٍ إنشاء نموذج التشكيل الحراري...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>تحذير</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>جارٍ التلوين...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>المحيط منشأ من قبل</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>حدد 4 نقاط على الأقل</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>جارٍ إنشاء محيط السن...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: المحيط لا يطوّق سنًا. اسحب نقاطه، أو أزله وحدد النقاط بالترتيب حول السن.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>جارٍ القطع...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>تعذّر قطع النموذج على هذا المحيط.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>جارٍ التقسيم...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>جارٍ إضافة المخاريط...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>تعذّر فصل الأسنان. لم يتغير شيء.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>هذه المحيطات مفتوحة أو تتقاطع مع نفسها. صححها أو أزلها؛ لم يتغير شيء.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>تعذّرت إضافة المخاريط. لم يتغير شيء.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>لم تنتج عن هذه كائنات مغلقة مستقلة. &quot;تراجع&quot; يعيد المحيطات.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>جارٍ إنشاء الحامل...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>تحسين الشبكة ثلاثية الأبعاد</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>المثلثات قبل: %1
المثلثات بعد: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>كل شيء سليم</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>الشبكة سليمة!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>الشبكة غير سليمة</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>الشبكة غير سليمة. تحقق من الحواف المعيبة</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>جارٍ حساب التداخل...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>لن يبقى &quot;%1&quot; نموذجًا مغلقًا.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>تعذّر إنشاء نموذج مغلق من &quot;%1&quot;. تحقق من موضعه واتجاه قاعدته، أو اقطع الأجزاء الممزقة من حافته.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>النموذج &quot;%1&quot; مجوف من قبل.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>تعذّر إنشاء أحرف من &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>تعذّر دمج النص &quot;%1&quot; مع نموذجه.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>النص &quot;%1&quot; لا يلامس نموذجه. ضعه بالنقر بالزر الأيمن.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>جارٍ إضافة النص إلى الكائن...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>جارٍ تحسين الشبكات...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>كائنان لجزء واحد سيصبحان كائنًا واحدًا</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>أجزاء الملف الأقدم التي لا يقرؤها هذا البرنامج</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>الفك العلوي مستلقٍ على جانبه. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>الفك السفلي مستلقٍ على جانبه. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>الفكان مستلقيان على جانبهما. أدرهما في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>الفك العلوي مائل أكثر من اللازم. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>الفك السفلي مائل أكثر من اللازم. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>الفكان مائلان أكثر من اللازم. أدرهما في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>الفك العلوي لا يتجه إلى الأمام. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>الفك السفلي لا يتجه إلى الأمام. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>الفكان لا يتجهان إلى الأمام. أدرهما في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° حول %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> و</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>النموذج &quot;%1&quot; غير مغلق.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>لم يعد بالإمكان تغيير &quot;%1&quot;: لا يحتوي ملفه على النموذج السابق.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>يوجد ثقب يخترق &quot;%1&quot;. تحقق من موضع المستويات، ومن وجود ثقوب في المسح.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>يتقاطع سطح &quot;%1&quot; مع نفسه. تحقق من موضعه، أو اقطع الأجزاء الممزقة من حافته.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>مثلثات &quot;%1&quot; أكبر من أن تُظهر كل أسنانه. صدّر المسح من جديد بدقة أعلى.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>يحتوي &quot;%1&quot; على الفكّين معًا. يُرجى تحميل كل فك من ملف خاص به.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>&quot;%1&quot; رقيق إلى حد أن الأسنان ستنكسر عنه. تراجع عن القطع وضع المستويات أبعد عن الأسنان.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>حروف &quot;%1&quot; تخترق الجدار. تراجع عنها، ثم قلّل عمقها أو ضعها في مكان آخر بالنقر بالزر الأيمن.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>في سن من &quot;%1&quot; في الجانب الأيمن للمريض ثقب أكبر من أن يُسد على شكل السن. امسح السن من جديد، أو تراجع عن القص إن كنت قد قصصته.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>في سن من &quot;%1&quot; في الجانب الأيسر للمريض ثقب أكبر من أن يُسد على شكل السن. امسح السن من جديد، أو تراجع عن القص إن كنت قد قصصته.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>لا تدل الأسنان على موضع الأمام. إذا لم يكن الطرف الضيق للقاعدة هناك، فأدر الفكين 180° حول Z في الخطوة %1، ثم أعد إنشاء قاعدتيهما.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>أُدير &quot;%1&quot; بمقدار %2° بعد أن حصل على قاعدته. أعده إلى وضعه في الخطوة %3، أو أنشئ قاعدته من جديد.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>&quot;%1&quot; قشرة رقيقة، مثل تاج أو مصفف. إذا كان مسحًا لفك، فصدّره من الماسح مرة أخرى كسطح بلا سُمك.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>الفكان ليسا في وضع الإطباق: أحدهما بجانب الآخر أو داخله أو بعيد عنه، أو مائل بالنسبة إليه. اضبط إطباقهما في الخطوة 3، ثم أعد إنشاء قاعدتيهما.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>تراجع عن القطع في الخطوة 5 وضع مستوياته أبعد.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>تحقق من موضع الفك والمستويات.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>سن من &quot;%1&quot; في الجانب الأيمن للمريض مقطوعة أو مغطاة.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>سن من &quot;%1&quot; في الجانب الأيسر للمريض مقطوعة أو مغطاة.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>قُطع الحرف السنخي لـ &quot;%1&quot; حيث لا توجد أسنان.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>جزء كبير مما يقع بين أسنان &quot;%1&quot; مفقود.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>يتجاوز &quot;%1&quot; مسحه بمقدار %2 مم.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>الفك العلوي مائل على قاعدته. أدره في الخطوة %2: %1. ثم أعد إنشاء قاعدته.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>الفك السفلي مائل على قاعدته. أدره في الخطوة %2: %1. ثم أعد إنشاء قاعدته.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>الفكان مائلان على قاعدتيهما. أدرهما في الخطوة %2: %1. ثم أعد إنشاء قاعدتيهما.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>في مسح &quot;%1&quot; شيء يبرز %2 مم عن الأسنان، مثل الخد أو اللسان. اقطعه من المسح، أو امسح الفك من جديد.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>للفكّين المسح نفسه. يُرجى تحميل المسح الصحيح لكل فك.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>في &quot;%1&quot; تجويف لا يصل إليه أي ثقب. ضع ثقبًا تحته، واجعله عميقًا بما يكفي.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>لأسنان &quot;%1&quot; جذور. صدّر الفك من جديد بدونها، أو حمّل مسحه.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>&quot;%1&quot; سيقف على جزء صغير من قاعدته. اقطع ما يتدلى تحتها، أو ضع مستوى القاعدة أقرب إلى الأسنان.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>أم أنه مسح الإطباق؟ حمّل عندئذ مسح الفك نفسه.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>ثقب تصريف في &quot;%1&quot; يخترق الجدار. تراجع عنه، ثم ضعه في مكان آخر بالنقر بالزر الأيمن.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>الوجهان الخلفيان للقاعدتين منزاحان أحدهما عن الآخر بمقدار %1 مم، لذلك تُظهر النماذج الواقفة عليهما إطباقًا خاطئًا. أنشئ القاعدتين من جديد في الخطوة 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>الفكان ليسا في وضع الإطباق، لذلك يترك المستوى الخلفي %1 مم من صفيحة فارغة خلف &quot;%2&quot;. حمّلهما في وضع الإطباق، أو واحدًا تلو الآخر.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>لم يُعثر في &quot;%1&quot; على أسنان ولا على حافة سنخية. يُرجى تحميل مسح لفك.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>الفك العلوي مقلوب. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>الفك السفلي مقلوب. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>الفكان مقلوبان. أدرهما في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>الفك العلوي مقلوب. إن كان هذا مسح الفك السفلي، فحمّله على أنه السفلي. وإلا فأدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>الفك السفلي مقلوب. إن كان هذا مسح الفك العلوي، فحمّله على أنه العلوي. وإلا فأدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>الفكان مقلوبان. إن كانا مُبدَّلين، فحمّل كلًا منهما مكان الآخر. وإلا فأدرهما في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>الفكّان مُبدَّلان: لكلٍّ منهما شكل الآخر. حمّل كل مسح مكان الآخر.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>تم تحميل &quot;%1&quot; على أنه الفك العلوي، لكن له شكل فك سفلي. إن كان كذلك، فحمّله على أنه الفك السفلي.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>تم تحميل &quot;%1&quot; على أنه الفك السفلي، لكن له شكل فك علوي. إن كان كذلك، فحمّله على أنه الفك العلوي.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>ينتهي &quot;%1&quot; في منتصف سن في الجانب الأيسر للمريض. امسح السن كاملة، أو اقطع بقيتها من المسح.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>ينتهي &quot;%1&quot; في منتصف سن في الجانب الأيمن للمريض. امسح السن كاملة، أو اقطع بقيتها من المسح.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>لم تُمسح الأسنان الأخيرة في &quot;%1&quot; كاملة، وأُغلقت بواسطة البرنامج. لا ضرر في ذلك إلا إذا كنت تحتاج إليها.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>لم تُمسح السن الأخيرة في &quot;%1&quot; في الجانب الأيسر للمريض كاملة، وأُغلقت بواسطة البرنامج. لا ضرر في ذلك إلا إذا كنت تحتاج إليها.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>لم تُمسح السن الأخيرة في &quot;%1&quot; في الجانب الأيمن للمريض كاملة، وأُغلقت بواسطة البرنامج. لا ضرر في ذلك إلا إذا كنت تحتاج إليها.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>الفك العلوي لا يستند مسطحًا على قاعدته. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>الفك السفلي لا يستند مسطحًا على قاعدته. أدره في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>الفكان لا يستندان مسطحين على قاعدتيهما. أدرهما في الخطوة %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>أسنان &quot;%1&quot; معلّقة بجانب قاعدته. اقطع الأجزاء الممزقة من حافة مسحه.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>أسنان &quot;%1&quot; معلّقة بجانب قاعدته. تراجع عن ذلك وضع نقاطها عند طرفي القوس وعلى الأسنان الأمامية.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>الجانب السفلي من &quot;%1&quot; ليس مستويًا، لذلك سيتأرجح. ضع مستوى القاعدة أقرب إلى الأسنان.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>في &quot;%1&quot; جزء رقيق في الأمام سينكسر. اقطع الأجزاء الممزقة من حافة مسحه.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>في &quot;%1&quot; جزء رقيق في الجانب الأيمن للمريض سينكسر. اقطع الأجزاء الممزقة من حافة مسحه.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>في &quot;%1&quot; جزء رقيق في الجانب الأيسر للمريض سينكسر. اقطع الأجزاء الممزقة من حافة مسحه.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>ثقب تصريف في &quot;%1&quot; لا يفتح سوى شقّ من التجويف. تراجع عنه، ثم ضعه في مكان آخر بالنقر بالزر الأيمن.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>أسنان &quot;%1&quot; مجوّفة: إمّا أنه طبعة، أو أن مثلثاته متجهة إلى الداخل. يُرجى تصديره كفكّ من برنامج الماسح.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>للنماذج حاصراتها بالفعل.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>النموذج العلوي مع الحاصرات</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>النموذج السفلي مع الحاصرات</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>بعض حروف &quot;%1&quot; تقع خارج القاعدة أو فوق ثقب فيها. تراجع عنها، ثم اكتب نصًا أقصر أو صغّر الحروف أو ضعها في مكان آخر بالنقر بالزر الأيمن. إذا تركت النص فارغًا يبقى النموذج بلا نص.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>تحرّك الفكان أحدهما بالنسبة إلى الآخر بمقدار %1 مم بعد أن حصلا على قاعدتيهما. تحقق من إطباقهما في الخطوة 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>إذا لم يكن الفكان في وضع الإطباق بعد تدويرهما، فحمّلهما في وضع الإطباق، أو واحدًا تلو الآخر.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>شيء عضّ عليه المريض، مثل السيليكون، يغطي أسنان أحد الفكين. يُرجى مسح ذلك الفك من جديد من دونه.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>مُسح &quot;%1&quot; من الأعلى فقط، لذلك تنقص جوانب من أسنانه. امسحه من عدة جهات.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>لم تُمسح أسنان &quot;%1&quot; حتى اللثة في الجانب الأيمن للمريض. امسحها هناك من الجانب أيضًا.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>لم تُمسح أسنان &quot;%1&quot; حتى اللثة في الجانب الأيسر للمريض. امسحها هناك من الجانب أيضًا.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>لا يمكن إطباق النموذجين: ما يبرز بجانب أسنان &quot;%1&quot;، مثل اللثة أو الخد أو جسم المسح، يبقيهما متباعدين %2 مم. اقطعه من المسح، أو امسح الفك من جديد.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>أُدير &quot;%1&quot; بمقدار %2° بعد أن حصل على قاعدته. أنشئ قاعدته من جديد في الخطوة %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>تراجع عما قُطع يدويًا.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>لقطع جزء ما، حدده بالفرشاة في الخطوة 3 وانقر على &quot;قطع المحدد&quot;.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>لقص مسح ضوئي، حمّله ضمن &quot;نماذج العمل للطباعة ثلاثية الأبعاد&quot;، وقصّه هناك في الخطوة 3، واحفظ نسخة عمل (Ctrl+S). يمكن تحميل تلك النسخة هنا.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>يتكون &quot;%1&quot; من عدة قطع لا تتصل ببعضها. اقطع القطع المنفصلة، أو امسح الفك من جديد قطعة واحدة.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>لا يوجد محيط أصفر للقطع على امتداده. انقر بالزر الأيمن بجانب سن حتى يظهر محيط.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>تمر محيطات هذه الأسنان عبر تاج أو تدخل في الفجوة المجاورة له. &quot;تراجع&quot; يعيدها: اسحب نقاطها إلى حافة اللثة.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>لا يتسع &quot;%1&quot; لتجويف خلف جدران سماكتها %2 مم. اجعلها أرق، أو تابع بالنموذج كما هو.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>بدون هذا التدوير سيكون الوضع قائمًا.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>تقع حاصرات هذه الأسنان جزئيًا داخل اللثة، ولن يثبّتها القالب جيدًا: %1. افتح دراسة تكون فيها أقرب إلى الحواف القاطعة.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>المستويات قريبة جدًا من أسنان &quot;%1&quot;: جزء من النموذج مفقود أو سينكسر عنه.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>حاصرات هذه الأسنان خارجة عنها إلى النصف: %1. افتح دراسة تكون فيها موضوعة على أسنانها.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>اقطع من المسح ما يقع بجانب الأسنان، كالشفة أو الخد، وتحقق من وضع الفك.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>المستويات لا تُبقي شيئًا من &quot;%1&quot;. وسّط الفكين أو حرّك المستويات.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>يتفكك &quot;%1&quot; إلى قطع. أبعد المستوى الأصفر عن الأسنان أو احذف الأجزاء المنفصلة.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>تعذّر إغلاق قاعدة &quot;%1&quot;. تحقق من موضع الفكين والمستويات.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>النموذج &quot;%1&quot; مجوف ولا يمكن أن يحصل على قاعدة أخرى. حمّل المسح الذي صُنع منه أو تابع بالقاعدة التي لديه.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>تحل القاعدة محل جزء كبير من لثة &quot;%1&quot;. أبعد المستوى الأصفر عن الأسنان.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>النموذج &quot;%1&quot; منشور إلى قوالب أسنان منفصلة ولا يمكن أن يحصل على قاعدة أخرى. حمّل المسح الذي صُنع منه أو تابع بالقاعدة التي لديه.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>أسنان هذا النموذج مقصوصة، لذلك لا يمكن أن يحصل على قاعدة جديدة. حمّل عمليات المسح التي صُنع منها.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>أسنان هذا النموذج مقصوصة، لذلك لا يمكن أن يحصل على قاعدة جديدة. اختر &quot;%1&quot; من قائمة النماذج.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>تعذّرت قراءة الملف.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>الذاكرة غير كافية لهذا النموذج.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>صيغة الملف لا تطابق اسمه.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>ترويسة الملف غير مفهومة.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>هناك عدد مفقود أو مكتوب خطأً.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>هذا ليس في موضعه.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>أحد الأوجه يشير إلى رأس غير موجود في الملف.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>ينتهي الملف قبل أوانه.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>تذكر الترويسة أكثر مما يحتويه الملف.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>عدد المثلثات لا يطابق حجم الملف.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>المجموعات متداخلة بعمق زائد.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>مثلثات النموذج أكثر من اللازم.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>لا يحتوي الملف على مثلثات.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>لا يوجد في الملف مثلث بإحداثيات صالحة.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>السطر %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>البايت %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>طول هذا النموذج %1 مم، ولا يمكن أن يكون هذا حجم فك. ربما يستخدم ملفه وحدة أخرى.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>النموذج، أو جزء منه، موجود في هذا الملف الآخر.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>تُترك الصناديق والمجسمات المبثوقة وما شابهها: لا تُقرأ إلا الشبكات.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>مُسحت أسنان في هذا الملف مرتين، والمسحان غير متطابقين. يأخذ النموذج السطح الخارجي لكليهما، لذلك قد تكون هذه الأسنان أكبر من اللازم. حمّل ملفًا فيه مسح واحد لها.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>لم يُحمّل نموذج</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>جارٍ حساب مسافات المصففات</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>جارٍ حساب المرحلة</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>جارٍ حساب </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> المرحلة العلوية </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> المرحلة السفلية </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>لا توجد أسنان</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>لا توجد مصففات</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>لا يوجد إعداد</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>جارٍ حساب البرد للحالة </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>لم يُعثر على كائن</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>حول</translation>
    </message>
    <message>
        <source>version</source>
        <translation>الإصدار</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>موقعنا: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>موافق</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>يغلق هذه النافذة</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountConversionsWidget</name>
    <message>
        <source>Wafer</source>
        <translation>رقاقة</translation>
    </message>
    <message>
        <source>Drill Guide</source>
        <translation>دليل جراحي</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>تسجيل الخروج</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>ينسى كلمة المرور</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>التاريخ</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>النوع</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>تنزيل</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>تذكّرني</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>تسجيل الدخول</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>اسم المستخدم</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>عنوان البريد الإلكتروني لحسابك</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>كلمة المرور</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>حتى إنهاء البرنامج</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>يعرض ما أنجزته الخدمة لهذا الحساب</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>انتهت مهلة الاتصال بالخادم.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>كلمة المرور غير صحيحة.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>اسم المستخدم غير صحيح.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>حدث خطأ غير معروف أثناء معالجة الطلب.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>لم تُضبط أي خدمة إنتاج.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>لا يستطيع الخادم إثبات هويته. لم يُرسل إليه شيء.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>لم تُضبط خدمة إنتاج: لا توجد في الإعدادات مفاتيح صالحة</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>خطأ في الاتصال بالخادم</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>رفضت الخدمة حساب الرفع</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>خطأ في الخادم. اتصل بالدعم</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>تقدم العلاج</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>تطبيق على الفكين</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>تطبيق على الفك العلوي</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>تطبيق على الفك السفلي</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>اختيار النماذج للمعالجة</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>نماذج العمل
للطباعة ثلاثية الأبعاد</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>إنشاء نموذج العمل: من المسح الخام إلى نموذج جاهز للطباعة ثلاثية الأبعاد.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>النماذج
التشخيصية</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>إنشاء نموذج تقويمي وفق معيار ZEV-Ortho: من نموذج العمل إلى بيانات تشخيصية كاملة.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>اللصق غير المباشر
باستخدام JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>ينشئ JIGS من نموذج ZEV-Ortho عليه حاصرات: جبيرة مطبوعة ثلاثية الأبعاد تنقل الحاصرات إلى أماكنها على الأسنان.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>اللصق غير المباشر
بالتشكيل الحراري</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>تحضير نموذج عمل عليه الحاصرات للطباعة ثلاثية الأبعاد بناءً على نموذج ZEV-Ortho التشخيصي.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>تخطيط
المصففات الشفافة</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>تخطيط مراحل العلاج بالمصففات الشفافة وإنشاء نماذج العمل للطباعة ثلاثية الأبعاد بناءً على نموذج ZEV-Ortho التشخيصي.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>بدء العمل المختار</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>إنهاء البرنامج</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>يوجد حفظ تلقائي</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>نعتذر عن توقف البرنامج في المرة الأخيرة. عملك محفوظ في ملف الحفظ التلقائي. هل تريد استعادته؟
انقر &quot;نعم&quot; لتحميله ومتابعة العمل.
انقر &quot;لا&quot; لحذفه.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>خطأ في التحميل</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>لا يمكن تحميل ملف الحفظ التلقائي. تم الاحتفاظ به باسم
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>حُفظت الحالة التي كانت مفتوحة عند انتهاء البرنامج. هل تريد متابعتها؟
&quot;لا&quot; تحذفها.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc تُبقي الحالة حتى التشغيل التالي.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>حالات أخرى غير منتهية:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>النماذج والحالات (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>CT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>كل الملفات (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>تراجع</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>إعادة</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>منظر أمامي</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>منظر خلفي</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>منظر من اليسار</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>منظر من اليمين</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>منظر من الأعلى</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>منظر من الأسفل</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>إظهار الفك العلوي</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>إظهار الفكين</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>إظهار الفك السفلي</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>نموذج الحالة المعروض</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>النموذج %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A هي الحالة الممسوحة، وB هي النسخة ذات الأسنان المنفصلة</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>ضبط أصغر مسافة بين الأسنان</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>ضبط البرد الوحشي (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>ضبط البرد الإنسي (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>المسافة:</translation>
    </message>
    <message>
        <source>Stripping:</source>
        <translation>البرد:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::JawFilePanel</name>
    <message>
        <source>Remove</source>
        <translation>إزالة</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>إخراج هذا النموذج من الحالة</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>الملف: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>إضافة CT</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>اختيار ملف واحد من التصوير المقطعي لهذه الحالة</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>الفك العلوي</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>الفك السفلي</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>تغيير اللغة</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>لغة البرنامج</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>تطبيق</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>استخدام اللغة المختارة</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>إلغاء</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>إبقاء اللغة كما هي</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>الطول</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>حُددت كل النقاط؛ اضغط Tab للمتابعة</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>حدد حافة اللثة الدهليزية</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>حدد حافة اللثة اللسانية</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>حدد الحد القاطع</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>حدد الحدبة الدهليزية</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>حدد الحدبة اللسانية</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>حدد الطرف الثاني</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>حدد الطرف الأول</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>حدد النقطة بين القاطعين المركزيين</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>السن %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>القياس %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>قبول الحاصرة</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>قبول الكل</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>الحاصرات المقبولة خضراء. إن لم تكن كذلك فاقبلها يدويًا.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>قبول الحاصرة المختارة أو تحريرها لتصحيحها</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>قبول كل الحاصرات في مواضعها</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>إنشاء</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>إزالة</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>النقاط المتحركة</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>تمرير محيط السن المختار بالنقاط المحددة</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>إزالة محيط السن المختار لتحديد محيط جديد</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>عدد النقاط التي تتبع النقطة المسحوبة من كل جانب</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>السن %1. النقر المزدوج يجعله مفقودًا أو موجودًا من جديد.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>السن %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>طول القوس من الخط الواصل بين الضاحكين الأولين</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>عرض القوس بين السنين %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>البداية</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>توزيع حركة السن %1 على جميع الخطوات</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>استعادة حركة السن %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>بين %1 و%2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (علوي)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (سفلي)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>إظهار صورة من الحالة أو إخفاؤها</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>الصور</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>انقر الصورة نقرًا مزدوجًا لإظهارها</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>تعذّرت قراءة هذه الصورة.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>إعدادات الوضع التلقائي</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>حذف الكائنات الصغيرة</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>ملء الثقوب الصغيرة</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>تسوية الحواف</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>إضافة القاعدة</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>القطع بالمستويات</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>تجويف</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>عمل الثقوب</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>حفر النص</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>رفع النماذج</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>ينفذ &quot;تلقائي&quot; الخطوات المحددة
ويتوقف عند أول خطوة غير محددة.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>الخطوة %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>لا، ارجع</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>نعم، تابع</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>القياسات</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>تحقق من صحة
جميع القياسات</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>المتابعة بالأسنان كما حُددت</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>العودة إلى تحديد الأسنان</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>النقاط التشريحية للسن %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>عرض السن %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>لم تُحدَّد جميع نقاط هذه الأسنان: %1.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>النموذج</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>عنوان الخطوة</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>وصف الخطوة</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>مساعدة</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>الخطوة %1 من %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>الانتقال إلى شاشة البداية</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>الانتقال إلى الخطوة الأولى - تحميل النماذج</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>الانتقال إلى الخطوة السابقة</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>الانتقال إلى الخطوة التالية</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>تنفيذ الخطوات تلقائيًا</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>الانتقال إلى الخطوة الأخيرة - الرفع</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>فتح الدليل عند هذه الخطوة</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>مساعدة</translation>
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
        <translation>إغلاق الحالة؟</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>هل تريد حقًا إغلاق هذه الحالة؟</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>حفظ ملف النموذج باسم</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>ملف نموذج (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>الملف %1 موجود بالفعل.
هل تريد استبداله؟</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>خطأ في الحفظ</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>خطأ أثناء حفظ ملف النموذج</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>البحث عن الثقوب...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>لا توجد حالة لحفظها.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>إظهار المساعدة الكاملة لهذه الخطوة</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>الإصلاح</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>أصلح المفتاح T النماذج. الثقوب المملوءة: %1. يمكن التراجع عن ذلك بزر &quot;تراجع&quot;.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>يملأ المفتاح T ثقوب النماذج. لا توجد ثقوب.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>حاصرة السن %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>خطأ في التحميل</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>خطأ أثناء تحميل الملف</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>CT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>مسح آخر</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>هل هذا مسح مريض آخر؟
&quot;نعم&quot; تبدأ حالة جديدة. &quot;لا&quot; تُبقي هذه الحالة، لكن دون ما أُنجز على المسح السابق لهذا الفك.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>إزالة</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>ما أُنجز على هذا الفك يذهب معه ولا يمكن استرجاعه.
هل تريد إزالته؟</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>الباركود</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>توجد ملفات لحالة بهذا الباركود:
%1
هل تريد استبدالها؟</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>سيضيع كل العمل عليها، ما عدا ما حفظته في نسخة عمل (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>باركود هذه الحالة هو &quot;%1&quot;، ولكن كُتب &quot;%2&quot; قبل فتحها.
هل تريد أن يصبح باركودها &quot;%2&quot; من الآن فصاعدًا؟</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>الباركود &quot;%1&quot; ليس الباركود الذي كان لهذه الحالة.
هل هو باركود المريض التالي؟ &quot;نعم&quot; تبدأ حالة جديدة به، و&quot;لا&quot; تعطيه لهذه الحالة.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>هل هذا مسح مريض آخر؟
&quot;نعم&quot; تبدأ حالة جديدة. &quot;لا&quot; تضيفه إلى هذه الحالة.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>تعذّرت كتابة التقرير.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>لم يُرسل نموذج للمعالجة</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>تصدير الكائن</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>تم تصدير الملف</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>أكّد أنك تريد رفع &quot;%1&quot;</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>الملف &quot;%1&quot; مصدَّر من قبل وينتظر الرفع. تحقق من الاتصال بالإنترنت.
هل تريد رفعه مرة أخرى؟</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>الملف &quot;%1&quot; مرفوع من قبل. تحقق من بريدك. عند وجود مشكلة اتصل بالدعم.
هل تريد رفعه مرة أخرى؟</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>تم تصدير الكائن. لا تطفئ الحاسوب قبل ظهور الرسالة التالية.
تحقق من بريدك خلال ساعة</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>نجح التصدير</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>خطأ في التصدير</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>خطأ أثناء تصدير الملف</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>جارٍ تصدير ملف STLX للرفع...</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> lower - merged</source>
        <translation>، نموذج</translation>
    </message>
    <message>
        <source> upper - merged</source>
        <translation>، نموذج</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation>لم يُحمّل نموذج</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>لا توجد أوضاع محفوظة</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>لا توجد أسنان</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>لا يمكن أن يزيد عدد نماذج الفك على %1.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>لا توجد لثة في الفك العلوي.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>لا توجد لثة في الفك السفلي.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>ليس للحالة مراحل بعد.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>جارٍ الدمج</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>خطأ في الذاكرة</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>خطأ أثناء تخصيص الذاكرة</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>إظهار</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>خروج</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>إخفاء</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>العمل مستمر</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>النص على النموذج العلوي</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>النص على النموذج السفلي</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>النص العلوي:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>النص السفلي:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>حفر النص</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>حفر النص</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>ضبط ارتفاع النص</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>ضبط عمق النص</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>الحجم</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>العمق</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>جارٍ حفر النص...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>إضافة القاعدة (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>إنشاء القواعد كاملة:
1 - قطع بالأصفر
2 - بثق
3 - قطع الخلف
4 - إضافة القاعدة
5 - إغلاق القواعد</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>موضع المستوى الخلفي</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>خط قطع القاعدة حسب المستوى</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>خط قطع القاعدة قابل للتعديل بالنقاط</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - قطع بالأصفر</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>قطع النموذج بالمحيط فقط</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - بثق</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>بثق النماذج فقط</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - قطع الخلف</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>القطع بالمستوى الخلفي فقط</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - إضافة القاعدة</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>إضافة القواعد فقط</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - إغلاق القواعد</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>إغلاق القواعد فقط</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>تعذّرت إضافة القواعد.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>قطع بالأصفر</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>قطع بالمحيط</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>تحقق من النماذج الجديدة قبل المتابعة.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>عمل الثقوب</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>عمل الثقوب</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>ضبط نصف قطر الثقوب</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>ضبط عمق الثقوب</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>وضع الثقوب
تلقائيًا</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>توزيع الثقوب تلقائيًا</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>مسح
الثقوب</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>إزالة الثقوب</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>نصف القطر</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>العمق</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>جارٍ إنشاء الثقوب...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>لا مكان في &quot;%1&quot; لثقوب كهذه تفتح التجويف وحده. جرّب نصف قطر آخر أو عمقًا آخر.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>لا يوجد في النماذج تجويف مغلق، لذلك لا تحتاج إلى ثقوب.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>تجويف</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>تجويف</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>ضبط السماكة</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>السماكة</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>جارٍ التجويف...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>إضافة القاعدة</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>إضافة قاعدة النموذج</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
عكس
الاتجاه
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>عكس اتجاه القاعدة</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>لا يقع &quot;%1&quot; حول الخط الناصف. وسّطه في خطوة ضبط الموضع.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>تحتاج قاعدة &quot;%1&quot; إلى ثلاث نقاط: عند طرفي القوس وعلى الأسنان الأمامية.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>جارٍ إنشاء القاعدة...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>ليس للنموذج &quot;%1&quot; قاعدة بعد. تحتاج الخطوة التالية إلى أن تكون كل النماذج مغلقة.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>أحد الفكين ليست له قاعدة بعد. اختره في الأعلى، ثم انقر على «إضافة القاعدة».</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>تنزيل حالات حسابك</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>عرض الفيديو التعليمي</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>ليس في هذا النموذج أسنان منفصلة. تحتاج المصففات إلى حالة فيها إعداد للأسنان.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>افتح حالة فيها إعداد للأسنان للمتابعة.</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>فيديو</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersExportTab</name>
    <message>
        <source>Models of the upper jaw</source>
        <translation>نماذج الفك العلوي</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>نماذج الفك السفلي</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>النموذج السابق</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>النموذج التالي</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>رفع النماذج</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>رفع نماذج كل المراحل</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>لا توجد نماذج للخطة الحالية. ارجع خطوة وابنِها.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>أكّد أنك تريد رفع العمل</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>خطأ أثناء تصدير الملف</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersGeneratorTab</name>
    <message>
        <source>Setup</source>
        <translation>الإعداد</translation>
    </message>
    <message>
        <source>Move the teeth from their initial to their final position</source>
        <translation>تحريك الأسنان من وضعها الابتدائي إلى النهائي</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>الوضع الابتدائي</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>الوضع النهائي</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>معاملات المصففات</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>أقصى تحريك في المرحلة [مم]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>أقصى تدوير في المرحلة [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>أقصى برد [مم]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>مراحل المصففات:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>إنشاء المراحل</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>الفك العلوي: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> مرحلة</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>الفك السفلي: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>ليس لهذه الأسنان نقاط مرجعية، لذا يتعذّر تقسيم حركتها إلى مراحل: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>لا تتحرك أي سن من موضعها الأولي إلى موضعها النهائي. اختر في الخطوة 1 نموذجًا فيه إعداد للأسنان.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>عُدّلت المراحل يدويًا، وستضيع هذه التعديلات.
هل تريد المتابعة؟</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>قطع</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>القطع بالمستويات</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>إعادة ضبط المقطع</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>المستوى العلوي لا يلامس اللثة. ضعه بالنقر بالزر الأيمن.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>المستوى السفلي لا يلامس اللثة. ضعه بالنقر بالزر الأيمن.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>لكن المصففات لا تنطبق حيث لم تُمسح السن.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>حجم الأحرف</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>عمق الأحرف</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>تبدأ به كل تسمية</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>رقم المريض</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>الحجم</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>العمق</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>جارٍ حفر النص...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>حروف &quot;%1&quot; تخترق القاعدة. قلّل عمقها، أو ضع الملصق في مكان آخر بالنقر بالزر الأيمن.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>التسمية &quot;%1&quot; ليست على القاعدة. ضعها بالنقر بالزر الأيمن، أو اختصرها، أو صغّر حروفها.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>تبدأ التسميات بـ &quot;%1&quot; من الاسم &quot;%2&quot;. قد يكون لمرضى آخرين الرقم نفسه: اكتب رقم المريض في الخطوة %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>تبدأ التسميات بـ &quot;%1&quot; من الاسم &quot;%2&quot;. قد يكون لمرضى آخرين الرقم نفسه: اكتب رقم المريض.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>الاسم والتاريخ</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>إلغاء</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>موافق</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>اسم الحالة:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>الوضع الابتدائي</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>الوضع النهائي</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>مراحل الفك العلوي</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>مراحل الفك السفلي</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>الفك العلوي</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>الفك السفلي</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>مرحلة الفك العلوي</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>مرحلة الفك السفلي</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>كلاهما</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>مرحلة الفكين</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>المرحلة السابقة للفكين</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>المرحلة التالية للفكين</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>إضافة صف</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>إضافة مرحلة لا يتحرك فيها أي سن</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>إزالة الفارغ</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>إزالة المراحل الأخيرة التي لا يتحرك فيها أي سن</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>حساب البرد</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>قياس كل نقاط التماس في كل المراحل</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>بناء</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>بناء نماذج المصففات</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>حفظ وإنشاء PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>حفظ بصيغة ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>حفظ ملف PDF باسم</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>ملف PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>حفظ ملف النموذج باسم</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>ملف نموذج (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>خطأ في الحفظ</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>خطأ أثناء حفظ ملف النموذج</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>لا يتحرك أي سن من الفك العلوي في هذه المراحل: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>لا يتحرك أي سن من الفك السفلي في هذه المراحل: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 في المرحلة %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>تتحرك هذه الأسنان أو تدور بأكثر مما تسمح به حدود المرحلة: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>تتحرك هذه الأسنان إلى داخل سنّ لم يُقص أو إلى داخل اللثة، وينقص ذلك الجزء في نماذجها: %1. حرّكها مسافة أقل، أو أنشئ الإعداد من جديد وقصّ ذلك السنّ أيضًا.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>حاصرات هذه الأسنان من مكتبة غير معروفة: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>لا توجد حاصرات في هذا الملف. افتح دراسة (.zev) وُضعت فيها الحاصرات على الأسنان.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>حاصرات هذه الأسنان غير مقبولة: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>ليس لحاصرات هذه الأسنان موضع وستُهمل: %1. لتشملها أيضًا، افتح دراسة تكون فيها موضوعة على أسنانها.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>لا توجد حاصرات على الفك العلوي.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>لا توجد حاصرات على الفك السفلي.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>حاصرات هذه الأسنان ليست على النموذج: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>أصبحت الحاصرات جزءًا من النماذج. افتح الدراسة (.zev) التي وُضعت فيها الحاصرات على الأسنان.</translation>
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
        <translation>كائنات الحالة؛ تظهر المحددة منها</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>يتيح الرؤية عبر العنصر المختار</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>الشفافية</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation>محيط</translation>
    </message>
    <message>
        <source>Brush</source>
        <translation>فرشاة</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>تحديد منطقة بالفرشاة</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>ضبط عرض الفرشاة</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>حجم الفرشاة:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>إلغاء التحديد</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>عكس التحديد</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>قطع المحدد</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>تحسين
الشبكة</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>تقليل عدد المثلثات</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>حذف الكائنات الصغيرة المنفصلة</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>تسوية الحواف</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>ملء الثقوب الصغيرة</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
حذف
الشوائب
تلقائيًا
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>حذف الكائنات الصغيرة وملء الثقوب الصغيرة وتسوية الحواف</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>جارٍ ملء الثقوب الصغيرة...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>جارٍ تسوية الحواف...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>انقر بالزر الأيمن نقاطًا على المسح حول ما يجب أن يبقى، وأغلق الخط بنقرة مزدوجة بالزر الأيمن</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>لا يوجد على الفكين المختارين ما هو محدد ليُقطع. أغلق المحيط بنقرة مزدوجة بالزر الأيمن.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>موضع المستوى الخلفي</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>القطع بالمستوى الخلفي</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>موضع مستوى قاعدة النموذج العلوي</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>القطع بمستوى قاعدة النموذج العلوي</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>موضع مستوى قاعدة النموذج السفلي</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>القطع بمستوى قاعدة النموذج السفلي</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>القطع بكل المستويات</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>تدوير المستوى الخلفي</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>ميل مستويي القاعدتين العلوية والسفلية</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>التدوير</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>قطع</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>قطع الجانب الآخر</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>جارٍ القطع بالمستوى الأحمر...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>جارٍ القطع بالمستوى الأزرق...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>جارٍ القطع بالمستوى الأخضر...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>النقر المزدوج يعيد المستوى مستقيمًا</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>جارٍ القطع بكل المستويات...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>قطع</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>قطع النموذج</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>JIGS العلوية</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>اسم ملف JIGS العلوية</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>JIGS السفلية</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>اسم ملف JIGS السفلية</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>تقرير XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>اسم الملف الذي يسرد الحاصرات</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>تصدير JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>كتابة JIGS والتقرير</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>ستُحفظ الملفات في هذا المجلد:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>الاسم &quot;%1&quot; ليس اسم ملف بسيطًا.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>سيحمل ملفان الاسم &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>هذه الملفات موجودة. هل تريد استبدالها؟</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>خطأ أثناء تصدير الملف</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>لا توجد JIGS بعد: كُتب التقرير فقط.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>حُفظت الملفات في هذا المجلد:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>المجلد...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>اختيار مجلد آخر للملفات</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>ليست للفك العلوي JIGS لحاصراته كما هي الآن.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>ليست للفك السفلي JIGS لحاصراته كما هي الآن.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>الملف &quot;%1&quot; في المجلد لا يناسبها.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>هذه الملفات لحاصرات تغيّرت منذ ذلك الحين، وستُحذف:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>هذا الملف قديم، لكن لا يمكن حذفه:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>جارٍ تصدير ملف STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>النموذج العلوي</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>اسم النموذج العلوي للرفع</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>النموذج السفلي</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>اسم النموذج السفلي للرفع</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>رفع النماذج</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>رفع النماذج للتحويل</translation>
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
حالة
جديدة
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>بدء حالة جديدة</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>لا يوجد نموذج للرفع.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>أعطِ كل نموذج اسمًا.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>أكّد أنك تريد رفع النماذج (%1): %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>خطأ أثناء تصدير الملف</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>رفع النماذج ومتابعة العمل بها كنماذج تشخيصية</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>ما زال مكتوبًا على &quot;%1&quot;: &quot;%2&quot;. لتغييره ارجع خطوة واحفر النص مرة أخرى.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>النموذج &quot;%1&quot; ليس مجوّفًا: لم يكن خلف جدرانه مكان لتجويف.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>النص &quot;%2&quot; غير محفور على &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>جاء النموذج &quot;%1&quot; وعليه نص من قبل، لذلك لم يُحفر فيه النص &quot;%2&quot;.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>النموذج &quot;%1&quot; مجوف وليس له ثقب تصريف.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>النموذج &quot;%1&quot; ليس مجوّفًا: لم يكن خلف جداره مكان لثقب تصريف.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>توجد في مجلد upload نماذج سابقة بهذا الرمز الشريطي، وستبقى هناك:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>مرفوعة من قبل ولم تتغير منذ ذلك الحين:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>لا مكان لنص في النموذج &quot;%1&quot;، لذلك لم يُحفر فيه النص &quot;%2&quot;.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>اسم النموذج</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>اسم النموذج للرفع</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>رفع النماذج</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>رفع الحالة للإنتاج</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
حالة
جديدة
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>بدء حالة جديدة</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>الملف %1 موجود، وقد يحتوي على حالة أخرى.
هل تريد استبداله؟</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>خطأ أثناء تصدير الملف</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>لا يوجد نموذج للرفع.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>هذه الحالة مرفوعة من قبل.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>هل تريد رفع الحالة مع ذلك؟</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>يرجى إعطاء النموذج اسمًا.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>لقص الأسنان من جديد، تابع مرة أخرى من الخطوة %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>&quot;%1&quot; ليست له قاعدة، لكن للفك الآخر قاعدة.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>في النموذج B الفك &quot;%1&quot; بلا قاعدته الجديدة. انقر على &quot;التقسيم&quot; في الخطوة %2 لقص أسنانه من جديد.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>لم تعد أسنان النموذج B مقصوصة. انقر على &quot;التقسيم&quot; في الخطوة %1 لقصها من جديد.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>في النموذج B الفك &quot;%1&quot; بلا قاعدته الجديدة.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>النموذج العلوي</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>النموذج السفلي</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>تحميل</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>تحميل النموذجين</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>اختيار ملف...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>ملف</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>اختر الملفات من فضلك!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>الرمز الشريطي للحالة</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>الرمز الشريطي</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>الوصول إلى التحويلات</translation>
    </message>
    <message>
        <source>About</source>
        <translation>حول</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>تشغيل/إيقاف التلميحات</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>تلقائي</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>تشغيل/إيقاف الوضع التلقائي</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>ضبط</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>إعدادات الوضع التلقائي</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>فيديو</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>فيديو تعليمي</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>خطأ</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>أدخل الرمز الشريطي أولًا!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>مُسح باركود بينما كانت نافذة تُفتح أو تُغلق، فلم يُقرأ كاملًا. امسحه مرة أخرى.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>مُسح الباركود &quot;%1&quot;، لكن لا يوجد حقل له في هذا العمل.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>مكتبات كتالوج الحاصرات</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>وضع المجموعة المختارة</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>وضع حاصرات المكتبة المختارة على كل الأسنان</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>التقطيع</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>&quot;نعم&quot; تعيد المحيطات لقص الأسنان من جديد.
&quot;لا&quot; تُبقي الأسنان كما هي.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>تغيّر الفكان منذ بدء التقطيع.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>تغيّرت علامات هذه الأسنان منذ قصها: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>وصلت الأسنان مقصوصة مسبقًا، دون محيطات لقصها من جديد، لذلك تبقى كما هي.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>إنشاء النموذج الحراري</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>دمج كل فك مع حاصراته</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>هل تُطبع هي أيضًا؟</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>تقريب النموذجين حتى أول تماس للأسنان</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>منع التداخل</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>أصغر مسافة حالية بين أسنان الفكين العلوي والسفلي</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>أصغر مسافة</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PlaneSectionsToolsTab</name>
    <message>
        <source>Test</source>
        <translation>اختبار</translation>
    </message>
    <message>
        <source>Calculate the sections</source>
        <translation>حساب المقاطع</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>يسار - يمين</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>أمام - خلف</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>أعلى - أسفل</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>المستوى الخلفي يقطع سنًا من &quot;%1&quot; في الجانب الأيمن للمريض.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>المستوى الخلفي يقطع سنًا من &quot;%1&quot; في الجانب الأيسر للمريض.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>سيضيع العمل اليدوي</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>تبدأ هذه الخطوة من جديد بالنموذج &quot;%1&quot; كما كان من قبل، ثم يُعاد ما قامت به الخطوات اللاحقة. أما ما غيّرته يدويًا منذ ذلك الحين فلا يمكن إعادته وسيضيع.
هل تريد المتابعة؟</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>ما تم تحديده في الخطوة %1 لم يُقطع، وسيبقى على النماذج.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>هل تريد المتابعة؟</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>الذاكرة غير كافية.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>فشل: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>خطأ</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>تغيّرت الخطوة %1 بعد الضغط على &quot;%2&quot;. اضغط عليه مرة أخرى، وإلا بقيت النماذج كما هي.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>لم تقص الخطوة %1 القواعد، لذلك تحتفظ النماذج بها كاملة.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>يمكن للبرنامج إغلاق الأسنان حيث ينتهي مسحها. هل تريد المتابعة بدون الأجزاء الناقصة؟</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>لم ينجح &quot;%2&quot; بإعدادات الخطوة %1 الحالية، لذلك بقيت النماذج كما كانت من قبل. غيّر الخطوة واضغط عليه مرة أخرى، أو تابع بها.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>لم تقص الخطوة %1 قاعدة &quot;%2&quot;، لذلك يحتفظ هذا النموذج بها كاملة.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation>محيط</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>قطع</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>المخاريط</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>تصحيح محيطات الأسنان</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>فصل الأسنان المتلاصقة</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>التقسيم</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>فصل كل سن على محيطه</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>قطع النموذج على المحيط الأصفر</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>مسح المحيط</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>تجاهل المحيط الأصفر</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>حذف الكائنات
الصغيرة</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>حذف الأجزاء المقطوعة</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>جارٍ تحضير المحيطات...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>تحذير</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>يُغلق مخروط كل سن مقصوصة بدلًا من جذرها. اسحب محور السن المختارة لإمالتها.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>ليس لأي سن حدٌّ مرسوم، فلا يمكن قص أي منها.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>ارجع خطوة وعلّم الأسنان، أو انتقل مباشرة إلى الخطوة الأخيرة لتصدير الحالة دون أسنان منفصلة.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>الأسنان مقصوصة بالفعل.
هل تريد استعادة محيطاتها لتصحيحها وقص الأسنان من جديد؟</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>الميل يسارًا/يمينًا</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>التدوير أمامًا/خلفًا</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>التدوير يسارًا/يمينًا</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>الحركة السهمية</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>الحركة المستعرضة</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>الحركة لأعلى/لأسفل</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>عرض تلقائي</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>تشغيل/إيقاف العرض التلقائي أثناء التدوير والإزاحة</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>الدوران</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>إلغاء التدوير/الإزاحة</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>تطبيق التدوير/الإزاحة</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>الإزاحة</translation>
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
        <translation>م
ر
ك
ز

ا
ل
ك
ل</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>نقل الفكين إلى المركز</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation>م
ر
ك
ز</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>توسيط الفكين على المحور المختار</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>خطوات دقيقة على المحور المختار</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>إنشاء JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>إنشاء JIGS تحمل كل حاصرة مقبولة</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>سماكة JIGS فوق أعلى حدبة، بالمليمترات</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>ارتفاع JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>جارٍ إنشاء JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>خطأ في إنشاء JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>تعذّر إنشاء JIGS</translation>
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
        <translation>رد غير متوقع من خادم SMTP:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>تعذر إرسال الرسالة</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>تم إرسال الرسالة</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>يوجد إصدار أحدث، %1، لكن البرنامج الذي يثبّته لا يبدأ.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>سيُثبَّت بعد إغلاق Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>درجات</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>الدوران</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>الإزاحة</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>ملف نموذج Kiru غير معروف</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>ملف النموذج مبتور.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>في ملف النموذج مثلثات أكثر مما تتسع له الحالة.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>الفك السفلي</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>الفك العلوي</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>الأسنان السفلية المقطوعة</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>الأسنان العلوية المقطوعة</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>نسخة</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>السن 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>السن 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>السن 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>السن 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>السن 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>السن 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>السن 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>السن 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>السن 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>السن 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>السن 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>السن 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>السن 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>السن 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>السن 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>السن 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>السن 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>السن 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>السن 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>السن 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>السن 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>السن 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>السن 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>السن 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>السن 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>السن 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>السن 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>السن 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>السن 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>السن 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>السن 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>السن 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>سن غير معروفة</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>الوضع الابتدائي</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>إعداد يدوي</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>الإصدار</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>أزرق</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>مرجاني</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>سماوي</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>رمادي</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>أخضر</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>ليموني</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>أرجواني فاتح</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>عنابي</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>كحلي</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>زيتوني</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>برتقالي</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>أوركيد</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>وردي</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>برقوقي</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>أرجواني</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>أحمر</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>فضي</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>طماطمي</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>فيروزي</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>بنفسجي</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>أصفر</translation>
    </message>
    <message>
        <source>White</source>
        <translation>أبيض</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>تحميل ملف ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>حمّل ملف zev الخاص بك من القرص</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>التحقق من قبول جميع الحاصرات</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>الحاصرات المقبولة خضراء. لتحريك حاصرة انقر عليها واسحب أسهمها أو حلقاتها؛ وإذا كانت مقبولة فانقر &quot;قبول الحاصرة&quot; أولًا لتحريرها. اقبلها مجددًا عندما تكون في مكانها.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>إنشاء JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>التحقق من JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>تأكد من صحة JIGS</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>تصدير JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>اختر مجلدًا وحدد أسماء الملفات</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>الإعدادات</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>تحقق من النموذج</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>ضبط الإطباق الصحيح</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;ضبط الإطباق الصحيح&lt;/u&gt;&lt;br&gt;اضبط العلاقة المطلوبة بين الفكين، ثم أغلق المسافة بينهما عند الحاجة بالزر &quot;تقريب النموذجين حتى أول تماس للأسنان&quot;&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;تُحفظ نسخة العمل بالضغط على ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>ضبط موضع الفكين العلوي والسفلي في الفراغ</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;ضبط موضع الفكين العلوي والسفلي في الفراغ.&lt;/u&gt;&lt;br&gt;عند النظر من الأمام يجب أن يكون الفك العلوي فوق السفلي، والأسنان الأمامية نحوك، وأسطح المضغ أفقية. تعتمد على ذلك الخطوات اللاحقة، ولا سيما القواعد. إذا كان أحد الفكين في وضع خاطئ فستبيّن اللوحة كيف يُدار. علامة الصح تحفظ ما أدرته وحرّكته، وتبدأ الحقول من 0 مجددًا؛ وعلامة الخطأ تلغيه.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;تُحفظ نسخة العمل بالضغط على ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>تحديد منطقة القواعد</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>القياسات</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>إنشاء محيطات لتقسيم الأسنان</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;إنشاء محيطات لتقسيم الأسنان&lt;/u&gt;&lt;br&gt;تُنشأ المحيطات تلقائيًا من النقاط المضافة في الخطوة 6.&lt;br&gt;&lt;br&gt;تصحيح المحيطات غير الصحيحة:&lt;br&gt;- اختر علامة التبويب &quot;محيط&quot; والسن المطلوبة في المخطط،&lt;br&gt;عدّل المحيط بسحب النقاط على النموذج بزر الفأرة الأيسر&lt;br&gt;أو&lt;br&gt;احذف المحيط بالزر &quot;إزالة&quot;، وانقر 4 نقاط على الأقل على المحيط المطلوب (بزر الفأرة الأيمن)، ثم انقر &quot;إنشاء&quot;&lt;br&gt;&lt;br&gt;إذا وُجدت ثقوب حول الأسنان أو كانت الحاصرات أو السلك تصل بينها، فافصلها في علامة التبويب &quot;قطع&quot;:&lt;br&gt;- أنشئ محيط القطع بعدد 1 - 3 نقرات بالزر الأيمن (يظهر بالأصفر)، ثم انقر &quot;قطع&quot;&lt;br&gt;عند الحاجة&lt;br&gt;احذف الأجزاء المقطوعة غير المرغوبة بالزر &quot;حذف الكائنات الصغيرة&quot;&lt;br&gt;&lt;br&gt;&quot;المخاريط&quot;: يُغلق مخروط كل سن مقصوصة بدلًا من جذرها. اسحب محور السن المختارة لإمالتها.&lt;br&gt;&lt;br&gt;ابدأ التقسيم&lt;br&gt;بالزر &quot;التقسيم&quot;. نقرة أخرى تعيد المحيطات.&lt;br&gt;&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;تُحفظ نسخة العمل بالضغط على ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>التحقق من الكائنات</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>تأكد من صحة جميع الكائنات</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>تصحيح النقاط التشريحية على النموذج</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>تحويل النماذج إلى ملفات stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>بدء العمل على حالة جديدة</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>تحديد نطاق نماذج عمل المصففات للطباعة ثلاثية الأبعاد</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;تحديد نطاق نماذج عمل المصففات للطباعة ثلاثية الأبعاد&lt;/u&gt;&lt;br&gt;اقتُرح مستويان. النقر بالزر الأيمن على فك ينقل مستواه. ثم انقر &quot;قطع&quot;: الانتقال إلى الخطوة التالية وحده لا يقطع، والنماذج غير المقطوعة تستهلك راتنجًا أكثر بكثير.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>تعليم نماذج العمل بنص ثلاثي الأبعاد على القواعد</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;تعليم نماذج العمل بنص ثلاثي الأبعاد على القواعد&lt;/u&gt;&lt;br&gt;اكتب نصًا يعرّف النموذج.&lt;br&gt;اضبط حجم النص وعمقه.&lt;br&gt;حدد مكان النص بالنقر بالزر الأيمن.&lt;br&gt;تُرقَّم النماذج التالية في السلسلة تلقائيًا.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>ضبط معاملات المصففات</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;ضبط معاملات المصففات&lt;/u&gt;&lt;br&gt;أكبر حركة ودوران للسن في مرحلة واحدة.&lt;br&gt;أكبر قيمة مخططة للـ IPR.&lt;br&gt;أنشئ المراحل بالزر &quot;إنشاء المراحل&quot; أو انتقل إلى الخطوة التالية.&lt;br&gt;تُنشأ المراحل وفق المعاملات المضبوطة. قد يستغرق ذلك بعض الوقت.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>تعديل حركات الأسنان</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;ضبط موضع الفكين العلوي والسفلي في الفراغ.&lt;/u&gt;&lt;br&gt;عند النظر من الأمام يجب أن يكون الفك العلوي فوق السفلي، والأسنان الأمامية نحوك، وأسطح المضغ أفقية. تعتمد على ذلك الخطوات اللاحقة، ولا سيما القواعد. إذا كان أحد الفكين في وضع خاطئ فستبيّن اللوحة كيف يُدار. علامة الصح تحفظ ما أدرته وحرّكته، وتبدأ الحقول من 0 مجددًا؛ وعلامة الخطأ تلغيه.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>تحضير النموذج لإضافة القواعد</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>إضافة القواعد إلى النماذج</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;إضافة القواعد إلى النماذج&lt;/u&gt;&lt;br&gt;يبين الخط الأحمر العمودي اتجاه الخط المتوسط.&lt;br&gt;يبين خطان خلف النماذج اتجاهي القاعدتين اللتين ستضافان.&lt;br&gt;إذا كان الخطان متجهين إلى الأعلى (مثل الأسنان) فاستخدم الأداة &quot;عكس الاتجاه&quot;.&lt;br&gt;انقر &quot;إضافة القاعدة&quot;.&lt;br&gt;- يُظهر المفتاح &quot;W&quot; الشبكة ثلاثية الأبعاد&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;عند تشغيل الوضع &quot;تلقائي&quot; يمكن تنفيذ بقية الخطوات (5 - 9) تلقائيًا وفق الإعدادات.&lt;br&gt;&lt;br&gt;يمكنك أيضًا الانتقال مباشرة إلى الخطوة 9 ورفع النماذج للتحويل دون أي معالجة.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>القطع بالمستويات</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;قص القواعد وفق تصميمك&lt;/u&gt;&lt;br&gt;حدد مواضع المستويات؛ ستقطع الأجزاء غير اللازمة من النماذج.&lt;br&gt;اقطع بالمستوى المختار أو بجميع المستويات معًا: الانتقال إلى الخطوة التالية وحده لا يقطع.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>إنشاء نموذج مجوف</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>عمل ثقوب عند إنشاء نماذج مجوفة</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>تعليم النماذج بنص ثلاثي الأبعاد على القواعد</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;تعليم النماذج بنص ثلاثي الأبعاد على القواعد&lt;/u&gt;&lt;br&gt;اكتب النص المناسب لكل نموذج.&lt;br&gt;اضبط حجم النص.&lt;br&gt;حدد مكان النص بالنقر بالزر الأيمن.&lt;br&gt;انقر &quot;حفر النص&quot;. انتقل إلى الخطوة التالية عندما تكون جاهزًا.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>إنشاء نموذج THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>تصدير نموذج التشكيل الحراري</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>تأكد من صحة النموذج</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>مُعالَج</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>جارٍ التحديد حسب المحيط...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>السن:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>السن: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(وهمي)</translation>
    </message>
    <message>
        <source>implant</source>
        <translation>زرعة</translation>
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
        <translation>الأمامي</translation>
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
        <translation>ارتفاعات الأسنان</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>التناظر</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>مؤشر PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>من نقطة إلى نقطة</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>قطعة</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>مساحة القطعة</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>زاوية</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>من نقطة إلى مستوى</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>نقطة مرجعية</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>التغطية العمودية</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>البروز الأفقي</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>خط إرشادي</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>المستوى السهمي</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>المستوى الجبهي</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>المستوى الأفقي</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>إزاحة</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>القصة المرضية</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>التشخيص</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>كائن</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;تحقق من النموذج&lt;/u&gt;&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;يمكنك أيضًا الانتقال مباشرة إلى الخطوة 10 ورفع النماذج للتحويل دون أي معالجة.&lt;br&gt;&lt;br&gt;تُحفظ نسخة العمل بالضغط على ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;تحديد منطقة القواعد&lt;/u&gt;&lt;br&gt;حدد موضع المستويين العلوي والسفلي في المنظر الأمامي (انقر بالزر الأيمن على النموذج العلوي، واختياريًا على السفلي)&lt;br&gt;حدد موضع المستوى الخلفي في المنظر الإطباقي (انقر بالزر الأيمن على النموذج العلوي أو السفلي)&lt;br&gt;&lt;br&gt;&lt;u&gt;إنشاء القواعد&lt;/u&gt;&lt;br&gt;بالزر &quot;إضافة القاعدة&quot;.&lt;br&gt;&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;تُحفظ نسخة العمل بالضغط على ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;إنشاء نموذج مجوف&lt;/u&gt;&lt;br&gt;إذا كان النموذج للطباعة ثلاثية الأبعاد فمن المفيد جدًا تفريغه من الداخل.&lt;br&gt;يمكن أن يوفر ذلك كمية كبيرة من المادة أثناء الطباعة.&lt;br&gt;اضبط سماكة النموذج [mm].&lt;br&gt;انقر &quot;تجويف&quot;.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;عند تشغيل الوضع &quot;تلقائي&quot; يمكن تنفيذ بقية الخطوات (7 - 9) تلقائيًا وفق الإعدادات.&lt;br&gt;&lt;br&gt;يمكنك أيضًا الانتقال مباشرة إلى الخطوة 9 ورفع النماذج للتحويل دون أي معالجة.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;عمل ثقوب عند إنشاء نماذج مجوفة&lt;/u&gt;&lt;br&gt;تسمح الثقوب بخروج السائل أثناء الطباعة ثلاثية الأبعاد. يجب أن تكون في القواعد تحت الفراغات الداخلية.&lt;br&gt;اضبط نصف قطر الثقوب وعمقها.&lt;br&gt;حدد مواضع الثقوب بالنقر بالزر الأيمن.&lt;br&gt;[الثقوب: تُحدَّد بالزر الأيمن، وتُنقل بالسحب، وتُحذف بالفأرة + ctrl]&lt;br&gt;انقر &quot;عمل الثقوب&quot;.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;عند تشغيل الوضع &quot;تلقائي&quot; يمكن تنفيذ بقية الخطوات (8 - 9) تلقائيًا وفق الإعدادات.&lt;br&gt;&lt;br&gt;يمكنك أيضًا الانتقال مباشرة إلى الخطوة 9 ورفع النماذج للتحويل دون أي معالجة.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>التحقق من نموذج التشكيل الحراري</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;تنزيل التحويلات السابقة&lt;/u&gt;&lt;br&gt;انقر السحابة وسجّل الدخول إلى حسابك.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;خدمة الإنتاج&lt;/u&gt;&lt;br&gt;يرسل برنامج الرفع الملفات ويخبرك عند نجاحه. يحتاج إلى اتصال بالإنترنت وإلى رصيد مدفوع مسبقًا.&lt;br&gt;انتظر الرسالة الإلكترونية التي تحمل رابط التحويلات.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>تُعد JIGS جبيرة للطباعة ثلاثية الأبعاد تنقل الحاصرات إلى أماكنها على الأسنان. انقر &quot;إنشاء JIGS&quot;. لا تحمل إلا الحاصرات المقبولة، أي الخضراء.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;بدء حالة جديدة&lt;/u&gt;&lt;br&gt;اكتب باركود الحالة.&lt;br&gt;افتح مسح الفك العلوي في القائمة العليا ومسح الفك السفلي في القائمة السفلى. يكفي فك واحد. يمكن فتح نسخة العمل في أي من القائمتين.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;&lt;u&gt;الإعداد&lt;/u&gt;&lt;br&gt;يشغّل المصباح التلميحات التي تظهر عند توقف الفأرة على عنصر تحكم ويوقفها.&lt;br&gt;يحفظ Ctrl + S نسخة عمل في كل خطوة.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;تحديد النقاط التشريحية على النموذج&lt;/u&gt;&lt;br&gt;تخدم هذه النقاط تقطيع الأسنان والتحليل التلقائي.&lt;br&gt;إن لم تحتج إلى أي منهما فانتقل مباشرة إلى الخطوة الأخيرة: لا يمكن قص الأسنان دون علامات.&lt;br&gt;النقر بالزر الأيمن يحدد نقطة، والسحب بالزر الأيسر يدير النموذج، وTab ينتقل إلى السن التالية.&lt;br&gt;تُعد السن مفقودة، وتكون حمراء، حتى تُحدَّد نقاطها. تجاوز السن غير الموجودة بواسطة Tab. النقر المزدوج على سن محددة في المخطط يجعلها مفقودة من جديد.&lt;br&gt;اللون البرتقالي يعني أن هناك ما يعارض علامات السن: أشر إليها في المخطط لترى ما هو.&lt;br&gt;&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;يحفظ Ctrl + S نسخة عمل</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;تصحيح النقاط التشريحية&lt;/u&gt;&lt;br&gt;اضبط النقاط التي حددتها سابقًا عند الحاجة.&lt;br&gt;يمكن ذلك على الأسنان المنفصلة بدقة أكبر بكثير.&lt;br&gt;اسحب نقاط السن المختارة بزر الفأرة الأيسر. ينتقل Tab إلى السن التالية.&lt;br&gt;النقر المزدوج على سن في المخطط يجعلها مفقودة (حمراء)، أو موجودة من جديد.&lt;br&gt;&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.&lt;br&gt;&lt;br&gt;يحفظ Ctrl + S نسخة عمل</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;تصدير الحالة&lt;/u&gt;&lt;br&gt;حدد اسم الحالة.&lt;br&gt;انقر &quot;رفع النماذج&quot;. تُكتب الحالة في المجلد &quot;models&quot;، ومرة أخرى في &quot;upload&quot; لخدمة الإنتاج.&lt;br&gt;ابدأ حالة جديدة بواسطة &quot;حالة جديدة&quot;.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;بدء حالة جديدة&lt;/u&gt;&lt;br&gt;افتح نموذج ZEV-Ortho بإعداد set-up مكتمل، ومع المرتكزات إن كانت مخططة.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;ضبط حركات الأسنان&lt;/u&gt;&lt;br&gt;تُظهر الجداول السفلى:&lt;br&gt;مربع أخضر - تتحرك السن بقدر ما يسمح به الحد&lt;br&gt;مربع أخضر فاتح - تتحرك أقل&lt;br&gt;مربع أحمر - تتحرك أكثر من الحد بما يزيد على 5 %. في الخطة الجديدة هذه هي الخطوة الأخيرة للسن: تزيد حتى 20 % كي لا تبقى خطوة ضئيلة&lt;br&gt;نقطة صفراء - يلزم IPR، ضمن الحد&lt;br&gt;نقطة برتقالية - يلزم IPR، فوق الحد&lt;br&gt;لتغيير حركة سن، في عمودها:&lt;br&gt;- اسحب مربعًا بزر الفأرة الأيسر إلى خطوة أخرى&lt;br&gt;- اختر عدة مربعات بواسطة Shift + الزر الأيسر، أو بإبقاء الزر الأيمن مضغوطًا&lt;br&gt;- سرّع المربعات المختارة أو أبطئها بواسطة Ctrl + الزر الأيسر، أو بإبقاء الزر الأوسط مضغوطًا&lt;br&gt;- أوقف الفأرة على مربع لترى قيمه&lt;br&gt;- انقر بالزر الأيمن على مربع أو على رقم السن لتوزيع حركتها على جميع الخطوات أو لاستعادتها (أو استخدم Alt + الزر الأيمن وAlt + الزر الأيسر)&lt;br&gt;- انقر بالزر الأيمن بجانب المربعات لمنح الجداول كل المساحة، أو لإعادة الفكين&lt;br&gt;&lt;br&gt;تُظهر النوافذ العليا:&lt;br&gt;- بالأزرق، مقدار IPR اللازم في هذه الخطوة&lt;br&gt;- بالأحمر، أكبر مقدار IPR في العلاج كله&lt;br&gt;&lt;br&gt;الإجراءات:&lt;br&gt;اضبط الحركات في الجداول.&lt;br&gt;حرّك سنًا قليلًا، في الخطوات الوسطى فقط، إذا تداخلت الأسنان أو احتاجت إلى IPR أكثر من اللازم. النقر بالزر الأيمن على السن يكبّر النافذة، ونقرة أخرى تصغّرها.&lt;br&gt;الزر المجاور لزر &quot;بناء&quot; يحفظ ملخصًا للخطوات بصيغة PDF للطباعة.&lt;br&gt;انقر &quot;بناء&quot; لبناء نماذج العمل الخاصة بالخطة، أو انتقل إلى الخطوة التالية.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;تصدير النماذج&lt;/u&gt;&lt;br&gt;افحص نماذج جميع الخطوات: اخترها من القوائم، أو استخدم الأزرار ذات الأسهم.&lt;br&gt;انقر &quot;رفع النماذج&quot;. تُكتب كل النماذج في ملف zip واحد في المجلد &quot;upload&quot;. لا تستطيع قراءتها إلا خدمة الإنتاج.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;بدء حالة جديدة&lt;/u&gt;&lt;br&gt;اكتب باركود الحالة.&lt;br&gt;افتح مسح الفك العلوي في القائمة العليا ومسح الفك السفلي في القائمة السفلى. يكفي فك واحد.&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا، أو مباشرة إلى الأخيرة لتصدير النماذج دون أي معالجة.&lt;br&gt;&lt;br&gt;&lt;u&gt;الإعداد&lt;/u&gt;&lt;br&gt;يشغّل المصباح التلميحات التي تظهر عند توقف الفأرة على عنصر تحكم ويوقفها.&lt;br&gt;عند تشغيل &quot;تلقائي&quot;، ينفّذ الزر ذو الأسهم الدائرية، بدءًا من الخطوة 3، الخطوات المحددة في &quot;ضبط&quot;.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>انقر &quot;إنشاء النموذج الحراري&quot;. إذا كانت بعض الحاصرات غير مقبولة، فستُسأل إن كانت ستُطبع هي أيضًا.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;تصدير النماذج&lt;/u&gt;&lt;br&gt;حدد أسماء الملفات.&lt;br&gt;انقر &quot;رفع النماذج&quot;. يُكتب كل نموذج في المجلد &quot;upload&quot;: كملف stl يمكنك طباعته، وكملف stlx لخدمة الإنتاج.&lt;br&gt;ابدأ حالة جديدة بواسطة &quot;حالة جديدة&quot;.&lt;br&gt;&quot;#2&quot;: رفع النماذج ومتابعة العمل بها كنماذج تشخيصية.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;إعداد النماذج لقواعدها&lt;/u&gt;&lt;br&gt;- حدد ما لا حاجة إليه واقطعه.&lt;br&gt;[محيط: انقر بالزر الأيمن نقاطًا على المسح حول ما يجب أن يبقى، وأغلق الخط بنقرة مزدوجة بالزر الأيمن. يُحدَّد ما يقع خارجه.]&lt;br&gt;[فرشاة: اسحب بالزر الأيسر للتحديد، ومع Ctrl لتحديد المزيد، ومع Alt لإلغاء التحديد.]&lt;br&gt;- أزل الأجزاء الصغيرة غير المتصلة.&lt;br&gt;- سوِّ الحواف.&lt;br&gt;- املأ الثقوب الصغيرة.&lt;br&gt;[يقوم &quot;حذف الشوائب تلقائيًا&quot; بالثلاثة الأخيرة.]&lt;br&gt;&lt;br&gt;انتقل إلى الخطوة التالية عندما تكون جاهزًا.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>لا يتسع ملف النموذج لهذه الحالة كلها. سيُفقد ما يلي:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>جارٍ تحميل النموذج...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>جارٍ حفظ النموذج...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>الملفات المرفقة</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>سجلات المريض</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>بيانات لا يعرفها هذا البرنامج</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>النماذج الإضافية</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>الصورة الحجمية المقطعية</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>مدخلات الملف المفتوح التي لا تتبع شيئًا في الحالة</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>حقول أخرى في سجلات الملف المفتوح</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>ما كان قبل النموذج الأول في الملف المفتوح</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>لا يتسع ملف الدراسة لكل هذه الحالة. سيُفقد:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>في ملف النموذج كائنات أكثر مما تتسع له الحالة.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>القسم %1 من ملف النموذج تالف.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>غير مذكور</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>أُضيف التصوير المقطعي إلى الحالة.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>المريض: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>التاريخ: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>الحجم: %1 × %2 × %3 فوكسل</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>الفوكسل: %1 × %2 × %3 مم</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>الملفات المتجاوَزة: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>لا تذكر الملفات مواضع مقاطعها: قد تكون الصورة الحجمية معكوسة.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>جارٍ تحميل التصوير المقطعي</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>ينتهي هذا الملف دون القسم الذي يكون عادةً آخره. إذا كان قد قُطع أثناء النسخ أو الإرسال فهناك جزء ناقص من الحالة: تأكد من أن كل شيء موجود.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>النماذج في هذا الملف ليست تلك التي حُفظ معها باقي محتواه. قد يكون أحدها ناقصًا، وقد تُرك ما خُطط له معها: تأكد من أن كل شيء موجود.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>النماذج في هذا الملف ليست تلك التي حُفظ معها. قد يكون أحدها ناقصًا أو مكررًا: تأكد من أن كل شيء موجود.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>هذا الملف ليس كما حُفظ، وقد يكون جزء من الحالة ناقصًا: تأكد من أن كل شيء موجود.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>احتفظ بملفات CT كي تتمكن من إضافتها من جديد في الخطوة الأولى.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>يبدو أن نقاط لثتها تقع على التاج</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>السن %1 محددة على التاج نفسه</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>تقف على الجانب الخطأ من %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>يوجد مكان لسن بينها وبين %1</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>محددة على الجانب الآخر من الفك</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>عريضة على نحو غير معتاد</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>ضيقة على نحو غير معتاد</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>ليست جميع نقاطها في أماكنها</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>أحد طرفي عرضها يقع على اللثة</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>يبدو أنها السن %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>أعرض مما حُدِّد</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>فيديو تعليمي</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>هذا الفيديو غير مثبّت:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>تأكيد الرفع</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>تأكيد</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>هذه الملفات من هذه الحالة قديمة. هل تريد حذفها؟</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>جارٍ بدء البرنامج. يرجى الانتظار...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>ملف الإعدادات تالف في السطر %1. لا يُستخدم ما فيه ولا ما بعده.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>يُحتفظ به باسم %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>لا يمكن الوصول إلى إعداداتك الآن:
%1
تبقى كما هي. يبدأ البرنامج هذه المرة بالإعدادات القياسية.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>لا يمكن حفظ إعداداتك:
%1
سيبدأ البرنامج في المرة القادمة بالإعدادات السابقة.</translation>
    </message>
</context>
</TS>
