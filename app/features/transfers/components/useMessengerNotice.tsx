import dayjs from 'dayjs';
import { type RefObject, useState } from 'react';
import { Loader } from '#/components/basics/Loading';
import type { ShareableResult } from '#/components/results/ResultFrame';
import { ShareResultModal } from '#/components/results/ShareResultModal';
import type { ApiResponseEnvelope } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { handBack } from '#/platform/messenger';
import { messengerCallback } from '../messengerCallback';
import type { MessengerParams } from '../params';
import { messengerTerms } from '../state/messenger';

type Paid = { coreSn?: string; transferTime?: string };
type Terms = { termContents?: { content?: string }[]; termMappingId?: string | number };

const dataOf = (answer: { ok: boolean; data?: unknown }): Terms =>
  (answer.ok && ((answer.data as ApiResponseEnvelope | null)?.data as Terms)) || {};

/**
 * Offers to send the receipt back to the messenger that a transfer was started from. `start` belongs to the opening of
 * the result; the result draws `notice`.
 */
export function useMessengerNotice(
  zaloParams: MessengerParams | undefined,
  { coreSn, transferTime }: Paid,
  result: RefObject<ShareableResult | null>,
) {
  const { cifNo, userName } = useSelector(({ user }) => user);
  const [content, setContent] = useState('');
  const [ask, busy] = useAsk();
  const callback = messengerCallback(zaloParams?.callbackurl);

  const start = async () => {
    if (!callback || !coreSn) return;
    const answer = await ask(messengerTerms.read());
    const terms = dataOf(answer).termContents?.[0]?.content;
    if (terms) setContent(terms);
    // Of a request that has failed the customer has been told.
    else if (answer.ok) Utils.toast(t('transfer.receipt_stays'));
  };
  const close = () => setContent('');

  const share = async () => {
    const { termMappingId } = dataOf(await ask(messengerTerms.accept(cifNo, coreSn ?? '')));
    if (!termMappingId || !callback) return;
    const { zaloTransactionId } = callback;
    const consent = JSON.stringify({ userName: userName ?? '', zaloTransactionId });
    const confirmed = await ask(messengerTerms.confirm(termMappingId, consent));
    if (!confirmed.ok || Number((confirmed.data as ApiResponseEnvelope | null)?.status) !== 200)
      return Utils.toast(t('product.errorDefault'));
    close();
    const requestTime = dayjs(Utils.toDateObject(transferTime)).format('YYYY-MM-DDTHH:mm:ss.SSS[+07:00]');
    const capture = result.current?.capture;
    if (capture)
      await handBack({ callback: callback.address, zaloTransactionId, requestTime, capture }).catch(() => {});
  };

  const notice = (
    <>
      {!!content && <ShareResultModal content={content} createZaloTerm={share} closeTerm={close} />}
      <Loader modalVisible={busy} />
    </>
  );
  return { start, notice };
}
