import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';
import { lastPressed } from '#/components/basics/Touchable';
import { useOnScreen } from '#/components/hooks/useOnScreen';
import { useUncoveredField } from '#/components/messages/uncovered';
import { getScreenName } from '#/core/navigation';
import { onBackKey } from '#/platform/backKey';
import { readFrom } from '#/platform/reader';
import { Colors } from '#/themes/colors';
import { Overlay, outOfReach } from './Overlay';

/** 0 while a popup is open, 1 while it is gone. Its owner moves the content by it. */
export const useShut = () => useState(() => new Animated.Value(1))[0];

export const glide = (value: Animated.Value, toValue: number, duration = 300) =>
  Animated.timing(value, { toValue, duration, easing: Easing.inOut(Easing.ease), ...onNativeThread });

export type PopupProps = {
  visible: boolean;
  /** A tap beside the content. */
  onBackdrop?: () => void;
  /** Takes the phone's back key. Without it the key acts on the screen underneath. */
  onBack?: () => void;
  /** The content has gone from the screen and was not called back meanwhile. */
  onHidden?: () => void;
  /** Waits unseen: for what is drawn outside the screen that it belongs to. */
  covered?: boolean;
};

type Props = PopupProps & {
  shut: Animated.Value;
  duration?: number;
  /** How dark the screen underneath becomes. */
  dim?: number;
  align: 'center' | 'flex-end';
  children: ReactNode;
};

/** Where the customer was before the first of the popups that are open now. */
let opener: ReturnType<typeof lastPressed>;
let opened = 0;

/** A screen reader goes on in what has opened, and after the last popup at the control that opened the first. */
function ReaderPlace({ align, onBack, children }: Pick<Props, 'align' | 'onBack' | 'children'>) {
  const place = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    const pressed = lastPressed();
    // A button in a popup goes with it: the way back from what it led to is still the control before.
    if (!opened++ && pressed?.control?.isConnected !== false) opener = pressed;
    if (place.current) readFrom(place.current, true);
    return () => {
      if (!--opened && opener?.control && opener.page === getScreenName()) readFrom(opener.control);
    };
  }, []);
  return (
    <View
      ref={place}
      collapsable={false}
      pointerEvents="box-none"
      onFocus={useUncoveredField()}
      // An iPhone has this gesture of its screen reader in the back key's place.
      onAccessibilityEscape={onBack}
      style={[styles.content, { justifyContent: align }]}
    >
      {children}
    </View>
  );
}

/**
 * Comes up over a dimmed screen, and goes. What it looks like is its content's matter. It belongs to the screen that it is
 * drawn in: while that one is covered by another, by a notice that was tapped, the popup waits there unseen.
 */
export function Popup({ visible, shut, duration, dim = 0.6, align, onBackdrop, onBack, onHidden, ...rest }: Props) {
  const { covered, children } = rest;
  const isOnScreen = useOnScreen();
  const isCovered = covered || !isOnScreen;
  const [present, setPresent] = useState(visible);
  if (visible && !present) setPresent(true);

  const gone = useEffectEvent(() => {
    setPresent(false);
    onHidden?.();
  });
  useEffect(() => {
    if (!present) return;
    const motion = glide(shut, visible ? 0 : 1, duration);
    let isCalledBack = false;
    motion.start(() => !visible && !isCalledBack && gone());
    return () => {
      isCalledBack = true;
      motion.stop();
    };
  }, [visible, present]);

  const back = useEffectEvent(() => onBack?.());
  const takesBack = visible && !isCovered && !!onBack;
  useEffect(() => (takesBack ? onBackKey(back) : undefined), [takesBack]);

  if (!present) return null;
  const opacity = shut.interpolate({ inputRange: [0, 1], outputRange: [dim, 0], extrapolate: 'clamp' });
  return (
    <Overlay modal={visible && !isCovered}>
      {/* The second tap of two would choose something else, or press what lies underneath. */}
      {!visible && !isCovered && <View collapsable={false} aria-hidden style={StyleSheet.absoluteFill} />}
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents={visible ? 'auto' : 'none'}
        {...(!visible && outOfReach)}
        style={[StyleSheet.absoluteFill, styles.layer, isCovered && styles.covered]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity }]}>
          <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onBackdrop} />
        </Animated.View>
        <ReaderPlace align={align} onBack={onBack}>
          {children}
        </ReaderPlace>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 9999 },
  covered: { display: 'none' },
  content: { flex: 1, alignItems: 'center' },
  dim: { backgroundColor: Colors.black },
});
