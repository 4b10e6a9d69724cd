/*
 * Draws a round picture that, unless read-only, opens a sheet with a choice of actions. The
 * component keeps just whether the sheet is open; what the rows do is left to the owner's
 * callbacks, and a callback that was not given is skipped.
 */
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = {
  size?: number;
  readOnly?: boolean;
  avatarStyle?: StyleProp<ViewStyle>;
  user?: object | null;
  onPressInfo?: () => void;
  onPressGalery?: () => void;
  onPressCamera?: () => void;
};

/** Everybody has the same picture. Unless read-only, it opens a choice of what to do with it. */
export function Avatar({ size = 48, readOnly = true, avatarStyle, onPressInfo, onPressGalery, onPressCamera }: Props) {
  const [open, setOpen] = useState(false);
  // Width, height and twice the radius are this one value, which is what makes a circle: an
  // unscaled 48 gets a radius of 24. `avatarStyle` comes after them and can override all three.
  const side = scaled(size);
  // The sheet closes before the owner is told, so it does not stay over what the owner shows next.
  const showInfo = () => {
    setOpen(false);
    onPressInfo?.();
  };
  // The text key doubles as the React key, so two rows may not share one. The first row loses its
  // top border, whichever it is.
  const rows = [
    ['setting.info_user', showInfo],
    ['setting.upload_galery', () => onPressGalery?.()],
    ['setting.upload_camera', () => onPressCamera?.()],
  ] as const;
  return (
    <>
      <Touchable
        disabled={readOnly}
        hitSlop={4}
        onPress={readOnly ? undefined : () => setOpen(true)}
        accessibilityLabel={t('setting.info_user')}
        style={[styles.circle, { width: side, height: side, borderRadius: side / 2 }, avatarStyle]}
      >
        <Image source={Images.avatar} style={Helpers.fullSize} />
      </Touchable>
      <Sheet bare visible={open} onClose={() => setOpen(false)}>
        <View style={styles.rows}>
          {rows.map(([text, onPress], index) => (
            <Touchable key={text} onPress={onPress} style={[styles.row, !index && { borderTopWidth: 0 }]}>
              <Text>{t(text)}</Text>
            </Touchable>
          ))}
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: Colors.white },
  rows: { minHeight: scaled(195), paddingHorizontal: scaled(16) },
  row: { minHeight: scaled(56), justifyContent: 'center', borderTopWidth: 1, borderTopColor: Colors.line },
});
