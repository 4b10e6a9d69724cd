import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupFrame } from '#/components/accounts/AccountGroupCard';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { signedAmount } from '#/components/fields/AmountLabel';
import { isRefusal } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { certificatesOfDepositOperations } from './operations';
import type { Certificates } from './records';
import { checkMany, day, money } from './words';

/** The certificates of deposit that the customer holds, as the bank last told. */
export function useCertificates() {
  const [held, setHeld] = useState<Certificates>({});
  /** Nobody knows whether these are all. */
  const [isOpen, setIsOpen] = useState(false);
  const [ask] = useAsk();
  const load = useCallback(async () => {
    const answer = await ask(certificatesOfDepositOperations.getListCD(), { tellsTimeout: true });
    if (answer.ok && Number(answer.data?.status) === 200) setHeld(answer.data.data ?? {});
    setIsOpen(!answer.ok && !isRefusal(answer.failure));
  }, [ask]);
  return [held, load, isOpen] as const;
}

export const totalOf = ({ currentCDList }: Certificates) =>
  (currentCDList ?? []).reduce((sum, { investmentValue }) => sum + Number(investmentValue), 0);

type Props = {
  data: Certificates;
  total?: number;
  /** Tells of deals that wait for the customer. */
  showCountPending?: boolean;
};

/** The customer's certificates of deposit; nothing while there is none. */
export function CDAccountListItem({ data, total, showCountPending }: Props) {
  const { currentCDList, certDepositPending = 0 } = data;
  if (!currentCDList?.length) return null;
  return (
    <GroupFrame
      expand
      iconName="icon_bond"
      title={t('certificatesOfDeposit.title')}
      amount={signedAmount(total)}
      currencyCode="VND"
      notice={showCountPending && certDepositPending > 0 && <WaitingDeals count={certDepositPending} />}
    >
      <View style={styles.box}>
        {currentCDList.map((item, index) => (
          <Touchable
            key={item.seacctId}
            onPress={() => push('CDDealScreen', { id: item.seacctId })}
            style={[styles.holding, index > 0 && styles.line]}
          >
            <View style={styles.fact}>
              <Text style={styles.code}>{item.ownCode}</Text>
              <Text style={styles.amount}>{money(item.investmentValue)}</Text>
            </View>
            <View style={styles.fact}>
              <Text style={styles.label}>{t('certificatesOfDeposit.item_status')}</Text>
              <CDStatusBadge data={item.status} />
            </View>
            <View style={styles.fact}>
              <Text style={styles.label}>{t('certificatesOfDeposit.item_dueDate')}</Text>
              <Text style={styles.date}>{day(item.payDate)}</Text>
            </View>
          </Touchable>
        ))}
      </View>
    </GroupFrame>
  );
}

const STATUS = { D: 'certificatesOfDeposit.status.D', P: 'certificatesOfDeposit.status.P' } as const;

/** Whether a certificate is already the customer's. */
export function CDStatusBadge({ data }: { data?: string }) {
  const text = STATUS[data as keyof typeof STATUS];
  if (!text) return null;
  const owned = data === 'D';
  return (
    <View style={[styles.badge, owned && styles.owned]}>
      <Text style={[styles.badgeText, owned && styles.ownedText]}>{t(text)}</Text>
    </View>
  );
}

/** Deals in certificates that wait for the customer's word. */
export const WaitingDeals = ({ count }: { count: number }) => (
  <View style={styles.deals}>
    <Text>
      {`${t('certificatesOfDeposit.deal.haveDeal1')} `}
      <Text style={styles.count}>{String(count).padStart(2, '0')}</Text>
      {` ${t(checkMany(count) ? 'certificatesOfDeposit.deal.haveDeal2' : 'certificatesOfDeposit.deal.haveOneDeal')}`}
    </Text>
    <Touchable onPress={() => push('CDManagementScreen')} style={styles.link}>
      <Text style={styles.linkText}>{t('certificatesOfDeposit.deal.viewDetail')}</Text>
      <Icon name="icon-detail" size={16} color={Colors.brand} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colors.white,
    borderBottomLeftRadius: Corners.card,
    borderBottomRightRadius: Corners.card,
    overflow: 'hidden',
  },
  holding: { gap: scaled(6), paddingHorizontal: scaled(16), paddingVertical: scaled(12) },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  fact: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(12) },
  code: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: Colors.brand },
  amount: { fontSize: 14, fontWeight: 'bold' },
  label: { fontSize: 12, color: Colors.quiet },
  date: { fontSize: 14, fontWeight: '600' },
  badge: {
    paddingHorizontal: scaled(10),
    paddingVertical: scaled(2),
    borderRadius: Corners.card,
    backgroundColor: Colors.brandTint,
  },
  owned: { backgroundColor: Colors.approvedTint },
  badgeText: { fontSize: 12, fontWeight: '600', color: Colors.brand },
  ownedText: { color: Colors.color_check },
  deals: { paddingTop: scaled(8), paddingHorizontal: scaled(16), backgroundColor: Colors.white },
  count: { fontWeight: 'bold' },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: scaled(4), minHeight: 44 },
  linkText: { fontWeight: 'bold', color: Colors.brand },
});
