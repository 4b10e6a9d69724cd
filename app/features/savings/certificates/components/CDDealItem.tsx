import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { TransactionKind } from '../codes';
import { amountOf, isOwn } from '../deals';
import type { Deal } from '../records';
import { day, money } from '../words';
import { DealTag } from './DealTag';

type Props = { deal: Deal; type: TransactionKind; checked: boolean; onToggle: () => void; onOpen: () => void };

/** A deal that waits: a press opens it, its box chooses it. */
export function CDDealItem({ deal, type, checked, onToggle, onOpen }: Props) {
  const { idType } = deal;
  const ownCode = deal.ownCode ?? '';
  const own = isOwn(type, deal);
  const created = type === 'sell' ? deal.purchaseDate : deal.createdDate;
  return (
    <View style={styles.card}>
      <Touchable onPress={onOpen} style={styles.facts}>
        {(own || type === 'buy') && <DealTag idType={idType} />}
        <Text style={styles.main}>{own ? ownCode : money(amountOf(type, deal))}</Text>
        {!own && <Text style={styles.detail}>{`${t('certificatesOfDeposit.deal.dealCode')}: ${ownCode}`}</Text>}
        <Text style={styles.detail}>
          {own
            ? `${t('certificatesOfDeposit.deal.confirmDate')}: ${day(deal.dueDate)}`
            : `${t('certificatesOfDeposit.deal.createDate')}: ${day(created)}`}
        </Text>
      </Touchable>
      <Touchable
        wait={0}
        onPress={onToggle}
        accessibilityRole="checkbox"
        accessibilityState={{ checked }}
        accessibilityLabel={ownCode}
        style={styles.toggle}
      >
        <TickMark checked={checked} size={scaled(22)} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'stretch',
    marginBottom: scaled(8),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  facts: { flex: 1, gap: scaled(4), paddingVertical: scaled(12), paddingLeft: scaled(16) },
  main: { fontSize: 16, fontWeight: 'bold' },
  detail: { fontSize: 14, color: Colors.quiet },
  toggle: { width: 56, alignItems: 'center', justifyContent: 'center' },
});
