import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { scaled } from '#/themes/scale';

type Props = { text?: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

export function NoteLinkButton({ text = t('action.action_note'), onPress, style }: Props) {
  return (
    <Touchable onPress={onPress} hitSlop={15} style={[Helpers.rowCenter, { gap: scaled(4) }, style]}>
      <Icon name="icon-interne" size={scaled(16)} color={Colors.brand} />
      <Text style={{ color: Colors.brand, fontSize: 12, fontWeight: 'bold' }}>{text}</Text>
    </Touchable>
  );
}
