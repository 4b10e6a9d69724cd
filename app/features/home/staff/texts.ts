export const staffTexts = {
  'employee.actNo': ['Số tài khoản', 'Account number'],
  'employee.amount': ['Số tiền', 'Amount'],
  'employee.available_balance': ['Số dư khả dụng', 'Available balance'],
  'employee.birthDay': ['Ngày sinh', 'Date of birth'],
  'employee.code_for': [
    'Nhập mã xác thực được gửi qua SMS để đăng ký dịch vụ cán bộ nhân viên',
    'Enter the code that we sent by SMS to register as staff',
  ],
  'employee.certNo': ['Số giấy tờ tuỳ thân', 'Identity number'],
  'employee.deregister': ['Huỷ đăng ký', 'Cancel the registration'],
  'employee.deregisterConfirm': [
    'Quý khách có chắc chắn muốn huỷ đăng ký dịch vụ dành cho cán bộ nhân viên?',
    'Do you want to cancel your registration for the staff service?',
  ],
  'employee.employeeId': ['Mã nhân viên', 'Staff number'],
  'employee.employeeInfo': [
    'Thông tin phải trùng khớp với hồ sơ nhân sự của ngân hàng.',
    'The details have to match our staff records.',
  ],
  'employee.enterAmount': ['Quý khách vui lòng nhập số tiền', 'Please enter the amount'],
  'employee.enterValidAmount': [
    'Số tiền không hợp lệ hoặc lớn hơn số dư khả dụng',
    'The amount is not valid or greater than the available balance',
  ],
  'employee.manager_title': ['Chuyển tiền về tài khoản', 'Transfer to your account'],
  'employee.placeHolder': ['Nhập mã nhân viên', 'Enter your staff number'],
  'employee.sub_title': ['Đăng ký dịch vụ', 'Register for the service'],
  'employee.title': ['Dành cho cán bộ nhân viên', 'Staff service'],
  'employee.to_account': ['Tài khoản nhận', 'To account'],
} satisfies Record<string, readonly [string, string]>;
