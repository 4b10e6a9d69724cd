/*
 * Shows the customer's contracts as a strip that scrolls sideways, and below it a column of
 * offers, both from the constants in samples. Pressing an offer sends the whole offer object to
 * the details screen as its params, and from there it travels on through the later steps, so no
 * screen has to look it up by id. A separate link leads to the management of contracts.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { navigate } from '#/core/navigation';
import ROUTES from '#/core/routeNames';
import { t } from '#/core/translator';
import { SupplierLogos } from '#/themes/artwork';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';
import { OfferPage, offerCard } from './OfferPage';
import { CONTRACTS, type Contract, OFFERS, type Offer } from './samples';

/**
 * The card is narrower than the window, at three quarters of its width, so the edge of the next
 * contract shows that the strip scrolls. Each line of text is its own key, so the five values of
 * one contract must differ from each other.
 */
const RenderContract = ({ contract }: { contract: Contract }) => (
  <View style={[offerCard, styles.contract]}>
    <View style={styles.ends}>
      <Text style={styles.strong}>{contract.insuranceName}</Text>
      <Text style={styles.type}>{contract.type}</Text>
    </View>
    {[contract.bank, contract.info, contract.fullName, contract.id, contract.dateExpiration].map((line) => (
      <Text key={line}>{line}</Text>
    ))}
  </View>
);

/**
 * How many benefits an offer names before the rest are only counted.
 */
const SHOWN = 2;

function RenderInsurance({ offer }: { offer: Offer }) {
  // With five benefits, two are named and the last chip reads + 3. With two or fewer the
  // difference is 0 or negative, and no counting chip is added.
  const more = offer.subTitle.length - SHOWN;
  // The titles also serve as keys of the chips, so they must not repeat within an offer.
  const chips = offer.subTitle.slice(0, SHOWN).map(({ title }) => title);
  return (
    <Touchable onPress={() => navigate(ROUTES.INSURANCE_DETAILS, offer)} style={offerCard}>
      <View style={styles.head}>
        <Image source={SupplierLogos[offer.logo as keyof typeof SupplierLogos]} style={styles.logo} />
        <View style={styles.words}>
          <Text style={styles.strong}>{offer.insuranceName}</Text>
          <Text>{offer.title}</Text>
          <Text style={styles.quiet}>{offer.insurance}</Text>
        </View>
      </View>
      <View style={styles.chips}>
        {[...chips, ...(more > 0 ? [` + ${more}`] : [])].map((chip) => (
          <Text key={chip} style={styles.chip}>
            {chip}
          </Text>
        ))}
      </View>
      <View style={styles.line} />
      <Text style={styles.strong}>{offer.minPrice}</Text>
    </Touchable>
  );
}

/** The customer's policies, and what else insurers offer. */
export default function Insurance() {
  // The strip can take keyboard focus through its tabIndex, which lets it be scrolled without
  // touch where a keyboard is used. Contracts and offers are keyed by id, which must stay unique
  // within each list.
  return (
    <OfferPage title={t('insurence.main_menu')}>
      <View style={styles.ends}>
        <Text style={styles.strong}>Hợp đồng của tôi</Text>
        <Touchable onPress={() => navigate(ROUTES.CONTRACT_MANAGEMENT)} style={styles.link}>
          <Text style={styles.linkText}>Quản lý hợp đồng</Text>
          <Icon name="icon-detail" size={20} color={Colors.brand} />
        </Touchable>
      </View>
      <ScrollView horizontal tabIndex={0} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {CONTRACTS.map((contract) => (
          <RenderContract key={contract.id} contract={contract} />
        ))}
      </ScrollView>
      <Text accessibilityRole="header" style={styles.title}>
        Ưu đãi khác
      </Text>
      {OFFERS.map((offer) => (
        <RenderInsurance key={offer.id} offer={offer} />
      ))}
    </OfferPage>
  );
}

/**
 * The strong text may shrink, so a long insurance name wraps beside the contract type or the link
 * instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  contract: { width: window.width * 0.75 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(12) },
  strong: { flexShrink: 1, fontSize: Type.strong, fontWeight: 'bold' },
  type: { color: Colors.brand, fontWeight: 'bold' },
  title: { fontSize: Type.strong, fontWeight: 'bold' },
  head: { flexDirection: 'row', gap: scaled(12) },
  words: { flex: 1, gap: scaled(4) },
  logo: { width: 48, height: 48, resizeMode: 'contain' },
  quiet: { color: Colors.quiet },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(8) },
  chip: {
    paddingVertical: 2,
    paddingHorizontal: scaled(8),
    borderWidth: 1,
    borderColor: Colors.line,
    borderRadius: Corners.mark,
    fontSize: Type.caption,
  },
  line: { height: 1, marginVertical: scaled(4), backgroundColor: Colors.line },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  linkText: { color: Colors.brand },
  /** Room for the shadow. */
  strip: { gap: scaled(12), paddingVertical: scaled(4) },
});
