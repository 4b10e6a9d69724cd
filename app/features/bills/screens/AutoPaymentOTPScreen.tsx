/*
 * Takes the customer's proof and, with it, asks the bank to delete one automatic payment. The
 * challenge was made by the detail screen and comes in through the parameters, as does the
 * function for a new one.
 */
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useAutoDeletion } from '../payment/useAutoDeletion';
import type { BillsRoutes } from '../routes';
import { productOperations } from '../state/product';

/** Where the customer proves that an automatic payment is to end. */
export default function AutoPaymentOTPScreen({ route }: ScreenProps<BillsRoutes['AutoPaymentOTPScreen']>) {
  const { items, title_topBar, type_screen, challenge, again } = route.params;
  const { tranSn, amount, customerCode } = items;
  const [remove, busy] = useAutoDeletion(route.params);
  // The proof gives remove two functions, the request and the step to the result. A proof without
  // a session id is sent with '0' in its place. The result gets no typeModule, so SuccessScreen
  // hides its button and offers no survey.
  return (
    <ChallengePage
      challenge={challenge}
      again={again}
      busy={busy}
      onProof={({ sessionId }, otpInput) =>
        remove(
          () => productOperations.deleteScheduleBill({ tranSn, sessionId: sessionId || '0', otpInput }),
          () =>
            push('SuccessScreen', {
              amount,
              customerInfo: customerCode,
              typeService: '3',
              titleServices: t(title_topBar),
              paramsMessage: t('product.service_list.delete_success'),
              redoTransaction: type_screen === 'BP' ? 'BillPaymentV2Screen' : 'RechargeScreen',
            }),
        )
      }
    />
  );
}
