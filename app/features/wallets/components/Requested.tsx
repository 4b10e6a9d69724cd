/*
 * Tells the customer that a request has gone through, in a bordered box with a picture, a title
 * and a text, above one button that calls onDone. The page is asked to disable its left icon,
 * which leaves onDone as the way on that this component offers. The title is an assertive live
 * region, so on Android a screen reader announces it without waiting for the customer to reach it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, Type } from '#/themes/sizes';

/** The bank has taken the request, and will call. */
export const Requested = ({ onDone }: { onDone: () => void }) => (
  <Page isLogo disableLeftIcon>
    <View style={styles.content}>
      <View style={styles.box}>
        <Image source={Images.requestNewCardSuccess} resizeMode="contain" style={styles.picture} />
        <Text accessibilityRole="header" accessibilityLiveRegion="assertive" style={styles.title}>
          {t('request_new_card_success.main_title')}
        </Text>
        <Text style={styles.text}>{t('request_new_card_success.main_description')}</Text>
      </View>
    </View>
    <ConfirmButton text={t('request_new_card_success.btn_text')} onPress={onDone} />
  </Page>
);

/**
 * The content takes all the height above the button, which centres the box in that space and keeps
 * the button at the bottom.
 */
const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', paddingHorizontal: scaled(24) },
  box: {
    alignItems: 'center',
    gap: scaled(8),
    padding: scaled(24),
    borderWidth: 1,
    borderColor: Colors.line,
    borderRadius: Corners.card,
  },
  picture: { width: scaled(186), height: scaled(164), marginBottom: scaled(8) },
  title: { fontSize: Type.heading, fontWeight: 'bold', color: Colors.brand, textAlign: 'center' },
  text: { lineHeight: 22, color: Colors.quiet, textAlign: 'center' },
});
