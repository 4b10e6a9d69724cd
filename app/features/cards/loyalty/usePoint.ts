import { useState } from 'react';
import { useAsk } from '#/core/ask';
import { useLookup } from '#/core/load';
import { usePayment } from '#/flows/verification/usePayment';
import type { CreditItem } from '../card';
import { loyaltyOperations } from './state';

export type Exchanged = { end: 'done' | 'unknown' | 'refused'; reason?: string };

/** The points of a card: what they are worth, under which terms, and their exchange for money. */
export function usePoint(creditItem: Partial<CreditItem>, isEligible: boolean) {
  const { cardId = '', creditProductCode, issContract } = creditItem;
  const config = useLookup(isEligible ? (creditProductCode ?? '') : undefined, (cardContractId) =>
    loyaltyOperations.getConfig({ cardContractId }),
  );
  const points = useLookup(config.data ? cardId : undefined, (id) => loyaltyOperations.getPointLoyalty({ cardId: id }));
  const terms = useLookup(points.data?.termMappingId, loyaltyOperations.getTermAndConditionLoyalty);
  const [ask] = useAsk();
  const { pay } = usePayment();
  const [busy, setBusy] = useState(false);

  const refundLoyalty = async (point: number): Promise<Exchanged | undefined> => {
    const { termMappingId, requestKey } = points.data ?? {};
    if (!termMappingId || busy) return undefined;
    setBusy(true);
    const agreement = { status: 'AGREED', data: 'from mobile app' };
    const agreed = await ask(loyaltyOperations.tncConfirmForLoyalty(agreement, termMappingId), { repeatable: true });
    const body = { issuingContract: issContract, point, termMappingId, requestKey };
    const ended =
      agreed.ok && Number(agreed.data?.status ?? 200) === 200
        ? await pay({
            request: () => loyaltyOperations.requestLoyalty(body),
            proof: Boolean,
            tellsRefusal: true,
          })
        : undefined;
    setBusy(false);
    if (!ended) return undefined;
    if (ended.end === 'done') return { end: 'done' };
    if (ended.end === 'accepted' || ended.end === 'unknown') return { end: 'unknown' };
    return { end: 'refused', reason: 'failure' in ended ? ended.failure?.message : undefined };
  };
  return { config, points, terms, busy, refundLoyalty };
}

export type PointState = ReturnType<typeof usePoint>;
