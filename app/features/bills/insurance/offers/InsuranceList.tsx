/*
 * Lists the packages of an offer under a bar with the steps of the purchase. The title comes from
 * the offer in the route params, while the packages are a constant list and do not depend on it.
 * This screen is the first step, so it passes 0 as the active one.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import type { ScreenProps } from '#/core/routes';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';
import { OfferPage, offerCard } from './OfferPage';
import { type Offer, PACKAGES } from './samples';

/**
 * The order here is the order of the purchase; a position in this list, counted from 0, is what
 * activeStep means.
 */
const STEPS = ['Chọn gói bảo hiểm', 'Kê khai thông tin', 'Thanh toán'];

/** How far the purchase has come. */
const InsuranceSteps = ({ activeStep }: { activeStep: number }) => (
  <View style={styles.steps}>
    {STEPS.map((step, index) => {
      // Steps already behind are highlighted along with the current one: an activeStep of 1 lights
      // the circles 1 and 2 and leaves 3 quiet.
      const isActive = index <= activeStep;
      return (
        <View key={step} style={styles.step}>
          <Text style={[styles.number, isActive && styles.active]}>{index + 1}</Text>
          <Text style={[styles.label, isActive && styles.now]}>{step}</Text>
        </View>
      );
    })}
  </View>
);

/** The packages of an offer. */
export default function InsuranceList({ route }: ScreenProps<Offer>) {
  return (
    <OfferPage title={route.params.insuranceName} top={<InsuranceSteps activeStep={0} />}>
      {PACKAGES.map(({ name }) => (
        <View key={name} style={[offerCard, styles.package]}>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </OfferPage>
  );
}

/**
 * One size serves width, height, line height and, halved, the radius. The equal line height
 * centres the digit vertically, and the hidden overflow clips the background of the text to the
 * circle.
 */
const CIRCLE = 28;

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', paddingVertical: scaled(16), paddingHorizontal: scaled(8) },
  step: { flex: 1, alignItems: 'center', gap: scaled(6) },
  number: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    overflow: 'hidden',
    lineHeight: CIRCLE,
    textAlign: 'center',
    color: Colors.quiet,
    backgroundColor: Colors.ground,
  },
  active: { color: Colors.white, backgroundColor: Colors.brand },
  label: { fontSize: Type.caption, textAlign: 'center', color: Colors.quiet },
  now: { fontWeight: 'bold', color: Colors.text },
  package: { height: scaled(96), justifyContent: 'center' },
  name: { fontSize: Type.strong, fontWeight: 'bold' },
});
