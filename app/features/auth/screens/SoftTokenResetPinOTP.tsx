/*
 * Confirms the reset of a soft-token PIN with an SMS code. The transaction that the reset opened
 * arrives as route params, and a resend replaces it. Success opens a message whose closing leaves
 * the flow.
 */
import { useEffect, useState } from 'react';
import { ModalMessage } from '#/components/messages/ModalMessage';
import { isUndone } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { useCommand } from '#/core/hold';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { softTokenOperations } from '#/flows/softToken/state';
import { CodePage } from '#/flows/verification/CodePage';
import type { AuthRoutes } from '../routes';

/** The customer gets a new soft-token PIN for the code that came by SMS. */
export default function SoftTokenResetPinOTP({ route }: ScreenProps<AuthRoutes['SoftTokenResetPinOTP']>) {
  // Starts from the params and is overwritten by a resend, so that complete sends the code with
  // the transaction it belongs to.
  const [started, setStarted] = useState(route.params);
  const [done, setDone] = useState(false);
  const [ask] = useAsk();
  const [send] = useCommand();
  // Only the inner function dispatches, so the soft token state is reset when the screen goes, not
  // when it opens.
  useEffect(() => () => void dispatch(softTokenOperations.reset()), []);

  const resend = async () => {
    const answer = await ask(softTokenOperations.resetPin(), { repeatable: true });
    if (answer.ok) setStarted(answer.data);
    return answer.ok;
  };
  const complete = async (otpInput: string) => {
    const { tokenTransaction, sessionId } = started ?? {};
    // A missing or empty sessionId is sent as '0'.
    const body = { tokenTransaction, sessionId: sessionId || '0', otpInput };
    const renewed = await send(softTokenOperations.resetPinOTP(body), { tellsTimeout: true, tellsRefusal: true });
    // A known refusal keeps the page open for another code; an unknown outcome leaves the flow
    // once the alert is closed.
    if (renewed.ok) setDone(true);
    else if (isUndone(renewed.failure)) Utils.toast(renewed.failure.message);
    // The new PIN may be on its way.
    else Utils.showAlertClose(t('forgot.unknown'), popToPop);
    return renewed;
  };
  return (
    <>
      <CodePage title={t('softtoken.reset_pin')} text={t('softtoken.inputOTP')} resend={resend} onCode={complete} />
      <ModalMessage visibleModal={done} message={t('softtoken.message_success')} onHide={popToPop} />
    </>
  );
}
