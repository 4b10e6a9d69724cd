import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { type AccountStyle, FENGSHUI, NICKNAME, PHONE, STYLE_NAMES } from '../styles';

const INTROS: Record<AccountStyle, { picture: keyof typeof Images; lines: readonly TextKey[] }> = {
  [PHONE]: {
    picture: 'introduce_phone_number',
    lines: ['fengshui.introduce_number1', 'fengshui.introduce_number2', 'fengshui.introduce_number3'],
  },
  [NICKNAME]: {
    picture: 'introduce_nickname',
    lines: ['fengshui.introduce_tvesk_desc1', 'fengshui.introduce_tvesk_desc2', 'fengshui.introduce_tvesk_desc3'],
  },
  [FENGSHUI]: {
    picture: 'luangiai',
    lines: ['fengshui.introduce_desc1', 'fengshui.introduce_desc2', 'fengshui.introduce_desc3'],
  },
};
const TABS = [PHONE, NICKNAME, FENGSHUI] as const;

/** What each kind of number is good for. It opens where the customer last was. */
export function AccountStyleIntroSheet({ ref, value }: { ref?: Ref<BottomSheetHandle>; value: AccountStyle }) {
  const [tab, setTab] = useState(value);
  const sheet = useRef<BottomSheetHandle>(null);
  const hide = () => sheet.current?.hide();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide }));
  const { picture, lines } = INTROS[tab];
  return (
    <BottomSheet ref={sheet} title={t('fengshui.introduce')} snapPoint={scaled(600)} onBackdropPress={hide}>
      <Image
        source={Images[picture] as number}
        style={styles.picture}
        resizeMode={tab === FENGSHUI ? 'cover' : 'contain'}
      />
      <View role="tablist" style={styles.tabs}>
        {TABS.map((style) => (
          <Touchable
            key={style}
            wait={0}
            accessibilityRole="tab"
            accessibilityState={{ selected: style === tab }}
            onPress={() => setTab(style)}
            style={[styles.tab, style === tab && styles.chosen]}
          >
            <Text numberOfLines={2} style={[styles.label, style === tab && styles.chosenLabel]}>
              {t(STYLE_NAMES[style])}
            </Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.lines}>
        {lines.map((line) => (
          <View key={line} style={styles.line}>
            <Text style={styles.text}>•</Text>
            <Text style={[styles.text, styles.fill]}>{t(line)}</Text>
          </View>
        ))}
      </View>
      <ConfirmButton text={t('fengshui.understood')} onPress={hide} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: scaled(160) },
  tabs: { flexDirection: 'row', gap: scaled(8), padding: scaled(16) },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaled(8),
    borderRadius: Corners.round,
    backgroundColor: Colors.line,
  },
  chosen: { backgroundColor: Colors.brand },
  label: { fontSize: 12, textAlign: 'center', color: Colors.text },
  chosenLabel: { fontWeight: 'bold', color: Colors.white },
  lines: { flexGrow: 1, gap: scaled(12), paddingHorizontal: scaled(16), paddingBottom: scaled(16) },
  line: { flexDirection: 'row', gap: scaled(8) },
  text: { lineHeight: 22, color: Colors.text },
  fill: { flex: 1 },
});
