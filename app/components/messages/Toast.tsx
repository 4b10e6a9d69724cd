import { type ComponentRef, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFollowing } from '#/components/basics/motion';
import { Asked, Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { freeHeight } from './uncovered';

export type ToastHandle = { show: (message: string, duration?: number) => void; hide: () => void };

const DURATION = 3000;
const FADE = 200;

/** Short messages at the bottom of its parent. A new one takes the place of the one before. */
export function Toast({ ref, style }: { ref?: Ref<ToastHandle>; style?: StyleProp<ViewStyle> }) {
  const [message, setMessage] = useState({ count: 0, text: '', duration: 0 });
  const [visible, setVisible] = useState(false);
  const [height, setHeight] = useState<number>();
  const ground = useRef<ComponentRef<typeof View>>(null);
  const bubble = useRef<ComponentRef<typeof View>>(null);
  const opacity = useFollowing(visible ? 1 : 0, FADE);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    hide,
    show: (text, duration = DURATION) => {
      setVisible(!!text);
      if (!text) return;
      // The message before, on its way out, would take this one along.
      clearTimeout(timer.current);
      setMessage(({ count }) => ({ count: count + 1, text, duration }));
      setHeight(undefined);
    },
  }));
  useEffect(() => {
    // Its words go with it, or a screen reader would find them on every later page.
    const forget = () => setMessage((now) => (now.text ? { ...now, text: '' } : now));
    timer.current = visible ? setTimeout(hide, message.duration) : setTimeout(forget, FADE);
    return () => clearTimeout(timer.current);
  }, [message, visible]);
  useEffect(() => {
    if (message.count) void freeHeight(bubble, ground).then(setHeight);
  }, [message.count]);
  return (
    <View ref={ground} collapsable={false} pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Animated.View
        ref={bubble}
        style={[styles.toast, { opacity }, height !== undefined && { bottom: `${height}%` }, style]}
      >
        <Asked value={message.count}>
          <Text accessibilityLiveRegion="polite" style={styles.text}>
            {message.text}
          </Text>
        </Asked>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    bottom: scaled(96),
    alignSelf: 'center',
    maxWidth: '85%',
    paddingVertical: scaled(12),
    paddingHorizontal: scaled(20),
    borderRadius: Corners.sheet,
    backgroundColor: Colors.toast,
  },
  text: { color: Colors.white, textAlign: 'center' },
});
