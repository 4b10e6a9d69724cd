import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Bullets } from '#/components/basics/Bullets';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

export type Topic = 'decree' | 'nfc';
type Props = { type: Topic; onPressClose?: () => void };

/** The phones that can read a chip. */
export const PhoneList = () => (
  <>
    <Text style={styles.heading}>{t('update_info_2345.title_list_devices')}</Text>
    <Bullets items={[t('update_info_2345.info_list_devices_android'), t('update_info_2345.info_list_devices_ios')]} />
  </>
);

/** Why the update is asked for, or what reading a chip takes. */
export const UpdateInfo2345Sheet = ({ type, onPressClose }: Props) => (
  <View style={styles.sheet}>
    <ScrollView contentContainerStyle={styles.content}>
      {type === 'decree' ? (
        <MarkedText style={styles.text}>{t('update_info_2345.short_decree_2345')}</MarkedText>
      ) : (
        <>
          <Image source={Images.nfc} style={styles.picture} resizeMode="contain" />
          <Text style={styles.text}>
            <Text style={styles.strong}>{t('update_info_2345.nfc_title')}</Text> {t('update_info_2345.nfc_description')}
          </Text>
          <Text style={styles.text}>
            <Text style={styles.strong}>{t('update_info_2345.nfc_use_device')}</Text>{' '}
            {t('update_info_2345.nfc_title_save_BCA')}
          </Text>
          <PhoneList />
        </>
      )}
    </ScrollView>
    <ConfirmButton text={t('update_info_2345.understand')} onPress={onPressClose} />
  </View>
);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  content: { padding: scaled(20), gap: scaled(12) },
  picture: { alignSelf: 'center', width: scaled(220), height: scaled(150) },
  text: { lineHeight: 23 },
  strong: { lineHeight: 23, fontWeight: 'bold' },
  heading: { marginTop: scaled(4), fontWeight: 'bold' },
});
