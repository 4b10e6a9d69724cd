import { reasonIn } from '#/core/answers';
import { navigate, popN, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { leaveCodePlaces } from '#/flows/verification/codePlaces';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import { usePayment } from '#/flows/verification/usePayment';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

/** The soft token's code for an order abroad. The order itself goes out once the bank has accepted every proof. */
export default function TTRSoftOTPScreen({ route }: ScreenProps<RemittanceRoutes['TTRSoftOTPScreen']>) {
  const { dataTransfer, ...order } = route.params;
  const { qrString, ...proof } = dataTransfer;
  const { pay, busy } = usePayment();
  const confirm = async (authStr: string) => {
    // Only the result sends the order: a lock leaves it at the proof.
    const unsent = t('vefiry.not_paid');
    const ended = await pay({
      request: (type) => ttrOperations.ttrVeirfyToken({ ...proof, type, authStr }),
      onlyProves: true,
      away: { done: unsent, refused: unsent, unknown: unsent },
    });
    if (!ended) return;
    if (ended.end === 'left') return navigate('HomeScreen');
    if (ended.end === 'interrupted') {
      Utils.toast(t('vefiry.not_paid'));
      return leaveCodePlaces();
    }
    popToPop();
    // The result sends the order when it opens. An answer that wants no further step is enough, be it only "taken on" or not
    // "completed": the bank carries out no order without its proof.
    const isTaken = ended.end === 'accepted' || (ended.end === 'unknown' && !ended.failure);
    if (ended.end === 'done' || isTaken) return push('TTRTransferResultScreen', order);
    // Nothing was ordered yet, whatever has become of the proof.
    push('Failed', { message: [reasonIn(ended.failure), t('vefiry.not_paid')].filter(Boolean).join('\n\n') });
  };
  return <SoftOtpPage qrString={qrString} loading={busy} onConfirm={confirm} onBack={() => popN(3)} />;
}
