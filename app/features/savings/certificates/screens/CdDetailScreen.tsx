/*
 * Lays out the particulars of one certificate and, when its status says it is owned, links to its
 * contracts. The record arrives whole in the route params, so nothing is fetched here. A press on
 * a link opens the contract screen, which loads the document itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { StatusOwn } from '../codes';
import { PaperRows } from '../components/facts';
import type { CdDetailScreenParams } from '../routes';

/**
 * Each entry holds the field of the record, the key of the link's text and the key of the next
 * screen's subtitle. The links appear in this order. `as const` keeps the exact strings, which
 * lets `data[field]` and the translation keys be checked by the compiler.
 */
const CONTRACTS = [
  ['buyContract', 'certificatesOfDeposit.deal.documentBuy', 'certificatesOfDeposit.deal.viewConTractBuyTitle'],
  ['sellContract', 'certificatesOfDeposit.deal.documentSell', 'certificatesOfDeposit.deal.viewConTractSellTitle'],
] as const;

/** What a certificate says, and the contracts of a customer who owns it. */
export default function CdDetailScreen({ route }: ScreenProps<CdDetailScreenParams>) {
  const { data } = route.params;
  return (
    <Page ground title={t('certificatesOfDeposit.title')} subTitle={t('certificatesOfDeposit.viewItem.cDInfo')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <PaperRows data={data} />
        </View>
        {data.status === StatusOwn.OWN &&
          CONTRACTS.map(([field, text, title]) => {
            // The field's value is not a document but what the contract screen sends to ask for
            // one.
            const contract = data[field];
            // A contract may be absent even on an owned certificate, so there can be two links,
            // one or none. A link without a value would open a page with nothing to ask for.
            if (!contract) return null;
            // `title` is passed on as a key and translated by the contract screen, while `text` is
            // translated here. Translating the title already would hand that screen a sentence
            // where it expects a key.
            return (
              <Touchable key={field} onPress={() => push('CDViewContract', { contract, title })} style={styles.link}>
                <Text style={styles.linkText}>{t(text)}</Text>
                <Icon name="icon-detail" size={20} color={Colors.brand} />
              </Touchable>
            );
          })}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(12), gap: scaled(12), paddingBottom: scaled(32) },
  card: {
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(8),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  linkText: { fontWeight: '600' },
});
