import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { Verify } from '#/flows/verification/Verify';
import type { InvestmentsRoutes } from '../../routes';
import { bondOperations } from '../state';

const onSwitchTransaction = () => dispatch(bondOperations.resetDataBondWhenCompleted());

/** Where the customer proves the payment of one held order. */
export default function VerifyBondPayment({ route }: ScreenProps<InvestmentsRoutes['VerifyBondPayment']>) {
  const { detailBond, dataTrans } = route.params;
  const { complete, busy } = useEnding();

  const pay = (code?: string) =>
    complete(
      { request: () => bondOperations.confirmBondPayment(detailBond, dataTrans, code), provesAll: true },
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
    <Page title={t('application.verify')}>
      <Verify data={dataTrans} loading={busy} onComplete={pay} />
    </Page>
  );
}
