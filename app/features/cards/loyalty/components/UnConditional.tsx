/*
 * Tells the customer that points cannot be exchanged here and offers a call to the hotline. It
 * takes no props and holds no state. DetailLoyaltyScreen shows it for a card whose status is not
 * eligible, and also when it was opened without a card. The phone number is a nested Text, so it
 * runs on within the sentence in bold.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Config } from '#/core/config';
import { callHotline } from '#/core/hotline';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';

/** A card whose state allows no exchange; the bank can help. */
export const UnConditional = () => (
  <View style={styles.page}>
    <Image source={Images.cardFail} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>
      {t('loyalty.unconditional_title')}
      {'\n'}
      {t('loyalty.unconditional_contact_1')}
      <Text style={styles.strong}>{t('loyalty.unconditional_contact_phone', { phone: Config.phoneNumber })}</Text>
      {t('loyalty.unconditional_contact_2')}
    </Text>
    <ConfirmButton width="60%" text={t('loyalty.call_center')} onPress={() => callHotline()} />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', marginTop: 100, paddingHorizontal: 40 },
  picture: { width: 160, height: 120 },
  text: { marginVertical: 20, lineHeight: 23, textAlign: 'center', color: Colors.black3 },
  strong: { fontWeight: 'bold' },
});
