import type { UnderWayParams } from '#/components/results/UnderWay';
import { navigate, push } from '#/core/navigation';
import { t } from '#/core/translator';
import type { OverdraftRegisterResult } from './state/records';

/** Only an open overdraft has a number. The bank names it in answers that otherwise look merely taken on. */
export const provedByNumber = {
  proof: (answer: OverdraftRegisterResult | null) => answer?.data?.overDrafAccount,
  provesAll: true,
};

/** Shown for as long as nobody knows: an overdraft stands in no transaction history. */
export const seeOverdrafts = (): UnderWayParams => ({
  title: t('overdraft.unknown'),
  message: t('overdraft.look_closed'),
  lookAt: { text: t('overdraft.see_list'), open: () => push('ODListScreen') },
});

/** For credit that shows on the customer's own account. */
export const seeAccount = (): UnderWayParams => ({
  title: t('overdraft.unknown'),
  message: t('overdraft.look_account'),
  lookAt: { text: t('outcome.see_accounts'), open: () => navigate('AccountScreen') },
});
