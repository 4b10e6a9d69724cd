/*
 * Draws the numbered instructions for paying with a wallet and for taking a card out of it.
 * HowToPay and HowToRemove both go through the same three numbers and hand their texts to Step.
 * The wallet's name is the start of each text key, so both wallets share this layout and differ
 * only in words and signs.
 */
import { Image, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';

/** Each wallet has its own words for the same things. */
export type Wallet = 'apple_pay_intro' | 'google_pay';

/**
 * The literal types let `iconStep${number}` be checked against the names in Images. A fourth
 * number would need its own icon, and texts for both wallets in both lists.
 */
const NUMBERS = [1, 2, 3] as const;
/** What a terminal shows that takes the phone. */
const SIGNS = {
  apple_pay_intro: ['applePayPay1', 'applePayPay2'],
  google_pay: ['ic_gg_pay_detail', 'applePayPay2'],
} as const;

/**
 * Steps for paying have a title, those for removal leave it out and show the text alone.
 */
type StepProps = { number: (typeof NUMBERS)[number]; title?: string; text: string };
const Step = ({ number, title, text }: StepProps) => (
  <View style={styles.step}>
    <Image source={Images[`iconStep${number}`]} style={styles.number} />
    <View style={styles.texts}>
      {title && <Text style={styles.title}>{title}</Text>}
      <MarkedText style={styles.text}>{text}</MarkedText>
    </View>
  </View>
);

/**
 * For 'google_pay', step 2 reads google_pay.content_step2_title and google_pay.content_step2_des.
 */
export const HowToPay = ({ wallet, heading }: { wallet: Wallet; heading: string }) => (
  <>
    <Text accessibilityRole="header" style={styles.heading}>
      {heading}
    </Text>
    <View style={styles.signs}>
      {SIGNS[wallet].map((sign) => (
        <Image key={sign} source={Images[sign]} resizeMode="contain" style={styles.sign} />
      ))}
    </View>
    {NUMBERS.map((number) => (
      <Step
        key={number}
        number={number}
        title={t(`${wallet}.content_step${number}_title`)}
        text={t(`${wallet}.content_step${number}_des`)}
      />
    ))}
  </>
);

/**
 * Returns a bare array without a container, so spacing and scrolling come from the parent.
 */
export const HowToRemove = ({ wallet }: { wallet: Wallet }) =>
  NUMBERS.map((number) => (
    <Step key={number} number={number} text={t(`${wallet}.content_step${number}_des_remove_card`)} />
  ));

const styles = StyleSheet.create({
  heading: { marginVertical: scaled(16), fontSize: Type.strong, fontWeight: '600', textAlign: 'center' },
  signs: { flexDirection: 'row', justifyContent: 'center', gap: scaled(8), marginBottom: scaled(8) },
  sign: { width: 54, height: 32 },
  step: { flexDirection: 'row', alignItems: 'center', gap: scaled(16), paddingVertical: scaled(10) },
  number: { width: 32, height: 32 },
  texts: { flex: 1, gap: scaled(2) },
  title: { fontSize: Type.body, fontWeight: '600' },
  text: { lineHeight: 22, color: Colors.quiet },
});
