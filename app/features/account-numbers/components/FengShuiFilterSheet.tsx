import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { RadioRows } from '#/components/fields/RadioRows';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { EVERYTHING, FALLING, type NumberFilter, RISING } from '../useNumberSearch';

const ORDERS = [
  [RISING, 'fengshui.filter_asc'],
  [FALLING, 'fengshui.filter_dsc'],
] as const;
const LENGTHS = [
  [7, 'fengshui.7_char'],
  [8, 'fengshui.8_char'],
  [9, 'fengshui.9_char'],
] as const;

type Props = { ref?: Ref<BottomSheetHandle>; filter: NumberFilter; onSelect: (filter: NumberFilter) => void };

/** How the numbers are ordered and how long they are. It remembers what was chosen and not applied. */
export function FengShuiFilterSheet({ ref, filter, onSelect }: Props) {
  const [wanted, setWanted] = useState(filter);
  const sheet = useRef<BottomSheetHandle>(null);
  const hide = () => sheet.current?.hide();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide }));
  const apply = () => {
    hide();
    onSelect(wanted);
  };
  return (
    <BottomSheet ref={sheet} title={t('fengshui.filter_title')} snapPoint={scaled(440)} onBackdropPress={hide}>
      <Text style={styles.heading}>{t('fengshui.filter_sort_title')}</Text>
      <View role="radiogroup" style={styles.chips}>
        {ORDERS.map(([sort, name]) => {
          const chosen = sort === wanted.sort;
          return (
            <Touchable
              key={name}
              wait={0}
              accessibilityRole="radio"
              accessibilityState={{ checked: chosen }}
              onPress={() => setWanted({ ...wanted, sort })}
              style={[styles.chip, chosen && styles.chosen]}
            >
              <Text style={chosen && styles.chosenText}>{t(name)}</Text>
            </Touchable>
          );
        })}
      </View>
      <Text style={styles.heading}>{t('fengshui.filter_lenght')}</Text>
      <RadioRows
        options={LENGTHS}
        value={wanted.lenght}
        onChange={(lenght) => setWanted({ ...wanted, lenght })}
        style={styles.lengths}
      />
      <ConfirmButton onPress={apply} />
      <Touchable onPress={() => setWanted(EVERYTHING)} style={styles.reset}>
        <Text style={styles.resetText}>{t('fengshui.reset')}</Text>
      </Touchable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: scaled(16), paddingTop: scaled(20), fontWeight: 'bold', color: Colors.brand },
  chips: { flexDirection: 'row', gap: scaled(12), paddingHorizontal: scaled(16), paddingTop: scaled(12) },
  chip: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.ground,
  },
  chosen: { backgroundColor: Colors.brand },
  chosenText: { fontWeight: 'bold', color: Colors.white },
  lengths: { flexGrow: 1, gap: scaled(8), paddingHorizontal: scaled(16), paddingTop: scaled(12) },
  reset: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  resetText: { fontWeight: 'bold', color: Colors.brand },
});
