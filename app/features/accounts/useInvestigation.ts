import { useEffect, useRef } from 'react';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { REQUEST_SOURCE } from '#/features/support/codes';
import { accountOperations } from './state/account';
import type { HistoryTransaction } from './state/records';

/** What the customer reads when it is not known how often a transaction has been questioned. */
const reasonOf = ({ answered, code, message }: Failure) => {
  if (answered && message) return message;
  return t(code === 'ECONNABORTED' ? 'application.mess_timeout' : 'application.interrupted');
};

const SESSION_ENDED = '401';
const forget = () => dispatch(accountOperations.resetInvestigate());

/** Leads from a transaction to a request that the bank looks into it. One that has been questioned before is told so. */
export function useInvestigation(transaction: HistoryTransaction) {
  const { coreSn, typeCard, typeTransaction, requestSource } = transaction;
  const [ask, busy] = useAsk();
  /** The other party may arrive while the bank is still being asked. */
  const newest = useRef(transaction);
  useEffect(() => {
    newest.current = transaction;
  }, [transaction]);

  const openForm = async () => {
    const request = accountOperations.getListTransacType({ coreSn, key: 'item', typeCard, typeTransaction });
    if (!(await ask(request, { repeatable: true })).ok) return;
    const { listTransacType, requestResource } = getState().account ?? {};
    const reasons = listTransacType ?? [];
    const exchange = { ...newest.current, requestSource: requestResource ?? requestSource };
    if (requestSource === REQUEST_SOURCE.TTD) push('OptransWarningInvestScreen', { exchange, reasons });
    else push('InvestiageScreenOpts', { exchange: { ...exchange, hideWarning: true }, reasons });
  };

  const offer = (message: string, actionTex1: string, action1: () => void) =>
    Utils.showActionAlert({ message, actionTex1, action1, actionTex2: t('action.action_back'), action2: forget });

  const investigate = async () => {
    forget();
    const answer = await ask(accountOperations.checkRequest({ coreSn }, { hideError: true }), { tellsTimeout: true });
    if (!answer.ok) {
      if (answer.failure.status !== SESSION_ENDED) offer(reasonOf(answer.failure), t('optrans.retry'), investigate);
      return;
    }
    const { dataCheckInvest: count, latestTimeInvest: date } = getState().account ?? {};
    if (!Number(count)) return openForm();
    if (Number(count) < 3)
      return offer(t('optrans.go_create_tracing_page', { date: date ?? '' }), t('optrans.action_create'), openForm);
    offer(t('optrans.go_tracing_list'), t('optrans.tracing_management'), () => {
      forget();
      push('MessageScreen');
    });
  };

  return { investigate, busy };
}
