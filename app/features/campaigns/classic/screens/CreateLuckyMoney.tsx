/*
 * Shows the card pictures in a grid and passes the chosen card on to the transfer form as
 * `luckyData`. The request runs through `useLoad`, while the list itself is read from the store;
 * `Loaded` receives both as one object and chooses between the grid, the failure text and the
 * empty text.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Loaded } from '#/components/messages/Loaded';
import { TopbarNew } from '#/components/pages/Topbar';
import { Config } from '#/core/config';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { luckyMoneyOperations } from '../../state/luckyMoney';

/** The picture that goes with a transfer. */
export default function CreateLuckyMoney() {
  const held = useSelector(({ luckyMoney }) => luckyMoney.listLuckyImg);
  // `data` must come after the spread to replace the request's own. The grid thus draws from the
  // list in the store, which may already be filled from an earlier visit.
  const cards = { ...useLoad(luckyMoneyOperations.getListImgLuckyMoney), data: held };
  return (
    <View style={styles.page}>
      <TopbarNew title={t('luckymoney.create_title')} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.about}>{t('luckymoney.desc_car_select')}</Text>
        <Loaded
          from={cards}
          failed={t('luckymoney.cards_failed')}
          empty={<Text style={styles.about}>{t('luckymoney.no_cards')}</Text>}
        >
          {(list) => (
            <View style={styles.grid}>
              {list.map((luckyData, index) => (
                <Touchable
                  key={luckyData.cardId}
                  accessibilityLabel={t('lucky_money_2024.card_number', { number: String(index + 1) })}
                  onPress={() => push('InternalTransfer', { luckyData })}
                  style={styles.tile}
                >
                  <Image source={{ uri: Config.API_URL + luckyData.cardImageUrl }} style={Helpers.fullSize} />
                </Touchable>
              ))}
            </View>
          )}
        </Loaded>
      </ScrollView>
    </View>
  );
}

/**
 * Two tiles of 48% take 96% of a row, and `space-between` leaves the other 4% as the gap between
 * them; a single last tile stays at the left. `overflow` clips the square picture to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  content: { padding: scaled(16), gap: scaled(16) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scaled(12) },
  about: { textAlign: 'center', color: Colors.quiet },
  tile: {
    width: '48%',
    aspectRatio: 1,
    borderRadius: Corners.card,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
