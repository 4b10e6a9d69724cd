/*
 * Lists a card's details in a sheet that is open exactly while infoCard is set. The sheet keeps no
 * state, so onClose has to make its owner drop infoCard, or it stays open. CardData draws the rows
 * and can also be used without the sheet; it takes name and dates from the CreditItem, number and
 * CVV from infoCard.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import { copySecret } from '#/platform/clipboard';
import { useCover } from '#/platform/cover';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { type CreditItem, expiryOf } from '../card';
import type { SecretCardData } from '../routes';

type Props = { data: CreditItem; infoCard?: SecretCardData; onClose: () => void };

/** All that is needed to pay with a card online. Closed, it is forgotten. */
export const CardInfoSheet = ({ data, infoCard, onClose }: Props) => (
  <Sheet visible={!!infoCard} title={t('view_card.info_detail')} onClose={onClose}>
    <CardData data={data} infoCard={infoCard} />
  </Sheet>
);

export function CardData({ data, infoCard }: Omit<Props, 'onClose'>) {
  // Called here and not in CardInfoSheet, so that it comes along wherever CardData is shown by
  // itself.
  useCover();
  const number = common.formatCardNumber(infoCard?.cardNumber);
  // The check on cardDateOpen comes before dayjs, which reads undefined as the present moment. A
  // date in March 2024 is shown as 03/24.
  const rows = [
    [t('view_card.full_name_card'), data.contractName],
    [t('product.card_number'), number],
    [t('view_card.opened'), data.cardDateOpen && dayjs(Utils.stringToDate(data.cardDateOpen)).format('MM/YY')],
    [t('overdraft.fromOnlineSaving.expireDate'), expiryOf(data.cardExpiredDate)],
    [t('view_card.cvv'), infoCard?.cvv],
  ];
  // Copies the number as it is formatted on the screen, not the raw cardNumber.
  const copy = () => {
    void copySecret(number);
    Utils.toast(t('application.copy'));
  };
  // The copy button finds its row by comparing values, so a missing number brings no button.
  // Labels serve as keys and must differ from one another.
  return (
    <View style={styles.rows}>
      {rows.map(([label, value], index) => (
        <View key={label} style={[styles.row, index > 0 && styles.line]}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
          {!!value && value === number && (
            <Touchable onPress={copy} accessibilityLabel={t('spoken.copy')} style={styles.copy}>
              <Icon name="copy" size={20} color={Colors.brand} />
            </Touchable>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(32), backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: 52 },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  label: { flex: 1, color: Colors.quiet },
  value: { flexShrink: 0, maxWidth: '62%', fontWeight: '600', textAlign: 'right' },
  copy: { width: 44, height: 44, marginRight: -scaled(10), alignItems: 'center', justifyContent: 'center' },
});
