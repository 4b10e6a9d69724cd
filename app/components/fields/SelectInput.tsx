import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useCopy } from '#/components/hooks/useCopy';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { AmountInput } from './AmountInput';
import { useMissing } from './missing';
import { Radio } from './Radio';

type Props = {
  text?: string;
  /** A tick box includes the line or leaves it out. */
  isCheckBox?: boolean;
  checked?: boolean;
  onCheck?: () => void;
  disable?: boolean;
  isShowContent?: boolean;
  /** The value is picked elsewhere instead of typed. */
  isTypeSelect?: boolean;
  value?: number | string | null;
  textHolder?: string;
  onPress?: () => void;
  onChange?: (amount: number | null) => void;
  editable?: boolean;
  detailValue?: string;
  isLine?: boolean;
  textWarning?: string;
  /** It is ticked, and the form can't go on before something is picked. */
  missing?: boolean;
};

/** One line of a list of fees: what it is for, and an amount or a choice. */
export function SelectInput({ text = '', isCheckBox = true, checked = false, isShowContent = true, ...props }: Props) {
  const { value, isTypeSelect, editable = true, isLine = true, disable, missing = false } = props;
  const { place, isShown } = useMissing(missing);
  const textWarning = props.textWarning || (isShown && t('application.choose_this'));
  const [amount, setAmount] = useCopy(value === '' || value == null ? null : Number(value));
  return (
    <View ref={place} collapsable={false} style={[styles.row, disable && styles.off]}>
      {isCheckBox && (
        <Radio
          checked={checked}
          disable={disable}
          onPress={() => props.onCheck?.()}
          accessibilityLabel={text}
          style={styles.tick}
        />
      )}
      <View style={styles.facts}>
        <Text style={styles.label}>{text}</Text>
        {isShowContent &&
          (isTypeSelect ? (
            <Touchable
              onPress={props.onPress}
              accessibilityLabel={`${text}: ${value || props.textHolder || ''}`}
              style={styles.choice}
            >
              <Text style={value ? styles.chosen : styles.label}>{value || props.textHolder}</Text>
              <Icon name="icon-detail" size={20} color={Colors.brand} />
            </Touchable>
          ) : (
            <AmountInput
              accessibilityLabel={text}
              value={amount}
              onChangeValue={(next) => {
                setAmount(next);
                props.onChange?.(next);
              }}
              precision={0}
              delimiter=","
              separator="."
              unit="VND"
              maxLength={15}
              editable={editable}
              stylesTextInput={{ flex: 1 }}
            />
          ))}
        {isShowContent && !!props.detailValue && <Text>{props.detailValue}</Text>}
        {isLine && <View style={styles.line} />}
        {!!textWarning && <Text style={styles.warning}>{textWarning}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaled(12), paddingHorizontal: scaled(16), paddingTop: scaled(12) },
  off: { opacity: 0.4 },
  tick: { alignSelf: 'flex-start' },
  facts: { flex: 1, gap: scaled(4) },
  label: { color: Colors.faint },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  chosen: { flexShrink: 1, fontWeight: 'bold' },
  line: { height: 1, marginTop: scaled(4), backgroundColor: Colors.line },
  warning: { fontSize: 12, color: Colors.errorInk },
});
