import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Radio } from '#/components/fields/Radio';
import { scaled } from '#/themes/scale';
import { Section } from './Section';

type Props<Option> = {
  title: string;
  subTitle?: string;
  data?: readonly Option[];
  /** Told the choice when the card opens, and every other one. */
  onItemSelected?: (option?: Option) => void;
  optionStyle?: StyleProp<ViewStyle>;
  indexDefault?: number;
  /** A press on the chosen option takes the choice back. */
  canClear?: boolean;
  /** Below an option, while it is chosen. */
  children?: (option: Option) => ReactNode;
};

/** One question with a few answers that exclude each other. */
export function ContainerRadio<Option extends { title: string }>({
  title,
  subTitle,
  data = [],
  indexDefault = -1,
  canClear,
  ...props
}: Props<Option>) {
  const [chosen, setChosen] = useState(indexDefault);
  const { onItemSelected } = props;
  useEffect(() => onItemSelected?.(data[chosen]), [chosen]);
  return (
    <Section title={title} note={subTitle}>
      <View role="radiogroup" aria-label={title} style={styles.options}>
        {data.map((option, index) => (
          <View key={option.title}>
            <Radio
              checked={index === chosen}
              text={option.title}
              onPress={() => setChosen(canClear && index === chosen ? -1 : index)}
              style={[styles.option, props.optionStyle]}
            />
            {index === chosen && props.children?.(option)}
          </View>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  options: { paddingHorizontal: scaled(16), paddingVertical: scaled(4) },
  option: { minHeight: 44 },
});
