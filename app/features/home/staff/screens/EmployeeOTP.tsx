import { useRef } from 'react';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { isRefusal } from '#/core/api/outcomes';
import { useCommand } from '#/core/hold';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { SmsCode } from '#/flows/verification/SmsCode';
import { useNewCode } from '#/flows/verification/useNewCode';
import { employeeOperations, type StaffIdentity } from '../state';

/** Confirms a staff registration by the code that came by SMS. The last digit sends it. */
export default function EmployeeOTP({ route }: ScreenProps<StaffIdentity>) {
  const tranIdEncode = useSelector(({ employee }) => employee.otpComplete?.tranId);
  const [, resend] = useNewCode(null, () => employeeOperations.sendOtp(route.params));
  const [send, busy] = useCommand();
  const boxes = useRef<{ reset: () => void; clear: () => void }>(null);
  const confirm = async (otpInput: string) => {
    const sent = await send(employeeOperations.completeRegister({ otpInput, tranIdEncode }), { repeatable: true });
    // The code is still good.
    if (!sent.ok && sent.failure.unsent) return boxes.current?.reset();
    if (sent.ok || !isRefusal(sent.failure)) dispatch(employeeOperations.getInfo());
    pop();
  };
  return (
    <Page title={t('application.verify')} isBottomSubLayout>
      <SmsCode text={t('employee.code_for')} resend={resend} ref={boxes} onComplete={confirm} />
      <ConfirmButton loading={busy} disabled={!busy} />
    </Page>
  );
}
