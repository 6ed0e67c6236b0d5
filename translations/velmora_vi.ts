<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="vi" sourcelanguage="en">
<context>
    <name>Aligners</name>
    <message>
        <source>Packing the models...</source>
        <translation>Đang đóng gói các mẫu...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be joined with the model.</source>
        <translation>Không thể nối &quot;%1&quot; với mẫu.</translation>
    </message>
    <message>
        <source>The cutting plane leaves nothing of the model.</source>
        <translation>Mặt phẳng cắt không để lại phần nào của mẫu.</translation>
    </message>
    <message>
        <source>No letters can be made of the label &quot;%1&quot;.</source>
        <translation>Không thể tạo chữ từ nhãn &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>The model would not be closed.</source>
        <translation>Mẫu sẽ không kín.</translation>
    </message>
    <message>
        <source>There is not enough memory.</source>
        <translation>Không đủ bộ nhớ.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>&quot;%1&quot; sẽ gãy rời khỏi mẫu. Hãy quay lại bước mặt phẳng và đặt mặt phẳng của hàm này xa răng hơn.</translation>
    </message>
    <message>
        <source>The teeth of the upper jaw don&apos;t point down, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Răng hàm trên không hướng xuống dưới nên các mẫu của hàm này không thể có đế phẳng. Hãy xoay hai hàm trong chương trình đã tạo set-up này rồi mở lại.</translation>
    </message>
    <message>
        <source>The teeth of the lower jaw don&apos;t point up, so its models can&apos;t get a level base. Turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Răng hàm dưới không hướng lên trên nên các mẫu của hàm này không thể có đế phẳng. Hãy xoay hai hàm trong chương trình đã tạo set-up này rồi mở lại.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t whole in the model: it lies in the gum, or the plane cuts it. Check its position at this stage, and the plane of this jaw.</source>
        <translation>&quot;%1&quot; không nguyên vẹn trên mẫu: nó nằm trong nướu, hoặc bị mặt phẳng cắt. Hãy kiểm tra vị trí của nó ở giai đoạn này và mặt phẳng của hàm này.</translation>
    </message>
    <message>
        <source>The planes cut the crowns of these teeth: %1. Place them nearer to the base by a right click, and cut again.</source>
        <translation>Các mặt phẳng cắt vào thân của các răng này: %1. Hãy nhấp chuột phải để đặt chúng gần đế hơn rồi cắt lại.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would break off the model: the gum of this jaw doesn&apos;t reach it. Check its position at this stage, or scan the jaw with more gum around this tooth.</source>
        <translation>&quot;%1&quot; sẽ gãy rời khỏi mẫu: nướu của hàm này không tới được răng đó. Hãy kiểm tra vị trí của nó ở giai đoạn này, hoặc quét lại hàm với nhiều nướu hơn quanh răng này.</translation>
    </message>
    <message>
        <source>With the letters of &quot;%1&quot;, teeth would break off the model. Go back to the labels, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Với các chữ của &quot;%1&quot;, răng sẽ gãy rời khỏi mô hình. Hãy quay lại bước nhãn và làm chúng nông hơn, hoặc đặt chúng ở chỗ khác bằng cách nhấp chuột phải.</translation>
    </message>
    <message>
        <source>A part without teeth would hang by a thin skin and break off. Go back to the planes, and move the one of this jaw by a millimetre or two.</source>
        <translation>Một phần không có răng sẽ chỉ dính bằng một lớp mỏng và gãy rời. Hãy quay lại bước mặt phẳng và dời mặt phẳng của hàm này một hoặc hai milimét.</translation>
    </message>
    <message>
        <source>The upper jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Hàm trên của set-up này rỗng, nên các mẫu của nó không thể có đế. Hãy tạo set-up từ bản quét, hoặc từ một mẫu đặc.</translation>
    </message>
    <message>
        <source>The lower jaw of this set-up is hollow, so its models can&apos;t get a base. Make the set-up from the scan, or from a solid model.</source>
        <translation>Hàm dưới của set-up này rỗng, nên các mẫu của nó không thể có đế. Hãy tạo set-up từ bản quét, hoặc từ một mẫu đặc.</translation>
    </message>
    <message>
        <source>Both jaws of this set-up have the same scan. Make the set-up anew, with the right scan for each of them.</source>
        <translation>Cả hai hàm của set-up này có cùng một bản quét. Hãy tạo lại set-up với đúng bản quét cho từng hàm.</translation>
    </message>
    <message>
        <source>The jaws of this set-up seem to be exchanged: the lower middle teeth are wider than the upper ones. If so, make the set-up anew, with the right scan for each of them.</source>
        <translation>Có vẻ hai hàm của set-up này đã bị đổi chỗ: răng cửa giữa hàm dưới rộng hơn răng cửa giữa hàm trên. Nếu đúng vậy, hãy tạo lại set-up với đúng bản quét cho từng hàm.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Go back to the labels and place it by a right click, or make it smaller.</source>
        <translation>Nhãn &quot;%1&quot; không nằm trên đế. Hãy quay lại bước nhãn và đặt nó bằng chuột phải, hoặc làm nhỏ hơn.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s right would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Một răng còn để lại trong nướu ở bên phải bệnh nhân sẽ bị cắt hoặc gãy rời. Hãy quay lại bước mặt phẳng và đặt mặt phẳng của hàm này xa răng hơn.</translation>
    </message>
    <message>
        <source>A tooth that was left in the gum on the patient&apos;s left would be cut, or break off. Go back to the planes, and place the one of this jaw farther from the teeth.</source>
        <translation>Một răng còn để lại trong nướu ở bên trái bệnh nhân sẽ bị cắt hoặc gãy rời. Hãy quay lại bước mặt phẳng và đặt mặt phẳng của hàm này xa răng hơn.</translation>
    </message>
    <message>
        <source>Next to these teeth, gum, cheek or a tooth that wasn&apos;t cut out stands higher than they do: %1. An aligner may not fit there. If it is a tooth, make the set-up anew and cut it out too, so that the gum around it is trimmed. If it is gum or cheek, cut it off the scan, and make the set-up anew.</source>
        <translation>Bên cạnh các răng này, nướu, má hoặc một răng chưa được cắt rời nằm cao hơn chúng: %1. Khay có thể không vừa ở đó. Nếu đó là răng, hãy tạo lại set-up và cắt rời cả răng đó để nướu quanh nó được cắt gọn. Nếu đó là nướu hoặc má, hãy cắt phần đó khỏi bản quét và tạo lại set-up.</translation>
    </message>
    <message>
        <source>What stands behind these teeth sinks with them like gum, but may be a tooth: %1. If it is one, make the set-up anew and cut it out too.</source>
        <translation>Phần nằm sau các răng này lún xuống cùng chúng như nướu, nhưng có thể là một răng: %1. Nếu đó là răng, hãy tạo lại set-up và cắt rời cả răng đó.</translation>
    </message>
    <message>
        <source>The jaws of this set-up lean, so their models are much higher on one side than on the other. To change that, turn the jaws in the program that made this set-up, and open it again.</source>
        <translation>Hai hàm của set-up này bị nghiêng nên mẫu của chúng ở một bên cao hơn nhiều so với bên kia. Để thay đổi điều đó, hãy xoay hai hàm trong chương trình đã tạo set-up này rồi mở lại.</translation>
    </message>
    <message>
        <source>Next to these teeth stands one that wasn&apos;t cut out, and gum or cheek is higher than that: %1. An aligner may not fit there. Make the set-up anew and cut that tooth out too, so that the gum around it is trimmed.</source>
        <translation>Bên cạnh các răng này có một răng chưa được cắt rời, và nướu hoặc má cao hơn răng đó: %1. Khay có thể không vừa ở đó. Hãy tạo lại set-up và cắt rời cả răng đó để nướu quanh nó được cắt gọn.</translation>
    </message>
</context>
<context>
    <name>Axis</name>
    <message>
        <source>Axial</source>
        <translation>Mặt phẳng ngang</translation>
    </message>
    <message>
        <source>Sagittal</source>
        <translation>Mặt phẳng đứng dọc</translation>
    </message>
    <message>
        <source>Coronal</source>
        <translation>Mặt phẳng đứng ngang</translation>
    </message>
</context>
<context>
    <name>CaseAligners</name>
    <message>
        <source>The maximal move and rotation per step must be greater than 0.</source>
        <translation>Mức dịch chuyển và xoay tối đa mỗi giai đoạn phải lớn hơn 0.</translation>
    </message>
    <message>
        <source>These limits would need more than %1 steps. Allow a larger move or rotation.</source>
        <translation>Các giới hạn này cần hơn %1 giai đoạn. Hãy cho phép dịch chuyển hoặc xoay nhiều hơn.</translation>
    </message>
    <message>
        <source>Initial upper position</source>
        <translation>Vị trí ban đầu hàm trên</translation>
    </message>
    <message>
        <source>Upper Aligner position - </source>
        <translation>Khay hàm trên - </translation>
    </message>
    <message>
        <source>Initial lower position</source>
        <translation>Vị trí ban đầu hàm dưới</translation>
    </message>
    <message>
        <source>Lower Aligner position - </source>
        <translation>Khay hàm dưới - </translation>
    </message>
</context>
<context>
    <name>CaseWafer</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Không đủ bộ nhớ.</translation>
    </message>
    <message>
        <source>No impression can be taken.</source>
        <translation>Không thể lấy dấu.</translation>
    </message>
    <message>
        <source>A jig does not reach the wafer.</source>
        <translation>Giá giữ của một mắc cài không chạm tới phần còn lại.</translation>
    </message>
    <message>
        <source>The jigs cannot be joined to it.</source>
        <translation>Không thể nối các giá giữ mắc cài với phần còn lại.</translation>
    </message>
    <message>
        <source>It would fall into pieces.</source>
        <translation>Nó sẽ rời thành nhiều mảnh.</translation>
    </message>
    <message>
        <source>The upper wafer cannot be made.</source>
        <translation>Không thể tạo JIGS hàm trên.</translation>
    </message>
    <message>
        <source>The lower wafer cannot be made.</source>
        <translation>Không thể tạo JIGS hàm dưới.</translation>
    </message>
    <message>
        <source>Please check these teeth: %1.</source>
        <translation>Hãy kiểm tra các răng này: %1.</translation>
    </message>
    <message>
        <source>Creating wafers</source>
        <translation>Đang tạo JIGS</translation>
    </message>
    <message>
        <source>The jig height must lie between %1 and %2 mm.</source>
        <translation>Chiều cao JIGS phải từ %1 đến %2 mm.</translation>
    </message>
    <message>
        <source>No jaw is chosen.</source>
        <translation>Chưa chọn hàm nào.</translation>
    </message>
    <message>
        <source>The plane of the bite cannot be found. A wafer needs both jaws, in bite.</source>
        <translation>Không tìm thấy mặt phẳng nhai. JIGS cần cả hai hàm ở vị trí cắn khớp.</translation>
    </message>
    <message>
        <source>The wafer points lie on one line.</source>
        <translation>Các điểm cho JIGS nằm trên một đường thẳng.</translation>
    </message>
    <message>
        <source>The catalogue has no bracket or no jig for these teeth: %1. Their library is unknown here.</source>
        <translation>Danh mục không có mắc cài hoặc giá giữ cho các răng này: %1. Thư viện của chúng không có ở đây.</translation>
    </message>
    <message>
        <source>No bracket of the chosen jaws is accepted.</source>
        <translation>Chưa có mắc cài nào của các hàm đã chọn được chấp nhận.</translation>
    </message>
    <message>
        <source>The chosen jaws have no brackets.</source>
        <translation>Các hàm đã chọn không có mắc cài.</translation>
    </message>
    <message>
        <source>A jaw alone gets its wafer by its own teeth: a front tooth and a back tooth on each side must have their points marked.</source>
        <translation>JIGS cho một hàm đơn lẻ được tạo theo chính răng của hàm đó: phải đánh dấu các điểm của một răng trước và, ở mỗi bên, một răng sau.</translation>
    </message>
    <message>
        <source>The jaws of this study don&apos;t stand upright, or don&apos;t face forward. Turn them in the program that made it, and open it again.</source>
        <translation>Hai hàm của hồ sơ này không đứng thẳng hoặc không hướng về phía trước. Hãy xoay chúng trong chương trình đã tạo hồ sơ rồi mở lại.</translation>
    </message>
    <message>
        <source>The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from it, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Nướu hoặc răng bên cạnh cản giá giữ của một mắc cài. Hãy dời mắc cài ra xa hoặc thả nó ra bằng cách nhấp thêm một lần vào &quot;Chấp nhận mắc cài&quot;.</translation>
    </message>
    <message>
        <source>A bracket stands off its tooth: %1. Move it back onto the tooth, or release it: click &quot;Accept bracket&quot; once more.</source>
        <translation>Có mắc cài nằm ngoài răng của nó: %1. Hãy đưa nó trở lại răng hoặc thả nó ra bằng cách nhấp thêm một lần vào &quot;Chấp nhận mắc cài&quot;.</translation>
    </message>
</context>
<context>
    <name>Cephalometry</name>
    <message>
        <source>Line</source>
        <translation>Đường</translation>
    </message>
</context>
<context>
    <name>Dicom</name>
    <message>
        <source>The file can&apos;t be opened.</source>
        <translation>Không thể mở tệp.</translation>
    </message>
    <message>
        <source>The file is no scan, no case and no DICOM file.</source>
        <translation>Tệp không phải bản quét, ca hay tệp DICOM.</translation>
    </message>
    <message>
        <source>The DICOM file is damaged or incomplete.</source>
        <translation>Tệp DICOM bị hỏng hoặc không đầy đủ.</translation>
    </message>
    <message>
        <source>The file is big endian. Export the series as little endian.</source>
        <translation>Tệp ở dạng big endian. Hãy xuất chuỗi ảnh ở dạng little endian.</translation>
    </message>
    <message>
        <source>The file is compressed with RLE. Export the series uncompressed.</source>
        <translation>Tệp được nén bằng RLE. Hãy xuất chuỗi ảnh không nén.</translation>
    </message>
    <message>
        <source>The file is compressed with lossy JPEG. Export the series uncompressed.</source>
        <translation>Tệp được nén bằng JPEG mất dữ liệu. Hãy xuất chuỗi ảnh không nén.</translation>
    </message>
    <message>
        <source>The file is compressed with JPEG 2000. Export the series uncompressed.</source>
        <translation>Tệp được nén bằng JPEG 2000. Hãy xuất chuỗi ảnh không nén.</translation>
    </message>
    <message>
        <source>The compression is unknown. Export the series uncompressed.</source>
        <translation>Không rõ kiểu nén. Hãy xuất chuỗi ảnh không nén.</translation>
    </message>
    <message>
        <source>The pixels are of a kind that can&apos;t be read.</source>
        <translation>Không thể đọc loại điểm ảnh này.</translation>
    </message>
    <message>
        <source>The file holds no slice.</source>
        <translation>Tệp không có lát cắt nào.</translation>
    </message>
    <message>
        <source>The file doesn&apos;t say how large its pixels are and how they lie.</source>
        <translation>Tệp không cho biết kích thước và vị trí điểm ảnh.</translation>
    </message>
    <message>
        <source>The slices differ in direction or in the size of their pixels.</source>
        <translation>Các lát cắt khác nhau về hướng hoặc kích thước điểm ảnh.</translation>
    </message>
    <message>
        <source>The slices aren&apos;t evenly spaced: some are missing or doubled.</source>
        <translation>Các lát cắt không cách đều: một số bị thiếu hoặc trùng.</translation>
    </message>
    <message>
        <source>There isn&apos;t enough memory for the volume.</source>
        <translation>Không đủ bộ nhớ cho khối ảnh.</translation>
    </message>
</context>
<context>
    <name>Geometry</name>
    <message>
        <source>Removing small objects...</source>
        <translation>Đang xóa các vật thể nhỏ...</translation>
    </message>
    <message>
        <source>Small objects</source>
        <translation>Vật thể nhỏ</translation>
    </message>
    <message>
        <source>Removed %1 triangles</source>
        <translation>Đã xóa %1 tam giác</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Đang tìm các lỗ...</translation>
    </message>
    <message>
        <source>Removing object</source>
        <translation>Xóa đối tượng</translation>
    </message>
    <message>
        <source>Do you really want remove </source>
        <translation>Bạn có thực sự muốn xóa </translation>
    </message>
    <message>
        <source>Calculating occlusion...</source>
        <translation>Đang tính khớp cắn...</translation>
    </message>
    <message>
        <source>Splitting object...</source>
        <translation>Đang tách vật thể...</translation>
    </message>
    <message>
        <source>Creating brackets set...</source>
        <translation>Đang tạo bộ mắc cài...</translation>
    </message>
    <message>
        <source>Generating XML...</source>
        <translation>Đang tạo XML...</translation>
    </message>
    <message>
        <source>Checking collisions
between teeth</source>
        <translation>Đang kiểm tra va chạm
giữa các răng</translation>
    </message>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Mắc cài của các răng này thuộc thư viện không xác định: %1.</translation>
    </message>
    <message>
        <source>There are no brackets to add to the models.</source>
        <translation>Không có mắc cài nào để thêm vào mẫu.</translation>
    </message>
    <message>
        <source>These teeth have no gum to stand in: %1.</source>
        <translation>Các răng này không có nướu bao quanh: %1.</translation>
    </message>
    <message>
        <source>These teeth or their brackets don&apos;t touch the model: %1.</source>
        <translation>Các răng này hoặc mắc cài của chúng không chạm mẫu: %1.</translation>
    </message>
    <message>
        <source>The brackets can&apos;t be united with &quot;%1&quot;.</source>
        <translation>Không thể hợp nhất mắc cài với &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>Create model for termoforming...</source>
        <translation>Đang tạo mẫu ép nhiệt...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Cảnh báo</translation>
    </message>
    <message>
        <source>Coloring...</source>
        <translation>Đang tô màu...</translation>
    </message>
    <message>
        <source>Contour already created</source>
        <translation>Đường viền đã được tạo</translation>
    </message>
    <message>
        <source>Pick at least 4 points</source>
        <translation>Hãy chọn ít nhất 4 điểm</translation>
    </message>
    <message>
        <source>Creating tooth contour...</source>
        <translation>Đang tạo đường viền răng...</translation>
    </message>
    <message>
        <source>%1: the contour doesn&apos;t close a tooth off. Drag its points, or remove it and pick them in order around the tooth.</source>
        <translation>%1: đường viền không bao quanh răng. Hãy kéo các điểm, hoặc gỡ nó và chọn lần lượt các điểm quanh răng.</translation>
    </message>
    <message>
        <source>Cutting...</source>
        <translation>Đang cắt...</translation>
    </message>
    <message>
        <source>The model could not be cut along this contour.</source>
        <translation>Không thể cắt mẫu theo đường viền này.</translation>
    </message>
    <message>
        <source>Segmentation...</source>
        <translation>Đang phân tách...</translation>
    </message>
    <message>
        <source>Adding cones...</source>
        <translation>Đang thêm chóp nón...</translation>
    </message>
    <message>
        <source>The teeth could not be cut out. Nothing was changed.</source>
        <translation>Không thể cắt rời các răng. Không có gì thay đổi.</translation>
    </message>
    <message>
        <source>These contours are open or cross themselves. Correct or remove them; nothing was changed.

%1</source>
        <translation>Các đường viền này hở hoặc tự cắt nhau. Hãy sửa hoặc gỡ chúng; không có gì thay đổi.

%1</translation>
    </message>
    <message>
        <source>The cones could not be added. Nothing was changed.</source>
        <translation>Không thể thêm chóp nón. Không có gì thay đổi.</translation>
    </message>
    <message>
        <source>These did not come out as closed objects of their own. Undo brings the contours back.

%1</source>
        <translation>Những phần này không thành đối tượng kín riêng. &quot;Hoàn tác&quot; sẽ lấy lại các đường viền.

%1</translation>
    </message>
    <message>
        <source>Create holder...</source>
        <translation>Đang tạo giá giữ...</translation>
    </message>
    <message>
        <source>3D mesh optimalization</source>
        <translation>Tối ưu lưới 3D</translation>
    </message>
    <message>
        <source>Triangles before: %1
Triangles after: %2</source>
        <translation>Số tam giác trước: %1
