import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { StatusTag } from '#/components/lists/StatusTag';
import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { ManagementStatus } from '../codes';
import type { QuillaManagementItem } from '../records';
import { calculateRemainingTime } from '../rules';

const KINDS: Partial<Record<string, TextKey>> = {
  TK_TU_VI: 'quilla.fengshuiAcc',
  TK_CUNG_HOANG_DAO: 'quilla.fengshuiAcc',
  TK_THAN_SO_HOC: 'quilla.fengshuiAcc',
  TK_MIEN_PHI: 'quilla.birthAcc',
  TK_TU_CHON: 'quilla.customizedAcc',
};

const STATES = {
  PENDING: ['quilla.paymentPending', 'running'],
  SUCCESS: ['quilla.paymentDone', 'done'],
  OVERDUE: ['quilla.overdue', 'quiet'],
} as const;
/** Paid for, and not open yet. */
const NOT_OPENED = ['quilla.openAccountFail', 'refused'] as const;

type Props = {
  item: QuillaManagementItem;
  type: ManagementStatus;
  onPayment: () => void;
  onCancelPayment: () => void;
  onViewDetailItem: () => void;
};

/** One of the customer's numbers, and what can be done with it. */
export function ManagementAccountCard({ item, type, onPayment, onCancelPayment, onViewDetailItem }: Props) {
  const { accountNo, productType, standardTotalAmount, createTime, expireTime } = item;
  const isPending = type === 'PENDING';
  const isPaid = isPending && item.paymentStatus === '1';
  const [state, look] = isPaid ? NOT_OPENED : STATES[type];
  const kind = KINDS[productType];
  const remaining = calculateRemainingTime(expireTime) || t('quilla.expired');

  const facts = [
    !isPending && { label: t('quilla.accountType'), content: kind ? t(kind) : '' },
    { label: t('quilla.fengshui_fee'), content: amountText(standardTotalAmount) },
    isPending && !isPaid && { label: t('quilla.time_remaining'), content: remaining },
    !isPending && {
      label: t(type === 'SUCCESS' ? 'quilla.date_of_purchase' : 'quilla.kept_since'),
      content: Utils.toDisplayStringDateWithTime(createTime),
    },
    type !== 'SUCCESS' && { label: t('quilla.open_channel'), content: t('quilla.online') },
  ].filter((fact) => !!fact);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text selectable style={styles.number}>
          {accountNo}
        </Text>
        <StatusTag kind={look} text={t(state)} />
      </View>
      <InfoRows infos={facts} />
      {isPaid && (
        <View style={styles.branch}>
          <Text style={styles.hint}>{t('quilla.channel_description')}</Text>
          <PillButton text={t('quilla.find_branch')} onPress={() => push('ATMScreen')} {...plain} />
        </View>
      )}
      {isPending && !isPaid && (
        <View style={styles.actions}>
          <PillButton text={t('quilla.cancel_payment')} onPress={onCancelPayment} {...plain} />
          <PillButton text={t('quilla.payment_now')} onPress={onPayment} style={styles.action} />
        </View>
      )}
      {type === 'SUCCESS' && (
        <View style={styles.actions}>
          <PillButton text={t('quilla.accountImage')} onPress={onViewDetailItem} {...plain} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: scaled(12), borderRadius: Corners.card, backgroundColor: Colors.white },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(8),
    paddingHorizontal: scaled(16),
  },
  number: { fontSize: 20, fontWeight: 'bold', color: Colors.text },
  branch: { gap: scaled(12), padding: scaled(16) },
  hint: { lineHeight: 21, textAlign: 'center', color: Colors.quiet },
  actions: { flexDirection: 'row', gap: scaled(12), paddingTop: scaled(8), paddingHorizontal: scaled(16) },
  action: { flex: 1, paddingHorizontal: scaled(8) },
});

const plain = { style: [ApplicationStyles.btnSecondary, styles.action], textColor: Colors.brand };
