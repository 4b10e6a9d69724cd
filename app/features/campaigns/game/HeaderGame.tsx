import { Image, Platform, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { pop } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { GamePictures } from '#/themes/artwork';
import { Colors } from '#/themes/colors';
import { Metrics } from '#/themes/metrics';
import { gameOperations } from '../state/game';
import { playSound } from './sounds';

type Props = { noTitle?: boolean; noPadding?: boolean };

/** Back, the game's name, and its music. */
export function HeaderGame({ noTitle, noPadding = true }: Props) {
  const isStopped = useSelector(({ game }) => game.isStopMusic);
  const back = () => {
    playSound('touch');
    pop();
  };
  const paddingTop = !noPadding && Platform.OS === 'android' ? 3 * Metrics.small : 0;
  return (
    <View style={[styles.row, { paddingTop }]}>
      <Touchable onPress={back} accessibilityLabel={t('spoken.icon-back')} style={styles.side}>
        <Image source={GamePictures.BACK} style={styles.picture} resizeMode="contain" />
      </Touchable>
      <Text accessibilityRole="header" style={styles.title}>
        {noTitle ? '' : 'Vellagro'}
      </Text>
      <Touchable
        wait={0}
        onPress={() => dispatch(gameOperations.saveIsStopMusic(!isStopped))}
        accessibilityRole="switch"
        accessibilityState={{ checked: !isStopped }}
        accessibilityLabel={t('game.music')}
        style={styles.side}
      >
        <Image
          source={isStopped ? GamePictures.NO_MUSIC : GamePictures.MUSIC}
          style={styles.picture}
          resizeMode="contain"
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { width: 60, height: 56, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 40, height: 40 },
  title: { fontSize: 16, fontWeight: '600', color: Colors.white },
});