Số tam giác sau: %2</translation>
    </message>
    <message>
        <source>All good</source>
        <translation>Mọi thứ đều ổn</translation>
    </message>
    <message>
        <source>Mesh is correct!</source>
        <translation>Lưới không có lỗi!</translation>
    </message>
    <message>
        <source>Mesh incorrect</source>
        <translation>Lưới có lỗi</translation>
    </message>
    <message>
        <source>Mesh is not correct. Check bad edges</source>
        <translation>Lưới có lỗi. Hãy kiểm tra các cạnh lỗi</translation>
    </message>
    <message>
        <source>Calculating collisions...</source>
        <translation>Đang tính va chạm...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would not be a closed model any more.</source>
        <translation>&quot;%1&quot; sẽ không còn là mẫu kín.</translation>
    </message>
    <message>
        <source>No closed model can be made of &quot;%1&quot;. Check its position and the direction of its base, or cut off the ragged parts of its border.</source>
        <translation>Không thể tạo mẫu kín từ &quot;%1&quot;. Hãy kiểm tra vị trí và hướng đế, hoặc cắt bỏ các phần mép lởm chởm.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow already.</source>
        <translation>&quot;%1&quot; đã rỗng rồi.</translation>
    </message>
    <message>
        <source>No letters can be made of &quot;%1&quot;.</source>
        <translation>Không thể tạo chữ từ &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; can&apos;t be joined with its model.</source>
        <translation>Không thể nối chữ &quot;%1&quot; với mẫu.</translation>
    </message>
    <message>
        <source>The text &quot;%1&quot; doesn&apos;t touch its model. Place it by a right click.</source>
        <translation>Chữ &quot;%1&quot; không chạm mẫu. Hãy đặt nó bằng chuột phải.</translation>
    </message>
    <message>
        <source>Adding text to object...</source>
        <translation>Đang thêm chữ vào đối tượng...</translation>
    </message>
    <message>
        <source>Optimizing meshes...</source>
        <translation>Đang tối ưu lưới...</translation>
    </message>
    <message>
        <source>two objects of one part, which become one</source>
        <translation>hai đối tượng của cùng một phần, sẽ thành một</translation>
    </message>
    <message>
        <source>parts of the older file that this program doesn&apos;t read</source>
        <translation>các phần của tệp cũ mà chương trình này không đọc</translation>
    </message>
    <message>
        <source>The upper jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Hàm trên đang nằm nghiêng một bên. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw lies on its side: turn it by %1 in step %2.</source>
        <translation>Hàm dưới đang nằm nghiêng một bên. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws lie on their sides: turn them by %1 in step %2.</source>
        <translation>Cả hai hàm đang nằm nghiêng một bên. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Hàm trên nghiêng quá nhiều. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is tilted too far: turn it by %1 in step %2.</source>
        <translation>Hàm dưới nghiêng quá nhiều. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are tilted too far: turn them by %1 in step %2.</source>
        <translation>Cả hai hàm nghiêng quá nhiều. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Hàm trên không hướng về phía trước. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t face forward: turn it by %1 in step %2.</source>
        <translation>Hàm dưới không hướng về phía trước. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t face forward: turn them by %1 in step %2.</source>
        <translation>Cả hai hàm không hướng về phía trước. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>%1° around %2</source>
        <translation>%1° quanh %2</translation>
    </message>
    <message>
        <source> and </source>
        <translation> và </translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t closed.</source>
        <translation>&quot;%1&quot; chưa khép kín.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; can&apos;t be changed any more: its file doesn&apos;t hold the model from before.</source>
        <translation>Không thể thay đổi &quot;%1&quot; nữa: tệp không chứa mẫu trước đó.</translation>
    </message>
    <message>
        <source>A hole goes through &quot;%1&quot;. Check the position of the planes, and the scan for holes.</source>
        <translation>Có một lỗ xuyên qua &quot;%1&quot;. Hãy kiểm tra vị trí các mặt phẳng và xem bản quét có lỗ không.</translation>
    </message>
    <message>
        <source>The surface of &quot;%1&quot; crosses itself. Check its position, or cut the ragged parts off its border.</source>
        <translation>Bề mặt của &quot;%1&quot; tự cắt chính nó. Hãy kiểm tra vị trí, hoặc cắt bỏ các phần mép lởm chởm.</translation>
    </message>
    <message>
        <source>The triangles of &quot;%1&quot; are too large to show all its teeth. Export the scan anew with a finer resolution.</source>
        <translation>Các tam giác của &quot;%1&quot; quá lớn nên không thể hiện được hết các răng. Hãy xuất lại bản quét với độ phân giải mịn hơn.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; holds both jaws. Please load each of them from a file of its own.</source>
        <translation>&quot;%1&quot; chứa cả hai hàm. Vui lòng tải từng hàm từ tệp riêng.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is so thin that teeth would break off. Undo the cut, and place the planes farther from the teeth.</source>
        <translation>&quot;%1&quot; mỏng đến mức răng sẽ gãy rời. Hãy hoàn tác vết cắt và đặt các mặt phẳng xa răng hơn.</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the wall. Undo them, and make them less deep, or place them elsewhere by a right click.</source>
        <translation>Các chữ của &quot;%1&quot; xuyên qua thành. Hãy hoàn tác rồi làm chúng nông hơn, hoặc đặt chúng ở chỗ khác bằng cách nhấp chuột phải.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s right. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Một răng của &quot;%1&quot; ở bên phải bệnh nhân có lỗ quá lớn để đóng theo hình dạng của răng. Hãy quét lại răng đó hoặc, nếu bạn đã cắt nó, hãy hoàn tác vết cắt.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; has a hole too large to be closed in its shape, on the patient&apos;s left. Scan the tooth anew or, if you have cut it, undo that.</source>
        <translation>Một răng của &quot;%1&quot; ở bên trái bệnh nhân có lỗ quá lớn để đóng theo hình dạng của răng. Hãy quét lại răng đó hoặc, nếu bạn đã cắt nó, hãy hoàn tác vết cắt.</translation>
    </message>
    <message>
        <source>The teeth don&apos;t tell where the front is. If the narrow end of the base doesn&apos;t lie there, turn the jaws by 180° around Z in step %1, and make their bases anew.</source>
        <translation>Các răng không cho biết phía trước ở đâu. Nếu đầu hẹp của đế không nằm ở đó, hãy xoay hai hàm 180° quanh Z ở bước %1 rồi tạo lại đế của chúng.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Turn it back in step %3, or make its base anew.</source>
        <translation>&quot;%1&quot; đã bị xoay %2° sau khi có đế. Hãy xoay lại ở bước %3, hoặc tạo lại đế của nó.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is a thin shell, like a crown or an aligner. If it is the scan of a jaw, please export it anew from the scanner, as a surface without thickness.</source>
        <translation>&quot;%1&quot; là một lớp vỏ mỏng, như một mão răng hoặc khay chỉnh răng. Nếu đó là bản quét hàm, hãy xuất lại từ máy quét dưới dạng bề mặt không có độ dày.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite: one of them lies beside the other, in it or far from it, or is tilted against it. Set their bite in step 3, and make their bases anew.</source>
        <translation>Hai hàm không ở đúng khớp cắn: một hàm nằm bên cạnh, lồng vào hoặc cách xa hàm kia, hoặc nghiêng so với hàm kia. Hãy đặt khớp cắn của chúng ở bước 3 rồi tạo lại đế của chúng.</translation>
    </message>
    <message>
        <source>Undo the cut in step 5, and place its planes farther away.</source>
        <translation>Hãy hoàn tác vết cắt ở bước 5 và đặt các mặt phẳng của nó ra xa hơn.</translation>
    </message>
    <message>
        <source>Check the position of the jaw and of the planes.</source>
        <translation>Hãy kiểm tra vị trí của hàm và các mặt phẳng.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s right.</source>
        <translation>Một răng của &quot;%1&quot; ở bên phải bệnh nhân bị cắt hoặc bị che.</translation>
    </message>
    <message>
        <source>A tooth of &quot;%1&quot; is cut or covered, on the patient&apos;s left.</source>
        <translation>Một răng của &quot;%1&quot; ở bên trái bệnh nhân bị cắt hoặc bị che.</translation>
    </message>
    <message>
        <source>The ridge of &quot;%1&quot; is cut where it has no teeth.</source>
        <translation>Sống hàm của &quot;%1&quot; bị cắt ở chỗ không có răng.</translation>
    </message>
    <message>
        <source>Much of what lies between the teeth of &quot;%1&quot; is missing.</source>
        <translation>Phần lớn vùng nằm giữa các răng của &quot;%1&quot; bị thiếu.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; reaches %2 mm beyond its scan.</source>
        <translation>&quot;%1&quot; vượt ra ngoài bản quét %2 mm.</translation>
    </message>
    <message>
        <source>The upper jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Hàm trên đứng lệch trên đế của nó. Hãy xoay ở bước %2: %1. Sau đó tạo lại đế của nó.</translation>
    </message>
    <message>
        <source>The lower jaw stands askew on its base: turn it by %1 in step %2, and make its base anew.</source>
        <translation>Hàm dưới đứng lệch trên đế của nó. Hãy xoay ở bước %2: %1. Sau đó tạo lại đế của nó.</translation>
    </message>
    <message>
        <source>Both jaws stand askew on their bases: turn them by %1 in step %2, and make their bases anew.</source>
        <translation>Cả hai hàm đứng lệch trên đế của chúng. Hãy xoay ở bước %2: %1. Sau đó tạo lại đế của chúng.</translation>
    </message>
    <message>
        <source>Something in the scan of &quot;%1&quot; stands out %2 mm beyond the teeth, such as cheek or tongue. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Trong bản quét &quot;%1&quot; có phần nhô ra %2 mm so với răng, chẳng hạn như má hoặc lưỡi. Hãy cắt phần đó khỏi bản quét hoặc quét lại hàm.</translation>
    </message>
    <message>
        <source>Both jaws have the same scan. Please load the right one for each of them.</source>
        <translation>Cả hai hàm có cùng một bản quét. Vui lòng tải đúng bản quét cho từng hàm.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a cavity that no hole reaches. Place one below it, and make it deep enough.</source>
        <translation>&quot;%1&quot; có một khoang rỗng mà không lỗ nào chạm tới. Hãy đặt một lỗ bên dưới khoang và làm cho đủ sâu.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; have roots. Please export the jaw without them, or load its scan.</source>
        <translation>Các răng của &quot;%1&quot; có chân răng. Hãy xuất hàm không có chân răng, hoặc tải bản quét của hàm.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; would stand on a small part of its base. Cut off what hangs below it, or place the plane of the base nearer to the teeth.</source>
        <translation>&quot;%1&quot; sẽ chỉ đứng trên một phần nhỏ của đế. Hãy cắt bỏ phần nhô ra bên dưới, hoặc đặt mặt phẳng của đế gần răng hơn.</translation>
    </message>
    <message>
        <source>Or is it the scan of the bite? Then load that of the jaw itself.</source>
        <translation>Hay đây là bản quét khớp cắn? Khi đó hãy nạp bản quét của chính hàm này.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; comes through the wall. Undo it, and place it elsewhere by a right click.</source>
        <translation>Một lỗ thoát của &quot;%1&quot; xuyên qua thành. Hãy hoàn tác rồi đặt lỗ ở chỗ khác bằng cách nhấp chuột phải.</translation>
    </message>
    <message>
        <source>The backs of the two bases miss each other by %1 mm, so models that stand on them show a wrong bite. Make the bases anew in step 5.</source>
        <translation>Mặt sau của hai đế lệch nhau %1 mm, nên các mẫu hàm đứng trên đó cho thấy khớp cắn sai. Hãy tạo lại đế ở bước 5.</translation>
    </message>
    <message>
        <source>The jaws aren&apos;t in their bite, so the back plane leaves %1 mm of empty plate behind &quot;%2&quot;. Load them as they bite, or one at a time.</source>
        <translation>Hai hàm không ở đúng khớp cắn, nên mặt phẳng sau để lại %1 mm tấm trống phía sau &quot;%2&quot;. Hãy tải chúng ở đúng khớp cắn, hoặc từng hàm một.</translation>
    </message>
    <message>
        <source>No teeth and no ridge are found in &quot;%1&quot;. Please load the scan of a jaw.</source>
        <translation>Không tìm thấy răng hay sống hàm trong &quot;%1&quot;. Vui lòng tải bản quét của một hàm.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Hàm trên bị lộn ngược. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down: turn it by %1 in step %2.</source>
        <translation>Hàm dưới bị lộn ngược. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down: turn them by %1 in step %2.</source>
        <translation>Cả hai hàm bị lộn ngược. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The upper jaw is upside down. If it is the scan of the lower one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Hàm trên bị lộn ngược. Nếu đây là bản quét của hàm dưới, hãy tải nó làm hàm dưới. Nếu không, hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw is upside down. If it is the scan of the upper one, load it as that. Otherwise turn it by %1 in step %2.</source>
        <translation>Hàm dưới bị lộn ngược. Nếu đây là bản quét của hàm trên, hãy tải nó làm hàm trên. Nếu không, hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws are upside down. If they are exchanged, load them the other way round. Otherwise turn them by %1 in step %2.</source>
        <translation>Cả hai hàm bị lộn ngược. Nếu chúng bị đổi chỗ, hãy tải hàm này vào chỗ của hàm kia. Nếu không, hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The jaws are exchanged: each has the shape of the other one. Load the scans the other way round.</source>
        <translation>Hai hàm bị đổi chỗ: mỗi hàm có hình dạng của hàm kia. Hãy tải bản quét này vào chỗ của bản quét kia.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the upper jaw, but has the shape of a lower one. If it is that, load it as the lower jaw.</source>
        <translation>&quot;%1&quot; được tải làm hàm trên nhưng có hình dạng của hàm dưới. Nếu đúng là hàm dưới, hãy tải nó làm hàm dưới.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was loaded as the lower jaw, but has the shape of an upper one. If it is that, load it as the upper jaw.</source>
        <translation>&quot;%1&quot; được tải làm hàm dưới nhưng có hình dạng của hàm trên. Nếu đúng là hàm trên, hãy tải nó làm hàm trên.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s left. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>&quot;%1&quot; kết thúc ở giữa một răng bên trái bệnh nhân. Hãy quét toàn bộ răng đó hoặc cắt phần còn lại của nó khỏi bản quét.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; ends in the middle of a tooth, on the patient&apos;s right. Scan the whole tooth, or cut the rest of it off the scan.</source>
        <translation>&quot;%1&quot; kết thúc ở giữa một răng bên phải bệnh nhân. Hãy quét toàn bộ răng đó hoặc cắt phần còn lại của nó khỏi bản quét.</translation>
    </message>
    <message>
        <source>The last teeth of &quot;%1&quot; weren&apos;t scanned whole, and were closed by the program. That does no harm unless you need them.</source>
        <translation>Các răng cuối của &quot;%1&quot; không được quét trọn vẹn và đã được chương trình đóng lại. Điều đó không sao, trừ khi bạn cần đến chúng.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s left wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Răng cuối của &quot;%1&quot; ở bên trái bệnh nhân không được quét trọn vẹn và đã được chương trình đóng lại. Điều đó không sao, trừ khi bạn cần đến răng đó.</translation>
    </message>
    <message>
        <source>The last tooth of &quot;%1&quot; on the patient&apos;s right wasn&apos;t scanned whole, and was closed by the program. That does no harm unless you need it.</source>
        <translation>Răng cuối của &quot;%1&quot; ở bên phải bệnh nhân không được quét trọn vẹn và đã được chương trình đóng lại. Điều đó không sao, trừ khi bạn cần đến răng đó.</translation>
    </message>
    <message>
        <source>The upper jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Hàm trên không nằm phẳng trên đế của nó. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>The lower jaw doesn&apos;t lie flat on its base: turn it by %1 in step %2.</source>
        <translation>Hàm dưới không nằm phẳng trên đế của nó. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>Both jaws don&apos;t lie flat on their bases: turn them by %1 in step %2.</source>
        <translation>Cả hai hàm không nằm phẳng trên đế của chúng. Hãy xoay ở bước %2: %1.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Cut the ragged parts off the border of its scan.</source>
        <translation>Răng của &quot;%1&quot; nằm chìa ra ngoài đế. Hãy cắt bỏ các phần mép lởm chởm của bản quét.</translation>
    </message>
    <message>
        <source>Teeth of &quot;%1&quot; hang beside its base. Undo it, and place its points at both ends of the arch and on the front teeth.</source>
        <translation>Răng của &quot;%1&quot; nằm chìa ra ngoài đế. Hãy hoàn tác đế và đặt các điểm của nó ở hai đầu cung răng và trên các răng trước.</translation>
    </message>
    <message>
        <source>The underside of &quot;%1&quot; isn&apos;t flat, so that it would wobble. Place the plane of the base nearer to the teeth.</source>
        <translation>Mặt dưới của &quot;%1&quot; không phẳng nên mô hình sẽ bị bập bênh. Hãy đặt mặt phẳng của đế gần răng hơn.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part at the front that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; có một phần mỏng ở phía trước sẽ bị gãy. Hãy cắt bỏ các phần mép lởm chởm của bản quét.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s right that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; có một phần mỏng ở bên phải bệnh nhân sẽ bị gãy. Hãy cắt bỏ các phần mép lởm chởm của bản quét.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has a thin part on the patient&apos;s left that would break off. Cut the ragged parts off the border of its scan.</source>
        <translation>&quot;%1&quot; có một phần mỏng ở bên trái bệnh nhân sẽ bị gãy. Hãy cắt bỏ các phần mép lởm chởm của bản quét.</translation>
    </message>
    <message>
        <source>A drain hole of &quot;%1&quot; opens only a slit of the cavity. Undo it, and place it elsewhere by a right click.</source>
        <translation>Một lỗ thoát của &quot;%1&quot; chỉ mở một khe của khoang rỗng. Hãy hoàn tác rồi đặt lỗ ở chỗ khác bằng cách nhấp chuột phải.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; are hollows: it is an impression, or its triangles look inwards. Please export it as a jaw from the scanner&apos;s program.</source>
        <translation>Răng của &quot;%1&quot; là các hốc lõm: đây là dấu răng, hoặc các tam giác của nó quay vào trong. Hãy xuất nó dưới dạng hàm từ chương trình của máy quét.</translation>
    </message>
    <message>
        <source>The models have their brackets already.</source>
        <translation>Các mẫu đã có mắc cài.</translation>
    </message>
    <message>
        <source>Upper brackets</source>
        <translation>Mẫu hàm trên có mắc cài</translation>
    </message>
    <message>
        <source>Lower brackets</source>
        <translation>Mẫu hàm dưới có mắc cài</translation>
    </message>
    <message>
        <source>Some letters of &quot;%1&quot; lie beside the base or over a hole in it. Undo them, and type a shorter text, make them smaller, or place them elsewhere by a right click. An empty text leaves the model without.</source>
        <translation>Một số chữ của &quot;%1&quot; nằm ngoài đế hoặc trên một lỗ của đế. Hãy hoàn tác rồi nhập văn bản ngắn hơn, làm chữ nhỏ hơn, hoặc đặt chúng ở chỗ khác bằng cách nhấp chuột phải. Nếu để trống, mẫu hàm sẽ không có chữ.</translation>
    </message>
    <message>
        <source>The jaws were moved against each other by %1 mm after they got their bases. Check their bite in step 3.</source>
        <translation>Hai hàm đã bị dịch chuyển %1 mm so với nhau sau khi có đế. Hãy kiểm tra khớp cắn của chúng ở bước 3.</translation>
    </message>
    <message>
        <source>If the jaws aren&apos;t in their bite once they are turned, load them as they bite, or one at a time.</source>
        <translation>Nếu hai hàm không ở đúng khớp cắn sau khi xoay, hãy tải chúng ở đúng khớp cắn, hoặc từng hàm một.</translation>
    </message>
    <message>
        <source>Something that the patient has bitten into, such as silicone, covers teeth of one jaw. Please scan that jaw without it.</source>
        <translation>Một vật mà bệnh nhân đã cắn vào, chẳng hạn silicone, che răng của một hàm. Vui lòng quét lại hàm đó khi không có vật này.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was scanned from above only, so that sides of its teeth are missing. Scan it from several sides.</source>
        <translation>&quot;%1&quot; chỉ được quét từ phía trên nên thiếu các mặt bên của răng. Hãy quét từ nhiều phía.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s right. Scan them there from the side as well.</source>
        <translation>Răng của &quot;%1&quot; ở bên phải bệnh nhân chưa được quét đến tận nướu. Hãy quét chúng ở đó từ phía bên nữa.</translation>
    </message>
    <message>
        <source>The teeth of &quot;%1&quot; weren&apos;t scanned down to the gum, on the patient&apos;s left. Scan them there from the side as well.</source>
        <translation>Răng của &quot;%1&quot; ở bên trái bệnh nhân chưa được quét đến tận nướu. Hãy quét chúng ở đó từ phía bên nữa.</translation>
    </message>
    <message>
        <source>The models can&apos;t close: what stands out beside the teeth of &quot;%1&quot;, such as gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or scan the jaw anew.</source>
        <translation>Các mô hình không thể khép lại: phần nhô ra cạnh răng của &quot;%1&quot;, chẳng hạn như nướu, má hoặc trụ quét, giữ chúng cách nhau %2 mm. Hãy cắt phần đó khỏi bản quét hoặc quét lại hàm.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; was turned by %2° after it got its base. Make its base anew in step %3.</source>
        <translation>&quot;%1&quot; đã bị xoay %2° sau khi có đế. Hãy tạo lại đế của nó ở bước %3.</translation>
    </message>
    <message>
        <source>Undo what was cut off by hand.</source>
        <translation>Hãy hoàn tác phần đã cắt bằng tay.</translation>
    </message>
    <message>
        <source>To cut something off, mark it with the brush in step 3, and click &apos;Cut off what is selected&apos;.</source>
        <translation>Để cắt bỏ một phần, hãy đánh dấu nó bằng cọ ở bước 3 rồi nhấp &quot;Cắt bỏ vùng chọn&quot;.</translation>
    </message>
    <message>
        <source>To cut a scan, load it under &quot;Working models for 3D printing&quot;, cut it in step 3 there, and save a working copy (Ctrl+S). That copy can be loaded here.</source>
        <translation>Để cắt một bản quét, hãy tải nó trong &quot;Mẫu hàm làm việc cho in 3D&quot;, cắt ở bước 3 tại đó và lưu một bản làm việc (Ctrl+S). Bản đó có thể tải ở đây.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; consists of several pieces that don&apos;t join. Cut off the loose ones, or scan the jaw anew in one piece.</source>
        <translation>&quot;%1&quot; gồm nhiều mảnh không nối với nhau. Hãy cắt bỏ các mảnh rời, hoặc quét lại hàm thành một mảnh.</translation>
    </message>
    <message>
        <source>There is no yellow contour to cut along. Right-click beside a tooth until one appears.</source>
        <translation>Không có đường viền vàng để cắt theo. Nhấp chuột phải cạnh một răng cho đến khi đường viền xuất hiện.</translation>
    </message>
    <message>
        <source>The contours of these teeth run across a crown or into a gap beside it. Undo brings them back: drag their points to the gum line.

%1</source>
        <translation>Đường viền của các răng này chạy ngang qua thân răng hoặc đi vào khoảng trống bên cạnh. &quot;Hoàn tác&quot; sẽ lấy lại chúng: hãy kéo các điểm của chúng đến viền nướu.

%1</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a cavity behind walls of %2 mm. Make them thinner, or go on with the model as it is.</source>
        <translation>&quot;%1&quot; không đủ chỗ cho khoang rỗng sau thành dày %2 mm. Hãy làm thành mỏng hơn, hoặc tiếp tục với mẫu như hiện có.</translation>
    </message>
    <message>
        <source>Without this turn, it would stand upright.</source>
        <translation>Nếu không xoay như vậy, nó sẽ đứng thẳng.</translation>
    </message>
    <message>
        <source>The brackets of these teeth lie partly in the gum, and a tray won&apos;t hold them well: %1. Open a study in which they stand nearer to the biting edges.</source>
        <translation>Mắc cài của các răng này nằm một phần trong nướu nên khay sẽ không giữ chúng chắc: %1. Hãy mở một hồ sơ trong đó chúng nằm gần rìa cắn hơn.</translation>
    </message>
    <message>
        <source>The planes lie too close to the teeth of &quot;%1&quot;: a part of the model is missing, or would break off.</source>
        <translation>Các mặt phẳng nằm quá gần răng của &quot;%1&quot;: một phần của mô hình bị thiếu hoặc sẽ gãy rời.</translation>
    </message>
    <message>
        <source>The brackets of these teeth stand half off them: %1. Open a study in which they stand on their teeth.</source>
        <translation>Mắc cài của các răng này nằm lệch một nửa ra ngoài răng: %1. Hãy mở một hồ sơ trong đó chúng nằm trên răng của mình.</translation>
    </message>
    <message>
        <source>Cut off the scan what lies beside the teeth, such as lip or cheek, and check the position of the jaw.</source>
        <translation>Hãy cắt khỏi bản quét những gì nằm bên cạnh răng, như môi hoặc má, và kiểm tra vị trí của hàm.</translation>
    </message>
