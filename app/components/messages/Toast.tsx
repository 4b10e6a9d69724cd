import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useFollowing } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

export type ToastHandle = { show: (message: string, duration?: number) => void; hide: () => void };

const DURATION = 3000;

/** Short messages at the bottom of its parent. A new one takes the place of the one before. */
export function Toast({ ref, style }: { ref?: Ref<ToastHandle>; style?: StyleProp<ViewStyle> }) {
  const [message, setMessage] = useState({ text: '', duration: 0 });
  const [visible, setVisible] = useState(false);
  const opacity = useFollowing(visible ? 1 : 0, 200);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    hide,
    show: (text, duration = DURATION) => {
      if (text) setMessage({ text, duration });
      setVisible(!!text);
    },
  }));
  useEffect(() => {
    const timer = setTimeout(hide, message.duration);
    return () => clearTimeout(timer);
  }, [message]);
  return (
    <Animated.View style={[styles.toast, { opacity }, style]}>
      <Text accessibilityLiveRegion="polite" accessibilityElementsHidden={!visible} style={styles.text}>
        {message.text}
      </Text>
    </Animated.View>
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
    pointerEvents: 'none',
  },
  text: { color: Colors.white, textAlign: 'center' },
});
