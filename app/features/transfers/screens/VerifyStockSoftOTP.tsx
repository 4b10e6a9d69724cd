import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import { useStockEnding } from '../ending/useStockEnding';
import type { ScheduleRoutes } from '../scheduleRoutes';

/** The soft token's code for one transfer to a securities account, which the customer looks at and confirms. */
export default function VerifyStockSoftOTP({ route }: ScreenProps<ScheduleRoutes['VerifyStockSoftOTP']>) {
  const { prepared, dataTransfer, qrString } = route.params;
  const { confirmOtp, busy } = useStockEnding(prepared);
  return <SoftOtpPage qrString={qrString} loading={busy} onConfirm={(code) => confirmOtp(dataTransfer, code)} />;
}
