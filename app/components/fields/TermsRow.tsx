import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { useCopy } from '#/components/hooks/useCopy';
import { navigate } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { commonStyle } from '#/themes/commonStyle';
import { scaled } from '#/themes/scale';
import { utilStyle } from '#/themes/utilStyle';
import { Consent } from './Consent';
import { IconCheckBox, TermsCheckBox, TermsTick } from './TermsCheckBox';

const unmarked = (sentence: string) => sentence.replace(/<\/?b>/g, '');

type ConditionProps = {
  /** What lies between `<b>` and `</b>` opens the terms. */
  text?: string;
  /** The state at first; afterwards the row keeps its own. */
  isChecked?: boolean;
  /** Told the state at the start and after every change. */
  onChecked?: (checked: boolean) => void;
  /** The owner opens the terms, through `onTermPress`. */
  isMoveScreen?: boolean;
  onTermPress?: () => void;
  isUnderLineText?: boolean;
  textStyle?: StyleProp<TextStyle>;
  size?: number;
};

/** Agreement to terms. A press anywhere on the row ticks it, one on the marked words only opens the terms. */
export function TermsConditionRow({ text = t('ttr.term_condition'), isChecked = false, ...props }: ConditionProps) {
  const { onChecked, isMoveScreen, onTermPress, isUnderLineText, textStyle, size } = props;
  const [checked, setChecked] = useState(isChecked);
  useEffect(() => onChecked?.(checked), [checked]);
  const toggle = () => setChecked(!checked);
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.condition}>
      <Consent checked={checked} accessibilityLabel={unmarked(text)} hitSlop={13} onPress={toggle}>
        <TermsTick checked={checked} size={size} />
      </Consent>
      <MarkedText
        style={[styles.sentence, textStyle]}
        boldStyle={[styles.link, isUnderLineText && { textDecorationLine: 'underline' }]}
        onPressBold={() => (isMoveScreen ? onTermPress?.() : navigate('TTRTermConditionView'))}
      >
        {text}
      </MarkedText>
    </Pressable>
  );
}

type RowProps = {
  checked?: boolean;
  output?: (checked: boolean) => void;
  clickRule?: () => void;
  disableCheckbox?: boolean;
  style?: StyleProp<ViewStyle>;
} & (
  | { /** The sentence's text key. */ type?: 1; termString: TextKey }
  | { /** Shown as it is. */ type: 2; termString: ReactNode }
);

type LinkProps = { textUnderlineStyle?: StyleProp<TextStyle> };
type AgreementProps = RowProps & { Box: typeof TermsCheckBox; linkStyle?: StyleProp<TextStyle> };

function Agreement({
  Box,
  linkStyle,
  checked,
  output,
  clickRule,
  disableCheckbox,
  style,
  ...sentence
}: AgreementProps) {
  const [state, setState] = useCopy(!!checked);
  const change = (next: boolean) => {
    if (!output) return;
    setState(next);
    output(next);
  };
  const text = sentence.type === 2 ? sentence.termString : t(sentence.termString);
  return (
    <View style={[styles.agreement, style]}>
      <Box
        checked={state}
        output={change}
        disable={disableCheckbox}
        accessibilityLabel={typeof text === 'string' ? unmarked(text) : undefined}
      />
      {sentence.type === 2 ? (
        <Text style={[styles.sentence, styles.plain]}>{text}</Text>
      ) : (
        <MarkedText
          style={styles.sentence}
          boldStyle={[commonStyle.textTermUnderLine, utilStyle.font14, linkStyle]}
          onPressBold={clickRule}
        >
          {String(text)}
        </MarkedText>
      )}
    </View>
  );
}

/** Agreement of which only the box ticks. */
export const TermsAgreementRow = ({ textUnderlineStyle, ...props }: RowProps & LinkProps) => (
  <Agreement {...props} Box={TermsCheckBox} linkStyle={textUnderlineStyle} />
);

/** The same with a box that takes every press, and blue links. */
export const TermsCheckRow = ({ textUnderlineStyle, ...props }: RowProps & LinkProps) => (
  <Agreement {...props} Box={IconCheckBox} linkStyle={[textUnderlineStyle, { color: Colors.chart1 }]} />
);

const styles = StyleSheet.create({
  condition: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: scaled(10),
    minHeight: 44,
    paddingVertical: scaled(8),
  },
  agreement: { flexDirection: 'row', alignItems: 'flex-start', gap: scaled(10), marginVertical: 20 },
  sentence: { flex: 1 },
  link: { fontWeight: 'bold', color: Colors.primary3 },
  plain: { fontSize: 12, lineHeight: scaled(19), color: Colors.black3 },
});
