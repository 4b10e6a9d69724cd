/*
 * Draws a form row for one question, with an optional line to write in and an optional list of
 * options below the title. Both flags are independent, so a row can show either, both or neither.
 * The tick lives in the state of `CheckOptions`, and no callback carries the answer to the owner.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { FormRow, OTHER_VALUE, rowField } from './FormRow';
import { Choice } from './Radio';
import { TextInput } from './TextInput';

type Option = { title?: string; value?: string | number | null };

/** Options to tick one of, kept to itself. */
export function CheckOptions({ data }: { data: readonly Option[] }) {
  // Undefined matches no index, so nothing is ticked before the first press. It holds a position
  // and not an option: with 1 chosen, the second row stays ticked even when `data` brings other
  // options.
  const [chosen, setChosen] = useState<number>();
  return data.map(({ title, value }, index) => (
    <Choice
      key={index}
      role="radio"
      checked={index === chosen}
      accessibilityLabel={title}
      onPress={() => setChosen(index)}
      style={{ minHeight: 44, gap: scaled(8) }}
    >
      <TickMark checked={index === chosen} size={window.height / 35} />
      <Text style={{ flex: 1 }}>{title}</Text>
      <Text style={{ fontWeight: 'bold' }}>{value}</Text>
    </Choice>
  ));
}

type Props = {
  title?: string;
  isInput?: boolean;
  isCheckBox?: boolean;
  dataCheckBox?: readonly Option[];
  content?: string;
  showIconArrow?: boolean;
};

export function FeildItem({ title, isInput, isCheckBox, dataCheckBox = [], content, showIconArrow }: Props) {
  return (
    <FormRow
      strong
      title={title}
      content={content}
      right={showIconArrow && <Icon name="icon-detail" size={22} color={Colors.brand} />}
      style={{ borderBottomWidth: 1, borderBottomColor: Colors.gray5 }}
    >
      {isInput && <TextInput accessibilityLabel={title} placeholder={OTHER_VALUE} style={rowField} />}
      {isCheckBox && (
        <View>
          <CheckOptions data={dataCheckBox} />
        </View>
      )}
    </FormRow>
  );
}
