import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { Verify } from '#/flows/verification/Verify';
import type { BillsRoutes } from '../routes';
import { productOperations } from '../state/product';

/** Where the customer proves that an automatic payment is to end. */
export default function AutoPaymentOTPScreen({ route }: ScreenProps<BillsRoutes['AutoPaymentOTPScreen']>) {
  const { items, title_topBar, type_screen, challenge } = route.params;
  const redoTransaction = type_screen === 'BP' ? 'BillPaymentV2Screen' : 'RechargeScreen';
  const { complete, busy } = useEnding();

  const remove = (otpInput?: string) => {
    const { tranSn, amount, customerCode } = items;
    const body = { tranSn, sessionId: challenge.sessionId || '0', otpInput };
    return complete(
      { request: () => productOperations.deleteScheduleBill(body) },
      {
        words: { refused: t('outcome.not_changed') },
        result: () =>
          push('SuccessScreen', {
            amount,
            customerInfo: customerCode,
            typeService: '3',
            titleServices: t(title_topBar),
            paramsMessage: t('product.service_list.delete_success'),
            redoTransaction,
          }),
        refused: (failure) => push('FailedScreen', { redoTransaction, message: failure?.message }),
        open: { lookAt: { text: t(title_topBar), open: () => push(redoTransaction) } },
      },
    );
  };
  return (
    <Page title={t('application.verify')}>
      <Verify data={challenge} loading={busy} onComplete={remove} />
    </Page>
  );
}
