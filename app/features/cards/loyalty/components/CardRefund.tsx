import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Ticket } from './Ticket';
import { written } from './written';

type Props = {
  listData: readonly number[];
  activeChoose?: number;
  setActiveChoose: (sum: number) => void;
};

/** The sums that the points can be exchanged for; the only one is chosen at once, also after an exchange. */
export function CardRefund({ listData, activeChoose, setActiveChoose }: Props) {
  const only = listData.length === 1 ? listData[0] : undefined;
  useEffect(() => {
    if (only && activeChoose !== only) setActiveChoose(only);
  }, [only, activeChoose]);
  return listData.map((sum) => {
    const selected = sum === activeChoose;
    return (
      <Touchable
        key={sum}
        wait={0}
        accessibilityRole="radio"
        accessibilityState={{ checked: selected }}
        onPress={() => setActiveChoose(sum)}
      >
        <Ticket
          colour={selected ? Colors.primary3 : Colors.grayLoyalty}
          end={<TickMark size={24} checked={selected} />}
        >
          <Image source={Images.discountIcon} resizeMode="contain" style={styles.picture} />
          <View style={styles.words}>
            <Text style={styles.sum}>
              {t('account.card_payment.world_elite_card.cashback_title')} {`${written(sum)}\u00a0VND`}
            </Text>
            <Text style={styles.points}>
              {written(sum)} {t('loyalty.refund_des_2')}
            </Text>
          </View>
        </Ticket>
      </Touchable>
    );
  });
}

const styles = StyleSheet.create({
  picture: { width: scaled(36), height: scaled(36) },
  words: { flex: 1, gap: scaled(4) },
  sum: { fontSize: 16, fontWeight: 'bold', color: Colors.primary3 },
  points: { fontSize: 12, color: Colors.quiet },
});
