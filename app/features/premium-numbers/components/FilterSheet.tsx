import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { RadioRows } from '#/components/fields/RadioRows';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';

export const LENGTHS = [
  [6, 'quilla.six_characters'],
  [7, 'quilla.seven_characters'],
  [8, 'quilla.eight_characters'],
  [9, 'quilla.nine_characters'],
] as const;

type Props = { ref?: Ref<{ show: () => void }>; length: number; onConfirm: (length: number) => void };

/** How many digits a number has. What is marked and not confirmed is forgotten. */
export function FilterSheet({ ref, length, onConfirm }: Props) {
  const [marked, mark] = useState(length);
  const sheet = useRef<BottomSheetHandle>(null);
  const hide = () => sheet.current?.hide();
  useImperativeHandle(ref, () => ({
    show: () => {
      mark(length);
      sheet.current?.show();
    },
  }));
  const confirm = () => {
    hide();
    onConfirm(marked);
  };
  return (
    <BottomSheet ref={sheet} title={t('quilla.filter')} snapPoint={scaled(320)} onBackdropPress={hide}>
      <RadioRows options={LENGTHS} value={marked} onChange={mark} style={styles.rows} />
      <ConfirmButton text={t('quilla.choose')} onPress={confirm} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ rows: { flexGrow: 1, gap: scaled(8), padding: scaled(16) } });
