import type { ReactNode } from 'react';
import { accountName } from '#/components/accounts/SelectAccount';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { useChallenge } from '#/flows/verification/ProofPage';
import type { TopUpFacts, TopUpOrder } from './records';
import { serviceOf } from './services';
import { useRechargeVerify } from './useRechargeVerify';

type FrameProps = { facts: TopUpFacts; busy: boolean; onConfirm: () => void; children: ReactNode };

/** A top-up for a last look, with the account that pays on top. */
export function ConfirmFrame({ facts, busy, onConfirm, children }: FrameProps) {
  const { title, rolloutAccountNo } = facts;
  const account = useSelector(serviceOf(facts).accounts)?.find(({ acctNo }) => acctNo === rolloutAccountNo);
  return (
    <ConfirmPage
      title={t('product.recharge')}
      subTitle={title}
      busy={busy}
      button={t('action.action_continue')}
      onConfirm={onConfirm}
    >
      <ConfirmItem
        title={t('transfer.rollout_account')}
        content={account && accountName(account)}
        subAmount={account?.availableBalance}
      />
      {children}
    </ConfirmPage>
  );
}

/** The same for one that the bank has prepared; from here the customer goes on to prove it. */
export function OrderConfirmPage({ order, children }: { order: TopUpOrder; children: ReactNode }) {
  const [goOn, asking] = useChallenge(serviceOf(order).challenge, (challenge) =>
    push('RechargeOTPScreenNew', { ...order, challenge }),
  );
  const { confirmOtp, busy } = useRechargeVerify();
  const { prepared } = order;
  return (
    <ConfirmFrame
      facts={order}
      busy={asking || busy}
      onConfirm={() => (prepared.isTrust ? confirmOtp(order, prepared) : goOn(prepared))}
    >
      {children}
    </ConfirmFrame>
  );
}
