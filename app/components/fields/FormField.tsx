/*
 * Frames any input of a form with a title line above it and a border below. The `children` stay
 * the owner's, and the frame only reflects the flags it is given. `error` colours the border,
 * while the message goes to `Faulty`, which wraps the whole group and also gets the label as its
 * name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmIcon } from '#/components/lists/ConfirmItem';
import { isIPad } from '#/core/scaling';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { commonStyle } from '#/themes/commonStyle';
import { scaled } from '#/themes/scale';
import { formStyle } from './formStyles';
import { Faulty } from './TextInput';

type Props = {
  label?: string;
  /**
   * Draws the star only; nothing here checks that an answer is there.
   */
  required?: boolean;
  labelColorBlack?: boolean;
  /**
   * Shows the icon behind the label; a press on it calls `tooltipEvent`.
   */
  isTooltip?: boolean;
  tooltipEvent?: () => void;
  /** A green tick beside the input: this part is done. */
  viewDone?: boolean;
  error?: boolean;
  /**
   * Passed on only while `error` is true, so an owner may leave it set. An `error` without it
   * still colours the border.
   */
  errorMessage?: string;
  hideBorder?: boolean;
  children?: ReactNode;
  titleNote?: string;
  note?: string;
};

/** A labelled part of a form: required mark, explanation, done mark and what is wrong with it. */
export function FormField({ label, viewDone, error, hideBorder, children, ...props }: Props) {
  // When `viewDone` changes, `children` move to another depth of the tree and React mounts them
  // anew. State that must outlast this belongs to the owner.
  return (
    <Faulty name={label} error={error && props.errorMessage} style={styles.message}>
      <View
        style={[
          formStyle.group,
          hideBorder ? { marginBottom: 0 } : formStyle.groupBorder,
          error && { borderBottomColor: Colors.errorInput },
        ]}
      >
        <View style={styles.titleLine}>
          <Text style={props.labelColorBlack ? styles.blackLabel : formStyle.title}>{label}</Text>
          {props.required && <Text style={styles.required}>*</Text>}
          {props.isTooltip && (
            <Touchable onPress={props.tooltipEvent} hitSlop={16} accessibilityLabel={t('spoken.icon-interne')}>
              <Icon name="icon-interne" size={scaled(15)} color={Colors.primary3} />
            </Touchable>
          )}
        </View>
        {viewDone ? (
          <View style={commonStyle.container2}>
            <View style={{ flex: 1 }}>{children}</View>
            <ConfirmIcon size={isIPad ? 40 : 24} />
          </View>
        ) : (
          children
        )}
      </View>
    </Faulty>
  );
}

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  blackLabel: { color: Colors.black, fontWeight: '600', paddingRight: scaled(5) },
  required: { color: Colors.error, fontWeight: 'bold', paddingRight: scaled(5) },
  message: { color: Colors.errorInput, fontSize: 12, paddingHorizontal: scaled(5) },
});
