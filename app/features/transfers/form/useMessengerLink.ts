import { useEffect, useEffectEvent, useRef } from 'react';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { TransferData } from '../params';
import { transferOperations } from '../state/transfer';
import type { TransferFormState } from './useTransferForm';

const notGenuine = () =>
  Utils.showAlert({ message: t('transfer.verify_signature'), actionTex1: t('transfer.understand') });

/** The link has been signed by whoever sent it, or claims to be. */
export const isSigned = ({ zaloParams }: TransferData) => Boolean(zaloParams && Object.keys(zaloParams).length);

/**
 * A link from the messenger names who gets the money, so the form pays only once the bank has confirmed that the link is
 * genuine; the link's own words stand in the form no sooner. `lookup` asks for the beneficiary that the link names, as soon
 * as the form is ready to. `asLinked` is false once the customer names the beneficiary instead.
 */
export function useMessengerLink(
  transferData: TransferData = {},
  { setContent }: Pick<TransferFormState, 'setContent'>,
  lookup: () => ApiAction,
  ready = true,
  asLinked = true,
) {
  const { zaloParams = {}, benefitParams, remark = '' } = transferData;
  const isLink = isSigned(transferData);
  const [ask, busy] = useAsk();
  const genuine = useRef<boolean | undefined>(undefined);
  const found = useRef(false);
  const isThere = () => !benefitParams || (found.current && Boolean(getState().transfer.benefitSelected));

  const check = async () => {
    const [signature, beneficiary] = await Promise.all([
      isLink && genuine.current === undefined
        ? ask(transferOperations.verifySignatureZalo(zaloParams), { repeatable: true })
        : undefined,
      asLinked && !isThere() ? ask(lookup(), { repeatable: true }) : undefined,
    ]);
    if (signature?.ok) genuine.current = signature.data?.verified === true;
    if (beneficiary?.ok) found.current = true;
    if (genuine.current === false) notGenuine();
    else if (signature?.ok) setContent((typed) => typed || remark);
  };
  const open = useEffectEvent(check);
  useEffect(() => {
    if (ready && (isLink || benefitParams)) void open();
  }, [ready]);

  /** What got no answer is asked for again; the customer then sees who it is before pressing once more. */
  const vouches = () => {
    const settled = (!asLinked || isThere()) && (!isLink || genuine.current === true);
    if (!settled) void check();
    return settled;
  };
  return { vouches, busy };
}
