import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';

/** Where a refused bill payment ends. */
export default function BillPaymentFailScreen() {
  return (
    <ResultFrame
      disableLeftIcon
      picture="failed"
      title={t('fail.failed_exchange')}
      footer={<ConfirmButton text={t('application.another_transaction')} onPress={pop} />}
    >
      <ResultMessage>{t('application.message_error')}</ResultMessage>
    </ResultFrame>
  );
}
