import { StyleSheet, View } from 'react-native';
import type { Endless as OnPhones } from './Endless';

const keyframes = {
  turn: { '100%': { transform: 'rotate(360deg)' } },
  gleam: { '50%': { opacity: 0.35 } },
};
const MOTIONS = StyleSheet.create({
  turn: { animationKeyframes: [keyframes.turn], animationTimingFunction: 'linear' } as object,
  gleam: { animationKeyframes: [keyframes.gleam], animationTimingFunction: 'ease-in-out' } as object,
});

/** The browser moves it by itself; React Native's own way would have React draw every frame. */
export const Endless: typeof OnPhones = ({ motion, duration, style, children }) => {
  const round = { animationDuration: `${duration}ms`, animationIterationCount: 'infinite' } as object;
  return (
    <View aria-hidden style={[style, MOTIONS[motion], round]}>
      {children}
    </View>
  );
};
