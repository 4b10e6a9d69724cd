/** Vietnamese, English. */
export const loansTexts = {
  'overdraft.loanStaff.accNo': ['Tài khoản vay', 'Loan account'],
  'overdraft.loanStaff.amount_suggest': ['Số tiền đề nghị giải ngân', 'Amount requested'],
  'overdraft.loanStaff.apply_interest_rates': ['Lãi suất áp dụng', 'Rate that applies'],
  'overdraft.loanStaff.confirm_contract': ['Xác nhận hợp đồng', 'Confirm a contract'],
  'overdraft.loanStaff.confirm_contract_success_1': ['Xác nhận hợp đồng thành công', 'Your contract is confirmed'],
  'overdraft.loanStaff.confirm_contract_success_2': [
    'Quý khách có thể đề nghị giải ngân theo hợp đồng này ngay trên ứng dụng.',
    'You can now request a payout under this contract in the app.',
  ],
  'overdraft.loanStaff.contract_credit': ['Hợp đồng tín dụng', 'Credit contract'],
  'overdraft.loanStaff.contract_number': ['Mã hợp đồng', 'Contract'],
  'overdraft.loanStaff.credit_litmit': ['Hạn mức còn lại', 'Available limit'],
  'overdraft.loanStaff.date_due': ['Ngày đến hạn', 'Due date'],
  'overdraft.loanStaff.due_date': ['Hạn rút vốn', 'Available until'],
  'overdraft.loanStaff.empty_contract': [
    'Quý khách chưa có hợp đồng tín dụng nào để đề nghị giải ngân',
    'You have no credit contract to draw on yet',
  ],
  'overdraft.loanStaff.empty_contract_loan': [
    'Không có hợp đồng nào chờ xác nhận',
    'No contract is waiting for you to confirm it',
  ],
  'overdraft.loanStaff.get_debt_online': ['Giải ngân trực tuyến', 'Draw on your loan online'],
  'overdraft.loanStaff.interest_rates': ['Lãi suất (năm)', 'Interest rate (a year)'],
  'overdraft.loanStaff.limit': ['Số tiền vượt quá hạn mức còn lại', 'This is more than what is left of your limit'],
  'overdraft.loanStaff.loan': ['Số tiền vay', 'Amount of the loan'],
  'overdraft.loanStaff.month': ['tháng', 'month'],
  'overdraft.loanStaff.not_confirmed': ['Chưa xác nhận được hợp đồng', 'Your contract was not confirmed'],
  'overdraft.loanStaff.not_paid_out': ['Giải ngân không thành công', 'Your loan was not paid out'],
  'overdraft.loanStaff.look_contracts': [
    'Nếu hợp đồng không còn trong danh sách chờ thì đã được xác nhận.',
    'If the contract is no longer in the list, it has been confirmed.',
  ],
  'overdraft.loanStaff.see_contracts': ['Xem hợp đồng', 'View contracts'],
  'overdraft.loanStaff.online_credit_contract': ['Hợp đồng tín dụng trực tuyến', 'Online credit contract'],
  'overdraft.loanStaff.ordinary': ['Không ưu đãi', 'Ordinary'],
  'overdraft.loanStaff.payment_method': ['Phương thức trả nợ', 'How it is paid back'],
  'overdraft.loanStaff.rates': ['Lãi suất', 'Interest rate'],
  'overdraft.loanStaff.select_contract': ['Chọn hợp đồng tín dụng', 'Choose a credit contract'],
  'overdraft.loanStaff.success': ['Giải ngân thành công', 'Your loan has been paid out'],
  'overdraft.loanStaff.suggest': ['Đề nghị giải ngân', 'Request a payout'],
  'overdraft.loanStaff.suggest_day': ['Ngày giải ngân', 'Paid out on'],
  'overdraft.loanStaff.suggest_term_1': ['Tôi đã đọc và đồng ý với', 'I have read and agree to the'],
  'overdraft.loanStaff.suggest_term_2': ['điều khoản vay', 'terms of the loan'],
  'overdraft.loanStaff.term': [
    `1. Ngân hàng giải ngân vào tài khoản thanh toán chính của Quý khách. Đề nghị này là một phần của hợp đồng tín dụng đã chọn.

2. Lãi được tính trên số tiền vay theo số ngày vay thực tế, với lãi suất áp dụng ghi trên đề nghị.

3. Khoản vay được trả theo phương thức và vào ngày đến hạn mà ngân hàng thông báo khi giải ngân. Quý khách vui lòng bảo đảm đủ số dư vào ngày đó.

4. Quý khách sử dụng vốn vay đúng mục đích đã nêu trong hợp đồng tín dụng.`,
    `1. We pay the loan into your main payment account. This request is part of the credit contract that you have chosen.

2. You pay interest on the loan for the days on which you have it, at the rate stated in the request.

3. The loan is paid back in the way and on the due date that we name when we pay it out. Please have enough money in your account on that day.

4. You use the money for the purpose stated in the credit contract.`,
  ],
  'overdraft.loanStaff.term_contract_1': [
    'Tôi đã đọc, hiểu rõ và đồng ý với',
    'I have read, understood and agree to the',
  ],
  'overdraft.loanStaff.term_contract_2': ['điều khoản và điều kiện vay vốn', 'terms and conditions of the loan'],
  'overdraft.loanStaff.time_loan': ['Thời hạn vay', 'Term'],

  'product.recharge_service.term_title': ['Điều khoản và điều kiện', 'Terms and conditions'],
} as const;
