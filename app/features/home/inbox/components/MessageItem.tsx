import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Radio } from '#/components/fields/Radio';
import { type TextKey, t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { rowStyle } from '../../rowStyle';
import type { BalanceNotificationItem } from '../state';

const BADGES: Partial<Record<string, [label: TextKey, color: string]>> = {
  SHARING: ['share_noti.sharing_list', Colors.qzbSuccess],
  SHARED: ['share_noti.shared_list', Colors.amber],
};

const Fact = ({ label, value, color }: { label: TextKey; value?: string; color?: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{t(label)}</Text>
    <Text style={[styles.value, !!color && { color, fontWeight: 'bold' }]}>{value}</Text>
  </View>
);

function Facts({ message }: { message: BalanceNotificationItem }) {
  const { type = '', balanceTran = '', overBalance, currency, indentifyNumber, vat } = message;
  const badge = BADGES[type];
  const money = (amount: string | number) => `${amount} ${currency ?? ''}`;
  return (
    <View style={styles.body}>
      <View style={styles.head}>
        <Text style={styles.time}>{message.tranferTime}</Text>
        {badge && <Text style={[styles.badge, { color: badge[1], borderColor: badge[1] }]}>{t(badge[0])}</Text>}
      </View>
      <Fact label="notification.acctNo" value={accountText(message.acctNo)} />
      {!!indentifyNumber && <Fact label="notification.virtual_account" value={indentifyNumber} />}
      <Fact
        label="notification.amount"
        value={money(balanceTran)}
        color={balanceTran.startsWith('+') ? Colors.chart1 : Colors.brand}
      />
      {!!vat && <Fact label="notification.fee" value={money(vat)} />}
      {overBalance !== null && overBalance !== undefined && (
        <Fact label="notification.balance" value={money(overBalance)} />
      )}
      <Fact label="notification.content" value={message.remark} />
    </View>
  );
}

type Props = {
  message: BalanceNotificationItem;
  /** Rows are being selected. */
  checkBox?: boolean;
  onPressItem?: (message: BalanceNotificationItem) => void;
  onLongPress?: (message: BalanceNotificationItem) => void;
};

/** One movement of money as the inbox shows it. */
export function MessageItem({ message, checkBox = false, onPressItem, onLongPress }: Props) {
  return (
    <Touchable
      wait={0}
      activeOpacity={checkBox ? undefined : 1}
      accessibilityRole={checkBox ? 'checkbox' : 'none'}
      accessibilityState={checkBox ? { checked: !!message.isSelect } : undefined}
      onPress={() => onPressItem?.(message)}
      onLongPress={() => onLongPress?.(message)}
      style={styles.row}
    >
      {checkBox && <Radio checked={message.isSelect} />}
      {message.balanceTran ? (
        <Facts message={message} />
      ) : (
        <>
          <Image source={Images.icn_logoBank} style={styles.logo} resizeMode="contain" />
          <Text style={styles.old}>{message.content?.trimEnd()}</Text>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: rowStyle,
  body: { flex: 1, gap: scaled(4) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: scaled(20) },
  time: { fontSize: 12, color: Colors.quiet },
  badge: { fontSize: 12, paddingHorizontal: scaled(8), borderWidth: 1, borderRadius: Corners.round },
  fact: { flexDirection: 'row', gap: scaled(12) },
  label: { width: scaled(104), fontSize: 14, color: Colors.quiet },
  value: { flex: 1, fontSize: 14 },
  logo: { width: scaled(32), height: scaled(32) },
  old: { flex: 1, fontSize: 14, lineHeight: scaled(20) },
});
