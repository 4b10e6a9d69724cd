import { useEffect } from 'react';
import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { ResultRow } from '#/components/results/ResultFrame';
import { getPreviousScreenName, navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { SpendingResult } from '../components/SpendingResult';
import type { BoughtVoucher } from '../records';
import type { Outcome, RewardsRoutes } from '../routes';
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

function Result({ outcome, routeKey }: { outcome: Outcome<BoughtVoucher>; routeKey: string }) {
  const { answer } = outcome;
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
      onPress: () => navigate('VoucherStoreScreen', { backtoHome: true }),
    },
  } as const;
  return (
    <SpendingResult
      outcome={outcome}
      titles={TITLES}
      spent={answer?.transactionAmount}
      main={main[outcome.end]}
      actions={[{ icon: 'icon-loyaty', text: t('loyalty_v2.myPreferential'), onPress: toMyVouchers }, homeAction()]}
    >
      {answer && (
        <>
          <ResultRow label={t('loyalty_v2.content')} value={`${about} ${answer.voucherName ?? ''}`} />
          <ResultRow label={t('transfer.time')} value={Utils.toHHmmDDMMYYYY(answer.transactionDate)} />
          <ResultRow label={t('loyalty_v2.transaction_code')} value={answer.transactionId} selectable />
        </>
      )}
    </SpendingResult>
  );
}

/** How the exchange of Kerno for a voucher has ended. It goes on showing the end that it was opened with. */
export default function VoucherSuccessFailScreen({ route }: ScreenProps<RewardsRoutes['VoucherSuccessFailScreen']>) {
  const { outcome } = route.params ?? {};
  useEffect(() => {
    if (!outcome) toRewardsHome();
  }, [outcome]);
  return outcome ? <Result outcome={outcome} routeKey={route.key} /> : null;
}
