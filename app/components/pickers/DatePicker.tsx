import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { type DatePickProps, useDatePick } from './useDatePick';

type Props = DatePickProps & {
  datePlaceHolder?: string;
  dateLabel?: string;
  dateIcon?: IconName;
  dateStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A day as DD/MM/YYYY. A day that the owner holds is the one shown, so that a pick it refuses does not stay. */
export function DatePicker({ datePlaceHolder, dateLabel, dateIcon, dateStyle, style, ...props }: Props) {
  const { held, shown, press, picker } = useDatePick(props, { dialog: props.maxDate ?? props.minDate });
  const day = held ?? shown;
  const text = day ? Utils.dateToString(day) : datePlaceHolder;
  return (
    <>
      <Touchable onPress={press} disabled={props.disable} style={[styles.row, style]}>
        {!!dateLabel && <Text style={{ fontSize: day ? 12 : 14, color: Colors.gray2 }}>{dateLabel}</Text>}
        <Text style={[styles.date, !day && styles.hint, dateStyle]}>{text}</Text>
        {!!dateIcon && <Icon name={dateIcon} size={20} color={Colors.gray300} />}
      </Touchable>
      {picker}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44, gap: scaled(8) },
  date: { fontSize: 14 },
  hint: { color: Colors.faint },
});
