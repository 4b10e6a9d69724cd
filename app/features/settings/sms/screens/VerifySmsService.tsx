import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { popToScreen, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { usePayment } from '#/features/auth/verification/usePayment';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes/colors';
import type { SmsFlow, SmsRoutes } from '../routes';
import { smsOperations } from '../state';

const FAILURES: Record<SmsFlow, { msg: TextKey; textBtn: TextKey }> = {
  register: { msg: 'sms_service.sms_register_success', textBtn: 'sms_service.sms_again' },
  update: { msg: 'sms_service.sms_edit_fail', textBtn: 'sms_service.sms_title_managerment_register' },
  cancel: { msg: 'sms_service.sms_cancel_failed', textBtn: 'sms_service.sms_title_managerment_register' },
};

/** Where a change of SMS banking is proved and made. */
export default function VerifySmsService({ route }: ScreenProps<SmsRoutes['VerifySmsService']>) {
  const { flowSms } = route.params;
  // The proof belongs to the change that led here, whatever the slice holds later.
  const [proof] = useState(() => getState()?.smsOperations.registerSmsData);
  const { pay, busy } = usePayment();

  const complete = async (otpInput?: string) => {
    const { tokenTransaction, sessionId = '0' } = proof ?? {};
    const ended = await pay({ request: () => smsOperations.completeSms({ tokenTransaction, sessionId, otpInput }) });
    if (!ended || ended.end === 'refusedCode') return;
    popToScreen('RegisterAccountSms');
    if (ended.end === 'refused' || ended.end === 'left') {
      const { msg, textBtn } = FAILURES[flowSms];
      const reason = ended.end === 'refused' ? ended.failure?.message : undefined;
      return push('FailedSms', { flowSms, msg: t(msg), textBtn: t(textBtn), reason });
    }
    // The registration that lies under the result is read anew meanwhile.
    dispatch(smsOperations.reloadUIWhenFinish());
    push('RegisterSmsServiceSuccess', { ...route.params, ...(ended.end !== 'done' && { status: 202 }) });
  };
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify data={proof} loading={busy} onComplete={complete} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
