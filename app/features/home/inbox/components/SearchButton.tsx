import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Touchable, type TouchableProps } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { Corners } from '#/themes/sizes';

type Props = Pick<TouchableProps, 'onPress' | 'disabled'> & { label: string };

/** Stands at the end of what a list is searched by. */
export const SearchButton = ({ onPress, disabled = false, label }: Props) => (
  <Touchable
    onPress={onPress}
    disabled={disabled}
    accessibilityLabel={label}
    accessibilityState={{ disabled: !!disabled }}
    style={[styles.button, disabled && { backgroundColor: Colors.gray4 }]}
  >
    <Icon name="noti-search" size={20} color={Colors.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: 44,
    minHeight: 44,
    borderRadius: Corners.field,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brand,
  },
});