</context>
<context>
    <name>GeometryJobHolder</name>
    <message>
        <source>The planes leave nothing of &quot;%1&quot;. Center the jaws, or move the planes.</source>
        <translation>Các mặt phẳng không để lại phần nào của &quot;%1&quot;. Hãy căn giữa hai hàm hoặc dời các mặt phẳng.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; falls into pieces. Move the yellow plane away from the teeth, or remove the loose parts.</source>
        <translation>&quot;%1&quot; rời thành nhiều mảnh. Hãy dời mặt phẳng vàng ra xa răng hoặc xóa các phần rời.</translation>
    </message>
    <message>
        <source>The base of &quot;%1&quot; can&apos;t be closed. Check the position of the jaws and of the planes.</source>
        <translation>Không thể đóng kín đế của &quot;%1&quot;. Hãy kiểm tra vị trí các hàm và các mặt phẳng.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>&quot;%1&quot; rỗng nên không thể nhận đế khác. Hãy nạp bản quét đã dùng để tạo ra nó, hoặc tiếp tục với đế hiện có.</translation>
    </message>
    <message>
        <source>The base replaces much of the gum of &quot;%1&quot;. Move the yellow plane away from the teeth.</source>
        <translation>Đế thay thế phần lớn nướu của &quot;%1&quot;. Hãy dời mặt phẳng vàng ra xa răng.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is sawn into dies, and can&apos;t get another base. Load the scan that it was made from, or go on with the base that it has.</source>
        <translation>&quot;%1&quot; đã được cưa thành từng răng nên không thể nhận đế khác. Hãy nạp bản quét đã dùng để tạo ra nó, hoặc tiếp tục với đế hiện có.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Load the scans that it was made from.</source>
        <translation>Răng của mô hình này đã được tách ra nên nó không thể nhận đế mới. Hãy nạp các bản quét đã dùng để tạo ra nó.</translation>
    </message>
    <message>
        <source>The teeth of this model are cut out, so it can&apos;t get a new base. Choose &quot;%1&quot; in the list of models.</source>
        <translation>Răng của mô hình này đã được tách ra nên nó không thể nhận đế mới. Hãy chọn &quot;%1&quot; trong danh sách mô hình.</translation>
    </message>
</context>
<context>
    <name>Importer</name>
    <message>
        <source>The file can&apos;t be read.</source>
        <translation>Không thể đọc tệp.</translation>
    </message>
    <message>
        <source>There is not enough memory for this model.</source>
        <translation>Không đủ bộ nhớ cho mẫu này.</translation>
    </message>
    <message>
        <source>The file is not of the format that its name says.</source>
        <translation>Tệp không đúng định dạng như tên của nó.</translation>
    </message>
    <message>
        <source>The header can&apos;t be understood.</source>
        <translation>Không hiểu được phần đầu tệp.</translation>
    </message>
    <message>
        <source>A number is missing or badly written.</source>
        <translation>Một số bị thiếu hoặc viết sai.</translation>
    </message>
    <message>
        <source>This doesn&apos;t belong here.</source>
        <translation>Nội dung này không thuộc về đây.</translation>
    </message>
    <message>
        <source>A face names a vertex that the file doesn&apos;t have.</source>
        <translation>Một mặt tham chiếu đến đỉnh không có trong tệp.</translation>
    </message>
    <message>
        <source>The file ends too early.</source>
        <translation>Tệp kết thúc quá sớm.</translation>
    </message>
    <message>
        <source>The header promises more than the file holds.</source>
        <translation>Phần đầu tệp khai báo nhiều hơn nội dung tệp.</translation>
    </message>
    <message>
        <source>The number of triangles doesn&apos;t fit the size of the file.</source>
        <translation>Số tam giác không khớp với kích thước tệp.</translation>
    </message>
    <message>
        <source>The groups are nested too deeply.</source>
        <translation>Các nhóm lồng nhau quá sâu.</translation>
    </message>
    <message>
        <source>The model has too many triangles.</source>
        <translation>Mẫu có quá nhiều tam giác.</translation>
    </message>
    <message>
        <source>The file holds no triangles.</source>
        <translation>Tệp không có tam giác nào.</translation>
    </message>
    <message>
        <source>No triangle of the file has usable coordinates.</source>
        <translation>Không tam giác nào trong tệp có tọa độ dùng được.</translation>
    </message>
    <message>
        <source>Line %1: %2</source>
        <translation>Dòng %1: %2</translation>
    </message>
    <message>
        <source>Byte %1: %2</source>
        <translation>Byte %1: %2</translation>
    </message>
    <message>
        <source>This model is %1 mm long, which can&apos;t be the size of a jaw. Its file may use another unit.</source>
        <translation>Mẫu này dài %1 mm, không thể là kích thước của một hàm. Có thể tệp dùng đơn vị khác.</translation>
    </message>
    <message>
        <source>The model, or a part of it, is in this other file.</source>
        <translation>Mẫu, hoặc một phần của nó, nằm trong tệp khác này.</translation>
    </message>
    <message>
        <source>Boxes, extrusions and the like are left out: only meshes are read.</source>
        <translation>Các khối hộp, khối đùn và tương tự bị bỏ qua: chỉ đọc lưới.</translation>
    </message>
    <message>
        <source>Teeth in this file were scanned twice, and the two scans don&apos;t agree. The model has the outer surface of both, so these teeth may be too large. Load a file with one scan of them.</source>
        <translation>Răng trong tệp này đã được quét hai lần và hai bản quét không khớp nhau. Mẫu lấy bề mặt ngoài của cả hai, nên các răng này có thể quá lớn. Hãy tải tệp chỉ có một bản quét của chúng.</translation>
    </message>
</context>
<context>
    <name>Kiru::Aligners::AlignersToothDistancesObject</name>
    <message>
        <source>No geometry loaded</source>
        <translation>Chưa nạp mẫu</translation>
    </message>
    <message>
        <source>Calculating aligners distances</source>
        <translation>Đang tính khoảng cách cho khay</translation>
    </message>
    <message>
        <source>Calculating step</source>
        <translation>Đang tính giai đoạn</translation>
    </message>
    <message>
        <source>Calculating </source>
        <translation>Đang tính </translation>
    </message>
    <message>
        <source> upper step </source>
        <translation> giai đoạn hàm trên </translation>
    </message>
    <message>
        <source> lower step </source>
        <translation> giai đoạn hàm dưới </translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Không có răng</translation>
    </message>
    <message>
        <source>No aligners</source>
        <translation>Không có khay</translation>
    </message>
    <message>
        <source>No setup</source>
        <translation>Không có set-up</translation>
    </message>
    <message>
        <source>Calculating stripping for </source>
        <translation>Đang tính mài kẽ cho </translation>
    </message>
    <message>
        <source>No object fount</source>
        <translation>Không tìm thấy đối tượng</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AboutDialog</name>
    <message>
        <source>About</source>
        <translation>Giới thiệu</translation>
    </message>
    <message>
        <source>version</source>
        <translation>phiên bản</translation>
    </message>
    <message>
        <source>Check our website: </source>
        <translation>Trang web của chúng tôi: </translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Closes this window</source>
        <translation>Đóng cửa sổ này</translation>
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
        <translation>Máng hướng dẫn khoan</translation>
    </message>
    <message>
        <source>Logout</source>
        <translation>Đăng xuất</translation>
    </message>
    <message>
        <source>Forgets the password</source>
        <translation>Quên mật khẩu đã lưu</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Ngày</translation>
    </message>
    <message>
        <source>Type</source>
        <translation>Loại</translation>
    </message>
    <message>
        <source>Download</source>
        <translation>Tải về</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AccountDialog</name>
    <message>
        <source>Remember me</source>
        <translation>Ghi nhớ tôi</translation>
    </message>
    <message>
        <source>Log in</source>
        <translation>Đăng nhập</translation>
    </message>
    <message>
        <source>Login</source>
        <translation>Tên đăng nhập</translation>
    </message>
    <message>
        <source>The e-mail address of your account</source>
        <translation>Địa chỉ e-mail của tài khoản</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Mật khẩu</translation>
    </message>
    <message>
        <source>Until the program ends</source>
        <translation>Cho đến khi thoát chương trình</translation>
    </message>
    <message>
        <source>Shows what the service has made for this account</source>
        <translation>Hiện những gì dịch vụ đã làm cho tài khoản này</translation>
    </message>
    <message>
        <source>Server connection timed out.</source>
        <translation>Hết thời gian chờ máy chủ.</translation>
    </message>
    <message>
        <source>Provided password is incorrect.</source>
        <translation>Mật khẩu không đúng.</translation>
    </message>
    <message>
        <source>Provided username is incorrect.</source>
        <translation>Tên đăng nhập không đúng.</translation>
    </message>
    <message>
        <source>An unknown error occured while processing request.</source>
        <translation>Đã xảy ra lỗi không xác định khi xử lý yêu cầu.</translation>
    </message>
    <message>
        <source>No production service is set up.</source>
        <translation>Chưa thiết lập dịch vụ sản xuất nào.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ActivationServer</name>
    <message>
        <source>The server can&apos;t prove who it is. Nothing was sent to it.</source>
        <translation>Máy chủ không chứng minh được danh tính. Chưa có gì được gửi đi.</translation>
    </message>
    <message>
        <source>No production service is set up: the settings name no usable keys</source>
        <translation>Chưa thiết lập dịch vụ sản xuất: cài đặt không có khóa dùng được</translation>
    </message>
    <message>
        <source>Error during connection to the server</source>
        <translation>Lỗi khi kết nối với máy chủ</translation>
    </message>
    <message>
        <source>The service has refused the upload account</source>
        <translation>Dịch vụ đã từ chối tài khoản tải lên</translation>
    </message>
    <message>
        <source>Server error. Contact with support center</source>
        <translation>Lỗi máy chủ. Hãy liên hệ bộ phận hỗ trợ</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::AlignerWidget</name>
    <message>
        <source>Treatment progress</source>
        <translation>Tiến trình điều trị</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ApplyToWidget</name>
    <message>
        <source>Apply to both jaws</source>
        <translation>Áp dụng cho cả hai hàm</translation>
    </message>
    <message>
        <source>Apply to maxilla</source>
        <translation>Áp dụng cho hàm trên</translation>
    </message>
    <message>
        <source>Apply to mandible</source>
        <translation>Áp dụng cho hàm dưới</translation>
    </message>
    <message>
        <source>Model Selection for processing</source>
        <translation>Chọn mẫu hàm để xử lý</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::EditorToolsWidget</name>
    <message>
        <source>Working models
for 3D printing</source>
        <translation>Mẫu hàm làm việc
cho in 3D</translation>
    </message>
    <message>
        <source>Working model creation: from raw scan file to ready to 3D printing model.</source>
        <translation>Tạo mẫu hàm làm việc: từ bản quét thô đến mẫu sẵn sàng in 3D.</translation>
    </message>
    <message>
        <source>Diagnostic
models</source>
        <translation>Mẫu hàm
chẩn đoán</translation>
    </message>
    <message>
        <source>Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.</source>
        <translation>Tạo mẫu hàm chỉnh nha theo chuẩn ZEV-Ortho: từ mẫu làm việc đến dữ liệu chẩn đoán đầy đủ.</translation>
    </message>
    <message>
        <source>Indirect bonding
with the IPA splint</source>
        <translation>Gắn gián tiếp
với JIGS</translation>
    </message>
    <message>
        <source>Designing of indrect bracket bonding splint IPA for 3D printing: based on ZEV-Ortho diagnostic model.</source>
        <translation>Tạo JIGS từ mẫu ZEV-Ortho có mắc cài: máng in 3D đưa các mắc cài vào đúng chỗ trên răng.</translation>
    </message>
    <message>
        <source>Indirect bonding
by thermoforming</source>
        <translation>Gắn gián tiếp
bằng ép nhiệt</translation>
    </message>
    <message>
        <source>Preparation of working model with placed brackets for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Chuẩn bị mẫu hàm làm việc có gắn mắc cài để in 3D, dựa trên mẫu chẩn đoán ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Aligner
planning</source>
        <translation>Lập kế hoạch
khay trong suốt</translation>
    </message>
    <message>
        <source>Stages of aligner treatment&apos;s planning, working models creation for 3D printing based on ZEV-Ortho diagnostic model.</source>
        <translation>Lập kế hoạch các giai đoạn điều trị bằng khay trong suốt và tạo mẫu làm việc để in 3D, dựa trên mẫu chẩn đoán ZEV-Ortho.</translation>
    </message>
    <message>
        <source>Start the chosen work</source>
        <translation>Bắt đầu công việc đã chọn</translation>
    </message>
    <message>
        <source>End the program</source>
        <translation>Thoát chương trình</translation>
    </message>
    <message>
        <source>Autosave exist</source>
        <translation>Có bản lưu tự động</translation>
    </message>
    <message>
        <source>Sorry for last program crash. We secure Your work in autosave file. Do You want recover it?
Click &quot; Yes &quot; if You want load it and proceed work.
Click &quot; No  &quot; if You want delete it.</source>
        <translation>Rất tiếc vì chương trình đã gặp sự cố lần trước. Công việc của bạn được giữ trong tệp lưu tự động. Bạn có muốn khôi phục không?
Nhấn &quot;Có&quot; để tải và tiếp tục làm việc.
Nhấn &quot;Không&quot; để xóa.</translation>
    </message>
    <message>
        <source>Loading error</source>
        <translation>Lỗi tải</translation>
    </message>
    <message>
        <source>The autosave file can&apos;t be loaded. It is kept as
%1</source>
        <translation>Không thể tải tệp lưu tự động. Tệp được giữ lại với tên
%1</translation>
    </message>
    <message>
        <source>The case that was open when the program ended has been saved. Do you want to go on with it?
&quot;No&quot; deletes it.</source>
        <translation>Ca đang mở khi chương trình kết thúc đã được lưu. Bạn có muốn tiếp tục với ca đó không?
&quot;Không&quot; sẽ xóa nó.</translation>
    </message>
    <message>
        <source>Esc keeps it for the next start.</source>
        <translation>Esc giữ lại ca đó đến lần khởi động sau.</translation>
    </message>
    <message>
        <source>Other unfinished cases:</source>
        <translation>Các ca chưa xong khác:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::FileBrowser</name>
    <message>
        <source>Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</source>
        <translation>Mẫu và ca (*.stl *.ply *.obj *.wrl *.qz7 *.zev)</translation>
    </message>
    <message>
        <source>CT, DICOM (*.dcm)</source>
        <translation>CT, DICOM (*.dcm)</translation>
    </message>
    <message>
        <source>All files (*)</source>
        <translation>Mọi tệp (*)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::HistoryWidget</name>
    <message>
        <source>Undo</source>
        <translation>Hoàn tác</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Làm lại</translation>
    </message>
    <message>
        <source>View from the front</source>
        <translation>Nhìn từ trước</translation>
    </message>
    <message>
        <source>View from the back</source>
        <translation>Nhìn từ sau</translation>
    </message>
    <message>
        <source>View from the left</source>
        <translation>Nhìn từ bên trái</translation>
    </message>
    <message>
        <source>View from the right</source>
        <translation>Nhìn từ bên phải</translation>
    </message>
    <message>
        <source>View from above</source>
        <translation>Nhìn từ trên</translation>
    </message>
    <message>
        <source>View from below</source>
        <translation>Nhìn từ dưới</translation>
    </message>
    <message>
        <source>Show the maxilla</source>
        <translation>Hiện hàm trên</translation>
    </message>
    <message>
        <source>Show both jaws</source>
        <translation>Hiện cả hai hàm</translation>
    </message>
    <message>
        <source>Show the mandible</source>
        <translation>Hiện hàm dưới</translation>
    </message>
    <message>
        <source>The model of the case that is shown</source>
        <translation>Mẫu của ca đang được hiển thị</translation>
    </message>
    <message>
        <source>Model %1</source>
        <translation>Mẫu %1</translation>
    </message>
    <message>
        <source>A is the scanned case, B the copy with separate teeth</source>
        <translation>A là ca đã quét, B là bản sao có các răng tách rời</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::InterproximalMenu</name>
    <message>
        <source>Set minimum tooth distance</source>
        <translation>Đặt khoảng cách răng nhỏ nhất</translation>
    </message>
    <message>
        <source>Set tooth distal stripping (-)</source>
        <translation>Đặt mài kẽ phía xa (-)</translation>
    </message>
    <message>
        <source>Set tooth mesial stripping (-)</source>
        <translation>Đặt mài kẽ phía gần (-)</translation>
    </message>
    <message>
        <source>Distance:</source>
        <translation>Khoảng cách:</translation>
    </message>
    <message>
        <source>Stripping:</source>
        <translation>Mài kẽ:</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::JawFilePanel</name>
    <message>
        <source>Remove</source>
        <translation>Gỡ bỏ</translation>
    </message>
    <message>
        <source>Take this model out of the case</source>
        <translation>Đưa mẫu này ra khỏi ca</translation>
    </message>
    <message>
        <source>File: </source>
        <translation>Tệp: </translation>
    </message>
    <message>
        <source>Add CT</source>
        <translation>Thêm CT</translation>
    </message>
    <message>
        <source>Pick one file of a CT for this case</source>
        <translation>Chọn một tệp CT cho ca này</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::KiruFileDialog</name>
    <message>
        <source>Maxilla</source>
        <translation>Hàm trên</translation>
    </message>
    <message>
        <source>Mandible</source>
        <translation>Hàm dưới</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::LanguageDialog</name>
    <message>
        <source>Change language</source>
        <translation>Đổi ngôn ngữ</translation>
    </message>
    <message>
        <source>Language of the program</source>
        <translation>Ngôn ngữ của chương trình</translation>
    </message>
    <message>
        <source>Apply</source>
        <translation>Áp dụng</translation>
    </message>
    <message>
        <source>Use the chosen language</source>
        <translation>Dùng ngôn ngữ đã chọn</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Hủy</translation>
    </message>
    <message>
        <source>Keep the language as it is</source>
        <translation>Giữ nguyên ngôn ngữ</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MeasurementsDiagram</name>
    <message>
        <source>Length</source>
        <translation>Chiều dài</translation>
    </message>
    <message>
        <source>all points are marked; Tab goes on</source>
        <translation>đã đánh dấu mọi điểm; nhấn Tab để tiếp tục</translation>
    </message>
    <message>
        <source>mark the outer gum line</source>
        <translation>đánh dấu viền nướu mặt ngoài</translation>
    </message>
    <message>
        <source>mark the gum line on the tongue side</source>
        <translation>đánh dấu viền nướu mặt trong</translation>
    </message>
    <message>
        <source>mark the incisal edge</source>
        <translation>đánh dấu rìa cắn</translation>
    </message>
    <message>
        <source>mark the outer cusp</source>
        <translation>đánh dấu múi ngoài</translation>
    </message>
    <message>
        <source>mark the inner cusp</source>
        <translation>đánh dấu múi trong</translation>
    </message>
    <message>
        <source>mark the second end</source>
        <translation>đánh dấu đầu thứ hai</translation>
    </message>
    <message>
        <source>mark the first end</source>
        <translation>đánh dấu đầu thứ nhất</translation>
    </message>
    <message>
        <source>mark the point between the central incisors</source>
        <translation>đánh dấu điểm giữa hai răng cửa giữa</translation>
    </message>
    <message>
        <source>Tooth %1: %2</source>
        <translation>Răng %1: %2</translation>
    </message>
    <message>
        <source>Measurement %1: %2</source>
        <translation>Phép đo %1: %2</translation>
    </message>
    <message>
        <source>Accept bracket</source>
        <translation>Chấp nhận mắc cài</translation>
    </message>
    <message>
        <source>Accept all bracket</source>
        <translation>Chấp nhận tất cả</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Mắc cài được chấp nhận có màu xanh lá. Nếu chưa, hãy chấp nhận thủ công.</translation>
    </message>
    <message>
        <source>Accept the chosen bracket, or free it to be corrected</source>
        <translation>Chấp nhận mắc cài đã chọn, hoặc mở khóa để sửa</translation>
    </message>
    <message>
        <source>Accept all brackets where they stand</source>
        <translation>Chấp nhận mọi mắc cài tại vị trí hiện tại</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Tạo</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Gỡ bỏ</translation>
    </message>
    <message>
        <source>Points to move</source>
        <translation>Số điểm dời</translation>
    </message>
    <message>
        <source>Lead the contour of the chosen tooth through the points that were clicked</source>
        <translation>Vẽ đường viền của răng đã chọn qua các điểm đã nhấn</translation>
    </message>
    <message>
        <source>Remove the contour of the chosen tooth, to click a new one</source>
        <translation>Gỡ đường viền của răng đã chọn để vẽ đường mới</translation>
    </message>
    <message>
        <source>How many points on either side follow one that is dragged</source>
        <translation>Số điểm mỗi bên đi theo điểm được kéo</translation>
    </message>
    <message>
        <source>Tooth %1. A double click marks it as missing, or as present again.</source>
        <translation>Răng %1. Nhấp đúp để đánh dấu là mất, hoặc có trở lại.</translation>
    </message>
    <message>
        <source>Tooth %1</source>
        <translation>Răng %1</translation>
    </message>
    <message>
        <source>Length of the arch, from the line between the first premolars</source>
        <translation>Chiều dài cung răng, từ đường nối hai răng cối nhỏ thứ nhất</translation>
    </message>
    <message>
        <source>Width of the arch between the teeth %1</source>
        <translation>Chiều rộng cung răng giữa các răng %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::MyTableWidget</name>
    <message>
        <source>Start</source>
        <translation>Bắt đầu</translation>
    </message>
    <message>
        <source>Spread the movement of tooth %1 over all steps</source>
        <translation>Trải chuyển động của răng %1 ra tất cả các bước</translation>
    </message>
    <message>
        <source>Restore the movement of tooth %1</source>
        <translation>Khôi phục chuyển động của răng %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::NumberBox</name>
    <message>
        <source>Between %1 and %2</source>
        <translation>Từ %1 đến %2</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ObjectList</name>
    <message>
        <source>%1 (upper)</source>
        <translation>%1 (trên)</translation>
    </message>
    <message>
        <source>%1 (lower)</source>
        <translation>%1 (dưới)</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PicturePicker</name>
    <message>
        <source>Show a picture of the case, or take it away</source>
        <translation>Hiện hoặc ẩn một ảnh của ca</translation>
    </message>
    <message>
        <source>Pictures</source>
        <translation>Ảnh</translation>
    </message>
    <message>
        <source>Double-click a picture to show it</source>
        <translation>Nhấp đúp vào ảnh để hiện</translation>
    </message>
    <message>
        <source>This picture can&apos;t be read.</source>
        <translation>Không thể đọc ảnh này.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::PrintingAutoDialog</name>
    <message>
        <source>Auto mode configuration</source>
        <translation>Cấu hình chế độ tự động</translation>
    </message>
    <message>
        <source>Remove small objects</source>
        <translation>Xóa đối tượng nhỏ</translation>
    </message>
    <message>
        <source>Fill small holes</source>
        <translation>Lấp lỗ nhỏ</translation>
    </message>
    <message>
        <source>Align edges</source>
        <translation>Làm đều mép</translation>
    </message>
    <message>
        <source>Add forms</source>
        <translation>Thêm đế</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cắt bằng mặt phẳng</translation>
    </message>
    <message>
        <source>Create hollow</source>
        <translation>Làm rỗng</translation>
    </message>
    <message>
        <source>Cut holes</source>
        <translation>Khoét lỗ</translation>
    </message>
    <message>
        <source>Cut 3D text</source>
        <translation>Khắc chữ 3D</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Tải mẫu lên</translation>
    </message>
    <message>
        <source>Auto does the steps that are ticked,
