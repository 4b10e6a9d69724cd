import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import { pop, popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import type { SmsFlow, SmsRoutes } from '../routes';

const TEXTS: Record<SmsFlow, TextKey> = {
  register: 'sms_service.sms_error_register',
  update: 'sms_service.sms_error_again',
  cancel: 'sms_service.sms_error_call_center',
};

export default function FailedSms({ route }: ScreenProps<SmsRoutes['FailedSms']>) {
  const { flowSms, msg, textBtn, reason } = route.params;
  return (
    <ResultFrame
      disableLeftIcon
      picture="failed"
      title={msg}
      footer={<ConfirmButton text={textBtn} onPress={flowSms === 'register' ? popToPop : pop} />}
    >
      {!!reason && <ResultMessage>{reason}</ResultMessage>}
      <ResultMessage>{t(TEXTS[flowSms])}</ResultMessage>
    </ResultFrame>
  );
}
