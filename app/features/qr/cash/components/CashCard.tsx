import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** The card without plastic that the ATM pays out from. */
export const CashCard = ({ cardNo }: { cardNo?: string }) => (
  <View style={styles.row}>
    <Image source={Images.cardTransferQR} resizeMode="contain" style={styles.picture} />
    <View style={styles.facts}>
      <Text style={styles.name}>{t('cash_by_qr.card_napas')}</Text>
      <Text style={styles.number}>{cardNo}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12) },
  picture: { width: scaled(56), height: scaled(36) },
  facts: { flex: 1 },
  name: { fontWeight: 'bold' },
  number: { color: Colors.quiet },
});
