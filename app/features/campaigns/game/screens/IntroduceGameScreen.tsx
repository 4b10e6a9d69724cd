import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '#/components/basics/Text';
import { useGroundBelow } from '#/components/pages/ClearPage';
import { navigate } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { GamePictures } from '#/themes/artwork';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { gameOperations } from '../../state/game';
import { Animation, Emblem } from '../Animation';
import { BottomSheetRule, type RuleHandle } from '../BottomSheetRule';
import { GameButton } from '../GameButton';
import { HeaderGame } from '../HeaderGame';
import { GameSounds } from '../sounds';

/** The way into the game. Its music plays as long as this screen is there, also under the game. */
export default function IntroduceGameScreen() {
  const remaining = useSelector(({ game }) => game.remainingPrize);
  const [isReading, setIsReading] = useState(false);
  const rules = useRef<RuleHandle>(null);
  const { top, bottom } = useSafeAreaInsets();
  const ground = useGroundBelow();
  useEffect(() => {
    dispatch(gameOperations.saveIsStopMusic(false));
    return () => void dispatch(gameOperations.saveIsStopMusic(true));
  }, []);

  const read = () => {
    setIsReading(true);
    rules.current?.show();
  };
  return (
    <View style={[styles.page, ground, { paddingTop: top, paddingBottom: ground.paddingBottom + bottom + scaled(16) }]}>
      <Animation name="INTRO" still={GamePictures.BG_PLAY}>
        <Emblem picture="GAME_LOGO" />
      </Animation>
      <GameSounds />
      <HeaderGame noPadding noTitle />
      {!!remaining && (
        <View style={styles.band}>
          <Text style={styles.bandText}>
            Số lượng giải thưởng còn: <Text style={styles.bold}>{remaining.totalRemainingPrizes}</Text>
          </Text>
          <Text style={styles.bandText}>{`Cập nhật đến ngày: ${remaining.updatedAt}`}</Text>
        </View>
      )}
      <View style={[styles.buttons, isReading && { zIndex: -1 }]}>
        <GameButton
          picture="BTN_JOIN"
          label="Tham gia ngay"
          onPress={() => navigate('PlayGameScreen')}
          style={styles.join}
        />
        <GameButton picture="RULE2" label="Thể lệ" onPress={read} style={styles.rules} />
      </View>
      <BottomSheetRule ref={rules} setHideButton={setIsReading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.gameGround },
  band: {
    alignSelf: 'center',
    marginTop: scaled(8),
    paddingVertical: scaled(8),
    paddingHorizontal: scaled(20),
    borderRadius: Corners.round,
    backgroundColor: Colors.veilLight,
  },
  bandText: { textAlign: 'center', color: Colors.white },
  bold: { fontWeight: 'bold', color: Colors.white },
  buttons: { alignItems: 'center', gap: scaled(8), marginTop: 'auto' },
  join: { width: 220, height: 64 },
  rules: { width: 150, height: 52 },
});
