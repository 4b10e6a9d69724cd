import { amountText } from '#/components/fields/AmountLabel';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import type { Open } from '#/flows/verification/places';
import type { OverdraftRegisterResult } from './state/records';

/** Only an open overdraft has a number. The bank names it in answers that otherwise look merely taken on. */
export const provedByNumber = {
  proof: (answer: OverdraftRegisterResult | null) => answer?.data?.overDrafAccount,
  provesAll: true,
};

type Fact = NonNullable<Open['facts']>[number];
/** What the customer has to look for. */
export const limitFact = (limit: number | string): Fact => ({
  label: t('overdraft.max_limit_over'),
  value: amountText(limit),
});

/** An overdraft stands in no transaction history. */
export const seeOverdrafts = (...facts: Fact[]): Open => ({
  at: { name: 'overdraft.fromOnlineSaving.odAccount', see: 'overdraft.see_list', open: () => push('ODListScreen') },
  unknown: `${t('overdraft.unknown')}. ${t('overdraft.look_closed')}`,
  facts,
});

/** For credit that shows on the customer's own account. */
export const seeAccount = (...facts: Fact[]): Open => ({
  at: 'accounts',
  unknown: `${t('overdraft.unknown')}. ${t('overdraft.look_account')}`,
  facts,
});
