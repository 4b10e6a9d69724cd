type Section = readonly [heading: string, ...paragraphs: string[]];
type Terms = { title: string; sections: readonly Section[] };

const vi: Terms = {
  title: 'Điều khoản và điều kiện về xử lý dữ liệu cá nhân',
  sections: [
    [
      '1. Dữ liệu được xử lý',
      'Ngân hàng xử lý dữ liệu cá nhân cơ bản (họ tên, ngày sinh, giới tính, quốc tịch, số định danh, địa chỉ, số điện thoại, thư điện tử) và dữ liệu cá nhân nhạy cảm (hình ảnh khuôn mặt, đặc điểm sinh trắc học, thông tin tài khoản và giao dịch) mà Quý khách cung cấp hoặc phát sinh khi Quý khách sử dụng dịch vụ.',
    ],
    [
      '2. Mục đích xử lý',
      'Dữ liệu được dùng để nhận biết và xác thực khách hàng, mở và quản lý tài khoản, thực hiện giao dịch, phòng chống gian lận và rửa tiền, chăm sóc khách hàng, và thực hiện nghĩa vụ theo quy định của pháp luật.',
      'Ngân hàng chỉ gửi thông tin giới thiệu sản phẩm khi Quý khách đồng ý nhận.',
    ],
    [
      '3. Bên tham gia xử lý',
      'Dữ liệu có thể được chuyển cho cơ quan nhà nước có thẩm quyền, tổ chức thanh toán và đối tác cung cấp dịch vụ cho ngân hàng trong phạm vi cần thiết. Các bên này có nghĩa vụ bảo mật tương đương với ngân hàng.',
    ],
    [
      '4. Thời gian lưu trữ',
      'Dữ liệu được lưu trữ trong thời gian Quý khách sử dụng dịch vụ và theo thời hạn mà pháp luật yêu cầu sau khi dịch vụ kết thúc. Hết thời hạn, dữ liệu được xoá hoặc ẩn danh.',
    ],
    [
      '5. Quyền của Quý khách',
      'Quý khách có quyền được biết, đồng ý hoặc rút lại sự đồng ý, truy cập, chỉnh sửa, yêu cầu xoá, hạn chế hoặc phản đối xử lý dữ liệu, khiếu nại và yêu cầu bồi thường thiệt hại theo quy định của pháp luật.',
      'Việc rút lại sự đồng ý không ảnh hưởng đến tính hợp pháp của việc xử lý trước đó và có thể khiến ngân hàng không tiếp tục cung cấp được một số dịch vụ.',
    ],
    [
      '6. Bảo vệ dữ liệu',
      'Ngân hàng áp dụng các biện pháp kỹ thuật và tổ chức để bảo vệ dữ liệu. Quý khách cần giữ bí mật mật khẩu, mã PIN, mã xác thực và thông báo ngay cho ngân hàng khi nghi ngờ bị lộ thông tin.',
    ],
    [
      '7. Liên hệ',
      'Quý khách gửi yêu cầu về dữ liệu cá nhân qua Trung tâm hỗ trợ trong ứng dụng hoặc tại quầy giao dịch.',
    ],
  ],
};

const en: Terms = {
  title: 'Terms and conditions for processing personal data',
  sections: [
    [
      '1. Data that we process',
      'We process basic personal data (name, date of birth, gender, nationality, identity number, address, phone number, email) and sensitive personal data (pictures of your face, biometric features, accounts and transactions) that you give us or that arise while you use our services.',
    ],
    [
      '2. What we use it for',
      'We use your data to know and verify you, to open and manage accounts, to carry out transactions, to prevent fraud and money laundering, to serve you, and to meet our duties under the law.',
      'We tell you about our products only when you have agreed to it.',
    ],
    [
      '3. Who else processes it',
      'Where necessary, data may be passed to public authorities, payment organisations and partners that work for us. They are bound to keep it as safe as we do.',
    ],
    [
      '4. How long we keep it',
      'We keep your data while you use our services and afterwards for as long as the law requires. Then it is deleted or made anonymous.',
    ],
    [
      '5. Your rights',
      'You have the right to be informed, to agree or to withdraw your consent, to see, correct or delete your data, to limit or object to its processing, to complain and to claim damages under the law.',
      'Withdrawing your consent does not affect earlier processing and may mean that we can no longer offer some services.',
    ],
    [
      '6. Protecting your data',
      'We protect your data by technical and organisational measures. Please keep your password, PIN and codes secret, and tell us at once if you suspect that somebody else knows them.',
    ],
    ['7. Contact', 'Send requests about your personal data through the support centre of the app or at any branch.'],
  ],
};

export const PERSONAL_DATA_TERMS = { vi, en };

export const asHtml = ({ title, sections }: Terms) =>
  [
    `<h3 class="title">${title}</h3>`,
    ...sections.flatMap(([heading, ...paragraphs]) => [
      `<p class="title">${heading}</p>`,
      ...paragraphs.map((paragraph) => `<p class="content">${paragraph}</p>`),
    ]),
  ].join('\n');
