import { popDownTo, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import type { SettingProof } from '../../state';
import type { SmsFlow, SmsRoutes } from '../routes';
import { smsOperations } from '../state';

const FAILURES: Record<SmsFlow, { msg: TextKey; textBtn: TextKey }> = {
  register: { msg: 'sms_service.sms_register_success', textBtn: 'sms_service.sms_again' },
  update: { msg: 'sms_service.sms_edit_fail', textBtn: 'sms_service.sms_title_managerment_register' },
  cancel: { msg: 'sms_service.sms_cancel_failed', textBtn: 'sms_service.sms_title_managerment_register' },
};

/** Where a change of SMS banking is proved and made. */
export default function VerifySmsService({ route }: ScreenProps<SmsRoutes['VerifySmsService']>) {
  const { proof, ...change } = route.params;
  const { flowSms } = change;
  const { complete, busy } = useEnding();

  const make = (asked: SettingProof | null, otpInput?: string) => {
    const { tokenTransaction, sessionId } = asked ?? {};
    const { msg, textBtn } = FAILURES[flowSms];
    return complete(
      { request: () => smsOperations.completeSms({ tokenTransaction, sessionId: sessionId || '0', otpInput }) },
      {
        words: { refused: t(msg) },
        result: () => push('RegisterSmsServiceSuccess', change),
        refused: (failure) =>
          push('FailedSms', { flowSms, msg: t(msg), textBtn: t(textBtn), reason: failure?.message }),
        leave: () => popDownTo('RegisterAccountSms'),
        // The registration that lies under the result is read anew meanwhile.
        changed: () => void dispatch(smsOperations.reloadUIWhenFinish()),
        open: { at: { name: 'sms_service.sms_balance_title', see: FAILURES.update.textBtn, open: () => {} } },
      },
    );
  };
  return (
    <ChallengePage
      challenge={proof}
      again={() => smsOperations.initiateSms(change.dataSms)}
      busy={busy}
      onProof={make}
    />
  );
}
