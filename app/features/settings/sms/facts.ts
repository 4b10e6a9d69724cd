import { amountText } from '#/components/fields/AmountLabel';
import { t } from '#/core/translator';
import type { SmsTransType } from './state';

const KINDS = {
  A: 'sms_service.sms_credit_debit',
  C: 'sms_service.sms_credit',
  D: 'sms_service.sms_debit',
} as const satisfies Record<SmsTransType, string>;

export const KINDS_OFFERED = Object.keys(KINDS) as SmsTransType[];
export const kindText = (type?: SmsTransType | '') => (type ? t(KINDS[type]) : '');
export const fromAmount = (amount = 0) => `${t('account.card_payment.from_amount')} ${amountText(amount)}`;
export const aMonth = (fee: number) => amountText(fee, `VND/${t('sms_service.sms_moth')}`);
export const yesOrNo = (yes: boolean) => t(yes ? 'sms_service.yes' : 'sms_service.no');
