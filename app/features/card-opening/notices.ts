import { reasonIn } from '#/core/answers';
import { isRefusal } from '#/core/api/outcomes';
import { REFUSED_CODE } from '#/core/api/refusals';
import type { Failure } from '#/core/api/types';
import { callHotline } from '#/core/hotline';
import { popToPop, push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { Open } from '#/flows/verification/places';
import { flowOf } from './flows';
import type { CardOrder } from './records';

type Way = { text: TextKey; go: () => void };

export const callBank: Way = { text: 'card_debit.call_support', go: () => callHotline() };
export const findBranch: Way = {
  text: 'card_debit.find_branches_offices',
  go: () => push('ATMScreen'),
};
/** The customer stays where the order can be given again. */
const retry: Way = { text: 'card_credit.retry', go: () => {} };

/** Says why there is no card, and what else the customer can do. */
export const tellWays = (title: string, message: string, [first, second]: [Way, Way?], close?: () => void) =>
  Utils.showActionAlert({
    title,
    message,
    actionTex1: t(first.text),
    action1: first.go,
    subActionTex1: second && t(second.text),
    subAction1: second?.go,
    action2: close,
  });

/** The bank itself has said no. What stands between it and the phone refuses too, without a word. */
export const isToldNo = (failure: Failure) => isRefusal(failure) && !!(failure.message || failure.code);

export const reasonOf = (failure: Failure) => reasonIn(failure) ?? t('card_credit.content_open_fail');

/** The bank has refused an order: nothing was opened and nothing paid, and a card to be replaced is still there. */
export function tellRefused(failure: Failure, { flow, replaces }: CardOrder) {
  const isFinal = flowOf(flow).needsBranch && failure.status !== REFUSED_CODE;
  tellWays(
    t('card_credit.title_open_fail'),
    `${reasonOf(failure)}\n\n${t('vefiry.not_paid')}`,
    isFinal ? [callBank, findBranch] : [retry, callBank],
    () => {
      popToPop();
      if (replaces) push('CreditScreen');
    },
  );
}

export const wordsOf = ({ flow }: CardOrder) => ({
  done: t(flowOf(flow).isApplication ? 'opencard.mess_succ' : 'card_credit.open_success'),
  refused: t('card_credit.title_open_fail'),
});

/** Before ordering another card the customer looks where this one would stand. */
export function openOf({ flow, itemCard, replaces }: CardOrder): Open {
  const facts = [{ label: t('card_debit.type_card_debit'), value: itemCard.cardName }];
  // No card is there before the bank has decided.
  if (flowOf(flow).isApplication) return { at: 'nowhere', unknown: t('opencard.unknown'), facts };
  const unknown = replaces
    ? t('card_credit.reissue_under_way', { number: replaces.content })
    : t('card_credit.under_way');
  return { at: 'cards', unknown, facts };
}
