/*
 * Takes the customer's proof for one order and sends the payment with it. ChallengePage calls pay
 * with a hold and a code, and pay gives complete both the request and what follows each ending:
 * paid, still open or failed. Asking again places a new hold on the same order.
 */
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import type { InvestmentsRoutes } from '../../routes';
import { bondOperations, type HeldOrder } from '../state';

/**
 * Handed to the pages that follow and not called here.
 */
const onSwitchTransaction = () => dispatch(bondOperations.resetDataBondWhenCompleted());

/** Where the customer proves the payment of one held order. */
export default function VerifyBondPayment({ route }: ScreenProps<InvestmentsRoutes['VerifyBondPayment']>) {
  const { detailBond, dataTrans } = route.params;
  const { complete, busy } = useEnding();

  // The hold comes from onProof and not from dataTrans, since asking again can have replaced the
  // first one. confirmBondPayment reads sessionId and tokenTransaction from this argument.
  const pay = (held: HeldOrder, code?: string) =>
    complete(
      { request: () => bondOperations.confirmBondPayment(detailBond, held, code), provesAll: true },
      {
        // Only this word says that the money has moved.
        proof: ({ message }) => message === 'SUCCESS',
        result: () => push('SuccessBondPayment', { detailBond, onSwitchTransaction, textButton: t('bond.finish') }),
        open: {
          facts: [{ label: t('bond.order_id'), value: detailBond.exorderId }],
          at: { name: 'bond.payment', see: 'bond.see_orders', open: () => push('ListBondPayment') },
        },
        failed: () => ({ redoTransaction: 'InvestBond', onSwitchTransaction }),
      },
    );

  return (
    <ChallengePage
      challenge={dataTrans}
      again={() => bondOperations.holdOrder(detailBond.exorderId)}
      busy={busy}
      onProof={pay}
    />
  );
}
