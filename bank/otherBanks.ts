import { type Reader, refuse } from './call';

/** The banks that ours sends money to. None of them exists. Payment codes know them by numbers of their own. */
export const BANKS = [
  { bankNo: '203', inCodes: '970871', bankName: 'NH Hai Au', fast: true },
  { bankNo: '201', inCodes: '970836', bankName: 'NH Song Lam', fast: true },
  { bankNo: '202', inCodes: '970894', bankName: 'NH An Khang', fast: true },
  { bankNo: '311', inCodes: '970812', bankName: 'NH Hoa Lua', fast: true },
  { bankNo: '310', inCodes: '970858', bankName: 'NH Truong Thinh', fast: true },
  // Takes part, but its fast service is closed, so that customers are led to the normal transfer.
  { bankNo: '307', inCodes: '970849', bankName: 'NH Binh Minh', fast: false },
];
export type OtherBank = (typeof BANKS)[number];

/** "NH" says that it is a bank. */
export const bankNameFor = ({ english }: Reader, name?: string) =>
  english ? name?.replace(/^NH (.+)$/, '$1 Bank') : name;

const CITIES = ['Ha Noi', 'Da Nang', 'TP Ho Chi Minh', 'Can Tho'];
export const branchesOf = (bankNo: string) =>
  bankAt(bankNo) && CITIES.map((city, index) => ({ bankOrgNo: `${bankNo}0${index + 1}`, bankOrgName: `CN ${city}` }));

export const branchNamed = (bankNo: string, name: string) =>
  branchesOf(bankNo)?.find(({ bankOrgNo, bankOrgName }) => name === bankOrgNo || name === bankOrgName);

export function bankAt(bankNo: string) {
  const bank = BANKS.find((one) => bankNo === one.bankNo || bankNo === one.inCodes);
  if (!bankNo)
    throw refuse(400, ['Vui lòng chọn ngân hàng thụ hưởng', "Please choose the beneficiary's bank"], 'TR-004');
  if (!bank) throw refuse(400, ['Ngân hàng thụ hưởng không hợp lệ', 'This bank is not known'], 'TR-004');
  return bank;
}

/** Which bank gave out a card is in its number. */
export function bankOfCard(no: string) {
  const takers = BANKS.filter(({ fast }) => fast);
  const bank = takers[Number(no.slice(0, 6)) % takers.length];
  if (!bank) throw refuse(400, ['Không tìm thấy thẻ này', 'There is no card with this number'], 'TR-002');
  return bank;
}

const FAMILY = ['NGUYEN', 'TRAN', 'LE', 'PHAM', 'HOANG', 'BUI', 'DO'];
const MIDDLE = ['VAN', 'THI', 'MINH', 'NGOC', 'QUANG'];
const GIVEN = ['AN', 'BINH', 'CHI', 'DUNG', 'GIANG', 'HIEU', 'KHOA', 'LAN', 'MAI', 'PHUC', 'TRANG'];

/** Always the same person for one number. */
export const personAt = (seed: number) => [FAMILY, MIDDLE, GIVEN].map((names) => names[seed % names.length]).join(' ');

/** Whose account or card a number is there: always the same person; numbers that end in 0000 belong to nobody. */
export function holderAt(bankNo: string, no: string): string {
  bankAt(bankNo);
  if (!/^\d{6,19}$/.test(no) || no.endsWith('0000'))
    throw refuse(400, ['Tài khoản thụ hưởng không tồn tại', 'There is no account with this number'], 'TR-002');
  return personAt(Number(no.slice(-6)) + Number(bankNo));
}
