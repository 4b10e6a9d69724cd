/*
 * Lets a staff member register with the staff service, see the balance of a staff account and move
 * money from it to an own account. Registration is prepared by employeeRegister and takes effect
 * when employeeCompleteRegister settles it. Balance and transfer both go through staffAccount,
 * which refuses anyone who is not registered.
 */
import { answers, books, notYours, refuse, type SignedInCall } from '../call';
import { dayOf, written } from '../clock';
import { shown, unitsOf } from '../ledger';

const FIRST_BALANCE = 500_000;

/** Who uses the staff service. */
const registered = books(() => new Set<string>());

/** The account out of which a staff member may take money; the bank fills it when it is first asked for. */
function staffAccount({ bank, customer }: SignedInCall) {
  if (!customer.staffCode || !registered(bank).has(customer.cif)) throw notYours();
  const no = `GL-${customer.staffCode}`;
  // The account outlives a deregistration, so whoever registers again finds the old balance and
  // gets no second 500,000.
  const known = bank.ledger.find(no);
  if (known) return known;
  // The account must be opened before the booking below can name it.
  const opened = bank.ledger.open({ no, kind: 'GL', currency: 'VND', floor: 0 });
  bank.ledger.book(
    [
      [bank.ledger.own('staff'), -FIRST_BALANCE],
      [no, FIRST_BALANCE],
    ],
    { remark: ['Phuc loi nhan vien', 'Staff benefit'] },
  );
  return opened;
}

/**
 * Undefined if none of the customer's accounts is marked as the master.
 */
const mainAccount = ({ bank, customer }: SignedInCall) =>
  bank.ledger.ownedBy(customer.cif).find(({ facts }) => facts.isMaster === 'Y')?.no;

export const staffAnswers = answers({
  employeeGetInfo: ({ bank, customer }) =>
    registered(bank).has(customer.cif) ? { employeeId: customer.staffCode, fullName: customer.fullName } : null,
  employeeRegister: (call) => {
    const { bank, customer, text } = call;
    // The first test keeps out customers without a staff code, whatever they enter.
    if (!customer.staffCode || text('employeeId') !== customer.staffCode || text('certNo') !== customer.certCode)
      throw refuse(
        400,
        ['Thông tin không khớp với hồ sơ nhân sự', 'These details do not match our staff records'],
        'EM-001',
      );
    // The customer joins the set only in this callback, not while the code is outstanding.
    const verification = bank.verifications.prepare(customer, 'staff', ['SMS'], () => {
      registered(bank).add(customer.cif);
      return {};
    });
    bank.verifications.challenge(verification);
    return {
      tranId: verification.token,
      info: {
        employeeId: customer.staffCode,
        certNo: customer.certCode,
        phoneNumber: customer.mobile,
        birthDay: written(dayOf(customer.birthday), 'DD/MM/YYYY'),
        actNo: mainAccount(call),
      },
    };
  },
  employeeCompleteRegister: ({ bank, customer, text }) =>
    bank.verifications.settle('staff', bank.verifications.find(text('tranIdEncode'), customer), text('otpInput')),
  employeeGetBalance: (call) => shown(staffAccount(call).balance, 'VND'),
  employeeTransfer: (call) => {
    const { bank, customer, text } = call;
    // Asked for first, so an unregistered customer is refused before the target or amount is
    // looked at.
    const staff = staffAccount(call);
    const to = bank.payingAccountOf(customer, text('toBenefitAcc'));
    const units = unitsOf(text('amount'));
    const remark = 'Chuyen tien tu tai khoan nhan vien';
    // Both legs are in one booking and add up to zero: 200,000 leaves the staff account and the
    // same 200,000 reaches the customer's.
    const { sn, at } = bank.ledger.book(
      [
        [staff.no, -units],
        [to.no, units],
      ],
      { remark, service: 'N', from: { no: staff.no, name: 'QZB' }, to: { no: to.no, name: customer.fullName } },
    );
    return {
      message: call.say(['Chuyển tiền thành công', 'The money has been transferred']),
      lblBenefitAcc: to.no,
      lblBenefitName: customer.fullName,
      lblRemark: remark,
      type: 'N',
      data: { tokenTransaction: sn, transferTime: written(at, 'HH:mm DD/MM/YYYY') },
    };
  },
  employeeDeregister: ({ bank, customer }) => {
    // Deleting an absent number does nothing, so a repeated call gets the same answer.
    registered(bank).delete(customer.cif);
    return {};
  },
});
