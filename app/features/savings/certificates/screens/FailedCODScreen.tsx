/*
 * Tells the customer that an order failed and leads out of the flow. The title, message and button
 * text from the params fall back to general ones when absent or empty. The button and the back key
 * share `leave`, so both ways out end in the same place.
 */
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { leaveEnd } from '../leave';
import type { CertificatesRoutes } from '../routes';

/** Where a refused order about certificates ends. */
export default function FailedCODScreen({ route }: ScreenProps<CertificatesRoutes['FailedCODScreen']>) {
  const { title, message, button_title, subView } = route.params;
  const leave = () => leaveEnd(route.params);
  useBackKey(leave);
  return (
    <ResultFrame
      disableLeftIcon
      picture="failed"
      title={title || t('certificatesOfDeposit.failed_title')}
      footer={
        <ConfirmButton text={button_title || t('certificatesOfDeposit.failed_button_navigate')} onPress={leave} />
      }
    >
      <ResultMessage>{message || t('certificatesOfDeposit.failed_message')}</ResultMessage>
      {subView?.()}
    </ResultFrame>
  );
}
