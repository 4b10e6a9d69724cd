/*
 * Shows the message that the confirm screen made from the refusal. The left icon is turned off,
 * which leaves the button as the way on that this page draws; it calls pop rather than opening a
 * new form.
 */
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { BillsRoutes } from '../routes';

/** Where a refused bill payment ends. */
export default function BillPaymentFailScreen({ route }: ScreenProps<BillsRoutes['BillPaymentFailScreen']>) {
  return (
    <ResultFrame
      disableLeftIcon
      picture="failed"
      title={t('fail.failed_exchange')}
      footer={<ConfirmButton text={t('application.another_transaction')} onPress={pop} />}
    >
      <ResultMessage>{route.params.message}</ResultMessage>
    </ResultFrame>
  );
}
