import { useEffect, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Text } from '#/components/basics/Text';
import { TopbarNew } from '#/components/pages/Topbar';
import { Touchable } from '#/components/basics/Touchable';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { scaled } from '#/themes/scale';
import { luckyMoneyOperations } from '../../state/luckyMoney';

/** The picture that goes with a transfer. */
export default function CreateLuckyMoney() {
  const cards = useSelector(({ luckyMoney }) => luckyMoney.listLuckyImg);
  const [ask, isLoading] = useAsk();
  const [failed, setFailed] = useState(false);
  const load = async () => {
    setFailed(false);
    const answer = await ask(luckyMoneyOperations.getListImgLuckyMoney(), { repeatable: true });
    setFailed(!answer.ok);
  };
  useEffect(() => void load(), []);

  return (
    <View style={styles.page}>
      <TopbarNew title={t('luckymoney.create_title')} />
      <FlatList
        data={cards ?? []}
        numColumns={2}
        keyExtractor={({ cardId }) => cardId}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
        ListHeaderComponent={<Text style={styles.about}>{t('luckymoney.desc_car_select')}</Text>}
        ListEmptyComponent={
          failed ? (
            <RetryNotice text={t('luckymoney.cards_failed')} onRetry={load} />
          ) : isLoading || !cards ? undefined : (
            <Text style={styles.about}>{t('luckymoney.no_cards')}</Text>
          )
        }
        renderItem={({ item: luckyData, index }) => (
          <Touchable
            accessibilityLabel={t('lucky_money_2024.card_number', { number: String(index + 1) })}
            onPress={() => push('InternalTransfer', { luckyData })}
            style={styles.tile}
          >
            <Image source={{ uri: Config.API_URL + luckyData.cardImageUrl }} style={Helpers.fullSize} />
          </Touchable>
        )}
      />
      <Loader modalVisible={isLoading && !cards} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  list: { padding: scaled(16), gap: scaled(12) },
  row: { gap: scaled(12) },
  about: { textAlign: 'center', color: Colors.gray400 },
  tile: {
    flex: 1,
    maxWidth: '49%',
    aspectRatio: 1,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
