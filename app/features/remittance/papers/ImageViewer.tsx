/*
 * Lays held pictures side by side in a paged horizontal scroll view inside a dimmed popup, each
 * page as wide as the window. A parent drives it through the ref: `show` stores the list and the
 * starting place, then opens the popup. That place is the state the controls share: arrows and
 * swipes change it, the arrows are drawn from it, and the scroll offset is the place times the
 * window width.
 */
import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Touchable } from '#/components/basics/Touchable';
import { Popup, useShut } from '#/components/sheets/Popup';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { hasNotch, scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { type HeldPaper, PaperPicture } from './PaperPicture';

/**
 * `start` counts from 0 within the list handed over and must point into it. `setVisible` only
 * opens or shuts the popup and leaves the last pictures and place as they were.
 */
export type ImageViewerHandle = {
  show: (pictures: readonly HeldPaper[], start?: number) => void;
  setVisible: (visible: boolean) => void;
};

/** Pictures one by one over the whole screen. */
export function ImageViewer({ ref }: { ref?: Ref<ImageViewerHandle> }) {
  // Runs from 0 for open to 1 for shut. The content turns that round into its opacity, so it fades
  // together with the popup.
  const shut = useShut();
  const pages = useRef<ComponentRef<typeof ScrollView>>(null);
  const [visible, setVisible] = useState(false);
  const [pictures, setPictures] = useState<readonly HeldPaper[]>([]);
  const [place, setPlace] = useState(0);
  // Without a dependency list the handle is rebuilt at every render. That is cheap, since it holds
  // nothing but state setters.
  useImperativeHandle(ref, () => ({
    setVisible,
    show: (next, start = 0) => {
      setPictures(next);
      setPlace(start);
      setVisible(true);
    },
  }));
  const close = () => setVisible(false);
  // An arrow has to set the place itself as well as scroll, so that both arrows are right at once
  // and not only when the movement ends. On a window 390 wide, turning to 2 scrolls to 780.
  const turn = (to: number) => {
    setPlace(to);
    pages.current?.scrollTo({ x: to * window.width });
  };
  // Gives `false` for a place outside the list, which React draws as nothing. With three pictures
  // at place 2, the next place 3 is not below 3, so only the arrow back is left.
  const arrow = (icon: 'icon-back' | 'icon-ttr-next', to: number, side: object, label: string) =>
    to >= 0 &&
    to < pictures.length && (
      <Touchable
        wait={0}
        onPress={() => turn(to)}
        accessibilityLabel={label}
        style={[styles.button, styles.arrow, side]}
      >
        <Icon name={icon} size={20} color={Colors.white} />
      </Touchable>
    );
  return (
    <Popup visible={visible} shut={shut} dim={0.92} align="center" onBackdrop={close} onBack={close}>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.all, { opacity: shut.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) }]}
      >
        <ScrollView
          ref={pages}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          contentOffset={{ x: place * window.width, y: 0 }}
          onLayout={() => pages.current?.scrollTo({ x: place * window.width, animated: false })}
          onMomentumScrollEnd={({ nativeEvent }) => setPlace(Math.round(nativeEvent.contentOffset.x / window.width))}
          style={styles.pages}
        >
          {pictures.map((paper) => (
            <View key={paper.fileId} style={styles.page}>
              <PaperPicture paper={paper} fit="contain" />
            </View>
          ))}
        </ScrollView>
        {arrow('icon-back', place - 1, { left: scaled(8) }, t('spoken.previous'))}
        {arrow('icon-ttr-next', place + 1, { right: scaled(8) }, t('spoken.next'))}
        <Touchable
          onPress={close}
          accessibilityLabel={t('action.action_close')}
          style={[styles.button, { top: hasNotch ? 52 : 28, right: scaled(12) }]}
        >
          <Icon name="icon-close" size={20} color={Colors.white} />
        </Touchable>
      </Animated.View>
    </Popup>
  );
}

/**
 * The arrows start 22 above the middle of the window, half of the button's 44, which centres them
 * on the picture.
 */
const styles = StyleSheet.create({
  all: { width: window.width, height: window.height, justifyContent: 'center' },
  pages: { flexGrow: 0, height: window.height * 0.7 },
  page: { width: window.width, height: window.height * 0.7, padding: scaled(4) },
  button: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.veil,
  },
  arrow: { top: window.height / 2 - 22 },
});