and stops at the first one that isn&apos;t.</source>
        <translation>&quot;Tự động&quot; chạy các bước được đánh dấu
và dừng ở bước đầu tiên không được đánh dấu.</translation>
    </message>
    <message>
        <source>Step %1</source>
        <translation>Bước %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ProductionSummaryDialog</name>
    <message>
        <source>No - fix</source>
        <translation>Không, quay lại</translation>
    </message>
    <message>
        <source>Yes - go next</source>
        <translation>Có, tiếp tục</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Đo đạc</translation>
    </message>
    <message>
        <source>Please check if all measurements
              are correct</source>
        <translation>Hãy kiểm tra mọi
phép đo đã đúng chưa</translation>
    </message>
    <message>
        <source>Go on with the teeth as they are marked</source>
        <translation>Tiếp tục với các răng như đã đánh dấu</translation>
    </message>
    <message>
        <source>Back to the marking of the teeth</source>
        <translation>Quay lại đánh dấu răng</translation>
    </message>
    <message>
        <source>Anatomical points of tooth %1</source>
        <translation>Các điểm giải phẫu của răng %1</translation>
    </message>
    <message>
        <source>Width of tooth %1</source>
        <translation>Chiều rộng răng %1</translation>
    </message>
    <message>
        <source>Not all points of these teeth are marked: %1.</source>
        <translation>Chưa đánh dấu đủ các điểm của những răng này: %1.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::SingleKiruFileDialog</name>
    <message>
        <source>Model</source>
        <translation>Mẫu</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepDescriptionWidget</name>
    <message>
        <source>Step header</source>
        <translation>Tiêu đề bước</translation>
    </message>
    <message>
        <source>Step description</source>
        <translation>Mô tả bước</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>TRỢ GIÚP</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::StepWidget</name>
    <message>
        <source>Step %1 of %2</source>
        <translation>Bước %1 / %2</translation>
    </message>
    <message>
        <source>Go to home</source>
        <translation>Về màn hình đầu</translation>
    </message>
    <message>
        <source>Go to first step - Load Model(s)</source>
        <translation>Đến bước đầu tiên - Tải mẫu</translation>
    </message>
    <message>
        <source>Go to previous step</source>
        <translation>Đến bước trước</translation>
    </message>
    <message>
        <source>Go to next step</source>
        <translation>Đến bước tiếp theo</translation>
    </message>
    <message>
        <source>Run automatically steps</source>
        <translation>Tự động thực hiện các bước</translation>
    </message>
    <message>
        <source>Go to last step - Upload</source>
        <translation>Đến bước cuối - Tải lên</translation>
    </message>
    <message>
        <source>Open the manual at this step</source>
        <translation>Mở hướng dẫn ở bước này</translation>
    </message>
    <message>
        <source>HELP</source>
        <translation>TRỢ GIÚP</translation>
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
        <translation>Đóng ca?</translation>
    </message>
    <message>
        <source>Do You really want close this case?</source>
        <translation>Bạn có thật sự muốn đóng ca này không?</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Lưu tệp mẫu thành</translation>
    </message>
    <message>
        <source>Model file (*.qz7)</source>
        <translation>Tệp mẫu (*.qz7)</translation>
    </message>
    <message>
        <source>_working_copy.qz7</source>
        <translation>_working_copy.qz7</translation>
    </message>
    <message>
        <source>%1 already exists.
Do you want to replace it?</source>
        <translation>%1 đã tồn tại.
Bạn có muốn thay thế không?</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Lỗi lưu</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Lỗi khi lưu tệp mẫu</translation>
    </message>
    <message>
        <source>Holes Searching...</source>
        <translation>Đang tìm các lỗ...</translation>
    </message>
    <message>
        <source>There is no case to save.</source>
        <translation>Không có ca nào để lưu.</translation>
    </message>
    <message>
        <source>Show the whole help of this step</source>
        <translation>Hiện toàn bộ trợ giúp của bước này</translation>
    </message>
    <message>
        <source>Repair</source>
        <translation>Sửa lỗi</translation>
    </message>
    <message>
        <source>The key T has repaired the models. Holes filled: %1. Undo takes it back.</source>
        <translation>Phím T đã sửa các mẫu. Số lỗ đã lấp: %1. &quot;Hoàn tác&quot; sẽ trả lại như cũ.</translation>
    </message>
    <message>
        <source>The key T fills the holes of the models. There are none.</source>
        <translation>Phím T lấp các lỗ của mẫu. Không có lỗ nào.</translation>
    </message>
</context>
<context>
    <name>Kiru::Components::ToothDiagram</name>
    <message>
        <source>Bracket of tooth %1</source>
        <translation>Mắc cài của răng %1</translation>
    </message>
</context>
<context>
    <name>Kiru::Controller::FileControler</name>
    <message>
        <source>Loading error</source>
        <translation>Lỗi tải</translation>
    </message>
    <message>
        <source>Error during loading file</source>
        <translation>Lỗi khi tải tệp</translation>
    </message>
    <message>
        <source>CT</source>
        <translation>CT</translation>
    </message>
    <message>
        <source>Another scan</source>
        <translation>Bản quét khác</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; keeps this case, but not what was done on the earlier scan of this jaw.</source>
        <translation>Đây có phải bản quét của bệnh nhân khác không?
&quot;Có&quot; bắt đầu một ca mới. &quot;Không&quot; giữ ca này, nhưng không giữ những gì đã làm trên bản quét trước của hàm này.</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Gỡ bỏ</translation>
    </message>
    <message>
        <source>What was done on this jaw goes with it, and can&apos;t be brought back.
Do you want to remove it?</source>
        <translation>Những gì đã làm trên hàm này sẽ mất theo và không thể lấy lại.
Bạn có muốn gỡ bỏ hàm này không?</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Mã vạch</translation>
    </message>
    <message>
        <source>There are files of a case with this barcode already:
%1
Do you want to replace them?</source>
        <translation>Đã có tệp của một ca với mã vạch này:
%1
Bạn có muốn thay thế chúng không?</translation>
    </message>
    <message>
        <source>What was done on it will be lost, but for what is in a working copy (Ctrl+S).</source>
        <translation>Mọi công việc trên ca này sẽ mất, trừ phần bạn đã lưu thành bản làm việc (Ctrl+S).</translation>
    </message>
    <message>
        <source>This case has the barcode &quot;%1&quot;, but &quot;%2&quot; was typed before it was opened.
Shall its barcode be &quot;%2&quot; from now on?</source>
        <translation>Ca này có mã vạch &quot;%1&quot;, nhưng trước khi mở ca, mã &quot;%2&quot; đã được nhập.
Từ giờ có dùng &quot;%2&quot; làm mã vạch của ca này không?</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; isn&apos;t the one that this case had.
Is it that of the next patient? &quot;Yes&quot; begins a new case with it, &quot;No&quot; gives it to this case.</source>
        <translation>Mã vạch &quot;%1&quot; không phải là mã mà ca này đã có.
Đó có phải mã vạch của bệnh nhân tiếp theo không? &quot;Có&quot; bắt đầu một ca mới với mã này, &quot;Không&quot; gán mã này cho ca hiện tại.</translation>
    </message>
    <message>
        <source>Is this the scan of another patient?
&quot;Yes&quot; begins a new case. &quot;No&quot; adds it to this case.</source>
        <translation>Đây có phải bản quét của bệnh nhân khác không?
&quot;Có&quot; bắt đầu một ca mới. &quot;Không&quot; thêm nó vào ca này.</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::AlignersPdfGenerator</name>
    <message>
        <source>The report could not be written.</source>
        <translation>Không thể ghi báo cáo.</translation>
    </message>
    <message>
        <source>No geometry sent to thread</source>
        <translation>Không có mẫu nào được chuyển để xử lý</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::BaseGeometryExporter</name>
    <message>
        <source>Export object</source>
        <translation>Xuất đối tượng</translation>
    </message>
    <message>
        <source>STL (*.stlx)</source>
        <translation>STL (*.stlx)</translation>
    </message>
    <message>
        <source>File exported successfully</source>
        <translation>Đã xuất tệp</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload &quot;%1&quot;</source>
        <translation>Hãy xác nhận bạn muốn tải lên &quot;%1&quot;</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; is already exported and it is waiting for uploading. Please check internet connection.
Do you want to upload it again?</source>
        <translation>Tệp &quot;%1&quot; đã được xuất và đang chờ tải lên. Hãy kiểm tra kết nối internet.
Bạn có muốn tải lên lại không?</translation>
    </message>
    <message>
        <source>File &quot;%1&quot; was already uploaded. Please check your mailbox. In case of problems contact support.
Do you want to upload it again?</source>
        <translation>Tệp &quot;%1&quot; đã được tải lên. Hãy kiểm tra hộp thư. Nếu có vấn đề, hãy liên hệ bộ phận hỗ trợ.
Bạn có muốn tải lên lại không?</translation>
    </message>
    <message>
        <source>Object exported. Do not turn off computer before next message will appear.
Please check you mailbox in next 1 hour</source>
        <translation>Đã xuất đối tượng. Đừng tắt máy tính trước khi có thông báo tiếp theo.
Hãy kiểm tra hộp thư trong vòng 1 giờ</translation>
    </message>
    <message>
        <source>Export success</source>
        <translation>Xuất thành công</translation>
    </message>
    <message>
        <source>Export error</source>
        <translation>Lỗi xuất</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Lỗi khi xuất tệp</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::Exporters::GeometryObjectExporter</name>
    <message>
        <source>Exporting STLX file to upload...</source>
        <translation>Đang xuất tệp STLX để tải lên...</translation>
    </message>
</context>
<context>
    <name>Kiru::Geometry::GeometryJobMerger</name>
    <message>
        <source> lower - merged</source>
        <translation>, mô hình</translation>
    </message>
    <message>
        <source> upper - merged</source>
        <translation>, mô hình</translation>
    </message>
    <message>
        <source>No geometry loaded</source>
        <translation>Chưa nạp mẫu</translation>
    </message>
    <message>
        <source>No named matrices</source>
        <translation>Không có vị trí đã lưu</translation>
    </message>
    <message>
        <source>No teeth</source>
        <translation>Không có răng</translation>
    </message>
    <message>
        <source>A jaw can&apos;t have more than %1 models.</source>
        <translation>Một hàm không thể có hơn %1 mẫu.</translation>
    </message>
    <message>
        <source>The upper jaw has no gingiva.</source>
        <translation>Hàm trên không có nướu.</translation>
    </message>
    <message>
        <source>The lower jaw has no gingiva.</source>
        <translation>Hàm dưới không có nướu.</translation>
    </message>
    <message>
        <source>The case has no steps yet.</source>
        <translation>Ca chưa có giai đoạn nào.</translation>
    </message>
    <message>
        <source>Merging</source>
        <translation>Đang hợp nhất</translation>
    </message>
</context>
<context>
    <name>Kiru::ProgressFactory::ModalProgressBar</name>
    <message>
        <source>Memory error</source>
        <translation>Lỗi bộ nhớ</translation>
    </message>
    <message>
        <source>Error during memory allocation</source>
        <translation>Lỗi khi cấp phát bộ nhớ</translation>
    </message>
</context>
<context>
    <name>Kiru::Service::TrayDialog</name>
    <message>
        <source>Show</source>
        <translation>Hiện</translation>
    </message>
    <message>
        <source>Exit</source>
        <translation>Thoát</translation>
    </message>
    <message>
        <source>Hide</source>
        <translation>Ẩn</translation>
    </message>
    <message>
        <source>The work goes on</source>
        <translation>Công việc vẫn tiếp tục</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::Add3DText</name>
    <message>
        <source>Text on Upper model</source>
        <translation>Chữ trên mẫu hàm trên</translation>
    </message>
    <message>
        <source>Text on Lower model</source>
        <translation>Chữ trên mẫu hàm dưới</translation>
    </message>
    <message>
        <source>Upper model text:</source>
        <translation>Chữ hàm trên:</translation>
    </message>
    <message>
        <source>Lower model text:</source>
        <translation>Chữ hàm dưới:</translation>
    </message>
    <message>
        <source>Cut text 3D</source>
        <translation>Khắc chữ 3D</translation>
    </message>
    <message>
        <source>Cut 3D Text</source>
        <translation>Khắc chữ 3D</translation>
    </message>
    <message>
        <source>Set text High</source>
        <translation>Đặt chiều cao chữ</translation>
    </message>
    <message>
        <source>Set text Depth</source>
        <translation>Đặt độ sâu chữ</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Cỡ</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Độ sâu</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Đang khắc chữ...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddBaseToolsTab</name>
    <message>
        <source>Add base ( 1- 5 )</source>
        <translation>Thêm đế (1-5)</translation>
    </message>
    <message>
        <source>Process full base creation</source>
        <translation>Tạo đế hoàn chỉnh:
1 - Cắt theo vàng
2 - Kéo dài
3 - Cắt phía sau
4 - Thêm đế
5 - Đóng đế</translation>
    </message>
    <message>
        <source>Position of the back plane</source>
        <translation>Vị trí mặt phẳng sau</translation>
    </message>
    <message>
        <source>New base cut off line by the plane</source>
        <translation>Đường cắt đế theo mặt phẳng</translation>
    </message>
    <message>
        <source>New base cut off line editable by points</source>
        <translation>Đường cắt đế chỉnh được bằng điểm</translation>
    </message>
    <message>
        <source>1 - Cut by yellow</source>
        <translation>1 - Cắt theo vàng</translation>
    </message>
    <message>
        <source>Cut the model by created contour only</source>
        <translation>Chỉ cắt mẫu theo đường viền</translation>
    </message>
    <message>
        <source>2 - Extrude</source>
        <translation>2 - Kéo dài</translation>
    </message>
    <message>
        <source>Extrude the models only</source>
        <translation>Chỉ kéo dài các mẫu</translation>
    </message>
    <message>
        <source>3 - Cut back</source>
        <translation>3 - Cắt phía sau</translation>
    </message>
    <message>
        <source>Cut by back plane only</source>
        <translation>Chỉ cắt bằng mặt phẳng sau</translation>
    </message>
    <message>
        <source>4 - Add base</source>
        <translation>4 - Thêm đế</translation>
    </message>
    <message>
        <source>Add bases only</source>
        <translation>Chỉ thêm đế</translation>
    </message>
    <message>
        <source>5 - Close bases</source>
        <translation>5 - Đóng đế</translation>
    </message>
    <message>
        <source>Close bases only</source>
        <translation>Chỉ đóng kín đế</translation>
    </message>
    <message>
        <source>The bases could not be added.</source>
        <translation>Không thể thêm đế.</translation>
    </message>
    <message>
        <source>Cut by yellow</source>
        <translation>Cắt theo vàng</translation>
    </message>
    <message>
        <source>Cut by contour</source>
        <translation>Cắt theo viền</translation>
    </message>
    <message>
        <source>Look at the new models before you go on.</source>
        <translation>Hãy kiểm tra các mẫu mới trước khi tiếp tục.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHolesToolsTab</name>
    <message>
        <source>Cut holes</source>
        <translation>Khoét lỗ</translation>
    </message>
    <message>
        <source>Cut Holes</source>
        <translation>Khoét lỗ</translation>
    </message>
    <message>
        <source>Set Radius of holes</source>
        <translation>Đặt bán kính lỗ</translation>
    </message>
    <message>
        <source>Set Depth of holes</source>
        <translation>Đặt độ sâu lỗ</translation>
    </message>
    <message>
        <source>Place holes
automatically</source>
        <translation>Đặt lỗ
tự động</translation>
    </message>
    <message>
        <source>Arrange holes automatically</source>
        <translation>Tự động sắp xếp các lỗ</translation>
    </message>
    <message>
        <source>Clear
holes</source>
        <translation>Xóa
các lỗ</translation>
    </message>
    <message>
        <source>Remove Holes</source>
        <translation>Gỡ bỏ các lỗ</translation>
    </message>
    <message>
        <source>Radius</source>
        <translation>Bán kính</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Độ sâu</translation>
    </message>
    <message>
        <source>Creating holes...</source>
        <translation>Đang tạo lỗ...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no place for such holes that would open its cavity and nothing else. Try another radius or height.</source>
        <translation>&quot;%1&quot; không có chỗ cho những lỗ như vậy mà chỉ mở vào khoang rỗng. Hãy thử bán kính hoặc độ sâu khác.</translation>
    </message>
    <message>
        <source>The models have no closed cavity, so they need no holes.</source>
        <translation>Các mô hình không có khoang kín nào nên không cần lỗ.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddHollowToolsTab</name>
    <message>
        <source>Create hollow</source>
        <translation>Làm rỗng</translation>
    </message>
    <message>
        <source>Create Hollow model(s)</source>
        <translation>Làm rỗng</translation>
    </message>
    <message>
        <source>Set Thickness</source>
        <translation>Đặt độ dày</translation>
    </message>
    <message>
        <source>Thickness</source>
        <translation>Độ dày</translation>
    </message>
    <message>
        <source>Creating hollow...</source>
        <translation>Đang làm rỗng...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AddSpoonToolsTab</name>
    <message>
        <source>Add form</source>
        <translation>Thêm đế</translation>
    </message>
    <message>
        <source>Add model Base</source>
        <translation>Thêm đế cho mẫu</translation>
    </message>
    <message>
        <source> 
Inverse
direction
 </source>
        <translation> 
