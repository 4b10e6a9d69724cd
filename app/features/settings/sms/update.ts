import { PRODUCTS } from '#/core/products';
import { Utils } from '#/core/utils';
import type { PaymentAccount } from '#/features/accounts/state/records';
import type { SmsPackageInfo, SmsRegistrationRequest } from './state';

/** What the customer wants to have changed, and what stays and is only shown. */
export type SmsUpdate = Pick<SmsRegistrationRequest, 'minAmount' | 'feeAccount' | 'transType' | 'feeInfo'> & {
  action: 'UPDATE';
  autoRenew: boolean;
  phones: string[];
  oldPhones: string[];
  accountNumberInfos: string[];
  quantitySmsRemain?: number;
  expireTime: string;
};

const isServed = ({ productType = '' }: PaymentAccount) =>
  !(PRODUCTS.smsExcludedProductTypes as readonly string[]).includes(productType);
const isActive = ({ status }: PaymentAccount) => status === 'ACTV';

export const offeredAccounts = (accounts: readonly PaymentAccount[]) =>
  accounts.filter((one) => isActive(one) && isServed(one));
/** The bank refuses a change that names an account which has been closed since. A list that has not come says nothing. */
export const stillOffered = (numbers: string[], offered: readonly PaymentAccount[]) =>
  offered.length ? numbers.filter((no) => offered.some(({ acctNo }) => acctNo === no)) : numbers;
/** Whose main account cannot have the service cannot have it in the app at all. */
export const hasServedMain = (accounts: readonly PaymentAccount[]) =>
  !accounts.some((one) => one.isMaster === 'Y' && isActive(one) && !isServed(one));

/** A month's price of so many phone numbers; no number while the bank does not state it. */
export const feeFor = (count: number, { feeInfo }: SmsPackageInfo) =>
  count > 0 ? (Number(feeInfo?.fee ?? Number.NaN) + Number(feeInfo?.vat ?? 0)) * count : 0;

export const expiry = ({ data }: SmsPackageInfo) => (data?.expireTime ? Utils.getDateFromStamp(data.expireTime) : '');

type Wish = { phones: readonly string[]; accounts: string[]; autoRenew: boolean };

/** Only phone numbers that come in addition are paid for; one in place of another is not. */
export function updateOf(info: SmsPackageInfo, wish: Wish): SmsUpdate {
  const { data, feeInfo } = info;
  const oldPhones = info.phones ?? [];
  const phones = [...new Set(wish.phones.filter(Boolean))];
  return {
    action: 'UPDATE',
    minAmount: data?.minAmount,
    feeAccount: data?.feeAccount,
    transType: data?.transType ?? '',
    autoRenew: wish.autoRenew,
    feeInfo: {
      totalFee: feeFor(phones.length - oldPhones.length, info),
      serviceCode: feeInfo?.serviceCode,
    },
    phones,
    oldPhones,
    accountNumberInfos: wish.accounts,
    quantitySmsRemain: data?.smsRemain,
    expireTime: expiry(info),
  };
}

export const phoneRecords = (phones: readonly string[]) => phones.map((phoneNo) => ({ phoneNo }));
export const accountRecords = (numbers: readonly string[]) => numbers.map((accountNumber) => ({ accountNumber }));
