import { useEffect, useState } from 'react';
import { Animated, Image } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { onNativeThread } from '#/components/basics/motion';
import { Touchable } from '#/components/basics/Touchable';
import { usePause } from '#/components/hooks/usePause';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { isIPad } from '#/core/scaling';
import { t } from '#/core/translator';
import { GamePictures } from '#/themes/artwork';
import { Metrics } from '#/themes/metrics';
import { gameOperations } from '../state/game';
import { fetchAnimations } from './animations';

const PATIENCE = 5000;

const beat = (scale: Animated.Value, toValue: number) =>
  Animated.timing(scale, { toValue, duration: 300, ...onNativeThread });

/** Floats over a screen and leads to the game. */
export function ModalGame() {
  const [scale] = useState(() => new Animated.Value(1));
  const [opening, setOpening] = useState(false);
  const [ask] = useAsk();
  const pause = usePause();
  useEffect(() => {
    const pulse = Animated.loop(Animated.sequence([beat(scale, 1.1), beat(scale, 1)]));
    pulse.start();
    return () => pulse.stop();
  }, [scale]);

  const open = async () => {
    setOpening(true);
    // What is still on its way then comes for the next game.
    await Promise.race([fetchAnimations().catch(() => {}), pause(PATIENCE)]);
    await ask(gameOperations.getRemainPrize(), { repeatable: true });
    setOpening(false);
    push('IntroduceGameScreen');
  };
  const side = (isIPad ? 10 : 5) * Metrics.medium;
  return (
    <>
      <Animated.View
        style={{ position: 'absolute', right: 0, bottom: Metrics.medium, zIndex: 100, transform: [{ scale }] }}
      >
        <Touchable onPress={open} accessibilityLabel={t('game.open')}>
          <Image source={GamePictures.GAME_LOGO} style={{ width: side, height: side }} resizeMode="contain" />
        </Touchable>
      </Animated.View>
      <Loader modalVisible={opening} />
    </>
  );
}