Đảo
hướng
 </translation>
    </message>
    <message>
        <source>Reverse base Direction</source>
        <translation>Đảo hướng đế</translation>
    </message>
    <message>
        <source>&quot;%1&quot; doesn&apos;t lie around the midline. Please centre it in the positioning step.</source>
        <translation>&quot;%1&quot; không nằm quanh đường giữa. Hãy căn giữa ở bước định vị.</translation>
    </message>
    <message>
        <source>The form of &quot;%1&quot; needs three points: at both ends of the arch, and on the front teeth.</source>
        <translation>Đế của &quot;%1&quot; cần ba điểm: ở hai đầu cung răng và trên các răng trước.</translation>
    </message>
    <message>
        <source>Creating form...</source>
        <translation>Đang tạo đế...</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no form yet. The next step needs all models closed.</source>
        <translation>&quot;%1&quot; chưa có đế. Bước tiếp theo cần tất cả các mô hình đều kín.</translation>
    </message>
    <message>
        <source>One jaw has no form yet. Choose it above, and click &apos;Add form&apos;.</source>
        <translation>Một hàm chưa có đế. Hãy chọn hàm đó ở trên rồi nhấp vào &quot;Thêm đế&quot;.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersCheckModelTab</name>
    <message>
        <source>Download the cases of your account</source>
        <translation>Tải về các ca của tài khoản</translation>
    </message>
    <message>
        <source>Show the tutorial video</source>
        <translation>Xem video hướng dẫn</translation>
    </message>
    <message>
        <source>This model has no separate teeth. Aligners need a case with a set-up.</source>
        <translation>Mẫu này không có các răng tách rời. Khay chỉnh nha cần một ca có set-up.</translation>
    </message>
    <message>
        <source>Open a case with a set-up to go on.</source>
        <translation>Hãy mở một ca có set-up để tiếp tục.</translation>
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
        <translation>Các mẫu hàm trên</translation>
    </message>
    <message>
        <source>Models of the lower jaw</source>
        <translation>Các mẫu hàm dưới</translation>
    </message>
    <message>
        <source>Previous model</source>
        <translation>Mẫu trước</translation>
    </message>
    <message>
        <source>Next model</source>
        <translation>Mẫu tiếp theo</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Tải mẫu lên</translation>
    </message>
    <message>
        <source>Upload the models of all steps</source>
        <translation>Tải lên mẫu của mọi giai đoạn</translation>
    </message>
    <message>
        <source>There are no models of the plan as it is now. Go back one step and build them.</source>
        <translation>Chưa có mẫu cho kế hoạch hiện tại. Hãy lùi một bước và dựng mẫu.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload work</source>
        <translation>Hãy xác nhận bạn muốn tải công việc lên</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Lỗi khi xuất tệp</translation>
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
        <translation>Dời răng từ vị trí ban đầu đến vị trí cuối</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Vị trí ban đầu</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Vị trí cuối</translation>
    </message>
    <message>
        <source>Aligners parameters</source>
        <translation>Thông số của khay</translation>
    </message>
    <message>
        <source>Maximal move per step [mm]</source>
        <translation>Dịch chuyển tối đa/giai đoạn [mm]</translation>
    </message>
    <message>
        <source>Maximal rotation per step [</source>
        <translation>Xoay tối đa/giai đoạn [</translation>
    </message>
    <message>
        <source>Maximal stripping [mm]</source>
        <translation>Mài kẽ tối đa [mm]</translation>
    </message>
    <message>
        <source>Aligners steps:</source>
        <translation>Giai đoạn khay:</translation>
    </message>
    <message>
        <source>Create steps</source>
        <translation>Tạo giai đoạn</translation>
    </message>
    <message>
        <source>Maxilla : </source>
        <translation>Hàm trên: </translation>
    </message>
    <message>
        <source> steps</source>
        <translation> giai đoạn</translation>
    </message>
    <message>
        <source>Mandible : </source>
        <translation>Hàm dưới: </translation>
    </message>
    <message>
        <source>These teeth have no reference points, so their movement can&apos;t be divided into steps: %1</source>
        <translation>Các răng này không có điểm tham chiếu nên không thể chia dịch chuyển thành giai đoạn: %1</translation>
    </message>
    <message>
        <source>No tooth moves from its initial to its final position. Choose a model with a set-up in step 1.</source>
        <translation>Không răng nào di chuyển từ vị trí ban đầu đến vị trí cuối. Hãy chọn một mẫu có set-up ở bước 1.</translation>
    </message>
    <message>
        <source>The steps were changed by hand. These changes would be lost.
Do you want to go on?</source>
        <translation>Các giai đoạn đã được sửa bằng tay. Những thay đổi này sẽ mất.
Bạn có muốn tiếp tục không?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersMergeTab</name>
    <message>
        <source>Cut</source>
        <translation>Cắt</translation>
    </message>
    <message>
        <source>Cut with planes</source>
        <translation>Cắt bằng các mặt phẳng</translation>
    </message>
    <message>
        <source>Reset section</source>
        <translation>Đặt lại mặt cắt</translation>
    </message>
    <message>
        <source>The upper plane misses the gum. Place it by a right click.</source>
        <translation>Mặt phẳng trên không chạm nướu. Hãy đặt nó bằng cách nhấp chuột phải.</translation>
    </message>
    <message>
        <source>The lower plane misses the gum. Place it by a right click.</source>
        <translation>Mặt phẳng dưới không chạm nướu. Hãy đặt nó bằng cách nhấp chuột phải.</translation>
    </message>
    <message>
        <source>But aligners don&apos;t fit where a tooth wasn&apos;t scanned.</source>
        <translation>Nhưng khay chỉnh nha không khớp ở chỗ răng không được quét.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersSignTab</name>
    <message>
        <source>Size of the letters</source>
        <translation>Cỡ chữ</translation>
    </message>
    <message>
        <source>Depth of the letters</source>
        <translation>Độ sâu chữ</translation>
    </message>
    <message>
        <source>Each label begins with it</source>
        <translation>Mỗi nhãn bắt đầu bằng số này</translation>
    </message>
    <message>
        <source>Patient&apos;s number</source>
        <translation>Mã bệnh nhân</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Cỡ</translation>
    </message>
    <message>
        <source>Depth</source>
        <translation>Độ sâu</translation>
    </message>
    <message>
        <source>Cutting text...</source>
        <translation>Đang khắc chữ...</translation>
    </message>
    <message>
        <source>The letters of &quot;%1&quot; come through the base. Make them less deep, or place the label elsewhere by a right click.</source>
        <translation>Các chữ của &quot;%1&quot; xuyên qua đế. Hãy làm chúng nông hơn, hoặc đặt nhãn ở chỗ khác bằng cách nhấp chuột phải.</translation>
    </message>
    <message>
        <source>The label &quot;%1&quot; doesn&apos;t lie on the base. Place it by a right click, shorten it, or make its letters smaller.</source>
        <translation>Nhãn &quot;%1&quot; không nằm trên đế. Hãy đặt nó bằng chuột phải, rút ngắn nó hoặc thu nhỏ chữ.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number in step %3.</source>
        <translation>Các nhãn bắt đầu bằng &quot;%1&quot;, lấy từ tên &quot;%2&quot;. Bệnh nhân khác có thể trùng: hãy nhập mã bệnh nhân ở bước %3.</translation>
    </message>
    <message>
        <source>The labels begin with &quot;%1&quot;, from the name &quot;%2&quot;. Other patients may have the same: type the patient&apos;s number.</source>
        <translation>Các nhãn bắt đầu bằng &quot;%1&quot;, lấy từ tên &quot;%2&quot;. Bệnh nhân khác có thể trùng: hãy nhập mã bệnh nhân.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::AlignersTabWidget</name>
    <message>
        <source>Name and date</source>
        <translation>Tên và ngày</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Hủy</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Case name:</source>
        <translation>Tên ca:</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Vị trí ban đầu</translation>
    </message>
    <message>
        <source>Final position</source>
        <translation>Vị trí cuối</translation>
    </message>
    <message>
        <source>Steps of the upper jaw</source>
        <translation>Các giai đoạn hàm trên</translation>
    </message>
    <message>
        <source>Steps of the lower jaw</source>
        <translation>Các giai đoạn hàm dưới</translation>
    </message>
    <message>
        <source>Upper jaw</source>
        <translation>Hàm trên</translation>
    </message>
    <message>
        <source>Lower jaw</source>
        <translation>Hàm dưới</translation>
    </message>
    <message>
        <source>Step of the upper jaw</source>
        <translation>Giai đoạn hàm trên</translation>
    </message>
    <message>
        <source>Step of the lower jaw</source>
        <translation>Giai đoạn hàm dưới</translation>
    </message>
    <message>
        <source>Both</source>
        <translation>Cả hai</translation>
    </message>
    <message>
        <source>Step of both jaws</source>
        <translation>Giai đoạn của cả hai hàm</translation>
    </message>
    <message>
        <source>&lt;</source>
        <translation>&lt;</translation>
    </message>
    <message>
        <source>Previous step of both jaws</source>
        <translation>Giai đoạn trước của cả hai hàm</translation>
    </message>
    <message>
        <source>&gt;</source>
        <translation>&gt;</translation>
    </message>
    <message>
        <source>Next step of both jaws</source>
        <translation>Giai đoạn sau của cả hai hàm</translation>
    </message>
    <message>
        <source>Add row</source>
        <translation>Thêm hàng</translation>
    </message>
    <message>
        <source>Add a step in which no tooth moves</source>
        <translation>Thêm một giai đoạn không có răng nào dịch chuyển</translation>
    </message>
    <message>
        <source>Remove empty</source>
        <translation>Xóa hàng trống</translation>
    </message>
    <message>
        <source>Remove the last steps, in which no tooth moves</source>
        <translation>Xóa các giai đoạn cuối không có răng nào dịch chuyển</translation>
    </message>
    <message>
        <source>Calculate stripping</source>
        <translation>Tính mài kẽ</translation>
    </message>
    <message>
        <source>Measure all contacts in all steps</source>
        <translation>Đo mọi tiếp xúc ở mọi giai đoạn</translation>
    </message>
    <message>
        <source>Build</source>
        <translation>Dựng</translation>
    </message>
    <message>
        <source>Build Aligners</source>
        <translation>Dựng các mẫu khay</translation>
    </message>
    <message>
        <source>Save and generate PDF</source>
        <translation>Lưu và tạo PDF</translation>
    </message>
    <message>
        <source>Save as ZEV</source>
        <translation>Lưu thành ZEV</translation>
    </message>
    <message>
        <source>Save PDF file as</source>
        <translation>Lưu tệp PDF thành</translation>
    </message>
    <message>
        <source>PDF file (*.pdf)</source>
        <translation>Tệp PDF (*.pdf)</translation>
    </message>
    <message>
        <source>_diagram.pdf</source>
        <translation>_diagram.pdf</translation>
    </message>
    <message>
        <source>Save model file as</source>
        <translation>Lưu tệp mẫu thành</translation>
    </message>
    <message>
        <source>Model file (*.zev)</source>
        <translation>Tệp mẫu (*.zev)</translation>
    </message>
    <message>
        <source>_working_copy.zev</source>
        <translation>_working_copy.zev</translation>
    </message>
    <message>
        <source>Saving error</source>
        <translation>Lỗi lưu</translation>
    </message>
    <message>
        <source>Error during saving model file</source>
        <translation>Lỗi khi lưu tệp mẫu</translation>
    </message>
    <message>
        <source>No tooth of the upper jaw moves in these steps: %1.</source>
        <translation>Không có răng nào của hàm trên dịch chuyển trong các giai đoạn này: %1.</translation>
    </message>
    <message>
        <source>No tooth of the lower jaw moves in these steps: %1.</source>
        <translation>Không có răng nào của hàm dưới dịch chuyển trong các giai đoạn này: %1.</translation>
    </message>
    <message>
        <source>%1 in step %2</source>
        <translation>%1 ở giai đoạn %2</translation>
    </message>
    <message>
        <source>These teeth move or turn by more than the limits of a step: %1.</source>
        <translation>Các răng này dịch chuyển hoặc xoay quá giới hạn của một giai đoạn: %1.</translation>
    </message>
    <message>
        <source>These teeth move into a tooth that wasn&apos;t cut out, or into gum, and their models lack that part: %1. Move them less far, or make the set-up anew and cut out that tooth too.</source>
        <translation>Các răng này di chuyển vào một răng chưa được cắt rời hoặc vào nướu, và mô hình của chúng thiếu phần đó: %1. Hãy di chuyển chúng ít hơn, hoặc tạo lại set-up và cắt rời cả răng đó.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::BondingTab</name>
    <message>
        <source>The brackets of these teeth are of an unknown library: %1.</source>
        <translation>Mắc cài của các răng này thuộc thư viện không xác định: %1.</translation>
    </message>
    <message>
        <source>This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.</source>
        <translation>Tệp này không có mắc cài. Hãy mở một hồ sơ (.zev) có mắc cài đã đặt trên răng.</translation>
    </message>
    <message>
        <source>The brackets of these teeth are not accepted: %1.</source>
        <translation>Mắc cài của các răng này chưa được chấp nhận: %1.</translation>
    </message>
    <message>
        <source>The brackets of these teeth have no place and are left out: %1. To have them too, open a study in which they stand on their teeth.</source>
        <translation>Mắc cài của các răng này không có vị trí nên bị bỏ qua: %1. Để có cả chúng, hãy mở một hồ sơ trong đó chúng nằm trên răng của mình.</translation>
    </message>
    <message>
        <source>The upper jaw has no brackets.</source>
        <translation>Hàm trên không có mắc cài.</translation>
    </message>
    <message>
        <source>The lower jaw has no brackets.</source>
        <translation>Hàm dưới không có mắc cài.</translation>
    </message>
    <message>
        <source>The brackets of these teeth aren&apos;t on the model: %1.</source>
        <translation>Mắc cài của các răng này không có trên mẫu hàm: %1.</translation>
    </message>
    <message>
        <source>The brackets are part of the models already. Open the study (.zev) in which they are set on the teeth.</source>
        <translation>Mắc cài đã là một phần của các mẫu hàm. Hãy mở hồ sơ (.zev) có mắc cài đặt trên răng.</translation>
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
        <translation>Các đối tượng của ca; mục được đánh dấu sẽ hiện</translation>
    </message>
    <message>
        <source>Lets you look through the chosen object</source>
        <translation>Cho phép nhìn xuyên qua vật thể đã chọn</translation>
    </message>
    <message>
        <source>Transparency</source>
        <translation>Độ trong suốt</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByContourToolsTab</name>
    <message>
        <source>Contour</source>
        <translation>Đường viền</translation>
    </message>
    <message>
        <source>Brush</source>
        <translation>Cọ</translation>
    </message>
    <message>
        <source>Mark area by Brush</source>
        <translation>Chọn vùng bằng cọ</translation>
    </message>
    <message>
        <source>Set brush Width</source>
        <translation>Đặt độ rộng cọ</translation>
    </message>
    <message>
        <source>Brush size:</source>
        <translation>Cỡ cọ:</translation>
    </message>
    <message>
        <source>Cancel Selection</source>
        <translation>Bỏ chọn</translation>
    </message>
    <message>
        <source>Reverse Selection</source>
        <translation>Đảo vùng chọn</translation>
    </message>
    <message>
        <source>Cut off Selected</source>
        <translation>Cắt bỏ vùng chọn</translation>
    </message>
    <message>
        <source>3D mesh
optimization</source>
        <translation>Tối ưu
lưới 3D</translation>
    </message>
    <message>
        <source>Reduce the number of triangles</source>
        <translation>Giảm số tam giác</translation>
    </message>
    <message>
        <source>Remove small not connected Objects</source>
        <translation>Xóa các đối tượng nhỏ rời rạc</translation>
    </message>
    <message>
        <source>Align Edges</source>
        <translation>Làm đều mép</translation>
    </message>
    <message>
        <source>Fill small Holes</source>
        <translation>Lấp lỗ nhỏ</translation>
    </message>
    <message>
        <source> 
 
Auto
remove
trash
 
 </source>
        <translation> 
 
Tự động
dọn
mảnh vụn
 
 </translation>
    </message>
    <message>
        <source>Remove small objects, fill small holes and align edges</source>
        <translation>Xóa đối tượng nhỏ, lấp lỗ nhỏ và làm đều mép</translation>
    </message>
    <message>
        <source>Filling small holes...</source>
        <translation>Đang lấp lỗ nhỏ...</translation>
    </message>
    <message>
        <source>Align edges...</source>
        <translation>Đang làm đều mép...</translation>
    </message>
    <message>
        <source>Right-click points on the scan around what is to stay, and close the line by a double right click</source>
        <translation>Nhấp chuột phải lên bản quét, quanh phần cần giữ, và khép đường bằng cách nhấp đúp chuột phải</translation>
    </message>
    <message>
        <source>Nothing is selected on the chosen jaws that could be cut off. Close a contour by a double right click.</source>
        <translation>Trên các hàm đã chọn không có gì được chọn để cắt bỏ. Hãy đóng đường viền bằng cách nhấp đúp chuột phải.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CutByPlaneToolsTab</name>
    <message>
        <source>Models Backplane Position</source>
        <translation>Vị trí mặt phẳng sau</translation>
    </message>
    <message>
        <source>Cut by Backplane</source>
        <translation>Cắt bằng mặt phẳng sau</translation>
    </message>
    <message>
        <source>Upper model Base plane Position</source>
        <translation>Vị trí mặt phẳng đế của mẫu hàm trên</translation>
    </message>
    <message>
        <source>Cut by upper model Base plane</source>
        <translation>Cắt bằng mặt phẳng đế của mẫu hàm trên</translation>
    </message>
    <message>
        <source>Lower model Base plane Position</source>
        <translation>Vị trí mặt phẳng đế của mẫu hàm dưới</translation>
    </message>
    <message>
        <source>Cut by lower model Base plane</source>
        <translation>Cắt bằng mặt phẳng đế của mẫu hàm dưới</translation>
    </message>
    <message>
        <source>Cut by All planes</source>
        <translation>Cắt bằng mọi mặt phẳng</translation>
    </message>
    <message>
        <source>Models Backplane Rotation</source>
        <translation>Xoay mặt phẳng sau</translation>
    </message>
    <message>
        <source>Upper / Lower models Base planes Inclination</source>
        <translation>Độ nghiêng mặt phẳng đế trên và dưới</translation>
    </message>
    <message>
        <source>Rotations</source>
        <translation>Xoay</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Cắt</translation>
    </message>
    <message>
        <source>Cut away the other side</source>
        <translation>Cắt bỏ phía bên kia</translation>
    </message>
    <message>
        <source>Cutting by red plane...</source>
        <translation>Đang cắt bằng mặt phẳng đỏ...</translation>
    </message>
    <message>
        <source>Cutting by blue plane...</source>
        <translation>Đang cắt bằng mặt phẳng xanh dương...</translation>
    </message>
    <message>
        <source>Cutting by green plane...</source>
        <translation>Đang cắt bằng mặt phẳng xanh lá...</translation>
    </message>
    <message>
        <source>A double click puts the plane straight again</source>
        <translation>Nhấp đúp để đưa mặt phẳng về thẳng</translation>
    </message>
    <message>
        <source>Cutting by all planes...</source>
        <translation>Đang cắt theo tất cả mặt phẳng...</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::CuttingToolTab</name>
    <message>
        <source>Cut</source>
        <translation>Cắt</translation>
    </message>
    <message>
        <source>Cut model</source>
        <translation>Cắt mẫu</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportJigsIpaTab</name>
    <message>
        <source>Upper JIGS</source>
        <translation>JIGS hàm trên</translation>
    </message>
    <message>
        <source>Name of the file of the upper wafer</source>
        <translation>Tên tệp JIGS hàm trên</translation>
    </message>
    <message>
        <source>Lower JIGS</source>
        <translation>JIGS hàm dưới</translation>
    </message>
    <message>
        <source>Name of the file of the lower wafer</source>
        <translation>Tên tệp JIGS hàm dưới</translation>
    </message>
    <message>
        <source>XML report</source>
        <translation>Báo cáo XML</translation>
    </message>
    <message>
        <source>Name of the file that lists the brackets</source>
        <translation>Tên tệp liệt kê các mắc cài</translation>
    </message>
    <message>
        <source>Export JIGS</source>
        <translation>Xuất JIGS</translation>
    </message>
    <message>
        <source>Write the wafers and the report</source>
        <translation>Ghi JIGS và báo cáo</translation>
    </message>
    <message>
        <source>The files go to this folder:</source>
        <translation>Các tệp sẽ được ghi vào thư mục này:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is no plain name of a file.</source>
        <translation>&quot;%1&quot; không phải tên tệp đơn thuần.</translation>
    </message>
    <message>
        <source>Two files would be named &quot;%1&quot;.</source>
        <translation>Hai tệp sẽ cùng tên &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>These files are there already. Replace them?</source>
        <translation>Các tệp này đã có. Thay thế chúng?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Lỗi khi xuất tệp</translation>
    </message>
    <message>
        <source>There is no wafer yet: only the report has been written.</source>
        <translation>Chưa có JIGS: chỉ ghi báo cáo.</translation>
    </message>
    <message>
        <source>The files have been written to this folder:</source>
        <translation>Các tệp đã được ghi vào thư mục này:</translation>
    </message>
    <message>
        <source>Folder...</source>
        <translation>Thư mục...</translation>
    </message>
    <message>
        <source>Choose another folder for the files</source>
        <translation>Chọn thư mục khác cho các tệp</translation>
    </message>
    <message>
        <source>The upper jaw has no wafer for its brackets as they are now.</source>
        <translation>Hàm trên chưa có JIGS cho các mắc cài như hiện tại.</translation>
    </message>
    <message>
        <source>The lower jaw has no wafer for its brackets as they are now.</source>
        <translation>Hàm dưới chưa có JIGS cho các mắc cài như hiện tại.</translation>
    </message>
    <message>
        <source>The file &quot;%1&quot; in the folder doesn&apos;t fit them.</source>
        <translation>Tệp &quot;%1&quot; trong thư mục không khớp với chúng.</translation>
    </message>
    <message>
        <source>These are of brackets that have changed since, and will be deleted:</source>
        <translation>Các tệp này thuộc về những mắc cài đã thay đổi từ đó và sẽ bị xóa:</translation>
    </message>
    <message>
        <source>This file is outdated, but can&apos;t be deleted:</source>
        <translation>Tệp này đã lỗi thời nhưng không thể xóa:</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportPrintingsTab</name>
    <message>
        <source>Exporting STL file...</source>
        <translation>Đang xuất tệp STL...</translation>
    </message>
    <message>
        <source>Upper model</source>
        <translation>Mẫu hàm trên</translation>
    </message>
    <message>
        <source>Name of Upper Model for upload</source>
        <translation>Tên mẫu hàm trên để tải lên</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Mẫu hàm dưới</translation>
    </message>
    <message>
        <source>Name of Lower Model for upload</source>
        <translation>Tên mẫu hàm dưới để tải lên</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Tải mẫu lên</translation>
    </message>
    <message>
        <source>Upload models for Conversion</source>
        <translation>Tải mẫu lên để chuyển đổi</translation>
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
Ca
mới
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Bắt đầu ca mới</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Không có mẫu nào để tải lên.</translation>
    </message>
    <message>
        <source>Please give each model a name.</source>
        <translation>Hãy đặt tên cho từng mẫu.</translation>
    </message>
    <message>
        <source>Please confirm that you would like to upload %1 models: %2</source>
        <translation>Hãy xác nhận bạn muốn tải lên %1 mẫu: %2</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Lỗi khi xuất tệp</translation>
    </message>
    <message>
        <source>Upload the models, and go on with them as diagnostic models</source>
        <translation>Tải mẫu lên và tiếp tục với chúng như mẫu chẩn đoán</translation>
    </message>
    <message>
        <source>The label on &quot;%1&quot; still says &quot;%2&quot;. Cut the text once more to change it.</source>
        <translation>Trên &quot;%1&quot; vẫn ghi &quot;%2&quot;. Để thay đổi, hãy lùi lại một bước và khắc chữ lần nữa.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: there was no room for a cavity behind its walls.</source>
        <translation>&quot;%1&quot; không rỗng: phía sau thành không có chỗ cho khoang rỗng.</translation>
    </message>
    <message>
        <source>The text &quot;%2&quot; isn&apos;t cut into &quot;%1&quot;.</source>
        <translation>Chữ &quot;%2&quot; chưa được khắc lên &quot;%1&quot;.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; came with a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>&quot;%1&quot; đã có sẵn chữ, nên chữ &quot;%2&quot; không được khắc vào.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; is hollow, and has no drain hole.</source>
        <translation>&quot;%1&quot; rỗng và không có lỗ thoát.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; isn&apos;t hollow: behind its wall there was no room for a drain hole.</source>
        <translation>&quot;%1&quot; không rỗng: phía sau thành không có chỗ cho lỗ thoát.</translation>
    </message>
    <message>
        <source>Earlier models with this barcode are in the upload folder, and stay there:</source>
        <translation>Trong thư mục &quot;upload&quot; có các mô hình trước đó mang mã vạch này, và chúng vẫn ở lại đó:</translation>
    </message>
    <message>
        <source>Uploaded already, and not changed since:</source>
        <translation>Đã tải lên và không thay đổi từ đó:</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no room for a label, so the text &quot;%2&quot; isn&apos;t cut into it.</source>
        <translation>&quot;%1&quot; không có chỗ cho chữ, nên chữ &quot;%2&quot; không được khắc vào.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ExportZEVTab</name>
    <message>
        <source>Model name</source>
        <translation>Tên mẫu</translation>
    </message>
    <message>
        <source>Name model for upload</source>
        <translation>Tên mẫu để tải lên</translation>
    </message>
    <message>
        <source>Upload models</source>
        <translation>Tải mẫu lên</translation>
    </message>
    <message>
        <source>Upload the case for production</source>
        <translation>Tải ca lên để sản xuất</translation>
    </message>
    <message>
        <source> 
New
case
 </source>
        <translation> 
Ca
mới
 </translation>
    </message>
    <message>
        <source>Begin a new case</source>
        <translation>Bắt đầu ca mới</translation>
    </message>
    <message>
        <source>%1 already exists. It may hold another case.
Do you want to replace it?</source>
        <translation>%1 đã tồn tại và có thể chứa ca khác.
Bạn có muốn thay thế không?</translation>
    </message>
    <message>
        <source>Error during file export</source>
        <translation>Lỗi khi xuất tệp</translation>
    </message>
    <message>
        <source>There is no model to upload.</source>
        <translation>Không có mẫu nào để tải lên.</translation>
    </message>
    <message>
        <source>This case is already uploaded.</source>
        <translation>Ca này đã được tải lên.</translation>
    </message>
    <message>
        <source>Do you want to upload the case all the same?</source>
        <translation>Bạn vẫn muốn tải ca lên chứ?</translation>
    </message>
    <message>
        <source>Please give the model a name.</source>
        <translation>Vui lòng đặt tên cho mẫu.</translation>
    </message>
    <message>
        <source>To cut the teeth out anew, go on from step %1 once more.</source>
        <translation>Để cắt rời răng lần nữa, hãy đi tiếp một lần nữa từ bước %1.</translation>
    </message>
    <message>
        <source>&quot;%1&quot; has no base, but the other jaw has one.</source>
        <translation>&quot;%1&quot; chưa có đế, nhưng hàm kia đã có.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base. Click &apos;Segmentation&apos; in step %2 to cut its teeth out anew.</source>
        <translation>Trong Mẫu B, &quot;%1&quot; chưa có đế mới. Hãy nhấp &quot;Phân tách&quot; ở bước %2 để cắt rời răng của nó lần nữa.</translation>
    </message>
    <message>
        <source>The teeth of Model B aren&apos;t cut out any more. Click &apos;Segmentation&apos; in step %1 to cut them out anew.</source>
        <translation>Răng của Mẫu B không còn được cắt rời. Hãy nhấp &quot;Phân tách&quot; ở bước %1 để cắt rời chúng lần nữa.</translation>
    </message>
    <message>
        <source>In Model B, &quot;%1&quot; doesn&apos;t have its new base.</source>
        <translation>Trong Mẫu B, &quot;%1&quot; chưa có đế mới.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::FilePickerToolTab</name>
    <message>
        <source>Upper model</source>
        <translation>Mẫu hàm trên</translation>
    </message>
    <message>
        <source>Lower model</source>
        <translation>Mẫu hàm dưới</translation>
    </message>
    <message>
        <source>STL (*.stl *.STL)</source>
        <translation>STL (*.stl *.STL)</translation>
    </message>
    <message>
        <source>Load</source>
        <translation>Nạp</translation>
    </message>
    <message>
        <source>Load both models</source>
        <translation>Nạp cả hai mẫu</translation>
    </message>
    <message>
        <source>Choose file...</source>
        <translation>Chọn tệp...</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Tệp</translation>
    </message>
    <message>
        <source>Select files please!</source>
        <translation>Hãy chọn các tệp!</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ImportSTLTab</name>
    <message>
        <source>Barcode of the case</source>
        <translation>Mã vạch của ca</translation>
    </message>
    <message>
        <source>Barcode</source>
        <translation>Mã vạch</translation>
    </message>
    <message>
        <source>Access to Conversions</source>
        <translation>Truy cập bản chuyển đổi</translation>
    </message>
    <message>
        <source>About</source>
        <translation>Giới thiệu</translation>
    </message>
    <message>
        <source>Hints On/Off</source>
        <translation>Bật/tắt gợi ý</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Tự động</translation>
    </message>
    <message>
        <source>Auto mode On/Off</source>
        <translation>Bật/tắt chế độ tự động</translation>
    </message>
    <message>
        <source>Cfg</source>
        <translation>Cài đặt</translation>
    </message>
    <message>
        <source>Auto mode configuration</source>
        <translation>Cấu hình chế độ tự động</translation>
    </message>
    <message>
        <source>Video</source>
        <translation>Video</translation>
    </message>
    <message>
        <source>Video Tutorial</source>
        <translation>Video hướng dẫn</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Lỗi</translation>
    </message>
    <message>
        <source>Please set barcode first!</source>
        <translation>Hãy nhập mã vạch trước!</translation>
    </message>
    <message>
        <source>A barcode was scanned while a window came or went, and wasn&apos;t read whole. Please scan it once more.</source>
        <translation>Một mã vạch được quét khi một cửa sổ đang mở hoặc đóng nên không được đọc đủ. Vui lòng quét lại.</translation>
    </message>
    <message>
        <source>The barcode &quot;%1&quot; was scanned, but there is no field for it in this work.</source>
        <translation>Đã quét mã vạch &quot;%1&quot;, nhưng công việc này không có ô cho mã đó.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::LoadBracketIpaTab</name>
    <message>
        <source>The libraries of the bracket catalogue</source>
        <translation>Các thư viện của danh mục mắc cài</translation>
    </message>
    <message>
        <source>Put on selected set</source>
        <translation>Gắn bộ đã chọn</translation>
    </message>
    <message>
        <source>Put the brackets of the selected library on all teeth</source>
        <translation>Gắn mắc cài của thư viện đã chọn lên mọi răng</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::MeasurementsTab</name>
    <message>
        <source>Segmentation</source>
        <translation>Phân đoạn</translation>
    </message>
    <message>
        <source>&quot;Yes&quot; brings the contours back, to cut the teeth out anew.
&quot;No&quot; keeps the teeth as they are.</source>
        <translation>&quot;Có&quot; đưa các đường viền trở lại để cắt rời răng lần nữa.
&quot;Không&quot; giữ nguyên các răng.</translation>
    </message>
    <message>
        <source>The jaws have changed since the segmentation was begun.</source>
        <translation>Các hàm đã thay đổi từ khi bắt đầu phân đoạn.</translation>
    </message>
    <message>
        <source>The marks of these teeth have changed since they were cut out: %1.</source>
        <translation>Điểm đánh dấu của các răng này đã thay đổi từ khi chúng được cắt rời: %1.</translation>
    </message>
    <message>
        <source>The teeth came cut out, without contours to cut them anew, so they stay as they are.</source>
        <translation>Các răng đã được cắt rời từ trước, không có đường viền để cắt lại, nên chúng được giữ nguyên.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ModelGenerationThermalTab</name>
    <message>
        <source>Create thermal model</source>
        <translation>Tạo mẫu ép nhiệt</translation>
    </message>
    <message>
        <source>Unite each jaw with its brackets</source>
        <translation>Hợp nhất mỗi hàm với mắc cài của nó</translation>
    </message>
    <message>
        <source>Are they to be printed too?</source>
        <translation>Có in cả chúng không?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::OcclusionTab</name>
    <message>
        <source>Slide models to first teeth&apos;s contact</source>
        <translation>Trượt mẫu đến điểm chạm răng đầu tiên</translation>
    </message>
    <message>
        <source>Prevent interference</source>
        <translation>Tránh giao nhau</translation>
    </message>
    <message>
        <source>Current minimal distance between teeth of Upper and Lower jaw</source>
        <translation>Khoảng cách nhỏ nhất giữa răng hàm trên và hàm dưới</translation>
    </message>
    <message>
        <source>Minimal distance</source>
        <translation>Khoảng cách nhỏ nhất</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PlaneSectionsToolsTab</name>
    <message>
        <source>Test</source>
        <translation>Thử</translation>
    </message>
    <message>
        <source>Calculate the sections</source>
        <translation>Tính các mặt cắt</translation>
    </message>
    <message>
        <source>Left - Right</source>
        <translation>Trái - Phải</translation>
    </message>
    <message>
        <source>Front - Back</source>
        <translation>Trước - Sau</translation>
    </message>
    <message>
        <source>Top - Down</source>
        <translation>Trên - Dưới</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::PrintTab</name>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s right.</source>
        <translation>Mặt phẳng sau cắt vào một răng của &quot;%1&quot; ở bên phải bệnh nhân.</translation>
    </message>
    <message>
        <source>The back plane cuts a tooth of &quot;%1&quot;, on the patient&apos;s left.</source>
        <translation>Mặt phẳng sau cắt vào một răng của &quot;%1&quot; ở bên trái bệnh nhân.</translation>
    </message>
    <message>
        <source>Work by hand would be lost</source>
        <translation>Phần làm thủ công sẽ bị mất</translation>
    </message>
    <message>
        <source>This is done anew on &quot;%1&quot; as it was before, and so is what the steps behind this one have done since. What you have changed by hand since can&apos;t be done again and would be lost. Do you want to go on?</source>
        <translation>Bước này bắt đầu lại với &quot;%1&quot; như trước đó, rồi những gì các bước sau đã làm sẽ được lặp lại. Những gì bạn đã sửa bằng tay từ đó đến nay không lặp lại được và sẽ mất.
Bạn có muốn tiếp tục không?</translation>
    </message>
    <message>
        <source>What is marked in step %1 isn&apos;t cut off, and would stay on the models.</source>
        <translation>Phần đã đánh dấu ở bước %1 chưa được cắt bỏ và sẽ còn lại trên các mô hình.</translation>
    </message>
    <message>
        <source>Do you want to go on?</source>
        <translation>Bạn có muốn tiếp tục không?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToolTab</name>
    <message>
        <source>There is not enough memory.</source>
        <translation>Không đủ bộ nhớ.</translation>
    </message>
    <message>
        <source>%1 has failed.</source>
        <translation>Không thành công: %1.</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Lỗi</translation>
    </message>
    <message>
        <source>Step %1 was changed after &quot;%2&quot; was pressed. Press it once more, or the models stay as they are.</source>
        <translation>Bước %1 đã được thay đổi sau khi nhấn &quot;%2&quot;. Hãy nhấn lần nữa, nếu không các mô hình vẫn giữ nguyên.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the bases, so the models keep them whole.</source>
        <translation>Bước %1 chưa cắt đế, nên các mô hình giữ nguyên toàn bộ đế.</translation>
    </message>
    <message>
        <source>The program can close the teeth where their scan ends. Do you want to go on without the missing parts?</source>
        <translation>Chương trình có thể khép kín các răng tại chỗ bản quét của chúng kết thúc. Bạn có muốn tiếp tục mà không có các phần bị thiếu không?</translation>
    </message>
    <message>
        <source>&quot;%2&quot; has failed as step %1 is set now, so the models are as they were before. Change the step and press it once more, or go on with them.</source>
        <translation>&quot;%2&quot; không thành công với thiết lập hiện tại của bước %1, nên các mô hình vẫn như trước. Hãy thay đổi bước đó rồi nhấn lần nữa, hoặc tiếp tục với chúng.</translation>
    </message>
    <message>
        <source>Step %1 hasn&apos;t cut the base of &quot;%2&quot;, so this model keeps it whole.</source>
        <translation>Bước %1 chưa cắt đế của &quot;%2&quot;, nên mô hình này giữ nguyên toàn bộ đế.</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::ToothSegmentationTab</name>
    <message>
        <source>Contour</source>
        <translation>Đường viền</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Cắt</translation>
    </message>
    <message>
        <source>Cones</source>
        <translation>Chóp nón</translation>
    </message>
    <message>
        <source>Correct the contours of the teeth</source>
        <translation>Sửa đường viền của các răng</translation>
    </message>
    <message>
        <source>Part teeth that hang together</source>
        <translation>Tách các răng dính nhau</translation>
    </message>
    <message>
        <source>Segmentation</source>
        <translation>Phân tách</translation>
    </message>
    <message>
        <source>Cut every tooth out along its contour</source>
        <translation>Cắt rời từng răng theo đường viền</translation>
    </message>
    <message>
        <source>Cut through the model along the yellow contour</source>
        <translation>Cắt mẫu theo đường viền vàng</translation>
    </message>
    <message>
        <source>Clear contour</source>
        <translation>Xóa viền</translation>
    </message>
    <message>
        <source>Forget the yellow contour</source>
        <translation>Bỏ đường viền vàng</translation>
    </message>
    <message>
        <source>Remove
small objects</source>
        <translation>Xóa đối
tượng nhỏ</translation>
    </message>
    <message>
        <source>Remove the parts that were cut off</source>
        <translation>Xóa các phần đã bị cắt rời</translation>
    </message>
    <message>
        <source>Preparing contours...</source>
        <translation>Đang chuẩn bị đường viền...</translation>
    </message>
    <message>
        <source>Warning</source>
        <translation>Cảnh báo</translation>
    </message>
    <message>
        <source>A cone closes each tooth that is cut out, in place of its root. Drag the axis of the chosen tooth to tilt it.</source>
        <translation>Một chóp nón bịt kín mỗi răng được cắt rời, thay cho chân răng. Kéo trục của răng đã chọn để nghiêng nó.</translation>
    </message>
    <message>
        <source>No tooth has a contour, so none can be cut out.</source>
        <translation>Chưa răng nào có đường viền nên không thể tách răng nào.</translation>
    </message>
    <message>
        <source>Go back one step and mark the teeth, or straight to the last step to export the case without separate teeth.</source>
        <translation>Hãy lùi lại một bước và đánh dấu răng, hoặc đến thẳng bước cuối để xuất ca mà không tách răng.</translation>
    </message>
    <message>
        <source>The teeth are cut out already.
Do you want their contours back, to correct them and cut the teeth out anew?</source>
        <translation>Răng đã được cắt rời.
Bạn có muốn đưa các đường viền của chúng trở lại để sửa và cắt rời răng lần nữa không?</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::TransformTab</name>
    <message>
        <source>Left/Right Inclination</source>
        <translation>Nghiêng trái/phải</translation>
    </message>
    <message>
        <source>Anterior/Posterior Rotation</source>
        <translation>Xoay trước/sau</translation>
    </message>
    <message>
        <source>Left/Right Rotation</source>
        <translation>Xoay trái/phải</translation>
    </message>
    <message>
        <source>Sagittal Movement</source>
        <translation>Dịch chuyển trước-sau</translation>
    </message>
    <message>
        <source>Transversal Movement</source>
        <translation>Dịch chuyển ngang</translation>
    </message>
    <message>
        <source>Up/Down Movement</source>
        <translation>Dịch chuyển lên/xuống</translation>
    </message>
    <message>
        <source>Auto view</source>
        <translation>Tự đổi góc</translation>
    </message>
    <message>
        <source>Auto View On/Off during Rotation/Transformation</source>
        <translation>Bật/tắt tự đổi góc nhìn khi xoay và dịch chuyển</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Xoay</translation>
    </message>
    <message>
        <source>Cancel Rotation/Translation</source>
        <translation>Hủy xoay/dịch chuyển</translation>
    </message>
    <message>
        <source>Apply Rotation/Translation</source>
        <translation>Áp dụng xoay/dịch chuyển</translation>
    </message>
    <message>
        <source>Transform</source>
        <translation>Dịch chuyển</translation>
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
        <translation>G
i
ữ
a

h
ế
t</translation>
    </message>
    <message>
        <source>Move both jaws to the center</source>
        <translation>Đưa cả hai hàm về giữa</translation>
    </message>
    <message>
        <source>C
e
n
t
e
r</source>
        <translation>G
i
ữ
a</translation>
    </message>
    <message>
        <source>Center both jaws along the chosen axis</source>
        <translation>Căn giữa cả hai hàm theo trục đã chọn</translation>
    </message>
    <message>
        <source>Fine steps along the chosen axis</source>
        <translation>Bước nhỏ theo trục đã chọn</translation>
    </message>
</context>
<context>
    <name>Kiru::Tabs::WaferGenerationIpaTab</name>
    <message>
        <source>Create JIGS</source>
        <translation>Tạo JIGS</translation>
    </message>
    <message>
        <source>Make a wafer with a jig for every accepted bracket</source>
        <translation>Tạo JIGS giữ mọi mắc cài đã được chấp nhận</translation>
    </message>
    <message>
        <source>The thickness of the wafer over the highest cusp, in millimetres</source>
        <translation>Độ dày của JIGS trên múi cao nhất, tính bằng milimét</translation>
    </message>
    <message>
        <source>Jig height</source>
        <translation>Chiều cao JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS...</source>
        <translation>Đang tạo JIGS...</translation>
    </message>
    <message>
        <source>JIGS</source>
        <translation>JIGS</translation>
    </message>
    <message>
        <source>Creating JIGS error</source>
        <translation>Lỗi tạo JIGS</translation>
    </message>
    <message>
        <source>Error during wafer with JIGS creation</source>
        <translation>Không thể tạo JIGS</translation>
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
        <translation>Phản hồi bất ngờ từ máy chủ SMTP:

</translation>
    </message>
    <message>
        <source>Failed to send message</source>
        <translation>Không gửi được thư</translation>
    </message>
    <message>
        <source>Message sent</source>
        <translation>Đã gửi thư</translation>
    </message>
</context>
<context>
    <name>Kiru::Utils::Updater</name>
    <message>
        <source>There is a newer version, %1, but the program that installs it doesn&apos;t start.</source>
        <translation>Có phiên bản mới hơn, %1, nhưng chương trình cài đặt nó không khởi động được.</translation>
    </message>
    <message>
        <source>It will be installed when you have closed Velmora.</source>
        <translation>Phiên bản này sẽ được cài đặt sau khi bạn đóng Velmora.</translation>
    </message>
</context>
<context>
    <name>Manipulator</name>
    <message>
        <source>degrees</source>
        <translation>độ</translation>
    </message>
    <message>
        <source>Rotation</source>
        <translation>Xoay</translation>
    </message>
    <message>
        <source>Translation</source>
        <translation>Dịch chuyển</translation>
    </message>
</context>
<context>
    <name>ModelFile</name>
    <message>
        <source>Unknown Kiru model file</source>
        <translation>Tệp mẫu Kiru không xác định</translation>
    </message>
    <message>
        <source>The model file is cut off.</source>
        <translation>Tệp mẫu bị cắt cụt.</translation>
    </message>
    <message>
        <source>The model file holds more triangles than a case can have.</source>
        <translation>Tệp mẫu có nhiều tam giác hơn mức một ca cho phép.</translation>
    </message>
</context>
<context>
    <name>QLabel</name>
    <message>
        <source>Mandible</source>
        <translation>Hàm dưới</translation>
    </message>
    <message>
        <source>Maxilla</source>
        <translation>Hàm trên</translation>
    </message>
    <message>
        <source>Lower cliped teeth</source>
        <translation>Răng dưới đã cắt</translation>
    </message>
    <message>
        <source>Upper cliped teeth</source>
        <translation>Răng trên đã cắt</translation>
    </message>
    <message>
        <source>Duplicate</source>
        <translation>Bản sao</translation>
    </message>
    <message>
        <source>Tooth 11</source>
        <translation>Răng 11</translation>
    </message>
    <message>
        <source>Tooth 12</source>
        <translation>Răng 12</translation>
    </message>
    <message>
        <source>Tooth 13</source>
        <translation>Răng 13</translation>
    </message>
    <message>
        <source>Tooth 14</source>
        <translation>Răng 14</translation>
    </message>
    <message>
        <source>Tooth 15</source>
        <translation>Răng 15</translation>
    </message>
    <message>
        <source>Tooth 16</source>
        <translation>Răng 16</translation>
    </message>
    <message>
        <source>Tooth 17</source>
        <translation>Răng 17</translation>
    </message>
    <message>
        <source>Tooth 18</source>
        <translation>Răng 18</translation>
    </message>
    <message>
        <source>Tooth 21</source>
        <translation>Răng 21</translation>
    </message>
    <message>
        <source>Tooth 22</source>
        <translation>Răng 22</translation>
    </message>
    <message>
        <source>Tooth 23</source>
        <translation>Răng 23</translation>
    </message>
    <message>
        <source>Tooth 24</source>
        <translation>Răng 24</translation>
    </message>
    <message>
        <source>Tooth 25</source>
        <translation>Răng 25</translation>
    </message>
    <message>
        <source>Tooth 26</source>
        <translation>Răng 26</translation>
    </message>
    <message>
        <source>Tooth 27</source>
        <translation>Răng 27</translation>
    </message>
    <message>
        <source>Tooth 28</source>
        <translation>Răng 28</translation>
    </message>
    <message>
        <source>Tooth 31</source>
        <translation>Răng 31</translation>
    </message>
    <message>
        <source>Tooth 32</source>
        <translation>Răng 32</translation>
    </message>
    <message>
        <source>Tooth 33</source>
        <translation>Răng 33</translation>
    </message>
    <message>
        <source>Tooth 34</source>
        <translation>Răng 34</translation>
    </message>
    <message>
        <source>Tooth 35</source>
        <translation>Răng 35</translation>
    </message>
    <message>
        <source>Tooth 36</source>
        <translation>Răng 36</translation>
    </message>
    <message>
        <source>Tooth 37</source>
        <translation>Răng 37</translation>
    </message>
    <message>
        <source>Tooth 38</source>
        <translation>Răng 38</translation>
    </message>
    <message>
        <source>Tooth 41</source>
        <translation>Răng 41</translation>
    </message>
    <message>
        <source>Tooth 42</source>
        <translation>Răng 42</translation>
    </message>
    <message>
        <source>Tooth 43</source>
        <translation>Răng 43</translation>
    </message>
    <message>
        <source>Tooth 44</source>
        <translation>Răng 44</translation>
    </message>
    <message>
        <source>Tooth 45</source>
        <translation>Răng 45</translation>
    </message>
    <message>
        <source>Tooth 46</source>
        <translation>Răng 46</translation>
    </message>
    <message>
        <source>Tooth 47</source>
        <translation>Răng 47</translation>
    </message>
    <message>
        <source>Tooth 48</source>
        <translation>Răng 48</translation>
    </message>
    <message>
        <source>Unknown tooth</source>
        <translation>Răng không xác định</translation>
    </message>
    <message>
        <source>Initial position</source>
        <translation>Vị trí ban đầu</translation>
    </message>
    <message>
        <source>Manual setup</source>
        <translation>Set-up thủ công</translation>
    </message>
    <message>
        <source>Set_Me_In_Settings</source>
        <translation>Set_Me_In_Settings</translation>
    </message>
    <message>
        <source>version</source>
        <translation>phiên bản</translation>
    </message>
    <message>
        <source>Blue</source>
        <translation>Xanh dương</translation>
    </message>
    <message>
        <source>Coral</source>
        <translation>San hô</translation>
    </message>
    <message>
        <source>Cyan</source>
        <translation>Xanh lơ</translation>
    </message>
    <message>
        <source>Grey</source>
        <translation>Xám</translation>
    </message>
    <message>
        <source>Green</source>
        <translation>Xanh lá</translation>
    </message>
    <message>
        <source>Lime</source>
        <translation>Xanh chanh</translation>
    </message>
    <message>
        <source>Magenta</source>
        <translation>Đỏ cánh sen</translation>
    </message>
    <message>
        <source>Maroon</source>
        <translation>Nâu đỏ</translation>
    </message>
    <message>
        <source>Navy</source>
        <translation>Xanh hải quân</translation>
    </message>
    <message>
        <source>Olive</source>
        <translation>Ô liu</translation>
    </message>
    <message>
        <source>Orange</source>
        <translation>Cam</translation>
    </message>
    <message>
        <source>Orchid</source>
        <translation>Hoa lan</translation>
    </message>
    <message>
        <source>Pink</source>
        <translation>Hồng</translation>
    </message>
    <message>
        <source>Plum</source>
        <translation>Mận</translation>
    </message>
    <message>
        <source>Purple</source>
        <translation>Tía</translation>
    </message>
    <message>
        <source>Red</source>
        <translation>Đỏ</translation>
    </message>
    <message>
        <source>Silver</source>
        <translation>Bạc</translation>
    </message>
    <message>
        <source>Tomato</source>
        <translation>Cà chua</translation>
    </message>
    <message>
        <source>Turquoise</source>
        <translation>Ngọc lam</translation>
    </message>
    <message>
        <source>Violet</source>
        <translation>Tím</translation>
    </message>
    <message>
        <source>Yellow</source>
        <translation>Vàng</translation>
    </message>
    <message>
        <source>White</source>
        <translation>Trắng</translation>
    </message>
    <message>
        <source>Load ZEV file</source>
        <translation>Tải tệp ZEV</translation>
    </message>
    <message>
        <source>Please load Your zev file from disc</source>
        <translation>Hãy tải tệp zev của bạn từ đĩa</translation>
    </message>
    <message>
        <source>Check if all brackets are accepted</source>
        <translation>Kiểm tra tất cả mắc cài đã được chấp nhận</translation>
    </message>
    <message>
        <source>Accepted bracket should be all green. If not accept them manualy.</source>
        <translation>Mắc cài được chấp nhận có màu xanh lá. Để dời một mắc cài, nhấp vào nó rồi kéo mũi tên hoặc vòng của nó; nếu nó đã được chấp nhận, trước hết hãy nhấn &quot;Chấp nhận mắc cài&quot; để mở khóa. Chấp nhận lại khi nó đã đúng chỗ.</translation>
    </message>
    <message>
        <source>Generation JIGS wafer</source>
        <translation>Tạo JIGS</translation>
    </message>
    <message>
        <source>Check IPA wafer</source>
        <translation>Kiểm tra JIGS</translation>
    </message>
    <message>
        <source>Please make sure that wafer is correct</source>
        <translation>Hãy kiểm tra xem JIGS đã đúng chưa</translation>
    </message>
    <message>
        <source>Export IPA wafer</source>
        <translation>Xuất JIGS</translation>
    </message>
    <message>
        <source>Please select folder and specify file names</source>
        <translation>Hãy chọn thư mục và đặt tên tệp</translation>
    </message>
    <message>
        <source>Configuration</source>
        <translation>Cấu hình</translation>
    </message>
    <message>
        <source>Check the model</source>
        <translation>Kiểm tra mẫu</translation>
    </message>
    <message>
        <source>Set proper occlusion</source>
        <translation>Đặt khớp cắn đúng</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set proper occlusion&lt;/u&gt;&lt;br&gt;Set required relation beween the jaws then close the distance between them if needed by Slide models button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Đặt khớp cắn đúng&lt;/u&gt;&lt;br&gt;Đặt tương quan hai hàm mong muốn, rồi nếu cần thì khép khoảng hở giữa chúng bằng nút &quot;Trượt mẫu đến điểm chạm răng đầu tiên&quot;&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;&lt;br&gt;Lưu bản làm việc bằng ctrl + S</translation>
    </message>
    <message>
        <source>Set position of Upper and Lower jaws In 3D space</source>
        <translation>Đặt vị trí hàm trên và hàm dưới trong không gian 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Đặt vị trí hàm trên và hàm dưới trong không gian 3D.&lt;/u&gt;&lt;br&gt;Nhìn từ phía trước, hàm trên phải nằm trên hàm dưới, răng cửa hướng về phía bạn và mặt nhai nằm ngang. Các bước sau phụ thuộc vào điều này, nhất là phần đế. Nếu một hàm đặt sai, bảng điều khiển sẽ cho biết cách xoay. Dấu tích giữ lại những gì bạn đã xoay và dịch chuyển, các ô bắt đầu lại từ 0; dấu chéo sẽ hủy chúng.&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;&lt;br&gt;Lưu bản làm việc bằng ctrl + S</translation>
    </message>
    <message>
        <source>Set the bases area</source>
        <translation>Đặt vùng của đế</translation>
    </message>
    <message>
        <source>Measurements</source>
        <translation>Đo đạc</translation>
    </message>
    <message>
        <source>Create of contours for teth segmentation</source>
        <translation>Tạo đường viền để phân tách răng</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create of contours for teth segmentation&lt;/u&gt;&lt;br&gt;contours are created automatically from points added in Step 6.&lt;br&gt;&lt;br&gt;Correction of not- correct contours :&lt;br&gt;-Choose Contour Tab, mark desired tooth on the diagram,&lt;br&gt;re-shape contour by dragging points on the model by Left Mouse Button&lt;br&gt;or&lt;br&gt;delete the contour by Remove button and click at least 4 points on planned contour(by Right Mouse Button) then click on Create button&lt;br&gt;&lt;br&gt;If teeth have holes around or brackets / wire connecting teeth is present use Cut tab to separate the teeth :&lt;br&gt;-create cut - contour by 1 - 3 click of Right Mouse Button(yellow contour appears) then click Cut button&lt;br&gt;if needed&lt;br&gt;use Remove Small Object button to delete unwanted cut off parts of the model&lt;br&gt;&lt;br&gt;Start segmentation&lt;br&gt;by Segmentation button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Tạo đường viền để phân tách răng&lt;/u&gt;&lt;br&gt;đường viền được tạo tự động từ các điểm đã thêm ở bước 6.&lt;br&gt;&lt;br&gt;Sửa các đường viền chưa đúng:&lt;br&gt;- Chọn thẻ &quot;Đường viền&quot; và răng cần sửa trên sơ đồ,&lt;br&gt;chỉnh đường viền bằng cách kéo các điểm trên mẫu bằng chuột trái&lt;br&gt;hoặc&lt;br&gt;xóa đường viền bằng nút &quot;Gỡ bỏ&quot;, nhấn ít nhất 4 điểm trên đường viền dự định (chuột phải), rồi nhấn &quot;Tạo&quot;&lt;br&gt;&lt;br&gt;Nếu quanh răng có lỗ, hoặc mắc cài hay dây nối các răng với nhau, hãy tách chúng bằng thẻ &quot;Cắt&quot;:&lt;br&gt;- tạo đường cắt bằng 1 - 3 lần nhấn chuột phải (hiện màu vàng), rồi nhấn &quot;Cắt&quot;&lt;br&gt;nếu cần&lt;br&gt;xóa các phần bị cắt không mong muốn bằng nút &quot;Xóa đối tượng nhỏ&quot;&lt;br&gt;&lt;br&gt;&quot;Chóp nón&quot;: Một chóp nón bịt kín mỗi răng được cắt rời, thay cho chân răng. Kéo trục của răng đã chọn để nghiêng nó.&lt;br&gt;&lt;br&gt;Bắt đầu phân tách&lt;br&gt;bằng nút &quot;Phân tách&quot;. Nhấp lần nữa sẽ đưa các đường viền trở lại.&lt;br&gt;&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;&lt;br&gt;Lưu bản làm việc bằng ctrl + S</translation>
    </message>
    <message>
        <source>Check objects</source>
        <translation>Kiểm tra các đối tượng</translation>
    </message>
    <message>
        <source>Please make sure that all object are correct</source>
        <translation>Hãy đảm bảo tất cả đối tượng đều đúng</translation>
    </message>
    <message>
        <source>Mark anatomical points on the model correction</source>
        <translation>Sửa các điểm giải phẫu trên mẫu</translation>
    </message>
    <message>
        <source>Convert models to stl files</source>
        <translation>Chuyển mẫu thành tệp stl</translation>
    </message>
    <message>
        <source>Start work with new case</source>
        <translation>Bắt đầu ca mới</translation>
    </message>
    <message>
        <source>Set the range of aligner&apos;s working models for 3D printing</source>
        <translation>Đặt phạm vi mẫu làm việc của khay để in 3D</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the range of aligner&apos;s working models for 3D printing&lt;/u&gt;&lt;br&gt;Set the upper and lower plane position by right mouse click then click &quot;Cut&quot; button.&lt;br&gt;Go to next step when ready</source>
        <translation>&lt;u&gt;Đặt phạm vi mẫu làm việc của khay để in 3D&lt;/u&gt;&lt;br&gt;Hai mặt phẳng đã được đề xuất. Nhấp chuột phải vào một hàm để dời mặt phẳng của hàm đó. Sau đó nhấn &quot;Cắt&quot;: chỉ chuyển sang bước tiếp theo thì không cắt, và mẫu không cắt tốn nhiều nhựa hơn hẳn.&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo</translation>
    </message>
    <message>
        <source>Mark working models by 3D text on the bases</source>
        <translation>Đánh dấu mẫu làm việc bằng chữ 3D trên đế</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark working models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for model identification.&lt;br&gt;Set sizeand depth of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;The subsequent models in the series will be marked with consecutive numbers automatically.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Đánh dấu mẫu làm việc bằng chữ 3D trên đế&lt;/u&gt;&lt;br&gt;Nhập chữ để nhận biết mẫu.&lt;br&gt;Đặt cỡ và độ sâu của chữ.&lt;br&gt;Chỉ vị trí của chữ bằng chuột phải.&lt;br&gt;Các mẫu tiếp theo trong loạt được đánh số tự động.&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.</translation>
    </message>
    <message>
        <source>Set the aligner parameters</source>
        <translation>Đặt thông số của khay</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the aligner parameters&lt;/u&gt;&lt;br&gt;Maximal distance of tooth movement and tooth rotation during one step.&lt;br&gt;Maximal planned IPR value.&lt;br&gt;Start steps creating by click on &quot;Create steps&quot; button or go to the next step.&lt;br&gt;Steps according to set parameters will be created. This can take some time.</source>
        <translation>&lt;u&gt;Đặt thông số của khay&lt;/u&gt;&lt;br&gt;Dịch chuyển và xoay răng tối đa trong một giai đoạn.&lt;br&gt;Giá trị IPR tối đa dự kiến.&lt;br&gt;Tạo các giai đoạn bằng nút &quot;Tạo giai đoạn&quot; hoặc chuyển sang bước tiếp theo.&lt;br&gt;Các giai đoạn được tạo theo thông số đã đặt. Việc này có thể mất một lúc.</translation>
    </message>
    <message>
        <source>Teeth movement adjustment</source>
        <translation>Điều chỉnh dịch chuyển răng</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set position of Upper and Lower jaws In 3D space.&lt;/u&gt;&lt;br&gt;This step is crucial for quality of some next steps like base adding.&lt;br&gt;Go to next step when ready.</source>
        <translation>&lt;u&gt;Đặt vị trí hàm trên và hàm dưới trong không gian 3D.&lt;/u&gt;&lt;br&gt;Nhìn từ phía trước, hàm trên phải nằm trên hàm dưới, răng cửa hướng về phía bạn và mặt nhai nằm ngang. Các bước sau phụ thuộc vào điều này, nhất là phần đế. Nếu một hàm đặt sai, bảng điều khiển sẽ cho biết cách xoay. Dấu tích giữ lại những gì bạn đã xoay và dịch chuyển, các ô bắt đầu lại từ 0; dấu chéo sẽ hủy chúng.&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.</translation>
    </message>
    <message>
        <source>Prepare the model for adding of bases</source>
        <translation>Chuẩn bị mẫu để thêm đế</translation>
    </message>
    <message>
        <source>Add bases to the model(s)</source>
        <translation>Thêm đế cho mẫu</translation>
    </message>
    <message>
        <source>&lt;u&gt;Add bases to the model(s)&lt;/u&gt;&lt;br&gt;Vertical red line shows direction of midline.&lt;br&gt;Two lines on the back of models show directions of bases which will be added.&lt;br&gt;If the lines are facing up (like teeth) Reverse base Direction tool has to be used.&lt;br&gt;Click &apos;Add form&apos;.&lt;br&gt;- visualize 3D mesh by &apos;W&apos; button&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(5 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Thêm đế cho mẫu&lt;/u&gt;&lt;br&gt;Đường đỏ thẳng đứng chỉ hướng của đường giữa.&lt;br&gt;Hai đường phía sau mẫu chỉ hướng của các đế sẽ được thêm.&lt;br&gt;Nếu các đường hướng lên (như răng), hãy dùng công cụ &quot;Đảo hướng&quot;.&lt;br&gt;Nhấn &quot;Thêm đế&quot;.&lt;br&gt;- phím &quot;W&quot; hiện lưới 3D&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;&lt;br&gt;Khi chế độ &quot;Tự động&quot; bật, các bước còn lại (5 - 9) có thể tự động thực hiện theo cấu hình.&lt;br&gt;&lt;br&gt;Hoặc đến thẳng bước 9 và tải mẫu lên để chuyển đổi mà không xử lý gì.</translation>
    </message>
    <message>
        <source>Cut by planes</source>
        <translation>Cắt bằng mặt phẳng</translation>
    </message>
    <message>
        <source>&lt;u&gt;Trim the bases according to your project&lt;/u&gt;&lt;br&gt;Set position of planes they will cut off unnecessary parts of models.&lt;br&gt;Cut by selected plane or by all planes at the same time.&lt;br&gt;Go to next step when ready.&lt;br&gt;</source>
        <translation>&lt;u&gt;Cắt gọt đế theo thiết kế của bạn&lt;/u&gt;&lt;br&gt;Đặt vị trí các mặt phẳng; chúng sẽ cắt bỏ phần thừa của mẫu.&lt;br&gt;Cắt bằng mặt phẳng đã chọn hoặc bằng tất cả cùng lúc: chỉ chuyển sang bước tiếp theo thì không cắt.&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;</translation>
    </message>
    <message>
        <source>Create hollow model</source>
        <translation>Tạo mẫu rỗng</translation>
    </message>
    <message>
        <source>Cut holes if Hollow models are creating</source>
        <translation>Khoét lỗ nếu tạo mẫu rỗng</translation>
    </message>
    <message>
        <source>Mark models by 3D text on the bases</source>
        <translation>Đánh dấu mẫu bằng chữ 3D trên đế</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark models by 3D text on the bases&lt;/u&gt;&lt;br&gt;Write proper text for each model.&lt;br&gt;Set size of the text.&lt;br&gt;Point the text location by right mouse click.&lt;br&gt;Click &apos;Cut text 3D&apos;. Go to next step when ready.</source>
        <translation>&lt;u&gt;Đánh dấu mẫu bằng chữ 3D trên đế&lt;/u&gt;&lt;br&gt;Nhập chữ phù hợp cho từng mẫu.&lt;br&gt;Đặt cỡ chữ.&lt;br&gt;Chỉ vị trí của chữ bằng chuột phải.&lt;br&gt;Nhấn &quot;Khắc chữ 3D&quot;. Khi sẵn sàng, chuyển sang bước tiếp theo.</translation>
    </message>
    <message>
        <source>Generation THERMAL model</source>
        <translation>Tạo mẫu THERMAL</translation>
    </message>
    <message>
        <source>Export thermal model</source>
        <translation>Xuất mẫu ép nhiệt</translation>
    </message>
    <message>
        <source>Please make sure that model is correct</source>
        <translation>Hãy đảm bảo mẫu đúng</translation>
    </message>
    <message>
        <source>Processed</source>
        <translation>Đã xử lý</translation>
    </message>
    <message>
        <source>Select by contour...</source>
        <translation>Đang chọn theo đường viền...</translation>
    </message>
    <message>
        <source>Tooth:</source>
        <translation>Răng:</translation>
    </message>
    <message>
        <source>Tooth: </source>
        <translation>Răng: </translation>
    </message>
    <message>
        <source>(Phantom)</source>
        <translation>(Ảo)</translation>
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
        <translation>Răng trước</translation>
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
        <translation>Chiều cao răng</translation>
    </message>
    <message>
        <source>Symetry</source>
        <translation>Đối xứng</translation>
    </message>
    <message>
        <source>PAR Index</source>
        <translation>Chỉ số PAR</translation>
    </message>
    <message>
        <source>Point to point</source>
        <translation>Điểm đến điểm</translation>
    </message>
    <message>
        <source>Segment</source>
        <translation>Đoạn thẳng</translation>
    </message>
    <message>
        <source>Segment Area</source>
        <translation>Diện tích đoạn</translation>
    </message>
    <message>
        <source>Angle</source>
        <translation>Góc</translation>
    </message>
    <message>
        <source>Point to plane</source>
        <translation>Điểm đến mặt phẳng</translation>
    </message>
    <message>
        <source>Reference point</source>
        <translation>Điểm tham chiếu</translation>
    </message>
    <message>
        <source>Overbite</source>
        <translation>Độ cắn phủ</translation>
    </message>
    <message>
        <source>Overjet</source>
        <translation>Độ cắn chìa</translation>
    </message>
    <message>
        <source>Guide</source>
        <translation>Đường dẫn hướng</translation>
    </message>
    <message>
        <source>Sagittal plane</source>
        <translation>Mặt phẳng đứng dọc</translation>
    </message>
    <message>
        <source>Frontal plane</source>
        <translation>Mặt phẳng đứng ngang</translation>
    </message>
    <message>
        <source>Horizontal plane</source>
        <translation>Mặt phẳng ngang</translation>
    </message>
    <message>
        <source>offset</source>
        <translation>độ lệch</translation>
    </message>
    <message>
        <source>Doctor interview</source>
        <translation>Bệnh sử</translation>
    </message>
    <message>
        <source>Diagnostic</source>
        <translation>Chẩn đoán</translation>
    </message>
    <message>
        <source>Object</source>
        <translation>Đối tượng</translation>
    </message>
    <message>
        <source>&lt;u&gt;Check the model&lt;/u&gt;&lt;br&gt;then&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Alternatively go to step 10 directly and upload models for conversions without any processing.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Kiểm tra mẫu&lt;/u&gt;&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;&lt;br&gt;Hoặc đến thẳng bước 10 và tải mẫu lên để chuyển đổi mà không xử lý gì.&lt;br&gt;&lt;br&gt;Lưu bản làm việc bằng ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Set the bases area&lt;/u&gt;&lt;br&gt;Set the position of upper and lower plane(right mouse click on upper model, optionally RMC on lower model) on the frontal view&lt;br&gt;Set the position of back plane(right mouse click on upper model or lower model) on the occlusal view&lt;br&gt;&lt;br&gt;&lt;u&gt;Create the bases&lt;/u&gt;&lt;br&gt;By &apos;Add base&apos; button.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Đặt vùng của đế&lt;/u&gt;&lt;br&gt;Đặt vị trí mặt phẳng trên và dưới ở hướng nhìn trước (nhấn chuột phải lên mẫu trên, tùy chọn cả mẫu dưới)&lt;br&gt;Đặt vị trí mặt phẳng sau ở hướng nhìn mặt nhai (nhấn chuột phải lên mẫu trên hoặc mẫu dưới)&lt;br&gt;&lt;br&gt;&lt;u&gt;Tạo đế&lt;/u&gt;&lt;br&gt;Bằng nút &quot;Thêm đế&quot;.&lt;br&gt;&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;&lt;br&gt;Lưu bản làm việc bằng ctrl + S</translation>
    </message>
    <message>
        <source>&lt;u&gt;Create hollow model&lt;/u&gt;&lt;br&gt;If the model is intended for 3D printing very useful option is to make it empty inside.&lt;br&gt;This can save significant amount of material during printing.&lt;br&gt;Set Thickness of the model [mm].&lt;br&gt;Click &apos;Create hollow&apos;.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(7 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Tạo mẫu rỗng&lt;/u&gt;&lt;br&gt;Nếu mẫu dùng để in 3D, làm rỗng bên trong rất hữu ích.&lt;br&gt;Cách này có thể tiết kiệm nhiều vật liệu khi in.&lt;br&gt;Đặt độ dày của mẫu [mm].&lt;br&gt;Nhấn &quot;Làm rỗng&quot;.&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;&lt;br&gt;Khi chế độ &quot;Tự động&quot; bật, các bước còn lại (7 - 9) có thể tự động thực hiện theo cấu hình.&lt;br&gt;&lt;br&gt;Hoặc đến thẳng bước 9 và tải mẫu lên để chuyển đổi mà không xử lý gì.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Cut holes if Hollow models are creating&lt;/u&gt;&lt;br&gt;The holes allow fluid to flow out during 3D printing. Holes should be located in bases below the&lt;br&gt;empty spaces inside.&lt;br&gt;Set radius and depth of holes.&lt;br&gt;Pick the positions of holes by right mouse clicks.&lt;br&gt;[Mark holes positions by right mouse clicks, move by drag and drop, delete by mouse + ctr]&lt;br&gt;Click &apos;Cut holes&apos; button.&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;When &apos;Auto mode&apos; is activated the rest of steps(8 - 9) can be done automatically according to configuration.&lt;br&gt;&lt;br&gt;Alternatively go to step 9 directly and upload models for conversions without next processing.</source>
        <translation>&lt;u&gt;Khoét lỗ nếu tạo mẫu rỗng&lt;/u&gt;&lt;br&gt;Các lỗ cho chất lỏng chảy ra khi in 3D. Chúng cần nằm ở đế, bên dưới các khoảng rỗng.&lt;br&gt;Đặt bán kính và độ sâu của lỗ.&lt;br&gt;Chỉ vị trí các lỗ bằng chuột phải.&lt;br&gt;[Lỗ: đánh dấu bằng chuột phải, kéo để di chuyển, xóa bằng chuột + ctrl]&lt;br&gt;Nhấn &quot;Khoét lỗ&quot;.&lt;br&gt;Khi sẵn sàng, chuyển sang bước tiếp theo.&lt;br&gt;&lt;br&gt;Khi chế độ &quot;Tự động&quot; bật, các bước còn lại (8 - 9) có thể tự động thực hiện theo cấu hình.&lt;br&gt;&lt;br&gt;Hoặc đến thẳng bước 9 và tải mẫu lên để chuyển đổi mà không xử lý gì.</translation>
    </message>
    <message>
        <source>Check thermal model</source>
        <translation>Kiểm tra mẫu ép nhiệt</translation>
    </message>
    <message>
        <source>&lt;u&gt;Download previously made conversions&lt;/u&gt;&lt;br&gt;Click on the cloud and log into your account.</source>
        <translation>&lt;u&gt;Tải về các bản chuyển đổi trước đây&lt;/u&gt;&lt;br&gt;Nhấp vào đám mây và đăng nhập tài khoản của bạn.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Production service&lt;/u&gt;&lt;br&gt;The uploader sends the files, and tells you when it has succeeded. Internet connection and pre paid credits are required.&lt;br&gt;Wait for the e-mail with the link to the conversions.</source>
        <translation>&lt;u&gt;Dịch vụ sản xuất&lt;/u&gt;&lt;br&gt;Trình tải lên gửi các tệp và báo cho bạn khi đã thành công. Cần có kết nối Internet và tín dụng trả trước.&lt;br&gt;Hãy chờ e-mail có liên kết đến các bản chuyển đổi.</translation>
    </message>
    <message>
        <source>Click &apos;Create JIGS&apos;. Only brackets that are accepted, and therefore green, get a jig.</source>
        <translation>JIGS là máng để in 3D, đưa các mắc cài vào đúng chỗ trên răng. Nhấn &quot;Tạo JIGS&quot;. Nó chỉ giữ các mắc cài đã được chấp nhận, tức là màu xanh lá.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough. A working copy can be opened in either list.&lt;br&gt;Go to the next step when ready.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;Ctrl + S saves a working copy in every step.</source>
        <translation>&lt;u&gt;Bắt đầu ca mới&lt;/u&gt;&lt;br&gt;Nhập mã vạch của ca.&lt;br&gt;Mở bản quét hàm trên trong danh sách trên và bản quét hàm dưới trong danh sách dưới. Một hàm là đủ. Bản sao làm việc có thể mở trong cả hai danh sách.&lt;br&gt;Chuyển sang bước tiếp theo khi đã sẵn sàng.&lt;br&gt;&lt;br&gt;&lt;u&gt;Cấu hình&lt;/u&gt;&lt;br&gt;Bóng đèn bật và tắt các gợi ý hiện ra khi chuột dừng trên một nút điều khiển.&lt;br&gt;Ctrl + S lưu bản sao làm việc ở mọi bước.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model&lt;/u&gt;&lt;br&gt;they will be used for teeth segmentation and analysis automatization.&lt;br&gt;The step can be skipped if model will not be used for automatic analysis or teeth segmentation in ZEV - Ortho software.&lt;br&gt;Use Right Mouse Button to mark the points, Left Mouse Button to rotate the model, Tab key to skip to the next tooth.&lt;br&gt;All teeth begin as missing(marked by red colour) until they are marked. Leave out a tooth that does not exist by Tab key. Double click on a marked tooth on the diagram makes it missing again.&lt;br&gt;Orange colour means that something speaks against the marks of the tooth : point at it on the diagram to see what.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Đánh dấu các điểm giải phẫu trên mẫu&lt;/u&gt;&lt;br&gt;Chúng phục vụ việc phân đoạn răng và phân tích tự động.&lt;br&gt;Nếu không cần cả hai, hãy đến thẳng bước cuối: không có dấu thì không thể tách răng.&lt;br&gt;Nhấp chuột phải để đánh dấu một điểm, kéo bằng nút trái để xoay mẫu, Tab chuyển sang răng tiếp theo.&lt;br&gt;Một răng được coi là mất, và có màu đỏ, cho đến khi được đánh dấu. Bỏ qua răng không có bằng Tab. Nhấp đúp vào một răng đã đánh dấu trên sơ đồ để nó lại thành răng mất.&lt;br&gt;Màu cam nghĩa là có điều gì đó không khớp với các điểm đánh dấu của răng: trỏ vào răng trên sơ đồ để xem đó là gì.&lt;br&gt;&lt;br&gt;Chuyển sang bước tiếp theo khi đã sẵn sàng.&lt;br&gt;&lt;br&gt;Ctrl + S lưu bản sao làm việc</translation>
    </message>
    <message>
        <source>&lt;u&gt;Mark anatomical points on the model correction&lt;/u&gt;&lt;br&gt;adjusting of anatomical points position added to “basic” type of model if necessary.&lt;br&gt;Model after segmentation allows to mark the points much more precise.&lt;br&gt;Drag and drop points of selected tooth by Left Mouse Button to adjust position, Tab key to skip to the next tooth.&lt;br&gt;Double click on a tooth on the diagram marks it as missing(red colour), or as present again.&lt;br&gt;&lt;br&gt;Go to next step when ready.&lt;br&gt;&lt;br&gt;Working copy save by ctrl + S</source>
        <translation>&lt;u&gt;Chỉnh các điểm giải phẫu&lt;/u&gt;&lt;br&gt;Điều chỉnh các điểm bạn đã đánh dấu trước đó, nếu cần.&lt;br&gt;Trên răng đã tách rời, việc này chính xác hơn nhiều.&lt;br&gt;Kéo các điểm của răng đã chọn bằng nút chuột trái. Tab chuyển sang răng tiếp theo.&lt;br&gt;Nhấp đúp vào một răng trên sơ đồ để đánh dấu là mất (màu đỏ), hoặc lại là có.&lt;br&gt;&lt;br&gt;Chuyển sang bước tiếp theo khi đã sẵn sàng.&lt;br&gt;&lt;br&gt;Ctrl + S lưu bản sao làm việc</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the case&lt;/u&gt;&lt;br&gt;Set the name of the case.&lt;br&gt;Click &apos;Upload models&apos;. The case is written to the folder &apos;models&apos;, and once more to &apos;upload&apos; for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.</source>
        <translation>&lt;u&gt;Xuất ca&lt;/u&gt;&lt;br&gt;Đặt tên cho ca.&lt;br&gt;Nhấp &quot;Tải mẫu lên&quot;. Ca được ghi vào thư mục &quot;models&quot;, và thêm một lần vào &quot;upload&quot; cho dịch vụ sản xuất.&lt;br&gt;Bắt đầu ca mới bằng &quot;Ca mới&quot;.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Open a ZEV-Ortho model with a finished set-up, and attachments if any are planned.&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Bắt đầu ca mới&lt;/u&gt;&lt;br&gt;Mở một mẫu ZEV-Ortho có set-up đã hoàn tất, và có attachment nếu đã lên kế hoạch.&lt;br&gt;Chuyển sang bước tiếp theo khi đã sẵn sàng.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Teeth movement adjustment&lt;/u&gt;&lt;br&gt;Lower tables description :&lt;br&gt;green square - standard tooth movement value&lt;br&gt;light green square - tooth movement value lower than set as standard&lt;br&gt;red square - the tooth movement value highest than 5 % of set as standard value&lt;br&gt;yellow dot - IPR required, the value lower or equal to set as standard value&lt;br&gt;orange dot - IPR required, the value higher to set as standard value&lt;br&gt;Teeth movements adjustments(inside specific tooth column) :&lt;br&gt;- drag &amp; drop steps of movement(squares) by left mouse button&lt;br&gt;- mark more squares by left mouse button + shift or by holding right mouse button&lt;br&gt;- speed up or slow down tooth movement(selected squares) by left mouse button + ctrl or by holding middle mouse button&lt;br&gt;- check parameters of each movement(square) by position of left mouse button on the square&lt;br&gt;- spreading tooth movements across all existing steps and restoring original tooth&amp;#39;s movement by the menu under the right mouse button, on a square or on the number of the tooth(or by alt + right and alt + left mouse button)&lt;br&gt;&lt;br&gt;Upper windows description :&lt;br&gt;- IPR value required on current step in blue&lt;br&gt;- maximal IPR value required during whole treatment in red&lt;br&gt;&lt;br&gt;Actions:&lt;br&gt;Adjust teeth movements in tables by squares.&lt;br&gt;Add optional change in tooth position to avoid excessive penetration / IPR(only teeth in the middle position), right mouse button click on tooth for adjustment enlarge the window, another right mouse click decreases it.&lt;br&gt;Click &quot;PDF&quot; button to create summary of steps for printing in pdf file.&lt;br&gt;Build working models according to plan by clicking on &quot;Build&quot; button or go to the next step.</source>
        <translation>&lt;u&gt;Điều chỉnh chuyển động của răng&lt;/u&gt;&lt;br&gt;Các bảng bên dưới cho thấy:&lt;br&gt;ô xanh lá - răng di chuyển đúng mức giới hạn cho phép&lt;br&gt;ô xanh lá nhạt - răng di chuyển ít hơn&lt;br&gt;ô đỏ - răng di chuyển vượt giới hạn hơn 5 %. Trong kế hoạch mới, đó là bước cuối của một răng: bước này vượt tối đa 20 %, để không còn lại một bước quá nhỏ&lt;br&gt;chấm vàng - cần IPR, trong giới hạn&lt;br&gt;chấm cam - cần IPR, vượt giới hạn&lt;br&gt;Để thay đổi chuyển động của một răng, trong cột của nó:&lt;br&gt;- kéo một ô bằng nút chuột trái sang bước khác&lt;br&gt;- chọn nhiều ô bằng Shift + nút trái, hoặc giữ nút phải&lt;br&gt;- tăng hoặc giảm tốc các ô đã chọn bằng Ctrl + nút trái, hoặc giữ nút giữa&lt;br&gt;- dừng chuột trên một ô để xem các giá trị của nó&lt;br&gt;- nhấp chuột phải vào một ô hoặc số của răng để trải chuyển động ra tất cả các bước, hoặc để khôi phục (hay dùng Alt + nút phải và Alt + nút trái)&lt;br&gt;- nhấp chuột phải bên cạnh các ô vuông để dành toàn bộ chỗ cho các bảng, hoặc để hiện lại hai hàm&lt;br&gt;&lt;br&gt;Các cửa sổ bên trên cho thấy:&lt;br&gt;- màu xanh dương: IPR cần ở bước này&lt;br&gt;- màu đỏ: IPR lớn nhất trong cả quá trình điều trị&lt;br&gt;&lt;br&gt;Thao tác:&lt;br&gt;Điều chỉnh chuyển động trong các bảng.&lt;br&gt;Dịch một răng đi một chút, chỉ ở các bước giữa, nếu các răng chồng nhau hoặc cần quá nhiều IPR. Nhấp chuột phải vào răng để phóng to cửa sổ, nhấp lần nữa để thu nhỏ.&lt;br&gt;Nút bên cạnh &quot;Dựng&quot; lưu bản tóm tắt các bước thành PDF để in.&lt;br&gt;Nhấp &quot;Dựng&quot; để dựng các mẫu làm việc của kế hoạch, hoặc chuyển sang bước tiếp theo.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Check the models of all steps: choose them in the lists, or use the buttons with the arrows.&lt;br&gt;Click &apos;Upload models&apos;. All models are written to one zip file in the folder &apos;upload&apos;. Only the production service can read them.</source>
        <translation>&lt;u&gt;Xuất mẫu&lt;/u&gt;&lt;br&gt;Kiểm tra mẫu của tất cả các bước: chọn chúng trong danh sách, hoặc dùng các nút mũi tên.&lt;br&gt;Nhấp &quot;Tải mẫu lên&quot;. Tất cả mẫu được ghi vào một tệp zip trong thư mục &quot;upload&quot;. Chỉ dịch vụ sản xuất đọc được chúng.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Begin a new case&lt;/u&gt;&lt;br&gt;Type the barcode of the case.&lt;br&gt;Open the scan of the upper jaw in the upper list and that of the lower jaw in the lower one. One jaw is enough.&lt;br&gt;Go to the next step when ready, or straight to the last one to export the models without any processing.&lt;br&gt;&lt;br&gt;&lt;u&gt;Configuration&lt;/u&gt;&lt;br&gt;The light bulb switches the hints on and off that appear when the mouse rests on a control.&lt;br&gt;With &apos;Auto&apos; on, the button with the arrows in a circle does the steps that are ticked under &apos;Cfg&apos;, from step 3 on.</source>
        <translation>&lt;u&gt;Bắt đầu ca mới&lt;/u&gt;&lt;br&gt;Nhập mã vạch của ca.&lt;br&gt;Mở bản quét hàm trên trong danh sách trên và bản quét hàm dưới trong danh sách dưới. Một hàm là đủ.&lt;br&gt;Chuyển sang bước tiếp theo khi đã sẵn sàng, hoặc đi thẳng đến bước cuối để xuất mẫu mà không xử lý gì.&lt;br&gt;&lt;br&gt;&lt;u&gt;Cấu hình&lt;/u&gt;&lt;br&gt;Bóng đèn bật và tắt các gợi ý hiện ra khi chuột dừng trên một nút điều khiển.&lt;br&gt;Khi bật &quot;Tự động&quot;, nút có các mũi tên vòng tròn thực hiện, từ bước 3 trở đi, các bước được đánh dấu trong &quot;Cài đặt&quot;.</translation>
    </message>
    <message>
        <source>Click &apos;Create thermal model&apos;. If some brackets are not accepted, you are asked whether they are to be printed too.</source>
        <translation>Nhấp &quot;Tạo mẫu ép nhiệt&quot;. Nếu một số mắc cài chưa được chấp nhận, bạn sẽ được hỏi có in cả chúng không.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Export the models&lt;/u&gt;&lt;br&gt;Set the names of the files.&lt;br&gt;Click &apos;Upload models&apos;. Each model is written to the folder &apos;upload&apos;: as an stl file, which you can print, and as an stlx file for the production service.&lt;br&gt;Start a new case by &apos;New case&apos;.&lt;br&gt;&apos;#2&apos;: Upload the models, and go on with them as diagnostic models.</source>
        <translation>&lt;u&gt;Xuất mẫu&lt;/u&gt;&lt;br&gt;Đặt tên cho các tệp.&lt;br&gt;Nhấp &quot;Tải mẫu lên&quot;. Mỗi mẫu được ghi vào thư mục &quot;upload&quot;: một tệp stl để bạn in và một tệp stlx cho dịch vụ sản xuất.&lt;br&gt;Bắt đầu ca mới bằng &quot;Ca mới&quot;.&lt;br&gt;&quot;#2&quot;: Tải mẫu lên và tiếp tục với chúng như mẫu chẩn đoán.</translation>
    </message>
    <message>
        <source>&lt;u&gt;Prepare the models for their bases&lt;/u&gt;&lt;br&gt;- Mark what isn&apos;t needed, and cut it off.&lt;br&gt;[Contour: right-click points on the scan around what is to stay, and close the line by a double right click. What lies outside of it gets marked.]&lt;br&gt;[Brush: drag with the left button to mark, with Ctrl to mark more, with Alt to unmark.]&lt;br&gt;- Remove small parts that are not connected.&lt;br&gt;- Align the edges.&lt;br&gt;- Fill small holes.&lt;br&gt;[&apos;Auto remove trash&apos; does the last three.]&lt;br&gt;&lt;br&gt;Go to the next step when ready.</source>
        <translation>&lt;u&gt;Chuẩn bị mẫu cho phần đế&lt;/u&gt;&lt;br&gt;- Đánh dấu phần không cần và cắt bỏ.&lt;br&gt;[Đường viền: nhấp chuột phải lên bản quét, quanh phần cần giữ, và khép đường bằng cách nhấp đúp chuột phải. Phần nằm ngoài được đánh dấu.]&lt;br&gt;[Cọ: kéo bằng nút trái để đánh dấu, thêm Ctrl để đánh dấu tiếp, thêm Alt để bỏ đánh dấu.]&lt;br&gt;- Gỡ bỏ các mảnh nhỏ rời rạc.&lt;br&gt;- Làm đều các mép.&lt;br&gt;- Lấp các lỗ nhỏ.&lt;br&gt;[&quot;Tự động dọn mảnh vụn&quot; làm ba việc cuối.]&lt;br&gt;&lt;br&gt;Chuyển sang bước tiếp theo khi đã sẵn sàng.</translation>
    </message>
</context>
<context>
    <name>Study</name>
    <message>
        <source>A model file can&apos;t hold all of this case. It would lose:</source>
        <translation>Tệp mẫu không chứa được toàn bộ ca này. Sẽ mất:</translation>
    </message>
    <message>
        <source>Loading model...</source>
        <translation>Đang tải mẫu...</translation>
    </message>
    <message>
        <source>Saving model...</source>
        <translation>Đang lưu mẫu...</translation>
    </message>
    <message>
        <source>attached files</source>
        <translation>các tệp đính kèm</translation>
    </message>
    <message>
        <source>patient records</source>
        <translation>hồ sơ bệnh nhân</translation>
    </message>
    <message>
        <source>data that this program does not know</source>
        <translation>dữ liệu mà chương trình này không biết</translation>
    </message>
    <message>
        <source>additional models</source>
        <translation>các mẫu bổ sung</translation>
    </message>
    <message>
        <source>the CT volume</source>
        <translation>khối ảnh CT</translation>
    </message>
    <message>
        <source>entries of the opened file that belong to nothing in the case</source>
        <translation>các mục của tệp đã mở không thuộc về phần nào trong ca</translation>
    </message>
    <message>
        <source>further fields in the records of the opened file</source>
        <translation>các trường khác trong bản ghi của tệp đã mở</translation>
    </message>
    <message>
        <source>what stood before the first model of the opened file</source>
        <translation>phần đứng trước mẫu đầu tiên của tệp đã mở</translation>
    </message>
    <message>
        <source>A study file can&apos;t hold all of this case. It would lose:</source>
        <translation>Tệp hồ sơ không thể chứa toàn bộ ca này. Sẽ mất:</translation>
    </message>
    <message>
        <source>The model file holds more objects than a case can have.</source>
        <translation>Tệp mẫu có nhiều đối tượng hơn mức một ca cho phép.</translation>
    </message>
    <message>
        <source>Section %1 of the model file is damaged.</source>
        <translation>Phần %1 của tệp mẫu bị hỏng.</translation>
    </message>
    <message>
        <source>not given</source>
        <translation>không rõ</translation>
    </message>
    <message>
        <source>The CT has joined the case.</source>
        <translation>Đã thêm CT vào ca.</translation>
    </message>
    <message>
        <source>Patient: %1</source>
        <translation>Bệnh nhân: %1</translation>
    </message>
    <message>
        <source>Date: %1</source>
        <translation>Ngày: %1</translation>
    </message>
    <message>
        <source>Size: %1 × %2 × %3 voxels</source>
        <translation>Kích thước: %1 × %2 × %3 voxel</translation>
    </message>
    <message>
        <source>Voxel: %1 × %2 × %3 mm</source>
        <translation>Voxel: %1 × %2 × %3 mm</translation>
    </message>
    <message>
        <source>Files passed over: %1</source>
        <translation>Số tệp bỏ qua: %1</translation>
    </message>
    <message>
        <source>The files don&apos;t say where their slices lie: the volume may be mirrored.</source>
        <translation>Các tệp không cho biết vị trí lát cắt: khối ảnh có thể bị lật gương.</translation>
    </message>
    <message>
        <source>Loading CT</source>
        <translation>Đang nạp CT</translation>
    </message>
    <message>
        <source>This file ends without the section that is usually its last. If it was cut off when it was copied or sent, a part of the case is missing: please check that all is there.</source>
        <translation>Tệp này kết thúc mà không có phần thường nằm cuối cùng. Nếu tệp bị cắt khi sao chép hoặc gửi, một phần của ca bị thiếu: hãy kiểm tra xem mọi thứ có đủ không.</translation>
    </message>
    <message>
        <source>The models in this file are not those that the rest of it was saved with. One may be missing, and what was planned with them is left out: please check that all is there.</source>
        <translation>Các mô hình trong tệp này không phải là những mô hình mà phần còn lại của tệp đã được lưu cùng. Có thể thiếu một mô hình, và những gì đã lập kế hoạch với chúng bị bỏ qua: hãy kiểm tra xem mọi thứ có đủ không.</translation>
    </message>
    <message>
        <source>The models in this file are not those that it was saved with. One may be missing, or be there twice: please check that all is there.</source>
        <translation>Các mô hình trong tệp này không phải là những mô hình mà tệp đã được lưu cùng. Có thể thiếu một mô hình, hoặc có một mô hình bị lặp hai lần: hãy kiểm tra xem mọi thứ có đủ không.</translation>
    </message>
    <message>
        <source>This file isn&apos;t as it was saved, and a part of the case may be missing: please check that all is there.</source>
        <translation>Tệp này không còn như khi được lưu và có thể thiếu một phần của ca: hãy kiểm tra xem mọi thứ có đủ không.</translation>
    </message>
    <message>
        <source>Keep the files of the CT, so that you can add it again in the first step.</source>
        <translation>Hãy giữ lại các tệp CT để có thể thêm lại ở bước đầu tiên.</translation>
    </message>
</context>
<context>
    <name>ToothMarks</name>
    <message>
        <source>its gum points seem to lie on the crown</source>
        <translation>các điểm nướu của nó dường như nằm trên thân răng</translation>
    </message>
    <message>
        <source>%1 is marked on the same crown</source>
        <translation>%1 được đánh dấu trên cùng thân răng</translation>
    </message>
    <message>
        <source>it stands on the wrong side of %1</source>
        <translation>nó nằm sai phía so với %1</translation>
    </message>
    <message>
        <source>there is room for a tooth between it and %1</source>
        <translation>có chỗ cho một răng giữa nó và %1</translation>
    </message>
    <message>
        <source>it is marked on the other side of the jaw</source>
        <translation>nó được đánh dấu ở bên kia của hàm</translation>
    </message>
    <message>
        <source>it is unusually wide</source>
        <translation>nó rộng bất thường</translation>
    </message>
    <message>
        <source>it is unusually narrow</source>
        <translation>nó hẹp bất thường</translation>
    </message>
    <message>
        <source>not all of its points are in their places</source>
        <translation>không phải mọi điểm của nó đều đúng chỗ</translation>
    </message>
    <message>
        <source>an end of its width lies on the gum</source>
        <translation>một đầu của chiều rộng nằm trên nướu</translation>
    </message>
    <message>
        <source>it seems to be %1</source>
        <translation>có vẻ đây là răng %1</translation>
    </message>
    <message>
        <source>it is wider than marked</source>
        <translation>nó rộng hơn so với đánh dấu</translation>
    </message>
</context>
<context>
    <name>Tutorial</name>
    <message>
        <source>Video Tutorial</source>
        <translation>Video hướng dẫn</translation>
    </message>
    <message>
        <source>This video is not installed:
%1</source>
        <translation>Video này chưa được cài đặt:
%1</translation>
    </message>
</context>
<context>
    <name>Upload</name>
    <message>
        <source>Confirm upload</source>
        <translation>Xác nhận tải lên</translation>
    </message>
    <message>
        <source>Confirm</source>
        <translation>Xác nhận</translation>
    </message>
    <message>
        <source>These files of this case are outdated. Do you want to delete them?</source>
        <translation>Các tệp này của ca này đã lỗi thời. Bạn có muốn xóa chúng không?</translation>
    </message>
</context>
<context>
    <name>main</name>
    <message>
        <source>Software initialization. Please wait...</source>
        <translation>Đang khởi động phần mềm. Xin chờ...</translation>
    </message>
    <message>
        <source>The settings file is damaged in line %1. What stands there and behind it isn&apos;t used.</source>
        <translation>Tệp cài đặt bị hỏng ở dòng %1. Nội dung ở đó và phía sau không được dùng.</translation>
    </message>
    <message>
        <source>It is kept as %1</source>
        <translation>Tệp được giữ lại với tên %1</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be reached just now:
%1
They stay as they are. This time the program begins with the standard ones.</source>
        <translation>Hiện không truy cập được các thiết lập của bạn:
%1
Chúng vẫn giữ nguyên. Lần này chương trình bắt đầu với thiết lập chuẩn.</translation>
    </message>
    <message>
        <source>Your settings can&apos;t be saved:
%1
Next time the program would begin with the earlier ones.</source>
        <translation>Không lưu được các thiết lập của bạn:
%1
Lần sau chương trình sẽ bắt đầu với các thiết lập trước đó.</translation>
    </message>
</context>
</TS>
