import { useEffect } from 'react';
import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { ResultRow } from '#/components/results/ResultFrame';
import { getPreviousScreenName, navigate, pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { SpendingResult } from '../components/SpendingResult';
import { momentText } from '../language';
import type { BoughtVoucher } from '../records';
import type { Outcome, RewardsRoutes, VoucherOrder } from '../routes';
import { homeAction, toKernoHistory, toMyVouchers, toRewardsHome } from '../ways';

const TITLES = {
  success: 'loyalty_v2.voucher_exchange_success',
  pending: 'loyalty_v2.tradingProcessing',
  failed: 'loyalty_v2.voucher_exchange_fail',
} as const;

const startUsing = (bought: BoughtVoucher) => () => {
  toMyVouchers();
  push('VoucherDetailScreen', { vId: bought.voucherId ?? '', itemVoucher: bought, isUseNow: true });
};

type Props = { outcome: Outcome<BoughtVoucher>; order: VoucherOrder; routeKey: string };

function Result({ outcome, order, routeKey }: Props) {
  const { end, answer } = outcome;
  const about = t('loyalty_v2.change_point_to_voucher');
  useVisit(routeKey, () => {
    if (!answer) return;
    const data = { screen_name: 'VoucherSuccessFailScreen', previous_screen_name: getPreviousScreenName() };
    EventTracker.log('apprb_loyalty_voucher_redeem_success', { data });
    EventTracker.log('apprb_loyalty_voucher_redeem_success_custom', {
      data,
      dataCustom: { description: `${about}${answer.voucherName}`, spent_points: answer.transactionAmount },
    });
  });
  const main = {
    success: { text: 'loyalty_v2.voucher_use_now', onPress: startUsing(answer ?? {}) },
    pending: { text: 'loyalty_v2.KernoHistory', onPress: toKernoHistory },
    failed: {
      text: 'loyalty_v2.change_other_voucher',
      onPress: () => navigate('VoucherStoreScreen', { categorySelected: 'all', fromParams: true, backtoHome: true }),
    },
  } as const;
  return (
    <SpendingResult
      outcome={outcome}
      titles={TITLES}
      spent={answer?.transactionAmount || order.price}
      main={main[end]}
      actions={[{ icon: 'icon-loyaty', text: t('loyalty_v2.myPreferential'), onPress: toMyVouchers }, homeAction()]}
    >
      {end !== 'failed' && (
        <ResultRow label={t('loyalty_v2.content')} value={`${about} ${answer?.voucherName || order.name || ''}`} />
      )}
      <ResultRow label={t('transfer.time')} value={answer ? momentText(answer.transactionDate) : order.time} />
      <ResultRow label={t('loyalty_v2.transaction_code')} value={answer?.transactionId} selectable />
    </SpendingResult>
  );
}

/** How the exchange of Kerno for a voucher has ended. It goes on showing the end that it was opened with. */
export default function VoucherSuccessFailScreen({ route }: ScreenProps<RewardsRoutes['VoucherSuccessFailScreen']>) {
  const { key, params } = route;
  const hasEnded = !!params?.outcome;
  useEffect(() => {
    if (hasEnded) return;
    pop();
    toRewardsHome();
  }, [hasEnded]);
  return hasEnded ? <Result {...params} routeKey={key} /> : null;
}
