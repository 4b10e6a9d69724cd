import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Sheet } from '#/components/sheets/Sheet';
import { Translator, t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { DateWheel } from '#/platform/DateWheel';
import { openDateDialog } from '#/platform/dateDialog';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

export type DatePickProps = {
  date?: Date | null;
  minDate?: Date | null;
  maxDate?: Date | null;
  /** Phones with a date dialog open it only for "date". */
  mode?: string;
  onPressConfirm?: (day: Date) => void;
  onDateChange?: () => void;
  /** In place of opening the picker. */
  onSelect?: () => void;
  confirmBtnText?: string;
  cancelBtnText?: string;
  disable?: boolean;
};

type Starts = {
  /** Where the wheel stands at first. */
  wheel?: Date | null;
  /** The bound on which the phone's dialog opens. */
  dialog?: Date | null;
};

/** What all date fields share: the day shown, and a picker to change it. */
export function useDatePick({ date, minDate, maxDate, mode = 'date', ...props }: DatePickProps, starts: Starts) {
  const given = date?.getTime();
  const [last, setLast] = useState(given);
  const [shown, setShown] = useState(date ?? undefined);
  const [turned, setTurned] = useState(() => starts.wheel ?? date ?? bankNow());
  const [open, setOpen] = useState(false);
  if (given !== last) {
    setLast(given);
    setShown(date ?? undefined);
    setTurned(date ?? bankNow());
  }

  const confirm = (day: Date) => {
    setTurned(day);
    setShown(day);
    props.onDateChange?.();
    setOpen(false);
    props.onPressConfirm?.(day);
  };
  const bounds = { minimumDate: minDate ?? undefined, maximumDate: maxDate ?? undefined };
  /** A wheel shows the nearest day it may, and tells nobody until it is turned. */
  const onWheel = minDate && turned < minDate ? minDate : maxDate && turned > maxDate ? maxDate : turned;

  const press = () => {
    if (props.onSelect) props.onSelect();
    else if (!openDateDialog) setOpen(true);
    else if (mode === 'date') openDateDialog({ value: starts.dialog ?? turned, ...bounds, onPick: confirm });
  };
  const cancel = () => setOpen(false);

  const picker = (
    <Sheet visible={open} bare onClose={cancel}>
      <View style={styles.bar}>
        <Touchable onPress={cancel} style={styles.button}>
          <Text style={styles.label}>{props.cancelBtnText ?? t('action.action_cancel')}</Text>
        </Touchable>
        <Touchable onPress={() => confirm(onWheel)} style={styles.button}>
          <Text style={[styles.label, { color: Colors.brand }]}>{props.confirmBtnText ?? t('action.action_done')}</Text>
        </Touchable>
      </View>
      <View style={styles.wheel}>
        <DateWheel value={onWheel} {...bounds} locale={Translator.currentLocale()} onTurn={setTurned} />
      </View>
    </Sheet>
  );
  return { shown, setShown, press, picker };
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: scaled(16) },
  label: { fontSize: 14, fontWeight: '600' },
  wheel: { height: 216, justifyContent: 'center' },
});
