/*
 * Switches the app between Vietnamese and English with one tap. The language is read from the
 * store and the tap dispatches the other one there, so flag, label and spoken language turn over
 * together on the next drawing.
 */
import { Image, StyleSheet } from 'react-native';
import { appOperations, LANGUAGE_CODE } from '#/core/application/state';
import { dispatch, useSelector } from '#/core/store';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Touchable } from './Touchable';

/** Shows the language that a tap changes to, and is called by it: whoever needs it may know no other. */
export function LanguageFlag() {
  // Any language but Vietnamese counts as English here, so the tap then leads to Vietnamese.
  const vietnamese = useSelector(({ application }) => application.language === LANGUAGE_CODE.VI);
  const change = () => dispatch(appOperations.updateLanguage(vietnamese ? LANGUAGE_CODE.EN : LANGUAGE_CODE.VI));
  return (
    <Touchable
      wait={0}
      hitSlop={4}
      onPress={change}
      accessibilityLabel={vietnamese ? 'English' : 'Tiếng Việt'}
      accessibilityLanguage={vietnamese ? 'en' : 'vi'}
      style={styles.press}
    >
      <Image source={vietnamese ? Images.uk : Images.vn} style={styles.flag} />
    </Touchable>
  );
}

/**
 * The padding belongs to the pressed area, which is thus larger than the flag.
 */
const styles = StyleSheet.create({
  press: { padding: scaled(12), marginRight: scaled(12) },
  flag: { width: scaled(33), height: scaled(22), borderRadius: Corners.mark },
});
