import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { ProofPage } from '#/features/auth/verification/ProofPage';
import { serviceOf } from '../order/services';
import { useRechargeVerify } from '../order/useRechargeVerify';
import type { TopupRoutes } from '../routes';

/** Where the customer proves a top-up. */
export default function RechargeOTPScreenNew({ route }: ScreenProps<TopupRoutes['RechargeOTPScreenNew']>) {
  const { challenge, ...order } = route.params;
  const phone = useSelector(({ user }) => Utils.encodeNumber(user.mobile));
  const { confirmOtp, busy } = useRechargeVerify();
  return (
    <ProofPage
      prepared={order.prepared}
      challenge={challenge}
      challengeOf={serviceOf(order).challenge}
      busy={busy}
      desOtp={t('product.code_for', { phone, amount: group(order.amount), title: order.title })}
      serviceType="TOPUP"
      routeParams={order}
      onProof={(asked, proof) => confirmOtp(order, asked, proof)}
      onCode={(asked) => push('VerifyRechargeSoftOTP', { ...order, challenge: asked })}
    />
  );
}
