/*
 * Draws the pig game from the state that usePigGame keeps and hands each press back to it. A press
 * on a pig runs smash, the hammer button runs hammer; both end in one request to the bank, after
 * which the hook reloads the turns. A smashed pig stays in hits until Pig calls onWhole, which
 * runs heal and makes it playable again. The screen itself keeps only the places of the pigs and
 * the handle of the rules sheet.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '#/components/basics/Avatar';
import { Loader } from '#/components/basics/Loading';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { amountText } from '#/components/fields/AmountLabel';
import { ModalMessage } from '#/components/messages/ModalMessage';
import { useGroundBelow } from '#/components/pages/ClearPage';
import { GamePictures } from '#/themes/artwork';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { BottomSheetRule, type RuleHandle } from '../BottomSheetRule';
import { GameButton } from '../GameButton';
import { HeaderGame } from '../HeaderGame';
import { ModalResults } from '../ModalResults';
import { Pig, SIDE } from '../Pig';
import { PIGS, shuffled } from '../rules';
import { usePigGame } from '../usePigGame';

/** Six pigs, a hammer, and the turns that the customer has earned. */
export default function PlayGameScreen() {
  // The hook starts with isWaiting true, so the Loader covers the page until the first request for
  // turns is answered. If that request fails, isStale swaps the count for a link to loadTurns, and
  // the hook ignores pigs and hammer until a reload succeeds.
  const game = usePigGame();
  // The function form shuffles once per mount. The hook sets state on nearly every step of a game,
  // and a shuffle in the render itself would make the pigs change places under the finger. The
  // hammer draws its own order, so it doesn't follow the places on the screen.
  const [order] = useState(() => shuffled());
  // The sheet is opened through its handle and not by state; the handle is null until the sheet is
  // mounted, hence the optional call.
  const rules = useRef<RuleHandle>(null);
  // The top inset becomes an empty View above the header; the bottom one is added to the padding
  // of the scrolled content, so the hammer can be scrolled clear of the system bar.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <PictureGround source={GamePictures.BG_PLAY} style={[styles.page, useGroundBelow()]}>
      <View style={{ height: top }} />
      <HeaderGame noPadding={false} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + scaled(16) }]}>
        <View style={styles.head}>
          <PictureGround source={GamePictures.FRAME} style={styles.frame}>
            <Avatar readOnly />
          </PictureGround>
          <PictureGround source={GamePictures.FRAME2} resizeMode="stretch" style={styles.total}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.totalText}>
              {amountText(game.total)}
            </Text>
          </PictureGround>
          <GameButton picture="RULE3" label="Thể lệ" onPress={() => rules.current?.show()} style={styles.rules} />
        </View>
        <Text style={styles.line}>Nhấn vào Heo bất kỳ để đập heo</Text>
        <View style={styles.pigs}>
          {order.map((pig) => (
            <Pig
              key={pig}
              pig={pig}
              isSmashed={game.hits.includes(pig)}
              isLit={game.selectedOpacity === pig}
              onPress={game.smash}
              onWhole={game.heal}
            />
          ))}
        </View>
        <View style={styles.foot}>
          {game.isStale ? (
            <View style={styles.left}>
              <TextLink text="Chưa tải được số lượt. Thử lại" color={Colors.white} onPress={game.loadTurns} />
            </View>
          ) : (
            <Text style={[styles.line, styles.left]}>
              Số lượt còn lại: <Text style={styles.bold}>{game.left}</Text>
            </Text>
          )}
          <GameButton
            silent
            picture="HIT"
            label="Búa"
            disabled={game.hits.length >= PIGS}
            onPress={game.hammer}
            style={styles.hammer}
          />
        </View>
      </ScrollView>
      {game.result && <ModalResults {...game.result} onClose={game.closeResult} />}
      <BottomSheetRule ref={rules} />
      <ModalMessage visibleModal={!!game.message} message={game.message} onHide={game.closeMessage} />
      <Loader modalVisible={game.isWaiting} />
    </PictureGround>
  );
}

/**
 * The pigs take the height that head and foot leave over. Where that is less than 3.1 times SIDE,
 * minHeight holds and the page scrolls instead of squeezing the rows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.gameGround },
  content: { flexGrow: 1, gap: scaled(12), paddingHorizontal: scaled(16) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaled(12) },
  frame: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center' },
  total: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: scaled(16) },
  totalText: { fontSize: 20, fontWeight: 'bold', color: Colors.gold },
  rules: { width: 56, height: 56 },
  line: { flexShrink: 1, fontSize: 16, textAlign: 'center', color: Colors.white },
  left: {
    paddingVertical: scaled(8),
    paddingHorizontal: scaled(16),
    borderRadius: Corners.sheet,
    backgroundColor: Colors.veilLight,
  },
  bold: { fontSize: 20, fontWeight: 'bold', color: Colors.white },
  /** Two by two over the whole height. */
  pigs: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    alignContent: 'space-evenly',
    minHeight: 3.1 * SIDE,
  },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 'auto' },
  hammer: { width: 84, height: 84 },
});
