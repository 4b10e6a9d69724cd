import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { onNativeThread } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { usePause } from '#/components/hooks/usePause';
import { popN } from '#/core/navigation';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import type { PigTurn } from '../state/game';
import { Animation, Emblem } from './Animation';
import { GameButton } from './GameButton';
import { playSound } from './sounds';
import type { SmashResult } from './usePigGame';

/** The game and the screen before it. */
const leaveGame = () => popN(2);

type Props = {
  /** Without one nothing was won. */
  prize?: PigTurn;
  index: number;
  isOver: boolean;
  current: number;
  setCurrent: (current: number) => void;
  onClose: () => void;
};

/** One result over the whole screen. Of several prizes each comes four seconds after the one before it. */
function ModalResult({ prize, index, isOver, current, setCurrent, onClose }: Props) {
  const [hidden] = useState(() => new Animated.Value(1));
  const [state, setState] = useState<'coming' | 'here' | 'gone'>('coming');
  const pause = usePause();
  const slide = (toValue: number, duration: number) =>
    Animated.timing(hidden, { toValue, duration, ...onNativeThread }).start();

  const appear = useEffectEvent(() => {
    setState('here');
    setCurrent(index);
    playSound(prize ? 'success' : 'fail');
    slide(0, 400);
  });
  useEffect(() => {
    const timer = setTimeout(appear, 4000 * index);
    return () => clearTimeout(timer);
  }, [index]);

  const close = async () => {
    slide(1, 500);
    await pause(500);
    setState('gone');
    setCurrent(current - 1);
    if (!index) onClose();
    if (isOver) leaveGame();
  };
  if (state !== 'here' || (current >= 0 && current !== index)) return null;
  const translateY = hidden.interpolate({ inputRange: [0, 1], outputRange: [0, window.height] });
  return (
    <Animated.View accessibilityViewIsModal style={[styles.result, { transform: [{ translateY }] }]}>
      {prize ? (
        <Animation name={isOver ? 'SUCCESS_2' : 'SUCCESS_1'}>
          <Emblem picture="SUCCESS1" />
        </Animation>
      ) : (
        <Animation name={isOver ? 'FAIL_1' : 'FAIL_2'}>
          <Emblem picture="FAIL1" />
        </Animation>
      )}
      {prize && (
        <View style={styles.won}>
          <Text style={styles.text}>Chúc mừng bạn đã trúng thưởng:</Text>
          <Text style={styles.prize}>{prize.prize?.name}</Text>
        </View>
      )}
      <View style={styles.foot}>
        <GameButton
          silent
          picture={isOver ? 'GET_MORE' : 'GO_ON'}
          label={isOver ? 'Thêm lượt chơi' : 'Tiếp tục'}
          onPress={close}
          style={styles.button}
        />
        <TextLink text="Về Trang chủ" color={Colors.white} onPress={leaveGame} />
      </View>
    </Animated.View>
  );
}

/** What a smash has won. */
export function ModalResults({ prizes, isOver, onClose }: SmashResult & { onClose: () => void }) {
  const [current, setCurrent] = useState(-1);
  const last = prizes.length - 1;
  useEffect(() => {
    if (last < 1) return;
    const timer = setTimeout(() => setCurrent(last), 500 * (last + 1));
    return () => clearTimeout(timer);
  }, [last]);
  return (
    <View style={styles.layer}>
      {(prizes.length ? prizes : [undefined]).map((prize, index) => (
        <ModalResult key={index} {...{ prize, index, isOver, current, setCurrent, onClose }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Colors.veilLight },
  result: { ...StyleSheet.absoluteFill },
  won: { alignItems: 'center', gap: scaled(8), marginTop: '30%' },
  text: { fontSize: 16, color: Colors.white },
  prize: { fontSize: OwnType.largeDigits, fontWeight: 'bold', color: Colors.white },
  foot: { alignItems: 'center', gap: scaled(8), marginTop: 'auto', marginBottom: '18%' },
  button: { width: 200, height: 58 },
});
