import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { reasonIn } from '#/core/answers';
import { useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { gameOperations } from '../../state/game';

const WIDTHS = [1, 3, 1];

/** The words that the customer has collected, and how often. */
export default function CollectedWordsScreen() {
  const words = useSelector(({ game }) => game.listWords);
  const load = useLoad(gameOperations.getData);

  const rows = (words ?? []).map(({ no, word, wordQuantity }) => [no, word, wordQuantity]);
  return (
    <Page ground title={t('main.loyaty')} subTitle={t('qzbplus.list_words')}>
      <ScrollView>
        <View style={styles.card}>
          {[[t('qzbplus.no'), t('qzbplus.words'), t('qzbplus.quality')], ...rows].map((row, place) => (
            <View key={place} style={styles.row}>
              {row.map((cell, column) => (
                <Text key={column} style={[{ flex: WIDTHS[column] }, place > 0 && column > 0 && styles.bold]}>
                  {cell}
                </Text>
              ))}
            </View>
          ))}
          {load.failure && <RetryNotice text={reasonIn(load.failure) ?? t('game.words_failed')} onRetry={load.retry} />}
        </View>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaled(16),
    paddingBottom: scaled(16),
    borderBottomLeftRadius: Corners.sheet,
    borderBottomRightRadius: Corners.sheet,
    backgroundColor: Colors.white,
  },
  row: {
    flexDirection: 'row',
    gap: scaled(8),
    paddingVertical: scaled(14),
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
  bold: { fontWeight: 'bold' },
});
