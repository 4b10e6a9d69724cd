import { EventTracker } from '#/analytics/EventTracker';
import type { Problem } from '#/core/answers';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import type { PurchasePreview, TermOffer } from './records';

const facts = ({ symbol, payVal }: PurchasePreview, { terms, termsType }: TermOffer, rate: string) => ({
  cd_no: symbol,
  cd_price: String(payVal ?? 0),
  cd_period: `${terms} ${t(termsType === 'M' ? 'certificatesOfDeposit.month' : 'certificatesOfDeposit.day').toLowerCase()}`,
  cd_interest_rate: rate,
});

const tap = (status: 'SUCCESS' | 'FAIL', errContent?: Problem) =>
  EventTracker.log('saving_cd_register_buy_continue_tap', {
    data: {
      status,
      object_type: 'BUTTON',
      object_name: t('certificatesOfDeposit.continue'),
      object_id: 'id_CDViewItem',
      ...(errContent && { errContent }),
    },
  });

export const purchaseTracking = {
  previewed(preview: PurchasePreview, term: TermOffer, rate: string) {
    tap('SUCCESS');
    EventTracker.log('saving_cd_register_buy_continue_input_info', {
      dataCustom: { cd_txn_code: '', ...facts(preview, term, rate), cd_order_time: '' },
    });
  },
  notPreviewed(problem: Problem) {
    tap('FAIL', problem);
    EventTracker.log('saving_cd_register_buy_continue_input_info', { data: { errContent: problem } });
  },
  bought(preview: PurchasePreview, term: TermOffer, rate: string, confirmTime?: string) {
    EventTracker.log('saving_apprb_success_screenview');
    EventTracker.log('saving_cd_order_success_info', {
      data: { screen_name: 'ResultScreen' },
      dataCustom: {
        cd_txn_code: preview.dsbOrderId,
        ...facts(preview, term, rate),
        cd_order_time: Utils.toStringServerTime(confirmTime ?? bankNow()),
      },
    });
  },
  notBought: () =>
    EventTracker.log('saving_apprb_failed_screenview', {
      data: { screen_name: 'FailedCODScreen', previous_screen_name: 'CDViewItem' },
    }),
};
