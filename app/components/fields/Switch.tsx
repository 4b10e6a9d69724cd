import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';
import { Touchable } from '#/components/basics/Touchable';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

type Props = {
  isOn: boolean;
  /** Asked to set the opposite; the switch moves once `isOn` says so. */
  onToggle: (isOn: boolean) => void;
  activeTrackColor?: string;
  inActiveTrackColor?: string;
  thumbColor?: string;
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Its row says how it stands, and moves it as well: it would only be heard once more. */
  isUnheard?: boolean;
};

const UNHEARD = { accessible: false, 'aria-hidden': true, tabIndex: -1 } as const;

const WAY = 15;
const SPRING = { mass: 1, damping: 15, stiffness: 120, restSpeedThreshold: 0.001, restDisplacementThreshold: 0.001 };

export function Switch({ isOn, onToggle, accessibilityLabel, disabled, isUnheard, ...colors }: Props) {
  const { activeTrackColor = Colors.brand, inActiveTrackColor = Colors.line, thumbColor = Colors.white } = colors;
  const [translateX] = useState(() => new Animated.Value(isOn ? WAY : 0));
  useEffect(() => {
    Animated.spring(translateX, { toValue: isOn ? WAY : 0, ...SPRING, ...onNativeThread }).start();
  }, [isOn]);
  const opacity = translateX.interpolate({ inputRange: [0, WAY], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <Touchable
      wait={0}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn }}
      accessibilityLabel={accessibilityLabel}
      hitSlop={10}
      disabled={disabled}
      onPress={() => onToggle(!isOn)}
      style={[styles.track, { backgroundColor: inActiveTrackColor }, disabled && styles.off]}
      {...(isUnheard && UNHEARD)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.on, { backgroundColor: activeTrackColor, opacity }]} />
      <Animated.View style={{ transform: [{ translateX }] }}>
        <View style={[styles.thumb, ApplicationStyles.shadow, { backgroundColor: thumbColor }]} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: 42, padding: 2, borderRadius: Corners.round },
  on: { borderRadius: Corners.round },
  off: { opacity: 0.4 },
  thumb: { width: 22, height: 22, borderRadius: Corners.round },
});
