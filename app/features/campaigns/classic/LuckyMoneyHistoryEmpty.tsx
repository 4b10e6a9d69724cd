/*
 * Fills the place of an empty gift history with a picture, a few lines of text and a button that
 * leads to the customer's own code. It has no state and sends nothing; `LuckyMoneyHistory` hands
 * it to `Loaded` for the empty case.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** Nothing yet: whoever shows a code gets the first gift. */
export const LuckyMoneyHistoryEmpty = () => (
  <View style={styles.middle}>
    <Image source={Images.iconEmpty} style={styles.picture} />
    <View>
      <Text style={styles.strong}>{t('luckymoney.empty_qr_desc1')}</Text>
      <Text style={styles.strong}>{t('luckymoney.empty_qr_desc2')}</Text>
    </View>
    <View>
      <Text style={styles.quiet}>{t('luckymoney.empty_qr_subdesc1')}</Text>
      <Text style={styles.quiet}>{t('luckymoney.empty_qr_subdesc2')}</Text>
    </View>
    <ConfirmButton text={t('luckymoney.empty_qr_generate')} width={250} onPress={() => push('LuckyMoneyQR')} />
  </View>
);

/**
 * `flexGrow` lets the block take the height its parent has left, which is what makes the vertical
 * centring visible.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(12), padding: scaled(24) },
  picture: { width: 43, height: 49 },
  strong: { fontWeight: 'bold', textAlign: 'center' },
  quiet: { textAlign: 'center', color: Colors.quiet },
});
