import { type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { type DatePickProps, useDatePick } from './useDatePick';

type Props = DatePickProps & {
  ref?: Ref<{
    /** Puts a day back after its owner has refused another one. */
    setDate: (day?: Date | null) => void;
  }>;
  dateLabel?: string;
  style?: StyleProp<ViewStyle>;
  nullValue?: string;
  dateStyle?: unknown;
};

/** One end of a period: a day is picked, its month and year are shown. */
export function MonthDateField({ ref, dateLabel, style, ...props }: Props) {
  const { minDate, maxDate } = props;
  const { shown, show, press, picker } = useDatePick(props, { wheel: minDate, dialog: minDate ?? maxDate });
  useImperativeHandle(ref, () => ({ setDate: (day) => day && show(day) }), []);

  const [month, year] = shown ? Utils.dateToString(shown).split('/').slice(1) : ['MM', 'YYYY'];
  const color = shown ? Colors.black2 : Colors.gray300;
  return (
    <>
      <Touchable onPress={press} activeOpacity={1} disabled={props.disable} style={[styles.row, style]}>
        <View>
          {!!dateLabel && <Text style={{ color: Colors.faint }}>{dateLabel}</Text>}
          <Text style={[styles.date, { color }]}>
            {month}
            <Text style={[styles.date, { color: Colors.black2 }]}> / </Text>
            {year}
          </Text>
        </View>
        <Icon name="icon-ttr-dropdown" size={9} color={Colors.primary3} style={styles.arrow} />
      </Touchable>
      {picker}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: scaled(8) },
  arrow: { marginBottom: scaled(21) },
  date: { fontSize: 16, lineHeight: scaled(50) },
});
