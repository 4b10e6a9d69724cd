import { StyleSheet, View } from 'react-native';
import type { Arrival as OnPhones } from './Arrival';

/** The browser moves it by itself; React Native's own way would have React draw every frame. */
export const Arrival: typeof OnPhones = ({ from, duration, style, children }) => {
  const keyframes = { '0%': { opacity: 0, transform: `translateY(${from}px)` } };
  const moves = StyleSheet.create({
    moves: {
      animationKeyframes: [keyframes],
      animationDuration: `${duration}ms`,
      animationTimingFunction: 'ease-out',
    } as object,
  });
  return <View style={[style, moves.moves]}>{children}</View>;
};
