import { EventTracker } from '#/analytics/EventTracker';
import { Config } from '#/core/config';
import { quietly } from '#/core/quietly';
import { t } from '#/core/translator';
import { uniqueId } from '#/platform/device';
import { survey } from '#/platform/survey';
import type { PreparedOrder, QrOrder } from './order';

const factsOf = ({ seller, ...order }: QrOrder) => ({
  transfer_bank_account_number: order.fromAcc,
  merchant_code: seller.merchantId,
  merchant_name: seller.merchantName,
  txn_amount: String(order.amount),
  promo_code: order.code,
  type_qr: seller.qrType,
  content_tranfer: order.remark,
  before_txn_balance: String(order.availableBalance || 0),
});

/** The customer goes on from the basket. */
export function trackBasket(order: QrOrder) {
  EventTracker.log('qrcode_qrpay_screen_selection', {
    data: {
      status: 'SUCCESS',
      object_type: 'BUTTON',
      object_name: t('action.action_continue'),
      object_id: 'id_QRCodeExchangeConfirm',
    },
  });
  EventTracker.log('qrcode_qrpay_screen_continue_tap', { dataCustom: factsOf(order) });
}

/** A payment by code went well. The survey service learns enough to choose whom it asks. */
export function trackPaid(order: PreparedOrder) {
  EventTracker.log('qrcode_qrpay_screenview_success');
  EventTracker.log('qrcode_qrpay_screenview_txn_success', { dataCustom: factsOf(order) });
  const { BRAND_ID: brand, PROJECT_ID_QR_PAYMENT: project, INTERCEPT_ID_QR_PAYMENT: intercept } = Config;
  if (!project || !intercept) return;
  const { qrType = 'chuyen khoan', merchantId = '', merchantName = '' } = order.seller;
  const facts = {
    screen_name: 'QrcodeSuccess',
    domain_name: 'QR',
    device_id: uniqueId(),
    type_qr: qrType,
    merchant_code: merchantId,
    merchant_name: merchantName,
    start_timestamp: String(Date.now()),
  };
  quietly(() => survey.prepare({ brand, project, intercept }, facts));
}

export const offerSurvey = () => quietly(() => survey.offer('id_QrcodeSuccess'));
