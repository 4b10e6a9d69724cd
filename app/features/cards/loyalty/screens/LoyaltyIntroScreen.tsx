/*
 * A static page with a picture, a note and a button that goes back. It reads no route parameters,
 * loads nothing and holds no state, so leaving it is the only action in its content.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';

/** Where the first version of the programme stood. */
export default function LoyaltyIntroScreen() {
  return (
    <Page ground title={t('loyalty_v1.sub_title')} subTitle={t('loyalty_v1.title')}>
      <View style={styles.middle}>
        <Image source={Images.img_list_empty_pref} resizeMode="contain" style={styles.picture} />
        <Text style={styles.note}>{t('loyalty_v1.note')}</Text>
        <ConfirmButton width="60%" text={t('action.action_back')} onPress={pop} />
      </View>
    </Page>
  );
}

/**
 * The content is centred in the space above the bottom padding of 80, which puts it 40 higher than
 * the true middle.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 40, paddingBottom: 80 },
  picture: { width: 188, height: 138 },
  note: { marginVertical: 24, textAlign: 'center', lineHeight: 22 },
});
