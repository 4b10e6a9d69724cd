import type { PaymentAccount } from '#/features/accounts/state/records';

type Account = Pick<PaymentAccount, 'acctNo' | 'acctType' | 'indentifyNumber'>;

/** The numbers at which gifts may have arrived or left, as the bank takes them: '111','999','333'. */
export const listAccountNo = (accounts: readonly Account[]) =>
  accounts
    .flatMap(({ acctNo, acctType, indentifyNumber }) => [
      (acctType === 'CA' || acctType === 'SA') && acctNo,
      indentifyNumber,
    ])
    .filter(Boolean)
    .map((no) => `'${no}'`)
    .join(',');
