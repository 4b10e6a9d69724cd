import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { commonStyle } from '#/themes/commonStyle';
import { font, scaled } from '#/themes/scale';

type Props = {
  /** The chosen item. */
  children?: ReactNode;
  placeholder?: string;
  onClick?: () => void;
  height?: number;
};

/** Shows what is chosen; its owner opens the list. */
export function SelectField({ children, placeholder, onClick, height = scaled(45) }: Props) {
  return (
    <Touchable
      onPress={onClick}
      style={[commonStyle.container2, { paddingTop: scaled(10), minHeight: Math.max(44, height) }]}
    >
      <View style={{ flex: 1 }}>
        {children ?? (placeholder ? <Text style={{ color: Colors.holder }}>{placeholder}</Text> : null)}
      </View>
      <Icon name="icon-detail" size={font(20)} color={Colors.brand} />
    </Touchable>
  );
}
