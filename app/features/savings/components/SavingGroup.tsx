import type { StyleProp, ViewStyle } from 'react-native';
import { AccountGroupCard } from '#/components/accounts/AccountGroupCard';
import { signedAmount } from '#/components/fields/AmountLabel';
import { push } from '#/core/navigation';
import { pageOfSaving } from '../pages';
import type { SavingAccount } from '../state/records';

type Props = {
  title?: string;
  amount?: number;
  savings: readonly SavingAccount[];
  /** Marks the savings that belong to private banking. */
  marked?: boolean;
  styleScrollView?: StyleProp<ViewStyle>;
};

const open = (saving: SavingAccount) => {
  const page = pageOfSaving(saving);
  if (page) push('SavingAcountScreen', page);
};

/** Savings of one kind. A press opens exactly the pressed one. */
export const SavingGroup = ({ savings, marked, amount, ...group }: Props) => (
  <AccountGroupCard
    {...group}
    amount={signedAmount(amount)}
    expand
    iconName="icon-tietkiem"
    // The sum is that of the savings in dong; only without any it is nothing in a foreign currency.
    currencyCode={(savings.find(({ currencyCode }) => currencyCode === 'VND') ?? savings[0])?.currencyCode}
    data={savings.map(({ alias, receiptNoInString, currentCashValue, currencyCode, acctType, haldenStatus }) => ({
      title: alias,
      content: receiptNoInString,
      amount: signedAmount(currentCashValue),
      currencyCode,
      ...(marked && { acctType, haldenStatus }),
    }))}
    onItemPress={(index) => open(savings[index]!)}
  />
);
