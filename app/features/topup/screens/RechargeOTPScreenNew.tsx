import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { ProofPage } from '#/flows/verification/ProofPage';
import { useCodeFor } from '#/flows/verification/useCodeFor';
import { serviceOf } from '../order/services';
import { useRechargeVerify } from '../order/useRechargeVerify';
import type { TopupRoutes } from '../routes';

/** Where the customer proves a top-up. */
export default function RechargeOTPScreenNew({ route }: ScreenProps<TopupRoutes['RechargeOTPScreenNew']>) {
  const { challenge, ...order } = route.params;
  const desOtp = useCodeFor(order.amount, order.title);
  const { confirmOtp, busy } = useRechargeVerify();
  return (
    <ProofPage
      prepared={order.prepared}
      challenge={challenge}
      challengeOf={serviceOf(order).challenge}
      busy={busy}
      desOtp={desOtp}
      serviceType="TOPUP"
      routeParams={order}
      onProof={(asked, proof) => confirmOtp(order, asked, proof)}
      onCode={(asked) => push('VerifyRechargeSoftOTP', { ...order, challenge: asked })}
    />
  );
}
