import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { Metrics } from '#/themes/metrics';
import { scaled } from '#/themes/scale';

/** Shown while nothing is chosen, and as the title of a field that has none. */
export const PLEASE_CHOOSE = 'Vui lòng chọn';

type FieldProps = {
  label: string;
  title?: string;
  hideTitle?: boolean;
  readOnly?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/** A form field that is pressed and not typed in. */
export function TappableField({ label, title = PLEASE_CHOOSE, hideTitle, readOnly, ...props }: FieldProps) {
  return (
    <Touchable disabled={readOnly} onPress={props.onPress} style={[styles.field, props.style]}>
      {!hideTitle && <Text style={[styles.title, props.titleStyle]}>{title}</Text>}
      <View style={styles.row}>
        <Text style={[styles.label, readOnly && styles.readOnly, props.labelStyle]}>{label}</Text>
        {!readOnly && <Icon name="icon-detail" size={18} color={Colors.brand} />}
      </View>
    </Touchable>
  );
}

type Props = {
  onPress?: () => void;
  defaultValue?: string;
  title?: string;
  hideTitle?: boolean;
  readOnly?: boolean;
  styleCustom?: StyleProp<TextStyle>;
};

/** Looks like a select box and only reports the press: the screen opens a picker of its own. */
export const SelectButton = ({ defaultValue = '', styleCustom, ...rest }: Props) => (
  <TappableField {...rest} label={defaultValue} labelStyle={[{ fontStyle: 'italic' }, styleCustom]} />
);

const styles = StyleSheet.create({
  field: {
    backgroundColor: Colors.white,
    paddingVertical: Metrics.small,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  title: { color: Colors.brand, fontSize: 12, fontWeight: 'bold', paddingVertical: scaled(8) },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: scaled(8) },
  label: { flex: 1, color: Colors.textBlack },
  readOnly: { color: Colors.gray14 },
});
