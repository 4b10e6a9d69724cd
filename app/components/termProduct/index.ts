/** The rows from which the forms of savings, overdrafts and new cards are put together. */
export { AlertMessage, AlertMessageLoan } from './AlertMessage';
export { AmountPayment } from './AmountPayment';
export { DueDate } from './DueDate';
export { InterestRate } from './InterestRate';
export { type InterestChoice, PaymentMethod } from './PaymentMethod';
export { StaffCodeView } from './StaffCodeView';
export { TypeSave } from './TypeSave';
