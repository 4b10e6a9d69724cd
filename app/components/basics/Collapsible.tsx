import { type ReactNode, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useEver } from '#/components/hooks/useEver';
import { useFollowing } from './motion';

/** What is folded away can be reached neither by a screen reader nor from a keyboard. */
const FOLDED = { 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants', inert: true } as const;

type Props = { open: boolean; children: ReactNode };

/** Grows from no height to that of its content, and back. The content is drawn when it is first wanted. */
export function Collapsible({ open: isWanted, children }: Props) {
  const wasWanted = useEver(isWanted);
  const [beganOpen] = useState(isWanted);
  const [height, setHeight] = useState(0);
  const open = isWanted && (beganOpen || height > 0);
  const part = useFollowing(open ? 1 : 0, 250, { easing: Easing.inOut(Easing.ease), useNativeDriver: false });
  return (
    <Animated.View
      {...(!open && FOLDED)}
      pointerEvents={open ? 'auto' : 'none'}
      style={[
        styles.frame,
        height > 0 && { height: part.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) },
      ]}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={open ? undefined : styles.folded}
      >
        {wasWanted && children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  folded: { position: 'absolute', left: 0, right: 0 },
});
