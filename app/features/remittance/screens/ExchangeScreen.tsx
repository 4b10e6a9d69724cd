/*
 * Loads the bank's exchange rates and lists them by currency, with the buying rate before the
 * selling rate. The loader drives the states for loading, failure and an empty list, and pulling
 * the list down runs it again.
 */
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { exchangeRateOperations } from '../rates/state';

/** What the bank pays for foreign currency and what it asks. */
export default function ExchangeScreen() {
  // The same retry serves the pull gesture. The refresh control is held at not refreshing, so its
  // own spinner does not follow the progress of the load.
  const rates = useLoad(exchangeRateOperations.getExchangeRate);
  // The heading row stands outside the scroll view and stays in place while the rates move. Rows
  // are keyed by currency code, so a code has to occur once in the list.
  return (
    <Page title={t('product.exchange_rate.title')}>
      <View style={styles.row}>
        <Text style={[styles.cell, styles.head]}>{t('product.exchange_rate.currency')}</Text>
        <Text style={[styles.cell, styles.head]}>{t('product.exchange_rate.bid')}</Text>
        <Text style={[styles.cell, styles.head]}>{t('product.exchange_rate.ask')}</Text>
      </View>
      <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={rates.retry} />}>
        <Loaded from={rates} failed={t('ttr.rates_not_loaded')} empty={<EmptyState text={t('ttr.empty')} />}>
          {(list) =>
            list.map(({ currencyCode, ccyBuyRate, ccySellRate }) => (
              <View key={currencyCode} accessible style={styles.row}>
                <Text style={[styles.cell, styles.code]}>{currencyCode}</Text>
                <Text style={styles.cell}>{group(ccyBuyRate)}</Text>
                <Text style={styles.cell}>{group(ccySellRate)}</Text>
              </View>
            ))
          }
        </Loaded>
      </ScrollView>
    </Page>
  );
}

/**
 * Headings and rates share the row and cell styles; equal flex gives the columns the same width,
 * which keeps each rate under its heading. The row height is a minimum, so larger text can make a
 * row grow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaled(48),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  cell: { flex: 1, textAlign: 'center' },
  head: { fontSize: 14, fontWeight: 'bold', color: Colors.quiet },
  code: { fontWeight: 'bold' },
});
